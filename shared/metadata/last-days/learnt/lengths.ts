// Written by tools/last-days/learn.mjs.
import type { LearntTable } from '../learnt-signs.ts';

export const LENGTH_TABLE: LearntTable = {
  scale: 0.04985,
  lines: `a:!	J*0u
a:#	-GQb
a:%	?1:y
a:.	K=Ke
a::	,L"~
a:?	*[QM
a:a	OS>T
a:aan	4QTW
a:ab	aaE9
a:ablauf	n;B@
a:abzug	MeG;
a:after	4F8t
a:agreement	WH@Z
a:ahead	c<<F
a:almeno	:LJc
a:als	<6Lj
a:am	EMl=
a:an	=ML]
a:anche	bKAC
a:ander	OB=Z
a:année	FLb?
a:ante	b(%M
a:antelación	RE>T
a:anticipación	W@@O
a:anticipo	MG@Z
a:aprè	&]&]
a:are	KE<e
a:arrive	DKi7
a:art	<OWT
a:as	CI=f
a:assureur	KLCa
a:at	1YVN
a:auf	ga:7
a:avant	a32O
a:avec	U?FW
a:avis	==Ej
a:aviso	;@Bn
a:año	??]K
a:back	FHDc
a:bank	HEMa
a:be	]Q]<
a:before	W@0V
a:begleichen	KfK9
a:bezorgd	MaN?
a:bij	NH?a
a:bill	K>Lb
a:binnen	R2=e
a:bis	6Xi9
a:brief	fa<6
a:but	EB>g
a:calendario	eaA5
a:cancel	UK<T
a:carta	aJ=C
a:caso	O=BY
a:ce	>q86
a:cette	aMHB
a:charge	FDGd
a:chi	2KUX
a:ci	W[8I
a:cirugía	HD9i
a:cliente	7IJb
a:como	VB?[
a:compter	=ONW
a:con	8J9q
a:condition	GLAc
a:condizioni	?J;g
a:contract	XDa>
a:contrario	7[=W
a:contrato	<CX[
a:così	FK?c
a:cour	XN[?
a:cover	CJDe
a:cumple	IKj5
a:curso	aIJB
a:d'avance	aCV=
a:da	.dVN
a:daarna	>Vh8
a:dag	TVa@
a:dal	8QIW
a:dalla	)Y5a
a:dan	46Za
a:danach	YYa8
a:das	ca:5
a:dat	J9ST
a:data	T^U<
a:date	O_L@
a:de	P[9R
a:del	M^>J
a:della	ad6:
a:delle	6HDl
a:demeure	A<Kj
a:den	hOD<
a:der	XY3E
a:des	aV:B
a:desde	5b>I
a:despué	K<UT
a:deze	BzE(
a:di	b>=O
a:die	Z"@o
a:dies	AgG@
a:disdetta	8H]S
a:do	dF8B
a:don't	JFCd
a:donc	Q::f
a:door	KDcA
a:dopo	X=?X
a:droit	B>Sa
a:due	H56o
a:durch	GIFa
a:dénonciation	5JR_
a:día	>a>K
a:each	>ROW
a:een	?1_R
a:ein	D87j
a:einddatum	QGc?
a:einde	ZC?L
a:eine	>AAi
a:einer	AGDg
a:el	G^_;
a:end	:@Va
a:ending	CHh:
a:entro	:>1u
a:er	QHa?
a:erbij	5EZP
a:erhalt	LjM6
a:es	D4Kc
a:est	ZSV=
a:está	;GYR
a:euro	4ag7
a:expir	ZLa?
a:expiration	bON?
a:fall	:EVX
a:fecha	X4AU
a:fee	DHKd
a:fin	l>E:
a:fine	fLK;
a:for	>JZQ
a:frist	Z;FM
a:from	IG?a
a:fällig	AcDB
a:für	a>SJ
a:garantie	C@6o
a:geen	D;?i
a:gekündigt	gI:C
a:geschlossen	BIk6
a:go	AJLa
a:grati	BA:j
a:has	H?OZ
a:hasta	45aW
a:have	F=Aj
a:heeft	GAJc
a:het	]L?M
a:hábil	/X5Z
a:if	G7J_
a:ihnen	BDCh
a:ik	6HWX
a:il	9TWM
a:im	W-2Z
a:in	^0DS
a:intende	[NV=
a:issue	K^e3
a:it	W:DR
a:it's	ZG]?
a:its	L?Ec
a:je	MG.^
a:jour	>^?P
a:kann	;^DJ
a:km	HDCc
a:l'avance	a>BG
a:l'envoi	=d>D
a:l'échéance	bU>?
a:la	LU+[
a:lang	I/SQ
a:las	7D8u
a:last	QI@Y
a:late	JGIb
a:later	8A@o
a:lavorativi	J0Bp
a:le	EJeG
a:least	@NAe
a:les	a^?;
a:letter	@SIU
a:lettre	bJQ;
a:ley	FDIc
a:lo	TO-_
a:loi	A4Dp
a:loopt	X@PN
a:los	@36w
a:mail	aaQ8
a:may	FCAi
a:me	O<2_
a:melden	B/Jr
a:mes	9IGk
a:met	R9[G
a:mit	E6a]
a:mogen	BCDh
a:moin	WJ9Y
a:mois	=AeB
a:moment	BH5n
a:month	EGEa
a:move	IDJc
a:más	3Y/b
a:même	?GS[
a:na	8P1_
a:naar	R=/[
a:nach	:[9P
a:nadat	HaIA
a:natural	Tg1@
a:ne	OC4g
a:netto	Aa=H
a:new	DJCe
a:niet	=4S[
a:nieuwe	TJ=T
a:no	M.9d
a:nos	;a@U
a:not	aFQA
a:notice	GM*g
a:notification	L:Je
a:nous	NP'a
a:o	RW)]
a:oder	a1Lj
a:of	YK<U
a:off	HFAb
a:ohne	Aa^9
a:on	K0M[
a:ons	S86f
a:onze	YP=L
a:op	b;h0
a:open	CF>f
a:opzegtermijn	H@<a
a:or	iEA?
a:otro	W@a>
a:ou	Ca?K
a:oud	JJ:h
a:our	<EQY
a:out	V?TL
a:ouvrabl	G=Hc
a:ouvré	75:t
a:over	]VU@
a:para	3d;S
a:part	GDGa
a:parti	?MKa
a:partir	@GL]
a:pas	H=5k
a:pec	CI9g
a:per	O'L^
a:period	cLZ8
a:periodo	WNY@
a:período	[Ma;
a:peut	J;Cg
a:plus	/CEm
a:por	j(a3
a:preaviso	_H=G
a:preavviso	jE;:
a:première	HCIa
a:presente	DyB'
a:price	HMBa
a:prima	^;*Q
a:prior	hJK9
a:prix	JI@c
a:préavi	LA;a
a:présent	GD@d
a:puis	E@WW
a:può	9?=j
a:que	:TI^
a:qui	Vb@;
a:rate	>EdB
a:recepción	HfE=
a:rechnungsdatum	NbN>
a:recibo	IeC>
a:reconduit	ULa?
a:rekenen	@XLM
a:renew	YS^9
a:renewal	IG@a
a:rental	BKFb
a:rinnova	HKaI
a:rinnovato	[NV=
a:réception	D[<Q
a:s	b>3K
a:salvo	1IHn
a:same	8I7s
a:sauf	4IVX
a:scadenza	h8L@
a:schreiben	EiJ:
a:schriftlich	kCR4
a:se	FQk:
a:sein	jHE;
a:senza	M][>
a:sera	UJ:]
a:service	CJFd
a:shown	CHGa
a:si	N.US
a:sich	[:f7
a:sie	G5RY
a:siempre	>AEh
a:siguient	?W@P
a:siguiente	YJ?S
a:sin	^aN8
a:since	C?:n
a:sofern	<JYR
a:son	U@9a
a:sonst	cFCE
a:spätesten	?_BH
a:stilzwijgend	TLg4
a:su	bTID
a:sul	gHC@
a:superada	IH9g
a:sur	GC8l
a:tacitamente	RM_=
a:tard	<L:f
a:tegen	RK7]
a:tenzij	3JCi
a:term	P?aC
a:termina	=AYL
a:termine	KEcB
a:terug	I3Ep
a:tevoren	X;8Q
a:than	9KIh
a:that	b4=O
a:then	IEaF
a:they	^B;I
a:this	4bPG
a:tien	FF?g
a:time	DF>k
a:to	S<UO
a:tot	GGc?
a:u	*EEk
a:um	aBa6
a:un	b[B;
a:una	-?8~
a:und	JEz)
a:unles	'FLl
a:uns	M@SR
a:us	@15u
a:usted	A9=t
a:uw	a:PK
a:va	Z>VJ
a:vanaf	EZ=P
a:vencimiento	g^78
a:verlängert	JCaA
a:verlängerung	QK<T
a:via	e>AA
a:von	<1Ta
a:voor	Q2aE
a:vooraf	G>:d
a:voorhand	gA;A
a:vorher	Q28Y
a:votre	W8IT
a:vous	BQ3c
a:want	jJ@8
a:we'll	K>Ig
a:wenn	=L@i
a:werden	=ZER
a:weten	I=<_
a:wieder	Y[P>
a:wij	<:Cr
a:wir	ZS?I
a:wird	U5Ha
a:with	MT;W
a:without	KH>g
a:worden	V0>a
a:writ	QD:W
a:written	IF>b
a:x	H64o
a:y	4:eV
a:ya	B8Kb
a:year	fKB<
a:you	L1La
a:your	MP'_
a:zijn	SV=M
a:zu	<i@C
a:zum	kRA9
a:{x}	B1~:
a:¤	#HMf
a:ça	EE:h
a:è	N-J_
a:être	J;He
aa:# #	JO6Z
aa:# %	C%=~
aa:# euro	5Qi>
aa:# km	KHDa
aa:# {x}	LB7l
aa:# ¤	1>[Z
aa:. #	J4_S
aa:; in	?HXT
aa:a #	A??k
aa:a la	cRC>
aa:a partir	F=WT
aa:aan vast	AICe
aa:ahead .	S>AT
aa:am {x}	CIl7
aa:an .	5C>p
aa:ante .	W<;N
aa:ante de	L@HZ
aa:anticipación a	iLK6
aa:aprè la	AZ<O
aa:aprè mise	B>Lh
aa:art .	>;[Y
aa:at the	@a9O
aa:au moin	cKAE
aa:au plus	@P<a
aa:avant .	9<@l
aa:avant l'échéance	eJE>
aa:avant la	P>?X
aa:avant le	AHDd
aa:avant son	cOG@
aa:before {x}	bNH;
aa:begleichen .	LeM:
aa:bis {x}	>Ci;
aa:dagteken .	N=Mc
aa:date .	fIDM
aa:date of	ElH3
aa:de #	Gbb3
aa:de antelación	TE@Q
aa:de anticipación	W@@N
aa:de dagteken	N<Ne
aa:de garantía	HDFd
aa:de la	>O;a
aa:de las	=JCh
aa:de preaviso	aH?E
aa:del {x}	R8TX
aa:della presente	HmF2
aa:della scadenza	dKL;
aa:desde el	<hP9
aa:deze brief	JjK6
aa:di preavviso	jE;:
aa:dies schreiben	EiJ:
aa:du {x}	I:Dc
aa:e così	GL@a
aa:e si	EMk5
aa:einde van	XL@L
aa:einer frist	FN;g
aa:el {x}	+-r=
aa:en demeure	A<Kj
aa:en el	S8>[
aa:end of	?LId
aa:ende der	bJH<
aa:er nicht	>L@h
aa:es nicht	FN<g
aa:fecha de	Y5Ia
aa:fin de	dIFC
aa:gekündigt werden	?LMc
aa:gekündigt wird	iMK5
aa:hasta el	:?XU
aa:het einde	ZC?L
aa:hábil .	?5Dr
aa:hábil siguient	M3Mk
aa:il {x}	3Ph;
aa:in textform	bFKB
aa:in writ	UD@Q
aa:invoice .	MbL<
aa:jusqu'au {x}	IJc>
aa:l'échéance .	X?AR
aa:la date	7VDZ
aa:la fecha	Y5Ia
aa:la fin	c?AF
aa:la ley	FEJb
aa:la notification	L:Je
aa:la recepción	KdL=
aa:la réception	IX=R
aa:las part	@MEd
aa:lavorativi .	EBEg
aa:le {x}	AKn3
aa:mail .	faH7
aa:met {x}	>JbC
aa:mise en	A<Kj
aa:mit einer	CN:j
aa:moin avant	fMJ9
aa:más .	>GFg
aa:na de	CX?M
aa:na het	I;Hi
aa:nach der	:RHU
aa:nach rechnungsdatum	NbN>
aa:nach zugang	HbFA
aa:nadat deze	LeL;
aa:netto .	JpK0
aa:nicht mit	GN<f
aa:nicht spätesten	FNGa
aa:nicht {x}	?N@j
aa:notice .	.WBn
aa:notice before	<IJf
aa:notice in	BGHb
aa:notifica .	G8Jk
aa:of this	?bHB
aa:of {x}	;SXW
aa:ohne abzug	MeG;
aa:on the	>J<l
aa:on {x}	B7XZ
aa:op voorhand	gA;A
aa:op {x}	:@m7
aa:opzegtermijn .	ND@W
aa:out .	aAY?
aa:ouvré .	AB@k
aa:para cirugía	HD9i
aa:partir de	I8Ei
aa:plus .	<EJi
aa:plus tard	=N=c
aa:preavviso .	oI>4
aa:presente .	IjG5
aa:prima della	eH@B
aa:prior to	gLL8
aa:que se	PGa=
aa:que vous	7C<q
aa:ricevimento della	LhH7
aa:rinnovato per	aNT>
aa:s notice	bI?B
aa:salvo disdetta	?MCd
aa:salvo que	?LHe
aa:sauf dénonciation	<MBi
aa:scadenza .	fD>?
aa:se termine	TK_<
aa:sein .	cMJ>
aa:si intende	[NV=
aa:son terme	aON@
aa:suivant la	AGMb
aa:termine le	TK_<
aa:terug .	L8Nh
aa:textform gekündigt	aOO?
aa:the date	CuE*
aa:the end	>K?j
aa:the same	=J:n
aa:this letter	A;Jm
aa:to the	WF=U
aa:to {x}	BLe<
aa:tot en	JKaA
aa:unles you	?NCf
aa:van de	]W8I
aa:van tevoren	X<9O
aa:vast .	>JDh
aa:vencimiento .	b;AJ
aa:verlengd .	HJ3l
aa:voor de	bGGC
aa:voor het	ZJ@K
aa:vor ablauf	mM?8
aa:votre assureur	KLCa
aa:wenn er	?MCe
aa:werden .	4JJn
aa:wird .	c9HN
aa:written notice	LH@^
aa:y se	>Jj=
aa:zu begleichen	KfK9
aa:zum {x}	^K[<
aa:{x} .	G6{0
aa:{x} ;	BIj8
aa:{x} and	BIe=
aa:{x} e	NJd<
aa:{x} notice	<K:n
aa:{x} prima	?L;h
aa:{x} vor	BNBg
aa:¤ #	3FKa
aa:à l'avance	a>BG
aa:à partir	HP<Z
b0:#	I08o
b0::	jaG6
b0:a	)]:a
b0:about	>BAi
b0:after	@P5a
b0:al	IFDc
b0:alle	9>5r
b0:almeno	]?;K
b0:als	*8<y
b0:altri	0V,g
b0:and	?DBi
b0:another	BJ2q
b0:aprè	A=>m
b0:auf	EIi8
b0:avez	BM7a
b0:binnen	0d.Q
b0:bis	AHLc
b0:bitte	?[LR
b0:by	<J@k
b0:cada	:>/w
b0:con	a0%P
b0:conservé	EEEe
b0:d	GP6a
b0:da	;X6^
b0:dan	CV4X
b0:das	aMMA
b0:depui	A<4q
b0:di	0HfJ
b0:dopo	A5?v
b0:dura	>Ah=
b0:durante	>>8s
b0:durata	@DXJ
b0:durée	<=r.
b0:duurt	BDc@
b0:en	1%.~
b0:entro	4]0V
b0:every	BH:l
b0:for	><ZT
b0:further	6c7N
b0:für	.9aQ
b0:garanti	LFGa
b0:garantie	LK=d
b0:hasta	HHHa
b0:have	<DAn
b0:höchsten	@DCd
b0:in	2O*p
b0:innert	Cd?@
b0:is	;1SZ
b0:jeweil	1GPd
b0:jusqu'à	@FLc
b0:kündigungsfrist	lD84
b0:last	=C7s
b0:laufzeit	4;YM
b0:least	a?@K
b0:les	9a;R
b0:los	9R0]
b0:me	pLI/
b0:met	B=Cc
b0:mindesten	FBDd
b0:minsten	U>9W
b0:mit	V;-V
b0:na	D;VU
b0:nach	I;Fh
b0:net	Aj1;
b0:nicht	iLI5
b0:noch	A?8n
b0:nog	0e-M
b0:of	2MaG
b0:ogni	<E0u
b0:on	5HGn
b0:ons	aKb1
b0:opzegtermijn	R<?T
b0:otro	3C9u
b0:over	HI:i
b0:pendant	=9Bj
b0:per	",Z_
b0:por	&9V]
b0:pour	":^X
b0:primero	HBBg
b0:sous	>P=a
b0:term	@8u+
b0:than	HA=d
b0:tiene	CABh
b0:to	B<?o
b0:tot	K:=f
b0:trascorsi	G9Am
b0:u	a55U
b0:uiterlijk	aD>G
b0:um	/DBn
b0:vale	=>aG
b0:van	S8[K
b0:voor	/=YQ
b0:weer	=E9m
b0:weitere	?IEf
b0:wij	CKIa
b0:wir	.90~
b0:with	EJJb
b0:within	;U<Z
b0:you	R9a@
b0:{x}	O8aD
b0:à	1l1>
b1:#	U7?[
b1:%	J@.r
b1::	/CHl
b1:aan	X7<d
b1:abonnement	EJh7
b1:account	WG;[
b1:agreement	FJi7
b1:al	aF>O
b1:at	]=3V
b1:bedrag	MmK3
b1:conclu	ELf;
b1:contrario	mML4
b1:dan	CH:l
b1:dans	:Z?Q
b1:dat	a]@>
b1:den	BEGf
b1:despué	HCEf
b1:di	aB?H
b1:duración	DIj7
b1:durata	>Bz#
b1:durée	>L=j
b1:délai	@]>K
b1:en	MW?O
b1:es	=Ci>
b1:est	dB7C
b1:extend	;JAk
b1:for	4D.|
b1:frist	YN4N
b1:für	=COa
b1:give	L;B]
b1:heeft	BV;W
b1:in	I11f
b1:innerhalb	8P>Z
b1:is	MAbB
b1:ist	>WCQ
b1:it	=VDX
b1:je	?B[S
b1:jeweil	9GS[
b1:kündigungsfrist	AFIb
b1:la	<9[V
b1:le	cZR7
b1:les	<MIc
b1:less	dKK<
b1:lo	hFI9
b1:los	Ad:E
b1:länger	;DGi
b1:moin	7>7s
b1:momento	=KJd
b1:more	FHGb
b1:más	>?;p
b1:nous	V@BO
b1:of	>L?h
b1:om	BV:a
b1:op	QJg7
b1:opzeggen	_C@D
b1:opzegtermijn	CKDa
b1:payable	IoF1
b1:per	G:7k
b1:più	A93t
b1:plazo	0Fi>
b1:plus	K46f
b1:por	?IXT
b1:preaviso	gDF:
b1:preavviso	XE:Q
b1:préavi	Z>8N
b1:périod	=JP^
b1:que	Y<7X
b1:reconduit	FL@d
b1:renew	8J9s
b1:repart	CK:j
b1:report	D@Ld
b1:rinnova	CN?d
b1:se	D5;i
b1:sich	4I:q
b1:sie	a6AG
b1:sont	C>@l
b1:telken	CK?f
b1:ten	V?ES
b1:term	>f[1
b1:termijn	b@WC
b1:termine	5O;a
b1:the	M>1e
b1:u	Fg0E
b1:um	;J=k
b1:up	?8Ta
b1:vale	@CNV
b1:verlengd	9L^J
b1:wieder	=EDi
b1:wij	AEJd
b1:wir	[67U
b1:wird	K8YX
b1:writ	IAMc
b1:y	?DWP
b1:ya	?I@f
b1:you	J9L]
b1:{x}	Q9i<
b1:¤	FM2b
b1:à	ZA=T
b2:#	5a"b
b2:%	G^a<
b2::	<"Oj
b2:;	2CVf
b2:and	6QRX
b2:are	HU9[
b2:au	OX:P
b2:be	;PB]
b2:da	G=?f
b2:dat	F@Bg
b2:del	[>^?
b2:di	ZK4S
b2:die	C2Pa
b2:dit	AaLQ
b2:door	>L@i
b2:du	<<Bm
b2:e	Bd7F
b2:een	^6GP
b2:eine	QVZ@
b2:el	J@Fa
b2:en	<f-R
b2:er	A=XV
b2:est	72cM
b2:for	6=0~
b2:in	654~
b2:is	9PLY
b2:ist	Lea6
b2:it	MD:c
b2:je	Ud9A
b2:krijgt	@=Gh
b2:kunt	HELa
b2:la	ST>N
b2:le	-MY_
b2:may	BMNa
b2:moment	@MLa
b2:more	JCJd
b2:no	CD;e
b2:non	FW5X
b2:notice	hI>:
b2:of	^;QP
b2:on	?F;n
b2:op	:H3o
b2:per	bDW=
b2:period	AMAe
b2:please	ZgJ4
b2:por	N=,b
b2:que	e>:C
b2:renew	>NHf
b2:se	.PWT
b2:sera	ACBe
b2:si	07W]
b2:sich	8L?o
b2:sie	KB:d
b2:te	KR=T
b2:tell	EJNa
b2:term	>9Qc
b2:the	e@R<
b2:to	4T7b
b2:u	OJaD
b2:una	Z3[E
b2:unles	dLM9
b2:uns	fAG>
b2:va	MK7^
b2:vanno	IAIf
b2:vengono	HBBf
b2:verlängert	?LAg
b2:von	C>Ki
b2:vous	:c1J
b2:wij	A?If
b2:wir	@C[P
b2:wordt	IJh7
b2:y	@Y9T
b2:you	P1YY
b2:your	_1>T
b2:{x}	MK,i
b2:¤	CW6]
b2:à	>+N]
b2:è	39Ar
b:#	8W^I
b:%	7TPP
b:;	=PDa
b:aan	QP8Z
b:aangegaan	GLf9
b:ab	4Y<Z
b:ablauf	;JJh
b:about	K69h
b:account	VU6Q
b:afbetalingsplan	CGDf
b:after	4R@]
b:again	J:Bm
b:agreement	GCl6
b:al	=>(v
b:algemene	F>[O
b:alla	587|
b:alle	N</j
b:almeno	Z?:N
b:alor	>5dC
b:als	V/4_
b:altri	?U,b
b:am	>ETT
b:ander	TF@T
b:annuo	II7h
b:another	>J3r
b:ante	258{
b:antelación	gB4?
b:any	RG@V
b:apply	8JHi
b:aprè	9I6h
b:are	.P-o
b:as	aIBE
b:ascensor	IE?e
b:así	5F:s
b:at	e/.P
b:au	VI?S
b:auch	OhW6
b:auf	*JaQ
b:aus	=YWH
b:automatico	aH>N
b:automatisch	NL9c
b:automáticamente	NJ5g
b:aux	HD5m
b:avant	0B;s
b:avanti	XH>R
b:avez	9F[N
b:avis	j4;=
b:avisa	>LMc
b:aviso	_;AI
b:avviene	>X>U
b:avviso	9IEj
b:back	7=@s
b:bailleur	@JCf
b:baja	W93P
b:bank	HFCb
b:be	6EPa
b:been	?D/q
b:before	?MKd
b:bei	Q14d
b:betaal	OdN<
b:betal	KcL?
b:betrag	EhJ;
b:beträgt	AEcD
b:bewaar	BE9l
b:bezwaar	L9Lh
b:bill	>aGI
b:binnen	/a.U
b:bis	C?=k
b:bitte	KV;T
b:bleibt	>G<m
b:blijft	;?5u
b:blijven	B?;m
b:bond	G=Hb
b:brauchen	eC>>
b:brief	hAB>
b:c	?IFe
b:cada	=>Ck
b:can	9?TZ
b:carencia	ED4m
b:carri	EMDd
b:carry	@LJ_
b:carta	dIE@
b:carte	?5Ap
b:cas	<:Dp
b:caso	_79W
b:ce	UB9Z
b:certificat	HI?g
b:change	>JIe
b:chaque	YW4S
b:charg	E9Cm
b:chi	hV->
b:ci	U]-J
b:claim	HGIb
b:client	UT8S
b:cliente	D@5h
b:cobertura	A>9p
b:come	6=VY
b:como	9<[X
b:complaint	JAJb
b:compte	T>DZ
b:comptez	E@Ai
b:comunica	mJ?5
b:con	g@KC
b:conclu	CJj7
b:condizioni	UVZ>
b:congé	eB:A
b:conservé	DDBg
b:continu	^K;H
b:contrario	oKK1
b:contrat	C>^N
b:contrato	18ZX
b:contratto	5@_Q
b:cuando	=IIg
b:cuenta	?>Ae
b:d	FL6c
b:da	QJ9]
b:daarna	?T.e
b:dal	;<X]
b:dan	KG8a
b:danach	4;O_
b:dann	HX4T
b:dans	DV5W
b:dass	@AVU
b:dat	^W)F
b:daten	E?Ih
b:de	9SRX
b:debe	fXA7
b:del	O0YX
b:della	E?;l
b:delle	hBV7
b:dem	a7[J
b:demande	WE<Q
b:demeure	DaFB
b:dentro	4U3Y
b:denuncia	F3>p
b:deposit	H?Ih
b:deposito	HH@e
b:depui	M94o
b:der	5=Nh
b:derzeit	GF@b
b:des	65>s
b:descuento	Dc8F
b:desistir	FKDb
b:despué	7?;p
b:deuda	K@@g
b:deux	R79g
b:deve	[6GU
b:deze	C@WW
b:dice	^F9Q
b:disdetta	l7G:
b:dispone	Fm?4
b:dit	@F?e
b:doce	NHb=
b:doen	DF<i
b:doet	hEB9
b:doit	[1Da
b:donné	f@>C
b:door	7D6v
b:dopo	1-Va
b:dos	J=Af
b:droit	>AcJ
b:dura	:;cG
b:duración	<Ar1
b:durante	<>4v
b:durata	0:q6
b:durch	=;Il
b:durée	;8r5
b:duurt	;Bj:
b:défaut	OdH=
b:délai	ZU*Q
b:día	8DFm
b:een	_>;T
b:eerste	M?[J
b:ein	6^8X
b:eine	LgU:
b:einer	[?CN
b:einhaltung	eGK;
b:elke	@=:r
b:elle	_<JI
b:en	EV3_
b:end	DJ>f
b:ends	QJ=X
b:engagement	BGaF
b:ensuite	UB0^
b:entenderá	AMEc
b:entro	3_/U
b:equipo	G:Sa
b:er	S:F[
b:es	W<a@
b:escrito	_H?D
b:ese	?H?l
b:essere	<@Gm
b:est	J,WY
b:esta	G2Uc
b:et	PL@X
b:etwa	>HEg
b:euro	8RLT
b:every	?F9p
b:extend	RH>Y
b:factura	8XIP
b:fall	q595
b:fare	@REZ
b:faut	fD;=
b:fermo	FH?h
b:fin	]I@J
b:fino	6>:s
b:for	D<Qa
b:frai	?]IQ
b:free	7HEm
b:frist	YN3O
b:from	_C;I
b:further	Ma2L
b:für	@AP[
b:gaat	?EOY
b:garanti	J=Bi
b:garantie	HA8j
b:garantía	GC<e
b:geef	=BIh
b:gegen	G8Jj
b:geht	gF>B
b:get	=EFj
b:gilt	N8aI
b:give	Y7>S
b:giving	@LMc
b:go	LKDa
b:graag	R<<X
b:ha	4>]T
b:haben	<8Je
b:hace	8/;{
b:had	a:>M
b:has	Z;BV
b:hasta	4C@t
b:hat	V>_?
b:have	Z74[
b:hebben	7AaM
b:heeft	@aY=
b:hiermit	BgZ4
b:hire	<H_G
b:huur	6LM[
b:huurder	I>@f
b:höchsten	?DBe
b:i	IG@^
b:ihnen	/Y8Y
b:ihr	^=^<
b:ihre	<H8m
b:ik	a@WE
b:im	;a=G
b:impayé	@ZIL
b:inachtnem	cJ;C
b:initial	CIf=
b:innerhalb	6[=O
b:innert	Cd?@
b:internet	D_X;
b:into	Y?GV
b:invitiamo	MfK9
b:is	6ON[
b:isn't	PaG@
b:ist	+^[H
b:it	LWY@
b:it's	]<4N
b:jederzeit	4GAn
b:jusqu'au	PB5a
b:jusqu'à	@FLc
b:kan	M=7a
b:kann	V>ER
b:keep	YE_=
b:klachten	J0Eq
b:kommen	]aK:
b:komt	BF>j
b:krijgt	0d6T
b:kunnen	CKFb
b:kunt	=>Dp
b:kwijtscheld	M=Kf
b:können	M3?d
b:kündigung	HE5a
b:kündigungsfrist	a?6I
b:l'abbonamento	=B]J
b:la	?SIY
b:laat	Y<@Q
b:landlord	?XLX
b:las	IG(g
b:last	6<]P
b:laufzeit	H6eB
b:law	@@[P
b:le	QM@X
b:least	a==J
b:leest	7Ho1
b:lei	9?7s
b:les	3P1h
b:less	gBI>
b:lettre	ZH>L
b:livraison	I4Lk
b:lo	S@+Z
b:long	aMBF
b:look	JL;g
b:loopt	:CUX
b:looptijd	CHq/
b:los	2X"a
b:läuft	0FbM
b:maand	AMJc
b:maar	mI^-
b:mail	h51E
b:mancanza	_^C<
b:massimo	CABh
b:may	8BEu
b:me	t./9
b:mediante	dLK=
b:meet	>G@j
b:mehr	a@TC
b:meld	GA?j
b:melden	D@Ge
b:member	aJHC
b:merci	WdF:
b:met	Q8FV
b:mezzo	hLE8
b:mindesten	FBDd
b:minimum	6>_K
b:minsten	U>9W
b:mismo	P?YJ
b:mit	VL(W
b:moet	YZ>I
b:moin	X62Y
b:moment	1GHr
b:momento	0HFn
b:month	;KId
b:more	E@Ci
b:muss	^;=O
b:must	^N;I
b:más	E55q
b:máximo	AC@k
b:médical	FJ?g
b:mínimo	S?^B
b:nach	%S5k
b:nada	V;EU
b:ne	Y8NS
b:need	ZC@J
b:net	Aj1;
b:neue	@GCg
b:new	5=[S
b:next	OG=a
b:nicht	hFB@
b:niet	^R0K
b:no	d#BQ
b:noch	U<KV
b:nog	/a+W
b:noleggio	?F^I
b:nos	aV;E
b:nosotro	>FQ]
b:not	^W;D
b:notice	j<9=
b:nouveau	8H;n
b:nouvell	JLBb
b:nuevo	E=@k
b:nur	M9aF
b:obra	C>8l
b:oder	]Y?A
b:of	T<^H
b:off	;1]a
b:oggetto	FGl4
b:ogni	:D/x
b:ohne	=Z.^
b:oltre	>YCV
b:om	=G4f
b:on	DFFa
b:once	@7Ar
b:ons	[:XC
b:onze	=8UY
b:ook	<<:q
b:op	?AEd
b:opnieuw	AI=k
b:oponerse	kML4
b:opzegg	]L>N
b:opzeggen	j@;<
b:opzegtermijn	H:8a
b:otro	c@4J
b:ou	JN8a
b:our	<TJY
b:out	CC@d
b:over	586~
b:overeenkomst	7HfA
b:pagamento	Bf?>
b:pago	DbAB
b:paid	HcCB
b:paiement	>OAV
b:par	gS,E
b:para	j@(G
b:part	WA<Q
b:parte	;=ZW
b:parti	cKI?
b:partir	?@@n
b:party	aXL>
b:parviendra	DAJf
b:pas	V6OQ
b:pasado	HAKd
b:passé	Ec9K
b:pay	JAHb
b:payable	HwE)
b:pec	hD;?
b:pendant	<7>n
b:per	]9KQ
b:periode	UI6_
b:periodo	/AOa
b:permanencia	;Di;
b:período	AKKa
b:petit	PH8_
b:peut	';Bz
b:piano	FB<h
b:plan	CEDd
b:plazo	POk2
b:please	AjFD
b:plus	R3JX
b:podrá	8;Dp
b:policy	>CaL
b:por	O7YN
b:possible	;IBj
b:possono	@ELe
b:pour	@CVV
b:preaviso	bBCC
b:preavviso	LB4^
b:presente	?Q<^
b:prezzo	=FNa
b:prima	??Na
b:primero	HBBg
b:prorroga	UG6X
b:prorrogado	FMDd
b:préavi	p6&>
b:prévenir	4FCm
b:prórroga	fFJ?
b:próximo	Zf>=
b:pued	9CBn
b:puede	C9Al
b:può	>7<n
b:qualsiasi	=JIc
b:quando	1JBm
b:que	[7QK
b:queda	4;aO
b:qui	a9U@
b:raccomandata	aZE8
b:rate	Y=4]
b:reach	[]L=
b:rechnung	=eE@
b:recibo	AY=S
b:reclami	JAFd
b:recommandé	sHG,
b:recommandée	kJC6
b:reconduction	OB<_
b:reconduit	]H6R
b:recour	G>He
b:remain	CK@g
b:rendez	>AIg
b:renew	aH8W
b:renewal	6HHl
b:renouvelé	SK9[
b:renovado	YL>O
b:rent	EP=a
b:rental	AIIb
b:renueva	^J8O
b:repart	OJ7e
b:report	C?Le
b:resta	CF>j
b:reste	I@Dh
b:return	K8Fj
b:ricorso	I7Co
b:rien	C;;n
b:rinnova	QK:a
b:rinnovato	:MFh
b:rinnovo	SF9X
b:rinuncia	eKF<
b:rispondiamo	LFHb
b:roll	VI-e
b:règlement	N^Y:
b:réception	fHJ<
b:réclamation	J?Ee
b:résiliation	jKB6
b:s	^@:Q
b:sagt	cLJ>
b:salvo	qED1
b:same	gLD;
b:sans	5M>e
b:sarà	J8Dm
b:sauf	lA@;
b:scadenza	OG<a
b:schriftelijk	o6B<
b:seit	GBAg
b:selbst	<KXR
b:sera	C51s
b:serve	bMG?
b:service	DFBg
b:servicio	_8BO
b:setzt	QK?V
b:shall	@JDd
b:should	F<Hl
b:si	a@DO
b:sich	P92g
b:sie	_O'N
b:sigue	aH5L
b:sin	>;Bj
b:sind	1KQ]
b:siniestro	E89n
b:so	a:>I
b:sofern	aLHA
b:sola	F>Fh
b:solito	KCFa
b:solo	eC?A
b:son	b4;I
b:sono	:Qc@
b:sont	2[8T
b:sous	=O=]
b:spese	?XEU
b:stand	G=?h
b:stilzwijgend	UI0]
b:stop	aHHC
b:stoppen	cDY:
b:su	J6L^
b:sua	@EOW
b:subject	B@5l
b:successive	;J8n
b:suo	DD=h
b:sur	M5C^
b:suspension	CJDd
b:take	>,Or
b:tard	Y?CO
b:tegenbericht	aJ@Q
b:telken	]B(Y
b:tell	N:Gb
b:ten	RN@S
b:tenzij	nAC8
b:term	%Ln9
b:termijn	d?TC
b:terminat	aMM<
b:termine	Ta/H
b:terug	L6Kj
b:than	M=<c
b:thank	MNAa
b:that	.XGY
b:the	X<IT
b:then	UF0a
b:they	:C?o
b:this	E:Hd
b:ti	@E=i
b:tiene	239{
b:time	L]<L
b:toch	L<Ce
b:took	HGaD
b:tot	G:7k
b:tous	LAEf
b:tout	06=|
b:toute	^:?O
b:trascorsi	D4@q
b:tu	a@g4
b:tutto	;9R]
b:tácitamente	BK7l
b:término	IIaC
b:uiterlijk	aC:L
b:um	RH=a
b:una	a%KR
b:und	XK.V
b:under	>GM_
b:une	X9TR
b:unles	~Q@"
b:unpaid	J]=I
b:uns	m4:>
b:unter	eFK<
b:until	RH?Y
b:us	X=5[
b:usted	OX7O
b:uw	06Ji
b:va	YB.[
b:vale	0*ZP
b:vanaf	BH;h
b:vanno	C>?n
b:vanzelf	ECbB
b:vast	@EaD
b:vencimiento	=h<B
b:vengono	HBBf
b:verhuurder	6ICk
b:verlängert	TG8[
b:verlängerung	2HEj
b:vertrag	@AYW
b:vez	A9Do
b:via	B@XR
b:vigencia	PBe<
b:vigente	>E=k
b:vincolo	>EYM
b:volta	>H9o
b:vom	:;Ij
b:voor	G7XP
b:voortgezet	QL8a
b:vos	;6Jn
b:votre	a&f<
b:vragen	Z@GL
b:vuole	nC=4
b:wait	HH;f
b:was	@:TS
b:we	Y3,^
b:we'll	5^OL
b:weer	LB3i
b:weitere	?IEf
b:wenn	dTC>
b:wer	O=;Z
b:werden	ECDd
b:which	6FSX
b:who	PG>]
b:wie	LP4^
b:wieder	H@;f
b:wil	]X?B
b:will	?D8j
b:wir	6a@[
b:wird	R[S?
b:wish	aMIA
b:with	:?Rc
b:within	:W<Y
b:worden	AB=k
b:writ	u?F1
b:written	mKJ3
b:wurde	5EbI
b:ya	HF<c
b:year	bEAC
b:you	K?TT
b:you're	?EbD
b:your	F=hF
b:zahlung	@_HI
b:zeggen	GC:c
b:zij	6K=q
b:zijn	We?=
b:zit	BF>g
b:zonder	NF:b
b:zu	97<q
b:zum	a=:H
b:{x}	V<Fa
b:¤	=]BS
b:à	ad0B
b:ça	S]U>
b:écrit	[=FQ
b:été	A?aK
b:être	I8Ej
bb:# #	A9XS
bb:# %	<TQN
bb:# and	@=XT
bb:# de	FAd@
bb:# der	J9YY
bb:# die	CJf<
bb:# if	MaK>
bb:# per	HZ@U
bb:# {x}	J;:m
bb:# ¤	:d=J
bb:. #	0RVT
bb:: #	G5]N
bb:: {x}	1<0|
bb:a further	2a3V
bb:a los	>&=~
bb:a mezzo	hLE8
bb:a été	BFbH
bb:after that	:JLf
bb:al {x}	=K9k
bb:and renew	TJ?X
bb:and you	<KIf
bb:art .	M8Qa
bb:at least	a==J
bb:automática por	AMFa
bb:automáticamente por	EK5l
bb:avis de	e9=@
bb:aviso de	CBFd
bb:be return	LALa
bb:bedrag binnen	MmK3
bb:bei uns	dEG?
bb:bij de	L:Gh
bb:bis {x}	VG9W
bb:by giving	?LMc
bb:cas de	@EGg
bb:caso di	EDCa
bb:con preavviso	CH;g
bb:con raccomandata	a^M:
bb:con una	iCa/
bb:conclu pour	DKg:
bb:congé donné	bKE@
bb:contract ends	DMDe
bb:contrario con	mML4
bb:contratto si	IK9c
bb:dans les	@[=P
bb:de eerste	A@[K
bb:de factuur	M7Lk
bb:de la	7JdC
bb:de moin	@F@f
bb:de nous	YaG9
bb:de overeenkomst	=JcD
bb:de plus	KKCa
bb:de régler	MdM;
bb:de votre	JKCa
bb:de {x}	?EN_
bb:del {x}	FI6k
bb:dentro de	:W6U
bb:despué de	DCBj
bb:donné par	bKG?
bb:duración de	HLg9
bb:durata :	CGj4
bb:durata di	BFr1
bb:délai de	YT0M
bb:een termijn	jA=B
bb:einhaltung einer	aLL?
bb:el contrato	>DM[
bb:el plazo	?X6T
bb:el servicio	a9ET
bb:el {x}	44Rb
bb:en cas	FDGd
bb:en demeure	JaJB
bb:en el	EH>a
bb:en la	QB?T
bb:en los	>hC?
bb:en un	=7=t
bb:en wordt	TM>Z
bb:ends on	@MBh
bb:er nicht	c@IG
bb:es de	>EUT
bb:es por	HLh8
bb:est de	^B6H
bb:euro #	HL6]
bb:extend by	=JBi
bb:for a	7DaI
bb:for another	FK7j
bb:for successive	<L;l
bb:for the	8@Ap
bb:for up	JIDd
bb:for {x}	bIEA
bb:frist von	[Q;I
bb:from you	hHI8
bb:give you	.:Ay
bb:ha durata	GLd=
bb:haben sie	D=Ej
bb:het bedrag	NaM?
bb:if you	<1^_
bb:il contratto	<D_O
bb:il {x}	B=cE
bb:in caso	EDCa
bb:in writ	n?H9
bb:inachtnem van	cJ;C
bb:innerhalb von	9W>S
bb:is extend	<JCi
bb:it is	@VCX
bb:it's been	DG;i
bb:jederzeit mit	,GAu
bb:jeweil um	RL=Z
bb:jusqu'au {x}	RD6Z
bb:krijgt u	B7Fo
bb:kunt u	ACGh
bb:können sie	DDKd
bb:la cobertura	CDBg
bb:la prórroga	lLK4
bb:laat het	[>GO
bb:las obra	EB:i
bb:las part	eNJ;
bb:laufzeit bis	aH:Q
bb:le bail	?LQ]
bb:le délai	SJ:U
bb:le préavi	hI?;
bb:le {x}	X4aG
bb:less than	hKJ8
bb:lettre recommandée	jKC8
bb:lo contrario	jNN6
bb:los primero	HBBg
bb:länger als	;DGi
bb:may cancel	BNOa
bb:mehr als	;CIl
bb:membership runs	GOFb
bb:merci de	XeI8
bb:met inachtnem	cJ;C
bb:moin de	:@:o
bb:momento con	>JLa
bb:more than	D@Di
bb:must be	=9Fp
bb:must give	6KKj
bb:más de	>>:p
bb:nicht mehr	aKY7
bb:nicht mit	oML1
bb:not less	fKJ:
bb:o pec	cIK<
bb:of your	9KLg
bb:ohne kündigung	=KBh
bb:om de	BD:j
bb:on the	IL<a
bb:on {x}	4EYT
bb:op de	SE2f
bb:op met	SI?T
bb:op {x}	=9Oc
bb:over for	KMAb
bb:paid within	LgM7
bb:par lettre	hMI7
bb:par périod	=JP^
bb:par écrit	b>HK
bb:payable within	LjI6
bb:per altri	3?1{
bb:per {x}	NJ=_
bb:period of	0PWR
bb:periodo de	CI5m
bb:più di	A93t
bb:plazo de	CM+c
bb:please pay	LbL<
bb:plus de	@6:v
bb:por otro	CH?e
bb:preavviso di	UF<S
bb:prorroga por	NJ<^
bb:préavi d	?LJc
bb:préavi de	UF@Q
bb:préavi est	YH>M
bb:può essere	CCIg
bb:périod de	<KQ^
bb:raccomandata o	aJK?
bb:reclami :	LEGa
bb:reconduit pour	ML@_
bb:rendez vous	FGJa
bb:renew for	LH6h
bb:renew unles	fLM9
bb:renovado por	@NDc
bb:repart pour	CK:j
bb:runs until	ALCc
bb:salvo disdetta	aNN=
bb:se ha	;E8q
bb:se non	R>CZ
bb:se prorroga	NH6a
bb:se renueva	VK9X
bb:sera reconduit	EMDa
bb:setzt sich	BL@d
bb:si rinnova	MK:_
bb:sich um	KJ8a
bb:sie können	Z>KP
bb:sont conservé	HGHa
bb:stilzwijgend verlengd	5L<k
bb:successive period	?L=i
bb:suspension possible	DMFa
bb:telken met	QG<]
bb:tell us	B;Jk
bb:term :	ElH4
bb:term of	BCj:
bb:termijn van	eA7I
bb:termine di	OP5V
bb:the last	?C9q
bb:the renewal	7LJj
bb:to be	;TDX
bb:to you	;T>Y
bb:tous les	LAEf
bb:tout moment	8KJh
bb:tácitamente por	BK7l
bb:um jeweil	@K>f
bb:um {x}	aMK>
bb:un plazo	NU5S
bb:una antelación	nHB2
bb:una vez	DDFf
bb:und ist	:]KP
bb:und verlängert	@MCg
bb:unles you	pLL0
bb:unpaid for	MJCb
bb:unter einhaltung	eGK;
bb:until {x}	PK?W
bb:up to	@V=W
bb:van de	=6.u
bb:van een	aMHA
bb:verlengd met	5LaK
bb:verlängert sich	II7f
bb:vous parviendra	DAJf
bb:we may	BIMa
bb:we need	qIL/
bb:wenn er	]@JP
bb:wieder für	=EDi
bb:wordt stilzwijgend	KL<_
bb:writ within	B?Lg
bb:y a	BE6o
bb:y se	M@>a
bb:you give	bLM@
bb:you have	K>8k
bb:you may	@NMa
bb:your account	PN;Y
bb:zahlbar innert	MkK5
bb:{x} ;	FE;a
bb:{x} and	EFIa
bb:{x} con	B=j;
bb:{x} de	3IGp
bb:{x} e	MG0g
bb:{x} en	?E1u
bb:{x} et	WF0a
bb:{x} kündigungsfrist	^K?K
bb:{x} pour	Bac9
bb:{x} salvo	hLK8
bb:{x} und	TJ:X
bb:{x} unles	rKJ+
bb:{x} wenn	aOO?
bb:{x} y	3A9x
bb:à la	E9Ee
bb:à tout	BKKa
bb:è di	GIb@
f:#	>PRU
f:%	ACDc
f:.	GFIa
f:?	3?Va
f:a	?eRE
f:aan	Oa4R
f:ab	>UQS
f:abbuchung	@BdB
f:aber	X<AP
f:ablauf	6=aN
f:abonnement	998n
f:account	7?_O
f:ahí	>[aD
f:al	<aTH
f:all	[aF?
f:alleen	Y@?P
f:almeno	FIEa
f:als	@JSX
f:also	:@M_
f:altri	VC@Y
f:am	a<GM
f:an	O3,j
f:anche	?3+}
f:annual	:P?d
f:annuelle	aFO>
f:année	Q>JV
f:another	@CdB
f:ante	9OSU
f:anticipación	G>SX
f:any	=a;T
f:app	d<=G
f:are	=MOZ
f:arrêter	BCf<
f:as	8Tk6
f:assureur	?A?j
f:at	@U^H
f:atentamente	>B6r
f:auch	T8OY
f:aussi	BAHc
f:avant	R6_H
f:avec	:?Lf
f:avez	7;aQ
f:año	BH;l
f:b	aK7R
f:back	ME<_
f:baja	Q@SP
f:balance	T@?[
f:bank	KQ>X
f:be	CaJM
f:before	<?VX
f:beginnt	AC>h
f:bei	N^9K
f:bescheid	;E6n
f:betaalt	BhT7
f:betal	9<>u
f:betalen	Z>CR
f:bien	J=9c
f:bij	K0%w
f:binnen	S?WM
f:bis	ES8a
f:bitte	DU*a
f:bleibt	XV7N
f:blijft	NY:U
f:bonne	M?:^
f:buon	EE<f
f:bureau	@SCa
f:but	@VCW
f:by	>8:u
f:c'est	DWa<
f:cada	V2ZM
f:call	e;>B
f:cambia	AHi9
f:can	;bLG
f:canone	V@;X
f:card	E.Os
f:casa	]?7I
f:ce	UaO;
f:cette	?HP[
f:change	FKGa
f:charg	@@WW
f:chat	h?E=
f:che	@QEZ
f:chi	1=Jh
f:chiuso	DIEd
f:ci	A53w
f:claim	H<<k
f:client	>Y;X
f:cliente	O6RY
f:clos	NG=Z
f:cláusula	K;Hb
f:code	Y]D@
f:come	<=XU
f:compagnia	TU>R
f:comunidad	IC>h
f:con	=YPN
f:conforme	AC?k
f:consommation	KJEa
f:consumer	>IZN
f:contract	@EZM
f:contrat	<JTW
f:contrato	>@Jd
f:contratto	?O]N
f:copie	T<C_
f:cordiali	:<[U
f:cover	HbCD
f:cuenta	:T2]
f:cuota	T=BZ
f:customer	Ka?P
f:d	5BO_
f:d'hiver	7BHo
f:daarna	VYe5
f:dag	=R;j
f:dalla	YZ[<
f:dalle	T?=[
f:dann	MU9W
f:dans	;Y_@
f:dass	AIEe
f:dat	W?[C
f:date	HF<b
f:debit	PiK<
f:del	:9V_
f:della	18aP
f:den	YJ/R
f:derecho	G<Eh
f:des	@XJR
f:despué	Eaa<
f:deuda	NhF:
f:deze	1DOe
f:diciembre	Q8NY
f:die	R]5O
f:direct	PiK<
f:diritto	AT9b
f:disdetta	D?aG
f:do	;ab8
f:don't	_6QF
f:donné	]>TP
f:dopo	]V5I
f:dos	a<_>
f:dossier	a9K_
f:drop	?X@Y
f:due	FfHS
f:durante	;G[T
f:durch	>X>T
f:durée	O7Na
f:dès	>ARa
f:défaut	VjL2
f:délai	FV<T
f:día	P7bC
f:e	EnG@
f:een	RV?Q
f:ein	Wa6@
f:einde	:JL_
f:eine	;S;a
f:einen	QJ>a
f:elle	?HaV
f:ende	G9aG
f:ensuite	CWi4
f:er	S9gD
f:escrita	GFCb
f:escrito	B=i>
f:ese	D[d6
f:essere	@BIj
f:esta	Z^S8
f:está	@r=2
f:et	VaI=
f:eur	1lZ4
f:euro	KaTA
f:even	@Z7S
f:factuur	6=ZZ
f:faire	A@Ff
f:fee	?VFU
f:fees	9XSU
f:fermé	RA=f
f:fianza	JC?a
f:fin	P7[J
f:finish	P<4g
f:firma	O>VV
f:first	<AZO
f:fixed	LW8Y
f:foto	C>Gh
f:frai	0^5Y
f:free	DD>f
f:freundliche	XM@L
f:freundlichen	BFHf
f:frist	WP]<
f:from	I7]L
f:gaat	cSU<
f:garantie	X];C
f:geen	Y./k
f:gegen	LY:O
f:geht	B^9Q
f:gekündigt	>9WW
f:geld	>?9l
f:geldig	RG8b
f:genügt	aHa8
f:gesloten	F??l
f:gilt	^OZ<
f:gli	FX?[
f:grati	8U2]
f:groet	d9=C
f:grüßen	BFHf
f:h	6PEe
f:ha	>.Dn
f:haben	7/ZZ
f:hai	>EaF
f:has	IG.k
f:hasta	8OYV
f:have	J4YR
f:hay	U@IV
f:hebben	?K9_
f:heeft	[P2Z
f:het	%S]W
f:hoeft	_>LF
f:huurder	=KW^
f:if	Da7X
f:ihnen	A7@i
f:ihr	^78R
f:ihre	PAbE
f:il	IIfA
f:importo	F9Ga
f:instalment	F]Y>
f:insurance	J?Af
f:invoice	L/Es
f:it	;Ui@
f:iva	F:6m
f:jahr	Ud@<
f:je	TaCG
f:jeweil	SDb>
f:junta	C=XS
f:jusqu'au	f0QA
f:kan	B>M_
f:kann	B3?n
f:kantoor	F?Bj
f:karte	JA7d
f:keep	>OSR
f:keer	8@Eg
f:keine	8AX[
f:klachten	<;VZ
f:know	=ZZF
f:kosten	FXa>
f:kostet	9CFf
f:krijgt	;G8i
f:kunt	?>YS
f:kündigen	=@Og
f:kündigung	dAL=
f:kündigungsfrist	7Ci?
f:l	=[=R
f:l'avance	IZ^=
f:la	F^<S
f:laatste	4Dg>
f:las	7TMW
f:last	T=5a
f:late	IK@e
f:le	<UTQ
f:lei	A<aG
f:les	9W:_
f:lettre	OMb?
f:ley	@V2b
f:lieu	E@?h
f:loopt	:]h4
f:lot	OX@R
f:ltd	ACHf
f:m	N5PY
f:ma	aT5U
f:maar	ED=i
f:mail	[9PF
f:manutenzione	]=:O
f:may	WQ:P
f:me	b=BK
f:melden	<_GJ
f:merci	>J3h
f:mindestlaufzeit	AJaB
f:mit	3OXS
f:moet	DU=[
f:mois	V?NU
f:moment	V8LR
f:multa	O_;F
f:must	J^]<
f:más	V]V<
f:même	Z?SN
f:n'avez	CLaC
f:nach	EI>a
f:nada	U:aF
f:name	<OCd
f:ne	Kh_/
f:need	B==n
f:nel	DA9l
f:nicht	T@NR
f:noch	C[8O
f:nodig	IHBa
f:nog	d>a:
f:non	4XQO
f:nos	P?aK
f:noth	I7Nb
f:nous	MEbC
f:nouveau	7>YU
f:novedad	HF?e
f:nuevo	HHAb
f:number	;JST
f:nuovo	K;<a
f:o	2aDV
f:oder	@db9
f:of	G5P_
f:oficina	=BWT
f:ogni	JDEa
f:om	aX>;
f:on	MSa=
f:one	^>e4
f:ons	V;B]
f:onze	[W8G
f:ook	Ya.L
f:op	;DYU
f:open	>7XV
f:opzeggen	X>a>
f:opzegtermijn	RKe9
f:or	[W7K
f:ore	@JId
f:otherwise	YL]@
f:otra	B4ZU
f:otro	Y9VO
f:ou	C[/Z
f:our	EA8i
f:out	T@ZG
f:over	8OP[
f:owner	9PIa
f:p	J/[H
f:paga	B[6S
f:pagamento	_Z<B
f:pago	;U8a
f:paid	I/:v
f:para	NL.]
f:park	AO=a
f:part	X0SP
f:partir	82Nf
f:pas	M][;
f:pass	F=Ba
f:passé	OP:U
f:pay	<<Je
f:pec	Eaf4
f:per	5?V^
f:period	<>_N
f:periodo	:9k:
f:peut	7IJc
f:più	,b@M
f:place	@a<P
f:plan	>BOa
f:plazo	M]7P
f:poi	A_:K
f:policy	I^@I
f:polizza	AR;Y
f:por	G>UZ
f:possible	DB>e
f:pouvez	IAGc
f:precio	:>Bq
f:presente	0[QO
f:prezzo	P<D[
f:prij	;GaK
f:prima	7NFa
f:prix	aE]<
f:prochain	Ba@T
f:prorroga	C=aK
f:prueba	PA9e
f:próxima	]=>M
f:puede	:6Oc
f:put	:G@l
f:può	TG>Y
f:qr	8d9F
f:quand	?A?l
f:quando	UD_?
f:que	HAl:
f:queda	GY;T
f:quedamo	dLM<
f:qui	7>Kh
f:rata	>7Eg
f:rate	LYa@
f:recesso	I?Dc
f:rechnung	PK>Z
f:reclami	=HRZ
f:reconduit	TDe;
f:refundable	@ETZ
f:remain	R^S?
f:remise	P=FX
f:renew	;B=k
f:renewal	^S@G
f:rental	EBAi
f:reply	=CST
f:resta	>@?m
f:reste	HCbC
f:revisión	X<EN
f:ricevimento	7IV[
f:ricorso	Ff[7
f:rien	>KaD
f:rinnovo	cIg/
f:rispondiamo	?LWR
f:roll	FGj6
f:rule	aAS>
f:résiliation	S:_G
f:s	WF:]
f:saludo	BIHc
f:saluti	Z2UH
f:same	MFl3
f:sans	NR/Y
f:scadenza	<<QV
f:schriftelijk	8=]P
f:sconto	9?9r
f:se	7gLH
f:seguro	G=4m
f:sein	=<=q
f:senza	?a@Y
f:service	VdX7
f:servicio	Y]W9
f:si	/MS]
f:sich	?QaF
f:sie	(MGf
f:sin	CE:j
f:sind	YQ_5
f:sinistro	LJ:b
f:so	93Dl
f:son	BGaE
f:sono	[U=E
f:sont	c<DM
f:sous	>CV[
f:spese	GqF/
f:spätesten	:QPS
f:staat	QX9R
f:stilzwijgend	MDb@
f:stop	=ZDP
f:sua	C;Cl
f:sul	CD7m
f:suo	M?>l
f:sus	Y>;M
f:t	?DXQ
f:tacite	_MX:
f:tacitement	UJb:
f:take	MV>T
f:tard	7GaQ
f:tarjeta	HDaF
f:te	WN9V
f:team	GI=a
f:tell	FFg;
f:tempo	>AAi
f:ten	D>PX
f:tenzij	@IcA
f:term	IBaF
f:terme	H=RS
f:termine	>cPH
f:tevoren	:FJ_
f:textform	;C]Q
f:than	=ZCW
f:thank	LH=]
f:the	O^[:
f:then	;Xd;
f:there	AD9m
f:thing	IEIa
f:ti	7U4^
f:tiene	I6K_
f:tient	I?Gf
f:time	7OVT
f:to	8FM^
f:toute	?N=a
f:tutti	=DId
f:u	SP9X
f:uhr	_65a
f:uit	ScF>
f:uiterlijk	2@Pe
f:um	ZGk4
f:una	C8WT
f:und	1R2j
f:une	F7Fh
f:unit	EC;l
f:unles	IIh9
f:unpaid	JdD?
f:uns	X>NO
f:up	=QaE
f:us	E?h?
f:uur	B_=H
f:vanaf	:P9n
f:vanno	9EQ^
f:vencimiento	J9YQ
f:verlengd	:DOc
f:vertrag	TaU8
f:vez	H8Bk
f:vi	HS?W
f:via	3=.}
f:viene	6F>o
f:vol	D>P]
f:volta	LdI;
f:vom	Ca?P
f:von	<P[K
f:voor	MEfE
f:vooraf	?XJT
f:voorwaarden	=9N^
f:vorher	>aIE
f:vos	QYc3
f:votre	_48Z
f:vous	@NaK
f:vriendelijke	BEHe
f:we've	[Fh4
f:weer	XW@L
f:weiter	ZF_>
f:wenn	?HWT
f:werden	Q;LY
f:weten	@:VT
f:which	?VVK
f:who	EU<[
f:wie	UX:R
f:wieder	eGC<
f:wij	iQ?B
f:will	=cEU
f:wird	H:Fc
f:with	OP*^
f:within	E:Lb
f:worden	DG7g
f:wordt	8US[
f:would	HO9a
f:wurde	D;Hd
f:y	6af:
f:ya	9;Ll
f:year	@DbA
f:you	<MaH
f:you're	dJZ8
f:ze	B>^J
f:zelf	<??n
f:zijn	M7PV
f:zit	^Gb9
f:zugang	W:HX
f:{x}	OEaH
f:ça	LTa>
f:è	WSX?
f:été	EHAa
f:être	=AFh
ff:! !	^=DN
ff:# #	:MUP
ff:# %	ACDc
ff:# .	:]KP
ff:# a	?HaK
ff:# eur	1fZ9
ff:# euro	BaNG
ff:# h	7Q8g
ff:# uhr	a>6S
ff:# y	BIbD
ff:# {x}	FB9j
ff:% p	;7ZK
ff:: .	4I8n
ff:: il	c;<J
ff:: le	D9Qe
ff:: {x}	MFs.
ff:; in	H?YZ
ff:; la	QF>]
ff:a #	5WJP
ff:a .	;4ZL
ff:a la	Ea?Q
ff:a las	7d9H
ff:a los	:<bE
ff:a partir	B<VU
ff:a su	QW8R
ff:a {x}	>@:k
ff:ab {x}	:@ZX
ff:after {x}	?BO_
ff:al {x}	T7IY
ff:alle #	X;/a
ff:an .	DS@]
ff:ante del	G:T]
ff:any time	?XIS
ff:at any	:XHW
ff:au plus	??@j
ff:au {x}	1W8a
ff:avant le	C?O]
ff:before {x}	JK@e
ff:bent u	ZZ;H
ff:betalen .	H@Fd
ff:bis #	GC7l
ff:bonne année	EDEa
ff:cada {x}	a=IO
ff:can be	CIJd
ff:chiuso il	FKHa
ff:con la	S>YQ
ff:con {x}	:/Ya
ff:contratto si	LT]@
ff:cordiali saluti	;G[R
ff:dal ricevimento	7IV[
ff:dalle #	T?=[
ff:dan bent	^]K:
ff:dans les	Bc@F
ff:dat je	UJ^@
ff:date .	I/Fs
ff:date :	@mKF
ff:days .	=KWU
ff:de antelación	CFDb
ff:de anticipación	G>SX
ff:de dag	?VDa
ff:de la	Q8OY
ff:de las	S6ZK
ff:de los	eB=F
ff:de una	PG<a
ff:de usted	aaI8
ff:de votre	^Ea9
ff:de {x}	C2?m
ff:del contrato	H7@m
ff:del {x}	0GIg
ff:di {x}	K<RV
ff:direct debit	PiK<
ff:doet u	aaY:
ff:du contrat	HGaB
ff:du {x}	2X7Z
ff:durante {x}	;G[T
ff:e il	Xc=J
ff:e le	GB@d
ff:el servicio	S_J@
ff:el {x}	dO4P
ff:en cour	^/BS
ff:en la	Q68f
ff:en {x}	IY6U
ff:ende der	8?_K
ff:ese día	IDe<
ff:finish on	RH;a
ff:for a	@XOL
ff:for you	JHaD
ff:frai de	FdF?
ff:freundlichen grüßen	BFHf
ff:h .	JDIa
ff:have to	=COa
ff:if the	TE9]
ff:if we	T@VN
ff:if you	DS-f
ff:il #	e@7W
ff:il canone	S@;[
ff:il contratto	GWa;
ff:il est	VFa?
ff:il se	HGm4
ff:il {x}	DAaQ
ff:in de	a87^
ff:in der	8aUI
ff:in the	OT?R
ff:in your	<JNa
ff:in {x}	Y/MT
ff:is op	?^AH
ff:je in	_LT?
ff:jeweil {x}	XJc8
ff:jusqu'au {x}	h1M@
ff:klachten over	=BYU
ff:krijgt u	BP?]
ff:kunt u	E@WT
ff:l'avance .	JZ[?
ff:la compagnia	TU>R
ff:la consommation	KJEa
ff:la junta	E?ZO
ff:la polizza	AR;Y
ff:la résiliation	O:[P
ff:las #	<V:W
ff:las part	F8TW
ff:last {x}	FFEc
ff:le contrat	EU<[
ff:le service	J_a;
ff:le {x}	H,N_
ff:les {x}	BcOC
ff:lieu le	HC=i
ff:los {x}	O]_9
ff:m .	?=ZV
ff:melden .	CaV?
ff:met een	R@>_
ff:met vriendelijke	BEHe
ff:met {x}	?Vh8
ff:mit der	<CCj
ff:mit freundlichen	BFHf
ff:mit {x}	IaY>
ff:must be	T]W=
ff:nach der	?:Em
ff:nada .	I?QV
ff:nicht mehr	EI@e
ff:niet ?	GL8i
ff:niet op	@7Am
ff:non deve	K8L_
ff:not for	LJb?
ff:nous vous	6?Ik
ff:of {x}	DIDc
ff:on a	>B@m
ff:on the	=fG?
ff:on {x}	NLaB
ff:op {x}	<&iG
ff:par lettre	IGb@
ff:par tacite	WMZ?
ff:para que	CDCh
ff:pas de	>];S
ff:per il	Xc=<
ff:plus tard	<OAd
ff:por escrito	B=fA
ff:por otro	GKd>
ff:pour {x}	a9UJ
ff:prima .	@>M^
ff:può essere	BHMc
ff:que no	C@Aj
ff:que vous	HDf<
ff:reconduit tacitement	ZL[=
ff:roll on	HHf:
ff:salvo que	H[a7
ff:se la	G<Bg
ff:se non	<ZPL
ff:se prorroga	C=aK
ff:se termine	A<RR
ff:seguro de	K@=g
ff:si la	GC?i
ff:si no	A^:Q
ff:sie nicht	JQ7]
ff:sie sich	CJGa
ff:sie uns	@>?n
ff:sous {x}	>EQ^
ff:tacite reconduction	WMZ?
ff:tell us	LKe;
ff:termina el	a=GI
ff:termine le	A<RR
ff:than {x}	D]@N
ff:thank you	MH>a
ff:that you	HI>f
ff:the agreement	BJGc
ff:the box	MBAa
ff:the last	?FEh
ff:to pay	BHKc
ff:to the	L<XM
ff:to {x}	X>?V
ff:to ¤	LI:f
ff:tot {x}	b13L
ff:tout moment	FBDc
ff:u het	B=Na
ff:uiterlijk {x}	;BAg
ff:until {x}	aE<M
ff:up to	8T:[
ff:van tevoren	?J@i
ff:van ¤	VLa=
ff:verlängert sich	CYc;
ff:vom {x}	8=Ap
ff:voor de	G:Fh
ff:vous avez	8?3v
ff:vous n'avez	CLaC
ff:vous pouvez	IAGc
ff:vriendelijke groet	BEHe
ff:we have	ZE=U
ff:we may	UV?I
ff:we will	JjI:
ff:wij u	SH@[
ff:wir {x}	A?Aj
ff:wird der	ECFb
ff:wird die	LW?V
ff:with the	=JAh
ff:within #	:GQ]
ff:y el	A=9k
ff:y la	JhS6
ff:you .	BHaF
ff:you may	W=JT
ff:you pay	GA<h
ff:you tell	LKe;
ff:zum {x}	IHFb
ff:{x} #	;R<a
ff:{x} .	W?FW
ff:{x} ;	^U9J
ff:{x} a	@:aM
ff:{x} al	=9;v
ff:{x} and	FXaC
ff:{x} auf	=?Al
ff:{x} avant	B@eA
ff:{x} bis	=W>T
ff:{x} dalla	YZa;
ff:{x} de	1BKf
ff:{x} e	;@[V
ff:{x} en	3QCe
ff:{x} et	D]b7
ff:{x} in	UQ;W
ff:{x} na	;X<[
ff:{x} nach	X8J^
ff:{x} no	F^@H
ff:{x} of	R;B_
ff:{x} opzegtermijn	KLd;
ff:{x} per	=@Ra
ff:{x} pour	G>]K
ff:{x} prima	<@Fg
ff:{x} si	T>OU
ff:{x} van	=G:l
ff:{x} voor	=CgH
ff:{x} vooraf	@YKR
ff:{x} vor	<:Na
ff:{x} vorher	?bLC
ff:{x} y	301{
ff:{x} zum	HZ[>
ff:{x} à	56_Z
ff:¤ .	EO=Z
ff:à #	99>p
ff:à défaut	YkN/
ff:à l'avance	IZ^=
ff:à tout	FBDc
form:false false false	'JVi
form:false false true	*:Wn
form:false ours	-DVn
form:false theirs	=EBb
form:false true false	_E5Q
form:false true true	A@Na
form:true false false	K44g
form:true false true	~82"
form:true ours	~2*<
form:true theirs	VJ/V
form:true true false	Y8"^
form:true true true	~E4-
ka:after	=YLR
ka:amount	2i,H
ka:apply	<0Sa
ka:before	b9BU
ka:bill	=n;?
ka:by	>^h8
ka:can	2P6f
ka:closed	R3aD
ka:cut	MW8O
ka:dated	NaT;
ka:debit	ZW9N
ka:deliver	*c4R
ka:discount	I*Bx
ka:dunning	9]UQ
ka:ends	t8j&
ka:free	MD3f
ka:from	9b>R
ka:goeson	?4}5
ka:guarantee	FN.f
ka:if	@@_R
ka:instalment	I1^J
ka:insurance	W4>]
ka:itself	:Es6
ka:leave	;O_N
ka:money	+LNa
ka:month	"-Qw
ka:new	C,8p
ka:not	?QQV
ka:owed	:c3S
ka:paid	6(Ug
ka:pay	=~'3
ka:period	m@c*
ka:permit	bIX9
ka:please	a6=M
ka:premium	9.>u
ka:price	3M<i
ka:received	;_OG
ka:refund	L13r
ka:renew	N={-
ka:rent	@JDd
ka:send	LK7a
ka:starts	4WcA
ka:subscri	Y?2_
ka:trial	8>aJ
ka:valid	HDf?
ka:visit	=Q6b
ka:want	Z<SF
ka:we	SS>S
ka:within	Z;QN
ka:year	U@aC
kaa:after bill	JnK2
kaa:after ends	I2Jp
kaa:after goeson	HLi7
kaa:after tell	DbEA
kaa:after you	B>YR
kaa:already ends	f@HA
kaa:already not	_;@J
kaa:before already	lMK5
kaa:before cancel	hNL7
kaa:before ends	rEB9
kaa:before if	cI;B
kaa:before new	4IZa
kaa:before not	D;Da
kaa:before period	cMF@
kaa:before price	AMLa
kaa:before renew	hI=H
kaa:before tell	d@EB
kaa:before you	P6FW
kaa:by notice	=LXT
kaa:by you	;gW8
kaa:can cancel	>ITW
kaa:can not	<FDj
kaa:can you	GCDb
kaa:cancel by	DNFc
kaa:cancel goeson	lNK4
kaa:cancel not	CCLa
kaa:cancel notice	@KaK
kaa:cancel tell	=JRY
kaa:contract if	JA7b
kaa:dated bill	HoC0
kaa:dated ends	bKG@
kaa:debit you	>FBk
kaa:ends by	5LTd
kaa:ends contract	aGX<
kaa:ends not	Z?KO
kaa:ends period	dMD<
kaa:ends tell	TI<S
kaa:ends year	_K]9
kaa:ends you	]0HS
kaa:from day	?NBY
kaa:from we	8D8r
kaa:goeson you	BAGc
kaa:if goeson	:KaZ
kaa:if lateby	TK_<
kaa:if not	??aT
kaa:if renew	I@v3
kaa:if tell	9ETW
kaa:if we	SX@J
kaa:if you	P8YN
kaa:itself renew	IAh7
kaa:lateby before	9FEh
kaa:lateby cancel	SG@T
kaa:lateby tell	<KYQ
kaa:money year	DE?g
kaa:not before	-HQg
kaa:not by	S>TO
kaa:not cancel	4>cJ
kaa:not goeson	AKn3
kaa:not if	<GMd
kaa:not paid	>DDk
kaa:not pay	;a9G
kaa:not refund	SH>Y
kaa:not renew	9GYa
kaa:not tell	3EcK
kaa:not you	]]H=
kaa:notice before	CFHa
kaa:notice tell	9DW_
kaa:notice you	aJGA
kaa:pay you	<WDS
kaa:period if	YL]=
kaa:price money	=?Al
kaa:renew contract	@MFa
kaa:renew itself	EGi?
kaa:renew not	FLaF
kaa:renew year	PLl0
kaa:rent before	;L>j
kaa:tell not	OC:Z
kaa:tell notice	CF=g
kaa:tell pay	9QF_
kaa:tell we	8F9r
kaa:tell you	5[YI
kaa:unless cancel	.HLm
kaa:unless tell	;ILa
kaa:want you	-FaR
kaa:we by	IdL>
kaa:we contract	QF?_
kaa:we tell	5GQa
kaa:within you	dCV;
kaa:year ends	aL];
kaa:year you	L@EZ
kaa:you already	9DXX
kaa:you before	8EP]
kaa:you bill	=_GJ
kaa:you can	9UEa
kaa:you cancel	<9bK
kaa:you dated	FJ@^
kaa:you debit	YN8S
kaa:you ends	a/a9
kaa:you form	@[WB
kaa:you from	<J>d
kaa:you if	;<Mh
kaa:you insurance	^=8X
kaa:you not	R8VN
kaa:you pay	Je>@
kaa:you premium	VB=Y
kaa:you received	E?Q^
kaa:you renew	:K[[
kaa:you tell	=E:g
kaa:you we	a=FO
kb:after	.Y=e
kb:already	J3;j
kb:amount	.fBG
kb:apply	ABMa
kb:before	A@Ja
kb:bill	F~#.
kb:by	KL6a
kb:can	=17~
kb:cancel	|="=
kb:contract	I?{4
kb:cut	<B2p
kb:dated	@SdC
kb:day	Q3/g
kb:deliver	N)3s
kb:discount	=n+B
kb:dunning	UB:a
kb:form	T)k;
kb:free	)6Lp
kb:from	EP:b
kb:goeson	Z75b
kb:guarantee	;0(~
kb:if	_I@N
kb:instalment	FH(n
kb:insurance	I-cK
kb:itself	XD1Z
kb:leave	U)DX
kb:month	JQ/[
kb:must	h1<O
kb:not	lN5D
kb:notice	e."Q
kb:offer	:-_N
kb:owed	@a)Q
kb:paid	<b=J
kb:pay	5~1"
kb:permit	M3WS
kb:please	Lr2@
kb:premium	9aGK
kb:price	"JIr
kb:received	LW:U
kb:refund	GK4b
kb:renew	cF"_
kb:rent	c2e;
kb:send	N9Ac
kb:starts	1/eL
kb:subscri	J=aI
kb:tell	s3:F
kb:thanks	M@/k
kb:trial	89j<
kb:unless	}Q.+
kb:valid	83hG
kb:want	uB=3
kb:we	]D?T
kb:week	H<aT
kb:within	5i6U
kb:year	gMI?
kbb:after by	?IMc
kbb:after ends	CJGd
kbb:after goeson	<JFh
kbb:after lateby	2V7h
kbb:after renew	;TE]
kbb:after we	KEIa
kbb:after you	1TRU
kbb:already renew	^M?M
kbb:already you	O:Ca
kbb:amount money	@_TB
kbb:amount within	EhE:
kbb:apply you	<VZN
kbb:before ends	"E2~
kbb:before not	^I>G
kbb:before period	QJ9a
kbb:before you	(>Mq
kbb:bill pay	KrL-
kbb:bill tell	_=KP
kbb:bill within	=XBR
kbb:bill you	?Z=R
kbb:by already	ME>[
kbb:by if	@]DP
kbb:by not	LT@V
kbb:by notice	eJ>D
kbb:by renew	UJ@V
kbb:by we	7;WY
kbb:by you	K:7f
kbb:can by	JEIb
kbb:can cut	E?Ej
kbb:can from	@NNa
kbb:can not	9AHm
kbb:can tell	T>FR
kbb:can we	?DDh
kbb:can within	F0Fp
kbb:can you	T05d
kbb:cancel can	dLH?
kbb:cancel contract	;L8n
kbb:cancel lateby	^I=H
kbb:cancel must	eEH?
kbb:cancel notice	DD9e
kbb:cancel renew	?KBf
kbb:cancel tell	lYD.
kbb:cancel you	[U>H
kbb:closed before	@L]I
kbb:contract by	X@;R
kbb:contract goeson	?ISZ
kbb:contract if	Z=@R
kbb:contract renew	AM4k
kbb:contract tell	XMX@
kbb:contract you	?8Ch
kbb:cut can	CLDc
kbb:dated you	98VX
kbb:debit money	GQa>
kbb:debit we	HEBg
kbb:deliver within	V:IW
kbb:ends contract	R@5a
kbb:ends if	aI9N
kbb:ends renew	CMCe
kbb:ends you	H.UY
kbb:from contract	CL>e
kbb:from ends	OI@[
kbb:from you	bL6E
kbb:goeson before	WJ7a
kbb:goeson by	WG<S
kbb:goeson if	hKZ4
kbb:goeson period	^K=J
kbb:goeson you	aG=E
kbb:if bill	;R=_
kbb:if by	B^?H
kbb:if cancel	8CBj
kbb:if contract	PW]>
kbb:if goeson	aHQA
kbb:if lateby	aKFD
kbb:if not	iSG7
kbb:if renew	rE/A
kbb:if rent	WHa@
kbb:if tell	@<X^
kbb:if want	HA?^
kbb:if we	Oa<J
kbb:if you	b46X
kbb:insurance by	HJKa
kbb:insurance you	=IbH
kbb:itself if	aONB
kbb:itself period	aK8J
kbb:itself renew	ZV2J
kbb:itself unless	aON@
kbb:lateby before	3LBo
kbb:lateby you	S4XI
kbb:leave you	LJ?[
kbb:money rent	W<J]
kbb:money send	N@Ma
kbb:money within	JsH-
kbb:money you	9IeB
kbb:month you	;I@f
kbb:must by	>>Gm
kbb:must tell	j;>B
kbb:must we	X@<S
kbb:new rent	:H;m
kbb:new we	HD>a
kbb:new you	@J=k
kbb:not before	1D?u
kbb:not can	P:?[
kbb:not cancel	k;;C
kbb:not if	R3bC
kbb:not lateby	_;>L
kbb:not new	BKAf
kbb:not paid	FaJC
kbb:not pay	=mD6
kbb:not refund	E>Mf
kbb:not send	7;Kq
kbb:not tell	Z@6P
kbb:not want	fCC>
kbb:not we	dUB=
kbb:not within	7NEZ
kbb:notice rent	cOM<
kbb:owed if	>[JM
kbb:owed you	HR=V
kbb:paid within	LgM7
kbb:pay bill	HaAB
kbb:pay by	Ce<?
kbb:pay can	GEKb
kbb:pay lateby	?MDa
kbb:pay owed	@SIS
kbb:pay we	?ZHM
kbb:pay within	Az?*
kbb:pay you	:o98
kbb:period if	dI=C
kbb:period not	cNK>
kbb:period unless	dKI=
kbb:permit ends	SJc:
kbb:please pay	LlK1
kbb:please within	FaED
kbb:please you	^_D=
kbb:price you	<U9i
kbb:received you	9g?C
kbb:renew before	UK;V
kbb:renew can	"KL{
kbb:renew if	tI?3
kbb:renew itself	XE)]
kbb:renew not	cDGB
kbb:renew period	XH<U
kbb:renew tell	jG>:
kbb:renew unless	yC>)
kbb:renew year	aYG=
kbb:rent before	NYh5
kbb:rent by	UE?S
kbb:rent if	aL7L
kbb:rent money	aHGB
kbb:send we	Q?9_
kbb:send within	7.G{
kbb:send you	>9Bo
kbb:subscri ends	PL>Y
kbb:subscri not	cII@
kbb:tell before	aF8L
kbb:tell by	7FYU
kbb:tell cancel	CW7[
kbb:tell we	T;0^
kbb:tell within	?A=f
kbb:thanks you	MNAa
kbb:unless cancel	jWD1
kbb:unless tell	dJG=
kbb:unless you	rD@0
kbb:valid by	BNKa
kbb:visit you	9@Gl
kbb:want goeson	9IGj
kbb:want not	aEEC
kbb:want we	qI;1
kbb:want you	[Z/E
kbb:we after	D@Al
kbb:we amount	A@Ch
kbb:we before	;GRW
kbb:we by	HR@U
kbb:we can	:@Iq
kbb:we debit	:R]F
kbb:we from	XK@Q
kbb:we goeson	8H<n
kbb:we if	HDJe
kbb:we must	h@D<
kbb:we not	S<@Z
kbb:we please	fPC:
kbb:we send	OU?M
kbb:we tell	gE>B
kbb:we within	1<?n
kbb:we you	6g3V
kbb:within lateby	;S?X
kbb:within you	Y;ZG
kbb:year goeson	cLH>
kbb:year if	hM??
kbb:year tell	gIE;
kbb:year we	N<=_
kbb:year you	F?5h
kbb:you after	O94g
kbb:you amount	JhJ9
kbb:you apply	F;R]
kbb:you before	J8dD
kbb:you bill	:i?@
kbb:you by	GD=h
kbb:you can	=19x
kbb:you cancel	gK1@
kbb:you contract	@En>
kbb:you cut	;9?r
kbb:you dated	Oa7H
kbb:you debit	>7ZS
kbb:you discount	@<7p
kbb:you ends	E3.p
kbb:you form	?Es.
kbb:you from	N;?a
kbb:you goeson	U@KS
kbb:you guarantee	@?Ia
kbb:you if	<UMU
kbb:you instalment	?V>X
kbb:you insurance	X@TI
kbb:you itself	;?XW
kbb:you leave	b:DE
kbb:you money	@CGa
kbb:you must	R^3H
kbb:you new	O?-b
kbb:you not	]:<V
kbb:you offer	E>La
kbb:you owed	IR6a
kbb:you pay	<JG^
kbb:you period	C>[R
kbb:you permit	;BRa
kbb:you please	JU@U
kbb:you premium	@Y?P
kbb:you received	A?Q^
kbb:you refund	S=E]
kbb:you renew	V:+X
kbb:you rent	0?Lm
kbb:you send	X6BU
kbb:you starts	?DHd
kbb:you subscri	B<_O
kbb:you tell	C,Gc
kbb:you valid	GKcB
kbb:you visit	=TRQ
kbb:you want	t@Q+
kbb:you we	V>a?
kbb:you within	7F5g
kf:already	?[SK
kf:amount	@A7m
kf:before	>IaQ
kf:bill	E.Ug
kf:by	O=D^
kf:can	GK=b
kf:cancel	K8WQ
kf:closed	>#Ng
kf:cut	NcO@
kf:dated	ZK@T
kf:day	4-Y_
kf:debit	U5S[
kf:deliver	^3RI
kf:discount	8/=s
kf:dunning	JjD=
kf:ends	J<q6
kf:from	.RQ]
kf:goeson	WWl,
kf:guarantee	XW+N
kf:if	1aMQ
kf:insurance	4[8_
kf:itself	a7n-
kf:lateby	DZa?
kf:leave	1MlB
kf:month	8GRZ
kf:must	N[S>
kf:new	X6IU
kf:notice	G3o>
kf:offer	M3,q
kf:owed	@h=J
kf:paid	F/Om
kf:pay	>_QI
kf:period	5Hq:
kf:premium	[a5G
kf:price	CHaN
kf:received	4IUa
kf:refund	NH@a
kf:renew	O<k=
kf:rent	H?jA
kf:subscri	1JFd
kf:tell	Gaa;
kf:trial	;KbC
kf:unless	_Nk.
kf:valid	KJ3f
kf:visit	V60l
kf:week	AGBg
kf:within	>M[O
kk: {D} after	JD?g
kk: {D} already	@:0t
kk: {D} by	A?ST
kk: {D} from you	CQ=[
kk: {D} guarantee	JE@d
kk: {D} not	GB5p
kk: {D} we	BD:k
kk: {D} you	7,dF
kk:after you {D} 	Ja<N
kk:after {D} 	F?6o
kk:already {D} 	KDEd
kk:bill {D} 	^22N
kk:by {D} 	A%9~
kk:can lateby {D} cancel	aMM@
kk:can within {D} 	JBJa
kk:can you {D} 	=F@k
kk:can {D} 	CHDf
kk:cancel notice {D} 	AHFb
kk:contract renew {D} 	;J5t
kk:ends {D} 	Agb3
kk:goeson before {D} 	JL<f
kk:guarantee {D} 	A@+w
kk:if not {D} 	9JCj
kk:if renew {D} 	TJ7X
kk:if renew {D} if not	>M<k
kk:if you {D} 	Z@[@
kk:if {D} 	T-;d
kk:insurance {D} 	B=aD
kk:lateby {D} 	.U_B
kk:must within {D} 	K:Lh
kk:new {D} 	DC<h
kk:not cancel {D} before	jNJ6
kk:not {D} 	/6;r
kk:notice {D} 	i54>
kk:owed within {D} bill dated	KaLA
kk:pay within {D} 	F~C"
kk:pay within {D} after bill	MiL6
kk:pay {D} 	>t32
kk:renew itself {D} 	;E:n
kk:renew {D} 	>G6o
kk:renew {D} if not	AMBc
kk:rent {D} 	6EUV
kk:tell within {D} 	9'?}
kk:tell {D} 	5C=q
kk:we after {D} 	IDHd
kk:we by {D} 	H@Ie
kk:we tell {D} 	rFA.
kk:we within {D} 	@0Gu
kk:we within {D} bill dated	J=Nd
kk:we you {D} 	=:=s
kk:we {D} 	3<UW
kk:within {D} 	C@?e
kk:you contract {D} 	GKi8
kk:you goeson {D} 	KJaC
kk:you guarantee {D} 	LI?b
kk:you lateby {D} 	S=9W
kk:you not {D} 	7G>m
kk:you owed {D} 	DB>l
kk:you subscri {D} 	GLe<
kk:you {D} 	bLEE
kk:you {D} you	A=7q
km:	F>Je
km:after	7ZBW
km:after bill	JnK2
km:after ends	I2Jp
km:after you	B>ZQ
km:before	s7/G
km:before already	mML4
km:before cancel	hNL7
km:before ends	~G;"
km:before ends cancel	eNK<
km:before ends you	aML?
km:before if	eI=?
km:before not	GC?a
km:before period	dMK;
km:before tell	iA7?
km:before you	V78T
km:before you dated	@EJc
km:before you ends	mHF1
km:bill	:E@c
km:by	*Wq3
km:can	=>9l
km:cancel	T58Z
km:closed	7<dF
km:cut	A:Dm
km:dated	TpK+
km:debit	@aFM
km:deliver	67=p
km:discount	C1Cs
km:dunning	C@[P
km:ends	S=p3
km:from	.e;S
km:from received	IaCB
km:from you	7O>_
km:goeson	%=ZX
km:guarantee	@83t
km:if	9?]U
km:if not	1HXa
km:if not before	BNDb
km:if not lateby	CNFb
km:if renew	UJq)
km:if renew itself	LMi8
km:instalment	ACg>
km:insurance	?HSU
km:itself	,7aP
km:itself renew	<CaF
km:lateby	R=LR
km:leave	02Va
km:money	;2aU
km:month	0?<v
km:must	H6ZZ
km:new	7>4u
km:not	5[=[
km:not cancel	@A<m
km:not pay	Bb;C
km:not tell	;IFg
km:not you	FaAE
km:notice	b:/R
km:notice before	?IJc
km:notice tell	=EDg
km:notice you	bKH@
km:owed	5T1_
km:pay	0r5;
km:permit	BGaE
km:premium	@A>k
km:price	<@2w
km:price money	DFBg
km:received	CaY@
km:renew	(<aN
km:rent	4<P]
km:send	6A5n
km:subscri	@FCj
km:tell	mP2?
km:tell we	@CDj
km:tell you	=QVN
km:trial	8>aJ
km:unless	6B*y
km:unless cancel	3K5t
km:unless cancel before	>M?g
km:unless tell	=J@i
km:visit	DGFd
km:want	eI>>
km:we	H<(r
km:we you	<LSU
km:within	7><q
km:year	,QRW
km:you	?KCa
km:you bill	Ee=B
km:you cancel	B>Bl
km:you ends	R>VK
km:you insurance	A?;o
km:you tell	E8Cn
km:you we	P>6]
kn:	N,Ua
kn:after	=M5g
kn:after lateby	3XB_
kn:after you	EZ1U
kn:already	D5-q
kn:already you	=>Gk
kn:amount	GHGb
kn:amount within	EsE-
kn:apply	>2Cq
kn:before	A3XU
kn:before you	:M]U
kn:bill	WU#N
kn:bill pay within	LqL/
kn:by	.R1k
kn:by already	DJCb
kn:by renew	8K?m
kn:by you	CK@e
kn:can	G72m
kn:can by	JEIb
kn:can within	H1Fp
kn:can you	VA;V
kn:can you by	FCMc
kn:can you within	I>Ld
kn:cancel	r6.>
kn:cancel lateby	dJD>
kn:cancel must	gFL<
kn:cancel notice	MH@Y
kn:cancel tell	gKG;
kn:closed	JGIa
kn:closed before	@L]I
kn:contract	37~"
kn:contract if renew	7L7q
kn:contract renew	5I2z
kn:cut	S>@a
kn:day	B@Dg
kn:debit	19Xa
kn:deliver	W5<g
kn:discount	In@6
kn:ends	=Xc@
kn:ends by renew	ALCc
kn:ends if renew	CNFa
kn:form	L<g<
kn:free	>=QX
kn:from	1ON[
kn:from you	hG@<
kn:goeson	&<;|
kn:goeson before	BL9k
kn:guarantee	<9"~
kn:if	8N@e
kn:if cancel	8CBj
kn:if goeson	;K8n
kn:if not	KO=U
kn:if not cancel	aOM@
kn:if not lateby	a?HR
kn:if not within	;CHd
kn:if renew	8G%z
kn:if tell	6GIl
kn:if you	j-V8
kn:instalment	=95t
kn:insurance	U8c=
kn:itself	)A/~
kn:itself period	DM:i
kn:itself renew	2J@r
kn:lateby you	A:cC
kn:leave	V=FS
kn:money	@&:x
kn:money within	JpI/
kn:month	EF>i
kn:must	]B4L
kn:must tell	kML5
kn:must we	aIFA
kn:new	J_@J
kn:not	b;"Z
kn:not cancel	lDT2
kn:not lateby	f;AE
kn:not we	fHI>
kn:not within	7NEZ
kn:not you	G]<M
kn:notice	f+"K
kn:notice rent	cOM<
kn:offer	C=aE
kn:owed	GV+Z
kn:paid within	LgM7
kn:pay	8x;1
kn:pay amount within	LgL7
kn:pay by	Ea=C
kn:pay lateby	?MDa
kn:pay within	Bs?1
kn:period	3FS_
kn:permit	fFC@
kn:please	OU:P
kn:please pay within	LiK4
kn:please within	FaED
kn:premium	A5Gf
kn:premium money	NIBc
kn:price	=AVR
kn:received	13Lm
kn:refund	a9@a
kn:renew	-B"~
kn:renew by	=JBi
kn:renew if not	bML;
kn:renew itself	2E4x
kn:renew itself period	DM:i
kn:renew period	8J<n
kn:renew tell	mLL2
kn:renew unless	cNI<
kn:rent	?1iI
kn:send	L77_
kn:send within	</Hw
kn:starts	7AeE
kn:subscri	C,r9
kn:tell	j0+M
kn:tell not	eHJ>
kn:tell we	VB?O
kn:tell we within	72Gs
kn:tell within	?A<f
kn:tell you	]UV<
kn:trial	@Ai8
kn:unless	Y<?T
kn:unless cancel	hLG8
kn:unless tell	aNN@
kn:valid	*5n;
kn:visit	YI[=
kn:want	f:5B
kn:we	U/:b
kn:we after	FACj
kn:we by	?TCU
kn:we goeson	IJ>b
kn:we please	cGI?
kn:we tell	k?<:
kn:we tell you	6ZCV
kn:we within	2??k
kn:we you	"Z.j
kn:we you lateby	SZ:H
kn:within	1g6Z
kn:within lateby	<S>X
kn:year	26]O
kn:you after	LGIa
kn:you already	3ECp
kn:you amount within	MiK7
kn:you before	LAh=
kn:you by	><Fp
kn:you can	@F@l
kn:you contract	LAk5
kn:you form	CGm4
kn:you goeson	?DTQ
kn:you guarantee	GE8k
kn:you if	@[WH
kn:you lateby	MW.S
kn:you not	VB;X
kn:you owed	@::r
kn:you received	7?Ta
kn:you renew	U?1W
kn:you rent	;HT_
kn:you subscri	BGn2
kn:you tell	I82a
kn:you want	^?;K
kn:you we	T8YK
kn:you we tell	aKFC
kn:you within	<F;d
kp:after	N;Fa
kp:already	CKbK
kp:amount	9g9K
kp:apply	*ALp
kp:before	%Q9t
kp:bill	Db<P
kp:can	07<~
kp:cancel	<?(z
kp:closed	JX@V
kp:confirm	hAa5
kp:contract	a:]?
kp:cut	+ACn
kp:dated	7gIC
kp:day	16aa
kp:deliver	+I@k
kp:discount	99Ua
kp:dunning	T+8g
kp:ends	VA;[
kp:form	X/C]
kp:free	@YZC
kp:from	0GRa
kp:goeson	n3=F
kp:guarantee	@4Oe
kp:if	TI/a
kp:instalment	?X>Y
kp:insurance	kN3B
kp:itself	pE%E
kp:lateby	:=Dn
kp:leave	W0NQ
kp:money	6bLH
kp:must	A?2t
kp:new	_9<X
kp:not	LU;X
kp:notice	%4>~
kp:offer	=5Sb
kp:owed	2t8B
kp:pay	4eBQ
kp:permit	QY:Q
kp:please	GG8g
kp:price	0JKe
kp:refund	*CFm
kp:renew	V@=[
kp:rent	M=KZ
kp:starts	J]e6
kp:subscri	Y:SK
kp:tell	:SDa
kp:thanks	2@Pb
kp:trial	I4l6
kp:unless	BNAa
kp:valid	[1PL
kp:visit	eL)I
kp:want	8H6r
kp:week	HK*n
kp:within	5TG^
last	WTo(
n:%	>RSP
n:.	Na1N
n:;	1PDk
n:a	0]RP
n:aan	XH;[
n:about	=@>l
n:account	VE8]
n:after	>V.Z
n:again	J:Bm
n:agreement	FJi7
n:al	MN5[
n:alle	8=3u
n:almeno	]?;K
n:alor	>5dC
n:als	T79^
n:altri	0V,g
n:an	aFW=
n:and	)[ZO
n:annuo	II7h
n:another	BJ2q
n:antelación	gDA<
n:any	@KFe
n:aprè	?8<r
n:are	BL6g
n:at	[;1V
n:au	YP6M
n:auf	?Kf=
n:automatically	?NIe
n:automatisch	FL9h
n:automática	AMFa
n:avisa	>LMc
n:aviso	a<BJ
n:back	H?Ch
n:bail	DLaC
n:baja	W?6P
n:be	5N>b
n:bedrag	MmK3
n:been	BF7n
n:bei	DL<e
n:bent	HE>g
n:bezwaar	N@Na
n:bij	@>@m
n:bill	?IGb
n:binnen	/a.U
n:bis	T@5a
n:bitte	CZ=V
n:blijft	?C8o
n:blijven	D@Ai
n:by	S=9_
n:cada	9>Cj
n:can	GKDd
n:cancel	aLEA
n:carencia	HF;f
n:cette	LbK<
n:che	<aLM
n:ci	RZ>J
n:client	IY>S
n:comptez	E@Ai
n:con	b0IK
n:conclu	CJi8
n:congé	aH@D
n:conservé	DDBg
n:contrario	nML2
n:contrat	<B]L
n:contrato	9CUU
n:contratto	<Cg?
n:d	GP6a
n:da	DN-g
n:daarna	6Z6a
n:dan	]M%Q
n:danach	6@0r
n:dann	JZ;O
n:dans	7Y7W
n:dat	QQ5R
n:del	Y:h7
n:demande	WE<Q
n:den	>LCc
n:dentro	5V4X
n:deposito	HH@e
n:depui	?93t
n:der	>PTQ
n:des	BG?d
n:despué	CA?g
n:deux	T==a
n:deve	cMM>
n:dice	WH<X
n:disdetta	r974
n:dispone	Fm?4
n:dit	@_CX
n:donné	]A@N
n:door	;E7s
n:dopo	?39{
n:du	?T6[
n:dura	=;dC
n:duración	?Bs.
n:durante	>>8s
n:durata	4<o5
n:durée	*8q8
n:duurt	=Cl7
n:délai	LX7Q
n:een	^1KQ
n:eerste	A@[K
n:eine	N]X>
n:einhaltung	eGK;
n:el	>J:g
n:elke	D=;p
n:en	.T(l
n:entro	3_0T
n:er	V8KU
n:es	K<cD
n:est	X"XN
n:et	AS6_
n:etwa	>HEg
n:euro	F>Q^
n:every	BG9m
n:extend	:I?m
n:factura	:bKE
n:factuur	M9Kh
n:fall	]=BN
n:first	IH?f
n:for	2;Sd
n:frist	YN3O
n:from	gJC;
n:further	2a3V
n:für	H1[Q
n:garanti	LFBd
n:garantie	HC:f
n:garanzia	HI@f
n:get	=IGg
n:gilt	a>Z@
n:give	J8?a
n:giving	@LMc
n:graag	O>CY
n:ha	:DWU
n:has	_B@N
n:hasta	FHHb
n:have	J<>g
n:heeft	9gZ8
n:höchsten	?DBe
n:i	0U.c
n:ihre	AAFj
n:il	[PW?
n:impayé	@ZIL
n:in	;C"|
n:innerhalb	6N>]
n:innert	Cd?@
n:is	9KTX
n:ist	8gO?
n:it's	^D7K
n:jeweil	)CRg
n:jusqu'à	@FLc
n:kan	>C?l
n:kann	O@FX
n:klachten	L<Kd
n:komt	BF>j
n:krijgt	4E8p
n:kunt	G>Gg
n:können	KALc
n:kündigung	HI?a
n:kündigungsfrist	d?6B
n:laat	E?Dd
n:last	;>3x
n:laufzeit	T6g:
n:least	a==J
n:les	*X8_
n:less	hKJ8
n:like	5FaL
n:lo	bS=?
n:loopt	<FaJ
n:looptijd	CHq/
n:los	6](V
n:länger	;DGi
n:läuft	/Gh@
n:maar	jK_/
n:mail	a;;H
n:massimo	CABh
n:may	6KLk
n:me	l?@:
n:melden	E@Hd
n:met	G8F_
n:mindesten	FBDd
n:minimum	<BaE
n:minsten	U>9W
n:mit	R4-^
n:moin	L;4b
n:moment	?LJd
n:momento	5JHj
n:more	D@Dj
n:muss	dEDA
n:must	H9Ai
n:más	856y
n:máximo	AC@k
n:mínimo	ZCa<
n:na	C:VV
n:nach	;V:Y
n:net	Aj1;
n:nicht	fI=C
n:no	a72N
n:noch	=>3s
n:nog	/c+P
n:non	FX3X
n:notice	e=:C
n:nous	^I:G
n:nuevo	FJDb
n:nur	=?aO
n:o	aFGD
n:oder	AdBH
n:of	E=aN
n:ogni	9F0w
n:om	AS4a
n:on	+>(~
n:once	KAHd
n:ons	X@^?
n:ook	BDAf
n:op	;?Ta
n:opzeggen	hB?;
n:opzegtermijn	H:8a
n:otro	+C8{
n:ou	>:Ak
n:over	DC1v
n:overeenkomst	=JbD
n:pagamento	FiA8
n:paid	IdD@
n:par	Y/:g
n:para	Q;0e
n:parviendra	DAJf
n:pas	RD>T
n:pasado	HAKd
n:payable	HwE)
n:pec	kGC7
n:pendant	=9Bj
n:per	R+UT
n:periodo	;CWP
n:più	:V/b
n:plazo	9Dj>
n:please	XkI/
n:plus	S55^
n:poi	7IDj
n:por	41Tc
n:pour	79ZX
n:preaviso	cBCA
n:preavviso	PC7Y
n:primero	HBBg
n:prorroga	HK<c
n:prorrogado	FMDd
n:préavi	r9,7
n:prévenir	4FCm
n:périod	=JP^
n:que	a.5R
n:queda	<FBl
n:raccomandata	aJJ?
n:rate	WB@U
n:reclami	KAFc
n:recommandée	bNJ?
n:reconduction	>FDk
n:reconduit	LK:e
n:renew	?I8n
n:renouvelé	ZL=R
n:renovado	@NDc
n:renueva	?M:k
n:repart	@J7n
n:report	C?Le
n:resta	EF>i
n:rinnova	:L;l
n:rinnovo	UJ>Y
n:rispondiamo	LFHb
n:roll	<L4o
n:régler	HhJ7
n:résiliation	jKB7
n:sagt	cLJ>
n:salvo	jLL5
n:sans	>PKZ
n:sauf	aECF
n:schriftelijk	f6EH
n:se	-DIk
n:seit	GBAg
n:sera	7>5s
n:si	;4Pe
n:sich	5H4x
n:sie	WG.U
n:sigue	DK:i
n:sind	=Y2U
n:solito	CCFh
n:somme	KaK@
n:sont	=ZAQ
n:sous	>P=a
n:stilzwijgend	7K5s
n:su	8BVX
n:successive	;J8n
n:sur	FLFc
n:take	@;@l
n:te	Nd5B
n:telken	,E,~
n:term	+Mm7
n:termijn	d@UA
n:terminat	aMM<
n:termine	M]2J
n:than	N=<b
n:the	Q.F[
n:then	UG2c
n:tiene	:6>r
n:time	9GDj
n:to	DU.]
n:tot	J:;h
n:tous	LAEf
n:tout	:BBn
n:trascorsi	D4@q
n:tu	VBf8
n:tácitamente	EM;h
n:u	IaHH
n:uiterlijk	aD>G
n:um	2I>p
n:un	^TL@
n:una	V1UL
n:und	Y[2G
n:unles	uIJ(
n:unpaid	KD>h
n:uns	k:B>
n:us	a>?S
n:uw	=@Kd
n:va	RH1a
n:vale	47[L
n:vanno	C??n
n:vast	@EaD
n:vengono	HBBf
n:verlängert	9K;p
n:vertrag	:BdG
n:vez	A9Do
n:vincolo	?HOX
n:voor	D9ZN
n:vos	C?Ei
n:votre	26R]
n:we	e29F
n:weer	:D4s
n:weitere	?IEf
n:wer	cDAF
n:werden	F3Hi
n:which	9IWS
n:wie	<=7q
n:wieder	IB;c
n:wij	>5?k
n:will	7FCk
n:wir	J';i
n:wird	O.X[
n:with	=DPc
n:within	:X<Y
n:worden	BC=i
n:wordt	2RaI
n:writ	m?H;
n:wurde	8FcF
n:ya	;H=j
n:you	O%[U
n:your	a/aA
n:zijn	Xa@B
n:zit	BG?g
n:{x}	D;YU
n:¤	9P"p
n:à	BdBI
n:è	-2Se
n:écrit	fDLD
p:!	-/ZZ
p:%	,JFc
p:.	GFFd
p::	PP@W
p:;	0E1z
p:?	e"0^
p:a	G6[W
p:ab	FO>c
p:ablauf	GG8a
p:abo	R@XM
p:abonnement	5KaM
p:about	V>_A
p:accident	FG>f
p:account	E?Qa
p:advance	E?Di
p:af	O>@_
p:afschrijv	K=Lb
p:after	C8If
p:alla	F7>m
p:alle	T<OP
p:almeno	H=Gd
p:als	;ZSM
p:altro	XH?O
p:amount	L=_G
p:an	95Ip
p:anche	:Q=b
p:and	CCGa
p:anno	bHBA
p:annual	CHKa
p:année	dZ;>
p:another	iGK9
p:ante	</>v
p:antelación	<FHl
p:anual	Aa;O
p:anualidad	:BHk
p:any	2J:l
p:app	X<:X
p:apply	BKFe
p:arrive	P?7e
p:art	Q/Ka
p:artikel	M8Tc
p:ascensor	WX3X
p:assicurazione	LA:f
p:au	MP1a
p:auch	9<Hm
p:auf	B#aY
p:auszug	MSd9
p:auto	YY<D
p:automatico	i48F
p:aux	LZa:
p:avant	:A7s
p:avanti	mLM3
p:avec	9_TB
p:avez	M?Aa
p:avis	?=Rb
p:año	a96O
p:b	G>Oa
p:back	=@aK
p:bail	IH<]
p:baja	7EBo
p:balance	D0VZ
p:banco	JB<f
p:bank	>FIg
p:barca	Na]:
p:basta	=GUU
p:be	0ASb
p:before	/@5~
p:beginn	EGh:
p:beginnt	aJU@
p:bei	'P9m
p:beide	M<Ie
p:beitrag	eOE;
p:bent	F?Hi
p:bescheid	?E>h
p:betaalt	AU?T
p:betal	aY7<
p:betalen	;O?Z
p:bien	F>Hg
p:bij	)/a^
p:bitte	@M6c
p:bleibt	iRC6
p:blijven	W]_9
p:bonjour	a4i0
p:brauchen	8BHm
p:brief	I@TW
p:buiten	BBhE
p:by	O8UT
p:c	[8QK
p:c'est	PY@N
p:caldaia	OD9a
p:call	<OZM
p:can	;>Ih
p:can't	ILFa
p:canone	ABBj
p:capital	B=aE
p:card	7DaG
p:carga	9>aG
p:cargo	]]8A
p:carta	Q<Ea
p:carte	UQe6
p:cas	DCFg
p:casa	;A>l
p:ce	:DId
p:cette	<3=r
p:chaque	S@LY
p:charg	:IXT
p:charge	GIDc
p:che	].QK
p:chf	GgG@
p:chi	U4=a
p:claim	C:Jk
p:cliente	e45H
p:clos	UJ>[
p:como	O:Bb
p:compte	9/5~
p:compter	Ca8G
p:comune	:AhF
p:con	M8Pa
p:conclu	UJ:[
p:contract	E<jD
p:contrat	h3<E
p:contrato	U;SL
p:contratto	T7LR
p:correo	U]=D
p:corte	GA@i
p:courrier	;FPa
p:court	YK<O
p:cuenta	GJ3g
p:cuota	]C5J
p:customer	SA5f
p:d	K=TS
p:d'année	jJI6
p:da	_P+L
p:daarna	]>/Q
p:dag	?A:o
p:dal	9DaK
p:dalla	Q=Ad
p:dalle	OT<X
p:dan	HJ)g
p:danach	iGI<
p:dann	[8<N
p:das	<HaN
p:dat	eL;D
p:date	=m+C
p:day	7?Bl
p:days	BDBm
p:dear	KDbB
p:debit	;IKf
p:dei	E9Sa
p:del	Ja/W
p:dem	<96u
p:demeure	@aEJ
p:den	d:RC
p:derzeit	kJJ6
p:des	77Zd
p:descuento	??YV
p:desde	HQ%_
p:despué	2a8[
p:deux	[<VF
p:deve	MH7e
p:deze	OS4S
p:di	?JUV
p:die	VZ9I
p:dies	>VAX
p:direct	;GHh
p:dit	SJ9Z
p:do	ES7a
p:doen	S_>E
p:does	CLCb
p:doet	FACl
p:don't	Y]<C
p:dont	L?:i
p:door	b@MG
p:dopo	H4,k
p:dos	Ec:I
p:due	0_?T
p:dura	aU>B
p:durata	F?_M
p:dus	7[XO
p:duurt	=EWV
p:délai	?_4L
p:día	?9YW
p:e	aM?K
p:een	K?3f
p:eens	5:]Y
p:eerder	1[9^
p:eerste	H;<m
p:efecto	:F[[
p:ein	AB,p
p:einddatum	:>?k
p:einen	C8?q
p:einer	>7Br
p:elle	_8ML
p:ende	I.XX
p:ends	0JFt
p:entro	2(Fu
p:equipo	R8JY
p:er	McN@
p:era	G=Ak
p:erstellt	DDBf
p:es	7[Ba
p:escrito	EJIc
p:essere	E@Cl
p:est	R?TP
p:está	a7<L
p:euro	Qe_2
p:example	CX8Y
p:expir	GD?b
p:facture	<ZAS
p:facturé	Q=MY
p:factuur	aW@C
p:faire	[;HN
p:fatta	@AIa
p:fecha	3.bU
p:fee	;O;_
p:fest	aTJ>
p:fin	V9?X
p:finisce	]J[;
p:first	LD@^
p:fixed	6@>m
p:fois	K7cD
p:formule	[G7R
p:fr	B^a7
p:frau	98^Q
p:free	H@aK
p:frist	>6Va
p:full	@BUW
p:fällig	RB?[
p:für	P^0K
p:gaan	aK@Q
p:gaat	aECD
p:garage	[I^=
p:garantie	=>;l
p:garantía	D7@o
p:gas	;B<j
p:gegen	A8?o
p:geht	?^;X
p:gekündigt	@OFZ
p:geld	QH:_
p:gentile	VA?[
p:genügt	HCIb
p:geschlossen	RJ:_
p:get	@FN]
p:gezahlt	DBIf
p:give	AHIf
p:già	[A0[
p:gli	>:?q
p:go	;?R^
p:goed	C;L]
p:goes	Y=a=
p:good	PJ<c
p:gracia	X;LR
p:grati	?=RT
p:h	4EFo
p:ha	mR.=
p:haben	@1YV
p:hace	Vc6@
p:hallo	D=@i
p:has	]M4K
p:hasta	W&/f
p:hat	@<aP
p:have	Bb@M
p:hay	H=Da
p:hebt	?@[M
p:heeft	7Qh>
p:hello	B=Ea
p:het	IM/g
p:hola	?BSU
p:hora	:BEl
p:huur	DH>b
p:hábil	JBGc
p:i	6XTN
p:i'm	>X3^
p:ich	ZC=W
p:if	[K-N
p:ihnen	LL:Z
p:ihr	[0_B
p:ik	UaAH
p:im	c1AM
p:in	O?IZ
p:inachtnem	;MGi
p:includ	:EFn
p:indeterminato	@IJb
p:información	F>Qa
p:innerhalb	8a=R
p:instruction	PC?]
p:is	:IDe
p:ist	TB:Z
p:it	?VNR
p:iva	KgD9
p:ja	?C4o
p:jaar	YP6O
p:jahr	caD8
p:janvier	Q8aG
p:jeden	EC?h
p:jeweil	m]I-
p:jullie	_K@K
p:jusqu'au	M;Fa
p:jährlich	gGV3
p:kan	I5L_
p:kann	FB?f
p:karte	DC:h
p:keep	bG7H
p:keer	IbK?
p:keine	S?;V
p:kleine	L]3Q
p:know	aD9D
p:kosten	JM9[
p:krijgt	ZS9T
p:kunt	8S3g
p:l'abbonamento	bICA
p:l'anno	XB=Z
p:l'avance	GFAe
p:laat	F[>N
p:lang	ED8m
p:las	V>2[
p:later	?77v
p:laufende	6BbE
p:laufzeit	H?eE
p:lease	aJ]9
p:least	CKAg
p:legal	GH;i
p:lei	_E:K
p:let	bB>A
p:letter	@cT?
p:lettre	E>Ck
p:lid	aaI;
p:like	.?Hp
p:list	SB;Y
p:lo	Ie+M
p:local	I;Sa
p:loopt	T:2V
p:los	7)Cv
p:läuft	Y5:T
p:ma	A<+u
p:maand	U[2M
p:maar	7]9T
p:mag	5>aN
p:mail	B<VV
p:mancanza	<9?p
p:mando	PW=O
p:mantenimiento	aKHC
p:mañana	;CHi
p:me	d9,G
p:meer	L,Kd
p:melden	TY=I
p:mensual	OaCD
p:merci	Z@NJ
p:mes	UaX7
p:mese	Z@CQ
p:met	E)_U
p:meter	CcLA
p:mindestlaufzeit	a:FM
p:minimum	=FJh
p:mise	9ZVH
p:mit	=78p
p:modem	aG<F
p:moet	GC@h
p:mogen	6G@n
p:moin	D9Ao
p:mois	:ES]
p:moment	5TBa
p:mon	IJGa
p:month	X5ML
p:more	D@VY
p:muss	EJ>i
p:must	<D@o
p:muy	@?WT
p:más	gaJ5
p:möchte	=MKe
p:müssen	F:;k
p:n'avez	OADa
p:na	H>H_
p:naar	Ma^@
p:nach	LW<Q
p:nada	e==C
p:natural	BZ7R
p:nel	FE<f
p:neu	dUA;
p:new	=,No
p:next	M@D_
p:nicht	KI*b
p:niet	ZU+J
p:nieuwe	dZF9
p:niks	cIX9
p:noch	4HaN
p:nog	2_YD
p:noi	a:DK
p:non	I0Ia
p:nos	HF7^
p:nostro	BB:k
p:not	3FGm
p:nota	4TKV
p:notice	?EBo
p:nu	kH<A
p:nulla	BK<f
p:number	?DAl
p:numero	<C_K
p:nur	Y]=F
p:o	+URU
p:oder	T@?V
p:off	*R^O
p:offerta	7JFj
p:oficina	Z_=?
p:ogni	DCEc
p:ohne	a=;O
p:oltre	?a=L
p:only	<B8p
p:ons	N;WN
p:ont	_LY<
p:onze	G[a=
p:ook	ZN8N
p:op	N<E_
p:opzeggen	:G3t
p:opzegtermijn	<B2r
p:or	PV4S
p:otro	n:79
p:our	ER5b
p:out	aMP>
p:over	a]>C
p:overeenkomst	aJ2V
p:p	X99_
p:pagamento	?@Fl
p:pago	@aHL
p:paid	=<]N
p:paiement	L?Gf
p:para	R8GV
p:partir	B?^J
p:pass	:EEe
p:passe	K?RY
p:passé	=GJe
p:pay	7=TZ
p:payment	=U>X
p:pec	IDGb
p:per	JCBb
p:period	L;9c
p:petit	JIh8
p:peut	BGDd
p:piano	9F_Q
p:pièc	XA@]
p:più	5KTX
p:plan	Y8[B
p:plazo	W3;_
p:please	>FBi
p:plus	T7QS
p:poi	jX?6
p:policy	=B>p
p:polizza	H:^O
p:por	hWA<
p:posto	WVX=
p:preaviso	2BVb
p:preavviso	D?Hj
p:preisgarantie	>DVU
p:premium	KSc<
p:presente	NP1a
p:prezzo	<IX_
p:pric	EFKc
p:price	@HIf
p:prima	3KW[
p:prime	;RVP
p:primera	HCDf
p:print	FIFa
p:prorroga	cA@B
p:prélèvement	Y=TL
p:próximo	@Y<T
p:puede	@6?p
p:put	DF<j
p:può	7:WW
p:póliza	[F:N
p:quando	:CZT
p:queda	:SJW
p:quello	dDFC
p:qui	8aUD
p:r	?FM^
p:rappel	FbP?
p:rata	Fa@L
p:rate	M;RU
p:read	CIFb
p:recesso	ABLb
p:recibo	NV8S
p:recommandée	GLEb
p:reconduction	:>Bl
p:regola	FF@d
p:reken	aH=H
p:remplacement	DBAg
p:renew	?A;p
p:rent	MA>a
p:resta	CO9c
p:reste	/a<[
p:retard	N<Le
p:return	Z@@P
p:rien	PV:V
p:ring	IKFb
p:rinnova	gD@>
p:rinnovo	Y=6V
p:rinuncia	EEHd
p:réception	EaQ@
p:réclamation	CJGb
p:s	T=5b
p:sa	EaAH
p:sale	@VYI
p:salvo	E:Jm
p:samedi	Y@AS
p:sans	92Sk
p:sarà	=;=o
p:sauf	LDAa
p:scade	TG9U
p:scadenza	FBAf
p:schade	T;TO
p:schreiben	CBBh
p:schriftelijk	WG>V
p:schrijven	>FFc
p:se	UG:U
p:season	MM;g
p:sein	DJBg
p:sera	P6PU
p:serve	@E?l
p:service	C@^I
p:servicio	La@I
p:should	DCAf
p:sich	i[?7
p:sie	6"Dy
p:siempre	Y>HN
p:sigue	]6RI
p:siguiente	^6^9
p:sin	I84i
p:sind	KYc=
p:siniestro	]8CX
p:so	[_A<
p:sola	gNT8
p:solde	H<Jf
p:solo	ES]?
p:son	M;Ji
p:sono	WhS2
p:sonst	=LTU
p:sont	T3<f
p:sous	DHBa
p:spese	6iL>
p:spätesten	D<Gk
p:stand	LCc?
p:still	@ETW
p:stopt	>CHg
p:sua	5F:r
p:sur	CIBa
p:t	CN1d
p:tard	=6Hq
p:tarde	FADh
p:tarif	:CRb
p:tarifa	9ALd
p:tarjeta	HY_<
p:team	8<@o
p:tecnico	DHCg
p:tegen	F<aP
p:tempo	4CGo
p:ten	HHDb
p:tenant	KK>f
p:term	6bQG
p:terme	aHCG
p:termijn	9JDl
p:termina	N@YL
p:termine	]<GN
p:than	394|
p:that	78Li
p:then	_O@E
p:they	^A9G
p:this	N9C[
p:through	GaBE
p:ti	ZW<P
p:todo	>VDT
p:tot	MZ?Q
p:total	Ht+5
p:totale	DX=R
p:toute	@L=h
p:transferencia	?a9Q
p:tu	a3a:
p:tácitamente	WD>T
p:término	W?>Y
p:ufficio	HDFa
p:uhr	C2Jg
p:un	?"2~
p:unbestimmte	M;L_
p:und	RS+V
p:under	LV<T
p:une	F?]R
p:unit	PA8b
p:unles	?CUX
p:uns	ME2c
p:up	W7]E
p:us	O79[
p:usted	=3<y
p:uur	@T)j
p:uw	C;XX
p:v	=59u
p:va	U;DU
p:valable	DJJa
p:van	HS0a
p:vanaf	>5Fl
p:vanzelf	cHFA
p:vencimiento	S;;a
p:venerdì	a@EF
p:verlengd	VF@S
p:verlängert	hFJ=
p:verzeker	R:Ce
p:vez	M<;d
p:via	S=LR
p:vigencia	H@Aa
p:vigente	cE;G
p:virement	Q=Ka
p:visit	TG<X
p:visite	Y@DT
p:vivienda	DGDc
p:vom	Y]O<
p:voor	Pc<J
p:vooraf	GDKb
p:voorwaarden	8>Of
p:vor	<SLX
p:vorher	?<Di
p:votre	RMa@
p:vous	?ROT
p:want	AV?W
p:was	S1@]
p:we	aJII
p:week	JM1p
p:weer	8GBl
p:weg	U;CW
p:weiter	S2CZ
p:weitere	Y>BX
p:werden	AY;P
p:werkdagen	C=<n
p:weten	;>QZ
p:what	Ed=D
p:when	@DUZ
p:where	CHFd
p:which	^H>L
p:wieder	c8GF
p:wij	Le0F
p:wil	BG9j
p:will	B7VV
p:wird	aPHC
p:wish	JKEa
p:with	.QSU
p:within	7Q;j
p:without	IADd
p:won't	<DQY
p:worden	Z[L@
p:wordt	^W1F
p:work	9<2|
p:writ	JIEb
p:write	5DHo
p:wurde	RC>X
p:x	H;@h
p:y	KY?Q
p:ya	<0Aq
p:you	@TQT
p:ze	8BCo
p:zelf	9T;a
p:zijn	3T6^
p:zit	;E@k
p:zonder	XhD4
p:zu	HaAM
p:zum	A8Of
p:zur	aSED
p:¤	8aJH
p:º	^L=R
p:è	fJ;C
p:échéance	aA5S
p:écrit	LGGa
p:été	cUZ5
p:être	B=W[
p:über	AMgA
s:# #	<-Ih
s:# :	QP;X
s:# a	7Sj:
s:# days	EFFf
s:# de	7[_A
s:# die	F>gA
s:# for	JIBb
s:# il	>T?U
s:# in	JB;c
s:# la	5WIa
s:# le	?_V?
s:# les	LbEB
s:# per	HB2t
s:# your	C6P^
s:# {x}	@UEV
s:# ¤	@G:b
s:# ⏎	>Q9d
s:. #	a?2X
s:. :	=HaN
s:. a	Z]5C
s:. are	>WGS
s:. art	>9aJ
s:. cas	CHKa
s:. caso	T:<a
s:. chi	9E:p
s:. contract	8GTS
s:. contrato	<IaJ
s:. contratto	GIk8
s:. dat	JeA?
s:. de	3MOZ
s:. die	4AZW
s:. el	^2>L
s:. en	EBEf
s:. est	9HMa
s:. garanzia	GJ?g
s:. i	B>[M
s:. il	C0^V
s:. in	>S<a
s:. is	@NHa
s:. je	Qc8F
s:. krijgt	=aDN
s:. kunt	=KIf
s:. la	Ca?N
s:. las	JHGa
s:. law	@AEj
s:. le	2JEg
s:. lo	34;z
s:. melden	EDJa
s:. no	YE?P
s:. non	^aD:
s:. nouvell	JMCa
s:. per	gFF<
s:. reclami	M9Hj
s:. se	[95L
s:. sie	ZW?G
s:. sind	@[AN
s:. su	HF>e
s:. term	=IYL
s:. the	Y?XC
s:. u	?a:R
s:. vertrag	>IWT
s:. votre	BCk9
s:. vous	N]g3
s:. we	BCAe
s:. wer	PB@a
s:. will	==Fj
s:. you	;CCr
s:. {x}	=EBj
s:. ⏎	ZJ:Q
s:: #	W7G]
s:: .	ZL1Q
s:: con	:B>n
s:: de	7E]Q
s:: entro	@7YW
s:: {x}	A<9o
s:: ⏎	HZ>X
s:; la	:IBl
s:? het	W3?Y
s:a .	>SIW
s:a de	C<SY
s:a del	:A@p
s:a indeterminato	<MHd
s:a of	M>aJ
s:a period	<VKT
s:a prórroga	hJG;
s:a que	fNM9
s:al .	O?HW
s:am .	aFY;
s:an .	EGaE
s:and a	IdQ<
s:are for	LI?f
s:art #	C?XV
s:at time	aLLA
s:au .	=<:r
s:au de	A5:r
s:be for	CNHc
s:be in	B>Ii
s:bis .	PF>Y
s:bis kündigungsfrist	^K?K
s:bis ⏎	U@[?
s:by at	gMM8
s:cliente en	JFFb
s:con antelación	nHB2
s:con de	;KHc
s:contract on	DMDe
s:contratto durata	>JIa
s:dan u	?@YR
s:dans délai	<S>X
s:date {x}	HR@a
s:date ⏎	Gh9:
s:de al	E@Ig
s:de binnen	M=Md
s:de con	6CTZ
s:de el	R@WN
s:de en	Pa=C
s:de is	<[CR
s:de part	YE<O
s:de se	A?UT
s:de van	C8eJ
s:de wordt	:T]G
s:de y	1GXf
s:del .	@T:X
s:del al	ZI;O
s:del en	?IHf
s:der ist	C8Si
s:der und	eBH@
s:des :	BGBf
s:di in	bB>E
s:di non	@G;j
s:die beträgt	CFg>
s:die von	;FDi
s:dit binnen	OcN=
s:du :	6?Fa
s:du de	?BSZ
s:durata il	KLc<
s:een van	]F:N
s:eine von	TY]:
s:el .	%PYS
s:el con	U>aG
s:el de	?BKb
s:el del	aFNE
s:el no	aJID
s:el podrá	>BHh
s:el puede	aMMA
s:el que	9]VN
s:el se	>M[M
s:el y	CF?g
s:el ⏎	B7VS
s:en #	@XMJ
s:en .	9IZO
s:en daarna	DL>d
s:en jusqu'au	EK@a
s:en plazo	9A7m
s:en {x}	9L?n
s:en ⏎	c>Z<
s:entro {x}	=HTV
s:er mit	aOO@
s:est dans	LAHb
s:est le	B@YN
s:est par	:KPa
s:est pour	AGj9
s:for .	=MHf
s:for further	UI8Y
s:for period	AMBf
s:for to	@E<n
s:for unles	iLL4
s:fr #	>i<<
s:ha di	BLaG
s:hasta {x}	B<6p
s:het .	=^=K
s:het binnen	7IDd
s:het door	aLGC
s:ihr läuft	EKGa
s:il a	CE5p
s:il di	.B;k
s:il e	eGK?
s:il in	VKa>
s:il per	@DWT
s:il può	;FEm
s:il si	CJ@d
s:il va	?ZIT
s:il è	@^YB
s:in .	^U>C
s:in :	DCg;
s:in di	QS@R
s:in e	SIa=
s:in last	ECHf
s:in momento	3IGk
s:in within	B?Lg
s:innerhalb {x}	AjC;
s:is .	WO4L
s:is for	=D]P
s:is {x}	A_7K
s:it for	GMBd
s:jederzeit einer	/HJp
s:jeweil {x}	gML6
s:la .	bI6G
s:la :	W=DP
s:la a	OR@Q
s:la al	AGJc
s:la de	1CaP
s:la del	=5Ze
s:la des	9<=r
s:la di	?aYB
s:la en	5PBh
s:la in	CBbE
s:la le	ObB?
s:la no	c9BA
s:la per	:AQW
s:la è	;D;l
s:las se	;UJa
s:laufzeit {x}	aI<G
s:le .	H5VR
s:le avec	4GCn
s:le et	QJ6a
s:le peut	7HFj
s:le pour	BIaE
s:le que	>G^J
s:le si	DDGe
s:le un	?c<A
s:le {x}	CE8l
s:les .	I@VT
s:les de	I;Ei
s:lo con	HH=a
s:lo in	@GGh
s:los de	HA=j
s:los se	FCEe
s:m ⏎	=ISa
s:met van	bH9E
s:must it	aIG?
s:ne pas	><YU
s:nicht .	@EDi
s:nicht einer	gMJ9
s:niet .	;CHl
s:niet met	G;Jh
s:non .	JEKa
s:non disdetto	cNH?
s:of #	JX@Q
s:of .	><=t
s:on .	3<Ta
s:op .	@?1m
s:op {x}	7A;u
s:op ⏎	b8SF
s:oponerse la	jML5
s:over factuur	M<Ne
s:par recommandée	fLE;
s:per .	9A/y
s:peut le	7JGi
s:please within	LgL9
s:poi avanti	^G>N
s:por con	bJE@
s:por más	gLK9
s:préavi de	YH>M
s:que de	aLCD
s:que el	?<aP
s:renew successive	BMAe
s:renew you	gLH7
s:runs {x}	KI>a
s:sans de	JH?f
s:sauf donné	cKF>
s:se a	Z]Z6
s:se en	3-@v
s:se par	cC>F
s:se por	@@cO
s:se prorrogado	FMDd
s:se tous	LCFd
s:sera pour	BJ@c
s:sera sous	JELa
s:si di	JM=a
s:si entro	J<Hj
s:si in	KK>h
s:sich {x}	bIL>
s:sofern nicht	aLHA
s:su .	X94b
s:successive of	;J8n
s:sur compte	A>@h
s:t {x}	;E>h
s:te .	TS;Q
s:termina {x}	EG<c
s:thank for	MNAa
s:that you	;ZKR
s:the for	BLBf
s:the has	jGR7
s:the may	:HHj
s:the period	K=WP
s:to and	=bBE
s:to for	7H;q
s:tot .	DLDc
s:tot met	?LAi
s:total #	>c%L
s:u niet	U=@V
s:um wenn	aOO@
s:um {x}	bNO?
s:un de	aNS?
s:un di	YS=J
s:un se	:<In
s:una de	]?a:
s:und sich	[H9O
s:unles give	iMN7
s:unter einer	aKL@
s:up {x}	BIbC
s:uw .	_V:K
s:uw is	IF5j
s:van .	EDCi
s:vanno entro	KAMb
s:vous de	Ba[9
s:we'll you	DKDa
s:wenn nicht	[^J:
s:wij u	EeDA
s:will you	AFGd
s:wordt voor	TJh4
s:y de	?aZ@
s:y el	=_WA
s:year {x}	FKCe
s:you a	EBBg
s:your .	CAFe
s:your for	LJ4o
s:your is	B;bG
s:your runs	EMCb
s:zonder kosten	MaM@
s:zu .	-27}
s:zum und	fHE<
s:{x} #	Fba?
s:{x} :	YC9Z
s:{x} aprè	GJ?d
s:{x} daarna	@A<g
s:{x} danach	<?XT
s:{x} de	3Ba[
s:{x} durata	CHe:
s:{x} en	@D3s
s:{x} ende	DJ?h
s:{x} het	:FTY
s:{x} il	.BEq
s:{x} in	>H;g
s:{x} is	PH9a
s:{x} kündigungsfrist	fEA9
s:{x} la	6PUa
s:{x} le	>aBY
s:{x} les	H@Ah
s:{x} opzeggen	jJH5
s:{x} que	WG:U
s:{x} renew	XJ;T
s:{x} roll	UL6_
s:{x} se	MD5a
s:{x} si	_;<K
s:{x} the	UB+_
s:{x} then	CMIa
s:{x} u	M4TX
s:{x} una	DJe<
s:{x} uw	JY?Q
s:{x} we	=EJh
s:{x} wordt	eJ=F
s:{x} {x}	V7"k
s:{x} ¤	JW?S
s:{x} à	DKAe
s:{x} ⏎	U=IV
s:¤ .	0V_H
s:¤ for	EF@g
s:¤ per	BB9h
s:¤ {x}	@NQR
s:¤ ⏎	;^FI
s:à de	Wa<?
s:à le	ELCb
s:à moment	.?Ct
s:à pendant	C@?h
s:è per	:INb
s:échéance {x}	HJEa
s:être dans	M@Ma
s:⏎ .	4Uf@
s:⏎ are	JCEe
s:⏎ de	:h;G
s:⏎ der	99Wf
s:⏎ di	Z[D=
s:⏎ en	FBAf
s:⏎ innerhalb	MBJa
s:⏎ invitiamo	MfK9
s:⏎ is	FX?M
s:⏎ la	]A7Q
s:⏎ obra	HCBf
s:⏎ pay	NdN=
s:⏎ que	XJ7X
s:⏎ term	GAg9
s:⏎ u	IABc
s:⏎ you	EX:V
s:⏎ {x}	:4Md
s:⏎ à	b]97
t:# # #	R:ZO
t:# # ⏎	?e6E
t:# % ⏎	H@E^
t:# . de	ETa?
t:# . le	E=TY
t:# . ⏎	A?S_
t:# durata .	KLc<
t:# eur ⏎	=fSB
t:# euro .	Oa[>
t:# ¤ .	TM>X
t:# ¤ ⏎	AJ.f
t:. # :	ESc>
t:. # die	DJaC
t:. # il	FAHa
t:. el contrato	<IaJ
t:. en cas	CHKa
t:. if you	BDHi
t:. il contratto	GIk8
t:. sans nouvell	JMCa
t:. we will	C?Jg
t:. ⏎ #	U7%a
t:. ⏎ art	>9aJ
t:. ⏎ i	CCDh
t:. ⏎ il	?;Pi
t:. ⏎ la	4bGL
t:. ⏎ las	JHGa
t:. ⏎ le	2VIa
t:. ⏎ se	R99U
t:. ⏎ si	>AEk
t:. ⏎ the	a@Y?
t:. ⏎ votre	DEdA
t:: {x} .	LG>b
t:: ¤ #	]7DY
t:? laat het	R@HY
t:a la prórroga	hJG;
t:a meno que	fNM9
t:a tempo indeterminato	<MHd
t:a term of	IJd=
t:and renew for	VJ?U
t:art . #	C?XV
t:bis {x} .	PF>Y
t:bis {x} kündigungsfrist	^K?K
t:bis {x} ⏎	U@[?
t:con preavviso di	AI<g
t:con una antelación	nHB2
t:con {x} de	FMJa
t:contract ends on	DMDe
t:dans un délai	>Q@Y
t:de plus de	KKCa
t:de votre part	IGAe
t:del {x} al	ZI;O
t:dit bedrag binnen	OcN=
t:durata . il	KLc<
t:een termijn van	iA<D
t:el plazo de	EH@a
t:el {x} .	*2X[
t:el {x} y	LF@_
t:el {x} ⏎	B7VS
t:en cas de	=>Fm
t:en el plazo	EH@a
t:en met {x}	9L?n
t:en un plazo	=9?q
t:entro il {x}	=HTV
t:for a further	UI8Y
t:for successive period	AMBf
t:for up to	JFDe
t:for {x} .	?NMb
t:for {x} unles	iLL4
t:fr . #	>i<<
t:ha durata di	BLaG
t:hasta el {x}	/>:t
t:het bedrag binnen	NaM?
t:il {x} e	eGK?
t:in caso di	C>Be
t:in qualsiasi momento	=JIc
t:in the last	FILa
t:in writ within	B?Lg
t:innerhalb von {x}	AjC;
t:is renew for	@LCg
t:jederzeit mit einer	/HJp
t:jeweil um {x}	gML6
t:laufzeit bis {x}	aI<G
t:le délai de	VM;P
t:le préavi est	YH>M
t:le {x} .	I9[K
t:le {x} et	QJ6a
t:le {x} pour	GLg:
t:les {x} .	I@VT
t:met inachtnem van	bH9E
t:nicht mit einer	iNL7
t:niet eens met	I>Kd
t:not less than	fKJ:
t:of ¤ #	JX@Q
t:on {x} .	3<Ta
t:op {x} .	AA3j
t:oponerse a la	jML5
t:par lettre recommandée	fLE;
t:please pay within	MdL<
t:poi va avanti	^G>N
t:por {x} más	gLK9
t:préavi est de	YH>M
t:renew for successive	BMAe
t:runs to {x}	AMJb
t:sans nouvell de	JMCa
t:se prorroga por	YJ<P
t:sich um {x}	bIL>
t:successive period of	?L=i
t:sur votre compte	A>@h
t:t m {x}	;E>h
t:termina el {x}	EH?a
t:thank you for	MNAa
t:tot en met	?LAi
t:tot {x} .	DLDc
t:total ¤ #	>a%N
t:um jeweil {x}	bNO?
t:um {x} wenn	aOO@
t:un délai de	ZU@K
t:un plazo de	LT5V
t:unles you give	iMN7
t:unter einhaltung einer	aLL?
t:up on {x}	GLc>
t:wenn er nicht	]@JP
t:your membership runs	FNDd
t:zum {x} und	aLFC
t:{x} . #	4>Wa
t:{x} . daarna	NF?Z
t:{x} . il	;FGd
t:{x} . la	3EaW
t:{x} . les	JCDd
t:{x} . si	G>Ea
t:{x} . then	CMIa
t:{x} . ⏎	Q@PS
t:{x} al {x}	ZH:O
t:{x} and is	SJ=[
t:{x} and renew	ZJ?Q
t:{x} en wordt	_L=L
t:{x} unles you	aON@
t:{x} wenn er	aOO@
t:{x} y se	_J@F
t:{x} ⏎ kündigungsfrist	eFA:
t:¤ # .	=RaC
t:¤ # for	EF@g
t:¤ # per	BB9h
t:¤ # {x}	B<Nc
t:¤ # ⏎	=ZDN
t:à tout moment	.?Ct
t:⏎ art .	9MXP
t:⏎ la invitiamo	MfK9
t:⏎ please pay	NdN=
t:⏎ zahlbar innerhalb	MBJa
unit:day	Js"V
unit:month	T"gS
unit:week	n,/U
unit:year	",a~
w:!	B(,{
w:#	>PST
w:%	9>Ck
w:.	HAJf
w:;	@GQ]
w:aan	8PJ]
w:aangegaan	GLf9
w:aangetekend	j8>K
w:aangetekende	YG?N
w:ab	F_6L
w:ablauf	a8DO
w:abo	W@TH
w:abonnement	:@ZM
w:abono	DBLe
w:about	H4Gf
w:abzug	MeG;
w:afbetalingsplan	CGDf
w:after	BW5_
w:agence	N=<c
w:agreement	OLh7
w:ahead	b<;G
w:ahí	@DYU
w:al	RV;R
w:algemene	F<[P
w:alguna	^?BJ
w:all	<;]J
w:alle	O82m
w:alleen	fK;C
w:allow	7a:P
w:almeno	P?DY
w:alor	74]M
w:als	]';Z
w:also	>JVY
w:altrimenti	3_EY
w:am	>NbI
w:amount	LeL<
w:anche	[A1X
w:ancora	OE<a
w:ander	Q;NU
w:anno	jLW2
w:annuo	II7h
w:année	UU_9
w:another	EH2m
w:answer	HCJa
w:ante	W"(_
w:antelación	Y@NJ
w:anticipación	P?FU
w:anticipo	Y@UE
w:anualidad	jLD7
w:any	RE;Y
w:apply	>FEf
w:aprè	.Y"e
w:are	QT([
w:arrendamiento	XIa@
w:arrendatario	YC@N
w:arriva	G@Df
w:arrive	BKh9
w:article	=MIc
w:as	YE6S
w:ascensor	IE?e
w:assureur	KKCa
w:así	S:0a
w:attention	Y;VG
w:attiron	a=WB
w:auch	JgT;
w:auf	PW[?
w:aufhören	cKGA
w:auto	D>SX
w:automatisch	NK9d
w:automática	EHBa
w:aux	@;2v
w:avant	V/:Z
w:avanti	aFQB
w:avez	8FYP
w:avis	^)EP
w:avisa	;JIg
w:aviso	a35L
w:avviso	9IEj
w:año	Z>XG
w:back	:99t
w:bailleur	@JCf
w:balance	FL?_
w:banco	8Q4b
w:bank	E@Bi
w:basta	K]j2
w:bastano	aE?G
w:bedrag	BZ8P
w:been	IB+m
w:before	N@=]
w:begleichen	KfK9
w:bei	QE.^
w:beim	F@RX
w:bent	6;Ne
w:bericht	;G=j
w:berth	WJa@
w:bescheid	cKLA
w:beschwerden	JAMc
w:betaal	OdN<
w:betaalt	?fIB
w:betalen	>UCO
w:betrag	>bFD
w:beträgt	AEcD
w:bewaar	BE9l
w:bezorgd	MaN?
w:bezwaar	K3Ln
w:bijna	>Fe>
w:bill	DaBI
w:binnen	3^-X
w:bisogno	EGf@
w:bitte	EN8^
w:bleibt	AA6q
w:blijft	:>3w
w:blijven	B?;m
w:bond	D:_I
w:box	^[Q=
w:brauchen	d@>@
w:brief	p]J,
w:but	=Y=V
w:cada	E;J_
w:calendario	^a@:
w:call	Q@AY
w:can	V>PP
w:canone	N;1m
w:car	_D<I
w:card	EHaB
w:carencia	ED4m
w:carry	>FSZ
w:carta	gGB?
w:carte	;C6i
w:cas	A.Fj
w:casa	6;8r
w:caso	N,2h
w:ce	Pi-E
w:celle	VFd9
w:certificada	e<G>
w:certificat	GH>h
w:certificato	GI6m
w:cessazione	K<M^
w:change	GGEa
w:changer	TI?Y
w:charg	EG>e
w:check	DBCh
w:chiedere	F=Dh
w:chiusura	LCEe
w:ci	TaM@
w:cierre	eBA?
w:cirugía	HD9i
w:claim	CA:l
w:client	O@-i
w:cliente	6=El
w:cobertura	:V6a
w:code	;JEg
w:come	A6_M
w:complaint	JAIb
w:completion	RoI2
w:compte	[V;H
w:compter	=ONW
w:comptez	E@Ai
w:comunica	_Fa7
w:conclu	NIg>
w:condition	[ZR;
w:congé	dBK?
w:conservé	?==p
w:consommation	<JGf
w:contester	I:Di
w:continu	_Gc3
w:conto	S?9c
w:contract	]Na7
w:contrario	]U=J
w:contrato	H6ZR
w:contratto	JJbA
w:copertura	Y>?W
w:correo	VCf6
w:corte	H7Ij
w:costo	G<8l
w:così	QK?Z
w:cover	?BQY
w:cuando	CDDd
w:cuenta	HO=Z
w:cumple	PHa@
w:cuota	?4?m
w:current	Y@KO
w:customer	RB;a
w:d	NI6^
w:d'année	WK_=
w:d'avance	_B]:
w:da	8aHR
w:dabei	<IUS
w:dal	2LMa
w:dalla	D^9O
w:damage	KCKb
w:damit	D1Ya
w:dan	C;Q_
w:danach	=OWP
w:data	Hab8
w:date	G^X@
w:daten	E?Ih
w:dato	F;Dm
w:day	QD>]
w:debe	eUa1
w:deberá	J>Ba
w:della	P_6K
w:delle	R8@]
w:demande	SC4Y
w:demeure	KeB?
w:den	hJ>C
w:denn	aLIB
w:denuncia	BO;X
w:deposit	F?Hf
w:deposito	HH@e
w:depui	B71u
w:depósito	WaL@
w:derecho	:X@U
w:des	KM1a
w:descuento	C_8K
w:desde	>aEF
w:desistir	FKDb
w:despué	50Fp
w:deuda	J?@i
w:deux	O77k
w:deve	U4Ca
w:devuelve	K<Je
w:deze	;pR2
w:dice	[D3V
w:die	L/Gh
w:diefstal	A;Ek
w:dies	;[DO
w:diritto	I58l
w:dispone	Ej>8
w:dispose	H=Gf
w:disposez	@^BM
w:dit	>E=h
w:do	aD4G
w:doce	NHb=
w:document	GJFb
w:doen	=<2u
w:doet	mD@4
w:doit	X0Bd
w:don't	C>Bm
w:donc	NA9f
w:donné	a;MH
w:door	O9UQ
w:dopo	C&Pd
w:dos	F;?j
w:dossier	EFIb
w:droit	AMaI
w:due	UJ-[
w:dura	G<bE
w:duración	CAp9
w:durante	==4v
w:durata	:9o:
w:durch	9IBh
w:durée	G6r8
w:dus	778w
w:duurt	HAi:
w:défaut	Kd@@
w:délai	VS(W
w:dénonciation	W@MP
w:dépôt	GfH<
w:día	<W8[
w:dürfen	B=Ji
w:een	W8RR
w:eerder	C@P^
w:eerste	I?[L
w:eigen	=IXS
w:ein	9SBb
w:einddatum	NFaD
w:einde	ZB8O
w:eine	LbO@
w:einer	U==X
w:einhaltung	dFG?
w:einmal	BGaD
w:eintrag	KCGc
w:elk	?IUU
w:elke	@=:r
w:elle	d7Z;
w:email	SJ=T
w:en	@QD]
w:end	<?Oc
w:endet	PIc;
w:ending	BEo3
w:ends	MH=a
w:engagement	OGaD
w:enough	cKL>
w:ensuite	X?5[
w:enter	=LLc
w:entonc	S>ZL
w:entro	-a5W
w:envoyée	>@T_
w:equipo	F:Sa
w:er	S;SN
w:era	78_S
w:erbij	]DX@
w:erhalt	DeJ>
w:erhalten	FdI@
w:es	XP_;
w:esa	DIg;
w:escrito	d@I@
w:essere	:>Ra
w:est	V?TK
w:esta	8bJD
w:este	KU;W
w:está	8D[T
w:esté	GJHa
w:etwa	>HEg
w:eur	EV@T
w:euro	AVc?
w:every	>F7r
w:expir	OIaE
w:expiry	VK>T
w:extend	_F;L
w:factura	5aHH
w:facture	DhC9
w:facturé	L1Df
w:fait	YBa<
w:fall	i1I=
w:familia	=BMc
w:fare	<QA^
w:fattura	>f@>
w:faut	j@5;
w:fecha	Y+OQ
w:fermo	C@=m
w:fijo	?A]M
w:fin	g4HE
w:final	BKLa
w:fine	o=?7
w:fino	GU@Z
w:first	N@LY
w:fixed	B<eC
w:for	Q<MY
w:form	HAJa
w:formule	@Il5
w:fr	@h7=
w:frai	:aCO
w:free	BEAf
w:frist	]G9N
w:from	^M6P
w:further	ScN>
w:für	T:NT
w:gaat	>CVS
w:garantie	A;.w
w:garantía	K=8h
w:geben	MF=a
w:geef	=BIh
w:geen	K9=g
w:gegen	F.Hm
w:geht	iFC?
w:geld	A;Hn
w:geschlossen	OGh6
w:get	;:=u
w:gilt	V4a@
w:give	Z8<T
w:giving	?LLc
w:gli	Na9M
w:go	@GBh
w:goed	A;7o
w:graag	R<<X
w:grati	>>6p
w:gratuitement	DE:k
w:ha	60_Y
w:haben	I4Ge
w:hace	6W:V
w:had	Q5RT
w:haga	AADc
w:hai	;Y]C
w:has	R5MW
w:hasta	2IS^
w:hat	L.YU
w:have	V/0e
w:hay	p=57
w:hear	]E@H
w:hebben	H7X[
w:hebt	8fX=
w:held	MKCc
w:herinner	CcHB
w:hiermit	BgZ4
w:hinweise	C:Bn
w:hoeft	F<ZU
w:home	>HEg
w:hoy	M=;j
w:huur	=HJ_
w:huurder	E>;k
w:hábil	.TPW
w:höchsten	=A@i
w:ich	fFI:
w:igual	YH_;
w:ihn	ZE@K
w:ihnen	,T1e
w:ihr	Z;ZB
w:ihre	;DDi
w:ihrem	?KGe
w:ik	Q<ZL
w:ils	KbM=
w:im	PX@M
w:immer	<EQ_
w:inachtnem	bI:E
w:informe	CHFb
w:initial	MIe;
w:innerhalb	@ZMK
w:innert	Cd?@
w:internet	D_X;
w:into	W<aJ
w:invece	jD<@
w:inviata	F9=g
w:invitiamo	MfK9
w:iscritto	eGE=
w:isn't	PaG@
w:issu	Jca5
w:issue	IY]>
w:it's	a8OC
w:its	OV8V
w:iva	NA9f
w:ja	JCAb
w:jederzeit	4GAn
w:jetzt	;@5q
w:jour	Ja=N
w:jusqu'au	P:TP
w:jusqu'à	@FLc
w:just	8IXX
w:kalenderjahr	LCCa
w:kan	P>7]
w:kann	P]>I
w:keine	3F?p
w:kept	GI>g
w:klachten	J0Eq
w:km	KBBa
w:kommen	_aH:
w:komt	KA;g
w:kosten	KDIa
w:kostenlo	HEJc
w:krijgt	/a1a
w:kunnen	CKFb
w:kunt	=>Dp
w:kwijtscheld	M=Kf
w:können	M3?d
w:kündigen	X?CO
w:kündigungsfrist	a?6I
w:l	47@r
w:l'abbonamento	<AaM
w:l'abonnement	H=L^
w:l'anno	XA>W
w:l'app	QG9a
w:l'avance	a>JF
w:l'envoi	=d>D
w:laat	Y;?S
w:landlord	=WJZ
w:lang	>.YQ
w:langer	9;<n
w:las	HI"h
w:lassen	=>Hh
w:last	B6UV
w:late	DT;U
w:laten	>H>i
w:later	5A?r
w:laufzeit	S7b?
w:laut	RB@[
w:lavorativi	J0Bp
w:law	>PYM
w:lease	NGa@
w:least	TS4Q
w:leest	7Ho1
w:left	B>@h
w:lei	5Z5[
w:les	;O6h
w:let	^@WD
w:lettre	aEN@
w:letzten	<<;n
w:ley	Fa;N
w:lift	LHCd
w:like	JAaH
w:limite	:5@s
w:livraison	U4Jf
w:llegado	aJHD
w:lo	TJ-[
w:locataire	^@AP
w:location	;C_Q
w:loi	@RDX
w:long	]K?K
w:look	GF:l
w:loopt	U;VK
w:looptijd	ZGp,
w:lopende	^JT>
w:los	/Y"e
w:luego	C==o
w:ma	PW:M
w:maand	@K?i
w:maar	fA[6
w:mail	mP@9
w:make	@75q
w:mal	P@IY
w:mancanza	Ea2U
w:massimo	A:@l
w:matter	ELDc
w:may	9@Ax
w:me	l[A4
w:medico	DC2q
w:meer	U5?j
w:meet	>G@j
w:mehr	a<QF
w:meld	??<o
w:melden	=*Dx
w:member	XG>T
w:meno	Z?<M
w:merci	cb=5
w:mes	8BEm
w:mese	BC8f
w:met	S1KT
w:metton	LfL8
w:mi	f9R9
w:miete	XI?P
w:mijn	VF]>
w:mindesten	E@Cf
w:mindestlaufzeit	OEe9
w:minimum	:<aS
w:minsten	U>9W
w:mismo	I9WT
w:mit	O6Ha
w:moet	UD=]
w:mogen	=ACk
w:moin	X6FU
w:mois	PVb:
w:moment	-C4~
w:momento	0HFn
w:month	8EAk
w:mora	<25w
w:more	Q?:a
w:move	D?Ed
w:muss	[8;S
w:más	6N3l
w:máximo	>A:q
w:médical	FJ?g
w:mínimo	S?aE
w:möglich	DEFa
w:n	UgI8
w:n'a	D>VX
w:na	8Q?^
w:naar	V;BU
w:nach	1a/a
w:nada	O[Z?
w:nadat	HaIA
w:natural	Tg0@
w:ne	I05n
w:need	WB:O
w:nel	>]7P
w:net	=r02
w:netto	A[;I
w:neue	>ECi
w:new	1:]S
w:next	BF;g
w:ni	<_;K
w:nicht	cKH@
w:niente	?C>l
w:nieuwe	SH<V
w:no	[4RM
w:noch	90Hn
w:nog	.[)b
w:noi	M@?_
w:noleggio	V?YG
w:norma	G@>k
w:nos	W[?G
w:nosotro	8?Hl
w:not	aW=G
w:noth	PE4^
w:notice	VH6X
w:notifica	AcCA
w:notificación	NR@R
w:notification	L:Je
w:notre	<U<Y
w:nous	[K>O
w:nouveau	8H;n
w:nouvell	HKAd
w:nuestra	UW?K
w:nuevo	Z04_
w:number	VG@T
w:nuove	:LDh
w:nuovo	>E>l
w:nur	P6^H
w:nächste	dUCA
w:o	RY8O
w:obra	B<7n
w:oder	^7:]
w:off	9-Xf
w:offert	B@UR
w:office	e?H@
w:oggetto	>9gD
w:ogni	H<0n
w:ohne	WbH<
w:old	FH;l
w:oltre	;a9J
w:om	2OA]
w:on	O4TU
w:once	@N@a
w:one	[F>O
w:only	@A[L
w:ons	a.OM
w:onze	P?OP
w:ook	E;5k
w:op	O@cB
w:open	BD=j
w:opgezegd	:H=i
w:opnieuw	?B8p
w:opzegg	bK<F
w:opzeggen	i@:=
w:opzegtermijn	G4F_
w:or	hAJ=
w:other	bA<C
w:otro	]5PH
w:ou	Dg/J
w:oud	JJ:h
w:our	7OM]
w:out	K8J^
w:ouvrabl	D<Ce
w:ouvré	F39m
w:over	NM?_
w:overeenkomst	IFe>
w:overmaken	LcM=
w:p	=LPZ
w:paga	^0@[
w:pagamento	7a:I
w:pagar	Hh;;
w:pagare	IaCB
w:pago	<R<Y
w:paid	?Y9S
w:paiement	<O=X
w:par	bKV?
w:para	[Y;F
w:park	:ABo
w:part	X=DS
w:parte	X8WJ
w:partei	PaHB
w:parti	YA<T
w:partir	3MEb
w:partire	IBEa
w:parviendra	DAJf
w:pas	J.Af
w:pasado	A?R[
w:pass	J?Eg
w:passé	Dc9L
w:payable	HzD%
w:payment	DU;U
w:pendant	<6Gg
w:per	_/IU
w:periode	aHDJ
w:periodo	]?UD
w:permanencia	2AeH
w:pero	?;Ja
w:person	?LGd
w:petit	KG8b
w:peut	31:{
w:piano	=A;k
w:più	=_CP
w:plazo	IKk9
w:please	IhAD
w:plus	GBBb
w:podrá	L6>e
w:poli	Z>YF
w:por	hBU;
w:porque	]aW8
w:possible	;HBk
w:possono	@CHh
w:posto	S^6G
w:potenza	LAHc
w:pratica	JDIa
w:preaviso	f<7C
w:preavviso	c>AD
w:premie	D6;m
w:premium	=DO^
w:première	FBGd
w:prend	HDIc
w:presentar	F<@n
w:presente	3t38
w:previo	a:?H
w:prezzo	<DM^
w:price	<INa
w:prima	X:AU
w:primero	C><o
w:primo	Y8<[
w:prior	aH=N
w:prorogato	UH8[
w:prossima	aEBE
w:provider	DIEd
w:préavi	n0+B
w:prévenir	4EBn
w:próximo	Sd[5
w:ps	ADh;
w:pued	7BAp
w:puede	;I7j
w:puis	@VTL
w:put	D@=j
w:può	63?t
w:période	;B^X
w:qr	LiL7
w:qualsiasi	=JIc
w:quando	0a8U
w:que	M?PX
w:queda	I/VR
w:qui	d[N5
w:quien	aGCC
w:quindi	:U8W
w:quota	X[@G
w:qué	>DSU
w:rappel	8R@Y
w:rata	?BDf
w:rate	O8XN
w:reach	PT>R
w:read	BGEi
w:recepción	HeCA
w:rechnung	9hC?
w:rechnungsdatum	NbN>
w:rechtzeitig	:GDh
w:recibo	:e4H
w:reclami	JAFd
w:recommandé	hRD:
w:recommandée	kFS2
w:reconduction	O>RS
w:reconduite	YHa;
w:record	QJ<a
w:recour	G>He
w:reken	TcV8
w:rekenen	@XLM
w:remain	UJ@V
w:remboursement	K>Ie
w:remplacé	ID8l
w:rendez	>AIg
w:rendu	@8Fl
w:renewal	7P=j
w:renouvelle	^Ma8
w:renouvelé	TJ8Y
w:renovación	?DCg
w:rent	EO;b
w:renueva	iHX6
w:repart	cHOD
w:report	A;Hk
w:reposición	N9G^
w:rest	:EWQ
w:resta	?B;o
w:reste	F>Bl
w:return	J4Ai
w:richiesta	?9Cl
w:ricorso	I7Co
w:rien	:7Bm
w:rinuncia	fKF;
w:rispondiamo	KCGd
w:ritiro	[7CP
w:ruht	IELa
w:runs	_FX?
w:règlement	WYV>
w:réception	QV8Q
w:réclamation	H<Dh
w:régler	FbF?
w:réponse	JEDb
w:résiliation	iB?=
w:s	d5Y=
w:sa	RO@S
w:sagt	cLJ>
w:saisir	KD?d
w:salvo	cQAA
w:same	^G3R
w:sans	2JJd
w:sauf	d=LE
w:save	IKEa
w:scade	QFi7
w:scadenza	^6QH
w:schade	G<Ek
w:schreiben	EiC>
w:schriftelijk	q4>9
w:schriftlich	]?RD
w:scritta	JaV>
w:se	V?UL
w:seguro	>JXR
w:sein	[C;U
w:seit	C??k
w:send	IU?S
w:senza	>VVN
w:sera	MH)g
w:service	N@=a
w:servicio	WQ9O
w:shall	KG@^
w:sich	T3QR
w:sie	YJ;S
w:siempre	=9Cl
w:siguient	9[=N
w:siguiente	TD@X
w:since	B?:n
w:sind	8JUX
w:siniestro	E89n
w:so	a9GO
w:socio	bIU<
w:soin	L;Hg
w:soit	XVU=
w:solito	I<<k
w:solo	^:QF
w:somme	A_W?
w:son	f-9N
w:sono	6OaD
w:sonst	aX;C
w:sont	8[8T
w:sous	MM:Y
w:später	@IDe
w:staat	V=;e
w:stand	F==j
w:standard	aGIB
w:statt	D8WT
w:stesse	bLEC
w:still	HG<h
w:stop	aZ@@
w:stoppen	bAX<
w:stuurt	b=EF
w:su	J@VT
w:sua	YC_?
w:subject	B@5l
w:sul	dD4M
w:suo	VD<b
w:superada	IH9g
w:sur	MM6^
w:sus	HF?_
w:suspenso	DBHd
w:tag	CLEd
w:take	<,Nt
w:tard	MT0X
w:tardar	JB=e
w:tarif	@F=i
w:tauschen	IEJc
w:tegen	_?4O
w:tegenbericht	aJ@Q
w:telken	a@KL
w:tell	L:Af
w:tempo	4UL]
w:ten	JJ;]
w:tenemo	@GCf
w:tenzij	c@<L
w:term	=Fo:
w:termijn	f?SA
w:termina	@;RX
w:terug	E?Bg
w:tevoren	W;4S
w:textform	^C:P
w:than	F>8l
w:thank	LLAc
w:the	J?N]
w:there	U];H
w:there's	CLFc
w:they	a;2L
w:this	<WQP
w:ti	?E=j
w:tien	B?[L
w:tiene	43Rc
w:time	J[3S
w:toch	L<Ce
w:told	>A>h
w:tomador	UI=Q
w:ton	WDa;
w:took	HGaD
w:tous	LAEf
w:tout	>4>t
w:toute	[8WG
w:transcurrido	JZ;O
w:tras	[<CS
w:trascorsi	D4@q
w:tribunal	GP>]
w:tu	S8aC
w:tutto	T8NV
w:término	aB[<
w:u	?WVK
w:uit	=>O_
w:uiterlijk	UK;T
w:un	bS@D
w:una	I:RX
w:und	TGa?
w:under	=EXR
w:une	@M[T
w:unles	lLD;
w:unpaid	J]=I
w:uns	f.FF
w:unter	g>E>
w:us	T49c
w:use	BIGf
w:uso	LEaA
w:uw	P.M^
w:va	_8CT
w:vale	>RXJ
w:vanaf	=W4a
w:vanno	T>>_
w:vanzelf	@@k:
w:vast	@>aI
w:vence	[C_<
w:vencimiento	^g+<
w:vengono	HBBf
w:verhuurder	6ICk
w:verlängerung	@E8f
w:versement	?aBD
w:verser	IoI1
w:versé	C;Fg
w:vertragsende	RBBa
w:verzug	@ZJM
w:vi	XW^9
w:via	Z4YC
w:viene	Y::[
w:vigencia	PAg;
w:vigente	<DXU
w:vigueur	JI@b
w:vincolo	>EYM
w:visit	=GFi
w:vol	[9TN
w:voldoen	OfN:
w:volta	>H9o
w:vom	J.Of
w:voor	L0aI
w:vooraf	GS9Z
w:voorhand	gA;A
w:voortgezet	RI3d
w:vorher	O1DY
w:vos	Q/@e
w:votre	^"eA
w:vous	LX@R
w:vraagt	@8Fp
w:vragen	Z@GL
w:vuole	hAQ8
w:vóór	RJ:a
w:wait	XH:U
w:want	lF<8
w:warranty	KGAa
w:was	96O]
w:we	R=4a
w:we'll	1W[L
w:weer	N;C_
w:wegen	NCAa
w:weiter	H?Fa
w:wenn	YP;P
w:wer	S=9X
w:werden	;Q=^
w:weten	L99^
w:where	MI>a
w:which	H@R[
w:who	aX:A
w:wie	RM.[
w:wij	?EKc
w:winter	ZIe6
w:wir	=[;[
w:within	9V<Z
w:without	CW<V
w:wollen	dIJ9
w:worden	M,4m
w:would	KJ?]
w:writ	a<KF
w:written	dD;F
w:während	KCGc
w:x	>>2q
w:ya	N5MZ
w:year	pAL2
w:you	E9V]
w:you're	LBaD
w:zahlbar	F^@F
w:zahlung	@_HI
w:zeggen	SW6N
w:zelf	G?Ga
w:zich	M;<c
w:zij	OJ8a
w:zijn	W_5F
w:zonder	ID8h
w:zu	4a4U
w:zugang	E]@I
w:zum	pL;8
w:zur	8E>k
w:{x}	P8jE
w:¤	2VLY
w:à	ZZ>I
w:ça	LZ@X
w:è	N6Ja
w:écrit	S9TO
w:été	51]Y
w:être	E.Br
w:überweisen	<fI?`,
};
