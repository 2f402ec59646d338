const scriptsOf = (page: Document) => Array.from(page.querySelectorAll('body > script[src]'), (script) => script.getAttribute('src')).join();

/**
 * For a script that can't be loaded: a new version may have been published, and the scripts of the old one are gone. The new page
 * then replaces this one. Drafts are kept.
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
