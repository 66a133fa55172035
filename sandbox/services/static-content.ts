import type { Routes } from '../World';

const plusCode = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 320 180">
  <rect width="320" height="180" fill="#e4ecef"/>
  <path d="M0 120 320 40M90 0l70 180M230 0l-40 180" stroke="#fff" stroke-width="10"/>
  <circle cx="150" cy="82" r="9" fill="#d42f2f"/>
  <rect x="84" y="108" width="152" height="44" rx="8" fill="#fff"/>
  <text x="160" y="137" text-anchor="middle" font-family="sans-serif" font-size="20">5M2X+9R</text>
</svg>`;

const sellerPitch = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 320 240">
  <rect width="320" height="240" fill="#e4ecef"/>
  <rect x="84" y="24" width="152" height="192" rx="12" fill="#fff"/>
  <circle cx="116" cy="60" r="16" fill="#9fb4bd"/>
  <path d="M142 54h70M142 68h44" stroke="#9fb4bd" stroke-width="6" stroke-linecap="round"/>
  <rect x="100" y="92" width="120" height="56" rx="8" fill="#d6f0e4"/>
  <path d="M112 110h96M112 128h64" stroke="#1f9d6b" stroke-width="6" stroke-linecap="round"/>
  <path d="M104 170h112M104 188h80" stroke="#d5dde1" stroke-width="6" stroke-linecap="round"/>
</svg>`;

const avatar = `<svg xmlns="http://www.w3.org/2000/svg" width="120" height="120" viewBox="0 0 120 120">
  <circle cx="60" cy="60" r="60" fill="#e4ecef"/>
  <path d="M60 62a20 20 0 1 0 0-40 20 20 0 0 0 0 40M24 100a36 30 0 0 1 72 0z" fill="#9fb4bd"/>
</svg>`;

const brandLogo = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 24 24">
  <circle cx="12" cy="12" r="11" fill="#808080"/>
  <path d="M7 12l4 4 6-8" stroke="#fff" stroke-width="2" fill="none"/>
</svg>`;

function ease(x: number, y: number) {
  return { x: [x, x, x], y: [y, y, y] };
}

const red = [0.68, 0.12, 0.18];
const blue = [0.05, 0.35, 0.74];

/** Three bars that grow one after the other, in the Lottie format. */
const growingBars = (color: number[]) => ({
  v: '5.7.0',
  fr: 30,
  ip: 0,
  op: 90,
  w: 320,
  h: 320,
  assets: [],
  layers: [90, 130, 190].map((height, index) => ({
    ty: 4,
    nm: `bar ${index}`,
    ind: index + 1,
    ip: 0,
    op: 90,
    st: 0,
    sr: 1,
    ks: {
      o: { a: 0, k: 100 },
      r: { a: 0, k: 0 },
      p: { a: 0, k: [80 + 80 * index, 260, 0] },
      a: { a: 0, k: [0, 0, 0] },
      s: {
        a: 1,
        k: [
          { t: index * 12, s: [100, 0, 100], i: ease(0.4, 1), o: ease(0.2, 0) },
          { t: index * 12 + 20, s: [100, 100, 100] },
        ],
      },
    },
    shapes: [
      {
        ty: 'gr',
        it: [
          {
            ty: 'rc',
            p: { a: 0, k: [0, -height / 2] },
            s: { a: 0, k: [48, height] },
            r: { a: 0, k: 6 },
          },
          {
            ty: 'fl',
            c: { a: 0, k: [...color.map((part) => part + (1 - part) * 0.25 * (2 - index)), 1] },
            o: { a: 0, k: 100 },
          },
          {
            ty: 'tr',
            p: { a: 0, k: [0, 0] },
            a: { a: 0, k: [0, 0] },
            s: { a: 0, k: [100, 100] },
            r: { a: 0, k: 0 },
            o: { a: 0, k: 100 },
          },
        ],
      },
    ],
  })),
});

export const routes: Routes = (app, world) => {
  app.get('/kelpio/intro/:slide{[a-z]+\\.json}', (c) =>
    c.json(growingBars(world.profile === 'orl' ? blue : red)),
  );

  app.get('/tessel-ui-core/static/v1.8/icons/svgs/:logo{(vd|orl)-logo-o.svg}', (c) =>
    c.body(brandLogo, 200, { 'Content-Type': 'image/svg+xml' }),
  );
  app.get('/images/plus-code@2x.png', (c) =>
    c.body(plusCode, 200, { 'Content-Type': 'image/svg+xml' }),
  );
  app.get('/tessel-ui/static/:version/images/agent-profile/kwm-learn-more.svg', (c) =>
    c.body(sellerPitch, 200, { 'Content-Type': 'image/svg+xml' }),
  );
  app.get('/tessel-ui/static/:version/images/agent-profile-picture-default.svg', (c) =>
    c.body(avatar, 200, { 'Content-Type': 'image/svg+xml' }),
  );
};
