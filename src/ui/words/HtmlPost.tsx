import { Platform, useWindowDimensions, View } from 'react-native';
import { config, theme } from '@/platform/config';
import { fontSource, htmlFonts } from '@/platform/html/htmlFonts';
import { HtmlView } from '@/platform/html/HtmlView';
import { cleanHtml, stylesOf } from './cleanHtml';
import { openLink } from './openLink';

interface Props {
  html: string;
  /** Scrolls in a frame of its own. By default the frame is as high as its content. */
  scrollEnabled?: boolean;
  zoomEnabled?: boolean;
  /** Draws what is wider than the screen smaller. */
  fitContentEnabled?: boolean;
  fontSize?: number;
  /** Called before a link leads to another place in the text. */
  onPlaceLink?: () => void;
}

/** Many newsletters name their pictures by http, which phones don't load. Nearly all of those are there by https, too. */
const secured = () => (Platform.OS === 'web' || __DEV__ ? '' : 'upgrade-insecure-requests; ');

/** `scale` is how much larger than usual the member wants texts. */
const pageOf = (html: string, fontSize: number, scale: number) => `<!doctype html>
<meta charset="utf-8">
<meta http-equiv="Content-Security-Policy" content="${secured()}default-src 'none'; img-src http: https: data:; style-src 'unsafe-inline'; font-src ${fontSource}">
<meta name="viewport" content="width=device-width, initial-scale=1">
<meta name="referrer" content="no-referrer">
<base target="_blank">
<style>
  ${htmlFonts}
  html { overflow: auto; -webkit-text-size-adjust: ${100 * scale}%; }
  body { position: absolute; width: 100%; margin: 0; font: ${fontSize / 16}rem/1.5 Poppins-Regular, sans-serif; color: ${theme.TEXT_PRIMARY}; overflow-wrap: break-word; transform-origin: 0 0; }
  body > :first-child { margin-top: 0; }
  body > :last-child { margin-bottom: 0; }
  a { color: ${theme.LINK_COLOR}; }
  img { max-width: 100%; height: auto; }
  table, td, th, div { max-width: 100vw; } /* mail programs write for windows of 600 pixels and more */
</style>
${stylesOf(html)}
<style>
  html, body { height: auto !important; min-height: 0 !important; max-height: none !important; }
  body { position: absolute !important; box-sizing: border-box !important; margin: 0 !important; }
</style>
<body>${cleanHtml(html)}</body>`;

/** Shows HTML of others. No script in it runs, and its links open like all others. */
export function HtmlPost({ html, scrollEnabled = false, zoomEnabled = false, fitContentEnabled = true, fontSize = 14, onPlaceLink }: Props) {
  const { height, fontScale } = useWindowDimensions();
  return (
    <View className="w-full">
      <HtmlView
        page={pageOf(html, fontSize, Platform.OS === 'ios' ? fontScale : 1 /* Android and browsers scale texts themselves */)}
        title={config.APP_FULL_NAME}
        height={scrollEnabled ? height * 0.6 : undefined}
        fits={fitContentEnabled}
        zooms={zoomEnabled}
        onLink={openLink}
        onPlaceLink={onPlaceLink}
      />
    </View>
  );
}
