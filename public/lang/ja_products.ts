/*
 * Lists the Japanese names and descriptions of the products, each with the name of its icon.
 * `icon` is an identifier and stays untranslated, and the year 2027 is part of the text.
 */
import type * as ko from './ko_products.ts';

export const PRODUCTS = [
  { icon: 'scroll', name: '四柱推命の詳細鑑定', text: '命式の八文字から、気質、金運、仕事、ご縁を読み解きます。' },
  { icon: 'goat', name: '2027年 丁未の年の運勢', text: '一年の大きな流れと、月ごとの運勢、吉日をまとめました。' },
  { icon: 'two_hearts', name: '相性の詳細鑑定', text: 'ふたりの命式を重ねて、合うところと歩み寄るところを見ます。' },
  { icon: 'chart_increasing', name: '大運・10年の流れ', text: '10年ごとの運気から、攻めどきと守りどきを探ります。' },
  { icon: 'crescent_moon', name: '月間運勢ノート', text: 'その月の運勢と、覚えておきたい日を毎月お届けします。' },
] satisfies typeof ko.PRODUCTS;
