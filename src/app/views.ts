import type { PageView } from './AppContainer.ts';

export type ViewClass = new () => PageView;

const classes = new Map<string, ViewClass>();

/** The class of a page's view, by the name that the page table gives; none while its code hasn't come yet. */
export const viewClass = (name: string): ViewClass | undefined => classes.get(name);

const waiting = new Set<() => void>();
/** Waits until a page's code has been loaded. It doesn't load the code itself. */
export async function untilInstalled(name: string): Promise<void> {
  while (!classes.has(name)) await new Promise<void>((goOn) => waiting.add(goOn));
}

/** Makes view classes known: `installViews({ ServerUI, SelectedDialog })`. */
export function installViews(views: Readonly<Record<string, ViewClass>>): void {
  for (const [name, type] of Object.entries(views)) classes.set(name, type);
  for (const goOn of waiting) goOn();
  waiting.clear();
}
