import { CryptoDigestAlgorithm, digest } from 'expo-crypto';

/** The MD5 digest, which upload services compare with what has arrived. It protects nothing. */
export const md5 = async (content: Uint8Array<ArrayBuffer>) =>
  new Uint8Array(await digest(CryptoDigestAlgorithm.MD5, content));
