// Written by tools/last-days/learn.mjs.
import type { LearntTable } from '../learnt-signs.ts';

export const COMBINATION: readonly (readonly number[])[] = [
  [
    0.475, 0.815, -0.28, -0.347, -0.226, 0.839, -0.084, -0.076, -0.036, 0.045, 0.005, 0.04, 0.109, 0.024,
    -0.005,
  ],
  [
    0.231, -0.287, 0.808, -0.371, -0.384, -0.228, 0.686, -0.106, 0.06, -0.054, -0.095, -0.577, 0.105, -0.032,
    0.142,
  ],
  [
    0.113, -0.299, -0.271, 0.962, -0.233, -0.167, -0.171, 0.116, -0.12, -0.077, 0.21, 0.232, -0.424, 0.008,
    -0.443,
  ],
  [-0.82, -0.229, -0.257, -0.244, 0.843, -0.444, -0.432, 0.066, 0.096, 0.086, -0.12, 0.305, 0.21, 0, 0.307],
];
export const DATE_TABLE: LearntTable = {
  scale: 0.03639,
  lines: `a:!	(15~
a:#	*""~
a:%	PWMK
a:.	=,:~
a::	"a2~
a:;	;SOc
a:?	y;=O
a:$	aP@U
a:a	DX1r
a:aa	OOPR
a:aan	NQTM
a:ab	^PND
a:abbuchen	NOOT
a:about	MRKV
a:above	OOPR
a:abzug	[NMI
a:accept	UOOM
a:acces	RNOP
a:account	YOZ?
a:ach	DOP^
a:achetée	OOPQ
a:acros	MOPT
a:action	SNSL
a:actual	NNPT
a:add	TPOL
a:added	RNNS
a:addres	OYPH
a:advance	RMOR
a:af	YOPH
a:affect	OOPR
a:afgeschreven	XOPJ
a:afresh	NWOL
a:after	JaKK
a:afterward	JUMT
a:again	EKKe
a:against	LNSS
a:agency	VVNF
a:agent	RVPH
a:agre	OQPP
a:agree	POPQ
a:agreement	LSMT
a:ahead	MONV
a:al	NOPS
a:all	FFIj
a:alle	NNSQ
a:alli	PPPQ
a:allow	NKOX
a:along	NNPT
a:already	GIMc
a:als	OOPR
a:also	UOPK
a:alter	PPPQ
a:alway	VNOM
a:am	8XWY
a:amazon	OPPQ
a:amend	POPQ
a:amende	QOPO
a:amount	aKNG
a:an	HUUO
a:and	>Y+}
a:annual	NNPT
a:another	MdP>
a:answer	NJOX
a:any	LXMO
a:anyth	MOOU
a:app	PUQK
a:appeal	OOOS
a:appear	NOPS
a:appli	OOOS
a:application	PPSN
a:apply	HbLJ
a:approv	JJM_
a:apr	OPPQ
a:aprobó	NOOS
a:are	COXV
a:aren't	ONOT
a:arreglar	NOOS
a:arrive	QOOQ
a:as	VRKN
a:ash	PPPQ
a:ask	NPOS
a:asked	KTOQ
a:assessment	LRPR
a:at	>NJj
a:athen	NOPS
a:atm	MOPT
a:attach	QPPP
a:attend	QOOP
a:au	QRMO
a:auction	UORJ
a:auf	REHa
a:auntie	LMWO
a:aus	F[OO
a:authority	NUPM
a:auto	OSPN
a:automatic	LOPU
a:avoid	WSTB
a:away	MQQQ
a:b	ONOU
a:back	NLRS
a:badge	RNOQ
a:bag	QQPN
a:balance	AOMb
a:band	RNOQ
a:bank	PKKZ
a:base	OOPR
a:batch	MNOV
a:be	TUOH
a:because	NTQL
a:become	OSOO
a:been	@@Jv
a:beer	OOPS
a:before	G[KS
a:beforehand	QRPM
a:begin	SRWD
a:beginn	LOPU
a:bei	RMLV
a:being	UVOF
a:beitrag	KOOW
a:bekannten	OOOS
a:belastung	OPPR
a:berlin	NOOT
a:beschlossen	OOPS
a:betalen	OOPS
a:betrag	QOSN
a:between	LEMb
a:beyond	OVOL
a:bezahlt	NOOU
a:bij	NLUQ
a:bike	MOOT
a:bill	HSUQ
a:birth	ONPS
a:birthday	OSPO
a:bis	OLNW
a:bleibt	ONOT
a:bles	ZKPL
a:blind	ONOT
a:blood	OOPS
a:blue	SOOO
a:board	NOPS
a:bonu	MNPU
a:book	RUKN
a:born	POPR
a:borrow	QNOR
a:both	LWRK
a:box	MQUM
a:bracken	ONOS
a:branch	MOOV
a:bras	OOPR
a:break	ONOT
a:breakdown	OWPJ
a:bring	NJMa
a:broken	OOOT
a:brought	MOPT
a:build	OOPR
a:bulk	OPPQ
a:burst	NOPT
a:buse	OMPT
a:busines	SMOP
a:but	LIM]
a:buy	PQOP
a:by	=KBw
a:c	FMN_
a:ca	OOPR
a:cabin	ROPO
a:cake	UPPK
a:call	QKMX
a:came	LMOW
a:can	JXVH
a:can't	TTVB
a:cancell	HPNZ
a:cannot	OROP
a:captain's	VOPK
a:car	NUOO
a:card	XVII
a:care	NQOQ
a:caretaker	NNPT
a:carri	NSOO
a:carry	LWQL
a:cash	UKKU
a:cdt	OSPN
a:centre	MNNV
a:ch	NXPI
a:chalmer	PPPQ
a:chang	NVLP
a:change	QLNU
a:channel	OUPK
a:charg	XMOM
a:charge	YQMH
a:chat	NPPR
a:check	NMMX
a:cheer	KNOX
a:chequ	UORK
a:cheque	PORN
a:chp	MOPT
a:chrg	OPPR
a:christma	PLKX
a:church	NNPT
a:chèque	XNOK
a:cidre	OOPR
a:city	MNOV
a:claim	I[PL
a:clas	NOPS
a:clear	PNOT
a:client	TROL
a:clinic	NNPT
a:clos	FPQX
a:close	PMOT
a:club	NKSS
a:clubhouse	OPPQ
a:coach	MNOV
a:code	GXUL
a:collect	XONK
a:collection	QMQQ
a:colour	KTOR
a:com	NOPS
a:combo	OOPS
a:come	UTSE
a:coming	UQRI
a:communication	UOPM
a:community	MMNY
a:company	NMOU
a:complete	ONNU
a:completion	PTPM
a:compte	aMOH
a:concert	NOPS
a:confidentiality	OOPR
a:confirm	OOPQ
a:consult	NNOU
a:cont	OOPR
a:contact	MLPW
a:content	UPPL
a:continue	NTPN
a:contract	NaOG
a:contribution	OPPQ
a:copy	NLPV
a:corporation	PNOS
a:cost	RMLT
a:could	KNNY
a:council	OMSR
a:count	RNSM
a:counter	RROL
a:country	PPPQ
a:county	MROR
a:court	VLNP
a:courthouse	POPQ
a:courtroom	OOPR
a:cover	MRMS
a:coverage	OSPN
a:cr	LOPU
a:credit	DON_
a:crew	QPOP
a:cross	MNOV
a:cuenta	QOPP
a:current	NMPU
a:currently	POPR
a:customer	MMOW
a:cut	UJOR
a:cylinder	ROOP
a:d	NOPT
a:daily	LORR
a:damit	NORQ
a:danach	OZLK
a:danke	OPPQ
a:dark	OPPR
a:das	YOKM
a:dass	VRNJ
a:date	WSJL
a:dated	RPPN
a:day	]]F@
a:days	RNMS
a:de	;BZj
a:dead	MTPO
a:deadline	OOOS
a:debit	RKOS
a:debt	ROTK
a:deductible	NRPP
a:del	QOPP
a:delaware	OOPR
a:delay	NLPV
a:deliver	QQPO
a:delivery	RMMS
a:dem	SKKW
a:den	OMQR
a:dental	OUPM
a:dep	MOPS
a:depart	OQPP
a:departure	OOPS
a:dependent	POPQ
a:deposit	JNNZ
a:depot	NOPS
a:der	RDO[
a:derrama	NOOS
a:des	OOPQ
a:desk	QXOH
a:destroy	MPWL
a:did	NKNY
a:die	LMNX
a:difference	SPPN
a:digital	NOOT
a:dinner	PNPR
a:direct	TMOP
a:discharg	MOPT
a:discharge	OOSO
a:disconnection	TPOM
a:discount	NUOM
a:disregard	MOPT
a:dl	OPPQ
a:do	HQQV
a:doctor	NPRP
a:does	NVNN
a:dog	OOPS
a:dollar	RRPL
a:don't	QOMR
a:done	JUNS
a:door	HLN]
a:double	OOPS
a:down	QSON
a:dr	[MOI
a:draw	OPPQ
a:drink	NONU
a:driv	QWOI
a:drive	MTNR
a:driver	UNPM
a:drop	QOOR
a:dropp	SOPO
a:dublin	OOPQ
a:due	WJNQ
a:dues	QOPP
a:duty	OOPR
a:dwarka	NOPT
a:día	RSOL
a:e	MNOU
a:each	[OOF
a:earlier	PONS
a:early	INSW
a:easter	OPPQ
a:een	MO[I
a:effect	NNPU
a:effective	LPOU
a:eight	ORQN
a:ein	dOLA
a:eine	MQOR
a:eingegangen	NNOU
a:eingeht	aMMJ
a:eingezogen	_MOF
a:einlegen	NMWM
a:el	QIMY
a:electric	OOPR
a:electricity	OOPS
a:electronic	MPPS
a:else	SPTH
a:email	MQSO
a:emergency	LMOX
a:emi	OOPR
a:employee	MMOW
a:empty	LXOL
a:en	NRMR
a:enclos	MQQP
a:end	OXNK
a:ending	RSPK
a:endorsement	OPPQ
a:ends	MROR
a:energy	QOOP
a:engineer	NSPP
a:enjoy	MNNW
a:enough	TNNO
a:enter	VOOL
a:entfällt	KOSS
a:entri	NROQ
a:entry	NLOV
a:envelope	RSSH
a:equal	TPPL
a:er	NTNO
a:erhalten	MSOQ
a:error	LKO[
a:es	OSOO
a:est	INO[
a:estimat	NMPU
a:et	QSLP
a:eur	VNOM
a:even	LMTR
a:ever	OKOW
a:every	XNOK
a:everybody	LRPR
a:everyone	OOPR
a:everyth	NMOV
a:exam	RROM
a:examination	QQOO
a:exception	YOOH
a:excus	POPP
a:execution	OOPR
a:exhibit	QOPQ
a:expect	SONP
a:expir	MZOJ
a:expiration	MRPQ
a:expiry	NPPR
a:extend	NWOK
a:extra	UNNO
a:eye	OQOP
a:f	IKN_
a:fail	YQNI
a:fall	RUOK
a:family	QRPM
a:fancy	OTPN
a:fare	XMPK
a:fast	OMOT
a:fault	NPOR
a:favour	ROPO
a:february	OQPP
a:fee	PJH^
a:fees	MQOS
a:female	EMNa
a:fifty	OOPR
a:file	TTLL
a:final	MVON
a:find	OPOQ
a:fine	aNOC
a:finish	NNPT
a:fire	NONT
a:first	JJIc
a:fit	PPQO
a:five	LSPQ
a:fixed	RPPO
a:flat	OOPR
a:floor	NOPS
a:fly	NSOP
a:follow	ROKT
a:food	OONT
a:for	M>9}
a:forfeit	QVOJ
a:forget	SPPN
a:form	KMXQ
a:forward	INO[
a:found	QRON
a:four	OOPR
a:frankfurt	NOPS
a:free	<DHx
a:fresh	OVPL
a:fri	QUPJ
a:friend	OPTM
a:from	NZFQ
a:front	NSPO
a:full	QTPK
a:fully	NJOY
a:fund	WQOI
a:further	PROP
a:fällig	^RMB
a:für	NQNR
a:g	JNOX
a:gal	PPPQ
a:galette	QOPP
a:garanti	SOOO
a:gas	TOOO
a:gate	NOLV
a:gb	MROR
a:genannte	SOOO
a:general	NNOT
a:generat	QOPP
a:geschlossen	ONOT
a:get	DKHi
a:gets	OQOQ
a:gett	OQPQ
a:getyourguide	NOOT
a:gift	NNNU
a:giro	ROPO
a:give	LVNP
a:given	LUOP
a:glas	LMNX
a:go	HPQX
a:goes	aTZ6
a:going	UPNM
a:gold	OQPP
a:gone	IXNP
a:good	NVNN
a:got	MNSR
a:gracia	SLOR
a:grade	MLSS
a:grant	ONPS
a:green	KSOR
a:group	OOPR
a:guys	ROOO
a:gültigkeit	NaOG
a:h	GNRX
a:ha	NMOV
a:haben	MKNZ
a:had	LOPU
a:haggi	NPRP
a:half	XMLO
a:hall	OHMa
a:halv	ROPN
a:hand	VPMM
a:happen	POMT
a:has	FGGl
a:hasta	NLOW
a:hate	OTPM
a:have	^HTF
a:having	QNOR
a:hcp	OOPS
a:hdfc	OPPR
a:he	NMOU
a:he'll	POSN
a:he's	RPPN
a:hear	NQPQ
a:heard	OOPR
a:hence	NPPS
a:her	XQOI
a:here	PQNR
a:het	PNOS
a:him	NMPU
a:hip	OOPQ
a:hire	NQPQ
a:his	SMMS
a:history	OOPR
a:hold	PMNT
a:holiday	QOPP
a:home	NLMY
a:hope	NKNY
a:hospital	OOPR
a:hotel	TOOM
a:hour	JUOR
a:house	MOOU
a:household	OMPU
a:how	ULQN
a:hrs	QNOR
a:html	PPPQ
a:hundr	NQOQ
a:i	WMPL
a:i'll	TJMU
a:i'm	QPMS
a:iban	OOPR
a:ich	OOSO
a:id	MQPS
a:identification	ORPO
a:if	ORYE
a:ignore	RMOR
a:ihnen	MNOW
a:ihr	JPPW
a:ihrem	ZLPJ
a:ihrer	OROP
a:il	SRNL
a:im	OKQT
a:importe	ROPP
a:in	ABKs
a:inc	IKO]
a:incl	QQPN
a:includ	LQPS
a:include	MONV
a:inclusive	OSPO
a:incom	OPPQ
a:income	NPPR
a:increase	RPPN
a:infosy	OPPQ
a:inspection	OTPM
a:instalment	TOOM
a:instead	PJQU
a:instruction	OUPM
a:insur	O^PC
a:insurance	QVNK
a:insurer	QRON
a:int	NOPS
a:interest	VQLL
a:internet	LOPU
a:into	RWNI
a:invoice	RNPP
a:is	9FA~
a:isn't	KSOR
a:issu	PTPL
a:issue	TOPM
a:ist	IPKa
a:it	.aeM
a:it'll	MORR
a:it's	NQPQ
a:item	OOPR
a:its	RPNP
a:itself	QPPO
a:j	NPPS
a:jan	NLOW
a:jeweiligen	OOOS
a:job	OOOS
a:join	IMM]
a:just	LROR
a:k	QOPP
a:keep	WXHI
a:kenneth	PPPQ
a:kettle	POOQ
a:key	OPPQ
a:keys	QQPO
a:kg	OOPR
a:kindly	OQPP
a:kita	OOOR
a:kitchen	ONOS
a:km	LRPS
a:knee	OOPR
a:know	QQMQ
a:konto	VEJZ
a:kontonummer	OPPQ
a:kwh	HNO[
a:l	MOPU
a:l'amende	VLMP
a:la	^LLI
a:land	OOPS
a:landlord	YQPG
a:lange	NWMN
a:las	NSOP
a:last	[CJY
a:lastschrift	[NOH
a:late	XLON
a:later	RQNN
a:latest	YLNM
a:law	OPPR
a:lawn	QMPS
a:le	UMLR
a:leak	SNPP
a:leav	PNNS
a:leave	RNPO
a:left	DWRR
a:lens	OROP
a:les	NOSP
a:less	LOOV
a:lesson	NOQR
a:let	URLM
a:letter	OMMV
a:level	NOPS
a:levi	QOOQ
a:library	SONP
a:licence	SSOK
a:licens	>KLj
a:life	LMPW
a:lift	OQQO
a:light	POOR
a:like	KSRP
a:limit	SROL
a:lindqvist	OYOJ
a:line	ORMQ
a:list	TQKP
a:little	OOOS
a:live	QMOR
a:loan	NMPV
a:local	RQPM
a:location	NOPT
a:lock	PYNH
a:lodge	LPLX
a:long	QNOR
a:longer	PcLA
a:look	MTNQ
a:lose	OVOL
a:lost	OSOO
a:love	LMOX
a:lovely	OLPU
a:low	OPPP
a:lower	POPP
a:ltd	OPPR
a:lunch	NOPT
a:m	EYVM
a:made	MMOX
a:mail	MOPT
a:main	OOPR
a:maine	RPOO
a:maintenance	NSOO
a:make	XSOF
a:maken	XNNL
a:male	HLN^
a:man	QPOP
a:manor	OPPQ
a:mar	MNOU
a:march	QOPQ
a:marri	HMN]
a:mate	LSPQ
a:material	QOPQ
a:matter	ZNOI
a:max	OPPQ
a:may	PHK^
a:me	VOMO
a:mean	TOON
a:meet	OOPR
a:member	MQNT
a:menu	OMPT
a:meridian	QSPM
a:met	MQNT
a:meter	QOOQ
a:midnight	PRPO
a:min	POPR
a:mind	NPRO
a:minimum	OPPR
a:minut	NOOU
a:miss	SNQN
a:mit	KORT
a:mo	ROPO
a:mobile	NROP
a:model	ORPO
a:mon	PTOM
a:monday	PMOS
a:money	PLRR
a:month	aOOB
a:monthly	IUNS
a:more	PSNP
a:morn	PMNV
a:mortgage	MUOO
a:most	OPPR
a:move	KYON
a:moved	QOOQ
a:mr	LPNV
a:mrs	PRPN
a:ms	KNNY
a:mum	VOOM
a:must	O[MI
a:mustermann	OPPQ
a:my	QILZ
a:möglich	NMXM
a:n	[ONH
a:name	KXNP
a:named	QROO
a:nationality	NMPU
a:nd	OOPR
a:need	B[LV
a:neft	OOPR
a:neighbour	OOPQ
a:net	HOPZ
a:new	@dHT
a:news	NUNP
a:next	IYXF
a:nicht	HWMT
a:niet	KUOP
a:night	JNNZ
a:nil	BNNb
a:no	LK>j
a:nobody	POOQ
a:non	NNOU
a:nondisclosure	OOPR
a:none	MYNL
a:noon	DMR^
a:normal	MPOT
a:not	DPIc
a:noth	:ELu
a:notice	UTNI
a:nous	MQTN
a:nov	PPPQ
a:now	IKM_
a:number	SSLO
a:o	MLOX
a:o'clock	LMOY
a:occupancy	NOPS
a:oct	OOPR
a:of	OMJ[
a:off	FSMZ
a:offer	OOQQ
a:offert	OOPR
a:office	KQNW
a:ohne	YRKJ
a:old	ISLW
a:om	TTOJ
a:on	kKFC
a:once	QNNR
a:one	@OMe
a:ones	NNQS
a:online	UPKO
a:only	MJVS
a:ons	ONUN
a:ontvangen	NMOW
a:onward	QNOR
a:op	EON_
a:open	^FIR
a:operat	OTON
a:operation	ONPS
a:option	LMOX
a:or	WYm#
a:order	RMQP
a:ordinary	NRPQ
a:original	NQQP
a:ort	MOPT
a:other	XOOJ
a:otherwise	TUTC
a:ou	UOOM
a:our	PSHV
a:out	QLNT
a:outside	TNSL
a:outstand	MNOV
a:over	SOMQ
a:overdraft	OOPR
a:overheat	PPPQ
a:overleaf	RMNT
a:owe	QPOP
a:owed	POPQ
a:owing	QOPP
a:own	LROR
a:owner	K[OK
a:p	OMVN
a:pack	MMPV
a:page	RJOU
a:paid	I;Kq
a:paint	NOSP
a:pancak	OOPR
a:paper	TNNP
a:par	WMOM
a:para	TOOO
a:parent	ONPS
a:park	ONPS
a:part	JPXN
a:party	PMNU
a:pass	RONQ
a:passport	NNNV
a:past	ORPO
a:pay	t7HM
a:payable	HPOY
a:payer	VLMQ
a:paying	OORP
a:payment	PJK[
a:payroll	OOPR
a:penalty	WMOL
a:penny	SOPO
a:pension	LNSS
a:per	_JNI
a:period	PQOO
a:permission	N^OE
a:permitt	KNM[
a:person	PORO
a:personal	OOPR
a:pet	TOPM
a:petrol	QSOM
a:phone	RORM
a:photo	NTPO
a:physiotherapy	ORPO
a:pick	NUOO
a:pin	NMPU
a:pipe	NNPT
a:plac	PPOQ
a:place	TJOS
a:plan	N]QD
a:play	PUOL
a:plaza	SMOQ
a:please	aITC
a:pls	YOSE
a:plus	]PNE
a:pm	D=Qo
a:po	TPPM
a:point	NQOR
a:policy	K[PJ
a:pool	OSPN
a:pop	OROP
a:por	LLOY
a:port	NOOT
a:post	ONRQ
a:pound	OPPQ
a:pour	SPUH
a:pp	KPPU
a:pr	OPPQ
a:praxi	POPR
a:prei	MQNT
a:premium	NOOT
a:present	POPQ
a:previou	NOPS
a:pric	OGO[
a:price	FYMS
a:principal	NOOT
a:print	KQOU
a:prize	ROOP
a:pro	OOPR
a:proceeding	UOOM
a:property	PUOK
a:proprietor	OPPQ
a:provid	NMPU
a:pt	OPPQ
a:pub	NOPS
a:public	UNPM
a:pump	OLOV
a:pupil	RNOQ
a:purch	NPPR
a:purchase	MMOW
a:pursuant	OTPM
a:put	PNTO
a:que	RTOJ
a:questrade	KNPX
a:quickly	OOPR
a:quot	QPPP
a:r	^LOH
a:rahul	PPPQ
a:rate	NZOI
a:rather	RRPL
a:ray	NPPR
a:rd	OOPR
a:re	PPOQ
a:reach	NSOP
a:read	OKRT
a:ready	SNOP
a:reapply	OXOI
a:reason	MPPS
a:receipt	PNRQ
a:receiv	ONOS
a:receive	NVNN
a:reception	ONOT
a:recharge	OVPL
a:rechnung	QOOQ
a:record	OOPR
a:red	LOOW
a:ref	TPPM
a:refresher	OPPQ
a:refund	LNNY
a:reg	RONQ
a:register	KPNW
a:regulation	NOOS
a:reken	ULNQ
a:releas	SOOO
a:release	MLNX
a:remain	TQOL
a:reminder	PQPO
a:remov	NSOP
a:renew	CwK;
a:renewal	NYOI
a:rent	RSRI
a:rental	PPPQ
a:renter	OWPI
a:reopen	OPPQ
a:repair	OQOR
a:replac	NQOR
a:report	OPOR
a:republic	OQPO
a:request	OOPR
a:requir	MLVP
a:requirement	MOPU
a:resident	OOPR
a:residential	OOPQ
a:rest	YOOI
a:result	RPNO
a:resume	QOPP
a:retail	OOPR
a:return	NKNY
a:review	ROOQ
a:revis	OOPR
a:rewe	OPPQ
a:rge	NXPI
a:ridgefield	QSPM
a:right	TKPP
a:ring	PJK[
a:rise	SLPR
a:rm	PPPQ
a:road	MQNS
a:roll	PQOO
a:roof	OOPR
a:room	LLNZ
a:round	OOSO
a:rover	NRPP
a:rs	XMOK
a:rt	MOOU
a:rule	NQPQ
a:runn	RQON
a:runs	OSOO
a:s	MUOP
a:safe	ONPT
a:said	LLOY
a:sal	OPPQ
a:salary	KNPW
a:sale	OLOV
a:same	PLOU
a:saturday	OMOT
a:save	NNPT
a:say	NPVK
a:says	RLOS
a:schautag	OOOS
a:school	QRSJ
a:se	UNON
a:season	NNOU
a:seat	UPMN
a:seattle	OOPS
a:sec	OOPR
a:second	QONR
a:sector	OPPQ
a:security	OTRL
a:see	PJQV
a:seen	ONRQ
a:sein	UQNL
a:seine	NaOG
a:seite	NOPR
a:sell	OUPM
a:send	RHOW
a:sent	NKQV
a:sera	XUNE
a:seront	SNOP
a:servic	OPPQ
a:service	HaPL
a:session	ORPP
a:settl	MNPV
a:settle	QOOP
a:seven	NOPS
a:sex	NKOX
a:sexe	OOPR
a:sgd	RNPP
a:shall	]KSE
a:shar	QPPP
a:share	OOPR
a:sharma	PPPQ
a:sharp	OPPQ
a:she	RUOJ
a:she'll	PPSM
a:sho	OOPS
a:shoe	OOPR
a:shop	QSOM
a:short	MOOU
a:should	KRPS
a:shout	PRPO
a:show	KHN_
a:shown	PLOU
a:shut	OTPN
a:sich	OUNO
a:side	RMPR
a:sie	ObJE
a:sig	NPPR
a:sign	OPPR
a:signature	NIUT
a:silver	NTPN
a:sim	OQPP
a:since	PTON
a:singapore	OOPR
a:single	FMN_
a:sister	MJMa
a:sit	QOPP
a:site	OSOO
a:six	LNRS
a:size	OMPT
a:slip	RSRI
a:slot	QNOR
a:small	NNOU
a:snowdrop	OPPQ
a:so	7CYm
a:social	PPPQ
a:sofa	MMOV
a:sold	SNSL
a:some	OPPR
a:someone	MMWO
a:someth	MPRR
a:somme	VOOL
a:sonst	RUNJ
a:soon	NNOU
a:sooner	MPNV
a:sorry	ONOT
a:sort	NQOS
a:space	MPSP
a:speak	QPOP
a:specialist	ONOT
a:speed	PMPS
a:spend	OSPN
a:spouse	ONNU
a:spring	NJNZ
a:square	QNPQ
a:st	LNOW
a:staff	MLOX
a:stamp	NKPV
a:stand	YVOC
a:standard	KaOJ
a:start	UQLM
a:stat	MVSJ
a:state	NOPR
a:statement	NMOV
a:station	PQOP
a:statt	NNOU
a:statu	LOMX
a:stay	NUQL
a:still	JYPL
a:stock	NKOX
a:stop	PRQM
a:stopp	IOUS
a:storage	QRPM
a:store	ROPO
a:storniert	NNOT
a:straight	MOOU
a:straße	NMOU
a:street	LMOX
a:student	OQPQ
a:su	MLUR
a:subject	KIO]
a:subscription	OVPL
a:suit	bMND
a:sum	cNO@
a:summer	MMQU
a:sun	NOPT
a:sunday	NNOU
a:supply	PLPT
a:sur	]NOF
a:sure	UNPM
a:surgery	ONPS
a:surveyor	OKOW
a:suspend	VNPL
a:swiggy	OPPQ
a:system	UOOM
a:t	LLM[
a:ta	SOQM
a:table	POPQ
a:tablet	KPPU
a:tag	PPPQ
a:take	IXOP
a:taken	?LTa
a:taking	UMPN
a:talk	PSPN
a:tan	NOPS
a:tap	QNOR
a:tard	TNON
a:target	ONPS
a:tax	KOPV
a:taxpayer	NNPT
a:te	^JRF
a:tea	LMOX
a:team	OOPR
a:telephone	OOPR
a:tell	KQOU
a:ten	TONO
a:tenant	QMPR
a:tension	POPQ
a:tenth	OOPR
a:term	ROQN
a:terminant	WOPJ
a:terminat	OOPR
a:terminate	OOPR
a:test	NTOO
a:text	MROQ
a:th	[PPF
a:than	PTMO
a:thank	JDIi
a:that	RcJA
a:that's	]KOI
a:the	xB6Q
a:their	PSON
a:them	LOOV
a:then	SyK)
a:there	QORN
a:there'll	OQPP
a:there's	OMNV
a:thereafter	SRPK
a:therm	OPPQ
a:they	NOSP
a:they'll	LUNQ
a:they're	MOOU
a:think	NSPO
a:third	POPQ
a:this	MMBc
a:thousand	ORPO
a:three	KKJa
a:through	HFMe
a:throw	NOOT
a:thursday	PNOR
a:ticket	PPNR
a:tier	OQOQ
a:till	MQOS
a:time	UXMF
a:tin	QPOP
a:tip	ROPO
a:to	Z@8n
a:today	NOPS
a:together	TOOM
a:too	PPQO
a:top	RQNP
a:tot	NOOT
a:total	QWNI
a:tourism	OOPR
a:tout	LMRU
a:toward	SOPN
a:tr	OSPO
a:train	MNOW
a:tran	TQPL
a:transfer	GNOa
a:travel	OOOS
a:treat	ONNT
a:trust	NNPT
a:tuition	OPPR
a:turn	MPOS
a:twelve	NPOS
a:two	EIVa
a:type	NNPT
a:u	JSLV
a:uhr	HINa
a:um	MPNT
a:un	QSOM
a:una	MOOU
a:und	VPJP
a:under	NRKV
a:undersign	RPPO
a:une	OOPQ
a:unit	MVOO
a:unles	JyL1
a:unpaid	POPQ
a:uns	LMOY
a:unsere	ROPO
a:unten	TOON
a:until	P>Me
a:up	OKK[
a:upi	QOPP
a:upon	TSOJ
a:upstair	OOPR
a:us	LS<e
a:usage	PPPQ
a:use	LJRW
a:used	MSLU
a:using	PNWK
a:usted	MSOQ
a:usual	OONT
a:utc	OPPQ
a:uur	OOPR
a:uw	]JMK
a:vaccine	NNPT
a:valid	OPPQ
a:validity	OSPN
a:van	aLNE
a:variable	MYPK
a:vat	ONPS
a:vehicle	SYOF
a:vereinsheim	OOOR
a:verifi	OMPT
a:verification	OOPR
a:very	SNOP
a:via	PNNT
a:vier	ONSP
a:view	POPQ
a:visa	HLO]
a:visit	NQOR
a:void	NOOT
a:vollständig	NNOU
a:von	XKLQ
a:vor	ONOT
a:vorliegen	PUNM
a:vos	PMNU
a:votre	SKRO
a:vous	QTOM
a:w	MTPO
a:wait	VQOK
a:waiv	JPPV
a:want	UNUH
a:war	PNPR
a:ward	OPPQ
a:warden	OUPM
a:was	BJLg
a:washington	ORPO
a:wasn't	POPQ
a:water	OMOU
a:way	PNPS
a:wdl	NOPS
a:we	QGaL
a:we'd	PQNQ
a:we'll	]KLM
a:we're	TLMR
a:we've	MONV
a:weather	INLa
a:web	OOPR
a:wednesday	NMOU
a:week	NMMX
a:weekend	OMNV
a:weekly	NPOS
a:wegen	NMOU
a:welcome	LGM_
a:well	OKOX
a:went	ONPT
a:werden	KMVR
a:were	MHOa
a:werkstatt	NMRS
a:what	HYOQ
a:whatever	NTTJ
a:when	WaID
a:where	MORQ
a:whether	ONVM
a:which	ZTKF
a:whichever	LSPR
a:while	MINa
a:white	NOSP
a:who	WMQJ
a:whole	WOOK
a:why	MLST
a:wij	QOPP
a:will	ZeN4
a:window	ZLOK
a:wiped	NROQ
a:wir	JSKX
a:wird	OMOU
a:wire	OOPR
a:wish	NSPN
a:with	7NQj
a:withdrawal	LOPV
a:withdrawn	OOOR
a:within	OOPR
a:without	MWRJ
a:won't	JSQR
a:wood	ONOS
a:work	JNQW
a:worth	OOOR
a:would	WSLJ
a:writ	OPPQ
a:write	KPLZ
a:wurde	NMOV
a:x	FMN_
a:xx	POPQ
a:xxx	OOPR
a:y	SKNU
a:year	BTL]
a:yes	OQOQ
a:yet	VRPH
a:you	%fPe
a:you'd	NUTI
a:you'll	DfRD
a:you're	IRRS
a:you've	ORNQ
a:your	XEF^
a:z	PPPQ
a:zero	MMOW
a:zijn	WQTD
a:zu	NJNZ
a:zum	MQNT
a:zurück	IL[P
a:{x}	P"(~
a:£	eNHF
a:à	HHKf
a:été	LLOY
a:über	OOOT
a:übergeben	OMOT
a:überwiesen	KMOY
a:€	~GJ"
a:₹	TOPL
a:⏎	lJ4V
aa:! !	MMSS
aa:! #	OPPQ
aa:# #	*HK~
aa:# %	WUNG
aa:# .	^WU6
aa:# :	"rTa
aa:# $	;KNl
aa:# a	QYNG
aa:# actual	NOPS
aa:# am	:_WP
aa:# and	QMOS
aa:# at	OPPR
aa:# b	LNPV
aa:# by	TOPM
aa:# c	MQPR
aa:# city	OPPQ
aa:# cr	LOPU
aa:# day	OVPK
aa:# days	SMOQ
aa:# de	OOPQ
aa:# done	IPPW
aa:# dr	UOPL
aa:# due	SPPN
aa:# dwarka	NOPS
aa:# each	TTPI
aa:# eur	WNOK
aa:# f	MQOS
aa:# for	XOPJ
aa:# from	QOPP
aa:# g	OOPQ
aa:# gal	PPPQ
aa:# gb	MROR
aa:# h	GKT[
aa:# has	TOPM
aa:# hour	NRPP
aa:# hrs	ONOT
aa:# iban	OPPQ
aa:# if	QOPP
aa:# in	aOPE
aa:# is	SOOO
aa:# kg	OOPQ
aa:# km	LRPR
aa:# kwh	LLOY
aa:# l	MOPS
aa:# m	NOPS
aa:# month	ROPO
aa:# n	SNPO
aa:# new	RPPN
aa:# o'clock	NOPS
aa:# occupancy	OOPR
aa:# of	ULOP
aa:# off	MOOU
aa:# on	OPPQ
aa:# or	MPTO
aa:# p	LNWN
aa:# page	MPPS
aa:# paid	MPPT
aa:# payable	OPPQ
aa:# per	TOON
aa:# plus	VOPJ
aa:# pm	D>Qm
aa:# pp	KPPU
aa:# return	NOPS
aa:# room	NOPR
aa:# s	QOPP
aa:# service	NWPK
aa:# session	ORPO
aa:# sho	OOPS
aa:# tan	NOPS
aa:# the	OPPQ
aa:# therm	OPPQ
aa:# till	OOPR
aa:# time	PPPQ
aa:# to	OLOV
aa:# tot	OOPR
aa:# toward	TPPM
aa:# u	NOPS
aa:# uhr	IJN_
aa:# utc	OPPQ
aa:# uur	OOPR
aa:# visit	PPPQ
aa:# w	OTPM
aa:# will	WMPL
aa:# with	OOPR
aa:# x	MOPT
aa:# year	MUOO
aa:# you	NSPP
aa:# z	PPPQ
aa:# {x}	ROPO
aa:# £	OOPR
aa:# €	zKM.
aa:# ⏎	[GNP
aa:% #	MOPT
aa:% .	OOPR
aa:% p	TOPM
aa:. #	ZROE
aa:. $	VOPK
aa:. after	RWOH
aa:. all	POPQ
aa:. ask	LNOV
aa:. bles	ULPO
aa:. come	OSPN
aa:. don't	OMOU
aa:. file	OQPP
aa:. free	OMPT
aa:. if	OPOR
aa:. ignore	VOOL
aa:. it	KVOP
aa:. new	OQOQ
aa:. no	QNMT
aa:. pay	TOPM
aa:. please	NSOO
aa:. renew	MYOK
aa:. see	OQPP
aa:. sum	UPPK
aa:. text	OSOO
aa:. thank	RMPQ
aa:. the	RNPP
aa:. this	VNOL
aa:. we	OOPS
aa:. without	OQPP
aa:. you	LJIa
aa:. you'll	NTOO
aa:. your	NMNV
aa:. £	MOPT
aa:: #	EhPC
aa:: $	[QOF
aa:: a	ORPP
aa:: female	POPQ
aa:: m	OOPQ
aa:: n	SSOK
aa:: no	QNOR
aa:: none	MZOJ
aa:: pass	NLOW
aa:: was	POPQ
aa:: {x}	XKOO
aa:: £	POPQ
aa:: €	OOPQ
aa:; #	PQPO
aa:; after	OPTN
aa:; bring	ORPO
aa:; from	OQOQ
aa:; if	QPOP
aa:; no	NMOU
aa:; otherwise	QROM
aa:; please	PPPQ
aa:; the	RVNJ
aa:; there	NPPR
aa:; we	NLSS
aa:; we'll	MPNU
aa:; you	NNNW
aa:; your	PMOT
aa:$ #	aICT
aa:a #	SNOP
aa:a .	QQOO
aa:a $	NOPS
aa:a collection	UOOM
aa:a day	RSPL
aa:a delaware	POPQ
aa:a free	KNMZ
aa:a fresh	ORPP
aa:a las	OSOO
aa:a m	NaPC
aa:a month	YQPF
aa:a new	JeKF
aa:a small	OOPR
aa:a standard	PPPQ
aa:a week	MMOW
aa:a year	ONPS
aa:a été	NNOT
aa:ab #	OOPR
aa:ab .	_QNB
aa:about #	PPPQ
aa:about the	OMOU
aa:about £	OPPQ
aa:account .	MSSN
aa:account :	NNPU
aa:account goes	TPON
aa:account is	NNOT
aa:account number	POPQ
aa:ach deposit	IOPX
aa:actual l	PPPQ
aa:actual {x}	OPPQ
aa:add a	OQPQ
aa:added no	NNNV
aa:afgeschreven .	XOPJ
aa:after #	MOPU
aa:after .	UOOM
aa:after due	RPPO
aa:after that	PTQK
aa:after the	VRPH
aa:after which	QTLO
aa:after you	NNPT
aa:after {x}	OPPQ
aa:again .	MGN^
aa:again on	PPPQ
aa:agre .	ONPS
aa:agreement by	PPPQ
aa:ahead .	LPOT
aa:ahead of	OPPR
aa:al {x}	NOPS
aa:all .	QOPQ
aa:all paid	NNPU
aa:alli chalmer	PPPQ
aa:allow .	NNOU
aa:alway .	VNOM
aa:am #	QOPP
aa:am .	LNWO
aa:am $	OXPI
aa:am and	PPPQ
aa:am at	OOPR
aa:am cdt	OSPN
aa:am policy	OTPL
aa:am to	NNOU
aa:am {x}	OOPR
aa:amount #	UOPL
aa:amount :	ROPO
aa:and #	RNPQ
aa:and a	NRNR
aa:and again	OPPQ
aa:and agree	QOPQ
aa:and all	NPPR
aa:and between	NMOW
aa:and bring	RORN
aa:and can	OSPN
aa:and come	OOPR
aa:and cost	MOPT
aa:and from	OZPH
aa:and get	INM[
aa:and has	RPPN
aa:and have	ONRP
aa:and i'll	VLNQ
aa:and is	NLPW
aa:and it	RNPQ
aa:and it's	ONPS
aa:and may	OPPQ
aa:and must	OROO
aa:and no	QXOH
aa:and not	RVOI
aa:and noth	QRON
aa:and open	OOPQ
aa:and our	ONPT
aa:and pay	KNMY
aa:and should	PPOP
aa:and so	RTPJ
aa:and that	NNPT
aa:and the	^RLE
aa:and then	M]SC
aa:and there'll	OQPP
aa:and there's	PPOQ
aa:and we	QLRQ
aa:and we'd	NRPQ
aa:and we'll	RJLW
aa:and will	NPPR
aa:and you	ORLT
aa:and you'll	ORPO
aa:and you're	OQOQ
aa:and your	NRMS
aa:and {x}	PIMZ
aa:appear on	NOPS
aa:apply for	OVPK
aa:are blind	POPQ
aa:are going	OPOQ
aa:are not	MLOW
aa:are on	NNNV
aa:are still	NPPR
aa:are to	OOPR
aa:as a	NOPS
aa:as amend	PPPQ
aa:as it	ORPO
aa:as its	RWOG
aa:as the	TQPK
aa:as usual	SNOP
aa:as you	KJQZ
aa:as your	MMOW
aa:ask for	ONRQ
aa:asked for	NOPS
aa:at #	=YVU
aa:at all	OMOV
aa:at any	OSOO
aa:at midnight	RQPM
aa:at noon	LLVQ
aa:at the	XPKL
aa:at £	OOPQ
aa:atm #	OOPR
aa:atm wdl	NOPS
aa:atm withdrawal	OPPQ
aa:au plus	TNON
aa:au {x}	MNOU
aa:auf das	YMLM
aa:auf dem	SNNP
aa:auf ihr	JMN[
aa:aus .	F]PM
aa:auto renew	OSPN
aa:avoid a	UPPL
aa:avoid disconnection	RPPN
aa:away .	NRRN
aa:b #	NRPP
aa:b a	OOPR
aa:back .	KOTR
aa:back into	OSPN
aa:back on	RMNS
aa:back to	RROM
aa:balance #	LOPU
aa:balance $	HOPY
aa:balance brought	MPPS
aa:balance carri	OPPR
aa:balance forward	NPPS
aa:bank home	OPPR
aa:bank transfer	NPOS
aa:base $	OPPR
aa:be asked	MRPQ
aa:be charg	VNOM
aa:be cover	NQOQ
aa:be empty	OTPM
aa:be made	MPPS
aa:be out	OOPR
aa:be paid	MOSQ
aa:be sold	SNSK
aa:be stopp	KOWP
aa:be taken	EPP[
aa:because of	MMPV
aa:because the	PWOJ
aa:because your	QQPO
aa:been approv	POPR
aa:been paid	RNPP
aa:been waiv	JPPV
aa:before .	RNPQ
aa:before that	NQOR
aa:before the	SOQM
aa:before then	PSOO
aa:before you	PRSL
aa:before {x}	OOPS
aa:begin .	POTN
aa:beginn balance	LOPU
aa:bei der	TNON
aa:bei uns	OPNT
aa:beitrag von	OOOS
aa:berlin de	NOOT
aa:beschlossen .	OOPS
aa:between #	RMPQ
aa:between alli	PPPQ
aa:between kenneth	PPPQ
aa:between the	POPQ
aa:between you	POPQ
aa:bij ons	ONUN
aa:birth :	POPQ
aa:bis zu	POPQ
aa:bis {x}	LMNY
aa:bleibt die	ONOS
aa:bles you	ULPO
aa:blind spouse	POPQ
aa:board #	OPPQ
aa:book .	SNNQ
aa:born before	POPQ
aa:borrow .	QONR
aa:both days	OUPL
aa:bracken wood	ONOS
aa:bring your	PMNT
aa:broken blind	POOQ
aa:brought forward	MOPT
aa:bulk post	OPPQ
aa:burst pipe	NOPT
aa:busines check	LOPU
aa:by #	OOPR
aa:by a	NOSP
aa:by and	MLOX
aa:by direct	TOPL
aa:by our	LPOU
aa:by phone	RNPP
aa:by the	IQNX
aa:by then	USOI
aa:by visa	MPPS
aa:by your	NOOT
aa:by {x}	WPMK
aa:c #	MOPS
aa:call us	OONS
aa:can be	NRPP
aa:can have	MOTP
aa:can pay	OOPR
aa:can't come	OKQT
aa:car will	PRON
aa:card on	OUPL
aa:card will	QQPN
aa:carri forward	OPPR
aa:cash or	QPOP
aa:cash to	VNPL
aa:cdt .	OSPN
aa:ch rge	NXPI
aa:chang .	RNOQ
aa:chang $	OPPR
aa:chang the	OUPL
aa:charge .	QQPN
aa:charge $	SQPL
aa:check $	LOPU
aa:check out	PPPQ
aa:check the	NOPS
aa:chrg premium	OPPR
aa:city local	OPPQ
aa:city tax	NOPS
aa:clos .	LRRO
aa:clos balance	OPPQ
aa:clos {x}	OOPR
aa:code :	OROP
aa:code s	OXPI
aa:colour :	KTOR
aa:combo vaccine	OOPS
aa:come .	POQP
aa:come and	NQOQ
aa:come off	TPPL
aa:come to	MXPK
aa:come with	OMOU
aa:community centre	NNNV
aa:compte se	WOPJ
aa:cont #	OPPQ
aa:contact us	OOPR
aa:content will	UPPK
aa:contribution cont	OPPQ
aa:cost of	SOOP
aa:cover by	NPOR
aa:cover for	PUPL
aa:credit #	LOOU
aa:current rate	POPQ
aa:d #	NOPS
aa:das unten	TOON
aa:date .	QNOQ
aa:date :	NNPT
aa:date by	ROOO
aa:date due	OPPQ
aa:date of	ORPO
aa:date {x}	VWNE
aa:day .	TMMR
aa:day and	TPPM
aa:days .	VNPM
aa:days in	OPPQ
aa:days inclusive	ORPN
aa:de #	MMOX
aa:de la	QOOQ
aa:de visa	NOPS
aa:deadline .	QOPQ
aa:deductible chang	OPPR
aa:dem uns	OOOS
aa:den jeweiligen	OOOS
aa:deposit $	IOPX
aa:desk for	RSPL
aa:die kita	OOOR
aa:direct debit	XMPK
aa:disconnection .	RPPN
aa:do not	LNQU
aa:do noth	MLMZ
aa:do the	OPPQ
aa:does not	LTPO
aa:don't .	QOPP
aa:don't have	NPPR
aa:done .	SRPL
aa:door #	OOPR
aa:door .	OPPR
aa:due :	OPPQ
aa:due date	SNOP
aa:due {x}	SPPN
aa:dwarka sec	OOPR
aa:e #	OOPR
aa:each month	WOPJ
aa:easter .	OPPQ
aa:effective date	NLOW
aa:ein .	bLND
aa:eingegangen .	LNOV
aa:eingeht .	aMMJ
aa:eingezogen .	_MOF
aa:einlegen .	NMWM
aa:el {x}	WOOK
aa:else can	NOTO
aa:en #	TOPM
aa:enclos .	OQPP
aa:end of	QWOI
aa:end on	OMPT
aa:ending #	TRPJ
aa:ends .	NPOS
aa:et le	QOPP
aa:eur #	OOPR
aa:even if	PNUM
aa:expiration date	ONPS
aa:expiry :	POPQ
aa:expiry date	OOPR
aa:f #	OOPS
aa:fail .	TNPN
aa:fail which	UTOG
aa:fall away	NSPP
aa:fee #	MPPS
aa:fee .	PPPQ
aa:fee :	NTPN
aa:fee $	OOPS
aa:final day	MTOP
aa:first three	MNMY
aa:fixed for	PPPQ
aa:follow .	SNOP
aa:food order	OPPQ
aa:for #	OOPR
aa:for .	LOQS
aa:for $	[OPG
aa:for a	KTMU
aa:for another	OSOO
aa:for christma	PMNU
aa:for delivery	NONU
aa:for it	QNPQ
aa:for one	RMPQ
aa:for the	OQLT
aa:for two	MMOV
aa:for you	LYRI
aa:for your	PJNX
aa:for {x}	POPQ
aa:forward #	JOOX
aa:frankfurt int	NOPS
aa:free .	MNRR
aa:from #	ILO[
aa:from small	MPPT
aa:from the	OVNM
aa:from then	NTON
aa:from your	OSPN
aa:from {x}	NTPO
aa:full .	MOPU
aa:further .	PTPL
aa:fällig .	bSN=
aa:genannte konto	SOOO
aa:geschlossen .	ONOT
aa:get a	MONW
aa:get the	NNPT
aa:getyourguide ticket	NOOT
aa:give you	LROS
aa:go ahead	ONOT
aa:go on	MTRM
aa:go quickly	OOPR
aa:go to	QPOP
aa:go up	OLPU
aa:goes back	QSSH
aa:goes to	[MQG
aa:goes up	OPPQ
aa:gone .	LQOS
aa:good news	NUNP
aa:gracia .	SLOR
aa:grade #	OPTN
aa:gültigkeit .	NaOG
aa:h #	JMOZ
aa:h .	NNUO
aa:haben wir	ONOT
aa:hall .	OOOS
aa:has been	?HMl
aa:has gone	NPPS
aa:has not	SOPN
aa:has to	RROM
aa:have a	QOOR
aa:have been	QIOW
aa:have it	PPRN
aa:have not	SQPL
aa:have paid	OOPR
aa:have the	MOVN
aa:have to	RNUK
aa:have you	ORPO
aa:have your	XNPJ
aa:hcp combo	OOPS
aa:hdfc bank	OPPR
aa:hold #	QPPO
aa:holiday .	NNPT
aa:home .	SMRN
aa:home loan	OOPR
aa:hour of	PSPN
aa:house is	OOPS
aa:i can't	QOOP
aa:iban de	OPPQ
aa:if it	OTPN
aa:if paid	UOOL
aa:if the	ROOO
aa:if you	NR]D
aa:if you'd	NPSO
aa:if you're	LMQU
aa:ihr konto	JMN[
aa:ihrem konto	[MNJ
aa:im vereinsheim	OOOR
aa:importe :	ROPP
aa:in .	PRTJ
aa:in a	SNNQ
aa:in by	QOSM
aa:in credit	KOPV
aa:in der	KMRV
aa:in full	MQOS
aa:in maine	RPOO
aa:in our	VNOM
aa:in the	<NSb
aa:in time	PONR
aa:in your	VJOR
aa:inc .	JLOZ
aa:inc a	POPQ
aa:incl .	QQPN
aa:infosy sal	OPPQ
aa:instead .	NMOV
aa:instruction :	OSPN
aa:insurance #	TWPE
aa:int .	NOPS
aa:interest #	TOPM
aa:interest party	NNNV
aa:internet transfer	LOPU
aa:is added	RPPO
aa:is blind	PPPQ
aa:is enclos	ONPS
aa:is for	PKOU
aa:is gone	KWOO
aa:is in	JRPT
aa:is no	MLOW
aa:is not	NOOT
aa:is now	NMOV
aa:is on	MLNX
aa:is paid	OOPR
aa:is residential	POPQ
aa:is still	QPPO
aa:is taken	ONPS
aa:is the	VQOJ
aa:is void	NOOT
aa:is withdrawn	OPPR
aa:is your	UMON
aa:issu on	PVPK
aa:it !	UNON
aa:it .	SFQV
aa:it as	OPPR
aa:it back	KQPT
aa:it by	NSPO
aa:it for	KSOS
aa:it goes	JLaI
aa:it in	ONRQ
aa:it is	LXOM
aa:it on	POPQ
aa:it or	NUPM
aa:it to	PNQQ
aa:it up	NQPQ
aa:it was	NPPR
aa:it will	PTNN
aa:it would	OOPQ
aa:it'll be	POOQ
aa:its last	SSOK
aa:j #	OPPR
aa:jeweiligen beitrag	OOOS
aa:join fee	KONX
aa:keep borrow	QONR
aa:keep the	RNSM
aa:keep your	NTMP
aa:kenneth m	PPPQ
aa:konto .	MMNY
aa:konto ab	YOOI
aa:kontonummer #	OPPQ
aa:kwh #	MOPU
aa:l #	OPPQ
aa:la somme	TOON
aa:las #	OTPM
aa:last .	RKOT
aa:last day	RUOJ
aa:last letter	QOOQ
aa:late .	OOPQ
aa:late fee	ROPO
aa:later .	RNPQ
aa:latest .	XLNN
aa:le {x}	PNOR
aa:leave it	QPPO
aa:leave your	POQP
aa:left :	NRPP
aa:let us	SOLR
aa:letter .	SPON
aa:level #	OPPR
aa:live in	RPOO
aa:loan emi	OOPR
aa:loan is	OOPR
aa:local tax	OPPQ
aa:lock in	OOPR
aa:longer be	OXPJ
aa:look at	POPQ
aa:m #	OOPR
aa:m .	K^W@
aa:main is	POPQ
aa:maine you'll	RPOO
aa:make sure	UOPL
aa:max mustermann	OPPQ
aa:may be	WQOJ
aa:may overheat	PPPQ
aa:meet the	OOPR
aa:money in	MOSP
aa:month .	PMPR
aa:month after	RSPK
aa:month are	MNNW
aa:month to	NTOO
aa:monthly service	OOPS
aa:move to	OVPL
aa:must be	MVOO
aa:must have	STPI
aa:möglich .	NMXM
aa:n #	VQPI
aa:n page	MOPT
aa:need .	QMRQ
aa:need a	OTON
aa:need do	MLMZ
aa:need not	PPPQ
aa:need the	MPSP
aa:need to	MVON
aa:neft hdfc	OPPR
aa:net pay	EOPa
aa:new one	NWOL
aa:new plan	OQPP
aa:news !	OUPM
aa:next bill	ORSL
aa:next one	OOPS
aa:night at	NOPS
aa:no .	NQOR
aa:no change	MMNX
aa:no charge	OOPS
aa:no exception	TOPM
aa:no further	LTOQ
aa:no join	LPNV
aa:no longer	JaNH
aa:no more	QQPN
aa:no need	RNOQ
aa:noon .	MRUL
aa:normal .	OOOS
aa:not .	NONU
aa:not a	TRPJ
aa:not be	CLWZ
aa:not need	MOOV
aa:not the	WRPG
aa:noth .	LKNa
aa:noth is	OTON
aa:noth to	MOTP
aa:now .	OMPT
aa:now clos	NOPS
aa:number #	ROPN
aa:number .	QONR
aa:number :	SPPM
aa:number of	NNPS
aa:occupancy tourism	OOPR
aa:of #	[NOH
aa:of $	UOOL
aa:of birth	OOPS
aa:of expiry	OOPQ
aa:of it	RNOQ
aa:of the	QLQR
aa:of this	NOPT
aa:of unit	OOPS
aa:of your	MWOM
aa:of {x}	WOPK
aa:of £	OPPR
aa:off .	ISOU
aa:off the	QOOQ
aa:off your	MRRO
aa:offer to	RSNL
aa:ohne abzug	ZNMK
aa:on .	LMST
aa:on date	PVPK
aa:on file	OXPJ
aa:on it	OOPS
aa:on our	NLPV
aa:on the	XKJT
aa:on this	MNOV
aa:on time	POPR
aa:on us	MONV
aa:on you	TRPJ
aa:on your	JJQZ
aa:on {x}	VISN
aa:one .	OOQQ
aa:one year	SLPQ
aa:online .	ROPO
aa:only .	NPNT
aa:ontvangen .	NMOW
aa:op uw	KNOW
aa:open .	RMOR
aa:open again	OMPT
aa:open the	QROM
aa:option :	OPPQ
aa:or ask	UPOM
aa:or by	MRSN
aa:or it	MQXJ
aa:or not	RQOO
aa:or the	ZMUE
aa:or we	PNXJ
aa:or while	OLPV
aa:or you'll	KRUM
aa:or your	QNUL
aa:or {x}	NOPS
aa:order the	QOSM
aa:order upi	OPPQ
aa:ort de	OPPR
aa:other half	QPPP
aa:our client	TROJ
aa:our last	ROOP
aa:our standard	OOPR
aa:out .	OROP
aa:out of	OPPQ
aa:over .	NTRK
aa:over te	XNNL
aa:over to	NQPQ
aa:overdraft fees	POPQ
aa:p a	TOPM
aa:p m	MOXL
aa:page #	TKOR
aa:paid .	UNON
aa:paid by	PPOQ
aa:paid for	OLOU
aa:par #	WOPJ
aa:part of	LNTR
aa:party added	NNNV
aa:pass .	OSPM
aa:pass to	OPPQ
aa:pay #	HOPY
aa:pay .	QOPP
aa:pay a	QOOQ
aa:pay in	UMOO
aa:pay no	LONV
aa:pay noth	OOPS
aa:pay the	hKN>
aa:pay your	MNPT
aa:payable {x}	NPPS
aa:payment #	KOPU
aa:payment .	OOPR
aa:per lastschrift	aNOG
aa:per person	OOPR
aa:period #	ROPN
aa:permitt .	MNMX
aa:physiotherapy #	ORPO
aa:plac are	OQPO
aa:plac go	POOQ
aa:place of	ONPS
aa:plan is	OOPR
aa:please .	^KUB
aa:please don't	OROP
aa:plus #	TOPL
aa:plus tard	TNON
aa:pm .	RNTL
aa:pm and	POPQ
aa:pm rm	PPPQ
aa:pm to	OPPQ
aa:pm upstair	OPPQ
aa:post salary	OPPQ
aa:praxi geschlossen	POPR
aa:premium retail	OPPR
aa:previou balance	LPPT
aa:price is	NRPP
aa:proprietor :	OPPQ
aa:purch #	NPPR
aa:purchase upi	OPPQ
aa:questrade inc	KNPX
aa:quickly .	OOPR
aa:r #	_MOE
aa:rate .	QSPM
aa:rate is	POPQ
aa:reach us	OPPQ
aa:register .	QPPO
aa:regulation .	NOOS
aa:reken .	INOZ
aa:reken afgeschreven	SOPN
aa:renew .	NZOI
aa:renew it	NSOP
aa:renter insurance	OWPI
aa:reopen on	PPPQ
aa:replac .	PPPQ
aa:result :	MMOW
aa:retail #	OPPR
aa:return to	QNMT
aa:rge $	NXPI
aa:room chrg	OPPR
aa:rs #	QOPP
aa:rs .	WOPJ
aa:rt #	MOOU
aa:runn .	SOOO
aa:s $	QOOQ
aa:sal #	OPPQ
aa:salary infosy	OPPQ
aa:se terminant	WOPJ
aa:sector #	OPPQ
aa:see the	OKSR
aa:see you	ONPS
aa:sein .	UQNL
aa:seine gültigkeit	NaOG
aa:seite #	NOPR
aa:send you	NLOW
aa:sent to	OMSQ
aa:service code	NWPK
aa:service fee	OOPS
aa:sex :	ONPS
aa:sgd #	NOPS
aa:shall be	ROSM
aa:shall have	QOQN
aa:sho #	OOPR
aa:should be	NONT
aa:sig purch	NPPR
aa:sign .	NPOR
aa:single licens	FMN_
aa:six .	POPQ
aa:six month	MQSP
aa:slip .	SPQL
aa:small busines	LOPU
aa:so come	ONPS
aa:so does	SRPL
aa:so don't	UOPM
aa:so expect	OOPQ
aa:so please	SSNK
aa:so ring	ONPS
aa:so someone	NOTO
aa:so that	ROTK
aa:so the	KLPY
aa:so there's	NNPU
aa:so you	PMOT
aa:someone else	OOTN
aa:spouse :	POPQ
aa:standard monthly	OOPS
aa:standard rate	OQPP
aa:start at	NOOS
aa:start {x}	WNPL
aa:statement .	MNPU
aa:statt .	NNOU
aa:statu :	NSOO
aa:still unpaid	PPPQ
aa:stock last	OLPV
aa:storniert .	OOPS
aa:struck off	OPPQ
aa:subject to	KIO]
aa:suit me	XOPI
aa:sum :	ZOPG
aa:sum of	TOPM
aa:sun #	NOPT
aa:t #	NOPS
aa:take it	PNRQ
aa:take the	NQOQ
aa:taken .	KOPV
aa:tax #	KNOW
aa:te maken	XNNL
aa:tell us	MSOQ
aa:ten minut	POPQ
aa:terminant par	WOPJ
aa:thank .	MOPT
aa:thank and	ROOP
aa:thank you	FHNd
aa:that .	NSPO
aa:that day	RNPP
aa:that is	NROP
aa:that it	OQPP
aa:that the	OOSO
aa:that we	PNUM
aa:that you	OQPP
aa:the #	aMPC
aa:the $	ZNPH
aa:the account	TRQH
aa:the addres	OOPR
aa:the advance	TPPM
aa:the agreement	NQOR
aa:the amount	SRPL
aa:the app	NWOK
aa:the balance	RSOL
aa:the bank	POPQ
aa:the box	NOSO
aa:the broken	OOOT
aa:the car	PNOS
aa:the card	QXPG
aa:the club	LLSU
aa:the company	OPPQ
aa:the content	UPPK
aa:the cost	SNNQ
aa:the court	UOPL
aa:the day	SPON
aa:the desk	MYOK
aa:the door	LNOV
aa:the due	TOPM
aa:the effective	OOPR
aa:the end	QWOI
aa:the fee	RMPQ
aa:the first	XLOM
aa:the follow	NSNQ
aa:the gate	NRPP
aa:the hall	NOPS
aa:the holiday	ROPO
aa:the house	NNOT
aa:the landlord	RRPL
aa:the last	UPOL
aa:the latest	SMNQ
aa:the law	NNPT
aa:the letter	OOOS
aa:the library	ROOQ
aa:the list	QNNS
aa:the lock	PUOL
aa:the matter	[OOG
aa:the money	QMVM
aa:the new	MOPT
aa:the next	LSSN
aa:the old	MROR
aa:the original	OORP
aa:the other	SNOO
aa:the paper	PMNU
aa:the premium	OMPT
aa:the price	OPPR
aa:the register	MRPR
aa:the requirement	MOPT
aa:the rest	VOOL
aa:the same	PQPO
aa:the shop	QPOP
aa:the sim	OQPP
aa:the sum	UOPL
aa:the tenant	RNPP
aa:the third	POPQ
aa:the tin	RPOO
aa:the undersign	RPPO
aa:the water	ROPO
aa:the week	PRPO
aa:the whole	WOOK
aa:the {x}	OPPR
aa:the £	QPPO
aa:then .	RROM
aa:then it	PPSM
aa:then on	QSOM
aa:then the	KXON
aa:then you	RUOJ
aa:there is	QKRR
aa:there will	NQPQ
aa:there'll be	OQPP
aa:there's no	PQOP
aa:therm #	OPPQ
aa:this agreement	OOPR
aa:this time	PMOU
aa:three month	MMMZ
aa:three year	ORPO
aa:through {x}	MMOW
aa:throw in	NOOT
aa:ticket berlin	NOOT
aa:till #	OOPR
aa:till {x}	OQPP
aa:time .	TLRN
aa:time :	OOPR
aa:time for	PONR
aa:to #	GINa
aa:to :	POPQ
aa:to $	PRPN
aa:to a	TMNP
aa:to an	PUPK
aa:to answer	OKPV
aa:to avoid	WSTB
aa:to be	RMRO
aa:to claim	NONU
aa:to come	UPPJ
aa:to do	RNOQ
aa:to find	QQPN
aa:to follow	QNOR
aa:to go	OVOL
aa:to have	OSNP
aa:to keep	TZLE
aa:to offer	NOTO
aa:to our	SROL
aa:to pay	lCPA
aa:to return	ONOT
aa:to say	ONSP
aa:to send	SNPP
aa:to show	NOPT
aa:to small	OPPR
aa:to stay	ORQN
aa:to stop	SOOO
aa:to take	PPNR
aa:to the	XSPE
aa:to you	MIK_
aa:to your	OMOT
aa:to {x}	2?H~
aa:to £	OPPQ
aa:together with	RPPN
aa:top up	QROO
aa:tot kwh	OOPR
aa:total #	TJPS
aa:total ch	NXPI
aa:tourism #	OOPR
aa:transfer from	MPPT
aa:transfer to	LPPU
aa:turn up	OOPS
aa:twelve month	OMPU
aa:two year	MQOR
aa:u #	NOPT
aa:uhr #	NOPS
aa:uhr .	OOPR
aa:uhr im	PPPQ
aa:uhr statt	PPPQ
aa:um #	NNOT
aa:und {x}	TOPM
aa:under the	LQMV
aa:unles otherwise	NPPR
aa:unles we	NSPO
aa:unles you	JcOD
aa:unpaid .	NOPR
aa:uns eingegangen	NNOU
aa:unten genannte	TOON
aa:until then	NNPT
aa:until {x}	NKOX
aa:up .	PNOS
aa:up on	NNPT
aa:up to	NPOS
aa:upi #	MOPT
aa:upi swiggy	OPPQ
aa:upstair at	OOPR
aa:us .	PMMV
aa:us :	OOPS
aa:us in	QPPO
aa:us to	QROO
aa:use the	NOSP
aa:using the	SOTJ
aa:usual .	TOPM
aa:uur .	OPPQ
aa:uw reken	SMNR
aa:vaccine #	NNPT
aa:valid until	PNPS
aa:van uw	]NOF
aa:visa #	OPPR
aa:visa b	NOPS
aa:visa card	NPPS
aa:visit $	OPPQ
aa:von #	OPPR
aa:von dem	OOOS
aa:von ihrem	^NOE
aa:vor .	OOOT
aa:vorliegen .	QROO
aa:votre compte	QOPP
aa:want .	QOOQ
aa:want a	OPSN
aa:want to	PMSP
aa:was born	POPQ
aa:was £	OOPR
aa:washington #	OSPN
aa:wdl atm	OOPR
aa:we are	OTSJ
aa:we can	LTPP
aa:we can't	PRVH
aa:we have	KMRV
aa:we hope	MLNZ
aa:we need	SRPK
aa:we shall	VNOM
aa:we will	RLOR
aa:we won't	OORP
aa:we'll add	OOOS
aa:we'll give	MNOV
aa:we'll have	TOON
aa:we'll leave	TOQL
aa:we'll post	SQOM
aa:we'll send	NLOW
aa:we'll take	MVSI
aa:we'll throw	OPOR
aa:weather allow	NNOT
aa:weather permitt	KNMZ
aa:week .	OOOS
aa:well done	OOPR
aa:werden .	MMVP
aa:when the	UONO
aa:when we	RNSM
aa:when you	ROOP
aa:when your	OTPM
aa:which is	SPPN
aa:which mean	NOOS
aa:which the	VTNH
aa:which you	PRPO
aa:while stock	OLPV
aa:will be	ONUN
aa:will come	RMPQ
aa:will give	QSOL
aa:will go	SOPN
aa:will have	PRPN
aa:will move	ORPO
aa:will need	OWOK
aa:will no	O[PF
aa:will not	GORW
aa:will stop	OQOQ
aa:will then	OVPK
aa:will write	NNMW
aa:wire transfer	OOPR
aa:wish to	OQQO
aa:with a	PMRQ
aa:with dr	POPR
aa:with it	OUPL
aa:with no	OLPU
aa:with thank	NOOT
aa:with the	LORS
aa:with us	OKLZ
aa:with your	PSON
aa:withdrawal #	OPPR
aa:withdrawn .	OPPQ
aa:within the	OPPQ
aa:without a	NNOT
aa:won't be	KQOU
aa:won't go	NOPS
aa:work .	MOOU
aa:worth £	OOPR
aa:would be	UOOM
aa:would move	OPPP
aa:would suit	XONJ
aa:write to	NNMW
aa:wurde die	ONPS
aa:x #	OPPR
aa:x ray	NPPR
aa:xxx #	OOPR
aa:year .	MNOV
aa:year {x}	OOPR
aa:you !	NNPT
aa:you #	PPPQ
aa:you .	^IRG
aa:you $	MOPU
aa:you a	OKNW
aa:you and	PQPP
aa:you are	LTTL
aa:you asked	ONPS
aa:you can	NRPP
aa:you can't	OTPM
aa:you could	OPOS
aa:you do	MOOU
aa:you don't	NSOP
aa:you for	WLON
aa:you get	NNPT
aa:you had	POPQ
aa:you have	NMRS
aa:you live	RPOO
aa:you may	NSOP
aa:you must	PYOH
aa:you need	NOOT
aa:you on	OVOL
aa:you owe	POOR
aa:you paid	OMOU
aa:you pay	ULOP
aa:you renew	OPPP
aa:you should	PTPL
aa:you sign	OSPO
aa:you the	MLNX
aa:you to	UVOF
aa:you want	NPWL
aa:you were	NIPY
aa:you will	LaOE
aa:you would	MUOP
aa:you'd like	LSSM
aa:you'll be	KVUK
aa:you'll need	OTON
aa:your #	MSPQ
aa:your .	VLON
aa:your account	HOOZ
aa:your bank	HNOZ
aa:your bill	MRPQ
aa:your card	XIOO
aa:your current	ONPT
aa:your deposit	QMOS
aa:your first	NMLY
aa:your is	NMPU
aa:your licence	SSPK
aa:your money	OQPP
aa:your monthly	MNPU
aa:your name	LSNR
aa:your next	MJSV
aa:your old	MSNS
aa:your own	NROQ
aa:your phone	POPQ
aa:your plan	RNPQ
aa:your supply	QOPP
aa:your to	NSPO
aa:your £	SRPK
aa:zu #	POPQ
aa:zurück .	IL[P
aa:{x} #	PQOP
aa:{x} .	sAM@
aa:{x} :	OPPQ
aa:{x} ;	PPPQ
aa:{x} $	LPPT
aa:{x} and	POOR
aa:{x} as	PTPM
aa:{x} at	QPPO
aa:{x} atm	OPPQ
aa:{x} bleibt	PPPQ
aa:{x} both	OOPR
aa:{x} for	OOSO
aa:{x} is	OPPQ
aa:{x} page	OPPQ
aa:{x} standard	OPPQ
aa:{x} total	OOPR
aa:{x} und	SPPN
aa:{x} upi	OPPQ
aa:{x} you	OTPM
aa:{x} {x}	WOOJ
aa:{x} £	RPPN
aa:{x} ⏎	LOOU
aa:£ #	eEIM
aa:à #	KLOZ
aa:übergeben .	OMOT
aa:überwiesen .	LNOW
aa:€ #	eKNB
aa:€ .	UTPH
aa:₹ #	TOPL
aa:⏎ #	jSM6
aa:⏎ $	dNO>
aa:⏎ amount	WOOK
aa:⏎ net	EPP[
aa:⏎ no	LPOU
aa:⏎ paid	OONS
aa:⏎ pay	TOPM
aa:⏎ physiotherapy	ORPO
aa:⏎ result	MMOW
aa:⏎ statu	NSOO
aa:⏎ storage	QRPN
aa:⏎ total	PJPV
aa:⏎ {x}	QPPP
aa:⏎ £	VOPK
b0:!	LROS
b0:#	^.As
b0:.	TOJS
b0::	TMD[
b0:a	OMPT
b0:ab	OMNV
b0:about	EOM^
b0:accident	NLMY
b0:account	OLOV
b0:actual	NOPS
b0:added	JNOZ
b0:after	Uq?;
b0:again	RNNR
b0:agm	KMNZ
b0:al	SNPP
b0:am	[Y/]
b0:amount	ONOT
b0:and	G<Lq
b0:appointment	NOPR
b0:approv	JNOZ
b0:around	BHKl
b0:arriv	MNNW
b0:arrive	ONOT
b0:as	MaOH
b0:at	JIM_
b0:au	NLMY
b0:award	MINa
b0:b	MRPQ
b0:back	GIOa
b0:balance	FOOa
b0:bank	MLOX
b0:be	NPOR
b0:before	+TyH
b0:began	KLOZ
b0:begin	HEJi
b0:beginn	MKNZ
b0:being	PSON
b0:between	LKNZ
b0:beyond	M[OI
b0:bhd	OOPS
b0:bill	ROPP
b0:birth	MKOX
b0:birthday	QRPM
b0:bis	K^]:
b0:book	SOPN
b0:born	KJN]
b0:bought	MMPV
b0:busines	UOOM
b0:by	Z6~-
b0:camp	OPPQ
b0:card	JOOW
b0:ceas	NaNH
b0:change	NOOT
b0:charg	NNPT
b0:charge	ROPO
b0:check	NNOT
b0:clean	MOOU
b0:clear	JMMa
b0:clos	TMQM
b0:collection	]NOF
b0:come	NPOT
b0:coming	KNMZ
b0:commenc	LFNa
b0:confidential	MGN^
b0:contract	OXPI
b0:corporation	LJNa
b0:cover	RMOS
b0:credit	NNPT
b0:date	QJH]
b0:dated	MGKb
b0:day	KHHe
b0:days	VPPK
b0:deadline	_KTC
b0:debit	mJN:
b0:deduction	UNPM
b0:del	S?ZT
b0:delhi	OPPQ
b0:deliver	OOPR
b0:delivery	MMOV
b0:dem	LTKT
b0:den	KKNa
b0:deposit	KPPV
b0:der	VOOL
b0:died	OOPR
b0:dob	KIO]
b0:done	NKOX
b0:dtap	NOPS
b0:du	CFKl
b0:due	i:PM
b0:día	NTOO
b0:ee	OOPR
b0:effective	EAKo
b0:einschließlich	OQSM
b0:el	Q_@O
b0:end	LLM[
b0:ended	JHN_
b0:ending	LSLV
b0:ends	?hFT
b0:even	NNOU
b0:ex	NOPS
b0:exp	EmN@
b0:expect	aJOJ
b0:expir	BdJQ
b0:expire	SXOE
b0:expiry	JgNA
b0:fine	^MOE
b0:finish	KcND
b0:fitt	OMPT
b0:for	N5It
b0:fri	UMMP
b0:friday	RNKU
b0:from	%.;~
b0:given	LLNY
b0:gone	NPOS
b0:grant	NLOX
b0:hall	MOPT
b0:has	N[PG
b0:here	MOOT
b0:home	KNOW
b0:in	QNOQ
b0:includ	RTQJ
b0:instalment	YMOL
b0:invoice	PPPQ
b0:is	N?Lg
b0:issu	FELi
b0:issue	TINU
b0:it	ZLOK
b0:jan	NNPS
b0:join	POPR
b0:jusqu'au	TRa;
b0:l	NOPT
b0:laps	MiN<
b0:latest	dMOA
b0:le	JTD^
b0:leav	KOPV
b0:leave	POPQ
b0:lesson	SONP
b0:limit	NLOV
b0:m	LZNL
b0:made	NOPS
b0:mail	MKOY
b0:make	QQOO
b0:mar	LNOV
b0:meet	KMNZ
b0:met	L[RG
b0:midnight	SMMS
b0:mon	ONRP
b0:monday	VGOT
b0:month	NOPS
b0:name	MLNY
b0:night	QOPP
b0:notice	NGO]
b0:o	OPPQ
b0:of	7D?~
b0:off	UJNR
b0:on	Ya%c
b0:once	NWOL
b0:op	K[EU
b0:open	KJM]
b0:or	KMOX
b0:order	NOOS
b0:out	ITJY
b0:over	MPOT
b0:owe	MOPT
b0:paid	BMOb
b0:party	MOOU
b0:past	QWOI
b0:pay	RNPP
b0:payable	aILI
b0:payment	bKNF
b0:per	NOPS
b0:period	PHNZ
b0:plac	MNOU
b0:place	OOOS
b0:pm	JVPP
b0:postmark	TNPO
b0:prepar	OMOT
b0:print	LMNY
b0:rd	VNOL
b0:read	JRNV
b0:receipt	OOPR
b0:receiv	6HLw
b0:record	OOPR
b0:reg	OOPR
b0:register	IKM_
b0:registration	NOPT
b0:repayment	aOOC
b0:request	ONOT
b0:return	NOOS
b0:rev	OOPS
b0:review	OOOS
b0:rond	ROOP
b0:runs	SNOO
b0:sale	MNNW
b0:sat	OINZ
b0:saturday	TILW
b0:say	[NOH
b0:says	NYOI
b0:school	POOR
b0:seit	NMOV
b0:servic	NLOV
b0:service	NSMR
b0:show	RQON
b0:sign	OOOS
b0:since	A<Jz
b0:so	WOOK
b0:sonntag	OOOS
b0:spätesten	UNMP
b0:start	HDKi
b0:statement	MMOX
b0:sun	LNNW
b0:sunday	aJNL
b0:taken	MMOV
b0:term	SMNR
b0:terminat	K_OF
b0:test	NKNY
b0:than	WF]F
b0:that's	VRNJ
b0:the	YIJU
b0:this	IHKc
b0:through	<pIJ
b0:thru	H^LO
b0:thur	PNNT
b0:thursday	aIOL
b0:till	IdJH
b0:time	RKOT
b0:to	"~;O
b0:tot	JTMV
b0:transfer	UPPK
b0:travel	OUOL
b0:tue	NOPS
b0:tuesday	KLRW
b0:uiterlijk	^JSE
b0:und	QOPP
b0:until	7sSB
b0:up	LTNQ
b0:upto	WVOD
b0:us	OMOU
b0:valid	ONOT
b0:validity	NVOM
b0:van	KLOZ
b0:vervaldatum	OQPQ
b0:visa	NOPS
b0:visit	KMOZ
b0:vom	BAIt
b0:voor	PLaD
b0:vóór	TCl=
b0:was	OOOR
b0:wed	OOTN
b0:wednesday	XIMR
b0:when	KTOR
b0:work	OQOQ
b0:year	QWOI
b0:you	PINY
b0:your	SLOR
b0:zeitraum	OPPQ
b0:zum	IVWJ
b0:{x}	XqG0
b0:€	aNPB
b1:#	CaC^
b1:%	SMOQ
b1:.	IcNE
b1::	9VMc
b1:;	OOPR
b1:$	cNNA
b1:a	KLTU
b1:ab	ONOT
b1:abc	OOPR
b1:abzug	ZMOJ
b1:accept	OL[J
b1:acces	OYPH
b1:account	d@EW
b1:active	NWOL
b1:actual	OOPR
b1:ad	ONPS
b1:added	NOOT
b1:addres	OORP
b1:admission	PPPQ
b1:advance	UOOM
b1:after	OXPI
b1:again	[AQS
b1:agent	QOUK
b1:agm	TLOQ
b1:agreement	LMNY
b1:ahead	TNPM
b1:all	RMOQ
b1:allow	NLOW
b1:also	TSNL
b1:am	HWWJ
b1:amount	ZNMK
b1:and	RTKO
b1:annual	ONOU
b1:ante	XC]H
b1:anyth	MPOT
b1:app	PPSM
b1:appeal	KNNX
b1:appear	KOPW
b1:appli	LUPO
b1:application	JMRV
b1:apply	LML[
b1:appointment	NORR
b1:approv	ORPO
b1:aprè	L^OG
b1:are	SPON
b1:arrear	SNMR
b1:arriv	OLLZ
b1:arrive	LIN]
b1:as	<?Jz
b1:assessment	OMNV
b1:at	NFLa
b1:auction	MNOU
b1:australia	OPOS
b1:available	MLNX
b1:avant	[Gb<
b1:away	IQNX
b1:b	JaOK
b1:back	QJYL
b1:balance	MLNY
b1:bank	]GJR
b1:barn	QOPP
b1:be	ZLMM
b1:bedrag	]LKK
b1:been	IPPW
b1:before	UNON
b1:befristet	KVLR
b1:began	OLPV
b1:begin	HGNc
b1:beginnt	OLOU
b1:behandlung	OPPR
b1:bescheid	NNNU
b1:betaal	YNOI
b1:betaaldatum	SOPN
b1:betalen	UOOM
b1:betrag	WOOL
b1:bill	ONIY
b1:birth	KJOa
b1:bis	YFZF
b1:bitte	JIhD
b1:blood	ONPS
b1:board	LNRT
b1:boiler	NNNU
b1:book	FKIf
b1:born	NLOW
b1:both	ROOO
b1:bought	OOPS
b1:branch	ONRQ
b1:build	NMOV
b1:busines	RPON
b1:buy	LONW
b1:by	fILF
b1:c	NNPT
b1:caduca	K]MJ
b1:call	LPOU
b1:can	PORO
b1:canada	MaLJ
b1:cancell	NNOU
b1:car	OWPJ
b1:card	RHJa
b1:cargo	TNPN
b1:case	TRPK
b1:ceas	OUPL
b1:cease	NYPJ
b1:centre	NOTP
b1:certificate	LQNV
b1:chang	NNOU
b1:change	OOQR
b1:charg	VIOR
b1:charge	QNPQ
b1:check	QQMQ
b1:cheque	RNQO
b1:child	SNRM
b1:christma	KLOZ
b1:claim	LKUS
b1:class	OMNW
b1:clear	bKJI
b1:clerk	QOOQ
b1:client	UOPL
b1:clinic	OQPP
b1:clos	F[QN
b1:close	OY];
b1:club	RMOR
b1:clubhouse	ROOP
b1:coach	SPPN
b1:collect	TLOQ
b1:come	THKY
b1:coming	RNPQ
b1:commenc	NMPU
b1:commence	NLPU
b1:commission	NPOS
b1:company	OOPR
b1:complaint	NNMV
b1:complet	JWNQ
b1:compte	ULOO
b1:concert	PNPR
b1:conclud	MaPD
b1:constaté	NOPR
b1:contract	NPNT
b1:contribution	MNNW
b1:correct	ONOT
b1:council	NMOV
b1:counter	NNTO
b1:country	OUMO
b1:county	PPPQ
b1:coupon	LBOb
b1:course	OQPP
b1:court	MUNO
b1:cover	KTLU
b1:coverage	MSPP
b1:credit	ONNV
b1:cross	OPPR
b1:cuenta	[NOH
b1:current	OXOI
b1:cut	WNOM
b1:d	NVPL
b1:d'expiration	OTPM
b1:d'ici	YMSG
b1:dagteken	MMPV
b1:daily	OHOZ
b1:date	]DC[
b1:dated	PLNV
b1:datum	KJO[
b1:day	PSKQ
b1:days	MOOU
b1:dd	NNPT
b1:de	RHOX
b1:deadline	QMaF
b1:debit	XJOO
b1:decision	ONPS
b1:declaration	OMQS
b1:delinquent	hEOD
b1:deliver	LNNW
b1:delivery	JMOZ
b1:demand	VOOL
b1:department	OOSP
b1:deposit	KMN[
b1:der	MPPS
b1:description	LOPU
b1:desk	QOQP
b1:detail	JVWI
b1:di	ORPO
b1:die	NSOP
b1:dies	O^OC
b1:direct	UOOM
b1:disappear	NYPJ
b1:discharg	VMLQ
b1:discharge	POPQ
b1:do	VPOJ
b1:dob	MLOX
b1:document	NNPT
b1:done	JTTO
b1:door	ONPS
b1:down	HNM]
b1:draw	MMOW
b1:drop	QNVK
b1:du	PWOJ
b1:due	gJNA
b1:e	YMOJ
b1:early	NNPU
b1:edition	NOPT
b1:ee	OOPR
b1:effect	I]NL
b1:effective	SGOW
b1:el	SSOK
b1:electric	SOPO
b1:emisión	NNPT
b1:empiezan	OMOU
b1:employment	OMOU
b1:en	K[RH
b1:end	ApKE
b1:ended	KMNZ
b1:endet	MaNI
b1:ending	OSPN
b1:ends	AmMF
b1:energy	VMON
b1:engineer	OOPS
b1:enrol	MONU
b1:enter	OTON
b1:entre	OOOS
b1:entry	NVOM
b1:envelope	WPOJ
b1:er	OOPR
b1:erfolgt	KNOX
b1:erlischt	N]OF
b1:es	QOOQ
b1:estimat	NMOV
b1:et	NNXK
b1:euro	QOPQ
b1:even	NOSQ
b1:event	NORQ
b1:ever	ORPO
b1:exam	MNOV
b1:examination	ONSP
b1:exchang	OOPR
b1:exchange	OOOS
b1:exercis	ONPT
b1:exigible	UOPM
b1:exp	MaOE
b1:expect	[NOH
b1:expir	CnLC
b1:expiration	LnO8
b1:expire	JaOF
b1:expiry	IkN>
b1:extraction	OOPR
b1:f	RNOQ
b1:facture	OMPT
b1:fall	cIOF
b1:far	NZOI
b1:fee	ZLKO
b1:fees	[MLK
b1:filed	MMWP
b1:fill	MNPU
b1:fin	JaNG
b1:final	VVOE
b1:findet	NNOU
b1:finish	<tHG
b1:first	[EKU
b1:fitt	NLOW
b1:fixed	LPNV
b1:flat	NQOQ
b1:fly	ONOT
b1:follow	QNNS
b1:food	MOOT
b1:for	WQIO
b1:force	LXNO
b1:form	LKXQ
b1:fortnight	QNQP
b1:forward	NOPS
b1:free	QCM^
b1:from	OGNa
b1:full	TNNQ
b1:fund	RPIU
b1:fällig	YUND
b1:fälligkeit	RMOR
b1:gala	QPPP
b1:gate	OPOQ
b1:gave	OOPQ
b1:geldig	MVOM
b1:gift	QONR
b1:gilt	MQLU
b1:given	VNPL
b1:go	XHKU
b1:going	OSOO
b1:gone	JUOR
b1:good	BbHS
b1:goodbye	OUPM
b1:got	RNUL
b1:grace	^KOG
b1:grant	NQOR
b1:green	OSPO
b1:gst	OPPQ
b1:guarante	MaNI
b1:guarantee	OVPL
b1:gültig	JVIV
b1:h	NOPS
b1:had	MNSR
b1:half	YLNM
b1:hall	ONOS
b1:hand	SNPO
b1:happen	WOOK
b1:has	LDNa
b1:hasta	PTSI
b1:have	oLM8
b1:hear	NOSP
b1:heard	ONPS
b1:held	PJOV
b1:her	POQQ
b1:here	aNHJ
b1:him	RONQ
b1:hire	OOPS
b1:hold	NVNN
b1:holiday	ONOT
b1:home	NLOW
b1:honour	UPOK
b1:hour	MOOU
b1:house	NONU
b1:hrs	OTPM
b1:ihn	UNOO
b1:ihnen	KNOY
b1:in	[9RZ
b1:incident	OOPR
b1:increase	KPPV
b1:install	OOPR
b1:instalment	QMOS
b1:insurance	ILM^
b1:interest	MNOV
b1:into	OOPR
b1:inv	OPPR
b1:invoice	FKOa
b1:is	REUT
b1:issu	IHOa
b1:issue	IMOa
b1:ist	XKLQ
b1:it	TNKT
b1:january	MOOT
b1:join	JMMa
b1:journey	ORPO
b1:junta	NNOU
b1:just	RLOS
b1:k	OTPN
b1:kartenzahlung	OOPR
b1:keys	OWPJ
b1:kitchen	MNQT
b1:know	FPaH
b1:ksh	^OPD
b1:lady	TNPN
b1:laps	HcNG
b1:lapse	NVPM
b1:last	NFIc
b1:late	OMOU
b1:later	VJ]C
b1:latest	ROUJ
b1:le	VMON
b1:lease	LROT
b1:leav	MONV
b1:leave	LRLV
b1:left	MXOL
b1:leistungsdatum	ONPT
b1:lesson	RRPL
b1:letter	LKRW
b1:library	OPUM
b1:lieu	MLNY
b1:lift	MNOV
b1:list	MQLU
b1:live	ONPS
b1:loan	NJM[
b1:lock	MRZG
b1:lodg	NNUO
b1:lost	LTPP
b1:lyon	OMOU
b1:läuft	LaNF
b1:m	NQPR
b1:made	HHR^
b1:mail	HLO^
b1:make	QNOQ
b1:match	NPPR
b1:matur	NUPM
b1:maturity	LbOC
b1:mckinnon	LJNa
b1:me	TKOR
b1:mean	LPSQ
b1:meet	RMNS
b1:member	N[NI
b1:membership	OSON
b1:met	OOPR
b1:meter	KKRW
b1:midnight	MfLA
b1:minut	NOOS
b1:miss	OOPR
b1:money	aOHM
b1:month	HGNc
b1:more	MQRQ
b1:morn	TOON
b1:mortgage	LTOQ
b1:move	QTOM
b1:moved	KNST
b1:möglich	NRQO
b1:nacimiento	NNPT
b1:naissance	OOPS
b1:name	KPQU
b1:nd	OPPQ
b1:need	MWTH
b1:new	MPNU
b1:next	rJK8
b1:nicht	OSMQ
b1:night	MNOU
b1:no	MNNW
b1:noch	JSNU
b1:noon	QPZF
b1:not	PLNW
b1:noth	KNOW
b1:notic	NNOT
b1:notice	JUOR
b1:now	RNPP
b1:number	PPSM
b1:of	ZIEX
b1:off	MfP=
b1:offer	NIOZ
b1:office	OH^K
b1:officer	NQUL
b1:on	FBMl
b1:one	QLNU
b1:online	PJaD
b1:only	MWOM
b1:op	OMOU
b1:open	OJM[
b1:opt	OOPQ
b1:or	SLNS
b1:order	HOFb
b1:out	IeFL
b1:outstand	XOOJ
b1:over	FaMK
b1:pago	ONPS
b1:paid	kGFH
b1:paiement	ZNPH
b1:paper	NLNX
b1:parent	RMOR
b1:parish	PPPQ
b1:park	OOPQ
b1:part	QMMT
b1:party	OMOU
b1:patient	OPOQ
b1:pay	kDAO
b1:payable	aIJM
b1:paying	VONM
b1:payment	aCF[
b1:paynow	NPOT
b1:payroll	OOPQ
b1:pays	SOOO
b1:penalty	RONP
b1:pension	PMPS
b1:period	=EKs
b1:periodo	PPPQ
b1:permit	OVPK
b1:phone	MNOV
b1:plac	NOQR
b1:place	LNNX
b1:plan	RaQ<
b1:plann	PLQS
b1:play	NMOV
b1:please	PVPJ
b1:pm	QQa>
b1:point	NOSP
b1:policy	LJNa
b1:post	QILY
b1:postmark	TNOO
b1:pot	POPQ
b1:pour	YMOL
b1:premis	NUPM
b1:premium	NOPS
b1:prepar	NLOV
b1:prescription	OQOR
b1:present	OOPR
b1:pric	OOPR
b1:price	OPOR
b1:print	MJOZ
b1:prior	ONPT
b1:produc	OOPR
b1:property	TLOR
b1:protect	OYOI
b1:prélevé	[OPG
b1:prévu	LNPV
b1:public	OOPS
b1:publish	ONPS
b1:période	OOPR
b1:quarter	OLOV
b1:quarterly	LVOO
b1:r	HQMZ
b1:ran	OMOU
b1:rate	QYNI
b1:read	HIUZ
b1:ready	MKL]
b1:receipt	MNNV
b1:receiv	XKPM
b1:rechnung	QOPP
b1:rechnungsdatum	NNPT
b1:record	NNPT
b1:redeem	OTLR
b1:refund	MOPU
b1:register	KNWP
b1:registration	MROR
b1:releas	ONPS
b1:reminder	MNOV
b1:remit	ZOKL
b1:remitt	QOOP
b1:renew	NaIH
b1:renewal	H]NM
b1:rent	MOOU
b1:reopen	OOPS
b1:repair	NWPK
b1:replac	LXMN
b1:report	NOPT
b1:request	PORO
b1:requir	SbIB
b1:rest	QNMS
b1:restart	KOPW
b1:retail	OPPQ
b1:retir	OMPU
b1:return	KL[N
b1:review	IMTV
b1:ring	NOMV
b1:road	NROQ
b1:roof	OOOT
b1:room	MORR
b1:round	QOPQ
b1:run	NPPS
b1:runs	DYG]
b1:s	MOOT
b1:sail	QOPP
b1:salary	RMPQ
b1:saldo	OOPR
b1:sale	IGNb
b1:saving	MNPT
b1:say	SQOL
b1:scan	MMOW
b1:schedul	aKOG
b1:school	NNRR
b1:sdn	OOPS
b1:season	MROS
b1:second	^NNF
b1:secretary	POTM
b1:see	LONW
b1:seen	MLOW
b1:seit	NLNX
b1:send	PNOS
b1:sent	MNPV
b1:servic	NNSQ
b1:service	LKN[
b1:será	NROQ
b1:session	PIOY
b1:set	RNOR
b1:settl	[ONH
b1:settle	WONM
b1:settlement	WOPJ
b1:sgd	NPPR
b1:shift	OTPM
b1:ship	ONPS
b1:shop	JQNV
b1:shout	NOYK
b1:show	OOPR
b1:shut	LMRU
b1:side	NNOT
b1:sie	GLR[
b1:sign	KMVR
b1:slot	MNRS
b1:so	XLXE
b1:sold	KMM[
b1:somit	OZOH
b1:spent	LbOC
b1:spätesten	YSPE
b1:st	QNPQ
b1:staat	JOOY
b1:stand	MKNZ
b1:start	LCMd
b1:statement	MLQV
b1:statu	OOPR
b1:stay	N[NJ
b1:stop	InM;
b1:store	LORS
b1:street	NMOV
b1:supper	LOOV
b1:support	NOPS
b1:surgery	RNNR
b1:t	MONV
b1:take	TLOP
b1:taken	VQNK
b1:tard	XLMO
b1:tariff	OQPQ
b1:tax	OQNR
b1:term	FWMV
b1:termin	OOPS
b1:termina	RUOK
b1:terminat	K^OH
b1:terminate	M]PG
b1:termine	MVON
b1:test	MPOT
b1:that	PNRP
b1:the	QIKZ
b1:them	LRTN
b1:there	KPNV
b1:this	cLLE
b1:through	HZNO
b1:thursday	ONOT
b1:ticket	MTRN
b1:time	UMRL
b1:to	O?Ii
b1:took	OMNV
b1:total	LPPT
b1:tourism	NOPS
b1:town	NNOU
b1:train	OMOT
b1:transaction	QOPP
b1:transfer	MLNY
b1:transport	ONPS
b1:travel	NRPP
b1:treasurer	YOLL
b1:treatment	ORPO
b1:trial	OQPP
b1:trip	ONPS
b1:tuesday	POPQ
b1:two	QONR
b1:uiterlijk	YMUF
b1:uiterste	UOPL
b1:unit	MUMQ
b1:unpaid	aIOG
b1:until	SUNI
b1:up	FTPU
b1:updat	NSPP
b1:upi	MOPT
b1:us	a6XV
b1:usage	OOPQ
b1:usd	SPPN
b1:use	C_IU
b1:used	HbMI
b1:v	NNOU
b1:vaccination	MNPU
b1:valable	MXMN
b1:valid	>^Da
b1:validity	N[PG
b1:value	LNRS
b1:van	PROO
b1:vence	QaOA
b1:verliert	NaOG
b1:verloopt	NYNK
b1:vers	LNOV
b1:versammlung	OOPR
b1:versé	JNOY
b1:visa	OPOR
b1:visit	SNOP
b1:void	IdNE
b1:voraussichtlich	MOOT
b1:vorgeworfen	POPQ
b1:wage	TLOQ
b1:wait	TKSN
b1:wallet	QQOO
b1:want	YMPJ
b1:war	TNPM
b1:ward	KOPV
b1:warehouse	OOPS
b1:warranty	OVOL
b1:was	BLOc
b1:water	OLPU
b1:way	MOOU
b1:we	NOOT
b1:week	GGLf
b1:when	[MOH
b1:which	NMUP
b1:will	NPOS
b1:window	UKOQ
b1:winter	ONOS
b1:wir	VLNQ
b1:wird	ZNNJ
b1:with	PKVO
b1:withdrawal	WOPJ
b1:withdrawn	QSPM
b1:without	ZNPH
b1:wordt	YNOJ
b1:work	KWOO
b1:writ	LUVI
b1:written	RMOR
b1:wrote	NOPS
b1:wurde	MKOY
b1:y	ONPT
b1:year	HBIl
b1:yes	NONV
b1:you	Z9?m
b1:your	RRLP
b1:yourself	VOMN
b1:zahlbar	UJLU
b1:zahlung	YNNL
b1:zeit	PPPQ
b1:zeitraum	ONPS
b1:zone	OOPR
b1:{x}	%N<~
b1:£	~MO"
b1:échéance	K[NK
b1:€	cKNC
b2:#	BSYR
b2:%	KXOM
b2:.	JMOZ
b2::	<^PV
b2:;	QNOR
b2:$	KFMa
b2:a	KaMG
b2:ab	NSPO
b2:abc	O[PF
b2:above	OOPR
b2:accept	TNPN
b2:account	SMOQ
b2:added	NOOT
b2:addres	ONOS
b2:admission	NOMW
b2:after	QJOV
b2:again	OPRP
b2:agre	LQNV
b2:ahead	POPQ
b2:all	XMNM
b2:am	KQTO
b2:amount	UNNO
b2:an	MVSJ
b2:and	SaQ:
b2:annual	LLOY
b2:another	RPOO
b2:any	FLaN
b2:are	LRHZ
b2:arrival	OOPS
b2:arrive	POPR
b2:as	OXML
b2:asked	LNNX
b2:assessment	ONOT
b2:at	QUJP
b2:aura	OOOS
b2:auto	TPPL
b2:award	TVOG
b2:b	QQPO
b2:back	NNQR
b2:balance	RMOQ
b2:bank	ZKVF
b2:bar	KOPV
b2:be	AaE^
b2:becom	RNPP
b2:bedrag	LNNW
b2:been	NIL]
b2:before	VMON
b2:bei	XNOJ
b2:being	RRPM
b2:betrag	]MMI
b2:between	KHN^
b2:bill	IHNa
b2:birth	OOPR
b2:bitte	WLTI
b2:blood	POPQ
b2:boiler	PRPO
b2:bond	PSON
b2:book	MLRU
b2:booking	OOPR
b2:bought	NMPU
b2:brought	OPPR
b2:buchen	XOPJ
b2:by	NQHZ
b2:c	OVPK
b2:call	MLRU
b2:came	NLOX
b2:camp	ONPT
b2:can	NJVR
b2:car	OQPP
b2:card	RYOE
b2:carol	OOOS
b2:carri	NROP
b2:cash	POOR
b2:certificate	NWOL
b2:change	OORP
b2:charg	VLON
b2:charge	WOOK
b2:check	KWNQ
b2:christma	OOPS
b2:claim	MMQV
b2:clas	MWRJ
b2:clear	aOLI
b2:clinic	PMPS
b2:clos	LMNX
b2:close	UOOM
b2:club	OOOR
b2:code	LQOT
b2:collect	]LRE
b2:collection	NQOR
b2:columbu	LJNa
b2:come	GNL_
b2:commenc	NUPN
b2:committee	PPOQ
b2:concert	ONPT
b2:contract	LTOQ
b2:corn	OOOS
b2:could	QOOP
b2:council	NROQ
b2:counter	WOPJ
b2:course	LMOX
b2:court	OPSO
b2:cover	LaNF
b2:coverage	OPPR
b2:credit	NLOX
b2:current	FLO^
b2:cut	VLPO
b2:das	NOOT
b2:data	MOOU
b2:date	]NIM
b2:dated	MKNZ
b2:day	UNKR
b2:days	WSOF
b2:de	WSPF
b2:deal	NRPP
b2:debit	WKOP
b2:del	RMOQ
b2:delivery	KSNT
b2:den	WMNN
b2:depart	OOPR
b2:deposit	WOSG
b2:der	QMOS
b2:des	TOON
b2:description	NPPS
b2:desk	NQOQ
b2:die	RLLV
b2:direct	HHOa
b2:discharge	PLOU
b2:dit	UOOM
b2:do	SKRO
b2:document	OMPT
b2:door	KOPV
b2:dr	OOPR
b2:draw	ONOT
b2:drop	KPPV
b2:du	MPOT
b2:due	fFNE
b2:dues	SOPN
b2:e	LPQR
b2:early	NIO[
b2:easter	OOOS
b2:edition	OOPR
b2:ee	NOPS
b2:effective	JYON
b2:eight	OOPR
b2:electricity	MNRS
b2:en	PINZ
b2:enclos	NOPR
b2:end	O_ND
b2:endet	M_OF
b2:ending	TOPM
b2:endorsement	ONPT
b2:enter	ONOT
b2:es	JQRS
b2:est	NUNO
b2:eur	SOOO
b2:even	OMPT
b2:exchange	NOPS
b2:exercis	ONPT
b2:exhibit	NOPT
b2:expect	JMN[
b2:expir	NWPK
b2:expiration	MgP<
b2:expiry	MbPA
b2:eye	POPR
b2:f	NROQ
b2:facture	NMOU
b2:fall	VPNL
b2:farm	NNOU
b2:fdia	NOPS
b2:fecha	MNPV
b2:fee	UMOO
b2:fell	KOOW
b2:fetch	ROSM
b2:final	YLMM
b2:finish	MPKX
b2:fire	OPOR
b2:firm	SPPM
b2:first	TIMU
b2:fixed	PUOL
b2:flat	OSPO
b2:flight	NNPU
b2:for	WROH
b2:force	NXOK
b2:form	SOVH
b2:free	JZNN
b2:friday	PNPS
b2:from	SaN?
b2:front	ROPO
b2:full	QRSI
b2:fund	YPNI
b2:funeral	MMOV
b2:geldig	NPNT
b2:generat	PPPQ
b2:get	POJW
b2:gets	VOOL
b2:give	aLOI
b2:given	PPOQ
b2:go	OLNW
b2:goes	STML
b2:good	OWOK
b2:got	OOOS
b2:grant	RQPN
b2:h	POPQ
b2:had	ROMR
b2:half	RKNU
b2:hall	NNPU
b2:hand	MNSR
b2:has	SQNM
b2:hauptversammlung	OOOR
b2:have	BWST
b2:health	OQSN
b2:hear	ONOT
b2:held	SOPN
b2:her	QLOT
b2:het	TNNQ
b2:hire	OQPP
b2:his	UKNR
b2:hold	VDYL
b2:home	PPOQ
b2:hot	OQPP
b2:hour	OJPX
b2:house	UOPL
b2:i	ZMOJ
b2:i'm	MNOV
b2:if	_JSD
b2:ihnen	IMNa
b2:ihr	NMOV
b2:ihre	XLLQ
b2:in	KaRF
b2:instalment	RPPO
b2:insurance	KKNa
b2:interest	LNPW
b2:international	OOPS
b2:internet	QOOQ
b2:into	LMPW
b2:invoice	RIOV
b2:is	JhDI
b2:isn't	^QKF
b2:issu	OOPR
b2:issue	LMOX
b2:ist	OWVC
b2:it	]SJF
b2:it's	L_NG
b2:its	I[ON
b2:join	OOOR
b2:k	OOPR
b2:keep	UQOK
b2:know	MOVM
b2:kündigung	NTNP
b2:la	RMMT
b2:landlord	OMOU
b2:last	>gJQ
b2:late	MNOV
b2:lease	RTOK
b2:leav	PNOS
b2:leave	MXKO
b2:left	NLPW
b2:less	OOPR
b2:lesson	KOPV
b2:library	QPOO
b2:licence	NNOT
b2:lift	OPOR
b2:like	YONJ
b2:list	OGUU
b2:loan	ORPP
b2:local	OOPR
b2:look	ONUN
b2:m	NTOO
b2:machine	ONOT
b2:made	ONPT
b2:mail	NWTF
b2:make	RONQ
b2:me	^MPE
b2:meet	OOPR
b2:membership	NZOI
b2:menu	OJOX
b2:meter	LIOa
b2:minimum	QVPI
b2:miss	KNST
b2:money	[OMH
b2:month	OROP
b2:monthly	ZMPI
b2:mot	KXNO
b2:move	NMMW
b2:moved	MMPV
b2:mr	RJVN
b2:mrs	KMST
b2:muss	TOOO
b2:must	TJNT
b2:my	YJPM
b2:n	MNPU
b2:name	RTSG
b2:nd	LOPT
b2:need	RKSO
b2:net	RPPO
b2:neuer	OOPR
b2:new	RPLR
b2:next	XaKA
b2:night	OSPN
b2:no	MMUQ
b2:noch	M]LJ
b2:nominat	LOPU
b2:not	LRNT
b2:notice	JTKW
b2:now	]WL@
b2:number	SOOO
b2:nun	OPPQ
b2:nur	MRMU
b2:o	OMPT
b2:occupancy	NOPS
b2:of	ILIa
b2:off	QPQN
b2:offer	OKOW
b2:office	OKTR
b2:ohne	ZMOJ
b2:old	OPNS
b2:on	J9Kr
b2:one	TNLR
b2:only	MUNO
b2:open	JIN_
b2:openstaande	UNNO
b2:or	QUUE
b2:ord	OPPQ
b2:order	JOOY
b2:original	LOOV
b2:other	MNOV
b2:our	VKQN
b2:out	TQOM
b2:owe	UMNP
b2:own	MNTQ
b2:package	PTPL
b2:paga	XNOK
b2:page	LOSR
b2:paid	]UJE
b2:par	MOPT
b2:parent	NSOP
b2:parish	SOOO
b2:park	LPTP
b2:part	QNPQ
b2:parti	OOPR
b2:pass	MYOJ
b2:passport	LRRO
b2:pay	UHIZ
b2:payer	XNOJ
b2:payment	IHMb
b2:paynow	POPQ
b2:payroll	KOQU
b2:pension	ONOU
b2:per	SPOM
b2:period	MQNU
b2:periodo	ONPR
b2:permit	OOOS
b2:photo	NMNW
b2:piano	SNPO
b2:pick	NKWP
b2:place	ORPP
b2:plan	JPRS
b2:please	XQDS
b2:pls	TPON
b2:plus	YOLL
b2:pm	NOUN
b2:policy	KZMN
b2:poll	ONPS
b2:port	OOOS
b2:post	PNNT
b2:pre	OPPR
b2:premium	ORPO
b2:prend	K^NJ
b2:present	OXOK
b2:previou	NOPS
b2:pric	OIOY
b2:price	LJO[
b2:print	OOPR
b2:property	OOPR
b2:protect	OTPM
b2:purchas	OQPQ
b2:put	TOOM
b2:quarter	LOPU
b2:quote	OGO[
b2:r	XKMP
b2:ran	NKPX
b2:rate	WNOM
b2:reach	VJF[
b2:receipt	NORP
b2:receiv	MOPT
b2:rechnungsbetrag	NNOU
b2:record	OJPX
b2:refund	MONU
b2:registration	URPI
b2:reiseversicherung	NUOO
b2:remain	QXNJ
b2:ren	OWPJ
b2:renewal	NRLS
b2:rent	SMSM
b2:rental	PUOK
b2:report	ONNU
b2:request	NMXM
b2:residencia	NWOL
b2:resident	OQPQ
b2:return	LMSU
b2:ring	ONXJ
b2:road	OROP
b2:room	OOPR
b2:rota	MMOW
b2:round	QOOQ
b2:rs	QOPP
b2:run	JXRL
b2:runs	NbMC
b2:régler	[LNK
b2:s	IhO?
b2:sale	NHO[
b2:saving	TNPO
b2:saw	ONPS
b2:say	JOVR
b2:says	RROL
b2:school	NMMX
b2:se	KRMV
b2:season	LNNX
b2:second	RKOT
b2:see	JNNZ
b2:seen	RONQ
b2:send	VINS
b2:sent	NLQU
b2:sera	WJNR
b2:service	ISOT
b2:set	ONPS
b2:settle	YNNJ
b2:settlement	YPOH
b2:shall	J[OK
b2:shar	LOVO
b2:should	NLI^
b2:show	ONOT
b2:shut	OTON
b2:sie	TLVJ
b2:sign	HKP]
b2:so	SNNP
b2:sold	OMOT
b2:solde	NPPR
b2:sort	UONM
b2:spend	G[KS
b2:spring	OLPV
b2:st	SSOK
b2:stand	MROQ
b2:start	OQUK
b2:statement	IJO^
b2:stay	OKPW
b2:sticker	KXON
b2:still	bJOD
b2:stop	NaOG
b2:store	QUPK
b2:street	LNTS
b2:student	MLOX
b2:su	ULOP
b2:submitt	RPPO
b2:subscription	OVPK
b2:such	NMOV
b2:summary	OOPR
b2:summer	POPR
b2:sunday	QOOQ
b2:switch	MYPJ
b2:séjour	NSOP
b2:table	OOPR
b2:tagen	SOPN
b2:take	UHNT
b2:taken	PLOV
b2:tariff	OSOO
b2:tax	QNMS
b2:te	VNOM
b2:technician	OPPR
b2:tell	ELlC
b2:tenant	NROQ
b2:term	LISX
b2:test	KSMU
b2:text	ONMV
b2:th	POPQ
b2:than	SNTK
b2:that	HQZM
b2:the	Z?OX
b2:their	OMSQ
b2:they	NTPN
b2:this	ZIKS
b2:through	SNPN
b2:thursday	OOPS
b2:ticket	ONPS
b2:till	TTPI
b2:time	VMON
b2:title	ONPS
b2:to	W@OZ
b2:top	PSPN
b2:tot	L[RG
b2:total	JNPY
b2:transaction	OMOU
b2:transfer	OQOQ
b2:travel	NOOU
b2:trip	OOPS
b2:try	ROPO
b2:turn	NOMV
b2:two	MTPN
b2:tx	NOPR
b2:u	ULNQ
b2:uiterste	SOPN
b2:und	ONPT
b2:under	NROQ
b2:unit	MORR
b2:uns	NZMK
b2:until	MPOT
b2:up	RNLT
b2:us	MPRR
b2:use	K^MJ
b2:used	MRPQ
b2:uw	JGVY
b2:valid	L^OG
b2:validity	NXPJ
b2:valuation	NMTP
b2:van	OSPN
b2:visit	OOPR
b2:vom	MTOQ
b2:votre	QHMY
b2:vous	TLYG
b2:want	WNQK
b2:was	E<Ks
b2:water	OPPQ
b2:we	QOLT
b2:we'll	TOOO
b2:week	OQOQ
b2:went	LLPX
b2:were	NJOY
b2:when	RPPO
b2:which	RHXN
b2:who	KMPX
b2:will	RaKD
b2:wind	NWPL
b2:window	QMOR
b2:winter	ONPS
b2:wir	PNNS
b2:wird	HLN]
b2:with	NICf
b2:withdrawal	RPPN
b2:within	QPPO
b2:without	ZJSI
b2:won't	NPPR
b2:work	KPOV
b2:would	RNOQ
b2:written	NRPP
b2:x	MOPS
b2:year	JVOR
b2:yearly	ONPS
b2:you	aKMM
b2:you're	JOUR
b2:you've	NRUK
b2:your	_"Rp
b2:ziehen	SOON
b2:zone	OOPR
b2:{x}	oDQ;
b2:£	JGMb
b2:à	KULU
b2:été	KKO[
b2:थ	OOPS
b2:€	MELb
b:!	YPQF
b:#	~O"b
b:%	WXKG
b:.	Wa@H
b::	gLJD
b:;	lCHI
b:?	MPPS
b:$	~">c
b:a	NDlB
b:aa	MPPS
b:ab	KLLa
b:abc	NZPH
b:abende	ONPS
b:able	PUNM
b:ablesung	ONPT
b:abonnement	RSOL
b:about	@LRb
b:above	RYLI
b:abrechnungszeitraum	OLOV
b:abroad	RLRP
b:abschlag	QOPP
b:abzug	ZMNK
b:accept	UNYD
b:acces	NfO=
b:accident	NLMZ
b:accommodation	NQPQ
b:accord	ORPO
b:account	t(?e
b:accreditation	OPPQ
b:accru	QOPQ
b:acct	ROPO
b:ach	JOPX
b:acorn	OOOR
b:acquitter	VOOL
b:actie	NKNZ
b:action	ULPO
b:active	NYOK
b:activity	MLOX
b:actual	MNOV
b:ad	ONPS
b:add	SNQN
b:added	BHMj
b:additional	RMOR
b:addres	KNRU
b:adeyemi	SMPP
b:admission	OKLY
b:admit	NYOJ
b:admitt	RNOR
b:adult	ORPO
b:advance	^KOH
b:ae	NOPS
b:after	Qs;A
b:again	a;O[
b:against	ROPO
b:age	LLOY
b:agent	ONRR
b:agm	OILa
b:ago	QTOL
b:agre	WPKN
b:agreement	>dHW
b:ahead	WKRL
b:aid	FWSO
b:aids	NQOQ
b:airline	KONW
b:airport	OOOS
b:akela	PORO
b:al	ZJNO
b:alarm	MOSQ
b:all	]OJJ
b:alle	ONOT
b:allen	VNON
b:allotment	RVOH
b:allow	SMNR
b:allowance	LMPW
b:almacén	OOPR
b:along	PNLV
b:also	SPXE
b:alter	NOPS
b:am	U^<R
b:amend	OOPR
b:amende	[OPF
b:amendment	OOPR
b:amount	hCGO
b:ams	OOPR
b:an	KUTL
b:and	MQy)
b:andrea	[OPF
b:anke	PSPN
b:anneli	MMPV
b:annika	OPPR
b:announc	OMPT
b:annual	RNLU
b:annuity	MPPT
b:another	PYQF
b:answer	JJKa
b:ante	WCbE
b:antiviru	MYPJ
b:anträge	NNYK
b:any	K8hT
b:anyone	MMXM
b:anyth	QPOO
b:app	POWK
b:appeal	IIdJ
b:appear	LNOW
b:appli	MRNS
b:applicable	PNPR
b:applicant	KOOW
b:application	IGS]
b:apply	LIRY
b:appointment	IOQV
b:approv	KNNZ
b:approval	OTOM
b:apr	RNPP
b:aprè	L^OG
b:apt	NOPS
b:arbeiten	OMPU
b:are	dWH>
b:area	ONPR
b:around	DFJl
b:arrangement	YQMH
b:arrear	QLLW
b:arriv	MFIc
b:arrival	NLOW
b:arrive	KUIW
b:as	Kg@O
b:aside	MPPS
b:ask	]Ig3
b:asked	MMH_
b:asking	LONX
b:asks	QQON
b:assessment	LGUW
b:assessor	POPR
b:asset	OOOS
b:assignment	ORPO
b:association	QQPN
b:at	ODdI
b:atm	OOPR
b:attach	PPRN
b:attend	LMTS
b:attorney	OTPM
b:au	YOIO
b:auction	LNOW
b:aud	LPOU
b:auditor's	SLPR
b:auf	KLQX
b:aufenthaltserlaubni	OZNJ
b:aug	OOPR
b:aunt	SOPN
b:aura	OOOS
b:ausgleich	VONM
b:australia	OPOS
b:auszahlung	HMOa
b:author	OOPR
b:authoris	LVPN
b:authority	OTQL
b:auto	VSNH
b:automatic	SLOR
b:automatically	SMOQ
b:autopay	WOPK
b:autumn	OPOR
b:available	NLNW
b:avant	aGb<
b:ave	OUPL
b:avec	MXOL
b:avenue	PPPQ
b:avez	QLSP
b:avoid	YOLL
b:award	NOMV
b:away	ITNT
b:b	FmM@
b:baby	LJNa
b:bachelor	ONPR
b:back	(=~Y
b:badge	IaNI
b:bag	OSSK
b:bakery's	MNPU
b:balanc	TNPN
b:balance	_MFN
b:ballot	LMWO
b:bank	c3RY
b:bank's	OTPM
b:bar	RNOQ
b:barcode	OOOS
b:barn	OOPR
b:barrier	OTPM
b:bay	MOTQ
b:be	hP?H
b:beach	OQPP
b:bear	UOPL
b:because	RVOI
b:becom	TPOM
b:bedrag	bIIL
b:bedroom	OOPR
b:bee	QOPQ
b:been	NMKY
b:bees	POUL
b:before	a@n2
b:befristet	KVLR
b:began	JEOb
b:begin	CBHr
b:beginn	OLNW
b:beginner	NMOV
b:beginnt	OLOU
b:behandlung	NNPU
b:behind	MURL
b:bei	aNJG
b:being	SRLN
b:beitrag	SMOQ
b:beitragsrechnung	ONNU
b:below	RNQN
b:benefit	IUNT
b:bereit	NMOV
b:berth	YRMH
b:bescheid	MKUS
b:beschreibung	MLOX
b:best	KNNY
b:bestellen	LNOW
b:bestätigen	MQSN
b:betaal	YNOI
b:betaaldatum	aNOG
b:betaalt	ZMNK
b:betal	MMOW
b:betalen	SNOP
b:betrag	dFIL
b:between	FCNi
b:beyond	L]NI
b:bezwaar	NMaI
b:bhd	OOPS
b:bicycle	MNSQ
b:bien	RLOS
b:bike	LYRI
b:bill	j)@n
b:bin	NSOP
b:binnen	WNNM
b:bins	LOPU
b:bird	LHO]
b:birth	EBMl
b:birthday	MNOU
b:bis	UZf+
b:biscuit	PQPO
b:biscuit's	OQPQ
b:bit	SVOH
b:bitte	e:y(
b:bitten	YMSG
b:black	NOPS
b:blind	ONPS
b:blindnes	POPQ
b:block	KURN
b:blood	JHRa
b:blue	KSQQ
b:board	EIZX
b:boat	PQPP
b:boete	NOOS
b:boiler	LNNX
b:bond	LTMS
b:bonspiel	ROOO
b:bonu	LPTP
b:book	K@Il
b:booking	OOSP
b:bookkeeper	XOPI
b:borehole	QROM
b:born	HDLg
b:borrow	SRPJ
b:both	[NQF
b:bought	OKNY
b:bowl	RNOP
b:box	CXOU
b:boxe	NOPT
b:boy	QOPP
b:branch	KJVT
b:brandt	QOPQ
b:break	OMRR
b:breakdown	OWPJ
b:bremen	MOPT
b:bridge	MQOT
b:bring	dFJL
b:broadband	OPOS
b:brought	NNPT
b:buchbar	NOPS
b:buchen	]NOF
b:budget	OOPR
b:build	PRNP
b:builder	NLL[
b:built	NNOT
b:bulb	QOPP
b:burial	OTPM
b:burst	OOPR
b:bus	JONX
b:buse	OOPR
b:busines	QONR
b:but	[RKI
b:buy	HILd
b:buyer	SJPS
b:by	z"~"
b:c	UUPF
b:ca	QRPM
b:cad	JMOY
b:caduca	K]MJ
b:café	QPPP
b:cake	QKOU
b:call	PUQJ
b:calle	OTPM
b:came	KGNa
b:camp	NKOX
b:can	T:bP
b:can't	@dRJ
b:canada	MZLN
b:cancel	JL]M
b:cancell	DQOa
b:candidat	PPQO
b:candlelight	OPOS
b:cannot	QVOJ
b:cantine	QNOR
b:capp	OPOR
b:car	EZRP
b:caravan	TNPN
b:card	SeBF
b:carer's	RPPO
b:cargará	VMON
b:cargo	YMPJ
b:carol	NOOU
b:carpet	MNRR
b:carri	KSRP
b:carry	LUOP
b:carte	FaQH
b:case	OKOW
b:cash	fHII
b:cashback	LNPV
b:cashier	RLPR
b:cat	POPQ
b:catch	NOPS
b:ce	STOJ
b:ceas	LkM<
b:cease	LkO:
b:cello	PQPP
b:cemetery	ONOT
b:cent	MOPT
b:centre	MGVV
b:ceo	ONPS
b:certain	MSOP
b:certifi	QRPM
b:certificate	6~K:
b:certify	NPOS
b:cette	YLNM
b:chair	POPR
b:chairman	POPQ
b:chang	GGaV
b:change	CDiP
b:charg	g8KV
b:charge	x@K=
b:charity	NLOW
b:check	>OHk
b:chemistry	OPPR
b:chequ	YNOI
b:cheque	jDGJ
b:ches	NOOS
b:chez	MMOV
b:child	WKOO
b:child's	NQQQ
b:childcare	OTON
b:children	NPOR
b:chimney	OPOR
b:chk	OOPQ
b:choic	ML]J
b:choir	NSOP
b:choose	IQ[K
b:chrg	NOPT
b:christma	NINa
b:church	PPOQ
b:cita	NOPS
b:citizen	SLRO
b:city	LKOZ
b:civil	OOPR
b:claim	CAa[
b:claimant	MOOT
b:clas	JVOQ
b:class	TLMS
b:clause	PPPQ
b:clean	KNNY
b:clear	~@E>
b:clearance	LOOW
b:clerk	ONNT
b:client	YNOJ
b:climb	OQPP
b:clinic	LMOX
b:clock	KOSS
b:clos	WKMQ
b:close	U]a/
b:cloud	MXPK
b:club	PQOO
b:clubhouse	QMOS
b:co	SOOO
b:coach	QMOS
b:code	AOR^
b:colin	QNNS
b:collect	i<a;
b:collection	[KNL
b:college	STOJ
b:columbu	LJNa
b:com	SQOL
b:come	Tc>J
b:coming	LJL^
b:commenc	EMNa
b:commence	MOPT
b:commencement	NNPT
b:comment	MGbJ
b:commission	HGNc
b:commissioner	OMVN
b:committee	NMRS
b:communication	PPPQ
b:community	PPPQ
b:company	EFKj
b:compensation	KOPV
b:competition	NOPS
b:complaint	MMMY
b:complet	HUNU
b:complete	LN^H
b:completion	SLOR
b:compte	VKOP
b:compteur	MLOX
b:comunidad	UNOO
b:con	PTNN
b:concert	IJN_
b:conclud	KlO:
b:concrete	PPPQ
b:condition	NVMN
b:conferr	ONPT
b:confidential	LGN_
b:confidentiality	MLOX
b:confirm	EIXZ
b:confirmation	PNOS
b:connection	MOOU
b:consent	MRQO
b:constaté	QOPQ
b:consular	UOSI
b:consultation	NLOV
b:consumer	MOSQ
b:contact	NQTM
b:content	LQOT
b:continue	QWNK
b:contr	OOPR
b:contract	@lMG
b:contractor	MLL[
b:contractor's	OSPN
b:contrat	PZOG
b:contrato	M]OG
b:contravention	OOPQ
b:contribution	]DKT
b:cook	ONWK
b:copi	OMZJ
b:copper	SSPJ
b:copy	NOUN
b:corn	NOOT
b:corner	OPOR
b:corolla	MOOT
b:corporate	MMOW
b:corporation	LJM]
b:correct	RNOQ
b:correction	NLYM
b:cost	^EUH
b:cotisation	OOPS
b:cottag	PPPQ
b:cottage	PNPS
b:cough	SRPK
b:could	gECR
b:council	BMGj
b:count	SHNW
b:counter	XLWE
b:country	NWMN
b:county	ONOT
b:coupon	K=Ni
b:cours	OPPR
b:course	FJSa
b:court	HSTQ
b:cover	B{C@
b:coverage	HnQ9
b:cr	NPPS
b:craft	RPPN
b:crane	OOPR
b:creat	LNMX
b:credit	5HH{
b:cros	ORPO
b:cross	NOPS
b:crown	MPPS
b:cruise	RMPQ
b:cs	LLPY
b:cuenta	^MNG
b:cuota	VMON
b:current	CfMJ
b:custom	NOPS
b:customer	MUOO
b:cut	f?QI
b:cutt	OPPR
b:cycle	MMOW
b:d	IZON
b:d'expiration	MYOK
b:d'ici	YMSG
b:dagteken	MMPV
b:daily	OHOZ
b:damage	LNUR
b:damit	NNQS
b:dan	NNaI
b:dance	MMMY
b:dann	NNUP
b:das	JMFc
b:dass	PPNQ
b:data	KPOV
b:date	TM/q
b:dated	J;Ev
b:datum	JJO]
b:daughter	OLOW
b:daughter's	RLPR
b:day	OLXM
b:days	bVL<
b:dc	UPPK
b:dd	RMOR
b:de	ec?8
b:dead	ORPO
b:deadline	eG^6
b:deal	GZMQ
b:dear	HQNY
b:debe	ZOOH
b:debit	~:L&
b:debt	QOOQ
b:dec	OMPT
b:deceas	NNPU
b:december	SOPO
b:decide	MNKZ
b:decision	KLMa
b:declan	RPNQ
b:declaration	LQVL
b:deduct	bNP@
b:deductible	ONPT
b:deduction	_KMI
b:deed	IMO[
b:defence	LMQU
b:defendant	IOM[
b:degree	NKST
b:dein	OOOS
b:del	SBZQ
b:delhi	OOPR
b:delinquent	oBNA
b:deliver	HLLa
b:deliveri	NNOU
b:delivery	DLKe
b:dem	JQK[
b:demand	ZLOK
b:den	e>VG
b:denpasar	OOPR
b:dental	NMOV
b:dentist	OQPP
b:dep	LPPU
b:depart	MNPU
b:department	MLRT
b:departure	ONPS
b:deposit	Y?Ha
b:depot	NOTO
b:der	hADR
b:des	QQSK
b:description	FMO]
b:desk	VPPJ
b:detail	IQ[K
b:deux	SRPL
b:development	MQOS
b:devez	UOPL
b:devic	NROP
b:devolución	JNOX
b:dex	NNPT
b:di	NXPJ
b:did	KLO[
b:didn't	OOMU
b:die	SSDV
b:died	OOPR
b:dies	NbQ?
b:diese	OTQM
b:diesen	NMWM
b:diesmal	UOPL
b:difference	QOOR
b:digital	NOOS
b:dinner	KMNY
b:direct	IANg
b:directly	NOPS
b:director	OMQS
b:disappear	M]PF
b:disbursement	OOPR
b:discharg	VLLR
b:discharge	OKRU
b:disclosure	MKOY
b:disconnection	TPOM
b:discount	WONL
b:dishwasher	MNNV
b:display	OQPP
b:disposez	TNTK
b:disregard	IONZ
b:district	LNNY
b:dit	RMNT
b:dividend	IMO[
b:do	aJYB
b:dob	HDNg
b:doc	OOPR
b:document	HKTY
b:doe	OOPR
b:does	OOPR
b:doesn't	VOQK
b:dog	ORPO
b:doit	PSON
b:dollar	TINU
b:domain	LYOL
b:don't	FMTY
b:donation	NKPW
b:done	EQPZ
b:door	IKN^
b:dos	YOPH
b:dose	MOPU
b:double	MGUW
b:down	KPMX
b:dr	JHNa
b:draft	QOQO
b:draw	MKQW
b:drawn	TOPN
b:drei	ONPS
b:drink	MPNU
b:driv	MQQQ
b:drive	KVOP
b:driver	NOUN
b:driver's	POPP
b:drop	TIYK
b:dropp	PQOO
b:drove	TOPL
b:dt	TOPM
b:dtap	NOPS
b:du	>RKf
b:due	~<N(
b:dues	YLMN
b:duty	YLLO
b:dwarka	OPPQ
b:délivré	ORPO
b:día	MXOM
b:dû	ROPO
b:e	N]NH
b:each	]HOL
b:earlier	KRUN
b:early	ECNj
b:earn	JNOY
b:east	SNPO
b:easter	KPTP
b:eat	MJOZ
b:edition	LMOX
b:ee	LNOW
b:eee	NOPS
b:effect	JaLN
b:effective	@GIo
b:effectué	KMOX
b:eft	NNOU
b:eight	NMOV
b:ein	MVPM
b:einddatum	OgO;
b:eine	VSNH
b:einschließlich	OQSM
b:einspruch	NLaJ
b:el	U_CI
b:election	MNOV
b:electoral	OPQP
b:electric	QMOR
b:electrical	MSOQ
b:electricity	JUQO
b:elle	PQOP
b:elternabend	NOPT
b:email	ORPO
b:embassy	QOOQ
b:emergency	MOOT
b:emi	RNPP
b:emil	ORPO
b:emisión	LLOY
b:empiezan	OMOU
b:employ	QNNS
b:employee	OOPS
b:employer	BKKh
b:employment	MNOW
b:empti	ROPO
b:empty	RNMR
b:en	PM^E
b:enclos	IN[N
b:end	E~E5
b:ended	IEKg
b:endet	JnL<
b:ending	HcKK
b:endorsement	ONPT
b:ends	3~A>
b:energy	TMNQ
b:engineer	LLMa
b:enjoy	JVLS
b:enrol	MONV
b:enrolment	RORM
b:enter	JMQY
b:entitl	NRPQ
b:entre	LMST
b:entri	UQOK
b:entry	TXQD
b:envelop	SOPN
b:envelope	ZONI
b:equal	VPPK
b:er	QRON
b:erfolgt	KNOX
b:erhalten	JLN[
b:erlischt	N]OF
b:es	IWPP
b:est	JOQW
b:establish	ONPS
b:estate	KNNY
b:estimat	JLUV
b:estimate	ODO^
b:et	JMWR
b:eu	OOPR
b:eur	aLNJ
b:euro	ZJNN
b:even	MKUS
b:event	MQRP
b:ever	ORPO
b:every	WILT
b:everybody	QONS
b:everyone	ONOT
b:everyth	MIK_
b:ex	ILNa
b:exam	NKQV
b:examination	PKVO
b:example	MTOP
b:exces	UMON
b:exchang	MLOX
b:exchange	KLMa
b:execut	NMNW
b:execution	OOPR
b:executor	ONNV
b:exemption	NXQH
b:exercis	LJO[
b:exhibit	MLOX
b:exhibition	MEOa
b:exigible	UOPM
b:exit	NOSP
b:exp	A{M7
b:expect	P@?q
b:expens	NPPS
b:expir	3~D>
b:expiration	F~N%
b:expire	LnN8
b:expiry	:~K"
b:export	NOPS
b:extend	P[NG
b:extension	QNPQ
b:extinguisher	OTPM
b:extra	GPSV
b:extraction	OOPR
b:eye	OMPU
b:f	MVNO
b:facturación	NMPU
b:facture	MFMa
b:factuur	OOPS
b:factuurdatum	MNPV
b:fail	MLOW
b:fair	PMOS
b:faire	WNOK
b:fait	MKNZ
b:fall	kQL8
b:family	MROS
b:fancy	RNQO
b:far	MYOK
b:fare	NSNQ
b:farm	MNPU
b:farmer	RNPP
b:faro	POPQ
b:fast	LNSS
b:father	OPPQ
b:favour	QRNO
b:favourite	ONPS
b:fax	MPMV
b:fdia	NOPS
b:february	SROL
b:fecha	XFMU
b:fed	NOPS
b:federal	PNPR
b:fee	~6?C
b:fees	qIH=
b:fell	IQOW
b:female	POPQ
b:femi	OMOU
b:fence	LML[
b:ferry	PMOT
b:festival	PMPS
b:fetch	MPUM
b:fete	NRPP
b:fever	OPPP
b:few	OQPQ
b:fibre	RMOR
b:field	OUOM
b:fifty	OSPN
b:figur	NOQQ
b:figure	XOOJ
b:file	GN^M
b:filed	KNVQ
b:filing	QN[F
b:fill	IMZP
b:film	MOOU
b:filme	ONPS
b:fin	KhM@
b:final	oLP6
b:finance	NMPV
b:financial	MNQS
b:finanzreport	NOPS
b:find	ISMV
b:findet	NNOU
b:fine	rEL=
b:finish	7~<E
b:fire	MUNP
b:firearm	OOPR
b:firm	PNOS
b:first	m4A]
b:fiscal	ONPS
b:fish	NWRI
b:fit	NUPN
b:fitnes	OPPQ
b:fitt	OHN[
b:fitter	QMOS
b:five	PNPQ
b:fix	TZND
b:fixed	GnJA
b:flat	G[ON
b:flight	IGOa
b:flood	NPPS
b:floodlight	TOPM
b:floor	MLOX
b:flower	MNWN
b:flu	OLPU
b:fly	JQMX
b:flyer	NNNV
b:flying	OMOU
b:follow	VHNS
b:food	IOQX
b:for	:bOU
b:force	JaLI
b:forecast	MOPT
b:foreign	ORPO
b:forget	LQNU
b:form	>DvH
b:fortnight	UNQL
b:forward	MNQT
b:found	XLNN
b:four	MRPP
b:fr	OOWK
b:frai	SMUK
b:fram	NPPR
b:frau	ONPS
b:free	:VCm
b:fresh	OSOP
b:fri	ULMR
b:friday	RMHX
b:friend	MUNP
b:frist	TRNL
b:from	d;3n
b:front	SOOO
b:fuel	IONY
b:full	jVH7
b:fully	OQPQ
b:fund	aOFK
b:funeral	KLNZ
b:further	NMQT
b:fällig	aTN=
b:fälligkeit	RMOR
b:fälligkeiten	TOON
b:für	TOOO
b:g	MXMN
b:ga	OOUM
b:gala	POOR
b:game	NOPS
b:garage	ORLS
b:garantie	MdNA
b:garden	KGNa
b:gas	IKP]
b:gate	LULR
b:gave	KXMQ
b:gaz	OOPR
b:gb	LaPC
b:geben	NSTK
b:geboren	ONOT
b:gegen	NMWM
b:geld	PMNU
b:geldig	JZMO
b:gender	OOPR
b:general	OOPR
b:generat	ONPS
b:get	aHFQ
b:gets	aONG
b:gett	LNRT
b:gibt	MMRS
b:gift	MJMa
b:gilt	KXJT
b:girl	POPQ
b:giro	POPQ
b:give	STVC
b:given	XMLO
b:giving	NROP
b:go	VHMV
b:goes	PLI[
b:going	MQNT
b:gold	OUPL
b:gone	E^NO
b:good	?nJI
b:goodbye	NUPN
b:got	HNVT
b:grace	gHNB
b:grandma	RNOQ
b:grant	CdJO
b:grateful	VONM
b:gravel	UNPN
b:graz	QPPP
b:great	OOPR
b:green	MUOO
b:gros	NOPS
b:ground	YHOP
b:group	NNNV
b:grove	OOPR
b:gst	NOPT
b:guarante	LaNE
b:guarantee	IrN6
b:guest	NNPT
b:guilt	TOPN
b:guitar	ONPT
b:guthaben	EMOa
b:gutschrift	KOPW
b:guy	QOPP
b:gym	RTOJ
b:gültig	HbGO
b:h	NOOT
b:haben	LQNT
b:had	CDLl
b:haggi	OPPR
b:half	~8DC
b:hall	HRNX
b:halv	RPPN
b:hamburg	OOPR
b:hamper	POPQ
b:hand	RAUX
b:happen	XOOK
b:harbour	OONT
b:harbourmaster	RPOP
b:harold	OOOR
b:harrogate	QPPO
b:harvest	LNNX
b:has	WO1i
b:hasn't	ZONI
b:hasta	O[RC
b:hat	PRQM
b:hauptuntersuchung	L]OG
b:hauptversammlung	OOOR
b:have	UaR>
b:haven't	JXOO
b:having	ROPP
b:he	UKNR
b:he'll	OQPQ
b:he's	QPOP
b:head	NMNW
b:health	JO]J
b:hear	FHZX
b:heard	OMPT
b:heat	SONQ
b:heater	RMPQ
b:hedge	MHRY
b:held	NDMa
b:hello	MROS
b:help	TNOO
b:her	PDP]
b:here	aKIP
b:hereby	MTOQ
b:heritage	LTNR
b:herrn	OTPM
b:het	_HNK
b:hexavalent	OPPR
b:hey	MSSM
b:hi	LSMT
b:hiermit	SMOQ
b:high	MOOU
b:him	ONPS
b:hire	RWNI
b:his	OPQO
b:history	LOOV
b:hiya	LPLY
b:ho	PSPM
b:hold	NaV;
b:holder	VRKM
b:holiday	aCLT
b:home	CPN_
b:honour	SSOL
b:hope	ONNV
b:hospice	QMPR
b:hospital	TUNI
b:host	PMOT
b:hot	NQOQ
b:hotel	VJOQ
b:hour	FEUa
b:hous	NRPP
b:house	TUNI
b:hr	OQPP
b:hrs	NXPJ
b:htm	NNPT
b:hurry	PKOV
b:hut	WROG
b:hygiene	OTPM
b:höhe	QNOR
b:i	PKIa
b:i'd	aOJK
b:i'll	NJM[
b:i'm	IJN_
b:i've	QNOR
b:ich	WLLQ
b:id	KNTS
b:ie	OOPR
b:if	b3l>
b:ignore	GMN_
b:ihn	VTKK
b:ihnen	>GKo
b:ihr	;~D=
b:ihre	QgI?
b:ihrem	NROQ
b:ihrer	OYNJ
b:ii	OLOV
b:il	OROP
b:ill	NPQQ
b:importe	ONOT
b:impos	NNPT
b:in	]B_B
b:inc	ONPS
b:inception	QKOU
b:incident	OOPR
b:includ	UOPL
b:income	HPSU
b:increase	JNPX
b:indemnity	OTPM
b:inform	OPPR
b:information	RUPI
b:ingresaremo	KOPV
b:inspect	NLOV
b:inspection	@eKP
b:install	ONPT
b:installment	SNPP
b:instalment	{?L;
b:instead	PNSO
b:insur	KULT
b:insurance	7vHL
b:insurer	GOJa
b:interest	MGHd
b:international	OSPO
b:internet	KNOX
b:interview	MKRV
b:interviewer	POPR
b:into	>DNp
b:introductory	K]OI
b:inv	IMPZ
b:invit	OOPR
b:invoic	ROPO
b:invoice	G>Lo
b:ip	KOPV
b:is	om"A
b:isn't	cQHD
b:iss	NSPO
b:issu	3MFz
b:issue	CRL_
b:ist	YTOD
b:it	kb<7
b:it'll	LRNT
b:it's	PeQ9
b:item	NPTN
b:its	@^H[
b:itself	SNMR
b:jab	OLPU
b:jahr	USNI
b:jahresbeitrag	_NOD
b:jan	PLNU
b:jane	POPR
b:january	NLQT
b:je	TV[;
b:jo	NOOT
b:job	NRPO
b:jobseeker's	POPQ
b:john	OOPR
b:join	DFGn
b:jonna	RWPG
b:joseph	NNRR
b:journey	MRRN
b:judge	QNNT
b:judgment	KOPW
b:jul	OOPQ
b:jullie	OROP
b:july	QPPP
b:jun	SNNQ
b:junior	RMPQ
b:junta	NNOU
b:jury	NROQ
b:jusqu'au	WQ_8
b:just	RPKS
b:k	OZOH
b:kann	NMZK
b:kartenzahlung	OOPR
b:kaution	QMNT
b:kayak	NQPQ
b:keep	V_R9
b:keeper	PNPS
b:keer	SOPN
b:kept	UMON
b:kerb	NUTI
b:kes	YNPJ
b:key	STRG
b:keys	RYRC
b:kg	RNPP
b:kick	QNPQ
b:kids	PLOU
b:kindly	gOV5
b:kitchen	MOQS
b:kl	QNPQ
b:km	MNPU
b:knock	QNOQ
b:know	?Tm@
b:kommt	NMNV
b:kontoauszug	OOPS
b:kowalchuk	NUOM
b:kraftfahrtversicherung	OOPR
b:krijgt	NMNW
b:kropp	[OPF
b:ksh	_LOF
b:kwh	KRPS
b:kx	MSPP
b:können	KYSI
b:kündigung	LYLN
b:l	MNOU
b:la	OK?f
b:laat	MMaJ
b:labour	NROQ
b:labwork	OOPS
b:ladwp	POPQ
b:lady	UNOM
b:lake	OOPR
b:lamp	NNTP
b:land	KIO]
b:landlord	SGMY
b:lane	JQNW
b:laps	H~J0
b:lapse	M]PF
b:laptop	RPPO
b:las	NKNX
b:last	FqDD
b:lastschrift	QOPP
b:late	aAHW
b:later	eFa6
b:latest	lJT6
b:launch	ONPT
b:law	NTOO
b:lawyer's	ONPT
b:lbs	LMOX
b:le	EaE[
b:leaflet	OLOU
b:league	NNOV
b:leak	MOOU
b:learn	OPPQ
b:lease	EsI?
b:leaseholder	RNTL
b:least	MQPQ
b:leav	TJKW
b:leave	S]V:
b:leclerc	NVPL
b:lectur	OOPS
b:ledger	SOPN
b:leed	NNPU
b:left	H^JP
b:leistungsdatum	ONPT
b:lens	OROP
b:lent	NOPT
b:les	WJLT
b:less	QLSP
b:lesson	MLNY
b:let	FTo7
b:let's	YNOJ
b:lets	OWPJ
b:letter	HLUW
b:lettre	M[MK
b:level	NRPP
b:levi	POPP
b:levy	bHOF
b:library	MNSQ
b:licence	:~H3
b:licens	MURL
b:license	OVPK
b:liefer	ONPT
b:lieu	MLMZ
b:life	OUSI
b:lift	OEMa
b:light	RLPR
b:ligne	RNSL
b:like	gNP;
b:likely	MOPT
b:limit	QLMV
b:limite	]NPE
b:line	IVNS
b:link	SPRK
b:list	HHR^
b:litre	ORPO
b:little	MSOR
b:live	PPPQ
b:ln	ORPO
b:load	ONNU
b:loan	eDKM
b:local	OOPR
b:location	MROR
b:lock	GU]G
b:locker	JZSI
b:lodg	NNZJ
b:lodge	QKTP
b:lodger's	QQPN
b:log	ORRN
b:logg	NMPU
b:long	TPOM
b:longer	QZNG
b:look	?Fa_
b:loopt	LaMG
b:los	QOPQ
b:lose	ORPP
b:loss	LNOW
b:lost	NPOS
b:lot	WNOL
b:lourd	QPPO
b:love	UNNN
b:low	MQPR
b:lower	NVPL
b:loyalty	NIOY
b:loyer	WMOM
b:ltd	ONPS
b:lulea	POPR
b:lunch	NNOV
b:lyon	OMOU
b:läuft	JiM@
b:límite	]MOG
b:m	F]KR
b:maak	QNVJ
b:machine	NNOU
b:made	>;Px
b:mahnung	MNOV
b:mail	?KSb
b:main	NNPT
b:maintenance	VLON
b:mairie	SMOP
b:make	dHQD
b:maken	PMTO
b:male	OOPR
b:man	TNOO
b:management	TMQO
b:manager	OPPQ
b:manufacturer's	ONOT
b:mar	PMOT
b:march	ORPO
b:margaret	RXPG
b:mark	NNOU
b:market	NTOO
b:marquee	QMOR
b:marri	LMM[
b:mars	SMOR
b:match	MNOV
b:mate	PRPN
b:maternity	MPPS
b:math	NROQ
b:matrícula	]NMH
b:matur	T^O?
b:maturity	MeN?
b:max	NOPS
b:may	TOYC
b:mckinnon	LJNa
b:me	i>X@
b:meal	SPSJ
b:mean	UXU=
b:medical	HQ]J
b:meet	IEKf
b:member	aSIB
b:membership	HlL@
b:mend	OQPP
b:menu	LHSZ
b:merci	VJ]C
b:met	GVRQ
b:meter	C?Sk
b:mi	QNOR
b:mid	OMOT
b:midnight	PcID
b:might	SNNQ
b:milk	NNOU
b:mill	MQOS
b:min	PVPJ
b:mind	RMQQ
b:minibu	ROPO
b:minimum	K]OI
b:ministry	OOOS
b:minorée	WOPJ
b:minut	LNOW
b:minute	NOTP
b:mir	SORM
b:miss	[GPM
b:mit	LZOL
b:mm	ONPS
b:mmr	OOPR
b:mobile	MSPP
b:mode	TOPM
b:module	OOUL
b:mokoena	NOPS
b:mon	QJRS
b:monday	V@O[
b:money	~B==
b:montant	[NOG
b:month	SnD;
b:month's	QOOP
b:monthly	bNNA
b:moor	UNMP
b:more	EQO[
b:morn	TNQM
b:mortgage	LQNU
b:most	MOSR
b:mot	G]MO
b:mother	QPPO
b:motor	NPOS
b:motorway	QPPN
b:move	JLUU
b:moved	GCRd
b:mr	O@S^
b:mrs	OGRX
b:ms	PPOQ
b:much	NQRO
b:mulhearne	LKOY
b:multa	TMOP
b:mum	MNPT
b:mumbai	OOPQ
b:museum	MLRU
b:music	PPRN
b:muss	TVLI
b:must	WaZ.
b:mustermann	OPPR
b:mutual	MOOU
b:mv	NOPS
b:my	LLK]
b:möchten	NVQK
b:möglich	NRQO
b:n	KXON
b:n'est	TVOG
b:nach	LTMS
b:nachzahlung	OOPS
b:nacimiento	NNPT
b:naira	QPPO
b:naissance	NNPT
b:name	BKhL
b:nasr	OPPQ
b:national	MJOZ
b:nationality	ONPS
b:natural	OZNI
b:nd	MMOW
b:ne	KROU
b:near	OKPW
b:nearly	NTPO
b:need	aPd0
b:needn't	LNNX
b:neft	OOPR
b:neighbour	OLOV
b:net	VNOM
b:nets	QNOQ
b:neue	SSRH
b:neuer	OOPR
b:new	G:Sl
b:newsletter	OOSO
b:newspaper	QOPP
b:next	dN8V
b:nicht	RSMN
b:night	KLL]
b:no	6LTk
b:noch	HfHK
b:nog	OXOK
b:nominat	KOPV
b:nomination	MN[J
b:non	LMNY
b:nondisclosure	OOPR
b:noon	SOYE
b:normal	RNPP
b:normally	LOLY
b:northbound	OOPR
b:not	MUOO
b:notary	OMOU
b:note	MHKa
b:noth	BJJi
b:notic	NROQ
b:notice	<OTb
b:notre	QWPI
b:nous	XKWF
b:nov	OOPR
b:november	NOPS
b:now	_PHI
b:nr	ISOT
b:nsw	POPP
b:nuestro	OOPR
b:num	OPRO
b:number	TOYD
b:nummer	OOPR
b:nun	OPPQ
b:nur	LXJQ
b:nurs	SPOM
b:nurse	NOQS
b:nursery	OSOO
b:ny	VPPK
b:nächste	OZPH
b:o	NIOZ
b:oa	NOPR
b:objection	JMbH
b:occupancy	NOPS
b:occupational	OQPP
b:occupy	OTPM
b:ochoa	RMPR
b:oct	OOPR
b:oduya	NQTM
b:oe	OOPR
b:of	AWJ^
b:off	K]NJ
b:offence	MLOX
b:offer	D>Pn
b:office	M9eT
b:officer	MPUO
b:official	ORPP
b:ohne	[QMG
b:old	BLKf
b:on	[G9d
b:once	RYPD
b:one	gXD=
b:ones	VOOL
b:online	PEhB
b:only	HcMH
b:op	LZDV
b:open	@?Lu
b:openstaande	UNNO
b:operation	PNSP
b:operator's	OQOP
b:opt	MNWM
b:optician	NTOO
b:option	ONPT
b:or	aEIR
b:ord	OPPQ
b:order	@F>|
b:ordinary	NNOU
b:organ	POMT
b:original	LNOW
b:originally	LOOV
b:other	NPRP
b:otherwise	YUME
b:our	M">~
b:ours	MPOT
b:out	:jKQ
b:outage	OJPX
b:outside	OPOR
b:outstand	RMRO
b:outward	OOPR
b:over	JiIE
b:overdraft	MTOQ
b:overdue	QOOQ
b:overpaid	PNPS
b:overpayment	SNPP
b:overtime	HOSW
b:owe	cEJN
b:owed	YMNL
b:owes	KMOY
b:owing	WOPJ
b:own	KISX
b:owner	TJMU
b:p	NSOP
b:pack	NRTM
b:package	P]OE
b:paga	ZMTE
b:pagará	TNOO
b:page	HLYS
b:pago	YKNN
b:paid	f>7d
b:paiement	ZNPH
b:paint	RLPS
b:pan	NMPU
b:panel	POPR
b:panto	PMOS
b:paper	GWTN
b:par	LQMU
b:para	OQSN
b:parade	NMOV
b:parasite	OOPR
b:parcel	JMRW
b:parent	SNMS
b:parish	UOOM
b:park	IPYN
b:part	dGJL
b:parti	KLN[
b:partir	QNOR
b:party	HJS[
b:parvenir	XQNI
b:pas	PSLQ
b:pass	AsK@
b:passport	BLaV
b:password	OQPP
b:past	RXNH
b:patient	NINa
b:pay	~""b
b:payable	~3@C
b:payer	[QNF
b:payez	aMOI
b:paying	aJNG
b:payment	~",Z
b:paynow	TNNO
b:payout	NNPT
b:payroll	GMQ[
b:pays	SJLV
b:peak	NPPR
b:penalty	YLMN
b:pencill	OOOS
b:pension	LJPZ
b:people	KNRU
b:per	[MMK
b:period	3rCX
b:periode	ONPS
b:periodo	PHOY
b:permission	LQQQ
b:permit	FwO4
b:person	LMTS
b:personal	MMOW
b:personalauswei	NYNJ
b:pesa	QOOR
b:pet	NQOR
b:peter	PSPN
b:pfizer	NOPS
b:phone	MKRU
b:photo	KJVT
b:photocopi	TOPM
b:photograph	JN[M
b:piano	RMOQ
b:pick	LDVZ
b:piece	LOPU
b:pitch	Q[PD
b:plac	KKTV
b:place	JTMU
b:plan	OwO+
b:plann	MGN^
b:plant	NOOT
b:plate	MaNJ
b:play	PMOT
b:plazo	TMTJ
b:pleas	OOPR
b:please	hEf-
b:pledge	[KPJ
b:plot	Q]OD
b:pls	YORG
b:plumber	NOOT
b:plus	Y[JB
b:pm	FTp6
b:po	LTPP
b:point	GHPa
b:police	NRSM
b:policy	6~L=
b:poll	NKOX
b:pool	JNL[
b:pop	RPOP
b:por	TLOQ
b:port	NNNV
b:portal	MMXN
b:porter	OSPO
b:portion	VIOR
b:porto	SMPQ
b:portugal	POPQ
b:pos	OOPQ
b:position	OROP
b:possession	MVPM
b:possible	VOOL
b:post	KDTa
b:postal	NSTL
b:postmark	aKNK
b:pot	PNOS
b:potato	RONQ
b:pottery	NOOT
b:pound	SNOP
b:pour	MUWG
b:power	OTON
b:practical	PPPQ
b:practice	QQOO
b:practis	OTON
b:pre	JOST
b:premis	IaNH
b:premium	cIKI
b:prend	K^NJ
b:prepaid	PQRM
b:prepar	LIO]
b:prescription	NSOP
b:present	OaNB
b:presentation	OPQP
b:president	NMOV
b:previou	KFOa
b:pric	KEMc
b:price	G5E~
b:primary	PPPQ
b:prime	POPP
b:principal	RNSL
b:print	IEKg
b:printemp	NNTP
b:prior	QNPR
b:priory	POPQ
b:pris	OPPQ
b:prize	LJO[
b:pro	VMON
b:probate	OOPR
b:process	NKOX
b:prochain	MLOY
b:prochaine	ONOT
b:produc	ONPT
b:product	OUPM
b:professional	OTPM
b:program	OONT
b:project	QNPQ
b:promis	GNKa
b:promise	OXOJ
b:promo	NLPV
b:promoción	NNOU
b:promotion	NLOV
b:promptly	NQRO
b:proof	IMaI
b:property	RHNX
b:protea	SPPM
b:protect	MaND
b:protection	L_NF
b:provid	UOOL
b:prélevé	^NOD
b:prélevée	UOPL
b:prélèvement	ZLOJ
b:prévu	KNOX
b:próxima	NNOU
b:public	PNOS
b:publish	LLLa
b:publisher	MOOU
b:puede	TMWH
b:pump	MTNP
b:pune	OOPR
b:purch	OPPR
b:purchas	QNOR
b:purchase	KTOS
b:purchaser	XOPI
b:put	RKXL
b:période	MROQ
b:póliza	MSNR
b:q	PNPR
b:quarter	TIMW
b:quarter's	SMPP
b:quarterly	KVOP
b:quay	OMPU
b:que	MVMP
b:question	OQRN
b:questionnaire	IMeE
b:qui	MSOQ
b:quid	WNNM
b:quot	OMOU
b:quotation	OJPW
b:quote	MEO^
b:r	_CGW
b:rabi	LPSR
b:race	NNOU
b:railcard	OVOK
b:rain	LMOX
b:rais	JNSU
b:ran	MHOa
b:rate	RaEH
b:rather	QOSL
b:ravi	PPPQ
b:rawcliffe	QNOR
b:ray	OQPQ
b:raymond	TOPM
b:rd	RKOS
b:re	JLNa
b:reach	WJQN
b:read	=CRn
b:reader	NTOO
b:ready	IEJg
b:real	UOTH
b:rebate	OMOU
b:recall	OKOW
b:receipt	NITU
b:receiv	>;L|
b:receive	QPLR
b:recevrez	MOPT
b:rechnung	OKNW
b:rechnungsbetrag	PMOT
b:rechnungsdatum	KMPX
b:recibo	VJNQ
b:reckon	NQNS
b:record	KHN_
b:recover	ROPO
b:recovery	SOOO
b:red	OUPL
b:redeem	MWKQ
b:reduc	QTOL
b:ref	IQPV
b:refer	OPPQ
b:reference	PNRQ
b:referr	NPSO
b:refill	MSOQ
b:reflect	UOOM
b:refresher	MUMR
b:refund	5CK|
b:refus	PWOJ
b:reg	NOPT
b:regatta	ROOP
b:register	BP[S
b:registrar	POTM
b:registration	XZLB
b:registry	OMSQ
b:rego	L^OH
b:rehearsal	ONOS
b:reimburse	PMNU
b:reimbursement	KOPW
b:reiseversicherung	NUOO
b:reisezeitraum	NOOT
b:releas	HLO]
b:release	NOOU
b:relevé	JJO]
b:relief	PSPM
b:remain	a]K<
b:remind	RVPH
b:reminder	JLN]
b:remit	fKFI
b:remitt	ROOP
b:remov	LPNV
b:ren	OWPJ
b:rendez	PNPR
b:renew	OlH<
b:renewal	DmGG
b:rent	c?OO
b:rental	PaRB
b:reopen	LIN]
b:repa	OPPQ
b:repaid	OOOR
b:repair	FLLb
b:repay	XNLM
b:repayment	pGN<
b:repeat	OPOS
b:replac	HUKX
b:replace	UTKL
b:replacement	ULMR
b:reply	EL[T
b:report	JPPV
b:request	SCaN
b:requir	QhEA
b:reserv	NPNT
b:reserve	MOMW
b:residence	MVON
b:residencia	NWOL
b:resident	MUOO
b:residential	POPQ
b:respect	NTPN
b:rest	]LLK
b:restart	KOPW
b:restaurant	OPPP
b:restmüll	OOPR
b:result	KOJ[
b:resume	ONOS
b:resurfac	OOOS
b:retail	MNOV
b:retainer	NNOU
b:retention	POPQ
b:retir	OLPU
b:retirement	OOPR
b:return	46x^
b:rev	NNPT
b:revenue	WNMO
b:review	CAYc
b:reçu	HMOa
b:reçue	LSNS
b:riding	RNOQ
b:right	RRKQ
b:rijbewij	M]NH
b:ring	NKTS
b:rise	PNPR
b:river	OQPP
b:road	JNST
b:roll	NNUO
b:roman	NOPS
b:rond	ROOP
b:roof	KMQW
b:roofer	ROOP
b:room	LUOP
b:roscommon	OOPR
b:rosslare	OOPR
b:rota	JMWQ
b:round	QHMZ
b:route	OKPW
b:row	NSOP
b:rowing	RPOO
b:royalty	PNOS
b:rs	^GNM
b:rsvp	KN_H
b:rt	LNOV
b:run	O[QE
b:runn	NPPS
b:runs	GkBM
b:règlement	UMOO
b:régler	eJME
b:régulariser	UOOM
b:réseau	OROP
b:s	NfN>
b:sa	MRPR
b:sacco	YNOI
b:safe	RQPN
b:safety	J]OK
b:said	UMRM
b:sail	ONPT
b:salari	OOPS
b:salary	MGO]
b:saldo	NOOT
b:sale	C5I~
b:salt	NJST
b:same	TMNQ
b:sample	OKOV
b:sans	RQSI
b:sat	LMMZ
b:satellite	PQPO
b:satisfi	RPPO
b:saturday	WIKU
b:save	KOOW
b:saved	POPR
b:saver	NXOJ
b:saving	NMNW
b:saw	ONPT
b:say	YMWC
b:saying	JPPW
b:says	RXU@
b:scaffold	LLNY
b:scan	MKRV
b:schedul	bHNH
b:schedule	LNPV
b:scheme	IPOX
b:school	CONa
b:scout	RQON
b:scrap	RNOQ
b:screen	NOOT
b:scrutineer	MNXL
b:sdn	OOPS
b:se	TKKV
b:sea	OOPR
b:seal	LNTS
b:search	POPR
b:season	KWLR
b:seat	RKTO
b:sec	OQPP
b:second	~?J5
b:secretary	SOWG
b:section	MTTK
b:secur	OQOP
b:securiti	OOPS
b:security	ONOT
b:see	MRIX
b:seed	PNMU
b:seen	NJMa
b:seguro	SQNO
b:seit	LHM_
b:self	SONP
b:sell	KSJX
b:seller	JMN[
b:semester	RNQN
b:send	I?rF
b:senior	SNOP
b:sent	<BTn
b:sep	OOPR
b:sera	UFLY
b:seront	NOPS
b:serv	LPOT
b:server	KSPS
b:servic	IRQT
b:service	<]Fb
b:será	MROR
b:session	PJNX
b:set	YHJT
b:settl	VHKW
b:settle	~GD5
b:settlement	eMO?
b:sewer	OONT
b:sex	OOPS
b:sgd	NOPS
b:shall	FaFT
b:shar	LKUU
b:share	XNNL
b:she	LONV
b:shed	OQQO
b:sheet	LNXN
b:sheila	TOOM
b:shelf	MMXM
b:shift	OSOO
b:ship	UNPN
b:shop	MUHV
b:shopp	OOOS
b:short	MQOR
b:should	H8Sm
b:shout	MMXM
b:show	OFJa
b:shown	RHMY
b:showroom	ONPS
b:shut	KLQX
b:si	_K]:
b:sich	KP[K
b:sick	LRPR
b:side	JKN]
b:sie	TMe:
b:sig	OPPR
b:sign	9KdX
b:signature	ISPT
b:sim	NUPM
b:sin	MOPT
b:since	9CI|
b:sind	TNUJ
b:sing	NNOU
b:singapore	NMWM
b:single	SPPM
b:sir	OOOR
b:sit	RLPR
b:site	OXPI
b:sits	OOOS
b:sitt	QPPP
b:six	LRMU
b:sixty	NQPQ
b:ski	QMOS
b:skip	NONU
b:skonto	UOPL
b:slip	RN[E
b:slot	ILXS
b:small	IKOa
b:smith	ROPP
b:snow	PNPR
b:so	oaE/
b:social	NNPT
b:society	PMOS
b:sofa	PMPS
b:sofern	PSMP
b:software	OPPP
b:soit	ZNOI
b:solar	NOPT
b:sold	GGKg
b:solde	NPPR
b:solicitor	LJNa
b:some	NNOU
b:someth	MTLS
b:somit	OZOH
b:somme	YLNM
b:son	MXOK
b:sonntag	OOOS
b:sorry	PMOS
b:sort	WNJQ
b:sous	SROK
b:south	QOPP
b:space	OTPM
b:spare	MNNW
b:special	KKO[
b:speed	RMOR
b:spend	BWJ]
b:spent	LaNE
b:sponsor	NNSR
b:sport	QNOR
b:spot	OROQ
b:spouse	OOPQ
b:spread	XMPK
b:spring	NJMZ
b:spätesten	]TLC
b:squar	PONS
b:square	SOOO
b:st	YJMO
b:staat	INOZ
b:staff	LKRW
b:stair	OOVK
b:stairlift	ONPS
b:stairwell	NQOR
b:stall	KTNR
b:stamp	XVMF
b:stand	HPOZ
b:standard	MQOS
b:start	F9Jx
b:state	MTOP
b:statement	91O~
b:station	LLSU
b:statu	JTNS
b:stay	M[JN
b:step	ROPO
b:sticker	G^LN
b:still	aKNH
b:stitch	MNOW
b:stood	ONPS
b:stop	A~N/
b:stopp	MQPS
b:stor	OQPP
b:storage	KaTA
b:store	LSQO
b:storey	POPR
b:storm	OOPR
b:straight	SNOO
b:street	EGRb
b:strike	IFOa
b:student	HUMV
b:studio	RUOJ
b:study	OWPJ
b:su	KqK9
b:sub	NRRM
b:submit	KOYM
b:submitt	MLXO
b:subs	LSNS
b:subscription	W^M>
b:successful	SOPN
b:such	NMOV
b:suit	OPQP
b:suite	NNPT
b:sum	nIJ@
b:summary	MLOX
b:summer	JES^
b:summon	LNVP
b:sun	LNNW
b:sunday	^CLS
b:supermarket	POPR
b:supper	JMRW
b:suppli	OWPJ
b:supplier	NMMY
b:supply	OKOW
b:support	MYOL
b:sur	ROUJ
b:surcharge	_LOF
b:sure	UOOM
b:surgery	PLNU
b:surplu	POPQ
b:survey	OMSQ
b:surveyor	POPQ
b:suspend	NOPS
b:swap	MOSR
b:sweep	OOPR
b:swim	NUON
b:swimm	NROQ
b:switch	F]PM
b:system	MOSQ
b:séjour	LXNO
b:t	MUNP
b:ta	NWOL
b:tab	UOOM
b:table	MKOX
b:tablet	NVPM
b:tag	QXPG
b:tagen	SOPN
b:take	k<JO
b:taken	^AJW
b:taking	ONRQ
b:talk	MMNX
b:tank	PNTN
b:tanvi	NVPM
b:tap	OOOS
b:tard	ZKMN
b:tariff	L[OK
b:tarjeta	O_ND
b:tarn	MOUO
b:tast	MNPU
b:tax	QJH]
b:taxi	MTOP
b:tb	LQPT
b:te	WKMQ
b:teach	NRPP
b:teacher	MQRP
b:teacher's	NOOS
b:team	NNWN
b:technician	MMOX
b:teilbeträgen	WPPJ
b:telephone	NNNU
b:television	SQPM
b:tell	5N~8
b:temporary	KaMK
b:ten	HOMa
b:tenancy	IhO@
b:tenant	HRNW
b:tenant's	MQOS
b:tenth	TNPN
b:term	NkG@
b:termin	RMOS
b:termina	RUOK
b:terminat	DpN>
b:terminate	KaRC
b:termine	MUMQ
b:terrace	NNOU
b:test	ASN^
b:tetanu	PQPO
b:text	KQSQ
b:th	PQOP
b:than	]Bc>
b:thandi	OPPQ
b:thank	BDNl
b:that	LbJH
b:that's	U[OA
b:the	O8a]
b:theatre	OOOS
b:their	OFWT
b:them	LaOI
b:then	RKUO
b:there	FSOX
b:there'll	ORPO
b:there's	MKOY
b:therefore	NPOR
b:these	RYOF
b:they	MWPK
b:they'll	MRXI
b:they're	VQNJ
b:thing	OOWK
b:think	ML^I
b:third	cIQB
b:thirty	QUOK
b:this	ZGLS
b:those	TVOG
b:three	[NLK
b:through	E{B>
b:throw	MPPS
b:thru	H_KN
b:thur	PNNT
b:thursday	ZHNP
b:ticket	EUQU
b:tiene	MWNM
b:til	MTNQ
b:till	IlIB
b:time	bESG
b:timetable	NHOa
b:tine	OOPQ
b:title	KKOa
b:titre	NWOL
b:to	<ZfD
b:tod	OMPT
b:today	ROMQ
b:together	TUOI
b:token	RRPK
b:told	JJQ[
b:toll	NPRP
b:tom	OQPP
b:tomorrow	SNOQ
b:too	QMRP
b:took	LWNO
b:tooth	NPPS
b:top	YNLM
b:topical	OOPR
b:tot	F_OM
b:total	TJNT
b:tour	NKOX
b:tourism	NOPS
b:tourist	RRPM
b:toward	LQSP
b:tower	NQPQ
b:town	JLO[
b:tractor	TNPN
b:trade	MYNL
b:trademark	NQPQ
b:train	LPNW
b:tram	NOPT
b:tran	NMPU
b:tranche	WOPK
b:transaction	JJN^
b:transfer	XJEY
b:transferr	NOOT
b:transport	SNPP
b:travaux	OOPR
b:travel	EaLO
b:treasurer	YOKM
b:treat	OOPR
b:treatment	KQRR
b:tree	MOTP
b:trial	MWON
b:trip	KLTU
b:trout	QNNT
b:trust	OWOK
b:truste	OOPR
b:try	_LNG
b:tu	QYNG
b:tue	NOPS
b:tuesday	GLTZ
b:tui	OOOS
b:tuition	QOPP
b:turn	PTLP
b:tv	MJOY
b:twelve	M]NH
b:two	QWQG
b:tx	ONPR
b:type	LLOY
b:typed	ONOS
b:tyre	NOOT
b:u	aEMM
b:uiterlijk	gFX;
b:uiterste	YMOK
b:um	XPPH
b:un	NSOO
b:und	MKN[
b:under	RaLF
b:unfit	POPR
b:uniform	PMNU
b:unihakka	OOPS
b:union	NPPS
b:unit	CURW
b:university	NSPO
b:unles	jOL;
b:unpaid	gGME
b:uns	LZUF
b:unser	ORNP
b:until	5}Q<
b:up	Ph@H
b:updat	KQOU
b:update	UNTI
b:upheld	SOPN
b:upi	JNPX
b:upkeep	RNPQ
b:upload	LN^H
b:upon	QRPM
b:upto	XZO?
b:ur	K_KK
b:us	R3~8
b:usage	NNPT
b:usd	SOOO
b:use	9tJI
b:used	<iKP
b:using	OSOO
b:usted	YNMK
b:usual	TNOP
b:uw	ApV9
b:v	NNRQ
b:vaccination	LQOT
b:vaccine	NOPT
b:valable	M^MH
b:valentine's	OOOS
b:valid	0yBU
b:validity	JrR3
b:valuation	LLVR
b:value	LNQU
b:van	GSH^
b:van's	NROP
b:vat	PNOS
b:vehicl	PRPN
b:vehicle	H_OJ
b:vence	T_O>
b:verification	PPPQ
b:verliert	NaOG
b:verloopt	M_NF
b:vers	LNOV
b:versammlung	OOSP
b:versement	POOR
b:verser	VOPK
b:version	OQPQ
b:versé	GNOa
b:vertrag	OZOH
b:vervaldatum	QQPO
b:very	ROYF
b:verzoeken	WOOL
b:vest	OOPR
b:vi	OOPS
b:vic	POPP
b:vier	VSOH
b:view	LQPS
b:vigor	NONU
b:village	NSOP
b:virement	GNP[
b:visa	NOKX
b:visit	FPK_
b:void	KdPB
b:vom	>HHr
b:von	YPIN
b:voor	OM^G
b:vor	QNOR
b:voraussichtlich	MQOS
b:vorgeworfen	POPQ
b:vos	RNTL
b:vote	FJdM
b:votre	F}F7
b:voucher	HDOe
b:vous	WJYF
b:válida	LWNO
b:vóór	TCl=
b:w	QOTL
b:wage	TIQQ
b:wait	RHQU
b:waiv	ROSL
b:walk	NPPR
b:wallet	TQOL
b:want	dFZ<
b:war	TNPM
b:ward	JNPY
b:warehouse	OOPS
b:warranty	JfNB
b:was	",E~
b:wash	NQPQ
b:waste	NMOV
b:watch	MQOR
b:water	UNNP
b:wattle	OOPR
b:way	JKRY
b:wdl	OPPQ
b:we	r*Ac
b:we'd	TPNN
b:we'll	x2JL
b:we're	PKJ[
b:we've	IKUW
b:web	PQPP
b:website	QTOL
b:wed	OOTN
b:wedd	QMOT
b:wednesday	VIMT
b:wee	MOPT
b:week	TEK[
b:weekend	LKL]
b:weight	LMOW
b:welcome	OJRU
b:well	PSNP
b:wenn	VQNK
b:went	HIP_
b:wer	TMTL
b:were	BDLn
b:what	TJXJ
b:what's	OOSP
b:when	kFLC
b:whereof	NNOT
b:which	RK]F
b:while	MOOU
b:who	MLOX
b:whole	QPOP
b:wi	OOPS
b:wie	QSNN
b:wife	QOPQ
b:wij	TLMS
b:will	Ee"}
b:wilt	QNSM
b:wind	NWPL
b:window	QNMT
b:windscreen	QZOF
b:winter	OFKa
b:wiped	ORPP
b:wir	dHGN
b:wird	XHKU
b:wire	UOPL
b:wish	RUTE
b:with	SRd7
b:withdrawal	^NPE
b:withdrawn	SRPL
b:withhold	PPMS
b:within	VISN
b:without	^;aK
b:witnes	NNOU
b:wochen	QVNK
b:wohnung	MTNQ
b:won	NOPS
b:won't	LSLU
b:wordt	WLON
b:work	1b@m
b:worker	NROP
b:workshop	OKPW
b:world	ONOS
b:worth	NPOS
b:would	RIRS
b:wrap	OSPN
b:wren	OOPR
b:writ	HS]H
b:write	HLeG
b:written	LKOZ
b:wrong	IM[P
b:wrote	MNPU
b:wurde	LJM]
b:www	POPQ
b:würden	OOOS
b:x	GOO[
b:xx	ZKPK
b:xxxx	PRPN
b:xxxxxx	OPPQ
b:y	NNNV
b:yard	ONPS
b:year	E~F7
b:year's	NQQP
b:yearly	WONL
b:yellow	ORPO
b:yes	MONV
b:yet	OROP
b:yo	MPOT
b:yoga	NVOM
b:york	VPPK
b:you	Rs2J
b:you'd	ZLOK
b:you'll	9[Ja
b:you're	TYOD
b:you've	QMVL
b:your	"~IB
b:yourself	VLSJ
b:yr	NTRK
b:z	NQPR
b:zahlbar	kDJG
b:zahlen	XLLP
b:zahlung	XKNO
b:zahlungsziel	XOPI
b:zazzl	NNPT
b:zeit	OSPN
b:zeitraum	NMPU
b:zero	SSOK
b:ziehen	aMNF
b:zinsen	LOOV
b:zone	MUOP
b:zu	UNON
b:zum	IYVH
b:zur	LJTV
b:zusätzliche	KOPV
b:zwei	VQNK
b:{x}	Hq8O
b:£	~"9U
b:à	hVL6
b:échéance	P[NG
b:été	KKO[
b:über	GQOY
b:überweisen	PKKZ
b:überweisung	WLMP
b:जन	ONPS
b:त	ONPS
b:थ	OOPS
b:म	ONPS
b:€	e&At
b:₹	NOPS
b:期	MOPU
b:第	MOPU
bb:# #	)ZMp
bb:# %	STLN
bb:# .	NTOO
bb:# :	IvN3
bb:# ;	OQPP
bb:# $	DLOa
bb:# a	MWOM
bb:# abc	NZPH
bb:# actual	NOPT
bb:# am	Faa=
bb:# and	[KNK
bb:# are	PVPK
bb:# as	QOPP
bb:# at	OQPQ
bb:# b	BkOE
bb:# back	GNN]
bb:# becom	SOPN
bb:# before	ULTK
bb:# beginn	QOPO
bb:# bill	LUPP
bb:# book	QPPP
bb:# by	}FL1
bb:# c	NQPP
bb:# cad	JMOY
bb:# can	PVPJ
bb:# charg	LOPU
bb:# check	LOPU
bb:# city	OOPR
bb:# clear	QPPP
bb:# clos	SOPN
bb:# come	XMPL
bb:# county	PPPQ
bb:# credit	LOPU
bb:# current	MMOW
bb:# d	MSPP
bb:# data	NMPU
bb:# date	EDOg
bb:# dated	LNPV
bb:# days	XVRA
bb:# de	MNPU
bb:# delinquent	VNPL
bb:# deposit	PPOR
bb:# dob	NOPS
bb:# dollar	VJOQ
bb:# done	SPPM
bb:# drop	JOPW
bb:# du	MNPU
bb:# due	]JOJ
bb:# each	QOPP
bb:# effective	ORPO
bb:# ends	NYPI
bb:# eur	UNOM
bb:# euro	YKON
bb:# exp	LMPW
bb:# expir	MWPL
bb:# fall	VPPJ
bb:# fed	NOPS
bb:# for	ZLMM
bb:# from	eMO?
bb:# g	MROR
bb:# gb	NXPK
bb:# goes	RKPS
bb:# h	MRPQ
bb:# has	WNOL
bb:# have	NPPR
bb:# hour	KPWN
bb:# hrs	NXPJ
bb:# htm	NNPT
bb:# i	IOOY
bb:# if	ONNU
bb:# in	QOOQ
bb:# invoice	OPPQ
bb:# is	~OL#
bb:# issu	NRPQ
bb:# issue	NOPS
bb:# john	OOPR
bb:# k	SVPH
bb:# kg	RNPP
bb:# km	NOPT
bb:# ksh	^OPD
bb:# kwh	MMPV
bb:# kx	NSPO
bb:# l	OMPU
bb:# last	QNPP
bb:# leav	WOPJ
bb:# left	PNPR
bb:# m	NQPQ
bb:# month	EmN@
bb:# monthly	QOPO
bb:# must	WMNN
bb:# nd	LNOW
bb:# need	RPPN
bb:# new	OPPQ
bb:# next	PYPG
bb:# no	ROOP
bb:# notice	MOPS
bb:# now	UOPL
bb:# occupancy	NOPS
bb:# of	QNOR
bb:# off	ONOS
bb:# on	tAM>
bb:# open	NOPS
bb:# or	NOOT
bb:# order	LOPU
bb:# out	UOPL
bb:# p	LWPN
bb:# paid	FOPa
bb:# pay	OOPR
bb:# payable	RNNR
bb:# payment	SOPN
bb:# per	SPOM
bb:# plus	QPOP
bb:# pm	HTl7
bb:# policy	OVPK
bb:# post	OOPR
bb:# pound	UPPL
bb:# previou	NPPS
bb:# r	OTPM
bb:# rd	KOPV
bb:# reach	MSOQ
bb:# receipt	OOPQ
bb:# receiv	GNPZ
bb:# reg	OPPQ
bb:# room	NOPS
bb:# s	TLPQ
bb:# server	NPPS
bb:# shall	JSPS
bb:# should	JOST
bb:# so	USOJ
bb:# st	ZMOI
bb:# stand	ROPP
bb:# start	NPPS
bb:# statement	OPPQ
bb:# tagen	SOPN
bb:# tb	MPPS
bb:# th	NLOV
bb:# that	JPPW
bb:# the	QNPQ
bb:# this	NOPS
bb:# through	UMOO
bb:# till	NOPT
bb:# to	iCKI
bb:# total	KPPV
bb:# unit	OOPS
bb:# until	PNPR
bb:# usd	SPPN
bb:# vom	KMOY
bb:# was	NKOX
bb:# we	NOPS
bb:# week	MNSR
bb:# went	KOPV
bb:# were	MPPT
bb:# when	ROPO
bb:# which	MMOV
bb:# will	VINS
bb:# with	MOOT
bb:# within	MOOT
bb:# wordt	ZOPG
bb:# x	KOOW
bb:# y	MNPU
bb:# year	GZOP
bb:# you	NPPS
bb:# your	NUPM
bb:# zone	NQPQ
bb:# {x}	DcOI
bb:# £	]OPD
bb:# €	]5Ei
bb:# 期	MOPU
bb:% #	NOPT
bb:% $	LTPP
bb:% come	ORPN
bb:% off	LHOa
bb:% on	QPPO
bb:. #	UZME
bb:. :	OOPR
bb:. $	POPQ
bb:. date	OOPR
bb:. from	ONPS
bb:. on	PUPK
bb:. {x}	ORPO
bb:. £	POOR
bb:. €	RPPN
bb:: #	>dJU
bb:: $	SOPO
bb:: a	SNPP
bb:: amendment	POPQ
bb:: check	OPPQ
bb:: clos	OUPM
bb:: cs	NOPS
bb:: date	ORPO
bb:: del	RNPP
bb:: effective	PTPM
bb:: friday	OOPR
bb:: from	O^PD
bb:: in	PTPL
bb:: invoice	LOPU
bb:: it	NUPL
bb:: last	INOY
bb:: mrs	ONPT
bb:: must	LXRK
bb:: next	MTOP
bb:: no	LMOX
bb:: on	NOPT
bb:: our	OOPS
bb:: pay	SPPN
bb:: saturday	POPQ
bb:: the	UMOO
bb:: this	OOPR
bb:: thursday	OOPR
bb:: to	NRSM
bb:: town	MOPT
bb:: up	OQPP
bb:: was	PPPQ
bb:: we	OPOR
bb:: were	POPQ
bb:: xxxxxx	OPPQ
bb:: you	bPN@
bb:: your	XQRD
bb:: {x}	KzK0
bb:: £	VMON
bb:: €	NOOT
bb:; it	POPQ
bb:; pay	SPPN
bb:; the	SRNM
bb:; we	SOPN
bb:$ #	}4?P
bb:a #	OSOO
bb:a .	RQPM
bb:a $	MOPT
bb:a c	TMPP
bb:a card	SQON
bb:a check	VOLO
bb:a cheque	^NKJ
bb:a close	NYPI
bb:a copy	NQUL
bb:a ee	OOPR
bb:a free	OJOX
bb:a head	RNPP
bb:a iss	NTPN
bb:a m	MUPO
bb:a member	RVMK
bb:a new	QNNS
bb:a payment	UPNN
bb:a second	TOPM
bb:a week	QOPP
bb:a whole	QOPP
bb:a year	OTON
bb:a été	KKO[
bb:ab #	NOPS
bb:ab dem	ONOT
bb:ab {x}	SMPQ
bb:abc #	NZPH
bb:abende drei	ONPS
bb:able to	QUNL
bb:about to	OSPN
bb:abrechnungszeitraum :	PNPS
bb:abzug bis	[MNJ
bb:accept by	KUUK
bb:accept until	TLUJ
bb:acces to	PVPK
bb:account #	OOPQ
bb:account :	GKO^
bb:account and	ROPP
bb:account as	OPPQ
bb:account before	SPPM
bb:account by	MMH^
bb:account for	ONOS
bb:account no	OTON
bb:account number	TOPN
bb:account of	QPPP
bb:account on	hCNG
bb:account to	SOOO
bb:account up	QMPS
bb:account was	OOPR
bb:account with	ROPP
bb:account within	MOOU
bb:ach deposit	KOPV
bb:actual l	PPPQ
bb:actual read	OOPS
bb:actual {x}	OOPR
bb:add it	UOPM
bb:added no	OOOS
bb:added to	MMPW
bb:admission :	OOPR
bb:admitt :	PNPS
bb:advance by	TPOM
bb:after the	OOOR
bb:after your	OMPT
bb:again from	NNOU
bb:again on	^FNN
bb:age :	OOPR
bb:age blindnes	POPQ
bb:agent on	QOPQ
bb:agm :	OOPR
bb:agre to	QPOP
bb:agreement #	POPQ
bb:agreement agreement	PPPQ
bb:agreement come	OWPJ
bb:agreement dated	LKM]
bb:agreement effective	OOPR
bb:agreement for	OXPI
bb:agreement is	LJO[
bb:agreement the	ONOT
bb:agreement this	OOPR
bb:ahead of	ROOP
bb:ahead on	TOPN
bb:akela by	QORN
bb:all on	NNPT
bb:allow until	NMOU
bb:along with	ROOP
bb:also bis	WNNM
bb:alter saldo	NOPS
bb:am on	HXaD
bb:am to	OSPN
bb:am {x}	SMSN
bb:amendment to	POPR
bb:amount :	OOPR
bb:amount by	RONQ
bb:amount due	TOON
bb:an end	KZNM
bb:an extra	POQO
bb:an interviewer	POPR
bb:and #	OOPR
bb:and a	MNRR
bb:and again	OPPQ
bb:and come	RSPL
bb:and completion	PNPR
bb:and confidential	NJOY
bb:and effective	POPQ
bb:and end	OTPM
bb:and enter	OOPS
bb:and exchange	OOPS
bb:and expir	OQPP
bb:and finish	OROO
bb:and from	OQPP
bb:and includ	RTQJ
bb:and is	VSPG
bb:and it	MNOW
bb:and it's	OTPM
bb:and let	LOVN
bb:and must	NMNV
bb:and now	MVNO
bb:and on	VRPH
bb:and pay	WNOL
bb:and reopen	OOPR
bb:and return	OPOS
bb:and send	JNaG
bb:and should	MKM[
bb:and tell	OPTN
bb:and the	aZT5
bb:and two	NNRS
bb:and we	OQOP
bb:and we'll	QNTL
bb:and will	JROT
bb:and you	SMPQ
bb:and your	LNUQ
bb:annual labwork	OOPS
bb:annual meet	ONOT
bb:another #	MQPS
bb:ante del	VCbF
bb:antiviru :	NTPN
bb:any branch	ONRQ
bb:any day	PJOV
bb:any sunday	QOPP
bb:any time	QJSR
bb:anyone who	OOOT
bb:anyth not	OSNO
bb:appear on	KOPW
bb:appli from	OMPT
bb:appli until	NWOL
bb:applicant :	PPPQ
bb:apply by	MOMW
bb:apply from	OOPR
bb:appointment #	NUPN
bb:approv on	PPPQ
bb:aprè le	L^OG
bb:apt #	OOPR
bb:are #	TOPM
bb:are blind	PPPQ
bb:are due	YNOJ
bb:are in	OOOR
bb:are made	NPOS
bb:are on	NPOS
bb:are payable	SOOO
bb:are releas	OOPR
bb:are those	PNOS
bb:are to	MNRS
bb:are up	PZPF
bb:arrear by	VPMM
bb:arriv by	ONNU
bb:arriv on	MOPT
bb:arrival :	ONPS
bb:arrive by	PLOU
bb:arrive à	MaND
bb:as a	OaOF
bb:as at	MLOX
bb:as far	NZOI
bb:as from	NPPR
bb:as of	@DKq
bb:as on	OOPQ
bb:as the	PROO
bb:as you	NQPQ
bb:ask for	TMXG
bb:asked for	PMMV
bb:asked to	NSNQ
bb:asking for	LOOV
bb:assessment year	ONOT
bb:asset management	OOOS
bb:at #	FlV7
bb:at :	OOPR
bb:at an	OROP
bb:at any	SLVK
bb:at close	ORPO
bb:at its	NOPS
bb:at least	MRPQ
bb:at midnight	O_ND
bb:at noon	QPOO
bb:at number	OPPR
bb:at our	NOSQ
bb:at the	nHU5
bb:at your	KKRY
bb:au plus	ZKMN
bb:auction on	OOPR
bb:aura lieu	OOOS
bb:automatic top	RMPQ
bb:autopay schedul	VOPK
bb:available until	OLOU
bb:avant le	ZGb>
bb:ave po	OVPK
bb:away on	LVPO
bb:b #	QSPL
bb:b .	NZPH
bb:b :	SQPL
bb:b exp	N]PE
bb:back at	MNXL
bb:back by	GLZT
bb:back for	OTON
bb:back from	QOQO
bb:back in	SRPK
bb:back of	SOPN
bb:back on	ZMML
bb:back the	NMaI
bb:back to	CLZW
bb:back with	MOUP
bb:balanc payment	WPPJ
bb:balance #	POPR
bb:balance as	MOPS
bb:balance at	NOPS
bb:balance due	WOOJ
bb:balance is	TOPM
bb:balance of	POPQ
bb:balance on	INPY
bb:balance transfer	OWPJ
bb:balance was	NPPS
bb:balance £	TPPM
bb:bank account	TQOL
bb:bank by	HNL_
bb:bank holiday	UMOO
bb:bank on	eJOA
bb:bank transfer	NOMV
bb:bank will	XOPI
bb:be able	QUNL
bb:be added	LMOX
bb:be asked	UOPL
bb:be at	JQOV
bb:be away	OOQP
bb:be back	PNRP
bb:be bill	XOPI
bb:be charg	iFOB
bb:be claim	OORP
bb:be clear	[NNI
bb:be clos	NPPS
bb:be collect	QNOR
bb:be credit	KLOY
bb:be debit	aMPG
bb:be done	NNUO
bb:be exercis	NMOU
bb:be finish	LOOW
bb:be given	WPPJ
bb:be grateful	TPON
bb:be hand	KMVQ
bb:be heard	ONPS
bb:be held	OOPR
bb:be here	TNNO
bb:be honour	VOOL
bb:be in	UMGX
bb:be includ	LOPU
bb:be issu	OPPR
bb:be left	ROPP
bb:be lodg	SMVJ
bb:be made	KMQW
bb:be mail	LOOV
bb:be no	OOPR
bb:be off	LSNS
bb:be on	JM[O
bb:be out	JYMP
bb:be paid	~:FA
bb:be post	NMOV
bb:be postmark	UOOM
bb:be produc	ONPS
bb:be publish	ONPS
bb:be put	PQSL
bb:be ready	NMOU
bb:be receiv	XOQH
bb:be refund	MOOU
bb:be releas	MOPT
bb:be remitt	ROOP
bb:be renew	KWOP
bb:be replac	LXMO
bb:be return	NOTP
bb:be seen	PMNU
bb:be sent	KKSX
bb:be settl	YONJ
bb:be shut	NLPV
bb:be sold	MOOT
bb:be spent	LZNK
bb:be submitt	NNXL
bb:be switch	NUPM
bb:be taken	YKNN
bb:be there	MOOV
bb:be transferr	NOOS
bb:be used	GaMK
bb:be valid	ORPO
bb:be with	IHQ^
bb:because your	PQPO
bb:becom payable	QPPO
bb:bedrag van	VOPL
bb:bedrag vóór	YNML
bb:been due	INPZ
bb:been employ	OPPQ
bb:been made	POPQ
bb:been on	ONPS
bb:been paid	RPSL
bb:been receiv	WPOK
bb:before #	RPTK
bb:before christma	MNOV
bb:before i	WOOK
bb:before it	LLOY
bb:before midnight	PQPO
bb:before the	^KMK
bb:before then	TPOM
bb:before we	UNOM
bb:before you	YNOJ
bb:befristet bis	KVLR
bb:began on	OLPV
bb:begin on	JKO]
bb:beginn balance	NPPS
bb:beginnt am	OLOU
bb:behandlung vom	OOPS
bb:bei zahlung	VOPK
bb:being valid	OOPR
bb:beitrag von	QOPP
bb:bescheid können	NMWM
bb:bescheid vom	NNNU
bb:best before	LPNU
bb:bestellen sie	LNOW
bb:betalen vóór	UOOM
bb:betrag bis	aMMJ
bb:between {x}	LIN]
bb:bill :	OOPR
bb:bill $	ROPO
bb:bill around	NNOU
bb:bill by	SOMQ
bb:bill cycle	NOPS
bb:bill date	SQOM
bb:bill for	OOPQ
bb:bill is	MMPU
bb:bill of	QOPP
bb:bill period	IINa
bb:bill to	aNPG
bb:bill will	OOOS
bb:birth :	MKOY
bb:birth date	MLOW
bb:bis :	YJON
bb:bis einschließlich	OQSM
bb:bis spätesten	UNMP
bb:bis zum	KJ[P
bb:bitte bis	PGj?
bb:bitte zahlen	ZMML
bb:bitten um	SNTL
bb:blind spouse	PPPQ
bb:blindnes you	POPQ
bb:block will	PQPP
bb:blue badge	ORPO
bb:boete van	NOOS
bb:bonu interest	ONPS
bb:book #	PPPQ
bb:book :	OOPR
bb:book a	ONOT
bb:book before	LOOW
bb:book by	CUK]
bb:book day	OOOS
bb:book for	MJOZ
bb:book on	XOOJ
bb:book your	OORP
bb:born after	OOPR
bb:born before	OOOS
bb:born on	OOPQ
bb:bought by	POOQ
bb:box #	JUOQ
bb:box is	OTPM
bb:break runs	POPR
bb:bring a	NONU
bb:bring it	KOOV
bb:bring this	PONR
bb:brought forward	OPPR
bb:buchen den	UOPL
bb:buchen wir	XOPJ
bb:bus pass	OVPK
bb:busines check	KOPV
bb:busines on	RPON
bb:but only	OUOM
bb:buy now	NOPT
bb:by #	QRo.
bb:by :	UNTI
bb:by bank	LONW
bb:by candlelight	OPOS
bb:by card	GOO[
bb:by close	XOOJ
bb:by direct	WPOK
bb:by fri	VOOL
bb:by friday	TOON
bb:by half	TOOM
bb:by midnight	PONS
bb:by no	SPPN
bb:by noon	QORO
bb:by our	QOOP
bb:by paying	YOMK
bb:by post	MORS
bb:by sat	TPON
bb:by the	TQJQ
bb:by thursday	PPRN
bb:by tui	OOOS
bb:by us	LQLW
bb:by wednesday	UONN
bb:by you	gKN?
bb:by your	LOPU
bb:by {x}	NKTT
bb:c #	RUPJ
bb:c xx	UNPM
bb:cad account	JMOY
bb:caduca el	K]MJ
bb:call between	POPQ
bb:call for	TTNK
bb:call on	ONPS
bb:call us	NQUL
bb:came in	QNOR
bb:came up	OOPR
bb:camp {x}	ONPS
bb:can ask	NLZL
bb:can be	DSQX
bb:can do	LLQW
bb:can drive	OPPQ
bb:can give	ROOQ
bb:can hold	VMON
bb:can only	NPSO
bb:can pay	SOPN
bb:can still	QQRL
bb:can u	SPON
bb:can use	NROP
bb:can vote	MOPT
bb:can you	SSOK
bb:can't be	LaOE
bb:canada by	LaLK
bb:cancell on	OOPR
bb:car insurance	OQPP
bb:car park	OOPR
bb:card :	NWPK
bb:card again	XLOM
bb:card by	IKM_
bb:card ending	RSPK
bb:card expir	OWOK
bb:card on	cFOI
bb:card payment	ROPO
bb:card until	OTON
bb:card valid	OZOH
bb:card will	ZOPH
bb:card you	NTPN
bb:care of	TOON
bb:cargará en	VMON
bb:cargo :	TNPN
bb:carol by	OPOS
bb:carri on	RSPL
bb:carri out	NOOT
bb:carte de	MWNN
bb:cash or	SOON
bb:cash to	ROPO
bb:ceas on	OUPL
bb:ceas to	OWOK
bb:cease on	NYPJ
bb:cease to	MbOA
bb:certificate for	NTOO
bb:certificate is	NYOJ
bb:certificate laps	OWOJ
bb:certificate valid	OVPK
bb:cette somme	VMON
bb:chang on	ORPO
bb:chang to	OKPV
bb:change on	OOOR
bb:charg due	UPPK
bb:charg for	OOPS
bb:charg on	ZLPK
bb:charg to	XMPK
bb:charge for	NLPV
bb:charge is	SPPN
bb:charge of	MOPU
bb:charge the	VOPK
bb:check #	SPPN
bb:check $	KOPV
bb:check at	SOOO
bb:check date	NOPS
bb:check for	MNOU
bb:check in	PNOS
bb:check out	MSOQ
bb:check up	ONPT
bb:check will	LOOU
bb:cheque by	ROQN
bb:cheque for	UNNO
bb:cheque no	OOPR
bb:chk #	OOPQ
bb:choir is	NQPQ
bb:choose a	NOUN
bb:chrg premium	OPPQ
bb:christma do	MOPS
bb:city local	OOPR
bb:claim for	OOTN
bb:claim of	MNPU
bb:claim process	OLOU
bb:clas #	N]PE
bb:class start	OOOS
bb:clean is	QOPQ
bb:clear by	cMJF
bb:clear fund	UPOM
bb:clear it	QOSM
bb:clear on	MNPU
bb:clear the	UPOL
bb:client account	RPPO
bb:clos :	NOPT
bb:clos balance	NOPT
bb:clos date	RROM
bb:clos for	PLOU
bb:clos from	ONPT
bb:clos its	XOPI
bb:clos on	JaRH
bb:clos to	RKOU
bb:close of	ZRNG
bb:close on	M[a<
bb:cloud storage	OQPP
bb:club :	SQPL
bb:co #	OTPL
bb:co op	ROPN
bb:coach leav	NOPS
bb:collect #	TOPM
bb:collect :	OOPR
bb:collect from	MMOV
bb:collect it	LOSR
bb:collect on	YNPI
bb:collect the	SPSJ
bb:collect this	WOPJ
bb:collect £	TOPM
bb:collection plann	MOOT
bb:columbu mckinnon	LJNa
bb:com #	POPQ
bb:come and	LQRQ
bb:come back	KQOU
bb:come by	SNKT
bb:come down	NNPT
bb:come for	QNPQ
bb:come home	POPR
bb:come in	QNNR
bb:come off	RaME
bb:come on	NMOV
bb:come out	WMOM
bb:come to	HgPA
bb:coming to	NPPR
bb:coming up	TRPJ
bb:commenc on	MPPS
bb:commenc {x}	OWPK
bb:commence on	NOPS
bb:commission expir	ONOT
bb:commission on	OOPS
bb:complet by	KWNP
bb:complet on	OQPP
bb:complete the	PORO
bb:completion is	ONPR
bb:compte le	VNOM
bb:concert is	NOPS
bb:conclud on	MaPD
bb:confidentiality agreement	MMOW
bb:confirm by	NOTN
bb:confirm that	MOOU
bb:confirm your	NPRP
bb:constaté le	NOPR
bb:contact lens	OROP
bb:content will	NPPR
bb:contract is	OSPN
bb:contract period	PTPL
bb:contract were	OOPR
bb:contract with	OLOV
bb:copy of	OPSO
bb:corn exchange	OOOS
bb:correct at	ONOT
bb:cottage will	OOPQ
bb:could you	WNLO
bb:council tax	OOOR
bb:course is	ONPS
bb:course on	ORPO
bb:court on	NOPS
bb:cover :	OSPN
bb:cover ends	PXPH
bb:cover from	OMPT
bb:cover is	OSPN
bb:cover on	OSPO
bb:cover start	PNPS
bb:cover to	OZOG
bb:cover you	OOOS
bb:coverage begin	POPR
bb:coverage date	OUPM
bb:coverage period	PQPP
bb:credit #	OOPR
bb:credit card	QNOQ
bb:credit limit	OPPR
bb:credit on	LOPV
bb:credit to	OMOT
bb:crown court	OOPR
bb:cs #	MNPU
bb:cs sa	OPPR
bb:cuenta el	WNOL
bb:current account	LOPU
bb:current licence	OSPN
bb:current month	JMOZ
bb:current until	PTPM
bb:cut off	aLOH
bb:d #	JWOP
bb:d .	PSPM
bb:d o	OMPT
bb:d'ici au	WOOK
bb:dagteken :	MMPV
bb:daily until	OHOZ
bb:dann zu	OOOS
bb:das geld	NMNV
bb:das guthaben	MOOU
bb:data de	ONPS
bb:data di	ORPO
bb:date :	LEGh
bb:date and	OOPR
bb:date d'expiration	MYOK
bb:date de	LKOY
bb:date description	HNOZ
bb:date due	pLO5
bb:date filed	OOPR
bb:date for	dRO;
bb:date is	NLPV
bb:date issu	NQPQ
bb:date limite	]NPE
bb:date mail	ONPS
bb:date of	5RHr
bb:date on	OZPG
bb:date prepar	ONPT
bb:date s	LbPC
bb:date time	PPPQ
bb:date transaction	MOPT
bb:date {x}	aUP?
bb:dated :	NKOX
bb:dated as	LKNa
bb:dated this	NOOS
bb:dated {x}	SNOO
bb:datum :	MKPY
bb:day :	KUOQ
bb:day after	TKPQ
bb:day before	TNOO
bb:day for	aNU<
bb:day is	KWOO
bb:day of	LaNJ
bb:day on	NLTQ
bb:day to	UMUI
bb:day up	RLPS
bb:day with	OPOR
bb:day you	MSPP
bb:days :	UNPM
bb:days ahead	TOPM
bb:days and	KTRO
bb:days from	OOPQ
bb:days i	SPPM
bb:days of	YMNL
bb:days so	SNMR
bb:days that	KSSO
bb:days to	ORPO
bb:dc #	UPPK
bb:dd :	QOPQ
bb:de #	VINS
bb:de $	WOPJ
bb:de cargo	WNPL
bb:de emisión	MLOX
bb:de facturación	NMPU
bb:de la	POMT
bb:de nacimiento	NNPT
bb:de naissance	NNPT
bb:de nous	QNUL
bb:de pago	ZMOJ
bb:de paiement	ZNPH
bb:de residencia	NWOL
bb:de séjour	MWNO
bb:de votre	PSOM
bb:deal on	NOPS
bb:dear customer	PRPO
bb:dear sir	OLPU
bb:dear tenant	QOQO
bb:debit card	PRPN
bb:debit date	TOPM
bb:debit of	MOPT
bb:debit on	aNPB
bb:declaration effective	OSPO
bb:deduct from	]OPE
bb:del #	SOPN
bb:del {x}	QNUM
bb:delinquent after	hEOD
bb:delinquent if	WMOL
bb:deliver by	NPNT
bb:deliver on	NOPR
bb:delivery on	MMOW
bb:den beitrag	UOOM
bb:den betrag	[NMJ
bb:den fälligkeiten	OOOS
bb:den rechnungsbetrag	TOOM
bb:deposit $	LOPU
bb:deposit at	TOOM
bb:deposit by	OPOR
bb:deposit for	SOPM
bb:deposit on	NOPT
bb:deposit receiv	MOOU
bb:deposit £	WOPJ
bb:der betrag	]MNH
bb:der rechnungsbetrag	LNOV
bb:description amount	LOPU
bb:description charg	NOPS
bb:desk :	QOPP
bb:desk by	NOQQ
bb:detail bill	OOPR
bb:detail by	LOXN
bb:die hauptversammlung	OOOR
bb:die rechnung	SNOQ
bb:die wohnung	NQOQ
bb:die zeit	OSPN
bb:dies on	O^OC
bb:diesen bescheid	NMWM
bb:direct debit	WGNT
bb:direct deposit	KPPV
bb:disappear on	NYPJ
bb:discharg :	PNPR
bb:discharg by	WOMN
bb:discharge :	POPQ
bb:discharge date	NLPU
bb:disclosure agreement	NNOU
bb:disregard the	MPOT
bb:dit bedrag	PNOS
bb:do it	MMUQ
bb:do on	WNPK
bb:do so	UQSG
bb:dob :	MKOY
bb:doc no	OOPR
bb:document issu	POPR
bb:done by	KNUR
bb:done on	MYPJ
bb:done {x}	NOPS
bb:door is	OIPY
bb:door on	NOPS
bb:down as	OTPM
bb:down for	POPQ
bb:down on	LROR
bb:draw :	OOOR
bb:draw to	OPPP
bb:drei abende	ONPS
bb:drei filme	ONPS
bb:driv licence	OROQ
bb:drop in	PPPQ
bb:drop it	ROSM
bb:drop off	NROQ
bb:du #	MOPT
bb:du {x}	NPOS
bb:due :	SWOG
bb:due back	JOaK
bb:due before	KSMT
bb:due by	FXLV
bb:due date	~?L-
bb:due for	OWPJ
bb:due in	OOPR
bb:due on	[BRQ
bb:due the	UPPL
bb:due to	=TNa
bb:due {x}	MOPT
bb:délivré le	ORPO
bb:e #	NOPT
bb:e .	YPOH
bb:e mail	KPRS
bb:e transfer	NOPS
bb:each month	ONPR
bb:early bird	OJPW
bb:early on	NNPU
bb:edition #	OOPR
bb:ee ee	NOOT
bb:effect from	LTOQ
bb:effect on	NUPM
bb:effect until	OSPO
bb:effective :	ONPS
bb:effective as	OOPS
bb:effective date	PJOX
bb:effective from	OLPU
bb:effective {x}	OgP:
bb:el día	OTOM
bb:el recibo	PNOS
bb:el {x}	RNOP
bb:electric meter	OOPR
bb:emisión :	NNPT
bb:empiezan el	OMOU
bb:employ by	OOOS
bb:employment :	OOPR
bb:en la	NOOT
bb:en ligne	RNSL
bb:en met	L[RG
bb:en su	YMOK
bb:en vigor	NONU
bb:end :	MROR
bb:end date	KlO;
bb:end of	ZbM6
bb:end on	GZNQ
bb:ended on	MJOZ
bb:endet am	MaNI
bb:endet somit	M[OI
bb:ending #	RSOL
bb:ending balance	NPPR
bb:ending on	OTPM
bb:ends :	N[PG
bb:ends at	NSPO
bb:ends on	CcMM
bb:enter into	NNOU
bb:enter on	ONPR
bb:entre le	MNSR
bb:equal ones	VPPK
bb:erlischt am	N]OF
bb:estimat delivery	MMNX
bb:estimat read	PPPQ
bb:et le	PNTO
bb:eur #	SPPN
bb:even is	OOPR
bb:even with	ORPP
bb:event :	OOPR
bb:everyone who	NOPS
bb:exam :	PPPQ
bb:exam is	MNOV
bb:examination :	OOPR
bb:example is	NUPM
bb:exchang on	OMPT
bb:exchange commission	OOPS
bb:exchange on	OOOS
bb:exchange rate	NNNV
bb:exercis prior	ONPT
bb:exigible le	UOPM
bb:exp .	MWOM
bb:expect it	MOMW
bb:expect the	OPOR
bb:expect to	EJHi
bb:expens claim	NPPS
bb:expir #	NTPN
bb:expir :	PaOE
bb:expir at	NTPM
bb:expir on	CcMM
bb:expiration #	NUPL
bb:expiration :	NgP<
bb:expiration date	LgO>
bb:expire on	KaPJ
bb:expiry :	NYPJ
bb:expiry date	H{N.
bb:expiry of	NXPJ
bb:extraction on	OOPR
bb:f .	RQOM
bb:facturación :	NMPU
bb:facture du	OMPT
bb:facture n	MNPU
bb:factuur #	OOPS
bb:faire parvenir	VNOM
bb:fait à	MKNZ
bb:fall away	MTPP
bb:fall due	_OOD
bb:fall on	bIOE
bb:far as	NZOI
bb:fare #	POPR
bb:fdia #	NOPS
bb:february and	OSPN
bb:fecha de	MJN[
bb:fecha límite	]NOE
bb:fee #	ROPP
bb:fee $	QOPP
bb:fee for	OMPT
bb:fee from	QOOQ
bb:fee of	QOPP
bb:fee period	NOOT
bb:fees of	ROPO
bb:fees on	VNPL
bb:fell due	JNOY
bb:file #	OPPR
bb:file form	RPOO
bb:file your	MOPS
bb:filed :	OOPR
bb:filed with	OOPS
bb:filing statu	MOPT
bb:fill in	NOWK
bb:filme :	ONPS
bb:fin le	JaNG
bb:final balance	XOPJ
bb:final bill	NOOT
bb:final date	ZOPG
bb:final day	PQOP
bb:final payment	TNPN
bb:finanzreport nr	NOPS
bb:findet am	NNOU
bb:fine of	RPPO
bb:finish :	RPOO
bb:finish by	JKL_
bb:finish on	HuM6
bb:first aid	OOPR
bb:first being	POPQ
bb:first collection	XOPI
bb:first day	SJNU
bb:first half	OOPR
bb:first lesson	POPQ
bb:first match	MOOU
bb:first of	VOPL
bb:first on	TOPM
bb:first one	QOOP
bb:first payment	INOZ
bb:first time	VNPL
bb:five year	OTPM
bb:fixed for	ONPT
bb:fixed rate	NUPM
bb:fixed term	OWOK
bb:fixed until	OSOO
bb:flat #	MQPR
bb:flight from	OMPT
bb:flower rota	NPXJ
bb:fly on	NNPT
bb:follow by	MONV
bb:follow on	UOPL
bb:for #	IXOQ
bb:for :	NTPO
bb:for $	NOPT
bb:for a	NKZM
bb:for all	SQPM
bb:for an	NPRP
bb:for another	NRPP
bb:for anyone	LOOV
bb:for beginner	ONPS
bb:for by	KONX
bb:for collection	OPPQ
bb:for delivery	OOPR
bb:for five	OTPM
bb:for four	ONPS
bb:for free	OXPJ
bb:for good	ROPO
bb:for it	XJMQ
bb:for mr	QOPP
bb:for new	NJOY
bb:for one	NRPQ
bb:for our	NSOQ
bb:for over	OPPQ
bb:for paying	TNOO
bb:for payment	iMN<
bb:for period	POPR
bb:for renewal	LZPJ
bb:for that	VMPM
bb:for the	[8La
bb:for this	RRUG
bb:for three	OSPO
bb:for travel	OSPN
bb:for twelve	NSPO
bb:for two	MUPO
bb:for until	OSOO
bb:for which	RQON
bb:for work	OSPN
bb:for you	HWTM
bb:for your	ITKX
bb:for {x}	PLPT
bb:for £	POPR
bb:force on	OOPR
bb:force until	NVOM
bb:force up	NQOR
bb:form #	OOOS
bb:form back	OPYI
bb:form by	NNRR
bb:form to	LOWN
bb:forward #	NPPR
bb:forward to	PPOQ
bb:four week	RMRP
bb:free delivery	OKOW
bb:free entry	NROQ
bb:free for	NOOT
bb:free hear	PPPQ
bb:free to	OPPR
bb:free trial	OSPO
bb:free until	TJOR
bb:friday {x}	PNPS
bb:from #	KJPa
bb:from :	OKPV
bb:from monday	OOPQ
bb:from small	MPPS
bb:from the	KNUR
bb:from us	KRNU
bb:from you	yFR/
bb:from your	~IN%
bb:from {x}	ErL=
bb:from £	OPPQ
bb:fuel payment	JOOX
bb:full amount	WOOK
bb:full by	SONO
bb:full on	PNPR
bb:full payment	XOPI
bb:fund by	TOIT
bb:funeral director	PMOT
bb:further to	OMOU
bb:fällig am	^KOG
bb:für den	SOOO
bb:für die	MRRO
bb:für sie	NOOT
bb:g #	NVPL
bb:garden waste	NLOW
bb:gas safety	OQOQ
bb:gas used	NNPT
bb:gate on	OOPR
bb:gave on	ONPS
bb:gave you	RTPJ
bb:gave your	ORPO
bb:gegen diesen	NMWM
bb:geldig t	NPNT
bb:geldig tot	M[NJ
bb:gender :	OOPR
bb:generat on	PPPQ
bb:get it	SMOQ
bb:get the	QSPL
bb:get your	PMRQ
bb:gift card	LOOW
bb:gilt bis	MQLU
bb:give you	VQMK
bb:given to	TOPM
bb:given until	VOPK
bb:go back	MNOV
bb:go by	RPLR
bb:go into	OOPR
bb:go on	UPOL
bb:go out	PQOP
bb:go to	QMQQ
bb:go up	MOPT
bb:goes back	MOOU
bb:goes on	MROR
bb:goes out	[KPJ
bb:goes up	MOPT
bb:going to	QQON
bb:gone after	NQPQ
bb:gone on	LUPP
bb:good after	MVON
bb:good for	KYOL
bb:good on	QPPO
bb:good through	MVNN
bb:good thru	ORNQ
bb:good to	OROO
bb:good until	JTMT
bb:good up	NSOP
bb:goodbye on	OUPM
bb:got it	ROOO
bb:got your	HMO[
bb:grace period	ZMOJ
bb:grant for	OWPJ
bb:grant on	OMPT
bb:grant to	RVPI
bb:grant up	OQPP
bb:grateful for	TPOM
bb:green on	OSPO
bb:ground rent	XLPL
bb:guarantee on	M^OF
bb:gym membership	OSOO
bb:gültig ab	OLPV
bb:gültig bis	KZJR
bb:gültig vom	OXOI
bb:h #	ONPS
bb:h in	OOPR
bb:had the	NOPS
bb:had your	PMOT
bb:half $	VOPK
bb:half of	WOOK
bb:half price	LKOZ
bb:half term	QLNU
bb:half year	VNPM
bb:half £	NPOS
bb:hall for	NOPS
bb:hall on	OOPR
bb:hand by	SRQI
bb:hand in	OOWL
bb:hand it	OOOS
bb:hand out	OMOU
bb:hand over	QNMT
bb:has an	OSPN
bb:has been	SIMW
bb:has not	SOMQ
bb:has promis	KOMY
bb:has to	[VHF
bb:has until	LDNa
bb:hasta el	PTSI
bb:have a	OPSN
bb:have been	GQOY
bb:have effect	NYOI
bb:have had	MORR
bb:have it	KQOU
bb:have left	L[MM
bb:have moved	PMPT
bb:have not	QSNN
bb:have paid	OOOS
bb:have the	GQLa
bb:have to	WLQL
bb:have until	jLN=
bb:have you	NQPQ
bb:have your	ZOSD
bb:haven't had	QPNQ
bb:health form	MOYK
bb:health plan	LPSQ
bb:hear from	ONRR
bb:hear on	POPQ
bb:heard on	ONPS
bb:heat in	NOOS
bb:held at	OOPR
bb:held on	NNPU
bb:held till	OOPR
bb:held until	RLOR
bb:here by	aNII
bb:here on	QNPQ
bb:hereby summon	PPPQ
bb:hereby to	PPPQ
bb:het bedrag	aMMJ
bb:het openstaande	UNNO
bb:him by	LOQT
bb:him on	RPPO
bb:hire of	OVPK
bb:ho #	PSPM
bb:hold for	NVPL
bb:hold good	NJOX
bb:hold it	WKRM
bb:hold on	OOOS
bb:hold until	MRNR
bb:hold with	OVOL
bb:holiday :	POPQ
bb:holiday your	SNPO
bb:home leave	PPPQ
bb:home on	QMOS
bb:hope to	QOOR
bb:house on	ORPO
bb:hrs of	OUPK
bb:htm confidentiality	NNPT
bb:i e	ZROE
bb:i have	SOOP
bb:i will	ONPS
bb:id :	OQPQ
bb:id no	OOPR
bb:if it	ZOLK
bb:if it's	TOPM
bb:if not	VQPI
bb:if paid	VNNN
bb:if the	VQKN
bb:if this	URPH
bb:if unpaid	YMOK
bb:if we	PQRM
bb:if you	9ELu
bb:if you'd	TOQL
bb:if your	NOOT
bb:if £	QOOQ
bb:ignore the	MOOU
bb:ihnen am	ONPS
bb:ihnen bis	HMNa
bb:ihnen wird	POPQ
bb:ihr personalauswei	NYNJ
bb:ihre kündigung	NUNO
bb:ihre zahlung	QMNT
bb:in #	TUPH
bb:in :	PPPQ
bb:in a	RNOQ
bb:in advance	XOOK
bb:in and	OOUM
bb:in any	JNRV
bb:in at	PPRN
bb:in before	RORM
bb:in block	NQOR
bb:in book	POPQ
bb:in by	gIT=
bb:in date	OOPR
bb:in for	RMOR
bb:in force	JaLI
bb:in full	UMMR
bb:in fund	QPNQ
bb:in my	PTPL
bb:in on	SFOX
bb:in one	WOOL
bb:in order	OWOJ
bb:in our	^NNG
bb:in place	OQPP
bb:in shop	ORPP
bb:in the	Q?XX
bb:in this	NMOV
bb:in time	PPOQ
bb:in two	QRPN
bb:in use	OMOT
bb:in writ	HT]G
bb:in your	%UI}
bb:inc .	OOPS
bb:includ in	ONPS
bb:income #	JPPV
bb:income tax	NOPS
bb:information on	TPPM
bb:inspection sticker	OUPM
bb:install on	POPQ
bb:installment $	UOPL
bb:installment due	MPPT
bb:instalment #	_NPD
bb:instalment of	VMOM
bb:instead of	ROPP
bb:insurance :	M]OG
bb:insurance from	OSPN
bb:insurance is	OQPQ
bb:insurance you	NVPM
bb:insurer must	KOLZ
bb:interest free	NYPI
bb:interest on	NPPS
bb:interest party	OOOS
bb:interest rate	NQPQ
bb:interest was	OOPR
bb:international sdn	OOPS
bb:internet transfer	KOPV
bb:into a	SPON
bb:into as	POPQ
bb:into on	OOPR
bb:into the	PNQQ
bb:into your	?MOe
bb:inv #	KPPU
bb:inv no	NOPS
bb:invoice #	INOZ
bb:invoice :	POPQ
bb:invoice date	NHOa
bb:invoice is	OPPQ
bb:invoice no	OPPQ
bb:invoice number	TOPL
bb:invoice of	OOPR
bb:is #	POPQ
bb:is accept	NVOM
bb:is asked	[OOF
bb:is back	OOOR
bb:is being	NPPS
bb:is book	MJOY
bb:is by	NM[J
bb:is clos	JIO_
bb:is coming	OPOR
bb:is dated	NSPO
bb:is done	OTPN
bb:is due	QSTH
bb:is effective	NLPV
bb:is enter	OOPR
bb:is expect	SMPP
bb:is expir	OUPL
bb:is fixed	ONPS
bb:is for	SPOM
bb:is free	NNPU
bb:is from	OUPM
bb:is geldig	NVON
bb:is gone	NRPP
bb:is good	KaOJ
bb:is grant	NWPK
bb:is held	WLPM
bb:is in	MTMR
bb:is left	TRPJ
bb:is made	OJOX
bb:is need	UIRP
bb:is no	NQOQ
bb:is not	LNOW
bb:is now	TMOQ
bb:is on	K@Ng
bb:is only	MTOP
bb:is open	RNPP
bb:is over	IaOH
bb:is owed	UOOL
bb:is paid	XROG
bb:is payable	[KOK
bb:is plann	OLPV
bb:is receiv	NOPS
bb:is register	OVPK
bb:is requir	MNNW
bb:is schedul	UMPO
bb:is shut	OKPW
bb:is terminat	NXPK
bb:is the	MRPQ
bb:is to	kJL?
bb:is under	NROP
bb:is until	OUPM
bb:is up	GkO@
bb:is valid	JWNQ
bb:is want	VNPL
bb:is with	POOR
bb:is your	OYOI
bb:isn't here	UONN
bb:issu :	MPOS
bb:issu by	LTNQ
bb:issu date	NOPR
bb:issu on	MLPW
bb:issu this	OQPP
bb:issue :	NQPQ
bb:issue date	GQOY
bb:issue of	OSPN
bb:ist am	XGMT
bb:ist bis	MVUH
bb:ist fällig	TSOJ
bb:it after	OQPP
bb:it again	ROPO
bb:it arriv	TOON
bb:it back	KOVQ
bb:it before	PQNQ
bb:it by	SIJZ
bb:it can	MYOK
bb:it come	NTPN
bb:it dated	VOPL
bb:it ends	NTPN
bb:it expir	OTPM
bb:it from	PMNU
bb:it in	POOR
bb:it is	UUNH
bb:it isn't	UONM
bb:it must	POOR
bb:it no	TOON
bb:it off	SPRL
bb:it on	WJNR
bb:it open	NROQ
bb:it out	LOSR
bb:it reach	TPON
bb:it replac	NNOU
bb:it should	QOKU
bb:it so	RPOO
bb:it stop	NRPP
bb:it to	SLRP
bb:it until	SJVL
bb:it up	[MMK
bb:it was	JPOV
bb:it will	JTNT
bb:it'll be	JMN[
bb:it's due	NSOP
bb:it's good	OMOU
bb:its close	NQOQ
bb:its door	OOPS
bb:its end	NVPL
bb:its natural	OUOL
bb:its term	OUPL
bb:its validity	OQPP
bb:its way	NNOU
bb:itself is	POOR
bb:je #	WPPJ
bb:john smith	OOPR
bb:join :	OOPR
bb:judgment was	OOPQ
bb:junta del	NNOU
bb:jury service	OTPM
bb:just after	SOPN
bb:k #	OOPR
bb:kartenzahlung #	OOPR
bb:kaution von	SOOO
bb:keep it	OTSJ
bb:keep the	PQNR
bb:keep your	WNOL
bb:kes #	SOPN
bb:keys on	QWPI
bb:kindly make	SPOO
bb:kindly pay	VOOK
bb:kindly put	PPOQ
bb:kl #	OOPR
bb:km h	NOPS
bb:know by	EPcH
bb:kontoauszug nummer	OOPR
bb:kraftfahrtversicherung nr	OOPR
bb:ksh #	aNOB
bb:kwh on	MNPU
bb:kx #	NSPO
bb:können sie	KYSI
bb:l #	ONPS
bb:la comunidad	UNOO
bb:la devolución	KOOX
bb:la junta	NNOU
bb:la multa	OOOR
bb:la période	NOPS
bb:ladwp com	POPQ
bb:lady day	TNPN
bb:land in	MOPT
bb:landlord has	OMOU
bb:lane will	OPOQ
bb:laps on	HaNJ
bb:lapse on	NVPM
bb:laptop is	RPPN
bb:las clas	OLOV
bb:last #	OOPR
bb:last date	cPO=
bb:last day	RjU/
bb:last done	LMOW
bb:last instalment	MNOV
bb:last on	VOPK
bb:last one	TOPN
bb:last order	OROP
bb:last pay	KPPV
bb:last payment	CNO_
bb:last service	OPPQ
bb:last time	OTPN
bb:last until	MaOH
bb:last updat	MNPV
bb:last year	RQOO
bb:late fee	POPR
bb:late on	QNPQ
bb:later than	_Da=
bb:latest by	POVK
bb:lbs #	MNPU
bb:le {x}	ORSL
bb:lease agreement	OOPR
bb:lease begin	PRPO
bb:lease expir	OTPM
bb:lease is	RPPN
bb:lease of	OOPS
bb:lease on	OMPT
bb:lease shall	OVPK
bb:lease term	MRPR
bb:least #	KSOS
bb:leav the	NQPQ
bb:leav us	MNPU
bb:leav your	eMO?
bb:leave canada	MaLJ
bb:leave it	VOOL
bb:leave to	NSOP
bb:leave your	]MPG
bb:leclerc emil	ORPO
bb:left the	L[MM
bb:left your	MOPU
bb:leistungsdatum :	ONPT
bb:lesson on	TOPN
bb:let me	JO[M
bb:let the	OPSO
bb:let us	SNTK
bb:let you	MSMS
bb:lets you	OSPN
bb:letter agreement	POPQ
bb:letter of	ONPS
bb:level #	OOPR
bb:library on	OOUM
bb:licence for	NSPN
bb:licence is	OTPL
bb:licence to	OVPL
bb:licence was	PNPS
bb:licence with	OQOP
bb:liefer und	ONPT
bb:lieu le	NLNX
bb:lift was	PQPO
bb:like to	WOOK
bb:like you	SOPN
bb:limit total	NPPS
bb:limite de	ZNPH
bb:line rental	NTON
bb:list for	ONPT
bb:loan was	ONPS
bb:local tax	OOPR
bb:lodg at	RROM
bb:lodg by	QOUK
bb:lodg with	PORO
bb:long as	UPOM
bb:longer be	NWOM
bb:look after	PQOO
bb:look again	ONUN
bb:look at	JMVS
bb:look for	NOOT
bb:look out	JOOX
bb:loopt tot	NUNO
bb:lose its	OSPO
bb:lot #	OOPR
bb:ltd .	ONPS
bb:lyon le	OMOU
bb:läuft am	LaNI
bb:límite de	WNOL
bb:m .	OTPN
bb:made and	ONPS
bb:made between	OPPQ
bb:made by	KOSR
bb:made in	MPRR
bb:made on	MJOZ
bb:mail by	IOOY
bb:mail it	POQP
bb:mail on	OOPR
bb:make it	POSO
bb:make payment	UPNN
bb:make sure	SPON
bb:make your	OMRQ
bb:management limit	OOOS
bb:match on	NPPR
bb:matur on	NUPM
bb:maturity date	LaOE
bb:max mustermann	OPPR
bb:may be	ONSP
bb:may we	TPON
bb:mckinnon corporation	LJNa
bb:me before	SOOO
bb:me by	aLPD
bb:me have	NPTO
bb:me know	LOWN
bb:me your	ROVJ
bb:meet :	OPPQ
bb:meet itself	OOPR
bb:meet of	RNOQ
bb:meet on	QOOQ
bb:member since	OSOO
bb:membership will	OUPK
bb:merci de	PNXI
bb:met by	PMPT
bb:meter detail	OOPR
bb:meter read	IKN^
bb:meter was	PPPQ
bb:mi #	SPPN
bb:mid term	OMOT
bb:midnight of	OXPI
bb:midnight on	N_NE
bb:minimum term	MaOG
bb:minut of	LNOW
bb:minute presentation	OPQP
bb:mit dem	NVOL
bb:monday {x}	OPPQ
bb:money by	aNIM
bb:money in	[OLI
bb:money is	ROOP
bb:money should	NNOU
bb:month :	HQOX
bb:month and	OXPI
bb:month commenc	KWPN
bb:month end	ULOP
bb:month ending	NTPN
bb:month free	MPPT
bb:month of	PNPS
bb:monthly topical	OOPR
bb:morn of	SOON
bb:move in	QOPP
bb:move out	NSNQ
bb:move to	QLNU
bb:moved in	OOPR
bb:moved out	OMPT
bb:moved your	PMPT
bb:must arrive	POWK
bb:must be	WZ_/
bb:must clear	TONN
bb:must decide	LOKZ
bb:must go	MKQW
bb:must have	QYNI
bb:must leave	LaLK
bb:must not	OPOR
bb:must pay	POOR
bb:must reach	SL[F
bb:must receive	SPON
bb:must refund	QONR
bb:mutual non	OOOR
bb:my account	STMK
bb:my card	PPPQ
bb:möglich bis	NRQO
bb:n #	KWPN
bb:nach dem	OQOQ
bb:naissance :	OOPR
bb:name :	NMPU
bb:national insurance	NJPX
bb:nd edition	OOPR
bb:nd half	UPPL
bb:nd installment	LPPU
bb:nd payment	TPPL
bb:need before	NUNO
bb:need by	MRZF
bb:need it	VONM
bb:need not	HNPZ
bb:need the	XSOF
bb:need to	KQVO
bb:net pay	MPPS
bb:new car	OLPU
bb:new card	NMMX
bb:new delhi	OPPQ
bb:new one	ROOP
bb:new price	SOPM
bb:new rate	NNPU
bb:new tariff	OOPR
bb:new year	OOTN
bb:new york	UPPL
bb:next :	XNPJ
bb:next bill	ORNP
bb:next check	NTNO
bb:next clean	MOOU
bb:next draw	OOOR
bb:next inspection	G^NM
bb:next meet	MOOT
bb:next meter	KNOY
bb:next payment	OOPR
bb:next schedul	LNOV
bb:next service	LVPN
bb:next statement	MNPU
bb:next test	M_NF
bb:next £	TOPM
bb:night of	ONPS
bb:no .	IROW
bb:no :	LMPX
bb:no change	NOOT
bb:no cs	PPPQ
bb:no good	NQRP
bb:no later	WJaC
bb:no lesson	OOOS
bb:no longer	M]OG
bb:no payment	KOOW
bb:no school	POPQ
bb:no water	PPPQ
bb:noch bis	H^KP
bb:nominat account	LOPU
bb:non disclosure	OOOS
bb:nondisclosure agreement	OOPR
bb:noon on	SPYC
bb:not after	TRPJ
bb:not be	JVMS
bb:not been	UOON
bb:not have	PLNU
bb:not later	WJTK
bb:not paid	ZOOH
bb:not valid	OPOS
bb:notary commission	OMOU
bb:note :	SNPN
bb:noth is	LLOY
bb:noth to	INOZ
bb:noth until	NOPT
bb:notice :	OMTQ
bb:notice date	NMPV
bb:notice of	NMOV
bb:notice on	NTPN
bb:nous faire	TOOM
bb:now due	SOPN
bb:now on	OOPS
bb:now pay	NOPT
bb:now runs	PUPL
bb:nr .	LUPP
bb:nsw #	POPP
bb:number #	SQOL
bb:number :	KJPa
bb:number by	POSN
bb:nummer #	OOPR
bb:nun opt	OPPQ
bb:nur noch	LTMT
bb:ny #	VPPK
bb:o #	OOPR
bb:oa #	OPPR
bb:occupancy tourism	NOPS
bb:of #	gBNH
bb:of $	OOOS
bb:of account	OOPR
bb:of admission	PPPQ
bb:of any	NOUM
bb:of assessment	OMOU
bb:of birth	HCNg
bb:of busines	WPOK
bb:of contract	OXPI
bb:of cover	OTPN
bb:of date	O[PF
bb:of discharge	OOPR
bb:of each	QNPQ
bb:of employment	OOPR
bb:of examination	OOPR
bb:of expiration	OTPN
bb:of expiry	JsO5
bb:of grace	cIOE
bb:of insurance	NaOC
bb:of interest	RNOQ
bb:of issue	RGNY
bb:of it	OROP
bb:of its	OTPN
bb:of join	OOPR
bb:of kes	SOPN
bb:of loss	ONPS
bb:of membership	ONOT
bb:of one	NNPT
bb:of our	NNTQ
bb:of payment	QOPP
bb:of r	ROPO
bb:of registration	NNPS
bb:of rs	SNPN
bb:of service	NQPR
bb:of the	A]UN
bb:of these	OUPL
bb:of this	QRON
bb:of title	OPPQ
bb:of travel	OUOL
bb:of validity	OQPQ
bb:of which	OQPP
bb:of work	OLPV
bb:of your	aOV;
bb:of {x}	SSOL
bb:of £	ILOa
bb:of €	QOPP
bb:off a	NOPT
bb:off for	ONPT
bb:off from	ONPS
bb:off if	PPPQ
bb:off in	NSOQ
bb:off on	JiN?
bb:off the	F[PO
bb:off to	NNOU
bb:off your	bJOE
bb:offer ends	OJOX
bb:offer of	OMPT
bb:office by	LNaF
bb:office clos	VOOM
bb:office is	SJOT
bb:office not	RORL
bb:office of	NOOT
bb:office on	LOPV
bb:office until	TROK
bb:ohne abzug	aMNI
bb:on #	OOPR
bb:on :	KMOY
bb:on account	WPPJ
bb:on anyth	SOOO
bb:on file	TOPN
bb:on friday	ROPO
bb:on from	OOPQ
bb:on it	RPOP
bb:on its	NNPT
bb:on monday	ROOP
bb:on new	ONPS
bb:on or	YINP
bb:on order	OOOS
bb:on our	STOJ
bb:on purchas	QQPN
bb:on sale	MLOW
bb:on sat	NOPS
bb:on saturday	OPPR
bb:on sunday	SPPM
bb:on the	IU[H
bb:on this	LWON
bb:on thursday	ONPS
bb:on till	NSOP
bb:on to	NQSM
bb:on tuesday	MNOV
bb:on until	OOPR
bb:on wednesday	PPPQ
bb:on you	OOPR
bb:on your	@oOB
bb:on {x}	OFZP
bb:one by	ROOQ
bb:one go	WOOL
bb:one in	NTOO
bb:one on	TNPN
bb:one year	OSPN
bb:ones dated	VPPK
bb:online before	SNSK
bb:online by	SNXH
bb:online from	NOOT
bb:only good	OQOQ
bb:only till	OTPN
bb:only to	QPOP
bb:only until	OWPJ
bb:only up	OQOQ
bb:open again	POPR
bb:open balance	LOPV
bb:open date	OOPR
bb:open day	QOOQ
bb:open for	NQOQ
bb:open hour	POPQ
bb:open late	OOPS
bb:open on	LLOY
bb:open the	OXPJ
bb:open to	RNPP
bb:open until	RMOR
bb:openstaande bedrag	UNNO
bb:opt :	OPPQ
bb:or about	JNPX
bb:or after	JIO^
bb:or around	NOPS
bb:or before	jSN6
bb:or just	SOPN
bb:or more	OPPR
bb:or on	SSPJ
bb:or three	VPPK
bb:ord #	OPPQ
bb:order :	MRPQ
bb:order before	OMOU
bb:order by	HQJ]
bb:order date	OOPQ
bb:order on	OOPR
bb:order plac	LOPU
bb:order to	NPPS
bb:order until	OUOL
bb:order your	OOOR
bb:other #	RSPK
bb:other driver's	QONS
bb:other half	RPPN
bb:other party	MOSQ
bb:our #	ORPO
bb:our account	YOOH
bb:our client	ZOPG
bb:our company	OOPR
bb:our hand	VOOL
bb:our invoice	UOPL
bb:our letter	POPQ
bb:our new	OOPR
bb:our office	MNRR
bb:our pric	OOPR
bb:our record	PQPP
bb:our reference	OPPR
bb:our reminder	OOPR
bb:our showroom	ONPS
bb:our warehouse	OOPS
bb:out :	O]PE
bb:out at	OPPQ
bb:out by	LTOQ
bb:out for	KMOY
bb:out from	POPQ
bb:out in	OORQ
bb:out of	ZQa9
bb:out on	RTLM
bb:out the	LQQS
bb:out to	MNOV
bb:out {x}	ROPP
bb:outside your	OPPR
bb:over #	MSPQ
bb:over on	E_OM
bb:over the	PLMW
bb:over to	RNOQ
bb:owe the	VMNO
bb:owed by	TOPM
bb:owes you	KMOY
bb:p a	SOPN
bb:p m	RQPN
bb:page #	FMSZ
bb:pago :	TNPN
bb:paid $	JPPV
bb:paid at	XOOJ
bb:paid back	ROOO
bb:paid by	]IGS
bb:paid for	MWOM
bb:paid in	SNNQ
bb:paid into	MOPT
bb:paid on	RIOV
bb:paid out	MMPV
bb:paid to	HPOY
bb:paid until	YNOI
bb:paid up	RcN=
bb:paid with	MOOT
bb:paid within	XOOJ
bb:paiement :	XNPJ
bb:para el	NOPS
bb:parasite contr	OOPR
bb:parent even	NNOU
bb:parish hall	PPPQ
bb:park permit	NTPN
bb:part #	PMPS
bb:part of	QRPM
bb:parti have	OOPR
bb:party added	OOOS
bb:party on	QOPQ
bb:pass is	OUPM
bb:passport runs	OQPP
bb:patient :	MLOX
bb:pay #	TOOM
bb:pay $	SPPN
bb:pay at	VOOL
bb:pay before	aLNJ
bb:pay by	qLC@
bb:pay date	@NPc
bb:pay dr	NPPR
bb:pay for	RSOM
bb:pay in	TOON
bb:pay increase	KPPV
bb:pay it	QOOQ
bb:pay no	TPPM
bb:pay noth	KNOW
bb:pay of	ROPO
bb:pay on	RNOQ
bb:pay online	YONJ
bb:pay out	KNPW
bb:pay period	LLPY
bb:pay the	YLHS
bb:pay this	TPON
bb:pay until	NROQ
bb:pay up	VOOL
bb:pay within	UOPL
bb:pay without	YMOJ
bb:pay you	9NNk
bb:pay your	UMOP
bb:pay £	QOPP
bb:payable before	ROOP
bb:payable by	TMIU
bb:payable in	WOOK
bb:payable on	hINA
bb:payable to	KNOX
bb:paying by	PPOR
bb:paying the	WMOL
bb:payment #	NOPR
bb:payment :	[NOH
bb:payment are	POOQ
bb:payment at	POPQ
bb:payment by	ZOIN
bb:payment date	FNP]
bb:payment due	QMOS
bb:payment for	RPPO
bb:payment from	SOPN
bb:payment is	MIO[
bb:payment must	ZOJM
bb:payment of	HNO[
bb:payment on	VNPM
bb:payment plan	QONR
bb:payment receiv	BNOa
bb:payment term	QOOQ
bb:payment that	OPPQ
bb:payment through	ROPO
bb:payment to	NOOS
bb:payment will	IOOY
bb:payment £	VPPK
bb:paynow by	NPOS
bb:pays by	SOOO
bb:pays the	ONPS
bb:penalty by	UPNM
bb:pencill in	OOOR
bb:pension on	QMPR
bb:pension was	POPQ
bb:per person	NPPS
bb:per share	POPR
bb:period :	DPM^
bb:period beginn	MMOW
bb:period cover	ORPP
bb:period end	NNPT
bb:period ending	LNOW
bb:period from	OWPJ
bb:period is	OWPJ
bb:period of	PbO?
bb:period {x}	JVNQ
bb:periodo :	POPR
bb:periodo de	NMPU
bb:permission to	OOOR
bb:permit ends	ONPS
bb:permit for	OTON
bb:person depart	OPPQ
bb:phone by	NOOS
bb:phone line	OONT
bb:piano lesson	SNPO
bb:pick up	LEWX
bb:plac by	MOPS
bb:plac on	OOPS
bb:place at	OOPR
bb:place of	OQPP
bb:place on	MMOW
bb:place until	OQPP
bb:plan :	LUOP
bb:plan end	NXPJ
bb:plan ends	OUPM
bb:plan is	NSPN
bb:plan your	TOPM
bb:plann for	QLNU
bb:please do	WOLN
bb:please hand	QPRN
bb:please pay	_NLF
bb:please remit	XONL
bb:please send	QOQN
bb:please sign	OPQQ
bb:please tell	MPVM
bb:please transfer	VOOM
bb:plot #	MUPN
bb:pls pay	RPPN
bb:plus tard	ZKMN
bb:pm on	PQa?
bb:po box	MTPO
bb:policy effective	MHP[
bb:policy expir	PSPM
bb:policy inception	NKOW
bb:policy is	MWPL
bb:policy period	LyN-
bb:policy start	OQPP
bb:policy will	OPPR
bb:poll day	ONPS
bb:post by	RNNR
bb:post dated	XOPI
bb:post office	PPOQ
bb:post on	ONPS
bb:post the	ROMR
bb:post to	NNOU
bb:postmark by	WONL
bb:pour la	NTPO
bb:pour le	XLSH
bb:pour on	PPPQ
bb:premis on	KaOJ
bb:premium of	YOPH
bb:premium retail	OPPQ
bb:prend fin	K^NJ
bb:prepar :	NMOV
bb:previou balance	MPPS
bb:pric valid	OHOZ
bb:price held	NNPT
bb:price is	VNOM
bb:price of	OQPP
bb:price on	OPPQ
bb:price until	NPOS
bb:print :	ONPS
bb:print date	OOPS
bb:print on	OPPQ
bb:prior to	ONPT
bb:pris du	OPPQ
bb:pro is	OQPP
bb:probate was	PPPQ
bb:prochain relevé	KMOY
bb:produc on	ONPS
bb:promis to	KONX
bb:proof of	JO_H
bb:protect you	OUPL
bb:provid the	SPPN
bb:prélevé le	[OPG
bb:prévu le	LNPV
bb:public on	OOPS
bb:publish on	ONPS
bb:purch #	OPPQ
bb:purchas ends	OQPP
bb:put it	RONQ
bb:put us	QPNQ
bb:période du	MNOU
bb:quarter to	RNOQ
bb:r #	bFLK
bb:ran out	NKPW
bb:rate #	aPPD
bb:rate of	NOPS
bb:rate on	NXPJ
bb:rate shown	NKOX
bb:re :	LNPV
bb:reach its	ORPO
bb:reach the	QQXF
bb:reach us	aIQF
bb:reach you	EKMd
bb:reach your	KNNY
bb:read :	PNPR
bb:read by	OOSN
bb:read date	MNPU
bb:read on	NOPS
bb:ready by	MNLZ
bb:ready on	ROPO
bb:receipt cs	OOPR
bb:receipt date	OOPQ
bb:receipt no	OOPR
bb:receiv :	OOPR
bb:receiv after	SNPO
bb:receiv by	aNTB
bb:receiv from	OOPR
bb:receiv on	NNPT
bb:receiv your	QOOQ
bb:receiv £	LPPT
bb:receive it	SOON
bb:rechnung #	OOPR
bb:rechnungsdatum :	NNPT
bb:recibo de	PMOT
bb:record date	NNPT
bb:ref :	MMPU
bb:refer to	POPR
bb:reference :	OPPR
bb:reflect in	VPOK
bb:refund the	ONPR
bb:refund to	LOPV
bb:register of	PQPO
bb:register on	OOPR
bb:register through	OVPK
bb:registration :	QNPQ
bb:registration as	OTPM
bb:registration expir	OUPL
bb:releas on	LNPV
bb:relevé de	LLOY
bb:relevé du	POPQ
bb:remain in	OUOL
bb:reminder dated	OPOR
bb:remit $	QPPO
bb:remit by	ZOKL
bb:remitt on	ROPO
bb:ren #	OWPJ
bb:rendez vous	MOPT
bb:renew before	NQOQ
bb:renew by	K^JM
bb:renew on	WRPG
bb:renew so	NQPQ
bb:renew your	NOPT
bb:renewal date	N]PE
bb:renewal declaration	OTPM
bb:renewal notice	OHOZ
bb:renewal on	LYPL
bb:renewal term	ORPO
bb:rent account	NOPS
bb:rent for	MOPS
bb:rent from	SOPO
bb:rent is	WJOO
bb:rent of	POPQ
bb:reopen on	OOPS
bb:repa pris	OPPQ
bb:replac the	MNNV
bb:reply to	LNNX
bb:report date	PPPQ
bb:report on	OPPR
bb:request on	POPQ
bb:request to	RPQM
bb:requir by	QaJE
bb:requir to	HTMW
bb:residence card	OSPN
bb:residencia caduca	NWOL
bb:resident park	ORPO
bb:rest by	RPNQ
bb:rest on	OPPQ
bb:restmüll :	OOPR
bb:retail #	OPPQ
bb:retail store	OPPR
bb:retention agreement	POPQ
bb:retir on	OMPU
bb:return by	MOUO
bb:return for	MMRT
bb:return is	LNTR
bb:return the	MOUO
bb:return this	TPLP
bb:return to	LMZM
bb:return was	POPQ
bb:review your	OLPU
bb:right to	NOOT
bb:rijbewij is	NZOJ
bb:ring us	NOVM
bb:road on	POPQ
bb:road tax	OYOI
bb:room #	NPPS
bb:room chrg	OPPQ
bb:room from	ONOS
bb:round on	QOPQ
bb:royalty statement	ONPS
bb:rs #	PMOS
bb:rs .	[MPH
bb:rt #	LNOV
bb:run of	NPPS
bb:run out	N[OI
bb:runs from	PNPR
bb:runs out	LkL>
bb:runs to	MRMT
bb:runs until	LJMa
bb:runs up	OMPT
bb:runs {x}	OMOT
bb:régler avant	ZLNL
bb:s #	OOPR
bb:s :	L_PE
bb:s $	aNPF
bb:sa #	OPPR
bb:safe deposit	OSPN
bb:safety certificate	PTPM
bb:sail on	OOPQ
bb:salary on	RMPQ
bb:salary period	PMPS
bb:saldo vom	OPPQ
bb:sale of	OMPT
bb:sale on	OOPR
bb:sale until	ONPS
bb:salt road	OOPR
bb:sample taken	OOPR
bb:saving account	SNPO
bb:saving on	LNOV
bb:saw you	ONPR
bb:scaffold goes	ONPS
bb:schedul for	WLPN
bb:schedul read	NOPT
bb:sdn bhd	OOPS
bb:se cargará	VMON
bb:se termine	MVON
bb:season on	NSPO
bb:season open	NOOT
bb:sec #	OPPQ
bb:second half	aNOG
bb:second payment	VPPK
bb:secretary by	POTM
bb:section #	NOPS
bb:securiti and	OOPS
bb:see it	KONX
bb:see you	LNOW
bb:seen on	NNPS
bb:seit dem	NLNX
bb:send a	PSPM
bb:send back	MO[I
bb:send by	NOOT
bb:send it	PJTR
bb:send me	ROVJ
bb:send the	TORJ
bb:send this	POOR
bb:send us	MOZJ
bb:send you	MOPS
bb:send your	MML[
bb:sent out	ONOS
bb:sent to	OMQS
bb:sera prélevé	aNOG
bb:sera versé	LNOW
bb:server #	KOPV
bb:service :	MPOS
bb:service addres	QPPP
bb:service charge	QNPQ
bb:service date	JfOA
bb:service from	OOPQ
bb:service on	NPPS
bb:service period	NLPW
bb:service start	PPPQ
bb:será el	MROR
bb:session #	NOPS
bb:set for	SOOP
bb:set off	ROOP
bb:set up	TLMT
bb:settl at	TNOO
bb:settl by	YONK
bb:settle by	YOMK
bb:settle up	XNML
bb:settlement date	[OPF
bb:sex :	POPQ
bb:sgd #	POPQ
bb:shall be	JPNX
bb:shall commence	NOPS
bb:shall not	ONPS
bb:shall pay	QOPP
bb:shall remain	OSPN
bb:shall terminate	MVPM
bb:share payable	OOPR
bb:sheet #	NOPS
bb:shop by	RUOJ
bb:shop until	NNOU
bb:should arrive	MMK[
bb:should be	RJPT
bb:should come	RMOR
bb:should get	ROOP
bb:should have	NOOU
bb:should reach	IMO[
bb:should see	KOOV
bb:should show	NOOT
bb:should the	WQNI
bb:show on	PNOR
bb:show up	NOOT
bb:shown are	NJOY
bb:shut for	RNPO
bb:shut on	NRSM
bb:shut to	POPQ
bb:sich bitte	MNWM
bb:sie am	NLOW
bb:sie bis	HMZQ
bb:sie den	WLVG
bb:sie sich	NMXL
bb:sie spätesten	XNOK
bb:sie uns	ORTK
bb:sign and	MOUO
bb:sign before	NNSR
bb:sign by	LOTQ
bb:sign on	OOPR
bb:sign up	IML^
bb:since {x}	OVPK
bb:six month	ONOS
bb:six week	QQOO
bb:slip back	NPUM
bb:small busines	KOPV
bb:so before	SOPN
bb:so by	MOUO
bb:so is	POSM
bb:so it	XMNM
bb:so please	OROP
bb:so that	PNSO
bb:so the	UPOM
bb:so you	OPOR
bb:so your	NROQ
bb:sold at	OPPQ
bb:sort it	WONK
bb:spare part	MNNW
bb:spend it	G[KS
bb:spot are	POPQ
bb:spouse :	PPPQ
bb:spread it	VOPL
bb:spätesten am	USPH
bb:st dose	OOPR
bb:st half	ROPO
bb:st installment	TPPM
bb:stand order	QMOS
bb:stand until	ONOT
bb:start :	OOPR
bb:start again	SOOO
bb:start date	KLOZ
bb:start from	ORPO
bb:start on	OMOU
bb:start with	UOPL
bb:start your	OOPR
bb:start {x}	PWOJ
bb:state pension	NMPT
bb:statement as	POPQ
bb:statement clos	NNPT
bb:statement date	MKOZ
bb:statement ending	OOPS
bb:statement for	OLPU
bb:statement from	ONPS
bb:statement of	OSPN
bb:statement period	NJOY
bb:statement will	NNPU
bb:stay date	PSPM
bb:stay in	OQOQ
bb:stay until	PUOL
bb:stay up	OJPW
bb:still be	ORRN
bb:still unpaid	WOPK
bb:stop being	OPPQ
bb:stop on	JgNB
bb:stop work	MaOE
bb:store #	OPPR
bb:street on	NNPT
bb:strike on	ONPS
bb:student account	NOPS
bb:student loan	PNOS
bb:su cuenta	WNOL
bb:su tarjeta	PZNH
bb:subs £	NOPS
bb:suite à	NNPT
bb:sum not	VONL
bb:sum of	TOPM
bb:summary as	OOPR
bb:summon to	NOPS
bb:sur votre	UMOO
bb:switch off	MYPJ
bb:switch to	NNRR
bb:t #	OXPI
bb:t m	NONU
bb:take care	QOOP
bb:take it	OOTN
bb:take place	LLOY
bb:take the	QNOQ
bb:take this	RSNL
bb:take you	ORPP
bb:taken :	PNPR
bb:taken at	OPPR
bb:taken away	NOOS
bb:taken by	LVOP
bb:taken from	ONPS
bb:taken off	SOPN
bb:taken on	[LPI
bb:taken out	RNPP
bb:tard le	ZKMN
bb:tarjeta de	NZOI
bb:tast is	NOPS
bb:tax #	KNPW
bb:tax expir	PTPM
bb:tax for	NUPM
bb:tax invoice	OOPR
bb:tax of	XNPJ
bb:tax on	PWOK
bb:tax return	MMSS
bb:tax year	MFO_
bb:tb #	OPPR
bb:te betalen	UOOM
bb:teilbeträgen zu	UPPK
bb:tell me	LOVO
bb:tell the	LSTM
bb:tell us	FMjB
bb:tenancy is	OVPK
bb:tenancy start	OOPS
bb:term #	QQPM
bb:term :	MUTI
bb:term and	OSPM
bb:term are	UOPL
bb:term begin	OOPS
bb:term due	MOPU
bb:term ends	MONU
bb:term is	MXPK
bb:term of	OOPS
bb:term on	NZPI
bb:term shall	NPPR
bb:term start	OOPR
bb:term {x}	PMPS
bb:termina el	RUOK
bb:terminat on	MZPJ
bb:terminate on	M]PG
bb:termine le	MVON
bb:test :	LSSN
bb:test on	OMPT
bb:th and	ROPO
bb:th so	OPPQ
bb:th st	OOPR
bb:than #	MOSQ
bb:thank for	MNOU
bb:thank you	OKOV
bb:that come	OUPL
bb:that fell	JOOW
bb:that is	TQZB
bb:that it	TOPM
bb:that make	NROQ
bb:that the	LHN^
bb:that was	MOOU
bb:that we	NQRO
bb:that you	YPPH
bb:that your	MVOM
bb:the #	WOMN
bb:the $	LOOV
bb:the account	VNOL
bb:the agent	ROPP
bb:the agm	RMOS
bb:the agreement	NMOU
bb:the airline	MOOU
bb:the annual	OOPR
bb:the app	PPSM
bb:the arrear	TPNO
bb:the baby	OOPS
bb:the back	SOQM
bb:the balance	YOOJ
bb:the bank	SHPU
bb:the bill	SOOO
bb:the board	LOXM
bb:the boiler	NNNV
bb:the book	VOSH
bb:the box	MORR
bb:the bulb	QOPP
bb:the car	PTNO
bb:the card	ORQN
bb:the case	QQPO
bb:the cash	NOOU
bb:the chimney	OPOR
bb:the christma	POPR
bb:the claim	MPUN
bb:the claimant	OPPR
bb:the clean	ORPO
bb:the clock	LOTQ
bb:the close	SQOM
bb:the clubhouse	QMOS
bb:the co	ROPN
bb:the collection	MOOT
bb:the college	QTOK
bb:the committee	MNSQ
bb:the company	MPOT
bb:the concert	POPQ
bb:the confidentiality	PPPQ
bb:the consultation	RNOQ
bb:the corn	OOOS
bb:the cost	RNOP
bb:the cottage	OPPQ
bb:the council	JRKY
bb:the counter	OMXM
bb:the country	NUMO
bb:the county	OOPS
bb:the court	QMQQ
bb:the cover	ORPO
bb:the date	RPOO
bb:the day	YJSI
bb:the deadline	QNOR
bb:the deposit	TONO
bb:the desk	PPNR
bb:the difference	ROOP
bb:the direct	POOR
bb:the draw	NNPT
bb:the driver	QOTL
bb:the due	OPPR
bb:the election	OMPT
bb:the embassy	OOPR
bb:the enclos	LOWN
bb:the end	Q_O@
bb:the fee	VMKR
bb:the final	QRPM
bb:the fire	OPPQ
bb:the first	cKQA
bb:the fitter	ROOP
bb:the flat	LUOP
bb:the flood	NNPT
bb:the flower	OPTN
bb:the form	TONP
bb:the fortnight	ROPP
bb:the free	MUON
bb:the full	WONL
bb:the fund	OPOS
bb:the garage	SQMO
bb:the gate	NPOS
bb:the green	OPPQ
bb:the ground	VLPN
bb:the half	LOPU
bb:the hall	MMOV
bb:the harbourmaster	RPOP
bb:the hear	NMRR
bb:the heat	TNOP
bb:the hedge	MKSU
bb:the holiday	UONN
bb:the hospice	QMPR
bb:the house	SONP
bb:the hut	TOON
bb:the instalment	UNON
bb:the insurer	KSNT
bb:the invoice	ROPO
bb:the judgment	PPPQ
bb:the key	QQOO
bb:the keys	QWPI
bb:the kitchen	NOUN
bb:the landlord	PNOS
bb:the last	TfK;
bb:the late	MOPT
bb:the latest	aMOD
bb:the lease	MQPR
bb:the library	QPOP
bb:the lift	MMOV
bb:the link	PORN
bb:the lock	NNTP
bb:the mail	ISLX
bb:the marquee	QMOR
bb:the meet	SNOO
bb:the minut	OOPR
bb:the money	jLHC
bb:the month	ZLNL
bb:the morn	SOON
bb:the new	QPPN
bb:the next	VLOO
bb:the night	NROQ
bb:the notice	NOQR
bb:the offer	MNPU
bb:the office	SNXH
bb:the old	NMNW
bb:the one	GQNY
bb:the open	QMPR
bb:the other	SNSL
bb:the panto	PMOS
bb:the parish	VOOL
bb:the park	NQTM
bb:the parti	LMOX
bb:the pay	ROPO
bb:the payment	LOPV
bb:the penalty	VNNN
bb:the pension	PPRN
bb:the period	OPOS
bb:the plan	MTOP
bb:the policy	NVQJ
bb:the pool	OTON
bb:the portal	OOSO
bb:the post	NOOT
bb:the practice	TOPM
bb:the premis	LaOI
bb:the present	OTPM
bb:the price	NOPS
bb:the public	NNOT
bb:the publisher	MOOU
bb:the quarter	QMOR
bb:the reduc	PROO
bb:the register	SROK
bb:the registrar	POTM
bb:the registry	NOSP
bb:the reminder	OPPR
bb:the rest	XMNN
bb:the result	OONS
bb:the retention	PPPQ
bb:the right	OSOO
bb:the road	MPSP
bb:the roman	NOPS
bb:the room	RUPJ
bb:the same	UOON
bb:the school	PQQM
bb:the scrutineer	MNXL
bb:the season	MTOP
bb:the second	WONK
bb:the secretary	QRSJ
bb:the securiti	OOPS
bb:the seller	QOPQ
bb:the settlement	PPPQ
bb:the shar	PMVM
bb:the shed	OQQO
bb:the shelf	MMXM
bb:the shop	QLQQ
bb:the sign	OPRO
bb:the snow	NOPS
bb:the staff	OORP
bb:the stand	RNOP
bb:the statement	LSOQ
bb:the sum	ZONI
bb:the summer	PNPR
bb:the survey	OMSQ
bb:the swimm	OSOO
bb:the tenancy	NRPP
bb:the term	QTOL
bb:the test	ORPO
bb:the third	XMSH
bb:the time	QSRK
bb:the town	QPOP
bb:the transfer	QOPO
bb:the treasurer	VOLO
bb:the trout	QNNT
bb:the two	ONPS
bb:the van	QQOO
bb:the water	PQPP
bb:the wedd	RNOQ
bb:the week	POOS
bb:the whole	RRPM
bb:the window	SOPO
bb:the winter	ONPT
bb:the work	NONU
bb:the year	NKMZ
bb:the £	OONT
bb:the €	OPOS
bb:them by	QSNN
bb:them in	TPON
bb:there are	OOPR
bb:there by	OONS
bb:there is	LRPS
bb:they'll be	NNXL
bb:thirty days	PUPK
bb:this agreement	NMOV
bb:this amount	QOOQ
bb:this bill	QLOS
bb:this by	YOLK
bb:this certificate	PSPM
bb:this flyer	NNNV
bb:this form	MOLX
bb:this invoice	OOPR
bb:this is	VMPM
bb:this lease	NWPK
bb:this letter	OSPN
bb:this month	QNPQ
bb:this notice	OOPR
bb:this office	MOSQ
bb:this on	YOOI
bb:this one	VTOG
bb:this policy	LVON
bb:this price	NMOU
bb:this time	TNOO
bb:this to	POOQ
bb:this will	RRPL
bb:this year	SOPO
bb:three days	NOOT
bb:three equal	VPPK
bb:three year	OTPN
bb:through :	N^OD
bb:through on	PIPX
bb:through the	RRLP
bb:through to	OROO
bb:through your	QMRP
bb:ticket #	NRPQ
bb:ticket for	OPPQ
bb:ticket is	OOPR
bb:ticket on	NPPR
bb:ticket to	SSNM
bb:till #	MWPM
bb:time :	OOPR
bb:time and	NQOS
bb:time between	OOPR
bb:time limit	ZOPG
bb:time on	WSOF
bb:time until	OOTN
bb:title :	ONPS
bb:title date	OOPR
bb:title number	OOPR
bb:title title	NNPS
bb:titre de	OTON
bb:to #	MOOV
bb:to :	RUPI
bb:to a	LYOL
bb:to akela	QORN
bb:to an	MVOO
bb:to and	QSOL
bb:to any	PNSO
bb:to appear	NOPT
bb:to arrive	WOLN
bb:to be	~NR"
bb:to change	NOXK
bb:to clear	WONL
bb:to come	OSNQ
bb:to confidentiality	POPQ
bb:to date	XROF
bb:to do	OQRO
bb:to drive	OUPL
bb:to end	NJOX
bb:to finish	LMI^
bb:to follow	POPR
bb:to give	QRLQ
bb:to have	RWPG
bb:to its	LaNI
bb:to keep	PPRN
bb:to leave	MXLP
bb:to look	MMXN
bb:to make	RLOS
bb:to me	]MPF
bb:to meet	PPPQ
bb:to midnight	RWPG
bb:to mr	SNWH
bb:to our	ONPT
bb:to pay	NACm
bb:to play	OOPS
bb:to reach	ZLLN
bb:to remain	OWOK
bb:to repair	ONOU
bb:to run	NWOK
bb:to say	SQOM
bb:to see	RONQ
bb:to send	PMKX
bb:to small	NPPR
bb:to spread	VOPL
bb:to start	NONU
bb:to stay	Q[LH
bb:to stop	RMOS
bb:to take	OOOS
bb:to the	^Cj4
bb:to this	NOSO
bb:to thursday	OOOS
bb:to transfer	OOOR
bb:to us	^GUF
bb:to use	ONOT
bb:to you	&OG~
bb:to your	?7E~
bb:to {x}	SPOM
bb:to £	MPPS
bb:together with	SNPN
bb:took out	OXPI
bb:tooth #	NPPS
bb:top it	UONN
bb:top up	RQNO
bb:topical parasite	OOPR
bb:tot en	L[RG
bb:total #	MOPT
bb:total amount	WOOK
bb:tourism #	NOPS
bb:town hall	NOPS
bb:trade in	NOOT
bb:train #	PNOS
bb:train on	ONPT
bb:transaction activity	NOPS
bb:transaction date	NPPS
bb:transfer from	MPPT
bb:transfer it	OOOR
bb:transfer on	LNOW
bb:transfer the	SONP
bb:transfer to	QOOQ
bb:travel between	POPQ
bb:travel cover	OUPL
bb:travel insurance	NQOR
bb:treasurer by	YOLL
bb:trial of	OVPK
bb:try again	TOON
bb:try your	YMPJ
bb:tuesday from	POPQ
bb:tui asset	OOOS
bb:turn into	TPPM
bb:tv licence	OOPR
bb:twelve month	OWPJ
bb:two part	QOPP
bb:two week	POOR
bb:two year	M[OI
bb:tx #	POPR
bb:u het	UNMQ
bb:u krijgt	NMNW
bb:uiterlijk op	YMUF
bb:uiterste betaaldatum	aNOG
bb:um ausgleich	VONM
bb:und leistungsdatum	ONPT
bb:under the	SOOP
bb:under your	OUPL
bb:unfit for	POPR
bb:unihakka international	OOPS
bb:unit #	JRSR
bb:unles you	RRNM
bb:unpaid after	TLOP
bb:unpaid on	]MPF
bb:until #	NQPR
bb:until :	OaOE
bb:until after	QGOY
bb:until midnight	SKOS
bb:until the	MWOL
bb:up at	NQPR
bb:up before	NNOU
bb:up by	aNCO
bb:up for	ORPP
bb:up from	ONPS
bb:up front	SOPN
bb:up in	NNPT
bb:up on	BoNB
bb:up till	NQPQ
bb:up to	PWa=
bb:up until	NBWY
bb:up with	UNLR
bb:upi #	OPPQ
bb:us a	NNWM
bb:us before	MI^L
bb:us by	gFZ9
bb:us have	VOPL
bb:us in	POOR
bb:us is	NUOM
bb:us know	NPTO
bb:us no	RNQO
bb:us of	NOUM
bb:us on	KKMa
bb:us the	SNQN
bb:us to	RMWJ
bb:us until	LKN[
bb:us what	ONUM
bb:us your	MNUP
bb:usd due	SPPN
bb:use by	EYKX
bb:use code	LMUS
bb:use it	H]MM
bb:use the	PNRP
bb:use until	OOOS
bb:used by	J[NM
bb:used for	MUON
bb:used until	NXOK
bb:used up	LVOO
bb:uw betal	MMOW
bb:uw rijbewij	NZOJ
bb:v #	NQSN
bb:valable jusqu'au	MTNQ
bb:valid #	NSPO
bb:valid after	NSOO
bb:valid at	POPR
bb:valid for	NQPQ
bb:valid from	OLOV
bb:valid on	OPPR
bb:valid only	OQOQ
bb:valid through	OUOM
bb:valid thru	LWNO
bb:valid till	PSON
bb:valid to	MXOL
bb:valid until	JIKb
bb:valid up	OXOJ
bb:valid upto	N[OH
bb:valid {x}	OSPN
bb:validity :	PWPI
bb:validity on	OQPP
bb:value date	RNPP
bb:van {x}	UMPN
bb:van €	NMOV
bb:vence el	TZOD
bb:verliert am	NaOG
bb:verloopt op	NYNK
bb:vers le	LNOV
bb:versé le	JNOY
bb:verzoeken u	WOOL
bb:vic #	POPP
bb:visa is	ONPS
bb:visit :	NNPT
bb:visit of	VOPL
bb:visit on	OOPR
bb:visit {x}	QOPQ
bb:void after	IbNF
bb:vom {x}	LSNR
bb:von #	WHLU
bb:voraussichtlich am	MNOV
bb:vorgeworfen am	POPQ
bb:vote by	MOZJ
bb:votre abonnement	PTON
bb:votre carte	LYNN
bb:votre compte	VNOM
bb:votre contrat	N[OI
bb:votre règlement	PNOS
bb:votre titre	OTON
bb:vous avez	QMTN
bb:vous disposez	TNTK
bb:vous est	NNPT
bb:válida hasta	MWNN
bb:wage on	VMON
bb:want by	XMPK
bb:want it	TOQM
bb:ward #	MOPT
bb:warehouse on	OOPS
bb:warranty ends	OVOK
bb:warranty on	NTOO
bb:was approv	PPPQ
bb:was born	OOPQ
bb:was clear	OOPR
bb:was due	CKOd
bb:was enter	PPPQ
bb:was for	OTPM
bb:was grant	ORPN
bb:was hand	OOPQ
bb:was install	POPQ
bb:was issu	POPQ
bb:was last	PNPR
bb:was on	OOPR
bb:was paid	KNOW
bb:was post	POPR
bb:was receiv	OOPR
bb:was sent	ONPR
bb:was taken	NNPT
bb:was to	MOPT
bb:was too	POPQ
bb:was work	POPR
bb:was written	POPR
bb:wash machine	ORPO
bb:water from	OMPT
bb:water in	PPPQ
bb:way and	MNOU
bb:way by	NOOT
bb:we are	QOOQ
bb:we can	TKRP
bb:we expect	SOON
bb:we get	SPOM
bb:we got	KNPW
bb:we had	QMPR
bb:we have	MLRU
bb:we hold	QLSP
bb:we hope	RPOO
bb:we must	UQMM
bb:we need	VOUG
bb:we receiv	LOPU
bb:we said	QOOP
bb:we set	ROOP
bb:we shall	VROJ
bb:we want	RONQ
bb:we were	NOPR
bb:we will	^PND
bb:we wrote	MNPU
bb:we'd be	SPON
bb:we'd like	OORP
bb:we'll be	QOOQ
bb:we'll charge	UNPL
bb:we'll collect	YOPI
bb:we'll have	WLMP
bb:we'll keep	QPSL
bb:we'll send	NLOX
bb:we'll take	YNPI
bb:we'll try	ZNOI
bb:we're clos	ORPO
bb:we're open	OOPR
bb:we're work	OPPQ
bb:week #	QNPP
bb:week ahead	UNSJ
bb:week and	QSOL
bb:week commenc	MNOV
bb:week of	MNOW
bb:week to	NPOR
bb:weekend :	OMPT
bb:went through	KMPX
bb:were born	NNOT
bb:were exchang	OOPR
bb:what we	QPPP
bb:what you	TMSL
bb:when :	ZLOJ
bb:when it	QQPN
bb:when the	SSOK
bb:when we	SOPN
bb:when you	aJLN
bb:which by	MPVN
bb:which is	TPOM
bb:which was	MNPU
bb:which we	QPOP
bb:which we'll	NOPS
bb:which you	OTSJ
bb:who will	OOPQ
bb:will arrive	NNOU
bb:will be	%D4~
bb:will bring	LOOV
bb:will call	NQPR
bb:will cease	N[PH
bb:will close	OPPQ
bb:will collect	aOPE
bb:will come	PLOU
bb:will end	OQPP
bb:will expire	LZPK
bb:will go	ULOO
bb:will have	GULY
bb:will leave	YNPI
bb:will no	NXOK
bb:will not	MNOV
bb:will pay	IROW
bb:will reach	NNPU
bb:will send	KOOV
bb:will show	NOPS
bb:will stand	OQPP
bb:will stop	OZPH
bb:will take	WOPJ
bb:will telephone	POPR
bb:will terminate	OXPI
bb:will therefore	OPPQ
bb:wilt u	QNSM
bb:wind up	NWPL
bb:window clean	ONOT
bb:window clos	VNOL
bb:winter camp	ONOS
bb:wir am	WMOM
bb:wir bitten	UOON
bb:wir buchen	UOPL
bb:wir ihnen	INOZ
bb:wir würden	OOOS
bb:wird am	VOOL
bb:wird ihnen	KOOW
bb:wird vorgeworfen	POPQ
bb:with #	MQOR
bb:with $	ROPO
bb:with a	NORR
bb:with code	NNPU
bb:with effect	LTOQ
bb:with it	MPTP
bb:with me	TOON
bb:with our	ONOT
bb:with thank	OOOS
bb:with the	KRaB
bb:with this	LMXO
bb:with us	UUEQ
bb:with you	COKd
bb:with your	OLWN
bb:withdrawal date	_OPB
bb:withdrawn on	QSPM
bb:within #	[KXB
bb:within the	WQOJ
bb:without a	OLTQ
bb:without hot	OLPU
bb:without surcharge	YNPJ
bb:won't be	LNOX
bb:wordt op	UNOM
bb:work :	OPPR
bb:work at	OSPN
bb:work day	NSOO
bb:work days	GONa
bb:work from	PRPO
bb:work in	MPOT
bb:work on	MTOP
bb:work out	OMPS
bb:world book	OOOS
bb:would be	OOOS
bb:would have	EMO_
bb:would like	TPON
bb:would you	POSN
bb:wrap up	OSPN
bb:writ by	LWQK
bb:write to	MN[K
bb:written off	LOPU
bb:written on	ONPS
bb:wrote on	NOPT
bb:wurde am	NLOW
bb:www ladwp	POPQ
bb:würden dann	OOOS
bb:x #	KOOW
bb:xx #	WNPK
bb:xxxx #	ORPO
bb:xxxxxx #	OPPQ
bb:y la	SOPO
bb:y last	MNPU
bb:year #	PMOT
bb:year and	M_OE
bb:year clos	O[OG
bb:year ended	LJNa
bb:year ending	MNOV
bb:year from	MNPU
bb:year guarantee	OTPM
bb:year on	LSPQ
bb:year start	ORPO
bb:year to	PKOV
bb:year {x}	NIPY
bb:yes by	NONT
bb:york ny	VPPK
bb:you #	HLO^
bb:you :	QLOT
bb:you a	RPON
bb:you are	MZOJ
bb:you as	QXOH
bb:you asked	ONPS
bb:you at	MTOP
bb:you before	POPQ
bb:you book	IOPX
bb:you bought	NPPQ
bb:you by	>IFt
bb:you can	GJaO
bb:you can't	LNWN
bb:you cannot	RROL
bb:you collect	VPOK
bb:you come	NQOS
bb:you could	TMOP
bb:you do	UMON
bb:you drove	ROPN
bb:you fetch	TOPL
bb:you fly	OMPU
bb:you for	JKOa
bb:you gave	OTPM
bb:you get	SROL
bb:you had	MOOU
bb:you hand	RNPQ
bb:you have	_aK4
bb:you haven't	KVPO
bb:you hold	KeNB
bb:you in	MORR
bb:you is	NRPP
bb:you join	MNOV
bb:you last	ONPS
bb:you left	ONPS
bb:you let	NOVN
bb:you may	LPXL
bb:you moved	NLOV
bb:you must	PTUF
bb:you need	RMOQ
bb:you needn't	LNNX
bb:you no	MROS
bb:you on	Z:M_
bb:you order	OKNW
bb:you owe	^KLK
bb:you paid	HRPV
bb:you pay	cLPA
bb:you ring	OONT
bb:you say	QPPP
bb:you sent	MOOT
bb:you settl	OOPR
bb:you should	HRMY
bb:you sign	LSRN
bb:you sort	VOMN
bb:you stay	ORMR
bb:you that	QOPP
bb:you the	ENMa
bb:you through	NUON
bb:you to	URPI
bb:you took	OXPI
bb:you until	URNK
bb:you up	N]OF
bb:you used	ONPS
bb:you were	MIO[
bb:you will	NRNS
bb:you with	POOR
bb:you £	JPPV
bb:you'll be	NOQQ
bb:you'll have	GSNX
bb:you'll see	QOOQ
bb:you've been	OOPR
bb:you've got	QNUL
bb:your #	Q[OE
bb:your account	^=H]
bb:your addres	OSRL
bb:your application	OMNV
bb:your appointment	ONRQ
bb:your area	ONPR
bb:your balance	MRPP
bb:your bank	^FNM
bb:your benefit	QNPQ
bb:your bill	ONPS
bb:your blue	PSPN
bb:your boiler	ORPO
bb:your car	ONPS
bb:your card	iBLI
bb:your carer's	RPPO
bb:your case	QLOS
bb:your check	RMOR
bb:your cheque	aMMI
bb:your child	PORN
bb:your child's	LQRQ
bb:your claim	NMPV
bb:your complaint	NNMW
bb:your contact	OROP
bb:your contract	NTON
bb:your course	PMPT
bb:your cover	OXPI
bb:your coverage	OOPQ
bb:your current	PUPL
bb:your dental	ROOP
bb:your deposit	OLOV
bb:your direct	SOPN
bb:your domain	NPOR
bb:your door	MLOX
bb:your employer	JOOX
bb:your employment	ONPS
bb:your favourite	ONPS
bb:your fees	UOPM
bb:your final	ORNQ
bb:your firm	SMPP
bb:your first	MLOX
bb:your flat	OMOU
bb:your flight	OKPV
bb:your food	OQPP
bb:your form	NNVN
bb:your free	SNOP
bb:your gym	OTPM
bb:your health	MOUO
bb:your holiday	PMOS
bb:your home	OWPK
bb:your hotel	QMOS
bb:your house	ONRQ
bb:your invoice	OOPR
bb:your is	PRPN
bb:your january	OOPR
bb:your kitchen	NNMW
bb:your landlord	ONPT
bb:your last	NNPT
bb:your late	QNMS
bb:your lawyer's	ONPT
bb:your lease	NWOL
bb:your letter	ONPS
bb:your licence	ORPO
bb:your loan	PPPQ
bb:your membership	OMPS
bb:your meter	OOPR
bb:your money	RQPM
bb:your mortgage	OSOO
bb:your name	NXSH
bb:your new	K=Qg
bb:your next	TDNZ
bb:your nominat	KOPV
bb:your number	SLSM
bb:your old	NLNW
bb:your on	NNPU
bb:your own	NOUM
bb:your passport	LPZK
bb:your password	OQPP
bb:your pay	PNPR
bb:your payment	XJMP
bb:your pension	PQOP
bb:your phone	OQPP
bb:your place	SNOQ
bb:your plan	NTPM
bb:your policy	NSOP
bb:your premium	VNPL
bb:your prepaid	SRPK
bb:your present	NZOH
bb:your previou	PHPX
bb:your registration	OVPK
bb:your rent	SNOO
bb:your replacement	MNMW
bb:your request	PNPS
bb:your return	KMN[
bb:your road	OMOT
bb:your roof	MSNR
bb:your salary	OMPS
bb:your saving	NMPU
bb:your scan	POPQ
bb:your share	VNPL
bb:your shop	SQOL
bb:your spring	QNNS
bb:your state	NMPT
bb:your statement	TOPM
bb:your storage	OVPK
bb:your street	OMOV
bb:your student	NNOT
bb:your subscription	PRPO
bb:your tax	PJWO
bb:your tenancy	OVOL
bb:your ticket	PTNN
bb:your to	YNOJ
bb:your trial	OSPO
bb:your two	OVPK
bb:your until	OWOK
bb:your van	OVOL
bb:your vehicle	MUPO
bb:your visa	TOPN
bb:your wage	UKRN
bb:your wallet	TROK
bb:your water	TLOQ
bb:your way	MOOU
bb:your will	NSSL
bb:your work	LWNO
bb:your £	NNPT
bb:yourself by	VOMN
bb:zahlbar bis	[HKQ
bb:zahlbar ohne	WNOM
bb:zahlen sie	aMMJ
bb:zahlung bis	ZNOI
bb:zeit vom	POPR
bb:zeitraum {x}	ONPS
bb:ziehen wir	[MNI
bb:zone on	QOPP
bb:zu den	OOOS
bb:zu je	UPPK
bb:{x} #	UaNA
bb:{x} :	VPOK
bb:{x} ;	RNUK
bb:{x} $	dOP>
bb:{x} a	ONPT
bb:{x} al	SNPO
bb:{x} and	OCLb
bb:{x} annual	NNPT
bb:{x} are	PPPQ
bb:{x} at	PQWG
bb:{x} atm	OPPQ
bb:{x} au	MUOO
bb:{x} balance	OPPQ
bb:{x} bis	KYNN
bb:{x} date	YRPE
bb:{x} discharg	PNPR
bb:{x} et	PNTO
bb:{x} expiration	NYPI
bb:{x} for	NOPS
bb:{x} interest	OOOS
bb:{x} monthly	OOPR
bb:{x} or	PNSN
bb:{x} payment	PMPR
bb:{x} rt	LNOV
bb:{x} so	PMOT
bb:{x} the	UOPL
bb:{x} through	LNOW
bb:{x} to	5gG^
bb:{x} und	QOPQ
bb:{x} until	NPOS
bb:{x} was	NPPR
bb:{x} will	OPPQ
bb:{x} with	PPPQ
bb:{x} y	RNOP
bb:{x} you	ULPN
bb:{x} {x}	XLOM
bb:{x} £	gOO;
bb:£ #	~&=^
bb:à la	UNON
bb:à payer	]MOH
bb:à régler	]KNJ
bb:à échéance	NWOL
bb:échéance le	NXOK
bb:über #	HMPa
bb:überweisen wir	IOOY
bb:überweisung bis	ZMNK
bb:जन म	OOPS
bb:त थ	OOPS
bb:थ dob	OOPS
bb:म त	OOPS
bb:€ #	WDIa
bb:€ am	^NPD
bb:€ ante	MOPT
bb:€ au	QOPQ
bb:€ bis	POOQ
bb:€ en	POPP
bb:€ ist	QOPP
bb:€ jusqu'au	XOPI
bb:€ le	aOPE
bb:€ se	QOPQ
bb:€ si	VPPK
bb:€ wird	IOOY
bb:€ {x}	MOPT
bb:₹ #	OPPR
bb:期 #	MOPU
bb:第 #	MOPU
first	KHN_
last	9]"~
n:!	QQON
n:#	SA9s
n:%	OYOH
n:.	EZF[
n::	3k:h
n:;	QFL]
n:$	xBI<
n:a	;KRh
n:aa	NOPS
n:ab	KNMZ
n:abc	NZPH
n:able	OTON
n:about	DLPa
n:above	OMOT
n:abrechnungszeitraum	OLOV
n:abzug	[MNJ
n:accept	WIZF
n:acces	OaOC
n:accident	NLMZ
n:accommodation	NQPQ
n:account	f7E^
n:active	NYOK
n:activity	MMPV
n:actual	MNOV
n:ad	ONPS
n:added	FKNb
n:addres	MNRS
n:admission	MNLY
n:admit	OWPK
n:admitt	POPR
n:adult	ORPO
n:advance	XNOJ
n:after	Rq=A
n:again	a<QW
n:age	OOPR
n:agent	ONSP
n:agm	OILa
n:agre	QOMS
n:agreement	HKKa
n:ahead	ULSL
n:akela	QORN
n:al	ULOP
n:all	]MJL
n:allow	QINW
n:also	VROI
n:alter	NOPS
n:am	P]=V
n:amend	PPPQ
n:amount	]IJO
n:ams	OOPR
n:an	EWRR
n:and	KWLR
n:anneli	OOPQ
n:annual	OIM[
n:another	PROP
n:answer	JMK^
n:ante	YC]G
n:any	O@]T
n:anyone	LOOV
n:anyth	OSNQ
n:app	PPSM
n:appeal	IKZR
n:appear	KOPW
n:appli	KSOS
n:application	GIR]
n:apply	LML[
n:appointment	JRQR
n:approv	HON[
n:apr	ROPO
n:aprè	L^OG
n:are	[NHN
n:area	ONPR
n:around	BFJm
n:arrangement	SRNN
n:arrear	RNMS
n:arriv	LHJb
n:arrival	NMPU
n:arrive	GRL[
n:as	8REq
n:asked	JKN^
n:asking	KPOV
n:assessment	NJM[
n:at	M;Jn
n:au	VKIU
n:auction	LNOW
n:auf	MMQU
n:aura	OOOS
n:australia	OPOS
n:auszahlung	KOPV
n:authority	OOQQ
n:auto	WOPJ
n:automatic	SNPO
n:automatically	NMOU
n:autopay	UOPM
n:autumn	OPOR
n:available	MMNW
n:avant	[Gb<
n:avec	MXOL
n:award	ONNU
n:away	KQPU
n:b	HaNI
n:baby	MKOY
n:back	??g[
n:balance	IHLc
n:bank	e;NR
n:bar	KOPV
n:barn	QOPP
n:be	HX7i
n:bear	TPPM
n:becom	SNPP
n:bedrag	YKJR
n:bedroom	OOPR
n:been	HKKb
n:before	>JuC
n:befristet	KVLR
n:began	JGO_
n:begin	D;Hy
n:beginn	JJN^
n:beginner	ONPS
n:beginnt	OLOU
n:behandlung	NNPU
n:behind	ISRR
n:bei	XRNI
n:being	QVNK
n:below	SOOO
n:benefit	OQOQ
n:bereit	NMOV
n:bescheid	NNNU
n:best	LPNU
n:bestellen	LNOW
n:betaal	YNOI
n:betaaldatum	aNOG
n:betal	MMOW
n:betalen	XOOJ
n:betrag	eIKG
n:between	GDMi
n:beyond	M[OI
n:bhd	OOPS
n:bike	PSON
n:bill	EBFs
n:birth	HCNh
n:birthday	QQPN
n:bis	VWf-
n:biscuit	OQPP
n:bitte	QFl=
n:block	OOTN
n:blood	MIO[
n:board	ILTW
n:boiler	NPNT
n:bond	PSON
n:bonu	MRUL
n:book	BILi
n:booking	OOOS
n:born	IFMe
n:both	TOON
n:bought	JIN_
n:box	LSOR
n:boy	QOPP
n:branch	LLWQ
n:break	POPQ
n:bridge	OOPR
n:bring	PLNU
n:brought	OOPR
n:buchbar	NOPS
n:buchen	XOPJ
n:build	NLOW
n:built	NNOT
n:bulb	OOPR
n:buse	OOPR
n:busines	RONQ
n:but	TUMJ
n:buy	LONW
n:by	h(~&
n:c	PRRM
n:caduca	K]MJ
n:cake	RNOQ
n:call	KMUT
n:came	MJO[
n:camp	NLOW
n:can	IG[U
n:can't	KUOR
n:canada	MYLO
n:cancel	NMYL
n:cancell	HMQZ
n:candlelight	OPOS
n:cannot	OSON
n:capp	OPOR
n:car	MVPM
n:card	QQIU
n:care	PMNU
n:cargo	YMPJ
n:carol	OOOS
n:carri	LROS
n:case	QPOQ
n:cash	XMLO
n:cashier	ONPT
n:ceas	McNB
n:cease	N]OE
n:centre	NNTP
n:certificate	IXOO
n:cette	ROOP
n:chang	MJOY
n:change	KMRV
n:charg	aANR
n:charge	ZINO
n:check	JVGY
n:chequ	WPPJ
n:cheque	OMPT
n:child	TNRL
n:children	ONOT
n:chk	OOPQ
n:choic	ML]I
n:choir	NTPN
n:choose	NTRL
n:chrg	OPPQ
n:christma	IKN^
n:city	NNOU
n:claim	LGVW
n:claimant	OPPR
n:clas	LTPO
n:class	OMNW
n:clean	KMNY
n:clear	qDBJ
n:clerk	POOQ
n:client	YOOI
n:climb	PQPP
n:clinic	NMOV
n:clock	KOSS
n:clos	WROH
n:close	UWa3
n:club	PMSP
n:clubhouse	QMOS
n:co	NPOR
n:coach	SOON
n:code	GQNZ
n:collect	hEPC
n:collection	[MOI
n:columbu	LJNa
n:com	UTPH
n:come	KGDj
n:coming	OJMZ
n:commenc	FGNd
n:commence	NLPV
n:commencement	NNPT
n:commission	MGO]
n:commissioner	NNVO
n:committee	OOOT
n:company	JOOX
n:complaint	NNMW
n:complet	HUNU
n:complete	MQSN
n:completion	TLOQ
n:compte	ULOO
n:compteur	MLOX
n:concert	LKOZ
n:conclud	KlO:
n:conferr	ONPS
n:confidential	MGN^
n:confirm	MNTQ
n:constaté	NOPR
n:consultation	PNPR
n:contact	NRRN
n:contr	OOPR
n:contract	G[LR
n:contribution	SHMY
n:cook	ONWK
n:copy	NPPS
n:corn	OOOS
n:corner	ONPT
n:corolla	MOOT
n:corporation	LJNa
n:correct	ONOT
n:cost	PKVO
n:cottage	OOPQ
n:could	QOOP
n:council	JOMZ
n:count	NJOY
n:counter	TNSK
n:country	OUMO
n:county	OOPR
n:coupon	LBOb
n:cours	PQPP
n:course	JLO[
n:court	MROR
n:cover	IgHH
n:coverage	J_OH
n:cr	NPPR
n:creat	LNMX
n:credit	EIKg
n:cross	OPPR
n:crown	NOPS
n:cs	LMPX
n:cuenta	aMOH
n:current	G^NM
n:customer	ONOT
n:cut	aHNN
n:cycle	MMOW
n:d	LROT
n:d'expiration	NTPN
n:d'ici	YMSG
n:dagteken	MMPV
n:daily	OHOZ
n:damage	NQRO
n:dan	NNaI
n:dance	MMMY
n:dann	NNUO
n:das	LPLX
n:data	LMOX
n:date	aF1l
n:dated	M=Fp
n:datum	JJO]
n:daughter's	ONPS
n:day	SQDY
n:days	aSN?
n:dd	QMPS
n:de	RJJ[
n:deadline	bH_8
n:deal	MTOO
n:debit	~=L8
n:decide	LOKZ
n:decision	MLNY
n:declaration	MQTN
n:deduction	bMPA
n:deed	MNMY
n:del	PEXT
n:delhi	OOPR
n:delinquent	mBOC
n:deliver	IML]
n:deliveri	NNOT
n:delivery	FNLa
n:dem	JTKW
n:demand	VNOM
n:den	WDPT
n:dentist	OQPP
n:dep	LPPU
n:depart	NNPT
n:department	NMSR
n:departure	ONPS
n:deposit	JGOa
n:depot	OPTN
n:der	aCJW
n:des	SQOM
n:description	JOOX
n:desk	RNPP
n:detail	FSZM
n:devic	PPOQ
n:di	ORPO
n:did	LMOX
n:didn't	OOMU
n:die	KGGg
n:died	OOPR
n:dies	NbQ?
n:diese	OTQM
n:diesmal	UOPL
n:direct	LGN_
n:director	NMRS
n:disappear	NYPJ
n:discharg	VLLR
n:discharge	OKOW
n:discount	TOON
n:dishwasher	ONPS
n:display	OQPP
n:disregard	OPPQ
n:district	KONW
n:dit	UMNP
n:dividend	MOPT
n:do	aJRI
n:dob	HDNf
n:document	MLOX
n:domain	OPPR
n:donation	NKPW
n:done	JMRW
n:door	IFOb
n:dose	MOPU
n:down	IPLa
n:dr	NLOV
n:draw	JJN]
n:driv	NORQ
n:drive	MROR
n:driver	QOTL
n:drop	MLUR
n:dropp	ONPS
n:dt	TOPM
n:dtap	NOPS
n:du	>LMi
n:due	~:K5
n:dues	UOOM
n:día	NSOP
n:e	UWPD
n:each	QMOR
n:earlier	KSVL
n:early	JENc
n:earn	OMPU
n:easter	OOQR
n:eat	OJOX
n:edition	MMOW
n:ee	MNOV
n:effect	J[LO
n:effective	BBIr
n:eft	KOOW
n:eight	ONPS
n:einddatum	OgO;
n:einschließlich	OQSM
n:einspruch	NLaJ
n:el	Ra>N
n:electric	SOPO
n:electricity	KSRQ
n:emergency	ONPT
n:emisión	LLOY
n:empiezan	OMOU
n:employment	NLOV
n:empty	POMT
n:en	NRSM
n:enclos	LOTQ
n:end	?|D@
n:ended	EELi
n:endet	JnL<
n:ending	L[KM
n:endorsement	ONPT
n:ends	/~BG
n:energy	VMON
n:engineer	NMOU
n:enrol	MONU
n:enter	MNNW
n:entre	OOOS
n:entry	TTNJ
n:envelope	WPOJ
n:er	QRON
n:erfolgt	KNOX
n:erhalten	JLN[
n:erlischt	N]OF
n:es	JSQR
n:est	OTNO
n:estimat	KMRV
n:et	NKXP
n:eu	OOPR
n:eur	UMOO
n:euro	PLOU
n:even	LIQZ
n:event	NNRR
n:ever	ORPO
n:every	PINY
n:everyth	MJMa
n:ex	NOOT
n:exam	KLN[
n:examination	NMSR
n:example	OQPP
n:exchang	NMOU
n:exchange	MMOW
n:exercis	MKOY
n:exhibit	NMPV
n:exhibition	OLOV
n:exigible	UOPM
n:exp	AxM:
n:expect	_EIS
n:expir	3~E>
n:expiration	I~N%
n:expire	LnN8
n:expiry	>~K"
n:extend	OUOM
n:extension	ONPS
n:extra	MORR
n:extraction	OOPR
n:eye	OMPU
n:f	OPNS
n:facturación	ONPS
n:facture	KIN^
n:factuurdatum	MNPV
n:fail	ONOT
n:fair	OOPR
n:fait	MKNZ
n:fall	iHMB
n:family	LNOW
n:far	MYOK
n:fare	MRPR
n:farm	NNOU
n:faro	POPQ
n:fast	NNPT
n:fdia	NOPS
n:february	ROOP
n:fecha	WHMS
n:fee	fGGL
n:fees	[MLK
n:fell	MOOU
n:fetch	NQUL
n:fete	NRPP
n:figur	NOQQ
n:file	PMSP
n:filed	MMWP
n:filing	OOaF
n:fill	MNOV
n:fin	KhM@
n:final	cPLB
n:financial	OOPS
n:findet	NNOU
n:fine	bJNF
n:finish	1~=K
n:fire	NQNS
n:firm	SOPO
n:first	d9JY
n:fiscal	ONPS
n:fit	NPPR
n:fitt	MIN[
n:fitter	RNPQ
n:five	MPNU
n:fix	QVOJ
n:fixed	JWKT
n:flat	LRNT
n:flight	KIOa
n:fly	JQMX
n:flying	NMOV
n:follow	RMNS
n:food	MNOV
n:for	L39~
n:force	JaLI
n:form	KGfH
n:fortnight	QNQP
n:forward	LNRS
n:found	OOOS
n:four	NNOU
n:free	FNM_
n:fri	ULMR
n:friday	QOJV
n:from	=D4~
n:front	ROPO
n:full	YOPH
n:fund	[OHN
n:funeral	MMOW
n:fällig	aUNA
n:fälligkeit	RMOR
n:fälligkeiten	TOON
n:für	RLNT
n:g	LNOW
n:gala	POOR
n:game	NOPS
n:garage	QQMR
n:garden	NOOT
n:gas	OLSR
n:gate	PSNO
n:gave	RMOR
n:gb	NVPL
n:geld	MNOV
n:geldig	JZMO
n:generat	ONPS
n:get	RRLP
n:gets	VOOL
n:gett	LORS
n:gibt	MMRS
n:gift	PNNT
n:gilt	KXJT
n:giro	ROPO
n:give	ZMML
n:given	SJMV
n:go	UFHa
n:goes	XTMG
n:going	LQOT
n:gone	FXNT
n:good	AgFQ
n:goodbye	OUPM
n:got	OKTQ
n:grace	cJOD
n:grant	MMNX
n:green	NTOO
n:grove	OOPR
n:gst	OPPQ
n:guarante	LaNE
n:guarantee	NYOI
n:guest	OPPQ
n:guthaben	MOOU
n:gym	SUOH
n:gültig	IbHM
n:h	KQPT
n:had	NLPV
n:half	iAIM
n:hall	IONZ
n:hamburg	OOPR
n:hand	OKSR
n:happen	WOOK
n:harbour	MPOU
n:has	LJHb
n:hasta	O[RC
n:hat	OSOO
n:hauptversammlung	OOOR
n:have	j]E3
n:haven't	NRPP
n:he	QOPP
n:he'll	PNPR
n:head	MOPT
n:health	NOYJ
n:hear	IJYT
n:heard	OMPS
n:hedge	MIN[
n:held	RGNZ
n:her	PITS
n:here	]NGN
n:het	UJQP
n:hexavalent	OPPR
n:high	NOPS
n:him	NOQS
n:hire	OPOR
n:his	WJOQ
n:history	LOOV
n:hold	QOVJ
n:holiday	TMNQ
n:home	FLMa
n:honour	UPOL
n:hospital	RQPM
n:hot	NTOO
n:hotel	QNOS
n:hour	KFR]
n:house	RQNO
n:hrs	NUPM
n:i	VOMO
n:i'll	ROOP
n:i'm	LMOW
n:ich	OOOS
n:id	MPTO
n:ie	OOPR
n:if	WEPT
n:ignore	MNOV
n:ihn	VRLL
n:ihnen	AILi
n:ihr	HbKK
n:ihre	QWMK
n:il	NROQ
n:ill	NPQQ
n:impos	NNPT
n:in	B=Tm
n:inc	OOPS
n:inception	NKOW
n:incident	OOPR
n:includ	USPH
n:income	HOTU
n:increase	KPPV
n:information	SNPO
n:inspect	NLOV
n:inspection	KRMU
n:install	ONPS
n:installment	QPPO
n:instalment	fEMH
n:insur	LQMV
n:insurance	?PJf
n:interest	GON]
n:international	OOPS
n:internet	POOR
n:interview	ONSQ
n:into	BLNd
n:inv	NOPT
n:invoice	CBMn
n:is	SW;a
n:isn't	aQIG
n:iss	ONPS
n:issu	=;J~
n:issue	GGLf
n:ist	[SQA
n:it	sO@?
n:it'll	SQOM
n:it's	Q_MC
n:its	KaNG
n:itself	OMOV
n:jab	OLPU
n:jan	TNOP
n:jane	POPQ
n:january	OMOU
n:je	NMaH
n:john	OOPR
n:join	EJKg
n:journey	NROP
n:judge	SOPO
n:judgment	NPPR
n:july	QPPP
n:junta	NNOU
n:jusqu'au	TRa;
n:just	RLOS
n:k	MZOJ
n:kann	NMZK
n:kartenzahlung	OOPR
n:keep	VSSD
n:keer	SOPN
n:key	VSPG
n:keys	OWPJ
n:kick	QNPQ
n:kindly	UOTH
n:kitchen	MPRP
n:kl	ROPO
n:know	CPkC
n:kommt	NMNV
n:kowalchuk	NNOT
n:krijgt	NMNW
n:ksh	_NPC
n:kwh	LRPR
n:können	NQUL
n:kündigung	LYLN
n:l	MNPU
n:la	ZJHU
n:labwork	OOPS
n:lady	TNPN
n:lake	OOPR
n:land	NLOW
n:landlord	RMOR
n:lane	OQPP
n:laps	E{M3
n:lapse	M]PF
n:laptop	RPPN
n:las	OMOU
n:last	BZ@d
n:lastschrift	QOPP
n:late	SGLZ
n:later	[Ha=
n:latest	lJT6
n:lbs	NOPR
n:le	JVC]
n:league	MNOV
n:lease	K^MJ
n:least	SONP
n:leav	TILW
n:leave	LXFV
n:lectur	OOPS
n:leed	OOPR
n:left	HTLX
n:leistungsdatum	ONPT
n:lens	OROO
n:less	OOPR
n:lesson	ONMV
n:let	HSaH
n:letter	LJRX
n:level	ORPO
n:levy	OOPR
n:library	PQTL
n:licence	JaNL
n:licens	NTRM
n:liefer	ONPT
n:lieu	MLMY
n:lift	LLOY
n:like	[QNF
n:limit	UJNR
n:limite	]NPE
n:line	LOOV
n:link	RPSJ
n:list	LHQ[
n:little	NOOS
n:live	ONPS
n:load	PNNS
n:loan	PJMY
n:local	OOPR
n:lock	KU^B
n:lodg	OMTO
n:lodge	RLOS
n:look	NKUR
n:loopt	LaMG
n:lose	OSPO
n:loss	LNOV
n:lost	LSOR
n:lot	QOOQ
n:low	ONPT
n:lyon	OMOU
n:läuft	LaNF
n:límite	]MOG
n:m	G]LP
n:machine	OOOS
n:made	ACRj
n:mahnung	MNOV
n:mail	<NPf
n:make	[NIM
n:male	OOPR
n:man	SOOP
n:management	TNQM
n:mar	QNOR
n:market	OSPO
n:marri	MMNX
n:match	MOOV
n:matur	T]O@
n:maturity	OfN=
n:may	OUNN
n:mckinnon	LJNa
n:me	aEWD
n:mean	MOWL
n:medical	OOSO
n:meet	KGLb
n:member	VVNF
n:membership	KaNH
n:menu	MIO[
n:met	IZRK
n:meter	GCQe
n:mid	OMOT
n:midnight	QcIC
n:minimum	LVPO
n:minut	NOOS
n:minute	OPTN
n:miss	NLST
n:mit	NVOL
n:mon	QJRS
n:monday	UAO[
n:money	jMDE
n:month	NTKT
n:monthly	[KOK
n:more	LQRQ
n:morn	UNON
n:mortgage	ISOV
n:mot	G]MO
n:motor	ONOT
n:motorway	QPPN
n:move	NOOS
n:moved	HHR]
n:mr	PGUS
n:mrs	KLSV
n:mulhearne	LKOY
n:mum	MNPT
n:mumbai	OOPQ
n:music	PORN
n:muss	VPNL
n:must	OVNM
n:my	XGOR
n:möglich	NRQO
n:n	KMOZ
n:nacimiento	NNPT
n:naissance	ONPS
n:name	HOUT
n:natural	OWOK
n:nd	KNOW
n:need	PQUK
n:net	[NPH
n:neuer	OOPR
n:new	LLHa
n:next	c_@?
n:nicht	NRMR
n:night	KPOV
n:no	IIQ]
n:noch	FdIM
n:nominat	LOPU
n:noon	SOYE
n:normally	NOMV
n:northbound	OOPR
n:not	LOKY
n:noth	DHMf
n:notic	NNOT
n:notice	@SHf
n:now	bSJA
n:nr	MNPU
n:number	RLYJ
n:nummer	PPPQ
n:nun	OPPQ
n:nur	JUKV
n:nurse	NPQQ
n:nursery	RPOO
n:o	NJOY
n:occupancy	NOPS
n:oe	OOPR
n:of	@<7~
n:off	PfK>
n:offence	NNPU
n:offer	HBPf
n:office	KBcQ
n:officer	NQUL
n:ohne	[MNJ
n:old	LJNa
n:on	AH(~
n:once	LWRJ
n:one	SGH^
n:online	PHgB
n:only	E^ON
n:op	IZDX
n:open	B<G{
n:openstaande	UNNO
n:operation	QPOP
n:opt	NORP
n:or	NRLT
n:ord	OPPQ
n:order	>LDr
n:organ	QOMS
n:original	LNOW
n:originally	LOOV
n:other	QKPT
n:our	aEOP
n:out	3u:^
n:outstand	XOOJ
n:outward	OOPR
n:over	BcKP
n:overdraft	OOPR
n:owe	VLLR
n:owed	TOOM
n:own	LMTS
n:owner	QNOR
n:p	OSPN
n:pack	OOTN
n:package	P]OE
n:paga	]MOG
n:page	KMWR
n:pago	UKNQ
n:paid	gH;V
n:paiement	ZNPH
n:paper	MLNZ
n:par	ORNQ
n:para	KQTO
n:parade	NMOV
n:parasite	OOPR
n:parent	TMNQ
n:parish	RNOP
n:park	KPTQ
n:part	SLMT
n:parti	MNOV
n:partir	QNOR
n:party	JKM]
n:pass	GUNV
n:passport	JMRW
n:password	OOPQ
n:past	QVOJ
n:patient	NPOS
n:pay	~33P
n:payable	~=D<
n:payer	WSOH
n:payez	VMOM
n:paying	aNNH
n:payment	x(;e
n:paynow	NOOT
n:payroll	HNQY
n:pays	TNMQ
n:penalty	ZMML
n:pencill	OOOR
n:pension	PILZ
n:people	NOPS
n:per	ROOP
n:period	;GEz
n:periode	ONPS
n:periodo	MLOX
n:permission	OQPP
n:permit	MWOM
n:person	OPPQ
n:personal	MMOW
n:pfizer	NOPS
n:phone	MKNZ
n:photo	OMPT
n:piano	SNPO
n:pick	KHWW
n:plac	ILTW
n:place	KNL[
n:plan	IfQ@
n:plann	MHOa
n:play	NMOV
n:please	]UFG
n:plot	NXPJ
n:pls	YONJ
n:plus	YVLE
n:pm	IUl6
n:point	MLRU
n:policy	?_JX
n:poll	NMOU
n:pool	MNMX
n:por	RLOS
n:port	NNNV
n:portal	MMXN
n:porter	OSPO
n:pos	PPPQ
n:position	OROP
n:post	QEL_
n:postmark	ZLNL
n:pot	POPQ
n:pour	XLOM
n:power	OLPU
n:practice	POOR
n:pre	OOPR
n:premis	K^OI
n:premium	NOMV
n:prend	K^NJ
n:prepar	MJOZ
n:prescription	OPOR
n:present	O^OE
n:presentation	OPQP
n:previou	KLPY
n:pric	MENa
n:price	N>Lh
n:print	FFLh
n:printemp	NNTP
n:prior	ONPT
n:pris	OPPQ
n:pro	OPPR
n:probate	POPR
n:process	NKOX
n:produc	ONPT
n:project	QNPQ
n:promotion	NMPU
n:property	RIOV
n:protea	SPPM
n:protect	N]OE
n:prélevé	[OPG
n:prévu	LNPV
n:public	NOOT
n:publish	NLOW
n:purchas	MNPU
n:purchase	LQOT
n:purchaser	XOPI
n:put	UQNL
n:période	MNOU
n:q	OOPR
n:quarter	OINZ
n:quarterly	LVOO
n:questionnaire	JNaG
n:quid	TNOO
n:quote	NGOa
n:r	PKJ[
n:rabi	OPPQ
n:railcard	PVPK
n:rais	MOPU
n:ran	MHOa
n:rate	TULK
n:rawcliffe	ONPS
n:rd	QLOT
n:re	JOOX
n:reach	ZMAX
n:read	@ISd
n:ready	LIKa
n:receipt	JLPY
n:receiv	<AJy
n:receive	QROO
n:rechnung	RMOS
n:rechnungsbetrag	NNOU
n:rechnungsdatum	KMPX
n:record	MFO^
n:redeem	NTKS
n:reduc	PSOM
n:ref	LSPP
n:reference	PORO
n:refresher	MUMR
n:refund	ELNa
n:reg	OOPR
n:register	CLXY
n:registration	NWNL
n:registry	NNSQ
n:rehearsal	POOR
n:reiseversicherung	NUOO
n:reisezeitraum	NOOT
n:releas	LMOW
n:relevé	KLO[
n:remain	PZMH
n:reminder	MNOW
n:remit	aMIJ
n:remitt	QOOP
n:ren	OWPJ
n:renew	Q]JI
n:renewal	F_JP
n:rent	UHTO
n:rental	PWOJ
n:reopen	LJNa
n:repaid	OOOR
n:repair	KTMT
n:repayment	aKNE
n:replac	IULV
n:reply	KNST
n:report	NMLY
n:request	LJYQ
n:requir	XbI=
n:reserve	MOMW
n:residencia	NWOL
n:resident	OQPQ
n:rest	SNMR
n:restart	KOPW
n:restaurant	OPPP
n:restmüll	OOPR
n:result	NOMV
n:resume	ONOS
n:retail	OOPR
n:retainer	NNPT
n:retir	OLPU
n:return	>=j[
n:rev	NOPT
n:revenue	SOMR
n:review	FGU]
n:reçu	INOZ
n:right	RLNU
n:ring	KLUT
n:road	KUNR
n:roll	NNUO
n:rond	ROOP
n:roof	MOSQ
n:room	NNRS
n:roscommon	OOPR
n:rosslare	OOPR
n:rota	LMST
n:round	UMNP
n:row	NSOP
n:royalty	POPQ
n:rs	NNOU
n:run	OWRH
n:runs	CiCR
n:règlement	SNOP
n:régler	]KNJ
n:s	GgOC
n:sa	OPPR
n:safety	MVQL
n:said	PONS
n:sail	POPQ
n:salary	RLPS
n:saldo	NOOT
n:sale	C:Jy
n:same	TOON
n:sample	OOPS
n:sans	PSUH
n:sat	OINZ
n:saturday	TILW
n:saver	OSPO
n:saving	PLPU
n:saw	ONPT
n:say	ZNTE
n:says	MZML
n:scaffold	ONPS
n:scan	MMOW
n:schedul	dINE
n:scheme	MROR
n:school	HELg
n:screen	OQPQ
n:scrutineer	MNXL
n:sdn	OOPS
n:se	EQM^
n:seal	NOTO
n:season	IOM[
n:second	fHLF
n:secretary	MQXJ
n:section	NVTH
n:security	ONOS
n:see	FMLa
n:seen	MJMa
n:seit	MIM^
n:seller	QNOQ
n:send	XINQ
n:sent	FHPa
n:sera	VJMS
n:serv	ONPR
n:servic	JORV
n:service	=LIn
n:será	NROQ
n:session	OINZ
n:set	VIMU
n:settl	YILR
n:settle	gLKA
n:settlement	aOOC
n:sgd	NPPR
n:shall	H_NK
n:shar	LOVO
n:share	QPPO
n:shed	OQQO
n:sheet	MORR
n:shift	OSOO
n:ship	TNPN
n:shop	JTLV
n:should	BGAu
n:shout	NOYK
n:show	NKMZ
n:shown	QNOS
n:showroom	ONPS
n:shut	JOQW
n:si	XOPJ
n:sich	MNWM
n:side	MKOY
n:sie	QMWK
n:sign	?JTc
n:signature	KTRN
n:sin	NOPT
n:since	@;I{
n:singapore	NNWL
n:sits	OOOS
n:sitt	QPPP
n:six	POOQ
n:slip	QPQN
n:slot	LNTR
n:small	OMPT
n:smith	ROPP
n:so	hIS<
n:sofa	PNPR
n:sold	JJLa
n:solde	NPPR
n:solicitor	NLOW
n:some	ONOS
n:somit	OZOH
n:somme	ROOP
n:sonntag	OOOS
n:sorry	QNPQ
n:sort	XOKO
n:space	OTPM
n:spend	F[JU
n:spent	LcOB
n:spread	SNPN
n:spring	NKOW
n:spätesten	]TLC
n:st	SNNQ
n:staat	INOZ
n:staff	NMRS
n:stairlift	ONPS
n:stamp	ZOMJ
n:stand	DMMb
n:standard	NNOU
n:start	B:Ky
n:state	PNPR
n:statement	B<Nt
n:station	MNSR
n:statu	MMOW
n:stay	KUJV
n:sticker	IWMS
n:still	_HRF
n:stitch	OOPR
n:stop	G~K0
n:stor	OOPR
n:storage	NORQ
n:store	NTQM
n:street	HIRa
n:strike	OMPS
n:student	JIO^
n:studio	ORPO
n:study	OVPK
n:su	VPLN
n:sub	NRRM
n:submitt	PLUP
n:subs	LSOR
n:subscription	TUOI
n:such	NMOV
n:suit	OPQP
n:sum	VOOL
n:summary	MNPU
n:summer	NGOa
n:summon	MOTP
n:sun	LNNW
n:sunday	[FMR
n:supper	KNRU
n:supply	OPPR
n:support	MQOS
n:sur	WNOL
n:surcharge	YNPJ
n:surgery	QMNS
n:suspend	NOPS
n:switch	KZOK
n:system	POTM
n:séjour	MUNO
n:t	MPNU
n:table	ONOT
n:tablet	NTPO
n:tagen	SOPN
n:take	XBLZ
n:taken	UHLW
n:talk	MNNW
n:tank	NOTO
n:tard	ZKMN
n:tariff	MVON
n:tast	NOPS
n:tax	TLJV
n:tb	MQPR
n:te	aLMK
n:teacher	OORP
n:team	MQVM
n:technician	MMOX
n:telephone	LONW
n:tell	DLoB
n:tenancy	MPOT
n:tenant	MVOO
n:term	>QLe
n:termin	NNOU
n:termina	RUOK
n:terminat	EqN<
n:terminate	L^RD
n:termine	MVON
n:terrace	NNOU
n:test	FKJe
n:text	NNPU
n:th	PNPR
n:than	aCaA
n:thank	OOOS
n:that	LMXO
n:that's	ZSME
n:the	R.gY
n:their	QLKX
n:them	MVRK
n:then	ROOP
n:there	JQNV
n:therefore	OPPQ
n:they	NTPO
n:they're	RROM
n:third	TOON
n:this	f;@^
n:those	MPQS
n:three	RPOO
n:through	=vCJ
n:thru	H_LM
n:thur	PNNT
n:thursday	ZFNR
n:ticket	IQQT
n:tiene	MWNM
n:til	MTNQ
n:till	MiIA
n:time	ZFRO
n:timetable	NHOa
n:tine	OOPQ
n:title	OMPT
n:to	1qA]
n:toll	PPPQ
n:tomorrow	SNOQ
n:too	TOPM
n:took	OMNV
n:top	QONR
n:topical	OOPR
n:tot	F_OM
n:total	RMOS
n:tourism	NOPS
n:town	OMNU
n:trade	ONOT
n:train	MOOU
n:transaction	MKOY
n:transfer	SKJX
n:transport	RNPP
n:travel	KYMO
n:treasurer	[NLL
n:treatment	ORPO
n:trial	KTOR
n:trip	MLOY
n:trout	QNNT
n:trust	OTPN
n:truste	OOPR
n:try	ZMOJ
n:tue	NOPS
n:tuesday	IJQa
n:turn	NQMT
n:two	MRNS
n:tx	POPQ
n:typed	PNOS
n:u	YMJP
n:uiterlijk	gFX;
n:uiterste	YMOK
n:um	TNOO
n:und	NLOX
n:under	MROR
n:unihakka	OOPS
n:unit	ISPU
n:university	OQPQ
n:unpaid	dHNG
n:uns	MYPJ
n:until	6xPB
n:up	UaJF
n:updat	LQOT
n:upi	KOPV
n:upto	V[O@
n:ur	PQMR
n:us	T5bT
n:usage	ONPT
n:usd	SPPN
n:use	AoGI
n:used	CcLN
n:using	OSON
n:usted	UPNM
n:usual	QNOR
n:uw	G[SJ
n:v	LLSV
n:vaccination	MPOS
n:valable	MZML
n:valentine's	OOOS
n:valid	5tAW
n:validity	KiO>
n:valuation	MLTS
n:value	LNRU
n:van	QPMR
n:vat	NOPS
n:vehicle	LUPO
n:vence	T_O>
n:verliert	NaOG
n:verloopt	M_NF
n:vers	LNOV
n:versammlung	OOPR
n:versement	POOR
n:versé	JNOY
n:vertrag	OZOH
n:vervaldatum	QQPO
n:vic	POPP
n:vigor	NONU
n:village	NOPS
n:visa	KPMX
n:visit	LMMZ
n:void	IdNE
n:vom	>EHu
n:von	VSOG
n:voor	OP_A
n:vor	QOOQ
n:voraussichtlich	MOOT
n:vorgeworfen	POPQ
n:vote	LOSQ
n:votre	TDLa
n:vous	RIaJ
n:válida	LWNO
n:vóór	TCl=
n:w	RPPN
n:wage	QLOT
n:wait	WKRL
n:walk	ONPS
n:wallet	QQOO
n:want	bIMH
n:war	TNPM
n:ward	KNPX
n:warehouse	OOPS
n:warranty	MaOH
n:was	31I~
n:wash	OSPO
n:water	NHP[
n:way	KMOX
n:we	aGOO
n:we'll	[KQH
n:we're	PRNP
n:we've	POPQ
n:wed	OOTN
n:wedd	SOPN
n:wednesday	XIMR
n:week	FHIh
n:weekend	OMPT
n:well	PTNM
n:went	IJP^
n:were	MIN[
n:what	NOWM
n:when	YOMK
n:which	OCZT
n:who	HMN]
n:whole	POPQ
n:will	K[<^
n:wind	NWPL
n:window	TJNT
n:windscreen	OZPG
n:winter	LIN]
n:wiped	ORPO
n:wir	ZJIS
n:wird	OJKa
n:with	KENb
n:withdrawal	aNPF
n:withdrawn	QSPM
n:within	YNOJ
n:without	bBVF
n:wohnung	OPOS
n:won't	LRNT
n:wordt	XLOM
n:work	CXKZ
n:workshop	OIPX
n:world	ONOS
n:would	HJMa
n:wrap	OSPN
n:writ	LUVI
n:write	LOZK
n:written	OLOW
n:wrote	NOPS
n:wurde	MKOY
n:x	MOPT
n:y	OROP
n:yard	POPQ
n:year	CQGe
n:yearly	PNPR
n:yes	NONV
n:yet	OROP
n:you	]%/~
n:you'd	OONT
n:you'll	@WMa
n:you're	QPSM
n:you've	PPTK
n:your	a"Tt
n:yourself	VOMN
n:yr	POOS
n:zahlbar	dFJL
n:zahlen	UMOO
n:zahlung	ULNQ
n:zahlungsziel	XOPI
n:zeit	OSPN
n:zeitraum	NMPU
n:ziehen	YNNK
n:zone	LROR
n:zu	OOOS
n:zum	IVWJ
n:zur	MLUR
n:{x}	Vx,F
n:£	~AK6
n:à	aUGC
n:échéance	P[NG
n:été	KKO[
n:überweisung	XMMN
n:त	OOPS
n:थ	OOPS
n:€	x8HI
p:!	1A<~
p:#	~%"[
p:%	HWAa
p:.	Ec6b
p::	KaHK
p:;	SJNT
p:?	#:~T
p:$	~"'K
p:a	"lHt
p:aa	OQPQ
p:aanslag	MMWO
p:ab	HPVS
p:abc	OXPI
p:abfuhrtermine	OOPR
p:abgegeben	OOOS
p:abiodun	PSON
p:able	MOTP
p:abonnement	NROQ
p:about	8_dD
p:above	QPNQ
p:abrechnungsstelle	NOPT
p:absolute	OOPR
p:acc	SPPM
p:accept	OLKZ
p:acces	NOSP
p:accident	NMNW
p:account	g1Ec
p:achebe	NRPP
p:achterberg	OPPQ
p:acorn	TNON
p:act	PNOS
p:action	OQPQ
p:active	OUPM
p:actual	TOPM
p:adair	OQPP
p:add	PORO
p:added	PNOS
p:additional	TNON
p:addres	MVNO
p:adjust	OOSO
p:adjustment	NOPS
p:admin	QOPP
p:administration	NOPS
p:administrator	NPPS
p:admission	SKOS
p:admit	ONPS
p:adult	PRNO
p:advance	WLMP
p:advice	LNPW
p:ae	PSPM
p:aed	UNOM
p:affect	NOSP
p:after	EKQ_
p:afvalstoffenheff	NNPT
p:again	TJPR
p:against	PSOO
p:age	KLN[
p:agency	OWPJ
p:agent	OXOI
p:agm	SONO
p:ago	OWOK
p:agre	UVQD
p:agree	QOOQ
p:agreement	GOM]
p:ahead	JOZM
p:ahoy	NQOQ
p:aid	OUXD
p:air	NSPO
p:aktenzeichen	OOPR
p:al	LTNR
p:alarm	OSPN
p:aldhelm's	OPQP
p:alien	POPQ
p:all	GL?n
p:allow	TSQG
p:allowance	MURM
p:almost	OSPO
p:along	MPNU
p:already	LLOY
p:als	POPQ
p:also	RPOO
p:alto	OOPR
p:am	)K|P
p:amahle	NOPT
p:ambulance	PRPN
p:amount	[DVK
p:amt	XOPI
p:an	EVPU
p:anchor	OPPR
p:and	K5B~
p:andrea	PVPK
p:angekommen	NSRM
p:angel	SPON
p:angestellt	OOSO
p:anke	LRRP
p:anneli	MSQO
p:annika	NNXM
p:anniversary	OWOK
p:annual	WHTM
p:another	NPMT
p:ans	NTPN
p:answer	PMNU
p:antrag	NOPT
p:any	9BLy
p:anybody	OOQQ
p:anyone	LNOW
p:anyth	OSOP
p:appear	PMSP
p:apple	OOPR
p:appli	PMOT
p:applicable	QPPP
p:applicant	LQOT
p:application	MOOU
p:apply	LMOX
p:appointment	QNOR
p:approv	<HSi
p:april	WNOL
p:aprobó	ZOOI
p:are	@ZUQ
p:area	NLMX
p:around	LNTR
p:arrang	OTPN
p:arrear	aMOD
p:arreglar	ZOOI
p:arriv	PSNO
p:arrive	PULP
p:arrivée	OOPR
p:as	M>Fo
p:ascensor	YOOJ
p:ash	OPPQ
p:ask	TQPK
p:asked	WUTA
p:assessment	aGMK
p:assignment	OXPJ
p:assistance	LQMV
p:assistant	OOQQ
p:at	/M{H
p:atg	OWPK
p:atm	OPPQ
p:attach	NORQ
p:attend	MMRT
p:au	MMQV
p:auction	NMNW
p:auf	^ETI
p:aufmaß	OORP
p:aunt	UNON
p:aus	QOVJ
p:authority	PNOT
p:authoriz	OOPR
p:auto	OONT
p:automatic	ZOPG
p:automatically	VMPN
p:autopay	SOPN
p:autumn	NPOR
p:aux	NNPU
p:available	ROPO
p:avant	NK^H
p:avanza	OQPP
p:ave	QRPM
p:avenue	ORPO
p:avi	OMPS
p:avis	SLOR
p:avoid	MOTP
p:award	ESOY
p:away	HPVR
p:ax	PPPQ
p:az	PUPL
p:azul	QOPO
p:b	@eMN
p:baby	OUPM
p:back	C:Nv
p:badge	NXNL
p:baggage	TNPN
p:bags	MQOR
p:bal	ROPO
p:balanc	SMPQ
p:balance	GJJe
p:balcony	NOPS
p:band	ROPO
p:bank	RFPW
p:bar	QQPN
p:barn	PWOI
p:base	ROPO
p:based	ONPS
p:basic	LOPV
p:batch	NNLX
p:bate	OOPR
p:be	?N~5
p:beach	OOQQ
p:bear	ORPP
p:beaten	NSPP
p:because	NRNR
p:becom	TOMP
p:become	OOOR
p:beds	PNPR
p:been	6tJL
p:before	]COQ
p:began	QNQQ
p:begin	SQMP
p:beginn	NTUI
p:beginner	SPPN
p:behind	WNOL
p:bei	KIWU
p:being	IVQO
p:beitrag	_MOE
p:beitragsrechnung	OMNV
p:below	QMQP
p:beneficiary	MLOW
p:benefit	HIP_
p:berechnen	YNRG
p:bergsig	PQPO
p:berlin	NOPT
p:berth	RPOP
p:bescheid	NMOV
p:best	UOPL
p:beste	UYME
p:bestätigen	ORNQ
p:betalen	[NOH
p:betrag	MKUT
p:better	MQOS
p:between	LKXR
p:bezirk	OOPR
p:bic	MNOU
p:bicycle	NTON
p:bid	TOON
p:bielefeld	OOPR
p:big	PROO
p:bij	OMTQ
p:bike	MRTM
p:bill	~"BL
p:bin	POPQ
p:bins	POPR
p:bird	MOVN
p:birth	JQNX
p:birthday	LOOV
p:bis	NHRX
p:biscuit	QIOV
p:bit	VOMN
p:bite	TPPL
p:bitte	XFVK
p:bj	OWPK
p:bk	OQPP
p:bleibt	PNOS
p:blk	OTPN
p:block	QOPQ
p:blood	KLRW
p:blue	MWNO
p:board	ZJOL
p:boat	NUON
p:bobbin	PPPQ
p:boerewor	ONPS
p:bogdon	OPPQ
p:boiler	NTOP
p:bond	PLPS
p:bonjour	K[NM
p:bonu	NOPT
p:book	V:If
p:boot	OOPR
p:borehole	QPOP
p:born	OMOU
p:borrow	ROPO
p:borrower	RNPP
p:bosh	OVPL
p:both	RNOP
p:bought	K{I1
p:bowl	SRNL
p:box	RRNO
p:boxe	NQPQ
p:boxing	OOPS
p:boy	WOPK
p:branch	ISNV
p:brandon	PNPR
p:brandt	KZLO
p:brazo	PPPQ
p:breach	ONOT
p:break	VTNH
p:breakdown	MOPT
p:breakfast	PNTN
p:bremen	NORQ
p:bridge	WMOM
p:bright	OOSO
p:bring	HFZX
p:bristol	NSPO
p:broke	ORPO
p:brother	UNNO
p:brought	TOPN
p:brow	PSPM
p:bs	OSPM
p:buchbar	NOOT
p:budget	TPPL
p:build	OQPQ
p:bulb	QMOR
p:bundle	NXOK
p:bureau	ONNT
p:burn	OPPR
p:burnley	POPQ
p:bursary	LOOV
p:bus	OVPK
p:busines	XQPF
p:but	cNKD
p:buy	LGQ]
p:buyer	OMOU
p:by	U4Re
p:c	J[LO
p:ca	KQSR
p:cabin	QOOQ
p:cactu	OOPR
p:cad	QNPQ
p:cake	NROQ
p:calculation	NOPS
p:calendar	SNNR
p:call	OPOQ
p:callum	MMOW
p:came	L]OH
p:camille	POPR
p:camp	ROQO
p:can	KKTV
p:can't	SMLU
p:cancel	LQSP
p:cancell	GQLa
p:candidate	POPQ
p:candlelight	NNSP
p:capital	RPPN
p:captain	PSPM
p:captain's	SNOP
p:capucine	OPPQ
p:car	OQNR
p:card	@{E?
p:care	NONU
p:carer	OUPM
p:carol	ONRP
p:carpet	NMSS
p:carri	PSON
p:carrowbeg	OPTN
p:carry	TOPM
p:carte	KaTE
p:case	GYNS
p:cash	TOJS
p:cashier	OOPS
p:castillo	PSPN
p:cat	NPOS
p:cbc	MOPS
p:ccf	PPPQ
p:ce	NLOW
p:cease	OOSP
p:cedar	OOPQ
p:center	ONPS
p:centre	LNSS
p:cert	OWOJ
p:certifi	UOOM
p:certificat	OROP
p:certificate	?pND
p:certify	NNOU
p:chairman	NQPP
p:challan	KOPV
p:chance	ROPP
p:chang	PJMY
p:change	NSOP
p:chapel	NOOT
p:charg	UFIa
p:charge	~>H5
p:chase	ROOP
p:check	LML[
p:cheese	NOPS
p:chequ	NOQR
p:cheque	bMMD
p:cher	ORPO
p:chez	NQTL
p:chf	UNOO
p:chief	POPR
p:child	YPOI
p:child's	OOQP
p:children	OQPP
p:children's	POPQ
p:chip	OUPM
p:choos	QMPR
p:choose	KNXO
p:chose	^NPE
p:chosen	QQPO
p:chp	NOPS
p:christma	SOOO
p:chukwuemeka	OQPP
p:church	ROOP
p:chèque	OOPS
p:chère	OXOJ
p:cic	PTPM
p:city	MQPR
p:claim	2Dbh
p:claimant	JOQU
p:clas	D]LS
p:class	NVMO
p:clause	NROP
p:clean	OMRR
p:cleaner	NOSP
p:clear	aKPE
p:clearance	SPON
p:clerk	QOOP
p:client	WQNJ
p:clinic	MORS
p:clos	CJXa
p:close	PLNV
p:closure	POPQ
p:club	UMMQ
p:cm	MOPU
p:co	RNNR
p:coach	KRLW
p:coat	OOOT
p:coche	NSNP
p:code	MDOa
p:collect	QJNW
p:collection	WNOL
p:college	MUOP
p:collision	ONPR
p:com	VNPM
p:combin	POPQ
p:come	aBPM
p:coming	XNOK
p:comment	OOPR
p:commission	IOOY
p:committee	ORQN
p:common	QUOK
p:community	OOPR
p:company	JQMX
p:compensation	KOPV
p:complet	KVMR
p:complete	NQOQ
p:completion	UPNM
p:compte	PNOS
p:computer	PQPO
p:concern	OOPQ
p:concert	SOPN
p:concession	POOR
p:condition	OPOR
p:confidential	ONOT
p:confidentiality	OMOU
p:confirm	EVOV
p:confirmation	KLOZ
p:congratulation	NPPS
p:consent	OTON
p:constant	OOPR
p:consular	QNOQ
p:contact	MUOO
p:continu	QOPP
p:contoso	OPPR
p:contract	TdM;
p:contrat	K_LI
p:contravention	WOPK
p:contribution	^OME
p:convert	OOPR
p:cook	OOPR
p:coolabah	POPQ
p:copi	ROQN
p:copper	OOQP
p:copy	MQOS
p:corn	NOMV
p:corner	SKNT
p:corporate	ROPO
p:corporation	OMPU
p:corran	OQSM
p:corresponden	ROOO
p:cort	OOPR
p:cost	mEP>
p:cotisation	_LNG
p:cottage	RTNL
p:could	XHPO
p:council	aQJJ
p:count	PPPQ
p:counter	XONK
p:country	MNQS
p:county	KQTP
p:coupon	NCOa
p:coupée	NOTP
p:course	[MMK
p:court	POQP
p:courtesy	OQPP
p:courthouse	NOUM
p:cover	VgF<
p:coverage	N^OD
p:cr	FOOa
p:crane	OOPR
p:credit	UHH[
p:creek	LNVO
p:cres	MOPT
p:cros	NUPN
p:crown	VMRK
p:cruis	OPPQ
p:cs	NMPU
p:current	NNMW
p:currently	NSSM
p:curti	PLPU
p:cust	POPQ
p:custom	UNMP
p:customer	QJLX
p:cut	OLMX
p:cycle	RQPM
p:d	QaLA
p:d'un	NROQ
p:daily	SOOO
p:damage	POOS
p:danach	PSNO
p:dance	TORJ
p:daniel	QRPN
p:dann	TMNP
p:das	VGTN
p:dass	QLNU
p:data	MTOO
p:date	~Z;#
p:dated	HNNa
p:datum	OOPS
p:daughter	PLPU
p:day	R@UZ
p:days	EaYB
p:de	QLYJ
p:deal	ORSL
p:dear	4l=c
p:death	PNPR
p:debit	{KR)
p:debt	YMRH
p:december	UONN
p:declan	OPRO
p:declaration	ONPS
p:decreas	OUPL
p:deduct	NNPT
p:deduction	PNQQ
p:default	OWPJ
p:defendant	OORP
p:del	]KQG
p:delhi	QPPP
p:delight	INQW
p:delinquent	KOOX
p:deliver	QQQM
p:delivery	PONT
p:dem	OMRQ
p:demand	aMOC
p:den	LTOR
p:dental	RONP
p:dep	OOPR
p:depart	OOOS
p:department	MJPY
p:departure	VNOL
p:dependent	POPQ
p:deposit	jEJG
p:depot	OMQR
p:der	JHXV
p:derrama	VOOL
p:des	NJQW
p:description	MOPT
p:deshalb	PNSO
p:deshkar	TMOP
p:designation	NNPT
p:desk	LNSR
p:detail	LLQV
p:development	TNON
p:deze	OOOT
p:dezember	ROOP
p:di	OUPM
p:did	LWON
p:didn't	RNRN
p:die	TOJS
p:diese	NMUO
p:diesel	NSPO
p:diff	OOPQ
p:difference	SNOP
p:digital	RQPM
p:dinner	ORMS
p:dir	ONSP
p:direct	bKQB
p:disc	MVON
p:discharge	QNOQ
p:disclosure	MMOV
p:discount	OTOM
p:distribution	NOPS
p:district	SLOR
p:dit	LOTR
p:divid	NPPS
p:dividend	ONPS
p:dkb	PPPQ
p:dl	MZPI
p:dlamini	OOPR
p:do	HI]R
p:dob	NVOM
p:doc	NMPU
p:doctor	OMOT
p:document	QUSF
p:does	LQPS
p:dog	KYMO
p:dollar	QONR
p:domain	OYOI
p:dominic	OPPQ
p:don't	[NLL
p:done	QTQK
p:door	MIM]
p:dose	KNPW
p:dossier	TNOO
p:dot	TNOO
p:down	TOMP
p:dr	JFLd
p:drain	QMOR
p:drainage	YLOK
p:dram	OPPR
p:draw	KOOX
p:drawn	QOOQ
p:dream	POPQ
p:dres	PMPT
p:driv	PSNP
p:drive	KRYJ
p:driver	MVRK
p:driver's	ROPO
p:drop	RMNT
p:dropp	MOOT
p:drove	TOPN
p:drunken	OPPR
p:dry	OQPP
p:du	ZANW
p:dual	POPQ
p:duckworth	ONOS
p:due	y'RN
p:dues	VNOM
p:dunmore	PQPP
p:during	TQNN
p:duty	]MMI
p:dwayne	OVPL
p:día	JLZO
p:dû	TNON
p:e	KOMZ
p:each	WSLJ
p:early	RMOQ
p:earn	LVOO
p:earning	OMPT
p:east	MNQT
p:easter	MMQU
p:easy	SOPN
p:eat	OSOP
p:ee	OPPR
p:eee	OPPR
p:een	QOPQ
p:eens	NNaH
p:effect	LPOU
p:effective	LlN;
p:eic	OOPR
p:eight	OPOQ
p:ein	OMJ[
p:eine	NPMU
p:eingang	NSPO
p:einkommensteuer	ONPT
p:el	]INL
p:electric	JOOX
p:electricity	UNOO
p:eleven	PWNJ
p:else	OOQR
p:eltern	PPPQ
p:elternabend	NORR
p:emeka	ORPO
p:ement	POPQ
p:emergency	NNPT
p:emi	NOOS
p:emil	VQOJ
p:employ	QMQQ
p:employee	FBOj
p:employee's	PPPQ
p:employer	KMTS
p:employer's	OSPN
p:employment	KMRV
p:empti	ROPO
p:empty	QOOP
p:en	UJIX
p:enclos	VLQN
p:encore	TOON
p:end	WUNF
p:ended	PNOS
p:endet	MMPV
p:ending	ISPT
p:endorsement	OUPL
p:ends	UXMF
p:energy	PSLQ
p:enfant	ONPS
p:engineer	RNSM
p:enough	OOPR
p:enrolment	ROOO
p:enter	SWKK
p:entri	QNRN
p:entrichtet	QOOQ
p:entry	TPMO
p:envelope	POQO
p:equal	OOPR
p:equipment	OTRK
p:equity	ONOS
p:er	OORP
p:ergibt	UNOO
p:erhalten	KMNZ
p:erreur	VNOL
p:erteilen	OOOS
p:es	NIPY
p:essensgeld	ROOP
p:est	PKOV
p:estate	PRPN
p:estimada	KWOO
p:estimado	LTOQ
p:estimat	YMOK
p:estimate	QKNV
p:está	QNOQ
p:et	NVPL
p:etwa	OOOS
p:eu	POPR
p:eur	o@JG
p:euro	aIIR
p:europe	OVOL
p:even	NOVM
p:event	NNPT
p:every	HKO_
p:everyone	LQQR
p:everyth	QOQO
p:ew	OPPQ
p:ex	POOR
p:exam	RNRN
p:examination	WMOM
p:example	OaPF
p:exces	POOR
p:exchang	SPPN
p:exchange	OOOT
p:executive	POPR
p:exhibit	OOPR
p:exp	OOPS
p:expect	MN[J
p:expens	ONPS
p:expir	V]JC
p:expiration	N^PD
p:expire	NUTI
p:expiry	JlO:
p:extend	L]NI
p:extension	XNOK
p:extent	PPPQ
p:extra	RQNO
p:eye	OPPQ
p:eyes	ONPS
p:f	EPN]
p:facture	UMOO
p:fail	RPRL
p:fall	UNPM
p:fallen	QOOQ
p:famili	SMNR
p:familie	OROO
p:family	TQOK
p:far	PQOP
p:fare	PNSO
p:farm	PVOK
p:fast	JaNL
p:father's	POPQ
p:feb	XOOJ
p:february	OOSN
p:fecha	QOPP
p:fed	NOPS
p:federal	OOPS
p:fee	gGHJ
p:feed	ROPO
p:feefaq	OPPQ
p:fees	hCKI
p:feet	OOPQ
p:fehlen	OOSP
p:fellside	OPPQ
p:felt	POPQ
p:female	POPQ
p:femi	NOOT
p:fence	SUOJ
p:ferncliff	ORPO
p:ferreira	PRPO
p:ferri	PNPR
p:fetch	PNSO
p:few	OPOR
p:fibre	OOPR
p:file	RTOL
p:filed	OOPR
p:filiale	OOPQ
p:filing	ONOT
p:fill	QNNS
p:film	SROL
p:fin	OUPM
p:final	QGNY
p:finance	YMOK
p:finch	OSPN
p:find	SPNO
p:findet	LNSS
p:fine	aHOL
p:finish	WMSI
p:fire	MWRI
p:firm	QOOQ
p:first	^=J[
p:fish	NRNR
p:fitnes	MaNI
p:fitt	OLNW
p:five	I^ML
p:fix	OTPN
p:fixed	aUMB
p:fjord	NPPR
p:fk	ORPO
p:flat	TXNF
p:flight	ILRY
p:flood	OOOS
p:floor	MNSR
p:flower	QOTK
p:flown	PUOK
p:flue	POOR
p:follow	PNQP
p:food	LURN
p:for	fBFR
p:form	JElE
p:fortnight	XPOI
p:forward	ONTO
p:found	NSOP
p:four	MRMT
p:fr	NNWL
p:frau	KaHM
p:free	IRI]
p:freeze	POOR
p:freya	SOOO
p:fri	MNOV
p:friday	LJKa
p:fridge	NPPR
p:friend	NSOP
p:from	%hTa
p:front	SLQP
p:fuel	TOPM
p:full	LLOY
p:fully	LOOV
p:fund	_JOI
p:funeral	UPNN
p:further	OMRR
p:fête	NTPN
p:für	WRLK
p:g	JWOO
p:g'day	LTPP
p:gal	ROPO
p:galette	MOOU
p:galway	MOUO
p:garage	PONS
p:garden	MNTQ
p:gas	IWQO
p:gate	NMXM
p:gave	NWPK
p:gb	NWOL
p:geehrte	JZLP
p:geehrter	MYLN
p:general	MROQ
p:generat	SPPN
p:gentle	RRON
p:gentlemen	PPPQ
p:gesamt	ZNOH
p:get	:QIl
p:gets	QOOQ
p:gett	JTRP
p:gibt	NOTP
p:gift	IYLR
p:girl	ROPO
p:giro	WOPJ
p:give	ULPP
p:given	RSRI
p:giving	MKRU
p:glas	NOOT
p:glycin	ONPT
p:go	YAUR
p:goes	NNRR
p:goethe	ONPS
p:going	MXMN
p:golden	ONPS
p:gone	MOKZ
p:good	CXKZ
p:gorsefield	OPPQ
p:got	KSQQ
p:gov	NOPT
p:govern	OOPQ
p:government	NPPS
p:grab	NTOO
p:grade	RTOL
p:grant	MRNS
p:grati	OUOM
p:green	MYQJ
p:greenville	OUPL
p:ground	SLTM
p:group	RNOP
p:grove	PNPR
p:grown	OPSN
p:gst	SMPQ
p:guest	OOPR
p:guilt	ROOP
p:guitar	SONP
p:gunsten	MNOV
p:guten	NWNM
p:guthaben	ILTW
p:gutter	QOOQ
p:gwen's	OOPR
p:gym	SPPN
p:gültig	N]MI
p:gültigkeit	NMRR
p:h	RIcB
p:ha	NOPT
p:haben	LZKN
p:had	UZJF
p:haggi	NOQQ
p:half	t<?Q
p:hall	ONaB
p:hallo	MWON
p:halv	WONK
p:hand	TOUH
p:handelsrechnung	NOPT
p:handl	TNPM
p:hang	UROJ
p:happen	VPQJ
p:happy	TOQM
p:harbour	MQOS
p:has	IaDT
p:hasn't	SYNF
p:hasta	NMNX
p:hat	PNQQ
p:have	FYTM
p:haven't	MaMG
p:having	LTOQ
p:hb	OOPR
p:he	PNNT
p:he'll	MORQ
p:head	aPNA
p:health	PYOI
p:hear	LNMX
p:heard	PUQJ
p:heat	JSJX
p:hedge	ROMR
p:heeft	KOOW
p:heer	OQOQ
p:held	RMNR
p:hello	IeJH
p:help	ISPT
p:hemi	NQPQ
p:her	UQMM
p:here	OUPM
p:here's	RQNO
p:hereby	OPRP
p:heron	MQOS
p:herr	JgJE
p:het	RR]?
p:hey	PULO
p:hi	IcOE
p:hiermit	MZNK
p:high	RLOS
p:hill	OOPR
p:him	ONNU
p:hire	QQQL
p:his	RMNR
p:hiya	HUOT
p:hk	OPPQ
p:hkcc	NOPS
p:hoa	YOPH
p:hof	ONPS
p:hola	NWOL
p:hold	ULQN
p:holder	KbME
p:holiday	OKNX
p:home	JJVW
p:homeowner	POPR
p:hook	POPQ
p:hope	PSNO
p:hospital	ZNNJ
p:host	ORPO
p:hostel	OOPS
p:hotel	NNPT
p:hour	FMTY
p:hous	MJO[
p:house	IRNW
p:household	OLNW
p:how	LYQJ
p:hr	OPPQ
p:hrs	RRPL
p:hundr	TONN
p:hut	KNVP
p:huésp	ONPT
p:hx	NTOO
p:i	HdCQ
p:i'd	XLMO
p:i'll	NROQ
p:i'm	aPIK
p:i've	WTMH
p:iban	MNOU
p:ice	QOMS
p:ich	SYLH
p:id	AYTR
p:if	S@O]
p:ignore	NOOS
p:ihn	SNOP
p:ihnen	EVOV
p:ihr	NURJ
p:ihre	KTPR
p:ihrem	JSQR
p:ihren	LRNU
p:ihrer	L[ML
p:il	QWOI
p:im	NYOJ
p:important	NOPS
p:importe	SNTJ
p:impos	SORL
p:in	8Aaf
p:inc	LNOW
p:incident	PNPR
p:incl	SMPP
p:includ	SQNN
p:income	ELQ_
p:inform	RRPL
p:information	HQMZ
p:infringement	MOPT
p:initial	QOPP
p:inkl	QOPP
p:inspect	M[NJ
p:inspection	MSSN
p:install	NSNQ
p:installment	LPNW
p:instalment	oLN7
p:instruction	ONOT
p:insulation	POOS
p:insur	MYNL
p:insurance	I^JO
p:insurer	TORK
p:int	NOPS
p:interest	SMPQ
p:international	OSPN
p:internet	LRPS
p:interruption	QPPO
p:interviewer	OOSO
p:into	QQSK
p:inv	MKOX
p:investment	NLPV
p:invit	ORQM
p:invitation	NSOP
p:invoice	x=HB
p:ip	JNPX
p:iqbal	POPQ
p:iron	OOOS
p:ironbark	MQOS
p:irs	MOPT
p:is	aFHV
p:island	ONPS
p:isn't	RMTM
p:issu	SmO1
p:issue	TdJ>
p:ist	KRSP
p:it	GWWJ
p:it'll	OTOO
p:it's	TTPH
p:italian	OPPR
p:item	QNQP
p:itemiz	OOPR
p:its	PIJ]
p:j	JPNX
p:jab	NNOU
p:jacaranda	OPTL
p:jahre	OROP
p:jahresgebühr	WPPJ
p:jame	OVPL
p:jan	UOOL
p:january	WKLQ
p:january's	MQOR
p:janvier	RNOQ
p:je	GUMW
p:jerome	QOPP
p:job	KONW
p:john	NKPW
p:join	JOMZ
p:joint	QSOM
p:jone	OUPK
p:jonna	QNPR
p:jose	ORPN
p:joseph	ONOT
p:judge	POPQ
p:judgment	ROOP
p:jullie	NNRQ
p:june	QMNU
p:junior	UOOM
p:juniper	OQPP
p:junta	YOOJ
p:juror	POPR
p:jury	MMXN
p:jusqu'au	QVOK
p:just	NWQK
p:justin	PTPM
p:k	Q_NB
p:ka	OSPN
p:karten	ONSP
p:katz	OMPS
p:kd	NUPM
p:keep	LVKS
p:keeper	RPPN
p:kein	SRPK
p:ken	PQPO
p:kennel	OOOS
p:kenneth	OOPS
p:kept	PQOP
p:kes	SONP
p:kestrel	OOPR
p:kettle	NNOT
p:key	OQPP
p:keys	OOUM
p:kfz	OOPR
p:kg	OOOS
p:kia	NPPR
p:kids	NNSQ
p:kind	QQPO
p:kindly	SMNR
p:kino	ONPS
p:kit	LRRQ
p:kitchen	OQMR
p:kl	MUPN
p:klantnummer	QOPP
p:km	XPOH
p:knock	OPQP
p:know	MWMN
p:konto	NNUP
p:kontoauszug	OPPQ
p:kowalchuk	QTOL
p:kref	NOPS
p:krijgt	JOOW
p:kropp	PVPK
p:ksh	hFKG
p:kux	OWPK
p:kw	MOOT
p:kwh	MUON
p:küche	RSOL
p:kündigung	NZMK
p:l	IORV
p:l'année	NNMX
p:l'eau	NOTP
p:la	_IJN
p:labour	NSPO
p:lady	NPPS
p:lal	NOSO
p:lamb	NNPT
p:lamplighter	OOPR
p:land	TNSL
p:landlord	HTNV
p:lane	NORQ
p:lantern	OOPS
p:laptop	ORPO
p:larch	OPPQ
p:large	NOWM
p:larkspur	ROPN
p:las	MKTT
p:last	DbRG
p:lastschrift	ONOT
p:lastschriftmandat	SNOQ
p:late	[IQK
p:later	LHO]
p:latest	KMM[
p:law	NNQS
p:lawn	NONV
p:laws	QOPQ
p:ld	OOPR
p:le	QKaD
p:leak	QPQN
p:lean	OPPQ
p:learn	MOOU
p:lease	F]MP
p:least	MSQO
p:leav	GOK_
p:leave	K[VD
p:leclerc	R]OC
p:leed	OORP
p:left	HzC;
p:legal	ONNU
p:leider	TNSK
p:lender	QNOQ
p:lens	OUOM
p:les	WLTI
p:lesen	LNOW
p:less	FNN^
p:lesson	WLMP
p:let	YKNN
p:lets	LXOM
p:lett	NVPL
p:letter	EKT[
p:letting	ONPS
p:level	SYQC
p:levi	RORM
p:levy	]KMK
p:liable	aONH
p:library	STY@
p:licence	IvJ7
p:licens	NSRM
p:license	OTPN
p:liebe	YKON
p:lieu	QNTM
p:life	JWNP
p:lifeguard	OQPP
p:lift	WQNK
p:light	OQOQ
p:lighthouse	NORQ
p:like	QKRR
p:lim	OPPR
p:limit	VVNF
p:lindqvist	PPOQ
p:line	KKRX
p:ling	NMNW
p:link	QNTM
p:lion	OORP
p:lisbon	ONPS
p:list	LKQX
p:listen	OOOR
p:litr	OOOS
p:little	PKKY
p:live	LQOS
p:living	OROP
p:llc	SPPM
p:loan	YHRL
p:location	L[OJ
p:lock	OQRN
p:lockridge	OSPO
p:lodge	NOPR
p:long	OUOM
p:longer	NQRO
p:look	J^RF
p:lorry	RQON
p:los	NOOT
p:loss	NPPR
p:lost	SNQN
p:lot	XMNM
p:lots	UOTG
p:love	MWPM
p:lovely	ORPP
p:lover	NOPS
p:low	LQNU
p:lowe	NPPR
p:lower	QNRO
p:loyer	SNOO
p:ltd	PFO[
p:luc	OVPK
p:lucia	OPPR
p:lunch	SOQM
p:luzern	OOPR
p:läuft	NVRK
p:m	IPXO
p:maand	SOPN
p:machine	OSQL
p:madam	SSPK
p:madame	McMC
p:made	RNMS
p:maharashtra	POPR
p:mahnung	ONOT
p:mail	OPNS
p:main	ONSP
p:maintenance	WMPM
p:make	LTOR
p:making	RNQO
p:male	NLOW
p:malik	OXOJ
p:man	PQMR
p:management	POPQ
p:manager	PNPR
p:mandat	NYQH
p:mandir	OQPP
p:manoel	OOPR
p:manufacturer	NQOQ
p:many	JNN[
p:maple	NSNP
p:maps	PPTK
p:mar	TOPM
p:march	VOPK
p:mardi	POOR
p:margaret	K]MJ
p:marine	MRQP
p:marisol	M]NH
p:marisol's	ORPO
p:marital	NMNW
p:mark	MSPP
p:market	MMOW
p:marriage	PONT
p:mateo	SNPO
p:material	POPQ
p:maternity	NSOP
p:math	MOPT
p:matrícula	ONOS
p:matter	SLTM
p:matur	MUUI
p:may	MQQQ
p:mbeki	POPR
p:md	PPPQ
p:mdm	NPPR
p:me	QLKX
p:mean	POSN
p:measur	PPPQ
p:medical	LQPR
p:medicare	ROPO
p:meet	LJj?
p:mehr	OSNQ
p:member	QUMM
p:membership	UaN=
p:memo	MOPT
p:mendez	OOPR
p:mention	OOOR
p:merci	LMUR
p:mess	OOPR
p:message	NMPU
p:met	MMWO
p:meter	UHOT
p:method	TNSK
p:mevrouw	TVOG
p:mi	OQPQ
p:michael	SNPO
p:microsoft	PMPT
p:midnight	NLUQ
p:mietvertrag	QSOM
p:mile	OVPK
p:mill	SOPN
p:milner	POOR
p:min	WOPJ
p:minimum	ZOLK
p:minut	INOY
p:minute	OOOS
p:mir	RONR
p:miss	NMQU
p:mistake	QOPP
p:mit	DPM^
p:mithin	QOOQ
p:ml	POPR
p:mme	NSPO
p:mn	ONPS
p:mo	OOPR
p:mobile	ZTND
p:model	NPPR
p:mokoena	QNPR
p:mon	ONRR
p:monat	ROOP
p:monate	NUNN
p:monday	QKMW
p:money	ZJNN
p:monsieur	MaNI
p:montant	NMOU
p:month	_YFB
p:month's	RNOQ
p:monthly	aNS?
p:more	YTHL
p:morn	JUUL
p:mortgage	MVPM
p:moss	MOOU
p:most	NNNU
p:mot	QORN
p:mother	OOPR
p:motor	OROQ
p:mountain	NQPQ
p:move	PNNT
p:moved	SQNN
p:moving	JSOT
p:mr	?aIa
p:mrn	OOPR
p:mrs	PKG_
p:ms	HQRT
p:much	WLPM
p:muddy	POPQ
p:mulhearne	MYNL
p:mum	ORPO
p:mumbai	PNPS
p:music	NURK
p:muss	OOPR
p:must	aVN@
p:mutual	QMOR
p:mutuelle	VLOO
p:my	WMNM
p:möbelhau	POPQ
p:möglich	NNNV
p:n	MTRM
p:n'a	TOON
p:n'est	LYOL
p:naar	PTSI
p:nach	TMNQ
p:naic	ORPP
p:nairobi	NOTO
p:name	CMKe
p:named	PVPK
p:nashik	QPPO
p:nashville	POPQ
p:national	MPOU
p:nationality	ORPP
p:natural	SOPN
p:nd	VLOO
p:ne	OQOR
p:nearly	NjM;
p:need	ALX[
p:neft	MORR
p:neighbour	LMQV
p:neo	OQPP
p:net	RIOV
p:netto	OOPR
p:network	NTPN
p:neu	ROPO
p:never	RVOI
p:new	T:Qa
p:news	KSOS
p:newsletter	POPR
p:nexgen	PWPJ
p:next	VFUO
p:ngozi	ORPO
p:nguyen	OXOJ
p:nicht	SIYK
p:niet	PLc@
p:night	GRPX
p:nil	[JLO
p:nimbusbox	NUPM
p:nine	PRRM
p:nitrom	OOPR
p:no	*sRQ
p:noah	OQPP
p:noch	VQOJ
p:nome	OTPM
p:nomination	POPR
p:non	RLNS
p:nondisclosure	POPQ
p:none	ONQQ
p:noon	KLQX
p:noor	MTNQ
p:noreen	QWOH
p:normal	ONOS
p:normally	NOOT
p:north	PRPO
p:northbound	POPQ
p:northern	NMSR
p:norwich	POPQ
p:nos	QOPP
p:not	RIMY
p:note	XRTB
p:noth	KJOa
p:notic	OPNS
p:notice	a9H]
p:notre	RWMJ
p:nous	IUNT
p:november	TOON
p:now	aPRC
p:nr	GTNW
p:nric	PQPO
p:nudge	QSOL
p:number	MlG?
p:numéro	NaOF
p:nur	KMPY
p:nurse	MMSS
p:nursery	QOPQ
p:o	KNOX
p:ob	OOPR
p:obuya	PQPO
p:occupancy	NPOS
p:ochoa	QaOE
p:october	WNNL
p:of	iE.c
p:off	?@Ku
p:offen	]NNF
p:offence	PNSO
p:offer	HKO^
p:offerte	MSOP
p:office	MPZI
p:officer	NNRR
p:official	MOPT
p:ogilvie	NPPR
p:oh	OOPS
p:ohne	NOOT
p:okafor	OPOR
p:okonjo	ORPP
p:okoro	PUPL
p:oktober	NNNU
p:old	DUSU
p:oluwaseun	OSPN
p:oma	OORP
p:omer	POPQ
p:on	@NpB
p:once	RNOQ
p:one	DNZU
p:online	SKWK
p:only	BSJa
p:oops	VOOL
p:op	IUSN
p:open	HHaT
p:operation	RPPN
p:operator	MXOM
p:optician	NOTO
p:option	PLOU
p:optional	PNPR
p:or	9>bg
p:ora	NPPR
p:orchard	NPPQ
p:order	Y=Na
p:org	OOPR
p:original	RSNM
p:ort	NOPS
p:osei	OOPS
p:other	KKNa
p:otherwise	ONNU
p:our	tJD>
p:ours	MRQP
p:out	aTGD
p:outside	MVNO
p:outstand	VITM
p:over	UOQJ
p:overdraft	QRON
p:overdue	YMMM
p:overpaid	OMOU
p:overstay	OMPT
p:owe	SSMM
p:owed	KNMZ
p:owes	UOON
p:owing	ULMS
p:own	OJMZ
p:owner	]OOE
p:oyelaran	PNPR
p:p	EaQJ
p:pa	KcOD
p:paciente	RNPP
p:pack	QVNL
p:package	NSPO
p:page	h<MO
p:pago	WNPL
p:paid	Y/Ip
p:pakistan	PSPN
p:pancak	NPTN
p:panel	NZOI
p:papadaki	ONPS
p:paper	VKQN
p:par	RRMO
p:para	VMNN
p:parcel	LNQU
p:parent	RKUO
p:parish	NORQ
p:park	M_SB
p:part	eOU8
p:parti	OOPR
p:party	RONR
p:pas	TQNM
p:pass	HkQ<
p:passenger	OPOQ
p:passport	IYSK
p:passé	OMOU
p:past	SOPN
p:patient	HCKj
p:patrick	QPPP
p:patrick's	OOSO
p:patrol	OQOQ
p:paul	ONPT
p:pauline	OOPR
p:paws	POPQ
p:pax	OOPR
p:pay	p5NM
p:payable	IEXZ
p:payer	SNOQ
p:paying	SQMO
p:payment	~4C0
p:paynow	LNSS
p:payout	NOPS
p:pays	OQOP
p:payslip	IOPX
p:peak	MSPP
p:pecan	OPUM
p:penalty	VIQO
p:penhallow	OOPR
p:pennant	OOPR
p:pension	NGN]
p:people	ROPN
p:per	QQLR
p:period	QWOI
p:permission	OWPK
p:permit	NtL2
p:person	JKL^
p:personal	QOOP
p:pesa	OOOS
p:pest	PRPO
p:pet	PLNV
p:phone	WLTJ
p:photo	LPXK
p:photograph	LQUO
p:pianist	SOPN
p:piano	PNOR
p:pick	NKYM
p:pigeon	OPSN
p:pin	OQPP
p:pipe	QOPP
p:pit	ROQM
p:plac	OONT
p:place	MKaK
p:plan	LaX;
p:plann	RONQ
p:plant	MRQP
p:plate	O[OF
p:platinum	OOPS
p:play	NROQ
p:plaza	MMVQ
p:pleas	LOOV
p:please	EB_Z
p:pleasure	OOPR
p:pledg	TNOO
p:plot	VORI
p:plumber	QOOQ
p:plus	QJOW
p:pm	;JxC
p:po	VQPJ
p:pocket	TROL
p:point	I[MO
p:policy	>~O4
p:poll	MOZK
p:pool	KMM[
p:por	UNNO
p:port	OOPR
p:portal	ROQN
p:portion	SMNQ
p:portrait	QOOQ
p:pos	OPPQ
p:position	OKPV
p:post	NRNR
p:pot	ORQN
p:pottery	PQPO
p:pour	VKMS
p:power	OOQQ
p:pp	JOPW
p:practice	OOOS
p:practis	OWSH
p:prairie	MTOP
p:pre	OMOV
p:premier	QOPP
p:premis	OXOJ
p:premium	m[K-
p:prepaid	MVON
p:prepar	MUPN
p:pres	SNNQ
p:prescription	NXNL
p:present	MSRN
p:presentation	OPOR
p:president	ONOT
p:previou	ELO_
p:price	KOJ[
p:primary	ONQR
p:principal	MZRH
p:principal's	POPR
p:print	RKUM
p:prior	OOOR
p:privacy	NOOS
p:private	RPON
p:priya	OSOO
p:prize	PNOS
p:pro	LTOQ
p:process	MTPO
p:produc	OOPR
p:product	MYPJ
p:program	KNLZ
p:project	OOPR
p:promptly	ROOP
p:proof	MQUM
p:propane	OOPQ
p:property	TTMJ
p:proprietor	OSOO
p:protea	URPJ
p:protect	PRPN
p:protection	QQOO
p:provider	NXPK
p:provision	UOPL
p:provisional	ROPO
p:pruitt	RNPP
p:pta	TOSJ
p:ptqz	OWPK
p:public	LGUW
p:pump	NQPP
p:pune	MUOO
p:purch	NPPS
p:purchas	KXLP
p:purchase	PLOU
p:purpose	ONPS
p:put	TKLV
p:pvt	OMPT
p:póliza	NSOP
p:q	VOOL
p:qt	PPPQ
p:qty	PPPQ
p:qualify	MQPR
p:quartal	OOPR
p:quarter	YLNN
p:quarterly	QSOM
p:que	I_MK
p:question	NOPS
p:questionnaire	NOWM
p:quick	NVOL
p:quickborn	NOPR
p:quot	NOPT
p:qx	ORPP
p:r	~6C@
p:rabi	MQOR
p:rack	QONR
p:rahul	NOPS
p:rail	ORPO
p:railcard	OQPP
p:rais	UOOL
p:range	OPPQ
p:rate	VZLD
p:ratenkauf	OONT
p:rather	RNYG
p:rawcliffe	QXMJ
p:ray	IPRU
p:raymond	OSPN
p:rd	XNOK
p:re	UROJ
p:reach	PRNO
p:read	FHS_
p:reader	MNOV
p:ready	YIaB
p:reason	LKRX
p:rebate	NOOT
p:recall	IMVT
p:receipt	KIPa
p:receiv	JAEo
p:receive	LPRR
p:rechnung	OKLZ
p:rechnungsbetrag	TOOM
p:rechnungswährung	ONPT
p:recibo	TNOO
p:reckon	ONPT
p:record	FUMX
p:recycl	TPPM
p:red	NVMO
p:reds	NOPS
p:ref	KMOY
p:refer	SOOO
p:reference	TOOM
p:referenz	OOPR
p:referr	POPQ
p:refill	OYPI
p:refund	CHMg
p:refundable	ROPO
p:refuse	XOQH
p:reg	MWOM
p:regal	NNPT
p:regard	VNOM
p:register	NQTM
p:registration	ZaF?
p:registry	OOPR
p:regret	RQON
p:regular	YNOI
p:rehearsal	NMRS
p:reimbursement	OVPK
p:releas	NPPR
p:remain	TLTL
p:remainder	OUPL
p:remark	PRPO
p:remedio	OOPR
p:remember	MQQQ
p:remind	TOPM
p:reminder	aPKC
p:remittance	OPPR
p:remov	MOOU
p:ren	OUPM
p:renew	VhL6
p:renewal	ZWNA
p:rent	}JD5
p:rental	NPOS
p:renter	PRPO
p:repa	VOOL
p:repaid	QOPP
p:repair	XKQL
p:repay	TMOP
p:repayment	iMO;
p:replac	OSSK
p:replacement	SOMP
p:reply	OMNV
p:report	KJWT
p:representativ	OOOS
p:republic	OOOS
p:request	LIVU
p:requir	NOPT
p:reserv	ZOOH
p:residence	PSPM
p:resident	JWMR
p:residential	NMPU
p:respect	ROPP
p:responsibility	SPON
p:rest	SNMR
p:restart	UOON
p:reste	WUNF
p:result	RKPT
p:resume	PPPQ
p:retail	OQPP
p:retention	TOON
p:retir	MQOS
p:return	^CRM
p:revenue	PNOS
p:review	OPPQ
p:reye	OPPR
p:reçu	QOPQ
p:ride	NSPO
p:ridzuan	OOPR
p:right	LSTN
p:ring	MOSQ
p:rise	QOUL
p:river	MMOX
p:rm	QOPQ
p:rn	OPPQ
p:road	ONLW
p:roam	RSOL
p:rod	OVOM
p:roll	LNNX
p:roof	QJOV
p:room	USSE
p:root	OOPR
p:rosalind	N[OH
p:round	RQSJ
p:row	NRSM
p:roy	PNPR
p:rs	bNJF
p:rsa	NVNN
p:rue	OOPR
p:rule	NTPN
p:run	PONT
p:runs	TPSJ
p:règlement	MNNW
p:régulariser	ONOT
p:s	9OJm
p:s'élève	WOPJ
p:sa	NNPT
p:safe	NNOT
p:safety	KaNL
p:said	aPKE
p:sail	OOOR
p:salary	JMOZ
p:saldo	OOPS
p:sale	LHSY
p:salina	OOPQ
p:salt	QOOP
p:same	LQSP
p:san	RSPK
p:sand	PPPQ
p:sander	QNPR
p:sans	ONTP
p:sat	KLOZ
p:saturday	JLUU
p:sauf	WNOL
p:save	NMMX
p:saved	QQOO
p:saver	MSPP
p:saving	MRPQ
p:say	IYMQ
p:says	QLLV
p:sc	PROP
p:scan	TNQL
p:schedul	LLRV
p:schedule	_LMH
p:scheme	UMNO
p:schlussrechnung	POOR
p:scholarship	MPWL
p:schon	MORR
p:school	PGOY
p:science	QNOR
p:scout	LMVQ
p:sdge	VOPL
p:se	RKRQ
p:sea	OMSQ
p:season	U[HH
p:season's	OPPQ
p:seat	MaNI
p:second	VJQO
p:section	PJNX
p:secur	SNPP
p:secure	NOPR
p:securiti	OPPQ
p:see	IINa
p:seeing	OOQP
p:seen	MQPR
p:sees	OOSO
p:segundo	RNPP
p:sehr	GdGN
p:seit	NSNQ
p:select	POOR
p:self	XMMN
p:sell	MLKa
p:seller	OOTN
p:semester	TQPL
p:semesterbeitrag	RNPP
p:send	QNOR
p:senior	OUOM
p:sent	SJRQ
p:sepa	NNRR
p:separate	LNOV
p:sera	KJaO
p:serial	NSPO
p:server	JNOX
p:servic	NRPQ
p:service	BJRb
p:ses	PPPQ
p:session	QRNO
p:set	SLNS
p:settl	NQLU
p:settle	SMMS
p:settlement	SNOQ
p:seven	LPPT
p:sex	KNOX
p:sgd	TNOO
p:shall	IXOP
p:shar	SLQP
p:share	VMQK
p:sharma	OOPS
p:she	LMUQ
p:she's	QORN
p:shed	PRRL
p:sheet	LLNZ
p:shift	ONPS
p:ship	YNPI
p:shire	ROPO
p:shoe	ROPO
p:shop	PTMO
p:short	VIMT
p:shot	PTPM
p:should	PMaG
p:show	UDKa
p:shown	SNOP
p:shut	IOVR
p:sich	UITN
p:side	NROR
p:sie	DGOe
p:sig	NPPS
p:sign	WNOL
p:signature	SKNS
p:silver	NOSQ
p:sim	MTOP
p:sin	PPPQ
p:since	PmG=
p:sind	QJOU
p:singapore	PLWM
p:single	YNRG
p:sink	ROPO
p:sir	PQRM
p:sister	RNOQ
p:sit	OOPR
p:site	MZOI
p:sitt	OWNL
p:six	QYTC
p:sixth	PQOP
p:ski	SRPK
p:skiing	NOPS
p:skip	NTSJ
p:slat	OOOS
p:sleep	NUPM
p:slip	NPPQ
p:slipp	QRON
p:slx	OWPK
p:small	MPPR
p:smith	OMPT
p:snow	OPPR
p:so	TDPX
p:society	RPPN
p:sofa	PKOV
p:software	NMPU
p:softwork	PNPS
p:soit	POOR
p:sold	GRPW
p:some	PNPR
p:someone	NOZI
p:someth	INUT
p:somme	SLSN
p:sons	NKTT
p:soon	SSOK
p:sorry	PKNW
p:sort	QONQ
p:south	ORPO
p:special	OMPU
p:speed	OOTN
p:spend	NLPV
p:split	VOOM
p:sport	OQVJ
p:spouse	OOPR
p:spread	]MTB
p:spring	RHQU
p:spätesten	ONTN
p:sq	PPPQ
p:sr	LJO[
p:sra	NRPP
p:st	KIN^
p:staat	MSTL
p:stadtwerke	POPR
p:staff	QQQM
p:stage	POOR
p:stair	NTQM
p:stall	TNPN
p:stamp	UQKO
p:stand	ZOKL
p:standard	NOOU
p:start	J_SD
p:state	NKOW
p:statement	[4Jf
p:station	NPRQ
p:stationnement	PSUH
p:statt	LMVR
p:statu	ISJZ
p:stay	LRUM
p:steel	OOSO
p:steht	LTOQ
p:sticker	NUNN
p:still	aVJ?
p:stop	MMOV
p:stopp	UOLO
p:storage	WTLH
p:store	TSOK
p:storm	POOR
p:storytime	OPTM
p:straight	LNNX
p:strata	UOOM
p:street	NYOJ
p:student	aPQC
p:studio	QNPQ
p:su	PPMS
p:sub	QVOJ
p:subject	OQKU
p:submitt	QNRO
p:subs	RROM
p:subscription	YRKK
p:succeed	KTPR
p:successful	NOPT
p:such	NNOT
p:suit	POPQ
p:suite	[OPG
p:sum	aPO@
p:summary	MNPV
p:summer	TUNI
p:summon	PNPR
p:sun	LOQT
p:sunday	MNPU
p:sunny	PPPQ
p:supper	OPPR
p:supplemental	PXPH
p:supply	QOOQ
p:support	SQOM
p:sur	OQSN
p:suraksha	OOPR
p:surcharge	SOPN
p:sure	PORO
p:surgery	RMOR
p:survey	NKMZ
p:surveyor	POMT
p:susan	OOPQ
p:svwz	MOPT
p:swap	MMQU
p:sweep	POPQ
p:sweet	OROO
p:swept	QSON
p:swim	MSMS
p:swimmer	QQQM
p:swing	OOSN
p:switch	JORT
p:sydney	MLTR
p:system	PONR
p:szymanski	ONOT
p:t	OLMX
p:ta	RQNO
p:tab	POOS
p:table	LJOZ
p:tag	MaNE
p:take	OGXR
p:taken	NYNL
p:taking	NWOL
p:talk	OIQX
p:tamil	OPTM
p:tan	OMNW
p:tank	PVNL
p:tanvi	WNOM
p:tap	OONU
p:tard	LOOV
p:tariff	PLOT
p:tax	g8IY
p:taxe	PNOR
p:taxed	MOPS
p:taxpayer	OMPT
p:tb	MNPU
p:te	[NOG
p:tea	ONOT
p:teacher	NOSP
p:team	RMOR
p:tel	POPQ
p:telephone	OQQO
p:television	MOPT
p:tell	NONU
p:temporary	NVNN
p:ten	PbLC
p:tenancy	SOQN
p:tenant	QUNK
p:term	[TIH
p:termination	MVPN
p:terrace	OQOQ
p:terug	HOOY
p:test	JTRQ
p:th	WK]A
p:than	MJM]
p:thandar	PPPQ
p:thandi	OOPR
p:thank	DMJd
p:that	JNSU
p:that's	JNJ^
p:the	f<FX
p:theft	OSON
p:their	NSLS
p:them	ONRQ
p:then	NNNV
p:theo	OOSN
p:therapy	ONPR
p:there	GPQX
p:there'll	NOSP
p:there's	UUNH
p:thereafter	MNOU
p:therefore	RNRN
p:therm	NOPS
p:these	MTPO
p:thesi	QOSM
p:they	UPNN
p:they're	OOPR
p:think	NLPV
p:third	TRNK
p:thirty	OOPS
p:this	FSaK
p:thistle	POPQ
p:thornbury	OOPR
p:thornton	POPQ
p:those	RQPM
p:three	ZeH9
p:threlkeld	PPPQ
p:through	?WZP
p:throw	ONOU
p:thru	NQOR
p:thur	OOPR
p:thursday	TLWJ
p:ticket	MUHU
p:tidwell	WROG
p:tile	NORQ
p:till	aFKS
p:time	IXTK
p:tin	TQNM
p:tina	ONPS
p:title	KIXT
p:titre	NRSM
p:titular	ONPS
p:to	G0nZ
p:today	SLOR
p:todmire	OOPS
p:together	QOOR
p:told	OPQP
p:toll	aNNC
p:tomato	ONOU
p:ton	ONOT
p:too	QMOS
p:took	MVON
p:top	KSWK
p:total	l7NO
p:tour	RNQO
p:toward	NNPT
p:towing	NMOU
p:town	MMOW
p:trad	OTON
p:trade	LOPU
p:traffic	OPPQ
p:train	JMMa
p:tran	OOPQ
p:transaction	MNOV
p:transfer	MKQW
p:transport	UNPN
p:travaux	SOOO
p:travel	HaLL
p:treasurer	OROP
p:treat	HOOZ
p:treatment	POOR
p:tree	ONOS
p:tregear	NNOU
p:trial	XSNG
p:tried	YPNI
p:trimestre	WNOL
p:trip	PSMP
p:truck	OZOH
p:trust	QSOM
p:truste	LOPU
p:try	LPNV
p:ttc	RNOP
p:tu	LRNU
p:tucson	POPQ
p:tue	NPWL
p:tuesday	NOVM
p:tuition	MOOU
p:turn	IROW
p:tva	SPPM
p:twelve	KROU
p:twenty	TPON
p:twice	IQOV
p:twin	PNSO
p:two	NWJQ
p:tx	ORPO
p:tyler	ONPS
p:type	AeVD
p:tyre	WKON
p:tyrecredit	]OPD
p:u	CKT^
p:uhid	POPQ
p:uhr	KHZR
p:um	PJSR
p:un	MTMR
p:uncle	OQPQ
p:und	QDN]
p:under	@NRa
p:union	STPI
p:unit	VJKT
p:university	LTVK
p:unles	KMTT
p:unpaid	eKHH
p:uns	MNRR
p:unser	MNPU
p:unter	MNQT
p:until	IJO^
p:up	_JIN
p:updat	ILVT
p:update	OOPR
p:upi	OPPQ
p:upkeep	UOOM
p:upper	QPPO
p:ups	NTTJ
p:urn	ONPS
p:us	EX8k
p:usage	NPOS
p:usd	XOPI
p:use	OGVU
p:used	IMK_
p:using	NOQR
p:ust	POPQ
p:usual	QKNV
p:uw	QNNS
p:v	LPRR
p:vaccination	OPSN
p:vaccine	JMPY
p:val	NNOU
p:valid	LVTJ
p:valu	NOPS
p:value	NSOO
p:valuta	OOPR
p:van	CJT_
p:vanaf	MOTQ
p:vat	_GQI
p:vecino	NQOQ
p:veh	OQPQ
p:vehicl	OVOK
p:vehicle	LeLD
p:veos	OOPR
p:vereinskonto	XNNM
p:verification	POPQ
p:verlängerung	OOOR
p:version	POPQ
p:verwarnung	OORP
p:verwarnungsgeld	ZMOJ
p:very	KLVS
p:vessel	PSPM
p:vet	TNOO
p:vice	OOPR
p:vier	MNOV
p:view	OPTN
p:village	SOPM
p:vin	OTPM
p:violation	NOPS
p:visa	JLK^
p:visit	JVLT
p:vom	ORKU
p:von	UGI[
p:voor	QSNN
p:vor	PVML
p:vos	KYZC
p:votre	KZSH
p:voucher	JVLS
p:vous	DaJR
p:vroom	MTOQ
p:w	PMOS
p:wage	GJR]
p:wait	OROP
p:waiv	VOOK
p:waiver	SPPN
p:walk	IPZL
p:want	EPTW
p:war	LMPW
p:ward	MROR
p:warehouse	PSPM
p:warrant	OVOM
p:warranty	NaNH
p:warszawa	OSPN
p:was	MPKX
p:washer	NQOQ
p:wasn't	ZONJ
p:wasser	NMSR
p:waste	SOPN
p:watch	LTOQ
p:water	VGH[
p:watt	QOPO
p:wattle	NOVN
p:way	GOL]
p:we	dTe#
p:we'd	PSTJ
p:we'll	IDOd
p:we're	GMR[
p:we've	DOFh
p:wear	NORP
p:web	OPPP
p:wed	POUL
p:wedd	ROOQ
p:wednesday	NLTR
p:wee	OPPR
p:week	IMZP
p:weekend	RKPS
p:weekly	QNSN
p:wegen	NVNN
p:wei	OLNX
p:weld	TQPL
p:well	KONW
p:wellsfargo	OPPQ
p:wenn	NNQS
p:went	TOMQ
p:werden	NNRQ
p:were	RPLS
p:wexcombe	POPQ
p:what	VOLN
p:what's	OQOQ
p:when	LOJZ
p:where	QQSK
p:which	]PLH
p:while	MNJ[
p:who	GLRa
p:whole	MJRW
p:whom	OOQQ
p:why	OLOV
p:wie	MNQT
p:wieder	NTRL
p:wij	ONNT
p:wilfrid's	OPPQ
p:will	8D~E
p:window	QKPT
p:windscreen	NQOR
p:winifr	NOPT
p:winter	MMMY
p:wir	MWXD
p:wird	MH^M
p:wish	PRNO
p:with	>XNa
p:withdrawal	NMSR
p:withdrawn	GNNa
p:within	JIWU
p:without	XISL
p:witnes	OORP
p:wochen	KNNX
p:wohnung	NNNV
p:won	QNLV
p:won't	UVMG
p:work	S?O_
p:worker	MPPT
p:worry	NONU
p:worth	MUSK
p:would	LJVT
p:wren	PRPO
p:writ	MSOP
p:written	NSMR
p:wrong	NOQR
p:wrote	UPOL
p:wurde	MLMZ
p:www	MOPT
p:x	aKLJ
p:ximena	ONPT
p:xx	OQPP
p:xxxxxx	QSPL
p:y	OJMZ
p:ya	TOPN
p:year	;~<"
p:year's	RUNK
p:yearly	OPOR
p:yellow	QOPQ
p:yes	PKNV
p:yet	PTOM
p:york	MOPT
p:you	EeQF
p:you'd	UPQJ
p:you'll	HKLa
p:you're	UWOE
p:you've	DnO?
p:your	G~R'
p:yr	ROOO
p:yrs	QPPO
p:yuen	OPPQ
p:yusuf	OUOL
p:z	ORPP
p:zahlen	OLVO
p:zahlung	MNNW
p:zeit	QNSN
p:zero	SNOP
p:zeugnisse	NOTP
p:ziehen	OOOS
p:zip	NRPP
p:zone	VaN;
p:zoo	QQPN
p:zoya	QOPP
p:zu	VOHT
p:zugferd	NOPS
p:zum	UOWE
p:zur	MLOX
p:zurück	OQOQ
p:zusätzliche	KOPW
p:zwei	MROR
p:zürich	NOPS
p:{x}	%<~E
p:£	~".j
p:à	ZQQD
p:échéance	PWNL
p:énergie	OOPR
p:été	RNOQ
p:über	OKNX
p:übergeben	LOOV
p:überweisen	OORP
p:überwiesen	ONUN
p:€	~"(J
p:₹	QMNS
p:⏎	"p>~
p:期	KOPV
p:第	KOPV
s:! !	RNOQ
s:! #	]JNK
s:! can	NTOO
s:! day	OPPR
s:! half	QNOR
s:! is	OOPR
s:! last	QOPQ
s:! payment	QOPP
s:! you	NQQO
s:! your	PSPN
s:! {x}	OMPT
s:! ⏎	OOPS
s:# !	MPSP
s:# #	8nJP
s:# %	NUPN
s:# .	MSPP
s:# :	LVLR
s:# ;	NOPT
s:# $	YMKO
s:# a	JLO[
s:# account	NLNW
s:# actual	NOPS
s:# admission	OOPR
s:# after	ZLRH
s:# ahead	LRRO
s:# all	KSOS
s:# am	[VO@
s:# amount	KOOV
s:# ams	OOPR
s:# and	TSYA
s:# ante	OOPR
s:# any	KKOZ
s:# applicant	OOPQ
s:# appointment	MOPS
s:# are	VNOM
s:# arrival	OMPT
s:# as	LQOT
s:# asked	JPOV
s:# assessment	OOPR
s:# at	YINO
s:# au	POPQ
s:# auf	ROPO
s:# auszahlung	LMOW
s:# auto	QPPP
s:# autopay	SPPN
s:# ave	OTPM
s:# avenue	OPPQ
s:# b	QMPS
s:# back	QNOR
s:# balance	MRPQ
s:# bank	UOOM
s:# be	wCK;
s:# been	QPPO
s:# before	PLTP
s:# begin	PNPR
s:# being	MQOR
s:# between	OOPR
s:# bill	OTON
s:# bis	NLOX
s:# bond	TOON
s:# both	WOPJ
s:# bought	MPPT
s:# bring	VOQJ
s:# by	bJFN
s:# c	MWOL
s:# call	OOTO
s:# card	INPY
s:# cash	YOPI
s:# change	MOPT
s:# charg	POPQ
s:# charge	YOPH
s:# check	OOPR
s:# chrg	OPPQ
s:# claim	ORPP
s:# clear	UPOL
s:# clos	JNPX
s:# close	RPPN
s:# collect	RNPP
s:# come	RPNP
s:# commenc	KZPL
s:# confidentiality	NNPT
s:# contract	UQPJ
s:# corolla	NOOS
s:# could	NOOT
s:# court	RRPM
s:# coverage	NYPJ
s:# credit	KOPW
s:# current	QQPN
s:# d	PTPM
s:# dagteken	NNPT
s:# data	OSPN
s:# date	JCKh
s:# dated	MOPT
s:# datum	NNPT
s:# day	UPOL
s:# days	LPPT
s:# dd	QNPP
s:# de	KSPR
s:# deadline	QOPQ
s:# deal	MPPS
s:# debit	bMOA
s:# delhi	OOPR
s:# delinquent	eGOE
s:# depart	OOPR
s:# deposit	KNOX
s:# der	ROPO
s:# die	OOPQ
s:# direct	ROOO
s:# discount	[OPF
s:# dl	OOPR
s:# do	OPPP
s:# dob	OOPR
s:# dose	MNPU
s:# down	MRPQ
s:# drive	MOPS
s:# duckworth	ONOS
s:# due	gFLG
s:# dues	QPOP
s:# each	VOOL
s:# edition	OOPR
s:# effect	NOPS
s:# effective	KQPU
s:# en	POPQ
s:# ending	KSPR
s:# et	MOUO
s:# exp	LgO=
s:# expect	XNOK
s:# expir	LYOL
s:# expiration	OaPE
s:# expiry	M^PE
s:# f	KPPU
s:# fall	TOPM
s:# fdia	NOPS
s:# fecha	QNPQ
s:# fee	VNOM
s:# fees	VPOK
s:# file	OOTN
s:# filed	NOPT
s:# filing	OOOS
s:# final	]SO@
s:# finish	OUPL
s:# first	[NOG
s:# fitt	OOPR
s:# flat	QPPP
s:# food	OPPQ
s:# for	ELNa
s:# free	MLOW
s:# from	OPOR
s:# full	VOOK
s:# fund	TONO
s:# fällig	ROPO
s:# für	OOPR
s:# gas	OOPR
s:# generat	RPPN
s:# go	TMNQ
s:# goes	LOOV
s:# good	KaOJ
s:# grove	QOPP
s:# guarantee	NWPK
s:# h	NNPT
s:# half	YMOK
s:# has	VRPH
s:# have	NONU
s:# head	TLNR
s:# helmond	NOPS
s:# i	RNNR
s:# if	VNQK
s:# in	TTLK
s:# income	JPPV
s:# information	OOPR
s:# installment	OOPR
s:# instalment	KOPV
s:# interest	PNOS
s:# internet	MPPS
s:# inv	OPPQ
s:# invoice	UMPN
s:# ip	KOPW
s:# is	QRNN
s:# iss	NTPO
s:# issu	KMOX
s:# issue	NUPM
s:# ist	SOPO
s:# it	SSLN
s:# it's	QNPQ
s:# john	OOPR
s:# judgment	NPPR
s:# jusqu'au	XNPJ
s:# k	OYPI
s:# kindly	aNMF
s:# kontoauszug	OOPR
s:# l	MRPQ
s:# lane	QRPN
s:# last	RPNP
s:# late	JPPV
s:# later	SOOO
s:# le	aNPF
s:# lease	NOPS
s:# left	IaPG
s:# local	OOPR
s:# lodg	POPQ
s:# m	KaTF
s:# march	OPPQ
s:# maturity	QUPJ
s:# may	ONOT
s:# meter	OOPQ
s:# mi	POPQ
s:# miss	RNPQ
s:# model	POPQ
s:# money	YOOI
s:# month	KMOY
s:# more	OPPR
s:# most	OOPQ
s:# move	NOPS
s:# must	YLMN
s:# name	OPPQ
s:# nanganallur	OOPR
s:# nd	OOPR
s:# need	ROOP
s:# net	POPR
s:# new	XNOK
s:# next	HLO]
s:# night	JOPW
s:# no	KMLa
s:# not	WMNN
s:# note	QOPP
s:# notice	NNPS
s:# now	NPPS
s:# number	ORPO
s:# o	NOPS
s:# of	OSVG
s:# off	F<Lq
s:# on	8XeL
s:# one	NOOT
s:# online	NOOT
s:# only	OOPR
s:# op	SOPO
s:# open	PNPR
s:# or	UROJ
s:# ord	OPPQ
s:# order	UNPM
s:# our	VNPL
s:# out	^LPF
s:# outstand	ROPP
s:# over	OOOR
s:# owed	RPPO
s:# p	NVOM
s:# page	QOPP
s:# paid	>JNj
s:# par	MOPT
s:# park	OPPR
s:# pass	MOPT
s:# past	UOOM
s:# patient	PNPR
s:# pax	OPPQ
s:# pay	sIK9
s:# payable	jJM>
s:# payment	TLNS
s:# penalty	QNOR
s:# per	OWPJ
s:# period	HlO=
s:# periode	ONPS
s:# person	LOOV
s:# plan	NSPN
s:# please	eSJ>
s:# pls	UPNM
s:# point	MNSR
s:# policy	KZOL
s:# premium	POPR
s:# presentation	OPOR
s:# price	ONPS
s:# print	OPPQ
s:# quartal	OOPR
s:# quarter	ROPP
s:# r	]TO?
s:# rate	aUP?
s:# rd	QPPO
s:# re	PPPQ
s:# reach	KMOY
s:# read	MOPT
s:# rebate	SPPN
s:# receipt	OOPR
s:# receiv	MNPU
s:# rechnungszeitraum	OOPR
s:# ref	OOPR
s:# refund	MOPU
s:# registration	QUPK
s:# renew	NUON
s:# renewal	NUPL
s:# rent	JRPT
s:# restmüll	OOPR
s:# return	NNPT
s:# road	OOPR
s:# rt	OOPR
s:# s	MNPV
s:# sale	ONPS
s:# sat	POPR
s:# schedul	SNPO
s:# se	QOPQ
s:# sec	OOPR
s:# secur	SNPP
s:# send	LPRR
s:# sent	MOPT
s:# sera	NOPT
s:# servic	OSPN
s:# service	LPPT
s:# settle	YOOI
s:# settlement	XNPI
s:# share	TOON
s:# should	SOON
s:# si	WOUF
s:# since	OOPR
s:# singapore	NOPR
s:# skonto	UOPL
s:# smith	OOPR
s:# so	TNOO
s:# society	ROPO
s:# somit	QSPM
s:# st	JQPU
s:# start	PRPN
s:# statement	MMPW
s:# statt	MOOU
s:# still	TROK
s:# stop	OUPL
s:# street	RNPP
s:# sunday	PPPQ
s:# sur	POPQ
s:# svc	OOPQ
s:# t	NOPT
s:# take	SOOO
s:# taken	PMPS
s:# tax	HMP[
s:# tb	KOPV
s:# te	POPQ
s:# term	KXON
s:# that	KO[L
s:# the	hJEJ
s:# this	PSNO
s:# through	JNPX
s:# to	dHKI
s:# total	UMOO
s:# tourism	NOPS
s:# transaction	NOPS
s:# travel	OPPQ
s:# u	RNOP
s:# uiterste	SNPP
s:# unit	RPPO
s:# until	SUPH
s:# up	P[PF
s:# us	POOR
s:# use	H]MO
s:# utbetalingsdato	OOPR
s:# v	OOPR
s:# valid	JOOX
s:# van	GNN]
s:# visa	LOPU
s:# vom	MNPV
s:# voucher	PLOU
s:# vous	LOPU
s:# want	XNOK
s:# was	EOOa
s:# way	NOOT
s:# we	dIKH
s:# we'd	TOON
s:# we'll	SLSN
s:# wednesday	ONPS
s:# week	RMOQ
s:# were	MPPS
s:# when	XIOP
s:# which	QNNS
s:# whole	UOPM
s:# wij	NOOT
s:# will	SQOM
s:# wird	OQOQ
s:# with	HVTN
s:# withdrawal	aOPA
s:# work	NTPO
s:# would	NOPS
s:# x	PNPR
s:# yard	POPR
s:# year	NNPT
s:# you	QGI_
s:# your	UMKS
s:# zahlbar	XMOM
s:# zu	PNNT
s:# {x}	4WKj
s:# £	PMMV
s:# €	HKO^
s:# ₹	SOPO
s:# ⏎	[Z=N
s:# 第	MOPU
s:% #	QQOO
s:% a	OQPP
s:% added	ONPS
s:% balance	OQPP
s:% new	OVPJ
s:% on	OXOJ
s:% purchas	OQPP
s:% the	NTPN
s:% to	QRPM
s:% your	NPPR
s:% ⏎	QRPN
s:. #	KZFU
s:. .	O]MG
s:. :	YJQM
s:. $	MMRU
s:. a	JWMS
s:. account	ZNML
s:. agm	OOPS
s:. am	ONOU
s:. amount	UOPL
s:. an	QNRO
s:. and	KUVJ
s:. annual	PPPQ
s:. are	NUNO
s:. at	SOQN
s:. badge	NSPO
s:. balance	POPQ
s:. be	UKQO
s:. before	TNMP
s:. begin	LPNW
s:. bezirk	OOPR
s:. bill	PNOS
s:. bitte	QLZI
s:. bitten	VOOL
s:. book	RONQ
s:. by	IMOZ
s:. call	RNOR
s:. can	JXLQ
s:. can't	LaNJ
s:. charge	UOPL
s:. check	LMOW
s:. clean	MOOU
s:. come	PTNM
s:. could	QOOQ
s:. counter	NOPS
s:. course	ONPT
s:. cover	OVPL
s:. date	XPNK
s:. dated	OOOS
s:. day	[QOE
s:. de	QNOQ
s:. demand	UNOM
s:. den	QNOR
s:. deposit	MNSR
s:. der	QOPQ
s:. die	LLM[
s:. do	ZLLN
s:. draw	OOSO
s:. drop	OOVK
s:. due	UOON
s:. earn	POPQ
s:. effective	OOPR
s:. el	RNOP
s:. elle	QNOR
s:. ends	NZOI
s:. exam	NNOU
s:. expect	RPOP
s:. expir	OXPI
s:. fee	VNOM
s:. final	MOOU
s:. first	LNNW
s:. for	RLPR
s:. free	NROR
s:. from	UNON
s:. geld	ONOT
s:. get	NONT
s:. good	NKOX
s:. got	RPON
s:. had	NOPS
s:. half	ROOQ
s:. hand	OOQR
s:. has	JRRR
s:. have	PTQJ
s:. health	OPSN
s:. her	ROOO
s:. het	QOOQ
s:. hold	TLTL
s:. i	QOOQ
s:. if	NIZP
s:. in	PNOS
s:. instalment	POOQ
s:. is	YHLS
s:. issu	OOPR
s:. ist	ITSP
s:. it	YRRC
s:. join	OPPR
s:. keep	PWNK
s:. la	OOOS
s:. las	ONOT
s:. last	RVRF
s:. lease	ORPO
s:. leav	UOPL
s:. let	QRPM
s:. lift	OOPR
s:. like	TOOO
s:. make	UOMO
s:. maturity	MXOL
s:. may	JNNY
s:. me	POTM
s:. meet	MOPT
s:. menu	OOTN
s:. minut	OPPR
s:. money	VPNL
s:. month	QNPR
s:. more	OOPS
s:. must	SUMK
s:. name	OPVL
s:. need	TLKU
s:. new	MSOR
s:. next	QMLV
s:. nicht	RNRO
s:. no	ONOS
s:. not	RNTM
s:. notice	NOOT
s:. now	TPOM
s:. of	aLNJ
s:. off	VNPL
s:. offer	OKOW
s:. office	ONNT
s:. on	LROS
s:. one	XONK
s:. open	NNSQ
s:. or	PUNM
s:. order	NOMU
s:. other	SPPM
s:. our	POOR
s:. out	OOOS
s:. owe	UOMN
s:. owed	OPPR
s:. part	TMOP
s:. pay	SNMR
s:. payment	[MNI
s:. per	UNPM
s:. period	SJOU
s:. plac	ONOS
s:. plan	OSPN
s:. please	IMaN
s:. policy	OVOL
s:. post	RONR
s:. present	OSPN
s:. promotion	ONPT
s:. put	SPMQ
s:. quarter	TOON
s:. r	ONPS
s:. receiv	MPPS
s:. remain	RRPM
s:. renewal	QPPP
s:. repayment	SNOP
s:. replac	NNOU
s:. reply	OOTN
s:. report	POPR
s:. runs	ROOP
s:. said	WNOL
s:. says	QPUJ
s:. second	ROPO
s:. send	OLRS
s:. service	MWON
s:. set	NOOT
s:. shall	LNNW
s:. should	JNM[
s:. sie	UQJO
s:. sign	NOMW
s:. spring	OQPP
s:. start	QNOQ
s:. stay	SONP
s:. still	PQOP
s:. stop	OQOQ
s:. subscription	OSPM
s:. sum	UOOM
s:. take	WNNM
s:. term	PPOQ
s:. th	VOPK
s:. that	SPNN
s:. the	[PFO
s:. them	OXMM
s:. they	OQQO
s:. this	NQMT
s:. till	M[OH
s:. time	MUOO
s:. to	TL[E
s:. transfer	[NMI
s:. trial	OUPM
s:. try	VOOL
s:. two	WQPH
s:. u	QNSN
s:. up	TLNR
s:. upto	QNPQ
s:. us	MOWM
s:. use	NOOT
s:. valid	OIOY
s:. vom	OOOS
s:. vous	RRSI
s:. was	NROQ
s:. we	YMTF
s:. we'll	YLSH
s:. who	QTPK
s:. will	MVJR
s:. winter	OQOQ
s:. work	OSON
s:. would	PNTN
s:. würden	OOOS
s:. you	jDV<
s:. you're	YNNK
s:. your	YLQJ
s:. {x}	RQON
s:. £	VNNO
s:. überweisen	PNNU
s:. ⏎	NhHB
s:: #	U<Ie
s:: %	QMPR
s:: .	PVMM
s:: :	LIOa
s:: $	XNPJ
s:: a	KTRO
s:: adair	OQPP
s:: am	NjO8
s:: and	NNPT
s:: are	OPTM
s:: at	PNTM
s:: b	ORPO
s:: be	KN[K
s:: bill	OMPU
s:: bis	OTOM
s:: bogdon	OPPQ
s:: born	OOPR
s:: brandt	ORPO
s:: by	QVLM
s:: c	OUPL
s:: can	ROPO
s:: cashier	OPPQ
s:: chang	ONPS
s:: clinic	POPQ
s:: college	QSOL
s:: corporation	PMPT
s:: cover	RPPN
s:: current	MMOW
s:: d	NZOI
s:: date	RNOQ
s:: day	OOPS
s:: days	TVPF
s:: document	PPPQ
s:: due	QOPP
s:: el	QLOT
s:: en	MOPU
s:: ends	OMPT
s:: engineer	POPQ
s:: eur	TOPM
s:: euro	QMPR
s:: example	OVPK
s:: f	NMPU
s:: family	QOPP
s:: fee	QOOQ
s:: first	VNPM
s:: for	NMPU
s:: from	SMPP
s:: hall	POPQ
s:: have	PQPO
s:: head	OOPR
s:: hour	NQPQ
s:: hrs	N[PG
s:: in	ONPS
s:: instalment	OOPS
s:: is	PMNU
s:: j	ONPT
s:: katz	OMPS
s:: l	QNPQ
s:: la	NUOM
s:: lbs	MNPU
s:: le	STUD
s:: left	MNPU
s:: m	SPPM
s:: money	UOOM
s:: month	PQOP
s:: n	OOPQ
s:: need	TOSJ
s:: next	QOPP
s:: of	NUSK
s:: off	RNPP
s:: office	NOPS
s:: on	U[OA
s:: or	OOPS
s:: order	USPH
s:: out	OPPQ
s:: p	ORPP
s:: paranca	ROPO
s:: part	ROPO
s:: pax	PPPQ
s:: pay	TNON
s:: payment	NNPT
s:: pays	YNNK
s:: piece	MNPU
s:: pm	OTRK
s:: president	ONPS
s:: r	SOPN
s:: register	SOON
s:: rent	QPOP
s:: roy	POPR
s:: sa	OOPR
s:: sex	OMPU
s:: shall	JMOZ
s:: smith	OMPT
s:: t	NSOO
s:: tax	TMPP
s:: term	ORPO
s:: the	RPPN
s:: to	HLQa
s:: tuhoe	PNPR
s:: uhr	OMPU
s:: unit	OOPR
s:: until	OTUH
s:: up	NRPP
s:: w	ONPT
s:: will	UPPK
s:: x	]OPD
s:: year	PUPL
s:: you	POOS
s:: your	PORN
s:: {x}	SaM?
s:: £	ZNPH
s:: €	dBQH
s:: ⏎	;VPa
s:; #	MOPT
s:; is	VKOP
s:; it	OOPR
s:; one	PPOP
s:; resume	POPR
s:? dan	NNaI
s:? free	OOPR
s:? in	MOTP
s:? it	MNXN
s:? join	OOPR
s:? on	OOPQ
s:? our	POPQ
s:? sie	NMXM
s:? the	NNTP
s:? us	MOXL
s:? we're	OOPR
s:$ #	ETPW
s:$ .	hEKH
s:$ :	UOPL
s:$ $	DLOa
s:$ a	ONOT
s:$ after	SOPN
s:$ and	ONSP
s:$ by	NONU
s:$ cad	ILO[
s:$ come	WOPJ
s:$ delinquent	TOPM
s:$ deposit	QOOQ
s:$ done	TPPM
s:$ due	SOPN
s:$ each	OOOR
s:$ for	KOPW
s:$ from	VOPK
s:$ gets	UPOL
s:$ has	SPPN
s:$ is	WMOL
s:$ now	POPQ
s:$ of	ONPS
s:$ on	DIOd
s:$ paid	KPPU
s:$ per	ROOP
s:$ should	NOPS
s:$ so	PPOQ
s:$ that	LPPU
s:$ through	OPOR
s:$ to	ZNNI
s:$ usd	MMOW
s:$ was	UOPL
s:$ we	RPPN
s:$ will	VQOI
s:$ with	POPQ
s:$ within	OOPR
s:$ you	KPPV
s:$ {x}	LOPV
s:$ ⏎	[?>h
s:a !	QOQO
s:a #	FJNb
s:a .	JYXE
s:a :	OQOQ
s:a ?	OQQP
s:a abc	OWPK
s:a agreement	OOPR
s:a ahead	NOTN
s:a and	NQRP
s:a at	UJMS
s:a before	ULNQ
s:a brandt	PNPR
s:a by	UQUF
s:a date	LMPW
s:a dram	OPPR
s:a fee	SOQM
s:a for	HNN[
s:a from	OOOT
s:a has	OROO
s:a in	NQOR
s:a of	NSYF
s:a off	ROPO
s:a on	IWTK
s:a one	RTMM
s:a open	POPQ
s:a or	NROQ
s:a paid	PROO
s:a payment	TPPL
s:a period	SQPL
s:a statu	POPQ
s:a to	ONOT
s:a until	OPOQ
s:a up	ONSP
s:a vroom	PSPN
s:a will	VMNO
s:a without	ONUN
s:a xx	WNPK
s:a year	M[LL
s:a you	OUOL
s:a zone	OOPR
s:a {x}	MXPK
s:a ⏎	HYLS
s:aanslag #	OOPS
s:ab gültig	OMPT
s:ab €	NOPS
s:abc {x}	N_PC
s:abende filme	ONPS
s:abfuhrtermine .	OOPR
s:about .	NOTO
s:about ⏎	PNPR
s:accept #	SPON
s:accept {x}	NONT
s:accident used	NMNW
s:accord our	ORPO
s:account #	XFLV
s:account .	POPQ
s:account :	JKTW
s:account account	NOOT
s:account as	OOPR
s:account be	TTMK
s:account dated	OOOT
s:account from	OOPQ
s:account in	OOPR
s:account later	QTOM
s:account on	VOPK
s:account or	QOPQ
s:account the	XKNO
s:account time	OOPR
s:account to	OLRS
s:account your	QQPN
s:account {x}	SNNR
s:account £	RPPO
s:account ⏎	WHOR
s:acct #	PPPQ
s:ach $	KOPV
s:achebe ⏎	ONPS
s:activity to	MMPV
s:actual #	TOPN
s:add to	TNPN
s:added change	OOOS
s:added your	QLPS
s:added ⏎	OOPR
s:addres #	ONPS
s:addres date	OOPR
s:addres ⏎	OOPR
s:admission :	NNPT
s:admission guilt	TOPN
s:admission {x}	POPQ
s:admit :	OMPU
s:admitt the	SOPN
s:advance #	TNPN
s:advice ⏎	MOPT
s:after .	OPPQ
s:after :	OOPS
s:after wednesday	OMOT
s:after ⏎	PSQL
s:afvalstoffenheff ⏎	OOPS
s:again {x}	NOOU
s:again ⏎	OORP
s:age #	MOPT
s:age you	POPQ
s:agency ⏎	PXPI
s:agre the	NPPS
s:agreement #	OOPR
s:agreement agreement	LLN[
s:agreement as	MLNY
s:agreement date	OTPM
s:agreement dated	OOPR
s:agreement enter	OOPR
s:agreement is	POPR
s:agreement made	MKOY
s:agreement terminate	OPPR
s:agreement the	ORPP
s:agreement this	NNOU
s:agreement to	OVPK
s:agreement {x}	SMNR
s:agreement ⏎	QNOR
s:ahead the	QOOQ
s:aid is	OPPQ
s:air ⏎	OOPQ
s:all .	PNMV
s:all :	OOPQ
s:all by	ZONI
s:all days	OOPQ
s:all ⏎	OOPR
s:alle nur	OOPR
s:allow to	TROK
s:am .	KPSQ
s:am expiration	OZPG
s:am {x}	UOPM
s:am ⏎	MUUJ
s:amendment confidentiality	POPQ
s:amount #	_MNG
s:amount :	PNOS
s:amount $	UQNL
s:amount be	QOPP
s:amount by	UONM
s:amount due	PPPQ
s:amount on	PNPQ
s:amount owe	SOPN
s:amount paid	NPPS
s:amount to	LOOU
s:amount {x}	NPPS
s:amount ⏎	UOPL
s:amt ⏎	SPPM
s:an .	OPPQ
s:an by	RQQM
s:an date	OSPN
s:an is	TOPM
s:an on	JWNQ
s:and !	OKPV
s:and #	TPOM
s:and .	JPPV
s:and :	WLOO
s:and $	ONPS
s:and a	MNOU
s:and again	OOOT
s:and are	QUOK
s:and as	ONPS
s:and ask	TOON
s:and at	OTRJ
s:and back	MNZK
s:and be	OLMX
s:and before	OQNR
s:and bill	VOOL
s:and by	SOPN
s:and clear	OOPR
s:and commission	OOPS
s:and day	QOTK
s:and due	VQOJ
s:and first	TOPM
s:and have	RNPO
s:and in	QQPN
s:and into	QNOQ
s:and is	OOPR
s:and it	KKcG
s:and last	USPH
s:and latest	NOPT
s:and me	LOWM
s:and must	SOQM
s:and noth	OOPS
s:and notice	OOPS
s:and of	OPOS
s:and on	GZYF
s:and one	OOTN
s:and other	TOPM
s:and paying	ROPO
s:and pension	POPQ
s:and return	NOPS
s:and runs	OSPN
s:and short	ROMQ
s:and should	MMOW
s:and show	ONPT
s:and stop	ORPP
s:and that	OSOO
s:and the	OJQV
s:and to	KZPK
s:and until	PXOI
s:and up	UONM
s:and us	NPUN
s:and will	KQOV
s:and work	OQOQ
s:and you	PPOP
s:and your	KONX
s:and £	LOPT
s:and ⏎	TORL
s:anke rawcliffe	PRPN
s:annual #	OOPR
s:annual :	OOPR
s:annual meet	OOPR
s:annual notice	ONPR
s:annual statement	OKOW
s:annual to	SONQ
s:annual ⏎	OMPT
s:another .	ORPO
s:another on	TNPN
s:answer common	OOPS
s:any !	OOPR
s:any after	MOOT
s:any between	OOPR
s:any by	MM^G
s:any in	MNQS
s:any on	QPPO
s:any or	MNOV
s:any to	MOOU
s:any until	PQTL
s:any up	VHOT
s:anyone book	NPPS
s:application ⏎	PQPP
s:appointment the	OOPR
s:approv #	MOPU
s:approv ⏎	KORT
s:are !	NNOT
s:are #	PPPQ
s:are .	MWLP
s:are as	OTPM
s:are be	JNRU
s:are by	RONQ
s:are days	XNOJ
s:are for	PNPR
s:are from	TOPN
s:are if	UNOM
s:are in	RNOR
s:are on	PaOE
s:are our	QOPP
s:are out	NROP
s:are requir	PSON
s:are returnable	OOPQ
s:are spouse	PPPQ
s:are summon	PPPQ
s:are that	TOPN
s:are the	MOOV
s:are till	RTPK
s:are to	NXIQ
s:are until	PMLV
s:are up	SRSG
s:are your	OQRN
s:are ⏎	ROPO
s:arrear #	ROPO
s:arrear £	OPPR
s:arriv {x}	OSPO
s:arrive :	ONPS
s:arrive {x}	ORPO
s:arrive échéance	NXOJ
s:as .	MPNT
s:as :	ONPR
s:as and	RQPM
s:as as	P]OD
s:as asked	SOPN
s:as like	TQPK
s:as of	PPPQ
s:as on	ROPO
s:as the	OOPR
s:as this	OOPR
s:as with	VNPL
s:as {x}	ONOS
s:as ⏎	QNPQ
s:ask a	OM[H
s:ask it	QOPQ
s:ask the	WOOK
s:ask to	QQUI
s:asked by	KOOW
s:asked pay	NPPR
s:assessment #	TOPM
s:assessment ended	ONOT
s:assessment {x}	TMOP
s:assessment ⏎	OOPR
s:asset limit	OOOS
s:at #	NXLN
s:at %	SRPJ
s:at .	LLPX
s:at :	PcO>
s:at $	OPPR
s:at a	OOQQ
s:at addres	OSPN
s:at am	PRPO
s:at and	ONPS
s:at auction	QOOP
s:at branch	PORO
s:at bridge	TOPM
s:at christma	MOPU
s:at clubhouse	ROOP
s:at corn	OOPR
s:at cottage	OOPQ
s:at counter	WOTG
s:at desk	OMMW
s:at end	RTNL
s:at gate	QRON
s:at is	PLOT
s:at latest	ZMRG
s:at library	ROOP
s:at market	ORPO
s:at meet	SOPN
s:at new	SOPO
s:at of	QRTI
s:at on	DZMU
s:at open	QNPQ
s:at pm	LOVO
s:at post	QLTO
s:at price	PMOT
s:at ⏎	OLPV
s:atm dwarka	OPPQ
s:attend crown	OOPR
s:au .	NNNU
s:au tard	ZKLO
s:auf polstermöbel	OOPR
s:aura le	OOOS
s:aus ⏎	ONTO
s:author with	OOPR
s:auto vier	NOOT
s:auto ⏎	OSPN
s:automatic up	RMPQ
s:available limit	SPPM
s:avant {x}	QOOQ
s:ave box	OVPK
s:award on	TSPI
s:award ⏎	OQPP
s:ax ⏎	PPPQ
s:b #	QaOD
s:b date	OOPR
s:b is	PRPN
s:b on	ROPP
s:b £	OPOQ
s:b ⏎	LVON
s:back #	PQRM
s:back .	OMSR
s:back on	OOPR
s:back the	IPZM
s:back this	TOPN
s:back us	ONTO
s:back you	LPMW
s:back your	FLP^
s:back {x}	OOOS
s:back ⏎	QLOT
s:baggage #	MNPU
s:balance #	NSRM
s:balance $	MNPU
s:balance by	QPPO
s:balance due	PPPQ
s:balance forward	OPPR
s:balance of	NPPR
s:balance on	TNPN
s:balance the	TOPM
s:balance your	SONP
s:balance £	SSOL
s:balance ⏎	LIO]
s:bank #	KOSR
s:bank be	NNSQ
s:bank by	INVR
s:bank loan	OOPQ
s:bank no	WOOK
s:bank on	ZMPJ
s:bank the	ORPO
s:bank your	SNPP
s:bank {x}	OOOS
s:bank ⏎	LOPU
s:barcode the	OOPR
s:basic $	MPPT
s:be #	TQPK
s:be .	RRNO
s:be :	QLOT
s:be ;	NSPO
s:be $	SNPO
s:be after	JYNO
s:be an	OPOS
s:be and	NXOL
s:be around	PQPO
s:be as	TQOL
s:be at	XUMF
s:be automatically	PLOU
s:be back	RMSN
s:be before	JUQO
s:be by	KaLI
s:be deduct	UPPL
s:be for	PORO
s:be from	YKPL
s:be in	UJaE
s:be into	KOPW
s:be me	RPOO
s:be of	MUOP
s:be off	RSQK
s:be on	U=He
s:be online	POOS
s:be our	YOOI
s:be out	QMOS
s:be over	POOR
s:be prior	ONPT
s:be that	NQOS
s:be the	HL_M
s:be through	YNPI
s:be to	XHJV
s:be until	VSQF
s:be up	NQRO
s:be us	TNMR
s:be with	LQUM
s:be within	UOOM
s:be you	EPL_
s:be your	@NMe
s:be {x}	OOPS
s:because the	RNOQ
s:becom on	RNPP
s:bedrag €	VOPL
s:been !	QOPP
s:been .	MZLN
s:been and	RRSI
s:been at	UQOK
s:been by	MQMU
s:been for	LWON
s:been in	SOOO
s:been on	VPOK
s:been since	LROS
s:been the	QOOR
s:been to	IKN]
s:before .	NMPV
s:before :	MKOY
s:before are	OOPR
s:before day	RROL
s:before leave	QSPL
s:before on	UNRK
s:before pm	RPTK
s:begin on	SOPN
s:bei bis	WOPJ
s:being on	QRPM
s:beitrag #	QOPP
s:beitrag €	POPQ
s:beitragsrechnung kraftfahrtversicherung	OOPR
s:benefit #	JPPV
s:bereavement held	POOQ
s:berth #	VOOK
s:bescheid einkommensteuer	ONPS
s:bescheid sie	NMWM
s:beschreibung teilzahlung	NLOW
s:beste ⏎	ONPT
s:bestellen bis	LNOW
s:betalen €	SOPN
s:betrag #	SNOQ
s:betrag am	TOPM
s:between and	IGLd
s:bezirk ⏎	OOPR
s:bic ⏎	OOPR
s:big on	OMPT
s:bill #	OLPV
s:bill .	SOOO
s:bill :	U@N]
s:bill $	TOPM
s:bill be	OOOS
s:bill bill	TNPN
s:bill date	[MPH
s:bill due	QNPQ
s:bill electric	POPQ
s:bill for	OMPU
s:bill from	OOPR
s:bill make	OOPR
s:bill period	PNPR
s:bill ready	NOPT
s:bill rs	UOPM
s:bill the	WNPK
s:bill your	XKON
s:bill {x}	ORNP
s:bill £	SOPN
s:bill ⏎	NORQ
s:birth :	OPPQ
s:birth de	NNPT
s:birth {x}	OOPS
s:birth ⏎	OMOU
s:bis #	VOOL
s:bis .	OOOR
s:bis {x}	MMTR
s:bis ⏎	NQNR
s:bite ⏎	TPPL
s:bitte sie	[Bg<
s:bitte zum	SNSL
s:blind :	PPPQ
s:blindnes :	POPQ
s:boete €	NOOS
s:bogdon account	OPPQ
s:boiler on	PPPQ
s:bond #	OPPQ
s:bond $	NOPS
s:bond on	MSRN
s:bonjour ⏎	OVOL
s:bonspiel they're	ROOO
s:book #	LTRN
s:book :	OOPR
s:book free	OOOS
s:book in	NMRS
s:book is	QNOR
s:book midnight	NOOU
s:book on	QNOR
s:book to	OPPQ
s:book {x}	OINZ
s:book ⏎	OOPR
s:booking on	OOTN
s:born {x}	OMOU
s:bought you	PROO
s:box bill	OVPK
s:branch #	OPPQ
s:branch {x}	POPQ
s:brandt ⏎	MVON
s:brazo pipe	PPPQ
s:break {x}	ONOT
s:bring account	UOOL
s:bring on	NOPT
s:bring the	OORP
s:bring to	SOOO
s:bristol #	OSPN
s:brought #	QOPP
s:bs #	OSPN
s:buchbar noch	NOOS
s:buchen am	XOPJ
s:burrawang #	POPQ
s:bus ⏎	OTPM
s:busines $	JOPW
s:busines ⏎	VNPL
s:buy pay	NOPT
s:by #	OOPS
s:by .	>FOm
s:by :	SNOP
s:by ;	PNOS
s:by $	WPPJ
s:by am	KS]F
s:by and	SOQN
s:by asset	OOOS
s:by bank	ONNV
s:by before	ROOO
s:by by	TPOM
s:by company	LPOU
s:by council	POOR
s:by debit	WPOK
s:by in	TOON
s:by of	WNOL
s:by on	JKQZ
s:by or	WNPK
s:by parti	OOOR
s:by please	OOPR
s:by pm	RMc>
s:by registry	OPPQ
s:by term	SOOO
s:by transfer	JONY
s:by until	OOLV
s:by your	NPSN
s:by {x}	QQNP
s:by ⏎	VHPQ
s:c #	]NOF
s:c date	ONPT
s:c ⏎	PPPQ
s:ca #	NQPQ
s:ca ⏎	NQPQ
s:cad :	JMOY
s:call #	PSPN
s:call .	OOPR
s:call before	NNOT
s:call it	TMOP
s:call the	XSPE
s:call you	ORPO
s:call {x}	OROO
s:came in	OOPR
s:came on	JMPY
s:camille ⏎	POPR
s:camp to	ONPS
s:can be	OORP
s:can collect	POOR
s:can from	OOOS
s:can have	UOOM
s:can in	SOSL
s:can it	TWMH
s:can on	LSOQ
s:can paid	YMPJ
s:can put	NQSM
s:can seen	NNOU
s:can spent	NROQ
s:can the	QMMT
s:can used	HWNR
s:can you	NROQ
s:can your	SLPQ
s:can't it	NNTO
s:can't them	MQOS
s:can't used	ORPO
s:cancel #	MPPS
s:car is	ONPS
s:card #	JWMQ
s:card .	RTNL
s:card :	OUPL
s:card be	ZNOH
s:card file	TOPN
s:card it	QNPQ
s:card no	QRON
s:card on	YLOK
s:card statement	PNPS
s:card the	SQPL
s:card to	OTOO
s:card until	PSPN
s:card you	OUOM
s:card {x}	MNNV
s:card ⏎	OUPM
s:cargará su	VMON
s:carol candlelight	NNNV
s:carri #	ORPP
s:carry baggage	MNPU
s:carte séjour	NSOQ
s:cash #	RPPO
s:cash card	QONQ
s:cash no	OOPR
s:cash on	NOPS
s:cash receipt	POPR
s:cash your	RMPR
s:cashier thandar	PPPQ
s:cease be	OXPI
s:cease have	OTOM
s:certificate #	J_NI
s:certificate .	MSOP
s:certificate :	PQPO
s:certificate be	KURN
s:certificate date	POPQ
s:certificate in	OTPM
s:certificate motor	OTPM
s:certificate only	OPPQ
s:certificate the	OQOQ
s:certificate until	OROO
s:certificate valid	OWPJ
s:certificate your	N]OF
s:certify the	NQOR
s:chang #	MNUP
s:chang on	PNPR
s:chang pay	ONPS
s:chang the	OOQQ
s:chang ⏎	QOOQ
s:change #	NOPS
s:change your	ONRQ
s:charg #	TNON
s:charg :	KNPW
s:charg by	TPPL
s:charg on	XNPJ
s:charg the	JNOX
s:charg your	SNPO
s:charg ⏎	VMON
s:charge #	ZMNK
s:charge .	PNOR
s:charge for	ONOS
s:charge {x}	QOPP
s:charge £	ROPO
s:check #	IOPX
s:check :	OTPM
s:check be	LOOU
s:check if	OOPR
s:check is	NNPT
s:check on	RMPQ
s:check out	QSPL
s:check room	OOPR
s:check the	RPOP
s:check to	NOOT
s:check {x}	RNMS
s:cheque #	TOPM
s:cheque .	NOPT
s:cheque the	TOMO
s:cheque {x}	XOPJ
s:chf ⏎	SOOO
s:choose new	LPVM
s:chp ⏎	NOPS
s:chrg retail	NOPT
s:christma on	NORQ
s:chukwuemeka ⏎	OQPP
s:cic #	PTPM
s:city #	OOPR
s:city tax	OOPR
s:claim #	KMOY
s:claim .	POPR
s:claim :	NQPQ
s:claim the	OOOS
s:claim ⏎	OOPR
s:clas :	NZPG
s:clas ⏎	QSPM
s:clause the	PPPQ
s:clean zone	OQPQ
s:clear by	]NLI
s:clear {x}	LOPU
s:clinic ⏎	NOPT
s:clos #	QNNT
s:clos :	NLVO
s:clos book	aOOE
s:clos for	UOPK
s:clos mid	ONPS
s:clos on	LRPR
s:clos {x}	KMSU
s:clos ⏎	QOOQ
s:close busines	WPOK
s:co #	RROL
s:co ⏎	OOPR
s:coburg #	OOPR
s:code #	JFOa
s:collect #	TNPN
s:collect by	OOSO
s:collect on	XOPJ
s:collect you	NNTP
s:collect {x}	PPPQ
s:collection for	MNOV
s:columbu corporation	LJNa
s:com #	UOPL
s:com .	SOPN
s:combin omer	POPQ
s:come .	PNOS
s:come $	SPON
s:come a	MZOJ
s:come an	MVON
s:come by	OPNS
s:come its	LaNJ
s:come of	YNPJ
s:come on	KNOX
s:come see	OOPR
s:come the	PXKM
s:come to	NROQ
s:come you	WOPJ
s:come your	XMOL
s:come {x}	QOSM
s:commenc {x}	NZPH
s:common service	OOPS
s:company the	OOOS
s:completion fixed	PNPR
s:confidentiality dated	ONOS
s:confidentiality the	POPQ
s:confidentiality ⏎	PPPQ
s:confirm the	LOOU
s:confirm ⏎	MNPU
s:consent the	NNOT
s:content be	NPPR
s:continu next	SPPM
s:contract .	OPPP
s:contract :	NXPJ
s:contract date	MYPJ
s:contract exchang	OMPT
s:contract on	ONPT
s:contract the	ONPS
s:contract to	OPQP
s:contract your	OVPK
s:contrat à	NYOJ
s:contribution #	ZNPI
s:cook on	OOPR
s:copy the	POPQ
s:corn on	OOPR
s:corner side	ONOT
s:corporation service	PMPT
s:corran .	OQSM
s:cost #	aMNI
s:cost .	RMTM
s:cottage be	OOPQ
s:could be	POOQ
s:could have	NOOT
s:county #	QOPO
s:course bereavement	POOQ
s:course on	ONPR
s:court ⏎	PSPN
s:cover #	QSPL
s:cover :	OaPF
s:cover date	ORPO
s:cover on	OSPN
s:cover this	OTPN
s:cover to	NaOH
s:cover until	PIPX
s:cover you	OTPM
s:cover your	NTOO
s:cover {x}	OTPM
s:coverage :	NXPK
s:coverage on	POPQ
s:credit #	IMO[
s:credit on	QOPQ
s:credit the	SOPN
s:credit total	SPPM
s:credit your	JNOY
s:crown left	QNPQ
s:cs #	OOPS
s:cs date	MMPV
s:cs ⏎	OOPR
s:current :	IPOW
s:current due	TPPM
s:current expir	OTPM
s:current statement	PNPR
s:cust st	POPQ
s:customer #	QSPL
s:customer .	QOPP
s:customer :	OKPW
s:customer for	OOPQ
s:d #	OSPN
s:d b	OLPV
s:d dex	OOPS
s:d htm	OOPS
s:d mulhearne	NROP
s:d period	OSPN
s:d ⏎	NUOO
s:d'expiration de	OPPQ
s:dann den	OOOS
s:das #	NOOS
s:das ist	PNOT
s:das wird	MNOU
s:data :	NNPS
s:data of	OOPR
s:date #	FWOT
s:date .	UOPL
s:date :	UaO<
s:date $	OPPQ
s:date admission	POPQ
s:date amount	GOO[
s:date application	PQPP
s:date birth	F?Mn
s:date commencement	PTPM
s:date date	OOPR
s:date de	ZNPH
s:date detail	MOPS
s:date discharge	OOPR
s:date due	aNPG
s:date examination	OOPR
s:date expir	OUPL
s:date expiration	NVPL
s:date expiry	GzN1
s:date in	OSPO
s:date issue	THJZ
s:date join	OOPR
s:date loss	ONPS
s:date naissance	NNPT
s:date nationality	OQOP
s:date number	OPPR
s:date nun	OPPQ
s:date offence	OOPR
s:date on	MOPT
s:date page	aNPG
s:date paid	UOPM
s:date payment	]NPF
s:date registration	NMPU
s:date service	NNPT
s:date the	TQPL
s:date this	OQPQ
s:date time	OOPR
s:date to	NNPU
s:date work	SONQ
s:date your	NNPT
s:date {x}	a^N4
s:date ⏎	kRL7
s:dated .	NNNV
s:dated for	VPRI
s:dated of	LKNa
s:day .	LKM[
s:day day	NMNW
s:day pay	SOOP
s:day payment	UNON
s:day saturday	ONPS
s:day the	RLMV
s:day to	RLPS
s:day travel	OUOL
s:day us	NPSP
s:day which	NMSR
s:day work	OPPQ
s:day {x}	MNQT
s:day ⏎	NNPU
s:days #	LOPU
s:days .	MYOK
s:days :	TTPI
s:days e	SPON
s:days invoice	ROPO
s:days is	KSSO
s:days it	LPPU
s:days not	OPPR
s:days on	QSPL
s:days pay	VOTH
s:days so	TOPM
s:days that	SOPN
s:days the	LSOR
s:days to	QOPP
s:days your	PMTN
s:days {x}	RNPP
s:days ⏎	PQRM
s:dc aeaf	aOPE
s:de #	UPOL
s:de :	YIMQ
s:de ?	MMTQ
s:de avant	OMSQ
s:de b	OOPR
s:de caduca	NWOL
s:de comunidad	UNOO
s:de date	QPPO
s:de est	LTRN
s:de faire	UOOM
s:de le	VSOG
s:de op	LZOK
s:de part	TOPM
s:de termina	RPOO
s:de van	NOTO
s:de voor	SRNL
s:de €	QHNY
s:de ⏎	PJOV
s:deal from	OOOR
s:deal on	NTPM
s:dear and	OOPR
s:dear bill	OOPQ
s:dear of	OOPR
s:dear the	NNOU
s:dear your	NZOH
s:dear ⏎	KOOW
s:debit #	VOPK
s:debit :	TOSJ
s:debit the	UOOM
s:debit £	LOPT
s:debit ⏎	bMOB
s:december ⏎	RROM
s:declaration your	PNPS
s:deduct your	]OPE
s:deduction #	NPPR
s:deduction the	QNMU
s:del :	WMOM
s:del al	SNPP
s:delinquent not	QOOP
s:delinquent {x}	OOPR
s:delivery #	LOPU
s:den .	QOLT
s:den am	VNOM
s:den bis	TONO
s:den von	YNOJ
s:depart :	OOPR
s:deposit #	UOOM
s:deposit :	RMPQ
s:deposit $	QOPP
s:deposit agreement	OOOT
s:deposit the	VOOL
s:deposit you	POPQ
s:deposit £	JOOW
s:deposit ⏎	TOOM
s:depot purch	OPPQ
s:der #	RNPP
s:der bis	WNOL
s:der ist	[MOH
s:der vom	OOOS
s:der von	SNOO
s:der wurde	NLMZ
s:des du	POPQ
s:des ⏎	ONPT
s:description insurance	OOPR
s:description ⏎	NPPR
s:deshkar .	RNPP
s:desk winter	POPR
s:detail date	POPR
s:detail period	OOPR
s:detail ⏎	ONPS
s:development :	OOPR
s:dex d	OOPS
s:die #	OOPR
s:die am	NMSS
s:die der	OOOS
s:die für	OPPQ
s:die ihre	OWOK
s:die in	RRON
s:die ist	SQOM
s:die vom	ONOT
s:die von	OSOO
s:diese bis	QLSP
s:diesen können	NMWM
s:diff usage	PPPQ
s:difference #	NOOT
s:direct by	LOSR
s:direct of	JOPW
s:direct on	SNTK
s:discharge :	NLPU
s:disclosure dated	PPPQ
s:disclosure the	OOOR
s:disclosure this	OOPR
s:disregard reminder	OPOS
s:distribution ⏎	POPQ
s:dividend #	MOPT
s:dj statement	ROPO
s:dl #	NTPN
s:do before	QMTN
s:do by	UPMN
s:do three	OOPQ
s:dob {x}	ORPO
s:dob ⏎	OQOQ
s:doc .	OOPR
s:doc cs	ONPS
s:document #	NOPS
s:document :	NLTR
s:domain example	ORPO
s:dominic ⏎	OPPQ
s:don't to	NLOW
s:done the	NUPM
s:door #	MQMU
s:door the	OOPR
s:down interest	NOPS
s:down the	RRPL
s:dr .	LNOW
s:dr retir	OMPS
s:dr ⏎	OOPR
s:dram #	NOPR
s:draw on	NOSP
s:drei :	ONPS
s:drei drei	ONPS
s:drop your	NRPP
s:drove on	SOPN
s:du :	QOPP
s:du au	NONU
s:du from	OROP
s:du ⏎	ZMOJ
s:dual alien	POPQ
s:duckworth ⏎	ONOS
s:due #	^IML
s:due .	MMOV
s:due :	tAN=
s:due $	LOPU
s:due amount	RPPN
s:due and	QPPP
s:due be	JNOY
s:due delinquent	KPPU
s:due end	OPPQ
s:due of	FNPa
s:due receipt	WOPK
s:due renewal	MWPL
s:due the	QSXD
s:due you	INOZ
s:due your	LOPV
s:due {x}	VFPT
s:due ⏎	]JNK
s:dues #	VOPK
s:dues the	ROOO
s:dues ⏎	NPPS
s:duty #	OOOS
s:dwarka #	OOPR
s:dû la	ROPO
s:e #	SOPN
s:e .	WNOL
s:e by	PPSN
s:e until	MQPR
s:e ⏎	POPQ
s:each .	MTOP
s:each on	OOPR
s:each the	ROOO
s:each ⏎	SOON
s:early the	ROPO
s:early ticket	OOPR
s:earn your	POPQ
s:easter from	POOR
s:edition #	OOPR
s:ee a	OOPR
s:ee ee	LNOV
s:effect the	OQPP
s:effective :	ISOU
s:effective of	OOPS
s:effective to	ObP?
s:effective {x}	OZPG
s:effective ⏎	OXOI
s:eight from	OOPR
s:ein lastschriftmandat	OOOS
s:ein von	RNNR
s:ein ⏎	ONOS
s:eine von	PNOS
s:einkommensteuer ⏎	OOPR
s:einspruch bis	NMYL
s:el .	UKMS
s:el de	MRMT
s:el y	RNOQ
s:electric bill	POPQ
s:electric detail	OOPR
s:elternabend am	OOPQ
s:ement statement	POPQ
s:emi #	OOPQ
s:emi rs	SNPO
s:emil #	ORPO
s:employ our	OPPR
s:employee :	NLPW
s:employment ⏎	ORPO
s:en :	TNPO
s:en cuenta	YMOK
s:en el	NKNY
s:enclos and	NOUM
s:enclos by	OPPQ
s:end :	M[PI
s:end of	OSPN
s:end your	OVPK
s:end {x}	NZOI
s:endet am	MWOM
s:ending dated	NOPT
s:ending is	OTPM
s:ending on	TNPN
s:ending will	PQPO
s:ending ⏎	RTNK
s:ends #	NWPK
s:ends the	QRPM
s:ends {x}	SMOQ
s:ends ⏎	RVPH
s:energy #	OPPQ
s:enfant capucine	OPPQ
s:enrol before	POPQ
s:enter a	POPR
s:enter as	POPQ
s:enter on	OOPR
s:entre {x}	MNSQ
s:entrichtet €	QOOQ
s:entry {x}	OOPR
s:equal dated	VPPK
s:erteilen wir	OOOS
s:es am	NSOP
s:es bis	LNSS
s:est pour	OOPR
s:estate the	NOOT
s:estimado :	NOOS
s:estimat :	NQOR
s:et ⏎	ONPS
s:eur .	YNOJ
s:eur liefer	ONPT
s:eur wir	POOR
s:eur ⏎	[KOK
s:euro la	OOPS
s:euro ⏎	OLNV
s:even the	QPPO
s:every .	OLOU
s:every you	SOPN
s:everyone's in	RPOO
s:ex #	NOPR
s:exces #	PNPQ
s:exchang {x}	POPR
s:exchange on	OOPS
s:exercis to	ONPT
s:exhibit #	NOPT
s:expect :	OPPQ
s:expect be	NONU
s:expect in	KONW
s:expir the	NUPN
s:expir {x}	OKPV
s:expir ⏎	SUPH
s:expiration :	McP?
s:expiration d'expiration	OPPQ
s:expiry :	MbPB
s:expiry d'expiration	OWPK
s:extra #	OPPQ
s:f #	LOPT
s:f judge	ONPT
s:f ⏎	NNPT
s:facturación del	ONPS
s:facture #	OMOT
s:facture le	NNOT
s:factuur #	MNPU
s:faire pour	SOPO
s:fall be	SROM
s:fall on	ZQOG
s:familie ⏎	OOPR
s:family #	OOPR
s:family ⏎	SNPN
s:fdia l	NOPS
s:fecha cargo	WNPL
s:fecha emisión	MLOX
s:fecha nacimiento	NNPT
s:fee #	TPMP
s:fee .	QLOT
s:fee $	POPQ
s:fee be	SNRM
s:fee the	OMOU
s:fee you	OOMU
s:fee {x}	OOPR
s:fees #	PPPQ
s:fees payable	UPOL
s:fees the	UOON
s:fell on	OOPR
s:fence llc	TQPL
s:fetch on	TOOM
s:file #	QOOP
s:file return	MNSR
s:filed the	OOPS
s:fill the	MOXK
s:final #	POPP
s:final for	YNUE
s:final is	UQPI
s:final of	ROPO
s:final on	ROPO
s:final £	RPPO
s:finanzreport .	NOPS
s:fine #	WNOL
s:fine you'd	VOPL
s:finish the	STPJ
s:finish {x}	XNPJ
s:fire on	OOOT
s:fire ⏎	OQPP
s:firm on	SPPM
s:first #	ZMPI
s:first :	RNOQ
s:first $	UPPL
s:first at	SNOP
s:first certificate	NXOL
s:first free	ORPO
s:first is	NMOU
s:first of	TQOL
s:first on	XNNK
s:first payable	QOOP
s:first {x}	aMNI
s:first £	MPPT
s:first ⏎	ROPO
s:five .	NVOM
s:fixed ends	OTPM
s:fixed of	NUPM
s:fixed on	OTPM
s:flat #	PQPO
s:flat %	ONPS
s:flat you	SMOQ
s:flat your	OTPN
s:flight #	LOPU
s:flight to	OOPR
s:flush town	OOOS
s:folio :	PPPQ
s:food .	OPPQ
s:food between	POPR
s:food certificate	OSPN
s:for #	CaON
s:for .	LML[
s:for :	gHT=
s:for ?	ONTO
s:for after	OPPR
s:for and	SNPO
s:for before	SOTK
s:for bill	OPPQ
s:for by	HNK_
s:for cheque	POOS
s:for choir	PQPP
s:for christma	TOPM
s:for contact	PQPP
s:for council	NQNT
s:for damage	NMSR
s:for days	IPOW
s:for detail	ONPS
s:for favourite	ONPS
s:for first	ULSK
s:for flat	SQOL
s:for fortnight	RNPP
s:for free	NJPX
s:for fridge	OPPQ
s:for from	NQPR
s:for half	YMOK
s:for house	OROP
s:for is	aJQI
s:for last	OTPN
s:for late	OSOO
s:for leave	ONPS
s:for made	OOPR
s:for month	L]NJ
s:for new	MNXM
s:for of	SPPN
s:for on	VRMK
s:for payment	QOPP
s:for period	LSOS
s:for price	NNNV
s:for quarter	QMOT
s:for review	KM[L
s:for school	QXPG
s:for season	NUON
s:for service	OMPT
s:for so	ONOT
s:for summer	POPR
s:for tax	NOOS
s:for term	NPOS
s:for the	TJSO
s:for this	SPPM
s:for time	NPOS
s:for to	RIRS
s:for two	ROPO
s:for until	NVOM
s:for up	MOOU
s:for us	OPPQ
s:for week	RTOK
s:for who	JOMZ
s:for winter	ONPT
s:for without	TNPN
s:for year	>sQ?
s:for you	NTPN
s:for {x}	OMPU
s:for £	LOPU
s:for ⏎	[LQH
s:force to	OVOK
s:form #	MMPV
s:form by	PNUM
s:form for	NOPS
s:form interest	RPOO
s:form k	OOPS
s:form later	QNRN
s:form the	NPPR
s:four $	OPPQ
s:fr #	OOPR
s:frau .	OSPN
s:frau ⏎	JVKT
s:free .	OOPR
s:free gb	N[PG
s:free is	QVPI
s:free of	NQPQ
s:free on	NQOS
s:free test	PNPS
s:free until	OWOK
s:free week	OMPT
s:free with	NOOT
s:free {x}	OSRL
s:free ⏎	OMOV
s:fri mon	POPR
s:friday monday	ONOT
s:friday saturday	ONOT
s:from #	@WMa
s:from .	SLOQ
s:from :	SSNL
s:from $	RPPO
s:from account	_LOF
s:from am	NOPT
s:from and	OTPN
s:from bank	eMP>
s:from busines	MPPT
s:from by	YNSG
s:from card	ZKPK
s:from date	NSPO
s:from finish	OOOS
s:from is	RTPJ
s:from on	_KOG
s:from pm	OOSO
s:from so	ROOP
s:from through	NUON
s:from till	OLPU
s:from to	GdPE
s:from until	NJOY
s:from up	RSOL
s:from {x}	MOOU
s:from ⏎	PlK9
s:full #	ROPO
s:full by	RPSK
s:full must	VONM
s:fund #	ZOPH
s:fund :	XNPK
s:fällig vier	UPPK
s:für und	NOPS
s:für zeit	OSPN
s:g #	NVPL
s:galway book	OOPR
s:gas will	PNPR
s:gas {x}	POPQ
s:gas ⏎	OOPQ
s:gave is	OWPK
s:gb data	OQPP
s:geehrte brandt	OTON
s:gegen bescheid	NMWM
s:geldig m	NPNT
s:gender male	OOPR
s:general ⏎	OPPQ
s:generat :	PPPQ
s:get #	NOOU
s:get by	QOJV
s:get free	OKOV
s:get from	SNPN
s:get to	WMOM
s:gets on	TOPM
s:give back	TNOO
s:give from	OOOS
s:give on	SQPM
s:give until	WMPM
s:given the	SOPN
s:given ⏎	OQPQ
s:go .	SNRM
s:go into	MOPT
s:go on	LLOY
s:go the	YMOL
s:go to	LNPU
s:go your	PNNT
s:go {x}	TPPM
s:goes on	XONK
s:goes the	PNOT
s:goes to	KQNV
s:goes your	LMPX
s:good #	MOPT
s:good .	OQNR
s:good are	QOOQ
s:good the	MPPS
s:good to	MQNT
s:got on	LPPU
s:got wrong	NOSO
s:got £	NPPR
s:grant :	RNPO
s:grant the	O[OG
s:grant to	JTNT
s:grant we	ROPO
s:grant you	NaOG
s:grant ⏎	RUOJ
s:green ⏎	PWNK
s:greenville #	OUPL
s:ground from	RNPP
s:ground of	QOPP
s:gst #	NOPT
s:gst .	PPPQ
s:guarante to	NTPN
s:guarantee your	M]OF
s:guten frau	OMOT
s:guthaben #	HNO[
s:gültig {x}	NaND
s:h #	NTTK
s:h a	OOPR
s:h m	OOPS
s:h on	OPPQ
s:h ⏎	LM^I
s:had #	NQOQ
s:half #	WNOK
s:half .	OJOX
s:half from	RMOQ
s:half on	MQPR
s:half service	RNPP
s:half the	]MLJ
s:half to	SOPN
s:half until	OMOU
s:half {x}	NOOT
s:hall #	NOPS
s:hall your	ORPO
s:hall ⏎	POPQ
s:hand on	NNPT
s:hand the	RLOR
s:hand to	ROOP
s:hand ⏎	ONPS
s:handelsrechnung .	NOPT
s:has .	QORN
s:has be	eQS7
s:has been	ZOOH
s:has come	OTNN
s:has employ	OPPQ
s:has end	OSPN
s:has extend	OXOK
s:has in	ORPP
s:has pay	KOOW
s:has receiv	UNON
s:has renew	ORPO
s:has the	PNOR
s:has to	KONX
s:has up	SOON
s:has us	PNLV
s:has you	VOPK
s:has your	OUPL
s:hauptkarte vorname	OOPQ
s:hauptversammlung am	OOOR
s:have #	NMMW
s:have .	QPPP
s:have back	NOQS
s:have be	N]OF
s:have been	MNPU
s:have before	NOOS
s:have by	IRTP
s:have check	PONS
s:have cheque	XOLM
s:have due	IPPW
s:have for	PNOS
s:have in	OQOR
s:have money	POOR
s:have on	KRQR
s:have out	RQON
s:have paid	SPON
s:have pay	RMMT
s:have the	M]KJ
s:have this	ONOT
s:have to	SQNN
s:have your	KIMa
s:head strategy	OOPR
s:head that	OQPP
s:head to	NMPU
s:health in	OPPR
s:health to	MQTN
s:health ⏎	NNOT
s:hear at	POPQ
s:hear us	ONOT
s:hear you	ORRM
s:hear your	QQPO
s:heard you	OSPN
s:held {x}	OOOR
s:hello !	POPQ
s:hello ⏎	ORPO
s:helmond :	NOPS
s:her on	NJNY
s:here you	OOPR
s:hereby that	OOPS
s:hereby the	PPPQ
s:hereby to	NSOP
s:herr ⏎	MXMN
s:het bedrag	UNNO
s:het op	VOOM
s:het van	VOPL
s:hi !	SQPL
s:hi corran	OQSM
s:hi your	OTPM
s:hi ⏎	OSPN
s:hire #	ROPO
s:hire the	NVPL
s:hk this	OPPQ
s:hkcc svwz	NOPS
s:ho #	PVPJ
s:hof drei	ONPS
s:hold #	SOPO
s:hold on	NVPL
s:hold the	NUPN
s:hold until	SC[O
s:hold us	NWOL
s:holder chukwuemeka	OQPP
s:holder you	OTPM
s:holiday :	PKPU
s:holiday {x}	POOR
s:home #	SOPO
s:home book	OUPL
s:home emi	OOPQ
s:home is	NOPS
s:home on	NRQO
s:home sig	OPPQ
s:home your	MOSQ
s:home ⏎	OQOQ
s:hospital #	ROPO
s:hospital :	POPR
s:hospital ⏎	OOPQ
s:hostel ⏎	OOPR
s:hour #	LOPU
s:hour ⏎	POOQ
s:house the	PSON
s:htm agreement	NNPT
s:hut sunday	SOOO
s:i .	WROI
s:i have	QPRM
s:i it	SOOO
s:i that	RQPN
s:i the	QOOQ
s:i to	JOOX
s:i you	JQOV
s:i your	ROPP
s:i ⏎	NYPI
s:i'll it	LOOV
s:i'll the	LOOV
s:i'll you	RROM
s:iban eingang	OOPS
s:id #	KOOW
s:id .	OOPR
s:id a	PQPP
s:id de	ONPS
s:id ⏎	PROO
s:if #	SOOP
s:if after	WKOO
s:if book	INNZ
s:if by	UOTH
s:if can't	MNXL
s:if could	UONN
s:if do	NOTP
s:if don't	MQUM
s:if have	NRSN
s:if haven't	NSQN
s:if is	KROS
s:if isn't	YQMI
s:if join	NNOU
s:if like	VOPL
s:if look	NOUN
s:if order	LLNZ
s:if out	YNNK
s:if paid	SOOO
s:if pay	UOOM
s:if sign	NPOS
s:if want	MRRN
s:if were	OOPR
s:ihnen vorgeworfen	POPQ
s:ihnen zum	MNOU
s:ihnen €	KOOW
s:ihr endet	O[OH
s:ihr ist	NXMM
s:ihr läuft	NYOJ
s:ihr von	JOOX
s:ihre ist	LVOO
s:ihre nr	NSPP
s:ihre vom	OQOR
s:im ⏎	OOPR
s:importe #	OOPR
s:in #	DOO^
s:in .	VPMN
s:in :	TLOQ
s:in account	IQKZ
s:in and	PaRA
s:in area	ONNU
s:in at	ONOT
s:in bank	CNNa
s:in by	_THE
s:in case	PPOQ
s:in client	TPPL
s:in days	PPPQ
s:in draw	LNOW
s:in empty	ROOP
s:in from	NQOQ
s:in go	YNOJ
s:in hall	ORPP
s:in halv	UOOM
s:in hand	UOUG
s:in house	OOTN
s:in hut	VOPK
s:in is	OPPP
s:in lane	NRNR
s:in last	ROOP
s:in library	OPPQ
s:in listen	POOQ
s:in mail	KPOV
s:in month	ROOO
s:in name	OXOJ
s:in of	OSMQ
s:in office	QOOQ
s:in old	NNOT
s:in on	NKNY
s:in our	QOSM
s:in part	YNPJ
s:in pay	MPPS
s:in postcode	POOS
s:in road	OMPT
s:in shop	TPQK
s:in so	NOPR
s:in street	OLPV
s:in sum	SPPN
s:in teilbeträgen	WPPJ
s:in the	TOON
s:in to	QVPI
s:in uk	OPMT
s:in until	I]QI
s:in up	NOOS
s:in von	QNOR
s:in wage	MOPS
s:in we	QOPP
s:in week	OOOS
s:in whereof	NNOT
s:in with	MOSR
s:in year	NNPT
s:in you	OORQ
s:in your	UPOL
s:in zone	OOPR
s:in {x}	OQNR
s:in ⏎	PGK^
s:inc #	OPPQ
s:incident ⏎	PNPR
s:includ the	QPPP
s:inform that	OMPS
s:information effective	PXPH
s:installment #	UOPL
s:instalment #	[OPG
s:instalment $	RPPN
s:instalment of	XOPI
s:instalment £	NOPT
s:instalment ⏎	WQPI
s:instruction the	NPPS
s:insur us	OPNS
s:insur ⏎	OOPR
s:insurance #	NQPQ
s:insurance at	OWPJ
s:insurance date	ORPO
s:insurance from	OTPM
s:insurance on	OSPN
s:insurance up	ONPR
s:insurance your	OVPK
s:insurance {x}	OWPI
s:insurance ⏎	OPPQ
s:insurer pay	LOOV
s:interest #	RRPL
s:interest %	WSPF
s:interest added	MOOV
s:interest file	RPOO
s:interest on	NOOT
s:interest your	QNPQ
s:interest {x}	NOPS
s:international bhd	OOPS
s:internet #	OPPQ
s:internet from	MPPS
s:internet to	NPPR
s:into account	DNO_
s:into bank	NOPS
s:into of	PPPQ
s:into on	MMPV
s:into pay	NOPR
s:introductory of	OPPQ
s:introductory on	OTPM
s:inv #	PPPQ
s:inv :	LMPW
s:inv {x}	LPPT
s:inv ⏎	SNPO
s:invoice #	WMPL
s:invoice .	ROOQ
s:invoice :	XIOP
s:invoice date	OOPR
s:invoice due	IOPX
s:invoice for	OPPQ
s:invoice inv	SOPN
s:invoice invoice	PPPQ
s:invoice on	UOPM
s:invoice {x}	WMNN
s:invoice ⏎	QNOR
s:ip server	JNPX
s:is !	NONU
s:is #	fFJJ
s:is .	aKX=
s:is :	TLPP
s:is ;	KLRW
s:is a	MSNS
s:is after	HQQV
s:is again	QONR
s:is and	QKKY
s:is as	RPOO
s:is at	UTOG
s:is back	QLUN
s:is be	mGM>
s:is before	QLNT
s:is by	aUNB
s:is certify	POPQ
s:is clos	MOOT
s:is for	OSJT
s:is force	MVON
s:is from	WFNV
s:is good	NPOS
s:is here	NQPR
s:is hereby	PPPQ
s:is if	QNOQ
s:is in	VLNP
s:is into	OOPR
s:is its	KLMa
s:is month	RQPN
s:is on	PkO7
s:is one	NYPJ
s:is only	OQOQ
s:is our	UPPL
s:is paid	ROPP
s:is payable	QNPQ
s:is place	OQPP
s:is say	SQOM
s:is so	UROJ
s:is the	UMPO
s:is this	OOPR
s:is through	QWOI
s:is till	PVOK
s:is to	9bEa
s:is tot	LTOR
s:is until	IVMU
s:is up	OgM>
s:is with	QQPN
s:is within	SNPO
s:is your	KMM[
s:is {x}	QVSG
s:is ⏎	MPOU
s:isn't by	_OKH
s:issu :	OSOO
s:issu tui	OOOS
s:issu {x}	QSOM
s:issu ⏎	T]O@
s:issue :	MUPN
s:issue de	LMOY
s:issue {x}	UYOC
s:issue ⏎	RYNG
s:ist am	TNON
s:ist rechnung	OOOR
s:ist zum	MSVJ
s:ist {x}	NSNQ
s:it .	MMYM
s:it $	OPPQ
s:it a	QSNN
s:it an	ROOP
s:it arrive	OONT
s:it at	PNSO
s:it be	G[IT
s:it by	WJPP
s:it due	KOPV
s:it for	QUOJ
s:it from	NQOR
s:it good	OQNS
s:it here	UONN
s:it in	RPOP
s:it later	WNOL
s:it me	XNMM
s:it no	OMOU
s:it on	MXNM
s:it or	ROOP
s:it so	NOUN
s:it take	ONRQ
s:it the	LIYR
s:it to	LRNT
s:it two	OTPM
s:it us	ONSP
s:it we	TOON
s:it with	ROOP
s:it you	QPOP
s:it your	PHM[
s:it {x}	PPOQ
s:it ⏎	LTOP
s:it'll in	LOOV
s:it's in	TOON
s:it's on	KZOK
s:it's power	OQSM
s:it's the	QPPP
s:it's until	NTOO
s:it's within	RPPN
s:its .	NQNS
s:its and	MMOV
s:its by	POQQ
s:its co	OOPR
s:its on	J[NM
s:j ⏎	ORPO
s:jahresbeitrag #	XOPI
s:jan #	WOPJ
s:jasmin geboren	OMOV
s:je €	TOPM
s:john ⏎	OMPT
s:jonna #	QTPK
s:judge :	ONPT
s:judgment enter	PPPQ
s:jury ⏎	NMVO
s:just #	MOOU
s:just nudge	NXOK
s:k with	OOPS
s:k ⏎	OUPM
s:ka #	OTPM
s:katz :	OMPU
s:kaution #	ONOT
s:keep the	RROM
s:kg r	NNPT
s:kindly by	PPUL
s:kindly it	RPPO
s:kindly on	TOPM
s:kindly payment	TPON
s:kindly that	QROM
s:kindly the	ROQM
s:kindly this	RORM
s:kindly us	QRMO
s:kino hof	ONPS
s:kl ⏎	OSPO
s:km in	OOPR
s:kontoauszug #	OOPS
s:kraftfahrtversicherung .	OOPS
s:kref #	NOPS
s:ksh .	ONOS
s:ksh by	SOPN
s:ksh ⏎	UMNP
s:kw l	PPPQ
s:kwh #	OPPQ
s:kwh or	NNPU
s:können bis	NQUL
s:kündigung am	NTNP
s:l #	OOPR
s:la .	NNOT
s:la :	MOPU
s:la ante	VONM
s:la de	T[LE
s:la del	JMNZ
s:la des	OOPR
s:la du	PNOS
s:la el	VNOL
s:la sera	QMOT
s:ladwp #	POPQ
s:lamplighter galway	OOPR
s:landlord the	SOPN
s:landlord until	OMOU
s:landlord you	OLPU
s:lane #	QOPO
s:lane :	PPPQ
s:lane be	NQNS
s:larch ⏎	OPPQ
s:las empiezan	OMOU
s:last #	SOPN
s:last .	OTON
s:last :	LYOM
s:last $	NOPS
s:last by	QPNQ
s:last day	KXON
s:last for	bPS;
s:last increase	KPPV
s:last is	QUOK
s:last of	SaNC
s:last on	JTSO
s:last receiv	JOOX
s:last to	TKTL
s:last was	ONPS
s:last with	OUOM
s:last year	OSPO
s:last you	OTPM
s:last your	NUOM
s:last {x}	OOOS
s:last ⏎	RQOM
s:lastschriftmandat .	OOOS
s:late :	TOOM
s:late charge	SOOO
s:late of	VNPL
s:late {x}	ONTO
s:later .	POPQ
s:later the	UOOL
s:later {x}	MNQS
s:latest .	LOOV
s:lawn ⏎	OONT
s:lbs y	MNPU
s:le #	ROPN
s:le .	QNOR
s:le de	TaNB
s:le et	ONSP
s:le la	IOOY
s:le vous	QTNN
s:le ⏎	TOPN
s:lease :	NVPM
s:lease agreement	POPR
s:lease is	NUPL
s:lease on	NVPL
s:lease shall	NPPR
s:lease the	NQPQ
s:lease up	NTPN
s:lease your	OUPL
s:lease ⏎	OMPU
s:leav account	_NPD
s:leav bank	SNQM
s:leav on	LPOU
s:leave account	VNPL
s:leave by	LaLK
s:leave in	UONM
s:leave on	RQPM
s:leave remain	OVOL
s:leave {x}	NRPP
s:leclerc g	OVPK
s:left #	LZOL
s:left it	NSOP
s:left the	PXNJ
s:left ⏎	NUOM
s:les de	WMNN
s:less #	KQSQ
s:less read	OOPQ
s:less £	QPPO
s:lesson on	QOOP
s:lesson term	SNOP
s:let have	TLTL
s:let know	EPcH
s:letter date	POPQ
s:letter dated	POPQ
s:level #	OPPQ
s:levy #	SOOO
s:library {x}	PPPQ
s:licence #	LaPD
s:licence :	POPQ
s:licence b	OUPK
s:licence be	NVOM
s:licence hold	OUPM
s:licence occupy	OTPM
s:licence the	IQOW
s:licence you	OSPN
s:licence your	OSPN
s:licence ⏎	QRPL
s:license :	OYPH
s:liebe ⏎	ONOS
s:liefer leistungsdatum	ONPT
s:lift on	OPPQ
s:lift ⏎	SNMS
s:like see	PQOP
s:like spread	VOPL
s:limit available	SPPM
s:limit minimum	SPPM
s:limite paiement	ZNPH
s:line #	MOPT
s:list ⏎	OOOS
s:listen on	POOQ
s:loan #	RLPR
s:loan c	XNPJ
s:loan neft	OOPQ
s:loan on	NRPQ
s:loan paid	OOPR
s:loan ⏎	UNOM
s:local #	OOPR
s:lodg the	SMRN
s:look .	PSPN
s:look for	KONX
s:look it	MORR
s:look the	ONOT
s:look to	PPOQ
s:look your	NLPV
s:lose validity	OQPP
s:lot ⏎	PNPS
s:ltd from	ONPS
s:límite pago	WMOM
s:m #	OOPR
s:m .	POPQ
s:m :	OOPR
s:m date	NRPP
s:m kowalchuk	NRPQ
s:m on	PUPK
s:m standard	OSPO
s:m {x}	OTPM
s:m ⏎	SMXH
s:madame ⏎	NQOR
s:made enter	OOOS
s:made to	SNOO
s:made you	QOPP
s:made {x}	NOOT
s:madison #	POPP
s:mail a	TONO
s:make #	NOPS
s:male date	PNPR
s:manufacturer's on	OSPN
s:march #	RONQ
s:may have	SPON
s:may in	RMSN
s:may one	VPPK
s:may the	NPRP
s:may ⏎	OUPL
s:me #	NOPS
s:me by	QNTM
s:me it	NPTO
s:me sat	PPOQ
s:me {x}	NONU
s:medical ⏎	OOPR
s:meet on	OOPR
s:meet the	OOPS
s:meet {x}	POOR
s:member :	POPQ
s:member the	OUPM
s:member ⏎	OQOQ
s:membership on	OOPR
s:merci nous	RNUK
s:message ⏎	OOPR
s:meter :	ONPS
s:meter bill	OOPR
s:meter read	PPPQ
s:meter {x}	ROOO
s:mi nashville	POPQ
s:mi ⏎	POPQ
s:michael ⏎	SNPO
s:microsoft ⏎	PMPT
s:mid {x}	OMOU
s:midnight {x}	OOOS
s:midnight ⏎	POPQ
s:minimum #	RPNQ
s:minimum is	OVPL
s:minut the	NOOT
s:minute on	OPOR
s:mir bis	PNQP
s:miss ⏎	POPR
s:mit ⏎	OOPR
s:monday .	NNOU
s:monday ⏎	OOOR
s:money #	UPOL
s:money by	WOML
s:money due	OOPR
s:money on	QOPP
s:money the	WONM
s:money {x}	ONOT
s:monsieur la	OOPR
s:monsieur ⏎	OUOM
s:montant #	ROPP
s:month #	VPPJ
s:month .	UQOK
s:month be	UOOM
s:month first	OOPS
s:month from	USPH
s:month is	MSPQ
s:month on	PSPM
s:month the	JVOQ
s:month {x}	S[PB
s:month ⏎	SMOR
s:monthly #	WMOL
s:monthly $	XNPJ
s:monthly fee	NOOT
s:monthly of	ROPP
s:monthly parasite	ONPS
s:more a	OOPR
s:more and	QPNQ
s:motor renewal	OKOV
s:motor ⏎	ORPO
s:mountain ca	ORPP
s:moved flight	PMPT
s:moved on	MMPV
s:mr .	OOPS
s:mr by	OPWK
s:mr rawcliffe	PNPS
s:mr the	SMPQ
s:mr ⏎	MKOY
s:mrn #	OOPR
s:mrs .	TLOQ
s:mrs by	MOTQ
s:mrs ⏎	MNPV
s:ms .	PSPM
s:ms ⏎	OQPP
s:muddy kennel	OPPQ
s:muss spätesten	PROO
s:must arrive	OQOQ
s:must back	SQPM
s:must be	SROL
s:must by	UMPN
s:must canada	LaLK
s:must done	QOSN
s:must in	[ONH
s:must it	MOQR
s:must left	L[MM
s:must lodg	JSWL
s:must out	NRMR
s:must paid	WMMO
s:must postmark	UOOM
s:must receiv	TOSJ
s:must renew	NTOO
s:must replac	MWNN
s:must the	HLaL
s:must to	QPNQ
s:must us	WLWG
s:must with	MMTR
s:must you	DRL^
s:must your	LPOT
s:mutual agreement	OOPR
s:mutual disclosure	ONOT
s:my .	RONP
s:my by	WOPJ
s:n #	OQPP
s:n .	ONPS
s:n du	POPR
s:n nachname	OOPQ
s:n th	OVPK
s:n ⏎	SVPG
s:name :	POPQ
s:name john	ONPS
s:name michael	ONPS
s:name microsoft	PMPT
s:name ngaire	PNPR
s:name the	NOWL
s:name ⏎	ORPO
s:nashville #	POPQ
s:nasr inc	OPPQ
s:nationality ⏎	ORPO
s:natural on	OUOL
s:nd #	OOPR
s:nd $	SPPN
s:nd due	JPPV
s:nd ⏎	WMPL
s:nearly .	NSPO
s:need #	YPOH
s:need $	SPON
s:need be	MWOL
s:need by	UONN
s:need money	ROPO
s:need pay	FMO^
s:need ⏎	PNPR
s:neft #	OOPQ
s:net #	HOPY
s:net .	SOPN
s:net ⏎	[NPG
s:new #	RMOR
s:new .	OOPR
s:new :	RKSQ
s:new day	PSRK
s:new expir	NOOS
s:new from	PNQQ
s:new is	TLNR
s:new ny	VPPK
s:new of	NOPS
s:new on	PLOU
s:new start	OPPQ
s:new the	PPPQ
s:new will	LKO[
s:new ⏎	OMOU
s:newsletter you	POPR
s:next #	WOPK
s:next .	NNUN
s:next :	MNOV
s:next around	NNOU
s:next date	UUPF
s:next due	B]NS
s:next is	PLPT
s:next kin	RQPM
s:next payment	VJPP
s:next read	EHNd
s:next to	SOON
s:next will	NLOV
s:next ⏎	SPPM
s:ngaire dob	PNPR
s:nicht .	QMSO
s:night £	LPPU
s:no #	B_HW
s:no .	SIMW
s:no :	TNPN
s:no after	MYOK
s:no be	NWOM
s:no cs	MNPU
s:no fee	NOOT
s:no for	OMPT
s:no in	NOOT
s:no inv	OOPR
s:no no	RPPO
s:no on	MQNT
s:no than	WH[F
s:no will	NOOS
s:no ⏎	QOTM
s:noch zum	NXNL
s:non agreement	NNOU
s:nondisclosure this	PPPQ
s:normally #	NPPR
s:north {x}	ONOS
s:not .	OOPR
s:not :	RUPJ
s:not after	LTNR
s:not by	RTLN
s:not for	OXOJ
s:not on	OJOX
s:not receiv	UPOL
s:not renew	NUPM
s:not so	QQPN
s:not than	SIYJ
s:not the	SQPL
s:not to	LJOa
s:not until	NKPX
s:not ⏎	PQPO
s:note the	RMOQ
s:note this	PQPO
s:note ⏎	POPQ
s:noth pay	IMN[
s:noth the	NQOQ
s:notice #	OOPR
s:notice .	ONPR
s:notice :	PNOR
s:notice annual	ONPS
s:notice assessment	OMOT
s:notice the	MPOT
s:notice your	ORPO
s:notice {x}	ONOT
s:notice ⏎	RKOT
s:nous parvenir	VNOL
s:nov jan	OOPQ
s:now #	WRSD
s:now .	OOOS
s:now $	PNPR
s:now by	RONR
s:now it	PTNM
s:now pay	RPOO
s:now the	SOPN
s:now until	YUOC
s:now your	NPPR
s:nr #	GXOS
s:nuestro el	OOPR
s:number #	NNMV
s:number b	OOPR
s:number date	TOPM
s:number ren	OUPM
s:number the	PRPO
s:number xxxxxx	OPPQ
s:number {x}	PROO
s:number ⏎	LNOX
s:nummer #	OOPR
s:nun :	OPPQ
s:nur bis	KVKT
s:ny #	SPPM
s:o #	ONPS
s:o .	POOQ
s:o box	NOPT
s:o ⏎	PRPO
s:occupancy #	NOPT
s:of #	fJCM
s:of %	QPOP
s:of .	VHKW
s:of :	JZKP
s:of $	OOPR
s:of account	XOPI
s:of agreement	OPPQ
s:of and	LNOW
s:of are	SJOT
s:of as	OOPR
s:of award	SNPN
s:of bank	SQPL
s:of bill	OOPR
s:of bond	NNOT
s:of by	PORO
s:of card	OTPM
s:of company	OOPR
s:of corner	ONOT
s:of date	D]MS
s:of dated	POPQ
s:of deposit	QRPL
s:of description	OOPR
s:of euro	VNNN
s:of fee	OOPQ
s:of finish	OSPN
s:of flat	NTPO
s:of for	QOPQ
s:of from	QVPI
s:of goes	QQPN
s:of hall	RPPO
s:of holiday	QNOR
s:of in	PPPQ
s:of insurance	ORPO
s:of is	VROH
s:of last	KPPV
s:of lease	NOPS
s:of letter	OSPN
s:of month	VLNO
s:of must	ORQM
s:of new	NOUO
s:of notice	NMSR
s:of of	NRPP
s:of on	Z^O9
s:of parti	MOOU
s:of payment	SOPN
s:of pension	QOPP
s:of per	RPPO
s:of premium	OUPL
s:of pro	SQPL
s:of receiv	NOPS
s:of registrar	RONR
s:of show	PPPQ
s:of term	OTPN
s:of test	OVPK
s:of the	QOPP
s:of time	OPPR
s:of to	OVQJ
s:of until	PKPU
s:of was	NOPT
s:of wedd	RNOP
s:of will	KISY
s:of with	MRRP
s:of work	OOPR
s:of year	PPOQ
s:of you	XPPI
s:of your	MNPV
s:of {x}	X]JA
s:of ⏎	eVM8
s:off #	OMPS
s:off :	OMPT
s:off all	ONPS
s:off card	SLOR
s:off from	OOPS
s:off on	QSPM
s:off the	TMOP
s:off you	QIMX
s:off your	ONRQ
s:off {x}	NMOU
s:off ⏎	NRPO
s:offer on	PNPR
s:office later	RORL
s:office on	RQPM
s:office the	NNOU
s:office to	RLTN
s:office your	QORN
s:office {x}	NONU
s:ohne bis	[MNJ
s:old .	LPOU
s:old is	UMNQ
s:old ⏎	OQPP
s:omer at	POPQ
s:on !	VNQK
s:on #	LVQM
s:on .	KLK^
s:on :	NOOT
s:on ;	WMWE
s:on about	JNPX
s:on account	SQOM
s:on after	FLLb
s:on and	SQMO
s:on around	NOPS
s:on at	PSVH
s:on back	VNNO
s:on before	eQN<
s:on between	POPQ
s:on boiler	OQPP
s:on but	VMON
s:on by	UOOL
s:on can	POPQ
s:on card	DSO[
s:on day	SNOP
s:on deposit	POPQ
s:on ends	OQPP
s:on first	SOOO
s:on for	MTNQ
s:on friday	OROP
s:on home	OSPN
s:on if	NOOT
s:on is	PRON
s:on it	NQSN
s:on just	SOPN
s:on last	IQOV
s:on morn	SOON
s:on mortgage	NSOO
s:on new	RPON
s:on next	VOPL
s:on night	QOPQ
s:on not	POOQ
s:on of	SOPO
s:on on	ROPO
s:on or	MNPT
s:on page	SPPM
s:on paper	TPPM
s:on phone	OOOS
s:on register	OQSM
s:on roof	NRTL
s:on saver	OUPL
s:on so	SQNM
s:on statement	ROTK
s:on student	POOR
s:on term	NROQ
s:on the	QSOM
s:on to	POSM
s:on transfer	OQPP
s:on two	LNOW
s:on until	LFO_
s:on was	PPPQ
s:on way	MKMZ
s:on window	OQPP
s:on year's	PORN
s:on you	QKTP
s:on {x}	LLNZ
s:on £	WOOK
s:on ⏎	VUKJ
s:once know	SOPO
s:one #	QRON
s:one .	KQOU
s:one :	QOMS
s:one $	QPPP
s:one by	_OOC
s:one get	PLOU
s:one on	MSOQ
s:one start	OVPL
s:one the	MOTP
s:one to	SPPM
s:one you	OTPM
s:one your	MTNQ
s:one ⏎	OLNW
s:online the	OPSN
s:online ⏎	OOOS
s:only #	LQOT
s:only a	PPPQ
s:only the	RVOI
s:only to	NPQP
s:only until	OOPR
s:only up	NUPM
s:only {x}	ONOT
s:op #	NTOO
s:op .	ROTL
s:open #	PMQR
s:open :	NMOU
s:open am	NPMU
s:open at	OQPQ
s:open on	MMSS
s:open the	NLSR
s:open {x}	KMYN
s:open ⏎	OUUF
s:or #	LNWO
s:or .	NNPT
s:or after	SOPN
s:or by	IUUM
s:or equal	VPPK
s:or it	QPQO
s:or on	QQQN
s:or the	SMMS
s:or without	NMSQ
s:or {x}	NRNR
s:or ⏎	NOTO
s:ord reg	OPPQ
s:order #	MOPT
s:order :	NOPS
s:order be	ONOS
s:order by	KOOW
s:order pay	QPPO
s:order set	RMOR
s:order the	MOPU
s:order your	OTPM
s:order {x}	OOPS
s:original date	NNOT
s:other #	QNOR
s:other .	OMOU
s:other has	LOOV
s:our #	OOPR
s:our .	SNMQ
s:our :	NOPT
s:our account	UPPK
s:our are	SOOO
s:our at	QNPQ
s:our by	WOTF
s:our for	ONPT
s:our from	NOOT
s:our in	PSPN
s:our is	OMPT
s:our of	PNOS
s:our on	NNOT
s:our open	OOPR
s:our show	PQPP
s:our since	OPPR
s:our to	OQPQ
s:our visit	PPPQ
s:our will	NNOU
s:our with	NNPT
s:our your	ORPO
s:out #	MRTM
s:out .	TQNM
s:out date	N]PE
s:out it	MOMV
s:out the	LN]I
s:out you	NPOS
s:out your	aGNO
s:out {x}	TNRL
s:out ⏎	OMSQ
s:outstand #	POOR
s:over #	KSTN
s:over from	PQPO
s:over s	MOPT
s:over your	UMON
s:owe #	XNOK
s:owe $	OOPR
s:owe by	RONQ
s:owe for	OOPR
s:owe service	OWPJ
s:owed the	RNOQ
s:owed you	POOR
s:owes #	OLOV
s:owing #	UPPL
s:owing the	QPPO
s:own .	ONOS
s:owner pay	VPOK
s:oyo resort	OOPR
s:p #	POPQ
s:p .	OPOQ
s:p a	OXPI
s:p ren	OWPI
s:p ⏎	PMPT
s:pa ⏎	M[OJ
s:page #	NPPS
s:page bill	SPPM
s:page of	^?NU
s:page ⏎	OOPS
s:paid #	HLN_
s:paid .	RMNS
s:paid :	KXPM
s:paid $	NPPS
s:paid advance	TONO
s:paid by	XMMM
s:paid card	HOOZ
s:paid full	ROPP
s:paid off	TTPH
s:paid on	ULPP
s:paid or	TOON
s:paid thank	OOOS
s:paid the	aJPI
s:paid to	NXOK
s:paid too	OOPR
s:paid until	RPON
s:paid you	PJQU
s:paid your	IMO[
s:paid {x}	PQOQ
s:paid £	UPOM
s:paid ⏎	TMOP
s:pan #	NMPU
s:paper bill	TPPM
s:par .	ONOT
s:par le	MNPU
s:paranca date	ROPO
s:parasite {x}	OOPR
s:parcel #	KOPU
s:parent :	ONOS
s:park #	PRPO
s:park a	ONPS
s:park at	OTPN
s:park is	OQOQ
s:park on	OQPQ
s:part #	VPPK
s:part the	QNSN
s:part your	PRPN
s:party no	OOOS
s:parvenir le	TOON
s:pass #	QWOI
s:pass .	ORPP
s:pass on	ORPO
s:pass £	SOPO
s:pass ⏎	OPOQ
s:passport .	OQPP
s:passport :	RQON
s:passport on	OPOR
s:patient #	RNOP
s:patient :	NNPS
s:patient r	PNPR
s:patient ⏎	OOPR
s:patrick's clos	OOOR
s:paws ⏎	OPPQ
s:pax :	PPPQ
s:pax ⏎	OPPQ
s:pay #	^JKM
s:pay .	OROQ
s:pay :	FJOa
s:pay $	NOOT
s:pay amount	ZOOI
s:pay before	RNOR
s:pay by	ZNMK
s:pay cheque	VPPK
s:pay claimant	TPPL
s:pay date	RPPN
s:pay full	QPOQ
s:pay in	RPSL
s:pay later	TPPM
s:pay of	MOPT
s:pay on	LNPW
s:pay or	WOOK
s:pay penalty	TOON
s:pay spot	POPQ
s:pay the	SNMR
s:pay this	OQPP
s:pay to	UNPM
s:pay until	KPOV
s:pay your	NMOV
s:pay {x}	HNUU
s:pay £	IPPW
s:pay ⏎	WNPK
s:payable #	KMTT
s:payable :	LNOV
s:payable advance	VOPK
s:payable or	YNOK
s:payable the	TOOO
s:payable you	RNOQ
s:payable {x}	MNOU
s:payer le	XNOJ
s:paying bill	RPPN
s:payment #	gML@
s:payment .	[LML
s:payment :	?NPd
s:payment $	QOPP
s:payment account	]OOE
s:payment be	HMN]
s:payment by	TPOM
s:payment clear	TONN
s:payment date	^KOH
s:payment due	OOPR
s:payment of	QOPP
s:payment on	WPPJ
s:payment payment	OPPR
s:payment the	OMOT
s:payment us	POOQ
s:payment you	RNOQ
s:payment your	URPI
s:payment {x}	QNNT
s:payment £	VOPK
s:payment ⏎	^MMG
s:payout #	MNPU
s:penalty #	POOQ
s:penalty notice	QPOP
s:penalty {x}	OOQQ
s:penalty £	TPOM
s:pencill in	OOPQ
s:pension #	MPPT
s:pension on	OPPQ
s:pension too	POPQ
s:per .	STQH
s:per depart	OPPQ
s:per payable	OOPR
s:per ⏎	QVOJ
s:period :	ONPS
s:period cover	OSPN
s:period effective	PTPM
s:period from	OWPJ
s:period insurance	NaOG
s:period on	TQPK
s:period the	OMPT
s:period to	QZNG
s:period zone	POPQ
s:period {x}	OTMP
s:period ⏎	N[TC
s:periodo :	RMPQ
s:periodo facturación	NMPU
s:periodo {x}	ONPS
s:permit .	ORPO
s:permit :	PRPO
s:permit on	OOPR
s:permit the	NUON
s:permit to	OXPJ
s:permit your	OQPP
s:person nur	NOOS
s:personal .	RNPP
s:personen vom	NOOT
s:pesa show	ROOQ
s:phone is	QRPM
s:pick from	ONOT
s:pick until	NKWO
s:piece #	MNPU
s:pinckney north	ONOT
s:plac {x}	OOPR
s:place birth	OOPR
s:place issue	OQPP
s:place to	QPRM
s:plainview #	QOPP
s:plan #	OXOJ
s:plan .	NZPH
s:plan $	POPQ
s:plan by	LOQU
s:plan on	ROPO
s:plan the	PQPP
s:plan your	OTPM
s:plate #	ORPO
s:please $	TPPM
s:please and	NRNR
s:please before	PTOM
s:please by	YMFS
s:please in	ONYK
s:please it	POTM
s:please on	ROOP
s:please that	VMMO
s:please the	=IgS
s:please this	URNK
s:please up	RPNP
s:please us	YMLN
s:please your	NSUI
s:please £	OPOR
s:plot b	OPPQ
s:pls by	TPON
s:plus le	ZKLO
s:pm #	NOQR
s:pm {x}	OOTN
s:pm ⏎	MNVN
s:po #	MWOL
s:point #	MNOV
s:policy #	OZPH
s:policy .	MXPL
s:policy :	JgO@
s:policy be	NRPQ
s:policy date	LLOY
s:policy from	PWPJ
s:policy is	OUPL
s:policy on	NTOO
s:policy renew	OORP
s:policy {x}	RcP<
s:policy ⏎	OLPU
s:polstermöbel vom	OOPR
s:pop in	QOPP
s:porirua due	POPR
s:post message	OOPR
s:post you	NRKU
s:postmark later	RPPO
s:potato out	POPQ
s:pour période	NOOT
s:power attorney	OTPM
s:power be	QPPO
s:power ⏎	POPQ
s:premis .	PQPO
s:premium #	QVOK
s:premium $	QPPO
s:premium date	POPQ
s:premium due	PNOS
s:premium the	POPQ
s:premium £	SOPN
s:premium ⏎	XMOL
s:prend le	K^NJ
s:present ⏎	PPPQ
s:presentation {x}	OPOR
s:president :	OOPR
s:president title	ONPS
s:previou #	MPPS
s:previou $	MPPS
s:price #	NRPP
s:price due	WOOK
s:price on	ONPT
s:price one	NNNV
s:price to	QNPR
s:price until	OKPV
s:principal's ⏎	POPR
s:print :	OOPR
s:print recycl	TPPM
s:prize ⏎	SOOO
s:pro buchbar	NOOS
s:pro over	SQPM
s:probate grant	PPPQ
s:prélèvement #	UOPL
s:pt b	OPPQ
s:purch #	OPPQ
s:purchas on	OQPP
s:purevax vaccine	OOPS
s:put in	POMT
s:put on	UOON
s:put right	SOOO
s:pvt ltd	ONPS
s:période {x}	NNOU
s:qty ⏎	PPPQ
s:quartal #	OOPR
s:quarter began	NOOS
s:quarter {x}	UNOM
s:question ⏎	OOPS
s:quickborn finanzreport	NOPR
s:quote until	OGO[
s:r #	x@J>
s:r .	SOOO
s:r by	SOOO
s:r ⏎	YMNL
s:rabi #	OOPS
s:rabi given	OQPP
s:ran on	NKPX
s:rate #	LROS
s:rate %	SSPJ
s:rate .	QOPP
s:rate :	OQPP
s:rate are	NKOX
s:rate on	OTPM
s:rate the	RQPL
s:rate your	M[PH
s:rate €	YOPH
s:rate ⏎	MROR
s:rather it	NNZI
s:ray hand	ONPR
s:raymond .	OSPN
s:rd due	PPPQ
s:re amendment	POPQ
s:re pay	POPQ
s:reach bank	NONU
s:reach by	[ILO
s:reach end	NUPM
s:reach in	OOPR
s:reach no	PNQQ
s:reach on	KNOW
s:reach treasurer	QONQ
s:read #	SOPO
s:read :	MLPW
s:read total	PPPQ
s:read {x}	QNPQ
s:read ⏎	LKOZ
s:reader can	POPR
s:ready collection	XNPK
s:rebate #	XOPI
s:recall ⏎	MNOV
s:receipt #	NOPS
s:receipt :	OOPR
s:receipt receipt	OOPR
s:receiv #	INO[
s:receiv the	QOSM
s:receiv you	NOPR
s:receiv {x}	PNPR
s:receiv ⏎	MROR
s:recevrez €	MOPT
s:rechnung #	IMPZ
s:rechnungsbetrag #	TOON
s:rechnungswährung eur	ONPT
s:rechnungszeitraum {x}	ONPS
s:record that	PNPR
s:record your	NQTM
s:record {x}	LMPW
s:recycl ⏎	TPPM
s:ref #	IOOX
s:reference #	YNPI
s:reference :	OPPQ
s:reference made	PPPQ
s:reference ⏎	OOPQ
s:referenz bic	OOPR
s:refill #	NVPL
s:refund #	IMOZ
s:refund :	NNPT
s:refund the	QMOR
s:refund {x}	MONV
s:reg #	OSPN
s:register title	OOPR
s:registration :	NRPP
s:registration a	OSPO
s:registration on	UPPK
s:registration {x}	USPH
s:rehearsal the	PPPQ
s:reiseversicherung am	NUOO
s:release #	POPQ
s:relevé compteur	MLOX
s:remain #	VQOJ
s:remain force	OUOL
s:remain until	NUON
s:remedio ⏎	OOPR
s:remind that	RUPJ
s:reminder {x}	MOOT
s:remit #	SPPM
s:ren ⏎	OUPM
s:renew domain	OPPR
s:renew it	MSOQ
s:renew the	UQPJ
s:renew ⏎	WOPJ
s:renewal effective	OTPM
s:renewal ⏎	TPPL
s:rent #	SNPP
s:rent for	UNPM
s:rent not	OMNU
s:rent the	YMOK
s:rent to	SOOO
s:rent you	VQPI
s:rent £	NOPT
s:repa du	OPPQ
s:replac one	NOOT
s:replacement should	MNMW
s:reply this	NOWL
s:report :	OOPR
s:residencia el	NWOL
s:resident the	ONOS
s:residential agreement	POPQ
s:residential religiou	POPQ
s:respect the	NRPP
s:restart {x}	UOOM
s:restmüll {x}	ONPS
s:result be	NNOT
s:result the	SPPN
s:retail #	OOPR
s:retail {x}	OOPR
s:retention dated	POPQ
s:return #	VPPK
s:return :	OPPR
s:return by	NPSO
s:return christma	OMOT
s:return due	MNTR
s:return on	POPP
s:return sign	NPTN
s:return the	QMPR
s:return you	KNOX
s:rev #	OPPQ
s:ridzuan ⏎	OOPR
s:right the	QRON
s:right use	OPOS
s:ring by	LPSQ
s:rm ⏎	QOPP
s:road #	OOTN
s:road on	PROO
s:roll .	NPPS
s:room #	LSPQ
s:room premium	NOPT
s:room the	OOOS
s:rosalinda .	OWOK
s:round the	OOOS
s:roy date	POPR
s:rs #	nEN>
s:rs .	KOPV
s:rs is	WOPK
s:rs ⏎	SPPN
s:rsa ⏎	NVNN
s:rt city	OOPR
s:rt occupancy	NOPS
s:rt room	OPPQ
s:run :	OUPL
s:runs on	PfN<
s:runs through	POPR
s:runs to	SKOS
s:runs {x}	PLQS
s:régler le	[LNK
s:s #	QKMW
s:s date	OOPS
s:s {x}	MbPA
s:s ⏎	OOPR
s:sa date	OPPR
s:sa ⏎	POPR
s:safety for	NRPQ
s:safety ⏎	NTON
s:said .	WPOJ
s:salary #	OOPR
s:salary :	POPR
s:sale :	NIOY
s:same be	ROOP
s:sat #	KOPW
s:saturday ⏎	ONNU
s:save #	NOPS
s:saw on	ONPS
s:say by	JOVR
s:says on	SPPM
s:sc ⏎	OTPM
s:scaffold up	ONPS
s:schedul date	LJRW
s:schedule of	ONOT
s:schedule policy	PQPP
s:scheme your	QQPO
s:school .	SOPN
s:school at	OONU
s:school ⏎	OQPP
s:scout winter	ONOS
s:se el	NLOW
s:se en	VMON
s:se le	MUNP
s:season on	NOPR
s:seat a	POPR
s:seat ⏎	MTPP
s:sec #	OOPR
s:second #	WOOK
s:second :	OOPR
s:second $	RPPN
s:second of	UMOO
s:second on	YNOJ
s:second £	TPPL
s:second ⏎	RSPK
s:section the	QPPP
s:securiti exchange	OOPS
s:see by	LONW
s:see in	ROOP
s:see on	RNPP
s:sees through	PRPN
s:segundo de	QOPO
s:sehr frau	LVMQ
s:sehr herr	MWLO
s:self statement	ROPP
s:semesterbeitrag #	TOPM
s:send #	QOMR
s:send a	NNWM
s:send back	LQTO
s:send before	QKNW
s:send by	TNON
s:send on	POPP
s:send the	NOTN
s:send to	NNPU
s:send your	QPVI
s:send £	QOPP
s:sent on	OOPR
s:sent the	RPPO
s:sent your	JMO[
s:sepa erteilen	OOOS
s:separate .	NOPS
s:sera au	JOPW
s:sera le	WJNR
s:sera sur	VMSJ
s:server #	JNPX
s:service #	QROM
s:service :	FZNQ
s:service bill	OOPR
s:service charg	OOPR
s:service date	OKPV
s:service question	OOPS
s:service s	LbPC
s:service {x}	NSOP
s:service ⏎	NVOL
s:session {x}	OPPR
s:set on	QNPR
s:settle by	UOON
s:settle with	UPNN
s:settlement #	TOPL
s:sex f	OOPR
s:sex m	POPQ
s:sex ⏎	OMPT
s:shall be	OOOS
s:shall credit	LOPU
s:shall for	PNOR
s:shall in	QSPL
s:shall on	I^OI
s:shall remitt	POPQ
s:shall the	VSPH
s:shall your	VMPM
s:share #	ROOO
s:share the	VNOL
s:sheet of	NOPS
s:sheet the	PNRP
s:should by	PMIZ
s:should come	NOOT
s:should here	RONP
s:should in	SONP
s:should it	JOOY
s:should to	NMUO
s:should up	NOOT
s:should with	LLPW
s:should you	KNMZ
s:show runs	OOQP
s:show the	TMOP
s:show your	OOOS
s:shut #	OOPQ
s:shut the	SPPN
s:si ante	QPUK
s:si payez	XOOI
s:sich bis	MNWM
s:sie #	ONNU
s:sie am	XMTH
s:sie betrag	VNMO
s:sie bis	LRQP
s:sie bitte	TMSL
s:sie das	RNNS
s:sie rechnungsbetrag	TOOM
s:sie zum	OLVO
s:sig #	OPPQ
s:sign before	NORR
s:sign by	JMNa
s:sign send	NOWK
s:since .	OXOI
s:since and	OQOQ
s:since ⏎	PQPP
s:singapore due	QNPQ
s:slx b	NVPL
s:small check	JOPW
s:smith pay	ONPS
s:so #	POOQ
s:so as	TOOM
s:so by	RONP
s:so can	LOOV
s:so come	NRNS
s:so have	OSOO
s:so i	SORL
s:so is	OMOU
s:so it	UOPL
s:so need	PSPM
s:so to	SNNQ
s:so we	NORQ
s:so you	STML
s:soit plus	TOPM
s:sold not	OOPR
s:solde au	NPPR
s:sort by	WONL
s:specimen :	NNPT
s:speed ⏎	OOTN
s:spend #	NOPT
s:spot releas	POPQ
s:spouse was	PPPQ
s:spread dated	VOPL
s:spring .	PPOQ
s:sr %	OOPR
s:st #	OOPR
s:st $	TOPL
s:st day	OOOR
s:st due	TPPL
s:st ement	POPQ
s:st hospital	ONOS
s:st notic	NOOT
s:st on	RPPN
s:st scout	ONOU
s:stall the	OOOS
s:stamp your	ORPO
s:stand on	QSPL
s:stand you	RPOO
s:standard ⏎	OQPP
s:start #	ORPO
s:start :	PNPR
s:start again	OOPR
s:start on	QLVL
s:start the	ROSK
s:start {x}	NYQH
s:start ⏎	NWOM
s:state on	OPPQ
s:state ⏎	POPR
s:statement #	OOPS
s:statement :	OHOZ
s:statement account	KNPW
s:statement at	POPR
s:statement be	NMOU
s:statement date	NMPU
s:statement for	LPOT
s:statement statement	ONPR
s:statement the	MNTQ
s:statement this	POPQ
s:statement your	OJPW
s:statement {x}	RJOV
s:statement ⏎	SPPN
s:statu #	NNPU
s:statu active	OWOK
s:statu ⏎	OKNX
s:stay h	OOPR
s:stay to	ROOO
s:stay until	OKPV
s:stay {x}	SMPP
s:steel ⏎	PPPQ
s:still .	VNOL
s:still claim	OORP
s:still on	YMPJ
s:still the	RPOO
s:still to	PNPR
s:stop after	ORPO
s:stop at	OSPN
s:stop on	NYOI
s:stop the	NTOO
s:stop valid	OOPR
s:store credit	OPPR
s:straight the	MOOT
s:street #	OOPS
s:street date	QPPP
s:street number	OPPR
s:street on	NOUN
s:street ⏎	TOPM
s:student is	POOR
s:student on	NOPS
s:student ⏎	OTPM
s:su de	IcMG
s:su el	UKOQ
s:subs #	NOPS
s:subscription on	OVPK
s:subscription the	RSPL
s:such .	MLOX
s:suite ⏎	SOPN
s:sum #	TOPM
s:sum £	QOPP
s:summary #	OOPR
s:summary beginn	OPPQ
s:summary of	OOPR
s:summon appear	NOPS
s:sun .	OOQP
s:sunday thursday	NOOT
s:supplemental ⏎	PXPH
s:sur compte	VMON
s:sur réseau	OOPR
s:surgery flu	OPPQ
s:svp of	OOPR
s:svwz #	OOPR
s:sweet cake	ORPO
s:swim ⏎	OOPQ
s:switch on	MYPJ
s:séjour le	NVOM
s:t hk	OPPQ
s:t therapy	ONPR
s:t ⏎	MOPT
s:take #	WOPJ
s:take full	QOPP
s:take of	QOOP
s:take on	PHOY
s:take to	SNQN
s:taken of	TOON
s:taken on	ONPS
s:taken the	QOPQ
s:taken your	VLPM
s:tan ling	OLMX
s:tariff #	QRPL
s:tariff on	ORPO
s:tax #	aJNL
s:tax %	NOPS
s:tax :	MSPP
s:tax ended	NNOT
s:tax for	NKOX
s:tax on	SSPJ
s:tax rd	UNPN
s:tax the	RQOO
s:tax to	MUPO
s:tax your	MONU
s:tax ⏎	LNOW
s:tb #	MOPT
s:te :	SOPN
s:te vóór	VNOM
s:teilbeträgen je	WPPJ
s:tel #	OOPR
s:tell about	OPQP
s:tell by	ELlC
s:tell of	NOUM
s:tell what	ONUM
s:ten days	JOPW
s:tenancy #	SWPF
s:tenancy date	NRPP
s:tenancy the	OYPI
s:tenancy ⏎	OOOS
s:terhoeven am	OMOV
s:term #	bVO:
s:term :	NOPS
s:term commence	NPPR
s:term for	RUOJ
s:term on	POPQ
s:term open	OOPQ
s:term the	OROO
s:term this	NQPQ
s:term to	PQNQ
s:term {x}	HQOX
s:term ⏎	QTPL
s:terminate #	ORPO
s:test on	ONOT
s:test {x}	OYPI
s:test ⏎	OPPR
s:text by	NOPS
s:th .	RPTK
s:th po	OVPK
s:than #	SOPN
s:than .	OMQS
s:than paid	VPOL
s:thank !	MNOV
s:thank #	NPPS
s:thank .	SOQM
s:thank for	JIO_
s:thank the	NRPP
s:thank your	LOPU
s:thank ⏎	LOPV
s:that #	XNOK
s:that .	RRSI
s:that arriv	QOQO
s:that by	OLZJ
s:that can	NRNR
s:that due	JNOY
s:that go	OOQP
s:that have	JQTQ
s:that hold	ORNQ
s:that is	PWPJ
s:that on	MNSR
s:that passport	OVPL
s:that the	MRSN
s:that third	WNPK
s:that to	PSON
s:that were	POPR
s:that you	NVOM
s:that your	NNPU
s:that {x}	VOOM
s:that £	RPPO
s:that's .	NQOR
s:the !	QOOQ
s:the #	IUIX
s:the %	PTPL
s:the .	gFJI
s:the :	PSLP
s:the ;	QQOO
s:the ?	QMOS
s:the $	bNOA
s:the about	MNTP
s:the account	ULRL
s:the after	STRG
s:the agreement	NUON
s:the amount	WONL
s:the and	KMWR
s:the are	KNM[
s:the arriv	PSON
s:the as	RQPM
s:the asking	IONY
s:the at	RMNS
s:the back	PROO
s:the balance	WOPK
s:the before	]KXA
s:the begin	RRPL
s:the being	QROO
s:the below	RNQN
s:the between	OPPQ
s:the boiler	POPQ
s:the bond	OQPQ
s:the box	RROM
s:the by	aPa4
s:the call	TORK
s:the can't	OROP
s:the car	NRRM
s:the card	K]NI
s:the centre	MJNZ
s:the certificate	OVOL
s:the charge	SOOO
s:the claim	SOQM
s:the clas	POOR
s:the clear	SOPN
s:the clos	[QSA
s:the club	RQON
s:the come	PROO
s:the company	OMOT
s:the contribution	TOMP
s:the cost	UONM
s:the council	OOPR
s:the cover	OPOS
s:the cut	OIPX
s:the date	MNPV
s:the dated	MLMY
s:the day	SXQE
s:the days	POPR
s:the debit	MNOV
s:the deposit	POOS
s:the depot	NPTN
s:the desk	SMSM
s:the driver's	QONS
s:the due	JMOY
s:the ended	NOPS
s:the ending	STOJ
s:the ends	QPPO
s:the exchange	OOOS
s:the expect	SOOP
s:the expir	SOMQ
s:the fair	OOPR
s:the family	PQPO
s:the fee	_KLJ
s:the figure	WOOK
s:the finish	NVPL
s:the fixed	OQPP
s:the for	MIO[
s:the form	LOZK
s:the from	LRQP
s:the fund	VNLP
s:the gate	MOOT
s:the gave	PNOR
s:the give	UNON
s:the go	OONU
s:the goes	NQOR
s:the group	OONU
s:the guarantee	OSPN
s:the half	TOPM
s:the hall	LRRP
s:the has	MJ>j
s:the have	NNRR
s:the health	OQQO
s:the held	OOPR
s:the holiday	QMOS
s:the home	QONR
s:the house	TOON
s:the in	LWQM
s:the information	NOPT
s:the instalment	UOOM
s:the insurance	OYPI
s:the interest	NWPK
s:the is	RFHa
s:the isn't	XOMK
s:the itself	OQOQ
s:the know	NOSP
s:the last	NNOT
s:the lease	QQOO
s:the leav	SOPO
s:the lesson	VRNJ
s:the licence	MUPO
s:the line	OOPS
s:the list	NOUN
s:the loan	RRPM
s:the man	UOOM
s:the market	OPPQ
s:the may	PROO
s:the meet	OOPS
s:the money	SOPN
s:the month	NSPP
s:the must	CMJf
s:the night	OOPQ
s:the no	LQUN
s:the not	TNMP
s:the number	OUMN
s:the of	JaHM
s:the offer	OPPR
s:the office	XJZD
s:the officer	NQWK
s:the on	JMN[
s:the one	RONQ
s:the op	ROPN
s:the open	NNOT
s:the or	RQNN
s:the orchard	LOPU
s:the order	RNOQ
s:the out	PMRQ
s:the park	OMOT
s:the part	NLMY
s:the party	NOSP
s:the pay	MPPT
s:the payment	PUOL
s:the period	RPOO
s:the person	NOOS
s:the plan	NWOL
s:the plann	MOOT
s:the pool	OQNR
s:the portal	QNTM
s:the pot	POOR
s:the price	USOI
s:the prize	SOOO
s:the r	ROOQ
s:the rate	OVPK
s:the remain	ROOO
s:the rent	ZJPL
s:the report	KSRO
s:the road	POOR
s:the roof	PNOR
s:the room	QQSL
s:the rota	NPWL
s:the run	MOTP
s:the runs	LTMR
s:the safety	NSRM
s:the said	WOOK
s:the service	QRON
s:the shall	LMPX
s:the should	LLRW
s:the show	RNOP
s:the shown	TOPM
s:the shut	NQPQ
s:the side	LMOX
s:the since	OOOS
s:the sing	ONPS
s:the sits	OOOS
s:the slip	TOSJ
s:the so	PQOP
s:the st	UOPL
s:the start	SOOO
s:the station	OOOT
s:the stop	MZPI
s:the sum	SOOP
s:the take	NROP
s:the tax	YMOK
s:the team	QOSN
s:the tenant	QOPP
s:the term	MSOQ
s:the th	TNOO
s:the that	DHSa
s:the the	[JNM
s:the three	QNOR
s:the ticket	NXPK
s:the till	WOOL
s:the time	RQOM
s:the to	YBSS
s:the trip	POPQ
s:the under	OTPM
s:the unles	ROOO
s:the until	KPaJ
s:the up	SQSJ
s:the want	QNNS
s:the was	JPRT
s:the we	WNOM
s:the week	NUPL
s:the were	OOPR
s:the which	TOOM
s:the will	<HJr
s:the with	SJVM
s:the within	NPTO
s:the year	RXMI
s:the you	NWLP
s:the your	VOOL
s:the {x}	SPON
s:the £	YMOK
s:the €	UOPL
s:the ⏎	RIRS
s:their by	POSN
s:their to	QLRR
s:them the	PPOQ
s:them you	OSPO
s:then it	OOOR
s:therapy visit	ONPR
s:there be	NNPT
s:there no	RQPM
s:there noth	LOPU
s:there'll no	OOPR
s:they be	OQPP
s:they're by	ROOO
s:third of	TNPN
s:this #	LUPO
s:this .	UCTT
s:this :	PPOP
s:this a	SOPO
s:this agreement	NMOV
s:this are	OMPT
s:this be	TTPH
s:this by	PMKX
s:this cover	OMPT
s:this dated	PPPQ
s:this expir	ORPP
s:this for	ORPO
s:this from	RPOO
s:this is	GRL[
s:this not	NNRR
s:this of	MROR
s:this on	SPOO
s:this shall	KZOK
s:this since	ONPS
s:this so	OQOQ
s:this the	LTOQ
s:this to	PNOS
s:this until	SPON
s:this was	POPQ
s:this what	ROPP
s:this will	OPPQ
s:this within	PPRO
s:this you	NORQ
s:this your	PNOS
s:three .	SQNN
s:three and	PTON
s:three are	TQPL
s:three for	LOOV
s:three ones	VPPK
s:through .	NROQ
s:through ;	QOPP
s:through {x}	XNPJ
s:ticket #	ORPO
s:ticket .	OOPR
s:ticket :	TNPN
s:ticket be	ONPS
s:ticket the	PQNR
s:tidwell weld	TQPL
s:tiene hasta	NUON
s:time sunday	OOPR
s:time the	PQPO
s:time to	TOPN
s:time ⏎	NONV
s:tina ⏎	ONPS
s:title :	OOPR
s:title date	OOPR
s:title svp	OOPR
s:title ⏎	OOYH
s:titre séjour	NWOL
s:to !	PTOM
s:to #	_LMI
s:to %	NKOX
s:to .	QITR
s:to :	WKMQ
s:to $	OQOQ
s:to a	LJ_K
s:to account	ILOa
s:to after	ORPP
s:to again	NMWO
s:to agreement	POPQ
s:to all	NOOT
s:to am	OOPS
s:to and	NTPN
s:to anyth	OMOU
s:to as	OOQP
s:to at	NSSM
s:to back	TNRK
s:to bank	LLRU
s:to before	PLRR
s:to busines	NPPS
s:to by	XERQ
s:to card	OHNZ
s:to certain	OOOR
s:to clear	YONJ
s:to close	LZOK
s:to confidentiality	PPPQ
s:to court	OOVK
s:to credit	QOPQ
s:to debit	QOSN
s:to dr	NNOT
s:to effect	NXOJ
s:to end	JaNG
s:to for	RUOK
s:to form	POOQ
s:to free	NSQN
s:to from	RLQR
s:to given	ZOOG
s:to hand	MOVO
s:to here	TPON
s:to in	XKPM
s:to includ	UTPF
s:to invoice	QOOQ
s:to it	iGGI
s:to letter	POPR
s:to lodg	UOON
s:to made	MOOU
s:to monthly	OOPS
s:to natural	OUOL
s:to no	POOR
s:to of	OUPL
s:to off	NTNQ
s:to office	NOWL
s:to on	?DIt
s:to one	OPPR
s:to or	POSN
s:to our	NTOO
s:to out	JXNO
s:to paid	rIJ:
s:to pm	MTTK
s:to public	OOPS
s:to renew	NVOL
s:to rent	UOPM
s:to road	QMOS
s:to saving	QNPQ
s:to settl	^NMG
s:to shop	SSOK
s:to should	PTTG
s:to sign	SNOP
s:to so	MQRO
s:to start	ONOT
s:to submitt	KM[M
s:to summon	NOWL
s:to that	OQNQ
s:to the	?OKg
s:to their	UOOM
s:to there	PRPN
s:to this	OPNS
s:to to	VSQG
s:to under	ORPO
s:to until	IUXJ
s:to up	LVSK
s:to us	YNLL
s:to valid	ORPO
s:to visa	ROOP
s:to who	OORP
s:to with	UPNM
s:to within	ROOP
s:to without	TNON
s:to you	2IMy
s:to your	^LHO
s:to {x}	KOOW
s:to £	ONMV
s:to ⏎	SGQU
s:together your	SNPN
s:told pay	OPOS
s:toll :	SNTK
s:toll ⏎	QOPP
s:too between	POPQ
s:too ⏎	OOPR
s:top of	ROPO
s:top up	VNNN
s:topical contr	ONPS
s:tot met	L[RG
s:total #	TLMS
s:total .	VOOL
s:total :	LOPU
s:total $	OOTN
s:total credit	SPPM
s:total due	aMMF
s:total kg	MNPU
s:total limit	SPPM
s:total next	NNPU
s:total £	MPPS
s:total €	ROPP
s:total ⏎	VOOL
s:town by	QOOQ
s:town pinckney	ONOT
s:tran #	OOPR
s:transaction of	OPPR
s:transaction {x}	NPPR
s:transfer #	QOOQ
s:transfer by	OOOS
s:transfer small	KOPV
s:travaux le	OOPR
s:travel ⏎	OTOM
s:trimestre à	VNOL
s:trip #	QOPP
s:trip :	NOPS
s:trip ⏎	OUPL
s:try card	[MOH
s:try on	ROPO
s:ttc #	POPQ
s:tui management	OOOS
s:turn a	TPPM
s:turn by	NOMV
s:turn on	PPPQ
s:turn so	QUPJ
s:twelve month	NUPM
s:two #	QMPR
s:two .	M^NH
s:two and	MOSQ
s:two be	UMPO
s:two by	QPQN
s:two for	MNQS
s:two of	POPR
s:two on	PQPO
s:two the	ROPP
s:two to	OQQO
s:tx due	QOPP
s:tyler dated	ONPS
s:type .	NOPS
s:type ⏎	ORPO
s:u .	NOPS
s:u :	QOPP
s:u bedrag	VONM
s:u de	TPON
s:u op	UMNP
s:uhr .	MNNV
s:uhr beitragsrechnung	OOPR
s:uhr ⏎	ONVM
s:uiterste :	UMUI
s:um bis	UOOM
s:um uhr	KNNY
s:und :	MNPU
s:und personen	NOOT
s:und ⏎	OMPU
s:under #	NRPP
s:under plan	SOPN
s:under s	QNPQ
s:unfit work	OQPP
s:unihakka sdn	OOPS
s:unit #	SPOO
s:unit ⏎	QNOQ
s:unles #	SPPM
s:unles in	ROOO
s:unles is	VOPK
s:until .	MOJZ
s:until :	OYPI
s:until on	ONPS
s:until pm	ONPT
s:until ⏎	OQPP
s:up #	NPOS
s:up and	USPG
s:up book	OOPR
s:up date	SSOK
s:up midnight	SRPL
s:up on	OOPR
s:up the	PSMQ
s:up your	QSOM
s:up {x}	FKMb
s:up £	NOPS
s:up ⏎	PRPN
s:updat deposit	OOOT
s:upi #	OOPR
s:us #	WNWD
s:us any	NOVM
s:us by	POSM
s:us fund	QPNQ
s:us later	RNQO
s:us look	MNXL
s:us on	LOOV
s:us or	QSOL
s:us the	PRNP
s:us you	OLWO
s:us your	QMPR
s:us {x}	OPOQ
s:us ⏎	OMOU
s:usage #	PPPQ
s:usage ⏎	PSPN
s:usd #	JMOY
s:use #	OOUM
s:use the	OTPM
s:used #	NNOU
s:used schedul	NNPU
s:used the	NPPQ
s:used to	MPOT
s:usual new	NNOU
s:uw is	MXNL
s:uw op	LKNZ
s:uw van	LMOX
s:uw verloopt	NaNC
s:v #	NNPT
s:vaccine year	OOPS
s:val ⏎	OOPS
s:valid #	MUPN
s:valid :	N]OF
s:valid midnight	OPPQ
s:valid to	NTOO
s:valid {x}	O[NG
s:validity :	OVPK
s:valuta iban	OOPR
s:van #	BKMf
s:van the	PPPQ
s:vat #	SOOP
s:vecino ⏎	NOOS
s:vehicle #	KTPQ
s:vehicle for	NUPM
s:veos ridzuan	OOPR
s:verwarnung verwarnungsgeld	POPQ
s:verwarnungsgeld #	QNPQ
s:verwarnungsgeld ihnen	POPQ
s:vic issue	OOPR
s:vier buchbar	NOOT
s:vier zu	WPPJ
s:view #	NTPN
s:visa #	MOOT
s:visa a	OOPS
s:visa been	OOOR
s:visa from	QROM
s:visa you	PTPM
s:visa ⏎	POOR
s:visit #	KTOQ
s:visit ⏎	ORPO
s:vom bis	KRMV
s:vom ⏎	TNMP
s:von bis	QTPK
s:von eur	VMON
s:von euro	XNOK
s:von €	MGJb
s:vote the	NOSP
s:vote your	OMPT
s:votre de	OYML
s:votre du	MLOX
s:votre le	TKNS
s:votre sera	QMOS
s:voucher #	KLOY
s:vous #	LOPU
s:vous de	XNOK
s:vous jusqu'au	WLYE
s:w f	RQOM
s:wage #	MQPR
s:wage the	ROPP
s:want #	VPOL
s:want by	QPQN
s:want money	QNOQ
s:was #	KQPU
s:was .	RPRM
s:was and	OSPN
s:was at	POPQ
s:was before	OLPV
s:was by	JNMa
s:was down	QPPP
s:was for	NWOK
s:was from	OPPQ
s:was high	PPPQ
s:was in	MNPU
s:was off	OOPQ
s:was on	KCMe
s:was out	OMPT
s:was to	MJOY
s:was until	PQPP
s:was with	OOPS
s:was {x}	QONR
s:water #	PPOQ
s:water be	OMPT
s:water of	QPPO
s:water ⏎	QNPQ
s:way should	NOOS
s:wdl #	OPPQ
s:we #	VNPM
s:we .	RTNL
s:we $	NOPS
s:we after	PQOP
s:we ask	TSNL
s:we at	QOPP
s:we book	NOOT
s:we by	SOON
s:we collect	YNPI
s:we debit	YOPH
s:we for	aPOF
s:we from	QOPP
s:we have	OSOO
s:we hold	WMNM
s:we in	LLTT
s:we it	WMNO
s:we need	OTRK
s:we not	NQOR
s:we off	QNOQ
s:we on	QLNU
s:we only	NUSJ
s:we pay	JOPW
s:we send	MPPT
s:we take	WNPK
s:we that	OROP
s:we the	SNOP
s:we them	ORPO
s:we this	RSOM
s:we to	MHOa
s:we you	ERN[
s:we your	KGP^
s:we £	MOPT
s:we'd grateful	SPON
s:we'd to	OROP
s:we'll again	TOOO
s:we'll it	KMUT
s:we'll on	RNSM
s:we'll the	ZMML
s:we'll them	ONPS
s:we'll this	ROOP
s:we'll to	RMKU
s:we'll you	NLPW
s:we'll your	aGMO
s:we'll £	NPPR
s:we'll €	ROPO
s:we're for	POPQ
s:we're on	QOOQ
s:we're the	QOQO
s:we're to	UNPM
s:we've on	OOPR
s:we've the	LNSS
s:we've you	OQPP
s:we've your	JFNb
s:wednesday ⏎	ONPS
s:wee £	NOPR
s:week .	ROTK
s:week from	OOQP
s:week hour	NPPR
s:week is	POOS
s:week of	ROOP
s:week on	VRTD
s:week the	QUPJ
s:week to	RNOQ
s:week you	RNPP
s:week {x}	JOOX
s:week ⏎	MOPT
s:weekend {x}	OONT
s:weight #	MNPU
s:weld ⏎	TQPL
s:went on	LLPW
s:were after	OOPR
s:were before	OOOS
s:were for	QOPQ
s:were in	OQPP
s:were on	LLOX
s:were to	MOPT
s:were with	OOPR
s:what do	RPPO
s:what owe	WOOK
s:when fetch	VOPL
s:when file	RPOO
s:when spend	OLPT
s:whereof parti	OOPR
s:which be	VNNN
s:which due	MOPT
s:which on	QJUP
s:which to	SNPO
s:who before	NORQ
s:who by	KOOW
s:who on	OOPR
s:who up	NOMV
s:whole #	PPPQ
s:whole paid	RLPR
s:wij u	WOOL
s:will #	NOPS
s:will added	OMOU
s:will announc	OOOR
s:will asked	SOSK
s:will at	KXOO
s:will automatically	VOPJ
s:will back	MONU
s:will be	JNNZ
s:will between	ONPS
s:will bill	XOPI
s:will by	LNNX
s:will cancell	OTPN
s:will charg	dIOD
s:will clos	NRPP
s:will collect	SPPM
s:will credit	MNPT
s:will debit	^MPE
s:will finish	OSPN
s:will for	TTOI
s:will from	ROPN
s:will hand	NNPT
s:will heard	ONPS
s:will held	OOPR
s:will home	POSN
s:will in	ENMa
s:will includ	LOPU
s:will into	OOPR
s:will issu	OOPS
s:will it	OKNX
s:will longer	M]OH
s:will made	IOPY
s:will mail	LOOV
s:will no	OOPQ
s:will off	PNOS
s:will on	Z[K@
s:will open	OTOM
s:will out	QQNO
s:will paid	GJOa
s:will post	NMOV
s:will produc	ONPS
s:will publish	ONPS
s:will put	SOPO
s:will ready	NMOU
s:will releas	NOPS
s:will renew	OPPR
s:will replac	OQPO
s:will sent	JMOZ
s:will shut	NLPV
s:will switch	NUPM
s:will taken	ZMOJ
s:will the	QQLR
s:will them	POPQ
s:will this	QONQ
s:will to	QYOG
s:will with	LROS
s:will without	ORPO
s:will work	OQPP
s:will you	KTNS
s:will your	[JNM
s:will £	VNPL
s:wind on	NWPL
s:winifr ⏎	PPPQ
s:winter #	TOPN
s:winter at	ONOS
s:winter is	SQPL
s:winter payment	JOOX
s:winter runs	POPR
s:winter {x}	ONPS
s:wir #	ROOP
s:wir beitrag	SOOO
s:wir dann	OOOS
s:wir den	TUNI
s:wir ihnen	LOPU
s:wir sie	TNOO
s:wir um	TMTK
s:wird am	LMRV
s:wird bis	KOOW
s:with #	PROO
s:with .	KPUP
s:with :	WOOK
s:with by	aHEW
s:with card	PQOQ
s:with child	PORN
s:with employer	OOPR
s:with for	QNNS
s:with from	JSOT
s:with hand	PPPQ
s:with january	NOPT
s:with on	QWOI
s:with one	PSPM
s:with salary	MOPT
s:with securiti	OOPS
s:with this	RNPP
s:with until	OLNW
s:with wage	MOPU
s:with will	OVOK
s:with ⏎	OLUP
s:withdrawal #	OPPR
s:withdrawal {x}	VOOL
s:within days	aHVF
s:within hour	LOSR
s:within week	OONS
s:within work	HOOZ
s:without .	QOPP
s:without until	SITP
s:witnes the	OOPR
s:won't on	OOPQ
s:won't you	OQOQ
s:work .	TNRL
s:work :	NUOM
s:work children	OUPL
s:work of	OTPN
s:work on	POPR
s:work the	MOPT
s:work to	QOOQ
s:work your	NKOX
s:work {x}	OOPR
s:work ⏎	UKMR
s:world day	OJOY
s:worth #	NUPN
s:would been	FOPZ
s:would to	SPON
s:writ {x}	ONOT
s:write the	NOXK
s:wrote {x}	OPPQ
s:www com	POPQ
s:würden zu	OOOS
s:x #	_MPD
s:x canterbury	LPPU
s:x of	OOPR
s:x ⏎	QTPL
s:xxxxxx open	OPPQ
s:xxxxxx ⏎	QPPO
s:y done	MNPU
s:year .	MaLK
s:year clos	NRPP
s:year date	NPPR
s:year for	QQTJ
s:year it	NVOL
s:year on	M]OG
s:year the	QSOM
s:year to	OUOM
s:year we	NUPM
s:year you	NVOL
s:year your	OWOK
s:year {x}	[KNL
s:year ⏎	LTOQ
s:yearly of	POPQ
s:yearly statement	OOPR
s:york #	VPPK
s:you #	(OJ~
s:you .	T^KD
s:you :	SOTJ
s:you ;	MPPT
s:you $	IONZ
s:you a	CRUV
s:you after	PPPQ
s:you and	OLPT
s:you another	NOPT
s:you as	OTPM
s:you ask	MK[M
s:you at	LQOS
s:you be	JaMI
s:you been	OPOR
s:you before	KGQa
s:you book	OROP
s:you born	OOPS
s:you by	FLQ]
s:you canada	QSPL
s:you come	MQPS
s:you cover	PSOM
s:you do	OKUQ
s:you drive	OQOQ
s:you for	RVMK
s:you from	RSPL
s:you full	OROO
s:you gave	POPQ
s:you get	OKNX
s:you give	PLQS
s:you have	MWIT
s:you her	QPRN
s:you hereby	NSOO
s:you him	SPPN
s:you home	ONPT
s:you in	TZME
s:you is	NZOI
s:you it	bQID
s:you it's	ORRM
s:you later	JQOV
s:you look	LOPT
s:you make	RNRM
s:you me	[MNK
s:you no	NROP
s:you not	DOQ[
s:you noth	LPOU
s:you now	RPPO
s:you on	YHQO
s:you one	VNOM
s:you or	MOPT
s:you our	TOPM
s:you out	MXNM
s:you owe	TOPN
s:you paid	QNOR
s:you pay	]KMK
s:you paying	ROPO
s:you requir	NUOO
s:you see	JOOY
s:you send	ORNQ
s:you settl	LOOV
s:you so	ROOP
s:you stay	NWNL
s:you still	ONOT
s:you tell	NNWM
s:you the	sQI3
s:you this	OPQP
s:you through	UOOM
s:you till	NSOO
s:you to	TcQ9
s:you two	MSOQ
s:you under	ONPT
s:you until	eON>
s:you up	OKQV
s:you us	SNNR
s:you use	NROP
s:you we	MRRN
s:you were	POPQ
s:you will	QUOK
s:you with	KXON
s:you you	OMTO
s:you you'd	XOPJ
s:you your	[DKV
s:you {x}	MRJW
s:you £	SOOO
s:you €	OOPR
s:you ⏎	MMQU
s:you'd to	VOPL
s:you'll #	JOPW
s:you'll it	JROU
s:you'll the	JQOU
s:you're .	MNOV
s:you're for	RPOO
s:you're on	ONOT
s:you're the	QOOQ
s:you're to	MQQQ
s:you've #	MOOU
s:your !	NOTN
s:your #	ORMR
s:your %	OUPL
s:your .	O^PC
s:your :	^GWD
s:your ?	NNWM
s:your $	QNNS
s:your account	YIOP
s:your again	XKOM
s:your aid	OPPR
s:your amount	PNPR
s:your and	RIVN
s:your are	NVOM
s:your as	NWOL
s:your at	NNRR
s:your back	SMOQ
s:your badge	PSPN
s:your balance	OSPN
s:your be	OQRN
s:your begin	PNPS
s:your benefit	OQPP
s:your bill	TCLa
s:your by	"8V~
s:your came	ONPS
s:your car	LOOV
s:your card	UIJY
s:your certificate	NPRO
s:your check	OSPO
s:your claim	NPPS
s:your come	NSPO
s:your contract	OTPN
s:your count	OOPR
s:your cover	OOOR
s:your credit	OSPO
s:your dated	NNPT
s:your day	OMOU
s:your deal	PUPL
s:your debit	ROPO
s:your deposit	NOPS
s:your detail	JM[O
s:your direct	UNPL
s:your does	OOPR
s:your ending	TOPL
s:your ends	QfN;
s:your expir	NUON
s:your fine	VLPN
s:your finish	NaPF
s:your for	LKUS
s:your free	OUPL
s:your from	QAVX
s:your get	SQPL
s:your has	JKL_
s:your if	QOOP
s:your in	OOWK
s:your indemnity	OTPM
s:your instalment	SMPP
s:your insurance	NROP
s:your is	BWJ]
s:your laps	RVNJ
s:your lease	ORPP
s:your lens	OROP
s:your licence	MaOH
s:your loan	ONOS
s:your medical	OSSK
s:your membership	N[OG
s:your meter	MLST
s:your month	P[OF
s:your mortgage	RNPQ
s:your must	UHVM
s:your next	OOPR
s:your no	LSRO
s:your note	OPOQ
s:your number	OPRO
s:your of	9RMh
s:your on	~*O=
s:your or	NONU
s:your order	RKOT
s:your package	OQPP
s:your paper	NPNT
s:your park	OVPK
s:your pass	JTRP
s:your passport	NMOV
s:your pay	LNPV
s:your payment	QHMZ
s:your pension	MKPY
s:your permit	NUOM
s:your phone	LPPT
s:your plan	XLRJ
s:your policy	NMRS
s:your premium	SQPM
s:your protection	NWOL
s:your rate	NRPQ
s:your reach	OOPS
s:your read	NOUN
s:your registration	PTPL
s:your rent	QNOR
s:your return	JKXS
s:your runs	OTON
s:your says	OVPK
s:your seat	POPR
s:your service	MJPY
s:your should	SOPN
s:your signature	MOQR
s:your since	ORPO
s:your so	RNOQ
s:your start	OMPT
s:your statement	QKOU
s:your stop	OVPK
s:your storage	OSPN
s:your subscription	RQNO
s:your summary	POPR
s:your switch	OPSO
s:your tax	OTPN
s:your term	OWPJ
s:your test	ONPS
s:your that's	RQON
s:your the	SQOM
s:your ticket	RPNO
s:your to	LbMD
s:your together	OTPM
s:your train	PQOP
s:your trial	OTPM
s:your until	RUNK
s:your up	QLOT
s:your visa	RXOG
s:your visit	OOOS
s:your wage	QNPR
s:your was	MFN^
s:your will	VVKI
s:your with	NURK
s:your within	HNOZ
s:your work	OSPN
s:your year	SSPJ
s:your yearly	OOPS
s:your you	RMOR
s:your {x}	NNPT
s:your £	ROOP
s:your ⏎	LISX
s:zahlbar abzug	WNOM
s:zahlen spätesten	UMTJ
s:zazzl :	NNPT
s:zeit {x}	OTPM
s:zero till	NOPS
s:zero zero	NOPS
s:zingtel ending	NOPT
s:zone for	RSOL
s:zone runs	OTPM
s:zone www	POPQ
s:zu #	YOOI
s:zu .	QONR
s:zu entrichtet	QOOQ
s:zu fälligkeiten	OOOS
s:zur nr	OOPR
s:zusätzliche #	JNPX
s:{x} #	oDR;
s:{x} .	FKQ_
s:{x} :	ASJb
s:{x} $	UNNO
s:{x} a	OQVI
s:{x} account	NOPS
s:{x} actual	OOPR
s:{x} after	KRPS
s:{x} again	OPPQ
s:{x} am	LNUQ
s:{x} amount	UPOL
s:{x} and	SNPO
s:{x} annual	ONOT
s:{x} as	SOPN
s:{x} b	NXPJ
s:{x} balance	VOLN
s:{x} be	VNPL
s:{x} bill	OMPU
s:{x} bis	NNSQ
s:{x} blind	PPPQ
s:{x} book	OOOS
s:{x} c	OYPH
s:{x} can	UNON
s:{x} charge	POPQ
s:{x} class	ONOT
s:{x} clos	ONOT
s:{x} collect	PMQQ
s:{x} completion	ONPS
s:{x} concert	OOPR
s:{x} das	RVNI
s:{x} date	WaN:
s:{x} day	NMNW
s:{x} delivery	SOPN
s:{x} deposit	QOPP
s:{x} discharge	NLPU
s:{x} due	]JOJ
s:{x} easter	POPR
s:{x} effective	NNOU
s:{x} el	ONPT
s:{x} end	TZOC
s:{x} ends	OWPI
s:{x} expir	OZOG
s:{x} expiration	OWPK
s:{x} expiry	OWOJ
s:{x} final	VOPK
s:{x} first	WMMO
s:{x} for	LNPV
s:{x} free	OOPR
s:{x} friday	ONNU
s:{x} from	RMPQ
s:{x} half	SOPN
s:{x} have	XNOK
s:{x} he	TPON
s:{x} he's	QPOP
s:{x} home	OPOS
s:{x} i	KOOW
s:{x} i'll	NOOS
s:{x} if	PKaH
s:{x} in	PROP
s:{x} instalment	UPPL
s:{x} is	QOPP
s:{x} it	LMMY
s:{x} july	OPPR
s:{x} la	NMNW
s:{x} labwork	OOPS
s:{x} last	TQNM
s:{x} le	OMRR
s:{x} m	QNPR
s:{x} mar	UOPL
s:{x} max	OPPR
s:{x} meet	POPQ
s:{x} member	SNNQ
s:{x} must	OROQ
s:{x} new	RPOO
s:{x} next	QWLK
s:{x} no	MNMX
s:{x} of	NZPI
s:{x} off	ONPT
s:{x} on	QOOQ
s:{x} open	OOOS
s:{x} our	OOPR
s:{x} out	MOPT
s:{x} paid	QNOS
s:{x} party	OOOS
s:{x} pay	aNJG
s:{x} payment	[LML
s:{x} please	RPSL
s:{x} pm	LNOW
s:{x} rabi	OQPQ
s:{x} reopen	OOPR
s:{x} rs	SOOO
s:{x} s	NNPS
s:{x} second	^MOF
s:{x} service	NOPS
s:{x} sgd	NPPR
s:{x} should	OOPR
s:{x} statement	PNPS
s:{x} sunday	OOOR
s:{x} tax	OROP
s:{x} that	NSOP
s:{x} the	aJHM
s:{x} there	NSPO
s:{x} three	YPPH
s:{x} through	NNPT
s:{x} ticket	OOPR
s:{x} to	MjM;
s:{x} topical	OOPR
s:{x} transfer	KOPV
s:{x} travel	POPR
s:{x} u	OOPR
s:{x} und	QOPP
s:{x} unpaid	OOPR
s:{x} until	O_OB
s:{x} upi	OPPQ
s:{x} valid	MgN=
s:{x} we	SPKR
s:{x} we'll	TIRQ
s:{x} we're	QNNR
s:{x} withdrawal	OPPR
s:{x} you	]PIJ
s:{x} your	NISV
s:{x} {x}	U>Al
s:{x} £	SNOP
s:{x} €	XOPI
s:{x} ⏎	0,pt
s:£ .	fCFQ
s:£ :	SPPM
s:£ a	OONT
s:£ and	RNOQ
s:£ are	SOOO
s:£ back	JOOX
s:£ by	MNRS
s:£ clear	RPPO
s:£ come	OOPR
s:£ due	HOPZ
s:£ each	SPON
s:£ for	VJMR
s:£ from	TNOO
s:£ goes	WNPK
s:£ has	UOOM
s:£ if	MNNW
s:£ in	QOPQ
s:£ is	[MNJ
s:£ must	SOON
s:£ now	UOPL
s:£ of	MRPQ
s:£ off	MOPT
s:£ on	WJRM
s:£ or	POOQ
s:£ paid	IOOY
s:£ payable	PPPQ
s:£ per	NPPR
s:£ please	SPON
s:£ reach	OPPR
s:£ receiv	NPPS
s:£ settl	LPPU
s:£ should	OOOR
s:£ the	OPPR
s:£ through	TOPM
s:£ to	VNMP
s:£ was	LOPU
s:£ which	POPQ
s:£ will	YLOL
s:£ with	RPPN
s:£ within	QNPQ
s:£ {x}	VNSH
s:£ £	UNON
s:£ ⏎	^DBa
s:à au	UOPL
s:à avant	[QMG
s:à de	MMTS
s:à du	NMOU
s:à en	PNSN
s:à h	ROTL
s:à le	LWMQ
s:à pour	VMOM
s:à €	UOPL
s:été le	KKO[
s:über #	ONPS
s:über €	LNOW
s:überweisen den	VNMN
s:überweisen ihnen	KOOV
s:überweisung freitag	QOOP
s:έκδοσης date	OPPP
s:जन त	OOPS
s:त dob	OOPS
s:थ :	OOPS
s:म थ	OOPS
s:€ #	TOON
s:€ .	YGLT
s:€ a	QOPP
s:€ abbuchung	YOSE
s:€ am	EMO^
s:€ bis	MOOU
s:€ bitte	ZNNJ
s:€ by	^OOD
s:€ clear	MPPS
s:€ das	MNOV
s:€ date	TOPM
s:€ de	HOPX
s:€ del	MOPT
s:€ die	PNOS
s:€ el	QNPQ
s:€ for	TNOP
s:€ from	TNPO
s:€ fällig	VOPK
s:€ ihnen	KOOW
s:€ in	KOOW
s:€ is	MOOT
s:€ la	KOPV
s:€ le	OOPS
s:€ on	QQPN
s:€ per	LWON
s:€ plus	SOOO
s:€ receiv	NTPN
s:€ spätesten	POOQ
s:€ until	ROPP
s:€ votre	QNPR
s:€ vous	XOPI
s:€ will	IOPX
s:€ wir	QMOS
s:€ wordt	ZOPG
s:€ zahlbar	UOOM
s:€ {x}	]NPE
s:€ à	_LOF
s:€ €	KMOZ
s:€ ⏎	gAHQ
s:₹ ⏎	NOPS
s:⏎ #	giA/
s:⏎ %	RJOT
s:⏎ .	M[OJ
s:⏎ :	1[Ji
s:⏎ ;	OPPQ
s:⏎ $	[MOI
s:⏎ a	NZPH
s:⏎ ab	OLPV
s:⏎ abende	ONPS
s:⏎ about	POPR
s:⏎ above	TPNN
s:⏎ accept	NSOP
s:⏎ account	ROPO
s:⏎ addres	OOPR
s:⏎ after	gJNA
s:⏎ agreement	OPPQ
s:⏎ alarm	OOPR
s:⏎ am	SIOU
s:⏎ amount	TOOM
s:⏎ and	VOPJ
s:⏎ annual	LOPU
s:⏎ any	PPRO
s:⏎ application	OOOS
s:⏎ are	ROTK
s:⏎ as	OPPR
s:⏎ at	NPNS
s:⏎ attend	OOPQ
s:⏎ b	NhO:
s:⏎ back	OOQQ
s:⏎ badge	OVOL
s:⏎ balance	MMOW
s:⏎ be	UKQO
s:⏎ before	PeP;
s:⏎ begin	NNOV
s:⏎ bestätigen	OROP
s:⏎ betaaldatum	YOPI
s:⏎ betrag	WNOL
s:⏎ between	POPQ
s:⏎ bill	MNOV
s:⏎ bird	NPPR
s:⏎ bis	Y_FA
s:⏎ bitten	TOPM
s:⏎ blood	OPPQ
s:⏎ book	OMOU
s:⏎ break	ONPS
s:⏎ by	Id>T
s:⏎ c	ONRQ
s:⏎ came	ONPS
s:⏎ camp	ONOU
s:⏎ can	QI[L
s:⏎ card	WNOM
s:⏎ carte	N]OF
s:⏎ certificate	OTPM
s:⏎ change	NOXK
s:⏎ charg	SNOP
s:⏎ charge	VNPL
s:⏎ check	MSPO
s:⏎ clear	MNNW
s:⏎ clos	MKUR
s:⏎ code	LNOW
s:⏎ collect	UOPM
s:⏎ collection	YOPH
s:⏎ com	OTPN
s:⏎ come	NONT
s:⏎ committee	POPQ
s:⏎ confirm	LNOV
s:⏎ contract	POPR
s:⏎ contrat	QXOH
s:⏎ court	OOPS
s:⏎ coverage	POPQ
s:⏎ cs	OOPR
s:⏎ current	OUPL
s:⏎ d	PUPL
s:⏎ date	tjC"
s:⏎ datum	OOPS
s:⏎ day	QVMK
s:⏎ days	WOOJ
s:⏎ dc	UPPL
s:⏎ de	VLVH
s:⏎ deadline	XMOK
s:⏎ debit	_NMG
s:⏎ dem	OMOU
s:⏎ deposit	MPPT
s:⏎ der	QOPP
s:⏎ des	OOPR
s:⏎ die	OTPM
s:⏎ disregard	OPOR
s:⏎ dob	NOPS
s:⏎ draw	OOOS
s:⏎ drop	LOPU
s:⏎ du	SLRO
s:⏎ due	YWR?
s:⏎ e	OOPR
s:⏎ effective	MIP[
s:⏎ end	LZOK
s:⏎ ending	NNPU
s:⏎ ends	N^OE
s:⏎ even	NNTQ
s:⏎ expect	TOOO
s:⏎ expir	McOA
s:⏎ facture	ONPS
s:⏎ fee	OOPR
s:⏎ first	ONPS
s:⏎ fixed	OVPK
s:⏎ food	MQOR
s:⏎ for	AJX]
s:⏎ force	O[OG
s:⏎ form	POXJ
s:⏎ free	SMQO
s:⏎ from	TONO
s:⏎ für	MOSQ
s:⏎ girl	QOPP
s:⏎ go	ONPS
s:⏎ guthaben	MOOU
s:⏎ half	WNOL
s:⏎ hall	OOPR
s:⏎ hauptversammlung	OOOR
s:⏎ have	ZHNO
s:⏎ hear	POOR
s:⏎ held	NNPT
s:⏎ holiday	NOPT
s:⏎ id	OOPR
s:⏎ if	YPOH
s:⏎ in	QIVP
s:⏎ installment	POPQ
s:⏎ instalment	_MOE
s:⏎ internet	NPPR
s:⏎ invoice	FNPa
s:⏎ is	PQOQ
s:⏎ issu	LPOT
s:⏎ issue	NSPO
s:⏎ ist	RLTN
s:⏎ it	UXKH
s:⏎ its	OOPR
s:⏎ km	OOPR
s:⏎ ksh	^OPD
s:⏎ kwh	NNPU
s:⏎ ladwp	POPQ
s:⏎ lane	POPQ
s:⏎ last	XNOJ
s:⏎ late	SOPO
s:⏎ later	WNOK
s:⏎ le	RMOR
s:⏎ lease	L[OJ
s:⏎ leav	OPNT
s:⏎ leave	RYJK
s:⏎ left	POPR
s:⏎ lesson	NOPS
s:⏎ let	SORL
s:⏎ licence	NaOF
s:⏎ lift	OMOU
s:⏎ limite	WOPJ
s:⏎ m	NPOS
s:⏎ made	ONPR
s:⏎ mail	KMNY
s:⏎ mar	LNOV
s:⏎ may	OOZH
s:⏎ meet	MMNX
s:⏎ meter	NOPS
s:⏎ money	QOOQ
s:⏎ month	OQPP
s:⏎ monthly	SPPM
s:⏎ move	ONTO
s:⏎ moved	ONPS
s:⏎ must	QQYE
s:⏎ mutual	OOPR
s:⏎ n	ONPS
s:⏎ name	OOPR
s:⏎ nd	UNOM
s:⏎ need	RUKN
s:⏎ new	PPOQ
s:⏎ next	SOPO
s:⏎ night	NTPO
s:⏎ no	IROV
s:⏎ nondisclosure	PPPQ
s:⏎ not	PJUR
s:⏎ note	MOPT
s:⏎ notice	ONPS
s:⏎ now	RROM
s:⏎ nr	MNPT
s:⏎ number	KMPY
s:⏎ nummer	OOPR
s:⏎ o	OJPW
s:⏎ of	P[HM
s:⏎ off	MHPa
s:⏎ ohne	UNOM
s:⏎ on	XBLZ
s:⏎ online	KOTR
s:⏎ open	ONOT
s:⏎ or	POSN
s:⏎ order	ROSL
s:⏎ our	OOPR
s:⏎ out	KQOU
s:⏎ paid	KNPX
s:⏎ pass	SNOP
s:⏎ pay	XMNN
s:⏎ payable	OMOT
s:⏎ payment	IMOa
s:⏎ paynow	VPOK
s:⏎ period	FZMS
s:⏎ plan	OWPK
s:⏎ policy	LcPB
s:⏎ prepar	OMPT
s:⏎ present	OTPM
s:⏎ price	RLOS
s:⏎ pris	OPPQ
s:⏎ process	ONPS
s:⏎ rate	ORPO
s:⏎ reach	XTJJ
s:⏎ read	OMOU
s:⏎ receiv	FMO_
s:⏎ rechnung	NOPS
s:⏎ record	OQPO
s:⏎ registration	RPPN
s:⏎ reminder	NOOT
s:⏎ remit	ZNNJ
s:⏎ renew	NVPL
s:⏎ repayment	[OPF
s:⏎ report	SMOP
s:⏎ request	NNRQ
s:⏎ review	OLOV
s:⏎ rt	OPPQ
s:⏎ runs	OVOK
s:⏎ régler	[MOJ
s:⏎ safety	NUOO
s:⏎ saldo	NOPT
s:⏎ schedul	ROPP
s:⏎ school	POPR
s:⏎ second	WMPM
s:⏎ seit	OOPR
s:⏎ send	KOSS
s:⏎ sera	ROPO
s:⏎ service	NSOP
s:⏎ set	PPPQ
s:⏎ shar	OPPQ
s:⏎ should	NONU
s:⏎ shut	POPQ
s:⏎ sie	MMQU
s:⏎ signature	OOPR
s:⏎ st	aNOG
s:⏎ start	LJNa
s:⏎ statement	MLOX
s:⏎ still	NNPT
s:⏎ sunday	OMOU
s:⏎ surveyor	POPQ
s:⏎ take	QONQ
s:⏎ taken	QOPP
s:⏎ tarjeta	OXOJ
s:⏎ tax	MNNW
s:⏎ term	NRNR
s:⏎ test	MWMP
s:⏎ the	JOQU
s:⏎ this	aNLJ
s:⏎ three	LPOU
s:⏎ through	MaOC
s:⏎ thru	NZOI
s:⏎ till	NYOJ
s:⏎ time	TMOP
s:⏎ tine	OOPQ
s:⏎ title	OOPQ
s:⏎ titre	OUPL
s:⏎ to	YEQQ
s:⏎ total	OOPS
s:⏎ transfer	OOPR
s:⏎ tree	NOTN
s:⏎ tuesday	POPQ
s:⏎ typed	ONOS
s:⏎ und	ONPT
s:⏎ until	PnM5
s:⏎ up	URQG
s:⏎ used	POPQ
s:⏎ v	PNPR
s:⏎ valid	NXOL
s:⏎ value	OOOR
s:⏎ vic	POPP
s:⏎ visit	NOOS
s:⏎ vom	OROO
s:⏎ war	TNPM
s:⏎ was	NMOU
s:⏎ we	OOOR
s:⏎ week	NNOU
s:⏎ were	SMPQ
s:⏎ will	YHMR
s:⏎ window	VNOL
s:⏎ wird	NNOU
s:⏎ with	TKYH
s:⏎ within	SPPN
s:⏎ witnes	OOPS
s:⏎ wohnung	OMOT
s:⏎ work	QSPL
s:⏎ wrote	OPPR
s:⏎ x	MOPT
s:⏎ year	TFOW
s:⏎ yes	NONU
s:⏎ york	SPPM
s:⏎ you	JDaR
s:⏎ your	JHfG
s:⏎ zahlen	VNOM
s:⏎ zahlung	ROPP
s:⏎ zur	NNVN
s:⏎ zusätzliche	NPPS
s:⏎ {x}	IjHE
s:⏎ £	aMOD
s:⏎ à	QKNV
s:⏎ म	ONPS
s:⏎ €	UOPL
s:⏎ ⏎	ZPPF
s:第 期	MOPU
t:! ! ⏎	OOPR
t:! $ #	TPPM
t:! you can	OPOR
t:! £ #	VOOL
t:! ⏎ #	ONPS
t:! ⏎ you	ORPO
t:! ⏎ your	PSPN
t:# # #	,MH~
t:# # %	NUPN
t:# # .	MNOV
t:# # :	POPR
t:# # $	LOPU
t:# # actual	NOPS
t:# # b	PQPP
t:# # before	SOUI
t:# # bill	ONPS
t:# # date	NMPU
t:# # from	PSPN
t:# # john	OOPR
t:# # m	NQPQ
t:# # nd	OOPR
t:# # new	OOPR
t:# # on	POPQ
t:# # patient	QOPQ
t:# # pax	OPPQ
t:# # policy	PQPO
t:# # r	NUPM
t:# # receipt	PPPQ
t:# # svc	OOPQ
t:# # tb	KOPV
t:# # utbetalingsdato	OOPR
t:# # vom	MNPV
t:# # {x}	KROT
t:# # £	ROPO
t:# # €	DLOa
t:# # ⏎	ObDK
t:# % #	YUPC
t:# % .	MTOO
t:# % $	STPJ
t:# % come	ORPN
t:# % of	POPQ
t:# % off	F?Mn
t:# % on	NPNT
t:# % p	PWOI
t:# % penalty	PNOS
t:# % rate	NVPL
t:# % skonto	UOPL
t:# % ⏎	SVOH
t:# . #	PWPJ
t:# . could	MOOU
t:# . date	HPOY
t:# . due	ROPP
t:# . if	QPSM
t:# . it	RQPM
t:# . kindly	VONM
t:# . last	POPR
t:# . no	MOMW
t:# . pay	WNOL
t:# . please	TOQL
t:# . quartal	OOPR
t:# . rate	YOPH
t:# . term	NQPQ
t:# . that	PNPS
t:# . the	NNNV
t:# . we	ZNMK
t:# . we'd	SPON
t:# . when	XOPJ
t:# . you	KNNY
t:# . your	KNOX
t:# . ⏎	>A^c
t:# : #	=uT9
t:# : {x}	RUPJ
t:# : £	OPPQ
t:# $ #	=INl
t:# $ ⏎	PNPR
t:# a .	O[PF
t:# a head	SNOP
t:# a iss	NTPO
t:# a m	K[UD
t:# a month	KQOT
t:# a week	TMOO
t:# a year	OOPR
t:# a ⏎	NNPT
t:# abc #	N^PD
t:# actual l	PPPQ
t:# actual {x}	OOPR
t:# aeaf #	aOPE
t:# am on	HXaC
t:# am to	NRSL
t:# am ⏎	MZOJ
t:# amount due	MPPT
t:# and #	NOSQ
t:# and the	UQPK
t:# and we'll	ONTO
t:# and you	TMPO
t:# at the	POPQ
t:# b #	NPPS
t:# b .	PaPD
t:# b exp	N]PE
t:# b ⏎	PQPP
t:# becom payable	QOPQ
t:# bill date	RNPQ
t:# bill period	NYPI
t:# by close	RPPN
t:# by {x}	JNSU
t:# c #	OPPQ
t:# c ⏎	OPPQ
t:# cad account	JMOY
t:# can be	PVPJ
t:# cashier :	OOPQ
t:# check date	OPPR
t:# city local	OOPR
t:# clear on	MPPS
t:# cm ⏎	NOPS
t:# come off	SNOO
t:# come out	XNPI
t:# credit #	OOPR
t:# current month	KMOX
t:# d #	KUOP
t:# date :	IIP_
t:# date of	NMPU
t:# dated {x}	KOPV
t:# days .	RMSN
t:# days :	SPPN
t:# days after	PPNQ
t:# days ahead	OSOO
t:# days and	MRRO
t:# days from	OSPO
t:# days i	SPON
t:# days left	M[PH
t:# days of	OOTN
t:# days so	UNPN
t:# days that	LRTN
t:# days to	QPPO
t:# days ⏎	QQPN
t:# dc #	aOPE
t:# delinquent after	VNPL
t:# dex #	NNPT
t:# due date	bKOD
t:# due on	JOPW
t:# due {x}	OPPQ
t:# dwarka sec	OOPR
t:# each .	UOON
t:# eur .	[MOI
t:# eur ⏎	ZKNM
t:# euro .	VLMQ
t:# f #	NOPS
t:# fall on	WMPL
t:# for #	NKOX
t:# for the	TIKX
t:# for your	RNPP
t:# from you	ZNPH
t:# from your	]QPB
t:# from {x}	NQPQ
t:# goes back	ONPS
t:# goes out	WNPL
t:# h #	OOUM
t:# h .	MNXM
t:# h ⏎	ONPS
t:# has been	QPPO
t:# has to	WOOK
t:# hk ⏎	OPPQ
t:# hour of	LOPU
t:# hrs of	OUPK
t:# htm confidentiality	NNPT
t:# if we	RPPO
t:# if you	HNN[
t:# in credit	NPPS
t:# in the	OOPR
t:# interest ⏎	RPOO
t:# invoice date	OPPQ
t:# is due	[LPI
t:# is in	RPPO
t:# is on	TNOO
t:# is paid	TOPN
t:# is payable	VOPK
t:# is still	SROM
t:# is to	YNOJ
t:# is valid	NUPL
t:# is want	UNON
t:# issue date	PNPR
t:# john smith	OOPR
t:# k #	OMPT
t:# k filed	OOPS
t:# k plan	OOPR
t:# kd #	OUPL
t:# kg ⏎	NPPR
t:# km h	NOPS
t:# ksh #	^OPD
t:# kwh on	MNPU
t:# kx #	NSPO
t:# l #	PQPO
t:# lbs #	MNPU
t:# leav your	WOPJ
t:# lot #	SOON
t:# luzern ⏎	OOPR
t:# m #	QNPQ
t:# m {x}	OWPJ
t:# minute presentation	OPOR
t:# month :	OTPM
t:# month commenc	KZPL
t:# month deal	OQPP
t:# month free	MPPS
t:# must be	[LNL
t:# n #	OVPK
t:# nashville mi	POPQ
t:# nasr food	OPPQ
t:# nd dose	OOPR
t:# nd edition	OOPR
t:# nd half	WNPK
t:# nd installment	LPPU
t:# nd payment	UPPL
t:# new delhi	OOPR
t:# next bill	OYPH
t:# no later	SOOO
t:# occupancy tourism	NOPS
t:# of #	mHL?
t:# of your	PMOT
t:# of {x}	OOPS
t:# off a	MNOU
t:# off when	OLPT
t:# on or	UOPL
t:# on the	SPPM
t:# on your	KOPU
t:# on {x}	VMQL
t:# open date	OPPQ
t:# or more	OPPR
t:# or £	OOOS
t:# out of	XOPI
t:# p m	QPPN
t:# p per	NUPM
t:# paid {x}	QPPO
t:# pax s	OOPR
t:# payable by	MOOU
t:# per person	LOOU
t:# per share	RPPO
t:# piece total	MNPU
t:# plan :	POPQ
t:# pm .	ONSP
t:# pm on	PQa?
t:# pm to	OOPR
t:# pm ⏎	HTPT
t:# policy number	ONPS
t:# policy period	OXPI
t:# pp ⏎	KOPV
t:# quickborn ⏎	NOPR
t:# r #	NPPS
t:# reach us	NOOS
t:# receipt date	OOPQ
t:# receiv on	OOPQ
t:# receiv {x}	MSPP
t:# residential or	PPPQ
t:# resort nanganallur	OOPR
t:# room chrg	OPPQ
t:# s $	XOPI
t:# server #	JNPX
t:# shall be	MOPU
t:# should be	VNSH
t:# so the	QRPN
t:# st dose	OOPR
t:# st duckworth	ONOS
t:# st half	SOPN
t:# st installment	TPPM
t:# st instalment	MPPT
t:# st payment	UPPK
t:# statement date	POPQ
t:# stop work	NTPN
t:# t #	MUPN
t:# tb #	NOPS
t:# th and	ROPO
t:# th ave	QVPI
t:# th so	OOPR
t:# th st	OOPR
t:# that was	KPPU
t:# the whole	SOPN
t:# ticket no	OOPR
t:# to #	MKUS
t:# to be	aKNG
t:# to pay	VOPK
t:# to the	XOPJ
t:# to you	MOPT
t:# to your	LOPV
t:# uhr .	NNUP
t:# uhr statt	MOOU
t:# uhr ⏎	OOPQ
t:# usd $	JMOY
t:# usd due	SPPN
t:# utbetalingsdato :	OOPR
t:# v #	OPPQ
t:# vom {x}	NOPS
t:# w #	OOPR
t:# was due	POOR
t:# was paid	OPPR
t:# was receiv	PPPQ
t:# was sent	OPPR
t:# wattle grove	QOPP
t:# when you	QOPP
t:# will be	ZHMP
t:# will go	RNPP
t:# with effect	NOPS
t:# with the	TPPM
t:# within #	SNPO
t:# x #	OTMO
t:# x r	]OPD
t:# y last	MNPU
t:# year .	LVOO
t:# year {x}	ONPS
t:# year ⏎	LQOT
t:# you :	VNOM
t:# zusätzliche ip	KOPW
t:# zürich ⏎	NOPS
t:# {x} #	VMON
t:# {x} $	XOPI
t:# {x} internet	MPPS
t:# {x} march	OPPQ
t:# {x} r	NPPS
t:# {x} rechnungszeitraum	OOPR
t:# {x} rt	OOPR
t:# {x} {x}	LXPL
t:# {x} €	XPPI
t:# {x} ⏎	VJRM
t:# £ #	]LOH
t:# € #	IPOX
t:# € .	LHJb
t:# € am	aNOB
t:# € ante	MOPT
t:# € au	QOPQ
t:# € bis	POOQ
t:# € en	POPQ
t:# € ist	POPQ
t:# € jusqu'au	XOPI
t:# € le	aOPE
t:# € par	MOPT
t:# € se	QOPQ
t:# € sera	NOPT
t:# € si	SOUI
t:# € vous	LOPU
t:# € wird	LNOW
t:# € zu	PNNT
t:# € {x}	MOPT
t:# € ⏎	~5G+
t:# ⏎ #	YPNH
t:# ⏎ $	RPPN
t:# ⏎ a	RPPN
t:# ⏎ account	TOPM
t:# ⏎ admission	OOPR
t:# ⏎ amount	MPPS
t:# ⏎ arrival	OMPT
t:# ⏎ at	OOPR
t:# ⏎ auto	QPPP
t:# ⏎ balance	OPPQ
t:# ⏎ bill	OMPT
t:# ⏎ both	SOPN
t:# ⏎ bought	NOPS
t:# ⏎ by	WONL
t:# ⏎ card	JPPV
t:# ⏎ charg	MOPS
t:# ⏎ check	OOPR
t:# ⏎ clear	TPOM
t:# ⏎ clos	LOPV
t:# ⏎ collect	QOPP
t:# ⏎ coverage	NYPJ
t:# ⏎ credit	MOPT
t:# ⏎ current	QQPN
t:# ⏎ dagteken	NNPT
t:# ⏎ date	LHN^
t:# ⏎ dated	NOPS
t:# ⏎ datum	NNPT
t:# ⏎ dd	OOPR
t:# ⏎ debit	]NPE
t:# ⏎ delinquent	bHOG
t:# ⏎ deposit	KOPW
t:# ⏎ die	OOPQ
t:# ⏎ direct	OOPR
t:# ⏎ discount	[OPF
t:# ⏎ dob	OOPR
t:# ⏎ due	YJNP
t:# ⏎ dues	QPOP
t:# ⏎ effective	LOPV
t:# ⏎ ending	NPPR
t:# ⏎ exp	OZPG
t:# ⏎ expir	NRPP
t:# ⏎ expiry	OVPK
t:# ⏎ fecha	TOPN
t:# ⏎ file	OOTN
t:# ⏎ final	[SPB
t:# ⏎ first	VNOM
t:# ⏎ fund	TONO
t:# ⏎ good	MXPK
t:# ⏎ if	TPPM
t:# ⏎ in	RSOL
t:# ⏎ information	OOPR
t:# ⏎ interest	NOPS
t:# ⏎ inv	OPPQ
t:# ⏎ invoice	WMPL
t:# ⏎ issu	LOPV
t:# ⏎ issue	NVPM
t:# ⏎ judgment	NPPR
t:# ⏎ kindly	YOOI
t:# ⏎ kontoauszug	OOPR
t:# ⏎ last	VPOK
t:# ⏎ meter	OOPQ
t:# ⏎ most	OOPQ
t:# ⏎ must	TPNO
t:# ⏎ net	IOPX
t:# ⏎ new	YOPH
t:# ⏎ next	LLOY
t:# ⏎ no	NTPN
t:# ⏎ note	QOPP
t:# ⏎ open	NOPT
t:# ⏎ ord	OPPQ
t:# ⏎ order	QOPP
t:# ⏎ our	RPPO
t:# ⏎ paid	>MOf
t:# ⏎ pay	dLMC
t:# ⏎ payable	[MNJ
t:# ⏎ payment	LMNX
t:# ⏎ period	MZOJ
t:# ⏎ please	aTIB
t:# ⏎ policy	LTOQ
t:# ⏎ price	ONPS
t:# ⏎ print	PPPQ
t:# ⏎ quarter	OOPS
t:# ⏎ re	PPPQ
t:# ⏎ read	OOPR
t:# ⏎ receiv	POPR
t:# ⏎ ref	OPPQ
t:# ⏎ refund	MOPU
t:# ⏎ renewal	OVPK
t:# ⏎ restmüll	OOPR
t:# ⏎ sale	PNPR
t:# ⏎ service	MPPS
t:# ⏎ settlement	YOPI
t:# ⏎ statement	NMPU
t:# ⏎ term	PVPK
t:# ⏎ the	MPOT
t:# ⏎ this	TPPM
t:# ⏎ to	^PLF
t:# ⏎ total	SPPN
t:# ⏎ transaction	NOPS
t:# ⏎ uiterste	UNPM
t:# ⏎ use	J_MJ
t:# ⏎ valid	LKOZ
t:# ⏎ we	VMON
t:# ⏎ we'll	POOR
t:# ⏎ when	OOPS
t:# ⏎ wij	NOOT
t:# ⏎ withdrawal	_OPB
t:# ⏎ you	ONOT
t:# ⏎ your	OWOL
t:# ⏎ zahlbar	YNOJ
t:# ⏎ {x}	TGOV
t:# ⏎ 第	MOPU
t:# 期 #	MOPU
t:% # #	OOPR
t:% $ #	STPJ
t:% come to	ORPN
t:% off on	NNPT
t:% off ⏎	PPPQ
t:% on balance	OQPP
t:% on purchas	OQPP
t:% p a	QRPN
t:% penalty added	ONPS
t:. # #	IZNO
t:. # .	QONR
t:. # :	TNPM
t:. # dated	OPPQ
t:. # for	ROPP
t:. # is	WPPI
t:. # per	UNPM
t:. # shall	KOPW
t:. # to	QOPP
t:. # {x}	OOPS
t:. # ⏎	XXKE
t:. . .	OUPL
t:. . ⏎	OUPL
t:. : #	OOPR
t:. $ #	WNPL
t:. box #	NOPT
t:. c #	OOPR
t:. can you	TTJN
t:. come and	MOSP
t:. come to	NPSP
t:. could you	ZMKN
t:. cut off	VNPL
t:. das geld	ONOT
t:. date of	MQOS
t:. due date	POPQ
t:. end of	RLOR
t:. expect it	JPNX
t:. form #	NOPS
t:. if it	SOPN
t:. if this	PSPM
t:. if we	NRSM
t:. if you	NUVG
t:. if you're	YNNK
t:. in your	RQON
t:. instead of	ROPO
t:. interest earn	POPQ
t:. it expir	OTPM
t:. it is	MQOR
t:. it replac	NNOU
t:. it should	OONT
t:. it was	OSPO
t:. it will	MTOO
t:. it'll be	PNOS
t:. judge date	ONPT
t:. last day	VSOH
t:. ltd .	ONPS
t:. merci de	UOOM
t:. next clean	MOOU
t:. no .	OTPN
t:. not valid	OMOT
t:. pay at	SPON
t:. pay before	ROOO
t:. pay by	RPSL
t:. pay the	VPNM
t:. please do	WOLN
t:. please pay	SPON
t:. please transfer	VOOM
t:. quartal bezirk	OOPR
t:. rate #	YOPH
t:. rs #	SOPO
t:. standard time	OSPO
t:. tell us	NPTO
t:. term ⏎	OQPP
t:. that come	ORPO
t:. that make	NQOQ
t:. the $	HOOZ
t:. the first	POOR
t:. the instalment	POOQ
t:. the last	OUSI
t:. the lease	ORPO
t:. the new	OUOM
t:. the next	RMPQ
t:. the other	SPPM
t:. the promotion	ONPT
t:. the £	OPPR
t:. to keep	POOR
t:. to make	TNON
t:. vroom ⏎	PSPN
t:. we have	QRQL
t:. we hold	TLTL
t:. we make	PPOQ
t:. we must	TOON
t:. we'd be	SPON
t:. we'd like	OORP
t:. we'll try	VOOL
t:. wir bitten	VOOL
t:. wir würden	OOOS
t:. would you	UONO
t:. you are	OTON
t:. you can	OWLO
t:. you have	TVMI
t:. you may	LQOU
t:. you need	PMNT
t:. you owe	UOMN
t:. you will	NROQ
t:. you'll have	KROS
t:. your bill	MOPT
t:. your check	MOPT
t:. your cover	PWPJ
t:. your is	MQPR
t:. your new	NNPT
t:. your next	QNPQ
t:. your subscription	OSPM
t:. {x} ⏎	OOQQ
t:. £ #	OONS
t:. € #	ROPO
t:. ⏎ #	PLOU
t:. ⏎ $	NPPR
t:. ⏎ a	NOPS
t:. ⏎ agm	OOPS
t:. ⏎ am	ONOU
t:. ⏎ an	OORP
t:. ⏎ annual	PPPQ
t:. ⏎ at	PPPQ
t:. ⏎ balance	OOPR
t:. ⏎ bitte	PNXK
t:. ⏎ book	OOPR
t:. ⏎ call	NOOT
t:. ⏎ can	POSN
t:. ⏎ date	SLOQ
t:. ⏎ dated	OOPR
t:. ⏎ de	OOPR
t:. ⏎ die	LLNZ
t:. ⏎ el	RNOP
t:. ⏎ exam	POPQ
t:. ⏎ fee	OOPS
t:. ⏎ first	LNOW
t:. ⏎ from	OPPQ
t:. ⏎ if	ML[M
t:. ⏎ in	OOOS
t:. ⏎ issu	OOPR
t:. ⏎ it	PQOO
t:. ⏎ join	OPPR
t:. ⏎ la	OOOS
t:. ⏎ las	ONOT
t:. ⏎ last	OPPR
t:. ⏎ menu	OOTN
t:. ⏎ name	OPVL
t:. ⏎ new	PPPQ
t:. ⏎ next	LRMU
t:. ⏎ no	OOOS
t:. ⏎ on	PSPN
t:. ⏎ open	POPR
t:. ⏎ order	OONS
t:. ⏎ our	NOPS
t:. ⏎ pay	NOPS
t:. ⏎ period	PMPT
t:. ⏎ please	IMaN
t:. ⏎ policy	OQPP
t:. ⏎ reply	OOTN
t:. ⏎ send	POUL
t:. ⏎ service	NXPI
t:. ⏎ sie	TMNQ
t:. ⏎ sign	OOOS
t:. ⏎ the	IJLa
t:. ⏎ this	PNOR
t:. ⏎ to	MO]H
t:. ⏎ use	NOOT
t:. ⏎ vom	OOOR
t:. ⏎ vous	QNTM
t:. ⏎ we	[LSG
t:. ⏎ we'll	YLSH
t:. ⏎ you	U>aN
t:. ⏎ your	MMNW
t:: # #	FDNh
t:: # %	QMPR
t:: # .	SROM
t:: # :	MKPY
t:: # $	OPPQ
t:: # a	MYOK
t:: # am	NjO8
t:: # b	PRPN
t:: # by	TOON
t:: # cashier	OPPQ
t:: # current	MMOW
t:: # d	OSPO
t:: # date	OOPS
t:: # days	TVPF
t:: # eur	TOPM
t:: # euro	QMPR
t:: # f	OOPS
t:: # first	NOPS
t:: # hour	ORPP
t:: # hrs	N[PG
t:: # lbs	MNPU
t:: # month	PQOP
t:: # on	PaOD
t:: # pax	PPPQ
t:: # piece	MNPU
t:: # pm	OTRK
t:: # to	PNPR
t:: # uhr	OMPU
t:: # x	]OPD
t:: # year	MVPM
t:: # €	bBQJ
t:: # ⏎	PDO]
t:: $ #	aMLE
t:: a ⏎	POPQ
t:: amendment to	POPQ
t:: annual bill	PNPS
t:: avi katz	OMPS
t:: b #	ORPP
t:: camille roy	POPR
t:: chukwuemeka adair	OQPP
t:: co president	OOPR
t:: cs #	OOPS
t:: cs sa	OOPR
t:: date :	POPQ
t:: de #	ONPS
t:: del {x}	TNPN
t:: dj paranca	ROPO
t:: dominic bogdon	OPPQ
t:: eur ⏎	ONPT
t:: from {x}	O]PD
t:: inv #	SOPO
t:: invoice date	OOPR
t:: it can	OPPQ
t:: j .	ONPS
t:: john smith	OMPT
t:: m .	NUPM
t:: male ⏎	POPR
t:: michael chang	ONPS
t:: microsoft corporation	PMPT
t:: ngaire tuhoe	PNPR
t:: o #	POPQ
t:: on or	NOPT
t:: our office	OOPS
t:: r #	NOPS
t:: ren #	OUPM
t:: ridzuan #	OOPR
t:: rs .	VOPL
t:: svp head	OOPR
t:: t .	NQPQ
t:: thandar ⏎	PPPQ
t:: up to	OQPP
t:: v #	OPPQ
t:: was born	PPPQ
t:: were born	OOPR
t:: xxxxxx #	OPPQ
t:: you have	QRPM
t:: you pay	VOPK
t:: your £	POPQ
t:: {x} #	PZOG
t:: {x} .	NLQU
t:: {x} and	ONNT
t:: {x} bis	OTOM
t:: {x} date	YTPC
t:: {x} sex	POPR
t:: {x} to	KQNV
t:: {x} {x}	MKOY
t:: {x} ⏎	OcP=
t:: £ #	OMPU
t:: € #	XLON
t:: ⏎ #	[OPF
t:: ⏎ $	VPPK
t:: ⏎ date	OOPR
t:: ⏎ la	NUOM
t:; class resume	POPR
t:? ⏎ free	POPQ
t:? ⏎ join	OOPR
t:? ⏎ our	POPQ
t:? ⏎ we're	OOPR
t:$ # #	ETPW
t:$ # .	fFKI
t:$ # :	UOPL
t:$ # $	DLOa
t:$ # a	ONOT
t:$ # after	SOPN
t:$ # and	ONSP
t:$ # by	NONU
t:$ # cad	ILO[
t:$ # come	WOPJ
t:$ # delinquent	TOPM
t:$ # deposit	QOOQ
t:$ # done	TPPM
t:$ # due	SOPN
t:$ # each	OOOR
t:$ # for	KOPW
t:$ # from	VOPK
t:$ # gets	UPOL
t:$ # has	SPPN
t:$ # is	WMOL
t:$ # now	POPQ
t:$ # of	ONPS
t:$ # on	EIOc
t:$ # paid	KPPU
t:$ # per	ROOP
t:$ # should	NOPS
t:$ # so	PPOQ
t:$ # that	LPPU
t:$ # through	OPOR
t:$ # to	ZNNI
t:$ # usd	MMOW
t:$ # was	UOPL
t:$ # we	RPPN
t:$ # will	VQOI
t:$ # with	POPQ
t:$ # within	OOPR
t:$ # you	KPPV
t:$ # {x}	LOPV
t:$ # ⏎	[?>h
t:a # abc	OWPK
t:a # zone	OOPR
t:a # ⏎	NNPT
t:a . brandt	PNPR
t:a . vroom	PSPN
t:a . {x}	OWPJ
t:a . ⏎	NXOK
t:a $ #	JMOZ
t:a c #	NOPS
t:a c open	POPQ
t:a c xx	WNPK
t:a close on	NYPI
t:a copy of	OPSO
t:a dual statu	POPQ
t:a late fee	UOPL
t:a m .	KZUF
t:a month .	MNOV
t:a new one	RPOP
t:a second payment	TPPL
t:a transaction fee	OPPR
t:a vroom ⏎	OOPR
t:a wee dram	OPPR
t:a year .	ORPP
t:a year and	OTOM
t:a £ #	NOPS
t:aanslag afvalstoffenheff #	OOPS
t:ab # €	NOPS
t:ab ⏎ gültig	OMPT
t:abc # {x}	N_PC
t:abende drei filme	ONPS
t:abfuhrtermine # .	OOPR
t:about {x} .	OPTM
t:accept £ #	RPPO
t:accident {x} used	NMNW
t:accord to our	ORPO
t:account # #	OOPR
t:account : #	JMOZ
t:account agreement account	OOOT
t:account agreement dated	OOOT
t:account any time	OOPR
t:account for :	ONPT
t:account for the	QNPQ
t:account number #	ULOP
t:account number :	MNPU
t:account number ⏎	SOPN
t:account of £	RPPN
t:account on or	OOPS
t:account statement ⏎	OLPU
t:account up to	QMPS
t:account £ #	TONN
t:acct # #	PPPQ
t:ach deposit $	KOPV
t:actual l #	PPPQ
t:actual {x} #	OOPS
t:add it to	UOPM
t:added no change	OOOS
t:added to your	QLPS
t:addres : #	ONPS
t:addres : ⏎	OOPR
t:addres bill date	OOPR
t:admission : {x}	POPQ
t:admission date :	NNPT
t:admission of guilt	TOPN
t:admit date :	OMPU
t:after . ⏎	OQRN
t:after christma wednesday	OMOT
t:after {x} .	PSNO
t:after {x} ⏎	QRON
t:afvalstoffenheff # ⏎	OOPS
t:again from {x}	OOOR
t:age : #	OOPR
t:age blindnes you	POPQ
t:agreement account agreement	OOOT
t:agreement agreement is	POPR
t:agreement come to	OVPK
t:agreement dated as	NLNX
t:agreement is dated	POPQ
t:agreement is enter	OOPR
t:agreement is made	MKOY
t:agreement the agreement	OOPS
t:agreement this agreement	OOOS
t:agreement ⏎ this	NNOU
t:ahead of the	QOOQ
t:air zone ⏎	OOPQ
t:all three days	OOPQ
t:alle polstermöbel nur	OOPR
t:am {x} .	LMST
t:am {x} ⏎	MUPM
t:am ⏎ expiration	OZPG
t:amendment to confidentiality	POPQ
t:amount # ⏎	ROPO
t:amount : $	SSPI
t:amount $ #	_QOA
t:amount due #	HOPY
t:amount due :	QOPP
t:amount due $	OOOS
t:amount due by	PPOQ
t:amount of $	OPPQ
t:amount outstand :	ROOP
t:amount you owe	TPPM
t:amount £ #	NOPT
t:amount ⏎ #	WOPJ
t:amount ⏎ {x}	NPPS
t:amt # ⏎	SPPM
t:an empty by	ROOP
t:an end date	OSPN
t:an end on	KXNO
t:and again on	OPPQ
t:and answer to	OPPQ
t:and come to	OTPM
t:and completion is	PNPR
t:and effective as	POPQ
t:and enter into	OOOS
t:and exchange commission	OOPS
t:and it will	ONOT
t:and let me	NPTO
t:and open again	POPR
t:and ought to	MOOU
t:and reopen on	OOPR
t:and send back	NOWK
t:and send it	MOWM
t:and should be	PNOT
t:and should clear	OOPR
t:and the first	TOPM
t:and the last	UQPK
t:and the latest	NOPT
t:and the other	TOPM
t:and will be	MNPU
t:and your pension	POPQ
t:and your return	NOPS
t:and {x} .	MNNW
t:and {x} ⏎	ONNT
t:and £ #	SPPN
t:anke brandt rawcliffe	PRPN
t:annual bill ⏎	PNPS
t:annual general meet	OOPQ
t:annual statement ⏎	PNPR
t:answer to common	OOPS
t:any allergi by	NPTN
t:any sunday to	NOOT
t:any time !	OOPR
t:any time between	OOPR
t:anyone who book	NPPS
t:appointment with the	OOPR
t:are # days	VNPK
t:are blind spouse	PPPQ
t:are fine if	VOPL
t:are hereby summon	PPPQ
t:are invit to	OOPQ
t:are moving !	OOPR
t:are not returnable	OOPQ
t:are releas on	OOPR
t:are requir to	NUOO
t:are to be	JNRU
t:are up on	QXPG
t:are updat the	OOOT
t:arrear £ #	ROPO
t:arrive date :	OOPR
t:arrive à échéance	NXOJ
t:as agre with	VNPL
t:as at {x}	POOQ
t:as far as	NZOI
t:as of this	OOPR
t:as of {x}	POPQ
t:as on {x}	PPPQ
t:as you asked	SOPN
t:as you like	TQPK
t:ask for a	OM[H
t:ask for the	WOOK
t:ask us to	MNXL
t:ask you to	QSNN
t:asked for by	KOOW
t:asked to pay	NPPR
t:assessment year ended	ONOT
t:asset management limit	OOOS
t:at # %	SRPJ
t:at # .	LORS
t:at # :	PdO=
t:at # a	OOQQ
t:at # am	PRPO
t:at # on	MOPT
t:at # pm	LOVO
t:at an end	OROP
t:at close of	ORPO
t:at ement ⏎	POPQ
t:at least #	KSOS
t:at midnight on	K_OF
t:at noon on	RQON
t:at number #	OPPR
t:at the christma	MOPU
t:at the clubhouse	ROOP
t:at the corn	OOPR
t:at the counter	TOTI
t:at the desk	ONNU
t:at the end	OSPN
t:at the gate	QRON
t:at the latest	aNOH
t:at the meet	TOPM
t:at the new	SOPO
t:at the open	QNPQ
t:at train on	NOOT
t:at ⏎ #	OVPK
t:atm # dwarka	OPPQ
t:au plus tard	ZKLO
t:auf alle polstermöbel	OOPR
t:aura lieu le	OOOS
t:aus . ⏎	ONTO
t:auto und vier	NOOT
t:automatic top up	RMPQ
t:available credit limit	SPPM
t:avant le {x}	QOOQ
t:ave po box	OVPK
t:b # is	PRPN
t:b # ⏎	NQPQ
t:b a #	OOPS
t:back . ⏎	ONOT
t:back of this	TOPN
t:back on your	POPR
t:back to the	LQPR
t:back to us	ONTO
t:back to you	INN[
t:back to your	LNOW
t:baggage : #	MNPU
t:balance # ⏎	LIOa
t:balance $ #	KPPU
t:balance as of	NPPR
t:balance as on	PPPQ
t:balance of $	QOPO
t:balance of £	SOON
t:balance £ #	QOSM
t:bank account by	KPOV
t:bank account on	ZNPI
t:bank by {x}	OOOS
t:bank home loan	OOPQ
t:bank said no	WOOK
t:bank will be	TOSJ
t:barcode on the	OOPR
t:basic pension $	MPPT
t:be able to	PUNM
t:be added to	NNPU
t:be announc on	OOOR
t:be asked for	SOSK
t:be at an	OROP
t:be automatically deduct	UPPL
t:be back with	MOTO
t:be charg on	UMPN
t:be charg to	[NPG
t:be clos on	ORPO
t:be collect from	NOPS
t:be collect on	SOPN
t:be complet by	LSOR
t:be credit on	MOPT
t:be credit to	QNOQ
t:be done by	LNVQ
t:be exercis prior	ONPT
t:be finish by	LLOY
t:be finish on	OSPN
t:be grateful for	TPOM
t:be hand in	POVJ
t:be heard on	ONPS
t:be in by	TOLQ
t:be in our	XOOJ
t:be in the	SONP
t:be in your	CNNa
t:be includ in	LOPU
t:be lodg at	RROM
t:be lodg by	POUL
t:be lodg with	RORN
t:be made in	MPRR
t:be made on	NOOS
t:be off for	PNPR
t:be on the	PNXI
t:be out by	MVMO
t:be out of	MUOP
t:be paid at	TOPM
t:be paid by	WOKN
t:be paid in	YOOI
t:be paid into	MOPU
t:be paid on	YKOM
t:be paid to	OMOU
t:be paid until	YMPJ
t:be paid within	UOPL
t:be post to	MSJV
t:be produc on	ONPS
t:be publish on	ONPS
t:be receiv by	WOQI
t:be renew .	RSOM
t:be seen from	NORQ
t:be settl by	WONK
t:be shut on	OOPR
t:be shut to	POPQ
t:be start from	OOPR
t:be taken off	TOQL
t:be taken on	VOPK
t:be used after	ORPO
t:be used for	NRPQ
t:be used until	NXOK
t:be used up	MSOQ
t:be with me	RPOO
t:be with the	IOZN
t:be with us	VNNN
t:be with you	FLMb
t:because of the	RNOQ
t:bedrag van €	VOPL
t:been paid .	TOON
t:been told to	OPOS
t:before # pm	RPTK
t:before midnight on	QRPN
t:before spot are	POPQ
t:before you leave	QSPL
t:before {x} .	LMPW
t:before {x} are	PPPQ
t:bei zahlung bis	WOPJ
t:beitrag # €	POPQ
t:beitrag von #	QOPP
t:beitragsrechnung zur kraftfahrtversicherung	OOPR
t:bereavement listen held	POOQ
t:bescheid können sie	NMWM
t:bescheid über einkommensteuer	ONPS
t:beschreibung fälligkeit teilzahlung	NLOW
t:bestellen sie bis	LNOW
t:betalen : €	SOPN
t:betrag von #	SNOQ
t:between {x} and	JHMa
t:bezirk # ⏎	OOPR
t:bic eingang ⏎	OOPR
t:big day on	OMPT
t:bill : #	ONPR
t:bill $ #	OOPR
t:bill date :	WHOR
t:bill date date	aNPG
t:bill date {x}	QNOR
t:bill detail electric	POPQ
t:bill for your	OOPQ
t:bill is ready	NOPT
t:bill no #	PPPQ
t:bill no .	NOPS
t:bill no :	OOPR
t:bill of $	UOPL
t:bill of due	NPPR
t:bill period :	NJPY
t:bill period from	OOPR
t:bill period {x}	RVOI
t:bill to make	OOPR
t:bill to your	WOPJ
t:bill will be	OOOS
t:bill ⏎ bill	POPR
t:bill ⏎ for	OMPT
t:birth : {x}	OOPR
t:birth date de	NNPT
t:bis {x} .	OOOR
t:bis {x} ⏎	NQNR
t:bitte bis zum	SNSL
t:bitte zahlen sie	ZLRI
t:bitte überweisen sie	VNMN
t:blind spouse :	PPPQ
t:blindnes you :	POPQ
t:boete van €	NOOS
t:bogdon ⏎ account	OPPQ
t:bond of $	POPQ
t:bonspiel unles they're	ROOO
t:book by midnight	NOOU
t:book for #	NORQ
t:booking open on	OPTM
t:born before {x}	PPPQ
t:bought by you	PROO
t:box # bill	OVPK
t:brandt rawcliffe ⏎	NUON
t:brazo steel pipe	PPPQ
t:bring it on	NOPT
t:bristol bs #	OSPN
t:bs # #	OSPN
t:buchbar nur noch	NOOS
t:buchen wir am	XOPJ
t:burrawang nsw #	POPQ
t:busines check $	JOPW
t:buy now pay	NOPT
t:by # :	TOPM
t:by # am	KS]F
t:by # pm	RMc>
t:by bank transfer	KONX
t:by close of	XOOK
t:by direct debit	WPOK
t:by half term	SOOO
t:by midnight {x}	POPQ
t:by noon on	ONQQ
t:by our company	OPPR
t:by the council	POOR
t:by the parti	OOOR
t:by the registry	OPPQ
t:by tui asset	OOOS
t:by us until	NPLV
t:by you on	]OPE
t:by you ⏎	YNOJ
t:by {x} .	9FPp
t:by {x} ;	PNOS
t:by {x} and	RNQN
t:by {x} or	WORH
t:by {x} please	OOPR
t:by {x} ⏎	GLRa
t:c # #	UOPL
t:c # ⏎	PPPQ
t:c open date	ONPS
t:c xx #	WNPK
t:ca # #	PQPO
t:ca # ⏎	NQPQ
t:cad account :	JMOY
t:came in on	MNPU
t:came up in	OOPR
t:camille roy ⏎	POPR
t:camp {x} to	ONPS
t:can be collect	NOOS
t:can be paid	YMPJ
t:can be put	NQSM
t:can be seen	NNOU
t:can be spent	NROQ
t:can be used	HWNR
t:can book from	POPR
t:can hold it	VNOL
t:can i have	TPON
t:can still be	OORP
t:can't be used	ORPO
t:can't make it	QNRN
t:car insurance is	OOPQ
t:card again on	VLPN
t:card ending #	OUOM
t:card expir on	PQPP
t:card on file	TOPN
t:card on {x}	POOQ
t:card valid until	PSPN
t:card will be	[MPI
t:card ⏎ statement	PNPS
t:cargará en su	VMON
t:carol by candlelight	NNNV
t:carry on baggage	MNPU
t:carte de séjour	NSOQ
t:cash inv no	OOPR
t:cash or card	QONQ
t:cash ⏎ receipt	POPR
t:cashier : thandar	PPPQ
t:cease to be	OXPI
t:cease to have	OTOM
t:certificate # #	OPPR
t:certificate for the	OQOQ
t:certificate for your	NXOJ
t:certificate is in	OTPM
t:certificate is only	OPPQ
t:certificate is valid	PRPN
t:certificate no .	MROQ
t:certificate of motor	OTPM
t:certify that the	NQOR
t:chang ⏎ pay	ONPS
t:charg # ⏎	WNPK
t:charg for the	OOPS
t:charg to your	TNPN
t:charge of #	QOPP
t:charge £ #	TOPM
t:check $ #	JOPW
t:check date :	PNPS
t:check here if	OOPR
t:check out room	OOPR
t:check out to	NOOT
t:check will be	LOOU
t:cheque by {x}	VPPK
t:cheque no .	NOPT
t:chf # ⏎	SOOO
t:chrg premium retail	NOPT
t:chukwuemeka adair ⏎	OQPP
t:cic # #	PTPM
t:city local tax	OOPR
t:claim # #	PPPQ
t:claim : #	POPQ
t:clas c ⏎	OSPN
t:clause # the	PPPQ
t:clean air zone	OQPQ
t:clear by {x}	NPPR
t:clos : #	OOPR
t:clos balance on	MPPS
t:clos bill :	ONPR
t:clos date for	UOPK
t:clos for mid	ONPS
t:clos from {x}	ONPS
t:clos on {x}	MOSP
t:clos {x} ⏎	QOPP
t:close of busines	WPOK
t:co # #	OSPN
t:coburg vic #	OOPR
t:collect : {x}	PPPQ
t:collect from you	ONPS
t:collect £ #	TOPM
t:collection plann for	MOOT
t:columbu mckinnon corporation	LJNa
t:com # #	POPQ
t:combin cust omer	POPQ
t:come and see	OOPR
t:come back to	NQOR
t:come down on	NNPT
t:come from you	TPPM
t:come in on	OOPR
t:come off on	LTPO
t:come off the	MYNL
t:come off your	YMOJ
t:come out of	YNPJ
t:come out on	UOPL
t:come to a	MZOJ
t:come to an	MVON
t:come to its	L[NK
t:common monthly service	OOPS
t:completion is fixed	PNPR
t:confidentiality agreement dated	ONOS
t:confidentiality agreement the	POPQ
t:confidentiality agreement ⏎	PPPQ
t:confirm that the	LOOU
t:content will be	NPPR
t:continu on next	SPPM
t:contract for your	OUPL
t:contract were exchang	OMPT
t:contract with the	ONPS
t:cook began on	OOPR
t:copy of the	PPPQ
t:corn exchange on	OOPR
t:corner north side	ONOT
t:corporation ⏎ service	PMPT
t:corran power .	OQSM
t:cost $ #	QPPP
t:cost £ #	WNOM
t:cottage will be	OOPQ
t:could i have	RPOO
t:course in bereavement	POOQ
t:cover effective date	ORPO
t:cover on your	ORPO
t:cover you until	PIPX
t:coverage begin on	POPQ
t:coverage date :	OUPM
t:coverage period :	OUPL
t:credit # #	OOPR
t:credit $ #	POPQ
t:credit limit total	SPPM
t:credit note #	LPPU
t:credit to the	SOPN
t:credit to your	MOPT
t:cs # date	MMPV
t:cs # ⏎	OOPR
t:cs sa #	OOPR
t:current account statement	PNPR
t:current month :	JMOZ
t:cust omer st	POPQ
t:customer bill for	OOPQ
t:customer name :	OMPT
t:customer no .	QOPP
t:d # b	OOPR
t:d # dex	OOPS
t:d # htm	OOPS
t:d # ⏎	ORPO
t:d . mulhearne	ORPO
t:d . ⏎	OSOO
t:dann zu den	OOOS
t:date : #	ORPO
t:date : on	NOPT
t:date : {x}	WOOK
t:date : ⏎	NSPO
t:date amount ⏎	[OPF
t:date and your	POPQ
t:date date due	aNPG
t:date de naissance	NNPT
t:date description amount	LOPU
t:date due :	aOPE
t:date due page	aNPG
t:date filed :	ONPS
t:date for payment	aOPF
t:date issu :	OSPN
t:date limite de	ZNPH
t:date of admission	POPQ
t:date of application	PQPP
t:date of birth	F?Mn
t:date of commencement	PTPM
t:date of discharge	OOPR
t:date of examination	OOPR
t:date of expiration	NTPO
t:date of expiry	GzN1
t:date of issue	THJZ
t:date of join	OOPR
t:date of loss	ONPS
t:date of offence	OOPR
t:date of payment	ROPO
t:date of registration	NMPU
t:date of service	NNPT
t:date of this	NQPQ
t:date of work	SONQ
t:date of your	OOPS
t:date prepar :	OOPS
t:date s :	L_PE
t:date {x} to	OOPR
t:date {x} ⏎	[QMH
t:date ⏎ #	NNPU
t:date ⏎ {x}	VTPF
t:dated as of	LKNa
t:dated chequ for	TPRJ
t:dated {x} .	NNNV
t:day . ⏎	QOTL
t:day for payment	UNOM
t:day for the	UONN
t:day in the	NNOT
t:day new day	NMNW
t:day of the	QOPQ
t:day of travel	OUOL
t:day to pay	SOOP
t:day up to	RLPS
t:day with us	OPOR
t:day {x} ⏎	OIOY
t:days i e	SPON
t:days that is	KSSO
t:days zone ⏎	POPQ
t:dc # aeaf	aOPE
t:de # €	QHNY
t:de # ⏎	OOPR
t:de $ #	WOPJ
t:de boete van	NOOS
t:de cargo :	TNPN
t:de facturación :	NMPU
t:de la comunidad	UNOO
t:de naissance :	OOPR
t:de nous faire	UOOM
t:de pago :	YLOL
t:de paiement :	XNPJ
t:de residencia caduca	NWOL
t:de visa b	OOPR
t:deal on from	OOOR
t:dear customer bill	OOPQ
t:dear customer your	OUPL
t:debit of £	LOPT
t:declaration ⏎ your	PNPS
t:deduct from your	]OPE
t:del {x} al	SNPO
t:delinquent after {x}	OOPR
t:delinquent if not	QOOP
t:den beitrag von	QOPP
t:den betrag am	ROOP
t:den betrag bis	TONO
t:deposit $ #	JOOX
t:deposit account agreement	OOOT
t:deposit for the	SOPM
t:deposit £ #	ZOPH
t:depot sig purch	OPPQ
t:der betrag bis	WNOL
t:description amount ⏎	NPPR
t:desk ⏎ winter	POPR
t:detail bill period	OOPR
t:detail electric ⏎	POPQ
t:detail ⏎ date	POPR
t:development title :	OOPR
t:dex # d	OOPS
t:die kaution von	POOR
t:die zeit vom	POPR
t:diesen bescheid können	NMWM
t:diff total usage	PPPQ
t:direct debit of	LOPU
t:direct debit on	TPPM
t:discharge date :	NLPU
t:disclosure agreement dated	PPPQ
t:disclosure agreement the	OOOR
t:disclosure agreement this	OOPR
t:disregard the reminder	OPOS
t:dividend of #	MOPT
t:dj paranca statement	ROPO
t:dob : {x}	ORPO
t:dob {x} ⏎	OQOQ
t:doc no .	OOPR
t:doc no cs	ONPS
t:dominic bogdon ⏎	OPPQ
t:don't have to	MNOV
t:don't need to	QNOQ
t:door at #	OQPP
t:door open #	NPMU
t:down zero interest	NOPS
t:dr f .	MNPU
t:dram £ #	NOPR
t:drei abende drei	ONPS
t:drei filme :	ONPS
t:drop off your	ORPO
t:du valid from	OROP
t:du {x} au	OPOS
t:dual statu alien	POPQ
t:duckworth scout ⏎	ONOS
t:due # ⏎	KOOW
t:due : $	OPPR
t:due $ #	SNOP
t:due by {x}	NOPS
t:due date :	nDN@
t:due date of	IOPY
t:due date {x}	SJQR
t:due for renewal	MWPL
t:due on {x}	TNON
t:due page #	aNPG
t:due receiv amount	NPPR
t:due to end	OPPQ
t:due to you	INOZ
t:due {x} #	KOPV
t:due {x} .	LOOV
t:due {x} and	QPPP
t:due {x} delinquent	KPPU
t:due {x} ⏎	ULOO
t:due £ #	JPOW
t:dues for the	ROOO
t:dwarka sec #	OOPR
t:e . until	MQPR
t:early bird ticket	OOPR
t:earn on your	POPQ
t:easter break from	POOR
t:edition # #	OOPR
t:ee ee ee	MOPT
t:effect from the	OQPP
t:effective : {x}	OZPG
t:effective as of	OOPS
t:effective date :	ISOU
t:effective {x} to	ObP?
t:effective {x} ⏎	OXOI
t:ein . ⏎	OOOS
t:ein sepa lastschriftmandat	OOOS
t:einkommensteuer # ⏎	OOPR
t:el recibo de	PMOT
t:el {x} .	NMNW
t:el {x} y	RNOQ
t:electric meter detail	OOPR
t:electric ⏎ bill	POPQ
t:elternabend findet am	OOPQ
t:ement ⏎ statement	POPQ
t:emi neft #	OOPQ
t:emi of rs	SNPO
t:employ by our	OPPR
t:employee name :	OLPU
t:en su cuenta	WNOL
t:end date :	M[PH
t:end date of	OSPN
t:end on {x}	NUOM
t:endet somit am	MWOM
t:ending # dated	NOPT
t:ending # is	OTPM
t:ending # on	UNPM
t:ending # will	PQPO
t:ends at #	NWPK
t:ends on {x}	SMOQ
t:ends {x} ⏎	ROPO
t:energy ref #	OPPQ
t:enfant : capucine	OPPQ
t:enrol pay before	POPQ
t:enter into a	POPR
t:enter into as	POPQ
t:enter into on	OOPR
t:entre le {x}	NNTP
t:entrichtet # €	QOOQ
t:equal ones dated	VPPK
t:erteilen . wir	OOOS
t:estimado vecino :	NOOS
t:eur # ⏎	TMOP
t:eur ⏎ liefer	ONPT
t:euro . ⏎	PMNT
t:euro pour la	OOPS
t:ex # #	NOPR
t:exchang on {x}	POPR
t:exchange commission on	OOPS
t:exercis prior to	ONPT
t:expect it in	KONW
t:expect to be	NONU
t:expir : {x}	OOPQ
t:expir on ⏎	OVPL
t:expiration date :	McP?
t:expiration date d'expiration	OPPQ
t:expiry date :	NaPC
t:expiry date d'expiration	OWPK
t:f # ⏎	OOPS
t:f . judge	ONPT
t:facturación : del	ONPS
t:facture n #	ONPS
t:factuur # #	MNPU
t:faire parvenir pour	SOPO
t:fall away on	MTPP
t:fall due on	]MOG
t:fall to be	SROM
t:fdia # l	NOPS
t:fecha de cargo	WNPL
t:fecha de emisión	MLOX
t:fecha de nacimiento	NNPT
t:fee $ #	ROOP
t:fee for the	PMPS
t:fee of #	TNON
t:fee of $	ROPO
t:fee period {x}	OOPR
t:fee question .	OOPS
t:fee £ #	OOPR
t:fee € #	NTPN
t:fees are payable	UPOL
t:fell due on	OOPR
t:fence weld llc	TQPL
t:fetch him on	SPPN
t:file form #	RPOO
t:file your return	MNSR
t:filed with the	OOPS
t:fill in the	NOVL
t:final date for	TOUI
t:final £ #	POPP
t:finanzreport nr .	NOPS
t:fine if you'd	VOPL
t:fire station on	OOOT
t:first aid certificate	NXOL
t:first day of	RROM
t:first payment at	POPR
t:first payment on	TPPL
t:first time on	TNPN
t:first £ #	QOPO
t:five year .	NVOM
t:fixed rate of	ORPP
t:fixed rate on	OTPM
t:flat # %	ONPS
t:flush schedule town	OOOS
t:food caddy between	POPR
t:food hygiene certificate	OSPN
t:food inc .	OPPQ
t:for # #	TSPI
t:for # .	QMQP
t:for # days	JQPU
t:for # month	OSPN
t:for $ #	KNOW
t:for a free	NJPX
t:for a review	KM[L
t:for a year	NVOL
t:for anyone who	MOOU
t:for five year	OTPM
t:for good on	SOOO
t:for it by	LOOV
t:for jury service	POPQ
t:for mid term	ONPS
t:for one year	NWPK
t:for over #	OPPQ
t:for payment :	YNOI
t:for payment by	MPOT
t:for renewal on	LZPJ
t:for six month	MSOP
t:for the #	SOPN
t:for the bill	OPPQ
t:for the first	ULSK
t:for the fortnight	ROPP
t:for the half	SNPP
t:for the last	OTPN
t:for the month	NNPT
t:for the period	MPOT
t:for the price	NNNV
t:for the quarter	QMOR
t:for the season	POPQ
t:for the summer	POPR
t:for the tax	NOOS
t:for the week	RPPO
t:for the winter	ONPT
t:for the year	NKNY
t:for this month	RNPP
t:for three year	MWOM
t:for twelve #	NQPQ
t:for twelve month	OWPJ
t:for two year	L_OG
t:for which you	NTPN
t:for work from	PRPN
t:for you to	SKSO
t:for you until	OUPL
t:for your contact	PQPP
t:for your favourite	ONPS
t:for your flat	SRPL
t:for your house	OROP
t:for your late	PPOQ
t:for your payment	NPPS
t:for {x} and	PPRN
t:for {x} to	ONPR
t:for £ #	INRW
t:force up to	ORPP
t:form # #	NOPS
t:form # by	RPOO
t:form # for	NOPS
t:form # interest	RPOO
t:form # k	OOPS
t:form back by	OPSO
t:form to the	NPPR
t:frau brandt ⏎	OTON
t:frau dr .	OSPN
t:free # gb	N[PG
t:fri {x} mon	POPR
t:friday {x} monday	ONOT
t:friday {x} saturday	ONOT
t:from # :	OUPM
t:from # am	NOPT
t:from # pm	OOSO
t:from : {x}	PQPO
t:from $ #	KNOY
t:from r #	MOOT
t:from small busines	MPPT
t:from us through	NROP
t:from you .	NSOP
t:from you by	_NT?
t:from you on	ZMPI
t:from your account	aMOH
t:from your bank	eMP>
t:from your card	WLPM
t:from {x} #	O^PC
t:from {x} .	RLPQ
t:from {x} and	OTPN
t:from {x} finish	OOOS
t:from {x} so	ROOP
t:from {x} through	PSPN
t:from {x} to	GeQC
t:from {x} until	OLOV
t:from {x} ⏎	QhK<
t:from £ #	LNOW
t:from € #	OOPR
t:fund $ #	YOPH
t:fällig in vier	UPPK
t:für die zeit	OSPN
t:g # #	NVPL
t:galway ⏎ book	OOPR
t:geehrte frau brandt	OTON
t:gegen diesen bescheid	NMWM
t:geldig t m	NPNT
t:gender : male	OOPR
t:generat on :	PPPQ
t:get it to	UNPN
t:get £ #	QPOP
t:give again from	OOOS
t:go out on	ONPT
t:go to your	ONNU
t:go up .	TOPN
t:goes back to	NNOU
t:goes out on	ZLPK
t:goes up to	NQPQ
t:good for #	MOPT
t:good sold are	OOPR
t:good up to	LROT
t:grant for the	OWPJ
t:grant to you	OWPJ
t:grant up to	OQPP
t:greenville sc #	OUPL
t:ground rent from	SOPO
t:ground rent of	QOPP
t:gst $ #	NOPS
t:guarante up to	NTPN
t:guarantee on your	M]OF
t:guten tag frau	OMOT
t:guthaben von #	HNO[
t:gültig ab {x}	OQOQ
t:h # m	OOPS
t:h # on	OPPQ
t:h # ⏎	NNVN
t:h in a	OOPR
t:half $ #	VOPK
t:half of the	YMLN
t:half price .	NJOY
t:half r #	TOPM
t:half year from	SNPP
t:half year to	SOPN
t:half £ #	NPOS
t:hand therapy ⏎	ONPR
t:handelsrechnung nr .	NOPT
t:has an end	OSPN
t:has been employ	OPPQ
t:has been extend	OXOK
t:has been receiv	UNON
t:has been renew	ORPO
t:has not been	ZOOH
t:has promis us	MOMW
t:has to be	eQS7
t:has to pay	KOOW
t:hauptkarte n vorname	OOPQ
t:have been due	IPPW
t:have been paid	QPOP
t:have effect on	OVOL
t:have it back	OOQQ
t:have it before	NOOS
t:have it by	MNQT
t:have left the	L[MM
t:have moved your	PMPT
t:have not been	NOPS
t:have the money	OPOR
t:have to be	OWPJ
t:have to pay	RMMT
t:have your #	ROOQ
t:head of strategy	OOPR
t:head up that	OQPP
t:hear from us	ONOT
t:hear from you	OORO
t:heard from you	OSPN
t:here if you	OOPR
t:hereby certify that	OPPR
t:hereby summon to	PPPQ
t:hereby to the	PPPQ
t:het bedrag van	VOPL
t:het openstaande bedrag	UNNO
t:hi it's corran	OQSM
t:hire £ #	ROPO
t:hk ⏎ this	OPPQ
t:hkcc # svwz	NOPS
t:ho # #	PVPJ
t:hof ⏎ drei	ONPS
t:hold it until	TJSO
t:hold with us	NWOL
t:holder : chukwuemeka	OQPP
t:holder : you	OTPM
t:home depot sig	OPPQ
t:home loan emi	OOPQ
t:hostel galway ⏎	OOPR
t:hour . ⏎	POOQ
t:htm confidentiality agreement	NNPT
t:i e .	YROF
t:i have it	RPPO
t:iban bic eingang	OOPS
t:id # #	ORPO
t:id : #	NMPU
t:id : a	POPQ
t:id : de	ONPS
t:id no .	OOPR
t:if it isn't	URNK
t:if not paid	QOOP
t:if paid by	SPOO
t:if this isn't	TOON
t:if you book	INNZ
t:if you can't	MNXL
t:if you do	NOTP
t:if you have	MRSN
t:if you haven't	MSQP
t:if you join	NNOU
t:if you order	LLNZ
t:if you pay	UOOM
t:if you sign	NPOS
t:if you want	MRRN
t:if you were	OOPR
t:if you'd like	VOPL
t:if you're out	YNNK
t:if £ #	QOOQ
t:ihnen # €	KOOW
t:ihnen bis zum	MNOU
t:ihnen wird vorgeworfen	POPQ
t:ihr guthaben von	JOOX
t:im hof ⏎	ONPS
t:in # ⏎	PPPQ
t:in a #	OOPR
t:in advance by	TPOM
t:in advance ⏎	ROPP
t:in an empty	ROOP
t:in bereavement listen	POOQ
t:in by {x}	NNOU
t:in force until	NVOM
t:in force up	NQOR
t:in full .	RPPO
t:in full by	SONO
t:in full on	ONOS
t:in höhe von	QNOR
t:in one go	YNOJ
t:in order until	OWOJ
t:in our account	TPPM
t:in our client	TPPL
t:in our hand	VOOL
t:in place until	OQPP
t:in respect of	NTPN
t:in the draw	NNPT
t:in the hall	OOPR
t:in the hut	VOPK
t:in the last	RNOQ
t:in the library	OPPQ
t:in the mail	KPOV
t:in the office	QOOQ
t:in the shop	QNQO
t:in the uk	OPMT
t:in the week	NOOU
t:in the year	PNPS
t:in time and	OQPP
t:in time we	OOPR
t:in two halv	UOOM
t:in two part	TOPM
t:in use until	OMOT
t:in vier teilbeträgen	WPPJ
t:in witnes whereof	NNOT
t:in writ by	KVPO
t:in your account	ANMd
t:in your area	ONNU
t:in your bank	BNNb
t:in your case	PPOQ
t:in your name	OXOJ
t:in your postcode	POOS
t:in your road	PNPR
t:in your street	OMPS
t:inc . #	OPPQ
t:incident detail ⏎	POPR
t:includ in the	QPPP
t:inform you that	OMPS
t:information ⏎ effective	PXPH
t:installment $ #	UOPL
t:instalment # of	XOPI
t:instalment # £	SPPM
t:instalment of £	QPPP
t:instalment £ #	SPPM
t:instruction and the	NPPS
t:insur . ⏎	OOPR
t:insurance : from	OUPL
t:insurance ⏎ date	ORPO
t:interest # %	WSPF
t:interest earn on	POPQ
t:interest on your	QNPQ
t:interest party added	OOOS
t:interest rate on	OPPR
t:interest ⏎ file	RPOO
t:international sdn bhd	OOPS
t:internet transfer from	MPPS
t:internet transfer to	NPPR
t:into as of	PPPQ
t:into your account	FNO]
t:into your bank	NOPS
t:inv # {x}	LPPT
t:inv # ⏎	SNPO
t:inv no :	LMPW
t:invoice # due	KOPV
t:invoice # ⏎	QNOR
t:invoice : inv	TOPM
t:invoice date :	[KOJ
t:invoice date {x}	UOPL
t:invoice is for	OPPQ
t:invoice no .	OOPR
t:invoice no :	MNPT
t:invoice number #	]NPE
t:invoice number :	TOPN
t:invoice ⏎ #	QPPP
t:invoice ⏎ date	OOPR
t:invoice ⏎ invoice	PPPQ
t:ip # server	JNPX
t:is # .	ROOO
t:is $ #	QMNU
t:is about to	OXPJ
t:is back from	OOOR
t:is book for	NKOX
t:is clos on	NNPU
t:is coming to	NOOT
t:is done on	OTPN
t:is due at	ROPO
t:is due by	NTOO
t:is due on	QKTP
t:is due to	DWOV
t:is effective from	OLPU
t:is enter into	OOPQ
t:is expir on	OSPN
t:is fixed for	ONPS
t:is for a	OUOM
t:is for one	OVPL
t:is for the	OQPP
t:is free for	NOOT
t:is geldig tot	NVON
t:is gone after	NQPQ
t:is good for	NXOJ
t:is good to	PPPQ
t:is good until	NRPP
t:is grant up	OQPP
t:is here .	PMRP
t:is in force	MVON
t:is in place	OQPP
t:is in your	POOS
t:is made and	ONOS
t:is made hereby	PPPQ
t:is made on	QMPS
t:is need before	RNPP
t:is not a	NNNU
t:is noth to	LOPU
t:is now clos	MOOT
t:is now on	OOPS
t:is on its	KLMa
t:is on {x}	ROSL
t:is only good	OQOQ
t:is over on	LaOH
t:is owed to	SOOO
t:is paid by	SPPN
t:is paid up	OWPJ
t:is payable on	SMPP
t:is plann for	ONPS
t:is ready .	OOSO
t:is schedul for	UMPO
t:is to be	mGM>
t:is to certify	POPQ
t:is to say	SQOM
t:is up on	IaOG
t:is valid only	OQOQ
t:is valid till	NVPL
t:is valid until	OLPU
t:is valid up	OSPN
t:is want by	QOPP
t:is your to	SPPN
t:is your until	OTPM
t:is {x} .	OOPR
t:is £ #	UMNP
t:is € #	TOOM
t:isn't here by	UONN
t:issu : {x}	QUOL
t:issu by tui	OOOS
t:issu on :	OQPP
t:issu to :	PRPN
t:issu {x} ⏎	TYOD
t:issue date :	MWPL
t:issue date de	LMOY
t:issue date {x}	UUOF
t:issue {x} ⏎	TWOF
t:ist am {x}	NSNQ
t:ist bis zum	MSVJ
t:ist die rechnung	OOOR
t:it . ⏎	LOPU
t:it arriv by	QOQO
t:it back by	LOQT
t:it back to	NOQR
t:it by the	SPON
t:it can be	KWOO
t:it ends on	NTPN
t:it expir on	OTPM
t:it in an	ROOP
t:it in by	NORQ
t:it in the	QOSM
t:it in your	GON]
t:it must be	POOR
t:it no later	VOOM
t:it on or	QPOP
t:it on {x}	NRPP
t:it reach us	TPON
t:it replac the	NNOU
t:it should arrive	OONT
t:it stop on	NRPP
t:it to me	WOMM
t:it to the	OOQQ
t:it to us	OOTO
t:it to your	PMPS
t:it up by	YMLN
t:it was due	JPPV
t:it will be	KRNU
t:it with $	OPPQ
t:it'll be in	LOOV
t:it's corran power	OQSM
t:its : co	OOPR
t:its close on	NQOQ
t:its end on	NVPL
t:its money on	NOPS
t:its term on	OUPL
t:its validity on	OQPP
t:its way and	MNOU
t:jahresbeitrag von #	XOPI
t:jasmin terhoeven geboren	OMOV
t:je # €	WPPJ
t:john smith ⏎	OMPT
t:judge date :	ONPT
t:judgment was enter	PPPQ
t:just a nudge	NXOK
t:k filed with	OOPS
t:k plan ⏎	OOPR
t:ka # #	OTPM
t:kaution von #	ONOT
t:kindly let us	TPNN
t:kindly make payment	SPOO
t:kino im hof	ONPS
t:kl # ⏎	OSPO
t:km h in	OOPR
t:kontoauszug nummer #	OOPR
t:kraftfahrtversicherung nr .	OOPS
t:kref hkcc #	NOPS
t:ksh # .	ONOS
t:ksh # by	SOPN
t:ksh # ⏎	UMNP
t:kw ⏎ l	PPPQ
t:kwh on or	NNPU
t:können sie bis	NQUL
t:l # #	OOPR
t:la junta del	NNOU
t:la période du	MOOU
t:ladwp com #	POPQ
t:lamplighter hostel galway	OOPR
t:landlord has until	OMOU
t:lane will be	OQOP
t:last bill $	MPPT
t:last date for	XSPE
t:last day :	LWPM
t:last day for	ZMSF
t:last day is	NUOM
t:last day of	J^NI
t:last day to	RLUM
t:last done {x}	NOPS
t:last gave on	POPQ
t:last pay increase	KPPV
t:last payment receiv	KOOV
t:last service :	NSPO
t:last time on	NTPN
t:last work day	NSOO
t:lastschriftmandat erteilen .	OOOS
t:late fee of	TOPN
t:later than {x}	MNQS
t:latest information .	NOPT
t:lbs # y	MNPU
t:le {x} .	NPPR
t:le {x} et	PNTO
t:le {x} ⏎	TOPN
t:lease agreement ⏎	POPQ
t:lease expir on	OTPM
t:lease is up	NQPP
t:lease on the	ORPO
t:lease term :	NVPM
t:lease term is	OVPL
t:lease term shall	NPPR
t:leav us on	MNPU
t:leav your account	_NPD
t:leav your bank	SNQM
t:leave canada by	LaLK
t:leave canada on	QSPL
t:leave it in	UONM
t:leave to remain	OVOL
t:leave your account	VNPL
t:left . it	NUPN
t:left . ⏎	OQPP
t:left : #	MZOJ
t:less than #	NQSN
t:let me have	POSN
t:let me know	LOWN
t:let us have	VNQK
t:let us know	MOTP
t:letter agreement dated	POPQ
t:letter ⏎ date	POPQ
t:licence for the	OPPQ
t:licence for your	ORPN
t:licence to occupy	OTPM
t:licence with the	OQOP
t:licence you hold	OUPM
t:liefer und leistungsdatum	ONPT
t:like to see	PQOP
t:like to spread	VOPL
t:limit total available	SPPM
t:limit total minimum	SPPM
t:limite de paiement	ZNPH
t:listen held on	POOQ
t:loan a c	XNPJ
t:loan emi neft	OOPQ
t:local tax #	OOPR
t:lodg with the	PORP
t:look after your	ONPS
t:look at the	ONOS
t:look at your	ONPS
t:look for it	NOOT
t:look forward to	PPOQ
t:look out for	KNNY
t:lose its validity	OQPP
t:lot # ⏎	RNPP
t:lot . ⏎	OPPQ
t:ltd . from	ONPS
t:límite de pago	WMOM
t:m . kowalchuk	NRPP
t:m . on	PUPK
t:m . standard	OSPO
t:m . ⏎	NPXJ
t:made and enter	OOOS
t:made hereby to	PPPQ
t:madison wi #	POPP
t:male ⏎ date	PNPR
t:manufacturer's guarantee on	OSPN
t:march ⏎ #	OPPQ
t:may owe ⏎	OUPL
t:may pay one	VPPK
t:me by sat	PPOQ
t:me by {x}	MONU
t:me have it	NPTO
t:me know by	LOWN
t:member number :	POPQ
t:merci de nous	RNUK
t:meter detail bill	OOPR
t:meter read :	ONPS
t:meter read {x}	RPPN
t:mi # nashville	POPQ
t:mi # ⏎	POPQ
t:michael chang ⏎	ONPS
t:microsoft corporation ⏎	PMPT
t:mid term {x}	OMOU
t:midnight on {x}	OOOS
t:midnight {x} ⏎	POPQ
t:minimum payment #	QPNQ
t:minimum term is	OVPL
t:minut of the	NOOT
t:minute presentation on	OPOR
t:mit verwarnungsgeld ⏎	POPQ
t:monday {x} .	NNOU
t:monday {x} ⏎	OOOR
t:money in by	UPNM
t:monsieur ⏎ la	OOPR
t:month . ⏎	NNOU
t:month commenc on	MTPO
t:month commenc {x}	OWPK
t:month ⏎ from	VPPJ
t:monthly amount $	ZOPG
t:monthly service fee	NOOT
t:monthly topical parasite	ONPS
t:motor insurance ⏎	PRPN
t:mountain view ca	ORPP
t:moved out on	ONPS
t:moved your flight	PMPT
t:mr rawcliffe ⏎	PRPN
t:mrn : #	OOPR
t:muddy paws kennel	OPPQ
t:must arrive by	POWK
t:must be done	QOSN
t:must be in	XOOJ
t:must be lodg	JSWL
t:must be paid	WMMO
t:must be postmark	UOOM
t:must be receiv	TOSJ
t:must be renew	NTOO
t:must be replac	MWNN
t:must be with	MMTR
t:must clear by	TONN
t:must have left	L[MM
t:must have the	RPRM
t:must leave canada	LaLK
t:must not arrive	OQOQ
t:must reach the	MNZK
t:must reach us	VNRJ
t:mutual non disclosure	ONOT
t:mutual nondisclosure agreement	POPR
t:n # #	MRPR
t:n # du	POPR
t:n # th	OVPK
t:n # ⏎	SVPG
t:n vorname nachname	OOPQ
t:name : john	ONPS
t:name : michael	ONPS
t:name : microsoft	PMPT
t:name : ngaire	PNPR
t:nashville mi #	POPQ
t:nasr food inc	OPPQ
t:nd edition #	OOPR
t:need . ⏎	PNPR
t:need it by	TONN
t:need the $	SPON
t:need to be	OXOI
t:need to pay	KNOY
t:neft # #	OOPQ
t:net # .	SOPN
t:net # ⏎	aNPG
t:net pay #	MPPS
t:new day ⏎	OOPR
t:new rate will	OOPR
t:new year's day	PORN
t:new york ny	VPPK
t:newsletter reader you	POPR
t:next bill around	NNOU
t:next bill date	TYPC
t:next draw :	OOOR
t:next meter read	KNOY
t:next of kin	RQPM
t:next page ⏎	SPPM
t:next schedul read	JKOa
t:next statement will	ONPS
t:next £ #	TOPM
t:ngaire tuhoe dob	PNPR
t:night from £	NPPR
t:no # #	NOPS
t:no . #	KhIC
t:no . :	OOPS
t:no . ⏎	ROPO
t:no : #	JJP]
t:no : cs	NNPT
t:no : inv	OOPR
t:no cs #	ONPS
t:no good after	OQOQ
t:no later than	XH[E
t:no lesson on	PPPQ
t:no longer be	NWOM
t:no service on	OOPQ
t:noch bis zum	NXNL
t:non disclosure agreement	NNOU
t:nondisclosure agreement this	PPPQ
t:north side {x}	ONOS
t:not arrive after	OQOQ
t:not be renew	NUPM
t:not later than	UJVL
t:not paid by	TOOM
t:not valid after	OQOQ
t:note # ⏎	POPQ
t:noth to pay	IMN[
t:notice . ⏎	RMOR
t:notice date :	OOPS
t:notice no .	PNPR
t:notice of assessment	OMOT
t:nous faire parvenir	VNOL
t:nov dec jan	OOPQ
t:now $ #	MPTP
t:now clos .	MOOT
t:now due $	RPPO
t:now £ #	QTPK
t:nr . #	GXOS
t:nuestro almacén el	OOPR
t:number # #	WZO@
t:number # ⏎	MOOU
t:number . ⏎	OOPR
t:number : #	LFO_
t:number : ren	OUPM
t:number : xxxxxx	OPPQ
t:number ending #	NOPT
t:nummer # #	OOPR
t:nun opt :	OPPQ
t:nur noch bis	KSLU
t:ny # #	SPPM
t:o # #	PNPR
t:o . box	NOPT
t:occupancy tourism #	NOPT
t:of # %	QPOP
t:of # :	TNPN
t:of # euro	VNNN
t:of # is	UMPO
t:of # must	OPOR
t:of # on	SOPN
t:of # per	RPPO
t:of # was	NOPS
t:of # will	MMPW
t:of # ⏎	eOL@
t:of $ #	]JMK
t:of admission :	POPQ
t:of assessment year	ONOT
t:of birth :	LGO]
t:of birth date	NNPT
t:of busines on	RPON
t:of cover :	OSPN
t:of date and	POPQ
t:of date on	OZPG
t:of due receiv	NPPR
t:of each month	RNPQ
t:of employment :	OOPR
t:of examination :	OOPR
t:of expiration date	OPPQ
t:of expiry date	LaOE
t:of expiry ⏎	O]PD
t:of insurance :	OZPG
t:of insurance from	OVPK
t:of issue :	NRPP
t:of issue date	KLOZ
t:of issue {x}	VVNF
t:of join :	OOPQ
t:of kes #	SOPN
t:of ksh #	ONPT
t:of motor insurance	OTPM
t:of pinckney corner	ONOT
t:of r #	QOOQ
t:of registration :	OOPR
t:of rs #	SOOO
t:of rs .	UNPM
t:of service :	OTPM
t:of service description	OOPR
t:of the bank	ROPO
t:of the company	OOPR
t:of the month	WMOM
t:of the parti	MOOU
t:of the registrar	RONR
t:of the wedd	RNOP
t:of this bill	OOPR
t:of this notice	NMSR
t:of usd #	SOPN
t:of your account	XOPI
t:of your bank	QRPM
t:of your lease	OQPP
t:of your pension	QOPP
t:of {x} #	OOPS
t:of {x} .	OPOS
t:of {x} and	PPPQ
t:of {x} to	PVPK
t:of £ #	WFKX
t:of € #	IQOW
t:off on all	ONPS
t:off when you	OLPT
t:off your card	TMOP
t:office not later	RORL
t:office of the	NNOU
t:ohne abzug bis	[MNJ
t:omer st at	POPQ
t:on : {x}	ROOP
t:on account £	WOOK
t:on baggage :	MNPU
t:on balance transfer	OQPP
t:on form #	OOPS
t:on its way	MLMZ
t:on new year's	PORN
t:on next page	SPPM
t:on or about	JNPX
t:on or after	IMM]
t:on or around	NOPS
t:on or before	eQN<
t:on or just	SOPN
t:on purchas ends	OQPP
t:on recycl paper	TPPM
t:on sale until	ONPS
t:on second home	PPPQ
t:on the #	PORO
t:on the back	VNNO
t:on the day	QOOQ
t:on the first	SOOO
t:on the last	IQOV
t:on the morn	SOON
t:on the new	OQOQ
t:on the night	OOPR
t:on the register	OQSM
t:on the {x}	POPQ
t:on to it	ONSP
t:on tuesday {x}	OOSO
t:on us .	NOOS
t:on your account	LSOR
t:on your boiler	OQPP
t:on your card	DSO[
t:on your deposit	POPQ
t:on your mortgage	NSOO
t:on your roof	NTPO
t:on your student	POOR
t:on {x} #	OPPQ
t:on {x} .	NJOY
t:on {x} ;	QNWJ
t:on {x} and	SPMP
t:on {x} at	PSVG
t:on {x} or	MNPT
t:on {x} so	SQNM
t:on {x} the	RPPO
t:on {x} ⏎	TSLM
t:on ⏎ #	NSPO
t:one . ⏎	QMOS
t:one $ #	QPPP
t:one cheque by	XPPI
t:one go by	WPOJ
t:one go on	QOPP
t:one in your	NTOO
t:one weekend :	OONS
t:one year start	OVPL
t:only good until	OOPR
t:only if the	RROM
t:only up to	OQOQ
t:op {x} .	ROTL
t:open # am	NPMU
t:open balance #	NOPS
t:open date :	ONPT
t:open late on	NNTQ
t:open on {x}	OOTN
t:open until #	ONPT
t:open {x} ⏎	OVUE
t:or before the	XONK
t:or before {x}	PNNT
t:or just after	SOPN
t:or three equal	VPPK
t:or {x} .	OOPS
t:or £ #	OOOS
t:ord # reg	OPPQ
t:order . the	QOPO
t:order plac by	MOPT
t:order to pay	QPPO
t:order you set	RMOR
t:other $ #	RPPN
t:other party .	OOOR
t:other r #	POPQ
t:our account by	TPOM
t:our client account	TPPL
t:our hand by	TPOM
t:our letter of	POPQ
t:our record show	PRPN
t:our ref :	OOPR
t:our reference :	OPPR
t:our warehouse on	OOPS
t:our £ #	POPQ
t:out for the	QNPQ
t:out of date	O]PD
t:out of the	HR^I
t:out of your	^JOI
t:out on {x}	TORK
t:out to you	NPOS
t:over # s	MOPT
t:owe $ #	RPOO
t:owe ⏎ service	OWPJ
t:owed to you	MOOU
t:owing $ #	SPPM
t:oyo # resort	OOPR
t:p # ⏎	PMPS
t:p a .	PRPN
t:p m .	QPPN
t:p o .	NOPT
t:p ⏎ ren	OWPI
t:pa # ⏎	M[OJ
t:page # of	^?NU
t:page ⏎ bill	SPPM
t:paid $ #	DOO^
t:paid by card	HOOZ
t:paid by the	KOOW
t:paid by {x}	PQOP
t:paid for by	POOQ
t:paid in advance	TONO
t:paid in full	ROPP
t:paid into your	KNPW
t:paid on or	TOON
t:paid on the	OPPR
t:paid to you	JMOZ
t:paid up by	TOOM
t:paid up to	OYOI
t:paid with thank	OOOS
t:paid within #	QOPQ
t:paid {x} ⏎	POPR
t:paid ⏎ #	UOPL
t:paper ⏎ bill	TPPM
t:paranca statement date	ROPO
t:parasite contr {x}	OOPR
t:part of your	PRPN
t:party added no	OOOS
t:parvenir pour le	SOPO
t:passport no .	OQPP
t:patient id :	NNPS
t:patrick's day clos	OOOR
t:paws kennel ⏎	OPPQ
t:pax s :	PPPQ
t:pax s ⏎	OPPQ
t:pay # by	RPOO
t:pay $ #	UOOM
t:pay at the	SPON
t:pay before spot	POPQ
t:pay by {x}	LOUP
t:pay in full	QPOQ
t:pay no later	TPPM
t:pay noth until	NOPT
t:pay on or	SPPN
t:pay one cheque	VPPK
t:pay online before	TOOM
t:pay online by	RPPN
t:pay period :	OLPU
t:pay the claimant	TPPL
t:pay this amount	ZOOI
t:pay within #	UOPL
t:pay you #	JPPV
t:pay you the	IPOX
t:pay £ #	SNMR
t:payable by you	WOPJ
t:payable by {x}	MPOT
t:payable in advance	VOPK
t:payable on or	YNOK
t:payable to the	QOOQ
t:payable to you	KNOX
t:payment # $	VPPK
t:payment # ⏎	WONL
t:payment $ #	POPQ
t:payment at the	ROPP
t:payment date :	IOPX
t:payment due :	IOPX
t:payment due date	YKOM
t:payment is due	QOPP
t:payment must clear	TONN
t:payment of #	TOPN
t:payment of $	HOPY
t:payment of £	VOPK
t:payment on account	]OOE
t:payment receiv on	OPPQ
t:payment will be	GNOa
t:payment £ #	aOMG
t:pencill you in	OOPQ
t:pension $ #	MPPT
t:pension was too	POPQ
t:per person depart	OPPQ
t:per share payable	OOPR
t:period # ⏎	PORO
t:period . ⏎	OURK
t:period : effective	PTPM
t:period : {x}	KQOV
t:period days zone	POPQ
t:period from {x}	OXPI
t:period is from	OUPL
t:period of cover	OSPN
t:period of insurance	NaOG
t:period up to	PQPO
t:period {x} to	PYOH
t:period {x} {x}	TNPN
t:period ⏎ {x}	ONPS
t:periodo de facturación	NMPU
t:periodo facturado :	ONPS
t:permit for the	OSON
t:permit for your	OPPQ
t:permit no .	ORPO
t:person buchbar nur	NOOS
t:personen buchbar vom	NOOT
t:pick up from	ONOT
t:pick up until	NKWO
t:piece total #	MNPU
t:pinckney corner north	ONOT
t:place of birth	OOPR
t:place of issue	OQPP
t:plainview tx #	QOPP
t:plan : #	LYPK
t:please disregard the	OPOR
t:please note the	LMOX
t:please pay by	UNON
t:please pay the	QPPO
t:please pay £	OPOR
t:please remit by	UPNM
t:plot # b	OPPQ
t:pls pay by	QPPO
t:plus tard le	ZKLO
t:pm . ⏎	NOVM
t:pm on {x}	OOPR
t:pm to #	OOPR
t:po box #	MWOL
t:policy declaration ⏎	PNPS
t:policy effective date	MHPa
t:policy expir on	PVPK
t:policy no .	OOPR
t:policy number #	OUPL
t:policy number :	KPOV
t:policy period .	NYPJ
t:policy period :	NfO<
t:policy period is	OUPL
t:policy period {x}	OaP@
t:policy start date	OSPN
t:policy to renew	OORP
t:policy will be	NPPR
t:polstermöbel nur vom	OOPR
t:porirua # due	POPR
t:post to you	NRKU
t:postmark no later	RPPO
t:pour la période	NOOT
t:power of attorney	OTPM
t:power will be	QPPO
t:premium $ #	PWOJ
t:premium of £	SOPN
t:premium retail #	NOPT
t:prend fin le	K^NJ
t:president its :	OOPR
t:price held until	OOPR
t:price is due	VOOL
t:price of one	NNNV
t:principal's desk ⏎	POPR
t:print on :	PPPQ
t:print on recycl	TPPM
t:prize . ⏎	SOOO
t:pro is over	SQPM
t:pro person buchbar	NOOS
t:probate was grant	PPPQ
t:pt visa b	OPPQ
t:purch # #	OPPQ
t:purchas ends on	OQPP
t:purevax rabi vaccine	OOPS
t:put it right	SOOO
t:put us in	QPNQ
t:pvt . ltd	ONPS
t:période du {x}	NNOU
t:quartal bezirk #	OOPR
t:quarter that began	NOOS
t:question . ⏎	OOPS
t:quickborn ⏎ finanzreport	NOPR
t:r # #	x@J>
t:r # .	SOOO
t:r # by	SOOO
t:r # ⏎	UOON
t:r . ⏎	OOPR
t:rabi vaccine #	OOPS
t:ran out on	NKPW
t:rate # %	SSPJ
t:rate # €	YOPH
t:rate of #	MRPR
t:rate on your	NWPK
t:rate shown are	NKOX
t:ray t hand	ONPR
t:raymond c .	OSPN
t:re : amendment	POPQ
t:re enrol pay	POPQ
t:reach its end	OQPP
t:reach the treasurer	QONQ
t:reach us by	cLOC
t:reach us no	QORN
t:reach us on	MMPV
t:reach you by	IMM]
t:reach your bank	NONU
t:read : #	QOPP
t:read date :	NOPT
t:read date ⏎	MLOX
t:read diff total	PPPQ
t:reader you can	POPR
t:ready for collection	XNPK
t:receipt cs #	OOPR
t:receipt date :	OOPQ
t:receipt no :	OOPR
t:receipt ⏎ receipt	OOPR
t:receiv $ #	OOOR
t:receiv {x} ⏎	NROQ
t:receiv £ #	LPPU
t:recevrez # €	MOPT
t:rechnung # #	LNPW
t:rechnungswährung : eur	ONPT
t:rechnungszeitraum : {x}	ONPS
t:record show that	PNPR
t:recycl paper ⏎	TPPM
t:ref # #	NRPP
t:ref : #	OOPR
t:reference : #	OOPR
t:reference is made	PPPQ
t:referenz iban bic	OOPR
t:refund $ #	KOPV
t:register of title	OOPR
t:registration as a	OUPL
t:rehearsal for the	PPPQ
t:remain in force	OUOL
t:remind you that	QUPK
t:remit $ #	QPPO
t:ren # ⏎	OUPM
t:renew your domain	OPPR
t:renewal declaration effective	OTPM
t:renewal notice ⏎	QPPO
t:rent $ #	RPPO
t:rent for the	YMOJ
t:rent of #	ROPO
t:rent of £	NOPT
t:repa pris du	OPPQ
t:replac the one	NOOT
t:reply to this	NOWL
t:report date :	PPPQ
t:residencia caduca el	NWOL
t:resident ⏎ the	POPR
t:residential or religiou	POPQ
t:respect of the	NRPP
t:restmüll : {x}	ONPS
t:result will be	OOOS
t:retail # {x}	OOPR
t:retail store #	OPPR
t:retention agreement dated	POPQ
t:return after christma	OMOT
t:return is due	LNTR
t:return the sign	NPTN
t:return to you	NNPT
t:ridzuan # ⏎	OOPR
t:right to use	OPOS
t:rm # ⏎	QOPP
t:road tax on	PROO
t:roll over .	NPPS
t:room chrg premium	NOPT
t:rosalinda d .	OWOK
t:roy ⏎ date	POPR
t:rs # .	KOPV
t:rs # is	WOPK
t:rs # ⏎	SPPN
t:rs . #	nEN>
t:rt # city	OOPR
t:rt # occupancy	NOPS
t:rt # room	OPPQ
t:runs from {x}	ONQQ
t:runs out on	NaOG
t:runs up to	OMPT
t:runs {x} through	POPR
t:runs {x} to	SNPO
t:régler avant le	ZLNL
t:s # #	OOPR
t:s : #	PPPQ
t:s : {x}	NaPB
t:s $ #	PLMV
t:s ⏎ date	OOPQ
t:sa # date	OPPR
t:safety certificate for	PSPN
t:said no .	WPOJ
t:salary period :	POPR
t:sale expir :	OJPX
t:sat # #	LOPV
t:saturday {x} ⏎	ONNU
t:saw you on	ONPR
t:sc # ⏎	OTPM
t:scaffold goes up	ONPS
t:schedul read date	JKOa
t:schedule town of	ONOT
t:schedule ⏎ policy	PQPP
t:scout ⏎ winter	ONOS
t:se cargará en	VMON
t:se termine le	MVON
t:seat # a	POPR
t:seat # ⏎	MTPP
t:sec # #	OOPR
t:second half of	TOON
t:second payment on	VPPK
t:second £ #	SPPM
t:securiti and exchange	OOPS
t:see it by	LONW
t:see you on	OOPR
t:sees you through	PRPN
t:sehr geehrte frau	LVMQ
t:sehr geehrter herr	MWLO
t:self assessment statement	ROPP
t:send it back	LQTO
t:send it before	QKNW
t:send me your	ROVJ
t:send us a	NNWM
t:sent to your	LNOX
t:sepa lastschriftmandat erteilen	OOOS
t:sera prélevé le	XOPI
t:server # #	JNPX
t:service addres :	OOPR
t:service addres bill	OOPR
t:service date :	OUPL
t:service date s	LbPC
t:service description charg	OOPR
t:service fee question	OOPS
t:service period :	OLPV
t:service start date	OKPV
t:session # {x}	OPPR
t:set off on	SOPN
t:settle up by	UOON
t:sex : m	POPQ
t:shall be credit	LOPU
t:shall be for	NNPS
t:shall be remitt	POPQ
t:shall commence on	NOPS
t:shall not be	OOOS
t:shall pay the	ROPO
t:shall terminate on	NWPL
t:share $ #	SPON
t:sheet # of	NOPS
t:should arrive by	NNKX
t:should be in	RPNP
t:should be with	LLPW
t:should clear by	OOPR
t:should reach you	KNMZ
t:should see it	KOOV
t:should show up	NOOT
t:show in the	UOON
t:show on your	OOOS
t:show week runs	OOQP
t:shut at #	OOPQ
t:shut for the	SPPN
t:si vous payez	XOOI
t:sich bitte bis	MNWM
t:sie bis zum	OLVO
t:sie den betrag	VNMO
t:sie den rechnungsbetrag	TOOM
t:sie mir das	SNNQ
t:sie spätesten am	XMTH
t:sig purch #	OPPQ
t:sign and send	NOWK
t:sign up by	KMLa
t:since {x} .	OXOI
t:since {x} and	OQOQ
t:since {x} ⏎	PQPP
t:singapore # due	QNPQ
t:slx # b	NVPL
t:small busines check	JOPW
t:smith ⏎ pay	ONPS
t:so could you	SOON
t:so if you	RQNO
t:so that it	ROPN
t:so that we	NORQ
t:so you can	MOPT
t:soit au plus	TOPM
t:sold are not	OOPR
t:sort it by	WONL
t:speed offence ⏎	OPTM
t:spend £ #	NPPR
t:spend € #	OOPR
t:spot are releas	POPQ
t:spouse : was	PPPQ
t:spread it dated	VOPL
t:sr # %	OOPR
t:st at ement	POPQ
t:st duckworth scout	ONOS
t:st patrick's day	OOOR
t:standard time ⏎	OQPP
t:start again on	SOPN
t:start date :	NOPT
t:start from {x}	ORPO
t:start up again	OOPR
t:start {x} #	ORPO
t:start {x} ⏎	OXOK
t:statement as at	POPR
t:statement check date	PNPS
t:statement clos date	OOPR
t:statement date :	PLOU
t:statement from :	PNPR
t:statement of account	OOPR
t:statement period :	ONPR
t:statement period {x}	PLPU
t:statement will be	NNPU
t:statement ⏎ statement	ONPR
t:statement ⏎ this	POPQ
t:statu : active	OWOK
t:statu d #	ONPS
t:stay # h	OOPR
t:steel pipe ⏎	PPPQ
t:still be claim	OORP
t:still unpaid on	WOPK
t:stop being valid	OOPR
t:stop work at	OSPN
t:stop work on	OXOJ
t:store # credit	OPPR
t:su cuenta el	WNOL
t:su tarjeta de	NZOJ
t:subs £ #	NOPS
t:suite # ⏎	SOPN
t:sum of #	QOPP
t:sum of £	OPPQ
t:summary as of	OOPR
t:summary ⏎ beginn	OPPQ
t:summon to appear	NOPS
t:sunday to thursday	NOOT
t:supplemental information ⏎	PXPH
t:sur le réseau	OOPR
t:sur votre compte	VMON
t:surgery : flu	OPPQ
t:svp head of	OOPR
t:sweet marisol's cake	ORPO
t:switch off on	MYPJ
t:t # hk	OPPQ
t:t # ⏎	NOPS
t:t hand therapy	ONPR
t:take care of	QOOP
t:take place on	MMOW
t:taken at the	OPPR
t:taken from your	TMPO
t:taken off your	ROQN
t:tan wei ling	OLMX
t:tax # %	NOPS
t:tax # rd	UNPN
t:tax $ #	UOPL
t:tax expir on	PTPM
t:tax invoice ⏎	NNPS
t:tax on the	PROO
t:tax parcel #	JPPW
t:tax year #	OOPS
t:tax year ended	NNOT
t:tb # #	NOPS
t:te betalen :	SOPN
t:te betalen vóór	UOOM
t:teilbeträgen zu je	WPPJ
t:tel : #	OOPR
t:tell us by	KN[K
t:tell us of	NOUM
t:tell us what	ONUM
t:ten work days	JOPW
t:tenancy of the	OYPH
t:tenancy start date	OOPS
t:terhoeven geboren am	OMOV
t:term # open	OOPQ
t:term : #	ZUOA
t:term are #	WOPK
t:term begin on	PPPQ
t:term due {x}	KOPV
t:term is for	OVPL
t:term of this	NQPQ
t:term shall commence	NPPR
t:term {x} to	OLOV
t:term £ #	PPPQ
t:term ⏎ the	MRPQ
t:th ave po	OVPK
t:than you paid	VPOL
t:than {x} .	MNRS
t:thank for your	LOPU
t:thank you !	MOPT
t:thank you .	SOQM
t:thank you for	JIO_
t:that come to	ORPO
t:that day .	OPTM
t:that fell due	JOOW
t:that is by	NM[J
t:that it arriv	QOQO
t:that was due	OOPR
t:that you were	POPR
t:that £ #	SOPN
t:the # %	PTPL
t:the # for	PPOQ
t:the # on	SOPM
t:the # st	UOPL
t:the # th	TNOO
t:the $ #	DNNa
t:the agreement dated	PPPQ
t:the agreement is	NNOT
t:the arrear of	OPPR
t:the back of	SOPN
t:the balance of	TOPM
t:the bank holiday	QMOS
t:the bank said	WOOK
t:the barcode on	OOPR
t:the bill period	OPPQ
t:the bonspiel unles	ROOO
t:the card on	QOPQ
t:the close of	SQOM
t:the co op	ROPN
t:the collection plann	MOOT
t:the confidentiality agreement	PPPQ
t:the content will	NPPR
t:the corn exchange	OOOS
t:the cost of	ROPO
t:the court gave	OQPP
t:the cover on	ORPO
t:the date of	TSPJ
t:the day after	UMPO
t:the day before	UOPL
t:the deposit account	OOOT
t:the desk :	QOPP
t:the desk by	OPNS
t:the direct debit	MNOV
t:the due date	MOPT
t:the end of	R^NA
t:the fee of	QPOP
t:the fire station	OOOT
t:the first being	POPQ
t:the first day	ROOO
t:the first of	WOPJ
t:the first payment	ROPP
t:the first time	TNPN
t:the first £	QOPO
t:the flower rota	NPWL
t:the form by	RONQ
t:the free #	N[PG
t:the gas safety	ORPO
t:the gate on	OQOP
t:the ground rent	WMPM
t:the half year	QNOR
t:the heat in	NOOS
t:the home depot	OPPQ
t:the instalment of	QNOQ
t:the instalment that	SOPN
t:the insurer has	NOOT
t:the keys on	QWPI
t:the last #	OOPR
t:the last day	LZRH
t:the last on	VOPK
t:the last time	NTPN
t:the late fee	POPQ
t:the latest information	NOPT
t:the lease term	MVPN
t:the library between	PPPQ
t:the lot .	ROOO
t:the mail by	MPMW
t:the meet itself	OOPR
t:the meet of	TOPM
t:the minut of	OOPR
t:the money by	UOMP
t:the money in	TPOM
t:the money is	SOOO
t:the morn of	SOON
t:the new rate	OOPR
t:the night of	OOPR
t:the occupational health	OQPP
t:the office by	QOSL
t:the other #	RSPK
t:the other $	SPPN
t:the other driver's	QONS
t:the other half	RPPN
t:the other party	NOSP
t:the other r	POPQ
t:the other side	LNOV
t:the parti have	OOPR
t:the payment of	KPPV
t:the payment that	OPPQ
t:the period :	OMPT
t:the period ending	QSPL
t:the period of	POPQ
t:the period {x}	PQPP
t:the plant pot	OOOR
t:the policy period	OUPL
t:the premis on	LaOI
t:the price of	LNNX
t:the public on	OOPS
t:the quarter that	NOOS
t:the register of	PQPO
t:the registry on	MOSQ
t:the reminder dated	MPOT
t:the rest by	RPNQ
t:the retention agreement	PPPQ
t:the right to	OPSO
t:the salt road	POOR
t:the season on	OTPM
t:the second part	ROPP
t:the securiti and	OOPS
t:the sum of	VOPK
t:the system by	PPTM
t:the tax year	NOOS
t:the term of	OTPN
t:the treasurer by	YOLL
t:the two year	OTPM
t:the week of	MOOU
t:the year .	SOPN
t:the year ended	OOPR
t:the year to	RIOV
t:the £ #	RMLU
t:the € #	POOR
t:therapy ⏎ visit	ONPR
t:there is no	RRPM
t:there is noth	LOPU
t:there will be	NNPT
t:there'll be no	OOPR
t:they're in by	ROOO
t:this agreement is	NMOU
t:this amount by	QPOP
t:this bill to	OOOS
t:this certificate is	PSPM
t:this coupon .	OJOX
t:this invoice is	OPPQ
t:this is not	OOPS
t:this is to	OQPP
t:this lease agreement	ONPS
t:this lease shall	NVPL
t:this letter .	NNVN
t:this month .	ROOO
t:this nondisclosure agreement	PPPQ
t:this price is	OPOR
t:this will be	SRPL
t:this year .	QMQP
t:three equal ones	VPPK
t:three year .	MSPP
t:three year and	OVPL
t:through on {x}	XNPJ
t:through {x} ;	QOPP
t:ticket for the	QQNP
t:ticket no .	OOPR
t:tidwell fence weld	TQPL
t:time ! ⏎	OOPR
t:tina tyler ⏎	ONPS
t:title : svp	OOPR
t:title date :	OOPR
t:title title date	OOPR
t:titre de séjour	NWOL
t:to # %	NKOX
t:to # :	ORPP
t:to # am	OOPS
t:to # pm	MTTK
t:to # ⏎	OOPR
t:to $ #	QOOQ
t:to a close	NYPI
t:to akela by	QORN
t:to an end	KZNL
t:to and includ	UTPF
t:to be clear	YONJ
t:to be credit	QOPQ
t:to be given	ZOOG
t:to be hand	MOVO
t:to be here	TPON
t:to be in	YONJ
t:to be lodg	UOON
t:to be made	MOOU
t:to be on	TOSJ
t:to be out	MRNS
t:to be paid	sIJ9
t:to be renew	NVOL
t:to be settl	aNNH
t:to be submitt	KM[M
t:to be valid	ORPO
t:to be with	QORO
t:to certify that	NQOR
t:to claim .	POOR
t:to clear by	VONM
t:to common monthly	OOPS
t:to confidentiality agreement	POPQ
t:to do so	NQSN
t:to end on	NOOS
t:to file form	RPOO
t:to have effect	NXOJ
t:to have it	TOON
t:to invoice #	ZOPF
t:to invoice no	OOPR
t:to its close	NQOQ
t:to its end	OUPL
t:to its natural	OUOL
t:to keep the	PQNR
t:to keep your	TNOO
t:to make your	RMPQ
t:to me before	SOOO
t:to me by	WNOL
t:to midnight on	SRPL
t:to pay .	VOOL
t:to pay anyth	LMOW
t:to pay before	NOOT
t:to pay by	MOMW
t:to pay dr	NPPR
t:to pay on	TOPN
t:to pay the	MONV
t:to pay until	NOOT
t:to pay without	UOOM
t:to pay you	?ONd
t:to pay £	RONP
t:to reach us	YNNK
t:to reach you	KNOW
t:to run out	OWPK
t:to see it	OOOS
t:to see you	POPR
t:to small busines	NPPS
t:to spread it	VOPL
t:to that certain	OOOR
t:to the bank	PNTO
t:to the confidentiality	PPPQ
t:to the court	OOVK
t:to the office	NOWL
t:to the public	OOPS
t:to this summon	NOWL
t:to us before	OOSO
t:to us by	WMQK
t:to use the	OPOS
t:to you .	KOOW
t:to you :	JOOX
t:to you by	ENMa
t:to you for	NQPQ
t:to you on	CNIe
t:to you up	OWPK
t:to your account	LMOX
t:to your bank	NOOU
t:to your card	OLOW
t:to your saving	QNPQ
t:to your visa	ROOP
t:to {x} .	QJQT
t:to {x} :	YNOI
t:to {x} ⏎	QKJZ
t:to £ #	QOOQ
t:together with your	SNPN
t:told to pay	OPOS
t:top it up	VNNN
t:top up of	ROPO
t:topical parasite contr	ONPS
t:tot en met	L[RG
t:total # kg	MNPU
t:total # ⏎	VOPK
t:total : #	ROPO
t:total $ #	SONP
t:total amount due	VOOM
t:total available credit	SPPM
t:total credit limit	SPPM
t:total minimum due	SPPM
t:total now due	UONM
t:total rs .	WOPK
t:total usage ⏎	PPPQ
t:total used next	NNPU
t:total £ #	RPPO
t:town of pinckney	ONOT
t:transaction fee of	OPPR
t:transfer from small	MPPS
t:transfer it by	OOOS
t:transfer the #	ROOP
t:transfer to small	NPPS
t:travaux sur le	OOPR
t:try again on	ROPO
t:try your card	YMPJ
t:ttc : #	TOPM
t:tui asset management	OOOS
t:turn into a	TPPM
t:twelve # month	NUPM
t:two year .	MaOH
t:tx # due	QOPP
t:tyler ⏎ dated	ONPS
t:type number .	OOPR
t:uhr . ⏎	ONVM
t:uhr statt .	MOOU
t:uhr ⏎ beitragsrechnung	OOPR
t:uiterste betaaldatum :	UMUI
t:um # uhr	KNNY
t:um überweisung bis	UOOM
t:und leistungsdatum :	ONPT
t:und vier personen	NOOT
t:under # s	QNPQ
t:unfit for work	OQPP
t:unihakka international sdn	OOPS
t:unit # ⏎	QOPQ
t:unit b #	PRPN
t:unles they're in	ROOO
t:until # :	OSPN
t:until # pm	ONPT
t:until midnight on	OLPU
t:until {x} .	MPJY
t:until {x} ⏎	OQPP
t:up at #	OOPR
t:up by {x}	LOOU
t:up for the	OOPR
t:up in the	ONPS
t:up to #	MQOR
t:up to and	UTPF
t:up to date	SSOK
t:up to midnight	SRPL
t:up to {x}	LMOX
t:updat the deposit	OOOT
t:upi # #	OOPR
t:us by #	NOWL
t:us by {x}	QQPO
t:us in fund	QPNQ
t:us know by	OPSO
t:us no later	RNQO
t:us of any	NOUM
t:us on or	QSOL
t:us to look	MNXL
t:usage ⏎ #	PPPQ
t:usd $ #	JMOY
t:use of the	OTPM
t:used next schedul	NNPU
t:used up to	MPOS
t:usual day new	NNOU
t:uw rijbewij is	NZOJ
t:v # #	NNPT
t:vaccine # year	OOPS
t:valid at midnight	POPR
t:valid from :	PPPQ
t:valid from {x}	O[NG
t:valid until :	PWPI
t:valid up to	OXOJ
t:valuta referenz iban	OOPR
t:van € #	ILN]
t:vecino : ⏎	NOOS
t:vehicle tax for	NUPM
t:veos : ridzuan	OOPR
t:verwarnung mit verwarnungsgeld	POPQ
t:verwarnungsgeld ⏎ ihnen	POPQ
t:vic # issue	OOPR
t:vier personen buchbar	NOOT
t:vier teilbeträgen zu	WPPJ
t:view ca #	NTPN
t:visa b a	OOPS
t:visa has been	OOOR
t:visit $ #	MPPT
t:vom {x} bis	KRMV
t:vom {x} ⏎	TNMP
t:von # eur	VMON
t:von # euro	XNOK
t:von # €	MGJb
t:votre carte de	NSOQ
t:votre compte le	VMON
t:votre titre de	NWOL
t:wage for the	ROPP
t:want its money	NOPS
t:was approv on	PPPQ
t:was born before	PPPQ
t:was clear on	OOPR
t:was due on	QNPQ
t:was due {x}	PPPQ
t:was grant on	POPR
t:was install on	POPQ
t:was issu on	POPQ
t:was paid by	NOPR
t:was paid in	OOPR
t:was paid on	POOQ
t:was post on	POPQ
t:was receiv on	OOPQ
t:was sent to	OOPR
t:was taken on	OOPR
t:was too high	PPPQ
t:water bill of	QPPO
t:water bill ⏎	QOPP
t:water will be	OMPT
t:way and should	NOOS
t:wdl atm #	OPPQ
t:we ask for	aOOG
t:we can hold	WMNM
t:we can only	NUSJ
t:we confirm that	OOPR
t:we expect to	OOPR
t:we gave you	NWPK
t:we got your	KOPV
t:we had your	NNPT
t:we have it	LORS
t:we have your	SROL
t:we hold it	RPON
t:we hope to	QOOP
t:we must have	QQQN
t:we need it	TPOM
t:we need to	POSN
t:we owe you	INPX
t:we pay you	LOOU
t:we receiv your	NOPS
t:we set off	ROOP
t:we will collect	ZOPG
t:we will pay	JOPW
t:we will send	MPPT
t:we wrote on	NOPT
t:we'd be grateful	SPON
t:we'd like to	OOPQ
t:we'll have the	LOMX
t:we'll keep it	NQTM
t:we'll take the	VPPK
t:we'll try again	TOON
t:we're in the	PPPQ
t:wednesday {x} ⏎	ONPS
t:wee dram £	NOPR
t:week . ⏎	MOPT
t:week ahead of	ROOP
t:week runs from	OOQP
t:weekend : {x}	OONT
t:weight : #	MNPU
t:weld llc ⏎	TQPL
t:went through on	MMPW
t:were born after	OOPR
t:were born before	OOOS
t:were exchang on	OMPT
t:what you owe	WOOK
t:when to file	RPOO
t:when you fetch	VOPL
t:when you spend	OLPT
t:whereof the parti	OOPR
t:which is to	ROPO
t:which was due	MNPU
t:wij verzoeken u	WOOL
t:will be added	OMOU
t:will be announc	OOOR
t:will be asked	SOSK
t:will be at	LQOS
t:will be automatically	VOPJ
t:will be bill	XOPI
t:will be cancell	OTPN
t:will be charg	dIOD
t:will be clos	NRPP
t:will be collect	SPPM
t:will be credit	MNPT
t:will be debit	aNPG
t:will be finish	OSPN
t:will be hand	NNPT
t:will be heard	ONPS
t:will be held	OOPR
t:will be in	BPLb
t:will be includ	LOPU
t:will be issu	OOPS
t:will be made	IOPY
t:will be mail	LOOV
t:will be no	OOPQ
t:will be off	NOOU
t:will be on	KONX
t:will be out	OQPQ
t:will be paid	GJOa
t:will be post	NMOV
t:will be produc	ONPS
t:will be publish	ONPS
t:will be put	SOPO
t:will be ready	NMOU
t:will be releas	NOPS
t:will be sent	JMOZ
t:will be shut	NLPV
t:will be switch	NUPM
t:will be taken	ZMOJ
t:will be with	LOOV
t:will bring it	MOOU
t:will call between	POPQ
t:will call on	OOPR
t:will cease on	OUPM
t:will cease to	OVPK
t:will collect £	VOPJ
t:will come home	POSN
t:will come on	OOPR
t:will end on	OPPP
t:will expire on	LWPM
t:will go into	OOPR
t:will go to	SNOP
t:will have the	LONW
t:will leave your	[NPG
t:will no longer	M]OH
t:will not be	LQOS
t:will pay the	JOOX
t:will reach you	NNPT
t:will show on	NOOT
t:will stop on	PTPL
t:wind up on	NWPL
t:winter break runs	POPR
t:winter fuel payment	JOOX
t:wir bitten um	TMTK
t:wir buchen den	UOPL
t:wir würden dann	OOOS
t:wird ihnen bis	KOOW
t:wird vorgeworfen am	POPQ
t:with $ #	QOOQ
t:with effect from	LTOQ
t:with me by	TOON
t:with the employer	OOPR
t:with the one	PSPM
t:with the securiti	OOPS
t:with us by	^OJI
t:with us on	QUOJ
t:with you by	EKKe
t:with your child	PORN
t:withdrawal date {x}	VOOL
t:within # days	aHWD
t:within # hour	LOSR
t:witnes whereof the	OOPR
t:work with children	OUPL
t:world book day	OJOY
t:would have been	FOPZ
t:would like to	SPON
t:write to the	NOXK
t:wrote on {x}	OPPQ
t:www ladwp com	POPQ
t:würden dann zu	OOOS
t:x # ⏎	QTPL
t:x r #	]OPD
t:x £ #	RNPP
t:xxxxxx # open	OPPQ
t:xxxxxx # ⏎	QPPO
t:y last done	MNPU
t:year # ⏎	PTPL
t:year . it	NVOL
t:year . you	OUPL
t:year . your	OUPL
t:year . ⏎	MMPU
t:york ny #	VPPK
t:you # by	LPPU
t:you . the	RSOL
t:you . your	NPPS
t:you . ⏎	MNQT
t:you : #	POOR
t:you : were	POPQ
t:you ? ⏎	PPPQ
t:you $ #	FNO]
t:you are hereby	NSOO
t:you are requir	NUOO
t:you are to	QOPP
t:you asked .	SSOK
t:you at the	LPSQ
t:you book before	NOOT
t:you book by	JOQV
t:you by {x}	MOPT
t:you can ask	OLYL
t:you can book	POPR
t:you can drive	OPPQ
t:you can give	ROOQ
t:you can pay	SOPN
t:you can still	QQOO
t:you can use	NROP
t:you do not	MLTT
t:you don't have	NOOS
t:you fetch him	SPPN
t:you for paying	ROPO
t:you for settl	LOOV
t:you for the	NNPU
t:you for your	NLPU
t:you have #	QUPJ
t:you have a	PPSM
t:you have been	QPOO
t:you have not	OSOO
t:you have the	MSNR
t:you have to	SMSM
t:you have until	cNN@
t:you hold for	OWPK
t:you hold with	NWOL
t:you last gave	POPQ
t:you leave canada	QSPL
t:you let us	QOQN
t:you moved out	OMPT
t:you must have	L[MM
t:you need to	TMQN
t:you no later	MROS
t:you on or	MOPT
t:you on the	PQOP
t:you on {x}	NUKS
t:you order by	LOOV
t:you owe $	RPOO
t:you paid $	IPOX
t:you pay the	TOOM
t:you said you'd	XOPJ
t:you set up	RMOR
t:you should see	JOOX
t:you sign up	NPOS
t:you spend €	OOPR
t:you that the	QNPQ
t:you through to	OROP
t:you to pay	PMNT
t:you to stay	OVNM
t:you took out	OXPI
t:you up to	N]OF
t:you were born	OOPS
t:you were not	PPPQ
t:you will be	MUOO
t:you will have	KRNT
t:you will not	NOOS
t:you £ #	BNOa
t:you'd like to	VOPL
t:you'll have the	MQOS
t:you're on the	ROOP
t:your # %	OUPL
t:your # month	MaPG
t:your $ #	NNPT
t:your account by	EON^
t:your account on	aHOI
t:your agreement for	OVPK
t:your annual statement	PNPS
t:your appointment with	OOPR
t:your bank account	YPOH
t:your bank by	DMKc
t:your bank on	cLOB
t:your bill of	POPQ
t:your blue badge	PSPN
t:your bond of	POPQ
t:your card again	VLPN
t:your card by	HNNa
t:your card ending	TOPL
t:your card on	^HOK
t:your card will	[NPH
t:your case that's	RQON
t:your cheque for	SONP
t:your claim for	POPR
t:your cloud storage	OSPN
t:your contact lens	OROP
t:your coverage begin	POPQ
t:your current account	PNPS
t:your deposit for	POPQ
t:your direct debit	ROPO
t:your driv licence	PRPN
t:your expens claim	NPPS
t:your final bill	NOOT
t:your fixed rate	OQPP
t:your flight from	PMPT
t:your free trial	OTPM
t:your in by	SOON
t:your june payment	WLNO
t:your last bill	NOPR
t:your lease of	OQPP
t:your letter of	OOPR
t:your licence was	PNPR
t:your moor at	OOPR
t:your new car	OLPU
t:your new card	NMMX
t:your next bill	MLOW
t:your next meter	ONPS
t:your next statement	ONPS
t:your nominat account	LOPU
t:your old phone	MNQT
t:your pay on	PPPQ
t:your payment of	LOPU
t:your pension was	POPQ
t:your postcode from	POOS
t:your premium .	QOPP
t:your professional indemnity	OTPM
t:your registration as	OTPM
t:your request for	PNPR
t:your residence card	OQPP
t:your return is	NOPS
t:your right to	OUOM
t:your salary on	PNPR
t:your saving account	TNPN
t:your saving on	OOPR
t:your state pension	NMPU
t:your street on	POPQ
t:your student loan	PMOT
t:your student visa	PTPM
t:your tax return	KMUS
t:your trial of	TQPK
t:your two together	OTPM
t:your wage on	XNPJ
t:your water bill	POPR
t:your £ #	QKPU
t:your € #	SROK
t:zahlbar ohne abzug	WNOM
t:zahlen sie spätesten	UMTJ
t:zazzl weight :	NNPT
t:zero down zero	NOPS
t:zero interest till	NOPS
t:zingtel number ending	NOPT
t:zone ⏎ www	POPQ
t:zu den fälligkeiten	OOOS
t:zu je #	WPPJ
t:zur kraftfahrtversicherung nr	OOPR
t:zusätzliche ip #	JNPX
t:{x} ! ⏎	SOQM
t:{x} # #	KNOX
t:{x} # :	K^KL
t:{x} # $	LPPT
t:{x} # actual	OOPR
t:{x} # am	MOUP
t:{x} # b	NXPJ
t:{x} # pm	LNOW
t:{x} # through	OOPS
t:{x} # to	POTL
t:{x} # €	ZPPF
t:{x} # ⏎	MNOV
t:{x} . first	XMMN
t:{x} . if	LNXN
t:{x} . it	OOOS
t:{x} . la	KNOY
t:{x} . no	NNOU
t:{x} . our	OOPR
t:{x} . pay	YOMJ
t:{x} . please	QQLR
t:{x} . sunday	OOOR
t:{x} . the	QNLU
t:{x} . to	TONO
t:{x} . we	PRMQ
t:{x} . we'll	MKRV
t:{x} . we're	RONR
t:{x} . you	UPKO
t:{x} . your	RKOT
t:{x} . ⏎	,-yo
t:{x} : #	QNOR
t:{x} ; the	VQOJ
t:{x} $ #	aMNJ
t:{x} ach deposit	KOPV
t:{x} after #	MOOU
t:{x} and again	OPPQ
t:{x} and completion	PNPR
t:{x} and have	VOOL
t:{x} and open	POPQ
t:{x} and reopen	OOPR
t:{x} and should	OOPR
t:{x} and the	XKON
t:{x} and we	QPPP
t:{x} and {x}	JLL^
t:{x} annual labwork	OOPS
t:{x} are blind	PPPQ
t:{x} at #	LWXF
t:{x} at the	QOOR
t:{x} au {x}	QOOP
t:{x} bis {x}	NQNT
t:{x} date :	OMPT
t:{x} date due	aOPE
t:{x} date of	OZPH
t:{x} delinquent after	KPPU
t:{x} et le	PNTO
t:{x} expiration date	NYPI
t:{x} interest party	OOOS
t:{x} internet transfer	KOPV
t:{x} march ⏎	OPPQ
t:{x} monday {x}	OOOR
t:{x} monthly topical	OOPR
t:{x} or three	VPPK
t:{x} or {x}	NOPT
t:{x} please .	OOPR
t:{x} purevax rabi	OOPS
t:{x} r #	XOOJ
t:{x} rechnungszeitraum :	OOPR
t:{x} rt #	LNOV
t:{x} sex :	POPR
t:{x} so the	NPPS
t:{x} to {x}	^LMI
t:{x} um #	MOOU
t:{x} used ⏎	NMNW
t:{x} will be	QPPP
t:{x} y la	SOPO
t:{x} {x} july	OPPR
t:{x} {x} upi	OPPQ
t:{x} {x} {x}	QNOQ
t:{x} {x} ⏎	PTMN
t:{x} £ #	TNSK
t:{x} € #	aOPE
t:{x} ⏎ #	aQO@
t:{x} ⏎ $	VPPJ
t:{x} ⏎ a	RTPK
t:{x} ⏎ account	NOPS
t:{x} ⏎ annual	ONOT
t:{x} ⏎ balance	UPNN
t:{x} ⏎ bill	OMPU
t:{x} ⏎ collect	QNOR
t:{x} ⏎ concert	OOPR
t:{x} ⏎ date	RWNI
t:{x} ⏎ discharge	NLPU
t:{x} ⏎ due	MKOX
t:{x} ⏎ easter	POPR
t:{x} ⏎ end	UROI
t:{x} ⏎ expir	OZOG
t:{x} ⏎ expiration	OWPK
t:{x} ⏎ expiry	OWOJ
t:{x} ⏎ final	VOPK
t:{x} ⏎ for	MNPV
t:{x} ⏎ friday	ONNU
t:{x} ⏎ if	PNUM
t:{x} ⏎ instalment	UPPL
t:{x} ⏎ last	UQNK
t:{x} ⏎ new	SPON
t:{x} ⏎ next	TXMH
t:{x} ⏎ no	OPOR
t:{x} ⏎ on	POPR
t:{x} ⏎ paid	LOOW
t:{x} ⏎ pay	UOOM
t:{x} ⏎ payment	XMNL
t:{x} ⏎ please	QOSM
t:{x} ⏎ second	[MOI
t:{x} ⏎ service	NOPS
t:{x} ⏎ statement	PNPS
t:{x} ⏎ tax	OROO
t:{x} ⏎ the	OTON
t:{x} ⏎ to	MhK@
t:{x} ⏎ until	PYOH
t:{x} ⏎ valid	MgN=
t:{x} ⏎ we'll	WNPK
t:{x} ⏎ you	RMOR
t:{x} ⏎ your	OPOQ
t:{x} ⏎ £	OPPR
t:£ # .	fCFQ
t:£ # :	SPPM
t:£ # a	OONT
t:£ # and	RNOQ
t:£ # are	SOOO
t:£ # back	JOOX
t:£ # by	MNRS
t:£ # clear	RPPO
t:£ # come	OOPR
t:£ # due	HOPZ
t:£ # each	SPON
t:£ # for	VJMR
t:£ # from	TNOO
t:£ # goes	WNPK
t:£ # has	UOOM
t:£ # if	MNNW
t:£ # in	QOPQ
t:£ # is	[MNJ
t:£ # must	SOON
t:£ # now	UOPL
t:£ # of	MRPQ
t:£ # off	MOPT
t:£ # on	WJRM
t:£ # or	POOQ
t:£ # paid	IOOY
t:£ # payable	PPPQ
t:£ # per	NPPR
t:£ # please	SPON
t:£ # reach	OPPR
t:£ # receiv	NPPS
t:£ # settl	LPPU
t:£ # should	OOOR
t:£ # the	OPPR
t:£ # through	TOPM
t:£ # to	VNMP
t:£ # was	LOPU
t:£ # which	POPQ
t:£ # will	YLOL
t:£ # with	RPPN
t:£ # within	QNPQ
t:£ # {x}	VNSH
t:£ # £	UNON
t:£ # ⏎	^DBa
t:à # h	ROTL
t:à # €	UOPL
t:à régler avant	ZLNL
t:à échéance le	NXOJ
t:über # €	LNOW
t:über einkommensteuer #	ONPS
t:überweisen sie den	VNMN
t:überweisen wir ihnen	KOOV
t:überweisung bis freitag	QOOP
t:έκδοσης issue date	OPPP
t:जन म त	OOPS
t:त थ dob	OOPS
t:थ dob :	OOPS
t:म त थ	OOPS
t:€ # .	TIMV
t:€ # by	^OOD
t:€ # clear	MPPS
t:€ # for	TNOP
t:€ # from	TNPO
t:€ # in	KOOW
t:€ # is	MOOT
t:€ # on	QQPN
t:€ # per	LWON
t:€ # receiv	NTPN
t:€ # until	ROPP
t:€ # will	IOPX
t:€ # wordt	ZOPG
t:€ # €	KMOZ
t:€ # ⏎	eEKK
t:€ . das	POOR
t:€ . ⏎	SLMT
t:€ am {x}	WOPI
t:€ ante del	MOPT
t:€ au plus	QOPQ
t:€ bis spätesten	POOQ
t:€ ist am	NOPS
t:€ le {x}	VPPK
t:€ si vous	WOPJ
t:€ wird ihnen	KOOW
t:€ ⏎ bitte	ZNNJ
t:€ ⏎ fällig	VOPK
t:€ ⏎ wir	TOPM
t:€ ⏎ zahlbar	UOOM
t:€ ⏎ à	YMOJ
t:₹ # ⏎	NOPS
t:⏎ # #	JKOa
t:⏎ # %	RJOT
t:⏎ # .	MQPS
t:⏎ # :	OVPK
t:⏎ # a	OXPI
t:⏎ # b	OaPA
t:⏎ # date	OPPQ
t:⏎ # dob	NOPS
t:⏎ # km	OOPR
t:⏎ # ksh	^OPD
t:⏎ # kwh	NNPU
t:⏎ # nd	UNOM
t:⏎ # night	OPPQ
t:⏎ # policy	OUPL
t:⏎ # st	aNOG
t:⏎ # week	NOPS
t:⏎ # x	MOPT
t:⏎ # zusätzliche	NPPS
t:⏎ # {x}	XMPK
t:⏎ # €	TOPM
t:⏎ $ #	mJO:
t:⏎ a #	OWPJ
t:⏎ a second	TPPM
t:⏎ abrechnungszeitraum :	PNPS
t:⏎ account #	OPPQ
t:⏎ account number	NOPR
t:⏎ addres :	POPQ
t:⏎ admitt :	PNPS
t:⏎ agreement #	POPQ
t:⏎ all on	NNPT
t:⏎ alter saldo	NOPS
t:⏎ amount due	JPPV
t:⏎ annual meet	OOOT
t:⏎ as at	POPR
t:⏎ at its	OOPR
t:⏎ at the	OOPQ
t:⏎ balanc payment	WPPJ
t:⏎ balance on	NPPR
t:⏎ beginn balance	OPPQ
t:⏎ beitragsrechnung zur	OOPR
t:⏎ bill date	ULOO
t:⏎ bill no	PPPQ
t:⏎ bill period	NIO[
t:⏎ bitte zahlen	VNOM
t:⏎ book by	MONV
t:⏎ book for	OOPR
t:⏎ can you	POSN
t:⏎ card expir	OVPK
t:⏎ carol by	OPOS
t:⏎ charge for	OOPR
t:⏎ check in	OOPR
t:⏎ clas #	OZPH
t:⏎ clos :	OOPR
t:⏎ clos balance	NPPS
t:⏎ clos date	NOPS
t:⏎ clos for	PNPR
t:⏎ clos from	OOPQ
t:⏎ contract period	PTPL
t:⏎ contract were	ONPR
t:⏎ coverage :	OVPK
t:⏎ coverage date	OUPM
t:⏎ dagteken :	NNPT
t:⏎ das guthaben	MOOU
t:⏎ data de	ONPS
t:⏎ date :	GAOi
t:⏎ date and	POPQ
t:⏎ date due	bMOA
t:⏎ date issu	NRPQ
t:⏎ date limite	WOPJ
t:⏎ date mail	OOPR
t:⏎ date of	GSLZ
t:⏎ date prepar	ONPS
t:⏎ date time	PPPQ
t:⏎ dated :	NKOX
t:⏎ datum :	NMPV
t:⏎ dd :	OOPR
t:⏎ delinquent after	eGOE
t:⏎ deposit receiv	MPPS
t:⏎ deposit £	UPPK
t:⏎ der betrag	TOPM
t:⏎ die hauptversammlung	OOOR
t:⏎ die rechnung	OOPR
t:⏎ die wohnung	OMOT
t:⏎ direct debit	PONS
t:⏎ discharge date	NLPU
t:⏎ dob :	OMPT
t:⏎ doc no	OOPR
t:⏎ drei abende	ONPS
t:⏎ due :	VNPL
t:⏎ due by	LPOT
t:⏎ due date	aHNJ
t:⏎ due on	WOPJ
t:⏎ early bird	NPPR
t:⏎ effective :	OOPR
t:⏎ effective date	NPPR
t:⏎ effective {x}	P^PB
t:⏎ ending balance	NPPR
t:⏎ ends :	OTPM
t:⏎ exp .	OWOK
t:⏎ expiration :	NaP@
t:⏎ expiration date	OZPH
t:⏎ expiry date	N]OF
t:⏎ expiry of	OTPM
t:⏎ facture du	PNPR
t:⏎ facture n	NOPT
t:⏎ factuur #	OOPS
t:⏎ fait à	NMOV
t:⏎ fecha de	UMOO
t:⏎ fee period	OOPS
t:⏎ file form	RPOO
t:⏎ finanzreport nr	NOPS
t:⏎ first day	ONPT
t:⏎ first half	OOPR
t:⏎ flat #	RMOR
t:⏎ for the	OMPT
t:⏎ free hear	POPQ
t:⏎ friday {x}	PNPS
t:⏎ from {x}	O]OD
t:⏎ fällig in	UPPK
t:⏎ für die	OTPM
t:⏎ generat on	PPPQ
t:⏎ good for	MRPQ
t:⏎ gültig ab	OLPV
t:⏎ health form	OPVL
t:⏎ if you	KK]N
t:⏎ ihnen wird	POPQ
t:⏎ in force	O[OG
t:⏎ in witnes	OOPS
t:⏎ instalment #	XOPH
t:⏎ inv #	LPPT
t:⏎ inv no	OPPQ
t:⏎ invoice #	OOPQ
t:⏎ invoice date	WLOM
t:⏎ invoice no	PPPQ
t:⏎ invoice number	OOPR
t:⏎ issu on	OOPR
t:⏎ issue date	NSPO
t:⏎ it was	PNPR
t:⏎ kontoauszug nummer	OOPR
t:⏎ l #	OOPQ
t:⏎ la signature	OOPR
t:⏎ last date	aNPF
t:⏎ last day	OZOH
t:⏎ liefer und	ONPT
t:⏎ maturity date	LaOD
t:⏎ merci de	RNXH
t:⏎ meter read	OOPR
t:⏎ must be	NOSP
t:⏎ name :	OOPR
t:⏎ new york	SPPM
t:⏎ next bill	OOPS
t:⏎ next draw	OOOR
t:⏎ next meter	NOPS
t:⏎ next payment	NPPS
t:⏎ no lesson	PPPQ
t:⏎ not later	WNOK
t:⏎ note :	QOPP
t:⏎ notice date	OMPT
t:⏎ open balance	NPPS
t:⏎ ord #	OPPQ
t:⏎ our record	PRPO
t:⏎ our surveyor	POPQ
t:⏎ page #	NNPT
t:⏎ paid by	HPOY
t:⏎ paid to	MOPT
t:⏎ parish hall	PPPQ
t:⏎ patient :	ONPS
t:⏎ pay before	VOPL
t:⏎ pay by	XONJ
t:⏎ pay date	GOPZ
t:⏎ pay in	QPOQ
t:⏎ pay period	OLPU
t:⏎ pay this	TPPM
t:⏎ payable by	TPOM
t:⏎ payable on	[OPF
t:⏎ payment #	TOPL
t:⏎ payment date	ENP]
t:⏎ payment due	TNON
t:⏎ payment receiv	JPPV
t:⏎ period :	ONPS
t:⏎ period of	N[PG
t:⏎ period {x}	OKPV
t:⏎ periodo :	POPR
t:⏎ pick up	ONPT
t:⏎ please disregard	OPOR
t:⏎ please let	POSN
t:⏎ please pay	ZONI
t:⏎ please remit	WONL
t:⏎ please send	LOTQ
t:⏎ policy effective	NJPY
t:⏎ policy period	NgO;
t:⏎ poll day	OOPR
t:⏎ price held	OOPS
t:⏎ print date	OOPS
t:⏎ période du	OOPR
t:⏎ r #	VNPL
t:⏎ read date	POPQ
t:⏎ read on	OOPR
t:⏎ receipt cs	OOPR
t:⏎ receipt no	OOPR
t:⏎ rechnung #	NOPS
t:⏎ ref :	OOPR
t:⏎ reference is	PPPQ
t:⏎ relevé du	POPQ
t:⏎ ren #	OWPJ
t:⏎ renewal date	N]PE
t:⏎ rent $	RPPO
t:⏎ repa pris	OPPQ
t:⏎ restmüll :	OOPR
t:⏎ return to	OOYJ
t:⏎ salary period	PMPS
t:⏎ second half	VOOK
t:⏎ see the	PWPJ
t:⏎ service addres	POPQ
t:⏎ service date	JgO?
t:⏎ service from	OOPQ
t:⏎ service period	OMPU
t:⏎ session #	NOPS
t:⏎ settlement date	WOPJ
t:⏎ sheet #	NOPR
t:⏎ spend £	NPPR
t:⏎ start date	OOPR
t:⏎ start {x}	O]OE
t:⏎ statement date	MLOX
t:⏎ statement from	PNPR
t:⏎ statement period	ONPS
t:⏎ statu :	OUPL
t:⏎ suite à	NNPT
t:⏎ term #	POPQ
t:⏎ term :	URPI
t:⏎ term start	OOPR
t:⏎ thank you	NMPU
t:⏎ the committee	POPQ
t:⏎ the court	OOPS
t:⏎ the lease	MRPQ
t:⏎ the new	OOPR
t:⏎ the policy	OUPL
t:⏎ this agreement	OOPR
t:⏎ this certificate	PSPM
t:⏎ this invoice	OPPQ
t:⏎ this is	OPPQ
t:⏎ this lease	OVPK
t:⏎ this mutual	OOPR
t:⏎ this nondisclosure	PPPQ
t:⏎ to be	TPOL
t:⏎ to change	NOXK
t:⏎ to reach	UOLP
t:⏎ total amount	VPPK
t:⏎ uiterste betaaldatum	YOPI
t:⏎ use by	JYLP
t:⏎ use code	NOOT
t:⏎ valid from	OPPQ
t:⏎ valid thru	OXPI
t:⏎ valid till	OUPM
t:⏎ valid to	OTON
t:⏎ valid until	NVOM
t:⏎ valid {x}	OVPK
t:⏎ validity :	PWPI
t:⏎ vom {x}	ONOS
t:⏎ votre carte	OYOI
t:⏎ votre contrat	QXOH
t:⏎ votre titre	OUPL
t:⏎ we are	OOPS
t:⏎ we can	ROSL
t:⏎ we have	ONPT
t:⏎ we need	UPOM
t:⏎ we receiv	OPPR
t:⏎ we will	[OOG
t:⏎ we wrote	OPPR
t:⏎ we'll collect	WOPI
t:⏎ we'll drop	LOPU
t:⏎ we're work	OPPQ
t:⏎ when :	RNOP
t:⏎ winter break	POPR
t:⏎ winter camp	ONOS
t:⏎ wir bitten	TOPM
t:⏎ withdrawal date	_OPB
t:⏎ www ladwp	POPQ
t:⏎ you are	NROP
t:⏎ you can	QHYN
t:⏎ you have	ZLOK
t:⏎ you left	POPR
t:⏎ you may	NOZI
t:⏎ you moved	ONPS
t:⏎ you paid	MOPT
t:⏎ you were	SNPO
t:⏎ your coverage	POPQ
t:⏎ your current	OUPL
t:⏎ your last	TOPM
t:⏎ your licence	OVPK
t:⏎ your new	QQPN
t:⏎ your policy	ORPO
t:⏎ your present	OTPM
t:⏎ zahlbar bis	XLLP
t:⏎ zahlbar ohne	UNOM
t:⏎ {x} #	NaPG
t:⏎ {x} internet	NPPR
t:⏎ {x} rt	OPPQ
t:⏎ {x} through	OQPP
t:⏎ {x} to	OHPY
t:⏎ £ #	XNOK
t:⏎ à régler	[MOJ
t:⏎ जन म	ONPS
t:⏎ € #	QMOS
t:⏎ 第 #	MOPU
t:第 # 期	MOPU
w:!	915~
w:#	~9"~
w:%	WXIG
w:.	?M"~
w::	]@2q
w:;	aGIT
w:?	x:=P
w:$	~"0E
w:a	OYOI
w:aa	KPPU
w:aadhaar	LOVO
w:aan	QOSM
w:ab	XLJR
w:abara	OPOR
w:abbuchen	NOOT
w:abbuchung	ZOPH
w:abc	MZPI
w:abcde	OPPQ
w:abende	ONPS
w:able	NRNR
w:ablesung	ONPT
w:abonnement	QXNI
w:abono	RSOL
w:about	<RLf
w:above	OWLO
w:abrechnungszeitraum	OLOV
w:abroad	RLRP
w:abschlag	QOPP
w:absence	QOPP
w:abzug	fJKD
w:accept	XIaB
w:acceptance	QNPR
w:acces	OcM@
w:accident	PKMX
w:accommodation	KSRP
w:accord	OSPN
w:accordance	QOPQ
w:account	~#IU
w:accreditation	OPPQ
w:accru	RNOQ
w:acct	ROPO
w:ach	BNOa
w:achetée	OOPQ
w:achieng	POPR
w:achterberg	QNOQ
w:acorn	OOOR
w:acquitter	XNOK
w:acros	ONOS
w:act	NPPR
w:actie	NKNZ
w:action	YISK
w:active	MXOL
w:activity	MLOX
w:actual	LMOW
w:ad	ONPS
w:add	WNPK
w:added	DFKk
w:additional	RMOS
w:addres	GZQN
w:adeyemi	SLPR
w:adjust	OOPR
w:adjustment	LOPU
w:admin	POPP
w:administrator	NORR
w:admission	OHL]
w:admit	NYOJ
w:admitt	RMOR
w:adult	NQOR
w:advance	dHNF
w:advis	SNPO
w:advise	RSPK
w:adviser	PPPQ
w:ae	NOPS
w:af	XZO?
w:affect	OMPT
w:affiliat	OOPQ
w:afgeschreven	XOPJ
w:afraid	PRNQ
w:afresh	NWOL
w:after	I~5@
w:afterward	JUMT
w:again	P<Ik
w:against	RLRP
w:age	KKO[
w:agency	UYRA
w:agent	QURH
w:agm	OIOX
w:ago	QTOL
w:agre	ZPJK
w:agree	PNRP
w:agreement	6kFX
w:ahead	TJPR
w:aid	JZSJ
w:aids	NTOO
w:aim	LOMW
w:airline	KONW
w:airport	OOOS
w:akela	QORN
w:al	XINQ
w:alarm	ONSP
w:alegacion	NMaI
w:alert	OOPR
w:alien	OQPP
w:all	QBFh
w:alle	MLQU
w:allen	VNON
w:allergi	LOYL
w:alli	PPPQ
w:allotment	RVOH
w:allow	POLT
w:allowance	LMPW
w:almacén	OOPR
w:along	NLLZ
w:already	EHMe
w:als	OOPR
w:also	XOXA
w:alter	NOPT
w:alto	NROP
w:alway	VNOM
w:am	=bEa
w:amazon	OPPR
w:ambulance	QOPP
w:amend	ONOS
w:amende	ZNPH
w:amendment	OOPR
w:american	POPR
w:among	ONPT
w:amount	m?DP
w:ams	OOPR
w:amt	QOPP
w:an	CYZJ
w:anadigic	PPPQ
w:and	5gMW
w:andrea	[OPF
w:angegeben	NOPS
w:angel	QPPO
w:anke	PSPN
w:anneli	OPPQ
w:annika	NOPS
w:announc	OMPU
w:annual	VKKT
w:annuity	MPPT
w:another	MmQ4
w:answer	HDJi
w:ante	VCbE
w:antiviru	MYPJ
w:antonio	OQPO
w:anträge	NNYK
w:anual	POPR
w:any	AAkR
w:anybody	QTOL
w:anyone	LMYM
w:anyth	NPNU
w:apartment	OOPR
w:app	OSWF
w:appeal	JHcK
w:appear	LMOX
w:appli	LTMT
w:applicable	PNPR
w:applicant	KOOW
w:application	HLUX
w:apply	DZNS
w:appointment	KPQT
w:approv	FHJg
w:approval	OTOM
w:apr	QMPR
w:aprobó	NOOS
w:aprè	N^OF
w:apt	MPOS
w:arbeiten	OMPU
w:are	UOVF
w:area	ONPR
w:aren't	OOOS
w:around	DEJm
w:arrangement	[PMG
w:arrear	UKKT
w:arreglar	NOOS
w:arriv	OFIc
w:arrival	PKOU
w:arrive	LSHY
w:as	Wg;H
w:asbesto	NRPP
w:ascensor	NNOU
w:ash	NOTO
w:aside	MPPS
w:ask	]Ih2
w:asked	HQGa
w:asking	NOMV
w:asks	QQON
w:assessment	IIUY
w:assessor	POPR
w:asset	OOOS
w:assignment	ORPO
w:assistant	OMPT
w:association	QQPN
w:at	@RP_
w:athen	NOPS
w:atm	LNOV
w:attach	QORN
w:attend	MLTS
w:attorney	QTOK
w:attract	YNPI
w:au	YPFP
w:auction	PMQQ
w:aud	LPOU
w:auditor's	SLPR
w:auf	LDHg
w:aufenthaltserlaubni	OZNJ
w:aug	ONPT
w:august	ROPO
w:aunt	SPPN
w:auntie	LMWO
w:aura	OOOS
w:aus	F[OO
w:ausbildung	ONOT
w:ausgleich	VONM
w:australia	NPOS
w:auswei	QXNI
w:auszahlung	GMO]
w:author	LOPU
w:authoris	LVPN
w:authority	MZQI
w:auto	UZND
w:automatic	NJOY
w:automatically	UJOR
w:autopay	^NOE
w:autorite	NRPP
w:autumn	ONOT
w:available	NLNW
w:avant	[Fa=
w:ave	TYPD
w:avec	LWOM
w:avenue	OOPR
w:avez	QLSP
w:avi	ONPR
w:avis	PMOS
w:avoid	cQP<
w:award	LPMW
w:away	JTNS
w:b	BlKF
w:baby	NJNZ
w:bachelor	NNOU
w:back	#:~_
w:bacs	MNOU
w:badge	K_NI
w:bag	OTSJ
w:bags	NOOT
w:bail	NROQ
w:bailiff	PRON
w:bakery's	MNPU
w:balanc	TNPN
w:balance	]IBX
w:ballot	LMYN
w:band	UMOP
w:bank	f4LZ
w:bank's	OTPM
w:bar	PMOT
w:barauszahlung	OPPQ
w:barcode	OOOS
w:bargeldauszahlungsgeb	OPPQ
w:barn	ONOT
w:barrier	OROP
w:base	IRPU
w:based	PHPX
w:basket	OPOR
w:batch	LNOW
w:bath	LPNV
w:batik	OOTM
w:battery	OPOR
w:bay	PNTN
w:baz	POOR
w:be	wa71
w:beach	OQPP
w:bear	TKNS
w:because	QXOG
w:becom	TOOM
w:become	PUOL
w:bed	POQP
w:bedrag	aHIO
w:bedroom	OOPR
w:bee	QOPQ
w:been	7ED~
w:beer	NOPS
w:bees	POUL
w:before	_Ih/
w:beforehand	SQOL
w:befristet	JaJO
w:began	NEO_
w:begin	ECOi
w:beginn	KKM]
w:beginner	NMOV
w:beginnt	OLOU
w:begleichen	WONL
w:begun	RQON
w:behandlung	NNPU
w:behind	MURM
w:bei	bKFM
w:beim	NNOU
w:being	X[KB
w:beitrag	QLNT
w:beitragsrechnung	ONNU
w:bekannten	OOOS
w:belastung	NOPS
w:below	UMQN
w:benefit	GZNR
w:bereit	NMOV
w:berlin	NOOT
w:berth	YSMG
w:bertie's	QPPP
w:bescheid	LIZQ
w:beschlossen	OOPS
w:beschreibung	MLOX
w:best	KMNZ
w:bestellen	LNOW
w:bestätigen	MQSN
w:betaal	YNOI
w:betaaldatum	aNOG
w:betaalt	YLNL
w:betal	MMOW
w:betalen	RMOS
w:betrag	eELJ
w:between	B7K|
w:bev	OOOS
w:beyond	LbND
w:bezahlt	HNO[
w:bezwaar	ML[L
w:bhd	OOPS
w:bicycle	MNSQ
w:bien	PLNV
w:big	OLPV
w:bigbasket	NOPS
w:biggest	OOPR
w:bij	LLTT
w:bike	LXQK
w:bill	r%Dd
w:billet	MNUP
w:bin	OSOO
w:binnen	VLTJ
w:bins	LOPU
w:bird	LHO^
w:birth	DAMn
w:birthday	JMN[
w:bis	PVd5
w:biscuit	NQPR
w:biscuit's	OQPQ
w:bit	UVPE
w:bitte	e:y(
w:bitten	aLSE
w:black	NOPS
w:bleibt	NKMZ
w:bles	ZKPL
w:blind	OMOU
w:blindnes	OOPR
w:block	JUUM
w:blood	IGR_
w:blue	NPQR
w:board	CHZ[
w:boat	QSNN
w:boathouse	OSPN
w:body	NNOT
w:boete	POOR
w:boiler	QLMV
w:bond	LQLW
w:bonspiel	ROOO
w:bonu	HNTU
w:book	NFHd
w:booking	NNWM
w:bookkeeper	XOPI
w:booster	MQSO
w:boot	OOPR
w:borehole	QROM
w:born	HDLh
w:borrow	TPPL
w:both	VTU@
w:bottle	NOSP
w:bought	NMLY
w:bounc	PMPS
w:bound	LRSO
w:bowl	RNOP
w:box	=bTM
w:boxe	MSOP
w:boxing	PPPQ
w:boy	POPP
w:bracken	ONOS
w:branch	FIUa
w:brandt	QNPQ
w:bras	NOOS
w:breach	OOPR
w:bread	QOPP
w:break	NIQW
w:breakdown	N]PF
w:breakfast	OOPR
w:bremen	MOPT
w:bridge	LOOV
w:bring	d?IT
w:broadband	OSOO
w:brochure	OMOU
w:broke	QOOQ
w:broken	NNOV
w:broker	QLOT
w:brokerage	NPPR
w:brought	KMOX
w:bu	PPPQ
w:buchbar	NOPS
w:buchen	]NOF
w:budget	OOPR
w:build	QQNP
w:builder	NLL[
w:built	NNOU
w:bulb	QOPQ
w:bulk	OPPQ
w:bureau	ROOO
w:burial	NUPM
w:burn	NOPS
w:burnley	OOPR
w:bursary	QOPP
w:burst	MMPV
w:bus	JNNY
w:buse	NMPV
w:busines	VKMR
w:but	XLGV
w:buy	IJKc
w:buyer	VHOS
w:by	O"s]
w:c	MRNS
w:ca	PQPO
w:cabin	ROPP
w:cad	JMOY
w:caduca	K]MJ
w:caducidad	OSPN
w:cafe	NPPR
w:café	QOOQ
w:cake	SKOS
w:calendar	TNPN
w:california	OOPR
w:call	PRNQ
w:calle	OTPM
w:came	HDMg
w:camp	OKNW
w:campsite	POPQ
w:can	XBh?
w:can't	FjW9
w:canada	LZLN
w:canal	NLVO
w:cancel	NLaJ
w:cancell	<NMh
w:candidat	SOPN
w:candlelight	OPOS
w:cannot	SWNH
w:cantine	QNOR
w:capital	QOPP
w:capp	OPOR
w:captain's	UNPM
w:car	CbPK
w:caravan	UNON
w:card	ak;:
w:care	NQPR
w:carer's	RPPO
w:caretaker	OMTP
w:cargará	UMOO
w:cargo	YMPJ
w:carol	MOPT
w:carpet	MNRR
w:carri	JVQO
w:carrier	NNOT
w:carry	G^PK
w:carte	HaQG
w:case	PINZ
w:cash	nBDL
w:cashback	LNPV
w:cashier	QKPT
w:castle	OSOO
w:cat	OOPS
w:catalogue	OMOU
w:catch	NOPS
w:category	PLPU
w:cause	QOOQ
w:cdt	OSPN
w:ce	STOJ
w:ceas	LkM<
w:cease	KlO9
w:cedar	OPPQ
w:cell	OPPQ
w:cello	PQPP
w:cemetery	PNOT
w:cent	MOPT
w:center	MPPT
w:centre	KET]
w:ceo	ONPS
w:certain	MSOQ
w:certifi	SRPK
w:certificat	ORPP
w:certificate	6~J9
w:certify	MNOV
w:cessera	OVOL
w:cette	YKTI
w:ch	OXPI
w:chair	ONQR
w:chairman	POPQ
w:chalmer	PPPQ
w:chang	FMYT
w:change	E@hS
w:channel	OUPL
w:charg	p2JT
w:charge	~@I7
w:charity	PJOV
w:chat	NPPR
w:check	;NFr
w:cheer	KNOX
w:chemistry	OPPR
w:chequ	aMQB
w:cheque	nCJF
w:ches	NOOS
w:chestnut	OPPQ
w:chez	MMOW
w:chf	ROPO
w:chicken	ISTP
w:chief	OOPR
w:child	WJOQ
w:childcare	PSOM
w:children	MSOQ
w:chimney	OPOR
w:chinese	OPTM
w:chk	OOPQ
w:choic	ML]J
w:choir	OROP
w:choose	IQ[K
w:chp	MOPT
w:chrg	MOOU
w:christma	NEId
w:church	NNOU
w:chèque	SMOQ
w:cidre	OOPR
w:cita	NOPS
w:citizen	RLRP
w:city	HINa
w:civil	OOPR
w:claim	=KdT
w:claimant	JNPX
w:clas	LTOQ
w:class	TKMT
w:clause	OPPR
w:clean	MMMX
w:clear	z<DF
w:clearance	LNOW
w:clerk	ONNU
w:clickthrough	PPPQ
w:client	^ONE
w:climb	OQPP
w:clinic	JKOa
w:clock	LOSR
w:clos	NJRV
w:close	TZ_3
w:cloth	OOPR
w:cloud	MXPK
w:club	RLRP
w:club's	OWPJ
w:clubhouse	PMOT
w:co	TNOP
w:coach	PLMW
w:cobadehd	OOPR
w:code	<VWX
w:cold	NOPS
w:colin	QNNS
w:collect	q;^6
w:collection	ZHNP
w:collectively	PPPQ
w:college	VTMI
w:colour	KSOS
w:columbu	LJNa
w:com	POOR
w:combo	OOPS
w:come	[i?<
w:coming	MPMU
w:comme	ROTJ
w:commenc	EMNa
w:commence	MOPT
w:commencement	NMPU
w:comment	MGbJ
w:commission	EGNe
w:commissioner	OMVN
w:committee	NMRS
w:common	ROPO
w:communication	SNOP
w:communion	PPPQ
w:community	NLNX
w:company	DAJq
w:compensation	KOPV
w:competition	NNOU
w:complaint	MMMY
w:complet	HWNT
w:complete	ML]I
w:completion	VOOL
w:compliance	NRPP
w:compte	aHMJ
w:compteur	MLOX
w:comunidad	UNOO
w:con	OTMP
w:concern	LMOW
w:concert	HINb
w:conclud	KlO:
w:concrete	PPPQ
w:condition	MVMP
w:coned	POPQ
w:conferr	ONPT
w:confidential	LGNa
w:confidentiality	LKN[
w:confirm	BGW_
w:confirmation	PNOS
w:connection	NNOU
w:consent	JUSN
w:consider	QOPP
w:constaté	XNPJ
w:consular	VOSH
w:consulate	OONT
w:consult	LPOU
w:consultation	NLOW
w:consumer	NPSP
w:cont	OOPR
w:contact	JMSU
w:content	QPOP
w:contest	OLSS
w:continu	OPOR
w:continue	OZMI
w:continuou	NMPV
w:contr	NNOT
w:contract	>vL@
w:contractor	MLL[
w:contractor's	PSOM
w:contrat	PZOG
w:contrato	LaTC
w:contravention	OOPR
w:contribute	OOOS
w:contribution	_CKS
w:control	OPPQ
w:conviction	RPPO
w:cook	ONWM
w:copi	ML]J
w:copier	OQRN
w:copper	OOOR
w:copy	KMTS
w:corn	POOS
w:corner	OLNX
w:corolla	MOOT
w:corp	POPQ
w:corporate	MLOW
w:corporation	KHMa
w:correct	RNPP
w:correction	RLYI
w:cost	cDQI
w:cotisation	OOPS
w:cottag	PPPQ
w:cottage	PNPS
w:cough	SRPK
w:could	dC@Y
w:council	CLIg
w:count	VFQS
w:counter	ZNVA
w:counterbalance	NaPF
w:counterparty	PPPQ
w:countersign	NOPS
w:country	MVMP
w:county	LPNV
w:coupon	K=Ni
w:courier	OOPR
w:cours	OOOS
w:course	CRSX
w:court	QORN
w:courthouse	QOPP
w:courtroom	OOPR
w:cover	?~D@
w:coverage	GqQ7
w:cp	NOPS
w:cr	JOPX
w:craft	RPPN
w:crag	OOPR
w:crane	NOPS
w:creat	LNMX
w:credit	,KF~
w:crescent	PRPO
w:crew	QPOP
w:cricket	ROPP
w:cros	OQPP
w:cross	KMOY
w:crown	KOPV
w:cruise	RMPQ
w:cs	JKNa
w:cuenta	_LNG
w:cuota	VMON
w:current	@^LW
w:currently	OQPP
w:custom	NNPT
w:customer	PRNQ
w:cut	k9OM
w:cutt	PNPS
w:cycle	MMOW
w:cylinder	ROOP
w:d	G^NM
w:d'expiration	MXOL
w:d'ici	YMSG
w:da	MNOV
w:dagteken	MMPV
w:daily	IGQ_
w:damag	OOOS
w:damage	LNUR
w:damit	KMST
w:damp	OSPO
w:dan	LP^F
w:danach	N^KJ
w:dance	MMMY
w:danke	OPPQ
w:dankend	NMOV
w:dann	KMTS
w:dark	NUON
w:das	SLBa
w:dass	VRMK
w:data	JONY
w:date	TN)u
w:dated	L;Es
w:datum	ILO[
w:daughter	MLOY
w:daughter's	TLOP
w:day	aVMA
w:days	aSN@
w:dc	UPPK
w:dd	QMOS
w:de	VSIM
w:dead	LVOO
w:deadline	dE^9
w:deal	FYMT
w:dean	RONQ
w:dear	SMLS
w:death	NUON
w:debe	ZOOH
w:debit	~5L)
w:debt	SNRM
w:dec	OLPV
w:deceas	NNPU
w:december	PMNU
w:decide	MNKZ
w:decision	IPK[
w:declan	XOML
w:declaration	LQVL
w:declare	PPTL
w:deduct	bNP@
w:deductible	MPOS
w:deduction	aKLM
w:deed	KLOZ
w:def	OPPQ
w:defence	LMQU
w:defendant	JNM[
w:defin	OOPR
w:degree	NKST
w:dein	NNOT
w:del	SAZR
w:delaware	OOPS
w:delay	KLQW
w:delhi	NOPT
w:delight	QNOQ
w:delinquent	oBNA
w:deliver	IML_
w:deliveri	NNOU
w:delivery	FIHi
w:delivrance	NRPP
w:dem	MKFb
w:demand	[LOJ
w:demande	NNSQ
w:demeure	VOPL
w:den	f<XG
w:denpasar	OOPR
w:dental	MQOS
w:dentist	OQPP
w:dep	IOPX
w:depart	LOOU
w:department	PKRR
w:departure	NMOV
w:dependent	POPQ
w:deposit	Z:Fe
w:depot	LMTT
w:der	k7DZ
w:derrama	NOOS
w:des	PPRM
w:description	EMO_
w:deshkar	QOPP
w:design	OOOS
w:desk	WYNB
w:destroy	MPWL
w:detail	IPZM
w:determination	NNRS
w:deux	QRON
w:deuxième	RPPO
w:development	MQOS
w:devez	UOPL
w:devic	NUON
w:devolución	JNOY
w:dex	MNOV
w:di	NXPJ
w:diary	QNSN
w:did	GGMf
w:didn't	NOMV
w:die	OPBa
w:died	OOPS
w:dies	NfQ;
w:diese	OTQM
w:diesen	NMWM
w:diesmal	WOPJ
w:difference	SNOP
w:digg	PMMW
w:digital	LNOW
w:dinner	LKNa
w:direct	L>Qe
w:direction	OOPQ
w:directly	MOPT
w:director	OMQS
w:disappear	M]PF
w:disbursement	OOPR
w:disc	OZPG
w:discharg	RKLV
w:discharge	NJUS
w:disclos	ONPS
w:disclosure	LKN[
w:disconnection	YOOI
w:discount	UTMI
w:discussion	ONPS
w:dishwasher	MNNV
w:dispatch	OOPR
w:display	NQOR
w:disposez	WMTH
w:dispute	OOTN
w:disregard	EON^
w:distinction	PPPQ
w:district	KLM]
w:dit	RMNT
w:diversion	NMPU
w:dividend	IMO[
w:dl	OPPQ
w:do	RLXJ
w:dob	HDNg
w:doc	OOPR
w:doctor	NORR
w:document	FKXW
w:doe	OOPR
w:does	MYLM
w:doesn't	VOQK
w:dog	NQOR
w:dogs	OOPR
w:doing	QLPS
w:doit	RROL
w:dollar	UKNR
w:domain	LYOL
w:don't	INPY
w:donate	OMPT
w:donation	PKPV
w:done	CUMZ
w:door	CHLi
w:dos	XOOJ
w:dose	MOPT
w:double	LFUY
w:down	MROR
w:download	OSVI
w:dr	SGLZ
w:draft	SNRM
w:drain	POPQ
w:dram	OPPR
w:draw	QMPR
w:drawing	PPPQ
w:drawn	ROPO
w:drei	ONPS
w:dres	ONOT
w:drink	KOLZ
w:driv	L[PI
w:drive	FZLT
w:driver	SMTK
w:driver's	POPP
w:drop	VGWL
w:dropp	SPON
w:drove	TOPL
w:dry	MTMQ
w:dt	TOPM
w:dtap	NOPS
w:du	@QKd
w:dual	POPQ
w:dublin	OOPS
w:due	~7L4
w:dues	_HLL
w:duke	OOPR
w:during	ONPS
w:duty	XKLQ
w:dwarka	MNPU
w:délai	VTOH
w:délivré	ORPO
w:déposer	QNSM
w:día	O[NH
w:dû	ROPO
w:dürfen	RSNL
w:e	N[MJ
w:ea	OOPR
w:each	gENG
w:earlier	INSV
w:early	>BRn
w:earn	HQOX
w:earning	MOPT
w:east	RNPP
w:easter	JPTR
w:eat	MJOZ
w:ebbing	ONOT
w:ed	TOPN
w:edition	KKNa
w:edwin	OOPR
w:ee	KMOX
w:eee	NOPT
w:een	MN[K
w:effect	HYLS
w:effective	<GHv
w:effectué	KMOX
w:efficiency	POPR
w:eft	NNOU
w:eight	KQPT
w:eighty	PPPQ
w:ein	aUL@
w:einddatum	OgO;
w:eine	RSMN
w:einen	MRNS
w:einer	SVOI
w:eingegangen	NNOV
w:eingeht	aMMJ
w:eingezogen	bLNC
w:einlegen	NMWM
w:einschließlich	OQSM
w:einspruch	MKaH
w:either	OOQQ
w:el	PaAS
w:election	MNOV
w:electoral	OPQP
w:electric	NKOX
w:electrical	MTOQ
w:electricity	KSQQ
w:electronic	LOPU
w:electronically	PPOQ
w:eleven	PRPN
w:eleventh	NOPS
w:elle	MYNK
w:else	RSTG
w:elternabend	NOPT
w:email	JTRP
w:embassy	TNNO
w:emergency	JLOa
w:emi	[KPJ
w:emil	ORPP
w:emisión	LLOY
w:empiezan	OMOU
w:employ	QNNT
w:employee	KKNa
w:employee's	OPPQ
w:employer	@KKj
w:employment	LOOW
w:empti	ROPO
w:empty	OVMO
w:en	UNZC
w:enclos	EOaP
w:end	B~F.
w:ended	IAKk
w:endet	ImL>
w:ending	LeJF
w:endorsement	NMPU
w:ends	0~@@
w:endur	OOPR
w:energy	WJNR
w:engineer	IQLY
w:enjoy	HTJZ
w:enough	TNNP
w:enrol	MONW
w:enroll	OQPQ
w:enrolment	TORK
w:enter	PLPT
w:entfällt	OMRQ
w:entgelt	OPPQ
w:entire	SPOO
w:entitl	MVON
w:entre	LLSV
w:entri	SSNL
w:entry	TSPI
w:envelop	QOOP
w:envelope	]RQ@
w:equal	ZOOH
w:equity	OOPQ
w:er	OVMM
w:erfolgt	KNOX
w:erhalten	GPMa
w:erledigt	QNNR
w:erlischt	N]OF
w:erreur	POPQ
w:error	KJTV
w:es	FYOQ
w:escrow	OOPR
w:est	BOOa
w:establish	OMPU
w:estantería	OOPR
w:estate	NMNV
w:estimat	HIUZ
w:estimate	MBPa
w:et	KPSR
w:eu	POPR
w:eur	cIMG
w:euro	[INN
w:evaluation	NNPU
w:even	GJXW
w:event	LORS
w:ever	MMOW
w:every	aKML
w:everybody	MPMU
w:everyone	PMOT
w:everyone's	TOOM
w:everyth	KFIe
w:evidence	NNQR
w:ex	HJNa
w:exact	ORPO
w:exam	QLOT
w:examin	OQPP
w:examination	TJUM
w:example	KSOT
w:except	PKOV
w:exception	UOOM
w:exces	UKNR
w:exchang	MLOX
w:exchange	KKM]
w:exclusion	OUPL
w:exclusive	OROP
w:excus	POPP
w:excè	WOPK
w:execut	LPNV
w:execution	NOPS
w:executive	POPQ
w:executor	ONNV
w:exempt	LORS
w:exemption	N[QG
w:exercis	LIOa
w:exhibit	LJO[
w:exhibition	QDOa
w:exigible	UOPM
w:exist	RSPK
w:exit	MSRM
w:exp	@{M8
w:expect	S?=r
w:expens	NPPS
w:expense	RSOL
w:expir	0~C9
w:expiration	C~N&
w:expire	LnN8
w:expiry	8~J"
w:export	NOPS
w:extend	NdMA
w:extension	QQPO
w:extinguisher	OTPM
w:extra	LMQV
w:extraction	OOPR
w:eye	OMRR
w:f	DQK_
w:factory	PROO
w:facturación	MLOW
w:facture	MFMa
w:factuur	OOPS
w:factuurdatum	MNPV
w:fail	VMMP
w:fair	LJOZ
w:faire	VMTJ
w:fait	MKNZ
w:fall	mVJ3
w:fallen	RNOQ
w:famili	WONL
w:family	NTOP
w:fancy	QRQL
w:far	KYNN
w:fare	VPNL
w:fargo	NOPS
w:farm	MNPU
w:farmer	RNPP
w:faro	POPQ
w:fast	JORU
w:father	OPPQ
w:fault	NSOP
w:favour	SQMN
w:favourite	ONPS
w:fax	MPMV
w:fb	ONPS
w:fdia	NOPS
w:feb	SOPN
w:february	RSNM
w:fecha	XFMU
w:fed	NOPS
w:federal	PMPS
w:fee	~,6D
w:fees	vIF;
w:fell	IQOW
w:female	ELNb
w:femi	LLNZ
w:fence	LML[
w:ferry	PLOU
w:festival	OLOV
w:fetch	LQUN
w:fete	NRPP
w:fever	OPPP
w:few	MPOS
w:fibre	QKOT
w:field	OUOM
w:fifty	MRPP
w:figur	NOQS
w:figure	XOOJ
w:file	MWZB
w:filed	JNVR
w:filing	QN[F
w:fill	GP_J
w:film	MOOU
w:filme	ONPS
w:fin	JgMB
w:final	iOR7
w:finance	LQOS
w:financial	MNQS
w:finanzreport	NOPS
w:find	ISMW
w:findet	NNOU
w:fine	~FK/
w:finish	5~<I
w:fire	KTMT
w:firearm	OOPR
w:firm	POOR
w:first	k29k
w:fiscal	ONPS
w:fish	MWRJ
w:fit	OXPI
w:fitnes	OPPQ
w:fitt	NGN^
w:fitter	OMSR
w:five	KOOW
w:fix	TZND
w:fixed	GrM:
w:fixture	NMPU
w:flat	GZOP
w:flight	IJO^
w:flood	MOOU
w:floodlight	TOPM
w:floor	KJO[
w:flower	LNWO
w:flu	OLPU
w:fly	GTMX
w:flyer	NNNV
w:flying	OMOU
w:fob	OWPJ
w:fois	LTPP
w:folio	OPPQ
w:follow	WFH[
w:food	GQOY
w:for	cV=J
w:force	JaLJ
w:fore	PQPO
w:forecast	MOPT
w:foreign	ORPO
w:forfaitaire	VOPK
w:forfeit	QVOJ
w:forget	QOMR
w:form	8A~I
w:fort	NOPS
w:fortnight	TQQK
w:forty	MQNS
w:forward	FKP_
w:found	[MMK
w:four	LRSO
w:fr	OOWL
w:frai	WMUG
w:fram	NPPR
w:frankfurt	MOPU
w:frau	ONPS
w:free	2J:~
w:freeholder	OQPP
w:freight	TOON
w:fresh	MZNK
w:fri	VQML
w:friday	SLHX
w:friend	KURN
w:frist	TRNL
w:from	oQ,T
w:front	TQMM
w:frozen	RQPN
w:fuel	JMN[
w:full	k[H2
w:fully	LKOZ
w:function	PRPO
w:fund	kNDB
w:funeral	NKNY
w:further	MPOT
w:furthermore	OPPQ
w:future	RORM
w:fx	JMOZ
w:fällig	sVK,
w:fälligkeit	RMOR
w:fälligkeiten	TOON
w:für	ROMR
w:g	GVLW
w:g'day	ORPO
w:ga	OOUM
w:gal	OOPR
w:gala	POOR
w:galette	QOOQ
w:game	NOPS
w:gap	SLRP
w:garage	OSLR
w:garanti	SOOO
w:garantie	MdNA
w:garden	LFNa
w:gas	KIN]
w:gate	OSHV
w:gave	KXMQ
w:gaz	OQPQ
w:gb	IcOE
w:gearbox	RPPO
w:geben	ORSK
w:geboren	ONOT
w:gebucht	OPPQ
w:gebühr	OPPQ
w:gegen	NMWM
w:geld	PMNU
w:geldig	JZMO
w:gemeente	QMVM
w:genannte	RNOQ
w:gender	NLNX
w:general	LNOW
w:generat	ONOS
w:gentlemen	OUPL
w:geparkt	PPPQ
w:geschlossen	ONOT
w:get	TC>k
w:gets	]SLC
w:gett	MPSP
w:getyourguide	NOOT
w:gibt	MMRT
w:gift	LHN^
w:gigoptix	OOPR
w:gilt	KXJT
w:girl	POPQ
w:giro	SNOP
w:girokonto	OOPR
w:give	O]SA
w:given	SNJU
w:giving	NROQ
w:glas	KKNa
w:global	OPPQ
w:go	PFO[
w:goes	aOS>
w:going	POMT
w:gold	NVOM
w:golf	RRPM
w:gone	>fLP
w:good	GtG>
w:goodbye	MXOK
w:goodwill	LOPU
w:got	ELXW
w:gp	OPOR
w:grab	KNMY
w:grace	iGNA
w:gracia	SLOR
w:grade	LKSV
w:graduation	PRPN
w:grand	QPOP
w:grandma	RNOQ
w:grange	OOPR
w:grant	CbIQ
w:grateful	XOML
w:grave	NSPO
w:gravel	UNPN
w:graz	QPPP
w:great	POPQ
w:green	IYNQ
w:grey	MNOV
w:gros	LOPU
w:ground	ZGPN
w:group	MMNX
w:grove	OOPR
w:grupo	OOOR
w:gst	QNPQ
w:guarante	LaNE
w:guarantee	HtN6
w:guest	PPOQ
w:guilt	TOPN
w:guilty	PNPS
w:guitar	ONPT
w:guthaben	EMOa
w:gutschrift	KNOW
w:guy	QOPP
w:guys	ROOO
w:gym	RSNM
w:gültig	GdGN
w:gültigkeit	N_OD
w:h	JLRX
w:ha	NMOV
w:haben	ILL_
w:had	=HLo
w:haggi	MORR
w:half	~4ED
w:hall	EKMc
w:halv	UOOM
w:hamburg	OOPR
w:hamper	POPQ
w:hand	ZARS
w:handl	NPPR
w:hang	RNTL
w:happen	XMLO
w:happy	PNOT
w:harbour	PNNT
w:harbourmaster	RPOP
w:hardship	SOPN
w:harold	OOOR
w:harrogate	POPQ
w:harvest	LNNX
w:has	AO&~
w:hasn't	YONJ
w:hasta	O[RD
w:hat	PQPO
w:hate	OTPM
w:hattie's	OPPQ
w:hauptuntersuchung	L]OG
w:hauptversammlung	OOOR
w:have	aPPD
w:haven't	MXOL
w:having	TLOQ
w:hc	ORPO
w:hcp	NOPS
w:hdfc	OOPR
w:he	SHLX
w:he'll	OPRO
w:he's	SOOO
w:head	NMNW
w:health	HO]L
w:hear	DJYY
w:heard	NLPV
w:heat	RMNS
w:heater	RMPQ
w:hebben	MNOV
w:hedge	LHRZ
w:held	MCMc
w:hello	OONT
w:help	SRNL
w:hemoglobin	OPPQ
w:hence	OOOR
w:henrik	NNPT
w:her	VLNP
w:here	aLGR
w:here's	TLPP
w:hereby	QQMQ
w:herein	POPQ
w:hereof	ROPO
w:heritage	LTNR
w:herrn	OTPM
w:hers	MNPU
w:het	_FMN
w:hexavalent	OPPR
w:hey	HUTO
w:hi	SSML
w:hiermit	SMOQ
w:high	LNOV
w:him	MKPW
w:hip	ONPS
w:hire	UWMG
w:his	QPNR
w:history	JNOY
w:hiya	LPLY
w:hm	QONQ
w:ho	OZPG
w:hoa	NMOU
w:hold	PcT:
w:holder	SQKQ
w:holiday	]BKU
w:home	?LJk
w:honour	RSOM
w:hook	OQOQ
w:hope	MHL_
w:hora	OTVG
w:hospice	UMPO
w:hospital	QTMN
w:host	PMOT
w:hot	MPOS
w:hotel	aINM
w:hour	>KSe
w:hous	NRPP
w:house	TTPH
w:household	OMPU
w:how	YHTK
w:hr	OOSO
w:hrs	OVOL
w:htm	MNOV
w:html	PPPQ
w:hull	OOPR
w:hundr	JNOY
w:hurry	RKOU
w:hut	WROG
w:hygiene	OTPM
w:höhe	PNOS
w:i	XKEW
w:i'd	ZOJL
w:i'll	QDJa
w:i'm	PII_
w:i've	RPNQ
w:iban	MOPT
w:ich	XJOP
w:id	GNWT
w:identification	NVPL
w:identity	PTPM
w:ie	OOPR
w:if	[:~"
w:ignore	IIMa
w:ihn	UXJJ
w:ihnen	;EJv
w:ihr	5~DB
w:ihre	PfHC
w:ihrem	XNOK
w:ihrer	M[NJ
w:ii	OLOV
w:il	RTML
w:ill	NOQR
w:im	NIQX
w:immediately	QOPQ
w:import	OOPR
w:importe	LMTT
w:impos	OMPU
w:imps	OPPQ
w:in	L:Ya
w:inc	FINb
w:incasso	QOTL
w:inception	QKOU
w:incident	OOPR
w:incl	QQPN
w:includ	QPOP
w:include	LNNX
w:inclusive	QRPM
w:incom	NPPS
w:income	FPSW
w:incorporat	PPPQ
w:increase	NNPT
w:indemnity	OTPM
w:inform	QQOO
w:informamo	OXPI
w:information	PSON
w:infosy	OPPQ
w:ingresaremo	KOPV
w:ingrid	OOPS
w:inr	ROPO
w:ins	OQPP
w:inside	QMPR
w:inspect	NLOV
w:inspection	>hKO
w:install	OOOS
w:installation	OPOR
w:installment	SQPM
w:instalment	}>J:
w:instead	RGTS
w:institution	OPPQ
w:instruct	SOPN
w:instruction	NROQ
w:insur	JdLE
w:insurance	:}ED
w:insurer	FVH[
w:int	NOPT
w:intend	LTOQ
w:interac	OPPQ
w:interest	YKDX
w:interim	SSPJ
w:international	NRPQ
w:internet	INO[
w:interview	MKRV
w:interviewer	POPR
w:into	=NKj
w:introductory	JaOK
w:inv	IMPZ
w:invention	OOOR
w:investment	NOPS
w:invit	OQOQ
w:invitation	MOPT
w:invoic	ROPO
w:invoice	L;Kn
w:ip	KOPW
w:ireland	POPQ
w:is	ca"b
w:isn't	aUGD
w:iss	NSPO
w:issu	6PEt
w:issue	GRNY
w:ist	QUKN
w:it	PsB:
w:it'd	PRPN
w:it'll	LQOT
w:it's	LdP@
w:item	IOTT
w:itemiz	NONU
w:iterra	OOPR
w:its	AaGW
w:itself	SQKQ
w:j	LMOX
w:jab	ONPS
w:jahr	TYMF
w:jahresbeitrag	_NOD
w:jan	NINa
w:jane	PNOR
w:january	PLQS
w:january's	ROPO
w:je	RUZ>
w:jeweiligen	OOOS
w:jo	NOOT
w:job	MOOU
w:jobseeker's	POPQ
w:john	OOPS
w:johnson	POPQ
w:join	DEFq
w:jonna	RWPG
w:joseph	NNRR
w:josie	LMOX
w:jour	WNOL
w:journey	MRRN
w:judge	QNNT
w:judgment	IORV
w:jul	OOPR
w:jullie	OROP
w:july	QOPP
w:jun	QMNT
w:june	TOPN
w:junior	RMPR
w:juno	NPPR
w:junta	NNOU
w:jurong	OOPQ
w:jury	NROQ
w:jusqu'au	VQ_:
w:just	JaIM
w:k	M_NF
w:kann	ML]J
w:karte	ONOT
w:kartenzahlung	NOPT
w:katz	ONPR
w:kaution	QMNT
w:kayak	OQPQ
w:keep	edK,
w:keeper	PNPS
w:keer	SOPN
w:kennel	OPOQ
w:kenneth	PPPQ
w:kept	ULOP
w:kerb	NUTI
w:kes	aNPA
w:kestrel	OORP
w:kettl	OOPS
w:kettle	ONOT
w:key	RURH
w:keys	PYUB
w:kfn	NOPS
w:kg	QNPQ
w:kick	QNPQ
w:kids	OLOV
w:kind	RPRL
w:kinderen	NOSQ
w:kindly	hMX3
w:kit	UOOM
w:kita	PNOR
w:kitchen	NMPT
w:kl	QNPQ
w:km	LPOU
w:knee	OOPR
w:knock	PNOS
w:know	AVi@
w:known	NSPO
w:kommt	NMQT
w:konto	TCI_
w:kontoauszug	NOPS
w:kontonummer	OOPR
w:kontostand	LMPW
w:kontoübertrag	OOPR
w:kosten	WQMK
w:kostenlo	SNOP
w:kowalchuk	MUON
w:kraftfahrtversicherung	OOPR
w:krijgt	MLMZ
w:kropp	[OPF
w:ksh	_LOF
w:kundennummer	OOPR
w:kwh	EON^
w:kx	MRPQ
w:können	KYSI
w:kündigung	KcKG
w:l	KMOY
w:l'amende	UKLS
w:la	ZIAa
w:laat	MMaJ
w:lab	QPPP
w:label	NPUM
w:labour	NQOS
w:labwork	OOPS
w:ladi	SUPH
w:lads	QOPP
w:ladwp	POPQ
w:lady	RNOP
w:lake	OOPR
w:lamp	MMSS
w:land	JHOa
w:landlord	XFMU
w:landlord's	RMPQ
w:lane	KSNU
w:lange	NWMO
w:lantern	JMNZ
w:laps	H}J1
w:lapse	L]PG
w:laptop	RRPM
w:large	ONPS
w:las	MONV
w:last	RcCI
w:lastschrift	aMOH
w:late	j;EV
w:later	hG^4
w:latest	uFQ3
w:launch	ONPT
w:lave	OROP
w:law	OXML
w:lawn	QMPS
w:laws	ONPR
w:lawyer's	ONPT
w:lbs	LMOX
w:le	L[AX
w:leaflet	OLOU
w:league	NPNT
w:leak	PMOU
w:learn	NNOU
w:lease	EwI;
w:leaseholder	UNTJ
w:least	PQOO
w:leav	SLJX
w:leave	V_V5
w:leclerc	NVPL
w:lectur	OOPS
w:ledger	SOPN
w:leed	NMPU
w:left	AeLN
w:leistungsdatum	ONPT
w:leisure	POPQ
w:lemon	OPPQ
w:lens	MWNN
w:lent	MNPU
w:leo	OOPR
w:les	UIOS
w:less	LLQW
w:lesson	KJO[
w:let	MXj1
w:let's	XNRG
w:lets	QVOI
w:lett	NTPN
w:letter	FHRa
w:lettre	M[MK
w:level	KQOU
w:levi	QOOQ
w:levy	cGOF
w:liability	NRPP
w:liable	RLOS
w:library	QMQQ
w:lic	OOPQ
w:licence	?~G&
w:licens	;PNf
w:license	OVPK
w:liefer	ONPT
w:lien	WPOK
w:lieu	NKMZ
w:life	KRSP
w:lift	LGN_
w:light	RKNU
w:ligne	WMSI
w:like	ePS8
w:likely	MOPT
w:limit	ROLS
w:limitation	OPPQ
w:limite	]NPE
w:lindqvist	OXOI
w:line	HWJW
w:link	RQRK
w:liquidmetal	OOOS
w:lisbon	OPOQ
w:list	MKLa
w:litr	NOPS
w:litre	ORPO
w:little	KTMT
w:live	OMOU
w:llc	ORPO
w:ln	MRPQ
w:load	ONNU
w:loan	f@KO
w:local	QPOO
w:location	KPOU
w:lock	G_[?
w:locker	JaSG
w:lodg	NNZJ
w:lodge	MKOX
w:lodger's	QQPN
w:log	NQRO
w:logg	MPPS
w:long	UMNQ
w:longer	UmJ3
w:look	:OZ]
w:loopt	LaMG
w:los	QSOM
w:lose	NXOK
w:loss	ONOT
w:lost	LSMT
w:lot	SJNT
w:lots	RPKT
w:lottery	VPPJ
w:lourd	QPPO
w:love	RKMV
w:lovely	OLPU
w:low	MQOS
w:lowe	OPPQ
w:lower	PUOL
w:loyalty	NIOY
w:loyer	VMON
w:ltd	NNPT
w:ludlow	OOPQ
w:lulea	POPR
w:lump	MPPS
w:lunch	LLOY
w:lyon	NMOV
w:läuft	IlM>
w:límite	]MOG
w:m	:fPP
w:ma'am	PQOP
w:maak	QNVJ
w:machine	MNOV
w:made	6:N~
w:mahnung	MNOV
w:mail	<MSd
w:main	MOOU
w:maine	RPOO
w:maintain	SOPO
w:maintenance	SNOP
w:mairie	SMOP
w:make	nGO<
w:maken	XLRJ
w:maker's	OTON
w:making	POPQ
w:male	GKNa
w:malta	PLPT
w:mam	OORP
w:man	UMNO
w:manage	RORL
w:management	TLPP
w:manager	NNOT
w:mandate	RLQP
w:manor	OPPR
w:manufacturer's	OLOV
w:mar	NKOY
w:march	PPOP
w:mardi	OOOS
w:margaret	OWPJ
w:mark	NMOW
w:market	MSOP
w:marquee	PMOS
w:marri	CJKh
w:marriage	OOPR
w:mars	SMOR
w:mart	SLOR
w:mastercard	[OPG
w:match	OPNS
w:mate	MTOP
w:mateo	POPQ
w:material	OLOU
w:maternity	MPPS
w:math	NROQ
w:matrícula	]NMH
w:matter	ZNOJ
w:mattres	OPOR
w:matur	T^O?
w:maturity	MeN?
w:maureen	MRRO
w:max	KNST
w:may	ZBQS
w:mayor	OROO
w:mbeki	ORPO
w:mckinnon	LJNa
w:me	t<U<
w:meal	SPSJ
w:mean	WaT9
w:meant	RRPM
w:measl	MOPS
w:medical	HQ]J
w:meet	IDKh
w:melden	NRUK
w:member	aUEE
w:membership	KnL;
w:memory	OPPR
w:mend	OTPN
w:menon	OSPN
w:menu	KDR^
w:merchant	ONMV
w:merci	VJ]C
w:meridian	QSPM
w:merit	NLOV
w:met	DWPU
w:meter	D>Rm
w:mi	QPOP
w:mid	OMOT
w:midnight	PdIC
w:might	SNNQ
w:mijn	OOOR
w:milk	MMOW
w:mill	MPOT
w:million	NOPS
w:min	PUPL
w:mince	NOPS
w:mind	PMSP
w:mine	MNOV
w:minibar	NOPS
w:minibu	ROPO
w:minimum	IaOL
w:ministry	OOOS
w:minorée	XOPI
w:minut	HMM]
w:minute	NOTP
w:mir	SNRN
w:miss	^EQL
w:mistake	POPQ
w:mit	HXQO
w:mitchell	POPQ
w:mlk	OPOR
w:mm	ONPT
w:mmr	OOPR
w:mo	QOPQ
w:mobile	KVOP
w:mode	TOPM
w:model	NRPP
w:module	OOUL
w:moet	SSUE
w:mokoena	NOPS
w:mon	QMQP
w:monday	V@M]
w:money	~B@9
w:moneylink	MPPT
w:montant	_MOD
w:month	ctC&
w:month's	TMNQ
w:monthly	]SLD
w:moor	URMM
w:mooring	SOPN
w:more	CTM]
w:morn	TJOS
w:mortgage	IVMT
w:most	JMRW
w:mot	G]MO
w:mother	PPPQ
w:motor	MKOY
w:motorway	QPPN
w:move	DVTQ
w:moved	IEQa
w:moving	OPPQ
w:mr	K>Qf
w:mrs	NGUU
w:ms	JOL[
w:much	MQSO
w:mulhearne	LKOY
w:multa	TMOP
w:multi	PQPP
w:mum	SMOQ
w:mum's	NOPS
w:mumbai	OOPQ
w:museum	LMRU
w:music	OORO
w:muss	TVLJ
w:must	_jW"
w:mustermann	NOPT
w:mutual	MONV
w:mv	NOPS
w:my	PME_
w:möchten	NVQK
w:möglich	LOYL
w:n	WWLF
w:n'est	RTOK
w:na	OTPM
w:naar	KNVP
w:nach	LTMS
w:nachzahlung	OOPS
w:nacimiento	NNPT
w:naira	QOPP
w:nairobi	OOPS
w:naissance	NNPT
w:name	=QgK
w:named	SSNL
w:nasr	OPPQ
w:national	PHOY
w:nationality	MKOY
w:natural	NYNK
w:nature	NMPU
w:nd	KLOY
w:ne	F]MP
w:near	MIOZ
w:nearly	NTPN
w:need	T]_/
w:needn't	KMNY
w:neep	OPPR
w:neft	MOPT
w:neighbour	NKOX
w:net	NLOW
w:nets	QNOQ
w:neue	RQQK
w:neuer	OOPR
w:never	NOOT
w:new	;TKf
w:news	RQNP
w:newsletter	OOSO
w:newspaper	QOPP
w:next	dXCA
w:nicht	KYIS
w:niet	IUOS
w:night	DJJh
w:nil	BNNb
w:nine	NPRO
w:nitrom	NNOT
w:no	?FDw
w:nobody	POOR
w:noch	JdGK
w:nog	OXOK
w:noise	ONPT
w:nominat	KOOW
w:nominate	OPTM
w:nomination	MN[J
w:non	JKM^
w:nondisclosure	NOOT
w:none	MYNM
w:noon	FL[S
w:nor	NOOT
w:normal	ONOU
w:normally	LOLY
w:northbound	NOPS
w:nos	NMNW
w:not	AaGa
w:notarial	QMPQ
w:notary	OMOU
w:note	IKJb
w:noth	,>F~
w:notic	NROQ
w:notice	<YQZ
w:notre	OVPK
w:nous	VL[C
w:nov	ONPS
w:november	NOPS
w:now	XJDZ
w:nr	HROW
w:nsw	POPP
w:nt	OVPK
w:nudge	PTOM
w:nuestro	OOPR
w:num	OPRO
w:number	UPTG
w:nummer	OOPS
w:nun	SOOO
w:nur	LXJQ
w:nurs	SPOM
w:nurse	NNQT
w:nursery	TSOJ
w:ny	UOPL
w:nz	SOPN
w:nächste	OZPH
w:o	NENa
w:o'clock	LMOY
w:oa	NOPR
w:object	OMWM
w:objection	FKhG
w:oblig	RPLR
w:occupancy	MNOV
w:occupational	OQPP
w:occupy	OTPM
w:ochoa	RMPR
w:oct	NNPU
w:oder	PNPR
w:oduya	NMTP
w:oe	NOPR
w:of	gJAM
w:off	AaHW
w:offence	OKOW
w:offer	BBPm
w:offert	SMOQ
w:offerte	ONMV
w:office	H<eW
w:officer	MOTO
w:official	ORPP
w:ohne	aSHE
w:oil	QOOQ
w:okafor	VOPK
w:old	@PGi
w:om	TTOJ
w:on	aS>N
w:once	SWNG
w:one	[a>G
w:ones	SNQN
w:online	UFcB
w:only	B]UL
w:ons	NMUP
w:ontario	PRPO
w:onto	MPPR
w:ontvangen	NMOW
w:onward	QNOR
w:op	BZCa
w:open	O;Dq
w:openstaande	UNNO
w:operat	NQOR
w:operation	PLRQ
w:operator's	OQOP
w:opt	MNWM
w:optician	NTOO
w:option	KLOZ
w:or	i@h/
w:ora	OPPQ
w:orchard	LNOW
w:ord	OPPQ
w:order	DB>}
w:ordinary	KPOV
w:oregon	MOPS
w:organ	POMT
w:original	IOQW
w:originally	LOOV
w:orla	SQOM
w:ort	MOPT
w:other	YNPI
w:otherwise	]ZQ8
w:otto's	OORP
w:ou	WNOL
w:ought	LPOT
w:our	X"3~
w:ours	QONQ
w:out	;iIT
w:outage	OJPX
w:outside	RNRN
w:outstand	QKQS
w:outward	OOPR
w:over	QiF@
w:overdraft	LROS
w:overdue	SOOO
w:overheat	PPPQ
w:overleaf	QMOS
w:overmaken	ZNNJ
w:overpaid	PMOT
w:overpayment	RMPQ
w:overtime	GNSX
w:owe	fCHN
w:owed	YLNM
w:owes	JKOa
w:owing	[MSE
w:own	GORX
w:owner	TULK
w:p	NOUN
w:pack	KOSS
w:package	OaOF
w:packet	PONS
w:paga	YKSI
w:pagar	VNOM
w:pagará	TNOP
w:page	IHXW
w:pago	YKNN
w:paid	e&0~
w:paiement	ZNPH
w:pain	OOPQ
w:paint	PKRS
w:painter	OOSO
w:pair	NOOT
w:pan	PLPT
w:pancak	OOPS
w:panel	MNOW
w:panto	PMOS
w:paper	GYSL
w:par	SNLS
w:para	SORL
w:parade	NMOV
w:paragraph	NNOT
w:parasite	NNOT
w:parcel	MMQU
w:parent	WJMR
w:parish	WMNN
w:park	ENXU
w:part	aEQN
w:parti	IJMa
w:participat	OOPR
w:partir	PNOT
w:partner	OLOU
w:party	NLQU
w:parvenir	WOSG
w:pas	PQLS
w:pass	@yG@
w:passport	EIYX
w:password	OQPP
w:past	Q]ND
w:patient	KHMa
w:paul	KLNZ
w:pay	~""W
w:payable	~2?G
w:payer	aMKG
w:payez	^KOG
w:paying	fJNB
w:payment	~")e
w:paynow	TNNO
w:payout	NNPT
w:paypal	QRPM
w:payroll	GLP]
w:pays	SJLV
w:payslip	SNPO
w:pc	OSPN
w:peak	NNPT
w:penalti	QOQN
w:penalty	[IOL
w:pencill	NOOT
w:pend	KPNV
w:penny	SOPO
w:pension	HGR^
w:people	LOQT
w:per	jFMC
w:performance	POPQ
w:period	.yBX
w:periode	ONPS
w:periodo	SHOV
w:permanent	OOPR
w:permission	I_SE
w:permit	GyO0
w:permitt	JOL[
w:person	LLVS
w:personal	KLNZ
w:personalauswei	NYNJ
w:pesa	ONOT
w:pet	ROOP
w:peter	ORPN
w:petrol	QSOM
w:pfizer	NOPS
w:ph	OOPR
w:pheasant	OPPQ
w:phil	LQOS
w:phone	SJUO
w:phone's	PRNP
w:photo	HRVP
w:photocopi	TOPM
w:photograph	IM^L
w:physiotherapy	ORPP
w:piano	PMRQ
w:pick	HHU[
w:piece	LOPU
w:pier	QPOP
w:pies	NOPS
w:pin	NLRT
w:pipe	NNPT
w:pitch	P[OE
w:pizza	MMPV
w:plac	KKSW
w:place	MNLY
w:plan	U}L"
w:plann	KMM[
w:plant	NOOU
w:plate	I_NJ
w:platinum	ONOS
w:play	PQNQ
w:plaza	RMOS
w:plazo	VMTI
w:pleas	NOPS
w:please	|=k"
w:pledg	ROPO
w:pledge	^KOH
w:plot	UaO@
w:pls	bMT<
w:plumber	NOOT
w:plus	gaG5
w:pm	:@uQ
w:po	OWOJ
w:pocket	SPPN
w:point	DLOb
w:police	NRSM
w:policy	4~K7
w:poll	NKOX
w:pool	IQLZ
w:pop	RQNN
w:por	OGNa
w:port	LLNZ
w:portal	LMXO
w:porter	OSPO
w:portion	TGOU
w:portland	MOPU
w:porto	SMPQ
w:portugal	RMOQ
w:pos	OOPR
w:position	NQOQ
w:possession	MVPM
w:possible	VNOM
w:post	JAV_
w:postal	MRTM
w:poster	PRPO
w:postmark	aKMK
w:pot	ONOT
w:potato	RONR
w:pottery	NOOT
w:pound	QNOQ
w:pour	PUa?
w:power	QTOL
w:pp	KPPU
w:pr	OOPR
w:practical	PPPQ
w:practice	QOOQ
w:practis	OTON
w:praxi	ONPS
w:pre	JOST
w:prei	MQNT
w:premis	IaNH
w:premium	aGJN
w:prend	K^NJ
w:prepaid	RRQJ
w:prepar	MHNa
w:prepare	NPPR
w:prescription	MTOO
w:present	QaMB
w:presentation	OPQP
w:president	MKOZ
w:pressure	MMOW
w:previou	AANo
w:pric	J;Ln
w:price	;AC~
w:primary	PPPQ
w:prime	POPP
w:principal	PMRQ
w:print	BGJm
w:printemp	NNTP
w:prior	OLOU
w:priory	POPQ
w:pris	OOPR
w:private	NTON
w:prix	NNNV
w:prize	NHNa
w:pro	TLOP
w:probate	ROOQ
w:procedure	QNPR
w:proceeding	UOOM
w:process	NKOX
w:prochain	MLOY
w:prochaine	ONOT
w:produc	ONPT
w:product	NUPN
w:professional	SSOJ
w:program	QNNR
w:project	QNPR
w:promis	EPJa
w:promise	LVOO
w:promo	NLPV
w:promoción	NNOU
w:promotion	NLOV
w:prompt	LOPT
w:promptly	MORQ
w:proof	HQaF
w:property	ROMR
w:proprietary	OPPQ
w:proprietor	OPPQ
w:prosecco	PPPQ
w:protea	SPPM
w:protect	MaNE
w:protection	KcND
w:provid	QJNV
w:provision	RQPN
w:prélevé	^NOD
w:prélevée	ZNOI
w:prélèvement	ZLOJ
w:prévu	KNOX
w:próxima	NNOU
w:pt	OOPR
w:pub	NOOT
w:public	UNOO
w:publish	LLLa
w:publisher	MOOU
w:puede	WMWE
w:pump	LPMV
w:pumpkin	OTON
w:pune	OOPR
w:pupil	RMOQ
w:puppy	VNPL
w:purch	MOPT
w:purchas	PNOS
w:purchase	NNMW
w:purchaser	TOON
w:purevax	NOPS
w:pursuant	PSPM
w:put	SF]J
w:période	MROQ
w:póliza	MSNR
w:q	NMOU
w:qty	OPPR
w:qualifi	POPQ
w:qualify	RMPQ
w:quarry	OQPP
w:quarter	XFLV
w:quarter's	SMPP
w:quarterly	KUOQ
w:quay	NLPV
w:que	OYLK
w:question	OPRO
w:questionnaire	IMeE
w:questrade	KNPX
w:qui	MSOQ
w:quick	NQPQ
w:quickly	OOPR
w:quid	XNNL
w:quot	PLOU
w:quotation	OJPW
w:quote	MEO_
w:r	j>ES
w:rabi	KPRS
w:race	NNOU
w:rahul	OOPR
w:railcard	OVOK
w:rain	LMNZ
w:rais	JNSU
w:raise	NOPT
w:ran	LGO^
w:rate	HfDN
w:rather	WRSE
w:ravi	NOOT
w:rawcliffe	QMOR
w:ray	MROQ
w:raymond	RSTF
w:rd	SKOS
w:re	MIL]
w:reach	TMPO
w:read	9ASs
w:reader	JQRS
w:reader's	NRPP
w:ready	LCMe
w:real	UOTH
w:really	QOPO
w:reapply	OXOI
w:reason	KTSM
w:rebate	OMOU
w:recall	OKOW
w:receipt	NGUV
w:receiv	=8K~
w:receive	NUMP
w:reception	ONOT
w:recevrez	MOPT
w:recharge	OVPL
w:rechnung	PJNX
w:rechnungsbetrag	PMOT
w:rechnungsdatum	KMPX
w:rechnungszeitraum	OOPR
w:recibirá	OOPR
w:recibo	WJNR
w:reckon	NQNS
w:record	IINa
w:recover	UOPM
w:recovery	VOOL
w:red	KUNR
w:redeem	MWKQ
w:reduc	NTNP
w:ref	MPOT
w:refer	OPPQ
w:reference	QMQQ
w:referr	NOSO
w:refill	MSOQ
w:reflect	TNON
w:refresher	LULS
w:refund	0@I~
w:refundable	QPPP
w:refus	QVOJ
w:refuse	LMWP
w:reg	PNMT
w:regard	QOPP
w:regatta	ROOP
w:register	<PY[
w:registrar	ONSO
w:registration	aZK:
w:registry	QMVL
w:rego	L^OH
w:regret	OOWK
w:regular	UOOM
w:regulation	NOOS
w:rehearsal	ONOU
w:reimburse	PMNU
w:reimbursement	KOPW
w:reiseversicherung	NUOO
w:reisezeitraum	NOOT
w:reject	MOUN
w:reken	TKMT
w:relat	PPPQ
w:relationship	OOPR
w:releas	KKN[
w:release	KKM^
w:relevé	JJO]
w:relief	OSPN
w:remain	aaJ3
w:remainder	VPPK
w:remark	OQPQ
w:remboursement	KNOX
w:remind	V[O@
w:reminder	HLM_
w:remit	fKFI
w:remitt	RNOQ
w:remov	JSMV
w:ren	OWPJ
w:rendez	PNPR
w:renew	A~A%
w:renewal	CvI=
w:rent	n@PB
w:rental	O[RD
w:renter	OWPI
w:reopen	KIN^
w:repa	OPPQ
w:repaid	ONOT
w:repair	FNKb
w:repay	XNLM
w:repayable	ROPO
w:repayment	sEM:
w:repeat	OPOS
w:replac	FVKZ
w:replace	TSKN
w:replacement	VMMQ
w:replenish	PPPQ
w:reply	HKZS
w:report	DNS[
w:request	O@_R
w:requir	LeKD
w:require	WSOF
w:requirement	KNOX
w:reserv	QONR
w:reserve	MNLY
w:reservoir	OQPP
w:residence	MVON
w:residencia	NWOL
w:resident	LUOQ
w:residential	NNPT
w:respect	NTPN
w:respond	OMOT
w:rest	hJJD
w:restart	KOPW
w:restaurant	OPPP
w:restmüll	OOPR
w:restrict	QOPP
w:restriction	NSOP
w:result	MOKZ
w:resume	PNOS
w:resurfac	MOSP
w:retail	KMOX
w:retainer	MNOV
w:retention	POPR
w:retest	OTRK
w:retir	OLPU
w:retirement	OOPR
w:return	41ug
w:rev	NNPT
w:revenue	ZMML
w:review	DAXc
w:revis	NNOU
w:rewe	OPPQ
w:reçu	GMO]
w:reçue	LSNS
w:rge	NXPI
w:ridgefield	OaPE
w:riding	RNOQ
w:rien	KXON
w:right	YPJM
w:rijbewij	M]NH
w:ring	OEN]
w:rise	TJOS
w:river	OQPP
w:riverside	MMMY
w:rm	OPPQ
w:road	HPRV
w:roll	NOTO
w:roman	NOOT
w:rond	ROOP
w:roof	MLPW
w:roofer	ROOP
w:room	GWOT
w:roscommon	OOPR
w:rosslare	OOPR
w:rota	JNWQ
w:round	PGPY
w:route	OKPW
w:router	OOSO
w:rover	NRPP
w:row	MROR
w:rowing	RPOO
w:royalty	PNOS
w:rs	nALE
w:rsvp	KN_H
w:rt	LNOW
w:rule	PSSK
w:run	NZQG
w:runn	PQOQ
w:runs	Fo@K
w:rupe	POPQ
w:rush	UONN
w:règlement	UMOO
w:régler	gIMC
w:régulariser	UOOM
w:réseau	OROP
w:s	DaLO
w:sa	LQOS
w:sacco	YNOI
w:safe	POOQ
w:safely	OOPR
w:safety	IaOM
w:sahyadri	OTPN
w:said	QKQT
w:sail	NMRS
w:sal	OPPQ
w:salari	OOPS
w:salary	HFOd
w:saldo	MNOU
w:saldrá	OOPR
w:sale	A1H~
w:salt	NJST
w:same	YHLS
w:sample	OKOW
w:san	OQPO
w:sanjay	OOPR
w:sans	PQSL
w:sat	KOMX
w:satellite	PQPO
w:satisfi	RPPO
w:satisfy	NSOO
w:saturday	UFJZ
w:sauf	QTOM
w:sausag	OOPR
w:save	ILOa
w:saved	POPR
w:saver	NXOK
w:saving	MLNY
w:saw	OQPP
w:say	VS];
w:saying	HOPY
w:says	YXT<
w:scaffold	LLNY
w:scan	LKTU
w:schautag	OOOS
w:schedul	eGNE
w:schedule	IJO^
w:scheme	HOOZ
w:scholarship	SOPO
w:school	DPQ[
w:schriftlich	NMaI
w:schrijven	YOPH
w:schwab	NPPR
w:score	OOSO
w:scout	RQON
w:scrap	QMOS
w:screen	NOOT
w:scrutineer	MNXM
w:sdn	OOPS
w:se	XIJU
w:sea	OOPR
w:seal	LNTS
w:search	OOPR
w:season	LXJR
w:seat	[IQK
w:seattle	OOPS
w:seawell	NLOV
w:sec	NPPS
w:second	~>H5
w:secretary	SOWG
w:section	IUSN
w:sector	OOPR
w:secur	OQOP
w:securiti	OOPS
w:security	LUQO
w:see	KKIa
w:seed	PNLV
w:seeing	ORPO
w:seen	LHO]
w:seguro	RPNP
w:sein	UQNL
w:seine	NaOG
w:seit	LHM_
w:seite	NOPR
w:selbst	QQNP
w:self	RMNS
w:sell	IYIU
w:seller	JMN[
w:semester	RNQO
w:semesterbeitrag	TOPM
w:send	J5sN
w:senior	SNOP
w:sent	9<Tw
w:sep	NNPT
w:separate	NQPR
w:sera	]KJN
w:serial	NXPJ
w:seront	QMOS
w:serv	KUOP
w:serve	OOPQ
w:server	KSPS
w:servic	FQQX
w:service	2]El
w:será	MROR
w:session	NLNX
w:set	ZKJQ
w:settl	RFJ^
w:settle	~FC3
w:settlement	eMN@
w:seven	ONOS
w:sewer	PQNQ
w:sex	LJO[
w:sexe	OOPR
w:sgd	RNPP
w:shall	V^GD
w:shar	OJUR
w:share	VLMR
w:shareholder	QPOP
w:sharma	OOPR
w:sharp	OOPR
w:she	NVMP
w:she'd	SOON
w:she'll	ORRM
w:she's	UOOM
w:shed	OQQO
w:sheet	KMWP
w:sheila	TOOM
w:shelf	LOXL
w:shift	OSOO
w:ship	UNPN
w:shipp	POOQ
w:shipper	TOOO
w:sho	OOPS
w:shoe	NORQ
w:shop	NXGS
w:shopp	NNOT
w:short	IQOX
w:should	K:Uf
w:shout	MOXL
w:show	L?Gn
w:shower	NQOR
w:shown	QCM_
w:showroom	ONPS
w:shut	JPPV
w:si	_UZ2
w:sich	ITYJ
w:sick	JRPT
w:siddiqui	OOPQ
w:side	KHN_
w:sie	P^b0
w:sig	MOPT
w:sign	5QhR
w:signature	GKUY
w:silver	MVPM
w:sim	MVOM
w:sin	MOPT
w:since	9NGr
w:sind	SLTM
w:sing	MNOV
w:singapore	MLWP
w:single	IMN]
w:sink	NSPO
w:sir	OSOO
w:sister	NKM[
w:sit	WJOP
w:site	NZOJ
w:sits	QOOQ
w:sitt	QPPP
w:situation	TOPN
w:six	GROW
w:sixty	MPPS
w:size	OMPT
w:ski	QMOT
w:skip	NONU
w:skonto	[OPG
w:slat	NLPV
w:slip	QQ_?
w:slot	IKXU
w:small	KJNa
w:smart	LOSR
w:smith	QRPM
w:smt	POPQ
w:snow	PNPR
w:snowdrop	OOPR
w:so	SSOK
w:social	PMOS
w:society	QMOS
w:sofa	NJOY
w:sofern	PSMP
w:software	OPPQ
w:soit	[MOI
w:solar	NOPT
w:sold	JEOc
w:solde	POPQ
w:solemniz	OOPR
w:solicitor	RJNV
w:solicitor's	UOPL
w:solution	POPQ
w:some	KNQV
w:someone	KOWO
w:someth	JSNU
w:somit	OZOH
w:somme	^JMJ
w:son	MXOK
w:sonntag	OOOS
w:sonst	TUNI
w:sont	QNOQ
w:soon	NPOT
w:sooner	LOOU
w:sorry	QMNT
w:sort	TOJT
w:sous	SROK
w:south	QOPP
w:space	MSSN
w:spare	KQPS
w:speak	RTNL
w:special	KJOa
w:specialist	OSOO
w:speed	QJOV
w:spell	MMST
w:spend	@[Ja
w:spent	KaNF
w:splash	MNPV
w:sponsor	NNSR
w:sport	QMOS
w:spot	NRNQ
w:spouse	ONMV
w:spread	WMPL
w:spring	LEKd
w:spätesten	]TLC
w:squar	PONS
w:square	TMOP
w:sr	NNPT
w:st	TGMX
w:staat	INOZ
w:staff	LGQ]
w:stair	ONVN
w:stairlift	NNPU
w:stairwell	PPOP
w:stall	LTNR
w:stamp	VQML
w:stand	RTNL
w:standard	G[NQ
w:star	MPPS
w:start	N8Hr
w:stat	LVSJ
w:state	KSOT
w:statement	6.R~
w:station	MMRU
w:statt	MMOW
w:statu	EVLY
w:stay	M_MG
w:step	QOOQ
w:sticker	EcLM
w:still	aTM@
w:stitch	MNOW
w:stock	JFNa
w:stood	ONPS
w:stop	D~Q)
w:stopp	FPUV
w:stor	OQPP
w:storage	LeS<
w:store	ORQN
w:storey	POPR
w:storm	OOPR
w:storniert	MNOW
w:straight	PMNU
w:straße	NMOU
w:street	AEQi
w:stretch	QRON
w:strictly	UOPL
w:strike	IFOa
w:string	NTPN
w:struck	OPPR
w:stuck	OLPU
w:student	GTPU
w:studio	QTOK
w:study	OWPJ
w:su	IoQ8
w:sub	NRRM
w:subject	LLN[
w:submit	KNYN
w:submitt	MKXP
w:subs	MRNR
w:subscription	UdL:
w:subsidiary	NOOS
w:subtotal	NPPS
w:succeed	PRPN
w:successful	SOPN
w:such	JJO^
w:suffer	POPQ
w:suit	aLOD
w:suite	MNPU
w:sum	~CH2
w:summary	LLOX
w:summer	GDSb
w:summon	PMVM
w:sums	MOPT
w:sun	JLNa
w:sunday	aAKX
w:sunset	OOPQ
w:supermarket	POPR
w:supersed	ONOT
w:supper	ILRX
w:suppli	MWOL
w:supplier	NMMY
w:supply	NGOa
w:support	JXOP
w:sur	cLT<
w:surcharge	_LOF
w:sure	ZNOJ
w:surgery	QJNW
w:surplu	ONOS
w:survey	OJSU
w:surveyor	NKNX
w:suspend	UMOO
w:swap	KNST
w:sweep	OOPR
w:sweet	NPOS
w:swiggy	OOPR
w:swim	MUOO
w:swimm	NROQ
w:switch	G^PK
w:system	RMRO
w:séjour	LXNO
w:t	FWKX
w:ta	PYPG
w:tab	VNNN
w:tabl	OROO
w:table	MJOY
w:tablet	IVOR
w:tag	QWOI
w:tagen	SOPN
w:take	eFIL
w:taken	M=Nh
w:taking	WKRL
w:talk	OPNS
w:tan	NNOU
w:tank	OMVM
w:tanner	NSPO
w:tanvi	PVPJ
w:tap	PMNU
w:tard	^JLL
w:target	ONPS
w:tariff	L[OK
w:tarjeta	O_ND
w:tarn	MNUP
w:tast	MNPU
w:taste	OOPR
w:tax	ZDG[
w:taxe	TOPM
w:taxed	OMPT
w:taxi	MTOP
w:taxpayer	NNPT
w:tb	LQPT
w:te	bHOG
w:tea	KMNZ
w:teach	NRPP
w:teacher	LPRQ
w:teacher's	NOOS
w:team	PMVL
w:tear	LORS
w:technician	LLOX
w:teilbeträgen	WPPJ
w:telephone	MMMX
w:television	SVPH
w:tell	0R~;
w:temporary	K^MJ
w:ten	NQKV
w:tenancy	JmN:
w:tenant	MQMV
w:tenant's	MQOS
w:tenner	TOON
w:tension	OOPR
w:tent	OOPR
w:tenth	SNOP
w:term	MpH;
w:termin	QLOT
w:termina	RUOK
w:terminant	WOPJ
w:terminat	CoN@
w:terminate	I_RF
w:termination	PNOS
w:termine	MUMQ
w:terrace	NMOV
w:terug	LMVQ
w:test	?VM^
w:tetanu	PQPO
w:texa	OQPO
w:text	JSRP
w:th	YTND
w:than	^H_;
w:thandi	RPPN
w:thank	;8G~
w:that	S~@%
w:that's	aVO<
w:the	m<4c
w:theatre	NPOR
w:their	PGVS
w:them	KVPN
w:then	XrO'
w:there	HQUS
w:there'll	NSOP
w:there's	LLK]
w:thereafter	RPPO
w:therefore	NPOR
w:therm	NOPS
w:these	RYOF
w:they	IYSK
w:they'll	JWVJ
w:they're	UPMN
w:thing	OPVK
w:think	HOaH
w:third	hHQ>
w:thirty	OTQL
w:this	SL@a
w:thoma	OOPR
w:those	[UR?
w:thousand	LPPT
w:three	UGE_
w:through	<n?V
w:throw	KOOW
w:thru	G^KP
w:thur	PNNT
w:thursday	ZGNR
w:tick	NORP
w:ticket	GTOU
w:tiene	LWNO
w:tier	OQOQ
w:til	LTQP
w:till	JnGA
w:time	_NNE
w:timetable	MGO^
w:tin	UOLO
w:tine	OOPQ
w:tip	RROM
w:tischlerin	ONOT
w:titl	OOPS
w:title	LJNa
w:titre	NWOL
w:to	S:gL
w:toaster	OPPR
w:tochter	OVOL
w:tod	OMPT
w:today	QMMU
w:together	WTNG
w:token	URPI
w:told	HIOa
w:toll	MORR
w:tom	MPRP
w:tomorrow	RMOQ
w:tonight	PPPQ
w:too	QMSO
w:took	PUMM
w:tooth	LQPS
w:top	aNIM
w:topical	NNOT
w:tot	C]OQ
w:total	SQLQ
w:tour	PJOV
w:tourism	MOOU
w:tourist	RRPM
w:tout	LLVQ
w:toward	TPRJ
w:towel	OOOS
w:tower	NQPQ
w:town	HKO^
w:tr	NTPN
w:tractor	SMOQ
w:trade	MYNL
w:trademark	NQPQ
w:traffic	SOPO
w:train	GNM_
w:tram	MOOU
w:tran	RNPQ
w:tranche	WOPK
w:transaction	IINa
w:transfer	UHCa
w:transferr	NOOT
w:transport	UMPN
w:travaux	OOPR
w:travel	CbKP
w:treasurer	]NKJ
w:treat	MKNZ
w:treatment	KRRQ
w:tree	KOTS
w:trente	VNOM
w:trial	NWOM
w:tribunal	OMOU
w:trip	OORP
w:trout	QONS
w:truck	LRMU
w:trust	PVOK
w:truste	OOPR
w:try	_LNH
w:tt	Q]PB
w:tu	O]NG
w:tue	NOPT
w:tuesday	GLTZ
w:tui	OOOS
w:tuition	POOQ
w:tunnel	NOPS
w:turn	NTKS
w:tv	MNOV
w:twelve	J]LM
w:twenty	PMNU
w:two	ATYQ
w:tx	ONPS
w:txt	POPQ
w:type	JJO]
w:typed	ONOT
w:tyre	NOOT
w:u	ZKJR
w:uebertrag	OOPR
w:uhr	GFNd
w:uiterlijk	gFX;
w:uiterste	YMOK
w:um	UPOL
w:un	OWMM
w:una	MOOU
w:uncle	NNTP
w:und	QNGY
w:under	K]FR
w:undersign	RPPO
w:undertaker	ONPS
w:une	MOOT
w:unfit	POPR
w:uniform	PMNU
w:unihakka	OOPS
w:union	RMOR
w:unit	>aPV
w:university	PUPK
w:unles	hxG"
w:unpaid	hFLF
w:uns	HVSN
w:unser	ORNP
w:unsere	QLOT
w:unserer	ORRM
w:unten	SORM
w:until	;hNO
w:unus	JTRP
w:up	Nc9V
w:updat	KROS
w:update	UOTH
w:upgrade	NMNW
w:upheld	SOPN
w:upi	KMOX
w:upkeep	TMOP
w:upload	LN^H
w:upon	WUNF
w:upstair	NKOW
w:upto	XZO?
w:ur	J^NJ
w:us	Q:nG
w:usage	NMPV
w:usd	RNOQ
w:use	7mLO
w:used	<kFS
w:user	ONPS
w:using	OQVJ
w:usted	VQML
w:usual	SLMS
w:usually	MONV
w:utc	OPPQ
w:uur	OOPR
w:uw	OkS2
w:v	NMRR
w:va	NSPO
w:vacancy	ORPO
w:vacat	N[OI
w:vacate	NSSK
w:vaccination	LQOT
w:vaccine	LMOX
w:vaisselle	OSPN
w:valable	L]MI
w:valentine	TOOO
w:valentine's	OOOS
w:valid	-~BS
w:validity	JqR4
w:valley	NNPT
w:valuation	LLVR
w:value	LMQV
w:van	RPGW
w:van's	NROP
w:vanish	OXNJ
w:variable	MYPK
w:vat	OLNW
w:vehicl	ORPO
w:vehicle	KhN?
w:vence	T_O>
w:vereinsheim	OOOR
w:verifi	NMPU
w:verification	OOPS
w:verliert	NaOG
w:verloopt	M_NF
w:verlängert	MYLM
w:vers	LNOV
w:versammlung	OOSP
w:versement	POOR
w:verser	WOPJ
w:versicherungsschutz	QQOO
w:version	NOOT
w:versé	FMO]
w:vertrag	N]NG
w:vervaldatum	QQPO
w:very	UMXF
w:verzoeken	WOOL
w:vest	NNPT
w:vet	OPPQ
w:vi	NOOT
w:via	SMMR
w:vic	POPP
w:vice	OMPT
w:vier	UQRH
w:view	MPOU
w:vigor	NONU
w:villa	OOPR
w:village	NSOP
w:violation	OPPR
w:virement	FNO]
w:visa	GKJc
w:visit	DPJa
w:visitor's	SLPQ
w:vitesse	WOPK
w:vivienda	NQOR
w:vj	NOPS
w:void	IcOF
w:vollständig	NNOU
w:vom	>HHs
w:von	_LEQ
w:voor	RL]E
w:vor	PLNV
w:voraussichtlich	MQOS
w:vorgeworfen	POPQ
w:vorliegen	PUNM
w:vos	QJSR
w:vote	FIgJ
w:voting	ROPO
w:votre	I~H/
w:voucher	GDNf
w:vous	aOV?
w:vpc	OOOR
w:válida	LWNO
w:vóór	TCl=
w:w	NSSK
w:wage	VIQP
w:wait	TKQP
w:waiv	LOSR
w:waive	OOPR
w:walk	MRPQ
w:wall	OROO
w:wallet	TQOL
w:want	mE^0
w:war	TMOP
w:ward	JMOZ
w:warden	OUPL
w:warehouse	NNPT
w:warn	OOPR
w:warrant	PQOP
w:warranty	KeNB
w:was	"2?~
w:wash	NQPQ
w:washington	NaPG
w:wasn't	OOPR
w:waste	OPOS
w:watch	MTOP
w:water	YJMP
w:watt	NROP
w:wattle	OOPR
w:wave	OWOK
w:way	IIRa
w:wdl	NOPT
w:we	U-Hw
w:we'd	WQLM
w:we'll	~)ID
w:we're	[GFX
w:we've	BDUe
w:weather	IOL]
w:web	OPPR
w:website	PUOK
w:wed	NOXK
w:wedd	PMOT
w:wednesday	SFPW
w:wee	MOPT
w:week	QBN_
w:week's	OPPQ
w:weekend	JHKc
w:weekly	MROS
w:wegen	NLOW
w:weight	KMOX
w:welcome	KAOe
w:well	NNMX
w:welsh	PPPQ
w:wenn	VQNK
w:went	GHOb
w:wer	RLVL
w:werden	KKTV
w:were	;=K~
w:werkstatt	NLRT
w:wert	PPPQ
w:west	OPPQ
w:wet	OOPR
w:weten	MMaJ
w:what	NRVI
w:what's	RQRL
w:whatever	LWSJ
w:wheel	TPOM
w:wheelchair	RKPS
w:when	lUE:
w:whenever	RMOR
w:where	LPRQ
w:wherea	OOOS
w:whereof	NNOT
w:whether	NNWL
w:which	YS[9
w:whichever	LSPR
w:while	KIL_
w:white	MOSQ
w:who	XLNO
w:whole	XNNL
w:whom	ROPO
w:whose	WOOK
w:why	KMSU
w:wi	OOPS
w:widerspruch	NMXM
w:wie	QSNN
w:wife	ROOP
w:wij	RKMV
w:will	Nx"_
w:wilt	QNSM
w:win	OJPW
w:wind	NWPL
w:window	aILO
w:windscreen	QYOG
w:winter	QEJa
w:wiped	MTOP
w:wir	]HBZ
w:wird	WFIZ
w:wire	SNPO
w:wirksam	ROOP
w:wish	NVZA
w:with	DJbO
w:withdrawal	ZMOI
w:withdrawn	PPOQ
w:withheld	SOON
w:withhold	PPMS
w:within	TGWN
w:without	Z@]I
w:witnes	LNSS
w:wm	OOPR
w:wochen	QVNK
w:wohnung	MTNQ
w:won	NOPS
w:won't	HULV
w:wood	ONOS
w:wordt	WLON
w:work	)^Ax
w:worker	NROP
w:workshop	PJOV
w:world	OOOS
w:worth	KROT
w:would	XLNN
w:wrap	OSPN
w:wren	OOPR
w:wrist	ORPP
w:writ	GTaI
w:write	CNcK
w:written	HQNY
w:wrong	HM[Q
w:wrote	LOPU
w:wurde	JFMc
w:www	OOPR
w:würden	OOOS
w:x	=LMi
w:xx	ZKOL
w:xxx	OOPR
w:xxxx	PRPN
w:xxxxxx	OOPR
w:y	QILZ
w:yard	NPOS
w:year	:~C3
w:year's	PRQN
w:yearly	WQNJ
w:yellow	ORPO
w:yes	LOMX
w:yet	UTOH
w:yo	MPOT
w:yoga	NVOM
w:york	TNON
w:you	5~1I
w:you'd	ZQSC
w:you'll	3qKQ
w:you're	O]PD
w:you've	NZSD
w:your	=~2"
w:yourself	VLSJ
w:yr	RTRH
w:z	MQPR
w:zahlbar	iDJJ
w:zahlen	VKLS
w:zahlung	XKMP
w:zahlungsziel	XOPI
w:zazzl	MNPV
w:zeit	OSPN
w:zeitraum	NMPU
w:zero	RPNP
w:ziehen	aMNF
w:zijn	WQTD
w:zinsen	LNNX
w:zomato	PPPQ
w:zone	MVOO
w:zp	PPPQ
w:zu	SHLX
w:zum	IZUH
w:zur	KISY
w:zurück	IL[P
w:zusätzliche	KOPV
w:zwei	UNMP
w:{x}	E""~
w:£	~"6Y
w:à	dLGH
w:änderung	OPPQ
w:échéance	P[NH
w:était	MNOV
w:été	GGNd
w:über	EON]
w:übergeben	OMOT
w:überweisen	SJJX
w:überweisung	VLMQ
w:überwiesen	JMOZ
w:जन	ONPS
w:त	ONPT
w:थ	OOPS
w:म	ONPS
w:€	~":K
w:₹	QNOQ
w:⏎	lJ4V
w:期	MOPU
w:第	MOPU`,
};
export const LETTER_TABLE: LearntTable = {
  scale: 0.02925,
  lines: `!	"'ek~7
! !	ULaPU:
! ! !	aNLNPM
! ! £	WOMNOO
! ! ⏎	UKLN[K
! .	OQUONM
! $	[LQLSJ
! a	KNXNSO
! enroll	RPPPPO
! enroll me	RPPPPO
! if	OPNNMY
! our	NJOO]N
! please	PPPRPO
! please come	PPPRPO
! thank	XOOKOP
! the	ZLMZEO
! to	aMJNLS
! we	XPMOOM
! you	LPTMOT
! you can	MNXHNW
! you're	NTNNNT
! your	MaWUAJ
! your bill	SOOPOO
! £	_LKLQM
! ⏎	6M[4~"
! ⏎ a	JaRKKR
! ⏎ dear	LOMWNS
! ⏎ facebook	OPPSPO
! ⏎ our	RMOOUN
! ⏎ payment	TPLUMN
! ⏎ please	UOONOO
! ⏎ thank	PQPPPO
! ⏎ the	IO]LSL
! ⏎ we	bJJPOK
! ⏎ you	RQSNJR
! ⏎ you've	NUOOPO
! ⏎ your	IVWVIK
! ⏎ ⏎	MONQNW
%	d@(4~*
% %	MORSOP
% % ⏎	NOOPPT
% .	B]KMdE
% . ⏎	KYMPRM
% :	MNRROR
% : $	POOQPP
% : ⏎	OOOSOP
% $	TaHHMR
% $ ⏎	ZVJINO
% a	QROPOO
% amount	QPPPPO
% gst	OOOXPL
% gst ⏎	OOPTPN
% includ	PPPRPO
% includ in	PPPRPO
% is	RROOOO
% less	KMNN^M
% of	[OOSMG
% of the	aONNNK
% off	??HI~<
% off on	NNOOWN
% off your	OIOOaN
% on	RKMN^K
% on balance	NMNN[M
% p	PbLLLI
% p a	R]LMMK
% penalty	YONNOM
% per	VKTNNP
% per month	YMNNON
% rm	ORPSPM
% rm ⏎	ORPRPN
% skonto	ZNMNNN
% suppli	OOOOPT
% suppli :	OOORPQ
% suppli excl	OOOQPR
% suppli inc	OOOLPV
% suppli ⏎	OPPJPX
% vat	KPXPNP
% £	ROONOT
% £ ⏎	ROONOT
% €	CNQJOe
% € ⏎	CNQJOe
% ⏎	KGJaQX
% ⏎ cash	OOPQPR
% ⏎ gst	OPPSPO
% ⏎ interest	OPPPPR
% ⏎ qty	PPPQPP
% ⏎ round	PPPQPO
% ⏎ thank	QPPPPP
% ⏎ total	PNNONW
% ⏎ ⏎	GPNZOS
.	D~Vh)2
. %	RJXKNS
. % ⏎	TLXLLP
. .	T]ORKC
. . .	QOPTPM
. . ⏎	M]UYN9
. :	KMLQN]
. : ⏎	KKNRO[
. $	SNQP[B
. $ ⏎	PQNOVL
. a	e]RCDD
. a .	MVOONQ
. a late	PUOOOO
. a new	SQRONM
. a ⏎	ROPPPO
. ab	LSNNNW
. account	WOOLOO
. accru	UOPOOO
. after	UUaINC
. after that	XROLQI
. all	KKS^WB
. all confidential	POPSPO
. allow	LMaNMP
. also	VOPOOM
. am	N^OOOH
. amount	JRYOPL
. an	TLOMNV
. and	HQTO[J
. antacid	POPPPR
. antacid used	POPPPR
. any	HVIcLK
. any ⏎	QOPSPM
. anyth	MXOOOM
. april	JYLNMV
. as	_RGSU@
. as a	QNROPP
. as agre	UUMNOL
. as used	OOPSPP
. as we	TTMOON
. at	QNNOWM
. at the	NONOXN
. auf	ZQKNOM
. auto	QUONOM
. auto pay	RPPPPO
. auto renew	OVOOON
. automatic	OSPPPO
. b	TJVKOR
. b .	UPNMOP
. bank	QOSOOO
. because	WKKVOM
. bei	QLNOOW
. bhd	OOPUPM
. bhd .	PPPRPO
. bhd ⏎	PPPRPO
. bitte	ZBGQM_
. book	LYLLXJ
. both	UONOPO
. box	PGZPNQ
. box ⏎	NROOPR
. brandt	O^PJML
. bring	c;UKHZ
. bring a	TLWNLO
. bring the	WEUKNV
. bring your	RMONOU
. by	[PLQMK
. c	RPWMOK
. c .	OTPPPO
. c ⏎	TOONPP
. call	OcMMNF
. call me	NYNNON
. can	UNMMMU
. cash	]LMNQJ
. castellano	OQSOPN
. charge	PPPQPP
. charge %	PPPQPP
. check	QLTFM[
. check your	LONOPY
. chequ	UNNOOQ
. citizen	QOPPPP
. citizen or	ROPPPP
. collect	ILPUOV
. com	NOOXOM
. com ⏎	PPPQPO
. come	KDRJJk
. come and	PJNNNa
. confidential	ONPSPP
. confidential information	ONPSPP
. could	kIIIMM
. could you	hJIINN
. credit	KONYSL
. current	PQPPPP
. customer	OOOOPU
. d	OOPSPO
. d i	PPPQPO
. damit	LRKaNO
. danach	^ZGIPH
. das	HYN[MI
. das geld	OKVTON
. date	UGTPNQ
. date :	ONOWPL
. date of	OMPOPV
. de	KUKUMR
. december	OOUMTM
. definition	POPPPR
. definition .	POPPPQ
. deni	POPPPR
. deni illicit	POPPPR
. deposit	TOOOPP
. der	CPUWNS
. deshkar	SK]LOJ
. dezember	[PiBM<
. dezember .	ZJZKLJ
. dezember ⏎	I[SNOL
. dial	JWXMMM
. dial to	MPYNMN
. die	<R_fGF
. diese	RTRNOM
. do	KbORKG
. do not	ROTNON
. do noth	L[MTLM
. don't	EN[PKV
. due	ZOMMON
. due date	ROOQPO
. during	POPPPQ
. e	UMMOOR
. each	NNTOPR
. each party	POPPPQ
. early	QVNOOM
. early termination	MVPPOM
. effective	LOONOY
. eine	G[KXNM
. either	KWOONQ
. employee	OOPPPR
. employee understand	POPPPQ
. enroll	RQPPPN
. enroll at	QQPPPO
. envelope	UOOOON
. es	KOKaOL
. exercis	POPPPR
. f	RVOOPJ
. failure	OQPPPQ
. failure to	OQPPPQ
. fast	OKNOO[
. fast food	POPPPR
. februar	DGU=f]
. februar .	KUNK]J
. februar auf	OLZNON
. februar und	LILNiI
. file	IXMOOT
. first	XGSRPL
. for	SQJOLW
. for more	ROPPPP
. for purpos	POPPPR
. for the	MNOONY
. form	OQOPPP
. from	RaKMJM
. from february	J_NOKO
. further	PNPRPP
. für	QTPNON
. g	PPPQPP
. g g	PPPQPP
. get	UOMOSM
. give	MXOONO
. go	MMNXLT
. go to	MOOTOQ
. govern	NRPSPN
. govern law	NRPSPN
. gst	PMM]NK
. gst %	PPPSPN
. gst .	SOOOPO
. gst :	OOOVPN
. gst rm	PPPRPN
. gst ⏎	OOPPPR
. half	]QKMNM
. have	STNONO
. he	ZG[NIM
. he also	POPPPR
. he'll	LMNNN]
. her	RMMOOV
. here's	[KOJTL
. here's how	XNRLOM
. hin	OPPRPO
. hin .	OPPRPO
. his	KMNVOT
. however	QNPPPR
. hr	POPQPP
. i	aVILHK
. i am	MQPROQ
. i appoint	NNOPPU
. i give	NNOPPU
. i shall	WNOOON
. i'd	]NLNNM
. i'll	GM_KMV
. i'm	NKlKJF
. i've	JVIaLJ
. ich	TMTNOM
. if	Nc7K5x
. if any	OPPPPQ
. if it	TPNOOP
. if not	QQOOPP
. if the	[NJOLR
. if this	ZJMOOQ
. if we	HaRNMO
. if you	DaEJHf
. if you'd	SKUMNS
. if you're	OVMOOO
. if you've	OTOOOO
. if ⏎	QPPPPP
. ihr	I^UKNJ
. ihre	OHWUNO
. in	RHTOMV
. in addition	OPPPPQ
. in consideration	OOPPPS
. in the	MOSOPQ
. individual	QOOPPQ
. individual income	QOOPPQ
. information	PQPPPP
. interest	NQXNOL
. irs	POPPPR
. irs use	POPPPR
. is	XLOOOO
. it	BrNHAW
. it can	NVOOOO
. it has	IRTOOS
. it is	RJSMOU
. it replac	RJMUOT
. it should	LOVOOQ
. it was	PRMNOT
. it will	NONPOV
. it'll	PH[TML
. it'll be	RLaKNM
. it's	UPGOQT
. it's your	LNNVNT
. it's £	PNUOOO
. jalan	OOOYPJ
. jan	MNMZOO
. januar	U2RQhN
. januar .	OIIWRV
. januar auf	NL^NNL
. januar ⏎	PPNOOT
. je	JRYXII
. juni	BWKL[U
. just	OVOOON
. k	NUOOPP
. k .	ONPPPS
. keep	RPMFO]
. keep it	POOOOT
. kindly	aYLLMG
. kowalchuk	IOVaOG
. kowalchuk ⏎	TRIZMK
. kowalczyk	QRVMNK
. la	CQHZL]
. landlord	ITVOON
. last	PJIQVU
. late	YNNNOO
. late payment	RPPOPO
. le	PJWRMO
. learn	SPPPPN
. learn more	SPPPPN
. leave	RJWOMQ
. les	IPMVNU
. let	HFTLJh
. let us	GKZNNW
. local	OQPPPQ
. look	POVNOM
. los	UNONPQ
. ltd	OOPPOS
. ltd .	OOPPOS
. m	QNOOOT
. m .	NOORPR
. m sdn	PPPQPO
. m ⏎	SPPOPO
. mai	LIMNQ^
. mail	VRNOOM
. maintenance	NVPPPM
. make	]XJKMI
. make sure	YRMLOM
. mary	NMYNOO
. may	RPOOPP
. medical	TOOOPQ
. member	TQMNNR
. merci	VKIaML
. merci de	aMMJNN
. merry	POLXON
. merry christma	POLXON
. miss	TTRHMP
. monday	NRPOPQ
. mr	RMNNOU
. mrs	VJWMNN
. mulhearne	QURPMK
. my	OaIONI
. märz	NaGDXO
. märz .	PRVMNM
. märz im	ULVMNM
. märz ⏎	IIMN^U
. n	KOOXOO
. name	MLOOOY
. name and	OMPPPU
. name of	PQPPPP
. ne	IOOZPO
. need	XNNNMQ
. neither	POPPPQ
. new	MQNUVI
. next	CJCtLP
. next clean	OOMWNO
. no	6=>~eK
. no .	VaLKNH
. no :	MMO^OI
. no hx	POPPPR
. no recent	POPPPR
. no ⏎	OWPPOK
. non	POPPPQ
. not	JIWK]N
. not valid	MQOOYK
. note	QPPPPO
. noth	@MGmNR
. noth in	POPPPR
. noth will	MUMTPN
. notwithstand	PPPPPQ
. nous	QYNNOL
. nous vous	QYNNOL
. november	ULaHRE
. november ⏎	TQMOOO
. now	MOOPTQ
. number	aRRMNE
. number of	QQUOOJ
. o	MQORPQ
. ochoa	VIMMMZ
. of	UGLUNT
. of gst	PPPRPO
. of india	OMOOPU
. og	MLXMOS
. og link	QMQNOS
. on	QdEIMP
. on march	MNOPOX
. once	KTMVNP
. one	HDLLhR
. online	PNOOOU
. opt	LKNOZQ
. or	WNMKTP
. order	JSLNaH
. order by	MULOYK
. other	UOOPON
. our	]JBN^K
. p	NSUMON
. paid	MYNROK
. pain	POPPPR
. pain is	POPPPR
. para	OYOOOL
. passé	RWNMOM
. patient	NNPOPV
. patient also	POPPPR
. patient deni	POPPPR
. pay	mHGGWG
. payment	QPOOPR
. per	ZKVNNI
. person	PRPPPO
. phone	QPPPPP
. please	XR>QBf
. please check	VNNNPO
. please come	SMOTSK
. please contact	QQPPPN
. please do	OLMVPR
. please hand	RSNONO
. please keep	UQOOOL
. please pay	TOONOP
. please write	ONNOPU
. pls	aQKMOL
. policy	ORPPPO
. pour	LVNMNT
. price	OMPPTO
. price total	PPPQPO
. question	QOOOOS
. r	[JRRMI
. recipient	POPPPR
. recipient shall	POPPPQ
. reg	OQPQPP
. reg .	ORPQPO
. register	NOOPPU
. registration	OUOPPN
. renew	L_NOKM
. renewal	OVOOOM
. rent	NWOOOO
. rent ⏎	MTPOOQ
. restriction	OOPPPR
. return	RMJPNX
. ring	KROKXP
. rs	^REVNH
. rupe	NROTOM
. s	TSRPNI
. s .	OROSON
. s ⏎	RRPPOM
. same	OPOMOW
. sans	ZUJGUL
. security	MYOPOL
. security deposit	NVPPPM
. see	LILXMZ
. see the	OOPPPR
. see you	LLLVNX
. selangor	PPPQPO
. selangor ⏎	PPPQPO
. service	PROOOP
. shall	HMdNNL
. shall be	IJdNNL
. she	ITLXNP
. she's	RNLXMN
. should	WWLNNK
. should you	ZNMOOM
. show	N[NNQJ
. si	UOMKMV
. sie	GLaTLL
. sign	LWNNOQ
. sign up	PMPORR
. silver	OOPPPR
. silver lexu	OOPPPR
. since	KQTUNM
. since you	KOTUON
. so	VLKVON
. sorry	EIUWH^
. sorry !	HNTYNN
. speak	RNOOUM
. speak to	RNOOUM
. sr	PPPQPP
. sr ⏎	PPPQPP
. st	SQOMOP
. standard	NZOOOK
. standard time	NYOOOL
. state	ONNOOW
. state income	OOPPPR
. stay	KZNNOP
. student	QQMOOS
. subtract	QOPPPP
. subtract line	QOPPPP
. such	POPPPR
. sunday	KVNMSR
. t	MMORVO
. t ⏎	POPRPP
. ta	UTMONM
. take	PKRMNX
. tax	ONVROL
. te	ENZSOQ
. tell	PLLLKa
. tell us	SNNONU
. term	JRONUR
. termination	MRPRPO
. text	QYMMNN
. thank	RAMVJa
. thank you	OAG[Lb
. that	<^RNaE
. that make	OLONYO
. that's	OLIY[H
. the	TaJX@I
. the $	IKW_KL
. the amount	RPPPPN
. the committee	NTOPOP
. the company	RNPPPQ
. the disclos	POPPPQ
. the fee	XMOOON
. the first	IBkNPL
. the information	OOPPPS
. the instalment	NLNaOM
. the insurer	RYMMNM
. the irs	TOOPPO
. the landlord	KYOPON
. the last	aMKSLM
. the parti	OOPPPS
. the promotion	LIOOaL
. the receiv	OOPSPO
. the recipient	POPPPR
. the remain	ZMLTNK
. the second	QMUNON
. the tenant	LVOPOO
. the term	OOPOPT
. the third	KNTTOO
. the ⏎	POPPPQ
. then	NSOOMU
. there	NUPNNP
. there are	NWOPOM
. there is	PNQOOT
. there's	FWYKNQ
. there's a	QSOOOO
. thereafter	RVLOON
. these	PUOOPN
. these are	PQPPPP
. they	RKXNMQ
. they're	WSNNLM
. this	8dQaKL
. this agreement	NOPRPQ
. this is	PNWOOM
. those	VXMNNJ
. threlkeld	TQKNTM
. thx	QOTNOO
. ticket	QONVON
. to	kVDEKK
. to avoid	SQOOPN
. to keep	XWLOMJ
. to make	YMNOON
. to p	OPPPPQ
. total	RKYSNI
. travel	LWNOSM
. treasurer	YLLXLJ
. tums	POPPPR
. tums previously	POPPPR
. u	KQMWOR
. under	UOPRML
. unles	XQLOON
. until	LPONYM
. upon	OOPSPP
. use	NaJORF
. use of	NSPSPL
. utiliti	MRPPPQ
. v	ULLYNL
. van	NIYNOS
. vat	QNNNVO
. visit	Q]KVKF
. vom	TKL[MM
. votre	JaMMNM
. vroom	XSNNNL
. vroom ⏎	XSNNNL
. w	RRPPPL
. was	TNOOOR
. we	cRPQED
. we are	IXUNOM
. we can	XKNOOP
. we can't	QZMOML
. we cannot	MJSOZM
. we have	RJOUOR
. we hold	VKNOOS
. we must	PSOPOO
. we need	PUNNMQ
. we will	QKMVOS
. we'd	RTMMMT
. we'll	[FUGTO
. we'll keep	WLLTNO
. we'll try	SNTNOM
. we're	IIR]HX
. we've	aI>aVF
. wear	TKLNKa
. well	IO[PLP
. well done	LLVQNS
. wer	WKMNNV
. west	QPPPPO
. when	PPPPPQ
. white	OOOOPS
. white ⏎	OOPQPQ
. whitlock	PROOOP
. wij	SL_GNN
. will	TLWONL
. wir	oDJMJK
. wir bitten	dJJLOM
. with	VNOOOO
. without	J[OOOO
. without limit	PPPPPQ
. work	ONOPOU
. work on	POPPPR
. worth	OROOTM
. worth a	OROOTM
. would	aPKLMM
. would you	[PLNMN
. x	RNOOOQ
. year	LPONPW
. yes	OUNMSN
. you	S[Nb2P
. you are	POQLOV
. you can	AKPdLU
. you can't	NWNOON
. you don't	MROOPS
. you have	PSQKKV
. you hereby	POPPPQ
. you may	IUHVMW
. you must	NVNOPO
. you owe	SNOSON
. you will	UNVNOK
. you ⏎	QOPPPP
. you'll	EOaLMR
. you'll have	LNTONU
. you're	LgOPJD
. you're entitl	MVVMOL
. you've	]WOHLI
. your	0c]XJN
. your bill	MPMXPO
. your cover	MTNOOT
. your is	PQRNON
. your payment	MQNQTN
. £	[DTaEH
. £ is	RMYNMN
. £ was	JNL^OO
. €	URRKLQ
. € ⏎	YOMMON
. ⏎	L8@1zp
. ⏎ %	NOPRTN
. ⏎ .	:[FIKq
. ⏎ :	OOPTPN
. ⏎ $	SOMNNU
. ⏎ a	MN^MLO
. ⏎ account	NOUPPN
. ⏎ add	SONPPQ
. ⏎ after	QTNMSN
. ⏎ agm	SMUOOL
. ⏎ agreement	PSPOPO
. ⏎ all	OMOTOR
. ⏎ also	UOOOON
. ⏎ am	NPKMbH
. ⏎ amount	MJW_NF
. ⏎ an	TVJMOQ
. ⏎ annual	WSOOOJ
. ⏎ any	LaNNOL
. ⏎ anyone	ZNOOKQ
. ⏎ arrear	NOXNPM
. ⏎ as	RMWNOM
. ⏎ at	QOOPSO
. ⏎ authoris	MUOOPO
. ⏎ av	NOOVPN
. ⏎ b	PMOOOW
. ⏎ balance	OTKVQL
. ⏎ bank	TOONPQ
. ⏎ because	NWOOOM
. ⏎ best	MRUPON
. ⏎ big	RQMOUL
. ⏎ bill	VOPNPN
. ⏎ bins	ULNOOS
. ⏎ bitte	IZESKY
. ⏎ book	JUNNUP
. ⏎ box	NOOPPU
. ⏎ bring	VMHUUL
. ⏎ by	QMOOPT
. ⏎ c	PTOOOO
. ⏎ call	HQMM^N
. ⏎ can	PNONMX
. ⏎ can't	QNNOOU
. ⏎ cash	WMNROL
. ⏎ chang	RQOPPN
. ⏎ change	PPPSPN
. ⏎ check	SOROPM
. ⏎ cheer	MQLOYN
. ⏎ claim	OPTOPN
. ⏎ code	LJMMcM
. ⏎ collect	ULUNMN
. ⏎ come	LPJcLK
. ⏎ company	PPPQPO
. ⏎ confidential	POPRPP
. ⏎ continu	OQPSTI
. ⏎ could	RWMNPL
. ⏎ coverage	QROOPO
. ⏎ customer	ORPPPO
. ⏎ d	OOPQPQ
. ⏎ das	PTWMNJ
. ⏎ date	GGSRO^
. ⏎ de	JSL^NL
. ⏎ dear	TLJQRS
. ⏎ deposit	KNSN[K
. ⏎ der	QTQLMP
. ⏎ die	MFKS[T
. ⏎ discount	ORPPPO
. ⏎ do	OPSQNO
. ⏎ don't	QOOONT
. ⏎ dr	MRXMON
. ⏎ driver	RROPPM
. ⏎ drop	NONOOW
. ⏎ due	[LONOM
. ⏎ e	NQOOSO
. ⏎ each	JOTOOU
. ⏎ el	NNLTNU
. ⏎ electricity	UOOOPN
. ⏎ employer	OOPPOS
. ⏎ enjoy	UQOONO
. ⏎ every	OROOPR
. ⏎ exam	[NOONK
. ⏎ failure	ROOOPP
. ⏎ fee	PPYHOO
. ⏎ fill	NONONX
. ⏎ first	e?QJSN
. ⏎ for	QPOQOP
. ⏎ form	RSPPPL
. ⏎ free	MLON^L
. ⏎ from	OULWNK
. ⏎ good	PPPQPP
. ⏎ gst	NNO[OJ
. ⏎ guest	OPPPPQ
. ⏎ gute	LWMXKL
. ⏎ half	NOROOR
. ⏎ have	NSPPOP
. ⏎ health	RMOONT
. ⏎ hi	RMKYOO
. ⏎ hon	SNNOOS
. ⏎ household	OQPPPP
. ⏎ how	RROPPN
. ⏎ hr	SPTMOM
. ⏎ i	O]NMOJ
. ⏎ i'm	PVPNOM
. ⏎ if	QLX@Ef
. ⏎ ihr	UVNOOJ
. ⏎ ihre	QIRLNY
. ⏎ in	BRDVU]
. ⏎ instalment	WMLRPO
. ⏎ interest	XMRMON
. ⏎ is	SMUOPL
. ⏎ issu	OQPOPQ
. ⏎ it	KJYMXM
. ⏎ item	ONXOOL
. ⏎ jalan	OOONPT
. ⏎ keep	QOLZNL
. ⏎ kind	LTOPOR
. ⏎ kindly	]HNMNR
. ⏎ la	YTJSMI
. ⏎ las	VLMMOU
. ⏎ last	MLMQZN
. ⏎ late	UOOOON
. ⏎ le	GX^OJJ
. ⏎ liebe	aPOIMJ
. ⏎ love	UPNNIU
. ⏎ mail	SROOPM
. ⏎ member	MLNTSQ
. ⏎ menu	aNMNLN
. ⏎ merci	@D^QJd
. ⏎ mit	HjLLMJ
. ⏎ mrs	TNOONS
. ⏎ name	KLO[MS
. ⏎ net	POTPON
. ⏎ new	aJPMNJ
. ⏎ next	NFSXLT
. ⏎ no	LOVPNQ
. ⏎ not	OMJKaN
. ⏎ note	ROOMPT
. ⏎ noth	KFPWTS
. ⏎ now	ONPPPS
. ⏎ on	NTOOOP
. ⏎ online	PPPPNS
. ⏎ open	NONNTS
. ⏎ or	OOPPPR
. ⏎ order	DMTN_O
. ⏎ other	OOPRPQ
. ⏎ otherwise	XMNOON
. ⏎ our	DLLJaY
. ⏎ p	UOOPON
. ⏎ page	POPPPQ
. ⏎ park	RNOPOR
. ⏎ part	QOTOPN
. ⏎ passport	TLOOOT
. ⏎ patient	POPPPR
. ⏎ pay	UNLMPT
. ⏎ payment	KLVTPO
. ⏎ period	PTQNPM
. ⏎ photo	TRMONP
. ⏎ please	<LVVGf
. ⏎ policy	NUOPPN
. ⏎ principal	TMOOPP
. ⏎ question	WQPNML
. ⏎ r	MOZNOM
. ⏎ read	QQMWNL
. ⏎ receiv	MNOVOP
. ⏎ recipient	POPPPQ
. ⏎ recital	PNPSPP
. ⏎ refund	KOTNPT
. ⏎ regard	PQVOMM
. ⏎ registration	OPPPPS
. ⏎ renew	NWOONN
. ⏎ renewal	KVORPN
. ⏎ replacement	TNMVOM
. ⏎ reply	KMNOUW
. ⏎ report	OMOOMY
. ⏎ result	QMQMRR
. ⏎ return	MTNPOR
. ⏎ ring	NPNOQU
. ⏎ round	OOPUPM
. ⏎ safe	QQOOPO
. ⏎ sale	OOOQTM
. ⏎ see	MLRMXP
. ⏎ sehr	MNaKMM
. ⏎ send	SLINN[
. ⏎ service	QVOPOJ
. ⏎ shall	LWOPON
. ⏎ should	SQNOOP
. ⏎ si	I]MMNS
. ⏎ sie	URWMMI
. ⏎ sign	JPOOVQ
. ⏎ sincerely	OUOPPN
. ⏎ sorry	JK]RMN
. ⏎ st	OOPSPN
. ⏎ statement	NOPPPT
. ⏎ stay	OSVONL
. ⏎ strictly	PPPRPO
. ⏎ sub	ONOPOU
. ⏎ subtotal	OPOUOM
. ⏎ summary	RQPPPN
. ⏎ take	WPNONM
. ⏎ tax	QOSSOK
. ⏎ tel	NMO]OJ
. ⏎ term	PNOOPT
. ⏎ text	LPNPWO
. ⏎ thank	NRSRKP
. ⏎ that's	OMVNSN
. ⏎ the	/KaOY^
. ⏎ then	UMNORO
. ⏎ there	KHaPMT
. ⏎ there's	WONLMR
. ⏎ they	NQROPP
. ⏎ this	QNHVSQ
. ⏎ ticket	MPVOKS
. ⏎ to	DTVHQX
. ⏎ total	RLNYOL
. ⏎ u	OQUKNR
. ⏎ un	GS]JNQ
. ⏎ unles	aNLNOL
. ⏎ use	MMOOZN
. ⏎ vehicle	OQPPPQ
. ⏎ veuillez	SPXKNL
. ⏎ visit	POPQPP
. ⏎ vous	OIZVLK
. ⏎ want	MSNOVM
. ⏎ we	XFFHCq
. ⏎ we'll	REaNHV
. ⏎ we're	JUYMOL
. ⏎ we've	MJQOL]
. ⏎ well	KOQXON
. ⏎ what	KSZNNM
. ⏎ when	OOPPPR
. ⏎ wherea	ONPPPS
. ⏎ winter	QLMVSM
. ⏎ wir	JHPUOY
. ⏎ with	WOMOON
. ⏎ work	PMOOOV
. ⏎ would	QOSOPO
. ⏎ x	MMXVOJ
. ⏎ you	UMS[S<
. ⏎ you'll	ORMOMU
. ⏎ your	]7KlDQ
. ⏎ £	UPSPLM
. ⏎ ⏎	,I9CA~
:	}BPG"~
: %	NJMN^O
: % ⏎	NMOPWO
: .	A9QG[r
: . ⏎	FHRMRa
: :	7;?tGt
: : .	QOPOPR
: : :	LMNWOR
: : am	OTNWOH
: : pm	GKLYOY
: : ⏎	E@JcLc
: $	H[V_>J
: $ .	VNMOOQ
: $ $	OQPPPO
: $ usd	OQPPPQ
: $ ⏎	OSTZDL
: a	CWMILd
: a .	OOPNPT
: a m	LaJMLQ
: a ⏎	ULNROP
: aarav	MLOSOW
: account	ONNSPR
: all	LQVMOQ
: am	QPFbMJ
: am to	PQOPPP
: am ⏎	MPMZNM
: amount	KOVMOS
: an	MTNQTK
: and	MJXONT
: andr	OOPPPS
: andr akropp	OOPPPS
: annual	JOLUOV
: apr	QMOOPT
: april	FJfSNI
: april ⏎	KNaUOG
: at	NNOOPW
: at :	NNOPPU
: august	JVNNOU
: august ⏎	NTNNOR
: auto	OOPPPR
: auto ⏎	OOPPPR
: b	PWMPON
: b .	QROPPO
: b ⏎	PSOQPN
: back	POPPPR
: back pain	POPPPR
: bank	MTVOOK
: base	OOPPPR
: base ⏎	OOPPPR
: bill	UNNNPQ
: bis	XSMNOJ
: blood	MUOOPP
: brandt	PQMOPT
: brandt annika	PQMOPT
: c	CTOJOb
: c ⏎	KUPPPP
: ca	OOPPPS
: ca bti	OOPPPR
: camille	OOPPPR
: camille roy	OOPPPR
: car	OOPSPP
: cash	NPPKPW
: cash ⏎	OPPLPV
: cashier	NOPVPM
: cashier :	OPPSPO
: cashier ⏎	OPPRPO
: check	NMVQOO
: chf	TKVNNP
: chf ⏎	TKVNNP
: claim	NTUNPJ
: clm	OOPPPR
: clm ⏎	OOPPPR
: cs	NOOTPP
: cs sa	PPPQPP
: cs ⏎	NOORPQ
: current	SOPOPO
: d	FcKRMM
: d ⏎	OXOPOL
: daniel	NTMTNO
: date	KYNLOT
: date :	LUOPPQ
: date of	OUOOPO
: days	RWLMNO
: days from	QOPOPR
: de	]IKHNY
: de ⏎	KNNNOa
: dec	VKTOMO
: dec ⏎	aLVJOI
: december	MRUQUF
: december ⏎	TOQSOJ
: download	POPPPQ
: download the	OPPPPR
: dr	EEOQNh
: dr .	KJNLOb
: dy	OPPRPO
: dy .	OPPRPO
: e	ROOOPR
: emeka	NVMLOT
: es	NNLLO]
: eur	SLMNOW
: eur ⏎	SLMNOW
: euro	OZSNOH
: expiration	OOOPPS
: expiration date	OOOPPS
: expiry	PWPPPJ
: expiry date	PWPPPJ
: f	LONMNa
: f ⏎	MRNNOU
: fax	LMNUOV
: fax :	MMNWOR
: fax ⏎	PPPQPO
: feb	XFIGUa
: feb ⏎	YOMKNR
: february	OEcGOS
: february am	MNOPOX
: february ⏎	IRZLMR
: female	OROOPQ
: female ⏎	PNPPPT
: fr	OOOOOU
: friday	ONYONM
: from	K^QMOK
: g	NROQOQ
: g ⏎	NSOOOR
: gb	SRMOPN
: general	PPPPPQ
: gst	ROPQPO
: h	RMORPQ
: h ⏎	POPPPQ
: health	NVOVPG
: hi	UOOLMS
: home	VNNOOO
: hour	NQROOP
: hr	NN[OOK
: hrs	QSOKNS
: http	SQPOPM
: http :	SQPOPM
: i	OLOVOQ
: if	QKOWOO
: in	QNOOOS
: inv	VPPNPM
: inv ⏎	VPPNPM
: invoice	TNNUOM
: invoice inquiry	QPPOPQ
: invoice ⏎	QOOSOP
: it	IJaLYL
: j	RRSLNN
: j .	VLRMOQ
: jan	XWIQQF
: jan ⏎	^SLKNI
: januari	QLHQ_K
: januari ⏎	WNKTNN
: january	DOYPLY
: january .	NRPOOR
: january ⏎	LLSRNU
: john	KQPQNU
: john doe	OPNROQ
: john smith	LQQOPS
: jordan	NQOOPS
: jul	RMOOPS
: jul ⏎	RNPOPR
: july	NWMPOO
: july ⏎	LYNQOK
: jun	MMOMO[
: jun ⏎	MMOMO[
: june	JNNOOa
: june ⏎	KMNOP[
: k	QWNOOL
: k ⏎	MVOPPO
: ksh	SONWOK
: kwh	TMNLPU
: kwh ⏎	TMNLPU
: l	UNMNOS
: l ⏎	WOMNPP
: lexu	OOPPPR
: lexu ⏎	OOPPPR
: lim	QOPPPP
: m	NTHRLX
: m .	TVMJNQ
: m ⏎	NNLVOS
: main	TSPOPK
: male	OKPOPW
: male ⏎	OKPOPV
: mar	KHML]V
: mar ⏎	PJON]M
: march	MMJLHf
: march .	TNNOLU
: march ⏎	GPMNNa
: margaret	PYOOOK
: mateo	NNPOPU
: mateo jackson	OOPPPR
: may	OQLMMZ
: may to	TOOOPO
: may ⏎	GTMKO^
: microsoft	RPPOPP
: miss	SQNOPO
: month	NTRNOO
: motrin	POPPPR
: motrin once	POPPPR
: mr	T^OEJP
: mr .	NPOOPS
: mr r	LSTOPO
: mrs	_KSNNH
: mrs .	ONORPR
: ms	LYLRNN
: mulhearne	QMQOOR
: n	UTONOL
: n mokoena	RPMOPR
: n ⏎	OOORPQ
: negative	POPPPR
: negative except	POPPPR
: net	TOOQPM
: new	SROOON
: next	PXPOPI
: nil	ION_OM
: no	OPXMMP
: none	FPKZTQ
: none ⏎	JPLTVO
: noreen	NTNTNN
: november	JPSYOK
: november ⏎	LPPZOK
: o	OQPUPM
: o ⏎	ORPTPL
: oct	TPPKPP
: october	MKROOW
: october ⏎	NMSOOU
: on	WSKNNO
: on or	RPPPPO
: one	KLNO^N
: online	TOPOOO
: or	NPPQPR
: or ⏎	MPPRPR
: order	NNOOOW
: p	NVOPOM
: p m	QUPPPJ
: p ⏎	NRPOPR
: page	PPPOPQ
: page of	QQPPPO
: park	RNNVON
: passport	NROOPQ
: pax	PPPTPM
: pax s	PPPTPM
: pay	ROOOSN
: pay by	OPOPSO
: payment	[NMKPO
: payroll	TMSNPM
: personal	SSONPM
: ph	PPPQPO
: ph ⏎	PPPQPO
: plan	QRPRPL
: please	NPOPPT
: pm	CEEmG_
: pm .	OPOOOS
: pm on	SOOOPQ
: pm rm	OPPQPO
: pm ⏎	IMKmJG
: purchase	SPOOPP
: qty	OOPTPN
: qty s	PPPQPP
: r	aCQZKF
: r .	PNZMOL
: r ⏎	VHK^NJ
: rahul	ONSOPP
: raymond	PQOOPP
: receipt	KNO]PK
: receiv	SOOOPP
: refund	HMaOOQ
: register	ORPOPQ
: request	POPPPR
: residential	POOOPS
: ridzuan	OOOQPR
: ridzuan ⏎	OOOQPR
: rm	MTOXOI
: rm ⏎	NQOXOJ
: rosalind	K[WLOG
: rs	RX^LM@
: rs .	VYTMNB
: rue	JOOTPU
: rx	NOOOOU
: rx ⏎	OOPPPR
: s	UMMSOP
: s $	TPOOPN
: sanyu	PPPQPP
: sanyu stationery	PPPQPP
: saturday	SNOPOP
: see	YQKOOM
: send	TOOOPN
: senior	MUOOOP
: sep	OTPPPN
: sep ⏎	PQPPPP
: sex	NSOOOQ
: sex :	OOOOPT
: sho	OPPSPO
: silver	SOOOOP
: single	QNOPPS
: sipho	TLOOPR
: smok	POPPPR
: smok since	POPPPR
: sneha	OPPPPR
: social	ORPPPP
: social security	OPPPPR
: t	E_RTMH
: t .	NUNUOI
: t bzmcaxzh	OOPPPR
: t daniel	MRVOOM
: t ⏎	ONOSPQ
: take	PPPRPO
: tan	PQQOPO
: tan wei	PQQOPO
: tax	OOTRPK
: ten	NMNWOP
: test	RSOMOQ
: test subject	RSOMOQ
: th	XVNMOI
: th floor	MVOOPO
: thandar	PPPQPP
: thandar ⏎	PPPQPP
: the	OUKHN[
: this	OTPPPN
: thursday	ONPPOT
: tidwell	XMVLOI
: tidwell fence	UNWMPJ
: time	QOPSPM
: time :	QPPQPO
: to	SRVJNN
: to :	ROOPPP
: to ⏎	QRVLOL
: total	RRPRPK
: total ⏎	PPPQPO
: toyota	OSPOPO
: tuesday	LNPPOX
: uhr	[IGIM^
: uhr ⏎	RLNNOW
: uncle	POPPPR
: uncle has	POPPPR
: unit	LPOXPN
: us	SNORPO
: us $	SNORPO
: user	OOPLPV
: user ⏎	PPPKPU
: utc	HTONOW
: v	PPPQPO
: visa	QMNVOP
: visa ⏎	RMOMOV
: w	OOKRPT
: w ⏎	OPLRPT
: we	JPMNaN
: what's	KSOOOU
: wi	QRPPPM
: www	RNOPOR
: x	VKMKOX
: x ⏎	LMOPPW
: y	ONOOPT
: year	NROOPR
: yes	OUPPPL
: you	NVNULM
: you have	PTOOPN
: your	biIBI@
: £	^GcKGF
: £ .	OOZKOO
: £ a	XQNONL
: £ by	TNNOOR
: £ ⏎	UMbEKL
: €	k3caG8
: € ⏎	~8SQC;
: ⏎	?^=G"~
: ⏎ .	LHOOO^
: ⏎ :	NMOPOV
: ⏎ $	XVLKNN
: ⏎ a	NNORPT
: ⏎ account	INTJP[
: ⏎ addres	RPOOPQ
: ⏎ amount	POMNOW
: ⏎ andrea	NOPTPO
: ⏎ as	SNOOPQ
: ⏎ balance	RPPPPN
: ⏎ basic	WOXNPE
: ⏎ bill	VMNMOS
: ⏎ c	POPQPQ
: ⏎ cash	OOPUPM
: ⏎ cashier	MOOUOQ
: ⏎ change	OPPTPN
: ⏎ clos	PPPQPP
: ⏎ contoso	QPOOPQ
: ⏎ customer	SNOJOX
: ⏎ date	GTSWOM
: ⏎ de	JOOOPY
: ⏎ description	OOPPPR
: ⏎ do	NRONPS
: ⏎ due	TOOQPN
: ⏎ e	NNOOPW
: ⏎ ee	OOPXPJ
: ⏎ effective	PLPPPU
: ⏎ el	TK[MOI
: ⏎ email	NOOMPV
: ⏎ expiry	OUPOPN
: ⏎ fax	LOOSOT
: ⏎ festgesetzt	WNRMOM
: ⏎ first	PNOOOU
: ⏎ good	OTPQOM
: ⏎ gst	KLN_NM
: ⏎ henara	OPPRPO
: ⏎ i	POPQPQ
: ⏎ if	OPPPPQ
: ⏎ in	ON[QPH
: ⏎ insur	NROOPR
: ⏎ invoice	aMNPOF
: ⏎ item	SOPPPN
: ⏎ la	NYLTNK
: ⏎ last	KNOWPQ
: ⏎ le	LWURNH
: ⏎ length	OPPRPO
: ⏎ loan	QTOOPM
: ⏎ location	MWOOPO
: ⏎ make	POPPPR
: ⏎ microsoft	RPPOPP
: ⏎ n	OOPPPS
: ⏎ name	KTONOU
: ⏎ new	PMOOPU
: ⏎ no	NNPOPU
: ⏎ o	OOPRPP
: ⏎ online	OSPPPO
: ⏎ patient	JNOJP_
: ⏎ pay	LNaQOJ
: ⏎ payment	SPPPPN
: ⏎ please	MOPPPU
: ⏎ po	ROPPPP
: ⏎ policy	LUOQPO
: ⏎ pos	NVOWOH
: ⏎ property	QOORPO
: ⏎ qty	OPPRPO
: ⏎ r	JLM^PO
: ⏎ receipt	PPPRPO
: ⏎ receiv	OOOTPO
: ⏎ ref	OOWPPL
: ⏎ room	IOOKP]
: ⏎ round	OPPTPM
: ⏎ s	POPNPS
: ⏎ salesperson	PPPMPT
: ⏎ serv	PPPSPN
: ⏎ server	PPPUPL
: ⏎ service	MWOMPP
: ⏎ signature	PNPPPT
: ⏎ simplifi	PPPQPP
: ⏎ staff	PPPQPP
: ⏎ state	OPPPPR
: ⏎ statement	PPPOPQ
: ⏎ student	OOPVPM
: ⏎ su	L^KUNH
: ⏎ table	POPTPM
: ⏎ tax	LMNWNS
: ⏎ tel	OOPNPT
: ⏎ thank	OOPQPQ
: ⏎ the	NTOSPL
: ⏎ this	OPOQOR
: ⏎ to	PLOOOW
: ⏎ total	RRLcN?
: ⏎ u	OPPRPP
: ⏎ valid	PYPPPI
: ⏎ vehicle	OPPOPR
: ⏎ we	KTOUPO
: ⏎ www	QOPPPO
: ⏎ you	QTNNON
: ⏎ your	OWMNOP
: ⏎ z	OOPPPR
: ⏎ ⏎	PRZVEI
;	N[7u1Z
; :	PPPTPM
; and	NMPOPV
; and c	POPPPR
; and ⏎	ONPPPU
; b	PPPPPQ
; b information	POPPPQ
; from	RWOONK
; if	RVOOOL
; ii	OOPSPO
; iii	POPSPO
; iii is	POPSPO
; or	ONPSPR
; or ⏎	POPPPQ
; otherwise	SRNOON
; provid	OOPRPP
; provid however	OOPRPP
; the	NWJaLF
; we	MMOONZ
; you	LLWTNN
; ⏎	JKNUOY
; ⏎ d	POPPPQ
; ⏎ e	PPPQPP
; ⏎ provid	PPPPPQ
; ⏎ tax	PPPQPP
; ⏎ ⏎	MOORPS
?	~=""~T
? ?	UNOPOO
? ask	ZONOMM
? ask about	TOOOOO
? call	ULWLPK
? call .	RNYNMM
? cancel	]LNOKO
? contact	QPPPPP
? contact us	QPPPPP
? dann	XSMNLL
? i've	YNNMNO
? if	QQOONR
? it	SOOOOP
? let	KQOOOW
? no	KSOXOL
? ring	LZNOON
? tell	ONOOJZ
? tell us	ROOPOQ
? the	QSNNRN
? we	TINNZN
? we'll	TSNNON
? yes	KTOOTO
? you	VQMNOO
? your	L^OOKM
? ⏎	(:3<~T
? ⏎ dear	MMOOVR
? ⏎ free	MOOPWN
? ⏎ our	NOOOZL
? ⏎ we're	KNOO]M
? ⏎ your	KVQLNT
? ⏎ ⏎	OOPNOU
$	~"~~Z"
$ %	PRRPOM
$ .	~N7HN9
$ . the	OQNVON
$ . you	RMNNUQ
$ . your	GMQYPS
$ . ⏎	YDVFYN
$ :	XNNNON
$ $	cYS;PF
$ $ $	QRMJNX
$ $ ⏎	ZWU>QL
$ a	QKQKZN
$ a month	MMVMVL
$ after	OLKM]O
$ and	YRaJGH
$ appli	SSONOM
$ b	OPPRPP
$ before	TSONNN
$ beginn	TNNNOS
$ by	^LJULK
$ by ⏎	YORKNM
$ come	bLKKNN
$ come out	^MMLON
$ cr	LOSTON
$ day	YPNPNL
$ day ⏎	WPOONM
$ deductible	ORPPPO
$ deposit	OLaNMI
$ due	USONOL
$ each	YMNKaF
$ each .	QMTNSM
$ each accident	OSPPPN
$ each person	OUPPPM
$ fee	XNLQOM
$ fee $	SONSON
$ for	HRaNJL
$ for the	POUSML
$ form	OPPPPR
$ from	VMTNMN
$ gst	QQMTPN
$ has	PNLXOO
$ has been	RNMXOM
$ in	YNNOOM
$ includ	RTOOPL
$ includ ⏎	OUPPPM
$ interest	OOWNON
$ is	aDaIKG
$ is in	SNUONM
$ january	aOLMOI
$ january ⏎	aOLMOI
$ kwh	OPPPPQ
$ late	QPOOPQ
$ late fee	RPOOPO
$ less	MNRNVO
$ no	QQOLOT
$ of	XHQMTN
$ off	HINMjJ
$ on	QI@mUD
$ on january	RMKZNM
$ on or	OQOPPQ
$ on the	TQOOPN
$ or	MWNOQN
$ or more	MOOPSR
$ paid	KSK[OM
$ payable	ROSNPN
$ per	FXKLXS
$ per day	NQOPPR
$ petal	PPPQPP
$ plus	XLTNMM
$ receiv	NOMPPV
$ tax	OPPRPP
$ tax $	OPPRPP
$ that	SMMVPN
$ that was	PNMVPO
$ the	NOWONO
$ this	HNWMZM
$ to	rD?UGO
$ to go	RPNPPP
$ to the	WPOOMN
$ to your	aIPNNN
$ total	OSOSOM
$ usd	JYONPP
$ usd ⏎	KYPOPO
$ was	YSLNNL
$ was due	TNOQOO
$ will	TP^ILI
$ will be	SWRJML
$ with	PNWOON
$ within	ROROON
$ within days	ROROON
$ you	KOOWPP
$ you paid	KOPUPQ
$ ⏎	~"ya5=
$ ⏎ .	OPPPPQ
$ ⏎ $	LQUGRU
$ ⏎ a	MUPPPO
$ ⏎ account	QOOOPR
$ ⏎ additional	OSPPPO
$ ⏎ amount	SVLQOL
$ ⏎ annual	DYNNOW
$ ⏎ anti	OTPPPN
$ ⏎ as	NORTPM
$ ⏎ average	NPPPPS
$ ⏎ b	QSPOPM
$ ⏎ balance	QMQQNS
$ ⏎ bill	SPPOPN
$ ⏎ c	TQOOPN
$ ⏎ change	NOOPPT
$ ⏎ charg	KONaOM
$ ⏎ check	INaLOM
$ ⏎ clos	LNNLN]
$ ⏎ co	PMSOPQ
$ ⏎ coverage	OSPPPN
$ ⏎ credit	DNaSOK
$ ⏎ current	PPPOPQ
$ ⏎ customer	SPPPPN
$ ⏎ d	OPPOPR
$ ⏎ date	LOPOPV
$ ⏎ dec	ZONMNO
$ ⏎ delivery	PPOSOO
$ ⏎ deposit	ONM[NN
$ ⏎ description	POOOPS
$ ⏎ due	hLKFMN
$ ⏎ employer	LNQNOY
$ ⏎ ending	MONOPW
$ ⏎ federal	NPPOPS
$ ⏎ fees	MPOOOV
$ ⏎ final	ONVSMM
$ ⏎ first	INWNWL
$ ⏎ for	ONNUOP
$ ⏎ form	OOPPPS
$ ⏎ gst	aOMKOM
$ ⏎ how	OQPPPP
$ ⏎ if	YNNOON
$ ⏎ insurance	ULUJOR
$ ⏎ interest	VKOJNY
$ ⏎ invoice	NOOTOQ
$ ⏎ kindly	QONTOO
$ ⏎ last	QMVOON
$ ⏎ late	SNONOS
$ ⏎ less	QNNZNL
$ ⏎ may	TPPOPM
$ ⏎ medicare	UNPMPP
$ ⏎ minimum	SONSOO
$ ⏎ monthly	RNNOPS
$ ⏎ nd	XONMON
$ ⏎ net	RNUKOR
$ ⏎ nett	OPPRPP
$ ⏎ new	OPSNSM
$ ⏎ next	NMVPPP
$ ⏎ or	ROOOPP
$ ⏎ other	PPPOPQ
$ ⏎ our	SNMWNL
$ ⏎ paid	AMSWMa
$ ⏎ pay	bMLKOL
$ ⏎ payable	QOVNON
$ ⏎ payg	POPOPR
$ ⏎ payment	YUOLNI
$ ⏎ plan	ONWKOQ
$ ⏎ please	hMJJNJ
$ ⏎ policy	OSPPPN
$ ⏎ premium	RQPPPO
$ ⏎ property	QQPPPN
$ ⏎ receiv	NPMVPO
$ ⏎ recipient's	OOPPPS
$ ⏎ sale	SOPOPP
$ ⏎ see	MPOVNP
$ ⏎ service	UROUPF
$ ⏎ sr	OPPRPP
$ ⏎ still	JOM^OM
$ ⏎ subtotal	_OOKOI
$ ⏎ tax	SSUJOL
$ ⏎ taxe	QOVNOL
$ ⏎ term	TTOLPN
$ ⏎ thank	WOOMON
$ ⏎ the	VNQNOO
$ ⏎ this	BRN^NR
$ ⏎ to	ZONNPM
$ ⏎ total	VRJTQI
$ ⏎ uninsur	OSPPPN
$ ⏎ visa	GONaNL
$ ⏎ we	UMEYNR
$ ⏎ we'll	SNVLOO
$ ⏎ withdrawal	WMNNPP
$ ⏎ x	PPVNOM
$ ⏎ you	ZNVCNP
$ ⏎ your	IQUNNU
$ ⏎ ⏎	^IAEHk
a	,u":~j
a %	[LQMTF
a % penalty	WONNON
a .	DwFA>a
a . accru	UOPOOO
a . b	OTOOOO
a . brandt	O^PJML
a . ⏎	EVPILa
a :	MKOKO^
a $	]FUbDA
a $ $	SQPPPL
a $ late	QPOOPQ
a $ ⏎	NORVOL
a a	KQN^NJ
a a a	OPPTPN
a a ae	PPPQPP
a a ee	PPPRPO
a a ⏎	OOPTPO
a ae	OPPSPN
a an	ONOMOX
a and	OPPPPQ
a b	POOROP
a b jalan	OOPSPO
a battery	MTOOTN
a bill	CPUOM]
a bill .	IQNUNU
a bill ⏎	KPWKPT
a bit	MRWLMQ
a bleed	POPPPR
a bleed ulcer	POPPPR
a book	KQOXRL
a box	MVOOQO
a brand	OMVOPO
a brandt	UONOOO
a breach	POPPPR
a breach of	POPPPQ
a brief	ORPPPO
a brief description	ORPPPO
a busines	NNYKOQ
a c	_EWUKD
a c xx	PNWNOM
a c ⏎	QNPOPR
a call	N^MNML
a car	QTUMNK
a card	[QMONK
a case	FJLNiL
a ce	OOPQPQ
a certificate	ORPOOQ
a chara	XVRMNF
a chara ⏎	XVRMNF
a check	VIdKOC
a check or	TOPPPM
a cheque	YKgFJE
a cheque for	GNaNNM
a child	ROPPPP
a claim	J_MSNH
a claim .	M[OMOM
a close	O]NOMJ
a close on	M]OPMK
a collection	XONOPL
a collection agency	XONOPL
a complete	POPPPQ
a computer	NSOXOI
a computer generat	NSOXOI
a condition	POPPPR
a condition to	POPPPQ
a confidential	POPPPQ
a confidentiality	PPPPPQ
a confidentiality agreement	PPPPPQ
a copy	POVOOM
a copy of	NNWPON
a court	TOOPPO
a courtesy	JPNaON
a credit	ITWVNH
a credit of	MTSOOL
a current	NYOOOL
a d	NOPPPS
a day	TSVKHO
a day .	SMSOMP
a debt	ZMOOOL
a delaware	ONPOPU
a delaware corporation	ONPPPT
a delaware ⏎	PPPPPQ
a deposit	ONNOOV
a deposit of	NNNOOW
a different	SXJONN
a disclos	PPPPPQ
a disclos party	PPPPPQ
a disclosure	POPPPR
a disclosure by	POPPPQ
a ee	MJN[OP
a ee a	PPPRPO
a ee ae	PPPQPO
a ee ee	OPPTPN
a eee	OOPOPR
a employee's	POPPPR
a employee's social	POPPPR
a en	NNPROS
a es	PRPSPK
a f	OOPSPP
a fee	MRNONT
a fee .	NPOOPU
a few	PLMOQV
a few week	NROPSN
a fine	UQNNON
a fine of	RQOOOO
a first	KPaOOL
a foreign	PPPPPQ
a form	OQPPPQ
a fortnight	aRMNLK
a free	OIHTcI
a fresh	OWOOOM
a friend	LRNOUP
a full	EWPLRU
a full explanation	QQPPPN
a full time	OOPPPR
a further	WPMNOO
a gentle	SQOPON
a good	WOOOLO
a head	^KLMXE
a i	PPPQPO
a is	OPPRPO
a is or	POPPPQ
a iss	O[OOOH
a jalan	OOPVPK
a la	LNZLOP
a las	KQNMMa
a late	XTNNNK
a late charge	RPPPPO
a late fee	UTNNOM
a license	QOPPPQ
a lien	SNONOS
a list	POPPPR
a list of	POPPPR
a little	FJQMaT
a look	MYNOSJ
a look at	OWOPOM
a m	JWENO]
a m .	NZHOPQ
a manner	PPPPPQ
a material	NSPPPP
a me	PPPRPO
a medical	NROPPP
a member	SNSLQQ
a member of	PNUMOP
a mistake	SOPOOQ
a month	OdJHRI
a month .	C]KL]L
a month for	LQOOVO
a month to	aGNOLT
a monthly	KUOOOR
a monthly rent	LUPPOP
a name	LOOPVQ
a ne	PPPPPQ
a need	POPSPO
a need to	POPSPO
a negligence	OOPPPR
a negligence ⏎	PPPPPQ
a new	FyKKGD
a new card	FaSNMM
a new deal	NYOPMN
a new one	O]LTKI
a non	OOOMPU
a nonconfidential	POPPPQ
a nonconfidential basi	POPPPQ
a notice	RRPPPM
a ns	PPPOPR
a oe	OSOTOL
a one	QPRSOK
a one time	TOPPPM
a paid	OOOWNN
a part	OOOQOS
a part of	OQPQPO
a party	OMOOPV
a pass	MVOOPO
a payment	UMMNNU
a penalty	[ZMJKI
a penalty of	YNONON
a penny	TQNONO
a pension	ONOOPV
a period	NQPPOR
a period of	NQPPOR
a person	OOPPPR
a personal	WNOLOQ
a place	^KKNKT
a plot	RMOOOS
a possible	ONPPPT
a possible transaction	OOPPPS
a possible ⏎	PPPPPQ
a potential	POPPPQ
a premium	OSPPPN
a prepayment	aLNNKM
a prepayment meter	ZNNNNN
a private	PSPPRL
a program	RPPPPO
a public	RSOOOM
a pumpkin	NVMNSN
a quick	L^MSLJ
a r	PJUNNU
a real	NSOMOU
a reasonable	RPOOPP
a reasonable time	OQPPPP
a refund	LSNOOT
a register	RNOPPR
a reminder	OROUNM
a resident	OOPPPS
a result	QNROOR
a result of	POOOPS
a return	WLUNOK
a review	SMRMOQ
a rm	ONOSPQ
a rm .	OOPUPN
a s	OQPRPO
a saving	NIOO[P
a se	OPPQPP
a second	VEKLaR
a second payment	UPOOOO
a security	M[OOOJ
a separate	POPPPR
a service	ONOPPT
a short	NNOPOV
a sign	YJNNLU
a similar	OOPSPP
a similar nature	OOPSPO
a single	UPMOPN
a small	]NMMNM
a social	POPPPR
a social security	POPPPR
a source	POPPPR
a source other	POPPPR
a ss	OMORPS
a stamp	SPPPPN
a stamp on	RPPPPO
a state	PRPPOP
a statement	KLTOOV
a statement of	MNOPOW
a stock	OTPPPM
a student	SKOOOT
a summary	RNNOOT
a summary of	RPOOOP
a summon	XNOOOM
a tax	TMNNPS
a tax return	POPPPR
a term	SNOPOQ
a the	POPPPR
a third	NNORQQ
a third party	ONPRPQ
a time	NOOONW
a time .	MOOPNW
a total	NPOOPT
a transaction	POPPPQ
a tree	NOOUPO
a u	QOPPPO
a u s	ROPPPP
a valid	MWOOON
a van	YMNPNN
a vehicle	RROPON
a violation	PQPPPO
a vroom	PMMQUQ
a warrant	_LMMMM
a week	MLQMSW
a week .	HQXNLT
a week ⏎	PNPPPR
a written	ORPPOP
a year	<hGJM_
a year .	IQMMPa
a year and	ORPPQO
a year ⏎	ONPPPS
a zone	QMNXOM
a £	YOKLVK
a été	?EVpKJ
a €	OXOOMN
a ⏎	9>>hC~
a ⏎ a	OSPOOQ
a ⏎ lot	PPPQPO
a ⏎ no	PPPQPP
a ⏎ qualify	OPPPPR
a ⏎ total	PPPSPN
a ⏎ ⏎	LGOSM_
aa	HPZOMQ
aa ⏎	MWNNOQ
aa ⏎ ⏎	NPOOOU
aaa	PPPRPO
aad	NJOMN^
aadhaar	PJMNOa
aadhaar no	OLOOPW
aan	VaRFHJ
aan de	RaMLNK
aanslag	VLJZML
aanslag afvalstoffenheff	OONWOO
aanslag afvalstoffenheff ⏎	OONWOO
aarav	MLOSOW
aaron	OOOOPT
ab	9g9;Zq
ab .	YUJLMO
ab :	MSOOOS
ab dem	ISIKNb
ab uhr	NEIMSc
ab uhr .	RLMONY
ab ⏎	J[MMOR
abbuchung	XLJUON
abc	NTNONR
abdominal	POPPPR
abdominal pain	POPPPR
abernathy	TQONON
ability	OOPPPR
abiodun	QSOOON
able	ROOMQR
able to	ROPKRR
able to help	OROOPP
abn	XOQLPN
abn ⏎	XOQLPN
abonnement	ShFOKF
about	"kKX8~
about .	ONQOUO
about $	LYOOMO
about a	NWOOOM
about any	NLOON[
about april	RQNNNS
about april .	RQNNNS
about february	KNMWLV
about february .	KNMWLV
about january	POTOPN
about march	KKTNST
about march .	LLQNSU
about our	RPOOOQ
about the	@H_JIg
about the company	POPPPQ
about this	QSOOPN
about this invoice	QPPOPQ
about to	KeMOLH
about your	FaWPKG
about £	MQPRSM
above	Fb:MbO
above .	MNOQPT
above . ⏎	ONPPPS
above and	OOPPPR
above finding	POPPPR
above finding ⏎	POPPPR
above good	OOOOPT
above good in	OOOOPT
above is	POPPPR
above the	ZNIMWK
above you	POPPPQ
above ⏎	PPPSPM
abrechnung	THcKMJ
abrechnungsstelle	QNMVOM
abroad	NWOOOM
abschlag	UNNOPQ
abschnitt	LNOOOY
absolute	OOPPPS
absolute ⏎	OOPPPR
abstain	POPPPQ
abstain from	POPPPQ
abstain from taking	POPPPQ
abstract	RNOPOS
abzug	fJRGKL
abzug bis	eMLJLM
ac	VLLNNU
acacia	KRLNZN
academic	RJOOOW
academic year	SLOOOU
academy	URVPLH
academy ⏎	QMXQNK
acc	[OKRMK
acc .	YMLQNO
accept	]>hWDA
accept at	TOPPPN
accept our	LMZOOO
accept that	LNXOPP
accept your	MOUOPO
accept your claim	MOUOPO
accept £	ZNNOOM
accept ⏎	MOVROM
acceptance	MNUKOV
acceptance of	RPPLPS
acces	TWJLLT
acces code	RPPPPO
acces on	OOOPOT
acces to	SPMOOS
acces to the	QOPPPP
acces ⏎	QRPPPN
accident	MVOOPO
accident $	OSPPPN
accident ⏎	OSPPPN
accident ⏎ property	OSPPPN
accidental	OSPPPN
accommodation	PSNNOQ
accord	NSNNOS
accord to	PTOOOO
accord to our	QUOOOL
accordance	KKOROZ
accordance with	LJOROZ
accordance with the	MKOROW
account	~"~T"U
account .	ZUSOFI
account . ⏎	YMORML
account :	HMWPNV
account : ⏎	OONNPV
account activity	POPPPR
account and	LMPVOR
account are	OMTNOS
account as	RNNSOP
account at	OPPPOS
account balance	MNOOPW
account before	UMNOOQ
account by	ZKjHJ?
account by february	IO_NNL
account by january	TOVMNK
account ending	PNaIMP
account ending .	[NNLOO
account ending ⏎	IQUNOS
account for	XOGVNM
account for :	ROJWON
account for the	VNNOON
account from	PaHMMN
account goes	[NLNPM
account goes to	[NLNPM
account holder	OMONNY
account holder :	PPOOPS
account in	SOQOPN
account information	QOOOPQ
account information ⏎	PPPPPQ
account is	EGJuMH
account name	MNMNO]
account name :	POOOPT
account no	UVLENV
account no .	ZUNLOG
account no :	LROMPV
account number	MHECMv
account number :	IKLKOf
account number on	SOPPPN
account number see	OOOOPT
account number ⏎	ZRLJON
account of	LOJYOS
account on	ZAeDSI
account on .	ULSNON
account on january	SNRKNS
account on march	PNTOPO
account on the	RNSOOO
account or	SPPPPN
account or to	QPPPPO
account statement	ILKKOe
account statement ⏎	FMLMOd
account summary	OOMNPW
account summary ⏎	OOMNPW
account term	ROPOPP
account to	VNNNOP
account type	OOOPPS
account up	[NNLOM
account up to	[NNLOM
account with	VLNNPR
account with us	OOPPPR
account within	NOTMPS
account £	aOQJNL
account £ ⏎	TOULOM
account ⏎	BPRaGS
account ⏎ ⏎	ROONPR
accountant	URMNNO
accountant ⏎	QSOPPN
accredit	OOOOPU
accredit by	OOPPPR
accredit by the	OOPPPR
accreditation	NSOOOQ
accreditation council	OOPPPR
accreditation council for	OOPPPR
accru	aNVKMH
accru daily	XOMNON
acct	dMKLNK
accurate	MOOOVO
ach	MNRMPW
achebe	KSSNOR
achieng	XLMNVK
achterberg	NYMSNJ
achterberg ⏎	QSNTOK
acknowledg	NMOROT
acknowledg and	OOPPPR
acknowledg and agre	OOPPPR
acknowledg that	ONPRPQ
acknowledg that the	POPSPO
acknowledg the	OOPPPR
acknowledg the parti	OOPPPR
acknowledge	NOTOOQ
acknowledge that	OOPPPR
acknowledgement	MOONOX
acknowledgement number	OOOOPT
acknowledgement number ⏎	OOOOPT
acorn	VKMTLR
acorn nursery	QOMXNM
acorn nursery ⏎	OOMXNN
acquir	OQPOPQ
acquir by	POPPPQ
acquire	OOPSPP
acquisition	NLOXOP
acquitter	XONMOO
acre	TWMMOK
acros	OONOWO
act	LITTJY
act .	OLOOPV
act :	OOPOPT
act and	QOPPPP
act and paperwork	QOPPPP
act notice	QOPPPP
act notice see	QOPPPP
act of	ORPPPP
act of as	POPPPQ
act ⏎	NQOUON
act ⏎ thank	PPPRPO
act ⏎ ⏎	NTOSPL
acting	SOOOOP
action	TMPJNV
action .	UQNOPM
action in	OPPRPP
action ⏎	MOQMPW
active	JaMMNM
active ⏎	OSPPPN
activiti	OQPRPN
activity	SLMQNU
activity ⏎	MOPSPR
activity ⏎ date	MOPPPT
acts	ONPQPS
actual	YKSJNR
actual cash	OSPPPN
actual cash value	OSPPPN
actual or	PPPPPQ
actual read	ROOOPR
acute	POPOPS
ad	MOOQOU
ad ⏎	OOPOOS
adaeze	OMOOPV
add	gRDIUD
add it	YOLOOO
add it to	YOLOOO
added	[JRHLU
added to	^MLMOM
addition	IPMNO]
addition to	LQNOOV
addition ⏎	OOPPPS
additional	WSHKNU
additional coverag	OSPPPN
additional information	QQPPPO
additional information ⏎	RPPPPN
additional premium	TPNOPO
addres	;gE=Ew
addres .	PQOPPQ
addres :	RRIHM^
addres : ⏎	UMOOOQ
addres and	NNSOOS
addres and zip	POPPPR
addres city	NNOOPU
addres city or	OOOOPT
addres has	PTOOPM
addres includ	OOPPPS
addres includ apt	OOPPPS
addres number	OOPPPR
addres number and	POPPPR
addres of	ONOOPU
addres of the	POPPPR
addres on	QROOPP
addres on the	QOPPPP
addres show	SPPPPN
addres show in	SPPPPN
addres ⏎	KWMNNU
address	QMPPSP
adds	PNMTNQ
adeline	RONTON
adeyemi	MNSOPR
adj	NOO[OI
adj .	PPPQPO
adj :	PPPRPO
adj : ⏎	PPPRPO
adj ⏎	OOOWPL
adj ⏎ net	PPPQPP
adj ⏎ total	PPPQPO
adjust	JLUVLT
adjust .	ONYLON
adjust gros	POPPPR
adjust gros income	POPPPR
adjustment	NMNYNP
adjustment :	PPPQPP
adjustment : ⏎	PPPQPP
adjustment note	OOOOPT
adjustment note ⏎	OOOOPT
adjustment rm	PPPQPO
adjustment shown	OOORPQ
adjustment shown in	OOOSPO
adjustment to	ONOOOV
adjustment to its	OOOLPV
adjustment ⏎	PPOTPM
adm	OOOYPJ
admin	]LPONJ
admin fee	QOSOPO
admin fund	SOPOOO
admin fund $	SOPOOO
admin ⏎	POPTPM
administration	ILNNO_
administrative	PNPPPS
administrator	ONXSOI
administrator ⏎	MOTUPL
admission	NBKSV]
admission :	ONPNPV
admission of	TNOTOL
admission of guilt	TNOTOL
admit	OWNNNO
admitt	PIMTNW
adomeit	HWZMNL
adomeit ⏎	HWZMNL
adult	ESQPPW
adult ⏎	LMNLUX
advanc	LVNUNN
advance	aLXWI@
advance of	XOQNOK
advance on	NSNSON
adverse	OMPOPU
advice	8Y~BLC
advice .	OUPPPM
advice ⏎	7W~DMB
advis	SROOPN
advise	RQOOOP
advisor	LNOMSX
advisory	JNNYPQ
advocat	QONOPS
ae	BRH_H]
ae a	ONOOPU
ae ae	OPPTPN
ae as	PPPRPO
ae ee	NOOXOL
ae ee ee	OOOTPO
ae eee	PPPQPO
ae me	PPPRPO
ae oe	PPPQPO
ae se	PPPRPO
ae ⏎	KQNSMV
aed	MUNKOU
aed ⏎	NVOMOQ
aes	OOPUPM
af	^SGMJQ
affair	MKMPN]
affair ⏎	OQOOOS
affect	LPOROU
affect by	NOPPPS
affect your	OQPPPQ
affidavit	POPPPR
affiliat	NJOSOV
affiliat .	POPPPQ
affiliat and	OOPPPR
affiliat or	POPPPR
affiliat ⏎	POPPPR
affiliate	OOPPPR
affiliate shall	POPPPR
affiliation	TMOSNN
afraid	RSTNML
afraid .	SPTNMN
afresh	MZOOOL
afresh .	MZOOOM
africa	NHNOZR
africa ⏎	NHNOZR
after	t~%"ZB
after .	KW@UTU
after . ⏎	JTKMSU
after :	MSPOOR
after a	QOOOPR
after april	QNMLM[
after december	OSMNXK
after due	XNONPN
after due date	XNONPN
after eating	POPPPR
after eating .	POPPPR
after february	RaKNNL
after february .	RTLNPO
after jan	TQNOOO
after january	SLLMaI
after january .	OLLNaJ
after march	QWNMUI
after march .	TPONTL
after that	RnI@QF
after that .	PXRMLL
after that it's	RKOOVO
after that the	SSOOOM
after that your	PWMOOM
after the	SINQKY
after the date	ROPPPP
after the th	JTOOOT
after they	POPPPQ
after this	WQNJPP
after which	TUNOOL
after which the	USNOOM
after year	JPOOVS
after your	RUSNLL
after ⏎	I]MTQH
aftercare	ROONNT
afternoon	OTNNMT
afterward	O^LMOJ
afterward .	SRNOMP
afvalstoffenheff	RMKaNM
afvalstoffenheff ⏎	OONWOO
afvalstoffenheff ⏎ dagteken	OONWOO
ag	PHQTIY
ag ⏎	VLMSLQ
again	Od@a/^
again !	SNOTOM
again ! !	PPPQPO
again ! ⏎	SNOSON
again .	;laRL;
again . ⏎	KRNWOO
again because	RNVNPL
again because your	RNVNPL
again before	PWNOOL
again from	LHKINj
again from february	NLMML_
again january	QOOOKW
again on	WDHKNc
again on december	WNNOON
again on january	SNNSNP
again ⏎	MNO_OH
again ⏎ good	PPPQPO
again ⏎ keep	PPPRPO
again ⏎ ⏎	OOPVPM
against	]NJGSQ
against any	OLOPVP
against the	NTONPQ
against your	SNOOPP
agarwal	OOPSPP
age	DFJNLr
age :	ONPOPS
age sex	POPPPS
age sex :	POPPPS
age ⏎	QPONPQ
aged	ZNOMOM
agence	HQTSWJ
agency	FLXRJ[
agency .	UNNTPL
agency ⏎	ISWUMK
agent	GaSTKJ
agent .	QPOOPP
agent . ⏎	PPPPPQ
agent or	ORPPPQ
agent representativ	POPPPQ
agent ⏎	OVOOOM
agm	^NSMJJ
ago	O[NOJN
ago .	OPPPPR
ago and	OTOONQ
ago month	RPPPPO
ago month month	RPPPPO
agre	_R_EDF
agre .	MQNOOU
agre . ⏎	MQNOOU
agre not	POPPPQ
agre not to	POPPPQ
agre that	QMOOPT
agre that it	POPPPQ
agre to	EXPQNU
agre to notify	POPPPQ
agre to pay	LVOSOL
agre with	aMNNOI
agree	NFYONW
agree :	LNYROM
agree as	OMPOPV
agree as follow	OMPOPV
agree that	ONPPPT
agree that the	POPPPR
agree that you	PPPPPQ
agree to	OMOOPV
agree with	ROROPO
agree with the	POROPO
agreement	D|?Q?Q
agreement .	ONMPNX
agreement . the	POPPPR
agreement . you	PPPPPQ
agreement . ⏎	LMOOOY
agreement ;	POPSPO
agreement agreement	OQPPPQ
agreement agreement is	OQPPPP
agreement and	KLOOO[
agreement and to	PPPPPQ
agreement are	POPPPQ
agreement as	POPPPR
agreement between	POPPPQ
agreement by	MQOOOT
agreement by its	POPPPQ
agreement come	NWOPPL
agreement come to	NWOPPL
agreement confidential	POPSPO
agreement confidential information	POPSPO
agreement dated	ONPPPT
agreement dated as	POPPPR
agreement effective	OOPPPR
agreement for	NQPPPR
agreement in	OQPPPQ
agreement includ	OQPPPQ
agreement is	FWNQNV
agreement is enter	OOPPPR
agreement is made	HXOQNR
agreement made	MOOSPQ
agreement on	NPPPPR
agreement or	QNPOPR
agreement provid	POPPPQ
agreement shall	MPOOOU
agreement shall be	MQPPPS
agreement shall not	PPPPPQ
agreement that	SMOROP
agreement the	MPOROR
agreement the agreement	NPPRPP
agreement this	ONPRPR
agreement this agreement	ONPRPQ
agreement to	QOPOPQ
agreement will	PNPSPP
agreement with	MNPOPV
agreement with or	POPPPQ
agreement with the	PPPPPQ
agreement ⏎	DbKKLY
agreement ⏎ exhibit	ONPOPU
agreement ⏎ this	IUOONW
agreement ⏎ ⏎	KSPPPS
agréer	VSNNOM
agua	IMXSOP
ah	NPLORT
ahead	DUAfOQ
ahead .	=[JaPP
ahead . ⏎	HLMcOM
ahead of	RMLZOL
ahead of the	NMMaOM
ahmed	LXNOVI
ahoy	QPNNQQ
ai	NLOTOT
aid	MTL]KK
aid :	NOOXOM
aids	LWOORM
aie	PSOQPN
aik	ROOROM
air	TPLSMQ
air zone	XLMSNN
air zone ⏎	QMNWOO
aircon	USMNON
aircon servic	USMNON
airlin	OORMOT
airport	HNNaLT
airport ⏎	MOPRPR
ak	PJNVOR
ak ⏎	RPOPPO
akela	^NMNKO
akela by	RNOONT
akropp	POPOPS
akropp gmail	POPOPS
akropp gmail com	POPOPS
aktenzeichen	PLJXOR
aktuell	NZNNOL
aktuell lichtbild	NZNNOL
aktuell lichtbild und	NZNNOL
al	DRR:Ti
al .	NMONOZ
al . ⏎	NNONOX
al de	LJXJ^K
al ⏎	QLNNOX
al ⏎ ⏎	MNOOPV
alaf	PPPQPP
alaf restaurant	PPPQPP
alaf restaurant sdn	PPPQPP
alam	NNOUOQ
alam selangor	OOOROR
alam selangor .	OOONPU
alam selangor ⏎	PPPSPN
alam ⏎	PPPRPO
alan	NNOTOS
alan ⏎	NOOSOR
alarm	QPJSMU
alarm ⏎	QUOOOM
alder	QSOOPN
alejandro	MGNNNa
alert	POOROQ
alex	OOOPPS
ali	NOPOPT
alien	OOPPPR
alien ⏎	PPPPPQ
all	7GHyLU
all .	MNTRKS
all amount	JRVMPQ
all at	ONTVML
all at once	SOUNNM
all confidential	ONPRPQ
all confidential information	POPPPR
all copi	POPPPQ
all customer	RPPPPO
all information	ONPRPP
all loss	ORPPPO
all note	PPPPPQ
all note analys	PPPPPQ
all of	PITUOO
all of the	OPPPPQ
all of your	PNOPSO
all on	QKOOOW
all or	RPPPPN
all or part	SPPPPN
all other	OTPPPN
all prior	ORPPPP
all proprietary	POPPPQ
all proprietary information	POPPPQ
all reasonable	ONPRPP
all reasonable measur	OOPSPP
all right	XONMOO
all staff	JVRNNR
all such	POPPPR
all the	SKNOTQ
all time	MPOOOV
all time .	MQOOOU
all your	PQH^ML
all ⏎	TMOQLS
alle	ECUQS_
allen	VMNQON
allergi	SMOOMU
alleviate	POPPPR
alleviate pain	POPPPR
alleviate pain but	POPPPR
alli	NPOUON
alliance	QNOOOT
allocat	LNQUPP
allocat tips	POPPPR
allocat tips ⏎	PPPPPQ
allocation	KM_LNO
allotment	SVLWKJ
allotment society	PWOOOL
allotment society ⏎	QTOOON
allow	GXaWHF
allow .	RNOPOS
allow the	POPSPO
allow until	LJaNMN
allow within	OOPSPO
allow within ⏎	OOPSPO
allow you	OQPPPQ
allow you to	OQPPPQ
allowance	MOiKMC
allowance .	MUQOOP
allowance ⏎	SKYNOL
almendro	WMNMOR
almond	PPPQPO
almost	P[MNNK
alone	TNOPOP
along	RSRNQK
along with	QTRNOL
alquiler	NTMSOO
already	TJSYUA
already been	QQPOPN
already paid	WNRNOL
als	PILLUZ
also	~HFRC@
also bis	^KLNON
also includ	PPPSPN
also report	POPPPR
also report fatigue	POPPPR
also see	ORPPPO
alt	ONOOPV
alte	QRVLOL
alter	KNMMNa
alter saldo	NLNNN]
alteration	ORPPPO
alto	PLNOH_
altogether	ZMNMNP
alway	STNQML
aly	PPPQPO
am	9P[c"~
am .	kgK75V
am . april	LRMONY
am . dezember	R[_GJD
am . februar	[WUGFM
am . januar	aBAZWL
am . märz	ZUOINJ
am . november	ORUNOM
am . ⏎	aRGJLU
am and	LMNOO[
am and pm	NOOPOU
am bei	HSMaNM
am bei uns	HSMaNM
am delight	OOQOPQ
am delight to	OOQOPQ
am in	LLNOO[
am not	OOPPPR
am now	NOTOPP
am on	H[KVMP
am pleas	MLSRPR
am pleas to	MLSRPR
am pm	PQZMOH
am seine	NaNNOL
am seine gültigkeit	NaNNOL
am to	LHLMPc
am to :	QRPPPN
am to pm	NHKMPa
am um	aSOHMM
am um :	aQLMOK
am um uhr	PRSKNR
am von	[LKNOQ
am wurde	RLHaOK
am ⏎	a8=]Jh
am ⏎ .	NNOOOW
am ⏎ ⏎	OOOPPS
ama	NMOMO[
ama pra	ONOOOV
ama pra category	ONOOOV
amahle	LNTUON
amahle ⏎	LOVNOR
amalgamat	XNMTLM
amazon	POPPPQ
ambulance	UQNSOJ
ambulance service	RNNTPN
ambulance service ⏎	RNNTPN
ame	OPOROQ
ame ⏎	ORPSPM
amend	NNOOPV
amend the	POPPPQ
amende	[NNMNN
amende minorée	[NNMNN
amendment	OPPPPQ
america	MUOOOQ
america ⏎	NXOOOK
american	PMOOPU
ami	OPPTPN
among	NMMSVN
amount	g5~n.(
amount .	TONOPO
amount :	MOKZMR
amount : $	RQOUOK
amount $	SUNMMO
amount $ ⏎	[NIOMR
amount by	[OSKMJ
amount due	kTMCMB
amount due :	YNNQOK
amount due $	iMMGOE
amount due by	RONSPN
amount due ⏎	TOONPP
amount enclos	ROPPPO
amount enclos ⏎	QPPPPO
amount from	JNZOOP
amount gst	OPPNPS
amount gst ⏎	PPPRPO
amount is	NKUVOM
amount myr	PPPQPO
amount of	MOXOON
amount of $	JPWRPN
amount of r	UNPOPO
amount of the	OQPPPP
amount paid	OMPROS
amount paid ⏎	TPPOPN
amount payable	FLYZOL
amount receiv	JMKaPN
amount rm	LMNaNI
amount rm gst	OOPPPR
amount rm tax	NOOaOJ
amount rs	SSNQOK
amount rs ⏎	VOORPJ
amount tax	OOOYOK
amount tax ⏎	OOOXOK
amount to	RLONOV
amount to be	TPOPPN
amount will	NOSOPQ
amount will be	OPQOPQ
amount you	MRMXOM
amount £	JLQUOU
amount £ ⏎	LMQQPU
amount ⏎	bHZ?HT
amount ⏎ $	FOWSPQ
amount ⏎ cash	OPPRPO
amount ⏎ jan	XONMOO
amount ⏎ s	PPPQPO
amount ⏎ total	OPRQPN
amount ⏎ ⏎	QOPNPS
amt	OIYaME
amt :	OPPTPN
amt amt	PPPQPP
amt für	MMaMON
amt für ausbildungsförderung	MMaMON
amt gst	OPPRPO
amt rm	NOOUPN
amt rm tax	OPPSPO
amt tax	PPPQPP
amt ⏎	NOOXOL
amtcrm	POPSPN
an	N~B*BG
an .	VlNFHB
an account	NPNOWN
an additional	VQMOOM
an amount	QMTOPP
an amount of	QNTOPO
an appointment	OQOOPR
an die	PHTNNV
an electronic	SPPPPM
an employee	QOPPPP
an empty	XSMNMN
an end	PXLRML
an end on	UQOOOM
an engineer	NTNONS
an entry	OLPPPU
an envelope	RNUPOL
an extension	RSOOPN
an extra	FWXMTJ
an eye	NQOOOR
an eye test	OQOOOS
an hour	PKNORV
an inspection	MZOOOL
an interviewer	MJMOMa
an obligation	PPPPPQ
an obligation of	PPPPPQ
an offence	M[NNNM
an offence .	MYNOOO
an offence to	PSPPPO
an ⏎	QTOQOL
analys	NLOOOX
analys compilation	POPPPR
analys compilation studi	PPPPPQ
analysi	JNWPPP
analysi good	PPPQPP
analysi good tax	PPPQPP
anastasia	OOPPPR
anastasia hodg	OOPPPR
anchor	KLOXOT
and	8I#+~~
and %	NQOOVM
and % off	NQOOVM
and .	QGPLKa
and . ⏎	LMTNNX
and :	NLXOOP
and a	QEQRRU
and a new	MSOVNN
and accountant	POPPPR
and addres	NNOOOW
and addres of	ONPOPT
and addres ⏎	OOOPPS
and after	LONPWP
and again	TLL[LL
and again on	VNNSNM
and agre	ONPPPS
and agre that	POPPPR
and agree	OOSOOQ
and agree that	OOPPPR
and all	JFQ^LT
and all other	POPPPQ
and an	MZOOOM
and annuiti	OOOPPS
and answer	OPPPPQ
and answer to	OQPPPQ
and any	YNNONN
and any of	POPPPQ
and any other	POPPPR
and april	WOMNTK
and are	TNROON
and as	OOPPPR
and avoid	PPPPPQ
and b	PNPPPR
and back	RMMQUN
and benefit	MOOOPV
and between	LJOROY
and bring	MTOMMT
and bring the	PWMNNP
and burn	POPPPR
and busines	POPPPR
and c	ONPPPS
and c information	POPPPQ
and claim	OUPPPL
and clos	SMOOLV
and come	YNKLNU
and come to	TSMOOM
and completion	SPQOPM
and completion is	SPQOPM
and condition	PKOROU
and condition of	ONPRPQ
and confidential	NVOROM
and confidential ⏎	NWOOON
and constru	ONPPPS
and constru in	ONPPPS
and cost	OLUNNU
and credit	QONNPS
and credit $	UPOOPO
and december	OLTRLS
and december .	OORTNN
and deliver	POPPPQ
and delivery	QOPMPS
and detail	OPPPPQ
and disclosure	POPSPO
and disclosure of	POPSPO
and does	PPOOPR
and does not	PPOOPQ
and don't	RKMXQL
and e	OUOOPN
and e mail	OUOPPM
and each	WOKOOQ
and effect	POPPPR
and email	QRPPPN
and employee	OOPPPR
and ends	NZPOOJ
and enter	MPOTOP
and enter into	OQPPPQ
and entiti	OOPSPO
and february	7HHPfb
and february .	EIKNTd
and fees	UQOOON
and fees $	ORPOPQ
and final	WLTNOK
and follow	OPPRPP
and follow us	OPPRPP
and for	MNOTOS
and for other	POPPPQ
and from	NVOOOO
and gentlemen	MUPPPO
and gentlemen :	PPPPPQ
and get	GEJOuG
and get a	SOOQQM
and half	PNOOWM
and has	WJMLOW
and have	VPOMQM
and have a	RPOOOR
and health	OOPPPS
and help	OROOTN
and hold	RQOOOO
and how	UNPPNP
and i	LPYNOO
and i'd	KSTOOO
and i'll	OEcJTK
and i'm	aPLNNL
and if	ROOXMK
and ii	ONPPPT
and in	PLOPOV
and includ	U]KNNG
and includ feb	MSOOTN
and information	ONPRPQ
and initial	POPPPQ
and initial last	POPPPQ
and insurance	MQOOOV
and interest	TZLMNK
and is	YAaFJT
and is ⏎	POPPPR
and it	PQPNTM
and it will	NPMPVO
and it'll	NMSOUN
and it'll be	NMSOUN
and it's	NVRNON
and its	OMOOPV
and its affiliat	POPPPR
and its representativ	POPPPQ
and jan	RNLNXN
and january	MFPLU[
and january .	PJRNQV
and january and	OOOOVN
and last	MYONON
and legal	QPPPPO
and let	JVPOPQ
and let me	JUPOPQ
and look	QMOOSP
and made	POPPPR
and mail	IXNNOS
and mail addres	OTPPPN
and mail it	ONOPOU
and make	QRPPPN
and many	QOPPPP
and march	@II[Mf
and march .	GPKXNX
and may	VKMO[H
and may .	QNOOWL
and middle	POPPPR
and middle initial	POPPPR
and model	PQPPPQ
and money	WMNNVJ
and month	TKONOT
and more	TOPPPN
and mr	[PLMMO
and mrs	MOOWOO
and muscle	POPPPR
and muscle spasm	POPPPR
and my	NSNOPQ
and no	YZMHMK
and non	OOPPPR
and not	UVNNNK
and noth	TJWONN
and november	ZMNNOO
and november .	UNPNOP
and obligation	SNOOOQ
and of	PRPPPO
and on	PKYOON
and one	LONOUS
and only	MOVOOP
and open	NOPONU
and or	NMOROU
and or its	POPPPQ
and or proprietary	PPPPPQ
and or ⏎	QOPPPQ
and order	PNOOUO
and other	KINQO_
and other good	OOPPPS
and our	XNNNPN
and out	LSOORQ
and paid	LOMZNP
and paperwork	QOPPPP
and paperwork reduction	QOPPPP
and pay	YGLM[L
and payment	TOPONP
and place	OLPPPU
and place of	OLPPPU
and plan	POPPPQ
and please	OPPTPN
and please come	OPPTPN
and pm	NOOPOU
and prevent	POPSPO
and pric	ROPPPO
and property	JPWOPO
and proprietary	POPPPR
and protect	OOPPPR
and re	QMONXN
and record	POPPPQ
and regulation	PQPPPO
and return	KQMNOZ
and return it	ROPPPP
and save	NNOOZL
and say	J[MTNM
and secretary	OSPPPN
and see	NPOOSQ
and send	IZMOLT
and send it	KUNPOT
and servic	NQPPPQ
and shall	MPRNOT
and shall be	ONSOPQ
and shall not	NSPPPP
and should	CHiRJO
and should be	LLUUPN
and sister	UMNNMU
and so	QXTMKK
and state	POPPPQ
and street	POPPPR
and subject	ONPPPS
and subject to	OOPPPS
and such	POPPPQ
and sufficiency	OOPPPR
and sufficiency of	OOPPPR
and surname	OMPPPU
and take	MQVNQL
and tax	NNOOOW
and tax statement	OOOPOT
and telephone	NOOOPT
and telephone no	OOPPPR
and tell	GORMM^
and tell us	LPRNNW
and testament	NNOPPU
and testament ⏎	NNOPPU
and that	SNLTNQ
and that the	ONPOPT
and that's	HWSUNK
and the	_Z2XKQ
and the company	POPPPR
and the deposit	SNTMON
and the irs	PPPPPQ
and the new	LOOORU
and the £	ONNWOO
and their	POPPPR
and their respective	PPPPPQ
and then	K[KQIU
and there'll	MNNNUS
and there'll be	MNNNUS
and there's	NMNVSN
and third	POPPPR
and this	XNOOOL
and tips	POPPPR
and tips medicare	POPPPQ
and to	ONOOPU
and to take	PPPPPQ
and turn	NNNWQN
and two	MVMWOJ
and use	VPOQOJ
and valuable	ONPPPT
and valuable consideration	ONPPPT
and verifi	OOOOPT
and verifi ⏎	OOOOPT
and view	RPPPPO
and water	SNOOPQ
and we	[XRGU?
and we can't	OVNOOO
and we may	UPOOPN
and we will	TMSOON
and we'd	RRNOPN
and we'll	N3IB~I
and we'll knock	NOOOWN
and we'll take	UONOSL
and we've	WQLVLJ
and when	ORNROO
and which	POPPPQ
and who	POPPPR
and will	BHTSS[
and will be	MRRNOR
and will not	POPPPR
and with	MZOPOL
and with it	NZOPOK
and without	OPPOPR
and would	YLNOON
and you	aJBaSA
and you can	LMNTUQ
and you will	MONXOO
and you'd	NVOOPN
and you'll	LaRMOJ
and you'll be	N[NNOL
and you're	FW[MKP
and your	QzAKK>
and your pension	ZLONOM
and zip	NNOOOV
and zip code	OOOPPT
and zip or	OOPPPR
and £	XPNNMO
and ⏎	IOLPM_
and ⏎ ii	PPPPPQ
and ⏎ wherea	OOPPPR
and ⏎ ⏎	POPPPQ
andheri	UTNPNL
andr	POPOPS
andr akropp	POPOPS
andr akropp gmail	POPOPS
andrea	LUOPPP
andrea kropp	LUOPPP
andrea kropp ⏎	RNOMPT
ane	LVNPMS
ane ⏎	OSOPOO
angabe	XMMNOP
angekommen	PTVLNM
angekommen .	PTVLNM
angel	WLNLMU
angel brown	MOOOPU
angela	NNNNOX
angsa	PPPRPO
angsa ⏎	PPPRPO
anil	UQNOON
animal	RdJDLP
anita	OOOOPT
anke	VaTC;[
anke brandt	LWMNMU
anke brandt rawcliffe	LWMNMU
anke ⏎	MSNONT
ann	QLNOOW
anna	OVOOOM
anne	OROPPO
anne ⏎	PROOPP
anneli	^YAJCa
anneli !	RVMJLT
anneli your	PQMJOY
anneli ⏎	NSPVJO
annex	PONPOT
annika	UWBAGj
annika brandt	WJMNOV
annika ⏎	WRMLNP
announc	QLNOUQ
annual	Ba8RFm
annual assessment	YONOOL
annual fee	THMWUL
annual leave	LSUOOM
annual meet	UMNOOR
annual mileage	OTPPPN
annual multi	NZOONK
annual multi trip	NZOONK
annual percentage	LOPPPV
annual percentage yield	OPPPPR
annual premium	MVNNOR
annual premium $	PQOOOQ
annual rate	QNOSPO
annual rent	NUOOPO
annual service	PNNVOO
annual statement	KNLKOa
annual ⏎	OUPOPN
annuiti	OOOPPS
annum	LNTOOS
another	N~GIF3
another $	ZNNNNN
another year	PXNONM
anount	PPPRPO
ans	IaJMUJ
anselm	MVSOOL
answer	NGNMKf
answer to	KNNON]
ant	MPOROT
ant ⏎	OUPQPL
antacid	POPPPR
antacid used	POPPPR
antacid used to	POPPPR
ante	a4f9Va
ante del	S8h;WZ
ante del .	NKWLNV
ante del de	J>dDZV
anti	MYOOPL
anti theft	OSPPPN
antibiotic	NOORPR
antoine	PPOOPR
antrag	CYcIMJ
antrag auf	L]NOOL
antrag auf verlängerung	L]NOOL
anual	VKNROQ
any	#Y"T~U
any action	OQPPPP
any and	NNPRPR
any and all	NNPRPR
any branch	XQNMOM
any breach	OQPPPQ
any breach of	OQPPPQ
any chang	ONPPPS
any chang to	ONPPPT
any city	LPPOPU
any confidential	ONPRPQ
any confidential information	ONPRPP
any confidential ⏎	POPPPQ
any copi	POPPPQ
any corporation	POPPPQ
any deduction	MSOOPQ
any disclosure	POPPPR
any disclosure of	POPPPQ
any error	NOOOOV
any evaluation	PPPPPQ
any evaluation material	PPPPPQ
any event	OOPPOS
any form	OOPSPO
any future	POPPPQ
any information	NOOROR
any information that	OOPSPO
any kind	MPOPPU
any liability	OOWPPL
any manner	POPPPQ
any more	KRNONX
any new	NMOOYN
any obligation	POPPPR
any obligation of	POPPPQ
any of	ONSMRQ
any of its	ONOOPU
any of such	POPPPQ
any of the	OPOOOT
any one	ILNO]P
any other	LLOQUT
any other person	OOPPPS
any other provision	OQPRPN
any other purpose	POPPPQ
any other ⏎	POPPPR
any payment	JONWPQ
any person	ONOOPU
any person or	POPPPQ
any person other	POPPPR
any person who	PPPPPQ
any policy	PQPPPO
any portion	POPPPQ
any portion of	POPPPQ
any post	NWNOOO
any post office	NWNOOO
any proprietary	POPPPR
any purpose	ONPRPQ
any purpose other	OOPSPP
any question	NTONPR
any question .	OPPPPR
any question about	QQPOPO
any question or	OSPPPN
any reason	POPPPQ
any repair	NYOOMM
any right	PPPPPQ
any right or	PQPPPP
any street	OOPPPR
any such	NMPOPV
any such information	POPPPQ
any term	OQPPPP
any third	OOPPPS
any third party	OOPPPS
any time	ZLGJ[N
any time .	NNLM^L
any time by	QPPPPP
any unauthoriz	POPPPR
any unauthoriz use	POPPPQ
any unpaid	QRPPPN
any way	POPPPR
any way to	POPPPQ
any written	POPPPQ
any ⏎	NQOQOR
any ⏎ information	PPPPPQ
anybody	OYMNNN
anybody at	OROPOQ
anycompany	PPPOPR
anymore	POPPPR
anyone	LDLOcR
anyone other	PRPPPN
anyone other than	PRPPPN
anyone who	RHMMYS
anyone wish	NOOOOV
anyone wish to	NOOOOV
anyth	PYSINM
anyth .	OJUNNV
anyth not	OQSNOO
anytime	PNOOPT
anytown	QOOOPS
anytown usa	SOPOPP
ao	NGOTNY
aoe	ONORPR
aoife	TONOPP
aor	ONOSOQ
ap	OOPOOT
apartment	NWNNNQ
apartment ⏎	OXNNNN
apologi	KNXNOQ
app	IQUPJW
app .	IK[JMZ
app :	QPPPPO
app or	QRPPPM
appartement	OLL^OM
appeal	LJEgSK
appeal .	MMOPWQ
appear	WDIZMV
appear in	VPOOPL
appear on	WJL[NJ
appear on .	KNN]ON
appear ⏎	OOPPPS
apple	ROOOOR
appli	EdIOWH
appli .	QJNNTU
appli after	NXNOON
appli for	PKWNNR
appli to	NULLYL
appli to your	OQPPPP
applianc	KRNLYP
applianc ⏎	JLOMYU
appliance	F[MYKN
applicable	KQNSOU
applicable .	OOPQPQ
applicable law	OOPSPO
applicable law or	PPPPPQ
applicable return	PPPRPO
applicable to	NRPPPQ
applicant	?M[GMe
applicant :	DO]INZ
application	C[JOIa
application .	OQPPPQ
application . ⏎	OPPPPQ
application and	ONOPPT
application for	YNNNOO
application ⏎	NQNOOT
apply	KaIF_K
apply .	LPMKaL
apply . ⏎	PPPMPS
apply for	ZRSLKH
apply for a	RMWNMP
apply from	NPOPTO
apply to	LNOQNX
apply ⏎	OLPPPV
appoint	MNOPOW
appoint my	MNOPPW
appointment	JHIKMm
appointment .	NNOONX
appointment ⏎	MLOOMa
appreciate	SPPOPO
appropriate	ONPRPQ
approv	7G~JG:
approv .	HL[MOU
approv . ⏎	MNRNOW
approv by	ROUNOM
approv for	MNYOOO
approv in	TNOOPP
approv ⏎	FOaVMI
approval	LPSKSS
approve	QNOSPO
apr	WJCLU[
apr .	LNLMN_
apr . ⏎	OROPPP
apr jun	TNOSOL
apr may	SPPPPN
apr may jun	RPPPPO
apr ⏎	[UMKNJ
apr ⏎ ⏎	QOOOPR
april	3[I4M~
april .	EWT:Dr
april . the	MWMRON
april . ⏎	TSYIBT
april ;	TKOPSP
april $	MOTOPQ
april $ ⏎	MOTOPQ
april and	RSILaJ
april and april	RRMNUL
april at	NOPPPT
april at :	PQPPPP
april to	HPMNUY
april to march	KOOOPY
april you	MXOONN
april your	OIQONZ
april £	RMMLOZ
april £ ⏎	VMMLOU
april ⏎	HMWMOV
april ⏎ to	NTOPOO
april ⏎ ⏎	SKMNOX
aprobó	[NMMON
aprè	PgJJLI
aprè le	JeMLMK
apt	R[LVNB
apt .	RUOOOL
apt . no	OOOPPT
apt c	OVOPPM
apt ⏎	SOOUPJ
apts	OMPOTQ
ar	NLOSOU
ar ⏎	PPPQPP
ara	O]OQOE
arab	RROPPN
arbeiten	PRMNOT
are	}a:"8s
are .	VIQNNS
are a	OOPNRS
are allow	ROORPM
are allow within	OPPSPO
are also	VPOPPM
are any	ONPPTP
are asked	VSKOOM
are asked to	VSKOOM
are at	JSNORT
are available	TPOPPM
are back	QINOOY
are based	PPPPPQ
are based upon	POPPPQ
are chang	LKMOO^
are consider	PPPPPQ
are correct	OPPPPQ
are cover	OUPOON
are currently	PQPPPP
are due	TINOOV
are entitl	GPUOOU
are entitl to	GPUOOU
are for	TOOPPO
are free	IZNNMU
are given	NTPPOP
are going	ITOO^H
are hereby	UJOMPV
are hereby acknowledg	POPPPR
are hereby summon	NNPPPU
are in	RG_LLO
are includ	OSOOTL
are includ in	QQPPPO
are inform	SOPPPP
are made	NOUOOO
are no	GaMTNO
are non	POPPPR
are not	JWRcK?
are not refundable	OOPUPM
are not requir	NOOSPP
are not returnable	NOOaOJ
are now	WMNOOP
are on	PJMNN^
are on the	OLNONZ
are only	INMNVX
are open	SPPPPN
are out	TSOOPL
are out of	TSOOPL
are over	MTOPOQ
are payable	cMNNNE
are payable in	_NOOOF
are pleas	HOUOOU
are pleas to	HOUOOU
are ready	TLLUMQ
are request	WPMMOP
are request to	WQMMOO
are requir	MJVMNX
are requir to	RLNOOV
are return	RPLXPK
are sorry	RMTMOP
are sorry for	UNONPQ
are still	DOQZXJ
are strictly	PQPPPO
are subject	RQPPPN
are subject to	RQPPPN
are taking	OPPOOS
are taking place	OOPPPS
are the	OPPPPQ
are to	MM_MNL
are to be	TPXMOH
are up	MWPOON
are up on	MWPOON
are wait	MUOOSN
are welcome	VLNOOR
are you	HOMO]P
are your	OSOPPP
are £	XMNNSM
are ⏎	NPOQOS
are ⏎ street	PPPPPQ
area	HLIL]Y
area ⏎	OLOOOW
aren't	PXNOMN
aris	OQPPPP
arizona	QNORPP
arms	QOPPPP
arnount	PPPQPO
arogya	ORPPPO
around	7TLXNc
around .	NQPONT
around january	MNOROV
around january .	MNOROV
around july	OMOOPW
arr	NMOOOY
arrang	XNKOOQ
arrang overdraft	SOOOPQ
arrange	NUOPOO
arrangement	SMNOVM
arrangement .	MOPPVN
arrear	q=QXJ@
arrear of	MOQTPN
arrear £	YMRMOL
arrear ⏎	VOOOPN
arreglar	[NMMON
arreglar el	[NMMON
arreglar el ascensor	[NMMON
arriv	=GxJEV
arriv on	JSYKNQ
arrival	JMVFN^
arrive	NT]DMO
arrive by	RMaMNK
arrive à	L_NMNL
arrive à échéance	MZONNM
arrivée	JQMLYR
ars	OQOQOP
art	QQNOOQ
article	NNOOPW
ary	ORPSPL
as	dFL<<q
as :	SRROOK
as a	NIXPKW
as a check	POTPPN
as a condition	POPPPR
as a result	QNROOR
as a ⏎	POPPPQ
as agre	aQSLLH
as agre with	YNOOOL
as amend	OOPPPR
as an	OSOOOP
as applicable	OOPQPQ
as at	PHKMNa
as confidential	POPPPR
as defin	OMOOPV
as defin below	ONPPPT
as defin in	PPPPPQ
as describ	PPPPPQ
as executor	TNQOOO
as far	NXOONM
as far as	NXOONM
as follow	OHVOOT
as follow :	OHVOOT
as gnaw	POPPPR
as gnaw and	POPPPR
as if	OOPPPS
as is	NNORPS
as it	PFTMM[
as it is	MMUPOR
as legislation	POPPPQ
as legislation enact	POPPPQ
as may	POPPPR
as may be	POPPPR
as of	QJJQTV
as of december	PNNNVO
as of january	QOOOOS
as of march	POPPPQ
as of may	OOPPPS
as of the	OOPSPP
as of ⏎	QOOSPO
as on	LMOQOW
as otherwise	PPPPPQ
as payment	RPPPPN
as per	VQKNOP
as possible	PRPPPO
as proof	OPOUPM
as provid	POPPPR
as requir	OOPPPS
as requir by	POPPPR
as set	ONPPPT
as set forth	ONPPPT
as shown	ONPPPS
as shown by	POPPPQ
as soon	RQOPOO
as soon as	RQOPOO
as such	POPPPQ
as the	QTSLOM
as the parti	POPPPR
as the ⏎	OOPPPR
as they	MOOPPU
as to	NWOPPM
as used	OOPSPP
as used in	OOPSPP
as usual	QLRKMY
as we	STRLMN
as well	RLSMVK
as well as	ONPPUO
as you	@UT[QL
as you asked	TOKVON
as you know	MYNOOM
as you like	OPOOTO
as your	NVOPON
as ⏎	ISLQMY
as ⏎ ⏎	NQNNOV
ascensor	WMLTNM
ascensor .	[NMMON
ase	OOPTPO
ase ⏎	OOPQPQ
ash	RNORRN
ashdown	MPTNOS
aside	JKTTUM
ask	kPOAKI
ask about	TOOOOO
ask for	bIRIPK
ask for a	[LONLP
ask for it	SMUONN
ask that	VMQOON
ask the	NWTNOK
ask us	YMQNOL
ask us to	WMROOL
ask you	NXNPON
asked	WO5{CG
asked .	WRMNNM
asked for	FJOgKO
asked for by	ENNeML
asked to	WUITNI
asked to pay	PSMUNM
asked us	XKKSOQ
asked us to	ZLLOOO
asking	EOLmMF
asking for	GNNgNI
asks	M[OONL
asks for	MXOPOM
assembly	OOPPOS
assess	RPQMOP
assessment	fDLOKP
assessment :	ROOSOO
assessment statement	XPNMON
assessment year	JMTQOU
assessment year ended	LOUOPQ
assessment year ⏎	OOOOPT
assessment ⏎	aKSHNN
assessment ⏎ taxpayer	VONOPN
assessor	HMZLRS
asset	UMNMOT
assign	OOPPPS
assign and	POPPPR
assign to	PPPPPQ
assignment	K]RKOL
assist	OPPPPQ
assistance	UTMTOH
assistance program	ROPPPP
assistance ⏎	RTOOOM
assistant	OLWMNS
associat	QNQNOS
associat ⏎	QOONPR
associate	OOOPPT
association	aIPPTB
association ⏎	UQSSKH
assur	OZMMON
assur :	TNOQPN
assuranc	RONUNM
assurance	OPVLNQ
ast	OOPQPR
at	4A%"~~
at %	UPPLRN
at % p	UOPOOO
at % £	OOOOOT
at .	J@HKIz
at . ⏎	NNMML]
at :	PJBIOl
at : .	INLLS_
at : :	OPPQPQ
at : a	KTLNNX
at : am	SNNOPR
at : pm	NNOSOS
at : ⏎	VLOQOO
at $	LYOWSA
at $ .	VYMMLK
at a	YUNPRC
at a m	NOOOVP
at a time	PPOPOR
at again	MQVMOP
at all	PONNPU
at all time	MPOOOV
at am	JQJLLc
at am .	MPMNOY
at any	T^GHYE
at any branch	XNONON
at any time	EVLNTV
at every	MTONVM
at four	OOPPPR
at four way	OOPPPR
at half	MQROUL
at his	OOPPPR
at home	PNNORT
at home .	ONOPPT
at it	MOSOOS
at its	RNSOOO
at law	SOOOPP
at least	NTLMLZ
at least days	KVOOOS
at least hour	PNPPPR
at march	RQOOOO
at midnight	HaLNVI
at midnight on	IaLNSJ
at milner	MNNVMT
at no	RCLMgK
at no .	UKNNWL
at no charge	OJOOaL
at noon	MNKUSR
at noon .	NPOOSP
at noon on	PPMVOM
at number	LLMO]N
at on	RONOOR
at once	UNUMNL
at one	PPPPPQ
at or	RQPPOO
at our	IZQL[E
at p	POOOUN
at pm	FHKSJj
at pm .	LLOVNT
at present	I_MULK
at present %	NYOPMN
at sharp	RMOPOS
at the	pH^=@L
at the addres	ORPPPP
at the back	QNOPNT
at the christma	MNaMMK
at the corn	JNONYS
at the cottage	UNUONK
at the desk	CWS[PH
at the door	MMNOWR
at the end	SSNORJ
at the gate	QaKLTE
at the latest	cEULKM
at the moment	URNONN
at the new	SNWOMK
at the office	NPURMN
at the time	MROQPP
at this	NLPPUR
at time	SOOOOP
at time of	SOOOOP
at work	NSTPOK
at www	QOPPPR
at you	UQMOOO
at your	ET[MHX
at £	[SNWLA
at £ £	WONTNJ
at ⏎	M?MQNh
at ⏎ the	NMOROU
at ⏎ ⏎	RIOOPW
ata	OPPRPO
ate	LMONM^
atla	QOWNNM
atlanta	OQSPPO
atlanta ga	ORSPPM
atlanta ga ⏎	ORSPPM
atm	FMMMOd
atm wdl	OPPPPR
attach	ZMOULJ
attach .	aKJONM
attach form	OOPPPR
attach to	NTOOPP
attach to this	OSPPPN
attempt	SOOOPP
attempt to	POPPPQ
attend	UILPNX
attend physician	OOPOPS
attend physician :	OOPOPS
attendance	NLNNN[
attendance ⏎	OMOOOV
attention	OSOOPP
attn	TOOOPO
attn :	TOOOPO
attorney	SOKSOQ
attorney accountant	PPPPPQ
attorney ⏎	ORNOOR
attract	]MMLNP
attract a	^NNMNJ
aty	OPPSPN
au	h<M8aU
au delà	ZQMLNM
au décembre	XJ[KML
au février	HHKKhR
au janvier	YHKQXK
au novembre	PNXLOO
au plus	fLODLO
au plus tard	fLODLO
au ⏎	UKMKNZ
aubrac	TUNMOM
auch	XLMMNT
auction	RJUMUN
auction on	OLWNOR
aucune	IMXXLN
auf	O@~4KK
auf das	WI[LNK
auf dem	_NOKIP
auf dem konto	]KSMLL
auf ihr	EKlLLM
auf ihr konto	EKlLLM
auf ihre	WLSNNM
auf ihrem	IM]OOP
auf verlängerung	L]NOOL
auf verlängerung bitte	L]NOOL
aufenthaltserlaubni	L]NOOL
aug	K^MLNP
aug sep	SPPPPN
aug sep oct	RPPPPO
aug ⏎	MaONPJ
august	PEHNEp
august .	OSIMMa
august . ⏎	QJJMNa
august and	VJXNNL
august at	NNPPPU
august at :	NNPPPU
august to	OTPPPN
august ⏎	LOINMa
august ⏎ ⏎	LOPPPU
aura	]MNLNN
aura lieu	]MNLNN
aura lieu le	]MNLNN
aurora	KINNWZ
aus	RJLIXW
aus .	GTSNMW
aus . ⏎	IKUONZ
aus der	bLLMNJ
ausbildungsförderung	MMaMON
ausbildungsförderung ⏎	MMaMON
ausgleich	XNMNON
ausländerbehörde	L]NOOL
austin	OOPOPS
australia	DPUKaK
australia ⏎	KOWOOP
australian	QPNOPR
auswei	NaLMON
auszahlung	8J|JLL
auth	NOOZOK
auth code	NOOXOL
author	INXNSP
authoris	IXMQOS
authorisation	PQPQPO
authoriti	OPPPPQ
authority	HgNMLJ
authority .	RQOOPO
authority for	NZOOOJ
authority of	NKUMOV
authority of india	OMOOOW
authority or	POPPPQ
authority ⏎	VPNNON
authoriz	NOOROS
authoriz by	ONPOPT
authoriz to	OPPPPQ
authorization	NSOSOM
authorize	RRPOPN
authorize us	SPPPPN
authorize us to	ROPPPO
auto	iX8YR<
auto insurance	OXPPPJ
auto loan	VNIUOP
auto pay	RPPPPO
auto policy	XPMNPM
auto renew	TZMMNJ
auto renew is	OVOOON
auto ⏎	OSOOPP
autohau	DdIcJC
automat	RQPPPN
automatic	JXMXQH
automatic payment	SPPPPM
automatic renewal	OUOOPN
automatically	WQWLMH
automatically .	MUOOOP
automatically from	RPPPPN
automatically from your	RPPPPO
automatically ⏎	RQOOPN
automatisch	XSFI[K
automobile	NXOOOL
automobile policy	OSPPPN
autopay	cJKPKM
autopay is	WONNOO
autopay ⏎	POPPPQ
autoridad	ONPOPT
autoridad ⏎	ONPOPT
autorité	OLPOPV
autumn	OUSNNM
aux	AKJ]Lb
av	MOOUPP
available	kLMKPB
available by	OOPPPS
available for	OQPPPP
available to	PQOOPQ
available to the	OOPPPS
available to you	QQPPPP
available ⏎	ONPQPS
avant	XDPALg
avant le	_8SDNd
avant le février	REKIV_
avant le janvier	SJWGLY
avanza	JTUOON
ave	MMMDMg
ave .	TPPOPN
ave ⏎	OHOLOa
avec	J_RNHN
avec le	PVNLNS
avenue	KQLOVS
avenue ⏎	OMOOTR
average	MZPMFV
average daily	SOPPPO
average daily kwh	RPPPPO
avez	RQLVNM
avg	SPPOPO
avis	eGGAKa
avis aux	JLNMNa
avis d'échéance	^NMJON
avis d'échéance ⏎	YONKPO
avis de	bMMKNK
avis de contravention	[NNMNN
avoid	jPFJLK
avoid a	YNONOM
avoid disclosure	POPSPO
avoid disconnection	VOOOPN
avril	NaVIJI
avril .	NaVIJI
aw	NPOSOP
award	9DkSIa
award you	FLaWNL
award ⏎	NNQTPO
aware	POPPPR
away	VS=V[I
away .	VTNQLL
away . ⏎	NQVOOM
away and	NOOTOQ
away on	PVOONM
away ⏎	OPPSPN
away ⏎ ⏎	PPPRPO
ax	QPPPPO
axs	QSOOON
ay	KPNPNX
ay ⏎	PPPQPP
ayuntamiento	V[LLNJ
ayuntamiento de	V[LLNJ
az	NVOSOJ
az ⏎	NUOSPK
az ⏎ ⏎	NROOPQ
b	Iv9H;e
b .	WaHJTB
b . ⏎	PXNOOK
b :	QSNNOR
b $	VPOOPM
b a	UMOPOQ
b and	PPPPPQ
b b	NZNOSG
b c	ONPPPT
b code	OPPQPP
b employer	POPPPR
b employer identification	POPPPR
b exp	NUONNR
b f	JNNYOQ
b for	OOPRPQ
b gst	OOPVPM
b gst act	OOPVPM
b if	PPPPPQ
b information	POPPPQ
b is	NPWOPM
b jalan	OOPSPO
b jalan kpb	OOPSPO
b sc	RSOOON
b sc .	RSOOON
b to	POPPPQ
b was	POPPPQ
b x	PPPRPO
b ⏎	S^BWHN
b ⏎ bill	QOOOPR
b ⏎ c	OMPOPU
b ⏎ subang	OOPRPP
b ⏎ term	MMOTPR
b ⏎ ⏎	WRLQNM
ba	JVNIN[
baby	WVMLPJ
bachelor	OMOOPV
bachelor of	ONOPPT
back	/I~8Fb
back !	VOMNUL
back .	GLM]QS
back . £	OUMQOO
back . ⏎	MQPNVN
back and	JSSNLV
back at	LQ]MMM
back by	WVWKLE
back for	PTRNOM
back from	JRMMXR
back from jan	LUNMRR
back in	WTMNOL
back into	OQUNON
back of	NIROOY
back of this	SPPPPN
back on	EO]QLR
back pain	ONOOPT
back pain and	POPPPR
back so	KPMXNQ
back the	OLTNMV
back to	:aqAHL
back to the	HW[LKO
back to you	LNYNPO
back to your	JM_NOM
back up	UIONWN
back with	MQQNKX
back £	[NOKON
back ⏎	MKYNNS
background	NQOOMU
backup	ORPOPQ
bacon	MQWONN
bacs	FK^LOV
bad	MVNPLS
badge	DhJ^JB
badge .	OXOOOM
badge ⏎	OQPPPQ
bag	KVLYJP
baggage	LLNMQ[
bags	NOJJOa
bags ⏎	PPPQPO
bahru	NOOQOT
bahru johor	OPPSPO
bahru johor ⏎	OPPRPP
bahru ⏎	OOONPT
bahru ⏎ tel	PPPQPP
bailiff	SROONN
bakeri	OOOLPX
bakeri kl	OOPQPQ
bakeri kl sdn	OOPQPQ
bal	JaNLNM
bal ⏎	PPPPPQ
balakong	OOPSPO
balakong ⏎	OOPSPO
balakong ⏎ seri	OPPSPO
balanc	]KJITO
balanc payment	XPNMON
balanc payment for	WPNMOO
balanc unpaid	RPPPPO
balanc unpaid after	RPPPPO
balanc ⏎	MNNOVR
balance	fE#~4S
balance .	NVLWKO
balance :	@eOWLJ
balance : $	OONOPT
balance : £	TUNMOM
balance : ⏎	MVOOOO
balance $	PHRTKX
balance $ ⏎	HITWKY
balance after	VNOLPQ
balance as	NOOOPT
balance at	MNOOOW
balance brought	PONVON
balance brought forward	PONVON
balance due	]MNGOQ
balance due :	UOPOPN
balance due $	SOOJOU
balance due ⏎	RPPPPO
balance ending	NOPPPS
balance ending balance	NOPPPS
balance forward	ONMQOV
balance from	POOUON
balance is	^JPONK
balance nil	LNM[PN
balance of	[IMSNN
balance of $	UONNPQ
balance of £	RNPVOL
balance on	BLIXNd
balance on april	MNOMPZ
balance owing	YPOLPM
balance r	SONSON
balance r ⏎	SONSON
balance s	NUNPOO
balance s $	NUNPOO
balance to	UONOOP
balance transfer	NMNN[M
balance was	LOOXPM
balance £	YJMSMP
balance £ ⏎	RLLSNU
balance ⏎	HHFVMh
balance ⏎ ⏎	SNONPS
balcony	XNNNTJ
ball	RMOQNS
balloon	QNMNZM
baltic	QMQOUM
banana	NNOQNV
band	YIMISU
bandar	MNO^OI
bandar baru	PPPRPO
bandar baru perma	PPPQPO
bandar mahkota	OPPSPO
bandar mahkota chera	OPPSPO
bandar puteri	PPPRPO
bandar puteri ⏎	PPPRPO
bandar utama	PPPSPN
bandar utama ⏎	PPPSPN
bangunan	PPPQPP
bangunan th	PPPQPP
bangunan th damansara	PPPQPP
bank	ND~.;[
bank .	RUPRKM
bank . ⏎	LTNVMP
bank :	LZVMNI
bank account	WKXLNM
bank account by	MOWOPN
bank account on	XNMOPN
bank ag	LIMNOa
bank by	BMiLNM
bank can	LOXOOO
bank can be	LOXOOO
bank detail	KKcMNK
bank detail before	WPNOPM
bank detail by	OOTOPO
bank holiday	KNXNOR
bank ltd	PMQNOU
bank ltd .	QNMOOV
bank n	NOPPPS
bank n a	NOPPPS
bank of	RNOOOR
bank on	dHLPNK
bank or	OMPPPU
bank plc	NOOPPU
bank plc ⏎	OOOPPS
bank statement	MNQOMW
bank terrace	XQKLUK
bank transfer	MR]LOJ
bank transfer to	MQWNOM
bank ⏎	#cFTZf
bank ⏎ account	NPOOPT
banker	OOPPPR
banker .	OPPPPQ
banksia	GOO^OO
bankverbindung	RNNNMX
baobab	VPPMON
bar	KLKpDI
bar wang	OPPRPP
bar wang rice	OPPRPP
bar ⏎	OQPPPQ
barbecue	RNTOON
barcode	MQOOUN
barn	YYIJUF
barnaby	LOZNON
baru	OOPTPN
baru perma	PPPQPO
baru perma jaya	PPPQPP
barwangrice	OPPRPP
bas	SONOPQ
base	WJRJPS
base rate	WONNPO
base salary	OOPOPS
base ⏎	WNMPOP
base ⏎ vin	OOPPPR
based	RPMOOS
based on	SRNPOO
based on your	RNNOPR
based upon	POPPPQ
based upon in	PPPPPQ
basi	NPOQOR
basi .	ONPPPS
basi from	POPPPQ
basi from a	POPPPQ
basic	HTwDL=
basic of	OOOLPV
basic of the	OOOLPV
basic pay	LN]NOK
basic salary	ONaOPH
basic ⏎	OOQPPQ
basin	MYOPOL
basket	OPOPSO
batch	NJSNRU
bath	POOPSO
batteri	PYNNMM
battery	QTLJaI
batu	OOPQPQ
batu ⏎	OPPNPS
bay	ZNLMKS
baz	QNLQUO
bb	PNOMOV
bc	NPOOPT
be	eye*&M
be $	NLOPPX
be a	KTMPNW
be able	SNLMRS
be able to	SNLMRS
be accept	XNOOOM
be added	ONUPPN
be allow	MXOPON
be an	NQNOVN
be announc	SLNOUO
be appli	NVPPPM
be asked	URJTOL
be asked to	QSOPPM
be at	HKSON]
be automatically	QOPPPP
be away	SNNOOR
be back	SIONMY
be back with	LMRONX
be bill	UWLMNN
be bound	POPPPR
be bound by	POPPPR
be broadly	POPPPQ
be broadly interpret	POPPPQ
be cancell	VPNNPN
be carri	NVOOOO
be charg	][CTLF
be charg .	QPMTON
be charg on	WNKSPM
be charg to	YMMOPO
be claim	ORPPPO
be clear	XONOOM
be clos	MNNOOX
be collect	YGTMNQ
be complet	PTOOOO
be complet by	MTOPOQ
be consider	POPPPR
be constru	POPPPQ
be constru as	POPPPQ
be cover	OTPPPM
be credit	HEgUNI
be credit to	OIXWNK
be cut	ZNMOOM
be debit	ZLHVOL
be deduct	TNPNPQ
be deem	OMPRPR
be deem to	ONPPPS
be deliver	KPSNNW
be disclos	OOPPPS
be disclos to	PPPPPQ
be disconnect	QLNXPM
be driv	NUOPOO
be empty	J_NOOK
be entitl	NQPPPR
be entitl to	NQPPPQ
be filed	ONOPOU
be filed with	OOPPPR
be for	NUPPON
be found	QOPPPQ
be furnish	ROPPPO
be given	WPRPMI
be govern	MQPRPP
be govern by	MQPRPP
be grateful	[MMNOM
be hand	TPINNV
be here	RMMNOV
be impos	TOOOPO
be impos on	QPPPPP
be in	TI[JMQ
be in our	WONOOM
be in the	RMUNLR
be in your	FNZNQS
be includ	LNZOPN
be includ in	LNZOPN
be issu	LJUTOR
be kept	PLMWPP
be kept confidential	POPPPR
be left	[LNOOM
be levi	QMOOOU
be liable	OSPPPO
be limit	NTOPPO
be lodg	^KQMNJ
be lodg by	YMMOOO
be look	NVOPPN
be made	>KjVLK
be made in	KSQOOR
be made on	EN[XOL
be made ⏎	POPNPU
be mail	NLNaOM
be moved	QQNOOR
be no	KONONZ
be oblig	ZMMOON
be off	KOMOM^
be off for	NLNON[
be offer	QaLNNI
be offer to	QXNOOL
be on	?WTRXM
be on the	MMMVTN
be out	KWNONS
be paid	]>rKH@
be paid by	WJTYME
be paid in	TNULOM
be paid into	MNYOON
be paid on	RMXMON
be paid within	UNMNPR
be pick	KMTMNY
be pick up	KMTMNY
be post	LM]OMM
be post to	MM]OMM
be provid	ROPPPP
be put	YIQKXJ
be refund	DLhMOL
be releas	KLWNOV
be remitt	RLXOOM
be renew	PTLNNS
be replac	MONOPW
be requir	OQPPPQ
be responsible	MRPPPS
be responsible for	MRPPPS
be return	PWNOOM
be seen	KNXMQP
be sent	VMYMNI
be sent to	VNPOPN
be serv	TPNONQ
be shown	OSOROM
be shut	NMOPOW
be slow	LOXOOO
be slow so	LOXOOO
be sold	PNOOWN
be subject	OTPPPN
be subject to	OTPPPN
be sure	ROPPPO
be taken	ZM<dKN
be taken .	IOL^ON
be the	PSNOOP
be there	HL]NNS
be turn	SPOPPO
be updat	NOOPPT
be used	IYKMQT
be used for	PQNOPR
be used up	NTOOMS
be valid	OTOPOO
be with	ICXOLa
be with the	JMNOOa
be with us	XNNOON
be with you	AJ_RNU
be withheld	YONOPL
be work	ONPPOU
be your	SVLONM
be £	TMMOSP
be ⏎	NNOWOO
be ⏎ city	PPPPPQ
beach	ZQLLLQ
bean	OSMPUL
beantragen	NZNNOL
beantragen sie	NZNNOL
bear	QQNOOR
bear the	PNOOPS
beaver	TPIUON
beaver valley	TPIUON
because	Va^NG7
because of	HWaMNI
because of the	MRVNON
because the	]OLOOJ
because you	HPPZPM
because you were	PNOVON
because your	OR[LOJ
beck	ROMSOO
beck water	ROMSOO
beck water ⏎	ROMSOO
becom	RGRPTP
becom available	OOPPPR
becom available to	POPPPR
becom generally	POPPPR
becom generally available	POPPPR
becom publicly	OOPSPP
become	NPPNRS
bed	XTNMMM
bedrag	VHqII?
bedroom	RNMQVL
beds	GYLMaL
bee	OSORMP
been	7eG~@3
been .	NOSNOT
been a	LUQNUL
been allow	NQSOPO
been appli	ORPPPO
been appli to	ORPPPO
been approv	IRWLOR
been chosen	NKNOQY
been due	DMNcOO
been employ	ONWPPM
been examin	TMOOPR
been grant	MXNOPN
been in	ZNONMM
been made	XKLNMU
been made available	POPPPR
been notifi	ORPPPP
been outstand	SNOOPP
been paid	aHPJLR
been paid .	VMOOOQ
been paying	MaOOLM
been receiv	bLMLOJ
been renew	SWMMOM
been report	PPPPPQ
been report .	PPPPPQ
been select	MNOOYN
been sold	JLaMON
been sold .	JLaMON
been told	MOLTOU
been very	SPRNON
been withdrawn	JMQ[OM
been your	RVNONN
been your for	RVNONN
beer	ONOOTQ
bees	RMVOON
before	~I""~B
before .	RAPXMX
before . ⏎	WHNOOV
before and	HJLX^L
before april	PLLOOZ
before april .	PMLOOY
before christma	NOSOTN
before dec	NMXLRN
before dec .	LNZMOO
before december	IaJKTR
before december .	UOPOOO
before december and	PMNOXM
before departure	OOPPPR
before departure .	OOPPPR
before due	ROOOPR
before due date	ROOOPR
before feb	JNNN_M
before feb .	MLOOZN
before february	I>OIoR
before february .	VFRKSS
before february and	KKOOZS
before i	YNNNNO
before it	GMMVaL
before jan	RMSNNR
before jan .	NNTOOR
before january	ZBTNOS
before january .	VIQPMS
before january ⏎	QOROSL
before june	MYNOON
before march	G[QMVJ
before march .	JTROSN
before me	NNPPPT
before midnight	KUNOTN
before or	TRMNMS
before pm	OUNOOP
before send	XPNOOM
before tax	LTRNOP
before that	BiLMMO
before that day	K[OPOL
before the	fVJJQ?
before the first	RQOPOO
before the th	PQPOOQ
before then	jMHKMI
before then .	VNNOMR
before they	PXOONL
before this	LPNVPP
before to	ULNONU
before we	TLWPLN
before you	VHQMJZ
before your	VOOOOO
before ⏎	KaLKSJ
beforehand	Y[IKGQ
beforehand .	SQLNKW
began	PMMVNS
begin	[<PJQ^
begin .	UNSMOM
begin february	[OMONL
begin on	DKPK_W
begin on april	LRMNYN
begin on february	LLVOOT
begin on january	NMNOSU
beginn	hHCEHa
beginn balance	HNLNOa
beginn balance $	NOOOPU
beginn balance ending	NOPPPS
beginn balance on	OPPPPQ
beginn february	VMNNPQ
beginn february .	VMNNPQ
beginn of	OOPPPR
beginner	QNTNMP
begleichen	aNLMON
behalf	IMVOOU
behalf of	IMVOOU
behalf of the	NMOPPV
behalten	KPSNNV
behandlung	ZNMMON
behav	NOOORS
behind	hFMDOR
behind the	LITMVS
bei	h?aIEN
bei .	YLRNOM
bei der	SJbJMJ
bei uns	MYLZJJ
bei uns eingegangen	OKJbNL
bei zahlung	ZNNNNM
beim	KaMSNK
being	TQaEHN
being a	OOPONU
being furnish	OOPPPT
being furnish to	OOPPPT
beitrag	dQCQLL
beitrag €	OMKXNS
beitragsrechnung	WNMMOR
believe	LYOPNN
bell	QYLNLR
bell ⏎	MVOOOP
bellerive	JYNSNM
bellwood	HSZOOM
bellwood ⏎	IP[OON
belong	VMMOOQ
belong to	TNMPOQ
belonging	OVOPOM
below	PDOLW[
below .	MOMSUN
below . ⏎	NONTOQ
below and	TMOOOR
below is	NOPPPT
below or	POPPPQ
below the	NOUOOP
below to	POPPPQ
below to the	POPPPQ
below ⏎	NTPPPO
ben	QNYOMK
ben ⏎	NNYPMN
bend	RNSOOO
bend homeowner	POTOOM
bend homeowner association	POTOOM
beneficiary	LOSNOT
beneficiary :	OQOOPS
benefit	>Ol;Eg
benefit .	MNXMPP
benefit $	BKcMOT
benefit $ ⏎	BKcMOT
benefit of	NMTOPS
benefit of any	POPPPQ
benefit or	OOPPPT
benefit statement	NMNOOY
benefit to	POPPPP
benefit was	VMUKPM
benefit ⏎	MOQJOZ
benefit ⏎ ⏎	PSPPPN
bengaluru	OQOOPQ
bent	QNMRLW
bera	PPPSPN
berechnen	aQILNK
berechnen .	WSLNOM
bereit	PMK^NK
bereit getilgt	WNRMOM
bereit getilgt €	WNRMOM
bergsig	aLLJIV
berkeley	PPPRPO
berkeley ⏎	PPPRPO
berlin	NNOOPW
berlin ⏎	OOOOPU
berth	QPKXNM
bes	OOPUPM
besar	OPPRPO
bescheid	ZIgIJD
bescheid über	ONZMOM
bescheid über einkommensteuer	ONZMOM
beschlossen	^IQNNL
beschlossen .	^IQNNL
beschreibung	LNNNOZ
beschreibung ⏎	MOONPX
besi	PPPRPO
best	NYSJLP
best .	YMMMOQ
best of	MMUOOS
beste	HjBaHG
beste meneer	FVTTNN
beste mevrouw	Q_LXGF
beste mevrouw terpstra	TSUJNM
bestellen	IKJMgN
bestellen sie	IKJMgN
bestellen sie bis	IKJMgN
bestellung	MLMSOY
bestätigen	DMIaNW
betaaldatum	QNNVOO
betalen	TCNaYE
betalen :	VMLTNN
betalen : €	VMLTNN
beth	SNONOS
betrag	xBB[CE
betrag bis	fJJMOK
betrag eur	MLMYNS
betrag wird	PNTNOR
betrag ⏎	NOOOPU
beträgt	_MMNOI
bets	TLONMV
better	F]RQLO
between	24g7X~
between :	LRXONM
between am	MNNOOX
between am and	MNNOOX
between and	KATKJk
between and .	NHQMKb
between february	JKMOSa
between february and	JKMOSa
between january	LJMNWX
between january and	LJMNWX
between march	JNVNTP
between march and	JNVNTP
between the	SPMQOP
between the parti	OPPRPP
between ⏎	NRPPOQ
bev	QKNWNQ
beware	OQSOPN
beware of	OQSOPN
beyond	MwGJL@
beyond the	R[JNOK
bezahlt	HTMXMR
bezahlt .	QISKOY
bezwaar	ZNNLOO
bf	OONNOV
bg	PQPQPN
bh	NPOLPV
bh ⏎	OQOLPU
bhattacharya	OOUOOO
bhd	DHKxLD
bhd .	OOPUPM
bhd . ⏎	PPPTPN
bhd d	PPPSPN
bhd d ⏎	PPPSPN
bhd h	PPPQPO
bhd h ⏎	PPPQPO
bhd k	PPPQPP
bhd k ⏎	PPPQPP
bhd m	PPPSPN
bhd m ⏎	PPPSPN
bhd v	PPPRPO
bhd v ⏎	PPPRPO
bhd x	OOOOPT
bhd x ⏎	OOOOPT
bhd ⏎	IKMjNG
bhd ⏎ a	PPPRPO
bhd ⏎ co	OOPTPN
bhd ⏎ company	PPPSPN
bhd ⏎ ground	OOPSPN
bhd ⏎ m	PPPQPP
bhd ⏎ mar	OPPRPP
bhd ⏎ no	PPPSPN
bhd ⏎ ⏎	OOPTPN
bho	PPPLPV
bho ⏎	PPPLPV
bi	ONPQPS
biarritz	UUMNOL
biarritz ⏎	UUMNOL
bic	IJLKOg
bic :	NMNMOZ
bicycle	KTTNOQ
bid	ZQMLNN
bielefeld	RLRWMM
bien	OGRaLL
bientôt	LXLVNM
big	TTGLXL
bij	aHLKIa
bike	KZLULN
bil	PPPQPO
bill	~8"~3M
bill .	>TO_KV
bill . you	OPOOPR
bill . ⏎	PONSOQ
bill :	HVQPNS
bill $	UJNROS
bill $ ⏎	ONNRPT
bill amount	TOPOPN
bill amount $	RPPPPO
bill and	PPOSPN
bill and payment	QQPPPO
bill automatically	RPPPPO
bill automatically from	RPPPPO
bill by	SPPPPN
bill cycle	XOOLPN
bill date	lNJ>NP
bill date :	YLMIOW
bill date ⏎	[MNMON
bill due	QOOSPN
bill for	aKLPRK
bill for the	UOOOOO
bill for your	SOOQPO
bill in	PSOOOO
bill information	SQPPPM
bill is	SOMVPL
bill no	VLMYOJ
bill no .	PNNXPL
bill no :	VNONPP
bill of	OMIZOS
bill of $	YNMNOO
bill online	SPPPPN
bill pay	QPPPPO
bill payment	TPPPPM
bill period	aTMIOE
bill period :	ZMNMOM
bill period ⏎	RPPPPO
bill statement	ORPPPN
bill summary	NOPUPM
bill summary ⏎	RPPPPO
bill to	hPF9QX
bill to :	QMNDOa
bill to invoice	UPPNPN
bill to ship	VOPNPM
bill to ⏎	SOOOOQ
bill today	RPPPPO
bill which	JPNZOO
bill will	TPKSOO
bill will be	TPKSOO
bill with	PPORPN
bill with a	QOPRPN
bill you	LVNWOK
bill ⏎	]EMGL^
bill ⏎ .	OPOPPS
bill ⏎ bill	WOPOPK
bill ⏎ online	SPPPPN
bill ⏎ ⏎	FROMPa
bill's	WONMOO
billet	RMWGGa
bin	OMFQId
bind	POPPPQ
binnen	gKHJMO
binnen eine	XOMNOO
binnen eine monat	XOMNOO
bins	TEKULa
bins will	RLLVPP
bins will be	RLLVPP
binti	OUPOPN
bio	NNOPPU
biological	OOPPPS
biology	NMOOPX
birch	UONPON
birchmount	WMLONS
birchmount garden	WNMONR
birchmount garden condominium	TNNONR
bird	DGONiP
bird of	KNWUOL
bird of the	KNWUOL
birmingham	QPPPPO
birmingham al	QPPPPO
birmingham al ⏎	QQPPPO
birth	AoEAIa
birth :	GaLKNU
birth : sex	OPPPPQ
birth : ⏎	MXNNOP
birth certificate	TIONOW
birth certificate ⏎	OIOOPZ
birth date	NaONOJ
birth date de	OXOOOL
birth lieu	OWPOPK
birth lieu de	OWPOPK
birth sex	PQPPPO
birth ⏎	LYMLNT
birth ⏎ ⏎	OQPOPQ
birthday	NSKKXP
birthday .	OQOPRO
bis	~^H"^?
bis .	IHQ3dg
bis . dezember	XUJLWG
bis . februar	BFIHfa
bis . januar	GCaKUZ
bis . juni	FULM_M
bis bei	^NKLON
bis einschließlich	QRVLOM
bis spätesten	TKWMOM
bis spätesten .	TKWMOM
bis zu	MMNOYP
bis zum	aOT<YL
bis zum .	SSTF_@
bis zum möglich	VMRNOO
bis ⏎	SeDZHC
biscuit	KSJLYS
biscuit .	NKONTU
bison	QOOUON
bison stor	OPPSPO
bison stor sb	OPPSPO
bit	P]SIIN
bite	cMNNNG
bits	TOOOQN
bitte	uF-?6~
bitte beantragen	NZNNOL
bitte beantragen sie	NZNNOL
bitte bis	SNCIGm
bitte bis .	HGJMJq
bitte bis zum	XLLNNS
bitte geben	XKMNNT
bitte geben sie	XKMNNT
bitte sorgen	XLLOOR
bitte sorgen sie	XLLOOR
bitte zahlen	YNKNOR
bitte zahlen sie	YNKNOR
bitte überweisen	OMM]OK
bitte überweisen sie	OMM]OK
bitten	nDDWLG
bitten um	XIJ[NL
bk	KWOQOO
bk ⏎	NOPRPR
bl	PPPQPP
bla	PPPPPQ
black	RLMMLa
blanket	JOVaNG
bleach	PMNQNU
bleed	POPPPR
bleed ulcer	POPPPR
bleed ulcer .	POPPPR
bleibt	[GPMMT
bleibt die	XLMOOP
blind	NMOOVP
blk	PRNQNQ
blk ⏎	NPOUPN
bloat	POPPPR
bloat after	POPPPR
bloat after eating	POPPPR
block	XVLKMN
block c	OTOPOO
block d	NOOPOT
blood	BQHGFy
blood count	OOPOPR
blood in	NNOOOV
blood in stool	POPPPR
blood pressure	NSOOOT
blowout	NOOOWN
blue	NQVVKJ
blue badge	KTNUON
blvd	KLQNOZ
bm	PPPQPP
bn	NXPOPK
bn ⏎	NXPOPK
bo	MMOROV
board	DQa=jC
board .	LOVOQO
board of	LUNNNU
board ⏎	LOZNON
boat	RRLTQK
boateng	VROOPK
bob	QQPPOO
bodily	MZOOPK
bodily injury	NWOOPL
bodily injury liability	OSPPPN
body	ZMLQSI
body corporate	^ONROE
body type	OMPPOV
boiler	DaISI[
boiler ⏎	NSNOOS
boise	UPMPOO
boise ⏎	UNNQOO
bon	MILKT^
bond	LScJKJ
bond number	MMYOOO
bond ⏎	NSOPPP
bonjour	:eiTCB
bonjour inès	LSRTMN
bonne	MMUMUO
bonu	RC[LRR
bonu ⏎	MLVNOT
book	5(9X~m
book .	NPQMMV
book . ⏎	ROOPPP
book :	QMOONW
book a	IQNNbI
book before	GNNN_P
book by	=SJLwC
book by february	HMNOaO
book by january	LONO[M
book club	WMONLS
book for	RKOIK_
book of	JNXPTM
book on	X[MLLH
book online	OPOPOS
book ref	NNOTNT
book reference	ONPOPS
book show	aMLTKL
book your	NNOOPU
book ⏎	QGMLOa
booking	PUMMWJ
booster	UMLLWP
boot	KKTQSR
booth	TNOPRM
born	EANIMw
born before	NOSPPP
born on	NMOOPW
borough	LNTUMP
borough council	SKRNOS
borough council ⏎	NORNOT
borough of	JQNXOP
borrow	EJHhJW
borrower	SJMTNT
borrower :	TLNTNP
both	eWUDHD
both parti	OQPPPP
bottl	JHPN[U
bottle	KMNOSX
bottom	OTNVNJ
bottom portion	SPPPPN
bought	D~:=<K
bought a	MYOOMO
bought by	KcLKMO
boulangerie	?MK^YQ
boulevard	OOOPPS
bounc	ZOMNON
bounce	YONMOO
bounce charg	YNNMOO
bound	MRPPPS
bound by	OOPPPR
bound by a	PPPPPQ
bound by the	POPPPQ
bowl	RQNOOQ
bowl club	UMNONS
box	8V]HRa
box .	QVKSNM
box . ⏎	PQPPPP
box below	NNOPPU
box for	OMZMNN
box on	PQOPOQ
box on the	QNPPOR
box see	POPPPR
box see instruction	POPPPR
box ⏎	]PKJRL
box ⏎ ⏎	SPPPPN
boxe	HRLNYT
boxing	SMNMYL
boxing day	OOOOUN
boy	TLIXMQ
bp	KJNIOd
bpay	XNMNOO
bracket	TOTLON
brais	PPPRPO
brak	ORPPPO
brake	JQOLPZ
branch	@[?[QY
branch :	OOPPPR
branch code	OOPOPS
branch ⏎	RNJaIQ
branch ⏎ brother	ZNMMMR
branch ⏎ dear	NSQROM
brand	OLVMOS
brandon	JNVOPR
brandt	Xp>@;a
brandt annika	MRNNOW
brandt annika ⏎	NSOOOQ
brandt rawcliffe	]aJFIM
brandt rawcliffe ⏎	V^MGKN
brandt ⏎	JfKHGU
bras	LNOONZ
brazo	KLVXOM
brazo steel	KLVXOM
brazo steel pipe	KLVXOM
breach	LQRQOQ
breach of	MPOROR
breach of any	OQPPPP
breach of this	NQOROP
bread	MLQOVQ
break	LZLMSN
breakage	VNTOOJ
breakdown	J[VINN
breakfast	aINMLT
breast	MJOOPZ
breeze	PVNOOM
bremen	KHaJLX
bremen ⏎	OIZMOR
brendan	YNNNON
brian	NQQSOM
bridge	WGMTLU
bridge ⏎	PNOONU
bridget	QTSMNM
brief	NVOOON
brief description	ORPPPO
bright	RLQMOU
brightmoor	RRLTOM
brightmoor energy	RRLTOM
brightmoor energy ⏎	RRLTOM
brightwater	NOO[PI
bring	c)LNMm
bring a	YOQKSK
bring a friend	MOOOVP
bring it	MHTSJY
bring the	aIOJQK
bring the old	JPXLNT
bring this	JGNMaU
bring your	UMKLQU
bringen	NROOPT
bristol	ISNOTT
bristol bs	KTNOOT
britain	NQONOT
brn	OTOPOM
bro	OaOQOA
broadband	UVKMRK
broadband ⏎	UTMMON
broadly	POPPPQ
broadly interpret	POPPPQ
broadly interpret to	PPPPPQ
broke	RSMNMS
broken	PMZKNP
broker	XTKLSI
broker ⏎	SWMMNM
bronwen	KKUNMZ
brooklyn	PQPPPP
brother	ZEG]MO
brother and	PONOMW
brother and sister	PONOMW
brother sister	SONUNM
brought	JLLSTV
brought forward	MMMTNV
brow	MNOPVP
brown	NSNNMV
brown bin	RSOONN
brown ⏎	NPOOPT
bruto	EKqKNE
brutto	HNZLOV
bs	IULMMa
bs ⏎	OOOOPT
bsc	NMOOPW
bst	OPPUPL
bt	OPPRPQ
bti	OOPPPR
bti ⏎	OOPPPR
buchung	MKMMO^
budget	TNRNON
bueno	KTXSOG
build	J_JTIP
build society	JZOWKK
build society ⏎	KVPXKM
building	L]NOOL
bukit	ERMaNR
bukit serai	HSNUOU
bulb	QONMXM
bun	QNORNR
bundle	SRMNOP
bunga	PPPQPO
bunga raya	PPPQPP
bureau	PNJVKX
burial	LTKVPN
burn	HMLV[O
bursar	WNROOK
bursar's	SKUOOO
bursar's office	SKUOOO
bursary	HM[VOK
bursary of	LNZNON
burst	ONWOOM
bus	YHKKK^
buse	NMOONX
busines	[Ga9SQ
busines !	VPOJPR
busines ! ⏎	SQPOPN
busines .	WKLLXM
busines . ⏎	UMOOPQ
busines at	OOPPPR
busines day	JOYOPN
busines days	PNOOPT
busines information	POPPPR
busines name	OUPPPL
busines of	POPPPR
busines on	MNXMOO
busines on january	LOWNPP
busines or	POPSPO
busines plan	OOPSPP
busines relationship	POPPPQ
busines ⏎	ROPPPO
business	OOPSPO
busy	PZNNNM
but	~S93BZ
but if	TNOPOP
but not	QKMMNa
but not anymore	POPPPR
but not limit	NNPPPU
but only	NVPPNO
but the	aNJMOM
but you	TUMNNN
but ⏎	POPQPP
butter	SINPLZ
button	TOOPPO
buy	LRKLq;
buy now	TNOOSN
buy now pay	TOOOPO
buy the	VRONNL
buyer	MOONQV
buying	K[NNSK
bußgeldstelle	ZMMNON
bußgeldstelle ⏎	ZMMNON
bx	MLLUPW
by	~"[5Lb
by !	MbNNGN
by .	r@ZIL@
by . ⏎	aGOLSN
by :	RNO_LG
by : $	UNMTOL
by : dr	OOPOPR
by : s	OOPRPP
by : ⏎	UPOPPL
by $	KPWOOP
by a	SKMSOS
by a confidentiality	PPPPPQ
by am	GMNWMY
by am on	IONXNT
by an	POPPPQ
by and	DKUPR[
by and between	LJOROY
by and constru	ONPPPS
by any	MNPRPT
by any of	PPPPPQ
by april	]JAITa
by april .	VPHMLY
by april and	QLMOWP
by bank	JQZNOM
by bank transfer	IQZOON
by candlelight	KOOONY
by card	<NIhMX
by check	SOOOPP
by check please	QPPOPQ
by cheque	KSTQON
by close	aNSKNJ
by close of	ZOSLNK
by credit	NONOPW
by dec	iCXIGL
by dec .	YKaFKJ
by dec ⏎	POQSON
by december	R@a;^T
by december .	BFc@_V
by december ?	YONNON
by direct	PPPMOU
by direct debit	RQLNOU
by discloser	POPPPQ
by either	OOPSPP
by election	MNOOOX
by email	OORPPP
by employee	POPPPQ
by feb	WOQUHL
by feb .	8N]]PQ
by feb ?	ZPMNNM
by feb or	PWNNNN
by feb ⏎	VOONON
by february	N"VMhg
by february .	7.sJUi
by february ?	UNNONS
by february and	QGMUWO
by february or	XOMOMO
by february ⏎	OLQRPR
by fri	ZNOMNN
by friday	UNNNOQ
by friday th	SONOPQ
by giving	NSPPOQ
by half	XMOONP
by half term	YMOOON
by instalment	UONOOO
by its	ORPPPP
by its representativ	POPPPQ
by jan	n:NMXE
by jan .	UHOUSL
by jan ⏎	]MUKMH
by january	l"HEVo
by january .	M6f<Hs
by january ;	URNNON
by january ?	MTSNLR
by january and	GJJKmL
by january if	QMMNJa
by january or	WONOON
by january the	VNKWOK
by january ⏎	WOOOPM
by jul	WPPOPK
by july	HNZNOT
by july .	ONOOOT
by june	KRNNMZ
by june .	JWOOOR
by law	LRNOOV
by law .	OPPPPQ
by mail	VUNNOJ
by mar	MNNOPX
by march	cQ:A]S
by march .	TMCHV^
by march ;	VOONON
by may	POLNMY
by may .	KTNOOT
by me	ONPPPT
by midnight	UNNNXI
by my	PROOOP
by no	MOOUOP
by noon	MMLM[Q
by noon on	MMLM[Q
by nov	HMaKMW
by november	RTPLLQ
by november .	PMRONT
by october	MOVNOQ
by on	GYMZML
by or	aKJONM
by or on	PPPPPQ
by our	XNNNNQ
by our company	OOPPPS
by phone	aLOLMO
by phone .	UNPMNR
by phone at	TPPPPM
by pm	ZPLNMP
by pm on	SMNONU
by post	MLMOOa
by recipient	POPPPR
by sat	WOOONO
by sign	POPPPQ
by st	INNXOU
by such	PPPPPQ
by th	XLSLTI
by th february	QOOOSO
by th january	XNUMOI
by that	RQOOPO
by the	lK<OHU
by the company	POPPPR
by the disclos	POPPPR
by the due	VPOOPK
by the end	UONOPP
by the receiv	POPPPQ
by the recipient	POPPPQ
by the same	PUOOON
by the th	UPNOON
by the ⏎	OMOOPU
by then	JgIMRG
by then .	OYNONM
by this	ORPPPO
by thursday	UNMNOS
by to	YNNNOM
by to avoid	VOOOPN
by upi	ONOZOK
by us	KOMWOS
by using	SOPPPN
by way	PPPPPQ
by way of	PPPPPQ
by wednesday	WMOOON
by which	MNWOPO
by written	POPPPQ
by you	NcKILN
by you or	POPPPQ
by you ⏎	QYMKNO
by your	KPMcNH
by €	POVOON
by € .	ROSOON
by ⏎	zRGKF=
by ⏎ ⏎	ZONJOO
bye	TROOOM
bzmcaxzh	OOPPPR
bzmcaxzh gb	OOPPPR
bzmcaxzh gb lv	OOPPPR
c	DTJ=6~
c .	LaHNLP
c . white	OOOOPS
c . ⏎	NNOOOW
c :	NNROPS
c $	UOOIPT
c $ ⏎	QPPJPV
c a	NKONOY
c and	ONPPPS
c c	POPKPW
c d	OLSOPU
c d ⏎	ONPPPS
c employer's	POPPPR
c employer's name	POPPPR
c for	MLOTOT
c information	POPPPQ
c is	POPPPQ
c jumbo	OOORPQ
c jumbo ⏎	OOPLPU
c no	OTPPPN
c o	SLNNOU
c o stomach	POPPPR
c on	QNSPPN
c personal	OTPPPN
c personal property	OTPPPN
c rm	PPPSPN
c rm ⏎	PPPRPN
c the	OOPPPR
c xx	PNWNOM
c ⏎	IdFCIa
c ⏎ ⏎	PTOPPM
ca	DVZSIO
ca .	QNPQPQ
ca $	DNaQNN
ca bti	OOPPPR
ca bti ⏎	OOPPPR
ca ⏎	O^LMNM
ca ⏎ ⏎	STONPL
cabin	QLMLUU
cable	LVMVNM
cactu	VLTMNN
cade	OLOPPW
cadeau	EVGR_L
cae	MMORNV
cafe	PNNQPT
cafe ⏎	NPOTPO
café	NOON[K
caisse	RLLMXQ
cake	UNTKIU
cake .	YONNPL
cake ⏎	NNWMIW
calculat	HNUMPW
calculation	JMVNOV
calculation for	KNVNOS
calder	APOQWW
calder joinery	INUMOX
caldershaw	OVOOOO
calendar	JUNONU
calendar month	MVOPOO
calendar year	QOPPPP
california	OTNSNO
california ⏎	PPOTOO
call	D];,[}
call .	RU]IKH
call . ⏎	TQPPPL
call :	SPNOPO
call at	QPOPOQ
call before	NPOOUN
call for	TOMONS
call in	QNOOTO
call me	MYNNOO
call on	ROLONV
call or	TQOOOM
call or visit	SPPPPN
call out	aNNMMN
call the	OGMMNa
call to	KOPTMU
call us	LNNNNa
call us at	PQPOPP
call your	LSUOON
call ⏎	QTPPPL
calle	NPJPRU
calloway	OdILNI
calloway county	J^KMNQ
callum	MLHUL]
callum ⏎	SOLOOU
cam	ONOSOR
came	XLfW;C
came back	QMWNON
came in	SJHaLP
came in on	ELKbOS
came to	aLPJLN
came to $	aNLNNN
came up	IP]MNN
came up in	JN^MON
camera	UNNMOS
camille	EWMNOZ
camille roy	OOPPPR
camille roy ⏎	OOPPPR
camp	aMLNQL
camp ⏎	UOOOPM
campaign	OPPPPR
campu	TQOLOQ
camry	QSPPPM
can	ad(?Oi
can apply	QROOPO
can ask	VSNOOL
can be	>[XI_G
can be pick	KMTMNY
can be put	SLLMYN
can be seen	LQZNRJ
can be slow	LOXOOO
can be used	MPNOSS
can be ⏎	QOPSPN
can change	NNPOOW
can choose	MQUOOO
can claim	OOPPPR
can come	UMTONM
can do	LQMNVR
can do it	TSOPOK
can get	JPNWNT
can give	RLMNPW
can go	PROOTM
can go on	OSOOPO
can have	MJNMXV
can have the	QLOONX
can help	TPONPO
can help you	POPPPQ
can i	[MONMM
can keep	SRNPOO
can only	OSMNTP
can pay	VMNOMS
can pick	TQOONN
can see	MTNOOS
can still	RROLTN
can still be	ORPPPO
can stop	NJL^RL
can switch	URNNMO
can take	OMNOOW
can u	[MOMNN
can vote	RNMUMQ
can you	QSLLI[
can ⏎	PNPPPR
can ⏎ ⏎	QOPPPQ
can't	P~48IK
can't be	QqLJK=
can't carry	LXOOOO
can't extend	MXOONO
can't make	TJNNOW
can't make it	TJNNOW
can't manage	NQOOOT
can't take	JMOOUV
canada	LMZKMT
canada ⏎	RRNNOQ
canadian	NLOOOZ
canal	GPMUWP
cancel	aPIRJO
cancel any	]INRLO
cancell	.QR~EC
cancell .	PMNYOM
cancell your	JMKaON
cancell ⏎	CJSaOR
cancellation	RSNNPO
candidate	TPNNNQ
candlelight	KOOONY
cannot	HYQM[G
cannot be	JYOORM
canon	PPPQPP
cap	MUOPNQ
capacity	ORPOPP
cape	PNQQVJ
capital	aMMMNP
capital gain	PPPPPQ
capital work	TOPOOO
captain's	[LLULM
car	YcFTN=
car .	TOPOPN
car insurance	VMNNSN
car insurance ⏎	VOOOON
car loan	VMKUNN
car park	ONOPRR
car ⏎	MQPPPR
carbon	SPPKPS
card	e~4T04
card .	PERPQW
card . ⏎	NMQNNW
card :	UTMQOK
card and	MHVLLa
card are	SPPOPN
card at	IYNWNM
card at the	MNOXOO
card by	JHeKVH
card ending	YdILFI
card ending .	QUONNO
card ending on	aTJMJN
card expir	OYOPOJ
card for	WQKOPO
card holder	SRNOSL
card in	K[NOOM
card is	LLRSNV
card no	LWRRNK
card no .	OQPQPP
card number	XUNMOH
card on	_VQDFQ
card on file	Q^MIMM
card or	PQNMVN
card payment	KPM[NO
card s	TPNPPO
card statement	VQONPM
card statement ⏎	VQONPM
card to	UMNOPP
card was	TPWIOM
card will	YTJMNN
card will be	ZQJMNO
card with	OJOPPY
card you	LMaNON
card you used	IM]OOO
card ⏎	Pj>GJW
card ⏎ name	OWOOON
card ⏎ statement	WONSOJ
card ⏎ ⏎	RGOROV
care	:ZPmEJ
care .	MROVOM
care . ⏎	PRPPPO
care benefit	POPPPR
care benefit ⏎	PPPPPQ
care of	ULMVOM
care to	NMPPVO
care ⏎	JYL^EN
carefully	NQOOPT
carefully .	OPPOPS
carer	RPTLMQ
caretaker	YNONOM
cargará	YJKVNN
cargará en	YJKVNN
cargará en su	YJKVNN
cargo	_NLJNO
carlo	PPPPPQ
carmen	RNMLNY
carol	KONNNa
carol by	KOOONY
carol by candlelight	KOOONY
carolina	QQPNPP
carpet	GJVM]O
carri	OaLLKN
carri on	TUNMNM
carri over	NTOOOP
carriage	OSPPPO
carrier	OQPPPP
carrowbeg	HNLMQa
carry	DbDQSR
carry on	SaKKKP
carry out	PPPPPQ
cars	NMOOK]
cart	QNONOU
carte	<sPTIC
carter	SQPOPN
cas	NMOUOS
cascade	ONPPPS
cascadia	NTOOOQ
case	HODJlO
case no	NMOOPW
case no .	NNPOPU
case of	KSOOSR
case ⏎	QOOUON
cash	Q9D~Q)
cash .	NTGZUH
cash . ⏎	OSPQPN
cash :	OPPMPU
cash : ⏎	OPPMPU
cash $	OPPRPP
cash $ ⏎	OPPRPP
cash change	OPPRPO
cash in	VSLUKJ
cash in the	ZONNMN
cash inv	OOOOPT
cash inv no	OOOOPT
cash myr	OPPSPN
cash myr ⏎	OPPSPN
cash or	^KKOZD
cash receiv	NOOWOM
cash receiv :	PPPRPO
cash receiv ⏎	PPPSPN
cash refund	OPPSPO
cash refund ⏎	PPPQPO
cash rm	NNOaOF
cash rm .	POPSPN
cash rm ⏎	NOO]OH
cash sale	NOOVON
cash sale counter	PPPQPP
cash tender	PPPQPP
cash tender ⏎	PPPQPP
cash to	SLUNNO
cash value	NNONVQ
cash ⏎	GILgMO
cash ⏎ cash	OPPRPO
cash ⏎ change	NNO]OH
cash ⏎ gst	PPPQPO
cash ⏎ receipt	PPPQPO
cash ⏎ ⏎	OPPQPQ
cashier	DJK~M8
cashier :	HMMkNE
cashier : cashier	OPPRPO
cashier : thandar	PPPQPP
cashier : user	PPPLPU
cashier : ⏎	PPPSPN
cashier no	OPPPPQ
cashier user	OPPTPN
cashier user time	PPPRPO
cashier ⏎	NOOZPJ
cashier ⏎ exchange	PPPQPO
cashier ⏎ ⏎	PPPQPP
castellano	LTWNOL
castellano ⏎	KRXNON
castle	OTLMLW
casualty	L]OOPJ
casualty company	MXOOPL
casualty insurance	PRPPPO
cat	SSJNJX
catalogue	TMLRRM
catalogue ⏎	UNMSON
cataract	TINOOX
category	LaNMNJ
category credit	ONOOOV
category credit s	ONOOPU
category ⏎	O[OOPG
cats	MYONOO
caus	OUVNOI
cause	OMNNOY
cause of	OPPPPR
cb	VLOQPN
cb :	PPPQPO
cbc	NOOXOL
cbp	OPPSPO
cbp ⏎	OPPSPO
cc	TOOROM
cd	RPONOQ
ce	RSX@QS
ce a	OPPOPS
ce délai	WSNLOM
ce ⏎	OSPPOO
ceas	M[NOOK
cease	JiLNNF
cease to	JiLNNF
cease to be	LYOPOM
cedar	QQTJMS
cee	NNOaOJ
cell	NQOOPS
cellar	SJKOaL
cemetery	[LOOOL
cen	OOPRPQ
cent	NSSTNK
center	XGTMPO
center :	QOORPO
center ⏎	ULVLQM
center ⏎ patient	UOOOPN
central	QRKLNY
centre	DPPFLk
centre ⏎	K_TOOD
centro	OTMLNU
century	NUOOSK
certain	MMOQOV
certain information	POPPPQ
certain other	POPPPR
certain other action	POPPPQ
certain ⏎	POPPPQ
certifi	QOLLL]
certifi copy	OLPPPU
certifi copy of	OLPPPU
certifi that	LSNMNX
certifi that ⏎	NLONO[
certificado	OOPOPS
certificat	GcJJKV
certificate	,~5;9{
certificate holder	NUOPON
certificate in	RPOOPP
certificate is	JZSLMQ
certificate is in	NYNOOM
certificate is issu	ONWPPM
certificate is valid	ORPPOP
certificate no	IUMLOZ
certificate no .	KWNMOU
certificate no :	OMPOPU
certificate number	QLOOOV
certificate of	@UIGKq
certificate of attendance	OMOOOV
certificate of insurance	MXOOOM
certificate of registration	LXONOO
certificate ⏎	D^BLHg
certificate ⏎ your	MaLOOM
certificate ⏎ ⏎	NLOOPY
certification	SMNOPS
certification ⏎	PNPPPS
certify	H6SKNw
certify that	H7SKNv
certify that the	MIOOO]
ces	SOPQPM
cess	NOOXPL
cette	WTH[KG
cette date	MaNNNL
cette somme	]KKRNM
cf	ONPSPQ
cgst	NOOLPX
cgst %	NOOLPX
ch	KRNPOV
ch ⏎	NOPQPR
chair	VNKMLX
chairman	UIMTNR
challan	PONVON
challenge	QMNTOP
cham	PPPRPO
cham b	PPPQPO
cham b ⏎	PPPQPO
chambre	JLMWOV
champ	POPPMT
chan	PPPQPO
chance	RSMSNL
chang	S9d@@p
chang .	WQXJNH
chang . ⏎	[LSLOJ
chang please	TPOOPN
chang to	IGKMLk
chang to the	ULOPNR
chang to your	MNNOOX
chang your	QOTNON
chang your return	PNVOPM
chang ⏎	LPPPOT
change	F<Gw9h
change .	ZFLPNU
change . ⏎	VPOPOL
change :	NPOWOM
change : ⏎	OPPSPN
change $	OPPRPP
change $ ⏎	OPPRPP
change due	OPPTPN
change due ⏎	OPPTPN
change in	PNOOPU
change it	RKNOOW
change or	ROONOS
change rh	PPPRPO
change rh ⏎	PPPRPO
change rm	NOOZOJ
change rm .	PPPRPO
change rm ⏎	OOOWOL
change the	LSJSMW
change the lock	PRMUOM
change to	TMOOOR
change to your	RMOPOS
change your	RQMNOR
change ⏎	PMLbMH
change ⏎ gst	OOOPPS
change ⏎ total	PPPQPP
change ⏎ ⏎	OOPQPR
chapel	LNNXOQ
chara	XVRMNF
chara ⏎	XVRMNF
chara ⏎ the	XOOOOL
chara ⏎ your	MVQOON
charg	y>Fo5?
charg .	SOMWOK
charg . ⏎	QMOYPK
charg :	KML^ON
charg : €	PONUON
charg $	PPTIMV
charg $ ⏎	QNTJOU
charg a	XRMMMN
charg and	SOPPPN
charg are	TOPPPN
charg for	LPNWOO
charg in	NQSOPP
charg on	ZSIQNK
charg rs	QMXLOO
charg rs .	RNXMOM
charg to	OKHaNP
charg to your	ONKXPP
charg you	ILdMNL
charg ⏎	SMOLOU
charge	~L%a?2
charge %	OPPRPO
charge % :	PPPQPP
charge .	PQSIYJ
charge . ⏎	TRMMOQ
charge $	aNLPNH
charge $ ⏎	VRONPL
charge for	VLNOOS
charge has	RMOPNT
charge is	YKLSON
charge is £	WKNOOQ
charge kwh	SPPOPN
charge kwh $	SPPOPN
charge notice	XLNOOP
charge of	[RLNNL
charge of %	RPPPPO
charge of ⏎	QOPPPQ
charge rm	POPTPM
charge rm .	POPTPM
charge £	XMMTNM
charge £ .	[NNKON
charge €	ZKIUON
charge € ⏎	TNKVON
charge ⏎	KIVKM_
charge ⏎ total	PPPPPR
chart	LLOOP[
charter	UPOOON
chase	RSNMOQ
chassi	N^OMOI
chassi no	NaOMOJ
chassi no .	OVOOPN
chat	PWKKUM
chay	PPPRPN
chay yee	PPPRPN
chay yee ⏎	PPPRPN
che	ONOPPT
check	a3wM5X
check .	YQMNNL
check . ⏎	RQOPPN
check :	ROOSPM
check $	OOPPPS
check account	OOPPPR
check and	ORONNS
check at	VOMPQM
check back	RPPPPO
check conversion	RPPPPN
check date	SNXMOK
check for	JNaMMM
check for $	ONXNNN
check here	QOPPPP
check here if	QOPPPP
check if	PPPPPQ
check in	PIKQM^
check on	[PMMNM
check only	PPPPPQ
check or	WPOOOL
check or money	TOPPPM
check or saving	UOPPPM
check our	VPNOPN
check our bank	VPNOPN
check out	QITWNM
check payable	UOOOPN
check payable to	UOOOPN
check please	QPPOPQ
check please include	QPPOPQ
check that	OLXNPO
check the	PONOPT
check this	MOPPPT
check this box	NPPPPS
check to	_SKMMI
check up	JIMOXX
check will	DNdNPM
check will be	DNdNPM
check you	RPPPPN
check your	IRWLLV
check ⏎	JHJXNa
check ⏎ payer's	OOOOPT
check ⏎ ⏎	OOOOPT
cheer	OMJWXK
cheese	JNNRaK
chef	LQVPOO
chemical	WTNOOJ
chemistry	OJURNR
chen	POPPPQ
chennai	NTPOOP
chequ	_PSKJJ
chequ to	TOVNMK
cheque	o=~C=4
cheque .	XRMMNN
cheque by	RMWNOM
cheque for	JL_QNL
cheque no	ROOPPP
cheque no .	ROOPPP
cheque ⏎	KNOXOP
cher	cRHQJH
cher monsieur	VWMLNL
cher parent	WLLWMM
chera	NOOXPK
chera kuala	PPPQPO
chera selangor	PPPRPO
chera selangor ⏎	PPPRPO
chera ⏎	OPPUPM
chera ⏎ chera	OPPSPO
chest	SOPPPN
chez	OQMKTT
chf	bGSJNL
chf ⏎	bGSJNL
chg	OOPNPU
chg ⏎	OOPLPV
chi	OMPRPR
chicken	JONQM[
chief	OGOOPa
chief executive	ONOPPT
chief executive officer	POPPPQ
child	WAUFGf
child .	WNOOOO
child :	KJNNNa
child benefit	SNUMPM
child's	KO[MNO
child's name	TNOPPO
childcare	MSK]NI
children	HNMNMb
children's	NNNNRV
chin	PPPRPO
chin ⏎	PPPRPO
china	OVPOPK
china ⏎	OVPOPK
chinese	LNOSTO
chip	RONRSL
chiropody	WOOOON
chit	UOOOPN
chk	NOOOPU
choc	PPPSPO
choc ⏎	PPPSPO
chocolate	KNOOPY
choic	SONONR
choice	NSNROO
cholesterol	PKPPPW
choos	WSMTNH
choose	?gOLOO
choose a	IXLORR
chose	WJVNNM
chosen	MMKLP_
christma	M>dJOX
christma .	VPNONO
christma do	QMaLKJ
church	LROPOT
chèque	UKRWKL
chèque ou	YONLOO
chère	HaMUKJ
chère madame	JVNWNM
ci	PWNNNP
cif	HOONPa
cin	OTPOPN
cinema	KSNMZM
circular	SNNOOS
circular no	QMOOOU
circular no .	QMOOOU
circumstanc	PQNROP
cita	JSKUNU
citation	TROOPL
citizen	OMONOX
citizen or	ROPPPP
citizen ⏎	NLOOOY
citizenship	LKNLOa
citt	NOOMOW
city	OTDWOR
city :	ONPPPT
city of	LOR]TA
city of port	RONTON
city or	OOOOPT
city or town	OOOOPT
city state	ONPPPT
city state zip	OOPPPR
city town	QOPPPP
city town or	QOPPPP
city ⏎	K[NOSL
city ⏎ ⏎	MPPOPU
civil	KLMROa
ck	OOOVPM
cl	NOPSOQ
claim	"W~B<;
claim .	E[]JNL
claim . ⏎	NRROPP
claim :	JQWNPP
claim : ⏎	ORPPPO
claim for	JLlGNH
claim for the	LOaMPM
claim number	LQOTPQ
claim number :	MQMTPP
claim on	NKOXOQ
claim on the	NKOXOQ
claim or	OQPPPQ
claim process	HOZNPQ
claim service	ORPPPN
claim to	OTOPPN
claim was	IO[OPN
claim was approv	IN[OPN
claim your	PPPPRP
claim ⏎	TQ^ON@
claimant	ALjONL
claimant :	JM[NPP
claimant ⏎	HOZNPP
clas	EuSGP<
clas .	JOZNPO
clas :	J[QUNG
clas c	OYOOOL
clas c ⏎	OYOOOL
clas is	SOOOTK
clas of	NYOOOL
clas ⏎	RNOPPR
class	TYRJJM
classic	QQORPM
classic ⏎	QOPRPN
classification	NMQOOU
clause	LVTNOM
clean	UFaPFP
clean .	LIYROQ
clean air	XLMSNN
clean air zone	XLMSNN
clean and	PZONLL
clean jan	OOMWNO
clean ⏎	RMVNPM
cleaner	NON[NM
clear	}EB_D9
clear by	_NRJNH
clear fund	aKMNMK
clear the	TMLWLP
clearance	FaSRSF
clearance certificate	OTPOPN
clearance certificate ⏎	OTPOPN
clearview	RMOOSP
clerk	PKXFNY
clerk found	VMQOON
clerk of	QOPPPQ
click	SJOOOU
client	lQDFQI
client :	ZTLLNM
client account	YNMOOM
client ⏎	UQONPM
climb	MTMOMV
clinic	JG@RGw
clinic .	NLOOPX
clinic . ⏎	NLOOPX
clinic ⏎	TWIKNR
clinical	OSOPOP
clinique	KSMXON
clive	RRMORM
clm	OOPPPR
clm ⏎	OOPPPR
clm ⏎ policy	OOPPPR
clock	UOTLNN
clog	NNNTMU
clos	",7yY~
clos .	@JD|MH
clos . ⏎	IMJdOL
clos :	OMPQPT
clos : :	PPPQPO
clos : ⏎	OMPPPT
clos balance	LJHNMh
clos balance on	LOMVPR
clos balance ⏎	NPPOPT
clos bill	POSOPO
clos bill :	POSOPO
clos date	RNOOOS
clos dec	NOTNOR
clos dec .	NOTNOR
clos feb	MPMRVN
clos february	WNOOMQ
clos for	JSLVPQ
clos from	MMNOL^
clos march	NNOORT
clos on	DSZ?Nb
clos on february	MYMNTL
clos on jan	UMXFOQ
clos on january	HNXMNV
clos the	PSONMS
clos ⏎	OHK^VI
close	XZJAIZ
close of	ZQTKMI
close of busines	XNUKNL
close on	NaKNQH
close on february	NXOPMO
close the	QNNNNW
close ⏎	TOOMPR
cloth	TKKNJ^
cloth .	UMLNLY
cloud	QOPMPS
club	~G=PKB
club account	TXJNNN
club de	QPL[LL
club ⏎	tRBNJ@
club ⏎ dear	]KKUMK
clubhouse	UOSOOL
clínica	SILTMW
clínica dental	TNMVNM
cm	GJKNPf
cm ⏎	JMMMLc
cme	OSOPON
cn	KPNZOO
cn ⏎	LQNYOL
cno	PPPRPO
cno shift	PPPRPO
cny	RNOORO
co	YG^dI5
co .	TSRaT3
co . ltd	SPOQPM
co . no	ORPRPN
co . reg	ORPQPO
co . ⏎	MPTXSD
co no	ORPQPN
co no .	PPPRPO
co op	TJUSOJ
co operative	RMXRMJ
co operative bank	OSPNOQ
co operative ⏎	PM[NOK
co reg	OOPTPN
co reg :	OPPSPO
co ⏎	VQMDNZ
co ⏎ ⏎	OIOIPa
coach	RKKKO^
coach leav	JONVOS
coast	SIMUTO
coat	ONRNXK
coche	TQMKWL
cod	NJXOVK
cod ⏎	POPPPR
code	K=@MzP
code :	JMQQVQ
code : ⏎	LTNVOM
code a	PPPRPO
code amount	SOOTPL
code amt	OPPRPO
code amt rm	PPPRPO
code and	OOPPPR
code and telephone	OOPPPR
code code	PUPPPL
code du	ONPOPT
code l	OOTOPO
code qty	OPPRPO
code qty u	PPPQPO
code social	POPPPQ
code social security	POPPPQ
code ⏎	PLNLO[
code ⏎ state	PPPPPQ
code ⏎ ⏎	POPPPQ
codice	NTXNOH
codice fiscale	NTXNOH
coe	OOPPPR
coffee	LQQSSM
cognome	MSXNOK
cognome e	MMXNPP
cognome e nome	MMXNPP
coimbatore	LNONWT
coin	NPOVON
coinsurance	NRPOPR
coke	OOPRPP
coke ⏎	PPPQPP
col	SROPPL
cold	LMMUYL
colder	RONPPQ
colette	NSTNON
colin	NOMZMP
colleagu	NPTOOO
collect	{'PSBY
collect :	LNVOPQ
collect : :	POPPPR
collect from	QJURNQ
collect it	JHUTOW
collect on	^KJMNS
collect the	KMKUVR
collect this	UOKMOV
collect £	WSITMM
collection	XLRX@S
collection agency	XONOPL
collection at	SOOOMS
collection ⏎	SPLMMW
collectively	NLOROU
collectively the	OOPPPS
collectively the parti	POPPPR
collectively ⏎	OOPSPO
collector	ZOPMOJ
collector ⏎	YONNPL
college	aOUFQD
college of	VSNNOL
college of science	TTNOOL
college ⏎	[N[JLG
college ⏎ student	NNXMON
collin	QSOOPO
collision	MWOOPM
collision $	OSPPPN
collision at	OOPPPR
collision at four	OOPPPR
collision ⏎	OSPPPO
color	TOONOQ
colorado	HSOMOY
colour	MWOOON
com	LOFaJX
com .	NOOTPP
com . my	PPPRPO
com . ⏎	PQOOPQ
com autopay	SPPPPN
com barwangrice	OPPRPP
com contactu	RPPPPN
com my	MOOUOO
com my ⏎	NOPSPQ
com myaccount	ROPPPO
com myaccount ⏎	RPPPPN
com or	QRPPPM
com or call	QQPPPO
com paperles	POPPPQ
com to	OTPPPN
com ⏎	XSKPMM
com ⏎ gst	PPPRPO
com ⏎ n	POPOPR
com ⏎ ⏎	XRONOJ
combat	POPPPQ
combin	OQPPPQ
combination	OSPPPO
come	SXCp,V
come .	BW[NLQ
come again	KMNkOA
come again !	NPPUPN
come again .	OOPUPM
come again ⏎	NNOaOI
come and	KWHRPS
come and see	OSOPOR
come back	GXUJNT
come by	NNUNOR
come down	KPNNNZ
come from	OMMWOR
come home	KJSWJV
come in	OFYSGX
come in .	SJMNNZ
come into	MUNPOQ
come off	gSFOHH
come off on	KXMVLM
come off your	aLKLNN
come on	KOIZKX
come on february	QMNONV
come out	gIOPLF
come out of	]KPPLK
come out on	_MLLON
come through	GNS[ON
come to	]h@GRA
come to a	L^OOLK
come to an	RXMOMM
come to its	M[NONM
come to £	ZLJLXL
come to €	aNLOPL
come with	OMRLTQ
comfort	RQPNOO
coming	^KJCWS
coming back	KTVNON
coming to	NPQOOR
coming up	XNOMMQ
commenc	MYMNTK
commence	TOOOOP
commencement	OXOPPK
comment	NCNNNd
comment :	QKOOPV
commercial	MSOOOS
commission	?JrFNQ
commission consular	MTROPN
commission expir	NTOOOQ
commission ⏎	MROOOT
commissioner	PNPPPR
commitment	KOXNPQ
committee	WGNKHc
committee ⏎	YHUNLP
common	Q]KNML
common control	POPPPQ
communicat	QOPPPP
communication	SNOOPQ
community	]FaGIP
community centre	QMUONO
community college	YJRMNP
community college ⏎	UNSNNN
commute	SQPOPM
commuter	MSONVM
comp	OOONOW
compani	QNPPPR
company	L[QIKT
company .	OOVOPN
company . as	POPPPQ
company . employee	POPPPQ
company . ⏎	QNVOPL
company :	OTOPPO
company ;	POPPPQ
company all	POPPPQ
company and	OMOOPV
company and employee	OOPPPR
company and its	POPPPQ
company any	POPPPQ
company as	OOPPPR
company does	RNPPPP
company employee	OOSPPP
company has	MWOPOO
company in	POPPPQ
company is	ONSPPP
company its	POPPPR
company limit	QSOOPM
company limit ⏎	QSOOPM
company may	POPPPQ
company no	POPTPN
company or	ONPPPT
company or any	PPPPPQ
company reg	OOPUPM
company reg .	PPPQPO
company reg no	PPPRPO
company shall	OOPPPS
company shall be	POPPPQ
company that	POPPPQ
company the	PPPPPQ
company to	OPPPPQ
company will	MMTOPR
company with	OQPPPP
company ⏎	GVIJMb
company ⏎ po	OUPPPN
company's	ONPRPR
company's ⏎	POPPPR
compare	ONOOSQ
compell	POPPPQ
compensation	GMYKNZ
compensation federal	POPPPQ
compensation federal income	POPPPQ
compensation ⏎	NOSOPQ
compete	OOPPPR
compete with	POPPPQ
competent	ONPPPS
competition	ONROPQ
compilation	OOPPPS
compilation studi	PPPPPQ
complaint	OPUOON
complet	B]GURT
complet by	KYNOOP
complet the	NNOOOV
complet ⏎	KSLYON
complete	?HLaIi
complete blood	POPPPR
complete blood count	POPPPR
complete our	OOPOPS
complete the	QMNOOV
complete the enclos	LQOPOU
complete ⏎	GOLdML
completion	TPMPNP
completion is	TOQOOM
completion is fixed	SPQOPM
completion of	OWMOPN
complex	NSOOPQ
compliance	MOXOOO
compliance with	OQPPPQ
comply	PQPRPM
comply with	OQPSPN
composition	WMNNOR
comprehensive	SXNNOJ
comprehensive ⏎	OSPPPN
compris	SNOOPR
compte	ZCGdES
compte de	MMMYOP
compte se	VMLUNN
compte se terminant	VMLUNN
compulsory	LTOOOS
computer	KWMVNL
computer generat	NSOXOI
computer generat receipt	ONOYPK
comunidad	WMLTNM
comunidad de	WMLTNM
comunidad de propietario	WMLTNM
con	TaHQKH
con el	RTNNOO
concept	POPPPR
concern	HH[SOT
concern :	OOPPPS
concern : ⏎	OOPPPS
concern a	OOPPPS
concern a possible	OOPPPR
concern the	OOPRPQ
concern ⏎	NPVOPM
concern ⏎ ⏎	NMVOPO
concert	RGKKDm
concert is	MLOOIa
concession	NSOSNO
conclud	KaNONK
conclud on	LYNOON
condition	M[IOKU
condition .	NOOMOW
condition . ⏎	ONOMOW
condition :	N^OOOG
condition and	NPPPPR
condition apply	ORPPPP
condition apply ⏎	OPPPPQ
condition of	QNPRPP
condition of this	OOPSPO
condition or	OOPPPR
condition or other	POPPPQ
condition to	OOPRPP
condition to such	PPPPPQ
condition ⏎	ROPQPO
conditional	WMOOPN
condo	TOOOOO
condominium	YMMONQ
condominium corp	TNNONR
condominium corp .	TNNONR
conduct	MOOOOV
conduct of	POPPPR
cone	TOOLPS
conferr	OOPPPS
confidence	QMOQOR
confidential	MPNONW
confidential .	ONPSPP
confidential and	OLOOPW
confidential and not	POPPPQ
confidential and or	PPPPPQ
confidential and proprietary	POPPPR
confidential in	PPPPPQ
confidential information	NLOROU
confidential information .	ONPRPQ
confidential information ;	POPPPR
confidential information and	POPPPR
confidential information as	OOPPPR
confidential information disclos	POPPPQ
confidential information for	OOPSPP
confidential information hereunder	PPPPPQ
confidential information in	ONPRPP
confidential information includ	OOPSPP
confidential information is	POPPPR
confidential information may	POPPPR
confidential information mean	OOPSPO
confidential information of	ONPRPR
confidential information shall	ONPPPT
confidential information to	ONPRPQ
confidential information which	POPPPR
confidential information will	POPSPO
confidential nature	OOPPPS
confidential nature of	POPPPR
confidential or	ONPRPQ
confidential or proprietary	POPPPR
confidential proprietary	POPPPQ
confidential ⏎	NVOPON
confidential ⏎ dear	MVROPL
confidential ⏎ information	ONPRPQ
confidentiality	MKOROW
confidentiality ;	POPPPQ
confidentiality agreement	ONPOPT
confidentiality agreement with	POPPPR
confidentiality agreement ⏎	ONPOPT
confidentiality and	POPPPQ
confidentiality of	OOPRPP
confidentiality or	POPPPQ
confidentiality to	POPPPR
confidentiality to the	POPPPQ
confirm	"CO~Af
confirm by	LRNONW
confirm that	CJGeNZ
confirm that the	HLJ_OT
confirm that your	MSMWOM
confirm your	KOTQOR
confirm ⏎	KMYUNL
confirmation	>FCML~
confirmation of	NKOOPY
confirmation ⏎	LKHONd
confirmation ⏎ ⏎	ONILO^
conflict	POPPPR
congratulation	GH^RRO
congratulation !	JNSNTR
congratulation mr	MLUVON
congres	ROOPPQ
connection	POOQOQ
connection with	POOQOQ
connection with the	RQOROM
connor	LONNN[
consent	OTQONN
consent .	NSPSPL
consent in	POPPPR
consent of	NRPPPQ
consent of the	OQPPPQ
consent to	RPORPM
conservatory	VMOOPO
consider	RMMQNU
consider confidential	POPPPQ
consideration	KGNMOe
consideration .	PSPPPN
consideration for	OOPPPR
consideration of	NLOOPW
consideration of a	POPPPR
consideration of the	OMPOPV
consideration the	POPPPR
consideration the receipt	POPPPR
consideration ⏎	OOPPPS
consignment	JOZNOO
consist	PPPPPQ
consistent	POPPPQ
consistent with	POPPPQ
consommation	_NLKOL
constabulary	NWOOOM
constaté	XKMXMK
constaté le	XKMXMK
constaté le à	XKMXMK
constipation	POPPPR
constipation or	POPPPR
constitut	ORPPPP
constitut the	OQPPPP
constitute	NSPRPM
constitute a	NSPSPM
constru	ONPPPU
constru as	POPPPQ
constru in	ONPPPS
constru in accordance	ONPPPS
construction	PROOPO
construction .	POPPPR
construction . fast	POPPPR
consular	RRLUNM
consular section	UJJXNP
consular section ⏎	UJJXNP
consult	LRYMOM
consultant	OLOOPX
consultant :	POPPPS
consultant and	POPPPQ
consultant and other	PPPPPQ
consultation	KNSLOY
consum	UNOLPQ
consumer	ZQMLOL
consumer name	WNOOPM
consumer name :	WNOOPM
consumer no	SNONPR
consumer no :	SNONPR
consumption	YJMVOL
contact	LTNMLZ
contact :	OSOPPO
contact : ⏎	OSPPPO
contact lens	NUOOOO
contact us	QOPMOT
contact us at	PPPOPQ
contact us if	ONNOPU
contact us ⏎	QPOPPP
contact you	SPPPPN
contact your	OSPPPO
contact your agent	OSPPPO
contactu	QPPOPQ
contain	MMOOOY
contain herein	OOPPPR
contain in	OMPPPT
contain in this	PNPPPS
contain or	POPPPQ
contain reflect	PPPPPQ
contain reflect or	PPPPPQ
contain ⏎	POPPPQ
container	PPPQPP
content	L^LLNP
content of	POPPPR
content will	WNOOPN
content will be	WNOOPN
continu	OXIWPI
continu education	NTOOSM
continu employment	POPPPQ
continu medical	OOOOPS
continu medical education	OOOOPS
continu on	OUPTPH
continu on next	OUPPPL
continu to	RMMWNP
continu ⏎	MTPOPP
continu ⏎ ⏎	MQPPPR
continue	H^MNOQ
continue to	OOPPPR
continuou	QMOOPT
contoso	ONOOOV
contoso ltd	ROPOPP
contoso ltd .	SOPOPO
contract	]aGFJP
contract .	RRONOO
contract for	OQPPPP
contract is	OQNPPR
contract of	OPNOPT
contract or	PPPPPQ
contract were	SPQOPM
contract were exchang	SPQOPM
contract ⏎	RUNMOO
contractor	aIMNOQ
contractual	SOPPPN
contractual legal	POPPPR
contractual legal or	POPPPQ
contrat	RaJPLG
contrat auto	RONUNN
contrato	JSOMOX
contravention	^LMLNO
contravention :	SNOOPQ
contravention ⏎	[NNMNN
contribute	^HNOON
contribution	pEIHHR
contribution $	RMOMNX
contribution $ ⏎	SMLMNY
contribution to	PROPPP
contribution £	TOOOOP
contribution £ ⏎	TOOOOP
contribution ⏎	LNSSOQ
control	LaLNQN
control number	OSOOOP
control number ⏎	ORPPPP
controll	ONPRPP
controll by	POPSPO
controll by or	POPSPO
controller	SNOOOR
controller of	TNOOOQ
convenience	XOPOPI
convenient	SOPPPO
conversion	RRPPPM
convert	LaMOOL
convey	OOPPPS
convict	TOOOOP
conviction	RLOUOO
cook	QMNLMa
cool	KNTRLU
cool ⏎	MSOSOO
coolabah	WOLLOS
coolabah bank	TOMMOT
cooperative	ROOOPP
cooperative ⏎	QPPOPQ
copay	PQNMOV
copi	IEZMXS
copi .	ILNR]N
copi of	RNOOOS
copi of the	RNOPPQ
copper	SPNUOK
copperfield	LOWNPQ
copy	8JLVOm
copy .	MPOTPP
copy b	OOOOPT
copy b ⏎	OOPPPR
copy by	ROOOOP
copy for	LWOOOO
copy of	ILTNN[
copy of an	OLPPPU
copy of your	MRVOOL
copy ⏎	POONOU
copyright	OTPPPN
cor	NQONOU
cordelia	OMNWON
core	PNOOPT
cork	SMMNVN
corn	LOJP[P
corn exchange	LLLMVX
corn exchange on	NLMNOZ
corner	PSJIO[
corner pharmacy	PRONNS
corner pharmacy ⏎	PRONNS
corner sofa	VONNQN
corolla	MROOOT
corolla ⏎	OMOOOV
corp	UMMNNT
corp .	SMNONU
corp . ⏎	NNOOOV
corp ⏎	RPPOPO
corporate	^NMQNH
corporation	WESRNR
corporation a	ONPRPQ
corporation a delaware	POPPPQ
corporation company	PPPPPQ
corporation having	OOPPPS
corporation having its	OOPPPR
corporation the	PPPPPQ
corporation the company	PPPPPQ
corporation with	POPPPQ
corporation ⏎	XLNQON
correct	IUMNNX
correct .	OQPPPP
correct . ⏎	OQPPPP
correct if	OOOOPT
correct if check	OOOOPT
correction	UNONOQ
correspondence	XMOOPM
cort	ONOOOV
cort mendez	ONOOOV
cort mendez bs	OOOOPT
cost	|WF)B[
cost .	PQLMRT
cost . ⏎	QPOOTN
cost :	QNOLNX
cost $	dNIKLO
cost $ ⏎	POONOU
cost and	QRPOOO
cost of	RHeJMJ
cost of your	[KNOPN
cost you	UWLIRM
cost £	fLJPLH
cost £ .	]NMNNL
cost £ ⏎	XNMSNL
cost ⏎	TSONOL
costume	^KLMLR
cot	NMONOY
cotisation	cBEaJJ
cottag	ROQOSL
cottag ⏎	SPQOPN
cottage	OQMXTG
cottage ⏎	OMOQSQ
cough	[NNMLP
cough up	aMNNMN
could	hE6BmM
could be	PSOOQM
could have	NFONaP
could not	JLMTOZ
could you	mQEEJN
couleur	OLPOPV
council	Xa?KAa
council for	OOPPPR
council of	TQONON
council tax	LLMWNV
council ⏎	OeJLIM
counsel	SNOOPR
counsel .	TOOPPO
counsel and	POPPPR
counsel and accountant	POPPPQ
counsel ⏎	POPPPQ
count	XSEORN
count :	PPPRPO
count : ⏎	PPPQPO
count ⏎	OOOTPO
count ⏎ total	PPPRPO
counter	]FMZKK
counter .	QQOTOM
counter :	OOPTPN
counter ⏎	PPPQPO
counterbalance	MVONVJ
countri	POPPPR
country	MaGERY
country .	QPPPPO
country and	QOPPPQ
country and zip	OOPPPR
country code	OUPOPN
country of	NVOOOO
country of birth	OROOPQ
country or	ORPOPQ
country zip	OOPPPS
county	EXGX>g
county .	H^MOPN
county council	VROLNO
county council ⏎	USNMOO
county court	ONNSOR
county emergency	LOUOOS
county of	PJNMOa
county tax	TONNOQ
county treasurer	ROWONK
county ⏎	UOMNMT
couple	KOOO[M
coupon	AJJKxI
courrier	OLaLLL
cours	PPNOXK
course	WTGFN[
course .	WSLONM
course :	QMOOPU
course of	MLNNN^
course of ⏎	POPPPQ
course on	OSQOPN
court	gDH_@N
court .	TPNONP
court at	QKRNMW
court of	ROONOT
court order	QOPPPP
court resident	RRNOOP
court ⏎	SOLQOS
courtesy	JSMaNL
courthouse	LMNOOa
cove	OMNTOT
covenant	ONPPPT
covenant and	POPPPQ
cover	Vr2hF8
cover .	USKUMK
cover :	NVOOPN
cover by	NNLaOM
cover for	QXNONM
cover it	JKJbOO
cover on	MUTNON
cover to	MXOOON
cover you	RTOONM
cover ⏎	aPOMSE
cover ⏎ your	VMQNPN
coverag	M]OOPH
coverag limit	OVPPPL
coverag limit and	OSPPPN
coverag limit of	PSPPPN
coverage	A{OJM?
coverage .	OUPPPL
coverage . ⏎	PSPPPM
coverage and	OTOPPN
coverage begin	OQPPPQ
coverage for	RSOOPM
coverage in	ORPPPN
coverage information	OSPPPO
coverage is	L]OOOJ
coverage limit	OVPPPM
coverage on	LYNOPN
coverage or	PRPPPO
coverage ⏎	PVOOPL
covid	NHNNNa
cowl	NSNVOL
cp	RNMMPU
cpp	NOQOOS
cr	LKTaNK
cr ⏎	SNPVOK
crack	NOWNPM
crane	TLNOTO
crate	LSONSP
creat	OMOOPV
credential	POPPPR
credit	"1~~ED
credit .	HVLYOM
credit :	GWTOOQ
credit $	XOQNPK
credit $ ⏎	XOQNPK
credit balance	COT]PN
credit card	bGKIWL
credit card ⏎	aOMMOH
credit file	VMLROO
credit for	FOS[OO
credit from	QPPPPP
credit limit	ZPOLPK
credit note	GTL^NM
credit of	DcKVNI
credit of $	MaLNPN
credit on	EJ[VPQ
credit s	LMVMOT
credit s .	POOOPT
credit to	AEn[ME
credit to the	SLRVOJ
credit to your	HMUXOP
credit union	VLHOPW
credit union ⏎	RLLTRQ
credit ⏎	KIRRNZ
creditor	TNUNOL
creek	SPHQRQ
cres	RMNPOS
cres ⏎	QONQOR
crescent	NPPNPT
crest	KPTOOT
crew	ZWLLLL
crime	OOONOV
criminal	OPPPPR
crm	OPPPPQ
cros	KYKKLZ
cross	LQH_UF
crown	WLIOLX
crown court	MLOONZ
crown tooth	TNMSON
cruis	NONM]J
cruise	TGMLcH
cruz	OTQOPL
crèche	SMMXMN
crèche les	SMMXMN
crédit	KLMLXX
cs	KLMYWK
cs date	OOPTPN
cs date :	POPSPN
cs sa	PPPQPP
cs ⏎	NOOSPQ
cst	OSPSPK
ct	OLNMNa
ctr	PPPQPO
cu	SWOMOL
cubs	TMOONS
cuenta	ZF]QKF
cum	KVNWNL
cum policy	OUOOPN
cum policy schedule	OUOOPN
cuota	LNM^OM
cup	ROOQPO
curl	KOMUTN
currency	NNOSPR
currency :	NOPTPO
current	IiRJCO
current .	PQOWNK
current $	NOWOPN
current $ ⏎	NOWOPN
current account	BIYLMb
current account statement	NOOOPU
current and	OROPPO
current balance	QPPPPP
current bill	TPPPPM
current charg	UOOOPN
current electric	SPPPPN
current electric service	RPPPPO
current licence	OXOOOL
current month	PNPPPR
current read	YOONPK
current year	XIROOO
current ⏎	QOSOPO
currently	GSUOMU
curry	MQMYLP
curti	QPOOPQ
custom	EMKUNa
custom ⏎	KMLMO_
customer	NU=FHr
customer .	ROOOPP
customer :	GNVRNV
customer and	PPPPPQ
customer bill	ROOQPO
customer bill for	ROOQPO
customer care	JOXOPP
customer charge	SPPPPN
customer charge $	SPPPPN
customer id	QVOMON
customer id :	UOONPO
customer name	VMOMOQ
customer name :	TNOMPR
customer no	XOOKPO
customer no .	UOOMPP
customer number	QOONPS
customer reference	NNOOPV
customer service	JQMPOY
customer service :	NUPOPO
customer service information	OPPPPR
customer service power	RPPPPO
customer service ⏎	POOTPN
customer who	QMPPUM
customer your	M]LNOM
customer ⏎	HTJYLT
customer's	OOOMPW
customer's copy	OOOLPV
customer's copy ⏎	OOOJPX
cut	]IMRNM
cut off	_LVJKK
cv	ONPPOU
cx	RSQOOL
cy	PKOPPV
cy ⏎	PKOPPV
cy ⏎ ⏎	PNPQPR
cycle	aPUIKG
cycle :	[MMOOM
cylinder	TNLRPP
cypres	NOTOPO
czech	QXOOOK
d	-~7S8k
d .	MdKTKE
d . ⏎	LZNOOO
d :	OOPTPP
d : ⏎	OOPTPP
d b	NMOMPX
d control	POPPPR
d control number	POPPPR
d d	NXNNOO
d d dex	POPPPR
d dex	ONPOPU
d dex d	ONPPPS
d e	OPSRPM
d e ⏎	PPPQPP
d htm	ONPPPT
d htm confidentiality	PPPPPQ
d htm ex	POPPPR
d i	PPPQPP
d i .	PPPQPP
d is	POPPPQ
d n	PQNNOS
d no	PPPQPP
d sale	OOPPPQ
d the	OOPPPR
d ⏎	GSHXK[
d ⏎ date	OOPQPQ
d ⏎ exhibit	POPPPQ
d ⏎ lot	OPPTPN
d ⏎ mutual	POPPPQ
d ⏎ ⏎	POOOPS
d'armor	QOMLNY
d'armor ⏎	QOMLNY
d'expiration	OTOOOO
d'habitation	ZNNMON
d'habitation sur	ZNNMON
d'ici	^MLHLU
d'un	UPMVOI
d'échéance	^NMJON
d'échéance ⏎	YONKPO
da	HQHVL^
dad	P]PLKM
dadar	TMNSOO
dafür	ZMPMNN
dagteken	WNKTNN
dagteken :	WNKTNN
dagteken : januari	WNKTNN
daily	_XLGKK
daily balance	OPPPPR
daily for	ONPPPS
daily kwh	SPPPPN
daily kwh ⏎	SPPPPN
dairy	TOTNMO
dale	PKUNOS
dama	PQPSPM
damag	LWOOPN
damage	EZ_KMI
damage .	OPPPPQ
damage . ⏎	OOPPPR
damage liability	OTPPPM
damage liability $	OSPPPN
damage to	LRUOON
damansara	NOOVPN
damansara utama	OPPRPO
damansara utama ⏎	PPPQPP
damansara ⏎	PPPQPO
damit	GJLkJO
damit ist	KLJcNN
dan	VkNEHD
danach	_cCGOE
dance	NMOOTS
danforth	OTNOMS
daniel	VQVKQG
daniel mokoena	LOUWOK
daniel t	SIULOU
daniel ⏎	OQONVM
dank	ALFqIT
dann	IcFIVO
dans	RMONOT
dar	TOOOPP
dark	MSOPOR
darker	POPPPR
darker .	POPPPR
darker . patient	POPPPR
darnell	TSOOOK
darul	PPPQPO
darul ehsan	PPPQPO
darul ehsan ⏎	PPPQPP
das	IB~P=I
das geld	WIWRNI
das guthaben	FLfMNL
das verwarnungsgeld	LMIcOL
dass	bRHOHM
dass sie	SQLNOS
dat	H^ITJT
data	EHeFJ]
data and	PPPPPQ
data of	OOOOPT
data of the	OOOOPT
data or	PPPPPQ
data report	PPPPPQ
datang	POPPPQ
dataran	PPPTPN
date	hs3U"{
date .	AXEaMS
date . ⏎	IMMSO[
date :	1OTd=k
date : :	LJNbOK
date : april	NNOVPP
date : august	NUOOOP
date : date	ORPPPO
date : dec	WOOMPM
date : december	OTXNOG
date : expiration	OOOPPS
date : feb	SLOMOV
date : february	HNTOPW
date : jan	SSONPM
date : january	JNTMOX
date : july	MVORON
date : june	LOPPPU
date : mar	QPPPPO
date : march	OJNNOa
date : may	QQNROO
date : on	RPPPPN
date : ⏎	8YOTGe
date ;	POPTPN
date ; :	PPPTPM
date $	OOSPPP
date $ ⏎	OOSPPP
date account	UPOOPM
date amount	_LTGOL
date amount ⏎	_MMJOO
date and	UNNLNU
date and place	OLPPPU
date by	TLORPP
date by and	ONPRPR
date d'expiration	OTOOOO
date date	OUPPPM
date de	PXNLNP
date de délivrance	OOPOPS
date de naissance	N[OOOJ
date dec	QONTPO
date dec ⏎	QONTPO
date december	USXJOG
date december ⏎	QTQMPM
date description	OMKKO_
date description amount	NOMNPY
date description ⏎	MOOOPV
date due	SPPPPN
date feb	WMONPO
date feb ⏎	WMONPO
date february	NSRMOQ
date february ⏎	OSRMOO
date for	]JJLMV
date for i	PPPQPP
date hereof	PPPPPQ
date is	NOOPPU
date issu	IVMLNZ
date issu :	M]ONOJ
date jan	XNMQOL
date jan ⏎	SOORPM
date january	HN]UNK
date january ⏎	OOWOOL
date july	OPOOOS
date july ⏎	OPOOOS
date jun	XROLPK
date jun ⏎	YPPLPM
date limite	aNNMPK
date mail	ORPOPO
date mar	PXOOOK
date mar ⏎	PVOOPL
date march	UQOOPM
date march ⏎	UQOOPM
date may	ROORPM
date may ⏎	TOOSPK
date no	SOOPPO
date november	LPYNPN
date of	Hd?MBe
date of application	OTPPPN
date of birth	@jHEK]
date of expiration	OPPOPS
date of expiry	KyMMN4
date of issue	LaIFM]
date of join	NNZOPK
date of payment	QOTOPN
date of registration	OIPOPY
date of service	SNNMPT
date of this	LPONPW
date of ⏎	OOPPPR
date on	NWMUOJ
date open	UOPOPM
date or	OSOPPO
date prepar	OSOOPO
date prepar :	OSOPPP
date september	SLONPT
date september ⏎	SLONPT
date time	OOPOPR
date to	YNOOPL
date transaction	PNNLPX
date we	POMNPV
date you	QTOOPM
date ⏎	zSK>CG
date ⏎ cashier	PPPQPP
date ⏎ expiry	OWPOPK
date ⏎ jan	UPOMPO
date ⏎ kwh	RPPPPO
date ⏎ ⏎	PRNKOW
dated	9FI~GJ
dated :	ONPPPT
dated as	OOPPPS
dated as of	OOPPPS
dated december	IOQZON
dated jan	ROOQPO
dated january	CNJkNL
dated november	RLLZON
daten	JMYMOT
dato	NNOOPV
datum	aQVNKD
datum :	VGZTNG
datum : ⏎	VGZTNG
dauerauftrag	XLLNOS
daughter	VVNOMJ
daughter funeral	XNMOON
daughter funeral director	XNMOON
daughter wife	OXPOPJ
daughter wife of	OXPOPJ
david	SPPPPN
day	Ux'"fw
day !	OOPPSP
day .	IYSCNZ
day . ⏎	QWNMLP
day :	RQMNUN
day $	QROOPN
day after	TWMNMM
day after .	URNOOM
day and	TLLMNY
day before	URMNMQ
day days	OPPPPQ
day feb	NLONXP
day for	aHLMWL
day is	JZNOPP
day new	KNNMN_
day new day	KNNMN_
day of	DOOKKh
day of each	JVTOOM
day of january	MNPPPV
day of march	OPPPPR
day of november	MLOOOY
day of the	QROOOO
day to	TTNOSH
day tour	RONTON
day tour ⏎	RONTON
day with	OTNQPN
day with receipt	PPPRPO
day you	I]RNNL
day you can	KZONON
day ⏎	UGKJR]
days	as1@JR
days .	NM;V^V
days . ⏎	RHKMTZ
days :	QMROOQ
days : ⏎	SNRPPM
days after	SMNOOT
days after the	NOOPPU
days ahead	TWNMOK
days and	OQWNLO
days at	OOONOT
days before	DVNaMK
days for	NPOOMV
days from	KQNNVS
days from date	OOPPPR
days from the	NROOPR
days holiday	RQMOPQ
days i	RLMTTL
days i e	RLMTTL
days in	TQOOON
days in bill	SPPPPN
days later	MSTOON
days left	BnLLNK
days of	QQVIOP
days of grace	XMONPO
days of the	OQPPPQ
days prior	PNPPPS
days so	]LMNNN
days that	OURMOM
days that is	PURMON
days to	KNNNYS
days with	OOOSOQ
days with receipt	OPPSPO
days written	LRPPPR
days written notice	LRPPPR
days x	POMXOM
days ⏎	Q]KHSK
days ⏎ previou	TPPOPN
days ⏎ ⏎	UOONPO
daytime	ORPPPP
daytime or	POPPPR
dayton	QINOO[
dayton oh	RKOOOV
dayton oh ⏎	RKOOOV
dazu	MHMOT[
db	LOOOYO
dc	QPPOPQ
dd	KaMJKR
dd :	OUOOOO
dd : :	OOPVPL
dd ⏎	NYQPOH
de	Tp6W+e
de .	QfITW5
de . ⏎	QSHP^E
de :	MNMWOQ
de $	aMMKNL
de a	JTZLOM
de aanslag	SNNUON
de alquiler	QUMTOJ
de bic	JNNNO]
de cargo	UONMPQ
de contravention	[NNMNN
de contravention ⏎	[NNMNN
de diciembre	@G]aKQ
de diciembre de	DLYaOM
de décembre	ZNNMON
de délivrance	OOPOPS
de electricidad	UONLOR
de emisión	PMOMOW
de enero	]8RQYO
de enero .	HFaGQZ
de enero de	aFEaQH
de enero y	LJMNS]
de febrero	]PLF]D
de febrero .	XQLJMU
de febrero de	NRQMaA
de garantie	OXTLML
de h	LIMLT_
de h à	OMNNNY
de janvier	TNMTON
de junio	TTNMOO
de junio de	TTNMOO
de l'année	OMLLVU
de la	_RKFEY
de marzo	O^QNKI
de marzo de	IcTPLD
de mayo	PUNLOR
de maître	ZMNNON
de nacimiento	OLOOOX
de naissance	LdNMNF
de naissance :	OVPPPL
de naissance ⏎	OTOOON
de notre	WLMTNN
de notre part	WLMTNN
de nous	UXMKOL
de noviembre	_KJKMT
de noviembre de	aMKKNM
de pago	UNNLOU
de pago :	UNNLOU
de propietario	WMLTNM
de propietario calle	TNMUON
de que	RZLPML
de saint	TRMVNJ
de saint aubrac	TUNMOM
de su	OSYKNM
de temasek	NNNYON
de votre	SXWJJK
de vous	PQNMOU
de zzz	RNMMPU
de €	a2F}L?
de ⏎	SJETJ_
de ⏎ ⏎	LKNUOV
dead	MUNRMQ
deadline	LLKcML
deal	FNIFyE
dealer	MYOOOM
dean	MROOOT
dear	aoS9K9
dear anke	XQNLON
dear anneli	WQMOOM
dear callum	QNJWMS
dear customer	M_BXJP
dear customer bill	ROOQPO
dear customer your	M]LNOM
dear customer ⏎	JVMRMT
dear declan	ZQKMNO
dear declan ⏎	TTNOOL
dear dr	JTVNOP
dear friend	MJLOaM
dear friend of	MILOaN
dear homeowner	MQNOYK
dear margaret	]OOKNM
dear margaret ⏎	UPQMON
dear mdm	MRTPPN
dear member	RPOTMO
dear member ⏎	POLVNR
dear miss	ANRPRa
dear mr	QoQGFB
dear mr .	RUMNOP
dear mr and	TVJRLN
dear mr mrs	NSLMWN
dear mr mulhearne	PKYOOO
dear mr rawcliffe	UPMOPO
dear mrs	;ZiWKA
dear ms	LYVLHR
dear ms .	MPTPOQ
dear ms daniel	YQLNNM
dear neighbour	PGMNZS
dear noreen	TPNONR
dear noreen ⏎	XLQONN
dear oluwaseun	VMLONU
dear parent	aHKUJN
dear parent of	SOOPOQ
dear parent ⏎	ZMNNNP
dear reader	JRLWSN
dear resident	OGQNTX
dear resident ⏎	NMSOOS
dear singer	QOOPOS
dear singer ⏎	QOOPOS
dear sir	UNLORP
dear tanvi	TLMWOL
death	NRLNMZ
debit	~<#VFN
debit :	XOKNPP
debit card	OWMNNQ
debit card .	RROOPN
debit credit	KOMWPR
debit credit ⏎	NOOOPT
debit date	UNMSPM
debit from	TOOPPO
debit from your	TOOPPO
debit on	TRNOOO
debit order	eMKJOJ
debit ⏎	UMTMMP
debt	nFGSLE
debt recovery	ZNMNON
debt to	VSOOOJ
debt to the	VSOOOJ
dec	x"F|5X
dec .	@Bah@U
dec . ⏎	ROZMML
dec :	IJM^LV
dec ?	^NLKNO
dec $	[NHWMK
dec $ ⏎	ROMVOO
dec and	OIK[VL
dec dec	MMWMNT
dec is	UNNQOO
dec jan	RMONNU
dec or	TMKNMX
dec page	PSPPPM
dec to	OLLYLS
dec £	SNMUOM
dec £ ⏎	UONQON
dec ⏎	c@YJQJ
deceas	OMTOPQ
december	g"so1e
december !	QMJMSX
december ! ⏎	LMMMSY
december .	W.haZ9
december . as	POLWPO
december . if	UNRNON
december . the	RMVNON
december . to	QWLOON
december . under	UNRMOO
december . you	RNPNOS
december . ⏎	AFZKjK
december :	PKOKN]
december ;	QNOOOS
december ?	aMMMML
december ? ⏎	WONNOO
december $	ONSIMZ
december $ ⏎	LNTJMZ
december and	aFOGSR
december and january	UNNOQO
december at	KNLNO^
december for	QORNSM
december is	IMRZON
december or	LKRMMa
december or january	MNNNK_
december please	NOOOOW
december please .	NOOOOW
december so	WMPQNM
december the	ROOOOR
december through	TONOMS
december through january	TNNOMT
december to	IWWIPO
december will	KNQUOQ
december ⏎	[P@VB]
december ⏎ dear	WNQMON
december ⏎ lot	WOSLNL
december ⏎ tax	ROQROL
december ⏎ you	WNNOPN
december ⏎ ⏎	PQWNOK
decid	MYOOOM
decid .	OROPPQ
decide	SMNOOT
decision	LJSWOR
decision ⏎	NNPPPT
deck	OMMVOR
deck ⏎	ROPOPO
declan	cVGFJQ
declan mulhearne	VVLNOK
declan ⏎	RSMOOP
declar	MWXMNG
declar .	ONYNOM
declaration	JfMNOG
declaration page	NSOOPQ
declaration page ⏎	OSPPPO
declaration ⏎	LaNOOG
declaration ⏎ policy	OUOPPM
declare	OQPPPQ
declin	VSMOOL
decreas	NXOMPN
decree	ONPOPT
ded	NRPOOR
deduct	JNUJNa
deduct from	UPLOPP
deduct from your	UOLOPQ
deduct ⏎	NLMNOa
deductibl	OTPPPM
deductible	LdLMNI
deductible $	LXOOON
deduction	M@{RH=
deduction for	ORPPPP
deduction from	UNOOOP
deduction of	FMbNOM
deduction ⏎	QFkJMF
deduction ⏎ basic	NNXOPM
deduction ⏎ net	MM[NON
dee	NOOOMZ
deed	MJJVOZ
deed ⏎	MLONOZ
deem	OMORPS
deem to	ONPPPS
deem to include	PPPPPQ
deep	QPPQPO
default	[PMMNM
defendant	UMRMNP
defendant :	TOOOOP
deferr	XNKOOR
defin	PLOOOW
defin below	OMOOPV
defin below or	POPPPQ
defin below to	POPPPQ
defin in	OPPPPR
definition	POPPPR
definition .	POPPPR
definition . ⏎	POPPPQ
definition of	POPPPQ
degre	OKNOM[
degree	ONOOOV
degree of	OOOPPS
dein	TLSUML
deine	HTWLMT
del	V3cIXT
del %	YOMMNO
del .	NKWLNV
del de	J>_FcP
del de enero	VGRJaH
del de febrero	KONMVV
del de noviembre	]KKKMT
del valle	VNKUOM
del valle ⏎	VNKUOM
dela	ORQMOQ
delaware	OHOOP[
delaware corporation	ONPOPU
delaware ⏎	PKPPPV
delaware ⏎ corporation	PPPPPQ
delay	HMYTOO
delhi	SNOQOP
delhi ⏎	SOOMPR
delight	TOUNMM
delight to	RLVMMQ
delinquent	aNLLNK
delinquent after	aONNOK
delinquent if	SPOOPP
deliver	8?Qq^J
deliver :	OONXON
deliver by	LNVOSO
deliver on	LLHYOW
deliver to	JMTZLO
deliver ⏎	PMPMXN
deliveri	KNONaM
delivery	]L>VXL
delivery ⏎	ZONKOP
delphine	NNTOOR
delta	NNROOS
delà	ZQMLNM
dem	NMVI>h
dem .	HiUJKE
dem . märz	LaMOOJ
dem konto	]KSMLL
demand	^DEWSP
demand .	RSONNO
demand or	PPPPPQ
demand ⏎	aNLNOM
demande	LWMLYK
demeure	]MNLON
demonstrat	POPPPQ
demonstrat by	POPPPQ
den	aiFA:V
den .	KWWMLM
den antrag	L]NOOL
den antrag auf	L]NOOL
den betrag	kTDJLF
deni	OMOUPP
deni blood	POPPPR
deni blood in	POPPPR
deni illicit	POPPPR
deni illicit drug	POPPPR
deni recent	POPPPR
denise	MRLLM[
dental	LLEmGO
dental .	RNONOU
dental and	OONWOM
dental surgeon	SNLVON
denuncia	YOMNON
denver	NOSOPQ
dep	LKNNOa
depart	HNMaWI
department	EaX>LZ
department of	MbZBKJ
department of motor	OVPPPL
department of revenue	PSROPL
department of social	KOZOOM
department of the	RMMNOV
department ⏎	LYMQNN
departure	HMNEOk
departure .	OOPOPT
depend	RQOOPP
depend on	RQOOPP
dependent	OOSOPP
dependent care	POPPPR
dependent care benefit	POPPPR
deposit	aD~A="
deposit .	TPOOPN
deposit :	RQOOPN
deposit $	TRNMNP
deposit $ ⏎	VONNOQ
deposit advice	J[TOOJ
deposit advice ⏎	J[TOOJ
deposit amount	NROOPS
deposit and	MQOOPT
deposit and other	OPOPPS
deposit at	SNXNOJ
deposit by	JO]NNM
deposit is	MQSLOS
deposit of	NSRNMQ
deposit of $	NRTONP
deposit on	FKSaNM
deposit receiv	]ONMNK
deposit to	PMWOOM
deposit £	oOKHIE
deposit £ ⏎	_MLLNN
deposit ⏎	NPULNR
depot	FMMLQc
depot .	LMMNN]
dept	[LQMNM
dept .	YMLNOQ
der	~8OA/Y
der .	]KRJOM
der betrag	gHPGMM
der betrag bis	[NMOOM
der betrag wird	PNTNOR
der jahresbeitrag	eLKNKK
der rechnungsbetrag	ENLaOQ
deriv	PLPPPU
derrama	TNMUON
des	FCHPB}
des deux	NJRTMU
des eaux	QKLRNY
des eaux du	SOMTON
des glycin	KNMWOU
des glycin ⏎	KNMWOU
des tanneur	LKLTUT
des tanneur ⏎	MLMUOW
des tilleul	NTNMOT
desa	PPPQPO
desc	ROOVOJ
desc .	PPPRPO
describ	NNOOOV
describ as	ONPPPS
describ as gnaw	POPPPR
describ in	OQPPPQ
description	CPFDJx
description :	NTOOPP
description amount	IVLMOY
description amount ⏎	MOLNOZ
description charg	WONRPJ
description gros	NOTPPP
description of	NROOPR
description price	OOPPPS
description price amount	OPPOPS
description qty	ROOPOQ
description qty price	OPPQPQ
description qty u	PPPQPO
description rate	OOOMPU
description total	NOOPPT
description u	OOOSPO
description u p	OOOSPO
description ⏎	NPOOOU
desert	LONVOQ
desert willow	LONVOQ
deshalb	PYUKNJ
deshkar	NJaRHN
deshkar ⏎	KTSNOQ
deshmukh	LLONOa
deshmukh ⏎	LLOOO[
deshpande	SPOPPN
design	MTNQPQ
designat	NQONOU
designat as	PPPPPQ
designat as confidential	POPPPQ
designation	MLWMOS
designation :	NOXOPM
desir	ONPPPS
desire	ONPPPS
desire to	POPPPR
desk	BaSUKO
desk .	OR[NJM
desk ⏎	KNUNTP
desmond	NNNTOS
destination	ORPOPP
destroy	MMNSOV
destroy .	NMOSOT
detach	SOPPPN
detail	WNUGIV
detail .	LPURPM
detail . ⏎	OQPRPN
detail and	UNOPPN
detail are	RWNOPJ
detail before	WPNOPM
detail by	TNSONN
detail of	PPPPPQ
detail ⏎	KKMPO^
detail ⏎ date	OPPPPQ
determin	OPPOPS
determin by	PPPPPQ
determin that	OOPPPR
determin that it	PPPPPQ
determine	PQPPPP
deutsche	KHVLN]
deutschland	MZNONO
deux	LSM[JP
develop	NLOROV
develop by	OMORPS
develop by the	POPPPR
develop by you	POPPPQ
develop by ⏎	POPSPO
develop or	POPPPQ
development	TIQPMV
development .	OOPPPR
development ⏎	POPPPQ
devic	OUMMVK
device	VNUMMM
dex	NLOOOW
dex d	ONPPPS
dex d htm	POPPPR
dex e	PPPPPQ
dex e htm	PPPPPQ
dex htm	OOPPPS
dezember	YNs?L;
dezember .	ZJZKLJ
dezember ⏎	I[SNOL
dh	WMMMOS
di	MVOOOO
diagnosi	OLOOOX
diagnosi :	OMOOOW
diagnosi ⏎	POPPPQ
diagnostic	NOOXOM
dial	JYXMML
dial to	LRYNMM
diarrhea	POPPPR
diarrhea .	POPPPR
diary	SMNONT
diciembre	@G]aKQ
diciembre de	DLYaOM
did	PLOaLM
did not	RNOROO
did you	MNUOPQ
did you know	NOUOPO
didn't	WIaKJO
die	WFZg=E
die hauptversammlung	SMVMNM
die kaution	RMXLON
die kaution von	RMXLON
die lieferung	IKJMgN
die monate	VMRNOO
die rechnung	KKJhMJ
die wohnung	IS]LNM
die zeit	QJSNOU
died	ROOPOQ
diego	PQPPPQ
diego ca	PQPPPQ
diego ca ⏎	OQPPPQ
dies	JXMVMN
diese	ZILIMZ
diesel	aNLSMJ
diesel petrol	OOPVPM
diesel petrol ron	OOPVPM
diesem	ZLMKLV
diesen	QMUOON
diesmal	bKSJLJ
diet	POPPPS
diet .	POPPPR
diet . exercis	POPPPR
diff	QOPPPP
difference	ZJ]INH
different	RWINNQ
different from	POPPPR
difficulty	QOPPPQ
dig	SOOPPO
digital	OIMMWW
digital ⏎	NQOOUN
dinar	PPPQPO
dinar g	PPPQPO
dinar g u	PPPQPO
dinner	IZOMVK
dinosaur	RTLNNQ
diploma	LKSNOY
dir	LMbJNM
direct	@DaQM_
direct debit	UGIVOU
direct debit on	QROOOP
direct debit ⏎	KPXONP
direct deposit	?LkMON
direction	MPMMOY
directly	DLUYOS
directly or	ONPPPT
directly or indirectly	ONPPPS
director	WGMLMa
director of	OOPPOT
director officer	ONPOPT
director officer employe	ONPPPS
director ⏎	SOOOOQ
disability	NNPPPT
disabl	LTWONM
disabl park	NPWOOL
disabl park badge	NPWOOL
disagree	UKPOOQ
disappear	LUNNVN
disbursement	QNTOOO
disc	KTIgLE
disc %	PPPRPO
disc .	ONNWPN
disc amount	PPPSPN
disc amount tax	PPPRPO
disc amt	OPPSPO
disc amt ⏎	OPPSPO
disc ⏎	MVNYOG
discharg	SEKUNY
discharg :	OOPPPS
discharge	QBRIKf
discharge :	OOPNPU
discharge summary	NJOMO]
discharge summary ⏎	NJOMO]
disclos	NMOROT
disclos .	POPSPO
disclos by	POPSPO
disclos by the	POPPPQ
disclos confidential	PPPPPQ
disclos confidential information	PPPPPQ
disclos party	ONPRPQ
disclos party .	POPPPQ
disclos party ;	POPSPO
disclos party and	OOPSPP
disclos party or	POPPPR
disclos party to	POPSPO
disclos party which	PPPPPQ
disclos party with	PPPPPQ
disclos party ⏎	POPPPQ
disclos party's	OOPRPP
disclos to	ONPPPS
disclos to the	POPPPR
disclose	NKOROW
disclose any	OOPPPS
disclose any confidential	POPPPQ
disclose any of	PPPPPQ
disclose confidential	OOPSPP
disclose confidential information	OOPSPP
disclose or	POPPPQ
disclose such	POPSPO
disclose the	POPPPQ
disclose to	ONPOPU
disclose to any	OOPPPS
disclose to the	POPPPQ
discloser	POPPPQ
discloser .	POPPPQ
discloser and	POPPPQ
discloser's	POPPPQ
discloser's confidential	POPPPQ
discloser's confidential information	POPPPQ
disclosur	OOPSPO
disclosure	FMVPOX
disclosure .	POPPPQ
disclosure . ⏎	POPPPQ
disclosure ;	POPPPQ
disclosure agreement	ONPPPS
disclosure agreement this	POPPPQ
disclosure agreement ⏎	OOPPPS
disclosure and	PPPPPQ
disclosure as	POPPPQ
disclosure by	ONPPPS
disclosure by the	POPPPQ
disclosure by you	PPPPPQ
disclosure is	OPPPPQ
disclosure of	NLOROU
disclosure of confidential	ONPPPS
disclosure of evaluation	PPPPPQ
disclosure of the	POPPPR
disclosure or	OOPPPS
disclosure or use	PPPPPQ
disclosure to	POPPPQ
disclosure ⏎	IRWNPP
disconnect	QLNXPM
disconnection	aLNQOK
discount	]cKIN>
discount %	OOOOPT
discount % ⏎	NPOOPU
discount :	OKOLWS
discount : ⏎	PPPMPT
discount $	QXOOPJ
discount $ ⏎	RUOOPK
discount rm	POPTPM
discount rm ⏎	PPPQPP
discount ⏎	RYNUOC
discount ⏎ total	OOPTPN
discount ⏎ ⏎	SPPPPN
discoveri	POPPPQ
discretion	PQPPPP
discus	OOPPPQ
discuss	ONOPPT
discussion	NMOROT
discussion are	PPPPPQ
discussion are taking	PPPPPQ
discussion or	OOPPPS
discussion or negotiation	POPPPR
discussion ⏎	POPPPQ
disease	PMPPPT
dishwasher	LRMO[K
display	JRNVOR
disposal	XOOMNO
dispute	SMNUON
disregard	AJHvNI
disregard the	DLKkOK
disregard the reminder	JONaON
dist	USNNOM
distingué	VSNNOM
distingué .	VSNNOM
distribute	NNTOPQ
distribution	OLTJOW
district	UDSDGi
district council	LUNLNX
district council ⏎	NTOOOR
district court	POTOOO
district ⏎	]KPMMO
dit	TJdALQ
dit bedrag	WM[FNM
dividend	BHmJNR
dividend ⏎	MOUOPP
division	SONLOU
division of	MSOOPR
dl	IbMLNM
dl ⏎	OXOOPL
dlamini	WMOOOO
dlamini ⏎	WPLOPO
dm	NOOPSQ
do	V^BF5o
do .	WMNQNO
do anyth	LKWMNW
do anyth .	JLSOOY
do it	ONKNTV
do not	@INdLY
do not have	MNQOPV
do not need	GMUTOT
do not pay	NOM^OJ
do not send	OOORPQ
do not write	QPPPPP
do not ⏎	POPPPQ
do noth	E_KPKV
do noth .	JMMSOY
do noth and	N[NNMM
do so	^MOKJP
do the	OZNNNL
do this	OSOPPP
do you	POPPPR
do ⏎	OOPQPQ
dob	JYJIL^
dob :	MQNMOX
dob : sex	OOPOPS
dob : ⏎	NNNNOX
dob ⏎	MQMLNZ
doc	NONROS
doc no	OQPSPN
doc no .	ORPRPM
doc no cs	PPPQPP
dock	VMMSNP
doctor	?WGTMc
doctor :	NVOKOR
doctor's	MPOOOU
document	IYJPKZ
document :	MQOOPT
document and	WLNOPP
document for	PRPPOQ
document is	NROSPN
document no	NSOOOQ
document no .	NROOOR
document or	POPPPQ
document prepar	PPPPPQ
document prepar by	PPPPPQ
document ⏎	PUPPPL
documentation	OOPSPP
doe	JULPNW
doe jane	NOPPPT
doe ⏎	MPMLN[
doe ⏎ patient	NOPOPT
doe ⏎ ⏎	NOOOOV
doen	DOPZMV
does	GRZNNQ
does not	EQZQNQ
does not apply	PRPPPO
does not include	ROPOPQ
doesn't	[CRJLZ
dog	>[JZXK
doing	KMMWQT
doit	ROMMYL
dole	PRPPPN
dollar	MNMP]J
dollar $	OQPPPP
dollar ⏎	PQPOPP
dolor	UOPOPN
domain	NYONNM
domain or	PPPPPQ
domestic	VVNNOI
domicile	NTOOOQ
dominic	NOPVPL
don	SLOPWL
don't	RtMR8D
don't have	JPYNSL
don't have to	LKZNSM
don't hear	NUOOOQ
don't let	IZUMNM
don't need	ROUMNN
don't need to	ROUMNN
don't pay	LPNaPK
don't want	OMOOMY
donation	OLMPNZ
donc	IQPaLM
done	YaOQDD
done !	HK^QMP
done ! ⏎	LLYMNS
done .	RSMONP
done today	VNNQNO
done ⏎	]OMINP
donor	QZOOOI
door	J:AJqa
door .	MPETbH
door . ⏎	MNMOaN
door at	RPONSN
door on	NLTOPS
door open	NLOORV
doreen	ULWMOL
dorothy	LNTNPT
dos	^FKJSS
dose	THNNOY
dossier	XJMVNL
dot	XLVLNL
double	KHLTaP
doubt	LNYNOP
down	iK7LPY
down .	MSNUQM
down and	WRMMNM
down for	YQLMLR
download	MMNQST
download the	PNOOTP
dozen	KNLO_M
dp	PRPPPN
dr	T>ME9~
dr .	aFVDFZ
dr f	NMWSOL
dr f .	NOSSOM
dr s	OQPPPQ
dr ⏎	NUPMOP
draft	aNLMON
draft ⏎	QPPPPP
drain	VLNNOS
draw	IJaH_D
draw :	LPXOOO
draw ⏎	SLSNTL
drawing	QNOOOS
drawn	XIIK_L
dre	OOPPPR
dres	SKNWLR
drill	NSOMYK
drink	MMUQUJ
drip	NMOSOT
driv	C|RKN6
driv licence	MhNNN@
driv licence ⏎	O^OOOF
driv without	NWOOON
drive	EUQLTU
drive ⏎	PQPPPP
driver	JeZJGE
driver :	PRXOOI
driver license	MaMMNO
driver license ⏎	NRNNNU
driver on	NQOOPT
driver ⏎	OSPPPN
driver's	L^MMMN
driver's licence	QSOOPM
droit	NMVNOQ
drop	IIWZ;a
drop in	SQMONR
drop it	OROOOR
drop off	DSM[JX
drop to	RLOOPS
drop your	VOOOON
dropp	XMORNM
drove	ZPNMNN
drug	OROPPQ
drug use	POPPPR
drug use .	POPPPR
drum	VJZNKM
dry	KVTPIS
dry .	LNOONZ
dry fork	PNYLON
dry fork ⏎	NOYMOO
dt	SNOOOR
du	I<^bSH
du au	^MKOOM
du au ⏎	WONNOO
du canada	NSOOPQ
du canada ⏎	OSOOPP
du décembre	@K_ZNM
du er	IKVKWT
du janvier	B?EifJ
du janvier au	JGLJiP
du novembre	OMYQMM
du titulaire	PRPPPP
du titulaire ⏎	PRPPPP
du val	GGPZM[
du ⏎	RN[INN
dual	NPOPSP
dublin	KLTOOX
duck	NROONT
due	~"8~%"
due .	VPHaMI
due . ⏎	TONQPO
due :	VYaKM9
due : $	WQMOOL
due : jan	QOORPO
due : ⏎	OaOSOE
due $	vKGJMC
due $ ⏎	nKJTM;
due amount	SOXHOO
due and	TNNUOL
due at	TNNVLM
due by	aMHZMH
due by ⏎	[OMNOM
due date	~:GbJ"
due date .	NNMYON
due date :	pJPLO<
due date jan	SOOPPO
due date may	PPPOPR
due date of	HLMbPM
due date ⏎	lJILNG
due dec	UOOOON
due dec ⏎	QOPRPN
due february	KNMXNT
due for	HOMNTY
due in	SNYINN
due in days	XOOLOO
due jan	FKImMM
due jan .	NMMZOO
due jan ⏎	KONZOO
due january	KOK_NN
due on	nIDPLI
due on december	ROJXPN
due on january	WOOMOO
due on receipt	ZOOKOO
due on the	KVPPPP
due to	DPaKNS
due to the	MROOOT
due to you	MMaNPN
due upon	YOOLPM
due upon receipt	TPONPO
due within	TPNOPP
due within days	TPNOPP
due £	DOaKOS
due £ ⏎	GO[LOS
due ⏎	hCFPKS
due ⏎ $	SPPOPO
due ⏎ ⏎	aMNMON
dues	gCBfJD
dues of	SNMUON
duly	ONPPPT
dunleavy	ROOOPQ
dunmore	OOROPQ
duplicate	LQNTPQ
duration	NaOONJ
durban	OUNWNI
durban ⏎	PTNWNJ
during	^MRMMJ
during our	UPOOOM
during the	RSMOOP
during the term	ONPPPT
during this	OMVOPO
dust	GWLWLS
duti	OOOOPT
duty	YRIILW
dwarka	OOPPPR
dwell	HfMNOH
dwell $	OWOOPL
dwell $ $	OWOOPL
dy	LOMROW
dy .	OPPRPO
dy ⏎	NSNQPP
dye	MROUNO
décembre	W>vPDA
décembre .	NFhQKI
décembre . ⏎	NHjHMK
décembre ⏎	POTSNL
défaut	[MNMON
délai	[SMKOK
délivrance	OOPOPS
déposer	QZNMOL
día	WQDLI^
día de	OQKWMR
días	KSZKNO
dû	PLSWMM
dû :	IOL_ON
dû : €	IOL_ON
dürfen	N]QMMK
dürfen sie	QQSNNN
e	IMGf1k
e %	OPPQPP
e .	qDCWNC
e . ⏎	TNUQOI
e c	MOOMPW
e e	NUOQON
e e ⏎	NUONOQ
e ee	QPPRPN
e employee's	POPPPR
e employee's first	POPPPQ
e filing	POOOPS
e filing acknowledgement	OOOOPT
e htm	PPPPPQ
e htm confidentiality	PPPPPQ
e mail	BUXTKS
e mail :	MNOQPV
e mail will	OUOPPM
e nome	MMXNPP
e ticket	KKLKOc
e ticket receipt	MMNSOV
e transfer	LMGeNL
e v	YQSKMK
e v .	YQSKMK
e ⏎	VSOKLQ
e ⏎ ⏎	NJNPOa
ea	I]MRLO
ea ⏎	OTPSPJ
each	~=Z/LD
each .	aFVGTH
each a	QOPPPQ
each accident	OSPPPN
each accident ⏎	OSPPPN
each and	OMXNOO
each month	XRQLLL
each month .	MVNOOP
each month ⏎	TPOONO
each of	VMNNPQ
each of the	POPPPQ
each party	NLOOOY
each party agre	POPPPR
each person	NVOPPM
each person $	OSPPPN
each person ⏎	OSPPPN
each time	LTOONU
each year	SSMOON
each ⏎	aPLMNM
eae	MPNYNN
eae ee	PPPQPP
eae ee ee	PPPQPP
eae ⏎	OMOVOQ
ean	PPPTPM
ear	NMOSPS
earlier	KWKMNY
earliest	QTOOON
early	;MPQdS
early .	JLWMOW
early bird	NLJLiG
early termination	MVPPOM
early withdrawal	OPPPPR
early withdrawal penalty	OPPPPR
earn	;daLIK
earn %	MTOPPQ
earn :	OOPRPP
earn this	NWPPON
earn ⏎	OOPRPP
earning	AD{HLK
earning $	MNROOV
earning deduction	NNXOPM
earning deduction ⏎	NNXOPM
earning statement	JNeNOG
earning statement ⏎	MO[OPK
earning ⏎	MMVNOQ
eas	NOOPOT
east	TIJZLS
easter	FVLLO]
eastern	POPRPP
eastlake	PPSNOP
eastmarch	PRSOPN
easy	SSOMOP
easy to	OQPPPP
eat	JGMRKe
eating	POPPPR
eating .	POPPPR
eating . ⏎	POPPPR
eaux	NIJZMX
eaux du	PMKaOM
eaux du val	MMK^ON
ec	HKN[MV
ecg	OOPRPP
economic	PQPPPP
economy	WLMPNS
ed	MPNNNX
ed ⏎	OSOOPO
ed ⏎ ⏎	OTPNPP
edit	RONOTN
edith	OOTOPO
edition	MTSNOP
edition ⏎	NTSOON
edu	TOOOPP
education	FTRLPX
education for	OOPPPR
education ⏎	NKOOOY
ee	;HE^Dv
ee .	PPPQPP
ee . ⏎	PPPQPP
ee a	LMOXOQ
ee a a	OOPWPK
ee a ee	PPPRPO
ee ae	OOPUPM
ee ae ee	PPPSPN
ee ce	OOPPPR
ee cee	PPPRPN
ee ea	OLPNPW
ee ee	KKNbMM
ee ee a	OOPTPN
ee ee ae	PPPRPO
ee ee ce	OOPPPR
ee ee ee	MNOYON
ee ee eee	OOORPQ
ee ee es	PPPTPM
ee ee me	PPPQPO
ee ee ne	OOPPPR
ee ee oe	OOPSPO
ee ee ⏎	NNOVOP
ee eee	LLO[NP
ee eee ee	NOPVPM
ee eee eee	PPPRPO
ee eee ⏎	OOPVPM
ee en	PPPQPP
ee er	PPPQPP
ee es	OOPVPL
ee es ee	PPPQPP
ee et	PPPRPO
ee ew	PPPRPO
ee he	PPPRPO
ee i	OOOQOR
ee me	OOPTPN
ee me ee	PPPQPO
ee mee	PPPRPO
ee ne	OOPQPQ
ee ne ee	OPPOPS
ee nee	PPPQPP
ee oe	NOOVOO
ee oe ee	PPPRPO
ee oe ⏎	PPPQPP
ee re	PPPRPO
ee se	PPPRPO
ee ss	PPPQPO
ee te	PPPTPM
ee tee	PPPQPP
ee we	PPPRPO
ee we ee	PPPQPO
ee wee	OOPRPO
ee ⏎	JIL^MV
ee ⏎ :	PPPQPO
ee ⏎ cash	PPPRPO
ee ⏎ gst	PPPQPO
ee ⏎ item	PPPRPO
ee ⏎ total	OOPSPN
ee ⏎ ⏎	OQOROO
eee	BDJdIb
eee a	OOPNPU
eee ee	LNOZON
eee ee ee	OOPTPN
eee ee eee	OPPSPN
eee ee ⏎	OPPSPN
eee eee	POPTPM
eee eee ee	PPPQPO
eee eee eee	PPPRPO
eee eee ⏎	PPPQPO
eee oe	PPPQPP
eee ⏎	MQNXNM
eee ⏎ total	PPPRPN
eek	VNNNNR
eel	OTPQPM
een	T_JBTM
een nieuw	LaNMNK
een ⏎	PNPMPV
eens	YONMOO
eens ⏎	PPPQPP
eer	OPOSPP
eer ⏎	ONPPPS
ees	ONOOPU
eet	PPPRPO
ef	OOOPOT
effect	DeXNME
effect .	NTVQOG
effect from	KRUOOP
effect on	N]MNOK
effective	HbHJJZ
effective :	NVPPPM
effective as	POPPPR
effective as of	POPPPR
effective date	LSNNOW
effective date .	PNPPPR
effective date :	NOOOPU
effective date ⏎	PROOPP
effective ⏎	KPNPNY
effective ⏎ date	ONPSPP
effort	PPPRPO
effort to	NPPRPO
eft	JKfPMG
eftpo	LOOYOO
eg	NQZMMM
eg ⏎	OQ[LNK
egg	OOPUPM
eggs	VKMNKZ
eh	NMNQPW
ehsan	PPPQPO
ehsan ⏎	PPPQPP
ei	MLQNOY
ei ⏎	NNQOPT
eic	OOOPPT
eigentümerversammlung	ZIKNOV
eight	MW^MNB
eight thousand	NSRQON
eight week	NVNORM
eighty	MOPNPW
ein	ahBMK>
ein .	]GILMY
ein . ⏎	ZKLNNS
ein aktuell	NZNNOL
ein aktuell lichtbild	NZNNOL
ein wage	PPPPPQ
ein wage tips	PPPPPQ
ein ⏎	QOPPPP
eine	aZERW;
eine monat	aNLLON
eine monat möglich	YOMMPO
einen	C^HKZQ
einen neuen	NZNNOL
einer	PXMMNP
einfach	D^JXMN
eingegangen	IJHlML
eingegangen .	HLMdNM
eingeht	[NMOOM
eingeht .	[NMOOM
eingezogen	bLGUKK
eingezogen .	]LJULL
einkommensteuer	OMaLOM
einkommensteuer ⏎	SNVMOM
einkommensteuer ⏎ datum	UNSMON
einschließlich	QRVLOM
einspruch	WMVMOK
einspruch ist	WOMOPO
either	KTMPOV
either party	KNOROW
either party may	KPOPOW
either the	OQPPPP
either to	PPPSPN
ek	OTPQPM
el	VWOW8T
el .	QaJRNI
el ascensor	[NMMON
el ascensor .	[NMMON
el de	GdPaAH
el de diciembre	IJVULU
el de enero	TDG^KX
el de febrero	WbSIIA
el de marzo	IfLJMN
el día	ZIKNNU
el día de	SJMQNV
el recibo	SIK_MM
ele	ONPQPR
eleanor	NUROOM
election	LJNOO^
electoral	MKMNO]
electoral registration	NLOPOX
electric	WMTKNO
electric bill	TOOOPN
electric charg	SPPPPN
electric cooperative	QPPOPQ
electric cooperative ⏎	OPPPPR
electric service	VOPOPM
electric usage	RPPPPO
electric ⏎	POVOON
electrical	PQNNOR
electricidad	UONLOR
electricity	]KJ>P_
electricity bill	YMKLOS
electricity bill ⏎	SNONPS
electricity charg	POOOPR
electricity charg for	SOPOPN
electricity distribution	TNOMPR
electricity kwh	QPONPS
electricity to	POPPPR
electronic	SJSKXM
electronic debit	QPPPPP
electronic debit ⏎	QPPPPP
electronic fund	TPPPPM
electronic fund transfer	PPPPPO
electronic fund ⏎	QPPPPO
electronic or	POPPPQ
electronically	TQNOPO
electronically .	TPOOPN
elevation	OTOPPO
eleven	VZNKKK
eleventh	MOOPSR
eligibility	NUOOSJ
eligibility for	OQPPPP
eligible	QOOQOP
elle	QdHQII
elm	OGRLQZ
elphin	aJMLNM
elphin ⏎	]KNNOM
else	LYIWLO
elsewhere	NTPPPO
eltern	PKMON[
em	HOMaOL
em ee	PPPQPO
em ee ee	PPPQPP
email	SSMJMV
email :	NOOLPX
email : invoice	QPPOPQ
email addres	QSOOOO
email addres :	QPPPPO
email com	QNOOPR
email or	SPPPPM
email with	QOPPPP
embassy	VOJVOL
embassy of	WOKWOI
embody	OOPSPO
emeal	OOPLPV
emeal ⏎	OOPNPS
emeka	K]KJMW
emergency	eGOINN
emi	_MHSNK
emi of	RLMWON
emi of rs	RLMWON
emil	gOVEKE
emily	MNNMOZ
emisión	MMOLOa
emp	MM[NOO
employ	MMSNMY
employ by	OMOOPV
employ by our	OOPPPS
employ with	OOVPPL
employe	MKSOOW
employe agent	ONPRPQ
employe agent representativ	PPPPPQ
employe and	POPPPQ
employe financial	POPPPQ
employe of	POPPPQ
employe who	POPPPQ
employee	?<~FKS
employee .	POPPPR
employee . ⏎	POPPPQ
employee :	CJaMNV
employee acknowledg	POPPPQ
employee has	POPPPR
employee id	MNUOPQ
employee id :	MNSOPR
employee in	POPPPQ
employee is	POPPPQ
employee name	LMaNOK
employee name :	LN_NOJ
employee no	MN_NPH
employee no .	OO[OPH
employee no :	NOTOPP
employee on	OOPPPR
employee or	POPPPR
employee shall	OOPPPR
employee understand	POPPPQ
employee will	OOPPPR
employee ⏎	LLRNOY
employee's	JJMNOb
employee's addres	PPPPPQ
employee's addres and	PPPPPQ
employee's employment	POPPPQ
employee's first	POPPPQ
employee's first name	POPPPQ
employee's social	POPPPR
employee's social security	POPPPR
employee's ⏎	POPPPQ
employer	3JQ[Ho
employer .	JUWOOM
employer :	LRNUOP
employer and	OOTPPP
employer contribution	LNQNOY
employer contribution $	LNNNOZ
employer identification	OOPPPS
employer identification number	POPPPR
employer name	ONOOPU
employer name and	OOPPPS
employer paye	OOPPPS
employer paye reference	OOPPPS
employer's	MMNOOY
employer's name	NNOOOV
employer's name addres	POPPPR
employer's state	PPPPPQ
employer's state id	PPPPPQ
employment	ITFKMe
employment .	ONOOPT
employment and	OOPPPR
employment income	OOOOPT
employment or	POPPPQ
employment statu	PPPPPQ
employment with	MSMOOU
employment with the	OONPPT
employment ⏎	MLMOO[
employment ⏎ ⏎	OOPPPS
empty	KhIRJH
empty .	J]OOOL
en	bZQ;MJ
en demeure	XNNNOO
en ee	PPPQPO
en el	MLWMMU
en español	POPPPR
en la	aM^LLA
en ligne	VYMKOK
en met	NaHHZG
en recepción	LLLUOX
en su	YJKVNN
en su cuenta	RKMZNO
en ⏎	PPPQPO
enact	POPPPQ
encina	RKMZNO
encina ⏎	RKMZNO
enclos	IVXNIQ
enclos .	ZOJQOM
enclos . ⏎	QOOSPM
enclos and	TQNOON
enclos check	NOSOPP
enclos form	MWNPOP
enclos ⏎	RPPPPO
enclose	UNMSON
encore	[QNJNN
encumbranc	OMPOPU
end	csK4AJ
end .	VMOOOO
end date	HaNMOO
end date :	JYOMOQ
end of	]bIEKH
end of january	TTNOOL
end of report	POPPPR
end of the	QTSKPL
end on	QaMOMK
end on march	RYNOMK
ended	FOSWOR
ended june	NOUNPQ
ended june ⏎	NOUNPQ
endet	GeGCcF
endet somit	LbLMNJ
ending	NwO?:T
ending .	ZRLHMR
ending balance	HNKMOb
ending balance $	NOOOPV
ending balance on	OPPPPQ
ending balance ⏎	KOMOP[
ending in	UMNOOS
ending on	ZWMLJL
ending ⏎	BYWVJN
endorsement	J^MNNN
endorsement ⏎	NOOOOU
ends	<~CDY6
ends at	NVPOSI
ends march	KSMNST
ends march .	LUNOTO
ends on	K[NNTK
ends on february	NPPPUN
ends on march	NUPPOO
endur	ONOOOV
endur material	ONOOPU
endur material titl	ONOOPU
ene	MMOVOR
ene ene	PPPRPO
ene ⏎	QNPRPP
energie	WRNPLN
energie ⏎	aNGSNN
energy	bVGMJJ
energy .	OWOONM
energy and	MOWOPN
energy bill	ROOOPQ
energy bill .	SPPPPN
energy bill ⏎	OPPPPR
energy charg	UOOOPN
energy charge	PPPOPQ
energy cost	QOPMPS
energy use	SPPPPN
energy used	TOSLPN
energy you	RPPPPN
energy ⏎	TPHWNO
energy ⏎ your	QRNOOQ
energía	UONLOR
enero	]8RQYO
enero .	HFaGQZ
enero . ⏎	NKVKRT
enero de	aFEaQH
enero de .	UJJZSK
enero de ⏎	UNMUNM
enero y	LJMNS]
enfant	YLMVNL
enfant :	YLMVNL
enforce	NPPRPP
enforcement	TPMRON
engag	POPPPR
engag in	POPPPQ
engage	NMNNZN
engage in	OQPPPP
engine	N^OMOH
engine number	OXPNPK
engineer	CRKPLd
engineer .	OOOPPR
engineer . ⏎	OOOPPR
engineer will	NNNOOX
engineer ⏎	ONOPOV
england	ILMYNW
england no	KOPPPV
english	PDMKNe
enjoy	ObIZFF
enjoy the	XIJaNK
enmore	NONXNN
enn	OOPQPQ
enn ⏎	PPPNPR
enough	[MSGNP
enough in	YONMOM
enough in the	YONMOM
enrol	POOOWL
enroll	VOPNOM
enroll at	SPPPPM
enroll in	PQOOPQ
enroll me	SPPPPN
enroll me in	SPPPPN
enrollment	NKOOPX
enrolment	YHKMNZ
enrolment ⏎	PNOOPS
ens	ONPTPO
ensure	QOPRPO
ensure that	OPPSPO
enter	VUIUKK
enter .	ROOOPQ
enter amount	RPPPPO
enter into	NOOOPU
enter into a	POPPPQ
enter into as	OOPPPR
enter into discussion	POPPPQ
enter into this	OOPPPR
enter on	MTSNON
enter the	TNMVMO
enter your	ROPPPP
enter ⏎	POPPPQ
enterprise	OOPVPM
enterprise ⏎	OOPVPL
entfällt	VKNWNM
entire	TQONPN
entiti	VKORPN
entitl	IWYJMO
entitl to	GT[KNP
entitl to receive	POPPPQ
entitlement	QULNOQ
entitlement to	NWNOPO
entitlement ⏎	OPOOPS
entity	VJOROP
entre	NMVJKZ
entre le	KRYLLS
entri	VYJNML
entri on	OOPPPS
entrichtet	ONYMOM
entrichtet €	UNSMON
entrichtet € ⏎	UNSMON
entry	XUOQPC
entry of	OMOOPU
envelop	VLOOOQ
envelope	aJYKLE
envelope provid	RPPPPN
envelope window	SPPPPN
envelope window .	SPPPPN
environmental	TQNOOO
environmental health	SROOON
enw	PTPPPM
eo	MNOQOU
ep	LSOPNT
epee	ONPPOT
epigastric	POPPPR
epigastric abdominal	POPPPR
epigastric abdominal pain	POPPPR
eqk	QVNNOM
eqk v	QVNNOM
eqk v ⏎	OWOOOM
equal	[NLLOQ
equipment	MVNMNS
equity	ONPPTP
er	TRENNX
er février	TIKKWV
er janvier	WLMSNN
er ⏎	NNOWON
ere	NOOYOL
eres	PNPPOS
erfolgt	IK_NNQ
ergibt	YKTJNP
ergibt sich	^LQLOK
ergibt sich eine	YMSLOL
erhalten	2?bpRJ
erhalten .	NJPWMS
erhalten sie	HN_NON
erika	ORONOR
erledigt	IKRcMJ
erledigt .	GNT]NL
err	POPTPM
erreur	ZGKaLM
erreur de	]JLRNM
erreur de notre	WLMTNN
error	GSQTNS
errr	PPPNPS
erst	UHLNTU
erstatten	NNSNOT
es	8OYVK_
es a	OPPUPL
es ae	POPOPR
es am	UTKMMR
es bitte	YRMLOM
es ce	OPPSPO
es ee	PPPQPO
es es	OOPOOS
es ihnen	LM]NOM
es os	PPPRPO
es ⏎	LPNNNZ
es ⏎ ⏎	OQONPT
escrow	FO_POM
ese	TQMNNR
español	QNPPPQ
esperanza	TQNONO
ess	OOPQPQ
essential	POPPPR
est	B:VtKP
est .	QNONOV
establish	VTMLON
establishment	OROOPQ
estacionamiento	PRNNNU
estado	SMOOPR
estat	OPOPOS
estate	LKaLLQ
estate .	ONVNOP
estate of	JJbKNQ
estate of the	NLYLOR
este	HMNYTP
esteban	NRRNPP
estimada	OYGaLJ
estimada sra	QUMTNK
estimada sra .	QUMTNK
estimado	IaaQLB
estimado vecino	ZSLLNL
estimado vecino :	ZSLLNL
estimat	SYPJMN
estimat tax	JXMOPR
estimate	OQQMSP
estimate of	QTPPPK
estimate ⏎	MOOOSR
está	UMJSMT
et	ATUYON
et .	PPPOPQ
et de	RROOON
et eee	PPPQPP
et le	RPWJKS
etc	PNOQOR
etc .	ONORPS
etc . local	PPPPPQ
etc . state	PPPPPQ
ete	OOPQPR
etoh	POPPPR
etwa	JQeLJJ
eu	MNLVOT
eu ⏎	PPNOPT
eur	~+XT<<
eur .	_JQMOJ
eur . ⏎	[NNOPK
eur ⏎	fCWLDQ
eure	WLYNJL
euro	wCPRO5
euro .	aDVLZD
euro . ⏎	TGXMZF
european	PYOOPJ
ev	ONOSPR
evaluat	ONPPPT
evaluat a	PPPPPQ
evaluat the	PPPPPQ
evaluate	OOPPPS
evaluate a	POPPPQ
evaluation	OMORPS
evaluation material	OOPPPR
evaluation material .	POPPPR
evaluation material and	PPPPPQ
evaluation material as	POPPPQ
evaluation material does	PPPPPQ
evaluation material has	PPPPPQ
evaluation material may	PPPPPQ
evaluation material or	POPPPQ
evaluation material shall	POPPPQ
evaluation material to	PPPPPQ
evaluation material will	PPPPPQ
evaluation material ⏎	PPPPPQ
evaluation of	OOPRPP
evaluation of the	POPPPQ
eve	NMOOQW
even	SCCUMe
even .	RLLXMQ
even for	VNROOL
even if	PMNUNQ
even if you	TNOONQ
even with	NSOOQP
event	JIZLVP
event that	PPPPPQ
ever	IJSQQW
ever .	KMUOSP
evergreen	TOMNPQ
every	.^7N~K
every day	MNOOST
every month	N]NQLK
every thursday	WPMOOO
every ⏎	TNOPPP
everybody	POSIH]
everyday	KSMNNX
everyday saver	MTOPOR
everyone	S_LJTD
everyone's	QOUNNN
everyth	HKOKaW
evidenc	PRPPPO
evidence	OQOOPQ
ew	QINQOX
ew ee	PPPQPP
ewan	HOXNNV
ewe	NOOSOQ
ewe ee	PPPQPP
ewww	PPPRPO
ex	KJNWOX
ex d	OMPOPU
ex d d	POPPPR
ex d dex	POPPPQ
ex d ⏎	POPPPQ
ex dex	OOPPPR
ex dex htm	OOPPPR
ex e	POPPPQ
ex ⏎	NOPPPR
exact	NQPOOS
exactly	KKMSOa
exam	XMNQNN
examin	SOOOOQ
examination	aDWGMR
examination form	ZLOMPO
examination ⏎	OMOOPV
example	DfJINU
example com	QPPOPQ
example com ⏎	QPPOPQ
example ⏎	I_MMNQ
example ⏎ this	OWOOOL
exc	OOOPPT
exc d	OOPPPQ
exc d sale	OOPPPQ
exce	RQOOPP
excellent	VOOOOM
except	SKSONR
except as	ONPRPR
except as requir	PPPPPQ
except for	OOPPPS
except for above	POPPPR
except in	POPPPQ
except that	POPPPR
except to	POPPPR
exception	gEMPMJ
exception .	OOPSPO
exces	LTfIME
exchang	MMN[MP
exchang on	SPQOPM
exchang on january	SPQOPM
exchange	DKHR^Y
exchange act	POPPPR
exchange act of	POPPPQ
exchange are	OPPSPO
exchange are allow	OPPSPO
exchange on	KRLNOZ
exchange or	PPPPPQ
exchange ⏎	NPOPPR
excit	TNWNLM
excl	PMNUOQ
excl .	RNOROP
excl . gst	OOOUOO
excl gst	OPPVPL
excl gst rm	PPPSPN
exclud	POOQQO
exclud gst	NOOROR
exclud gst :	PPPRPO
exclud gst sub	PPPKPU
exclud gst ⏎	OOPUPN
exclusion	OXPPPI
exclusive	OONPOT
exclusive property	ONPSPP
exclusive property of	POPSPO
execut	JSNQNW
execut by	OTOOPO
execut this	NPPPPR
execution	MUOOOP
execution of	NVOOPO
execution of this	OQPPPP
executive	PNOOPT
executive officer	OOPPPR
executive ⏎	QOPPPP
executor	NLZMOQ
exempt	RNNUON
exempt interest	OOPPPR
exemption	RNNONU
exercis	SOOOOR
exhibit	JKNQWU
exhibit b	POPPPQ
exhibit d	ONPPPT
exhibit d ⏎	OOPPPS
exhibit e	POPPPQ
exhibit e ⏎	POPPPQ
exhibit ⏎	ONPPPT
exist	SPOOPP
existence	OPPRPO
exit	KXNLMW
exit fee	MZOOOM
exp	FUUKTQ
exp ⏎	NVNNNR
expect	HM~?GA
expect it	MRWMOM
expect to	IMYNNV
expect to be	ONQOOT
expens	NU^HNJ
expens for	PPTOON
expens ⏎	MSSNPN
expense	OaMXNB
expense .	OVOPOM
expense . ⏎	OVOPOM
experience	LOOUVK
expert	OPPPRO
expir	K~:8n&
expir :	G[LLeA
expir : ⏎	JaNMXD
expir meter	VNOOPN
expir on	PmGIMF
expir on april	RTNOON
expir on ⏎	SOOOPP
expir ⏎	EXLMaH
expiration	IhMKNJ
expiration date	MZNNOO
expiration date :	N[OOPI
expiration date d'expiration	ONPOPT
expire	LgLKNH
expire ⏎	PWOMON
expiry	@~HNK"
expiry :	NWOOOM
expiry date	KwNLN6
expiry date :	O[OOPH
expiry date d'expiration	PTPPPM
expiry date ⏎	MZOOOL
expiry feb	PSPPPN
expiry of	QUOOOM
expiry ⏎	M_OOOF
expiry ⏎ ⏎	OUPPPK
explain	ULNOOT
explanation	MPWJOS
explanation of	LPWJOT
explanation of benefit	KMWKPV
explanation of your	PRPPPN
explore	POPPPQ
expo	MLON]M
export	KRZMNN
expres	NMOaOL
expressly	OOPSPP
ext	XPNONN
extend	GxHLKA
extend it	KaLONL
extend to	POPPPQ
extension	PaQIMG
extension .	ZUMLNI
extension ⏎	LNVOOQ
extent	OLOROT
extra	0MiTj<
extra .	LLOO_K
extract	NMOOOX
extraction	MMMaNK
extraction on	SMNWOL
ey	MNOPOX
eye	QFLMNb
eye test	OQOOOS
eyes	QcPLMC
f	0p;U9w
f .	]KPQNJ
f :	QNPOPR
f c	NSONOT
f employee's	PPPPPQ
f employee's addres	PPPPPQ
f g	ONSOPQ
f o	RTPOPL
f r	KOOWPP
f r ⏎	KOOWPP
f ⏎	BSGaKY
f ⏎ ⏎	OTORON
fa	FHNQMf
face	IOLOaQ
facebook	POOWOL
facebook !	OPPRPP
facebook ! ⏎	OPPRPP
facebook :	OPPTPN
facebook : sanyu	PPPQPP
facebook com	PPPSPN
facebook com barwangrice	OPPRPP
faciliti	PMPPPT
fact	NMOOOW
fact that	OOPPPS
fact that discussion	POPPPQ
fact with	POPPPR
fact with respect	POPPPR
factor	PQOOOQ
factory	NTNOLU
factura	MMYHNW
factura de	UONLOR
factura de electricidad	UONLOR
facture	^EKXJO
facture du	aNKION
facture n	UKK_MI
facture n du	OONXOM
facture n ⏎	XONMOO
facture ⏎	VONKOR
factuur	NLEgMM
fai	NOONOW
fail	nQOHK>
fail to	SNOOOQ
fail to report	POPPPQ
fail which	bTLLNE
failure	ROOQOP
failure to	RPONOR
failure to do	QOPPPQ
fair	EK^MOU
faire	[KWHLP
faire parvenir	^NMKON
fait	LaKJWM
fait à	RTNNNP
faith	POPPPR
faithfully	NMOOPW
faithfully ⏎	OMOOPV
fake	QPROPN
fall	u=>RSJ
fall away	ITM]NK
fall due	cLKKNM
fall due on	ZOLMOO
fall on	aFQLTK
fall to	[MMOOL
fall to be	VPNOPN
fall ⏎	PNPOPS
fallen	]LMNOM
false	QQNTOL
famili	^GOKIX
famili of	WMSNOL
famili who	aMOOOK
famili ⏎	NLONL]
familie	JgaFJC
famille	JRNZOM
family	Y[CUX;
family name	ORPPPP
family portrait	MOLTVM
family ⏎	NPSOWI
fancy	QQLSQN
fancy a	SNOORP
far	QVNNMP
far as	NXOONM
fare	MFL^ZJ
fargo	NOOVPN
farm	NRMWSI
farmasi	PPPRPO
farmer	SOSNOO
fast	DaHIO_
fast .	LRNOMX
fast food	POPPPR
fast food diet	POPPPR
fatca	OOPPPS
fatca filing	OOPPPR
father	QLLNOZ
father :	OJOOPX
father ⏎	OJOOOY
father's	MBOROa
father's name	NDOSO^
father's name :	OFOSOY
father's name ⏎	ONPPPT
fatigue	ONPOPT
fault	FYKaMI
favor	ONOOPU
favor of	NNOOPV
fax	DLKWLb
fax :	FKLVN^
fax : ⏎	GKMWNa
fax ⏎	PPPQPO
fay	O[OPOH
fay ⏎	O[OPOH
fb	ONPOPT
fc	MOMVOR
fd	MUSSPI
fdic	OPPPPR
fdic ⏎	OPPPPR
fe	HIMVM^
featherstonehaugh	MRXNOM
featherstonehaugh ⏎	OTSNON
featur	OQPPPP
feb	lTHBNH
feb .	GYGRRT
feb . the	MNXNOO
feb . ⏎	OFIPUa
feb ?	[OMNNM
feb $	WONOON
feb am	VLYLNL
feb and	RPJK^K
feb at	OMNNM[
feb feb	ROOOOR
feb for	MJ[NLU
feb mar	WLNMNT
feb mar ⏎	NNOONW
feb or	OUMNMS
feb so	VRONMN
feb to	IJ[KYM
feb to feb	KOULZJ
feb ⏎	_aQ9a;
feb ⏎ date	OVOPPM
feb ⏎ the	VOOOPN
febrero	]PLF]D
febrero .	XQLJMU
febrero de	NRQMaA
febrero de .	URTGWG
februar	CNS<e[
februar .	KUNK]J
februar . ⏎	QVRMQI
februar auf	OLZNON
februar und	LILNiI
februari	9U^DaP
februari .	H_WLMK
february	a)E?ij
february !	[NMNNM
february .	FYl5OP
february . a	NWOOON
february . after	MYOPNN
february . if	JYMOMT
february . it	JTQOOS
february . no	LPSOSN
february . please	QTRMON
february . the	PVHTJT
february . we	IWNNSQ
february . you	IaLRNK
february . ⏎	b4Z3Xd
february :	OETOJa
february : ⏎	OMOOMY
february ;	PMKKO^
february ?	XPMNLQ
february ? ⏎	WNNOOO
february am	JLMNMb
february am to	MNOONX
february and	HAGNjX
february and february	=FKMlZ
february and i'll	RLTNNQ
february and march	FOK]OU
february and the	TNULNO
february and we'll	VGLN]L
february as	QNNMNX
february at	O?UIGm
february at :	KNNONa
february at am	RNOONT
february at noon	NPOOSP
february at the	YKRMLQ
february between	NLOONY
february for	QPRNRM
february from	WFNOK[
february has	LMMaOO
february has been	LMMaOO
february if	OQOOVL
february in	PRTNOM
february in the	PRTNOM
february is	PQLWNN
february or	aOJNKM
february or the	aMMOOL
february pm	VKLKVQ
february pm ⏎	SMMMRS
february so	PSIVKS
february the	QKNOPW
february then	KUKNVQ
february to	PFLK_T
february to february	RNMOSQ
february to march	PMOOTR
february until	NMOPOW
february we	UUOOLK
february we'll	IVMWQL
february you'll	OTOPNQ
february your	MUJXLQ
february £	YMLVPG
february £ ⏎	ZNLWNH
february ⏎	eAK?WY
february ⏎ no	NOOONW
february ⏎ your	[GJNNW
february ⏎ ⏎	MNOOOX
fecha	[IIMMY
fecha de	VJLIN]
fecha de emisión	PMOMOW
fecha de nacimiento	ONOOPV
fed	KL_NOM
fed .	NNUOOQ
federal	KDNKMk
federal income	LMPNOY
federal income tax	LMPNOY
federal state	POPPPQ
federal state or	POPPPQ
federal tax	PNQOPR
fee	~"<sW#
fee .	WEFUaL
fee . ⏎	SMMNYM
fee :	IPQSOS
fee : $	NMOTPR
fee $	kJETJH
fee $ ⏎	fKGTLI
fee and	OOPPPS
fee for	PQPPPP
fee is	aILROK
fee is €	ZLNOON
fee of	gJWOK>
fee of $	WVMMNJ
fee r	PLNOOW
fee receipt	MNO[PL
fee rs	WIXKOM
fee rs .	aLNMPO
fee summary	OPPPPR
fee will	SPOOPO
fee will be	SPOOPO
fee £	TKXMNM
fee ⏎	HOX[OG
feed	PMXONM
feedback	NOOROS
feel	NNOPZL
fees	~:F^>E
fees .	NONNOW
fees :	NSNVOK
fees $	UQLVOJ
fees $ ⏎	UQLTOK
fees and	UKSLNS
fees are	SONNOS
fees for	aLKULF
fees of	WNNOOO
fees ⏎	_JKTNJ
feet	NSOPRM
fehlen	OJVLNW
feldman	PNONPV
fell	ZOMMON
fell due	aKNNON
fellside	HOXNXK
female	OVMJNU
female ⏎	OLOOOX
femi	JMXJKa
femi ⏎	LOQMMZ
femke	MUMWNL
fen	OWOOPM
fenc	WNNNTL
fence	TR_QM<
fence man	QNTNOO
fence weld	XOaKOC
fence weld llc	ZPTNOF
fennimore	LVNOOQ
fenwick	PMMOOY
fernand	NQOOOT
ferncliff	NXOOPM
ferrante	LOWMPR
ferreira	UQNTOH
ferry	TRNOOM
festgesetzt	]LQLOJ
festgesetzt werden	WNRMOM
festgesetzt werden €	WNRMOM
fetch	MVJJOZ
fetch it	LKNNPa
fever	QKNOOY
fever .	POPPPS
fever . he	POPPPR
fever ⏎	PNPPPS
few	QLMNQV
few week	NROPSN
ff	OOPOOT
fh	MSOONT
fhx	POPPPR
fhx :	POPPPR
fhx : uncle	POPPPR
fi	RSNNOP
fi ⏎	OVOOPN
fibre	MENOaQ
fibre has	MMOOYN
fiduciary	OOPPPR
fiduciary obligation	POPPPQ
fiduciary obligation of	PPPPPQ
fie	ORPOPP
field	UPLLLW
fifth	KLQO[N
fifty	LOMSWO
fifty only	NOOTPP
figur	MPOOOU
figure	UPROOK
file	VqBDFM
file .	[PLMON
file :	PRPOPP
file a	QQPPPO
file a claim	PSPPPN
file a ⏎	QOPPPP
file an	QOPOPP
file and	NSPPPP
file number	RMOOPS
file your	NPQNPS
file ⏎	QUROOJ
filed	NKMNO]
filed and	QOOOPS
filed and verifi	OOOOPT
filed u	OOOOPT
filed u s	OOOOPT
filed with	OOPPPR
filer	UNOMOR
filing	aJQHMP
filing acknowledgement	OOOOPT
filing acknowledgement number	OOOOPT
filing and	SOOPPO
filing jointly	LOUOPR
filing statu	OOROPQ
fill	@KJITo
fill in	IKUMNa
fill in the	LLNON]
fill out	MOOPOW
fill out the	MOOPOW
fill up	JTOOTQ
film	LRMQQS
fils	IULSOU
fils ⏎	KOMUOT
filter	KOPKP[
fin	D~QBJ?
fin le	IeLLNL
final	a/UaJQ
final balance	WMQRML
final balance is	XNRLOM
final balance £	UORLON
final bill	FMN]PS
final date	YOOOOL
final day	LLNNYS
final day for	NMOOYO
final demand	UMKUPN
final payment	aLLPOM
final total	PPPQPO
final total ⏎	PPPQPP
financ	HLNQP]
financ sourc	POPPPQ
finance	kIS>LO
finance ⏎	aIPLNL
financial	OLQQNV
financial advisor	OOPPPS
financial assistance	QOOUOM
finanzamt	LL[KNS
finch	OOLLN[
find	HDQRUa
find a	FMSNTX
find it	KGQSWS
find out	QMOPPR
find that	QNOOOR
find the	SPOOOO
findet	KJVMM[
findet am	KJVMM[
findet am .	NLVMNU
finding	OOPPPS
finding ⏎	POPPPR
fine	{G:YBH
fine .	RMNNNW
fine and	YONNOM
fine of	UQOOON
fine of up	PROOOP
fine £	WNMTNL
fine £ ⏎	POOUON
fine ⏎	VNNROL
fined	SOOOOQ
finger	]HPONN
finish	Iy:EXF
finish by	MSOPNS
finish on	OkFKOF
finish on feb	NZONLO
finish on february	VTNNMN
finish on march	MSMOWM
finkwik	VMMRPN
fiona	MNOQPV
fir	ONONOW
fir ⏎	ONONOW
fire	NVONKS
fire alarm	MQNPOW
fire department	OPOUPN
fire department ⏎	OPOUPN
firearm	M^NNOJ
firm	VQMOOM
firma	LIWTNR
first	Q"r&~a
first .	NUTONL
first $	QVMMNQ
first aid	NVNONR
first and	QMUOON
first being	VLSONN
first day	NRLMTR
first day of	PWONNM
first half	TNRRMM
first match	QMWMRL
first month	SDSL_L
first name	LQNNOY
first name :	OLPPPU
first name and	OOOPPS
first name middle	PTPPPM
first name ⏎	OUPOPM
first of	[PLMNN
first one	XPNNNM
first payment	UJaKNG
first payment at	LNaOOK
first payment on	aOLLOM
first prairie	OOWNNO
first three	NLNOaM
fiscal	NMOPPW
fiscale	NTXNOH
fish	LNPJXS
fit	Z[LPMB
fit a	ZNNNNN
fit a prepayment	ZNNNNN
fitnes	N^MQOF
fitt	NJ?Ys=
fitter	TINOYN
five	>q]IAJ
five days	SPSNOM
five minut	OSOPOO
five work	ROPNPR
five work days	ROPNPR
five year	GjMNLJ
five year .	KaOOOL
fix	WSMLPL
fixed	_hECKE
fixed for	SMPOOS
fixed rate	HZMOSO
fjord	MNNN]L
fk	NNYNON
fka	OOPSPO
fka bison	OPPSPO
fka bison stor	OPPSPO
fl	PKOPPW
fl ⏎	PKOPPW
flash	MOOQVN
flat	LaM=TZ
flat .	RROONP
flat b	RKOPOU
flat b ⏎	TNPOPO
flat ⏎	MSMNUO
flexible	MYNTNJ
flight	HCXCTf
flight from	QJRNTR
flood	FRTLLa
floor	FKQKHk
floor no	OOONPU
floor no .	OOOQPR
floor ⏎	OLPPOW
flow	LYNMRM
flower	LNNONa
flower rota	LOOONY
flown	UYKNMK
flr	PPPSPN
flu	KONNM^
flue	SQLXNK
flue swept	SMMXNM
fluid	MNOKPZ
fly	BoKSDM
fly on	LSOUNN
flyer	JSNNaK
flying	NPMM[N
fm	OOPTPN
fm ⏎	POPSPN
fo	LRMOOX
fo ⏎	SSOOOL
fois	PNKRYL
folder	KPTNNU
folio	HMNLPa
folk	PRNRRL
follow	fC?aCU
follow .	WNKSON
follow . ⏎	QPPPPO
follow :	MHUOOX
follow : ⏎	MHUOOX
follow a	POSOPO
follow account	ONOOPT
follow information	OOPPPR
follow on	SNMUOM
follow the	OWNNOO
follow up	OLOOOW
follow us	POORPP
follow us on	POORPP
follow usin	PPPQPP
follow usin facebook	PPPQPP
fond	XNMJOT
food	VT>QL[
food .	VNOOOO
food and	NOOPOU
food diet	POPPPR
food diet .	POPPPR
foot	NLSOOV
foot at	NMOPOW
foot at all	NMOPOW
for	KW<8}M
for %	KINNcM
for .	_KNJLR
for . ⏎	RNSMPQ
for :	QVJaLC
for $	AUUFjE
for $ .	IQSNXM
for $ will	JN[ONP
for a	:aBPaT
for a complete	PPPPPQ
for a free	MRKTUN
for a new	L[OONM
for a period	NQPPOR
for a review	VNOOON
for a year	K]NOQJ
for a ⏎	OOPPPR
for above	POPPPR
for above finding	POPPPR
for accident	OMPPPT
for all	KNMWRQ
for all of	KMNXSP
for an	LKMMMb
for another	Y]LMKF
for another year	SROOON
for any	QONPMU
for any breach	OQPPPQ
for any other	POPPPQ
for any purpose	ONPRPP
for any reason	POPPPQ
for any ⏎	OOPPPR
for anyone	HLNNdL
for anyone who	KMOOaN
for applicable	PPPRPO
for applicable return	PPPRPO
for apply	MOOONX
for apply to	MOOONX
for april	LOQOLZ
for beginner	QNTNMP
for being	NORNNU
for being a	OOPONU
for book	NOSQPO
for both	TPONOP
for box	PPPPPQ
for box ⏎	PPPPPQ
for by	INMdLK
for by february	NNN^LK
for calendar	QOPPPP
for calendar year	QOPPPP
for choos	WSMQNJ
for christma	SMSOQM
for collection	OOWLMQ
for continu	OOPPPR
for continu medical	OOPPPR
for current	PPPPPQ
for days	IWKJcI
for days .	IVNOUO
for days from	JSOOWN
for december	QONROQ
for delivery	FMNX[L
for detail	TQPPPM
for each	XSMMOL
for easter	MWOPON
for employee's	POPPPQ
for every	SONOSN
for example	PPPPPQ
for feb	ZLTLMN
for february	LIIbNQ
for february .	OOMWON
for five	OSPPOO
for five year	OSPPOO
for four	PONSNQ
for free	PSNOSL
for future	OPPPPQ
for good	TNOOOQ
for has	NLP]NK
for has been	JMP^NM
for her	PWOONN
for hire	OSPPPO
for his	LYOOON
for hour	OOPPPS
for i	PPPQPP
for i t	PPPQPP
for in	OQPPPP
for information	LKMLOa
for information ⏎	LLNMO]
for is	aLNNLL
for it	TCmLIG
for it .	IN_NOM
for it by	OOUOPO
for its	POPPPQ
for its own	POPPPQ
for jan	[IXNJL
for jan .	ZMNLOO
for january	UEFaMQ
for january .	OMQOOV
for jury	LLOOOa
for jury service	LLOOOa
for lett	MYOOOM
for march	WKNOMT
for me	SONOOQ
for month	PaJKPK
for month and	SVLNNN
for more	OTRNON
for more information	PPPPPQ
for mr	MQNTTM
for ms	PNOOUO
for new	KUONVM
for night	OPOOTN
for no	KWONPQ
for non	NWOOPL
for non payment	NUPPPN
for noth	NSPOTL
for noth .	NSPOTL
for now	UTMLMQ
for now .	UTMLMQ
for one	L[KMVK
for one year	NVOOON
for other	NNPPPU
for over	NNMNO[
for over s	NLNNO[
for part	OPPPPR
for paying	@OMfOO
for payment	UKHbNH
for payment by	JOM]OM
for payment ⏎	XNONON
for prove	PPPQPP
for prove of	PPPQPP
for purpos	OOPPPR
for purpos of	POPPPR
for recipient	NOOOPU
for recipient ⏎	OOPOPT
for renewal	LTOOVL
for residential	NOOOOU
for rs	LRTNOQ
for rs .	LRTNOQ
for service	OOPRPP
for shopp	MNTQOQ
for shopp at	PPPRPO
for shopp with	OOUOOO
for shopp ⏎	OOPOPS
for six	KYQOOM
for six month	MWOOON
for some	NLOOOY
for spring	VJOONT
for such	ONPSPP
for support	NOOSPQ
for tax	NMNOOX
for taxpayer	QOPPPP
for taxpayer ⏎	ROPPPP
for that	KOTVMO
for that .	NNNXON
for the	h1^R:]
for the benefit	POPPPR
for the christma	NMNTMU
for the company	OOPPPR
for the current	NZNNOM
for the first	VGFI^U
for the gate	QOTNOO
for the hear	POPPPQ
for the last	WROMLN
for the latest	QOPPPP
for the month	TI^PMG
for the new	LTLOOV
for the period	PUMPNO
for the price	JINNgK
for the purpos	OQPPPQ
for the purpose	OOPOPS
for the quarter	SOKVON
for the season	QNOONT
for the sole	POPPPQ
for the summer	RTOONO
for the tax	SONSPN
for the whole	LNN]NM
for the year	aHJTQK
for the ⏎	OTPPPM
for this	LaPJQH
for this period	NPOOOT
for this policy	PRPPPN
for those	MLRNMZ
for three	JXWNML
for three year	MUUONM
for to	OORNOT
for travel	NSOOOR
for twelve	J[SNLM
for twelve month	LUTONN
for two	?zPJW6
for two year	KdMNQE
for until	OTOOOO
for up	LHTOOY
for up to	LHTOOY
for which	YQKNON
for work	JcaFNC
for work ⏎	NaNOOE
for year	NZOOOJ
for you	ZOrE?A
for you .	JOaMOL
for you ?	aRKJMP
for you to	WTEVNM
for you ⏎	RPPPPO
for your	fK8NGb
for your busines	UONIOU
for your information	KKLQO_
for your order	WNMOMQ
for your patronage	OOPOPS
for your payment	NOOVPO
for your record	KLIVNa
for your ⏎	OQPPPQ
for £	VUCQaA
for £ .	WPOOMN
for £ a	QSOOOO
for €	SHQUTL
for ⏎	EKLXUV
force	KcKMMM
force until	N[NOOL
ford	MUOONR
forecast	POPPPR
forego	OMOOPV
foreign	IbMNNK
foreign country	OOPPPR
foreign postal	OOOPPS
foreign postal code	OOOPPS
forever	POPPPR
forfeit	YWMMMI
forget	BTImJI
forgivenes	ORPPPO
fork	QNXLON
fork ⏎	NOYMOO
form	4FID=~
form .	ROPPPP
form a	OUOPPM
form and	NPOROQ
form and ⏎	RPPPPO
form are	ORPPPO
form back	RQOONQ
form by	MKOOO[
form for	QOWONL
form if	ROPPPP
form int	ONOPPU
form int ⏎	OPPPPR
form is	NQOOPS
form itr	OOOOPT
form itr sahaj	OOOOPT
form no	OOPPPS
form number	NPOOPS
form number itr	OOOOPT
form of	LMOUPT
form or	OOPPPS
form s	ONPPPS
form s w	POPPPR
form to	GQSLN[
form to the	MOOPOV
form w	PNROOS
form w wage	OOOPOT
form w ⏎	QOSOPM
form you	OOOMOW
form ⏎	UUMOOL
form ⏎ ⏎	QOPPPQ
former	LOSNSQ
formerly	OOPQPQ
formerly known	PPPQPP
formerly known as	PPPQPP
formula	OOOORQ
formulae	POPPPQ
fort	HUMNRU
forth	MKOROW
forth below	POPPPQ
forth herein	PNPPPS
forth in	OMPRPS
forth in section	POPSPO
fortnight	]ULMJL
forty	MQORRN
forward	LHMRKb
forward to	MPUOOP
forward ⏎	MNNNPY
fotal	PPPUPL
foto	KXNNKV
found	S^PTK@
found no	MNaNNN
found the	LNTTNO
foundation	VONONQ
four	H[OJ[G
four of	SSONOO
four thousand	OOSRPN
four way	OOPPPR
four way stop	OOPPPR
four week	VQYNLG
four year	KXMTOM
four ⏎	NOONOW
fourteen	PNRSOM
fourth	ZOLNNN
fox	MSOQMS
fr	DELKNr
fr .	PMONOV
fra	NTNMOT
frai	RNHQST
frai de	TPMVNL
frai de €	ULMVOM
fram	PNPOUN
frame	SQOOOO
francaise	OSOMOS
francaise ⏎	OSOMOS
france	PIMSMZ
france ⏎	PHOMO^
franchise	YLOPPL
francisco	NNNOOW
francisco ca	OOOPPT
frankfurt	KNOMOa
frau	YVNg;A
frau brandt	LYNQGT
frau brandt rawcliffe	N]NLNL
frau brandt ⏎	OOQKKZ
frau dr	VTMNOM
frau dr .	VTMNOM
fraud	MUOOOR
free	)T)1~.
free .	LTFPbG
free . ⏎	TPOOQM
free for	SGNN]N
free hear	LLOO]M
free hear test	OLPPXN
free month	VTMOKO
free of	IMYLMY
free of charge	LQZMNM
free on	K[ONON
free plan	UONOPO
free to	AaMNYJ
free ⏎	QMONZK
freedom	NNNPSS
freehold	VNNNOQ
freight	ONNNVQ
fresh	OaKLML
fresh market	OOOOPT
fresh market sdn	OPPOPS
fresh market son	OOPPPR
fresh water	QPOOPR
fresh water £	QPOOPR
freundlichen	MRQNOS
freundlichen grüßen	MRQNOS
freundlichen grüßen ⏎	NRNOOS
freya	fKLLJM
fri	BF@jEj
fri dec	RLLMMa
fri jan	JMJPNb
fri ⏎	MNOOMY
friday	WAvC>Q
friday before	VLNOOQ
friday december	PLVLMV
friday february	MNaMMI
friday february .	KOaNNI
friday from	QPPPPP
friday january	MRSLKW
friday january .	LTVOOL
friday th	PMXMNO
friday ⏎	RSPPPL
fridge	KMXRNP
fried	OPPUPM
fried rice	PPPRPO
friend	COGWeK
friend .	WPNNMQ
friend of	FGJWeM
friend of the	JQNXVK
friend ⏎	PVNLOR
friendly	WPOMON
frist	S[ITLI
from	"U9&~|
from .	PLNOPW
from . ⏎	QJOOOX
from :	F_S[HE
from : hrs	NVOOOM
from : to	RNOOPQ
from : ⏎	PRPPPO
from $	FKJLiP
from a	PONQOS
from a source	POPPPR
from a third	OOPSPP
from account	JRYONN
from all	ONXRLM
from am	MNOOOX
from any	MOOPWO
from april	BZNLJa
from april to	KROOOV
from april you	OTPPOO
from april your	MJROOZ
from august	RPOPOP
from date	MMNPOY
from date of	MMOPPX
from december	TOTDOV
from december .	PWOLMQ
from december to	OSKMSR
from december ⏎	NMOOST
from feb	KNUOZI
from feb to	LPUOWJ
from february	NR>KVa
from february .	KOGJ_V
from february to	KMOOZQ
from february ⏎	ONNOMZ
from form	POPPPR
from form s	POPPPR
from its	PPPPPQ
from jan	GPUQRQ
from jan .	LKXNPS
from january	DVJ?eX
from january .	PWMHOV
from january to	JRLN[M
from january until	NMOOOX
from january ⏎	GNTMVS
from last	WOONNP
from line	QOPPPP
from line .	QOPPPP
from mar	SKSOVK
from march	VDOMNa
from march .	ZITOML
from may	LKTOQU
from me	RLNXNN
from midnight	OJMNN^
from monday	NOOPPU
from mrs	NMPSUN
from november	EK^SLS
from october	IMZNOQ
from our	KPSOTO
from pm	NLOONZ
from r	MONO_I
from st	NPOPOS
from taking	POPPPQ
from taking certain	POPPPQ
from the	_TBCI^
from the company	POPPPQ
from the date	NUOPPO
from the day	TSNOOM
from the estate	UOQNON
from then	OaMNOL
from then on	PZNNNL
from this	SOOOOQ
from to	P^GFRR
from to .	NSOOYH
from to ⏎	U]LMNF
from us	JIZNPT
from you	cY>QLI
from you .	TTGPNS
from you by	WNJOTN
from your	{b2T@?
from your account	MPUROM
from your bank	aSLNMI
from your card	^JKSMM
from your check	SPPPPM
from your last	QPPPPP
from £	@RISlF
from £ .	GSNN^L
from £ to	PSOXFQ
from ⏎	M_NNLM
front	gRPFOB
front and	QQLPUM
front and back	RMMQUN
front desk	LVVOKN
front of	QPPPPP
frost	TONNOS
frozen	SSPOPL
fs	NNOTOS
ft	HQLTWP
ft ⏎	NQOXOK
fuel	QOUJZG
fuelsave	POPTPN
ful	NJNPO[
ful ⏎	NJNPO[
full	LaN[HG
full .	IRJQNa
full . ⏎	MONTOS
full amount	ZOOMMN
full by	WMQMQM
full days	OPNXOM
full explanation	QQPPPN
full explanation of	QQPPPN
full fibre	MMOOYN
full fibre has	MMOOYN
full name	OPOOPS
full name :	OLPPPU
full on	QMLWOP
full payment	WNRMOM
full term	PRPPPN
full time	ONPPPT
full ⏎	MOOUOP
fully	<MMrTE
fully paid	FOMhLJ
function	ROOOOQ
fund	~@ZB@E
fund .	ZLMNOP
fund . ⏎	RQOOPO
fund $	]OMNNL
fund $ ⏎	]OMNNL
fund hour	UONOON
fund ⏎	KIaKLY
funeral	ZLG[NJ
funeral director	^NINOM
funkwerk	QQVLOM
funkwerk mobil	QQVLOM
funkwerk mobil ⏎	QQVLOM
furnish	OROOOS
furnish by	POPPPR
furnish to	ONOOPU
furnish to the	OOPPPR
furnish to you	PPPPPQ
furniture	MPNOOW
further	[BJgKG
further agre	POPPPR
further agre to	PPPPPQ
further agree	POPPPQ
further agree that	POPPPQ
further information	OOPPPR
further information please	OOPPPR
further notice	]LMNOM
further notice .	]LMNOM
furtherance	POPPPQ
furtherance of	POPPPQ
future	QKONUR
future development	POPPPQ
future development .	POPPPQ
fx	QSOOPO
fällig	jPA_H>
fällig .	[ZGJML
fällig . ⏎	WWJLNN
fällig am	eGMWMC
fällig am .	WMUNOK
fälligkeit	WNKMPS
février	_h-5a[
février .	Ka:HT^
février . ⏎	JQGNTa
février au	JXMMWM
février à	QGMLMb
février à h	PJNNNa
février ⏎	PQMKUR
fête	HRLLWV
für	raJ7EG
für ausbildungsförderung	MMaMON
für ausbildungsförderung ⏎	MMaMON
für das	_OIMNM
für den	TWMUND
für die	aMPHKU
für die monate	VMRNOO
für die zeit	QJSNOU
für ihre	XKQMOO
für sie	HaMMNT
g	>PDUEt
g .	PSMOOR
g . ⏎	MOOOPV
g dl	POPOPS
g dl ⏎	POPOPS
g g	PPPRPO
g g jalan	PPPQPP
g j	PNPPPS
g jalan	OPPNPT
g jalan setia	PPPQPP
g t	PPPSPM
g u	PPPQPO
g ⏎	GMNTK_
g ⏎ ⏎	OOPQPQ
g'day	IaLNSN
ga	PSMMMV
ga ⏎	MNQNOW
ga ⏎ ⏎	PMONOX
gain	UNONOQ
gal	fJIISK
gal ⏎	UOOQON
galette	OKI[XJ
gallagher	OOPPPS
gallery	RNOPOS
gallon	VPPOMO
galway	VORMLQ
galway ⏎	QOTMMS
game	PWML[F
gap	VQLOOO
gaps	SLOPSN
garag	LROONV
garage	XVJNKO
garage ⏎	PQOMNU
garanti	ULMUON
garantie	JfRJKH
garbage	VOOPOL
garden	VIHSK[
garden condominium	TNNONR
garden condominium corp	TNNONR
garden waste	QMMRNU
gardenia	OOORPR
gardenia bakeri	OOPPPR
gardenia bakeri kl	PPPSPO
gardenia's	OOOOPT
gardenia's product	OOOOPT
gardenia's product is	OOOSPO
gareth	NWNOOO
garlic	OMOPWN
gas	UX:YHX
gas bill	WOOMPM
gas charg	QOPOPR
gas main	NMOPNX
gas safety	PaNOMK
gas safety record	J_NOOL
gas used	UOONPO
gas ⏎	NYMTMK
gate	][OILE
gate .	YZSHKH
gate code	YJNQMQ
gate on	OPTNOO
gate ⏎	SLNOWM
gave	EZXIMT
gave on	MMNOM]
gave us	OPSNSM
gave you	L[OOOL
gaz	SNONOU
gb	NePEQH
gb lv	OOPPPR
gb lv ⏎	OOPPPR
gb ⏎	OWOOPL
gbr	NRONOT
gd	MONNM[
ge	NRONOT
geachte	WNSFLU
geachte heer	OTWKNL
geben	aNIMNR
geben sie	XKMNNT
gebühr	XNMMOP
gebühren	RNNOPS
gee	OMONOW
geehrte	GSXTFS
geehrte frau	DP[UFU
geehrte frau brandt	RTHJLa
geehrter	][ONHD
geehrter herr	][ONHD
gegen	]KPKXE
geht	YNSLOL
gel	TONPPO
geld	WHWRNJ
geldig	LaNMNK
gemeente	KUQWJN
gemeindesteuern	]KUMNH
gemeindesteuern ⏎	]KUMNH
gen	POPMOT
gender	NUNNOQ
gender :	NNOOOV
gender : male	POPPPS
general	:dHRSU
general counsel	POPPPQ
general counsel ⏎	POPPPQ
general hospital	NOOTPP
general instruction	ROPPPP
general instruction ⏎	ROPPPP
general insurance	KVUNON
general insurance ⏎	LRVNOO
general ⏎	PLOOPU
generally	ONPRPQ
generally available	OOPPPR
generally available to	PPPPPQ
generally known	POPSPO
generat	WRMTOH
generat receipt	ONOYPK
generation	ROPPPO
gent	KNL^NO
gentle	VPOOOM
gentleman	LNOTOT
gentlemen	MUPPPO
gentlemen :	PPPPPQ
gentlemen : ⏎	PPPPPQ
georgia	PQPPPP
geparkt	UNNOOQ
geparkt zu	UNNOOQ
geparkt zu haben	UNNOOQ
geprüft	RKRWMM
geraghty	TKTOOO
germany	QQPOPP
gern	QZLMOM
gesamt	]MLLNP
gesamt €	]NLLNN
gesamt € ⏎	]NLLNN
geschlossen	VKMNNU
geschlossen .	VKMNNU
geschäftsführer	LOONPX
geschäftsführer :	LOONPX
get	@2o<~'
get a	IITPaH
get a free	OOPRSN
get a ⏎	OOPNOU
get an	ROOOSN
get free	NOOPUO
get in	NNUNNR
get in touch	NPUOOO
get it	_PMKNL
get it to	VNQMOO
get on	IQVNUM
get that	VQOOMN
get the	MQVLSM
get you	OTOOOO
get your	RNOOSO
get £	KLXNXK
get ⏎	OPPQPP
getilgt	WNRMOM
getilgt €	WNRMOM
getilgt € ⏎	WNRMOM
gets	kJQJP@
gets you	STRNMM
gett	E[TJVL
geyser	TMOVOL
gf	PPPPPQ
gg	LYNMNR
gh	LWOPOO
gh ⏎	MWOPOM
giant	TNOPOO
gibt	GMKM[Y
gibt es	IOMNaR
gift	2wEeGF
gift card	8rPUGK
gilt	KZMNNS
girl	[EHcIL
girl hostel	VKLYNK
giro	XNLNOQ
give	AuKHFP
give blood	MNOOL[
give it	GVVULL
give it back	PPMWON
give me	KSOTON
give the	QUNQLN
give us	KYOONP
give us a	KYOONO
give you	YITG[I
give you a	MQNOPT
given	_cBDHQ
given name	MkNMN?
given name prenom	PUPPPM
given name s	OVPOPL
given name ⏎	OaOOOG
given relief	PPPRPO
given relief ⏎	PPPRPO
given to	QLNMZO
given under	SNOOPQ
given ⏎	OOPPPR
giving	HNbGTL
giving you	OUVMOJ
gl	OSPPOP
glas	RMTNPO
glass	OLMPTT
global	SPPOPO
glucose	POPPPR
glycin	OMLUNT
glycin ⏎	KNMWOU
gläubiger	RNMMPV
gläubiger id	SONMPT
gm	ONPXOL
gm ⏎	OOPTPO
gmail	TNOPOP
gmail com	TNOOOQ
gmail com ⏎	TNOOOP
gmbh	PJPTOT
gmbh ⏎	TKMUOQ
gnaw	POPPPR
gnaw and	POPPPR
gnaw and burn	POPPPR
go	kM*PfH
go !	YMFYMN
go ! the	ZNHUMN
go .	SOIUUL
go ahead	FNL[ZL
go ahead .	JLMaUM
go back	RMSMUM
go back to	NUQOON
go by	TSNOPL
go into	ULRMQN
go on	SYJORJ
go out	IMMKS_
go out on	NHOMR[
go paperles	RPORPN
go paperles ⏎	QQPPPO
go to	ODMRKa
go to the	[MNNOM
go to www	QQPPPP
go to your	MFVNOZ
go to ⏎	QPPPPO
go up	SPPLSM
go ⏎	KNOWSO
goes	YHqFCE
goes back	PQ[KNK
goes back to	MUYLMK
goes on	GRUTON
goes out	XNPNON
goes out on	UNQNOO
goes to	oBXJKC
goes to the	UJYMNM
goes up	NPPOPT
goes up to	PQOPRN
going	CdVLa5
going back	JMaNLN
going to	XNLSOM
going up	SNOOTN
gold	aOOOOH
golden	QQMSSJ
golden leaf	RONTON
golden leaf day	RONTON
golf	MaJTLI
golf club	VLMVNM
golf club ⏎	VLMVNM
gone	8mVTQ?
gone .	KURSNM
gone . ⏎	JSSTNM
gone by	MXNOON
gone on	JYMOTO
good	<~8Ua6
good .	OROOOQ
good after	NWOOON
good and	TKOPPS
good and valuable	ONPPPT
good faith	POPPPR
good for	CfLLWH
good in	OOOOPT
good in good	OOOOPT
good news	PKYXLH
good news !	NROORO
good news about	LLYTOL
good order	NOOLPX
good order condition	OOOOPT
good sold	MNO_OG
good sold are	MNO_OG
good tax	PPPQPP
good tax amount	PPPQPP
good through	I_LNWG
good until	IbKGXK
good until .	LYNKSO
good up	MTMOUM
good up to	MTMOUM
google	TOONPP
got	4Oar=S
got a	RSMNPP
got it	VIJ]NL
got your	DNRZKW
gotten	TNNOPR
gotten progressively	POPPPR
gov	PMOOOU
gov form	QOPPPQ
govern	MQORPP
govern by	MQPRPP
govern by and	ONPPPS
govern law	NRPSPN
government	AZKSNX
government of	JaLJNR
government of india	NMOOOX
government of maharashtra	PVPOPM
government ⏎	NPNOPU
governmental	OOPRPP
governmental agency	POPPPR
govt	OKOOPW
govt .	OKOOPW
govt . of	OMOOPU
gp	OTNONQ
gpa	NMOOOW
gr	MSMUOO
grab	FTMKaO
grace	aPMINJ
grace period	RSOOON
gracia	aRMMML
grade	jNOMK@
grade :	WNOOON
grade ⏎	VMSMOO
graduate	TNOOSM
graduation	ONPOOU
graham	QNONOT
grand	KINOWW
grand total	KNNSOV
grand total ⏎	NOOUPO
grandad	UMNNRR
granite	OUNMPQ
grant	=miFJ=
grant .	S[LMMK
grant on	OQVNOM
grant to	OSNPPQ
grant ⏎	NPROPP
graphic	QOPOPQ
grateful	[MMNOM
grati	GZHJgF
grave	QTNOPO
great	MSMTPP
great britain	OROOOQ
greater	TOPOPO
greater .	RPPPPO
greater . ⏎	RPPPPO
green	VZEOUG
green tea	PPPRPO
green tea ⏎	PPPQPO
green ⏎	MLNQTU
gregory	TNMOOS
grey	EOLWM]
grid	ROTOOM
groet	J_VKKK
gros	CE{JII
gros c	POPTPN
gros c rm	PPPRPN
gros earning	NNZOPL
gros income	POPPPR
gros pay	KNaNOJ
gros pay ⏎	MNZOOM
gros ⏎	MOSOOS
ground	OLHIU^
ground floor	NOONOW
ground floor no	OOONPU
ground rent	aMMMOM
group	ISHMKd
group :	OUPPPM
group ⏎	TJNNOX
grove	LLNORZ
grove ⏎	OOOPPS
grown	ZGSNMQ
grown ups	QLTNMR
growth	KOMNO]
grundschule	VLNNNU
grupo	MLOOVS
gruß	JeKMNK
gruß ⏎	MaLNNL
grüße	LXJWMM
grüßen	MRQNOS
grüßen ⏎	NRNOOS
gs	NOOOOV
gst	V:>~U"
gst %	OQMdMB
gst % :	NOOTOP
gst % $	VPPLPN
gst % includ	PPPQPO
gst % rm	OPPSPO
gst % ⏎	MOOaOI
gst .	ROOUPL
gst . ⏎	POPSPN
gst :	MLNbOH
gst : rm	OOPUPM
gst : ⏎	NNOZOK
gst $	PNKSWM
gst $ ⏎	PNKSWM
gst act	OOPVPM
gst act ⏎	OOPVPM
gst amount	PPPLPT
gst analysi	PPPRPO
gst analysi good	PPPQPP
gst c	PPPSPN
gst d	NOOUOO
gst d :	OOPTPP
gst gst	PPPQPO
gst gst ⏎	PPPQPO
gst id	LNNdNE
gst id :	NOO[OI
gst id no	OOOVON
gst id ⏎	PPPRPO
gst inclusive	OPPUPN
gst ld	OOONPT
gst ld :	OOONPT
gst no	QMO]OH
gst no .	SOPRPM
gst no :	NNOZOL
gst no ⏎	PPPRPO
gst payable	PPPRPO
gst payable %	PPPQPO
gst reg	NNN[NM
gst reg .	ROOSPL
gst reg :	PPPSPN
gst reg no	NOOTOP
gst reg ⏎	OPPRPP
gst registration	OPPTPN
gst rh	OPPSPN
gst rh ⏎	OPPSPN
gst rm	NOOWON
gst rm ⏎	NOOVON
gst s	PPPQPP
gst sr	PPPQPO
gst sub	PPPKPU
gst sub total	PPPKPU
gst summary	KMNfNF
gst summary amount	NOOaOJ
gst summary amt	OPPTPM
gst summary ⏎	OOOPPS
gst ta	PPPRPO
gst ta ami	PPPRPO
gst tax	RPPQPN
gst total	PPPQPO
gst ⏎	TDK^SK
gst ⏎ cash	OPPTPN
gst ⏎ discount	OOPTPN
gst ⏎ gst	OPPLPU
gst ⏎ item	PPPQPP
gst ⏎ round	OOOWOM
gst ⏎ thank	OPPRPP
gst ⏎ total	QOOPOS
gst ⏎ ⏎	OPPUPM
gstin	MPOLOY
gstsummary	PPPNPS
gstsummary amount	PPPNPS
gstsummary amount rm	PPPNPS
gt	PTPQPK
guarante	IaMOLS
guarantee	OqLMBF
guardian	RMOOOS
guest	KNPJWV
guest :	OOMKO[
guest signature	PPPPPQ
guest signature ⏎	PPPPPQ
guest ⏎	TPPLPP
guide	OQPPPP
guidelin	NONPPV
guildhall	SOONMS
guilt	TNOTOL
gulf	OTPOPO
gumleaf	NNNTNT
gumleaf power	NNNTNT
gumleaf power ⏎	NNNTNT
gun	PQNTON
gunsten	OJcLNK
gute	HUXVJK
guten	QVLZJI
guten tag	QVLZJI
guten tag frau	NUH]MK
guten tag herr	RQTMNN
guthaben	7J}INK
gutschrift	GKcLMQ
gutter	GNMT]M
guy	ZQNNOK
guys	ZMNNON
gwen	KMUMMZ
gy	ONPQPR
gym	RMMM[N
générale	PMNLOZ
gültig	EpIJJO
gültigkeit	K^LKNR
gültigkeit .	LYLLOS
h	c&4f@}
h .	MDJNGp
h . ⏎	PIMLMa
h $	RVPNPK
h in	OMNWUK
h in a	QMNXOM
h m	ULNUOM
h on	MNNUOT
h à	SMNMNX
h à h	OMNNNY
h ⏎	QBOCGs
h ⏎ date	SPOPPO
h ⏎ ⏎	MMOQPW
ha	EIa]LI
haben	N_]OFA
haben .	RSIWNM
haben . ⏎	TLJYNN
haben sie	IMdKMM
haben wir	Q]IRMJ
hackney	NSPPPO
had	YT=DWa
had a	SOMOVL
had been	QRMTNN
had no	SQNOOQ
had the	OTOOOO
had your	VMTNNL
had £	UMKMOW
haddad	OSONOS
hae	OPPRPP
haftpflicht	JQTNOT
haggi	JONN[Q
hail	JOXNOS
hail damage	KOZOPO
hair	VZNNNF
hairdresser	YONONM
half	~->Iu)
half hour	JQNWSM
half of	RNNZLL
half of the	YONNNN
half off	ILNNcK
half price	QMJKfG
half price .	PMONZM
half term	VNMNUM
half year	cIJKMR
half yearly	TNUNNM
halfway	KUVOMN
halfway through	KUVOMN
halifax	QOSNOP
haliford	YPMNRK
halina	OTOPPO
hall	RP=GOk
hall .	TMNONT
hall february	MMONRV
hall on	NONQOU
hall ⏎	]MLMOO
hallo	F_aSFA
hallo frau	KRWSMM
halv	[NNKNP
ham	LOOPNW
hamburg	NKMNO]
hammer	NNXQLP
hamper	LMTOTP
hand	aVQJ@M
hand .	VTMONM
hand and	OOPPPR
hand by	TQNPPN
hand in	VQLNOP
hand it	LR_MKK
hand out	TKKNOY
hand the	QSOONP
hand your	KaTMNJ
handl	RMLWNO
handle	PQPPPO
handy	QTVKML
hang	LQKVNT
hannah	KMWLNW
happen	eMKILN
happen .	QNSLOT
happen next	SQNOPO
happy	T_YG?N
happy to	ZPOOMK
har	NOOMPW
harbor	LMORPW
harbour	KaGQTH
harbour council	TVNNNL
harbour council ⏎	TVNNNL
harbour office	MRMYOM
harbour saving	MQOORS
harbour saving ⏎	MQOORS
harbourmaster	SMLYOM
hard	XHMMNW
hardship	XNNTOH
hardware	KMMYXI
hardware trad	PPPQPO
hardware trad ⏎	PPPQPO
hardware ⏎	OOOWPL
harm	TNNOOQ
harold	QLOOOW
harriet	MNOOOY
harrogate	OKVORO
harrow	MNMOOZ
hart	NKSOOV
hartley	RVNOOK
harvest	KUONPS
has	>UW~"R
has a	IDRLPd
has a bleed	POPPPR
has been	+6^~=Q
has been .	NOSNOT
has been approv	LNVMOS
has been employ	ONWPPM
has been made	RLONNW
has been receiv	_LMMOK
has been renew	TTNNON
has been withdrawn	LNSVON
has chang	SVNOOK
has chang please	QQPPPO
has come	HOPSSS
has days	NVOOPO
has given	WINOOS
has gone	LXMTOM
has had	OOPPPR
has no	OSPPPN
has not	[PNJNO
has not been	YNNKNQ
has now	NNUNNR
has paid	MPNZNL
has participat	ONOOOV
has participat in	ONOOOU
has pass	MTSOON
has reach	LMLSRU
has to	a_BIIM
has to be	aVEKKO
has ⏎	OOPPPR
hasn't	e]GHHG
hasn't been	VaJLKM
hasta	VeJFQD
hasta el	Y_KHMH
hasta el de	RaMKNI
hat	_IVXDE
hat sich	TLL^KK
hatchback	VRRNOI
hatchback ⏎	UTOPOJ
hate	K^MNPL
hauptversammlung	SMVMNM
hausverwaltung	PFlILJ
haut	OQYMOK
have	[qDEBH
have .	KM]NON
have a	]JBULV
have a need	POPSPO
have a ⏎	OOPPPR
have acces	POPPPR
have acces to	POPPPR
have agre	JNYOOQ
have already	PQNSPN
have any	MUONOR
have any question	NTONPQ
have been	9LEsVN
have been due	DMNcOO
have been made	OOOTPO
have been paid	MNUOOR
have both	LMVOSN
have chang	ROTOPM
have come	QNQNNS
have coverage	K[MOPN
have days	RMONOT
have enter	QOPPPP
have enter into	POPPPQ
have execut	NQPPPR
have gb	KTNOVM
have gone	MWOPON
have had	QULOOP
have it	M^[IJG
have it back	MTTOON
have it before	TOOOOO
have it by	OLXNOP
have moved	TNROON
have no	SMNQNR
have not	[KMNNP
have noth	HPO[PO
have notic	OQPPOR
have notic them	POPPPR
have receiv	OGaNNS
have taken	UNOOOP
have the	INcFPP
have the information	POPPPQ
have the mean	POPPPQ
have the money	VOPNON
have the right	RPOOPQ
have this	YNNNOM
have to	Y^FNMG
have to be	KZKOOR
have to do	LLXOOQ
have to pay	ONMXOO
have two	KKOO[P
have until	WKLSSM
have you	MKMNaM
have your	eHKJRL
have £	KNXLNU
have £ to	LOYNON
have ⏎	OPPSPO
haven	RQONTL
haven't	RgEKLK
haven't been	PVOONN
haven't paid	[MNOOL
having	QWQIKS
having its	OOPPPR
having its principal	OOPPPR
hawthorn	UMQNPO
haya	SOOQON
hb	TNKSMS
hc	UOONON
hd	OUOOOO
he	ODbQCV
he also	POPPPR
he also report	POPPPR
he ee	ONPQPR
he is	WOOOMO
he ⏎	PMOQPT
he'll	HNUML[
he's	RNYMNN
he's coming	POTNOP
head	[WLTN@
head .	VNMOVJ
head of	ONOPPT
head up	OaLMJM
headquarter	RPPOPO
headteacher	RLOOOU
health	EaQDAh
health and	OOONPU
health care	NOOVPO
health form	NKNOM]
health fund	IKSWNT
health fund ⏎	KMVNOU
health insurance	O]ONOH
health medical	SLKNOY
health medical scheme	SLKNOY
health plan	UNNNPP
health plan ⏎	RNNOPT
health ⏎	ROKMNY
healthcare	OMPOPV
hear	?bEUUP
hear about	LMOVOS
hear from	JVLNRT
hear from you	MXMNTL
hear noth	KVTOON
hear test	OLPPXN
hear your	MROPOS
hear ⏎	MONOTR
heard	RTOKQO
heard from	STQLNM
heard from you	STQLNM
hearse	OONXOM
heart	OROOOQ
heat	CNXVaF
heat cool	MSOSOO
heat cool ⏎	MSOSOO
heat ⏎	TOTMOM
hebt	QPPYKK
hedge	PQOOMU
hee	PPPQPP
heeft	GPR^ML
heer	LTWKNP
height	RROSOK
held	G7[Ge[
held in	LHLOVa
held on	LLUORR
held until	SGMN]M
held ⏎	QNSMOQ
helen	ROOOPQ
heliomar	NPSPOP
heliomar engineer	NPSPOP
hello	UU]F<X
hello from	SPNMMU
hello mr	SPXKNL
hello mrs	HPRXON
help	QQSDST
help .	ORNLNV
help is	SQOPON
help was	MSTNON
help with	PQPPPP
help you	PPNOVM
help ⏎	XOOMON
help ⏎ week	WOOMOO
hemi	LVNSON
hemoglobin	POPPPR
henara	OPPRPO
hendrick	HM[KNW
hendrick ranch	IN^LOQ
hendrick ranch partner	IN^LOQ
her	^YDQGM
her by	KYOOMQ
her employment	POPPPR
here	mGW<UD
here !	RNNNTQ
here .	VORHSN
here . ⏎	OPPPSO
here by	dLJMNK
here by january	XOMNON
here if	QOPPPP
here if you	QOPPPP
here to	QPPPPO
here to help	QPPPPO
here ⏎	QOPPSN
here's	b;SHcD
here's a	RIMO[N
here's how	WI[KNM
hereafter	PNPPPR
hereby	LDLMNj
hereby acknowledg	OOPPPS
hereby acknowledg the	POPPPR
hereby acknowledge	POPPPQ
hereby agre	OOPPPS
hereby agree	OMPRPR
hereby agree as	ONPPPS
hereby agree that	PPPPPQ
hereby certify	ONOOPU
hereby certify that	ONOOPU
hereby summon	NNPPPU
hereby summon to	NNPPPU
herein	MJQQOY
herein .	ONPRPP
herein and	OOPPPR
herein as	POPPPQ
herein as the	PPPPPQ
herein the	POPPPQ
herein the parti	POPPPQ
hereinafter	LRONOW
hereinafter referr	NTPPOO
hereinafter referr to	NTPPOO
hereof	VMNOOQ
hereof and	PPPPPQ
hereto	OMPPPU
hereto .	POPPPQ
hereto and	POPPPQ
hereunder	OMPPPU
hereunder .	POPPPQ
hereunder shall	ONPPPS
hereunder shall be	PNPPPR
heritage	KONSOV
heron	GSQLTU
herr	W{OE><
herr adomeit	KXSNNM
herr adomeit ⏎	KXSNNM
herrn	FRKYOU
hers	NVOQNN
hes	OMONOW
het	aZSE@N
het bedrag	TKaHML
het niet	[NNMON
heur	XMONOO
hey	PaMRND
hg	MWOOPM
hgt	N[NNNM
hh	NQOQOR
hi	ySUF"[
hi all	[RNNMK
hi anke	NQTOOO
hi anneli	TVFLLY
hi anneli your	LRNKOY
hi anneli ⏎	SUMOOM
hi its	QLNPNW
hi margaret	PNI[ON
hi mr	PPMOOV
hi mrs	MQMXOO
hi tanvi	bILNLN
hi there	NONPVO
hier	TOOSOM
hiermit	S]HLMN
high	OHLKPa
high commission	VOQOOM
high commission consular	MTROPN
high school	KKOSOY
high school ⏎	MNOOOW
high street	NMOPQU
higher	RPPPPO
highland	MOOOUP
hilary	QSOOOP
hill	UDDKX^
him	NJUQKV
hin	OPPRPO
hin .	OPPRPO
hin . ⏎	OPPRPO
hinge	YMNMMR
hire	gbHKJ:
hire of	VTNOOJ
hire £	^NMNML
hired	RROPOO
his	TTI[HK
his her	POPPPQ
his her employment	POPPPQ
his request	POWPPK
history	RKMSOU
history of	PPPPPQ
history ⏎	OPOOPS
hiya	CUSUTL
hk	OOONOV
hl	PSQPPL
hm	MLLNO]
hm revenue	NONOPW
hm revenue custom	NONOPW
hn	MOOUOP
ho	KYNUKN
ho :	OOPPPR
hoa	MKNWOT
hobart	TUMNOM
hodg	OOPPPR
hoeft	CJOkLL
hoekstra	G]JaLJ
hoekstra ⏎	G]JaLJ
hogar	VMNROO
hola	LTUGSO
hold	P@eMJT
hold a	LTNUON
hold for	MMMNNa
hold it	ZHQMTK
hold it until	QKSNUN
hold on	KQPVOO
hold the	TNQONP
hold until	OROOSN
hold until february	OROOSN
hold your	[OQNNI
holder	LfdBFA
holder :	MbUKLE
holder : mr	NWOOPM
holder of	PSXMOI
holder ⏎	KL[NMT
holder's	O[POPH
holder's signature	O[POPH
holding	MOTPPP
holiday	NEoKIJ
holiday .	RJXNMQ
holiday :	LONUSO
hollow	XLQPLN
holloway	MZSMPJ
home	WFANQc
home .	TGPLM[
home . ⏎	RMTOOP
home :	OOTPPO
home addres	OOPPPS
home addres number	POPPPR
home affair	NKOOOZ
home and	YMNOOM
home help	WOOMOO
home help ⏎	WOOMOO
home in	GPQWLU
home in your	KPSOOS
home insurance	NWOPPL
home loan	QRVMNL
home loan ⏎	PRVMOK
home on	SROONP
home or	OQPPPP
home with	LTOSPM
home ⏎	ZRLMLN
homeowner	PUOOaB
homeowner association	VOSNOK
homeowner association ⏎	UOSOOL
homestead	GQZMSM
hon	VRKRLO
hon .	VRKRLO
hon . treasurer	TSNSMK
honda	NNNNOX
hone	ONOPPT
hong	OSOSOM
honour	TXLMNL
hook	PWOONL
hope	VIQRFY
hope the	QPORON
hope to	KPPONY
hora	OPLJM]
hospital	I<@dBv
hospital ⏎	UCINKg
host	R^MLNJ
hostel	UIVVLI
hot	H]SMSI
hotel	MUYKPJ
hotel ⏎	QLWETS
hotmail	PPPQPO
hour	JRf6J^
hour .	NUSMMQ
hour . ⏎	USNONM
hour :	JOVOPS
hour $	SOQOPN
hour a	MOOPTR
hour amount	POPNOS
hour amount ⏎	POPNOS
hour and	POPPPR
hour at	RKRVNK
hour at £	TNNWOK
hour before	NMOOOW
hour before .	NMOOOW
hour late	IOZOPN
hour of	OSVMTG
hour on	NRNOOT
hour or	NKOPOY
hour per	PONPPT
hour rate	ONYOOL
hour work	LOYOOO
hour £	ZOMLON
hour £ ⏎	XPNNON
hour ⏎	]LPLNM
hour ⏎ ⏎	SOOMPR
hourly	OPRPPP
hous	RIlCQE
hous association	OOTNPP
hous association ⏎	OOTNPP
hous benefit	UNTLON
hous society	UOOOPO
hous society ltd	UOOOPO
house	UOWL_9
house .	QPLRXJ
house and	RNOOOS
house ⏎	NRQQUH
household	WFLIMa
householder	MLOO[N
householder ⏎	MLOO[N
how	XLXIGS
how much	VOMTOJ
how much energy	RPPPPN
how to	PROOOQ
how to avoid	PPPPPQ
how to contact	OQPPPP
how to get	QPPPPP
how we	MMOOOX
how you	ROSOON
however	OMOROT
however that	ONPRPQ
however that the	PPPPPQ
hp	ROPOPP
hq	NTOPOP
hr	DUgFGR
hr .	OPPRPO
hr . hin	OPPRPO
hr ⏎	OSRMNP
hrb	LOOOPX
hrs	OM]FLU
hrs ⏎	NM[JMR
hs	NNONOW
hst	WNNLRN
hst $	YNOMOO
hst $ ⏎	YNOMOO
ht	POOOPS
htm	NLOOOY
htm confidentiality	OOPPPS
htm confidentiality agreement	OOPPPS
htm ex	POPPPR
htm ex d	POPPPR
http	RQOOPO
http :	RQOOPO
http : www	ROPOPQ
hu	POPPPQ
huat	NQPPSO
hub	YOONOM
hue	MRNNNW
hugo	SJNLNZ
hui	PLLMXS
hui min	OMLMXT
hull	INNO]N
human	NMOOPX
human resourc	NMOOPW
hundr	IIRaLT
hundr and	MNOWOO
hurry	YJKMaJ
husband	L[NOOM
hut	XMJUJR
hx	ITSONS
hx :	POPPPR
hx : smok	POPPPR
hx of	POPPPR
hx of surgery	POPPPR
hy	OOORPP
hydro	YNKQON
hydro ⏎	VNLROO
höhe	KM_MON
höhe von	KM_MON
i	pcdA'A
i .	LQOPOU
i :	PPPQPP
i a	OMPPPT
i agree	POPPPR
i am	DOYONX
i am delight	OOQOPQ
i am pleas	MLSRPR
i appoint	NNOPPU
i appoint my	NNOPPU
i c	OOOMPV
i can	PVOONM
i can't	XPONNM
i certify	OMOPPU
i certify that	OMOPPU
i do	VRMNON
i don't	XPNONM
i e	[MKQSI
i e .	[MKQSI
i ee	PPPRPO
i give	NNOPPU
i have	SNMNLX
i hereby	ORPPPP
i hereby certify	PPPPPQ
i i	ONPSOQ
i is	OOPRPP
i is or	OOPSPO
i know	YMONON
i must	LVTNOM
i need	ZONONM
i owe	FObLOO
i owe you	FObLOO
i shall	VQOONM
i t	PPPQPP
i t product	PPPQPP
i the	ONPOPU
i understand	PSPPPN
i will	MPYNOM
i ⏎	LQMYMP
i ⏎ ⏎	PSPUPI
i'd	eNOJJK
i'd be	WNNOOO
i'll	F>tMLO
i'll put	KK_ONN
i'll put it	KK_ONN
i'm	_HlP=@
i'm afraid	RSTNML
i'm afraid .	SPTNMN
i'm sorry	SQPOON
i've	fRIZDA
i've been	MWOPON
ia	MNOOPV
ib	NSPMNT
ib ⏎	O^QOOD
iban	OHYHNZ
iban :	RMNKOY
iban : de	ONNLOY
iban de	NNTOPQ
ic	ONOOOU
ic ⏎	PPPPPQ
ice	QNTRMN
ich	[XJIIQ
ich den	LbLMNJ
id	4LDOE~
id .	VLORMP
id :	=CORLs
id : de	LOONPX
id : p	NRPOPQ
id : ⏎	EKPZNX
id card	QQOOOQ
id no	MORUOO
id no .	OKSOOT
id no :	OROTOL
id no ⏎	PQPQPO
id number	NTROOM
id number state	PPPPPQ
id ⏎	E[QSLP
id ⏎ tax	PPPRPO
id ⏎ ⏎	OOOQPR
idea	LROQOS
identifi	POPSPO
identification	IPLLMc
identification authority	OMOOOW
identification authority of	OMOOOW
identification card	OSPOPO
identification no	PPPPPQ
identification no .	PPPPPQ
identification number	MPOOOV
identification number ein	POPPPR
identification number ⏎	PRPPPO
identifier	OOOOOT
identify	QNPPPQ
identity	KRMLM]
identity card	NMNNNZ
identity card ⏎	OHOOOa
identity number	PKPPPV
ie	MNMSNW
ie ⏎	POPSPN
ies	NNPRPR
if	ye""ij
if a	IOOXOR
if any	OOIXNR
if any of	TQOOPL
if any ⏎	PPPPPR
if anyth	SOOOPP
if at	TOOPOO
if check	OOOOPT
if check ⏎	OOOOPT
if different	POPPPR
if it	VRXKJK
if it is	MWPPPM
if it isn't	MQYNNM
if it's	R]NMMJ
if joint	POPPPR
if joint return	POPPPR
if more	NMTOPR
if no	LQMOPV
if not	_KLJUL
if paid	aNMKPN
if paid by	VOOMQN
if paying	QOPOPQ
if paying by	POPOPR
if payment	TPPOPN
if payment is	RPPPPO
if receiv	ROOOPQ
if receiv after	ROOOPQ
if requir	ORPPPP
if that	[IMNOR
if that's	TLOONT
if the	a[HOHF
if there	ORPPPO
if there's	OQPPUM
if they	MSNOOT
if this	aFIMNT
if we	LaNLRI
if we don't	KaMNNP
if we have	VPOOOM
if we hear	IPTOUN
if yes	ONPPPS
if you	/aF*ms
if you agree	POROPO
if you are	IVVNMP
if you book	IMNOZR
if you can	NMNOOY
if you can't	MJOOM^
if you cannot	POPPPQ
if you could	USNONL
if you did	TNOOOO
if you disagree	TKPOOR
if you do	RUNNON
if you don't	K_MNKP
if you fancy	NUNOOQ
if you had	LOOPWO
if you have	RSJLMW
if you haven't	NPMONX
if you like	VLNORO
if you need	NSOOOR
if you only	RPOOPP
if you or	OOPPPR
if you order	JJNNcL
if you pay	LOUOPQ
if you ring	KQNOYN
if you sign	LMNOWR
if you still	NROPOR
if you think	LLWNOT
if you want	UOIMOX
if you wish	NWOOOO
if you would	LPUPPP
if you ⏎	PQPPPP
if you'd	LFQJOd
if you'd like	PQOOUL
if you'd rather	IHULMa
if you're	dQGJIQ
if you're out	[NLNOM
if you've	ONMVTK
if your	MLTLWO
if £	UNLVOL
if ⏎	PNOOPS
ifs	NNOO[K
ifsc	LTOOPR
ifsc :	NUOOPO
ig	OSOPPP
ignatiu	NLaMLQ
ignore	GLJjNK
ignore if	XOOLPO
ignore the	ANMgON
ihe	OOPOOT
ihn	VXPLMJ
ihnen	1>~RQH
ihnen am	KKXWOL
ihnen bis	BKnJNN
ihnen wird	^MLMOL
ihnen wird vorgeworfen	^MLMOL
ihnen €	ELeLON
ihr	2rw?=I
ihr konto	EKlLLM
ihr konto .	IM_NON
ihr team	LQMTOS
ihre	HaSSCN
ihre kündigung	M^MNOL
ihre vorauszahlungen	RMYKOM
ihre vorauszahlungen €	RMYKOM
ihre zahlung	PNMZNN
ihrem	KH]FVT
ihrem antrag	LM]MON
ihrem konto	aHWLMK
ihren	NQ_ILM
ihren gunsten	FLfMOM
ihrer	?gOYKG
ii	PGULM[
ii .	OLPPPV
ii any	PPPPPQ
ii the	OOPPPR
ii the term	POPPPQ
ii was	PPPPPQ
ii was within	PPPPPQ
ii ⏎	SNWLPL
iii	LKOUOU
iii becom	PPPPPQ
iii is	OOPSPO
ik	NMOONY
il	TcWBIE
il ⏎	PQPPPO
ill	SMOOOQ
illicit	POPPPR
illicit drug	POPPPR
illicit drug use	POPPPR
illnes	LJTOOX
illnes or	POPPPR
illnes or fever	POPPPR
im	DTU=bS
im neuen	NMZMNO
im vereinsheim	SMVMNM
imag	LMOOO[
immediate	IROOOX
immediately	KOOOOY
immediately .	PRPPPN
immediately . ⏎	PRPPPN
immigration	PHKIOe
immobilier	PONUON
immobilier ⏎	PONUON
immunisation	LMOONa
imogen	KQ[ONM
impact	ONONOV
impact collision	OOPPPR
impact collision at	OOPPPR
impair	QPPPPO
impayé	]MNLNN
import	SXLOOL
important	QPJKN]
important notice	OUNPPO
important tax	OOPPPR
important tax ⏎	PPPPPQ
important ⏎	QOPMPS
importe	ZGRXKK
importe :	TNXKNM
importe : €	TNXKNM
importe total	OMMVOR
impos	ZNNNOM
impos on	ROOOPR
impos on you	OOPPPR
impound	WLMUNL
improv	QNOOPS
improvement	RQPNPO
impuesto	TONLOS
impôt	TNMMOU
imran	NNVOOP
in	YBH/Ww
in !	OK_LNM
in .	SBLPYW
in . ⏎	XILNUO
in :	]LNONM
in ?	LMXOWI
in $	QOOPOR
in a	TLJYQL
in a manner	PPPPPQ
in a zone	QMNXOM
in accordance	KLOOOa
in accordance with	LKOOO[
in addition	LQMOOX
in addition to	LQNOOV
in advance	_RLRME
in advance on	NSNSON
in all	VOMNOP
in all .	TSNOOM
in an	ZMNOPM
in and	WXHTMH
in and out	LSOORQ
in any	IRNQUQ
in any event	OOPPOS
in any manner	POPPPQ
in any way	POPPPR
in arrear	^KKMNQ
in at	RTJMPT
in at the	SQKNOT
in august	SOOPPP
in balance	NOPOPT
in balance ⏎	NOPOPT
in before	UONOQM
in bill	SPPPPN
in by	dKBQUH
in by april	TQOOON
in by february	KRMPNX
in by january	RNKWPM
in case	NTOPPO
in case of	NTOPPO
in certain	QOPPPQ
in confidence	ROPOPQ
in connection	QPOQOO
in connection with	QPOQOO
in consideration	OMPOPV
in consideration of	OMPOPV
in credit	NF[ZNI
in credit .	LONZPM
in credit ⏎	JNXROO
in days	VNOKUN
in days ⏎	PNOOVN
in de	FUGU]K
in der	QITOKY
in die	OaJMMR
in discussion	POPPPR
in effect	OYPPPI
in england	JOOOPY
in england no	KOPPPV
in eur	OOOOPU
in eur ⏎	OOOOPU
in favor	NNOOPV
in favor of	NNOOPV
in february	NSNOUM
in for	WXMMJN
in for a	MWOPPN
in force	KdKMMK
in force until	N[NOOL
in form	PPOOPR
in form itr	OOOOPT
in full	JTDdIP
in full .	IRJQNa
in full by	WMQMQM
in full on	QMLWOP
in full ⏎	NOOTPP
in furtherance	POPPPQ
in furtherance of	POPPPQ
in good	XKLJMY
in good order	NOOLPX
in hand	ISOZOM
in höhe	KM_MON
in höhe von	KM_MON
in ihrem	MKNOO[
in it	RSOOON
in item	PPPPPQ
in its	OPPPPR
in january	[NJNTL
in march	KVMUNO
in march .	MQNVOP
in may	SUNONM
in minut	NNOOVP
in my	SMMMNX
in nature	POPPPR
in no	OTOOSM
in november	MRRONS
in october	XMOOOM
in october .	XMOOOM
in on	CAHjTW
in on december	LNSOOV
in on january	NLJPXS
in one	]MLRLL
in one go	VONSNM
in or	RROORL
in order	OMPOPU
in order to	ONPOPT
in our	VL[IIP
in our client	VPNPOM
in our hand	WNNOON
in paperles	SPPPPN
in paperles bill	SPPPPN
in paragraph	POPPPQ
in part	ONPOPT
in part any	PPPPPQ
in person	SRNNOP
in person .	PNNOOU
in person :	OTPPPN
in person ⏎	TPPPPM
in place	KPOOST
in place of	KQOOSS
in raten	TMNOUM
in re	PNWMOO
in recognition	ONSPPP
in recognition of	ONSPPP
in respect	QUNOOO
in respect of	QUNOOO
in return	NNOONX
in return for	NNOONX
in rule	POPPPQ
in rule b	POPPPQ
in section	POPSPO
in solidarity	NKJYMV
in stool	POPPPR
in stool but	POPPPR
in such	POPPPR
in term	SSOOPL
in term of	SSOOPL
in that	NNPPUP
in the	O-T>V|
in the account	bNLKNJ
in the app	JPZTLL
in the blue	LLUNNV
in the box	SOPOPO
in the check	QPPOPQ
in the country	RVNMON
in the draw	JN^NON
in the endur	ONOOOV
in the envelope	SPPPPN
in the event	ORPPPP
in the future	POPPPQ
in the hall	NNOONX
in the home	MOOOVP
in the hut	XMOOLQ
in the last	SRONOO
in the magistrat	ZNNOOL
in the mail	FNXXOM
in the morn	NNTOOR
in the office	QVNNON
in the past	OPPPPQ
in the post	JNR[NM
in the public	POPPPQ
in the week	IPMOQZ
in the year	TOQOON
in the ⏎	OOOOPT
in their	OQPPPP
in them	POWMMQ
in this	NLMRNZ
in this agreement	OMPRPS
in this policy	OQPPPP
in this tax	OOONPT
in this ⏎	PPPPPQ
in three	aNOMOK
in time	LMQQSR
in to	PROPOP
in total	YJNQOO
in total rm	PPPRPO
in touch	MOYNON
in touch .	MPYOOM
in two	WSVLNG
in violation	OOPPPR
in violation of	OOPPPR
in which	MNNTOS
in which it	POPPPR
in which the	OPPPPQ
in whole	ONPOPT
in whole or	ONPPPT
in with	JRUNSM
in witnes	KPOOOX
in witnes whereof	KPOOOW
in writ	GULML^
in writ .	POPPPQ
in writ by	JWNONU
in writ of	OQPPPP
in writ to	POPPPR
in your	"i~9d(
in your account	HKeJMQ
in your area	JOMO_L
in your bank	EKkMLL
in your case	SMUONN
in your home	RPPPPO
in your name	NQMPVN
in your pocket	SSNPOO
in your street	LOOOWP
in £	HNSMUU
in één	TWNMNL
in ⏎	RLINM]
in ⏎ accordance	OOPSPP
inc	JCMIZc
inc .	OGPIMd
inc . gst	OOOPOT
inc . the	PNPPPS
inc . ⏎	OKPLNa
inc a	NPPOPS
inc a delaware	ONPPPS
inc gst	INOO^N
inc ⏎	MRPOPS
incasso	[MKTLM
inception	QNPOPR
incident	OSPPPN
incl	[GL[SC
incl .	TLMXTG
incl . gst	OOOZOK
incl . of	PPPQPO
incl . vat	QNONVN
incl gst	XKORPN
incl gst %	PPPQPO
incl gst ⏎	XKOPPO
includ	JYIQaA
includ %	OOPTPN
includ % gst	PPPQPP
includ .	RVRHZD
includ . ⏎	[NLLQN
includ :	QOPPPQ
includ a	TMOOTL
includ apt	OOPPPS
includ apt .	OOPPPS
includ at	NMPSUM
includ but	NNPPPU
includ but not	NNPPPU
includ feb	MSOOTN
includ gst	PPPSPN
includ gst %	PPPRPO
includ in	KOWYOG
includ in the	LQVOPO
includ in total	PPPRPO
includ in your	MOQVPM
includ the	POPPPR
includ the statu	PPPPPQ
includ without	NMORPS
includ without limitation	ONORPS
includ ⏎	JWNMUO
include	RGKMUZ
include any	SNPOPP
include any information	POPPPQ
include information	ONPPPS
include information that	POPPPQ
include information which	PPPPPQ
include the	POOOSP
include the invoice	QPPOPQ
include without	PPPPPQ
include without limitation	PPPPPQ
include your	QPPOPP
inclusive	GPMgNH
inclusive %	PPPRPO
inclusive % gst	PPPRPO
inclusive gst	OOOYOK
inclusive gst %	OPPSPN
inclusive gst :	PPPRPO
inclusive of	MOOYOM
inclusive of gst	NOOWOL
inclusive ⏎	NQPOPR
incom	ORPPPP
income	I?XFKp
income .	NOOOPT
income $	NOTNPQ
income $ ⏎	NOTNPQ
income and	POPPPR
income from	PPPPPQ
income in	OOOOPT
income in form	OOOOPT
income is	OOOOPU
income is taxable	POPPPR
income tax	HEOMMj
income tax local	PPPPPQ
income tax locality	PPPPPQ
income tax return	ONNOOW
income tax withheld	MNKOOa
income tax ⏎	QORPPN
income ⏎	LKONO]
income ⏎ $	OOPPPR
inconvenience	JMVOOU
incorporat	OOPPPR
incorrect	OSPPPO
incorrect or	ORPPPO
increas	TQOOPN
increase	IRYOOO
incur	NPOOPU
indah	OOPRPP
indah x	PPPQPP
indah x u	PPPQPP
indah ⏎	PPPMPT
independent	PROSOM
independently	ONORPR
independently develop	ONPRPR
independently develop by	ONPRPQ
index	JPNWOR
india	MKMMO_
india ⏎	NNMMO[
indian	MSONOT
indian income	OOOOPT
indian income tax	OOOOPT
indian ⏎	OQPPPP
indicat	ONPPPT
indicate	PPPPPQ
indirectly	ONPPPT
indirectly to	PPPPPQ
individual	TLNMOV
individual and	PPPPPQ
individual income	QOOPPQ
individual income tax	QOOPPQ
individually	ONPPPS
individually as	POPPPQ
individually as a	POPPPQ
indore	NSORPN
industrial	MORPPS
industry	ONPPPT
ine	HQMJOa
ines	NNOQNV
infant	NNOOPV
infection	OOPPPR
influence	OOPPPR
info	IQMPN[
inform	LWOROM
inform of	PPPPPQ
inform that	OWOOOM
inform you	NRROPO
inform you that	NRROPO
informamo	RZLPML
informamo de	RZLPML
informamo de que	RZLPML
information	<8BHJ~
information .	PJNQOX
information . such	POPPPQ
information . the	OOPSPP
information . ⏎	SMOOOR
information :	NOOOPU
information : ⏎	OPPPPQ
information ;	POPPPR
information about	OMOOPV
information about the	POPPPR
information against	PMPPPT
information and	NMOOOW
information and is	OOPPPR
information as	NNORPR
information as defin	OOPPPS
information being	POPPPR
information by	OOPSPO
information concern	OOPRPP
information concern the	OOPSPO
information confidential	PPPPPQ
information contain	PNPPPS
information contain in	PNPPPS
information disclos	POPPPR
information except	POPSPO
information for	ONPRPR
information for any	OOPSPP
information for the	OOPPPS
information from	PPOOPR
information furnish	POPPPR
information furnish to	PPPPPQ
information has	PPPPPQ
information has been	POPPPQ
information hereunder	PPPPPQ
information in	NLOROU
information in order	POPPPR
information includ	OLORPU
information is	ONPOPT
information is being	PPPPPQ
information may	PQPPPP
information mean	OOPSPO
information mean all	POPSPO
information of	OMPRPS
information of a	OOPSPO
information of the	OOPPPS
information on	RTOOPL
information only	LMMQPZ
information only .	LNMRPW
information only to	PPPPPQ
information or	NOOOPT
information or any	POPPPR
information please	OPPPPR
information provid	PQPPPP
information regard	PPPPPQ
information regard the	POPPPQ
information relat	ONPRPQ
information relat to	ONPRPQ
information shall	OMPOPU
information shall be	POPPPR
information shall mean	POPPPR
information shall not	POPPPR
information that	OMPRPR
information that a	POPPPQ
information that i	POPSPO
information that is	ONPRPQ
information the	POPPPR
information to	NLOROT
information to any	POPPPR
information to the	POPPPR
information was	POPPPQ
information which	ONPPPS
information will	OPPSPO
information will be	PQPPPP
information ⏎	KDJIMr
information ⏎ in	OPPPPP
information ⏎ name	PRPPPO
information ⏎ total	QOPPPP
information ⏎ we	MKOPO[
information ⏎ year	OPPPPQ
information ⏎ ⏎	QOPOPR
infringement	OMK^OL
infringement ⏎	NMMaOM
ing	NVOROL
ing ⏎	OOPOOS
ingrid	KQUOQP
initial	PLPNNW
initial last	OOOPPS
initial last name	OOOPPS
initial ⏎	ONPPPS
injury	MXOOPN
injury liability	OSPPPN
injury liability $	OSPPPN
ink	MSOPRO
inkl	RNNMOV
inkl .	RNNMOV
inner	SUKWMJ
inner harbour	TVNNNL
inner harbour council	TVNNNL
innerhalb	UNMMOS
innert	]KUMNH
innert tagen	]KUMNH
input	OOOOPT
input tax	OOOOPT
input tax claim	OOOQPR
inquiry	QOPOPQ
inquiry example	QPPOPQ
inquiry example com	QPPOPQ
inr	RNOLPV
ins	MPPNVO
ins .	POOOPS
inscription	TNOMVL
inside	ISK]OM
inspect	C]SUMK
inspection	JaZJJL
inspection .	MORONT
inspection ⏎	LRWONN
inspector	NYNNNN
inst	POPPPQ
install	LULKaH
install on	OUOOPN
installation	NLULUP
installment	lLDPMG
installment .	TPPOPN
installment $	XNITNN
instalment	~./bID
instalment $	VOOOON
instalment is	^LLNOM
instalment of	REGbQN
instalment of £	UKKTNR
instalment premium	WKOPPO
instalment £	XMMNNR
instalment ⏎	ZNONNN
instead	HJGTXZ
instead .	JQMWNR
instead . ⏎	NOOPOU
instead of	OKMMZR
institute	OLWNPP
institution	MVONSN
institution .	OPPPPQ
instruct	VONOON
instruction	HaQULJ
instruction .	QOPPPQ
instruction . .	QOPPPP
instruction . ⏎	QOPPPP
instruction :	POPPPR
instruction : ⏎	PPPPPQ
instruction for	PNXOOM
instruction on	MVOPOO
instruction ⏎	SWNOOK
instrument	NJONOa
insufficient	SOOPPO
insur	B~DER:
insur .	OOPPUN
insur . ⏎	OOPPUN
insur :	GdLMON
insur and	OUPPPM
insur and mail	OTPPPN
insur person	OYOOOK
insur s	ONPOPT
insur vehicle	ORPPPO
insur ⏎	OUPPPM
insur ⏎ ⏎	PRPPPO
insurance	>~H)N>
insurance .	JTNNRT
insurance . ⏎	NROPOR
insurance :	NZOOPJ
insurance $	RLQNNT
insurance $ ⏎	RMNNOV
insurance broker	QTMMUL
insurance broker ⏎	SWMNNL
insurance card	OWOOON
insurance claim	OQPPPP
insurance co	NPORPP
insurance co .	NUPRPK
insurance company	K^LNOO
insurance company limit	QSOOPM
insurance company ⏎	KTMOOV
insurance from	OTPPPN
insurance is	MTNOVL
insurance need	PRPPPN
insurance need .	PRPPPN
insurance number	MLQOOX
insurance number ⏎	NNOOPV
insurance paid	QOVMON
insurance paid $	QOVMON
insurance policy	J[NNOO
insurance policy ⏎	MUOOPP
insurance premium	PTPOPM
insurance renewal	MWOPPN
insurance you	SQOOPN
insurance £	SPSOOL
insurance £ ⏎	SOSOOM
insurance ⏎	=zZGI?
insurance ⏎ certificate	N[OOOJ
insurance ⏎ claim	IM^MOP
insurance ⏎ ⏎	OVPOPM
insure	KMOPVR
insured's	OUOPOO
insurer	LjCTLG
insurer .	OSOPPO
insurer has	QLNTPQ
int	TLNNOT
int .	QNNOPU
int ⏎	POPPPQ
integrat	MOPSPP
intellectual	OQPPPQ
intellectual property	OQPPPP
intend	ORTNON
intend to	ORTNPM
intent	POPPPR
intent to	POPPPQ
interest	zEa,GN
interest %	SQTNOJ
interest % p	STOOPL
interest .	XMNONP
interest $	WLQLOQ
interest $ ⏎	SORMPN
interest accru	TOSNON
interest accru daily	XOMNON
interest added	LNMKO_
interest and	QOPPPQ
interest at	RUNONN
interest at %	UOPOOO
interest earn	MPTPPP
interest free	USNMQK
interest from	QMSOPQ
interest in	POPPPR
interest income	OPPPPR
interest is	LNUOPR
interest of	VKVMOL
interest of %	VOONON
interest on	RQVNNL
interest paid	NOPPPT
interest paid this	OPPPPR
interest rate	WRMMON
interest rate %	SOOOPQ
interest runs	[NKOON
interest ⏎	OSOOOQ
interfere	POPPPQ
interfere with	POPPPQ
interim	TOQNON
internal	MLNQOY
internal laws	POPSPO
internal laws of	POPSPO
internal revenue	OMNOOW
internal revenue service	OMNOOW
international	KOL[NQ
international sdn	OPPRPP
international sdn bhd	OPPRPP
internet	WRXGPI
interpret	POPPPR
interpret to	POPPPQ
interpret to include	PPPPPQ
interpretation	OOPPPR
interpretation or	PPPPPQ
interpretation or other	PPPPPQ
interruption	MMNNN[
interval	OOPOPS
interval ⏎	OOPOPR
interview	JPLSOX
interviewer	MJMOMa
into	H^h@LF
into a	STLMQN
into a pumpkin	NVMNSN
into as	OOPPPR
into as of	OOPPPR
into discussion	POPPPQ
into the	UQRLOM
into this	OOPPPS
into this agreement	POPPPR
into your	>MsKLK
into your account	FNcMOM
into ⏎	ROOPPQ
introductory	KVNOUM
inv	aFIiI>
inv .	LNWTOM
inv no	LNN[ON
inv no .	PPPSPO
inv no :	NNOVOP
inv ⏎	dMHQNH
invention	OOPPPS
inventory	VMQOON
inventory clerk	VMQOON
inventory clerk found	VMQOON
investigation	NQONPU
investigation ⏎	OQPNPS
investment	GNJNTa
investor	LOXNPP
invit	MNUOPR
invit to	ONOPRR
invitation	MLMM^O
invite	NNOQPT
invoic	SNOPQO
invoice	~+*~=7
invoice .	NNOOVP
invoice :	XMMWNI
invoice : inv	SPPOPN
invoice : or	OPPRPP
invoice : ⏎	ROPOPP
invoice adjustment	OOOOPT
invoice adjustment note	OOOOPT
invoice date	jRJ;NP
invoice date :	aMMEOR
invoice date ⏎	YOOLON
invoice dated	HOWTOO
invoice due	FON_OO
invoice for	dLLNMI
invoice for applicable	PPPRPO
invoice inquiry	QPPOPQ
invoice inquiry example	QPPOPQ
invoice inv	PNVROK
invoice no	[JJKNX
invoice no .	VOMSOL
invoice no :	VLMFO]
invoice number	RMMIO[
invoice number :	HOOMO^
invoice number ⏎	YOOLPM
invoice of	VONPOM
invoice please	QPPOPQ
invoice please contact	QPPOPQ
invoice to	SOOOOP
invoice ⏎	xE>UFK
invoice ⏎ :	OPPSPN
invoice ⏎ adjustment	PPPSPO
invoice ⏎ bill	QPPPPO
invoice ⏎ gst	UPPKPR
invoice ⏎ inv	QPPQPN
invoice ⏎ invoice	AUNMOa
invoice ⏎ mfy	PPPQPP
invoice ⏎ no	OPPRPO
invoice ⏎ table	PPPQPP
invoice ⏎ ⏎	aMMKOP
involv	ONPPPS
invotce	POPQPQ
invotce ⏎	POPQPQ
invotce ⏎ ⏎	PPPRPO
inès	LSRTMN
ioi	OOPOOT
ion	NROTON
ip	LOOOOX
iqbal	QTQNNN
iqbal ⏎	TLROOP
ir	LTLOOV
ir ⏎	NUOOPO
ira	NOOPPT
ire	OWOROJ
ireland	ROOLSP
ireland ⏎	SQPMNP
irish	OQOOPQ
iron	SIMQOW
ironbark	JMOP[N
irs	QLMNOY
irs .	OOPPPS
irs . if	PPPPPQ
irs gov	QOOPPR
irs gov form	QOPPPQ
irs use	POPPPR
irs use only	POPPPR
irs ⏎	PPPPPQ
is	l|LW"L
is .	IKTNO[
is :	ROPPPO
is $	VRaIMF
is $ .	VPROMM
is $ and	PRTNNN
is a	XRKPKQ
is a computer	NSOXOI
is about	M]NOOI
is about to	NaOOOI
is added	VMTPNK
is added to	XNNNON
is an	KZMNNS
is an offence	M[NNNM
is and	RJOOUR
is approv	TNOOPP
is at	SMMMTR
is attach	IPQ^NK
is available	XOOOOJ
is award	POPPPR
is back	JTNMVQ
is back from	LUNMRR
is being	DJ^MUR
is being furnish	PPPPPQ
is book	MQKNMa
is book for	PQMOOU
is by	VNSLON
is by december	PNVNPN
is cancell	JNOZOP
is chang	SNNONT
is charg	UOONPO
is clos	?NIdNX
is clos .	DNLgOL
is clos on	KMMMO_
is coming	XSPMRG
is coming to	PQROOO
is confidential	OMPPPT
is correct	OPPPPQ
is cover	UQLOPO
is dated	NUOPOO
is december	XNOONN
is designat	PPPPPQ
is disclos	POPPPR
is disclos to	POPPPR
is done	RTOPPL
is due	XT^@HN
is due .	TVNLOM
is due for	LTNOPS
is due to	EP_NOO
is due upon	TPPNPO
is effective	NRPPPQ
is employ	POPPPR
is employ by	POPPPR
is enclos	XOKROM
is enclos .	SPLRPO
is enter	OOPPPS
is expir	UTNLON
is february	aMRLKJ
is february .	YPMNNM
is february and	WLUNMM
is fixed	VMPNOO
is fixed for	ROQOOO
is for	OKLMN_
is free	PEMMcN
is free for	SGNNaN
is fully	JNN[OO
is furnish	POPPPQ
is gett	PTMOSM
is going	TP[MKH
is gone	JRTTNN
is gone .	KPTTON
is good	FjLMKL
is good for	M[NNNN
is good until	LYOONO
is gst	OPPSPO
is gst inclusive	OPPSPO
is held	JILR[V
is hereby	MPOOOU
is important	OOPMPW
is important tax	OOPPPR
is in	GPaQRJ
is in force	N[NOOL
is in the	KJaVKM
is includ	NOZMOM
is incorrect	ORPPPO
is independently	POPPPR
is independently develop	POPPPR
is intend	POPPPQ
is intend to	POPPPQ
is issu	PRUONL
is issu at	OOPPPS
is january	PMSMQR
is january .	LNTOTO
is known	POPPPR
is liable	WNOOPM
is limit	OPOPTO
is locat	OPPPPQ
is lost	OXMMMR
is made	IVPPMT
is made and	NTPPOO
is made between	ORPPPP
is made on	PQMNOU
is march	TJMUJU
is march .	VMMVLM
is mise	SMUOPL
is mise le	SMUOPL
is more	JPOOPW
is more than	JQOPPW
is my	NOOPPU
is nearly	OaQMNI
is nearly here	LMUOVM
is necessary	LOOWPP
is need	SMKaNK
is need .	POMVPO
is no	KPWPNP
is not	?PQ]LW
is not a	DJVWNW
is not known	PPPPPQ
is noth	BLVZOS
is noth to	DLXUOT
is now	MEQbLP
is now clos	IMJcON
is off	SUMTNH
is on	FGa@dU
is on february	RQPMOQ
is on its	NImKLD
is on january	TONOMS
is on march	MUMONS
is on the	NLLL[R
is on us	JONSYM
is only	O]MNLM
is only good	MXOOOO
is or	OMORPR
is or becom	ONPRPQ
is outstand	RNPSON
is over	NcLLNG
is over .	TRONOO
is over on	KaOOMO
is owed	JOVUON
is paid	JXRPNM
is paid up	I^LROL
is payable	SMWVLG
is payable on	TVNNOL
is prepar	ORPPOP
is prepar to	ORPPOP
is protect	ONOOPU
is protect under	ONOOPU
is provid	OSPPPO
is r	VLJaOI
is ready	VDILNc
is ready .	SLLNPY
is receiv	ZLMNOO
is referr	POPPPQ
is referr to	POPPPQ
is register	OUOOOO
is request	SOPRPL
is requir	PRLLNW
is requir to	OOPPPR
is right	KOWOMS
is shown	OTPPPN
is shut	PPOOOR
is still	ZSPJLN
is taxable	ONOPPT
is taxable and	ONOPPT
is that	PROOSM
is the	G_GQKV
is the last	MVNOOQ
is therefore	MMWNOS
is to	d8UJI[
is to be	dJLMNK
is to certify	L@UMOd
is to say	ORQNOQ
is under	NNUOPP
is up	L^JTQG
is up on	J]NNSK
is up to	LOMaPM
is used	RTMOON
is used in	PQPPPP
is valid	GaMUNH
is valid for	OTOPPO
is valid till	JTNVON
is void	NNOVOP
is withdrawn	PMMZOM
is your	5XlHWI
is your adjust	POPPPR
is £	w@HHJO
is £ .	_KLMNP
is £ and	aKOONM
is €	iHJMMJ
is € .	aLMONN
is ⏎	NJNSNX
is ⏎ requir	OOOSPO
isd	UMNNMT
ish	XPNMMP
island	LJLM_R
isle	IQVOOS
isn't	aQYBKM
isn't .	OOUOPO
isn't a	NNOONX
isn't here	XONOON
isn't here by	XONOON
iss	N^NNNJ
iss exc	OOOLPV
iss exc d	PPPNPT
issu	EzJ=SF
issu .	OMNYON
issu :	L[NMON
issu : ⏎	NXONPL
issu at	OLPOPV
issu by	LWVMOK
issu for	HUNNZO
issu in	OXOOOK
issu on	NRVKNP
issu on :	OQPPPP
issu this	OTOPPO
issu to	MOOOXO
issu ⏎	TOKTMP
issuance	OTPPPN
issue	Z|>=KD
issue :	PWNMON
issue : march	IQOOPW
issue a	PQNOOR
issue date	UeLJNB
issue date :	O]ONPH
issue date de	OPPOPR
issue date ⏎	UZONOE
issue feb	OWOPPL
issue feb ⏎	OVOPPM
issue ⏎	OdNMND
issuer	OSOOOQ
ist	_aG{-2
ist am	]H@fJK
ist am .	]KE[KN
ist bis	PaOLNK
ist bis zum	RWPMNL
ist damit	GMUZNN
ist der	XLSKON
ist nicht	EYEgMH
ist nicht mehr	FTLaOL
ist ⏎	JTNROR
it	~~~*"'
it !	RKLSJZ
it .	GbG[FO
it . ⏎	RUMJPR
it :	UTNMOM
it ?	RSMNNS
it a	KQRMOW
it after	SQOOON
it again	NWMMLV
it all	QSUMNK
it all at	SOUNNM
it and	[RMNLL
it any	KMNUOW
it arriv	TNNOOR
it at	LPUOUL
it back	=]XRKQ
it back .	KPLWNT
it back by	EVaMOM
it before	QXMLQL
it being	ULPPOQ
it being furnish	PPPPPQ
it but	VLMNUM
it by	l<i:AS
it by .	]KLNOO
it by december	SOSNOO
it by february	QLXMMQ
it by january	WLWLNL
it by the	TNOOOP
it can	IUKM^L
it can be	ITKM^M
it can't	NRUOOM
it can't be	NRUOOM
it come	TPSNNM
it cost	OUOOOO
it could	UPOOON
it does	MRSOOO
it doesn't	RMUOON
it for	KYQGWM
it for you	QORLOR
it from	QUNNVI
it goes	NOaJJO
it goes back	VNPOOM
it goes to	ONZNNM
it has	MVPLNR
it has ⏎	PPPPPQ
it hasn't	PYMNNN
it hasn't been	PYMNNN
it if	ONUOOQ
it if you	PMUOOQ
it in	SLaNFL
it in by	MNLWNS
it in the	YOONOM
it in your	EMgLNM
it into	PVNOOM
it is	BRPCPi
it is an	PROPPO
it is hereby	NQPPPQ
it isn't	IQaLML
it last	NSOPTM
it look	YKNQNN
it may	QKUOOR
it may be	QPPPPO
it may concern	MKVOPS
it on	PHgRIF
it on february	MSRNOQ
it on or	ONVOPO
it on the	RRUMNK
it once	QPTOOL
it open	LPNOUQ
it or	NWOOON
it out	MOSTMP
it out .	TPOPON
it out of	MRMWON
it over	OQXNMM
it reach	WNOOON
it reach us	WNOOON
it replac	RJMUOT
it replac the	RJMUOT
it right	OPUOON
it says	PSOOOO
it should	NMZNOO
it so	[OLNNN
it take	POPSPN
it the	RQNQMP
it through	^NLKMO
it to	]H_MDL
it to me	WOMNOO
it to the	UNROMO
it to your	TMUNNO
it until	RIVKQQ
it until february	INVOVO
it up	^NOILP
it up by	aNMLMO
it was	JEIbJ[
it was a	WOMOOO
it will	GSNPTT
it will be	KONQUR
it with	YMVMNI
it won't	RNSOON
it ⏎	LOOMVS
it'll	LDbUPH
it'll be	QFhFTH
it'll be in	JO[OOO
it's	a{@4MH
it's been	KRSNWK
it's been a	NLTOUN
it's due	PSSMNN
it's gone	JXMOTO
it's good	NLNOZN
it's still	VQOMNN
it's the	NYNNKR
it's your	KFYSSP
it's £	ROTMQM
ite	OTPPPN
item	MIZkEA
item .	OQPPPO
item :	MOYPOL
item count	OPPTPN
item count ⏎	OPPSPN
item description	XQOMPK
item price	MPOROR
item qty	OPPTPN
item s	OPOSPO
item s :	PPPQPP
item s qty	PPPRPO
item sold	PPPQPO
item total	PPPQPO
item total ⏎	PPPQPP
item ⏎	LNOVOS
itemiz	LQSUPL
iten	OPPRPO
itinerary	ONPPPS
itr	OOOOPT
itr sahaj	OOOOPT
itr ⏎	OOOOPT
itr ⏎ filed	OOOOPT
its	>_eM?Q
its affiliat	ONPPPT
its busines	POPPPQ
its disclosure	POPPPQ
its door	OMNPPV
its employe	OOPSPP
its end	MYOONN
its end on	MYOONN
its officer	OOPPPR
its own	ONPRPQ
its own confidential	ONPSPP
its principal	OOPPPS
its principal place	OOPPPR
its representativ	ONPOPT
its representativ as	POPPPQ
its representativ from	POPPPQ
its representativ in	PPPPPQ
its representativ or	PPPPPQ
its representativ shall	PPPPPQ
its representativ that	POPPPR
its representativ to	POPPPQ
its sole	PPPPPQ
its subsidiari	POPPPR
its way	LPlJLA
its way and	KN_MOL
its ⏎	NMOPOX
its ⏎ input	OOOLPV
its ⏎ representativ	POPPPQ
itself	XRKMLQ
itself .	ORPPPO
itself and	POPPPQ
iv	OQPRPO
iv is	POPPPR
j	PSOPLS
j .	VQTPOG
j ⏎	NTOQOO
ja	NTORNO
jaar	IPcJMM
jab	NOMUNS
jackdaw's	TSONON
jackdaw's nest	TSONON
jackson	QOPOPR
jackson phd	OOPPPS
jackson phd ⏎	OOPPPS
jahr	X_LIIK
jahr .	IbMNOL
jahre	LWNOJV
jahren	KTMONV
jahresabrechnung	XLTONK
jahresbeitrag	mIJLJH
jahresbeitrag von	dKMNKJ
jalan	AEI~J5
jalan $	PPPQPP
jalan $ $	PPPQPP
jalan air	PPPQPP
jalan angsa	PPPRPO
jalan angsa ⏎	PPPRPO
jalan dinar	PPPQPO
jalan dinar g	PPPQPO
jalan kpb	OOPSPO
jalan kpb ⏎	OOPSPO
jalan mani	PPPQPO
jalan mani taman	PPPQPO
jalan pelabur	OOOSPO
jalan pelabur ⏎	OOOSPO
jalan perma	PPPRPO
jalan perma ⏎	PPPQPP
jalan pju	PPPQPO
jalan puteri	PPPQPO
jalan setia	OPPSPN
jalan ss	NOOROS
jalan ss b	OOPOPR
jalan ss ⏎	PPPNPS
jalan tampoi	OPPRPP
jalan tampoi kawasan	OPPRPP
jalan temenggung	OPPSPO
jalan temenggung ⏎	OPPSPO
jam	QMWMNO
jame	RROOPN
jan	~"9~7X
jan .	v>SGAP
jan . ⏎	ZPZ<LT
jan :	TIKJNa
jan ?	WNONOO
jan $	ZNJUMM
jan $ ⏎	EONaOO
jan am	QLTLLV
jan am ⏎	NNONM[
jan and	GJN^ZH
jan at	XGQMOT
jan at the	YKSONL
jan feb	WLNMNT
jan feb mar	VLNMNU
jan is	OPLZNM
jan jan	GO_ILW
jan jan ⏎	IRTNOT
jan mar	]NNLNL
jan so	MFKbLT
jan to	OIKLfK
jan to jan	ONNO]I
jan £	PNNSSN
jan ⏎	aM;bLK
jan ⏎ amount	NPOTPP
jan ⏎ you	JHLYOY
jan ⏎ £	SMNUON
jan ⏎ ⏎	QSPOPO
jane	NTONOR
jane doe	MQOOOU
jane doe ⏎	NOOOPV
janet	NOOPPU
januar	a1PPhL
januar .	SHHVRT
januar . ⏎	aKJLSP
januar auf	NL^NNL
januar ⏎	LMMNaP
januari	Z8X@Va
januari .	AR_XLK
januari ⏎	TMUQML
januari ⏎ te	XONMOO
january	["Mho{
january !	OOPPUM
january .	_@j:FW
january . a	aMRJNM
january . if	PRLONU
january . it	LNRSNT
january . no	LNLUOU
january . the	MJUDR^
january . we	YNMNON
january . we'll	IJTNVU
january . you	XGUNLR
january . your	LKQOVS
january . ⏎	RGYaR?
january :	WIIRIa
january : ⏎	TLLNMY
january ;	YYIMJM
january ; the	P[NKON
january ?	_OOKJO
january ? ⏎	VTLOON
january $	QOQLOU
january $ ⏎	QOQLOU
january am	JMMNMa
january and	DECElb
january and completion	SPQOPM
january and february	KRNTNT
january and january	JHOMT]
january and the	WKKTSL
january and we'll	INNO]P
january are	RMNOOT
january as	LQJULW
january at	HNLLV^
january at :	MSONVM
january at pm	MLOONZ
january between	JKRNNa
january between and	LLTOOV
january by	HMNXOW
january february	IOSOST
january for	QTLLXK
january has	LQLZOM
january has been	LOM[ON
january if	QMMNJa
january in	UNNKNU
january in the	NOOOOV
january is	ONNVOQ
january january	NNNOOY
january no	MNNR[I
january on	GSLUTQ
january or	UKLRPS
january please	XOOOOL
january pm	UMLNMY
january pm ⏎	ONLNLa
january so	OFFVcM
january the	PGJTHc
january to	GNJRcL
january to january	LNQOYM
january to pm	OOOPNU
january until	NMOOOX
january was	HOPTNX
january we'll	NMMWNT
january whether	ONOOOV
january will	TMMTON
january with	OOMUQN
january your	QLPONU
january £	ULQ[ME
january £ ⏎	WMHaOH
january ⏎	JPOMJa
january ⏎ a	TNOOOQ
january ⏎ account	UOOOPN
january ⏎ dear	KXLOOS
january ⏎ if	RNROPO
january ⏎ you	PSSMON
january ⏎ your	MRQOOQ
january ⏎ ⏎	SPOVMK
january's	MQWLUJ
janvier	U2BpdD
janvier .	GNSjFH
janvier . ⏎	NHaPKO
janvier au	MGKIiO
janvier au février	LIML_R
janvier et	LSLTNS
janvier sur	VMLUNN
janvier ⏎	aPIOMK
japan	RRQOOM
japan ⏎	RQQNON
jasa	PPPRPO
jasmine	QPNPNS
jay	QPPQPO
jaya	JMNcNJ
jaya .	PPPRPO
jaya . selangor	PPPQPO
jaya . ⏎	PPPQPO
jaya selangor	NNOTOQ
jaya selangor .	PPPQPO
jaya selangor ⏎	NOOQOT
jaya ⏎	MOO^OI
jaya ⏎ johor	PPPQPP
jaya ⏎ petal	PPPTPM
jaya ⏎ price	OPPRPP
jaya ⏎ selangor	OPPSPO
jaya ⏎ tel	PPPRPO
je	?iUC6j
je vous	YLTLNM
jean	SORMOQ
jeevan	ULORPO
jerome	POOOTN
jersey	WOOOOM
jeudi	OTNLLV
jie	SONNOS
jie ⏎	POOOPS
jim	SROPNN
jin	OPPUPM
jl	NKOHOa
jln	NNOYOL
jm	OPOPPR
job	[QRRHH
job :	TPUNNK
job title	POPPPQ
jobseeker's	MOWOPM
joe	aOLOMN
john	DKLMMl
john doe	MNMQNX
john doe ⏎	PONMOV
john smith	IPOMOa
john smith ⏎	JOPNPY
johor	MNOVOQ
johor .	PPPQPP
johor . ⏎	PPPQPP
johor bahru	NOOQOT
johor bahru johor	OPPSPO
johor bahru ⏎	OOONPT
johor ⏎	MOOTOR
johor ⏎ tax	OPPRPP
johor ⏎ tel	OPPSPN
join	6BMGzZ
join :	MMXOOO
join fee	MINMaN
join the	GNOOaQ
join us	MPMONX
joinery	HPTMNY
joint	ITSLMV
joint return	POPPPR
joint return spouse's	POPPPR
joint venture	PPPPPQ
jointly	LNUOOS
jona	GVKYMS
jonah	[NNOMM
jone	LRNVON
jonna	VWWJLG
jordan	MUOOPQ
jose	OVPPPL
joseph	MJVONU
joshi	MMOQOV
jour	ZTIRLK
journey	KQVNOR
joyce	KSOONV
jt	NSNOPS
juan	KMMMN_
judge	ONPOPT
judgment	LNOZNN
judgment was	NOTOOQ
judgment was enter	NOTOOQ
juice	NKNRMZ
jul	ZGNJOX
jul aug	RPPPPO
jul to	SPPOPO
jul ⏎	SLOOPT
jullie	KRMMJ_
july	kGPI?W
july .	_FFMJ^
july . ⏎	XKKQMS
july at	QOPOPQ
july to	aJVOMH
july to july	ZLNROK
july ⏎	SXJNKR
july ⏎ ⏎	MQOOOT
jumbo	OOORPQ
jumbo ⏎	OOPLPU
jump	KPNOVS
jun	aVHMMH
jun jul	SPPPPN
jun ⏎	UJMSNR
june	@];9S|
june .	KXCI^S
june . ⏎	VTKMKR
june $	ROMMOW
june $ ⏎	QOMMOW
june and	TLNNQS
june to	MSOPNR
june ⏎	DQIFLp
june ⏎ ⏎	PNOOPT
juni	AUJLaT
junio	TTNMOO
junio de	TTNMOO
junior	dJPRLE
juniper	GPMTOY
junta	WMLTNM
junta del	WMLTNM
junta del de	WMLTNM
jurisdiction	OOPSPP
jurisdiction .	POPSPO
juror	FMTNN]
jury	HJQONa
jury service	LLOOOa
jury service ⏎	MNOPOV
jury summon	NMOPOW
jury summon ⏎	NMOPOW
jusqu'au	[TD@UY
jusqu'au .	OJLJS]
jusqu'au février	OXMLMT
jusqu'au ⏎	WPNNON
just	CeFaa:
just a	PPOOOS
just to	MYOONM
just £	KNNOaN
justice	PRPPPO
k	4xJN;a
k .	JPULMY
k e	OSOPPO
k e ⏎	OSOPPO
k k	OVONOO
k l	OUPPPM
k ⏎	EnLQJF
k ⏎ no	PPPLPU
k ⏎ ⏎	MVOOPP
ka	KWOQOO
kaap	YPLLNQ
kaap mutual	YPLLNQ
kaap mutual bank	OQMNNW
kali	POPQPQ
kan	aYHIMJ
kann	SJOLNY
karen	PNOOPU
karoo	MRRORM
karte	GSJYWN
kartenzahlung	NOOOPU
kasih	PPPQPO
kasih sila	PPPQPP
kasih sila datang	PPPQPP
kassenwart	UMLYNL
kaution	NKcJMM
kaution von	PL^KNM
kaution von €	PL^KNM
kawasan	NOOVON
kawasan perindustrian	NOOUON
kawasan perindustrian balakong	OPPSPO
kawasan perindustrian ⏎	OPPRPP
kaylee	NUNNNS
kc	OUOOPM
kd	USMOOM
kd ⏎	UQNOPM
ke	QJZOOL
kee	ONPSPQ
kee ⏎	PPPSPO
keep	trC>9A
keep all	NROPPQ
keep for	NONMOX
keep for your	NONMOX
keep insurance	MVNNOR
keep it	cSKOIG
keep the	NUXNJL
keep the invoice	PPPRPO
keep this	ONOTLS
keep this card	NSPOPP
keep this portion	SPPPPN
keep this receipt	MOPPPU
keep you	MaRNMK
keep your	VQLGOW
keeper	MSMROR
keer	RNYKNN
kein	VOWKQH
keine	C[MTQO
kelana	PPPTPM
kelana jaya	PPPTPM
kelana jaya ⏎	PPPTPM
kembangan	OPPSPO
kembangan selangor	OPPSPO
kembangan selangor ⏎	OPPSPO
kennel	MRNVOO
kentucky	NPPPPS
kenya	OOPPPS
kenya ⏎	OOPPPR
kepong	OOPRPQ
kepong ⏎	PPPSPN
kepong ⏎ tax	PPPRPO
kept	OVJULQ
kept confidential	POPPPR
ker	ZLLMNT
ker voaz	[MLJNT
kerala	OSPOPN
kerala ⏎	OSPOPN
kes	ZLPNSH
kestrel	LPXVMH
kestrel bank	IMUXOM
kettle	ZKOOLQ
kev	JQOOYN
kevin	PWOOOM
key	KWINUR
keys	PiFZJ<
keys on	KZOOOM
kfz	NNUSKQ
kg	FQKaMR
kg ⏎	IKN_PO
kg ⏎ ⏎	OOPQPP
khumalo	XPKNPP
khumalo ⏎	XPKNPP
ki	PPPNPS
kia	JTMRYJ
kia ora	KQMSYK
kia ora hemi	LVNSOM
kidney	ONPOOU
kids	JMIZXM
kies	MREXKY
kim	WNNNOP
kind	LaRKIR
kind of	NPPPPR
kind regard	OTNOOQ
kind regard ⏎	ORNOOR
kind ⏎	TNOOOP
kinderen	RHKLZU
kindergarten	JMOOO]
kindly	xTBGFE
kindly let	]MNMOL
kindly let us	ZNNNON
kindly remit	WNOOOM
king	YKKNOS
kingdom	QVPOOK
kingston	NOOOPU
kirti	YUMNNI
kirti mandir	YUMNNI
kirti mandir college	YUMNNI
kit	JQQUOR
kita	XULNOK
kitchen	MUVH^B
kitchen ⏎	JWMLYM
kk	OLORPT
kkk	INNNO^
kl	STIXMJ
kl sdn	OOPSPO
kl sdn bhd	OOPUPM
kl ⏎	UYKTND
kl ⏎ tel	PPPQPO
klang	OOPVPM
klang selangor	PPPRPO
klang selangor ⏎	PPPQPO
klasse	KJNNOa
kloofnek	OLLUNU
kloofnek primary	PMMUNT
km	iNKRIB
km h	aKKTMG
km h in	QMNXOM
knock	VRJNUK
know	MRLCBp
know .	SMSOSL
know by	=MKMGw
know by january	LQNOLZ
know how	ONPRPQ
know such	OOPPPS
know such information	POPPPR
know such ⏎	PPPPPQ
know that	OUOPOO
know the	NQPPOR
know what	UNNONS
know you	KTSNRM
know your	WQLOPM
knowledge	NLOROT
known	LQRROQ
known as	NTRPPL
known as ⏎	OVPPPK
known by	PPPPPQ
known or	POPPPQ
known to	ONPRPQ
known to recipient	POPPPQ
known to the	OOPSPO
ko	N[OPLM
komen	JKLLGl
kommt	JReJHL
konkan	WMOMPP
konto	Q9~ADM
konto .	DIlKMN
konto . ⏎	IM^NOP
kontoauszug	LKMMNa
kontostand	NNOOPV
kosten	aNPRMH
kota	POPPPQ
kowalchuk	>XbdJ;
kowalchuk m	ON]MNJ
kowalchuk ⏎	OWGbKG
kowalczyk	PPdILH
kowalczyk ⏎	OPMMNX
kowalska	OZONOK
kpb	OOPSPO
kpb ⏎	OOPSPO
kpb ⏎ kawasan	OOPSPO
kq	PMLSOV
kr	NMOPOW
kra	ONVOON
krankenkasse	[JSKOO
krankenkasse ⏎	SKSMOS
krijgt	?J_O]K
kropp	LUOPPP
kropp ⏎	SNOMPS
ks	PLONOX
ks ⏎	PMOPPS
ksh	{1cUV&
ksh .	VJLVUI
ksh by	TOVOOH
ksh ⏎	]GVST>
kt	L_QOOG
kto	IO[LOR
kuala	KMNaNM
kuala lumpur	LMNaOJ
kuala lumpur .	NOOVPM
kuala lumpur ⏎	NOOSOR
kulkarni	HKYVOO
kulkarni ⏎	ONOTPQ
kumar	QNRQON
kunde	MYNNOP
kundennummer	KQNMOY
kundennummer :	MOOOPW
kunt	WaLLLI
kurian	MSOTPN
kvp	YSNLNL
kw	KJKQ[U
kwabena	LMPNOY
kwame	VPXGOM
kwh	WPPHVL
kwh $	ROPOPP
kwh $ ⏎	TPPOPM
kwh on	RPPPPO
kwh on or	RPPPPO
kwh used	UOOOPN
kwh used ⏎	UOOOPN
kwh ⏎	aMIRNN
kwh ⏎ ⏎	ZNNLPN
kx	OMTRON
kx ⏎	ONOSPQ
ky	PUOMOP
ky ⏎	PVOOOM
können	CoMRKD
können sie	DjNSLE
können sie bis	QRUNOK
kündigen	MaMNMK
kündigen .	MaMNMK
kündigung	?|BOJI
l	NXDKDg
l .	OMTTOO
l . ⏎	QROOOP
l v	OOPPPS
l ⏎	S^GJMR
l ⏎ ⏎	OTOOPO
l'année	NLLKVY
la	ace=5F
la cuenta	KMcKOK
la encina	RKMZNO
la encina ⏎	RKMZNO
la factura	JN[KOS
la galette	[KLIXK
la junta	WMLTNM
la junta del	WMLTNM
la plaza	YTMMOK
la provision	QMNXON
la provision sur	QMNXON
la signature	SLNWOM
la somme	QLM]OJ
laat	JILMIj
lab	QSNMOQ
label	OTOSPK
labor	RQNJNX
labor ⏎	LPPNPV
laboratory	PMOLOY
laboratory report	ONONOV
laboratory report ⏎	ONONOV
labour	ZPVIPG
labs	NNTOPQ
ladi	VOLLSO
ladi and	MUPPPO
ladi and gentlemen	MUPPPO
ladle	KQNN[L
ladle ⏎	KQNN[L
lads	PLLMM]
lady	XNNNQM
lag	MKWTOM
lagi	PPPQPP
lagi ⏎	PPPQPP
lago	WMNQOM
lagoon	QNOMQS
lake	KUKSSP
lakeshore	PKKMN]
lakeshore hydro	TOMQOO
lakeshore hydro ⏎	TOMQOO
lakeview	SOOOOQ
lakshmi	SPNRRK
lama	OPPMPT
lamb	JTNO[K
lamp	GL^LNT
lan	OOPPPS
lancaster	LNKNP]
land	JKN[H[
land on	NPOOPS
land registry	NKOWOS
landkrei	VJNNOT
landlord	6kaMGK
landlord :	LVMPNR
landlord and	HXVOOL
landlord shall	NVPPPM
landlord ⏎	MUOPPO
landlord's	NaMMNI
lane	T@MJJl
lane will	NMOPOW
lane will be	NMOPOW
lane ⏎	PIRNNX
lang	L]LNTI
lange	E[LYNM
language	OTOPOO
lantern	KVNQTJ
laps	TrIHJ?
laps on	Q[LNOK
lapse	Q]NJNL
laptop	OULSXE
larch	KaLRRI
large	RGLLWY
large print	LNOOK^
larger	MJNO]P
larkfield	NYNPPK
larkspur	YKQLPO
las	OLFDNm
last	gj"hDR
last .	NSMOXL
last bill	MOPTPP
last bill $	NOPTPN
last date	YOOQOJ
last day	SaUFZ8
last day :	MUOOYG
last day feb	OMONYN
last day for	_KMNNM
last day of	PROOOQ
last day to	WPOONL
last days	RTOONN
last first	OSPPPN
last instalment	TMLWOM
last month	RONOLV
last month's	KMNUMX
last name	MUNNOR
last name first	ORPOPP
last name your	POPPPR
last of	KRNVOO
last one	XKKZKL
last repayment	WJMUON
last service	MZONOL
last this	RPPPPO
last this ⏎	RPPPPO
last time	RPLSOQ
last time on	OROOPQ
last week	OSOPOP
last will	NNOPPU
last will and	NNOPPU
last winter	OVOONO
last year	aPLLKR
last year .	ROOONT
last ⏎	ROOOOQ
lastschrift	bLKNLM
late	~2TEMH
late .	PKVMPR
late charge	QNOOPS
late charge of	RPPPPO
late fee	cKJPMK
late fee of	WSMNNL
late fee will	RPOOPO
late miss	QOTNON
late night	IPNXUL
late payment	aOQKOK
late payment .	ROSMOO
late payment charge	QPPOPP
later	~UP<:E
later .	QYPMLM
later . ⏎	OUOPPM
later than	~?U=CM
later than december	XNPNNN
later than february	ZOKMMR
later than january	aLTMNI
latest	|;SEEM
latest .	_FZKJL
latest by	WMNMNS
latest by .	WOOOON
latest information	QOPPPP
laundry	KHNONb
lave	KVMMYK
law	T]THKI
law .	LUROON
law . ⏎	ORPPPQ
law and	SQOROL
law or	OOPPPS
law rule	POPSPO
law ⏎	RPRMOP
lawful	POPPPR
lawfully	OUOPPN
lawn	NPJWRO
lawn care	MOMYOO
lawn care ⏎	MOMYOO
laws	ONNQOU
laws of	MPOROS
laws of the	MQORPQ
lb	NTOOOP
lbs	ONROPR
lbs ⏎	ONPPPS
ld	IPNNO]
ld :	OOONPT
ld : ⏎	OOONPT
le	ZfW_38
le .	RUNMTJ
le :	VRNNPM
le avril	O]VJJJ
le avril .	O]VJJJ
le compte	[NNMOM
le décembre	RHdQIH
le décembre .	TKRVML
le décembre ⏎	IPUTON
le er	bIKPMM
le er janvier	WLMSNN
le février	_b7CRT
le février .	PV>OXV
le février à	PJNNNa
le informamo	RZLPML
le informamo de	RZLPML
le janvier	SEPUOT
le janvier .	FQY[HM
le janvier sur	VMLUNN
le janvier ⏎	TQKUNL
le mars	NbKILQ
le mars .	JcMMNK
le meas	SMUOPL
le service	QWOOOL
le à	WJLXMN
le à h	XKMXMK
le ⏎	INI_NS
lead	YJOMNS
lead to	ZMNNNN
lead to a	WOOOOM
leaf	TUMRUD
leaf day	RONTON
leaf day tour	RONTON
leaflet	OOOPUO
league	VMKTRL
leak	STOMLQ
learn	VHHHaV
learn more	TQPOPL
learn more at	SPPPPN
learn to	LMNO]L
leas	NXOOOM
lease	B|IJJE
lease agreement	JZOOOO
lease agreement ⏎	KXOOOO
lease expir	MVOPPN
lease expir on	MVOPPN
lease shall	MRPPPQ
lease term	MVPPOM
least	PTKLLY
least days	KVOOOS
least hour	PNPPPR
leav	SHVDVU
leav the	RPOPOP
leav us	OLSNOT
leav you	RSPOON
leav your	aRFLMN
leav your account	aMJNPO
leave	YYbL6K
leave .	NWNOPN
leave canada	RSOPPL
leave it	aLWJIH
leave it with	TNWNNK
leave to	KSMZNL
leave your	UHJYMR
lebuh	PPPSPN
lebuh bandar	PPPRPO
lebuh bandar utama	PPPRPO
leclerc	_]DNHI
leclerc luc	UONMOS
leclerc ⏎	N^JUKJ
led	PPPSPN
ledger	TMNVOL
lee	[JLONR
leed	HQULOX
leed ls	NONOPW
left	V~?II.
left .	PPKLaM
left . it	NUOOPO
left . ⏎	MMNNaN
left :	LfMJMK
left : ⏎	OaNMNK
left after	PVNNOO
left on	IaOOMK
left on it	OUOPPN
left the	OTLUOM
left to	@QJfMR
left to pay	FNN_OO
left with	RNXMOL
left with us	RKYMOM
left your	ZOJOPO
left ⏎	CkNMNH
leg	ONWPMO
legal	WKNKMX
legal action	SRPOPM
legal counsel	POPPPQ
legal or	POPPPQ
legal or fiduciary	POPPPQ
legal proces	POPPPR
legally	OVORNL
legen	FhLMML
legend	UMOPOP
legislation	POPPPQ
legislation enact	POPPPQ
leiden	XJMMNU
leider	YaILMJ
leisure	OMMWKU
leisure centre	LLNTNX
lemon	KKVNKZ
lend	J]LMNS
lend llc	MOOOPV
lender	ITNOOV
length	NTORON
length of	OTOPOO
lens	NTOOQN
lent	TOOOOP
leo	UMPOPP
leopold	LSXJOQ
lerato	ORPPPP
les	jN=HJY
lesen	IKJMgN
less	XG[M_;
less .	KNOOWR
less deposit	[OMLON
less discount	UPPNPN
less discount ⏎	UPPNPN
less than	ATZKVP
lessee	OOONOV
lessee :	QPOOOQ
lesson	RPJUXG
lesson at	QONMWM
lessor	LOOOOW
let	KiL=6l
let it	RTKMKW
let me	MVNNNS
let me have	QSONOP
let the	QUNNOO
let us	TKXIJW
let us have	_LOMNL
let us know	CLZMMa
let you	MaNONL
let's	[ONNNL
lethabo	PROOOQ
lets	HhRMKE
lets you	L]NOML
lett	IbNONJ
letter	J@:eMj
letter .	NLLMR[
letter . ⏎	NNOOTR
letter agreement	POPPPR
letter agreement and	PPPPPQ
letter is	LLQUOS
letter of	KML]OQ
letter ⏎	NMMNTU
letter ⏎ ⏎	NNOOPV
letting	RROSNL
letting ⏎	QNROPP
lettre	O[NNNL
lettre recommandée	QWONOL
leur	QKONOY
level	MPMOKa
level ⏎	TOORPL
level ⏎ jalan	OPPRPO
levi	_JLSNK
levy	cKKgH7
levy $	GXNWON
levy $ ⏎	GXNWON
levy for	VLMVNM
levy notice	UOOOOO
levy statement	aOOROF
levy statement section	SOOSON
levy ⏎	PMUTOK
lexu	OOPPPR
lexu rx	OOPPPR
lexu rx sustain	OOPPPR
lexu ⏎	OOPPPR
lexu ⏎ model	OOPPPR
lf	YMNNON
lg	RNOROP
li	NKONN[
liabiliti	OOPPPR
liability	XcQKM<
liability $	L^OOOI
liability $ $	OTPPPN
liability $ each	OSPPPN
liability company	OOPPPS
liability coverage	OSPPPN
liability for	QQPPPN
liability on	QOWPPJ
liability to	TNOPPP
liability ⏎	RTNPOM
liable	aNMMNI
liable for	UPOOON
liable to	UNOOPO
library	RJPQCa
library ⏎	RLSTMN
licenc	NXOONM
licence	M~7ZA"
licence .	RRLTNM
licence for	NXNONN
licence no	OJOXOP
licence no .	OJOXOP
licence number	OUPPPM
licence renewal	OSOOPO
licence ⏎	WbHNQ@
licens	J_JaMC
licens ⏎	QTMUNK
license	OqHHIG
license plate	QOPPPQ
license plate :	QOPPPQ
license ⏎	LeLLLK
license ⏎ ⏎	OPPPPR
licensee	OQPPPP
licensee of	PPPQPP
licensee of mcdonald's	PPPQPP
lichtbild	NZNNOL
lichtbild und	NZNNOL
lid	VRNKNR
liebe	kTU?>N
liebe eltern	PKMON[
liebe familie	TYQJNJ
liebe frau	RZKNNL
liebe mitglieder	[MMNOM
liebe mitglieder ⏎	[MMNOM
lieber	CkaHHB
lieber herr	NYQNNL
lief	LNNNMa
lieferung	NKIKfM
liegt	XRQMML
liegt bei	YLRNOM
liegt bei .	YLRNOM
lien	XOMLNR
lien on	ONOOPU
lienholder	NNPPOU
lieu	YMDTSP
lieu de	LXMLYI
lieu de naissance	PUPPPL
lieu le	YIJ]LK
life	LKLKT]
life .	MIOOSY
life assur	OUNNOQ
life assur :	RPOQPN
life assurance	RLOQPR
life cover	UQMOON
life insurance	MPMQOV
life insurance company	OQNOPT
life ⏎	JUULOR
lifetime	OQONOR
lift	a=GIT_
light	NRNPTM
light ⏎	PRPPPN
lighthouse	PKLRLZ
ligne	^XLHNH
like	fC-B^j
like .	KNLNaM
like a	NQNOVN
like and	NRPROO
like and follow	OPPRPP
like last	WLMMNU
like the	WLSMON
like to	QEDMHq
like to see	PQOPOQ
like us	ORPPOP
like your	SLNOVN
likely	MMTONT
lim	PNRPNQ
lima	NTOOOQ
lime	POSQPN
limit	aaJ>NJ
limit .	USNLPN
limit and	NWOPOM
limit by	SPOOPO
limit for	OSPPPN
limit liability	OOPPPS
limit liability company	OOPPPS
limit of	NWPOPK
limit of liability	OVPPPL
limit shown	ORPPPO
limit the	OOPPPS
limit to	LOOOST
limit to the	POPPPQ
limit ⏎	QPSLOP
limitation	NPOROR
limitation all	POPSPO
limitation financial	POPPPQ
limitation financial advisor	POPPPQ
limitation the	POPPPR
limite	aNNMPK
lin	PVPPPK
lindenhof	_KGSNM
lindgren	LMTOOT
lindqvist	TQNGNX
lindqvist ⏎	MOMNOY
line	OGHJ[^
line .	QROOPO
line . ⏎	QROPPN
line from	QOPPPP
line from line	QOPPPP
line of	ROPPPO
line ⏎	ROOOOQ
ling	LUUQOJ
link	[KPGLW
linkway	XMNNOO
lion	JEKLRh
lion city	NONNOX
lion ⏎	QKMNNZ
lis	NOOOPU
lis ⏎	OOPOPT
lisbon	MKUJMa
list	sH:CDd
list .	aVMLKF
list . ⏎	VPOOMN
list above	OROOPP
list and	SOPPOP
list for	LKNSOY
list of	MRNOOV
list on	SPOOPO
list on the	POPPPQ
list ⏎	KMNMM_
listen	OTOORL
litigation	KOWRPM
litr	KMPTZJ
litre	PTKTLQ
litre pump	POPTPN
litre pump ⏎	POPTPN
litre ⏎	OOPVPM
litre ⏎ total	OOPTPN
little	LCTK_S
little acorn	VKMTLR
little acorn nursery	QOMXNM
live	MQNSRO
live in	OQSOPM
living	FQaKOO
livonia	OORPPP
livonia mi	OORPPP
livonia mi ⏎	OPRPPP
ll	MMNMPa
llame	ROPPPP
llame al	ROPPPP
llc	UMSHLV
llc ⏎	QMTLMU
llp	QPUMNO
llp ⏎	POVMOP
ln	KSNPNV
lo	NRMUNO
load	SNVLON
loan	UA<dM]
loan .	JLNOO^
loan . ⏎	NMOPPV
loan a	aLJNOM
loan a c	aLJNOM
loan ending	RMIaON
loan ending ⏎	RMIaON
loan is	FMR_ON
loan number	PROOPQ
loan number :	NROOPR
loan ⏎	GQ_TNH
local	XLNQWG
local income	POPPPR
local income tax	POPPPR
local property	WNMOPO
local property tax	WNMOPO
local tax	POPTPN
local wage	POPPPR
local wage tips	POPPPR
locality	POPPPR
locality name	POPPPR
locality name ⏎	POPPPR
locat	PROOPP
locat at	NSPPPP
locataire	ROORPN
location	QaOLNG
location .	OOPPPR
location :	PVNNON
location of	PUPPPL
lock	MaFPYC
lock .	QNNVON
lock in	OTLMZK
locker	HaKLVJ
lockridge	[aRECJ
lockridge isd	UMNNMT
lockridge state	SQLMOU
lockridge state bank	SQLMOU
lodg	_IPUMF
lodg :	UNQOPN
lodg by	]MKOOM
lodge	MYPMKR
log	VWLNNK
log in	USNNNN
log in to	OQPPPQ
log into	PRPPPN
logement	XMMROM
logg	UQONON
logistic	PJZMNQ
logistic pty	UMSOOM
logistic pty ltd	UMSOOM
logo	PPPPPQ
london	QQONOR
london ⏎	OPPPPR
lone	NQSOSM
lone pine	NQSOSM
long	]MJLWI
long as	TRNONO
longer	Fd>fPB
longer .	QPOOOR
longer be	OVOOON
look	PVZ6Ef
look after	TZLNNK
look after your	PVNONN
look again	TMMNOU
look at	:cZFOU
look at again	MQVMOP
look at it	MOSOOS
look at the	IZMNMU
look at your	KMTNOV
look for	QQSOOM
look for it	QNSOPO
look forward	KQVOPP
look forward to	KQVOPP
look out	PNUOOO
look out for	PNUOOO
loop	TLNNRR
lorraine	TOLOOR
los	UJaLGQ
lose	VaJLJN
lose you	OVNPOO
lose you .	OVNPOO
loss	L]OMNL
loss .	RQOPPO
loss of	MSQNOS
loss of use	OTPPPM
lost	OaAGJ^
lost .	ZTLMNL
lost . ⏎	VPNNON
lot	]=SaRB
lot .	QHSNaI
lot . ⏎	MJUN]J
lot :	PONPPS
lot a	SOTONM
lot a b	OOPSPO
lot f	PPPRPO
lot jalan	OOOROS
lot jalan pelabur	OOOSPO
lot no	PPPQPO
lot no :	PPPQPO
lot ⏎	_KKQML
lote	OLOOOX
lots	XKKNVN
lots of	VONOPN
lotu	OWOOQL
love	YHRLYH
love to	TNMOWK
love to have	UKNOVM
lovely	UNSOMO
lover	HDMMrH
lover ⏎	KIMNeK
low	SINJVU
lower	aQLJKN
lowther	JTUOOO
loyal	TOOOOP
loyalty	NTOTOM
loyer	WMLWOL
loyer de	ZMLROM
loyer de janvier	TNMTON
lp	HM]KNT
lp ⏎	IN^LOQ
ls	MPMOPX
lt	ORPTPL
ltd	g>l:RC
ltd .	SNKMNZ
ltd . ⏎	TMLMNX
ltd ⏎	Y>pET@
ltd ⏎ employee	UMSOOM
ltd ⏎ ⏎	NONWPN
lu	ONOPPU
luc	TZOJLM
luc ⏎	TNRNOO
lucia	PMOOPV
lugar	LKNLNa
lugar de	NLONOZ
lugar de nacimiento	OOOOPT
lump	PNTOOO
lumpur	KMNaOI
lumpur .	NOOVPM
lumpur . ⏎	NOOVPM
lumpur ⏎	NOOSOR
lumpur ⏎ malaysia	PPPQPO
lumpur ⏎ tel	OOPMPU
luna	OOPNPU
lunch	YJLNHa
lunch .	TJONLZ
lund	MNNOOY
luxembourg	PNOOPS
lv	OOPPPR
lv ⏎	OOPPPR
lv ⏎ license	OOPPPR
lx	MUOPPO
lycée	GIMYN[
lycée international	IMNZOR
lyon	DQMQO^
lyon le	OSNSOM
lyon ⏎	COOSPa
läuft	EwGKMF
m	KTJU.u
m .	VaLTFH
m . kowalchuk	LOSXPJ
m . kowalczyk	LTXONL
m . on	TXNLOK
m . standard	NZOOOK
m . to	OPPPPR
m . ⏎	PHLNLb
m $	VPOMOO
m a	NOPSOQ
m c	ONPQPS
m c o	POPPPR
m d	OOPPPS
m d .	ONPPPT
m k	GOMLOb
m pesa	QMaPNB
m sdn	OPPSPN
m sdn bhd	PPPRPO
m ⏎	IVYbH?
m ⏎ no	PPPQPP
m ⏎ ⏎	PXONOL
ma	QPLJLa
ma ⏎	NOOOPT
maak	[NNMON
maart	TaBHFa
maart .	WVECGd
maart . ⏎	POKJLa
mac	NJONOa
machin	MTNNVN
machine	MXKWLL
machine readable	OSPOPO
madam	K]QMRH
madam ⏎	ORRNRM
madame	V]MH>Z
madame monsieur	OUMLNU
madame monsieur ⏎	OUMLNU
madame ⏎	PULUNL
maddox	UNOOOP
made	;<ldLM
made .	YOJRNN
made and	LSNTOP
made and enter	OQPPPQ
made available	OOPPPS
made available to	OOPPPR
made between	MRUOOO
made by	KNWNOS
made for	PPPPRN
made in	KRQNOT
made in writ	NTOPOP
made on	ANW]NP
made on february	KNTXOL
made the	PKOWOP
made to	POROQO
made ⏎	OMONPW
madison	SNONPR
madrid	MNNLOa
madurai	MKOOOZ
mag	MZNNNN
magistrat	aKLSNL
magistrat court	ZNMSNJ
magnolia	SMOOPR
maharashtra	RSOMOP
maharashtra ⏎	OTONPQ
mahkota	OPPSPN
mahkota chera	OPPSPN
mahkota chera ⏎	OPPSPO
mahnung	RKHdMJ
mahnung ⏎	aNMKOO
mai	HQLRPY
mail	?brS<?
mail .	UMUOMM
mail :	MPOPOU
mail addres	MVOOPO
mail addres :	OQPPPP
mail addres ⏎	NTOPPO
mail by	IMTVOQ
mail it	NI]LMR
mail on	LPVOPP
mail or	MSPPPQ
mail to	[MITNM
mail to you	YMITNN
mail will	OUOPPM
mail ⏎	TRUMMK
main	HY?GNl
main st	RSNQOM
main street	L]KKRM
main street ⏎	O]LLSI
maine	ROPOPQ
maintain	aMHONR
maintain a	OOPPPR
maintain sufficient	aMJMOM
maintain sufficient balance	_MJNOM
maintain the	NSPPPP
maintain the confidentiality	PPPPPQ
maintenance	QHTFKb
maintenance loan	ONQOPS
maintenance ⏎	PNOLOX
mairie	QPLUMQ
mairie de	QPLUMQ
mairie de saint	TRMVNJ
maison	KIMKdP
major	SOOOOQ
maju	PPPQPO
maju ⏎	PPPQPO
makassar	OOOTPN
makassar fresh	OOOTPN
makassar fresh market	OOOTPN
make	{O:<HW
make :	OUONPO
make : lexu	OOPPPR
make a	QaNNNJ
make a one	RPPPPN
make a payment	SPPPPN
make and	PQPPPQ
make and model	PQPPPQ
make any	MOOWPN
make check	TPOOPO
make check payable	TPOOPO
make it	]ILMMU
make model	MVONOP
make necessary	OOOOPT
make necessary adjustment	OOOOPT
make payment	UPOOOM
make such	POPPPQ
make sure	_RKKNK
make sure there's	[NMLPN
make this	UMOPMR
make your	WMOOOO
make £	QMNVOO
make £ .	QMNVOO
make ⏎	ORPPPP
maken	_KVFMN
maker	LQOQVM
making	ONIL[S
making a	QQPPPO
making payment	SPPPPN
making sure	SPPPPN
making sure the	SPPPPN
mal	NQNROR
malaysia	OOOSOP
malaysia ⏎	OPPQOQ
male	QEMINf
male ⏎	NIOOOa
male ⏎ date	ONPPPT
malik	MYNNNP
malik ⏎	MZNNNN
mall	NUOSOL
mall ⏎	PPPSPN
maluri	PPPSPN
mam	FXLJKa
mama	WLZLIO
mame	PRPPPN
man	dLMCSM
manag	LRNTPO
manag your	PPPPPQ
manag your account	PPPPPQ
manage	QONNNW
manage your	PNOOPT
manage your account	ORPPPP
management	aOKHQR
management ⏎	QUSMSF
manager	FTSMLZ
manager :	LLOOOZ
manager ⏎	OQPPPQ
manager ⏎ ⏎	OOPPPR
mandat	YTMNOJ
mandir	aTLMMF
mandir college	YUMNNI
mandir college of	TTNOOL
manhattan	TPPOPN
mani	NNOQXL
mani taman	PPPQPO
mani taman segar	PPPQPO
manner	NMOOPV
manner in	POPPPQ
manner in which	POPPPQ
manoel	ONOOOV
manoel cort	ONOOOV
manoel cort mendez	ONOOOV
manor	TNNNUM
manual	MOPORR
manual ⏎	NPPORQ
manufacturer	HONSOX
manufacturer's	HRNO[O
many	@OKdSP
map	OMPOPU
maple	IYKSSL
maple harbour	NQNORR
maple harbour saving	MQOORS
mar	ZW9/Wp
mar .	NQNIOZ
mar . ⏎	TNSOOL
mar :	LMOPOY
mar : ⏎	ONOQOS
mar apr	RPPPPO
mar apr may	RPPPPO
mar mar	OMOOPV
mar to	SKSOOR
mar to mar	SJSOOS
mar ⏎	T[EBYQ
march	dr""uh
march !	TYLMML
march .	Hf<JaK
march . if	YTLNNJ
march . it	LROPOT
march . should	NUOPPO
march . the	Q[MONJ
march . your	OUOOOO
march . ⏎	TU?VC^
march :	PMNOOX
march ;	QQVMMO
march $	TONOOQ
march $ ⏎	TONOOP
march and	:VaFu8
march and from	NVOPOO
march and we	MRMOWN
march and we'll	JINNaQ
march at	MHMNKe
march between	MQOOOU
march by	GQXOOS
march by and	ORPPPP
march if	SKOOMV
march is	HQN^NM
march the	QOLNXN
march to	QMIMQa
march to april	NOOPTP
march to february	JXOOOQ
march to march	PKNOOZ
march unles	QTNPOM
march will	TNNNTM
march £	aMMNOM
march £ ⏎	aNMNOL
march ⏎	Qk=>Ec
march ⏎ if	OVTONJ
march ⏎ you	SQOPON
march ⏎ ⏎	LKLNNa
marcu	MTMKNZ
mardi	RJMLNa
margaret	af>b@=
margaret !	VNLOMT
margaret kowalchuk	HSJ_ON
margaret kowalchuk ⏎	MPJ[OO
margaret your	QUNNON
margaret ⏎	PSOVMK
marguerite	YOIOOQ
maria	NbONOD
marine	JPNNO[
marisol	RcJHHQ
marisol ochoa	HcLNLO
marisol's	NUXNLK
marisol's cake	NUXNLK
marisol's cake ⏎	OSXNLK
marital	RTQMOK
marital statu	SSQMOL
marital statu :	OPPPPR
marjorie	TNOOOQ
mark	MRRQON
market	JOQNQV
market and	OOPPPR
market sdn	OOPRPQ
market sdn bhd	OOPRPQ
market son	OOPPPR
market ⏎	XMNNSL
markt	MTNOOT
marlow	NOQHOZ
marri	GLSNN^
marri filing	LOUOPR
marri filing jointly	LOUOPR
marri ⏎	OLPPOW
marriag	OMPOPV
marriag ⏎	OMPOPV
marriage	OFJWOZ
marriage certificate	RMLWON
marriage certificate ⏎	RNLWPM
marriage of	ONPOPT
marriage ⏎	OMPOPU
marrickville	YQMOMN
mars	gbD@IJ
mars .	W_KJLI
mars ⏎	TVNMOL
marsh	LRNOOX
mart	MHVOSS
mart s	PPPQPO
mart s b	PPPQPO
martin	HVMLOZ
mary	NKXOOQ
marzo	N]ZMKC
marzo de	IcTPLD
marzo de .	JiMKNG
mask	TNOTNM
massachusett	QNNNNV
massage	JbNMLM
master	XLKZNI
mastercard	]JLSNM
mat	RRNORM
match	VJWKQL
match on	SOROON
mate	GIKWZU
mateo	aMILLV
mateo jackson	OOPPPS
mateo jackson phd	OOPPPS
mateo ⏎	LUNOOR
mateo's	[PONLL
material	[NKLMT
material .	SOOOOQ
material . the	POPPPQ
material . ⏎	SNOOOQ
material and	POPPPQ
material as	POPPPR
material does	PPPPPQ
material does not	PPPPPQ
material except	POPPPQ
material for	POPPPR
material has	PPPPPQ
material has been	PPPPPQ
material in	POPPPQ
material may	POPPPQ
material may be	PPPPPQ
material non	POPPPQ
material non public	POPPPQ
material or	PRPPPO
material shall	POPPPQ
material solely	PPPPPQ
material solely for	PPPPPQ
material titl	ONOOPU
material titl ⏎	POPPPR
material to	PPPPPQ
material will	PPPPPQ
material will be	PPPPPQ
material ⏎	OOPPPR
maternity	OLdLMH
math	DNWLZQ
mathematic	PKVMOR
mathew	PTOOPM
matrícula	SRNMUL
matter	]DHYMR
matter is	MNMZPN
matter of	OOOPOT
matter relat	OOPPPR
matter relat to	OOPPPR
mattres	JPNXQO
matur	LWUONL
maturity	JfVMLA
maturity .	RSUNNJ
maturity date	KaNOOI
maureen	HXaNLI
mavi	NONXNO
max	MSMNSR
max $	NQPOPS
max $ ⏎	NQPOPS
max mustermann	LNOOPX
max mustermann ⏎	MOOOPW
maximum	MSOPPR
may	lY"9D~
may .	NaIHXI
may . ⏎	UNLKUS
may also	SRPPPL
may and	LROOWL
may appeal	MOOUPP
may apply	QOWOOL
may ask	PTTNNK
may ask the	QOUOOM
may at	NKOPOY
may be	hAFLIa
may be disclos	PPPPPQ
may be issu	UMOOPP
may be requir	OQPPPQ
may be ⏎	OOPPPS
may by	POPPPR
may by and	POPPPR
may cancel	MQOOPT
may concern	MKVOPS
may concern :	OOPPPS
may concern ⏎	NLVOPP
may disclose	ONPRPR
may disclose any	PPPPPQ
may enter	MPNWON
may follow	ZNOMOM
may have	SSMMNQ
may i	STNOOM
may include	ROPPPP
may jun	SPPPPN
may lead	ZNNNNM
may lead to	ZNNNNM
may make	QPPPPP
may need	PMON]I
may need to	RQPPPN
may not	Q[NNNK
may not be	ORPPPO
may or	ROPPQO
may pay	VMONOQ
may renew	MPOMOY
may result	QTOOOM
may result in	QTOOOM
may start	KJOOVX
may take	NROOOR
may terminate	MSPPOQ
may terminate this	MSPPOQ
may to	QNNONX
may to may	SNNONU
may we	ULMWNL
may ⏎	HKXBNe
may ⏎ be	OOPPPR
may ⏎ the	NOOPOV
may ⏎ ⏎	UKRMNS
mayo	KTLZNM
mayor	JTMMTU
mazda	QOMQUL
mazda ⏎	QPNNVM
maître	ZMNNON
mb	QOONQR
mbbs	ONPOPU
mbeki	NTNNOS
mc	OOOSPO
mc ⏎	OOOSPO
mcdonald's	PPPQPP
mcdonald's ⏎	PPPQPP
md	MNNJNa
md ⏎	RQOOPO
md ⏎ ⏎	RROOPN
mdm	LUYNNI
mdm brandt	RTNROL
mdm brandt ⏎	RTNROL
me	~N'X1H
me .	SUMMNP
me . ⏎	MTOOOS
me a	VNLTMO
me and	POPPPR
me before	TLNOUN
me by	nGFIKQ
me ee	OPPTPN
me ee ee	PPPQPO
me ee me	PPPRPO
me eee	PPPQPP
me eee ee	PPPQPP
me have	QSONOP
me have it	JUPOPQ
me in	QOOPPR
me in paperles	SPPPPN
me te	PPPQPP
me that	NSPPPO
me the	MPNXNO
me ⏎	MNOQOU
meal	NMNNTT
meal .	POPPPS
meal . patient	POPPPR
mean	R]LKFU
mean a	VOMOOO
mean all	OOPSPO
mean all information	OOPSPO
mean any	OOPPPR
mean any and	POPPPQ
mean that	ORPPPP
mean the	NUOPOO
mean with	PPPPPQ
mean with respect	PPPPPQ
mean you	UNUNML
meas	SMUOPL
measur	RJNQXL
measur to	OOPRPP
measur to protect	POPPPQ
measur to restrain	PPPPPQ
measure	ONNOQV
meat	OUPQPL
med	NUQOON
medan	POPTPN
media	OOPPPS
media and	POPPPQ
medicaid	OOPPPS
medical	IOFCFy
medical aid	UNMTOM
medical card	SQNOPN
medical center	[NNNOL
medical center ⏎	YNONOL
medical centre	MOONPW
medical education	OOOOPS
medical equipment	OOOPOS
medical insurance	MKQOPX
medical payment	NYOPPJ
medical payment to	NWPPPL
medical record	NMPNPW
medical report	OPPPPQ
medical scheme	XIPJNW
medical scheme ⏎	XIPJNW
medical ⏎	POOOPS
medicare	RGPJM_
medicare tax	OORPPP
medicare tax withheld	POPPPR
medicare wage	POPPPR
medicare wage and	POPPPR
medication	NMOOPX
medication :	NNPOPU
medicin	MNOSPS
medicine	QKNMO[
medicine ⏎	OOOOPT
medifirst	KMVNOU
medifirst health	KMVNOU
medifirst health fund	KMVNOU
meds	POPPPR
meds :	POPPPR
meds : motrin	POPPPR
mee	PTNXNG
mee ⏎	OPPSPO
meee	OOPOPT
meer	PQCdML
meet	^;FBLs
meet :	aOOOOG
meet : february	aOOOOG
meet january	KONOOX
meet of	WNMNOP
meet on	SGKOMa
meet the	QNTONP
meet you	MHNOYU
mega	ROOOSM
mehr	AXGgML
mehr .	MWNOOP
mei	UMKQJX
meine	OK]NNM
melden	HWMNNX
melissa	NSOOPP
member	S@h:Eg
member :	KI]HNZ
member are	NKWNNU
member fdic	OPPPPR
member fdic ⏎	OPPPPR
member id	KSMLOY
member id :	OVOOPN
member no	JWONOS
member no .	JWONOS
member number	NNOPPU
member number :	NNOPPU
member of	OJSULT
member of the	OOPPPS
member who	LRTTNL
member ⏎	aIUOKL
member ⏎ the	TOSVMH
membership	RuEBCO
membership is	SVOKNO
membership will	KaNNON
membership ⏎	MaNJMR
meme	PPPRPO
memo	XMKPNS
memoranda	PPPPPQ
memorial	QNVNNN
mend	TJPIMa
mend .	RLTMNS
mendez	ONOOOV
mendez bs	OOOOPT
mendez bs ⏎	OOOOPT
mendoza	SPOOPP
meneer	FVTTNN
menge	MOONPX
menon	NTTOOL
ment	POPOPS
mentai	PPPQPO
mention	LQOOOU
menu	]LKPRK
merchant	ONOORR
merci	L=RaE_
merci de	]IOCJ^
mercy	POOTOO
merlion	FWTLNU
merrion	KQLTVM
merry	NLTWNM
merry christma	POLXON
mes	XNKVLM
mesa	PNNNSR
mese	MMTJaI
mess	QMMYNM
messag	NRPOOS
message	IRJaNQ
met	8aLUdC
met de	ON[KON
metal	PNPOOT
meter	jCSLIK
meter .	_MMNMK
meter . ⏎	SOOPPO
meter read	TMTLOP
meter read july	OOPOPS
meter read ⏎	SOPOPN
meter ⏎	TNNOOQ
method	SKSKOV
method :	OOVLPP
metro	PKMWNS
metro police	MMOXOQ
metropolitan	ROPPPP
mevrouw	UWQRCN
mevrouw terpstra	TSUJNM
mevrouw terpstra ⏎	TSUJNM
mevrouw vroom	VQKJMW
mevrouw vroom ⏎	VQKJMW
mews	KWMVOM
mews ⏎	KWMVOM
mf	POPOPR
mfy	PPPQPP
mfy side	PPPQPP
mfy side ⏎	PPPQPP
mg	GSRKMa
mg dl	OOPPPS
mg dl ⏎	POPPPR
mg ⏎	ORPPOQ
mh	PZNPOI
mi	KUQNOR
mi ⏎	KPROPU
mi ⏎ ⏎	MNPOPV
michael	TPRNOM
micr	OOPPPR
microsoft	ONOOOU
mid	MMOQOW
middle	QORMOR
middle initial	OOPPPS
middle initial last	POPPPR
middle school	QOTNOO
midland	MRRNVL
midnight	FY?BiX
midnight .	OKOOM[
midnight of	NUOOPN
midnight on	S^EFSQ
midnight on january	XZKJML
miete	TJLLNa
mieter	NIaLNR
mietvertrag	WPQJMP
might	TQMOOQ
miguel	SSOOPL
mijn	[JHJJ_
mild	POPPPR
mile	KZQKMR
mile ⏎	MUONOQ
mileage	JUaANR
mileage :	OPPPPQ
mileage ⏎	KUSNOP
milk	TNQROL
mill	IPRMPX
mill ⏎	MSUOON
million	NNSQPP
milner	XLKSLQ
mimosa	ZNOOOL
min	SUEKXP
min .	RWMNOM
mind	ZQGTLO
mind .	TRNOOO
mine	NQQNKV
mini	UOOPON
minimum	ZXINPH
minimum payment	SONSON
minimum payment $	MOOUPO
minimum term	G]NNLT
minimum term is	LYOPMO
ministry	EW^KNM
ministry of	EW^KNM
minnesota	OOPPPS
minor	NSPPPP
minorée	[NNMNN
mins	OOOPNU
minut	=IKLSp
minut .	RJLNRY
minut before	KNNVOS
minut of	INMNT[
minut of october	LONOOX
minute	IVMORR
minuten	JKXNNW
mir	[JQMLP
miriam	[MKMNQ
mirror	OUOOPN
misappropriation	POPPPQ
misc	QOOOPS
miscellaneou	PNPOPT
mise	ZLSMOJ
mise en	XONNON
mise le	SMUOPL
mise le meas	SMUOPL
miss	JKSPHa
miss the	OOTMRN
miss you	LMIWSU
miss you .	JUMVNQ
miss your	LNUSON
mistake	YNKRMN
misuse	OTPPPM
mit	>wNHGN
mit .	LQNOOV
mit dem	FXXKNQ
mit freundlichen	MRQNOS
mit freundlichen grüßen	MRQNOS
mit verwarnungsgeld	aMMNOI
mit verwarnungsgeld ⏎	aMMNOI
mitgli	TZMMMK
mitglieder	[MMNOM
mitglieder ⏎	[MMNOM
mithin	UNSMON
mithin sind	ROTNON
mithin sind zu	ROTNON
mitte	UMTKOQ
mitte ⏎	UMTKOQ
mitzi	VTNMNM
mixed	LKNOaO
ml	QNOTOO
ml ⏎	QOOROO
mlk	NOPQPR
mm	MRNQNT
mm dd	OQOPPR
mm ⏎	OOPPPQ
mme	IL]HMZ
mn	LONNNa
mn ⏎	KQOMOZ
mo	JWNQNR
mobil	QQVLOM
mobil ⏎	QQVLOM
mobile	TLKLFb
mobile :	NSNNOT
mobile app	NPPPPR
mobile whatsapp	PPPQPP
mobile whatsapp :	PPPQPP
mobile ⏎	YLMSNL
mode	ISN^NJ
mode :	ONOXOL
mode amount	OPPRPP
mode amount ⏎	OPPRPP
mode of	MUPSPK
mode of payment	MUPSPK
model	IPLJ^S
model :	NUONPP
model : rx	OOPPPR
modifi	PQPPPP
modification	RQPOPN
modify	PQPPPP
moin	MSNNUN
moira	MTNOOR
mois	GZQNXI
mokoena	]UOOII
mokoena n	YONNOM
mokoena ⏎	UUMMMN
moment	SWNNMM
mon	RITFL_
mon fri	QOPPPP
monat	fNIJNK
monat möglich	YOMMPO
monat möglich .	YOMMPO
monate	K_QKLO
monatlich	ORWMOK
monday	dFBFGg
monday .	UOOOOO
monday april	MOOOOV
monday february	MNNPOX
monday friday	NTPPPN
monday january	]MNNNM
monday january .	YNNOMO
monday th	WNMNOQ
monday through	QPPPPO
monday through friday	QPPPPO
monday to	OOPPPR
monday to friday	OOPPPR
money	~EVIG.
money .	JPUQRM
money . ⏎	QMOOSP
money back	HXUNON
money by	aHLRNK
money by january	OOPUON
money in	]OKNNM
money in by	XONOON
money on	YRMNMM
money order	^LMLNN
money should	MJRVOR
monitor	WTMMOL
monsieur	PhKJGN
monsieur ⏎	QUJSKR
monsieur ⏎ la	UJNNNW
monsieur ⏎ votre	JXMWNM
mont	OQPMPT
montant	aKGMMW
montant ⏎	VOONOO
month	q~K"X"
month .	+hZFaK
month . ⏎	BWPKaL
month :	PNONUO
month $	VMNSOM
month $ ⏎	UMNSON
month after	XLNOOP
month and	aXJLLJ
month at	KaKVLK
month at $	QXNNNN
month commenc	MVPPOO
month end	eGUENM
month for	JMNMaM
month for the	KNOOaN
month free	OLNNaM
month from	TKOOOT
month is	ZIZLLL
month is nearly	WKTOMO
month last	QPPPPP
month last year	QPPPPP
month left	ORPPPO
month month	ROPPPP
month month ⏎	RPPPPO
month of	DZYTLI
month of may	POTOPN
month on	PQOORM
month premium	QQOPPO
month so	ISUNUM
month to	RYQLGR
month to month	EbNOLP
month €	RSNOPN
month € ⏎	RSNOPN
month ⏎	VOKLIa
month ⏎ from	VOOPON
month's	IJLTLa
monthly	TJXAFc
monthly amount	RNUNON
monthly payment	YKSLNO
monthly payment of	SMNOOS
monthly premium	VMNOOR
monthly rent	FbOONL
monthly rent of	KWOPOO
monthly salary	OQWPPI
monthly service	NOPPPS
monthly service fee	NOPPPS
moor	SVNOOL
more	;^YMEa
more .	HZNWML
more . ⏎	MVOONP
more at	QTOOPM
more days	OUOOON
more from	WMMOSM
more information	POPPPR
more information about	OOPPPR
more of	PPPPPQ
more or	POPOPR
more than	SHSHO[
more than one	OOPPPR
more than you	YNNMOO
more to	IOUSOP
more ⏎	PPPPPQ
morgan	NNOOPU
morn	YPSJSG
morn .	IXUMNO
morn . ⏎	KTTNOP
mortgage	L_GZGL
mortgage company	QOOSNO
mortgage statement	ROOOPP
mortgage statement ⏎	RPOOPO
mortgage ⏎	PSOONP
mortgagee	NWOOPL
mortgagee :	OVOOPM
moss	IKLLU^
most	LPUINX
most recent	POPPPR
mot	YPNNLO
mother	RGMNTW
mother's	OIOPPX
mother's name	OIPOPY
mother's name :	PKPPPV
motor	WvCDT8
motor insurance	N[OOOJ
motor vehicl	LUOOOR
motor vehicl ⏎	MUOOOQ
motor vehicle	MWOMOQ
motor vehicle licence	OTPOPO
motor ⏎	R[NNNJ
motorist	MaOOOI
motorist bodily	PSPPPN
motorist property	OSPPPN
motorist ⏎	OVPPPL
motrin	POPPPR
motrin once	POPPPR
motrin once week	POPPPR
mount	ONOOZJ
mountain	WPMRNL
mountain view	UQONPM
mountain view ca	TQPNPM
mouse	RPPOPO
move	@]NQNU
move to	IVMNJ[
move to our	MaNOKN
moved	XPaCFM
moved in	ZQIMNQ
moved out	JN_LOM
moved out on	MOYMPN
moved to	QVNOON
moving	IXJMVQ
moving !	MLNOSX
mp	OTPQPL
mr	kyOB:1
mr .	HQWWLN
mr . d	PPPRPO
mr . o	PPPQPP
mr and	NQOXOJ
mr and mrs	NQOXOJ
mr callum	MONOPW
mr d	NUOPPN
mr leclerc	WOMNPO
mr mokoena	WRMOOL
mr mokoena ⏎	WRMOOL
mr mrs	TTJKVM
mr mulhearne	PKYOOO
mr mulhearne ⏎	PKYOOO
mr r	ITYMOM
mr r .	LUTOOM
mr rawcliffe	XNLNTM
mr rawcliffe ⏎	UPNOPO
mr s	RSLTMM
mr t	PMOOPU
mr van	RUNOOM
mrn	SNPOPQ
mrn :	SNPOPQ
mrs	aEv]C)
mrs .	MRMUNO
mrs a	NTLWNM
mrs e	ZOKOON
mrs mulhearne	RK[LON
mrs mulhearne ⏎	TMQOOO
mrs rawcliffe	PNSKWM
mrs rawcliffe ⏎	NPMNYO
mrs winifr	PSQOON
ms	MnAQDN
ms .	NPOTTL
ms a	]MNNNL
ms daniel	YQLNNM
mt	OaOOPG
mu	QPPOPP
much	^EJMUQ
much .	aNINOM
much energy	RPPPPN
muda	OUOPPM
muddy	MOMUSN
mulhearne	lWa<DA
mulhearne ⏎	a_Q?IH
mulhearne ⏎ your	SLVNON
multi	KZNOMQ
multi car	PRPPPN
multi trip	NZOONK
multiple	OSPPPO
multispeciality	OOPNPU
multispeciality hospital	OOPNPU
multispeciality hospital ⏎	OOPNPU
mum	PYIUMM
mumbai	ITKUNV
mumbai ⏎	JRNOOX
mun	OTOLPS
municipal	aNQMMF
municipal corporation	NMUROO
municipal court	UNOOOP
municipality	TONQOO
municipality of	QOPOPQ
municipality ⏎	QQPOPO
muscle	POPPPR
muscle spasm	POPPPR
muscle spasm .	POPPPR
museum	M]QLUE
museum ⏎	JUSNWJ
mushroom	LKXOUM
music	OKMQI_
muss	^VDLLP
must	~p09DA
must be	tL6NON
must be in	XQNOOK
must be lodg	UQMOON
must be made	QNONOU
must be paid	VNLUOL
must be with	MMMOO[
must come	MZOONM
must come back	MZOONM
must have	NZOKMP
must not	OXOOPL
must pay	PNUOOO
must provide	NSPPPP
must reach	SMLNOV
must reach us	SNMOOT
mustermann	KPNMO[
mustermann ⏎	KRNNOW
mutual	TaIFJW
mutual bank	LVLNNV
mutual bank ⏎	GTOOOX
mutual covenant	POPPPR
mutual covenant and	POPPPQ
mutual fund	NOPPPT
mutual insurance	NYOOPL
mutual insurance company	NWOOPL
mutual interest	POPPPQ
mutual non	POPPPQ
mutual non disclosure	POPPPQ
mutual nondisclosure	POPPPR
mutual nondisclosure agreement	POPPPR
mutual ⏎	NUOOOP
mutually	OOPSPP
mutually agree	OOPPPR
mutuelle	Aa]TIE
mutuelle des	FYZRLI
mutuelle du	TSNNON
mv	KTOPWL
mwst	XKWKLO
mwst .	XLWKLM
mx	OQOUPL
my	h];L8a
my account	aNMNOL
my daughter	NSOOOR
my last	NTNOOQ
my next	RPPPPO
my next payment	RPPPPO
my son	MQOPPS
my wife	WMOONP
my ⏎	MOOVOO
my ⏎ gst	OPPNPS
my ⏎ ⏎	PPPRPO
myaccount	QPROPN
myaccount ⏎	RPPPPN
mynew	OPPSPO
mynew com	OPPSPO
mynew com my	OPPSPO
mynew retail	OPPSPO
mynewscareline	OPPSPO
mynewscareline :	OPPSPO
mynewscareline : ⏎	OPPSPO
myr	OPPUPN
myr ⏎	OPPUPN
myr ⏎ cash	PPPQPO
myself	NQUOON
mytholm	[MMMNQ
más	SKMUUJ
märz	NaGDXO
märz .	PRVMNM
märz im	ULVMNM
märz ⏎	IIMN^U
möbelhau	RLLUVJ
möchten	LbLMNJ
möchten sie	NYNOOM
möglich	]WLHMK
möglich .	^KOJOO
n	Es.^;a
n .	VSLKNQ
n a	EMQ^OP
n a .	NOPPPS
n a ⏎	NMOWOP
n du	ONNXOO
n mokoena	PSMOOR
n mulhearne	TNMNOS
n t	RQPPPM
n th	GUOSPS
n th ave	HUOMPV
n v	NUOOPO
n ⏎	UVESIU
n ⏎ ⏎	OXONOK
n'est	EaLWMK
na	N[MRMK
naar	OTVKJS
nach	SLVLSM
nach dem	RQWJOM
nachzahlung	WL^INH
nacimiento	NKONO[
nada	<IVnMI
nadia	KQMONZ
nae	PPPQPO
nagar	UROPPK
naic	OJPPPX
naidoo	MTNTON
naidoo ⏎	OUOPON
nair	KNNRPX
nair ⏎	NPOROR
nairobi	a?TLQN
nairobi ⏎	bCVMOI
naissance	LdNMNF
naissance :	OVPPPL
naissance ⏎	OTOOON
nakagawa	JQOWOQ
nama	POPOPR
namaste	VZMMKK
name	%~2,B~
name .	WSNNOK
name :	BTTBFn
name : camille	OOPPPR
name : john	MQQOOR
name : lim	QOPPPP
name : mr	NROOPR
name : mrs	ONROPQ
name : rahul	ONSOPP
name : test	SQOOPN
name account	POPOPR
name account number	QPPPPP
name addres	OPPPPR
name addres and	POPPPR
name and	RHMMN^
name and addres	NMOOOX
name and initial	POPPPQ
name and middle	POPPPR
name and surname	OMPPPU
name first	ORPOPP
name first name	ORPOPP
name given	POPPPQ
name if	OOOPPS
name in	JPNNOa
name last	POPPPR
name last name	POPPPR
name middle	PTPPPM
name mrs	OTOOPO
name nom	OUPOPM
name of	KMPWMS
name on	XMKMUN
name on the	VPMNNQ
name prenom	PUPPPM
name prenom ⏎	PSPPPN
name qty	OOPQPP
name result	POPPPQ
name s	PVOOPL
name s ⏎	PSPPPN
name street	NNOOPV
name street addres	NNOOPV
name to	NNOPOV
name your	POPPPR
name your social	POPPPR
name ⏎	JaMLNO
name ⏎ ⏎	POPPPQ
named	J^NNON
named in	PPPPPQ
named insur	K]NOOL
named insur and	OUPPPM
named insur s	OMPPPU
nana	MMOPUR
narration	OPPPPR
narrow	SOWMNM
nashik	MIWMNX
nashik ⏎	OLXNOO
nashville	OQPOPR
nat	MLQLOa
national	OVYIKN
national identity	OLOPPV
national insurance	NNVNOQ
national insurance number	ONROPR
nationalite	OUPOPL
nationality	LlMLN@
nationality :	OTPOPN
nationality nationalite	OUPOPL
nationality ⏎	OMPOPU
nationalité	OQPOPQ
natural	aYKKMH
natural gas	WOONPL
natural gas bill	VOONPM
nature	ZFLPOU
nature .	OOPSPO
nature and	POPPPQ
nature of	OJOQPW
nature of the	QNORPP
nausea	POPPPR
nausea .	POPPPR
nb	SQOPON
nc	VOPNPN
nc ⏎	SOPOPO
nct	MWPOON
nd	gIKMHP
nd dose	OLPOPU
nd february	QOUOOM
nd february .	QOUOOM
nd floor	OPPSPN
nd half	WOOOON
nd street	POPPPR
nd street ne	OOPPPR
ne	@p=[CU
ne a	QPPRPN
ne a a	PPPRPO
ne ae	OONOPU
ne ee	OOPOPR
ne ee ee	OPPOPS
ne se	PPPRPN
ne ⏎	NTNQOP
near	OHSML]
nearly	IdLI[C
nearly here	LMUOVM
nearly over	MZOPLO
nebenkosten	PKTNOT
nec	QOOOPR
necessary	GLMXVR
necessary .	KLNVWN
necessary adjustment	OOOOPT
necessary adjustment to	OOOOPT
necessary to	POPPPR
nee	MOOWPO
nee ee	PPPQPO
nee ⏎	NPPRPQ
need	Os=e;A
need .	HISQUV
need . ⏎	SOMOQP
need a	TWKKa>
need a new	OVOPOM
need an	OUOPOO
need before	NQMaNI
need help	POPOOR
need it	_LMMMN
need it by	[NNNNN
need more	QROOPP
need not	HKMgNJ
need the	aXIKIJ
need to	9bYUBT
need to be	RXLNNN
need to do	UPMKOT
need to know	LQOROS
need your	QOMSTL
need ⏎	LPUNPQ
neem	NUOOOO
neft	JNZNPQ
negative	NMONN[
negative except	POPPPR
negative except for	POPPPR
negligence	NSPPPP
negligence ⏎	PPPPPQ
negligence ⏎ nd	PPPPPQ
negotiat	POPPPQ
negotiation	NPPPPS
negotiation are	POPPPR
negotiation are taking	POPPPR
neighbor	WOOOOL
neighbour	L>WImI
neighbour of	SGNNWS
neither	aINOON
neither party	POPPPR
nel	OQPNOS
nen	PPPRPO
neo	aMMIHU
neo ⏎	VUQMNI
nes	OOPPPR
nest	UQNLOP
net	V8~?A5
net .	TOOOPO
net amt	PPPQPO
net pay	DIzKNA
net pay $	MOYOPL
net pay ⏎	ONWOPM
net payable	QNVNPM
net tax	OOOOPT
net tax payable	OOOOPT
net to	IO_OMM
net total	PPPSPN
net ⏎	[KWGMO
netherby	LNOUOS
nett	LNUQOQ
nett total	OPPRPP
nett total :	OPPRPP
netto	MIqKO?
network	KQNOOX
network ⏎	MMOOOX
neu	SLLMaL
neue	TMLLNX
neuen	LgRHLF
neuer	QLKKMa
neuer saldo	NLNNN]
neuter	TLOKOW
never	HUQOVN
never came	P[KOMN
new	l]1-kN
new :	NLOPOX
new account	LOWONQ
new balance	NOOVOO
new balance $	NOOUPO
new balance ⏎	POPPPP
new car	OUPPPM
new card	JaPRLI
new certificate	NYNOOM
new charg	TPOOPN
new charg $	SPPOPO
new customer	PLOOYM
new day	KNNMN_
new day ⏎	KNNMN_
new deal	QWNOLM
new delhi	SNOQOP
new delhi ⏎	SOOMPR
new one	O[PRHK
new one .	NPVOON
new ones	NVOONO
new ones are	NVOONO
new rate	MMaNNI
new rate will	MOYOOM
new read	POOPOT
new season	LWOOQN
new term	NQOPOS
new year	QBKLkL
new year new	LNOOXO
new year's	OYMNON
new year's day	OYMNON
new york	WONMOP
new york ny	VSONPJ
new york ⏎	QOPOPQ
new you	LNOOXO
new ⏎	INOOOa
newcastle	KOMOWS
news	KI]_HH
news !	LQOWPM
news about	MLYTOK
news from	KNSTMS
next	VG9kMS
next ?	LVOPOO
next bill	IRN]NK
next bill date	RUONPM
next clean	OOMWNO
next clean jan	OOMWNO
next door	MJRMUT
next draw	LPXOOO
next draw :	LPXOOO
next meter	RPPOPP
next meter read	RPPOPP
next one	HUSLQS
next one .	LRTNSM
next page	OWPTPG
next page ⏎	OUPTPH
next pay	ONTPPP
next payment	KOaOPL
next payment !	RPPPPO
next schedul	SPPPPN
next schedul read	SPPPPN
next to	RNOOMU
next year	TOOPPN
ng	QQNNNU
ng ⏎	ROONPR
ngozi	MPXQMM
nguyen	NaJSNK
nhs	WMONNP
ni	NJONOa
ni ⏎	OOPNPT
niaga	POPTPN
nice	OOPQRO
nicht	AfGy;>
nicht .	GLGnNK
nicht mehr	EXK_NK
niet	R^=b>S
niet meer	GQHfML
niet te	ILUaNM
nieuw	IiLKMJ
nigeria	OMOOPV
nigeria ⏎	OMOOPV
night	>OO?yL
night .	QQONTN
night before	QONOOU
night before .	QONOOU
night ⏎	YWRINH
nil	5GI~JD
nil ⏎	HLQgLG
nine	PLSROQ
nine month	MPTOOQ
nine month .	MPTOOQ
nj	ONPPPS
nj ⏎	POPPPR
nkda	POPPPR
nkda .	POPPPR
nkda . ⏎	POPPPR
nl	NPZPPI
nm	MNOQOU
nn	OOPOOU
no	0u"~DL
no .	jb=T3P
no . .	PPUNOM
no . :	NONQOU
no . a	QPPPPO
no . c	SOPOPO
no . date	TNOSPM
no . de	PPOMOS
no . g	PPPQPO
no . irs	POPPPR
no . jalan	OOPXPJ
no . k	ORPOPP
no . no	PTPQPL
no . of	TLLUOP
no . p	PUPPPM
no . s	RTONOM
no . state	OOPPPR
no . t	OOPRPP
no . ⏎	O[NaCI
no :	MIIoEM
no : :	ONPPPR
no : a	PMPRPR
no : cashier	PPPQPO
no : cs	OPPSPN
no : f	OOOOPT
no : t	OPPRPO
no : w	PPPRPO
no : ⏎	bAIaKL
no ;	NRPTOM
no ; ⏎	OPPSPN
no $	OOPNPT
no a	PRPQPN
no action	KNOUOS
no additional	QPPPPO
no c	ORPPPN
no card	NRONUN
no cash	RZLKRI
no cash refund	OPPSPO
no change	QYONML
no charge	IJUKXV
no charge .	NFWNaJ
no claim	WNNOON
no cost	NMOPSS
no cs	PPPQPP
no cs date	PPPQPP
no exception	gGMMMK
no fault	NONWPO
no further	LOVZNG
no g	PPPMPT
no g jalan	PPPLPU
no hurry	XNNNON
no hx	POPPPR
no hx of	POPPPR
no jalan	MNOZOO
no jalan $	PPPQPP
no jalan perma	PPPQPO
no jalan temenggung	PPPRPO
no join	LJONaN
no join fee	LJONaN
no later	iHXBIL
no later than	iHXBIL
no lesson	UOOONQ
no longer	DYGlIH
no longer be	OVOOON
no n	ONPOOV
no need	DM]SMT
no need to	DM]SMT
no new	IR_LNM
no obligation	LLNMaM
no other	MQOSPO
no pax	PPPQPP
no payment	PNMXON
no penalty	HMN_ON
no recent	POPPPR
no record	OTOOPN
no refund	RQKXMM
no refund or	MOOUOQ
no signature	RRNUNJ
no signature .	SNNUOL
no valid	OQOSON
no water	MLOON[
no ⏎	EZR^KF
no ⏎ jalan	PPPRPO
no ⏎ tax	PPPRPO
no ⏎ ⏎	NXOQOJ
noah	KNMYPQ
nobody	NSLRSM
nobody will	IWNVOM
noch	qj:<JE
noch bis	KiFJUH
noch bis .	I^KMWK
noch bis zum	MYNOON
noe	OWPPOK
nog	HrJJKG
nom	P]NLNK
nom de	SROOPM
nom ⏎	OZOOOI
nombre	OLOOOX
nome	JTWMOO
nome name	LNONPX
nominat	KO[NON
nominate	TOOOPO
nomination	NOOOOU
nominee	K[NNON
nominee name	OTPPPN
non	]RJGKW
non competition	POPPPQ
non disclosure	ONPPPS
non disclosure agreement	ONPPPS
non payment	OUPOPM
non public	POPPPQ
non public information	POPPPQ
non refundable	POOUPN
nonconfidential	POPPPQ
nonconfidential basi	POPPPQ
nonconfidential basi from	PPPPPQ
nondisclosure	ONPRPQ
nondisclosure agreement	ONPRPQ
nondisclosure agreement this	OOPSPO
nondisclosure agreement ⏎	OOPPPS
none	GNC_OY
none ⏎	HVJRTR
nonqualifi	OOPPPR
nonqualifi plan	POPPPR
nonqualifi plan a	POPPPR
noon	QA>Maa
noon .	LKLNYU
noon . ⏎	NOOOOV
noon on	QMGQXR
noon on february	KPMVOS
noon on january	WNNMTK
noon ⏎	OMOORU
noor	I[NMSO
nor	SFMZNR
nord	QK_LNJ
nord ⏎	QK_LNJ
noreen	WQVIGR
noreen mulhearne	Q^MLMJ
noreen mulhearne ⏎	PYNMNN
noreen ⏎	[FZKKO
normal	P?CNLt
normal .	RLNNOX
normal ⏎	OIONO[
normally	KKWLVQ
norman	TNOQOO
north	PNMKK^
north ⏎	ROPPPP
northbound	ROOOOR
northern	]GSILU
northgate	NROOTM
northwind	MSOSOO
northwind heat	MSOSOO
northwind heat cool	MSOSOO
nos	IbQSOA
nos ⏎	PPPQPO
nos ⏎ ⏎	PPPQPO
not	Do3dOG
not .	RLNOPU
not . ⏎	SMNONU
not a	CSSROU
not a bill	FQUPOU
not a day	RROOON
not a real	NUOMOR
not affect	OQPPPQ
not anymore	POPPPR
not applicable	POPPPQ
not apply	OQPSPN
not attend	RMOVOM
not available	OPPPPQ
not be	EVCaLV
not be deem	PPPPPQ
not been	aMMJNR
not been report	PPPPPQ
not by	POPPPQ
not change	ORPPPP
not cover	PQLNPU
not disclose	ONPRPR
not disclose any	POPPPQ
not disclose to	POPPPQ
not even	NUOPOO
not for	WZKLQG
not for you	XRLMOM
not get	QRPPPO
not have	LOPOPU
not have a	OOPPPR
not include	SMOOPR
not include any	TOPOPO
not include information	OOPPPR
not known	PPPPPQ
not known by	PPPPPQ
not later	aKNKLO
not later than	bKNKLN
not limit	NNPPPU
not limit to	NNPPPU
not make	HLTUOS
not need	@YXQNO
not need to	GQTTOQ
not paid	dKUJME
not paid by	TOOOPN
not pay	ELKlOI
not reach	TOONPO
not receiv	QQPPPN
not receive	POOPPR
not reflect	MPPPPS
not reflect any	MOPPPT
not refundable	OOPVPL
not renew	MXOOOM
not reply	RNNOOT
not requir	NOOSPQ
not requir to	NOOSPP
not returnable	NNOZOM
not returnable .	OOPQOR
not returnable refundable	PPPRPO
not returnable thank	PPPRPO
not returnable ⏎	PPPSPN
not send	OOORPQ
not taken	MZOOOL
not the	XNVOMG
not to	ROLLTR
not to be	ROOPPQ
not to disclose	POPPPR
not to use	POPPPQ
not transferable	NbNNMG
not transferable .	NbNNMG
not use	NPPRPP
not use any	POPPPQ
not use or	OQPSPN
not valid	IONMdJ
not with	NIOM]O
not write	QPPPPP
not you	EPaOON
not your	POPPPQ
not ⏎	ROOTPM
nota	JKWMOX
notarial	RKNWOO
notary	MTOOOQ
notary public	MTOOOQ
note	Sa;aFO
note :	UPMLQS
note : if	QOPPPP
note : the	NNPPRR
note : ⏎	UNPOPO
note analys	POPPPR
note analys compilation	POPPPR
note and	OSPPPO
note no	RTONOM
note that	PQPPPO
note ⏎	TPMINX
note ⏎ cash	OOOOPT
note ⏎ customer's	OOPLPV
note ⏎ ⏎	POOMPU
noted	PPPPPQ
noth	"S7~OS
noth .	DVHRWU
noth . ⏎	QOOOTN
noth and	LZMTLM
noth else	KRNYON
noth further	FOLaON
noth in	POPPPR
noth in this	POPPPR
noth is	FQKaNP
noth to	:8SdUb
noth to pay	=CVWYZ
noth will	H[JXOL
noth will be	J[KTOM
noth you	TMTLOO
notic	PULLKX
notic that	UROOOM
notic them	POPPPR
notic ⏎	MPOOOV
notice	pF>K(y
notice .	aOHRLN
notice . ⏎	OOKTNU
notice :	RJMNO[
notice about	OWNPPM
notice cp	TPMNPQ
notice date	TMOJOW
notice date :	RNRNPO
notice for	OQPPPQ
notice in	NNNUNR
notice is	TONNOQ
notice no	aNOOOI
notice no .	UOOOOO
notice of	YGSFI]
notice of annual	OOOOOV
notice of assessment	QKYKOQ
notice of fine	UOOOOO
notice on	KSOPOS
notice see	QOPPPP
notice that	RUMOON
notice to	KLPPL]
notice ⏎	ZKYFDX
notice ⏎ ⏎	JTMPOV
notifi	NUOOPP
notification	QRPPPM
notify	MTOOPR
notify the	OQPPPQ
notre	TSI[KI
notre part	WLMTNN
notre part la	WLMTNN
notwithstand	OOPPPR
notwithstand any	PPPPPQ
notwithstand the	POPPPR
nous	DrTVB?
nous faire	ZONLOO
nous faire parvenir	ZONLOO
nous vous	KYSKMP
nov	]>Re@N
nov .	PGXSNQ
nov . ⏎	RNNTON
nov :	YNJSOL
nov $	MOMZOM
nov dec	RPPPPO
nov dec jan	RPPPPO
nov to	SJNMRU
nov ⏎	BSGnJL
november	k"~K+^
november .	IAlSIN
november . ⏎	NCjGPN
november :	GMSQNZ
november and	NJVTLR
november and the	MNQROR
november at	MLOOQW
november the	PONTPO
november to	HN^ONN
november you	XMLNNS
november ⏎	VRGXDU
november ⏎ ⏎	PK]NOL
novembre	RE[aII
novembre .	XKWKMN
novembre :	PMJ]NM
novembre ⏎	QOLVOO
noviembre	fIIJKS
noviembre de	aMKKNM
now	JK2}SJ
now .	[]GPKF
now . if	QOONOT
now . ⏎	LaOONH
now :	PONUON
now and	ITOPWM
now clos	IMJcON
now clos .	IMJcON
now due	VONQOM
now have	LLKVQV
now have to	PNMXON
now on	NKWLMW
now pay	TOOOPO
now runs	OVOOPN
now therefore	OMPPPT
now therefore in	ONPPPT
now to	OWNNPO
now £	JTLRXL
now £ ⏎	GVMOYN
np	OOPQPQ
nr	GeVTBH
nr .	HaWUCH
nr . vom	TKL[MM
nr . ⏎	LaXLJE
nr :	VQ^MO>
nric	LTWLOM
ns	LPNUNS
nsw	VUMMOL
nsw ⏎	SVNMOM
nt	OROROO
nu	MVNOOQ
nudge	VSNNNL
num	KMNPNa
num pos	PPPRPO
num pos cno	PPPRPO
number	Oe."D~
number .	VMLNNU
number . ⏎	RNNPPR
number :	/gFAIz
number : a	LNPOPV
number : b	NPPOPS
number : date	PQPPPO
number : page	QQPPPO
number : ⏎	=KJPLq
number and	QWNNMO
number and street	POPPPR
number below	RONNSO
number by	XNOOOM
number ein	OOPPPR
number ein wage	PPPPPQ
number ending	OROQOP
number in	QJOOPW
number is	ONPQPT
number itr	OOOOPT
number itr ⏎	OOOOPT
number of	M_SMMG
number of ⏎	QQPPPO
number on	TJWMUI
number on the	QOOPPQ
number or	QPPPPP
number see	OOOOPT
number see instruction	OOOOPT
number shown	OOPPPR
number ssn	POPPPQ
number state	PPPPPQ
number state wage	PPPPPQ
number to	MRNOOT
number ⏎	aOIBKa
number ⏎ date	UNONPP
number ⏎ iban	NOOOPU
number ⏎ to	OOOPPS
number ⏎ total	QOPPPQ
number ⏎ ⏎	YSNPOG
nummer	OOOOPS
numéro	J[MLNT
numéro de	SOOOOQ
nun	VNOSNL
nun opt	OOPTPN
nun opt :	OOPTPN
nur	KZ?Ex?
nur noch	JaKMXI
nur noch bis	KYLNXJ
nurs	[XKLNH
nurs council	NWOOPN
nurs council ⏎	OVOOPN
nurs ⏎	WQNOOL
nurse	JQPNNY
nursery	NSJ[KO
nursery ⏎	ONLXLT
nutrition	TOOOQN
nv	SOPOPO
nw	NRONOS
nwosu	VPKMRQ
nwosu ⏎	VPKMPR
ny	RQMNNR
ny ⏎	RTNNOO
ny ⏎ ⏎	URONPN
nz	OIOOPZ
nº	PMNNOW
nötig	DV_LOM
nötig .	DV_LOM
o	T?HQHl
o .	]EWNMN
o . box	QGZPNP
o . ⏎	ZNMNOO
o :	ONOQPS
o : :	PPPRPO
o c	PPPQPP
o i	OPPNPS
o stomach	POPPPR
o stomach problem	POPPPR
o t	PPPQPP
o ⏎	LJMXNW
o ⏎ gst	POPTPN
o ⏎ ⏎	QOOSPN
oa	LLRTOS
oak	WQNMON
oake	OSROON
oasi	RPPNPQ
oat	LNONO[
oat ⏎	NPPPOS
ob	NJMPM]
object	OMRONU
objection	WQNOOL
objet	WOJSNP
objet :	[QMLOL
oblig	XRLOOL
obligation	KGLN_U
obligation .	NNNNZO
obligation hereunder	POPPPR
obligation of	ONPPPT
obligation of confidentiality	ONPPPS
obligation of ⏎	OOPPPR
obligation to	NMOOVP
obligation to the	POPPPQ
obligation under	OQPPPP
obligation under this	OQPPPP
obligation with	POPSPO
obligation with respect	POPSPO
obligation ⏎	POPPPR
obtain	MOOROS
obtain by	POPPPR
obuya	MRNOOU
occasionally	QQPPPO
occupancy	ITOMST
occupation	OOOOPT
occur	QQPPPO
occurrence	NVOPON
ocean	OOPRPQ
ochoa	[]MFHN
ochoa :	eLLKMK
ochoa : ⏎	aPMMNL
ochoa ⏎	KQNPOW
oct	WMJLNX
oct nov	TOPPPM
oct nov dec	RPPPPO
oct to	SPOOPO
oct ⏎	WQOMON
oct ⏎ ⏎	UNPOPO
october	U:cAAk
october .	YKTIMR
october . ⏎	VMTNOL
october and	UOLOOQ
october to	PSQNNP
october ⏎	MKUMNY
october ⏎ ⏎	OPPPPR
od	MQOQOS
od ⏎	NSONOS
ode	PNPPPR
oder	VMLMNV
oduya	FUVOOP
oe	CDI_Le
oe a	PPPUPM
oe ae	PPPTPM
oe ee	ONPRPQ
oe ee ee	PPPQPO
oe ee ⏎	OOPPPR
oe eee	PPPSPN
oe me	OOPOPR
oe oe	PPPQPO
oe ⏎	LPNWNP
oe ⏎ ⏎	PPPQPO
oem	OOPPPS
oer	OOOOOT
oes	PPPQPO
of	wCeL4B
of %	aRLNNJ
of % per	WNONON
of .	JLZVNL
of . ⏎	MROVPM
of :	MVK^LG
of $	^DHXMP
of $ .	XNMMQO
of $ and	SQOOPN
of $ appli	SSONOM
of $ is	[NMNON
of $ on	MSOSPN
of $ to	MQJ[ON
of $ will	R[FNPO
of $ ⏎	IPWRPO
of a	QSINNW
of a disclosure	POPPPR
of a possible	POPPPR
of a similar	OOPSPO
of a ⏎	ONOOPU
of account	QMKSOT
of account ⏎	QNNLOW
of action	NOOMPW
of admission	NMOOPX
of admission :	PNPPPS
of all	NOPOPU
of america	NUOOOO
of america ⏎	NXOOOK
of an	NMOOPV
of an entry	OLPPPU
of and	POPPPQ
of annual	OOOOOV
of any	HNNPN^
of any kind	NQPPPQ
of any of	POPPPR
of any unauthoriz	POPPPQ
of any ⏎	OPPPPQ
of application	OTPPPN
of as	POPPPQ
of as amend	POPPPQ
of assessment	RJYKOQ
of assessment year	LOUOPQ
of assessment ⏎	VLSLOP
of attendance	OMOOOV
of attendance ⏎	OMOOOV
of august	PPPPPQ
of b	TNOPPO
of bank	VONOPO
of benefit	KQWKPS
of birth	>kGCJc
of birth :	GaLKNU
of birth date	OXOOOL
of birth lieu	OWPOPK
of birth sex	PQPPPO
of birth ⏎	LZMMNR
of busines	WMTKMO
of busines at	OOPPPR
of busines on	MNXMOO
of c	SOOOPP
of canada	OSPPPO
of care	POPPPR
of charge	LQZMNM
of check	OOPOPS
of china	OVPOPK
of china ⏎	OVPOPK
of citizenship	OMPPPU
of claim	UOMNPQ
of company	POPPPQ
of company's	POPPPQ
of confidential	ONPRPR
of confidential information	ONPRPR
of confidentiality	ONPPPT
of confidentiality or	POPPPQ
of confidentiality to	POPPPR
of continu	OQOPPP
of course	WLQOON
of cover	LXOOON
of coverage	OUOPPM
of current	PNPOPS
of date	MjNKNA
of date and	TSPNOL
of december	aDMLRU
of december .	RMNQUM
of december :	VOPMPO
of december ⏎	VORKNP
of disclosure	ONPPPS
of disclosure ;	POPPPQ
of disclosure as	POPPPQ
of each	UUOMMN
of each month	STPMMN
of employee	NNQPPS
of employee's	ONMPPW
of employee's employment	POPPPQ
of employment	LKLNOa
of employment .	OOPOPR
of employment ⏎	NMMOOZ
of enrolment	NMNOOY
of entry	OSOOPP
of evaluat	OOPPPS
of evaluation	POPPPQ
of evaluation material	POPPPQ
of examination	ZMNNON
of expiration	OPPOPS
of expiration date	ONPOPT
of expiry	K~MLN.
of expiry date	OZPOPI
of expiry feb	PSPPPN
of expiry ⏎	MaOOOF
of february	[LQIKU
of february .	VPTKMM
of fees	WMOMPP
of fine	UOOOOO
of foreign	OWPPPK
of form	POOPPT
of gardenia's	OOOMPV
of gardenia's product	OOOMPV
of good	NNMQVP
of grace	ZLOMPO
of great	SPOOOQ
of gst	MOO[OK
of gst :	PPPQPO
of gst ⏎	NOOXOM
of guilt	TNOTOL
of hear	NOOPOU
of her	OPPPUM
of his	POPPPR
of his her	POPPPQ
of home	NKOOOZ
of home affair	NKOOOZ
of identity	OQOOPR
of income	NOOOPU
of income in	OOOOPT
of india	MKNNO]
of india ⏎	MKNNOa
of information	POPPPQ
of insurance	FsLLMB
of insurance :	NZOOPK
of insurance from	OTPPPN
of insurance ⏎	MYNOON
of interest	LaOPOK
of invoice	NOONPW
of issu	PSPPPN
of issue	KaIEL[
of issue :	PVNMON
of issue date	OQOOPR
of issue feb	OWOPPL
of issue ⏎	P^OMOF
of it	WXPKLJ
of it .	UUMNNM
of item	NOOXOM
of its	NNPPNU
of its representativ	OOPPPR
of its ⏎	POPPPR
of jan	NMNSNV
of january	RLINIb
of january .	OQPNLV
of january ⏎	MQNOOV
of join	NNZOPK
of join :	NNZOPK
of kenya	OOPPPR
of kenya ⏎	OOPPPR
of ksh	XJQVOH
of labour	LQYNON
of land	OLSNOT
of legal	OKPPPW
of liability	RVNOOK
of life	NQORPP
of loss	OTPPPM
of maharashtra	PVPOPM
of maharashtra ⏎	PVPOPM
of mail	MSNOPS
of mar	POPOPR
of march	MOPRRO
of march .	LRNSSN
of march by	POPPPQ
of marriage	OLPOPW
of marriage ⏎	OMPOPU
of may	LOSNNW
of may .	NPOPOT
of may ⏎	OMTOOR
of mcdonald's	PPPQPP
of mcdonald's ⏎	PPPQPP
of motor	LZNNOO
of motor vehicl	LTOOOS
of mr	PLOOPW
of ms	SLOOOS
of mutual	POPPPQ
of mutual interest	POPPPQ
of my	RONOOT
of new	QPPPPP
of north	OVOOON
of november	ELWTMW
of november ⏎	NPPPPS
of nurs	OTOOPO
of october	OPMNOX
of one	NGMMaO
of operation	QPPPPP
of or	NQPOPS
of or reference	PPPPPQ
of our	IEQNVa
of paper	NSOMNT
of park	RMOOQR
of payment	FROaMK
of payment :	LRPYOJ
of payment ⏎	NNROPS
of pension	NMVOOQ
of person	PRPPPO
of port	QNPTON
of port adeline	RONTON
of premis	NUPPPM
of premium	NWNOPN
of purchase	OOPRPP
of r	_KSUN@
of receipt	LOOTPR
of register	ONPOPT
of registration	KRNMOY
of registration :	PMPPPT
of registration ⏎	LWOMOR
of rent	NQPPPR
of report	POPPPR
of revenue	PSROPL
of revenue ⏎	PSROPL
of rs	eIOYK?
of rs .	kGTJMC
of s	aNMMOM
of s $	aNMMOM
of science	TRNNOO
of section	SQOROL
of servic	OOPPOS
of service	TNNMPT
of service :	OOONPV
of service description	UPOOPN
of shar	]GSNNL
of six	QNONVN
of social	JO]OOL
of south	OOOOPS
of south africa	OOOOPS
of st	XNOPOM
of state	NUOOOP
of state ⏎	NVOOON
of stay	NaOPNE
of study	NNOOOV
of such	NLOROT
of such information	OOPSPP
of surgery	POPPPR
of surgery .	POPPPR
of tax	QNSPPO
of ten	ILNVWO
of termination	MVOPON
of that	[PNNOJ
of the	AQeEVN
of the above	MWNOOO
of the applicable	OPPPPQ
of the bank	OOSOPQ
of the company	ONPPPT
of the confidential	ONPPPT
of the country	QQPPPP
of the covenant	POPPPQ
of the disclos	POPSPO
of the evaluation	POPPPR
of the follow	ONPPPT
of the forego	OOPPPR
of the information	OQPPPP
of the late	KKXTNP
of the lease	MVPPOM
of the manner	PPPPPQ
of the month	UOQJXH
of the mutual	POPPPR
of the other	NNPPPU
of the parti	ONORPR
of the philippin	PWPOPK
of the promis	POPPPQ
of the provision	POPPPQ
of the public	PPPPPQ
of the receiv	PPPPPQ
of the recipient	POPPPQ
of the registrar	ONOOPU
of the republic	TOUMPK
of the return	OOOOPT
of the state	TOOROL
of the tax	ZNONOL
of the term	OOPOPS
of the treasury	RMMNOV
of the unit	OOPPPS
of the ⏎	NMNNOY
of their	JLROOY
of them	VOMNQN
of these	L_QLNJ
of this	RSFNMZ
of this agreement	MPOROT
of this lease	MRPPPQ
of this letter	NROOPR
of this notice	JPNNP[
of this policy	OSPPPO
of this statement	QOPPPP
of this ⏎	ORPPPP
of those	VNOPPM
of three	MOOOVP
of time	TMOOPQ
of title	NJOOOZ
of two	NQPOPS
of unit	OPPLPU
of up	SQMMUM
of up to	SQMMUM
of us	MIbSJL
of use	NTOONQ
of vehicle	OVPPPK
of washington	OOPPPS
of what	QPPPPP
of what you	QPPPPP
of which	VOMKNT
of which are	POPPPR
of which is	ONOOOU
of which ⏎	OTPOPM
of work	PKMWNS
of year	NPOPPS
of you	SROMMQ
of you .	TSPNNM
of your	UCNWI[
of your account	TNOOPQ
of your estimat	UMOOPP
of your representativ	PPPPPQ
of your ⏎	OQPPPP
of £	s,SaMA
of £ .	aJKLWL
of £ for	VNMUNM
of £ is	FQaMOP
of £ will	QKZNOM
of €	THP[PH
of ⏎	BRKOIi
of ⏎ a	OSPOPO
of ⏎ account	POPPPQ
of ⏎ confidentiality	OOPPPR
of ⏎ current	SPPOPN
of ⏎ purchase	PPPQPP
of ⏎ the	QOPOPR
of ⏎ transaction	MOPPPT
of ⏎ your	RQPPPN
of ⏎ ⏎	OUNOOP
off	9:"S~K
off .	JTKWSM
off . ⏎	PWNNRK
off a	HONNbK
off and	RUMOOM
off at	NMOOTR
off by	QOOROP
off for	SGLLUY
off if	SMONWL
off in	SNOOOR
off on	DQFPZa
off on february	MaNOMN
off peak	RTOONN
off so	LTTMOO
off the	USKQNN
off the road	RSOOON
off to	TNPTMM
off to the	WNOOOO
off until	NPOOTN
off your	[C=PfP
off your first	ILMObM
off your next	MJNO^N
off ⏎	DOL[^H
offen	fEEYMJ
offen .	^JIUNL
offence	YZKKMI
offence .	M[NONN
offence :	XNOOPM
offence to	PSPPPO
offer	CETKnL
offer .	LKWQSM
offer of	MIROOZ
offer to	aTKLMH
offer you	RMLOOX
offer you the	PNMOOV
offerte	IULKaJ
offic	OPPPPQ
offic at	POPPPQ
office	JZh?)l
office .	G]LLMW
office . ⏎	MPROOS
office :	LWQMOO
office : th	MVOOPO
office by	SPKMMW
office clos	TNOONR
office for	QPNOOS
office hour	QPPOPP
office notarial	SLNWOM
office of	QLSLNV
office of the	VFTNOT
office on	FL[ZNJ
office will	MPNOOV
office ⏎	RXUEJQ
office ⏎ dear	JSYNOM
office ⏎ ⏎	OOOPPT
officer	NALMNj
officer .	OOPPPR
officer and	POPPPQ
officer director	OOPPPR
officer employe	ONPPPS
officer employe agent	POPPPQ
officer of	POPPPQ
officer ⏎	OMOPPU
official	JMLZMV
official receipt	NOOXOL
oficina	EaXINN
og	MLXKOV
og link	QMQNOS
ogilvie	LQUOOO
ogilvie ⏎	LQUOOO
ogunleye	NQTOOO
oh	SPKLLY
oh ⏎	QIONOZ
oh ⏎ ⏎	RNOOPT
ohio	PKOOOX
ohio ⏎	QOOOPQ
ohne	WgB?VJ
ohne abzug	iLJILL
ohne abzug bis	eMLJLM
oil	FNMUVU
ok	MJWRQN
ok ⏎	NPOOPT
okafor	KXGMN[
okafor ⏎	LZMNOP
okonjo	KWMROO
okonjo ⏎	KXMROO
oktober	HLgJNM
oktober und	OMYMOO
oktober und november	OMYMOO
ol	NUOTOL
old	0VcIVX
old .	OROOSN
old one	FR]UMI
old phone	KMWNZH
olga	RMULOQ
olivar	OLLUOU
olivar ⏎	OLLUOU
oliver	HNNTNZ
olivia	OVOOON
oluwaseun	RHJWKZ
oluwaseun ⏎	VMMOOP
om	FcLTKM
om ⏎	OTPPPM
omb	PMOOOW
omb no	PMOOOV
omb no .	PMOOOV
ome	OOPXOK
omission	POPPPR
on	JOhWCE
on !	MQSONR
on .	COSnR:
on . the	OILaNM
on . ⏎	JI_TPI
on :	OOOVNO
on : :	OOOPPS
on : ⏎	QPLYOK
on $	ONNWON
on $ ⏎	ONNWON
on a	N[JKNS
on a nonconfidential	POPPPQ
on a separate	POPPPR
on account	XOOKNQ
on account of	QONNOT
on account £	ZOPKNM
on all	LQTOOQ
on an	SQOOPO
on and	MSTNNP
on and the	RSOOPM
on any	LRLNaL
on anyth	ONRNVL
on apr	OROPPP
on apr .	OROPPP
on april	C[TDZR
on april .	KPZITM
on april and	QWOONK
on april at	OPPPPQ
on at	NGOPRY
on at :	VNNSOL
on august	OOOOOU
on back	OQPPPQ
on balance	NMNN[M
on balance transfer	NMNN[M
on behalf	JMVOOU
on behalf of	JMVOOU
on board	LORORR
on date	OPPRPQ
on dec	JJV]GR
on dec .	EON]KV
on december	k3eU-a
on december !	SMLNMX
on december .	XFgSDD
on december and	TLUJKV
on december at	MOMOOZ
on december so	NORSON
on december ⏎	SSLVOI
on ee	OTPQPM
on everyth	NMNNVR
on facebook	POORPP
on facebook !	OPPRPP
on feb	LV=M[Y
on feb .	HeEKJZ
on feb and	QNMMYO
on feb so	VRONMN
on february	gWCB%y
on february .	Go]9@T
on february ;	PSNNNS
on february and	TPRTEQ
on february at	QGLMP_
on february so	KVKWMP
on february the	RNOOPR
on february ⏎	UNIMST
on file	ScOHLH
on foot	MLSOOW
on foot at	NMOPOW
on for	XPKVLK
on friday	MK_QMJ
on friday january	QNWOOM
on her	QOOOPR
on in	JTLaNL
on is	OONOOV
on it	K^HSUH
on it .	IRLUQS
on its	LRlKL@
on its way	LPlJLA
on jan	WI^US9
on jan .	iVT5SD
on jan so	TLNVMO
on jan ⏎	RHKYWL
on january	%>F~Hm
on january .	CUhhL,
on january :	NOQMPU
on january and	UPMKLW
on january at	JLMMS]
on january in	VOOKOS
on january or	LMNTRS
on january so	KJJZTQ
on january the	LMQONY
on january to	ONOTOR
on january ⏎	MVH[MN
on july	ZKNLLT
on july .	^OKMMN
on june	M^IKVK
on june .	NVLMYJ
on june and	SNNONT
on late	ROSMOO
on late payment	ROSMOO
on mar	UKIKL_
on march	DoMCJT
on march .	JaTNEO
on march and	EW[L^?
on march at	NJNON]
on march ⏎	KYQMPN
on may	>^JPRY
on may .	D_MQSM
on me	TNORON
on medical	OOOPOS
on monday	SOMMOT
on my	SRONON
on my next	RPPPPO
on new	OXMNQM
on new year's	OYMNON
on next	OUPPPL
on next page	OUPPPL
on nov	QGTNOV
on nov .	OLXPPL
on nov ⏎	LNMOOZ
on november	T9aPH_
on november .	JHUXKV
on november and	NLRQNV
on november ⏎	NNPNOX
on october	QKSKK[
on october .	MLSMOX
on or	]Hu:GE
on or about	KI[MMW
on or after	KQMNUU
on or before	eNj@F=
on order	RONOUM
on our	NVJSSN
on page	ROOOPP
on paper	ROORPN
on peak	QPPOPQ
on receipt	aMNINN
on sale	KPNN]L
on sat	IHaLJY
on saturday	KP]MUG
on september	SSMLNS
on september .	QTNMOQ
on st	MUXMOK
on sunday	SMMOPS
on taxable	POQOPR
on taxable income	POQOPR
on th	IN[ZKJ
on th february	BQaVKL
on th january	SNNVOK
on thank	RPPPPO
on thank you	RPPPPO
on that	UNVOMM
on the	~X762h
on the back	aMNNOL
on the basic	OOOLPV
on the board	RNUNON
on the date	NPOPPS
on the day	TMKSPP
on the door	KPOOOW
on the first	YWKKHR
on the follow	NRPPPP
on the front	OSOPPO
on the house	ETMT[K
on the last	MO[NNL
on the list	OLNOUR
on the other	RNPPPQ
on the part	OOPPPR
on the premis	NVPPPM
on the register	NSOOOQ
on the road	RXOOOJ
on the same	PROPPO
on the spot	FYMWON
on the st	SRNONP
on the th	gFMHJS
on the wait	VOOOON
on the ⏎	PRPPPO
on this	EdKaND
on this form	POPPPQ
on this policy	PRPPPO
on thursday	PQVJLS
on thursday february	UNNNOS
on thursday january	JKZNNU
on time	PLSMNU
on to	MUOMNU
on to it	MPOOOW
on tuesday	PJWLKX
on tuesday february	LHZMMW
on unles	Q^FMPN
on us	=@NWwF
on us .	EGLZaN
on using	QPPPPP
on wednesday	LMNONa
on which	OPPPPQ
on with	NOONOW
on work	OTOOOP
on you	RNOOOT
on you if	OOPPPR
on your	MagQD7
on your account	LOQUPP
on your bill	RQPPPN
on your birthday	NNOOWO
on your card	:OlYFK
on your own	MQYJNP
on your policy	OSPPPN
on your ⏎	OQPPPQ
on ⏎	aLKNLN
on ⏎ your	RQPPPN
on ⏎ ⏎	TMQMPQ
once	[gJPAD
once it	OVNOPN
once it has	OVNOPN
once the	QZMLOM
once week	POPPPR
once week .	POPPPR
once you	VOOPNN
one	]d"KwD
one !	UPONQM
one .	GSSTOP
one . ⏎	PSNNTM
one ?	JPNPMZ
one $	TNNSON
one and	NUMOUL
one by	SLMONV
one day	PKONZN
one go	VONSNM
one half	UNONOQ
one in	TSNPNM
one in your	TQOPOM
one is	PQYMNK
one million	OOPRPP
one name	OQPPPP
one of	DPYKVR
one of our	MMTOVN
one of the	NPOOPS
one of your	NRTOOO
one on	XIKVKS
one or	OOPPPQ
one or more	OOPPPQ
one per	OLOPYN
one time	VSONPJ
one time electronic	UPPPPL
one to	YOMLOP
one way	NNOOXM
one year	L[NOOM
one ⏎	NLOPQW
one's	OLJYOT
ones	HaIRUH
ones are	NVOONO
ong	UMNQOP
online	h^>BAZ
online .	RZLNNM
online . ⏎	PRPPPO
online :	NONVOO
online and	NROPOR
online at	LZNNOO
online at ⏎	QPPPPP
online bank	NOPPPT
online by	aJNONP
online by february	SLNONU
online from	OLYORK
online or	VUMONK
online or by	TPPPPM
online ⏎	SRPPPL
only	=R7D~L
only .	JBCCYt
only . ⏎	NOOPTO
only as	NUPPPN
only for	OPPPPQ
only good	MXOOOO
only hold	MONOTT
only if	NUNPPO
only if you	OPPPPQ
only the	NMNXOP
only till	JUNNZL
only to	SNORNO
only to the	OOPSPP
only ⏎	GJP^WI
ons	VSONJO
ont	GV[LNM
ontario	QXSLMK
onto	NOUONP
oo	HPLTKa
oo ee	OOPPPR
oo ⏎	NROOOR
oo ⏎ ⏎	PMPPPT
oon	ORPSPL
ooo	OTPOPO
oooo	MROOPS
oot	OMOPPU
op	6KoV5f
op december	ELBmJV
op februari	>[aPHN
op januari	M@aM@f
op januari .	ILU[NM
op maart	LTIHJf
op maart .	NMJIJi
open	_M"7gt
open .	eHKPMK
open again	OUOONQ
open am	NOOOSR
open balance	SKIKLc
open balance £	ROONPR
open balance ⏎	LONNOY
open date	OPPPPR
open date :	OPPPPR
open day	XRNOKN
open for	QTOONN
open on	SIJSUS
open the	UaLNLH
open ⏎	RQNKRR
operat	TYNNNI
operate	OOPOPS
operation	MSMPNT
operation asset	PPPPPQ
operation round	QPPOPP
operation round up	QPPOPP
operation ⏎	PQPPPP
operative	RMXRMJ
operative bank	OSPNOQ
operative bank ltd	PNQOOS
operative ⏎	PM[NOK
operator	NVOROL
operator trainee	PPPRPO
operator trainee cashier	PPPRPO
opinion	OOPRPP
opp	POPPPQ
opportuniti	OPPSPO
opportunity	VMOMPQ
opportunity to	WNOMPO
opt	LJTMWS
opt :	OOPTPN
opt out	NLNNXS
optical	PROUOK
optician	LYLURH
optician ⏎	OVMUOI
option	YRMNOL
option .	RROPON
option . ⏎	QOPPPP
option ⏎	UPPOPM
optional	RNMNSR
optional ⏎	POPPPQ
or	~~""[a
or $	RQPPPN
or a	[JRJMR
or about	KI[MMW
or about january	POTOPN
or about march	MNUOOS
or abstain	POPPPQ
or abstain from	POPPPQ
or additional	PRPPPO
or affiliat	POPPPQ
or after	FOLNS^
or after the	POPPPR
or agreement	OQPPPQ
or an	OPPPPQ
or any	LKOROY
or any of	ONPOPT
or any other	ONPRPQ
or are	PPPPPQ
or are based	PPPPPQ
or as	RPPPOP
or ask	VONOOO
or at	OTOOOO
or at the	NRPPPP
or b	OPPPPQ
or becom	ONPRPR
or becom available	PPPPPQ
or becom generally	POPPPR
or becom publicly	POPSPO
or before	gMj@E<
or before .	MKaOOM
or before february	ROUONM
or before january	ZLVMOI
or before the	SUONNM
or busines	OOPPPS
or by	aNOKOM
or by phone	WOONPM
or by the	POPPPQ
or c	POPPPR
or call	QVOOOL
or call .	QQPPPO
or call ⏎	QTPPPK
or cancel	ROONOS
or card	XLNNUK
or check	XPNNON
or concern	PSPPPN
or condition	OQPSPN
or confidential	POPSPO
or credit	OOPPPS
or current	POPPPQ
or d	POPPPQ
or d is	POPPPQ
or damage	OSPPPN
or debit	SPPPPN
or debit card	SPPPPN
or develop	POPPPQ
or disclose	OOPSPP
or disclose such	POPSPO
or disclosure	POPPPR
or disclosure of	POPPPQ
or document	PPPPPQ
or email	POPPPR
or entity	POPPPR
or exchang	MOOUOQ
or february	MKOO]M
or fever	POPPPR
or fever .	POPPPR
or fiduciary	POPPPQ
or fiduciary obligation	POPPPQ
or for	OPPPPS
or for the	POPPPQ
or foreign	OOPPPS
or foreign postal	OOPPPS
or give	L]OOOK
or given	QROPPO
or have	PQPPPP
or hold	ORPPPP
or if	OPPPPQ
or if you	OPPPPQ
or ii	POPPPQ
or in	MPOOOV
or in any	POPPPQ
or in part	ONPOPT
or indirectly	ONPPPS
or indirectly to	PPPPPQ
or individual	PPPPPQ
or insurance	MOPOPU
or interest	NOPOPT
or is	POPPPQ
or it	UMKNOV
or its	NMOOPV
or its representativ	POPPPR
or its ⏎	PPPPPQ
or iv	OOPSPO
or january	JLMNKd
or january .	KNNNNa
or legal	PNPPPS
or less	ONPOPT
or limit	PPPPPQ
or local	OOPPPR
or loss	PQPPPP
or make	OVONON
or may	OOPPPR
or modification	POPPPQ
or money	[MNOOL
or money order	[MNOOL
or more	LPOOUQ
or more of	PPPPPQ
or negotiation	POPPPR
or negotiation are	POPPPR
or no	MSOONS
or not	PPOPOR
or on	SUOOOL
or on behalf	PPPPPQ
or one	MSOPQO
or online	PSPOON
or other	NINQOZ
or other document	POPPPR
or other fact	POPPPR
or other ⏎	POPOPS
or otherwise	OMORPS
or part	RROPPN
or part of	SPPPPN
or permit	OQPSPN
or post	TNOPPP
or post office	QOPPPP
or proprietary	ONPPPT
or proprietary in	PPPPPQ
or proprietary information	PPPPPQ
or prospective	PPPPPQ
or province	OOPPPR
or province country	OOPPPR
or receiv	PNPPPR
or reference	PPPPPQ
or reference to	PPPPPQ
or refund	PPPPPQ
or regulation	PPPPPQ
or remove	ORPPPO
or saving	UOPPPM
or saving account	RPPPPN
or sell	OPPPPQ
or send	UOOOON
or similar	POPPPR
or talk	RPPPPO
or talk to	RPPPPO
or termination	POPSPO
or that	POPPPQ
or the	eOFKMN
or threaten	POPPPQ
or through	SOPPPN
or to	JTLNMY
or town	OOOOPT
or town state	OOOOPT
or transfer	YMOONN
or two	LJSONY
or type	POPPPR
or u	PPPPPQ
or u s	PPPPPQ
or unauthoriz	OQPPPP
or use	TNNOPQ
or use of	PPPPPQ
or v	PPPPPQ
or visit	RRPOPM
or we	UMLOOS
or with	ROPPPP
or write	POPPPQ
or you	PVOOOM
or you may	OTPPPN
or your	TLMNVO
or your representativ	POPPPQ
or £	UMOOTL
or £ if	VMOOQN
or ⏎	KKMUNZ
or ⏎ item	OPPRPP
or ⏎ other	PPPPPQ
or ⏎ otherwise	POPPPQ
or ⏎ the	POPPPR
or ⏎ ⏎	OSPPPN
ora	IPLRYO
ora hemi	LVNSOM
oral	OMPOPU
oral written	POPPPQ
oral ⏎	PPPPPQ
orally	POPPPQ
orchard	MJLQN^
ord	OOPUPN
ord reg	PPPQPP
ord reg :	PPPQPP
order	?"MZ~T
order .	RMNQOR
order :	NXUOLI
order $	WONJOS
order a	HQOO[N
order by	DTHMnF
order by february	LRNOWN
order condition	OOOOPT
order condition .	OOONPT
order date	UNNTMN
order for	KNLaMO
order from	MKaNTF
order in	SOOORN
order number	MOPPOT
order of	PNNSOR
order on	PMMNOY
order or	TMORPO
order or other	POPSPO
order over	NOOOWO
order over £	NOOOWO
order plac	MOOOTQ
order plac by	MOOOTQ
order that	NNOOOV
order the	VNNNRN
order to	MLWQNP
order to pay	NOZNOM
order was	POSNOP
order ⏎	YMPLMP
ordinary	MDaJVM
ordinary dividend	PPPPPQ
ordnungsamt	HLHcOR
ore	MRXMOL
oregon	OOOOPS
oregon ⏎	OOPPPS
org	SL_MPE
organ	OaOOPG
organiz	POPPPR
organization	POPPPQ
original	G[MVLO
original .	NTOPOQ
original ⏎	ROOPPO
orion	OTOPPN
ort	LKNMNa
ort de	ONOOPT
ort ⏎	ONOPPT
orthodontic	aNLNMJ
orthodontic ⏎	aNLNMJ
orthopedic	QOXLOL
os	MJOQN[
osei	OWMONP
oss	NQOOPS
ost	MOOSPS
ot	KPSNMW
otal	OPPMPT
other	dIOCWK
other .	UOOOPN
other :	OOPPPR
other $	YSUMKH
other $ ⏎	OSPPPO
other action	POPPPQ
other busines	OOPSPP
other compensation	OOPPPS
other compensation federal	POPPPQ
other debit	NPOPPS
other document	POPPPR
other entity	POPPPQ
other fact	OOPPPS
other fact with	POPPPR
other form	POPPPQ
other good	ONPPPT
other good and	ONPPPT
other half	YNQMNN
other income	ONOPOU
other information	PPPPPQ
other material	PQPPPP
other party	TKOROR
other party in	POPPPR
other party or	POPPPQ
other party the	POPSPO
other party's	OOPRPP
other party's confidential	POPSPO
other person	NPPPPR
other person or	PPPPPQ
other provision	OQPRPN
other provision of	POPSPO
other purpose	POPPPR
other right	PRPPPO
other tax	SOPPPN
other taxe	OPPPPR
other than	NOOQOT
other than as	OOPPPS
other than for	POPPPQ
other than the	OPPPPR
other than those	PPPPPQ
other ⏎	NMOQOU
other ⏎ contractual	PPPPPQ
other ⏎ than	POPPPQ
other ⏎ ⏎	OOPPPR
otherwise	|TCDDE
otherwise .	_NMKOL
otherwise . ⏎	ZONNOM
otherwise the	UNOPPO
otieno	MLQXPO
otis	ZOMMON
otp	QOTNOO
otro	PWNLOO
ottawa	TRRNPL
ottawa on	TRRNPL
otto's	UNMOMT
oty	PPPQPO
ou	eKKFNR
ought	QLWQOK
ought to	QLWQOK
ought to be	NPSRPM
our	K(5D~P
our account	YOMOOM
our assessor	INUORS
our bank	WOMOON
our bank detail	XOMOOM
our book	UPMTLM
our book show	VNMUMN
our client	bOJLMK
our client :	ZNNOOM
our client account	VPNPOM
our company	NMTOPR
our engineer	MOOOSS
our fee	ZNMMPN
our free	MLOOVR
our hand	WNNOON
our invoice	RNNVOM
our letter	SNMTON
our member	QMUOSK
our new	OJOO[O
our office	JSWOOM
our privacy	KKNOP]
our record	RTKLMV
our record show	RRNNQP
our ref	RPLNPU
our ref :	RPLNPU
our reference	MNNOPX
our showroom	MSOPRO
our standard	NZOOLN
our standard rate	NXOPMN
our term	[IMNMU
our term are	WONOOM
our van	MMTOUM
our warehouse	IMeJLN
our warehouse on	KNaKMN
our website	OLOPOW
our ⏎	POOOPT
ours	QROOOO
out	Ic9kV;
out .	S^JKKO
out . ⏎	QTMNNR
out :	PNOPTN
out and	VOPLSL
out at	JHRSL^
out by	IUMXKQ
out for	IOTZNL
out for it	IOWRPO
out for the	VPMOON
out in	JQNOSU
out of	VbJZJ:
out of date	MjNKNA
out of the	QNWMQM
out of your	YIE_LM
out on	aGMCSV
out on december	SNPNOR
out on february	LQJLTY
out on january	OOJSSR
out on november	NNXNPN
out on the	XNOOON
out the	FNLaMV
out to	PMRMNU
out to you	OQTOON
out your	POUQOK
out ⏎	QNONOV
outage	RNOOOS
outback	PQOMPS
outer	[NMNPM
outlet	PPPRPO
outpatient	NLOPPW
outside	ZHKMTP
outside of	POPPPQ
outside the	OLOOUR
outstand	W?eXID
outstand .	RNNVOL
outstand :	KOYOON
outstand $	MNMZOO
outstand on	TNOOOP
oven	ORUOOL
over	a~I&W;
over .	LfLMHM
over $	QOOOPR
over at	JYXOLJ
over christma	TOMNOS
over from	XOMONN
over on	IbNOLM
over s	JHRLXX
over so	MVOOPN
over the	VNLLNU
over to	SSNOON
over £	PONNVN
over ⏎	OQPOSN
overdraft	PLSLNW
overdue	gOIPME
overleaf	UNSOPK
overleaf .	TNSOPL
overmaken	aOILNN
overpaid	WKWKNM
overpayment	bNIMOL
oversea	OQPPPQ
overtime	MLXMNT
overtime commission	POPPPQ
overview	RLONPT
ow	MMOTNU
owe	_AaNLE
owe $	]NLLOM
owe $ ⏎	ZOMMPN
owe us	GLK_UN
owe us noth	JMMYUN
owe you	:LwGLO
owe you £	FNaKOS
owe ⏎	XRNLON
owed	MK[ZLG
owed .	KONZOO
owed to	JN^MON
owed to you	KO[NON
owes	PNXMOO
owing	TMChLH
owing .	IQKaNM
owing $	VONMPO
owing $ ⏎	VONMPO
own	BPMJX_
own .	OQOSON
own confidential	ONPSPP
own confidential information	ONPSPP
owned	QOOPPQ
owned by	PPPPPQ
owner	XmI^E.
owner :	NdMKNG
owner name	MaNSOG
owner name :	NVOTPJ
owner of	UNNOPQ
owner ⏎	SJLSNU
owner's	TSPPOK
ownership	NJPRPV
ownership .	PLPPPU
ownership of	ONPSPQ
ox	OPPPPQ
oy	MLOSOU
oyelaran	XOPLON
oyelaran ⏎	TPRMON
oz	JLNO]P
p	:rD??r
p .	QYKOQK
p :	MNOMOZ
p a	KiIJLM
p a .	LjJKLI
p code	PRPPPO
p country	PSPPPN
p country code	PSPPPN
p iss	OOOQPR
p iss exc	OOONPT
p m	YNLJMU
p m .	ZNMJMT
p o	WCYNNR
p o .	TEZPNP
p p	OMPRPS
p s	OORTPM
p s a	PPPSPN
p ⏎	DRSOMZ
pa	EaIMNZ
pa ⏎	JVNMOV
pa ⏎ ⏎	MQOOPU
pace	RNNONV
paciente	LLLUOX
paciente :	LLLUOX
pack	Q[BSNQ
packag	KSYPOK
package	Q]GRMK
package .	NPNSSN
package policy	OUOOPN
package policy ⏎	OUOOPN
packet	JOOQZN
pads	JOMWOU
paediatric	SQMMOR
paga	OJUTWF
pagar	TNOLOT
page	VMJKM[
page .	SRNSPK
page . ⏎	UOPPPM
page :	MNOOPX
page for	ROPPRN
page of	RSLKOU
page of ⏎	RTMMOQ
page ⏎	SUNROI
page ⏎ ⏎	OOOSPO
pago	TLKTNR
pago :	UNNLOU
pague	XLLK[J
pahang	PPPQPP
paid	a"g~"0
paid .	XNKMNT
paid . ⏎	WPNNNM
paid :	NUOWOH
paid : $	NONZPK
paid : rs	OUPPPM
paid $	NTPPNP
paid $ ⏎	[LSGOP
paid amount	PPPQPO
paid amount ⏎	PPPQPO
paid at	YMMROM
paid by	JEJ~J;
paid by :	PPOSPO
paid by card	BOLfON
paid by february	ROMXOL
paid by january	POMSSM
paid by march	aLNMON
paid by the	TOOOPN
paid for	VNKYLL
paid in	ETJPJc
paid in full	HZJPMX
paid in the	XONNON
paid into	LNYOOO
paid into your	MNYOON
paid on	DKgSKL
paid on january	ONQUON
paid on or	TOOOPO
paid on the	NNTTNM
paid r	_MKONL
paid s	PMPVPM
paid the	XNPLON
paid this	QOPOPR
paid time	OOURPL
paid to	BOfNNM
paid to you	JMaNPL
paid too	KNWNPR
paid up	?UOgJL
paid up front	IOWSON
paid with	ENSXNS
paid within	XJSKOP
paid within days	TOMNOR
paid year	OOPPPS
paid you	VNUNNK
paid £	RLMRNV
paid £ ⏎	PNRQOP
paid €	NOTWMK
paid € ⏎	NOTWMK
paid ⏎	KOMSMY
paiement	YNNMOO
pain	OMOOOW
pain .	POPPPR
pain and	POPPPR
pain and muscle	POPPPR
pain but	POPPPR
pain but not	POPPPR
pain is	POPPPR
pain unrelat	POPPPR
pain unrelat to	POPPPR
paint	ZNONSI
pair	JQXLTL
pair of	MTOPSN
pal	MLOQPX
palm	YLOOON
pan	LMOONa
pan :	MNROPU
pancak	MLONK^
pandan	MLONPZ
pane	XMMOOO
panel	GYRIaI
panel .	RSOOON
papadaki	MRMYNM
papadaki ⏎	KRNZNM
paper	NR>WGd
paper ⏎	QNOPOR
paperles	TPOQOM
paperles !	PQPPPP
paperles bill	TOPPPM
paperles bill today	RPPPPO
paperles ⏎	RQPPPN
paperwork	QROPPO
paperwork reduction	QOPPPP
paperwork reduction act	QOPPPP
par	KCMqU@
par .	VMLUNN
par chèque	OOMWOO
para	KaETMO
para el	FML[QU
paracetamol	POPPPR
paracetamol mg	POPPPR
parade	QONOMV
paragraph	ONSNOS
paragraph of	PPPPPQ
paragraph of this	PPPPPQ
parcel	JDXSI^
parcel ⏎	QOXOML
parent	mB=U>a
parent and	QOOPPQ
parent even	LMNONa
parent of	WNNOOP
parent or	TLPPOR
parent ⏎	YKMLLW
parentpurse	VNNROM
pargeter	NWNPON
parish	WHJMQX
parish hall	SNONTM
park	Lg?XMH
park .	PQOOOR
park badge	NPWOOL
park charge	PLM[OL
park in	SLOOYJ
park on	RJOONX
park servic	NROPPQ
park ticket	OPPRPO
park ⏎	QQLNMV
parkway	TOPOPN
part	WGTIDa
part .	LROOMW
part . ⏎	NMOPOW
part a	OOPPPR
part a ⏎	OOPPPS
part and	OQPPPQ
part any	PPPPPQ
part il	POPPPQ
part la	WLMTNN
part of	QQLNMW
part of our	NOOQPS
part of the	NQNOOV
part of this	ORPPPO
part of your	VOPNNO
part on	QIZOOO
part time	MQWOOM
part ⏎	LPONPX
parti	LJLNNb
parti .	OQPRPO
parti . ⏎	OQPPPP
parti agree	OOPPPS
parti agree as	PPPPPQ
parti agree that	POPPPQ
parti and	OQPPPP
parti have	MPPPPT
parti hereby	OOPPPS
parti hereby agree	POPPPQ
parti hereto	PPPPPQ
parti or	POPPPQ
parti the	PPPPPQ
parti to	POPPPR
parti to this	POPPPQ
parti with	POPPPQ
parti ⏎	POPPPR
participant	NXNMPO
participat	ONOOOV
participat in	ONOOOV
participat in the	ONOOOU
participate	NNOPSR
participate in	ONOPSR
participation	SOOOOQ
participation in	POPPPR
participation in the	OOPPPR
particular	PLOUOP
partir	MPML[P
partner	OHWIK^
partner lp	IN^LOQ
partner lp ⏎	IN^LOQ
partner ⏎	QLLLN]
partnership	NMOOST
partnership limit	POPPPQ
partnership limit liability	POPPPQ
party	bGGJH]
party .	OMPOPU
party . the	PPPPPQ
party . ⏎	POPPPS
party :	NOOOPV
party ;	POPSPO
party agre	OOPPPR
party agre that	POPPPR
party agre to	POPPPQ
party and	ONPRPQ
party and its	POPPPQ
party and the	POPSPO
party any	POPPPQ
party as	POPPPQ
party at	POPSPO
party by	POPPPR
party certain	PPPPPQ
party disclos	POPPPR
party has	POPPPQ
party hereby	POPPPQ
party hereto	POPPPQ
party in	ONPPPS
party its	PPPPPQ
party may	KOOOOX
party may disclose	POPPPQ
party of	SOOOOP
party on	WNOOPN
party or	ONPPPS
party or any	POPPPR
party or its	POPPPR
party receiv	POPPPR
party receiv the	POPPPQ
party shall	OQPPPQ
party shall be	OQPPPP
party such	OOPPPQ
party that	OOPSPO
party that is	OOPSPO
party the	OOPSPO
party the receiv	POPSPO
party to	ONORPR
party which	POPPPR
party who	POPPPQ
party will	OOPRPP
party will not	POPSPO
party with	PPPPPQ
party without	OOPSPP
party ⏎	UNOQOO
party's	OMORPS
party's confidential	POPSPO
party's evaluation	PPPPPQ
party's obligation	POPSPO
party's prior	POPSPO
party's prior written	POPSPO
parvenir	^QLJNM
parvenu	TLNUON
pas	alGJFA
pass	BzO?a6
pass .	PSTMNM
pass . ⏎	PSTMNM
pass is	JPMMUV
pass on	RSNOON
pass ⏎	MaNNKP
passenger	GOPIJg
passenger :	LKNLNa
passeport	JZMJMW
passeport no	PTPPPN
passeport ⏎	MWOMNQ
passive	ORPPPP
passport	SkJF>T
passport no	MaUMOF
passport no .	NZVNOD
passport number	OVPPPL
passport office	OQOOPQ
passport passeport	N]ONOI
passport ⏎	LZNQNM
passport ⏎ type	PVPOPL
passport ⏎ ⏎	OUOOPN
passé	LdISLH
passé ce	WUMLOL
passé ce délai	XQNMOM
past	MdMFLP
past and	OOPPPS
past due	ZPLJOQ
past due ⏎	PPPOPR
past that	MXOPOM
pat	ROOOSO
pate	OTPSPJ
patent	POPPPQ
path	RMOOOT
pathology	ROONPR
patience	LPOOYM
patient	QHCZEe
patient :	OTCUKZ
patient : john	POPPPR
patient : mr	NXOOOM
patient also	POPPPR
patient also report	POPPPR
patient deni	POPPPR
patient deni blood	POPPPR
patient id	NQOOPT
patient id :	NQOOPT
patient information	POPPPR
patient name	LLOKO_
patient name :	LLOKO_
patient portion	TNMSON
patient report	POPPPR
patient ⏎	MMNMNa
patio	PMOOST
patrick	QROOPO
patrol	IUONKZ
patronage	NOSNPS
patronage ⏎	PPPQPO
patronage ⏎ please	PPPQPO
paul	LWNMMV
pauline	TNRQNN
paulo	NNOWOP
paws	LSNXOL
pax	OOPXPJ
pax :	PPPRPO
pax : ⏎	PPPRPO
pax s	OOPVPK
pax s :	PPPUPL
pax s ⏎	PPPQPO
pax ⏎	PPPUPL
pay	~"~WF"
pay .	PMMVMS
pay . ⏎	PNVOPN
pay :	GNQWOT
pay $	LMVSRM
pay $ by	TOOOPO
pay $ ⏎	KPSVOM
pay a	SYLLOM
pay a monthly	MWPPOM
pay all	TOOSPK
pay and	QNOPOS
pay any	TROOON
pay at	^MKNVG
pay before	cHKTLJ
pay by	}HASM9
pay by check	SOPPPN
pay by february	QNMTSN
pay by instalment	UONOOO
pay by phone	UOOOPM
pay by ⏎	UOPOPM
pay date	GJhMNM
pay date :	NOZOPK
pay date ⏎	NNWOPN
pay electronically	UOOOPN
pay for	DVOM[O
pay in	SLSMVJ
pay in full	ROOORO
pay is	NQVOOM
pay it	LPRUON
pay monthly	PPOOSP
pay no	SMNNUN
pay off	WONOPN
pay on	VHN_LI
pay on january	UOQNOO
pay on or	YNNOON
pay online	iJKKNJ
pay park	OPPRPO
pay park ticket	OPPRPO
pay period	IMbNOK
pay period :	LOZOOM
pay r	LOZOOM
pay the	OQ[XID
pay this	]MOLOL
pay this amount	^ONNOH
pay to	NLWJNV
pay until	LJWRSN
pay up	SPNLVN
pay within	SMTMNQ
pay within days	UNNMOS
pay you	FOcMNL
pay your	VPPOPL
pay your bill	VOPOPL
pay £	JNOZKS
pay £ ⏎	JMK^LU
pay ⏎	XHYIMQ
payable	a1~y5"
payable %	PPPQPO
payable .	IMXVNN
payable :	OQQRPM
payable : ⏎	OOOTPO
payable $	NONVPO
payable $ ⏎	LPNWPO
payable at	YLMWMJ
payable at the	ZMNQNK
payable by	NLIbNL
payable in	_QTLMD
payable in advance	aSNNNF
payable on	iTLFLF
payable on or	XRMMOM
payable r	aMLMNL
payable to	MKfJOH
payable to :	JOXNPQ
payable to you	KM[NPO
payable ⏎	NOOLOX
payable ⏎ taxe	OOOOPT
payable ⏎ total	PPPPPQ
paybill	cLMIOL
paycheck	KNNUOU
paye	KKcMOL
paye reference	OOPPPS
paye ⏎	ML^NOL
payee	SOOPPP
payer	fOGHLQ
payer €	[NNNOL
payer's	OOOOPT
payer's name	OOOOPT
payer's name street	OOOOPT
payer's tin	OOOOPT
payer's tin recipient's	OOOOPT
payez	UKMMZL
payg	SOOOPQ
paying	VCIhQE
paying %	MVOPOO
paying by	SKOTOQ
paying by check	QPPOPQ
paying for	UNMXLL
paying your	SPPPPN
paying your bill	RPPPPN
payment	~"y~""
payment !	PPORPO
payment ! enroll	RPPPPO
payment .	XKLaMI
payment . ⏎	QOOOPR
payment :	PPKaMH
payment : ⏎	SOPQPN
payment $	LTJWNP
payment $ ⏎	JUMSOR
payment and	RQNNPR
payment are	ROUNOM
payment as	RPPPPN
payment as a	RPPPPN
payment at	MN[OOL
payment at the	MOYOOM
payment before	ZNONNM
payment by	PNKYNP
payment by january	MOMXON
payment card	ROOPPQ
payment charge	QPPOPP
payment date	GOcLOL
payment date :	KOYOPN
payment detail	NPPQPQ
payment due	iJ[BNB
payment due :	IO[NOO
payment due date	dLRIOF
payment for	hPHKMI
payment has	OPNUPO
payment in	POOOPR
payment information	QPPPPP
payment is	PKZNON
payment is due	TNTOOL
payment making	SPPPPN
payment making sure	SPPPPN
payment method	TMQNPP
payment mode	LOOQPU
payment mode amount	OPPRPP
payment must	SOOOPQ
payment of	HBScIW
payment of $	FMLXOZ
payment of the	QMOPPS
payment of £	WLRMMP
payment on	_MSHNL
payment on account	]PLLOM
payment option	SPPPPN
payment option ⏎	RPPPPO
payment plan	_NKOOJ
payment plan .	SOOPPO
payment plan ⏎	TPOOPO
payment process	RPPPPO
payment r	GOOVNW
payment receipt	MPOTPQ
payment receipt ⏎	MNOTPQ
payment receiv	aMLOOM
payment receiv on	RPPPPO
payment receiv thank	XOMROJ
payment stub	SPPPPN
payment term	YOONPL
payment term :	UPPNPN
payment that	OMOTPQ
payment through	TNSNNN
payment to	FUUNOR
payment to be	IOWOOR
payment to other	NWPPPL
payment type	QPPOPQ
payment will	@MfROM
payment will be	BMaSON
payment would	M[NOLN
payment would go	M[NOLN
payment you	POUOPN
payment £	gJJNMJ
payment £ ⏎	UONPOO
payment ⏎	FYYQKK
payment ⏎ balance	MOOSPR
payment ⏎ change	PPPQPO
payment ⏎ we	SRNQOM
payment ⏎ ⏎	OROUPL
paynow	UL[OLI
payout	CLtKKF
paypal	LUTNMQ
payroll	NHgAKV
payroll number	OOPPPS
payroll ⏎	MRSOPP
pays	PZUJKL
payslip	CB~FM)
payslip for	NM[OOK
payslip for the	ONXOPM
payslip ⏎	KI}MO4
payé	HMVSNT
pb	MOONOX
pb ⏎	OPOSPO
pbs	OTPPPM
pc	FSMWVN
pcs	OPPSPN
pcs ⏎	PPPSPN
pd	FNNYMX
pe	OQOMOU
peace	MQUOON
peak	KVPKLW
peanut	XMNPNN
pearl	TSNMOO
pecan	[QMMLO
peco	UMMNOT
peco mutual	UMMNOT
pediatric	RNNOOT
pee	NNOOOW
peer	PPPSPN
pei	OPPPPR
pelabur	OOOSPO
pelabur ⏎	OOOSPO
pelabur ⏎ shah	OOOSPO
pemberton	JTNOOV
pen	KNOPTT
penalti	RSOOPN
penalty	xK@[AB
penalty .	POOOPS
penalty :	JUNVON
penalty $	TOOOPO
penalty $ ⏎	TOOOPO
penalty charge	TPNOOO
penalty charge notice	UMOOOQ
penalty is	[LMSNK
penalty is added	TONSOM
penalty of	bJMMNL
penalty or	OOPPPR
penalty or other	OOPPPR
penalty will	PNNVPO
penalty will be	PNNVPO
penalty £	[ONKNN
penalty ⏎	SMTOON
pencill	ULLNMX
pencill in	XQNONL
pencill you	MKOOOa
pencill you in	MKOOOa
pend	SNNPOR
pendant	SROOON
penhallow	HNVLWQ
pennine	JNF_SQ
pennine beck	ROMSOO
pennine beck water	ROMSOO
penny	TQNONO
pension	D8tAJd
pension on	UOPNPN
pension on december	UOPNPN
pension was	XOONOL
pension ⏎	LIYINa
pensioner	ULXMRH
people	MPTF[M
people in	ONPPUN
people to	LQOOSS
people's	OOROPR
per	rJQ1]D
per annum	LNTOOS
per child	aMNONL
per child .	WNOPON
per day	UONNOQ
per day $	OSPPPN
per kwh	QaLLNM
per lastschrift	bMLNLL
per month	NHSLN]
per month ⏎	MIOOO^
per person	KPNO^J
per share	OM[NOL
per the	RROOPN
per week	KYMOOR
per year	QTNNOQ
per ⏎	PPOPPR
percentage	KMOOPY
percentage yield	OPPPPR
percentage yield earn	OPPPPR
perdana	ORPQPO
perform	NMOOPW
performance	PORQNP
performance of	QPPRPN
perindustrian	NOOWOM
perindustrian balakong	OPPSPO
perindustrian balakong ⏎	OPPSPO
perindustrian ⏎	OPPRPP
perindustrian ⏎ tampoi	OPPRPP
period	B~a1@D
period .	KUNOOS
period . ⏎	MTOOOR
period :	_R^FL?
period : may	ROPPPP
period : to	PQXLOM
period : ⏎	YKUMOJ
period $	POPPPR
period $ ⏎	POPPPQ
period beginn	OOUPPN
period ending	MOZOOL
period from	MaMONL
period is	PRPPPN
period may	PQOOPQ
period of	HfNMNI
period of insurance	M[ONOK
period to	GLQMOa
period to ⏎	KLNNO_
period year	NNQOPT
period year to	NNQOPT
period ⏎	VKRLNR
period ⏎ ⏎	QPPPPP
periode	WKfLO=
periodo	YMLINW
perma	NROTPM
perma jaya	OPPSPO
perma jaya ⏎	OPPSPO
perma ⏎	PPPQPP
perma ⏎ bandar	PPPQPP
permanent	LRONOU
permanent resident	ORPPPO
permi	NbONOE
permi de	OaOOOE
permissible	OOPRPP
permission	PXNONL
permit	P~EFG:
permit .	RROOPN
permit no	OWOOOL
permit no .	OWOOOL
permit ⏎	GfNQNF
permitt	YMKRLQ
permitt .	SPMTMN
perniagaan	PPPRPO
persian	VQNNOM
person	OWEKaH
person .	ONNOOW
person :	OTPPPN
person $	OSPPPN
person in	SOPPPO
person in the	POPPPR
person is	OOPPPS
person or	PQPPPQ
person or entity	POPPPQ
person other	OOPPPR
person other than	POPPPR
person s	OQPOPQ
person shall	POPPPQ
person shall be	POPPPQ
person who	SPOOOP
person ⏎	RVOOOK
persona	OXONOL
personal	OcLNLH
personal identification	PQPPPP
personal liability	NZOOPJ
personal liability $	NYOOPK
personal loan	LQNVOO
personal no	PPPPPQ
personal property	L]OOOK
personal property $	MZOOOK
personal ⏎	SNOOPQ
personalauswei	NXOOOL
personaliz	OQPPPP
personnel	QMTQPM
personnel who	POPSPO
pertain	OOPPPR
pertain to	OOPPPR
pes	OWONOM
pesa	QMaPNB
pet	RHIZVM
pet policy	NPMWPO
pet ⏎	NNPNPW
petal	QNN_NF
petal jaya	NOOaOI
petal jaya .	PPPRPO
petal jaya selangor	OPPTON
petal jaya ⏎	OOPVPM
peter	KNONNa
petersham	RNKPMW
petersham property	TPLPNR
petersham property partner	VPMROL
petit	MOLWMS
petraki	PQOOPP
petrol	WONUOH
petrol ron	OOPVPM
petrol ron ⏎	OOPTPN
pets	ISOPUP
pf	PNUOPN
pg	ORPQPO
ph	ONPQPR
ph :	POPPPR
ph ⏎	POPQPP
pham	NNMXOO
pharma	ONOPPT
pharmacy	H]LJMX
pharmacy ⏎	OROLNV
phase	RNPPPQ
phd	OOPPPS
phd ⏎	OOPPPS
philippa	MUNOUL
philippin	OZOOPI
philippin ⏎	OXOOPJ
philomena	SOLMOV
phoenix	OUORPK
phoenix az	OVOOPM
phoenix az ⏎	OVOOPM
phon	PMNMN[
phone	S=XGU]
phone .	TNVOKN
phone :	QLNNOX
phone : ⏎	PMOOOT
phone at	TPPPPM
phone number	SNOOMT
phone number and	RPPPPO
phone ⏎	PQNTON
photo	UTDJGb
photo id	WJQNNS
photo id .	WJQNNS
photocard	NXOOOL
photograph	JSLNOZ
photograph and	OQOOOR
physical	OPOTPO
physician	MMOTOT
physician :	OOPOPS
physiotherapy	VLLMNX
physiotherapy ⏎	VMMNNT
piano	PQORNP
pick	G@lGH]
pick a	NXOPMN
pick a new	NXOPMN
pick up	HAhKJ[
pickle	MNLVMV
pickup	ISSWNL
picture	ONSORO
pid	NOOROR
pie	MLOPYO
piec	TROMOO
piece	VMSMON
pier	USMNOM
pike	USLQNM
pillai	NVOOPN
pillay	RPOPPP
pillow	OOOOUN
pin	HPWMMV
pinch	QNWNNN
pine	KRRMSQ
pink	SSMONP
pink slip	TONOOQ
pinnacle	PRROPN
pipe	RHRVMP
pipe ⏎	KLVXOM
piped	NNNUOR
piso	YTMMML
pitch	PRNOTM
pizza	HJJTfK
pj	OOPRPQ
pju	PPPQPO
pk	MKNTNW
pkt	PPPRPO
pkw	NNNNOX
pl	LSONOV
pl ⏎	MSOOPR
plac	TWKKYF
plac by	MOOOTQ
plac by february	NOPPQR
plac on	OVOPOM
place	OW?=Js
place !	QLLWMS
place .	RVNKNQ
place concern	OOPPPS
place concern a	OOPPPR
place in	SVOOMM
place of	FPLKQb
place of birth	MPNMNY
place of busines	OOPPPR
place of issue	OWPPPK
place on	VIJMWR
place ⏎	KWMNOT
plain	WNOQOL
plaintiff	NNTOOR
plan	z_;B:Q
plan .	QOPMRQ
plan :	gEFNQN
plan a	POPPPR
plan and	MNPOUQ
plan discount	RUOOPK
plan discount $	RTOOPL
plan for	]OOHON
plan is	PKLWTN
plan no	MWPOON
plan no .	MWPOON
plan paid	RONNPS
plan renew	_IMNON
plan renew soon	_IMNON
plan the	QPPPPO
plan to	OSPPOO
plan will	aLMNON
plan you	MTOOOR
plan ⏎	MPGYLW
plan ⏎ ⏎	NPKOPX
plann	7A@nGt
plann for	EHIlMQ
plann for february	MNNZOO
plann for january	LMNaON
plant	P[KURD
plant pot	OOMWNO
plastic	OPPSQN
plastic bags	PPPRPO
plastic bags ⏎	PPPQPO
plat	UQMMOQ
plate	U^JLMJ
plate :	NVONOO
plate : ca	OOPPPR
platelet	OOPOPS
platinum	PPONVM
play	JTMTNS
plaza	^OILRL
plazo	[NMMON
plc	EMXLOa
plc ⏎	FKXLOa
plea	QPOPPP
pleas	FK[QOU
pleas to	FK[QOU
pleas to offer	PMNOPW
please	~J*P"~
please !	WNNONQ
please ! ⏎	WNNONQ
please .	aBGMGb
please . ⏎	UMNNMT
please apply	NVOPOM
please be	MTPPPP
please bring	OROOPQ
please call	PLONOW
please call us	PPPPPQ
please check	TMMMOU
please come	NMMdQD
please come again	LNNfOC
please complete	NROMPT
please contact	QTOOPN
please contact us	QQPOPO
please disregard	LOM]OM
please do	OKLUOU
please do not	MLLVPU
please don't	HSMZNO
please enter	UPPOPM
please fill	NOPPPT
please hand	VSLONN
please include	SOPOPP
please include the	QPPOPQ
please keep	SNTNOO
please keep this	RQOPPO
please let	RRNONP
please lodge	QLSNOS
please make	UOOOPN
please note	NPPOPS
please note :	OPPOPS
please pay	lLIPMB
please pay by	VPONPN
please pay within	PPOOPR
please pay £	PPNWNM
please read	MUPOOP
please remit	^NLMOL
please remit by	YOMNPN
please retain	PQPQPP
please return	WOOOPL
please return this	WOOOPL
please review	NSPOPO
please review this	OQPPPQ
please see	TOOOPO
please send	KQUTOM
please sign	MONOOW
please take	LOXNOP
please telephone	UOQOOL
please tell	IVOOMW
please tell us	MQPPOT
please verify	RQPPPN
please verify your	RPPPPO
please visit	QPPQPO
please write	ONNOPU
please ⏎	MQPPPR
pleasure	MVLNNT
pleasure to	OSMOOR
pledg	aLIRML
pledge	aLLNOL
plenty	RMONOT
plenty of	SNOOQP
pllc	LNWMPS
pllc ⏎	LNWMPS
plot	aHLRFX
plot b	VVNNNJ
plot b ⏎	QXNOOK
plot no	OLSOPT
ploumazec	ONLLXR
pls	tMFJKC
plug	IKNYOV
plumb	WUNMOI
plumb heat	VOONON
plumber	MLMON]
plus	i[D1WO
plus tard	fLODLO
plus tard le	cLPFLP
plus vat	YNMNOO
plus ⏎	RTNOOO
pm	D"+eI~
pm .	P?IRRe
pm . ⏎	ILLNKf
pm and	OOOPOT
pm monday	ROPPPP
pm on	OMMIP^
pm on february	RKQMNW
pm rm	OPPQPO
pm rm ⏎	OPPQPO
pm to	TNONNR
pm ⏎	C7EdPn
pm ⏎ cashier	OPOUPM
pm ⏎ thank	PPPQPO
pm ⏎ the	MOOOOW
pm ⏎ ⏎	OOONPU
pmhx	POPPPR
pmhx :	POPPPR
pmhx : back	POPPPR
pn	NPPPPR
pnr	MMNLO^
pnr :	MNNLOZ
po	RWBBKi
po box	MZEJNa
po box ⏎	^ONMOH
po ⏎	UOOKOT
pocket	TSMOON
pocket .	QSOOOO
poe	NSOQOO
point	GZIbU?
point :	ONTRPN
point : ⏎	PPPRPO
point award	OOPTPN
point award ⏎	OOPTPN
point ⏎	QPPRPN
pointe	VJaMMI
pol	OTOOPN
police	NQKaLI
polici	OOPPPR
policy	G~CSC0
policy .	LSSOPP
policy . ⏎	NROPPR
policy :	MSOOPR
policy and	OUPPPN
policy at	ORPPPO
policy declaration	NXOOPM
policy declaration ⏎	NYOOPK
policy detail	PSPPPM
policy discount	OSPPPN
policy for	OTPPPN
policy information	OQPPPP
policy is	OUOOPO
policy no	UTNPNK
policy no .	VQOMOM
policy no :	OOOSPP
policy no ⏎	OTPPPN
policy number	DsIKNG
policy number :	EjKMOK
policy number ⏎	OTPPPM
policy or	ORPPPO
policy period	IhNNOE
policy period .	OSPPPN
policy period :	LaOOPK
policy premium	NVOOPO
policy premium $	NSOOPP
policy provid	QQPPPN
policy schedule	MaOOOK
policy schedule ⏎	NZOOOL
policy term	ORPOPP
policy to	OVPPPL
policy we	OOPPPR
policy will	RUOOPL
policy will be	OUPPPN
policy ⏎	MaULNE
policyholder	NiLMMC
policyholder :	RTONPM
polish	UPNNOQ
poll	JMXHOZ
poll day	NNOOOW
polska	OVOOON
polytechnic	LONNOY
polytechnic ⏎	MQNNOW
pool	NRVKTK
pop	aaLGKJ
pop in	NUOPQN
pop it	eNJJMM
pop it through	^MMKNO
popcorn	KYMJWN
por	WLXSPC
pork	OPPTPN
pork ⏎	OPPSPO
port	UHF_c;
port adeline	RONTON
portal	OWKMMU
portion	]KQQNG
portion for	SOPPPN
portion for your	SOPPPN
portion of	POPPPR
portion of the	POPPPQ
portion with	ZOPOPH
portion with your	ZOPOPH
portland	OOPPPS
portland or	OOPPPR
portland or ⏎	OOPPPR
portrait	MOLTVN
portugal	VPOONN
pos	HSMaNI
pos :	MVOWOH
pos : ⏎	OVPRPJ
pos cno	PPPRPO
pos cno shift	PPPRPO
pos no	POPTPM
pos ⏎	PPPRPO
position	HDLMNl
position :	ONPPPS
position as	OLPPPU
position of	NMNPPX
position ⏎	OOOOPT
possession	KUNQOR
possession of	OOPPPR
possession prior	POPPPQ
possession prior to	POPPPQ
possibility	POPPPP
possible	TNNNNU
possible transaction	OOPPPS
possible transaction or	POPPPQ
possible transaction the	POPPPQ
possible ⏎	PPPPPQ
possible ⏎ transaction	PPPPPQ
post	9FfOSY
post .	OIUZML
post fees	OPPPPR
post office	TQWJMM
post office .	NONOOV
post on	SKTLOS
post the	KRMNSV
post to	JM]OMP
post ⏎	QPPPPP
postage	LMTJWR
postal	JMONO]
postal code	OOOPPS
postal code and	OOPPPR
postbu	NROOPR
postmark	[OKNON
pot	OQEWOU
potato	OOPPUN
potential	ONPRPQ
potential busines	POPSPO
potential transaction	POPPPQ
potential transaction and	POPPPQ
pottery	KXSNKQ
pound	KLNQYQ
pour	NOIWXL
pour la	HWaKKJ
pour le	[HJQMU
pour un	QWNNOM
pour vous	URONOM
pourra	QYNMNN
pouvez	XPNNON
powder	LTOOPR
power	LKR[RI
power by	PPPQPO
power outage	RPPPPO
power ⏎	GNP[NQ
pp	IMMNZU
pp ⏎	LMNN[Q
ppd	OOPPPS
ppd .	POPPPR
ppd . no	POPPPR
pr	TLMPNU
pr ⏎	TNOPOP
pra	ONOOOV
pra category	ONOOOV
pra category credit	ONOOOV
practic	ONPPLX
practice	UVKKNQ
practis	M^MNOK
practise	NXOOOM
practitioner	NOLOOX
prairie	MYZILK
pre	FKOT[R
pre auth	PPPRPO
pre auth code	PPPRPO
precaution	PPPPPQ
precaution to	PPPPPQ
preciou	TSMNOO
precision	POPPPR
prefer	TQNPPN
prei	HTLMZP
prejudice	TNNPPP
premier	TLJSWL
premis	IkJPME
premis .	NUPPPM
premis :	RUNNON
premis ⏎	MROOOS
premium	~e;HD4
premium .	RSOOPN
premium . ⏎	ORPPPO
premium :	TSPOOK
premium : $	QSQNPN
premium : rs	ROORPN
premium $	T[LMNJ
premium $ ⏎	OYNNON
premium and	OSPPPO
premium charge	PRPPPN
premium discount	ORPPPO
premium due	NRPTPM
premium for	SROQOL
premium for the	TNORON
premium for this	OSPPPO
premium is	YOMMON
premium notice	aJONPN
premium of	^HMOOO
premium or	OSPPPN
premium payment	PQPOPP
premium receipt	NPPTPN
premium receipt ⏎	NPPTPN
premium rs	SQPNPN
premium ⏎	IfNNOF
premium ⏎ a	OSPPPN
première	JQNNOY
prend	KaMMNM
prend fin	KaMMNM
prend fin le	KaMMNM
prenom	O]OOOG
prenom ⏎	OUPOPM
prepaid	9UPkJL
prepar	SRLLQR
prepar :	OTOPPO
prepar by	ONPPPU
prepar by the	OOPPPR
prepar by you	PPPPPQ
prepar to	QQOOOP
preparation	ONPPPS
prepare	PKWMOR
prepayment	bMKMKO
prepayment meter	ZNNNNN
prepayment meter .	ZNNNNN
pres	TKaLMM
pres ⏎	GO^NON
prescrib	QMOPOU
prescription	NgKLMG
prescription ⏎	O^OOOE
presence	NNOOPV
presence of	OOPPPS
present	ZYBMOO
present %	NYOPMN
present with	POPPPQ
present ⏎	MRONSQ
presentation	POOPQP
presente	QMOOSQ
president	PQNOTN
president and	OSPPPO
president day	RNNOUN
pressure	KNKSM[
prestige	MOOOPW
prevail	LZOOON
prevent	NNORPR
prevent the	OOPSPO
prevent the unauthoriz	POPSPO
prevention	OPPPPR
previou	jFRBMP
previou balance	YONKPO
previou balance $	UOONPO
previou bill	UOOOPN
previou bill amount	RPPPPO
previou read	ZOONPJ
previou read current	XOPOPK
previously	LNNWOS
previously .	POPPPR
previously . ⏎	POPPPR
pric	JPLMdI
price	1-9=~B
price .	HaML[H
price . ⏎	MVOOPN
price :	WMNNOQ
price $	PGNNP^
price $ ⏎	RLNNQV
price amount	WNOTOJ
price amount tax	PPPRPO
price amount ⏎	WNOROK
price amt	OPPRPO
price disc	OOPWPL
price disc amount	PPPSPN
price disc amt	OPPSPO
price discount	OOPNPU
price for	MOOOXN
price inclusive	OPPRPP
price inclusive of	OPPQPP
price is	PKVQSK
price is gst	OPPSPO
price of	JHMMiK
price of one	LJOOaL
price s	PPPQPO
price s price	PPPQPO
price total	QOOTOO
price total tax	PPPQPO
price total ⏎	ROOOOR
price ⏎	MNNPTS
price ⏎ ⏎	OPPPPQ
primary	MIHUJc
primary phone	RPPPPO
primary phone number	RPPPPO
primary school	KONWPQ
primary ⏎	MLNRNZ
prime	YJMTNN
prince	UNNWMK
prince regent	UNNWMK
prince regent hospital	UNNWMK
principal	T_GIIS
principal $	PSOOPO
principal $ ⏎	PSOOPO
principal and	SYMNNK
principal and interest	PZNONJ
principal place	OOPPPS
principal place of	OOPPPR
principally	PQPPPP
print	EJKXP^
print :	ONPQPS
print date	PPPQPO
print date :	PPPQPO
print on	QQNOOQ
print on :	NOOPPT
print or	OOPPPR
print or type	POPPPR
print ⏎	PNOOMW
prior	ULMOMU
prior read	SPPPPN
prior to	XJNMOT
prior to any	POPPPQ
prior to it	PPPPPQ
prior to or	OOPPPS
prior to the	ONPPPS
prior written	LPOROS
prior written consent	NRORPP
priority	RQPPPM
pris	TNULOO
priscilla	SNOOMT
pritchard	LQOOOV
privacy	LIMOO_
privacy act	QOPPPP
privacy act and	QOPPPP
privacy notice	MJOOPa
private	TYLINP
private and	OWOOPM
private and confidential	OWOOPM
private confidential	MSROPO
private confidential ⏎	MSROPO
private limit	NNROPT
private limit ⏎	NOROPR
private ⏎	RQOOPN
priya	HaPLOM
prize	SCdPOG
prize .	VLMVNM
prize . ⏎	VLMVNM
prize :	LNUNVN
pro	LYIOTN
probably	RNNOOT
probate	NM]LOM
probate was	POVNON
probate was grant	POVNON
problem	NNOOOV
problem since	POPPPR
proce	RONTON
procedur	POPPPR
procedure	RNONPT
proceed	MNOPWO
proceeding	SOOPPP
proces	WFUNOQ
proces or	OOPPPQ
proces the	RPPPPN
proces the payment	RPPPPN
process	HRWKOU
process ⏎	IOXNPR
prochain	XLSLNN
produc	QNPPPR
produce	JQYPOM
product	A[LFDn
product and	NNPPPU
product and servic	OOPPPQ
product is	OOOSPO
product is ⏎	OOOSPO
product warranty	PPPQPP
product warranty ⏎	PPPQPP
production	POPQPP
prof	GVNOLZ
prof .	GVNOLZ
profession	OVOOOM
professional	TXNMNJ
profit	SMTLNQ
program	MaPQKL
program .	POOUPN
program and	POPPPQ
program ⏎	LZSNML
programm	MYONNN
progressively	POPPPR
prohibit	MOOROT
prohibit from	POPPPQ
project	RONNSP
promis	QPNNKY
promis and	OOPPPR
promise	HWNOUP
promise to	KTOONT
promotion	GEMUiI
prompt	NMOYON
prompt written	POPSPO
prompt written notice	POPSPO
promptly	CNY[OL
promptly .	NPPRPP
proof	LUOPJV
proof .	NNOSPS
proof of	FPTPNW
proof of identity	OQOOPR
proof that	OTPPPN
proof that you	OTPPPN
propane	WMKPTM
propane ⏎	WMKPTM
properly	QRPPPN
properti	NNORPS
property	HrPAGN
property .	MUOOPQ
property :	RQNMOS
property $	M[OOOK
property $ includ	OUPPPM
property addres	MQORPQ
property addres :	MOORPS
property damage	OVPPPL
property damage liability	OSPPPN
property id	VLROON
property management	QVONTI
property management ⏎	NWOOTI
property of	ONPRPQ
property of the	ONPSPP
property partner	VPMROL
property partner ⏎	VQNOOM
property rate	VOONPN
property tax	VLYQNG
property tax ⏎	XNLROM
property ⏎	KQMMO[
propietario	WMLTNM
propietario calle	TNMUON
propos	RQOOOO
proposal	RKOOOV
proprietary	NLOROU
proprietary and	ONPRPQ
proprietary in	POPPPQ
proprietary in nature	POPPPQ
proprietary information	ONPRPP
proprietary information or	POPPPQ
proprietary information to	POPSPO
proprietary or	OOPPPR
proprietary right	POPPPQ
proprietary ⏎	POPPPR
proprietary ⏎ information	POPPPR
proprietor	LVOONR
proprietor :	OPPPPR
proprietorship	OOPPPS
prospect	POPPPQ
prospective	OQPPPQ
protea	XJKKRV
protect	LWHKRY
protect its	OOPRPP
protect its own	OOPSPP
protect the	ONPRPQ
protect the confidentiality	POPSPO
protect the secrecy	POPPPQ
protect under	ONOOPU
protection	A]MI^N
protection and	OOPPPR
protection is	MXOOON
protection ⏎	OPPPPQ
protective	POPSPO
protein	OOPPRP
prove	NNOPPU
prove of	PPPQPP
prove of ⏎	PPPQPP
provid	R[IUPE
provid .	TULVNG
provid by	MTOPPP
provid for	PQPPPO
provid however	OOPRPP
provid however that	OOPRPP
provid in	ORPRPN
provid in this	OQPSPN
provid that	OOPPPS
provid that such	POPPPR
provid the	QOPPPP
provid to	QOPPPQ
provid ⏎	PQPPPO
provide	RPNMOU
provide a	PPPPPQ
provide the	OQPPPP
provide this	OOPPPR
provide you	RNPPPQ
provide you with	RNPPPP
providence	NNOOPV
provident	HKVLUV
provident fund	MNSNPU
provider	IRTRNP
provider .	LUOOOR
provider :	OQNTPN
province	LPNNOY
province country	OOPPPS
province country and	OOPPPR
province country zip	OOPPPS
province of	ONPPPS
province ⏎	OUOOOO
provision	XONUNJ
provision of	NNOROS
provision of this	NOORPR
provision sur	ULMVOM
provision sur frai	ULMVOM
pruitt	OQNMOV
prélevé	aOMKOO
prélevée	ZMKUNK
prélèvement	_NLLOL
prénom	OOONOV
prévu	EMlHMM
prévu le	EMlHMM
ps	NOOXON
pt	LNOLRY
pta	JLMOTY
pte	OQXKNO
pte ltd	QPVKOO
pte ltd ⏎	QOWKOO
pty	NL[J[F
pty ltd	NL[J[F
pty ltd ⏎	OGaL[H
pu	OPOOOU
pu ⏎	ORPQPO
pub	MNOONZ
public	aLFLNW
public .	]PLMOL
public domain	POPPPR
public domain or	PPPPPQ
public information	POPPPQ
public library	PMSTNN
public other	POPPPR
public other than	POPPPR
public school	LMOQPW
public ⏎	PNPPPS
publication	OOPPPR
publicly	ONPSPP
publicly known	POPPPQ
publish	OMMNOZ
puchong	OOPUPM
puchong selangor	PPPRPO
puchong selangor ⏎	PPPRPO
puchong ⏎	OPPSPN
puchong ⏎ tax	PPPQPO
puede	kVHDKG
puff	MNWPOO
pugh	OLOPUQ
pull	XMNPON
pulse	OQPPPQ
pump	ZQMNNK
pump ⏎	POPTPN
pumpkin	NVMNSN
pune	KVSPMO
pune ⏎	NWOROL
pupil	QIMNRZ
purchas	KYHaLH
purchas ⏎	LNOWOP
purchase	XMNFVQ
purchase .	VNXIOM
purchase date	PPPQPO
purchase date for	PPPQPP
purchase of	XULOOJ
purchase or	POPPPQ
purchase or sell	POPPPQ
purple	RTLOOP
purpos	KVNTNO
purpos .	POPSPO
purpos of	NPOOPT
purpos of the	PRPPPO
purpos of this	POPPPR
purpos only	OOPPPS
purpos ⏎	OXOROI
purpose	MOMTNU
purpose .	ORPPPP
purpose except	PPPPPQ
purpose of	QOOOPR
purpose of evaluat	OOPPPS
purpose of form	ROPPPP
purpose other	OOPSPP
purpose other than	OOPSPP
purpose ⏎	POPPPP
purse	WMWMLL
pursuant	NLOOPX
pursuant to	OLOOPW
pursuant to a	POPPPQ
pursuant to the	ONPPPT
pursuant to this	POPPPR
pursue	OOPSPP
pusat	OPPSPN
put	XPaENE
put in	VPOOON
put it	NJbMML
put it right	OPUOON
put right	OWOPLO
put the	KUUNOO
put you	USLMMQ
put you on	QTOOON
puteri	PPPRPO
puteri ⏎	PPPRPO
puteri ⏎ bandar	PPPRPO
puteri ⏎ puchong	PPPRPO
putra	PPPQPO
pvc	PPPQPO
pvt	OMOMPY
pvt .	MNOOPW
pvt . ltd	MNOOPW
pvt ltd	QOONPR
pvt ltd ⏎	ROONPR
py	NSOMOR
pym	SSQNOL
période	QMWPNM
période du	NMXQON
période du au	RONSPN
póliza	OXLWMI
póliza de	QOLYNN
q	RIRLaL
q ⏎	PJPOXP
q ⏎ ⏎	OOPPPR
qc	OOOPPT
qq	MQOPPT
qq c	OOPPPS
qr	VPNOOO
qt	IKNPO^
qt ⏎	KNOPPY
qt ⏎ ⏎	ONPPPS
qty	SCGcHX
qty :	NOOVOO
qty : ⏎	OOOQPR
qty amount	PPPQPO
qty amount ⏎	PPPQPO
qty description	NOPOPU
qty description price	OOPNPT
qty item	VNNPMQ
qty item total	PPPQPP
qty price	NOOVOO
qty price amount	OPPSPN
qty price disc	OPPRPO
qty rate	POOLPV
qty rate amount	OOOMPW
qty rm	PPPSPN
qty rm ⏎	PPPRPO
qty s	OOPTPN
qty s :	PPPQPP
qty s price	PPPQPO
qty s ⏎	PPPRPO
qty total	OPPMPT
qty u	OOPWPL
qty u p	POPTPM
qty u price	OPPSPO
qty unit	QPONPS
qty unit price	OPOOPT
qty ⏎	SOOXOI
qty ⏎ total	PPPRPO
qty ⏎ ⏎	QPPQPO
quai	NLN_NK
quai des	NLN_NK
qualifi	MPOOPU
qualifi dividend	PPPPPQ
qualifi for	OPOPPR
qualify	KROUOP
qualify for	KSOUON
quality	MPOOPU
quantity	aNOOOI
quantity ⏎	XOONPL
quarry	NTOOPP
quarter	sDARRE
quarter ⏎	YNLNOQ
quarterly	NYRJQL
quarterly ⏎	NSMOVN
quay	PSOOOQ
que	FdTbE<
que el	QQLWNL
que el recibo	RLMYNN
que su	J[MUNL
queda	@KLoNL
queen	MONOOX
queri	_MKMOL
question	VVKHMS
question .	NOOOPU
question . ⏎	NPOPPS
question ?	WRMMPL
question ? ⏎	NQPPPR
question about	QPOOOR
question about this	RPPOPP
question or	OTPPPM
question or concern	PSPPPN
questionnaire	LLOOOa
queu	NXNOON
qui	HRMdKI
quick	KdKQQD
quickly	NSOOMT
quid	PJSWNN
quiet	RQNOVK
quill	OROPOR
quillfeather	NOUOPO
quittance	KNMZOP
quittung	ILJiMK
quot	PMUMTN
quotation	GKNMgK
quote	IGRKnE
quote .	QNPOUM
quote for	SMOOTN
qureshi	NMOOOX
qw	OMOOPV
qw ⏎	OMOOPV
qx	SHMJNa
qx ⏎	NOPPPT
qx ⏎ ⏎	NNPPPT
r	~"Zn<"
r .	aV]HEA
r . ⏎	OVSMLO
r a	[KONNO
r before	ZNPLOM
r for	WKUQMK
r for the	UMSONN
r in	[OLUNF
r l	MNXUPH
r on	_LNNOK
r r	ZOJKNU
r r r	LRMNOX
r r ⏎	ZOJKNU
r ⏎	~2AaI7
r ⏎ levy	SOOSON
r ⏎ medical	UNMTOM
r ⏎ operator	PPPQPO
r ⏎ payable	gLKKMJ
r ⏎ refuse	YOOMPM
r ⏎ total	INRUVL
r ⏎ water	VOOMPN
ra	MQOXOJ
ra ⏎	NPPUPN
rabi	J_MMNO
rad	QKUPNR
radiat	POPPPR
radiat .	POPPPR
radiat . pain	POPPPR
radio	TMUOMN
radiology	QMOUPM
rae	ONPQPR
rae ⏎	POPPPR
rahul	ONSOOR
rahul sharma	ONSOOR
rahul sharma ⏎	OOSOPQ
rail	KTLMUS
rail ⏎	LQMMVR
railcard	M[LHLX
rain	LKTMUT
rais	RINNM[
raja	OPPSPN
rajesh	VONKUN
ranch	ON]HNP
ranch partner	IN^LOQ
ranch partner lp	IN^LOQ
range	PNOOTQ
range ⏎	ONPPPS
rank	ONPPPT
rao	MPOOOV
rao ⏎	NNOPOV
rappel	PQaIMM
rar	OOPTPN
rare	LMNNYS
rate	aat5A6
rate %	aUKKMK
rate % ⏎	UOOMPP
rate .	WMOKOS
rate . ⏎	ROPPPQ
rate :	QQQPON
rate : $	NPQQPP
rate $	UOVKOM
rate $ ⏎	UOVKOM
rate a	POPSPN
rate a rm	POPSPN
rate amount	RNRIOV
rate amount ⏎	RNPIOX
rate and	ROPPPP
rate at	NYOPMN
rate at present	NYOPMN
rate notice	TMUNOM
rate notice ⏎	QMVNON
rate of	J]MORK
rate of %	NUOPOO
rate on	MZNOMO
rate on your	MZNOMO
rate will	MOYOOM
rate you	OVOOMO
rate ⏎	RMPLOV
rated	OPPQPO
raten	TLNOUO
rather	X=YEMa
rather than	[LRLMN
rating	PVOOOL
rattle	NWOPNN
ravensberger	EVSLMX
ravensberger volkskasse	EVSLMX
ravi	OQOSNP
rawcliffe	taB5KJ
rawcliffe ⏎	ThB>PT
rawcliffe ⏎ your	TPNPPO
ray	fR[OE9
ray :	TNVMNM
ray ⏎	WNULNL
raya	PPPRPO
raya ⏎	PPPRPO
raymond	O^LMMN
rbc	ORPPPO
rc	NNOSPR
rd	aJ?KNb
rd ⏎	SFKSN[
re	HPSkM=
re :	N[MaID
re : your	MXOOOM
re a	OOPRPQ
re ee	ONOOOV
re ee ee	ONONOV
re ⏎	MSOQOP
re ⏎ ⏎	NTPRPM
reach	ACaRNZ
reach the	LQKXLU
reach us	]HEWLS
reach us .	PONTPO
reach us by	XMKMNU
reach you	BLhLTI
reach your	GL[LUP
read	ZTEID_
read :	TOPPPN
read and	PQPPPP
read current	XOPOPK
read current read	XOPOPK
read date	WOOOPM
read date :	RPPPPO
read date ⏎	RPPPPO
read july	OOPOPS
read on	SJSVOK
read type	RPPPPN
read ⏎	TPNMOR
readable	OSPOPO
reader	EJQTbK
ready	]6AkE[
ready .	[GJLLa
ready for	OMWMNR
ready for collection	OMWMNR
ready to	UHMNN[
real	OaJELU
real estate	PVNOON
really	POMJZQ
realti	OPPRPO
realti sdn	OPPRPO
realti sdn bhd	OPPRPO
rear	KMJW[K
reason	MTIUNR
reason :	MPNXON
reason for	KNOOPY
reasonable	PPNQOR
reasonable effort	OQPPPP
reasonable measur	OOPRPP
reasonable measur to	OOPRPP
reasonable time	OQPPPP
reasonable ⏎	POPPPQ
reasonably	ONPPPS
rebat	QOPPPP
rebate	FHa^PE
rec	OOPSPP
recall	WJLLMZ
receipt	%(E~<3
receipt .	LVNXOH
receipt . ⏎	OTPQPM
receipt :	NOOTOP
receipt and	NKPRNW
receipt and sufficiency	OOPPPR
receipt cs	PPPQPO
receipt cs date	PPPQPO
receipt date	MNOZPM
receipt date :	MNOZPM
receipt for	KNRVOP
receipt for prove	PPPQPP
receipt from	MOO[NM
receipt from the	OOOUPN
receipt no	FGLxNA
receipt no .	JLNgNF
receipt no :	KLNaOK
receipt of	WLOLPS
receipt of this	POPOPR
receipt ⏎	)FB~IB
receipt ⏎ receipt	KLNbOI
receipt ⏎ strictly	PPPQPO
receipt ⏎ ⏎	NTOTOK
receiv	["Z~30
receiv .	WI^?NV
receiv :	SNNQOQ
receiv : ⏎	PPPRPO
receiv $	YNPROI
receiv $ ⏎	WONQOK
receiv above	OOOOPT
receiv above good	OOOOPT
receiv after	UPNNOO
receiv by	]MHZNG
receiv by :	SOORPN
receiv by the	UQOPOL
receiv dec	NOMWOO
receiv from	GKLkNH
receiv from :	KNNcOH
receiv in	PNSOOQ
receiv jan	FML_OS
receiv jan ⏎	FML_OS
receiv january	DOaUOM
receiv on	KJPaNL
receiv on thank	RPPPPO
receiv party	OOPRPP
receiv party and	POPSPO
receiv party or	PPPPPQ
receiv party will	POPSPO
receiv party without	POPSPO
receiv party ⏎	POPSPO
receiv party's	OOPRPP
receiv thank	XOMROJ
receiv thank you	ZOMPPJ
receiv the	PMPOOU
receiv with	LMN^OL
receiv with thank	KMN^OL
receiv your	VNQOON
receiv £	RONSOO
receiv ⏎	LHVXMQ
receiv ⏎ change	PPPSPN
receiv ⏎ party	OOPSPO
receive	FQaLOS
receive a	OOPPRQ
receive any	NOPPPS
receive from	POPPPQ
receive the	MRVOOL
receive your	TQMOPO
recent	PNPPPT
recepción	LLLUOX
reception	VVLMMM
recevrez	JLfKKN
recharge	JbEQON
rechnung	c><tEJ
rechnung nr	WNMRNN
rechnung nr .	WNMRNN
rechnung vom	GJJrKH
rechnung vom ⏎	KLLcLM
rechnung ⏎	XKLUNN
rechnungen	MNTOOS
rechnungsbetrag	RMIaNO
rechtsanwältin	]LOMNM
rechtsanwältin dr	]LOMNM
rechtsanwältin dr .	]LOMNM
rechtzeitig	Q_LMNI
recibo	OEGjLP
recibo de	FJJiNP
recipient	MMOOOZ
recipient .	POPPPR
recipient . ⏎	POPPPR
recipient ;	POPPPQ
recipient and	POPPPQ
recipient by	POPPPQ
recipient may	POPPPQ
recipient or	POPPPQ
recipient shall	OOPPPR
recipient shall not	POPPPQ
recipient to	POPPPQ
recipient will	POPPPQ
recipient without	POPPPR
recipient ⏎	NOOOPU
recipient's	NNOOOV
recipient's name	OOOOPT
recipient's tin	OOOOPT
recital	NNPROS
recital ⏎	PNPPPR
recital ⏎ wherea	PNPPPR
reckon	VKMOVN
recognition	NNSPPQ
recognition of	NNSPPQ
recogniz	POPPPR
recognize	POPPPR
recommandée	QWONOL
recommend	JONXOQ
recommendation	POPPPQ
reconnection	XMNNOO
record	@TLHBv
record .	NQMXNN
record . ⏎	OPOOPT
record date	KP[MOO
record for	MVOPPO
record in	QPPPPP
record number	OLPPPU
record of	NOOOPU
record or	OMPPPT
record show	RRNNQP
record show that	PPOOOS
record www	PPPPPQ
record www irs	PPPPPQ
record your	PRROON
record ⏎	NQKNMZ
record ⏎ ⏎	POPPPS
recover	IKaYNJ
recovery	^MLLNN
recovery of	QOPOPQ
recurr	RPPPPO
recycl	NNOMSU
red	ERKaQN
red ⏎	OPPSPN
redeem	FaIXLM
redmond	POOOPS
redmond wa	QOOOPR
redmond wa ⏎	QOOOPR
reds	ILKNdM
reduc	MFNN^R
reduc to	QMOPPS
reduce	SOMTON
reduction	MPNXON
reduction act	QOPPPP
reduction act notice	QOPPPP
ree	LNNON[
ree ⏎	NLONOZ
ref	RAAcFc
ref .	VRLNOO
ref . no	POPPPR
ref :	RMNKNZ
ref : ⏎	WNOOPM
ref no	SPPOPO
ref ⏎	SJMUMT
refer	UPMTOK
refer to	QRNTOL
refer to your	QRPPPN
referenc	NLOOUQ
reference	>FCJI~
reference .	OVNPPN
reference :	CILMOk
reference : ⏎	GMNOO_
reference number	NSONPR
reference number :	OOOOPT
reference to	OPNROR
reference to the	POPPPQ
reference to your	MSOPPR
reference ⏎	PINRPX
referenz	OOPPPS
referr	JTNMOX
referr to	LVOOOQ
referr to as	NTOPOP
referr to herein	POPPPQ
refill	ISIXNT
reflect	JOWSNO
reflect any	MOPPPT
reflect in	UQOOOM
reflect on	NQOUPN
reflect or	POPPPQ
reflect or are	PPPPPQ
reflect the	JPZOON
refresher	SWMNLO
refuge	PQPPPP
refund	"E~KCL
refund .	LSNUOO
refund $	CMeKOQ
refund $ ⏎	ENdLON
refund due	JOSNPV
refund for	LOXLOR
refund is	MOSPPP
refund of	JMUOPU
refund or	JTNUOP
refund or exchang	MOOUOQ
refund the	SMROOP
refund to	GMdNOK
refund ⏎	HMUXOO
refundable	ULM[NJ
refundable .	PMOYPK
refundable ⏎	OPPQPQ
refuse	UYKQNH
refuse r	RONUOM
refuse r ⏎	RONUOM
reg	TPPeL:
reg .	OULRQM
reg . no	PROTOL
reg :	PSOWOH
reg : d	RUOPOK
reg : ⏎	OOPUPM
reg no	NOOVOO
reg no .	OPPSPN
reg no :	OPPQPR
reg no ⏎	PPPQPO
reg ⏎	NOOYOL
reg ⏎ ⏎	OPPRPO
regal	LVNKWO
regard	SSWKKL
regard the	OPPPPR
regard to	XLOOOO
regard your	RPPPPO
regard ⏎	MTNOQQ
regardles	OPPPPR
regardles of	OOPPPR
regardles of the	OOPPPR
regd	OUPPPN
regent	UNNWMK
regent hospital	UNNWMK
region	OPPPPQ
regional	QNYMOM
regional medical	XOOOPK
regional medical center	XOOOPK
register	DfDDCk
register .	PQNTPN
register for	SNNOOS
register in	JNOOPZ
register in england	KOOOPX
register of	NPOOPS
register office	LTOOOS
register office :	MQOOPT
register owner	NUOOPO
register through	OUOPPM
register to	OVONON
register ⏎	PQTMMQ
register ⏎ ⏎	OOPOPS
registrar	KDNNOg
registrar ⏎	POPPPR
registration	T|@IDC
registration :	TJONPV
registration : ⏎	PMPPPT
registration certificate	PPPOPR
registration certificate ⏎	PPPOPR
registration no	MXOSOJ
registration no .	QQPOPO
registration no :	NWOQPL
registration number	OVONPM
registration number :	PQPOPQ
registration officer	OLPPPV
registration renewal	PTOOOO
registration ⏎	HYMRNS
registration ⏎ plate	KXONOP
registro	PMPOPT
registry	LEOYNX
registry of	OMPOPV
registry ⏎	MQNTOP
regret	RKTOOR
regular	SO]MOE
regular ⏎	QNYOPI
regulation	QNNOOU
regulation or	OPPPPQ
regulator	KSOQOS
regulatory	ROOOPQ
rehearsal	NINNJd
reid	NLOOOZ
reid ⏎	NMOOOX
reimburse	PJVFaN
reimbursement	ER[NOQ
reimbursement ⏎	LRSOPP
reject	PPWONM
reject the	MOXPNN
reken	WPi@HH
reken .	GMiHMN
relat	MLOQOW
relat in	POPPPQ
relat in any	POPPPQ
relat thereto	PPPPPQ
relat to	MJOROY
relat to any	POPPPQ
relat to the	OMPRPR
relate	POPPPR
relation	XNMJOT
relationship	MWOOOP
relationship :	OWPPPL
relationship to	OOPPPS
relationship with	POPPPQ
relay	OOPKPW
releas	CFUaMU
releas on	OOTNOQ
releas to	NOWNOO
release	NI[MNS
release .	ONOPPT
release the	KMYOPP
relevant	TPOOPN
relevé	OISOLY
relevé du	SOMTON
relief	KPUPOP
relief gst	POPTPN
relief gst c	PPPSPN
relief under	OOPTPN
relief under section	OOPTPN
relief ⏎	PPPRPO
relief ⏎ under	PPPRPO
rely	NPOPOS
rely on	NPOPOS
remain	dbCVE<
remain $	YMMSOM
remain balance	ROOOPQ
remain in	SZNONH
remain the	POPSPO
remainder	UROOOM
remark	MXOLNQ
remark :	OWOOON
remboursé	DO]KXL
remedi	POPPPR
remedy	LOUROM
remember	XRMLLQ
remember the	WSNNMM
remind	^TLMNG
remind that	VPOOOM
remind you	XTMNOJ
remind you that	XTMNOJ
reminder	Qg<aEJ
reminder .	RXNNOK
reminder :	ROOMPS
reminder dated	JOL^ON
reminder dated january	JOL^ON
reminder from	RROOON
reminder ⏎	UZJKLP
remit	iKJHML
remit $	TOOMOR
remit by	]OMLOL
remit by ⏎	WOONPM
remitt	RLXOOM
remittance	GLiFNP
remittance advice	ANkION
remittance advice ⏎	BNkIOL
remov	QUKZNH
remov .	JSNYOM
remov from	ORNSPN
remov from the	ORNSPN
removal	XNNOOM
remove	K[ONPM
remuneration	NNMOPX
render	SPQOPN
rendez	OSNNOT
rendez vous	OSNNOT
renee	KOWNOQ
renew	K~099+
renew .	SaLNOI
renew . ⏎	NUPPPM
renew and	RUNNOM
renew at	KaOONM
renew automatically	PUNOON
renew by	QXNNOK
renew for	NZOOLO
renew in	MQOOOU
renew is	OXOOOM
renew it	SUMOOM
renew on	XONOON
renew soon	_IMNON
renew your	MWOOOO
renew ⏎	NVOOON
renewal	W~<LK&
renewal .	QVOOOK
renewal :	GZMUOM
renewal notice	FcNNOL
renewal notice ⏎	H_NOPM
renewal on	WNNOON
renewal premium	QRNROO
renewal term	PTPPPL
renewal ⏎	XVMNNI
renouvellement	KdMLNI
renovarla	L]NNOK
renovation	ROWMOK
rent	|U?d:2
rent .	IUOOOU
rent . ⏎	LNOOPX
rent :	JYNNOQ
rent : $	KWOOOR
rent $	RMNWNO
rent a	YLTLNM
rent account	OOVNPO
rent for	ZJMWMK
rent for the	WLNWMK
rent is	aQMLNI
rent of	UQI]MG
rent of $	RUOOOL
rent of £	XMLTNL
rent payment	NSPPPO
rent receipt	HMMgOG
rent receipt ⏎	KNNaOK
rent shall	NTPPOO
rent shall be	NTPPOO
rent £	QTNNOO
rent ⏎	KVOOOQ
rental	RVOQKM
rental agreement	HROWOR
rental ⏎	ZNNMNN
renter	L[OOSI
reopen	LONORV
reopen on	MOOORT
rep	TPTNNM
repa	aNMKON
repa à	VONNPO
repa à €	VONNPO
repaid	QJGWNX
repair	NoICER
repair .	LSOONV
repair . ⏎	MOOONW
repair or	QTPOPK
repair ⏎	VUMNNL
repay	YHIaNM
repayment	u>EVR?
repayment of	bKLLOM
repeat	LINOR]
replac	_IDJIa
replac .	RQNNOR
replac . ⏎	SLNOOU
replac the	QILUNW
replace	WYNHQJ
replacement	YYRMLB
replacement cost	PVOOPL
reply	HKHITi
reply .	LNNORW
reply to	RMNNNV
reply to this	PNONOW
report	ACCXB~
report .	ONOPPT
report . ⏎	PPPPPQ
report a	QNPPPQ
report an	QPPPPP
report and	[KNTOJ
report epigastric	POPPPR
report epigastric abdominal	POPPPR
report fatigue	POPPPR
report is	NMNOPY
report it	ONOPPT
report on	LOOOOX
report to	OPOPPS
report ⏎	OFNQN_
report ⏎ patient	OOPPPS
report ⏎ ⏎	POPOPR
represent	POPOPR
represent that	POPPPQ
representation	ORPPPO
representativ	OMOOPV
representativ .	PPPPPQ
representativ and	POPPPR
representativ are	PPPPPQ
representativ as	OOPPPR
representativ as defin	POPPPR
representativ from	POPPPR
representativ in	POPPPR
representativ in violation	PPPPPQ
representativ not	POPPPQ
representativ of	PPPPPQ
representativ on	PPPPPQ
representativ or	POPPPQ
representativ provid	PPPPPQ
representativ provid that	PPPPPQ
representativ pursuant	POPPPQ
representativ pursuant to	PPPPPQ
representativ shall	POPPPR
representativ that	OOPPPS
representativ to	OOPPPR
representativ to the	PPPPPQ
representativ who	OOPPPS
representativ who need	POPPPR
representativ will	POPPPQ
representativ without	PPPPPQ
representativ ⏎	POPPPQ
representative	LPOOWO
representative of	OOPPPS
republic	IbNETO
republic day	LMMOYR
republic of	M]KJMU
republic of china	OVPOPK
republic of kenya	OOPPPR
republic of south	OOOOPS
republic of the	OVOOPL
republic ⏎	N[UMOG
republika	OWONON
republique	NRNLNX
republique francaise	OUONOQ
republique francaise ⏎	OUONOQ
request	B7ZcBi
request .	OOPPPQ
request . ⏎	POPQPQ
request :	SLOUPM
request by	QTOOON
request for	FHMVNa
request for information	OMOPOU
request of	OOPPPS
request of the	POPPPR
request on	NNSNOT
request or	POPPPQ
request the	NOOROT
request to	QLKVLV
request without	OOWPPL
request without any	OOWPPL
request ⏎	ONSPPQ
requester	POPPPQ
requir	:K_OQa
requir .	FOWOWN
requir :	NUSOPL
requir by	PONNOV
requir by law	NPOOPU
requir to	PKLSNX
requir to file	OOPPPR
requir to have	POPPPQ
requir to make	QOOQPP
requir to pay	SNNRPO
require	PNOOOT
requirement	OOOOOU
requirement of	PRPPPO
requirement ⏎	OOPPPR
rere	PNPPPS
res	OOOQPR
rescue	UMLTNP
research	PNPPPS
reserv	UQOOMO
reserv for	VNOPMP
reserv the	NSPPPO
reserv the right	OTPPPO
reservation	KIVONZ
reserve	HFKMgS
reserve your	JNMO_M
resid	NTPPOO
resid at	NTPPOO
residence	JUNMNX
residence ⏎	OLOOOX
resident	MbHFJY
resident :	UXNONH
resident of	LHLONc
resident ⏎	HQTMNW
residential	TUOJLR
residential customer	SPPPPN
residential lease	MWPOOM
residential lease agreement	MWPOOM
residential ⏎	ROOOPQ
resort	MHNNYU
resourc	MMROOV
respect	RMQVML
respect of	QUNOOO
respect of the	RSNOOO
respect sir	QSRNOL
respect sir ⏎	QSRNOL
respect thereto	POPPPR
respect to	NMOROT
respect to a	POPPPR
respect to any	POPPPQ
respect to such	OOPPPR
respect to the	ONPRPR
respective	ONPRPR
respective affiliat	POPPPQ
respective affiliat and	PPPPPQ
respective director	POPPPQ
respective director officer	POPPPQ
respective representativ	POPPPQ
respondent	JN]NNN
response	POUOPN
responsibility	TNMMOT
responsibility $	ROONPR
responsibility for	POPPPQ
responsible	PTNNOQ
responsible for	QRONOQ
responsible for any	POPPPR
rest	kJPIMF
rest by	WOMOOM
restart	QMOOMW
restaurant	NNOUSN
restaurant sdn	PPPRPO
restaurant sdn bhd	PPPQPO
restaurant ⏎	OOPVPL
restauration	YLMVNL
restauration scolaire	VLMVNL
restauration scolaire ⏎	WONMOO
reste	XTC]KI
reste dû	TNIYNM
reste dû :	IOL_ON
restoran	OPPRPO
restoran wan	PPPRPO
restoran wan sheng	PPPRPO
restrain	POPPPR
restrict	ZLMQOM
restriction	HGNNMg
result	@GZCLp
result :	TNRNPO
result from	OQPPPP
result in	PVOOOM
result in a	PSOPPN
result of	NKNOOa
result of a	PNPPPS
result of the	RPPPPO
result unit	OOPOPR
result ⏎	KOZNOP
resume	RONOLV
ret	NOOQOS
ret ⏎	PPPQPO
retail	RPMSNO
retail park	WMOOQN
retain	RNOPOR
retainer	^NJRMK
retir	XLJMUP
retir teacher	VOMORN
retirement	=LJIMw
retirement third	PPPPPQ
retirement third party	PPPPPQ
retum	POPOPQ
return	K>dR9h
return .	ISWRLP
return . ⏎	QOPPPP
return a	OOPPPR
return a negligence	OOPPPR
return acknowledgement	OOOOPT
return addres	SPPPPN
return addres show	SPPPPN
return after	SNOOOR
return and	ROOOPR
return by	STJNOQ
return for	SLMNNX
return for the	UPMOPP
return form	QOPPPP
return has	QORNOP
return it	HNTWOO
return of	IMSQOV
return of income	OOOOPT
return omb	POPPPR
return omb no	POPPPR
return or	PPPPPQ
return spouse's	POPPPR
return spouse's first	POPPPR
return the	ER[MMS
return the enclos	MTNPOR
return this	WNOOPM
return this portion	TOPPPM
return to	KXRVMH
return to the	KWOOOP
return to you	QMSVOI
return with	MOOVPO
return ⏎	MQROOR
return ⏎ ⏎	RPPPPO
returnable	MMO^OJ
returnable .	OOPROQ
returnable . ⏎	POPOPS
returnable refundable	PPPRPO
returnable thank	PPPRPO
returnable thank you	PPPRPO
returnable ⏎	OPPSPN
returnable ⏎ thank	PPPQPO
rev	LKNMMa
rev .	NQOOOS
reveal	POPPPR
revenu	FLXMMa
revenue	NFZFL^
revenue authority	OMVNPO
revenue custom	NONOPW
revenue office	OPVNON
revenue service	OMNOOW
revenue service ⏎	PNOOPU
revenue ⏎	RVQNOI
revers	EJ]XNN
reverse	PMONWO
reverse engineer	POPPPQ
review	RLXJLT
review .	OORNPR
review and	POPPPR
review of	OQROON
review the	ORPPPO
review this	OPPPPR
review your	UPMSOK
review ⏎	NOVOOO
revis	OOOPPS
revoke	NNOPPU
revoke all	NNOPPU
reward	IWTMJU
reye	YUNNOF
reçu	6KNzMK
reçue	HQLaNM
rf	OPOOPT
rg	PRPPPN
rh	MPOXOL
rh ⏎	NNOVOP
rh ⏎ ⏎	OOOOPT
ri	LNOUPR
ri ⏎	MNOSPS
ri ⏎ ⏎	NOOOPU
rice	LNP[MN
rice perma	OPPRPP
rice perma jaya	OPPRPP
rice ⏎	OPPTPN
rice ⏎ ⏎	PPPQPP
rid	OOPOOT
ride	RQONTL
ridge	PKMTNW
ridgefield	LUOLOU
ridgefield wa	ONPOPT
ridgefield ⏎	NOPOPT
ridzuan	OOOQPR
ridzuan ⏎	OOOQPR
ridzuan ⏎ dd	OOOSPO
rien	G_LWMJ
right	a^Z?AH
right .	WUNMNJ
right and	QOOOOT
right away	UONOON
right away .	ORPPPO
right in	OOPSPO
right of	OROPPQ
right or	PQPPPP
right to	YRLPOJ
right to a	PQPPPP
right ⏎	OXPOPK
rightfully	POPSPO
rim	PPPQPP
ring	/WHBfj
ring before	NXKOUK
ring us	OSQNMQ
ring us .	MXNPON
rise	VNPNVH
risk	UNNOOP
rit	NKORNY
river	ORKVLS
riverbend	QPTNOO
rk	POOROQ
rk ⏎	OOPOOT
rm	AFE~I6
rm .	NMOaOL
rm . ⏎	NNO^OH
rm code	PPPQPO
rm code ⏎	PPPQPO
rm gst	OOPPPR
rm gst rm	OOPPPR
rm litre	PPPSPN
rm litre ⏎	PPPSPN
rm rm	OPPOPS
rm rm ⏎	OPPMPT
rm s	PPPRPO
rm tax	MNOaOG
rm tax rm	MNO_OH
rm ⏎	DJG~J>
rm ⏎ %	PPPQPO
rm ⏎ cash	OOOXOL
rm ⏎ change	OOOYOK
rm ⏎ discount	PPPQPO
rm ⏎ ee	OOPSPN
rm ⏎ gst	OOPWPL
rm ⏎ round	OOPUPM
rm ⏎ s	OOPRPQ
rm ⏎ service	OUPOPN
rm ⏎ sr	OOOVPM
rm ⏎ total	MTOWOJ
rm ⏎ zrl	PPPRPO
rm ⏎ ⏎	RLMaOD
rmb	OPPSPN
rmo	OOPWOK
rmo .	POPSPN
rmo . ⏎	POPSPN
rmo ⏎	OPPTPM
rms	PPPRPO
rms .	PPPRPO
rn	ISRZML
rn ⏎	MUNUOL
ro	NROPOR
ro ⏎	PUPPPK
road	XS7AQl
road .	RXOOOJ
road pune	ONOTPP
road pune ⏎	ONOTPP
road tax	KXNUPJ
road ⏎	POMOSP
road ⏎ ⏎	SNPOPP
roast	VNNPOO
rock	KROOVQ
rod	OSPPOO
roe	OUOPOM
roger	VNOONP
rohan	NLZOON
roll	R[FKLV
roll .	OPOUON
roll no	ULOOPQ
roll no .	ULOOPQ
roll ⏎	QTOPPL
roman	ILMNZU
ron	KMQYSL
ron ⏎	OOPTPN
roof	_DLF]N
roof .	aLJNNR
roof ⏎	LPQNYL
rooftop	OROOSN
room	WWAEJa
room .	JXNOOS
room charg	MOOMPX
room from	UMOOSM
room ⏎	NSKYMO
root	TOOOOQ
ror	NOOVOO
ros	OROQOP
ros :	POPPPR
ros : negative	POPPPR
ros ⏎	OSPOPO
rosa	PMONPW
rosalind	H^VQNE
rosalinda	L[NMNQ
rosalinda d	M_OOOG
rosalinda d .	M_OOOG
roscarra	VQQMOL
roscarra county	XLRNOM
roscarra county council	XLRNOM
roscommon	SILNUU
rose	OLOOOX
roster	JQONM[
rot	OOPRPP
rota	HOMMKd
round	MYKiT3
round .	NQOSSL
round . ⏎	OSPRON
round adj	NOOZOJ
round adj .	PPPQPO
round adj :	PPPRPO
round adj ⏎	OOOWPL
round adjustment	NOO[OI
round adjustment :	PPPQPP
round adjustment rm	PPPQPO
round adjustment ⏎	OPPUPM
round rm	PPPQPP
round rm ⏎	PPPQPP
round up	QPPOPP
round ⏎	MNOYON
round ⏎ cash	PPPRPO
round ⏎ total	NOOYOK
rout	QOPPPP
route	PBJKa]
route :	MGON^Q
route ⏎	LMONOY
router	PKOSOU
row	OOITLW
row f	TQOOON
rowe	LSMOOV
roy	WOONPM
roy ⏎	OOPPPR
royal	GWLXNP
royalti	LOXOOO
rp	LNONOZ
rp ⏎	MNOKOa
rr	GKLRNa
rrr	OOPQOS
rs	~3_[C"
rs .	yFkFK&
rs . .	QWMNNN
rs . per	[LVNNH
rs . rupe	NROTOM
rs . shall	GKeNOL
rs . ⏎	aKPTIL
rs ⏎	dLLKNK
rsp	PPPKPU
rt	MMSROQ
rue	@DHSSn
rue des	AGJPTj
rue des tanneur	LKLTUT
rufen	KaLNNL
rufen sie	KaLNNL
ruiz	RQONOP
rule	SVKPKQ
rule and	PPPUPL
rule b	POPPPQ
rule or	PPPPPQ
run	QF[GNY
runn	EUZMPO
runner	PNUOQO
runs	Xl<HOJ
runs from	YLNNMR
runs out	H_MNUJ
runs out on	JXMNVL
runs to	RRNORN
runs until	MVOSNM
rupe	HOQaON
rupe twenty	MROWOK
rush	RUNONN
ruth	NRPPPP
rx	ISNNNY
rx sustain	OOPPPR
rx sustain damage	OOPPPR
rx ⏎	LMOOOX
rx ⏎ trim	OOPPPR
ry	OVOQPJ
rzeczpospolita	OVOOON
rzeczpospolita polska	OVOOON
règlement	aJKRNN
régie	SOLUON
régler	aGJ]LF
régler avant	XLMVNK
régler avant le	XLMVNK
régulariser	]MNLNN
réseau	LRNMNY
résidence	R[KLNN
résidence secondaire	R[KLNN
s	">]e4~
s %	PPPSPN
s % ⏎	PPPQPP
s .	?JOSLj
s . citizen	ROPPPP
s . individual	QOOPPQ
s . ⏎	PQOOOR
s :	LWNYOH
s : ⏎	NNOXPM
s $	UHgXH=
s $ will	TLUOOM
s $ ⏎	QRN[LI
s a	VILMNZ
s a .	SLMKOY
s a ⏎	QPPOPQ
s b	NOOTPP
s cc	TPOOPO
s d	VOONOO
s deshkar	NSSOON
s e	QMOOPT
s gst	PPPNPS
s gst %	PPPNPS
s n	NVONOP
s o	RNONPT
s of	OOPPPR
s on	OPOOOT
s p	NOOPPS
s price	PPPRPO
s price amount	PPPQPO
s price s	PPPQPO
s qty	PPPRPO
s qty s	PPPRPO
s r	LMXUOK
s rawcliffe	WMQONN
s s	NOOPPT
s t	POPQPP
s total	OSPPPN
s w	POPPPR
s x	OSPPPN
s ⏎	FVHaOQ
s ⏎ date	PPPRPO
s ⏎ total	PPPQPP
s ⏎ x	PPPQPO
s ⏎ ⏎	ONOQOT
s'élève	_NLKNN
s'élève à	_NLKNN
s'élève à €	_NLKNN
sa	CPMaKS
sa ⏎	PLROPT
sacco	fKRGNG
sad	LRNWOM
sae	ONPTPO
safe	@YHcIS
safe .	PGOYNS
safeguard	OQOPPR
safely	MOWNOP
safety	LeJLQH
safety record	J_NOOL
sage	OOTNOQ
sahaj	OOOOPT
sahyadri	JRWLNR
sahyadri bank	IVWNOM
sahyadri co	PNQOOS
sahyadri co operative	PNQOOS
sai	XOOPOK
said	kDLTAP
said .	NKT[ML
said no	TPOOPN
said no .	TPOOPN
sail	LKLPZS
saint	UQLUNK
saint aubrac	TUNMOM
saisie	XJMTNO
sal	MTONOT
salad	PPPQPO
salari	LN[OON
salary	H9y@H^
salary is	NNUOPP
salary on	VJZKOK
salary ⏎	LLUMOW
salazar	OOPPPS
saldo	^DaDIV
sale	E'kG~?
sale .	LPXNOO
sale :	NOOPPT
sale amtcrm	POPSPN
sale and	WNOOPM
sale counter	PPPQPP
sale counter ⏎	PPPQPP
sale deed	NLONOZ
sale exclud	OPPSPN
sale exclud gst	OPPSPN
sale incl	OPPSPN
sale incl .	OPPSPO
sale inclusive	NOOXOL
sale inclusive gst	OPPTPN
sale inclusive of	OPPTPN
sale of	ROWLNN
sale receipt	OSPRPM
sale rm	OOPUPM
sale tax	XNNLOR
sale tax %	QOOQPO
sale tax $	UPPOPM
sale tax ⏎	POOLOW
sale ⏎	RKNPXM
salesperson	ROOROO
salesperson :	PPPNPS
salesperson ref	PPPQPO
salesperson ref :	PPPQPP
salesperson ref ⏎	PPPQPP
salina	MNOKOa
salt	OSMNQS
saltmarsh	YOLONQ
saludo	GOaKNP
salutation	VSNNOM
salutation distingué	VSNNOM
salutation distingué .	VSNNOM
same	N[JA?l
same date	K_NMOL
same date .	K_NMOL
same day	UTNONL
same day .	QROPPO
sampl	ONPNOU
sample	KZJGTV
sample ⏎	KeLJLM
sample ⏎ ⏎	OOOOPT
samuel	NOXOPL
san	KNKFLj
san diego	PQPPPQ
san diego ca	PQPPPQ
san francisco	NNNOOW
san francisco ca	OOOPPT
sanction	MQUNOP
sanction may	POPPPR
sanction may be	POPPPR
sand	OLNSPS
sander	QMROOS
sandy	SROOOO
sane	OOPWPK
sanjay	FOXKM[
sanjeevani	NMPNOX
sankt	J_UKNI
sanne	KSKUMU
sans	QUBUVN
sans frai	PHLLUa
santa	PRPPPO
santo	RWQNPH
santo ⏎	OWOOPK
santé	I_TLNJ
sanyo	PPPQPP
sanyo stationery	PPPQPP
sanyo stationery shop	PPPQPP
sanyu	PPPQPP
sanyu stationery	PPPQPP
sanyu supply	PPPQPP
sanyu supply sdn	PPPQPP
sao	OOPSPP
saoirse	ULKNXN
saoirse ⏎	UIKNXQ
sarah	RNPOPQ
sas	TOPQPL
sat	FLWLWU
sat jan	RLULTM
sat ⏎	PNORMT
sate	OMOPOV
satisfaction	MOMWOP
satisfi	QQNTPM
satisfy	NWONON
saturday	L@OEda
saturday december	RONNOU
saturday february	LNNOVS
saturday january	KLULQW
saturday january ⏎	PNMNMY
saturday march	LRNNYM
saturday th	PMUORN
sauf	^RMJNK
sauf erreur	aLMKNM
sauf erreur de	aLMKNM
save	@LFL~=
save %	MMON^K
save a	QLOQXJ
save a stamp	SPPPPN
saved	JMUKVR
saved you	LQNOXN
saver	C[OKL[
saving	XQFDYT
saving account	ULONOR
saving account .	RPPPPO
saving bond	OQPPPQ
saving of	NKOP[N
saving total	QPPQPN
saving ⏎	JXKOQR
saw	NQONOU
say	C^[FKS
say so	JQYOOM
say that	KTSQNO
say yes	OLOPYN
saying	AMMhON
says	XKUMDX
sb	NMSROQ
sb ⏎	ONOSOR
sc	JJSPNa
sc .	QQNNOS
sc ⏎	KMUPPS
sc ⏎ ⏎	NMVOPQ
scaffold	LKNNVU
scale	IQRXOM
scan	OTNHNY
sch	PPPPPQ
schade	K[LSNM
schaden	PK[MON
schaden nr	PK[MON
schaden nr .	PK[MON
schautag	MMMO]M
schedul	XIXSJI
schedul for	QIYUJM
schedul for jan	SL[KLO
schedul read	SPPPPN
schedul read date	SPPPPN
schedule	ZaDFJS
schedule .	OQPPPP
schedule :	VOKNPR
schedule a	POPPPR
schedule of	MYNOON
schedule of insurance	MYNOON
schedule ⏎	W[LKNI
schedule ⏎ policy	XQNMOM
schedule ⏎ ⏎	OSPPPN
scheme	^KVFJQ
scheme ⏎	QKaJLR
scheme ⏎ member	aMOLOL
schlussrechnung	SKZNNL
schlüter	ORNOUN
scholarship	NNVOOO
schon	PLWMRM
school	P1JZ>}
school :	JKORO[
school of	QNONOT
school ⏎	RHNXLS
schreiben	POMTOQ
scienc	XNOOON
science	XMLKMV
science ⏎	OSNNNT
scolaire	XJLUNO
scolaire ⏎	XMNLOR
scolaire ⏎ facture	WONMOO
scope	QOPOPQ
scope of	QOPOPQ
score	LLMNO]
scout	]LMNLP
scout ⏎	^MNOMK
screen	OFWNRT
sd	MNOQOV
sdn	FILsLE
sdn .	OOPTPM
sdn . bhd	OOPTPN
sdn bhd	GJLnMH
sdn bhd d	PPPSPN
sdn bhd k	PPPQPP
sdn bhd m	PPPSPN
sdn bhd x	OOOSPO
sdn bhd ⏎	JLMaNN
se	MHDcAc
se a	OOPQOR
se ae	PPPQPP
se cargará	YJKVNN
se cargará en	YJKVNN
se ee	OPPTPN
se ee ee	PPPRPO
se oe	PPPRPO
se se	PPPRPO
se terminant	VMLUNN
se terminant par	VMLUNN
se ⏎	NROUPL
se ⏎ ⏎	PTPPPM
sea	LJLQ_N
seafood	PPPRPO
seal	NLRMNZ
search	OLNNOY
season	K_AMeC
season .	SPMOTM
season on	NROONS
season ticket	K_OMMM
season ⏎	RSMQLR
seasonal	ORTOON
seat	[J?ERf
seat ⏎	JUMMMZ
seattle	UOPNPO
seattle wa	UOPOPN
sec	SOONMU
sec .	UNOONR
second	~%d3OJ
second half	aKXIJI
second payment	^OLLOK
second payment on	YPMMON
second year	MMTOOS
secondaire	RaKKNM
secondary	RMOSOP
secrecy	POPPPR
secrecy of	POPPPR
secrecy of and	POPPPQ
secret	NMORRR
secret .	OOPPRQ
secret confidential	POPPPQ
secretary	PaILKN
secretary by	SRNONP
secretary of	NXOOOL
secretary ⏎	PPPPPQ
section	aJD]HL
section .	OQPSPN
section a	POPPPR
section and	PPPPPQ
section b	POPRPO
section b gst	PPPRPO
section of	PVONON
section of the	QUONON
section ⏎	bJFaLG
section ⏎ b	OOPTPN
sector	NLRNOW
sector dwarka	OOPPPR
secur	UNOOPO
secur property	SOPOPO
secure	SPNNSM
securiti	ONPPPT
securiti .	OOPPPR
securiti . ⏎	OOPPPR
securiti exchange	POPPPR
securiti exchange act	PPPPPQ
securiti laws	POPPPQ
securiti of	POPPPQ
securiti ⏎	OOPPPR
security	DcXJGP
security benefit	OOOOPT
security deposit	G^PTNJ
security deposit of	NWPPOM
security deposit ⏎	NVPPPM
security number	PNNOOU
security number ⏎	NOOOPU
security tax	OORPPP
security tax withheld	POPPPQ
security tips	POPPPR
security tips allocat	POPPPR
security wage	POPPPR
security wage social	POPPPR
security ⏎	MOOLOZ
see	B]Ga^A
see a	OWOOPL
see how	QOPPPQ
see inst	POPPPQ
see instruction	PNOOOV
see instruction .	QOPPPP
see instruction :	PPPPPQ
see instruction ⏎	POPPPR
see it	PKdJLK
see it by	QLYNNN
see that	XONNNN
see the	SLHK^Q
see the ⏎	OPPPPP
see what	NQOOTO
see you	FVDaUK
see you again	OTOPPM
see you go	LROWOM
see you in	KOMZQN
see your	P]GNOO
see ⏎	QNOOOT
seed	KLMVVO
seeing	LXOOOO
seek	ONPRPR
seen	EMROUY
seen on	OSNOOQ
sees	LVNWNL
segar	PPPQPO
segundo	XGJIYU
seguro	JTJ^UF
seguro la	QSLXMJ
seguro la encina	RKMZNO
sehr	T^WR=H
sehr geehrte	GSXTFS
sehr geehrte frau	DP[UFU
sehr geehrter	][ONHD
sehr geehrter herr	][ONHD
sein	cNNJMJ
sein .	dONJMH
seine	NaNNOL
seine gültigkeit	NaNNOL
seine gültigkeit .	NaNNOL
seit	KITVLU
seit dem	LJWVMP
seite	ONOOPT
sek	NROQOP
seksyen	OPPUPN
seksyen bandar	OPPRPO
seksyen bandar mahkota	PPPQPO
sel	OPPOOS
selangor	IKMiMI
selangor .	OOOQOS
selangor . ⏎	OOOQOS
selangor d	OPPSPN
selangor d e	PPPRPO
selangor darul	PPPQPP
selangor darul ehsan	PPPQPP
selangor de	PPPRPO
selangor de ⏎	PPPQPO
selangor ⏎	KLNcNJ
selangor ⏎ gst	NOOWOM
selangor ⏎ tel	OPPQPQ
selangor ⏎ thn	PPPQPO
selangor ⏎ veos	OOOOPT
selangor ⏎ ⏎	OOPUPM
selbst	MWIKVS
selbst .	JPKNWW
selbstbeteiligung	PLUMOT
select	MCLLdS
select for	NNOOZM
select for a	NNOOZM
self	YHIQPU
self assessment	UNOONQ
self assessment statement	XPNMON
self assessment ⏎	NORNOT
self storage	ZJMPNQ
self ⏎	OSPOPO
sell	<YMIcS
sell it	MPOOWN
sell the	NVMNOR
sell you	MSTOON
seller	@OoJHQ
sem	ZNNQOJ
semester	UQKNOQ
semesterbeitrag	UNUKOO
sen	OMPTPQ
send	SJjR9N
send a	NVLMVL
send a check	UOOPON
send anyth	WPNOPM
send anyth .	WPNOPM
send it	SOQTLM
send it back	LWPOON
send payment	POOQOQ
send the	QRNONR
send this	QNTMPP
send this amount	SNRNPO
send us	XKMMNU
send us a	UONOOO
send us the	VONOOP
send you	JO[MRM
send your	PPNOPT
sender	ROMNOU
seng	RPOQPO
senior	KcJFJX
sennestadt	[JLMNT
sense	PRPPPO
sensible	PONOOT
sent	LBTaGW
sent by	MOXOON
sent it	MQSWMK
sent to	MLPQMY
sent to your	IPaOPM
sentence	PPPPPQ
sep	_QMIOK
sep oct	SPPPPN
sep oct nov	SPPPPN
sep ⏎	SRONPM
sepa	WMMMOS
separate	RQOOOP
separately	NPOOOU
separately .	ORPPPO
separation	ONOPPT
sept	PQNROP
september	OTMAKc
september .	TQRJMR
september . ⏎	OOPOOU
september to	QMOOSQ
september ⏎	IYJIPa
september ⏎ ⏎	OKNNOa
seq	OOPPPQ
ser	MLOLO^
sera	gIb2KP
sera prélevée	^NMLOL
serai	LQMTNT
serangoon	GORNOa
serangoon crest	KPTOOS
seraya	NPPSPO
serdang	PPPQPP
serdang ⏎	PPPQPP
seri	WLNOOR
seri kembangan	OPPSPO
seri kembangan selangor	OPPSPO
serial	ScNMLC
seront	ORVILT
serv	RSNURG
serv .	OOOSOP
serv . charge	PPPQPP
serv by	PPPTPM
serve	NMOOPW
serve you	OOPOPT
server	KINTO[
server :	PPPRPO
server : cashier	PPPQPP
servic	IcP>Cc
servic .	SOORON
servic :	NOPOPT
servic : ⏎	NOPOPT
servic are	PTOPPM
servic provid	PQPOPP
servic to	ROOOPQ
servic ⏎	EfaBJL
servic ⏎ ⏎	OSPPPO
service	Xa3V3k
service .	URNNOM
service . ⏎	PQPPPO
service :	JWLLOX
service : am	QPPPPP
service : ⏎	LVNMPS
service $	VQOOPK
service $ ⏎	UQOOPK
service addres	aNOMPJ
service addres :	XOONPM
service and	NSPPPP
service at	TLONOS
service center	OOPPPS
service charg	VOONPN
service charge	]JKZNF
service charge rm	POPTPM
service charge €	TLLVON
service date	RQRSPH
service description	ROOOPQ
service description charg	UPOOPN
service fee	OOPPPS
service for	SOPPPO
service from	TPOOPN
service information	NOPPPS
service information ⏎	NOPPPS
service is	PUONPN
service on	PMNNNY
service period	VOPOPL
service period :	TPPOPN
service power	RPPPPO
service ⏎	HJJSJf
service ⏎ form	POPPPQ
service ⏎ ⏎	POPMPU
servicio	KTKTOR
ses	KPMPXP
session	[OMQHP
session :	PMOVOO
session : ⏎	OOPWPL
session ⏎	XNOOOL
set	N;FabO
set forth	MKOROW
set forth below	POPPPQ
set forth herein	PNPPPS
set forth in	OMPRPS
set up	aHMRNK
set ⏎	PPPQPP
setapak	PPPQPO
setia	OPPSPN
setia alam	PPPQPP
setia alam ⏎	PPPQPP
sets	RNPPQP
sett	VNOOPO
settl	EIPqLE
settl .	JNN[OO
settl by	VNNOPO
settle	tGMNIA
settle by	SLNVOM
settle up	[NNNNM
settle up by	XOOONN
settlement	fLXCJI
settlement administrator	TOSMOM
settlement date	[NQKNM
settlement ⏎	LTRNPQ
seven	JLTKP[
several	TOOPOO
severance	ONOPPT
severn	QNOOOS
sewer	SSOOOM
sewerage	YKMVOK
sex	DsHDIT
sex :	LUNMNV
sex : f	OUOOPM
sex : female	OMPPPU
sex : m	OPOOOS
sex f	OVOOOO
sex m	OXOOOL
sex sexe	NaONOF
sex ⏎	OWOOOL
sex ⏎ ⏎	OXOOPJ
sexe	NaNMOG
sexo	OOOOPT
señora	VZNLNH
sf	NOOOPU
sg	PMNQOT
sgd	ZFPaLG
sgd ⏎	TKNZNK
sgst	NOOLPX
sgst %	NOOLPX
sgst % ⏎	NOOLPX
sh	NPOQPR
sha	XOOLOP
shah	SLOZNI
shah alam	NOOWOM
shah alam selangor	OOOVPN
shaker	LOMN]N
shall	]b_>AD
shall a	POPPPQ
shall and	PPPPPQ
shall be	MNhEIN
shall be broadly	POPPPQ
shall be credit	LN[NPN
shall be deem	ONPPPS
shall be entitl	OQPPPP
shall be for	NUPPON
shall be govern	NRPPPR
shall be in	TMOOOQ
shall be paid	RSNOPN
shall be responsible	MRPPPR
shall be the	ROPPPP
shall be ⏎	OQPPPQ
shall constitute	NTPPPO
shall have	SPOOOP
shall have the	POPPPR
shall i	QTNOON
shall include	OOPPPR
shall maintain	OQPPPP
shall mean	OOPPPS
shall mean any	POPPPQ
shall not	LQOOOU
shall not be	NQPPPS
shall not include	POPPPR
shall not use	OQPPPQ
shall pay	OQMOOT
shall remain	MSNOOS
shall return	OQPPPP
shall take	OOPPPS
shall take all	POPPPQ
shall use	ORPPPP
shall we	MWPONN
shall ⏎	OQPPPQ
shanice	WRMLON
shannon	LMRPOV
shannon western	LMRQOU
shannon western bank	LMRQOU
shanti	UMPNOQ
shar	N@uCLN
shar :	RMUOOM
shar held	KPYNOO
sharda	VKLYNK
sharda girl	VKLYNK
sharda girl hostel	VKLYNK
share	^EgGKE
share :	RLVOON
share $	YOMNPM
share of	NNXMOP
share the	QPPPPP
share ⏎	USOOOK
shareholder	MNOPPV
sharma	NLSOOU
sharma ⏎	NMSOOT
sharp	VLNOPQ
shaw	KRTMNS
shaw ⏎	LRUNOQ
she	MUETIa
she has	LRNOPU
she is	NYMOON
she'll	KPKXKW
she's	VTJULJ
shed	KXTLKS
sheet	IIIRKh
sheet of	OOPPPR
sheet ⏎	ONROPS
sheikh	PPPPPQ
sheila	PTPOON
shelf	LQL]NM
shell	OQPUPK
sheng	OTPQPL
sheng ⏎	OTPQPL
sheng ⏎ w	PPPRPO
shift	I[LOTN
shift :	PPPRPO
ship	YOMIRO
ship to	XNOLOP
ship to :	SOPOPO
ship to ⏎	UPPOPN
shipp	NR^HPJ
shipp via	UPPNPM
shire	TOSLSK
shire of	TMUNON
shirt	LOL]NN
sho	OPPSPO
shoe	KK[NPR
shop	UiJIg)
shop .	JRMOaK
shop ⏎	KSMXON
shopp	KSQSRL
shopp at	PPPRPO
shopp centre	PPPRPO
shopp centre ⏎	PPPRPO
shopp with	NQUPON
shopp with mynew	OPPSPO
shopp ⏎	SOONOR
shopper	OTNNNR
shopper corner	PRONNS
shopper corner pharmacy	PRONNS
short	KCYMFe
short .	WPMNMQ
short sleev	KJNNMc
shot	JaNMNQ
should	@4uICk
should arrive	KOZOON
should be	GAaULZ
should have	XMQMON
should reach	NMVMOS
should show	LOaNNN
should show up	LOaNNN
should you	WOLNUK
shoulder	XONNON
shout	KTLRKX
show	WG^^CB
show a	TPONOP
show in	ZONLON
show in the	ZONOOK
show on	MIjKLJ
show on your	PLaMOM
show that	SMNNMX
show that your	PSOOPN
show the	KPNTOS
show this	MMNO]M
show up	EM_VLL
show you	TNMUMO
show your	KVJRQQ
show ⏎	WOOOOL
shower	NRRORM
shown	aPLPML
shown below	ROOOOQ
shown below .	OPPPPR
shown by	OOPSPO
shown for	OSPPPN
shown in	QQOSPL
shown in this	OPOSPO
shown on	RQPPPN
shown on this	RPPPPO
shown on your	OQPPPQ
showroom	MSOPRO
shri	PLXMOP
shut	FGXTGa
shut at	NKZONP
shut for	PORNOR
shut to	NOOPOU
shy	OOOQPR
si	abCCMO
si vous	WYLKNK
sia	MONRNU
sich	dW@NBT
sich bitte	PKMON[
sich bitte bis	PKMON[
sich eine	YMSLOL
sick	LRRLOT
sick pay	OSNOPQ
siddiqui	OVOOON
side	HOIMRa
side impact	OOPPPR
side impact collision	OOPPPR
side ⏎	NPPQPQ
sie	RrZ09X
sie am	JaSMOK
sie bei	RPMVOK
sie bis	HFPHaY
sie bis .	MPMNPX
sie bis zum	RJXMTK
sie bitte	GM]MOS
sie den	[SFJLV
sie den antrag	L]NOOL
sie den betrag	bJLNOK
sie die	TRKLOS
sie erhalten	HJZMYM
sie es	YRMLOM
sie es bitte	YRMLOM
sie ist	QMMUOR
sie nicht	HTLaLP
sie sich	MTLNLY
sie spätesten	[NKNON
sie spätesten am	[NKNON
sie uns	OSJLNZ
sie €	SMVMNO
sign	:_5A_r
sign a	RNPPPQ
sign and	SNNNNU
sign by	ETQLXR
sign by the	NOPPPT
sign the	NVMMOR
sign the enclos	NPQOPR
sign this	MPOPPT
sign up	CSLLgK
sign up at	PKPPSR
sign up by	LNOO[N
sign up for	OVOOOM
signatur	MTOOOQ
signature	MRFYIY
signature .	VKMUNN
signature :	ISOOPU
signature : ⏎	OSPPPO
signature of	ONPSPP
signature ⏎	NMOOPW
sila	POPPPQ
sila datang	PPPQPP
silk	NROPRO
silver	ISPJSW
silver lexu	OOPPPR
silver lexu rx	OOPPPR
silver ⏎	MPNNWP
sim	GbLNRL
similar	ONORPR
similar nature	OOPSPO
simon	O^EKIZ
simon rawcliffe	KXLKNX
simon rawcliffe ⏎	KULKOZ
simple	OOPOUN
simplifi	NTOQOO
simplifi tax	PPPRPO
simplifi tax invoice	PPPQPO
simply	MaLNPM
sin	RFTN^I
since	LvBAOL
since .	SMNNOU
since :	U[OOPC
since : ⏎	UXOOPE
since last	MPOUOP
since march	NSPPOP
since november	MUMNOU
since the	PUONNO
since yo	POPPPR
since yo ppd	POPPPR
since you	VSQOLJ
since ⏎	ONPPPT
sincerely	IKOINf
sincerely ⏎	DJRLNf
sincerely ⏎ ⏎	NOOPPT
sind	UIQSFW
sind zu	ROTNON
sing	PJNMRZ
singapore	AJQHQl
singapore ⏎	FKUMNa
singapur	[OMMON
singer	SJMNJa
singer ⏎	PLNOL[
singh	LQOMOW
single	YVJMLN
single ⏎	OSPPPN
sink	_MNLOK
sink fund	XNONON
siobhan	QKUMOS
sipho	SOOOOQ
sir	^aKIOC
sir ⏎	RUQNOK
sis	SNOPPQ
sister	UQHZCU
sister ⏎	QOMUNQ
sit	TSNOQK
site	JZIPJY
site .	QWOONL
site :	NLOROV
site : ⏎	PPPRPN
site ⏎	ONORPR
siti	KSUOON
sits	PROROP
sitt	WXFPQJ
situation	WNONOO
six	GLeKUH
six .	XGYNNL
six month	;XdKRL
six month .	FP_NON
six week	RSMOSM
sixty	PLQTOP
size	NQNOUO
sk	NSOPOQ
skiing	PPOONS
skill	NPOOVM
skin	TMONOS
skip	SLLYQK
skoda	OVOOPN
skonto	ZNMNNN
sku	UOOMPO
sky	NWPPPL
sl	LXOOOO
slat	PMNPYM
sleep	NOLRWO
sleev	KJNNMc
slice	POPUPL
slide	YONOLO
slightly	PKPOPW
sligo	MSNOUN
slip	aFNLRS
slip back	QQNPOQ
slip ⏎	NPQOOS
slipp	UUNNNK
slot	EIHK[c
slot .	JIMOT]
slow	LNWOOQ
slow so	LOXOOO
slx	NXNOON
slx b	NXNOON
small	TBYSVH
small busines	QSOOQN
small claim	JOaNON
smart	aLLKNS
smell	QVOONM
smile	YLMIMX
smith	HSONOZ
smith ⏎	ISPMOW
smith ⏎ ⏎	QSPOPN
smok	MOOOUQ
smok since	POPPPR
smok since yo	POPPPR
sms	RLMNTT
smt	RGNMO]
smt .	SJONOV
sn	NLOPOW
snack	SNOOOR
snap	QQOOPP
snapshot	PPOOOS
sneha	OPPPPR
snow	MMNNTV
so	gpTv""
so .	VMSOOL
so before	ULNNOT
so by	MMZNON
so can	_LMMMN
so could	VOONOO
so could you	VOONOO
so do	PSOOQN
so don't	[KLLNT
so far	SNONOT
so i	UOWJMM
so i'm	HOUWOO
so if	TVNONK
so if you	UTNONL
so is	NSWOKN
so it	RMTMMS
so it's	STNONO
so jan	XLMSNN
so long	QQOOOO
so please	OZKVMI
so sorry	KMVUOM
so that	YMNNNP
so that it	SMOPOR
so that we	SOOOPP
so that's	[OLNNN
so the	JSQXNL
so there's	QLNXON
so this	LTMUON
so we	IYRNRL
so we're	MMNaNN
so we've	RMOLYM
so you	LRJVIY
so you can	QQMTKR
so your	G[MUOM
so £	XNONOO
so ⏎	NPOJOZ
social	LCaFQY
social hx	POPPPR
social hx :	POPPPR
social insurance	NNOOPV
social insurance number	NNOOPV
social security	KIWMN[
social security benefit	OOOOPT
social security number	PNNOOU
social security tax	OORPPP
social security tips	POPPPR
social security wage	POPPPR
social security ⏎	ONPOPU
society	OeHXKC
society ltd	YMPNON
society ⏎	H]MVMK
society ⏎ plot	QTOOON
sock	JKKUL_
soe	OOPYPJ
sofa	RKJLRZ
sofern	PRNNNU
soft	QNMYNM
soft food	RMMWNN
software	MLQUOR
software engineer	OOSOPQ
software or	ROPPPP
software ⏎	QOPSPM
soit	aKRILM
soit €	UMTMNN
sola	VKMLOU
sola health	VKMLOU
solar	JKWK]K
solar ⏎	ONSNTM
solari	PPPQPO
solari ⏎	PPPQPO
solberg	NROPPQ
sold	0;zaaC
sold .	JLaMOO
sold are	LMNaNI
sold are non	POPPPR
sold are not	MNOaOH
sold at	PNXOOM
sold by	MOPPXM
sold the	OROPQO
solde	NNJUMX
sole	NPOOPT
sole discretion	OQPPPP
sole purpose	PPPPPQ
solely	NROOPR
solely for	OQPPPQ
solely for the	OOPPPR
solicitor	XSNKNM
solicitor ⏎	TMPNOQ
solidarity	MJOYKU
solo	OOPQPR
solution	TMQOOP
some	KXKQKV
some hour	NQMOOV
some of	MPOPOU
somebody	ORMNRR
someone	GOJMLg
someone else	JSNOOV
someth	3]TNS[
somewhere	NNK^OL
somewhere safe	QOMUPN
somit	Q]RLMG
somme	]FEgLE
somme à	[NNMOM
son	NOVSOL
son .	MGaRNL
son bhd	OOO[PH
son bhd ⏎	OOPWPK
son daughter	OXPOPJ
son daughter wife	OXPOPJ
sonntag	MMMO]M
sonntag .	MMMO]M
sons	aSITNG
sons ⏎	WPOOMN
sonst	QZNNML
sont	HLMaNO
soo	OPPOPS
soon	WUJULH
soon .	IXOVNL
soon as	RQOPOO
soon ⏎	ZOMNOM
sooner	SDMN[R
sore	OOPRPQ
sorgen	XLLOOR
sorgen sie	XLLOOR
sorry	59~N>d
sorry !	GORYSM
sorry .	MTQNLU
sorry about	JLaRLL
sorry for	QKRMNW
sorry for the	NLMON[
sorry to	JSSUMO
sorry to hear	LNOVOR
sorry to see	QRPPON
sorry we	ZKMLNT
sort	^MJQJP
sort code	WMNMNS
sort it	YNONON
sos	OOOROR
sound	TNNOPQ
soup	MNOSOT
sourc	OOPPPR
source	MJQNO[
source is	PPPPPQ
source is not	PPPPPQ
source other	POPPPR
source other than	POPPPR
sous	USNMOO
south	FQQQKa
south africa	OOOOPS
south africa ⏎	OOOOPS
south avenue	RPPOPO
south ⏎	KMOVOT
southern	MPLJZS
sp	HTNNSU
spa	EkJOMJ
spac	POPPPR
space	OWMNPO
space for	RTONMO
spare	IKMVRX
spark	JQOTOR
sparkle	JNJaNN
spasm	POPPPR
spasm .	POPPPR
spasm . no	POPPPR
speak	PYLMYE
speak to	SQNNTL
speak to us	PNOPUN
spec	SNXLNN
special	UEKUcC
special levy	YMMZOD
specialist	EIVLOa
specifi	NNPOPU
specific	OSPPPN
specifically	OPPPPQ
specification	NSORPN
specimen	NVOMNR
specimen ⏎	NXONON
specimen ⏎ ⏎	OPPOPS
spectacle	OVMXNH
speech	PNOPOS
speed	TNNPQO
speed mart	PPPRPO
speed mart s	PPPQPO
spell	ISOOJa
spend	;XWKq:
spend it	FXZLNN
spent	IfLNMK
split	[KSLNL
sponsor	[QMOMK
sport	ROIO]I
spot	J[IQMS
spot .	JQMYQN
spouse	MSOOOR
spouse ⏎	OUOOPN
spouse's	QOOPPQ
spouse's first	POPPPR
spouse's first name	POPPPR
spouse's social	QOOPPQ
spouse's social security	QOOPPQ
spread	jFFKTJ
spread it	^KLOOM
spread the	RNNNVN
spread the cost	RNNNVN
spring	[BIFiK
spring concert	MOOOKZ
spring term	VMOOMR
spring ⏎	TONNUL
spätesten	caTAJC
spätesten .	TKWMOM
spätesten am	YaOHMG
spätesten am .	YVMLOK
sq	MNOROU
squar	MNMZQN
square	XLLXLL
square ⏎	QPPPPO
sr	HE]kL>
sr %	NOOYOK
sr % ⏎	OOOWPL
sr .	PKaNNI
sr . ⏎	PPPQPO
sr :	OPPHPY
sr gst	OPPSPO
sr gst %	OPPRPO
sr ⏎	JMNbNK
sr ⏎ ee	PPPQPO
sr ⏎ sub	PPPRPO
sr ⏎ thank	PPPQPP
sr ⏎ total	OOPUPM
sr ⏎ x	PPPRPO
sr ⏎ ⏎	NOONPV
sra	PPLRMU
sra .	PPLRMU
sri	SLNURL
ss	HUM]KO
ss a	OIPUOU
ss b	OOPRPP
ss b ⏎	OOPRPP
ss ee	PPPRPO
ss se	PPPRPO
ss ss	ONPRPR
ss ⏎	MQNROS
ss ⏎ subang	PPPNPT
ss ⏎ ⏎	NTOPOO
ssn	MUQNOO
ssn :	OOOOPT
sss	OOQQPP
sssr	OPPRPO
sst	ONPRPQ
sst ⏎	POPPPR
st	wB-G1~
st .	UMKMJa
st apt	OOOUPN
st apt ⏎	OOOUPN
st day	LQPPPT
st day of	LQPPPT
st dose	OLPOPU
st february	LKWVMN
st half	WOOOON
st march	NRPOUL
st of	PTNONQ
st of each	OSOOOP
st st	MOOOPV
st summary	OPPRPO
st wilfrid's	MOOOOX
st ⏎	QVKMQQ
st ⏎ new	QPPOPP
st ⏎ ⏎	SOPOPP
staat	VFg@FW
staat und	]KUMNH
staat und gemeindesteuern	]KUMNH
stability	PRPPPO
stadt	PTHUMS
stadtwerke	TIPSNR
staff	JYRLGW
staff :	OPPRPO
staff ⏎	JVULNP
stage	[LLNPN
stair	JOLNN^
stairlift	NTNNTM
stall	QHJQ^N
stamp	UQGNPU
stamp .	POMXPL
stamp duty	QMMKNa
stamp on	RWOOLN
stamp on my	RPPPPO
stamp ⏎	OPORPQ
stand	GXJiFH
stand at	KKTZOM
stand order	LJMYOU
standard	DhJIJW
standard of	OOPPPR
standard rate	M[NLMQ
standard time	MZOOOK
standard time at	NWOPOM
standard time ⏎	OSPPPN
standard ⏎	MPNMOY
stanford	RPPOPP
staple	PPPPPQ
star	RQOVOJ
start	.CE7^~
start .	RPNNOS
start :	LKNPOa
start again	PPOOOS
start at	LLOOUT
start date	GVLMOa
start date :	KXNNOQ
start date ⏎	ORPPPP
start february	QNNOOU
start in	ONPPSQ
start jan	F^NMWK
start january	RKMRMV
start march	QQOONQ
start on	aFQMMR
start your	HPUOXL
starter	QROPON
stat	IYNMNU
stat of	NTOOOQ
stat of america	NUOOOO
stat ⏎	OUOOOO
stat ⏎ ⏎	TPPNPN
state	MgJ>E_
state .	NWPOPL
state . ⏎	OWPOPK
state :	PNOOPS
state bank	SQLMNU
state bank ⏎	TOLMOV
state county	PPPPPQ
state employer's	PPPPPQ
state employer's state	PPPPPQ
state id	PPPPPQ
state id number	PPPPPQ
state income	OOPPPS
state income tax	POPPPR
state of	ISPPMV
state of north	OXOOOL
state or	OOPPPT
state or local	POPPPQ
state or province	OOPPPR
state pension	KOYOPN
state state	POPPPQ
state tax	NOOOPU
state tax withheld	OOPPPR
state wage	POPPPR
state wage tips	POPPPR
state zip	OOPPPR
state zip code	OOPPPR
state ⏎	OQNNOV
state ⏎ ⏎	PLPOPV
statement	U)PX3~
statement .	PPOOPR
statement and	SNOOPR
statement as	JNSQOV
statement balance	MONSPR
statement date	hIHDNU
statement date :	RKLJO^
statement date ⏎	UOOOPN
statement for	FMQNO_
statement from	OPPPPR
statement is	PPOOPS
statement of	KSHPMa
statement of account	NNLUOS
statement on	NOOOPT
statement period	LMJLOb
statement period :	NOOOPV
statement section	SOOSON
statement section ⏎	SOOSON
statement to	JPMNP[
statement will	NOLOPX
statement will be	NOLOPX
statement ⏎	UCV;Gp
statement ⏎ account	POOOPS
statement ⏎ statement	QONNPT
statement ⏎ ⏎	TLNLOW
station	IVHKO^
stationery	PPPRPO
stationery shop	PPPQPP
stationery shop ⏎	PPPQPP
stationnement	NOMXMQ
statistic	MKNON]
statt	IFTLaV
statt .	KJVMM[
statu	=7RUg^
statu .	OOOOUN
statu :	?CRVeO
statu individual	OOOOPT
statu or	POPPPR
statu thereof	POPPPQ
statu thereof or	POPPPQ
statu ⏎	TRNPOM
statutory	OQPPPQ
statutory retirement	PPPPPQ
statutory retirement third	PPPPPQ
stay	={?NEV
stay .	LYOPOM
stay :	SPOQPN
stay : dy	OPPRPO
stay as	LKUOOV
stay as it	LKUOOV
stay at	OROPQO
stay h	RMNUOO
stay h m	RMNUOO
stay in	JWNOUM
stay in the	MONOVQ
stay on	E^KXMN
stay on the	IRMZOP
stay the	PMOOMW
stay with	P^MLMK
stay with us	Q]MLML
ste	MQOOOU
steam	OPOSPN
steel	LLUWNN
steel pipe	KLVXOM
steel pipe ⏎	KLVXOM
steht	IQaMON
steht ihnen	IQaMON
stellen	HVLNN[
stellen sie	L]NOOL
stellen sie den	L]NOOL
step	[KRLQJ
step to	POPPPQ
steuer	^LLNOM
steueramt	]KTKNK
steuerbetrag	WOONPN
steve	TOUMMN
stick	UONNVK
sticker	TaIPLG
still	]w/aJ6
still be	OPOPOT
still be claim	ORPPPO
still come	LLM_NM
still got	MYNONN
still have	TTMNOM
still in	RYMMOM
still need	MPOOMW
still open	YSMMNK
still owing	TRNOOM
still to	ONMVUK
still unpaid	bLNKMM
still unpaid on	YNOMOO
still wait	USNNNN
stitch	TGLRM[
stk	OOPPPS
stock	LKRNRW
stock company	OQPPPQ
stock exchange	POPPPQ
stomach	POPPPS
stomach problem	POPPPR
stomach problem since	POPPPR
stone	JXNTMN
stonebridge	JTTOOO
stool	POPPPR
stool but	POPPPR
stop	Vv%WTD
stop .	JNNWSP
stop . silver	OOPPPR
stop at	PXNOMN
stop on	NkBIPL
stop on january	S[JLNN
stop on march	NUOPOO
stop work	U]LMMH
stop work and	SRONOO
stop work on	SUOOOK
stopp	G[J[ML
stopp .	MUNTOM
stopp week	POPPPR
stopp week ago	POPPPR
stor	IORRWM
stor sb	OPPSPO
stor sb ⏎	OPPSPO
storage	mYEJJB
storage boise	TNNQOO
storage ⏎	OSNOOQ
store	XJIOXO
store .	[OOOPI
store :	RNOTOM
store ⏎	NNNSTO
storm	KMONRX
storniert	FKJlNK
storniert .	JLLeOK
story	OK]MNN
straight	HHZ_UC
straight away	OVNNTL
strait	QWMKOR
strait bank	LVNNOR
strand	KPNNSU
strata	WMNTNL
strata plan	VMNTNL
strategi	POPPPQ
strategic	POPPPR
strategic transaction	POPPPQ
straße	LJOOP]
streak	MZNNON
street	BI15a~
street .	MLMOUV
street addres	PHNNO]
street addres :	SNPOPQ
street addres city	OOOOPT
street addres includ	OOPPPS
street invoice	TPPOPN
street ne	OOPPPR
street suite	OOPPPS
street suite ⏎	POPPPQ
street ⏎	RdFELR
street ⏎ san	OOOPPT
street ⏎ ⏎	PVPOPL
stretch	PSNRNN
strict	OOPSPO
strictest	POPPPQ
strictest confidence	POPPPQ
strictly	NPNXON
strictly confidential	PPPPPQ
strictly days	OOOVOO
strictly no	OPPSPO
strictly no cash	OPPSPO
strike	QLSNLV
string	RSOONO
strip	MMPQXM
strokestown	TMMNOU
strokestown ⏎	TMMNOU
strom	YNONPM
strong	NMOOYO
structur	NTOOOP
struggl	UMMOTN
struggl ?	XNNOOO
stub	TNVOPI
stub if	POVOPL
student	ZWGANX
student :	RMOTPO
student account	OOUOPN
student award	POTOPN
student finance	VLPNOQ
student id	NNOPPU
student loan	KNNOO[
student ⏎	UMTMON
student's	MNNNOY
studi	QKONOX
studi interpretation	PPPPPQ
studierendensekretariat	UNUKOO
studierendensekretariat ⏎	UNUKOO
studio	PVHYQI
study	KXLLNX
study permit	OWOPPL
stuff	OPTOOO
style	PNOXNM
su	YfXOB8
su cuenta	RKMZNO
su tarjeta	T[MKOK
sub	?WQYLS
sub :	JWUOOL
sub total	EUNXOR
sub total :	OOPRPP
sub total rm	PPPQPP
sub total ⏎	LOOOOX
subang	NNOVOP
subang jaya	OOOPPT
subang jaya selangor	OOOPPT
subang perdana	PPPQPO
subang ⏎	PPPRPO
subaru	PQOMPS
subaru outback	PQOMPS
subdivision	NPPPPS
subject	WGPLRT
subject :	VKSVQE
subject : your	UNWMOK
subject sample	NTOMOS
subject sample ⏎	NTOMOS
subject to	POPLTR
subject to a	POPPPR
subject to statu	OOOOUN
subject to the	OROOPP
submit	JSSOOQ
submitt	UMMMNV
subpoena	POPPPQ
subpoena civil	PPPPPQ
subs	aII^JJ
subscrib	TNNPOQ
subscriber	MWONOO
subscription	qV>NN>
subsidiari	ONPOPU
subsidiari affiliat	PPPPPQ
subsidiari and	PPPPPQ
subsidiari or	POPPPQ
subsidy	NNG_ON
subtotal	aJLSMH
subtotal :	ONOUOP
subtotal : $	POPOPS
subtotal : ⏎	OPPVPL
subtotal $	ZNNQOJ
subtotal $ ⏎	[NOLOL
subtotal ⏎	]MNKON
subtotal ⏎ total	SPPPPM
subtract	QOPPPP
subtract line	QOPPPP
subtract line from	QOPPPP
subtraction	OPOPPS
subtraction ⏎	OPOPPS
succeed	HTM[OM
successful	MJQdNG
successor	OOPPPR
such	KJMPN_
such as	PQOOOR
such as a	OPPPPQ
such as legislation	POPPPQ
such confidential	ONPPPS
such confidential information	OOPPPS
such disclosure	POPPPR
such evaluation	PPPPPQ
such evaluation material	PPPPPQ
such information	NMOROT
such information .	POPSPO
such information and	POPPPQ
such information as	POPSPO
such information being	PPPPPQ
such information for	POPPPQ
such information is	POPPPQ
such information or	POPPPQ
such information to	POPPPR
such information ⏎	PPPPPQ
such material	POPPPQ
such other	POPPPR
such party	POPSPO
such party's	POPPPQ
such person	ONPPPS
such source	PPPPPQ
such source is	PPPPPQ
such term	POPPPR
such ⏎	ONPPPS
such ⏎ information	POPPPQ
sue	PRNQVJ
suffer	POPPPS
sufficiency	OOPPPS
sufficiency of	OOPPPS
sufficiency of which	OOPPPS
sufficient	_NIPOK
sufficient balance	_MJNOM
suffix	POONPT
sugar	NKNOM]
suggest	QMONOV
suit	XEGWJ[
suite	WEZPJO
suite à	RJ^JNN
suite ⏎	RMNXNM
sultan	OOOPPT
sum	uZFMF8
sum assur	MVNOOQ
sum assur :	PPORPN
sum insur	JaNMOJ
sum of	aJF[ML
sum of rs	SOOROM
sum of £	QOKUOP
sum to	YMPNOM
summari	POPSPO
summary	=DGlIa
summary :	OOPMPV
summary : ⏎	PPPPPQ
summary amount	LNOaOH
summary amount rm	NOOXOL
summary amount tax	OPPSPN
summary amt	OPPTPM
summary of	SNOOOS
summary of your	OPPPPR
summary ⏎	KKPMMa
summary ⏎ beginn	OOOOPT
summary ⏎ code	PPPQPO
summary ⏎ patient	ONPOPT
summary ⏎ previou	SPPPPN
summary ⏎ tax	OPPRPO
summary ⏎ ⏎	RSPRPI
summe	TLXLLO
summer	OS?[VM
summer .	FOJcTK
summer school	SLNNNW
summit	QONQOR
summon	VEKMLa
summon for	MNOPOV
summon for jury	MNOPOV
summon to	WKNNNS
summon to appear	XLNNOQ
summon ⏎	JLNON_
sums	JMZRNO
sun	EDQIaa
sun :	PPPSPN
sun jan	LKTER^
sunday	^;Ba]H
sunday .	LNOOUR
sunday february	MOOTSN
sunday january	THSMKZ
sunday january .	VKTONO
sunita	PNNSOP
sunny	PMUMUL
sunrise	LKNNO^
sunset	QOOOVL
super	OSOPOP
superintendent	NMOOOW
superior	NMOOPX
superior court	NMOOPW
superior court of	NNOOPU
supervisor	OSROOO
supper	PKSLUQ
supplement	PSNNTM
supplemental	OOPPPR
supplementary	WLUMOK
suppli	RYKHTN
suppli :	OOOOPT
suppli : ⏎	OOOSPO
suppli excl	OOOQPR
suppli excl .	OOOQPR
suppli inc	OOOOPT
suppli inc .	OOOOPT
suppli ⏎	POOGPa
supplier	JOXNPQ
supply	]BHFS_
supply charge	POPOPR
supply sdn	PPPQPP
supply sdn bhd	PPPQPP
supply will	RKMOOX
supply will be	RKMOOX
supply ⏎	XJNIVQ
support	BVlRJA
support agency	IQ_MNL
support servic	NOOOPT
support ⏎	TMNPOS
sur	dBCMSW
sur frai	ULMVOM
sur frai de	ULMVOM
sur la	K^MMNO
sur le	XILIM^
sur le compte	[NNMOM
sur les	SLMLUS
sur votre	^ITOLJ
sur votre compte	[MKSMM
suraksha	TNOTPL
surcharg	PRPPPN
surcharg $	QPPPPO
surcharg $ ⏎	QPPPPO
surcharge	aPMSMG
surcharge £	WNMTNL
surcharge £ ⏎	RONUOM
sure	cPKKNJ
sure the	RSOOPL
sure the return	SPPPPN
sure there's	[NMLPN
sure to	QPPPPO
suresh	MPORPR
surgeon	SNLVON
surgery	?FMFG~
surgery .	ONONOW
surgery :	LKNNM_
surgery ⏎	NINON_
surname	JVMMMY
surname :	PLPPPV
surname nom	OWOOPK
surname nom ⏎	OUPOPM
surname ⏎	OOOOOT
surplu	AOfMOM
surpris	LVXMLM
survey	L?GPVh
survey ⏎	NLNROW
surveyor	ORNNTO
survive	OOPSPQ
sus	PSPOPO
susan	MSOOOS
sushi	PPPQPP
suspect	OOPPPR
suspend	aMKNOK
sustain	OOPPPS
sustain damage	OOPPPR
sustain damage .	OOPPPR
svc	ZNMPNM
sw	SOPOPP
swap	CJKTLg
sweep	PRMVNL
sweet	NUXNNJ
sweet marisol's	NUXNLK
sweet marisol's cake	NUXNLK
swept	QRMVNL
swim	TVNOMM
swimmer	RSNOMQ
switch	BaHEaP
switch off	MXMMUL
switch off .	QTOOON
switch off on	MSNOVM
switch to	JMKN]T
sx	PPTPON
sy	PMPPPT
sycamore	RNNMOU
sydney	SPILPX
sympathy	MMSXOM
symptom	OOPPPS
synthetic	OUPNPP
synthetic test	OUPNPO
synthetic test not	OUPNPO
system	iHNPJG
system .	RQNNOR
system generat	TPOOPO
system or	QPPPPP
system ⏎	QPPPPP
szymanski	LRVOON
séjour	JYLVOL
süd	KNPYOO
t	GMATHo
t .	SQLaQD
t . ⏎	UQOOPL
t :	SONPPQ
t bzmcaxzh	OOPPPR
t bzmcaxzh gb	OOPPPR
t c	ONPNPU
t daniel	NQVOOM
t m	XNKMOT
t o	RONQOQ
t product	PPPQPP
t product warranty	PPPQPP
t r	QPPQPN
t r ⏎	PPPQPO
t s	NOSPPO
t ⏎	IIPMMe
t ⏎ gst	OPPSPO
t ⏎ ⏎	NNQQPS
ta	[WAeEC
ta .	SLMXOO
ta ami	PPPRPO
ta licence	TQMTLN
ta ⏎	PPPRPO
tab	PMOQOT
tab .	QMONPU
tabby	IVMMM[
table	GAJ[gL
table .	IKTM]N
table :	PPPQPO
table a	OOPUPM
table a ⏎	OOPUPM
table cove	OMNTOR
table no	PPPQPO
table ⏎	MNOUMT
table ⏎ ⏎	PPPQPO
tablet	KUMQOS
tae	OPPUPM
tag	JsDUN<
tag frau	NUH]MK
tag herr	RQTMNN
tag ⏎	OQOSOO
tage	NPNOVN
tagen	aKULNG
tags	UTNRMK
tai	SOOQPN
tail	NXOPOL
tailwise	SOLVOM
tak	PPPQPP
take	Af:KYZ
take about	OUNOMR
take all	ONPRPP
take all reasonable	ONPRPP
take away	KSOSOQ
take away ⏎	PPPRPO
take care	PMNWON
take care of	PMNWON
take five	OYNONM
take it	OCJMRf
take notice	TPNOOP
take notice that	TPNOOP
take or	PPPPPQ
take or abstain	PPPPPQ
take out	JONP^L
take place	VGJMWU
take place on	WHJMWR
take the	UNRMQM
take this	VOMNTL
take up	MRPPPR
take up to	MRPPPR
take you	QPSNNP
take your	QPSOOO
take ⏎	OOPPPQ
taken	^Q+xAL
taken .	IPL^ON
taken away	KROMOX
taken by	IROYON
taken from	XLNQNO
taken off	RLNSOR
taken on	XTKMNN
taken out	STJUOL
taken out of	SRJUOM
taken up	TWMNOK
takeout	PPPQPP
taking	G]EQKY
taking certain	POPPPQ
taking certain other	POPPPQ
taking place	OOPPPS
taking place concern	POPPPR
tal	NNOXOO
talk	PaIKLO
talk to	PXNNOL
talk to us	ROPPPP
taller	NUNLOS
tam	POVLOO
taman	NNO^OH
taman segar	PPPQPO
taman sri	PPPRPO
tampa	OKPPPV
tampa fl	OKPPPV
tampa fl ⏎	OKPPPV
tampoi	OPPRPP
tampoi johor	OPPRPP
tampoi johor bahru	OPPRPP
tampoi kawasan	OPPRPP
tampoi kawasan perindustrian	OPPRPP
tan	SMHSMY
tan chay	PPPRPN
tan chay yee	PPPRPN
tan wei	MPPNOV
tan wei ling	NRQOPO
tangible	OMPRPS
tangible form	POPPPQ
tanjong	RPPPPO
tank	OLKHcN
tanneur	LKLTUT
tanneur ⏎	MLMUOW
tanvi	^EXWFH
tanvi deshkar	RRNPON
tanvi sanjay	MPNMNZ
tap	KKHQPb
tape	PPPSPN
tar	NOPXPL
tard	fLODLO
tard le	cLPFLP
tard le décembre	SNUMOO
tard le février	[MNNON
tarif	URNMNP
tariff	UZMKLM
tarjeta	XaKHMF
tarjeta de	KcNMOH
tarrant	LITNZO
tas	OOOSPQ
tast	]NMNLN
tast is	]NMNLN
taste	PKNO[M
tat	NSORPM
tatal	PPPRPN
tate	OONPOT
tax	h"ck(m
tax %	MYNMOO
tax % $	MWPNPN
tax % ⏎	OOOQPS
tax .	WPQPMJ
tax . ⏎	PRSMNO
tax :	MQQROO
tax $	dLQLMF
tax $ ⏎	aMPLNH
tax amount	VNOQPL
tax amount ⏎	XOPQPI
tax amt	PPPQPP
tax and	LLRMNZ
tax at	MMRPNV
tax bill	QONNOU
tax bill ⏎	POOOPS
tax calculation	KNVNOS
tax calculation for	KNVNOS
tax claim	OOOQPR
tax claim on	OOOQPR
tax code	MJRSOT
tax code amt	PPPQPO
tax code l	OOTOPO
tax credit	IWSNOO
tax deduct	ILRMO]
tax deduct ⏎	MMMNOa
tax department	ONPPPT
tax due	aONNPI
tax exempt	OOOVPN
tax exempt interest	PPPPPQ
tax free	PONTOP
tax id	LSTYPE
tax id ⏎	MSOUPK
tax information	POPPPR
tax invoice	TGHfKL
tax invoice :	PPPQPP
tax invoice adjustment	OOOQPR
tax invoice no	OPPUPM
tax invoice ⏎	UIJfLF
tax invotce	POPQPQ
tax invotce ⏎	POPQPQ
tax local	PPPPPQ
tax local wage	PPPPPQ
tax locality	POPPPR
tax locality name	POPPPR
tax office	LVPNPP
tax on	UPONOO
tax on taxable	POQOPR
tax on your	VMOOOP
tax or	OOOOPU
tax paid	OSONPP
tax payable	QOOOPS
tax payable ⏎	OOOOPT
tax payment	QOOPPR
tax purpos	OOORPP
tax rate	SNPOPQ
tax rate %	SPPNPO
tax receipt	NROWPK
tax receipt ⏎	NROWPK
tax reg	OPPSPO
tax renewal	PONVPN
tax report	WLNPPP
tax return	RLSJNW
tax return .	NNWMPP
tax return acknowledgement	OOOOPT
tax return omb	POPPPR
tax return ⏎	QOPPPQ
tax rm	KMNaNJ
tax rm ⏎	KMNaNJ
tax see	QOPPPP
tax statement	TNNOOR
tax statement ⏎	UONOOP
tax to	SNQNPP
tax total	QPPPPO
tax withheld	JMNNO^
tax withheld ⏎	NNOOOX
tax year	RITNNU
tax year to	ONNPOV
tax year ⏎	ROMNPU
tax you	SOLNPT
tax ⏎	mBUFJM
tax ⏎ gros	NOVOPN
tax ⏎ property	WNMOPO
tax ⏎ round	PPPRPO
tax ⏎ sr	PPPSPN
tax ⏎ total	POOEP]
tax ⏎ ⏎	RROQPM
taxable	QIRMOX
taxable amount	PPPPPQ
taxable and	ONOPPT
taxable income	UMULON
taxable income $	NOUNPQ
taxe	]EWMSF
taxe .	QOPPPQ
taxe d'habitation	ZNNMON
taxe d'habitation sur	ZNNMON
taxe includ	OOOPUN
taxe paid	OOOOPT
taxe paid ⏎	OOOOPT
taxe withheld	NOWOPN
taxe ⏎	PORRON
taxed	KJ[SNO
taxi	JO[MOP
taxpayer	cNIRNG
taxpayer :	XOMNPN
taxpayer ⏎	RMMVPO
taylor	QPPOPO
tb	KTMNOV
tc	OOPQPQ
td	NYOQOK
td ⏎	OUPPPM
tds	JTXJOP
te	RGFqMD
te a	OPPSPN
te betalen	UJIbLJ
te betalen :	VMLTNN
te doen	GMSaNN
te ee	PPPOPR
te ⏎	OOPOPT
tea	ROJ]VB
tea ⏎	OOPXPK
tea ⏎ ⏎	PPPRPO
teach	RQOPPO
teacher	JHTJ[U
team	MXXDDZ
team ⏎	LUTOOL
tear	>PMcQQ
tear up	CNMdOO
tech	NNPLN[
technical	NMPRPS
technical and	POPPPQ
technician	UMUNOK
techniqu	OOPPPR
technology	NQPRPO
ted	NRLTNR
tee	QQOUOK
tee ee	PPPQPO
teen	OOPQPQ
teh	NNPLPX
teh b	PPPQPP
teh b ⏎	PPPQPP
teilzahlung	NNOOPU
tel	=?GxKZ
tel .	NMOPPV
tel . ⏎	ONOPPT
tel :	EGKjMS
tel : fax	MNOROU
tel : ⏎	JJLaNR
tel fax	PPPSPN
tel fax :	PPPSPN
tel no	OPPRPO
tel no :	PPPQPP
tel ⏎	KLNZOR
tel ⏎ gst	PPPQPP
tel ⏎ ⏎	OOPTPN
tele	ONOQPS
telecom	QNMZOK
telecom ⏎	SONTOM
telephone	KJLNLe
telephone :	LNOPPX
telephone : ⏎	NOOPPT
telephone no	OOPPPS
telephone no .	OOPPPR
telephone number	ONOPOU
television	SMKXQL
television licence	TRONON
tell	._EJ6~
tell me	TLLLL]
tell the	GVTWNK
tell us	JgKFIU
tell us about	NMOONY
tell us by	RTLNMS
tell us if	NQSPOP
tell us what	LTMONV
tell you	JQPTOR
teléfono	TNLWOK
tem	OPPLPU
temasek	NNNYON
temenggung	OPPSPO
temenggung ⏎	OPPSPO
temenggung ⏎ bandar	PPPQPO
temenggung ⏎ seksyen	PPPRPO
temp	SQUMNK
temp ⏎	SPPPPN
temporary	PUMOOP
ten	MaBXTI
ten days	ULNOOR
ten minut	OONORS
ten work	KNVNOT
ten work days	KNVNOT
ten year	N^NOLK
tenancy	>lNNKO
tenancy agreement	JVNNOT
tenancy agreement ⏎	K[OOON
tenancy at	RPOOOP
tenancy deposit	JOVOOS
tenant	AsJQIH
tenant .	L[OOOM
tenant . ⏎	MXOOON
tenant :	HUMSOT
tenant shall	MUPPPO
tenant shall pay	NSPPPP
tenant ⏎	K]NOOK
tenant's	VUMNOK
tender	IMYWNL
tender ⏎	OPPTPN
tender ⏎ change	PPPQPO
tenni	aMKRNL
tenni club	ZILTNM
tenth	RKNNUR
ter	MRPNPS
terima	PPPRPO
terima kasih	PPPQPO
terima kasih sila	PPPQPP
term	w}1BB7
term .	MUTMMP
term . ⏎	MTOOOR
term :	[NIVML
term : days	VNONPO
term affiliate	PPPPPQ
term and	OKOQOX
term and condition	PKOROT
term are	[NMNOM
term as	PNPPPR
term begin	NTOPPP
term condition	ROOOPP
term condition or	POPPPR
term condition ⏎	SPPPPN
term confidential	POPPPQ
term confidential information	POPPPQ
term due	[OPNPH
term evaluation	POPPPQ
term evaluation material	POPPPQ
term february	TOOPNP
term is	KbNOLJ
term of	NWNNNR
term of the	OVPPPM
term of this	LPOOOV
term open	RNNVOL
term or	ORPSPM
term or condition	POPSPO
term person	POPPPR
term person shall	POPPPQ
term representativ	POPPPQ
term start	QMOONV
term to	NOOOOV
term ⏎	YVLMLL
term ⏎ the	MTOOOQ
term ⏎ ⏎	XOOMPM
terme	MXOPON
termijnen	POYLON
termin	GYKLL]
terminal	MMOROU
terminal :	PPPQPO
terminant	VMLUNN
terminant par	VMLUNN
terminant par .	VMLUNN
terminat	HaMNON
terminate	J_MQNK
terminate on	MZNOPL
terminate this	LTOPOR
terminate this agreement	LTPPOQ
termination	KWMPNR
termination of	OQPROO
termine	MaMLNK
terpstra	TSUJNM
terpstra ⏎	TSUJNM
terrace	QVELZN
terrace ⏎	RWMPOJ
territory	ORPPPO
terry	OVOOOM
terug	CJmFKV
tes	M_MJMP
test	OaF;Kf
test .	OOOOOU
test :	MXONPN
test centre	OZOPOI
test name	POPPPQ
test name result	POPPPQ
test not	OUPNPO
test result	OQOOOR
test subject	QSNLOR
test subject sample	NTOMOS
test ⏎	SVONNN
testament	NNOPPU
testament ⏎	NNOPPU
tex	SOOPOQ
texa	IkIKKL
texa ⏎	I[MNNS
text	GYGIS]
text .	NMOOOX
text us	NNNOPW
tf	QMMOOV
th	mKTT5K
th .	KLJbMO
th . ⏎	RRNOOP
th ave	HUNMPY
th ave ⏎	OOPOPS
th damansara	PPPQPP
th day	HLNNNb
th day of	HLNNNb
th december	MLMWRR
th december .	NMMWOR
th february	HK]UOM
th february .	KQTWML
th floor	LTNNOV
th jan	RMXMQK
th january	eLPPJE
th january .	[LSTME
th january ?	UOOOOO
th january ⏎	OSNONS
th march	TTNNNM
th march .	PUOOON
th of	^OMMNK
th of february	VNOOOO
th so	VJYMMM
th st	QPOUPK
th st apt	OOOVPM
th street	PTOOON
th ⏎	ONOUOP
th ⏎ day	LQPPPT
th ⏎ ⏎	OOPPPR
thai	PPPRPN
than	}=])LS
than a	LRTOOQ
than an	OTPPPN
than as	OOPPPS
than as a	OOPPPR
than days	OSNOOR
than december	XNPNNN
than february	ZOKMMR
than february .	UNLNNU
than for	POPPPQ
than for the	POPPPQ
than january	aLTMNI
than january .	[LTMNJ
than one	OOPPPR
than that	RSNPON
than the	PQOOPQ
than the disclos	PPPPPQ
than the ⏎	PQPPPP
than those	PPPPPQ
than you	aKMKMQ
than your	LUMOPS
than ⏎	TOOOOP
thandar	PPPQPP
thandar ⏎	PPPQPP
thandeka	MVOQON
thandi	bCFHLb
thandi ⏎	SHMLM_
thane	QOPTPM
thank	?26~+F
thank .	LPNXOO
thank for	8ZFkON
thank for your	OPNVOO
thank from	IMNcNK
thank you	U3C~7W
thank you !	MJL[NT
thank you .	]JJSMO
thank you $	WOOQPK
thank you and	PPPSPN
thank you come	OPPRPO
thank you for	GQLXCa
thank you please	OOPVPL
thank you ⏎	MNR_OF
thank ⏎	NQPVPL
that	{~&H"3
that .	JeQSID
that . ⏎	T[JMML
that :	ROPOPP
that a	OQONOT
that a is	PPPPPQ
that all	ORPPPO
that all confidential	POPPPQ
that am	POPPPQ
that and	K[OOON
that any	NPPPOS
that apply	POPPPR
that are	RRPOPN
that as	OQPPOP
that can	OPPSPN
that can be	OPPSPN
that certain	POPPPR
that come	K]NNMN
that come to	MZNOMO
that contain	PPPPPQ
that date	XONOPM
that day	R]IIIU
that day .	IVPMNU
that day you	MUOPPO
that discussion	POPPPR
that discussion are	PPPPPQ
that discussion or	POPPPQ
that employee	OOPPPR
that evaluation	POPPPR
that evaluation material	POPPPR
that has	RPORPM
that have	SQPPPM
that i	KVOROO
that i am	OPPPPR
that i is	POPSPO
that in	POPPPR
that is	[ROLLK
that is by	VNSLON
that is ⏎	POPSPO
that it	ZHLMOV
that it has	PPPPPQ
that it reach	TOOOPP
that it will	POPPPQ
that it's	RKOOVO
that make	PNNMYO
that make it	QQOOOP
that may	OQPPPP
that morn	WPNONN
that one	QQNOSN
that price	LKOO^N
that such	ONPPPT
that such person	POPPPQ
that such source	PPPPPQ
that take	NLNWMT
that the	RAF]Cf
that the above	OPPPPQ
that the follow	POPPPR
that the receiv	PPPPPQ
that the recipient	POPPPQ
that the ⏎	OOPPPS
that there	QLROPR
that they	RPPPPN
that this	OOPPPS
that time	P]KNML
that unles	UPOPPN
that was	GHMiNL
that was due	RNMUPN
that we	IRVUNL
that were	KPNXPO
that will	QSNOPO
that without	NTOPPO
that without the	POPPPR
that would	OPOTOO
that you	aTLFIP
that you are	STNOOM
that you have	QPOONS
that you were	aJMMNN
that you will	NOPPPS
that you're	NVOOPN
that your	SkKPK<
that £	YMNOON
that ⏎	LMNMN_
that ⏎ manoel	OOOOPT
that's	OWTaT6
that's $	PMQNUO
that's a	JMaTKM
that's the	URNNON
that's £	ZMOONM
the	L_Ck3U
the %	MXOPMN
the $	RBRuEA
the $ deposit	MOZPNL
the $ that	PNMVPO
the above	J]JQNQ
the account	fBQWIH
the account .	WONNOO
the account ending	YMQLOO
the account goes	XNNOPM
the account is	KOOXOO
the addres	RQPPPN
the agm	URNOMO
the agreement	LWNROO
the agreement is	NPPRPP
the amount	NPZOOI
the amount due	SPPPPM
the amount of	SPNRPM
the amount you	OPPPPR
the annual	TNNOOR
the app	MKXPKU
the app .	IK[INZ
the applicable	PPPOPQ
the applicant	JOWPPQ
the application	ORPPPP
the appropriate	PQPPPP
the arrear	ONSSON
the back	aEIMVS
the back .	XNNNOP
the back of	RKOOOV
the balance	]NKXKG
the balance of	YLPNON
the bank	aFUKLR
the bank account	OORPPP
the bank or	OOPPPR
the bar	YJKULP
the barn	[PMOMM
the basic	OOOLPV
the basic of	OOOLPV
the beginn	OOPPPR
the beginn of	OOPPPR
the benefit	KPVOOQ
the benefit of	NMTOPQ
the best	QNNOQT
the best .	SONOOR
the best of	ONPPPT
the big	QLOOQT
the bill	UJL]NJ
the bins	MJNVOV
the blood	LLNOOa
the blue	SKSMMT
the board	TIVIVO
the board of	NNOOOV
the boiler	QLNNNZ
the bond	OPSOOP
the book	lIJLIL
the bottom	JUOXOL
the box	NJTMNY
the box on	PQOPOQ
the box ⏎	PMOPOU
the branch	QTLNTN
the build	QPPPPP
the bursar	WNROOK
the busines	OOPPPR
the captain's	WLMVMM
the car	RTLMMT
the car .	UONOPN
the card	MgTCKJ
the card you	LLaNON
the carpet	PNTOQN
the case	LWHMUS
the cash	SQRRLL
the certificate	PXONOL
the change	PMQOOS
the charg	TOPPPN
the charge	cIKNNM
the charge is	YLNOON
the check	NOUNOP
the check ⏎	QPPOPQ
the cheque	MOYNON
the child's	POPPPQ
the christma	OJ]PIP
the claim	NPOPOS
the claimant	NOUSOL
the clas	SXOOMI
the close	RROOPO
the close of	RROOPO
the club	UOLNTN
the clubhouse	SOSOOM
the co	KLL_QN
the coach	WONOON
the cold	LMOUQS
the collection	KLWXMM
the committee	NPKNM[
the company	MPYONM
the company .	PNVOPM
the company ;	POPPPQ
the company and	ONPPPU
the company as	OOPPPR
the company has	NTOPOP
the company is	ONSPPP
the company its	POPPPQ
the company may	POPPPQ
the company or	OOPPPS
the company shall	POPPPR
the company that	POPPPQ
the company the	PPPPPQ
the company to	OPPPPQ
the company's	OOPPPS
the conduct	POPPPR
the conduct of	POPPPR
the confidential	NMORPT
the confidential information	ONPRPR
the confidential nature	PPPPPQ
the confidential ⏎	OOPSPP
the confidentiality	OOPRPP
the confidentiality of	OOPSPO
the consent	ORSNON
the consideration	ONPPPS
the consumer	QROPPO
the content	TSNNPM
the content will	WNOOPN
the contract	UPNNOP
the corn	ILMNXY
the corn exchange	NLMNQZ
the cost	WGUMUL
the cost of	VIXNOL
the cottage	TQUOMK
the council	NTOPOO
the counter	RKSOMT
the counter .	NQOTPN
the country	OYKLTM
the county	GML_NT
the course	YINOMT
the course of	NNOOOV
the court	YGO]KJ
the covenant	OOPPPR
the credit	QTQNNM
the current	KXSMON
the daily	J]NQMM
the damage	OPUOON
the data	NOOOPT
the data of	OOOOPT
the date	CXJ[MT
the date hereof	PPPPPQ
the date of	JWOOOR
the date on	NOOVPO
the day	WYAUIQ
the day after	PYNONM
the day before	URMNMQ
the debt	aJNOOM
the degree	OOPPPR
the degree of	OOPPPR
the deposit	ZGUJNS
the deposit is	QLOMOX
the desk	CWS[PH
the detail	OPPPPQ
the difference	TNZIOL
the direct	QKNYON
the direct debit	QKNYON
the director	LOTOOR
the disc	OUOOON
the disclos	ONPRPP
the disclos party	ONPRPP
the disclos party's	OOPRPP
the discloser	POPPPQ
the discloser's	POPPPQ
the disclosure	POPSPO
the doctor	NMNOOY
the door	QJHIXa
the door .	MNNOUS
the draw	KPaMRK
the due	NML_OJ
the due date	NML_OJ
the duti	POPPPQ
the dwell	MSOPPQ
the earliest	SQOOON
the effective	OMPRPR
the effective date	ONPPPS
the effective ⏎	ONPSPP
the electronic	QPPPPO
the embassy	RMLWPO
the employee	NMNOOX
the employee ⏎	OONOPU
the employer	OPNOOT
the enclos	CVQQNW
the enclos form	MWNPOP
the end	PjLJNB
the end of	PjLJNB
the endur	ONOOOV
the endur material	ONOOPU
the energy	ROPPPP
the envelope	SPPPPN
the envelope window	SPPPPN
the estate	PLXLOQ
the estate .	OOVNON
the evaluation	ONPRPQ
the evaluation material	POPPPQ
the evaluation of	PPPPPQ
the event	ORPPPP
the event that	PPPPPQ
the exclusive	OPORPQ
the exclusive property	OOPSPP
the existence	OPPRPO
the expres	OQPPPP
the extent	ONPPPS
the extra	ITYQMM
the fact	OOPPPS
the fact that	OOPPPS
the factory	NSNOLU
the family	GPJ_UJ
the february	PONVON
the federal	QNOOPT
the fee	dELYME
the fee of	VLOVOI
the fence	TMXLMN
the fence man	QNTNOO
the final	OPQKYL
the fine	VOOOON
the fire	LQULNT
the first	f2ZGUR
the first being	VLSONN
the first day	TUOOOJ
the first of	[PLMNN
the first payment	KOaOOL
the first three	QLOOWN
the fixed	LaNOLO
the fjord	QOONUM
the flat	KUWJOQ
the flower	LNOONZ
the flower rota	LOOOOX
the follow	GRLSNZ
the follow :	NOPPPT
the follow account	ONOOPT
the follow information	OOPPPR
the food	YLNONP
the forego	OMOOPV
the form	SPNOOP
the free	EaJLYK
the friday	VLNOOQ
the friday before	VLNOOQ
the fridge	OMXNNP
the friend	MQOXNM
the front	OPVONN
the front of	QPPPPP
the full	ROYKKP
the future	POPPPQ
the gas	OROPOQ
the gate	UcMJQ@
the gate .	T[MNMI
the gate on	OPTNOO
the general	NOPOWM
the go	OTPPPN
the grant	VJSNNR
the green	NSONUN
the half	RNSMNR
the hall	RNMONW
the harbourmaster	SMLYOM
the health	MROPOR
the hear	VNMRON
the heat	HMSNYQ
the high	ONOPQS
the hire	QWNONM
the holiday	OMMRQT
the home	KNROVP
the hospital	TSPLON
the hotel	VMONNQ
the hour	LaNOMN
the house	KOOYWG
the house .	LQLTXJ
the hut	ZMNNLP
the income	OOPPPS
the information	PPOOOS
the information in	OOPPPR
the instalment	HJIlNK
the instalment of	MKLaOL
the insurance	OSMONT
the insurer	QYMMNO
the internal	OOPPPS
the internal revenue	POPPPQ
the inventory	VMQOON
the inventory clerk	VMQOON
the invoice	LMM]ON
the invoice for	SOOQON
the irs	RNMOOU
the irs .	OOPPPR
the irs ⏎	PPPPPQ
the january	JOaJON
the keys	QaNNLK
the land	NKOWOQ
the landlord	LYNNMQ
the last	pZFY=;
the last day	SXNNMK
the last instalment	VMMTOM
the last one	XMONNO
the last time	OROOPQ
the late	TIXRMM
the late miss	QOTNON
the latest	iBTKJL
the latest .	]GVMLN
the latest information	QOPPPP
the law	UTQLOK
the laws	NRPPPQ
the laws of	NRPPPQ
the league	LQOOVO
the lease	IhNMNF
the lease term	MVPPOM
the library	WLLNNU
the licence	SVNNNL
the lift	KLMNZU
the light	PQPPPP
the lighthouse	LKNSL[
the limit	STOOOL
the link	QTNNOQ
the list	ZIKNSO
the little	JPOOZN
the lock	NWLTMN
the lot	NJLVaJ
the lot .	RKMN]K
the lower	UMONOQ
the magistrat	aNNOOK
the magistrat court	ZNNOOL
the mail	INWXOL
the management	UOMOOQ
the manner	OOPPPR
the manner in	PPPPPQ
the manufacturer's	OUPPNO
the marriage	ONPOPT
the marriage of	ONPOPT
the matter	aHKUNO
the matter of	OOOPOT
the mean	NSNOPQ
the meet	RONONT
the member	RMOOPT
the minimum	RMONOU
the minut	NOOOOU
the moment	URNONN
the money	gUTDGF
the money by	XNPNON
the money in	XPKOON
the month	]I^JT?
the month of	KM_QNJ
the monthly	LVOPOO
the monthly service	OPPPPR
the morn	WLQMOP
the morn .	NNTOOR
the most	OPPPPR
the mutual	ONPPPS
the mutual covenant	POPPPQ
the name	MRROOP
the name .	OVOPOL
the name of	OMSOPR
the named	OTPPPN
the national	OQOPOR
the nature	OOPSPO
the nature of	OOPSPO
the new	^XELIP
the new one	QQNOMT
the new rate	MOYOOM
the new year	UROPMM
the next	C[ZONJ
the next one	HUSLQS
the night	RXJNLR
the night before	QONOOU
the notice	MKM[NR
the number	aQLMOL
the number of	QQPPPO
the offer	KLXKXM
the office	IWONGa
the office .	OUNOOP
the office by	PMMNMZ
the old	@]aFFV
the old one	IR]QMJ
the one	ZODUHW
the online	ORMONU
the open	ZLNMJU
the order	MONTOS
the original	OUNPOO
the other	_J]FDP
the other $	ZMUMKK
the other half	YNQMNN
the other party	OMPRPS
the other party's	OOPRPP
the owner	QVMOON
the panel	QRQOOO
the paper	XOIVNK
the part	MOSOPR
the part of	OPPPPR
the parti	NLMQO[
the parti .	OOPSPO
the parti agree	OOPPPR
the parti and	OQPPPP
the parti have	NPPPPS
the parti hereby	OOPPPR
the parti hereto	PPPPPQ
the parti the	PPPPPQ
the parti to	POPPPR
the parti ⏎	POPPPQ
the party	TNOOPO
the past	NTOPOQ
the patient	SNOOPR
the pay	SMSMMR
the payment	IIbQOL
the payment as	RPPPPN
the penalty	ULMTOO
the period	OUMPNQ
the period :	OOPRPP
the period ⏎	RNOPPQ
the person	QOPPPQ
the philippin	PWPOPK
the philippin ⏎	PWPOPK
the phone	XF[LKQ
the pink	QRNOOP
the place	QPSOPN
the plaintiff	NOTOOP
the plan	?^RRKU
the plant	OOMWNO
the plant pot	OOMWNO
the plot	NTOPOP
the policy	Q[OOOG
the policy period	OSPPPN
the pool	YNMOMO
the portal	LYMMOS
the position	MMMOO[
the position of	NMNPPX
the possession	POPSPO
the possession of	PPPPPQ
the possibility	POPPPP
the post	DM^ZLL
the post .	IJW[NM
the post office	NRRPOO
the potential	POPPPQ
the potential transaction	POPPPQ
the premis	NUPPPN
the premium	TROOPM
the prevail	OSPPPO
the previou	OPPPPQ
the price	HNLMfK
the price of	HHNNjK
the prior	OQPPPR
the prior written	POPPPR
the product	NNOPPU
the program	QVOOOK
the promis	POPPPQ
the promis and	POPPPQ
the promotion	LGOOdL
the property	NaMNOM
the property .	OVOOPM
the property of	POPPPQ
the proprietary	POPPPQ
the provision	OMORPS
the provision of	OMORPS
the pta	LNNOVS
the public	SPKMVN
the public domain	POPPPR
the public other	POPPPR
the purpos	NPPRPP
the purpos of	OQPPPR
the purpose	OOPOPS
the purpose of	OPPPPS
the quarter	SOKVON
the r	RMMWNN
the rate	SRPPNN
the receipt	MMNROV
the receipt and	NMOOOW
the receiv	OOPRPP
the receiv party	OOPRPP
the receiv party's	OOPSPP
the receiv ⏎	OOPSPO
the recipient	ONPPPS
the recipient .	POPPPR
the recipient shall	POPPPR
the recipient ⏎	PPPPPQ
the recipient's	POPPPQ
the record	MQOPPS
the red	NQNONV
the refund	QOROPP
the register	KVMSOO
the register of	NQPOPR
the registrar	MKOOPZ
the registrar ⏎	POPPPR
the registry	RNSOOO
the relevant	TPOOPN
the remain	]TJPLI
the remain $	YMMSOM
the reminder	HOKaON
the reminder dated	JOL^ON
the renewal	NYOPPJ
the rent	UQNNOO
the report	OMOPPT
the representativ	PPPPPQ
the republic	TOUMPK
the request	ONPQPR
the respondent	JO]OOL
the rest	gKRIPC
the rest by	WOMOOM
the return	SNOOOR
the return addres	SPPPPN
the return of	OOOOPT
the reverse	VOOOPN
the right	TMUKOO
the right to	YPNNOL
the road	OaNNNK
the road .	RXOOOJ
the roof	QNSNOR
the room	MSPPPQ
the said	ROMOOT
the salt	RMNOQT
the same	N[NGEa
the same date	K_NMOL
the same day	USOONL
the scheme	UPOLOP
the school	SKMWJT
the season	UPMMQP
the second	hAXIHN
the second half	WONNOO
the secrecy	POPPPQ
the secrecy of	POPPPQ
the secretary	J]NONN
the section	OOPPOS
the securiti	POPPPR
the securiti exchange	PPPPPQ
the service	PTONPP
the settlement	YNMNON
the shar	TKXNOK
the shed	TROONN
the sheet	QQNPOR
the shop	_QLMLL
the show	UKOOOS
the sign	LONSOU
the sim	MXOONN
the site	NUNOOP
the slip	QPNSOO
the sole	OOPPPR
the sole purpose	PPPPPQ
the source	POPPPQ
the special	LMONUU
the spot	EaLWOM
the spring	VMLOUL
the st	bLLMLN
the st day	OOPPPS
the st of	PTNONQ
the staff	OMNOOX
the stair	IOLNN_
the standard	OSOPPP
the state	TTNQOJ
the state of	MSPRPN
the statement	JONYOQ
the statu	OOPPPR
the statu thereof	POPPPQ
the sticker	L]NMOL
the subject	POPPPQ
the sum	XKHXNO
the sum of	PMKZNP
the summer	OUNOMQ
the system	ZKNOOO
the tax	ZIFTOT
the tax year	SONSPN
the tenancy	LZOPOL
the tenant	GaOOOL
the tenant shall	NSPPPP
the term	HXMMNX
the term and	PMPOPU
the term condition	OPPPPQ
the term confidential	POPPPQ
the term evaluation	POPPPQ
the term of	LOOOOW
the term person	POPPPR
the term representativ	POPPPQ
the termination	POPPPQ
the termination of	POPPPQ
the test	VQNMOO
the th	ZMOPGT
the th .	IQLZNQ
the th day	MMOOOY
the th of	ZPMMNM
the th so	VJYMMM
the th ⏎	JOPPPX
the third	aEQRMP
the three	QWKULL
the ticket	LSMZNL
the time	JZMPNR
the time it	OOPPPQ
the time of	MNORPT
the time to	QSOPON
the tin	]MNNLN
the title	TNIUOQ
the top	QLOOMY
the total	RONNPT
the total amount	POPPPQ
the transaction	QOPPPP
the treasurer	UNNXMJ
the treasury	RMMNOV
the treasury internal	ONOOOU
the treasury ⏎	TONOPQ
the truste	KMaNNL
the two	KRWOON
the u	OOPPPS
the u s	OOPPPS
the uk	OPPPPQ
the unauthoriz	POPSPO
the under	OROOOQ
the undersign	NLOOPX
the unit	HMVNOX
the unit stat	NNOPPU
the use	POPPPR
the use of	POPPPR
the validity	MWOPPM
the value	LL^NSJ
the value of	OMVOUK
the vehicle	LRONPU
the very	RKNMOY
the wait	^PJLIS
the wait list	aSMMKH
the water	RNOONS
the website	LNOOOY
the week	TLOMNV
the week of	JPROPU
the weekend	[NNMNO
the western	TMLNWN
the whole	QQZWJB
the whole of	OROTOM
the winter	MONOST
the work	PPOOPQ
the year	g>TPMJ
the year .	RJTNTN
the year to	POSOPO
the year £	TOMWNK
the £	aCNrD=
the ⏎	CLJTLg
the ⏎ adjustment	OOORPQ
the ⏎ company	OOPPPS
the ⏎ confidential	POPPPR
the ⏎ disclos	POPPPR
the ⏎ evaluation	POPPPQ
the ⏎ other	PPPPPQ
the ⏎ public	POPSPO
the ⏎ receiv	PPPPPQ
the ⏎ term	POPPPQ
the ⏎ ⏎	NOPRPR
theatre	KTMSUL
theft	MTONOR
their	X?[FFb
their name	OLOOOX
their own	OPOPTN
their respective	ONPRPQ
their respective director	PPPPPQ
their respective representativ	POPPPQ
them	KdVETA
them .	PNYJOP
them :	LTTNON
them by	PQUONM
them for	JQUNRP
them in	SNOOOR
them on	ZKKMMV
them to	MUUOOL
them up	PYNNNM
then	a~,8?C
then .	UWJMOM
then . ⏎	QJOPVR
then $	LYOONN
then and	SOLOTO
then on	TYMMNL
then you	QUNOOM
theory	WIOOMV
there	']l?bO
there .	PRUNQJ
there are	LWNJZK
there are any	ONPPTP
there by	LRVONN
there is	CMcRLP
there is a	ROSOPL
there is no	MRXJNQ
there is noth	BLVZOS
there will	LPLONZ
there will be	LPLONZ
there ⏎	ONNPVO
there'll	HNLNS^
there'll be	HNLNS^
there's	O_OORB
there's $	NVLNTN
there's a	RTMNMR
there's no	L]UKOI
there's noth	OFJaNR
thereafter	[RJJSL
thereafter .	YLPNON
therefore	PMVKMU
therefore in	OMPPPU
therefore in consideration	ONPPPT
therein	OQPPPP
thereof	MMOOOX
thereof .	OQPPPP
thereof and	POPPPR
thereof or	POPPPQ
thereof prepar	PPPPPQ
thereof prepar by	PPPPPQ
thereof ⏎	POPPPR
thereto	ONPPPT
thereto includ	POPPPQ
thereto includ without	POPPPQ
therm	SPPPPN
thermostat	SPPOPN
these	J^FEJd
these .	UQONNO
these are	PQPPPP
these ⏎	OOPPPR
they	J^QKGV
they are	SKLONZ
they are .	UKMONU
they were	WNMOOP
they will	KYQOOL
they'll	K[QTKJ
they'll be	OOSUMM
they're	_NKKWG
thi	OPPPPR
thing	TQLIH]
think	<QQIaX
think about	NONOYM
think of	LPNO[K
think we've	LMXOOQ
third	bBPNJT
third parti	POPPPR
third party	MOOROT
third party ⏎	POPSPO
thirty	JUNLQV
thirty days	QRMNOR
this	<V"Shr
this .	JTSUOK
this . ⏎	LOUPPP
this :	^NMJPM
this account	VOONOO
this agreement	FXMPMX
this agreement .	NNNQOV
this agreement ;	POPSPO
this agreement and	ONPPPU
this agreement are	POPPPQ
this agreement as	POPPPQ
this agreement by	MQPPOS
this agreement confidential	POPSPO
this agreement is	MPOROT
this agreement or	POPPPQ
this agreement shall	MPOOOU
this agreement the	NPPRPP
this agreement will	PNPSPP
this agreement ⏎	POPPPR
this amount	^MOLOK
this amount by	TOTMPL
this as	LXOOPN
this bill	SONVNK
this box	NPPPPS
this by	aNMLNO
this by direct	ROOOOR
this card	GaLJPQ
this card .	OOOOSR
this card is	ONOPPT
this certificate	KHUNNa
this certificate is	MHVOOX
this change	PQPPPO
this coverage	OQPPPP
this date	OQPPPP
this document	KQMYOO
this document is	NROSPN
this fee	OPPPPR
this form	NNOOPU
this form is	OOPPPT
this house	OXNNON
this in	MJUOPV
this income	OOPPPR
this income is	OOPPPR
this information	ONPPPT
this information is	POPPPQ
this invoice	TOOOPP
this invoice please	QPPOPQ
this is	[=LODi
this is a	SVLUNH
this is an	NOOOPT
this is important	OOPPPR
this is not	EMVTNU
this is the	NROPPR
this is to	NARPNb
this is your	KRROOS
this isn't	TMMMNV
this leaflet	OOOPUO
this lease	KWOPOO
this lease agreement	LUPPOP
this letter	JLMQQ[
this letter .	MMONTU
this letter agreement	POPPPQ
this letter is	NNROOT
this license	OWOOOL
this mean	RQOPPO
this message	LUOROO
this month	XMNQOM
this month last	QPPPPP
this month's	ROOOPQ
this mutual	POPPPR
this non	POPPPR
this non disclosure	POPPPQ
this nondisclosure	POPPPQ
this nondisclosure agreement	POPPPQ
this notice	KRLLOa
this notice .	QSNNOP
this office	OOROPP
this on	WNKMOT
this one	YUNTNB
this page	SOPPRM
this payment	RSOPPK
this period	GSYNNP
this period $	OPPPPR
this period year	NORPPQ
this period ⏎	NOSOPQ
this plan	RSNNOO
this policy	LZOOOM
this policy .	OQPPPP
this policy is	OQPOPR
this policy to	OTPPPM
this portion	VOPOPL
this portion for	SPPPPN
this portion with	VOPOPL
this price	LKOO]N
this receipt	HNNYOT
this receipt for	MOPPPU
this space	PPPPPQ
this spring	MTNPTN
this statement	QNRNPR
this statement period	RPPPPO
this statement ⏎	TPPPPM
this sum	[LPNOL
this summer	MRNWOL
this summon	NMOPOW
this tax	NNOMNZ
this tax invoice	OOONPT
this term	KOTWNM
this th	KOOOOZ
this th day	KOOOOZ
this time	QOUNNN
this time .	PMVOOP
this to	KJVMNY
this voucher	MOTMRR
this was	OOLXON
this week	HKMN_T
this week .	NPOOOT
this will	UQOOOM
this will be	UROOOK
this winter	OPSPPO
this year	WRORHN
this year .	SLSPMQ
this year ⏎	MVOTOK
this ⏎	NPNMNY
this ⏎ agreement	NRPOPR
thistle	NMNOUS
thn	PPPRPO
thoma	QXNNOL
thornbury	TRMRLP
thornton	OPOOOT
those	]LOLFV
those of	PQPPPP
those who	VJQMLV
though	ZUKNLL
thousand	@NW[UK
thousand only	NSPSOM
thousand three	MNORPT
thousand two	NQROPO
thousand two hundr	NQROPO
threaten	POPPPQ
three	SdJ<~'
three .	TPNOPO
three days	OQVONM
three hundr	MOOPOV
three month	LLLS^L
three week	L[OOKP
three year	IfRMJH
three year .	NRUOON
three ⏎	NMOOVR
threlkeld	TQKNTM
through	3qDDW^
through .	JSMVRN
through :	NYNNWF
through a	RUNONN
through february	KSNORS
through february .	MTOOSM
through friday	QPPPPO
through friday from	QPPPPP
through january	RPMNSQ
through june	QNOOPS
through march	NVOPON
through no	POPPPR
through on	LLSaNK
through on january	LMPaNM
through the	aIMEUU
through the door	ZNMKRN
through to	MYNOON
through your	IPXKPT
through ⏎	EZJLWU
throughout	OMOPPV
throw	GLKRdK
throw in	MMOO_I
thrown	KJOOaM
thrown in	KJOOaM
thrown in .	KJOOaM
thru	IaJGdA
thu	LLONTW
thur	GFWYJX
thur jan	NLOTMV
thursday	sBP;NS
thursday .	QXMMPM
thursday december	ULYLMM
thursday february	fIJJIT
thursday january	MHWLNY
thus	NQPPPQ
thx	QOTNOO
ti	OOPSPO
tick	LVSNMQ
tick the	PPOPOR
tick the box	PPOPOR
ticket	1RHrQP
ticket .	NSNNOS
ticket are	UQLMRO
ticket for	IMNXSQ
ticket no	POPSPN
ticket no .	POPSPN
ticket number	OOPOPT
ticket receipt	MMNSOV
ticket receipt ⏎	MMNSOV
ticket will	RRTNOK
ticket will be	RPTNOL
ticket ⏎	JKJKNh
tidewater	EYNOWM
tidwell	gT]FJ9
tidwell fence	XOaKOC
tidwell fence weld	XOaKOC
tidwell ⏎	PTUMML
tie	LQOKOZ
tiene	HYLaNI
tiger	POWONN
tight	QQOOPP
tijd	LaNMNJ
til	LUNNOT
till	ZQIE~&
till .	KWMNZI
till february	LIOOaM
till march	NRMVRL
till march .	JQNVSN
till the	ROTMRL
tilleul	NTNMOT
timber	NNPXOM
time	[^N4?f
time !	VOSLNM
time ! ⏎	SQOPON
time .	HBGF[m
time . if	MROPOS
time . no	NQOOOU
time . ⏎	MNIMVW
time :	JGLQOc
time : :	LHMHOh
time : ⏎	OOOYPJ
time and	QQPPPO
time at	MYOOOM
time at the	NYOOOL
time by	POPPPQ
time electronic	UPPPPL
time electronic fund	SPPPPM
time for	QNWOOL
time it	OOPPPQ
time num	PPPRPO
time num pos	PPPRPO
time of	QPNQNR
time of disclosure	ONPPPS
time on	XYJNLK
time on january	RSMONQ
time to	RSSNNL
time to time	POPPPQ
time week	POPPPR
time week but	POPPPR
time you	QQPPPO
time ⏎	NSNQNS
time ⏎ salesperson	PPPQPP
timely	WNOOPN
timer	ROTNON
tin	ZLLJVN
tin recipient's	OOOOPT
tin recipient's tin	OOOOPT
tin ⏎	OOPOPT
tin ⏎ ⏎	POPPPR
tine	OOPTPN
tip	OUJTKT
tips	NNPSNR
tips allocat	POPPPR
tips allocat tips	POPPPR
tips etc	OOPPPR
tips etc .	OOPPPR
tips medicare	POPPPQ
tips medicare tax	POPPPQ
tips other	POPPPR
tips other compensation	POPPPR
tips ⏎	POPPPQ
tire	NOXLOP
tit	OQOQOQ
titl	ONOOOV
titl ⏎	OOOOPT
title	T;DPJs
title .	OOPPPS
title number	NJOOOZ
titre	L]NMOL
titulaire	PRPPPP
titulaire ⏎	PRPPPP
titular	YMMKOT
titular :	YNMKOR
tk	OOOPNU
tl	KSOMOV
tl ⏎	LTOOOR
tn	MQOSNS
tn ⏎	NQOPOT
to	saa"Mu
to %	JJMN_R
to % .	MMOOWR
to .	MMVF]N
to . ⏎	OMRNNU
to :	@[f;NV
to : all	MPVNOO
to : dr	MOTOPP
to : mr	RSOOPM
to : pm	RPPOPP
to : ⏎	RPNLOV
to $	SMOI[M
to $ .	XQLNON
to a	UZSHHO
to a $	OPPPPQ
to a close	O]NOMJ
to a collection	XONOPL
to a third	POPPPQ
to a warrant	VOOOON
to accept	WNOOON
to acces	ORPPPP
to account	IQXNOQ
to account ending	HOYOOS
to add	SNNOOT
to akela	SNNONT
to akela by	RNOONT
to all	ATNJSa
to allow	POPSPO
to allow the	POPSPO
to an	QYJRLM
to an end	QZMOMM
to and	TZKJNN
to and includ	U]KKNI
to another	SONPPP
to answer	ONOPOV
to any	IRMONZ
to any confidential	POPSPO
to any information	POPSPO
to any of	OOPPPR
to any other	POPPPR
to any person	OOPPPS
to any such	POPPPQ
to any third	POPPPQ
to any ⏎	POPPPQ
to anyone	KOOYPN
to appear	XJMNNU
to apply	PYNOOL
to apr	TOOOPO
to april	GKPNVZ
to april .	NMPOOV
to april ⏎	KONOTU
to arrive	aKINMP
to as	NTOPOP
to as the	OSPPPO
to ask	OQOPOR
to attend	MMOPOX
to august	SPOOOP
to august ⏎	RROOPN
to authorize	SPPPPN
to authorize us	RPPPPN
to avoid	iRGKLF
to avoid a	YNONOM
to avoid disconnection	VOOOPN
to award	MNYOON
to award you	MNYOON
to bank	MNWOOP
to be	xY0?;d
to be bound	POPPPR
to be clear	XONOOM
to be disclos	POPPPQ
to be filed	OOPPPR
to be given	]LNNOM
to be here	VONOPN
to be in	VNMNOR
to be lodg	aLMOOM
to be made	CQZWOL
to be paid	kDKQLJ
to be renew	LPNOOV
to be taken	NSPOPP
to be used	QPOPPQ
to be with	[NMOOM
to be ⏎	POPPPQ
to book	NSOOQP
to borrow	NQOOOT
to bring	NTOPOP
to buy	PNOOVM
to cancel	RPRNON
to carry	NXNNLT
to carry on	OYNNNM
to carry out	PPPPPQ
to cause	PPPPPQ
to certain	OPPPPQ
to certify	L@UMOd
to certify that	L@UMOd
to change	HOILKi
to change the	NNMNOZ
to check	WHZLMN
to check your	NLZNNO
to choose	MPOONW
to claim	GL[NPT
to claim .	LOYNON
to collect	NOOVPO
to come	AVWYLM
to common	OPPPPQ
to company	OOOPPT
to complete	OOPRPQ
to confidential	POPPPQ
to confidential information	POPPPQ
to confirm	HOLSO[
to consult	OSOPPP
to contact	NOUNOP
to contact us	MOSOPR
to continue	JaNOON
to cover	SVKOPN
to current	QPPPPP
to date	ODPVNY
to date $	OOSPPP
to date ⏎	KMTOOV
to days	RTMNOO
to days before	OUPPON
to daytime	POPPPR
to daytime or	POPPPR
to debt	ZNMNON
to debt recovery	ZNMNON
to dec	XMJVKP
to dec ⏎	WONNMR
to december	CYSMRR
to december ⏎	GRQOSS
to determine	PQPPPP
to disclose	OMORPS
to disclose any	PPPPPQ
to disclose to	POPPPR
to discus	OOPPPQ
to do	aERIKT
to do .	SNNROO
to do anyth	LKWMNW
to do so	WLRNON
to drive	LVOOVK
to each	OPPRPO
to eat	NNOONX
to employee	OOPPPS
to end	OROOOQ
to enforce	POPSPO
to enjoy	QOPRPN
to enroll	POPPPQ
to ensure	QOPOPQ
to enter	OOPPPR
to evaluate	POPPPR
to evaluate a	POPPPQ
to every	OHPMZS
to everyone	LaOOLO
to expire	OTPPPN
to explore	POPPPQ
to extend	MZNOOM
to extend it	NWNPPN
to feb	KQULZI
to feb ⏎	NQONZI
to february	FfHQSJ
to february .	MaHTJQ
to february ⏎	KTNOUO
to file	UOONOP
to file a	QQPPPP
to find	UMIUSM
to find out	PNPPPS
to for	UOMONR
to friday	OOPPPR
to get	YQJMQN
to give	QOTPKR
to give you	LOUOMU
to go	_H=O[Q
to go !	ZNHUMN
to go .	ZJLNVM
to grant	PNPPPR
to have	XdIIW<
to have been	SKOROR
to have it	TTLOON
to have the	MMVPOQ
to hear	JQMUSO
to hear about	LNOVOR
to help	POMNVO
to help .	OROPPP
to help you	QLOOVO
to herein	POPPPQ
to herein as	POPPPQ
to him	MNXOON
to hold	aNKNML
to in	POPPPQ
to include	ROPOPQ
to inform	NRROPO
to inform you	NRROPO
to invoice	VPPNPM
to it	[LJLLU
to it being	PPPPPQ
to its	KYLNMU
to its ⏎	OOOLPW
to jan	IMHc[E
to jan ⏎	NNOQZJ
to january	:YTGaV
to january .	DZIJWX
to january ⏎	NNONVR
to july	ZLNROK
to june	UVMNMM
to june ⏎	STOOOL
to keep	_gNEL:
to keep it	ZULONI
to keep the	TQNOPO
to keep your	UNOOPO
to know	POOQOS
to know such	OOPPPS
to know the	POPPPR
to landlord	POUNPN
to late	XONOON
to learn	QPOMPT
to learn more	SQPPPM
to leave	I_NONM
to let	SPOPON
to look	TKPNOT
to look at	MLSOOU
to lose	OVNPOO
to lose you	OVNPOO
to maintain	VNMOPQ
to make	dIHLNQ
to make a	UROOOK
to make necessary	OOORPQ
to manage	PQPPPP
to mar	PSQMNP
to mar .	RQSOOL
to mar ⏎	OLNNPY
to march	<NKGe_
to march .	JNQK]O
to march ⏎	LQNOOW
to may	NNSMRR
to may .	OQNOSP
to may ⏎	OMUOOR
to me	aLLMMO
to me by	aMNNMN
to meal	POPPPR
to meal .	POPPPR
to meet	OGMNYU
to meet you	MHNOYU
to midnight	VRNLSK
to midnight on	XOOMON
to month	EbNOLP
to month at	I^OONM
to mr	VRMNOO
to my	TMNONS
to notify	PPPPPQ
to notify the	POPPPQ
to november	KTZJNP
to november .	PN^LOJ
to obtain	NQPRPO
to offer	PPKNNX
to offer you	RLLOOY
to one	OPPPPQ
to or	NOOOPT
to or after	PPPPPQ
to order	LOMNYR
to other	VVNNOI
to other $	OVPPPM
to our	IaRNGO
to our standard	NZOOLN
to p	OPPPPQ
to p m	OPPPPQ
to participate	POPPPR
to pay	a1;~EG
to pay .	OGNWNW
to pay a	TSNONN
to pay by	MMK_NN
to pay in	WNNOPN
to pay on	MNM]NN
to pay the	OOVQNM
to pay until	MONSTO
to pay your	TPPOPM
to pay £	LNMVMV
to pay ⏎	ZOKMPP
to pm	NEHKJq
to pm .	MMNOM[
to pm ⏎	UILLO[
to policy	ORPOPP
to prevent	OOPPPS
to proces	PMTOPP
to protect	OMPRPR
to protect its	OOPRPP
to protect the	ONPRPQ
to provide	RLOOOU
to provide you	RNPPPP
to purchase	POPPPQ
to pursue	OOPSPP
to put	JZTOLM
to reach	LL[MSN
to reach us	SONOOR
to reach you	GOZNUL
to reasonable	OQPPPP
to receiv	LOVOPP
to receive	MQ[NOJ
to receive your	SQNOPN
to recipient	POPPPR
to remain	RYNONK
to remind	VPNOPM
to remind you	WONOPM
to renew	UZKNMK
to renew .	SOOPPO
to rent	NSPPPO
to repay	^IIVNL
to report	OOOOOU
to request	ONOOPU
to resident	NNOPOW
to restrain	PPPPPQ
to return	WPMOON
to run	NQOOUM
to safeguard	POPPPQ
to save	RROPPN
to save a	RPPPPO
to say	H_VNLH
to say that	LQSROP
to schedule	ROPPPP
to section	OPPPPQ
to see	NgIQGI
to see it	TLSOOO
to see you	NVMVOJ
to see your	P]GNOO
to seek	POPSPO
to sell	HSTOVK
to send	MJSWRM
to september	QQQNRM
to september .	UNSNOM
to september ⏎	MSNOSP
to serve	ONPPPT
to serve you	POPPPR
to settle	QLQTON
to ship	VOPNPM
to ship to	VOPNPM
to show	MQUOPN
to sign	STNNMO
to spread	_JMNOM
to stand	OROOOR
to start	VPOOOM
to statu	OOOOUN
to statu .	OOOOUN
to stay	FmMOKG
to stay .	LWOPON
to stay on	NWOPOM
to stop	KRG_LR
to such	MLOROV
to such confidential	POPPPQ
to such information	POPPPR
to switch	UNNOOP
to take	HRRNZK
to talk	RUOPOL
to tell	J]POOJ
to tell you	MSQOPQ
to terminate	QPOOOR
to that	OQROOP
to that day	OQSOPO
to the	tJ];4W
to the account	INaNNN
to the best	RMNOOS
to the card	HL[NOT
to the company	ONPPPS
to the company's	POPPPQ
to the confidential	POPSPO
to the disclos	OOPPPR
to the end	NTOONQ
to the extent	POPPPR
to the family	MOOZOM
to the follow	MOPPPT
to the internal	POPPPQ
to the irs	NOOPPU
to the next	SRSNNL
to the office	KMNON]
to the other	ONPRPQ
to the public	SOLNVM
to the receiv	OOPSPP
to the recipient	POPPPR
to the same	LPTPPQ
to the tenant	JaOPOK
to the term	QOPOPR
to the wait	[TNNLI
to the ⏎	LLOQOX
to third	POPPPQ
to this	KMRMNa
to this agreement	OOPPPS
to this letter	PQPPPP
to this summon	NMOPOW
to those	QMOPNU
to time	POPPPQ
to to	PTONPN
to treat	OOPPPR
to turn	RMVNMP
to us	YWDI[H
to us .	I^QNOL
to us before	OPOPTO
to us by	aMJMMO
to us or	ROPPPP
to use	KaOONH
to use ⏎	MYOOON
to verify	NOOPPU
to vote	MNNOOX
to vote by	MNNOOX
to which	RPOOPP
to whom	MKVOPS
to whom it	MKVOPS
to work	HRYVNI
to work in	OQOPPR
to www	QQPPPP
to you	)A~IF4
to you .	GNeLNL
to you $	INXMOT
to you and	VKPNOR
to you by	NOVRNM
to you in	XNMNOO
to you on	AKsLKJ
to you or	OPPPPQ
to your	/+~NBZ
to your account	DLaMNY
to your agent	MQXOOM
to your bank	EPUXOP
to your card	PHZUNK
to your policy	OUPPPM
to your representativ	POPPPQ
to your visa	QMYMNN
to your ⏎	OPPPPQ
to £	iCGOPM
to £ .	VLMVGT
to €	aKTLOI
to ⏎	SaA=X[
to ⏎ be	PSPPPM
to ⏎ date	OMTPPQ
to ⏎ the	PUOOON
to ⏎ your	SQOOOO
to ⏎ ⏎	VWOMOH
tobia	NOOOOU
tochter	RQLLaH
tod	VPTKOK
today	]NHTVD
today !	NQNRUL
today ! ⏎	ORPRPN
today .	RPKXMN
today . ⏎	QQPPOO
today ⏎	YNNLNQ
today's	LPPOTQ
toe	OSOOPP
together	dMKCSM
together with	YJRGSQ
together with its	POPPPQ
together with the	NPOOUN
together with your	VPVJOK
token	KNLZOR
tokyo	PQPPPO
told	ESHfMM
told us	NRQVOK
told us you	LOOXPO
toll	aJIULJ
toll $	PONUON
toll free	MQPOPS
toll road	QOOSON
toll road ⏎	QOOSON
tollgate	OaMMNI
tolliver	PQQOPO
tom	NMORNV
tomasz	VLSSNI
tomasz ⏎	XMSOOJ
tomato	RMOOTN
tomorrow	XLLNNS
ton	VIJ[MN
tong	SOOSPK
tonight	QUSMML
tonn	OTMUNM
too	cEO:aO
too !	S]LJMM
too .	LKSN[M
too little	JO]MPM
too much	]EDJXW
too much .	aNINOM
took	KaYIHI
took out	MZOONN
tool	JJSZTK
tooth	RPMRNQ
top	RJFZMW
top it	TMNOSO
top it up	TMNOSO
top of	MOTONS
top up	I[H^LJ
torch	RNOONT
toronto	MONXOP
tot	Zc:MTH
tot en	NaHHZG
tot en met	NaHHZG
tot qty	PPPKPU
tot qty :	PPPKPU
tota	QOOUPL
tota !	PPPQPO
totai	OPPQPP
total	~"5{1d
total %	OOOOPT
total % suppli	OOOOPT
total .	[JMQPM
total . ⏎	PPPRPO
total :	WKI[MN
total : $	QNKVOR
total : ⏎	NOOWON
total $	aQLNIL
total $ .	WNNSNM
total $ $	MROOPR
total $ ⏎	aRHQLG
total a	ONONOW
total amount	^HKKNV
total amount :	IOOQPX
total amount due	dNNHOI
total amount of	POPPPR
total amount payable	QPPQPO
total amt	UOONPO
total annual	OUPPPM
total annual premium	OUPPPM
total before	OOPSPO
total charg	HNMRO]
total charg $	IONPPZ
total deduction	LLeMOG
total deduction ⏎	MN_NOJ
total deposit	MOOOPU
total discount	NUPPPN
total discount $	OTPPPN
total due	MMUVNM
total due $	VNOROL
total excl	PPPSPN
total excl gst	PPPRPO
total exclud	OPPSPO
total exclud gst	OPPSPO
total gros	OOPUPN
total gros c	PPPSPN
total gst	PNOVOM
total gst ⏎	OOPUPM
total inc	KOOPWN
total incl	KMOXVJ
total incl .	LNOUVM
total incl gst	OPPRPO
total includ	OPPSPN
total includ %	PPPQPP
total includ gst	PPPRPO
total inclusive	OOPVPL
total inclusive gst	PPPSPN
total inclusive of	OPPSPN
total income	NOOOPT
total income ⏎	OOOOPT
total item	PPPQPO
total kwh	SPPPPN
total kwh used	SPPPPN
total myr	PPPQPO
total now	QPNSOO
total now due	PPOTOO
total of	LNMNO[
total paid	LXOSOJ
total pay	POPPPR
total payable	LSSMOR
total payable :	OQOSPN
total payment	PMQOPS
total premium	LaONOH
total premium $	OTPPPM
total premium for	OTPPPN
total qty	MOO^OI
total qty :	NOOYOK
total qty ⏎	OOPUPN
total quantity	PPPSPN
total ri	PPPRPO
total ri ⏎	PPPRPO
total rm	NNOaOF
total rm .	POPTPM
total rm ⏎	NOOZOJ
total round	PPPRPO
total round ⏎	PPPQPP
total rs	XIMFN]
total rs .	SMNIOZ
total s	MPOVPO
total sale	NNOaOF
total sale exclud	OPPSPN
total sale incl	PPPRPO
total sale inclusive	NOOXOL
total sale rm	OOPUPM
total saving	PQPQPO
total tax	UNOOOQ
total tax ⏎	RPPPPN
total to	RMTMOR
total to pay	MOOOPV
total total	LROOPT
total ttc	ZOMHOT
total ttc €	WONIOT
total used	SPPPPN
total used next	RPPPPO
total with	PQPQPN
total with gst	PPPRPO
total £	ONLYNO
total £ ⏎	OOMUOQ
total à	XOOMPM
total €	NKLVOW
total € ⏎	JOOQPY
total ⏎	^=@aH]
total ⏎ balance	QOOSPN
total ⏎ cash	NOOWPL
total ⏎ discount	QPPRPN
total ⏎ good	PPPQPP
total ⏎ grand	OPPSPO
total ⏎ gst	PPPRPO
total ⏎ payment	PPPQPP
total ⏎ round	OPPTPM
total ⏎ sr	OPPRPP
total ⏎ tender	PPPQPP
total ⏎ total	SPPQPM
total ⏎ ⏎	QNOHOZ
tote	O[OOOH
touch	KQXMNQ
touch .	KTYNOL
touchstone	TPPOPN
tour	SRIWRI
tour ⏎	QNMSUL
tout	HLMLX[
toute	PQNMYJ
tow	YZLJLK
toward	ZASVZC
toward the	_JQSJI
tower	JTSNOR
towing	OTOROM
town	<ENLYl
town council	MONUOQ
town council ⏎	MPOVPO
town hall	IMNILf
town of	KKWNNW
town or	QOPPPP
town or post	QOPPPP
town state	OOOOPT
town state or	OOPPPS
toyota	LZNNOO
toyota camry	QRPPPN
toyota corolla	MPOOOU
toyota corolla ⏎	OMOOOV
tp	OPPPPP
tq	NOOXOL
tr	IQOPVR
track	QOOOOS
tracker	SPOPPO
trad	OXKNMT
trad sdn	PPPKPU
trad sdn bhd	PPPKPU
trad ⏎	OOPTPN
trade	OJLPWS
trade in	PONOVN
trade secret	ONPRPR
trader	VKNOYI
traffic	PPNOOT
traiga	UWNMOK
trail	NKNOZP
trailer	QRNOOP
train	5cYHFa
train on	ELUaKS
train ⏎	QVMMRM
trainee	NMOQNV
trainee cashier	PPPRPO
trainee cashier ⏎	PPPRPO
tran	MTLMNY
tran .	USONOM
tran :	PPPSPN
tran : ⏎	PPPRPO
transaction	RDHQMc
transaction .	QNOOPT
transaction :	UNONPP
transaction and	ONPOPU
transaction and who	PPPPPQ
transaction between	POPPPR
transaction between the	PPPPPQ
transaction by	PPPPPQ
transaction detail	TOONPP
transaction history	NPOOPS
transaction history ⏎	NPOOPS
transaction involv	POPPPQ
transaction or	QOPPPR
transaction or any	POPPPR
transaction or the	POPPPQ
transaction the	POPPPR
transaction ⏎	POPSPO
transfer	L8~JM@
transfer .	YNMKNR
transfer from	UNOOOO
transfer from your	RPPPPN
transfer it	SMTOON
transfer on	HLfLOL
transfer the	XMNOON
transfer this	ON[NNM
transfer to	OP[MOJ
transfer ⏎	HON]PO
transferable	NbNNMG
transferable .	NbNNMG
translation	SLTLOR
transmission	OPPSPO
transport	QaIUKE
transport ⏎	MQPPPS
transportation	OTVOPG
tratamiento	TNMVNM
tratamiento de	TNMVNM
travaux	RMNKNZ
travel	=bKVaE
travel document	XNNOPM
travel insurance	MXNNUJ
travel ⏎	QPNVOL
traveler	NOONOV
traveler ⏎	ONPOPT
traveller	PMOOUO
tray	ONNOOX
treasurer	rDMbD8
treasury	RMMNOW
treasury internal	ONOOOU
treasury internal revenue	ONOOPU
treasury ⏎	TONOPQ
treasury ⏎ internal	QOOPPQ
treat	LULKYO
treat as	QNPSPO
treatment	NTKOUO
tree	ILJSNa
tree .	ONORPR
tregear	NOVNPO
tremblay	QQOOPP
trench	NVOOON
trente	XONMOO
trente jour	XONMOO
tri	RNNSPP
trial	O[JGaH
tribunal	SOVNOL
tried	WONOON
tried to	RROOPN
trim	SONOOS
trim :	OOPPPR
trim : base	OOPPPR
trimestre	ZHHXLR
trip	EaJQG]
trip ⏎	RRNNNR
trn	OPPOPS
troi	TUMMOM
truck	OPMLbF
true	OOPPPR
trust	UXPMMI
trust bank	MPMOWO
trust ⏎	KWNNMT
truste	SK_MMJ
try	POOMXN
try again	TLSNMQ
try again on	ONUONR
try the	MLNOaM
trésor	YONLPN
trésor public	YONLPN
ts	QPOQOP
tsa	ONOPPT
tsv	ZRTLJJ
tt	NWOPON
ttc	cNKENP
ttc :	YONLON
ttc : €	YONLON
ttc €	WONIOT
ttc € ⏎	WONIOT
tty	QSPPPM
tu	LcIESP
tube	RRNRNN
tuck	SPNNUL
tucson	RMUQOL
tucson az	OOPTPN
tucson az ⏎	OOPTPN
tue	JLNNN_
tuesday	QASDMj
tuesday february	LHZMMX
tuesday from	[MLNLR
tuesday january	LNNON[
tuition	QJaQLG
tuition fee	HLYTOP
tuition ⏎	POPSPN
tulsa	LONWOP
tums	POPPPR
tums previously	POPPPR
tums previously .	POPPPR
tun	SOOQPN
turkey	PSVLNL
turn	LNLVIZ
turn into	TQMNRN
turn into a	TQMNRN
turn off	POMUNR
turn on	QIWMNT
turn up	FKT[NR
tv	aTMJMF
tv licence	VVNMOJ
tva	XNLKOT
twelfth	TQMMOQ
twelve	H^NNZD
twelve bottl	MKNO]O
twelve month	L]RNLK
twelve week	RWOOML
twenty	NKMVNV
twice	BOSbML
twin	XLMNNS
twitter	ROPPPP
twitter ⏎	QOPPPQ
two	IgCIbA
two .	OFNNTZ
two and	KNMNTW
two days	NIPVYI
two flue	ULMWNL
two flue swept	SMMXNM
two halv	ROOOOQ
two hour	NPNONV
two hundr	MPRROO
two minut	TROOMN
two month	MSNOWK
two more	JZSNNL
two night	ONXNNN
two payment	VLSNOO
two photo	LWNNMT
two photograph	NTPPPN
two thousand	NPPRPQ
two ticket	MRUOQM
two week	OLQTPP
two wheeler	QTNOON
two wheeler package	OUOOPN
two year	>pFHTP
two year .	OVKNPR
tx	PSQKOR
tx ⏎	LROMOV
txn	OOOWOM
txt	OXFPUM
ty	OXNMMQ
type	7~F>NL
type .	NUONOP
type :	IbLHWJ
type : total	PPPQPO
type current	PPPPPQ
type of	NTOOOQ
type p	PUPPPM
type p country	PSPPPN
type type	NPONOT
type ⏎	NORPPQ
typed	NJOONa
tyre	[XKISG
u	dKIf<F
u .	FMNbOO
u . price	PPPQPO
u :	ONOQPS
u g	PPPQPO
u heeft	CPT_MM
u het	[NNMON
u het niet	[NNMON
u kunt	TTNNON
u p	MNNUXK
u p iss	OOOSPO
u price	OPPUPM
u price amt	PPPQPP
u price total	PPPRPO
u s	UELHMe
u s .	NKNLO^
u s a	TMONPS
u x	POVMOO
u ⏎	OVM]NC
u ⏎ jalan	OPPSPO
uan	NNWOPO
ub	ONPSPQ
uci	PTPPPN
ue	OMOOOW
uhid	OOPNPU
uhr	K5;<H~
uhr .	SFPJLa
uhr . ⏎	LIMNNb
uhr im	ZNNOOM
uhr statt	JMNOO]
uhr statt .	JMNOO]
uhr ⏎	NIJLXZ
uiterlijk	gJWBJK
uiterste	QNNVOO
uiterste betaaldatum	QNNVOO
uk	NSONOS
uk ⏎	NSPPPP
ul	NLOPPW
ulcer	POPPPR
ulcer .	POPPPR
ulcer . ⏎	POPPPR
um	mQILCJ
um :	[QKMNN
um : uhr	[QKMNN
um ausgleich	XNMNON
um uhr	OOQJMY
um uhr .	SMULOQ
umhlanzi	WKNLOT
umhlanzi health	WKNLOT
umsatzsteuer	VNOONQ
un	6la6gA
un an	M[OOOL
un an .	M[OOOL
un saludo	JQWLOS
una	Q[UJRD
unable	NTOOPQ
unable to	NTOOPQ
unauthoriz	NOORPR
unauthoriz disclosure	POPPPR
unauthoriz disclosure of	POPPPQ
unauthoriz use	OOPSPP
unauthoriz use or	POPPPR
uncle	KLUOQT
uncle has	POPPPR
uncle has a	POPPPR
und	POUCgA
und gemeindesteuern	]KUMNH
und gemeindesteuern ⏎	]KUMNH
und november	OMYMOO
under	IUYUFN
under any	OOPSPO
under clause	POTNPO
under our	PNNYNM
under paragraph	POSNOP
under s	QRNUOL
under section	QLNTOQ
under section b	PPPRPO
under section of	RNOOOT
under section ⏎	OOPTPN
under the	OSMRIU
under the laws	POPPPR
under the plant	OOMWNO
under the securiti	PPPPPQ
under this	NQPPPQ
under this agreement	OPPPPR
under this ⏎	OQPPPP
under which	ORPPPP
under your	NL[LNO
under ⏎	QOPPPP
underinsur	OVPPPL
underinsur motorist	OVPPPL
undersign	NLOOPX
understand	SQNOOO
understand and	OOPPPR
understand and agre	POPPPQ
understand that	TQNPPN
undertak	XMNOPN
undertake	PPPPPQ
underwritten	MSOPPQ
underwritten by	MSOPPQ
underwritten by :	OQPPPQ
une	NQGRaI
unexpect	OQPPPP
uni	MZOPOL
unihakka	OPPRPP
unihakka international	OPPRPP
unihakka international sdn	OPPRPP
uninsur	M[OOOJ
uninsur motorist	OVPPPL
uninsur motorist property	OSPPPN
uninsur underinsur	PRPPPN
uninsur underinsur motorist	PRPPPN
union	YUFNOO
union ⏎	RLLTRQ
unique	MKNNO]
unique identification	OMOOOW
unique identification authority	OMOOOW
unit	mU@FGQ
unit .	^NOMOI
unit :	RMOMOV
unit b	WVNNNJ
unit c	UMNTNO
unit d	QNOSPO
unit kingdom	QUPOPL
unit price	[NNIOQ
unit price amount	VPOOPM
unit price total	TPPPPM
unit stat	M[NNON
unit stat of	NWOOON
unit stat ⏎	OUOOOO
unit strait	LVNNOR
unit strait bank	LVNNOR
unit ⏎	VOMOMR
university	UANHLh
university of	aKNLOP
university ⏎	NKNNO[
university ⏎ office	NNOPPU
universität	UNUKOO
unknown	OOPPPS
unlawful	OSPPPO
unles	i~=5=?
unles otherwise	NRPPPQ
unles the	UPXINL
unles we	TQSMOM
unles you	D{FIJH
unles you'd	ZQJONN
unles you'd rather	ZOKOON
unlimit	TXPINM
unlock	QUNONN
unpaid	oKFSIE
unpaid .	TLMUMP
unpaid . ⏎	OMNWNQ
unpaid after	RPPPPO
unpaid on	YNOMOO
unpaid rent	LSPPPR
unpublish	POPPPQ
unregister	SROOPM
unrelat	POPPPR
unrelat to	POPPPR
unrelat to daytime	POPPPR
uns	R^MP@R
uns eingegangen	OKJbNL
uns eingegangen .	HLMdNM
unser	RRMNLU
unsere	SIIWNW
unserer	JaNNOJ
unsubscribe	JIMMgK
unt	ORPLPS
unter	LEXKN]
unter angabe	XMMNOP
until	.~"3~"
until .	RaOHPL
until :	KeMNNF
until april	NOLMM]
until april .	QQMNOS
until december	aDA]YI
until december .	QIF[ZK
until feb	GWaMKJ
until feb .	JUUOOO
until february	EeHKg=
until february .	HTKOdG
until february and	RWNOKN
until february ⏎	ORPORN
until it	SOLOPT
until it is	SOLOPT
until jan	VJTNOO
until january	RR@IaS
until january .	ORHJO^
until june	MOMO[M
until june .	MOMO[M
until march	HhIKRI
until march .	FaMMYK
until march and	OVOOON
until march ⏎	LXOOLR
until may	MZOONL
until may .	NWOPOM
until november	KLSNUR
until november .	KLSNUR
until the	ZQJPRI
until then	ROSOON
until we've	XMONPN
until ⏎	CsJHX@
until ⏎ ⏎	O]OOOG
unus	C][MMK
uom	PPPQPP
up	An&mr,
up !	LMQRMW
up ! ⏎	MQRSON
up .	FEFsVE
up . ⏎	HHL[aM
up :	LKTUOQ
up $	WNOOPN
up a	TKUMMR
up again	NZMNIT
up and	SWKHWM
up and the	RLNMTR
up at	LNNORX
up before	KMSNaK
up by	iaK?QA
up by feb	J_MLRL
up by february	SNNOUM
up for	GNMQSZ
up for the	KMOUOV
up from	QN]LJO
up from £	SOSONM
up front	[ISORH
up in	EOaTLP
up in the	DM[UMQ
up on	AfQQVA
up on .	NQNNWO
up on february	H^JNRO
up on january	QPMNYK
up the	HLKgHS
up to	[~)?d7
up to %	PPPPRN
up to .	YPKLUK
up to $	SMNOWM
up to and	U]KKNI
up to april	NLOORU
up to date	SIM[OM
up to days	OUPPON
up to february	L^NNMM
up to january	FaILRQ
up to march	MNNNZO
up to midnight	XOOMON
up to the	OWPOOM
up to £	RPOOQO
up until	ILTQLZ
up with	WJMMPU
up your	TOQIMV
up ⏎	aKKJMS
upcom	RPNUNM
updat	HRPMN[
update	XJ]IGP
update our	PUPPOM
update our record	PUPPOM
update your	]LMNON
update your card	WNONPO
update ⏎	KLaMJW
upgrade	TXLMOL
upi	THQaKI
upload	PPMOTQ
upon	cMNFMN
upon in	PPPPPQ
upon in whole	PPPPPQ
upon receipt	XONLPO
upon request	POPPPQ
upon the	XKOQOM
upon ⏎	OQPPPP
upper	VPMLNR
ups	WPRMLO
upto	aNLKWG
upto ⏎	SRONNP
ur	PQNLNV
urban	RRPQOL
urn	ROOPOR
us	TT^BJN
us !	LSUNLR
us .	E_^LV<
us . ⏎	PRLSPO
us :	POPPPR
us $	SNORPO
us $ ⏎	SNORPO
us a	S[LNLL
us about	SLNNNW
us about any	NLOONY
us and	IQXNUK
us at	XRLNOM
us at the	RQNPPO
us at ⏎	PPOOPR
us before	UJKJRY
us by	lI?EEc
us by february	TNKNMX
us by jan	WOONON
us by january	^KMMLQ
us by ⏎	UPNOPO
us for	GjLMKJ
us have	_LOMNL
us if	KNQOTS
us if you	NNQOOT
us immediately	PRPPPO
us in	NRKQNV
us know	BOZMMa
us know by	HKNOOa
us no	QLOOOV
us no later	QLOOOV
us noth	JMMYUN
us noth .	KMNVUN
us on	TLRaGK
us on facebook	POORPP
us on february	QRMONS
us on january	SNRQON
us on or	TROONN
us online	NQPPPQ
us or	RPPPPO
us since	UMVPPI
us so	RSMOOO
us the	aLFQNS
us to	cMGLRK
us to look	TNSOOM
us to make	ROPPPO
us what	LTMONV
us with	WNONPO
us you	LNNXPQ
us your	ROONSN
us ⏎	ORNPOQ
usa	QTKIK[
usa f	ONPOPT
usa ⏎	TWOMOK
usa ⏎ ⏎	SNPOPP
usage	[PNJNN
usage .	OOPPPR
usage and	SOPPPN
usage information	RPPPPO
usage information ⏎	RPPPPO
usage ⏎	QOPOPQ
usd	ISLOZP
usd $	MWPMPO
usd ⏎	KXNPPP
use	Kz2?O[
use .	OQOOOR
use . deni	POPPPR
use . work	POPPPR
use . ⏎	ORPPPP
use a	RPOPPO
use and	POPSPO
use and disclosure	POPSPO
use any	OPPPPQ
use by	NUOOPO
use code	LMNOUU
use for	QPPPPO
use form	ROPPPP
use it	EdKMQN
use of	NUOROM
use of any	POPPPQ
use of or	POPPPR
use of the	NRPPPQ
use only	POPPPR
use or	NOPRPQ
use or disclosure	POPPPR
use the	WMJPNT
use the confidential	POPSPO
use them	M[ONNN
use this	POPQPP
use ⏎	UYKPMJ
use ⏎ the	OQPPPP
use ⏎ ⏎	RPPPPO
used	VbQFFJ
used .	JSYNNN
used . ⏎	NTSNON
used :	PPPSPN
used by	OTOOOO
used for	QTNNOP
used in	OOPRPQ
used in this	OOPSPP
used next	RPPPPO
used next schedul	RPPPPO
used solely	PPPPPQ
used solely for	PPPPPQ
used to	OPOOPR
used up	RXKNLP
used up to	PROOMS
used £	ONRUON
used £ ⏎	ONRUON
used ⏎	ROQSOM
user	NKNSRS
user time	OPPSPO
user time :	PPPRPO
user time ⏎	PPPQPP
user ⏎	ONPNSS
usin	PPPQPP
usin facebook	PPPQPP
usin facebook :	PPPQPP
using	SKKKLa
using it	QKONOY
using the	TMNOOR
using your	RNOPPQ
using ⏎	POPPPQ
ust	TKLKN[
ust .	PONNOW
ust . %	MOONPX
ust id	NNOOPW
ust id :	OOOOPT
usted	HUZLOO
usual	NHSEKg
usual .	PNRNNS
usually	NMOORU
ut	QONMNV
ut ⏎	ONOOOV
utama	NOOYOK
utama shopp	PPPRPO
utama ⏎	OOOXPK
utama ⏎ petal	PPPRPO
utara	OPPNPS
utc	HTONOW
utiliti	SROOOO
utility	WPPOPK
utiliz	POPPPP
utopia	NYOMNO
utopia ⏎	ONONNX
utrecht	OUMOPP
utrecht ⏎	KUOOPQ
uur	BWGHZ^
uw	aZTGS<
uw reken	[LYGKM
uy	POPPPQ
v	Q[NVFJ
v .	bR[BJD
v . ⏎	cTQIKD
v :	IMORM[
v ⏎	MZNQNL
v ⏎ no	PPPQPP
va	LYQLMQ
vacat	QSNSOL
vacate	PVOPPL
vacation	JQWOOP
vaccin	OPMNNX
vaccinat	MXONOP
vaccination	MPONOW
vaccine	QCMMMf
val	BENWQc
valable	LcMMMJ
vale	NUIUNQ
valentine	RNMNYL
valentine's	ONNN]J
valid	%~DJr"
valid after	NTOOQN
valid for	KXNNUL
valid for days	LQOOVO
valid from	O]OONH
valid from ⏎	OTOOOP
valid thru	JZNMVK
valid till	PXMSNK
valid to	HNWLPW
valid to ⏎	MYOOOM
valid until	LtNLO7
valid until :	OYPOPI
valid until ⏎	NcOOMD
validity	McNNOF
valle	VNKUOM
valle ⏎	VNKUOM
valley	SKDRXU
vallé	KUUNOM
vallé ⏎	KUUNOM
valu	IL[NQR
valuable	OMPRPS
valuable consideration	ONPPPT
valuable consideration ⏎	OOPPPR
valuable ⏎	POPSPO
valuation	RJTMPS
value	9aQ@fT
value :	NPOOPT
value $	WJMNOV
value $ ⏎	QMOOPU
value of	MLUSTK
value your	PPPPPQ
value £	MTLONV
value ⏎	RPOOPO
valve	TOOOPO
van	MTQkH<
van de	FJVTMX
van der	RVMNNP
van will	MQTOSM
van €	EGTnII
vancouver	OTNPOP
vancouver wa	ROPNPQ
vane	MOOPNW
vane ⏎	MOOPNW
vanish	LaNNMI
variable	KVOOSN
varifocal	NLWSNN
varifocal are	NLWSNN
variou	PPPPPQ
vat	~?D9RT
vat %	UNOLPR
vat % ⏎	UOONPO
vat at	OOOOOT
vat at %	OOOOOT
vat number	MOONPV
vat £	_OLKOL
vat £ ⏎	_OLKOL
vat ⏎	YKUMKO
vault	IWVOPL
ve	LWNSOM
vecino	ZSLLNL
vecino :	ZSLLNL
vecino : ⏎	ZSLLNL
veg	VNNLRP
vege	OPPTPN
vege ⏎	OPPRPP
vege ⏎ $	OPPRPP
veh	TTOOOK
vehicl	IaKMLQ
vehicl ⏎	LXOOOP
vehicle	G~>PD?
vehicle .	PUPNPM
vehicle :	QTLLNV
vehicle identification	NQOPOS
vehicle identification number	OPOPOS
vehicle information	ORPPPP
vehicle information ⏎	ORPPPP
vehicle is	NQOOPS
vehicle licence	NVOOPM
vehicle no	NWOOPN
vehicle no .	NVOOPN
vehicle registration	IaNNOL
vehicle s	OSPPPN
vehicle slx	PTOOOO
vehicle slx b	PTOOOO
vehicle tax	QQOSOM
vehicle ⏎	LRQOOS
vence	[XMJNH
vence el	aPMKNM
vendor	NN_MML
vente	TQMLTM
ventur	LOXNPO
venture	POPPPQ
veos	OOOOPT
veos :	OOOOPT
veos : ridzuan	OOOQPR
ver	MaNLNO
verbrauch	XMXJOJ
vereinsheim	SMVMNM
verfahren	KMIcON
verifi	NQOOPS
verifi ⏎	OOOOPT
verification	NMNNOY
verification of	OOPPPR
verification of employment	OOPPPR
verify	OQOPOS
verify your	RPPPPO
verlengen	LeMLMI
verliert	NaNNOL
verliert am	NaNNOL
verliert am seine	NaNNOL
verlängert	IfLMMJ
verlängert sich	JbMMOK
verlängerung	JeLMNI
verlängerung bitte	L]NOOL
vermieter	NWPLNQ
versammlung	RKTONS
versement	QLTTNN
versicherung	HSOaMM
versicherung ag	PVSLNM
versicherung ag ⏎	PVSLNM
version	KXMNNT
versé	MKhFMM
versé le	NLbHNN
vertex	OQPOPQ
vertrag	G^IUNP
vertrag zum	KXKWNM
vervaldatum	GNJeOM
verwarnung	^MLMOL
verwarnung mit	aMMNOI
verwarnung mit verwarnungsgeld	aMMNOI
verwarnungsgeld	UJFaNL
verwarnungsgeld :	UNNOOQ
verwarnungsgeld : eur	UNNOOQ
verwarnungsgeld ⏎	aMMNOI
verwarnungsgeld ⏎ ihnen	aMMNOI
verwendungszweck	ONOOPT
very	VONSNL
very good	IVNXNM
very sorry	IUMUNR
very sorry to	MUNOOR
verzekeringen	GiLKMM
vessel	OTLXNK
vest	QNMNOW
vet	MQNMLZ
veteran	QPOOPR
veterinary	QRMYNI
veterinary clinic	NNNZOL
vets	FVN^LL
veuillez	SPXKNM
veuillez agréer	VSNNOM
vi	NNMTNT
via	jKMRL@
vic	SOPOPO
vice	OMOOPV
vice president	POPPPR
video	NQPPPR
viel	HM[NOS
viel entrichtet	IOaNON
vielen	KKKaNV
vier	GQGJjM
vier wochen	MYMNSL
viern	XQONOL
viern de	XQONOL
view	YGIJZS
view .	PNOOTQ
view ca	TQPNPM
view your	QOPPPO
view ⏎	ROPOPP
vijay	MRORZF
villa	ZNOOOL
villa mimosa	ZNOOOL
village	MLOOUS
ville	RUONON
vin	BWLGNf
vin :	G]NLOT
vin : t	LYONOP
vine	NKOPSU
violat	OQPPPP
violation	RRKZOI
violation of	MTOOPQ
violation of any	OQPPPP
violation of the	OQPPPP
violation of this	OQPPPQ
violation ⏎	XONNPN
virement	>KpMKP
visa	2XJr@Z
visa $	DOSSNY
visa $ ⏎	IOSJOa
visa card	IWPOPQ
visa has	RRRMPM
visa has been	RRRMPM
visa ⏎	ONKaMK
visa ⏎ ⏎	PTPPPM
vision	LPROOT
visit	E~CbA8
visit .	MTOOOR
visit :	RNMUPN
visit $	RONTOM
visit jan	ROOSOM
visit of	ROUMOO
visit our	ONPPQR
visit the	OUOOPN
visit us	MTONOS
visit us at	QQPPPN
visit us online	NQPPPQ
visit www	QPPSPM
visit ⏎	QUWLKM
visual	ONPPPS
vit	QOONOS
vito	RNJ[NM
voaz	[MLJNT
vodalink	PXMNON
void	BVPUYI
void after	I]RNNL
vol	ILKQaP
volkskasse	EVSLMX
vollständig	LNL]NO
voluntary	ONNOPW
volunteer	OJMOL^
vom	J4SmPS
vom .	MKNMeH
vom . dezember	TMROOP
vom . januar	JLLU]L
vom . november	ROSKVK
vom bis	RSJLMX
vom bis ⏎	NZMNNO
vom ⏎	V?UaCS
von	]>_fA@
von bis	JNTOOV
von eur	aG[KMI
von eur .	ZKRNOL
von euro	cJSMJJ
von ihrem	cJJMOM
von ihrem konto	cJJMOM
von selbst	J[KLZK
von selbst .	LSLNZM
von €	M=cfGF
von ⏎	MRNOOU
voor	VT:W>h
voor de	KUKULU
vor	IUP]IL
vor .	KQLWNS
voraussichtlich	IQ]LNO
voraussichtlich am	IK]MNT
vorauszahlungen	PJhFNJ
vorauszahlungen €	RMYKOM
vorauszahlungen € ⏎	RMYKOM
vorgeworfen	^MLMOL
vorgeworfen am	^MLMOL
vorgeworfen am um	^MLMOL
vorher	SMWKMR
vorliegen	QUQMOM
vorliegen .	RQRNON
vorname	OUOOON
vos	DQpCDT
vote	QKKTLY
vote by	LMNOOZ
vote by post	MNNOOX
vote on	UOMUMM
votre	6mgLHA
votre abonnement	IfLLML
votre carte	J_WIMJ
votre charge	TYMMOK
votre charge .	TYMMOK
votre chèque	PMVSLN
votre compte	VJJ[MO
votre contrat	QZMMOM
votre facture	VNVJOM
votre mutuelle	HNWUOO
voucher	8SaV]G
voucher .	QNONRR
voucher for	LRVPOM
vous	Ol^DO5
vous avez	RQLVNM
vous ne	MYOOON
vous pouvez	XPNNON
voyage	TMMLJ]
vraag	PZNMNM
vroom	dSFHMN
vroom anneli	QOTSOJ
vroom ⏎	bVDEIW
vs	POPPPR
vóór	RDMJWa
vóór maart	XONMOO
w	a@PNQQ
w .	TNOOOQ
w e	VOOOPM
w th	PPPQPO
w wage	OOOPOT
w wage and	OOOPOT
w ⏎	XHTQNM
w ⏎ lot	PPPQPP
w ⏎ no	OPPRPO
w ⏎ ⏎	QOSQPM
wa	TLLIN]
wa ⏎	PRMJNY
wa ⏎ ⏎	TOOLPS
wage	@FlCHc
wage and	OOOPOU
wage and tax	OOOPOU
wage and tips	POPPPR
wage on	ONZMNM
wage on january	POVNON
wage social	POPPPR
wage social security	POPPPR
wage tips	POPPPR
wage tips etc	POPPPR
wage tips other	POPPPR
wait	OTY?YL
wait .	GTPMWQ
wait for	KNaKJQ
wait for a	NOONOW
wait for you	JQ]NMM
wait list	_VLMKG
wait list .	[TNNLI
wait period	ONPPPT
waiv	XLLJNV
waive	OOPPTN
waiver	NNNXPM
wale	JWOMTO
walk	HOIZST
walk in	JJLaSQ
walk through	NROOOS
wall	LXKWRH
wallet	OOVOON
wan	OOPRPQ
wan sheng	PPPRPO
wan sheng ⏎	PPPRPO
wang	OPPSPO
wang rice	OPPRPP
wang rice perma	OPPRPP
wanjiru	XONOOM
want	ta0@OL
want a	LPNOL[
want by	^OKNNM
want it	[UKLNL
want paying	XONNNN
want the	UJKNSU
want to	JOKMYV
war	NDOdKO
ward	AO[WGW
ward :	NNOUPO
ward ⏎	LSMML[
warden	TaMNOG
warehouse	GIhCdA
warehouse on	KNaKMN
warm	NNOOLZ
warn	TSMMOP
warrant	]SLKLM
warranty	IeLKLP
warranty on	OUOOOO
warranty ⏎	QPPPPO
warranty ⏎ purpose	PPPQPP
warszawa	OWOOOM
warszawa ⏎	OWOOOM
was	";q~%=
was $	OKKVXM
was a	aGP[KG
was approv	ELlKOK
was approv .	JO[NPO
was approv for	MNYOOO
was born	PNPPPS
was due	NHHlMH
was due and	RNOUON
was due jan	FMNbOO
was due on	OONTPO
was employ	PPPPPQ
was enter	NOTOOQ
was for	USMNNN
was grant	OXTMNK
was grant on	OQVNOM
was in	OOPPPR
was in the	POPPPR
was issu	NUOPPO
was made	OOPPPR
was not	QNQOPQ
was or	POPPPQ
was paid	XTJNNM
was paid on	PVMROM
was receiv	INYTON
was taken	OTOQON
was too	XNRMOL
was within	LNTSPP
was work	SNQPPN
was £	PJJKPa
was £ .	NNNMN[
was ⏎	OOPQPR
waseca	OOPPPR
waseca mn	OOPPPR
wash	RRMNMT
washer	LaNOKP
washington	GUOMOY
washington ⏎	OOPOPT
wasn't	ZLPMOM
wasser	KKWKOZ
waste	RME[KW
waste co	SLLVPO
waste co .	SLLVPO
waste water	POONPT
watch	PVQMON
water	o,CY?j
water bill	NPOOPT
water kl	VPONPN
water scheme	UNNSON
water scheme ⏎	UNNSON
water £	OTLVMM
water £ ⏎	OTLVMM
water ⏎	RNNQNR
watt	PSOPPO
wattle	QLMMOY
wattle creek	NNOOPV
wattle grove	POOOPT
way	[Qe=HJ
way .	NYQOML
way and	JM_MNO
way of	SONPPP
way stop	OOPPPR
way stop .	OOPPPR
way to	PSOPPO
way ⏎	NGULPY
wayfarer	NQPPUM
wayne	VOPOOM
ways	aQMMNL
ways to	XOOOOL
ways to pay	VOOOON
wb	NROTPM
wbc	POPPPR
wc	ORPQPO
wd	OTPRPL
wdl	OPPPPR
we	|YX==9
we accept	NPRPPQ
we agre	YRLMOL
we all	OWNOOM
we appreciate	SPPOPO
we are	WPTCIY
we are pleas	HOUOOU
we are sorry	RMTMOP
we ask	bLKMPI
we ask for	aLMNLL
we can	ZHHI[R
we can help	SOONPQ
we can only	LTNONU
we can't	KpFIHN
we can't carry	LXOOOO
we can't extend	MXOONO
we cannot	MJSOZM
we chang	ONVOPO
we chang your	ONVOPO
we charge	QSOOON
we collect	IMYNUN
we confirm	GMLcNN
we confirm that	LNM[OP
we could	JKOU]K
we did	SMROOP
we do	RWLMON
we do not	ORPPPP
we don't	KaLMMN
we don't hear	NUOOOQ
we ee	PPPRPO
we ee ee	PPPRPO
we eee	PPPRPO
we eee ee	PPPQPP
we expect	UONOOP
we gave	MYOPOM
we gave you	MYOPOM
we get	XNNOON
we got	DNSaMR
we got your	KPMWNT
we have	KAOlHQ
we have it	XMNOOO
we have to	VPNOOM
we have your	XPNOOL
we haven't	OXLLTM
we hear	ISSOUN
we hear noth	KVTOON
we hereby	NJOOPZ
we hereby certify	ONPPPS
we hold	MIYLNV
we hope	INMWLY
we hope to	LMQONZ
we know	PONNRT
we look	OPRNOS
we may	RWMNVF
we miss	SHMLVV
we miss you	SHMLVV
we must	UOSMNM
we must have	VNOPON
we need	aTOHHK
we need it	WONNON
we need to	KURNOQ
we need your	VPNOOM
we no	NOOWON
we no longer	NOOWON
we notic	VOPOPM
we notic that	VOPOPM
we offer	KOOXOO
we open	YUNOMJ
we owe	DMeKNP
we owe you	DMeKNP
we pay	DMeLNP
we receiv	NNRUON
we receive	PSPPPN
we said	PNUSNL
we sent	PONOPU
we shall	]ROMNH
we should	UOKOWM
we take	ZKMONQ
we thank	WOOOOL
we tried	TPNOPN
we value	PPPPPQ
we value your	PPPPPQ
we were	GNSYNQ
we will	_CEIWX
we will accept	WNOOON
we will collect	bMFLOO
we will make	OPPPPQ
we will send	KOWMPT
we wish	XLOOMQ
we won't	NYG]LJ
we won't be	NQLWON
we would	ISMNSW
we wrote	YOMRML
we wrote on	YNMRML
we ⏎	PPPQPP
we'd	SP=XZP
we'd be	VLKMXM
we'd be grateful	YNNNPN
we'd hate	LZOOON
we'd like	MJLMPa
we'd like to	JJLNPb
we'd love	YLMORM
we'd love to	VMNORM
we'd rather	OOOOVM
we'll	j"T6la
we'll add	SMLOZL
we'll be	LMNONa
we'll charge	aLJMON
we'll collect	VTLKMQ
we'll collect this	ROONOS
we'll give	JILW^L
we'll have	UMRLNR
we'll have to	WNMNNS
we'll keep	[LKSMN
we'll keep it	[LKSMN
we'll knock	RNMOWM
we'll pay	?SaMUK
we'll post	ONNSNU
we'll put	VPOONN
we'll send	JITUWM
we'll take	WaJKLL
we'll try	TLSNMQ
we'll try again	RMTNNQ
we're	5)abG}
we're here	QPPPPO
we're in	LMMNXT
we're sorry	LQZLON
we're work	KMOOXR
we've	G;A~a:
we've been	S^LLNJ
we've cancell	JMKaON
we've cancell your	JMKaON
we've got	MKXRMQ
we've got your	JLUSMT
we've had	QLRNOT
we've heard	TOMNSN
we've look	HL]LTO
we've look at	LKSOVP
we've not	QSNOON
we've put	RILMXS
wear	XHGHGk
wear a	QMNOOV
wear short	MLNNN]
wear short sleev	MLNNN]
weather	YPKSLL
weather allow	UOOOOP
weather permitt	TNMTMO
weather permitt .	TNMTMO
web	TNNPOQ
web acces	RPPPPO
web acces code	RPPPPO
website	O_EJIZ
website .	WRILMV
website :	PPPQPP
website : www	PPPQPP
website and	OUOOON
website and e	OUOPPM
wed	FIJ]QX
wed feb	QMONOV
wedd	TMVNOK
wednesday	M@GHOu
wednesday february	MMOONZ
wednesday january	RLNOPV
wee	HMMRZR
wee ee	PPPRPO
wee ee ee	PPPQPO
wee eee	PPPQPP
week	VoE?Z<
week .	AQbJIZ
week . tums	POPPPR
week . ⏎	HJWMM]
week :	NKTOVM
week ago	POPPPR
week ago .	POPPPR
week ahead	VMKWKQ
week ahead of	PMNXPM
week and	LaNNNM
week and the	L[NONN
week at	VTNNMN
week before	YOMONN
week but	POPPPR
week for	SMOPSO
week is	NXNOOO
week of	MYQJKS
week so	OPUNOO
week to	POMTSM
week ⏎	ONOQOT
weekday	MONVOQ
weekend	TQHI^K
weekend .	XKNMPR
weekly	LMZMNQ
weekly ⏎	NOQOOS
ween	OPPRPO
wees	OOOQPR
weg	RZLNNL
wegen	LONULW
wegen der	PUUMMK
wei	TPOLOR
wei jie	SONMOS
wei ling	NRQOPO
weigh	ILXOMU
weight	TPONOP
weight :	PNPPPR
weiter	DfHWMJ
weitere	HXNUNO
weken	K^MLKS
welcome	BMUMWV
welcome .	WMNONQ
welcome to	JOWRPO
weld	ZP[KNB
weld llc	ZPTNOF
weld llc ⏎	ZPTNOF
well	AB__SL
well .	TLRMNR
well as	ONPPUO
well done	AL[[MQ
well done !	HLXUNQ
well ⏎	OQPPPP
welli	TMMNMW
welli torch	RNOONT
wen	PQPQPO
wendell	LSONOU
wenn	MXMNOQ
wenn sie	JXNNOR
went	NJQRJ[
went out	ONTQOO
went through	KSNXNN
wer	UHILLb
werden	VENSKY
werden .	PNORNS
werden . ⏎	KRNUOP
werden €	WNRMOM
werden € ⏎	WNRMOM
were	Z>Wk>H
were a	PPPPPQ
were born	NOSPPP
were born before	NOSPPP
were exchang	SPQOPM
were exchang on	SPQOPM
were out	ZNPNNM
were so	JLRaOM
werkstatt	L^QKMM
wes	ONNQOT
west	SIRLNX
west ⏎	NNUPOO
western	RGLNUW
western bank	LMRQOU
western bank ⏎	LMRQOU
wet	NSMXNK
weten	JILMIj
wexcombe	XMNOON
wf	PSPPPN
wgt	OWOOOM
wharf	PONNXM
what	LTPZAT
what is	OSPPPP
what it	NOOTOQ
what to	SVMNOM
what to do	SONOOP
what we	WMMSOM
what you	SOHRMX
what you'd	MQOORQ
what you'll	FQ]OON
what's	MUIQQS
what's left	MWOOOO
what's on	NLOTQR
whatever	N^JMMP
whatever you	NWNOOO
whatsapp	NONOXN
whatsapp :	PPPQPO
whatsapp : ⏎	PPPQPO
whatsoever	OOPPPR
wheel	aNLLNL
wheeler	QTNOON
wheeler package	OUOOPN
wheeler package policy	OUOOPN
when	b[R5d8
when :	QNROOQ
when a	OOPPPR
when it	HXNOVM
when the	QWJJSQ
when we	aMKNNL
when you	aPJE[J
when you pay	UOPPPM
when your	OSOOPP
when ⏎	TONOOP
whenever	IIKMaV
whenever you	KJKMaR
whenever you like	IPNN^N
where	OZHNSO
where a	PRPPPO
where a premium	PRPPPN
where the	PQNOOS
where the data	OOOOPT
where to	PVOPOL
where you	PQPPPP
wherea	OMPPPU
wherea in	POPPPQ
wherea the	OOPPPR
wherea the company	POPPPR
whereof	KPOOOX
whereof the	MNPPPV
whereof the parti	NPPPPS
whether	JOMPNa
whether or	OQPPPQ
whether or not	OQPPPQ
whether prepar	POPPPR
whether prepar by	POPPPR
whether such	POPPPQ
whether written	PPPPPQ
whether you	NNOOOX
which	{[>]:5
which a	XONOOM
which are	POPPPR
which by	JUTOOO
which employee	POPPPQ
which i	PPPPPQ
which includ	OQPPPQ
which is	JKMZNW
which it	RNOOPQ
which it is	POPPPR
which leav	XPNOOM
which may	ORPPPP
which may be	ORPPPO
which mean	XUJNNN
which the	YPLMNP
which this	QROPPM
which would	ILN[OR
which you	KSMZNN
which you'll	IOaNON
which ⏎	PTPOPM
whichever	OQOOTN
whichever is	ONOOVN
while	DnADbH
while the	LVNNNU
while we	ONOPOU
while you	NXLMVK
while you wait	LXLNVK
whisker	MSOOTN
whitby	NQOOOT
whitcombe	XQONOL
white	MPIMDh
white ⏎	PPOSPN
white ⏎ whol	OOPQPQ
whitlock	PPMNOW
who	TCIB]a
who are	QQOOPP
who has	QLOONV
who hasn't	VRONMM
who have	OOPRPP
who have a	POPSPO
who haven't	UMNTOM
who is	OOPOPT
who need	ONOOLY
who need to	OOPPPS
who were	MNWOPN
who ⏎	ROPPPP
whoever	LTOONU
whol	OOOOPT
whol emeal	OOPLPV
whol emeal ⏎	OOPNPS
whole	KHXUUK
whole life	PKOOOX
whole of	OROTOM
whole or	ONPPPT
whole or in	ONPPPT
wholesale	PPPQPP
whom	JHTMN^
whom it	MKVOPS
whom it may	MKVOPR
whose	^NMNMM
why	UJMMTR
wi	VPMNOO
wi ⏎	SNNNOS
wi ⏎ ⏎	QMOOPU
widerspruch	ZMQLON
widerspruch ist	ZMQLON
widow	ONPPPT
wie	BLWOaP
wieder	JQVNLV
wife	OPLTQQ
wife of	OXPOPJ
wij	JF[UXH
wilfrid's	MOOOOX
will	DW~F"U
will .	WNLOOP
will accept	WNOOON
will accept £	WNOOON
will and	NNOPPV
will and testament	NNOPPU
will automatically	PSPPPM
will be	MOvK5N
will be at	HOTOOW
will be back	RNTOON
will be cancell	VPNNPN
will be charg	aZGMMJ
will be credit	FKWYOO
will be deduct	TNPNPQ
will be hand	PMKOOZ
will be impos	TPOOPN
will be in	HJWOTS
will be issu	GMVUPQ
will be kept	ONOSPR
will be made	ENaMPO
will be mail	NLNaOM
will be off	KOMOM^
will be offer	SWMOOK
will be on	EWWNUJ
will be paid	BKtFOJ
will be put	VLTNOM
will be sent	ROXNOK
will be serv	WNOOON
will be shut	NMOPOW
will be taken	ZREWNK
will be the	OUOPPM
will be turn	SPOPPO
will be used	POPPPR
will be with	EMRSOZ
will be £	UNMPPQ
will be ⏎	QQPPPO
will bring	PEaKNQ
will bring it	SHXMNR
will call	LGONMc
will call to	MLSOOW
will collect	iLEKOL
will come	JLWNKZ
will direct	POPPPQ
will disclose	POPSPO
will follow	HNIcNP
will get	LN[NOM
will give	RVORMJ
will go	ML[OQL
will go into	NNSNTO
will go to	NKTTOP
will have	HYZPNG
will have to	NWNPOM
will keep	URLOPN
will lapse	RSONON
will leave	SOMSOM
will leave your	TMNTPN
will make	OPPPPQ
will need	MWNOON
will no	SVMNNN
will no longer	SVMNNN
will not	RSDcKG
will not be	POG^MN
will not disclose	OOPSPO
will not ⏎	OPPSPN
will only	NNVOPO
will pay	KSMTNS
will provide	OQPPPQ
will reach	KLaNOL
will receive	NMKOPa
will renew	YKNOOP
will ring	TJLOMZ
will see	NVROOK
will send	GN^JOT
will show	HL_QOL
will show on	KMaMOM
will still	NZOOOK
will stop	KaKNNM
will take	QMMROT
will take all	POPSPO
will terminate	NUORPK
will then	SSMOOO
will use	POPSPO
will you	SIPONV
will ⏎	QONOPS
william	QROOPO
willow	HXMUMQ
wilmington	PQPPPO
wilt	RLMNNY
win	QKNUWK
wind	MWQMYE
wind up	MXMNTL
wind up on	MXMNTL
window	d@?^[E
window .	WMOORL
window . ⏎	VMOORL
window done	VNNQNO
window done today	VNNQNO
windscreen	O_OLQG
windshield	MSPOPR
wine	BNLKoI
wing	NUSMPN
winifr	PRRNOO
winner	NMTVNL
winter	E?CQuR
winter .	OPNOVN
winter berth	SMLYOM
winter camp	RNOONT
winter's	SMNPOT
wiped	GRHaQM
wir	]XBN9c
wir am	STLNNQ
wir bestätigen	GRJbNM
wir bitten	hEEWMJ
wir bitten um	XIJ[NL
wir den	L^MNNM
wir ihnen	>QYHYW
wir überweisen	HKfLNM
wir überweisen ihnen	JMaLON
wird	L?uC>^
wird am	ORJML^
wird am .	LJNOMa
wird der	PRMNOV
wird ihnen	GMdKON
wird vorgeworfen	^MLMOL
wird vorgeworfen am	^MLMOL
wire	QOOUPL
wire transfer	ROOOPP
wirksam	VNRNON
wirrabeen	QPLVLP
wirrabeen st	NRNWNL
wish	T[FKHY
wish to	PYLNLQ
wish to remain	NVOOPN
wish you	YJMNLU
with	eU(CNl
with $	aLNNNN
with a	MZSVNB
with a card	TOOOOO
with a full	LUONRP
with all	RTNNON
with an	QQPPPN
with any	MHOM^R
with children	OSOPPO
with dr	FKTMO_
with effect	KRUOOO
with effect from	KRUOOO
with employee's	POPPPQ
with gst	PPPRPO
with gst %	PPPQPP
with her	VMNONR
with it	OhJLLF
with its	MNMUPS
with me	XONNMO
with me by	YNNONN
with mynew	OPPSPO
with no	LYPLRL
with one	NKOOVT
with or	OOPPPS
with or other	POPPPR
with other	LHNMdM
with our	NLOOXO
with receipt	NOO[OJ
with receipt .	PPPRPO
with receipt ⏎	PPPQPO
with reference	NSOPPQ
with reference to	NSOPPQ
with respect	KLNZOQ
with respect thereto	POPPPR
with respect to	NMOROT
with such	POPPPR
with thank	DKLlMK
with thank .	MNNYON
with thank from	MNOZOM
with the	LFKR@p
with the company	POPPPR
with the disclos	POPPPQ
with the evaluation	POPSPO
with the provision	OOPPPS
with the term	POPPPQ
with their	MNOOOW
with this	LOLXUM
with this agreement	NNPRPR
with us	crJCJ4
with us .	eSHFMM
with us by	]NLNOM
with us for	LaNONM
with you	AMaTKW
with you .	JQLTOU
with you by	DJbMNU
with your	PIcARQ
with your payment	ROMTOM
with ⏎	PNOPOS
with ⏎ the	POPPPR
withdraw	QRLNWK
withdrawal	IHBHMx
withdrawal $	OOPPPR
withdrawal deposit	MOOOPU
withdrawal ending	LONOPX
withdrawal or	QOPPPP
withdrawal penalty	OPPPPR
withdrawal penalty ⏎	OPPPPR
withdrawal ⏎	KNOOPY
withdrawn	AFI~KE
withdrawn .	HLKgNL
withdrawn . ⏎	NNM[OM
withdrawn on	RNH[OO
withheld	RLRLNV
withheld $	NOWOPN
withheld $ ⏎	NOWOPN
withheld from	TNNPPP
withheld ⏎	MNOOOY
withheld ⏎ ⏎	POPPPR
withhold	MNRNOV
withhold .	ROPPPP
withhold tax	OOUOPN
within	B:jPAj
within a	NQNTPO
within a reasonable	OQPPPP
within days	UMIUHX
within days .	FNG^OW
within days i	XNOOON
within days of	PUQMOO
within days with	OOORPQ
within hour	PMVKPR
within ten	LOVNPP
within the	ONTOOQ
within thirty	SNOOPQ
within thirty days	SNOOPQ
within three	LQVQOL
within two	MMQNOY
within two week	QNROPP
within ⏎	OOPSPN
within ⏎ day	PPPRPO
within ⏎ days	PPPQPP
without	l~>6<0
without a	QqIKFD
without a current	OVOPOM
without a new	SROONN
without a valid	MWPOON
without any	RPUOOK
without further	aLMMOL
without further notice	YMNOOM
without it	IcMNML
without it .	MXNOON
without limit	POPPPR
without limit the	PPPPPQ
without limitation	OMORPS
without limitation all	POPSPO
without limitation financial	POPPPQ
without limitation the	POPPPQ
without one	MaNONL
without the	IONQWR
without the prior	OOPPPR
without the use	POPPPQ
without use	POPPPR
without use of	POPPPR
without ⏎	OQPPPP
witnes	JNOOOZ
witnes whereof	KPOOOW
witnes whereof the	NNPPPU
wm	OUONOP
wn	PUPQPK
wo	NMONOY
woche	PNNNUR
wochen	GaDJdM
woe	OMOOOW
wohnung	SOZEJS
wohnung .	QLMNNZ
wold	MTOOOP
won	EMoLJH
won !	HOeMLL
won't	=b@sHF
won't be	MOBoND
won't be able	WPMOON
won't be taken	JML_OO
won't go	OONXOM
won't open	MTOOOS
won't work	MROONU
wong	QRNOOQ
woo	SROPON
wood	XQNNNM
wood ⏎	TOOOOP
woohoo	QMSVLN
woon	PPPQPP
word	UHSJLY
wordt	_QOFJQ
wordt op	UKUKKU
work	"a~E;Y
work .	KUWQMK
work . ⏎	OWONON
work :	JOVOPS
work and	SRONOO
work begin	NONOOV
work day	PPQNOQ
work days	HM_JMT
work days .	NNNNOX
work for	QNOOPS
work hour	OONPOU
work in	FQTNTR
work on	JNYGSU
work out	TMXONJ
work out your	NNWRPL
work permit	NWOPPL
work will	QOOOPQ
work with	KXLWOK
work ⏎	NUWZKA
worker	D]SOXE
worker :	LYSLOL
workshop	MRNONV
world	NNOOOW
worldwide	MMOPUQ
worry	LTLVSK
worse	OPPPOR
worse .	OPPPOR
worse . antacid	POPPPR
worth	@ZXL^D
worth a	OROOTM
worth £	FRUOYK
worth £ .	JNVOVL
would	T^=ZKL
would be	TaKMLL
would go	M[NOLN
would have	ALMhOO
would have been	BLMhOO
would like	SIKQNZ
would like to	RGLQNa
would you	[OQMMK
would you kindly	TNROON
wp	NSORPN
wrap	ITMUTN
wrap up	LTNNVN
wren	MQNSPQ
wrist	PYNONL
writ	CaQKIW
writ .	POPPPQ
writ about	SQOOON
writ by	JWNONU
writ by january	MUOPOP
writ of	KPXOON
writ of any	OQPPPP
writ to	QSOOPO
write	VLTIJW
write to	QRPNMR
write to the	RSOOOO
write to us	ROROOO
write your	QOPPPQ
write your account	QPPPPP
written	KYHYJQ
written consent	NROROP
written consent .	NSPSPL
written consent of	NSPPPQ
written graphic	POPPPR
written notice	HVOROS
written on	WRMOOL
written or	POPPPQ
written request	QOPSPN
written ⏎	OSOOPP
wrong	SFZQMO
wrongful	OOPSPP
wrote	YOMRML
wrote on	YNMRML
ws	MKOTNV
wt	OTPPPM
wurde	M<MpIP
wurde am	NMTTNN
wurde die	[LRLNM
wv	NNONOW
ww	POPRPO
ww ew	PPPQPP
wwe	NNOROS
www	LIKOMd
www .	PPPNPS
www irs	QOOPPR
www irs gov	QOOPPR
wy	PNOQOS
x	W/Sh7h
x .	SOOQPN
x a	QOOOPR
x cm	KMNOUV
x fka	OPPSPO
x fka bison	OPPSPO
x l	MOOOPU
x l ⏎	MOPOPV
x ray	SOOUPL
x rm	PPPRPO
x rm ⏎	PPPRPO
x sr	OPPTPN
x sr ⏎	OPPTPN
x u	PPPQPP
x £	WMTLOL
x £ £	UNULOM
x ⏎	QXGYER
x ⏎ gst	PPPRPO
x ⏎ item	PPPQPP
x ⏎ lot	OOOSPQ
x ⏎ no	OPPMPT
x ⏎ ⏎	POPUPM
ximena	ZKLJNW
xo	UOOMOP
xp	NZOTOG
xx	T?SLIe
xx xx	SORMOP
xx xx ⏎	SORMOP
xx ⏎	OJSMOX
xxx	KIUMN]
xxx xx	KLTNOX
xxx xx ⏎	MNROPU
xxxx	RPJYOL
xxxxx	QNNOPU
xxxxxx	OONVON
xxxxxx ⏎	QQPSPL
y	TGQ=In
y .	LMZOOO
y b	RUOOOL
y el	MKMNO^
y m	PQPQPO
y ⏎	MKOIOa
y ⏎ ⏎	PNPJPX
y'all	UMUOLM
ya	aQHSLG
ya está	XLLVOL
yahoo	PQPPPO
yahoo com	PQPPPO
yann	UPNNPO
yard	YPNPIO
yarn	OQPQRN
yd	aRNKML
yd kvp	YSNLNL
ye	LSOQOS
ye ⏎	PUPPPL
year	C~""=e
year .	6rWEJS
year . it	MYNOON
year . the	NPUOOO
year . those	NUOPON
year . you	OTOPPO
year . your	OXNONM
year . ⏎	AQ[LVQ
year :	OSMPUL
year : ⏎	MSOROP
year a	OOPPSP
year ago	OVOPMO
year and	S[JMPL
year and month	TLONPS
year at	JWNOXJ
year end	TMTNOM
year ended	MMQQOU
year ended june	NOUNPQ
year form	QOSOPM
year from	RTOOOM
year have	NYOONN
year in	WRMNON
year is	WPOONM
year last	RPPPPO
year last this	RPPPPO
year make	NJOOOZ
year make model	OMPPPT
year march	PPOOOS
year new	LNOOXO
year new you	LNOOXO
year of	ROKPLX
year of assessment	VOOOPN
year old	MTNORQ
year old .	OROOSN
year or	PSPPPN
year protection	LNOOYN
year residential	POOOOS
year so	NXOOON
year term	OROPPP
year the	TNOOOP
year to	EYTLMS
year to date	JMTOOW
year to september	MSTOPN
year we	MXNOON
year which	NVOPOM
year will	OVOPPM
year with	MLNXOR
year you	PTOOON
year £	TPMWNK
year £ ⏎	ROMWNL
year ⏎	KNJJSa
year ⏎ ⏎	NNOOPW
year's	X]JKMJ
year's day	OYMNON
yearly	VMZIKO
yee	OKPRPT
yee ⏎	OKPRPT
yein	OPPTPN
yein ⏎	OPPTPN
yellow	ZULNMK
yellow ⏎	OSOPPO
yes	JaFFkC
yes by	NMOOYM
yes no	ONPPPS
yes no ⏎	OOPPPR
yes ⏎	MTOOOQ
yet	QWHPRN
yet .	LXNNMT
yield	OPPPPR
yield earn	OPPPPR
yk	PSPQPM
yo	VPMONP
yo m	POPPPR
yo m c	POPPPR
yo ppd	POPPPR
yo ppd .	POPPPR
yo ⏎	PPPQPP
yoga	KWNMVM
york	WLLEN^
york ny	VSONPJ
york ny ⏎	UTONPJ
york ⏎	QOPOPQ
yorkshire	OSOPPP
you	"~~k+"
you !	QJSWKQ
you ! !	OOOUPO
you ! please	PPPQPO
you ! ⏎	WOOMOO
you .	KE]QNT
you . please	PPPTPN
you . the	WSMMOM
you . ⏎	URRMMM
you :	HUWNNQ
you ?	RQTHWK
you ? cancel	]LNOKO
you ? ⏎	NQOMTR
you $	DIpPMG
you $ ⏎	JKaRNK
you a	LOSPRP
you accept	IMYOOR
you acknowledge	OOPPPR
you again	OPOPPS
you agree	QOROPP
you agree to	PPPPPQ
you agree with	POROPO
you already	PPOSON
you an	SPOOPO
you and	TLOQNQ
you and please	OPPTPN
you and your	OQPPPQ
you another	OVOOON
you apply	NNOPPV
you are	V<TECr
you are entitl	HNUOOV
you are hereby	UKOMPT
you are not	HZUVNF
you are request	SSONON
you are requir	PLMOOY
you are to	LNRPOU
you are ⏎	POPPPR
you as	NURNRK
you asked	XQIVLL
you asked .	TRNOON
you asked us	TLLSOR
you at	KHbMSK
you at the	IKbOMN
you authorize	QPPPPP
you authorize us	QPPPPO
you back	OITOWM
you be	QROOQN
you believe	LYOPNN
you book	EKMNaT
you book by	INNO]P
you both	YMMOOO
you bought	G]MMKW
you bought a	MYOOMO
you by	CHlLOM
you by .	TNNTOO
you by february	JLZNUL
you by january	VNTNMM
you by or	PPPPPQ
you call	WNONNP
you came	PPROOO
you can	L[?]5h
you can apply	QROOPO
you can ask	XMNOON
you can change	NNPOOW
you can choose	MQUOOO
you can do	TTOPOJ
you can get	KONWOQ
you can give	SMNNLX
you can go	OSOOPO
you can pay	VMNOMS
you can pick	TQOONN
you can still	SPOLTN
you can stop	NJL^RL
you can switch	URNNMO
you can't	CZHJ]T
you cannot	PPPPPQ
you chose	WJVNNM
you come	OPPRPO
you come again	OPPRPO
you could	KTLO]I
you could have	KHONaP
you did	PONWNN
you didn't	VNQNOO
you disagree	TKPOOR
you do	ISTQMR
you do not	KJVSNT
you don't	JaYMMG
you don't have	LKZNSM
you don't need	ROUMNN
you down	UTKLMS
you down for	SRMMNS
you drove	ZPNMNN
you each	MOVOOO
you earn	RKRNNU
you fail	OOPPPR
you fail to	OOPPPR
you fancy	NUNOOQ
you fly	LVNPMS
you for	HO^Z<U
you for being	OPOONU
you for choos	QSNUOJ
you for shopp	MNTPOR
you for the	NO^RLG
you for your	LJMRM]
you from	RUNOON
you gave	OQVMMQ
you gave us	PPTOON
you get	RDeLLM
you go	JWPVMK
you go .	JTNVOO
you got	LSOTOO
you had	JMHRTZ
you had a	LPOPWN
you had £	SNKNOX
you have	kP<BMZ
you have a	VKIMKa
you have already	QPNSPO
you have any	MVONPP
you have been	EMTL^Q
you have days	RMONOT
you have not	TMOOOR
you have the	QUOOPL
you have to	TOLPPR
you have until	XMMNSN
you haven't	N_IMJT
you hereby	POPPPQ
you hereby agree	PPPPPQ
you hold	HRUTOM
you if	OROOOR
you if ⏎	POPPPR
you in	LNFVTU
you in for	NQOOOS
you keep	RROPOO
you kindly	RRQNOM
you know	TXQMMI
you know you	MUSONN
you left	^HULNJ
you left with	RKYMOM
you let	aKONNM
you like	LOJLdK
you like .	KNLNaM
you live	QPPPPP
you made	OLOWOP
you make	QNOOPT
you may	:mEPQS
you may also	RRPPPM
you may appeal	MOOUPP
you may ask	NSTNOM
you may be	MSOOOS
you may have	PROOOQ
you may need	NLOO^K
you may not	ORPOPP
you may pay	UNOOPN
you may renew	MPOMOY
you might	NROPPQ
you moved	H[ZLNJ
you moved out	LOaLPN
you must	XZMJNI
you must have	M[MOOM
you must pay	RPPPPO
you need	NXGVKR
you need not	MLN_OK
you need to	XTLKNO
you no	KZNTNK
you no longer	LWOTOK
you now	HLJ]NW
you now have	JNLWOW
you on	4T~B?O
you on a	PPPPPQ
you on february	SOQOOO
you on january	GSVMKY
you on march	MSTNNO
you on or	LL_OOK
you on the	N[MONM
you only	TPOOPN
you or	PNNNUQ
you or any	NOPPPS
you or your	QOOOPQ
you order	MHKMaR
you order by	KONO[N
you overpaid	MNWNPP
you owe	rE>UQF
you owe $	]NLLOM
you owe us	GLK_UN
you owe ⏎	YONMOM
you owed	QOMVON
you paid	@HQ_La
you paid $	EOXTPP
you pay	VZQILK
you pay by	SSONON
you pay for	OQSOPO
you paying	MKOP[O
you please	QOOVPL
you please come	OOPUPM
you purchas	MZNNNN
you qualify	OPSOPO
you qualify for	OPSOPO
you r	OOUQON
you receiv	TORNPO
you receive	ONOPPU
you return	NWJUON
you ring	ULMNXM
you ring us	VNOPOO
you said	_PKNKM
you save	OUOPNN
you say	IURMQQ
you shall	POPPPQ
you shall and	PPPPPQ
you should	SMWLMQ
you sign	WVFGSR
you sign the	QSLNPQ
you sign up	JYMNUM
you start	KQXOOM
you stay	SROONO
you still	SYKMMN
you still have	TTMNOM
you take	OROPPQ
you that	UVQMNI
you that the	UTONOL
you the	MHhIKO
you think	IITNM_
you this	UMOOPP
you through	JYSMTI
you through to	MYNOON
you to	JaCeII
you to pay	ONI]ON
you to stay	J^NONL
you told	PROROM
you told us	PROROM
you took	JbPMLK
you took out	MZOONN
you two	YQNOKL
you until	WPMOOM
you up	MYNMUJ
you up to	MYNMUJ
you use	STOONM
you used	SKaJOM
you used .	KOYNPO
you wait	FWWLUJ
you wait .	KQROVM
you want	UKGLQ[
you want a	MQOOMX
you want to	NMNOSU
you were	iB=hHG
you will	B^dMIF
you will be	KZPNON
you will get	LN[NOM
you will have	GTaNOL
you will need	NUOOOO
you will not	OMNXPN
you will receive	NMKOP[
you wish	MYNOON
you wish to	MYNOON
you with	TOOOOO
you with the	POPPPR
you won't	RHNZTK
you won't be	RPI[NL
you would	JTTOOO
you write	MQUOOO
you £	9M}FIN
you £ .	PSROOM
you £ ⏎	FM^MOT
you ⏎	R[MUHJ
you ⏎ have	PPPQPP
you ⏎ please	OOPVPM
you ⏎ ⏎	QPPRPN
you'd	R]HDOV
you'd be	LUNOTN
you'd have	IZSOOL
you'd have to	M[NOOM
you'd like	SVLMQM
you'd like a	PLNOYM
you'd like to	USNOJQ
you'd pay	MQMOWO
you'd rather	SFPKL_
you'll	"~~83P
you'll be	F]]GJP
you'll find	LQTOMS
you'll get	HR]NNM
you'll have	HL^MMS
you'll need	N[MNNM
you'll need a	OTOPPN
you'll need to	PVOOPM
you'll receive	MVUOOK
you'll see	IO_MOM
you're	YvKK(S
you're a	RSOQOM
you're entitl	MVVMOL
you're free	SROOON
you're free to	NTOPQO
you're in	MOUNOQ
you're on	_PJPKK
you're out	[NLNOM
you're using	NPOOPS
you've	R~TH5:
you've been	T[OJMI
you've got	^KPMLO
you've had	PdLMHK
you've paid	QLUQNO
you've still	NXNONO
you've still got	NXNONO
your	*~~Q""
your %	SQNOOO
your .	MH[SUH
your . ⏎	RMTLVK
your $	RH]QMK
your aadhaar	OLOOPW
your aadhaar no	OLOOPW
your acces	URMOOM
your acces to	URMOOM
your account	K"{aAX
your account .	NLVRMQ
your account :	NQPPPR
your account and	QOROPO
your account at	NPPPOS
your account by	KOaNOM
your account for	QOOPPQ
your account is	AINnOK
your account number	NPPOPS
your account on	NI[LNT
your account or	QPPPPP
your account up	YNOLOO
your account with	XMNOPO
your account within	LOTMPT
your account ⏎	PNOOOT
your addres	NWTOOJ
your adjust	POPPPR
your adjust gros	POPPPR
your agent	LTXNNK
your agreement	J[OOON
your annual	TMLNOV
your application	RQQKNR
your application for	ZMNNPN
your area	JOMO_L
your auto	ORPPPP
your auto policy	PRPPPN
your average	QPPPPP
your badge	L]TMNH
your balance	EVTQLT
your balance .	KXQMMR
your bank	W<~RB9
your bank .	PXKUML
your bank account	^NOMOJ
your bank by	AMiLNN
your bank detail	IN]OOO
your bank on	aIMPNK
your bill	UTFdKB
your bill .	QPPPPP
your bill automatically	RPPPPO
your bill is	SPPPPN
your bill of	QOLUOO
your bill online	RPPPPO
your bill ⏎	SOOTOL
your birthday	MNMN]M
your birthday .	OQOPRO
your boiler	LTMOMV
your bond	PMXNON
your busines	TMLGXS
your busines !	VPOJPR
your busines .	NNMMYQ
your car	VTLPQI
your car loan	WMLRON
your card	e?_a7D
your card .	RK[JNO
your card and	PMYNMN
your card by	EMgLOM
your card ending	]JMNOO
your card on	]HRRKL
your card will	ZRJMNO
your case	SMUONN
your certificate	OWOOOM
your check	QLRNOT
your check .	QPPPPP
your check or	UOPPPL
your cheque	_LKPNL
your child	QMQMPT
your child's	QOTNOO
your claim	<H{HNL
your claim .	NPTPPO
your claim for	ILgKOK
your claim was	IN[OPN
your clean	JNMROY
your code	NQMOUQ
your computer	NWOOPO
your contact	MUOOOQ
your contact lens	NUOOOO
your contract	OROOPQ
your contribution	KORNPW
your correct	QOPPPP
your council	SOSOPN
your council tax	SOSOPN
your course	OOPOOT
your cover	LRTNNR
your coverage	RSOOPL
your coverage .	PRPPPN
your credit	RIJZOQ
your credit file	VMLROO
your current	YLLKNU
your current account	MNNOPX
your declaration	OSPPPN
your deductible	SPNOOQ
your deposit	ZLVMLK
your detail	NVOOPN
your document	XNNOOM
your door	LMZNQN
your driv	OTOPON
your driv licence	OTOPON
your e	IRLQOY
your electric	SPPOPN
your electricity	RNSNOP
your electricity bill	VPMOPO
your email	QQPPPO
your email addres	RPPPPO
your employer	DNO[NV
your employment	NUMOOS
your employment with	NTMOOR
your energy	M[NOLN
your energy bill	POPPPQ
your entitlement	RVMOOM
your entitlement to	NWNOPO
your estimat	QULOOP
your estimat tax	KXMOPR
your faithfully	OMOOPV
your faithfully ⏎	OMOOPV
your family	PSMSON
your final	VJORNQ
your financial	OPPPPQ
your first	?LMJnO
your first aid	OQNONU
your first name	POPPPR
your fixed	RUOPOL
your flight	TNSOOM
your for	MQSMPR
your fourth	TQMOOO
your free	WRMOMN
your free month	VRNOLO
your full	QQPPPO
your half	dQGLKM
your hand	TKUONN
your health	MMLXOS
your home	YRJKVJ
your home and	ZLOOOM
your home or	ORPPPP
your hour	MXTOOI
your hous	MSTOPN
your house	RMSOOP
your household	MLNONa
your id	KTNOOV
your in	TKNOTP
your income	ONOPPT
your information	JHLQOc
your information only	LNMRPW
your insurance	QUMNPO
your insurer	TZIQOI
your is	PQRNON
your january	ROQQON
your landlord	KJ_OON
your last	SKATRZ
your last bill	QPPPPP
your lease	JbMONJ
your letter	LSMXOM
your licence	QaLRNG
your loan	JSMNNZ
your local	PNOOTP
your locker	LVLNVM
your medical	KPNWPP
your membership	JaMNMM
your meter	POOPPR
your mind	YRLNOM
your minimum	NXONOO
your minimum term	LXOOOO
your money	IWSNNQ
your month	EqJMHL
your monthly	TJVOLQ
your monthly payment	RNVNOM
your mortgage	LVNWLM
your mother	UMNOPQ
your name	LMHN_S
your neighbour	MNSMXM
your new	nKANKM
your next	[HFQ[K
your next bill	VOMRON
your nominat	KO[NON
your number	YQJNLR
your old	ET_LOM
your on	JMaOPM
your order	QH[QJR
your ordinary	UJVNOM
your own	ETPFS^
your passport	LQSUMN
your patronage	OOPOPS
your patronage ⏎	PPPQPO
your pay	XG[LKO
your pay on	TNSNOO
your payment	ZO@aOI
your payment .	NOMUPQ
your payment by	SPOOPO
your payment making	SPPPPN
your pension	]ISMOL
your personal	NROOPQ
your phone	PORQTJ
your photo	TPSNMM
your pin	IRUOOS
your place	TOMOQP
your plan	PTSUKI
your pocket	SSNPOO
your policy	PVMNOO
your policy .	ORPPPO
your policy and	PRPPPN
your policy is	PTOOPN
your policy ⏎	OVPPPL
your power	PONNVO
your premium	OTPPPN
your present	VOLNTM
your price	MTNNUO
your railcard	NRNIO[
your rate	NSUOOL
your record	QGGUN^
your record .	OMMYOO
your record www	PPPPPQ
your record ⏎	TLNMOV
your reference	POPOPR
your refund	KO[MPN
your registration	OUNOPO
your rent	LTMUOO
your rental	MUTOOL
your representativ	POPPPQ
your representativ are	PPPPPQ
your representativ to	PPPPPQ
your representativ who	POPPPQ
your request	MKRMOZ
your request for	LLNOOa
your responsibility	RONNPR
your return	PGeKLN
your return .	RNROPO
your right	QVNOOL
your right to	QTOOON
your roof	NNMOVR
your room	URNNOM
your salary	^KPLOK
your salary on	SLWNOL
your saving	VMONOP
your say	OMOPNW
your school	NPWOPM
your seat	YJKMaI
your second	NLSOOT
your service	OQRMOQ
your share	TN[INL
your share of	NNXMOP
your shed	JPVOOR
your sincerely	OIQKN^
your sincerely ⏎	HMTMO[
your smart	PNPOOS
your social	QOOOPR
your social security	QOOPPQ
your son	SOPNPQ
your spouse	POPPPR
your state	LPWOPN
your state pension	LOWOPO
your statement	HOOOP[
your statement is	OOPPPR
your street	IIMNfM
your student	INTNOW
your subscription	aMHRNK
your supply	TNNOOQ
your switch	GLWOUR
your tax	QHMMMa
your tax return	UOUKOM
your tenancy	LaNOOL
your three	P[NMMM
your ticket	HQXWML
your time	PPRNTL
your to	SGaMSI
your total	RQOOPO
your total tax	QOPPPP
your trip	MONONX
your trust	SPOOPP
your two	QXLSML
your two year	NWOOON
your usage	POPOPR
your varifocal	NLWSNN
your varifocal are	NLWSNN
your vehicle	YSNONJ
your visa	QMYMNN
your wage	INaILT
your wage on	POVNON
your water	TKMNST
your way	OOOPPS
your website	OUOPPM
your website and	OUOPPM
your will	RSNOOO
your will be	OTOPOO
your window	RRMOSM
your windscreen	RQNORN
your work	NUSOOM
your yearly	WIRLOT
your £	EZSYJL
your €	RSLSNN
your ⏎	JRLWNS
your ⏎ coverage	PRPPPN
yourself	FRVLLZ
yr	RQSLNP
yrs	LVMOPR
ys	NOPOPT
yt	OTPSPK
ytd	JLaROG
ytd deduction	NOWOPM
ytd ⏎	MN]OPJ
yu	RSPOPL
yusuf	PWOOOK
yy	ONPQPR
yy ⏎	ONPQPR
z	DFTQMd
z %	PPPRPO
z gst	OOPPPR
z gst %	OOPPPR
z ⏎	LLNROY
za	QPSOOM
zahlbar	dE>nIA
zahlbar bis	EKFvMG
zahlbar ohne	^NMKMN
zahlbar ohne abzug	^NMKMN
zahlen	JN]RLL
zahlen sie	WQOKNP
zahlen sie spätesten	[NKNON
zahlung	VDIeIO
zahnärztliche	WONNOO
zahnärztliche abrechnungsstelle	WONNOO
zainab	NRNVPL
ze	OOOOOV
zeit	QISNOW
zeitraum	aKPLON
zeitraum ⏎	]LMLOO
zero	ORDPWT
zero .	GNNVUR
zero or	POPPPR
ziehen	kGILMK
ziehen wir	_KMNNN
zinsen	IL^MNQ
zip	NLNOO[
zip code	PLOOOW
zip code :	OOPPPS
zip code social	POPPPQ
zip code ⏎	ONOOPU
zip or	OOPPPS
zip or foreign	OOPPPS
zj	PPPQPO
zj t	PPPQPO
zona	WNMNOQ
zone	V^HVKD
zone on	QMNYNN
zone ⏎	TQMVOJ
zr	OQPQPO
zr ⏎	OQPQPO
zrl	NOPSOQ
zrl %	OPPSPO
zrl ⏎	OPPUPN
zrl ⏎ ⏎	PPPQPP
zs	ONPPPT
zu	UEgGJN
zu .	FSYJNW
zu haben	TLJYNN
zu haben .	TLJYNN
zu ihren	LJcLNL
zu ihren gunsten	FLfMOM
zu viel	INaNOO
zu viel entrichtet	IOaNON
zu zahlen	NOMYOO
zum	PhHJY=
zum .	VYNJa=
zum . februar	VKLNYM
zum . januar	QKRM[J
zum auf	NL]MNN
zum möglich	VMRNOO
zum möglich .	VMRNOO
zur	IJIPLh
zurück	FMOTK^
zurück .	FMOTK^
zurück . ⏎	JJTNOZ
zwei	OUPMSL
zwei wochen	RPLOUN
zzz	RNMMPU
£	~"~~}"
£ !	ONNOXN
£ ! ⏎	ONNOXN
£ .	~?V=S1
£ . it	[MMNOM
£ . the	YLMNSL
£ . ⏎	XHdE[=
£ :	_IMNON
£ a	GeKE_E
£ a head	VNNOVI
£ a month	=qJKRJ
£ a week	QTQOMN
£ a year	LKONQZ
£ and	p?VPP;
£ at	SMaFQJ
£ by	TJIORX
£ by february	]MMNMM
£ cost	XOONOM
£ cost £	TPOOPO
£ due	DMKhNN
£ each	_PLKOK
£ each .	[LMMRM
£ fall	UOOOOO
£ fitt	NMKM_N
£ for	u@SFME
£ for the	aHQNJP
£ from	_IPKRJ
£ has	aLLQNG
£ has been	XNOROJ
£ if	RIKMdI
£ if you	ENMOeL
£ in	JSQYPJ
£ in credit	INTVOO
£ in full	WONOON
£ is	SPaGHL
£ is due	QOQNPR
£ is still	TSNONN
£ january	]PLMNL
£ january ⏎	]PLMNL
£ left	UNRNOM
£ make	QMNVOO
£ make £	QMNVOO
£ march	]NMNNL
£ march ⏎	]NMNNL
£ must	WOMOON
£ must be	WOMOON
£ of	MUSMON
£ off	HLNNgJ
£ on	_KNWKG
£ on december	UNMROO
£ on january	EVN]NL
£ on march	POTORL
£ on the	ULNNOT
£ or	QPNNXK
£ or £	ULOOTM
£ paid	HLOdMM
£ payable	WNJWNK
£ per	LSLOUQ
£ plus	aMNMNJ
£ receiv	GLMbON
£ should	QOWMNN
£ so	aMMLOO
£ surcharge	TPOOPO
£ surcharge £	TPOOPO
£ this	MPXMOO
£ to	bJRNDO
£ to £	QMPXIR
£ was	IMIcQM
£ will	XFjIKE
£ will be	OHiLLG
£ will go	UORNOO
£ with	TNPMUK
£ £	dLONLF
£ £ ⏎	]MPOMK
£ ⏎	~0Uj;7
£ ⏎ a	JN[JOT
£ ⏎ balance	NLLVNU
£ ⏎ by	NPNXON
£ ⏎ cost	POOUON
£ ⏎ final	SOSLPP
£ ⏎ first	[PMMNM
£ ⏎ if	UTNNOL
£ ⏎ instalment	QNOOOT
£ ⏎ interest	NONMOX
£ ⏎ less	ZOLMON
£ ⏎ march	aNMNPJ
£ ⏎ new	PTONOP
£ ⏎ paid	JOL^ON
£ ⏎ pay	YONMNN
£ ⏎ payable	ENiENR
£ ⏎ please	WNLUNK
£ ⏎ settlement	^NQJMM
£ ⏎ surcharge	POOUON
£ ⏎ term	OONVOO
£ ⏎ the	INMZOT
£ ⏎ this	NTONTM
£ ⏎ to	NMTWNL
£ ⏎ total	FPaFM[
£ ⏎ vat	POONOT
£ ⏎ we	RQZJMK
£ ⏎ we'll	MOXMMR
£ ⏎ you	UEHIVa
£ ⏎ your	SLKZOM
£ ⏎ £	eLIPIK
£ ⏎ ⏎	TKKMNZ
º	KNONO[
à	{]0@PH
à défaut	[MNMON
à h	ZCHSJ_
à h .	RGLKLd
à la	aLHGVR
à partir	PKNMUT
à payer	aMJGOS
à payer €	[NNNOL
à régler	YHK_MH
à régler avant	XLMVNK
à votre	RU]HMG
à votre charge	TYMMOK
à échéance	GYMXNM
à échéance le	MZONNM
à €	aOAI]I
à € .	RTGQUM
é	OMOQPU
é ⏎	OMOQPT
échéance	A]HeMH
échéance le	FZMWNM
était	NKUYML
étranger	M]NNOL
étude	aLNMON
étude de	aLNMON
été	>A_rIF
één	TWNMNL
être	TKNMYM
ó	JRXOPN
último	SaNKNJ
über	LINoJE
über einkommensteuer	OMaLOM
über einkommensteuer ⏎	SNVMOM
über €	IHImLM
übergeben	JM^MNN
übergeben .	JM^MNN
überweisen	W?iRJE
überweisen ihnen	JMaLON
überweisen sie	eGEYMI
überweisung	aDSSKK
überweisung bis	^MMNNM
überwiesen	CMgMNM
überwiesen .	GO]OOO
क	ONOOPU
जन	OMOOOW
जन म	OMOOOW
जन म त	ONOOPU
त	OMOOOW
त थ	ONOOPU
त थ dob	ONOOPU
थ	OMOOOW
थ dob	ONOOPU
थ dob :	ONOOPU
ध	ONOOPU
न	NMOOOX
प	ONOOPU
भ	ONOOPV
भ रत	ONOOPU
म	OMOOOW
म त	ONOOPU
म त थ	ONOOPU
य	OMOOPV
र	NLNNOY
रत	ONOOPU
ल	ONOOPU
व	ONOOPU
ष	ONOOPT
स	ONOOPT
€	~"~~A"
€ .	n1~/_/
€ . das	QMWMOO
€ . ⏎	LB~BLD
€ a	[LPMNM
€ a week	XLQNON
€ and	_KLOOL
€ by	]NLONL
€ en	GKcSNK
€ for	YLNQQL
€ from	PUGRVL
€ in	KL_NOM
€ is	RLYNOL
€ ist	NMK^NN
€ jusqu'au	[NNMNN
€ off	LMMN^M
€ par	RK_KLN
€ per	L^KMVH
€ pour	YKLULN
€ si	[NMMON
€ until	TJMOYM
€ will	KNZOPO
€ wird	ILhINL
€ zu	YJULNN
€ €	XMMJNV
€ € ⏎	XNMJOU
€ ⏎	~"AZ14
€ ⏎ amount	MONTPR
€ ⏎ bereit	WNRMOM
€ ⏎ bitte	aMILOM
€ ⏎ ce	ZONKOO
€ ⏎ date	XMLUOK
€ ⏎ gesamt	]NLLNN
€ ⏎ mithin	UNSMON
€ ⏎ the	MKTSUL
€ ⏎ to	K_LNMO
€ ⏎ total	VPLINW
€ ⏎ tva	UOLLOT
€ ⏎ u	OOZLON
€ ⏎ we	TNTMNO
€ ⏎ wij	ENUZOO
€ ⏎ wir	YNNMOO
€ ⏎ you	SNKUPN
€ ⏎ zahlbar	ZOMLOO
€ ⏎ à	bNLIOM
€ ⏎ €	aNMLON
€ ⏎ ⏎	?MRXNa
₹	c=fKR=
₹ ⏎	QI]OUE
⏎	)~'"a~
⏎ !	ROSPPM
⏎ %	UCKTfB
⏎ % gst	PPPRPO
⏎ % of	PSPPPN
⏎ % off	KLNNbL
⏎ % ⏎	OPPTPN
⏎ .	6U9E@~
⏎ . .	OOOSPP
⏎ . am	OYOOOJ
⏎ . date	OMPOPV
⏎ . definition	POPPPQ
⏎ . govern	NSPPPP
⏎ . i	NNOPPU
⏎ . in	QPPQPO
⏎ . maintenance	NVPPPM
⏎ . name	OMPOPV
⏎ . other	PQPPPP
⏎ . registration	OUOPPN
⏎ . rent	KXOOOO
⏎ . security	NVPPPM
⏎ . term	LSOOOS
⏎ . termination	MRPPPQ
⏎ . the	LZLONR
⏎ . to	OOPPPR
⏎ . use	NTPPPO
⏎ . utiliti	MRPPPQ
⏎ . you	ONNOPV
⏎ . your	OPNPPS
⏎ . ⏎	N[OXOB
⏎ :	CFFbJe
⏎ : :	LMNXOR
⏎ : a	OTPPPN
⏎ : am	NON[OK
⏎ : pm	OPOOPS
⏎ : sho	PPPRPO
⏎ : ⏎	ILMJNf
⏎ ;	MOOOOW
⏎ ; ⏎	PPPQPP
⏎ ?	POPQPP
⏎ $	eS<GKZ
⏎ $ $	LMROOW
⏎ $ deductible	ORPPPO
⏎ $ each	PSPPPN
⏎ $ form	OPPPPR
⏎ $ on	TMMUOM
⏎ $ ⏎	SNNBIf
⏎ a	JZh=@W
⏎ a %	UOOOPO
⏎ a .	MWNOOQ
⏎ a b	QPPPPP
⏎ a c	XILWOM
⏎ a chara	ZNSNOH
⏎ a cheque	LOZMOO
⏎ a ee	ONPPPT
⏎ a late	TPOOPN
⏎ a m	QPPPPO
⏎ a new	MWNONQ
⏎ a pass	MVOOPO
⏎ a second	WOONON
⏎ a summary	RPOOOP
⏎ a ⏎	NONROT
⏎ aa	NJZNOQ
⏎ aa ⏎	OMOOPV
⏎ aanslag	YMKSNN
⏎ aanslag afvalstoffenheff	OONWOO
⏎ ab	LLTNOW
⏎ abc	NQOPOS
⏎ abn	ROQOPO
⏎ abn ⏎	ROQOPO
⏎ abonnement	[TLKOK
⏎ about	PSPPPN
⏎ above	JLOOZR
⏎ abrechnung	JMaMNN
⏎ acc	QOMTPO
⏎ accept	KOUQPP
⏎ acces	MQOROR
⏎ accident	OTPPPN
⏎ accordance	OOPSPP
⏎ accordance with	OOPSPP
⏎ account	[FEMGf
⏎ account :	OORMOT
⏎ account for	ROJWON
⏎ account holder	POOOPT
⏎ account information	SPPPPN
⏎ account name	NNMNO[
⏎ account no	QROMPQ
⏎ account number	VJKIN^
⏎ account statement	MOOOPU
⏎ account summary	PONOPT
⏎ account type	OOOPPS
⏎ account ⏎	OUOUMK
⏎ acct	^NLNNL
⏎ ach	MOVMPQ
⏎ acknowledg	OPPSPO
⏎ acknowledg that	OOPSPO
⏎ activity	SOOTPK
⏎ actual	MPWOPM
⏎ add	YONNON
⏎ addition	NOPPPS
⏎ additional	QTMNOR
⏎ additional information	PQPPPP
⏎ addres	MYLDM^
⏎ addres :	QRNFO[
⏎ addres ⏎	OTPPPM
⏎ adjustment	ONONOW
⏎ adjustment note	OOONPT
⏎ adjustment shown	OOORPQ
⏎ admin	]MQKNL
⏎ admin fund	SOPOOO
⏎ admission	RMOMPT
⏎ admit	MWOPOO
⏎ admitt	OKONO[
⏎ advance	INVOOT
⏎ advisor	OPPMPT
⏎ ae	LONRNV
⏎ ae ae	PPPQPP
⏎ affiliat	OMPTPQ
⏎ after	SYQFON
⏎ after that	PUMMSN
⏎ ag	OVPQPJ
⏎ age	NLOOOY
⏎ agent	NSPPPN
⏎ agm	SMUOOL
⏎ agre	XOTMNJ
⏎ agre to	ORPPPP
⏎ agree	PNPPPR
⏎ agreement	WRORKK
⏎ agreement .	NSPPPO
⏎ agreement ⏎	OOPPPR
⏎ ai	OPPSPN
⏎ aid	NOOUOP
⏎ air	PPPPPQ
⏎ airport	JOO[OO
⏎ ak	OPPSPN
⏎ al	LCNKMk
⏎ all	FLVNSW
⏎ already	MNTMWM
⏎ also	VSOOOJ
⏎ alter	MKMMN^
⏎ alter saldo	NLNNN]
⏎ am	LQJLaM
⏎ am .	ORLN[J
⏎ amende	[NNMNN
⏎ amende minorée	[NNMNN
⏎ american	OOPPPR
⏎ amount	KDXvE?
⏎ amount :	PMOUOP
⏎ amount $	WNQOOM
⏎ amount due	[SJMNM
⏎ amount paid	RPNQOO
⏎ amount payable	JMTZOL
⏎ amount receiv	KNK^PN
⏎ amount rm	OOPTPN
⏎ amount to	ROOOPQ
⏎ amount you	NRMXPL
⏎ amount £	KORVPO
⏎ amount ⏎	KNZNOP
⏎ an	TUQGHW
⏎ anastasia	OOPPPR
⏎ anastasia hodg	OOPPPR
⏎ and	RGKOMa
⏎ and a	RPPPPO
⏎ and ⏎	ORPSON
⏎ andrea	HWPRPO
⏎ andrea kropp	HWPRPO
⏎ ane	ONOONW
⏎ angel	MOOOPU
⏎ angel brown	MOOOPU
⏎ anke	LYKMBa
⏎ anna	PQPOPQ
⏎ anneli	WKJJRY
⏎ annual	AXFPHi
⏎ annual assessment	WOOOPL
⏎ annual meet	SMOOOS
⏎ annual mileage	PRPPPO
⏎ annual percentage	LOPPPV
⏎ annual premium	OQNOOU
⏎ annual service	PNNVOO
⏎ ant	OTPMPO
⏎ anti	NXPOPK
⏎ anti theft	ORPPPO
⏎ any	HaMONQ
⏎ any street	POPPPQ
⏎ anyone	XKNNIW
⏎ ao	NNOTOQ
⏎ app	POPQPQ
⏎ applicable	OQPPPQ
⏎ applicant	AOaHN_
⏎ applicant :	DO]INZ
⏎ application	JRNWOQ
⏎ application for	QRPPPN
⏎ apply	OPPPSN
⏎ approv	OPPSPO
⏎ apr	VONLOR
⏎ april	SKPMOV
⏎ april ⏎	ONOPPV
⏎ apt	SYOOPG
⏎ are	OMOOOW
⏎ are you	OOPPPS
⏎ arrear	QIT[MI
⏎ arriv	LJ[QMQ
⏎ arrival	IOOGOc
⏎ arrive	MMNQOW
⏎ art	OROOOR
⏎ as	AHaNHa
⏎ as a	LMSUNQ
⏎ as agre	WLVNMK
⏎ as at	NNOOPW
⏎ as the	LOVOPP
⏎ as you	EXVTNK
⏎ ase	OOPRPP
⏎ ash	PPPSPN
⏎ ask	OMNNRV
⏎ assessment	QMNTNR
⏎ assessment year	NNOSPR
⏎ assignment	MXSLOM
⏎ association	NQPPPR
⏎ ast	OPPQPR
⏎ at	VSNLSJ
⏎ at any	OSPPPO
⏎ at its	NOTOOO
⏎ at the	WNLNTL
⏎ atm	NOOOPU
⏎ attach	PQPPPP
⏎ attend	SNPOPP
⏎ attend physician	OOPOPS
⏎ attention	OSOOPP
⏎ attn	RPPPPO
⏎ attn :	RPPPPO
⏎ au	NJXKLZ
⏎ auf	QLTOTM
⏎ aug	NUNOOQ
⏎ august	NOPPOT
⏎ auszahlung	<JvKLL
⏎ authoris	LSNNOV
⏎ authority	OTPPPN
⏎ authoriz	OOPSPO
⏎ auto	MWHaNG
⏎ auto insurance	PTPPPL
⏎ auto loan	VNIUON
⏎ automatic	UPPPPL
⏎ automatic payment	TPPPPM
⏎ automatically	ROPPPP
⏎ automobile	OSPPPN
⏎ automobile policy	OSPPPN
⏎ autopay	TOMUNN
⏎ autopay is	WONNOO
⏎ av	MOOUPP
⏎ available	UNONOP
⏎ available to	ROPPPP
⏎ average	M[QNGR
⏎ average daily	RPPPPO
⏎ avis	_JIEM]
⏎ avis d'échéance	^NMJON
⏎ avis de	[NNNOL
⏎ ay	OSONOQ
⏎ b	NaJVLF
⏎ b .	R[NQOE
⏎ b employer	POPPPR
⏎ b gst	OOPTPN
⏎ ba	OWPMON
⏎ back	LTNNOV
⏎ baggage	MOONOW
⏎ balanc	XONMOO
⏎ balanc payment	XPNMON
⏎ balance	HT6~DL
⏎ balance :	JWL[MJ
⏎ balance $	ONSSON
⏎ balance brought	PONVON
⏎ balance due	XNNHOT
⏎ balance forward	QPOSPN
⏎ balance nil	LNM[PN
⏎ balance owing	YPOLPM
⏎ balance £	SMLZOL
⏎ balance ⏎	MOOQPS
⏎ bandar	OOOXPK
⏎ bandar baru	PPPQPP
⏎ bandar mahkota	PPPQPO
⏎ bandar puteri	PPPRPO
⏎ bank	PKSLLZ
⏎ bar	OOORPQ
⏎ bar wang	OPPRPP
⏎ base	[LLLNS
⏎ based	RSOPPM
⏎ based on	RSOPPM
⏎ basic	NPvHM6
⏎ basic pay	NOZOOL
⏎ basic salary	ONaOPH
⏎ battery	LROOTP
⏎ be	MTOQOP
⏎ because	LRVRNK
⏎ because you	ISQUOO
⏎ before	UNNKOU
⏎ beginn	KNJLOb
⏎ beginn balance	INLNO_
⏎ bei	]ISILQ
⏎ being	NOORPS
⏎ beitragsrechnung	WNMMOR
⏎ below	QPPPPP
⏎ below and	QPPPPO
⏎ beneficiary	OPOOPT
⏎ beneficiary :	OQOOPS
⏎ benefit	DQTMO[
⏎ bera	PPPSPN
⏎ bereit	WNRMOM
⏎ bereit getilgt	WNRMOM
⏎ berlin	OOOOPU
⏎ bescheid	LKiJNI
⏎ bescheid über	ONZMOM
⏎ best	JaROML
⏎ beste	a_=SS?
⏎ beste mevrouw	XaOLHF
⏎ betrag	EKLnLK
⏎ between	MUTMNO
⏎ bh	OMONPX
⏎ bic	LNNNOZ
⏎ big	RQMOUL
⏎ bill	pGASIL
⏎ bill :	PPPQPP
⏎ bill date	^LMKOO
⏎ bill no	PNNZOL
⏎ bill period	dLNKOH
⏎ bill summary	SPPPPN
⏎ bill to	aTL?NW
⏎ bill ⏎	PNOUPN
⏎ bins	ULNOOS
⏎ bird	JMVTLR
⏎ bird of	KNWUOL
⏎ birmingham	QPPPPO
⏎ birmingham al	QPPPPO
⏎ birth	OMOOOW
⏎ birth certificate	PKPPPV
⏎ bitte	aK;LIi
⏎ bitte geben	XKMNNT
⏎ bitte zahlen	YNKNOR
⏎ blk	SPOMPR
⏎ blood	OSOOOP
⏎ bo	OMOROU
⏎ bodily	NVOPPM
⏎ bodily injury	NVOPPM
⏎ bond	NMTOPQ
⏎ bonjour	IabLGG
⏎ bonu	NMVOOO
⏎ book	EXISeB
⏎ book by	LNNOaH
⏎ borrower	MMOVOS
⏎ borrower :	MNOVOR
⏎ both	QNVLMQ
⏎ bought	EkHKLQ
⏎ box	OLULNU
⏎ branch	MMNUSP
⏎ branch :	OPPPPR
⏎ bring	UHAS_O
⏎ bring a	VSMONM
⏎ bring this	JINMaQ
⏎ brooklyn	PPPPPQ
⏎ brother	[NMMMQ
⏎ bst	OPPUPM
⏎ build	NWOOPM
⏎ building	L]NOOL
⏎ bus	UNOOOP
⏎ busines	MSMOOU
⏎ busines name	OUPPPL
⏎ buy	KPROaG
⏎ buyer	LNOOPW
⏎ buying	MWOOON
⏎ by	KLKVM[
⏎ by :	OOPPPR
⏎ by mail	SPPPPN
⏎ by the	POPPPR
⏎ c	IOSKK_
⏎ c .	NTOMOR
⏎ c employer's	POPPPR
⏎ c jumbo	OOPSPO
⏎ c o	TOOOPP
⏎ ca	NSORON
⏎ ca ⏎	OTPPPM
⏎ call	GNLObN
⏎ call or	QROPPO
⏎ call out	UOOOOO
⏎ call to	PPNUOO
⏎ calle	PMOMTT
⏎ can	LRNNLZ
⏎ can you	MTNNLW
⏎ can't	MMNNN]
⏎ canada	JMYOOR
⏎ cancel	IVNRSM
⏎ candidate	NROOOT
⏎ capital	SOOOOP
⏎ car	HVN_MH
⏎ card	KdH_IA
⏎ card no	OQPRPN
⏎ card number	VTOMOK
⏎ card payment	MPOXON
⏎ cargo	]OMLOL
⏎ carol	KOOONY
⏎ carol by	KOOONY
⏎ carry	LVMMVO
⏎ cas	PPPSPN
⏎ case	OSMTNP
⏎ case ⏎	OOOUOO
⏎ cash	A@E~NF
⏎ cash :	OPPLPU
⏎ cash $	OPPRPP
⏎ cash change	OPPRPO
⏎ cash inv	OOOOPT
⏎ cash myr	OPPRPO
⏎ cash receiv	OPPUPM
⏎ cash rm	NNOaOF
⏎ cash sale	PPPQPO
⏎ cash tender	PPPQPP
⏎ cash ⏎	JLMgNH
⏎ cashier	FKLsNB
⏎ cashier :	JNNcNI
⏎ cashier no	OPPPPQ
⏎ cashier user	OPPTPN
⏎ cashier ⏎	OPPRPO
⏎ category	OXPOOL
⏎ cb	PPPRPO
⏎ cb :	PPPQPO
⏎ ce	YRMKON
⏎ cedar	VNONOO
⏎ center	POPSPN
⏎ centre	OMOOPW
⏎ certifi	PNPPPS
⏎ certificado	OOPOPS
⏎ certificat	MTMMOV
⏎ certificate	;oGGGa
⏎ certificate holder	NUOPON
⏎ certificate no	MLONOZ
⏎ certificate number	OMOOPW
⏎ certificate of	FWMKM^
⏎ cgst	NOOLPX
⏎ cgst %	NOOLPX
⏎ ch	OOPOOT
⏎ cham	PPPQPO
⏎ cham b	PPPQPO
⏎ chambre	JLMWOV
⏎ chang	JSMPOW
⏎ chang to	HROOOZ
⏎ change	IDI~J=
⏎ change .	PPPRPO
⏎ change :	OOPVPL
⏎ change $	OPPRPP
⏎ change due	OPPTPN
⏎ change in	OOOOPU
⏎ change rh	PPPRPO
⏎ change rm	NOOZOK
⏎ change ⏎	KLNaNK
⏎ charg	IOQaMI
⏎ charg $	OOWNPM
⏎ charge	aKJRNO
⏎ charge for	OOOOPT
⏎ chassi	N]OMOI
⏎ chassi no	O[OMPK
⏎ check	EBaVJX
⏎ check in	NMMVNT
⏎ check ⏎	JLMVOW
⏎ cheer	OQLOYM
⏎ cheese	LOORVM
⏎ chequ	QOWNMM
⏎ chequ to	QOWNMM
⏎ cheque	QMWMNO
⏎ cher	aRIRKI
⏎ cher monsieur	VWMLNL
⏎ cher parent	TMMXNN
⏎ chera	OOPUPN
⏎ chera kuala	PPPQPO
⏎ chera selangor	PPPRPO
⏎ chicken	PPPRPO
⏎ chief	OHOOPZ
⏎ child	KKNNNa
⏎ child :	KLNNN^
⏎ children	OPOPNT
⏎ chk	OOPPPR
⏎ chère	I_MULK
⏎ cif	HOONPa
⏎ citizenship	PPOOPR
⏎ city	LVNMOU
⏎ city or	OOPPPR
⏎ city state	OOPPPS
⏎ city town	QOPPPP
⏎ civil	OUPOPN
⏎ claim	JQgLIJ
⏎ claim number	LQOTPQ
⏎ claim ⏎	UOSNOL
⏎ claimant	MNXNPO
⏎ clas	G_PMUH
⏎ clas of	PQPPPO
⏎ clean	SOPOPP
⏎ clear	aNNMOL
⏎ clearview	RMOOSP
⏎ client	UPMMOS
⏎ client :	SOONPR
⏎ clinical	OSOPOP
⏎ clos	JEGMVg
⏎ clos :	PPPRPO
⏎ clos balance	HKIPNf
⏎ clos bill	POSOPO
⏎ clos date	QNOOOS
⏎ co	POPTNO
⏎ co .	NSOQPN
⏎ co no	PPPRPO
⏎ co reg	OOPTPN
⏎ coach	QMMSLW
⏎ code	GFKWfK
⏎ code amount	OPPSPN
⏎ code ⏎	PPPPPQ
⏎ coffee	NOPPSO
⏎ cognome	MSXNOK
⏎ cognome e	MMXNPP
⏎ coinsurance	NRPOPR
⏎ col	SROPPL
⏎ cold	RSPROJ
⏎ collect	]JPOLM
⏎ college	OOOPOT
⏎ collision	OSPPPN
⏎ come	IOIdRH
⏎ come and	RLMWQL
⏎ commission	FQfLIM
⏎ company	LQNXON
⏎ company and	PPPPPQ
⏎ company no	POPTPN
⏎ company reg	OOPUPM
⏎ compensation	NOVMPQ
⏎ complete	OMOPOV
⏎ complete the	MNOPOW
⏎ comprehensive	OSPPPN
⏎ computer	QOOTPN
⏎ con	VONPOO
⏎ concern	PPPPPQ
⏎ concert	VMNNLV
⏎ condition	NZOOOJ
⏎ condition :	OZOOPI
⏎ confidential	RKOQOU
⏎ confidential and	POPPPQ
⏎ confidential information	OMORPS
⏎ confidential ⏎	SNOOPP
⏎ confidentiality	ONPPPT
⏎ confidentiality agreement	POPPPQ
⏎ confidentiality to	PPPPPQ
⏎ confirmation	JJNMNc
⏎ confirmation of	NNOOPV
⏎ congratulation	OOSMOS
⏎ congratulation !	LOTOOS
⏎ consideration	LGNNOb
⏎ consommation	aOLLON
⏎ consultant	POPPPS
⏎ consultant :	POPPPS
⏎ consumer	YONMON
⏎ consumer name	WNOOPM
⏎ consumer no	SNONPR
⏎ contact	LQNTOS
⏎ contact :	OQPPPP
⏎ content	HaMNOQ
⏎ continu	NTOSSI
⏎ continu on	OQPTPL
⏎ contoso	POOOPT
⏎ contract	QXMLNO
⏎ contract .	RPPOPP
⏎ contract were	SPQOPM
⏎ contractual	SPPPPN
⏎ contractual legal	PPPPPQ
⏎ contrat	OYMSNJ
⏎ contrat auto	RONUNN
⏎ contribution	ZIJMNX
⏎ control	RROOPN
⏎ copy	IVNROS
⏎ copy b	POPPPR
⏎ copy for	MWOOOO
⏎ corporation	OOPPPR
⏎ correction	QNONOT
⏎ cost	XZQNJE
⏎ cost of	POWMNO
⏎ cost £	TONTNM
⏎ could	QUMNPO
⏎ could you	OZNOMN
⏎ council	KNNNOa
⏎ council tax	IOOOOa
⏎ counter	PPPSPN
⏎ country	PWOOPK
⏎ country of	OWPPPJ
⏎ county	RQOOOP
⏎ county of	ONPPPS
⏎ coupon	LKMO_N
⏎ course	NNOOPV
⏎ cover	MYMWNI
⏎ coverag	OVPPPL
⏎ coverag limit	OSPPPN
⏎ coverage	OcNNOD
⏎ coverage and	ORPPPO
⏎ coverage limit	OUPPPM
⏎ cr	OOPQPQ
⏎ credit	2IfcMN
⏎ credit card	VOOMPO
⏎ credit for	HOMaPO
⏎ cross	POOSOO
⏎ crown	UNMRON
⏎ cs	PPPQPO
⏎ ct	OOPOPT
⏎ currency	NOPTPO
⏎ current	BTPQN[
⏎ current $	NOWOPN
⏎ current charg	SPPOPO
⏎ current electric	SPPPPN
⏎ current month	NOPPPS
⏎ customer	WEKDJk
⏎ customer :	HOWLNX
⏎ customer id	YOONPL
⏎ customer name	VNOMPQ
⏎ customer no	TPPMPP
⏎ customer service	MONMOZ
⏎ customer ⏎	MNNWPO
⏎ customer's	OOOMPV
⏎ customer's copy	OOOLPV
⏎ cut	KMMSYN
⏎ cy	PNPQPR
⏎ cy ⏎	PNPQPR
⏎ d	IdNHJS
⏎ d .	MURNOO
⏎ d control	POPPPR
⏎ d the	OOPPPR
⏎ d ⏎	QMOPOS
⏎ dagteken	WNKTNN
⏎ dagteken :	WNKTNN
⏎ daily	[OOKOM
⏎ damage	ORPPPO
⏎ damansara	OPPQPO
⏎ damansara utama	OPPQPO
⏎ das	?HdaIQ
⏎ das guthaben	GNaNOM
⏎ data	QWLMOP
⏎ date	+JHQ:~
⏎ date :	7IM]Kj
⏎ date and	ONOOPV
⏎ date by	QNORPP
⏎ date de	SLOOPS
⏎ date description	JMKMOa
⏎ date due	SPPPPN
⏎ date february	PTNOPO
⏎ date issu	KYMMOR
⏎ date limite	aNNMPK
⏎ date mail	ORPOPO
⏎ date of	aUN?GX
⏎ date prepar	ORPPPP
⏎ date time	OOPOPR
⏎ date transaction	PNNLPX
⏎ date ⏎	LONUOR
⏎ dated	NMOOPX
⏎ dated :	ONPPPT
⏎ datum	YRNRMH
⏎ datum :	YLPUOG
⏎ day	KPOQOT
⏎ day of	LQPPPT
⏎ day with	PPPRPO
⏎ days	XVMNPH
⏎ days in	SPPPPN
⏎ days of	WLONQO
⏎ days with	PPPQPP
⏎ dd	NaNNOK
⏎ dd :	OOOOPT
⏎ de	9RFaIe
⏎ deal	NNOMaL
⏎ dear	bG^;SK
⏎ dear anneli	WQMOOM
⏎ dear customer	NTITKU
⏎ dear declan	[MKNNQ
⏎ dear dr	PROOPP
⏎ dear margaret	XPPLNM
⏎ dear member	SQPTMI
⏎ dear miss	>MQTU[
⏎ dear mr	PbY?OG
⏎ dear mrs	Fa^JLJ
⏎ dear ms	QGTOKY
⏎ dear neighbour	QIMO[O
⏎ dear noreen	VQOONN
⏎ dear oluwaseun	SNMONU
⏎ dear parent	_LMMNL
⏎ dear resident	RHLNTX
⏎ death	NNOPPV
⏎ debit	aMIMNO
⏎ dec	TKGaGW
⏎ dec :	LNN_MK
⏎ dec $	]ONINO
⏎ december	ZMWILN
⏎ december ⏎	WNRKMO
⏎ declan	WWLLKO
⏎ declaration	OVPPPL
⏎ declaration page	OSPPPO
⏎ deductible	MVOOOP
⏎ deductible $	NUOOPO
⏎ deduction	NLWOOQ
⏎ deduction ⏎	OMSOOR
⏎ defendant	XONNON
⏎ definition	QOPPPP
⏎ dein	TLSUML
⏎ delinquent	VPNNOO
⏎ deliver	RJKZTL
⏎ deliver :	OONXON
⏎ delivery	aLMLKP
⏎ demand	MNORPU
⏎ den	TQSLNO
⏎ dental	NQNWON
⏎ denuncia	YOMNON
⏎ department	QWQNOI
⏎ department of	RXOOOI
⏎ departure	MNNLOa
⏎ dependent	OOSOPP
⏎ deposit	eKOLPE
⏎ deposit and	MQOOPT
⏎ deposit receiv	]ONMNK
⏎ deposit £	aSKLMI
⏎ depot	MOROOS
⏎ der	gMRGDN
⏎ der betrag	SLWJNQ
⏎ der jahresbeitrag	eLKNKK
⏎ desc	OPPTPN
⏎ describ	POPPPQ
⏎ description	HTPPMW
⏎ description amount	LWOOPN
⏎ description of	OQPOPR
⏎ description qty	SOORON
⏎ description rate	OOOMPU
⏎ description u	OOOSPO
⏎ design	QOPRQM
⏎ designation	NOXOPM
⏎ designation :	NOXOPM
⏎ detail	PPOOOS
⏎ detail of	PPPPPQ
⏎ determin	OOPPPR
⏎ determin that	OOPPPR
⏎ development	XNOOMO
⏎ diagnosi	OMOOPU
⏎ diagnosi :	OMPOPU
⏎ did	MMUOPS
⏎ did you	MNUOPQ
⏎ die	W>KbQL
⏎ die hauptversammlung	SMVMNM
⏎ die rechnung	IMMdOK
⏎ die wohnung	JM^MNN
⏎ dies	HTNWNQ
⏎ diesel	YNMTNJ
⏎ diesel petrol	OOPVPM
⏎ direct	HLYVNO
⏎ direct debit	QNIXOO
⏎ direct deposit	GMaOOM
⏎ directly	POPPPQ
⏎ disbursement	QNTOOO
⏎ disc	PPPRPO
⏎ disc ⏎	PPPQPO
⏎ discharg	OLONOX
⏎ discharge	OMOOOV
⏎ discharge summary	ONPOPU
⏎ disclos	OOPRPP
⏎ disclos party	POPPPR
⏎ disclosure	OQPPPQ
⏎ discount	^RKNSD
⏎ discount %	SPPOPN
⏎ discount :	OKOLWS
⏎ discount ⏎	PTOUOH
⏎ dividend	JMZLOT
⏎ division	MSOMPT
⏎ dl	O^OPOE
⏎ do	LNLTK[
⏎ do not	LPLVOR
⏎ do you	POPPPR
⏎ dob	MaNMNO
⏎ dob :	NTONOQ
⏎ dob ⏎	NUONOQ
⏎ doc	OOPSPO
⏎ doc no	OPPTPN
⏎ doctor's	OKPPPW
⏎ document	JTNMOX
⏎ document no	NQOOOS
⏎ doe	OVPOPL
⏎ does	NSOPOQ
⏎ domain	PQPPPP
⏎ don't	OWNNMQ
⏎ door	IKMNaQ
⏎ double	OLNOYN
⏎ dr	ROYHLR
⏎ dr .	PQWLOM
⏎ driv	MaOOOJ
⏎ drive	OOWMON
⏎ driver	QTSQJL
⏎ driver :	PQXOOI
⏎ driver license	OOOOOV
⏎ drop	MOLWMU
⏎ drop in	SQNONQ
⏎ due	}@AWIA
⏎ due :	UOOQOM
⏎ due by	PPOSOO
⏎ due date	aKKXNC
⏎ due on	aKNIOO
⏎ due ⏎	TONPOO
⏎ dues	QNLYOM
⏎ during	XMPOPL
⏎ duty	UVMNOK
⏎ dwell	NWOOPL
⏎ e	HGIJPn
⏎ e .	VOLNOR
⏎ e employee's	POPPPR
⏎ e filing	OOOOPT
⏎ e mail	MNOQPU
⏎ e ⏎	QSPOPM
⏎ ea	M[OONL
⏎ each	KSSONR
⏎ each party	NOOPOT
⏎ eae	PNPPPR
⏎ early	JOKLgI
⏎ early bird	KMKMgJ
⏎ earn	K_RQMG
⏎ earning	EIoKMJ
⏎ earning deduction	NNXOPM
⏎ earning statement	MO[OPK
⏎ east	SNOSPM
⏎ eat	OOPSPP
⏎ ed	QQPPPO
⏎ ee	LONaNH
⏎ ee a	PPPUPL
⏎ ee ee	NOOTOP
⏎ ee eee	PPPRPO
⏎ ee me	PPPQPP
⏎ ee ⏎	PTPPPM
⏎ eee	NLOVOR
⏎ eee ee	PPPQPO
⏎ eee ⏎	PNPPPS
⏎ een	OWPNOM
⏎ effect	PPPPPQ
⏎ effective	HbLMMP
⏎ effective date	LQOOOV
⏎ eft	MNXTOK
⏎ eight	SMMORR
⏎ ein	MZNOON
⏎ einspruch	TOQOOO
⏎ either	NOPPPT
⏎ el	QLWQLO
⏎ electric	QOPOPQ
⏎ electricity	ZOKENX
⏎ electricity bill	VNNNPO
⏎ electricity charg	NPPPPS
⏎ electricity kwh	QPONPS
⏎ electronic	OPOOPR
⏎ electronically	QPPPPO
⏎ email	RNNKOX
⏎ email :	POOMPV
⏎ email addres	PQPPPQ
⏎ emergency	eJMLOJ
⏎ emil	ZNNNOM
⏎ employe	QOOOPS
⏎ employee	AA{HLO
⏎ employee :	DKaMOU
⏎ employee id	NOSOPP
⏎ employee name	MMZOON
⏎ employee no	NOWOPN
⏎ employee's	MMQOPV
⏎ employer	DPMQLa
⏎ employer :	LRNUOP
⏎ employer contribution	LNQNOY
⏎ employer name	OOOPPS
⏎ employer paye	OOPPPS
⏎ employer's	ONOOPU
⏎ employer's name	OOOPPS
⏎ employment	MQNNOW
⏎ employment income	OOOOPT
⏎ employment statu	PPPPPQ
⏎ en	UMMNOT
⏎ enclos	KMWNOS
⏎ end	OLLLN_
⏎ end of	SMNNOU
⏎ ending	HVMMOY
⏎ ending balance	LONOPY
⏎ endorsement	MYNOOM
⏎ ends	NWNOPN
⏎ energy	ZMQHOQ
⏎ energy charg	UOOOPN
⏎ energy charge	PPPOPQ
⏎ enfant	XLMVNL
⏎ enfant :	XLMVNL
⏎ engine	OZONPJ
⏎ engine number	OXPNPK
⏎ engineer	PVLTNL
⏎ english	OIOOO[
⏎ enjoy	UQOONO
⏎ enroll	RPPPPN
⏎ enroll in	RPPPPO
⏎ enrolment	WMMNOR
⏎ enter	JZMNRN
⏎ entity	WLORPK
⏎ entri	YQKONN
⏎ entry	PNPRPQ
⏎ environmental	QOPPPQ
⏎ er	XLLROP
⏎ es	IJRLOa
⏎ es ⏎	PNPRPQ
⏎ escrow	LPXNOO
⏎ estate	HLaNOS
⏎ estate of	HLaNOS
⏎ estimada	RTIWMM
⏎ estimado	IaaQLB
⏎ estimado vecino	ZSLLNL
⏎ estimat	POULNR
⏎ estimate	QRPPPN
⏎ eur	^LNNNM
⏎ evaluation	POPPPR
⏎ evaluation material	POPPPR
⏎ event	MPXOON
⏎ every	MQNNTR
⏎ everyth	KNNOWS
⏎ ex	KOORPT
⏎ exam	aNOLMN
⏎ except	OQPPPP
⏎ exces	OTTNOM
⏎ exchange	NMOTYI
⏎ exchange are	OPPSPO
⏎ exclud	ROOKRS
⏎ exclud gst	PPPKPU
⏎ exhibit	NLOOOY
⏎ exhibit d	ONPPPT
⏎ exhibit e	POPPPQ
⏎ exhibit ⏎	ONPPPS
⏎ exp	LSOOVM
⏎ expect	GMiLNJ
⏎ expir	OULIaG
⏎ expir ⏎	NROOUM
⏎ expiration	N[PPPG
⏎ expiration date	OXPPPI
⏎ expiry	MeNMNE
⏎ expiry date	McONOD
⏎ extend	PTPPPM
⏎ extra	RLNOMW
⏎ ey	PPPQPO
⏎ eyes	OTOOOO
⏎ f	MHOOMa
⏎ f .	PPPPPQ
⏎ f employee's	PPPPPQ
⏎ fa	LLOOO[
⏎ facebook	OPOUPM
⏎ facebook :	PPPSPN
⏎ facebook com	PPPRPO
⏎ facture	dLHLMO
⏎ facture du	aOMKOO
⏎ facture n	SNMVOL
⏎ factuur	JMEhNN
⏎ failure	SOORON
⏎ failure to	TOOOOP
⏎ fait	SPONOQ
⏎ fait à	SPONOQ
⏎ fall	RJKTNW
⏎ famili	WOSMNK
⏎ family	VaJQGH
⏎ family name	PSPPPN
⏎ fancy	SLNTRM
⏎ fare	HJLcMR
⏎ fast	SOPOPP
⏎ fatca	PPPPPQ
⏎ fatca filing	PPPPPQ
⏎ father	OJOOOZ
⏎ father's	NEOSO[
⏎ father's name	OFOSPY
⏎ fax	MNONOX
⏎ fax :	LOOLPZ
⏎ fay	O[OPOH
⏎ fay ⏎	O[OPOH
⏎ fd	MTSSPI
⏎ fe	MOOVOO
⏎ feb	aMJIMQ
⏎ feb ⏎	ZMNMON
⏎ february	gHKPHN
⏎ february £	aNMNPJ
⏎ february ⏎	cNRLLE
⏎ fecha	VKJONW
⏎ fecha de	ULMLOW
⏎ fed	MOZOPK
⏎ federal	KJQNO]
⏎ federal income	NOQOPT
⏎ federal tax	NOQOPR
⏎ fee	XFRfJ?
⏎ fee receipt	MNO[PL
⏎ fees	VMJVLR
⏎ fees and	MNOOOW
⏎ fees for	YNOOOL
⏎ festgesetzt	WNRMOM
⏎ festgesetzt werden	WNRMOM
⏎ fhx	POPPPR
⏎ fhx :	POPPPR
⏎ file	LTSLOR
⏎ filed	OOOOPT
⏎ filed u	OOOOPT
⏎ filing	XNNNOO
⏎ filing statu	POPPPR
⏎ fill	NONONX
⏎ final	[ITUJI
⏎ final balance	RNQRNN
⏎ final payment	WNNQPN
⏎ final total	PPPQPO
⏎ financial	POUNOP
⏎ fine	_II]LF
⏎ fine £	WNMTNL
⏎ fire	PQMONV
⏎ firma	NMOVPP
⏎ first	a2L?lV
⏎ first day	MNOOVP
⏎ first half	WNROMM
⏎ first name	ONPPPT
⏎ first payment	aMPMNM
⏎ five	NXOONN
⏎ five year	NXOONN
⏎ fixed	RTOOPL
⏎ flat	KTPNRQ
⏎ flight	HNRML_
⏎ flower	NPPPPS
⏎ follow	ONPNNX
⏎ follow up	OMOOOV
⏎ follow us	OPPPPR
⏎ follow usin	PPPQPP
⏎ food	TSNLNR
⏎ for	5WJaHb
⏎ for :	LMNYOQ
⏎ for a	NOOOPU
⏎ for recipient	PPPPPQ
⏎ for the	LRUNMR
⏎ for your	OPJROU
⏎ foreign	OOPPPR
⏎ form	HPLPN_
⏎ form w	POPPPR
⏎ fotal	PPPRPN
⏎ frankfurt	MOOOPW
⏎ frau	^ILKOR
⏎ free	JELMoH
⏎ fresh	TQONOO
⏎ fresh water	QPOOPR
⏎ from	<IMN=~
⏎ from :	KTPONT
⏎ from april	JNPNL^
⏎ from february	RKMXKS
⏎ from january	QOQONR
⏎ from march	LIMONa
⏎ from the	OQPQPP
⏎ from your	SPPPPN
⏎ from ⏎	NXOOOL
⏎ front	YPMJMS
⏎ fuel	TOSNOL
⏎ fuelsave	POPTPN
⏎ full	SHKSUQ
⏎ full name	OLPPPV
⏎ fund	PNVMOP
⏎ furnish	POPPPQ
⏎ future	POPPPR
⏎ future development	POPPPQ
⏎ fällig	dLJKOL
⏎ für	hDVIKK
⏎ für die	^JTLNL
⏎ g	NNKUKY
⏎ g .	RTNNON
⏎ g ⏎	NOOROR
⏎ g'day	IaLNSN
⏎ gal	QNNOVN
⏎ garage	PNNVON
⏎ garden	LONSNV
⏎ gardenia	OPPLPU
⏎ gas	WOMMQP
⏎ gas charg	QOPOPR
⏎ geachte	WNSFLU
⏎ geachte heer	OTWKNL
⏎ gebühr	XNMMOP
⏎ gegen	PLSNXK
⏎ geht	aNMMPL
⏎ gender	OSOOOP
⏎ gender :	OPOOPS
⏎ general	QSNNOQ
⏎ general instruction	ROPPPP
⏎ gesamt	]MLLNP
⏎ gesamt €	]NLLNN
⏎ get	OKMOaO
⏎ gift	CaSXJL
⏎ gift card	BaTVKN
⏎ give	M[OOOJ
⏎ given	JaMMNN
⏎ given name	NdONOB
⏎ gläubiger	SONMPT
⏎ gläubiger id	SONMPT
⏎ go	QRPOPO
⏎ go to	ORPPPP
⏎ going	MVSONM
⏎ golden	SPPQPM
⏎ good	CWUUZA
⏎ good for	ISONZL
⏎ good news	VHYNOK
⏎ good sold	NNO_OG
⏎ government	KLMTOY
⏎ government of	NMOOPX
⏎ grand	JNQSOU
⏎ grand total	KNNSOV
⏎ granite	QTOOPM
⏎ grant	CY_LRG
⏎ grave	QTNOPO
⏎ greater	SPPOPN
⏎ green	QROQON
⏎ green tea	PPPQPO
⏎ groet	J_VKKK
⏎ gros	LIoHLH
⏎ gros earning	NN[OPK
⏎ gros pay	LN]NOK
⏎ ground	XMMMNR
⏎ ground floor	OOOOPT
⏎ group	KRNMOX
⏎ gs	OOPOPS
⏎ gst	IFF~I4
⏎ gst %	RPN[NF
⏎ gst :	NOOWPN
⏎ gst analysi	PPPRPO
⏎ gst d	NOOUOO
⏎ gst gst	PPPQPO
⏎ gst id	LNNdNE
⏎ gst ld	OOONPT
⏎ gst no	PNOaOI
⏎ gst payable	PPPRPO
⏎ gst reg	NNN[NM
⏎ gst registration	OPPTPN
⏎ gst s	PPPQPP
⏎ gst sr	PPPQPO
⏎ gst summary	KMNdNH
⏎ gst ta	PPPRPO
⏎ gst ⏎	ROOEOa
⏎ gstin	MPOLOY
⏎ gstsummary	PPPNPS
⏎ gstsummary amount	PPPNPS
⏎ guest	RNMPOT
⏎ guest :	PONHPa
⏎ gute	LWMXKL
⏎ guten	NWQQML
⏎ guten tag	NWQQML
⏎ guthaben	HLcMOL
⏎ gültig	HiLKMK
⏎ h	YJMJOV
⏎ h ⏎	OPPNPS
⏎ hairdresser	WOOOON
⏎ half	RMONUO
⏎ hallo	Ia_HKF
⏎ happy	LNOOOY
⏎ has	MLNNN]
⏎ has participat	ONOOOV
⏎ have	KKMPVW
⏎ have a	OQPRPO
⏎ have any	OPPPPP
⏎ having	NROPPR
⏎ he	QSOROL
⏎ head	MSNOOT
⏎ head of	ONOPPT
⏎ health	QLNNNZ
⏎ health form	RNOONU
⏎ hello	YKQREU
⏎ hello mr	RNWMOM
⏎ help	OPPPPR
⏎ hemoglobin	POPPPR
⏎ henara	OPPRPO
⏎ here	OOTPOO
⏎ here's	RLMO[K
⏎ hereby	PPPPPQ
⏎ hereunder	POPPPQ
⏎ herr	KaMMLR
⏎ herrn	LNOOPX
⏎ het	MMaKNM
⏎ hey	PTLPTL
⏎ hgt	OZOOOK
⏎ hi	yAWTE7
⏎ hi anneli	[LKRNN
⏎ hi margaret	PNI[ON
⏎ hi tanvi	]LMOMN
⏎ hiermit	L^LMNO
⏎ high	NMOOOW
⏎ hire	ZNNOOL
⏎ his	OOWPPL
⏎ ho	OQOTPM
⏎ hola	KTLLVS
⏎ hold	QNWRMK
⏎ holder	I_XKLH
⏎ holder :	KYVNNJ
⏎ holder's	PTPPPM
⏎ holder's signature	PTPPPM
⏎ holiday	YMQNNM
⏎ home	KPNYOO
⏎ home addres	OOPPPS
⏎ homeowner	OSPPPN
⏎ hon	SMNOOS
⏎ hon .	SMNOOS
⏎ hospital	PQOMOT
⏎ hot	QPPPPO
⏎ hour	SMZMOJ
⏎ hous	TM^MOE
⏎ house	PLUSOM
⏎ household	XPNMON
⏎ how	KSNRSP
⏎ how much	NOOUPO
⏎ how to	PPPPPQ
⏎ hr	RRZMNF
⏎ i	GZNPEa
⏎ i .	OPOPPS
⏎ i am	KKYNOT
⏎ i certify	PNPPPS
⏎ i hereby	ORPPPO
⏎ i ⏎	OROROO
⏎ i'm	VRNMMP
⏎ iban	QLMKO]
⏎ iban :	ONNLOX
⏎ id	RQQQNO
⏎ id ⏎	OQPQPO
⏎ identification	OUPPPM
⏎ identification number	OSPPPN
⏎ if	R^a0:i
⏎ if any	TROOPL
⏎ if it	TNNOOR
⏎ if it's	NTOPOP
⏎ if joint	POPPPR
⏎ if paid	TOOOPO
⏎ if paying	POPOPR
⏎ if payment	SPPOPO
⏎ if the	UPNNNR
⏎ if this	QMOOOT
⏎ if we	PTOOPN
⏎ if you	NXaA=]
⏎ if you're	PTOPPM
⏎ if you've	PKOOWO
⏎ if your	OJQNUS
⏎ ihnen	^MLMOL
⏎ ihnen wird	^MLMOL
⏎ ihr	Bs]CFE
⏎ ihre	OIWUHT
⏎ ihre vorauszahlungen	RMYKOM
⏎ ii	OKOOPW
⏎ iii	POPPPQ
⏎ iii becom	PPPPPQ
⏎ il	I[WKNL
⏎ im	L]MNNN
⏎ important	QTOOPM
⏎ importe	UJTUML
⏎ importe :	TNXKNM
⏎ importe total	OMMVOR
⏎ impos	SPOOPO
⏎ in	8NWMMj
⏎ in accordance	PPPPPQ
⏎ in addition	PQPPPP
⏎ in connection	PPPPPQ
⏎ in solidarity	NKJYMV
⏎ in the	PMOOPU
⏎ in this	OOPPPS
⏎ in witnes	KPOOOW
⏎ incident	PRPPPO
⏎ includ	QPOOPQ
⏎ includ without	POPPPQ
⏎ include	POPPPR
⏎ inclusive	OOPTPN
⏎ income	ONOOPV
⏎ income tax	ONOOPU
⏎ indicat	PPPPPQ
⏎ ine	ISNJOa
⏎ information	NKNQOY
⏎ information .	ROPPPP
⏎ information as	PQPPPP
⏎ information contain	PPPPPQ
⏎ information is	PPPPPQ
⏎ input	OOOOPT
⏎ input tax	OOOOPT
⏎ inspection	OSSNON
⏎ install	QNONVM
⏎ instalment	rCGFLR
⏎ instalment premium	WKOPPO
⏎ instruction	MVOPOP
⏎ instrument	PKOOPW
⏎ insur	EuIKLE
⏎ insur :	I[MNOR
⏎ insurance	WPTINO
⏎ insurance company	PRPPPO
⏎ insurance paid	QOVMON
⏎ interest	kEO<I[
⏎ interest %	WNOOON
⏎ interest accru	TOSNON
⏎ interest added	LNMKO_
⏎ interest at	UOPOOO
⏎ interest of	SOSNOO
⏎ interest paid	OOPPPS
⏎ interest rate	WRMMOM
⏎ interest runs	VNOOPN
⏎ internal	POOPPR
⏎ internal revenue	QOOPPQ
⏎ international	ROOPPQ
⏎ internet	TPONOQ
⏎ into	QPPPPO
⏎ inv	XMIaLG
⏎ inv no	NOPVPM
⏎ inv ⏎	SOMTON
⏎ investment	NNOOPU
⏎ invoice	iIFJHW
⏎ invoice :	RONXOK
⏎ invoice date	]VNGOI
⏎ invoice for	UOOOON
⏎ invoice no	TLMIOZ
⏎ invoice number	PNNKOZ
⏎ invoice to	SOOOOP
⏎ invoice ⏎	VUMLNN
⏎ ioi	OOPOOT
⏎ ir	OVONOO
⏎ iron	PKPPPV
⏎ is	OISMQW
⏎ is mise	SMUOPL
⏎ issu	ImGKTE
⏎ issu by	NSOOPQ
⏎ issu on	NSOOOQ
⏎ issu ⏎	RPMVOM
⏎ issue	U]NNOC
⏎ issue date	P_OOOD
⏎ it	SJXIUM
⏎ it is	MTNNOT
⏎ it was	ZNKNOP
⏎ it will	KNVRPO
⏎ it'll	LSXLNO
⏎ it's	WDPL]M
⏎ it's been	NLTOUN
⏎ item	RL_XK@
⏎ item :	NOYMON
⏎ item count	OPPTPN
⏎ item description	XQOMPK
⏎ item qty	OPPSPO
⏎ item s	OOOSPO
⏎ item ⏎	PPPQPO
⏎ its	OOPRPP
⏎ j	QPUQOJ
⏎ jalan	ILMdNM
⏎ jalan ss	NOOPOT
⏎ jalan tampoi	OPPRPP
⏎ jan	g>AAOi
⏎ jan $	aOMGNN
⏎ jan jan	LNOORW
⏎ jan ⏎	XNNLPP
⏎ jane	PNPOPS
⏎ january	PWLLSM
⏎ january ⏎	SXSKNI
⏎ jasmine	QMNOOV
⏎ je	G^^LHI
⏎ jin	PPPSPN
⏎ jln	OOOUPN
⏎ jm	PPPQPP
⏎ job	[QJRKN
⏎ john	OMNNOY
⏎ john smith	ONNOPV
⏎ johor	OOOOPT
⏎ johor bahru	OOONPT
⏎ join	FHMMgQ
⏎ judgment	POSNOP
⏎ judgment was	NOTOOQ
⏎ july	PQOOOR
⏎ july ⏎	NRPPPP
⏎ jun	WOOMPN
⏎ june	QKKNOa
⏎ june ⏎	MLLNP]
⏎ juror	IMNOO^
⏎ just	PXITNM
⏎ k	MQQMOT
⏎ k ⏎	OOROPR
⏎ kawasan	OOPTPN
⏎ kawasan perindustrian	OPPSPN
⏎ keep	KNMWIZ
⏎ keep the	ORORPN
⏎ keep this	NGQUMX
⏎ kepong	OPPNPS
⏎ keys	OSMUPK
⏎ kg	NUPOPN
⏎ kia	MNOOZM
⏎ kia ora	NLOOZN
⏎ kind	LTOPOR
⏎ kind regard	LTOPOR
⏎ kindly	gFHOLP
⏎ kindly remit	WNOOOM
⏎ kit	QNOOOU
⏎ kl	IONTOV
⏎ kl ⏎	ORPSPK
⏎ klang	PPPRPO
⏎ klang selangor	PPPRPO
⏎ km	SMNXNM
⏎ km h	QMNXOM
⏎ known	OOSPPO
⏎ kontoauszug	NLNNN]
⏎ kowalchuk	KSYNNM
⏎ kowalska	OUOOOO
⏎ kuala	MNO[OK
⏎ kuala lumpur	NNOZOL
⏎ kundennummer	MRNNPU
⏎ kw	LNOOVQ
⏎ kwh	RMSLUK
⏎ kwh on	RPPPPO
⏎ kündigung	KYNNNS
⏎ l	PRPSPK
⏎ l ⏎	PPPQPO
⏎ la	_OLKQK
⏎ la galette	VMMKYL
⏎ la provision	QMNXON
⏎ la signature	SLNWOM
⏎ lab	RONOPS
⏎ laboratory	QOOMOU
⏎ labour	XOOMON
⏎ ladi	MUPPPO
⏎ ladi and	MUPPPO
⏎ lake	NPPPPT
⏎ lancaster	LNKNP]
⏎ land	LXNNOQ
⏎ landlord	G_RNNL
⏎ landlord :	OYNNOL
⏎ landlord's	MYOPOL
⏎ laps	MZOOOK
⏎ laptop	QSNNYG
⏎ large	KLOOTX
⏎ larkspur	VNOOOO
⏎ las	TKLMNZ
⏎ last	?XOWYI
⏎ last bill	MPPTPO
⏎ last date	ZLOQOK
⏎ last day	OTZJZ@
⏎ last month's	KMNUMX
⏎ last name	NQOOPS
⏎ late	VJIZRJ
⏎ late fee	PLOVOQ
⏎ late payment	TQONOO
⏎ laws	OOPPPS
⏎ le	EdaTCD
⏎ le informamo	RZLPML
⏎ learn	HKONZV
⏎ lease	UXONNG
⏎ leav	MLOOTU
⏎ leave	aKSLLO
⏎ leave it	^NLMMN
⏎ leclerc	RONMOU
⏎ leed	NSOPPQ
⏎ left	OVKaNC
⏎ left to	HNMaOO
⏎ length	OTOROM
⏎ length of	OTPPON
⏎ les	]NMLOL
⏎ less	gLPOJD
⏎ let	LTNOLW
⏎ letter	RINNNa
⏎ level	PPPQPO
⏎ levy	aNNQNE
⏎ levy notice	TOPOOO
⏎ levy statement	aOOROF
⏎ liability	OTPPPN
⏎ licence	P]IWLF
⏎ licence ⏎	XKLSOO
⏎ license	N^NNOI
⏎ license plate	QOPPPQ
⏎ licensee	ORPQPO
⏎ licensee of	PPPQPP
⏎ liebe	eYCEHR
⏎ liebe eltern	PKMON[
⏎ liebe familie	TYQJNJ
⏎ liebe mitglieder	[MMNOM
⏎ lieber	AcaKLI
⏎ lieber herr	IZUNNM
⏎ life	OTNLOT
⏎ life assur	PTNLOS
⏎ like	NQPRPO
⏎ like and	OPPRPP
⏎ limit	OUPPPM
⏎ limitation	POPPPR
⏎ line	RNNPOT
⏎ lion	LMOPUS
⏎ list	NQPOPQ
⏎ litre	OOPVPM
⏎ litre pump	POPTPN
⏎ livonia	OPRPPP
⏎ livonia mi	OPRPPP
⏎ ln	NSOQOO
⏎ loan	PNQTNP
⏎ loan number	OOOOPS
⏎ local	QOOOUL
⏎ locataire	ROORPN
⏎ location	LZQNOL
⏎ location :	MVOOPP
⏎ loss	MTRPPM
⏎ lot	PHWaJK
⏎ lot :	LPPQPT
⏎ lot a	SOTONM
⏎ lot f	PPPRPO
⏎ lot jalan	OOOROS
⏎ lot no	PPPQPO
⏎ love	VMMNNT
⏎ loyer	PNMXOM
⏎ loyer de	SOMTON
⏎ ls	OSPPPN
⏎ lunch	PNOSOP
⏎ m	XMYMOE
⏎ m .	SQWLNK
⏎ m ⏎	OXORPH
⏎ ma	OOPPPR
⏎ madame	^XLEGQ
⏎ madame monsieur	OUMLNU
⏎ madame ⏎	TWMLNM
⏎ made	QQPPPO
⏎ maharashtra	ONOOPU
⏎ mail	OPYLOL
⏎ mail addres	OPPPPQ
⏎ mail to	RPPPPO
⏎ main	SZJKNP
⏎ main st	POPPPQ
⏎ main street	NaOOOE
⏎ maintain	OQPRPM
⏎ maintenance	QLONOW
⏎ makassar	OOOTPO
⏎ makassar fresh	OOOTPO
⏎ make	RQNMOS
⏎ make :	POOOPR
⏎ make check	RPOOPP
⏎ malaysia	PPPQPO
⏎ malaysia ⏎	PPPQPO
⏎ male	ONPPPS
⏎ manag	MTNUPL
⏎ manage	RKPPPT
⏎ manage your	RKPPPT
⏎ management	ROPOPP
⏎ manager	NMOOPV
⏎ manoel	ONOOOV
⏎ manoel cort	ONOOOV
⏎ maple	NNOPSR
⏎ mar	TOLJPW
⏎ mar :	OPPPPS
⏎ march	QPEMJb
⏎ march $	UONOOO
⏎ march £	aNMNPJ
⏎ march ⏎	ERLSL^
⏎ marcu	OLONOY
⏎ margaret	[RJSKK
⏎ margaret your	QUNNON
⏎ marisol	NTMNOT
⏎ marisol ochoa	LUNOOS
⏎ mark	OPPPPR
⏎ market	MYOOOM
⏎ marri	POPPPR
⏎ marriage	ONPOPT
⏎ mat	QOPPPP
⏎ mateo	RNNOOT
⏎ material	[PMLNN
⏎ math	MNOOOW
⏎ mathematic	OMOOPV
⏎ matrícula	TNNMUM
⏎ maturity	MYSOOI
⏎ max	QMONOV
⏎ max mustermann	MNOOPW
⏎ may	VRKWMJ
⏎ may be	OOPPPR
⏎ may we	OONXOM
⏎ may ⏎	QSOMPO
⏎ mc	OOPSPO
⏎ mc ⏎	OOPTPO
⏎ me	ONPQPS
⏎ mean	QRPPPN
⏎ measur	OOOOUN
⏎ medical	MTKQNU
⏎ medical aid	UNMTOM
⏎ medicare	RMRLOT
⏎ medicare wage	POPPPR
⏎ medicine	OMOOOX
⏎ meds	POPPPR
⏎ meds :	POPPPR
⏎ mee	OOPVPM
⏎ meet	QNTMNQ
⏎ member	QPc>JT
⏎ member :	MK]INS
⏎ member are	PNNOOV
⏎ member id	OUOOPO
⏎ member ⏎	ZMVKNJ
⏎ membership	Y_KGJK
⏎ meme	PPPRPO
⏎ menu	aNMNLN
⏎ merci	HCaMIc
⏎ merci de	MLRHLa
⏎ meter	]KZGMK
⏎ meter read	QNUMOQ
⏎ method	POPMPT
⏎ mfy	PPPQPP
⏎ mfy side	PPPQPP
⏎ mh	RPOPPO
⏎ michael	UPQNOM
⏎ microsoft	ROPOPP
⏎ mid	LOPQOU
⏎ mile	PTPQPL
⏎ mileage	PSOMPQ
⏎ mind	PNNXOM
⏎ minimum	ZQLQNI
⏎ minimum payment	RONSOO
⏎ ministry	OSOOPP
⏎ ministry of	OSOOPP
⏎ miss	TKLWMQ
⏎ mit	FfLKMP
⏎ mit freundlichen	MRQNOS
⏎ mithin	UNSMON
⏎ mithin sind	ROTNON
⏎ mm	OQPQPP
⏎ mn	ONPPOT
⏎ mo	MSOOPR
⏎ mobile	QNMMOX
⏎ mobile whatsapp	PPPQPP
⏎ mode	LQP^OF
⏎ mode :	NPOZOJ
⏎ mode of	NRQTPL
⏎ model	KSONYN
⏎ model :	OOPPPR
⏎ mokoena	OMNNNZ
⏎ mon	SNNOLU
⏎ money	ROSKOR
⏎ monitor	QOOPPQ
⏎ monsieur	N^KTLI
⏎ monsieur ⏎	ORMWNN
⏎ montant	ULHQNX
⏎ month	OZONOM
⏎ monthly	RUPKKU
⏎ monthly premium	MUOPPO
⏎ monthly rent	LTPOOR
⏎ more	ONUQOO
⏎ mortgage	SVNOLM
⏎ mortgagee	NWOOPL
⏎ mortgagee :	OVOOPM
⏎ most	MQUOOP
⏎ mot	ZNNNMO
⏎ mother	OKPOPW
⏎ mother's	OKPPPV
⏎ mother's name	OKPPPW
⏎ motor	KfNLOF
⏎ motor vehicle	OWPNPL
⏎ mountain	VOONPN
⏎ mountain view	VOONPN
⏎ mr	GYUBSU
⏎ mr .	NTMPOR
⏎ mrs	_LXDIQ
⏎ ms	KQIVJ[
⏎ ms .	UPNNOO
⏎ multi	MROOPR
⏎ multiple	OSPPPO
⏎ municipal	TRONPL
⏎ must	QWMPSH
⏎ must be	QNOQTM
⏎ mutual	POPPPR
⏎ mutual nondisclosure	POPPPQ
⏎ my	QMOQOS
⏎ mynew	OPPSPO
⏎ mynew retail	OPPSPO
⏎ mynewscareline	OPPSPO
⏎ mynewscareline :	OPPSPO
⏎ n	EaNROP
⏎ n th	FVOTPS
⏎ nach	XKWJOM
⏎ nach dem	TLXKOO
⏎ name	7~EMBN
⏎ name :	L^MMKR
⏎ name of	MQMXNN
⏎ name ⏎	OPOOPS
⏎ named	LZNOON
⏎ named insur	LZNOON
⏎ nat	NNQOOU
⏎ national	NJROPW
⏎ national insurance	OOROPQ
⏎ nationality	NcONOB
⏎ nationality nationalite	PTPPPM
⏎ natural	VNONPO
⏎ nature	TKONPT
⏎ nd	_KJLMS
⏎ nd half	WOOOON
⏎ nd street	OOPPPR
⏎ ne	PKNPOX
⏎ need	OQPNPR
⏎ neighbor	WOOOOL
⏎ net	C@~IF8
⏎ net pay	EJtKNC
⏎ net tax	OOOOPT
⏎ net to	IO_OMM
⏎ net total	PPPSPN
⏎ nett	MNVQOM
⏎ nett total	OPPRPP
⏎ netto	JJsMO=
⏎ neuer	NLNNN]
⏎ neuer saldo	NLNNN]
⏎ new	j=FIIa
⏎ new balance	KOOVPP
⏎ new car	OTPPPN
⏎ new delhi	TOOMPQ
⏎ new york	YOOMOM
⏎ next	HCaVNO
⏎ next bill	MMLaPO
⏎ next draw	LPXOOO
⏎ next meter	QPPOPP
⏎ next schedul	RPPPPO
⏎ ni	OLPPPW
⏎ night	MKTLYO
⏎ no	.M@yIc
⏎ no .	QGKWMZ
⏎ no further	KPSTOM
⏎ no g	PPPMPT
⏎ no jalan	MNOYOO
⏎ no refund	SRLSNN
⏎ no ⏎	OOPTPN
⏎ noch	TSNONN
⏎ nom	SLOOPS
⏎ nombre	OLOOOX
⏎ nome	NVOOOP
⏎ nome name	NOPOPU
⏎ nominee	K[NNON
⏎ nominee name	OTPPPN
⏎ non	QRQOOM
⏎ nondisclosure	POPPPQ
⏎ none	KSKWMS
⏎ noreen	PTQNON
⏎ normal	QKJMMa
⏎ north	LJNNMa
⏎ northern	OPPOPS
⏎ nos	IXWPML
⏎ not	IQKAqI
⏎ not a	OQOOOR
⏎ not for	QULNSM
⏎ not to	MNNOVQ
⏎ not transferable	O[OOMK
⏎ notary	OUOOON
⏎ note	bKJFOS
⏎ note :	TOMLQR
⏎ note ⏎	VOOMPO
⏎ noth	DBKaSZ
⏎ noth is	JONUOU
⏎ noth to	ODRKV[
⏎ notice	ZGLSHW
⏎ notice date	OOQMPU
⏎ notice of	UFSLLZ
⏎ notice to	SUNOOM
⏎ notice ⏎	KMNaOO
⏎ notre	NSMXML
⏎ nous	=M[[MR
⏎ nous vous	JPUMNT
⏎ nov	UOJQOR
⏎ november	QMZOOJ
⏎ november ⏎	OM[OOK
⏎ now	PPNMOU
⏎ now therefore	OMPPPT
⏎ ns	ONPQPS
⏎ number	OXNNNN
⏎ number of	MWOOON
⏎ numéro	MOONOX
⏎ numéro de	SOPOPP
⏎ o	KNMPN[
⏎ o ⏎	PPPSPN
⏎ ob	MMONOZ
⏎ objet	YMNNON
⏎ objet :	YMNNON
⏎ obligation	POPPPQ
⏎ oct	PNPPPR
⏎ october	NOOOPT
⏎ october ⏎	OPPPPR
⏎ oe	KLMYMU
⏎ of	?MIRKm
⏎ of the	PNPPPS
⏎ off	LWNQMQ
⏎ offence	[NNNOL
⏎ offence :	XNOOPM
⏎ offer	JKMOR]
⏎ offer of	NLNOPY
⏎ office	NJNNM_
⏎ office of	MLOOPZ
⏎ officer	PNPPPS
⏎ official	NNOUOQ
⏎ ohne	HcLNNM
⏎ ol	NUOQON
⏎ old	OIRNNZ
⏎ on	PGRMVU
⏎ on behalf	OOPPPS
⏎ on february	OROOPQ
⏎ on peak	PPPPPR
⏎ on the	SOOOOP
⏎ once	QROOOO
⏎ one	RaMKKL
⏎ one time	SPPPPM
⏎ online	XROMNL
⏎ only	aLKNRJ
⏎ oo	NSOPOR
⏎ oo ⏎	OTPOPN
⏎ op	SCGTZU
⏎ open	HJJHQj
⏎ open balance	UKJLL]
⏎ operat	UROOOK
⏎ operation	ROOOOQ
⏎ operator	OQOSPN
⏎ operator trainee	PPPRPO
⏎ opp	POPPPQ
⏎ option	UNOOPO
⏎ or	SONLNV
⏎ or debit	SPPPPN
⏎ or foreign	OOPPPR
⏎ orchard	QOOLPV
⏎ ord	PPPQPO
⏎ ord reg	PPPQPP
⏎ order	?OaKdC
⏎ order :	PXUPMG
⏎ order by	PONPUN
⏎ ordinary	KMXNQP
⏎ oregon	PQPPPP
⏎ original	MRRSOM
⏎ original ⏎	ROPPPO
⏎ ort	ONOOPT
⏎ ot	OOUQPM
⏎ otal	OPPMPT
⏎ other	PLLUNT
⏎ other ⏎	PPPRPO
⏎ otherwise	WKNOOQ
⏎ our	_5:DyU
⏎ our book	VNMUMN
⏎ our client	ZNNOOM
⏎ our record	UOMNQQ
⏎ our ref	ROLNPU
⏎ our term	]LNONM
⏎ out	HKMcNO
⏎ outstand	JJ]VNK
⏎ overdue	XONMON
⏎ overtime	JMXNOS
⏎ owe	QMPPPR
⏎ owing	INL]OQ
⏎ owned	PPPQPQ
⏎ owner	PaI[L@
⏎ owner :	PaNMOJ
⏎ owner name	MaNSOG
⏎ p	NaRJHS
⏎ p .	URQONJ
⏎ p o	RFSPNV
⏎ p s	OORQPN
⏎ p ⏎	PPPRPO
⏎ pa	MPONOV
⏎ paciente	LLLUOX
⏎ paciente :	LLLUOX
⏎ pack	XMMONQ
⏎ packag	NPROPP
⏎ page	NOOLNY
⏎ page of	MRNNOU
⏎ page ⏎	ROPOPP
⏎ pague	XLLK[J
⏎ paid	"FK~G]
⏎ paid $	RPNQPO
⏎ paid amount	PPPQPO
⏎ paid by	=NKoNL
⏎ paid in	HPNYNS
⏎ paid time	OORRPN
⏎ paid to	LOWROM
⏎ pan	QKPQOT
⏎ paperles	POPPPQ
⏎ parcel	RKVOLR
⏎ parcel ⏎	TOXLMM
⏎ parent	RKNNNY
⏎ parish	KMNOTV
⏎ park	SOLWLO
⏎ part	UKVJNS
⏎ parti	OOPNOU
⏎ party	VMOROM
⏎ pass	OTPOON
⏎ passenger	KKMKNd
⏎ passenger :	MLNMO^
⏎ passeport	NGOMOa
⏎ passeport ⏎	OKOOPX
⏎ passport	PaHEI^
⏎ passport no	OUPOPM
⏎ passport ⏎	NYONNO
⏎ passé	TVNMOM
⏎ past	SOOOPQ
⏎ past due	SOOOPQ
⏎ patient	VLEPK]
⏎ patient :	SODNLa
⏎ patient id	NQOOPS
⏎ patient name	LLOKO_
⏎ patient portion	TNMSON
⏎ pax	PPPRPO
⏎ pay	z<g8EF
⏎ pay before	]MNMOM
⏎ pay by	_MNLOJ
⏎ pay date	LLcNOH
⏎ pay in	LOWOPO
⏎ pay on	WNNOON
⏎ pay online	VOPPPL
⏎ pay park	OPPRPO
⏎ pay period	LOZOOM
⏎ pay to	IOXMOT
⏎ pay within	UOOOOO
⏎ pay your	ROPPPO
⏎ payable	aFjDIC
⏎ payable by	SNQLPQ
⏎ payable in	POVNON
⏎ payable on	aNMLON
⏎ payable to	SOPOPO
⏎ paye	NNZNOM
⏎ paye ⏎	NNZNOM
⏎ payer's	OOOOPT
⏎ payer's name	OOOOPT
⏎ payer's tin	OOOOPT
⏎ payg	POPOPR
⏎ payment	T@cWFL
⏎ payment .	NQPPPR
⏎ payment :	PPPRPO
⏎ payment by	NOONPU
⏎ payment date	HOaLOM
⏎ payment due	aMSHOI
⏎ payment is	POOOPS
⏎ payment mode	MOORPS
⏎ payment of	CMSZMU
⏎ payment receiv	_NMMOJ
⏎ payment term	UPPNPN
⏎ payment ⏎	GVOWON
⏎ payout	KNgMLH
⏎ payroll	ONQNOU
⏎ payslip	LKeMOH
⏎ payslip for	NM[OOK
⏎ penalty	TRKRMO
⏎ penalty $	TOOOPO
⏎ pension	NNWOPO
⏎ pension ⏎	OOTOPO
⏎ pensioner	TNVNNL
⏎ per	ORSOOO
⏎ period	QgMILE
⏎ period :	XOPOOJ
⏎ period of	KbNMOH
⏎ period to	PLLNO[
⏎ periodo	UMMINY
⏎ permanent	OOOOPT
⏎ permit	WaLKLG
⏎ person	OOPPPS
⏎ personal	KZNUOJ
⏎ personal liability	OUPPPM
⏎ personal property	NWOOPM
⏎ pet	NOOPPT
⏎ petal	NOOaOI
⏎ petal jaya	OOOZOJ
⏎ peter	MMONN[
⏎ phoenix	OVOOPM
⏎ phoenix az	OVOOPM
⏎ phone	LMMNO]
⏎ phone :	NOOOOV
⏎ phone ⏎	OOPPPS
⏎ photo	SULNNN
⏎ physician	POPPPQ
⏎ pick	GLYSSN
⏎ pin	OSOOPP
⏎ plac	TMNNZH
⏎ place	OHONO^
⏎ place of	NJOOO[
⏎ plan	ZFXLMP
⏎ plan :	aFMNOO
⏎ plan paid	RONNPS
⏎ plastic	PPPRPO
⏎ plastic bags	PPPRPO
⏎ plate	VXKMML
⏎ platelet	OOPOPS
⏎ please	YNEQ:i
⏎ please be	MUPPPO
⏎ please check	NNOOOW
⏎ please come	NMOVPQ
⏎ please do	PONOPS
⏎ please fill	NOPPPT
⏎ please keep	NMUOOQ
⏎ please let	RSOONO
⏎ please make	UOOOPN
⏎ please note	NPPOPS
⏎ please pay	eMKRMD
⏎ please remit	^NLMOL
⏎ please retain	PQPQPP
⏎ please return	TOPPPM
⏎ please review	ORPPPP
⏎ please see	RPOOPP
⏎ please send	ERVTOQ
⏎ please sign	NQOPOT
⏎ please telephone	SPQOPM
⏎ please verify	RQPPPN
⏎ plot	UROUIL
⏎ plot b	TTNOOL
⏎ plus	QOPNQR
⏎ pm	ORPSPM
⏎ pmhx	POPPPR
⏎ pmhx :	POPPPR
⏎ pnr	MMNLO]
⏎ po	^TKJNJ
⏎ po box	VRLOON
⏎ po ⏎	VOOLPO
⏎ point	OOPWPL
⏎ point award	OOPTPN
⏎ police	OPPOOS
⏎ policy	O~BFI@
⏎ policy no	VRNQOJ
⏎ policy number	BoJLNK
⏎ policy period	KbNNOH
⏎ policy premium	OPPPPR
⏎ policyholder	NbMMNH
⏎ policyholder :	RTONPM
⏎ poll	NNOOOW
⏎ poll day	NNOOOW
⏎ pop	XPNNMO
⏎ portland	OOPPPR
⏎ portland or	OOPPPR
⏎ pos	ITMYNN
⏎ pos :	NVOVOH
⏎ pos no	POPTPM
⏎ position	ONQPPS
⏎ possession	OQPPPQ
⏎ possible	POPPPR
⏎ post	QVRNOJ
⏎ postbu	NROOPR
⏎ pot	OOPTPN
⏎ power	OPPQPP
⏎ power by	PPPQPO
⏎ pr	UPNROL
⏎ pre	NKRQOV
⏎ pre auth	PPPRPO
⏎ premis	KbNOOG
⏎ premis :	NZOPPJ
⏎ premium	cOKMMI
⏎ premium notice	XKOOPO
⏎ prepaid	LNL]ON
⏎ prepar	MOOOSR
⏎ present	SRNNOP
⏎ president	ORPPPO
⏎ previou	eGSEMO
⏎ previou balance	aONKPL
⏎ previou bill	SPPOPO
⏎ previou read	UOPOPN
⏎ pric	KMNO]N
⏎ price	LDUNbL
⏎ price inclusive	OPPRPP
⏎ price is	OPPSPO
⏎ primary	PSPPPN
⏎ principal	[TKJLQ
⏎ principal $	PTOOPO
⏎ print	MPNWQM
⏎ print date	PPPQPO
⏎ print on	QOPQPP
⏎ print or	POPPPQ
⏎ prior	QQPPPO
⏎ private	LTQNOQ
⏎ private confidential	MSROPO
⏎ probate	JOYOPO
⏎ proces	PQPPPO
⏎ process	OWPPPK
⏎ product	HaMGE^
⏎ proof	TOOONQ
⏎ property	SYWJJI
⏎ property :	TTNNOM
⏎ property addres	NOORPS
⏎ property damage	OUPPPM
⏎ property id	VLROON
⏎ property rate	VOONPN
⏎ property tax	MNWTOK
⏎ proprietary	ONPSPP
⏎ proprietary information	POPSPO
⏎ proprietor	NSOOPQ
⏎ proprietor :	OPPPPR
⏎ protea	TSNNON
⏎ protect	LXNNNS
⏎ protection	LSNOWN
⏎ provid	ORPPPO
⏎ provid however	POPPPQ
⏎ provide	ROPOPP
⏎ provider	MORNPT
⏎ provider :	OROOPR
⏎ provision	TOOMPP
⏎ pt	ONPMPW
⏎ public	OPORPP
⏎ puchong	OPPTPN
⏎ puchong selangor	PPPRPO
⏎ purchas	QROVPH
⏎ purchase	OKNPRT
⏎ purchase date	PPPQPO
⏎ purpose	PPNNOU
⏎ purpose of	ROPPPP
⏎ purpose ⏎	PPPQPP
⏎ pusat	PPPQPP
⏎ période	WONNOO
⏎ póliza	TUMQNK
⏎ q	NOOOOU
⏎ qty	[KLULM
⏎ qty :	PPPQPP
⏎ qty description	NOPOPU
⏎ qty item	VNNPMQ
⏎ qty price	OPPRPO
⏎ qty rm	PPPQPO
⏎ qualify	QOPPPP
⏎ quantity	VOONPN
⏎ quarry	NTOOPP
⏎ quarter	_NNLNL
⏎ queri	aNLOPL
⏎ question	WQOLPL
⏎ question ?	TQNNQN
⏎ quotation	EKOMgM
⏎ quote	GLUMbJ
⏎ r	WBUaLF
⏎ r .	PSQOON
⏎ r ⏎	NOSPPO
⏎ rad	UOOQOL
⏎ rate	PaeII=
⏎ rate $	OOWMOM
⏎ rating	QUOPOL
⏎ ray	RSbGKG
⏎ ray ⏎	XKULNM
⏎ raymond	MVOOON
⏎ re	^VIZI@
⏎ re :	]VMRLC
⏎ read	ZMKRKQ
⏎ read type	RPPPPO
⏎ ready	RML_KJ
⏎ real	RMLJN]
⏎ reason	PTLQNQ
⏎ reason :	PQOSON
⏎ reason for	JPPOPX
⏎ rebate	EMYYNM
⏎ receipt	GDPsKG
⏎ receipt :	NOOTOP
⏎ receipt cs	PPPQPO
⏎ receipt no	IJMlNF
⏎ receipt ⏎	LOOXOO
⏎ receiv	>EImJ]
⏎ receiv above	OOOOPT
⏎ receiv from	ILMcNM
⏎ receiv party	PPPPPQ
⏎ receiv with	ONOXOM
⏎ receive	PPPRPN
⏎ rechnung	fHFUIM
⏎ rechnung vom	ULMYLM
⏎ rechnungsbetrag	[ONLOO
⏎ recipient	OOPPPS
⏎ recipient shall	POPPPQ
⏎ recipient's	OOOOPT
⏎ recipient's name	OOOOPT
⏎ recital	ONPSPP
⏎ recital ⏎	PNPPPR
⏎ record	LNWMPQ
⏎ red	OOPRPP
⏎ redmond	QOOOPR
⏎ redmond wa	QOOOPR
⏎ ree	OPPNPT
⏎ ref	FKSXNV
⏎ ref .	ONPPPS
⏎ ref :	KPUNOR
⏎ ref ⏎	OOPPPR
⏎ refer	RQPPPN
⏎ refer to	RQPPPN
⏎ reference	TNQNOP
⏎ referr	OOPOPS
⏎ refill	MUJZNL
⏎ refund	6IwKLR
⏎ refuse	[ONLOM
⏎ refuse r	YOOMPM
⏎ reg	RNXPNK
⏎ reg .	TLOPPR
⏎ reg :	QTOQOK
⏎ regard	RQVNMK
⏎ regd	OUPPPN
⏎ register	G]MLMW
⏎ register office	NTOOOQ
⏎ registrar	PNPPPS
⏎ registration	P_LIMN
⏎ registration no	OSPOPO
⏎ registration number	PQPOPR
⏎ registry	OMPOPV
⏎ registry of	OMPOPV
⏎ regular	LNaOPK
⏎ rehearsal	MJOOKa
⏎ reimbursement	IPYNOQ
⏎ relat	ONPPPS
⏎ relat to	ONPPPS
⏎ relationship	OUPPPL
⏎ relevé	QKLRNY
⏎ relevé du	SOMTON
⏎ relief	POPTPN
⏎ relief gst	POPTPN
⏎ remain	JMQ[PM
⏎ remark	NXOLOO
⏎ remark :	OYOPOJ
⏎ remember	PTOOON
⏎ remember the	PTOOON
⏎ reminder	NWONOO
⏎ remit	UOONPO
⏎ remittance	GN^KOS
⏎ remittance advice	JO^KOO
⏎ renew	NcMMLI
⏎ renew at	NVPPON
⏎ renewal	SaJNMF
⏎ renewal premium	RPNROO
⏎ rent	]TNSJD
⏎ rent $	UNOQON
⏎ rent for	ZJMWMK
⏎ rental	PPOOPR
⏎ renter	OSPPPN
⏎ repa	aNMKON
⏎ repair	UNNMOR
⏎ repayment	XMRNPL
⏎ replacement	XOKTOK
⏎ reply	KMNOUW
⏎ report	QGL]JT
⏎ representativ	ONPPPT
⏎ republic	OXPOPJ
⏎ republic of	OXPOPJ
⏎ request	HKUNM]
⏎ request for	NNPOOV
⏎ requester	POPPPQ
⏎ requir	KNVPOQ
⏎ requir to	POORPQ
⏎ requirement	OOPPPR
⏎ reserve	NNNOZM
⏎ residence	ORPPPP
⏎ resident	SaMNME
⏎ resident :	UXNONH
⏎ respect	TPTMOK
⏎ respect sir	QRRNOM
⏎ restauration	RLNXOM
⏎ reste	TNIYNM
⏎ reste dû	TNIYNM
⏎ result	LMRKQY
⏎ retainer	TOKUON
⏎ retirement	JNKMOa
⏎ return	FMNSLa
⏎ return the	OTNOOQ
⏎ rev	PLOPPU
⏎ review	LPOOOX
⏎ ri	PPPRPO
⏎ rice	OORSPM
⏎ ridgefield	JUOLPV
⏎ ridgefield wa	OOPOPS
⏎ ridgefield ⏎	NOPOPT
⏎ right	SXOOOH
⏎ ring	IOMOWU
⏎ rm	MMOXOP
⏎ rm litre	PPPSPN
⏎ rm rm	OPPNPS
⏎ rm ⏎	OOPVPL
⏎ rn	QPOSOM
⏎ road	KQNUPQ
⏎ roll	ZKNNRN
⏎ roof	WNONOP
⏎ room	NQNIOa
⏎ room charg	MOOMPX
⏎ ros	OTPQPM
⏎ ros :	POPPPR
⏎ round	HLNoLC
⏎ round adj	NOOZOJ
⏎ round adjustment	NOO[OI
⏎ round rm	PPPQPP
⏎ round ⏎	NOOTOP
⏎ route	UFLNaO
⏎ rp	OQPSPN
⏎ rs	TNOQPO
⏎ rs .	TOOQPM
⏎ rue	OLNLVV
⏎ rue des	MMOMVT
⏎ run	QNOMPU
⏎ runs	LMOOTV
⏎ rupe	KNRSOR
⏎ rx	MUONOS
⏎ s	KHQXLW
⏎ s %	PPPRPO
⏎ s .	MMOOPW
⏎ s $	QNVOPM
⏎ s gst	PPPNPS
⏎ s ⏎	ONOTOP
⏎ sa	OPPSPN
⏎ safe	NPN[OK
⏎ salary	IJdMLP
⏎ saldo	NJcKNL
⏎ sale	LFfGWJ
⏎ sale tax	RNNMOU
⏎ salesperson	ROOROO
⏎ salesperson :	PPPNPS
⏎ salesperson ref	PPPQPO
⏎ same	POOPNT
⏎ sample	QaNMNJ
⏎ sample ⏎	OcONOC
⏎ san	RNMMNX
⏎ san diego	PRPPPO
⏎ san francisco	NNNOOW
⏎ sanyu	PPPQPP
⏎ sanyu supply	PPPQPP
⏎ sat	JHMP[V
⏎ saturday	GMMRR[
⏎ sauf	[NNMON
⏎ sauf erreur	[NNMON
⏎ save	JMNOaM
⏎ saving	LSLOPV
⏎ schade	K[LSNM
⏎ schaden	PK[MON
⏎ schaden nr	PK[MON
⏎ schedul	QQaLLK
⏎ schedule	PPPPPQ
⏎ school	TJNUNQ
⏎ school :	NNOSOS
⏎ sd	NOOQOS
⏎ sdn	PPPNPS
⏎ sdn bhd	PPPNPS
⏎ se	LJNTNY
⏎ se ee	PPPRPO
⏎ season	SONTNN
⏎ seat	XRNMOM
⏎ seattle	ROPPPO
⏎ second	hLQFJL
⏎ second half	TNXLMM
⏎ second payment	ZPMNOM
⏎ secondary	PQPPPP
⏎ section	LUORON
⏎ securiti	OOPPPR
⏎ security	NXRLNM
⏎ security deposit	KXRMOO
⏎ see	CEMWaR
⏎ see instruction	QOPPPP
⏎ see you	IMQWVM
⏎ seen	STNOOK
⏎ sees	OOPQPQ
⏎ sehr	TXYMAM
⏎ sehr geehrte	KQ[MGV
⏎ sehr geehrter	YXNPJG
⏎ seksyen	OPPTPN
⏎ seksyen bandar	OPPRPO
⏎ selangor	NOOWPM
⏎ selangor darul	PPPQPP
⏎ selangor ⏎	OPPTPN
⏎ self	POOOPT
⏎ send	QJSKLa
⏎ senior	OOSJTQ
⏎ sep	UROMPM
⏎ september	NRPOOR
⏎ seri	NQOSPO
⏎ seri kembangan	OPPSPO
⏎ serial	PaONNG
⏎ serv	QOOVOL
⏎ serv .	OPPSPN
⏎ server	PPPUPL
⏎ server :	PPPRPO
⏎ servic	TSNLOO
⏎ service	SXKZJD
⏎ service :	OOOPPT
⏎ service addres	ZOOMPL
⏎ service charg	UOONPO
⏎ service charge	POPUPL
⏎ service date	SSNTPI
⏎ service period	UOPOPM
⏎ session	LNSNMX
⏎ setapak	PPPQPP
⏎ setia	PPPQPP
⏎ setia alam	PPPQPP
⏎ settle	XOONNN
⏎ settlement	]MQJLO
⏎ settlement date	[NQKNM
⏎ sewerage	VOONON
⏎ sex	JULKL^
⏎ sex :	OOOOOU
⏎ sex m	OVOOON
⏎ sex sexe	PUPPPL
⏎ shah	NNOUOQ
⏎ shah alam	OOOUPN
⏎ shall	JZOONP
⏎ shall be	POPPPQ
⏎ shall we	MWPONN
⏎ shar	KOVNOT
⏎ share	OQPPPQ
⏎ she	TNNPOP
⏎ shell	OOPUPM
⏎ shift	NMONTS
⏎ ship	TOONOQ
⏎ ship to	OOOOOT
⏎ shipp	OSOMOT
⏎ shop	NUONOP
⏎ should	RSMOOP
⏎ show	LPNNWQ
⏎ show this	NNOOXO
⏎ si	LaLMNR
⏎ sick	OOSPPO
⏎ side	OOPPPR
⏎ sie	TPVLMM
⏎ sign	FNMQUY
⏎ sign by	MPOPPT
⏎ sign up	NNOPWN
⏎ signature	MLNTOV
⏎ signature :	PRPPPO
⏎ signature ⏎	OPPSPN
⏎ simon	ISKRNX
⏎ simplifi	NTOQOO
⏎ simplifi tax	PPPQPO
⏎ since	OPOPPS
⏎ sincerely	JRNOOX
⏎ sincerely ⏎	KNNOO[
⏎ singapore	UPOLPP
⏎ single	OVOPOM
⏎ sink	YNONOM
⏎ sink fund	XNONON
⏎ sir	PYNOOK
⏎ sister	POL[ML
⏎ site	QIORNW
⏎ site :	OMOROT
⏎ six	XONNON
⏎ slot	OMOOWP
⏎ small	NOTQOO
⏎ sn	ONPNPU
⏎ so	PNaOMK
⏎ social	OJWMMU
⏎ social hx	POPPPR
⏎ social insurance	NNOOPV
⏎ social security	MNYOON
⏎ soft	RMMWNN
⏎ soft food	RMMWNN
⏎ sold	NNOPVO
⏎ solde	LKKVNZ
⏎ some	NPOTOP
⏎ somme	^NMKOL
⏎ somme à	[NNMOM
⏎ son	MVNUOK
⏎ son daughter	OXPOPJ
⏎ sorry	OIdJLN
⏎ sorry to	RNQPOP
⏎ south	NLOOOX
⏎ special	LOPZOL
⏎ specimen	NSOMNT
⏎ specimen ⏎	NVONOQ
⏎ spend	HQRNaG
⏎ spring	UJRKUN
⏎ sq	NNORPS
⏎ sr	ILMmNC
⏎ sr %	NOOXOK
⏎ sr .	OOPTPN
⏎ sr :	PPPKPU
⏎ sr gst	OPPSPO
⏎ sr ⏎	MOOVOP
⏎ ss	OXQNOL
⏎ ss ⏎	PSONPP
⏎ sss	OPPQPP
⏎ sst	ONPQPQ
⏎ st	XJNOLU
⏎ st half	WOOOON
⏎ st summary	PPPQPO
⏎ st ⏎	QOPOPQ
⏎ staff	NSOUOL
⏎ staff :	OPPRPO
⏎ stall	NONNUR
⏎ stamp	VLKHNa
⏎ stamp duty	NMNLOa
⏎ stand	RSNNNQ
⏎ standard	OTPOPO
⏎ start	BWKM[U
⏎ start date	MVOOOP
⏎ state	IORNOY
⏎ state :	PNPPPR
⏎ state employer's	PPPPPQ
⏎ state of	NQPPPR
⏎ statement	U@DaKa
⏎ statement date	eJIGNS
⏎ statement of	OMUNPR
⏎ statement period	NNLNO[
⏎ statement ⏎	POONOU
⏎ station	MOOPPT
⏎ statu	GQMZRO
⏎ statu :	JQOVSN
⏎ statu individual	OOOOPT
⏎ statutory	POPPPR
⏎ statutory retirement	PPPPPQ
⏎ stay	JRTTRJ
⏎ steuerbetrag	WOONPN
⏎ steve	TOUMMN
⏎ still	TLKaMK
⏎ still to	SNNVNM
⏎ stitch	OKNVNT
⏎ storage	MRNOUN
⏎ store	SOOPPN
⏎ straße	ONOOPT
⏎ street	MIONO^
⏎ street addres	NIOOO[
⏎ strictly	OPPSPO
⏎ strictly no	OPPSPO
⏎ struggl	XNNOOO
⏎ struggl ?	XNNOOO
⏎ student	WPROOH
⏎ student :	RMOTPO
⏎ su	KcJTNF
⏎ sub	AYL[NQ
⏎ sub total	FUN[ON
⏎ subang	NOOQOS
⏎ subang jaya	OOOPPT
⏎ subject	NHSPQV
⏎ subject :	OLUTNN
⏎ subject to	NNOOSS
⏎ subs	]MONMM
⏎ subscription	_LKMON
⏎ subsidiari	POPPPQ
⏎ subtotal	aKLSMI
⏎ subtotal :	PNOUPN
⏎ subtotal $	ZNNQOJ
⏎ subtotal ⏎	XMOKOQ
⏎ such	OOPRPQ
⏎ suite	RIaIMO
⏎ suite à	RJ^JNN
⏎ sum	U[MIMM
⏎ sum assur	KWNOOQ
⏎ summary	QPRPON
⏎ summary amount	PPPQPO
⏎ summary of	QPPOPP
⏎ summary ⏎	PPSPPN
⏎ summer	UMOORN
⏎ sun	LLOQYP
⏎ sunday	LONYQM
⏎ sunday february	MOOTRO
⏎ sunny	UOOORM
⏎ super	OTOOOP
⏎ supplementary	WLUMOK
⏎ supply	QPNOPS
⏎ support	RXOOOI
⏎ surcharge	POOUON
⏎ surcharge £	POOUON
⏎ surgery	MMOMOY
⏎ surname	MTNNOU
⏎ surname nom	PTPPPM
⏎ surname ⏎	OQOOOS
⏎ survey	NLOLOa
⏎ swap	KMNMN_
⏎ synthetic	OUPNPO
⏎ synthetic test	OUPNPO
⏎ system	QOPPPP
⏎ t	NGK_MT
⏎ t ⏎	PPPQPP
⏎ ta	WVJUJJ
⏎ ta licence	TQMTLN
⏎ table	RMNaOG
⏎ table :	PPPQPO
⏎ table no	PPPQPO
⏎ table ⏎	OOPVPL
⏎ tag	LZMLWJ
⏎ take	NOLYMP
⏎ take away	LPPUPO
⏎ take notice	RPOOOP
⏎ taken	MNNaNN
⏎ takeout	PPPQPP
⏎ tal	NNOVOP
⏎ talk	NQOPOS
⏎ taman	OOOXPK
⏎ tampoi	OPPRPP
⏎ tampoi johor	OPPRPP
⏎ tan	MRMPPT
⏎ tar	OOPVPM
⏎ tatal	PPPRPO
⏎ tax	R<SlEN
⏎ tax %	MWPNPN
⏎ tax $	YOOMPL
⏎ tax and	POTOOO
⏎ tax code	NORTPM
⏎ tax invoice	NIIeLO
⏎ tax invotce	PPPRPO
⏎ tax on	POQOPR
⏎ tax payable	QOOOPQ
⏎ tax rate	SOPNPQ
⏎ tax reg	OPPSPO
⏎ tax year	MLTMOW
⏎ tax ⏎	RNUIOS
⏎ taxable	GNUOOX
⏎ taxable income	LOVOPP
⏎ taxe	aKUISI
⏎ taxe d'habitation	ZNNMON
⏎ taxe paid	OOOOPT
⏎ taxpayer	aLLLOL
⏎ taxpayer :	XOMNPN
⏎ taylor	QOPOPP
⏎ te	_ZKGLJ
⏎ te betalen	aMMJNM
⏎ tea	RLOXNL
⏎ teh	PPPQPP
⏎ teh b	PPPQPP
⏎ tel	DEJvLL
⏎ tel :	HHLiMM
⏎ tel fax	PPPSPN
⏎ tel no	OPPRPO
⏎ tel ⏎	NMOSOT
⏎ telephone	KNOQPX
⏎ telephone :	LNOPPW
⏎ tell	KUQNMT
⏎ tell us	LVROMQ
⏎ tem	PPPLPU
⏎ temporary	ONPPPS
⏎ ten	TSLVLK
⏎ ten year	OVOPMO
⏎ tenancy	PPMQOS
⏎ tenant	HdMQNG
⏎ tenant :	MXOOON
⏎ tender	NOOXOM
⏎ tender ⏎	PPPSPN
⏎ terima	PPPRPO
⏎ terima kasih	PPPQPO
⏎ term	lJCPJL
⏎ term :	XOLQNN
⏎ term condition	SPPPPN
⏎ term of	OOPPPS
⏎ term open	RNNVOL
⏎ term start	QMOONV
⏎ term ⏎	VOPMPM
⏎ terminal	ONPRPQ
⏎ terminal :	PPPQPO
⏎ test	LUMNNV
⏎ test name	POPPPQ
⏎ test result	OOPOPR
⏎ text	LONOZN
⏎ th	SQMNQQ
⏎ than	POPPPQ
⏎ thandi	ZKLNSM
⏎ thank	=OKuIK
⏎ thank for	EUNRVP
⏎ thank you	LKPaES
⏎ thank ⏎	OQPTPL
⏎ that	MOMYON
⏎ that's	OMVNSN
⏎ the	,ZfNEa
⏎ the above	TSNNON
⏎ the amount	NOTRPN
⏎ the balance	QOROPO
⏎ the bar	RKMVLR
⏎ the boiler	OOOOOU
⏎ the committee	NJNOO]
⏎ the company	NTOPOQ
⏎ the consent	OSSNOM
⏎ the court	ILQ]OO
⏎ the disc	OUOOON
⏎ the enclos	NPNTPP
⏎ the fee	RNPVPK
⏎ the fence	WNOONO
⏎ the first	QMVOOM
⏎ the follow	OTPPPN
⏎ the full	TNOPPO
⏎ the late	TOQNON
⏎ the lease	LVOOOQ
⏎ the new	KUQNPQ
⏎ the old	OQNOMV
⏎ the policy	OSPPPN
⏎ the program	PVOOOM
⏎ the recipient	POPPPR
⏎ the rest	XROMNJ
⏎ the sum	NOOWON
⏎ the truste	LN[ONN
⏎ the £	VNZFON
⏎ then	OVMMOS
⏎ there	GPYLLX
⏎ there are	PROPPP
⏎ there is	JR]MNM
⏎ there's	TQTNLN
⏎ there's no	MUWMOL
⏎ there's noth	SNNROO
⏎ these	NONIOa
⏎ they	NQROPP
⏎ think	QNNOUN
⏎ third	SQNNOQ
⏎ third party	PPPPPQ
⏎ this	%V8YL~
⏎ this agreement	KZOOOO
⏎ this card	NTPOOP
⏎ this certificate	LDUNO^
⏎ this income	POPPPQ
⏎ this is	HDKWJh
⏎ this lease	MTPPPP
⏎ this letter	NMOOOW
⏎ this month	OPPTPN
⏎ this mutual	POPPPR
⏎ this non	POPPPR
⏎ this nondisclosure	POPPPQ
⏎ this policy	OROOPR
⏎ this statement	OOOOPS
⏎ thn	PPPQPO
⏎ those	OOTOOO
⏎ three	OMNO[L
⏎ thursday	[QNMML
⏎ ticket	@FQd]G
⏎ time	HZVMMN
⏎ time :	OKONPX
⏎ tin	OORNPR
⏎ tip	MKNSLZ
⏎ title	JENLNi
⏎ title number	NKPOOY
⏎ titular	YMMKOT
⏎ titular :	YNMKOR
⏎ tn	OPPOPQ
⏎ to	g^RE>F
⏎ to :	LT]LLK
⏎ to avoid	[OONPI
⏎ to be	WMNOOP
⏎ to change	ONNOOW
⏎ to pay	TNLWMN
⏎ to the	POLVMQ
⏎ to vote	MNNOOX
⏎ to whom	MKVOPR
⏎ to you	PQPPPP
⏎ to ⏎	LOMMRY
⏎ token	JLN[PQ
⏎ toll	TNMSOO
⏎ toll $	PONUON
⏎ top	RJMXKT
⏎ top up	MONZOM
⏎ tot	TNJRMU
⏎ tot qty	PPPKPU
⏎ tota	QOPSPN
⏎ tota !	PPPQPP
⏎ totai	PPPQPP
⏎ total	[7?w<a
⏎ total %	OOOOPT
⏎ total :	UNNSON
⏎ total $	_PHPKM
⏎ total a	LNONOY
⏎ total amount	bJLMOK
⏎ total amt	UOONPO
⏎ total annual	OUPPPM
⏎ total charg	HNMROa
⏎ total deduction	ONYOOL
⏎ total deposit	MOOOPU
⏎ total discount	NUPPPN
⏎ total due	INVVNO
⏎ total excl	PPPSPN
⏎ total exclud	OPPSPO
⏎ total gros	OOPUPN
⏎ total gst	POOUPN
⏎ total inc	KPOPXO
⏎ total incl	LMOXVK
⏎ total includ	OPPSPN
⏎ total inclusive	OOPUPM
⏎ total income	OOOOPT
⏎ total item	PPPQPO
⏎ total now	QPNSOO
⏎ total paid	LXOSOJ
⏎ total payable	LSSMOR
⏎ total payment	ONQOPS
⏎ total premium	L^OOOI
⏎ total qty	MOO^OI
⏎ total quantity	PPPSPN
⏎ total rm	OOOZPJ
⏎ total round	PPPQPP
⏎ total rs	XKNINY
⏎ total s	MPOVPO
⏎ total sale	MNOaOG
⏎ total saving	PPPQPO
⏎ total tax	TOONPQ
⏎ total to	PONNPV
⏎ total ttc	ZOMHOT
⏎ total used	SPPPPN
⏎ total £	LOMZOP
⏎ total €	RNMOOU
⏎ total ⏎	KGJfMR
⏎ tow	aMNOMM
⏎ toward	OPPSPN
⏎ town	JOOMNa
⏎ track	RNOOPS
⏎ trade	MNOOWP
⏎ tran	TROOOL
⏎ transaction	KKLSO[
⏎ transaction .	POPPPQ
⏎ transaction history	NPOOPS
⏎ transfer	OMTOPQ
⏎ transport	USMXNE
⏎ travel	NTULTH
⏎ traveler	NNOOOV
⏎ traveler ⏎	ONPOPT
⏎ treatment	QOOOPR
⏎ trial	KWNLWM
⏎ trim	QOOOPR
⏎ trim :	OOPPPR
⏎ trip	NSOQOP
⏎ try	MNNPWO
⏎ tu	KZMMNS
⏎ tuition	RLNWON
⏎ tuition fee	MNOUPQ
⏎ tva	YNLLOR
⏎ twelve	LMNO[N
⏎ two	VSKTKM
⏎ two flue	SMMXNM
⏎ two wheeler	OUOOPN
⏎ type	H^KOVJ
⏎ type :	LTOPXJ
⏎ type of	NQOOPS
⏎ type p	PTPPPM
⏎ type type	ONPOPT
⏎ u	CM]ZGQ
⏎ u heeft	CPT_MM
⏎ u kunt	TTNNON
⏎ u s	OMOLOZ
⏎ u ⏎	OPPSPO
⏎ um	ORPOPP
⏎ un	AQeGKW
⏎ un saludo	JQWLOS
⏎ under	IOQVOR
⏎ under section	PPPRPO
⏎ underwritten	NVOPPN
⏎ underwritten by	NVOPPN
⏎ unihakka	OPPRPP
⏎ unihakka international	OPPRPP
⏎ uninsur	OSPPPN
⏎ uninsur underinsur	PRPPPN
⏎ unique	NMONOY
⏎ unique identification	ONOOPU
⏎ unit	hGGGQR
⏎ unit c	RNNTNO
⏎ unit price	WOOLOP
⏎ unit stat	OVOOON
⏎ unit ⏎	UONOOO
⏎ university	NOQOPT
⏎ unles	^OLLNL
⏎ unser	RSMOLS
⏎ up	ROOPSL
⏎ up to	OPPPSM
⏎ update	TNOOPP
⏎ upi	OOOPPS
⏎ upload	MOOOTR
⏎ upon	OTPPPN
⏎ us	RROOPN
⏎ usa	NBMLMi
⏎ usa ⏎	NNPOPV
⏎ usage	XQOLOM
⏎ usage information	RPPPPO
⏎ use	SVJMZF
⏎ use code	NOOOWN
⏎ use form	ROPPPP
⏎ user	SOPSOM
⏎ ust	RMMMOX
⏎ ust .	MOONPX
⏎ utopia	OYONOK
⏎ uw	aUSJKH
⏎ v	NROTON
⏎ v ⏎	OOPPPR
⏎ vaccine	LHOOOa
⏎ valid	:jFOdC
⏎ valid thru	JZNMVK
⏎ valid to	MIMOT[
⏎ valid until	N]ONPH
⏎ valuation	XKTMOM
⏎ value	NUPLPQ
⏎ vat	WMMIMX
⏎ vat %	ROPMPR
⏎ vat at	OOOOOT
⏎ vat number	MOONPV
⏎ veh	UQOPOM
⏎ vehicl	NVPPOM
⏎ vehicle	?~FLJF
⏎ vehicle :	RUMMOP
⏎ vehicle identification	OOPPOT
⏎ vehicle information	ORPPPP
⏎ vehicle no	NVOOPN
⏎ vehicle registration	KXOOOP
⏎ vehicle slx	PTOOOO
⏎ veos	OOOOPT
⏎ veos :	OOOOPT
⏎ verification	ROPPPP
⏎ version	OOPPPS
⏎ verwarnung	ZMMNON
⏎ verwarnung mit	]NNNOJ
⏎ verwarnungsgeld	UNNOOQ
⏎ verwarnungsgeld :	UNNOOQ
⏎ vessel	OTLXNK
⏎ vest	NONOPW
⏎ veuillez	SPXKNL
⏎ veuillez agréer	VSNNOM
⏎ vi	NOOMOW
⏎ via	OOYPPJ
⏎ vice	ONOPPU
⏎ video	OQPPPP
⏎ vin	EYMIN^
⏎ vin :	GaNLOT
⏎ violation	SOORPN
⏎ visa	?WKkLH
⏎ visa ⏎	ORPQPN
⏎ vision	OOPPPT
⏎ visit	PRTNNM
⏎ visit us	OQPPPQ
⏎ vom	QKJM[S
⏎ vom .	RJJN[P
⏎ vos	FUVNOR
⏎ votre	;|R]B8
⏎ votre carte	MaNNNM
⏎ votre contrat	QZMMOM
⏎ vous	UTVQJF
⏎ vroom	NPTSOK
⏎ vroom anneli	MPUTOL
⏎ vs	POPPPR
⏎ w	MPNTOR
⏎ w ⏎	OPPRPO
⏎ wa	OOPQPQ
⏎ wa ⏎	OOPQPR
⏎ wage	NNTOOS
⏎ wait	OOPPOS
⏎ walk	NLOONZ
⏎ wall	RQPPPN
⏎ wan	OPPOPR
⏎ want	IXLN^G
⏎ want to	MTNOVL
⏎ warranty	ORPOPQ
⏎ was	INLaOR
⏎ waseca	OOPPPR
⏎ waseca mn	OOPPPR
⏎ washington	LNOOPY
⏎ waste	OQONPS
⏎ waste water	NOOOPU
⏎ water	aDIQNX
⏎ water kl	VPONPN
⏎ ways	TOOOOO
⏎ ways to	TOOOOO
⏎ we	K"f_+~
⏎ we are	XAUILa
⏎ we can	QLNLWQ
⏎ we can't	OWMLOR
⏎ we chang	POROPP
⏎ we confirm	NONVOP
⏎ we have	8GWlMQ
⏎ we hereby	OKOOPX
⏎ we hope	KONTMW
⏎ we may	MPOPWL
⏎ we need	RQTMNN
⏎ we no	ORPPPO
⏎ we owe	HN[MOS
⏎ we pay	KOUNPS
⏎ we receiv	LOSUON
⏎ we shall	RNTOPN
⏎ we were	JMRVOR
⏎ we will	YONINS
⏎ we wish	XLOOMQ
⏎ we would	OOOOPT
⏎ we wrote	YNMRML
⏎ we'd	UKHMUW
⏎ we'd like	MNNON[
⏎ we'd love	YNMONM
⏎ we'll	L<kI>g
⏎ we'll be	MMOONY
⏎ we'll collect	XNMLOR
⏎ we'll pay	GNaOOM
⏎ we're	@JYW[J
⏎ we're here	QPPPPO
⏎ we're work	KMOOXR
⏎ we've	5JSiTQ
⏎ we've look	IL^LUL
⏎ web	QOPPPQ
⏎ web acces	RPPPPO
⏎ website	MPOPPT
⏎ website :	PPPQPP
⏎ wednesday	NOPPRQ
⏎ wee	PPPRPO
⏎ wee ee	PPPQPP
⏎ week	]SILMN
⏎ week of	UOPMPO
⏎ weekly	TOOOOP
⏎ wegen	LWLNOT
⏎ welcome	KPXPPN
⏎ well	IOP[OO
⏎ well done	IOP[ON
⏎ wer	PNNOOU
⏎ west	SNPOPP
⏎ what	HOaPLR
⏎ what is	PRPPPN
⏎ what you	SPMMOT
⏎ what you'll	FQ]OON
⏎ what's	OOOPPS
⏎ when	>YZPKS
⏎ when :	MOSOOR
⏎ when you	MSTNNP
⏎ where	ORNNOS
⏎ where the	OOOOPT
⏎ wherea	OMPPPU
⏎ wherea in	POPPPQ
⏎ wherea the	OOPPPR
⏎ whether	OTPPPN
⏎ which	OPPPPQ
⏎ white	OUOQOM
⏎ who	MOOPKZ
⏎ whol	OOOOPT
⏎ whol emeal	OOPLPV
⏎ why	VNNNOP
⏎ wie	KQLVMU
⏎ wij	ENUZOO
⏎ will	PNROOQ
⏎ will be	TONOPP
⏎ winter	LAFabP
⏎ winter camp	RNOONT
⏎ wir	EJMbG[
⏎ wir bestätigen	GRJbNM
⏎ wir bitten	UMMSOO
⏎ with	SEI[TP
⏎ with respect	MOOXON
⏎ with the	NOOTPQ
⏎ withdrawal	SLMMOW
⏎ withhold	QORPPN
⏎ within	POPOPS
⏎ within days	POPOPS
⏎ without	RPNOPP
⏎ without limitation	POPPPQ
⏎ witnes	NQOPPR
⏎ wm	POPPPQ
⏎ wong	PPPRPO
⏎ work	NEMOLf
⏎ worker	K_SLOI
⏎ worker :	LYSLOL
⏎ world	NLOOOX
⏎ would	QOSOPO
⏎ would you	QOSOPO
⏎ write	QOPPPP
⏎ written	TROOPN
⏎ wwe	PPPQPP
⏎ www	SLNKOX
⏎ www .	PPPNPS
⏎ wy	ONOQOT
⏎ x	I?WaJW
⏎ x ray	UPOOPN
⏎ x sr	OPPSPN
⏎ x ⏎	NNOaOJ
⏎ xxx	OPPQPQ
⏎ y	OIZPOO
⏎ y ⏎	OLPOPW
⏎ year	NMRKN[
⏎ year .	OOPPPR
⏎ year :	NROOPQ
⏎ year make	PMPPPT
⏎ year of	TQOOPN
⏎ year to	MOSOPS
⏎ yearly	NOVMOQ
⏎ yes	PPPPPQ
⏎ yo	SNOOOR
⏎ yo m	POPPPR
⏎ you	{:ALCZ
⏎ you and	OOPPPR
⏎ you are	WDLLKb
⏎ you asked	RLNSOQ
⏎ you bought	MYOOMO
⏎ you can	^aCK@S
⏎ you can't	JLNOaL
⏎ you chose	ZMLOPN
⏎ you could	JJOQaM
⏎ you do	FMXTOS
⏎ you don't	PJWRNN
⏎ you drove	ZNNMNN
⏎ you have	]TCQKO
⏎ you left	[NNKON
⏎ you may	MSCMWZ
⏎ you moved	LQXMON
⏎ you must	POOOOS
⏎ you need	OSNMOT
⏎ you now	MMLTNX
⏎ you owe	^KEWMM
⏎ you paid	GIXUNU
⏎ you told	LRQSPO
⏎ you were	aJGSLO
⏎ you will	EO]MOT
⏎ you won't	MOLSVO
⏎ you'll	LQVJKX
⏎ you'll be	NNYLNQ
⏎ you'll need	OQOPOQ
⏎ you're	aKFQHV
⏎ you're on	[LMQNN
⏎ you've	<pOXEI
⏎ you've been	MRROQN
⏎ you've had	NaNOKM
⏎ you've still	NXNONO
⏎ your	i~RP"M
⏎ your account	EFMeNU
⏎ your annual	RMLOOW
⏎ your application	RSRNOL
⏎ your balance	OOORPQ
⏎ your bill	SQPPPL
⏎ your card	YOIPOP
⏎ your child	QMQMPT
⏎ your claim	EKfLON
⏎ your contribution	NOOOPT
⏎ your coverage	PRPPPN
⏎ your current	aLMLNP
⏎ your electricity	VOMOPO
⏎ your energy	OPPPPR
⏎ your entitlement	RUMOOM
⏎ your faithfully	OMOOPV
⏎ your first	MLQOVQ
⏎ your fixed	RUOPOL
⏎ your half	^LKMOO
⏎ your health	RLOOOT
⏎ your household	MLNONa
⏎ your insurance	TPOOPO
⏎ your insurer	ZLLSPL
⏎ your landlord	LNZOOO
⏎ your last	SLLTOR
⏎ your lease	NVOOOM
⏎ your licence	KaNOOI
⏎ your month	J^NOMN
⏎ your monthly	WQNNNN
⏎ your new	gHDRLO
⏎ your next	aMLMOP
⏎ your payment	SOMVPL
⏎ your policy	L[OOPK
⏎ your present	YMNONO
⏎ your rate	PUOPOM
⏎ your refund	KO[NPN
⏎ your return	QMQOOS
⏎ your share	ZRMMOK
⏎ your sincerely	OIQKN^
⏎ your ticket	MNYNNN
⏎ your total	PPPOPQ
⏎ your two	OSNTNN
⏎ your vehicle	WPNOOM
⏎ your wage	ONWMPO
⏎ ytd	MOYOPM
⏎ z	NNOTOQ
⏎ z %	PPPQPP
⏎ z gst	OOPPPR
⏎ zahlbar	nIFSJE
⏎ zahlbar ohne	^NMKMN
⏎ zip	QOPPPP
⏎ zip code	QOPPPP
⏎ zrl	OOPVPM
⏎ zrl %	OPPSPO
⏎ zrl ⏎	OPPSPN
⏎ zu	EJXVNU
⏎ £	n<ETZC
⏎ £ or	RMOOUM
⏎ £ ⏎	cLJSIK
⏎ à	fMIDLS
⏎ à régler	aNMKON
⏎ जन	OMOOOW
⏎ जन म	OMOOOW
⏎ प	ONOOPU
⏎ €	]CMPXL
⏎ € ⏎	[LMJOR
⏎ ⏎	+*MK"~
⏎ ⏎ %	NNOOOV
⏎ ⏎ .	DUMTNY
⏎ ⏎ :	LLNNO^
⏎ ⏎ ;	NQOPOS
⏎ ⏎ $	KJKHVa
⏎ ⏎ a	QPQMMS
⏎ ⏎ account	RMNNOV
⏎ ⏎ additional	PRPPPN
⏎ ⏎ ae	NJOOOZ
⏎ ⏎ after	ORPLPS
⏎ ⏎ al	OHPOO[
⏎ ⏎ all	UOOMOQ
⏎ ⏎ amount	RROKPS
⏎ ⏎ angel	MOOOPU
⏎ ⏎ annual	KOOOPW
⏎ ⏎ as	NNOJP[
⏎ ⏎ b	NPOROQ
⏎ ⏎ balance	ROPOPP
⏎ ⏎ bank	OOOOPT
⏎ ⏎ bar	OPPQPQ
⏎ ⏎ base	OOPOPS
⏎ ⏎ basic	ORSOOM
⏎ ⏎ be	PPPRPP
⏎ ⏎ before	OPPLPU
⏎ ⏎ benefit	NUPOPN
⏎ ⏎ bill	bMMEOO
⏎ ⏎ bo	POPOPS
⏎ ⏎ c	PNOROR
⏎ ⏎ card	YPOMPK
⏎ ⏎ cash	MNOTOS
⏎ ⏎ cashier	OPPTPN
⏎ ⏎ certificate	NMOOPW
⏎ ⏎ change	OPPOPS
⏎ ⏎ check	MNOOOW
⏎ ⏎ city	OOPPPR
⏎ ⏎ clos	OOPPPS
⏎ ⏎ code	NNPRPR
⏎ ⏎ company	OSPPPN
⏎ ⏎ confirmation	NMOOPW
⏎ ⏎ coverage	OUOPPN
⏎ ⏎ current	NROPPQ
⏎ ⏎ customer	UOPLPQ
⏎ ⏎ customer's	PPPQPP
⏎ ⏎ cy	PNPQPR
⏎ ⏎ d	SYONOH
⏎ ⏎ data	NUOOPO
⏎ ⏎ date	NYPJMR
⏎ ⏎ dated	OOPPPS
⏎ ⏎ dear	DMaKK]
⏎ ⏎ dec	NQOSPO
⏎ ⏎ department	QOPPPP
⏎ ⏎ description	PNNPOT
⏎ ⏎ diesel	POPTPN
⏎ ⏎ discount	OUPLPR
⏎ ⏎ do	NMNNN[
⏎ ⏎ document	PUPOPL
⏎ ⏎ dr	OOPPPS
⏎ ⏎ due	SPPOPN
⏎ ⏎ e	PMOTPP
⏎ ⏎ earning	MOXOPM
⏎ ⏎ ee	OTPTPI
⏎ ⏎ electricity	PPOOPR
⏎ ⏎ email	QPOOPQ
⏎ ⏎ employee	NNQOOT
⏎ ⏎ employer	OOOOPS
⏎ ⏎ employer's	OOPPPR
⏎ ⏎ ex	KOORPT
⏎ ⏎ exchange	PPPQPO
⏎ ⏎ exhibit	PPPPPQ
⏎ ⏎ f	OKONOY
⏎ ⏎ fare	ONPOPU
⏎ ⏎ follow	NOOPPS
⏎ ⏎ for	OROLOU
⏎ ⏎ form	QOOOPR
⏎ ⏎ frau	aJMLOR
⏎ ⏎ full	QPPOPP
⏎ ⏎ g	PPPQPP
⏎ ⏎ general	POPPPR
⏎ ⏎ give	OVPOPK
⏎ ⏎ given	OVPOPL
⏎ ⏎ go	QPPPPP
⏎ ⏎ good	OOTROM
⏎ ⏎ gst	MNOcOE
⏎ ⏎ h	PPPQPO
⏎ ⏎ has	ONPPPS
⏎ ⏎ i	KPNROW
⏎ ⏎ if	OQNMOV
⏎ ⏎ important	RQPPPN
⏎ ⏎ in	MMOKO]
⏎ ⏎ insur	OROOPQ
⏎ ⏎ interest	SOOOPQ
⏎ ⏎ inv	MPNYPM
⏎ ⏎ invoice	]NNIOO
⏎ ⏎ issu	OQOPPR
⏎ ⏎ it	PRPPPO
⏎ ⏎ item	OOOSPO
⏎ ⏎ january	TNNOPQ
⏎ ⏎ june	NMNOPY
⏎ ⏎ k	ORPPPN
⏎ ⏎ last	SOOOPP
⏎ ⏎ late	SPPPPN
⏎ ⏎ loan	LOOOPW
⏎ ⏎ local	QPPPPP
⏎ ⏎ lot	POPVPL
⏎ ⏎ mail	QOPPPP
⏎ ⏎ march	JNNUOV
⏎ ⏎ may	OSPPPN
⏎ ⏎ miss	POOOPR
⏎ ⏎ mountain	VOPNPM
⏎ ⏎ mr	KRMOOX
⏎ ⏎ mrs	KNPPPX
⏎ ⏎ ms	LNLNP]
⏎ ⏎ n	QTPOPL
⏎ ⏎ name	Q_MMOF
⏎ ⏎ named	PMPPPU
⏎ ⏎ new	SRONPN
⏎ ⏎ no	LLOaOM
⏎ ⏎ note	TQOMOP
⏎ ⏎ notice	HKJSOa
⏎ ⏎ number	SOPPPN
⏎ ⏎ o	NRONOT
⏎ ⏎ oe	MNNROV
⏎ ⏎ of	NLONO[
⏎ ⏎ offer	ONOPPU
⏎ ⏎ on	UOOQPM
⏎ ⏎ oo	OOOPPS
⏎ ⏎ open	OOPPPS
⏎ ⏎ order	KOOVOR
⏎ ⏎ original	RRPOPM
⏎ ⏎ other	SNPOPP
⏎ ⏎ our	SOOOPP
⏎ ⏎ p	LbPKLJ
⏎ ⏎ page	SSPOPK
⏎ ⏎ passeport	OLOOPX
⏎ ⏎ passport	TWNNOK
⏎ ⏎ patient	ORONPR
⏎ ⏎ pay	TMOOOR
⏎ ⏎ payment	IORQPV
⏎ ⏎ plan	NSOVPJ
⏎ ⏎ plastic	PPPRPO
⏎ ⏎ please	JKMTOZ
⏎ ⏎ point	OOPTPN
⏎ ⏎ policy	PWMMOP
⏎ ⏎ pre	PPPRPO
⏎ ⏎ premium	YOONPK
⏎ ⏎ previou	SPPOPO
⏎ ⏎ principal	QTOOON
⏎ ⏎ print	OOPQPR
⏎ ⏎ product	OPOKPX
⏎ ⏎ q	OOOOPS
⏎ ⏎ qty	MOOPOU
⏎ ⏎ re	OSOOPQ
⏎ ⏎ receipt	OOPRPQ
⏎ ⏎ receiv	ONOVPN
⏎ ⏎ ref	MROOPS
⏎ ⏎ request	POPPPQ
⏎ ⏎ rm	OPPUPN
⏎ ⏎ ros	PTPOPN
⏎ ⏎ round	POOKPV
⏎ ⏎ s	QQOUOK
⏎ ⏎ salary	OOVPPL
⏎ ⏎ sale	QPPQPO
⏎ ⏎ se	NLOOOX
⏎ ⏎ sehr	OPTMOR
⏎ ⏎ serv	PPPQPP
⏎ ⏎ service	SNNWPJ
⏎ ⏎ sex	O_OOOD
⏎ ⏎ ship	PPOOOR
⏎ ⏎ sign	MMOOOX
⏎ ⏎ signature	ONPSPQ
⏎ ⏎ sincerely	LLNOO[
⏎ ⏎ social	POPPPR
⏎ ⏎ sr	NOOWPL
⏎ ⏎ st	TNOOPQ
⏎ ⏎ state	OOPPPS
⏎ ⏎ statement	PKONPY
⏎ ⏎ sub	LSOQOR
⏎ ⏎ subtotal	TPPQPL
⏎ ⏎ surname	PUPPPL
⏎ ⏎ synthetic	OUPNPO
⏎ ⏎ t	OPPRPO
⏎ ⏎ table	PPPRPO
⏎ ⏎ take	POPRPP
⏎ ⏎ tax	JQL[ON
⏎ ⏎ tel	OPPSPN
⏎ ⏎ telephone	PPPQPO
⏎ ⏎ term	YOOMPK
⏎ ⏎ thank	PMKYNP
⏎ ⏎ the	IMJQNa
⏎ ⏎ there	NTPPPP
⏎ ⏎ this	IIQHMh
⏎ ⏎ to	QMMMOY
⏎ ⏎ total	PINXMT
⏎ ⏎ transaction	SOOOPP
⏎ ⏎ u	QRPPPN
⏎ ⏎ unit	UOONPO
⏎ ⏎ vehicle	OQOOPS
⏎ ⏎ visa	MPOOOU
⏎ ⏎ visit	RSPOPL
⏎ ⏎ we	KFKSOb
⏎ ⏎ what	QNMNOW
⏎ ⏎ x	MOOTOR
⏎ ⏎ y	PL[OOL
⏎ ⏎ year	MJOPPZ
⏎ ⏎ you	@KOMOj
⏎ ⏎ your	DOGJMn
⏎ ⏎ z	PPPRPO
⏎ ⏎ €	POPMPT
⏎ ⏎ ⏎	IOQOGa
令和	Q7JJC~`,
};
