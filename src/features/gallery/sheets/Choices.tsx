/*
 * Shows the controls for choosing, along with tags, badges and step counters, and makes most of
 * them work on local state. Selections are held as keys of the text table and turned into words
 * while rendering, so a change of language alters the labels and leaves the choices alone. Several
 * samples share one state on purpose of contrast: a control and its opposite, or the same control
 * on white and on blue, move together when either is pressed. Nothing chosen here leaves the
 * component.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { textTable } from '@/shared/textTable';
import { useText } from '@/store/hooks';
import { AppText } from '@/ui/AppText';
import { Badge } from '@/ui/Badge';
import { ProviderCard } from '@/ui/bank/ProviderCard';
import { Card } from '@/ui/Card';
import { Checkbox } from '@/ui/Checkbox';
import { Chip } from '@/ui/Chip';
import { ChoiceCard } from '@/ui/ChoiceCard';
import { Icon } from '@/ui/Icon';
import { Flag } from '@/ui/pictures/Flag';
import { Radio } from '@/ui/Radio';
import { Segmented, SwitchButton } from '@/ui/Segmented';
import { Steps } from '@/ui/Steps';
import { Tag } from '@/ui/Tag';
import { Toggle } from '@/ui/Toggle';
import { Colors, size, tone } from '@/ui/theme';
import { WheelPicker } from '@/ui/WheelPicker';
import { OnBlue, Part } from '../Part';

const texts = textTable({
  agree: ['I agree to the terms and conditions.', 'ข้าพเจ้ายอมรับเงื่อนไขข้อตกลง'],
  address: ['Mailing address', 'ที่อยู่จัดส่งเอกสาร'],
  card: ['Address on ID card', 'ที่อยู่ตามบัตรประชาชน'],
  current: ['Current address', 'ที่อยู่ปัจจุบัน'],
  work: ['Workplace', 'ที่ทำงาน'],
  face: ['Log in with Face ID', 'เข้าสู่ระบบด้วย Face ID'],
  pin: ['Log in with PIN', 'เข้าสู่ระบบด้วย PIN'],
  all: ['All', 'ทั้งหมด'],
  pick: ['Recommended', 'แนะนำ'],
  risk: ['By risk level', 'ตามระดับความเสี่ยง'],
  ytd: ['YTD', 'จากต้นปี'],
  year1: ['1 yr', '1 ปี'],
  year3: ['3 yrs', '3 ปี'],
  year5: ['5 yrs', '5 ปี'],
  inception: ['Since inception', 'ตั้งแต่จัดตั้ง'],
  information: ['Information', 'ข้อมูล'],
  performance: ['Performance', 'ผลการดำเนินงาน'],
  mixed: ['Mixed Assets Fund', 'กองทุนผสม'],
  money: ['Money Market Fund', 'กองทุนตลาดเงิน'],
  dividend: ['Dividend', 'ปันผล'],
  tax: ['Tax saving', 'ลดหย่อนภาษี'],
  pending: ['Pending Payment', 'รอการชำระเงิน'],
  completed: ['Completed', 'สำเร็จ'],
  rejected: ['Rejected', 'ไม่สำเร็จ'],
  cancelled: ['Cancelled', 'ยกเลิก'],
  chips: ['chosen, not chosen, suggestion', 'เลือกแล้ว ยังไม่เลือก คำแนะนำ'],
  counts: ['blue on the tab bar, orange on a picture', 'สีฟ้าบนแถบเมนู สีส้มบนภาพ'],
  select: ['Select Plan', 'เลือกแผนการลงทุน'],
  source: ['Select Source Fund', 'เลือกกองทุนต้นทาง'],
});
/**
 * Stands for both a choice and its label: the key is what state stores, and texts[key] is what the
 * reader sees.
 */
type Key = keyof typeof texts;

/**
 * The order is the order on screen, for the segmented control and the wheel alike. The wheel's
 * selectedIndex of 2 counts along this list and lands on year3, so inserting a period before it
 * moves the wheel's selection.
 */
const periods: readonly Key[] = ['ytd', 'year1', 'year3', 'year5', 'inception'];
/**
 * Pairs a kind of Tag with the key of its text. The const assertion keeps both as literals,
 * without which text could not index the table. 'IPO' is not a key of texts; the render tests for
 * it first and prints it as it stands, and another word without a translation would need the same
 * test.
 */
const tags = [
  ['ipo', 'IPO'],
  ['pick', 'pick'],
  ['category', 'mixed'],
  ['held', 'tax'],
  ['waits', 'pending'],
  ['done', 'completed'],
  ['refused', 'rejected'],
  ['ended', 'cancelled'],
] as const;

/**
 * The badge is hidden by the number itself: 2 and 12 are shown, while 0 or less sets Hidden. That
 * is why the last sample passes 0.
 */
const Count = ({ of, color = tone.blue }: { of: number; color?: string }) => (
  <Badge
    MainElement={<Icon name="cart" size={size(30)} />}
    BadgeElement={
      <AppText type="b10" style={{ color: tone.white }}>
        {of}
      </AppText>
    }
    Hidden={of <= 0}
    MainViewStyle={styles.counted}
    IconBadgeStyle={{ backgroundColor: color }}
  />
);

export default function Choices() {
  const t = useText();
  // Drives the first checkbox, its opposite below and the one on blue. At the start the first is
  // ticked and the second is not; ticking the second reports true, which stores false, and the two
  // swap. The disabled one is fixed as unticked.
  const [agreed, setAgreed] = useState(true);
  const [address, setAddress] = useState<Key>('card');
  // Feeds two switches as on and !on, so exactly one of them is on. Either press flips the state
  // and ignores the value reported: from true, pressing the second gives false, which turns the
  // first off and the second on.
  const [on, setOn] = useState(true);
  // Key is wider than the three parts offered, so the compiler would accept a start value that no
  // segment has. Keep it to one of the parts listed in the render; the same goes for period and
  // address.
  const [mode, setMode] = useState<Key>('all');
  const [period, setPeriod] = useState<Key>('year3');
  // True stands for the information half, false for performance. Both switch buttons read it, so
  // they turn together.
  const [details, setDetails] = useState(true);
  // Keeps the chosen chips in the order they were pressed. Each press stores a new array, which
  // React needs to notice the change: a kind already there is filtered out, any other is appended,
  // so none appears twice. From ['mixed'], pressing money gives ['mixed', 'money'], and pressing
  // mixed then leaves ['money']. The last chip is no choice of its own; it empties the list.
  const [kinds, setKinds] = useState<readonly Key[]>(['mixed']);
  // Builds the options for Radio and Segmented anew on each render, so that labels follow the
  // language. In English, 'card' becomes { value: 'card', label: 'Address on ID card' }. Disabled
  // options are written out separately, since this sets no such flag.
  const parts = (keys: readonly Key[]) => keys.map((value) => ({ value, label: t(texts[value]) }));
  // The keys name the two halves and also type the argument of turn, which reduces the pressed key
  // to the boolean in details.
  const halves = { information: t(texts.information), performance: t(texts.performance) };
  const turn = (kind: keyof typeof halves) => setDetails(kind === 'information');
  return (
    <>
      <Part name="Checkbox">
        <View style={styles.list}>
          <Checkbox checked={agreed} onChange={setAgreed}>
            {t(texts.agree)}
          </Checkbox>
          <Checkbox checked={!agreed} onChange={(checked) => setAgreed(!checked)}>
            {t(texts.agree)}
          </Checkbox>
          <Checkbox checked={false} onChange={setAgreed} disabled>
            {t(texts.agree)}
          </Checkbox>
        </View>
      </Part>
      <Part name="Radio">
        <Radio
          label={t(texts.address)}
          options={[...parts(['card', 'current']), { value: 'work', label: t(texts.work), disabled: true }]}
          value={address}
          onChange={setAddress}
          style={styles.list}
        />
      </Part>
      <Part name="Toggle">
        <View style={styles.list}>
          {[on, !on].map((value, index) => (
            <View key={index === 0 ? 'face' : 'pin'} style={styles.row}>
              <AppText type="t14">{t(index === 0 ? texts.face : texts.pin)}</AppText>
              <Toggle on={value} onChange={() => setOn(!on)} label={t(index === 0 ? texts.face : texts.pin)} />
            </View>
          ))}
          <View style={styles.row}>
            <AppText type="t14" style={{ color: tone.faint }}>
              {t(texts.face)}
            </AppText>
            <Toggle on={false} onChange={setOn} label={t(texts.face)} disabled />
          </View>
        </View>
      </Part>
      <Part name="Segmented">
        <Segmented label={t(texts.pick)} parts={parts(['all', 'pick', 'risk'])} value={mode} onChange={setMode} />
        <Segmented label={t(texts.performance)} parts={parts(periods)} value={period} onChange={setPeriod} />
      </Part>
      <Part name="SwitchButton">
        <SwitchButton label={t(texts.information)} labels={halves} detailsSelected={details} onPress={turn} />
      </Part>
      <Part name="Tag">
        <View style={styles.tags}>
          {tags.map(([kind, text]) => (
            <Tag key={kind} kind={kind}>
              {text === 'IPO' ? text : t(texts[text])}
            </Tag>
          ))}
        </View>
      </Part>
      <Part name="Chip" note={t(texts.chips)}>
        <Card style={styles.tags}>
          {(['mixed', 'money', 'dividend'] as const).map((kind) => (
            <Chip
              key={kind}
              chosen={kinds.includes(kind)}
              onPress={() => setKinds(kinds.includes(kind) ? kinds.filter((one) => one !== kind) : [...kinds, kind])}
            >
              {t(texts[kind])}
            </Chip>
          ))}
          <Chip onPress={() => setKinds([])}>{t(texts.tax)}</Chip>
        </Card>
      </Part>
      <Part name="Badge" note={t(texts.counts)}>
        <View style={styles.tags}>
          <Count of={2} />
          <Count of={12} />
          <Count of={2} color={Colors.orange01} />
          <Count of={0} />
        </View>
      </Part>
      <Part name="WheelPicker">
        <WheelPicker
          label={t(texts.performance)}
          dataSource={periods.map((period) => t(texts[period]))}
          selectedIndex={2}
        />
      </Part>
      <OnBlue>
        <Part name="SwitchButton" note="onBlue" onBlue>
          <SwitchButton label={t(texts.information)} labels={halves} detailsSelected={details} onPress={turn} onBlue />
        </Part>
        <Part name="Checkbox" note="onBlue" onBlue>
          <Checkbox checked={agreed} onChange={setAgreed} onBlue>
            {t(texts.agree)}
          </Checkbox>
        </Part>
        <Part name="ChoiceCard" onBlue>
          <ChoiceCard picture={<Flag of="th" size={size(56)} />} title={t(texts.information)} onPress={() => {}} />
        </Part>
        <Part name="ProviderCard" onBlue>
          <ProviderCard provider={{ id: 'idp6', displayName: 'VUD Bank' }} onPress={() => {}} />
        </Part>
        <Part name="Steps" onBlue>
          <View style={styles.steps}>
            <Steps step={2} of={3} title={t(texts.information)} />
            <Steps step={3} of={4} title={t(texts.select)} />
            <Steps step={1} of={5} title={t(texts.source)} />
          </View>
        </Part>
      </OnBlue>
    </>
  );
}

/**
 * list spaces the checkboxes, radios and switches, and tags spaces the tags, chips and badges, so
 * a change to either shows in three parts of the sheet.
 */
const styles = StyleSheet.create({
  list: { gap: size(16), marginTop: size(8) },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  tags: { flexDirection: 'row', flexWrap: 'wrap', gap: size(8) },
  counted: { padding: size(8) },
  steps: { gap: size(32) },
});
