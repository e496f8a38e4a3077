/*
 * Gathers the drawn artwork on one sheet: logos, app icon, bank marks, banners, risk meters,
 * progress and score pictures. It keeps no state and takes no props. Most of it is driven by
 * tables, either imported or assembled here, which are mapped into Picture, Banner or BankMark, so
 * an entry added to such a table shows up by itself. Marks made for both grounds are drawn twice,
 * on white and on blue.
 */
import { Image, StyleSheet, View } from 'react-native';
import appIcon from '@/assets/brand/app-icon.png';
import splash from '@/assets/brand/splash.png';
import contribution from '@/assets/pictures/banner-contribution';
import invest from '@/assets/pictures/banner-invest';
import investment from '@/assets/pictures/banner-investment';
import mutualFund from '@/assets/pictures/banner-mutual-fund';
import plan from '@/assets/pictures/banner-plan';
import providentFund from '@/assets/pictures/banner-provident-fund';
import socialSecurity from '@/assets/pictures/banner-social-security';
import risk from '@/assets/pictures/risk';
import { BankMark } from '@/ui/bank/BankMark';
import { banks } from '@/ui/bank/banks';
import { Card } from '@/ui/Card';
import { Banner } from '@/ui/pictures/Banner';
import images from '@/ui/pictures/images';
import { Logo } from '@/ui/pictures/Logo';
import { Photo } from '@/ui/pictures/Photo';
import { Picture } from '@/ui/pictures/Picture';
import { ProgressStrip } from '@/ui/pictures/ProgressStrip';
import { ScenarioChart } from '@/ui/pictures/ScenarioChart';
import { ScoreGauge } from '@/ui/pictures/ScoreGauge';
import { radius, screenWidth, size, tone } from '@/ui/theme';
import { drawn, OnBlue, Part, Tiles } from '../Part';

/**
 * The shorthand keys are more than names: the Banner part uses them as React keys and as the text
 * handed to each banner, so renaming an import changes what is shown.
 */
const banners = { contribution, invest, investment, mutualFund, plan, providentFund, socialSecurity };
const { bankVud, bankKasikornthai, thaiqrpayment } = images.banks;

/**
 * Passes the same ground to the logo and the wordmark, so the two cannot disagree. The caller has
 * to supply the matching background, which is why the blue one stands inside OnBlue.
 */
const Company = ({ on }: { on: 'blue' | 'white' }) => (
  <View style={styles.row}>
    <Logo on={on} size={size(60)} />
    <Picture of={images.generic.torvikLogo} on={on} width={size(180)} />
  </View>
);

/** Pictures that carry words or figures, and the marks of the company and of the banks. */
export default function Marks() {
  // From each bank only the third element is taken; a missing one becomes an empty string, and two
  // such banks would share a React key. Object.keys returns plain strings, so the cast is needed
  // to index banners. In the last part both groups are spread into one object, so if a key
  // occurred in both, the picture from settings would replace the one from topPanel.
  return (
    <>
      <Part name="Logo" note="wordmark">
        <Company on="white" />
      </Part>
      <OnBlue>
        <Company on="blue" />
      </OnBlue>
      <Part name="app-icon, splash">
        <View style={styles.row}>
          <View style={styles.icon}>
            <Photo source={appIcon} width={size(96)} />
          </View>
          <View style={styles.splash}>
            <Image aria-hidden source={splash} resizeMode="cover" style={styles.name} />
          </View>
        </View>
      </Part>
      <Part name="BankMark">
        <Card style={styles.marks}>
          {banks.map(([, , key = '']) => (
            <BankMark key={key} of={key} size={size(48)} />
          ))}
          <BankMark of="unknown" size={size(48)} />
        </Card>
      </Part>
      <Part name="PayButton">
        <Picture of={bankVud} />
        <Picture of={bankKasikornthai} />
        <Picture of={thaiqrpayment} />
      </Part>
      <Part name="Banner">
        {(Object.keys(banners) as (keyof typeof banners)[]).map((name) => (
          <Banner key={name} of={banners[name]} text={name} width={screenWidth - size(48)} />
        ))}
      </Part>
      <Part name="risk">
        <Card>
          <Tiles columns={3} of={drawn(risk, (meter) => <Picture of={meter} on="white" width={size(88)} />)} />
        </Card>
      </Part>
      <Part name="ProgressStrip" note="done 1, 2 foreigner, 4">
        <Card style={styles.middle}>
          <ProgressStrip done={1} />
          <ProgressStrip done={2} foreigner />
          <ProgressStrip done={4} />
        </Card>
      </Part>
      <Part name="ScoreGauge, ScenarioChart">
        <Card style={styles.middle}>
          <ScoreGauge angle={120} />
          <ScenarioChart />
        </Card>
      </Part>
      <Part name="images" note="topPanel, settings">
        <Tiles
          columns={3}
          of={drawn({ ...images.topPanel, ...images.settings }, (picture) => (
            <View style={styles.ground}>
              <Picture of={picture} width={size(24)} />
            </View>
          ))}
        />
      </Part>
    </>
  );
}

/**
 * The icon style needs overflow hidden, since the rounded corners would otherwise not clip the
 * square image inside. The splash image is drawn with cover in a box of 132 by 48, so a picture of
 * another shape is cropped rather than squeezed.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  marks: { flexDirection: 'row', flexWrap: 'wrap', gap: size(16) },
  middle: { alignItems: 'center', gap: size(24) },
  icon: { borderRadius: size(22), overflow: 'hidden' },
  name: { width: size(132), height: size(48) },
  splash: { padding: size(24), borderRadius: radius.card, backgroundColor: tone.blue },
  /** Both the white and the dark ones are seen on it. */
  ground: { padding: size(8), borderRadius: radius.field, backgroundColor: tone.border },
});
