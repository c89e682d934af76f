import './fonts.css';

let sheet: Promise<void> | undefined;

/** The style sheet that says which file holds which signs; browsers fetch the files that a text needs. */
function addSheet(href: string): Promise<void> {
  return new Promise((resolve, reject) => {
    const link = Object.assign(document.createElement('link'), { rel: 'stylesheet', href });
    link.addEventListener('load', () => resolve());
    link.addEventListener('error', () => {
      link.remove();
      sheet = undefined;
      reject(new Error(`The fonts' style sheet ${href} did not load`));
    });
    document.head.append(link);
  });
}

/** Has a family at hand before it is shown, so that texts are measured as they will stand. */
export async function loadFont(family: string, sheetUrl: string): Promise<void> {
  await (sheet ??= addSheet(sheetUrl));
  await Promise.all(['normal', 'bold'].map((weight) => document.fonts.load(`${weight} 16px '${family}'`)));
}
