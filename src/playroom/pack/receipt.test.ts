/*
 * Packs three tiny pages once and holds every test against that result: that sizes and digests
 * agree, that any altered letter shows, when a receipt is granted and where it is stored. The
 * tests share the pack and the document but work on changed copies, so their order does not
 * matter.
 */
import { expect, test } from 'vitest';
import { packRecord } from '../../../tools/pages/pack';
import { deviceFiles } from '../../platform/__mocks__/keyValueStore';
import { packDocument } from './packDocument';
import { savePlayroomPackReceipt, verifyBundledPlayroom } from './receipt';

/**
 * The script text holds tags and the sequence $&, which a string replacement would expand, so
 * packing has to carry page text over literally.
 */
const page = (name: string) => `<head><title>${name}</title><script type="module" crossorigin>const ${name}='<style><body>$&';</script><style rel="stylesheet" crossorigin>.${name}{}</style></head><body>\n<main>${name}</main></body>`;
const pages = { playroom: page('home'), journey: page('journey'), jungle: page('jungle') };
const { manifest, sha256 } = packRecord(pages);
const whole = packDocument(pages, manifest);
const { version, bytes, downloadBytes } = manifest;
const pack = { version, sha256, bytes, downloadBytes };

test('the pack names its own size, and its digests hold however it is configured', () => {
  // Length counts characters and equals the bytes just as long as the pack is plain ASCII.
  expect(whole).toHaveLength(bytes);
  // Configuration fills a placeholder, and what follows the start marker has to stay identical.
  const configured = whole.replace('/*PLAYROOM_CONFIG*/', 'window.PLAYROOM_CONFIG={"startWorld":"home"};');
  expect(configured).toContain(JSON.stringify(manifest));
  expect(configured.split('/*PACK_START*/')[1]).toBe(whole.split('/*PACK_START*/')[1]);
});

test('a letter that changes anywhere in its pages changes the pack', () => {
  for (const name of ['playroom', 'journey', 'jungle'] as const) {
    for (let at = 0; at < pages[name].length; at += 1) {
      // A tilde occurs nowhere in the pages, so each replacement is a real change. The manifest
      // stays the same, so the difference must come from the page text.
      const text = `${pages[name].slice(0, at)}~${pages[name].slice(at + 1)}`;
      expect(packDocument({ ...pages, [name]: text }, manifest), text).not.toBe(whole);
    }
  }
});

test('only a whole pack with room beside it gets a receipt', () => {
  const broken = 'The included play pack could not be verified. Update Tembari before marking it ready.';
  const full = 'There is very little storage left. Free some space before saving new discoveries.';
  // An unknown amount of free space, undefined or NaN, does not block the receipt; 65,536 is just
  // enough and one byte less is not. The altered document with 0 free shows that wholeness is
  // judged before storage.
  const cases: [document: string, change: Partial<typeof pack>, free: number | undefined, result: string | null][] = [
    [whole, {}, undefined, null],
    [whole, {}, NaN, null],
    [whole, {}, 65_536, null],
    [whole, {}, 65_535, full],
    [whole.replace('journey', 'Journey'), {}, undefined, broken],
    [whole.replace('journey', 'Journey'), {}, 0, broken],
    [whole, { downloadBytes: 1 }, undefined, broken],
    [whole, { version: 'dadova-ravidivis-discovery-v7' }, undefined, broken],
  ];
  for (const [document, change, free, result] of cases) {
    const verify = () => verifyBundledPlayroom(document, { ...pack, ...change }, free);
    if (result) expect(verify).toThrow(result);
    else expect(verify()).toMatchObject({ version, sha256, assetsReady: true, offlineAccountAccess: false });
  }
});

test('a receipt is kept with the child’s play, and only for a child', async () => {
  const receipt = verifyBundledPlayroom(whole, pack);
  await savePlayroomPackReceipt('asha', 'one', receipt);
  expect(JSON.parse(deviceFiles.get('tembari-playroom.db')!.get('tembari.playroom.v1:["asha","one"]:pack')!)).toEqual(receipt);
  // The async wrapper turns an error thrown straight away into a rejection, so either kind passes.
  await expect(async () => savePlayroomPackReceipt('asha', '', receipt)).rejects.toThrow('Choose a child profile first.');
});
