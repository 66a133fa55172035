type Step = 0 | 10 | 20 | 30 | 40 | 50 | 60 | 70 | 80 | 90 | 100;

/** A family's steps 0, 10 ... 100, from white to nearly black. */
const family = (colors: string) =>
  Object.fromEntries(colors.split(' ').map((color, index) => [index * 10, color])) as Record<
    Step,
    string
  >;

export const Palette = {
  gray: family(
    '#FFFFFF #EFF1F5 #C1C9D2 #A7B0B8 #737D87 #5A6067 #3E4246 #282C2E #1C1F22 #0D1011 #040506',
  ),
  red: family(
    '#FFFFFF #FFF0F0 #FFB2B2 #FF8080 #FF4242 #FF0F0F #C20000 #940000 #660000 #330000 #1A0000',
  ),
  teal: family(
    '#FFFFFF #E5FFFF #85FDFF #29FBFF #00C4C7 #009194 #005F61 #004142 #002D2E #001414 #000A0A',
  ),
  purple: family(
    '#FFFFFF #F8F0FF #E4C4FF #CD8FFF #B357FF #9C24FF #7E00E5 #5A00A3 #3E0070 #1F0038 #11001F',
  ),
  orange: family(
    '#FFFFFF #FFEEE5 #FFB694 #FF9361 #FF5405 #CC4100 #942F00 #611F00 #421500 #1F0A00 #0A0300',
  ),
  blue: family(
    '#FFFFFF #DDECFF #94B2FF #5786FF #336DFF #0071EA #0C59BC #001A5C #00113D #262839 #00030A',
  ),
  green: family(
    '#FFFFFF #E5FFF4 #94FFCF #57FFB3 #05FF8F #00CC70 #008549 #005730 #003D22 #001A0E #000A06',
  ),
  gold: family(
    '#FFFFFF #EEE0D1 #ECBE85 #F2A926 #C3810A #A16A00 #7F5404 #5D3F0B #3D2A0F #1C150B #0A0600',
  ),
  white: { 100: 'rgba(255,255,255,1)' },
  black: { 100: 'rgba(0,0,0,1)' },
  transparent: {
    black: {
      10: 'rgba(0,0,0,0.07)',
      20: 'rgba(0,0,0,0.17)',
      30: 'rgba(0,0,0,0.40)',
      40: 'rgba(0,0,0,0.60)',
    },
    white: {
      10: 'rgba(255,255,255,0.07)',
      20: 'rgba(255,255,255,0.17)',
      30: 'rgba(255,255,255,0.40)',
      40: 'rgba(255,255,255,0.60)',
    },
    red: { 10: 'rgba(194, 0, 0, 0.07)', 20: 'rgba(194, 0, 0, 0.17)' },
  },
};
