const httpUrl =
  /^(https?:\/\/)((([a-z\d]([a-z\d-]*[a-z\d]))\.)+[a-z]{2,}|((\d{1,3}\.){3}\d{1,3}))(:\d+)?(\/[-a-z\d%_.~+]*)*(\?[;&a-z\d%_.~+=-]*)?(#[-a-z\d_]*)?$/i;

/** Whether a typed text is a web address. There is nothing wrong with an empty one. */
export function isValidHttpUrl(text: string) {
  const address = text.trim();
  return address === '' || httpUrl.test(address);
}
