// Of the library, only what keys need: all of it is more than twice as large.
import forge from 'node-forge/lib/forge';
import 'node-forge/lib/rsa';

export const { asn1, pki, util } = forge;
