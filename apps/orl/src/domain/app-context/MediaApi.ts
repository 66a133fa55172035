import { errorReporter } from '@orl/base/analytics/errorReporter';
import { AuthenticationHandler } from '@orl/domain/session/AuthenticationHandler';
import { session, signOutIfInvalid } from '@orl/domain/session/signOut';
import { cookies } from '@platform/cookies';
import { fileField } from '@platform/uploads';
import { PixelRatio } from 'react-native';

export interface StoredImage {
  Location: string;
  key: string;
  width: number;
  height: number;
}

interface Upload {
  /** The address of the photo on the phone. */
  path: string;
  is360?: boolean;
  /** How many uploads belong together: they are reported once when all of them fail. */
  total?: number;
}

interface ImageReply {
  storage?: { Location?: string; key?: string };
  image?: { width: number; height: number };
}

const market = 'MY';
const pixels = PixelRatio.getPixelSizeForLayoutSize;
const rooted = (path = '') => (path.startsWith('/') ? path : `/${path}`);

/** Photos of listings: sending them, turning them, and their addresses in any size. */
export class MediaApi {
  private readonly serverUri360: string;
  completed = 0;
  isVDMedia = false;

  constructor(
    private readonly serverUri: string,
    private readonly quenbyUri: string,
  ) {
    if (!serverUri || !quenbyUri) {
      const given = [`serverUri='${serverUri}'`, `quenbyUri='${quenbyUri}'`];
      throw new Error(['Incorrect Arguments:', ...given].join('\n'));
    }
    this.serverUri360 = `${serverUri}/upload360`;
  }

  async uploadImage({ path, is360, total }: Upload) {
    try {
      const form = new FormData();
      form.append('photo', await fileField(path, { name: 'image.jpg', type: 'image/jpg' }));
      const address = is360 ? this.serverUri360 : this.serverUri;
      return await this.send(address, { method: 'POST', body: form });
    } catch (error) {
      if (total === undefined || this.completed >= total) return;
      this.completed += 1;
      if (this.completed < total) return;
      errorReporter.reportHandledException(error);
      this.completed = 0;
    }
  }

  async updateImage(name: string, rotate: number) {
    const metadata = { name: name.replace(/^\//, ''), PI: { rotate } };
    try {
      const headers = { 'Content-Type': 'application/json' };
      const body = JSON.stringify({ metadata });
      return await this.send(this.serverUri, { method: 'PUT', headers, body });
    } catch (error) {
      errorReporter.reportHandledException(error);
    }
  }

  thumbnailImageUrl(image: { path?: string }, ratio: number, layoutWidth: number, scale: number) {
    const width = pixels(layoutWidth * scale);
    if (this.isVDMedia) return this.generateVDMediaUrl(width, image.path);
    return this.sizedUrl(width, pixels(layoutWidth / ratio), 'crop', image.path);
  }

  fullImageUrl(
    path: string,
    ratio: number,
    layoutWidth: number,
    layoutHeight = 0,
    isFitted = false,
    isReduced = false,
  ) {
    const width = pixels(isFitted ? layoutWidth * 0.9 : layoutWidth);
    if (this.isVDMedia) return this.generateVDMediaUrl(width, path);
    const height = isFitted ? layoutHeight - (isReduced ? 200 : 0) : layoutWidth / ratio;
    return this.sizedUrl(width, pixels(height), 'fit', path);
  }

  addMediaImageUrl(
    image: { key: number; path?: string; uploadedPath?: string },
    layoutWidth: number,
    isUploaded: boolean,
  ) {
    const width = image.key === 0 ? layoutWidth : layoutWidth / 2;
    const path = isUploaded ? image.uploadedPath : image.path;
    return this.sizedUrl(pixels(width), pixels(width * 0.7), 'crop', path);
  }

  getNearestVDViewCode = getNearestVDViewCode;

  generateVDMediaUrl = (width: number, path = '') =>
    path.replace('V1024', getNearestVDViewCode(width));

  setIsVDMedia(isVDMedia: boolean) {
    this.isVDMedia = isVDMedia;
  }

  private sizedUrl(width: number, height: number, mode: 'crop' | 'fit', path?: string) {
    return `${this.quenbyUri}premium/${width}x${height}-${mode}${rooted(path)}`;
  }

  private async send(address: string, { headers, ...request }: RequestInit) {
    const reply = await fetch(
      address,
      cookies.request({
        ...request,
        headers: {
          Accept: 'application/json',
          'x-market': market,
          ...(headers as Record<string, string>),
          ...(await AuthenticationHandler.getAuthCookie()),
        },
      }),
    );
    if (reply.ok) return storedImageOf(await reply.json());
    if (reply.status === 401 && !session.invalidUser) {
      session.invalidUser = true;
      await signOutIfInvalid();
    } else await reportRefusal(reply);
    return null;
  }
}

function storedImageOf({ storage, image }: ImageReply): StoredImage | null {
  if (!storage?.Location || !storage.key) return null;
  const { width = 0, height = 0 } = image ?? {};
  return { Location: storage.Location, key: storage.key, width, height };
}

async function reportRefusal(reply: Response) {
  try {
    const refusal = new Error(JSON.stringify(await reply.json()));
    errorReporter.reportHandledException(refusal, { extras: { status: reply.status } });
  } catch (error) {
    errorReporter.reportHandledException(error);
  }
}

/** The widths in which the main brand keeps a picture, by the code in its address. */
const widths = {
  V50: 50,
  V60: 60,
  V60B: 60,
  V75: 75,
  V75B: 75,
  V80B: 80,
  V90: 90,
  V96: 96,
  V100: 100,
  V120: 120,
  V120B: 120,
  V120C: 120,
  V140: 140,
  V150: 150,
  V160B: 160,
  V200: 200,
  V235: 235,
  V250: 250,
  V250X: 250,
  V260: 260,
  V300: 300,
  V350X: 300,
  V312: 312,
  V350: 350,
  V360: 360,
  V480: 480,
  V510B: 510,
  V550: 550,
  V550S: 550,
  V630B: 630,
  V630: 630,
  V800: 800,
  V930: 930,
  V1024: 1024,
};

/** The smallest picture that is at least as wide as asked, or the largest there is. */
const getNearestVDViewCode = (width: number) =>
  Object.entries(widths).find(([, available]) => available >= width)?.[0] ?? 'V1024';
