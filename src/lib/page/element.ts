type Attributes = Record<string, string | number | boolean | undefined>;
export type Content = Node | string | false | null | undefined;

/** Builds one element; texts always enter as plain text. */
export function element<Name extends keyof HTMLElementTagNameMap>(name: Name, attributes: Attributes = {}, ...inside: Content[]) {
  const made = document.createElement(name);
  for (const [key, value] of Object.entries(attributes)) {
    if (value !== undefined && value !== false) made.setAttribute(key, value === true ? '' : String(value));
  }
  made.append(...inside.filter((part): part is Node | string => !!part));
  return made;
}

/** A drawing of our own as an element. Never for texts that come from outside. */
export function drawing(svg: string): SVGSVGElement {
  const holder = document.createElement('template');
  holder.innerHTML = svg;
  return holder.content.firstElementChild as SVGSVGElement;
}

/** A part that the page's own HTML has. */
export const byId = <Kind extends HTMLElement = HTMLElement>(id: string) => document.getElementById(id) as Kind;
