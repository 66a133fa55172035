import noventaTeaser from '@vd/kit/artwork/packed/noventaTeaser.svg';

export const TEASER = {
  title: 'Choose a Noventa Package that Meets Your Needs!',
  thumbnailUrl: noventaTeaser,
  description: 'Explore packages that bring the market data of your choice to every meeting.',
  linkText: 'View Our Packages',
};
