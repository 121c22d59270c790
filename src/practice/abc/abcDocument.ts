import { abcSounds } from '../../../generated/media/abcSounds';
import { abcVoices } from '../../../generated/media/abcVoices';
import abcPageDocument from '../../../generated/pages/abc';
import { withPageData } from '../../lib/page/data';

/** The page with its sounds, and first of all Uvi's words. The clips hold nothing that could end the script. */
export const abcDocument = withPageData(abcPageDocument, abcSounds).replace(
  /<head[^>]*>/i,
  (head) => `${head}<script>var abcVoices=${JSON.stringify(abcVoices)}</script>`,
);

/** In the app the bar above the page takes the place of the page's own header, and the book fills the rest. */
const hostStyle = `<style>
body>header{display:none}
html,body{height:100%;min-height:0;box-sizing:border-box}
main{display:flex;height:100%;flex-direction:column}
.book{flex:1 1 auto;height:auto;min-height:0}
footer{flex:none}
</style>`;

/** Built once: the same record never loads the page again. */
export const abcSource = { html: abcDocument.replace('</head>', () => `${hostStyle}</head>`) };
