import { announcements, mediaCenter } from './announcements.ts';
import { guides } from './guides.ts';
import { knowledge } from './knowledge.ts';
import { news } from './news.ts';
import { outlook } from './outlook.ts';
import { factSheets, planning, reports } from './providentFund.ts';
import type { Story } from './story.ts';

/** What only members of a provident fund get. */
export const memberContent: Record<string, Story[]> = {
  'Provident Fund News and Report': reports,
  'Financial Planning Content': planning,
  'Provident Fund Fact Sheet': factSheets,
};

/** The articles of each kind. */
export const content: Record<string, Story[]> = {
  investment_outlook: outlook,
  news_and_award: news,
  investment_knowledge: knowledge,
  investor_guideline: guides,
  fund_announcement: announcements,
  media_center: mediaCenter,
  ...memberContent,
};
