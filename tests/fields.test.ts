/*
 * Tries the behaviour of form fields in a browser page: where the focus goes, how faults are told,
 * and how lists, dates and amounts are entered. Some tests use a gallery sheet opened through
 * `fields`, others the real pages of the app. Results are mostly polled, since focus and open
 * lists change shortly after a tap and not within it.
 */
import { expect, test } from 'vitest';
import { phones } from './browser.ts';

const phone = phones();

/** A second tap at once would count as the first. */
const pause = () => new Promise((resolve) => setTimeout(resolve, 400));

/** The gallery's fields, which are those of every form. */
async function fields(prepare?: Parameters<typeof phone>[1], sheet = 'Fields') {
  // `prepare` is handed on to `phone`, so trouble can be laid before the lists of the gallery are
  // asked for.
  const { page, server, shows } = await phone('', prepare);
  await shows('Login');
  server.world.tell({ type: 'open', name: 'Gallery', params: { sheet } });
  await shows('Gallery');
  /** The last of that name stands in the form. */
  const field = (name: string) => page.getByRole('combobox', { name }).last();
  return { page, server, field };
}

test('leaving a field that finds fault takes no tap away, and the fault belongs to the field', async () => {
  const { page, shows } = await phone();
  const name = page.getByLabel('อีเมล หรือ รหัสผู้ใช้งาน');
  await name.click();
  // The tap takes the focus from the empty field, which then shows its fault. The link must still
  // receive the tap even if the page shifts.
  await page.getByRole('link', { name: 'ลืมรหัสผู้ใช้งานหรือรหัสผ่าน?' }).click();
  await shows('select_account_type_forgot');
  // Follows the reference in aria-describedby, so a message that merely stands near the field
  // would not do. `textContent` also reads the page that has been left and may be hidden.
  const message = page.locator(`[id="${await name.getAttribute('aria-describedby')}"]`);
  expect(await message.textContent()).toBe('ต้องระบุข้อมูล');
});

test('“Next” pressed too early leads to the first field that lacks something, be it typed or chosen', async () => {
  const { page, server, shows, signIn } = await phone();
  // In a window this low, reaching a field is a matter of scrolling as well as of focus.
  await page.setViewportSize({ width: 390, height: 664 });
  await signIn('manop');
  await shows('Feed');
  server.world.tell({ type: 'open', name: 'PersonalAdd' });
  await shows('PersonalAdd');
  const next = page.getByRole('button', { name: 'ถัดไป' });
  // Gives the label of the focused field if it lies wholly in sight, below the top 100 pixels, and
  // false otherwise. A field whose top is at 90 does not count, so the poll goes on until the
  // scrolling is done.
  const reached = () =>
    page.evaluate(() => {
      const { top = 0, bottom = 0 } = document.activeElement?.getBoundingClientRect() ?? {};
      return top > 100 && bottom < innerHeight && document.activeElement?.ariaLabel;
    });
  await next.click();
  await expect.poll(reached).toBe('ที่อยู่');
  // Typed to whatever has the focus, so the text reaches the address just if the focus is really
  // there. The next press then finds the province as the first gap.
  await page.keyboard.type('9/1');
  // A second tap at once would count as the first.
  await page.waitForTimeout(400);
  await next.click();
  await expect.poll(reached).toBe('จังหวัด');
});

test('pressed too early, a button tells the first reason, and each field keeps its own until it is right', async () => {
  const { page, server, shows, signIn } = await phone();
  await signIn('manop');
  await shows('Feed');
  const field = (name: string) => page.getByRole('textbox', { name, exact: true }).filter({ visible: true });
  // A field without fault has no aria-describedby and gives '', which is what the last check of
  // the loop expects.
  const reasonOf = async (name: string) => {
    const id = await field(name).getAttribute('aria-describedby');
    return id ? page.locator(`[id="${id}"]`).innerText() : '';
  };
  /** What is typed in each field, why that can't be, and what would be right. */
  type Typed = [name: string, text: string, reason?: string, right?: string];
  // An entry without a reason is right as typed and serves the others, as the password does for
  // its confirmation.
  const pages: [name: string, button: string, typed: Typed[]][] = [
    [
      'newEmail',
      'บันทึก',
      [
        ['อีเมล', 'somchai@exampl', 'กรุณากรอกอีเมลให้ถูกต้อง', 'somchai@example.co'],
        ['ยืนยันอีเมล', 'somchai@example.com', 'อีเมลไม่ตรงกัน กรุณาลองอีกครั้ง', 'somchai@example.co'],
      ],
    ],
    ['newMobile', 'บันทึก', [['หมายเลขโทรศัพท์', '089', 'กรุณากรอกหมายเลขโทรศัพท์ให้ถูกต้อง', '0898765432']]],
    [
      'newSelfPassword',
      'บันทึก',
      [
        ['รหัสผ่าน', 'Abcdef12'],
        ['ยืนยันรหัสผ่าน', 'Abcdef1', 'รหัสผ่านไม่ตรงกัน กรุณาลองอีกครั้ง', 'Abcdef12'],
      ],
    ],
    [
      'SpouseDetail',
      'ถัดไป',
      [
        ['ชื่อภาษาไทย', 'Malee', 'กรุณากรอกชื่อเป็นภาษาไทย', 'มาลี'],
        ['นามสกุลภาษาไทย', '', 'กรุณากรอกทั้งชื่อและนามสกุล หรือเว้นว่างทั้งสองช่อง', 'ใจดี'],
      ],
    ],
    // The name alone would keep nobody here.
    [
      'Dopa_PVD_Convert',
      'ถัดไป',
      [
        ['เลขบัตรประชาชน', '1101700230708'],
        ['ชื่อ', 'Malee', 'กรุณากรอกชื่อจริง (ภาษาไทย)', 'มาลี'],
        ['หมายเลขหลังบัตรประชาชน 12 หลัก', 'JT1', 'กรุณากรอก Laser Code ให้ถูกต้อง', 'JT1234567890'],
      ],
    ],
  ];
  for (const [name, button, typed] of pages) {
    server.world.tell({ type: 'open', name });
    await shows(name);
    for (const [each, text] of typed) await field(each).fill(text);
    await pause();
    await page.getByRole('button', { name: button }).filter({ visible: true }).click();
    // Keeps the order of the form, so the first of these is the field that must get the focus.
    const wrong = typed.filter(([, , reason]) => reason);
    await expect.poll(() => page.evaluate(() => document.activeElement?.ariaLabel)).toBe(wrong[0]?.[0]);
    // `Promise.all` returns the reasons in the order of the fields, so the two lists can be
    // compared entry by entry.
    expect(await Promise.all(wrong.map(([each]) => reasonOf(each)))).toEqual(wrong.map(([, , reason]) => reason));
    // The field says it, and the banner.
    const first = page.getByText(wrong[0]?.[2] ?? '', { exact: true }).filter({ visible: true });
    await expect.poll(() => first.count()).toBe(2);
    for (const [each, , , right = ''] of wrong) {
      // A touch lets the banner go with its page.
      await field(each).click();
      await field(each).fill(right);
    }
    expect(await Promise.all(wrong.map(([each]) => reasonOf(each)))).toEqual(wrong.map(() => ''));
  }
});

test('of two lists one is open at a time, and a choice frees the other', async () => {
  const { page, field } = await fields();
  const options = () => page.getByRole('option').allTextContents();
  await field('เพศ').click();
  await expect.poll(options).toEqual(['หญิง', 'ชาย']);
  // Whatever lies beside the open list only closes it.
  const { x = 0, y = 0 } = (await field('วันเกิด').boundingBox()) ?? {};
  await pause();
  // A click by coordinates, because the open list may lie over the field, and a click on the
  // locator would wait for the field to be free.
  await page.mouse.click(x + 20, y + 20);
  await expect.poll(options).toEqual([]);
  await field('สถานภาพการสมรส').click();
  await expect.poll(options).toEqual(['โสด', 'สมรส']);
  await page.getByRole('option', { name: 'สมรส' }).click();
  // One tap is enough to open this list after the choice in the other, so nothing of the closed
  // one is left in the way.
  await field('เพศ').click();
  await expect.poll(options).toEqual(['หญิง', 'ชาย']);
});

test('the return key opens the next list, and the page makes room for it', async () => {
  const { page } = await fields();
  const name = page.getByRole('textbox', { name: 'ชื่อภาษาอังกฤษ' });
  // Puts the field at the lower edge, where the list that opens next has no room unless the page
  // moves.
  await name.evaluate((input) => input.scrollIntoView({ block: 'end' }));
  await name.fill('Mali');
  await pause();
  await name.press('Enter');
  await page.getByRole('option', { name: 'ชาย' }).waitFor();
  // The head of the list lies on its field.
  const tops = () =>
    page
      .locator('[aria-label="เพศ"][role=combobox]')
      .evaluateAll((all) => all.map((each) => each.getBoundingClientRect().top));
  await expect
    .poll(async () => {
      // The field and the head of its open list share label and role, so they come as a pair.
      // While the head is missing, Infinity keeps the difference too large and the poll waiting.
      const [field = 0, head = Infinity] = await tops();
      return Math.abs(field - head);
    })
    .toBeLessThan(2);
});

test('a birth date picked in Thai and sent in English is the right day', async () => {
  const { page, field } = await fields();
  await page.getByRole('textbox', { name: 'ชื่อภาษาอังกฤษ' }).fill('Mali');
  for (const [list, choice] of [
    ['เพศ', 'หญิง'],
    ['สถานภาพการสมรส', 'โสด'],
    ['ประเทศ', 'ไทย'],
  ] as const) {
    await field(list).click();
    await page.getByRole('option', { name: choice }).click();
  }
  await field('วันเกิด').click();
  // The year 2535 is 1992, a leap year, so 29 February exists. Taken as a common year, 2535 would
  // have no such day.
  for (const part of ['2535', 'กุมภาพันธ์', '29 กุมภาพันธ์ 2535']) {
    await page.getByRole('button', { name: part, exact: true }).click();
  }
  // The name of the list now includes the choice, which is how a chosen value can be found.
  await field('วันเกิด, 29 กุมภาพันธ์ 2535').waitFor();
  await page.getByRole('button', { name: 'เปลี่ยนเป็นภาษาอังกฤษ' }).click();
  // Not yet complete: nothing is sent, and the field says what it lacks.
  await page.getByRole('button', { name: 'Save' }).click();
  // The mobile number is still empty, so the form must hold the date back.
  expect(await page.getByText('1992-02-29').count()).toBe(0);
  const phone = page.getByRole('textbox', { name: 'Mobile No.' });
  await phone.click();
  // Typed key by key, so the field formats the number as it grows. The nine digits come without
  // the leading 0, in whose place +(66) stands.
  await phone.pressSequentially('812345678');
  expect(await phone.inputValue()).toBe('+(66)-8123-45678');
  await pause();
  await page.getByRole('button', { name: 'Save' }).click();
  await page.getByText('1992-02-29').waitFor();
});

test('a list that fails to load says so, and a tap brings it', async () => {
  const { page, field } = await fields(({ server }) => {
    server.world.troubles = [{ path: '/api/v1/countries', how: 'fail', times: 1 }];
  });
  await page.getByText('โหลดรายการไม่สำเร็จ แตะเพื่อลองอีกครั้ง').first().waitFor();
  // The first tap loads the list again, since the one failure is used up; the second, further
  // down, opens it.
  await field('ประเทศ').click();
  await expect.poll(() => page.getByText('โหลดรายการไม่สำเร็จ').count()).toBe(0);
  await field('ประเทศ').click();
  await page.getByRole('option', { name: 'ญี่ปุ่น' }).click();
  await field('ประเทศ, ญี่ปุ่น').waitFor();
});

test('the number pad counts up from the smallest part and stops at its longest amount', async () => {
  const { page } = await fields(undefined, 'Numbers');
  const press = async (...keys: string[]) => {
    for (const key of keys) await page.getByRole('button', { name: key, exact: true }).first().click();
  };
  await page.getByText('50,000.00').waitFor();
  // Digits enter at the right, in hundredths: deleting turns 50,000.00 into 5,000.00, then 7 gives
  // 50,000.07, 5 gives 500,000.75 and 0 gives 5,000,007.50. That is the longest amount, so both
  // nines are ignored.
  await press('ลบ', '7', '5', '0', '9', '9');
  await page.getByText('5,000,007.50').waitFor();
  await press('ถัดไป');
  // The amount is handed on without the commas that the pad shows.
  await page.getByText('5000007.50').waitFor();
});
