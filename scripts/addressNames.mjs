/** English names that the open data set of sub-districts spells wrongly, by the Thai ones. */
const names = `
กะหรอ Karo
กันทรอม Kantharom
กาลิซา Kalisa
ก้ามปู Kam Pu
กุ่มหัก Kum Hak
กุดนกเปล้า Kut Nok Plao
กลางหมื่น Klang Muen
กอตอตือร๊ะ Koto Tuera
เกตรี Ketri
เกาะศรีบอยา Ko Si Boya
เขาดินพัฒนา Khao Din Phatthana
เขาพระบาท Khao Phrabat
เขื่อนอุบลรัตน์ Khuean Ubonrat
ขุนโขลน Khun Khlon
คลองกุ่ม Khlong Kum
คลองคูณ Khlong Khun
คลองเจ้าคุณสิงห์ Khlong Chao Khun Sing
คลองจั่น Khlong Chan
คลองชักพระ Khlong Chak Phra
คลองต้นไทร Khlong Ton Sai
คลองตันเหนือ Khlong Tan Nuea
คลองเตยเหนือ Khlong Toei Nuea
คลองถนน Khlong Thanon
คลองนครเนื่องเขต Khlong Nakhon Nueang Khet
คลองบางพราน Khlong Bang Phran
คลองมหานาค Khlong Maha Nak
คลองเรือ Khlong Ruea
คลองสองต้นนุ่น Khlong Song Ton Nun
คลองสามประเวศ Khlong Sam Prawet
คลองสิบ Khlong Sip
คลองสิบสอง Khlong Sip Song
ค้างพลู Khang Phlu
คำพราน Kham Phran
คีรีเขต Khiri Khet
คึมชาด Khuem Chat
คุยม่วง Khui Muang
คู้ฝั่งเหนือ Khu Fang Nuea
คู้ยายหมี Khu Yai Mi
ไคสี Khai Si
ฆ้องชัยพัฒนา Khong Chai Phatthana
ฆอเลาะ Kholo
โฆษิต Khosit
จริม Charim
จอมพล Chom Phon
จักรวรรดิ์ Chakkrawat
จันทรเกษม Chan Kasem
เจริญธรรม Charoen Tham
ฉิมพลี Chimphli
ชนะสงคราม Chana Songkhram
ชอนสมบูรณ์ Chon Sombun
ช่องนนทรี Chong Nonsi
ชะอม Cha-om
ชัยมงคล Chai Mongkhon
ชำผักแพว Cham Phak Phaeo
ดอนคา Don Kha
ดาวเรือง Dao Rueang
ด่านแม่คำมัน Dan Mae Kham Man
ตระเปียงเตีย Tra Piang Tia
ตลาดกระทุ่มแบน Talat Krathum Baen
ตลาดน้อย Talat Noi
ตลาดบางเขน Talat Bang Khen
ตลาดพลู Talat Phlu
ตลาดยอด Talat Yot
ตะเคียนทอง Takhian Thong
ตะเคียนราม Takhian Ram
ตะลุง Talung
ตันหยงดาลอ Tanyong Dalo
โต๊ะเด็ง To Deng
ถนนนครไชยศรี Thanon Nakhon Chai Si
ถนนพญาไท Thanon Phaya Thai
ถนนเพชรบุรี Thanon Phetchaburi
ทรายกองดิน Sai Kong Din
ทรายกองดินใต้ Sai Kong Din Tai
ทับกวาง Thap Kwang
ท่าชะมวง Tha Chamuang
ท่ามะปราง Tha Maprang
ทุ่งงาม Thung Ngam
ทุ่งชมพู Thung Chomphu
ทุ่งเบญจา Thung Bencha
ทุ่งพญาไท Thung Phaya Thai
ทุ่งมหาเมฆ Thung Maha Mek
ทุ่งสองห้อง Thung Song Hong
ธารเกษม Than Kasem
นครชัยศรี Nakhon Chai Si
นวมินทร์ Nawamin
นวลจันทร์ Nuan Chan
นาโฉง Na Chong
นาพละ Na Phala
นาแส่ง Na Saeng
นางตะเคียน Nang Takhian
น้ำจืด Nam Chuet
นิคมทุ่งโพธิ์ทะเล Nikhom Thung Pho Thale
นิคมสร้างตนเอง Nikhom Sang Ton Eng
โนนประดู่ Non Pradu
โนนเพ็ก Non Phek
บริบูรณ์ Boribun
บวรนิเวศ Bowon Niwet
บ่อเวฬุ Bo Welu
บัวลอย Bua Loi
บางขุนนนท์ Bang Khun Non
บางขุนพรหม Bang Khun Phrom
บางขุนศรี Bang Khun Si
บางแคเหนือ Bang Khae Nuea
บางโคล่ Bang Khlo
บางโขมด Bang Khamot
บางค้อ Bang Kho
บางตะเคียน Bang Takhian
บางนาใต้ Bang Na Tai
บางนาเหนือ Bang Na Nuea
บางบำหรุ Bang Bamru
บางปะกอก Bang Pakok
บางโพงพาง Bang Phongphang
บางแวก Bang Waek
บางหว้า Bang Wa
บ้านกลับ Ban Klap
บ้านครัว Ban Khrua
บ้านแค Ban Khae
บ้านจีต Ban Chit
บ้านช่างหล่อ Ban Chang Lo
บ้านบาตร Ban Bat
บ้านใหม่ไชยมงคล Ban Mai Chai Mongkhon
บ้านระกาศ Ban Rakat
บ้านราษฎร์ Ban Rat
บึงเกลือ Bueng Kluea
บุคคโล Bukkhalo
ปรังเผล Prang Phle
ปากข้าวสาร Pak Khao San
ปากคลองภาษีเจริญ Pak Khlong Phasi Charoen
ปากเพรียว Pak Phriao
ป้อมปราบ Pom Prap
ป่าไผ่ Pa Phai
ป่าไหน่ Pa Nai
ปิล๊อก Pilok
ผึ้งรวง Phueng Ruang
ไผ่จำศีล Phai Cham Sin
พรหมนิมิต Phrom Nimit
พรหมมาสตร์ Phrommat
พระโขนงเหนือ Phra Khanong Nuea
พระบรมมหาราชวัง Phra Borom Maha Ratchawang
พระยาทด Phraya Thot
พัฒนาการ Phatthanakan
พิกุลทอง Phikun Thong
พุกร่าง Phu Krang
เพี้ยราม Phia Ram
โพรงจระเข้ Phrong Chorakhe
ภูผาม่าน Phu Pha Man
มหาพฤฒาราม Maha Phruettharam
มหาวิทยาลัยขอนแก่น Mahawitthayalai Khon Kaen
ม่วงกลวง Muang Kluang
ม่วงลาย Muang Lai
มะเกลือเก่า Makluea Kao
มะเกลือใหม่ Makluea Mai
มักกะสัน Makkasan
เมืองปราสาท Mueang Prasat
แม่คะ Mae Kha
โมคลาน Mokkhalan
ไม้เค็ด Mai Khet
รามอินทรา Ram Inthra
ลาดทิพรส Lat Thippharot
ลำต้อยติ่ง Lam Toiting
ลำปลาทิว Lam Pla Thio
ลำผักชี Lam Phak Chi
ลำพญากลาง Lam Phaya Klang
ลุโบะยิไร Lubo Yirai
ลุมพินี Lumphini
ลุมพุก Lumphuk
โละจูด Lo Chut
วชิรพยาบาล Wachira Phayaban
วังทรายคำ Wang Sai Kham
วังบูรพาภิรมย์ Wang Burapha Phirom
วัดกัลยาณ์ Wat Kanlaya
วัดท่าพระ Wat Tha Phra
วัดเทพศิรินทร์ Wat Thep Sirin
วัดพระยาไกร Wat Phraya Krai
วัดราชบพิธ Wat Ratchabophit
วัดสามพระยา Wat Sam Phraya
วัดโสมนัส Wat Sommanat
วัดอรุณ Wat Arun
ศรีโนนงาม Si Non Ngam
ศรีสุขสำราญ Si Suk Samran
ศรีษะเกษ Sisa Ket
ศรีษะทอง Sisa Thong
ศาลเจ้าพ่อเสือ San Chao Pho Suea
ศาลาธรรมสพน์ Sala Thammasop
ศาลารีไทย Sala Ri Thai
ศิริราช Siri Rat
ศีรษะกระบือ Sisa Krabue
ศีรษะจรเข้น้อย Sisa Chorakhe Noi
ศีรษะจรเข้ใหญ่ Sisa Chorakhe Yai
สนามบิน Sanam Bin
สบป้าด Sop Pat
สมเด็จเจ้าพระยา Somdet Chao Phraya
สร่างโศก Sang Sok
สร้างถ่อน้อย Sang Tho Noi
สระจรเข้ Sa Chorakhe
สระพังทอง Sa Phang Thong
สระว่านพระยา Sa Wan Phraya
สวนจิตรลดา Suan Chitlada
สวนดอกไม้ Suan Dok Mai
สะแกซำ Sakae Sam
สะพลี Saphli
สะพานสอง Saphan Song
สามวาตะวันตก Sam Wa Tawan Tok
สามวาตะวันออก Sam Wa Tawan Ok
สามเสนนอก Sam Sen Nok
สามเสนใน Sam Sen Nai
สำนักตะคร้อ Samnak Takhro
สำเภาลูน Samphao Lun
สำโรงปราสาท Samrong Prasat
สำเหร่ Samre
สีลม Si Lom
สี่พระยา Si Phraya
สี่แยกมหานาค Si Yaek Maha Nak
สุริยวงศ์ Suriyawong
เสนานิคม Sena Nikhom
เสาชิงช้า Sao Chingcha
แสนแสบ Saen Saep
หน้าพระลาน Na Phra Lan
หนองกะทิง Nong Kathing
หนองกุงเซิน Nong Kung Soen
หนองกุงธนสาร Nong Kung Thanasan
หนองค้างพลู Nong Khang Phlu
หนองชุมพล Nong Chumphon
หนองชุมพลเหนือ Nong Chumphon Nuea
หนองตะเคียนบอน Nong Takhian Bon
หนองราชวัตร Nong Ratchawat
หนองสาหร่าย Nong Sarai
หนองสีดา Nong Sida
หรเทพ Hora Thep
ใหม่นาเพียง Mai Na Phiang
หลักเขต Lak Khet
ห้วยฝ้ายพัฒนา Huai Fai Phatthana
หัวปลวก Hua Pluak
หางน้ำสาคร Hang Nam Sakhon
หินซ้อน Hin Son
หิรัญรูจี Hiran Ruchi
หูช้าง Hu Chang
เหล่าหมี Lao Mi
แหลมกลัด Laem Klat
อนุสาวรีย์ Anusawari
อรุณอัมรินทร์ Arun Ammarin
อ่อนนุช On Nut
อีสานเขต Isan Khet
อุทัยเก่า Uthai Kao`;

export const rightNames = new Map(
  names
    .trim()
    .split('\n')
    .map((line) => [line.slice(0, line.indexOf(' ')), line.slice(line.indexOf(' ') + 1)]),
);

/**
 * Thai names that the customer service writes otherwise, a line each: "its name = the usual one". A district stands behind its
 * province, as `addresses.mjs` tells it. An entry that is no place at all has nothing after the sign.
 */
const spellings = `
`;

export const usualNames = new Map(
  spellings
    .trim()
    .split('\n')
    .map((line) => line.split('=').map((name) => name.trim())),
);
