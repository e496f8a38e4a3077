import type { TextStyle } from 'react-native';
import { expect, test } from 'vitest';
import { resolveStyle } from './AppText';
import { Colors } from './theme';

const color = Colors.black01;

test.each<[TextStyle | undefined, boolean, TextStyle]>([
  [{ fontWeight: '600' }, false, { fontFamily: 'Lumaren-Bold', color }],
  [{ fontWeight: 200 }, true, { fontFamily: 'Lumaren-Light', fontWeight: 200, color }],
  [{ fontWeight: 'normal', color: 'red' }, true, { fontFamily: 'Lumaren-Regular', color: 'red' }],
  [{ fontFamily: 'Lumaren-Bold', color: '' }, false, { fontFamily: 'Lumaren-Regular', color }],
  [undefined, false, {}],
])('the weight alone decides the face: %j, keeping it: %s', (style, notDelete, resolved) => {
  expect(resolveStyle(style, notDelete)).toStrictEqual(resolved);
});
