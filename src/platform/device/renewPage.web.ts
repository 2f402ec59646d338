const scriptsOf = (page: Document) => Array.from(page.querySelectorAll('body > script[src]'), (script) => script.getAttribute('src')).join();

/**
 * For when a script can't be loaded: once a new version is published, those of the last one are gone, and only the new page has any
 * to load. It opens in place of this one; what is being written is kept.
 */
export async function renewPage() {
  try {
    // Asked for like a reload, so that a cache on the way gives both the same page.
    const answer = await fetch(location.href, { cache: 'no-cache', signal: AbortSignal.timeout(10_000) });
    const published = scriptsOf(new DOMParser().parseFromString(await answer.text(), 'text/html'));
    if (answer.ok && published && published !== scriptsOf(document)) location.reload();
  } catch {
    // Without a network, nobody knows of a new version.
  }
}
