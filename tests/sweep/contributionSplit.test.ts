import { changing, retry } from './fundChange.ts';
import { button, press, sweep } from './sweep.ts';

const page = 'PVD_Change_Investment_Specify_Contribution_Allocation';

const ends = {
  success: `${page}_Success`,
  failure: 'PVD_Change_Investment_Multiple_Transaction_Fail',
  pending: `${page}_Pending`,
  cancelled: 'PVD_Change_Investment_Multiple_Cancel_Success',
};

sweep(
  'a member splits new contributions, and takes that back before another split',
  changing('ubon', ends, {
    Portfolio: async (it) => (await retry(it)) || press(it, 'จัดการแผนการลงทุน'),
    PVD_Change_Investment_Multiple_Manage_Investment: (it) =>
      press(it, 'ดูรายละเอียดรายการ', 'ลองอีกครั้ง', 'กำหนดสัดส่วนเงินเข้ากองทุน'),
    async [`${page}_step_1`](it) {
      if (await retry(it)) return;
      const next = button(it, 'ถัดไป');
      if (await next.count()) return next.click();
      const shares = it.page.getByLabel(/ใหม่$/);
      await shares.first().fill('60');
      await shares.last().fill('40');
    },
    [`${page}_step_2_investment_plan_A`]: (it) => press(it, 'ใช้แผนการลงทุนเดิม'),
    [`${page}_step_2_investment_plan_B`]: (it) => press(it, 'ใช้แผนการลงทุนเดิม'),
    [`${page}_step_3`]: (it) => press(it, 'ลองอีกครั้ง', 'ยืนยัน'),
  }),
);
