/*
 * Shows the bars that frame a page, each in several settings: headers, top panels, step counters
 * and the tab bar. Headers stand in short clipped frames, on the ground their colours are made
 * for, and the blocks reach past the side margins so that the bars span the width. The arrows and
 * crosses are wired to the app's own back function, so pressing them acts on real navigation. The
 * tab bar is the exception: it runs on local state and changes nothing but its own selection.
 */
import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { back } from '@/navigation/go';
import { tabTitles } from '@/shared/texts/tabs';
import { textTable } from '@/shared/textTable';
import { useText } from '@/store/hooks';
import { Header } from '@/ui/Header';
import { MainTabBar } from '@/ui/home/MainTabBar';
import { TopPanel, TopPanelWithoutUser } from '@/ui/home/TopPanel';
import { HeaderPicture } from '@/ui/pictures/HeaderPicture';
import { GradientBackground } from '@/ui/Screen';
import { Steps } from '@/ui/Steps';
import { size, tone } from '@/ui/theme';
import { OnBlue, Part } from '../Part';

const texts = textTable({
  history: ['Transaction history', 'ประวัติการทำรายการ'],
  about: ['About', 'เกี่ยวกับเรา'],
  filter: ['Filter', 'ตัวกรอง'],
  personal: ['Personal information', 'ข้อมูลส่วนตัว'],
});

/**
 * Only blue wraps the children in another component. White is just a background style, and grey
 * adds nothing, so whatever lies behind the frame shows through.
 */
const Top = ({ ground, children }: { ground: 'blue' | 'white' | 'grey'; children: ReactNode }) => (
  <View style={[styles.top, ground === 'white' && styles.white]}>
    {ground === 'blue' ? <GradientBackground>{children}</GradientBackground> : children}
  </View>
);

/** The tab bar, without the pages that it leads to. */
function Tabs() {
  // Position in names, not a tab name. It starts on the second tab, so tabTitles must have at
  // least two keys.
  const [index, setIndex] = useState(1);
  const names = Object.keys(tabTitles);
  // Holds the part of a navigator that the bar is given here. Key and name of a route are the same
  // string, and navigate turns a name back into its position: the third name gives 2, and the next
  // render selects that route. A name outside tabTitles would give -1, which points at no route.
  const bar = {
    state: { index, routes: names.map((name) => ({ key: name, name })) },
    navigation: { navigate: (name: string) => setIndex(names.indexOf(name)) },
  };
  // The cast goes through unknown because bar has only some of the fields of BottomTabBarProps.
  // The compiler therefore won't report a field that MainTabBar reads and bar lacks; it has to be
  // added above by hand.
  return <MainTabBar {...(bar as unknown as BottomTabBarProps)} />;
}

export default function Bars() {
  const t = useText();
  return (
    <>
      <Part name="Header">
        <View style={styles.wide}>
          <Top ground="blue">
            <Header stepBarLength={4} active={1} onLeftPress={back} onRightPress={back} />
          </Top>
          <Top ground="blue">
            <Header closes stepBarLength={3} onLeftPress={back} />
          </Top>
          <Top ground="blue">
            <Header stepBarEnabled={false} headerTitle={t(texts.history)} onLeftPress={back} />
          </Top>
          <Top ground="blue">
            <Header stepBarEnabled={false} headerTitle={t(texts.about)} closes onLeftPress={back} />
          </Top>
          <Top ground="white">
            <Header
              stepBarEnabled={false}
              color={tone.ink}
              titleColor={tone.blue}
              headerTitle={t(texts.filter)}
              onLeftPress={back}
            />
          </Top>
          <Top ground="blue">
            <Header active={6} />
          </Top>
        </View>
      </Part>
      <Part name="TopPanel">
        <View style={styles.wide}>
          <TopPanel showGreeting />
          <TopPanel showGreeting showUserStatus />
          <Top ground="blue">
            <View style={styles.middle}>
              <TopPanel showGreeting white closeButton={back} />
            </View>
          </Top>
        </View>
      </Part>
      <Part name="TopPanelWithoutUser">
        <View style={[styles.wide, styles.top]}>
          <HeaderPicture paper="deep" />
          <TopPanelWithoutUser />
        </View>
      </Part>
      <OnBlue>
        <Part name="Steps" onBlue>
          <Steps step={2} of={7} title={t(texts.personal)} />
        </Part>
      </OnBlue>
      <Part name="MainTabBar">
        <View style={styles.wide}>
          <Tabs />
        </View>
      </Part>
    </>
  );
}

/**
 * The negative margin of wide is the same 24 units that OnBlue uses, so both kinds of block end at
 * the same edges. The fixed height of top cuts anything taller at 120 units, which is also how the
 * picture behind TopPanelWithoutUser is held to a strip.
 */
const styles = StyleSheet.create({
  wide: { marginHorizontal: size(-24), gap: size(8) },
  top: { height: size(120), overflow: 'hidden' },
  white: { backgroundColor: tone.white },
  middle: { flex: 1, justifyContent: 'center' },
});
