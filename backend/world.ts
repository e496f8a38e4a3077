import { randomUUID } from 'node:crypto';
import type { RetirementCalculation } from '../src/services/types.ts';
import type { Manner } from './manners.ts';
import { castOfPeople } from './people.ts';
import type { Person } from './person.ts';

/** An SMS or a mail, as the bench shows it. A link in a mail first tells the service what it confirms. */
export interface Message {
  id: string;
  at: number;
  kind: 'sms' | 'mail';
  to: string;
  title: string;
  text: string;
  link?: { label: string; url: string; confirm?: () => void };
}

/** A one-time code that was sent. */
export interface Code {
  reference: string;
  digits: string;
  mobile: string;
  /** Who asked, as the request named them. */
  refId: string;
  /** Names it as well, where it was asked for by a signed-in customer for a change. */
  token?: string;
  sentAt: number;
  /** For so long it is good. */
  life: number;
  wrong: number;
  used?: boolean;
}

/** Allows one change for one customer, without a session: that change, its copy, and the codes on the way there. */
export interface Proof {
  person: Person;
  /**
   * Where it comes from: a link in a mail (those to customers of the web platform need no code), a code that went to the
   * number on record, the codes on the papers of a provident fund, or the answer to a change, for what belongs to it.
   */
  from: 'link' | 'migration' | 'code' | 'papers' | 'change';
  until: number;
  /** A right code that went to the number on record has come back with it. */
  confirmed?: boolean;
  /** Its change is made. The copy may follow. */
  used?: boolean;
}

/** A new number or address that waits for the button behind the link in a mail. */
export interface Change {
  person: Person;
  until: number;
  /** What the page of the link says of it. */
  words: string;
  /** False where it can't be made any more. */
  apply: () => unknown;
  /** What the app is told afterwards. */
  opens?: string;
  isMade?: true;
}

/** How far somebody has come in proving who they are, within one sign-in. */
export interface Evidence {
  /** Their own card or passport, or right answers: another number can be given then. */
  hasPaper?: boolean;
  /** The number that a right code has come back from. */
  mobile?: string;
  isProven?: boolean;
  until: number;
}

/** One picture on its way: allowed, then stored, then noted as the customer's. */
export interface Upload {
  /** Allows one picture, of this customer and this paper. */
  key: string;
  person: Person;
  /** "identification-front", "profilePic" … */
  paper: string;
  /** In its address: each picture has one of its own, so that no cache shows the former one. */
  id: string;
  picture?: Buffer;
  isNoted?: boolean;
}

/**
 * How the next call goes wrong: refused, never answered, broken off; or done all the same, with its answer lost, with null
 * in place of each list, or with another answer. `late` keeps the answer back.
 */
export interface Trouble {
  /** A piece of the call as it is written in `calls`: "/me/portfolio", "PUT /customer", "/me?fields=statusCode". */
  path: string;
  how: 'fail' | 'hang' | 'cut' | 'drop' | 'null' | 'answer' | 'late';
  /** What is answered then. Without a body, `answer` has none. */
  status?: number;
  body?: unknown;
  times: number;
  /** So many calls still go well before. */
  after?: number;
  /** The answer waits until then. */
  until?: Promise<unknown>;
}

const minutes = 60_000;

/** The state of one demo server. */
export class World {
  people = castOfPeople();
  inbox: Message[] = [];
  codes: Code[] = [];
  /** Tokens of the provident fund, which has a service of its own. */
  fundTokens = new Map<string, Person>();
  /** Those of the retirement planner: each serves the customer whose session asked for it. */
  plannerTokens = new Map<string, { person: Person; until: number }>();
  /** What customers have calculated with it last. */
  plans = new Map<Person, RetirementCalculation>();
  /** Tokens that allow one change without a session. */
  proofs = new Map<string, Proof>();
  /** What customers of the earlier systems have proved, by the sign-in in which they did. */
  evidence = new Map<string, Evidence>();
  /** New numbers and addresses that wait for the button behind a link. */
  changes = new Map<string, Change>();
  /** To which address a mail may go again, without another code. */
  addresses = new Map<Person, { to: string; until: number }>();
  /** Nobody asks for codes, mails or members all day. Tests may. */
  isLimited = true;
  /** How the services word what they answer, if not as usual. */
  manner?: Manner;
  counted = new Map<string, number[]>();
  /** Pictures that customers have sent or may send. */
  uploads: Upload[] = [];
  troubles: Trouble[] = [];
  /** The registration office takes its time with the cards of those who hand in an application. */
  registerIsSlow = false;
  remoteConfig: Record<string, unknown> = {
    applicationMaintenanceMode: false,
    applicationMaintenancePeriodTextThai: '27 ธันวาคม 2569 เวลา 01:00–05:00 น.',
    applicationMaintenancePeriodTextEnglish: '27 December 2026, 01:00–05:00',
    androidVersion: '1.0.0',
    iosVersion: '1.0.0',
    forceUpdateApplication: 'true',
    payment_vud_enable: 'true',
    self_service_change_mobile_enable: 'true',
    self_service_change_username_and_email_enable: 'true',
    self_service_change_password_enable: 'true',
    openAccountCounterService: '{"status":true,"maintenanceTimeFrom":"00:00","maintenanceTimeTo":"00:00"}',
    openAccountNDID: '{"status":true,"maintenanceTimeFrom":"00:00","maintenanceTimeTo":"00:00"}',
  };
  /** How often the text of each consent has been published, in the order of their types. */
  consentVersions = [1, 1, 1, 1, 1];
  activity: Record<string, unknown>[] = [];
  analytics: { kind: string; name: string; values: Record<string, unknown> }[] = [];
  /** The sections of the home, from the top. The app may not know one yet. */
  feedOrder = [
    'แนะนำ',
    'กองทุน IPO',
    'แบบสำรวจความคิดเห็น',
    'กองทุนแนะนำ',
    'กองทุนผลตอบแทนเด่น',
    'สาระการลงทุน',
    'มุมมองการลงทุน',
    'แผนการลงทุนตัวอย่าง',
    'ข่าวสารและรางวัล',
    'คู่มือนักลงทุน',
    'ประกาศกองทุนรวม',
    'รายงาน ข่าวสารกองทุนสำรองเลี้ยงชีพ',
    'คลังความรู้ด้านการวางแผนการเงิน',
    'หนังสือชี้ชวนส่วนสรุปกองทุนสำรองเลี้ยงชีพ',
  ];
  /** How many funds the company has. */
  fundCount = 1000;
  /** What the service was asked, without what was in it: tests count calls here. */
  calls: { method: string; path: string; fields?: string }[] = [];
  /** What the app has asked, and nothing here answers. */
  unanswered: string[] = [];

  /** The sign-in before the present one, by user name. */
  lastLogins = new Map<string, number>();
  #tokens = new Map<string, { person: Person; until: number; refresh: boolean; session: string }>();
  /** The phone of each session. */
  #phones = new Map<string, string>();
  #events: object[] = [];
  #waiting = new Set<() => void>();

  /** One of the demo's customers by their first name, or somebody who has signed up by how their user name begins. */
  person(name: string) {
    const asked = name.toLowerCase();
    const found = this.people.find(
      ({ firstName, username }) => firstName.toLowerCase() === asked || username.startsWith(asked),
    );
    if (!found) throw new Error(`Nobody is called ${name}.`);
    return found;
  }
  /** Access lasts for minutes, the right to renew it for a day. */
  grant(person: Person, session: string = randomUUID()) {
    const issue = (refresh: boolean, life: number) => {
      const token = randomUUID();
      this.#tokens.set(token, { person, refresh, session, until: Date.now() + life });
      return token;
    };
    return { access_token: issue(false, 30 * minutes), refresh_token: issue(true, 24 * 60 * minutes) };
  }
  signedIn({ username }: Person) {
    this.lastLogins.set(username, Date.now());
  }
  #good(token: string, refresh: boolean) {
    const held = this.#tokens.get(token);
    return held?.refresh === refresh && held.until > Date.now() ? held : undefined;
  }
  bearer(token = '') {
    return this.#good(token, false)?.person;
  }
  /** What renews a session does so once: it is spent, also where the answer gets lost. */
  renew(token = '') {
    const held = this.#good(token, true);
    if (!held) return undefined;
    this.#tokens.delete(token);
    return this.grant(held.person, held.session);
  }
  /** Any of its tokens ends a session, with all the others. */
  revoke(token: string) {
    const ended = this.#tokens.get(token)?.session;
    for (const [each, { session }] of this.#tokens) if (session === ended) this.#tokens.delete(each);
  }
  /** The sign-in that a token belongs to. */
  sessionOf(token: string) {
    return this.#tokens.get(token)?.session ?? '';
  }
  /** Notes on which phone a session runs. */
  runsOn(phone: string, token: string) {
    const session = this.#tokens.get(token)?.session;
    if (session) this.#phones.set(session, phone);
  }
  /** Ends all sessions of a customer, or those on one phone, but the one that this token belongs to. */
  endOthers(person: Person, token: string, phone?: string) {
    const mine = this.#tokens.get(token)?.session;
    for (const [each, { person: owner, session }] of this.#tokens) {
      const isMeant = owner === person && (phone === undefined || this.#phones.get(session) === phone);
      if (isMeant && session !== mine) this.#tokens.delete(each);
    }
  }
  /** Ends an account, with all that belongs to it. */
  forget(person: Person) {
    for (const [token, held] of this.#tokens) if (held.person === person) this.#tokens.delete(token);
    this.people = this.people.filter((each) => each !== person);
  }
  /** Every access token has run out now; what renews them stays good. */
  expireTokens() {
    this.fundTokens.clear();
    for (const token of this.plannerTokens.values()) token.until = 0;
    for (const token of this.#tokens.values()) if (!token.refresh) token.until = 0;
  }

  send(message: Omit<Message, 'id' | 'at'>) {
    this.inbox.unshift({ ...message, id: randomUUID(), at: Date.now() });
  }

  /** Tells the running apps what the bench wants of them. */
  tell(event: object) {
    this.#events.push(event);
    for (const wake of this.#waiting) wake();
  }
  /** What came since, or as soon as something comes. */
  async events(after: number | undefined) {
    if (after !== undefined && after >= this.#events.length) {
      await new Promise<void>((resolve) => {
        const wake = () => {
          clearTimeout(timer);
          this.#waiting.delete(wake);
          resolve();
        };
        const timer = setTimeout(wake, 20_000);
        this.#waiting.add(wake);
      });
    }
    return { events: this.#events.slice(after ?? this.#events.length), upTo: this.#events.length };
  }
  close() {
    for (const wake of this.#waiting) wake();
  }

  trouble(call: string) {
    const trouble = this.troubles.find(({ path }) => call.includes(path));
    if (trouble?.after) {
      trouble.after--;
      return undefined;
    }
    if (trouble && --trouble.times <= 0) this.troubles = this.troubles.filter((each) => each !== trouble);
    return trouble;
  }
}
