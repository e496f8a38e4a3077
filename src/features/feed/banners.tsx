/*
 * Draws the invitations to open an account, as wide banners or as round doors with a caption.
 * Which of them is shown is decided by whoever renders them. The banners and the three small doors
 * navigate directly to the terms or to joining, while the two large doors record the tap and leave
 * the rest to pressDoor. Banners, doors and heading share one width, so they line up.
 */
import { StyleSheet, View } from 'react-native';
import mutualFund from '@/assets/pictures/banner-mutual-fund';
import providentFund from '@/assets/pictures/banner-provident-fund';
import both from '@/assets/pictures/door-both';
import mutualFundDoor from '@/assets/pictures/door-mutual-fund';
import providentFundDoor from '@/assets/pictures/door-provident-fund';
import { go } from '@/navigation/go';
import { joining, pressDoor, terms } from '@/services/account-opening/invitation';
import { tapEvent } from '@/services/activity';
import { bannerTexts } from '@/shared/texts/pictures';
import { useText } from '@/store/hooks';
import { AppText } from '@/ui/AppText';
import { Banner } from '@/ui/pictures/Banner';
import { Picture } from '@/ui/pictures/Picture';
import { TapArea } from '@/ui/TapArea';
import { isPad, radius, shadow, size, tone, widthPercentageToDP } from '@/ui/theme';
import { NewFeedHeader, NewFeedTitle } from './texts';

// Each invites to the kind of account that the customer doesn't hold yet

const bannerWidth = widthPercentageToDP(isPad ? 80 : 87);

interface InvitationProps {
  picture: string;
  /**
   * Serves twice: it picks the label of the tap area from bannerTexts, and it tells the banner
   * which text to draw.
   */
  text: keyof typeof bannerTexts;
  onPress: () => void;
}

function Invitation({ picture, text, onPress }: InvitationProps) {
  const t = useText();
  return (
    <TapArea
      label={t(bannerTexts[text])}
      onPress={onPress}
      style={(pressed) => [styles.banner, pressed && styles.held]}
    >
      <Banner of={picture} text={text} width={bannerWidth} />
    </TapArea>
  );
}

/** For a member of a provident fund. */
export const NewFeedNoMF = () => <Invitation picture={mutualFund} text="mutualFund" onPress={() => go(...terms)} />;
/** For an investor. */
export const NewFeedPVD = () => (
  <Invitation picture={providentFund} text="providentFund" onPress={() => go(...joining)} />
);

interface DoorProps {
  picture: string;
  /**
   * Picks the caption from NewFeedTitle by its key, so the order of that table matters to the
   * doors below.
   */
  title: keyof typeof NewFeedTitle;
  /** Where three share the line. */
  small?: boolean;
  onPress: () => void;
}

function Door({ picture, title, small, onPress }: DoorProps) {
  const t = useText();
  // The radius of the round frame is size(60), half of the large width of 120. For the small width
  // of 96 half would be 48, so the same radius still gives a full circle.
  const width = size(small ? 96 : 120);
  return (
    <TapArea onPress={onPress} style={(pressed) => [styles.door, pressed && styles.held]}>
      <View style={[styles.round, { width }]}>
        <Picture of={picture} width={width} />
      </View>
      <AppText type={small ? 'b10' : 'b14'} style={styles.caption}>
        {t(NewFeedTitle[title])}
      </AppText>
    </TapArea>
  );
}

/** For who has no account at all. */
export function NewFeed() {
  // Called while rendering, with the name to record and the account; what it returns is the
  // handler of the door. The tap is recorded before pressDoor moves on.
  const open = (element: string, account: 'mutualFund' | 'providentFund') => () => {
    tapEvent('tap_button', { section: 'feed section', screen: 'feed', element, type: 'icon' });
    pressDoor(account);
  };
  return (
    <View style={styles.doors}>
      <Door picture={mutualFundDoor} title={0} onPress={open('open mutual fund', 'mutualFund')} />
      <Door picture={providentFundDoor} title={1} onPress={open('new to pvd convert', 'providentFund')} />
    </View>
  );
}

/**
 * Three doors in one line, hence the small size. The first two lead to the same terms and differ
 * only in picture and caption; the third leads to joining.
 */
export function NewFeedMerge() {
  const t = useText();
  return (
    <>
      <AppText role="heading" type="l24" style={styles.heading}>
        {t(NewFeedHeader[0])}
      </AppText>
      <View style={styles.doors}>
        <Door small picture={mutualFundDoor} title={0} onPress={() => go(...terms)} />
        <Door small picture={both} title={2} onPress={() => go(...terms)} />
        <Door small picture={providentFundDoor} title={3} onPress={() => go(...joining)} />
      </View>
    </>
  );
}

/**
 * In banner and door, held shrinks what is pressed by two percent through a transform, which
 * leaves the layout around it unmoved.
 */
const styles = StyleSheet.create({
  banner: { alignSelf: 'center', borderRadius: radius.card },
  held: { transform: [{ scale: 0.98 }] },
  doors: { flexDirection: 'row', width: bannerWidth, alignSelf: 'center', marginBottom: size(8) },
  door: { flex: 1, alignItems: 'center', gap: size(16) },
  round: {
    aspectRatio: 1,
    borderRadius: size(60),
    overflow: 'hidden',
    backgroundColor: tone.white,
    ...shadow.lift,
  },
  caption: { textAlign: 'center' },
  heading: { width: bannerWidth, alignSelf: 'center', marginBottom: size(24), textAlign: 'center' },
});
