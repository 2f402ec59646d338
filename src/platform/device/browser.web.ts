export const openInBrowser = async (address: string) => {
  window.open(address, '_blank', 'noopener,noreferrer');
};
