/**
 * Made by scripts/addresses.mjs. Each province, under it its districts, under those their sub-districts:
 * code, or post code|English|ไทย.
 * Codes of the demo
 */
export const thaiPlaces = `
81|Krabi|กระบี่
 8104|Khlong Thom|คลองท่อม
  81120|Khlong Thom Nuea|คลองท่อมเหนือ
  81120|Khlong Thom Tai|คลองท่อมใต้
  81170|Khlong Phon|คลองพน
  81170|Sai Khao|ทรายขาว
  81120|Phru Din Na|พรุดินนา
  81120|Huai Nam Khao|ห้วยน้ำขาว
  81120|Phela|เพหลา
 8106|Plai Phraya|ปลายพระยา
  81160|Khiri Wong|คีรีวง
  81160|Plai Phraya|ปลายพระยา
  81160|Khao To|เขาต่อ
  81160|Khao Khen|เขาเขน
 8107|Lam Thap|ลำทับ
  81190|Din Udom|ดินอุดม
  81190|Din Daeng|ดินแดง
  81190|Thung Sai Thong|ทุ่งไทรทอง
  81190|Lam Thap|ลำทับ
 8105|Ao Luek|อ่าวลึก
  81110|Khlong Ya|คลองยา
  81110|Khlong Hin|คลองหิน
  81110|Na Nuea|นาเหนือ
  81110|Ban Klang|บ้านกลาง
  81110|Ao Luek Noi|อ่าวลึกน้อย
  81110|Ao Luek Nuea|อ่าวลึกเหนือ
  81110|Ao Luek Tai|อ่าวลึกใต้
  81110|Khao Yai|เขาใหญ่
  81110|Laem Sak|แหลมสัก
 8103|Ko Lanta|เกาะลันตา
  81120|Khlong Yang|คลองยาง
  81150|Sala Dan|ศาลาด่าน
  81120|Ko Klang|เกาะกลาง
  81150|Ko Lanta Noi|เกาะลันตาน้อย
  81150|Ko Lanta Yai|เกาะลันตาใหญ่
 8102|Khao Phanom|เขาพนม
  81140|Phru Tiao|พรุเตียว
  80240|Sin Pun|สินปุน
  81140|Na Khao|หน้าเขา
  81140|Khao Din|เขาดิน
  81140|Khao Phanom|เขาพนม
  80240|Khok Han|โคกหาร
 8101|Mueang Krabi|เมืองกระบี่
  81000|Krabi Noi|กระบี่น้อย
  81000|Krabi Yai|กระบี่ใหญ่
  81000|Khlong Prasong|คลองประสงค์
  81000|Thap Prik|ทับปริก
  81000|Pak Nam|ปากน้ำ
  81180|Nong Thale|หนองทะเล
  81000|Ao Nang|อ่าวนาง
  81000|Khao Khram|เขาคราม
  81000|Khao Thong|เขาทอง
  81000|Sai Thai|ไสไทย
 8108|Nuea Khlong|เหนือคลอง
  81130|Khlong Khanan|คลองขนาน
  81130|Khlong Khamao|คลองเขม้า
  81130|Taling Chan|ตลิ่งชัน
  81130|Pakasai|ปกาสัย
  81130|Huai Yung|ห้วยยูง
  81130|Ko Si Boya|เกาะศรีบอยา
  81130|Nuea Khlong|เหนือคลอง
  81130|Khok Yang|โคกยาง
10|Bangkok|กรุงเทพมหานคร
 1018|Khlong San|คลองสาน
  10600|Khlong Ton Sai|คลองต้นไทร
  10600|Khlong San|คลองสาน
  10600|Bang Lam Phu Lang|บางลำภูล่าง
  10600|Somdet Chao Phraya|สมเด็จเจ้าพระยา
 1046|Khlong Sam Wa|คลองสามวา
  10510|Sai Kong Din|ทรายกองดิน
  10510|Sai Kong Din Tai|ทรายกองดินใต้
  10510|Bang Chan|บางชัน
  10510|Sam Wa Tawan Tok|สามวาตะวันตก
  10510|Sam Wa Tawan Ok|สามวาตะวันออก
 1033|Khlong Toei|คลองเตย
  10110|Khlong Tan|คลองตัน
  10110|Khlong Toei|คลองเตย
  10110|Phra Khanong|พระโขนง
  10260|Phra Khanong|พระโขนง
 1043|Khan Na Yao|คันนายาว
  10230|Khan Na Yao|คันนายาว
  10230|Ram Inthra|รามอินทรา
 1030|Chatuchak|จตุจักร
  10900|Chatuchak|จตุจักร
  10900|Chom Phon|จอมพล
  10900|Chan Kasem|จันทรเกษม
  10900|Lat Yao|ลาดยาว
  10900|Sena Nikhom|เสนานิคม
 1035|Chom Thong|จอมทอง
  10150|Chom Thong|จอมทอง
  10150|Bang Khun Thian|บางขุนเทียน
  10150|Bang Kho|บางค้อ
  10150|Bang Mot|บางมด
 1036|Don Mueang|ดอนเมือง
  10210|Don Mueang|ดอนเมือง
  10210|Sanam Bin|สนามบิน
  10210|Si Kan|สีกัน
 1026|Din Daeng|ดินแดง
  10400|Din Daeng|ดินแดง
 1002|Dusit|ดุสิต
  10300|Dusit|ดุสิต
  10300|Thanon Nakhon Chai Si|ถนนนครไชยศรี
  10300|Wachira Phayaban|วชิรพยาบาล
  10300|Suan Chitlada|สวนจิตรลดา
  10303|Suan Chitlada|สวนจิตรลดา
  10300|Si Yaek Maha Nak|สี่แยกมหานาค
 1019|Taling Chan|ตลิ่งชัน
  10170|Khlong Chak Phra|คลองชักพระ
  10170|Chimphli|ฉิมพลี
  10170|Taling Chan|ตลิ่งชัน
  10170|Bang Phrom|บางพรม
  10170|Bang Ramat|บางระมาด
  10170|Bang Chueak Nang|บางเชือกหนัง
 1048|Thawi Watthana|ทวีวัฒนา
  10170|Thawi Watthana|ทวีวัฒนา
  10170|Sala Thammasop|ศาลาธรรมสพน์
 1049|Thung Khru|ทุ่งครุ
  10140|Thung Khru|ทุ่งครุ
  10140|Bang Mot|บางมด
 1015|Thon Buri|ธนบุรี
  10600|Dao Khanong|ดาวคะนอง
  10600|Talat Phlu|ตลาดพลู
  10600|Bang Yi Ruea|บางยี่เรือ
  10600|Bukkhalo|บุคคโล
  10600|Wat Kanlaya|วัดกัลยาณ์
  10600|Samre|สำเหร่
  10600|Hiran Ruchi|หิรัญรูจี
 1020|Bangkok Noi|บางกอกน้อย
  10700|Bang Khun Non|บางขุนนนท์
  10700|Bang Khun Si|บางขุนศรี
  10700|Ban Chang Lo|บ้านช่างหล่อ
  10700|Siri Rat|ศิริราช
  10700|Arun Ammarin|อรุณอัมรินทร์
 1016|Bangkok Yai|บางกอกใหญ่
  10600|Wat Tha Phra|วัดท่าพระ
  10600|Wat Arun|วัดอรุณ
 1006|Bang Kapi|บางกะปิ
  10240|Khlong Chan|คลองจั่น
  10240|Hua Mak|หัวหมาก
  10250|Hua Mak|หัวหมาก
 1021|Bang Khun Thian|บางขุนเทียน
  10150|Tha Kham|ท่าข้าม
  10150|Saem Dam|แสมดำ
 1031|Bang Kho Laem|บางคอแหลม
  10120|Bang Kho Laem|บางคอแหลม
  10120|Bang Khlo|บางโคล่
  10120|Wat Phraya Krai|วัดพระยาไกร
 1029|Bang Sue|บางซื่อ
  10800|Bang Sue|บางซื่อ
  10800|Wong Sang|วงศ์สว่าง
 1047|Bang Na|บางนา
  10260|Bang Na Nuea|บางนาเหนือ
  10260|Bang Na Tai|บางนาใต้
 1050|Bang Bon|บางบอน
  10150|Bang Bon|บางบอน
  10150|Khlong Bang Phran|คลองบางพราน
 1025|Bang Phlat|บางพลัด
  10700|Bang Bamru|บางบำหรุ
  10700|Bang Phlat|บางพลัด
  10700|Bang Yi Khan|บางยี่ขัน
  10700|Bang O|บางอ้อ
 1004|Bang Rak|บางรัก
  10500|Bang Rak|บางรัก
  10500|Maha Phruettharam|มหาพฤฒาราม
  10500|Si Lom|สีลม
  10500|Si Phraya|สี่พระยา
  10500|Suriyawong|สุริยวงศ์
 1005|Bang Khen|บางเขน
  10220|Tha Raeng|ท่าแร้ง
  10230|Tha Raeng|ท่าแร้ง
  10220|Anusawari|อนุสาวรีย์
 1040|Bang Khae|บางแค
  10160|Bang Khae|บางแค
  10160|Bang Khae Nuea|บางแคเหนือ
  10160|Bang Phai|บางไผ่
  10160|Lak Song|หลักสอง
 1027|Bueng Kum|บึงกุ่ม
  10230|Khlong Kum|คลองกุ่ม
  10240|Khlong Kum|คลองกุ่ม
  10230|Nawamin|นวมินทร์
  10230|Nuan Chan|นวลจันทร์
 1007|Pathum Wan|ปทุมวัน
  10330|Pathum Wan|ปทุมวัน
  10330|Rong Mueang|รองเมือง
  10330|Lumphini|ลุมพินี
  10330|Wang Mai|วังใหม่
  10110|Wang Mai|วังใหม่
  10120|Wang Mai|วังใหม่
  10400|Wang Mai|วังใหม่
  10500|Wang Mai|วังใหม่
 1032|Prawet|ประเวศ
  10250|Dok Mai|ดอกไม้
  10250|Prawet|ประเวศ
  10250|Nong Bon|หนองบอน
 1008|Pom Prap Sattru Phai|ป้อมปราบศัตรูพ่าย
  10100|Khlong Maha Nak|คลองมหานาค
  10100|Ban Bat|บ้านบาตร
  10100|Pom Prap|ป้อมปราบ
  10100|Wat Thep Sirin|วัดเทพศิรินทร์
  10100|Wat Sommanat|วัดโสมนัส
 1014|Phaya Thai|พญาไท
  10400|Sam Sen Nai|สามเสนใน
 1001|Phra Nakhon|พระนคร
  10200|Chana Songkhram|ชนะสงคราม
  10200|Talat Yot|ตลาดยอด
  10200|Bowon Niwet|บวรนิเวศ
  10200|Bang Khun Phrom|บางขุนพรหม
  10200|Ban Phan Thom|บ้านพานถม
  10200|Phra Borom Maha Ratchawang|พระบรมมหาราชวัง
  10200|Wang Burapha Phirom|วังบูรพาภิรมย์
  10200|Wat Ratchabophit|วัดราชบพิธ
  10200|Wat Sam Phraya|วัดสามพระยา
  10200|San Chao Pho Suea|ศาลเจ้าพ่อเสือ
  10200|Samran Rat|สำราญราษฎร์
  10200|Sao Chingcha|เสาชิงช้า
 1009|Phra Khanong|พระโขนง
  10260|Bang Chak|บางจาก
 1022|Phasi Charoen|ภาษีเจริญ
  10160|Khlong Khwang|คลองขวาง
  10160|Khuha Sawan|คูหาสวรรค์
  10160|Bang Chak|บางจาก
  10160|Bang Duan|บางด้วน
  10160|Bang Wa|บางหว้า
  10160|Bang Waek|บางแวก
  10160|Pak Khlong Phasi Charoen|ปากคลองภาษีเจริญ
 1010|Min Buri|มีนบุรี
  10510|Min Buri|มีนบุรี
  10510|Saen Saep|แสนแสบ
 1012|Yan Nawa|ยานนาวา
  10120|Chong Nonsi|ช่องนนทรี
  10120|Bang Phongphang|บางโพงพาง
 1037|Ratchathewi|ราชเทวี
  10400|Thanon Phaya Thai|ถนนพญาไท
  10400|Thanon Phetchaburi|ถนนเพชรบุรี
  10400|Thung Phaya Thai|ทุ่งพญาไท
  10400|Makkasan|มักกะสัน
 1024|Rat Burana|ราษฎร์บูรณะ
  10140|Bang Pakok|บางปะกอก
  10140|Rat Burana|ราษฎร์บูรณะ
 1011|Lat Krabang|ลาดกระบัง
  10520|Khum Thong|ขุมทอง
  10520|Khlong Song Ton Nun|คลองสองต้นนุ่น
  10520|Khlong Sam Prawet|คลองสามประเวศ
  10520|Thap Yao|ทับยาว
  10520|Lat Krabang|ลาดกระบัง
  10520|Lam Pla Thio|ลำปลาทิว
 1038|Lat Phrao|ลาดพร้าว
  10230|Chon Khe Bua|จรเข้บัว
  10230|Lat Phrao|ลาดพร้าว
 1045|Wang Thonglang|วังทองหลาง
  10310|Khlong Chao Khun Sing|คลองเจ้าคุณสิงห์
  10310|Phlapphla|พลับพลา
  10310|Wang Thonglang|วังทองหลาง
  10310|Saphan Song|สะพานสอง
 1039|Watthana|วัฒนา
  10110|Khlong Tan Nuea|คลองตันเหนือ
  10110|Khlong Toei Nuea|คลองเตยเหนือ
  10110|Phra Khanong Nuea|พระโขนงเหนือ
  10260|Phra Khanong Nuea|พระโขนงเหนือ
 1034|Suan Luang|สวนหลวง
  10250|Suan Luang|สวนหลวง
  10250|On Nut|อ่อนนุช
  10250|Phatthanakan|พัฒนาการ
 1044|Saphan Sung|สะพานสูง
  10240|Saphan Sung|สะพานสูง
  10250|Saphan Sung|สะพานสูง
  10240|Rat Phatthana|ราษฎร์พัฒนา
  10250|Thap Chang|ทับช้าง
 1013|Samphanthawong|สัมพันธวงศ์
  10100|Chakkrawat|จักรวรรดิ์
  10100|Talat Noi|ตลาดน้อย
  10100|Samphanthawong|สัมพันธวงศ์
 1028|Sathon|สาทร
  10120|Thung Maha Mek|ทุ่งมหาเมฆ
  10120|Thung Wat Don|ทุ่งวัดดอน
  10120|Yan Nawa|ยานนาวา
 1042|Sai Mai|สายไหม
  10220|Khlong Thanon|คลองถนน
  10220|Sai Mai|สายไหม
  10220|O Ngoen|ออเงิน
 1003|Nong Chok|หนองจอก
  10530|Krathum Rai|กระทุ่มราย
  10530|Khlong Sip|คลองสิบ
  10530|Khlong Sip Song|คลองสิบสอง
  10530|Khu Fang Nuea|คู้ฝั่งเหนือ
  10530|Lam Toiting|ลำต้อยติ่ง
  10530|Lam Phak Chi|ลำผักชี
  10530|Nong Chok|หนองจอก
  10530|Khok Faet|โคกแฝด
 1023|Nong Khaem|หนองแขม
  10160|Nong Khang Phlu|หนองค้างพลู
  10160|Nong Khaem|หนองแขม
 1041|Lak Si|หลักสี่
  10210|Talat Bang Khen|ตลาดบางเขน
  10210|Thung Song Hong|ทุ่งสองห้อง
 1017|Huai Khwang|ห้วยขวาง
  10310|Bang Kapi|บางกะปิ
  10310|Sam Sen Nok|สามเสนนอก
  10310|Huai Khwang|ห้วยขวาง
71|Kanchanaburi|กาญจนบุรี
 7111|Dan Makham Tia|ด่านมะขามเตี้ย
  71260|Klondo|กลอนโด
  71260|Chon Khe Phueak|จรเข้เผือก
  71260|Dan Makham Tia|ด่านมะขามเตี้ย
  71260|Nong Phai|หนองไผ่
 7107|Thong Pha Phumi|ทองผาภูมิ
  71180|Cha Lae|ชะแล
  71180|Tha Khnun|ท่าขนุน
  71180|Pilok|ปิล๊อก
  71180|Lin Thin|ลิ่นถิ่น
  71180|Skn Nikm|สหกรณ์นิคม
  71180|Hin Dat|หินดาด
  71180|Huai Khoeing|ห้วยเขย่ง
 7105|Tha Maka|ท่ามะกา
  71120|Don Khamin|ดอนขมิ้น
  71130|Don Cha-em|ดอนชะเอม
  71130|Takhram En|ตะคร้ำเอน
  71120|Tha Maka|ท่ามะกา
  71130|Tha Ruea|ท่าเรือ
  71120|Tha Sao|ท่าเสา
  71120|Tha Mai|ท่าไม้
  71120|Phong Tuek|พงตึก
  71130|Phra Thaen|พระแท่น
  71120|Yang Muang|ยางม่วง
  70190|Sanam Yae|สนามแย้
  71130|Nong Lan|หนองลาน
  71120|Wai Niao|หวายเหนียว
  71130|Ulok Si Muen|อุโลกสี่หมื่น
  71120|Khao Samsip Hap|เขาสามสิบหาบ
  71130|Saen To|แสนตอ
  71120|Khok Tabong|โคกตะบอง
 7106|Tha Muang|ท่าม่วง
  71110|Thung Thong|ทุ่งทอง
  71130|Tha Takro|ท่าตะคร้อ
  71110|Tha Muang|ท่าม่วง
  71000|Tha Lo|ท่าล้อ
  71110|Ban Mai|บ้านใหม่
  71110|Phang Tru|พังตรุ
  71110|Muang Chum|ม่วงชุม
  71110|Rang Sali|รางสาลี่
  71110|Wang Khanai|วังขนาย
  71110|Wang Sala|วังศาลา
  71110|Nong Khao|หนองขาว
  71110|Nong Tak Ya|หนองตากยา
  71110|Khao Noi|เขาน้อย
 7103|Bo Phloi|บ่อพลอย
  71160|Chong Dan|ช่องด่าน
  71160|Bo Phloi|บ่อพลอย
  71220|Nong Krang|หนองกร่าง
  71160|Nong Kum|หนองกุ่ม
  71220|Nong Ri|หนองรี
  71160|Lum Rang|หลุมรัง
 7109|Phanom Thuan|พนมทวน
  71140|Don Ta Phet|ดอนตาเพชร
  71140|Don Chedi|ดอนเจดีย์
  71140|Thung Samo|ทุ่งสมอ
  71140|Phanom Thuan|พนมทวน
  71140|Phang Tru|พังตรุ
  71170|Rang Wai|รางหวาย
  71140|Nong Sarai|หนองสาหร่าย
  71140|Nong Rong|หนองโรง
 7104|Si Sawat|ศรีสวัสดิ์
  71250|Dan Mae Chalaep|ด่านแม่แฉลบ
  71250|Tha Kradan|ท่ากระดาน
  71250|Na Suan|นาสวน
  71250|Nong Pet|หนองเป็ด
  71220|Khao Chot|เขาโจด
  71250|Mae Krabung|แม่กระบุง
 7108|Sangkhla Buri|สังขละบุรี
  71240|Prang Phle|ปรังเผล
  71240|Nong Lu|หนองลู
  71240|Laiwo|ไล่โว่
 7112|Nong Prue|หนองปรือ
  71220|Somdet Charoen|สมเด็จเจริญ
  71220|Nong Prue|หนองปรือ
  71220|Nong Pla Lai|หนองปลาไหล
 7113|Huai Krachao|ห้วยกระเจา
  71170|Don Salaep|ดอนแสลบ
  71170|Wang Phai|วังไผ่
  71170|Sa Long Ruea|สระลงเรือ
  71170|Huai Krachao|ห้วยกระเจา
 7101|Mueang Kanchanaburi|เมืองกาญจนบุรี
  71190|Chong Sadao|ช่องสะเดา
  71000|Tha Makham|ท่ามะขาม
  71000|Ban Kao|บ้านเก่า
  71000|Ban Nuea|บ้านเหนือ
  71000|Ban Tai|บ้านใต้
  71000|Pak Phraek|ปากแพรก
  71190|Lat Ya|ลาดหญ้า
  71190|Wang Dong|วังด้ง
  71000|Wang Yen|วังเย็น
  71190|Nong Bua|หนองบัว
  71000|Nong Ya|หนองหญ้า
  71000|Ko Samrong|เกาะสำโรง
  71000|Kaeng Sian|แก่งเสี้ยน
 7110|Lao Khwan|เลาขวัญ
  71210|Thung Krabam|ทุ่งกระบ่ำ
  71210|Nong Nok Kaeo|หนองนกแก้ว
  71210|Nong Pradu|หนองประดู่
  71210|Nong Pling|หนองปลิง
  71210|Nong Fai|หนองฝ้าย
  71210|Nong Sano|หนองโสน
  71210|Lao Khwan|เลาขวัญ
 7102|Sai Yok|ไทรโยค
  71150|Tha Sao|ท่าเสา
  71150|Bongti|บ้องตี้
  71150|Lum Sum|ลุ่มสุ่ม
  71150|Wang Krachae|วังกระแจะ
  71150|Si Mongkhon|ศรีมงคล
  71150|Sing|สิงห์
  71150|Sai Yok|ไทรโยค
46|Kalasin|กาฬสินธุ์
 4603|Kamalasai|กมลาไสย
  46130|Kamalasai|กมลาไสย
  46130|Dong Ling|ดงลิง
  46130|Thanya|ธัญญา
  46130|Nong Paen|หนองแปน
  46130|Lak Mueang|หลักเมือง
  46130|Chao Tha|เจ้าท่า
  46130|Khok Sombun|โคกสมบูรณ์
  46130|Phon Ngam|โพนงาม
 4605|Kuchinarai|กุฉินารายณ์
  46110|Kut Khao|กุดค้าว
  46110|Kut Wa|กุดหว้า
  46110|Chum Chang|จุมจัง
  46110|Na Kham|นาขาม
  46110|Na Ko|นาโก
  46110|Bua Khao|บัวขาว
  46110|Som Sa-at|สมสะอาด
  46110|Sam Kha|สามขา
  46110|Nong Hang|หนองห้าง
  46110|Lao Yai|เหล่าใหญ่
  46110|Lao Hai Ngam|เหล่าไฮงาม
  46110|Chaen Laen|แจนแลน
 4610|Kham Muang|คำม่วง
  46180|Din Chi|ดินจี่
  46180|Thung Khlong|ทุ่งคลอง
  46180|Na Than|นาทัน
  46180|Na Bon|นาบอน
  46180|Noen Yang|เนินยาง
  46180|Phon|โพน
 4618|Khong Chai|ฆ้องชัย
  46130|Khong Chai Phatthana|ฆ้องชัยพัฒนา
  46130|Lam Chi|ลำชี
  46130|Lao Klang|เหล่ากลาง
  46130|Khok Sa-at|โคกสะอาด
  46130|Non Sila Loeng|โนนศิลาเลิง
 4617|Don Chan|ดอนจาน
  46000|Dong Phayung|ดงพยุง
  46000|Don Chan|ดอนจาน
  46000|Na Champa|นาจำปา
  46000|Muang Na|ม่วงนา
  46000|Sa-at Chai Si|สะอาดไชยศรี
 4611|Tha Khantho|ท่าคันโท
  46190|Kung Kao|กุงเก่า
  46190|Kut Chik|กุดจิก
  46190|Dong Sombun|ดงสมบูรณ์
  46190|Tha Khantho|ท่าคันโท
  46190|Na Tan|นาตาล
  46190|Yang Um|ยางอู้ม
 4616|Na Khu|นาคู
  46160|Na Khu|นาคู
  46160|Bo Kaeo|บ่อแก้ว
  46160|Phu Laen Chang|ภูแล่นช้าง
  46160|Sai Na Wang|สายนาวัง
  46160|Non Na Chan|โนนนาจาน
 4602|Na Mon|นามน
  46230|Na Mon|นามน
  46230|Yot Kaeng|ยอดแกง
  46230|Song Plueai|สงเปลือย
  46230|Nong Bua|หนองบัว
  46230|Lak Liam|หลักเหลี่ยม
 4607|Yang Talat|ยางตลาด
  46120|Khlong Kham|คลองขาม
  46120|Don Sombun|ดอนสมบูรณ์
  46120|Na Di|นาดี
  46120|Na Chueak|นาเชือก
  46120|Bua Ban|บัวบาน
  46120|Yang Talat|ยางตลาด
  46120|Nong Tok Paen|หนองตอกแป้น
  46120|Nong I Thao|หนองอิเฒ่า
  46120|Hua Ngua|หัวงัว
  46120|Hua Na Kham|หัวนาคำ
  46120|Itue|อิตื้อ
  46120|Um Mao|อุ่มเม่า
  46120|Khao Phra Non|เขาพระนอน
  46120|Woe|เว่อ
  46120|Non Sung|โนนสูง
 4604|Rong Kham|ร่องคำ
  46210|Rong Kham|ร่องคำ
  46210|Samakkhi|สามัคคี
  46210|Lao Oi|เหล่าอ้อย
 4613|Somdet|สมเด็จ
  46150|Pha Sawoei|ผาเสวย
  46150|Maha Chai|มหาไชย
  46150|Lam Huai Lua|ลำห้วยหลัว
  46150|Si Somdet|ศรีสมเด็จ
  46150|Somdet|สมเด็จ
  46150|Nong Waeng|หนองแวง
  46150|Mu Mon|หมูม่น
  46150|Saeng Badan|แซงบาดาล
 4609|Sahatsakhan|สหัสขันธ์
  46140|Na Makhuea|นามะเขือ
  46140|Nikhom|นิคม
  46140|Phu Sing|ภูสิงห์
  46140|Sahatsakhan|สหัสขันธ์
  46140|Non Nam Kliang|โนนน้ำเกลี้ยง
  46140|Non Buri|โนนบุรี
  46140|Non Sila|โนนศิลา
  46140|Non Laem Thong|โนนแหลมทอง
 4615|Sam Chai|สามชัย
  46180|Kham Sang Thiang|คำสร้างเที่ยง
  46180|Samran|สำราญ
  46180|Samran Tai|สำราญใต้
  46180|Nong Chang|หนองช้าง
 4612|Nong Kung Si|หนองกุงศรี
  46220|Dong Mun|ดงมูล
  46220|Lam Nong Saen|ลำหนองแสน
  46220|Nong Kung Si|หนองกุงศรี
  46220|Nong Bua|หนองบัว
  46220|Nong Suang|หนองสรวง
  46220|Nong Hin|หนองหิน
  46220|Nong Yai|หนองใหญ่
  46220|Sao Lao|เสาเล้า
  46220|Khok Khruea|โคกเครือ
 4614|Huai Phueng|ห้วยผึ้ง
  46240|Kham Bong|คำบง
  46240|Nikhom Huai Phueng|นิคมห้วยผึ้ง
  46240|Nong I But|หนองอีบุตร
  46240|Khai Nun|ไค้นุ่น
 4608|Huai Mek|ห้วยเม็ก
  46170|Kut Don|กุดโดน
  46170|Kham Mueat Kaeo|คำเหมือดแก้ว
  46170|Kham Yai|คำใหญ่
  46170|Sai Thong|ทรายทอง
  46170|Bueng Na Riang|บึงนาเรียง
  46170|Phimun|พิมูล
  46170|Hua Hin|หัวหิน
  46170|Huai Mek|ห้วยเม็ก
  46170|Non Sa-at|โนนสะอาด
 4606|Khao Wong|เขาวง
  46160|Kut Pla Khao|กุดปลาค้าว
  46160|Kut Sim Khum Aim|กุดสิมคุ้มใหม่
  46160|Khum Kao|คุ้มเก่า
  46160|Song Plueai|สงเปลือย
  46160|Sa Phang Thong|สระพังทอง
  46160|Nong Phue|หนองผือ
 4601|Mueang Kalasin|เมืองกาฬสินธุ์
  46000|Klang Muen|กลางหมื่น
  46000|Kalasin|กาฬสินธุ์
  46000|Khamin|ขมิ้น
  46000|Na Chan|นาจารย์
  46000|Bueng Wichai|บึงวิชัย
  46000|Phu Din|ภูดิน
  46000|Phu Po|ภูปอ
  46000|Lam Khlong|ลำคลอง
  46000|Lam Pao|ลำปาว
  46000|Lam Phan|ลำพาน
  46000|Nong Kung|หนองกุง
  46000|Lup|หลุบ
  46000|Huai Pho|ห้วยโพธิ์
  46000|Chiang Khruea|เชียงเครือ
  46000|Nuea|เหนือ
  46000|Phon Thong|โพนทอง
  46000|Phai|ไผ่
62|Kamphaeng Phet|กำแพงเพชร
 6204|Khanu Woralaksaburi|ขาณุวรลักษบุรี
  62140|Don Taeng|ดอนแตง
  62140|Bo Tham|บ่อถ้ำ
  62140|Pang Makha|ปางมะค่า
  62130|Pa Phutsa|ป่าพุทรา
  62130|Yang Sung|ยางสูง
  62140|Wang Chaphlu|วังชะพลู
  62140|Wang Hamhae|วังหามแห
  62140|Salokbat|สลกบาตร
  62130|Ko Tan|เกาะตาล
  62130|Saen To|แสนตอ
  62140|Khong Phai|โค้งไผ่
 6205|Khlong Khlung|คลองขลุง
  62120|Khlong Khlung|คลองขลุง
  62120|Khlong Sombun|คลองสมบูรณ์
  62120|Tha Phutsa|ท่าพุทรา
  62120|Tha Makhuea|ท่ามะเขือ
  62120|Wang Bua|วังบัว
  62120|Wang Yang|วังยาง
  62120|Wang Khaem|วังแขม
  62120|Wang Sai|วังไทร
  62120|Hua Thanon|หัวถนน
  62120|Mae Lat|แม่ลาด
 6203|Khlong Lan|คลองลาน
  62180|Khlong Nam Lai|คลองน้ำไหล
  62180|Khlong Lan Phatthana|คลองลานพัฒนา
  62180|Sak Ngam|สักงาม
  62180|Pong Nam Ron|โป่งน้ำร้อน
 6208|Sai Thong Watthana|ทรายทองวัฒนา
  62190|Thawon Watthana|ถาวรวัฒนา
  62190|Thung Sai|ทุ่งทราย
  62190|Thung Thong|ทุ่งทอง
 6210|Bueng Samakkhi|บึงสามัคคี
  62210|Bueng Samakkhi|บึงสามัคคี
  62210|Rahan|ระหาน
  62210|Wang Cha-on|วังชะโอน
  62210|Thep Nimit|เทพนิมิต
 6209|Pang Sila Thong|ปางศิลาทอง
  62120|Pang Ta Wai|ปางตาไว
  62120|Hin Dat|หินดาต
  62120|Pho Thong|โพธิ์ทอง
 6206|Phran Kratai|พรานกระต่าย
  62110|Khlong Phikrai|คลองพิไกร
  62110|Khui Ban Ong|คุยบ้านโอง
  62110|Tham Kratai Thong|ถ้ำกระต่ายทอง
  62110|Tha Mai|ท่าไม้
  62110|Phran Kratai|พรานกระต่าย
  62110|Wang Khuang|วังควง
  62110|Wang Tabaek|วังตะแบก
  62110|Nong Hua Wua|หนองหัววัว
  62110|Huai Yang|ห้วยยั้ง
  62110|Khao Khirit|เขาคีริส
 6207|Lan Krabue|ลานกระบือ
  62170|Chanthima|จันทิมา
  62170|Chong Lom|ช่องลม
  62170|Bueng Thap Raet|บึงทับแรต
  62170|Pracha Suk San|ประชาสุขสันต์
  62170|Lan Krabue|ลานกระบือ
  62170|Nong Luang|หนองหลวง
  62170|Non Phluang|โนนพลวง
 6201|Mueang Kamphaeng Phet|เมืองกำแพงเพชร
  62000|Khonthi|คณฑี
  62000|Khlong Mae Lai|คลองแม่ลาย
  62000|Song Tham|ทรงธรรม
  62000|Tha Khun Ram|ท่าขุนราม
  62160|Thammarong|ธำมรงค์
  62000|Nakhon Chum|นครชุม
  62000|Na Bo Kham|นาบ่อคำ
  62000|Nikhom Thung Pho Thale|นิคมทุ่งโพธิ์ทะเล
  62000|Lan Dokmai|ลานดอกไม้
  62000|Wang Thong|วังทอง
  62000|Sa Kaeo|สระแก้ว
  62000|Nong Pling|หนองปลิง
  62000|Ang Thong|อ่างทอง
  62000|Thep Nokhon|เทพนคร
  62000|Nai Mueang|ในเมือง
  62160|Trai Trueng|ไตรตรึงษ์
 6211|Kosamphi Nakhon|โกสัมพีนคร
  62000|Lan Dokmai Tok|ลานดอกไม้ตก
  62000|Phet Chomphu|เพชรชมภู
  62000|Kosamphi|โกสัมพี
 6202|Sai Ngam|ไทรงาม
  62150|Phan Thong|พานทอง
  62150|Maha Chai|มหาชัย
  62150|Nong Khla|หนองคล้า
  62150|Nong Thong|หนองทอง
  62150|Nong Mae Taeng|หนองแม่แตง
  62150|Nong Mai Kong|หนองไม้กอง
  62150|Sai Ngam|ไทรงาม
40|Khon Kaen|ขอนแก่น
 4009|Kranuan|กระนวน
  40170|Dun Sat|ดูนสาด
  40170|Nam Om|น้ำอ้อม
  40170|Ban Fang|บ้านฝาง
  40170|Nong Kung Yai|หนองกุงใหญ่
  40170|Nong Ko|หนองโก
  40170|Nong No|หนองโน
  40170|Hua Na Kham|หัวนาคำ
  40170|Huai Yang|ห้วยยาง
  40170|Huai Chot|ห้วยโจด
 4018|Chonnabot|ชนบท
  40180|Kut Phia Khom|กุดเพียขอม
  40180|Chonnabot|ชนบท
  40180|Ban Thaen|บ้านแท่น
  40180|Po Daeng|ปอแดง
  40180|Wang Saeng|วังแสง
  40180|Si Bun Rueang|ศรีบุญเรือง
  40180|Huai Kae|ห้วยแก
  40180|Non Phayom|โนนพะยอม
 4005|Chum Phae|ชุมแพ
  40130|Khua Riang|ขัวเรียง
  40130|Chum Phae|ชุมแพ
  40290|Na Nong Thum|นาหนองทุ่ม
  40130|Na Phiang|นาเพียง
  40130|Wang Hin Lat|วังหินลาด
  40290|Nong Khiat|หนองเขียด
  40130|Nong Sao Lao|หนองเสาเล้า
  40130|Nong Phai|หนองไผ่
  40290|Non Sa-at|โนนสะอาด
  40290|Non Han|โนนหัน
  40130|Non Udom|โนนอุดม
  40130|Chai So|ไชยสอ
 4021|Sam Sung|ซำสูง
  40170|Kranuan|กระนวน
  40170|Kham Maet|คำแมด
  40170|Khu Kham|คูคำ
  40170|Ban Non|บ้านโนน
  40170|Huai Toei|ห้วยเตย
 4007|Nam Phong|น้ำพอง
  40310|Kut Nam Sai|กุดน้ำใส
  40140|Sai Mun|ทรายมูล
  40140|Tha Krasoem|ท่ากระเสริม
  40140|Nam Phong|น้ำพอง
  40140|Bua Ngoen|บัวเงิน
  40140|Bua Yai|บัวใหญ่
  40140|Ban Kham|บ้านขาม
  40140|Phang Thui|พังทุย
  40310|Muang Wan|ม่วงหวาน
  40140|Wang Chai|วังชัย
  40310|Sa-at|สะอาด
  40140|Nong Kung|หนองกุง
 4002|Ban Fang|บ้านฝาง
  40270|Ban Fang|บ้านฝาง
  40270|Ban Lao|บ้านเหล่า
  40270|Pa Manao|ป่ามะนาว
  40270|Pa Wai Nang|ป่าหวายนั่ง
  40270|Nong Bua|หนองบัว
  40270|Khok Ngam|โคกงาม
  40270|Non Khong|โนนฆ้อง
 4024|Ban Haet|บ้านแฮด
  40110|Ban Haet|บ้านแฮด
  40110|Nong Saeng|หนองแซง
  40110|Khok Samran|โคกสำราญ
  40110|Non Sombun|โนนสมบูรณ์
 4010|Ban Phai|บ้านไผ่
  40110|Ban Lan|บ้านลาน
  40110|Ban Phai|บ้านไผ่
  40110|Pa Po|ป่าปอ
  40110|Phu Lek|ภูเหล็ก
  40110|Nong Nam Sai|หนองน้ำใส
  40110|Hua Nong|หัวหนอง
  40110|Hin Tang|หินตั้ง
  40110|Mueang Phia|เมืองเพีย
  40110|Khaen Nuea|แคนเหนือ
  40110|Nai Mueang|ในเมือง
 4003|Phra Yuen|พระยืน
  40320|Kham Pom|ขามป้อม
  40320|Ban Ton|บ้านโต้น
  40320|Phra Bu|พระบุ
  40320|Phra Yuen|พระยืน
  40320|Nong Waeng|หนองแวง
 4012|Phon|พล
  40120|Lom Khom|ลอมคอม
  40120|Nong Makhuea|หนองมะเขือ
  40120|Nong Waeng Nang Bao|หนองแวงนางเบ้า
  40120|Nong Waeng Sok Phra|หนองแวงโสกพระ
  40120|Hua Thung|หัวทุ่ง
  40120|Kao Ngio|เก่างิ้ว
  40120|Phek Yai|เพ็กใหญ่
  40120|Mueang Phon|เมืองพล
  40120|Khok Sa-nga|โคกสง่า
  40120|Chot Nong Kae|โจดหนองแก
  40120|Non Kha|โนนข่า
  40120|Sok Nok Ten|โสกนกเต็น
 4020|Phu Pha Man|ภูผาม่าน
  40350|Na Fai|นาฝาย
  40350|Phu Pha Man|ภูผาม่าน
  40350|Wang Sap|วังสวาบ
  40350|Huai Muang|ห้วยม่วง
  40350|Non Khom|โนนคอม
 4016|Phu Wiang|ภูเวียง
  40150|Kut Khonkaen|กุดขอนแก่น
  40150|Din Dam|ดินดำ
  40150|Thung Chomphu|ทุ่งชมพู
  40150|Na Chum Saeng|นาชุมแสง
  40150|Na Wa|นาหว้า
  40150|Ban Ruea|บ้านเรือ
  40150|Phu Wiang|ภูเวียง
  40150|Song Pueai|สงเปือย
  40150|Nong Kung Thanasan|หนองกุงธนสาร
  40150|Nong Kung Soen|หนองกุงเซิน
  40150|Wa Thong|หว้าทอง
 4029|Wiang Kao|เวียงเก่า
  40150|Khao Noi|เขาน้อย
  40150|Mueang Kao Phatna|เมืองเก่าพัฒนา
  40150|Nai Mueang|ในเมือง
 4017|Mancha Khiri|มัญจาคีรี
  40160|Kut Khao|กุดเค้า
  40160|Kham Khaen|คำแคน
  40160|Tha Sala|ท่าศาลา
  40160|Na Kha|นาข่า
  40160|Na Ngam|นางาม
  40160|Suan Mon|สวนหม่อน
  40160|Nong Paen|หนองแปน
  40160|Phon Phek|โพนเพ็ก
 4006|Si Chomphu|สีชมพู
  40220|Sam Yang|ซำยาง
  40220|Dong Lan|ดงลาน
  40220|Na Chan|นาจาน
  40220|Boribun|บริบูรณ์
  40220|Ban Mai|บ้านใหม่
  40220|Phu An|ภูห่าน
  40220|Wang Phoem|วังเพิ่ม
  40220|Si Suk|ศรีสุข
  40220|Si Chomphu|สีชมพู
  40220|Nong Daeng|หนองแดง
 4023|Nong Na Kham|หนองนาคำ
  40150|Kut Thatu|กุดธาตุ
  40150|Khon Won|ขนวน
  40150|Ban Khok|บ้านโคก
 4015|Nong Song Hong|หนองสองห้อง
  40190|Khuem Chat|คึมชาด
  40190|Dong Kheng|ดงเค็ง
  40190|Don Dang|ดอนดั่ง
  40190|Don Du|ดอนดู่
  40190|Takua Pa|ตะกั่วป่า
  40190|Wang Hin|วังหิน
  40190|Samrong|สำโรง
  40190|Nong Song Hong|หนองสองห้อง
  40190|Nong Mek|หนองเม็ก
  40190|Nong Phai Lom|หนองไผ่ล้อม
  40190|Han Chot|หันโจด
  40190|Non That|โนนธาตุ
 4004|Nong Ruea|หนองเรือ
  40210|Kut Kwang|กุดกว้าง
  40240|Chorakhe|จระเข้
  40240|Ban Kong|บ้านกง
  40240|Ban Phue|บ้านผือ
  40210|Ban Meng|บ้านเม็ง
  40240|Yang Kham|ยางคำ
  40210|Nong Ruea|หนองเรือ
  40210|Non Thong|โนนทอง
  40210|Non Than|โนนทัน
  40210|Non Sa-at|โนนสะอาด
 4008|Ubolratana|อุบลรัตน์
  40250|Thung Pong|ทุ่งโป่ง
  40250|Na Kham|นาคำ
  40250|Ban Dong|บ้านดง
  40250|Si Suk Samran|ศรีสุขสำราญ
  40250|Khuean Ubonrat|เขื่อนอุบลรัตน์
  40250|Khok Sung|โคกสูง
 4019|Khao Suan Kwang|เขาสวนกวาง
  40280|Kham Muang|คำม่วง
  40280|Dong Mueang Aem|ดงเมืองแอม
  40280|Na Ngio|นางิ้ว
  40280|Khao Suan Kwang|เขาสวนกวาง
  40280|Non Sombun|โนนสมบูรณ์
 4011|Pueai Noi|เปือยน้อย
  40340|Kham Pom|ขามป้อม
  40340|Wang Muang|วังม่วง
  40340|Sa Kaeo|สระแก้ว
  40340|Pueai Noi|เปือยน้อย
 4001|Mueang Khon Kaen|เมืองขอนแก่น
  40000|Don Chang|ดอนช้าง
  40260|Don Han|ดอนหัน
  40260|Tha Phra|ท่าพระ
  40000|Bueng Niam|บึงเนียม
  40000|Ban Kho|บ้านค้อ
  40000|Ban Thum|บ้านทุ่ม
  40000|Ban Wa|บ้านหว้า
  40000|Ban Pet|บ้านเป็ด
  40000|Phra Lap|พระลับ
  40000|Sila|ศิลา
  40000|Sawathi|สาวะถี
  40000|Samran|สำราญ
  40000|Nong Tum|หนองตูม
  40000|Mueang Kao|เมืองเก่า
  40000|Daeng Yai|แดงใหญ่
  40000|Khok Si|โคกสี
  40000|Non Thon|โนนท่อน
  40000|Nai Mueang|ในเมือง
  40002|Mahawitthayalai Khon Kaen|มหาวิทยาลัยขอนแก่น
 4014|Waeng Noi|แวงน้อย
  40230|Kan Lueang|ก้านเหลือง
  40230|Thang Khang|ทางขวาง
  40230|Tha Nang Naeo|ท่านางแนว
  40230|Tha Wat|ท่าวัด
  40230|Laan Na|ละหานนา
  40230|Waeng Noi|แวงน้อย
 4013|Waeng Yai|แวงใหญ่
  40330|Khon Chim|คอนฉิม
  40330|Waeng Ain|แวงใหญ่
  40330|Non Thong|โนนทอง
  40330|Non Sa-at|โนนสะอาด
  40330|Mai Na Phiang|ใหม่นาเพียง
 4022|Khok Pho Chai|โคกโพธิ์ไชย
  40160|Sap Sombun|ซับสมบูรณ์
  40160|Na Phaeng|นาแพง
  40160|Ban Khok|บ้านโคก
  40160|Pho Chai|โพธิ์ไชย
 4025|Non Sila|โนนศิลา
  40110|Ban Han|บ้านหัน
  40110|Nong Pla Mo|หนองปลาหมอ
  40110|Pueai Yai|เปือยใหญ่
  40110|Non Sila|โนนศิลา
  40110|Non Daeng|โนนแดง
22|Chanthaburi|จันทบุรี
 2202|Khlung|ขลุง
  22110|Khlung|ขลุง
  22110|Sueng|ซึ้ง
  22110|Tok Phom|ตกพรม
  22110|Trok Nong|ตรอกนอง
  22110|Tapon|ตะปอน
  22110|Bang Chan|บางชัน
  22110|Bo|บ่อ
  22150|Bo Welu|บ่อเวฬุ
  22110|Map Phai|มาบไพ
  22110|Wang Sappharot|วังสรรพรส
  22110|Wan Yao|วันยาว
  22110|Kwian Hak|เกวียนหัก
 2203|Tha Mai|ท่าใหม่
  22120|Khlong Khut|คลองขุด
  22120|Takat Ngao|ตะกาดเง้า
  22170|Thung Bencha|ทุ่งเบญจา
  22120|Tha Mai|ท่าใหม่
  22120|Bo Phu|บ่อพุ
  22120|Phloi Waen|พลอยแหวน
  22120|Yai Ra|ยายร้า
  22170|Ramphan|รำพัน
  22120|Song Phi Nong|สองพี่น้อง
  22120|Si Phaya|สีพยา
  22120|Khao Baisi|เขาบายศรี
  22120|Khao Wua|เขาวัว
  22170|Khao Kaeo|เขาแก้ว
  22170|Khamong|โขมง
 2209|Na Yai Am|นายายอาม
  22170|Krachae|กระแจะ
  22160|Chang Kham|ช้างข้าม
  22160|Na Yai Am|นายายอาม
  22170|Wang Tanot|วังโตนด
  22170|Wang Mai|วังใหม่
  22170|Sanam Chai|สนามไชย
 2205|Makham|มะขาม
  22150|Chaman|ฉมัน
  22150|Tha Luang|ท่าหลวง
  22150|Patthawi|ปัถวี
  22150|Makham|มะขาม
  22150|Wang Saem|วังแซ้ม
  22150|Ang Khiri|อ่างคีรี
 2207|Soi Dao|สอยดาว
  22180|Sai Khao|ทรายขาว
  22180|Thap Chang|ทับช้าง
  22180|Thung Khanan|ทุ่งขนาน
  22180|Patong|ปะตง
  22180|Saton|สะตอน
 2210|Khao Khitchakut|เขาคิชฌกูฏ
  22210|Khlong Phlu|คลองพลู
  22210|Chanthakhlem|จันทเขลม
  22210|Cha K Thai|ชากไทย
  22210|Takhian Thong|ตะเคียนทอง
  22210|Phluang|พลวง
 2201|Mueang Chanthaburi|เมืองจันทบุรี
  22000|Khom Bang|คมบาง
  22000|Khlong Narai|คลองนารายณ์
  22000|Chanthanimit|จันทนิมิต
  22000|Talat|ตลาด
  22000|Tha Chang|ท่าช้าง
  22000|Bang Kacha|บางกะจะ
  22000|Phlapphla|พลับพลา
  22000|Wat Mai|วัดใหม่
  22000|Nong Bua|หนองบัว
  22000|Ko Khwang|เกาะขวาง
  22000|Salaeng|แสลง
 2208|Kaeng Hang Maeo|แก่งหางแมว
  22160|Khun Song|ขุนซ่อง
  22160|Phawa|พวา
  22160|Sam Phi Nong|สามพี่น้อง
  22160|Khao Wongkot|เขาวงกต
  22160|Kaeng Hang Maeo|แก่งหางแมว
 2206|Laem Sing|แหลมสิงห์
  22190|Khlong Nam Khem|คลองน้ำเค็ม
  22120|Bang Kachai|บางกะไชย
  22190|Bang Sa Kao|บางสระเก้า
  22130|Pak Nam Laem Sing|ปากน้ำแหลมสิงห์
  22190|Phlio|พลิ้ว
  22130|Nong Chim|หนองชิ่ม
  22130|Ko Perit|เกาะเปริด
 2204|Pong Nam Ron|โป่งน้ำร้อน
  22140|Khlong Yai|คลองใหญ่
  22140|Thap Sai|ทับไทร
  22140|Nong Ta Khong|หนองตาคง
  22140|Thep Nimit|เทพนิมิต
  22140|Pong Nam Ron|โป่งน้ำร้อน
24|Chachoengsao|ฉะเชิงเทรา
 2411|Khlong Khuean|คลองเขื่อน
  24000|Kon Kaeo|ก้อนแก้ว
  24000|Khlong Khuean|คลองเขื่อน
  24110|Bang Talat|บางตลาด
  24000|Bang Lao|บางเล่า
  24000|Bang Rong|บางโรง
 2410|Tha Takiap|ท่าตะเกียบ
  24160|Khlong Takrao|คลองตะเกรา
  24160|Tha Takiap|ท่าตะเกียบ
 2402|Bang Khla|บางคล้า
  24110|Tha Thonglang|ท่าทองหลาง
  24110|Bang Krachet|บางกระเจ็ด
  24110|Bang Khla|บางคล้า
  24110|Bang Suan|บางสวน
  24110|Pak Nam|ปากน้ำ
  24110|Sao Cha-Ngok|สาวชะโงก
  24110|Hua Sai|หัวไทร
  24110|Samet Nuea|เสม็ดเหนือ
  24110|Samet Tai|เสม็ดใต้
 2403|Bang Nam Priao|บางน้ำเปรี้ยว
  24170|Don Chimphli|ดอนฉิมพลี
  24170|Don Ko Ka|ดอนเกาะกา
  24150|Bang Khanak|บางขนาก
  24150|Bang Nam Priao|บางน้ำเปรี้ยว
  24170|Bueng Nam Rak|บึงน้ำรักษ์
  24000|Sala Daeng|ศาลาแดง
  24150|Singto Thong|สิงโตทอง
  24150|Mon Thong|หมอนทอง
  24150|Phrong Akat|โพรงอากาศ
  24150|Yothaka|โยธะกา
 2404|Bang Pakong|บางปะกง
  24130|Tha Kham|ท่าข้าม
  24130|Tha Sa-an|ท่าสะอ้าน
  24130|Bang Pakong|บางปะกง
  24130|Bang Phueng|บางผึ้ง
  24130|Bang Wua|บางวัว
  24180|Bang Samak|บางสมัคร
  24180|Bang Kluea|บางเกลือ
  24180|Phimpha|พิมพา
  24130|Song Khlong|สองคลอง
  24130|Nong Chok|หนองจอก
  24180|Hom Sin|หอมศีล
  24130|Khao Din|เขาดิน
 2405|Ban Pho|บ้านโพธิ์
  24140|Khlong Khut|คลองขุด
  24140|Khlong Ban Pho|คลองบ้านโพธิ์
  24140|Khlong Prawet|คลองประเวศ
  24140|Don Sai|ดอนทราย
  24140|Tha Phlap|ท่าพลับ
  24140|Bang Krut|บางกรูด
  24140|Bang Son|บางซ่อน
  24140|Ban Pho|บ้านโพธิ์
  24140|Lat Khwang|ลาดขวาง
  24140|Sanam Chan|สนามจันทร์
  24140|Sip Et Sok|สิบเอ็ดศอก
  24140|Nong Tin Nok|หนองตีนนก
  24140|Nong Bua|หนองบัว
  24140|Ko Rai|เกาะไร่
  24140|Theppharat|เทพราช
  24140|Saen Phu Dat|แสนภูดาษ
  24140|Laem Pradu|แหลมประดู่
 2406|Phanom Sarakham|พนมสารคาม
  24120|Tha Than|ท่าถ่าน
  24120|Ban Song|บ้านซ่อง
  24120|Phanom Sarakham|พนมสารคาม
  24120|Nong Yao|หนองยาว
  24120|Nong Nae|หนองแหน
  24120|Ko Khanun|เกาะขนุน
  24120|Khao Hin Son|เขาหินซ้อน
  24120|Mueang Kao|เมืองเก่า
 2407|Ratchasan|ราชสาส์น
  24120|Dong Noi|ดงน้อย
  24120|Bang Kha|บางคา
  24120|Mueang Mai|เมืองใหม่
 2408|Sanam Chai Khet|สนามชัยเขต
  24160|Khu Yai Mi|คู้ยายหมี
  24160|Thung Phraya|ทุ่งพระยา
  24160|Tha Kradan|ท่ากระดาน
  24160|Lat Krathing|ลาดกระทิง
 2401|Mueang Chachoengsao|เมืองฉะเชิงเทรา
  24000|Khlong Chuk Krachoe|คลองจุกกระเฌอ
  24000|Khlong Nakhon Nueang Khet|คลองนครเนื่องเขต
  24000|Khlong Na|คลองนา
  24000|Khlong Luang Phaeng|คลองหลวงแพ่ง
  24000|Khlong Udom Chonlachon|คลองอุดมชลจร
  24000|Khlong Preng|คลองเปรง
  24000|Tha Khai|ท่าไข่
  24000|Bang Kahai|บางกะไห
  24000|Bang Khwan|บางขวัญ
  24000|Bang Tin Pet|บางตีนเป็ด
  24000|Bang Phra|บางพระ
  24000|Bang Toei|บางเตย
  24000|Bang Kaeo|บางแก้ว
  24000|Bang Phai|บางไผ่
  24000|Ban Mai|บ้านใหม่
  24000|Wang Takhian|วังตะเคียน
  24000|Nam Daeng|หนามแดง
  24000|Na Mueang|หน้าเมือง
  24000|Sothon|โสธร
 2409|Plaeng Yao|แปลงยาว
  24190|Wang Yen|วังเย็น
  24190|Nong Mai Kaen|หนองไม้แก่น
  24190|Hua Samrong|หัวสำโรง
  24190|Plaeng Yao|แปลงยาว
20|Chon Buri|ชลบุรี
 2004|Bang Lamung|บางละมุง
  20150|Takhian Tia|ตะเคียนเตี้ย
  20150|Na Kluea|นาเกลือ
  20150|Bang Lamung|บางละมุง
  20150|Nong Prue|หนองปรือ
  20150|Nong Pla Lai|หนองปลาไหล
  20150|Huai Yai|ห้วยใหญ่
  20150|Khao Mai Kaeo|เขาไม้แก้ว
  20150|Pong|โป่ง
 2010|Bo Thong|บ่อทอง
  20270|That Thong|ธาตุทอง
  20270|Bo Kwang Thong|บ่อกวางทอง
  20270|Bo Thong|บ่อทอง
  20270|Phluang Thong|พลวงทอง
  20270|Wat Suwan|วัดสุวรรณ
  20270|Kaset Suwan|เกษตรสุวรรณ
 2002|Ban Bueng|บ้านบึง
  20220|Khlong Kio|คลองกิ่ว
  20170|Ban Bueng|บ้านบึง
  20170|Map Phai|มาบไผ่
  20170|Nong Chak|หนองชาก
  20170|Nong Samsak|หนองซ้ำซาก
  20170|Nong Bon Daeng|หนองบอนแดง
  20220|Nong Irun|หนองอิรุณ
  20220|Nong Phai Kaeo|หนองไผ่แก้ว
 2006|Phanat Nikhom|พนัสนิคม
  20140|Kut Ngong|กุฎโง้ง
  20140|Thung Khwang|ทุ่งขวาง
  20140|Tha Kham|ท่าข้าม
  20140|Na Matum|นามะตูม
  20140|Na Wang Hin|นาวังหิน
  20140|Na Roek|นาเริก
  20140|Ban Chang|บ้านช้าง
  20140|Ban Soet|บ้านเซิด
  20140|Phanat Nikhom|พนัสนิคม
  20140|Wat Luang|วัดหลวง
  20140|Wat Bot|วัดโบสถ์
  20140|Sa Si Liam|สระสี่เหลี่ยม
  20140|Nong Khayat|หนองขยาด
  20140|Nong Prue|หนองปรือ
  20140|Nong Hiang|หนองเหียง
  20140|Na Phrathat|หน้าพระธาตุ
  20140|Mon Nang|หมอนนาง
  20140|Hua Thanon|หัวถนน
  20140|Khok Phlo|โคกเพลาะ
  20140|Rai Lak Thong|ไร่หลักทอง
 2005|Phan Thong|พานทอง
  20160|Bang Nang|บางนาง
  20160|Bang Hak|บางหัก
  20160|Ban Kao|บ้านเก่า
  20160|Phan Thong|พานทอง
  20160|Map Pong|มาบโป่ง
  20160|Nong Kakha|หนองกะขะ
  20160|Nong Tamlueng|หนองตำลึง
  20160|Nong Hong|หนองหงษ์
  20160|Na Pradu|หน้าประดู่
  20160|Ko Loi|เกาะลอย
  20160|Khok Khi Non|โคกขี้หนอน
 2007|Si Racha|ศรีราชา
  20230|Thung Sukhla|ทุ่งสุขลา
  20110|Bang Phra|บางพระ
  20230|Bueng|บึง
  20230|Bo Win|บ่อวิน
  20110|Si Racha|ศรีราชา
  20110|Surasak|สุรศักดิ์
  20230|Nong Kham|หนองขาม
  20110|Khao Khansong|เขาคันทรง
 2009|Sattahip|สัตหีบ
  20250|Na Chom Thian|นาจอมเทียน
  20250|Bang Sare|บางเสร่
  20180|Phlu Ta Luang|พลูตาหลวง
  20180|Sattahip|สัตหีบ
  20180|Samaesan|แสมสาร
 2003|Nong Yai|หนองใหญ่
  20190|Khlong Phlu|คลองพลู
  20190|Nong Suea Chang|หนองเสือช้าง
  20190|Nong Yai|หนองใหญ่
  20190|Hang Sung|ห้างสูง
  20190|Khao Sok|เขาซก
 2011|Ko Chan|เกาะจันทร์
  20240|Tha Bun Mi|ท่าบุญมี
  20240|Ko Chan|เกาะจันทร์
 2008|Ko Sichang|เกาะสีชัง
  20120|Tha Thewawong|ท่าเทววงษ์
 2001|Mueang Chon Buri|เมืองชลบุรี
  20000|Khlong Tamru|คลองตำหรุ
  20000|Don Hua Lo|ดอนหัวฬ่อ
  20000|Na Pa|นาป่า
  20000|Bang Sai|บางทราย
  20000|Bang Pla Soi|บางปลาสร้อย
  20130|Ban Puek|บ้านปึก
  20000|Ban Suan|บ้านสวน
  20000|Ban Khot|บ้านโขด
  20000|Makham Yong|มะขามหย่ง
  20000|Samnak Bok|สำนักบก
  20000|Nong Khang Khok|หนองข้างคอก
  20000|Nong Ri|หนองรี
  20000|Nong Mai Daeng|หนองไม้แดง
  20000|Huai Kapi|ห้วยกะปิ
  20130|Huai Kapi|ห้วยกะปิ
  20000|Ang Sila|อ่างศิลา
  20000|Samet|เสม็ด
  20130|Mueang|เหมือง
  20130|Saen Suk|แสนสุข
18|Chai Nat|ชัยนาท
 1802|Manorom|มโนรมย์
  17110|Khung Samphao|คุ้งสำเภา
  17110|Tha Chanuan|ท่าฉนวน
  17110|Wat Khok|วัดโคก
  17110|Sila Dan|ศิลาดาน
  17170|Hang Nam Sakhon|หางน้ำสาคร
  17170|U Taphao|อู่ตะเภา
  17170|Rai Phatthana|ไร่พัฒนา
 1803|Wat Sing|วัดสิงห์
  17120|Bo Rae|บ่อแร่
  17120|Makham Thao|มะขามเฒ่า
  17120|Wang Man|วังหมัน
  17120|Wat Sing|วัดสิงห์
  17120|Nong Khun|หนองขุ่น
  17120|Nong Noi|หนองน้อย
  17120|Nong Bua|หนองบัว
 1805|Sankhaburi|สรรคบุรี
  17140|Dong Khon|ดงคอน
  17140|Don Kam|ดอนกำ
  17140|Bang Khut|บางขุด
  17140|Huai Krot|ห้วยกรด
  17140|Huai Krot Phatthana|ห้วยกรดพัฒนา
  17140|Thiang Thae|เที่ยงแท้
  17140|Phraek Si Racha|แพรกศรีราชา
  17140|Pho Ngam|โพงาม
 1804|Sapphaya|สรรพยา
  17150|Taluk|ตลุก
  17150|Bang Luang|บางหลวง
  17150|Sapphaya|สรรพยา
  17150|Hat Asa|หาดอาษา
  17150|Khao Kaeo|เขาแก้ว
  17150|Pho Nang Dam Tok|โพนางดำตก
  17150|Pho Nang Dam Ok|โพนางดำออก
 1807|Nong Mamong|หนองมะโมง
  17120|Kut Chok|กุดจอก
  17120|Wang Takhian|วังตะเคียน
  17120|Saphan Hin|สะพานหิน
  17120|Nong Mamong|หนองมะโมง
 1806|Hankha|หันคา
  17130|Ban Chian|บ้านเชี่ยน
  17130|Wang Kai Thuean|วังไก่เถื่อน
  17160|Sam Ngam Tha Bot|สามง่ามท่าโบสถ์
  17160|Nong Saeng|หนองแซง
  17130|Hankha|หันคา
  17160|Huai Ngu|ห้วยงู
  17130|Den Yai|เด่นใหญ่
  17130|Phrai Nok Yung|ไพรนกยูง
 1808|Noen Kham|เนินขาม
  17130|Ka Bok Tia|กะบกเตี้ย
  17130|Suk Duean Ha|สุขเดือนห้า
  17130|Noen Kham|เนินขาม
 1801|Mueang Chai Nat|เมืองชัยนาท
  17000|Chai Nat|ชัยนาท
  17000|Tha Chai|ท่าชัย
  17000|Thammamun|ธรรมามูล
  17000|Nang Lue|นางลือ
  17000|Ban Kluai|บ้านกล้วย
  17120|Hat Tha Sao|หาดท่าเสา
  17000|Khao Tha Phra|เขาท่าพระ
  17000|Suea Hok|เสือโฮก
  17000|Nai Mueang|ในเมือง
36|Chaiyaphum|ชัยภูมิ
 3603|Khon Sawan|คอนสวรรค์
  36140|Khon Sawan|คอนสวรรค์
  36140|Chong Sam Mo|ช่องสามหมอ
  36140|Ban Sok|บ้านโสก
  36140|Yang Wai|ยางหวาย
  36140|Si Samran|ศรีสำราญ
  36140|Nong Kham|หนองขาม
  36140|Huai Rai|ห้วยไร่
  36140|Khok Mang Ngoi|โคกมั่งงอย
  36140|Non Sa-at|โนนสะอาด
 3613|Khon San|คอนสาร
  36180|Khon San|คอนสาร
  36180|Dong Klang|ดงกลาง
  36180|Dong Bang|ดงบัง
  36180|Thungna Lao|ทุ่งนาเลา
  36180|Thung Phra|ทุ่งพระ
  36180|Thung Luilai|ทุ่งลุยลาย
  36180|Huai Yang|ห้วยยาง
  36180|Non Khun|โนนคูณ
 3606|Chatturat|จัตุรัส
  36130|Kut Nam Sai|กุดน้ำใส
  36130|Ban Kok|บ้านกอก
  36130|Ban Kham|บ้านขาม
  36130|Lahan|ละหาน
  36130|Sam Poi|ส้มป่อย
  36130|Nong Bua Ban|หนองบัวบาน
  36220|Nong Bua Khok|หนองบัวโคก
  36130|Nong Bua Yai|หนองบัวใหญ่
  36130|Nong Don|หนองโดน
 3616|Sap Yai|ซับใหญ่
  36130|Sap Yai|ซับใหญ่
  36130|Tako Thong|ตะโกทอง
  36130|Tha Kup|ท่ากูบ
 3607|Bamnet Narong|บำเหน็จณรงค์
  36160|Ban Chuan|บ้านชวน
  36220|Ban Tan|บ้านตาล
  36160|Ban Phet|บ้านเพชร
  36220|Hua Thale|หัวทะเล
  36160|Ko Manao|เกาะมะนาว
  36160|Khok Phet Phatthana|โคกเพชรพัฒนา
  36160|Khok Roeng Rom|โคกเริงรมย์
 3602|Ban Khwao|บ้านเขว้า
  36170|Chi Bon|ชีบน
  36170|Talat Raeng|ตลาดแร้ง
  36170|Ban Khwao|บ้านเขว้า
  36170|Phu Laen Kha|ภูแลนคา
  36170|Lum Lamchi|ลุ่มลำชี
  36170|Non Daeng|โนนแดง
 3611|Ban Thaen|บ้านแท่น
  36190|Ban Tao|บ้านเต่า
  36190|Ban Thaen|บ้านแท่น
  36190|Sa Phang|สระพัง
  36190|Sam Suan|สามสวน
  36190|Nong Khu|หนองคู
 3614|Phakdi Chumphon|ภักดีชุมพล
  36260|Ban Chiang|บ้านเจียง
  36260|Wang Thong|วังทอง
  36260|Chao Thong|เจาทอง
  36260|Laem Thong|แหลมทอง
 3610|Phu Khiao|ภูเขียว
  36110|Kwang Chon|กวางโจน
  36110|Kut Yom|กุดยม
  36110|That Thong|ธาตุทอง
  36110|Ban Don|บ้านดอน
  36110|Ban Phet|บ้านเพชร
  36110|Ban Kaeng|บ้านแก้ง
  36110|Phak Pang|ผักปัง
  36110|Nong Khon Thai|หนองคอนไทย
  36110|Nong Tum|หนองตูม
  36110|Khok Sa-at|โคกสะอาด
  36110|O Lo|โอโล
 3608|Nong Bua Rawe|หนองบัวระเหว
  36250|Wang Takhe|วังตะเฆ่
  36250|Nong Bua Rawe|หนองบัวระเหว
  36250|Huai Yae|ห้วยแย้
  36250|Khok Sa-at|โคกสะอาด
  36250|Sok Pla Duk|โสกปลาดุก
 3605|Nong Bua Daeng|หนองบัวแดง
  36210|Kut Chum Saeng|กุดชุมแสง
  36210|Khu Mueang|คูเมือง
  36210|Tham Wua Daeng|ถ้ำวัวแดง
  36210|Tha Yai|ท่าใหญ่
  36210|Nang Daet|นางแดด
  36210|Wang Chomphu|วังชมภู
  36210|Nong Bua Daeng|หนองบัวแดง
  36210|Nong Waeng|หนองแวง
 3604|Kaset Sombun|เกษตรสมบูรณ์
  36120|Kut Lo|กุดเลาะ
  36120|Ban Bua|บ้านบัว
  36120|Ban Yang|บ้านยาง
  36120|Ban Han|บ้านหัน
  36120|Ban Duea|บ้านเดื่อ
  36120|Ban Pao|บ้านเป้า
  36120|Sa Phon Thong|สระโพนทอง
  36120|Nong Kha|หนองข่า
  36120|Nong Phon Ngam|หนองโพนงาม
  36120|Non Kok|โนนกอก
  36120|Non Thong|โนนทอง
 3609|Thep Sathit|เทพสถิต
  36230|Na Yang Klak|นายางกลัก
  36230|Ban Rai|บ้านไร่
  36230|Wa Tabaek|วะตะแบก
  36230|Huai Yai Chio|ห้วยยายจิ๋ว
  36230|Pong Nok|โป่งนก
 3615|Noen Sa-nga|เนินสง่า
  36130|Kahad|กะฮาด
  36130|Ta Noen|ตาเนิน
  36130|Rang Ngam|รังงาม
  36130|Nong Chim|หนองฉิม
 3601|Mueang Chaiyaphum|เมืองชัยภูมิ
  36000|Kut Tum|กุดตุ้ม
  36000|Chi Long|ชีลอง
  36000|Sap Si Thong|ซับสีทอง
  36000|Tha Hin Ngom|ท่าหินโงม
  36000|Na Fai|นาฝาย
  36000|Na Siao|นาเสียว
  36000|Bung Khla|บุ่งคล้า
  36240|Ban Khai|บ้านค่าย
  36000|Ban Lao|บ้านเล่า
  36000|Rop Mueang|รอบเมือง
  36000|Lat Yai|ลาดใหญ่
  36000|Nong Na Saeng|หนองนาแซง
  36240|Nong Phai|หนองไผ่
  36000|Huai Ton|ห้วยต้อน
  36000|Huai Bong|ห้วยบง
  36000|Khok Sung|โคกสูง
  36240|Non Samran|โนนสำราญ
  36000|Phon Thong|โพนทอง
  36000|Nai Mueang|ในเมือง
 3612|Kaeng Khro|แก้งคร้อ
  36150|Chong Sam Mo|ช่องสามหมอ
  36150|Tha Mafai Wan|ท่ามะไฟหวาน
  36150|Na Nong Thum|นาหนองทุ่ม
  36150|Ban Kaeng|บ้านแก้ง
  36150|Nong Kham|หนองขาม
  36150|Nong Sang|หนองสังข์
  36150|Nong Phai|หนองไผ่
  36150|Lup Kha|หลุบคา
  36150|Kao Ya Di|เก่าย่าดี
  36150|Khok Kung|โคกกุง
86|Chumphon|ชุมพร
 8608|Thung Tako|ทุ่งตะโก
  86220|Chong Mai Kaeo|ช่องไม้แก้ว
  86220|Tako|ตะโก
  86220|Thung Takrai|ทุ่งตะไคร
  86220|Pak Tako|ปากตะโก
 8602|Tha Sae|ท่าแซะ
  86140|Khuring|คุริง
  86140|Sap Anan|ทรัพย์อนันต์
  86140|Tha Kham|ท่าข้าม
  86140|Tha Sae|ท่าแซะ
  86140|Na Kratam|นากระตาม
  86190|Rap Ro|รับร่อ
  86140|Salui|สลุย
  86140|Song Phi Nong|สองพี่น้อง
  86140|Hong Charoen|หงษ์เจริญ
  86190|Hin Kaeo|หินแก้ว
 8603|Pathio|ปะทิว
  86160|Chum Kho|ชุมโค
  86210|Don Yang|ดอนยาง
  86160|Thale Sap|ทะเลทรัพย์
  86160|Bang Son|บางสน
  86210|Pak Khlong|ปากคลอง
  86230|Saphli|สะพลี
  86210|Khao Chai Rat|เขาไชยราช
 8606|Phato|พะโต๊ะ
  86180|Pang Wan|ปังหวาน
  86180|Pak Song|ปากทรง
  86180|Phra Rak|พระรักษ์
  86180|Phato|พะโต๊ะ
 8605|Lamae|ละแม
  86170|Thung Kha Wat|ทุ่งคาวัด
  86170|Thung Luang|ทุ่งหลวง
  86170|Lamae|ละแม
  86170|Suan Taeng|สวนแตง
 8607|Sawi|สวี
  86130|Khron|ครน
  86130|Dan Sawi|ด่านสวี
  86130|Thung Raya|ทุ่งระยะ
  86130|Tha Hin|ท่าหิน
  86130|Na Sak|นาสัก
  86130|Na Pho|นาโพธิ์
  86130|Pak Phraek|ปากแพรก
  86130|Wisai Tai|วิสัยใต้
  86130|Sawi|สวี
  86130|Khao Khai|เขาค่าย
  86130|Khao Thalu|เขาทะลุ
 8604|Lang Suan|หลังสวน
  86110|Khan Ngoen|ขันเงิน
  86110|Tha Maphla|ท่ามะพลา
  86110|Na Kha|นาขา
  86110|Na Phaya|นาพญา
  86150|Bang Nam Chuet|บางน้ำจืด
  86110|Bang Maphrao|บางมะพร้าว
  86110|Ban Khuan|บ้านควน
  86150|Pak Nam|ปากน้ำ
  86110|Pho Daeng|พ้อแดง
  86110|Wang Tako|วังตะกอ
  86110|Lang Suan|หลังสวน
  86110|Hat Yai|หาดยาย
  86110|Laem Sai|แหลมทราย
 8601|Mueang Chumphon|เมืองชุมพร
  86190|Khun Krathing|ขุนกระทิง
  86000|Tak Daet|ตากแดด
  86100|Tham Sing|ถ้ำสิงห์
  86100|Thung Kha|ทุ่งคา
  86000|Tha Taphao|ท่าตะเภา
  86000|Tha Yang|ท่ายาง
  86000|Na Cha-ang|นาชะอัง
  86000|Na Thung|นาทุ่ง
  86000|Bang Luek|บางลึก
  86000|Bang Mak|บางหมาก
  86190|Ban Na|บ้านนา
  86120|Pak Nam|ปากน้ำ
  86190|Wang Mai|วังใหม่
  86000|Wang Phai|วังไผ่
  86100|Wisai Nuea|วิสัยเหนือ
  86120|Hut Sai Ri|หาดทรายรี
  86000|Hat Phan Krai|หาดพันไกร
92|Trang|ตรัง
 9202|Kantang|กันตัง
  92110|Kantang|กันตัง
  92110|Kantang Tai|กันตังใต้
  92110|Khlong Chi Lom|คลองชีล้อม
  92110|Khlong Lu|คลองลุ
  92110|Khuan Thani|ควนธานี
  92110|Na Kluea|นาเกลือ
  92110|Bang Sak|บางสัก
  92110|Bang Mak|บางหมาก
  92110|Bang Pao|บางเป้า
  92110|Bo Nam Ron|บ่อน้ำร้อน
  92110|Yan Sue|ย่านซื่อ
  92110|Wang Won|วังวน
  92110|Ko Libong|เกาะลิบง
  92110|Khok Yang|โคกยาง
 9208|Na Yong|นาโยง
  92170|Chong|ช่อง
  92170|Na Khao Sia|นาข้าวเสีย
  92170|Na Muen Si|นาหมื่นศรี
  92170|Na Yong Nuea|นาโยงเหนือ
  92170|Lamo|ละมอ
  92170|Khok Saba|โคกสะบ้า
 9204|Palian|ปะเหลียน
  92180|Thung Yao|ทุ่งยาว
  92120|Tha Kham|ท่าข้าม
  92140|Tha Phaya|ท่าพญา
  92140|Bang Duan|บางด้วน
  92140|Ban Na|บ้านนา
  92180|Palian|ปะเหลียน
  92180|Liphang|ลิพัง
  92120|Suso|สุโสะ
  92120|Ko Sukon|เกาะสุกร
  92180|Laem Som|แหลมสอม
 9203|Yan Ta Khao|ย่านตาขาว
  92140|Thung Krabue|ทุ่งกระบือ
  92140|Thung Khai|ทุ่งค่าย
  92140|Na Chum Het|นาชุมเห็ด
  92140|Yan Ta Khao|ย่านตาขาว
  92140|Nong Bo|หนองบ่อ
  92140|Ko Pia|เกาะเปียะ
  92140|Phrong Chorakhe|โพรงจระเข้
  92140|Nai Khuan|ในควน
 9209|Ratsada|รัษฎา
  92160|Khlong Pang|คลองปาง
  92160|Khuan Mao|ควนเมา
  92160|Nong Bua|หนองบัว
  92130|Nong Prue|หนองปรือ
  92160|Khao Phrai|เขาไพร
 9207|Wang Wiset|วังวิเศษ
  92000|Tha Saba|ท่าสะบ้า
  92220|Wang Maprang|วังมะปราง
  92220|Wang Maprang Nuea|วังมะปรางเหนือ
  92220|Ao Tong|อ่าวตง
  92220|Khao Wiset|เขาวิเศษ
 9205|Sikao|สิเกา
  92150|Kalase|กะลาเส
  92000|Na Mueang Phet|นาเมืองเพชร
  92150|Bo Hin|บ่อหิน
  92150|Khao Mai Kaeo|เขาไม้แก้ว
  92150|Mai Fat|ไม้ฝาด
 9210|Hat Samran|หาดสำราญ
  92120|Tase|ตะเสะ
  92120|Ba Wi|บ้าหวี
  92120|Hat Samran|หาดสำราญ
 9206|Huai Yot|ห้วยยอด
  92130|Thung To|ทุ่งต่อ
  92130|Tha Ngio|ท่างิ้ว
  92210|Na Wong|นาวง
  92210|Bang Kung|บางกุ้ง
  92210|Bang Di|บางดี
  92130|Pak Khom|ปากคม
  92190|Pak Chaem|ปากแจ่ม
  92190|Lamphu Ra|ลำภูรา
  92210|Wang Khiri|วังคีรี
  92130|Nong Chang Laen|หนองช้างแล่น
  92130|Huai Nang|ห้วยนาง
  92130|Huai Yot|ห้วยยอด
  92130|Khao Kop|เขากอบ
  92130|Khao Khao|เขาขาว
  92130|Khao Pun|เขาปูน
  92130|Nai Tao|ในเตา
 9201|Mueang Trang|เมืองตรัง
  92000|Khuan Pring|ควนปริง
  92000|Thap Thiang|ทับเที่ยง
  92000|Na Ta Luang|นาตาล่วง
  92190|Na Tham Nuea|นาท่ามเหนือ
  92190|Na Tham Tai|นาท่ามใต้
  92170|Na Bin La|นาบินหลา
  92000|Na Phala|นาพละ
  92000|Na To Ming|นาโต๊ะหมิง
  92170|Na Yong Tai|นาโยงใต้
  92000|Nam Phut|น้ำผุด
  92000|Bang Rak|บางรัก
  92000|Ban Khuan|บ้านควน
  92000|Ban Pho|บ้านโพธิ์
  92000|Nong Trut|หนองตรุด
  92000|Khok Lo|โคกหล่อ
23|Trat|ตราด
 2302|Khlong Yai|คลองใหญ่
  23110|Khlong Yai|คลองใหญ่
  23110|Hat Lek|หาดเล็ก
  23110|Mai Rut|ไม้รูด
 2304|Bo Rai|บ่อไร่
  23140|Chang Thun|ช้างทูน
  23140|Dan Chumphon|ด่านชุมพล
  23140|Nonsi|นนทรีย์
  23140|Bo Phloi|บ่อพลอย
  23140|Nong Bon|หนองบอน
 2306|Ko Kut|เกาะกูด
  23000|Ko Kut|เกาะกูด
  23000|Ko Mak|เกาะหมาก
 2307|Ko Chang|เกาะช้าง
  23170|Ko Chang|เกาะช้าง
  23170|Ko Chang Tai|เกาะช้างใต้
 2303|Khao Saming|เขาสมิง
  23130|Thung Nonsi|ทุ่งนนทรี
  23150|Tha Som|ท่าโสม
  23150|Pranit|ประณีต
  23130|Wang Takhian|วังตะเคียน
  23150|Sato|สะตอ
  23130|Khao Saming|เขาสมิง
  23150|Thep Nimit|เทพนิมิต
  23150|Saen Tung|แสนตุ้ง
 2301|Mueang Trat|เมืองตราด
  23000|Chamrak|ชำราก
  23000|Takang|ตะกาง
  23000|Tha Kum|ท่ากุ่ม
  23000|Tha Phrik|ท่าพริก
  23000|Bang Phra|บางพระ
  23000|Wang Krachae|วังกระแจะ
  23000|Nong Khan Song|หนองคันทรง
  23000|Nong Samet|หนองเสม็ด
  23000|Nong Sano|หนองโสน
  23000|Huang Nam Khao|ห้วงน้ำขาว
  23000|Huai Raeng|ห้วยแร้ง
  23000|Ao Yai|อ่าวใหญ่
  23000|Noen Sai|เนินทราย
  23000|Laem Klat|แหลมกลัด
 2305|Laem Ngop|แหลมงอบ
  23120|Khlong Yai|คลองใหญ่
  23120|Nam Chiao|น้ำเชี่ยว
  23120|Bang Pit|บางปิด
  23120|Laem Ngop|แหลมงอบ
63|Tak|ตาก
 6305|Tha Song Yang|ท่าสองยาง
  63150|Tha Song Yang|ท่าสองยาง
  63150|Mae Tan|แม่ต้าน
  63150|Mae Wa Luang|แม่วะหลวง
  63150|Mae Song|แม่สอง
  63150|Mae La|แม่หละ
  63150|Mae U-su|แม่อุสุ
 6302|Ban Tak|บ้านตาก
  63120|Tak Tok|ตากตก
  63120|Tak Ok|ตากออก
  63120|Thung Kracho|ทุ่งกระเชาะ
  63120|Thong Fa|ท้องฟ้า
  63120|Samo Khon|สมอโคน
  63120|Ko Taphao|เกาะตะเภา
  63120|Mae Salit|แม่สลิด
 6307|Phop Phra|พบพระ
  63160|Khiri Rat|คีรีราษฎร์
  63160|Chong Khaep|ช่องแคบ
  63160|Phop Phra|พบพระ
  63160|Ruam Thai Phatthana|รวมไทยพัฒนา
  63160|Wale|วาเล่ย์
 6309|Wang Chao|วังเจ้า
  63180|Na Bot|นาโบสถ์
  63180|Pradang|ประดาง
  63180|Chiang Thong|เชียงทอง
 6303|Sam Ngao|สามเงา
  63130|Ban Na|บ้านนา
  63130|Yokkrabat|ยกกระบัตร
  63130|Yan Ri|ย่านรี
  63130|Wang Chan|วังจันทร์
  63130|Wang Man|วังหมัน
  63130|Sam Ngao|สามเงา
 6308|Umphang|อุ้มผาง
  63170|Nong Luang|หนองหลวง
  63170|Umphang|อุ้มผาง
  63170|Mae Klong|แม่กลอง
  63170|Mae Chan|แม่จัน
  63170|Mae Lamung|แม่ละมุ้ง
  63170|Mokro|โมโกร
 6301|Mueang Tak|เมืองตาก
  63000|Taluk Klang Thung|ตลุกกลางทุ่ง
  63000|Nam Ruem|น้ำรึม
  63000|Pa Mamuang|ป่ามะม่วง
  63000|Rahaeng|ระแหง
  63000|Wang Prachop|วังประจบ
  63000|Wang Hin|วังหิน
  63000|Nong Bua Nuea|หนองบัวเหนือ
  63000|Nong Bua Tai|หนองบัวใต้
  63000|Nong Luang|หนองหลวง
  63000|Hua Diat|หัวเดียด
  63000|Chiang Ngoen|เชียงเงิน
  63000|Mae Tho|แม่ท้อ
  63000|Pong Daeng|โป่งแดง
  63000|Mai Ngam|ไม้งาม
 6304|Mae Ramat|แม่ระมาด
  63140|Khane Chue|ขะเนจื้อ
  63140|Phra That|พระธาตุ
  63140|Sam Muen|สามหมื่น
  63140|Mae Charao|แม่จะเรา
  63140|Mae Tuen|แม่ตื่น
  63140|Mae Ramat|แม่ระมาด
 6306|Mae Sot|แม่สอด
  63110|Dan Mae Lamao|ด่านแม่ละเมา
  63110|Tha Sai Luat|ท่าสายลวด
  63110|Phra That Pha Daeng|พระธาตุผาแดง
  63110|Phawo|พะวอ
  63110|Mahawan|มหาวัน
  63110|Mae Kasa|แม่กาษา
  63110|Mae Ku|แม่กุ
  63110|Mae Tao|แม่ตาว
  63110|Mae Pa|แม่ปะ
  63110|Mae Sot|แม่สอด
26|Nakhon Nayok|นครนายก
 2603|Ban Na|บ้านนา
  26110|Thong Lang|ทองหลาง
  26110|Bang O|บางอ้อ
  26110|Ban Na|บ้านนา
  26110|Ban Phrik|บ้านพริก
  26110|Ban Phrao|บ้านพร้าว
  26110|Pa Kha|ป่าขะ
  26110|Phikun Ok|พิกุลออก
  26110|Si Ka-ang|ศรีกะอาง
  26110|Asa|อาษา
  26110|Khao Pho|เขาเพิ่ม
 2602|Pak Phli|ปากพลี
  26130|Tha Ruea|ท่าเรือ
  26130|Na Hin Lat|นาหินลาด
  26130|Pak Phli|ปากพลี
  26130|Nong Saeng|หนองแสง
  26130|Ko Wai|เกาะหวาย
  26130|Ko Pho|เกาะโพธิ์
  26130|Khok Kruat|โคกกรวด
 2604|Ongkharak|องครักษ์
  26120|Khlong Yai|คลองใหญ่
  26120|Chumphon|ชุมพล
  26120|Sai Mun|ทรายมูล
  26120|Bang Pla Kot|บางปลากด
  26120|Bang Luk Suea|บางลูกเสือ
  26120|Bang Sombun|บางสมบูรณ์
  26120|Bueng San|บึงศาล
  26120|Phra Achan|พระอาจารย์
  26120|Sisa Krabue|ศีรษะกระบือ
  26120|Ongkharak|องครักษ์
  26120|Pho Thaen|โพธิ์แทน
 2601|Mueang Nakhon Nayok|เมืองนครนายก
  26000|Dong Lakhon|ดงละคร
  26000|Don Yo|ดอนยอ
  26000|Tha Chang|ท่าช้าง
  26000|Tha Sai|ท่าทราย
  26000|Nakhon Nayok|นครนายก
  26000|Ban Yai|บ้านใหญ่
  26000|Phrommani|พรหมณี
  26000|Wang Krachom|วังกระโจม
  26000|Si Chula|ศรีจุฬา
  26000|Si Nawa|ศรีนาวา
  26000|Sarika|สาริกา
  26000|Hin Tang|หินตั้ง
  26000|Khao Phra|เขาพระ
73|Nakhon Pathom|นครปฐม
 7302|Kamphaeng Saen|กำแพงแสน
  73180|Kratip|กระตีบ
  73140|Kamphaeng Saen|กำแพงแสน
  73140|Don Khoi|ดอนข่อย
  73140|Thung Kraphang Hom|ทุ่งกระพังโหม
  73140|Thung Khwang|ทุ่งขวาง
  73140|Thung Bua|ทุ่งบัว
  73140|Thung Luk Nok|ทุ่งลูกนก
  73140|Rang Phikun|รางพิกุล
  73140|Wang Nam Khiao|วังน้ำเขียว
  73180|Sa Phatthana|สระพัฒนา
  73140|Sa Si Mum|สระสี่มุม
  73140|Nong Krathum|หนองกระทุ่ม
  73140|Huai Khwang|ห้วยขวาง
  73180|Huai Muang|ห้วยม่วง
  73140|Huai Mon Thong|ห้วยหมอนทอง
 7304|Don Tum|ดอนตูม
  73150|Don Phutsa|ดอนพุทรา
  73150|Don Ruak|ดอนรวก
  73150|Ban Luang|บ้านหลวง
  73150|Lam Luk Bua|ลำลูกบัว
  73150|Lam Hoei|ลำเหย
  73150|Sam Ngam|สามง่าม
  73150|Huai Duan|ห้วยด้วน
  73150|Huai Phra|ห้วยพระ
 7303|Nakhon Chai Si|นครชัยศรี
  73120|Khun Kaeo|ขุนแก้ว
  73120|Ngio Rai|งิ้วราย
  73120|Don Faek|ดอนแฝก
  73120|Tha Krachap|ท่ากระชับ
  73120|Tha Tamnak|ท่าตำหนัก
  73120|Tha Phraya|ท่าพระยา
  73120|Nakhon Chai Si|นครชัยศรี
  73120|Bang Krabao|บางกระเบา
  73120|Bang Phra|บางพระ
  73120|Bang Rakam|บางระกำ
  73120|Bang Kaeo|บางแก้ว
  73120|Bang Kaeo Fa|บางแก้วฟ้า
  73120|Phaniat|พะเนียด
  73120|Lan Tak Fa|ลานตากฟ้า
  73120|Wat Lamut|วัดละมุด
  73120|Wat Samrong|วัดสำโรง
  73120|Wat Khae|วัดแค
  73120|Si Maha Pho|ศรีมหาโพธิ์
  73120|Sisa Thong|ศรีษะทอง
  73120|Sampathuan|สัมปทวน
  73120|Huai Phlu|ห้วยพลู
  73120|Laem Bua|แหลมบัว
  73120|Khok Phra Chedi|โคกพระเจดีย์
  73120|Thaiyawat|ไทยาวาส
 7305|Bang Len|บางเลน
  73130|Khlong Nok Krathung|คลองนกกระทุง
  73130|Don Tum|ดอนตูม
  73130|Naraphirom|นราภิรมย์
  73130|Nin Phet|นิลเพชร
  73130|Bua Pak Tha|บัวปากท่า
  73130|Bang Pla|บางปลา
  73130|Bang Phasi|บางภาษี
  73130|Bang Rakam|บางระกำ
  73190|Bang Luang|บางหลวง
  73130|Bang Len|บางเลน
  73130|Bang Sai Pa|บางไทรป่า
  73130|Lam Phaya|ลำพญา
  73190|Hin Mun|หินมูล
  73130|Sai Ngam|ไทรงาม
  73130|Phai Hu Chang|ไผ่หูช้าง
 7307|Phutthamonthon|พุทธมณฑล
  73170|Khlong Yong|คลองโยง
  73170|Maha Sawat|มหาสวัสดิ์
  73170|Salaya|ศาลายา
 7306|Sam Phran|สามพราน
  73220|Krathum Lom|กระทุ่มล้ม
  73110|Khlong Chinda|คลองจินดา
  73110|Khlong Mai|คลองใหม่
  73110|Talat Chinda|ตลาดจินดา
  73210|Song Khanong|ทรงคนอง
  73110|Tha Kham|ท่าข้าม
  73110|Tha Talat|ท่าตลาด
  73210|Bang Krathuek|บางกระทึก
  73110|Bang Chang|บางช้าง
  73210|Bang Toei|บางเตย
  73110|Ban Mai|บ้านใหม่
  73110|Yai Cha|ยายชา
  73110|Sam Phran|สามพราน
  73110|Hom Kret|หอมเกร็ด
  73160|Om Yai|อ้อมใหญ่
  73210|Rai Khing|ไร่ขิง
 7301|Mueang Nakhon Pathom|เมืองนครปฐม
  73000|Don Yai Hom|ดอนยายหอม
  73000|Ta Kong|ตาก้อง
  73000|Thanon Khat|ถนนขาด
  73000|Thap Luang|ทัพหลวง
  73000|Thung Noi|ทุ่งน้อย
  73000|Thammasala|ธรรมศาลา
  73000|Nakhon Pathom|นครปฐม
  73000|Bang Khaem|บางแขม
  73000|Bo Phlap|บ่อพลับ
  73000|Ban Yang|บ้านยาง
  73000|Phra Pathom Chedi|พระปฐมเจดีย์
  73000|Phra Prathon|พระประโทน
  73000|Map Khae|มาบแค
  73000|Lam Phaya|ลำพยา
  73000|Wang Taku|วังตะกู
  73000|Wang Yen|วังเย็น
  73000|Sanam Chan|สนามจันทร์
  73000|Sra Kathiam|สระกะเทียม
  73000|Suan Pan|สวนป่าน
  73000|Sam Khwai Phueak|สามควายเผือก
  73000|Nong Ngu Lueam|หนองงูเหลือม
  73000|Nong Din Daeng|หนองดินแดง
  73000|Nong Pak Long|หนองปากโลง
  73000|Huai Chon Khe|ห้วยจรเข้
  73000|Phrong Maduea|โพรงมะเดื่อ
48|Nakhon Phanom|นครพนม
 4803|Tha Uthen|ท่าอุเทน
  48120|Tha Champa|ท่าจำปา
  48120|Tha Uthen|ท่าอุเทน
  48120|Phanom|พนอม
  48120|Phathai|พะทาย
  48120|Ram Rat|รามราช
  48120|Nong Thao|หนองเทา
  48120|Woen Phrabat|เวินพระบาท
  48120|Non Tan|โนนตาล
  48120|Chaiburi|ไชยบุรี
 4805|That Phanom|ธาตุพนม
  48110|Kut Chim|กุดฉิม
  48110|Don Nang Hong|ดอนนางหงส์
  48110|That Phanom|ธาตุพนม
  48110|That Phanom Nuea|ธาตุพนมเหนือ
  48110|Na Thon|นาถ่อน
  48110|Na Nat|นาหนาด
  48110|Nam Kam|น้ำก่ำ
  48110|Fang Daeng|ฝั่งแดง
  48110|Phra Klang Thung|พระกลางทุ่ง
  48110|Um Mao|อุ่มเหม้า
  48110|Saen Phan|แสนพัน
  48110|Phon Phaeng|โพนแพง
 4811|Na Thom|นาทม
  48140|Don Toei|ดอนเตย
  48140|Na Thom|นาทม
  48140|Nong Son|หนองซน
 4809|Na Wa|นาหว้า
  48180|Tha Ruea|ท่าเรือ
  48180|Na Khun Yai|นาคูณใหญ่
  48180|Na Ngua|นางัว
  48180|Na Wa|นาหว้า
  48180|Ban Siao|บ้านเสียว
  48180|Lao Phatthana|เหล่าพัฒนา
 4807|Na Kae|นาแก
  48130|Kan Lueang|ก้านเหลือง
  48130|Kham Phi|คำพี้
  48130|Na Khu|นาคู่
  48130|Na Liang|นาเลียง
  48130|Na Kae|นาแก
  48130|Ban Kaeng|บ้านแก้ง
  48130|Phra Song|พระซอง
  48130|Phiman|พิมาน
  48130|Phum Kae|พุ่มแก
  48130|Si Chomphu|สีชมพู
  48130|Nong Bo|หนองบ่อ
  48130|Nong Sang|หนองสังข์
 4804|Ban Phaeng|บ้านแพง
  48140|Na Ngua|นางัว
  48140|Na Khe|นาเข
  48140|Ban Phaeng|บ้านแพง
  48140|Nong Waeng|หนองแวง
  48140|Phon Thong|โพนทอง
  48140|Phai Lom|ไผ่ล้อม
 4802|Pla Pak|ปลาปาก
  48160|Kutakai|กุตาไก้
  48160|Na Makhuea|นามะเขือ
  48160|Pla Pak|ปลาปาก
  48160|Maha Chai|มหาชัย
  48160|Nong Hi|หนองฮี
  48160|Nong Thao Yai|หนองเทาใหญ่
  48160|Khok Sawang|โคกสว่าง
  48160|Khok Sung|โคกสูง
 4812|Wang Yang|วังยาง
  48130|Yot Chat|ยอดชาด
  48130|Wang Yang|วังยาง
  48130|Nong Pho|หนองโพธิ์
  48130|Khok Si|โคกสี
 4808|Si Songkham|ศรีสงคราม
  48150|Tha Bo Songkham|ท่าบ่อสงคราม
  48150|Na Kham|นาคำ
  48150|Na Duea|นาเดื่อ
  48150|Ban Kha|บ้านข่า
  48150|Ban Ueang|บ้านเอื้อง
  48150|Si Songkham|ศรีสงคราม
  48150|Sam Phong|สามผง
  48150|Hat Phaeng|หาดแพง
  48150|Phon Sawang|โพนสว่าง
 4801|Mueang Nakhon Phanom|เมืองนครพนม
  48000|Kurukhu|กุรุคุ
  48000|Kham Thao|ขามเฒ่า
  48000|Kham Toei|คำเตย
  48000|Dong Khwang|ดงขวาง
  48000|Tha Kho|ท่าค้อ
  48000|Na Sai|นาทราย
  48000|Na Rat Khwai|นาราชควาย
  48000|Ban Klang|บ้านกลาง
  48000|Ban Phueng|บ้านผึ้ง
  48000|Wang Ta Mua|วังตามัว
  48000|Nong Yat|หนองญาติ
  48000|Nong Saeng|หนองแสง
  48000|At Samat|อาจสามารถ
  48000|Pho Tak|โพธิ์ตาก
  48000|Nai Mueang|ในเมือง
 4806|Renu Nakhon|เรณูนคร
  48170|Tha Lat|ท่าลาด
  48170|Na Kham|นาขาม
  48170|Na Ngam|นางาม
  48170|Nong Yang Chin|หนองย่างชิ้น
  48170|Renu|เรณู
  48170|Renu Tai|เรณูใต้
  48170|Khok Hin Hae|โคกหินแฮ่
  48170|Phon Thong|โพนทอง
 4810|Phon Sawan|โพนสวรรค์
  48190|Na Khamin|นาขมิ้น
  48190|Na Hua Bo|นาหัวบ่อ
  48190|Na Nai|นาใน
  48190|Ban Kho|บ้านค้อ
  48190|Phon Chan|โพนจาน
  48190|Phon Bok|โพนบก
  48190|Phon Sawan|โพนสวรรค์
30|Nakhon Ratchasima|นครราชสีมา
 3019|Kham Thale So|ขามทะเลสอ
  30280|Kham Thale So|ขามทะเลสอ
  30280|Bueng O|บึงอ้อ
  30280|Phan Dung|พันดุง
  30280|Nong Suang|หนองสรวง
  30280|Pong Daeng|โป่งแดง
 3011|Kham Sakae Saeng|ขามสะแกแสง
  30290|Kham Sakaesaeng|ขามสะแกแสง
  30290|Chiwuek|ชีวึก
  30290|Pha-ngat|พะงาด
  30290|Nong Hua Fan|หนองหัวฟาน
  30290|Mueang Nat|เมืองนาท
  30290|Mueang Kaset|เมืองเกษตร
  30290|Non Mueang|โนนเมือง
 3004|Khong|คง
  30260|Kham Sombun|ขามสมบูรณ์
  30260|Khu Khat|คูขาด
  30260|Don Yai|ดอนใหญ่
  30260|Ta Chan|ตาจั่น
  30260|Ban Prang|บ้านปรางค์
  30260|Nong Bua|หนองบัว
  30260|Nong Manao|หนองมะนาว
  30260|Thephalai|เทพาลัย
  30260|Mueang Khong|เมืองคง
  30260|Non Teng|โนนเต็ง
 3002|Khon Buri|ครบุรี
  30250|Khon Buri|ครบุรี
  30250|Khonburi Tai|ครบุรีใต้
  30250|Chorakhe Hin|จระเข้หิน
  30250|Tabaek Ban|ตะแบกบาน
  30250|Ban Mai|บ้านใหม่
  30250|Map Tako En|มาบตะโกเอน
  30250|Lam Phiak|ลำเพียก
  30250|Sa Wan Phraya|สระว่านพระยา
  30250|Oraphim|อรพิมพ์
  30250|Chaliang|เฉลียง
  30250|Chae|แชะ
  30250|Khok Krachai|โคกกระชาย
 3006|Chakkarat|จักราช
  30230|Khlong Mueang|คลองเมือง
  30230|Chakkarat|จักราช
  30230|Thong Lang|ทองหลาง
  30230|Si Lako|ศรีละกอ
  30230|Si Suk|สีสุก
  30230|Nong Kham|หนองขาม
  30230|Nong Phluang|หนองพลวง
  30230|Hin Khon|หินโคน
 3017|Chum Phuang|ชุมพวง
  30270|Chum Phuang|ชุมพวง
  30270|Talat Sai|ตลาดไทร
  30270|Tha Lat|ท่าลาด
  30270|Prasuk|ประสุข
  30270|Sarai|สาหร่าย
  30270|Nong Lak|หนองหลัก
  30270|Non Tum|โนนตูม
  30270|Non Yo|โนนยอ
  30270|Non Rang|โนนรัง
 3008|Dan Khun Thot|ด่านขุนทด
  30210|Kut Phiman|กุดพิมาน
  30210|Dan Khun Thot|ด่านขุนทด
  30210|Dan Nok|ด่านนอก
  30210|Dan Nai|ด่านใน
  30210|Takhian|ตะเคียน
  30210|Ban Kao|บ้านเก่า
  36220|Ban Praeng|บ้านแปรง
  30210|Phan Chana|พันชนะ
  30210|Sa Chorakhe|สระจรเข้
  30210|Nong Krat|หนองกราด
  30210|Nong Bua Takiat|หนองบัวตะเกียด
  30210|Nong Bua Lakhon|หนองบัวละคร
  36220|Nong Sai|หนองไทร
  30210|Hin Dat|หินดาด
  30210|Huai Bong|ห้วยบง
  30210|Non Mueang Phatthana|โนนเมืองพัฒนา
 3030|Bua Lai|บัวลาย
  30120|Bua Lai|บัวลาย
  30120|Nong Wa|หนองหว้า
  30120|Mueang Phalai|เมืองพะไล
  30120|Non Chan|โนนจาน
 3012|Bua Yai|บัวใหญ่
  30120|Kut Chok|กุดจอก
  30120|Khun Thong|ขุนทอง
  30120|Don Tanin|ดอนตะหนิน
  30120|Dan Chang|ด่านช้าง
  30120|Bua Yai|บัวใหญ่
  30120|Nong Bua Sa-at|หนองบัวสะอาด
  30120|Nong Chaeng Yai|หนองแจ้งใหญ่
  30120|Huai Yang|ห้วยยาง
  30120|Sema Yai|เสมาใหญ่
  30120|Non Thonglang|โนนทองหลาง
 3005|Ban Lueam|บ้านเหลื่อม
  30350|Cho Raka|ช่อระกา
  30350|Ban Lueam|บ้านเหลื่อม
  30350|Wang Pho|วังโพธิ์
  30350|Khok Krabueang|โคกกระเบื้อง
 3013|Prathai|ประทาย
  30180|Krathum Rai|กระทุ่มราย
  30180|Don Man|ดอนมัน
  30180|Talat Sai|ตลาดไทร
  30180|Thung Sawang|ทุ่งสว่าง
  30180|Nang Ram|นางรำ
  30180|Prathai|ประทาย
  30180|Wang Mai Daeng|วังไม้แดง
  30180|Nong Khai|หนองค่าย
  30180|Nong Phluang|หนองพลวง
  30180|Han Huai Sai|หันห้วยทราย
  30180|Mueang Don|เมืองโดน
  30180|Khok Klang|โคกกลาง
  30180|Non Phet|โนนเพ็ด
 3014|Pak Thong Chai|ปักธงชัย
  30150|Ngio|งิ้ว
  30150|Don|ดอน
  30150|Takhop|ตะขบ
  30150|Takhu|ตะคุ
  30150|Tum|ตูม
  30150|Thong Chai Nuea|ธงชัยเหนือ
  30150|Nok Ok|นกออก
  30150|Bo Pla Thong|บ่อปลาทอง
  30150|Phu Luang|ภูหลวง
  30150|Lam Nang Kaeo|ลำนางแก้ว
  30150|Sakae Rat|สะแกราช
  30150|Samrong|สำโรง
  30150|Suk Kasem|สุขเกษม
  30150|Kasem Sap|เกษมทรัพย์
  30150|Mueang Pak|เมืองปัก
  30150|Khok Thai|โคกไทย
 3021|Pak Chong|ปากช่อง
  30320|Klang Dong|กลางดง
  30130|Khanong Phra|ขนงพระ
  30130|Khlong Muang|คลองม่วง
  30130|Chanthuek|จันทึก
  30130|Pak Chong|ปากช่อง
  30320|Phaya Yen|พญาเย็น
  30130|Wang Katha|วังกะทะ
  30130|Wang Sai|วังไทร
  30130|Nong Nam Daeng|หนองน้ำแดง
  30130|Nong Sarai|หนองสาหร่าย
  30130|Mu Si|หมูสี
  30130|Pong Talong|โป่งตาลอง
 3028|Phra Thong Kham|พระทองคำ
  30220|Thap Rang|ทัพรั้ง
  30220|Phang Thiam|พังเทียม
  30220|Map Krat|มาบกราด
  30220|Sa Phra|สระพระ
  30220|Nong Hoi|หนองหอย
 3015|Phimai|พิมาย
  30110|Krachon|กระชอน
  30110|Krabueang Yai|กระเบื้องใหญ่
  30110|Chiwan|ชีวาน
  30110|Dong Yai|ดงใหญ่
  30110|Tha Luang|ท่าหลวง
  30110|Than Lalot|ธารละหลอด
  30110|Nikhom Sang Ton Eng|นิคมสร้างตนเอง
  30110|Rang Ka Yai|รังกาใหญ่
  30110|Samrit|สัมฤทธิ์
  30110|Nong Rawiang|หนองระเวียง
  30110|Bot|โบสถ์
  30110|Nai Mueang|ในเมือง
 3029|Lam Thamenchai|ลำทะเมนชัย
  30270|Khui|ขุย
  30270|Chong Maeo|ช่องแมว
  30270|Ban Yang|บ้านยาง
  30270|Phlai|ไพล
 3025|Wang Nam Khiao|วังน้ำเขียว
  30150|Raroeng|ระเริง
  30370|Wang Nam Khiao|วังน้ำเขียว
  30370|Wang Mi|วังหมี
  30370|Udom Sap|อุดมทรัพย์
  30370|Thai Samakkhi|ไทยสามัคคี
 3020|Sikhio|สีคิ้ว
  30140|Kritsana|กฤษณา
  30140|Kut Noi|กุดน้อย
  30340|Khlong Phai|คลองไผ่
  30140|Don Mueang|ดอนเมือง
  30140|Ban Han|บ้านหัน
  30140|Mittaphap|มิตรภาพ
  30340|Lat Bua Khao|ลาดบัวขาว
  30140|Wang Rong Yai|วังโรงใหญ่
  30140|Sikhio|สีคิ้ว
  30140|Nong Nam Sai|หนองน้ำใส
  30140|Nong Bua Noi|หนองบัวน้อย
  30140|Nong Ya Khao|หนองหญ้าขาว
 3031|Sida|สีดา
  30430|Sam Mueang|สามเมือง
  30430|Sida|สีดา
  30430|Nong Tat Ain|หนองตาดใหญ่
  30430|Non Pradu|โนนประดู่
  30430|Phon Thong|โพนทอง
 3018|Sung Noen|สูงเนิน
  30380|Kut Chik|กุดจิก
  30380|Na Klang|นากลาง
  30170|Bung Khilek|บุ่งขี้เหล็ก
  30170|Makluea Kao|มะเกลือเก่า
  30170|Makluea Mai|มะเกลือใหม่
  30170|Sung Noen|สูงเนิน
  30380|Nong Takai|หนองตะไก้
  30170|Sema|เสมา
  30170|Khorat|โคราช
  30170|Khong Yang|โค้งยาง
  30170|Non Kha|โนนค่า
 3022|Nong Bunmak|หนองบุญมาก
  30410|Ban Mai|บ้านใหม่
  30410|Lung Khwao|ลุงเขว้า
  30410|Saraphi|สารภี
  30410|Nong Takai|หนองตะไก้
  30410|Nong Bu N Nak|หนองบุนนาก
  30410|Nong Hua Raet|หนองหัวแรต
  30410|Nong Mai Phai|หนองไม้ไผ่
  30410|Laem Thong|แหลมทอง
  30410|Thai Charoen|ไทยเจริญ
 3016|Huai Thalaeng|ห้วยแถลง
  30240|Kong Rot|กงรถ
  30240|Ngio|งิ้ว
  30240|Tako|ตะโก
  30240|Thap Sawai|ทับสวาย
  30240|Lung Takhian|หลุ่งตะเคียน
  30240|Lung Pradu|หลุ่งประดู่
  30240|Hin Dat|หินดาด
  30240|Huai Khaen|ห้วยแคน
  30240|Huai Thalaeng|ห้วยแถลง
  30240|Mueang Phlapphla|เมืองพลับพลา
 3032|Chaloem Phra Kiat|เฉลิมพระเกียรติ
  30230|Chang Thong|ช้างทอง
  30230|Tha Chang|ท่าช้าง
  30230|Phra Phut|พระพุทธ
  30000|Nong Ngu Lueam|หนองงูเหลือม
  30230|Nong Yang|หนองยาง
 3026|Thepharak|เทพารักษ์
  30210|Bueng Prue|บึงปรือ
  30210|Wang Yai Thong|วังยายทอง
  30210|Samnak Takhro|สำนักตะคร้อ
  30210|Nong Waeng|หนองแวง
 3001|Mueang Nakhon Ratchasima|เมืองนครราชสีมา
  30310|Cho Ho|จอหอ
  30310|Talat|ตลาด
  30000|Ban Ko|บ้านเกาะ
  30310|Ban Pho|บ้านโพธิ์
  30000|Ban Mai|บ้านใหม่
  30000|Pru Yai|ปรุใหญ่
  30000|Phon Krang|พลกรัง
  30000|Phanao|พะเนา
  30000|Phutsa|พุดซา
  30000|Maroeng|มะเริง
  30000|Si Mum|สีมุม
  30000|Suranari|สุรนารี
  30000|Nong Krathum|หนองกระทุ่ม
  30000|Nong Chabok|หนองจะบก
  30000|Nong Bua Sala|หนองบัวศาลา
  30000|Nong Rawiang|หนองระเวียง
  30310|Nong Khai Nam|หนองไข่น้ำ
  30000|Nong Phai Lom|หนองไผ่ล้อม
  30000|Muen Wai|หมื่นไวย
  30000|Hua Thale|หัวทะเล
  30280|Khok Kruat|โคกกรวด
  30310|Khok Sung|โคกสูง
  30000|Pho Klang|โพธิ์กลาง
  30000|Nai Mueang|ในเมือง
  30000|Chai Mongkhon|ไชยมงคล
 3027|Mueang Yang|เมืองยาง
  30270|Krabueang Nok|กระเบื้องนอก
  30270|Lahan Pla Khao|ละหานปลาค้าว
  30270|Mueang Yang|เมืองยาง
  30270|Non Udom|โนนอุดม
 3003|Soeng Sang|เสิงสาง
  30330|Kut Bot|กุดโบสถ์
  30330|Ban Rat|บ้านราษฎร์
  30330|Sa Takhian|สระตะเคียน
  30330|Suk Phaibun|สุขไพบูลย์
  30330|Soeng Sang|เสิงสาง
  30330|Non Sombun|โนนสมบูรณ์
 3023|Kaeng Sanam Nang|แก้งสนามนาง
  30440|Bueng Phalai|บึงพะไล
  30440|Bueng Samrong|บึงสำโรง
  30440|Si Suk|สีสุก
  30440|Kaeng Sanam Nang|แก้งสนามนาง
  30440|Non Samran|โนนสำราญ
 3007|Chok Chai|โชคชัย
  30190|Krathok|กระโทก
  30190|Dan Kwian|ด่านเกวียน
  30190|Thung Arun|ทุ่งอรุณ
  30190|Tha Chalung|ท่าจะหลุง
  30190|Tha Lat Khao|ท่าลาดขาว
  30190|Tha Ang|ท่าอ่าง
  30190|Tha Yiam|ท่าเยี่ยม
  30190|Phlapphla|พลับพลา
  30190|Lalom Mai Phatthana|ละลมใหม่พัฒนา
  30190|Chok Chai|โชคชัย
 3010|Non Sung|โนนสูง
  30160|Kham Thao|ขามเฒ่า
  30160|Chan-at|จันอัด
  30160|Don Chomphu|ดอนชมพู
  30160|Don Wai|ดอนหวาย
  30160|Dan Khla|ด่านคล้า
  30420|Than Prasat|ธารปราสาท
  30160|Bing|บิง
  30160|Phon Songkhram|พลสงคราม
  30160|Makha|มะค่า
  30160|Lam Kho Hong|ลำคอหงษ์
  30160|Lam Mun|ลำมูล
  30160|Lum Khao|หลุมข้าว
  30160|Mueang Prasat|เมืองปราสาท
  30160|Tanot|โตนด
  30160|Non Sung|โนนสูง
  30160|Mai|ใหม่
 3024|Non Daeng|โนนแดง
  30360|Don Yao Yai|ดอนยาวใหญ่
  30360|Wang Hin|วังหิน
  30360|Sam Phaniang|สำพะเนียง
  30360|Non Ta Then|โนนตาเถร
  30360|Non Daeng|โนนแดง
 3009|Non Thai|โนนไทย
  30220|Kampang|กำปัง
  30220|Khang Phlu|ค้างพลู
  30220|Dan Chak|ด่านจาก
  30220|Thanon Pho|ถนนโพธิ์
  30220|Banlang|บัลลังก์
  30220|Ban Wang|บ้านวัง
  30220|Makha|มะค่า
  30220|Sai O|สายออ
  30220|Samrong|สำโรง
  30220|Non Thai|โนนไทย
80|Nakhon Si Thammarat|นครศรีธรรมราช
 8015|Khanom|ขนอม
  80210|Khanom|ขนอม
  80210|Khuan Thong|ควนทอง
  80210|Thong Nian|ท้องเนียน
 8019|Chulabhorn|จุฬาภรณ์
  80130|Khuan Nong Khwa|ควนหนองคว้า
  80130|Thung Pho|ทุ่งโพธิ์
  80130|Na Mo Bun|นาหมอบุญ
  80180|Ban Khuan Mut|บ้านควนมุด
  80180|Ban Cha-uat|บ้านชะอวด
  80130|Sam Tampn|สามตำบล
 8004|Chawang|ฉวาง
  80260|Kapiat|กะเปียด
  80250|Chan Di|จันดี
  80150|Chawang|ฉวาง
  80150|Na Kacha|นากะชะ
  80260|Na Khliang|นาเขลียง
  80260|Na Wae|นาแว
  80250|La-ai|ละอาย
  80260|Huai Prik|ห้วยปริก
  80260|Mai Riang|ไม้เรียง
  80150|Saira|ไสหร้า
 8007|Cha-uat|ชะอวด
  80180|Khon Hat|ขอนหาด
  80180|Khuan Nong Hong|ควนหนองหงษ์
  80180|Cha-uat|ชะอวด
  80180|Tha Pracha|ท่าประจะ
  80180|Tha Samet|ท่าเสม็ด
  80180|Nang Long|นางหลง
  80180|Ban Tun|บ้านตูล
  80180|Wang Ang|วังอ่าง
  80180|Ko Khan|เกาะขันธ์
  80180|Khao Phra Thong|เขาพระทอง
  80180|Khreng|เคร็ง
 8022|Chang Klang|ช้างกลาง
  80250|Chang Klang|ช้างกลาง
  80250|Suan Khan|สวนขัน
  80250|Lak Chang|หลักช้าง
 8018|Tham Phannara|ถ้ำพรรณรา
  80260|Khlong Se|คลองเส
  80260|Dusit|ดุสิต
  80260|Tham Phannara|ถ้ำพรรณรา
 8009|Thung Song|ทุ่งสง
  80310|Kapang|กะปาง
  80110|Khuan Krot|ควนกรด
  80110|Chamai|ชะมาย
  80110|Tham Yai|ถ้ำใหญ่
  80110|Thi Wang|ที่วัง
  80110|Na Luang Sen|นาหลวงเสน
  80110|Na Pho|นาโพธิ์
  80110|Na Mai Phai|นาไม้ไผ่
  80110|Nam Tok|น้ำตก
  80110|Pak Phraek|ปากแพรก
  80110|Nong Hong|หนองหงส์
  80110|Khao Khao|เขาขาว
  80110|Khao Ro|เขาโร
 8011|Thung Yai|ทุ่งใหญ่
  80240|Krung Yan|กรุงหยัน
  80240|Kurae|กุแหระ
  80240|Thung Sang|ทุ่งสัง
  80240|Thung Yai|ทุ่งใหญ่
  80240|Tha Yang|ท่ายาง
  80240|Bang Rup|บางรูป
  80240|Prik|ปริก
 8008|Tha Sala|ท่าศาลา
  80160|Klai|กลาย
  80160|Don Tako|ดอนตะโก
  80160|Taling Chan|ตลิ่งชัน
  80160|Tha Khuen|ท่าขึ้น
  80160|Tha Sala|ท่าศาลา
  80160|Sa Kaeo|สระแก้ว
  80160|Hua Taphan|หัวตะพาน
  80160|Pho Thong|โพธิ์ทอง
  80160|Mokkhalan|โมคลาน
  80160|Thai Buri|ไทยบุรี
 8021|Nopphitam|นบพิตำ
  80160|Krung Ching|กรุงชิง
  80160|Karo|กะหรอ
  80160|Nopphitam|นบพิตำ
  80160|Na Reng|นาเหรง
 8010|Na Bon|นาบอน
  80220|Thung Song|ทุ่งสง
  80220|Na Bon|นาบอน
  80220|Kaeo Saen|แก้วแสน
 8017|Bang Khan|บางขัน
  80360|Bang Khan|บางขัน
  80360|Ban Nikhom|บ้านนิคม
  80360|Ban Lamnao|บ้านลำนาว
  80360|Wang Hin|วังหิน
 8012|Pak Phanang|ปากพนัง
  80140|Khanap Nak|ขนาบนาก
  80370|Khlong Krabue|คลองกระบือ
  80330|Khlong Noi|คลองน้อย
  80330|Chamao|ชะเมา
  80140|Tha Phaya|ท่าพยา
  80370|Bang Taphong|บางตะพง
  80140|Bang Phra|บางพระ
  80370|Bang Sala|บางศาลา
  80140|Ban Phoeng|บ้านเพิง
  80370|Ban Mai|บ้านใหม่
  80140|Pak Phanang|ปากพนัง
  80370|Pak Phanang Fang Tawan Tok|ปากพนังฝั่งตะวันตก
  80140|Pak Phanang Fang Tawan Ok|ปากพนังฝั่งตะวันออก
  80140|Pak Phraek|ปากแพรก
  80370|Pa Rakam|ป่าระกำ
  80370|Hu Long|หูล่อง
  80330|Ko Thuat|เกาะทวด
  80140|Laem Talumphuk|แหลมตะลุมพุก
 8002|Phrom Khiri|พรหมคีรี
  80320|Thon Ong|ทอนหงส์
  80320|Na Riang|นาเรียง
  80320|Ban Ko|บ้านเกาะ
  80320|Phrommalok|พรหมโลก
  80320|In Khiri|อินคีรี
 8020|Phra Phrom|พระพรหม
  80000|Chang Sai|ช้างซ้าย
  80000|Thai Samphao|ท้ายสำเภา
  80000|Na Phru|นาพรุ
  80000|Na San|นาสาร
 8005|Phipun|พิปูน
  80270|Kathun|กะทูน
  80270|Khuan Klang|ควนกลาง
  80270|Phipun|พิปูน
  80270|Yang Khom|ยางค้อม
  80270|Khao Phra|เขาพระ
 8013|Ron Phibun|ร่อนพิบูลย์
  80130|Khuan Chum|ควนชุม
  80130|Khuan Phang|ควนพัง
  80130|Khuan Koei|ควนเกย
  80130|Ron Phibun|ร่อนพิบูลย์
  80350|Hin Tok|หินตก
  80350|Sao Thong|เสาธง
 8003|Lan Saka|ลานสกา
  80230|Kamlon|กำโลน
  80230|Khun Thale|ขุนทะเล
  80230|Tha Di|ท่าดี
  80230|Lan Saka|ลานสกา
  80230|Khao Kaeo|เขาแก้ว
 8014|Sichon|สิชล
  80120|Chalong|ฉลอง
  80120|Thung Prang|ทุ่งปรัง
  80120|Thung Sai|ทุ่งใส
  80120|Sichon|สิชล
  80120|Si Khit|สี่ขีด
  80120|Khao Noi|เขาน้อย
  80340|Theppharat|เทพราช
  80120|Plian|เปลี่ยน
  80340|Sao Phao|เสาเภา
 8016|Hua Sai|หัวไทร
  80170|Khuan Chalik|ควนชะลิก
  80170|Sai Khao|ทรายขาว
  80170|Tha Som|ท่าซอม
  80170|Bang Nop|บางนบ
  80170|Ban Ram|บ้านราม
  80170|Ram Kaeo|รามแก้ว
  80170|Na Saton|หน้าสตน
  80170|Hua Sai|หัวไทร
  80170|Ko Phet|เกาะเพชร
  80170|Khao Phang Krai|เขาพังไกร
  80170|Laem|แหลม
 8023|Chaloem Phra Kiat|เฉลิมพระเกียรติ
  80290|Don Tro|ดอนตรอ
  80290|Thang Phun|ทางพูน
  80190|Suan Luang|สวนหลวง
  80190|Chian Khao|เชียรเขา
 8006|Chian Yai|เชียรใหญ่
  80190|Karaket|การะเกด
  80190|Tha Khanan|ท่าขนาน
  80190|Thong Lamchiak|ท้องลำเจียก
  80190|Ban Klang|บ้านกลาง
  80190|Ban Noen|บ้านเนิน
  80190|Khao Phrabat|เขาพระบาท
  80190|Chian Yai|เชียรใหญ่
  80190|Suea Hueng|เสือหึง
  80190|Mae Chao Yu Hua|แม่เจ้าอยู่หัว
  80190|Sai Mak|ไสหมาก
 8001|Mueang Nakhon Si Thammarat|เมืองนครศรีธรรมราช
  80280|Kamphaeng Sao|กำแพงเซา
  80000|Khlang|คลัง
  80280|Tha Ngio|ท่างิ้ว
  80000|Tha Sak|ท่าซัก
  80000|Tha Wang|ท่าวัง
  80000|Tha Ruea|ท่าเรือ
  80000|Tha Rai|ท่าไร่
  80280|Na Sai|นาทราย
  80000|Na Khian|นาเคียน
  80330|Bang Chak|บางจาก
  80000|Pak Nakhon|ปากนคร
  80000|Pak Phun|ปากพูน
  80000|Mamuang Song Ton|มะม่วงสองต้น
  80000|Pho Sadet|โพธิ์เสด็จ
  80000|Nai Mueang|ในเมือง
  80000|Chaiyamontri|ไชยมนตรี
60|Nakhon Sawan|นครสวรรค์
 6015|Chum Ta Bong|ชุมตาบง
  60150|Chum Ta Bong|ชุมตาบง
  60150|Pang Sawan|ปางสวรรค์
 6003|Chum Saeng|ชุมแสง
  60120|Khamang|ฆะมัง
  60120|Chum Saeng|ชุมแสง
  60250|Thap Krit|ทับกฤช
  60250|Thap Krit Tai|ทับกฤชใต้
  60120|Tha Mai|ท่าไม้
  60120|Bang Khian|บางเคียน
  60250|Phan Lan|พันลาน
  60120|Phikun|พิกุล
  60120|Nong Krachao|หนองกระเจา
  60120|Koei Chai|เกยไชย
  60120|Khok Mo|โคกหม้อ
  60120|Phai Sing|ไผ่สิงห์
 6012|Tak Fa|ตากฟ้า
  60190|Tak Fa|ตากฟ้า
  60190|Phu Nok Yung|พุนกยูง
  60190|Lam Phayon|ลำพยนต์
  60190|Suk Samran|สุขสำราญ
  60190|Nong Phikun|หนองพิกุล
  60190|Udom Thanya|อุดมธัญญา
  60190|Khao Chai Thong|เขาชายธง
 6007|Takhli|ตาคลี
  60260|Chan Sen|จันเสน
  60210|Chong Khae|ช่องแค
  60140|Takhli|ตาคลี
  60210|Phrom Nimit|พรหมนิมิต
  60260|Lat Thippharot|ลาดทิพรส
  60210|Soi Thong|สร้อยทอง
  60140|Nong Mo|หนองหม้อ
  60140|Nong Pho|หนองโพ
  60140|Hua Wai|หัวหวาย
  60210|Huai Hom|ห้วยหอม
 6008|Tha Tako|ท่าตะโก
  60160|Don Kha|ดอนคา
  60160|Thamnop|ทำนบ
  60160|Tha Tako|ท่าตะโก
  60160|Phanom Rok|พนมรอก
  60160|Phanom Set|พนมเศษ
  60160|Wang Mahakon|วังมหากร
  60160|Wang Yai|วังใหญ่
  60160|Sai Lamphong|สายลำโพง
  60160|Nong Luang|หนองหลวง
  60160|Hua Thanon|หัวถนน
 6005|Banphot Phisai|บรรพตพิสัย
  60180|Dan Chang|ด่านช้าง
  60180|Ta Khit|ตาขีด
  60180|Ta Sang|ตาสัง
  60180|Tha Ngio|ท่างิ้ว
  60180|Bang Ta Ngai|บางตาหงาย
  60180|Bang Kaeo|บางแก้ว
  60180|Bueng Pla Thu|บึงปลาทู
  60180|Ban Daen|บ้านแดน
  60180|Nong Krot|หนองกรด
  60180|Nong Ta Ngu|หนองตางู
  60180|Hukwang|หูกวาง
  60180|Ang Thong|อ่างทอง
  60180|Charoen Phon|เจริญผล
 6010|Phayuha Khiri|พยุหะคีรี
  60130|Tha Nam Oi|ท่าน้ำอ้อย
  60130|Nikhom Khao Bo Kaeo|นิคมเขาบ่อแก้ว
  60130|Nam Song|น้ำทรง
  60130|Phayuha|พยุหะ
  60130|Muang Hak|ม่วงหัก
  60130|Yang Khao|ยางขาว
  60130|Yan Matsi|ย่านมัทรี
  60130|Sa Thale|สระทะเล
  60130|Khao Kala|เขากะลา
  60130|Khao Thong|เขาทอง
  60130|Noen Makok|เนินมะกอก
 6011|Lat Yao|ลาดยาว
  60150|Ban Rai|บ้านไร่
  60150|Map Kae|มาบแก
  60150|Lat Yao|ลาดยาว
  60150|Wang Ma|วังม้า
  60150|Wang Mueang|วังเมือง
  60150|Sanchao Kai To|ศาลเจ้าไก่ต่อ
  60150|Sa Kaeo|สระแก้ว
  60150|Soi Lakhon|สร้อยละคร
  60150|Nong Nom Wua|หนองนมวัว
  60150|Nong Yao|หนองยาว
  60150|Huai Nam Hom|ห้วยน้ำหอม
  60150|Noen Khilek|เนินขี้เหล็ก
 6004|Nong Bua|หนองบัว
  60110|Thung Thong|ทุ่งทอง
  60110|Than Thahan|ธารทหาร
  60110|Wang Bo|วังบ่อ
  60110|Nong Klap|หนองกลับ
  60110|Nong Bua|หนองบัว
  60110|Huai Thua Nuea|ห้วยถั่วเหนือ
  60110|Huai Thua Tai|ห้วยถั่วใต้
  60110|Huai Ruam|ห้วยร่วม
  60110|Huai Yai|ห้วยใหญ่
 6006|Kao Liao|เก้าเลี้ยว
  60230|Maha Phot|มหาโพธิ
  60230|Nong Tao|หนองเต่า
  60230|Hua Dong|หัวดง
  60230|Kao Liao|เก้าเลี้ยว
  60230|Khao Din|เขาดิน
 6001|Mueang Nakhon Sawan|เมืองนครสวรรค์
  60000|Klang Daet|กลางแดด
  60000|Takhian Luean|ตะเคียนเลื่อน
  60000|Nakhon Sawan Tok|นครสวรรค์ตก
  60000|Nakhon Sawan Ok|นครสวรรค์ออก
  60000|Bang Phra Luang|บางพระหลวง
  60000|Bang Muang|บางม่วง
  60000|Bueng Senat|บึงเสนาท
  60000|Ban Makluea|บ้านมะเกลือ
  60000|Ban Kaeng|บ้านแก่ง
  60000|Pak Nam Pho|ปากน้ำโพ
  60000|Phra Non|พระนอน
  60000|Wat Sai|วัดไทรย์
  60240|Nong Krot|หนองกรด
  60240|Nong Kradon|หนองกระโดน
  60000|Nong Pling|หนองปลิง
  60000|Kriangkrai|เกรียงไกร
  60000|Khwae Yai|แควใหญ่
 6013|Mae Wong|แม่วงก์
  60150|Wang San|วังซ่าน
  60150|Khao Chon Kan|เขาชนกัน
  60150|Mae Wong|แม่วงก์
  60150|Mae Le|แม่เล่ย์
 6014|Mae Poen|แม่เปิน
  60150|Mae Poen|แม่เปิน
 6002|Krok Phra|โกรกพระ
  60170|Na Klang|นากลาง
  60170|Bang Pramung|บางประมุง
  60170|Bang Mafo|บางมะฝ่อ
  60170|Yang Tan|ยางตาล
  60170|Sala Daeng|ศาลาแดง
  60170|Hat Sung|หาดสูง
  60170|Noen Kao|เนินกว้าว
  60170|Noen Sala|เนินศาลา
  60170|Krok Phra|โกรกพระ
 6009|Phaisali|ไพศาลี
  60220|Takhro|ตะคร้อ
  60220|Na Khom|นาขอม
  60220|Wang Khoi|วังข่อย
  60220|Wang Nam Lat|วังน้ำลัด
  60220|Samrong Chai|สำโรงชัย
  60220|Khok Duea|โคกเดื่อ
  60220|Pho Prasat|โพธิ์ประสาท
  60220|Phaisali|ไพศาลี
12|Nonthaburi|นนทบุรี
 1202|Bang Kruai|บางกรวย
  11130|Bang Kruai|บางกรวย
  11130|Bang Khanun|บางขนุน
  11130|Bang Khun Kong|บางขุนกอง
  11130|Bang Khu Wiang|บางคูเวียง
  11130|Bang Si Thong|บางสีทอง
  11130|Plai Bang|ปลายบาง
  11130|Maha Sawat|มหาสวัสดิ์
  11130|Wat Chalo|วัดชลอ
  11130|Sala Klang|ศาลากลาง
 1204|Bang Bua Thong|บางบัวทอง
  11110|Bang Khu Rat|บางคูรัด
  11110|Bang Bua Thong|บางบัวทอง
  11110|Bang Rak Phatthana|บางรักพัฒนา
  11110|Bang Rak Yai|บางรักใหญ่
  11110|Phimon Rat|พิมลราช
  11110|Lahan|ละหาร
  11110|Lam Pho|ลำโพ
  11110|Sano Loi|โสนลอย
 1203|Bang Yai|บางใหญ่
  11140|Bang Muang|บางม่วง
  11140|Bang Len|บางเลน
  11140|Bang Mae Nang|บางแม่นาง
  11140|Bang Yai|บางใหญ่
  11140|Ban Mai|บ้านใหม่
  11140|Sao Thong Hin|เสาธงหิน
 1206|Pak Kret|ปากเกร็ด
  11120|Khlong Khoi|คลองข่อย
  11120|Khlong Phra Udom|คลองพระอุดม
  11120|Khlong Kluea|คลองเกลือ
  11120|Tha It|ท่าอิฐ
  11120|Bang Talat|บางตลาด
  11120|Bang Tanai|บางตะไนย์
  11120|Bang Phlap|บางพลับ
  11120|Bang Phut|บางพูด
  11120|Ban Mai|บ้านใหม่
  11120|Pak Kret|ปากเกร็ด
  11120|Om Kret|อ้อมเกร็ด
  11120|Ko Kret|เกาะเกร็ด
 1201|Mueang Nonthaburi|เมืองนนทบุรี
  11000|Talat Khwan|ตลาดขวัญ
  11000|Tha Sai|ท่าทราย
  11000|Bang Kraso|บางกระสอ
  11000|Bang Krang|บางกร่าง
  11000|Bang Rak Noi|บางรักน้อย
  11000|Bang Si Mueang|บางศรีเมือง
  11000|Bang Khen|บางเขน
  11000|Bang Phai|บางไผ่
  11000|Suan Yai|สวนใหญ่
  11000|Sai Ma|ไทรม้า
 1205|Sai Noi|ไทรน้อย
  11150|Khun Si|ขุนศรี
  11150|Khlong Khwang|คลองขวาง
  11150|Thawi Watthana|ทวีวัฒนา
  11150|Ratt Nim|ราษฎร์นิยม
  11150|Nong Phrao Ngai|หนองเพรางาย
  11150|Sai Noi|ไทรน้อย
  11150|Sai Yai|ไทรใหญ่
96|Narathiwat|นราธิวาส
 9612|Chanae|จะแนะ
  96220|Chanae|จะแนะ
  96220|Chang Phueak|ช้างเผือก
  96220|Dusongyo|ดุซงญอ
  96220|Phadung Mat|ผดุงมาตร
 9602|Tak Bai|ตากใบ
  96110|Na Nak|นานาค
  96110|Bang Khun Thong|บางขุนทอง
  96110|Phron|พร่อน
  96110|Sala Mai|ศาลาใหม่
  96110|Ko Sathon|เกาะสะท้อน
  96110|Chehe|เจ๊ะเห
  96110|Khosit|โฆษิต
  96110|Phraiwan|ไพรวัน
 9603|Bacho|บาเจาะ
  96170|Kayo Mati|กาเยาะมาตี
  96170|Bacho|บาเจาะ
  96170|Bare Nuea|บาเระเหนือ
  96170|Bare Tai|บาเระใต้
  96170|Paluka Samo|ปะลุกาสาเมาะ
  96170|Lubo Sawo|ลุโบะสาวอ
 9604|Yi-ngo|ยี่งอ
  96180|Cho Bo|จอเบาะ
  96180|Tapoyo|ตะปอเยาะ
  96180|Yi-ngo|ยี่งอ
  96180|Lahan|ละหาร
  96180|Lubo Baya|ลุโบะบายะ
  96180|Lubo Buesa|ลุโบะบือซา
 9605|Ra-ngae|ระแงะ
  96130|Kalisa|กาลิซา
  96130|Tanyong Mat|ตันหยงมัส
  96130|Tanyong Limo|ตันหยงลิมอ
  96220|Bo-ngo|บองอ
  96130|Ba-ngo Sato|บาโงสะโต
  96130|Marue Botok|มะรือโบตก
  96130|Chaloem|เฉลิม
 9606|Rueso|รือเสาะ
  96150|Batong|บาตง
  96150|Rueso|รือเสาะ
  96150|Rueso Ok|รือเสาะออก
  96150|Lalo|ลาโละ
  96150|Samakkhi|สามัคคี
  96150|Sawo|สาวอ
  96150|Suwari|สุวารี
  96150|Riang|เรียง
  96150|Khok Sato|โคกสะตอ
 9607|Si Sakhon|ศรีสาคร
  96210|Kalong|กาหลง
  96210|Sako|ซากอ
  96210|Tamayung|ตะมะยูง
  96210|Si Banphot|ศรีบรรพต
  96210|Si Sakhon|ศรีสาคร
  96210|Choeng Khiri|เชิงคีรี
 9609|Sukhirin|สุคิริน
  96190|Phukhao Thong|ภูเขาทอง
  96190|Mamong|มาโมง
  96190|Rom Sai|ร่มไทร
  96190|Sukhirin|สุคิริน
  96190|Kia|เกียร์
 9611|Su-ngai Padi|สุไหงปาดี
  96140|Kawa|กาวะ
  96140|Paluru|ปะลุรู
  96140|Ri Ko|ริโก๋
  96140|Sako|สากอ
  96140|Su-ngai Padi|สุไหงปาดี
  96140|To Deng|โต๊ะเด็ง
 9610|Su-ngai Kolok|สุไหงโก-ลก
  96120|Pasemat|ปาเสมัส
  96120|Puyo|ปูโยะ
  96120|Muno|มูโนะ
  96120|Su-ngai Kolok|สุไหงโก-ลก
 9613|Cho-airong|เจาะไอร้อง
  96130|Chuap|จวบ
  96130|Bukit|บูกิต
  96130|Maruebo Ok|มะรือโบออก
 9601|Mueang Narathiwat|เมืองนราธิวาส
  96000|Kaluwo|กะลุวอ
  96000|Kaluwo Nuea|กะลุวอเหนือ
  96000|Bang Nak|บางนาค
  96000|Bang Po|บางปอ
  96000|Manang Tayo|มะนังตายอ
  96000|Lumphu|ลำภู
  96000|Khok Khian|โคกเคียน
 9608|Waeng|แว้ง
  96160|Kayu Khla|กายูคละ
  96160|Kholo|ฆอเลาะ
  96160|Erawan|เอราวัณ
  96160|Mae Dong|แม่ดง
  96160|Waeng|แว้ง
  96160|Lo Chut|โละจูด
55|Nan|น่าน
 5508|Thung Chang|ทุ่งช้าง
  55130|Ngop|งอบ
  55130|Thung Chang|ทุ่งช้าง
  55130|Pon|ปอน
  55130|Lae|และ
 5506|Tha Wang Pha|ท่าวังผา
  55140|Chom Phra|จอมพระ
  55140|Tan Chum|ตาลชุม
  55140|Tha Wang Pha|ท่าวังผา
  55140|Pa Kha|ป่าคา
  55140|Pha To|ผาตอ
  55140|Pha Thong|ผาทอง
  55140|Yom|ยม
  55140|Rim|ริม
  55140|Si Phum|ศรีภูมิ
  55140|Saen Thong|แสนทอง
 5504|Na Noi|นาน้อย
  55150|Na Noi|นาน้อย
  55150|Nam Tok|น้ำตก
  55150|Bua Yai|บัวใหญ่
  55150|Sisa Ket|ศรีษะเกษ
  55150|Sathan|สถาน
  55150|Santha|สันทะ
  55150|Chiang Khong|เชียงของ
 5510|Na Muen|นาหมื่น
  55180|Na Tha Nung|นาทะนุง
  55180|Bo Kaeo|บ่อแก้ว
  55180|Ping Luang|ปิงหลวง
  55180|Mueang Li|เมืองลี
 5512|Bo Kluea|บ่อเกลือ
  55220|Dong Phaya|ดงพญา
  55220|Bo Kluea Nuea|บ่อเกลือเหนือ
  55220|Bo Kluea Tai|บ่อเกลือใต้
  55220|Phu Fa|ภูฟ้า
 5503|Ban Luang|บ้านหลวง
  55190|Ban Phi|บ้านพี้
  55190|Ban Fa|บ้านฟ้า
  55190|Pa Kha Luang|ป่าคาหลวง
  55190|Suat|สวด
 5505|Pua|ปัว
  55120|Pua|ปัว
  55120|Pa Klang|ป่ากลาง
  55120|Phu Kha|ภูคา
  55120|Wora Nakhon|วรนคร
  55120|Sila Phet|ศิลาเพชร
  55120|Sila Laeng|ศิลาแลง
  55120|Sakat|สกาด
  55120|Sathan|สถาน
  55120|Uan|อวน
  55120|Chedi Chai|เจดีย์ชัย
  55120|Ngaeng|แงง
  55120|Chai Watthana|ไชยวัฒนา
 5514|Phu Phiang|ภูเพียง
  55000|Tha Nao|ท่าน้าว
  55000|Na Pang|นาปัง
  55000|Nam Kian|น้ำเกี๋ยน
  55000|Nam Kaen|น้ำแก่น
  55000|Fai Kaeo|ฝายแก้ว
  55000|Muang Tuet|ม่วงตึ๊ด
  55000|Mueang Chang|เมืองจัง
 5513|Song Khwae|สองแคว
  55160|Chon Daen|ชนแดน
  55160|Na Rai Luang|นาไร่หลวง
  55160|Yot|ยอด
 5511|Santi Suk|สันติสุข
  55210|Du Phong|ดู่พงษ์
  55210|Pa Laeo Luang|ป่าแลวหลวง
  55210|Phong|พงษ์
 5515|Chaloem Phra Kiat|เฉลิมพระเกียรติ
  55130|Khun Nan|ขุนน่าน
  55130|Huai Kon|ห้วยโก๋น
 5509|Chiang Klang|เชียงกลาง
  55160|Phaya Kaeo|พญาแก้ว
  55160|Phra That|พระธาตุ
  55160|Phra Phutthabat|พระพุทธบาท
  55160|Chiang Klang|เชียงกลาง
  55160|Chiang Khan|เชียงคาน
  55160|Puea|เปือ
 5501|Mueang Nan|เมืองน่าน
  55000|Kong Khwai|กองควาย
  55000|Du Tai|ดู่ใต้
  55000|Thuem Tong|ถืมตอง
  55000|Na Sao|นาซาว
  55000|Bo|บ่อ
  55000|Pha Sing|ผาสิงห์
  55000|Suak|สวก
  55000|Sa Nian|สะเนียน
  55000|Rueang|เรือง
  55000|Nai Wiang|ในเวียง
  55000|Chaiya Sathan|ไชยสถาน
 5507|Wiang Sa|เวียงสา
  55110|Klang Wiang|กลางเวียง
  55110|Khueng|ขึ่ง
  55110|Chom Chan|จอมจันทร์
  55110|Tan Chum|ตาลชุม
  55110|Thung Si Thong|ทุ่งศรีทอง
  55110|Na Lueang|นาเหลือง
  55110|Nam Pua|น้ำปั้ว
  55110|Nam Muap|น้ำมวบ
  55110|Pong Sanuk|ปงสนุก
  55110|Yap Hua Na|ยาบหัวนา
  55110|San|ส้าน
  55110|San Na Nong Mai|ส้านนาหนองใหม่
  55110|Ai Na Lai|อ่ายนาไลย
  55110|Mae Khaning|แม่ขะนิง
  55110|Mae Sa|แม่สา
  55110|Mae Sakhon|แม่สาคร
  55110|Lai Nan|ไหล่น่าน
 5502|Mae Charim|แม่จริม
  55170|Nam Pai|น้ำปาย
  55170|Nam Phang|น้ำพาง
  55170|Nong Daeng|หนองแดง
  55170|Mo Mueang|หมอเมือง
  55170|Mae Charim|แม่จริม
38|Bueng Kan|บึงกาฬ
 3806|Bueng Khong Long|บึงโขงหลง
  38220|Dong Bang|ดงบัง
  38220|Tha Dok Kham|ท่าดอกคำ
  38220|Bueng Khong Long|บึงโขงหลง
  38220|Pho Mak Khaeng|โพธิ์หมากแข้ง
  38000|Bung Khla|บุ่งคล้า
  38000|Nong Doen|หนองเดิ่น
  38000|Khok Kwang|โคกกว้าง
  38190|Na Kang|นากั้ง
  38190|Na Dong|นาดง
  38190|Pak Khat|ปากคาด
  38190|Som Sanuk|สมสนุก
  38190|Nong Yong|หนองยอง
  38190|Non Sila|โนนศิลา
  38180|Don Ya Nang|ดอนหญ้านาง
  38180|Pa Faek|ป่าแฝก
  38180|Phon Charoen|พรเจริญ
  38180|Wang Chomphu|วังชมภู
  38180|Si Chomphu|ศรีชมภู
  38180|Si Samran|ศรีสำราญ
  38180|Nong Hua Chang|หนองหัวช้าง
  38210|Chum Phu Phon|ชุมภูพร
  38210|Na Sabaeng|นาสะแบง
  38210|Na Sing|นาสิงห์
  38210|Na Saeng|นาแสง
  38210|Si Wilai|ศรีวิไล
  38150|Sang|ซาง
  38150|Tha Kok Daeng|ท่ากกแดง
  38150|Tha Sa-at|ท่าสะอาด
  38150|Nam Chan|น้ำจั้น
  38150|Ban Tong|บ้านต้อง
  38150|Pong Hai|ป่งไฮ
  38150|Nong Thum|หนองทุ่ม
  38150|Seka|เซกา
  38150|Sok Kam|โสกก่าม
  38000|Kham Na Di|คำนาดี
  38000|Chaiyaphon|ชัยพร
  38000|Na Sawan|นาสวรรค์
  38000|Bueng Kan|บึงกาฬ
  38000|Wisit|วิศิษฐ์
  38000|Non Sawang|โนนสว่าง
  38000|Nong Loeng|หนองเลิง
  38000|Ho Kham|หอคำ
  38000|Khok Kong|โคกก่อง
  38000|Non Sombun|โนนสมบูรณ์
  38000|Pong Pueai|โป่งเปือย
  38000|Khai Si|ไคสี
  38170|Kham Kaeo|คำแก้ว
  38170|Tham Charoen|ถ้ำเจริญ
  38170|Bua Tum|บัวตูม
  38170|Si Chomphu|ศรีชมภู
  38170|Nong Phan Tha|หนองพันทา
  38170|Lao Thong|เหล่าทอง
  38170|So|โซ่
 3808|Bung Khla|บุ่งคล้า
  38220|Dong Bang|ดงบัง
  38220|Tha Dok Kham|ท่าดอกคำ
  38220|Bueng Khong Long|บึงโขงหลง
  38220|Pho Mak Khaeng|โพธิ์หมากแข้ง
  38000|Bung Khla|บุ่งคล้า
  38000|Nong Doen|หนองเดิ่น
  38000|Khok Kwang|โคกกว้าง
  38190|Na Kang|นากั้ง
  38190|Na Dong|นาดง
  38190|Pak Khat|ปากคาด
  38190|Som Sanuk|สมสนุก
  38190|Nong Yong|หนองยอง
  38190|Non Sila|โนนศิลา
  38180|Don Ya Nang|ดอนหญ้านาง
  38180|Pa Faek|ป่าแฝก
  38180|Phon Charoen|พรเจริญ
  38180|Wang Chomphu|วังชมภู
  38180|Si Chomphu|ศรีชมภู
  38180|Si Samran|ศรีสำราญ
  38180|Nong Hua Chang|หนองหัวช้าง
  38210|Chum Phu Phon|ชุมภูพร
  38210|Na Sabaeng|นาสะแบง
  38210|Na Sing|นาสิงห์
  38210|Na Saeng|นาแสง
  38210|Si Wilai|ศรีวิไล
  38150|Sang|ซาง
  38150|Tha Kok Daeng|ท่ากกแดง
  38150|Tha Sa-at|ท่าสะอาด
  38150|Nam Chan|น้ำจั้น
  38150|Ban Tong|บ้านต้อง
  38150|Pong Hai|ป่งไฮ
  38150|Nong Thum|หนองทุ่ม
  38150|Seka|เซกา
  38150|Sok Kam|โสกก่าม
  38000|Kham Na Di|คำนาดี
  38000|Chaiyaphon|ชัยพร
  38000|Na Sawan|นาสวรรค์
  38000|Bueng Kan|บึงกาฬ
  38000|Wisit|วิศิษฐ์
  38000|Non Sawang|โนนสว่าง
  38000|Nong Loeng|หนองเลิง
  38000|Ho Kham|หอคำ
  38000|Khok Kong|โคกก่อง
  38000|Non Sombun|โนนสมบูรณ์
  38000|Pong Pueai|โป่งเปือย
  38000|Khai Si|ไคสี
  38170|Kham Kaeo|คำแก้ว
  38170|Tham Charoen|ถ้ำเจริญ
  38170|Bua Tum|บัวตูม
  38170|Si Chomphu|ศรีชมภู
  38170|Nong Phan Tha|หนองพันทา
  38170|Lao Thong|เหล่าทอง
  38170|So|โซ่
 3805|Pak Khat|ปากคาด
  38220|Dong Bang|ดงบัง
  38220|Tha Dok Kham|ท่าดอกคำ
  38220|Bueng Khong Long|บึงโขงหลง
  38220|Pho Mak Khaeng|โพธิ์หมากแข้ง
  38000|Bung Khla|บุ่งคล้า
  38000|Nong Doen|หนองเดิ่น
  38000|Khok Kwang|โคกกว้าง
  38190|Na Kang|นากั้ง
  38190|Na Dong|นาดง
  38190|Pak Khat|ปากคาด
  38190|Som Sanuk|สมสนุก
  38190|Nong Yong|หนองยอง
  38190|Non Sila|โนนศิลา
  38180|Don Ya Nang|ดอนหญ้านาง
  38180|Pa Faek|ป่าแฝก
  38180|Phon Charoen|พรเจริญ
  38180|Wang Chomphu|วังชมภู
  38180|Si Chomphu|ศรีชมภู
  38180|Si Samran|ศรีสำราญ
  38180|Nong Hua Chang|หนองหัวช้าง
  38210|Chum Phu Phon|ชุมภูพร
  38210|Na Sabaeng|นาสะแบง
  38210|Na Sing|นาสิงห์
  38210|Na Saeng|นาแสง
  38210|Si Wilai|ศรีวิไล
  38150|Sang|ซาง
  38150|Tha Kok Daeng|ท่ากกแดง
  38150|Tha Sa-at|ท่าสะอาด
  38150|Nam Chan|น้ำจั้น
  38150|Ban Tong|บ้านต้อง
  38150|Pong Hai|ป่งไฮ
  38150|Nong Thum|หนองทุ่ม
  38150|Seka|เซกา
  38150|Sok Kam|โสกก่าม
  38000|Kham Na Di|คำนาดี
  38000|Chaiyaphon|ชัยพร
  38000|Na Sawan|นาสวรรค์
  38000|Bueng Kan|บึงกาฬ
  38000|Wisit|วิศิษฐ์
  38000|Non Sawang|โนนสว่าง
  38000|Nong Loeng|หนองเลิง
  38000|Ho Kham|หอคำ
  38000|Khok Kong|โคกก่อง
  38000|Non Sombun|โนนสมบูรณ์
  38000|Pong Pueai|โป่งเปือย
  38000|Khai Si|ไคสี
  38170|Kham Kaeo|คำแก้ว
  38170|Tham Charoen|ถ้ำเจริญ
  38170|Bua Tum|บัวตูม
  38170|Si Chomphu|ศรีชมภู
  38170|Nong Phan Tha|หนองพันทา
  38170|Lao Thong|เหล่าทอง
  38170|So|โซ่
 3802|Phon Charoen|พรเจริญ
  38220|Dong Bang|ดงบัง
  38220|Tha Dok Kham|ท่าดอกคำ
  38220|Bueng Khong Long|บึงโขงหลง
  38220|Pho Mak Khaeng|โพธิ์หมากแข้ง
  38000|Bung Khla|บุ่งคล้า
  38000|Nong Doen|หนองเดิ่น
  38000|Khok Kwang|โคกกว้าง
  38190|Na Kang|นากั้ง
  38190|Na Dong|นาดง
  38190|Pak Khat|ปากคาด
  38190|Som Sanuk|สมสนุก
  38190|Nong Yong|หนองยอง
  38190|Non Sila|โนนศิลา
  38180|Don Ya Nang|ดอนหญ้านาง
  38180|Pa Faek|ป่าแฝก
  38180|Phon Charoen|พรเจริญ
  38180|Wang Chomphu|วังชมภู
  38180|Si Chomphu|ศรีชมภู
  38180|Si Samran|ศรีสำราญ
  38180|Nong Hua Chang|หนองหัวช้าง
  38210|Chum Phu Phon|ชุมภูพร
  38210|Na Sabaeng|นาสะแบง
  38210|Na Sing|นาสิงห์
  38210|Na Saeng|นาแสง
  38210|Si Wilai|ศรีวิไล
  38150|Sang|ซาง
  38150|Tha Kok Daeng|ท่ากกแดง
  38150|Tha Sa-at|ท่าสะอาด
  38150|Nam Chan|น้ำจั้น
  38150|Ban Tong|บ้านต้อง
  38150|Pong Hai|ป่งไฮ
  38150|Nong Thum|หนองทุ่ม
  38150|Seka|เซกา
  38150|Sok Kam|โสกก่าม
  38000|Kham Na Di|คำนาดี
  38000|Chaiyaphon|ชัยพร
  38000|Na Sawan|นาสวรรค์
  38000|Bueng Kan|บึงกาฬ
  38000|Wisit|วิศิษฐ์
  38000|Non Sawang|โนนสว่าง
  38000|Nong Loeng|หนองเลิง
  38000|Ho Kham|หอคำ
  38000|Khok Kong|โคกก่อง
  38000|Non Sombun|โนนสมบูรณ์
  38000|Pong Pueai|โป่งเปือย
  38000|Khai Si|ไคสี
  38170|Kham Kaeo|คำแก้ว
  38170|Tham Charoen|ถ้ำเจริญ
  38170|Bua Tum|บัวตูม
  38170|Si Chomphu|ศรีชมภู
  38170|Nong Phan Tha|หนองพันทา
  38170|Lao Thong|เหล่าทอง
  38170|So|โซ่
 3807|Si Wilai|ศรีวิไล
  38220|Dong Bang|ดงบัง
  38220|Tha Dok Kham|ท่าดอกคำ
  38220|Bueng Khong Long|บึงโขงหลง
  38220|Pho Mak Khaeng|โพธิ์หมากแข้ง
  38000|Bung Khla|บุ่งคล้า
  38000|Nong Doen|หนองเดิ่น
  38000|Khok Kwang|โคกกว้าง
  38190|Na Kang|นากั้ง
  38190|Na Dong|นาดง
  38190|Pak Khat|ปากคาด
  38190|Som Sanuk|สมสนุก
  38190|Nong Yong|หนองยอง
  38190|Non Sila|โนนศิลา
  38180|Don Ya Nang|ดอนหญ้านาง
  38180|Pa Faek|ป่าแฝก
  38180|Phon Charoen|พรเจริญ
  38180|Wang Chomphu|วังชมภู
  38180|Si Chomphu|ศรีชมภู
  38180|Si Samran|ศรีสำราญ
  38180|Nong Hua Chang|หนองหัวช้าง
  38210|Chum Phu Phon|ชุมภูพร
  38210|Na Sabaeng|นาสะแบง
  38210|Na Sing|นาสิงห์
  38210|Na Saeng|นาแสง
  38210|Si Wilai|ศรีวิไล
  38150|Sang|ซาง
  38150|Tha Kok Daeng|ท่ากกแดง
  38150|Tha Sa-at|ท่าสะอาด
  38150|Nam Chan|น้ำจั้น
  38150|Ban Tong|บ้านต้อง
  38150|Pong Hai|ป่งไฮ
  38150|Nong Thum|หนองทุ่ม
  38150|Seka|เซกา
  38150|Sok Kam|โสกก่าม
  38000|Kham Na Di|คำนาดี
  38000|Chaiyaphon|ชัยพร
  38000|Na Sawan|นาสวรรค์
  38000|Bueng Kan|บึงกาฬ
  38000|Wisit|วิศิษฐ์
  38000|Non Sawang|โนนสว่าง
  38000|Nong Loeng|หนองเลิง
  38000|Ho Kham|หอคำ
  38000|Khok Kong|โคกก่อง
  38000|Non Sombun|โนนสมบูรณ์
  38000|Pong Pueai|โป่งเปือย
  38000|Khai Si|ไคสี
  38170|Kham Kaeo|คำแก้ว
  38170|Tham Charoen|ถ้ำเจริญ
  38170|Bua Tum|บัวตูม
  38170|Si Chomphu|ศรีชมภู
  38170|Nong Phan Tha|หนองพันทา
  38170|Lao Thong|เหล่าทอง
  38170|So|โซ่
 3804|Seka|เซกา
  38220|Dong Bang|ดงบัง
  38220|Tha Dok Kham|ท่าดอกคำ
  38220|Bueng Khong Long|บึงโขงหลง
  38220|Pho Mak Khaeng|โพธิ์หมากแข้ง
  38000|Bung Khla|บุ่งคล้า
  38000|Nong Doen|หนองเดิ่น
  38000|Khok Kwang|โคกกว้าง
  38190|Na Kang|นากั้ง
  38190|Na Dong|นาดง
  38190|Pak Khat|ปากคาด
  38190|Som Sanuk|สมสนุก
  38190|Nong Yong|หนองยอง
  38190|Non Sila|โนนศิลา
  38180|Don Ya Nang|ดอนหญ้านาง
  38180|Pa Faek|ป่าแฝก
  38180|Phon Charoen|พรเจริญ
  38180|Wang Chomphu|วังชมภู
  38180|Si Chomphu|ศรีชมภู
  38180|Si Samran|ศรีสำราญ
  38180|Nong Hua Chang|หนองหัวช้าง
  38210|Chum Phu Phon|ชุมภูพร
  38210|Na Sabaeng|นาสะแบง
  38210|Na Sing|นาสิงห์
  38210|Na Saeng|นาแสง
  38210|Si Wilai|ศรีวิไล
  38150|Sang|ซาง
  38150|Tha Kok Daeng|ท่ากกแดง
  38150|Tha Sa-at|ท่าสะอาด
  38150|Nam Chan|น้ำจั้น
  38150|Ban Tong|บ้านต้อง
  38150|Pong Hai|ป่งไฮ
  38150|Nong Thum|หนองทุ่ม
  38150|Seka|เซกา
  38150|Sok Kam|โสกก่าม
  38000|Kham Na Di|คำนาดี
  38000|Chaiyaphon|ชัยพร
  38000|Na Sawan|นาสวรรค์
  38000|Bueng Kan|บึงกาฬ
  38000|Wisit|วิศิษฐ์
  38000|Non Sawang|โนนสว่าง
  38000|Nong Loeng|หนองเลิง
  38000|Ho Kham|หอคำ
  38000|Khok Kong|โคกก่อง
  38000|Non Sombun|โนนสมบูรณ์
  38000|Pong Pueai|โป่งเปือย
  38000|Khai Si|ไคสี
  38170|Kham Kaeo|คำแก้ว
  38170|Tham Charoen|ถ้ำเจริญ
  38170|Bua Tum|บัวตูม
  38170|Si Chomphu|ศรีชมภู
  38170|Nong Phan Tha|หนองพันทา
  38170|Lao Thong|เหล่าทอง
  38170|So|โซ่
 3801|Mueang Bueng Kan|เมืองบึงกาฬ
  38220|Dong Bang|ดงบัง
  38220|Tha Dok Kham|ท่าดอกคำ
  38220|Bueng Khong Long|บึงโขงหลง
  38220|Pho Mak Khaeng|โพธิ์หมากแข้ง
  38000|Bung Khla|บุ่งคล้า
  38000|Nong Doen|หนองเดิ่น
  38000|Khok Kwang|โคกกว้าง
  38190|Na Kang|นากั้ง
  38190|Na Dong|นาดง
  38190|Pak Khat|ปากคาด
  38190|Som Sanuk|สมสนุก
  38190|Nong Yong|หนองยอง
  38190|Non Sila|โนนศิลา
  38180|Don Ya Nang|ดอนหญ้านาง
  38180|Pa Faek|ป่าแฝก
  38180|Phon Charoen|พรเจริญ
  38180|Wang Chomphu|วังชมภู
  38180|Si Chomphu|ศรีชมภู
  38180|Si Samran|ศรีสำราญ
  38180|Nong Hua Chang|หนองหัวช้าง
  38210|Chum Phu Phon|ชุมภูพร
  38210|Na Sabaeng|นาสะแบง
  38210|Na Sing|นาสิงห์
  38210|Na Saeng|นาแสง
  38210|Si Wilai|ศรีวิไล
  38150|Sang|ซาง
  38150|Tha Kok Daeng|ท่ากกแดง
  38150|Tha Sa-at|ท่าสะอาด
  38150|Nam Chan|น้ำจั้น
  38150|Ban Tong|บ้านต้อง
  38150|Pong Hai|ป่งไฮ
  38150|Nong Thum|หนองทุ่ม
  38150|Seka|เซกา
  38150|Sok Kam|โสกก่าม
  38000|Kham Na Di|คำนาดี
  38000|Chaiyaphon|ชัยพร
  38000|Na Sawan|นาสวรรค์
  38000|Bueng Kan|บึงกาฬ
  38000|Wisit|วิศิษฐ์
  38000|Non Sawang|โนนสว่าง
  38000|Nong Loeng|หนองเลิง
  38000|Ho Kham|หอคำ
  38000|Khok Kong|โคกก่อง
  38000|Non Sombun|โนนสมบูรณ์
  38000|Pong Pueai|โป่งเปือย
  38000|Khai Si|ไคสี
  38170|Kham Kaeo|คำแก้ว
  38170|Tham Charoen|ถ้ำเจริญ
  38170|Bua Tum|บัวตูม
  38170|Si Chomphu|ศรีชมภู
  38170|Nong Phan Tha|หนองพันทา
  38170|Lao Thong|เหล่าทอง
  38170|So|โซ่
 3803|So Phisai|โซ่พิสัย
  38220|Dong Bang|ดงบัง
  38220|Tha Dok Kham|ท่าดอกคำ
  38220|Bueng Khong Long|บึงโขงหลง
  38220|Pho Mak Khaeng|โพธิ์หมากแข้ง
  38000|Bung Khla|บุ่งคล้า
  38000|Nong Doen|หนองเดิ่น
  38000|Khok Kwang|โคกกว้าง
  38190|Na Kang|นากั้ง
  38190|Na Dong|นาดง
  38190|Pak Khat|ปากคาด
  38190|Som Sanuk|สมสนุก
  38190|Nong Yong|หนองยอง
  38190|Non Sila|โนนศิลา
  38180|Don Ya Nang|ดอนหญ้านาง
  38180|Pa Faek|ป่าแฝก
  38180|Phon Charoen|พรเจริญ
  38180|Wang Chomphu|วังชมภู
  38180|Si Chomphu|ศรีชมภู
  38180|Si Samran|ศรีสำราญ
  38180|Nong Hua Chang|หนองหัวช้าง
  38210|Chum Phu Phon|ชุมภูพร
  38210|Na Sabaeng|นาสะแบง
  38210|Na Sing|นาสิงห์
  38210|Na Saeng|นาแสง
  38210|Si Wilai|ศรีวิไล
  38150|Sang|ซาง
  38150|Tha Kok Daeng|ท่ากกแดง
  38150|Tha Sa-at|ท่าสะอาด
  38150|Nam Chan|น้ำจั้น
  38150|Ban Tong|บ้านต้อง
  38150|Pong Hai|ป่งไฮ
  38150|Nong Thum|หนองทุ่ม
  38150|Seka|เซกา
  38150|Sok Kam|โสกก่าม
  38000|Kham Na Di|คำนาดี
  38000|Chaiyaphon|ชัยพร
  38000|Na Sawan|นาสวรรค์
  38000|Bueng Kan|บึงกาฬ
  38000|Wisit|วิศิษฐ์
  38000|Non Sawang|โนนสว่าง
  38000|Nong Loeng|หนองเลิง
  38000|Ho Kham|หอคำ
  38000|Khok Kong|โคกก่อง
  38000|Non Sombun|โนนสมบูรณ์
  38000|Pong Pueai|โป่งเปือย
  38000|Khai Si|ไคสี
  38170|Kham Kaeo|คำแก้ว
  38170|Tham Charoen|ถ้ำเจริญ
  38170|Bua Tum|บัวตูม
  38170|Si Chomphu|ศรีชมภู
  38170|Nong Phan Tha|หนองพันทา
  38170|Lao Thong|เหล่าทอง
  38170|So|โซ่
31|Buri Ram|บุรีรัมย์
 3103|Krasang|กระสัง
  31160|Krasang|กระสัง
  31160|Kanthararom|กันทรารมย์
  31160|Chum Saeng|ชุมแสง
  31160|Ban Prue|บ้านปรือ
  31160|Lamduan|ลำดวน
  31160|Si Phum|ศรีภูมิ
  31160|Song Chan|สองชั้น
  31160|Sung Noen|สูงเนิน
  31160|Nong Teng|หนองเต็ง
  31160|Huai Samran|ห้วยสำราญ
  31160|Mueang Phai|เมืองไผ่
 3102|Khu Mueang|คูเมือง
  31190|Khu Mueang|คูเมือง
  31190|Tum Yai|ตูมใหญ่
  31190|Ban Phae|บ้านแพ
  31190|Pa Khiap|ปะเคียบ
  31190|Phon Samran|พรสำราญ
  31190|Nong Khaman|หนองขมาร
  31190|Hin Lek Fai|หินเหล็กไฟ
 3118|Chamni|ชำนิ
  31110|Chamni|ชำนิ
  31110|Cho Phaka|ช่อผกา
  31110|Laluat|ละลวด
  31110|Nong Plong|หนองปล่อง
  31110|Mueang Yang|เมืองยาง
  31110|Khok Sanuan|โคกสนวน
 3104|Nang Rong|นางรอง
  31110|Kan Lueang|ก้านเหลือง
  31110|Chum Saeng|ชุมแสง
  31110|Thanon Hak|ถนนหัก
  31110|Sap Phraya|ทรัพย์พระยา
  31110|Thung Saeng Thong|ทุ่งแสงทอง
  31110|Nang Rong|นางรอง
  31110|Ban Sing|บ้านสิงห์
  31110|Lam Sai Yong|ลำไทรโยง
  31110|Sadao|สะเดา
  31110|Nong Kong|หนองกง
  31110|Nong Yai Phim|หนองยายพิมพ์
  31110|Nong Bot|หนองโบสถ์
  31110|Nong Sano|หนองโสน
  31110|Nong Sai|หนองไทร
  31110|Hua Thanon|หัวถนน
 3113|Na Pho|นาโพธิ์
  31230|Don Kok|ดอนกอก
  31230|Na Pho|นาโพธิ์
  31230|Ban Khu|บ้านคู
  31230|Ban Du|บ้านดู่
  31230|Si Sawang|ศรีสว่าง
 3108|Ban Kruat|บ้านกรวด
  31180|Chanthop Phet|จันทบเพชร
  31180|Bueng Charoen|บึงเจริญ
  31180|Ban Kruat|บ้านกรวด
  31180|Prasat|ปราสาท
  31180|Sai Taku|สายตะกู
  31180|Nong Mai Ngam|หนองไม้งาม
  31180|Hin Lat|หินลาด
  31180|Khao Din Nuea|เขาดินเหนือ
  31180|Non Charoen|โนนเจริญ
 3121|Ban Dan|บ้านด่าน
  31000|Ban Dan|บ้านด่าน
  31000|Prasat|ปราสาท
  31000|Wang Nuea|วังเหนือ
  31000|Non Khwang|โนนขวาง
 3119|Ban Mai Chaiyaphot|บ้านใหม่ไชยพจน์
  31120|Ku Suan Taeng|กู่สวนแตง
  31120|Thong Lang|ทองหลาง
  31120|Nong Yueang|หนองเยือง
  31120|Nong Waeng|หนองแวง
  31120|Daeng Yai|แดงใหญ่
 3107|Prakhon Chai|ประโคนชัย
  31140|Chon Khe Mak|จรเข้มาก
  31140|Tako Taphi|ตะโกตาพิ
  31140|Ban Sai|บ้านไทร
  31140|Prathat Bu|ประทัดบุ
  31140|Prakhon Chai|ประโคนชัย
  31140|Pang Ku|ปังกู
  31140|Lawia|ละเวี้ย
  31140|Si Liam|สี่เหลี่ยม
  31140|Nong Bon|หนองบอน
  31140|Khao Khok|เขาคอก
  31140|Salaeng Thon|แสลงโทน
  31140|Khok Tum|โคกตูม
  31140|Khok Makham|โคกมะขาม
  31140|Khok Ma|โคกม้า
  31140|Khok Yang|โคกย่าง
  31140|Phaisan|ไพศาล
 3112|Pakham|ปะคำ
  31220|Pakham|ปะคำ
  31220|Nong Bua|หนองบัว
  31220|Hu Thamnop|หูทำนบ
  31220|Khok Mamuang|โคกมะม่วง
  31220|Thai Charoen|ไทยเจริญ
 3115|Phlapphla Chai|พลับพลาชัย
  31250|Chan Dum|จันดุม
  31250|Pa Chan|ป่าชัน
  31250|Sadao|สะเดา
  31250|Samrong|สำโรง
  31250|Khok Khamin|โคกขมิ้น
 3109|Phutthaisong|พุทไธสง
  31120|Ban Chan|บ้านจาน
  31120|Ban Yang|บ้านยาง
  31120|Ban Pao|บ้านเป้า
  31120|Ban Waeng|บ้านแวง
  31120|Phutthaisong|พุทไธสง
  31120|Mafueang|มะเฟือง
  31120|Hai Sok|หายโศก
 3106|Lahan Sai|ละหานทราย
  31170|Ta Chong|ตาจง
  31170|Lahan Sai|ละหานทราย
  31170|Samrong Mai|สำโรงใหม่
  31170|Nong Takhrong|หนองตะครอง
  31170|Nong Waeng|หนองแวง
  31170|Khok Wan|โคกว่าน
 3110|Lam Plai Mat|ลำปลายมาศ
  31130|Talat Pho|ตลาดโพธิ์
  31130|Thamen Chai|ทะเมนชัย
  31130|Bu Pho|บุโพธิ์
  31130|Ban Yang|บ้านยาง
  31130|Phathairin|ผไทรินทร์
  31130|Lam Plai Mat|ลำปลายมาศ
  31130|Nong Kathing|หนองกะทิง
  31130|Nong Khu|หนองคู
  31130|Nong Bua Khok|หนองบัวโคก
  31130|Nong Don|หนองโดน
  31130|Hin Khon|หินโคน
  31130|Mueang Faek|เมืองแฝก
  31130|Salaeng Phan|แสลงพัน
  31130|Khok Klang|โคกกลาง
  31130|Khok Lam|โคกล่าม
  31130|Khok Sa-at|โคกสะอาด
 3111|Satuek|สตึก
  31150|Krasang|กระสัง
  31150|Chum Saeng|ชุมแสง
  31150|Don Mon|ดอนมนต์
  31150|Thung Wang|ทุ่งวัง
  31150|Tha Muang|ท่าม่วง
  31150|Nikhom|นิคม
  31150|Ron Thong|ร่อนทอง
  31150|Satuek|สตึก
  31150|Sanam Chai|สนามชัย
  31150|Sakae|สะแก
  31150|Nong Yai|หนองใหญ่
  31150|Mueang Kae|เมืองแก
 3105|Nong Ki|หนองกี่
  31210|Don Arang|ดอนอะราง
  31210|Thung Kratat Phatthana|ทุ่งกระตาดพัฒนา
  31210|Thung Kraten|ทุ่งกระเต็น
  31210|Tha Pho Chai|ท่าโพธิ์ชัย
  31210|Bu Krasang|บุกระสัง
  31210|Nong Ki|หนองกี่
  31210|Mueang Phai|เมืองไผ่
  31210|Yoei Prasat|เย้ยปราสาท
  31210|Khok Sawang|โคกสว่าง
  31210|Khok Sung|โคกสูง
 3114|Nong Hong|หนองหงส์
  31240|Sa Thong|สระทอง
  31240|Sa Kaeo|สระแก้ว
  31240|Nong Chai Si|หนองชัยศรี
  31240|Huai Hin|ห้วยหิน
  31240|Mueang Fai|เมืองฝ้าย
  31240|Sao Diao|เสาเดียว
  31240|Thai Samakkhi|ไทยสามัคคี
 3116|Huai Rat|ห้วยราช
  31000|Ta Sao|ตาเสา
  31000|Ban Tako|บ้านตะโก
  31000|Sanuan|สนวน
  31000|Sam Waeng|สามแวง
  31000|Huai Rat|ห้วยราช
  31000|Huai Racha|ห้วยราชา
  31000|Mueang Pho|เมืองโพธิ์
  31000|Khok Lek|โคกเหล็ก
 3123|Chaloem Phra Kiat|เฉลิมพระเกียรติ
  31110|Ta Pek|ตาเป๊ก
  31170|Thawon|ถาวร
  31170|Yai Yaem Watthana|ยายแย้มวัฒนา
  31110|Isan Khet|อีสานเขต
  31110|Charoen Suk|เจริญสุข
 3101|Mueang Buri Ram|เมืองบุรีรัมย์
  31000|Krasang|กระสัง
  31000|Kalantha|กลันทา
  31000|Chum Het|ชุมเห็ด
  31000|Thalung Lek|ถลุงเหล็ก
  31000|Bua Thong|บัวทอง
  31000|Ban Bua|บ้านบัว
  31000|Ban Yang|บ้านยาง
  31000|Phra Khru|พระครู
  31000|Lumpuk|ลุมปุ๊ก
  31000|Sawai Chik|สวายจีก
  31000|Song Hong|สองห้อง
  31000|Sakae Sam|สะแกซำ
  31000|Sakae Phrong|สะแกโพรง
  31000|Nong Tat|หนองตาด
  31000|Lak Khet|หลักเขต
  31000|Isan|อิสาณ
  31000|Mueang Fang|เมืองฝาง
  31000|Samet|เสม็ด
  31000|Nai Mueang|ในเมือง
 3122|Khaen Dong|แคนดง
  31150|Dong Phlong|ดงพลอง
  31150|Sa Bua|สระบัว
  31150|Hua Fai|หัวฝาย
  31150|Khaen Dong|แคนดง
 3120|Non Din Daeng|โนนดินแดง
  31260|Lam Nang Rong|ลำนางรอง
  31260|Sam Poi|ส้มป่อย
  31260|Non Din Daeng|โนนดินแดง
 3117|Non Suwan|โนนสุวรรณ
  31110|Dong I Chan|ดงอีจาน
  31110|Thung Changhan|ทุ่งจังหัน
  31110|Krok Kaeo|โกรกแก้ว
  31110|Non Suwan|โนนสุวรรณ
13|Pathum Thani|ปทุมธานี
 1302|Khlong Luang|คลองหลวง
  12120|Khlong Song|คลองสอง
  12120|Khlong Sam|คลองสาม
  12120|Khlong Si|คลองสี่
  12120|Khlong Hok|คลองหก
  12120|Khlong Nueng|คลองหนึ่ง
  12120|Khlong Ha|คลองห้า
  12120|Khlong Chet|คลองเจ็ด
 1303|Thanyaburi|ธัญบุรี
  12110|Bueng Nam Rak|บึงน้ำรักษ์
  12130|Bueng Yitho|บึงยี่โถ
  12110|Bueng Sanan|บึงสนั่น
  12130|Prachathipat|ประชาธิปัตย์
  12110|Rangsit|รังสิต
  12110|Lam Phak Kut|ลำผักกูด
 1305|Lat Lum Kaeo|ลาดหลุมแก้ว
  12140|Khlong Phra Udom|คลองพระอุดม
  12140|Khu Khwang|คูขวาง
  12140|Khu Bang Luang|คูบางหลวง
  12140|Bo Ngoen|บ่อเงิน
  12140|Rahaeng|ระแหง
  12140|Lat Lum Kaeo|ลาดหลุมแก้ว
  12140|Na Mai|หน้าไม้
 1306|Lum Luk Ka|ลำลูกกา
  12130|Khu Khot|คูคต
  12150|Bueng Kho Hai|บึงคอไห
  12150|Bueng Kham Phroi|บึงคำพร้อย
  12150|Bueng Thong Lang|บึงทองหลาง
  12150|Phuet Udom|พืชอุดม
  12150|Lat Sawai|ลาดสวาย
  12150|Lum Luk Ka|ลำลูกกา
  12150|Lam Sai|ลำไทร
 1307|Sam Khok|สามโคก
  12160|Krachaeng|กระแชง
  12160|Khlong Khwai|คลองควาย
  12160|Thai Ko|ท้ายเกาะ
  12160|Bang Krabue|บางกระบือ
  12160|Bang Toei|บางเตย
  12160|Bang Pho Nuea|บางโพธิ์เหนือ
  12160|Ban Ngio|บ้านงิ้ว
  12160|Ban Pathum|บ้านปทุม
  12160|Sam Khok|สามโคก
  12160|Chiang Rak Noi|เชียงรากน้อย
  12160|Chiang Rak Yai|เชียงรากใหญ่
 1304|Nong Suea|หนองเสือ
  12170|Noppharat|นพรัตน์
  12170|Bueng Ka Sam|บึงกาสาม
  12170|Bueng Cham O|บึงชำอ้อ
  12170|Bueng Bon|บึงบอน
  12170|Bueng Ba|บึงบา
  12170|Sala Khru|ศาลาครุ
  12170|Nong Sam Wang|หนองสามวัง
 1301|Mueang Pathum Thani|เมืองปทุมธานี
  12000|Bang Kadi|บางกะดี
  12000|Bang Khayaeng|บางขะแยง
  12000|Bang Khu Wat|บางคูวัด
  12000|Bang Prok|บางปรอก
  12000|Bang Phut|บางพูด
  12000|Bang Phun|บางพูน
  12000|Bang Luang|บางหลวง
  12000|Bang Duea|บางเดื่อ
  12000|Ban Krachaeng|บ้านกระแชง
  12000|Ban Klang|บ้านกลาง
  12000|Ban Chang|บ้านฉาง
  12000|Ban Mai|บ้านใหม่
  12000|Suan Phrik Thai|สวนพริกไทย
  12000|Lak Hok|หลักหก
77|Prachuap Khiri Khan|ประจวบคีรีขันธ์
 7702|Kui Buri|กุยบุรี
  77150|Kui Buri|กุยบุรี
  77150|Kui Nuea|กุยเหนือ
  77150|Don Yai Nu|ดอนยายหนู
  77150|Sam Krathai|สามกระทาย
  77150|Hat Kham|หาดขาม
  77150|Khao Daeng|เขาแดง
 7703|Thap Sakae|ทับสะแก
  77130|Thap Sakae|ทับสะแก
  77130|Na Hu Kwang|นาหูกวาง
  77130|Huai Yang|ห้วยยาง
  77130|Ang Thong|อ่างทอง
  77130|Khao Lan|เขาล้าน
  77130|Saeng Arun|แสงอรุณ
 7704|Bang Saphan|บางสะพาน
  77140|Kamnoet Nopphakhun|กำเนิดนพคุณ
  77190|Chai Kasem|ชัยเกษม
  77230|Thong Mongkhon|ทองมงคล
  77190|Thong Chai|ธงชัย
  77140|Phong Prasat|พงศ์ประศาสน์
  77230|Ron Thong|ร่อนทอง
  77140|Mae Ramphueng|แม่รำพึง
 7705|Bang Saphan Noi|บางสะพานน้อย
  77170|Chang Raek|ช้างแรก
  77170|Sai Thong|ทรายทอง
  77170|Bang Saphan|บางสะพาน
  77170|Pak Phraek|ปากแพรก
  77170|Chaiyarat|ไชยราช
 7706|Pran Buri|ปราณบุรี
  77120|Pran Buri|ปราณบุรี
  77160|Pran Buri|ปราณบุรี
  77220|Pak Nam Pran|ปากน้ำปราณ
  77120|Wang Phong|วังก์พง
  77160|Wang Phong|วังก์พง
  77120|Nong Ta Taem|หนองตาแต้ม
  77160|Nong Ta Taem|หนองตาแต้ม
  77120|Khao Chao|เขาจ้าว
  77160|Khao Chao|เขาจ้าว
  77120|Khao Noi|เขาน้อย
  77160|Khao Noi|เขาน้อย
 7708|Sam Roi Yot|สามร้อยยอด
  77180|Salalai|ศาลาลัย
  77180|Sila Loi|ศิลาลอย
  77120|Sam Roi Yot|สามร้อยยอด
  77160|Sam Roi Yot|สามร้อยยอด
  77180|Rai Kao|ไร่เก่า
  77180|Rai Mai|ไร่ใหม่
 7707|Hua Hin|หัวหิน
  77110|Thap Tai|ทับใต้
  77110|Bueng Nakhon|บึงนคร
  77110|Nong Phlap|หนองพลับ
  77110|Nong Kae|หนองแก
  77110|Hua Hin|หัวหิน
  77110|Hin Lek Fai|หินเหล็กไฟ
  77110|Huai Sat Yai|ห้วยสัตว์ใหญ่
 7701|Mueang Prachuap Khiri Khan|เมืองประจวบคีรีขันธ์
  77000|Khlong Wan|คลองวาฬ
  77210|Bo Nok|บ่อนอก
  77000|Prachuap Khiri Khan|ประจวบคีรีขันธ์
  77000|Huai Sai|ห้วยทราย
  77210|Ao Noi|อ่าวน้อย
  77000|Ko Lak|เกาะหลัก
25|Prachin Buri|ปราจีนบุรี
 2502|Kabin Buri|กบินทร์บุรี
  25110|Kabin|กบินทร์
  25110|Nonsi|นนทรี
  25110|Na Khaem|นาแขม
  25110|Bo Thong|บ่อทอง
  25110|Ban Na|บ้านนา
  25110|Yan Ri|ย่านรี
  25110|Lat Takhian|ลาดตะเคียน
  25110|Wang Dan|วังดาล
  25110|Wang Takhian|วังตะเคียน
  25110|Wang Tha Chang|วังท่าช้าง
  25110|Nong Ki|หนองกี่
  25110|Hat Nang Kaeo|หาดนางแก้ว
  25110|Khao Mai Kaeo|เขาไม้แก้ว
  25240|Mueang Kao|เมืองเก่า
 2503|Na Di|นาดี
  25220|Thung Pho|ทุ่งโพธิ์
  25220|Na Di|นาดี
  25220|Bu Phram|บุพราหมณ์
  25220|Saphan Hin|สะพานหิน
  25220|Samphan Ta|สำพันตา
  25220|Kaeng Din So|แก่งดินสอ
 2506|Ban Sang|บ้านสร้าง
  25150|Krathum Phaeo|กระทุ่มแพ้ว
  25150|Bang Krabao|บางกระเบา
  25150|Bang Kham|บางขาม
  25150|Bang Pla Ra|บางปลาร้า
  25150|Bang Phluang|บางพลวง
  25150|Bang Yang|บางยาง
  25150|Bang Toei|บางเตย
  25150|Bang Taen|บางแตน
  25150|Ban Sang|บ้านสร้าง
 2507|Prachantakham|ประจันตคาม
  25130|Kham Tanot|คำโตนด
  25130|Dong Bang|ดงบัง
  25130|Bu Fai|บุฝ้าย
  25130|Ban Hoi|บ้านหอย
  25130|Prachantakham|ประจันตคาม
  25130|Nong Kaeo|หนองแก้ว
  25130|Nong Saeng|หนองแสง
  25130|Ko Loi|เกาะลอย
  25130|Pho Ngam|โพธิ์งาม
 2508|Si Maha Phot|ศรีมหาโพธิ
  25140|Krok Sombun|กรอกสมบูรณ์
  25140|Dong Krathong Yam|ดงกระทงยาม
  25140|Tha Tum|ท่าตูม
  25140|Bang Kung|บางกุ้ง
  25140|Ban Tham|บ้านทาม
  25140|Si Maha Phot|ศรีมหาโพธิ
  25140|Samphan|สัมพันธ์
  25140|Nong Phrong|หนองโพรง
  25140|Hua Wa|หัวหว้า
  25140|Hat Yang|หาดยาง
 2509|Si Mahosot|ศรีมโหสถ
  25190|Khu Lam Phan|คู้ลำพัน
  25190|Khok Pip|โคกปีบ
  25190|Khok Thai|โคกไทย
  25190|Phai Cha Lueat|ไผ่ชะเลือด
 2501|Mueang Prachin Buri|เมืองปราจีนบุรี
  25000|Dong Khilek|ดงขี้เหล็ก
  25000|Dong Phraram|ดงพระราม
  25000|Tha Ngam|ท่างาม
  25000|Bang Boribun|บางบริบูรณ์
  25000|Bang Decha|บางเดชะ
  25230|Ban Phra|บ้านพระ
  25000|Rop Mueang|รอบเมือง
  25000|Wat Bot|วัดโบสถ์
  25000|Na Mueang|หน้าเมือง
  25230|Noen Hom|เนินหอม
  25230|Khok Mai Lai|โคกไม้ลาย
  25000|Non Hom|โนนห้อม
  25230|Mai Khet|ไม้เค็ด
94|Pattani|ปัตตานี
 9411|Kapho|กะพ้อ
  94230|Karubi|กะรุบี
  94230|Ta Lo Due Ra Man|ตะโละดือรามัน
  94230|Plong Hoi|ปล่องหอย
 9406|Thung Yang Daeng|ทุ่งยางแดง
  94140|Talo Maena|ตะโละแมะนา
  94140|Nam Dam|น้ำดำ
  94140|Paku|ปากู
  94140|Phithen|พิเทน
 9404|Panare|ปะนาเระ
  94190|Khuan|ควน
  94130|Khok Krabue|คอกกระบือ
  94190|Don|ดอน
  94130|Tha Kham|ท่าข้าม
  94130|Tha Nam|ท่าน้ำ
  94130|Ban Klang|บ้านกลาง
  94130|Ban Nok|บ้านนอก
  94130|Ban Nam Bo|บ้านน้ำบ่อ
  94130|Panare|ปะนาเระ
  94130|Pho Ming|พ่อมิ่ง
 9405|Mayo|มายอ
  94190|Krawa|กระหวะ
  94140|Kraso|กระเสาะ
  94140|Trang|ตรัง
  94140|Thanon|ถนน
  94140|Pado|ปะโด
  94140|Panan|ปานัน
  94140|Mayo|มายอ
  94190|La-nga|ลางา
  94140|Lubo Yirai|ลุโบะยิไร
  94140|Sakam|สะกำ
  94140|Sakho Bon|สาคอบน
  94140|Sakho Tai|สาคอใต้
  94140|Ko Chan|เกาะจัน
 9410|Yarang|ยะรัง
  94160|Krado|กระโด
  94160|Kolam|กอลำ
  94160|Khlong Mai|คลองใหม่
  94160|Prachan|ประจัน
  94160|Pitu Mudi|ปิตูมุดี
  94160|Yarang|ยะรัง
  94160|Rawaeng|ระแว้ง
  94160|Wat|วัด
  94160|Sadawa|สะดาวา
  94160|Sano|สะนอ
  94160|Khao Tum|เขาตูม
  94160|Mo Mawi|เมาะมาวี
 9409|Yaring|ยะหริ่ง
  94150|Charang|จะรัง
  94150|Tolang|ตอหลัง
  94150|Talo|ตะโละ
  94150|Talo Kapo|ตะโละกาโปร์
  94190|Tanyong Chueng-nga|ตันหยงจึงงา
  94150|Tanyong Dalo|ตันหยงดาลอ
  94150|Tali-ai|ตาลีอายร์
  94150|Takae|ตาแกะ
  94150|Bang Pu|บางปู
  94190|Baloi|บาโลย
  94150|Piya Mumang|ปิยามุมัง
  94150|Pulakong|ปุลากง
  94150|Manang Yong|มะนังยง
  94150|Yamu|ยามู
  94150|Rata Panyang|ราตาปันยัง
  94150|Saban|สาบัน
  94150|Nong Raet|หนองแรต
  94150|Laem Pho|แหลมโพธิ์
 9407|Sai Buri|สายบุรี
  94110|Kadunong|กะดุนง
  94110|Tabing|ตะบิ้ง
  94110|Taluban|ตะลุบัน
  94190|Thung Khla|ทุ่งคล้า
  94110|Bang Kao|บางเก่า
  94110|Bue Re|บือเระ
  94110|Pase Yawo|ปะเสยะวอ
  94110|Ma Nang Da Lam|มะนังดาลำ
  94110|Lahan|ละหาร
  94110|Tro Bon|เตราะบอน
  94110|Paen|แป้น
 9403|Nong Chik|หนองจิก
  94170|Kholo Tanyong|คอลอตันหยง
  94170|Don Rak|ดอนรัก
  94170|Dato|ดาโต๊ะ
  94170|Tuyong|ตุยง
  94170|Tha Kamcham|ท่ากำชำ
  94170|Bang Tawa|บางตาวา
  94170|Bang Khao|บางเขา
  94170|Bo Thong|บ่อทอง
  94170|Pulo Puyo|ปุโละปุโย
  94170|Yabi|ยาบี
  94170|Lipa Sa-ngo|ลิปะสะโง
  94170|Ko Po|เกาะเปาะ
 9401|Mueang Pattani|เมืองปัตตานี
  94000|Kamiyo|กะมิยอ
  94000|Khlong Maning|คลองมานิง
  94000|Chabang Tiko|จะบังติกอ
  94000|Talubo|ตะลุโบะ
  94000|Tanyong Lulo|ตันหยงลุโละ
  94000|Bana|บานา
  94000|Baraho|บาราเฮาะ
  94000|Barahom|บาราโหม
  94000|Paka Harang|ปะกาฮะรัง
  94000|Pu Yut|ปุยุด
  94000|Ru Sa Mi Lae|รูสะมิแล
  94000|Sabarang|สะบารัง
  94000|Anoru|อาเนาะรู
 9412|Mae Lan|แม่ลาน
  94180|Pa Rai|ป่าไร่
  94180|Muang Tia|ม่วงเตี้ย
  94180|Mae Lan|แม่ลาน
 9402|Khok Pho|โคกโพธิ์
  94180|Khuan Nori|ควนโนรี
  94120|Chang Hai Tok|ช้างให้ตก
  94120|Sai Khao|ทรายขาว
  94180|Thung Phala|ทุ่งพลา
  94120|Tha Ruea|ท่าเรือ
  94180|Na Pradu|นาประดู่
  94120|Na Ket|นาเกตุ
  94120|Bang Kro|บางโกระ
  94180|Pak Lo|ปากล่อ
  94120|Pa Bon|ป่าบอน
  94120|Makrut|มะกรูด
  94120|Khok Pho|โคกโพธิ์
 9408|Mai Kaen|ไม้แก่น
  94220|Don Sai|ดอนทราย
  94220|Talo Kraithong|ตะโละไกรทอง
  94220|Sai Thong|ไทรทอง
  94220|Mai Kaen|ไม้แก่น
14|Phra Nakhon Si Ayutthaya|พระนครศรีอยุธยา
 1402|Tha Ruea|ท่าเรือ
  13130|Champa|จำปา
  18270|Tha Luang|ท่าหลวง
  13130|Tha Chao Sanuk|ท่าเจ้าสนุก
  13130|Tha Ruea|ท่าเรือ
  13130|Ban Rom|บ้านร่อม
  13130|Pak Tha|ปากท่า
  13130|Wang Daeng|วังแดง
  13130|Sala Loi|ศาลาลอย
  13130|Nong Khanak|หนองขนาก
  13130|Pho En|โพธิ์เอน
 1403|Nakhon Luang|นครหลวง
  13260|Khlong Sakae|คลองสะแก
  13260|Tha Chang|ท่าช้าง
  13260|Nakhon Luang|นครหลวง
  13260|Bang Phra Khru|บางพระครู
  13260|Bang Rakam|บางระกำ
  13260|Bo Phong|บ่อโพง
  13260|Ban Chung|บ้านชุ้ง
  13260|Pak Chan|ปากจั่น
  13260|Phra Non|พระนอน
  13260|Sam Thai|สามไถ
  13260|Nong Pling|หนองปลิง
  13260|Mae La|แม่ลา
 1413|Bang Sai|บางซ้าย
  13270|Bang Sai|บางซ้าย
  13270|Plai Klat|ปลายกลัด
  13270|Wang Phatthana|วังพัฒนา
  13270|Tao Lao|เต่าเล่า
  13270|Thepphamongkhon|เทพมงคล
  13270|Kaeo Fa|แก้วฟ้า
 1405|Bang Ban|บางบาล
  13250|Kop Chao|กบเจา
  13250|Thang Chang|ทางช้าง
  13250|Nam Tao|น้ำเต้า
  13250|Bang Chani|บางชะนี
  13250|Bang Ban|บางบาล
  13250|Bang Luang|บางหลวง
  13250|Bang Luang Dot|บางหลวงโดด
  13250|Bang Hak|บางหัก
  13250|Ban Kum|บ้านกุ่ม
  13250|Ban Khlang|บ้านคลัง
  13250|Phra Khao|พระขาว
  13250|Maha Phram|มหาพราหมณ์
  13250|Wat Taku|วัดตะกู
  13250|Wat Yom|วัดยม
  13250|Saphan Thai|สะพานไทย
  13250|Sai Noi|ไทรน้อย
 1407|Bang Pahan|บางปะหัน
  13220|Khayai|ขยาย
  13220|Khwan Mueang|ขวัญเมือง
  13220|Ta Nim|ตานิม
  13220|Tan En|ตาลเอน
  13220|Thap Nam|ทับน้ำ
  13220|Thang Klang|ทางกลาง
  13220|Bang Nang Ra|บางนางร้า
  13220|Bang Pahan|บางปะหัน
  13220|Bang Duea|บางเดื่อ
  13220|Bang Phloeng|บางเพลิง
  13220|Ban Khlo|บ้านขล้อ
  13220|Ban Ma|บ้านม้า
  13220|Ban Li|บ้านลี่
  13220|Phut Lao|พุทเลา
  13220|Han Sang|หันสัง
  13220|Sao Thong|เสาธง
  13220|Pho Sam Ton|โพธิ์สามต้น
 1406|Bang Pa-in|บางปะอิน
  13160|Khanon Luang|ขนอนหลวง
  13160|Khlong Chik|คลองจิก
  13160|Khung Lan|คุ้งลาน
  13160|Talat Kriap|ตลาดเกรียบ
  13160|Taling Chan|ตลิ่งชัน
  13160|Bang Krasan|บางกระสั้น
  13160|Bang Pradaeng|บางประแดง
  13160|Ban Krot|บ้านกรด
  13160|Ban Phlap|บ้านพลับ
  13170|Ban Sang|บ้านสร้าง
  13160|Ban Wa|บ้านหว้า
  13160|Ban Len|บ้านเลน
  13160|Ban Paeng|บ้านแป้ง
  13160|Ban Pho|บ้านโพ
  13160|Wat Yom|วัดยม
  13160|Sam Ruean|สามเรือน
  13160|Ko Koet|เกาะเกิด
  13180|Chiang Rak Noi|เชียงรากน้อย
 1404|Bang Sai|บางไทร
  13190|Kok Kaeo Burapha|กกแก้วบูรพา
  13190|Krachaeng|กระแชง
  13190|Chang Lek|ช่างเหล็ก
  13190|Chang Noi|ช้างน้อย
  13290|Chang Yai|ช้างใหญ่
  13190|Bang Phli|บางพลี
  13190|Bang Yi Tho|บางยี่โท
  13190|Bang Sai|บางไทร
  13190|Ban Klueng|บ้านกลึง
  13190|Ban Ma|บ้านม้า
  13190|Ban Ko|บ้านเกาะ
  13190|Ban Paeng|บ้านแป้ง
  13290|Ratchakhram|ราชคราม
  13190|Sanam Chai|สนามชัย
  13190|Na Mai|หน้าไม้
  13190|Homok|ห่อหมก
  13290|Chiang Rak Noi|เชียงรากน้อย
  13190|Khae Tok|แคตก
  13190|Khae Ok|แคออก
  13190|Khok Chang|โคกช้าง
  13290|Pho Taeng|โพแตง
  13190|Phai Phra|ไผ่พระ
  13190|Mai Tra|ไม้ตรา
 1416|Ban Phraek|บ้านแพรก
  13240|Khlong Noi|คลองน้อย
  13240|Ban Phraek|บ้านแพรก
  13240|Ban Mai|บ้านใหม่
  13240|Song Hong|สองห้อง
  13240|Sam Phaniang|สำพะเนียง
 1408|Phak Hai|ผักไห่
  13120|Kudi|กุฎี
  13280|Chakkarat|จักราช
  13280|Don Lan|ดอนลาน
  13120|Talan|ตาลาน
  13120|Tha Din Daeng|ท่าดินแดง
  13280|Na Khu|นาคู
  13120|Ban Khae|บ้านแค
  13120|Ban Yai|บ้านใหญ่
  13120|Phak Hai|ผักไห่
  13120|Lat Chit|ลาดชิด
  13120|Lat Nam Khem|ลาดน้ำเค็ม
  13280|Lam Takhian|ลำตะเคียน
  13280|Nong Nam Yai|หนองน้ำใหญ่
  13120|Na Khok|หน้าโคก
  13120|Ammarit|อมฤต
  13120|Khok Chang|โคกช้าง
 1401|Phra Nakhon Si Ayutthaya|พระนครศรีอยุธยา
  13000|Kamang|กะมัง
  13000|Khlong Takhian|คลองตะเคียน
  13000|Khlong Sa Bua|คลองสระบัว
  13000|Khlong Suan Phlu|คลองสวนพลู
  13000|Tha Wasukri|ท่าวาสุกรี
  13000|Ban Pom|บ้านป้อม
  13000|Ban Run|บ้านรุน
  13000|Ban Ko|บ้านเกาะ
  13000|Ban Mai|บ้านใหม่
  13000|Pratu Chai|ประตูชัย
  13000|Pak Kran|ปากกราน
  13000|Phukhao Thong|ภูเขาทอง
  13000|Lumphli|ลุมพลี
  13000|Wat Tum|วัดตูม
  13000|Suan Phrik|สวนพริก
  13000|Samphao Lom|สำเภาล่ม
  13000|Ho Rattanachai|หอรัตนไชย
  13000|Hantra|หันตรา
  13000|Hua Ro|หัวรอ
  13000|Ko Rian|เกาะเรียน
  13000|Phai Ling|ไผ่ลิง
 1409|Phachi|ภาชี
  13140|Krachio|กระจิว
  13140|Don Ya Nang|ดอนหญ้านาง
  13140|Phra Kaeo|พระแก้ว
  13140|Phachi|ภาชี
  13140|Rasom|ระโสม
  13140|Nong Nam Sai|หนองน้ำใส
  13140|Khok Muang|โคกม่วง
  13140|Phai Lom|ไผ่ล้อม
 1415|Maha Rat|มหาราช
  13150|Kathum|กะทุ่ม
  13150|Tha To|ท่าตอ
  13150|Nam Tao|น้ำเต้า
  13150|Bang Na|บางนา
  13150|Ban Khwang|บ้านขวาง
  13150|Ban Na|บ้านนา
  13150|Ban Mai|บ้านใหม่
  13150|Phit Phian|พิตเพียน
  13150|Maha Rat|มหาราช
  13150|Hua Phai|หัวไผ่
  13150|Chao Pluk|เจ้าปลุก
  13150|Rong Chang|โรงช้าง
 1410|Lat Bua Luang|ลาดบัวหลวง
  13230|Khlong Phraya Banlue|คลองพระยาบันลือ
  13230|Khu Salot|คู้สลอด
  13230|Phraya Banlue|พระยาบันลือ
  13230|Lat Bua Luang|ลาดบัวหลวง
  13230|Sam Mueang|สามเมือง
  13230|Singhanat|สิงหนาท
  13230|Lak Chai|หลักชัย
 1411|Wang Noi|วังน้อย
  13170|Khao Ngam|ข้าวงาม
  13170|Chamaep|ชะแมบ
  13170|Bo Ta Lo|บ่อตาโล่
  13170|Phom|พยอม
  13170|Lam Ta Sao|ลำตาเสา
  13170|Lam Sai|ลำไทร
  13170|Wang Chula|วังจุฬา
  13170|Wang Noi|วังน้อย
  13170|Sanap Thuep|สนับทึบ
  13170|Han Taphao|หันตะเภา
 1414|Uthai|อุทัย
  13210|Khao Mao|ข้าวเม่า
  13210|Khan Ham|คานหาม
  13210|Thanu|ธนู
  13210|Ban Chang|บ้านช้าง
  13210|Ban Hip|บ้านหีบ
  13210|Sam Bandit|สามบัณฑิต
  13210|Nong Nam Som|หนองน้ำส้ม
  13210|Nong Mai Sung|หนองไม้ซุง
  13210|Uthai|อุทัย
  13210|Sena|เสนา
  13210|Pho Sao Han|โพสาวหาญ
 1412|Sena|เสนา
  13110|Chai Na|ชายนา
  13110|Don Thong|ดอนทอง
  13110|Bang Nom Kho|บางนมโค
  13110|Ban Krathum|บ้านกระทุ่ม
  13110|Ban Luang|บ้านหลวง
  13110|Ban Thaeo|บ้านแถว
  13110|Ban Phaen|บ้านแพน
  13110|Ban Pho|บ้านโพธิ์
  13110|Manwichai|มารวิชัย
  13110|Rang Chon Khe|รางจรเข้
  13110|Lat Nga|ลาดงา
  13110|Sam Ko|สามกอ
  13110|Sam Tum|สามตุ่ม
  13110|Hua Wiang|หัวเวียง
  13110|Chao Chet|เจ้าเจ็ด
  13110|Chao Sadet|เจ้าเสด็จ
  13110|Sena|เสนา
56|Phayao|พะเยา
 5602|Chun|จุน
  56150|Chun|จุน
  56150|Thung Ruang Thong|ทุ่งรวงทอง
  56150|Phra That Khing Kaeng|พระธาตุขิงแกง
  56150|Lo|ลอ
  56150|Hong Hin|หงส์หิน
  56150|Huai Khao Kam|ห้วยข้าวก่ำ
  56150|Huai Yang Kham|ห้วยยางขาม
 5605|Dok Kham Tai|ดอกคำใต้
  56120|Khue Wiang|คือเวียง
  56120|Dong Suwan|ดงสุวรรณ
  56120|Dok Kham Tai|ดอกคำใต้
  56120|Don Si Chum|ดอนศรีชุม
  56120|Bun Koet|บุญเกิด
  56120|Ban Tham|บ้านถ้ำ
  56120|Ban Pin|บ้านปิน
  56120|Pa Sang|ป่าซาง
  56120|Sawang Arom|สว่างอารมณ์
  56120|San Khong|สันโค้ง
  56120|Nong Lom|หนองหล่ม
  56120|Huai Lan|ห้วยลาน
 5606|Pong|ปง
  56140|Khun Khuan|ขุนควร
  56140|Khuan|ควร
  56140|Ngim|งิม
  56140|Na Prang|นาปรัง
  56140|Pong|ปง
  56140|Pha Chang Noi|ผาช้างน้อย
  56140|Oi|ออย
 5609|Phu Kamyao|ภูกามยาว
  56000|Dong Chen|ดงเจน
  56000|Huai Kaeo|ห้วยแก้ว
  56000|Mae Ing|แม่อิง
 5608|Phu Sang|ภูซาง
  56110|Thung Kluai|ทุ่งกล้วย
  56110|Pa Sak|ป่าสัก
  56110|Phu Sang|ภูซาง
  56110|Sop Bong|สบบง
  56110|Chiang Raeng|เชียงแรง
 5603|Chiang Kham|เชียงคำ
  56110|Thung Pha Suk|ทุ่งผาสุข
  56110|Nam Waen|น้ำแวน
  56110|Fai Kwang|ฝายกวาง
  56110|Rom Yen|ร่มเย็น
  56110|Yuan|หย่วน
  56110|Ang Thong|อ่างทอง
  56110|Chadi Kham|เจดีย์คำ
  56110|Chiang Ban|เชียงบาน
  56110|Wiang|เวียง
  56110|Mae Lao|แม่ลาว
 5604|Chiang Muan|เชียงม่วน
  56160|Ban Mang|บ้านมาง
  56160|Sa|สระ
  56160|Chiang Muan|เชียงม่วน
 5601|Mueang Phayao|เมืองพะเยา
  56000|Cham Pa Wai|จำป่าหวาย
  56000|Tha Champi|ท่าจำปี
  56000|Tha Wang Thong|ท่าวังทอง
  56000|Ban Tun|บ้านตุ่น
  56000|Ban Tam|บ้านต๊ำ
  56000|Ban Tom|บ้านต๋อม
  56000|Ban Sang|บ้านสาง
  56000|Ban Mai|บ้านใหม่
  56000|San Pa Muang|สันป่าม่วง
  56000|Wiang|เวียง
  56000|Mae Ka|แม่กา
  56000|Mae Tam|แม่ต๋ำ
  56000|Mae Na Ruea|แม่นาเรือ
  56000|Mae Puem|แม่ปืม
  56000|Mae Sai|แม่ใส
 5607|Mae Chai|แม่ใจ
  56130|Ban Lao|บ้านเหล่า
  56130|Pa Faek|ป่าแฝก
  56130|Si Thoi|ศรีถ้อย
  56130|Charoen Rat|เจริญราษฎร์
  56130|Mae Suk|แม่สุก
  56130|Mae Chai|แม่ใจ
82|Phang-nga|พังงา
 8203|Kapong|กะปง
  82170|Kapong|กะปง
  82170|Tha Na|ท่านา
  82170|Rmni|รมณีย์
  82170|Mo|เหมาะ
  82170|Le|เหล
 8206|Khura Buri|คุระบุรี
  82150|Khura|คุระ
  82150|Bang Wan|บางวัน
  82150|Ko Phra Thong|เกาะพระทอง
  82150|Mae Nang Khao|แม่นางขาว
 8204|Takua Thung|ตะกั่วทุ่ง
  82130|Krasom|กระโสม
  82130|Kalai|กะไหล
  82130|Khlong Khian|คลองเคียน
  82130|Tham|ถ้ำ
  82130|Tha Yu|ท่าอยู่
  82140|Lo Yung|หล่อยูง
  82140|Khok Kloi|โคกกลอย
 8205|Takua Pa|ตะกั่วป่า
  82220|Khuekkhak|คึกคัก
  82110|Takua Pa|ตะกั่วป่า
  82110|Tam Tua|ตำตัว
  82110|Bang Nai Si|บางนายสี
  82190|Bang Muang|บางม่วง
  82110|Bang Sai|บางไทร
  82190|Ko Kho Khao|เกาะคอเขา
  82110|Khok Khian|โคกเคียน
 8207|Thap Put|ทับปุด
  82180|Tham Thonglang|ถ้ำทองหลาง
  82180|Thap Put|ทับปุด
  82180|Bang Riang|บางเหรียง
  82180|Bo Saen|บ่อแสน
  82180|Marui|มะรุ่ย
  82180|Khok Charoen|โคกเจริญ
 8208|Thai Mueang|ท้ายเหมือง
  82120|Thung Maphrao|ทุ่งมะพร้าว
  82120|Thai Mueang|ท้ายเหมือง
  82120|Na Toei|นาเตย
  82120|Bang Thong|บางทอง
  82120|Lam Phi|ลำภี
  82210|Lam Kaen|ลำแก่น
 8202|Ko Yao|เกาะยาว
  83000|Phru Nai|พรุใน
  82160|Ko Yao Noi|เกาะยาวน้อย
  82160|Ko Yao Yai|เกาะยาวใหญ่
 8201|Mueang Phang-nga|เมืองพังงา
  82000|Tak Daet|ตากแดด
  82000|Tham Nam Phut|ถ้ำน้ำผุด
  82000|Thung Kha Ngok|ทุ่งคาโงก
  82000|Thai Chang|ท้ายช้าง
  82000|Nop Pring|นบปริง
  82000|Bang Toei|บางเตย
  82000|Pa Ko|ป่ากอ
  82000|Song Phraek|สองแพรก
  82000|Ko Panyi|เกาะปันหยี
93|Phatthalung|พัทลุง
 9302|Kong Ra|กงหรา
  93180|Kong Ra|กงหรา
  93180|Khlong Sai Khao|คลองทรายขาว
  93180|Khlong Chaloem|คลองเฉลิม
  93000|Charat|ชะรัด
  93000|Som Wang|สมหวัง
 9305|Khuan Khanun|ควนขนุน
  93110|Khuan Khanun|ควนขนุน
  93110|Chamuang|ชะมวง
  93110|Don Sai|ดอนทราย
  93150|Thale Noi|ทะเลน้อย
  93110|Na Khayat|นาขยาด
  93110|Pan Tae|ปันแต
  93110|Phanom Wang|พนมวังก์
  93150|Phanang Tung|พนางตุง
  93150|Makok Nuea|มะกอกเหนือ
  93110|Phraek Ha|แพรกหา
  93110|Laem Tanot|แหลมโตนด
  93110|Tanot Duan|โตนดด้วน
 9304|Tamot|ตะโหมด
  93160|Khlong Yai|คลองใหญ่
  93160|Tamot|ตะโหมด
  93160|Mae Khari|แม่ขรี
 9309|Bang Kaeo|บางแก้ว
  93140|Tha Maduea|ท่ามะเดื่อ
  93140|Na Pakho|นาปะขอ
  93140|Khok Sak|โคกสัก
 9306|Pak Phayun|ปากพะยูน
  93120|Don Sai|ดอนทราย
  93120|Don Pradu|ดอนประดู่
  93120|Pak Phayun|ปากพะยูน
  93120|Falami|ฝาละมี
  93120|Han Thao|หารเทา
  93120|Ko Nang Kham|เกาะนางคำ
  93120|Ko Mak|เกาะหมาก
 9308|Pa Bon|ป่าบอน
  93170|Thung Nari|ทุ่งนารี
  93170|Pa Bon|ป่าบอน
  93170|Wang Mai|วังใหม่
  93170|Nong Thong|หนองธง
  93170|Khok Sai|โคกทราย
 9310|Pa Phayom|ป่าพะยอม
  93210|Ban Phrao|บ้านพร้าว
  93210|Pa Phayom|ป่าพะยอม
  93210|Lan Khoi|ลานข่อย
  93210|Ko Tao|เกาะเต่า
 9311|Srinagarindra|ศรีนครินทร์
  93000|Chumphon|ชุมพล
  93000|Ban Na|บ้านนา
  93000|Lam Sin|ลำสินธุ์
  93000|Ang Thong|อ่างทอง
 9307|Si Banphot|ศรีบรรพต
  93190|Taphaen|ตะแพน
  93190|Khao Pu|เขาปู่
  93190|Khao Ya|เขาย่า
 9303|Khao Chaison|เขาชัยสน
  93130|Khuan Khanun|ควนขนุน
  93130|Chong Thanon|จองถนน
  93130|Han Pho|หานโพธิ์
  93130|Khao Chaison|เขาชัยสน
  93130|Khok Muang|โคกม่วง
 9301|Mueang Phatthalung|เมืองพัทลุง
  93000|Khuan Maphrao|ควนมะพร้าว
  93000|Khuha Sawan|คูหาสวรรค์
  93000|Chai Buri|ชัยบุรี
  93000|Tamnan|ตำนาน
  93000|Tha Miram|ท่ามิหรำ
  93000|Tha Khae|ท่าแค
  93000|Na Thom|นาท่อม
  93000|Na Ont|นาโหนด
  93000|Prang Mu|ปรางหมู่
  93000|Phaya Khan|พญาขัน
  93000|Rom Mueang|ร่มเมือง
  93000|Lampam|ลำปำ
  93000|Khao Chiak|เขาเจียก
  93000|Khok Cha-ngai|โคกชะงาย
66|Phichit|พิจิตร
 6611|Dong Charoen|ดงเจริญ
  66210|Wang Ngio|วังงิ้ว
  66210|Wang Ngio Tai|วังงิ้วใต้
  66210|Samnak Khun Nen|สำนักขุนเณร
  66210|Huai Phuk|ห้วยพุก
  66210|Huai Ruam|ห้วยร่วม
 6604|Taphan Hin|ตะพานหิน
  66110|Khlong Khun|คลองคูณ
  66110|Ngio Rai|งิ้วราย
  66110|Dong Takhop|ดงตะขบ
  66110|Taphan Hin|ตะพานหิน
  66110|Thap Man|ทับหมัน
  66150|Thung Pho|ทุ่งโพธิ์
  66110|Wang Samrong|วังสำโรง
  66150|Wang Lum|วังหลุม
  66110|Wang Wa|วังหว้า
  66110|Nong Phom|หนองพยอม
  66110|Huai Ket|ห้วยเกตุ
  66110|Sai Rong Khon|ไทรโรงโขน
  66110|Phai Luang|ไผ่หลวง
 6608|Thap Khlo|ทับคล้อ
  66150|Thap Khlo|ทับคล้อ
  66150|Thai Thung|ท้ายทุ่ง
  66230|Khao Sai|เขาทราย
  66230|Khao Chet Luk|เขาเจ็ดลูก
 6605|Bang Mun Nak|บางมูลนาก
  66120|Bang Mun Nak|บางมูลนาก
  66120|Bang Phai|บางไผ่
  66120|Phum|ภูมิ
  66120|Lam Prada|ลำประดา
  66120|Wang Krot|วังกรด
  66210|Wang Taku|วังตะกู
  66120|Wang Samrong|วังสำโรง
  66120|Ho Krai|หอไกร
  66120|Huai Khen|ห้วยเขน
  66120|Noen Makok|เนินมะกอก
 6610|Bueng Na Rang|บึงนาราง
  66130|Bang Lai|บางลาย
  66130|Bueng Na Rang|บึงนาราง
  66130|Huai Kaeo|ห้วยแก้ว
  66130|Laem Rang|แหลมรัง
  66130|Pho Sai Ngam|โพธิ์ไทรงาม
 6612|Wachirabarami|วชิรบารมี
  66140|Bueng Bua|บึงบัว
  66140|Ban Na|บ้านนา
  66140|Wang Mok|วังโมกข์
  66220|Nong Lum|หนองหลุม
 6602|Wang Sai Phun|วังทรายพูน
  66180|Wang Sai Phun|วังทรายพูน
  66180|Nong Pla Lai|หนองปลาไหล
  66180|Nong Plong|หนองปล้อง
  66180|Nong Phra|หนองพระ
 6609|Sak Lek|สากเหล็ก
  66160|Khlong Sai|คลองทราย
  66160|Tha Yiam|ท่าเยี่ยม
  66160|Wang Thap Sai|วังทับไทร
  66160|Sak Lek|สากเหล็ก
  66160|Nong Ya Sai|หนองหญ้าไทร
 6607|Sam Ngam|สามง่าม
  66220|Kamphaeng Din|กำแพงดิน
  66140|Rang Nok|รังนก
  66140|Sam Ngam|สามง่าม
  66140|Nong Sano|หนองโสน
  66140|Noen Po|เนินปอ
 6601|Mueang Phichit|เมืองพิจิตร
  66000|Khlong Khachen|คลองคะเชนทร์
  66000|Khamang|ฆะมัง
  66170|Dong Klang|ดงกลาง
  66170|Dong Pa Kham|ดงป่าคำ
  66000|Tha Luang|ท่าหลวง
  66000|Tha Lo|ท่าฬ่อ
  66000|Ban Bung|บ้านบุ่ง
  66000|Pak Thang|ปากทาง
  66000|Pa Makhap|ป่ามะคาบ
  66000|Yan Yao|ย่านยาว
  66000|Sai Kham Ho|สายคำโห้
  66170|Hua Dong|หัวดง
  66000|Mueang Kao|เมืองเก่า
  66000|Rong Chang|โรงช้าง
  66000|Nai Mueang|ในเมือง
  66000|Phai Khwang|ไผ่ขวาง
 6606|Pho Thale|โพทะเล
  66130|Thanong|ทะนง
  66130|Thung Noi|ทุ่งน้อย
  66130|Tha Khamin|ท่าขมิ้น
  66130|Tha Nang|ท่านั่ง
  66130|Tha Bua|ท่าบัว
  66130|Tha Sao|ท่าเสา
  66130|Thai Nam|ท้ายน้ำ
  66130|Bang Khlan|บางคลาน
  66130|Ban Noi|บ้านน้อย
  66130|Wat Khwang|วัดขวาง
  66130|Pho Thale|โพทะเล
 6603|Pho Prathap Chang|โพธิ์ประทับช้าง
  66190|Dong Suea Lueang|ดงเสือเหลือง
  66190|Thung Yai|ทุ่งใหญ่
  66190|Wang Chik|วังจิก
  66190|Noen Sawang|เนินสว่าง
  66190|Pho Prathap Chang|โพธิ์ประทับช้าง
  66190|Phai Tha Pho|ไผ่ท่าโพ
  66190|Phai Rop|ไผ่รอบ
65|Phitsanulok|พิษณุโลก
 6503|Chat Trakan|ชาติตระการ
  65170|Chat Trakan|ชาติตระการ
  65170|Tha Sakae|ท่าสะแก
  65170|Bo Phak|บ่อภาค
  65170|Ban Dong|บ้านดง
  65170|Pa Daeng|ป่าแดง
  65170|Suan Miang|สวนเมี่ยง
 6502|Nakhon Thai|นครไทย
  65120|Nakhon Chum|นครชุม
  65120|Nakhon Thai|นครไทย
  65120|Na Bua|นาบัว
  65120|Nam Kum|น้ำกุ่ม
  65120|Bo Pho|บ่อโพธิ์
  65120|Ban Phrao|บ้านพร้าว
  65120|Ban Yaeng|บ้านแยง
  65120|Yang Klon|ยางโกลน
  65120|Nong Kathao|หนองกะท้าว
  65120|Huai Hia|ห้วยเฮี้ย
  65120|Noen Phoem|เนินเพิ่ม
 6505|Bang Krathum|บางกระทุ่ม
  65110|Tha Tan|ท่าตาล
  65110|Nakhon Pa Mak|นครป่าหมาก
  65110|Bang Krathum|บางกระทุ่ม
  65110|Ban Rai|บ้านไร่
  65210|Wat Ta Yom|วัดตายม
  65110|Sanam Khli|สนามคลี
  65210|Noen Kum|เนินกุ่ม
  65110|Khok Salut|โคกสลุด
  65110|Phai Lom|ไผ่ล้อม
 6504|Bang Rakam|บางระกำ
  65240|Khui Muang|คุยม่วง
  65240|Chum Saeng Songkhram|ชุมแสงสงคราม
  65140|Tha Nang Ngam|ท่านางงาม
  65140|Nikhom Phatthana|นิคมพัฒนา
  65140|Bang Rakam|บางระกำ
  65140|Bueng Kok|บึงกอก
  65140|Bo Thong|บ่อทอง
  65140|Plak Raet|ปลักแรด
  65140|Phan Sao|พันเสา
  65140|Wang Ithok|วังอิทก
  65140|Nong Kula|หนองกุลา
 6506|Phrom Phiram|พรหมพิราม
  65180|Dong Prakham|ดงประคำ
  65180|Taluk Thiam|ตลุกเทียม
  65150|Thap Yai Chiang|ทับยายเชียง
  65150|Tha Chang|ท่าช้าง
  65150|Phrom Phiram|พรหมพิราม
  65150|Matum|มะตูม
  65180|Matong|มะต้อง
  65180|Wong Khong|วงฆ้อง
  65150|Wang Won|วังวน
  65180|Si Phirom|ศรีภิรมย์
  65150|Nong Khaem|หนองแขม
  65150|Ho Klong|หอกลอง
 6508|Wang Thong|วังทอง
  65130|Chaiyanam|ชัยนาม
  65130|Din Thong|ดินทอง
  65130|Tha Muen Ram|ท่าหมื่นราม
  65220|Ban Klang|บ้านกลาง
  65130|Phan Chali|พันชาลี
  65130|Wang Thong|วังทอง
  65130|Wang Nok Aen|วังนกแอ่น
  65130|Wang Phikun|วังพิกุล
  65130|Nong Phra|หนองพระ
  65220|Kaeng Sopha|แก่งโสภา
  65130|Mae Raka|แม่ระกา
 6507|Wat Bot|วัดโบสถ์
  65160|Khan Chong|คันโช้ง
  65160|Tha Ngam|ท่างาม
  65160|Thothae|ท้อแท้
  65160|Ban Yang|บ้านยาง
  65160|Wat Bot|วัดโบสถ์
  65160|Hin Lat|หินลาด
 6509|Noen Maprang|เนินมะปราง
  65190|Chomphu|ชมพู
  65190|Ban Noi Sum Khilek|บ้านน้อยซุ้มขี้เหล็ก
  65190|Ban Mung|บ้านมุง
  65190|Wang Yang|วังยาง
  65190|Wang Phrong|วังโพรง
  65190|Noen Maprang|เนินมะปราง
  65190|Sai Yoi|ไทรย้อย
 6501|Mueang Phitsanulok|เมืองพิษณุโลก
  65230|Ngio Ngam|งิ้วงาม
  65000|Chom Thong|จอมทอง
  65000|Don Thong|ดอนทอง
  65000|Tha Thong|ท่าทอง
  65000|Tha Pho|ท่าโพธิ์
  65000|Bueng Phra|บึงพระ
  65000|Ban Krang|บ้านกร่าง
  65000|Ban Khlong|บ้านคลอง
  65000|Ban Pa|บ้านป่า
  65000|Pak Thok|ปากโทก
  65000|Phlai Chumphon|พลายชุมพล
  65000|Makham Sung|มะขามสูง
  65230|Wang Nam Khu|วังน้ำคู้
  65000|Wat Chan|วัดจันทร์
  65230|Wat Phrik|วัดพริก
  65000|Samo Khae|สมอแข
  65000|Hua Ro|หัวรอ
  65000|Aranyik|อรัญญิก
  65000|Nai Mueang|ในเมือง
  65000|Phai Kho Don|ไผ่ขอดอน
83|Phuket|ภูเก็ต
 8302|Kathu|กะทู้
  83120|Kamala|กมลา
  83120|Kathu|กะทู้
  83150|Pa Tong|ป่าตอง
 8303|Thalang|ถลาง
  83110|Pa Khlok|ป่าคลอก
  83110|Si Sunthon|ศรีสุนทร
  83110|Sakhu|สาคู
  83110|Choeng Thale|เชิงทะเล
  83110|Thep Krasatti|เทพกระษัตรี
  83110|Mai Khao|ไม้ขาว
 8301|Mueang Phuket|เมืองภูเก็ต
  83100|Karon|กะรน
  83000|Chalong|ฉลอง
  83130|Chalong|ฉลอง
  83000|Talat Nuea|ตลาดเหนือ
  83000|Talat Yai|ตลาดใหญ่
  83000|Ratsada|รัษฎา
  83100|Rawai|ราไวย์
  83130|Rawai|ราไวย์
  83000|Wichit|วิชิต
  83000|Ko Kaeo|เกาะแก้ว
44|Maha Sarakham|มหาสารคาม
 4404|Kantharawichai|กันทรวิชัย
  44150|Kut Sai Cho|กุดใส้จ่อ
  44150|Kham Thao Phatthana|ขามเฒ่าพัฒนา
  44150|Kham Riang|ขามเรียง
  44150|Khanthararat|คันธารราษฎร์
  44150|Tha Khon Yang|ท่าขอนยาง
  44150|Na Si Nuan|นาสีนวน
  44150|Makha|มะค่า
  44150|Si Suk|ศรีสุข
  44150|Khwao Yai|เขวาใหญ่
  44150|Khok Phra|โคกพระ
 4412|Kut Rang|กุดรัง
  44130|Kut Rang|กุดรัง
  44130|Na Pho|นาโพธิ์
  44130|Nong Waeng|หนองแวง
  44130|Huai Toei|ห้วยเตย
  44130|Loeng Faek|เลิงแฝก
 4413|Chuen Chom|ชื่นชม
  44160|Kut Pla Duk|กุดปลาดุก
  44160|Chuen Chom|ชื่นชม
  44160|Nong Kung|หนองกุง
  44160|Lao Dok Mai|เหล่าดอกไม้
 4410|Na Dun|นาดูน
  44180|Ku Santarat|กู่สันตรัตน์
  44180|Dong Duan|ดงดวน
  44180|Dong Bang|ดงบัง
  44180|Dong Yang|ดงยาง
  44180|Na Dun|นาดูน
  44180|Phra That|พระธาตุ
  44180|Nong Khu|หนองคู
  44180|Nong Phai|หนองไผ่
  44180|Hua Dong|หัวดง
 4407|Na Chueak|นาเชือก
  44170|Na Chueak|นาเชือก
  44170|Po Phan|ปอพาน
  44170|San Pa Tong|สันป่าตอง
  44170|Samrong|สำโรง
  44170|Nong Kung|หนองกุง
  44170|Nong Mek|หนองเม็ก
  44170|Nong Ruea|หนองเรือ
  44170|Nong Daeng|หนองแดง
  44170|Nong Pho|หนองโพธิ์
  44170|Khwao Rai|เขวาไร่
 4406|Borabue|บรบือ
  44130|Kamphi|กำพี้
  44130|Don Ngua|ดอนงัว
  44130|Borabue|บรบือ
  44130|Bua Mat|บัวมาศ
  44130|Bo Yai|บ่อใหญ่
  44130|Yang|ยาง
  44130|Wang Mai|วังใหม่
  44130|Wang Chai|วังไชย
  44130|Nong Khu Khat|หนองคูขาด
  44130|Nong Chik|หนองจิก
  44130|Nong Muang|หนองม่วง
  44130|Nong Sim|หนองสิม
  44130|Nong Ko|หนองโก
  44130|Non Rasi|โนนราษี
  44130|Non Daeng|โนนแดง
 4408|Phayakkhaphum Phisai|พยัคฆภูมิพิสัย
  44110|Kam Pu|ก้ามปู
  44110|Na Si Nuan|นาสีนวล
  44110|Palan|ปะหลาน
  44110|Phan Aen|ภารแอ่น
  44110|Rat Phatthana|ราษฎร์พัฒนา
  44110|Rat Charoen|ราษฎร์เจริญ
  44110|Lan Sakae|ลานสะแก
  44110|Nong Bua|หนองบัว
  44110|Nong Bua Kaeo|หนองบัวแก้ว
  44110|Mueang Tao|เมืองเตา
  44110|Mueang Suea|เมืองเสือ
  44110|Mek Dam|เม็กดำ
  44110|Wiang Chai|เวียงชัย
  44110|Wiang Sa-at|เวียงสะอาด
 4411|Yang Sisurat|ยางสีสุราช
  44210|Kham Rian|ขามเรียน
  44210|Dong Mueang|ดงเมือง
  44210|Na Phu|นาภู
  44210|Ban Ku|บ้านกู่
  44210|Yang Sisurat|ยางสีสุราช
  44210|Nong Bua Santu|หนองบัวสันตุ
  44210|Waeng Dong|แวงดง
 4409|Wapi Pathum|วาปีปทุม
  44120|Kham Pom|ขามป้อม
  44120|Ngua Ba|งัวบา
  44120|Dong Yai|ดงใหญ่
  44120|Na Kha|นาข่า
  44120|Ban Wai|บ้านหวาย
  44120|Pracha Phatthana|ประชาพัฒนา
  44120|Nong Thum|หนองทุ่ม
  44120|Nong Saeng|หนองแสง
  44120|Nong Saen|หนองแสน
  44120|Nong Hai|หนองไฮ
  44120|Hua Ruea|หัวเรือ
  44120|Suea Kok|เสือโก้ก
  44120|Khaen|แคน
  44120|Khok Si Thonglang|โคกสีทองหลาง
  44120|Pho Chai|โพธิ์ชัย
 4405|Chiang Yuen|เชียงยืน
  44160|Ku Thong|กู่ทอง
  44160|Don Ngoen|ดอนเงิน
  44160|Na Thong|นาทอง
  44160|Nong Son|หนองซอน
  44160|Chiang Yuen|เชียงยืน
  44160|Suea Thao|เสือเฒ่า
  44160|Lao Bua Ban|เหล่าบัวบาน
  44160|Phon Thong|โพนทอง
 4401|Mueang Maha Sarakham|เมืองมหาสารคาม
  44000|Don Wan|ดอนหว่าน
  44000|Talat|ตลาด
  44000|Tha Tum|ท่าตูม
  44000|Tha Song Khon|ท่าสองคอน
  44000|Bua Kho|บัวค้อ
  44000|Lat Phatthana|ลาดพัฒนา
  44000|Nong Pling|หนองปลิง
  44000|Nong No|หนองโน
  44000|Huai Aeng|ห้วยแอ่ง
  44000|Koeng|เกิ้ง
  44000|Khwao|เขวา
  44000|Kaeng Loeng Chan|แก่งเลิงจาน
  44000|Waeng Nang|แวงน่าง
  44000|Khok Ko|โคกก่อ
 4402|Kae Dam|แกดำ
  44190|Mittaphap|มิตรภาพ
  44190|Wang Saeng|วังแสง
  44190|Nong Kung|หนองกุง
  44190|Kae Dam|แกดำ
  44190|Non Phiban|โนนภิบาล
 4403|Kosum Phisai|โกสุมพิสัย
  44140|Don Klang|ดอนกลาง
  44140|Yang Tha Chaeng|ยางท่าแจ้ง
  44140|Yang Noi|ยางน้อย
  44140|Wang Yao|วังยาว
  44140|Nong Kung Sawan|หนองกุงสวรรค์
  44140|Nong Bon|หนองบอน
  44140|Nong Bua|หนองบัว
  44140|Nong Lek|หนองเหล็ก
  44140|Hua Khwang|หัวขวาง
  44140|Khwao Rai|เขวาไร่
  44140|Khuean|เขื่อน
  44140|Loeng Tai|เลิงใต้
  44140|Lao|เหล่า
  44140|Kaeng Kae|แก้งแก
  44140|Phaeng|แพง
  44140|Hae Tai|แห่ใต้
  44140|Phon Ngam|โพนงาม
49|Mukdahan|มุกดาหาร
 4905|Kham Cha-i|คำชะอี
  49110|Kham Cha-i|คำชะอี
  49110|Kham Bok|คำบก
  49110|Nam Thiang|น้ำเที่ยง
  49110|Ban Kho|บ้านค้อ
  49110|Ban Song|บ้านซ่ง
  49110|Ban Lao|บ้านเหล่า
  49110|Nong Ian|หนองเอี่ยน
  49110|Lao Sang Tho|เหล่าสร้างถ่อ
  49110|Phon Ngam|โพนงาม
 4904|Dong Luang|ดงหลวง
  49140|Kok Tum|กกตูม
  49140|Chanot Noi|ชะโนดน้อย
  49140|Dong Luang|ดงหลวง
  49140|Phang Daeng|พังแดง
  49140|Nong Bua|หนองบัว
  49140|Nong Khaen|หนองแคน
 4903|Don Tan|ดอนตาล
  49120|Don Tan|ดอนตาล
  49120|Na Sameng|นาสะเม็ง
  49120|Ban Bak|บ้านบาก
  49120|Ban Kaeng|บ้านแก้ง
  49120|Pa Rai|ป่าไร่
  49120|Lao Mi|เหล่าหมี
  49120|Pho Sai|โพธิ์ไทร
 4902|Nikhom Kham Soi|นิคมคำสร้อย
  49130|Kok Daeng|กกแดง
  49130|Na Kok|นากอก
  49130|Na Udom|นาอุดม
  49130|Nikhom Kham Soi|นิคมคำสร้อย
  49130|Rom Klao|ร่มเกล้า
  49130|Nong Waeng|หนองแวง
  49130|Chok Chai|โชคชัย
 4907|Nong Sung|หนองสูง
  49160|Ban Pao|บ้านเป้า
  49160|Phu Wong|ภูวง
  49160|Nong Sung|หนองสูง
  49160|Nong Sung Nuea|หนองสูงเหนือ
  49160|Nong Sung Tai|หนองสูงใต้
  49160|Non Yang|โนนยาง
 4906|Wan Yai|หว้านใหญ่
  49150|Chanot|ชะโนด
  49150|Dong Mu|ดงหมู
  49150|Bang Sai Noi|บางทรายน้อย
  49150|Pong Kham|ป่งขาม
  49150|Wan Yai|หว้านใหญ่
 4901|Mueang Mukdahan|เมืองมุกดาหาร
  49000|Kut Khae|กุดแข้
  49000|Kham Pa Lai|คำป่าหลาย
  49000|Kham Ahuan|คำอาฮวน
  49000|Dong Mon|ดงมอน
  49000|Dong Yen|ดงเย็น
  49000|Na Si Nuan|นาสีนวน
  49000|Na Sok|นาโสก
  49000|Bang Sai Yai|บางทรายใหญ่
  49000|Ban Khok|บ้านโคก
  49000|Phueng Daet|ผึ่งแดด
  49000|Mukdahan|มุกดาหาร
  49000|Si Bun Rueang|ศรีบุญเรือง
  49000|Phon Sai|โพนทราย
95|Yala|ยะลา
 9508|Krong Pinang|กรงปินัง
  95000|Krong Pinang|กรงปินัง
  95000|Purong|ปุโรง
  95000|Sa-ae|สะเอะ
  95000|Huai Krathing|ห้วยกระทิง
 9507|Kabang|กาบัง
  95120|Kabang|กาบัง
  95120|Bala|บาละ
 9504|Than To|ธารโต
  95150|Khiri Khet|คีรีเขต
  95150|Than To|ธารโต
  95150|Ban Rae|บ้านแหร
  95170|Mae Wat|แม่หวาด
 9503|Bannang Sata|บันนังสตา
  95130|Taling Chan|ตลิ่งชัน
  95130|Tanao Pute|ตาเนาะปูเต๊ะ
  95130|Tham Thalu|ถ้ำทะลุ
  95130|Bannang Sata|บันนังสตา
  95130|Bacho|บาเจาะ
  95130|Khuean Bang Lang|เขื่อนบางลาง
 9505|Yaha|ยะหา
  95120|Katong|กาตอง
  95120|Ta Chi|ตาชี
  95120|Ba-ngoi Sinae|บาโงยซิแน
  95120|Ba Ro|บาโร๊ะ
  95120|Patae|ปะแต
  95120|Yaha|ยะหา
  95120|La-ae|ละแอ
 9506|Raman|รามัน
  95140|Koto Tuera|กอตอตือร๊ะ
  95140|Kayu Boko|กายูบอเกาะ
  95140|Kalo|กาลอ
  95140|Kalupang|กาลูปัง
  95140|Cha-kwa|จะกว๊ะ
  95140|Ta Lo Ha Lo|ตะโล๊ะหะลอ
  95140|Tha Thong|ท่าธง
  95140|Balo|บาลอ
  95140|Ba-ngoi|บาโงย
  95140|Buemang|บือมัง
  95140|Yata|ยะต๊ะ
  95140|Wang Phaya|วังพญา
  95140|A-song|อาซ่อง
  95140|Kero|เกะรอ
  95140|Noen Ngam|เนินงาม
  95140|Kota Baru|โกตาบารู
 9502|Betong|เบตง
  95110|Ta No Mae Ro|ตาเนาะแมเราะ
  95110|Than Nam Thip|ธารน้ำทิพย์
  95110|Yarom|ยะรม
  95110|Aiyoeweng|อัยเยอร์เวง
  95110|Betong|เบตง
 9501|Mueang Yala|เมืองยะลา
  95000|Tase|ตาเซะ
  95000|Tha Sap|ท่าสาป
  95000|Bannang Sareng|บันนังสาเรง
  95000|Budi|บุดี
  95160|Phron|พร่อน
  95000|Yala|ยะลา
  95000|Yupo|ยุโป
  95160|Lam Phaya|ลำพะยา
  95160|Lam Mai|ลำใหม่
  95160|Lidon|ลิดล
  95000|Sateng|สะเตง
  95000|Sateng Nok|สะเตงนอก
  95000|Na Tham|หน้าถ้ำ
  95000|Po Seng|เปาะเส้ง
35|Yasothon|ยโสธร
 3503|Kut Chum|กุดชุม
  35140|Kammaet|กำแมด
  35140|Kut Chum|กุดชุม
  35140|Kham Nam Sang|คำน้ำสร้าง
  35140|Na So|นาโส่
  35140|Nong Mi|หนองหมี
  35140|Nong Nae|หนองแหน
  35140|Huai Kaeng|ห้วยแก้ง
  35140|Non Pueai|โนนเปือย
  35140|Phon Ngam|โพนงาม
 3504|Kham Khuean Kaeo|คำเขื่อนแก้ว
  35110|Kut Kung|กุดกุง
  35110|Ku Chan|กู่จาน
  35110|Dong Charoen|ดงเจริญ
  35180|Dong Khaen Yai|ดงแคนใหญ่
  35110|Thung Mon|ทุ่งมน
  35180|Na Kham|นาคำ
  35180|Na Kae|นาแก
  35110|Yo|ย่อ
  35110|Lumphuk|ลุมพุก
  35110|Song Pueai|สงเปือย
  35110|Lao Hai|เหล่าไฮ
  35180|Khan Noi|แคนน้อย
  35110|Phon Than|โพนทัน
 3507|Kho Wang|ค้อวัง
  35160|Kut Nam Sai|กุดน้ำใส
  35160|Kho Wang|ค้อวัง
  35160|Nam Om|น้ำอ้อม
  35160|Fa Huan|ฟ้าห่วน
 3502|Sai Mun|ทรายมูล
  35170|Dong Mafai|ดงมะไฟ
  35170|Du Lat|ดู่ลาด
  35170|Sai Mun|ทรายมูล
  35170|Na Wiang|นาเวียง
  35170|Phai|ไผ่
 3505|Pa Tio|ป่าติ้ว
  35150|Krachai|กระจาย
  35150|Si Than|ศรีฐาน
  35150|Chiang Pheng|เชียงเพ็ง
  35150|Khok Na Ko|โคกนาโก
  35150|Pho Sai|โพธิ์ไทร
 3506|Maha Chana Chai|มหาชนะชัย
  35130|Khu Mueang|คูเมือง
  35130|Bak Ruea|บากเรือ
  35130|Bueng Kae|บึงแก
  35130|Phue Hi|ผือฮี
  35130|Phra Sao|พระเสาร์
  35130|Fa Yat|ฟ้าหยาด
  35130|Muang|ม่วง
  35130|Song Yang|สงยาง
  35130|Hua Mueang|หัวเมือง
  35130|Non Sai|โนนทราย
 3501|Mueang Yasothon|เมืองยโสธร
  35000|Khandai Yai|ขั้นไดใหญ่
  35000|Khum Ngoen|ขุมเงิน
  35000|Kho Nuea|ค้อเหนือ
  35000|Du Thung|ดู่ทุ่ง
  35000|Tat Thong|ตาดทอง
  35000|Thung Nang Ok|ทุ่งนางโอก
  35000|Thung Tae|ทุ่งแต้
  35000|Na Samai|นาสะไมย์
  35000|Nam Kham Yai|น้ำคำใหญ่
  35000|Samran|สำราญ
  35000|Sing|สิงห์
  35000|Nong Khu|หนองคู
  35000|Nong Hin|หนองหิน
  35000|Nong Pet|หนองเป็ด
  35000|Nong Ruea|หนองเรือ
  35000|Khueang Kham|เขื่องคำ
  35000|Doet|เดิด
  35000|Nai Mueang|ในเมือง
 3508|Loeng Nok Tha|เลิงนกทา
  35120|Kut Chiang Mi|กุดเชียงหมี
  35120|Kut Hae|กุดแห่
  35120|Bung Kha|บุ่งค้า
  35120|Si Kaeo|ศรีแก้ว
  35120|Sang Ming|สร้างมิ่ง
  35120|Sawat|สวาท
  35120|Samakkhi|สามัคคี
  35120|Sam Yaek|สามแยก
  35120|Hong Saeng|ห้องแซง
  35120|Khok Samran|โคกสำราญ
 3509|Thai Charoen|ไทยเจริญ
  35120|Kham Toei|คำเตย
  35120|Kham Phai|คำไผ่
  35120|Nam Kham|น้ำคำ
  35120|Som Pho|ส้มผ่อ
  35120|Thai Charoen|ไทยเจริญ
85|Ranong|ระนอง
 8504|Kra Buri|กระบุรี
  85110|Choporo|จ.ป.ร.
  85110|Nam Chuet|น้ำจืด
  85110|Nam Chuet Noi|น้ำจืดน้อย
  85110|Bang Yai|บางใหญ่
  85110|Pak Chan|ปากจั่น
  85110|Mamu|มะมุ
  85110|Lam Liang|ลำเลียง
 8503|Kapoe|กะเปอร์
  85120|Kapoe|กะเปอร์
  85120|Bang Hin|บางหิน
  85120|Ban Na|บ้านนา
  85120|Muang Kluang|ม่วงกลวง
  85120|Chiao Liang|เชี่ยวเหลียง
 8502|La-un|ละอุ่น
  85130|Bang Phra Nuea|บางพระเหนือ
  85130|Bang Phra Tai|บางพระใต้
  85130|Bang Kaeo|บางแก้ว
  85130|La-un Nuea|ละอุ่นเหนือ
  85130|La-un Tai|ละอุ่นใต้
  85130|Nai Wong Nuea|ในวงเหนือ
  85130|Nai Wong Tai|ในวงใต้
 8505|Suk Samran|สุขสำราญ
  85120|Kamphuan|กำพวน
  85120|Nakha|นาคา
 8501|Mueang Ranong|เมืองระนอง
  85130|Sai Daeng|ทรายแดง
  85000|Bang Non|บางนอน
  85000|Bang Rin|บางริ้น
  85000|Pak Nam|ปากน้ำ
  85000|Ratchakrut|ราชกรูด
  85000|Ngao|หงาว
  85000|Hat Som Paen|หาดส้มแป้น
  85000|Ko Phayam|เกาะพยาม
  85000|Khao Niwet|เขานิเวศน์
21|Rayong|ระยอง
 2108|Nikhom Phatthana|นิคมพัฒนา
  21180|Nikhom Phatthana|นิคมพัฒนา
  21180|Phana Nikhom|พนานิคม
  21180|Makham Khu|มะขามคู่
  21180|Map Kha|มาบข่า
 2105|Ban Khai|บ้านค่าย
  21120|Chak Bok|ชากบก
  21120|Ta Khan|ตาขัน
  21120|Bang But|บางบุตร
  21120|Ban Khai|บ้านค่าย
  21120|Nong Taphan|หนองตะพาน
  21120|Nong Bua|หนองบัว
  21120|Nong Lalok|หนองละลอก
 2102|Ban Chang|บ้านฉาง
  21130|Ban Chang|บ้านฉาง
  21130|Phla|พลา
  21130|Samnak Thon|สำนักท้อน
 2106|Pluak Daeng|ปลวกแดง
  21140|Ta Sit|ตาสิทธิ์
  21140|Pluak Daeng|ปลวกแดง
  21140|Map Yang Phon|มาบยางพร
  21140|Lahan|ละหาร
  21140|Nong Rai|หนองไร่
  21140|Maenam Khu|แม่น้ำคู้
 2104|Wang Chan|วังจันทร์
  21210|Chum Saeng|ชุมแสง
  21210|Pa Yup Nai|ป่ายุบใน
  21210|Phlong Ta Iam|พลงตาเอี่ยม
  21210|Wang Chan|วังจันทร์
 2107|Khao Chamao|เขาชะเมา
  21110|Cham Kho|ชำฆ้อ
  21110|Nam Pen|น้ำเป็น
  21110|Huai Thap Mon|ห้วยทับมอญ
  21110|Khao Noi|เขาน้อย
 2101|Mueang Rayong|เมืองระยอง
  21100|Kachet|กะเฉด
  21000|Taphong|ตะพง
  21000|Thap Ma|ทับมา
  21000|Tha Pradu|ท่าประดู่
  21000|Na Ta Khwan|นาตาขวัญ
  21000|Nam Khok|น้ำคอก
  21000|Ban Laeng|บ้านแลง
  21000|Pak Nam|ปากน้ำ
  21150|Map Ta Phut|มาบตาพุด
  21100|Samnak Thong|สำนักทอง
  21150|Huai Pong|ห้วยโป่ง
  21000|Choeng Noen|เชิงเนิน
  21000|Noen Phra|เนินพระ
  21150|Noen Phra|เนินพระ
  21160|Phe|เพ
  21160|Klaeng|แกลง
 2103|Klaeng|แกลง
  21110|Krasae Bon|กระแสบน
  21190|Kram|กร่ำ
  22160|Kong Din|กองดิน
  21170|Khlong Pun|คลองปูน
  21190|Chak Phong|ชากพง
  21110|Chak Don|ชากโดน
  21110|Thang Kwian|ทางเกวียน
  21110|Thung Khwai Kin|ทุ่งควายกิน
  21110|Ban Na|บ้านนา
  21170|Pak Nam Krasae|ปากน้ำกระแส
  21170|Phang Rat|พังราด
  21110|Wang Wa|วังหว้า
  21110|Song Salueng|สองสลึง
  21110|Huai Yang|ห้วยยาง
  21110|Noen Kho|เนินฆ้อ
70|Ratchaburi|ราชบุรี
 7002|Chom Bueng|จอมบึง
  70150|Chom Bueng|จอมบึง
  70150|Dan Thap Tako|ด่านทับตะโก
  70150|Pak Chong|ปากช่อง
  70150|Rang Bua|รางบัว
  70150|Boek Phrai|เบิกไพร
  70150|Kaem On|แก้มอ้น
 7004|Damnoen Saduak|ดำเนินสะดวก
  70130|Khun Phithak|ขุนพิทักษ์
  70130|Don Kruai|ดอนกรวย
  70130|Don Khlang|ดอนคลัง
  70130|Don Phai|ดอนไผ่
  70130|Damnoen Saduak|ดำเนินสะดวก
  70130|Ta Luang|ตาหลวง
  70130|Tha Nat|ท่านัด
  70210|Bua Ngam|บัวงาม
  70130|Ban Rai|บ้านไร่
  70210|Prasat Sit|ประสาทสิทธิ์
  70130|Si Surat|ศรีสุราษฎร์
  70130|Si Muen|สี่หมื่น
  70130|Phaengphuai|แพงพวย
 7006|Bang Phae|บางแพ
  70160|Don Kha|ดอนคา
  70160|Don Yai|ดอนใหญ่
  70160|Bang Phae|บางแพ
  70160|Wang Yen|วังเย็น
  70160|Wat Kaeo|วัดแก้ว
  70160|Hua Pho|หัวโพ
  70160|Pho Hak|โพหัก
 7010|Ban Kha|บ้านคา
  70180|Ban Kha|บ้านคา
  70180|Ban Bueng|บ้านบึง
  70180|Nong Phan Chan|หนองพันจันทร์
 7005|Ban Pong|บ้านโป่ง
  70190|Krap Yai|กรับใหญ่
  70110|Khung Phayom|คุ้งพยอม
  70110|Don Krabueang|ดอนกระเบื้อง
  70110|Tha Pha|ท่าผา
  70110|Nakhon Chum|นครชุมน์
  70110|Ban Muang|บ้านม่วง
  70110|Ban Pong|บ้านโป่ง
  70110|Pak Raet|ปากแรต
  70110|Lat Bua Khao|ลาดบัวขาว
  70110|Suan Kluai|สวนกล้วย
  70110|Nong Kop|หนองกบ
  70110|Nong Pla Mo|หนองปลาหมอ
  70110|Nong O|หนองอ้อ
  70110|Khao Khlung|เขาขลุง
  70110|Boek Phrai|เบิกไพร
 7008|Pak Tho|ปากท่อ
  70140|Don Sai|ดอนทราย
  70140|Thung Luang|ทุ่งหลวง
  70140|Bo Kradan|บ่อกระดาน
  70140|Pak Tho|ปากท่อ
  70140|Pa Kai|ป่าไก่
  70140|Yang Hak|ยางหัก
  70140|Wang Manao|วังมะนาว
  70140|Wat Yang Ngam|วัดยางงาม
  70140|Wan Dao|วันดาว
  70140|Nong Krathum|หนองกระทุ่ม
  70140|Huai Yang Thon|ห้วยยางโทน
  70140|Ang Hin|อ่างหิน
 7009|Wat Phleng|วัดเพลง
  70170|Chom Prathat|จอมประทัด
  70170|Wat Phleng|วัดเพลง
  70170|Ko San Phra|เกาะศาลพระ
 7003|Suan Phueng|สวนผึ้ง
  70180|Tanao Si|ตะนาวศรี
  70180|Tha Khoei|ท่าเคย
  70180|Pa Wai|ป่าหวาย
  70180|Suan Phueng|สวนผึ้ง
 7001|Mueang Ratchaburi|เมืองราชบุรี
  70000|Khung Krathin|คุ้งกระถิน
  70000|Khung Nam Won|คุ้งน้ำวน
  70000|Khu Bua|คูบัว
  70000|Don Tako|ดอนตะโก
  70000|Don Rae|ดอนแร่
  70000|Tha Rap|ท่าราบ
  70000|Nam Phu|น้ำพุ
  70000|Bang Pa|บางป่า
  70000|Ban Rai|บ้านไร่
  70000|Phong Sawai|พงสวาย
  70000|Phikun Thong|พิกุลทอง
  70000|Sam Ruean|สามเรือน
  70000|Nong Klang Na|หนองกลางนา
  70000|Na Mueang|หน้าเมือง
  70000|Lum Din|หลุมดิน
  70000|Hin Kong|หินกอง
  70000|Huai Phai|ห้วยไผ่
  70000|Ang Thong|อ่างทอง
  70000|Ko Phlapphla|เกาะพลับพลา
  70000|Khao Raeng|เขาแร้ง
  70000|Chedi Hak|เจดีย์หัก
  70000|Khok Mo|โคกหม้อ
 7007|Photharam|โพธาราม
  70120|Khlong Khoi|คลองข่อย
  70120|Khlong Ta Khot|คลองตาคต
  70120|Chamrae|ชำแระ
  70120|Don Krabueang|ดอนกระเบื้อง
  70120|Don Sai|ดอนทราย
  70120|Tha Chumphon|ท่าชุมพล
  70120|Thammasen|ธรรมเสน
  70120|Nang Kaeo|นางแก้ว
  70120|Bang Tanot|บางโตนด
  70120|Ban Khong|บ้านฆ้อง
  70120|Ban Sing|บ้านสิงห์
  70120|Ban Lueak|บ้านเลือก
  70120|Soi Fa|สร้อยฟ้า
  70120|Nong Kwang|หนองกวาง
  70120|Nong Pho|หนองโพ
  70120|Khao Cha-ngum|เขาชะงุ้ม
  70120|Chet Samian|เจ็ดเสมียน
  70120|Tao Pun|เตาปูน
  70120|Photharam|โพธาราม
45|Roi Et|ร้อยเอ็ด
 4504|Chaturaphak Phiman|จตุรพักตรพิมาน
  45180|Dong Klang|ดงกลาง
  45180|Dong Daeng|ดงแดง
  45180|Du Noi|ดู่น้อย
  45180|Nam Sai|น้ำใส
  45180|Pa Sang|ป่าสังข์
  45180|Lin Fa|ลิ้นฟ้า
  45180|Si Khot|ศรีโคตร
  45180|Nong Phue|หนองผือ
  45180|Hua Chang|หัวช้าง
  45180|I Ngong|อีง่อง
  45180|Mueang Hong|เมืองหงส์
  45180|Khok Lam|โคกล่าม
 4517|Changhan|จังหาร
  45000|Changhan|จังหาร
  45000|Dong Sing|ดงสิงห์
  45000|Din Dam|ดินดำ
  45000|Pa Fa|ปาฝา
  45000|Phak Waen|ผักแว่น
  45000|Muang Lat|ม่วงลาด
  45000|Yang Yai|ยางใหญ่
  45000|Saen Chat|แสนชาติ
 4520|Thung Khao Luang|ทุ่งเขาหลวง
  45170|Thung Khao Luang|ทุ่งเขาหลวง
  45170|Bueng Ngam|บึงงาม
  45170|Maba|มะบ้า
  45170|Thoet Thai|เทอดไทย
  45170|Lao|เหล่า
 4505|Thawat Buri|ธวัชบุรี
  45170|Thong Thani|ธงธานี
  45170|Thawat Buri|ธวัชบุรี
  45170|Niwet|นิเวศน์
  45170|Bueng Nakhon|บึงนคร
  45170|Ma-ue|มะอึ
  45170|Ratchathani|ราชธานี
  45170|Nong Phok|หนองพอก
  45170|Nong Phai|หนองไผ่
  45170|Um Mao|อุ่มเม้า
  45170|Khwao Thung|เขวาทุ่ง
  45170|Mueang Noi|เมืองน้อย
  45170|Phaisan|ไพศาล
 4503|Pathum Rat|ปทุมรัตต์
  45190|Khilek|ขี้เหล็ก
  45190|Dok Lam|ดอกล้ำ
  45190|Bua Daeng|บัวแดง
  45190|Sa Bua|สระบัว
  45190|Nong Khaen|หนองแคน
  45190|Non Sa-nga|โนนสง่า
  45190|Non Sawan|โนนสวรรค์
  45190|Phon Sung|โพนสูง
 4506|Phanom Phrai|พนมไพร
  45140|Kut Nam Sai|กุดน้ำใส
  45140|Kham Hai|คำไฮ
  45140|Kho Yai|ค้อใหญ่
  45140|Chanuwan|ชานุวรรณ
  45140|Na Nuan|นานวล
  45140|Phanom Phrai|พนมไพร
  45140|Wari Sawat|วารีสวัสดิ์
  45140|Sa Kaeo|สระแก้ว
  45140|Nong Thap Thai|หนองทัพไทย
  45140|Saen Suk|แสนสุข
  45140|Khok Sawang|โคกสว่าง
  45140|Pho Chai|โพธิ์ชัย
  45140|Pho Yai|โพธิ์ใหญ่
 4516|Si Somdet|ศรีสมเด็จ
  45000|Ban Bak|บ้านบาก
  45000|Si Somdet|ศรีสมเด็จ
  45280|Suan Chik|สวนจิก
  45000|Nong Waeng Khuang|หนองแวงควง
  45000|Nong Yai|หนองใหญ่
  45000|Mueang Plueai|เมืองเปลือย
  45000|Pho Thong|โพธิ์ทอง
  45280|Phosai|โพธิ์สัย
 4511|Suwannaphum|สุวรรณภูมิ
  45130|Champa Khan|จำปาขัน
  45130|Chang Phueak|ช้างเผือก
  45130|Dok Mai|ดอกไม้
  45130|Thung Kula|ทุ่งกุลา
  45130|Thung Si Mueang|ทุ่งศรีเมือง
  45130|Thung Luang|ทุ่งหลวง
  45130|Na Yai|นาใหญ่
  45130|Nam Kham|น้ำคำ
  45130|Bo Phan Khan|บ่อพันขัน
  45130|Sa Khu|สระคู
  45130|Hua Chang|หัวช้าง
  45130|Hua Thon|หัวโทน
  45130|Hin Kong|หินกอง
  45130|Huai Hin Lat|ห้วยหินลาด
  45130|Mueang Thung|เมืองทุ่ง
 4509|Nong Phok|หนองพอก
  45210|Kok Pho|กกโพธิ์
  45210|Tha Sida|ท่าสีดา
  45210|Bueng Ngam|บึงงาม
  45210|Pha Nam Yoi|ผาน้ำย้อย
  45210|Phukhao Thong|ภูเขาทอง
  45210|Rop Mueang|รอบเมือง
  45210|Nong Khun Yai|หนองขุ่นใหญ่
  45210|Nong Phok|หนองพอก
  45210|Khok Sawang|โคกสว่าง
 4519|Nong Hi|หนองฮี
  45140|Duk Ueng|ดูกอึ่ง
  45140|Sao Hae|สาวแห
  45140|Nong Hi|หนองฮี
  45140|Den Rat|เด่นราษฎร์
 4514|At Samat|อาจสามารถ
  45160|Khilek|ขี้เหล็ก
  45160|Ban Du|บ้านดู่
  45160|Ban Chaeng|บ้านแจ้ง
  45160|Nong Kham|หนองขาม
  45160|Nong Bua|หนองบัว
  45160|Nong Muen Than|หนองหมื่นถ่าน
  45160|Nom|หน่อม
  45160|At Samat|อาจสามารถ
  45160|Phon Mueang|โพนเมือง
  45160|Hora|โหรา
 4502|Kaset Wisai|เกษตรวิสัย
  45150|Kamphaeng|กำแพง
  45150|Ku Ka Sing|กู่กาสิงห์
  45150|Dong Khrang Noi|ดงครั่งน้อย
  45150|Dong Khrang Yai|ดงครั่งใหญ่
  45150|Thung Thong|ทุ่งทอง
  45150|Nam Om|น้ำอ้อม
  45150|Ban Fang|บ้านฝาง
  45150|Sing Khok|สิงห์โคก
  45150|Nong Waeng|หนองแวง
  45150|Kaset Wisai|เกษตรวิสัย
  45150|Mueang Bua|เมืองบัว
  45150|Lao Luang|เหล่าหลวง
  45150|Non Sawang|โนนสว่าง
 4518|Chiang Khwan|เชียงขวัญ
  45000|Ban Khueang|บ้านเขือง
  45000|Phra That|พระธาตุ
  45000|Phra Chao|พระเจ้า
  45170|Phlapphla|พลับพลา
  45170|Mu Mon|หมูม้น
  45000|Chiang Khwan|เชียงขวัญ
 4515|Moei Wadi|เมยวดี
  45250|Chom Sa-at|ชมสะอาด
  45250|Chumphon|ชุมพร
  45250|Bung Loet|บุ่งเลิศ
  45250|Moei Wadi|เมยวดี
 4501|Mueang Roi Et|เมืองร้อยเอ็ด
  45000|Khon Kaen|ขอนแก่น
  45000|Dong Lan|ดงลาน
  45000|Na Pho|นาโพธิ์
  45000|Po Phan|ปอภาร
  45000|Rop Mueang|รอบเมือง
  45000|Sa-at Sombun|สะอาดสมบูรณ์
  45000|Si Kaeo|สีแก้ว
  45000|Nong Kaeo|หนองแก้ว
  45000|Nong Waeng|หนองแวง
  45000|Mueang Thong|เมืองทอง
  45000|Nuea Mueang|เหนือเมือง
  45000|Khaen Yai|แคนใหญ่
  45000|Non Tan|โนนตาล
  45000|Non Rang|โนนรัง
  45000|Nai Mueang|ในเมือง
 4512|Mueang Suang|เมืองสรวง
  45220|Kok Kung|กกกุง
  45220|Khu Mueang|คูเมือง
  45220|Nong Phue|หนองผือ
  45220|Nong Hin|หนองหิน
  45220|Mueang Suang|เมืองสรวง
 4510|Selaphum|เสลภูมิ
  45120|Klang|กลาง
  45120|Khwan Mueang|ขวัญเมือง
  45120|Khwao|ขวาว
  45120|Tha Muang|ท่าม่วง
  45120|Na Ngam|นางาม
  45120|Na Mueang|นาเมือง
  45120|Na Loeng|นาเลิง
  45120|Na Saeng|นาแซง
  45120|Bueng Kluea|บึงเกลือ
  45120|Phon Sawan|พรสวรรค์
  45120|Phu Ngoen|ภูเงิน
  45120|Wang Luang|วังหลวง
  45120|Si Wilai|ศรีวิลัย
  45120|Nong Luang|หนองหลวง
  45120|Ko Kaeo|เกาะแก้ว
  45120|Mueang Phrai|เมืองไพร
  45120|Lao Noi|เหล่าน้อย
  45120|Pho Thong|โพธิ์ทอง
 4508|Pho Chai|โพธิ์ชัย
  45230|Kham Pia|ขามเปี้ย
  45230|Kham Pha?ung|คำพอุง
  45230|Don Ong|ดอนโอง
  45230|Bua Kham|บัวคำ
  45230|Sa-at|สะอาด
  45230|Nong Takai|หนองตาไก้
  45230|Akkha Kham|อัคคะคำ
  45230|Chiang Mai|เชียงใหม่
  45230|Pho Si|โพธิ์ศรี
 4513|Phon Sai|โพนทราย
  45240|Tha Hat Yao|ท่าหาดยาว
  45240|Yang Kham|ยางคำ
  45240|Si Sawang|ศรีสว่าง
  45240|Sam Kha|สามขา
  45240|Phon Sai|โพนทราย
 4507|Phon Thong|โพนทอง
  45110|Kham Na Di|คำนาดี
  45110|Na Udom|นาอุดม
  45110|Phrom Sawan|พรมสวรรค์
  45110|Wang Samakkhi|วังสามัคคี
  45110|Sa Nok Kaeo|สระนกแก้ว
  45110|Sawang|สว่าง
  45110|Nong Yai|หนองใหญ่
  45110|Um Mao|อุ่มเม่า
  45110|Waeng|แวง
  45110|Khok Kok Muang|โคกกกม่วง
  45110|Khok Sung|โคกสูง
  45110|Non Chai Si|โนนชัยศรี
  45110|Pho Thong|โพธิ์ทอง
  45110|Pho Si Sawang|โพธิ์ศรีสว่าง
16|Lop Buri|ลพบุรี
 1604|Chai Badan|ชัยบาดาล
  15130|Chai Narai|ชัยนารายณ์
  15230|Chai Badan|ชัยบาดาล
  15130|Sap Takhian|ซับตะเคียน
  15130|Tha Din Dam|ท่าดินดำ
  15130|Tha Manao|ท่ามะนาว
  15190|Na Som|นาโสม
  15130|Nikhom Lam Narai|นิคมลำนารายณ์
  15130|Bua Chum|บัวชุม
  15130|Ban Mai Samakkhi|บ้านใหม่สามัคคี
  15230|Makok Wan|มะกอกหวาน
  15230|Muang Khom|ม่วงค่อม
  15130|Lam Narai|ลำนารายณ์
  15130|Sila Thip|ศิลาทิพย์
  15130|Nong Yai To|หนองยายโต๊ะ
  15130|Huai Hin|ห้วยหิน
  15130|Ko Rang|เกาะรัง
  15130|Khao Laem|เขาแหลม
 1605|Tha Wung|ท่าวุ้ง
  15150|Tha Wung|ท่าวุ้ง
  15150|Bang Khu|บางคู้
  15150|Bang Nga|บางงา
  15150|Bang Li|บางลี่
  15150|Ban Boek|บ้านเบิก
  15150|Mutchalin|มุจลินท์
  15150|Lat Sali|ลาดสาลี่
  15150|Hua Samrong|หัวสำโรง
  15180|Khao Samo Khon|เขาสมอคอน
  15150|Khok Salut|โคกสลุด
  15150|Pho Talat Kaeo|โพตลาดแก้ว
 1607|Tha Luang|ท่าหลวง
  15230|Sap Champa|ซับจำปา
  15230|Thale Wang Wat|ทะเลวังวัด
  15230|Tha Luang|ท่าหลวง
  15230|Nong Phak Waen|หนองผักแว่น
  15230|Hua Lam|หัวลำ
  15230|Kaeng Phak Kut|แก่งผักกูด
 1606|Ban Mi|บ้านหมี่
  15110|Chon Muang|ชอนม่วง
  15110|Dong Phlap|ดงพลับ
  15110|Don Dueng|ดอนดึง
  15110|Bang Kaphi|บางกะพี้
  15180|Bang Kham|บางขาม
  15110|Bang Phueng|บางพึ่ง
  15110|Ban Kluai|บ้านกล้วย
  15180|Ban Chi|บ้านชี
  15110|Ban Sai|บ้านทราย
  15110|Ban Mi|บ้านหมี่
  15110|Phu Kha|พุคา
  15110|Maha Son|มหาสอน
  15110|Sanam Chaeng|สนามแจง
  15110|Sai Huai Kaeo|สายห้วยแก้ว
  15110|Nong Krabian|หนองกระเบียน
  15110|Nong Sai Khao|หนองทรายขาว
  15110|Nong Tao|หนองเต่า
  15110|Nong Mueang|หนองเมือง
  15110|Hin Pak|หินปัก
  15110|Chiang Nga|เชียงงา
  15110|Phon Thong|โพนทอง
  15110|Phai Yai|ไผ่ใหญ่
 1602|Phatthana Nikhom|พัฒนานิคม
  15140|Chon Noi|ชอนน้อย
  15220|Chong Sarika|ช่องสาริกา
  15220|Di Lang|ดีลัง
  15140|Nam Sut|น้ำสุด
  15140|Phatthana Nikhom|พัฒนานิคม
  15140|Manao Wan|มะนาวหวาน
  15140|Nong Bua|หนองบัว
  18220|Huai Khun Ram|ห้วยขุนราม
  15140|Khok Salung|โคกสลุง
 1610|Lam Sonthi|ลำสนธิ
  15190|Kut Ta Phet|กุดตาเพชร
  15190|Sap Sombun|ซับสมบูรณ์
  15190|Lam Sonthi|ลำสนธิ
  15190|Nong Ri|หนองรี
  15130|Khao Noi|เขาน้อย
  15190|Khao Ruak|เขารวก
 1608|Sa Bot|สระโบสถ์
  15240|Thung Tha Chang|ทุ่งท่าช้าง
  15240|Niyom Chai|นิยมชัย
  15240|Maha Phot|มหาโพธิ
  15240|Sa Bot|สระโบสถ์
  15240|Huai Yai|ห้วยใหญ่
 1611|Nong Muang|หนองม่วง
  15170|Chon Sombun|ชอนสมบูรณ์
  15170|Chon Saradet|ชอนสารเดช
  15170|Dong Din Daeng|ดงดินแดง
  15170|Bo Thong|บ่อทอง
  15170|Yang Thon|ยางโทน
  15170|Nong Muang|หนองม่วง
 1601|Mueang Lop Buri|เมืองลพบุรี
  15000|Kok Ko|กกโก
  15000|Ngio Rai|งิ้วราย
  15000|Don Pho|ดอนโพธิ์
  15000|Talung|ตะลุง
  15000|Thanon Yai|ถนนใหญ่
  15000|Thale Chup Son|ทะเลชุบศร
  15000|Tha Sala|ท่าศาลา
  15000|Tha Hin|ท่าหิน
  15000|Tha Khae|ท่าแค
  15000|Thai Talat|ท้ายตลาด
  15000|Nikhom Sang Ton Eng|นิคมสร้างตนเอง
  15000|Bang Khan Mak|บางขันหมาก
  15000|Ban Khoi|บ้านข่อย
  15000|Pa Tan|ป่าตาล
  15000|Phrommat|พรหมมาสตร์
  15000|Si Khlong|สี่คลอง
  15160|Khao Phra Ngam|เขาพระงาม
  15000|Khao Sam Yot|เขาสามยอด
  13240|Kong Thanu|โก่งธนู
  15160|Khok Ka Thiam|โคกกะเทียม
  15210|Khok Tum|โคกตูม
  15000|Khok Lam Phan|โคกลำพาน
  15000|Pho Tru|โพธิ์ตรุ
  15000|Pho Kao Ton|โพธิ์เก้าต้น
 1603|Khok Samrong|โคกสำโรง
  15120|Khlong Ket|คลองเกตุ
  15120|Dong Marum|ดงมะรุม
  15120|Thalung Lek|ถลุงเหล็ก
  15120|Wang Khon Khwang|วังขอนขว้าง
  15120|Wang Chan|วังจั่น
  15120|Wang Phloeng|วังเพลิง
  15120|Sakae Rap|สะแกราบ
  15120|Nong Khaem|หนองแขม
  15120|Lum Khao|หลุมข้าว
  15120|Huai Pong|ห้วยโป่ง
  15120|Ko Kaeo|เกาะแก้ว
  15120|Phaniat|เพนียด
  15120|Khok Samrong|โคกสำโรง
 1609|Khok Charoen|โคกเจริญ
  15250|Yang Rak|ยางราก
  15250|Wang Thong|วังทอง
  15250|Nong Makha|หนองมะค่า
  15250|Khok Charoen|โคกเจริญ
  15250|Khok Samae San|โคกแสมสาร
52|Lampang|ลำปาง
 5205|Ngao|งาว
  52110|Na Kae|นาแก
  52110|Ban Rong|บ้านร้อง
  52110|Ban Huat|บ้านหวด
  52110|Ban On|บ้านอ้อน
  52110|Ban Haeng|บ้านแหง
  52110|Ban Pong|บ้านโป่ง
  52110|Pong Tao|ปงเตา
  52110|Luang Nuea|หลวงเหนือ
  52110|Luang Tai|หลวงใต้
  52110|Mae Tip|แม่ตีบ
 5207|Wang Nuea|วังเหนือ
  52140|Thung Hua|ทุ่งฮั้ว
  52140|Rong Kho|ร่องเคาะ
  52140|Wang Sai|วังซ้าย
  52140|Wang Sai Kham|วังทรายคำ
  52140|Wang Thong|วังทอง
  52140|Wang Nuea|วังเหนือ
  52140|Wang Kaeo|วังแก้ว
  52140|Wang Tai|วังใต้
 5211|Sop Prap|สบปราบ
  52170|Na Yang|นายาง
  52170|Sop Prap|สบปราบ
  52170|Samai|สมัย
  52170|Mae Kua|แม่กัวะ
 5212|Hang Chat|ห้างฉัตร
  52190|Pong Yang Khok|ปงยางคก
  52190|Wo Kaeo|วอแก้ว
  52190|Nong Lom|หนองหล่ม
  52190|Hang Chat|ห้างฉัตร
  52190|Mueang Yao|เมืองยาว
  52190|Wiang Tan|เวียงตาล
  52190|Mae San|แม่สัน
 5203|Ko Kha|เกาะคา
  52130|Tha Pha|ท่าผา
  52130|Na Kaeo|นาแก้ว
  52130|Na Saeng|นาแส่ง
  52130|Lampang Luang|ลำปางหลวง
  52130|Wang Phrao|วังพร้าว
  52130|Sala|ศาลา
  52130|Ko Kha|เกาะคา
  52130|Mai Phatthana|ใหม่พัฒนา
  52130|Lai Hin|ไหล่หิน
 5208|Thoen|เถิน
  52160|Na Pong|นาโป่ง
  52160|Lom Raet|ล้อมแรด
  52160|Thoen Buri|เถินบุรี
  52160|Wiang Mok|เวียงมอก
  52160|Mae Thot|แม่ถอด
  52160|Mae Pa|แม่ปะ
  52160|Mae Mok|แม่มอก
  52230|Mae Wa|แม่วะ
 5213|Mueang Pan|เมืองปาน
  52240|Thung Kwao|ทุ่งกว๋าว
  52240|Ban Kho|บ้านขอ
  52240|Hua Mueang|หัวเมือง
  52240|Mueang Pan|เมืองปาน
  52240|Chae Son|แจ้ซ้อน
 5201|Mueang Lampang|เมืองลำปาง
  52000|Kluai Phae|กล้วยแพะ
  52100|Chomphu|ชมพู
  52000|Ton Thong Chai|ต้นธงชัย
  52000|Thung Fai|ทุ่งฝาย
  52000|Nikhom Phatthana|นิคมพัฒนา
  52000|Bunnak Phatthana|บุญนาคพัฒนา
  52100|Ba Haeo|บ่อแฮ้ว
  52100|Ban Kha|บ้านค่า
  52100|Ban Pao|บ้านเป้า
  52000|Ban Sadet|บ้านเสด็จ
  52100|Ban Ueam|บ้านเอื้อม
  52000|Ban Laeng|บ้านแลง
  52100|Pong Saen Thong|ปงแสนทอง
  52000|Phra Bat|พระบาท
  52000|Phichai|พิชัย
  52100|Sop Tui|สบตุ๋ย
  52100|Suan Dok|สวนดอก
  52000|Hua Wiang|หัวเวียง
  52000|Wiang Nuea|เวียงเหนือ
 5204|Soem Ngam|เสริมงาม
  52210|Thung Ngam|ทุ่งงาม
  52210|Soem Klang|เสริมกลาง
  52210|Soem Khwa|เสริมขวา
  52210|Soem Sai|เสริมซ้าย
 5206|Chae Hom|แจ้ห่ม
  52120|Thung Phueng|ทุ่งผึ้ง
  52120|Ban Sa|บ้านสา
  52120|Pong Don|ปงดอน
  52120|Wichet Nakhon|วิเชตนคร
  52120|Mueang Mai|เมืองมาย
  52120|Chae Hom|แจ้ห่ม
  52120|Mae Suk|แม่สุก
 5210|Mae Tha|แม่ทะ
  52150|Don Fai|ดอนไฟ
  52150|Na Khrua|นาครัว
  52150|Nam Cho|น้ำโจ้
  52150|Ban Kio|บ้านกิ่ว
  52150|Ban Bom|บ้านบอม
  52150|Pa Tan|ป่าตัน
  52150|Wang Ngoen|วังเงิน
  52150|San Don Kaeo|สันดอนแก้ว
  52150|Hua Suea|หัวเสือ
  52150|Mae Tha|แม่ทะ
 5209|Mae Phrik|แม่พริก
  52180|Pha Pang|ผาปัง
  52230|Phra Bat Wang Tuang|พระบาทวังตวง
  52180|Mae Pu|แม่ปุ
  52180|Mae Phrik|แม่พริก
 5202|Mae Mo|แม่เมาะ
  52220|Chang Nuea|จางเหนือ
  52220|Na Sak|นาสัก
  52220|Ban Dong|บ้านดง
  52220|Sop Pat|สบป้าด
  52220|Mae Mo|แม่เมาะ
51|Lamphun|ลำพูน
 5105|Thung Hua Chang|ทุ่งหัวช้าง
  51160|Takhian Pom|ตะเคียนปม
  51160|Thung Hua Chang|ทุ่งหัวช้าง
  51160|Ban Puang|บ้านปวง
 5107|Ban Thi|บ้านธิ
  51180|Ban Thi|บ้านธิ
  51180|Huai Yap|ห้วยยาบ
 5103|Ban Hong|บ้านโฮ่ง
  51130|Ban Hong|บ้านโฮ่ง
  51130|Pa Phlu|ป่าพลู
  51130|Si Tia|ศรีเตี้ย
  51130|Nong Pla Sawai|หนองปลาสะวาย
  51130|Lao Yao|เหล่ายาว
 5106|Pa Sang|ป่าซาง
  51120|Tha Tum|ท่าตุ้ม
  51120|Nakhon Chedi|นครเจดีย์
  51120|Nam Dip|น้ำดิบ
  51120|Ban Ruean|บ้านเรือน
  51120|Pak Bong|ปากบ่อง
  51120|Pa Sang|ป่าซาง
  51120|Makok|มะกอก
  51120|Muang Noi|ม่วงน้อย
  51120|Mae Raeng|แม่แรง
 5104|Li|ลี้
  51110|Ko|ก้อ
  51110|Dong Dam|ดงดำ
  51110|Na Sai|นาทราย
  51110|Pa Phai|ป่าไผ่
  51110|Li|ลี้
  51110|Si Wichai|ศรีวิชัย
  51110|Mae Tuen|แม่ตืน
  51110|Mae Lan|แม่ลาน
 5101|Mueang Lamphun|เมืองลำพูน
  51000|Ton Thong|ต้นธง
  51000|Ban Klang|บ้านกลาง
  51000|Ban Paen|บ้านแป้น
  51000|Pratu Pa|ประตูป่า
  51000|Pa Sak|ป่าสัก
  51000|Makhuea Chae|มะเขือแจ้
  51000|Rim Ping|ริมปิง
  51000|Si Bua Ban|ศรีบัวบาน
  51150|Nong Chang Khuen|หนองช้างคืน
  51000|Nong Nam|หนองหนาม
  51150|Umong|อุโมงค์
  51000|Wiang Yong|เวียงยอง
  51000|Mueang Nga|เหมืองง่า
  51000|Mueang Chi|เหมืองจี้
  51000|Nai Mueang|ในเมือง
 5108|Wiang Nong Long|เวียงหนองล่อง
  51120|Wang Phang|วังผาง
  51120|Nong Yuang|หนองยวง
  51120|Nong Long|หนองล่อง
 5102|Mae Tha|แม่ทา
  51170|Tha Kat|ทากาศ
  51170|Tha Khum Ngoen|ทาขุมเงิน
  51170|Tha Thung Luang|ทาทุ่งหลวง
  51140|Tha Pla Duk|ทาปลาดุก
  51140|Tha Sop Sao|ทาสบเส้า
  51170|Tha Mae Lop|ทาแม่ลอบ
33|Si Sa Ket|ศรีสะเกษ
 3304|Kantharalak|กันทรลักษ์
  33110|Krachaeng|กระแชง
  33110|Kut Salao|กุดเสลา
  33110|Khnun|ขนุน
  33110|Chan Yai|จานใหญ่
  33110|Cham|ชำ
  33110|Trakat|ตระกาจ
  33110|Thung Yai|ทุ่งใหญ่
  33110|Nam Om|น้ำอ้อม
  33110|Bueng Malu|บึงมะลู
  33110|Phu Pha Mok|ภูผาหมอก
  33110|Phu Ngoen|ภูเงิน
  33110|Rung|รุง
  33110|Lalai|ละลาย
  33110|Suan Kluai|สวนกล้วย
  33110|Sang Mek|สังเม็ก
  33110|Nong Ya Lat|หนองหญ้าลาด
  33110|Mueang|เมือง
  33110|Wiang Nuea|เวียงเหนือ
  33110|Sao Thong Chai|เสาธงชัย
  33110|Non Samran|โนนสำราญ
 3303|Kanthararom|กันทรารมย์
  33130|Kham Niam|คำเนียม
  33130|Chan|จาน
  33130|Dun|ดูน
  33130|Du|ดู่
  33130|Tham|ทาม
  33130|Bua Noi|บัวน้อย
  33130|Phak Phaeo|ผักแพว
  33130|Yang|ยาง
  33130|Lathai|ละทาย
  33130|Nong Bua|หนองบัว
  33130|Nong Hua Chang|หนองหัวช้าง
  33130|Nong Kaeo|หนองแก้ว
  33130|Nong Waeng|หนองแวง
  33130|I Pat|อีปาด
  33130|Mueang Noi|เมืองน้อย
  33130|Non Sang|โนนสัง
 3305|Khukhan|ขุขันธ์
  33140|Kritsana|กฤษณา
  33140|Kanthararom|กันทรารมย์
  33140|Chakong|จะกง
  33140|Dong Kam Met|ดองกำเม็ด
  33140|Takhian|ตะเคียน
  33140|Ta Ut|ตาอุด
  33140|Nikhom Phatthana|นิคมพัฒนา
  33140|Prasat|ปราสาท
  33140|Prue Yai|ปรือใหญ่
  33140|Lom Sak|ลมศักดิ์
  33140|Si Trakun|ศรีตระกูล
  33140|Si Sa-at|ศรีสะอาด
  33140|Sadao Yai|สะเดาใหญ่
  33140|Samrong Ta Chen|สำโรงตาเจ็น
  33140|Nong Chalong|หนองฉลอง
  33140|Hua Suea|หัวเสือ
  33140|Huai Samran|ห้วยสำราญ
  33140|Huai Nuea|ห้วยเหนือ
  33140|Huai Tai|ห้วยใต้
  33140|Khok Phet|โคกเพชร
  33140|Sano|โสน
  33140|Chai Di|ใจดี
 3308|Khun Han|ขุนหาญ
  33150|Krawan|กระหวัน
  33150|Kantharom|กันทรอม
  33150|Khun Han|ขุนหาญ
  33150|Bak Dong|บักดอง
  33150|Phran|พราน
  33150|Phu Fai|ภูฝ้าย
  33150|Si|สิ
  33150|Huai Chan|ห้วยจันทร์
  33150|Non Sung|โนนสูง
  33150|Pho Krasang|โพธิ์กระสังข์
  33150|Pho Wong|โพธิ์วงศ์
  33150|Phrai|ไพร
 3315|Nam Kliang|น้ำเกลี้ยง
  33130|Khup|คูบ
  33130|Tong Pit|ตองปิด
  33130|Nam Kliang|น้ำเกลี้ยง
  33130|Rung Rawi|รุ่งระวี
  33130|La - o|ละเอาะ
  33130|Khoen|เขิน
 3311|Bueng Bun|บึงบูรพ์
  33220|Bueng Bun|บึงบูรพ์
  33220|Po|เป๊าะ
 3307|Prang Ku|ปรางค์กู่
  33170|Ku|กู่
  33170|Du|ดู่
  33170|Tum|ตูม
  33170|Phimai|พิมาย
  33170|Phimai Nuea|พิมายเหนือ
  33170|Samo|สมอ
  33170|Sawai|สวาย
  33170|Samrong Prasat|สำโรงปราสาท
  33170|Nong Chiang Thun|หนองเชียงทูน
  33170|Pho Si|โพธิ์ศรี
 3320|Phayu|พยุห์
  33230|Tamyae|ตำแย
  33230|Phayu|พยุห์
  33230|Phrom Sawat|พรหมสวัสดิ์
  33230|Nong Kha|หนองค้า
  33230|Non Phek|โนนเพ็ก
 3317|Phu Sing|ภูสิงห์
  33140|Dong Rak|ดงรัก
  33140|Takhian Ram|ตะเคียนราม
  33140|Lalom|ละลม
  33140|Huai Ta Mon|ห้วยตามอญ
  33140|Huai Tuek Chu|ห้วยตึ๊กชู
  33140|Khok Tan|โคกตาล
  33140|Phrai Phatthana|ไพรพัฒนา
 3302|Yang Chum Noi|ยางชุมน้อย
  33190|Kut Mueang Ham|กุดเมืองฮาม
  33190|Khon Kam|คอนกาม
  33190|Bueng Bon|บึงบอน
  33190|Yang Chum Noi|ยางชุมน้อย
  33190|Yang Chum Yai|ยางชุมใหญ่
  33190|Lin Fa|ลิ้นฟ้า
  33190|Non Khun|โนนคูณ
 3309|Rasi Salai|ราษีไศล
  33160|Chik Sang Thong|จิกสังข์ทอง
  33160|Du|ดู่
  33160|Dan|ด่าน
  33160|Bua Hung|บัวหุ่ง
  33160|Sang Pi|สร้างปี่
  33160|Sam Poi|ส้มป่อย
  33160|Nong Mi|หนองหมี
  33160|Nong Ueng|หนองอึ่ง
  33160|Nong Khae|หนองแค
  33160|Wan Kham|หว้านคำ
  33160|Mueang Khong|เมืองคง
  33160|Mueang Khaen|เมืองแคน
  33160|Phai|ไผ่
 3316|Wang Hin|วังหิน
  33270|Duan Yai|ดวนใหญ่
  33270|Thung Sawang|ทุ่งสว่าง
  33270|That|ธาตุ
  33270|Bu Sung|บุสูง
  33270|Bo Kaeo|บ่อแก้ว
  33270|Wang Hin|วังหิน
  33270|Si Samran|ศรีสำราญ
  33270|Phon Yang|โพนยาง
 3314|Si Rattana|ศรีรัตนะ
  33240|Tum|ตูม
  33240|Phing Phuai|พิงพวย
  33240|Si Kaeo|ศรีแก้ว
  33240|Si Non Ngam|ศรีโนนงาม
  33240|Sa Yao|สระเยาว์
  33240|Saphung|สะพุง
  33240|Sueang Khao|เสื่องข้าว
 3322|Sila Lat|ศิลาลาด
  33160|Kung|กุง
  33160|Khli Kling|คลีกลิ้ง
  33160|Nong Bua Dong|หนองบัวดง
  33160|Chot Muang|โจดม่วง
 3312|Huai Thap Than|ห้วยทับทัน
  33210|Kluai Kwang|กล้วยกว้าง
  33210|Chan Saen Chai|จานแสนไชย
  33210|Prasat|ปราสาท
  33210|Phak Mai|ผักไหม
  33210|Huai Thap Than|ห้วยทับทัน
  33210|Mueang Luang|เมืองหลวง
 3310|Uthumphon Phisai|อุทุมพรพิสัย
  33120|Kamphaeng|กำแพง
  33120|Kan Lueang|ก้านเหลือง
  33120|Khayung|ขะยูง
  33120|Ta Ket|ตาเกษ
  33120|Thung Chai|ทุ่งไชย
  33120|Pa-ao|ปะอาว
  33120|Rang Raeng|รังแร้ง
  33120|Sa Kamphaeng Yai|สระกำแพงใหญ่
  33120|Samrong|สำโรง
  33120|Nong Hang|หนองห้าง
  33120|Nong Hai|หนองไฮ
  33120|Hua Chang|หัวช้าง
  33120|I H Lam|อี่หล่ำ
  33120|Khaem|แขม
  33120|Khae|แข้
  33120|Tae|แต้
  33120|Khok Chan|โคกจาน
  33120|Khok Lam|โคกหล่าม
  33120|Pho Chai|โพธิ์ชัย
 3319|Benchalak|เบญจลักษ์
  33110|Tha Khlo|ท่าคล้อ
  33110|Nong Ngu Lueam|หนองงูเหลือม
  33110|Nong Wa|หนองหว้า
  33110|Nong Hang|หนองฮาง
  33110|Siao|เสียว
 3318|Mueang Chan|เมืองจันทร์
  33120|Ta Kon|ตาโกน
  33120|Nong Yai|หนองใหญ่
  33120|Mueang Chan|เมืองจันทร์
 3301|Mueang Si Sa Ket|เมืองศรีสะเกษ
  33000|Khu Sot|คูซอด
  33000|Chan|จาน
  33000|Sam|ซำ
  33000|Tadop|ตะดอบ
  33000|Thum|ทุ่ม
  33000|Nam Kham|น้ำคำ
  33000|Ya Plong|หญ้าปล้อง
  33000|Nong Khrok|หนองครก
  33000|Nong Kaeo|หนองแก้ว
  33000|Nong Phai|หนองไผ่
  33000|Nong Hai|หนองไฮ
  33000|Mak Khiap|หมากเขียบ
  33000|Mueang Nuea|เมืองเหนือ
  33000|Mueang Tai|เมืองใต้
  33000|Pho|โพธิ์
  33000|Phon Kha|โพนข่า
  33000|Phon Kho|โพนค้อ
  33000|Phon Khwao|โพนเขวา
 3313|Non Khun|โนนคูณ
  33250|Bok|บก
  33250|Nong Kung|หนองกุง
  33250|Lao Kwang|เหล่ากวาง
  33250|Non Kho|โนนค้อ
  33250|Pho|โพธิ์
 3321|Pho Si Suwan|โพธิ์ศรีสุวรรณ
  33120|Phue Yai|ผือใหญ่
  33120|Nong Ma|หนองม้า
  33120|I Se|อีเซ
  33120|Siao|เสียว
  33120|Dot|โดด
 3306|Phrai Bueng|ไพรบึง
  33180|Din Daeng|ดินแดง
  33180|Prasat Yoe|ปราสาทเยอ
  33180|Samrong Phlan|สำโรงพลัน
  33180|Suk Sawat|สุขสวัสดิ์
  33180|Non Pun|โนนปูน
  33180|Phrai Bueng|ไพรบึง
47|Sakon Nakhon|สกลนคร
 4703|Kut Bak|กุดบาก
  47180|Kut Bak|กุดบาก
  47180|Kut Hai|กุดไห
  47180|Na Mong|นาม่อง
 4702|Kusuman|กุสุมาลย์
  47210|Kusuman|กุสุมาลย์
  47230|Na Phiang|นาเพียง
  47210|Na Pho|นาโพธิ์
  47230|Um Chan|อุ่มจาน
  47210|Pho Phaisan|โพธิ์ไพศาล
 4709|Kham Ta Kla|คำตากล้า
  47250|Kham Ta Kla|คำตากล้า
  47250|Na Tae|นาแต้
  47250|Nong Bua Sim|หนองบัวสิม
  47250|Phaet|แพด
 4707|Nikhom Nam Un|นิคมน้ำอูน
  47270|Nikhom Nam Un|นิคมน้ำอูน
  47270|Suwannakham|สุวรรณคาม
  47270|Nong Bua|หนองบัว
  47270|Nong Pling|หนองปลิง
 4710|Ban Muang|บ้านม่วง
  47140|Dong Mo Thong|ดงหม้อทอง
  47140|Dong Mo Thong Tai|ดงหม้อทองใต้
  47140|Dong Nuea|ดงเหนือ
  47140|Bo Kaeo|บ่อแก้ว
  47140|Mai|มาย
  47140|Muang|ม่วง
  47140|Nong Kwang|หนองกวั่ง
  47140|Huai Lua|ห้วยหลัว
  47140|Non Sa-at|โนนสะอาด
 4704|Phanna Nikhom|พรรณานิคม
  47130|Chang Ming|ช้างมิ่ง
  47220|Na Hua Bo|นาหัวบ่อ
  47130|Na Nai|นาใน
  47130|Ba Hi|บะฮี
  47130|Phanna|พรรณา
  47220|Phok Noi|พอกน้อย
  47130|Wang Yang|วังยาง
  47130|Sawang|สว่าง
  47130|Choeng Chum|เชิงชุม
  47130|Rai|ไร่
 4705|Phang Khon|พังโคน
  47160|Ton Phueng|ต้นผึ้ง
  47160|Phang Khon|พังโคน
  47160|Muang Khai|ม่วงไข่
  47160|Rae|แร่
  47160|Hai Yong|ไฮหย่อง
 4718|Phu Phan|ภูพาน
  47180|Kok Pla Sio|กกปลาซิว
  47180|Sang Kho|สร้างค้อ
  47180|Lup Lao|หลุบเลา
  47180|Khok Phu|โคกภู
 4708|Wanon Niwat|วานรนิวาส
  47120|Kut Ruea Kham|กุดเรือคำ
  47120|Khua Kai|ขัวก่าย
  47120|Khon Sawan|คอนสวรรค์
  47120|Khu Sakham|คูสะคาม
  47120|That|ธาตุ
  47120|Na Kham|นาคำ
  47120|Na So|นาซอ
  47120|Wanon Niwat|วานรนิวาส
  47120|Si Wichai|ศรีวิชัย
  47120|Nong Sanom|หนองสนม
  47120|Nong Waeng|หนองแวง
  47120|Nong Waeng Tai|หนองแวงใต้
  47120|In Plaeng|อินทร์แปลง
  47120|Duea Si Khan Chai|เดื่อศรีคันไชย
 4706|Waritchaphum|วาริชภูมิ
  47150|Kham Bo|คำบ่อ
  47150|Kho Khiao|ค้อเขียว
  47150|Pla Lo|ปลาโหล
  47150|Waritchaphum|วาริชภูมิ
  47150|Nong Lat|หนองลาด
 4712|Sawang Daen Din|สว่างแดนดิน
  47110|Kham Sa-at|คำสะอาด
  47110|Kho Tai|ค้อใต้
  47240|Tan Noeng|ตาลเนิ้ง
  47240|Tan Kon|ตาลโกน
  47110|Sai Mun|ทรายมูล
  47240|That Thong|ธาตุทอง
  47110|Bong Nuea|บงเหนือ
  47110|Bong Tai|บงใต้
  47110|Ban Tai|บ้านต้าย
  47110|Ban Thon|บ้านถ่อน
  47240|Phan Na|พันนา
  47110|Sawang Daen Din|สว่างแดนดิน
  47110|Nong Luang|หนองหลวง
  47240|Waeng|แวง
  47110|Khok Si|โคกสี
  47110|Phon Sung|โพนสูง
 4713|Song Dao|ส่องดาว
  47190|Tha Sila|ท่าศิลา
  47190|Pathum Wapi|ปทุมวาปี
  47190|Watthana|วัฒนา
  47190|Song Dao|ส่องดาว
 4711|Akat Amnuai|อากาศอำนวย
  47170|Tha Kon|ท่าก้อน
  47170|Na Hi|นาฮี
  47170|Ba Wa|บะหว้า
  47170|Wa Yai|วาใหญ่
  47170|Samakkhi Phatthana|สามัคคีพัฒนา
  47170|Akat|อากาศ
  47170|Phon Ngam|โพนงาม
  47170|Phon Phaeng|โพนแพง
 4716|Charoen Sin|เจริญศิลป์
  47290|Thung Kae|ทุ่งแก
  47290|Ban Lao|บ้านเหล่า
  47290|Nong Paen|หนองแปน
  47290|Charoen Sin|เจริญศิลป์
  47290|Khok Sila|โคกศิลา
 4714|Tao Ngoi|เต่างอย
  47260|Chan Phen|จันทร์เพ็ญ
  47260|Na Tan|นาตาล
  47260|Bueng Thawai|บึงทวาย
  47260|Tao Ngoi|เต่างอย
 4701|Mueang Sakon Nakhon|เมืองสกลนคร
  47220|Khamin|ขมิ้น
  47000|Ngio Don|งิ้วด่อน
  47000|Dong Chon|ดงชน
  47000|Dong Mafai|ดงมะไฟ
  47230|Tha Rae|ท่าแร่
  47000|That Na Weng|ธาตุนาเวง
  47000|That Choeng Chum|ธาตุเชิงชุม
  47000|Phang Khwang|พังขว้าง
  47000|Muang Lai|ม่วงลาย
  47220|Nong Lat|หนองลาด
  47000|Huai Yang|ห้วยยาง
  47000|Hang Hong|ฮางโฮง
  47000|Chiang Khruea|เชียงเครือ
  47000|Lao Po Daeng|เหล่าปอแดง
  47000|Khok Kong|โคกก่อง
  47000|Non Hom|โนนหอม
 4715|Khok Si Suphan|โคกศรีสุพรรณ
  47280|Dan Muang Kham|ด่านม่วงคำ
  47280|Tong Khop|ตองโขบ
  47280|Lao Phon Kho|เหล่าโพนค้อ
  47280|Maet Na Thom|แมดนาท่ม
 4717|Phon Na Kaeo|โพนนาแก้ว
  47230|Na Tong Watthana|นาตงวัฒนา
  47230|Na Kaeo|นาแก้ว
  47230|Ban Paen|บ้านแป้น
  47230|Ban Phon|บ้านโพน
  47230|Chiang Sue|เชียงสือ
90|Songkhla|สงขลา
 9008|Krasae Sin|กระแสสินธุ์
  90270|Krasae Sin|กระแสสินธุ์
  90270|Ko Yai|เกาะใหญ่
  90270|Choeng Sae|เชิงแส
  90270|Rong|โรง
 9016|Khlong Hoi Khong|คลองหอยโข่ง
  90115|Khlong La|คลองหลา
  90230|Khlong Hoi Khong|คลองหอยโข่ง
  90230|Thung Lan|ทุ่งลาน
  90230|Khok Muang|โคกม่วง
  90115|Khok Muang|โคกม่วง
 9013|Khuan Niang|ควนเนียง
  90220|Khuan So|ควนโส
  90220|Bang Riang|บางเหรียง
  90220|Rattaphum|รัตภูมิ
  90220|Huai Luek|ห้วยลึก
 9003|Chana|จะนะ
  90130|Khun Tat Wai|ขุนตัดหวาย
  90130|Khlong Pia|คลองเปียะ
  90130|Khu|คู
  90130|Chanong|จะโหนง
  90130|Taling Chan|ตลิ่งชัน
  90130|Tha Mo Sai|ท่าหมอไทร
  90130|Na Thap|นาทับ
  90130|Na Wa|นาหว้า
  90130|Nam Khao|น้ำขาว
  90130|Ban Na|บ้านนา
  90130|Pa Ching|ป่าชิง
  90130|Sakom|สะกอม
  90130|Saphan Mai Kaen|สะพานไม้แก่น
  90130|Khae|แค
 9004|Na Thawi|นาทวี
  90160|Khlong Kwang|คลองกวาง
  90160|Khlong Sai|คลองทราย
  90160|Chang|ฉาง
  90160|Thap Chang|ทับช้าง
  90160|Tha Pradu|ท่าประดู่
  90160|Na Thawi|นาทวี
  90160|Na Mo Si|นาหมอศรี
  90160|Prakop|ประกอบ
  90160|Plak Nu|ปลักหนู
  90160|Sathon|สะท้อน
 9012|Na Mom|นาหม่อม
  90310|Khlong Rang|คลองหรัง
  90310|Thung Khmin|ทุ่งขมิ้น
  90310|Na Mom|นาหม่อม
  90310|Phichit|พิจิตร
 9014|Bang Klam|บางกล่ำ
  90110|Tha Chang|ท่าช้าง
  90110|Bang Klam|บางกล่ำ
  90110|Ban Han|บ้านหาร
  90110|Mae Thom|แม่ทอม
 9007|Ranot|ระโนด
  90140|Khlong Daen|คลองแดน
  90140|Takhria|ตะเครียะ
  90140|Tha Bon|ท่าบอน
  90140|Bo Tru|บ่อตรุ
  90140|Ban Khao|บ้านขาว
  90140|Ban Mai|บ้านใหม่
  90140|Pak Trae|ปากแตระ
  90140|Phang Yang|พังยาง
  90140|Rawa|ระวะ
  90140|Ranot|ระโนด
  90140|Wat Son|วัดสน
  90140|Daen Sa-nguan|แดนสงวน
 9009|Rattaphum|รัตภูมิ
  90180|Kamphaeng Phet|กำแพงเพชร
  90220|Khuan Ru|ควนรู
  90180|Khuha Tai|คูหาใต้
  90180|Tha Chamuang|ท่าชะมวง
  90180|Khao Phra|เขาพระ
 9002|Sathing Phra|สทิงพระ
  90190|Kradangnga|กระดังงา
  90190|Khlong Ri|คลองรี
  90190|Khu Khut|คูขุด
  90190|Chathing Phra|จะทิ้งพระ
  90190|Chumphon|ชุมพล
  90190|Di Luang|ดีหลวง
  90190|Tha Hin|ท่าหิน
  90190|Bo Dan|บ่อดาน
  90190|Bo Daeng|บ่อแดง
  90190|Wat Chan|วัดจันทร์
  90190|Sanam Chai|สนามชัย
 9006|Saba Yoi|สะบ้าย้อย
  90210|Khuha|คูหา
  90210|Chanae|จะแหน
  90210|Thung Pho|ทุ่งพอ
  90210|Than Khiri|ธารคีรี
  90210|Ba Hoi|บาโหย
  90210|Ban Not|บ้านโหนด
  90210|Saba Yoi|สะบ้าย้อย
  90210|Khao Daeng|เขาแดง
  90210|Pian|เปียน
 9010|Sadao|สะเดา
  90240|Thung Mo|ทุ่งหมอ
  90170|Tha Pho|ท่าโพธิ์
  90120|Prik|ปริก
  90240|Padang Besa|ปาดังเบซาร์
  90170|Phang La|พังลา
  90120|Sadao|สะเดา
  90320|Samnak Kham|สำนักขาม
  90120|Samnak Taeo|สำนักแต้ว
  90170|Khao Mi Kiat|เขามีเกียรติ
 9015|Singhanakhon|สิงหนคร
  90330|Chalae|ชะแล้
  90280|Ching Kho|ชิงโค
  90280|Thamnop|ทำนบ
  90330|Bang Khiat|บางเขียด
  90330|Pak Ro|ปากรอ
  90330|Pa Khat|ป่าขาด
  90330|Muang Ngam|ม่วงงาม
  90330|Ram Daeng|รำแดง
  90330|Wat Khanun|วัดขนุน
  90280|Sathing Mo|สทิงหม้อ
  90280|Hua Khao|หัวเขา
 9011|Hat Yai|หาดใหญ่
  90110|Khlong U Taphao|คลองอู่ตะเภา
  90110|Khlong Hae|คลองแห
  90110|Khuan Lang|ควนลัง
  90110|Kho Hong|คอหงส์
  90110|Khu Tao|คูเต่า
  90110|Chalung|ฉลุง
  90110|Thung Tam Sao|ทุ่งตำเสา
  90110|Thung Yai|ทุ่งใหญ่
  90110|Tha Kham|ท่าข้าม
  90110|Nam Noi|น้ำน้อย
  90250|Ban Phru|บ้านพรุ
  90230|Phatong|พะตง
  90110|Hat Yai|หาดใหญ่
 9005|Thepha|เทพา
  90150|Tha Muang|ท่าม่วง
  90150|Pak Bang|ปากบาง
  90260|Lam Phlai|ลำไพล
  90260|Wang Yai|วังใหญ่
  90150|Sakom|สะกอม
  90150|Ko Saba|เกาะสะบ้า
  90150|Thepha|เทพา
 9001|Mueang Songkhla|เมืองสงขลา
  90000|Thung Wang|ทุ่งหวัง
  90000|Bo Yang|บ่อยาง
  90100|Phawong|พะวง
  90100|Ko Yo|เกาะยอ
  90000|Ko Taeo|เกาะแต้ว
  90000|Khao Rup Chang|เขารูปช้าง
91|Satun|สตูล
 9103|Khuan Kalong|ควนกาหลง
  91130|Khuan Kalong|ควนกาหลง
  91130|Thung Nui|ทุ่งนุ้ย
  91130|Udai Charoen|อุไดเจริญ
 9102|Khuan Don|ควนโดน
  91160|Khuan Sato|ควนสตอ
  91160|Khuan Don|ควนโดน
  91160|Yan Sue|ย่านซื่อ
  91160|Wang Prachan|วังประจัน
 9106|Thung Wa|ทุ่งหว้า
  91120|Khon Khlan|ขอนคลาน
  91120|Thung Bulang|ทุ่งบุหลัง
  91120|Thung Wa|ทุ่งหว้า
  91120|Na Thon|นาทอน
  91120|Pa Kae Bo Hin|ป่าแก่บ่อหิน
 9104|Tha Phae|ท่าแพ
  91150|Tha Ruea|ท่าเรือ
  91150|Tha Phae|ท่าแพ
  91150|Sakhon|สาคร
  91150|Pae-ra|แป-ระ
 9107|Manang|มะนัง
  91130|Nikhom Phatthana|นิคมพัฒนา
  91130|Palm Phatthana|ปาล์มพัฒนา
 9105|La-ngu|ละงู
  91110|Kamphaeng|กำแพง
  91110|Nam Phut|น้ำผุด
  91110|Pak Nam|ปากน้ำ
  91110|La-ngu|ละงู
  91110|Khao Khao|เขาขาว
  91110|Laem Son|แหลมสน
 9101|Mueang Satun|เมืองสตูล
  91000|Khlong Khut|คลองขุด
  91000|Khuan Khan|ควนขัน
  91140|Khuan Pho|ควนโพธิ์
  91140|Chalung|ฉลุง
  91000|Tanyong Po|ตันหยงโป
  91000|Tam Malang|ตำมะลัง
  91140|Ban Khuan|บ้านควน
  91000|Puyu|ปูยู
  91000|Phiman|พิมาน
  91140|Ketri|เกตรี
  91000|Ko Sarai|เกาะสาหร่าย
  91000|Che Bilang|เจ๊ะบิลัง
11|Samut Prakan|สมุทรปราการ
 1102|Bang Bo|บางบ่อ
  10550|Khlong Dan|คลองด่าน
  10560|Khlong Niyom Yattra|คลองนิยมยาตรา
  10560|Khlong Suan|คลองสวน
  10560|Bang Bo|บางบ่อ
  10560|Bang Phli Noi|บางพลีน้อย
  10560|Bang Phriang|บางเพรียง
  10560|Ban Rakat|บ้านระกาศ
  10560|Preng|เปร็ง
 1103|Bang Phli|บางพลี
  10540|Bang Pla|บางปลา
  10540|Bang Phli Yai|บางพลีใหญ่
  10540|Bang Kaeo|บางแก้ว
  10540|Bang Chalong|บางโฉลง
  10540|Racha Thewa|ราชาเทวะ
  10540|Nong Prue|หนองปรือ
 1106|Bang Sao Thong|บางเสาธง
  10570|Bang Sao Thong|บางเสาธง
  10570|Sisa Chorakhe Noi|ศีรษะจรเข้น้อย
  10570|Sisa Chorakhe Yai|ศีรษะจรเข้ใหญ่
 1104|Phra Pradaeng|พระประแดง
  10130|Talat|ตลาด
  10130|Song Khanong|ทรงคนอง
  10130|Bang Krasop|บางกระสอบ
  10130|Bang Ko Bua|บางกอบัว
  10130|Bang Kachao|บางกะเจ้า
  10130|Bang Khru|บางครุ
  10130|Bang Chak|บางจาก
  10130|Bang Nam Phueng|บางน้ำผึ้ง
  10130|Bang Phueng|บางพึ่ง
  10130|Bang Yo|บางยอ
  10130|Bang Ya Phraek|บางหญ้าแพรก
  10130|Bang Hua Suea|บางหัวเสือ
  10130|Samrong|สำโรง
  10130|Samrong Klang|สำโรงกลาง
  10130|Samrong Tai|สำโรงใต้
 1105|Phra Samut Chedi|พระสมุทรเจดีย์
  10290|Na Kluea|นาเกลือ
  10290|Ban Khlong Suan|บ้านคลองสวน
  10290|Pak Khlong Bang Pla Kot|ปากคลองบางปลากด
  10290|Laem Fa Pha|แหลมฟ้าผ่า
  10290|Nai Khlong Bang Pla Kot|ในคลองบางปลากด
 1101|Mueang Samut Prakan|เมืองสมุทรปราการ
  10280|Thai Ban|ท้ายบ้าน
  10280|Thai Ban Mai|ท้ายบ้านใหม่
  10270|Bang Duan|บางด้วน
  10280|Bang Pu|บางปู
  10280|Bang Pu Mai|บางปูใหม่
  10270|Bang Mueang|บางเมือง
  10270|Bang Mueang Mai|บางเมืองใหม่
  10270|Bang Prong|บางโปรง
  10270|Pak Nam|ปากน้ำ
  10270|Samrong Nuea|สำโรงเหนือ
  10270|Thepharak|เทพารักษ์
  10280|Phraek Sa|แพรกษา
  10280|Phraek Sa Mai|แพรกษาใหม่
75|Samut Songkhram|สมุทรสงคราม
 7502|Bang Khonthi|บางคนที
  75120|Kradangnga|กระดังงา
  75120|Chom Pluak|จอมปลวก
  75120|Don Manora|ดอนมะโนรา
  75120|Bang Krabue|บางกระบือ
  75120|Bang Kung|บางกุ้ง
  75120|Bang Khonthi|บางคนที
  75120|Bang Nok Khwaek|บางนกแขวก
  75120|Bang Phrom|บางพรม
  75120|Bang Yi Rong|บางยี่รงค์
  75120|Bang Sakae|บางสะแก
  75120|Ban Pramot|บ้านปราโมทย์
  75120|Yai Phaeng|ยายแพง
  75120|Rong Hip|โรงหีบ
 7503|Amphawa|อัมพวา
  75110|Tha Kha|ท่าคา
  75110|Bang Chang|บางช้าง
  75110|Bang Nang Li|บางนางลี่
  75110|Bang Khae|บางแค
  75110|Plai Phongphang|ปลายโพงพาง
  75110|Yisan|ยี่สาร
  75110|Wat Pradu|วัดประดู่
  75110|Suan Luang|สวนหลวง
  75110|Amphawa|อัมพวา
  75110|Mueang Mai|เหมืองใหม่
  75110|Khwae Om|แควอ้อม
  75110|Phraek Nam Daeng|แพรกหนามแดง
 7501|Mueang Samut Songkhram|เมืองสมุทรสงคราม
  75000|Khlong Khoen|คลองเขิน
  75000|Khlong Khon|คลองโคน
  75000|Thai Hat|ท้ายหาด
  75000|Nang Takhian|นางตะเคียน
  75000|Bang Khan Taek|บางขันแตก
  75000|Bang Chakreng|บางจะเกร็ง
  75000|Bang Kaeo|บางแก้ว
  75000|Ban Prok|บ้านปรก
  75000|Lat Yai|ลาดใหญ่
  75000|Mae Klong|แม่กลอง
  75000|Laem Yai|แหลมใหญ่
74|Samut Sakhon|สมุทรสาคร
 7402|Krathum Baen|กระทุ่มแบน
  74110|Khlong Maduea|คลองมะเดื่อ
  74110|Don Kai Di|ดอนไก่ดี
  74110|Talat Krathum Baen|ตลาดกระทุ่มแบน
  74110|Tha Sao|ท่าเสา
  74110|Tha Mai|ท่าไม้
  74110|Bang Yang|บางยาง
  74110|Suan Luang|สวนหลวง
  74110|Nong Nok Khai|หนองนกไข่
  74130|Om Noi|อ้อมน้อย
  74110|Khae Rai|แคราย
 7403|Ban Phaeo|บ้านแพ้ว
  74120|Khlong Tan|คลองตัน
  74120|Ban Phaeo|บ้านแพ้ว
  74120|Yokkrabat|ยกกระบัตร
  74120|Suan Som|สวนส้ม
  74120|Nong Bua|หนองบัว
  74120|Nong Song Hong|หนองสองห้อง
  74120|Lak Song|หลักสอง
  74120|Lak Sam|หลักสาม
  74120|Amphaeng|อำแพง
  74120|Kaset Phatthana|เกษตรพัฒนา
  74120|Chet Rio|เจ็ดริ้ว
  74120|Rong Khe|โรงเข้
 7401|Mueang Samut Sakhon|เมืองสมุทรสาคร
  74000|Kalong|กาหลง
  74000|Khok Krabue|คอกกระบือ
  74000|Chai Mongkhon|ชัยมงคล
  74000|Tha Chin|ท่าจีน
  74000|Tha Chalom|ท่าฉลอม
  74000|Tha Sai|ท่าทราย
  74000|Na Di|นาดี
  74000|Na Khok|นาโคก
  74000|Bang Krachao|บางกระเจ้า
  74000|Bang Nam Chuet|บางน้ำจืด
  74000|Bang Ya Phraek|บางหญ้าแพรก
  74000|Bang Tho Rat|บางโทรัด
  74000|Ban Bo|บ้านบ่อ
  74000|Ban Ko|บ้านเกาะ
  74000|Phanthai Norasing|พันท้ายนรสิงห์
  74000|Maha Chai|มหาชัย
  74000|Krokkrak|โกรกกราก
  74000|Khok Kham|โคกขาม
19|Saraburi|สระบุรี
 1907|Don Phut|ดอนพุด
  18210|Dong Ta Ngao|ดงตะงาว
  18210|Don Phut|ดอนพุด
  18210|Ban Luang|บ้านหลวง
  18210|Phai Lio|ไผ่หลิ่ว
 1906|Ban Mo|บ้านหมอ
  18130|Talat Noi|ตลาดน้อย
  18130|Bang Khamot|บางโขมด
  18270|Ban Khrua|บ้านครัว
  18130|Ban Mo|บ้านหมอ
  18130|Sang Sok|สร่างโศก
  18130|Nong Bua|หนองบัว
  18130|Hora Thep|หรเทพ
  18130|Khok Yai|โคกใหญ่
  18130|Phai Khwang|ไผ่ขวาง
 1909|Phra Phutthabat|พระพุทธบาท
  18120|Khun Khlon|ขุนโขลน
  18120|Than Kasem|ธารเกษม
  18120|Na Yao|นายาว
  18120|Phra Phutthabat|พระพุทธบาท
  18120|Phu Krang|พุกร่าง
  18120|Phu Kham Chan|พุคำจาน
  18120|Nong Kae|หนองแก
  18120|Huai Pa Wai|ห้วยป่าหวาย
  18120|Khao Wong|เขาวง
 1911|Muak Lek|มวกเหล็ก
  18220|Sap Snun|ซับสนุ่น
  18180|Muak Lek|มวกเหล็ก
  18180|Mittaphap|มิตรภาพ
  30130|Lam Phaya Klang|ลำพญากลาง
  30130|Lam Som Phung|ลำสมพุง
  18180|Nong Yang Suea|หนองย่างเสือ
 1912|Wang Muang|วังม่วง
  18220|Kham Phran|คำพราน
  18220|Wang Muang|วังม่วง
  18220|Salaeng Phan|แสลงพัน
 1904|Wihan Daeng|วิหารแดง
  18150|Khlong Ruea|คลองเรือ
  18150|Ban Lam|บ้านลำ
  18150|Wihan Daeng|วิหารแดง
  18150|Nong Suang|หนองสรวง
  18150|Nong Mu|หนองหมู
  18150|Charoen Tham|เจริญธรรม
 1903|Nong Khae|หนองแค
  18140|Kum Hak|กุ่มหัก
  18250|Khot Sit|คชสิทธิ์
  18230|Bua Loi|บัวลอย
  18140|Nong Chon Khe|หนองจรเข้
  18230|Nong Chik|หนองจิก
  18230|Nong Nak|หนองนาก
  18140|Nong Pla Mo|หนองปลาหมอ
  18140|Nong Pling|หนองปลิง
  18140|Nong Khaem|หนองแขม
  18140|Nong Khae|หนองแค
  18140|Nong Rong|หนองโรง
  18140|Nong Khai Nam|หนองไข่น้ำ
  18230|Huai Khamin|ห้วยขมิ้น
  18230|Huai Sai|ห้วยทราย
  18250|Khok Tum|โคกตูม
  18230|Khok Yae|โคกแย้
  18250|Phon Thong|โพนทอง
  18140|Phai Tam|ไผ่ต่ำ
 1905|Nong Saeng|หนองแซง
  18170|Muang Wan|ม่วงหวาน
  18170|Nong Kop|หนองกบ
  18170|Nong Khai So|หนองควายโซ
  18170|Nong Sida|หนองสีดา
  18170|Nong Hua Pho|หนองหัวโพ
  18170|Nong Saeng|หนองแซง
  18170|Khao Din|เขาดิน
  18170|Khok Sa-at|โคกสะอาด
  18170|Kai Sao|ไก่เส่า
 1908|Nong Don|หนองโดน
  18190|Don Thong|ดอนทอง
  18190|Ban Klap|บ้านกลับ
  18190|Ban Prong|บ้านโปร่ง
  18190|Nong Don|หนองโดน
 1913|Chaloem Phra Kiat|เฉลิมพระเกียรติ
  18000|Ban Kaeng|บ้านแก้ง
  18000|Phueng Ruang|ผึ้งรวง
  18240|Phu Khae|พุแค
  18240|Na Phra Lan|หน้าพระลาน
  18000|Huai Bong|ห้วยบง
  18000|Khao Din Phatthana|เขาดินพัฒนา
 1901|Mueang Saraburi|เมืองสระบุรี
  18000|Kut Nok Plao|กุดนกเปล้า
  18000|Dao Rueang|ดาวเรือง
  18000|Taling Chan|ตลิ่งชัน
  18000|Ta Kut|ตะกุด
  18000|Na Chong|นาโฉง
  18000|Pak Khao San|ปากข้าวสาร
  18000|Pak Phriao|ปากเพรียว
  18000|Nong Pla Lai|หนองปลาไหล
  18000|Nong Yao|หนองยาว
  18000|Nong No|หนองโน
  18000|Khok Sawang|โคกสว่าง
 1910|Sao Hai|เสาไห้
  18160|Ngio Ngam|งิ้วงาม
  18160|Ton Tan|ต้นตาล
  18160|Tha Chang|ท่าช้าง
  18160|Ban Yang|บ้านยาง
  18160|Phraya Thot|พระยาทด
  18160|Muang Ngam|ม่วงงาม
  18160|Sala Ri Thai|ศาลารีไทย
  18160|Suan Dok Mai|สวนดอกไม้
  18160|Hua Pluak|หัวปลวก
  18160|Mueang Kao|เมืองเก่า
  18160|Roeng Rang|เริงราง
  18160|Sao Hai|เสาไห้
 1902|Kaeng Khoi|แก่งคอย
  18110|Cha-om|ชะอม
  18110|Cham Phak Phaeo|ชำผักแพว
  18110|Tan Diao|ตาลเดี่ยว
  18260|Thap Kwang|ทับกวาง
  18110|Tha Khlo|ท่าคล้อ
  18110|Tha Tum|ท่าตูม
  18110|Tha Maprang|ท่ามะปราง
  18110|Ban That|บ้านธาตุ
  18110|Ban Pa|บ้านป่า
  18110|Song Khon|สองคอน
  18110|Hin Son|หินซ้อน
  18110|Huai Haeng|ห้วยแห้ง
  18110|Tao Pun|เตาปูน
  18110|Kaeng Khoi|แก่งคอย
27|Sa Kaeo|สระแก้ว
 2702|Khlong Hat|คลองหาด
  27260|Khlong Hat|คลองหาด
  27260|Khlong Kai Thuean|คลองไก่เถื่อน
  27260|Sap Makrut|ซับมะกรูด
  27260|Benchakhon|เบญจขร
  27260|Thai Udom|ไทยอุดม
  27260|Sai Thong|ไทรทอง
  27260|Sai Diao|ไทรเดี่ยว
 2703|Ta Phraya|ตาพระยา
  27180|Ta Phraya|ตาพระยา
  27180|Thap Rat|ทัพราช
  27180|Thap Sadet|ทัพเสด็จ
  27180|Thap Thai|ทัพไทย
  27180|Kho Khlan|โคคลาน
 2704|Wang Nam Yen|วังน้ำเย็น
  27210|Khlong Hin Pun|คลองหินปูน
  27210|Ta Lang Nai|ตาหลังใน
  27210|Thung Maha Charoen|ทุ่งมหาเจริญ
  27210|Wang Nam Yen|วังน้ำเย็น
 2709|Wang Sombun|วังสมบูรณ์
  27250|Wang Thong|วังทอง
  27250|Wang Sombun|วังสมบูรณ์
  27250|Wang Mai|วังใหม่
 2705|Watthana Nakhon|วัฒนานคร
  27160|Chong Kum|ช่องกุ่ม
  27160|Tha Kwian|ท่าเกวียน
  27160|Phak Kha|ผักขะ
  27160|Watthana Nakhon|วัฒนานคร
  27160|Nong Takhian Bon|หนองตะเคียนบอน
  27160|Nong Nam Sai|หนองน้ำใส
  27160|Nong Mak Fai|หนองหมากฝ้าย
  27160|Nong Waeng|หนองแวง
  27160|Huai Chot|ห้วยโจด
  27160|Sae-o|แซร์ออ
  27160|Non Mak Kheng|โนนหมากเค็ง
 2706|Aranyaprathet|อรัญประเทศ
  27120|Khlong Thap Chan|คลองทับจันทร์
  27120|Khlong Nam Sai|คลองน้ำใส
  27120|Thap Phrik|ทับพริก
  27120|Tha Kham|ท่าข้าม
  27120|Ban Dan|บ้านด่าน
  27120|Ban Mai Nong Sai|บ้านใหม่หนองไทร
  27120|Pa Rai|ป่าไร่
  27120|Phan Suek|ผ่านศึก
  27120|Fak Huai|ฟากห้วย
  27120|Nong Sang|หนองสังข์
  27120|Han Sai|หันทราย
  27120|Aranyaprathet|อรัญประเทศ
  27120|Mueang Phai|เมืองไผ่
 2707|Khao Chakan|เขาฉกรรจ์
  27000|Phra Phloeng|พระเพลิง
  27000|Nong Wa|หนองหว้า
  27000|Khao Chakan|เขาฉกรรจ์
  27000|Khao Sam Sip|เขาสามสิบ
 2701|Mueang Sa Kaeo|เมืองสระแก้ว
  27000|Tha Kasem|ท่าเกษม
  27000|Tha Yaek|ท่าแยก
  27000|Ban Kaeng|บ้านแก้ง
  27000|Sala Lamduan|ศาลาลำดวน
  27000|Sa Khwan|สระขวัญ
  27000|Sa Kaeo|สระแก้ว
  27000|Nong Bon|หนองบอน
  27000|Khok Pi Khong|โคกปี่ฆ้อง
 2708|Khok Sung|โคกสูง
  27180|Nong Muang|หนองม่วง
  27180|Nong Waeng|หนองแวง
  27120|Khok Sung|โคกสูง
  27120|Non Mak Mun|โนนหมากมุ่น
17|Sing Buri|สิงห์บุรี
 1703|Khai Bang Rachan|ค่ายบางระจัน
  16150|Kho Sai|คอทราย
  16150|Tha Kham|ท่าข้าม
  16150|Bang Rachan|บางระจัน
  16150|Nong Krathum|หนองกระทุ่ม
  16150|Pho Thale|โพทะเล
  16150|Pho Sangkho|โพสังโฆ
 1705|Tha Chang|ท่าช้าง
  16140|Thon Samo|ถอนสมอ
  16140|Phikun Thong|พิกุลทอง
  16140|Wihan Khao|วิหารขาว
  16140|Pho Prachak|โพประจักษ์
 1702|Bang Rachan|บางระจัน
  16130|Ban Cha|บ้านจ่า
  16130|Phak Than|พักทัน
  16130|Sa Chaeng|สระแจง
  16130|Sing|สิงห์
  16130|Choeng Klat|เชิงกลัด
  16130|Mae La|แม่ลา
  16130|Pho Chon Kai|โพชนไก่
  16130|Mai Dat|ไม้ดัด
 1704|Phrom Buri|พรหมบุรี
  16120|Bang Nam Chiao|บางน้ำเชี่ยว
  16120|Ban Mo|บ้านหม้อ
  16120|Ban Paeng|บ้านแป้ง
  16160|Phrom Buri|พรหมบุรี
  16120|Phra Ngam|พระงาม
  16120|Hua Pa|หัวป่า
  16120|Rong Chang|โรงช้าง
 1706|In Buri|อินทร์บุรี
  16110|Ngio Rai|งิ้วราย
  16110|Chi Nam Rai|ชีน้ำร้าย
  16110|Thong En|ทองเอน
  16110|Thap Ya|ทับยา
  16110|Tha Ngam|ท่างาม
  16110|Nam Tan|น้ำตาล
  16110|Prasuk|ประศุก
  16110|Huai Chan|ห้วยชัน
  16110|In Buri|อินทร์บุรี
  16110|Pho Chai|โพธิ์ชัย
 1701|Mueang Sing Buri|เมืองสิงห์บุรี
  16000|Chaksi|จักรสีห์
  16000|Ton Pho|ต้นโพธิ์
  16000|Bang Krabue|บางกระบือ
  16000|Bang Phutsa|บางพุทรา
  16000|Bang Man|บางมัญ
  16000|Muang Mu|ม่วงหมู่
  16000|Hua Phai|หัวไผ่
  16000|Phok Ruam|โพกรวม
72|Suphan Buri|สุพรรณบุรี
 7206|Don Chedi|ดอนเจดีย์
  72170|Don Chedi|ดอนเจดีย์
  72250|Thale Bok|ทะเลบก
  72250|Sa Krachom|สระกระโจม
  72170|Nong Sarai|หนองสาหร่าย
  72170|Rai Rot|ไร่รถ
 7203|Dan Chang|ด่านช้าง
  72180|Dan Chang|ด่านช้าง
  72180|Nikhom Krasiao|นิคมกระเสียว
  72180|Wang Khan|วังคัน
  72180|Wang Yao|วังยาว
  72180|Nong Makha Mong|หนองมะค่าโมง
  72180|Huai Khamin|ห้วยขมิ้น
  72180|Ong Phra|องค์พระ
 7204|Bang Pla Ma|บางปลาม้า
  72150|Kritsana|กฤษณา
  72150|Chorakhe Yai|จรเข้ใหญ่
  72150|Takha|ตะค่า
  72150|Bang Pla Ma|บางปลาม้า
  72150|Bang Yai|บางใหญ่
  72150|Ban Laem|บ้านแหลม
  72150|Makham Lom|มะขามล้ม
  72150|Wang Nam Yen|วังน้ำเย็น
  72150|Wat Dao|วัดดาว
  72150|Wat Bot|วัดโบสถ์
  72150|Sali|สาลี
  72150|Ongkharak|องครักษ์
  72150|Khok Khram|โคกคราม
  72150|Phai Kong Din|ไผ่กองดิน
 7205|Si Prachan|ศรีประจันต์
  72140|Don Pru|ดอนปรู
  72140|Bang Ngam|บางงาม
  72140|Ban Krang|บ้านกร่าง
  72140|Plai Na|ปลายนา
  72140|Mot Daeng|มดแดง
  72140|Wang Nam Sap|วังน้ำซับ
  72140|Wang Yang|วังยาง
  72140|Wang Wa|วังหว้า
  72140|Si Prachan|ศรีประจันต์
 7207|Song Phi Nong|สองพี่น้อง
  72110|Don Manao|ดอนมะนาว
  72110|Ton Tan|ต้นตาล
  72110|Thung Khok|ทุ่งคอก
  72110|Bang Takhian|บางตะเคียน
  72110|Bang Ta Then|บางตาเถร
  72110|Bang Phlap|บางพลับ
  72110|Bang Len|บางเลน
  72190|Bo Suphan|บ่อสุพรรณ
  72110|Ban Kum|บ้านกุ่ม
  72110|Ban Chang|บ้านช้าง
  72110|Si Samran|ศรีสำราญ
  72110|Song Phi Nong|สองพี่น้อง
  72190|Nong Bo|หนองบ่อ
  72110|Hua Pho|หัวโพธิ์
  72110|Noen Phra Prang|เนินพระปรางค์
 7208|Sam Chuk|สามชุก
  72130|Krasiao|กระเสียว
  72130|Ban Sa|บ้านสระ
  72130|Yan Yao|ย่านยาว
  72130|Wang Luek|วังลึก
  72130|Sam Chuk|สามชุก
  72130|Nong Phak Nak|หนองผักนาก
  72130|Nong Sadao|หนองสะเดา
 7210|Nong Ya Sai|หนองหญ้าไซ
  72240|Thap Luang|ทัพหลวง
  72240|Nong Kham|หนองขาม
  72240|Nong Ratchawat|หนองราชวัตร
  72240|Nong Ya Sai|หนองหญ้าไซ
  72240|Nong Pho|หนองโพธิ์
  72240|Chaeng Ngam|แจงงาม
 7209|U Thong|อู่ทอง
  72160|Krachan|กระจัน
  71170|Chon Khe Sam Phan|จรเข้สามพัน
  72160|Don Kha|ดอนคา
  72220|Don Makluea|ดอนมะเกลือ
  72160|Ban Don|บ้านดอน
  72160|Ban Khong|บ้านโข้ง
  72160|Phlapphla Chai|พลับพลาไชย
  72160|Yung Thalai|ยุ้งทะลาย
  72220|Sa Phang Lan|สระพังลาน
  72220|Sa Yai Som|สระยายโสม
  72160|Nong Ong|หนองโอ่ง
  72160|U Thong|อู่ทอง
  72160|Chedi|เจดีย์
 7202|Doem Bang Nang Buat|เดิมบางนางบวช
  72120|Thung Khli|ทุ่งคลี
  72120|Nang Buat|นางบวช
  72120|Bo Kru|บ่อกรุ
  72120|Pak Nam|ปากน้ำ
  72120|Pa Sakae|ป่าสะแก
  72120|Yang Non|ยางนอน
  72120|Wang Si Rat|วังศรีราช
  72120|Nong Krathum|หนองกระทุ่ม
  72120|Hua Na|หัวนา
  72120|Hua Khao|หัวเขา
  72120|Khao Din|เขาดิน
  72120|Khao Phra|เขาพระ
  72120|Doem Bang|เดิมบาง
  72120|Khok Chang|โคกช้าง
 7201|Mueang Suphan Buri|เมืองสุพรรณบุรี
  72000|Don Kamyan|ดอนกำยาน
  72000|Don Tan|ดอนตาล
  72000|Don Masang|ดอนมะสังข์
  72000|Don Pho Thong|ดอนโพธิ์ทอง
  72230|Taling Chan|ตลิ่งชัน
  72000|Thap Ti Lek|ทับตีเหล็ก
  72000|Tha Phi Liang|ท่าพี่เลี้ยง
  72000|Tha Rahat|ท่าระหัด
  72210|Bang Kung|บางกุ้ง
  72000|Ban Pho|บ้านโพธิ์
  72000|Phihan Daeng|พิหารแดง
  72000|Rua Yai|รั้วใหญ่
  72210|Sala Khao|ศาลาขาว
  72230|Sanam Khli|สนามคลี
  72000|Sanam Chai|สนามชัย
  72230|Sa Kaeo|สระแก้ว
  72210|Suan Taeng|สวนแตง
  72000|Khok Kho Thao|โคกโคเฒ่า
  72000|Pho Phraya|โพธิ์พระยา
  72000|Phai Khwang|ไผ่ขวาง
84|Surat Thani|สุราษฎร์ธานี
 8402|Kanchanadit|กาญจนดิษฐ์
  84160|Krut|กรูด
  84160|Kadae|กะแดะ
  84160|Khlong Sa|คลองสระ
  84160|Chang Khwa|ช้างขวา
  84160|Chang Sai|ช้างซ้าย
  84160|Takhian Thong|ตะเคียนทอง
  84290|Thung Kong|ทุ่งกง
  84290|Thung Rang|ทุ่งรัง
  84160|Tha Thong|ท่าทอง
  84290|Tha Thong Mai|ท่าทองใหม่
  84160|Tha U-thae|ท่าอุแท
  84160|Pa Ron|ป่าร่อน
  84160|Phlai Wat|พลายวาส
 8408|Khiri Rat Nikhom|คีรีรัฐนิคม
  84180|Kapao|กะเปา
  84180|Tham Singkhon|ถ้ำสิงขร
  84180|Tha Kradan|ท่ากระดาน
  84180|Tha Khanon|ท่าขนอน
  84180|Nam Hak|น้ำหัก
  84180|Ban Thamniap|บ้านทำเนียบ
  84180|Ban Yang|บ้านยาง
  84180|Yan Yao|ย่านยาว
 8418|Chai Buri|ชัยบุรี
  84350|Khlong Noi|คลองน้อย
  84350|Chai Buri|ชัยบุรี
  84350|Song Phraek|สองแพรก
  84350|Sai Thong|ไทรทอง
 8403|Don Sak|ดอนสัก
  84160|Chonlakhram|ชลคราม
  84220|Don Sak|ดอนสัก
  84340|Pak Phraek|ปากแพรก
  84220|Chaiyakhram|ไชยคราม
 8411|Tha Chang|ท่าฉาง
  84150|Khlong Sai|คลองไทร
  84150|Tha Chang|ท่าฉาง
  84150|Tha Khoei|ท่าเคย
  84150|Pak Chalui|ปากฉลุย
  84150|Khao Than|เขาถ่าน
  84150|Sawiat|เสวียด
 8407|Tha Chana|ท่าชนะ
  84170|Khlong Pha|คลองพา
  84170|Khan Thuli|คันธุลี
  84170|Tha Chana|ท่าชนะ
  84170|Prasong|ประสงค์
  84170|Wang|วัง
  84170|Samo Thong|สมอทอง
 8409|Ban Ta Khun|บ้านตาขุน
  84230|Phru Thai|พรุไทย
  84230|Phasaeng|พะแสง
  84230|Khao Phang|เขาพัง
  84230|Khao Wong|เขาวง
 8412|Ban Na San|บ้านนาสาร
  84120|Khlong Prap|คลองปราบ
  84270|Khuan Si|ควนศรี
  84120|Khuan Suban|ควนสุบรรณ
  84120|Thung Tao|ทุ่งเตา
  84120|Thung Tao Mai|ทุ่งเตาใหม่
  84120|Tha Chi|ท่าชี
  84120|Na San|นาสาร
  84120|Nam Phu|น้ำพุ
  84270|Phru Phi|พรุพี
  84120|Lamphun|ลำพูน
  84120|Phoem Phun Sap|เพิ่มพูนทรัพย์
 8413|Ban Na Doem|บ้านนาเดิม
  84240|Sap Thawi|ทรัพย์ทวี
  84240|Tha Ruea|ท่าเรือ
  84240|Na Tai|นาใต้
  84240|Ban Na|บ้านนา
 8410|Phanom|พนม
  84250|Khlong Cha-un|คลองชะอุ่น
  84250|Khlong Sok|คลองศก
  84250|Ton Yuan|ต้นยวน
  84250|Phanom|พนม
  84250|Phlu Thuean|พลูเถื่อน
  84250|Phang Kan|พังกาญจน์
 8416|Phrasaeng|พระแสง
  84210|Bang Sawan|บางสวรรค์
  84210|Sakhu|สาคู
  84210|Sin Pun|สินปุน
  84210|Sin Charoen|สินเจริญ
  84210|I-pan|อิปัน
  84210|Sai Khueng|ไทรขึง
  84210|Sai Sopha|ไทรโสภา
 8417|Phunphin|พุนพิน
  84130|Krut|กรูด
  84130|Tapan|ตะปาน
  84130|Tha Kham|ท่าข้าม
  84130|Tha Sathon|ท่าสะท้อน
  84130|Tha Rong Chang|ท่าโรงช้าง
  84130|Nam Rop|น้ำรอบ
  84130|Bang Ngon|บางงอน
  84130|Bang Maduea|บางมะเดื่อ
  84130|Bang Duean|บางเดือน
  84130|Phunphin|พุนพิน
  84130|Maluan|มะลวน
  84130|Lilet|ลีเล็ด
  84130|Si Wichai|ศรีวิชัย
  84130|Nong Sai|หนองไทร
  84130|Hua Toei|หัวเตย
  84130|Khao Hua Khwai|เขาหัวควาย
 8419|Vibhavadi|วิภาวดี
  84180|Takuk Nuea|ตะกุกเหนือ
  84180|Takuk Tai|ตะกุกใต้
 8405|Ko Phangan|เกาะพะงัน
  84280|Ban Tai|บ้านใต้
  84280|Ko Phangan|เกาะพะงัน
  84280|Ko Tao|เกาะเต่า
  84360|Ko Tao|เกาะเต่า
 8404|Ko Samui|เกาะสมุย
  84140|Taling Ngam|ตลิ่งงาม
  84320|Bo Phut|บ่อผุด
  84310|Maret|มะเร็ต
  84140|Lipa Noi|ลิปะน้อย
  84140|Na Mueang|หน้าเมือง
  84140|Ang Thong|อ่างทอง
  84330|Mae Nam|แม่น้ำ
 8414|Khian Sa|เคียนซา
  84260|Ban Sadet|บ้านเสด็จ
  84210|Phuang Phromkhon|พ่วงพรมคร
  84260|Aranyakham Wari|อรัญคามวารี
  84260|Khao Tok|เขาตอก
  84260|Khian Sa|เคียนซา
 8401|Mueang Surat Thani|เมืองสุราษฎร์ธานี
  84100|Khun Thale|ขุนทะเล
  84000|Khlong Chanak|คลองฉนาก
  84000|Khlong Noi|คลองน้อย
  84000|Talat|ตลาด
  84000|Bang Kung|บางกุ้ง
  84000|Bang Chana|บางชนะ
  84000|Bang Pho|บางโพธิ์
  84000|Bang Baimai|บางใบไม้
  84000|Bang Sai|บางไทร
  84000|Makham Tia|มะขามเตี้ย
  84000|Wat Pradu|วัดประดู่
 8415|Wiang Sa|เวียงสระ
  84190|Khlong Chanuan|คลองฉนวน
  84190|Thung Luang|ทุ่งหลวง
  84190|Ban Song|บ้านส้อง
  84190|Khao Niphan|เขานิพันธ์
  84190|Wiang Sa|เวียงสระ
 8406|Chaiya|ไชยา
  84110|Talat Chaiya|ตลาดไชยา
  84110|Takrop|ตะกรบ
  84110|Thung|ทุ่ง
  84110|Pak Mak|ปากหมาก
  84110|Pa We|ป่าเว
  84110|Phumriang|พุมเรียง
  84110|Lamet|เลม็ด
  84110|Wiang|เวียง
  84110|Mo Thai|โมถ่าย
32|Surin|สุรินทร์
 3206|Kap Choeng|กาบเชิง
  32210|Kap Choeng|กาบเชิง
  32210|Khu Tan|คูตัน
  32210|Dan|ด่าน
  32210|Takhian|ตะเคียน
  32210|Naeng Mut|แนงมุด
  32210|Khok Takhian|โคกตะเคียน
 3204|Chom Phra|จอมพระ
  32180|Krahat|กระหาด
  32180|Chom Phra|จอมพระ
  32180|Chum Saeng|ชุมแสง
  32180|Bu Kraeng|บุแกรง
  32180|Ban Phue|บ้านผือ
  32180|Lum Rawi|ลุ่มระวี
  32180|Nong Sanit|หนองสนิท
  32180|Pen Suk|เป็นสุข
  32180|Mueang Ling|เมืองลีง
 3202|Chumphon Buri|ชุมพลบุรี
  32190|Krabueang|กระเบื้อง
  32190|Chumphon Buri|ชุมพลบุรี
  32190|Na Nong Phai|นาหนองไผ่
  32190|Yawuek|ยะวึก
  32190|Si Narong|ศรีณรงค์
  32190|Sa khut|สระขุด
  32190|Nong Ruea|หนองเรือ
  32190|Mueang Bua|เมืองบัว
  32190|Phrai Khla|ไพรขลา
 3203|Tha Tum|ท่าตูม
  32120|Krapho|กระโพ
  32120|Thung Kula|ทุ่งกุลา
  32120|Tha Tum|ท่าตูม
  32120|Ba|บะ
  32120|Bua Khok|บัวโคก
  32120|Phrom Thep|พรมเทพ
  32120|Nong Bua|หนองบัว
  32120|Nong Methi|หนองเมธี
  32120|Mueang Kae|เมืองแก
  32120|Phon Khrok|โพนครก
 3213|Buachet|บัวเชด
  32230|Charat|จรัส
  32230|Ta Wang|ตาวัง
  32230|Buachet|บัวเชด
  32230|Sadao|สะเดา
  32230|Samphao Lun|สำเภาลูน
  32230|A Phon|อาโพน
 3205|Prasat|ปราสาท
  32140|Kang Aen|กังแอน
  32140|Kantuatramuan|กันตวจระมวล
  32140|Tani|ตานี
  32140|Ta Bao|ตาเบา
  32140|Thmo|ทมอ
  32140|Thung Mon|ทุ่งมน
  32140|Ban Phluang|บ้านพลวง
  32140|Ban Sai|บ้านไทร
  32140|Prathat Bu|ประทัดบุ
  32140|Prasat Thanong|ปราสาททนง
  32140|Prue|ปรือ
  32140|Samut|สมุด
  32140|Nong Yai|หนองใหญ่
  32140|Chuea Phloeng|เชื้อเพลิง
  32140|Khok Yang|โคกยาง
  32140|Khok Sa-at|โคกสะอาด
  32140|Chok Na Sam|โชคนาสาม
  32140|Phlai|ไพล
 3214|Phanom Dong Rak|พนมดงรัก
  32140|Chik Deak|จีกแดก
  32140|Ta Miang|ตาเมียง
  32140|Bakdai|บักได
  32140|Khok Klang|โคกกลาง
 3207|Rattanaburi|รัตนบุรี
  32130|Kut Kha Khim|กุดขาคีม
  32130|Don Raet|ดอนแรด
  32130|Thap Yai|ทับใหญ่
  32130|That|ธาตุ
  32130|Nam Khiao|น้ำเขียว
  32130|Yang Sawang|ยางสว่าง
  32130|Rattanaburi|รัตนบุรี
  32130|Nong Bua Thong|หนองบัวทอง
  32130|Nong Bua Ban|หนองบัวบาน
  32130|Boet|เบิด
  32130|Kae|แก
  32130|Phai|ไผ่
 3211|Lamduan|ลำดวน
  32220|Tra Piang Tia|ตระเปียงเตีย
  32220|Tramdom|ตรำดม
  32220|Lamduan|ลำดวน
  32220|U Lok|อู่โลก
  32220|Chok Nuea|โชคเหนือ
 3215|Si Narong|ศรีณรงค์
  32150|Narong|ณรงค์
  32150|Truat|ตรวจ
  32150|Si Suk|ศรีสุข
  32150|Nong Waeng|หนองแวง
  32150|Chaenwaen|แจนแวน
 3209|Sikhoraphum|ศีขรภูมิ
  32110|Kut Wai|กุดหวาย
  32110|Khwao Yai|ขวาวใหญ่
  32110|Khalamae|คาละแมะ
  32110|Charaphat|จารพัต
  32110|Chang Pi|ช่างปี่
  32110|Trom Phrai|ตรมไพร
  32110|Truem|ตรึม
  32110|Na Rung|นารุ่ง
  32110|Phak Mai|ผักไหม
  32110|Yang|ยาง
  32110|Ra-ngang|ระแงง
  32110|Nong Khwao|หนองขวาว
  32110|Nong Bua|หนองบัว
  32110|Nong Lek|หนองเหล็ก
  32110|Tlae|แตล
 3208|Sanom|สนม
  32160|Na Nuan|นานวน
  32160|Sanom|สนม
  32160|Nong Rakhang|หนองระฆัง
  32160|Nong I Yo|หนองอียอ
  32160|Hua Ngua|หัวงัว
  32160|Khaen|แคน
  32160|Phon Ko|โพนโก
 3210|Sangkha|สังขะ
  32150|Krathiam|กระเทียม
  32150|Khon Taek|ขอนแตก
  32150|Dom|ดม
  32150|Ta Khong|ตาคง
  32150|Ta Tum|ตาตุม
  32150|Thap Than|ทับทัน
  32150|Ban Chan|บ้านจารย์
  32150|Ban Chop|บ้านชบ
  32150|Phra Kaeo|พระแก้ว
  32150|Sakat|สะกาด
  32150|Sangkha|สังขะ
  32150|Thep Raksa|เทพรักษา
 3212|Samrong Thap|สำโรงทาบ
  32170|Kra-om|กระออม
  32170|Pradu|ประดู่
  32170|Si Suk|ศรีสุข
  32170|Sano|สะโน
  32170|Samrong Thap|สำโรงทาบ
  32170|Nong Ha|หนองฮะ
  32170|Nong Phai Lom|หนองไผ่ล้อม
  32170|Muen Si|หมื่นศรี
  32170|Ko Kaeo|เกาะแก้ว
  32170|Samet|เสม็จ
 3216|Khwao Sinrin|เขวาสินรินทร์
  32000|Ta Kuk|ตากูก
  32000|Bueng|บึง
  32000|Ban Rae|บ้านแร่
  32000|Prasat Thong|ปราสาททอง
  32000|Khwao Sinrin|เขวาสินรินทร์
 3201|Mueang Surin|เมืองสุรินทร์
  32000|Ka Ko|กาเกาะ
  32000|Kho Kho|คอโค
  32000|Trasaeng|ตระแสง
  32000|Tang Chai|ตั้งใจ
  32000|Ta Ong|ตาอ็อง
  32000|Tha Sawang|ท่าสว่าง
  32000|Nok Mueang|นอกเมือง
  32000|Na Di|นาดี
  32000|Na Bua|นาบัว
  32000|Bu Ruesi|บุฤาษี
  32000|Ram|ราม
  32000|Salakdai|สลักได
  32000|Sawai|สวาย
  32000|Samrong|สำโรง
  32000|Chaniang|เฉนียง
  32000|Thenmi|เทนมีย์
  32000|Phia Ram|เพี้ยราม
  32000|Mueang Thi|เมืองที
  32000|Kae Yai|แกใหญ่
  32000|Salaeng Phan|แสลงพันธ์
  32000|Nai Mueang|ในเมือง
 3217|Non Narai|โนนนารายณ์
  32130|Kham Phong|คำผง
  32130|Rawiang|ระเวียง
  32130|Nong Luang|หนองหลวง
  32130|Nong Thep|หนองเทพ
  32130|Non|โนน
64|Sukhothai|สุโขทัย
 6404|Kong Krailat|กงไกรลาศ
  64170|Kok Raet|กกแรต
  64170|Kong|กง
  64170|Dong Dueai|ดงเดือย
  64170|Tha Chanuan|ท่าฉนวน
  64170|Ban Krang|บ้านกร่าง
  64170|Ban Mai Suk Kasem|บ้านใหม่สุขเกษม
  64170|Pa Faek|ป่าแฝก
  64170|Nong Tum|หนองตูม
  64170|Krai Klang|ไกรกลาง
  64170|Krai Nok|ไกรนอก
  64170|Krai Nai|ไกรใน
 6403|Khiri Mat|คีรีมาศ
  64160|Thung Yang Mueang|ทุ่งยางเมือง
  64160|Thung Luang|ทุ่งหลวง
  64160|Na Choeng Khiri|นาเชิงคีรี
  64160|Ban Nam Phu|บ้านน้ำพุ
  64160|Ban Pom|บ้านป้อม
  64160|Si Khiri Mat|ศรีคีรีมาศ
  64160|Sam Phuang|สามพวง
  64160|Nong Krading|หนองกระดิ่ง
  64160|Nong Chik|หนองจิก
  64160|Tanot|โตนด
 6409|Thung Saliam|ทุ่งเสลี่ยม
  64150|Klang Dong|กลางดง
  64150|Thung Saliam|ทุ่งเสลี่ยม
  64230|Ban Mai Chai Mongkhon|บ้านใหม่ไชยมงคล
  64230|Khao Kaeo Si Sombun|เขาแก้วศรีสมบูรณ์
  64150|Thai Chana Suek|ไทยชนะศึก
 6402|Ban Dan Lan Hoi|บ้านด่านลานหอย
  64140|Taling Chan|ตลิ่งชัน
  64140|Ban Dan|บ้านด่าน
  64140|Lan Hoi|ลานหอย
  64140|Wang Takhro|วังตะคร้อ
  64140|Wang Nam Khao|วังน้ำขาว
  64140|Wang Luek|วังลึก
  64140|Nong Ya Plong|หนองหญ้าปล้อง
 6408|Si Nakhon|ศรีนคร
  64180|Khlong Maphlap|คลองมะพลับ
  64180|Nakhon Doet|นครเดิฐ
  64180|Nam Khum|น้ำขุม
  64180|Si Nakhon|ศรีนคร
  64180|Nong Bua|หนองบัว
 6405|Si Satchanalai|ศรีสัชนาลัย
  64130|Dong Khu|ดงคู่
  64190|Tha Chai|ท่าชัย
  64130|Ban Tuek|บ้านตึก
  64130|Ban Kaeng|บ้านแก่ง
  64130|Pa Ngio|ป่างิ้ว
  64190|Si Satchanalai|ศรีสัชนาลัย
  64130|San Chit|สารจิตร
  64130|Nong O|หนองอ้อ
  64130|Hat Siao|หาดเสี้ยว
  64130|Mae Sam|แม่สำ
  64130|Mae Sin|แม่สิน
 6406|Si Samrong|ศรีสำโรง
  64120|Khlong Tan|คลองตาล
  64120|Thap Phueng|ทับผึ้ง
  64120|Na Khun Krai|นาขุนไกร
  64120|Ban San|บ้านซ่าน
  64120|Ban Na|บ้านนา
  64120|Ban Rai|บ้านไร่
  64120|Rao Ton Chan|ราวต้นจันทร์
  64120|Wang Thong|วังทอง
  64120|Wang Luek|วังลึก
  64120|Wang Yai|วังใหญ่
  64120|Wat Ko|วัดเกาะ
  64120|Sam Ruean|สามเรือน
  64120|Ko Ta Liang|เกาะตาเลี้ยง
 6407|Sawankhalok|สวรรคโลก
  64110|Khlong Krachong|คลองกระจง
  64110|Khlong Yang|คลองยาง
  64110|Tha Thong|ท่าทอง
  64110|Na Thung|นาทุ่ง
  64110|Pak Nam|ปากน้ำ
  64110|Pa Kum Ko|ป่ากุมเกาะ
  64110|Yan Yao|ย่านยาว
  64110|Wang Phinphat|วังพิณพาทย์
  64110|Wang Mai Khon|วังไม้ขอน
  64110|Nong Klap|หนองกลับ
  64110|Mueang Bang Khlang|เมืองบางขลัง
  64110|Mueang Bang Yom|เมืองบางยม
  64110|Mueang Sawankhalok|เมืองสวรรคโลก
  64110|Nai Mueang|ในเมือง
 6401|Mueang Sukhothai|เมืองสุโขทัย
  64220|Tan Tia|ตาลเตี้ย
  64000|Thani|ธานี
  64000|Ban Kluai|บ้านกล้วย
  64220|Ban Suan|บ้านสวน
  64000|Ban Lum|บ้านหลุม
  64000|Pak Phra|ปากพระ
  64000|Pak Khwae|ปากแคว
  64000|Yang Sai|ยางซ้าย
  64210|Wang Thong Daeng|วังทองแดง
  64210|Mueang Kao|เมืองเก่า
43|Nong Khai|หนองคาย
 4302|Tha Bo|ท่าบ่อ
  43110|Kong Ngang|กองนาง
  43110|Tha Bo|ท่าบ่อ
  43110|Na Kha|นาข่า
  43110|Nam Mong|น้ำโมง
  43110|Ban Thon|บ้านถ่อน
  43110|Ban Wan|บ้านว่าน
  43110|Ban Duea|บ้านเดื่อ
  43110|Nong Nang|หนองนาง
  43110|Khok Khon|โคกคอน
  43110|Phon Sa|โพนสา
 4316|Rattanawapi|รัตนวาปี
  43120|Na Thap Hai|นาทับไฮ
  43120|Ban Ton|บ้านต้อน
  43120|Phra Bat Na Sing|พระบาทนาสิงห์
  43120|Rattanawapi|รัตนวาปี
  43120|Phon Phaeng|โพนแพง
 4307|Si Chiang Mai|ศรีเชียงใหม่
  43130|Ban Mo|บ้านหม้อ
  43130|Phra Phutthabat|พระพุทธบาท
  43130|Phan Phrao|พานพร้าว
  43130|Nong Pla Pak|หนองปลาปาก
 4314|Sa Khrai|สระใคร
  43100|Khok Chang|คอกช้าง
  43100|Ban Fang|บ้านฝาง
  43100|Sa Khrai|สระใคร
 4308|Sangkhom|สังคม
  43160|Na Ngio|นางิ้ว
  43160|Ban Muang|บ้านม่วง
  43160|Pha Tang|ผาตั้ง
  43160|Sangkhom|สังคม
  43160|Kaeng Kai|แก้งไก่
 4315|Fao Rai|เฝ้าไร่
  43120|Na Di|นาดี
  43120|Wang Luang|วังหลวง
  43120|Nong Luang|หนองหลวง
  43120|Udom Phon|อุดมพร
  43120|Fao Rai|เฝ้าไร่
 4301|Mueang Nong Khai|เมืองหนองคาย
  43000|Kuan Wan|กวนวัน
  43100|Khai Bok Wan|ค่ายบกหวาน
  43000|Ban Duea|บ้านเดื่อ
  43000|Pa Kho|ปะโค
  43100|Phra That Bang Phuan|พระธาตุบังพวน
  43000|Mi Chai|มีชัย
  43000|Wat That|วัดธาตุ
  43100|Song Hong|สองห้อง
  43000|Si Kai|สีกาย
  43000|Nong Kom Ko|หนองกอมเกาะ
  43000|Hat Kham|หาดคำ
  43000|Hin Ngom|หินโงม
  43000|Mueang Mi|เมืองหมี
  43000|Wiang Khuk|เวียงคุก
  43000|Pho Chai|โพธิ์ชัย
  43000|Nai Mueang|ในเมือง
 4317|Pho Tak|โพธิ์ตาก
  43130|Dan Si Suk|ด่านศรีสุข
  43130|Pho Tak|โพธิ์ตาก
  43130|Phon Thong|โพนทอง
 4305|Phon Phisai|โพนพิสัย
  43120|Kut Bong|กุดบง
  43120|Chumphon|จุมพล
  43120|Chum Chang|ชุมช้าง
  43120|Thung Luang|ทุ่งหลวง
  43120|Na Nang|นาหนัง
  43120|Ban Phue|บ้านผือ
  43120|Ban Pho|บ้านโพธิ์
  43120|Wat Luang|วัดหลวง
  43120|Sang Nang Khao|สร้างนางขาว
  43120|Soem|เซิม
  43120|Lao Tang Kham|เหล่าต่างคำ
39|Nong Bua Lam Phu|หนองบัวลำภู
 3902|Na Klang|นากลาง
  39350|Kut Din Chi|กุดดินจี่
  39170|Kut Hae|กุดแห่
  39350|Dong Sawan|ดงสวรรค์
  39170|Dan Chang|ด่านช้าง
  39170|Na Klang|นากลาง
  39170|Fang Daeng|ฝั่งแดง
  39170|Uthai Sawan|อุทัยสวรรค์
  39350|Kao Kloi|เก่ากลอย
  39170|Non Mueang|โนนเมือง
 3906|Na Wang|นาวัง
  39170|Na Lao|นาเหล่า
  39170|Na Kae|นาแก
  39170|Wang Thong|วังทอง
  39170|Wang Pla Pom|วังปลาป้อม
  39170|Thep Khiri|เทพคีรี
 3904|Si Bun Rueang|ศรีบุญเรือง
  39180|Kut Sathian|กุดสะเทียน
  39180|Sai Thong|ทรายทอง
  39180|Na Kok|นากอก
  39180|Yang Lo|ยางหล่อ
  39180|Si Bun Rueang|ศรีบุญเรือง
  39180|Nong Kung Kaeo|หนองกุงแก้ว
  39180|Nong Bua Tai|หนองบัวใต้
  39180|Nong Kae|หนองแก
  39180|Han Na Ngam|หันนางาม
  39180|Mueang Mai|เมืองใหม่
  39180|Non Muang|โนนม่วง
  39180|Non Sa-at|โนนสะอาด
 3905|Suwannakhuha|สุวรรณคูหา
  39270|Kut Phueng|กุดผึ้ง
  39270|Dong Mafai|ดงมะไฟ
  39270|Na Di|นาดี
  39270|Na Dan|นาด่าน
  39270|Na Si|นาสี
  39270|Bun Than|บุญทัน
  39270|Ban Khok|บ้านโคก
  39270|Suwannakhuha|สุวรรณคูหา
 3901|Mueang Nong Bua Lam Phu|เมืองหนองบัวลำภู
  39000|Kut Chik|กุดจิก
  39000|Na Kham Hai|นาคำไฮ
  39000|Na Mafueang|นามะเฟือง
  39000|Ban Kham|บ้านขาม
  39000|Ban Phrao|บ้านพร้าว
  39000|Pa Mai Ngam|ป่าไม้งาม
  39000|Lumphu|ลำภู
  39000|Nong Bua|หนองบัว
  39000|Nong Phai Sun|หนองภัยศูนย์
  39000|Nong Sawan|หนองสวรรค์
  39000|Nong Wa|หนองหว้า
  39000|Hua Na|หัวนา
  39000|Non Khamin|โนนขมิ้น
  39000|Non Than|โนนทัน
  39000|Pho Chai|โพธิ์ชัย
 3903|Non Sang|โนนสัง
  39140|Kut Du|กุดดู่
  39140|Nikhom Phatthana|นิคมพัฒนา
  39140|Ban Kho|บ้านค้อ
  39140|Ban Thin|บ้านถิ่น
  39140|Pang Ku|ปางกู่
  39140|Nong Ruea|หนองเรือ
  39140|Khok Muang|โคกม่วง
  39140|Khok Yai|โคกใหญ่
  39140|Non Sang|โนนสัง
  39140|Non Mueang|โนนเมือง
37|Amnat Charoen|อำนาจเจริญ
 3702|Chanuman|ชานุมาน
  37210|Kham Khuean Kaeo|คำเขื่อนแก้ว
  37210|Chanuman|ชานุมาน
  37210|Pa Ko|ป่าก่อ
  37210|Khok Kong|โคกก่ง
  37210|Khok San|โคกสาร
 3703|Pathum Ratchawongsa|ปทุมราชวงศา
  37110|Kham Phon|คำโพน
  37110|Na Pa Saeng|นาป่าแซง
  37110|Na Wa|นาหว้า
  37110|Lue|ลือ
  37110|Nong Kha|หนองข่า
  37110|Huai|ห้วย
  37110|Non Ngam|โนนงาม
 3704|Phana|พนา
  37180|Chan Lan|จานลาน
  37180|Phana|พนา
  37180|Phra Lao|พระเหลา
  37180|Mai Klon|ไม้กลอน
 3707|Lue Amnat|ลืออำนาจ
  37120|Dong Bang|ดงบัง
  37120|Dong Mayang|ดงมะยาง
  37120|Amnat|อำนาจ
  37120|Pueai|เปือย
  37120|Maet|แมด
  37120|Khok Klang|โคกกลาง
  37120|Rai Khi|ไร่ขี
 3706|Hua Taphan|หัวตะพาน
  37240|Kham Phra|คำพระ
  37240|Chik Du|จิกดู่
  37240|Rattanawari|รัตนวารี
  37240|Sang Tho Noi|สร้างถ่อน้อย
  37240|Nong Kaeo|หนองแก้ว
  37240|Hua Taphan|หัวตะพาน
  37240|Kheng Yai|เค็งใหญ่
  37240|Phon Mueang Noi|โพนเมืองน้อย
 3701|Mueang Amnat Charoen|เมืองอำนาจเจริญ
  37000|Kut Pla Duk|กุดปลาดุก
  37000|Khuem Yai|คึมใหญ่
  37000|Don Moei|ดอนเมย
  37000|Na Chik|นาจิก
  37000|Na Phue|นาผือ
  37000|Na Yom|นายม
  37000|Na Wang|นาวัง
  37000|Na Mo Ma|นาหมอม้า
  37000|Na Tae|นาแต้
  37000|Nam Plik|น้ำปลีก
  37000|Bung|บุ่ง
  37000|Pla Khao|ปลาค้าว
  37000|Sang Nok Tha|สร้างนกทา
  37000|Nong Masaeo|หนองมะแซว
  37000|Huai Rai|ห้วยไร่
  37000|Lao Phruan|เหล่าพรวน
  37000|Non Nam Thaeng|โนนหนามแท่ง
  37000|Non Pho|โนนโพธิ์
  37000|Kai Kham|ไก่คำ
 3705|Senangkhanikhom|เสนางคนิคม
  37290|Na Wiang|นาเวียง
  37290|Nong Sam Si|หนองสามสี
  37290|Nong Hai|หนองไฮ
  37290|Senangkhanikhom|เสนางคนิคม
  37290|Phon Thong|โพนทอง
  37290|Rai Si Suk|ไร่สีสุก
41|Udon Thani|อุดรธานี
 4102|Kut Chap|กุดจับ
  41250|Kut Chap|กุดจับ
  41250|Khon Yung|ขอนยูง
  41250|Tan Lian|ตาลเลียน
  41250|Pa Kho|ปะโค
  41250|Sang Ko|สร้างก่อ
  41250|Chiang Pheng|เชียงเพ็ง
  41250|Mueang Phia|เมืองเพีย
 4104|Kumphawapi|กุมภวาปี
  41110|Kumphawapi|กุมภวาปี
  41110|Tum Tai|ตูมใต้
  41110|Tha Li|ท่าลี่
  41370|Pa Kho|ปะโค
  41370|Phasuk|ผาสุก
  41370|Phan Don|พันดอน
  41110|Si O|สีออ
  41110|Nong Wa|หนองหว้า
  41110|Huai Koeng|ห้วยเกิ้ง
  41110|Chiang Wae|เชียงแหว
  41110|Wiang Kham|เวียงคำ
  41370|Soephloe|เสอเพลอ
  41110|Chaelae|แชแล
 4124|Ku Kaeo|กู่แก้ว
  41130|Khon Sai|คอนสาย
  41130|Kho Yai|ค้อใหญ่
  41130|Ban Chit|บ้านจีต
  41130|Non Thong In|โนนทองอินทร์
 4107|Thung Fon|ทุ่งฝน
  41310|Thung Fon|ทุ่งฝน
  41310|Thung Yai|ทุ่งใหญ่
  41310|Na Chum Saeng|นาชุมแสง
  41310|Na Thom|นาทม
 4122|Na Yung|นายูง
  41380|Na Yung|นายูง
  41380|Na Khae|นาแค
  41380|Ban Kong|บ้านก้อง
  41380|Non Thong|โนนทอง
 4118|Nam Som|น้ำโสม
  41210|Na Ngua|นางัว
  41210|Nam Som|น้ำโสม
  41210|Ban Yuak|บ้านหยวก
  41210|Si Samran|ศรีสำราญ
  41210|Samakkhi|สามัคคี
  41210|Nong Waeng|หนองแวง
  41210|Som Yiam|โสมเยี่ยม
 4111|Ban Dung|บ้านดุง
  41190|Dong Yen|ดงเย็น
  41190|Thon Na Lap|ถ่อนนาลับ
  41190|Na Kham|นาคำ
  41190|Na Mai|นาไหม
  41190|Ban Chan|บ้านจันทร์
  41190|Ban Chai|บ้านชัย
  41190|Ban Dung|บ้านดุง
  41190|Ban Tat|บ้านตาด
  41190|Ban Muang|บ้านม่วง
  41190|Wang Thong|วังทอง
  41190|Si Suttho|ศรีสุทโธ
  41190|Om Ko|อ้อมกอ
  41190|Phon Sung|โพนสูง
 4117|Ban Phue|บ้านผือ
  41160|Klang Yai|กลางใหญ่
  41160|Khao San|ข้าวสาร
  41160|Kham Duang|คำด้วง
  41160|Kham Bong|คำบง
  41160|Champa Mong|จำปาโมง
  41160|Ban Kho|บ้านค้อ
  41160|Ban Phue|บ้านผือ
  41160|Nong Hua Khu|หนองหัวคู
  41160|Nong Waeng|หนองแวง
  41160|Hai Sok|หายโศก
  41160|Khuea Nam|เขือน้ำ
  41160|Mueang Phan|เมืองพาน
  41160|Non Thong|โนนทอง
 4125|Prachaksinlapakhom|ประจักษ์ศิลปาคม
  41110|Na Muang|นาม่วง
  41110|Huai Sam Phat|ห้วยสามพาด
  41110|Um Chan|อุ่มจาน
 4123|Phibun Rak|พิบูลย์รักษ์
  41130|Don Kloi|ดอนกลอย
  41130|Na Sai|นาทราย
  41130|Ban Daeng|บ้านแดง
 4110|Wang Sam Mo|วังสามหมอ
  41280|Kham Khok Sung|คำโคกสูง
  41280|Ba Yao|บะยาว
  41280|Phasuk|ผาสุก
  41280|Wang Sam Mo|วังสามหมอ
  41280|Nong Kung Thap Ma|หนองกุงทับม้า
  41280|Nong Ya Sai|หนองหญ้าไซ
 4109|Si That|ศรีธาตุ
  41230|Champi|จำปี
  41230|Tat Thong|ตาดทอง
  41230|Na Yung|นายูง
  41230|Ban Prong|บ้านโปร่ง
  41230|Si That|ศรีธาตุ
  41230|Nong Nok Khian|หนองนกเขียน
  41230|Hua Na Kham|หัวนาคำ
 4120|Sang Khom|สร้างคอม
  41260|Na Sa-at|นาสะอาด
  41260|Ban Yuat|บ้านยวด
  41260|Ban Hin Ngom|บ้านหินโงม
  41260|Ban Khok|บ้านโคก
  41260|Sang Khom|สร้างคอม
  41260|Chiang Da|เชียงดา
 4103|Nong Wua So|หนองวัวซอ
  41220|Kut Mak Fai|กุดหมากไฟ
  41360|Nam Phon|น้ำพ่น
  41360|Nong Bua Ban|หนองบัวบาน
  41360|Nong Wua So|หนองวัวซอ
  41220|Nong O|หนองอ้อ
  41360|Mak Ya|หมากหญ้า
  41220|Up Mung|อูบมุง
  41220|Non Wai|โนนหวาย
 4106|Nong Han|หนองหาน
  41130|Doi Hai Sok|ดอนหายโศก
  41320|Ban Ya|บ้านยา
  41320|Ban Chiang|บ้านเชียง
  41130|Phak Top|ผักตบ
  41130|Phang Ngu|พังงู
  41130|Soi Phrao|สร้อยพร้าว
  41130|Sabaeng|สะแบง
  41320|Nong Sa Pla|หนองสระปลา
  41130|Nong Han|หนองหาน
  41130|Nong Mek|หนองเม็ก
  41130|Nong Phai|หนองไผ่
  41130|Phon Ngam|โพนงาม
 4121|Nong Saeng|หนองแสง
  41340|Thap Kung|ทับกุง
  41340|Na Di|นาดี
  41340|Nong Saeng|หนองแสง
  41340|Saeng Sawang|แสงสว่าง
 4119|Phen|เพ็ญ
  41150|Chom Si|จอมศรี
  41150|Na Bua|นาบัว
  41150|Na Phu|นาพู่
  41150|Ban That|บ้านธาตุ
  41150|Ban Lao|บ้านเหล่า
  41150|Sang Paen|สร้างแป้น
  41150|Sum Sao|สุมเส้า
  41150|Chiang Wang|เชียงหวาง
  41150|Tao Hai|เตาไห
  41150|Phen|เพ็ญ
  41150|Khok Klang|โคกกลาง
 4101|Mueang Udon Thani|เมืองอุดรธานี
  41000|Kut Sa|กุดสระ
  41000|Na Kwang|นากว้าง
  41000|Na Kha|นาข่า
  41000|Na Di|นาดี
  41000|Nikhom Songkhro|นิคมสงเคราะห์
  41000|Ban Khao|บ้านขาว
  41000|Ban Chan|บ้านจั่น
  41000|Ban Tat|บ้านตาด
  41000|Ban Lueam|บ้านเลื่อม
  41000|Sam Phrao|สามพร้าว
  41000|Nong Khon Kwang|หนองขอนกว้าง
  41000|Nong Na Kham|หนองนาคำ
  41000|Nong Bua|หนองบัว
  41330|Nong Phai|หนองไผ่
  41000|Nong Hai|หนองไฮ
  41000|Mak Khaeng|หมากแข้ง
  41000|Mu Mon|หมูม่น
  41000|Chiang Phin|เชียงพิณ
  41000|Chiang Yuen|เชียงยืน
  41000|Khok Sa-at|โคกสะอาด
  41330|Non Sung|โนนสูง
 4105|Non Sa-at|โนนสะอาด
  41240|Thom Na Ngam|ทมนางาม
  41240|Bung Kaeo|บุ่งแก้ว
  41240|Nong Kung Si|หนองกุงศรี
  41240|Khok Klang|โคกกลาง
  41240|Non Sa-at|โนนสะอาด
  41240|Pho Si Samran|โพธิ์ศรีสำราญ
 4108|Chai Wan|ไชยวาน
  41290|Kham Lo|คำเลาะ
  41290|Nong Lak|หนองหลัก
  41290|Phon Sung|โพนสูง
  41290|Chai Wan|ไชยวาน
53|Uttaradit|อุตรดิตถ์
 5302|Tron|ตรอน
  53140|Khoi Sung|ข่อยสูง
  53140|Nam Ang|น้ำอ่าง
  53140|Ban Kaeng|บ้านแก่ง
  53140|Wang Daeng|วังแดง
  53140|Hat Song Khwae|หาดสองแคว
 5309|Thong Saen Khan|ทองแสนขัน
  53230|Nam Phi|น้ำพี้
  53230|Bo Thong|บ่อทอง
  53230|Pa Khai|ป่าคาย
  53230|Phak Khuang|ผักขวง
 5303|Tha Pla|ท่าปลา
  53150|Charim|จริม
  53150|Tha Pla|ท่าปลา
  53150|Nang Phaya|นางพญา
  53150|Nam Man|น้ำหมัน
  53190|Pha Lueat|ผาเลือด
  53190|Ruam Chit|ร่วมจิต
  53190|Hat La|หาดล้า
  53110|Tha Faek|ท่าแฝก
  53110|Nam Khrai|น้ำไคร้
  53110|Nam Phai|น้ำไผ่
  53110|Ban Fai|บ้านฝาย
  53110|Huai Mun|ห้วยมุ่น
  53110|Den Lek|เด่นเหล็ก
  53110|Saen To|แสนตอ
 5304|Nam Pat|น้ำปาด
  53150|Charim|จริม
  53150|Tha Pla|ท่าปลา
  53150|Nang Phaya|นางพญา
  53150|Nam Man|น้ำหมัน
  53190|Pha Lueat|ผาเลือด
  53190|Ruam Chit|ร่วมจิต
  53190|Hat La|หาดล้า
  53110|Tha Faek|ท่าแฝก
  53110|Nam Khrai|น้ำไคร้
  53110|Nam Phai|น้ำไผ่
  53110|Ban Fai|บ้านฝาย
  53110|Huai Mun|ห้วยมุ่น
  53110|Den Lek|เด่นเหล็ก
  53110|Saen To|แสนตอ
 5306|Ban Khok|บ้านโคก
  53180|Na Khum|นาขุม
  53180|Bo Bia|บ่อเบี้ย
  53180|Ban Khok|บ้านโคก
  53180|Muang Chet Ton|ม่วงเจ็ดต้น
 5307|Phichai|พิชัย
  53120|Kho Rum|คอรุม
  53120|Tha Mafueang|ท่ามะเฟือง
  53220|Tha Sak|ท่าสัก
  53120|Na Yang|นายาง
  53120|Na In|นาอิน
  53220|Ban Dara|บ้านดารา
  53120|Ban Mo|บ้านหม้อ
  53120|Ban Khon|บ้านโคน
  53120|Phaya Maen|พญาแมน
  53120|Nai Mueang|ในเมือง
  53120|Rai Oi|ไร่อ้อย
 5305|Fak Tha|ฟากท่า
  53160|Ban Siao|บ้านเสี้ยว
  53160|Fak Tha|ฟากท่า
  53160|Song Khon|สองคอน
  53160|Song Hong|สองห้อง
 5308|Laplae|ลับแล
  53130|Chai Chumphon|ชัยจุมพล
  53210|Dan Mae Kham Man|ด่านแม่คำมัน
  53210|Thung Yang|ทุ่งยั้ง
  53130|Na Nok Kok|นานกกก
  53130|Fai Luang|ฝายหลวง
  53130|Si Phanom Mat|ศรีพนมมาศ
  53130|Mae Phun|แม่พูล
  53210|Phai Lom|ไผ่ล้อม
 5301|Mueang Uttaradit|เมืองอุตรดิตถ์
  53000|Khun Fang|ขุนฝาง
  53000|Khung Taphao|คุ้งตะเภา
  53000|Ngio Ngam|งิ้วงาม
  53000|Tham Chalong|ถ้ำฉลอง
  53000|Tha It|ท่าอิฐ
  53000|Tha Sao|ท่าเสา
  53000|Nam Rit|น้ำริด
  53000|Ban Dan|บ้านด่าน
  53000|Ban Dan Na Kham|บ้านด่านนาขาม
  53000|Ban Ko|บ้านเกาะ
  53000|Pa Sao|ป่าเซ่า
  53000|Pha Chuk|ผาจุก
  53170|Wang Kaphi|วังกะพี้
  53000|Wang Din|วังดิน
  53000|Hat Kruat|หาดกรวด
  53000|Hat Ngio|หาดงิ้ว
  53000|Saen To|แสนตอ
61|Uthai Thani|อุทัยธานี
 6102|Thap Than|ทัพทัน
  61120|Taluk Du|ตลุกดู่
  61120|Thap Than|ทัพทัน
  61120|Thung Na Thai|ทุ่งนาไทย
  61120|Nong Krathum|หนองกระทุ่ม
  61120|Nong Klang Dong|หนองกลางดง
  61120|Nong Yai Da|หนองยายดา
  61120|Nong Sa|หนองสระ
  61120|Nong Ya Plong|หนองหญ้าปล้อง
  61120|Khao Khi Foi|เขาขี้ฝอย
  61120|Khok Mo|โคกหม้อ
 6106|Ban Rai|บ้านไร่
  61140|Khok Khwai|คอกควาย
  61140|Thap Luang|ทัพหลวง
  61140|Ban Bueng|บ้านบึง
  61180|Ban Mai Khlong Khian|บ้านใหม่คลองเคียน
  61140|Ban Rai|บ้านไร่
  61180|Wang Hin|วังหิน
  61180|Nong Chok|หนองจอก
  61180|Nong Bom Kluai|หนองบ่มกล้วย
  61180|Hu Chang|หูช้าง
  61140|Huai Haeng|ห้วยแห้ง
  61150|Chao Wat|เจ้าวัด
  61180|Muang Ka Rung|เมืองการุ้ง
  61140|Kaen Makrut|แก่นมะกรูด
 6107|Lan Sak|ลานสัก
  61160|Thung Na Ngam|ทุ่งนางาม
  61160|Nam Rop|น้ำรอบ
  61160|Pradu Yuen|ประดู่ยืน
  61160|Pa O|ป่าอ้อ
  61160|Rabam|ระบำ
  61160|Lan Sak|ลานสัก
 6103|Sawang Arom|สว่างอารมณ์
  61150|Bo Yang|บ่อยาง
  61150|Phluang Song Nang|พลวงสองนาง
  61150|Sawang Arom|สว่างอารมณ์
  61150|Nong Luang|หนองหลวง
  61150|Phai Khiao|ไผ่เขียว
 6105|Nong Khayang|หนองขาหย่าง
  61130|Dong Khwang|ดงขวาง
  61130|Don Kloi|ดอนกลอย
  61130|Thung Phueng|ทุ่งพึ่ง
  61130|Tha Pho|ท่าโพ
  61130|Nong Khayang|หนองขาหย่าง
  61130|Nong Phai|หนองไผ่
  61130|Mok Thaeo|หมกแถว
  61130|Lum Khao|หลุมเข้า
  61130|Huai Rop|ห้วยรอบ
 6104|Nong Chang|หนองฉาง
  61110|Thung Phong|ทุ่งพง
  61110|Thung Pho|ทุ่งโพ
  61110|Ban Kao|บ้านเก่า
  61110|Nong Chang|หนองฉาง
  61110|Nong Nang Nuan|หนองนางนวล
  61110|Nong Yang|หนองยาง
  61110|Nong Suang|หนองสรวง
  61110|Uthai Kao|อุทัยเก่า
  61110|Khao Kwang Thong|เขากวางทอง
  61170|Khao Bang Kreak|เขาบางแกรก
 6108|Huai Khot|ห้วยคต
  61170|Thong Lang|ทองหลาง
  61170|Suk Ruethai|สุขฤทัย
  61170|Huai Khot|ห้วยคต
 6101|Mueang Uthai Thani|เมืองอุทัยธานี
  61000|Don Khwang|ดอนขวาง
  61000|Thung Yai|ทุ่งใหญ่
  61000|Tha Sung|ท่าซุง
  61000|Nam Suem|น้ำซึม
  61000|Sakae Krang|สะแกกรัง
  61000|Nong Phang Kha|หนองพังค่า
  61000|Nong Tao|หนองเต่า
  61000|Nong Kae|หนองแก
  61000|Nong Phai Baen|หนองไผ่แบน
  61000|Hat Thanong|หาดทนง
  61000|Uthai Mai|อุทัยใหม่
  61000|Ko Thepho|เกาะเทโพ
  61000|Noen Chaeng|เนินแจง
  61000|Non Lek|โนนเหล็ก
34|Ubon Ratchathani|อุบลราชธานี
 3412|Kut Khaopun|กุดข้าวปุ้น
  34270|Ka Bin|กาบิน
  34270|Khao Pun|ข้าวปุ้น
  34270|Nong Than Nam|หนองทันน้ำ
  34270|Kaeng Kheng|แก่งเค็ง
  34270|Non Sawang|โนนสวาง
 3424|Don Mot Daeng|ดอนมดแดง
  34000|Kham Hai Yai|คำไฮใหญ่
  34000|Don Mot Daeng|ดอนมดแดง
  34000|Tha Muaeng|ท่าเมือง
  34000|Lao Daeng|เหล่าแดง
 3411|Trakan Phuet Phon|ตระการพืชผล
  34130|Kradian|กระเดียน
  34130|Kut Ya Luan|กุดยาลวน
  34130|Kutsakon|กุศกร
  34130|Kham Pia|ขามเปี้ย
  34130|Khulu|ขุหลุ
  34130|Khon Sai|คอนสาย
  34130|Kham Charoen|คำเจริญ
  34130|Trakan|ตระการ
  34130|Tak Daet|ตากแดด
  34130|Tham Khae|ถ้ำแข้
  34130|Tha Luang|ท่าหลวง
  34130|Na Phin|นาพิน
  34130|Na Samai|นาสะไม
  34130|Ban Daeng|บ้านแดง
  34130|Saphue|สะพือ
  34130|Nong Tao|หนองเต่า
  34130|Huai Fai Phatthana|ห้วยฝ้ายพัฒนา
  34130|Kasem|เกษม
  34130|Se Pet|เซเป็ด
  34130|Pao|เป้า
  34130|Khok Chan|โคกจาน
  34130|Non Kung|โนนกุง
  34130|Lai Thung|ไหล่ทุ่ง
 3420|Tan Sum|ตาลสุม
  34330|Kham Wa|คำหว้า
  34330|Chik Thoeng|จิกเทิง
  34330|Tan Sum|ตาลสุม
  34330|Na Khai|นาคาย
  34330|Samrong|สำโรง
  34330|Nong Kung|หนองกุง
 3426|Thung Si Udom|ทุ่งศรีอุดม
  34160|Kut Ruea|กุดเรือ
  34160|Na Hom|นาห่อม
  34160|Na Kasem|นาเกษม
  34160|Nong Om|หนองอ้ม
  34160|Khok Chamrae|โคกชำแระ
 3408|Na Chaluai|นาจะหลวย
  34280|Na Chaluai|นาจะหลวย
  34280|Ban Tum|บ้านตูม
  34280|Phon Sawan|พรสวรรค์
  34280|Non Sombun|โนนสมบูรณ์
  34280|Non Sawan|โนนสวรรค์
  34280|Sok Saeng|โสกแสง
 3430|Na Tan|นาตาล
  34170|Kong Phon|กองโพน
  34170|Na Tan|นาตาล
  34170|Phalan|พะลาน
  34170|Phang Khen|พังเคน
 3429|Na Yia|นาเยีย
  34160|Na Di|นาดี
  34160|Na Yia|นาเยีย
  34160|Na Rueang|นาเรือง
 3433|Nam Khun|น้ำขุ่น
  34260|Khilek|ขี้เหล็ก
  34260|Ta Kao|ตาเกา
  34260|Khok Sa-at|โคกสะอาด
  34260|Phaibun|ไพบูลย์
 3409|Nam Yuen|น้ำยืน
  34260|Bu Pueai|บุเปือย
  34260|Yang|ยาง
  34260|Yang Yai|ยางใหญ่
  34260|Si Wichian|สีวิเชียร
  34260|Kao Kham|เก่าขาม
  34260|Song|โซง
  34260|Dom Pradit|โดมประดิษฐ์
 3410|Buntharik|บุณฑริก
  34230|Kho Laen|คอแลน
  34230|Na Pho|นาโพธิ์
  34230|Bua Ngam|บัวงาม
  34230|Ban Maet|บ้านแมด
  34230|Nong Sano|หนองสะโน
  34230|Huai Kha|ห้วยข่า
  34230|Non Kho|โนนค้อ
  34230|Phon Ngam|โพนงาม
 3419|Phibun Mangsahan|พิบูลมังสาหาร
  34110|Kut Chomphu|กุดชมภู
  34110|Don Chik|ดอนจิก
  34110|Sai Mun|ทรายมูล
  34110|Na Pho|นาโพธิ์
  34110|Ban Khaem|บ้านแขม
  34110|Phibun|พิบูล
  34110|Rawe|ระเว
  34110|Nong Bua Hi|หนองบัวฮี
  34110|Ang Sila|อ่างศิลา
  34110|Non Klang|โนนกลาง
  34110|Non Kalong|โนนกาหลง
  34110|Pho Si|โพธิ์ศรี
  34110|Pho Sai|โพธิ์ไทร
  34110|Rai Tai|ไร่ใต้
 3414|Muang Sam Sip|ม่วงสามสิบ
  34140|Dum Yai|ดุมใหญ่
  34140|Na Loeng|นาเลิง
  34140|Muang Sam Sip|ม่วงสามสิบ
  34140|Yang Sak Krapho Lum|ยางสักกระโพหลุ่ม
  34140|Yang Yo Phap|ยางโยภาพ
  34140|Nong Chang Yai|หนองช้างใหญ่
  34140|Nong Hang|หนองฮาง
  34140|Nong Mueang|หนองเมือง
  34140|Nong Lao|หนองเหล่า
  34140|Nong Khai Nok|หนองไข่นก
  34140|Toei|เตย
  34140|Lao Bok|เหล่าบก
  34140|Phon Phaeng|โพนแพง
  34140|Phai Yai|ไผ่ใหญ่
 3415|Warin Chamrap|วารินชำราบ
  34190|Kham Khwang|คำขวาง
  34190|Kham Nam Saep|คำน้ำแซบ
  34190|Khu Mueang|คูเมือง
  34310|Tha Lat|ท่าลาด
  34190|That|ธาตุ
  34310|Bung Wai|บุ่งหวาย
  34190|Bung Mai|บุ่งไหม
  34190|Warin Chamrap|วารินชำราบ
  34190|Sa Saming|สระสมิง
  34190|Nong Kin Phen|หนองกินเพล
  34310|Huai Khayung|ห้วยขะยูง
  34190|Mueang Si Khai|เมืองศรีไค
  34190|Saen Suk|แสนสุข
  34190|Non Phueng|โนนผึ้ง
  34190|Non Non|โนนโหนน
  34190|Pho Yai|โพธิ์ใหญ่
 3402|Si Mueang Mai|ศรีเมืองใหม่
  34250|Kham Lai|คำไหล
  34250|Don Yai|ดอนใหญ่
  34250|Tabai|ตะบ่าย
  34250|Na Kham|นาคำ
  34250|Na Loen|นาเลิน
  34250|Lat Khwai|ลาดควาย
  34250|Warin|วาริน
  34250|Song Yang|สงยาง
  34250|Nam Thaeng|หนามแท่ง
  34250|Uaet Yai|เอือดใหญ่
  34250|Kaeng Kok|แก้งกอก
 3432|Sawang Wirawong|สว่างวีระวงศ์
  34190|Tha Chang|ท่าช้าง
  34190|Bung Malaeng|บุ่งมะแลง
  34190|Sawang|สว่าง
  34190|Kaeng Dom|แก่งโดม
 3422|Samrong|สำโรง
  34360|Kham Pom|ขามป้อม
  34360|Kho Noi|ค้อน้อย
  34360|Bon|บอน
  34360|Samrong|สำโรง
  34360|Nong Hai|หนองไฮ
  34360|Khok Kong|โคกก่อง
  34360|Khok Sawang|โคกสว่าง
  34360|Non Klang|โนนกลาง
  34360|Non Ka Len|โนนกาเล็น
 3425|Sirindhorn|สิรินธร
  34350|Khan Rai|คันไร่
  34350|Kham Khuean Kaeo|คำเขื่อนแก้ว
  34350|Chong Mek|ช่องเม็ก
  34350|Nikhom Sang Ton-eng Lam Dom Noi|นิคมสร้างตนเองลำโดมน้อย
  34350|Fang Kham|ฝางคำ
  34350|Non Ko|โนนก่อ
 3405|Khemarat|เขมราฐ
  34170|Kham Pom|ขามป้อม
  34170|Na Waeng|นาแวง
  34170|Nong Nok Tha|หนองนกทา
  34170|Nong Phue|หนองผือ
  34170|Nong Sim|หนองสิม
  34170|Hua Na|หัวนา
  34170|Khemarat|เขมราฐ
  34170|Chiat|เจียด
  34170|Kaeng Nuea|แก้งเหนือ
 3404|Khueang Nai|เขื่องใน
  34320|Klang Yai|กลางใหญ่
  34150|Ko E|ก่อเอ้
  34150|Kho Thong|ค้อทอง
  34150|Chi Thuan|ชีทวน
  34150|Tha Hai|ท่าไห
  34150|That Noi|ธาตุน้อย
  34150|Na Kham Yai|นาคำใหญ่
  34320|Ban Kok|บ้านกอก
  34320|Ban Thai|บ้านไทย
  34150|Yang Khi Nok|ยางขี้นก
  34150|Si Suk|ศรีสุข
  34150|Sang Tho|สร้างถ่อ
  34150|Sahathat|สหธาตุ
  34150|Nong Lao|หนองเหล่า
  34150|Hua Don|หัวดอน
  34150|Khueang Nai|เขื่องใน
  34150|Daeng Mo|แดงหม้อ
  34320|Non Rang|โนนรัง
 3407|Det Udom|เดชอุดม
  34160|Klang|กลาง
  34160|Kut Prathai|กุดประทาย
  34160|Kham Khrang|คำครั่ง
  34160|Top Hu|ตบหู
  34160|Thung Thoeng|ทุ่งเทิง
  34160|Tha Pho Si|ท่าโพธิ์ศรี
  34160|Na Krasaeng|นากระแซง
  34160|Na Suang|นาส่วง
  34160|Na Charoen|นาเจริญ
  34160|Bua Ngam|บัวงาม
  34160|Pa Mong|ป่าโมง
  34160|Som Sa-at|สมสะอาด
  34160|Mueang Det|เมืองเดช
  34160|Kaeng|แก้ง
  34160|Non Sombun|โนนสมบูรณ์
  34160|Phon Ngam|โพนงาม
 3401|Mueang Ubon Ratchathani|เมืองอุบลราชธานี
  34000|Krasop|กระโสบ
  34000|Kut Lat|กุดลาด
  34000|Kham Yai|ขามใหญ่
  34000|Khilek|ขี้เหล็ก
  34000|Pathum|ปทุม
  34000|Pa-ao|ปะอาว
  34000|Nong Khon|หนองขอน
  34000|Nong Bo|หนองบ่อ
  34000|Hua Ruea|หัวเรือ
  34000|Chaeramae|แจระแม
  34000|Nai Mueang|ในเมือง
  34000|Rai Noi|ไร่น้อย
 3431|Lao Suea Kok|เหล่าเสือโก้ก
  34000|Nong Bok|หนองบก
  34000|Lao Suea Kok|เหล่าเสือโก้ก
  34000|Phaeng Yai|แพงใหญ่
  34000|Phon Mueang|โพนเมือง
 3403|Khong Chiam|โขงเจียม
  34220|Na Pho Klang|นาโพธิ์กลาง
  34220|Nong Saeng Yai|หนองแสงใหญ่
  34220|Huai Yang|ห้วยยาง
  34220|Huai Phai|ห้วยไผ่
  34220|Khong Chiam|โขงเจียม
 3421|Pho Sai|โพธิ์ไทร
  34340|Muang Yai|ม่วงใหญ่
  34340|Song Khon|สองคอน
  34340|Saraphi|สารภี
  34340|Samrong|สำโรง
  34340|Lao Ngam|เหล่างาม
  34340|Pho Sai|โพธิ์ไทร
15|Ang Thong|อ่างทอง
 1503|Pa Mok|ป่าโมก
  14130|Norasing|นรสิงห์
  14130|Bang Pla Kot|บางปลากด
  14130|Bang Sadet|บางเสด็จ
  14130|Pa Mok|ป่าโมก
  14130|Sai Thong|สายทอง
  14130|Ekkarat|เอกราช
  14130|Phong Pheng|โผงเผง
  14130|Rong Chang|โรงช้าง
 1506|Wiset Chai Chan|วิเศษชัยชาญ
  14110|Khlong Khanak|คลองขนาก
  14110|Talat Mai|ตลาดใหม่
  14110|Tha Chang|ท่าช้าง
  14110|Bang Chak|บางจัก
  14110|Muang Tia|ม่วงเตี้ย
  14110|Yi Lon|ยี่ล้น
  14110|San Chao Rong Thong|ศาลเจ้าโรงทอง
  14110|Sao Rong Hai|สาวร้องไห้
  14110|Si Roi|สี่ร้อย
  14110|Lak Kaeo|หลักแก้ว
  14110|Hua Taphan|หัวตะพาน
  14110|Huai Khan Laen|ห้วยคันแหลน
  14110|Phai Cham Sin|ไผ่จำศีล
  14110|Phai Dam Phatthana|ไผ่ดำพัฒนา
  14110|Phai Wong|ไผ่วง
 1507|Samko|สามโก้
  14160|Mongkhon Tham Nimit|มงคลธรรมนิมิต
  14160|Ratsadon Phatthana|ราษฎรพัฒนา
  14160|Samko|สามโก้
  14160|Op Thom|อบทม
  14160|Pho Muang Phan|โพธิ์ม่วงพันธ์
 1501|Mueang Ang Thong|เมืองอ่างทอง
  14000|Khlong Wua|คลองวัว
  14000|Champa Lo|จำปาหล่อ
  14000|Talat Kruat|ตลาดกรวด
  14000|Talat Luang|ตลาดหลวง
  14000|Bang Kaeo|บางแก้ว
  14000|Ban Ri|บ้านรี
  14000|Ban It|บ้านอิฐ
  14000|Ban Hae|บ้านแห
  14000|Pa Ngio|ป่างิ้ว
  14000|Mahat Thai|มหาดไทย
  14000|Yan Sue|ย่านซื่อ
  14000|Sala Daeng|ศาลาแดง
  14000|Hua Phai|หัวไผ่
  14000|Phosa|โพสะ
 1505|Sawaeng Ha|แสวงหา
  14150|Chamlong|จำลอง
  14150|Ban Phran|บ้านพราน
  14150|Wang Nam Yen|วังน้ำเย็น
  14150|Si Phran|ศรีพราน
  14150|Si Bua Thong|สีบัวทอง
  14150|Huai Phai|ห้วยไผ่
  14150|Sawaeng Ha|แสวงหา
 1504|Pho Thong|โพธิ์ทอง
  14120|Kham Yat|คำหยาด
  14120|Thang Phra|ทางพระ
  14120|Bang Phlap|บางพลับ
  14120|Bang Rakam|บางระกำ
  14120|Bang Chao Cha|บางเจ้าฉ่า
  14120|Bo Rae|บ่อแร่
  14120|Yang Chai|ยางช้าย
  14120|Ram Masak|รำมะสัก
  14120|Sam Ngam|สามง่าม
  14120|Nong Mae Kai|หนองแม่ไก่
  14120|Ongkharak|องครักษ์
  14120|Inthapramun|อินทประมูล
  14120|Ang Kaeo|อ่างแก้ว
  14120|Khok Phutsa|โคกพุทรา
  14120|Pho Rang Nok|โพธิ์รังนก
 1502|Chaiyo|ไชโย
  14140|Chorakhe Rong|จรเข้ร้อง
  14140|Chawai|ชะไว
  14140|Chaiyarit|ชัยฤทธิ์
  14140|Tri Narong|ตรีณรงค์
  14140|Ratchasathit|ราชสถิตย์
  14140|Lak Fa|หลักฟ้า
  14140|Thewarat|เทวราช
  14140|Chaiyaphum|ไชยภูมิ
  14140|Chaiyo|ไชโย
57|Chiang Rai|เชียงราย
 5714|Khun Tan|ขุนตาล
  57340|Ta|ต้า
  57340|Pa Tan|ป่าตาล
  57340|Yang Hom|ยางฮอม
 5718|Doi Luang|ดอยหลวง
  57110|Pong Noi|ปงน้อย
  57110|Nong Pa Ko|หนองป่าก่อ
  57110|Chok Chai|โชคชัย
 5706|Pa Daet|ป่าแดด
  57190|Pa Ngae|ป่าแงะ
  57190|Pa Daet|ป่าแดด
  57190|Si Pho Ngoen|ศรีโพธิ์เงิน
  57190|San Makha|สันมะค่า
  57190|Rong Chang|โรงช้าง
 5712|Phaya Mengrai|พญาเม็งราย
  57290|Tat Khwan|ตาดควัน
  57290|Mengrai|เม็งราย
  57290|Mae Tam|แม่ต๋ำ
  57290|Mae Pao|แม่เปา
  57290|Mai Ya|ไม้ยา
 5705|Phan|พาน
  57120|Doi Ngam|ดอยงาม
  57120|Sai Khao|ทรายขาว
  57280|Than Tawan|ทานตะวัน
  57250|Than Thong|ธารทอง
  57120|Pa Hung|ป่าหุ่ง
  57120|Muang Kham|ม่วงคำ
  57120|San Klang|สันกลาง
  57120|Santi Suk|สันติสุข
  57120|San Makhet|สันมะเค็ด
  57120|Hua Ngom|หัวง้ม
  57120|Charoen Mueang|เจริญเมือง
  57120|Mueang Phan|เมืองพาน
  57120|Wiang Hao|เวียงห้าว
  57120|Mae O|แม่อ้อ
  57280|Mae Yen|แม่เย็น
 5703|Chiang Khong|เชียงของ
  57140|Khrueng|ครึ่ง
  57140|Bun Rueang|บุญเรือง
  57140|Rim Khong|ริมโขง
  57140|Si Don Chai|ศรีดอนชัย
  57140|Sathan|สถาน
  57140|Huai So|ห้วยซ้อ
  57140|Wiang|เวียง
 5708|Chiang Saen|เชียงแสน
  57150|Ban Saeo|บ้านแซว
  57150|Pa Sak|ป่าสัก
  57150|Si Don Mun|ศรีดอนมูล
  57150|Wiang|เวียง
  57150|Mae Ngoen|แม่เงิน
  57150|Yonok|โยนก
 5704|Thoeng|เทิง
  57160|Ngio|งิ้ว
  57160|Tap Tao|ตับเต่า
  57230|Plong|ปล้อง
  57230|Si Don Chai|ศรีดอนไชย
  57160|San Sai Ngam|สันทรายงาม
  57160|Ngao|หงาว
  57230|Nong Raet|หนองแรด
  57230|Chiang Khian|เชียงเคี่ยน
  57160|Wiang|เวียง
  57230|Mae Loi|แม่ลอย
 5701|Mueang Chiang Rai|เมืองเชียงราย
  57000|Doi Lan|ดอยลาน
  57000|Doi Hang|ดอยฮาง
  57000|Tha Sai|ท่าสาย
  57100|Tha Sut|ท่าสุด
  57100|Nang Lae|นางแล
  57100|Ban Du|บ้านดู่
  57000|Pa O Don Chai|ป่าอ้อดอนชัย
  57000|Rop Wiang|รอบเวียง
  57100|Rim Kok|ริมกก
  57000|San Sai|สันทราย
  57000|Huai Chomphu|ห้วยชมภู
  57000|Huai Sak|ห้วยสัก
  57000|Wiang|เวียง
  57000|Mae Kon|แม่กรณ์
  57100|Mae Khao Tom|แม่ข้าวต้ม
  57100|Mae Yao|แม่ยาว
 5702|Wiang Chai|เวียงชัย
  57210|Don Sila|ดอนศิลา
  57210|Pha Ngam|ผางาม
  57210|Mueang Chum|เมืองชุม
  57210|Wiang Chai|เวียงชัย
  57210|Wiang Nuea|เวียงเหนือ
 5711|Wiang Pa Pao|เวียงป่าเป้า
  57170|Ban Pong|บ้านโป่ง
  57170|Pa Ngio|ป่างิ้ว
  57170|San Sali|สันสลี
  57170|Wiang|เวียง
  57260|Wiang Kalong|เวียงกาหลง
  57260|Mae Chedi|แม่เจดีย์
  57260|Mae Chedi Mai|แม่เจดีย์ใหม่
 5717|Wiang Chiang Rung|เวียงเชียงรุ้ง
  57210|Dong Maha Wan|ดงมหาวัน
  57210|Thung Ko|ทุ่งก่อ
  57210|Pa Sang|ป่าซาง
 5713|Wiang Kaen|เวียงแก่น
  57310|Tha Kham|ท่าข้าม
  57310|Po|ปอ
  57310|Muang Yai|ม่วงยาย
  57310|Lai Ngao|หล่ายงาว
 5707|Mae Chan|แม่จัน
  57110|Chom Sawan|จอมสวรรค์
  57270|Chan Chawa|จันจว้า
  57270|Chan Chawa Tai|จันจว้าใต้
  57110|Tha Khao Plueak|ท่าข้าวเปลือก
  57110|Pa Sang|ป่าซาง
  57110|Pa Tueng|ป่าตึง
  57110|Si Kham|ศรีค้ำ
  57110|San Sai|สันทราย
  57240|Mae Kham|แม่คำ
  57110|Mae Chan|แม่จัน
  57240|Mae Rai|แม่ไร่
 5715|Mae Fa Luang|แม่ฟ้าหลวง
  57240|Thoet Thai|เทอดไทย
  57240|Mae Fa Luang|แม่ฟ้าหลวง
  57110|Mae Salong Nok|แม่สลองนอก
  57110|Mae Salong Nai|แม่สลองใน
 5716|Mae Lao|แม่ลาว
  57250|Chom Mok Kaeo|จอมหมอกแก้ว
  57250|Dong Mada|ดงมะดะ
  57250|Bua Sali|บัวสลี
  57250|Pa Ko Dam|ป่าก่อดำ
  57000|Pong Phrae|โป่งแพร่
 5710|Mae Suai|แม่สรวย
  57180|Tha Ko|ท่าก๊อ
  57180|Pa Daet|ป่าแดด
  57180|Wawi|วาวี
  57180|Si Thoi|ศรีถ้อย
  57180|Chedi Luang|เจดีย์หลวง
  57180|Mae Phrik|แม่พริก
  57180|Mae Suai|แม่สรวย
 5709|Mae Sai|แม่สาย
  57220|Ban Dai|บ้านด้าย
  57130|Si Mueang Chum|ศรีเมืองชุม
  57220|Huai Khrai|ห้วยไคร้
  57130|Ko Chang|เกาะช้าง
  57130|Wiang Phang Kham|เวียงพางคำ
  57130|Mae Sai|แม่สาย
  57130|Pong Ngam|โป่งงาม
  57130|Pong Pha|โป่งผา
50|Chiang Mai|เชียงใหม่
 5025|Galyani Vadhana|กัลยาณิวัฒนา
  58130|Ban Chan|บ้านจันทร์
  58130|Chaem Luang|แจ่มหลวง
  58130|Mae Daet|แม่แดด
  50270|Kong Khaek|กองแขก
  50270|Chang Khoeng|ช่างเคิ่ง
  50270|Tha Pha|ท่าผา
  50270|Ban Thap|บ้านทับ
  50270|Pang Hin Fon|ปางหินฝน
  50270|Mae Na Chon|แม่นาจร
  50270|Mae Suek|แม่ศึก
 5002|Chom Thong|จอมทอง
  50160|Khuang Pao|ข่วงเปา
  50160|Doi Kaeo|ดอยแก้ว
  50160|Ban Luang|บ้านหลวง
  50240|Ban Pae|บ้านแปะ
  50160|Sop Tia|สบเตี๊ยะ
  50240|Mae Soi|แม่สอย
 5005|Doi Saket|ดอยสะเก็ด
  50220|Talat Khwan|ตลาดขวัญ
  50220|Talat Yai|ตลาดใหญ่
  50220|Pa Pong|ป่าป้อง
  50220|Pa Lan|ป่าลาน
  50220|Pa Miang|ป่าเมี่ยง
  50220|Luang Nuea|ลวงเหนือ
  50220|Sa-nga Ban|สง่าบ้าน
  50220|San Pu Loei|สันปูเลย
  50220|Samran Rat|สำราญราษฎร์
  50220|Choeng Doi|เชิงดอย
  50220|Thep Sadet|เทพเสด็จ
  50220|Mae Khue|แม่คือ
  50220|Mae Hoi Ngoen|แม่ฮ้อยเงิน
  50220|Mae Pong|แม่โป่ง
 5024|Doi Lo|ดอยหล่อ
  50160|Doi Lo|ดอยหล่อ
  50160|Yang Khram|ยางคราม
  50160|Song Khwae|สองแคว
  50160|Santi Suk|สันติสุข
 5017|Doi Tao|ดอยเต่า
  50260|Doi Tao|ดอยเต่า
  50260|Tha Duea|ท่าเดื่อ
  50260|Bong Tan|บงตัน
  50260|Ban Aen|บ้านแอ่น
  50260|Muet Ka|มืดกา
  50260|Pong Thung|โปงทุ่ง
 5009|Fang|ฝาง
  50110|Mon Pin|ม่อนปิ่น
  50110|San Sai|สันทราย
  50110|Wiang|เวียง
  50320|Mae Kha|แม่ข่า
  50110|Mae Kha|แม่คะ
  50320|Mae Ngon|แม่งอน
  50110|Mae Sun|แม่สูน
  50110|Pong Nam Ron|โป่งน้ำร้อน
 5011|Phrao|พร้าว
  50190|Thung Luang|ทุ่งหลวง
  50190|Nam Phrae|น้ำแพร่
  50190|Ban Pong|บ้านโป่ง
  50190|Pa Tum|ป่าตุ้ม
  50190|Pa Nai|ป่าไหน่
  50190|San Sai|สันทราย
  50190|Khuean Phak|เขื่อนผาก
  50190|Wiang|เวียง
  50190|Mae Pang|แม่ปั๋ง
  50190|Mae Waen|แม่แวน
  50190|Long Khot|โหล่งขอด
 5008|Samoeng|สะเมิง
  50250|Bo Kaeo|บ่อแก้ว
  50250|Yang Moen|ยั้งเมิน
  50250|Samoeng Nuea|สะเมิงเหนือ
  50250|Samoeng Tai|สะเมิงใต้
  50250|Mae Sap|แม่สาบ
 5013|San Kamphaeng|สันกำแพง
  50130|Ton Pao|ต้นเปา
  50130|Sai Mun|ทรายมูล
  50130|Buak Khang|บวกค้าง
  50130|Rong Wua Daeng|ร้องวัวแดง
  50130|San Klang|สันกลาง
  50130|San Kamphaeng|สันกำแพง
  50130|Huai Sai|ห้วยทราย
  50130|On Tai|ออนใต้
  50130|Chae Chang|แช่ช้าง
  50130|Mae Pu Kha|แม่ปูคา
 5014|San Sai|สันทราย
  50210|Pa Phai|ป่าไผ่
  50210|San Sai Noi|สันทรายน้อย
  50210|San Sai Luang|สันทรายหลวง
  50210|San Na Meng|สันนาเม็ง
  50210|San Pa Pao|สันป่าเปา
  50210|San Phranet|สันพระเนตร
  50210|Nong Chom|หนองจ๊อม
  50290|Nong Han|หนองหาร
  50210|Nong Yaeng|หนองแหย่ง
  50210|Mueang Len|เมืองเล็น
  50290|Mae Faek|แม่แฝก
  50290|Mae Faek Mai|แม่แฝกใหม่
 5012|San Pa Tong|สันป่าตอง
  50120|Thung Tom|ทุ่งต้อม
  50120|Thung Satok|ทุ่งสะโตก
  50120|Tha Wang Phrao|ท่าวังพร้าว
  50120|Nam Bo Luang|น้ำบ่อหลวง
  50120|Ban Klang|บ้านกลาง
  50120|Ban Mae|บ้านแม
  50120|Makham Luang|มะขามหลวง
  50120|Makhun Wan|มะขุนหวาน
  50120|Yu Wa|ยุหว่า
  50120|San Klang|สันกลาง
  50120|Mae Ka|แม่ก๊า
 5019|Saraphi|สารภี
  50140|Khua Mung|ขัวมุง
  50140|Chomphu|ชมภู
  50140|Don Kaeo|ดอนแก้ว
  50140|Tha Kwang|ท่ากว้าง
  50140|Tha Wang Tan|ท่าวังตาล
  50140|Pa Bong|ป่าบง
  50140|Yang Noeng|ยางเนิ้ง
  50140|San Sai|สันทราย
  50140|Saraphi|สารภี
  50140|Nong Phueng|หนองผึ้ง
  50140|Nong Faek|หนองแฝก
  50140|Chaiya Sathan|ไชยสถาน
 5015|Hang Dong|หางดง
  50230|Khun Khong|ขุนคง
  50230|Nam Phrae|น้ำแพร่
  50230|Ban Pong|บ้านปง
  50230|Ban Waen|บ้านแหวน
  50230|Sop Mae Kha|สบแม่ข่า
  50230|San Phak Wan|สันผักหวาน
  50230|Nong Khwai|หนองควาย
  50340|Nong Tong|หนองตอง
  50230|Nong Kaeo|หนองแก๋ว
  50230|Hang Dong|หางดง
  50230|Han Kaeo|หารแก้ว
 5018|Omkoi|อมก๋อย
  50310|Na Kian|นาเกียน
  50310|Mon Chong|ม่อนจอง
  50310|Yang Piang|ยางเปียง
  50310|Sop Khong|สบโขง
  50310|Omkoi|อมก๋อย
  50310|Mae Tuen|แม่ตื่น
 5016|Hot|ฮอด
  50240|Na Kho Ruea|นาคอเรือ
  50240|Bo Sali|บ่อสลี
  50240|Bo Luang|บ่อหลวง
  50240|Ban Tan|บ้านตาล
  50240|Hang Dong|หางดง
  50240|Hot|ฮอด
 5004|Chiang Dao|เชียงดาว
  50170|Thung Khao Phuang|ทุ่งข้าวพวง
  50170|Ping Khong|ปิงโค้ง
  50170|Chiang Dao|เชียงดาว
  50170|Mueang Khong|เมืองคอง
  50170|Mueang Ngai|เมืองงาย
  50170|Mueang Na|เมืองนะ
  50170|Mae Na|แม่นะ
 5001|Mueang Chiang Mai|เมืองเชียงใหม่
  50100|Chang Khlan|ช้างคลาน
  50300|Chang Moi|ช้างม่อย
  50300|Chang Phueak|ช้างเผือก
  50000|Tha Sala|ท่าศาลา
  50300|Pa Tan|ป่าตัน
  50100|Pa Daet|ป่าแดด
  50200|Phra Sing|พระสิงห์
  50000|Fa Ham|ฟ้าฮ่าม
  50000|Wat Ket|วัดเกต
  50200|Si Phum|ศรีภูมิ
  50300|San Phi Suea|สันผีเสื้อ
  50200|Suthep|สุเทพ
  50000|Nong Pa Khrang|หนองป่าครั่ง
  50000|Nong Hoi|หนองหอย
  50100|Haiya|หายยา
  50100|Mae Hia|แม่เหียะ
 5020|Wiang Haeng|เวียงแหง
  50350|Piang Luang|เปียงหลวง
  50350|Mueang Haeng|เมืองแหง
  50350|Saen Hai|แสนไห
 5007|Mae Rim|แม่ริม
  50180|Khilek|ขี้เหล็ก
  50180|Don Kaeo|ดอนแก้ว
  50180|Rim Nuea|ริมเหนือ
  50180|Rim Tai|ริมใต้
  50330|Saluang|สะลวง
  50180|San Pong|สันโป่ง
  50180|Huai Sai|ห้วยทราย
  50180|Mueang Kaeo|เหมืองแก้ว
  50180|Mae Sa|แม่สา
  50180|Mae Raem|แม่แรม
  50180|Pong Yaeng|โป่งแยง
 5022|Mae Wang|แม่วาง
  50360|Don Pao|ดอนเปา
  50360|Thung Pi|ทุ่งปี้
  50360|Thung Ruang Thong|ทุ่งรวงทอง
  50360|Ban Kat|บ้านกาด
  50360|Mae Win|แม่วิน
 5023|Mae On|แม่ออน
  50130|Tha Nuea|ทาเหนือ
  50130|Ban Sahakon|บ้านสหกรณ์
  50130|Huai Kaeo|ห้วยแก้ว
  50130|On Klang|ออนกลาง
  50130|On Nuea|ออนเหนือ
  50130|Mae Tha|แม่ทา
 5010|Mae Ai|แม่อาย
  50280|Tha Ton|ท่าตอน
  50280|Ban Luang|บ้านหลวง
  50280|Malika|มะลิกา
  50280|San Ton Mue|สันต้นหมื้อ
  50280|Mae Na Wang|แม่นาวาง
  50280|Mae Sao|แม่สาว
  50280|Mae Ai|แม่อาย
 5003|Mae Chaem|แม่แจ่ม
  58130|Ban Chan|บ้านจันทร์
  58130|Chaem Luang|แจ่มหลวง
  58130|Mae Daet|แม่แดด
  50270|Kong Khaek|กองแขก
  50270|Chang Khoeng|ช่างเคิ่ง
  50270|Tha Pha|ท่าผา
  50270|Ban Thap|บ้านทับ
  50270|Pang Hin Fon|ปางหินฝน
  50270|Mae Na Chon|แม่นาจร
  50270|Mae Suek|แม่ศึก
 5006|Mae Taeng|แม่แตง
  50150|Kuet Chang|กื้ดช้าง
  50150|Khilek|ขี้เหล็ก
  50150|Cho Lae|ช่อแล
  50150|Ban Chang|บ้านช้าง
  50150|Ban Pao|บ้านเป้า
  50150|Pa Pae|ป่าแป๋
  50150|Sop Poeng|สบเปิง
  50330|San Pa Yang|สันป่ายาง
  50150|San Maha Phon|สันมหาพน
  50150|Inthakhin|อินทขิล
  50150|Mueang Kai|เมืองก๋าย
  50150|Mae Ho Phra|แม่หอพระ
  50150|Mae Taeng|แม่แตง
 5021|Chai Prakan|ไชยปราการ
  50320|Pong Tam|ปงตำ
  50320|Si Dong Yen|ศรีดงเย็น
  50320|Nong Bua|หนองบัว
  50320|Mae Thalop|แม่ทะลบ
76|Phetchaburi|เพชรบุรี
 7604|Cha-am|ชะอำ
  76120|Cha am|ชะอำ
  76120|Don Khun Huai|ดอนขุนห้วย
  76120|Na Yang|นายาง
  76120|Bang Kao|บางเก่า
  76120|Sam Phraya|สามพระยา
  76120|Nong Sala|หนองศาลา
  76120|Huai Sai Nuea|ห้วยทรายเหนือ
  76120|Khao Yai|เขาใหญ่
  76120|Rai Mai Phatthana|ไร่ใหม่พัฒนา
 7605|Tha Yang|ท่ายาง
  76130|Klat Luang|กลัดหลวง
  76130|Tha Khoi|ท่าคอย
  76130|Tha Yang|ท่ายาง
  76130|Tha Laeng|ท่าแลง
  76130|Tha Mai Ruak|ท่าไม้รวก
  76130|Ban Nai Dong|บ้านในดง
  76130|Puek Tian|ปึกเตียน
  76130|Map Pla Khao|มาบปลาเค้า
  76130|Yang Yong|ยางหย่อง
  76130|Wang Khrai|วังไคร้
  76130|Nong Chok|หนองจอก
  76130|Khao Krapuk|เขากระปุก
 7606|Ban Lat|บ้านลาด
  76150|Tamru|ตำหรุ
  76150|Tham Rong|ถ้ำรงค์
  76150|Tha Chang|ท่าช้าง
  76150|Tha Sen|ท่าเสน
  76150|Ban Than|บ้านทาน
  76150|Ban Lat|บ้านลาด
  76150|Ban Hat|บ้านหาด
  76150|Lat Pho|ลาดโพธิ์
  76150|Samo Phlue|สมอพลือ
  76150|Saphan Krai|สะพานไกร
  76150|Nong Krachet|หนองกระเจ็ด
  76150|Nong Kapu|หนองกะปุ
  76150|Huai Khong|ห้วยข้อง
  76150|Huai Luek|ห้วยลึก
  76150|Rong Khe|โรงเข้
  76150|Rai Makham|ไร่มะขาม
  76150|Rai Sathon|ไร่สะท้อน
  76150|Rai Khok|ไร่โคก
 7607|Ban Laem|บ้านแหลม
  76110|Tha Raeng|ท่าแร้ง
  76110|Tha Raeng Ok|ท่าแร้งออก
  76110|Bang Khun Sai|บางขุนไทร
  76110|Bang Khrok|บางครก
  76110|Bang Tabun|บางตะบูน
  76110|Bang Tabun Ok|บางตะบูนออก
  76110|Bang Kaeo|บางแก้ว
  76110|Ban Laem|บ้านแหลม
  76110|Pak Thale|ปากทะเล
  76100|Laem Phak Bia|แหลมผักเบี้ย
 7603|Nong Ya Plong|หนองหญ้าปล้อง
  76160|Tha Takro|ท่าตะคร้อ
  76160|Yang Nam Klat Nuea|ยางน้ำกลัดเหนือ
  76160|Yang Nam Klat Tai|ยางน้ำกลัดใต้
  76160|Nong Ya Plong|หนองหญ้าปล้อง
 7602|Khao Yoi|เขาย้อย
  76140|Thap Khang|ทับคาง
  76140|Bang Khem|บางเค็ม
  76140|Sa Phang|สระพัง
  76140|Nong Chumphon|หนองชุมพล
  76140|Nong Chumphon Nuea|หนองชุมพลเหนือ
  76140|Nong Prong|หนองปรง
  76140|Nong Pla Lai|หนองปลาไหล
  76140|Huai Tha Chang|ห้วยท่าช้าง
  76140|Huai Rong|ห้วยโรง
  76140|Khao Yoi|เขาย้อย
 7601|Mueang Phetchaburi|เมืองเพชรบุรี
  76000|Khlong Krachaeng|คลองกระแชง
  76000|Chong Sakae|ช่องสะแก
  76000|Don Yang|ดอนยาง
  76000|Ton Maphrao|ต้นมะพร้าว
  76000|Ton Mamuang|ต้นมะม่วง
  76000|Tha Rap|ท่าราบ
  76000|Thong Chai|ธงชัย
  76000|Na Phan Sam|นาพันสาม
  76000|Na Wung|นาวุ้ง
  76000|Bang Chak|บางจาก
  76000|Bang Chan|บางจาน
  76000|Ban Kum|บ้านกุ่ม
  76000|Ban Mo|บ้านหม้อ
  76000|Wang Tako|วังตะโก
  76000|Sam Marong|สำมะโรง
  76000|Nong Khanan|หนองขนาน
  76000|Nong Phlap|หนองพลับ
  76000|Nong Sano|หนองโสน
  76000|Hua Saphan|หัวสะพาน
  76100|Hat Chao Samran|หาดเจ้าสำราญ
  76000|Wiang Khoi|เวียงคอย
  76000|Pho Phra|โพพระ
  76000|Pho Rai Wan|โพไร่หวาน
  76000|Rai Som|ไร่ส้ม
 7608|Kaeng Krachan|แก่งกระจาน
  76170|Pa Deng|ป่าเด็ง
  76170|Phu Suaan|พุสวรรค์
  76170|Wang Chan|วังจันทร์
  76170|Song Phi Nong|สองพี่น้อง
  76170|Huai Mae Phriang|ห้วยแม่เพรียง
  76170|Kaeng Krachan|แก่งกระจาน
67|Phetchabun|เพชรบูรณ์
 6702|Chon Daen|ชนแดน
  67150|Chon Daen|ชนแดน
  67150|Sap Phutsa|ซับพุทรา
  67190|Dong Khui|ดงขุย
  67190|Takut Rai|ตะกุดไร
  67150|Tha Kham|ท่าข้าม
  67190|Ban Kluai|บ้านกล้วย
  67150|Phutthabat|พุทธบาท
  67150|Lat Khae|ลาดแค
  67150|Sala Lai|ศาลาลาย
 6709|Nam Nao|น้ำหนาว
  67260|Nam Nao|น้ำหนาว
  67260|Wang Kwang|วังกวาง
  67260|Lak Dan|หลักด่าน
  67260|Khok Mon|โคกมน
 6708|Bueng Sam Phan|บึงสามพัน
  67160|Kanchu|กันจุ
  67160|Sap Samo Thot|ซับสมอทอด
  67160|Sap Mai Daeng|ซับไม้แดง
  67160|Bueng Sam Phan|บึงสามพัน
  67160|Phaya Wang|พญาวัง
  67230|Wang Phikun|วังพิกุล
  67160|Si Mongkhon|ศรีมงคล
  67160|Sa Kaeo|สระแก้ว
  67160|Nong Chaeng|หนองแจง
 6710|Wang Pong|วังโป่ง
  67240|Sap Poep|ซับเปิบ
  67240|Thai Dong|ท้ายดง
  67240|Wang San|วังศาล
  67240|Wang Hin|วังหิน
  67240|Wang Pong|วังโป่ง
 6705|Wichian Buri|วิเชียรบุรี
  67180|Sup Noi|ซับน้อย
  67180|Sap Sombun|ซับสมบูรณ์
  67130|Tha Rong|ท่าโรง
  67130|Nam Ron|น้ำร้อน
  67130|Bueng Krachap|บึงกระจับ
  67130|Bo Rang|บ่อรัง
  67180|Phu Kham|พุขาม
  67180|Phu Toei|พุเตย
  67180|Phu Nam Yot|ภูน้ำหยด
  67130|Yang Sao|ยางสาว
  67180|Wang Yai|วังใหญ่
  67130|Sa Pradu|สระประดู่
  67130|Sam Yaek|สามแยก
  67130|Khok Prong|โคกปรง
 6706|Si Thep|ศรีเทพ
  67170|Khlong Krachang|คลองกระจัง
  67170|Na Sanun|นาสนุ่น
  67170|Pradu Ngam|ประดู่งาม
  67170|Si Thep|ศรีเทพ
  67170|Sa Kruat|สระกรวด
  67170|Nong Yang Thoi|หนองย่างทอย
  67170|Khok Sa-at|โคกสะอาด
 6707|Nong Phai|หนองไผ่
  67140|Kong Thun|กองทูล
  67140|Tha Duang|ท่าด้วง
  67140|Tha Daeng|ท่าแดง
  67220|Na Chaliang|นาเฉลียง
  67140|Bua Watthana|บัววัฒนา
  67140|Bo Thai|บ่อไทย
  67140|Ban Phot|บ้านโภชน์
  67220|Yang Ngam|ยางงาม
  67140|Wang Tha Di|วังท่าดี
  67140|Wang Bot|วังโบสถ์
  67140|Nong Phai|หนองไผ่
  67220|Huai Pong|ห้วยโป่ง
  67140|Phet Lakhon|เพชรละคร
 6703|Lom Sak|หล่มสัก
  67110|Chang Talut|ช้างตะลูด
  67110|Tan Diao|ตาลเดี่ยว
  67110|Tha Ibun|ท่าอิบุญ
  67110|Nam Ko|น้ำก้อ
  67110|Nam Chun|น้ำชุน
  67110|Nam Hia|น้ำเฮี้ย
  67110|Bung Khla|บุ่งคล้า
  67110|Bung Namtao|บุ่งน้ำเต้า
  67110|Ban Klang|บ้านกลาง
  67110|Ban Tio|บ้านติ้ว
  67110|Ban Wai|บ้านหวาย
  67110|Ban Sok|บ้านโสก
  67110|Ban Rai|บ้านไร่
  67110|Pak Chong|ปากช่อง
  67110|Pak Duk|ปากดุก
  67110|Fai Na Saeng|ฝายนาแซง
  67110|Lan Ba|ลานบ่า
  67110|Wat Pa|วัดป่า
  67110|Sak Long|สักหลง
  67110|Nong Sawang|หนองสว่าง
  67110|Nong Khwai|หนองไขว่
  67110|Lom Sak|หล่มสัก
  67110|Huai Rai|ห้วยไร่
 6704|Lom Kao|หล่มเก่า
  67120|Tat Kloi|ตาดกลอย
  67120|Na Sam|นาซำ
  67120|Na Ko|นาเกาะ
  67120|Na Saeng|นาแซง
  67120|Ban Noen|บ้านเนิน
  67120|Wang Ban|วังบาล
  67120|Sila|ศิลา
  67120|Lom Kao|หล่มเก่า
  67120|Hin Hao|หินฮาว
 6711|Khao Kho|เขาค้อ
  67270|Thung Samo|ทุ่งสมอ
  67270|Rim Si Muang|ริมสีม่วง
  67270|Sado Phong|สะเดาะพง
  67270|Nong Mae Na|หนองแม่นา
  67270|Khao Kho|เขาค้อ
  67280|Khek Noi|เข็กน้อย
  67280|Khaem Son|แคมป์สน
 6701|Mueang Phetchabun|เมืองเพชรบูรณ์
  67000|Chon Phrai|ชอนไพร
  67000|Dong Mun Lek|ดงมูลเหล็ก
  67000|Tabo|ตะเบาะ
  67250|Tha Phon|ท่าพล
  67000|Na Ngua|นางั่ว
  67000|Na Pa|นาป่า
  67210|Na Yom|นายม
  67000|Nam Ron|น้ำร้อน
  67000|Ban Khok|บ้านโคก
  67000|Ban Tok|บ้านโตก
  67000|Pa Lao|ป่าเลา
  67210|Rawing|ระวิง
  67210|Wang Chomphu|วังชมภู
  67000|Sadiang|สะเดียง
  67210|Huai Sakae|ห้วยสะแก
  67000|Huai Yai|ห้วยใหญ่
  67000|Nai Mueang|ในเมือง
42|Loei|เลย
 4205|Dan Sai|ด่านซ้าย
  42120|Kok Sathon|กกสะทอน
  42120|Dan Sai|ด่านซ้าย
  42120|Na Di|นาดี
  42120|Na Ho|นาหอ
  42120|Pak Man|ปากหมัน
  42120|Wang Yao|วังยาว
  42120|Ipum|อิปุ่ม
  42120|Khok Ngam|โคกงาม
  42120|Pong|โป่ง
  42120|Phon Sung|โพนสูง
 4208|Tha Li|ท่าลี่
  42140|Tha Li|ท่าลี่
  42140|Nam Thun|น้ำทูน
  42140|Nam Khaem|น้ำแคม
  42140|Nong Phue|หนองผือ
  42140|A Hi|อาฮี
  42140|Khok Yai|โคกใหญ่
 4202|Na Duang|นาด้วง
  42210|Tha Sawan|ท่าสวรรค์
  42210|Tha Sa-at|ท่าสะอาด
  42210|Na Dok Kham|นาดอกคำ
  42210|Na Duang|นาด้วง
 4206|Na Haeo|นาแห้ว
  42170|Na Phueng|นาพึง
  42170|Na Ma La|นามาลา
  42170|Na Haeo|นาแห้ว
  42170|Lao Ko Hok|เหล่ากอหก
  42170|Saeng Pha|แสงภา
 4204|Pak Chom|ปากชม
  42150|Chom Charoen|ชมเจริญ
  42150|Pak Chom|ปากชม
  42150|Hat Khamphi|หาดคัมภีร์
  42150|Huai Bo Suen|ห้วยบ่อซืน
  42150|Huai Phichai|ห้วยพิชัย
  42150|Chiang Klom|เชียงกลม
 4212|Pha Khao|ผาขาว
  42240|Tha Chang Khlong|ท่าช้างคล้อง
  42240|Ban Phoem|บ้านเพิ่ม
  42240|Pha Khao|ผาขาว
  42240|Non Po Daeng|โนนปอแดง
  42240|Non Pa Sang|โนนป่าซาง
 4210|Phu Kradueng|ภูกระดึง
  42180|Pha Nok Khao|ผานกเค้า
  42180|Phu Kradueng|ภูกระดึง
  42180|Si Than|ศรีฐาน
  42180|Huai Som|ห้วยส้ม
 4211|Phu Luang|ภูหลวง
  42230|Phu Ho|ภูหอ
  42230|Nong Khan|หนองคัน
  42230|Huai Sisiat|ห้วยสีเสียด
  42230|Loei Wang Sai|เลยวังไสย์
  42230|Kaeng Si Phum|แก่งศรีภูมิ
 4207|Phu Ruea|ภูเรือ
  42160|Tha Sala|ท่าศาลา
  42160|Pla Ba|ปลาบ่า
  42160|Rong Chik|ร่องจิก
  42160|Lat Khang|ลาดค่าง
  42160|San Tom|สานตม
  42160|Nong Bua|หนองบัว
 4209|Wang Saphung|วังสะพุง
  42130|Sai Khao|ทรายขาว
  42130|Pak Puan|ปากปวน
  42130|Pha Noi|ผาน้อย
  42130|Pha Bing|ผาบิ้ง
  42130|Wang Saphung|วังสะพุง
  42130|Si Songkham|ศรีสงคราม
  42130|Nong Ngio|หนองงิ้ว
  42130|Nong Ya Plong|หนองหญ้าปล้อง
  42130|Khao Luang|เขาหลวง
  42130|Khok Khamin|โคกขมิ้น
 4214|Nong Hin|หนองหิน
  42190|Tat Kha|ตาดข่า
  42190|Puan Phu|ปวนพุ
  42190|Nong Hin|หนองหิน
 4203|Chiang Khan|เชียงคาน
  42110|Chom Si|จอมศรี
  42110|That|ธาตุ
  42110|Na Sao|นาซ่าว
  42110|Bu Hom|บุฮม
  42110|Pak Tom|ปากตม
  42110|Hat Sai Khao|หาดทรายขาว
  42110|Khao Kaeo|เขาแก้ว
  42110|Chiang Khan|เชียงคาน
 4201|Mueang Loei|เมืองเลย
  42000|Kok Du|กกดู่
  42000|Kok Thong|กกทอง
  42000|Kut Pong|กุดป่อง
  42000|Chaiyaphruek|ชัยพฤกษ์
  42000|Na Din Dam|นาดินดำ
  42000|Na An|นาอาน
  42100|Na O|นาอ้อ
  42000|Na Khaem|นาแขม
  42000|Na Pong|นาโป่ง
  42000|Nam Suai|น้ำสวย
  42000|Nam Man|น้ำหมาน
  42100|Si Song Rak|ศรีสองรัก
  42000|Mueang|เมือง
  42000|Siao|เสี้ยว
 4213|Erawan|เอราวัณ
  42220|Sap Phaiwan|ทรัพย์ไพวัลย์
  42220|Pha Sam Yot|ผาสามยอด
  42220|Pha In Plaeng|ผาอินทร์แปลง
  42220|Erawan|เอราวัณ
54|Phrae|แพร่
 5402|Rong Kwang|ร้องกวาง
  54140|Thung Si|ทุ่งศรี
  54140|Nam Lao|น้ำเลา
  54140|Ban Wiang|บ้านเวียง
  54140|Rong Kwang|ร้องกวาง
  54140|Rong Khem|ร้องเข็ม
  54140|Huai Rong|ห้วยโรง
  54140|Mae Sai|แม่ทราย
  54140|Mae Yang Tan|แม่ยางตาล
  54140|Mae Yang Rong|แม่ยางร้อง
  54140|Mae Yang Ho|แม่ยางฮ่อ
  54140|Phai Thon|ไผ่โทน
 5403|Long|ลอง
  54150|Ta Pha Mok|ต้าผามอก
  54150|Thung Laeng|ทุ่งแล้ง
  54150|Bo Lek Long|บ่อเหล็กลอง
  54150|Ban Pin|บ้านปิน
  54150|Pak Kang|ปากกาง
  54150|Hua Thung|หัวทุ่ง
  54150|Huai O|ห้วยอ้อ
  54150|Wiang Ta|เวียงต้า
  54150|Mae Pan|แม่ปาน
 5407|Wang Chin|วังชิ้น
  54160|Na Phun|นาพูน
  54160|Pa Sak|ป่าสัก
  54160|Wang Chin|วังชิ้น
  54160|Soi|สรอย
  54160|Mae Pak|แม่ป้าก
  54160|Mae Phung|แม่พุง
  54160|Mae Koeng|แม่เกิ๋ง
 5406|Song|สอง
  54120|Thung Nao|ทุ่งน้าว
  54120|Ban Klang|บ้านกลาง
  54120|Ban Nun|บ้านหนุน
  54120|Sa-iap|สะเอียบ
  54120|Hua Mueang|หัวเมือง
  54120|Huai Mai|ห้วยหม้าย
  54120|Tao Pun|เตาปูน
  54120|Daen Chumphon|แดนชุมพล
 5404|Sung Men|สูงเม่น
  54130|Don Mun|ดอนมูล
  54130|Nam Cham|น้ำชำ
  54130|Ban Kwang|บ้านกวาง
  54130|Ban Kat|บ้านกาศ
  54130|Ban Pong|บ้านปง
  54130|Ban Lao|บ้านเหล่า
  54130|Phra Luang|พระหลวง
  54130|Rong Kat|ร่องกาศ
  54130|Sop Sai|สบสาย
  54130|Sung Men|สูงเม่น
  54130|Hua Fai|หัวฝาย
  54000|Wiang Thong|เวียงทอง
 5408|Nong Muang Khai|หนองม่วงไข่
  54170|Tamnak Tham|ตำหนักธรรม
  54170|Thung Khaeo|ทุ่งแค้ว
  54170|Nam Rat|น้ำรัด
  54170|Wang Luang|วังหลวง
  54170|Nong Muang Khai|หนองม่วงไข่
  54170|Mae Kham Mi|แม่คำมี
 5405|Den Chai|เด่นชัย
  54110|Pong Pa Wai|ปงป่าหวาย
  54110|Huai Rai|ห้วยไร่
  54110|Den Chai|เด่นชัย
  54110|Mae Chua|แม่จั๊วะ
  54110|Sai Yoi|ไทรย้อย
 5401|Mueang Phrae|เมืองแพร่
  54000|Kanchana|กาญจนา
  54000|Cho Hae|ช่อแฮ
  54000|Thung Kwao|ทุ่งกวาว
  54000|Thung Hong|ทุ่งโฮ้ง
  54000|Tha Kham|ท่าข้าม
  54000|Na Chak|นาจักร
  54000|Nam Cham|น้ำชำ
  54000|Ban Thin|บ้านถิ่น
  54000|Pa Daeng|ป่าแดง
  54000|Pa Maet|ป่าแมต
  54000|Rong Fong|ร่องฟอง
  54000|Wang Thong|วังธง
  54000|Wang Hong|วังหงษ์
  54000|Suan Khuean|สวนเขื่อน
  54000|Huai Ma|ห้วยม้า
  54000|Mueang Mo|เหมืองหม้อ
  54000|Mae Kham Mi|แม่คำมี
  54000|Mae Yom|แม่ยม
  54000|Mae Lai|แม่หล่าย
  54000|Nai Wiang|ในเวียง
58|Mae Hong Son|แม่ฮ่องสอน
 5802|Khun Yuam|ขุนยวม
  58140|Khun Yuam|ขุนยวม
  58140|Mueang Pon|เมืองปอน
  58140|Mae Ki|แม่กิ๊
  58140|Mae Yuam Noi|แม่ยวมน้อย
  58140|Mae Ukho|แม่อูคอ
  58140|Mae Ngao|แม่เงา
 5807|Pang Mapha|ปางมะผ้า
  58150|Tham Lot|ถ้ำลอด
  58150|Na Pu Pom|นาปู่ป้อม
  58150|Pang Mapha|ปางมะผ้า
  58150|Sop Pong|สบป่อง
 5803|Pai|ปาย
  58130|Thung Yao|ทุ่งยาว
  58130|Mueang Paeng|เมืองแปง
  58130|Wiang Nuea|เวียงเหนือ
  58130|Wiang Tai|เวียงใต้
  58130|Mae Na Toeng|แม่นาเติง
  58130|Mae Hi|แม่ฮี้
  58130|Pong Sa|โป่งสา
 5806|Sop Moei|สบเมย
  58110|Kong Koi|กองก๋อย
  58110|Pa Pong|ป่าโปง
  58110|Sop Moei|สบเมย
  58110|Mae Khatuan|แม่คะตวน
  58110|Mae Suat|แม่สวด
  58110|Mae Sam Laep|แม่สามแลบ
 5801|Mueang Mae Hong Son|เมืองแม่ฮ่องสอน
  58000|Chong Kham|จองคำ
  58000|Pang Mu|ปางหมู
  58000|Pha Bong|ผาบ่อง
  58000|Mok Champae|หมอกจำแป่
  58000|Huai Pu Ling|ห้วยปูลิง
  58000|Huai Pha|ห้วยผา
  58000|Huai Pong|ห้วยโป่ง
 5805|Mae La Noi|แม่ลาน้อย
  58120|Khun Mae La Noi|ขุนแม่ลาน้อย
  58120|Tha Pha Pum|ท่าผาปุ้ม
  58120|Santi Khiri|สันติคีรี
  58120|Huai Hom|ห้วยห้อม
  58120|Mae Na Chang|แม่นาจาง
  58120|Mae La Noi|แม่ลาน้อย
  58120|Mae La Luang|แม่ลาหลวง
  58120|Mae Tho|แม่โถ
 5804|Mae Sariang|แม่สะเรียง
  58110|Ban Kat|บ้านกาศ
  58110|Pa Pae|ป่าแป๋
  58110|Sao Hin|เสาหิน
  58110|Mae Khong|แม่คง
  58110|Mae Yuam|แม่ยวม
  58110|Mae Sariang|แม่สะเรียง
  58110|Mae Ho|แม่เหาะ`;
