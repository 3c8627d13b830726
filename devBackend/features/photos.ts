import {readFileSync} from 'node:fs';
import path from 'node:path';

import {endpoints as batteryReportEndpoints} from '../../src/gen/didodoVazaz/rentalBatteryReport/endpoints';
import {deploySessionEndpoints} from '../../src/gen/didodoVazaz/rentalOrderCharger/deploySessionEndpoints';
import {searchReportEndpoints} from '../../src/gen/didodoVazaz/rentalOrderCharger/searchReportEndpoints';
import {throwApiError} from '../apiError';
import {createSamplePhoto} from '../createSamplePhoto';
import {type BackendFeature, createEndpointHandler, type UploadedFile} from '../feature';
import {BACKEND_ORIGIN} from '../origin';

const sampleVideoContent = readFileSync(path.join(__dirname, '../assets/sample.mp4'));

const sampleRichTextHtml = `
  <h2>Charging on the street</h2>
  <p>The <b>new battery hatch</b> opens with one hand. Press the picture to see it large.</p>
  <img src="${BACKEND_ORIGIN}/__photos/hatch.png" alt="An open battery hatch">
  <p>The film shows a test ride after the swap:</p>
  <video src="${BACKEND_ORIGIN}/__photos/ride.mp4"></video>
  <p>More is in the <a href="https://example.com/handbook">field handbook</a>.</p>`;

/** Matches the first bytes of JPEG, PNG, GIF and WebP files. */
const imageSignaturePattern = /^(\xff\xd8\xff|\x89PNG\r\n\x1a\n|GIF8|RIFF[^]{4}WEBP)/;

function getUploadedPhoto(files: UploadedFile[]): UploadedFile {
  const photo = files.find(({name}) => name === 'file');
  if (!photo?.size)
    return throwApiError(702, 'INVALID_REQUEST', {title: 'No photo', text: 'The photo did not arrive.'});
  if (!imageSignaturePattern.test(photo.content.toString('latin1', 0, 12))) {
    return throwApiError(702, 'INVALID_REQUEST', {title: 'Not a photo', text: 'The file is not a picture.'});
  }
  return photo;
}

export const photos: BackendFeature = {
  handlers: [
    ...[searchReportEndpoints.searchReportUploadPhoto, deploySessionEndpoints.deploySessionUploadPhoto].map(endpoint =>
      createEndpointHandler(endpoint, {
        handle: ({files, keepFile}) => ({asset_url: keepFile(getUploadedPhoto(files)).url}),
      }),
    ),
    createEndpointHandler(batteryReportEndpoints.rentalBatteryInventoryReportImageUpload, {
      handle: ({files, keepFile}) => ({image_id: keepFile(getUploadedPhoto(files)).id}),
    }),
  ],
  /**
   * Sample media for the app. Every .png name returns a different photo, which is generated from the name. All .mp4
   * names return the same video, and text.html returns rich text.
   */
  pages: {
    '/__photos/': name => {
      if (name.endsWith('.png')) return {type: 'image/png', content: createSamplePhoto(name)};
      if (name.endsWith('.mp4')) return {type: 'video/mp4', content: sampleVideoContent};
      if (name === 'text.html') return {type: 'text/html; charset=utf-8', content: sampleRichTextHtml};
      return undefined;
    },
  },
};
