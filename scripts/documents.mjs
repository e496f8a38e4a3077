/**
 * Makes every legal document and manual from its text in `scripts/documents`, all in one frame:
 * `node scripts/documents.mjs`, with CHROMIUM where the browser lies elsewhere.
 */
import { mkdirSync, readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { chromium } from 'playwright-core';

const sources = new URL('documents/', import.meta.url);
const targets = {
  legal: '../src/shared/legal/',
  manual: '../backend/files/manual/',
  'fund-files': '../backend/files/fund-files/',
  'feed-files': '../backend/files/feed-files/',
};

const mark =
  '<svg viewBox="0 0 29.5 24"><path fill="#99D3F0" d="M0 0h8l7 16-4.5 8z"/><path fill="#fff" d="M10.5 24h8l11-24h-8z"/></svg>';

/** What a block of text becomes, by how its lines begin. */
const blocks = [
  [/^# /, (lines) => `<header>${mark}<h1>${lines.join('<br>')}</h1></header>`],
  [/^## /, (lines) => `<h2>${lines}</h2>`],
  [/^> /, (lines) => `<blockquote>${lines.join(' ')}</blockquote>`],
  [/^- /, (lines) => `<ul>${lines.map((line) => `<li>${line}</li>`).join('')}</ul>`],
  [/^\d+\. /, (lines) => `<ol>${lines.map((line) => `<li>${line}</li>`).join('')}</ol>`],
  [/^\|/, (lines) => `<table>${lines.map((line) => `<tr><td>${line.split('|').join('<td>')}</tr>`).join('')}</table>`],
  [/^/, (lines) => `<p>${lines.join(' ')}</p>`],
];

/** Words that the browser would break in two: Thai has no spaces between them. */
const wholeWords =
  'วาร์เนล พอร์ตลงทุน ทำรายการ ลงทะเบียน สำรองเลี้ยงชีพ กรมสรรพากร ค่าใช้จ่าย ร้องเรียน ค่อนข้างต่ำ ค่อนข้างสูง ต่างประเทศ ต่างชาติ เลขที่รายการ ผลตอบแทน หนี้สิน เงินออม รวมทั้ง ขายคืน ช่วงเวลา ส่วนบุคคล ตัวตน ผู้ใช้งาน ใช้งาน ส่งต่อ สมาชิกภาพ ไม่เกิน ไม่สำเร็จ ถูกต้อง ความเสี่ยง ความประมาท จำนวนเงิน ชำระเงิน ทางเลือก เข้าใหม่ โดยชอบ สับเปลี่ยน วันทำการ หมดอายุ ระยะเวลา เข้าสู่ระบบ ครั้งแรก กองทุน หมายเลขโทรศัพท์ ใบแจ้งยอด ผลประโยชน์ จนเสร็จ แผนใหม่ แผนเดิม e-mail';

/** Each `# ` begins an article in the language of its title. */
const toHtml = (text) =>
  text
    .trim()
    .replace(new RegExp(wholeWords.replaceAll(' ', '|'), 'g'), '<nobr>$&</nobr>')
    .replace(/(?<=\d|THB) (?=[\p{L}\d])/gu, '\u00a0')
    .replace(/\*\*(.+?)\*\*/g, '<b>$1</b>')
    .split(/^(?=# )/m)
    .map((article) => {
      const html = article
        .trim()
        .split(/\n{2,}/)
        .map((block) => {
          const [start, draw] = blocks.find(([begins]) => begins.test(block));
          return draw(block.split('\n').map((line) => line.replace(start, '')));
        });
      return `<article lang="${/^# .*[ก-๛]/.test(article) ? 'th' : 'en'}">${html.join('')}</article>`;
    })
    .join('');

const browser = await chromium.launch({ executablePath: process.env.CHROMIUM ?? '/usr/bin/chromium' });
const page = await browser.newPage();
for (const name of readdirSync(sources, { recursive: true }).filter((file) => file.endsWith('.md'))) {
  const [folder, ...rest] = name.split(/[\\/]/);
  const target = new URL(rest.join('/').replace('.md', '.pdf'), new URL(targets[folder], import.meta.url));
  const text = readFileSync(new URL(name, sources), 'utf8');
  await page.goto(new URL('frame.html', sources).href);
  await page.evaluate(
    async ([html, title]) => {
      document.title = title;
      document.body.innerHTML = html;
      document.documentElement.lang = document.querySelector('article').lang;
      await Promise.all([...document.fonts].map((face) => face.load()));
    },
    [toHtml(text), text.match(/^# (.+)/)[1]],
  );
  const printed = await page.pdf({ preferCSSPageSize: true, printBackground: true, tagged: true });
  // One date for all, so that a text that has not changed gives the same file.
  const pdf = Buffer.from(printed.toString('latin1').replace(/D:\d{14}/g, 'D:20260101000000'), 'latin1');
  mkdirSync(new URL('.', target), { recursive: true });
  writeFileSync(target, pdf);
  console.log(`${(pdf.length / 1024).toFixed(0).padStart(4)} kB  ${name}`);
}
await browser.close();
