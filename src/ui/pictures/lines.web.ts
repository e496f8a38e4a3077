// Drawings of nothing but paths, such as icons, are the browser's own elements: no library stands in between.
export const Svg = 'svg';
export const Path = 'path';
