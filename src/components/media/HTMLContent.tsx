import {defaultHTMLElementModels, HTMLContentModel, RenderHTML} from '@native-html/render';
import {useMemo} from 'react';
import {useWindowDimensions} from 'react-native';

import {Colors, FontFaces, FontTypes} from '../../uikit';
import {ImageRenderer} from './ImageRenderer';
import {openExternalLink} from './openExternalLink';
import {VideoRenderer} from './VideoRenderer';

interface HTMLContentProps {
  content: string;
}

const HORIZONTAL_MARGINS = 48;

const {letterSpacing: _, ...text} = FontTypes.BodyMRegular;
const baseTextStyle = {...text, fontWeight: '400', color: Colors.content.primary} as const;
const boldTextStyle = {fontFamily: FontFaces['InterVar-Semibold-16'], fontWeight: '400'} as const;
/**
 * Styles for all tags that are bold by default. Without them, Android would use the bold version of a different font.
 */
const boldTagStyles = {
  ...Object.fromEntries(['b', 'strong', 'dt', 'th', 'h3', 'h4', 'h5', 'h6'].map(tag => [tag, boldTextStyle])),
  h1: {...boldTextStyle, lineHeight: 40},
  h2: {...boldTextStyle, lineHeight: 30},
};
const systemFonts = [FontFaces['InterVar-Regular-16'], FontFaces['InterVar-Semibold-16']];
const tagRenderers = {img: ImageRenderer, video: VideoRenderer};
const customHTMLElementModels = {
  video: defaultHTMLElementModels.video.extend({contentModel: HTMLContentModel.block}),
};
const renderersProps = {
  a: {onPress: (_event: unknown, href: string) => openExternalLink(href)},
  ul: {markerBoxStyle: {paddingRight: 6}},
};
// Don't add `script` and `style`. They are never rendered anyway, but if they were listed here, their source code would
// appear as part of the preceding text.
const ignoredDomTags = ['iframe', 'frame', 'object', 'embed', 'form'];

/** Renders rich text from the backend, such as a news item or an agreement, with the app's own components. */
export function HTMLContent({content}: HTMLContentProps) {
  const {width} = useWindowDimensions();
  const source = useMemo(() => ({html: content}), [content]);
  const tagsStyles = useMemo(
    () => ({
      body: {width: width - HORIZONTAL_MARGINS, margin: 0},
      a: {color: Colors.content.actionPrimary, textDecorationLine: 'none'} as const,
      ...boldTagStyles,
    }),
    [width],
  );
  return (
    <RenderHTML
      contentWidth={width}
      source={source}
      baseStyle={baseTextStyle}
      tagsStyles={tagsStyles}
      systemFonts={systemFonts}
      ignoredDomTags={ignoredDomTags}
      renderers={tagRenderers}
      customHTMLElementModels={customHTMLElementModels}
      renderersProps={renderersProps}
    />
  );
}
