import { createRequire } from 'node:module';
import { join } from 'node:path';
import type { PDFFont } from 'pdf-lib';
import folder from '../folder.cjs';

// Loaded with the first document, to keep the start quick; jest has no `import()`.
const load = (): typeof import('pdf-lib') => createRequire(join(folder, 'package.json'))('pdf-lib');

const margin = 56;

/** A real A4 document. Long lines wrap and pages follow as needed; an empty line leaves a gap. */
export async function makePdf(title: string, lines: string[]): Promise<Buffer> {
  const { PDFDocument, StandardFonts, breakTextIntoLines } = load();
  const pdf = await PDFDocument.create();
  pdf.setTitle(title);
  let page = pdf.addPage();
  let y = page.getHeight() - margin;

  function write(text: string, font: PDFFont, size: number) {
    const measure = (part: string) => font.widthOfTextAtSize(part, size);
    for (const row of breakTextIntoLines(drawable(text, font) || ' ', [' '], page.getWidth() - 2 * margin, measure)) {
      if (y < margin + size) {
        page = pdf.addPage();
        y = page.getHeight() - margin;
      }
      page.drawText(row, { x: margin, y: y - size, font, size });
      y -= size * 1.5;
    }
  }

  write(title, pdf.embedStandardFont(StandardFonts.HelveticaBold), 18);
  const regular = pdf.embedStandardFont(StandardFonts.Helvetica);
  for (const line of ['', ...lines]) write(line, regular, 12);
  return Buffer.from(await pdf.save());
}

/** The standard fonts know the western letters only, and throw at any other. */
function drawable(text: string, font: PDFFont): string {
  const known = font.getCharacterSet();
  return text.replace(/\s/g, ' ').replace(/./gu, (letter) => (known.includes(letter.charCodeAt(0)) ? letter : '?'));
}
