/** Texts among the children stay texts, whatever they hold. */
export function make<Tag extends keyof HTMLElementTagNameMap>(
  tag: Tag,
  facts: Partial<HTMLElementTagNameMap[Tag]>,
  ...children: (Node | string | undefined)[]
): HTMLElementTagNameMap[Tag] {
  // The facts are set as properties of the element, not as attributes, hence names such as
  // `className`.
  const element = Object.assign(document.createElement(tag), facts);
  // Dropped here, as `append` would write an absent child as the word "undefined".
  element.append(...children.filter(child => child !== undefined));
  return element;
}

export const secure = (address: string | undefined): address is string => /^https:\/\//i.test(address ?? '');
