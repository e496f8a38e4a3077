import { signInSteps } from './signIn.ts';
import { button, press, shown, sweep } from './sweep.ts';

sweep('a member looks at their provident fund, and goes to change it', {
  steps: {
    ...signInSteps('anan'),
    async Portfolio(it) {
      const again = button(it, 'ลองอีกครั้ง');
      if (await again.count()) return again.click();
      if (!(await shown(it, '1,200,000').count())) return press(it, 'ย้อนหลัง');
      return press(it, 'เปลี่ยนอัตราเงินสะสม');
    },
    async PVD_deposit_rate(it) {
      await button(it, 'ย้อนกลับ').click();
      await it.shows('Portfolio');
      await press(it, 'จัดการแผนการลงทุน');
    },
  },
  spoils: /pvd|Verify_V2/i,
  hasEnded: async (_, seen) => seen.at(-1) === 'PVD_Change_Investment_Multiple_Manage_Investment',
});
