import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { go } from '@/navigation/go';
import { recordTap } from '@/services/activity';
import { textTable } from '@/shared/textTable';
import { useAppSelector, useText } from '@/store/hooks';
import { getProgress, getRiskLevel, getUnitholderPVD } from '@/store/selectors';
import { AppText } from '@/ui/AppText';
import { TopPanel } from '@/ui/home/TopPanel';
import { Icon } from '@/ui/Icon';
import { TapArea } from '@/ui/TapArea';
import { size, tone } from '@/ui/theme';

const texts = textTable({
  register: ['Register', 'ลงทะเบียนใช้งาน'],
  fund: ['to use Provident Fund', 'กองทุนสำรองเลี้ยงชีพ'],
});

/** Who is signed in, and an invitation to add a provident fund for those who have none. */
export function PortfolioTopPanel() {
  const { top } = useSafeAreaInsets();
  const isInvited = useAppSelector(
    (state) => (getProgress(state)?.isRiskCompleted || getRiskLevel(state)) && getUnitholderPVD(state) === null,
  );
  return (
    <TopPanel showGreeting containerStyle={{ paddingTop: Math.max(top + size(5), size(35)), paddingRight: '6%' }}>
      {isInvited && <Invitation />}
    </TopPanel>
  );
}

function Invitation() {
  const t = useText();
  const open = () => {
    recordTap({ section: 'portfolio section', screen: 'portfolio', element: 'open PVD', type: 'icon' });
    go('add_account_pvd');
  };
  return (
    <TapArea
      label={`${t(texts.register)} ${t(texts.fund)}`}
      hitSlop={size(8)}
      onPress={open}
      style={(pressed) => [styles.button, pressed && styles.pressed]}
    >
      <View>
        <AppText numberOfLines={1} style={[styles.words, styles.first]}>
          {t(texts.register)}
        </AppText>
        <AppText numberOfLines={1} style={styles.words}>
          {t(texts.fund)}
        </AppText>
      </View>
      <Icon name="right" size={size(16)} color={tone.white} />
    </TapArea>
  );
}

const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    width: size(110),
    height: size(32),
    paddingLeft: size(11),
    paddingRight: size(4),
    borderRadius: size(20),
    backgroundColor: tone.blue,
  },
  pressed: { backgroundColor: tone.deep },
  words: { color: tone.white, fontWeight: '600', fontSize: size(8), lineHeight: size(10), letterSpacing: -0.15 },
  first: { fontSize: size(9) },
});
