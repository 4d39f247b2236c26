/** Of the clothes, which look the same in the tray as on the girls. */
export const COLOURS = {
  blouse: '#6cb890',
  leggings: '#a8704c',
  socks: '#3c3844',
  tights: '#4a4058',
  dress: '#e03a52',
  top: '#ffd23c',
  jeans: '#5a8ccc',
} as const;
