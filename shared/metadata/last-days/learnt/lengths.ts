// Written by tools/last-days/learn.mjs.
import type { LearntTable } from '../learnt-signs.ts';

export const LENGTH_TABLE: LearntTable = {
  scale: 0.05024,
  lines: `a:!	M(/s
a:#	-GRb
a:%	@49v
a:.	L=Le
a::	,N"~
a:?	.ZPM
a:aan	2OSY
a:ab	[aD:
a:ablauf	o;>=
a:abzug	MfG:
a:after	4G7q
a:agreement	TH@Y
a:ahead	b><G
a:almeno	9MIe
a:als	;5Ph
a:am	ELj>
a:an	?LMa
a:anche	aL@F
a:ander	MB=Z
a:année	FLa@
a:ante	b*'N
a:antelación	SE>U
a:anticipación	WA@O
a:aprè	'a(_
a:are	LD:g
a:arrive	DLk5
a:art	;OVT
a:as	DI?h
a:assureur	KLDa
a:at	2YSQ
a:auf	g]<6
a:avant	^44Q
a:avec	T=GW
a:avis	<;Fk
a:aviso	;?Bk
a:año	>?_I
a:back	EICd
a:bank	IDMa
a:be	]P[?
a:before	VA/X
a:begleichen	KfK9
a:bezorgd	McN=
a:bij	MI=[
a:bill	K=Kf
a:binnen	R1>e
a:bis	6Wi8
a:brief	c^<7
a:but	FC>h
a:calendario	eaA5
a:cancel	VK<T
a:carta	^K=B
a:caso	O>BY
a:ce	?r:6
a:cette	aMHB
a:charge	EDGg
a:chi	5KTZ
a:ci	Va6I
a:cirugía	GD9h
a:claim	LGEb
a:cliente	7IHh
a:como	VA?[
a:compter	=ONW
a:con	9H8q
a:condition	FLAc
a:condizioni	?J;f
a:contract	XCa>
a:contrario	8a=U
a:contrato	@CWZ
a:così	FK?c
a:cover	DIDc
a:cumple	JKj4
a:curso	dHJ@
a:d'avance	^DU@
a:da	2dUO
a:daarna	@Wj9
a:dag	TUa?
a:dal	;OLV
a:dalla	)X7]
a:dan	94Za
a:danach	XYY8
a:das	eb93
a:dat	I:RW
a:data	U_S:
a:de	N[;R
a:del	N_;J
a:della	]g59
a:delle	8HCj
a:demeure	A<Lj
a:den	iPD;
a:der	[Z3C
a:des	aS<E
a:desde	5bAI
a:despué	J=SV
a:deze	ByE(
a:di	a?@P
a:die	W"Ap
a:dies	@gG>
a:disdetta	6H]O
a:do	bG:C
a:don't	JEDe
a:donc	Q9:f
a:door	KDdA
a:dopo	W>?V
a:droit	C>Sa
a:due	H77m
a:durch	HIFa
a:dénonciation	6KQ^
a:día	?[@M
a:each	?RPU
a:een	C2aQ
a:ein	B98l
a:einddatum	QGbA
a:einde	XD?N
a:eine	=BBl
a:einer	=GGf
a:el	H^]=
a:end	F>UW
a:ending	CHe<
a:entro	;>2s
a:er	SH_?
a:erbij	6E[O
a:erhalt	LiM7
a:es	@4Lf
a:est	ZTU<
a:está	<HYV
a:euro	3be7
a:expir	ZLa=
a:fall	<FWU
a:fattura	GaAD
a:fecha	Z5AU
a:fee	DHJc
a:fin	j>D<
a:fine	eLK<
a:for	:HZS
a:frist	W;FQ
a:from	JF=a
a:fällig	AaED
a:für	Z>SI
a:garantie	D@6n
a:geen	D==i
a:gekündigt	eI;G
a:geschlossen	BJl4
a:go	@KMd
a:grati	BB:j
a:has	G>QX
a:hasta	35[V
a:have	G<An
a:heeft	EBIe
a:hábil	0[5Y
a:i	RaPA
a:if	G7Ia
a:ihnen	BCDf
a:ik	6HVV
a:il	=UXL
a:im	X.3Y
a:in	a0FR
a:intende	[MV?
a:issue	K]d5
a:it	X9FP
a:it's	ZG]?
a:its	K>Gb
a:je	MF/^
a:jour	=^?O
a:kann	:]CM
a:km	IDCg
a:l'avance	a<AG
a:l'envoi	>b?F
a:l'échéance	dV<>
a:la	MU-Y
a:lang	G-UR
a:las	7C8v
a:last	QI@Y
a:late	JGJa
a:later	5BBo
a:laufzeit	aMIB
a:lavorativi	I3Bn
a:le	EGfG
a:lease	ZLa<
a:least	ANBe
a:les	aa?>
a:lettre	dJQ<
a:ley	ECId
a:lo	RP.a
a:loi	@4Do
a:los	A34y
a:mail	a_P:
a:may	GDAb
a:me	O=1]
a:melden	D1Kq
a:mes	8JHj
a:met	T:aH
a:mit	D8Za
a:mogen	CCDf
a:moin	WK9Y
a:mois	>AcG
a:moment	AH6o
a:month	BHEc
a:move	IDJc
a:más	6W*a
a:même	>GR[
a:na	7S1^
a:naar	Q<-[
a:nach	9[9S
a:nadat	HbJA
a:natural	Pg1?
a:ne	RC2d
a:netto	Aa=I
a:new	DJDc
a:niet	>4S[
a:nieuwe	UJ=U
a:no	L/<e
a:nos	<a@T
a:notice	HL,g
a:notification	L<Jd
a:nous	LP&a
a:o	UV*Z
a:oder	Y2Lg
a:off	IF@d
a:ohne	Bb]8
a:ombudsman	HHJa
a:on	K1La
a:ons	Q87h
a:onze	aQ;I
a:op	_;l/
a:open	DG>g
a:opzegtermijn	HA=a
a:or	iC@>
a:other	?HGg
a:otro	Y@b<
a:ou	Ea?J
a:oud	JJ8j
a:our	<EPa
a:out	T?TN
a:ouvrabl	E=Ge
a:ouvré	73;y
a:over	]UU?
a:para	5e5U
a:part	IEGa
a:parti	?MLa
a:partir	@HMa
a:pas	K<3h
a:pec	BJ9h
a:per	P(K]
a:period	aLY7
a:período	]M_7
a:peut	K;Cm
a:plus	0AFo
a:por	o)Z1
a:preaviso	]G=J
a:preavviso	lF97
a:première	GBIb
a:presente	DxB(
a:price	HLAb
a:prima	_<+T
a:prior	dJK;
a:prix	JI@b
a:préavi	KA<_
a:présent	GA?f
a:puis	D?UX
a:può	9><o
a:que	>RKa
a:qui	WbA<
a:rate	>Ec@
a:recepción	GfD<
a:rechnungsdatum	OeN;
a:recibo	IdC@
a:reconduction	?IYP
a:reconduit	ULZ?
a:rekenen	@XLL
a:renew	_Ra5
a:renewal	HGAa
a:rental	@KGc
a:rinnova	HKaI
a:rinnovato	[MV?
a:réception	Ea=O
a:s	a?5M
a:sa	LEIa
a:salvo	/HGn
a:same	9I7r
a:sauf	6IVX
a:scadenza	h7LA
a:schreiben	FhK9
a:schriftlich	lCS3
a:se	FTm9
a:sein	jIE;
a:senza	N^Z<
a:sera	TI;]
a:service	CJGd
a:shown	DHGb
a:si	M2VS
a:sich	a:h9
a:sie	H7P[
a:siempre	>@Ei
a:siguient	@W@P
a:siguiente	YH?U
a:sin	aaO<
a:since	C?:m
a:sofern	8JZQ
a:son	V@>_
a:sonst	aFCG
a:spätesten	?aAF
a:stilzwijgend	VMh2
a:su	aSKA
a:sul	hHC@
a:superada	JH:f
a:sur	G@8n
a:tacitamente	PM^>
a:tard	=N:h
a:tegen	RJ7[
a:tempo	@XUG
a:tenzij	6KCj
a:term	V?_?
a:termina	=BaJ
a:termine	KEd?
a:terug	I1Fm
a:tevoren	Z=9N
a:than	9LIh
a:that	b5<O
a:then	HEaF
a:they	]C;I
a:this	3bQF
a:tien	FD>j
a:time	EF>k
a:to	R;UP
a:tot	GHaA
a:tout	JKCa
a:u	+FEm
a:um	aCa6
a:un	c[B:
a:una	.>6}
a:und	LDw*
a:unles	*GOj
a:us	?36s
a:usted	@:=s
a:uw	a:SI
a:va	[>XH
a:vanaf	EX<R
a:vencimiento	ca7;
a:verlängert	GDaD
a:verlängerung	OK?T
a:via	d>@B
a:von	:0Sa
a:voor	Q2aD
a:vooraf	H>8b
a:voorhand	fA;B
a:vorher	P4:[
a:votre	V6JT
a:vous	BQ2c
a:want	hI@:
a:we'll	L?Jg
a:wenn	=L@h
a:weten	K;;]
a:wieder	ZaP<
a:wij	<;Cp
a:wir	YR?K
a:wird	U5G]
a:with	OT9T
a:without	KI>g
a:worden	X0?_
a:writ	PE:X
a:written	OE=a
a:x	I74p
a:y	5:bW
a:ya	C8Jc
a:year	gKD<
a:you	O1O^
a:your	MP&a
a:zijn	RW=N
a:zu	8iAC
a:zum	lQ@9
a:{x}	B.~:
a:¤	&GMi
a:ça	GG7h
a:è	M.L_
a:être	K:Hj
aa:# #	NL7[
aa:# %	C'<~
aa:# euro	6Ri>
aa:# km	KIDa
aa:# {x}	KD6k
aa:# ¤	3;aY
aa:. #	N0aQ
aa:; in	@IXU
aa:a #	A?=p
aa:a la	hSC?
aa:a partir	F=UT
aa:aan vast	BJDd
aa:ahead .	T@BS
aa:al {x}	FEaC
aa:am {x}	BIl6
aa:an .	4C>r
aa:ante .	V=<P
aa:anticipación a	nMK2
aa:aprè la	Ba=L
aa:aprè mise	B>Lh
aa:art .	=<[Z
aa:at the	Ba9N
aa:at ¤	MMAa
aa:au moin	dLBD
aa:au plus	@R<b
aa:avant .	=<@h
aa:avant l'échéance	fJD>
aa:avant la	Q?@V
aa:avant le	>JDf
aa:avant son	dOFA
aa:before the	ZI@K
aa:before {x}	fNH8
aa:begleichen .	LeL:
aa:bij u	L_Y<
aa:bis {x}	@Dh<
aa:brief bij	MaN@
aa:dagteken .	N=Nd
aa:date .	eICP
aa:date of	DlG5
aa:de #	Gdc3
aa:de antelación	UE@P
aa:de anticipación	W@AN
aa:de dagteken	M<Nf
aa:de garantía	HDFe
aa:de la	?J<a
aa:de las	=JCi
aa:de preaviso	^H?G
aa:del {x}	Q9RZ
aa:della presente	HmF2
aa:della scadenza	eKK;
aa:der laufzeit	aMIB
aa:desde el	<gS9
aa:deze brief	JjL6
aa:di preavviso	mF:7
aa:dies schreiben	FhK9
aa:du {x}	J:Ag
aa:e così	GL@a
aa:e si	EMi7
aa:einde van	VK@N
aa:einer frist	FN;f
aa:el {x}	,.s<
aa:en demeure	A<Lj
aa:en el	R8=Z
aa:ende der	eKG;
aa:er nicht	;L@i
aa:es nicht	FM<e
aa:fecha de	Z6J[
aa:fin de	dIFB
aa:gekündigt werden	CLLa
aa:gekündigt wird	jMK7
aa:hasta el	:?XR
aa:het einde	XD?N
aa:hábil .	@6Dp
aa:hábil siguient	N4Ml
aa:il {x}	3Qj;
aa:in textform	eFJA
aa:in writ	VE@P
aa:invoice .	MbL>
aa:jusqu'au {x}	IKc>
aa:l'échéance .	U?@W
aa:la date	7XEX
aa:la fecha	Z6J[
aa:la fin	a?AF
aa:la ley	FDJc
aa:la notification	L<Jd
aa:la recepción	KeL<
aa:la réception	JY>Q
aa:las part	@MFe
aa:lavorativi .	EBEf
aa:le {x}	?Kq1
aa:mail .	faH8
aa:met {x}	?KaD
aa:mise en	A<Lj
aa:mit einer	CN:h
aa:moin avant	gMJ9
aa:más .	=HFj
aa:na de	DV?Q
aa:na het	I=Hg
aa:nach der	:QGW
aa:nach rechnungsdatum	OeN;
aa:nach zugang	HbF?
aa:nadat deze	LfM:
aa:netto .	JqL.
aa:nicht mit	FN<e
aa:nicht spätesten	FNGa
aa:nicht {x}	@N@h
aa:notice .	,VCm
aa:notice in	DGIa
aa:notifica .	H;Ig
aa:of this	?bGB
aa:of {x}	<SVY
aa:ohne abzug	MfG:
aa:on the	;J;m
aa:on {x}	A9WY
aa:op voorhand	fA;B
aa:op {x}	<Al7
aa:opzegtermijn .	OE@X
aa:out .	aBY?
aa:ouvré .	ACAj
aa:para cirugía	GD9h
aa:partir de	I9Fi
aa:plus .	;FJi
aa:plus tard	>P=d
aa:preavviso .	oJ=2
aa:presente .	HkF5
aa:prima della	fH@C
aa:prior to	gLL8
aa:que se	RHb;
aa:que vous	7C=o
aa:ricevimento della	LiH6
aa:rinnovato per	aNT@
aa:s notice	aJBC
aa:salvo disdetta	=MBf
aa:salvo que	?MHc
aa:sauf dénonciation	=MCe
aa:scadenza .	gD=>
aa:schriftlich gekündigt	cMDD
aa:se termine	SKa:
aa:sein .	bNJ?
aa:si intende	[MV?
aa:son terme	aNOB
aa:suivant la	@HMa
aa:termine le	SKa:
aa:terug .	K7Mf
aa:the date	CuC+
aa:the end	II=_
aa:the same	>J9n
aa:this letter	B<Jj
aa:to the	[E<R
aa:to {x}	BLd=
aa:unles you	=NDj
aa:van de	ZU8L
aa:van tevoren	X=9P
aa:vast .	=JEj
aa:vencimiento .	_<CL
aa:verlengd .	HJ4l
aa:voor de	cFFB
aa:vor ablauf	iL@<
aa:vor ende	aNKB
aa:votre assureur	KLDa
aa:wenn er	?MCe
aa:werden .	;JJg
aa:wird .	d9HN
aa:written notice	RF?W
aa:y se	?Kl<
aa:you cancel	ENFb
aa:zu begleichen	KfK9
aa:zum {x}	aK[;
aa:{x} .	E4|,
aa:{x} ;	BJi9
aa:{x} and	BIe=
aa:{x} e	NJd<
aa:{x} notice	>L9n
aa:{x} prima	>L<g
aa:{x} vor	BNBe
aa:¤ #	6HLb
aa:à l'avance	a<AG
aa:à partir	HQ=X
b0:#	H07r
b0::	haI7
b0:a	)^:Y
b0:about	?CAg
b0:after	>Q6[
b0:al	IFCe
b0:alle	:>6r
b0:almeno	]@;K
b0:als	*8<x
b0:altri	/V,e
b0:and	>DBj
b0:another	AI2p
b0:aprè	A=>l
b0:auf	DIj6
b0:avez	BM8_
b0:binnen	0c/Q
b0:bis	@HLf
b0:by	=IAh
b0:cada	;?.x
b0:con	_0%R
b0:conservé	EEEf
b0:d	GP7a
b0:da	:X5^
b0:dan	CW7W
b0:das	aMMB
b0:depui	C=5p
b0:di	6HfJ
b0:dopo	A7Am
b0:dura	>Ah=
b0:durante	>?8q
b0:durata	@DWK
b0:durée	<=p1
b0:duurt	CEd>
b0:en	3"/~
b0:entro	3[/W
b0:every	BG:k
b0:for	=;[T
b0:further	6b8M
b0:für	,9aO
b0:garantie	KK>a
b0:have	>DAk
b0:höchsten	?EBh
b0:in	2O+m
b0:innert	De??
b0:is	<2T[
b0:jeweil	-HOd
b0:jusqu'à	@GLc
b0:kündigungsfrist	kE95
b0:last	<B5s
b0:laufzeit	7<ZK
b0:least	^>@L
b0:les	9[;Q
b0:los	9P2]
b0:me	oKJ0
b0:met	A>Ee
b0:mindesten	GADc
b0:minsten	U?9X
b0:mit	U</W
b0:na	E<UV
b0:nach	H;Hh
b0:net	Bi2<
b0:nicht	kMJ8
b0:noch	A?7o
b0:nog	2e-N
b0:of	4McG
b0:ogni	=F0u
b0:on	4GGo
b0:ons	aLa2
b0:opzegtermijn	R<>T
b0:otro	2D8w
b0:over	HH:i
b0:pendant	>9Dj
b0:per	"+X^
b0:por	&:X]
b0:pour	":][
b0:primero	HCAe
b0:sous	>S=Z
b0:term	>9u*
b0:than	HA=d
b0:tiene	DBCh
b0:to	C<>p
b0:tot	I:=g
b0:trascorsi	G;Bk
b0:u	[66U
b0:uiterlijk	^D>G
b0:um	0DAp
b0:vale	=?aD
b0:van	U;YJ
b0:voor	1>XR
b0:weer	>E9m
b0:weitere	?HDf
b0:wij	AKHa
b0:wir	+:0~
b0:within	;W<X
b0:you	O:aC
b0:{x}	L9aD
b0:à	2l3<
b1:#	X86a
b1:%	K@/s
b1::	0@Fm
b1:aan	Y4>c
b1:abonnement	FJh6
b1:account	WF;[
b1:agreement	DHi8
b1:al	aF=P
b1:and	=HJg
b1:at	a<4V
b1:bedrag	LhK8
b1:conclu	EKf:
b1:contrario	iML6
b1:contrato	ALaD
b1:dan	CG:m
b1:dans	:Z?P
b1:den	BEGf
b1:despué	HCEe
b1:di	aB>G
b1:duración	DIk6
b1:durata	<@x)
b1:durée	?L<i
b1:délai	?a>K
b1:en	KX>N
b1:es	:Bh?
b1:est	dB8C
b1:extend	<JBh
b1:for	1D.~
b1:frist	XK4O
b1:für	>CN^
b1:garantía	JLDa
b1:give	R;AX
b1:heeft	@V:W
b1:in	I00d
b1:innerhalb	:P?Z
b1:is	LAaB
b1:ist	>WCR
b1:it	?WDT
b1:je	?BaQ
b1:jeweil	8GS[
b1:kündigungsfrist	BGIa
b1:la	;9XT
b1:le	c[R6
b1:les	;NIb
b1:less	fLM:
b1:lo	hGI9
b1:los	@e9C
b1:länger	:CGg
b1:moin	6>8q
b1:momento	>KKb
b1:more	FHGd
b1:más	??;p
b1:of	@K>e
b1:om	AV9_
b1:op	RJg6
b1:opzeggen	aC@H
b1:opzegtermijn	CJEa
b1:party	aNM@
b1:payable	JmF4
b1:per	H88k
b1:periodo	@HYK
b1:più	A:4s
b1:plazo	2Gi>
b1:plus	K57g
b1:preaviso	gDF:
b1:preavviso	XD:Q
b1:préavi	Z?7P
b1:périod	>JN_
b1:que	Y<7W
b1:reconduit	FMBd
b1:renew	9J9s
b1:repart	CK:f
b1:report	C@Le
b1:rinnova	AN@e
b1:se	B6=j
b1:sich	6I;p
b1:sie	b7BH
b1:sont	D?Al
b1:telken	CK>e
b1:term	=i]/
b1:termijn	bATC
b1:termine	4O;]
b1:the	K>1h
b1:u	Je0D
b1:um	9J>l
b1:up	@7S_
b1:vale	@DMX
b1:verlengd	;L]L
b1:wieder	<EDk
b1:wij	@EJe
b1:wir	Z67U
b1:wird	L7YV
b1:writ	I@La
b1:ya	>H?g
b1:you	N:JZ
b1:{x}	Q;h8
b1:¤	GM2a
b1:à	ZB=Q
b2:#	6_"c
b2:%	Ha_=
b2::	A"Oi
b2:;	3CWf
b2:and	7RRZ
b2:are	HV9a
b2:au	PX:N
b2:be	<PCa
b2:cliente	JJFa
b2:da	F=@j
b2:dat	FACe
b2:del	[?[@
b2:di	ZH3U
b2:die	G2Ra
b2:dit	BcMQ
b2:door	?L@g
b2:du	==Cj
b2:e	Ba7I
b2:een	a7EN
b2:eine	RUa?
b2:either	aNM@
b2:el	NADa
b2:en	;d.S
b2:er	A>XU
b2:est	73fK
b2:for	6=/~
b2:in	835~
b2:is	:RJV
b2:ist	Ld[7
b2:it	JD;e
b2:je	Rc8D
b2:krijgt	?<Fg
b2:kunt	HDLa
b2:le	*KWa
b2:more	JDJb
b2:no	BE;f
b2:non	HV7W
b2:notice	kI<7
b2:of	^:PN
b2:on	?G<i
b2:op	:H2p
b2:per	cEW:
b2:period	BM@d
b2:please	XhJ4
b2:por	P>,a
b2:que	b?<F
b2:renew	?NHe
b2:se	/QUS
b2:sera	ACBf
b2:si	.9U^
b2:sich	9L?n
b2:sie	JB:d
b2:te	LR=T
b2:tell	EINa
b2:term	@:Pe
b2:the	d@R>
b2:to	3V6a
b2:una	X3aF
b2:unles	cLL;
b2:uns	gAH>
b2:va	MJ8_
b2:vanno	HAIe
b2:vengono	HABg
b2:verlängert	>LBe
b2:von	E?Ki
b2:vous	;c0K
b2:wij	A@Id
b2:wir	>A]Q
b2:wordt	JKj5
b2:y	>Y9S
b2:you	M/Z[
b2:your	_1<T
b2:{x}	LL*i
b2:¤	CW5[
b2:à	>-N^
b2:è	0:Bp
b:#	6V_I
b:%	:RNR
b:;	=OFa
b:aan	PQ;[
b:aangegaan	HLk5
b:ab	3Y<Z
b:ablauf	=JJg
b:about	K7:i
b:account	VU8R
b:afbetalingsplan	DHDd
b:after	4S?_
b:again	I:Bl
b:agreement	CBk=
b:al	:=*y
b:algemene	G>]P
b:alla	498w
b:alle	P</j
b:almeno	Z@:O
b:alor	?5cE
b:als	W04^
b:altri	<V,a
b:am	>FTT
b:ander	VG?R
b:annuo	JI5k
b:another	>I2r
b:ante	258{
b:antelación	fA3@
b:apply	7JIj
b:aprè	9I7k
b:are	/O.p
b:arrendamiento	FKaB
b:as	aIBE
b:ascensor	JE?e
b:así	5G;r
b:at	e/0P
b:au	XJ<Q
b:auch	PhW5
b:auf	+L_S
b:aus	<ZYG
b:automatico	aG=O
b:automatisch	OL:d
b:automáticamente	OK8e
b:aux	ID4m
b:avant	1C:t
b:avanti	aH?Q
b:avez	9G[M
b:avis	i5;=
b:avisa	>MNb
b:aviso	a;@G
b:avviene	>X>U
b:avviso	8IEj
b:back	6>@u
b:bailleur	?JDd
b:baja	V:4R
b:bank	EFDc
b:be	6GNb
b:been	>D.w
b:before	?LJb
b:bei	R04e
b:betaal	NgN;
b:betal	KcM?
b:betrag	EiJ;
b:beträgt	@EeA
b:bewaar	AE:k
b:bezwaar	L8Li
b:bill	?^GJ
b:binnen	0c0U
b:bis	B>>n
b:bitte	LV;R
b:bleibt	>G;n
b:blijft	<?6t
b:blijven	B?;o
b:bond	G>Ia
b:brauchen	eB@=
b:brief	hAC@
b:c	>JEi
b:cada	;>Dl
b:can	:>SZ
b:carencia	ED4m
b:carri	EMEa
b:carry	@MKc
b:carta	gIE>
b:carte	>5Ap
b:cas	=:Eo
b:caso	b69W
b:ce	VB;[
b:certificat	HI?e
b:change	>JId
b:chaque	YU5R
b:charg	E8Cm
b:chi	gT,>
b:ci	Ua-J
b:claim	HFIb
b:client	WS8T
b:cliente	C@4h
b:cobertura	A?9l
b:come	7>T]
b:como	8<ZW
b:complaint	JBJd
b:compte	S?CW
b:comptez	F@@j
b:comunica	jJ?8
b:con	gAN@
b:conclu	CJj7
b:condition	YYQ@
b:condizioni	VVa;
b:congé	bC:D
b:conservé	EDBi
b:continu	^K<H
b:contract	OR[@
b:contrario	nJK1
b:contrat	B>aI
b:contrato	4:Y[
b:contratto	5A^T
b:cuando	=IHf
b:cuenta	>=@l
b:d	EK7c
b:da	RJ1^
b:daarna	AT.a
b:dal	:=Wa
b:dan	KH:^
b:danach	49R_
b:dann	GY4T
b:dans	EV5V
b:dat	bR-G
b:daten	D>If
b:de	8QRZ
b:debe	fWB9
b:del	S3VX
b:della	E?=k
b:delle	dBT:
b:dem	[9YM
b:demande	UE;R
b:demeure	DcGA
b:dentro	5U5Y
b:denuncia	F6>p
b:deposit	H?Ih
b:deposito	HG@d
b:depui	L:3o
b:der	5<Ph
b:derzeit	AEAe
b:des	75=t
b:descuento	Dc8G
b:desistir	GKCb
b:despué	7@9t
b:deuda	L@@i
b:deux	R89h
b:deve	a5HS
b:dice	_G9P
b:die	E>O]
b:disdetta	k8H;
b:dispone	Fm?5
b:dit	@G?c
b:doce	NHb=
b:doen	EE<f
b:doet	iEA9
b:doit	a2Ea
b:donné	h@<B
b:door	8C6u
b:dopo	1-V]
b:dos	J>@i
b:droit	>AbJ
b:dura	8;dE
b:duración	<Ap1
b:durante	=?4t
b:durata	-8p7
b:durch	=;Im
b:durée	28p8
b:duurt	>Bh<
b:défaut	QcH<
b:déjà	EDGe
b:délai	YU+Q
b:dénonciation	aGHG
b:día	9CFl
b:een	^?=U
b:eerste	K?YK
b:ein	5]9W
b:eine	JgT7
b:einer	Y?BN
b:einhaltung	gGK9
b:elke	??:r
b:elle	_<GJ
b:en	GV3]
b:end	EI@d
b:ends	NJ>Z
b:ensuite	TB1a
b:entenderá	@LDe
b:entro	3^.T
b:equipo	F9S]
b:er	R;Ga
b:es	[<_=
b:escrito	aG?D
b:ese	?H?k
b:essere	=AHm
b:est	I2WX
b:esta	H2Tb
b:et	QM=Y
b:etwa	=HEg
b:eur	MJDa
b:euro	8PKT
b:every	?F9m
b:extend	QH?Y
b:factura	8WIO
b:fall	p596
b:fare	?RFY
b:faut	eD<?
b:fermo	GI?g
b:fino	7>;q
b:for	B;Ra
b:frai	?aJS
b:free	8HEm
b:frist	XK2P
b:from	^C<J
b:further	Ja3M
b:für	E@RZ
b:gaat	@ENZ
b:garanti	J>Ai
b:garantie	GB9j
b:garantía	GC<k
b:geef	?AIg
b:gegen	F9Ji
b:geht	eG?B
b:get	=EFj
b:gilt	P9aI
b:give	[8>P
b:giving	>LLc
b:go	LKCa
b:graag	Q<=X
b:grati	IIHa
b:ha	3=aR
b:haben	;6Lf
b:hace	70;{
b:had	a9>M
b:has	^;@S
b:hasta	4C@s
b:hat	T>_C
b:have	Y75]
b:hebben	7A_J
b:heeft	A_X?
b:hiermit	BfZ4
b:hire	<HaH
b:huur	7LN]
b:huurder	M=Aa
b:höchsten	>DBi
b:i	GHCa
b:ihnen	0Y9[
b:ihr	a<_=
b:ihre	=G8j
b:ik	^@XC
b:im	=a?H
b:impayé	?aJL
b:inachtnem	dJ<A
b:initial	DHe>
b:innerhalb	7[>O
b:innert	De??
b:internet	DaY<
b:into	Y>GS
b:invitiamo	NfK9
b:is	3POZ
b:isn't	PaG@
b:ist	/^aH
b:it's	^<4L
b:jederzeit	8GAl
b:jusqu'au	NB5_
b:jusqu'à	@GLc
b:kan	M>8_
b:kann	V@ES
b:keep	WE_<
b:klachten	I0Dq
b:kommen	aaK9
b:komt	BE>h
b:krijgt	1b7V
b:kunnen	EJGa
b:kunt	?>Em
b:kwijtscheld	M=Jg
b:können	M2@c
b:kündigung	HE6a
b:kündigungsfrist	a@6I
b:l'abbonamento	?C[M
b:la	?RIZ
b:laat	X:?Q
b:las	HI)i
b:last	7<^N
b:laufzeit	J6d@
b:law	?@[Q
b:le	QL>W
b:least	a==J
b:leest	7Ho1
b:lei	8A6u
b:les	.R2f
b:less	iAJ=
b:lettre	[H>K
b:livraison	H4Lk
b:lo	SA*X
b:long	aNCE
b:look	JL;g
b:loopt	<DVV
b:looptijd	CGn2
b:los	2X"a
b:läuft	5FaL
b:maand	AMJa
b:maar	lH^.
b:mail	g73F
b:mancanza	_^C?
b:massimo	EAAf
b:may	6AEp
b:me	p//9
b:mediante	gLK;
b:meet	>GBj
b:mehr	]?VD
b:meld	F@?j
b:melden	CAHf
b:member	aIHG
b:meno	aKFB
b:merci	VaF>
b:met	P9JW
b:mezzo	hLE8
b:mindesten	GADc
b:minimum	7>_I
b:minsten	U?9X
b:mismo	O?YL
b:mit	VM(T
b:moet	XY>H
b:moin	W74Z
b:moment	3GIp
b:momento	2HGp
b:month	=KHf
b:more	F@Ck
b:muss	]=>O
b:must	_M;I
b:más	F55r
b:máximo	@BAi
b:médical	GJ@e
b:mínimo	R@]B
b:nach	+T6i
b:nada	U=DV
b:ne	X7MU
b:net	Bi2<
b:neue	?HCj
b:new	3>[R
b:next	NG=[
b:nicht	hGAC
b:niet	_R1J
b:no	f%DM
b:noch	T=JW
b:nog	1^+V
b:noi	HECa
b:noleggio	@F^I
b:nos	_U<G
b:nosotro	?FQ[
b:not	^X;C
b:notice	l<7=
b:notificación	aKKB
b:nouveau	6H;m
b:nouvell	ILBa
b:nuevo	E>@j
b:nur	M9cG
b:obra	C=9l
b:oder	^Y>A
b:of	U;]J
b:off	;0^]
b:oggetto	FGm4
b:ogni	:D0x
b:ohne	5Z._
b:oltre	>XCV
b:om	>G4h
b:once	@7As
b:ons	]8YA
b:onze	=6UX
b:ook	<<9r
b:op	DBCe
b:opnieuw	AI<l
b:oponerse	jML5
b:opzegg	ZK?P
b:opzeggen	j@:<
b:opzegtermijn	I:8_
b:otro	cA4H
b:ou	KO9[
b:our	<UMW
b:out	DC@c
b:over	588|
b:overeenkomst	9HeC
b:pagamento	Be>?
b:pago	CaAD
b:paid	HcBC
b:paiement	?QBV
b:par	hO-E
b:para	lA*H
b:part	XA=R
b:parte	;>[]
b:parti	aKIA
b:partir	A@@i
b:party	^WM?
b:parviendra	E@If
b:pas	W6NP
b:pasado	HAJd
b:passé	Ed;L
b:pay	JBGb
b:payable	ItF,
b:pec	hC;?
b:pendant	=7@n
b:per	]9GN
b:periode	SI8_
b:periodo	/BM]
b:permanencia	;Di;
b:período	AKJa
b:petit	LG8f
b:peut	);C~
b:piano	EBAd
b:plan	DEBf
b:platz	aHID
b:plazo	ONk3
b:please	BiFD
b:plus	Q1I[
b:podrá	9=En
b:policy	@B^M
b:por	O7YO
b:possible	=IBg
b:possono	@EMf
b:pour	A?VV
b:preaviso	bCCB
b:preavviso	LB6_
b:presente	@Q;]
b:prezzo	=GO]
b:prima	?@Mc
b:primero	HCAe
b:prorroga	TH7Z
b:prorrogado	FLDc
b:préavi	o7%?
b:prévenir	6FCl
b:prórroga	fFH@
b:próximo	Ye=<
b:pued	:CBk
b:puede	B9Al
b:può	?7<m
b:qualsiasi	>JJd
b:quando	3JBg
b:que	[7ON
b:queda	4;aP
b:qui	a:U?
b:raccomandata	e[E9
b:rate	Z=3^
b:reach	Z]K>
b:rechnung	@eF?
b:recibo	BV>T
b:reclami	J@Ff
b:recommandé	tHH,
b:recommandée	kJC6
b:reconduction	OC<_
b:reconduit	^I7Q
b:recour	H?Ic
b:remain	@K?l
b:rendez	?@Hd
b:renew	ZH7W
b:renewal	5HHm
b:renouvelé	TL;Z
b:renovado	ZK>P
b:rent	>P=d
b:rental	BIJb
b:renueva	]J7O
b:repart	OJ6a
b:report	B?Kf
b:resta	DF>d
b:reste	I@Da
b:return	J8Fl
b:ricorso	I8Am
b:rien	B;;m
b:rinnova	SL:[
b:rinnovato	9MFg
b:rinnovo	UF8Y
b:rinuncia	eKF<
b:rispondiamo	LFHb
b:roll	VH,b
b:règlement	M]X;
b:réception	eIJ>
b:réclamation	I>Eg
b:résiliation	kJB6
b:s	^A9P
b:sagt	cLJ?
b:salvo	sEE1
b:same	cKE>
b:sans	6M>h
b:sarà	I:Dk
b:sauf	lA@:
b:scadenza	QG<a
b:schriftelijk	n6D;
b:se	JE@^
b:seit	FBAh
b:selbst	>KWQ
b:sera	C51t
b:serve	aMHB
b:service	EFBd
b:servicio	_9AN
b:setzt	QK@W
b:shall	=JEf
b:should	F<Hk
b:si	a>BN
b:sich	Q93h
b:sie	]S(M
b:sigue	aH7L
b:sin	@9Ak
b:sind	1LQ]
b:siniestro	F::k
b:so	a<>H
b:sofern	cLH@
b:sola	I>Fe
b:solito	KCFa
b:solo	eC@@
b:son	b5;I
b:sono	:Sd?
b:sont	3[:T
b:sous	=R=[
b:spese	>XDV
b:stand	G>@g
b:stilzwijgend	UI1]
b:stoppen	cEY8
b:su	L6Ka
b:sua	?EQV
b:subject	BA4l
b:successive	>J7k
b:suo	CD9k
b:sur	O6Aa
b:suspension	DICc
b:take	=-Ps
b:tard	[?CN
b:tegenbericht	[J?N
b:telken	]B'W
b:tell	P9G_
b:tenzij	kAD:
b:term	(Mo<
b:termijn	c@RC
b:terminat	^LL?
b:termine	Sa0J
b:terug	M6Mk
b:than	M=<c
b:thank	MNBa
b:that	.[FX
b:the	Y=IR
b:then	QF0d
b:they	:C?m
b:this	E:He
b:ti	AE;g
b:tiene	339y
b:time	L_<K
b:toch	M<Ad
b:tot	H:7i
b:tous	LAEe
b:tout	25?{
b:toute	a:?N
b:trascorsi	E6Ap
b:tu	[Ae7
b:tutto	;:T^
b:tácitamente	BL8l
b:término	JIb?
b:uiterlijk	[C:L
b:um	SI=]
b:un	_R?G
b:una	a%KR
b:und	VL*Y
b:under	=GM^
b:une	X7TN
b:unles	}P@%
b:unpaid	Ia=K
b:uns	n3;>
b:unter	gFK:
b:until	QH?Y
b:up	]PU@
b:upon	NH@[
b:us	X=5Y
b:usted	OX7O
b:uw	37Jf
b:va	YA/[
b:vale	/+ZQ
b:vanaf	AH<k
b:vanno	C?>k
b:vanzelf	FCbA
b:vast	@E_E
b:vencimiento	?j<B
b:vengono	HABg
b:verhuurder	5ICm
b:verlängert	VG9Z
b:verlängerung	7HCk
b:vertrag	>BYW
b:vez	B9Do
b:via	@?WT
b:vigencia	PBe:
b:vigente	>E>i
b:vincolo	?DYM
b:volta	>H9p
b:vom	=:Hh
b:von	GU@T
b:voor	H8YP
b:voortgezet	OL:a
b:vos	;7Il
b:votre	['d:
b:vuole	lC=7
b:wait	HI:j
b:was	?;SW
b:we	W3-]
b:we'll	7]OL
b:weer	NB3i
b:weitere	?HDf
b:wenn	fUB@
b:wer	Q>:X
b:werden	EECe
b:which	8FTZ
b:who	TF>Z
b:wie	MP4a
b:wieder	I@;d
b:wil	_Y>@
b:will	?E7i
b:wir	9a>Y
b:wird	S[R=
b:wish	bLJ?
b:with	;?Qc
b:within	:X<X
b:worden	@C<k
b:writ	t?G4
b:written	hJJ8
b:wurde	5EaI
b:ya	GG;c
b:year	aDBD
b:you	I?YT
b:you're	?EbD
b:your	F>iF
b:zahlung	@^GI
b:zeggen	FC;c
b:zij	:K=k
b:zijn	Tc@=
b:zit	DF>f
b:zonder	MH<a
b:zu	97;q
b:zum	_>:I
b:{x}	V9E]
b:¤	:]>R
b:à	ac-D
b:ça	R]T>
b:écrit	Z=FS
b:été	?@aK
b:être	I6Ej
bb:# #	B8[O
bb:# %	?SOO
bb:# and	@=YR
bb:# de	FAf?
bb:# der	K:YY
bb:# die	CJe>
bb:# if	MbK>
bb:# per	GZ?T
bb:# {x}	J9:o
bb:# ¤	;cBI
bb:. #	,PVR
bb:: #	H6WR
bb:: {x}	1=0{
bb:a further	2a3U
bb:a los	?(>{
bb:a mezzo	hLE8
bb:a été	AFcE
bb:after that	;KLe
bb:al {x}	>K;j
bb:and renew	SJ?X
bb:and you	>KId
bb:art .	L9O[
bb:at least	a==J
bb:automática por	AMEb
bb:automáticamente por	FL8j
bb:avec un	@^ZE
bb:avis de	c;=B
bb:aviso de	?CFf
bb:bail est	YNX?
bb:be return	LALc
bb:bedrag binnen	LhK8
bb:bei uns	dDG?
bb:bij de	L:Ij
bb:bis {x}	WG9X
bb:by giving	>LLc
bb:cas de	AEHf
bb:caso di	DCCh
bb:con preavviso	EH<e
bb:con raccomandata	a^L;
bb:con una	hCa.
bb:conclu pour	EKg:
bb:condition de	]aD<
bb:congé donné	eLC>
bb:contract ends	CMDf
bb:contrario con	iML6
bb:contratto si	JL;b
bb:dans les	<[=P
bb:dans un	@QCV
bb:de eerste	C@ZL
bb:de factuur	M8Kj
bb:de la	:JbE
bb:de los	AV@Q
bb:de moin	BG@g
bb:de nous	[dG6
bb:de overeenkomst	>KdF
bb:de plus	LKDa
bb:de régler	M_M@
bb:de {x}	=ELc
bb:del {x}	GI:h
bb:dentro de	9W7T
bb:despué de	CCBi
bb:donné par	dKF=
bb:duración de	GLg8
bb:durata :	@Eh9
bb:durata di	CFp1
bb:délai de	WS0L
bb:een termijn	iB=B
bb:einhaltung einer	cLL=
bb:el contrato	>EM_
bb:el plazo	?W7T
bb:el servicio	[9ES
bb:el {x}	43Sb
bb:en cas	FCHd
bb:en demeure	JaJA
bb:en el	EH?a
bb:en la	NB?X
bb:en los	=fD?
bb:en un	=9>o
bb:en wordt	QM>Z
bb:ends on	ALCf
bb:er nicht	gAJE
bb:es de	=EVS
bb:es por	GLf9
bb:escrito con	aLFB
bb:est de	^B7I
bb:euro #	II7a
bb:extend by	=JCf
bb:for a	8EaI
bb:for another	FK6j
bb:for successive	?K;g
bb:for the	4@Aq
bb:for up	KICc
bb:for {x}	aIEC
bb:frist von	ZN;J
bb:from you	hII9
bb:garantía de	LJAa
bb:give you	,9By
bb:ha durata	HLa>
bb:haben sie	D;Fi
bb:if you	<0^^
bb:il contratto	<E]P
bb:il {x}	D>cC
bb:in caso	DCCh
bb:in writ	m?H<
bb:inachtnem van	dJ<A
bb:innerhalb von	;W?S
bb:is extend	=JDf
bb:is more	LCJa
bb:it is	@VBY
bb:it's been	DF:j
bb:jederzeit mit	2GAp
bb:jeweil um	QL>Z
bb:jusqu'au {x}	PD6]
bb:krijgt u	C6Go
bb:kunt u	BCHf
bb:können sie	FCKb
bb:la cobertura	DEBc
bb:la prórroga	lLK4
bb:laat het	Z;GO
bb:las obra	EB;i
bb:las part	hNJ8
bb:laufzeit bis	]G:Q
bb:le bail	>LSa
bb:le délai	TI;U
bb:le préavi	hH?<
bb:le {x}	Y5_D
bb:less than	iKK8
bb:lettre recommandée	iKC8
bb:lo contrario	gNN8
bb:los primero	HCAe
bb:länger als	:CGg
bb:mehr als	<DIk
bb:membership runs	GNFa
bb:merci de	WcH9
bb:met inachtnem	dJ<A
bb:moin de	8?:q
bb:momento con	=KLf
bb:more than	DADl
bb:must be	>7Fo
bb:must give	CJHa
bb:más de	?>;q
bb:nicht mehr	cJ[8
bb:nicht mit	iLL4
bb:not less	hKK9
bb:o pec	hJK8
bb:of your	7LOf
bb:ohne kündigung	>KBf
bb:om de	AC9k
bb:on the	JN=e
bb:on {x}	5EWX
bb:op de	RE3c
bb:op met	SI?T
bb:op {x}	=;Ne
bb:over for	JMAa
bb:paid within	LfN9
bb:par lettre	gMI9
bb:par périod	>JN_
bb:par écrit	a>GL
bb:party give	aNM@
bb:payable within	LiI7
bb:per altri	4>/|
bb:per {x}	NJ<^
bb:period of	2PVU
bb:periodo de	BI5m
bb:più di	A:4s
bb:plazo de	BM+c
bb:please pay	LcL=
bb:plus de	B7;s
bb:por otro	EH?d
bb:por {x}	bON>
bb:preavviso di	VE=R
bb:prorroga por	OJ<a
bb:préavi d	@MJb
bb:préavi est	ZG>L
bb:può essere	CCIf
bb:périod de	=KO^
bb:raccomandata o	eKK<
bb:reclami :	KEFb
bb:renew for	KH5h
bb:renew unles	gMM9
bb:renovado por	@NDd
bb:repart pour	CK:f
bb:runs until	BMCd
bb:salvo disdetta	aOO?
bb:se ha	;D6p
bb:se non	R>D[
bb:se prorroga	PH6^
bb:se renueva	WK8T
bb:sera reconduit	FMEb
bb:setzt sich	BLAc
bb:si rinnova	OL:_
bb:sich um	KJ9a
bb:sie können	Y=KQ
bb:sont conservé	IGIa
bb:stilzwijgend verlengd	7L;l
bb:successive period	AL<h
bb:telken met	QH;[
bb:tell us	B:Jk
bb:term :	ElI4
bb:term of	CBj<
bb:termijn van	eB7H
bb:termine di	MQ5V
bb:the last	?B9p
bb:the renewal	5LJk
bb:to be	9UEX
bb:to us	aDMD
bb:to you	:T?Y
bb:tous les	LAEe
bb:tout moment	:LKg
bb:tácitamente por	BL8l
bb:um jeweil	=K?i
bb:um {x}	cNL<
bb:un plazo	LS6V
bb:una antelación	mHA3
bb:una vez	EDEf
bb:und ist	?^JP
bb:und verlängert	AMDe
bb:unles either	aNM@
bb:unles you	nLL1
bb:unpaid for	LJBa
bb:unter einhaltung	gGK9
bb:until {x}	QK?W
bb:up to	@W<U
bb:van de	;70v
bb:van een	aLI@
bb:verlengd met	6L_K
bb:verlängert sich	JJ8f
bb:vous avez	AL@^
bb:vous parviendra	E@If
bb:we need	qIK.
bb:wenn er	a@KP
bb:wieder für	<EDk
bb:with a	HEaE
bb:wordt stilzwijgend	HM<a
bb:writ within	D>Le
bb:y a	AE7n
bb:y se	O@?]
bb:you give	aMM?
bb:you have	K?8k
bb:you may	?NMc
bb:your account	PQ<V
bb:zahlbar innert	MfK9
bb:{x} ;	FE:a
bb:{x} and	CFFc
bb:{x} con	B=j<
bb:{x} danach	DK>b
bb:{x} de	2JGp
bb:{x} e	NH.f
bb:{x} en	@F0r
bb:{x} et	ZG0Z
bb:{x} kündigungsfrist	]K?J
bb:{x} pour	C[a9
bb:{x} salvo	kMK5
bb:{x} und	VJ;W
bb:{x} unles	sKI)
bb:{x} wenn	bOO?
bb:{x} y	4A:t
bb:à la	D:Ff
bb:è di	HIc?
f:!	b;RB
f:#	=MSV
f:%	BAFa
f:?	5>X^
f:a	AeOE
f:aan	Na4T
f:abbuchung	@AdA
f:aber	W<@R
f:ablauf	6>_P
f:abonnement	887l
f:account	5?_P
f:agreement	bEED
f:ahí	>[[B
f:al	;aRI
f:all	aaE?
f:alleen	YA?P
f:almeno	EHDb
f:also	:AM^
f:altri	UD?[
f:am	a<EM
f:an	M;,i
f:anche	?2(~
f:annual	9Q?c
f:annuelle	aDQ<
f:année	O?HY
f:another	@CdA
f:ante	8PSV
f:anticipación	F>SW
f:any	?[;U
f:app	e;<H
f:are	>QOY
f:arrêter	ABf=
f:as	5Sj:
f:assureur	AA@g
f:at	@T]H
f:atentamente	=B4s
f:au	CN?a
f:auch	U9MZ
f:aussi	ABIc
f:avant	Q6_I
f:avec	<?Oc
f:avez	9<ZT
f:año	AH;l
f:b	]L8R
f:back	NF<a
f:baja	R?SO
f:balance	T??a
f:bank	LR>W
f:be	BbJK
f:before	<@UV
f:beginnt	@B>i
f:bei	J_9N
f:bescheid	;E6o
f:betaalt	BhT8
f:betal	9>?p
f:betalen	Y>CS
f:bien	L=9a
f:bij	J1#y
f:bis	DT5^
f:bitte	@U*^
f:bleibt	ZW7L
f:blijft	MV;U
f:bonne	M@9^
f:brief	>HSX
f:buon	CF:h
f:by	<79v
f:c'est	DVb<
f:cada	V2ZN
f:call	e;>B
f:cambia	BHe>
f:can	9aMH
f:canone	VB;Z
f:card	F-Ls
f:casa	^?6J
f:ce	TaQ;
f:cette	@IRW
f:change	CKGc
f:charg	B@VV
f:chat	i>B<
f:chi	1=Jg
f:chiuso	DHEd
f:ci	B62v
f:claim	H=<i
f:client	>X:Z
f:cliente	P6Q[
f:clos	NH>Y
f:cláusula	K;Fd
f:code	[_E?
f:come	<<ZX
f:compagnia	TW?T
f:comunidad	IB?g
f:con	?WRM
f:conforme	BC?k
f:consumer	?I[M
f:contrat	<KTT
f:contrato	>@La
f:contratto	;O]N
f:copie	T>D^
f:cordiali	;<[U
f:cour	aSAG
f:cover	GcCA
f:cuenta	:T3^
f:cuota	S=BZ
f:cure	ZI7_
f:customer	Ja?Q
f:d	7ANc
f:d'hiver	8BHk
f:daarna	WYd2
f:dag	?S9i
f:dalla	ZZa9
f:dalle	U@=Z
f:dann	LU8[
f:dans	<Y^?
f:dass	AIEb
f:dat	X@^A
f:date	JI<a
f:debit	PlL=
f:dei	aO@F
f:del	?9Sa
f:della	08aP
f:den	WJ0U
f:derecho	H<Eh
f:despué	E[_?
f:deuda	OgG9
f:deze	.FMg
f:diciembre	S8NY
f:die	R[5P
f:direct	PlL=
f:diritto	@S8b
f:disdetta	K@aE
f:do	=Za<
f:don't	_7PD
f:donné	a<UN
f:dopo	aW9H
f:dos	a<a<
f:dossier	[9J^
f:drop	@X@Y
f:due	EaHO
f:durante	<GaV
f:durch	;W=U
f:durée	O3N^
f:dès	=BSb
f:défaut	XjG2
f:délai	FT>V
f:día	P8bC
f:e	GnH?
f:een	PW?R
f:ein	Xa6B
f:einde	:KHd
f:eine	@O;^
f:einen	PJ>a
f:elle	?HWU
f:ende	E9aH
f:ensuite	CVf6
f:er	T9hB
f:escrita	GEDa
f:escrito	C>g?
f:ese	D[d5
f:essere	@AHl
f:esta	Y^U9
f:está	?q=2
f:et	WaI@
f:eur	6jY6
f:euro	JaTA
f:even	AY6R
f:factuur	7?Y[
f:faire	B@Ka
f:fee	>UAW
f:fees	:YST
f:fermé	RA>d
f:fianza	JC>a
f:fin	P7YM
f:finish	P>5g
f:fino	[=LM
f:firma	N>TV
f:first	;AYO
f:fixed	LX9X
f:foto	D>Hi
f:frai	1_6Y
f:free	DC?i
f:freundliche	[L@K
f:freundlichen	AFGf
f:frist	XO[>
f:from	F7[N
f:gaat	dTV;
f:garantie	Xa=D
f:geen	[/0j
f:gegen	MY<N
f:geht	D^:T
f:gekündigt	?:WW
f:geld	@@:k
f:geldig	QG8a
f:genügt	_H]8
f:gesloten	G@?k
f:gilt	]NZ?
f:gli	FV?X
f:grati	9S1_
f:groet	d6=C
f:grüßen	AFGf
f:h	5NGc
f:ha	=0Em
f:haben	90[[
f:hai	?EcG
f:has	JF.i
f:hasta	7QYX
f:have	I3WT
f:hay	U@FX
f:hebben	@J:_
f:heeft	ZR6Z
f:het	&TX]
f:hoeft	^>NF
f:huurder	;KUX
f:if	Ba5Y
f:ihnen	E5?h
f:ihr	_78Q
f:ihre	RAaD
f:il	JKg@
f:importo	G9Ga
f:instalment	E]Y>
f:insurance	JAAd
f:invoice	L/Es
f:ist	UH>U
f:it	9Ti@
f:iva	F<5n
f:jahr	Vd@<
f:je	VaDF
f:jeweil	SDaB
f:junta	C=XR
f:jusqu'au	f/Q?
f:kan	A?Ge
f:kann	;3=u
f:kantoor	G?Ak
f:karte	JJ8a
f:keep	=OUP
f:keer	:@Ch
f:keine	8>X]
f:klachten	<=T[
f:know	>XWH
f:kosten	EXa?
f:kostet	:AGi
f:krijgt	;I8g
f:kunt	@>ZS
f:kündigen	<?Nf
f:kündigung	dAMB
f:kündigungsfrist	6Ch>
f:l	=[<T
f:l'avance	JZ]<
f:la	D]=T
f:laatste	4Dh=
f:las	5QL[
f:last	S=5a
f:late	HJAa
f:le	=SWO
f:leave	>G[M
f:lei	?=cG
f:les	:W9_
f:lettre	PMa?
f:ley	>W3c
f:lieu	E@Ce
f:loopt	:[h8
f:ltd	ADJf
f:m	M6O[
f:ma	aT3U
f:maar	EE=i
f:mail	^:PF
f:manutenzione	^>:P
f:may	ZQ;M
f:me	d>DF
f:melden	<]HJ
f:merci	?L4f
f:mit	9QXO
f:moet	EU=Z
f:mois	V?OU
f:moment	V9LV
f:monitor	aICD
f:multa	P^=F
f:must	I^];
f:más	V^U;
f:même	Y=TK
f:möglich	@CQa
f:n'avez	CLaB
f:nach	HH?_
f:nada	T;ZH
f:name	;ODg
f:ne	Jja/
f:need	A<<o
f:nel	C@8o
f:nicht	U?PQ
f:no	@TPS
f:noch	Ba8M
f:nodig	JH@d
f:nog	e>[9
f:nos	N?aI
f:noth	I8Oa
f:nous	KBaG
f:nouveau	;>XV
f:novedad	HG@c
f:nuevo	HH@b
f:number	:JST
f:nuovo	J=:b
f:o	5aES
f:oder	?d_7
f:of	M0Na
f:oficina	>CWT
f:om	_X>>
f:on	NQd;
f:one	_>f5
f:ons	V:GZ
f:onze	[W8I
f:ook	Xa,L
f:op	:FVV
f:open	=9YV
f:opzeggen	W@aB
f:opzegtermijn	SMh6
f:or	YW=J
f:ore	@JJa
f:otherwise	XLa@
f:otra	A3[S
f:otro	Y7XL
f:ou	Da2Z
f:our	FA7h
f:out	S@ZJ
f:over	6NNZ
f:owner	8PJb
f:p	H2[J
f:paga	A[5Q
f:pagamento	^Z<C
f:pago	<U7a
f:paid	I.;v
f:para	NJ0^
f:park	AO>_
f:part	X2SQ
f:partir	:0Ng
f:pas	K_a;
f:pass	G=A_
f:passé	NP;V
f:pay	;<Kf
f:payment	]G?L
f:pec	Dae6
f:per	9>V^
f:period	:?aR
f:periodo	C;k;
f:peut	9KKa
f:più	+a=O
f:place	B^<L
f:plan	=BRY
f:plazo	J^6P
f:please	?F[M
f:poi	A_:K
f:policy	Ia@F
f:polizza	@Q<X
f:por	C<TZ
f:possible	DA>f
f:pouvez	IBGb
f:precio	:=Bo
f:presente	0[OQ
f:prezzo	S;DY
f:prij	;GZL
f:prima	8OFa
f:prix	ZF]=
f:prorroga	D>]J
f:prueba	OA7e
f:próxima	]<?M
f:puede	;5Qa
f:put	<F@j
f:qr	:c9I
f:quand	AA?i
f:quando	XD_>
f:que	GIj>
f:queda	GY:S
f:quedamo	eLM<
f:qui	6>Ld
f:rata	?8Hc
f:rate	JXa@
f:recesso	I?Ea
f:rechnung	PK@Z
f:reclami	>IRZ
f:reconduction	]HT@
f:reconduit	TDg8
f:refundable	?ETX
f:remain	Q]S=
f:remise	Q>EX
f:renew	=C=i
f:renewal	_S?G
f:rental	FBAj
f:reply	<DSU
f:resta	>?>o
f:reste	FCaE
f:revisión	X<EN
f:ricevimento	7IVa
f:ricorso	Gg[4
f:rien	>NeD
f:rinnovo	cIh/
f:rispondiamo	?MWR
f:roll	GGh8
f:résiliation	U:]F
f:s	WF9Y
f:saludo	BIHb
f:saluti	[3UF
f:same	KFl5
f:sans	PP0X
f:scadenza	;:NY
f:schriftelijk	;?aQ
f:sconto	6@6u
f:se	9hII
f:seguro	H=3p
f:sein	=<=o
f:senza	@]AX
f:service	VbV7
f:servicio	YaW:
f:si	2NU]
f:sie	(MGe
f:sin	DE>h
f:sind	XO^6
f:sinistro	LK:d
f:so	82Ck
f:son	BGdD
f:sono	ZT>H
f:sont	d:CI
f:sous	?DUZ
f:spese	FqF/
f:spätesten	;QNT
f:staat	QX8Q
f:stilzwijgend	OCaA
f:stop	>[CQ
f:su	>XIQ
f:sua	D9Ck
f:sul	CD8l
f:suo	M?>k
f:sus	Z=:L
f:t	?CXS
f:tacite	^MW=
f:tacitement	UJb9
f:take	NV>Q
f:tard	7GZQ
f:te	XK<V
f:team	IJ=a
f:tell	GFg:
f:tempo	<AAi
f:ten	E=PY
f:tenzij	AIbA
f:term	HBaG
f:terme	F<SR
f:termine	FaSD
f:tevoren	;FJ_
f:textform	<DaR
f:than	=[FU
f:thank	LG?]
f:the	MaZ<
f:then	:Yd:
f:there	AD9o
f:thing	JFIa
f:ti	4W1]
f:tiene	J7Ib
f:tient	I>Gh
f:time	5PXS
f:to	=KMY
f:tot	V?HS
f:toute	?N>a
f:tutti	AEGd
f:u	UM;Y
f:uhr	]56]
f:uit	RcE=
f:uiterlijk	1@Rb
f:um	YDh8
f:una	E6YT
f:und	4Q.j
f:une	E5Ei
f:unit	DC:m
f:unles	IJh8
f:unpaid	IdE>
f:uns	Y;OP
f:up	>QaE
f:us	B?h@
f:uur	A]=J
f:va	XT@L
f:van	M@WP
f:vanaf	<P:i
f:vanno	9FQ_
f:vencimiento	K9ZN
f:verlengd	:DPa
f:vertrag	SaT<
f:vez	I8Dj
f:vi	KR?X
f:via	2<.}
f:viene	6F>q
f:vol	D?RZ
f:volta	LhI9
f:vom	D_@P
f:voor	NCeE
f:voorwaarden	?;L^
f:vorher	>aJD
f:vos	RXc3
f:votre	^1;Z
f:vous	<OaN
f:vriendelijke	CEGc
f:we	?SYI
f:we've	YFf6
f:weiter	ZF]>
f:werden	T=MV
f:weten	B:VS
f:which	?WVJ
f:who	CR=^
f:wie	XZ;P
f:wieder	cFDA
f:wij	hOD@
f:will	=cHU
f:wir	@SHY
f:wird	I7Dd
f:with	NR*_
f:within	D:Na
f:worden	HG6d
f:wordt	:URW
f:would	HN:]
f:wurde	D:Hk
f:y	8^j5
f:ya	9;Ll
f:year	>CcB
f:you	:LcH
f:you're	eJZ7
f:ze	C>]I
f:zelf	<?@o
f:zijn	M7SR
f:zit	_Da;
f:zugang	V<G]
f:été	EH@_
f:être	>@Eh
f:über	<VJU
ff:! !	]>EL
ff:# #	7LXQ
ff:# %	BAFa
ff:# .	<aLO
ff:# a	>IaJ
ff:# eur	5dY<
ff:# euro	BaMH
ff:# h	6P7g
ff:# uhr	]@7T
ff:# y	AHbB
ff:# {x}	FB8l
ff:% p	;8YL
ff:: .	4I7n
ff:: il	d9:I
ff:: le	D5Qa
ff:: {x}	PIr/
ff:; in	H>UY
ff:; la	QE?a
ff:a #	6XGR
ff:a .	<5YN
ff:a las	6d9H
ff:a los	:<bF
ff:a partir	D=UV
ff:a su	PX8R
ff:a {x}	@?9i
ff:ab {x}	9@YV
ff:after {x}	>BP]
ff:al {x}	V3LW
ff:alle #	[=.^
ff:an .	<R?a
ff:ante del	G;Wa
ff:any time	?XIT
ff:at any	9WIY
ff:au plus	>?Ai
ff:au {x}	4V9^
ff:avant le	C?Oa
ff:before {x}	KK?e
ff:bent u	ZZ>I
ff:betalen .	H@Gf
ff:bis #	GD7j
ff:bonne année	DEFb
ff:cada {x}	^>IN
ff:can be	DIId
ff:chiuso il	FJGa
ff:con la	R@ZP
ff:con {x}	:0Y_
ff:cordiali saluti	<G[R
ff:dal ricevimento	7IVa
ff:dalle #	U@=Z
ff:dan bent	^_L8
ff:dans les	Db?F
ff:date .	I/Fs
ff:date :	AdJF
ff:days .	>KUU
ff:de antelación	DFBd
ff:de anticipación	F>SW
ff:de la	P=MZ
ff:de las	S8YK
ff:de los	eC=G
ff:de una	QF>]
ff:de usted	_aH9
ff:de votre	^G[8
ff:de {x}	A3Fi
ff:del contrato	I7Bi
ff:del {x}	2GDi
ff:di {x}	L=US
ff:direct debit	PlL=
ff:doet u	[aY;
ff:du code	LaJD
ff:du {x}	2Z7Y
ff:durante {x}	<GaV
ff:e il	Wc?H
ff:el servicio	T^J@
ff:el {x}	eN1N
ff:en cour	a.AP
ff:en la	S5:g
ff:en {x}	JY4U
ff:ende der	8>^J
ff:ese día	ICe;
ff:finish on	RH;]
ff:fino al	[=LM
ff:for a	@XNN
ff:for you	JGaC
ff:frai de	GdF@
ff:freundlichen grüßen	AFGf
ff:have to	>BP[
ff:if the	WE9a
ff:if we	S?VM
ff:if you	DS+c
ff:il #	dA5S
ff:il canone	TA;a
ff:il contratto	EXa:
ff:il se	IGl4
ff:in de	c74_
ff:in der	:[UL
ff:in the	OT?R
ff:in your	>JOa
ff:in {x}	Y0LV
ff:is op	?_@H
ff:je in	aLS?
ff:jeweil {x}	YKa:
ff:jusqu'au {x}	h0K?
ff:klachten over	=DWW
ff:krijgt u	BP>]
ff:kunt u	E?YT
ff:l'avance .	KZY?
ff:la compagnia	TW?T
ff:la junta	E>YO
ff:la polizza	@Q<X
ff:la résiliation	Q;XN
ff:las #	=U:U
ff:las part	F:UU
ff:last {x}	FEEc
ff:le contrat	ES;[
ff:le service	JaX>
ff:le {x}	F0Ie
ff:les {x}	DbOD
ff:lieu le	HC>h
ff:los {x}	Pa^8
ff:m .	@>YV
ff:melden .	BaV?
ff:met een	S@=_
ff:met vriendelijke	CEGc
ff:met {x}	@Vf9
ff:mit der	>BDj
ff:mit freundlichen	AFGf
ff:mit {x}	L[X?
ff:must be	T]W=
ff:nach der	>:En
ff:nada .	I?OW
ff:nicht mehr	EI@f
ff:niet ?	EK8i
ff:niet op	A4Ak
ff:non deve	J8Ka
ff:not for	KIb?
ff:nous vous	6@Jj
ff:of {x}	DHDc
ff:on a	=C@m
ff:on the	<e@D
ff:op {x}	;%iH
ff:par lettre	JHaA
ff:para que	CCCh
ff:pas de	>a<R
ff:per il	Yc<=
ff:per {x}	@NVT
ff:plus tard	;NAc
ff:por escrito	C>dB
ff:por otro	GKc>
ff:pour {x}	^6ZD
ff:prima .	@>K_
ff:può essere	BHMd
ff:que no	DA@l
ff:que vous	HDh<
ff:reconduit tacitement	YKY@
ff:roll on	HHd<
ff:salvo que	IZ^;
ff:se la	F<Ak
ff:se non	>[QN
ff:se prorroga	D>]J
ff:se termine	A<SR
ff:seguro de	LA>e
ff:si la	GC?g
ff:si no	D^;Q
ff:sie nicht	KP9]
ff:sie uns	A>?k
ff:sous {x}	@EQ_
ff:tell us	LLc>
ff:termina el	a>EH
ff:termine le	A<SR
ff:than {x}	E]?N
ff:thank you	LH?]
ff:that you	HI?f
ff:the agreement	AIHb
ff:the box	LB@f
ff:the last	>EEi
ff:to pay	AIKb
ff:to the	J;XO
ff:to {x}	W>?V
ff:to ¤	KI:h
ff:tot {x}	c11I
ff:tout moment	ECDf
ff:u het	B>M^
ff:uiterlijk {x}	8BHc
ff:until {x}	_E=J
ff:up to	8U:Z
ff:van tevoren	>JAh
ff:van ¤	UKa>
ff:verlängert sich	EXb=
ff:vom {x}	8=Bq
ff:voor de	F8Jd
ff:vous avez	9@3r
ff:vous n'avez	CLaB
ff:vous pouvez	IBGb
ff:vriendelijke groet	CEGc
ff:we have	aE=V
ff:we will	JkI=
ff:wij u	SH@Y
ff:wir {x}	A=Al
ff:wird die	LX?V
ff:with the	;KAk
ff:within #	:GP^
ff:y el	@=;j
ff:y la	IiQ7
ff:you may	V<KU
ff:you pay	GA<k
ff:you tell	LLc>
ff:zum {x}	IGFa
ff:{x} #	5QBa
ff:{x} .	U?IW
ff:{x} ;	]U0K
ff:{x} a	@;_M
ff:{x} al	=;<q
ff:{x} aprè	@TB]
ff:{x} auf	=??l
ff:{x} avant	B@dB
ff:{x} bis	=W>S
ff:{x} dalla	[[]7
ff:{x} de	0FKe
ff:{x} e	;>^U
ff:{x} en	6QBg
ff:{x} et	F]b7
ff:{x} in	VP8T
ff:{x} na	<X=[
ff:{x} nach	V9J_
ff:{x} no	F^>G
ff:{x} of	Q<Aa
ff:{x} opzegtermijn	KMf:
ff:{x} per	=@T]
ff:{x} pour	E=aM
ff:{x} prima	<ADf
ff:{x} si	T>PU
ff:{x} van	>G9n
ff:{x} voor	<CeG
ff:{x} vor	>:Jd
ff:{x} vorher	?aMC
ff:{x} y	2/0~
ff:{x} zum	HY[<
ff:{x} à	57^Y
ff:¤ .	DO=Z
ff:à #	9:=q
ff:à défaut	[kJ.
ff:à l'avance	JZ]<
ff:à tout	ECDf
ff:à vous	FPCa
form:false false false	'ITi
form:false false true	);Wn
form:false ours	,DVm
form:false theirs	DFDa
form:false true false	_G4R
form:false true true	B@Oa
form:true false false	J46i
form:true false true	~93"
form:true ours	~2):
form:true theirs	UJ2W
form:true true false	T9"a
form:true true true	~D52
ka:after	?YKQ
ka:amount	3h-J
ka:apply	;2Pb
ka:before	c:BT
ka:bill	=n;>
ka:by	;^g:
ka:can	2R5f
ka:closed	R5bD
ka:contract	VTU@
ka:cut	N]6K
ka:dated	O_V=
ka:day	BaDI
ka:debit	[W4M
ka:deliver	+a6V
ka:discount	K)Aw
ka:dunning	7^TN
ka:ends	t7i%
ka:free	MC4h
ka:from	:a;S
ka:goeson	?3x4
ka:guarantee	GO/e
ka:if	@CcN
ka:instalment	E3^K
ka:insurance	X5@]
ka:itself	6Cs9
ka:leave	<O^O
ka:money	/LOb
ka:month	".Nz
ka:new	?.7s
ka:not	<MTX
ka:notice	YF@S
ka:owed	<d2Q
ka:paid	7(Uf
ka:pay	>~'1
ka:period	m?d'
ka:permit	cHW6
ka:please	a6<K
ka:premium	</<t
ka:price	0O=h
ka:received	:aNG
ka:refund	J04o
ka:renew	L>z-
ka:rent	DIAb
ka:send	LO7^
ka:starts	7XcB
ka:subscri	W@4[
ka:trial	7?aI
ka:valid	HDeA
ka:visit	=R6a
ka:want	Y<RH
ka:we	SS>R
ka:within	Y<PQ
ka:year	Y>a@
kaa:after bill	KnK1
kaa:after ends	J3Jo
kaa:after goeson	ILj5
kaa:after year	GHLa
kaa:after you	A=ZR
kaa:already ends	bAID
kaa:already not	];AK
kaa:before already	iLK7
kaa:before cancel	gNM8
kaa:before ends	rFE7
kaa:before if	bI<C
kaa:before new	5HZ_
kaa:before not	E;@b
kaa:before period	aMFA
kaa:before price	?MMb
kaa:before renew	iK>I
kaa:before tell	aAGD
kaa:before you	Q6GW
kaa:by notice	>MXT
kaa:by you	;gV9
kaa:can cancel	?IUW
kaa:can not	:GDi
kaa:can you	HDDe
kaa:cancel goeson	fLK5
kaa:cancel notice	@KaI
kaa:contract if	K@7a
kaa:dated bill	FpB0
kaa:dated ends	cJG?
kaa:debit you	>FBj
kaa:ends by	6LSc
kaa:ends contract	_GX=
kaa:ends not	]?MN
kaa:ends period	bMD=
kaa:ends rent	cLG>
kaa:ends tell	TI;Q
kaa:ends year	^K]8
kaa:ends you	^1HV
kaa:from day	@MBY
kaa:from we	6D9o
kaa:goeson you	A?Hh
kaa:if goeson	8K_X
kaa:if lateby	SKa:
kaa:if not	@@YU
kaa:if renew	L@u1
kaa:if tell	;EUW
kaa:if we	QW@L
kaa:if you	P6YO
kaa:itself renew	JBi7
kaa:lateby before	9FFg
kaa:lateby tell	=LYP
kaa:money year	DF?g
kaa:not before	)HQh
kaa:not by	S?SO
kaa:not cancel	5?bJ
kaa:not goeson	@Jm6
kaa:not if	:GNe
kaa:not paid	>DEh
kaa:not pay	:a9I
kaa:not refund	RH>X
kaa:not renew	8HYa
kaa:not tell	3EcI
kaa:not you	]]H>
kaa:notice leave	CMMa
kaa:notice tell	;DW]
kaa:notice you	aKGB
kaa:pay rent	?^ML
kaa:pay you	>YER
kaa:period if	[L]:
kaa:price money	=ABm
kaa:renew contract	@MFb
kaa:renew itself	?Gi?
kaa:renew period	HNa@
kaa:renew year	YKj.
kaa:rent before	=L?g
kaa:tell not	OC:Z
kaa:tell notice	KE=a
kaa:tell pay	=RF_
kaa:tell we	:G:l
kaa:tell you	4YXL
kaa:unless cancel	-IKl
kaa:unless tell	<JN^
kaa:want you	.EaT
kaa:we by	JdN;
kaa:we contract	RF?^
kaa:we tell	3GOd
kaa:within you	eCV=
kaa:year ends	aL]:
kaa:you already	:DYV
kaa:you before	5ER]
kaa:you bill	<aJG
kaa:you can	7TD^
kaa:you cancel	:9bM
kaa:you debit	YM6U
kaa:you ends	^1a<
kaa:you from	;I@c
kaa:you if	>;Lg
kaa:you insurance	a>9W
kaa:you not	Q8VO
kaa:you pay	Kb?A
kaa:you premium	UB;X
kaa:you received	E>Nb
kaa:you renew	9LYZ
kaa:you tell	>C;h
kaa:you we	X=DR
kb:after	/U8i
kb:already	K4=i
kb:amount	-fAF
kb:apply	=AMd
kb:before	E>L_
kb:bill	H~&,
kb:by	JO9^
kb:can	735~
kb:cancel	{="@
kb:contract	H=x5
kb:cut	:D3o
kb:dated	@SfA
kb:day	M0/i
kb:debit	@ZOI
kb:deliver	L'2t
kb:discount	>m+C
kb:dunning	WB:a
kb:form	T)k:
kb:free	*5Kp
kb:from	DS7a
kb:goeson	[75_
kb:guarantee	;0*~
kb:instalment	EI'm
kb:insurance	F-aN
kb:itself	XE0]
kb:leave	U)CX
kb:month	MR0X
kb:must	g18S
kb:not	lN6C
kb:notice	g."P
kb:offer	9-aL
kb:owed	=a*Q
kb:paid	<a=L
kb:pay	2~1"
kb:period	_KS?
kb:permit	L2WQ
kb:please	Po2@
kb:premium	:aEK
kb:price	"KLp
kb:received	JZ=R
kb:refund	EL6_
kb:renew	fF#^
kb:rent	d/a:
kb:send	L8Bd
kb:starts	4/dL
kb:subscri	H>aH
kb:tell	r88I
kb:thanks	M?-p
kb:trial	88j;
kb:unless	{O0/
kb:valid	55hH
kb:visit	?USP
kb:want	sA?5
kb:we	^C<T
kb:week	H<aQ
kb:within	5i7V
kb:year	ePJ@
kbb:after by	?JMd
kbb:after ends	CJGd
kbb:after goeson	<JFf
kbb:after lateby	3V9i
kbb:after renew	>UD_
kbb:after you	/TTS
kbb:already renew	aNAN
kbb:already you	P:C^
kbb:amount money	AaWA
kbb:amount within	DiE:
kbb:apply tell	cGJF
kbb:apply you	=W[O
kbb:before ends	"E2~
kbb:before not	]J>I
kbb:before period	OJ8]
kbb:before you	%?Lq
kbb:bill pay	KoJ/
kbb:bill tell	Z<KS
kbb:bill within	<WBS
kbb:bill you	>X=R
kbb:by already	PD>Y
kbb:by if	?[EQ
kbb:by not	KU?U
kbb:by notice	eJ?@
kbb:by renew	UJ?W
kbb:by we	7;VZ
kbb:by you	H96h
kbb:can by	JDIc
kbb:can cut	E@Ek
kbb:can not	<@Ij
kbb:can tell	T>FQ
kbb:can we	@EEd
kbb:can within	G0Gr
kbb:can you	T06e
kbb:cancel can	eLG=
kbb:cancel contract	6J:r
kbb:cancel lateby	^I<J
kbb:cancel must	hEI<
kbb:cancel notice	FD;d
kbb:cancel renew	ALBd
kbb:cancel tell	iZE1
kbb:cancel you	YR?J
kbb:contract by	Y?<S
kbb:contract goeson	?ITZ
kbb:contract if	a>FO
kbb:contract renew	@N4j
kbb:contract you	?8;n
kbb:cut can	DKDa
kbb:dated you	:8UY
kbb:debit money	FQb>
kbb:debit we	GD@i
kbb:deliver within	V:IV
kbb:ends contract	P@6]
kbb:ends if	]I;O
kbb:ends renew	CLDa
kbb:ends tell	R[>J
kbb:ends you	F/U[
kbb:from contract	CM=e
kbb:from you	bL6F
kbb:goeson before	WJ7[
kbb:goeson by	TG=V
kbb:goeson if	hJX3
kbb:goeson period	[K?K
kbb:goeson you	aG>D
kbb:if bill	8P=^
kbb:if by	B]@I
kbb:if cancel	9CBh
kbb:if contract	QW_>
kbb:if goeson	aGQA
kbb:if lateby	aJGD
kbb:if not	kQH7
kbb:if renew	qE3D
kbb:if rent	WHY@
kbb:if tell	D;Va
kbb:if want	JB=a
kbb:if we	P]=I
kbb:if you	c69V
kbb:insurance you	>IcI
kbb:itself if	aNMB
kbb:itself period	aK8L
kbb:itself renew	aV1J
kbb:itself unless	dOO;
kbb:lateby before	3LAp
kbb:lateby you	S5WL
kbb:leave you	LI>a
kbb:money rent	X<K]
kbb:money send	N?Mb
kbb:money within	KpI0
kbb:money you	:KdC
kbb:month you	;J@i
kbb:must by	>>Gm
kbb:must tell	j;?B
kbb:must we	Z?;Q
kbb:new rent	8H<o
kbb:new we	JE?]
kbb:new you	@J=j
kbb:not before	0D?u
kbb:not can	Q8>Z
kbb:not cancel	l<9C
kbb:not if	R4aC
kbb:not lateby	a<>L
kbb:not new	BKAf
kbb:not paid	EaJC
kbb:not pay	9nC8
kbb:not received	ANAa
kbb:not refund	D@Ne
kbb:not send	8<Kk
kbb:not tell	XA6T
kbb:not want	iBD>
kbb:not we	aTC?
kbb:not within	7NFZ
kbb:notice rent	_NM?
kbb:owed if	>[KL
kbb:owed you	HR>V
kbb:paid within	LfN9
kbb:pay bill	HaAC
kbb:pay by	Dc=@
kbb:pay can	HEKb
kbb:pay lateby	?MCa
kbb:pay we	?ZHM
kbb:pay within	Az?*
kbb:pay you	;o::
kbb:period if	aI>E
kbb:period not	aNL?
kbb:period unless	eKI=
kbb:permit ends	RJa=
kbb:please pay	KlK3
kbb:please you	aaE?
kbb:price you	=S7e
kbb:received you	:f=B
kbb:renew before	UL:V
kbb:renew can	)JLu
kbb:renew if	tI?6
kbb:renew itself	WF)_
kbb:renew not	dDF?
kbb:renew period	YH<Q
kbb:renew tell	kF>9
kbb:renew unless	zD>*
kbb:renew visit	aNM@
kbb:rent before	O[j1
kbb:rent by	TF?T
kbb:rent if	^K7L
kbb:rent money	bHHA
kbb:rent renew	aKBG
kbb:send we	R>9a
kbb:send within	7.G}
kbb:send you	=8Cq
kbb:subscri ends	QL?Y
kbb:subscri not	bHIA
kbb:tell before	]F9K
kbb:tell by	6FZU
kbb:tell cancel	AW8a
kbb:tell we	Q>1^
kbb:tell within	@A>e
kbb:thanks you	MNBa
kbb:unless cancel	kXD1
kbb:unless tell	fJG<
kbb:unless you	rDA0
kbb:valid by	@NJa
kbb:visit you	:?Gh
kbb:want goeson	8JFk
kbb:want not	aFED
kbb:want we	oI;2
kbb:want you	[Y0G
kbb:we after	C@Bk
kbb:we amount	A=Dj
kbb:we before	:GPY
kbb:we can	<AHh
kbb:we debit	7S_D
kbb:we from	XK@O
kbb:we goeson	7H<r
kbb:we if	GDJd
kbb:we must	gAD<
kbb:we new	GaY?
kbb:we not	Q<A[
kbb:we please	dQC;
kbb:we send	MW@O
kbb:we tell	iEA=
kbb:we within	0>>p
kbb:we you	5f5W
kbb:within lateby	;R>W
kbb:within you	X<XH
kbb:year goeson	cKI?
kbb:year if	eJ?A
kbb:year tell	gIE;
kbb:year we	M:=a
kbb:year you	D=6j
kbb:you after	O85f
kbb:you amount	JdJ<
kbb:you apply	E<S]
kbb:you before	J9bE
kbb:you bill	>hA?
kbb:you by	IA=f
kbb:you can	;2:v
kbb:you cancel	jM1=
kbb:you contract	BEn<
kbb:you cut	=:@m
kbb:you dated	Ma5H
kbb:you debit	@8ZS
kbb:you discount	?;6q
kbb:you ends	D2.p
kbb:you form	?Fp0
kbb:you from	N<@^
kbb:you goeson	T@MR
kbb:you guarantee	@?L_
kbb:you if	3TNX
kbb:you instalment	AV?V
kbb:you itself	<@XW
kbb:you leave	b;DG
kbb:you must	Qa4H
kbb:you new	P?+a
kbb:you not	_:;U
kbb:you offer	D?La
kbb:you owed	KR4[
kbb:you pay	<MG[
kbb:you period	C=ZR
kbb:you permit	9BQb
kbb:you please	JT@T
kbb:you premium	?Z?O
kbb:you received	@@Q]
kbb:you refund	S<E^
kbb:you renew	W:,W
kbb:you rent	/@Nh
kbb:you send	X7CT
kbb:you starts	?CHf
kbb:you subscri	D<aQ
kbb:you tell	G+Ic
kbb:you trial	@B]H
kbb:you valid	HKbC
kbb:you visit	=SRP
kbb:you want	q>S-
kbb:you we	U9bB
kbb:you within	7H5f
kbb:you year	aGV@
kf:already	>ZQM
kf:amount	@A<j
kf:apply	XZS?
kf:before	?I]O
kf:bill	F,Sj
kf:by	N=G^
kf:can	IJ@a
kf:cancel	K8aO
kf:closed	=%Nk
kf:cut	NeK?
kf:dated	aM>S
kf:day	2/Yb
kf:debit	R6R[
kf:deliver	]5NL
kf:discount	628w
kf:dunning	LlE:
kf:ends	L:r8
kf:from	2OP^
kf:goeson	WUm,
kf:guarantee	XY*L
kf:if	1bNR
kf:insurance	5Z;_
kf:itself	]7o.
kf:lateby	BYc=
kf:leave	4KhG
kf:month	;HQ]
kf:new	U4MU
kf:notice	K3m?
kf:offer	K3*w
kf:owed	?i<G
kf:paid	D-Kr
kf:period	8Fq<
kf:please	>RTN
kf:premium	Za4G
kf:price	CGbM
kf:received	7GXZ
kf:renew	L@j?
kf:rent	N@j>
kf:subscri	.IIc
kf:tell	H]_=
kf:trial	:LaE
kf:unless	_Qj-
kf:valid	MJ/e
kf:visit	V/.o
kf:want	H@XR
kf:week	BGAh
kk: {D} after	KE@f
kk: {D} already	?;2r
kk: {D} by	C@SR
kk: {D} from you	CP?[
kk: {D} guarantee	KE@f
kk: {D} if	HG@a
kk: {D} not	GC6m
kk: {D} we	AE:k
kk: {D} you	7,bG
kk:after you {D} 	Ia<N
kk:after {D} 	E@8o
kk:already {D} 	JEEe
kk:bill {D} 	_43N
kk:by renew {D} you cancel	ENFb
kk:by {D} 	@%6~
kk:can within {D} 	JBJa
kk:can you {D} 	<F@m
kk:can {D} 	DGEa
kk:cancel notice {D} 	AHGc
kk:contract renew {D} 	<J6o
kk:contract {D} 	FFaC
kk:ends {D} 	@ic3
kk:goeson before {D} 	JM=d
kk:guarantee {D} 	BA+{
kk:if not {D} 	9JCj
kk:if renew {D} 	UJ6U
kk:if renew {D} if not	>M>h
kk:if you {D} 	Z?]=
kk:if {D} 	S.:c
kk:insurance {D} 	B=aE
kk:lateby {D} 	-R^D
kk:must within {D} 	J8Li
kk:new {D} 	DC<i
kk:not cancel {D} before	lNK4
kk:not {D} 	/7:s
kk:notice {D} 	k64;
kk:owed within {D} bill dated	LaKB
kk:pay within {D} 	F~C"
kk:pay within {D} after bill	NjL5
kk:pay {D} 	?t33
kk:renew itself {D} 	:E9p
kk:renew {D} 	=G5q
kk:renew {D} if not	@MCc
kk:rent {D} 	5FUT
kk:tell within {D} 	8(@~
kk:tell {D} 	4B>r
kk:we after {D} 	HDIc
kk:we by {D} 	H@Jg
kk:we tell {D} 	qFB.
kk:we within {D} 	@/Gu
kk:we within {D} bill dated	J<Ne
kk:we you {D} 	<;<r
kk:we {D} 	2<WY
kk:within {D} 	CA?d
kk:you contract {D} 	GKf:
kk:you goeson {D} 	KIaA
kk:you guarantee {D} 	MJ?e
kk:you lateby {D} 	T<:W
kk:you not {D} 	6G?n
kk:you owed {D} 	DB=l
kk:you subscri {D} 	GKf9
kk:you {D} 	cICF
kk:you {D} you	@=6q
km:	H?Fd
km:after	;XCX
km:after bill	KnK1
km:after ends	J3Jo
km:after you	B=[Q
km:before	s8.I
km:before already	iML6
km:before cancel	gNM8
km:before ends	~G:"
km:before ends you	bMK>
km:before if	cI>A
km:before not	ID@[
km:before period	bML>
km:before tell	gB7>
km:before you	W78S
km:before you dated	BEJb
km:before you ends	nIF1
km:bill	:H?_
km:by	-Wq3
km:can	?>9k
km:cancel	S57Z
km:closed	7<eF
km:cut	A9Dp
km:dated	UpN.
km:debit	@[FM
km:deliver	57=q
km:discount	D1Ct
km:ends	T<m4
km:from	.d:P
km:from received	IaCC
km:from you	7N6a
km:goeson	&>XX
km:guarantee	A82v
km:if	:@aV
km:if not	/HTa
km:if not before	@NDf
km:if not lateby	DNFa
km:if renew	TIn,
km:if renew itself	LMb>
km:instalment	ADd>
km:insurance	?HRU
km:itself	.9_T
km:itself renew	<DaE
km:lateby	P;KV
km:leave	45U^
km:money	=6]U
km:month	1@;t
km:must	H5[Y
km:new	3>5x
km:not	8ZAY
km:not cancel	@B<l
km:not pay	Ab;C
km:not tell	:IEh
km:not you	Fa@F
km:notice	a;1S
km:notice before	>JJc
km:notice tell	?EDe
km:notice you	bLI@
km:owed	2S1b
km:pay	3s5:
km:premium	AA>j
km:price	=B2v
km:price money	FHCh
km:renew	*=]Q
km:rent	7>L_
km:send	6D5l
km:starts	CY]@
km:subscri	AFBj
km:tell	mO0A
km:tell we	ADEh
km:tell you	?OWO
km:trial	7?aI
km:unless	8A*z
km:unless cancel	2K6t
km:unless cancel before	<M?i
km:unless tell	=JAg
km:visit	DGFb
km:want	dH?>
km:we	I='r
km:we you	=JTU
km:within	8=<p
km:year	,PSW
km:you	?M=^
km:you bill	Df=@
km:you cancel	@>Bp
km:you ends	R?VK
km:you insurance	A@<l
km:you tell	F8Dn
km:you we	Q?7a
kn:	I.TZ
kn:after	=K5h
kn:after lateby	5YA_
kn:after you	D[1V
kn:already	D4,r
kn:already you	<?Hm
kn:amount	FGGa
kn:amount within	DuE-
kn:apply	A3Dn
kn:before	@4XV
kn:before you	:MaS
kn:bill	TS%Q
kn:bill pay within	LnK0
kn:by	4T.i
kn:by already	EJCa
kn:by renew	:K@k
kn:by you	DK@e
kn:can	E83k
kn:can by	JDIc
kn:can within	I1Gp
kn:can you	WB;T
kn:can you by	FCMc
kn:can you within	I=Le
kn:cancel	s7.;
kn:cancel lateby	cKC@
kn:cancel must	fFM>
kn:cancel tell	hKH9
kn:closed	JFIa
kn:contract	38~"
kn:contract if renew	5K7q
kn:contract renew	6I3v
kn:contract renew itself	BOKa
kn:cut	S?A[
kn:day	B>Ej
kn:debit	0:WZ
kn:deliver	V5<g
kn:discount	In@4
kn:ends	;Ye>
kn:ends by renew	BMCd
kn:ends if renew	BMFa
kn:form	K=f=
kn:free	>=OY
kn:from	1PL[
kn:from you	hF@=
kn:goeson	%;<|
kn:goeson before	CL9j
kn:guarantee	<;"~
kn:if	8NBb
kn:if cancel	9CBh
kn:if goeson	;K7n
kn:if not	IQ=Y
kn:if not cancel	aOM?
kn:if not lateby	[?IQ
kn:if not within	;DHd
kn:if renew	<F&x
kn:if tell	7FIl
kn:if you	j,Y6
kn:instalment	>93v
kn:insurance	U7d=
kn:itself	'A0~
kn:itself period	DM:i
kn:itself renew	2IAq
kn:lateby	RK=S
kn:lateby you	B;cC
kn:leave	X=FQ
kn:money	A&8y
kn:money within	LnJ2
kn:month	DG?i
kn:must	aB5J
kn:must tell	lNM4
kn:must we	aIEB
kn:new	Ja>H
kn:not	a<"]
kn:not cancel	jES3
kn:not lateby	h<BC
kn:not we	fIJ?
kn:not within	7NFZ
kn:not you	H];L
kn:notice	e,#M
kn:notice rent	_NM?
kn:offer	C>aD
kn:owed	GV*a
kn:paid within	LfN9
kn:pay	6z;.
kn:pay amount within	LeL:
kn:pay by	E_=E
kn:pay lateby	?MCa
kn:pay within	Bs?1
kn:period	/GS^
kn:permit	gGEB
kn:please	QT:P
kn:please pay within	KhK7
kn:premium	B5He
kn:premium money	NIBc
kn:price	<AXQ
kn:received	05Lk
kn:refund	]9@]
kn:renew	,C#~
kn:renew by	=JCf
kn:renew if not	fNM9
kn:renew itself	0E4x
kn:renew itself period	DM:i
kn:renew period	9K<l
kn:renew tell	jLL5
kn:renew unless	cNH=
kn:renew visit	aNM@
kn:rent	A3gJ
kn:send	L98c
kn:send within	</Hz
kn:starts	6AeD
kn:subscri	A.r7
kn:tell	k0+H
kn:tell not	fGK>
kn:tell we within	42Gu
kn:tell within	AB>d
kn:tell you	^UX:
kn:trial	@Bi8
kn:unless	X=?T
kn:unless cancel	hMH8
kn:unless tell	_NM@
kn:valid	)6l;
kn:want	e94C
kn:we	S-5c
kn:we after	EACj
kn:we by	?UDU
kn:we goeson	HK>d
kn:we tell	iA>:
kn:we tell you	5XCW
kn:we within	0@?m
kn:we you	"X/k
kn:we you lateby	RY:J
kn:within	2g7[
kn:within lateby	;S>V
kn:year	56]S
kn:you already	3EDr
kn:you amount within	LhL7
kn:you before	J@g>
kn:you by	>;Em
kn:you can	BFAe
kn:you contract	MAl6
kn:you form	CHk5
kn:you goeson	?DWP
kn:you guarantee	GF7m
kn:you if	?ZWF
kn:you lateby	NU/T
kn:you not	X?;W
kn:you owed	@:9u
kn:you period	?C_J
kn:you received	6@S_
kn:you renew	W?1V
kn:you rent	;HS_
kn:you subscri	CGp/
kn:you tell	H82b
kn:you want	^@;H
kn:you we	R9WK
kn:you within	<D<d
kp:after	L>Ea
kp:amount	8f:I
kp:apply	+@Lm
kp:before	%S>r
kp:bill	Fb<N
kp:can	06>~
kp:cancel	=@(x
kp:closed	MY@Q
kp:confirm	gBY8
kp:contract	_<[>
kp:cut	+B@r
kp:dated	4hKE
kp:day	2:Ya
kp:debit	SJa@
kp:deliver	.HDk
kp:discount	;:Ta
kp:dunning	S*:h
kp:ends	Y>;[
kp:form	W1?a
kp:from	+HUa
kp:goeson	o5<H
kp:guarantee	?6Pe
kp:if	SJ7a
kp:instalment	>Y=W
kp:insurance	kL8B
kp:itself	pC(E
kp:lateby	;??m
kp:leave	T0QR
kp:money	:aPH
kp:must	>?1s
kp:new	_8;Z
kp:not	LS?W
kp:notice	%5?~
kp:offer	75Ta
kp:owed	4r:C
kp:pay	5dDS
kp:permit	RW;Q
kp:please	EG2i
kp:price	2EJi
kp:refund	,EDn
kp:renew	T@;]
kp:rent	J>J[
kp:send	VR?L
kp:starts	Rad2
kp:subscri	Z;QL
kp:tell	9UCa
kp:thanks	1EQ_
kp:trial	H7m7
kp:unless	DO@_
kp:valid	Z2PL
kp:visit	eJ)I
kp:want	8K7o
kp:week	IL*k
kp:within	/XJa
last	[Qo&
n:.	Oa2M
n::	V@WI
n:;	/QEi
n:a	5aMQ
n:aan	XH>a
n:about	?A>j
n:account	VE9]
n:after	=W/Y
n:again	I:Bl
n:agreement	DHi8
n:al	MO3Z
n:alle	9=4u
n:almeno	]@;K
n:alor	?5cE
n:als	U79]
n:altri	/V,e
n:and	(]VP
n:annuo	JI5k
n:another	AI2p
n:antelación	fD@=
n:any	@JFg
n:aprè	@8<q
n:are	BL6g
n:at	a;2V
n:au	ZP7J
n:auf	?Lg<
n:automatically	@NJd
n:automatisch	GL:h
n:automática	AMEb
n:avez	AL@^
n:avisa	>MNb
n:aviso	^<AH
n:back	G@Cj
n:bail	CLd?
n:baja	W?7O
n:be	3O?e
n:bedrag	LhK8
n:been	BE6o
n:bei	BL=f
n:bent	GE>g
n:bezwaar	N@Ma
n:bij	A>Al
n:bill	@HHa
n:binnen	0c0U
n:bis	XA7_
n:bitte	DY=W
n:blijft	@C9o
n:blijven	DAAj
n:by	S=:]
n:cada	:>Dj
n:can	HKDd
n:cancel	bMEA
n:carencia	HF;f
n:cette	LcL<
n:che	@ZMM
n:ci	TY=I
n:client	JY?S
n:comptez	F@@j
n:con	a/JJ
n:conclu	CJi8
n:congé	]H@G
n:conservé	EDBi
n:contrario	jML5
n:contrat	:CaH
n:contrato	8DTX
n:contratto	<Ck=
n:d	GP7a
n:da	FN,g
n:daarna	6Z5[
n:dan	]O&O
n:danach	7?.u
n:dann	H[;O
n:dans	=X7V
n:dat	RO7S
n:de	@IYS
n:del	Z;f8
n:demande	UE;R
n:den	=KCf
n:dentro	6V5W
n:deposito	HG@d
n:depui	@93t
n:der	?PTP
n:des	CH>f
n:despué	CA<l
n:deux	T>=b
n:deve	cMM>
n:dice	WH;Y
n:disdetta	q:73
n:dispone	Fm?5
n:dit	BaCV
n:donné	^A@O
n:door	<D8q
n:dopo	@4:s
n:du	?S8]
n:dura	<;eB
n:duración	?Bq.
n:durante	>?8q
n:durata	2:o7
n:durée	+8n9
n:duurt	>Ck8
n:délai	JW7P
n:e	YZP@
n:een	_4KN
n:eerste	C@ZL
n:eine	NaX>
n:einhaltung	gGK9
n:either	aNM@
n:el	FJ5d
n:elke	C?;p
n:en	.U"l
n:entro	3_/S
n:er	U8LV
n:es	I<dC
n:est	V%WP
n:et	AR6_
n:etwa	=HEg
n:euro	F?P^
n:every	AF:l
n:extend	;I@j
n:factura	:bJE
n:factuur	M:Kg
n:fall	^=AN
n:first	HG?e
n:for	1;Vc
n:frist	XK2P
n:from	gJC;
n:further	2a3U
n:für	K3[O
n:garanti	KGBc
n:garantie	HD;g
n:garantía	IJBc
n:garanzia	HI@g
n:get	=HGg
n:gilt	Z?ZC
n:give	L9?_
n:giving	>LLc
n:graag	N?BZ
n:ha	:DXT
n:hasta	FGHa
n:have	J<?g
n:heeft	7g[6
n:höchsten	>DBi
n:i	2U,a
n:ihre	BBEd
n:impayé	?aJL
n:in	:D"y
n:innerhalb	8N?]
n:innert	De??
n:is	:LTV
n:ist	9gO?
n:it's	_D6H
n:jeweil	%CRf
n:jusqu'à	@GLc
n:kan	@C?h
n:klachten	L<Ke
n:komt	BE>h
n:krijgt	3G9o
n:kunt	G=Hh
n:können	L@La
n:kündigung	IJ@a
n:kündigungsfrist	c@7D
n:laat	G=Da
n:last	;>2w
n:laufzeit	T8b:
n:least	a==J
n:les	*X8]
n:less	iKK8
n:like	4FaL
n:lo	cS<>
n:loopt	<G]J
n:looptijd	CGn2
n:los	6[)W
n:länger	:CGg
n:läuft	0FgC
n:maar	iJ_0
n:mail	a=;H
n:massimo	EAAf
n:may	9KLc
n:me	i?B;
n:melden	EAId
n:meno	aMJA
n:met	F9Ha
n:mindesten	GADc
n:minimum	<BaE
n:minsten	U?9X
n:mit	U4.[
n:moet	Z]@C
n:moin	L;6c
n:moment	ALKb
n:momento	8KIi
n:more	D@Dm
n:muss	cEDB
n:must	K9@d
n:más	956z
n:máximo	@BAi
n:mínimo	ZDa;
n:na	C;TW
n:nach	;V;W
n:net	Bi2<
n:nicht	hJ<C
n:no	b92M
n:noch	=>4s
n:nog	1d,P
n:non	HW5W
n:notice	h=8@
n:nous	^I<G
n:nuevo	GKEd
n:nur	=?aM
n:o	fFFC
n:oder	AcBG
n:of	F;_Q
n:ogni	:F0v
n:om	@S4e
n:on	*>)~
n:once	K@He
n:ons	X>_<
n:ook	CE@f
n:op	=>V[
n:opzeggen	eB??
n:opzegtermijn	I:8_
n:otro	*D8}
n:ou	><Al
n:over	DC1t
n:overeenkomst	=JaG
n:pagamento	Fi@7
n:paid	IdBA
n:par	X-8f
n:para	R>2e
n:parviendra	E@If
n:pas	SD?U
n:pasado	HAJd
n:payable	ItF,
n:pec	jGB9
n:pendant	>9Dj
n:per	O+RS
n:period	?NLZ
n:periodo	;DTR
n:più	:U/c
n:plazo	8Ei?
n:please	WkI0
n:plus	Q56b
n:poi	5IEk
n:por	42Ub
n:pour	79YY
n:preaviso	cCDA
n:preavviso	PC8Z
n:primero	HCAe
n:prorroga	HK<b
n:prorrogado	FLDc
n:préavi	q:*:
n:prévenir	6FCl
n:périod	>JN_
n:que	_/8Q
n:queda	<EAk
n:raccomandata	fKJ:
n:rate	WC@V
n:reclami	JAFe
n:recommandée	aNK@
n:reconduction	>FCi
n:reconduit	LL;e
n:renew	@I7m
n:renouvelé	[M>Q
n:renovado	@NDd
n:rent	CJAg
n:renueva	AL9i
n:repart	AJ7i
n:report	B?Kf
n:resta	EF>c
n:rinnova	9M;m
n:rinnovo	TJ=[
n:rispondiamo	LFHb
n:roll	<L3p
n:régler	FgJ9
n:résiliation	jKC6
n:sagt	cLJ?
n:salvo	iLM7
n:sans	@RK[
n:sauf	aECF
n:schriftelijk	f6FI
n:se	,FJj
n:seit	FBAh
n:sera	8>6u
n:si	;6Me
n:sich	4H5x
n:sie	ZD1T
n:sigue	CK;g
n:sind	=Y2U
n:solito	DCFe
n:somme	LaK?
n:sont	>YBQ
n:sous	>R=[
n:stilzwijgend	8K6q
n:su	9BYV
n:successive	>J7k
n:sur	FKEb
n:take	B;Ao
n:te	Od5B
n:telken	-F+~
n:term	-Om9
n:termijn	d@SA
n:terminat	^LL?
n:termine	K]2K
n:than	N=<b
n:the	T.FZ
n:then	TG2b
n:tiene	<7?q
n:time	:HCi
n:to	DV-a
n:tot	I:;i
n:tous	LAEe
n:tout	;BCl
n:trascorsi	E6Ap
n:tu	UCe9
n:tácitamente	EN<g
n:u	JaJH
n:uiterlijk	^D>G
n:um	2J=o
n:un	^UK@
n:una	U1VM
n:und	X[3G
n:unles	uIJ(
n:unpaid	JE>e
n:uns	m9B;
n:us	[>?S
n:uw	<AHf
n:va	SH2a
n:vale	38[L
n:vanno	C?>j
n:vast	@E_E
n:vengono	HABg
n:verlängert	8K<n
n:verlängerung	BICa
n:vertrag	;CbF
n:vez	B9Do
n:vincolo	?HPX
n:voor	C9[O
n:vos	C@Fh
n:votre	79R[
n:we	c4:F
n:weer	;D3s
n:weitere	?HDf
n:wer	cDAD
n:werden	F4Ii
n:which	;HWU
n:wie	<=8r
n:wieder	JB<b
n:wij	<7?l
n:will	7GBk
n:wir	K&:j
n:wird	Q,YX
n:with	?DPa
n:within	:X<W
n:worden	CD=i
n:wordt	4RaK
n:writ	k?H>
n:wurde	8FaF
n:ya	:H=k
n:you	N%^W
n:your	[.aB
n:zit	DG>h
n:{x}	C;ZS
n:¤	9Q"o
n:à	CeAH
n:è	03Se
p:!	,3Y]
p:%	,GHd
p:.	GFHd
p::	QQ;X
p:;	1E3{
p:?	g"6]
p:a	I6YY
p:ab	FO@a
p:ablauf	FG9d
p:abo	O@WO
p:abonnement	:JaL
p:about	X=a?
p:accident	FI>f
p:account	C?N^
p:advance	E?Cj
p:af	N?B_
p:afschrijv	K=Ld
p:after	C9Ic
p:alla	G8=k
p:alle	T;NQ
p:almeno	H>Gi
p:als	;YTJ
p:also	GDDa
p:altro	XH?P
p:amount	L>_H
p:an	53In
p:anche	:R=a
p:anno	dIBA
p:annual	BIKc
p:année	eY;>
p:another	eEI>
p:ante	@1=s
p:antelación	=EFi
p:anual	Aa<O
p:anualidad	:BHj
p:any	2K:j
p:app	X?8W
p:apply	AKFf
p:arrive	Q?6_
p:art	N0Gf
p:artikel	M7Sc
p:artículo	J@VS
p:ascensor	XX2U
p:assicurazione	MB:h
p:au	LL5]
p:auch	:<Hk
p:auf	@%^a
p:auszug	NSb9
p:auto	ZZ;C
p:automatico	g67I
p:aux	NZ_;
p:avant	9E7m
p:avanti	nLM2
p:avec	>aQF
p:avez	H>Bh
p:avis	>>R^
p:año	a;7T
p:b	E>RY
p:back	<@^I
p:bail	GH>_
p:baja	7EBm
p:balance	D3VZ
p:banco	LB=b
p:bank	>FHh
p:barca	Oa]<
p:basta	<HVS
p:be	0DRb
p:before	/@6~
p:beginn	DFh:
p:beginnt	^KU?
p:bei	)O9m
p:beide	M=Je
p:beitrag	ePF;
p:bent	G>Hc
p:bescheid	>F>j
p:betaalt	AT>U
p:betal	a[8@
p:betalen	;O=Z
p:bien	F>Gf
p:bij	*.a^
p:bitte	?P5b
p:bleibt	hPD9
p:blijven	Sa^;
p:bonjour	a2i/
p:brauchen	6CGk
p:brief	G@TW
p:buiten	BBgH
p:by	N9WS
p:c	X8RM
p:caldaia	OD9]
p:call	=OaJ
p:can	=>Je
p:can't	ILFa
p:canone	BCBl
p:capital	C=aG
p:card	8EaE
p:carga	<=aG
p:cargo	]Z8D
p:carta	Q;Eb
p:carte	WRd7
p:cas	DBEf
p:casa	;@>l
p:ce	:HFf
p:cette	=1=t
p:chaque	R?I[
p:charg	9HWU
p:charge	EIDd
p:che	]/RK
p:chf	JiG;
p:chi	T5=^
p:claim	A7In
p:cliente	e45J
p:clos	WK?Z
p:como	P:Aa
p:compte	707~
p:compter	E_8I
p:comune	:BhF
p:con	P:PX
p:conclu	TK;[
p:condizioni	PE;a
p:contract	G<jD
p:contrat	f/?G
p:contrato	V:SM
p:contratto	S5MS
p:correo	T]<E
p:corte	GA@j
p:courrier	<FOa
p:court	ZL>N
p:cover	LHCa
p:cuenta	FK5h
p:cuota	]D5K
p:customer	RB4f
p:d	L@VS
p:d'année	iII7
p:da	aP-K
p:daarna	]?0R
p:dag	?A:m
p:dal	:DcJ
p:dalla	Q>Bc
p:dalle	PU=Z
p:dan	JK)b
p:danach	hGI<
p:dann	a9<M
p:das	@GaN
p:dat	dN;G
p:date	?m+B
p:day	6@Bm
p:days	BDAl
p:dear	JCbB
p:debit	9JKg
p:dei	H:Sa
p:del	L[&Z
p:dem	=96u
p:demeure	@aDK
p:den	c;TB
p:derzeit	kIJ5
p:des	3<Ya
p:descuento	@?YX
p:desde	ES&a
p:despué	5a8Y
p:deux	[=UG
p:deve	LH:_
p:deze	PS5T
p:di	>JUV
p:die	V]7I
p:dies	@TBV
p:direct	9HIi
p:dit	TD:_
p:do	GT6Z
p:doen	S_?E
p:does	BMCd
p:doet	E@Bl
p:don't	X^<D
p:dont	L?:i
p:dopo	I5+m
p:dos	Ed;I
p:due	/_<T
p:dura	aU?B
p:durata	L?aK
p:dus	9ZYP
p:duurt	>FWW
p:délai	@^4M
p:día	@9YY
p:e	aHAM
p:een	JD9e
p:eens	69][
p:eerder	2Z8^
p:eerste	I;<j
p:efecto	:FZY
p:ein	D@/o
p:einddatum	;?>j
p:einen	D7@o
p:einer	=8Bt
p:elle	_8LN
p:ende	F/W[
p:ends	9IEj
p:entro	1)Eu
p:equipo	R9LX
p:er	KcR>
p:era	F=Ai
p:erstellt	EDBd
p:es	8ZC]
p:escrito	DJHc
p:essere	E@Cn
p:est	Q@RQ
p:está	b7=I
p:euro	Tfc/
p:every	J@Ha
p:example	DY7W
p:expir	LD?a
p:extra	LaLA
p:facture	<YAQ
p:facturé	Q>HY
p:factuur	]V@D
p:faire	a;IK
p:fatta	@@Ia
p:fecha	20aU
p:fee	<O:_
p:fest	dUK;
p:fin	W9>V
p:finisce	^J[8
p:fixed	8@>m
p:fois	K8bE
p:formule	YG6U
p:fr	B_a7
p:frau	97^M
p:free	G@]L
p:frist	>6U]
p:fällig	SB>Z
p:für	P_/J
p:gaat	aFCD
p:garage	[I^;
p:garantie	>?;m
p:garantía	D9Ej
p:gas	:B<k
p:gegen	@8@p
p:geht	@a;X
p:gekündigt	@OFX
p:geld	OH;b
p:gentile	VA@[
p:genügt	HCHe
p:geschlossen	QI:^
p:get	@FN]
p:gezahlt	DBHe
p:give	=GHc
p:già	Z@1[
p:gli	?;@q
p:go	:>Pa
p:goed	D<Ha
p:goes	V>^?
p:good	NI:c
p:gracia	W=NP
p:grati	@>SS
p:h	1EFq
p:ha	kS/=
p:haben	>1aT
p:hace	Wc4?
p:hallo	E<Ah
p:has	]M3J
p:hasta	V(+i
p:hat	A=aO
p:have	Bd@H
p:hay	I>C^
p:hebt	?@[N
p:heeft	9Si<
p:hello	D=Ea
p:het	KI.f
p:hola	?ARW
p:hora	<BFk
p:huur	BG?c
p:hábil	JCFa
p:i	8XSR
p:i'm	?W4[
p:ich	XD;X
p:if	[L/O
p:ihnen	OM:X
p:ihr	Y.aB
p:ihre	bVL=
p:im	a2AO
p:in	Q>IY
p:inachtnem	;LFf
p:includ	<EGj
p:indeterminato	BIKa
p:información	G>PZ
p:innerhalb	;a=R
p:instruction	LC?^
p:interest	@TCX
p:is	@FDf
p:ist	QC:]
p:it	>YNS
p:iva	HgD<
p:ja	?C3p
p:jaar	ZQ6P
p:jahr	__D;
p:janvier	P8aH
p:jeden	ED>j
p:jeweil	m^J.
p:jusqu'au	M<Ea
p:jährlich	fIW6
p:kan	G5Ja
p:kann	IB?d
p:karte	?B;k
p:keep	aG6I
p:keer	IcL>
p:keine	S?;V
p:kleine	L^4R
p:know	aE9C
p:kosten	LK:^
p:krijgt	YS?P
p:kunt	7S4e
p:l'abbonamento	bICA
p:l'anno	XC>Y
p:l'avance	HFAf
p:laat	Fa=L
p:lang	FD9k
p:las	T>7a
p:later	?86u
p:laufende	5BaG
p:laufzeit	I@dD
p:lease	aGX>
p:least	CKAh
p:legal	HG:j
p:lei	bF9G
p:let	aC>B
p:letter	@cT?
p:lettre	E>Cj
p:lid	aaH;
p:like	.?In
p:list	SB<Z
p:lo	Hc/L
p:local	H:Q^
p:loopt	R<3Y
p:los	6'Ew
p:läuft	Z6;R
p:ma	?<)w
p:maand	Ua2M
p:maar	9^9T
p:mag	6?aN
p:mail	C<WU
p:mancanza	<9@n
p:mando	QV=P
p:mañana	;CHh
p:me	e:+G
p:meer	L,Lf
p:melden	UZ<I
p:mensual	PaCB
p:merci	[@KL
p:mes	TbX6
p:met	H*aU
p:meter	DbNA
p:mindestlaufzeit	];FN
p:minimum	?FIg
p:mise	9YTJ
p:mit	:==q
p:modem	aH;E
p:moet	HD>h
p:mogen	8HAm
p:moin	E:Bg
p:mois	;FQa
p:moment	;UA]
p:month	W6NJ
p:more	D?UY
p:muss	DI>h
p:must	<DAn
p:muy	??XV
p:más	gaG6
p:möchte	>MKd
p:müssen	E;<k
p:n'avez	OAEa
p:na	E?Ha
p:nach	LZ;P
p:nada	f><A
p:natural	BY7S
p:nel	EG<h
p:neu	cTB<
p:new	@,Nn
p:next	K@F^
p:nicht	LH*b
p:niet	YU)J
p:nieuwe	faI6
p:niks	dIX9
p:noch	3E]L
p:nog	8aXI
p:noi	a;EL
p:non	I/N]
p:nos	GD9c
p:nosotro	Z@VE
p:nostro	AB:m
p:not	-HIm
p:nota	1ULV
p:notice	;DCj
p:nu	kH<@
p:nulla	?J=f
p:number	@DBj
p:numero	<B^L
p:nur	Wa>G
p:o	)VRS
p:oder	X@?T
p:off	+T]N
p:offerta	8KFj
p:oficina	Y_>@
p:ogni	CCFg
p:ohne	_<;S
p:oltre	>]<M
p:once	C@M^
p:only	=C8q
p:ons	N<VN
p:ont	_KY=
p:onze	G]a<
p:ook	[M8N
p:op	N>Fa
p:opzeggen	8G3t
p:opzegtermijn	>A3o
p:or	MV4W
p:otro	o;78
p:our	ES6_
p:out	bOQ=
p:over	[a@D
p:overeenkomst	]J2T
p:p	Y:;]
p:pagamento	?@El
p:paid	<<aM
p:paiement	K>Gf
p:para	Q9IX
p:partir	C@^J
p:pas	OaM?
p:pass	9EEf
p:passe	J?QY
p:passé	>GKf
p:pay	8=Ra
p:payer	PaOA
p:payment	=U>X
p:pec	JCFf
p:per	H@Da
p:period	J=9c
p:petit	KJf8
p:peut	BGDd
p:piano	=FaR
p:pièc	X@@]
p:più	2IUW
p:plan	Y8ZB
p:plazo	X2<_
p:please	>FCh
p:plus	Q6QX
p:poi	lYA5
p:policy	@C>h
p:polizza	K;^L
p:por	iS@<
p:posto	XXY>
p:pour	YH>V
p:preaviso	2BVa
p:preavviso	E?Gh
p:preisgarantie	?DWV
p:premium	KRc9
p:presente	OS5a
p:prezzo	=IU]
p:pric	EELa
p:price	?HIh
p:prima	0IU_
p:prime	;QUR
p:primera	HCDe
p:print	EIGc
p:prorroga	cA?A
p:prélèvement	U<TM
p:próximo	BX=V
p:puede	A6>q
p:put	DG>i
p:può	7:ZU
p:période	WA@T
p:póliza	ZF;P
p:quando	9C[T
p:queda	:TIW
p:quello	aDEE
p:qui	:aVE
p:r	?FJc
p:rappel	FcP=
p:rata	D]?K
p:rate	L<RY
p:read	BHFd
p:recesso	ACMf
p:recibo	NV8R
p:recommandée	GKEa
p:reconduction	:>Bo
p:regola	EG?i
p:reken	_H>H
p:remplacement	FCCb
p:renew	8B=q
p:rent	NA>^
p:rental	DBNa
p:resta	AO9e
p:reste	/a<W
p:retard	N:Lg
p:return	Y@BQ
p:rien	PW9U
p:ring	IKEb
p:rinnova	eEA@
p:rinnovo	[?5V
p:rinuncia	FEIc
p:réception	EaOC
p:réclamation	BIGc
p:s	S>6a
p:sa	EaAE
p:salvo	E;Jm
p:samedi	Y@BS
p:sans	92Si
p:sarà	<<=p
p:sauf	KCAb
p:scade	UH7S
p:scadenza	EB@f
p:schade	T:UN
p:schreiben	EBBe
p:schriftelijk	XG?S
p:schrijven	>FHb
p:se	UI:W
p:season	MM;f
p:sein	DJAg
p:sera	P5RQ
p:serve	AE>l
p:service	C?^I
p:servicio	M[@H
p:should	CB@i
p:sich	ia?6
p:sie	5"E{
p:siempre	X?GP
p:sigue	^6QJ
p:siguiente	]7a:
p:sin	J83i
p:sind	IZa=
p:siniestro	[8CY
p:so	Z_A?
p:sola	gOU8
p:solde	H<Kg
p:solo	DTaA
p:son	M<Ih
p:sono	YhS2
p:sonst	@KQV
p:sont	S3<f
p:sous	DHBf
p:spese	6hM?
p:spätesten	E<Gj
p:stand	IDbB
p:still	?EUW
p:stopt	@CIg
p:sua	5G:s
p:sur	EJ=b
p:t	DP/b
p:tard	>7Io
p:tarde	EACi
p:tarif	9DQa
p:tarifa	8CJg
p:tarjeta	IY_<
p:team	8<@p
p:tecnico	CHCh
p:tegen	H<aM
p:tempo	6CHm
p:ten	GGDc
p:tenant	JK=e
p:term	6aQE
p:termijn	9JDh
p:termina	O@XL
p:termine	_<GL
p:than	394~
p:that	58Li
p:then	bQ@A
p:they	]B;G
p:thirty	CKMb
p:this	L9Da
p:ti	[W<T
p:tiene	PBCa
p:todo	>VET
p:tot	HY?W
p:total	Hr*7
p:totale	CW=Q
p:toute	@L=i
p:transferencia	?a:O
p:tu	[4a9
p:tácitamente	VD@S
p:término	Z=<W
p:uhr	F3Id
p:un	?"7~
p:unbestimmte	O<L]
p:und	RS+V
p:under	MV=Q
p:une	F@[S
p:unit	OA8c
p:uns	NH2^
p:up	V7_A
p:us	O79Z
p:use	JI@^
p:usted	=3:|
p:uur	AU+h
p:uw	C<WW
p:v	=59t
p:va	W=@T
p:valable	DJKa
p:van	EQ4a
p:vanaf	?6Fk
p:vanzelf	bIF@
p:vencimiento	T<<a
p:venerdì	a@FG
p:verlengd	UG@T
p:verlängert	kFJ;
p:versicherungsjahr	ANLa
p:verzeker	R9Ba
p:vez	K=;g
p:via	R=MS
p:vigencia	K@A[
p:vigente	bE;F
p:virement	Q=L[
p:visit	RG<Z
p:visite	X>ET
p:vivienda	DHCe
p:vom	Y^O=
p:voor	Oc:K
p:vooraf	FEKc
p:voorwaarden	;@Ne
p:vor	<RJ[
p:vorher	@;Cn
p:votre	QPa>
p:vous	>TOS
p:want	AU>X
p:was	T1BZ
p:we	aKKG
p:week	JN2o
p:weer	8GBl
p:weg	V;CY
p:weiter	R3CZ
p:weitere	[>CV
p:werden	?a;Q
p:werkdagen	D><l
p:weten	<>Qa
p:what	Dd=B
p:where	CHGd
p:which	_H?J
p:wieder	e6GE
p:wij	Lc7H
p:wil	BG8k
p:will	?8VX
p:wish	JKFa
p:with	0SPW
p:within	9P;f
p:without	IBDi
p:won't	<CQX
p:worden	[[K=
p:wordt	_W2F
p:work	:<2x
p:writ	KJEa
p:write	5DIq
p:written	AKHf
p:wurde	QC>[
p:x	I;?h
p:y	OY=Q
p:ya	=0Cm
p:your	I@TS
p:ze	:BCm
p:zelf	6S<a
p:zijn	4S5^
p:zit	:FBj
p:zonder	XkD2
p:zu	L^@M
p:zum	F6Ob
p:{x}	R@I]
p:¤	<aJI
p:º	^L=Q
p:è	bI;I
p:échéance	aA4R
p:été	cW[3
p:één	LbN?
p:être	C=Ta
p:über	DKeA
s:# #	</Gj
s:# :	PP:]
s:# a	8Tg<
s:# days	FFFe
s:# de	8aa@
s:# die	E>fC
s:# for	JIBa
s:# il	?U@S
s:# in	K@9m
s:# klachten	MCHa
s:# la	7XH^
s:# le	@aWB
s:# les	LaEB
s:# per	HC4r
s:# term	@aEK
s:# your	D6Oa
s:# {x}	?W@V
s:# ¤	?H:a
s:# ⏎	;S;c
s:. #	aA/V
s:. :	<GZN
s:. a	Za4E
s:. are	>YGS
s:. art	?:aJ
s:. cas	CHLa
s:. caso	V9;f
s:. chi	8D:q
s:. contract	9HUS
s:. contrato	;J^I
s:. contratto	GJj8
s:. dat	JeCA
s:. de	8LNZ
s:. die	4AZY
s:. el	[3?O
s:. en	EAFg
s:. est	;ILb
s:. garanzia	GJ>i
s:. i	B>aK
s:. il	D0_R
s:. in	>R=a
s:. is	?OLZ
s:. je	Oc7G
s:. krijgt	=_DO
s:. kunt	?KJc
s:. la	Fb@K
s:. las	IHFa
s:. law	@AEk
s:. le	4I?m
s:. lo	57;y
s:. melden	EDKc
s:. non	]aE<
s:. per	fFG=
s:. reclami	L<He
s:. se	^95I
s:. sie	[V@I
s:. su	NF=^
s:. term	=IZJ
s:. the	[?WD
s:. u	@a:P
s:. vertrag	?IVT
s:. votre	BBi:
s:. vous	Nag1
s:. we	@CBd
s:. wer	RB@Y
s:. will	;=Go
s:. you	=CBl
s:. {x}	<E<n
s:. ⏎	ZF:T
s:: #	V8I]
s:: .	ZH1R
s:: con	;B?l
s:: de	8D^Q
s:: entro	@7YX
s:: {x}	@<?k
s:; la	:IBk
s:? het	X0>Y
s:a .	>THW
s:a de	B<S[
s:a del	:A@m
s:a indeterminato	=MIc
s:a of	M>]H
s:a period	=VHU
s:a prórroga	hKH:
s:a que	gNM9
s:al .	K?IX
s:am .	]HY>
s:and a	GdQ<
s:are for	KI>e
s:at time	aKL@
s:au .	>=;o
s:au de	@6:p
s:be for	DMGa
s:be in	C<Ig
s:bis .	NF@[
s:bis kündigungsfrist	]K?J
s:bis ⏎	S@[A
s:by at	hMM7
s:cliente en	IFFc
s:con antelación	mHA3
s:con de	<KGh
s:contract on	CMDf
s:contratto durata	>KFb
s:dan u	@AWR
s:dans délai	;S>V
s:date ⏎	Hh99
s:de al	DAHg
s:de binnen	M=Ld
s:de con	6CTa
s:de el	R@WL
s:de en	Ra=C
s:de is	>[AR
s:de part	XF=Q
s:de se	A>VS
s:de van	G8eI
s:de wordt	<U^I
s:de y	/GVg
s:del .	AR;Z
s:del al	aI>N
s:del en	=IHi
s:der ist	E9Sg
s:der und	dBHA
s:des .	@KXZ
s:des :	CGAd
s:di in	eC=E
s:di non	AG;j
s:die beträgt	CGh<
s:die von	9FCj
s:dit binnen	OdN=
s:du :	8>Af
s:durata il	KMe<
s:een van	ZB:S
s:eine von	SV]<
s:el .	&PXU
s:el con	X>aF
s:el de	>ALc
s:el del	bGND
s:el no	aJIE
s:el podrá	?BIh
s:el puede	aMN?
s:el que	9aWO
s:el se	?NaJ
s:el y	EE@d
s:el ⏎	C6ZO
s:en .	<G]N
s:en daarna	EM>a
s:en jusqu'au	DK@a
s:en plazo	:@7n
s:en {x}	9L@l
s:en ⏎	b=a:
s:ends {x}	aKBH
s:entro {x}	=ISV
s:er mit	^NN?
s:est dans	L@H_
s:est par	:KPa
s:est pour	AGk8
s:for .	?LGd
s:for further	SI8a
s:for period	BMAd
s:for to	@E;n
s:for unles	iKK4
s:fr #	>i<=
s:hasta {x}	A;2r
s:het .	>]=M
s:het binnen	4MDa
s:het door	aMHC
s:ihr läuft	FKGa
s:il a	BE6n
s:il di	/A7n
s:il e	fHM@
s:il in	WK_?
s:il per	?CXR
s:il può	;FEi
s:il si	CJAd
s:il va	@[HT
s:il è	@_YA
s:in .	^V>F
s:in :	DCg<
s:in di	RV@N
s:in e	UIa?
s:in last	DCId
s:in momento	5IGm
s:in within	D>Le
s:innerhalb {x}	@kC8
s:is .	YP4M
s:is for	@D^M
s:is than	LCJa
s:is {x}	Ba7L
s:it for	HMBb
s:jederzeit einer	5GJl
s:jeweil {x}	fMK9
s:jusqu'au .	@IQ_
s:la .	cJ7F
s:la :	W=DR
s:la al	AHKb
s:la de	1>]T
s:la del	;6Zb
s:la des	;==q
s:la di	>aZA
s:la en	6OBi
s:la in	CCaE
s:la le	NbB?
s:la no	c9BB
s:la per	9BRW
s:la va	aHFH
s:la è	;D;l
s:las se	:SJa
s:laufzeit {x}	aH=F
s:le .	F5US
s:le avec	6HDj
s:le et	RK8[
s:le peut	:HGh
s:le que	>GbH
s:le si	FEHd
s:le un	>b<C
s:le {x}	DG9k
s:les .	I@VS
s:les de	J:Fi
s:lo con	HI=a
s:lo in	BFGe
s:los de	HA=i
s:los se	FBEe
s:m ⏎	?IUa
s:may this	?LLe
s:met van	aH:F
s:must it	dIH>
s:ne pas	?<ZS
s:nicht .	@EEj
s:nicht einer	eMI7
s:niet .	=BGi
s:niet met	F:Ih
s:non .	JEKa
s:not .	EJGb
s:not than	aDEH
s:notice non	BMOa
s:of #	KY?O
s:of .	><=s
s:on .	@=SY
s:on and	VH>W
s:op .	?@2l
s:op {x}	7@;t
s:op ⏎	a:UH
s:oponerse la	jML5
s:over factuur	M<Me
s:par recommandée	fLE;
s:per .	9A0z
s:peut le	9IIg
s:please within	LiK8
s:poi avanti	_G?N
s:por con	dJD>
s:por más	fLK:
s:préavi de	ZG>L
s:que el	><]P
s:renew successive	BM@c
s:renew you	iMI7
s:runs {x}	KI>a
s:sans de	II?d
s:sauf donné	dLF>
s:scade {x}	DCaI
s:se a	[]Z9
s:se en	2,>~
s:se par	cC=H
s:se por	<AbR
s:se prorrogado	FLDc
s:se tous	MBFd
s:sera pour	CK?c
s:sera sous	KEKa
s:si di	HM?a
s:si entro	I=Hh
s:si in	JJ?a
s:sich {x}	cIL>
s:sofern nicht	bLH@
s:su .	Z:4_
s:successive of	>J7k
s:sur compte	@=@i
s:t {x}	>F>f
s:te .	WU9Q
s:termina {x}	EH=b
s:thank for	MNBa
s:that you	<ZKR
s:the for	@KBk
s:the has	kGR7
s:the may	=GIh
s:the period	K?UR
s:this ends	JMDa
s:to and	=aCE
s:to for	:I;o
s:tot .	DLDa
s:tot met	?MAi
s:total #	>c%K
s:u niet	V=>X
s:um wenn	bOO?
s:um {x}	bOO?
s:un de	_OS?
s:un di	ZT=G
s:un se	<;Ii
s:una de	a@a:
s:und sich	]I:O
s:unles give	hMN8
s:unles party	aNM@
s:unter einer	bKL>
s:up {x}	BHaA
s:uw .	^V8L
s:uw is	JG7d
s:van .	ECBd
s:vanno entro	K@Mb
s:vertrag sich	aLFE
s:vous de	C_[<
s:we'll you	DKDc
s:wenn nicht	[^J:
s:wij u	FdDA
s:will you	@FFg
s:wordt voor	SJj3
s:y de	@[Y@
s:y el	=_X@
s:year {x}	GKCb
s:year ⏎	CKAd
s:you a	EBBf
s:your .	DBEg
s:your for	KJ4o
s:your is	@<aI
s:your runs	CMCf
s:zonder kosten	LcN=
s:zu .	,38{
s:zum und	fHF=
s:{x} #	Ea_?
s:{x} .	T@AZ
s:{x} :	YC:X
s:{x} aprè	HJ@b
s:{x} daarna	AD>e
s:{x} danach	<?[P
s:{x} de	2Ba]
s:{x} durata	@Fg:
s:{x} en	?D3s
s:{x} ende	DJ?d
s:{x} het	<EUY
s:{x} il	/CGm
s:{x} in	AI<f
s:{x} is	MH;b
s:{x} kündigungsfrist	eFA:
s:{x} la	5PUa
s:{x} le	>]CZ
s:{x} les	I@Bi
s:{x} opzeggen	mIH2
s:{x} que	TH;X
s:{x} renew	WJ;T
s:{x} roll	TL5_
s:{x} se	MD6a
s:{x} si	a<;I
s:{x} the	TB+a
s:{x} then	CNIa
s:{x} u	M6SZ
s:{x} una	DJf<
s:{x} uw	KY>O
s:{x} we	=EKj
s:{x} wordt	aJ=G
s:{x} {x}	X6"k
s:{x} ¤	JW?Q
s:{x} à	IJAa
s:{x} ⏎	W:KU
s:¤ .	0Y_F
s:¤ for	DFAg
s:¤ per	AA7i
s:¤ ⏎	;]EI
s:à de	Za=?
s:à le	EMCc
s:à moment	0>Cs
s:à pendant	C?@g
s:è per	:JOa
s:échéance {x}	HKEb
s:être dans	M>Mc
s:⏎ .	7ReA
s:⏎ are	JCDc
s:⏎ de	:h7G
s:⏎ der	@:Wc
s:⏎ di	ZYC?
s:⏎ en	FB@h
s:⏎ invitiamo	NfK9
s:⏎ is	GX@N
s:⏎ la	]A5P
s:⏎ obra	HCAf
s:⏎ pay	NcN>
s:⏎ per	@EPY
s:⏎ que	VJ8W
s:⏎ term	FBg8
s:⏎ u	ICBa
s:⏎ you	EW9V
s:⏎ {x}	:6Nb
s:⏎ à	c]:7
t:# # #	S;YQ
t:# # ⏎	Aa7I
t:# % ⏎	I@G]
t:# . de	FTa@
t:# . le	F<S_
t:# . ⏎	A?Ra
t:# durata .	KMe<
t:# eur ⏎	?dRA
t:# euro .	O]^;
t:# ¤ .	TM<T
t:# ¤ ⏎	BL1e
t:. # :	ERc>
t:. # die	DJaE
t:. # il	GAHa
t:. el contrato	;J^I
t:. en cas	CHLa
t:. if you	BCGg
t:. il contratto	GJj8
t:. in caso	IEDd
t:. we will	D>Ki
t:. ⏎ #	Z7'_
t:. ⏎ art	?:aJ
t:. ⏎ i	CCCk
t:. ⏎ il	@;Oh
t:. ⏎ la	3cHI
t:. ⏎ las	IHFa
t:. ⏎ le	6XI[
t:. ⏎ se	T:9T
t:. ⏎ si	>BEm
t:. ⏎ the	a@YC
t:. ⏎ votre	EDbB
t:: {x} .	LG>^
t:: {x} ⏎	M>Fa
t:: ¤ #	]9DX
t:? laat het	Q>IY
t:a la prórroga	hKH:
t:a meno que	gNM9
t:a tempo indeterminato	=MIc
t:a term of	IJc>
t:and renew for	VJ?U
t:bis {x} .	NF@[
t:bis {x} kündigungsfrist	]K?J
t:bis {x} ⏎	S@[A
t:con preavviso di	DH=e
t:con una antelación	mHA3
t:con {x} de	ELIa
t:contract ends on	CMDf
t:dans un délai	>P@X
t:de plus de	LKDa
t:de votre part	IHCb
t:del {x} al	aI>N
t:dit bedrag binnen	OdN=
t:durata . il	KMe<
t:een termijn van	gA<F
t:el plazo de	EH@a
t:el {x} .	-3X[
t:el {x} ⏎	C6ZO
t:en cas de	>>Fl
t:en el plazo	EH@a
t:en met {x}	9L@l
t:en un plazo	>:@l
t:ends on {x}	aKBH
t:entro il {x}	=ISV
t:for a further	SI8a
t:for successive period	BMAd
t:for up to	JFCe
t:for {x} unles	iKK4
t:fr . #	>i<=
t:hasta el {x}	0=7w
t:il {x} e	fHM@
t:in caso di	B=Bo
t:in qualsiasi momento	>JJd
t:in writ within	D>Le
t:innerhalb von {x}	@kC8
t:is more than	LCJa
t:is renew for	BLCe
t:jederzeit mit einer	5GJl
t:jeweil um {x}	fMK9
t:jusqu'au {x} .	@IQ_
t:laufzeit bis {x}	aH=F
t:le délai de	VL<Q
t:le préavi est	ZG>L
t:le {x} .	G9ZM
t:le {x} et	RK8[
t:le {x} pour	GLd<
t:les {x} .	I@VS
t:met inachtnem van	aH:F
t:nicht mit einer	cML9
t:niet eens met	H=Kc
t:not less than	hKK9
t:of ¤ #	KY?O
t:on {x} .	@=SY
t:on {x} and	WH>V
t:op {x} .	@A5j
t:oponerse a la	jML5
t:par lettre recommandée	fLE;
t:please pay within	LfL:
t:poi va avanti	_G?N
t:por {x} más	fLK:
t:préavi est de	ZG>L
t:renew for successive	BM@c
t:runs to {x}	AMKc
t:scade il {x}	EEbF
t:se prorroga por	ZJ<R
t:sich um {x}	cIL>
t:successive period of	AL<h
t:sur votre compte	@=@i
t:t m {x}	>F>f
t:termina el {x}	FH@a
t:thank you for	MNBa
t:this contract ends	JMDa
t:tot en met	?MAi
t:tot {x} .	DLDa
t:total ¤ #	>a%N
t:um jeweil {x}	bOO?
t:um {x} wenn	bOO?
t:un délai de	ZT@I
t:un plazo de	KR6X
t:unles either party	aNM@
t:unles you give	hMN8
t:unter einhaltung einer	cLL=
t:up on {x}	ELb?
t:vertrag verlängert sich	aLFE
t:wenn er nicht	a@KP
t:year . ⏎	CKAd
t:your membership runs	FNDc
t:zonder extra kosten	McN>
t:zum {x} und	aLGD
t:{x} . #	4?Va
t:{x} . daarna	OG@X
t:{x} . il	<GJa
t:{x} . la	2F[V
t:{x} . les	JBDf
t:{x} . si	J>E^
t:{x} . then	CNIa
t:{x} . ⏎	S=PR
t:{x} al {x}	aI=O
t:{x} and is	QJ?a
t:{x} and renew	YJ?P
t:{x} en wordt	aL=L
t:{x} unles you	aNN@
t:{x} wenn er	bOO?
t:{x} ⏎ kündigungsfrist	dFA;
t:¤ # .	<SaB
t:¤ # for	DFAg
t:¤ # per	AA7i
t:¤ # {x}	B:Ke
t:¤ # ⏎	=ZDM
t:à tout moment	0>Cs
t:⏎ art .	;NWO
t:⏎ la invitiamo	NfK9
t:⏎ please pay	NcN>
unit:day	Lp"X
unit:month	U"hR
unit:week	k./U
unit:year	",a~
w:!	G&+x
w:#	=NVT
w:%	:??j
w:.	HAKf
w:;	=JR^
w:aan	6SG^
w:aangegaan	HLk5
w:aangetekend	j8=K
w:aangetekende	WH?Q
w:ab	Da6J
w:ablauf	c8DK
w:abonnement	=@YN
w:abono	DCKb
w:about	H5Dh
w:abzug	MfG:
w:acuerdo	W@DY
w:afbetalingsplan	DHDd
w:after	BV2a
w:agence	I<=e
w:agreement	LJg;
w:ahead	b>:H
w:al	RU9R
w:algemene	G=aR
w:alguna	aABH
w:all	;<]J
w:alle	P82k
w:alleen	fK;C
w:allow	9Z;Q
w:almeno	P@EY
w:alor	84aN
w:als	]&=Z
w:also	>JVY
w:altrimenti	2_EW
w:am	@ObH
w:amount	LdL=
w:an	@MMW
w:anche	YB0X
w:ancora	PE;a
w:ander	N<OV
w:anno	kMW0
w:annuo	JI5k
w:année	VU^=
w:another	LG1e
w:answer	ICKd
w:ante	W"(a
w:antelación	[@KI
w:anticipación	P?CW
w:anualidad	gLD9
w:any	MD=a
w:appeal	MBLb
w:apply	>FFf
w:aprè	0X"i
w:are	PU)Z
w:arrendamiento	ZJ]=
w:arrendatario	XC@P
w:arriva	F@Hd
w:arrive	BKj7
w:article	<MIc
w:as	YD7S
w:ascensor	JE?e
w:assureur	KLDa
w:así	T:1_
w:attention	Y;VG
w:attiron	a=WB
w:auch	JgT9
w:aufhören	dKH?
w:auto	D?SZ
w:automatisch	NK:d
w:automática	FHAa
w:aux	A;0u
w:avant	U0;[
w:avanti	bFRA
w:avez	8GZO
w:avis	a(FP
w:avisa	;JJg
w:aviso	a45N
w:avviso	8IEj
w:año	Y=YF
w:back	9;9v
w:bailleur	?JDd
w:balance	FL>a
w:banco	7R4d
w:bank	B?Ci
w:basta	O^j.
w:bastano	aE=C
w:bedrag	CW9R
w:been	HC.l
w:before	N@@]
w:begleichen	KfK9
w:bei	RG.]
w:bent	5<Ob
w:bericht	9F>i
w:berth	XKa@
w:beschwerden	I@Mb
w:betaal	NgN;
w:betaalt	AhIC
w:betalen	?UDP
w:betrag	=cGD
w:beträgt	@EeA
w:bewaar	AE:k
w:bezorgd	McN=
w:bezwaar	K2Ko
w:bij	LQ?V
w:bijna	@Gg=
w:binnen	3a/X
w:bisogno	EGd@
w:bitte	HO9[
w:bleibt	AA6r
w:blijft	;>4v
w:blijven	B?;o
w:bond	D;aE
w:bono	EZ@N
w:box	_[R9
w:brauchen	d@?@
w:breach	CMMa
w:brief	n[I-
w:but	>Y=T
w:cada	D<Kb
w:calendario	^a@:
w:call	P@BZ
w:can	V=OP
w:canone	M;6k
w:car	_D=G
w:card	EHaC
w:carencia	ED4m
w:carry	>FT[
w:carta	gHB>
w:carte	9D6i
w:cas	?.En
w:casa	7<:s
w:caso	Q+0h
w:ce	Pk/F
w:celle	UFc:
w:certificada	d=GA
w:certificat	GH>g
w:certificato	HI6m
w:cessazione	K<L]
w:change	FFFa
w:changer	WI@X
w:charg	FI>c
w:check	CABi
w:chi	_Q>E
w:chiedere	G=Cj
w:chiusura	KCCe
w:ci	TaK?
w:cierre	dBB?
w:cirugía	GD9h
w:claim	C@:r
w:client	Q>-i
w:cliente	8;Em
w:cláusula	@EP^
w:cobertura	:U6[
w:code	:JEg
w:come	A7_Q
w:complaint	JAJe
w:completion	TkI5
w:compte	ZU;H
w:compter	=ONW
w:comptez	F@@j
w:comunica	^Ga8
w:conclu	KIg=
w:condition	[aO=
w:congé	aBJC
w:conservé	>==o
w:consommation	;JGf
w:contester	I<Dg
w:continu	_Ga4
w:conto	Q?:a
w:contract	aMa5
w:contrario	]T=I
w:contrato	D7YV
w:contratto	KMbC
w:copertura	X=>V
w:correo	XBg6
w:corte	H9Jf
w:costo	G;8m
w:così	QK?X
w:cover	@AQ[
w:cuando	CCDc
w:cuenta	IP;Y
w:cumple	NGaA
w:cuota	@5@j
w:cure	CMMa
w:customer	PB;]
w:d	JI7a
w:d'année	XLa=
w:d'avance	aCZ=
w:da	9cET
w:dabei	;HVQ
w:dal	3JMa
w:dalla	D]=Q
w:damit	D/Ya
w:dan	C=O^
w:danach	>QVO
w:das	YXP?
w:data	L]a7
w:daten	D>If
w:dato	F;Dk
w:davon	OK@Z
w:day	QC<[
w:debe	eUa3
w:deberá	J>Ba
w:della	Pa>K
w:delle	Q8C[
w:demande	RC4Z
w:demeure	LeBA
w:den	hN<B
w:denn	aLIA
w:denuncia	CN;Z
w:deposit	E?Hj
w:deposito	HG@d
w:depui	@70u
w:depósito	V_L@
w:derecho	:W?V
w:derzeit	=D^M
w:des	MI1a
w:descuento	B^8M
w:desde	AaIF
w:desistir	GKCb
w:despué	82Eo
w:deuda	K??k
w:deux	O88k
w:deve	W4DZ
w:devuelve	K=Jf
w:deze	<pP3
w:dice	aE3U
w:die	N/Fg
w:diefstal	A;Fk
w:dies	:ZEN
w:diritto	I59i
w:dispone	Ei>:
w:dispose	H>Ff
w:disposez	?aAO
w:dit	?F>d
w:do	bE4E
w:doce	NHb=
w:document	HKFa
w:doen	@;2t
w:doet	mD?4
w:doit	X1Cd
w:don't	D>Al
w:donc	N>9g
w:donné	a:MG
w:door	M9TS
w:dopo	C'Pa
w:dos	F<>m
w:dossier	GFJa
w:droit	=LaJ
w:due	TL.Z
w:dura	K<cA
w:duración	AAo8
w:durante	=>4u
w:durata	>7n:
w:durch	9GBi
w:durée	F6o9
w:dus	989v
w:duurt	GBh<
w:défaut	Mc??
w:délai	TS*V
w:dénonciation	W@KP
w:dépôt	GeH?
w:día	<W9[
w:dürfen	C=Kg
w:een	T9PS
w:eerder	D?S[
w:eerste	G?ZL
w:eigen	<IWR
w:ein	6TBb
w:einde	[B8N
w:eine	KcO<
w:einer	T=?Y
w:einhaltung	eFG=
w:einmal	CFaD
w:eintrag	KCHb
w:elk	?IUS
w:elke	??:r
w:elle	c6X=
w:email	RI<V
w:end	D<Ma
w:endet	RJe9
w:ending	BEm4
w:ends	JH>^
w:enough	cLM=
w:ensuite	X@7Y
w:enter	=MMe
w:entonc	R>ZK
w:entrega	JAId
w:entro	-_8U
w:envoyée	??Ta
w:equipo	E9S^
w:er	R<SP
w:era	99aS
w:erbij	aDY@
w:erhalt	DdJ>
w:erhalten	GcI?
w:es	[R^:
w:esa	DIg:
w:escrito	d@J?
w:essere	;?Qa
w:est	U?TK
w:esta	:bLE
w:este	KV:U
w:está	:E[U
w:etwa	=HEg
w:eur	FX@T
w:euro	BW_@
w:every	>E8p
w:expir	PHbB
w:expiry	TK@W
w:extend	_F<L
w:factura	5aHF
w:facture	DhE:
w:facturé	L2Ef
w:fait	YAa;
w:fall	g1K?
w:familia	;BNb
w:fare	<RBa
w:fattura	>g@=
w:faut	hA6>
w:fecha	X-PR
w:fermo	D@=n
w:fijo	?@aN
w:fin	e4IE
w:final	@KLb
w:fine	o>@7
w:fino	HU<[
w:first	M@LX
w:fixed	B<bC
w:for	R;NW
w:form	IAJd
w:formule	@Ji7
w:fr	@h8?
w:frai	;aEP
w:free	AEAh
w:frist	]E;P
w:from	aN5P
w:further	TcN<
w:für	T7PS
w:gaat	@CXQ
w:garantie	A<.w
w:garantía	M<7n
w:geben	MF<^
w:geef	?AIg
w:geen	L;<e
w:gegen	E.Hs
w:geht	gFC?
w:geld	B;Hm
w:geschlossen	PHj4
w:get	;:<u
w:gilt	U5aB
w:give	Z9<R
w:giving	>KLc
w:gli	N[:O
w:go	>HBl
w:goed	A;6p
w:graag	Q<=X
w:grati	>>7q
w:gratuitement	EE<j
w:ha	91^Y
w:haben	J1He
w:hace	5W:V
w:had	P3QT
w:haga	AADe
w:hai	9Y[D
w:has	T4MV
w:hasta	4IT[
w:hat	J0YV
w:have	W/1g
w:hay	n=57
w:hebben	J7[W
w:hebt	:fY=
w:held	LKBc
w:herinner	CcIA
w:hiermit	BfZ4
w:hinweise	E:Ci
w:hoeft	E=YX
w:home	>HFg
w:hoy	K==g
w:huur	@FIb
w:huurder	I=;e
w:hábil	.WNW
w:höchsten	<@?l
w:ich	fEH<
w:igual	YH_<
w:ihn	[E@K
w:ihnen	0S0f
w:ihr	Y:ZE
w:ihre	<CBh
w:ihrem	@JGf
w:ik	R<ZI
w:ils	KbN=
w:im	PV>Q
w:immer	<FPb
w:inachtnem	cI:C
w:informe	CHGc
w:initial	LHd<
w:innerhalb	?[MJ
w:innert	De??
w:internet	DaY<
w:into	V:aI
w:invece	hC=B
w:inviata	F:=i
w:invitiamo	NfK9
w:iscritto	cHF?
w:isn't	PaG@
w:issu	Kca4
w:issue	JY^=
w:it's	a8PC
w:its	OU:T
w:iva	M@8g
w:ja	ICBc
w:jederzeit	8GAl
w:jetzt	:@5q
w:jour	Ga>N
w:jusqu'au	O9SQ
w:jusqu'à	@GLc
w:just	7JXX
w:kalenderjahr	LCBc
w:kan	Q>7a
w:kann	N^?K
w:keep	VC]@
w:keine	3FAo
w:kept	GI=h
w:klachten	I0Dq
w:km	JBBb
w:kommen	__H8
w:komt	J@;h
w:kostenlo	HEJc
w:krijgt	0a3]
w:kunnen	EJGa
w:kunt	?>Em
w:kwijtscheld	M=Jg
w:können	M2@c
w:kündigen	Z?CM
w:kündigungsfrist	a@6I
w:l	37<u
w:l'abbonamento	<BZP
w:l'abonnement	H=I_
w:l'anno	WA>V
w:l'app	MF:b
w:l'avance	_<KF
w:l'envoi	>b?F
w:laat	W9?T
w:landlord	;UIa
w:lang	=-aR
w:langer	9;<m
w:las	HM"i
w:lassen	=?Hj
w:last	@7WU
w:late	EU=T
w:laten	?H>g
w:later	3B@r
w:laufzeit	Q6c?
w:laut	RB?a
w:lavorativi	I3Bn
w:law	>PXL
w:lease	VGa;
w:least	US6P
w:leest	7Ho1
w:left	D??d
w:lei	4Y4Y
w:les	8Q3g
w:lettre	bEMB
w:letzten	;<<m
w:ley	Fa;L
w:lift	KHCc
w:limite	82?t
w:livraison	U3Je
w:llegado	bKIA
w:lo	RJ.Z
w:locataire	_?BL
w:location	=CaP
w:loi	?QCY
w:long	_L?I
w:look	FE:m
w:loopt	T=SO
w:looptijd	XFm.
w:lopende	]IS@
w:los	0Y"d
w:luego	A<=o
w:ma	NV:P
w:maand	@KAf
w:maar	dA[9
w:mail	lQ@9
w:make	?94p
w:mancanza	Ca3W
w:massimo	C8?n
w:material	CMMa
w:may	5?@t
w:me	lX=5
w:medico	ED3q
w:meer	U7?g
w:meet	>GBj
w:mehr	a;QI
w:meld	@?=m
w:melden	=+Ey
w:member	WG@T
w:meno	Z@=O
w:merci	b_<8
w:mes	8CFl
w:mese	DC9h
w:met	S3LW
w:metton	MmM3
w:mi	e;P=
w:miete	XI?O
w:mijn	XE_;
w:mindesten	G?Cd
w:mindestlaufzeit	OEc8
w:minimum	:<aO
w:minsten	U?9X
w:mismo	J;VT
w:mit	P:D_
w:moet	UF=Z
w:mogen	>BCk
w:moin	X7DV
w:mois	PU_=
w:moment	.C5{
w:momento	2HGp
w:month	8EAn
w:mora	<34w
w:more	U?:_
w:move	D?Fb
w:muss	[:<S
w:más	9K5k
w:máximo	=@;o
w:médical	GJ@e
w:mínimo	T?aC
w:n	VgI8
w:n'a	F?UW
w:na	7S<a
w:naar	T;DT
w:nach	0[1b
w:nada	O[[?
w:nadat	HbJA
w:natural	Og0@
w:ne	I.3q
w:need	YC;N
w:nel	@]8O
w:net	?p03
w:netto	Aa;J
w:neue	>ECl
w:new	/<aS
w:next	AF;f
w:ni	<^;L
w:nicht	dOHA
w:niente	?C?j
w:nieuwe	TH=V
w:no	Z2SN
w:noch	=2Gl
w:nog	/]*b
w:noi	M?>a
w:noleggio	V@WH
w:norma	F@=k
w:nosotro	8?Jh
w:not	]X;E
w:noth	QE3_
w:notice	UG8Z
w:notifica	BbCB
w:notificación	NR@R
w:notification	L<Jd
w:notre	>U<Y
w:nous	aK?M
w:nouveau	6H;m
w:nouvell	GLAc
w:nuestra	TY?I
w:nuevo	a35_
w:number	WF@T
w:nuove	8LDi
w:nuovo	>F>l
w:nur	R7_F
w:nächste	eWD?
w:o	QX>O
w:obra	B<7o
w:oder	_9:a
w:off	9.Zc
w:offert	C?ST
w:office	f?I?
w:oficina	aVP@
w:oggetto	=:hD
w:ogni	I;.t
w:ohne	ScG>
w:old	GH;l
w:oltre	<a9I
w:om	2Q@a
w:ombudsman	HGJb
w:on	P6VS
w:once	@P@[
w:one	[G?O
w:only	?AaJ
w:ons	^-PI
w:onze	R>PP
w:ook	G;4k
w:op	QDbB
w:open	BE=k
w:opgezegd	:H<i
w:opnieuw	?B6q
w:opzegg	bK>F
w:opzeggen	j@:<
w:opzegtermijn	E4Ac
w:or	g@I>
w:other	aA<D
w:otro	^5PF
w:ou	Ge1J
w:oud	JJ8j
w:our	5ON^
w:out	J8H_
w:ouvrabl	A;Bh
w:ouvré	I1:n
w:over	KN>a
w:overeenkomst	GGd@
w:overmaken	LcN=
w:p	?KR[
w:paga	]/?Y
w:pagamento	7_:L
w:pagar	Ig<<
w:pagare	IaCC
w:pago	;R<W
w:paid	>X8Q
w:paiement	=P=Y
w:par	dIW:
w:para	aX:I
w:park	;A@q
w:part	X=ER
w:parte	T;XL
w:partei	NaGE
w:parti	XA@S
w:partir	4ODb
w:parviendra	E@If
w:pas	K.?d
w:pasado	A?SY
w:pass	J>Fh
w:passé	Dc;M
w:payable	IwE)
w:payment	@V<R
w:pendant	=6Ek
w:per	_-KQ
w:periode	aH@L
w:periodo	]@VC
w:permanencia	3@fH
w:pero	@;M_
w:person	ALGb
w:petit	DF7i
w:peut	4/9~
w:piano	>@?h
w:più	>^CR
w:plan	RC?^
w:platz	aHID
w:plazo	EKk:
w:please	MhAC
w:plus	D?Bf
w:podrá	J7?c
w:poli	Z>WF
w:por	gAT>
w:porque	]aW6
w:possible	=HBg
w:possono	?DHf
w:posto	S^6H
w:potenza	LBIb
w:pratica	JCHb
w:preaviso	f<7D
w:preavviso	b?BD
w:premie	D6:m
w:premium	=DP^
w:première	FBGc
w:prend	GDIe
w:presentar	F<Ai
w:presente	5s29
w:previo	_;?K
w:prezzo	;EM_
w:price	:IO_
w:prima	Y:ER
w:primero	C?;m
w:primo	W9<[
w:prior	ZH>O
w:prorogato	TI8a
w:prossima	aFBE
w:provider	BHFe
w:provision	@THU
w:préavi	m2*D
w:prévenir	6FBl
w:próximo	Tc^4
w:ps	@Di9
w:pued	9AAm
w:puede	<K7i
w:pueden	EJFa
w:puis	?URO
w:put	E@@c
w:può	72?t
w:période	:A^V
w:qr	LiK7
w:qualsiasi	>JJd
w:quando	2Z9X
w:que	M>NY
w:queda	I/WR
w:qui	e[M4
w:quien	aGDB
w:quindi	:U7Y
w:quit	CMMa
w:quota	X[?F
w:qué	>CRW
w:rappel	:SAY
w:rata	?CEg
w:rate	O9ZL
w:reach	PT>R
w:read	BFDj
w:recepción	GeBA
w:rechnung	:iC<
w:rechnungsdatum	OeN;
w:rechtzeitig	:GEh
w:recibo	;b5J
w:reclami	J@Ff
w:recommandé	hSG9
w:recommandée	kGR4
w:reconduction	O?RP
w:reconduite	YH_;
w:record	OI<a
w:recour	H?Ic
w:reken	UcV9
w:rekenen	@XLL
w:remain	VJ?T
w:remboursement	J=Ha
w:remplacé	ID9l
w:rendez	?@Hd
w:rendu	@8Fl
w:renewal	5P=k
w:renouvelle	_La:
w:renouvelé	UK:W
w:renovación	?DBg
w:rent	AN;d
w:rental	JBBa
w:renueva	fGV8
w:report	@;Hj
w:reposición	O8H^
w:rest	;EWQ
w:resta	@C;h
w:reste	F>Ce
w:return	I4Bj
w:richiesta	=:Cp
w:ricorso	I8Am
w:rien	:7?p
w:rinnovo	Q@]G
w:rinuncia	eKF;
w:rispondiamo	KBGd
w:ritardo	L?Eg
w:ritiro	Z7EO
w:ruht	IDMa
w:rule	RF@W
w:runs	aFW:
w:règlement	WYU=
w:réception	RU9R
w:réclamation	I;Dk
w:régler	DaGA
w:réponse	IDDa
w:résiliation	iB@<
w:s	d7X>
w:sa	RO@R
w:sagt	cLJ?
w:saisir	LE@f
w:salvo	bQAD
w:same	[G3S
w:sans	4HKd
w:sauf	c<ME
w:scade	UFg7
w:scadenza	^5SF
w:schade	G<Ei
w:schreiben	FfC>
w:schriftelijk	q3>;
w:schriftlich	]@SE
w:scritta	N[V@
w:seguro	>JXR
w:sein	aB;T
w:seit	C?@j
w:send	IT@S
w:senza	?UVM
w:sera	MH)g
w:service	M@=a
w:servicio	WP9O
w:shall	HGAa
w:shown	JCCa
w:sich	S4SU
w:sie	VM8U
w:siempre	=9Cm
w:siguient	:[=N
w:siguiente	RA@a
w:since	B>:n
w:sind	9KUX
w:siniestro	F::k
w:so	[;IN
w:socio	bHU=
w:sofern	ZGY?
w:soin	L9Ij
w:soit	XUV?
w:solito	J<;k
w:solo	]<PE
w:somme	B^X?
w:son	e.=O
w:sono	7QaD
w:sonst	YV<E
w:sont	8[:T
w:sous	MP:W
w:später	AIDe
w:staat	X=;a
w:stand	F>?i
w:standard	bGJA
w:statt	E8TV
w:stesse	aLEC
w:still	IG<f
w:stoppen	bBX<
w:stuurt	a=DH
w:su	L>UR
w:sua	XCa<
w:subject	B@4m
w:sul	fD3J
w:suo	WC8d
w:superada	JH:f
w:sur	NM5]
w:sus	GE@_
w:suspenso	DBHf
w:tag	CLEe
w:take	;,Ou
w:tard	LV0X
w:tardar	IA=e
w:tarif	@E=j
w:tarjeta	MHaB
w:tauschen	IEJb
w:tegen	^@4Q
w:tegenbericht	[J?N
w:tell	N9Ac
w:tempo	4UL]
w:ten	JL;a
w:tenemo	AGEb
w:tenzij	a?<L
w:term	BGm9
w:termijn	f@QA
w:termina	?;UW
w:terminate	?KLc
w:terug	F@Cf
w:tevoren	Y<5Q
w:textform	_C9P
w:than	E>7m
w:thank	KKAb
w:the	J?N]
w:them	GIHa
w:there	Va:F
w:there's	BLEc
w:they	[;2N
w:this	;VQT
w:ti	@E;h
w:tien	B>[K
w:tiene	:3Pc
w:time	Ia3S
w:toch	M<Ad
w:told	=A?h
w:tomador	VH=Q
w:ton	UCb<
w:tous	LAEe
w:tout	?27u
w:toute	a7VG
w:transcurrido	IY;Q
w:tras	Z<CQ
w:trascorsi	E6Ap
w:tribunal	HP>a
w:tu	R:^F
w:tutto	S8OU
w:término	aBa9
w:uit	>?Lc
w:uiterlijk	UJ<S
w:un	cT=C
w:una	K<RX
w:und	SFaB
w:under	;EVT
w:unles	kKF;
w:unpaid	Ia=K
w:uns	g.GF
w:unter	h>E?
w:us	S4:b
w:use	BIHd
w:uso	LEd>
w:uw	L.N]
w:va	a7AT
w:vale	>SXJ
w:vanaf	<V4[
w:vanno	R?>a
w:vanzelf	B@k9
w:vast	??aI
w:vence	[C^=
w:vencimiento	Ze,?
w:vengono	HABg
w:verhuurder	5ICm
w:verlängerung	BE8h
w:versement	@aBE
w:verser	JlI3
w:versé	B:Fh
w:vertragsende	QCAa
w:vi	XW];
w:via	a4ZC
w:viene	X:9Y
w:vigencia	PAg:
w:vigente	=DYS
w:vigueur	JIAb
w:vincolo	?DYM
w:visit	=GEd
w:vol	Z9TN
w:voldoen	NaN?
w:volta	>H9p
w:vom	J,Nc
w:voor	L0aI
w:vooraf	HS8Z
w:voorhand	fA;B
w:voortgezet	QI4d
w:vorher	O3EZ
w:vos	O/Af
w:votre	["e?
w:vraagt	@8Fo
w:vuole	gBO:
w:vóór	PJ9]
w:wait	ZI:S
w:want	kE=9
w:warn	IFAa
w:warranty	KGBc
w:was	77P^
w:we	S>5_
w:we'll	2X[J
w:weer	O=C^
w:weiter	K@F^
w:weitere	DHBe
w:wenn	YQ:O
w:wer	U=8U
w:werden	>T<^
w:weten	O89[
w:where	MI?_
w:which	F?O]
w:who	dZ;@
w:wie	TL.Y
w:will	?MI^
w:winter	[Id7
w:wir	?a9X
w:within	9V<Y
w:without	CY<V
w:wollen	fHJ;
w:worden	O,4m
w:would	GJ?a
w:writ	_<MI
w:written	cC<G
w:während	KCHb
w:x	?B2o
w:ya	O5MY
w:year	t@L/
w:you	E9Va
w:you're	KBaC
w:zahlung	@^GI
w:zeggen	QX6P
w:zelf	H?Ha
w:zich	M;<b
w:zij	OK9^
w:zijn	V^6E
w:zonder	HG9d
w:zu	/_4X
w:zugang	E]@H
w:zum	qM;7
w:zur	9E?i
w:{x}	O9kD
w:¤	1UNY
w:à	Y[;J
w:ça	LX<X
w:è	N3M]
w:écrit	R9UN
w:été	33][
w:être	G+Au
w:überweisen	=fI>`,
};
