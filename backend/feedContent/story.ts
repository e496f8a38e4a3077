/** An article as its editor writes it; the feed service makes the record of it. */
export interface Story {
  id: number;
  /** The day it came out, as "2026-12-21". */
  on: string;
  highlight?: true;
  /** For those who have no mutual-fund account yet, or for those who have one. Else for everybody. */
  for?: 'newcomers' | 'investors';
  /** A drawing in its light, as "globe-night". */
  picture?: string;
  video?: string;
  /** A document beside the text. */
  file?: string;
  tags?: (keyof typeof tags)[];
  /** Codes of the funds that it is about. */
  funds?: string[];
  /**
   * Title, a line about it, and after a blank line the text: "## " begins a heading, "- " an entry of a list,
   * `![](name)` is a picture and `[words](address)` a link.
   */
  th: string;
  en: string;
}

/** Number, Thai and English name. "Sunvale" is the retirement planner's own: its articles open it. */
export const tags = {
  start: [1, 'เริ่มต้นลงทุน', 'Getting started'],
  risk: [2, 'ความเสี่ยง', 'Risk'],
  outlook: [3, 'มุมมองตลาด', 'Market outlook'],
  rates: [4, 'ดอกเบี้ย', 'Interest rates'],
  bonds: [5, 'ตราสารหนี้', 'Bonds'],
  plan: [6, 'ลงทุนประจำ', 'Savings plan'],
  retire: [7, 'วางแผนเกษียณ', 'Retirement'],
  tax: [8, 'ลดหย่อนภาษี', 'Tax saving'],
  thai: [9, 'หุ้นไทย', 'Thai shares'],
  world: [10, 'หุ้นต่างประเทศ', 'Global shares'],
  gold: [11, 'ทองคำ', 'Gold'],
  app: [13, 'การใช้แอป', 'Using the app'],
  company: [14, 'ข่าววาร์\u2060เนล', 'Varnel news'],
  provident: [15, 'กองทุนสำรองเลี้ยงชีพ', 'Provident fund'],
  sunvale: [16, 'Sunvale', 'Sunvale'],
} as const;
