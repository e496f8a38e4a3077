/*
 * Shows the customer's account with its number and risk level on one card, and sends a tap on to
 * the next step. The screen parameter says where the visit comes from and steers the wording, the
 * target of the card and the footer. Level and number come from the store, and while useUnknown
 * returns something to show, that takes the place of the card.
 */
import { StyleSheet, View } from 'react-native';
import { go } from '@/navigation/go';
import type { PageProps } from '@/navigation/pages';
import { useAppSelector, useText } from '@/store/hooks';
import { getRiskLevel, getUnitholderId } from '@/store/selectors';
import { AppText } from '@/ui/AppText';
import { useUnknown } from '@/ui/account/useUnknown';
import { Icon } from '@/ui/Icon';
import { BackArrowHeader } from '@/ui/LeaveButton';
import { Actions } from '@/ui/NoticePage';
import { Screen } from '@/ui/Screen';
import { TapArea } from '@/ui/TapArea';
import { radius, size, tone, widthPercentageToDP } from '@/ui/theme';

/**
 * Shared by two entries below, so a change here shows in both. Their Thai texts differ.
 */
const select = 'Please select the account you want to\nalter risk level';
const texts = {
  title: { english: 'Your Risk Level', thai: 'ระดับความเสี่ยงที่ท่านยอมรับได้' },
  again: { english: select, thai: 'กรุณาทำแบบประเมินความเสี่ยงใหม่' },
  select: { english: select, thai: 'กรุณาเลือกบัญชีที่ท่านต้องการแก้ไข\nความเสี่ยง' },
  account: { english: 'Mutual Fund Account', thai: 'บัญชีกองทุนรวม' },
  unitholder: { english: 'Unitholder Number:', thai: 'เลขที่ผู้ถือหน่วยลงทุน :' },
  level: { english: 'Risk level', thai: 'ระดับความเสี่ยง' },
  assess: { english: 'Take risk assessment', thai: 'ทำแบบประเมินความเสี่ยง' },
  look: { english: 'See your result', thai: 'ดูผลประเมินความเสี่ยง' },
  keep: { english: 'Use current risk', thai: 'ใช้ความเสี่ยงเดิม' },
};

/** The customer's account with its risk level, which a tap leads to. */
export default function Unitholder_Risk_List({ route: { params } }: PageProps<{ screen: string }>) {
  const t = useText();
  // Two values matter here: 'setting' turns the card into a way to the current result, and 'feed'
  // adds the button to keep the level. Anything else, also undefined, leads to the assessment.
  const screen = params?.screen;
  const level = useAppSelector(getRiskLevel);
  const unitholder = useAppSelector(getUnitholderId);
  // Given the same two selectors that the card reads, so a value added to the card belongs in this
  // list too.
  const unknown = useUnknown([getRiskLevel, getUnitholderId], { onBlue: true });
  // The result page needs the level itself. The assessment only gets the screen value passed
  // along, so it can tell where the visit began.
  const open = () =>
    screen === 'setting' ? go('RiskResultCurrentMF', { riskLevel: level, screen }) : go('RiskAssessment', { screen });
  // Offered only for 'feed' and with a level to keep. It goes past the assessment straight to
  // RiskSuccess, with 'portfolio' as its screen in place of 'feed'.
  const keep = screen === 'feed' && level && (
    <Actions
      action={{ content: t(texts.keep), onPress: () => go('RiskSuccess', { screen: 'portfolio', skip: true }) }}
    />
  );
  // The footer doesn't depend on unknown, which replaces the card alone.
  return (
    <Screen ground="blue" header={<BackArrowHeader style={styles.back} />} footer={keep} style={styles.page}>
      <AppText type="b24" role="heading" style={styles.words}>
        {t(texts.title)}
      </AppText>
      <AppText type="t16" style={[styles.words, styles.text]}>
        {t(screen === 'feed' ? texts.again : texts.select)}
      </AppText>
      {unknown ?? (
        <TapArea onPress={open} style={(pressed) => [styles.card, pressed && styles.pressed]}>
          <AppText type="b18" style={styles.words}>
            {t(texts.account)}
          </AppText>
          <View>
            <AppText type="t14" style={styles.words}>{`${t(texts.unitholder)} ${unitholder ?? ''}`}</AppText>
            <AppText type="t14" style={styles.words}>{`${t(texts.level)} ${level ?? 0}`}</AppText>
          </View>
          <View style={styles.way}>
            <AppText type="b14" style={styles.words}>
              {t(screen === 'setting' ? texts.look : texts.assess)}
            </AppText>
            <Icon name="right" size={size(24)} color={tone.white} />
          </View>
        </TapArea>
      )}
    </Screen>
  );
}

/**
 * The specific margins win over the general one: the back arrow gets 40 above, 24 to the right and
 * below, and on the left 8 percent, like the padding of the page.
 */
const styles = StyleSheet.create({
  back: { margin: size(24), marginTop: size(40), marginLeft: widthPercentageToDP(8) },
  page: { paddingHorizontal: '8%' },
  words: { color: tone.white },
  text: { marginTop: size(8), marginBottom: size(24) },
  card: { gap: size(8), padding: size(24), borderRadius: radius.card, backgroundColor: tone.deep },
  /** What the card leads to, under a rule. The line of the icon, not its box, ends at the column. */
  way: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginTop: size(8),
    marginRight: size(-8),
    paddingTop: size(16),
    borderTopWidth: 1,
    borderTopColor: 'rgba(255,255,255,0.4)',
  },
  pressed: { backgroundColor: tone.press },
});
