/*
 * Checks the date helpers at a turn of the year, and the PDF helper with letters its font lacks
 * and a text longer than one page.
 */
import { PDFDocument } from 'pdf-lib';
import { inDays, inMinutes, inMonths } from './dates.ts';
import { makePdf } from './pdf.ts';

afterEach(() => jest.restoreAllMocks());

test("sample dates follow São Paulo's day, also when Greenwich is in the next year", () => {
  // This is 22:30 of the evening before in São Paulo, so 100 minutes later it is 00:10.
  jest.spyOn(Date, 'now').mockReturnValue(Date.parse('2027-01-01T01:30:00Z'));
  expect([inDays(0), inDays(1, '08:15'), inMinutes(100), inMonths(-1), inMonths(2, 31)]).toEqual([
    '2026-12-31',
    '2027-01-01T08:15:00-03:00',
    '2027-01-01T00:10:00-03:00',
    '2026-11-01',
    '2027-02-28',
  ]);
});

test('a long text with letters of any kind becomes a document of several pages', async () => {
  // The tick and the emoji would make the font throw if they weren't replaced.
  const bytes = await makePdf('Declaração', ['Quitação ✓ 🙂', '', 'mensalidade paga '.repeat(300)]);
  const pdf = await PDFDocument.load(bytes.toString('base64'));
  expect([pdf.getTitle(), pdf.getPageCount()]).toEqual(['Declaração', 2]);
});
