import { changing, retry } from './fundChange.ts';
import { button, press, sweep } from './sweep.ts';

const page = 'PVD_Change_Investment_Single';

const ends = {
  success: `${page}_Transaction_Success`,
  failure: `${page}_Transaction_Fail`,
  pending: `${page}_Transaction_Pending`,
  cancelled: `${page}_Cancel_Success`,
};

sweep('a member changes the plan, and takes that back before another change', {
  ...changing('ploy', ends, {
    Portfolio: async (it) => (await retry(it)) || press(it, 'กองทุนสำรองเลี้ยงชีพ'),
    PVD_Portfolio: async (it) => (await retry(it)) || press(it, 'จัดการแผนการลงทุน'),
    PVD_Change_Investment_Manage_Investment_Single: (it) => press(it, 'สับเปลี่ยนแผนการลงทุน'),
    // What was ordered is in the way of the next one.
    [`${page}_step_1`]: (it) => press(it, 'ดูรายละเอียดรายการ', 'ลองอีกครั้ง', 'สับเปลี่ยนแผนเงินเข้าใหม่และเงินปัจจุบัน'),
    async [`${page}_step_2`](it) {
      if (await retry(it)) return;
      const next = button(it, 'ถัดไป');
      if (await next.count()) return next.click();
      await it.page.getByRole('combobox').filter({ visible: true }).click();
      await it.page.getByRole('option', { name: 'ความเสี่ยงสูงมาก' }).click();
    },
    [`${page}_step_3`]: (it) => press(it, 'ลองอีกครั้ง', 'ยืนยัน'),
  }),
  isMain: true,
});
