import { expect, test } from 'vitest';
import type { Person } from '../backend/person.ts';
import { type Phone, phones, troubles } from './browser.ts';

const phone = phones();

/** Signs in as somebody who has just joined the provident fund, whose register the phone still has. */
async function joined(name: string, employeeCode: string, first: string) {
  let person: Person | undefined;
  const opened = await phone('', ({ server }) => {
    person = server.world.person(name);
    Object.assign(person, { providentFund: true, employeeCode });
  });
  await opened.shows('Login');
  await opened.signIn(name);
  await opened.shows(first);
  const { page, server, shows } = opened;
  const record = { UnitholderNo: `798${employeeCode}-0157`, UnitholderType: 'PVD' };
  await page.evaluate((text) => localStorage.setItem('PVD_ONBOARDING_UNITHOLDER', text), JSON.stringify(record));
  return {
    ...opened,
    person: () => person,
    tap: (name: string) => page.getByRole('button', { name, exact: true }).last().click(),
    show: async (tab: string) => page.getByRole('tab', { name: tab }).last().click(),
    async open(name: string, params?: object) {
      server.world.tell({ type: 'open', name, params });
      await shows(name);
    },
  };
}

/** Takes the fund's assessment from the choice of a level up to its result. */
async function assess({ page, shows }: Phone, level: number, first = 1) {
  const tap = (name: string) => page.getByRole('button', { name }).last().click();
  await shows('comp_pvd_risk_screen_1');
  await page
    .getByRole('radio')
    .nth(level - 1)
    .click();
  await tap('ดำเนินการต่อ');
  for (const [question, choice] of [
    [1, first],
    [11, 1],
    [12, 2],
  ] as const) {
    await page
      .getByLabel(new RegExp(`^${question}\\.`))
      .last()
      .getByRole('radio')
      .nth(choice - 1)
      .click();
  }
  await tap('ยืนยัน');
  await shows('RiskResultPVDwithMF');
}

test('a member’s level is the one they chose, whatever their age, and the fund gets all twelve answers', async () => {
  const it = await joined('anan', '1001', 'Portfolio');
  await it.open('RiskResultPVDwithNewPVDMF');
  await it.tap('ยืนยันความเสี่ยง');
  await it.shows('RiskSuccess');
  await it.tap('ตกลง');
  await it.shows('Portfolio');
  await it.open('RiskResultPVDwithNewPVDMF');
  await it.tap('ทำแบบประเมินความเสี่ยงใหม่');
  await it.tap('ทำแบบประเมินความเสี่ยง');
  await assess(it, 1);
  for (const level of [1, 2, 3, 4, 5]) {
    for (const first of [1, 4]) {
      await it.open('comp_pvd_risk_screen_1');
      const saving = it.page.waitForRequest(/saveRiskProfile/);
      await assess(it, level, first);
      const { riskquestionnaire: sent } = (await saving).postDataJSON();
      expect(sent.map(({ questionId }: { questionId: string }) => questionId).join()).toBe(
        '1,2,3,4,5,6,7,8,9,10,11,12',
      );
      expect(
        sent.every(({ riskAnswer: [one] }: { riskAnswer: { answerId: string }[] }) =>
          /^[1-4]$/.test(one?.answerId ?? ''),
        ),
      ).toBe(true);
      await it.page.getByText(`(ระดับความเสี่ยง ${level})`).waitFor();
    }
  }
  // Nothing of the road is left below the result.
  await it.tap('ย้อนกลับ');
  await it.shows('Portfolio');
});

test('an account of mutual funds keeps its level and its tab, and a level counts once the company has it', async () => {
  const it = await joined('mali', '1004', 'Portfolio');
  await it.page.clock.install();
  const copying = it.page.waitForRequest((request) => request.method() === 'PUT' && /riskAnswers/.test(request.url()));
  await it.open('RiskResultPVDwithMF', { message: 'Confirm-pvdOnboarding-next_with_mf' });
  expect((await copying).postDataJSON().data).toHaveLength(12);
  await it.show('กองทุนรวม');
  await it.tap('ทำแบบประเมินความเสี่ยงใหม่');
  await assess(it, 5);
  await it.page.getByText('ระดับ 3', { exact: true }).waitFor();
  await it.show('กองทุนสำรองเลี้ยงชีพ');
  await it.page.getByText('(ระดับความเสี่ยง 5)').waitFor();
  for (const how of troubles) {
    it.server.world.troubles = [{ path: 'convertCustomerComplete', how, times: 1 }];
    await it.tap('รับทราบ');
    const told = it.page.getByText('มีปัญหาในการเชื่อมต่อ');
    while (!(await told.isVisible())) await it.page.clock.runFor(1000);
    await it.page.clock.runFor(5000);
  }
  await it.tap('รับทราบ');
  await it.shows('RiskSuccess');
  await it.tap('ตกลง');
  await it.shows('Feed');
  expect(it.person()?.riskLevel).toBe('3');
});

test('a new member without any level has nothing to confirm, and has the fund’s own level in the end', async () => {
  const it = await joined('niran', '1001', 'NewRiskAssessment');
  await it.open('RiskResultPVDwithNewPVDMF', { message: 'Confirm-pvdOnboarding-next_with_mf' });
  const retake = it.page.getByRole('button', { name: 'ทำแบบประเมินความเสี่ยงใหม่' }).last();
  const hasNothingToConfirm = async (tab: string) => {
    await it.show(tab);
    await retake.waitFor();
    expect(await it.page.getByRole('button', { name: 'ยืนยันความเสี่ยง' }).count()).toBe(0);
  };
  await hasNothingToConfirm('กองทุนรวม');
  await hasNothingToConfirm('กองทุนสำรองเลี้ยงชีพ');
  await retake.click();
  await it.page.getByText('รหัสสมาชิก : 7981001').last().waitFor();
  await it.tap('ทำแบบประเมินความเสี่ยง');
  await assess(it, 2);
  await hasNothingToConfirm('กองทุนรวม');
  await it.show('กองทุนสำรองเลี้ยงชีพ');
  await it.tap('รับทราบ');
  await it.shows('RiskSuccess');
  await it.tap('ตกลง');
  await it.shows('Feed');
  expect(it.person()?.riskLevel).toBe('2');
});
