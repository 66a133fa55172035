import { HttpApi, HttpClient } from '@core/http';
import { injects } from '@core/injection';
import { originOf } from '@core/services/originOf';

const AiVideoOrigin = originOf('ai-video');

class AiVideoApi extends HttpApi {}
injects(AiVideoApi, [AiVideoOrigin, HttpClient], 'Singleton');

interface VideoIntent {
  /** The agent has asked for a video. */
  generateVideo?: boolean;
}

interface ImageAnalysis {
  id: number | string;
  /** What the picture shows, and how sure that is: from 0 to 100. */
  analysisResult?: { tag?: { value: string; confidence: number } };
}

/** Videos that AI makes of a listing's photos, and what it sees in them. */
export class AiVideoResource {
  constructor(private readonly api: AiVideoApi) {}

  getVideoGenerationIntent(listingId: number | string) {
    return this.api
      .get('v1/aivideo/getVideoGenIntent', { searchParams: { listingId } })
      .json<VideoIntent>();
  }

  /** Asks for a video. */
  updateVideoGenerationIntent(listingId: number | string) {
    return this.api
      .get('v1/aivideo/updateVideoGenIntent', { searchParams: { listingId } })
      .json<VideoIntent>();
  }

  analyseImages(listingId: number | string, agentId: number | string) {
    return this.api
      .get('v1/image/analyze', { searchParams: { listingId, agentId } })
      .json<ImageAnalysis[] | undefined>();
  }
}
injects(AiVideoResource, [AiVideoApi], 'Singleton');
