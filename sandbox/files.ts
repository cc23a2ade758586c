/*
 * Turns a table into a spreadsheet or a PDF, each made by a function handed to a Download. The PDF
 * is laid out by hand: column widths come from measured words, writeRow wraps the cells and breaks
 * pages, and writeLine places each word. All measuring depends on the font size set at that
 * moment.
 */
import { buffer } from 'node:stream/consumers';
import { Download } from './subject';

// The libraries load with the first file, so that a bank without exports starts as quickly as ever.

export type Table = { title: string; head: string[]; rows: (string | number)[][]; isRtl: boolean };

export const xlsxOf = ({ head, rows, isRtl }: Table) =>
  new Download('application/vnd.openxmlformats-officedocument.spreadsheetml.sheet', async () => {
    const { default: writeXlsxFile } = await import('write-excel-file/node');
    // Only the head cells become objects, to carry the bold type; numbers in the rows stay
    // numbers.
    const sheet = [head.map((value) => ({ value, fontWeight: 'bold' as const })), ...rows];
    const columns = head.map(() => ({ width: 22 }));
    return writeXlsxFile(sheet, { columns, rightToLeft: isRtl, stickyRowsCount: 1 }).toBuffer();
  });

const MARGIN = 24;
const PADDING = 3;
/**
 * A relative path, so the process has to start in the folder that holds node_modules.
 */
const FONT = 'node_modules/vazirmatn/fonts/ttf/Vazirmatn-Regular.ttf';

export const pdfOf = ({ title, head, rows, isRtl }: Table) =>
  new Download('application/pdf', async () => {
    const { default: PDFDocument } = await import('pdfkit');
    const isWide = head.length > 4;
    const pdf = new PDFDocument({
      size: 'A4',
      layout: isWide ? 'landscape' : 'portrait',
      margin: 0,
      font: FONT,
    });
    const width = pdf.page.width - 2 * MARGIN;

    writeLine(pdf.fontSize(12), wordsOf(title), { x: MARGIN, y: MARGIN, width }, isRtl);
    // Has to come before the widths are measured. Four columns stay upright at 11 points, five
    // turn the page and get 6.5.
    pdf.fontSize(isWide ? 6.5 : 11);
    // Each column gets room by its longest word.
    const needs = head.map(
      (name, at) =>
        [name, ...rows.map((row) => row[at])]
          .flatMap(wordsOf)
          .reduce((most, word) => Math.max(most, pdf.widthOfString(word)), 24) +
        2 * PADDING,
    );
    // Stretches or shrinks the columns to fill the page: needs of 100 and 300 share a width of 800
    // as 200 and 600.
    const scale = width / needs.reduce((sum, need) => sum + need, 0);
    const widths = needs.map((need) => need * scale);
    const lineHeight = pdf.currentLineHeight();
    let y = MARGIN + 28;

    function writeRow(cells: (string | number)[], ground: string) {
      const wrapped = cells.map((cell, at) => wrap(pdf, wordsOf(cell), widths[at] - 2 * PADDING));
      const height = Math.max(...wrapped.map((lines) => lines.length)) * lineHeight + 2 * PADDING;
      // The head is drawn by this same function, so it has to fit on an empty page.
      if (y + height > pdf.page.height - MARGIN) {
        pdf.addPage();
        y = MARGIN;
        writeRow(head, '#fae2d4');
      }
      let before = 0;
      wrapped.forEach((lines, at) => {
        // From right to left, the first column ends at the right margin.
        const x = MARGIN + (isRtl ? width - before - widths[at] : before);
        pdf.lineWidth(0.5).rect(x, y, widths[at], height).fillAndStroke(ground, '#c5c5c5').fillColor('black');
        lines.forEach((words, line) => {
          const place = {
            x: x + PADDING,
            y: y + PADDING + line * lineHeight,
            width: widths[at] - 2 * PADDING,
          };
          writeLine(pdf, words, place, isRtl);
        });
        before += widths[at];
      });
      y += height;
    }

    writeRow(head, '#fae2d4');
    for (const row of rows) writeRow(row, 'white');
    // The stream must be ended, or buffer would wait for more.
    pdf.end();
    return buffer(pdf);
  });

type Pdf = PDFKit.PDFDocument;

const wordsOf = (cell: string | number) => String(cell).split(' ').filter(Boolean);
const isPersian = (word = '') => /[\u0600-\u06ff]/.test(word);

function wrap(pdf: Pdf, words: string[], width: number) {
  const lines: string[][] = [[]];
  for (const word of words) {
    const line = lines[lines.length - 1];
    // A word too wide for the column gets a line of its own and isn't split.
    if (line.length && pdf.widthOfString([...line, word].join(' ')) > width) lines.push([word]);
    else line.push(word);
  }
  return lines;
}

/** The library joins Persian letters, but puts words from left to right: here they get their places one by one. */
function writeLine(
  pdf: Pdf,
  words: string[],
  place: { x: number; y: number; width: number },
  isRtl: boolean,
) {
  const runs: string[][] = [];
  words.forEach((word, at) => {
    const goesLeft = isRtl || (isPersian(word) && isPersian(words[at - 1]));
    // With P for Persian words, "A P1 P2 B" is drawn as "A P2 P1 B"; a right-to-left line is
    // reversed as a whole.
    if (goesLeft && runs.length) runs[runs.length - 1].unshift(word);
    else runs.push([word]);
  });
  const steps = runs.flat().map((word) => ({ word, step: pdf.widthOfString(word) + pdf.widthOfString(' ') }));
  let x = place.x + (isRtl ? place.width - steps.reduce((sum, { step }) => sum + step, 0) : 0);
  for (const { word, step } of steps) {
    pdf.text(word, x, place.y, { lineBreak: false });
    x += step;
  }
}
