import { within } from '../shell/wait.ts';
import { shareCanvas } from './canvas.ts';

/** A drawing that leaves the page loses its style sheets, so what they say is written into it. */
const PROPERTIES = [
  'fill fill-opacity stroke stroke-width stroke-dasharray stroke-opacity paint-order',
  'font-size font-family font-weight text-anchor dominant-baseline letter-spacing',
].flatMap(names => names.split(' '));

/** For a drawing that doesn't tell its size. */
const USUAL_SIZE = 340;

const withParts = (svg: SVGSVGElement): SVGElement[] => [svg, ...svg.querySelectorAll<SVGElement>('*')];

async function decoded(picture: HTMLImageElement, address: string): Promise<HTMLImageElement> {
  picture.src = address;
  await within(picture.decode());
  return picture;
}

/** A drawing of the page as a bitmap with `scale` pixels to each of its units. `fix` may change each copied element. */
export async function svgToImg(
  svg: SVGSVGElement,
  scale = 2,
  extra: readonly string[] = [],
  fix?: (copy: SVGElement) => void,
): Promise<HTMLImageElement> {
  const copy = svg.cloneNode(true) as SVGSVGElement;
  const originals = withParts(svg);
  for (const [i, element] of withParts(copy).entries()) {
    const style = getComputedStyle(originals[i]!);
    element.style.cssText = [...PROPERTIES, ...extra].map(name => `${name}:${style.getPropertyValue(name)}`).join(';');
    fix?.(element);
  }
  const box = svg.viewBox.baseVal;
  const [width, height] = [box?.width || USUAL_SIZE, box?.height || USUAL_SIZE];
  copy.setAttribute('width', String(width));
  copy.setAttribute('height', String(height));
  const source = encodeURIComponent(new XMLSerializer().serializeToString(copy));
  const drawing = await decoded(new Image(), `data:image/svg+xml;charset=utf-8,${source}`);

  const context = shareCanvas(width * scale, height * scale);
  context.drawImage(drawing, 0, 0, width * scale, height * scale);
  const picture = Object.assign(new Image(width, height), { alt: '' });
  picture.style.cssText = 'display:block;margin-inline:auto';
  return decoded(picture, context.canvas.toDataURL());
}
