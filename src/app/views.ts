import type { PageView } from './AppContainer.ts';

export type ViewClass = new () => PageView;

const classes = new Map<string, ViewClass>();

/** The class of a page's view, by the name that the page table gives; none while its code hasn't come yet. */
export const viewClass = (name: string): ViewClass | undefined => classes.get(name);

/** Makes view classes known: `installViews({ ServerUI, SelectedDialog })`. */
export function installViews(views: Readonly<Record<string, ViewClass>>): void {
  for (const [name, type] of Object.entries(views)) classes.set(name, type);
}
