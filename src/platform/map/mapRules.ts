import type { Theme } from '@/platform/config';

/**
 * The map library's own styles, as far as the app needs them. They are a text of the map's script, since an imported style sheet would
 * load with the start of the app.
 */
export const mapRules = ({ BACKGROUND_SECONDARY: ground, BUTTON_PRIMARY: ink }: Theme) => `
.leaflet-container { position: absolute; inset: 0; z-index: 0; overflow: hidden; background: ${ground}; font: inherit; touch-action: none; outline-offset: -3px; -webkit-tap-highlight-color: transparent }
.leaflet-pane, .leaflet-layer, .leaflet-tile-container, .leaflet-tile, .leaflet-marker-icon, .leaflet-popup, .leaflet-zoom-box { position: absolute; left: 0; top: 0 }
.leaflet-popup { left: auto; top: auto }
.leaflet-tile-pane { z-index: 200 }
.leaflet-marker-pane { z-index: 600 }
.leaflet-popup-pane { z-index: 700 }
.leaflet-marker-icon { border-radius: 24px }
.leaflet-tile, .leaflet-marker-icon { user-select: none; -webkit-user-drag: none }
.leaflet-tile { max-width: none; visibility: hidden }
.leaflet-tile-loaded { visibility: inherit }
.leaflet-tile-container, .leaflet-tile { pointer-events: none }
.leaflet-zoom-animated { transform-origin: 0 0 }
.leaflet-zoom-anim .leaflet-zoom-animated { transition: transform .25s cubic-bezier(0, 0, .25, 1) }
.leaflet-zoom-anim .leaflet-tile, .leaflet-pan-anim .leaflet-tile { transition: none }
.leaflet-zoom-anim .leaflet-zoom-hide { visibility: hidden }
.leaflet-zoom-box { z-index: 800; box-sizing: border-box; border: 2px dotted ${ink} }
.leaflet-grab { cursor: grab }
.leaflet-interactive { cursor: pointer }
.leaflet-dragging .leaflet-grab, .leaflet-dragging .leaflet-interactive { cursor: grabbing }
.leaflet-control { position: relative; z-index: 800; clear: both; float: right; pointer-events: auto }
.leaflet-bottom { position: absolute; bottom: 0; z-index: 1000; pointer-events: none }
.leaflet-right { right: 0 }
.leaflet-control-zoom { margin: 0 12px 12px 0; overflow: hidden; border-radius: 12px; background: #fff; box-shadow: 0 1px 6px rgb(0 0 0 / .3) }
.leaflet-control-zoom a { display: block; width: 44px; height: 44px; font-size: 24px; line-height: 42px; text-align: center; text-decoration: none; color: ${ink} }
.leaflet-control-zoom a + a { border-top: 1px solid rgb(0 0 0 / .12) }
.leaflet-control-zoom .leaflet-disabled { opacity: .35; cursor: default }
.leaflet-control-attribution { padding: 1px 6px; background: rgb(255 255 255 / .8); font-size: 11px }
`;
