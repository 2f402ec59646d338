import { cleanHtml, stylesOf } from './cleanHtml';

test.each([
  ['text and signs', 'Müller &amp; Söhne &lt;b&gt; 1 < 2 &copy;', 'Müller &amp; Söhne &lt;b&gt; 1 &lt; 2 ©'],
  ['tables', '<table width="100%"><tr><td colspan=2 bgcolor="#fff">a<td>b</table>', '<table width="100%"><tr><td colspan="2" bgcolor="#fff">a</td><td>b</td></tr></table>'],
  ['styles', '<p style="color: red; background: url(\'https://a.example/b;c.png\')">a</p>', '<p style="color: red; background: url(\'https://a.example/b;c.png\')">a</p>'],
  ['pictures', '<img src="//a.example/b.png" alt="x" onerror=alert(1)>', '<img src="https://a.example/b.png" alt="x">'],
  ['embedded pictures', '<img src="data:image/png;base64,AA==">', '<img src="data:image/png;base64,AA==">'],
  ['links', '<a href="https://a.example/?b=1&amp;c=2" target=x>a</a><a href="www.a.example">b</a>', '<a href="https://a.example/?b=1&amp;c=2">a</a><a href="http://www.a.example">b</a>'],
  ['links with umlauts', '<a href="überland.example/ä">a</a>', '<a href="http://überland.example/ä">a</a>'],
  ['blanks in links', '<a href=" https://a.example/Mein Programm.pdf\n">a</a><a href="mailto:a@b.example?subject=Zwei Worte">b</a>',
    '<a href="https://a.example/Mein%20Programm.pdf">a</a><a href="mailto:a@b.example?subject=Zwei%20Worte">b</a>'],
  ['places', '<a href="#termine">a</a><h2 id="termine">b</h2><a name="x">c</a><img name="body">', '<a href="#termine" target="_self">a</a><h2 id="termine">b</h2><a name="x">c</a><img>'],
  ['hidden mail addresses', '<a href="&#109;ailto:a&#64;b.example">a</a>', '<a href="mailto:a@b.example">a</a>'],
  ['a whole document', '<!doctype html><html><head><title>t</title><style>p{}</style></head><body onload=x><p>a', '<p>a</p>'],
])('stays: %s', (_name, html, expected) => expect(cleanHtml(html)).toBe(expected));

test.each([
  ['<script>alert(1)</script>a', 'a'],
  ['<scr<script>ipt>alert(1)</script>a', expect.not.stringMatching(/<scr/i)],
  ['<SCRIPT SRC=//x.example></SCRIPT >a', 'a'],
  ['<script/x>alert(1)</script>a', 'a'],
  ['<img src=x onerror="alert(1)">', '<img>'],
  ['<img src="a" \nonerror\n=alert(1) src=javascript:alert(1)>', '<img>'],
  ['<svg><a xlink:href="javascript:alert(1)"><text>x</text></a></svg>a', 'a'],
  ['<math><mtext><table><mglyph><style><img src=x onerror=alert(1)></style></table></math>a', 'a'],
  ['<iframe srcdoc="<script>alert(1)</script>"></iframe>a', 'a'],
  ['<form action="https://x.example"><input name=p><button>Los</button>a</form>', 'a'],
  ['<object data=x><embed src=x></object><base href="https://x.example">a', 'a'],
  ['<meta http-equiv=refresh content="0;url=javascript:alert(1)">a', 'a'],
  ['<a href="javascript:alert(1)">a</a>', '<a>a</a>'],
  ['<a href=" \u0001java\tscript:alert(1)">a</a>', '<a>a</a>'],
  ['<a href="&#106;avascript&colon;alert(1)">a</a>', '<a>a</a>'],
  ['<a href="data:text/html,<script>alert(1)</script>">a</a>', '<a>a</a>'],
  ['<a href="/konto/loeschen">a</a><a href="#">b</a>', '<a>a</a><a>b</a>'],
  ['<img src="data:image/svg+xml,<svg onload=alert(1)>">', '<img>'],
  ['<p style="width: expression(alert(1)); color: red">a</p>', '<p style=" color: red">a</p>'],
  ['<p style="width: exp/**/ression(alert(1))">a</p>', '<p>a</p>'],
  ['<p style="background: url(javascript:alert(1))">a</p>', '<p>a</p>'],
  ['<p style="background: \\75rl(javascript:alert(1))">a</p>', '<p>a</p>'],
  ['<div style="position: fixed; top: 0">a</div>', '<div style=" top: 0">a</div>'],
  ['<p title="&quot; onclick=&quot;alert(1)">a</p>', '<p title="&quot; onclick=&quot;alert(1)">a</p>'],
  ['</body></html><!-- <b> --><b>a', '<b>a</b>'],
  ['<noscript><p title="</noscript><img src=x onerror=alert(1)>">a</noscript>', expect.not.stringMatching(/<img[^>]*onerror/)],
  ['<constructor>a</constructor>', 'a'],
])('goes: %j', (html, expected) => expect(cleanHtml(html)).toEqual(expected));

test.each([
  ['<style media="(max-width: 600px)">p > b { color: red }</style><p>a', '<style media="(max-width: 600px)">p > b { color: red }</style>'],
  ['<style>a {} <\\/style><img src=x onerror=alert(1)></style>', '<style media="all">a {} /style>img src=x onerror=alert(1)></style>'],
  ['<style>.a { min-height: 100vh; height: 9.5DVH; width: 50vw }</style>', '<style media="all">.a { min-height: 100px; height: 9.5px; width: 50vw }</style>'],
  ['<p style="color: red">style</p>', ''],
])('the rules of %j', (html, expected) => expect(stylesOf(html)).toEqual(expected));
