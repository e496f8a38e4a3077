/*
 * Takes customers through the risk questionnaire and compares the level shown and stored with the
 * answers given. `assess` handles the form with a choice of level and ends on its result, `accept`
 * saves that, and the last test answers the older form one question at a time. A questionnaire is
 * opened by `server.world.tell` or from a page that leads to it, and the end is checked both on
 * the page and in the level or the requests on the server.
 */
import { expect, test } from 'vitest';
import type { RiskAnswer } from '../src/services/types.ts';
import { type Phone, phones, troubles, withKeys } from './browser.ts';

const phone = phones();

/** Answers by the number of their question, the first answer is 1. */
type Changes = Record<number, number>;

/** Goes from the choice of a risk level to its result. */
async function assess({ page, shows }: Phone, level: number, age: number, changes: Changes = {}) {
  const tap = (name: string) => page.getByRole('button', { name }).last().click();
  // The label is matched from its start up to the dot, so question 1 does not find 11 or 12.
  // Choices count from 1 and `nth` from 0, hence the subtraction.
  const answer = (question: number, choice: number) =>
    page
      .getByLabel(new RegExp(`^${question}\\.`))
      .last()
      .locator('[role=radio], [role=checkbox]')
      .nth(choice - 1)
      .click();
  await shows('Questions');
  await page
    .getByRole('radio')
    .nth(level - 1)
    .click();
  await tap('ดำเนินการต่อ');
  await shows('PreQuestion');
  // The chosen level fills in the other answers, while these three are given by hand: the age, and
  // the second choice for 11 and 12.
  await answer(1, age);
  await answer(11, 2);
  await answer(12, 2);
  await tap('ยืนยัน');
  // After the first confirmation the answers can be edited. The changes are made there, on top of
  // those that follow from the level.
  await page.getByText('สามารถแก้ไขข้อมูล').waitFor();
  for (const [question, choice] of Object.entries(changes)) await answer(Number(question), choice);
  await tap('ยืนยัน');
  await shows('Result');
}

const accept = ({ page }: Phone) => page.getByRole('button', { name: 'รับทราบ' }).click();

test('a chosen level is the result at any age, and changed answers lead to the level of their score', async () => {
  const opened = await phone();
  const { page, server, shows, signIn } = opened;
  await shows('Login');
  await signIn();
  await shows('Feed');
  const mali = server.world.person('mali');
  const levels = [1, 2, 3, 4, 5];
  // Ten cases come from five levels at two ages each, all expected to give the level chosen. The
  // eight after them change answers to reach a score just below and just at the next level.
  const cases: [level: number, age: number, changes: Changes, result: number][] = [
    ...levels.flatMap((level) => [1, 4].map((age) => [level, age, {}, level] as (typeof cases)[number])),
    // 14, 21, 29 and 36 points: one more would be the next level. Of two answers to question 4 the higher one counts.
    [1, 4, { 2: 2 }, 1],
    [2, 4, { 4: 4 }, 2],
    [3, 4, { 2: 4, 3: 4 }, 3],
    [4, 4, { 2: 4, 3: 4, 5: 4 }, 4],
    // And that one more: 15, 22, 30 and 37.
    [1, 4, { 2: 3 }, 2],
    [2, 4, { 2: 2, 4: 4 }, 3],
    [3, 4, { 2: 4, 3: 4, 5: 3 }, 4],
    [4, 4, { 2: 4, 3: 4, 5: 4, 6: 4 }, 5],
  ];
  for (const [level, age, changes, result] of cases) {
    server.world.tell({ type: 'open', name: 'Questions' });
    await assess(opened, level, age, changes);
    // Waiting begins before the tap that saves, since the request could be over before a later
    // wait began.
    const saving = page.waitForRequest((request) => request.method() === 'PUT' && /riskAnswers/.test(request.url()));
    await accept(opened);
    const { data }: { data: RiskAnswer[] } = (await saving).postDataJSON();
    await shows('Feed');
    const chosen = Object.fromEntries(data.map(({ questionId, answers }) => [questionId, answers.map(({ id }) => id)]));
    // All twelve questions must be sent, also those that were not touched.
    expect(Object.keys(chosen)).toHaveLength(12);
    // Extra questions are allowed but the lists are compared exactly. For age 4 with the change {
    // 4: 4 } this asks for 1: [4], 4: [4] and 12: [2], so a second answer to question 4 would
    // fail.
    expect({ chosen, level: mali.riskLevel }).toMatchObject({
      chosen: { 1: [age], 12: [2], ...Object.fromEntries(Object.entries(changes).map(([key, id]) => [key, [id]])) },
      level: String(result),
    });
  }
});

test('a new level shows at once in the funds up to it', async () => {
  const opened = await phone('', ({ server }) => {
    server.world.fundCount = 9;
  });
  const { page, server, shows, signIn } = opened;
  await shows('Login');
  await signIn();
  await shows('Feed');
  const levelFour = page.getByText('VARNEL CORP');
  // First a level that must hide the fund of level four, then one that must show it, in the same
  // session. The list can't be a stale one in the second round.
  for (const level of [2, 4]) {
    server.world.tell({ type: 'open', name: 'Questions' });
    await assess(opened, level, 1);
    await accept(opened);
    await shows('Feed');
    await page.getByRole('tab', { name: 'กองทุน' }).click();
    // Tapped in the first round alone: the choice to list by risk level has to hold in the second.
    if (level === 2) await page.getByRole('tab', { name: 'ตามระดับความเสี่ยง' }).click();
    // Waits for a fund that both levels may see. An empty list that is still loading would
    // otherwise pass for one without the fund of level four.
    await page.getByText('VARNEL USDCASH').waitFor();
    await levelFour.waitFor({ state: level === 2 ? 'detached' : 'visible' });
  }
});

test('a newcomer whose level could not be saved is told so, keeps the result, and gets on when it works', async () => {
  const opened = await phone('', ({ page }) => page.clock.install());
  const { page, server, shows, signIn } = opened;
  await shows('Login');
  await signIn('niran');
  await shows('NewRiskAssessment');
  await page.getByRole('button', { name: 'ทำแบบประเมินความเสี่ยง' }).click();
  await assess(opened, 3, 4);
  const told = page.getByText('ไม่สามารถบันทึกข้อมูลได้');
  // Goes through each kind of trouble on the same result page, so a failure must leave the result
  // in place for the next attempt.
  for (const how of troubles) {
    server.world.troubles = [{ path: 'riskAnswers', how, times: 1 }];
    await accept(opened);
    // How long it takes to be told depends on the trouble, so the clock runs on second by second
    // until the message shows.
    while (!(await told.isVisible())) await page.clock.runFor(1000);
    await page.getByText('ผลประเมินความเสี่ยง').waitFor();
    // Gives the message time to go, or the next round could take it for its own.
    await page.clock.runFor(5000);
  }
  await accept(opened);
  await shows('RiskSuccess');
  await page.getByRole('button', { name: 'ตกลง' }).click();
  await shows('Feed');
});

test('an expired level is kept without a request, or assessed anew, and each ends on its own tab', async () => {
  const opened = await phone();
  const { page, server, shows, signIn } = opened;
  const tap = (name: string | RegExp) => page.getByRole('button', { name }).last().click();
  await shows('Login');
  await signIn();
  await shows('Feed');
  const expire = async () => {
    server.world.tell({ type: 'open', name: 'RiskExpired' });
    await tap('ทำแบบประเมินความเสี่ยง');
  };
  await expire();
  // Marks the place in the list of calls, so that what is checked below is limited to those made
  // after keeping the old level.
  const before = server.world.calls.length;
  await tap('ใช้ความเสี่ยงเดิม');
  await tap('ตกลง');
  await shows('Portfolio');
  expect(server.world.calls.slice(before).filter(({ path }) => path.includes('riskAnswers'))).toEqual([]);

  await expire();
  // Matched from the start of the name, since the button holds more text than this.
  await tap(/^บัญชีกองทุนรวม/);
  await assess(opened, 2, 1);
  await accept(opened);
  await shows('RiskSuccess');
  await tap('ตกลง');
  await shows('Feed');

  // An order that waited for it goes on.
  server.world.tell({ type: 'open', name: 'RiskAssessment', params: { screen: 'cart' } });
  await assess(opened, 2, 1);
  await accept(opened);
  await shows('RiskSuccess');
  await tap('ตกลง');
  await shows('Cart');
});

test('one question at a time: earlier answers stand, a failed scoring is told, and a redo counts', async () => {
  // The key set to false brings the form that asks one question at a time, which `assess` does not
  // handle.
  const { page, server, shows, signIn } = await phone('', ({ page }) => withKeys(page, { NEW_RISK_QUESTION: 'false' }));
  const tap = (name: string) => page.getByRole('button', { name }).last().click();
  /** Gives each question the answer that stands, or the one named, counted from 1. */
  async function answerAll(changes: Changes = {}) {
    for (let question = 1; question <= 11; question++) {
      await page.getByText(`Q${question} / 11`).waitFor();
      const choice = changes[question];
      // Question 3 is left by its own button. At the others a tap on a choice leads on, also on
      // the one already chosen, and the next number is awaited before the next tap.
      if (question === 3) await tap('ถัดไป');
      else if (choice)
        await page
          .getByRole('radio')
          .nth(choice - 1)
          .click();
      else await page.getByRole('radio', { checked: true }).click();
    }
  }
  await shows('Login');
  await signIn('wichai');
  await shows('NewRiskAssessment');
  // The earlier answers come from this call. `answerAll` relies on a choice being already made, so
  // the form is not opened before it was asked for.
  await expect.poll(() => server.world.calls.some(({ path }) => path.includes('existingRiskProfile'))).toBe(true);
  await tap('ทำแบบประเมินความเสี่ยง');
  // The first run meets a failed scoring, which has to end on the error page. The same answers
  // then give level 3.
  server.world.troubles = [{ path: 'calculateRiskScore', how: 'fail', times: 1 }];
  await answerAll();
  await shows('ErrorMessageBack');
  await tap('ย้อนกลับ');
  await page.getByRole('tab', { name: 'กองทุน' }).waitFor();

  server.world.tell({ type: 'open', name: 'RiskAssessment' });
  await answerAll();
  await page.getByText('(ระดับ 3)').waitFor();
  await tap('นี่ไม่ใช่ฉัน');
  // Four answers are raised to the fourth choice and the rest stand, which turns level 3 into 4.
  // The stored level must be that of the redo.
  await answerAll({ 1: 4, 2: 4, 4: 4, 5: 4 });
  await page.getByText('(ระดับ 4)').waitFor();
  await tap('ถัดไป');
  await shows('Feed');
  expect(server.world.person('wichai').riskLevel).toBe('4');
});
