// Which https links open the phone's app. Whatever else lies at the edition's address, files among it, is for the browser.
const places = ['posts-details', 'calendar', 'requests', 'mentoring/requests', 'dialogs', 'change-password', 'documents', 'profile-details'];

/** The native settings for the address of the web app. Only https can be verified by the phones. */
function appLinks(address = '') {
  if (!address.startsWith('https://')) return {};
  const { hostname: host, pathname } = new URL(address.replace(/\/?$/, '/'));
  const at = { scheme: 'https', host };
  return {
    associatedDomains: [`applinks:${host}`],
    intentFilters: [{
      action: 'VIEW',
      autoVerify: true,
      category: ['BROWSABLE', 'DEFAULT'],
      data: [{ ...at, path: pathname }, ...places.map((place) => ({ ...at, pathPrefix: pathname + place }))],
    }],
  };
}

module.exports = { appLinks, places };
