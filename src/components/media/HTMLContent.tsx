import {defaultHTMLElementModels, HTMLContentModel, RenderHTML} from '@native-html/render';
import {useMemo} from 'react';
import {useWindowDimensions} from 'react-native';

import {Colors, FontFaces, FontTypes} from '../../uikit';
import {ImageRenderer} from './ImageRenderer';
import {openWebLink} from './openWebLink';
import {VideoRenderer} from './VideoRenderer';

interface HTMLContentProps {
  content: string;
}

const HORIZONTAL_MARGINS = 48;

const {letterSpacing: _, ...text} = FontTypes.BodyMRegular;
const baseStyle = {...text, fontWeight: '400', color: Colors.content.primary} as const;
const accent = {fontFamily: FontFaces['InterVar-Semibold-16'], fontWeight: '400'} as const;
/** All that is bold by default: the phone would take the bold of another typeface. */
const accents = {
  ...Object.fromEntries(['b', 'strong', 'dt', 'th', 'h3', 'h4', 'h5', 'h6'].map(tag => [tag, accent])),
  h1: {...accent, lineHeight: 40},
  h2: {...accent, lineHeight: 30},
};
const systemFonts = [FontFaces['InterVar-Regular-16'], FontFaces['InterVar-Semibold-16']];
const renderers = {img: ImageRenderer, video: VideoRenderer};
const customHTMLElementModels = {
  video: defaultHTMLElementModels.video.extend({contentModel: HTMLContentModel.block}),
};
const renderersProps = {a: {onPress: (_event: unknown, href: string) => openWebLink(href)}};
// Scripts and styles are never drawn; named here, their text would join that of their neighbours.
const ignoredDomTags = ['iframe', 'frame', 'object', 'embed', 'form'];

/** Rich text from the backend, such as a news item or an agreement, drawn with the app's own elements. */
export function HTMLContent({content}: HTMLContentProps) {
  const {width} = useWindowDimensions();
  const source = useMemo(() => ({html: content}), [content]);
  const tagsStyles = useMemo(
    () => ({
      body: {width: width - HORIZONTAL_MARGINS, margin: 0},
      a: {color: Colors.content.actionPrimary, textDecorationLine: 'none'} as const,
      ...accents,
    }),
    [width],
  );
  return (
    <RenderHTML
      contentWidth={width}
      source={source}
      baseStyle={baseStyle}
      tagsStyles={tagsStyles}
      systemFonts={systemFonts}
      ignoredDomTags={ignoredDomTags}
      renderers={renderers}
      customHTMLElementModels={customHTMLElementModels}
      renderersProps={renderersProps}
    />
  );
}
