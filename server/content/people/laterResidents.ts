import { createResident, type ResidentEntry } from './createResident.ts';
import type { Resident } from './Resident.ts';

// Each entry: username, display name, bio, avatar, and the series that the resident collects.
const korean: readonly ResidentEntry[] = [
  ['kongddeok', '콩떡', '콩콩 뛰다가 떡이 됐어요', 2, [1, 5]],
  ['nuninbom', '눈인봄', '눈도 좋고 봄도 좋고', 51, [8, 7]],
  ['sosomari', '소소마리', '한 마리만 더 데려올게요', 12, [10, 2]],
  ['haeminssaem', '해민쌤', '방과 후에는 저도 뽑아요', 52, [12, 9]],
  ['jellybom', '젤리봄', '말랑하면 일단 모아요', 41, [15, 6]],
  ['bamtori', '밤토리', '밤에만 나타나는 다람쥐', 43, [2, 14]],
  ['minttang', '민트땅', '민트초코는 정의다', 18, [6, 4]],
  ['raonjae', '라온재', '즐거운 집, 토뭉이 서른 식구', 5, [9, 1]],
  ['gureumi', '구르미', '구름 위에서 낮잠 중', 21, [8, 12]],
  ['seolgi', '설기', '백설기 아니고 그냥 설기', 4, [5, 3]],
  ['chorongi', '초롱이', '반딧불이 찾는 사람', 48, [7, 8]],
  ['dalgona', '달고나장수', '별 모양은 제가 먹었어요', 17, [4, 6]],
  ['pengsu7', '펭돌이', '뒤뚱뒤뚱 거래하러 왔어요', 13, [3, 10]],
  ['hoyahoya', '호야', '호랑이인데 겁이 많아요', 11, [10, 13]],
  ['yulmucha', '율무차', '따뜻할 때 거래해요', 27, [14, 4]],
  ['norangi', '노랑이', '노란 토뭉이만 보면 심장이 콩닥', 1, [11, 1]],
  ['somsatang', '솜사탕', '비 오는 날은 쉽니다', 46, [11, 8]],
  ['tokkitoki', '토끼토끼', '당근은 사절, 하트는 환영', 25, [11, 9]],
  ['mongle', '몽글', '몽글몽글 마법 연습 중', 29, [13, 11]],
  ['byeolsatang', '별사탕', '별이 되고 싶은 사탕', 40, [13, 12]],
  ['bbangggu', '빵꾸똥꾸', '빵은 못 참지', 53, [6, 15]],
  ['dochi', '도치', '가시는 있지만 착해요', 14, [2, 7]],
  ['ulala', '울랄라', '신나면 노래해요', 47, [12, 15]],
  ['hodu', '호두', '단단해 보이지만 말랑해요', 8, [9, 5]],
];

const english: readonly ResidentEntry[] = [
  ['pickleboat', 'Pickle Boat', 'captain of a very small pickle', 18, [3, 14]],
  ['marshmallory', 'Mallory', 'soft on the outside, also soft on the inside', 4, [6, 8]],
  ['noodlenora', 'Nora', 'slurps at her own risk', 50, [5, 4]],
  ['otterlyeli', 'Eli', 'otterly normal person', 47, [2, 3]],
  ['biscuitbee', 'Biscuit', 'buzzes when happy', 19, [7, 6]],
  ['quietquokka', 'Quokka Jo', 'smiles at strangers', 43, [10, 9]],
  ['moonpiemax', 'Max', 'awake when the moon is', 48, [8, 12]],
  ['tinytheo', 'Theo', 'small but collects big', 8, [9, 1]],
  ['grandmabev', 'Grandma Bev', 'my grandson taught me this', 52, [11, 7]],
  ['waffleiris', 'Iris', 'one waffle a day, at least', 46, [6, 5]],
  ['frogprince9', 'Prince Ned', 'still waiting for that kiss', 26, [13, 7]],
  ['sockdrawer', 'Odd Sock', 'looking for my other half', 37, [15, 11]],
  ['pandapat', 'Pat', 'naps between trades', 31, [2, 10]],
  ['jammyjun', 'Jun', 'sticky fingers, honest heart', 17, [4, 6]],
  ['rocketrue', 'Rue', 'eight moons old and three quarters', 40, [12, 8]],
  ['llamadrama', 'Llama Drama', 'no drama. maybe a little', 12, [10, 13]],
  ['pebblepip', 'Pebble', 'keeps pebbles and promises', 13, [3, 15]],
  ['sundaysol', 'Sol', 'it is always sunday here', 33, [7, 4]],
  ['cocoacleo', 'Cleo', 'hot chocolate consultant', 53, [1, 6]],
  ['bongobart', 'Bart', 'drums on everything', 27, [12, 9]],
  ['velvetmoth', 'Velvet', 'goes where the light is', 29, [13, 8]],
  ['turnipted', 'Ted', 'proud owner of one turnip', 14, [14, 1]],
  ['giggleguy', 'Gus', 'laughs at his own jokes', 11, [15, 5]],
  ['heartsyhana', 'Hana', 'sends hearts, wants hearts', 35, [11, 10]],
];

/** Residents who were added later, to fill the trade lobby. */
export const laterResidents: readonly Resident[] = [
  ...korean.map((who, at) => createResident(201 + at, 'KR', who)),
  ...english.map((who, at) => createResident(301 + at, 'US', who)),
];
