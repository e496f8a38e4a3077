import { StyleSheet, View } from 'react-native';
import { go } from '@/navigation/go';
import { config } from '@/platform/config';
import { textTable } from '@/shared/textTable';
import { useText } from '@/store/hooks';
import { AppText } from '@/ui/AppText';
import { Icon } from '@/ui/Icon';
import { PageScroll } from '@/ui/PageScroll';
import { Sheet } from '@/ui/Sheet';
import { TapArea } from '@/ui/TapArea';
import { heightPercentageToDP, size, tone } from '@/ui/theme';
import { WordsButton } from '@/ui/WordsButton';

const texts = textTable({
  link: ['Learn more about NDID journey\nvia Mobile Banking', 'ศึกษาขั้นตอนการยืนยันตัวตน\nผ่าน Mobile Banking ของท่าน'],
  title: ['Learn NDID steps\nvia other Mobile Bankings', 'ขั้นตอนการยืนยันตัวตน\nผ่าน Mobile Banking อื่นๆ'],
  close: ['Close', 'ปิด'],
});

const banks = textTable<keyof typeof config.BANK_HELP>({
  GSB: ['Government Saving Bank', 'ธนาคารออมสิน'],
  GHB: ['Government Housing Bank', 'ธนาคารอาคารสงเคราะห์'],
  TORVIK: ['Torvik Bank', 'ธนาคารทอร์วิค'],
  BBL: ['Bangkok Bank', 'ธนาคารกรุงเทพ'],
  BAY: ['Bank of Ayudhya Public Company Limited', 'ธนาคารกรุงศรีอยุธยา'],
  KKP: ['Kiatnakin Phatra Bank', 'ธนาคารเกียรตินาคินภัทร'],
  TTB: ['TMBThanachart (ttb)', 'ธนาคารทหารไทย'],
  VUD: ['VUD Bank', 'ธนาคารวีอุด'],
  KBANK: ['KBANK', 'ธนาคารกสิกรไทย'],
  KTB: ['Krungthai Bank', 'ธนาคารกรุงไทย'],
});
/** Those of which the build knows the page. */
const keys = (Object.keys(banks) as (keyof typeof banks)[]).filter((bank) => config.BANK_HELP[bank]);

/** The words that open the guides. */
export function GuidesLink({ isText, onPress }: { isText?: boolean; onPress: () => void }) {
  const t = useText();
  if (keys.length === 0) return null;
  return (
    <WordsButton content={t(texts.link)} color={tone.white} isText={isText} onPress={onPress} style={styles.link} />
  );
}

/** How to approve a request in the app of each bank, on its own pages. */
export function BankGuides({ visible, onClose }: { visible: boolean; onClose: () => void }) {
  const t = useText();
  const open = (bank: keyof typeof banks) => {
    onClose();
    go('WebViewPage', { source: config.BANK_HELP[bank], title: banks[bank].english });
  };
  return (
    <Sheet visible={visible} onClose={onClose} label={t(texts.title)}>
      <View style={styles.head}>
        <AppText type="b18" role="heading" style={styles.title}>
          {t(texts.title)}
        </AppText>
        <TapArea label={t(texts.close)} hitSlop={12} onPress={onClose}>
          <Icon name="x" size={size(24)} />
        </TapArea>
      </View>
      <PageScroll style={styles.list}>
        {keys.map((bank) => (
          <WordsButton key={bank} content={t(banks[bank])} type="t16" isText onPress={() => open(bank)} />
        ))}
      </PageScroll>
    </Sheet>
  );
}

const styles = StyleSheet.create({
  link: { marginTop: size(24) },
  head: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    justifyContent: 'space-between',
    paddingBottom: size(16),
    borderBottomWidth: 1,
    borderBottomColor: tone.border,
  },
  title: { flexShrink: 1 },
  /** Down to the edge of the screen. */
  list: { maxHeight: heightPercentageToDP(70) - size(113), marginTop: size(8), marginBottom: size(-40) },
});
