import { Dimensions, Platform } from 'react-native';

/** On a wide browser window, and on an Android tablet or unfolded phone, which anybody may turn, the app stands in a column. */
export const column = 430;

const screen = Dimensions.get('window');
export const isPad = Platform.OS === 'ios' && Platform.isPad;
const fills = isPad || (Platform.OS !== 'web' && screen.width < 600);
export const screenWidth = fills ? screen.width : Math.min(screen.width, column);
/** What was measured for a screen stays as wide when that is turned or unfolded. */
export const mostWidth = isPad ? undefined : Platform.OS === 'web' ? column : screenWidth;
export const screenHeight = screen.height;

/** Share of the screen in layout units. */
export const widthPercentageToDP = (percent: number) => (screenWidth * percent) / 100;
export const heightPercentageToDP = (percent: number) => (screenHeight * percent) / 100;

/** How wide a card is, and how far it stands from the edge. On a tablet it keeps to the middle. */
export const cardWidth = widthPercentageToDP(isPad ? 50 : 84);
export const cardSide = (screenWidth - cardWidth) / 2;
/** The edge of a page whose cards use more of a phone's width. */
export const edge = isPad ? '25%' : '6%';

/** The width for which the pages are drawn. */
const drawn = 390;
const ratio = Math.min(screenWidth, column) / drawn;

export const scale = (size: number) => size * ratio;
export const verticalScale = scale;
/** A size in design units to layout units: it follows the screen half the way, so that text stays in proportion. */
export const moderateScale = (size: number) => size * (1 + (ratio - 1) / 2);
/** The same, with the larger fixed size that an iPad has instead. */
export const size = (units: number) => (isPad ? units * 1.1925 : moderateScale(units));

export const Colors = {
  red01: 'rgb(236,29,36)',
  red02: 'rgba(236,29,36,0.3)',
  red03: 'rgb(247,61,74)',
  red04: '#F3A3A6',
  red05: 'rgb(195, 0, 14)',
  red06: 'rgb(236,29,36)',
  green01: 'rgb(111,233,210)',
  green02: 'rgb(34,187,112)',
  green03: 'rgb(132,208,187)',
  green04: 'rgb(126,209,186)',
  green05: 'rgb(38,184,138)',
  blue01: 'rgb(159,172,230)',
  blue02: 'rgb(0, 145, 218)',
  blue03: 'rgba(0, 145, 218, 0.4)',
  blue04: 'rgb(45, 182, 210)',
  blue05: 'rgb(0, 196, 217)',
  blue06: 'rgb(24, 144, 199)',
  blue07: 'rgb(188, 224, 233)',
  blue08: 'rgb(197, 234, 243)',
  blue09: 'rgba(0, 145, 218, 0.2)',
  blue10: 'rgb(127, 157, 207)',
  blue11: 'rgba(0, 145, 218, 0.11)',
  blue12: 'rgb(102,201,225)',
  black01: 'rgb(26,22,51)',
  black02: 'rgba(0,0,0,0.15)',
  black03: 'rgba(26,22,51,0.2)',
  black04: 'rgb(54,52,55)',
  black05: 'rgb(53,51,54)',
  black06: 'rgba(29,29,38,0.5)',
  black07: 'rgba(26,22,51,0.4)',
  black08: 'rgba(26,22,51,0.1)',
  black09: 'rgba(0,0,0,0.08)',
  black10: 'rgba(26,22,51,0.5)',
  black11: 'rgb(29, 29, 31)',
  white01: 'rgb(255,255,255)',
  white02: 'rgba(255,255,255,0.8)',
  white03: 'rgba(255,255,255,0.2)',
  white04: 'rgba(255,255,255,0.01)',
  white05: 'rgb(249,249,249)',
  white06: 'rgba(255,255,255,0.4)',
  white07: 'rgba(255,255,255,0.9)',
  white08: 'rgb(245,245,245)',
  white09: '#CFEEF6',
  grey01: 'rgb(245,245,245)',
  grey02: 'rgb(233,233,238)',
  grey03: 'rgba(245,245,245,0.85)',
  grey04: 'rgb(151,151,151)',
  grey05: 'rgba(233,233,238, 0.9)',
  grey06: 'rgba(245,245,245,0.8)',
  grey07: 'rgba(245,245,245,0.9)',
  gray08: 'rgb(237,238,238)',
  purple01: 'rgb(164,191,223)',
  purple02: 'rgb(76, 74, 99)',
  purple03: 'rgb(78, 75, 121)',
  orange01: 'rgb(255,147,33)',
  aquaBlue: 'rgb(0,196,217)',
} as const;

/** What a colour says. Pages take theirs here: blue acts, green has gained, red has lost or warns, orange waits. */
export const tone = {
  ink: Colors.black01,
  dark: '#333333',
  grey: '#616267',
  faint: '#9D9EA4',
  line: Colors.black08,
  border: '#C4C6C5',
  off: '#E8E8E8',
  page: '#F6F6F8',
  white: '#FFFFFF',
  blue: Colors.blue02,
  deep: '#035FA4',
  press: '#034170',
  night: '#002855',
  sky: '#D8F2FF',
  gain: '#00A29B',
  gainHeld: '#22BB70',
  gainRead: '#006B65',
  mint: '#ADEEDD',
  on: '#00D3AE',
  loss: '#C00000',
  risk: '#FF7000',
  riskRead: '#A84300',
} as const;

export const BackgroundColorGradient = ['rgb(0, 145, 218)', 'rgb(0, 196, 217)'] as const;
export const DashboardHeaderBackgroundColorGradient = BackgroundColorGradient;
export const KeypadInvalidColorGradient = ['rgb(247,61,74)', 'rgb(236,29,36)'] as const;

const fontSizes = <Sizes extends readonly number[]>(sizes: Sizes, of: (size: number) => number) =>
  Object.fromEntries(sizes.map((size) => [`font${size}`, of(size)])) as Record<`font${Sizes[number]}`, number>;

export const MainFontSize = fontSizes([96, 50, 30, 26, 25, 24, 22, 20, 18, 16, 14, 12, 10] as const, (size) => size);
export const MainResponsiveFontSize = fontSizes(
  [96, 50, 40, 38, 32, 30, 28, 27, 26, 25, 24, 23, 22, 21, 20, 19, 18, 17, 16, 15, 14, 13, 12, 11, 10] as const,
  moderateScale,
);

const hasNotch = Platform.OS === 'ios' && !isPad && screenHeight >= 812;
export const topPad = { paddingTop: heightPercentageToDP(hasNotch ? 5 : 3) };

/** Light (l) is read first, bold (b) compared, regular (t) the rest. Every line is a multiple of 8. */
const line = { 10: 16, 12: 16, 14: 24, 16: 24, 18: 24, 20: 32, 24: 32, 30: 40, 40: 56 } as const;
type FontSize = keyof typeof line;
const face = (fontWeight: '200' | '400' | '600', fontSize: FontSize, letterSpacing = 0) => ({
  fontWeight,
  fontSize: size(fontSize),
  lineHeight: size(line[fontSize]),
  ...(letterSpacing && { letterSpacing }),
});
export const type = {
  t10: face('400', 10),
  t12: face('400', 12),
  t14: face('400', 14),
  t16: face('400', 16),
  t18: face('400', 18),
  b10: face('600', 10),
  b12: face('600', 12),
  b14: face('600', 14),
  b16: face('600', 16),
  b18: face('600', 18),
  b20: face('600', 20),
  b24: face('600', 24),
  l24: face('200', 24),
  l30: face('200', 30, -0.3),
  l40: face('200', 40, -0.6),
} as const;
export type TypeName = keyof typeof type;

export const radius = { field: 8, card: 10, sheet: 16, full: 50 } as const;

/** A shadow says that something can be moved or closed. */
export const shadow = {
  knob: { boxShadow: '0 1px 4px rgba(26,22,51,0.24)' },
  lift: { boxShadow: '0 1px 2px rgba(26,22,51,0.06), 0 8px 24px rgba(26,22,51,0.05)' },
  over: { boxShadow: '0 16px 48px rgba(26,22,51,0.24)' },
} as const;

/** A label and its figure on one line. Where that is short the label gives way first, then the figure takes a line of its own. */
export const figureLine = {
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: size(16) },
  label: { flexGrow: 1, flexShrink: 1, flexBasis: size(64) },
  figure: { maxWidth: '100%', textAlign: 'right', marginLeft: 'auto' },
} as const;

/** Milliseconds: a press, a change in place, a sheet or page. */
export const motion = { fast: 100, calm: 200, slow: 320 } as const;
