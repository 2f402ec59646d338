/** A script for the phones' web view: draws what is too wide smaller, and reports the height after each change. */
export const htmlLayout = (fits: boolean) => `
  (() => {
    const { body, documentElement: root } = document;
    const layOut = () => {
      body.style.width = body.style.transform = '';
      const width = body.scrollWidth;
      if (${fits} && width > root.clientWidth) {
        body.style.setProperty('width', width + 'px', 'important');
        body.style.transform = 'scale(' + root.clientWidth / width + ')';
      }
      window.ReactNativeWebView.postMessage(String(Math.ceil(body.getBoundingClientRect().height)));
    };
    new ResizeObserver(layOut).observe(body);
    window.addEventListener('resize', layOut);
  })();
  true;`;
