// The smallest PDF that holds one JPEG on each page (ISO 32000-1: the file's structure in 7.5, pictures in 8.9).

/** An A4 sheet in pixels, at 96 to the inch. */
export const SHEET = { width: 794, height: 1123 };
/** Pages are drawn at twice their size, to stay sharp in print. */
export const SCALE = 2;

const POINTS_PER_PIXEL = 72 / 96;

export interface PagePicture {
  jpeg: Blob;
  width: number;
  height: number;
}

/** As UTF-16 in hexadecimal digits, which needs no escaping. */
const pdfText = (text: string): string =>
  `<feff${text.replace(/./gs, unit => unit.charCodeAt(0).toString(16).padStart(4, '0'))}>`;

const stream = (entries: string, content: Blob): BlobPart[] => [
  `<<${entries}/Length ${content.size}>>\nstream\n`,
  content,
  '\nendstream',
];

export function writePdf(pages: readonly PagePicture[], title: string): Blob {
  const [across, down] = [SHEET.width * POINTS_PER_PIXEL, SHEET.height * POINTS_PER_PIXEL];
  // Objects count from 1. After four that all pages share, each page is followed by its picture.
  const pageAt = (i: number): number => 5 + 2 * i;
  const objects: BlobPart[][] = [
    ['<</Type/Catalog/Pages 2 0 R>>'],
    [`<</Type/Pages/Count ${pages.length}/Kids[${pages.map((_, i) => `${pageAt(i)} 0 R`).join(' ')}]>>`],
    [`<</Title${pdfText(title)}>>`],
    stream('', new Blob([`${across} 0 0 ${down} 0 0 cm /Picture Do`])),
    ...pages.flatMap(({ jpeg, width, height }, i) => [
      [
        `<</Type/Page/Parent 2 0 R/MediaBox[0 0 ${across} ${down}]/Contents 4 0 R`,
        `/Resources<</XObject<</Picture ${pageAt(i) + 1} 0 R>>>>>>`,
      ],
      stream(
        `/Type/XObject/Subtype/Image/Width ${width}/Height ${height}/ColorSpace/DeviceRGB/BitsPerComponent 8/Filter/DCTDecode`,
        jpeg,
      ),
    ]),
  ];

  // The comment of high bytes tells mail programs that the file is binary.
  const head = new Blob(['%PDF-1.4\n%ÿÿ\n']);
  const body = objects.map((parts, i) => new Blob([`${i + 1} 0 obj\n`, ...parts, '\nendobj\n']));
  let offset = head.size;
  let table = `xref\n0 ${body.length + 1}\n0000000000 65535 f \n`;
  for (const { size } of body) {
    table += `${String(offset).padStart(10, '0')} 00000 n \n`;
    offset += size;
  }
  const trailer = `trailer\n<</Size ${body.length + 1}/Root 1 0 R/Info 3 0 R>>\nstartxref\n${offset}\n%%EOF\n`;
  return new Blob([head, ...body, table, trailer], { type: 'application/pdf' });
}
