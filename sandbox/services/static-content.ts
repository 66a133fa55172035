import type { Routes } from '../World';

const plusCode = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 320 180">
  <rect width="320" height="180" fill="#e4ecef"/>
  <path d="M0 120 320 40M90 0l70 180M230 0l-40 180" stroke="#fff" stroke-width="10"/>
  <circle cx="150" cy="82" r="9" fill="#d42f2f"/>
  <rect x="84" y="108" width="152" height="44" rx="8" fill="#fff"/>
  <text x="160" y="137" text-anchor="middle" font-family="sans-serif" font-size="20">5M2X+9R</text>
</svg>`;

export const routes: Routes = (app) => {
  app.get('/images/plus-code@2x.png', (c) =>
    c.body(plusCode, 200, { 'Content-Type': 'image/svg+xml' }),
  );
};
