// Written by tools/last-days/learn.mjs.
import type { LearntTable } from '../learnt-signs.ts';

export const LINE_TABLE: LearntTable = {
  scale: 0.06535,
  lines: `!	J?Ia
! !	8B0r
! _ #	eH5E
! _ wessl	WHU?
! _ ¤	:HU[
! dachdeckerei	WHU?
! dachdeckerei wessl	WHU?
! ¤	_>2S
! ¤ #	gH6B
! è	DEj8
#	PDDf
# !	<KFe
# #	XI?V
# # #	[?;Y
# # %	?I9l
# # :	K:UU
# # ;	>I6o
# # ?	IM7k
# # account	Bc:F
# # acompte	AFe?
# # al	II5j
# # amount	BLAc
# # apr	>LNb
# # april	bC>A
# # au	@BSY
# # b	BILa
# # balance	(Caa
# # betaalwijze	jLI6
# # by	C^?G
# # cash	aD;C
# # chq	UFc0
# # con	IM8d
# # cover	aM<G
# # cuota	8??l
# # da	DMa=
# # days	4DJl
# # debe	HGe9
# # dec	8K@j
# # del	?>7p
# # dernier	HM@b
# # do	_I;V
# # du	=9:q
# # e	>K@f
# # el	EH@_
# # en	XB?N
# # ersetzt	Fa?G
# # est	DN9a
# # eur	0=g@
# # f	=D@g
# # feb	.MEr
# # grazie	1H^]
# # h	=JGh
# # importo	:EEg
# # instalment	<LIh
# # is	XD:Y
# # jan	6MFm
# # june	9JAf
# # kr	4JNm
# # kwh	EJFd
# # la	V@CT
# # las	ZL=K
# # last	YI>K
# # m	CMFc
# # mandate	mK76
# # march	hD@:
# # may	=NId
# # merci	@KL^
# # mode	iFC8
# # month	:NBg
# # no	Ja>F
# # non	c@6[
# # not	9JNX
# # op	^I=F
# # openstaand	6aZ<
# # or	?JAd
# # pagare	@GaK
# # pague	G@aC
# # par	J@WQ
# # patient	aJT?
# # pay	=K^L
# # per	GH@c
# # periodo	?LIf
# # please	@EOa
# # por	dJM7
# # pour	P[<S
# # prima	=DS[
# # prime	A=cD
# # prélèvement	TI3R
# # période	BNMa
# # quote	IMa?
# # rata	;NIg
# # saldo	[B7W
# # se	aA7V
# # second	CMIa
# # solde	>XBa
# # t	;G@l
# # te	VL;W
# # this	JaA>
# # ticket	?L^L
# # tot	EJGa
# # total	CFDb
# # u	?IBf
# # uhr	8FCg
# # und	=NDh
# # uur	O;Ba
# # van	HD@c
# # vervaldag	AI@b
# # vom	C@3j
# # we	EJCb
# # will	@JIa
# # wordt	aF9D
# # y	RB@X
# # zahlbar	?L@d
# # zero	,HAt
# # ¤	g>)J
# # è	@aY2
# % #	CI?h
# % :	=CDe
# % a	<>_R
# % d'escompte	DI?b
# % de	8C[Q
# % del	ALh8
# % den	;Mf=
# % der	MEf7
# % des	CDg6
# % la	9Fj8
# % mehrwertsteuer	FBAf
# % mwst	EGDe
# % of	D@k7
# % on	:G]R
# % p	KL=b
# % par	fF2J
# % penalty	?H?k
# % per	?ASU
# % por	^BZ1
# % receiv	?OJa
# % resto	9@k7
# % skonto	=CUQ
# % totale	CWR7
# % van	HF_?
# % you	VKZ/
# % zu	GFi8
# % à	FMBa
# :	a9KO
# : #	_=(^
# : :	ANAf
# : addebito	aNBB
# : al	[FJ=
# : balance	NJc2
# : cambio	rF1/
# : change	mE26
# : da	>Gn0
# : declin	AL;f
# : entregado	>>n2
# : gracia	=Oe?
# : le	AM@b
# : less	YKO=
# : n	>MMe
# : nog	NMY<
# : office	FKAa
# : online	^Na3
# : open	YJS,
# : pagato	QGX;
# : paiement	WGP<
# : payment	aJW;
# : recibido	OEa3
# : rendu	hD=9
# : residuo	aGN>
# : resta	[KR8
# : resteert	[FJ=
# : resto	qG&7
# : saldo	bMI<
# : solde	hJ5C
# : somme	ZLP=
# : su	:OcK
# : versamento	8cQ6
# : ¤	ME?^
# ;	9K=n
# ; le	aO@M
# ; please	H[?R
# ; the	=KaH
# ?	EIAf
# _ #	]B8c
# _ %	?I9l
# _ :	@@Hj
# _ ?	YH<Q
# _ a	S5WO
# _ ab	HD4c
# _ abgebucht	aFP;
# _ abgelehnt	:Hd@
# _ abona	fJ8?
# _ abonnement	@JGc
# _ abril	X9?S
# _ abzug	?G9l
# _ acconto	4@jD
# _ account	8aML
# _ acompt	8LRc
# _ acompte	9EaH
# _ addebito	eF2D
# _ af	hIL8
# _ after	6IQ]
# _ agosto	^<OE
# _ al	?AU]
# _ alla	^?IC
# _ alle	AHDa
# _ alleen	AKaF
# _ als	DWe8
# _ am	a2/^
# _ amount	8OXW
# _ annullata	IaQ:
# _ annulé	M>^T
# _ ante	E=UV
# _ anterior	AMFa
# _ anual	FL>b
# _ aplicado	=MXT
# _ appel	>LIe
# _ appli	>DcO
# _ apr	>I@j
# _ april	aA5G
# _ aprè	]B3a
# _ arbeid	F>Cg
# _ are	N@ZH
# _ as	Oc<@
# _ at	?J8q
# _ au	<;Sa
# _ aucun	EaGA
# _ auf	=;[P
# _ aufgehoben	DdI3
# _ auto	9M@i
# _ automatico	eMF<
# _ automatique	HL;a
# _ automático	FN=]
# _ autorizzata	_:L;
# _ avant	A;[Q
# _ avec	FK@a
# _ avril	fHD=
# _ b	:BBp
# _ balance	Iga)
# _ bankgebühr	IJb>
# _ bar	;KaH
# _ be	bJ9N
# _ bedrag	?HBb
# _ been	SL]?
# _ begleichen	DFl1
# _ bei	1?dH
# _ beitrag	:H@g
# _ bekommen	SD9[
# _ belast	aM@H
# _ belastet	hA9=
# _ belastung	XJY@
# _ bereit	=AGa
# _ betaald	?;Rb
# _ betaalt	^L8^
# _ betaalwijze	jLI6
# _ betalen	G?Ff
# _ between	FMDa
# _ bij	<BSX
# _ bill	W<FO
# _ bin	>KL_
# _ binnen	<DaV
# _ bis	^;U@
# _ blijft	FKd<
# _ boete	IJd;
# _ brutto	@IaB
# _ btw	KG@^
# _ buchen	rE91
# _ by	NTZ?
# _ c	?>;o
# _ cada	gLA<
# _ cambio	nA28
# _ cargo	WI/Z
# _ carta	_L>G
# _ cash	_D6F
# _ cet	H6dC
# _ cette	?aBL
# _ cfa	FJEa
# _ change	mE26
# _ chaque	LL]=
# _ charg	VA]@
# _ charge	OV5V
# _ che	FaFH
# _ chf	MA.l
# _ chq	UFc0
# _ chèque	DK5i
# _ claim	c=<@
# _ client	AKaI
# _ cliente	IK?b
# _ clos	<ZDO
# _ come	cFR>
# _ compresa	6EEm
# _ compte	=MHc
# _ consommation	@GCe
# _ conto	aH=E
# _ contributie	<IY]
# _ cool	GZQ@
# _ cost	ALGa
# _ cotisation	?@XR
# _ cottag	DHHa
# _ courant	8F@i
# _ couvert	UA;V
# _ credit	aR@B
# _ cuota	,_CU
# _ d	c@4R
# _ d'escompte	DI?b
# _ da	6NcJ
# _ daarna	FL9h
# _ damit	bF?E
# _ dan	GJAa
# _ das	aH<P
# _ date	SI9[
# _ days	1?Bt
# _ dd	RL_=
# _ debit	Ya:H
# _ dec	GE<c
# _ december	;HAg
# _ declin	*?nA
# _ del	84Oh
# _ della	=KUS
# _ den	/KTb
# _ deposit	AI5k
# _ der	=3Ma
# _ dernier	DM;h
# _ dernière	>G_J
# _ des	7>W]
# _ desde	YI[@
# _ deuda	@Y;a
# _ deze	GTa7
# _ di	XO@P
# _ diciembre	<C>j
# _ die	9JTY
# _ diferencia	:LdI
# _ differenza	9Mg=
# _ direct	kL:;
# _ discount	9k/=
# _ do	aH:]
# _ domiciliër	aMG?
# _ door	@JHa
# _ dopo	A@YL
# _ dovuto	TY:J
# _ du	=4Jf
# _ due	N;[I
# _ durch	<CcN
# _ dès	>J]L
# _ débit	c?P<
# _ débité	iI;<
# _ déduit	=>P[
# _ día	DFCb
# _ e	LT)m
# _ each	JJ?a
# _ ein	b?:K
# _ ella's	XL[@
# _ emitida	EHGa
# _ en	J=J_
# _ ending	xI4+
# _ enero	YH8U
# _ enfant	=cH>
# _ ensuite	GLBa
# _ enthalten	<@:h
# _ entregado	=>l<
# _ entro	;FL^
# _ erhalten	O>h6
# _ ersetzt	9X8_
# _ est	;:]U
# _ esta	6iP2
# _ este	FX>[
# _ estg	HJ>b
# _ et	Z]6L
# _ eur	'.eK
# _ euro	^A?J
# _ every	?KeC
# _ exigible	VC;R
# _ f	@<Ig
# _ faccia	lF5=
# _ factura	WX8W
# _ facture	5ELf
# _ factuur	a2SC
# _ factuurdatum	@LEb
# _ falta	6GcL
# _ fattura	@?>e
# _ febrero	^F2S
# _ february	d@CB
# _ fecha	TK6Y
# _ fehlt	BECb
# _ fin	<JaK
# _ fine	4De@
# _ first	VC>R
# _ for	H8X]
# _ forfait	<LBf
# _ forma	kKA6
# _ fr	CCBb
# _ frai	<B:l
# _ from	aD>H
# _ full	VTT;
# _ fund	CIIa
# _ further	lB:;
# _ fällig	V<HR
# _ für	aE/a
# _ gas	CGCg
# _ gasto	28XR
# _ geen	TB;a
# _ gelöscht	KbG9
# _ genoeg	bNB@
# _ gesamt	?IEc
# _ geweigerd	<KdC
# _ geïncasseerd	cK;D
# _ già	.cAZ
# _ gracia	DDi>
# _ grazie	5GbP
# _ h	UF8[
# _ ha	:DYZ
# _ haben	6UbE
# _ haga	dGF:
# _ hard	cLI>
# _ has	<^IN
# _ hasta	BKDg
# _ have	6DPj
# _ heathrow	?KGa
# _ het	UD4]
# _ hiermit	HHb8
# _ hold	HNFa
# _ holen	aMD?
# _ house	GD?b
# _ hábil	BK>c
# _ i	?F7k
# _ ich	Q?<a
# _ id	bH8D
# _ ihnen	_D:K
# _ ihr	OH=]
# _ ihre	IJ=c
# _ ihrem	XI8R
# _ il	N4Ea
# _ ils	EBg9
# _ im	Q=a?
# _ impayé	@Ja?
# _ importe	=IFe
# _ importo	?8Tb
# _ in	K4Ib
# _ incasso	XA9X
# _ includ	FM<f
# _ incluido	FJAa
# _ ingetrokken	6^b4
# _ inkl	FEAb
# _ insoluto	3FCk
# _ instalment	1a4X
# _ insurance	=NDg
# _ invoice	aWM;
# _ is	5UZN
# _ isapre	aK<L
# _ issu	>TIZ
# _ ist	=LL_
# _ iva	aA4N
# _ jan	;JBm
# _ january	ID<a
# _ je	3CJk
# _ jour	DLCd
# _ juillet	DKEa
# _ july	=L=h
# _ june	SI<Z
# _ juni	>MaP
# _ junio	TWS@
# _ jusqu'au	BL9i
# _ karte	a>S3
# _ keine	GfG:
# _ komt	I[L?
# _ kosten	/R[O
# _ kr	4JNm
# _ ksh	ALLa
# _ kwh	@E>j
# _ l	FBBe
# _ l'importo	C@f<
# _ la	>QFa
# _ lane	?HHf
# _ las	XJ<O
# _ laste	;JGf
# _ lastschrift	NE9Z
# _ le	X-LV
# _ leave	dIAB
# _ lectura	@J@h
# _ left	@C_M
# _ los	7BeO
# _ m	9DaM
# _ maak	?N_H
# _ maaltijden	;JbE
# _ mag	>FMa
# _ mahnkosten	?I>e
# _ mai	7IWU
# _ mandate	nDK1
# _ mandato	dJB?
# _ march	nA<7
# _ mars	LE@]
# _ may	SK>W
# _ mayo	X[F@
# _ mededel	EMJa
# _ mehr	8DP]
# _ mehrwertsteuer	FBAf
# _ mei	8IdE
# _ mensualité	_NU>
# _ mese	^IQ>
# _ met	7IHd
# _ miete	;LS[
# _ mill	BKLa
# _ mislukt	;GBb
# _ mode	iEA9
# _ moet	BKj5
# _ mois	aHM7
# _ monatlich	<JaC
# _ money	?ZEO
# _ montant	ND6]
# _ muss	GMBa
# _ mwst	DGAg
# _ möglich	YKc8
# _ n	[;?T
# _ n'a	<H]S
# _ na	@J/s
# _ nach	_H8P
# _ nachzahlung	8GGd
# _ namur	BJJa
# _ natural	@DOW
# _ ne	<Qc5
# _ nebst	JI?b
# _ neu	I<dB
# _ new	4Cs6
# _ next	aCCC
# _ niet	9aLP
# _ no	Ck5F
# _ noch	M8J]
# _ nog	DDIa
# _ non	RV5]
# _ none	EJHa
# _ nostro	DNi5
# _ nota	Bb8K
# _ noth	A_?J
# _ notice	KCaD
# _ nov	?FGa
# _ novembre	GJFa
# _ now	2<hE
# _ o	CI4k
# _ octubre	aIH<
# _ oder	WD7O
# _ off	aE;M
# _ office	@HAd
# _ ohne	IG+q
# _ oltre	NN<e
# _ om	BH>f
# _ on	Z?IQ
# _ onderhoud	bMF>
# _ one	Ha>F
# _ online	aMa3
# _ ons	AN>f
# _ op	S4&g
# _ openstaand	-e[:
# _ opnieuw	^J=K
# _ order	fL9@
# _ ore	MI@a
# _ otherwise	ENFa
# _ ou	[M;Q
# _ our	?DJa
# _ out	RS7Q
# _ outstand	=E_E
# _ overmaken	@IaL
# _ owing	WE=R
# _ p	FI<f
# _ pagabile	DFh;
# _ pagado	7MAj
# _ pagamento	kHL5
# _ pagar	7GVb
# _ pagare	1NZW
# _ pagata	ZLU7
# _ pagati	2MhA
# _ pago	_@2K
# _ pagopa	CK=c
# _ pague	GDaC
# _ paid	>HOc
# _ par	[87Y
# _ para	38Dh
# _ park	CMHa
# _ part	]C8V
# _ past	EI<f
# _ pay	@<bP
# _ payable	4;T]
# _ paypal	fID9
# _ penalty	>I?m
# _ pendient	,@h@
# _ per	<6Ki
# _ plan	RJ>T
# _ plazo	?KBh
# _ please	EOaB
# _ plus	YH;Z
# _ poi	AJ<f
# _ por	^7U@
# _ pour	PE8f
# _ preleveremo	eL;B
# _ premium	?CaF
# _ price	dKG>
# _ prima	5=TY
# _ prime	A=cE
# _ pro	=a<Q
# _ property	AIFb
# _ prossima	5LhA
# _ provision	=E@k
# _ prélevé	fLB;
# _ prélèvement	AC-f
# _ prévu	TB9S
# _ próxima	5KeB
# _ période	BNMa
# _ quarter	?M:j
# _ que	=YCa
# _ queda	E9ZQ
# _ questa	PYP<
# _ qui	OM[@
# _ quota	3X^F
# _ quote	JMa@
# _ r	<FFh
# _ rata	RE9S
# _ rate	=J@i
# _ read	7HLk
# _ rechnung	=BWY
# _ recibido	NE[5
# _ recibo	XGc;
# _ refus	>MUW
# _ rejeté	:EIb
# _ reken	8FeQ
# _ remain	Cf9<
# _ rendu	hC<9
# _ rent	9NEi
# _ residuo	V?PK
# _ rest	@AfC
# _ resta	VGX;
# _ restano	7Hj<
# _ restant	lL1N
# _ restbetrag	_EH>
# _ resteert	XCO<
# _ restent	@GUU
# _ resto	a>]0
# _ retenue	aLE=
# _ rise	CJLa
# _ risico	@M]J
# _ risulta	DMAa
# _ row	?DIg
# _ rs	9@h<
# _ règlement	bL?D
# _ s	DE6h
# _ saldo	R:YB
# _ sans	>EUY
# _ sarà	bI=N
# _ scadenza	:HXa
# _ schadevergoed	<48j
# _ schriftelijk	MH<d
# _ sdd	?L^V
# _ se	Y;7^
# _ seconda	@MGa
# _ segunda	EDBd
# _ segundo	BJDa
# _ semestre	<G@j
# _ senza	II@a
# _ septiembre	dL8J
# _ sera	oI89
# _ seront	gL=?
# _ si	RI,c
# _ sich	Ob8I
# _ sie	YV=M
# _ since	@M]H
# _ sind	BJ;f
# _ skonto	=CUQ
# _ so	AOFa
# _ solde	R8OT
# _ sont	II>a
# _ sous	GKCa
# _ spätesten	CMEb
# _ st	AKJc
# _ staan	GCf;
# _ staat	DHBc
# _ stato	XFV8
# _ still	:FIe
# _ storten	GK:d
# _ street	?CCf
# _ student	*InE
# _ su	K>4i
# _ sulla	bKA?
# _ suma	9JaJ
# _ summe	CFKa
# _ suo	UEa;
# _ t	9F?g
# _ take	DN>f
# _ tarjeta	=K;g
# _ taxe	aD@E
# _ te	'PaM
# _ ten	;ICh
# _ term	EMIa
# _ teruggeleverd	FJbA
# _ that	HMEc
# _ then	OE?X
# _ there	S5XH
# _ through	UN=V
# _ ticket	7AN_
# _ tier	<H?e
# _ today	GGaC
# _ top	kJ<4
# _ tornato	7Jg?
# _ tot	N@PU
# _ total	/R8r
# _ totale	9?bV
# _ toujour	MGi6
# _ tps	@GEb
# _ trimestre	BJ@c
# _ ttc	PD>]
# _ tva	BJFa
# _ tvq	BHFb
# _ tweede	SL?R
# _ u	0>eS
# _ uhr	2ECl
# _ uitgevoerd	9@cG
# _ un	GL7j
# _ und	BG8h
# _ unpaid	4>eE
# _ us	OG@_
# _ ust	DGDb
# _ uur	O;Ba
# _ uw	N;PR
# _ v	8UKT
# _ van	h<LD
# _ vanzelf	jNH3
# _ vence	>FbG
# _ vencimiento	(G7t
# _ verbleibende	ADm5
# _ verrechnet	NCb8
# _ verrekend	>Eh:
# _ versamento	3cNC
# _ versare	34bP
# _ versato	gO7F
# _ versement	0B9v
# _ versicherungsteuer	DJHa
# _ vervaldag	;H>g
# _ vervallen	eD8F
# _ via	_C2Q
# _ vidange	=KDa
# _ vielen	9K_K
# _ visa	mJ:4
# _ visit	@HJc
# _ visita	<IFc
# _ voldoen	<JUW
# _ volgende	7KfC
# _ vom	F:e<
# _ von	ECl.
# _ voor	N<]E
# _ vorher	IEa?
# _ votre	a?DL
# _ vto	0H>n
# _ vóór	IK:g
# _ waarvoor	CKa3
# _ was	G>]T
# _ water	@MId
# _ we'll	DICe
# _ week	aHW<
# _ weer	ZF@R
# _ were	;I]L
# _ which	2=bQ
# _ wij	]]6I
# _ wir	Xf&I
# _ wird	S^-P
# _ wordt	W?aD
# _ x	HH=d
# _ xx	:HHg
# _ y	J<?b
# _ yard	IHGa
# _ year	:JVW
# _ zahlbar	3GWU
# _ zahlen	:GNZ
# _ zahlender	BLDa
# _ zahlung	8K=h
# _ zelf	@IbB
# _ zero	h2"Z
# _ ziehen	cU@:
# _ zijn	9=WW
# _ zu	/5Qb
# _ zum	oD55
# _ ¤	e?:S
# _ º	Z>AK
# _ à	G?Na
# _ è	7WMX
# _ échue	@GGb
# _ échéance	H:XT
# _ último	?LGc
# _ über	?OD_
# _ überweisen	aH>T
# _ überweisung	eD;;
# a #	.A]R
# a cuenta	9KW[
# a estg	HJ>b
# a m	AK?g
# a month	]JY7
# a pagar	@JEb
# a saldo	J?a.
# a suo	PId<
# a week	aHY;
# aan	;M?h
# aanmaningskosten	IJ?a
# abgebucht	bLBB
# abgelaufen	;Ef;
# abgelehnt	/Dj@
# abgelesen	EHLa
# abr	DI@e
# acconto	=K8i
# account	;_9U
# account #	CGBj
# acompte	;FdE
# actual	DNIa
# addebito	YH=L
# addebito automatico	bMG=
# admin	CLHb
# administratiekosten	>E[N
# af	nB76
# afgeschreven	aKBK
# afschrijv	nIB3
# after	5FaI
# afvalstoffenheff	EKHa
# al	6GAu
# al #	:G;v
# al betaald	:NRZ
# alla	>Ib@
# alle	>ICf
# alle #	BIFb
# already	C@^O
# altdorf	EFIa
# am	KH>b
# am #	dH=D
# amount	JG3h
# amount due	MK<c
# an	M?8f
# and	PO>Z
# and #	<HGj
# and is	CKCd
# and it	>Ec@
# and the	ZE>P
# and we'll	@LJb
# and you	>a?J
# annual	CMHc
# annulé	LPV=
# ans	=A5n
# ante	CE9j
# ante del	GKAc
# août	W=[<
# août #	3F>n
# aplicada	F7h9
# appel	LJDa
# appli	86ZX
# apr	aS/F
# apr #	VT?I
# apr :	cJ6F
# april #	Z>5T
# aprile	_MR?
# aprile #	EG6i
# are	8BZX
# assessment	CLBb
# at	>LAj
# at #	CNKb
# au	=B]T
# au #	C@XT
# auf	SX7V
# auf das	KIAa
# aufgehoben	CaA@
# aug	XG?L
# aug #	XG?L
# august #	RD0a
# augustu	C=L^
# aus	?F8f
# ausgeglichen	dC:>
# automatische	XH@Q
# autr	DLaD
# autr client	DNb?
# avril	J==^
# avril #	GC8a
# avviso	Y@AO
# año	@LEb
# b	DV<[
# b #	CJMa
# bags	;EBg
# bal	*Ch=
# balance	M:SO
# balance due	ZF?W
# balance ¤	aMZ+
# bank	@KCf
# bar	f>7?
# base	<ILf
# bedrag	4A<n
# bei	9@.r
# beitrag	=>Ed
# belast	jB,=
# bereit	;EbC
# besten	eLA9
# besten dank	eLA9
# betaald	ANaK
# betaalwijze	qKH/
# betalen	:FNY
# betrag	;ET]
# bezahlt	^F;U
# bij	#BaU
# bij ons	BOAc
# bill	X@BL
# bis	8VFZ
# bis #	8WHW
# bitte	S<VQ
# bitte nicht	cAAC
# blijft	B7i>
# blijft staan	GCf;
# bonifico	5IOd
# bridge	;KGh
# btw	?GEe
# bus	DIMa
# bus #	DIMa
# busines	KN@a
# by #	8JOa
# by card	CKbN
# by direct	aMDA
# c	9=;r
# c c	LKAa
# call	=U?^
# card	hJB:
# card ending	fLE<
# cargo	QF?W
# carta	cE<@
# cash	fCN9
# cash or	JNCa
# charg	cI3F
# charg courant	CNJa
# charge	5aNO
# charge is	DbCC
# check	dJ7D
# chf	V>9T
# chf #	V?:Q
# chq	UFc0
# chq #	UFc0
# clear	BZ@a
# collection	_L?B
# come	lF5;
# comme	cH>C
# como	bF7Q
# con	N@:a
# con addebito	dME<
# consumo	=KKg
# contanti	gD?;
# copay	ULU@
# cost	>MIc
# could	>IbB
# could not	>Ic@
# cover	dD8G
# cr	;BSY
# cuota	8?=m
# cuota #	>FFf
# current	4H_O
# current charg	6J_M
# cvf	DBIa
# d	<>Hg
# da	'*jP
# da pagare	8@aS
# da versare	34bP
# dagen	ABIb
# dagen :	JN@a
# dagen na	EK8j
# dagen over	aIK?
# dan	FK?b
# dankend	,BhF
# dankend erhalten	/FiB
# dat	?M]R
# date	AIGd
# dated	Ag5>
# dated #	Ag5>
# day	?WFX
# day cool	GZQ@
# days	0VPY
# days #	FKDc
# days after	MK:f
# days and	C^U@
# days for	FK?a
# days in	KG:g
# days net	FM=c
# days of	HFGa
# days to	MN>b
# de	^H;T
# de #	34Rk
# de abril	X9?S
# de agosto	^<OE
# de cada	cMBA
# de chaque	LL]=
# de diciembre	AC>g
# de enero	YH8U
# de febrero	aG2R
# de junio	TWS@
# de mayo	X[F@
# de octubre	aIH<
# de rest	>KaE
# de septiembre	dL8J
# debit	mC>3
# debit #	eE?;
# dec	JE;a
# dec #	TE<S
# dec thank	INf7
# december	JJ1f
# december #	LD7c
# december and	@BHh
# declin	6>q/
# del	QQ5X
# del #	OU8R
# del mese	aIR?
# den	=GCe
# denegada	;?k/
# deposit	=H@i
# dernier	GM@c
# dernière	UGa>
# des	dCF=
# dgn	cKI;
# dh	;C>h
# di	W;6_
# di #	WC8V
# dic	/F3z
# dic #	5I:q
# dicembre	AM>f
# dicembre #	JE?a
# dicembre quota	H]R6
# die	T4SQ
# disdetta	;><f
# dm	=Xc<
# do	NU5a
# do not	bZ7=
# door	<DRX
# door u	DKh7
# dopo	5LeJ
# du	MM9d
# du #	4>3u
# du mois	^HO4
# due #	GK9o
# due by	NO8i
# durch	gB:9
# débitée	n>17
# débitée de	dH=?
# déc	5IMm
# décembre	<E?o
# décembre #	=I7q
# décembre nous	Hd8B
# déduit	A=Db
# días	2=Oe
# días a	GN>c
# días de	JM>a
# días fecha	KN8g
# días hábil	BK>c
# días natural	@DOW
# días para	JL?a
# días y	KIb@
# e #	CGJa
# e del	IJCa
# e genoeg	bNB@
# e geïncasseerd	cL<E
# e mensualité	YNV@
# e semestre	BIBc
# e termijn	1LEp
# e versement	AE<i
# e échéance	a@W5
# each	=?XS
# each and	?L^J
# eigen	@M]J
# eigen risico	@M]J
# ein	ZB4V
# eingegangen	aECD
# eingezogen	fHC=
# einzug	mC?0
# el	Fd?H
# el #	BfE9
# emessa	ABFa
# emessa il	ABFa
# en	O88f
# en #	EGEa
# en moet	BKj3
# en ¤	=NcC
# encaissée	XFc5
# ene	Q@6U
# ene #	SB;Q
# enero	FJCa
# entro	EI6k
# entro il	IJ=d
# er	G?Ka
# er avril	fHD=
# er janvier	CJEb
# er juillet	DKEa
# er karte	a>S3
# er mai	EL:g
# er trimestre	?LBd
# er versement	;LJf
# erlassen	DbB;
# ersetzt	Ag9E
# es	=MCc
# eseguito	dG6M
# est	?MJ[
# estimat	=GFi
# et	P>RQ
# et #	ALEc
# eur	@KPX
# eur #	^6)J
# eur :	aN?@
# eur au	IJi7
# eur fällig	;J5l
# eur tag	XJR=
# eur zahlbar	IO6j
# eur zu	EMCa
# eur zum	lG;5
# euro bitte	FMc?
# euro che	LbH8
# euro da	@E9g
# euro non	@c=F
# euro voor	WL]8
# exces	<JQZ
# expirée	7Aj8
# extra	GKBb
# f	7_IL
# f #	Id<<
# f cfa	FJEa
# factura	U?;a
# facture	9J>f
# factuurdatum	BKEa
# fail	HNEa
# fail which	HNEa
# fall to	BNaC
# fattura	<[3Z
# favor	GDc@
# favor de	GDc@
# feb	QB3[
# feb #	MI2Z
# febbraio	aL*I
# febbraio #	Y?2S
# februar	YU?I
# februar von	cJB?
# februari	^@6P
# februari #	U>1V
# februari en	=LCd
# february	ZJ7S
# february #	^H8N
# february and	4aBM
# fecha	ZH@K
# fecha de	[H?J
# fee	GCcA
# final	=BW]
# first	JH8e
# folio	BKIa
# folio #	BKIa
# for #	^HY<
# for each	EMHa
# for ella's	XL[@
# for you	7JZU
# for your	>XCX
# for ¤	XK>T
# forfait	ANEb
# forma	pIA0
# forma de	pIA0
# fr	VE;W
# fr #	VE;W
# frai	CD?g
# frai de	EEAd
# from #	:NaK
# full	?TBa
# fällig	YE2R
# fälligkeit	aK@O
# février	WL*[
# février #	>B3r
# février et	Z^;:
# für	_C?N
# gaat	eKA@
# gaat op	cLBA
# gal	:GJh
# gb	>C@f
# gebühr	<@d@
# gen	CJCc
# gen #	DKFa
# gennaio	a=1R
# gennaio #	PE-]
# gesamt	=ILe
# geschlossen	GC<c
# geweigerd	4Dg?
# gewähren	NN?a
# gewähren wir	NN?a
# geïncasseerd	iJQ0
# gg	:EEc
# giorni	:?XU
# giorni :	FN?a
# giorni al	HGb?
# giorni dalla	>EIa
# giorni data	EJb@
# giorni di	XJ9^
# giorni prima	KK<d
# giorni può	OO?a
# giugno	aa?7
# giugno #	^99H
# già	^@N:
# go	ZI@K
# goes	iI<>
# graag zelf	CLaF
# gracia	ZCT?
# grazie	1H^]
# grazie !	;NEf
# h	;Aa]
# h #	;JVd
# h avant	I<p/
# ha	;D>k
# haben	6@Na
# haben wir	7BQ_
# has been	OM_?
# hasta	ILFa
# hat	@a<G
# have	dG?>
# hebben	:a:^
# hebben wij	=b=W
# heur	5_JD
# heur à	JFa>
# hier	C_@I
# hkm	AHKa
# hoeft	DdD9
# hoeft niet	DdD9
# hoja	IDFc
# honorair	>DH^
# hora	F?bH
# hora a	MK>b
# hour	<=eH
# hour :	OHb?
# hrs	I7YT
# hst	DHGb
# i	VE<^
# iban	bKD@
# if	JLCb
# ihre	CE=c
# il	YA,a
# il #	aNKA
# importe	:GBj
# importo	Oa9K
# in	QQ=a
# in #	<LEf
# in credit	f:E>
# in full	[[D<
# in the	ZJ@P
# incassata	gHW.
# incasseren	hE=<
# incasseren we	bHG=
# incasso	^B=H
# incassokosten	=FRR
# instalment	4IeB
# instalment #	;LJi
# insurance	BMGb
# interest	BLCg
# invoice	GG>f
# is	?>S_
# is due	7DWU
# is for	D=m5
# is geweigerd	<KdC
# is now	>BVQ
# is open	=Lc?
# is paid	NN:e
# is ¤	EMDa
# issu	Ea?L
# ist	9JTU
# ist noch	F>WN
# iva	aC9J
# iva #	AKLe
# j	_H>F
# jaar	;G:m
# jahre	G?;f
# jan	T=RO
# jan #	[@b>
# jan :	6A7o
# januar	DbW3
# januari	TF+a
# januari #	TA:X
# januari de	<MIb
# januari van	dKB>
# january	QI>Z
# january #	WG<[
# january please	@HZN
# janv	^H<G
# janvier	_>9Q
# janvier #	SC1Z
# janvier et	gMD;
# janvier pour	R?[>
# jour	(F1|
# jour :	=McA
# jour aprè	IM:f
# jour de	JA?h
# juillet	TK@Y
# juillet #	DMCb
# juin #	MD9a
# jul	7EX[
# jul #	=HDe
# juli	T0SK
# juli :	<H8i
# july #	?H:r
# jun	oB:4
# june #	?Q0o
# june and	SKa;
# juni	[UZ1
# juni #	Q85]
# juni :	C3aK
# juni tot	HFa@
# k	9?@j
# kassenzeichen	@]GK
# kd	CFFb
# kg	5A@i
# kl	<GDj
# km	=E>l
# km h	FHDc
# komt	@cG<
# konden	>KOY
# kontant	^BY1
# kort	4DjA
# kosten	?CAf
# kr	P?9a
# kr #	^J<E
# kr by	BMOa
# ksh	>OOb
# ksh #	>OOb
# kva	E>Ec
# kw	BEAf
# kwh	<DIi
# kwh :	HJDa
# kwh teruggeleverd	FJbA
# kwijt	Cf7<
# kč	9EJk
# l	2a.k
# l #	=d2S
# la	V@?Y
# labour	BGHc
# las	VI:S
# las #	ZL=K
# last	TJ>S
# late	<FRW
# late payment	HNaB
# le	Sa=B
# le #	Ec;>
# leav	^IT@
# lectura	EKJa
# left	Y@NI
# left to	NC^;
# less your	T@T8
# lesson	9H@k
# letter	@GFc
# liter	@CCg
# litr	=F>l
# loopt	cNF=
# luglio	=E_Q
# m	GBHc
# m #	2K@w
# m :	:HbB
# maanden ;	BMb?
# maart #	R<DV
# maart is	B9bD
# maggio	Y]?D
# maggio #	TA?P
# mahngebühr	BI>c
# mahnspesen	AJAa
# mahnung	8Av)
# mai #	I40c
# mai bezahlt	[FN=
# mai merci	aK>J
# mai solde	S6ZB
# mandat	dIE=
# mandate	mK76
# mar	V<LO
# mar #	V=PM
# march	X@NM
# march :	SM4a
# mars	DS@]
# mars #	L>1h
# marzo	d1IC
# marzo #	Y@6N
# matrícula	KM=d
# may	_[H;
# may #	Q>&i
# may please	_MO7
# mc	BDAh
# mei	_S=B
# mei #	7>?q
# mei betaald	V<S:
# mei is	?KdF
# mei van	aMCJ
# member	CNMa
# mensualidad	9E]M
# mese	DB;b
# mesi	B?.n
# method	qKE/
# mg	CEBd
# mg l	DHBb
# mile	g:=A
# mileage	CIIa
# min	0DEs
# minimum	AJ>g
# minimum payment	IM?b
# mit	WJ9Y
# mit #	RN?^
# mm	@@Dd
# mode	oFC1
# mois	0>Ra
# montant	NI@X
# month	6BTa
# month ¤	8L7m
# mxn	hH:<
# más	WM@R
# märz	ADhD
# n #	aKFB
# n'a	AGcB
# n'a pas	AGcB
# nacht	E>d>
# nd installment	YLT?
# nd part	=NNe
# net	AKCe
# netto	7IMa
# neuer	BJaD
# new	4>aS
# new balance	<@aI
# new charg	>OVP
# next	e???
# next charge	aMEB
# nicht	29a[
# nicht mehr	9FaQ
# nicht von	BKe6
# niet van	=He?
# night	Z7QJ
# no	ea%@
# no balance	Zb:5
# no haga	dGF:
# noch	OA;e
# noch zu	?HQa
# nog	9<Jb
# nog open	KM>b
# nog te	;GbH
# non faccia	lF5=
# non è	EC;e
# not	8GQV
# not cover	9Kk8
# nota	>a9Q
# noth	ia:1
# noth further	cDAB
# notice	HI4m
# notice of	KK6j
# nov	2S/i
# nov #	/U2d
# november	BC0s
# november #	?I;p
# novembre #	><3r
# nr	@@Cf
# nr #	@@Cf
# o	FEBb
# occupanti	DJIa
# oct	HHBb
# october #	9HCk
# octobre #	SC5X
# octobre :	]H@J
# of	:?[a
# of #	A?XT
# of the	@LXQ
# of this	BNh9
# of which	FO>c
# of your	O@JZ
# of ¤	CLGa
# offen	T>ZA
# ohne	BG<g
# ohne abzug	GI=f
# oktober	AAKa
# oktober #	>EEc
# om	CJAb
# omstreek	eFI<
# on	gUB:
# on account	8IbK
# on or	kJ@;
# on the	WD6Y
# on we	aOL@
# ontvangen	I=j.
# op	a6RE
# op #	a<U=
# open ¤	QH[8
# openstaand	6aZ<
# openstaand ¤	6aZ<
# operación	W?O:
# oppure	JL?c
# or	CJ7n
# ore	=:Pc
# ore #	IIAa
# ottobre	?D[P
# ottobre #	AF?b
# outstand	8BO[
# over	H;cC
# over te	DMBa
# owner	VLU>
# owner to	VMV=
# p	=FLa
# paga	eF[5
# pagamento	dCW7
# pagamento a	4FfC
# pagare	@GaK
# pagare con	@Hj4
# pago	YF6T
# pague	=?fA
# pague ante	I@d;
# paid	8LLd
# par	K>RT
# par carte	OMb:
# par chèque	SM@Z
# para	BD>c
# part	FM@a
# patient	R=WH
# patient balance	8EXZ
# pay	9JQ^
# pay by	GNFa
# payable by	]JX8
# payable jusqu'au	FM:f
# payment	VG/W
# payment due	7I9t
# payment of	:OFg
# payment plan	CM@b
# penalty	CG>d
# per	59Ih
# per il	5@h<
# periodo	7J>r
# pers	ADCe
# personn	DHFa
# please pay	D?YT
# plus	FG;e
# pm	;IFn
# point	=JDd
# por	OSb6
# por pagar	@MbC
# pour	VY;N
# previou	BKIc
# previou balance	BKIc
# prima	:DR]
# prime	@=cE
# prélèvement	[G3L
# prélèvement automatique	GM<a
# prélèvement le	hKF6
# punto	aCDE
# période	BNMa
# qm	<>Bg
# que	L@Ea
# quota	4CUa
# r	9HHi
# r #	=KNc
# rang	AGCc
# rata	2MEp
# rate	5I_I
# rd part	;NNf
# re	3@aN
# recargo	DFIa
# receiv #	QJa=
# rechazada	9Fj:
# rechnungsbetrag	2EAk
# recibido	WIS@
# recibo	+;fF
# refund	ZLO7
# refusée	:=j9
# rejeté	<K;f
# remain	^YE@
# remain balance	gM=D
# remainder	BJh:
# remit	KJb?
# rent	>NBi
# repa	CFCb
# residuo ¤	YJS;
# rest	R8UJ
# rest :	9MWU
# rest ¤	^GI;
# resta	aBO@
# resta ¤	aIY1
# restant	B?bD
# restant ¤	CEc<
# restbetrag	E8^T
# restbetrag #	2=m@
# restbetrag zero	lI5A
# reste à	[E[<
# resteert	2GfR
# resteert ¤	3GnA
# resto	NBaC
# return	0BdG
# return unpaid	6Hj8
# revenu	@Ja?
# revenu impayé	@Ja?
# reçu	t@-5
# ricevuto	a?N3
# rioolheff	BLLa
# rp	HKFa
# rue	EHEa
# s	>FBe
# saldo	R:*p
# samen	@HEa
# scadenza	V?EU
# scadenza #	>I]]
# scaduta	/@aL
# scaduta il	5HQ^
# schrijven	gK?=
# schrijven wij	aM@G
# schuldig	<D<h
# se	V=QN
# second	@LHd
# seconda	BNDb
# seconda rata	BNDb
# send	aJB@
# sepa	XG5V
# sepa direct	cM=A
# sept	Ue<7
# september #	P:8[
# session	BIBe
# settembre	bB1F
# sgb	>ZPG
# sgb v	>ZPG
# short	:Jg:
# si	EL?c
# sig	HADc
# sind	CC/q
# smc	CGIb
# so	@[G[
# so there	U3Z=
# so your	I]N<
# solde	8W8g
# spese	-5aL
# spese di	CEAd
# st #	=Nf@
# st february	@NNb
# st half	;LLh
# st payment	>MFb
# staat	<GH_
# staat nog	=JI^
# stand	60]c
# start	=KYW
# std	=R=Z
# std à	CU>T
# still	0?aV
# still to	1McQ
# still unpaid	OAaA
# storniert	D<Sa
# strom	BJMa
# stunden	3[a>
# stunden vorher	IEd:
# stück	C@Gb
# su #	OJX:
# subscription	1ECo
# sul	QJ<a
# summe	7g<@
# summe #	Bi>8
# sur	CX6d
# sur #	:GFh
# sur facture	JbI=
# sur votre	aM@R
# t	77aM
# t m	0BfB
# t n	AJMa
# tage	T@/h
# tage netto	4IL_
# tage x	FMDa
# tage à	DJCb
# tagen	<@PZ
# tagen #	MNe:
# tagen ab	KNAa
# tagen nach	KN?a
# tagen netto	MNi8
# tagen ohne	KK-n
# te	8>Z]
# te betalen	K?Ha
# te storten	GK:d
# te voldoen	<KYT
# ten	:IFh
# ten laste	;JGf
# ter	7f==
# termijnen	<Gc?
# th #	=Nf@
# th and	MOb>
# th as	aNL@
# th instalment	BMJa
# th january	?HFi
# th of	aHIA
# th or	=Nf@
# thank	VK<R
# thank you	@OAg
# the	FI>b
# then	CMKb
# this	B_;P
# through	^K[;
# through your	VMa;
# thru	>GHa
# ticket	>IZR
# tl	@ILc
# to #	7KFs
# to be	WL6W
# to hold	HNFa
# to pay	<;dM
# tot	>CKb
# totaal	9GFm
# total	M;Da
# total #	FFBb
# total a	>IaO
# total ¤	TJ@R
# totale	)*E|
# totale da	@KUW
# transazione	[?O>
# u	6<-v
# uhr im	CIDc
# uiterlijk	;LCe
# um	CIIa
# um #	CIIa
# und	IA>d
# und #	MD0c
# unles	9LEj
# unpaid	V]I@
# up	?MKd
# up to	@NMb
# ustg	@:?g
# uur	2URS
# uur van	HDaA
# uur à	KH>b
# uw voorschotten	VEP<
# v	>=Dh
# va	HM@a
# valor	DCMb
# van	a63_
# van #	M7MZ
# van uw	]E9L
# van ¤	lI0<
# vat	FIGd
# vehicle	CKIb
# vencimiento	TF/W
# verbrauch	@JIa
# verrechnet	F@5c
# vervaldag	@H@c
# vervaldatum	>H7i
# vervallen	73gG
# vervallen op	DFDa
# verzichten	D^?L
# verzichten wir	D^?L
# visa	KHa>
# visit	AKHc
# vom	AO0i
# vom #	7P0j
# von	SA.a
# von #	G>Eb
# von ihnen	cJBA
# von ihrem	UI7U
# voor #	AMCa
# votre	F@Hc
# votre avoir	QEY;
# vous	VH<R
# vto	8J>l
# vto #	8J>l
# vvg	CF>b
# w	e;7A
# warme	;JbE
# warme maaltijden	;JbE
# was	:BhG
# was declin	8Fm4
# was paid	UG>[
# was refus	>MUW
# was return	FIaB
# water	CLJb
# wattle	DKIa
# we	GFAe
# we will	ZM?M
# we'll collect	bNH?
# week	>IBc
# week ¤	?MKc
# weken	JL>c
# went	aHBD
# werkdagen	BF?b
# which	Q5cE
# wieder	;EdD
# wien	<EGb
# will	cG8J
# will be	eI;D
# will leave	iJC:
# wird	fQI;
# wird am	aMJE
# wird aufgehoben	DdI3
# wirksam	=_Y3
# with thank	WI0R
# with your	_Lc3
# without	cJD>
# without further	eLE<
# wordt	aF4F
# wurde	P;IX
# wurde belastet	bB:B
# wurde von	<JgD
# x	DAEe
# x ¤	:F8n
# xxx	?EFg
# y	h>4L
# year	]F8M
# you pay	SLT<
# your	DFAd
# your new	8Li<
# zahlung	YJS@
# zelf	QHb:
# zelf overmaken	@Ic>
# zero	"B<~
# zero #	2JOn
# zero :	>NGc
# ziehen	fD=>
# ziehen wir	fD@:
# zu	29Mg
# zu #	BCKd
# zu zahlen	>JaJ
# zu zahlender	BLDa
# zzz	P?a>
# zzz #	P?a>
# zł	8FKh
# ¤ #	cF7K
# ¤ ;	T>f4
# ¤ a	[=AX
# ¤ ab	KH<Z
# ¤ acompte	?MEb
# ¤ al	FFl/
# ¤ am	3DRc
# ¤ an	HNi6
# ¤ aucun	EaGA
# ¤ auf	CCh9
# ¤ bankgebühr	IJb>
# ¤ bei	7EcD
# ¤ bis	EL9j
# ¤ brutto	BJb@
# ¤ buchen	rM@5
# ¤ consommation	@GCd
# ¤ cotisation	>DeA
# ¤ die	FHaC
# ¤ débité	eM<?
# ¤ en	R>d6
# ¤ erhalten	hDI5
# ¤ est	VJ9[
# ¤ frai	=C>h
# ¤ fällig	3G)y
# ¤ gasto	@GAb
# ¤ ils	EBg9
# ¤ im	IDm.
# ¤ in	T;EY
# ¤ ist	3APa
# ¤ iva	]E<P
# ¤ la	MLk6
# ¤ mahnkosten	DJ@a
# ¤ montant	EHBb
# ¤ nachzahlung	8GGd
# ¤ ne	<S_7
# ¤ nicht	=FaD
# ¤ no	I]P@
# ¤ non	?SaB
# ¤ paiement	BMEa
# ¤ par	]?<T
# ¤ pendient	@IJ]
# ¤ por	Z@TC
# ¤ pour	XB;[
# ¤ provision	CLEa
# ¤ prélevé	fLB;
# ¤ qui	PM[?
# ¤ restano	FNh6
# ¤ restbetrag	YFO?
# ¤ resto	>Kj7
# ¤ sarà	cMDA
# ¤ se	aJ8T
# ¤ sera	oL?3
# ¤ seront	bNDA
# ¤ si	ZM6T
# ¤ sin	<Yb3
# ¤ su	YL<V
# ¤ sulla	aKAA
# ¤ summe	EJLa
# ¤ sur	aE?G
# ¤ total	>AFd
# ¤ totale	EDJd
# ¤ tps	@GEb
# ¤ ttc	RE>[
# ¤ tva	CJGa
# ¤ tvq	BHFb
# ¤ wir	eF=G
# ¤ wird	a[;>
# ¤ ya	TDa9
# ¤ zu	=ESZ
# ¤ à	/AkP
# ¤ échéance	0K<q
# ¤ überweisen	bICH
# ª	8FEj
# ª rata	?LFa
# º	N?;a
# º b	DIIc
# à #	@IDh
# à votre	]Ga5
# è	@QaK
# è annullata	IaQ:
# è già	=KaH
# è stato	XFV8
# échéance	PF9Y
# échéance du	YH:K
# émis	<UBa
# último	;KEf
%	@NZP
% #	CI?h
% :	=CDe
% : #	JI9h
% : ¤	LL=e
% : à	DK@a
% _ #	9;5z
% _ a	9AaP
% _ appli	;l25
% _ descuento	3HXP
% _ documento	CWR7
% _ l'assurance	jJ=3
% _ la	^AV9
% _ month	AJ:i
% _ owe	VKZ/
% _ su	RGZ?
% _ to	H@aB
% _ with	?OJa
% _ your	>JcC
% _ zero	<e:B
% _ ¤	FH7j
% _ à	=<aK
% a	<>_R
% a month	DLCa
% d'escompte	DI?b
% de	8C[Q
% de descuento	3HXP
% de la	:Ji;
% del	ALh8
% den	;Mf=
% der	MEf7
% des	CDg6
% la	9Fj8
% mehrwertsteuer	FBAf
% mwst	EGDe
% of	D@k7
% on	8GX^
% p	KL=b
% p a	KL=b
% par	fF2J
% par l'assurance	jJ=3
% penalty	?H?k
% per	?ASU
% per month	HL?b
% por	^BZ1
% receiv	?OJa
% receiv with	?OJa
% resto	9@k7
% resto a	9@k7
% skonto	=CUQ
% totale	CWR7
% totale documento	CWR7
% van	HF_?
% van de	HF_?
% you	VKZ/
% you owe	VKZ/
% zu	GFi8
% à	FMBa
: #	J>hJ
: # #	Q?SQ
: # %	R=NN
: # :	WE-W
: # a	4HX_
: # am	?OMb
: # apr	;JHi
: # aug	cI@@
: # dagen	CL7i
: # days	<FM[
: # de	7A-x
: # dec	aJ=D
: # december	BL8l
: # días	EM(v
: # ene	BL?c
: # eur	Y/a>
: # euro	:>UQ
: # f	IGBc
: # feb	;M?l
: # februari	KH?a
: # february	+ICz
: # février	aF0N
: # gennaio	<L<i
: # gg	EI?f
: # h	IM<f
: # jan	)F{)
: # januari	WJ9Q
: # jour	@I1o
: # june	JM<f
: # kw	EKDa
: # l	CJDb
: # m	;J.v
: # maart	fI3E
: # mars	FM@c
: # may	:F=l
: # mese	8JAl
: # on	=MEe
: # pm	COKa
: # rang	FHCa
: # rp	HKFa
: # st	]NU8
: # tage	2HYR
: # to	9LIj
: # uhr	XJ:M
: # x	LK8^
: # zero	>NGc
: :	04aQ
: : #	>Cg:
: _ #	L?XT
: _ %	R=NN
: _ :	I7OZ
: _ a	U4[E
: _ actual	:IaT
: _ adherido	.ESa
: _ al	Y?W9
: _ am	Ga6b
: _ amount	@cV5
: _ and	@JaG
: _ ante	IHa=
: _ apr	;JHi
: _ at	WCa?
: _ attente	2?l?
: _ attiva	/FP[
: _ au	8GYY
: _ aug	cI@@
: _ automatico	aOAD
: _ automatique	fN8G
: _ automático	nM3;
: _ avant	FGk8
: _ año	>IaK
: _ balance	D]a8
: _ bancaria	ZKW*
: _ banco	Q@VL
: _ bedrag	aL?L
: _ bereit	lN1E
: _ betaald	O7X1
: _ betrag	_Y?@
: _ bij	4Dk9
: _ bis	JKBa
: _ bolletta	:GfA
: _ brandt	BDBc
: _ by	<LjB
: _ c	<C<j
: _ caisse	aKD@
: _ cancelada	:U/a
: _ card	<KGa
: _ charge	Q9TT
: _ chf	eN6P
: _ cobrado	aO?C
: _ come	::aO
: _ compte	;DdF
: _ con	BC5g
: _ county	aI?@
: _ cuota	9Jl6
: _ da	=AaJ
: _ dagen	CL7i
: _ dal	<a:P
: _ datum	GIk4
: _ days	<FM[
: _ de	>^IT
: _ debit	dKI4
: _ debita	_MJ>
: _ dec	aJ=D
: _ december	BL8l
: _ dei	@B^J
: _ demande	JFbA
: _ der	1=_P
: _ des	>_I=
: _ deve	aF9Y
: _ direct	mK76
: _ diretto	gM:F
: _ domiciliación	=Hh7
: _ domiciliado	hO7E
: _ du	[4_8
: _ déjà	eN>@
: _ démarche	UJT9
: _ días	EM(v
: _ dû	SL]8
: _ el	:WYO
: _ en	KDdC
: _ ending	YJ:P
: _ ene	BL?c
: _ engineer	gJ:;
: _ enroll	5GTR
: _ entro	BCaB
: _ est	a?JC
: _ et	bG<D
: _ eur	Y/a>
: _ euro	:>UQ
: _ f	ED?e
: _ fattura	>Ff@
: _ feb	:M?l
: _ februari	KH?a
: _ february	+ICz
: _ for	?A;j
: _ from	7IeI
: _ full	@HQa
: _ février	aF0N
: _ geen	?Hd@
: _ geht	8IaU
: _ gennaio	8KEg
: _ gg	EI?f
: _ h	IM<f
: _ het	GOg;
: _ huésp	QB[<
: _ i	KMb?
: _ il	BEdG
: _ im	aHL>
: _ in	cLL:
: _ incasso	^GR3
: _ ingresar	4IXU
: _ interessi	CH=b
: _ is	=i:9
: _ j	@HEa
: _ jan	%Cx0
: _ januari	WJ9Q
: _ jour	<G1q
: _ july	LOAa
: _ june	HL<c
: _ kein	;I~"
: _ konto	^K8W
: _ kosten	KId<
: _ krankenkasse	hN8B
: _ kw	EKDa
: _ la	Y^:D
: _ le	D7XU
: _ left	;NIf
: _ lesen	D_B@
: _ life	>iA8
: _ m	WG*_
: _ maart	fI3E
: _ mandato	LFY8
: _ mars	FM@c
: _ mastercard	FFg3
: _ may	8DOa
: _ mese	5CTa
: _ mit	V@NO
: _ mois	CO;g
: _ mokoena	DECc
: _ n	2CcV
: _ naar	]CW1
: _ nicht	0CcM
: _ no	1BbU
: _ noch	5DaQ
: _ non	5dV.
: _ not	eKE>
: _ nov	BGCc
: _ o	=H;h
: _ ons	CKaA
: _ ontoereikend	E<cC
: _ op	F=k;
: _ open	<[XF
: _ or	ALaC
: _ ou	1Gs3
: _ overmaken	ALa@
: _ padre	QEY?
: _ paga	RJ[8
: _ pagar	l?76
: _ pagare	UZM>
: _ paghi	<^OE
: _ paiement	W=GQ
: _ par	Ga"j
: _ para	BHl/
: _ payment	NE^@
: _ pays	jFU+
: _ penalty	H9cA
: _ penney	JKKa
: _ pm	COKa
: _ por	]aB7
: _ postale	7HaJ
: _ prélèvement	;Gf=
: _ póliza	fH>;
: _ questa	7Tf6
: _ rang	FHCa
: _ rata	2Kn5
: _ receipt	?CRY
: _ recibo	5EYX
: _ regularización	XIO@
: _ reken	dD9I
: _ return	?GZR
: _ reçu	WGP<
: _ risico	@EVN
: _ rp	HKFa
: _ sans	Fc?C
: _ sepa	lL1V
: _ sie	@Lf=
: _ sin	AhN5
: _ solo	CLa@
: _ sort	IMa?
: _ st	]NU8
: _ t	WA@P
: _ tage	2HYR
: _ tassa	B[M=
: _ tax	B_@L
: _ termijn	DKa:
: _ the	AD3m
: _ titulaire	eH@<
: _ to	hN6H
: _ total	aF>F
: _ totale	Ga?N
: _ uhr	XJ:M
: _ una	9Sb7
: _ unpaid	E9m4
: _ untersuchung	>NMc
: _ up	^B<U
: _ uw	8Hl6
: _ van	??=g
: _ verde	AFAd
: _ versamento	^X;A
: _ versare	=Mk5
: _ versati	6?f=
: _ versé	PG^=
: _ visit	FKAa
: _ volta	?MPR
: _ vom	YH@U
: _ voorschotten	RDY;
: _ votre	CKj4
: _ vous	6AW^
: _ wird	T=UK
: _ wordt	SL[>
: _ x	LK8^
: _ you	3hE8
: _ zahlen	]LJ@
: _ zahlung	a?W7
: _ zero	y402
: _ ziekenfond	dL:E
: _ zu	J<J_
: _ ¤	ZUQ=
: a	Q2A]
: a ingresar	4IXU
: abbuchung	aMD>
: acceptgiro	1>n3
: activo	gJ6J
: addebito	nKC1
: addebito diretto	gM:F
: addebito in	gO>>
: adeudo	hN7E
: al	[FJ=
: al betaald	[FJ=
: am	;KHg
: amex	NMcB
: annullata	Gd6H
: annulliert	Ia@J
: annulé	?g;C
: annulée	Dg:J
: anulada	Ae<J
: au	AIAc
: aucun	B:aA
: aucune	UJT9
: aucune démarche	UJT9
: automatische	mM5B
: automatische incasso	mM5B
: balance	]GY/
: balance ¤	YKO=
: bankeinzug	}D"0
: bedrag	FI?a
: betaald	kAB2
: betaald ¤	HL_5
: betaalde	RDY;
: betaalde voorschotten	RDY;
: betal	WCS8
: betrag	?B=f
: bezahlt	XI*_
: bezahlt #	<O?e
: biscuit	@CBb
: bitte	;:m=
: bollettino	,ES[
: bollettino postale	7HaJ
: bonifico	"E_X
: bonifico bancario	4IYP
: by	YKl-
: by #	_Lg/
: c	V?7b
: call	<NeL
: cambio	rF1/
: cambio #	iG2;
: cancelada	^S46
: cancelado	&x00
: card	HGdB
: cargo	QIX5
: carte	RGS=
: cash	;Nj:
: cero	vE(<
: change	mE26
: chf	a7X;
: chf #	O8b<
: chf zero	rF-B
: chèque	1Gn>
: chèque ou	:Ii=
: claim	[9a1
: cobro	@2h8
: current	HL:e
: d	ADEc
: da	CFg<
: da pagare	VJQ@
: da versare	BMi5
: dal	=G9j
: das	GIa@
: dd	sA>-
: dd #	fM:<
: de	QEAa
: dec	DKIa
: dec #	DKIa
: declin	AL;f
: declin jan	AL;f
: deduct	aH?A
: deduct at	aH?A
: del	:L@g
: del #	:L@g
: der	<^@U
: description	AEAa
: deze	7Za>
: die	B?ZQ
: direct	dKJ4
: direct debit	dKJ4
: do	fLE;
: domiciliación	jM5A
: domiciliación bancaria	gM6C
: domiciliazione	eN:B
: domiciliazione bancaria	eN:B
: domiciliër	bLBA
: dr	@DDa
: du	aL5O
: du #	^L3L
: due	?GUT
: débit le	7MUc
: eigen	<DYM
: eigen risico	@EVN
: el	N8h;
: el banco	Q@VL
: el huésp	QB[<
: eliminata	:g6=
: elle	BIdA
: elle vous	AIdA
: en	.>dM
: en attente	2?l?
: enero	8C;h
: enero #	?LFb
: entregado	>>n2
: entregado #	iG2;
: entro	EOAc
: eredi	DE>c
: es	N=XH
: es #	aMBA
: este	<CcO
: este año	>Jf<
: eur	EH;f
: eur #	EH;f
: euro	V)a9
: f	@F9g
: f #	@F9g
: facture	YUN2
: factuur	a=T>
: factuur naar	]CW1
: feb	:JCh
: feb #	:JDg
: february	=NLd
: february #	=NLd
: fr	VF8P
: fr #	VF8P
: frau	BGBa
: full	?bM8
: fällig	5DaM
: garage	CCBa
: geannuleerd	<h6?
: geef	AMaA
: geen	o3.?
: gezahlt	[KT6
: gezahlt #	[KT6
: giro	fN;@
: giulia	dKC<
: gracia	bNG;
: gracia por	bNG8
: grazie	8Mg<
: hasta	HN@b
: het	bECB
: het ziekenfond	dL:E
: iban	9Go2
: iban :	9Go2
: ihre	aE@U
: ihre krankenkasse	hN8B
: impayée	9Cj9
: importo	RY?V
: in	;DRf
: incasso	^9J>
: ingetrokken	G^9F
: insoluta	7>g>
: j	7@:j
: ja	sA/8
: jan	;MDf
: jan #	;MDf
: january	ALEf
: january #	ALEf
: k	FFAd
: k #	FFBc
: keine	k@54
: keiner	g>89
: l'addebito	aJ9W
: la	bX=D
: la caisse	aKD@
: la fattura	>Ff@
: la regularización	XIO@
: la tassa	B[M=
: lastschrift	rL.B
: le	?=Qa
: lectura	KL:e
: leistung	AHBa
: les	=SXI
: less	YKO=
: less payment	YKO=
: liegt nicht	>HXO
: loyer	^F:Q
: ls	h6R/
: lune	ELJa
: m	i<8;
: machtig	iJ::
: mai	ZLP=
: mai #	ZLP=
: march	?LDd
: march #	?LDd
: mastercard	PMa6
: merci	HKaA
: merci de	HKaA
: mise	KHAa
: mise en	KHAa
: mit	4?;k
: mme	7?=j
: montant	Z@?Q
: monthly	aK>I
: monthly direct	eM@8
: mp	TLT>
: mp #	TLT>
: mr	@DDc
: mrs	CEDc
: ms	=F>f
: muebl	>@=f
: mw	@ECb
: n	,?kL
: n a	>MOc
: nada	h:M'
: ne	AN?a
: nee	-Dr7
: nein	+<t7
: nessun	_X9I
: nessuno	f_D2
: net	BLHa
: net #	BLHa
: neu	7<o2
: new	BMe?
: next	aHH?
: nicht	r=3.
: niet	~64*
: nihil	~)"1
: nil	d(["
: ninguno	_Y'(
: no	/TdN
: no adherido	.ESa
: noch	SLa2
: noch zu	SLa2
: nog	NMY<
: nog te	SMT=
: non	-?aU
: non attiva	/FP[
: non deve	aF@F
: none	X5T7
: none #	=C0o
: not	1=Ge
: not enroll	7GRT
: noth	gH1S
: nov	7Jg@
: nulla	n970
: nuria	BBCa
: néant	[GQ6
: obermoser	;ICg
: off	,Am8
: offen	5;fJ
: offen #	1LZV
: office	FJAa
: office visit	FKAa
: on	f?8E
: online	UGc5
: open	YJS,
: open ¤	YJS,
: oui	jH;<
: overboek geen	CKaF
: overschrijv	/@YR
: paga	bL@G
: pagada	JG4g
: pagado	aEIB
: pagamento	MEa<
: pagata	iED-
: pagato #	CLa=
: paghi	I=j:
: pago	jG9:
: pague	6Fk9
: paid	d;K<
: paid #	XJW:
: paid by	FMaH
: paiement reçu	WGP<
: part	OI[;
: pay	9J:j
: pay #	?LCa
: payable	@HcA
: payment	MG9a
: paypal	G<VR
: payé	iJ;:
: payé par	lKA3
: payée	lC6<
: pendiente	RLa4
: per	QPb2
: per questa	=^SA
: please	?Je>
: premium unpaid	LJa?
: preventivo	F><d
: provision	HGc:
: provision versé	PG^=
: prélèvement	jJF/
: prélèvement automatique	fN8G
: prélèvement sepa	oN.D
: questa	1DHa
: questa bolletta	:GfA
: quota	29V_
: r	H?D_
: r ¤	CIJa
: rata	GLbA
: rechnung	?:O]
: recibido	OEa3
: recibido ¤	OEa3
: recibo	dD'b
: recibo domiciliado	bO>G
: remplissez	MJc=
: remplissez le	MJc=
: rendu	hD=9
: residuo	aGN>
: residuo ¤	aGN>
: resta	[DZ/
: resta #	)Dt2
: resta zero	qM.F
: reste	^JU1
: reste dû	SL]8
: resteert	[FJ=
: resto	qG&7
: resto zero	kN4B
: revers	8m-;
: reçu	aBU,
: reçu :	aBU,
: rid	u@)5
: rien	c?5M
: rose	JKKa
: rose penney	JKKa
: rs	?J;i
: rs #	?J;i
: réglé	TIZ1
: réglé #	TIZ1
: réglée	bDK+
: s	a5NE
: s #	N9WK
: s ¤	ELBa
: saldo	J7m)
: saldo ontoereikend	E<cC
: scan	ILc=
: scan de	ILd:
: sdd	_EG3
: sdd mandato	MGV@
: se	RaP8
: se debita	_MJ>
: see	47Pg
: selbstzahler	1As+
: sepa	jJ5A
: sepa lastschrift	gL7C
: sie	BGIa
: sin	a22f
: so	4aWA
: so lesen	D_B@
: solde	YCU/
: solde à	UHP>
: somme	ZLP=
: storniert	Ee=@
: strictly	BEc>
: strictly #	BEc>
: su	K:8e
: su saldo	]N@T
: succession	DEBa
: sì	lJ65
: taken	jI?6
: taken #	jI?6
: tarjeta	cO:Q
: tenga	3aa4
: this	9Tb@
: ticket	B>g:
: transaction	W?M:
: transazione	^:^9
: transferencia	"AfS
: transferencia domiciliación	=Hh7
: transferencia recibo	=Mj5
: transferencia sin	CKaA
: tutte	XEa-
: u	KABd
: un	;BPa
: una	HLa@
: uw	_J:Q
: vale	<bX3
: ventanilla	<Jh8
: versamento	8cQ6
: versare	?Bj3
: via	CJEc
: virement	<Kh>
: visa	bBM@
: visa #	dF'N
: visa ending	aM@H
: visa mastercard	FFg3
: void	=j5:
: void #	=e==
: voor	ZCO;
: vorkasse	^LO;
: votre	DJ;f
: votre compte	aO@M
: we'll	^K^8
: wird	aD:S
: wohnfläche	?BAd
: yes	]H0]
: you	9HfC
: your	^A6X
: zelf	3HRX
: zelf overmaken	ALa?
: zero ¤	RaG?
: ¤	@DbL
: ¤ #	ADbK
: ¤ :	?L9i
: à	%DqD
: überweisung	,@aP
: überweisung kein	DKc;
;	IBfG
; _ #	%ErK
; _ account	^HL>
; _ are	]Ea2
; _ balance	CNaB
; _ caso	ZM>U
; _ de	+Iw7
; _ debe	CMbA
; _ demá	:NfG
; _ deuda	DBcC
; _ el	5Gl8
; _ else	AMe<
; _ esta	?BiC
; _ it	<McJ
; _ la	E9^T
; _ mese	IJa?
; _ premium	Na@R
; _ recibo	6NiE
; _ reste	GNc:
; _ zahlen	aDK5
; _ ¤	;LfG
; _ überweisen	KOf;
; a	_F>S
; bitte	GMd=
; copia	bF@@
; de	[^9>
; el	ZAa+
; er	ZI9a
; everyone	AMe<
; everyone else	AMe<
; het	;DcL
; if	XOa;
; il	W@_;
; in	W>?[
; in caso	ZM>U
; l'importo	>Kd@
; la	?=UZ
; la deuda	DBcC
; le reste	GNc:
; los	9NeK
; los demá	:NfG
; no	U]9Q
; noth	ZW>M
; noth is	ZW>M
; pague	?AjB
; pague esta	?BiC
; pay	<NdC
; per	<H_J
; queda	@Hj7
; the	MUb2
; the balance	CNaB
; u	3Tf7
; votre	fIC@
; vous	a=RG
; you	@M^N
; zu	aDH6
; zu zahlen	aDH6
; ¤	*It9
; ¤ #	*It9
?	*:gc
? _ #	FHAe
? _ dan	BLq*
? _ de	EJcA
? _ el	:Hh<
? _ het	@Gk:
? _ hoeft	@Iq3
? _ in	;Il6
? _ is	HOaB
? _ kunt	KEdF
? _ la	CBt'
? bel	ECBa
? betaal	MOa>
? chieda	FKe9
? dan	?Ev1
? dan hoeft	AKeC
? dan is	HOaB
? dan kunt	KEdF
? dann	;Hs-
? demandez	JKc<
? demandez la	KLa?
? regel	HLb=
? regel het	HLb=
? u	JLp/
? votre	9IaM
? vraag	KLd;
? vul	FKc:
? vul de	GN_@
? you	KNa<
a # #	X:YJ
a # :	DMDb
a # días	IGj3
a # euro	Mc6E
a # giorni	:IaJ
a :	7A6o
a : ¤	FOBa
a _ #	I-cP
a _ a	>Bi8
a _ account	^CV?
a _ al	>e1S
a _ and	[7VK
a _ annulée	BcAE
a _ aplicado	<Nj6
a _ arriva	cI?A
a _ aseguradora	Q?a2
a _ automático	ZBR;
a _ avvenuto	/DnB
a _ banco	c;T#
a _ bill	>[S<
a _ by	[G5_
a _ card	GMAa
a _ cargo	.5Sb
a _ carico	@:VW
a _ carta	ZO?R
a _ charge	FK?c
a _ check	FFaD
a _ cheque	IAd?
a _ clínica	dL:D
a _ compañía	>Hm2
a _ cost	ELaA
a _ così	W^@7
a _ credito	8k,H
a _ cubre	dG?B
a _ cuenta	bDAG
a _ data	VGa?
a _ date	AKn2
a _ de	aC?Q
a _ debit	?HaH
a _ debito	fF:=
a _ del	IAa@
a _ dell'assicurato	5D^N
a _ dell'assistito	CBg9
a _ dell'azienda	cB@=
a _ dell'ente	jF=2
a _ dell'inquilino	7Ef<
a _ dell'ospite	3Dk9
a _ della	[;QD
a _ dello	VEX<
a _ dependencia	>HSW
a _ di	M;[F
a _ débité	cJBB
a _ débitée	dJ>F
a _ déduit	BHe=
a _ días	IGj3
a _ e	9=aC
a _ el	?/Nm
a _ en	08mC
a _ entrega	VHP@
a _ entro	JL;d
a _ esta	Af=4
a _ este	@UW9
a _ euro	Mc6E
a _ factura	>0m?
a _ fattura	A]7a
a _ favore	<>_I
a _ fin	FHc>
a _ for	VWT/
a _ form	GMbB
a _ gesture	BZT;
a _ giorni	:IaJ
a _ giorno	FJe:
a _ il	G@Cc
a _ informativo	AaCD
a _ invoice	<Id*
a _ keep	Ef;K
a _ l'intero	>JYM
a _ la	W7a>
a _ les	]JM>
a _ letter	JOc=
a _ los	:^M?
a _ mese	cJB?
a _ n	C>cD
a _ no	]7RG
a _ non	XT0^
a _ notice	HK>c
a _ o	FEi7
a _ of	6DaT
a _ on	?F_H
a _ one	?f9I
a _ order	?I^H
a _ paga	CIc:
a _ payée	O7Z<
a _ poi	@LaN
a _ por	J=g8
a _ quedan	;Bh@
a _ refusé	;NFa
a _ refusée	5DYW
a _ rejeté	AIg:
a _ ricevuto	ACf:
a _ sa	@LXP
a _ seguro	>Fe=
a _ so	>HXW
a _ suspensión	LI_?
a _ tardar	XF;Q
a _ tarjeta	na&"
a _ terminación	E9a6
a _ to	?>1s
a _ totale	NaAL
a _ until	]N<L
a _ vencimiento	fH??
a _ was	JEaB
a _ will	IX]=
a _ y	KJ>a
a _ ya	DLe=
a _ your	]FQ0
a _ zero	~1%"
a _ ¤	I6QW
a _ à	Ta5:
a abonar	CLe>
a abonar :	2Mp@
a balance	CGHa
a bien	dE2S
a bill	>x<G
a bill :	=Gh8
a bill keep	Ef;K
a bill your	YFU3
a c	SA9]
a c #	HJDa
a cancelar	;Aj1
a cancelar en	=Bf6
a card	=FPa
a card for	OIe=
a cargo	a-MD
a cargo de	m;>;
a cargo del	C/_L
a carico	p,["
a carico del	]8S;
a carico dell'assicurato	6EaO
a carico dell'assistito	CBg9
a carico dell'azienda	cB@=
a carico dell'inquilino	7Ef<
a carico dell'ospite	3Dk9
a carico della	X:JP
a cero	8m<2
a charge	@GfA
a charge of	@HbF
a check for	;Eg;
a cheque	iEC7
a chi	7Kaa
a cobrar	9^a4
a complaint	A7aX
a copy	EGaF
a copy of	EGg<
a correct	Hd8D
a courtesy	DdP7
a couvert	e?G8
a couvert la	i?6<
a credit	=Qd>
a credit of	BCg=
a credito	P@j/
a cubrir	BCf:
a cuenta	46oE
a cuenta #	SCc&
a cuenta :	?;L]
a cuenta del	:Ht(
a cuenta el	-LXj
a cuenta ya	DLe=
a cuenta ¤	3EYM
a cura	[:GQ
a debit	aLL:
a debito	T=^3
a debt	FE;e
a demand	BfJ7
a demand for	DYS<
a devolver	lc+%
a direct	?HaH
a direct debit	?HaH
a due	?Jh>
a due date	AKn2
a duplicate	DBh8
a duplicate of	FEb@
a débito	ZBR;
a débito automático	ZBR;
a efecto	=l=3
a estg	HJ>b
a estg :	HJ>b
a expiré	AMi9
a favor	Q<d.
a favor aplicado	<Nj6
a favor cubre	dG?B
a favor no	6EjD
a favor quedan	=LdC
a febbraio	ZD=Q
a fine	Q:=b
a fine mese	cJB?
a fresh	HaD>
a fresh one	J_E@
a further	XL?V
a gennaio	YD=Y
a girar	XDQ?
a giugno	D?aF
a goodwill	BZT;
a goodwill gesture	BZT;
a house	HF@c
a ingresar	41]U
a ingresar #	=9VR
a la clínica	dL:D
a la compañía	KJa5
a la cuenta	aI8V
a la dependencia	>HSW
a la entrega	VHP@
a la factura	F;aH
a la n	C>cD
a la suspensión	LI_?
a la tarjeta	fM>?
a las	WA0j
a las #	8J9m
a late fee	LI;h
a lei	T9XB
a los	<;>l
a m	@K?g
a mano	:ITW
a marzo	BBaE
a member	>IYV
a miss	MKa?
a mistake	FCd@
a month when	FNc>
a más	XF;Q
a más tardar	XF;Q
a new	9k3L
a new one	Cc>I
a noi	>EcI
a nombre	<[RF
a nombre de	@;^M
a nostro	88UT
a nostro favore	<>_I
a nuestro	5?PY
a nuestro favor	8BXP
a otro	Ia>K
a pac	j=K0
a pac no	aBT:
a pagamento	-=u4
a pagamento avvenuto	/DnB
a pagamento ricevuto	ACf:
a pagar	>PaH
a pagar #	>5WV
a pagar :	Ha6L
a pagar en	7IdF
a pagar por	]FJ7
a pagar zero	rC8'
a pagar ¤	[=MI
a pagare	^:DR
a pagare con	INbB
a pagarlo	;DdD
a parte	6CfH
a pasar	SC:_
a pasar el	UD=a
a payment plan	LN<d
a payé	dKCA
a penalty	FF?c
a petición	:Gh8
a petición del	<Gg8
a place	DFAa
a posto	]]<6
a posto così	W^@7
a pris	XH[9
a pris en	aNK?
a pris fin	FHc>
a quella	EAi5
a ravenna	XS?M
a real	M_@D
a real invoice	M_@D
a receipt	a6c.
a receipt and	a=X;
a receipt will	AKb>
a reclamar	@UW9
a reclamar este	@UW9
a refund	HJk6
a refusé la	;K_T
a rellenar	GG_@
a rellenar por	GG_@
a request	fS.<
a request for	fS.<
a review	KH:f
a rischio	>>9h
a réglé	MJi&
a saldo	f7X/
a saldo della	YCZ3
a saldo zero	j=<=
a saldo ¤	=Jj6
a seguito	OE]8
a seguito di	OE]8
a servi	dB=A
a servi à	dB=A
a spese	VEX<
a spese dello	VEX<
a sponsor	IOb>
a stand	@JaA
a stand order	@JaA
a statement	F^@W
a storno	Mf7K
a storno totale	NaAL
a su	aPM9
a su aseguradora	aCJ6
a su banco	c:T#
a su cargo	.5Sb
a su compañía	:KfE
a su cuenta	^EO5
a su favor	V]:9
a su seguro	>Fe=
a su tarjeta	aa.%
a su vencimiento	hHB3
a suo	C7UU
a suo carico	B:UT
a tarjeta	N3a)
a tarjeta #	fJ<>
a tarjeta :	MD[:
a tarjeta terminación	E9a6
a tax	BBb=
a tax invoice	CBd3
a te	]I?O
a tu	^E<M
a tu tarjeta	iK>9
a uso	Gh9B
a usted	5Cs8
a vat	@=g7
a vat invoice	@=g7
a versare	;DNZ
a versare l'intero	>JYM
a vista	7DaT
a void	CFd>
a void check	FFb@
a vs	Mh36
a warrant	GJBa
a week	ZIe2
a zero	0n68
a ¤	Y:ET
a ¤ #	Y:ET
a été annulée	BcAE
a été débité	cJBB
a été débitée	dJ>F
a été déduit	BHe=
a été payée	O7Z<
a été refusé	;NFa
a été refusée	5DYW
a été rejeté	AIg:
aalst	@?Ae
aan	K7aM
aan :	>A>e
aan _ #	-=bM
aan _ balie	X<VA
aan _ de	DKaA
aan _ en	@MbF
aan _ het	<EXR
aan _ kas	;HIa
aan _ kassa	c@S2
aan _ monteur	@Jh8
aan _ over	^M_3
aan _ passen	CKe>
aan _ vergo	__67
aan _ ziekenhui	;Ng<
aan bij	AFaF
aan bij de	DKaA
aan de	aDJF
aan de balie	X<VA
aan de kas	;HIa
aan de kassa	c@S2
aan de monteur	@Jh8
aan een	HK?a
aan hen	H?p3
aan het	5EiI
aan het ziekenhui	;Ng<
aan huis	934m
aan maak	[IR=
aan ons	U?a2
aan ons en	@MbF
aan ons over	_M>G
aan te	CKe>
aan te passen	CKe>
aan u	5^VC
aan uw	=JRW
aanbetal	H"w&
aanbetal :	X>]5
aanbetal : nihil	dA8G
aanbetal : ¤	4Hm7
aanbetal _ het	WHW;
aanbetal _ nihil	dA8G
aanbetal _ ¤	%Ex6
aanbetal ontvangen	%GuT
aanbetal ontvangen het	CLb?
aanbetal ontvangen ¤	0Km=
aanbetal ¤	a@T.
aanbetal ¤ #	a@T.
aandeel	7;;k
aangeboden	Ga>@
aangerekende	:@^N
aangetekend	@=Be
aangetekende	EEEa
aangifte	7JCi
aankomst	CD>i
aankomst #	CD>i
aankoop	aDd.
aankopen	B:>d
aanman	1RTN
aanman _ ¤	MO?a
aanmaningskosten	,aOJ
aanmaningskosten _ hoofdsom	FBe8
aanmaningskosten _ we	F=e?
aanmaningskosten geschrapt	GaX9
aanmaningskosten vervallen	EDc<
aanmaningskosten vervallen hoofdsom	II^@
aanmaningskosten zijn	EaA>
aanslag	2eZ>
aanslag :	[FJ=
aanslag : ¤	[FJ=
aanslag ?	LI?b
aanslag _ #	B3Qa
aanslag _ geheel	i3DJ
aanslag _ heffingen	G?Bc
aanslag _ te	0q5J
aanslag _ volledig	=aAI
aanslag _ ¤	[FJ=
aanslag betalen	KFaB
aanslag gemeentelijke	D:?i
aanslag gemeentelijke heffingen	G?Bc
aanslag inkomstenbelast	FCEa
aanslag inkomstenbelast #	FCEa
aanslag is	HaDF
aanslag is geheel	i3DJ
aanslag is volledig	=aAI
aanslag niet	8aS1
aanslag niet te	@f:K
aanslag verminderd	>Ml.
aanslag vernietigd	1r36
aanslagbiljet	)*j;
aanslagbiljet #	=?+t
aanslagbiljet _ belastingen	HB@d
aanslagbiljet gemeentelijke	HB@d
aanslagbiljet gemeentelijke belastingen	HB@d
aanslagjaar	CGGa
aanslagnummer	;@Dn
aanslagnummer #	<DHj
aansluit	9LL]
aantal	;@:h
aantal _ :	?G?j
aanvaard	fG3G
aanvraag	<AaG
aanvrager	j63N
aanvullend	=>O]
aanvullende	AMCc
aanvullende verzeker	AMCc
aardga	IIBb
ab	C<_V
ab #	1?Lh
ab # uhr	DJAa
ab _ #	P@QP
ab _ buchen	DM_>
ab _ nächsten	AMc?
ab _ rechnung	?EZP
ab _ sie	YJ[9
ab _ uhr	DJAa
ab _ zweiten	KL@_
ab bitte	QJg3
ab dem	;FQ[
ab die	JFa<
ab märz	9=Pa
ab sie	bJ@B
abajo	CH=c
abandon	.rF/
abandon _ frai	?j:6
abandon de	2s81
abandon de frai	?j:6
abandonnée	6v8*
abbiamo _ #	T>VJ
abbiamo _ il	jH8A
abbiamo _ la	<4jK
abbiamo _ una	JVU>
abbiamo ricevuto	kH8=
abbiamo ricevuto il	kH8=
abbiamo stornato	@7j@
abbiamo stornato la	@7j@
abbonamento regalo	f8P(
abbonato	A^?R
abbuchen	0>fO
abbucher	q77,
abbuchung	^6HC
abbuchung #	x@7%
abbuchung :	MJ?V
abbuchung _ #	fA6A
abbuchung _ ihrem	9LTd
abbuchung _ ihrer	PES=
abbuchung _ konto	eJB7
abbuchung _ nicht	BGi:
abbuchung _ taken	bLD>
abbuchung am	pE7/
abbuchung am #	nF81
abbuchung hat	FKaC
abbuchung hat nicht	FKaC
abbuchung vom	eJB7
abbuchung vom konto	eJB7
abbuchung von	;AZ_
abbuchung von ihrem	9LTd
abbuchung von ihrer	PES=
abbuchungsauftrag	W6c"
abbuchungsauftrag _ vor	fG8?
abbuchungsauftrag liegt	aAa#
abbuchungsauftrag liegt vor	fG8?
abbuchungsverfahren	@Ke@
abbuonato	5xK'
abbuono	-sN+
abbuono totale	8o39
abend	GEBa
aber	83Gn
aber auf	K<eA
abfallwirtschaft	@;?g
abgaben	FAbH
abgabenbescheid	DEFb
abgebrochen	&@z.
abgebucht	~+T"
abgebucht _ #	eC8=
abgebucht am	eC8=
abgebucht am #	eC8=
abgebucht werden	9<l;
abgeholt	8DAj
abgelaufen	38r;
abgelehnt	"+~"
abgelehnt _ #	:Dr2
abgelehnt bitte	<Jn5
abgelehnt der	EHa?
abgelesen	4K=k
abgelesen #	DFIa
abgerechnet	f=DA
abgerufen	_=a6
abgesagt	5Qe;
abgesagt _ #	JGaA
abgesagt ausfallhonorar	JGaA
abgesagt ausfallhonorar #	JGaA
abgesagte	FAf9
abgesagten	E>h;
abgesagten termin	E>h;
abgesagter	60~"
abgesagter _ ausfallhonorar	I@c=
abgeschlossen	l7M/
abgesetzt	6pO0
abgetreten	?;n0
abgetreten _ befreiender	IIa@
abgetreten mit	IIa@
abgetreten mit befreiender	IIa@
abgewiesen	A;d@
abgezogen	m-E=
abholung	V3_=
ablage	?d>?
ablage _ nicht	CaCL
ablage bitte	CaCL
ablage bitte nicht	CaCL
ablageexemplar	7p80
ablauf	BCBc
ablauf des	HG;e
able	CDDa
able to	CDDa
ablesung	.;6r
ablesung durch	6?:k
abmeldung	F>aJ
abmeldung nach	F?aD
abn	=GBj
abn #	=GBj
abn # #	=GBj
abn _ #	=GBj
abo _ sich	MF@Y
abogada	?D=f
abogado	A/]Z
abona	y1V"
abona #	;HdC
abona # ¤	;HdC
abona _ en	QB[<
abona _ licencia	WEP>
abona _ paciente	8Eh;
abona _ ¤	;HdC
abona directamente	hF:A
abona el	OB^8
abona el paciente	8Eh;
abona en	;Kf>
abona la	w;A%
abona la licencia	WEP>
abona nada	iE4A
abonada	k[:"
abonada _ su	Kd96
abonada en	Vd4.
abonada en su	Kd96
abonada por	jC;;
abonado	a6;O
abonado #	5JBk
abonado # #	5JBk
abonado :	3JLg
abonado : #	3JLg
abonado _ #	BC@a
abonado _ parte	:NdJ
abonado el	eHA=
abonado el #	eHA=
abonan	RCW?
abonar	?H]H
abonar #	9FaE
abonar # ¤	9FaE
abonar :	0JVa
abonar : #	0JVa
abonar _ #	/HW]
abonar _ factura	BIe;
abonar _ la	GEEa
abonar _ ventanilla	VFR?
abonar en ventanilla	OHV?
abonar la	?EH[
abonar nada	eCA?
abonar por	XGf7
abonarla	*hBa
abonarlo	?Sa@
abonarlo en	EKaC
abonarse	EEaB
abonarse en	EEaB
abonará	/Es2
abone	0IbK
abone _ factura	?HSS
abone en	ABh;
abone la	@DQV
abone por	AGaB
abonen	2Nd?
abonnement	V.PQ
abonnement #	?JJb
abonnement :	@L9h
abonnement _ #	NG3e
abonnement _ :	[N];
abonnement _ door	MF^=
abonnement _ à	CLf=
abonnement du	EM>e
abonnement du #	EM>e
abonnement offert	]>R1
abonnement renouvelé	_N@P
abono	,o^)
abono #	<78p
abono _ #	-lQ%
abono _ de	7]S9
abono _ el	Ca<M
abono _ la	Ck94
abono _ ¤	0*t6
abono a	@Gd7
abono a #	@Gd7
abono aplicado	LJe:
abono de	?iK/
abono de #	DGb@
abono de la	El64
abono parcial	D3s,
abono por	7U]C
abono por el	Ca=H
abono total	?n.<
abono total de	?n.<
abono zero	0*t6
abono zero ¤	0*t6
abono íntegro	Fh89
about	3B@q
about _ #	CL>f
about it	ICCa
about our	LEBb
about your	ED@a
above _ be	^Ja3
above must	<Mc@
above sum	ZGU:
above sum in	XJN@
abr	DI@e
abrechnung _ dem	Y?S8
abrechnung _ die	JEj5
abrechnung _ direkt	IF]:
abrechnung _ wir	DaAB
abrechnung erfolgt	bLAC
abrechnung erfolgt direkt	bLAC
abrechnung mit	c<M/
abrechnung mit dem	Y?S8
abrechnungszeitraum	ILFb
abreise	:?aa
abril	UZR@
abril de	=HI_
abril de #	=HI_
absage	FCi5
abschaltung	EE6j
abschlag	L>;d
abschlag _ #	MF9c
abschlagszahlungen	6;y&
abschläge	J2XS
abschläge #	8Ck:
abschläge # ¤	@Fe=
abschläge :	:CTP
abschläge : #	:CTP
abschläge _ den	TBS<
abschläge _ wir	@Gi:
abschläge _ ¤	@Fe=
abschläge haben	TBS<
abschläge haben den	TBS<
abschnitt	D?f;
abschnitt _ für	E?aD
abschnitt bitte	E?aD
abschnitt bitte für	E?aD
absence	=>YV
abteilung	66[Z
abtrennen	C9VP
abtrennen _ aufbewahren	JD_@
abtrennen und	F@g9
abtrennen und aufbewahren	JD_@
abtretungserklärung	FH_=
abuela	OC?a
abuela lupe	@FFa
abui	Gd=B
abui _ u	Hf>>
abwasser	ADGb
abwassergebühr	DDBa
abwassergebühr vorauszahlung	DDBa
abzgl	I9_L
abzgl _ #	XER=
abzgl anzahlung	YFO?
abzgl anzahlung #	YFO?
abzgl gutschrift	G?aA
abzug	B=YO
abzüglich	F9s-
abzüglich _ #	WEa>
abzüglich _ abschläge	@DWO
abzüglich _ vom	8Cl3
abzüglich anzahlung	2Dh:
abzüglich anzahlung #	:Gb?
abzüglich geleisteter	@Cg;
abzüglich geleisteter abschläge	GFa?
abzüglich gutschrift	JGaD
academia	A<@f
academy	@=Ae
académico	?GHc
académico #	?GHc
acc	@FHf
acc #	@FHf
acc # #	BJJb
acc _ #	BJJb
accept #	C9k5
accept _ #	_:=U
accept _ thank	MLa<
accept _ the	0H_O
accept and	AaV6
accept as	H<WX
accept at	0H_O
accept at the	0H_O
accept our	LR^<
accept our thank	MLa<
accept ¤	@MMa
accept ¤ #	@MMa
acceptgiro	-<w)
accepté	j,R;
accepté :	gM<B
accepté _ #	x9E-
accepté _ comptoir	9@XU
accepté au	9@XU
accepté au comptoir	9@XU
accepté le	>?aC
accepté le #	>?aC
acceptée	^YM,
acceptée _ #	<7m5
accertamento	>GH]
accettano	K9m5
accettano assegni	KFd8
accettato	>[[8
accettato _ #	@1l8
accident	NG;^
accidente	[JP<
accise	=>Cf
accolta	E=TS
accolto	?u+8
accolto la	Kc;K
accompagné	BGj8
accompagné _ talon	CHh9
accompagné du	CHh9
accompagné du talon	CHh9
acconti	<3^P
acconti _ versati	7CSV
acconti già	6BZQ
acconti già versati	7CSV
acconti versati	5>dC
acconto	9+mD
acconto #	Q7XG
acconto # :	XMR>
acconto _ #	<DYT
acconto _ il	:G9j
acconto _ saldo	jCB,
acconto _ versato	9I[K
acconto _ zero	(;x2
acconto _ ¤	LK^9
acconto già	9I[K
acconto già versato	9I[K
acconto ricevuto	.JO_
acconto ricevuto #	@MPW
acconto versato	9DaG
acconto versato ¤	XLQ?
acconto ¤	B<l*
acconto ¤ #	]KQ5
acconto ¤ zero	(;x2
accordé	9W_@
accordé _ #	=CWW
accordé le	=CWW
accordé le #	=CWW
accordé pour	Ga[:
accordée	7p=/
account #	:K9q
account # #	1U?e
account :	Y90Y
account : ¤	RK@V
account ;	5Il8
account _ #	CFJc
account _ :	PKY?
account _ a	@E_H
account _ and	HKf9
account _ at	NcJ>
account _ be	jD9E
account _ clear	fG?:
account _ full	QV:S
account _ gave	aOD@
account _ in	VQU/
account _ itself	]HQ3
account _ made	HKe;
account _ month	@NaJ
account _ not	0;s,
account _ of	5Kh?
account _ the	dGCI
account _ ¤	0F7n
account already	HKe;
account already made	HKe;
account and	JSi3
account as	?EYU
account balance	'L4r
account balance ¤	'M,s
account by #	GMBd
account by itself	]HQ3
account clos	2ja)
account ending	E?:d
account ending #	E?:d
account for	19Kk
account for #	@NIa
account from	LEa?
account from #	LEa?
account has	DNaE
account holder	??Fa
account in	PU=T
account in full	QV:S
account is	n4L5
account is clear	fG?:
account is in	PSW3
account is not	1;r.
account is paid	jK96
account is ¤	^=DN
account j	^?@F
account no	HC<a
account not	fFD9
account number	<VaA
account number and	HKf9
account office	@gA:
account on	jG@=
account on #	bDQ<
account on the	kK?:
account or	@KbE
account stand	XGT9
account stand at	XGT9
account statu	PM]3
account statu :	PM]3
account up	;IUQ
account up to	;IUQ
account will	kD:?
account will be	kD:?
account with us	[IR<
account you	aOD@
account you gave	aOD@
accountant	@M<c
accreditato	ALd:
accredito	1uM"
accru	KL=a
acct	J=?a
acct #	5>@o
acct # #	:FIi
aceptación	AaMC
aceptada	d3S/
aceptado	6^FQ
aceptado _ #	;79m
aceptado no	Ci8<
aceptamo	@K?b
aceptamo efectivo	@K?b
acequia	C>Ac
ach	^Jb4
achat	c84P
achter	C62m
achter de	M?<_
achteraf	0<aP
achteraf betalen	4=SU
achterhaald	@[Y7
achterstand	b0NN
achterstand _ ¤	>Le@
achterstand van	<IXO
achterstand van ¤	>Le@
achterzijde	@DaP
acknowledgement	DZ@N
acompt	B3aN
acompt _ :	=Hf<
acompt _ versé	AFh9
acompt déjà	4HU[
acompt déjà versé	AFh9
acompt réglé	=Hf<
acompt réglé :	=Hf<
acompte	G5XR
acompte # ¤	]La#
acompte _ #	;DaQ
acompte _ :	+=[W
acompte _ le	6I?j
acompte _ solde	c:A9
acompte _ ¤	]La#
acompte _ à	?KIa
acompte de	8Ei@
acompte de #	<Fj8
acompte payé	AMf:
acompte payé #	GNc;
acompte reçu	9G9m
acompte versé	@=VV
acompte versé #	^L?W
acompte versé :	-?w.
acorn	@ACc
acqua	9@Ai
acque	DC@b
acque del	DC@b
acquedotto	AACa
acqui	MK_?
acqui à	MK_?
acquit	^6d*
acquit _ #	jE59
acquit _ caissier	g@-@
acquit le	^6d*
acquit le #	jE59
acquit le caissier	g@-@
acquitte	x63+
acquitter	@BgA
acquitter #	HMbA
acquitter # ¤	HMbA
acquitter _ ¤	HMbA
acquitté	pX*1
acquitté par	iI9;
acquittée	k(F=
acquittée _ #	tA>.
acquittée _ ce	IJ^@
acquittée le	tA>.
acquittée le #	tA>.
acquittée par	q=45
acquittée à	IJ^@
acquittée à ce	IJ^@
acreedor	9CdO
act	282v
act #	<@:j
act _ #	@GBb
actief	RHU@
actif	9EaZ
acting	:^=Y
action	iHW*
action _ be	6[U<
action _ follow	>FWX
action may	>FWX
action may follow	>FWX
action need	f@9?
action requir	a=AF
action will	6[U<
action will be	6[U<
activado	tC*5
active	j73H
active :	lF7<
active : #	aMBB
active _ #	VG8T
activity	EE?e
activo	q?/7
activé	Ac8Y
acto	=;Fj
actual	;0^U
actual :	>JO[
actual _ #	:GYW
actual _ :	B@k5
actual read	B@j6
actual ¤	aKM4
actualización	G=F_
acuda	FCbC
acuda a	FCbC
acudir	<L_V
acuerdo	?a8U
ad	/^^=
ad adempiere	GBDa
ad oggi	EBaD
ad uso	=j7>
add	;BDj
add _ #	FJ;f
add ¤	FJ;f
add ¤ #	FJ;f
addebitare	@DcA
addebitata	u8L"
addebitate	b=])
addebitati	l@K*
addebitati _ carta	cN?B
addebitati sulla	cN?B
addebitati sulla carta	cN?B
addebitato	m>N(
addebitato _ #	bL=J
addebitato _ carta	mA4E
addebitato _ conto	QAX?
addebitato il	bL=J
addebitato il #	bL=J
addebitato in	[EQ;
addebitato in conto	UEU@
addebitato su	mB0H
addebitato su carta	mB0H
addebiteremo	gGO5
addebiteremo il	aL=F
addebiti	K8;^
addebitiamo	fLC7
addebito	iXD,
addebito #	n@?0
addebito # #	aJCD
addebito :	y>3%
addebito : #	dLG<
addebito _ #	p?,>
addebito _ :	RCa/
addebito _ a	CFg2
addebito _ banca	aLBA
addebito _ c	QIW5
addebito _ carta	U=R7
addebito _ conto	W9NK
addebito _ dalla	<Il8
addebito _ del	OKY>
addebito _ il	QF[@
addebito _ in	hH<8
addebito _ insoluto	9Eh;
addebito _ lsv	VH9W
addebito _ riuscito	;@gC
addebito _ sdd	aLBE
addebito _ sepa	OG]9
addebito _ su	rI/I
addebito _ sul	kL>;
addebito al	cJ:B
addebito al #	cJ:B
addebito automatico :	EDb/
addebito automatico su	nI2J
addebito diretto	a:@P
addebito diretto lsv	VH9W
addebito diretto non	9IQW
addebito diretto sdd	aLBE
addebito diretto sepa	OG]9
addebito diretto sul	iM?=
addebito il	aJN7
addebito il #	aJN7
addebito in	Y9JL
addebito in banca	aLBA
addebito in c	MIX<
addebito in conto	Y8EQ
addebito lsv	aJAG
addebito non	;@gC
addebito non riuscito	;@gC
addebito respinto	>Ai4
addebito respinto dalla	EMe9
addebito sdd	T<PK
addebito sdd del	OKY>
addebito sdd il	^H@E
addebito sdd insoluto	9Eh;
addebito sepa	@I>d
addebito su	L:a2
addebito su carta	T=S7
addebito su conto	HE[>
addebito sul	eEJ7
addebito sul conto	XIR>
added	];CP
added _ your	n=D(
added to	m=>5
added to your	n=D(
additional	BH?c
adempiere	GBDa
adeudado	dEIJ
adeudado en	gM?=
adeudará	dK@<
adeudará _ la	_LD@
adeudará en	dK@<
adeudará en la	_LD@
adeudo	pT@/
adeudo _ ref	aJDD
adeudo _ sepa	]FL?
adeudo anterior	;@7j
adeudo directo	TEX8
adeudo directo sepa	]FL?
adeudo domiciliado	cL=H
adeudo en	eBL6
adeudo sepa	]Aa2
adeudo sepa ref	aJDD
adeyemi	D@Fc
adherido	a?BK
adherido _ débito	cCG;
adherido a	ZBR;
adherido a débito	ZBR;
adherido al	jL6G
adherido al débito	jL6G
adherite	?JcA
adherite _ débito	?JcA
adherite al	?JcA
adherite al débito	?JcA
adhiérase	7IjA
adhiérase _ débito	8IiB
adhiérase al	8IiB
adhiérase al débito	8IiB
adhérent	<BW[
adhérer	DBc@
adhérer au	DBc@
adhérez	7Bl6
adhérez _ retrait	AGb?
adhérez au	<Fd=
adhérez aux	AGb?
adhérez aux retrait	AGb?
adicional	<?Id
adjunta	GNcB
adjuntamo	PGa?
adjunto	>7eH
adjustment	%Vk>
adjustment :	Fa@J
adjustment _ zero	1.p<
adjustment and	D9r,
adjustment note	FaK<
adjustment ¤	1.p<
adjustment ¤ zero	1.p<
admin	9<Dj
administración	P=3f
administración :	@FIc
administración _ finca	AGEb
administrador	?=>e
administratie	-SYM
administratiekosten	88VX
administratiekosten _ #	FDAa
administratiekosten ¤	FDAa
administratiekosten ¤ #	FDAa
administration	;RSP
administration charge	@ZRI
administrative	aCT=
admise	BcR7
admission _ #	]JS:
admission ¤	]JS:
admission ¤ #	]JS:
admiten	J=QW
adre	KM5c
adresse	>3V_
adressez	?;R[
adressez vous	?=Oa
adressée	dDF1
adressée au	aAI9
adressée à	cC=A
adult	>CBd
advance	6GN_
advance _ #	?NJb
adverse	e9E?
advice	=>:g
advocaat	T?C[
aeroportuali	G=[R
af	kLS'
af _ #	aA5F
af _ de	:aLI
af _ rekenen	?EaM
af _ schrijven	NHa:
af _ u	[Ea7
af _ uw	lA88
af op #	YF:L
af op de	:GWW
af te	L3l9
af te rekenen	?EaM
af te schrijven	NHa:
af van	Mi0/
af van de	Hd79
afbetal	?H@b
afbetalingsplan	GF=b
afdel	?:Bb
affitto	M:ZI
affitto di	a?N3
afgeboekt	wv""
afgeboekt _ #	t5<-
afgeboekt _ de	cG@@
afgeboekt van	j?::
afgeboekt van de	cG@@
afgebroken	1?p4
afgegeven	ZDS9
afgehaald	ZF>L
afgelast	B_K9
afgelopen	3Br.
afgerekend	~(<"
afgerekend _ de	iA::
afgerekend _ uw	fFB8
afgerekend aan	aI>B
afgerekend aan de	aI>B
afgerekend bij	hC:9
afgerekend met	bE:B
afgerekend via	fFB8
afgerekend via uw	fFB8
afgeschreven	pFG-
afgeschreven _ #	dKC=
afgeschreven _ creditcard	aH@C
afgeschreven _ nl	bHF@
afgeschreven _ uw	gC<:
afgeschreven van	v;3+
afgeschreven van creditcard	aH@C
afgeschreven van nl	bHF@
afgeschreven van uw	gC<:
afgesloten	577q
afgesproken	XC?O
afgetrokken	;Fg<
afgevoerd	EEIa
afgewezen	,(|-
afgezegd	:Mo,
afgezegd :	HFi8
afgezegd : ¤	IGg9
afgezegd _ in	A=bB
afgezegd _ ¤	IGg9
afgezegde	F;r+
afgezegde afspraak	FAj3
afhal	<@c@
afhalen	aIJ=
afhoud	b<J;
afhoud _ het	b<J;
afhoud van	b<J;
afhoud van het	b<J;
afiliado	_@J5
aflever	Z?U6
afloss	:BAg
afreken servicekosten	NE_<
afrekenen	6?n9
afrekenen bij	=Ah8
afschrijv	}9P"
afschrijv #	gKS4
afschrijv :	bI@>
afschrijv : #	bI@>
afschrijv _ #	yA@%
afschrijv _ uw	gK9F
afschrijv in	aLG=
afschrijv op	aI?E
afschrijv op #	aI?E
afschrijv van	R;QK
afschrijv van uw	gK9F
afschrijv ¤	gN=:
afschrijv ¤ #	gN=:
afschrijven	9AiN
afschrijven _ het	GNg9
afschrijven is	FLo0
afsluit	?>]I
afspraak	<6t7
afspraak ¤	JG_@
afspraak ¤ #	JG_@
after # #	:I4s
after # april	PIa;
after # days	KEc>
after # february	QL8]
after # march	^M=L
after # th	eMM;
after _ #	>BGi
after _ :	L<YK
after _ april	PIa;
after _ complaint	?RY7
after _ date	GL;h
after _ days	F>[J
after _ february	QL8]
after _ march	^M=L
after _ payment	QH^0
after _ th	eMM;
after _ the	EHAa
after credit :	W@U;
after due	GNDa
after due date	GNDa
after each	gI>8
after it	WKa>
after that	DC-p
after the	?DN^
after week	KNa?
after your	LYT/
after your complaint	?RY7
after your payment	SHU:
aftrek	>Ck9
aftrek _ uw	?NaH
aftrek van	?Hf?
aftrek van uw	?NaH
afvalstoffenheff	B4Sa
afvalstoffenheff #	A@?g
ag	577q
ag #	FEIb
again	S??^
again #	?IGb
again _ #	eF8H
again _ the	FDaG
again on	hG7B
again on #	jI8>
against	p^3'
against _ credit	aG@F
against _ invoice	aRB<
against _ on	b>AC
against invoice	?l75
against the	d=F<
against the credit	aG@F
against this	<Z[8
against your	p285
agb	CAa=
agence	A:Ee
agence de	EDEa
agencia	@7Fh
agencia :	QB[<
agencia : el	QB[<
agencia _ el	N@YG
agency	f92X
agent	J=Aa
agente	FICa
agenzia	M=/g
agevolata	A<5i
aggiornamento	JG;g
aggiungono	IGa@
aggiuntivo	EFCb
agli	HFcD
agli _ non	HFcD
agli studi	HFcD
agli studi non	HFcD
agm	;JFg
agm _ #	>KJd
agosto	a^=>
agotado	1=q/
agre	F84j
agre _ pay	bL;P
agre to	bK9M
agre to pay	bL;P
agree	@FVQ
agreement	D=<j
agreement _ #	@EDb
agréé	=HPW
agua	36Tl
agua de	ACCa
ahead	<aEK
ahead so	FcC9
ahora	9;bS
ahorre	?B^N
ahorre _ #	IHa=
ahorre un	IHa=
ahorre un #	IHa=
ai	;RQW
ai _ del	Jh6O
ai _ di	CD=c
ai _ fiscali	J1lC
ai fini del	Lh6H
ai fini fiscali	J1lC
aid	L]/R
aid _ :	1e3N
aide	aPO<
aide _ partielle	AHe<
aide _ totale	b@<C
aide juridictionnelle	^>[7
aide juridictionnelle partielle	AHe<
aide juridictionnelle totale	b@<C
aide sociale	aDK;
akela	A>Af
akkoord	8)eF
aktenzeichen	=BEg
aktiv	p762
al # #	@=cI
al # %	IhC8
al # aprile	BIAb
al # de	-B=u
al # gennaio	GL?c
al _ #	7=aR
al _ %	IhC8
al _ :	@cS5
al _ ?	HGo4
al _ a	U?ZB
al _ aprile	BIAb
al _ automático	KHe4
al _ con	;Lg<
al _ crediti	CBb=
al _ credito	@b@D
al _ dan	FGaC
al _ de	LFDc
al _ del	4?R_
al _ della	P9OS
al _ delle	JLc;
al _ di	;bS2
al _ e	H=]K
al _ el	O=a@
al _ gennaio	GL?c
al _ het	@BXU
al _ in	=D=f
al _ la	Q9TM
al _ legale	II?^
al _ no	0aKQ
al _ o	>KTV
al _ per	XYP2
al _ por	[KQ>
al _ sin	c@;I
al _ u	]?KC
al aan	TMU?
al banco el	VG?R
al betaald	Z>DQ
al betaald :	YFO4
al betaald dan	FGaC
al cliente	Ag7F
al cobro	dT6L
al cobro en	bOG>
al cobro por	aMCA
al contado	gBO/
al corriente	_6M@
al credito	FaAH
al dar	@FeB
al dar de	@FeB
al de	@DLa
al destinatario	gJ@5
al débito	MH_<
al débito automático	MH_<
al día en	LEa7
al final	?f?=
al final no	?g@;
al fondo	CLaB
al hospital	jK;5
al ingreso	?LRT
al massimo	@K=e
al mes	NKa9
al mese	LIa;
al momento	aVE2
al momento della	XFW9
al museo	>FTU
al netto	IIe<
al paciente	>DVX
al pagamento	fBL'
al pagamento la	DEd?
al pago	g6CK
al patrocinio a	VEX<
al prefetto	H>YN
al recoger	DDf8
al recoger el	HD_;
al recupero	@X[7
al recupero crediti	CBb=
al reservar	VER;
al ricevimento	;Eh<
al ricevimento del	;Eh<
al ritiro	TJV<
al sistema	?@VW
al solito	aHAA
al taller	aHD?
al tasso	FE=b
al van	I?b7
al vencimiento	kG68
al verrekend	1Cq7
al versamento	:JjB
al voldaan	dC=I
alarm	BF@c
albergo	h:5O
albert	CABc
alcantarillado	AEDe
alcanza	-:t2
alcanzó	7Jj@
alcun	nQ3'
alcun pagamento	QWM9
alcun versamento	qC-/
alcuna	KKf;
alegacion	=YEU
algemene	C;Ad
algemene voorwaarden	F?C_
alguna	a^9I
alicante	CILa
aliquota	9CfA
all	gL"Y
all _ are	a[6>
all _ for	XMX>
all _ it	ELCb
all _ kindly	IMaA
all _ this	cJ@A
all _ to	hN5A
all _ up	bLI8
all fees	XMX>
all fees for	XMX>
all of it	ELCa
all of this	cJ@A
all paid	bLI8
all paid up	bLI8
all right	aLK=
all the	@IHa
all'affitto	jD7:
all'agenzia	c9H*
all'incasso	Y^?8
all'incasso _ la	cM>B
all'incasso di	@_H=
all'incasso presso	cM>B
all'incasso presso la	cM>B
all'inquilino	dBH5
all'isee	?e8=
all'ufficio tributi	EIa>
alla	c6X:
alla _ assicurazione	EKaA
alla _ automatica	VK]6
alla _ banca	aLB?
alla _ del	>DdH
alla _ della	<YY6
alla _ il	FIe;
alla _ malati	BLaK
alla _ rata	?MXP
alla _ sociale	XGT=
alla _ ¤	gLB8
alla banca	@Fj8
alla banca il	FIe;
alla cassa	aGL7
alla cassa automatica	VK]6
alla cassa malati	BLaK
alla cena	XGT=
alla cena sociale	XGT=
alla compagnia	aLW=
alla consegna	WA])
alla data	9IGa
alla famiglia	RGZ:
alla fonte	ML[=
alla porta	19XV
alla prenotazione	OEY?
alla riscossione della	H[J>
alla scadenza	lED)
alla società	dG;=
alla sua assicurazione	EKaA
alla sua banca	aLB?
allacciamento	?ZPG
alle	a,HP
alle #	<HBh
alle _ betaald	BLf9
alle _ in	?EU^
alle _ is	EJ>_
alle _ sind	h>A<
alle _ zahlen	DJc>
alle _ zijn	aGG=
alle _ überweisen	;MeF
alle anderen	8KjB
alle anderen überweisen	;MeF
alle beiträge	aBa/
alle beiträge sind	aBa/
alle betaald	?GaG
alle ineen	<G_D
alle scadenze	JI_?
alle übrigen	DJc>
alle übrigen zahlen	DJc>
alleen	@>eJ
alleen _ automatische	?NOV
alleen _ de	G@XP
alleen _ informatie	Kh::
alleen als	=.]]
alleen de	;?dL
alleen ter	Ud9:
alleen ter informatie	Kh::
allegata	39;p
allegati	N>4g
allegato	R<6k
allen	B@2i
allgemeine	;:^R
allgemeine haftpflichtversicherung	EECa
allo	_%RG
allo _ :	fJ=;
allo _ del	@9YR
allo sportello	_=Y,
allo sportello :	fJ=;
allo studio	W27a
allotment	?;<m
allow	3_FV
allow #	FK@a
allowance	7K=f
almansa	<AEe
almendro	GIFa
almendro #	GIFa
almeno	A?VN
almeno #	JF@b
almería	DEAe
aloi	9<Al
alor	4_OP
alquiler	S=IW
alquiler _ abril	5Hj;
alquiler _ contador	AF=e
alquiler _ mayo	gG8<
alquiler de	^CS1
alquiler de abril	5Hj;
alquiler de mayo	gG8<
alquiler del	?G<g
alquiler del contador	AF=e
already _ balance	C?_M
already _ by	>MeG
already _ please	JJm0
already _ thank	?OBa
already _ your	LNg8
already been	e?M3
already made	FCh9
already made :	HKe;
already paid please	JJm0
already paid thank	?OBa
already pay	>MeG
already pay by	>MeG
als	<]VE
als #	@>La
als # stunden	IEa?
als _ bezwaar	LK^<
als _ in	GEj1
als _ stunden	IEa?
als _ verzonden	CfB7
als de	>1k?
als gegenstandslo	?WIU
als het	8?V[
als hinfällig	F[Q=
als niet	Be=M
als niet verzonden	CfB7
als privatperson	GFaC
als u	::^O
als u bezwaar	LK^<
als uw	8@bW
alsnog	BFaF
also	O9.j
alt	BECb
alt #	DFHa
alta	/7aU
altdorf	CDHb
alte	6;YZ
alte rechnung	CJaF
altijd	^;@V
alto	CB<d
altre	>D]S
altri	O8PV
altri _ entro	>IZQ
altri canali	<CaH
altri eredi	[CR;
altrimenti	FI=e
alumna	>CAe
alumna :	EIHa
alumno	T:8j
alumno :	?FWZ
alunna	AGCb
alvast	:DbF
alway	N>g5
am #	bTL:
am # #	QK7V
am # :	YI@O
am # bezahlt	9IAg
am # bitte	FDaE
am # des	eC=<
am # ein	UG<U
am # eingegangen	aECD
am # eingezogen	aHG@
am # februar	eFA>
am # mai	cDG9
am # nicht	?Cg@
am # september	lEA4
am # und	7L<j
am # vielen	ZNb1
am # von	^I7M
am # zahlung	YJS@
am :	8Ak:
am : #	aD7G
am _ #	a?)a
am _ bar	_K=G
am _ bezahlt	9IAg
am _ bitte	FDaE
am _ des	eC=<
am _ ein	UF;V
am _ eingegangen	aECD
am _ eingezogen	aHG@
am _ februar	eFA>
am _ für	fGA9
am _ mai	cDG9
am _ mit	OLb:
am _ nicht	=Ci?
am _ september	lEA4
am _ tag	MEa8
am _ teil	]?S1
am _ und	7L<j
am _ vielen	ZNb1
am _ von	cH7G
am _ zahlung	YJS@
am abbuchungsverfahren	@Ke@
am act	@HIa
am besten	EFCa
am fälligkeitstag	pD82
am lastschriftverfahren	O?b3
am lastschriftverfahren teil	^@Q2
am monatsersten	eNJ9
am none	:ECl
am none #	;FDk
am pay	6G:o
am pay #	6G:o
am taken	t@:,
am taken #	t@:,
amalgamat	FGEb
ambiente	GJHa
ambulatorio	?>Ib
ambulatorio veterinario	EDBa
amend	9hG7
amende	?9bC
amende _ :	CG>e
amende forfaitaire	AC>g
amende forfaitaire :	DG@c
amende majorée	DC=e
amende minorée	DB2n
amis	P:SN
amis _ le	UFX5
amis randonneur	UFX5
amis randonneur le	UFX5
amm	DAFb
amministrazioni	AFGa
amount #	1;@u
amount # #	AKKb
amount :	=A7k
amount : ¤	>C8i
amount _ #	1<=v
amount _ :	KaCR
amount _ after	XAR7
amount _ be	qG96
amount _ by	TF>Y
amount _ due	A;Df
amount _ february	FLFa
amount _ in	FY>R
amount _ must	;Mb@
amount _ or	?OaG
amount _ owe	<IaH
amount _ owed	XH<W
amount _ pay	=J5j
amount _ refund	e=>H
amount _ to	eHP"
amount _ was	aIM?
amount _ your	aEP:
amount _ ¤	L6NW
amount and	DaN8
amount below	?Cd>
amount by	JHDa
amount by february	FLFa
amount credit	<p1.
amount due	V'RL
amount due #	=NEg
amount due :	8?H]
amount due after	W@U;
amount has	W>UC
amount leav	^LI@
amount leav your	^LI@
amount now	BE3l
amount of	>e7?
amount on	=NaK
amount on or	?OaG
amount overdue	:@,q
amount owing	Z1MJ
amount owing :	Q;XB
amount owing ¤	kB;3
amount paid	58[V
amount paid ¤	57ZW
amount payable	]:.^
amount shown	a@Q@
amount still	eDX"
amount still to	eHP"
amount to	eB6N
amount to be	pJ?1
amount to pay	?J:f
amount to your	cDAF
amount to ¤	?L_F
amount was	e=>H
amount was refund	e=>H
amount will	XG>V
amount will be	XG>V
amount you owe	<IaH
amount you owed	XH<W
amount ¤	CCBc
amount ¤ #	CCBc
ampa	a7T>
amrani	AB@d
amt	S7=Z
amtsgericht	?><j
an _ abgetreten	G?c?
an _ bitte	Ja?C
an _ kasse	b9a+
an _ of	5PaG
an _ praxi	QG]:
an _ rezeption	hKA6
an alle	@K<d
an den	W5MN
an der	g3CD
an der kasse	c:L4
an der rezeption	hKA6
an die	J3[P
an einem	IE<c
an estimate	GbS4
an ihre	SBc8
an invoice	>r36
an patient	2Fi<
an sie	2Wj3
an sie bitte	Ja?C
an unsere praxi	QG]:
anbei	<=@g
anche	'2Z_
anche se	D=bG
ancora	0)tI
ancora _ #	@GVV
ancora _ il	?Ij2
ancora _ pagare	>@h;
ancora da	>Ai:
ancora da pagare	>@h;
ancora dovuto	47u/
and	HMFa
and #	>A=q
and # #	BMHb
and # april	@GEc
and # december	MDLa
and _ :	:6K_
and _ a	[H9W
and _ any	KEd?
and _ april	@GEc
and _ are	7@^P
and _ be	M[X7
and _ been	G^J?
and _ bill	OVV@
and _ by	?RBW
and _ case	j=H4
and _ charge	O<a=
and _ december	MDLa
and _ deposit	DKFa
and _ fee	fX<6
and _ fees	I>Ma
and _ first	cNL=
and _ for	Rc6?
and _ fresh	J_F?
and _ full	I^P5
and _ had	^NI@
and _ have	Za9<
and _ is	@LIa
and _ it	QGg8
and _ letter	M^@G
and _ may	HD>c
and _ miss	?CSU
and _ month	WN>T
and _ never	KLaA
and _ not	?J^L
and _ on	P@BZ
and _ owe	RMY:
and _ payable	EHbB
and _ refund	DDk6
and _ run	aLCA
and _ since	IKa@
and _ supplement	hA>9
and _ this	J<e@
and _ to	aJ8H
and _ us	>^U@
and _ was	>Ej5
and _ with	EH:h
and _ write	JHf:
and _ yet	KJb<
and _ your	HZa<
and _ ¤	7EVa
and a	AW=]
and a fresh	J_F?
and allow	JKaA
and are	EZY>
and bank	<HDa
and can't	BHa@
and can't be	BHb=
and claim	CIe;
and claim the	IMa@
and cover	aKH@
and credit	@6]J
and credit :	E;UP
and credit since	IKa@
and do	DMb=
and has	@aHM
and has been	G^J?
and have	Ae@>
and includ	CN@d
and includ #	CN@d
and interest	HL<e
and is	P9Dd
and it	9>hB
and it was	?Ej4
and keep	KLd>
and mail	IJ8e
and never	?BZM
and never miss	?CSU
and no	>^HL
and not	aG0Z
and not a	cM69
and owe	DaE?
and pack	;@Dd
and paid	dJ<U
and pay	U>KU
and pay it	]O@K
and pay this	E=SU
and payment	HKe<
and remov	GAEb
and return	@DRU
and return it	FKd=
and return this	EGaB
and return with	HJ7h
and save	@Lj7
and save ¤	ENc>
and send	DDm2
and should	Ia?F
and should be	Ia?F
and the account	XGT9
and the case	j=H4
and the first	cNL=
and the full	I^P5
and the penalty	GWX:
and then	XF?Q
and this	>e9J
and was	?LUZ
and we	T]>J
and we'll	LB9c
and we've had	^NI@
and will	iOR3
and will be	YJ_;
and you	HaW=
and you are	<Hi6
and you have	[a;<
and you owe	RMY:
and your supplement	hA>9
and ¤	ZH[?
and ¤ #	ZH[?
ander	L;QV
ander _ u	@Nf?
andere	=@_M
anderen	J?e@
anderen _ bitte	:LgF
anderen überweisen	;MeF
anderen überweisen bitte	=MdH
anderkonto	[:TB
andernfall	FC:g
androhung	C@Ka
androhung der	E@RV
andré	ADCa
anfahrt	9a9W
anfahrt _ #	E=Bc
anfahrt und	FAHc
anfrage	E><d
angabe	GE>f
angabe der	HI9g
angaben	DB=e
angeben	<6Ma
angekommen	A>M]
angelastet	XI@X
angenommen	7,n6
angeordnet	LK@a
angeordnet werden	LK@a
angerechnet	:=m2
anhang	EH8e
anil	ABDd
animal	@>@g
anke	;EEg
ankündigung	JK@a
anlage	9=9k
anmeldung	EA:g
annahmestelle	B?Ea
anneli	G;<e
annexe	@?Ad
anni	13SZ
annick	CADa
annika	9?@j
anno	@9VW
anno #	?J?f
anno _ #	HKAb
anno _ :	BDg8
anno a	XK=X
annual	AA?m
annual _ :	DJ<g
annual _ instruction	[MY:
annual assessment	HL@e
annual debit	[MY:
annual debit instruction	[MY:
annual fee	EH@a
annuale	TI?Y
annuelle	J8Ka
annuelle _ apparaître	ZDR9
annuelle est	9KaM
annuelle fait	ZDR9
annuelle fait apparaître	ZDR9
annulation	B=g9
annule	?WS@
annule _ remplace	G3rA
annule et	G3rA
annule et remplace	G3rA
annuler	G8]T
annuler _ niet	I;fH
annuler wegen	I;fH
annuler wegen niet	I;fH
annuleren	I?k6
annuleren _ tot	LJb>
annuleren kan	KEd=
annuleren kan tot	LJb>
annuleringskosten	4,lK
annuleringskosten #	>2jC
annuleringskosten # %	@4v"
annuleringskosten _ #	H?g:
annuleringskosten _ %	@4v"
annuleringskosten ¤	H?g:
annuleringskosten ¤ #	H?g:
annulla	DHb4
annulla _ sostituisce	EI^:
annulla e	EI^:
annulla e sostituisce	EI^:
annullamento	;/}'
annullamento :	JHaG
annullamento : #	JHaG
annullamento _ #	IFdE
annullamento _ autotutela	MGa@
annullamento _ morosità	DCa@
annullamento della	ICaA
annullamento in	MGa@
annullamento in autotutela	MGa@
annullamento per	DCa@
annullamento per morosità	DCa@
annullata	"_U:
annullata _ effettuare	<dBM
annullata non	:h=L
annullata non effettuare	<dBM
annullati	JCh7
annullato	3|70
annullato _ autotutela	Ei@:
annullato dal	Gb=E
annullato e	DaBF
annullato in	Ei@:
annullato in autotutela	Ei@:
annulliert	8v1(
annulliert #	>h?1
annulé	<aN9
annulé _ de	H9gB
annulé _ frai	@]S9
annulé _ mandat	HaDB
annulé _ non	CRZ3
annulé et	Ji8=
annulé la	NAaE
annulé le	W;n(
annulé par	C]R;
annulé par mandat	HaDB
annulée	4tF<
annulée _ ne	Cf?B
annulée _ pas	?fCN
annulée _ remplacée	LaBH
annulée avant	Hb@@
annulée et	GX:a
annulée et remplacée	LaBH
annulée le	J<g=
annulée ne	?fCN
annulée ne pas	?fCN
année	SZ%_
another	BFdG
another _ month	aOMA
another method	EOb?
another way	@Il9
anpassen	=Gk4
anrufen	BB:f
ans	ZR4Q
anschlus	CJ>e
anschluss	D<ZL
anschluss _ #	D<[K
ansonsten _ sie	MPf:
ansonsten überweisen	MPf:
ansonsten überweisen sie	MPf:
answer	E?K^
ante	(FbV
ante _ #	)8Z[
ante _ día	CHg:
ante _ envío	Kj8@
ante _ vencimiento	KMc<
ante de	5>aO
ante del	,DaX
ante del #	)8X^
ante del día	CHg:
ante del envío	Kj8@
ante del vencimiento	KMc<
ante la	>LZU
anteil	@6T[
anteil :	?DKZ
anteil : #	?DKZ
anteil _ #	?DKZ
anteil _ den	>FbG
anteil an	>FbG
anteil an den	>FbG
anteilig	67j:
anteilig _ #	77i<
antelación	DCbF
anterior	""og
anterior #	?L=e
anterior :	<DaJ
anterior _ anulada	H@aH
anterior _ zero	:JbM
anterior _ ¤	1:eQ
anterior gracia	1HmA
anterior queda	H@aH
anterior queda anulada	H@aH
anterior zero	+1y(
anterior zero ¤	4;p1
anterior ¤	:JbM
anterior ¤ zero	:JbM
anticipada	I?f=
anticipada :	KAc@
anticipato	a9PD
anticipato _ #	JDaB
anticipato ¤	JDaB
anticipato ¤ #	JDaB
anticipo	W*_@
anticipo _ #	dE>C
anticipo _ ¤	%4nF
anticipo cubrió	a:S4
anticipo zero	+6u+
anticipo zero ¤	+6u+
anticipé	>?Ga
anticipée	JHn3
antigua	:NgD
antrag	=7m<
antrag _ der	DAg7
antrag auf	IAi6
antragstellung	dD;?
antwoord	:@?f
antérieur	**aY
antérieur :	/2t7
antérieur : zero	13p;
antérieur _ zero	13p;
anual	F=?e
anual de	^G?P
anula	G:l=
anula _ anterior	IBe8
anula _ sustituye	D<hA
anula la	A=aP
anula la anterior	IBe8
anula y	D<hA
anula y sustituye	D<hA
anulación	BN^.
anulación de	B>l.
anulada	Cx@(
anulada _ #	JCj:
anulada _ aviso	@?Ka
anulada _ duplicidad	IaAK
anulada _ la	KR^;
anulada _ meno	EGb@
anulada _ oficio	Fe@F
anulada con	EFf=
anulada con meno	EGb@
anulada de	Fe@F
anulada de oficio	Fe@F
anulada el	HCk7
anulada no	aP7@
anulada por	Hl5A
anulada por duplicidad	IaAK
anulada sin	?9XV
anulada sin aviso	@?Ka
anulada y	MUa=
anulado	:WX'
anulado por	>cE>
any	3=Xa
any _ by	KNBa
any _ or	KM@^
any _ paid	LNe;
any _ return	NOc=
any _ shop	OO?a
any _ to	ILaA
any _ with	=M>i
any branch	>L>g
any time	?B<g
anyth	j@<A
anzahlung	A"nA
anzahlung #	B*g@
anzahlung _ #	0?dR
anzahlung _ erhalten	8Jm1
anzahlung _ wir	?Bd?
anzahlung _ ¤	<4jC
anzahlung dankend	5Im1
anzahlung dankend erhalten	8Jm1
anzahlung eur	ZAT9
anzahlung haben	?Bd?
anzahlung haben wir	?Bd?
anzahlung ist	bEI<
anzahlung vom	SGa:
anzahlung vom #	SGa:
anzahlung zero	+6v*
anzahlung zero ¤	+6v*
aoife	CADb
aov	[HP;
aow	aJCF
août	U=XB
août #	3F>n
aparecerán	HNe:
aparecerán _ el	HNe:
aparecerán en	HNe:
aparecerán en el	HNe:
apart	22j?
apartment	@@Ce
aperta	<?7k
apertura	C@Fb
apl	PGa:
apl est	RHZ=
aplazada	BH1p
aplicada	8&~&
aplicada :	<Cm3
aplicada : #	>Ge=
aplicada _ #	>Ge=
aplicada _ a	J9j?
aplicada _ ¤	GAj9
aplicado	E=SW
aplicado : #	GLc=
aplicado _ pagar	_HK7
aplicado _ saldo	AOaJ
aplicado a	:D_G
aplicado por	]G1f
aplicado su	AOaJ
aplicado su saldo	AOaJ
aplicará	FJEb
aplicará _ recargo	MK<b
aplicará un	MK<b
aplicará un recargo	MK<b
aportación	MLa@
apoyo	=Ag;
app	Y9KR
app scannen	DH8f
apparaître	ZDR9
apparaître _ solde	ZDR9
apparaître un	ZDR9
apparaître un solde	ZDR9
apparecchio	^Y?@
appartement	@<:n
appartement #	BDFg
appartient	KIc>
appartient de	KIc>
appeal	4hR4
appeal _ been	HZU8
appeal _ the	JDd?
appeal has	GZT9
appeal has been	HZU8
appeal was	GWX:
appel	,9_S
appel _ #	7:bI
appel _ cotisation	>O^>
appel _ fond	?D^E
appel _ surtaxé	KB>_
appel de	7Ic>
appel de cotisation	>O^>
appel de fond	?D^E
appel du	D>bA
appel non	KB>_
appel non surtaxé	KB>_
appelé	@>Bd
apple	x97&
appli	=]PH
appli _ #	=BGc
appli _ your	?IcB
appli _ ¤	KHd<
appli after	IM>c
appli to	<FfC
appli to your	?IcB
applicano	ML@^
applicata	:Dk8
applicati	LK@^
application	,@]P
application _ financial	I[@S
application for	8MKa
application for financial	I[@S
applicato	W>a6
apply	J<6j
apply _ you	<GaI
apply _ your	aM@D
apply for	IF;e
apply to you	<GaI
apply to your	aM@D
appointment	88o@
appointment #	IMe:
appointment _ #	GLk4
appointment _ charg	<>e@
appointment are	<>e@
appointment are charg	<>e@
approv	jU:5
approv #	lI:5
approv # :	lI:5
approv _ #	CZ>J
approv _ :	lI:5
approv and	?a?V
approv at	D[>I
approv at #	D[>I
approval	ec54
approvare	;dP7
approvare in	H]O<
approvata	p8-2
approvata _ #	p8-2
approvato	78WZ
appuntamento	A?aF
appuntamento _ in	HAb=
appuntamento disdetto	HAb=
appuntamento disdetto in	HAb=
apr	UI)[
apr #	TP9O
apr # #	=H?j
apr :	cJ6F
apr : #	@MNb
apr _ #	7F?p
apr jun	3@Fh
apremio	?=US
april #	Q=NT
april # #	8@7q
april # :	0MDr
april # erhalten	6Jg=
april # to	@NGd
april # ¤	5MFm
april _ #	,<W]
april _ :	0MDr
april _ erhalten	6Jg=
april _ to	;_>R
april _ ¤	EL?h
april's	KPd=
aprile	^DQ?
aprile #	9CV]
aprile _ #	0>:o
aprobada	r<%=
aprobada en	>GHc
aprobado	_GG@
aprobar	6aa4
aprè	B;cL
aprè _ #	>B]P
aprè _ :	f;M+
aprè _ de	1FdI
aprè _ du	=Df=
aprè _ paiement	fI;H
aprè _ payant	CNa@
aprè déduction	?Md>
aprè déduction de	?Md>
aprè encaissement	5@n:
aprè le	7=dK
aprè le #	?EcA
aprè mutuelle	9Kh<
aprè mutuelle :	9Kh<
aprè paiement	^BW+
aprè paiement :	iF2C
aprè paiement de	=Kl2
aprè règlement	X=MF
aprè règlement :	Y@Q2
aprè réception	>D]I
aprè réception du	@Dh4
aprè tier	CNa@
aprè tier payant	CNa@
aprè votre	_ES9
aquí	BW@Z
arbeid	@>Be
arbeidsloon	I@@f
arbeidsloon #	KFCa
arbeidsloon # uur	KFCa
arbeidsloon _ uur	KFCa
arbeidsongeval	U?_5
arbeit	=@Ad
arbeitgeber	u8F"
arbeitgeber _ den	ZHY3
arbeitgeber _ die	ODa5
arbeitszeit	>R:[
arbeitszeit #	C6@k
arbeitszeit # std	E:Fg
arbeitszeit _ std	E:Fg
arbitrio	BAFd
archiv	=m78
archiv ne	Da@F
archiva	DcA>
archiva _ expediente	DcA>
archiva el	DcA>
archiva el expediente	DcA>
archivado	<i?8
archiviato	6}1%
archiviato nessuna	@gB6
archivio	?o?7
archivio non	Fh8C
archivo	=w36
archivo no	Ge;A
are	A9Pf
are _ #	?Z=[
are _ a	=^W<
are _ at	LMAa
are _ be	@L[L
are _ due	B;i:
are _ enroll	>G^F
are _ for	YL:[
are _ from	;=l6
are _ in	]:SF
are _ liable	?FbC
are _ on	CHAb
are _ up	?aT=
are accept	CNd;
are charg	5<cR
are charg in	;>i:
are enroll	gI9<
are enroll in	gI9<
are exempt	>>c@
are in	CIDb
are includ	@LaE
are made	E[S;
are not	U9NR
are not enroll	>G^F
are now	5DbE
are on	FJ?b
are payable	@IXN
are payable by	FMc>
are payable in	FJBa
are paying	^GK<
are paying the	^GK<
are requir	BOJa
are requir to	BOJa
are shown	YQS:
are shown for	aV?A
are still	B7]P
are still due	K<cA
are to	@L[L
are to be	@L[L
are up	_FO;
are up to	_HP9
are ¤	@HCf
are ¤ #	@HCf
area	BDHa
around	WE<[
around #	aI@Q
arrangement	[I;U
arrear	5>Bg
arrear _ #	FHaA
arrear ¤	HHd<
arrear ¤ #	HHd<
arreglo	:BAg
arreglo de	BGHa
arrendador	mH35
arretrati	/7kN
arretrati _ zero	/9r5
arretrati ¤	/9r5
arretrati ¤ zero	/9r5
arrh	5D[_
arrh versé	5D[_
arriba	R@LV
arriba _ j	VBU?
arriba indicada j	VBU?
arriendo	=;YY
arriv	8=Qb
arriv _ #	BNKa
arriva	eB7K
arriva solo	cI?A
arrivata	=[8a
arrive	8U,a
arrivo	4bBI
art	>97t
art #	5=,z
art # :	=H=h
art _ :	=H=h
articl	LM<d
article	;U?Y
article #	<UAW
article # #	JAMb
article _ #	JALc
artikel	=TVJ
arts	WDS;
as _ #	;GEh
as _ :	CBCc
as _ as	C@VV
as _ by	IJi6
as _ courtesy	DdP7
as _ from	@NYR
as _ goodwill	BZT;
as _ is	aJ;I
as _ payment	DEe8
as a	5fR9
as a courtesy	DdP7
as a goodwill	BZT;
as alway	[E@K
as bill	H<j6
as it	aK=G
as it is	cL??
as of	8IXY
as of #	BKJa
as payment	DBeE
as soon	:B]P
as soon as	:B]P
as the	9bDP
as usual	cH<F
as we	EFEa
as you	XP<U
as your	BEbB
as your payment	DEe8
asbl	B@Ba
ascenseur	=CCd
ascensor	I6?f
ascensor #	<K>f
ascensor no	BBbO
asegurado	4:p6
asegurado :	7FaR
asegurado : #	GNaD
asegurado _ #	GNaD
asegurado _ ¤	?Lh8
aseguradora	X5KP
aseguradora :	/GOd
aseguradora _ otro	KFa=
aseguradora del	SFX8
aseguradora del otro	KFa=
aseguradora el	hHE9
ash	BCEa
asiento	2a?O
asilo	V<<R
asistencia _ gratuita	EDb>
asistencia jurídica	EDb>
asistencia jurídica gratuita	EDb>
ask	<K>j
ask _ bank	^LI>
ask _ for	IhD3
ask _ to	CG<f
ask for	?9Ef
ask the	JN@a
ask you	@g:N
ask you for	IhD3
ask you to	CG=e
ask your bank	^LI>
asked	P<9a
asked _ to	?MDc
asked for	WD:R
asked us to	?MDc
asociación	:h<B
asociación de	@=>d
assegni	KFd8
assegno	>:~"
assegno _ ¤	QCa4
assegno di	QCa4
assegno di ¤	QCa4
assegno tornato	ACd<
assemblea	=U:c
assemblée générale	DEEa
assenza	ECe?
assenza _ riscontro	JLb@
assenza di	ECe?
assenza di riscontro	JLb@
assess	W.<_
assess value	96Dn
assessment	<AQX
assessment #	?==n
assessment # #	FEKa
assessment _ #	CBGg
assessment _ your	QFT@
assessment from	QGT<
assessment from your	QGT<
assessment is	BaBH
assessment statement	GEEa
assicurata	@AEd
assicurazione	d;I@
assicurazione _ #	CGf:
assicurazione ¤	CGf:
assicurazione ¤ #	CGf:
assicurazioni	<=Af
assistance	IbDF
assistenza	HS@T
association	:7Bk
associazione	>BAe
assolta	?DWR
assolta _ modo	@FZM
assolta in	@FZM
assolta in modo	@FZM
assunta	EBCb
assuranc	@?>c
assurance	77Li
assurance nous	RKY?
assurantiebelast	EDDc
assurantiebelast #	EDDc
assurantiebelast # %	EDDc
assurantiebelast _ %	EDDc
assureur	aBGF
assuré	^](M
asume	]9LG
asume _ coste	bC>@
asume el	bC>@
asume el coste	bC>@
asume la	]?T5
asunto	6>4m
asunto :	;?4j
así _ la	EFb?
así que	>]VA
así que la	EFb?
at #	DL3l
at # #	DKAd
at # :	=NFf
at _ #	=?Nb
at _ %	>TAZ
at _ :	=NFf
at _ bank	IO<e
at _ branch	GM?b
at _ by	aH?A
at _ counter	YEP<
at _ desk	L>ZH
at _ gate	HJ=a
at _ in	QEb:
at _ moment	CNd?
at _ of	eAD:
at _ on	@IGb
at _ post	DGl7
at _ request	CQ]=
at _ the	<a^6
at _ three	IMc>
at a	DL8h
at and	BBe:
at any	>HNZ
at any branch	FM?b
at any post	JJl5
at check	VLU?
at check in	VLU?
at checkout	qF:1
at least three	IMc>
at reception	?E^I
at source	e?^-
at source by	aH?A
at the	P?PU
at the counter	YFQ:
at the desk	L>ZH
at the end	aMBD
at the gate	HJ=a
at the moment	CNd?
at the time	GNbA
at time	eAD:
at time of	eAD:
at your	9?TZ
at zero	cH9T
at ¤	D?QX
at ¤ #	D?QX
atelier	6:=m
atención	<BCg
atención al	?C8i
atenderá	lF2A
atenderá _ recibo	hG6C
atenderá el	cH<E
atenderá el recibo	cH<E
atendió	>5Va
atentamente	?;@h
atla	?A8g
att	AEAa
attach	4KR[
attach _ void	FFb@
attach a	GFe>
attach a void	FFb@
attachment	PL_;
attachment _ earning	PL_;
attachment of	PL_;
attachment of earning	PL_;
attend	0BdN
attendiamo	0@eX
attendiamo _ suo	3CeQ
attendiamo il	1@a[
attendiamo il suo	3CeQ
attendu	Ih0L
attendu _ #	BFDa
attendu le	BFDa
attendu le #	BFDa
attente	(Zd)
attente _ paiement	@3fA
attente de	7aR0
attente de paiement	@3fA
attesa	3>r/
attesa di	@Hg8
attestation	EGa@
attestato	HGBa
atti	Hj4:
attiva	^7EP
attiva :	VM8a
attiva _ domiciliazione	HJd:
attiva _ prossima	AIaI
attiva _ utilizzare	fF=4
attiva dalla	?Gc@
attiva dalla prossima	AIaI
attiva la	HJd:
attiva la domiciliazione	HJd:
attiva non	UEN?
attivata	?C_U
attivato	XWL1
attivato _ domiciliazione	dAA2
attivato _ in	ANaI
attivato l'addebito	;LcG
attivato l'addebito in	ANaI
attivato la	dAA2
attivato la domiciliazione	dAA2
attivazione	I?aN
attivazione _ #	1CgE
attivi	1EdM
attivi _ diretto	<JdD
attivi _ domiciliazione	CGbB
attivi l'addebito	4GaT
attivi l'addebito diretto	<JdD
attivi la	CGbB
attivi la domiciliazione	CGbB
attivo	_5HH
attivo _ #	OI@T
attivo dal	>KAc
atto	9B7n
attorney	@CDd
attract	GH9h
attract _ at	MM?a
attract interest	MM?a
attract interest at	MM?a
au # er	aLFB
au # février	DHIa
au # janvier	=G:i
au _ automatique	7HfE
au _ avant	FI>c
au _ de	@eBH
au _ des	?aM=
au _ er	aLFB
au _ février	DHIa
au _ janvier	=G:i
au _ montant	YG_5
au _ par	hA2N
au _ préautorisé	<DcA
au _ tard	DJGc
au _ votre	XMR>
au bailleur	XAT?
au bailleur :	ACd@
au cabinet	_AT7
au cabinet votre	JOa>
au capital	@KJb
au capital de	@KJb
au client	H@_=
au comptoir	S<RH
au comptoir #	cL=D
au comptoir par	WK>Y
au delà	;>Fg
au delà de	ILe>
au débit	XAU8
au débit de	dJ<C
au débit du	bJ@B
au débit préautorisé	<DcA
au gardien	C:<h
au guichet	;DcD
au lieu	UJ]>
au lieu de	UJ]>
au livreur	^BS6
au locataire	T@[:
au logement	<DSX
au loyer	D^J?
au loyer de	D^J?
au moin	JL>a
au nouveau	YG_5
au nouveau montant	YG_5
au plus	DJFc
au plus tard	DJGc
au prélèvement	EEf<
au prélèvement automatique	7HfE
au recouvrement	5Sj.
au recouvrement de	FZT=
au solde	Bb>A
au titre	Oc<?
au titre des	BcB=
au trésorier	<GeC
au verso	3@[]
aubry	a>?E
auch	%-Ph
auch _ die	IEi4
auch _ im	<Hs+
auch bar	CH>b
auch für	GCaB
auch mit	:Hj4
auch wenn	DJc@
aucun	:jY1
aucun _ attendu	c_59
aucun _ de	[IS3
aucun _ enregistré	@>h7
aucun _ n'est	BjI/
aucun _ ne	04Dl
aucun _ à	h@6=
aucun avoir	ECcA
aucun escompte	JEe:
aucun escompte n'est	JEe:
aucun frai	GM@[
aucun paiement	aa:/
aucun paiement n'est	Va7>
aucun règlement	bc14
aucun règlement attendu	FaG>
aucun règlement à	h@6=
aucun versement	X[2P
aucun versement de	gK9=
aucun virement	R=V?
aucune	aP6K
aucune _ n'est	eW4H
aucune _ à	UB;S
aucune démarche n'est	kH76
aucune somme	cG>C
aucune somme à	cG>C
auf	,eGU
auf #	C7]R
auf # ¤	E:aJ
auf _ #	Xd9:
auf _ forderung	EUW5
auf _ freigabe	<Cc@
auf _ ist	8VB_
auf _ konto	7;Ob
auf _ mahngebühr	I2n=
auf _ rechnung	[?Y9
auf _ rückseite	O?[H
auf _ wunsch	FEa?
auf _ ¤	8aMA
auf antrag	D>aD
auf das	>Y6Z
auf dem	P<SP
auf dem konto	;DSW
auf den	*aDX
auf der	K4fC
auf der rückseite	O?[H
auf die	0a^5
auf die forderung	EUW5
auf die mahngebühr	I2n=
auf diesem	AEBa
auf einmal	FB:h
auf es	9X@Z
auf es ist	9X@Z
auf firma	SEZ9
auf ihre	::V^
auf ihre freigabe	<Cc@
auf ihren	BCdA
auf ihren wunsch	FEa?
auf sie	c?8U
auf unser	C<=e
auf unsere	GC<f
auf unserem	AEAd
auf unserem konto	GGBa
auf wunsch	7Et(
auf zero	;g9<
auf zero ¤	;g9<
aufbewahren	?4dI
aufforderung	CD9g
aufgehoben	*}N"
aufgehoben die	Id;A
aufgehoben eine	Ha>H
aufgehoben und	E7n6
aufgerechnet	o793
aufgrund	eB>;
aufnahme	ABFf
aufnahme #	DHJa
aufs	5j;;
aufs haus	=kA5
aufschiebende	==YP
aufschiebende wirkung	==YP
aufsichtsrat	D?Bf
auftrag	1YLZ
auftrag _ ausgeführt	JbA<
auftrag nicht	JbA<
auftrag nicht ausgeführt	JbA<
auftraggeber	48^Y
auftraggeber :	B?:h
auftraggeber bitte	ICa=
auftragssumme	F?^P
aug	UB>P
aug #	UB>P
aug # :	=MHb
aug _ :	=MHb
august	SG@W
august #	OB1a
august # #	CHJb
august _ #	AFFb
augustu	4PcJ
aunque	@>aJ
auprè	<>SZ
auprè du	FD;c
aus	^IT7
aus _ #	?.gG
aus _ abrechnung	Ca=F
aus _ erlassen	Id<D
aus _ jahresabrechnung	^?L>
aus _ letzten	GHaD
aus _ nicht	@eA=
aus _ vorjahr	6@g@
aus dem	a4U9
aus dem vorjahr	6@g@
aus der jahresabrechnung	^?L>
aus der letzten	GHaD
aus dieser	aO9=
aus dieser abrechnung	DbA@
aus es	aFGE
aus kulanz	)kS(
aus kulanz erlassen	Id<D
aus unseren	?D:f
aus vorjahr	U7a"
aus wird	B;YR
ausdruck	=l=1
ausfallhonorar	0-t7
ausfallhonorar #	JGaA
ausfallhonorar # ¤	JGaA
ausfallhonorar _ #	<DH]
ausfallhonorar _ ¤	JGaA
ausfallhonorar für	FBd;
ausfertigung	b@F9
ausfüllen	?Hi8
ausfüllen und	?Hi8
ausgebucht	,x=*
ausgebucht _ #	7hU3
ausgebucht _ machen	Bc@<
ausgebucht am	6j48
ausgebucht am #	6j48
ausgebucht und	@k6;
ausgebucht und machen	Bc@<
ausgeführt	GPAa
ausgeführt _ #	@BEb
ausgeführt am	7?Ai
ausgeführt am #	@BEb
ausgefüllt	9Aq/
ausgefüllt _ an	?Id;
ausgefüllt zurück	?Id;
ausgefüllt zurück an	?Id;
ausgeglichen	~9J"
ausgeschlossen	?JTR
ausgestellt	6jZ/
ausgestellt bitte	GaC@
ausgleich	>ae.
auslagen	a1;F
ausreichende	UC@T
ausreichende deckung	UC@T
ausscheiden	=Ef@
aussi	>B4n
austritt	=^V9
auswei	@C@g
auswei #	@CAf
ausweis	A=bA
auszug	>BW[
auszug aus	ACAc
auszugleichen	3=fU
authorisation	YCW=
authority	X4)Y
authority :	DMBa
authority : ¤	DMBa
authority _ ¤	DMBa
authoriz	[;[=
authoriz _ :	RFX:
authoriz _ of	dLF<
authoriz debit	RDc4
authoriz debit :	HH_=
authoriz payment	cJI;
authorize	9Lh?
auto	>3Kg
auto #	WE=R
auto _ :	N=XD
auto _ on	fND;
auto collect	RDa*
auto collect :	RDa*
auto pay	a;^"
auto pay :	^DO2
auto ¤	@NaD
auto ¤ #	@NaD
autobú	P;MU
automatic	fBDH
automatic _ on	dND?
automatic payment	_KR5
automatic payment on	dND?
automatically	X?TE
automatically _ the	bM@B
automatically _ ¤	cOAE
automatico	_;X3
automatico :	SDa1
automatico : no	8Fj1
automatico _ #	pH;-
automatico _ carta	hK8G
automatico _ conto	lJ5F
automatico _ no	8Fj1
automatico con	PH;[
automatico dalla	fI=:
automatico il	aMFB
automatico il #	aMFB
automatico non	7Il6
automatico per	7CfD
automatico su	nI2J
automatico su conto	kJ5J
automatique	a?AH
automatique !	@Le:
automatique : #	NN]<
automatique : non	5CVZ
automatique _ #	XMX7
automatique _ non	5CVZ
automatique _ pas	eF=B
automatique c'est	GIb:
automatique ne	eF=B
automatique ne pas	eF=B
automatiquement	hD?F
automatisch	R@OM
automatisch _ ?	GJe7
automatisch _ van	TK_=
automatisch afschrijven	=JdD
automatisch betalen ?	GJe7
automatisch bezahlt	aM@D
automatische _ :	9Fl5
automatische _ ?	BObE
automatische _ is	5Jn6
automatische incasso :	9Fl5
automatische incasso ?	BObE
automatische incasso is	5Jn6
automobilistica	@<Be
automática	aE;U
automáticamente	uK,;
automáticamente _ su	hM8B
automáticamente de	aNE@
automático	h*c"
automático !	@MaF
automático :	b8HG
automático : no	H;US
automático _ #	nH.;
automático _ abonar	eL:M
automático _ de	@<i;
automático _ no	H;US
automático _ tarjeta	LCY;
automático a	U=S5
automático a su	sH/J
automático a tarjeta	JB[;
automático con	iM7B
automático con tarjeta	_P@M
automático dado	@<i;
automático dado de	@<i;
automático no	h>7B
automático no abonar	eL:M
automático vto	aM8I
automático vto #	aM8I
automático y	<Hl5
autopay	j-x"
autopay :	I@c=
autopay : not	7GRT
autopay : off	4Dg;
autopay : on	cI=?
autopay _ #	SAd4
autopay _ begin	GMaA
autopay _ for	eG;>
autopay _ not	b9HN
autopay _ of	hLD9
autopay _ off	#8hF
autopay _ on	s@-3
autopay _ your	@ObA
autopay and	:EcD
autopay do	j<:1
autopay do not	j<:1
autopay is	T7PM
autopay is off	+:_N
autopay is on	nA27
autopay off	06n7
autopay on	o?J-
autopay payment	dLN8
autopay payment of	hLD9
autopay schedul	lC18
autopay schedul #	bH;@
autopay schedul for	eG;>
autopay will	VL^<
autopay will begin	GMaA
autor	]?W5
autorisation	_A:L
autorisation _ #	cD=?
autorisez	EKe=
autorización	]^K*
autorización #	l?D)
autorizza	<Bo1
autorizza il	EGg:
autorizzata	_:L;
autorizzato	V?d<
autorizzo	CHa@
autorizzo _ banca	CHa@
autorizzo la	CHa@
autorizzo la banca	CHa@
autotutela	?UZB
autotutela respinta	GBa?
autr	N<XQ
autr _ :	;Mj8
autr client	DNb?
autr client :	DNb?
autre avis	FD<c
autumn	;<=l
autumn term	EIEa
aux _ de	>YWD
aux _ préautorisé	BHa?
aux dépen	K3h2
aux frai	A[X6
aux frai de	A[X6
aux retrait	AGb?
aux retrait préautorisé	AGb?
außerordentlich	>DAa
av	:PHb
available	32=p
available in	FB>c
available to	A8;g
avance	T@]4
avance _ refusée	DFa@
avance immédiate	WDU=
avance immédiate refusée	DFa@
avancer	aHCF
avant	<DSa
avant _ #	-@Za
avant _ :	^N=F
avant _ aucun	Hb@@
avant _ date	:Km;
avant l'échéance	Ka?O
avant la	9EcJ
avant la date	>Nm6
avant le	8?YW
avant le #	,@aY
ave	BHFa
avec _ de	BD4l
avec _ document	E=aF
avec ce	GBo-
avec la	CKbA
avec le	U>:a
avec vos	]8Z<
avec vos document	E=aF
avec votre	l=K1
avenu	EcA;
avenue	Gc@G
aver	bK?B
averci	@G=c
averci scelto	@G=c
avería	D<TZ
avería _ #	<K<k
avesse	?AG_
avesse già	?AH^
avez _ entre	MBaG
avez _ le	G=XR
avez _ réglé	EEaL
avez déjà	Z=QC
avez déjà réglé	EEaL
avez enregistrée	P>YA
avez une	_FM;
avez vous	9=n2
avis	<IKX
avis _ :	OMa>
avis _ contravention	?O>a
avis _ cotisation	FZ>T
avis _ est	X@<[
avis _ il	7h<A
avis _ prélèvement	u>1#
avis _ résiliation	JCa?
avis _ somm	?BOT
avis d'échéance	*FTT
avis de	]Q&]
avis de contravention	?O>a
avis de cotisation	FZ>T
avis de prélèvement	u>1#
avis de résiliation	JCa?
avis des	?BOT
avis des somm	?BOT
avis ne	?W7U
aviso _ #	?B:f
aviso _ cobro	>94j
aviso _ corte	GJ@a
aviso _ de	n<16
aviso _ pago	6;m4
aviso de	6-Qd
aviso de cobro	>94j
aviso de corte	GJ@a
aviso de pago	6;m4
aviso previo	m:1:
avoid	MA5b
avoir	CkM+
avoir #	QEY;
avoir # à	QEY;
avoir _ #	9LIa
avoir _ a	=k;>
avoir _ av	JaA?
avoir _ de	FaB>
avoir _ sur	<gC>
avoir _ ¤	<#wH
avoir _ à	[?T:
avoir a	G?Ha
avoir du	;P6d
avoir déduit	J>hD
avoir n	?p:.
avoir n #	@dG8
avoir n a	Ld@?
avoir n av	JaA?
avoir partiel	MDaB
avoir pour	C?h<
avoir total	1r63
avoir total sur	<gC>
avoir zero	<#wH
avoir zero ¤	<#wH
avon	S9?_
avon _ le	W@?W
avon _ reçu	aHJ,
avon annulé	]>X9
avon bien reçu	aHJ,
avril	P=;Z
avril #	HC8_
avv	@>Be
avvenuto	L?_7
avviene _ #	[IS:
avviene in	LKa=
avvisi	IC9g
avviso	8_JR
avviso _ #	:ADm
avviso _ e	G5q5
avviso _ in	FdD=
avviso _ pagamento	30]P
avviso _ scadenza	SV:L
avviso annulla	J8i=
avviso annulla e	J8i=
avviso annullato	Fg=<
avviso annullato in	FdD=
avviso del	?@Dc
avviso di	E5S[
avviso di pagamento	30]P
avviso di scadenza	SV:L
avviso pagopa	W<W:
avviso pagopa #	DGIa
avviso risultano	W@T:
avviso ritirato	;r8.
away	FP7b
ax	mB<3
axle	EBDb
axs	DL>b
ayant	?a[A
ayuda	4>TZ
ayuda _ la	>HSW
ayuda a	>HSW
ayuda a la	>HSW
ayuntamiento	dE2W
ayuntamiento _ el	fB=>
ayuntamiento _ esta	dF<B
ayuntamiento _ la	R@[<
ayuntamiento asume	^;T5
ayuntamiento asume el	bC>@
ayuntamiento asume la	R@[<
ayuntamiento de	U.9g
az	V45a
az #	]A=H
azienda	4MFa
aziendale	R>YM
azul	@GVX
año	?DGe
año _ #	?K@f
años	D>8h
aún	-8x0
aún _ ha	HAf9
aún no	=;m7
aún no ha	HAf9
b	HG<i
b #	XE=T
b :	>H<j
b : #	CH@d
b _ #	IB:h
b _ :	?HbE
b _ withheld	KJ[?
b f	?GeA
b premium	KJ[?
b premium withheld	KJ[?
b v	aZ<;
ba	L;aA
ba insoluta	?Ie;
baan	D];W
baas	ZFL<
baas _ de	ZFL<
baas betaalt	ZFL<
baas betaalt de	ZFL<
back	E=Ma
back _ #	<W<[
back _ the	@GTT
back _ your	ZEa<
back by	GJDb
back from	aGO@
back from your	aGO@
back on	@EEd
back the	aJ>J
back to	<I[O
bacs	p'66
bad	B><h
badge	IBf?
badge _ désactivé	FLaA
bags	;EBg
bailleur	NeB8
bailleur :	ACd@
bailleur : #	ACd@
bailleur _ #	ACd@
bailleur et	cK=D
bailleur renonce	?g<:
bain	@EHb
baja	-gFK
baja _ #	4w53
baja _ :	C=>f
baja _ el	@DM[
baja _ impago	K=bB
baja _ la	=i;C
baja _ última	LGaC
baja a	C^?S
baja comunicada	KCg6
baja de	K_:a
baja el	=aJG
baja el #	Gf6J
baja en	<fR,
baja en la	@aO:
baja no	N[O;
baja por	HUT;
baja por impago	K=bB
baja tramitada	A=VW
baja tramitada última	LGaC
bajío	DDCa
bakker	@<Db
bal	a-a<
bal _ f	a@V9
balanc	6A@m
balanc _ #	BLFa
balanc _ for	AKDa
balanc payment	:F>h
balanc payment #	CNGa
balanc payment for	AKDa
balance #	2IgA
balance :	C@Ae
balance : ¤	C@Ae
balance _ #	"C_a
balance _ :	k?Y"
balance _ after	cNJ;
balance _ by	Ac;A
balance _ due	F@J[
balance _ forward	Q:ZD
balance _ from	DIaG
balance _ low	=Hm4
balance _ nil	g[,:
balance _ now	DKe<
balance _ on	RLa6
balance _ pay	b8M7
balance _ payable	?Ci7
balance _ this	GW=W
balance _ to	4@m5
balance _ you	gKB4
balance _ zero	N<F]
balance after your	SHU:
balance brought	1>eH
balance brought forward	1>eH
balance by	DI9k
balance by #	EL?h
balance clear	Bd@<
balance clear by	Bd@<
balance due	a/S@
balance due #	8N=m
balance due :	dCa"
balance due after	cNJ;
balance due ¤	jD3W
balance for	CLBa
balance forgiven	>h79
balance forward	/:q8
balance forward ¤	/:q8
balance in	=Cc@
balance is	@DYR
balance is now	DKe<
balance is your	IMb7
balance nil	HMd+
balance now	<^a1
balance now payable	?Cj5
balance on	PN=Y
balance outstand	k7G,
balance outstand :	aHM3
balance outstand nil	h>5=
balance owing	2?3o
balance remain	Z@Y:
balance remain from	DIaG
balance to	b7H=
balance to pay	b8M7
balance too	=Hm4
balance too low	=Hm4
balance ¤	=9Ta
balance ¤ #	"Cd[
balance ¤ zero	P=G[
balie	Z<V>
balie _ #	rE+=
banca	W=ZD
banca _ #	_@:I
banca _ ha	DKf;
banca _ la	fH?6
banca _ non	fK=D
banca a	RGX9
banca ci	?JbC
banca con	RNQ@
banca e	=Kl5
banca il	X=TH
banca il #	Z?:L
banca l'addebito	dL=D
bancair	=;Sa
bancair _ changé	ECa?
bancair ont	ECa?
bancair ont changé	ECa?
bancaire	]>Y2
bancaire #	GIa3
bancaire :	W?M:
bancaire : transaction	W?M:
bancaire _ #	bKEB
bancaire _ par	CMh6
bancaire _ transaction	W?M:
bancaire _ été	BIa>
bancaire a	BJa>
bancaire a été	BIa>
bancaire le	aKFB
bancaire le #	aKFB
bancaire ou	>JYP
bancaire ou par	CMh6
bancaria	i>S7
bancaria #	9Hm3
bancaria :	O?JV
bancaria : no	4FZO
bancaria : non	/FP[
bancaria _ no	4FZO
bancaria _ non	/FP[
bancaria attiva	gK9?
bancaria non	1GSX
bancaria non attiva	1GSX
bancaria è	VHZ@
bancarie	>>Pa
bancario	^1WD
bancario finanziario	?C@b
banco	]2SJ
banco :	d@W0
banco ;	@LaF
banco _ #	T6RK
banco _ :	CIe:
banco _ con	ZFM@
banco _ devolvió	:HWY
banco _ devuelto	9HZS
banco _ día	bKC@
banco _ el	Eb4T
banco _ enero	^DU<
banco _ este	aH?H
banco _ ha	6<YV
banco _ siempre	bBCA
banco a	jJ8<
banco atenderá	aK>H
banco como	gB=?
banco como siempre	bBCA
banco el #	C>UX
banco el día	bKC@
banco en	iAG2
banco ha	9HZS
banco ha devuelto	9HZS
banco junto	cL@>
banco junto con	cL@>
banco me	?Dh<
banco no	X;]5
banco nos	2=U[
banco nos ha	7>WW
bancomat	c<;S
bancontact	w4B4
bancontact :	WCS8
bancontact : betal	WCS8
bancontact _ #	qBD/
bancontact _ betal	WCS8
band	=<Jf
band d	DCHd
banda	Y<W6
bank	Q;WT
bank #	]A6K
bank # #	XC=M
bank :	CDbG
bank _ #	J<aJ
bank _ :	@N@a
bank _ build	@Mj@
bank _ customer	iB<7
bank _ de	R?HV
bank _ dit	lJ=3
bank _ do	f=B<
bank _ einbehalten	bBI5
bank _ on	iK@;
bank _ or	DL=a
bank _ our	AGf?
bank _ pay	]NL>
bank _ please	@LIa
bank _ scannen	DH8f
bank _ to	:IUa
bank _ within	HMi8
bank _ ¤	HOd>
bank a ¤	HOd>
bank account on	bLG@
bank again	^K;M
bank and	HNa?
bank app	CG7g
bank app scannen	DH8f
bank detail	@DGa
bank die	GO@a
bank draft	k7Y-
bank draft customer	iB<7
bank draft do	f=B<
bank gestorneerd	@KeB
bank has	BLAc
bank heeft	3>fN
bank heeft de	=HVW
bank mandate	V>a-
bank nicht	<Dh;
bank om	@LL^
bank on or	HN;a
bank op	SI^@
bank op #	SI^@
bank or	BNeG
bank or build	BNeG
bank refus	;HbF
bank refus our	DIi9
bank regelt	aJD>
bank sent	EL<c
bank tell	FIdE
bank tell us	FIdE
bank teruggeboekt	?LgA
bank to	@NcE
bank transfer #	PJ1Z
bank transfer :	?OAa
bank transfer to	CODb
bank transfer within	HMi8
bank turn	VHe3
bank voert	eE?9
bank voert de	cFA:
bank will	HI=d
bank will pay	bNBC
bank zurückgegeben	<Ii;
bank zurückgewiesen	:MgH
bankeinzug	}-a"
bankeinzug #	aEV5
bankeinzug :	8Be>
bankeinzug : nein	;CbA
bankeinzug _ #	i>C5
bankeinzug _ nein	;CbA
bankeinzug _ sie	FIa@
bankeinzug _ wir	JMc<
banker	]JS?
banker _ ¤	WKZ?
banker for	]JS?
banker for ¤	WKZ?
banker's	aIO9
banker's order	aIO9
bankgebühr	E@QX
bankomat	i@8C
banksia	FDIb
bankspesen	JEb<
bankverbindung	<:TZ
banque	M@QQ
banque _ a	ZJP>
banque _ le	VHT<
banque _ refusé	LM;]
banque _ versera	eK>?
banque a	KM;^
banque a refusé	LM;]
banque compte	?KNZ
banque du	ZF<N
banque le	;HDc
banque le #	;HDc
banque nous	^=V0
banque nous a	ZJP>
banque nous versera	eK>?
baobab	DBEa
bar	]2SC
bar #	XL>L
bar _ #	j?M2
bar _ am	lMF3
bar _ danke	WHU?
bar _ kassa	K@b7
bar _ mit	DM=b
bar bezahlen	;KOY
bar bezahlt	vCD"
bar bezahlt #	]ES2
bar bezahlt am	lMF3
bar erhalten	nB;)
bar oder	?LI]
bar oder mit	DM=b
barn	@@@e
barra	@ENX
barzahlung	9@aE
base	-W9Z
base #	?FKg
base all'isee	?e8=
base imponible	D@Fb
base rate	@BPY
basislastschrift	kA<7
basislastschrift _ #	bHD=
basislastschrift mandat	aFF?
basisschool	>?Bf
basisschool de	>?Bf
basisverzeker	=<Fb
basso	9>j=
basta	H8QY
battery	@EEb
bau	aCT<
bay	I6aX
baz	C?@a
baño	:V<Y
be #	@D@j
be # #	;FAn
be _ #	MC6e
be _ :	hK:?
be _ against	?F_E
be _ at	2IO^
be _ automatically	G;[M
be _ before	=LWR
be _ by	WG:a
be _ debit	_MV<
be _ first	KNa>
be _ for	/PZX
be _ from	XH^;
be _ if	FJbC
be _ in	V7.f
be _ no	JMFa
be _ off	JB6e
be _ on	lGG:
be _ our	?HBd
be _ over	ANKa
be _ please	JL^@
be _ the	JJBb
be _ this	FbB<
be _ through	[LU@
be added	DF8d
be added to	aN>L
be cancell	DBn9
be cancell if	NLm2
be charg	u^C(
be charg for	Da[6
be charg on	iNC:
be charg to	aOFA
be claim	hJS5
be clear	CLCa
be clos	>Gf>
be collect	aFX3
be collect by	dM;K
be collect from	@H_H
be collect on	eNQ8
be collect through	YN[=
be credit	@K^M
be credit to	@K^M
be debit	{G3-
be debit :	cM@@
be debit automatically	dJ=I
be debit on	fNJ:
be deduct	RH_5
be deduct from	RH_5
be draft	nH=5
be draft from	aMAE
be draft on	eMH<
be given	@EFb
be in	=ICh
be oblig	KNCa
be paid	5GnD
be paid by	RG8g
be paid first	KNa>
be paid in	;KCh
be paid on	4MWa
be put	MKAa
be sent	6<Gg
be set	AHe:
be settl	<JaG
be settl by	HMd<
be taken automatically	9A_W
be taken on	lJ4;
be used	FFg9
be used for	EEf:
be waiv	DDb@
be withdrawn	bKK9
beachten	A_8N
beanstandungen	FAo/
beantragen	GI?a
beat	>@>g
beatriz	C9<i
beca	X2c1
beca _ #	Y:e0
beca _ :	bJI9
beca _ comedor	NEX9
beca de	NEX9
beca de comedor	NEX9
beca denegada	?Db>
beca no	JLh8
because	8:Ef
bed	SDZ@
bed :	YG]5
bed _ #	6Jg;
bedankt	^1b/
bedankt !	7Cs,
bedankt _ de	EHDa
bedankt _ uw	S>MS
bedankt voor	B8TW
bedankt voor de	EHDa
bedankt voor uw	S>MS
bedenktijd	:fW.
bedenktijd opgezegd	E]J?
bedrag	CDgG
bedrag :	6CQX
bedrag : ¤	:EXP
bedrag _ #	15X^
bedrag _ automatisch	aM@M
bedrag _ de	RKX<
bedrag _ geïncasseerd	aLEF
bedrag _ niet	7AQa
bedrag _ nog	HFa=
bedrag _ nu	BDb?
bedrag _ onder	@@j>
bedrag _ ontvangen	cK3P
bedrag _ op	]I7T
bedrag _ open	@HTQ
bedrag _ overmaken	BNc@
bedrag _ te	aK<J
bedrag _ u	MAa6
bedrag _ uw	GFg7
bedrag _ van	e@H=
bedrag _ verschuldigd	??l1
bedrag _ via	UHa>
bedrag _ ¤	4=YT
bedrag af	kH79
bedrag blijft	FKb>
bedrag er	6IcG
bedrag gaat	_B/a
bedrag graag	1GeO
bedrag in	_M>O
bedrag is	a;SA
bedrag is nu	BDb?
bedrag niet	>GVU
bedrag op	_L@E
bedrag over	8>Ib
bedrag rond	;L_Z
bedrag rond de	@MaH
bedrag staat	,;w0
bedrag staat nog	HFa=
bedrag te	=@O]
bedrag uiterlijk	FNGa
bedrag van	9UZN
bedrag van uw	DGh7
bedrag van ¤	@DUZ
bedrag vóór	@KTW
bedrag wordt	bIK@
bedrag wordt automatisch	aM@M
bedrag wordt geïncasseerd	aLEF
bedrag wordt niet	=Gg;
bedrag wordt van	aN>L
bedrag zelf	?KdE
bedrag zelf overmaken	BNc@
bedrag ¤	c/JG
bedrag ¤ #	82bH
bedragen	/dEL
been	WT@Q
been _ ;	U?_=
been _ against	aFBL
been _ and	^b>9
been _ by	I^R>
been _ for	A8V_
been _ from	i>N.
been _ in	8[H]
been _ off	*_SL
been _ please	EOg4
been _ the	=SbD
been _ this	IGb>
been _ to	g29P
been _ with	COaF
been accept	Ca?L
been added	]GK;
been approv	;?Ah
been cancell	9bV7
been charg	_[O&
been charg to	aJE@
been credit	;ZXG
been credit in	?aFN
been debit	cI@@
been deduct	RE_7
been deduct from	RE_7
been in	bJDA
been invoic	aHB>
been paid	Q9HU
been paid and	bC=E
been paid in	DHAa
been paid please	PIe8
been receiv	K:[O
been replac by	DU]=
been set	aFBL
been set against	aFBL
been settl	_?P@
been settl ;	X@VH
been supersed	CaAE
been supersed by	CaAE
been taken	MQa/
been taken from	aDAL
been taken off	2Th0
been waiv	Ka?7
been withdrawn	BaN@
been written	@ZAR
been written off	@ZAR
bees	CCDa
before	9IKd
before #	=XRO
before # #	AFBn
before # april	GbB=
before # february	RH?X
before # january	FZ:W
before # march	;Kk5
before _ #	NG?a
before _ april	GbB=
before _ february	QH@X
before _ first	HOa?
before _ invoice	8Nc8
before _ is	KOa@
before _ january	FZ:W
before _ march	;Kk5
before dispatch	LaAD
before the	>ScA
before the first	HOa?
before then	GE?b
before you	>EAd
befreiender	IIa@
befreiender wirkung	IIa@
befreit	=]Y@
befreit _ von	GEc<
befreit nicht	GEc<
befreit nicht von	GEc<
befreiung	<Wg,
befreiung _ der	A^P<
befreiung _ rundfunkbeitrag	FDh6
befreiung von	A^P<
befreiung von der	A^P<
beförderungsentgelt	9]PD
begin	6AJg
begin #	?DGg
beginn	M=C^
begint	@B8h
begleichen	N@UN
begleichen _ #	KNBa
begleichen _ die	GLc?
begleichen _ direkt	_FQ-
begleichen bis	JNBa
begleichen bis #	KNBa
begleichen sie	?HaF
begleichen sie die	GLc?
begleicht	eI;I
beglichen	cX?2
beglichen _ #	?fO*
beglichen _ dank	PIT?
beglichen _ überweisen	dF?>
beglichen am	Af31
beglichen am #	Af31
beglichen bitte	fF=>
beglichen bitte überweisen	dF?>
beglichen vielen	PIT?
beglichen vielen dank	PIT?
begrot	5aV6
begrot _ #	B9d@
begunstigde	?EIa
behalf	HFc<
behalve	6FjB
behandel	@:S^
behandel _ bij	[JP?
behandel niet	BEg7
behandelaar	BCDa
behandeldatum	?>h7
behandlung	=6Qi
behandlung _ #	>FCg
behandlung am	?LJa
behandlung wurde	QCa?
behandlungskosten	0CU^
beheer	Y>KJ
beheerder	Z>>K
behind	K@3h
bei	/9oP
bei _ abholung	aHU;
bei _ am	2CaZ
bei _ antragstellung	dD;?
bei _ bank	XM@X
bei _ berechnen	EK@_
bei _ bis	EM6k
bei _ bitte	JI<d
bei _ buchung	]?R8
bei _ des	B@_E
bei _ durch	cET0
bei _ innerhalb	MNe:
bei _ ist	UAa/
bei _ mit	aKL9
bei _ nicht	4IgC
bei _ stet	LKb@
bei _ zahlung	CM=c
bei _ überweisung	HM>a
bei abholung	R<h0
bei allen	HD9b
bei bankeinzug	GHg5
bei den	Y^B:
bei der abholung	aHU;
bei der antragstellung	dD;?
bei der buchung	]?R8
bei der überweisung	JM@_
bei entlassung	XJR=
bei erteiltem	;JI]
bei ihrer	^@QF
bei lieferung	aF9C
bei lieferung am	DL@b
bei mir	EL;d
bei rückfragen	GA6j
bei teilnahme	@LbC
bei teilnahme am	@LbC
bei uns	R5PS
bei uns ist	VBa5
bei verspäteter	DG=b
bei zahlung	=JYM
bei zahlung bis	MN<d
bei zahlungsverzug	@EBc
bei zahlungsverzug berechnen	EK@_
bei überweisung	GIm5
beihilfe	7<[R
beihilfe und	<GMY
beihilfestelle	KaQ6
beiliegend	e>1_
beiliegendem	:>:k
beiliegender	6?]N
beim	a;NB
beim zusteller	V?a0
being	WB3[
beitrag	PU5]
beitrag #	4O]K
beitrag :	AI>e
beitrag _ #	LR3b
beitrag _ bis	LKd?
beitrag _ dem	@LI_
beitrag _ ist	E>ZL
beitrag _ nicht	@Za1
beitrag _ sie	aE<]
beitrag _ von	iA>4
beitrag _ wir	M@ZM
beitrag für	SR7W
beitrag nicht	8BQZ
beitrag von	ED:h
beitrag von #	VE=a
beitrag von dem	@LI_
beitrag wird	b[:7
beitrag wird von	eDAD
beitragsbescheid	74m3
beitragseinzug	Y?:[
beitragsforderung	=h9:
beitragsfrei	,~0"
beitragsnummer	9@=j
beitragsnummer #	@EGd
beitragsnummer # #	@EGd
beitragsnummer _ #	@EGd
beitragsrechnung	,KaD
beitragsrechnung _ #	DZ9Q
beitragsrechnung vom	DZ9Q
beitragsrechnung vom #	DZ9Q
beitragsrechnung zur	B>6g
beitragsrückerstattung	MAa5
beitragsrückerstattung _ es	THS@
beitragsrückerstattung verrechnet	THS@
beitragsrückerstattung verrechnet es	THS@
beitragssatz	<?9j
beitragsservice	@<<d
beiträge	=2^S
beiträge sind	aBa/
bekannte	=CVY
bekannte konto	=EWW
bekannten _ abbuchen	@LI_
bekannten konto abbuchen	@LI_
bekommen	bC0K
bel	78=l
bel ons	?BBc
belast	y/11
belast _ de	LLa?
belast _ ¤	eJ:@
belast op	LK4h
belast voor	k886
belasten	}B&.
belasten _ kreditkarte	aJF@
belasten ihre	aJF@
belasten ihre kreditkarte	aJF@
belasten wir	bK@E
belastet	~7:"
belastet _ #	n?17
belastet am	i>3=
belastet am #	i>3=
belastet werden	CJa?
belastingaangifte	<f:@
belastingdienst	5QQV
belastingen #	GBEb
belastingkantoor	A=?g
belastung	r8Y%
belastung _ #	bG7B
belastung _ bitte	=Dj5
belastung _ konto	bMBA
belastung _ lsv	aCAG
belastung erfolgt	cKBE
belastung ihre	jG>6
belastung ihre konto	bMBA
belastung per	bF8B
belastung per #	bG7B
belastungsdatum	bDE;
belastungsermächtigung	=Eq-
beleg	,k<M
beleg _ #	=fA<
beleg _ den	ICa=
beleg _ ihre	@ARX
beleg für	=<_L
beleg für den	ICa=
beleg für ihre	@ARX
beleg gs	?bC@
beleg gs #	?bC@
belegart	6o83
belegart :	6o83
belege	HF=d
belege können	JH?a
belkosten	ZJS4
bell	?:9l
bellen	7D2m
bellinzona	9FHf
belmarez	YIQ>
belmonte	BGBa
below	85qB
below _ #	?LDb
below _ return	JNb@
below and return	JNb@
below are	aBX?
below was	>KbC
belt	;<cL
ben	<;=h
benali	BBCb
beneficio	aEP?
benefit	R6aH
benefit _ straight	_LF@
benefit _ ¤	YMa6
benefit each	dJC?
beni	dL^8
bent	RLX<
bent _ niet	iS18
bent _ ons	HCb?
bent _ ¤	;]6a
bent met	6Fj;
bent ons	aNM=
bent ons niet	iS4*
bent ons ¤	=G>e
bent u	?>Ib
bent u ons	HCb?
bequem	-AcW
bequem per	<H@c
bequem von	;Hk-
bequeme	DGa?
bequeme _ !	DGa?
bequeme lastschriftverfahren	DGa?
bequeme lastschriftverfahren !	DGa?
bequemer	<Ee@
berechnen	94R^
berechnen _ #	A=RW
berechnen wir	;5UZ
berechnen wir #	A=RW
berechnet	([[E
berechnung	Aa;H
berechtigt	@:eB
bereikbaar	IG8h
bereikbaar _ werkdagen	KJ>b
bereikbaar op	KJ>b
bereikbaar op werkdagen	KJ>b
bereit	Y.i3
bereit _ :	IEc0
bereit _ abschläge	9Et-
bereit _ am	_E9E
bereit _ haben	D;aK
bereit _ zero	5CiD
bereit abgezogen	+6cW
bereit beglichen	h?B6
bereit bezahlt	]>Q8
bereit bezahlt :	NNY9
bereit geleistete	5CUQ
bereit getilgt	9A:h
bereit gezahlt	4?q4
bereit gezahlt zero	5CiD
bereit gezahlte	:Er.
bereit gezahlte abschläge	BGj5
bereit im	CQZ7
berekend	=a^)
bergsig	CDIa
bericht	;=1o
bernasconi	<9Gb
beroep	8QXL
beroep gegrond	GXX9
beroep is	C[P;
berth	5=:q
berth #	DIIa
berufsgenossenschaft	_=P=
berücksichtigt	7:m5
berücksichtigt werden	ILg6
bescheid	*[PS
bescheid _ #	=PVL
bescheid _ aufgehoben	Fh97
bescheid _ den	G:d?
bescheid ersetzt	G:d?
bescheid ersetzt den	G:d?
bescheid gilt	H?WO
bescheid ist	C^9S
bescheid ist aufgehoben	IbC:
bescheid vom	=PUM
bescheid vom #	=RVH
bescheid wird	JO]8
bescheid über	6[=[
beschikk	3UKR
beschlossen	CC@a
beschouwen	CfB7
besprochen	eB8I
besso	>IIc
best	9>=i
bestaan	F;]H
bestattungskosten	[IN=
beste	>70v
beste _ de	NH>[
bestehen	W.h(
besteht	>Mj/
besteht weiter	E<g<
bestell	Ok3G
bestell !	<F7g
bestell _ niet	7Fl;
bestell is	]Z9D
bestell niet	?DWU
bestell nog	7Fl;
bestell nog niet	7Fl;
bestellung	ANa>
bestemd	Ei=:
besten	=>,o
besten dank	?D0i
bestimmt	WT9N
bestuur	5LaM
bestuur _ je	EWW8
bestuur scheldt	Ce;:
bestuurder	YDP=
bestuurder betaalt	ZDR5
bestätigt	IEi6
besuch	;b?I
betaal	"CsF
betaal _ de	<HJ^
betaal _ deze	GAc?
betaal _ gemakkelijk	@MaF
betaal _ het	E;fD
betaal _ met	GKi2
betaal _ via	>HbA
betaal aan	<HJ^
betaal aan de	<HJ^
betaal dan	JKaC
betaal deze	?XY;
betaal je	:GOX
betaal met	:9x*
betaal uiterlijk	HMAa
betaal voortaan	>MbF
betaal voortaan gemakkelijk	@MaF
betaalbaar	@LIa
betaald	Z6WC
betaald # #	XL:X
betaald # van	II];
betaald :	UFS3
betaald : ¤	UFS3
betaald ? dan	KFaI
betaald _ #	WC,g
betaald _ creditcard	aO@G
betaald _ dan	KFaI
betaald _ dank	QL>V
betaald _ het	[GL>
betaald _ ideal	iH:A
betaald _ je	eN<<
betaald _ kunt	FDcC
betaald _ pin	bIBB
betaald _ van	II];
betaald _ voor	PJZ;
betaald _ zero	"D|F
betaald _ ¤	UFS3
betaald bij	qC/2
betaald dan	EDaG
betaald dan kunt	FDcC
betaald de	FKb9
betaald door	cHA>
betaald heeft	:FXV
betaald met	kI6=
betaald met creditcard	aO@G
betaald met ideal	bJ@D
betaald op	*?_k
betaald op #	2I<p
betaald per	aJDE
betaald per pin	aJDE
betaald via	fJ>D
betaald via ideal	aJAG
betaald waarvoor	MN>X
betaald waarvoor dank	MN>X
betaald zijn	@LXX
betaald ¤	FBb;
betaald ¤ #	lG9>
betaald ¤ zero	"D|F
betaaldag	=H@e
betaaldatum	4AAh
betaaldatum :	DNGa
betaaldatum : #	DNGa
betaaldatum _ #	@MAd
betaalde	R;TG
betaalde _ #	:FbB
betaalde termijnbedragen	=KSP
betaalde termijnbedragen :	=KSP
betaalde voorschotten	Y>JJ
betaalde voorschotten :	OIX<
betaalmethode	]CP7
betaalmethode :	]CP7
betaalstatu	QA[4
betaalstatu :	QA[4
betaalt	b>RD
betaalt _ #	EFj5
betaalt _ arts	WDS;
betaalt _ automatische	gM;C
betaalt _ bij	KJ[;
betaalt _ cursu	ZFL<
betaalt _ de	GHu#
betaalt _ dus	=Ie?
betaalt _ een	?JAc
betaalt _ garage	SHW<
betaalt _ het	8Jq/
betaalt _ niet	0DKc
betaalt _ reken	dD??
betaalt _ te	KN?a
betaalt _ via	0Ms>
betaalt _ voor	eJG8
betaalt _ zelf	DMb>
betaalt _ ¤	:IJa
betaalt alleen	@Kd?
betaalt de	c<a"
betaalt de arts	WDS;
betaalt de cursu	ZFL<
betaalt de garage	SHW<
betaalt deze	l8>9
betaalt deze reken	dD??
betaalt dit	ZGP:
betaalt eerst	EMh5
betaalt het	BFf9
betaalt niet	gH>7
betaalt niet via	4No>
betaalt nog ¤	IKj2
betaalt ons	mC>4
betaalt u	.GW]
betaalt u de	LLh4
betaalt u het	BKm6
betaalt u niet	@G9g
betaalt u te	KN?a
betaalt uw	YOZ8
betaalt via	nM4=
betaalt via automatische	gM;C
betaalt zelf	0CdO
betaalt ¤	CKf<
betaalt ¤ #	5Lm<
betaaltermijn	09Se
betaalverzoek	?Y])
betaalwijze	a>MI
betaalwijze :	^CV>
betaalwijze : automatische	mM5B
betaalwijze : domiciliër	bLBA
betaalwijze : incasso	nL6/
betaalwijze : machtig	iJ::
betaalwijze : overschrijv	/@YR
betaalwijze : zelf	ALa?
betaalwijze _ automatische	mM5B
betaalwijze _ domiciliër	bLBA
betaalwijze _ incasso	nL6/
betaalwijze _ machtig	iJ::
betaalwijze _ overschrijv	/@YR
betaalwijze _ zelf	ALa?
betal	R?OT
betal :	DEaA
betal : #	.Lfa
betal : ¤	4Mq6
betal _ #	A<]Q
betal _ :	gFM(
betal _ de	4@nF
betal _ deze	d5IC
betal _ domiciliër	cK@C
betal _ hartelijk	TMQ<
betal _ incasso	iKB-
betal _ niet	>LcD
betal _ op	G@Aa
betal _ probeer	?JaD
betal _ wij	8HWQ
betal _ ¤	@Hk-
betal afgebroken	4Cj>
betal brengen	FL3j
betal brengen wij	FL3j
betal gelukt	pE2.
betal het	@JBa
betal in	AKh9
betal is	72;m
betal mislukt	7Im4
betal nodig	F^G?
betal nog	ALaF
betal nog niet	ALaF
betal ontvangen hartelijk	TMQ<
betal op	LJ:b
betal rekenen	FKh9
betal rekenen wij	FKh9
betal uit	_F=M
betal van	S6a9
betal van #	dEF6
betal van de	4Jp<
betal van deze	V9KU
betal van ¤	NHX8
betal verwacht	=a@S
betal via	cK@C
betal via domiciliër	cK@C
betal voor	bAJ2
betal voor deze	eAD6
betal ¤	rL+F
betala	?D@b
betalen :	6BUS
betalen : ¤	/D[M
betalen ?	8DeE
betalen ? regel	HLb=
betalen ? vul	FKc:
betalen _ #	"%oM
betalen _ het	DHh4
betalen _ op	ADGa
betalen _ patiënt	d?S"
betalen _ regel	HLb=
betalen _ u	6JVV
betalen _ uw	;DdF
betalen _ verreken	]EP8
betalen _ vul	FKc:
betalen _ zero	og".
betalen _ ¤	/B_J
betalen als	>El2
betalen bij	9>m8
betalen domiciliër	f?<D
betalen door	a=JH
betalen door patiënt	d?S"
betalen dus	?FaP
betalen in	AL>d
betalen kan	AJFa
betalen na	]EP8
betalen na verreken	]EP8
betalen niet	ACFa
betalen tegen	=H=f
betalen voor	?F8j
betalen vóór	DF9k
betalen vóór #	GIBb
betalen zero	^^1:
betalen ¤	V]J9
betalen ¤ #	""x@
betalen ¤ zero	og".
betalingen	=;]L
betalingsachterstand	:8UX
betalingsfrist	@I@b
betalingsfrist :	@I@b
betalingsfrist : #	@I@b
betalingsfrist _ #	@I@b
betalingskenmerk	6@RZ
betalingskort	@Hf:
betalingsregel	6@m9
betalingstermijn	5,eI
betalingstermijn #	IM>_
betalingstermijn # dagen	IM>_
betalingstermijn _ dagen	IM>_
betalingsverplicht	IIf:
betalingsverplicht _ op	IIf:
betalingsverplicht niet	IIf:
betalingsverplicht niet op	IIf:
betekent	C=UU
betekent _ dat	A>WQ
betekent niet	A>WQ
betekent niet dat	A>WQ
betrachten	<_IO
betrachten _ dies	A7TV
betrachten _ diese	KIc@
betrachten _ unsere	Jf:A
betrachten sie	>aLL
betrachten sie dies	A7TV
betrachten sie diese	KIc@
betrachten sie unsere	Jf:A
betrag	]8NO
betrag #	0<Gh
betrag # ¤	?INV
betrag :	(;eP
betrag : #	+Bp9
betrag _ #	;MaL
betrag _ ab	cKC?
betrag _ abgebucht	eG@A
betrag _ an	_MK>
betrag _ bei	X?Z5
betrag _ bis	IL?b
betrag _ den	WKZ?
betrag _ durch	V;PA
betrag _ eingezogen	hJ8>
betrag _ erhalten	Z?KI
betrag _ eur	]?9Q
betrag _ in	XBU6
betrag _ konto	_K>M
betrag _ liegt	JNs-
betrag _ mit	rE.;
betrag _ nicht	.bN]
betrag _ offen	:Gj6
betrag _ per	aKC>
betrag _ sie	mG0H
betrag _ von	XG^,
betrag _ weiterhin	C>cB
betrag _ wir	L[8T
betrag _ zum	TI7e
betrag _ ¤	j@2R
betrag abgebucht	@Lc=
betrag bei	ADe>
betrag bereit	dJ=?
betrag bis	@CI]
betrag bis zum	FL9h
betrag bitte	8GVX
betrag dankend	a?FD
betrag dankend erhalten	Z?KI
betrag dankend in	aLB@
betrag eur	985k
betrag haben	T^><
betrag in	bIE=
betrag in den	WKZ?
betrag ist durch	V;PA
betrag ist nicht	Ai89
betrag nach	CJg=
betrag nicht	*ad:
betrag nicht von	GLk/
betrag sind	EDAa
betrag von	YX:P
betrag von #	YZ6S
betrag wird abgebucht	eG@A
betrag wird eingezogen	aK;H
betrag wird mit	fK;H
betrag wird nicht	1KdR
betrag wurde	hC7D
betrag zero	w?.)
betrag zero ¤	qD20
betrag zu	_G=S
betrag zwischenzeitlich	KEbE
betreff	<C=e
betreff :	<C=e
betreft	<=8m
betreft :	=C:i
betreibung	3Z[<
betreibung wird	99l0
betreibung zurückgezogen	Bd;<
betrieb	A@Dc
betriebskosten	;@aN
betriebskostenabrechnung	=F_W
beträge	>N[M
beträgt	L;Cb
beträgt #	H>Ha
beträgt _ ¤	S?IW
between	?C>g
between #	BIJa
beugel	a^G+
beugel _ sem	]EV>
beugel van	]EV>
beugel van sem	]EV>
beurt	8ECf
bewaar	3CQa
bewaar _ bon	@?Aa
bewaar _ deel	J<bB
bewaar _ gedeelte	G7f@
bewaar deze	:89i
bewaar deze bon	@?Aa
bewaar dit	?Q^,
bewaar dit deel	J<bB
bewaar dit gedeelte	G7f@
bewahren	HBAa
bewahren sie	HBAa
bewaren	=5l2
bewindvoerder	r96*
bewohner	a><B
bewoner	=AN_
bewoner :	?CQa
bez	gAB8
bez #	gAB8
bez # bar	gAB8
bez _ bar	gAB8
bezahlen	0UbH
bezahlen :	;He<
bezahlen sie	:Hm6
bezahlt	a8:P
bezahlt # :	<O?e
bezahlt # ¤	UJU:
bezahlt :	QJZ@
bezahlt : #	ELe4
bezahlt _ :	<O?e
bezahlt _ direkt	aEBI
bezahlt _ ec	aHE>
bezahlt _ freuen	aI@E
bezahlt _ girocard	dLA@
bezahlt am	CC-b
bezahlt am #	CC-b
bezahlt haben	:@hA
bezahlt mit	wI0*
bezahlt mit girocard	dLA@
bezahlt sind	?DaM
bezahlt und	?KNY
bezahlt wir	aI@E
bezahlt wir freuen	aI@E
bezahlt über	hIH6
bezahlte	>Gn0
bezahlung	N;[I
bezahlung bei	CHi9
bezeichnung	8B<h
bezirk	Y9X<
bezirksgericht	?CDa
bezirksschornsteinfeger	E><d
bezoek	Ca?T
bezorgd	FKBa
bezorger	b8[+
bezwaar	3aa4
bezwaar _ betekent	A>WQ
bezwaar _ de	<De=
bezwaar _ geeft	GDaA
bezwaar _ kan	HMAa
bezwaar _ moet	LK^<
bezwaar is	E]I=
bezwaar maakt	JFc8
bezwaar maakt moet	LK^<
bezwaar maken	=:XV
bezwaar maken betekent	A>WQ
bezwaar maken geeft	GDaA
bezwaar ongegrond	F=g9
bezwaar schort	C@LZ
bezwaar schort de	C@LZ
bezwaar tegen	IIh3
bezwaar tegen de	IIh3
bezwaarschrift	@DjB
bezwaarschrift _ de	FEm0
beëindig	G=f;
beëindig _ betalingsachterstand	G=f;
beëindig wegen	G=f;
beëindig wegen betalingsachterstand	G=f;
beëindigd	F<O[
beëindigen	JFd@
bg	aCT<
bg bau	aCT<
biasca	?BDa
biblioteca	AAFa
bic	:><j
bici	>C9j
bieden	[IR=
bieden we	[IR=
bien	Y,9j
bien _ la	cK<E
bien _ le	[IL;
bien _ votre	fC4N
bien _ vous	CCCa
bien parvenu	aGI;
bien reçu	bCI*
bien reçu le	[IL;
bien reçu votre	_EK2
bien à	CCCa
bien à vous	CCCa
bientôt	@G<d
big	D@Aa
biglietto	_c5>
bij _ #	8a4N
bij _ betal	7F1q
bij _ betalen	Z.MM
bij _ binnen	K?_B
bij _ boeken	[CM6
bij _ brief	>CBb
bij _ in	<^]?
bij _ incasso	>Ne?
bij _ op	g:V2
bij _ ophalen	QFZ7
bij _ oud	Be?8
bij _ penningmeester	@HUO
bij _ per	?FXU
bij _ uw	;<bG
bij _ van	9b;I
bij _ verzekeraar	TKU9
bij _ volgende	ILb@
bij _ zorgverzekeraar	Z;LL
bij afhal	<@c@
bij afhalen	aIJ=
bij aflever	Z?U6
bij automatische	>Ne?
bij automatische incasso	>Ne?
bij betal	<GL]
bij de	],MK
bij de penningmeester	@HUO
bij de volgende	ILb@
bij deze	:=U^
bij deze brief	>CBb
bij factuur	Gg>7
bij factuur #	Gg>7
bij het boeken	[CM6
bij het ophalen	QFZ7
bij het oud	Be?8
bij lever	_G5K
bij met	a5S-
bij met betalen	a5S-
bij niet	<3;i
bij ons	c6:S
bij oplever	?KaB
bij opname	AGe7
bij te	>;Na
bij te betalen	E<Ea
bij u	7YO[
bij u in	?_FR
bij uw	S.XJ
bij uw betal	:G:h
bij uw verzekeraar	UKS<
bij uw zorgverzekeraar	Z;LL
bijbetal	fD@:
bijbetal _ ¤	eFA;
bijbetal van	eFA;
bijbetal van ¤	eFA;
bijbetalen	ZCQ/
bijbetalen :	EDb9
bijbetalen : ¤	EDb9
bijbetalen _ ¤	EDb9
bijdrage	D+UY
bijdrage _ #	;K@g
bijdrage _ dit	YCS7
bijdrage _ ingehouden	aM@L
bijdrage _ ¤	ZG8^
bijdrage voor	TA],
bijdrage voor dit	YCS7
bijdrage wlz	aK>G
bijgevoegd	U9a6
bildung	dFB;
bildung _ teilhabe	dFB;
bildung und	dFB;
bildung und teilhabe	dFB;
bill #	=DEa
bill :	Z9RF
bill _ #	"a@Y
bill _ :	2B=o
bill _ a	9;bO
bill _ and	NS^4
bill _ are	AbB>
bill _ at	K@^I
bill _ been	aX8?
bill _ bill	G8dF
bill _ for	Gb>J
bill _ from	2dFU
bill _ full	dF=E
bill _ hold	EAe9
bill _ insurance	L;aM
bill _ is	aE@W
bill _ issu	Ic>>
bill _ it	@]U:
bill _ medicare	aG@C
bill _ on	HS[>
bill _ our	EIf;
bill _ paid	_>M9
bill _ pay	JCdB
bill _ the	@RVL
bill _ this	[0YB
bill _ to	8WUN
bill _ twice	FaE@
bill _ visa	KJ^?
bill _ you	6Ln7
bill _ zero	:aI:
bill _ ¤	R<LS
bill as	HLc=
bill but	??i8
bill come	>JaG
bill date	.::s
bill date #	BGKc
bill date :	9KFl
bill for	a^+I
bill for #	A?Ff
bill for the	;[?U
bill for this	h==8
bill has	Od;O
bill has been	Tf7?
bill in	g:M5
bill in full	dF=E
bill it	]]:B
bill keep	Ef;K
bill look	E]?L
bill medicare	WAQ?
bill no	]O4S
bill no #	@^:J
bill not	AWS7
bill number	>N<a
bill number #	ER>Z
bill of	?J?e
bill on	=?hF
bill on hold	EAe9
bill paid	<Nf>
bill patient	9Be<
bill pay	FIa@
bill payment	=GUa
bill period	DFEa
bill please	SUL<
bill please pay	LIdB
bill replac	G=j;
bill replac the	I>e@
bill the	UXW<
bill to	v8=2
bill to :	@GH_
bill to medicare	aG@C
bill to the	aLBB
bill total	T@T8
bill total ¤	T@T8
bill until	DLbB
bill was	TOS=
bill was paid	Z@R:
bill withdrawn	0dZ%
bill you	=h4O
bill you twice	FaE@
bill your	W8c.
bill your insurance	X=a/
bill zero	IKa@
bill ¤	:aNH
bill ¤ zero	:aI:
bill's	=GI]
biller	;CDi
biller #	@GGc
billete	[l12
bimestre	F2Jo
bin	8Q>d
bin clean	WL[:
binnen # uur	B@_D
binnen # weken	KN?a
binnen _ #	@JZN
binnen _ bedenktijd	Fa?F
binnen _ maanden	FH9f
binnen _ monat	JK=b
binnen _ tagen	ECe?
binnen _ uur	B@_D
binnen _ weken	FH@e
binnen _ werkdagen	AG@b
binnen _ wochen	HN;e
binnen de	8[QL
binnen de #	CMaA
binnen de bedenktijd	Fa?F
binnen drie	GJ<d
binnen eine	JK=b
binnen eine monat	JK=b
binnen en	^F;V
binnen is	6CeJ
binnen vier	GM;d
binnen vier wochen	IN?a
binnen vierzehn	HEg9
binnen vierzehn tagen	HEg9
bins	@@>i
biotonne	=9:g
birba	B_>K
bird	EBBb
bis	@:Fl
bis # auf	JJBa
bis # bei	JJ@a
bis # eur	A<g;
bis # gewähren	NN?a
bis # mit	KO@a
bis # märz	FKi5
bis # ohne	LM>b
bis # uhr	EFaE
bis # zu	FCd@
bis :	AL5k
bis : #	AL5k
bis _ #	;AJg
bis _ auf	JJBa
bis _ bei	JJ@a
bis _ ende	:DaI
bis _ eur	A<g;
bis _ gewähren	NN?a
bis _ januar	MM@_
bis _ mit	KO@a
bis _ märz	FKi5
bis _ nicht	GE;e
bis _ ohne	LM>b
bis _ pay	FK7i
bis _ uhr	EFaE
bis _ zahlung	LMg7
bis _ zu	FCd@
bis ende januar	MM@_
bis freitag #	MM@a
bis heute	D@SS
bis pay	BK3q
bis pay #	DL6n
bis spätesten	KI;d
bis spätesten #	NN?b
bis zum	4AR[
bis zum #	9BSX
bis zum ende	:DaI
bis zum pay	LN;c
bis zur	@CUQ
biscuit	6A>l
bise	A>Bc
bisher	#6Ya
bisher nicht	6Al6
bisherig	7?j<
bisogno	cL=D
bit	TD:^
bite	8E?l
bite _ :	@IDc
bitte	9R]N
bitte _ #	<>J_
bitte _ angeben	G=;f
bitte _ anpassen	=Gk4
bitte _ bar	)3v,
bitte _ betrag	CCaE
bitte _ bezahlen	FaP:
bitte _ der	DIg9
bitte _ die	F]V4
bitte _ diese	K@^G
bitte _ einzahlen	_II@
bitte _ gegenstandslo	F9XQ
bitte _ ihre	E?aD
bitte _ kopie	JFd9
bitte _ mehr	Ab>G
bitte _ qr	>Hf=
bitte _ selbst	FNl8
bitte _ und	C@e>
bitte _ uns	JNaA
bitte _ wir	BHa@
bitte _ zahlen	X=a8
bitte _ zum	>IK]
bitte _ überweisen	v?5;
bitte _ überweisung	D>i<
bitte abtrennen	F@g9
bitte abtrennen und	F@g9
bitte als gegenstandslo	F9XQ
bitte an	FKf=
bitte an die	HLi6
bitte angeben	IG>a
bitte ausgefüllt	ADh9
bitte bar	9HcE
bitte betrachten	Kf9@
bitte betrachten sie	Kf9@
bitte bis	?GO[
bitte bis zum	?KMZ
bitte den	98Ha
bitte die	8=TU
bitte diesen	CCaE
bitte diesen betrag	CCaE
bitte eine	JFd9
bitte eine kopie	JFd9
bitte einzahlen	EDf<
bitte für	V=[>
bitte für ihre	E?aD
bitte gleichen	=BcA
bitte gleichen sie	=BcA
bitte in	8Ei:
bitte mit	=FNZ
bitte nicht	iU>)
bitte nicht bezahlen	Oc0@
bitte nicht einzahlen	bN8G
bitte nicht mehr	Ab>G
bitte nicht überweisen	z>.;
bitte noch	DKl9
bitte noch selbst	GOdA
bitte nur	EO]>
bitte selber	DDf;
bitte selbst	7HO[
bitte selbst zahlen	BJf>
bitte sorgen	aA:M
bitte sorgen sie	aA:M
bitte stet	IE>b
bitte stet angeben	IE>b
bitte vernichten	;iE0
bitte vernichten sie	Ib??
bitte wegwerfen	DbK6
bitte zahlen sie	@X@_
bitte überweisen der	EIc?
bitte überweisen wir	BHa@
bitten	6DRZ
bitten um	HL?a
bizum	T4j6
bizum _ #	J9e:
bizum _ completado	CAd;
bizum _ del	KJ=c
bizum _ el	jI=5
bizum _ este	HMj4
bizum _ me	KHf7
bizum al	+@m9
bizum al #	+@m9
bizum ante	GF;g
bizum ante del	KJ=c
bizum de	IHd;
bizum el	lK58
bizum el #	lK58
bizum gracia	cLA=
bizum no	B>m/
bizum no completado	CAd;
bizum no me	KHf7
bizum recibido	tF..
black	@ADb
blad	?@Ei
blad #	BHJb
blad # van	BHJb
blad _ van	BHJb
blatt	<[AZ
blatt #	>@Jg
bleiben	,)lD
bleiben #	=Dj8
bleiben # ¤	=Dj8
bleiben _ #	81hB
bleiben _ ¤	=Dj8
bleibt	B%gJ
bleibt _ #	HJ?a
bleibt _ offen	dG:J
bleibt _ zu	eF:N
bleibt _ zur	@CRS
bleibt bestehen	B;h8
bleibt bis	@CRS
bleibt bis zur	@CRS
bleibt der	GIn2
bleibt die	>;eB
bleibt ein	@EPX
bleibt fällig	;9}"
bleibt nicht	lA1I
bleibt nicht offen	dG:J
bleibt nicht zu	eF:N
bleue	GJIa
blijft	M"fG
blijft _ over	iG2D
blijft bestaan	F;]H
blijft niet	iG2D
blijft niet over	iG2D
blijft staan	64aM
blijft u	=Hm2
blijft verschuldigd	=%}/
blijft voor	;ET]
blijven	2=aN
blk	AHLb
blk #	AHLb
blk # #	AHLb
blk _ #	AHLb
block	U;ON
block _ ten	aCZ4
block of	aCZ4
block of ten	aCZ4
blue	<<8m
bluey	DCCa
board	2:9y
boat	:G@j
body	CB>d
body corporate	DCCa
boedel	[?Z6
boek	aC7Q
boeken	X=QC
boekhoud	=b?A
boete	:dM?
boete _ ingetrokken	Eb@C
boete _ staan	GCb?
boete blijft	GCb?
boete blijft staan	GCb?
boete ingetrokken	Ha=A
boete is	@e><
boete is ingetrokken	Eb@C
bogotá	B@Da
boiler	c;AK
boiler service	aDCC
bois	M27d
boleta	BaIA
boleta _ #	4^NG
boleta _ fue	cF<D
boleta del	=cO5
boleta del #	=cO5
boleta ya	cF<D
boleta ya fue	cF<D
bolletta #	@@Ad
bolletta :	^A@X
bolletta _ #	/N5i
bolletta _ :	UA[@
bolletta _ a	]=JG
bolletta _ chiusura	IHh7
bolletta _ da	OD[=
bolletta _ di	@KbC
bolletta _ domiciliata	Q>a<
bolletta _ e	B=fE
bolletta _ il	?BIc
bolletta _ luce	cI;C
bolletta _ non	bO<E
bolletta _ pagata	_>U6
bolletta _ va	^@G=
bolletta _ ¤	=CO[
bolletta _ è	,9z5
bolletta ancora	AEbA
bolletta annulla	CBaK
bolletta annulla e	CBaK
bolletta da	>@i5
bolletta della	cI;C
bolletta della luce	cI;C
bolletta di	8ZWF
bolletta di chiusura	IHh7
bolletta domiciliata	u:3.
bolletta già	dKB7
bolletta già pagata	dKB7
bolletta n	1O:a
bolletta n #	6T=]
bolletta non	LI^,
bolletta non domiciliata	;Bg?
bolletta non pagata	GAcD
bolletta non è	2@r8
bolletta precedente	]:L:
bolletta questa	ALdF
bolletta questa va	ALdF
bolletta resta	GJaD
bolletta resta da	GJaD
bolletta va	>KaH
bolletta va pagata	>KaH
bolletta è	mP1;
bollette	*9gM
bollette _ :	;CYM
bollette _ sono	JMb;
bollette precedenti	0<fD
bollette precedenti :	;CYM
bollette precedenti sono	JMb;
bollettini	N>SP
bollettino	JGd=
bollettino _ :	WL?X
bollettino _ c	=<_K
bollettino _ l'importo	aK?K
bollettino _ non	dDB0
bollettino _ più	La?B
bollettino _ è	aFK>
bollettino allegato	ZB6c
bollettino di	;<TX
bollettino non	ZaF4
bollettino non più	La?B
bollettino non è	aFK>
bollettino postale	4G]O
bollo	)T]K
bollo _ #	9h3D
bollo _ in	@FZM
bollo _ zero	-.t/
bollo assolta	@FZM
bollo assolta in	@FZM
bollo auto	aC9R
bollo ¤	,.q=
bollo ¤ zero	-.t/
bolzano	?BAd
bomba	gB5D
bon	P>QT
bon #	@C?i
bon _ #	;IdB
bon _ a	ZDU@
bon _ déduit	PKa2
bon cadeau	[=_0
bon d'achat	UCa.
bon d'achat a	ZDU@
bon d'achat déduit	UMS9
bond	N<KY
bond _ je	QI[?
bonifica	:?P]
bonificación	(lDE
bonificación #	;k@1
bonificación # %	;k@1
bonificación _ #	GcJ7
bonificación _ %	;k@1
bonificación del	GcJ7
bonificación del #	GcJ7
bonificación por	BAg:
bonificado	9k<2
bonificado _ #	9k<2
bonificado al	9k<2
bonificado al #	9k<2
bonificamo	KNi5
bonificamo el	KNi5
bonifici	jB;8
bonifico	.;a[
bonifico _ entro	BMf:
bonifico _ il	:G:l
bonifico _ it	AOKa
bonifico _ la	1NnH
bonifico _ non	?Kd<
bonifico _ rid	BKi5
bonifico _ saldo	dN<L
bonifico _ è	ULZ5
bonifico a saldo	dN<L
bonifico bancario	4IYP
bonifico del	bHQ1
bonifico del #	bHQ1
bonifico entro	EK9k
bonifico entro il	FLCa
bonifico per il	>J@d
bonifico per la	1NnH
bonifico ricorrente	ZMU6
bonifico sdd	>Kf9
bonifico sdd non	?Kd<
bonjour	I;Cg
bonne	@_S>
bonne année	FE=d
bonne arrive	?g>8
bono	ZU]6
bono _ #	h<J5
bono _ :	7Ep0
bono de	_@T;
bono de #	_@T;
bono social	1AUV
bonu	@7PY
bonu _ :	=B<f
bonu _ applicato	]MK9
bonu sociale	E<YM
bonu sociale applicato	]MK9
book _ #	1@Av
book _ on	HgF8
book for	AFHa
bookkeep	D>Da
booster	@J>e
booster due	BL>c
boot	BB@d
borehole	FDCb
borg	c5H@
borg _ niet	KJj6
borg terug	B@k5
borgo	@ACb
borne	Y8?P
borough	:8Nc
borrador	4}(*
borrow	??@b
borrower	=DAh
borrower :	=DAh
borsa	EIm1
borsa regionale	FKj4
borsellino	]7[8
both	9?6t
bought	9<7n
bounc	J@n2
boursier	=_L=
bovenstaand	PG[7
bovenstaand bedrag	PG[7
bovenstaande	E?=f
bowl	:=_M
bowl club	:=_L
box	W32d
box #	9A>k
box _ #	=M?e
boyd	FGEa
bozen	?>Bd
bozza	4w.+
brace	Ja5O
braille	EAAc
brake	DCAc
brake pads	DCAc
bramble	EaAD
branch	39W^
branch #	CEDe
brandl	^:8a
brandstof	>;]Q
brandt	=<?n
brauchen	_=EM
brauchen _ nicht	XF?V
brauchen _ zu	_DL>
brauchen nicht	eDE=
brauchen nicht zu	_DL>
brave	DS@[
breakfast	DKFb
bremsbeläge	<=Cg
brendan	>GFa
brengen	47gF
brengen we	::s.
brengen wij	DF@f
brengen wij ¤	JM5i
brest	8KKg
bridge	8CBj
brief	5I2q
brief _ u	H^>Q
brief is	Ea;F
briefje	M^>N
bright	BBCa
bring	.:Sa
bring _ account	9DWQ
bring a	FF:e
bring it	ELGa
bring the	>G_D
bring your	:DYO
bring your account	;D[L
bringen	=CAd
bris _ glace	[KS<
bris de	[KS<
bris de glace	[KS<
british	DIIa
broadband	7:Ja
broadband :	LCc?
broken	CD@c
broker	DC@b
bronze	DFGa
brother	=>?k
brought	(6X]
brought _ :	5El8
brought _ ¤	AEe8
brought forward	+9[W
brought forward :	5El8
brought forward ¤	AEe8
brouillon	;z-.
brown	FBHa
brutto	35SZ
brändli	BAEc
brömmelkamp	WC@U
bso	CA:e
btw	:22~
btw #	FFBc
btw # %	FFBc
btw _ %	FFBc
btw vrijgesteld	H?Hb
buchen	YBa3
buchen _ betrag	gID=
buchen _ die	;Ke@
buchen _ wie	fL=<
buchen _ wieder	<Ld@
buchen den	jIB:
buchen den betrag	gID=
buchen nicht	=EVN
buchen nicht ab	=EVN
buchen wir	MBd:
buchen wir die	;Ke@
buchen wir wie	fL=<
buchen wir wieder	<Ld@
buchhaltung	3lF5
buchung	DaBC
budget	RaBA
buen	A?[O
buena	BAAb
build	=IXW
build _ to	CObH
build society	>IXV
build society to	CObH
building	YA@S
buiten	-:iT
buiten _ bundel	;MSW
buiten de	1;nE
buiten de bundel	;MSW
bulb	HJDa
bulk	j5B8
bulk _ no	f;;=
bulk _ to	aG@C
bulk bill	j6C0
bulk bill no	f;;=
bulk bill to	aG@C
bulletin _ dessou	aGL?
bulletin ci dessou	aGL?
bulletin qr	GD>a
bundel	;MSW
buon anno	DJ:f
buona	3;aV
buone	?FF_
buone feste	?FF_
buongiorno	>ACd
buoni	YJ<M
buono	^2W<
buono _ comune	]EH@
buono _ differenza	U=^9
buono del	]EH@
buono del comune	]EH@
buono regalo	^?R2
buono usato	U=^9
buono usato differenza	U=^9
buraliste	<GLZ
buraliste agréé	=HPW
bureau	6EUY
bureau _ poste	?Aj4
bureau de	?Aj4
bureau de poste	?Aj4
buren	9a8W
burial	EABc
bursar	A@De
bus	N<4c
bus #	<DGc
busines	Q8FZ
busines _ before	IMc>
busines day	@MYQ
busines days before	IMc>
busse	Da;D
busta	_?@P
busta _ la	;IeL
busta paga	aAN2
busta paga la	;IeL
busy	CCDa
busy bees	CCDa
but	*1eX
but _ bank	@MWU
but _ still	KLc;
but _ the	C?aF
but not	C?aG
but not the	C?aF
but the	:JaO
but your	>MVX
but your bank	@MWT
butti	+mK<
butti pure	6h@?
butti via	DbD<
button	DAFb
bußgeld	?Q_?
bußgeldstelle	;<a[
bv	88;m
by #	:HJm
by # april	>J2x
by # august	GM9i
by # dec	FH>d
by # feb	AJ<n
by # february	6I9}
by # jan	BM.w
by # january	@KFj
by # june	<@o7
by # march	<I5s
by :	OG/i
by : #	7K8r
by _ :	MGe6
by _ april	>J2x
by _ at	aLb/
by _ august	GM9i
by _ bank	.FgK
by _ before	=Lk4
by _ card	aL@J
by _ committee	G]S7
by _ credit	aGI;
by _ date	>I^L
by _ debit	dGO<
by _ dec	FH>d
by _ denplan	XJT<
by _ direct	fNE8
by _ ending	iLI6
by _ feb	@J;o
by _ february	6I9}
by _ invoice	DaEI
by _ jan	BM.w
by _ january	@KFk
by _ june	<@o7
by _ landlord	eK:C
by _ march	<I5s
by _ method	EOb?
by _ mortgage	gH:>
by _ no	]i8/
by _ on	ba8B
by _ or	=GdD
by _ order	iGP,
by _ owner	IKn2
by _ to	=KXQ
by _ under	^7^7
by _ with	UH_<
by _ ¤	H?1j
by adjustment	Ah>7
by another	EOb?
by another method	EOb?
by banker's	aIO9
by banker's order	aIO9
by bpay	aL>Q
by card :	:Np.
by card on	EK:g
by card ¤	'K<t
by cash	MOd=
by cash or	MOd=
by check	;KTZ
by cheque	<KdB
by council	@eC=
by credit	[[I;
by credit card	[NQ<
by customer	HEb>
by direct	dGO<
by direct debit	dGO<
by february	3H>t
by february #	3H>t
by friday	@DQ[
by friday #	FI3q
by insurance :	_NK;
by invoice	Es+4
by invoice #	Ge:>
by itself on	aMI@
by jan	DK8k
by jan #	DK8k
by january	<G;l
by january #	<G;l
by mail	?H[L
by march	FNGa
by march #	FNGa
by medicare	dD;K
by medicare no	dHD8
by mistake	8k;>
by mistake please	DaDB
by patient	YM[8
by payer	J;gB
by phone	>CXO
by phone or	CHaC
by policyholder	GMd<
by policyholder :	GMd<
by post	AB6m
by stand	aJS6
by stand order	aJS6
by telephone	FJaB
by the	OaN>
by the #	9DDk
by the committee	G]S7
by then	>C5n
by transfer	ELaC
by vhi	aDBA
by visa	dKC<
by you	G=G_
by your	[@VA
by your bank	.FgK
by your denplan	XJT<
by your landlord	eK:C
by your mortgage	gH:>
bénéficiaire	]D>a
bénéficiez	=X]>
bücher	3LgM
büro	?><h
c	BKCc
c #	7UKU
c # #	>DVY
c # is	JAe;
c _ #	N;Gc
c _ :	d@0E
c _ d	CIb?
c _ is	JAe;
c c	P8aC
c c #	YD:V
c f	a?3H
c o d	CIb?
c'est	BQAa
c'est _ simple	=Fg:
c'est la	:E9g
c'est le	aF=Q
c'est plus	AJc>
c'est plus simple	AJc>
c'est votre	aKF<
c'è	_28b
c'è _ da	f7@G
ca	_IH@
cabin	;H=i
cabinet	S8IY
cabinet _ mutuelle	KOaB
cabinet votre	INd:
cabinet votre mutuelle	KOaB
cada	S??]
cada mes	nJ78
cada vecino	?JaG
cadastrale	@FCa
cadeau	cXP(
cadeau abonnement	g=E2
cadeaubon	Z6f'
cadeaubon _ het	h<8;
cadeaubon _ nog	XCQ=
cadeaubon dekt	^@P;
cadeaubon verzilverd	XCQ=
cadeaubon verzilverd nog	XCQ=
caducada	;Af:
caducado	<Jk=
caducado y	JMaC
caf	R8^D
cahier	=FOZ
cahier de	>HQW
caisse #	dF@?
caisse d'allocation	<BJ^
caisse maladie	aH?J
caissier	g@-@
caja	a,IR
caja #	gD77
caja _ #	bKD?
caja _ ahorro	RKX?
caja de ahorro	RKX?
caja el	bKD?
caja el #	bKD?
cajero	2BdK
cajero o	;JYX
cak	>aZ9
cak _ de	DbY5
cake	CCFa
calculée	FJ?b
calendario	:A=m
call	=ILa
call #	HFeB
call # #	9GgG
call _ #	6?mA
call _ automat	MNe;
call _ charge	EU];
call _ with	JOaA
call _ you	JH?d
call _ your	ZV=I
call _ ¤	?D@b
call from	aJ@G
call off	IgB7
call our	MNe;
call our automat	MNe;
call out	9PJX
call out charge	EU];
call the	KJ@]
call to	?DR[
call us	:JaJ
call us with	JOaA
calle	@CFc
calle _ #	BFIc
calloway	@A?g
callum	B@Df
cambia	66fY
cambiar	>SEZ
cambiar la	IOaC
cambie	CEk4
cambio	a5*W
cambio #	iG2;
cambio _ #	aID@
cambio de	8BAj
came	=;Hf
came _ ¤	EI?d
came to	HJBa
came to ¤	HJBa
camera	<;@h
camp	M:5f
camp _ ¤	FMCa
camp cost	FMCa
camp cost ¤	FMCa
camper	?C>f
campo	;B@g
campu	<B5j
campu _ #	CH?c
campu noord	ED@a
can _ cancell	OOi7
can _ drop	LMd;
can _ it	YG9Z
can _ made	KO:e
can _ this	KNf:
can _ to	GNd=
can be	4FUX
can be cancell	OOi7
can be made	KO:e
can ignore	GNr-
can ignore the	JOg:
can see	aG@B
can you drop	LMd;
can't	59Ig
can't _ it	JIBa
can't _ the	AJBa
can't _ this	ELg9
can't be	@FTS
canada	?DGd
canal	EGIa
canali	<CaH
cancel	T8XP
cancel _ order	LKd<
cancel _ penalty	I>l5
cancel any	INk4
cancel it	YNZ?
cancel the	I[Z>
cancel this	C?l5
cancel your order	MLe;
cancelación	<3bK
cancelación : #	IKaB
cancelación _ #	IKaB
cancelada	dS;C
cancelada _ factura	XBW9
cancelada _ rede	WDW<
cancelada _ se	L@f<
cancelada con	e:C5
cancelada en	_@S8
cancelada en rede	WDW<
cancelada esta	XHO>
cancelada esta factura	XHO>
cancelada no	L@f<
cancelada no se	L@f<
cancelada por	4lG6
cancelada sin	Ai;>
cancelado	mH%A
cancelado _ #	;eIF
cancelado _ del	LaBG
cancelado _ el	9fEA
cancelado ante	Ff=B
cancelado ante del	LaBG
cancelado el	<g<L
cancelado el #	<g<L
cancelado en	j964
cancelado por	;f>J
cancelar	32z4
cancelar el	9AcF
cancelar en	=Bf6
cancelar la	M<l2
cancelaremo	LF=d
cancell	4iT:
cancell #	@ea&
cancell # #	@gN-
cancell :	Ii78
cancell _ #	;Uc;
cancell _ are	7:k7
cancell _ customer	HEb>
cancell _ dispatch	LaAD
cancell _ do	Bg>E
cancell _ is	F<p0
cancell _ less	GIb@
cancell _ no	Ka@D
cancell _ not	9h>>
cancell _ payer	J;gB
cancell _ the	DMaA
cancell _ you	BX=X
cancell after	J=h<
cancell and the	M@YL
cancell and you	Na?J
cancell appointment	<>e@
cancell appointment are	<>e@
cancell before	Kb@C
cancell before dispatch	LaAD
cancell by	>9^O
cancell by customer	HEb>
cancell by payer	J;gB
cancell by your	KLe;
cancell do	9h>>
cancell do not	9h>>
cancell from	L[Z:
cancell if	NLm2
cancell if the	ONd;
cancell please	?aL9
cancell see	Lj;4
cancell so	Ea@Y
cancell with	FFaD
cancell within	H^I@
cancell your	C@aJ
cancellata	@i::
cancellati	7i>5
cancellation	3-bU
cancellation _ non	F7cL
cancellation charge	@6WO
cancellation fee	G<bD
cancellation for	F7aU
cancellation for non	F7cL
cancellazione	HCa@
cane	BC?a
canna	@CDc
canna fumaria	BCGa
cannot	+4},
cannot _ it	LFa@
cannot _ used	MO_@
cannot be	6Lo;
cannot be used	MO_@
canone #	>EIl
canone _ #	:DCe
canone _ già	WHQ<
canone _ non	B:l8
canone _ è	VIU9
canone d'affitto	WHQ<
canone d'affitto già	WHQ<
canone di	>YHT
canone tv	P>UP
canone tv non	HDb?
canone tv è	VIU9
canone è	O?NV
cantidad _ indicada	VBU?
cantidad arriba	VBU?
cantidad arriba indicada	VBU?
cantidad que	?CVY
cantine	W3HU
cantine _ :	N=YA
cantine _ fermée	AIGa
cantine _ mars	WLV>
cantine _ mois	XKO<
cantine d'octobre	VHT4
cantine d'octobre :	VHT4
cantine de	MGa3
cantine de mars	WLV>
cantine du	XKO<
cantine du mois	XKO<
cantine est	dF>G
cantine et	FId@
cantine octobre	GF_4
cantine octobre :	GF_4
cap	UC@U
capaciteitstarief	@A@f
caparra	a1a6
caparra _ #	DF>g
caparra _ il	XJ@U
caparra _ saldo	V<[9
caparra ricevuta	;Jd=
capital	48<n
capital _ #	:FDh
capital de	@KJb
capital de #	@KJb
capital pendiente	MG?_
capitale	S,^K
captain's	CDAe
car	>JK[
car insurance	EJDa
card	B<Dj
card #	GC;_
card :	:BaT
card : visa	3K]V
card : ¤	<LQW
card ;	9MVV
card _ :	OHbC
card _ be	aL>J
card _ been	@b@C
card _ can	7Jf@
card _ declin	>Lg:
card _ file	a8[0
card _ hand	ANc?
card _ have	aHT;
card _ in	^Ka4
card _ keep	^HQ8
card _ not	=KaO
card _ reception	BMd@
card _ that	_IT8
card _ the	OD3d
card _ visa	3K]V
card _ you	nIJ0
card _ ¤	aK?Q
card before	<Kk5
card before #	<Kk5
card by	?HbB
card cheque	,Lad
card detail	KDn0
card ending in	aKW5
card for	aFHL
card has	;Kj=
card have	?aDB
card issuer	DNc<
card machine	pJC3
card on	Y:WC
card on file	a8[0
card or	>KAe
card payment	eEX&
card payment :	PMn8
card payment can	8LaK
card payment ¤	tN,I
card saved	MHa:
card saved in	TN[<
card so	FCj,
card so that	_IT8
card statement	C7=e
card to	?LPV
card to hand	ANc?
card was declin	CMb?
card we	bGV1
card we have	aHT;
card we keep	YKR?
card will	^M@F
card will be	]M@G
card you	bFY.
card you keep	[KN@
card ¤	'K<t
card ¤ #	'K<t
cardiologica	>A9f
care	fCa4
care #	eI=<
care _ the	cGD=
care approv	@b?A
care of	b@0N
care of the	cGD=
carencia	DFf9
carer	ADEa
caretaker	BB<e
carga	j81J
carga _ mes	aL@A
carga cada	aL@A
carga cada mes	aL@A
cargado	r@26
cargado _ cuenta	cFA=
cargado _ su	gF5G
cargado en	l@8:
cargado en cuenta	cFA=
cargado en su	iG<G
cargamo	hL=;
cargan	PJ^9
cargar	*Ev>
cargar _ recibo	>Ki6
cargar _ su	@JaI
cargar en	@JaI
cargar en su	@JaI
cargaremo	aEN0
cargaremo #	jM5E
cargaremo # ¤	jM5E
cargaremo _ cuenta	AMaG
cargaremo _ recibo	fK<G
cargaremo _ su	dL>A
cargaremo _ ¤	jM5E
cargaremo el	dL=E
cargaremo en	ZJR8
cargaremo en cuenta	AMaG
cargaremo en su	dL>A
cargará _ la	oNA5
cargará en la	oNA5
cargo #	eEB>
cargo # #	eEB>
cargo :	iJQ5
cargo : #	iJQ5
cargo _ #	kES0
cargo _ :	hK5F
cargo _ a	e<C5
cargo _ asegurado	<Ll5
cargo _ cliente	=Dl1
cargo _ cuenta	m@N-
cargo _ en	;Ch@
cargo _ huésp	@MaE
cargo _ la	f=AA
cargo _ paciente	5DBf
cargo _ quien	aK@D
cargo _ su	dGM+
cargo _ tarjeta	K=d3
cargo a	_=W"
cargo a la	nJ4?
cargo a su	ZGX.
cargo a tarjeta	I=d4
cargo automático	T<X.
cargo automático a	U@Q;
cargo de	g9L7
cargo de la	];JE
cargo de quien	aK@D
cargo del	@/cM
cargo del asegurado	<Ll5
cargo del cliente	=Dl1
cargo del huésp	@MaE
cargo del paciente	5DBf
cargo el	?Nd9
cargo en	~@@"
cargo en cuenta	m@N-
cargo en su	cM?E
cargo fijo	880n
cargo por	,k;S
cargo rechazado	:JfI
cargo rechazado en	:JfI
cargo recurrente	^6N.
cargo recurrente a	|A"=
carico	h.a0
carico :	>L_H
carico _ #	<Dk5
carico _ :	3Kh>
carico _ cliente	:GCb
carico _ comune	o?;,
carico _ dipendente	<Lf@
carico _ ditta	ZHS=
carico _ famiglia	8MeD
carico _ paziente	QIX@
carico _ servizio	PEU@
carico _ ssn	hG8;
carico del	]8S;
carico del cliente	:GCb
carico del comune	o?;,
carico del dipendente	<Lf@
carico del paziente	QIX@
carico del servizio	PEU@
carico del ssn	hG8;
carico dell'assicurato	6EaO
carico dell'assistito	CBg9
carico dell'azienda	cB@=
carico dell'inquilino	7Ef<
carico dell'ospite	3Dk9
carico della	X:JP
carico della ditta	ZHS=
carico della famiglia	8MeD
carico ¤	BDf;
carico ¤ #	BDf;
carmen :	YMR>
carnet	cFR3
carnet _ #	dFT0
carnet de	dFT0
carnet de #	dFT0
carnevale	=EAd
caro	Q@IY
caro socio	XGT=
carpintería	C@Db
carretera	?1Eg
carri	]>-^
carrossier	_FG>
carrozzeria	[DQ9
carrozzeria _ paghiamo	UIW<
carrozzeria la	UIW<
carrozzeria la paghiamo	UIW<
carrozziere	PH]9
carry	BK9j
carry on	DL>e
cart	XC?X
carta	j5d"
carta #	^La"
carta # scaduta	?Bc?
carta # transazione	[?O>
carta _ #	r@-7
carta _ addebito	?KdA
carta _ al	aEJ;
carta _ alla	>Kf=
carta _ credito	Q6a8
carta _ il	U<k/
carta _ pago	,SQR
carta _ scaduta	9>j:
carta _ termina	WIW<
carta _ transazione	[?O>
carta _ è	FDg8
carta a	XB>U
carta che	cHQ:
carta che termina	WIW<
carta come	cID:
carta de	+SPS
carta de pago	,SQR
carta di	Y3^0
carta di credito	Q6a8
carta non	CBk1
carta non è	IDe:
carta o	?Md@
carta registrata	d5V7
carta è	CEd@
carte #	Naa"
carte # débitée	iD<7
carte _ #	U?X?
carte _ :	W?M:
carte _ a	IHd4
carte _ au	QF[<
carte _ crédit	?7^P
carte _ débitée	nC55
carte _ en	8:YY
carte _ enregistrée	PJY=
carte _ est	;Fh<
carte _ expirée	<<fC
carte _ le	Ja0J
carte _ non	EFb=
carte _ ou	>KWR
carte _ pas	ILk5
carte _ refusée	7:Xa
carte _ se	dM=G
carte _ terminant	MJX?
carte _ vous	P>YA
carte _ à	bN@G
carte bancaire	Y?[4
carte bancaire #	GIa3
carte bancaire :	W?M:
carte bancaire a	BJa>
carte bancaire le	aKFB
carte bancaire ou	>JYP
carte de	75W[
carte de crédit	?7^P
carte enregistrée	e7T-
carte enregistrée a	SL[:
carte enregistrée expirée	=@fE
carte enregistrée le	eA@A
carte expirée	@Ff>
carte le	pK;2
carte le #	pK;2
carte merci	LE_5
carte n'a	KOf:
carte n'a pas	KOf:
carte n'est	LMaC
carte n'est pas	LMaC
carte o	CBAe
carte ou	@K7h
carte présentée	cK>>
carte présentée au	cK>>
carte que	P>YA
carte que vous	P>YA
carte se	MJX?
carte se terminant	MJX?
carte visa	=AMa
carte vitale	EGb>
carte vitale non	EFb=
cartella	7mV/
cartella _ pagamento	=8eA
cartella di	=8eA
cartella di pagamento	=8eA
cas	86_O
cas _ paiement	KJi5
cas de	=<ZP
cas de paiement	KJi5
casa	Cf%P
casa #	@@>h
casa _ #	BBFc
casa de	C=@d
case #	@DHc
case _ be	>Gg=
case _ clos	aX8?
case is	fT1F
case is clos	aX8?
case will	>Gf=
case will be	>Gg=
casero	_Z8&
casero _ perdona	>i@1
cash	_'PK
cash #	eJ@;
cash # #	eJ@;
cash _ #	_JX5
cash _ cheque	8JLb
cash _ mott	XJN@
cash _ the	<FaJ
cash _ this	TCe2
cash _ transfer	GJ@a
cash cheque	7NKa
cash in	>FI^
cash j	XJN@
cash j mott	XJN@
cash or	3@Lb
cash or transfer	GJ@a
cash please	@AYL
cash recd	a@b2
cash through	CMd:
cash through the	CMd:
casilla	<=X]
caso _ de	A]P9
caso _ ritardo	KJ7f
caso di	==ZR
caso di ritardo	KJ7f
caso omiso	@_EI
caso omiso de	A]P9
cassa	V96h
cassa _ #	hG3P
cassa automatica	VK]6
cassa malati	KB@e
casse	:IBh
cat	;7:k
catastral	:<?j
catastral #	AGEf
categoría	@GSZ
categoría especial	FL[<
causale	@A=e
causale :	DFBa
caution	E9WV
cauzionale	W>b3
cauzionale :	ZJQ>
cauzionale non	CDbF
cauzione	f=K5
cauzione non	HEc=
cave	?ACf
cb	j1h"
cb #	m<N4
cb # débitée	dD9@
cb _ débitée	dD9@
cbu	eI;@
cbu _ en	_K;H
cbu terminada	_K;H
cbu terminada en	_K;H
cc	CCCb
cdmx	>;?h
ce #	9?Cm
ce _ :	YAX3
ce _ ci	:^a=
ce _ de	Xk6:
ce _ est	KWa5
ce _ il	8ZZ6
ce _ je	aHD?
ce _ la	YF7_
ce _ le	NC4g
ce _ merci	XLS>
ce _ ne	A=^R
ce _ nous	MNo6
ce _ par	?GSZ
ce _ sera	eICC
ce _ vous	;DcF
ce compte	=Kh<
ce contrat	BaAC
ce courrier	<QOV
ce document	_H4Z
ce délai	ECDa
ce dépannage	T@[:
ce formulaire	KMb?
ce jour	Z:Z=
ce jour :	[AU4
ce loyer	[BM9
ce mois	CcN6
ce mois ci	:^a=
ce montant par	?GSZ
ce montant sera	eICC
ce que	X@RI
ce que vous	?G[J
ce rappel	A=j9
ce titre	D[2f
ce titre de	Id?J
ce trimestre	c9R6
ceci est	GZU7
cedar	:DCa
cedolino	[CV@
ceduto	CDa@
celle	8eOB
celle _ #	?Ig8
celle ci	=nL(
celle de	>Ge=
cello	c=BG
celui	6VXH
celui _ #	F_N=
celui du	F_N=
celui du #	F_N=
cemetery	E>Dd
cena sociale	XGT=
center	?BBa
centraal	Z>MC
centraal beheer	[AN:
centre	N7*g
centre _ du	GJDa
centre de	BFDa
centre hospitalier	DH=e
centrepay	bDR5
centrepay deduction	WDa<
centro	^E6Z
ceramic	?ACd
cero	Uo"9
cerrada	AKKb
certifi	FD?_
certificado	:nA-
certificado _ donativo	AcB:
certificado de	;n71
certificado de donativo	AcB:
certificat	EF=d
certificate	G<Ca
cessata	>N]W
cessato	F@g9
cession	WEc7
cestinare	<iA7
cestini	AdD<
cestini pure	AdD<
cet _ d'échéance	KaCB
cet _ de	DVY:
cet _ ne	?W7U
cet appel	DVY:
cet appel de	DVY:
cet avis	>a:P
cet avis d'échéance	KaCB
cet avis ne	?W7U
cette	hT><
cette _ ?	9?aK
cette _ a	dY)O
cette _ annule	JCaH
cette _ comme	b?L7
cette _ directement	c??B
cette _ en	eK>:
cette _ la	6fO:
cette _ merci	U[J5
cette _ n'est	JDe7
cette _ ne	<Dk5
cette _ sera	bJFB
cette _ sous	LM=c
cette _ vous	ZX>A
cette année	Ed6N
cette cotisation	f>=<
cette date	L>YK
cette dernière	WVI@
cette dette	@aF?
cette facture	jTD,
cette facture ?	:EeA
cette facture a	_^/@
cette facture annule	JCaH
cette facture est	Zc;;
cette facture merci	]<NB
cette facture n'est	JDe7
cette intervention	KQZ7
cette lettre	F>G_
cette licence	PEa=
cette note	L]>M
cette relance	D8o4
cette réparation	WGa6
cette somme a	bDEC
cette somme est	IB?e
cette somme sera	gKF?
cette somme sous	LM=c
cette échéance	f=L1
cfa	FJEa
cfdi	"{a)
cfdi cancelado	5t:2
cfdi que	LEaA
ch	?EId
ch #	@GKb
ch # #	@GKb
ch _ #	@GKb
chair	5@Df
chambre	97Ma
chambre particulière	>:QX
chang	:VMQ
chang _ #	DJHa
chang _ mind	BW@O
chang on	DJHa
chang on #	DJHa
chang your	AU?S
chang your mind	BW@O
change	o,E<
change :	hI6:
change _ :	p>4.
change _ amount	:Nh<
change the	:Mg=
change the amount	:Nh<
change to	>MLa
changé	CBc=
chantier	:g<L
chapa	5>gA
chapel	EDGc
chaque	V45b
chaque mois	dGS1
charg	b<T?
charg #	M^9Q
charg : #	6K;l
charg : ¤	fKD3
charg _ #	aB@U
charg _ :	N9n2
charg _ card	i?Z2
charg _ full	a:Y=
charg _ on	ZI_7
charg _ the	cW?=
charg _ this	e8CL
charg _ you	5Dg=
charg _ your	[_:4
charg _ ¤	YBV>
charg are	HMi7
charg at	>Fd=
charg at ¤	4IaE
charg by	ELe<
charg courant	4CNe
charg for	7QHY
charg for the	Ka>E
charg from	?L_H
charg from #	?L_G
charg in	W:YG
charg in full	a:W>
charg on	RY7M
charg on #	gKB<
charg revers	@Rd8
charg the	gK><
charg to	~5>"
charg to card	gCA;
charg to the	f@@@
charg to your	eG=>
charg ¤	cCAK
charg ¤ #	cCAK
charge	;a:a
charge #	=4^Q
charge # #	@IGc
charge # night	A=[H
charge # ¤	3No7
charge : #	%LfJ
charge : zero	nK2<
charge : ¤	EA3i
charge _ #	G9RY
charge _ :	8aIN
charge _ after	;[P4
charge _ as	CUX>
charge _ been	Fg;@
charge _ cancell	FZQ@
charge _ de	WL@S
charge _ has	Jd<@
charge _ hw	G@Ac
charge _ l'assurance	3HdR
charge _ la	N@f>
charge _ le	nD64
charge _ night	A=[H
charge _ not	JAe?
charge _ paid	aENA
charge _ par	AKl.
charge _ patient	X;OJ
charge _ somme	BMc>
charge _ stand	IDe;
charge _ the	6fD@
charge _ this	bB>O
charge _ time	Dd=F
charge _ totalité	jE6B
charge _ tw	W@V:
charge _ votre	hH4S
charge _ wk	@aZ;
charge _ you	a?N0
charge _ your	8GaQ
charge _ zero	Q;W/
charge _ ¤	R74j
charge and	QFa6
charge and you	SMY8
charge cpas	TFV6
charge de	]CQ:
charge de la	_HV*
charge du patient	@EaN
charge en	cE;G
charge en totalité	cE;G
charge for the	8aHJ
charge for this	bB>O
charge has	FcC?
charge has been	Fg;@
charge is	5cBO
charge is ¤	?A=i
charge it	YIW?
charge la	XKQ8
charge my	FFg3
charge notice has	Ka@D
charge notice hw	G@Ac
charge notice tw	W@V:
charge notice wk	@aZ;
charge of	GDBb
charge of #	IN@a
charge par	G<UR
charge par l'assurance	3HdR
charge par la	BCaU
charge par le	nD64
charge par votre	hH5Q
charge refusée	@IBa
charge still	IDe;
charge still stand	IDe;
charge the	TI_8
charge the card	TI]:
charge this	Dd=F
charge this time	Dd=F
charge to	hL88
charge to you	bBC@
charge waiv	>q25
charge waiv as	CUX>
charge was	aaK0
charge withdrawn	@h85
charge zero	pK43
charge zero ¤	pK43
charge ¤	72^]
charge ¤ #	K6Ga
charge ¤ zero	0<q9
charge à	nI;-
charge à #	nI;-
chargeback	<Jb@
charity	9Tg1
charity _ approv	@b?A
charity care	:Uh.
charity care approv	@b?A
chat	??;j
chauffage	<>Dh
che	TJ,i
che _ a	<KEa
che _ con	dIJ;
che _ ha	VAY=
che _ versa	aC?L
che _ è	CC8h
che ci	bH>F
che ha	aI8[
che la	X@CZ
che le	aMF?
che lo	<HaU
che non	FE@a
che resta	5GWV
che resta a	<KEa
che termina	^IN=
che termina con	^IN=
check	J;P]
check # on	aON?
check _ #	P?DW
check _ :	YN>S
check _ agreement	YLT?
check _ ending	YLU;
check _ on	oJ<3
check _ the	:>[T
check _ to	;IMa
check account	aLX7
check account on	dNBB
check by	KKAa
check for	;Eg;
check in ending	VLU?
check is	>AaK
check need	aG?=
check off	YLT?
check off agreement	YLT?
check or	;G]M
check out	BX?W
check payable	DJ<c
check payable to	DJ<c
check to	?BUX
check up	WE;X
check up on	aID?
checkout	g@F:
cheer	Z:;X
chemin	@CEa
chequ	I)hD
chequ _ not	A=k9
chequ _ to	=CaC
chequ are	;7[M
chequ payable	@KZI
chequ payable to	@KZI
chequ to	CF;f
cheque	@/x=
cheque #	oIA+
cheque _ debit	=OdA
cheque _ it	NHa?
cheque _ the	>KNZ
cheque _ transfer	:KXO
cheque _ ¤	T>XB
cheque for	Q;a;
cheque for ¤	T>XB
cheque has	XGT9
cheque is	K@WV
cheque or	6HST
cheque or transfer	;KYL
cheque to	5A^O
cheque with	BLaD
cher	K:Kc
cher _ randonneur	UFX5
cher amis randonneur	UFX5
cher parent	<G:i
chez	2P6j
chez _ buraliste	BKAa
chez un	BK@a
chez un buraliste	BKAa
chf	I?TV
chf #	=HbM
chf # #	3B@k
chf # :	]Co%
chf # zahlbar	*L^J
chf :	OD;Z
chf : #	QE>W
chf _ #	@A9l
chf _ :	aCn"
chf _ zahlbar	*L^J
chf zero	~;"<
chi	93Ir
chi _ l'addebito	@Kk3
chi _ la	;FVT
chi _ pagato	@L[K
chi ha	/DjM
chi ha l'addebito	BMb=
chi ha la	?Lf=
chi ha pagato	@L[K
chi non	ED2l
chi paga	5IWc
chi è	7GQa
chiamata	CB:d
chiamate	;BDi
chiami	=:q0
chiami _ numero	EEaD
chiami il	DDf<
chiami il numero	EEaD
chiavi	>EYZ
chieda	4=VW
chieda _ rimborso	CIg=
chieda il	;Im:
chieda il rimborso	CIg=
chiede	8?YX
chiede il	=JVT
chiedere	9AOV
chiedere la	@H[J
chiediamo	]a5G
chiediamo di	IL?^
chiedo	AfB9
chiedo niente	AfB9
chien	9N@a
chiesto	X_D?
child	2EAj
child's	9_@T
childcare voucher	TG^9
chimney	BBEa
chipguthaben	_Bb,
chiropody	=@9j
chitarra	X4DX
chiusa	_c+?
chiusa con	AdA=
chiuso	=X4a
chiuso il	J@B^
chiusura	==dG
chiusura _ pagare	LJa@
chiusura da	LJa@
chiusura da pagare	LJa@
choir	B@Cd
choisissez	EIc@
choos	>A<g
choose	@MXN
chose	<FQd
chq	u@Y"
chq #	kBa%
christma	:EBh
church	EFAc
chèqu	V:ON
chèqu sont	;Gb?
chèque	O7eC
chèque _ #	c?Y6
chèque _ déduit	dA??
chèque _ en	?M@b
chèque _ est	9Lg@
chèque _ impayé	FIa?
chèque _ l'ordre	.ARV
chèque _ mars	VHZ8
chèque _ par	KLd=
chèque _ tip	@Kk/
chèque _ virement	?KJ]
chèque de	QDm*
chèque de #	BKo1
chèque de mars	VHZ8
chèque encaissé	WBa4
chèque n	cBFJ
chèque n #	cBFJ
chèque ou	7HRa
chèque ou tip	@Kk/
chèque ou virement	?KJ]
chèque retourné	GEj4
chèque revenu	FIa?
chèque revenu impayé	FIa?
chèque à	=?MZ
chèque à l'ordre	.ARV
chèque énergie	WA[/
chèque énergie déduit	dA??
chère	HH@a
ci _ #	.Dl<
ci _ en	YKP=
ci _ la	_6OG
ci _ per	BaN:
ci _ à	IFaF
ci dessou	@4XY
ci dessu	NB@b
ci dessu en	YKP=
ci deve	XO8P
ci joint	6EgD
ci pensa	fCE4
ci pensa la	fCE4
ci risulta	19fN
ci risulta il	DKe<
ci scusiamo	BaN:
ci scusiamo per	BaN:
ci sono	T9UE
ci è	S@GZ
ci è pervenuto	VBT;
ciao	L:<d
ciclo	GI@a
cierra	0@Bn
cierra _ #	>EKb
cierra el	>EKb
cierra el #	>EKb
cierre	5BBh
cimitero	FDFa
cinco	?CI^
cinq	9<Fb
cinq ans	:>M[
cinque	G<^I
cinque anni	9<^L
circolazione	DDDa
circulación	DF@c
circular	@=:g
cita	B<aQ
cita _ sin	KDc<
cita anulada	LJc<
cita cancelada	KFaA
citation	3g5<
city	V33_
city of	8BEg
civic	?J@f
civile	C?Bd
cjib	@7_S
cl	BIKa
clabe	@D?i
clabe #	ADIe
clae	>=Bg
claim	ODcC
claim #	=C@h
claim :	dM9T
claim _ back	=Kj8
claim _ been	@AVW
claim _ full	aC8K
claim _ has	@JRV
claim _ medicare	@IPW
claim _ pay	INa>
claim from medicare	@IPW
claim has	?AbP
claim has been	@AVW
claim in	aC8K
claim in full	aC8K
claim it	=Kj8
claim it back	=Kj8
claim please	INa>
claim please pay	INa>
claim the	@Me>
claim was	W^?B
claim wc	XHQ@
claim wc #	XHQ@
claimant	?JBa
clas	&ZKY
clas :	DJHa
clas _ all	9fA:
clas de	A]>K
clas n	9fA:
clas n all	9fA:
clase	[5[>
class	S?@f
class vert	_ID@
classe	9>6p
classé	GdA9
classé _ suite	GdA9
classé sans	GdA9
classé sans suite	GdA9
classée	Fj<6
classée _ suite	Fj<6
classée sans	Fj<6
classée sans suite	Fj<6
clause	BEEb
clean	H7Af
clean _ #	CHEc
cleaner	GIBa
clear	wAJ,
clear _ #	k75:
clear _ by	<EFe
clear _ five	GGi7
clear _ the	kF.H
clear by	=c:D
clear by #	JNDa
clear the	@D=f
clear this	VM=W
clear this by	=FHb
clearance	IGBa
clerk	:@=j
clerk _ the	?EDa
cliché	LI@a
cliché _ être	LI@a
cliché peut	LI@a
cliché peut être	LI@a
client	35ag
client #	AFEg
client # #	DJKa
client :	<EKc
client _ #	=H<m
client _ :	CMbB
cliente	8AaR
cliente #	><@q
cliente # #	ECIe
cliente :	3^3a
cliente : #	4f@:
cliente _ #	4c=P
cliente _ con	6IN]
cliente a	HJb?
cliente no	8U[1
cliente non	[CN=
clienti	1:^_
clientèle	CGFb
clinic	Y4BW
clinic : ¤	TLT9
clinic _ ¤	TLT9
clinica	aFAF
clinique	A;=h
clio	?>?f
cliënt	A@?d
cliënte	?>;i
clos	BaGN
clos #	<@Gm
clos # #	DFHc
clos _ #	69Ct
clos _ account	DgA6
clos at	AbA>
clos balance	>a;F
clos on	DDGa
close	M?;h
club	@;?m
club member	XLU9
club's	UAX9
club's account	WAY2
clínica	R;8f
clínica dental	CBGa
clôturé	B=ZN
cm	<FIh
cn	?cV5
cn #	?cV5
cn # appli	K@_H
cn _ appli	K@_H
cnd	MI]@
cnd #	MI]@
cnesst	f:R,
co	779p
coach	@;:n
coal	CDDb
cobertura	V2[D
cobertura _ en	@LYT
cobra	XgG0
cobra el	ADhA
cobra igual	FAe:
cobra nada	HdE<
cobrada	f8O/
cobrado	~'F"
cobrado #	lDN4
cobrado _ #	W@3N
cobrado _ banco	aGB?
cobrado _ caja	aJ>D
cobrado _ cuenta	3Ek:
cobrado _ tarjeta	hJ5E
cobrado a	3Ek:
cobrado a cuenta	3Ek:
cobrado con	cK<F
cobrado con tarjeta	cK<F
cobrado en	oA*9
cobrado en caja	aJ>D
cobrado por	n;59
cobrado por banco	aGB?
cobramo	s<01
cobramo _ su	jA67
cobramo por	iC79
cobranza	D=@h
cobrar	GBm"
cobrar en	6>g=
cobrar esta	Ab>K
cobrar la	;>g@
cobraremo	mE.F
cobraremo #	dN:D
cobraremo # ¤	dN:D
cobraremo _ ¤	dN:D
cobraremo el	]H8T
cobrarle	@aL8
cobrará	ZcG*
cobrará _ la	P@Z5
cobrará en	P@Z5
cobrará en la	P@Z5
cobrará nada	GbF;
cobrará por	cJ@E
cobro	NnS%
cobro #	_<;J
cobro # #	fDA;
cobro :	K3f4
cobro _ #	Fp/2
cobro _ a	Wa:;
cobro _ automático	]EP<
cobro _ de	WE?U
cobro _ domiciliación	l3:5
cobro _ el	G7VY
cobro _ su	jB5D
cobro automático	dEC<
cobro de	@d9M
cobro en	iJ@8
cobro en su	bJCA
cobro no	77Ya
cobro por	o3</
cobro por domiciliación	l3:5
cobro por su	aMCA
cochera	?7Vc
cod	BBBa
code	)>][
code #	:QSW
code _ #	=BKb
code _ pay	AFd>
code _ the	VG>Y
code om	JH;c
code so	VL^;
code to	ADaC
code to pay	AFd>
codice	@J>e
codice _ #	?DFj
codice avviso	A=Bg
codice cliente	CD;g
coefficient	;A=k
coeficiente	GFDb
col	>:Ai
colaboradora	99ZQ
cold	ECEa
colectivo	]JO:
colegiatura	R9VL
colegiatura _ cubre	^H9O
colegio	T>3h
coli	C+T]
colin	CAEa
colle	<@=g
collect	u9^"
collect #	MG?Z
collect # #	@JBg
collect :	TDZ*
collect _ #	aCQ@
collect _ amount	EKaB
collect _ direct	VKS@
collect _ from	QLa>
collect _ on	^E@L
collect _ payment	9OaT
collect _ the	INaD
collect _ your	QHc4
collect by	kF8;
collect by direct	fL:H
collect from	^@M?
collect from your	AJa?
collect on	^IU9
collect on #	hO@;
collect on the	INaD
collect rent	?G^L
collect this	UI_5
collect through	VFa4
collect through your	YN[=
collect your	HLd;
collect your direct	>Me?
collect ¤	dEW9
collect ¤ #	dEW9
collecte	CKFa
collectif	ZA?N
collection	_4OH
collection #	E>d?
collection # #	J>e8
collection _ #	a<c3
collection date	fH6=
collection date #	bH@@
collection order	=F<e
collector	BA@g
collegato	fI?<
college	<6<j
collegegeld	F8aP
collegegeld _ in	aM?I
collegegeld wordt	aM?I
collegegeld wordt in	aM?I
colli	B8>f
color	IMe:
colour	cFY6
combustible	R?Fa
come	i9-U
come _ :	EK8g
come _ e	b<DI
come _ la	<a>M
come _ mese	aL?C
come _ of	oHA2
come _ on	<LMe
come _ solito	aHAA
come _ you	?K^L
come _ your	bD9F
come _ ¤	BJ<h
come al	aHAA
come al solito	aHAA
come back	@DDc
come da	VH>^
come in	?GDc
come off	c<3O
come off your	bD9F
come ogni	aJ;T
come ogni mese	aL?C
come out	qG>2
come out of	oHA2
come out on	=LMc
come sempre	dG?C
come to	7FOe
come to ¤	BJ;h
comedor	X3PN
comedor _ octubre	WHW3
comedor de	a@W#
comedor de octubre	WHW3
comercializadora	B=?f
comercializadora de	DC?c
coming	N?5c
comision	;A_K
comisión _ mantenimiento	gEB9
comisión de	eF@B
comisión de mantenimiento	gEB9
comitato	UDY5
comitato genitori	UDY5
comité	B>Bb
commande _ #	BFFb
commande _ avant	Hb@@
commande _ été	Y]A@
commande a	Y]A@
commande a été	Y]A@
commande annulée	Bg<=
commande annulée avant	Hb@@
commande du	Dd8O
commande et	@]OA
comme	~G(:
comme _ ne	cKF?
comme _ à	eH==
comme convenu	aI=J
comme d'habitude	oE>.
commencera	FLf?
comment	:IVW
commercial	,kU4
commercial :	:h9B
commercialista	E@Ha
commission	A^<O
commissione	)T^K
commissione per	;Ff@
commissioner	EEAb
commissioni	HLe<
committee	5WTJ
communale	B<>e
commune _ le	=Cf?
commune de	?:@f
communication	3AEo
communication :	EMBd
communication : #	EMBd
communication _ #	>H?l
communication _ :	FMGa
communication structurée	>GaU
communication structurée :	FMGa
community	<?Ai
como _ el	DHDa
como _ los	cL@C
como _ no	HbAF
como _ para	VAT7
como _ sin	F>e<
como _ tarde	?GCc
como _ y	EKh8
como comprobante	FFk5
como garantía	AD:f
como justificante	45q>
como justificante sin	F>e<
como muy	?GCc
como muy tarde	?GCc
como máximo	AKDb
como siempre	mC:7
como todo	cL@C
como todo los	cL@C
comp	NEX@
comp carrier	NEX@
compagnia	f>M-
compagnia _ tutela	WEU;
compagnia di	WEU;
compagnia di tutela	WEU;
compagnie	ER?Z
compani	JJc=
company	o@?:
company _ pays	_JN?
company account	eL><
company directly	aEAC
company to	n<F,
compare	@I9h
compañía	d=K=
compañía _ seguro	ZG=T
compañía de	Q@MR
compañía de seguro	ZG=T
compensa	fI;A
compensación	pAI*
compensación _ seguro	=HTT
compensación de	=HTT
compensación de seguro	=HTT
compensada	gA9>
compensado	t6<+
compensado _ el	eA=?
compensado _ su	aKAI
compensado con	y>..
compensado con el	eA=?
compensado con su	aKAI
compensar	88m6
compensata	fD?;
compensata con	fD?;
compensation	a7OD
compensato	v79+
compensato _ credito	ADcD
compensato _ il	kH5F
compensato _ la	aFD?
compensato con	}8',
compensato con il	kH5F
compensato con la	aFD?
compensazione	W<Y6
compensazione _ il	fE6L
compensazione con	bDQ0
compenso	Q_E6
compensé	p:<2
compensé _ votre	o<?5
compensé avec	p:<2
compensé avec votre	o<?5
compensée	gB>;
compensée _ vos	bBD?
compensée avec	gB>;
compensée avec vos	bBD?
competente	=AAd
compilare	?GeA
compilare e	AJcC
compili	BKg:
compili il	BKg:
complaint	4K_H
complementare	BAhA
complementaria	WH^@
completa	bC@C
completado	CAd;
complete	<AbF
completion	FDg>
completo	P7J^
completo de	ZIV;
compliance	CGAa
complément	HCi4
complément _ #	FIc9
complémentaire	HGa@
complémentaire _ solidaire	HGa@
complémentaire santé	HGa@
complémentaire santé solidaire	HGa@
compléter	AGn1
compléter _ à	EKaC
compléter et	EKaC
compléter et à	EKaC
componenti	EDFb
comporta	=?aJ
composition	?GAb
compra	M<;f
comprador	:CK]
comprar	HH=a
compraventa	aF=D
comprendre	7]4Z
compresa	g<+M
compreso	a8P<
compreso _ bolletta	WEZ6
compreso _ canone	WHQ<
compreso nel	bCAC
compreso nel canone	WHQ<
compreso nella	UJV=
compression	@EAf
compri dans	LLd9
comprise	dE4X
comprise dans	hL;7
comprobante	URR=
comprobante _ pago	c6K*
comprobante de	^4I>
comprobante de pago	c6K*
compromiso	@O9_
compt	>b1J
comptabilité	<j?6
comptable	G^;R
comptant	_:T8
compte	aIU:
compte #	5>Cm
compte :	WB0e
compte : #	]I8Z
compte _ :	^C9K
compte _ au	cDBA
compte _ ce	FTX>
compte _ créditeur	UY5@
compte _ débiteur	9Ej7
compte _ débité	a@I=
compte _ jour	PE];
compte _ le	gDG<
compte _ notre	_Z;<
compte _ pas	<@i6
compte _ pour	>gD8
compte _ prélèvement	:Ag:
compte _ soldé	ZGa6
compte _ taxe	Y?9X
compte _ à	_B3W
compte clôturé	7EXY
compte de	Ca@X
compte de ce	>TYC
compte de la	@YNN
compte de taxe	Y?9X
compte des	cEAG
compte débité	jD@7
compte est	a7T+
compte est créditeur	i<9F
compte est débiteur	9Ej7
compte est soldé	aLAH
compte est à	iI89
compte fr	XG[8
compte fr #	XG[8
compte le	iJ6J
compte le #	iJ6J
compte n'est	<@i6
compte n'est pas	<@i6
compte postal le	fM>?
compte rien	KeC8
compte rien pour	>gD8
compte soldé	{>,'
compte à	=?s&
compte à jour	PE];
compte à la	fL<J
compte étant	WX8=
compte étant débité	f?;B
compter	@DKc
compter _ #	RJ>[
compter _ la	9IT^
compter de	9HX[
compter de la	9IT^
compter du	OH:a
compter du #	RJ>[
compteur	5]LN
compteur :	HH?d
compteur : #	HH?d
compteur _ #	HH?d
comptoir	Q8PM
comptoir #	cL=D
comptoir # ¤	cL=D
comptoir _ ¤	cL=D
comptoir par	WK>Y
compté	cN<=
compulsory	8A<h
comunale	MH=b
comune	UM@T
comune _ famiglia	gB:?
comune _ metà	@Kc>
comune _ vicenza	UIX=
comune copre	<Jg;
comune di	Q6@d
comune di vicenza	UIX=
comuni	GHCa
comunica	@J[L
comunicada	KCg6
comunicazione	BZ?S
comunichi	=E:j
comunidad	NBCa
comunidad _ consta	VAT7
comunidad _ de	Cb>I
comunidad _ propietario	]@:Q
comunidad _ regant	GADa
comunidad de	a96]
comunidad de propietario	]@:Q
comunidad de regant	GADa
comunidad ya	cHD<
comunque	'0~4
común	N;SN
con	c>PD
con #	g>8H
con # días	FN=c
con # il	cMG>
con _ !	<J;g
con _ #	b:GK
con _ :	/<Mc
con _ a	aD>O
con _ al	gI9?
con _ automático	iM7>
con _ bancaria	;Li7
con _ bollettino	)D]Y
con _ che	aF>V
con _ cupón	?HcH
con _ código	FH4k
con _ de	F9I^
con _ del	Va?B
con _ deposito	gK8G
con _ depósito	dJ@:
con _ devolución	cB@?
con _ di	;fTF
con _ diretto	9LgH
con _ documento	=@aU
con _ domiciliado	=MdE
con _ domiciliazione	-LrD
con _ día	JGb>
con _ días	CK8h
con _ e	DOb>
con _ en	L<PT
con _ entro	9<h9
con _ factura	@GG^
con _ fattura	aAJ;
con _ il	XH]4
con _ ingiuntivo	JLe;
con _ io	>M_I
con _ n	_h7-
con _ o	8Ky+
con _ pagamento	YGQ5
con _ pago	aK9Z
con _ permanente	cG;@
con _ por	EMe;
con _ próxima	@MaK
con _ que	fBA@
con _ saldo	oF3B
con _ spese	aA@G
con _ sul	QHW@
con _ suo	lE4?
con _ terminada	bN;H
con _ è	;HeF
con addebito	JDc4
con addebito diretto	=LdI
con addebito in	iI=7
con addebito sul	QHW@
con bancomat	bJD?
con bollettino	4Hj<
con bonifico del	bHQ1
con cargo	_HP+
con cargo a	aHR,
con carta	Q9p"
con carta di	C=d@
con carta o	?Md@
con cheque	^HS9
con decreto	JLe;
con decreto ingiuntivo	JLe;
con domiciliación	;Li7
con domiciliación bancaria	;Li7
con domiciliazione	MJa6
con el código	FH5j
con el depósito	dJ@:
con el que	XHO>
con el saldo	bFBG
con este	29Lc
con este cupón	?HcH
con este documento	=@aU
con f	8AcM
con f #	8AcM
con fecha	]A7O
con fecha #	]A7O
con il	S6SQ
con il bollettino	)D]Y
con il deposito	gK8G
con il pagamento	YGQ5
con il suo	lE4?
con l'addebito	CIh1
con l'addebito in	>Jk5
con l'app	9EVV
con l'app io	>M_I
con la	eMF<
con la cuota	LLb4
con la domiciliazione	-LrD
con la fattura	aAJ;
con la próxima	@MaK
con la que	aMAD
con le	<C_H
con lectura	BAl5
con lo	UBb5
con meno	;>o2
con meno de	CEd>
con nota	Zi,2
con nota di	Aq+:
con pago	aN?@
con questo	J]<Z
con recibo	?McE
con recibo domiciliado	?McE
con reducción	7>Fd
con su	i@6T
con su factura	CG@a
con su saldo	jK7F
con tarjeta	VBa8
con tarjeta o	FLq1
con tarjeta por	EMe;
con tarjeta terminada	bN;H
con un	?@aI
con un día	JGb>
concept	6r6.
concepto	9<?l
concepto :	BGAd
concepto de	JI@_
concerne	GI>a
concerne :	GI>a
concert	>D@e
concession	7<9k
concesso	9q#5
condicion	39aP
condition	57[S
condition de	E?c>
condition général	=B<h
condition of	DHFa
condizioni	L>5g
condizioni economiche	BBIa
condominiali	Z8HO
condominiali #	ZKU;
condominiali # :	ZKU;
condominiali _ :	ZKU;
condominiali _ questo	W@T:
condominiali di	W@T:
condominiali di questo	W@T:
condominio	X58_
condominio le	CDGa
condominio non	>Fl8
condominio via	@JKb
condominium	ADDb
condomino	?D;c
condonación	@:l5
condonación de	D<d=
condonada	.t0.
condonada por	>e<?
condonado	#~E"
condonado _ cuota	AWR>
condonado _ deuda	F_C@
condonado el	:l49
condonado la	?^M;
condonado la cuota	AWR>
condonamo	?TX?
condonan	JLa@
condonan los	JLa@
condonato	3x/&
condono	/Xo&
conducteur	?F@e
conductor	Z:UD
conductor _ #	FM>c
conductor _ paga	kC4A
conductor adicional	AE<d
confermata	D0q1
confiance	N=GZ
confianza	BE4d
confirma	B:d@
confirma _ sanción	B:d@
confirma la	B:d@
confirma la sanción	B:d@
conforme	O(VV
conformément	7GPa
conformément au	;J?e
conguaglio _ suo	PHX=
conguaglio a	KMZ@
conguaglio spese	D_Z0
congé	<FBd
conoscenza	kV.;
consegna	S=XA
consegnato	>I3m
conseil	@VA_
conseiller	BE7g
consejería	a:O7
consejería _ la	QEY=
consejería abona	ZGQ<
conservancy	=FBd
conservancy charg	=FBd
conservare	.WFa
conservare _ cura	@If9
conservare _ il	E>aB
conservare a	@If9
conservare a cura	@If9
conservare per	:;Q]
conservare per il	E>aB
conservatoire	a>?P
conservatory	EF?c
conserve	&,e[
conserve _ factura	5=P]
conserve _ parte	C5o3
conserve el	>AN^
conserve esta	20bS
conserve esta factura	5=P]
conserve esta parte	F7e@
conserve su	;GWW
conserver	RZZ.
conserver _ limitation	HAaB
conserver _ pas	?f=E
conserver _ vos	E=aF
conserver avec	E=aF
conserver avec vos	E=aF
conserver ne	?f;E
conserver ne pas	?f=E
conserver par	E?]H
conserver sans	HAaB
conserver sans limitation	HAaB
conservez	9?QY
conservi	Y<a8
conservi _ ricevuta	aFP4
conservi la	[CS2
conservi la ricevuta	aFP4
considerarsi	HaBA
considerarsi _ emessa	HaBA
considerarsi non	HaBA
considerarsi non emessa	HaBA
consideri	9[VC
consideri _ il	GJe;
consideri _ la	?aQ<
consideri nulla	?aQ<
consideri nulla la	?aQ<
consideri nullo	@QWK
consideri nullo il	GJe;
considérer	J^?W
considérez	G?VQ
consignation	bBJ7
consommation	KH;b
consommation _ m	AGFa
consorcio	:=Bf
consorcio _ compensación	=HTT
consorcio de	=GTV
consorcio de compensación	=HTT
consorzio	CE=b
consorzio _ bonifica	CE=b
consorzio di	CE=b
consorzio di bonifica	CE=b
consta	68fP
consta como	R>a,
consta que	EIbA
constat	3]]6
constat d'infraction	:]^3
constituye	Fk86
consulta	OXU.
consultar	YG@V
consultation	76W^
consultation _ #	@C7h
consulte	<CJa
consumati	=DXW
consumato	@I^G
consumatore	HJaD
consumer	<AGb
consumi	I6WR
consumi stimati	<9h:
consumida	GAaN
consumido	=>VX
consumo	LGBc
consumo #	CIIa
consumo :	NAb3
consumo : la	XIO@
consumo _ #	?JMd
consumo _ :	H@bJ
consumo _ de	HO>b
consumo de	Z<7a
consumo medio	CC?c
consumption	:GCh
contabile	cB9P
contabilidad	Bl27
contabilità	=o.3
contable	6o:3
contact	9CXX
contactles	q/R"
contactles _ #	f@<=
contactles _ accept	[DU8
contactles payment	i5K*
contactles payment accept	[DU8
contactpersoon	==>d
contactpersoon is	==>d
contado	_?[)
contado _ en	aJ>D
contado cobrado	aJ>D
contado cobrado en	aJ>D
contador	9a4b
container	D><g
contant	~0T"
contant :	eE><
contant : #	eE><
contant _ #	iD=8
contant _ bedankt	lM1C
contant _ de	7LhA
contant _ overmaken	;KVU
contant betalen	8Dx)
contant ontvangen	rB8'
contant voldaan	rJ86
contanti	l+S5
contanti _ #	dHF<
contanti _ motta	YHR>
contanti con	BMaC
contanti g	YHR>
contanti g motta	YHR>
contanti grazie	cMA<
contatore	;?7m
contatore _ #	EGEa
conteggio	?B<h
content	<DGe
contestation	7Qp*
contestation _ acceptée	G_<F
contestation est	BYX;
contestation est acceptée	G_<F
contestato	8Gi9
contester	EB<c
conti	<T8[
continu	Fa=N
continue _ pay	CLd?
continue to	CLd?
continue to pay	CLd?
continuou	bCCB
conto	]TT3
conto :	S;DW
conto : la	<JdH
conto : non	,=Z]
conto _ #	pC-F
conto _ :	]K7V
conto _ a	L?JZ
conto _ addebito	=?e?
conto _ al	LE?^
conto _ ancora	GE_>
conto _ dalla	;Mg=
conto _ deve	BNaG
conto _ il	TE6a
conto _ la	8Br/
conto _ non	89aX
conto _ previsto	aHC@
conto _ questa	Aa:a
conto _ scadenza	dK?>
conto _ è	@MfE
conto canoni	LKa@
conto che	WC]7
conto collegato	cIC=
conto come	gI<<
conto corrente	QF_+
conto corrente il	gLF@
conto corrente non	<LfH
conto del	)BJi
conto della	@@Ha
conto dello	aI=F
conto e	8JbK
conto estinto	;?g?
conto estinto addebito	=?e?
conto iban	AHb@
conto il	jGL0
conto il #	oI=4
conto it	bJH=
conto it #	bJH=
conto la	:NcQ
conto non	9Cq.
conto non deve	BNaG
conto non è	@MfE
conto risparmia	CJi5
conto si	ICg;
conto solo	Ff=7
conto va	?Id?
conto è	XUM5
conto è a	P@XA
conto è previsto	aHC@
contra	j1H7
contra _ :	4JiB
contra la	C?VT
contra reembolso	W<V5
contra reembolso :	4JiB
contract	G1Le
contract :	JHbB
contract _ #	><aL
contract _ betaalt	ZDR5
contract _ ¤	JGaC
contract bestuurder	ZDR5
contract bestuurder betaalt	ZDR5
contract cancell	J@k6
contract cancell #	J@k6
contractor	<G?f
contractual	HGh8
contraente	=@Bd
contrario	k=.Q
contrassegno	[4f/
contrassegno _ dal	h>/@
contrat	Ge=P
contrat #	@DDb
contrat # #	@DDb
contrat _ #	_7/S
contrat _ du	SGX?
contrat _ le	H?WR
contrat _ n	Z?DK
contrat _ résilié	D>aN
contrat de	7FNg
contrat prévoyance	SGX?
contrat prévoyance du	SGX?
contrat résilié	IeJ8
contrat sera	D@UT
contrat sera résilié	D@ZO
contrato	26Bn
contrato #	CHDa
contrato _ #	CIAc
contrato de	ED=c
contrato se	IH?b
contratto :	ACAa
contratto _ #	[:5R
contratto _ attivato	Ea@B
contratto mai	Ea@B
contratto mai attivato	Ea@B
contravention	<Z>X
contravention est	Bi>1
contre #	bFB?
contre _ #	[Ac9
contre _ le	>d@=
contre passée	>d@=
contre passée le	>d@=
contribucion	ZKT6
contribuente	<@Z[
contribuente :	CEDb
contributi	9D:k
contributie	^FW9
contributie #	SA8Z
contributie # geïncasseerd	XMW@
contributie _ #	=aT>
contributie _ geïncasseerd	XMW@
contributie _ ons	_H@E
contributie _ we	UG[7
contributie bieden	[IR=
contributie bieden we	[IR=
contributie van	Ba9Z
contribution	T36d
contributo	93^Z
contribuyente	:7[U
contribuyente :	CE?b
control	M@KZ
controle	41YW
controllo	T97W
controparte	k3H1
contrôle	@<Em
convenience	DKc?
conveniencia	;JSZ
convenio	<LXQ
convenu	^D8R
convenu au	[F@P
convenzionato	eD>@
convenzione	Y8b/
convenzione _ salda	aKCB
convenzione diretta	fE==
convenzione diretta salda	aKCB
cool _ period	FYV=
cool off	FYV=
cool off period	FYV=
coolabah	BA?c
cooperativa	AAAc
coordinate	@>T]
coordonné	89_Q
coordonné _ ont	ECa?
coordonné bancair	=;Sa
coordonné bancair ont	ECa?
cop	JC]>
cop #	JC]>
cop # #	FC_>
cop _ #	FC_>
copago	J1w*
copago _ #	K:f4
copago a	BH=c
copago del	=@l3
copago ¤	R@a8
copago ¤ #	R@a8
copay	93p4
copay _ zero	.4p=
copay ¤	.4p=
copay ¤ zero	.4p=
coperta	l8H)
coperta _ sua	RJS=
coperta dal	nD18
coperta dalla	MD]7
coperta dalla sua	RJS=
coperto	a4X(
coperto _ dal	eE8F
coperto interamente	eE8F
coperto interamente dal	eE8F
copi	7Bp7
copia	/ae6
copia _ archivio	Gi4>
copia _ archivo	Ja;B
copia _ cortesia	F9UT
copia _ el	>QZ.
copia _ factura	I=d?
copia _ fattura	EOa4
copia _ il	1T^/
copia _ la	2ZAa
copia _ per	Xa??
copia _ su	Ja<G
copia cliente	@+x'
copia conforme	D<F_
copia de	E8p2
copia de factura	I=d?
copia de la	FCc>
copia del	69l9
copia della	@OOV
copia della fattura	ER[9
copia di	F8YR
copia di cortesia	F9UT
copia di fattura	LHa@
copia fattura	FBbA
copia informativa	bZ>4
copia para	7kF,
copia para archivo	Ja;B
copia para el	>QZ.
copia para su	Ja<G
copia per	*qG4
copia per archivio	Gi4>
copia per il	1T^/
copia per la	?A?c
copie	8ob"
copie _ au	@bI=
copie _ cette	?BeB
copie _ information	VX>B
copie _ notre	D=h7
copie _ vos	@^PC
copie _ à	LK_=
copie de	6/kL
copie de cette	?BeB
copie de notre	D=h7
copie envoyée	LK_=
copie envoyée à	LK_=
copie pour	Og-;
copie pour information	VX>B
copie pour vos	Ea>A
copre	[6a4
copre _ #	;Ki7
copre _ la	cL>G
copre _ una	DLaC
copre i	GMaC
copre il	:Fi9
copre il #	CLa?
copre questa	CAc:
copre solo	6K^Y
copre solo una	DLaC
copropriétair	FI<e
copropriété	<CGf
copy	;rO-
copy _ a	BcBJ
copy _ as	FFk4
copy _ for	W^<=
copy _ not	@g?;
copy _ payment	FJbB
copy _ your	1]X<
copy bill	HLc<
copy bill as	HLc<
copy for	<aDB
copy for your	<aDB
copy invoice	D6TR
copy invoice as	JGc=
copy invoice payment	FJbB
copy not	<g=<
copy not a	BcBJ
copy not for	BbA=
copy of	74u1
cordiali	>BFc
cordiali saluti	@DGa
cork	BA@b
corn	;JKg
corner	?BEf
corona	7?=k
corp	EEFa
corporate	@BWW
corporation	@FDf
corre	(VfJ
corre _ cuenta	<Lg>
corre _ su	0Er>
corre de	0Er=
corre de su	2FoA
corre por	=LaN
corre por cuenta	@MbA
correct	:Pe,
correct _ please	LWR@
correct bill	H_L>
correct invoice	=He0
correctie	:Al4
correction	AG>a
corrente	QF_+
corrente _ #	hKB@
corrente _ è	<LfH
corrente il	gLF@
corrente il #	gLF@
corrente non	<LfH
corrente non è	<LfH
correo	:9S_
corresponde	,aPS
corresponde _ #	CFaI
corretto	>Hf3
corriente	a7KB
corriente _ adeudo	N>[7
corriente el	aOAI
corriere	e6^+
corrispettivo	UCa1
corsa	]DJ?
corso	aN)P
corso _ nuoto	Ud?8
corso di	Y^7D
corso di nuoto	Ud?8
corte	H<PY
corte _ suministro	HHaC
corte de suministro	HHaC
cortesia	F9UU
cortesia _ #	KD?a
cortesia _ di	J>c?
cortesia _ fattura	HFbB
cortesia della	HFbB
cortesia della fattura	HFbB
cortesia priva	J>c?
cortesia priva di	J>c?
cortile	DCBa
cosa	8=Gh
cost	N*L]
cost _ #	L?TO
cost _ be	d>D>
cost _ the	XM>V
cost _ ¤	aE9H
cost of	Z@VB
cost of this	VKW>
cost ¤	,@VW
cost ¤ #	,@VW
costa	PF<]
coste	^VN+
coste _ la	dD<;
coste _ servicio	5]Y?
coste del	5]Y?
coste del servicio	5]Y?
costituisce	Io3A
costituisce _ di	Je<F
costituisce fattura	Lg:E
costituisce richiesta	Je<F
costituisce richiesta di	Je<F
costo	iDV1
costo _ gestione	J>d@
costo _ il	e7@>
costo di	J>d@
costo di gestione	J>d@
costo per	aS<<
costo per il	e7@>
costume	C@<i
così	Pa7E
cotisation #	S-ZK
cotisation # encaissée	XFc5
cotisation # ¤	YC_:
cotisation _ #	C<Mb
cotisation _ :	BD>d
cotisation _ des	BF;d
cotisation _ encaissée	XFc5
cotisation _ plus	:Y]>
cotisation _ prélevée	dHA>
cotisation _ sur	cH;D
cotisation _ un	@_<Y
cotisation _ ¤	YC_:
cotisation _ à	fDB7
cotisation annuelle	2?Od
cotisation du	aGCJ
cotisation est	ZIX<
cotisation est prélevée	cKBC
cotisation impayée	JCa?
cotisation n'est	:Y]>
cotisation n'est plus	:Y]>
cotisation précomptée	cH;D
cotisation précomptée sur	cH;D
cottag	DHHa
cottage	>??j
cough	AFBb
cough up	AFBb
coulance	8p/6
coulance _ in	Cc>C
coulance niet	Cc>C
coulance niet in	Cc>C
could	.ErF
could _ be	<Hf=
could _ charge	HLaB
could _ drop	GLc<
could _ take	<NfJ
could not	/Fu6
could not be	<Hf<
could not charge	HLaB
could not take	<NfJ
could you drop	GLc<
couldn't	8CRZ
couldn't _ the	ALd=
couldn't _ your	HJBb
couldn't charge	>IRT
couldn't charge the	ALd=
couleur	Z?MF
council _ #	8b:E
council _ :	?^:Q
council _ bill	<DdA
council _ the	]I<P
council _ this	aM>N
council meet	VKW>
council on	@eF<
council on #	@eF<
council pays	aJ^0
council tax	:CWS
council tax #	D@?i
council tax :	?^:Q
council tax bill	<DdA
count	=Z;a
counter _ #	fJ8F
county	V1?_
county _ service	aFW4
county council	Z>@R
county music	aFW4
county music service	aFW4
county tax	FGDa
county treasurer	BB=f
coupe	aAP>
coupe la	:G_K
coupon	;B7n
coupon à	=JEa
coupure	GF?c
cour :	ALDa
cour _ #	<F?h
cour _ :	@=f=
cour _ de	d@6C
cour _ la	>AcA
cour _ à	AJh7
cour annulé	J>k7
cour d'année	=;[L
cour d'année :	@=f=
courant	E3Ah
courant #	CHCa
couronne	=@>h
courrier	3MXV
course	8QAd
course _ week	KNa?
course _ ¤	EG>b
course after	KNa?
course after week	KNa?
course fee	EF>a
court _ #	5fCC
court book	B<bD
court may	=LYP
court on	7fL@
court on #	8fM>
courtesy	AhE6
couvert	X6KO
couvert _ totalité	fA;@
couvert _ votre	cFF;
couvert la	i?6<
couvert la totalité	aD@E
couvert que	:Gi9
couverture	<C;h
couvre	i-U'
couvre _ ce	AHaC
couvre _ la	[DO;
couvre _ totalité	j:<I
couvre cette	dD=D
couvre la	j:<I
couvre la totalité	j:<I
couvrent	f:U-
cover	c:NF
cover _ #	EMeF
cover _ invoice	aDEC
cover _ medicare	UH@Y
cover _ the	fFB>
cover _ whole	lE84
cover _ your	a@W3
cover by	k=M1
cover by medicare	UH@Y
cover by the	gFC:
cover by your	^@W.
cover for	CJGa
cover has	GMaA
cover the	eEV-
cover the whole	lE84
cover this	j:AA
cover this invoice	aDEC
cover ¤	@Mh9
cover ¤ #	@Mh9
coverage	@GQY
coût	>>H_
cpam	bBJ7
cpam _ rhône	bBJ7
cpam du	bBJ7
cpam du rhône	bBJ7
cpas	a&a&
cpas de	iB9:
cpas n'intervient	AAd<
cpas prend	fF>:
cr	.=aT
cream	CDCb
credit #	AP=Y
credit :	PeJ8
credit : ¤	&k@H
credit ?	KJi6
credit _ #	G,hB
credit _ account	]S@:
credit _ and	KLe;
credit _ cn	>Wa8
credit _ for	HIb-
credit _ full	9q/;
credit _ last	IKa@
credit _ statement	F8?c
credit _ you	ZHX=
credit _ your	Q;g(
credit _ zero	3&};
credit _ ¤	@gEF
credit balance	aBP?
credit by	QW<T
credit by ¤	VY@=
credit card	L/H^
credit card statement	F8?c
credit in	9m7;
credit in full	9q/;
credit limit	?;9i
credit memo	4o:-
credit note	:vF"
credit note cn	>Wa8
credit note for	Kb>B
credit of	>=u0
credit of ¤	>=u0
credit on	c6K2
credit on your	Z>S7
credit request	L=a@
credit since	IKa@
credit since last	IKa@
credit so	b=BJ
credit this	CaBE
credit to	;Dk<
credit to your	;Eo1
credit union	?:=f
credit you	]F9Y
credit ¤	E#r(
credit ¤ #	PAZ.
credit ¤ zero	3&};
creditcard	g+m"
creditcard #	a=[2
creditcard # belast	eC5=
creditcard # geweigerd	@F_B
creditcard _ #	GLh5
creditcard _ belast	kA0;
creditcard _ geweigerd	:Be?
creditcard _ op	]EP?
creditcard _ verlopen	8EeA
creditcard die	YCP?
creditcard eindigend	aDQ?
creditcard eindigend op	aDQ?
creditcard is	M@b2
creditcard is verlopen	;IhA
creditcard op	aMAE
crediter	9hh%
crediter van	=iQ+
creditfactuur	,|/%
crediti	2.hA
creditnota	)u^&
creditnota #	5ZVA
creditnota # #	;o)3
creditnota _ #	7hQ7
creditnota _ factuur	Gg>7
creditnota _ het	FaBC
creditnota _ ¤	ICc>
creditnota bij	Gg>7
creditnota bij factuur	Gg>7
creditnota voor	FaBC
creditnota voor het	FaBC
creditnota's	>9l5
credito	Oj]"
credito #	W=W?
credito :	3-aE
credito : #	3-aE
credito _ #	*]b2
credito _ a	@Am3
credito _ al	D>Pa
credito _ bolletta	a>CA
credito _ esaurito	:=bC
credito _ il	@fO8
credito _ insufficiente	;:j<
credito _ o	@MaH
credito _ restano	F<aD
credito _ storno	Mc@K
credito _ ¤	cQF;
credito _ è	8[YD
credito a	Lb=J
credito a storno	Mc@K
credito copre	cK>L
credito dell'app	]DJ?
credito della	g;><
credito della bolletta	a>CA
credito di	aRI8
credito di ¤	fS>;
credito n	GEaF
credito n #	GEaF
credito non	KIa:
credito parziale	G>eA
credito per	CIa7
credito prepagato	U:a?
credito prepagato esaurito	:=bC
credito residuo	[=[8
credito restano	>EeB
credito stralciato	1r-2
creditor	ZC8R
creditore	3NV[
creditore :	CA>d
creek	?<Cg
crete	?@=g
cristalli	]<W3
cristalli :	]<W3
croisé	D6I]
croisé _ ce	GBo-
croisé avec ce	GBo-
cros	A@Df
cross	=BDb
crou	E:f=
crown	4N5q
crown _ #	@FLe
crèche	b-FM
créance	/|:,
créance _ le	Of>:
créance abandonnée	>e@=
créance est	@_IF
créancier	Y=AW
créancier :	@ECa
créancier hypothécaire	aHM0
crédit	CeZ:
crédit #	Gh@8
crédit _ #	HaD@
crédit de	dC>=
crédit partielle	C;f@
créditeur	TX><
créditeur de	d<EA
crédito	JdL9
crédito #	<[>O
crédito # #	<[>O
crédito _ #	^Z-F
crédito _ :	iCD-
crédito _ aplicada	I?bG
crédito _ el	Bd>F
crédito aplicada	D8n:
crédito parcial	I?bG
crédito parcial aplicada	I?bG
crédito por	>XX=
crédito por el	Bd>F
créditée	4i8;
cse	cFI5
ct	RD>_
cta	Z=4Y
cta _ #	jG5<
cualquier	17Rc
cualquier _ colaboradora	EICa
cualquier duda	ECAa
cualquier entidad	EICa
cualquier entidad colaboradora	EICa
cualquier oficina	JNaA
cualquier oxxo	JJ?a
cuando	%6nN
cuando _ la	NHa<
cuando presente	;KdE
cuando pueda	KFb8
cuanto	@Ci5
cuanto recibamo	BHd;
cuatro	FI9b
cuatro años	GI;a
cubierta	E>d:
cubierta _ la	;@e=
cubierta por	;@e=
cubierta por la	;@e=
cubierto	a9O=
cubierto _ la	UBU>
cubierto _ su	XIO@
cubierto al	aBGA
cubierto al #	aBGA
cubierto todo	XIO@
cubierto todo su	XIO@
cubre	V1^@
cubre #	5Dm7
cubre # ¤	5Dm7
cubre _ #	:K^N
cubre _ el	dM@>
cubre _ factura	gI9J
cubre _ importe	aBQ?
cubre _ una	DFbA
cubre _ ¤	5Dm7
cubre el	^?O>
cubre el #	>NaE
cubre el importe	eF:H
cubre esta	b<J8
cubre este	^=I/
cubre este importe	BHaB
cubre hasta	UNa?
cubre la	<@]P
cubre la factura	dN;K
cubre su	JG8]
cubren	FKg:
cubrir	ABaC
cubrió	a:S4
cuenta	_?RE
cuenta #	G@^J
cuenta # #	;C<n
cuenta # resta	XJV1
cuenta # ¤	3El9
cuenta :	P9WL
cuenta : #	aH1X
cuenta _ #	Y@BR
cuenta _ a	tB;,
cuenta _ abonado	DLe=
cuenta _ aviso	?Dp6
cuenta _ con	?AbN
cuenta _ corriente	N>[7
cuenta _ en	bKI=
cuenta _ factura	FaI>
cuenta _ no	?Tb)
cuenta _ partir	aO?J
cuenta _ resta	XJV1
cuenta _ su	><j5
cuenta _ un	ML[<
cuenta _ usted	FNa>
cuenta _ ¤	3El9
cuenta a	aO?J
cuenta a partir	aO?J
cuenta al	P=Z4
cuenta al corriente	N>[7
cuenta bancaria	aN?E
cuenta cancelada	;3Oa
cuenta cancelada no	L@f<
cuenta corriente	WN>U
cuenta corriente el	aOAI
cuenta de	E7Ma
cuenta de la	;DVY
cuenta del	TBb6
cuenta es	YH9Q
cuenta es #	YH9Q
cuenta esta	HZ=]
cuenta este	<Cp6
cuenta este aviso	?Dp6
cuenta habitual	cIB=
cuenta la	aDK>
cuenta que	RH<X
cuenta se	SMT@
cuenta tiene un	ML[<
cuenta y	OD>_
cuenta ya	A]T2
cuenta ya abonado	DLe=
cuenta ya no	H^I:
cuenta ¤	3EYM
cuenta ¤ #	3EYM
cuesta	;C7k
cui _ in	YHR>
cui sopra	YHR>
cui sopra in	YHR>
cuota #	O/NU
cuota # #	cCW,
cuota # de	S<TL
cuota # ¤	WKa;
cuota :	0U6f
cuota : #	2==j
cuota _ #	cBGF
cuota _ abonada	RAX9
cuota _ al	^[87
cuota _ de	b4R<
cuota _ diciembre	CFaG
cuota _ el	?LZT
cuota _ en	cBB;
cuota _ este	XQQ1
cuota _ la	SD^<
cuota _ no	1Dq;
cuota _ se	[a;A
cuota _ socio	_X@9
cuota _ ¤	b>Q4
cuota a	EEaI
cuota de	a>HO
cuota de diciembre	CFaG
cuota de este	XQQ1
cuota de socio	eCC<
cuota del	UC>]
cuota domiciliada	GKbA
cuota en	7Hl7
cuota están	a>Q2
cuota están abonada	RAX9
cuota fija	T?QM
cuota fija de	cM?E
cuota fija no	3Gm=
cuota pagada	KLa;
cuota pagada #	KLa;
cuota pendiente	E9L]
cuota por	>Fi=
cuota por pagar	LGaC
cuota resultante	R?]3
cuota resultante de	R?]3
cuota se	eL=@
cuota zero	Ee66
cups	@ECb
cups _ #	@ECb
cups es	@ECb
cups es #	@ECb
cupón	Q4SX
cura	V5UH
current	B9Hf
current _ :	9L^K
current account	bJE=
current charg	1E[Y
currently	9Ea[
currently _ by	<FgB
currently pay	<FgB
currently pay by	<FgB
curso _ paga	JGa:
curso lo	JGa:
curso lo paga	JGa:
cursu	W;QH
custom	4K0k
customer	JS@Z
customer #	?=Eh
customer # #	CDLc
customer :	@=XT
customer _ #	Ae7J
customer _ :	AHBd
customer _ be	>MaE
customer _ direct	;HSY
customer on	9El4
customer will	>MaE
customer will be	>MaE
cut	V?FU
cut _ remov	FAFb
cut and	Z?BR
cut and remov	FAFb
cut off	CIBg
cvf	DBIa
cycl	@ASa
cylinder	=?>e
cylindre	>=@e
código	6>N]
código _ barra	@ENX
código de	?FMY
código de barra	@ENX
cómo	@EDe
d	XI-]
d #	?];R
d # #	Ff?;
d _ #	A_;O
d d	Wa<=
d d #	Da<I
d ª	EEJa
d'abord	5HN^
d'abord le	?NdF
d'accè	EEBa
d'achat	R?TK
d'achat _ couvert	ZDU@
d'achat a	ZDU@
d'achat a couvert	ZDU@
d'achat déduit	UMS9
d'acompte	?B?b
d'acqua	aE?F
d'affitto	WHQ<
d'affitto _ versato	WHQ<
d'affitto già	WHQ<
d'affitto già versato	WHQ<
d'aide	@IVS
d'allocation	<BJ^
d'annulation	=6u/
d'annulation :	HBcC
d'annulation : #	HBcC
d'annulation _ #	HBcC
d'année	9;[N
d'année :	@=f=
d'approvisionner	hD:=
d'approvisionner _ compte	hD:=
d'approvisionner votre	hD:=
d'approvisionner votre compte	hD:=
d'aprè	B5[Q
d'assurance	?F9d
d'auteur	WIZ=
d'autore	aC^9
d'avance	aJBL
d'avance _ de	bLGA
d'avance lors	bLGA
d'avance lors de	bLGA
d'avoir	6iH%
d'avril	aHD=
d'eau	Ba>S
d'envoi	=EDg
d'envoi _ #	ALKa
d'escompte	?@G_
d'escompte _ paiement	JE;b
d'escompte pour	IE9c
d'escompte pour paiement	JE;b
d'essai	@kK2
d'habitation	CDAe
d'habitude	jD7E
d'hiver	@CCd
d'honneur	;m73
d'ici	3E2r
d'ici _ #	3E2s
d'ici au	9K<i
d'ici au #	9K<i
d'ici le	?F<g
d'ici le #	?F<g
d'imposition	74l6
d'imposta	Q;d5
d'impôt	Aa9W
d'information	YY?@
d'infraction	:]^3
d'inscription	dPN+
d'octobre :	VHT4
d'office	gAG6
d'office _ le	JHaB
d'ufficio	:m<2
d'un	)L[W
d'un _ sans	HFb>
d'un _ total	>cDE
d'un _ à	FA8i
d'un avoir	<Mb4
d'un dégrèvement	@aGI
d'un dégrèvement total	@aGI
d'une	;TYK
d'une _ de	E_P8
d'échantillon	3>8k
d'échéance :	ALh:
d'œuvre	FB?e
da :	eJA<
da _ #	?:Hf
da _ :	3Ao?
da _ a	55bI
da _ al	/Eq5
da _ alla	<Ck1
da _ con	@EH^
da _ entro	>ESV
da _ erste	V@^8
da _ firmato	QHY>
da _ il	f97C
da _ in	,Uk5
da _ la	:7aV
da _ non	F_;P
da _ per	>=_O
da _ su	_75Z
da _ uns	hG8C
da _ zero	qD11
da _ ¤	dAM8
da approvare	;dP7
da approvare in	H]O<
da compilare	?GeA
da compilare e	AJcC
da conservare	5_W6
da conservare a	@If9
da conservare per	E>aB
da considerarsi	HaBA
da considerarsi non	HaBA
da die	V@^8
da die erste	V@^8
da gennaio	<BdC
da incassare	GI]@
da incassare alla	GI]@
da inviare	ZMR@
da lei	a?X2
da ottobre	9Jh>
da pagare	GCaB
da pagare #	:BPY
da pagare :	4Cs2
da pagare entro	FFAc
da pagare in	6Ik<
da pagare zero	qD11
da pagare ¤	f@BE
da parte	iD8D
da paypal	aI@A
da presentare	DCk3
da restituire	EIaC
da restituire firmato	EIaC
da saldare	0=iB
da sie	hG8C
da sie uns	hG8C
da sola	h;;;
da solo	jG4J
da solo il	aL?J
da un	:JSY
da versare :	:Mh=
da versare a	8CiC
da versare con	@EH^
da versare entro	@IJ]
da versare in	?Kg6
da versare ¤	TEa/
da ¤	FI?b
da ¤ #	FI?b
daar	=B>h
daarna	3=U^
daarna _ bij	DMaC
daarna _ uw	<KTV
daarna _ wij	=FXL
daarna gaat	NM?a
daarom	0<Za
daarom _ u	<ARZ
daarom niet	;Eg;
daarom ontvangt	<Cj9
daarom ontvangt u	<Cj9
daarvan	=<2p
daarvoor	>;VV
daarvoor een	C=aN
dabei	JM@^
dach	?A@e
dach beschlossen	DEEa
dachdeckerei	WHU?
dachdeckerei wessl	WHU?
dad	CJd=
dada	Ek:4
dada _ baja	Ek:4
dada de	Ek:4
dada de baja	Ek:4
dado	9[W9
dado _ baja	<aP?
dado de	;aR<
dado de baja	<aP?
dafür	H?,l
dag	L=KY
dag nadat	IM?a
dag van	XHZ=
dagen	DBIb
dagen :	JN@a
dagen _ #	FNEa
dagen _ de	<IYM
dagen na de	IKe:
dagen over	aIK?
daghospitaal	?FJf
daghospitaal #	?FJf
dagli	e>:>
dagopvang	BHaJ
dagteken	;A<p
dagteken :	ALCh
dagteken : #	ALCh
dagteken _ #	@LCi
dagvaarden	JM@a
daher	;Mm&
daher _ sie	?FaC
daher an	?FaC
daher an sie	?FaC
daher direkt	<Ff;
dahin _ sie	LMl4
dai	h=2N
dai _ sociali	bEB=
dai servizi	bEB=
dai servizi sociali	bEB=
daily	NB2d
dal	dICB
dal #	)B4~
dal # #	EL@c
dal # gennaio	AKAd
dal _ #	BK=f
dal _ :	&EoR
dal _ al	<GYU
dal _ cauzionale	l>0>
dal _ che	eA;D
dal _ come	aJ>C
dal _ conto	lBG5
dal _ credito	P9Y=
dal _ da	]X:=
dal _ dei	fHP5
dal _ della	SE2c
dal _ di	hMJ5
dal _ gennaio	AKAd
dal _ prepagato	aG?E
dal _ spese	fK7A
dal borsellino	gD@8
dal cliente	UFh:
dal comune	Kc76
dal conto	Y?a0
dal conto come	aJ>C
dal contributo	aA]8
dal corriere	h>/@
dal credito	jB7:
dal credito prepagato	aG?E
dal datore	eIB<
dal datore di	eIB<
dal deposito	l>0>
dal deposito cauzionale	l>0>
dal giudice	B[S<
dal giudice di	B[T:
dal mese	?CDb
dal prossimo	6Kk;
dal ricevimento della	IL7f
dal suo	Y<S9
dal suo conto	jG7B
dal suo credito	L<[=
dal tuo	aGAC
dale	>ACf
dalen	]<<U
dall'addebito	7Gl0
dall'app	HD@a
dall'area	@Hd?
dall'assicurazione	bAL7
dall'assicurazione _ controparte	dB@;
dall'azienda	X=a1
dall'ente	G^=G
dall'inquilino	DDb=
dall'ufficio	8fU5
dalla	dOO1
dalla _ #	8k?:
dalla _ :	EaO@
dalla _ bolletta	9GTW
dalla _ carta	XJY8
dalla _ del	bIKI
dalla _ fattura	2?m=
dalla _ il	AMAa
dalla _ n	;nA0
dalla _ pensione	aJAE
dalla _ per	bK<C
dalla _ polizza	RJS=
dalla _ rata	AMh8
dalla banca	<AOa
dalla bolletta	<aT7
dalla bolletta n	>eE:
dalla caparra	b?CD
dalla carta	v?/0
dalla carta di	bH;I
dalla cauzione	hB8@
dalla compagnia	QKV;
dalla data	EMBb
dalla fattura	@m@2
dalla fattura #	CcC<
dalla fattura n	FgE8
dalla n	@bG@
dalla n #	@bG@
dalla pensione	d<J7
dalla polizza	[DV6
dalla prossima	,DkJ
dalla prossima bolletta	9GTW
dalla prossima fattura	;HgD
dalla prossima rata	DMf9
dalla rata	BLaA
dalla scadenza	@FOV
dalla sua pensione	aJAE
dalla sua polizza	RJS=
dalla tua	XJY8
dalla tua carta	XJY8
dalle	@I>e
dallo	]jG%
dallo _ da	8WaA
dallo stipendio	f:O7
dallo studio	Gn:.
damage	8FT[
damit	T_H>
damit abgeschlossen	Z8]9
damit ist	YDR=
damo	CaJ@
dan	*7Pn
dan _ #	<HCe
dan _ de	:BCd
dan _ een	HK<d
dan _ het	9IUS
dan _ ik	BE@b
dan _ u	C>aL
dan _ uw	CF8h
dan _ wij	D@QZ
dan _ zelf	AH=e
dan blijft	@Ge@
dan een	:LLa
dan hoeft	@Ig=
dan hoeft u	AIk3
dan in	GLb@
dan is	?MgA
dan niet	AF=d
dan schrijven	GM^=
dan schrijven wij	IN]=
dan voor	ZGR>
dan wordt	<JDb
danach	P8;d
danach buchen	<Ld@
danach buchen wir	<Ld@
daniel	=CCh
dank	X:OL
dank !	=F7l
dank :	1Ml9
dank : #	1Ml9
dank _ #	+LhP
dank _ ihren	CF6g
dank für	=DLa
dank für ihren	CF6g
dank je	XN:Q
dank je wel	XN:Q
danke	O>=[
danke !	iFG6
danke ! dachdeckerei	WHU?
danke _ dachdeckerei	WHU?
danken	4;o<
danken _ die	BCb>
danken _ ihnen	@JbA
danken für	?@aN
danken für die	BCb>
danken wir	?Dn2
danken wir ihnen	@JbA
dankend	O=i<
dankend _ #	pK=/
dankend _ :	5LVc
dankend _ am	@Hn'
dankend _ bar	fIL0
dankend erhalten	K>iA
dankend erhalten #	pK=/
dankend erhalten :	5LVc
dankend erhalten am	@Hn'
dankend in	YJP=
dankend in bar	YJP=
dann	>.V_
dann _ sie	RGd<
dann _ wir	>DfG
dann versäumen	DKaC
dann versäumen sie	DKaC
danno	a>3Y
dans _ #	@UAa
dans _ cahier	>HPY
dans _ mensualité	aNM8
dans _ mois	LHe<
dans _ à	]AZ8
dans le	;@QZ
dans le cahier	>HPY
dans le mois	LHe<
dans les	>XEX
dans les #	@UAa
dans les délai	GYT6
dans un	LL=a
dans un délai	MM@^
dans vos	^ML>
dar	7AfG
dar _ baja	<B]N
dar de	<B]N
dar de baja	<B]N
darf _ mit	HNaA
darf nicht	HNaA
darf nicht mit	HNaA
dará	IGb?
dará _ a	KGb<
dará lugar	KGb<
dará lugar a	KGb<
das _ #	<@9k
das _ bei	3Dq-
das _ bis	AJ3m
das _ damit	<De=
das _ die	;G[U
das _ entfällt	BfA7
das _ für	O_9J
das _ geht	bIE?
das _ haben	e<B;
das _ hat	>Dc>
das _ ist	Jc,Q
das _ jahr	8DaN
das _ lastschriftverfahren	DGa?
das _ mit	FNf:
das _ nicht	?K8h
das _ rechnet	fH@;
das _ von	JV>]
das _ wird	IZY6
das _ wurde	SaN-
das _ zahlt	UKX8
das _ übernimmt	UI]<
das _ überweist	aLO9
das bequeme	DGa?
das bequeme lastschriftverfahren	DGa?
das essensgeld	cGD@
das finanzamt	aTH<
das geld	a6BP
das geld nicht	BC5h
das jobcenter	c8T4
das jobcenter zahlt	UKX8
das jobcenter überweist	aLO9
das jugendamt	a>PE
das jugendamt übernimmt	VIX@
das konto	?D9h
das krankenhau	@FWQ
das lastschriftmandat	8Go2
das original	A3m3
das sepa	FMg4
das startgeld	CaZ0
das verfahren	KZY8
das verfahren damit	<De=
das verfahren ist	[S7F
das verwarnungsgeld	TK_3
das war	IZ@O
das wasser	NOb>
dass	95Kb
dass sie	MC0j
dat	F0;p
dat _ #	@G;f
dat _ de	8BYS
dat _ niet	B@_I
dat _ op	dAK?
dat _ zo	]E?I
dat er	eL==
dat er op	eL==
dat het	CMDa
dat is	YB<a
dat kan	AL=c
dat u	78aO
dat u de	=D]K
dat wij	aBM?
data :	8KCh
data : #	8KCh
data _ #	RS@P
data _ emissione	7E_X
data addebito	bIH?
data addebito #	bIH?
data di emissione	7E_X
data fattura	<C^H
data scadenza	5MMk
data scadenza #	5MMk
datant	DVY:
datant _ le	DVY:
date	MCJb
date !	gM>:
date #	IHEb
date # #	FHFc
date : #	aH4L
date _ #	[H4W
date _ :	=FBh
date _ agre	^LI@
date _ facturation	ANCd
date _ facture	HJ:d
date _ invoice	NLAa
date _ issue	DMMa
date _ jan	<MDe
date _ pay	IJaB
date _ payment	FI?b
date _ prélèvement	sL8.
date _ service	<C^J
date _ this	:JZP
date and	CN<h
date as	^LI@
date as agre	^LI@
date by	EN>f
date d'envoi	=EDg
date de	a@0R
date de facturation	ANCd
date de facture	HJ:d
date de prélèvement	sL8.
date du	fM:C
date for	CE?f
date for payment	GIAa
date limite	=IIc
date of	5EPd
date of invoice	NLAa
date of issue	DMMa
date of service	<C^J
date of this	LO>d
date on	HJ=d
date shown	PJf5
date with	=N^J
dated	4bEL
dated #	5hJ>
dated # june	H_>H
dated _ #	JFBa
dated _ june	H_>H
dated _ may	Ia;O
dater _ signer	BNd?
dater et	BNd?
dater et signer	BNd?
dati	;?:i
dato	)R8m
datore	b<AG
datore _ lavoro	b<AG
datore di	b<AG
datore di lavoro	b<AG
datum	.AYZ
datum :	AF<l
datum : #	BI>h
datum _ #	?F>m
datum _ :	<Gj9
datum splatnosti	GFEa
datum unterschrift	?Cf;
datum van	C?YS
datum vystavení	EFDa
dauer	HHBa
dauerauftrag	a.h(
dauerauftrag _ den	BIg9
dauerauftrag _ diesen	cAC>
dauerauftrag _ noch	FGe9
dauerauftrag deckt	b@G:
dauerauftrag deckt diesen	cAC>
dauerauftrag läuft	FGe9
dauerauftrag läuft noch	FGe9
dauerfreigabe	dH6D
dauerfreigabe _ ebill	aNAE
dauerfreigabe aktiv	_H<E
daughter	68>p
daughter _ director	=DGc
daughter funeral	=DGc
daughter funeral director	=DGc
davanti	CA1l
davon	7>Ka
davon unabhängig	@H]K
davon unberührt	LMg:
day	EGFd
day #	@KEa
day _ march	CMDd
day _ off	GZQ@
day _ receive	IKg;
day _ the	@JAg
day _ ¤	DI@c
day as	aHHA
day before	aNW@
day charg	B@=e
day cool	GZQ@
day cool off	GZQ@
day for	EJBe
days	8MQ[
days #	ADCh
days _ #	@A>m
days _ :	HMGa
days _ date	NLAa
days _ grace	IJ@c
days _ on	>Kb@
days _ this	JM?c
days after	eC1I
days ahead	DAEb
days before	FJe?
days from date	NLAa
days in	FD7h
days net	FM=c
days of	GECe
days of grace	IJ@c
days of invoice	HMa@
days of the	ML-s
days please	EFdA
daño	?Qf:
dbc	?DHf
dbc zorgproduct	?DHf
dd	s;k"
dd #	nAT-
dd # #	hCY1
dd _ #	oAS,
dd _ date	hL<:
dd _ refer	?Ib?
dd _ unpaid	@Lc?
dd collection	hL<:
dd collection date	hL<:
dd on	dHa3
dd ref	^JR?
dd ref #	^JR?
dd return	:Ii<
dd return unpaid	@Lc?
de # #	b>6H
de # %	;=]O
de # :	9HR^
de # a	CK=h
de # ab	eNC<
de # abgebucht	aNDH
de # de	YV2R
de # e	_DW1
de # f	BMaC
de # h	C<^K
de # mois	BMDa
de # recibido	XJT;
de # se	:MeB
de # y	aGBH
de # zzz	A@cA
de :	4>fB
de : #	GNAa
de _ !	7UC_
de _ #	NI8c
de _ %	;=]O
de _ :	OFc=
de _ ;	X=DV
de _ ?	BDBa
de _ a	DUCa
de _ ab	eNC<
de _ abgebucht	aNDH
de _ abonnement	GJg9
de _ af	L:bD
de _ al	V@0]
de _ annulé	Bx>(
de _ anterior	:Bj5
de _ anticipé	KJi5
de _ aplicada	D8n:
de _ art	dE:O
de _ aseguradora	JI1g
de _ así	:ZWB
de _ au	9[NK
de _ avant	@G=f
de _ avec	^D:T
de _ banque	EIh:
de _ belastingen	BaE@
de _ betaald	LGa;
de _ betaalt	c;W'
de _ betal	9LYa
de _ betalen	H9aM
de _ bij	?Ag9
de _ binnen	@KVQ
de _ blijft	:.^M
de _ caja	RKX?
de _ cargaremo	BHa?
de _ carte	b?R9
de _ casa	9aBE
de _ celle	M?aK
de _ cette	D_4]
de _ ci	<MaI
de _ code	BHDa
de _ commande	cU<:
de _ commune	Be9K
de _ compañía	XI<Y
de _ compte	aDX*
de _ con	Z5IW
de _ confiance	N=GZ
de _ consommation	6<a]
de _ consulta	dA@D
de _ contributie	[IR=
de _ cotisation	O;CX
de _ courrier	?WOP
de _ cuando	2E_V
de _ cubre	dFC=
de _ cuenta	ROZ<
de _ cuota	;6]X
de _ daarvan	?<6h
de _ dag	aLY8
de _ dan	9HaF
de _ declaración	R?LR
de _ dekt	=Jd@
de _ dekte	bB?@
de _ del	+1[c
de _ derecho	aAAE
de _ dernier	_C=J
de _ des	>DMa
de _ descontado	gE=9
de _ dette	:bAL
de _ deuda	@=bN
de _ die	c:;P
de _ directo	>LfC
de _ domiciliación	IMj:
de _ dossier	?INa
de _ dus	=DSS
de _ détruire	Ia@?
de _ días	>EWP
de _ e	_DW3
de _ eerst	KKk5
de _ el	3YVT
de _ en	7a:d
de _ es	=:aa
de _ especial	FL[<
de _ est	NZ['
de _ esta	@?e@
de _ estimado	J@eA
de _ está	KAf1
de _ et	T/J]
de _ exercice	CC@e
de _ f	BMaC
de _ factura	[SS/
de _ factuur	0/vP
de _ familia	9Kj=
de _ famille	4Kj>
de _ fauvignac	PLW?
de _ fecha	;F[L
de _ fianza	q;69
de _ fidélité	EGEa
de _ geen	8Z]:
de _ ging	Ia>D
de _ gracia	6McN
de _ gracieuse	H?d;
de _ h	C<^K
de _ ha	@IN]
de _ hacerlo	FG?c
de _ halen	bKF@
de _ hebben	@>e<
de _ heeft	a<<T
de _ helaa	J@aJ
de _ het	4@iB
de _ hora	IIe9
de _ incasso	AEeE
de _ int	kK@4
de _ komt	5XaH
de _ krijgt	d6W/
de _ kunt	L7eG
de _ la	P,RY
de _ laat	7gA?
de _ lacroix	VHU@
de _ le	Q;NV
de _ les	DD<d
de _ línea	_G>D
de _ maanden	?KUQ
de _ mag	C;h8
de _ matrícula	]ER=
de _ mutuelle	X@2X
de _ n	0G_W
de _ naar	YG7W
de _ nadat	IM?a
de _ ne	7_a9
de _ neemt	ZH@P
de _ ni	EAAa
de _ nota	Y<Z7
de _ note	?=S^
de _ notification	I?aI
de _ nómina	M8f(
de _ o	]H:O
de _ of	7KFd
de _ offert	;bT?
de _ om	ED7i
de _ onder	GFAb
de _ ou	GLd>
de _ over	6c@L
de _ paga	jF;7
de _ pago	QCW:
de _ paie	iH9;
de _ para	7D4p
de _ parcial	I?bG
de _ part	d9EL
de _ partielle	C;f@
de _ pasada	aED?
de _ pasado	LJa?
de _ payant	;Gd@
de _ payer	=CPX
de _ pendiente	?_EE
de _ pensión	q?D*
de _ período	]L:U
de _ pinnen	AEi6
de _ plaza	;KaK
de _ por	AhAH
de _ pour	9DQ_
de _ prochaine	;KgA
de _ précédente	<Gd?
de _ présentation	IQX7
de _ póliza	GNe3
de _ público	E>:f
de _ que	_4QB
de _ recibida	:H<g
de _ recibido	ZCW2
de _ recibo	:EgH
de _ regularizar	JJe9
de _ relance	G=]Q
de _ rellenar	KM^@
de _ renta	9T:a
de _ restant	OFa4
de _ reste	9Bi=
de _ règlement	>BU]
de _ réservation	@HaK
de _ saldo	fEC8
de _ sans	Fi6>
de _ schort	IIh3
de _ schrijven	RH_4
de _ schuld	C^T:
de _ seguro	SI6]
de _ sera	>G^L
de _ servicekosten	Ja7@
de _ será	eNB;
de _ si	A-l;
de _ signée	TG>[
de _ sin	Gr21
de _ somme	?[?V
de _ sont	aB8[
de _ sous	LLe>
de _ su	FH@a
de _ succession	KD]7
de _ sur	3>eT
de _ tarjeta	H=NV
de _ tasa	EcF<
de _ te	CAm9
de _ termijn	[:e6
de _ terug	?@g=
de _ teruggeboekt	=HVW
de _ terugvragen	IMc<
de _ tot	FEj6
de _ totalité	IWQ=
de _ transferencia	;JaO
de _ trimestre	^8V5
de _ tussen	DIaA
de _ u	f@3V
de _ uit	cB=I
de _ un	_JH=
de _ une	GF:g
de _ va	lC64
de _ vergoedt	KAe3
de _ verser	CHc=
de _ vervaldag	EMj6
de _ vervalt	=eM4
de _ volledig	LB5c
de _ voor	_D0a
de _ voorheff	VIa5
de _ vos	@EUU
de _ vous	FaME
de _ was	ADg>
de _ werkdag	]H<U
de _ worden	cDQ6
de _ wordt	j:DC
de _ ya	9[<a
de _ zelf	C5iA
de _ zero	R8X<
de _ ziet	>a?E
de _ zijn	EjG.
de _ zit	eC<?
de _ zona	NM_>
de _ zzz	A@cA
de _ à	A@Na
de aanbetal	H7b3
de aanmaningskosten	AaP8
de aanmaningskosten zijn	EaA>
de aanslag betalen	KFaB
de aanslag is	HbCB
de abono	8w.=
de abril	SZW?
de abril de	=HI_
de achterzijde	DLa?
de adeudo	m;J-
de adeudo directo	>LfC
de afreken	[HZ8
de afschrijv	c>HD
de afvalstoffenheff	RDd1
de agua	8DZY
de alquiler	@E?b
de antelación	DCbF
de app	5CbJ
de apremio	?=US
de arts	WDS;
de automatische	5IdP
de automatische incasso	8JaQ
de autor	]?W5
de avería	<K<k
de baja	6_BR
de baja a	C^?S
de baja el	=aJG
de balie	Z<V>
de banco	LJa:
de bank	]J]:
de barra	@ENX
de bedenktijd	@aP9
de bedenktijd opgezegd	E]J?
de bedragen	>a8U
de begrot	B9d@
de beheerder	aECA
de belast	PMa:
de belastingdienst	;aUD
de beschikk	BaU;
de bestell	?Ai:
de betaaltermijn	7<dT
de betal	a4GL
de betal uit	cFA:
de betal van	J;e.
de beugel	]EV>
de beugel van	]EV>
de bewindvoerder	bFA>
de bezorger	c@K:
de bijdrage voor	YCS7
de boedel	[?Z6
de boete	GbQ7
de boete blijft	GCb?
de boete is	DbA=
de borg	a7Y:
de borg terug	B@k5
de bulletin	eB:B
de bulletin de	eB:B
de bundel	;MSW
de buren	9a8W
de cada	aL;P
de cada mes	aLAF
de cadeaubon	[C^7
de caja	hJ:@
de cancelación	>:[N
de cancelación :	IKaB
de cargo	aIa)
de cargo :	gL@;
de cargo en	aNJ?
de carte	<0Df
de carte de	C?7f
de categoría	FL[<
de categoría especial	FL[<
de ce	aRH=
de ce courrier	?WOP
de ce mois	V]A=
de ce rappel	JEcH
de ce trimestre	^>U8
de ces	^G=J
de cette	^ZH4
de cette dette	@aF?
de cette facture	SQV&
de cette relance	I=cF
de chaque	YJY7
de chaque mois	YJY7
de chf	UAZ>
de chf #	UAZ>
de chèque	t=95
de circulación	DF@c
de client	@GQZ
de cliente	?b@M
de cliente #	JDJa
de cobranza	N@Ia
de cobro	6DcN
de cobro #	UB<R
de combustible	??Kb
de comedor	J<I^
de compensación	=HTT
de compensación de	=HTT
de compte	V>;Z
de compteur	GR@_
de consumo	H>[Q
de contravention	=T<Y
de contravention est	DfA2
de contributie	ZTM<
de contributie van	Ba9Z
de conveniencia	;JSZ
de corte	=HN]
de cotisation	6aZ3
de cotisation est	GK_?
de creditcard	YCP?
de creditcard die	YCP?
de crèche	QA]:
de créance	KeK9
de crédit	:mT=
de crédit #	Gh@8
de crédit partielle	C;f@
de crédito	/nO0
de crédito aplicada	D8n:
de crédito parcial	I?bG
de crédito por	?XX8
de cuota	?^[4
de cursu	X<QE
de dag	;IMa
de dag nadat	IM?a
de dag van	FMc<
de dato	E;>e
de deceso	^JN@
de demora	CG;e
de denuncia	E?<d
de derde	HJ=b
de descuento	3HXP
de desistimiento	JLg6
de deuda	:4aJ
de deurwaarder	GK>a
de deux	AE7k
de devolución	=ISR
de devolución #	JFg7
de devolución del	GCi4
de diciembre	7<VX
de domiciliación	0GbQ
de domiciliación :	HMc=
de domiciliación de	>LfC
de domiciliación rellenar	KM^@
de domiciliation ?	KLa?
de donación	>a<E
de donativo	AcB:
de door	fG;C
de door u	fG;C
de dos	DCj8
de dos cuota	CDdE
de dossier	7Nc@
de dossier offert	E?h7
de douane	DbC>
de durée	HAaB
de décembre	<C;i
de déplacement	Wa>;
de eerste	cAED
de eerste op	jJ><
de eindafreken	=GcA
de emisión	AKIb
de empresa	fM;B
de enero	[F4W
de enero a	ALKb
de enero de	OG;]
de enero el	KNe<
de enero se	dND>
de envío	3?hG
de envío zero	8?i:
de esta	jL;7
de esta factura	lAB-
de este	^aC?
de este año	WWL9
de este trimestre	UBS;
de expensa	H8Y_
de factura	0^^/
de factura en	KI?^
de facturation	ANCd
de facture	5eT7
de factuur	J>UV
de factuur van	=9Ob
de factuur zelf	H?UV
de faire	[HV6
de faire un	aJF<
de familia	B7aT
de febrero de	^D3O
de fondo	X@TD
de fondo recibida	:H<g
de formation	aIDB
de frai	7i?@
de frai de	?]Z1
de garage	MG^8
de garage rechtstreek	aI?G
de garantie	Q3TP
de garantie ne	?Ai9
de garantía	P>]D
de garantía a	@HaA
de gast	UCT9
de gasto	EDe;
de gemeente	d5S4
de gemeente betaalt	iA?6
de gemeentelijke	=[Z7
de gestion	A@XR
de gestorneerde	[IR=
de gestorneerde contributie	[IR=
de glace	[KS<
de glace :	[KS<
de hacer	8KgA
de heer	;@;k
de hele	X<TC
de helft	.Bq:
de helft tussen	DIaA
de hogar	UL;]
de honor	EaC@
de hugo	cF:E
de huur van	[F:U
de huurder	@G]H
de incasso	XCa1
de incasso gaat	DNc@
de incasso is	aKBI
de incasso teruggeboekt	=HVW
de incasso van	dAR.
de iva	F@Cb
de janvier	6E7i
de juin	_KD?
de juiste	;d@?
de julio	V?=S
de julio de	TF=V
de junio	WUU=
de junio de	=DEe
de junio y	_XO0
de justice	BA>g
de kachel	G]@I
de kas	7HCf
de kassa	c@S2
de klant	+Pg9
de kliko	WL]8
de kosten	,NcC
de kosten daarvan	?<6h
de kosten van	F@n0
de kosten zijn	7aVC
de kroon	aJFA
de l'aide	@@f:
de l'an	]F@G
de l'association	G_@D
de l'avis	?DJ]
de l'avis :	CKBc
de l'eau	?=?h
de l'impôt	OFa4
de l'impôt restant	OFa4
de l'élève	CJAa
de l'étude	CJ@c
de la #	?Ha:
de la aseguradora	JI1g
de la carte	gF5V
de la casa	9aBE
de la commande	bGC@
de la compañía	XI<Y
de la consommation	7?aJ
de la consulta	dA@D
de la cuenta	8IbD
de la cuota	;=j;
de la declaración	R?]3
de la entidad	ECb;
de la factura	EXW<
de la facture	E=aP
de la familia	9Kj=
de la famille	4Kj>
de la fecha	>JaB
de la fianza	l=9?
de la línea	_G>D
de la matrícula	_ER9
de la mutuelle	eA3K
de la notification	I?aI
de la nómina	aEP9
de la pensión	nB>0
de la prochaine	<NeF
de la póliza	<S]?
de la renta	9T:a
de la succession	KD]7
de la tarjeta	RDY>
de la tasa	EcF<
de la totalité	IWQ=
de laatste	Ied,
de las	%KhS
de lectura	>;cK
de ledenvergader	>ACd
de ledenvergader is	BFCa
de leverancier	9J:g
de linde	DCDa
de link	@LTW
de llav	4AKe
de lo	BBGa
de los	?2aM
de los que	?KaF
de loyer	_DV6
de léo	bIK7
de maand	fF;E
de machtig	C6aN
de machtig die	ZI:W
de mai	NG[>
de main	CBBb
de mandat	JOaC
de mantenimiento	a=6V
de mars	d?X#
de mars :	aHR5
de marta	SGX@
de marzo cargaremo	BHa?
de marzo de	]B9K
de marzo y	aE<F
de mayo	^XI7
de mayo de	V:7S
de mayo y	CEf:
de mes	aJI;
de mme fauvignac	PLW?
de mme lacroix	VHU@
de mois	WKY@
de monteur	@Jh8
de multa	C>V^
de mutualiteit	^IV<
de más	9;aZ
de naheff	;fO6
de namur	f<;>
de nieuwe	^?CN
de no	86Lb
de no hacerlo	FG?c
de no regularizar	JJe9
de non présentation	IQX7
de nota	[6D[
de nota is	^U<P
de nota van	Y4QS
de notariskosten	^BL?
de notaría	bEG:
de notre	=SVJ
de notre facture	KZP@
de notre note	B?d=
de nous	2NaM
de nous en	B[X8
de nouveau	D=n6
de novembre	PH5a
de noviembre	K?C_
de nuevo	2<g>
de obra	6NNY
de obra #	DE@f
de officier	EZR<
de officier van	EZR<
de oficio	_^9=
de oficio con	cB@?
de onroerende	VIa5
de onroerende voorheff	VIa5
de onroerendezaakbelast	?I^K
de opdrachtgever	C<_L
de ortodoncia	:d<J
de oude	B;^H
de ouder	REb5
de ouderbijdrage	aFN0
de ouderbijdrage voor	aFK6
de overige	=Aj7
de pagar	4;lC
de pago :	aDa8
de pago la	JIaA
de pago no	Y;DU
de pago que	ALg7
de pago y	Pa6H
de paiement :	hHBE
de paiement anticipé	KJi5
de paiement du	HaM>
de paiement et	a5U9
de participación	HGGa
de participación #	HGGa
de patiënt	/<cR
de patiënt :	CKd;
de payer	6>M^
de plaat van	DBa?
de plazo	;Pr,
de plazo :	JIc?
de plazo así	<ZX>
de plus	?c>E
de port	6:^S
de port zero	7?m0
de post	?CK]
de poste	?Aj4
de praktijk	O39m
de premie	L;g<
de premie kan	KLk2
de premie wordt	iE?9
de propietario	Y=8Z
de proximité	@Jh8
de prueba	Ha;K
de prélèvement	^?a-
de prélèvement #	THa<
de prélèvement :	fJ_.
de prélèvement à	6KUb
de punto	3BRZ
de qr	BHDa
de qr code	BHDa
de quatorze	IHe9
de quatorze jour	IHe9
de que	:D6q
de quien	aK@D
de rappel	>9Dc
de receptie	aM^8
de recett	Fd=B
de recett annulé	Fd=B
de recette	8Hb4
de recette annulé	Ir+E
de recette est	Id?J
de rechter	B@UU
de recibo	2^>S
de recibo pendiente	IEh8
de recibo sin	GcA?
de recouvrement	T@OP
de recouvrement :	GIBa
de regant	GADa
de rejet	7S]G
de rejet de	;Dl1
de reken	_2AR
de reken gaat	aMAE
de reken van	]D7M
de relance :	I]?K
de remise gracieuse	H?d;
de rent	RDW=
de rent :	RDW=
de reserva	?5cT
de reserver	7Yf0
de rest	1@jE
de rest komt	<Ak7
de resterende	=ZKM
de resterende schuld	C^T:
de retard	5UKW
de retard :	GK0n
de rien	aECD
de règlement	L<aI
de référence	G@@c
de régler	9?gL
de régler #	GN_?
de régler celle	M?aK
de régler cette	KHGa
de régler la	8Hl:
de résiliation	C?QW
de résiliation pour	JCa?
de rôle	EGHa
de saldo	8HbK
de sancion	EDg@
de sangre	B?Bd
de scolarité	>E@d
de seguro #	GG<e
de septembre	?If<
de servicekosten	[DO?
de servicio	A>=f
de ski	cGA=
de socio	fB:C
de soin	@?Bd
de sortie	;CAe
de staat	_C;G
de su	^5SD
de su caja	RKX?
de su cuenta	dCS"
de su declaración	QN;a
de su factura	<NhC
de su fianza	cGA?
de su nómina	C;e0
de su pago	RCX2
de su pensión	aDO:
de su póliza	QAa7
de su seguro	SI6]
de sus	X9ZE
de sus derecho	aAAB
de sustitución	WN>W
de séjour	TD9^
de tarifa	Aa<E
de taxe	VV5Q
de tegenpartij	cH??
de tegenpartij betaalt	aMBG
de termijnen	NL]?
de tier	9Bk6
de tier payant	;Gd@
de tout	b=2I
de travaux	:Ae>
de tráfico	@9XX
de tu	nD70
de tva	^:BM
de tweede	R9k:
de universiteit	NMa;
de vecino	EIaA
de vencimiento	JIEa
de venta	CBBa
de verenig	c=D.
de vergoed	6En0
de verhuurder	PYR1
de verhuurder betaalt	e=<H
de verkoopopbrengst	_IL?
de versement	OM^;
de verser	?CYT
de vervaldag	aIGF
de verzeker	:Br4
de verzekeraar	i?C5
de verzekeraar heeft	aBK>
de verzekeraar van	fH:@
de viaje	_BK>
de virement	JD<b
de volledige	h>:9
de vorder is	eZ4>
de vorige	65u7
de vorige factuur	4KpA
de vos	K2I_
de vos paiement	aIF<
de votre	e8LE
de votre abonnement	GJg9
de votre banque	EIh:
de votre carte	RAi%
de votre compte	aDX*
de votre confiance	N=GZ
de votre part	h:G=
de votre règlement	DCaA
de waarborg	_I<S
de waarborgsom	V;[8
de website	?J?c
de wederpartij	OEY;
de werkgever	bF>?
de winkel	a<>C
de woningcorporatie	aLQ:
de woningcorporatie betaalt	aLQ:
de zaak	4OZY
de ¤	M[:Z
de ¤ #	M[:Z
deadline	2IBl
deal	kBA4
dear	???v
dear _ and	HGCb
dear mr	GIIa
dear parent	DHHa
dear tenant	DJDa
debe _ en	AJFa
debe _ usted	FIe:
debe abonar	NTd+
debe abonarlo	@Hd@
debe abonarlo en	ELaE
debe nada	gL6%
debe pagar	<Hp1
debe pagarla	IKa=
debe pagarla usted	IKa=
debeka	_GP<
deben _ ante	FMaD
deberá	9;^N
deberá _ ante	HH_@
deberán	FLg9
debit	w@Q*
debit #	iE;9
debit :	dAR7
debit : ¤	oL49
debit _ #	~C6#
debit _ :	TCh,
debit _ be	bO>D
debit _ bill	dH:Q
debit _ cheque	1NnF
debit _ credit	INbA
debit _ do	]DS7
debit _ first	cOJ;
debit _ for	VMa5
debit _ has	GJdD
debit _ held	OG]<
debit _ not	H:>a
debit _ on	aLd0
debit _ please	?GXR
debit _ return	GLk3
debit _ save	FNa@
debit _ set	GJn0
debit _ the	hK^)
debit _ up	GIi4
debit _ us	<L_L
debit _ will	5MiC
debit _ with	WI[6
debit _ your	dFP;
debit account	cL?B
debit and	FNa@
debit and save	FNa@
debit automatically	dJ=I
debit call	JNa?
debit call us	JNa?
debit cancell	EIh<
debit card	=Kp3
debit card cheque	1NnF
debit customer	V;Z;
debit customer will	>MaE
debit date	gJ=;
debit date :	bJ>A
debit direct	_EN?
debit does	KIp3
debit does not	KIp3
debit for	eL>>
debit from	aLGC
debit from your	^LP>
debit guarantee	DNaD
debit held	?NcA
debit instruction	TEh,
debit instruction for	VMa5
debit instruction has	GJdD
debit instruction held	TGW>
debit is	?LXN
debit is the	HNc=
debit of	bB5V
debit of #	]E9X
debit on	hJJ8
debit on #	bIY1
debit on the	cOCB
debit or	INbA
debit or credit	INbA
debit order	oJC2
debit payer	TDT+
debit payer :	HJ]3
debit please	YGT<
debit please do	dH<D
debit return	=JQT
debit so you	KN]<
debit start with	WI[6
debit the	eL>D
debit to	jI=8
debit to your	fIC9
debit was return	GLk3
debit we	8LL^
debit we'll	8Om=
debit will	]LQ=
debit with	>NWW
debit with us	>NWW
debit you	ENbD
debit your	eNG>
debit ¤	aL<U
debit ¤ #	aL<U
debita	a>9Q
debita _ su	bLG;
debita de	R><Y
debita de su	bLG;
debitada	eN@=
debitará	jK@;
debitará _ su	bNBE
debitará de	bNBE
debitará de su	bNBE
debito _ #	WA[<
debito _ di	?GCa
debito _ ora	BEa=
debito di	<KaV
debito residuo	;<9g
debito zero	d=;H
debito è	S>LU
debito è di	?GCa
debito è ora	BEa=
debitore	9FKc
debt	9RZE
debt _ #	?ICf
debt _ off	]RA>
debt and	L^@I
debt off	F[X5
debt written	]RA>
debt written off	]RA>
dec	EA6j
dec #	M?9]
dec # #	<DCk
dec _ #	<DBl
dec _ you	IMf9
dec thank	INf7
dec thank you	INf7
decade	Gl3O
decaduto	@hN/
december	@C;o
december #	IC7i
december # #	KCDa
december # and	CKMa
december :	UJ:W
december : ¤	HJ;a
december _ #	L?1l
december _ and	CKMa
december _ is	L;aH
december _ we	>L^U
december _ ¤	EI9e
december and	>?Ek
december is	?@^F
december ¤	=H;i
december ¤ #	=H;i
deceso	^JN@
decid	DT[>
decid _ to	IUT@
decid not	IUT@
decid not to	IUT@
deckt	s2@"
deckt _ betrag	cK;F
deckt _ rechnung	[>KD
deckt die	Z=S3
deckt diesen	cAC>
deckt diesen betrag	cK;F
deckt nur	>IaH
deckung	Y6b7
deckung zurückgegeben	IMa@
declan	C?@a
declar	F=Ic
declaración :	4IXU
declaración _ la	<[<W
declaración de	<[<X
declaración de la	<[<W
declaratie	Q_Q0
declareren	_AR0
declareren _ behandel	[JP?
declareren deze	[JP?
declareren deze behandel	[JP?
declin	"4~<
declin _ #	+?iA
declin for	BLd>
declin jan	AL;f
declin jan #	AL;f
declin so	HNd:
decorsi #	JKb?
decorsi # giorni	JKb?
decorsi _ giorni	JKb?
decorso	EHCa
decreto	6cCE
decreto ingiuntivo	A>WP
dedotta	??g=
dedotto	b8S7
dedotto dal	j:7:
deducible	^Ba4
deducido	_9T>
deduct	k>[#
deduct _ source	aH?A
deduct _ the	LGf6
deduct _ your	lEE0
deduct at	aH?A
deduct at source	aH?A
deduct from	hDU&
deduct from the	LGf6
deduct from your	lEE0
deductible	>IJc
deduction	d6a/
deduction :	dI8A
deduction _ #	4JI]
deduction _ source	8Dj8
deduction at	8Dj8
deduction at source	8Dj8
deduction cover	ZD_7
deel	"*~H
deel _ #	:NfK
deel _ de	;KgC
deel _ het	@Gf7
deel _ u	CFb@
deel _ uw	J<bB
deel betaald	3<n7
deel gecrediteerd	@9l6
deel terug	GKe<
deel van	=Fj5
deel van het	@Gf7
deel voor	J<bB
deel voor uw	J<bB
default	@C;g
defaulter	AKJb
defendant	@ABd
defendant :	BCCc
definitieve	=5fE
definitiva	88hF
defunto	R=OQ
degenza	DAEa
degli	92Ya
dei _ #	8<En
dei _ :	BDbA
dei genitori	^=HH
dei lavori	A[_2
dein	V;;]
dein _ die	CLe:
dein lehrbetrieb	VHQ;
deja	?aMB
deja _ efecto	DbH9
deja sin	DbH9
deja sin efecto	DbH9
dejada	GcA?
dejada _ efecto	GcA?
dejada sin	GcA?
dejada sin efecto	GcA?
dejó	YAV6
dejó de	7Lj:
dekken	gGA/
dekt	t5;)
dekt _ hele	j?85
dekt dit	lD47
dekte	bB?@
dekte _ hele	bB?@
dekte het	bB?@
dekte het hele	bB?@
dekten	YCN7
dekten _ verbruik	VEP<
dekten het	_EH:
dekten het verbruik	VEP<
del #	;ULW
del # %	:SYG
del # al	@EOa
del # de	?OXO
del # dicembre	FCAb
del # febbraio	Fd<I
del # gennaio	f?N9
del # giugno	8i?;
del # maggio	ZPS7
del # marzo	2BgO
del # novembre	EB?c
del _ %	:SYG
del _ ;	YT@R
del _ al	@EOa
del _ conductor	WCT:
del _ copre	5MaV
del _ de	ePDB
del _ del	P<h.
del _ di	X:BX
del _ dicembre	FCAb
del _ en	TG=a
del _ febbraio	Fd<I
del _ gennaio	f?N9
del _ giugno	8i?;
del _ importe	B?cE
del _ in	9GiA
del _ la	^D9Y
del _ le	Cf9?
del _ maggio	ZPS7
del _ marzo	2BgO
del _ no	=Yd)
del _ non	;Dl:
del _ nos	bFA>
del _ novembre	EB?c
del _ per	ZGR8
del _ por	LG?^
del _ que	aD?O
del _ regalo	PJV=
del _ s	FFCa
del _ salvo	CEj6
del _ sanitario	K]N<
del _ sin	FSW8
del _ social	@GBa
del _ trimestre	F>ZN
del _ va	PLc@
del _ voluntario	aL?J
del _ y	Aa4^
del _ ¤	*Gw7
del asegurado	8@i9
del asegurado :	=Mn5
del ayuntamiento	aEJ@
del año	KOd<
del bajío	DDCa
del banco	B?N[
del bono	c?;B
del bono social	@GBa
del buono	PJV=
del buono regalo	PJV=
del campo	@IGc
del canone	E@U[
del cliente	.TTU
del cobro	]V?D
del comprador	:CK]
del comune	f4E@
del comune di	]F>M
del condominio	a@3X
del contador	AF=e
del contatore	DC=i
del conto	ZDf.
del contrario	cMD<
del contratto	;8m7
del coste	5[^>
del costo	BBd@
del credito	R8PW
del defunto	[IU5
del deposito	>Ie;
del deudor	HNaC
del dipendente	<Lf@
del día	OFo#
del día #	PGm%
del envío	Kj8@
del estado	TCc=
del hogar	SGa6
del huésp	@MaE
del irpf	TY7T
del mandato	>Ge;
del mes	D:UW
del mes de	TD@]
del nido	PCV@
del otro	WCT:
del otro conductor	WCT:
del paciente	->QZ
del pagamento	0[b-
del periodo	O=d:
del periodo voluntario	aL?J
del plan	fF@7
del precio	bAK3
del presente	HMCa
del primer	1HY[
del primer trimestre	1HY[
del propietario	5]VN
del próximo	6Kh>
del puerto	@EBb
del recibo	I6l0
del recibo :	U<]%
del saldo	>Fh9
del segundo	^F8[
del segundo trimestre	cG:M
del seguro	e;0K
del semestre	cH?=
del servizio	ZET<
del servizio sanitario	PEU@
del ssn	hG8;
del sur	=?@f
del titular	^93V
del trabajo	]=U1
del tratamiento	CG?b
del tratamiento de	CG?b
del valle	FGFa
del vehículo	eF?:
del veicolo	=Dg:
del último	KCj3
delen	?=Dc
delet	<fB:
delinquent	AC<g
delinquent after	BDEa
deliver	8G=j
deliver #	?MGd
deliver # #	@MKa
deliver _ #	>KIc
delivery	;AId
dell'addebito	@Dg=
dell'agenzia	FId<
dell'anno	ZH;[
dell'app	]DJ?
dell'art	D@VR
dell'art #	D@VR
dell'art # dpr	HCaA
dell'art _ dpr	HCaA
dell'assicurato	5D^N
dell'assicurazione	hH:5
dell'assistito	CBg9
dell'assistito _ #	:JdB
dell'assistito ¤ #	:JdB
dell'autorità	;C;f
dell'avvenuto	I@c>
dell'avvenuto pagamento	I@c>
dell'avviso	B@MZ
dell'azienda	cA=B
dell'ente	jF=2
dell'idraulico	=Ci6
dell'inquilino	7Ef<
dell'intero	=gK4
dell'ospite	3Dj>
dell'ufficio	>aT;
della	B?cO
della _ #	@LXL
della _ :	Y>KQ
della _ banca	<LeF
della _ di	3GV^
della _ elettronica	HEe@
della _ n	Gb@E
della _ non	A?g?
della _ per	;K]U
della _ precedente	a8R2
della _ verrà	bM=K
della _ è	XBW@
della bolletta	W3RL
della bolletta precedente	]:L:
della cartella	EaE@
della controparte	dK?>
della famiglia	8MeD
della fattura elettronica	HEe@
della fattura n	NaDH
della luce	cI;C
della polizza	^A:K
della presente	K@XI
della prestazione	DDn/
della rata	7IaH
della retta	<aXD
della ricevuta	<BSW
della spesa	>H[T
della sua	2CbM
della tari	KK^?
della tassa	H[J>
della visita	:Bj7
delle	8.nC
delle _ già	IKaB
delle _ precedenti	GLd9
delle bollette	?Jm/
delle bollette precedenti	GLd9
delle entrate	9D^U
delle rate	EAf<
delle tasse	aJB=
dello	Z=HR
dello stato	VEX<
delma	k?+S
delta	S;a=
deltour	cCAG
delà	;>Fg
delà _ #	INj4
delà de	ILe>
delà de #	INj4
dem	_3OL
dem #	=AaS
dem _ #	@C7j
dem _ :	?Gr0
dem _ am	fK@@
dem _ der	?Eb?
dem _ des	YWG9
dem _ die	ILb@
dem beiliegenden	HIaD
dem ihnen	aIDG
dem konto	;DSW
dem konto der	BJe:
dem nächsten	[CS6
dem uns bekannten	@LI_
dem vorjahr	6@g@
demand	"WOP
demand _ money	BIa:
demand _ payment	CM^6
demand for	<Ib7
demand for money	BIa:
demand for payment	CM^6
demand notice	G?d=
demande	2Mj<
demande _ la	EGbA
demande _ paiement	?c]%
demande _ remise	H?d;
demande de	3Za<
demande de paiement	?c]%
demande de remise	H?d;
demander	@D_J
demandez	@Dj?
demandez la	KLa?
demandé	Nd>B
demandé _ la	ML@^
demandé à	GZ<V
demeure	52WR
demeure de	FI:f
demora	9=3o
demora _ #	=@<g
demá	:NfG
den #	6>Ao
den _ am	D?;e
den _ auf	;TQP
den _ bereit	cH;L
den _ betrag	iD=2
den _ bitte	::La
den _ buchen	PL?T
den _ der	@Dm7
den _ diesmal	INd;
den _ enthalten	UE[8
den _ fristlo	JJ<c
den _ für	TTT8
den _ haben	]ZB3
den _ im	@FEa
den _ in	[IT=
den _ nicht	,Xg@
den _ rechnungsbetrag	>aED
den _ rechtzeitig	aHU;
den _ so	M@g8
den _ tagen	cS@C
den _ trägt	WFa/
den _ vollständig	l@3;
den _ vom	@VSF
den _ von	kR5A
den _ zahlen	4Kl8
den _ zahlschein	=BPZ
den _ zahlt	VHQ;
den _ ziehen	aMH@
den _ zur	CJc?
den _ zwischenzeitlich	KEbE
den auftraggeber	ICa=
den auftraggeber bitte	ICa=
den beitrag	_QJ<
den beitrag für	SY<K
den bescheid	BV[4
den bescheid vom	EWV<
den betrag haben	T^><
den betrag in	WKZ?
den betrag nicht	<[a*
den betrag von	aIJK
den betrag zu	_G=S
den betrag zwischenzeitlich	KEbE
den eigenanteil	JNa@
den hund	X;<]
den jahresbeitrag	DGaB
den kredit	IDgB
den kurs	VHQ;
den kurs zahlt	VHQ;
den mieter	h>>9
den mindestbetrag	CFe=
den monatsbeitrag	[JU6
den monatsbeitrag von	RNa:
den nebenkosten	UE[8
den nebenkosten enthalten	UE[8
den neuen	BIg9
den nächsten	eT<<
den nächsten tagen	dT=<
den rechnungsbetrag	a>TN
den rest	9F_K
den schaden	aLC@
den selbstbehalt	YGO@
den strom	>HWY
den verbrauch	TBS<
den versicherer	[K;Y
den vertrag	G?Fa
den vollen	S^D@
den vorgang	F_>O
den weg	GKaA
den weg zur	GKaA
den zoll	Eb?@
denegada	)4~'
denegada por	?Dh4
deni	)8w4
deni claim	0Ek?
denise	EE;b
denplan	XJT<
denplan _ payment	XJT<
denplan monthly	XJT<
denplan monthly payment	XJT<
dent	A@Ef
dentaire	@M<a
dental	:C>r
dentistry	DEEa
dentro	3VGY
dentro _ los	>E7j
dentro _ plazo	=_b5
dentro de	4[OO
dentro de los	>E7j
dentro de plazo	=_b5
denuncia	97Sa
departamento	M=<b
departamento de	O==a
department	W:=[
department for	CIbJ
department of	Y;8a
dependencia	>HSW
deportivo	>a<F
deposit	C:[Z
deposit #	<MGd
deposit # %	?OJa
deposit :	_G5_
deposit : ¤	_G5_
deposit _ #	-G]W
deposit _ %	?OJa
deposit _ :	DLk3
deposit _ balance	AJe8
deposit _ hold	WM[>
deposit _ not	HMf8
deposit _ with	<JcE
deposit _ ¤	68cO
deposit held	M=e;
deposit held ¤	7?j8
deposit is	BIa>
deposit paid	<JWT
deposit receiv	+@iS
deposit receiv ¤	3?q-
deposit we hold	WM[>
deposit ¤	4IbF
deposit ¤ #	4IbF
depositar	ALHc
deposito	O9k7
deposito _ :	ZJQ>
deposito _ non	CDbF
deposito cauzionale	W>b3
deposito cauzionale :	ZJQ>
deposito cauzionale non	CDbF
depositó	aKBB
depot	FM@a
dept	A;Bd
depto	?DDf
depto #	@DEe
depui	09ad
depui _ #	>D>g
depui _ la	=DdE
depui le	>C<h
depui le #	>D>g
depósito	ZDa.
der #	]87V
der _ #	^R,U
der _ :	Zf2;
der _ ab	cHL9
der _ abgebucht	@Lc=
der _ abgezogen	eG=:
der _ am	KB4e
der _ befreit	Hd^1
der _ beitrag	YE;Z
der _ betrag	MTT=
der _ bezahlt	X@UA
der _ bleibt	;FUW
der _ der	99Ld
der _ die	<:iB
der _ einbehalten	hA9;
der _ für	?B>g
der _ geht	dHN3
der _ hat	5[UD
der _ ihr	@Jh8
der _ in	]A>P
der _ ist	SHa6
der _ konnte	AKGa
der _ liegt	eHA8
der _ läuft	HB<a
der _ möglich	0EdB
der _ nicht	-4T]
der _ rechnung	@8y-
der _ verrechnet	Q:Z/
der _ vollständig	SCa8
der _ vom	=SQN
der _ von	[<9^
der _ wegen	HBbC
der _ werden	?MaL
der _ wieder	;L_N
der _ wird	RaF>
der _ wurde	SWQ=
der _ zahlung	IHaC
der _ zu	>=j<
der _ zur	cA=F
der _ zurück	DKd:
der _ zurückgegeben	?Lh=
der _ übernimmt	R6RN
der abbuchung	KK^?
der abholung	aHU;
der antrag	FEbA
der antragstellung	dD;?
der app	]CM:
der arbeitgeber	9Eo1
der bank	;=]S
der bank zurückgegeben	?Lh=
der bankeinzug	TIa?
der beitrag für	EFEa
der beitrag wird	W^A:
der bescheid	@ZV:
der bescheid vom	BT[1
der bescheid wird	JO]8
der betrag abgebucht	@Lc=
der betrag bei	BDc?
der betrag wird	UEZ/
der betrag wurde	hC7D
der bis	MKa@
der buchung	a;Y6
der einspruch	A;[N
der einzug	AKg6
der erste	UG;_
der frist	JId=
der fristgerechten	IHaC
der fristgerechten zahlung	IHaC
der förderverein	i8A5
der förderverein übernimmt	YAV=
der gebührenbescheid	?h98
der gebührenbescheid wird	Bd=>
der hinterlegten	cH<?
der jahresabrechnung	^?L>
der jahresabrechnung ergibt	XCT>
der jahresbeitrag	_G<J
der kasse	j3J*
der kassier	a@?P
der kaution	U>a1
der kaution einbehalten	aG@D
der krankenkasse	9AN[
der krankenkasse nicht	;AKa
der kurs	PJ[:
der kurs ist	PJ[:
der käufer	VEU=
der kündigung wegen	HCd<
der letzten	=ETV
der letzten rechnung	FGbB
der mandatsreferenz	aKFA
der mieter	1Gl8
der mitgliedsbeitrag	M_M2
der mitgliedsbeitrag von	OH^?
der mitgliedsbeitrag wird	FaA:
der neue	K@a?
der neue betrag	K@a?
der nächsten	F;m1
der nächsten rechnung	DCh<
der pension	VD_@
der posten	HZM>
der praxi	FHi7
der rechnung vom	I=MY
der rechnungsbetrag	aOL4
der rechnungsbetrag wird	aHCG
der rechnungsbetrag wurde	SVM7
der rente	bFC=
der rest	8JWX
der rest ist	<Mg=
der rezeption	hKA6
der rückseite	O?[H
der semesterbeitrag	?En/
der stadt	@E<d
der verein	W<T;
der verein übernimmt	W<T;
der vereinsbeitrag	YHS?
der vertrag	?<Gb
der volle	AZU8
der vorschus	F@SR
der vorstand	;U;[
der vorstand hat	CbA=
der wasserhahn	FI@a
der werkstatt	8ASX
der widerspruch	A9TS
der zahlung	9AOa
der zuzahlung	A^P<
der ögk	R>Z7
der überweisung	IM>a
derde	EC:f
derdebetaler	m>85
derdebetaler :	m>85
derdebetaler : het	bM@G
derdebetaler _ het	bM@G
derdebetalersregel	P.i&
derdebetalersregel toegepast	lC1?
derecho	E8Ha
derecho _ autor	]?W5
derecho de	F8H_
derecho de autor	]?W5
deren	9Ih=
dernier	N5WO
dernier _ reçu	>KBd
dernier avis	IE5k
dernier délai	GODa
dernier jour	^K=P
dernier paiement	CH5l
dernier rappel	A8d>
dernière	RGc<
dernière _ à	BGaA
dernière facture	>CeH
dernière échéance	>G_J
derrama	b3?L
derrama _ #	W@:O
derrama _ ascensor	XHa>
derrama _ el	AFDa
derrama _ la	VAT8
derrama ascensor	>LKa
derrama de	Q?OQ
derrama de la	VAT7
derrama del ascensor	XHa>
derrama para	AFCa
derrama para el	AFDa
derzeit	FEEa
des	>>Sb
des #	@B9i
des _ #	6Z?a
des _ :	0Sd=
des _ d'acte	GHAa
des _ d'inscription	=_L=
des _ de	8AQ_
des _ der	E:h:
des _ haben	9Fg9
des _ ist	/Hq5
des _ vor	JFd9
des _ zahlt	LJ]?
des _ à	>CUR
des ausweis	A=bA
des charg	>Zb2
des class	_ID@
des class vert	_ID@
des copropriétair	IM>b
des dons	BcB=
des droit	=_L=
des droit d'inscription	=_L=
des frai	P@H[
des frai de	?HZN
des jahr	GNaA
des somm	>ASQ
des somm à	>ASQ
des tanneur	GKIa
des unfallgegner	^FN8
des unfallgegner zahlt	LJ]?
des verfahren	Y<Z.
des widerruf	MDi6
des érabl	EGFa
desatasco	TGZ7
descontada	n7H1
descontada _ ayuda	>Ko.
descontada de	jE2<
descontada la	2Hv+
descontada la ayuda	>Ko.
descontado	t9L%
descontado :	;KaE
descontado : #	;KaE
descontado _ #	;KaE
descontado _ la	jC8:
descontado _ nómina	_D<D
descontado _ saldo	<NdJ
descontado _ su	cK<B
descontado de	vB-2
descontado de la	jC8:
descontado de su	cK<B
descontado en	_D<D
descontado en nómina	_D<D
descontado su	<NdJ
descontado su saldo	<NdJ
descontar	6Il6
descontará	mG8>
descontará _ la	gJE9
descontará _ su	eJ?C
descontará de	nH<6
descontará de la	gJE9
descontará de su	eJ?C
description	9:;l
description _ price	@DAa
descrizione	B>>d
descuenta	d=K3
descuenta _ nómina	aAK?
descuenta _ su	[GO>
descuenta de	aDK:
descuenta de su	[GO>
descuento	a%BY
descuento _ #	B=SV
descuento _ la	;Li<
descuento _ nómina	nC9*
descuento _ pago	?HSS
descuento _ planilla	gAD-
descuento de	?I@a
descuento en	aHK:
descuento por	Y,bA
descuento por planilla	gAD-
descuento vía	hD<5
descuento vía nómina	hD<5
desde	7QBf
desde _ #	Ea8T
desde _ fecha	LOb>
desde el	DO2a
desde el #	G]9O
desde enero	:Ll4
desde la	9FRV
desde la fecha	LOb>
desea	=HTV
desestima	HCaD
desestima _ recurso	HCaD
desestima su	HCaD
desestima su recurso	HCaD
desestimada	DEi4
desestimado	F7g?
deshalb	6aS>
deshpande	DAFa
desistimiento	:jT+
desistimiento _ no	;o46
desistimiento aceptado	Ci8<
desistimiento aceptado no	Ci8<
desististe	<ZX>
desististe _ de	<ZX>
desk	N7RS
despacho	AF;e
desplazamiento	?>Be
despué	I+XW
despué _ #	D:bE
despué _ su	P@RK
despué de	X/@]
despué de su	P@RK
despué del	>:h@
despué del #	D:f@
despué el	BIc=
dessou	@4XY
dessu	NB@b
dessu _ espèc	YKP=
dessu en	YKP=
dessu en espèc	YKP=
destinatario	B3YT
destinatario :	>C;h
destinée	@h2=
destinée au	Ec9?
destroy	Bj=7
detach	>>QV
detach _ return	GE@b
detach and	GE@b
detach and return	GE@b
detail	57Nb
detail _ you	JAd>
detalle	U<4f
detratta	)?v8
detratto	1Br:
detratto _ questa	=KaH
detratto il	@GaD
detrazione	34bK
dettaglio	C::b
dette	MdC?
dette est	iC7:
deuda	PeE:
deuda :	.4YN
deuda : ¤	36]I
deuda _ :	e:D7
deuda _ de	JR,h
deuda _ en	=aJ4
deuda _ no	;UTI
deuda _ por	Qh52
deuda _ ¤	36]I
deuda anterior	92aN
deuda condonada	.t0.
deuda condonada por	>e<?
deuda es	@G=d
deuda extinguida	Wa=7
deuda extinguida por	Wa=7
deuda pendiente	a'a"
deuda pendiente :	e:D7
deudor	R5d7
deudor :	a6<N
deurwaarder	GK>a
deutsche	:DEh
deux	>AJk
deux _ :	KM?a
deux _ sur	iB1F
deux ans	HG>a
deux fois	8La;
deux fois :	KM?a
deux mois	EH8h
deux reçu	U=[1
deuxième	eE;E
devant	CCaD
devant _ tribunal	HCaA
devant le	CCaD
devant le tribunal	HCaA
deve _ entro	DNCc
deve _ nulla	Z;IN
deve _ ¤	>>cB
deve fare	S8b6
deve incassare	VIW?
deve pagare	OW@V
deve versare	X<GV
deve versare ¤	D@fJ
devez	I]T;
devez _ #	:BaG
devez _ rien	Q^<A
devez payer	KNb=
devez plus	YR@F
devez plus rien	YR@F
devez rien	O^=2
devi	4VLX
devi _ #	8:fB
devi _ le	==aE
devi _ ne	Li=4
devi _ vaut	Lc??
devi accepté	<<aH
devi accepté le	>?aC
devi gratuit	I@8d
devi ne	Lc??
devi ne vaut	Lc??
devient	Q4YO
devient exigible	?9SZ
devolucion	C9La
devolucion de	DAo.
devolución	H=RU
devolución #	@;[R
devolución # ¤	JFg7
devolución _ #	66eD
devolución _ irpf	aAG<
devolución _ recibo	A;q1
devolución _ ¤	JFg7
devolución de	V9a0
devolución del	U=b1
devolución del recibo	F@l3
devolver	aa>"
devolver el	9Dn:
devolverá	GDh8
devono	3Ks9
devono utilizzare	3Ks9
devuelta	7D1p
devuelto	"bs8
devuelto #	FAi5
devuelto _ #	D/l6
devuelto _ por	BEd;
devuelto _ recibo	3CfJ
devuelto _ su	"cbZ
devuelto el	?;_O
devuelto el #	W;@a
devuelto el recibo	3CgG
devuelto por	'6ad
devuelto por su	*:e]
devuelto vto	6;m3
devuelto vto #	6;m3
deze	Z[L8
deze _ :	7CS^
deze _ ?	I?>c
deze _ al	^IM;
deze _ alleen	i9>@
deze _ betaalt	AMcE
deze _ binnen	dIE8
deze _ en	>I?f
deze _ in	Fi5A
deze _ is	Zp40
deze _ komt	A?e=
deze _ maar	D_E?
deze _ niet	1OaH
deze _ nog	,Gr?
deze _ rechtstreek	lC4=
deze _ staat	j=81
deze _ te	q74<
deze _ telt	Ee:G
deze _ u	bPB>
deze _ vervangt	8({-
deze _ volledig	aHAF
deze _ voor	V??X
deze _ zelf	:Ds/
deze aanslag	;dU5
deze aanslag is	SO<W
deze aanslag niet	8aS1
deze afreken	KaS>
deze behandel	JDe1
deze behandel niet	BEg7
deze bon	@?Aa
deze brief	8S;d
deze brief is	Ea;F
deze eindafreken	db90
deze factuur	aIHG
deze factuur als	BJ<a
deze factuur is	ab?/
deze factuur rechtstreek	aD@B
deze factuur vervangt	<,v0
deze herinner	KDbI
deze herinner als	LDbI
deze keer	S=i.
deze keer niet	]>O>
deze les	a6Z0
deze licentie	TLX?
deze maand	H]a'
deze maar	HbD;
deze mag	GaG=
deze niet	_S@F
deze nota	YVI=
deze nota betaalt	AMcE
deze nota is	aa8B
deze nota niet	6CgG
deze nota volledig	aHAF
deze nota zelf	=Fl4
deze reken al	_LJ;
deze telt	FBaA
deze termijn	?IbC
deze vorder	B[Q=
dezember	637|
dezember #	;C9q
dezember :	WH=Z
dezember : #	WH=Z
dezember _ #	TB8a
dezember fehlt	DLa=
dezember ist	?LOZ
dgn	cKI;
dh	;C>h
dhr	@<Ah
di	BNGb
di #	K;VV
di # euro	8==l
di # mesi	CI>f
di # ¤	aDZ;
di _ a	MW;^
di _ addebito	bG^0
di _ al	;S=a
di _ alla	>D[Q
di _ assolta	@FZM
di _ avviso	W>LO
di _ c	C>bB
di _ che	IBd;
di _ con	@LDc
di _ considerare	HaN5
di _ da	&ah1
di _ dal	;NZO
di _ del	FV?X
di _ della	U<[F
di _ di	79S^
di _ diretto	>KS]
di _ e	WA't
di _ euro	7==l
di _ fattura	aN5X
di _ fiscale	G:i9
di _ giorni	MM9g
di _ già	WES=
di _ ha	=Fd@
di _ il	;>^U
di _ importo	^AL;
di _ in	H?^J
di _ l'importo	<G]M
di _ la	-?]W
di _ le	T]_,
di _ legale	WEU;
di _ liberale	@g99
di _ lo	^H;U
di _ mese	WH;a
di _ mesi	@G=h
di _ n	;OXK
di _ nessun	Ga7O
di _ non	?PGW
di _ parziale	G>eA
di _ per	;C_O
di _ pratica	A@f?
di _ priva	J>c?
di _ rata	f;I@
di _ respinta	?7h;
di _ sanzione	D4]N
di _ saranno	LK@^
di _ si	5KdG
di _ sollecito	GKa=
di _ somma	?aW2
di _ sono	ZW:E
di _ sopra	YHR>
di _ tenerne	M^I>
di _ trimestre	X>T7
di _ versamento	]K7_
di _ ¤	d9MB
di _ è	:GUa
di accredito	?a_3
di addebito	aBFA
di addebito diretto	>KS]
di allacciamento	?ZPG
di annullamento	?3w,
di annullamento :	JHaG
di annullamento in	MGa@
di annullamento per	DCa@
di aprile	IFf=
di attivazione	?MSa
di autotutela	GDa?
di autotutela respinta	GDa?
di bolletta	=fB6
di bollo	=?L^
di bollo assolta	@FZM
di bonifica	;BFb
di cancellazione	HCa@
di chf	@]=T
di chf #	@]=T
di chitarra	X4DX
di chiusura	IHh7
di chiusura da	LJa@
di cortesia	F9UT
di cortesia della	HFbB
di cortesia priva	J>c?
di credito	HZ[-
di credito #	W=W?
di credito a	Lb=J
di credito n	GEaF
di credito parziale	G>eA
di cui sopra	YHR>
di dicembre	S@7_
di diffida	7<_L
di effetto	>k96
di emissione	7E_X
di emissione :	EJ@c
di erogazione	@g99
di erogazione liberale	@g99
di fattura	ICg9
di febbraio	E?j7
di fondi	C@eB
di gestione	;ZPE
di gestione pratica	A@f?
di giulia	WEV8
di giustizia	W>R@
di giustizia a	X@V5
di incasso	HHaC
di lavoro	_2KH
di lite	_8Y<
di maggio	b?P+
di marzo	aaI%
di marzo è	hD:>
di mora	8[JK
di non	BW:U
di non considerare	HaN5
di non tenerne	M^I>
di notifica	>??f
di novembre	CG8h
di nuoto	Ud?8
di nuovo	6WaC
di ottobre :	WIW2
di pace	?VVE
di pagamento	@=YT
di pagamento :	_EW;
di pagamento n	BE;e
di pagare	?GJ^
di parcella	:S;X
di preavviso	=@^I
di prova	>n73
di provvedere	GDKa
di questa	cXC)
di questa fattura	bU8G
di questa rata	YGQ5
di questa somma	C^J<
di questo	W6V@
di questo avviso	W>LO
di questo sollecito	GKa=
di questo trimestre	X>T7
di riscontro	JLb@
di ritardo	CB5i
di ritardo saranno	LK@^
di saldare	<CXS
di saldare entro	OO8g
di scadenza	eV8=
di scadenza rata	iBB9
di segreteria	bFQ8
di settembre	2DeQ
di sgravio	E=f:
di sospensione	JK@_
di stampa	:^AN
di tenuta	i@=X
di treviso	EHEa
di tutela legale	WEU;
di un	KM=c
di una	?@Ka
di valenza	HCaA
di valenza fiscale	HCaA
di valore	FX[=
di valore fiscale	J>c?
di versamento	X8<[
di versamento da	D?c>
diario	AA?c
dic	'DLr
dic #	4H6t
dic # :	>NBe
dic _ :	>NBe
dicembre	BD,u
dicembre #	GE;d
dicembre :	>@>h
dicembre : #	?D@f
dicembre _ #	;YKO
dicembre quota	H]R6
dicembre quota #	H]R6
dich	DJ<d
dichiarazione	3@Sh
diciembre	'8Fq
diciembre #	DG<f
diciembre : #	GMg:
diciembre _ #	;GI^
diciembre de	DI<c
diciembre de #	DI<c
did _ cover	INc<
did not	7aOO
did not cover	INc<
didn't	<YMN
die #	Y=TE
die # euro	MAa?
die _ abbuchung	dI@<
die _ abgelehnt	7GdD
die _ an	DG@b
die _ angeben	GIp-
die _ auf	b6GK
die _ aus	7aSF
die _ bei	aHN8
die _ bereit	aDM>
die _ beträge	PH[;
die _ bij	WER<
die _ bitte	=7m7
die _ bleibt	:8^K
die _ das	DIk5
die _ de	=G_M
die _ den	@K_H
die _ der	.RTV
die _ des	R5^;
die _ die	dI=D
die _ direkt	UIU5
die _ durch	?BKa
die _ ein	FH@a
die _ eine	@DdC
die _ entfällt	^h0.
die _ erfolgt	cH>?
die _ erstattet	D?c@
die _ euro	MAa?
die _ fassung	Fa?A
die _ forderung	]?X9
die _ für	^C:[
die _ fürs	bDDD
die _ gilt	:ANa
die _ haben	PdB2
die _ hat	k@F1
die _ hinfällig	JGc@
die _ ihr	>LaG
die _ ihrer	/;q8
die _ in	]B:X
die _ komen	K:RY
die _ lastschrift	XLX?
die _ leider	K6cP
die _ miete	VIT@
die _ mit	A>OZ
die _ nach	IDj:
die _ nicht	."wG
die _ noch	;BEb
die _ nr	@]U1
die _ nur	6>iP
die _ ons	>Bj1
die _ op	HD5d
die _ openstaat	JGa@
die _ rechnung	6/vG
die _ schon	dLP0
die _ selbst	@BaG
die _ sind	9?aM
die _ storniert	HCaI
die _ trägt	_DK3
die _ vom	6]LO
die _ von	9hX8
die _ ware	KK8d
die _ wird	>aOK
die _ wurde	Xa<>
die _ wurden	bF=C
die _ zahlt	eIB4
die _ ziehen	XZ8J
die _ zu	;?[S
die _ zum	<E?f
die _ zur	@;WR
die _ übernimmt	g/T'
die aan	3Gl5
die abbuchung	IFf5
die abbuchung von	:KiA
die abschläge	OGb8
die alte	:BhA
die alte rechnung	CJaF
die behandlung wurde	QCa?
die beitragsforderung	=h9:
die beitragsrechnung	HbF;
die beitragsrechnung vom	HbF;
die bestattungskosten	[IN=
die beträge	:JKa
die datum	<]MO
die erstattung	=>UV
die erstattung durch	?BKa
die erste abbuchung	dI@<
die folgenden	JEb=
die forderung	CdL8
die forderung ist	aXF2
die forderung wird	ZV?H
die forderung wurde	AV[<
die frist	EI?c
die frühere	E:eA
die fälligen	RJU>
die fälligen beträge	RJU>
die gebühr	V[L<
die gebühr bleibt	F?b@
die gebühr entfällt	>d??
die gebühr für	aBID
die gebühr ist	@WMM
die geldstrafe	ZE>Q
die gelieferte	KK8d
die gelieferte ware	KK8d
die geplatzte	XLX?
die geplatzte lastschrift	XLX?
die gerichtskosten	dF@;
die grundsteuer	Y;a:
die haftpflicht	bI??
die haftpflicht des	bI??
die hausverwaltung	aDCC
die heimkosten	]AY:
die hundesteuer	F6bV
die hälfte	5Gi@
die hälfte der	=Je?
die is	C:h@
die karte	YF7^
die kaution	>>gA
die kaution wird	:BbJ
die kosten	b/W,
die kosten der	KEb7
die kosten des	^?Q3
die kosten trägt	TIT:
die kosten werden	AAg2
die kosten übernimmt	d<H7
die krankenkasse	BADa
die kursgebühr	TJa7
die kündigung	==9h
die lastschrift	?JaI
die lastschrift vom	GMi5
die letzte	YJa:
die letzte rate	YJd6
die mahngebühr	;Ra.
die mahngebühr haben	ASW;
die mahngebühr nicht	J4kD
die mahnung	9kA7
die mahnung ist	Hb@;
die miete	[?HM
die miete direkt	SLT=
die miete für	]F?O
die na	HAaA
die na #	HAaA
die nachnahme	V?a0
die nachzahlung	cY>5
die neue miete	aLM;
die niet	FDaB
die nog	JGc=
die nog openstaat	JGa@
die notarkosten	VEU=
die nächsten	OJ]?
die pflegekasse	Z@HS
die pflicht	C@RT
die pflicht zur	C@RT
die prämie	jNC8
die prämie wird	T]?C
die rechnung bereit	aDM>
die rechnung des	BGc8
die rechnung ist	WNR4
die rechnung nr	@]U1
die rechnung selbst	FDb@
die rechnung vom	C@M[
die rechnung wurde	ZY:A
die rechtsschutzversicherung	aBN7
die restlaufzeit	B?WS
die restlichen #	GMl3
die rohrreinigung	aHM?
die schlussrechnung	DEm4
die schule	NE@Z
die sicherheitsleistung	8DfG
die sie	W9SU
die steuer	>aHD
die stornierte	F=dG
die stornierte rechnung	F=dG
die u	a=IB
die u bij	WES:
die van	)3eP
die versicherung	EEk1
die verwarnung	HKaA
die ware	?>XN
die ware bleibt	@CYK
die wir	EAn2
die zahlung	P6]F
die zahlung ist	E@bA
die zuzahlung	O=UL
die ögk	b?H@
die übrigen	EEc;
dieci	<7UW
dieci _ dalla	MMc=
dieci giorni dalla	MMc=
dienen	:X7d
dienst	34Pi
dienstag	?FAc
diensten	>CGa
dient	DjD2
dient _ nota	?KcB
dient deze	?NeD
dient nur	b@?G
dient u	ENaG
dies _ als	C=RU
dies _ bitte	IWV7
dies _ ist	f3H<
dies _ keine	Fd;D
dies _ wurde	KD7e
dies ist	@XX>
dies ist keine	Fd;D
dies schreiben als	C=RU
dies schreiben bitte	IWV7
dies schreiben gegenstandslo	CDaD
dies schreiben wurde	KD7e
diese	ZKY7
diese _ bitte	5Gm8
diese _ ersetzt	?,w1
diese _ ist	Ko%L
diese _ nicht	5ZWG
diese _ schon	PJW?
diese _ weg	Fc>@
diese _ wurde	bc:5
diese _ zwei	HE>a
diese abrechnung	8bW7
diese hier	JMb4
diese mahnung	HGa@
diese rechnung	kRM+
diese rechnung ersetzt	@-t6
diese rechnung ist	Mj4?
diese rechnung schon	PJW?
diese rechnung weg	Fc>@
diese rechnung wurde	]f<6
diese rechnung zwei	HE>a
diesem	E<K[
diesem jahr	TJc9
diesem schreiben	<AOY
diesen	SO^4
diesen _ bitte	D?aD
diesen _ nicht	-Vf6
diesen _ zahlen	CCaC
diesen abschnitt	E?aD
diesen abschnitt bitte	E?aD
diesen beitrag	VCT@
diesen beitrag nicht	:FgA
diesen betrag	YMS7
diesen betrag nicht	4X]<
diesen betrag zahlen	CCaC
diesen vertrag	JHd=
dieser	fHDD
dieser _ :	k@54
dieser _ ersetzt	G:d?
dieser _ gilt	H?WO
dieser _ ist	oL.7
dieser _ nicht	:GeD
dieser _ wurde	CaA@
dieser abrechnung	DbA@
dieser bescheid	@J_D
dieser bescheid ersetzt	G:d?
dieser bescheid gilt	H?WO
dieser betrag	WB8]
dieser gebührenbescheid	Ab>?
dieser rechnung	k/K.
dieser rechnung ist	l:5A
dieser rechnung nicht	:GeD
diesmal	H@[K
diesmal _ sie	CNg:
diesmal müssten	CMf:
diesmal müssten sie	CMf:
diez	@GVP
diferencia	.>^Z
diferencia a	7FXY
difetto	AG?a
difference	P<LX
differenz	;JaP
differenza	G3e<
diffida	26R^
différence	5;fH
digitale	H>WT
digitale machtig	QEa7
dimissioni	H]R6
dimissioni ricevute	H]R6
dinero	M2Ja
dinero _ más	G;fA
dinero de	B;iB
dinero en	>CAc
dinner	R;WK
dinner money	ZBZ:
dinsdag	PB<[
dinsdag #	UG@T
dipendente	c=I1
diputación	bD<M
dir	7_DQ
dirección	>?:k
dirección de	AC?f
direct	m@O7
direct _ :	<EaS
direct _ and	FNa@
direct _ call	JNa?
direct _ cancell	EIh<
direct _ card	2NlK
direct _ customer	V;Z;
direct _ date	dNG<
direct _ does	KIp3
direct _ guarantee	DNaD
direct _ held	?NcA
direct _ instruction	NEg4
direct _ is	?LXN
direct _ of	VJ<[
direct _ payer	TDT+
direct _ please	aDL9
direct _ votre	jL7B
direct _ we	8LL^
direct _ we'll	8Om=
direct _ will	]LQ=
direct _ with	>NWW
direct _ you	?NcH
direct _ your	[NZ:
direct claim	cN?I
direct debit	]@TB
direct debit :	:EZX
direct debit and	FNa@
direct debit call	JNa?
direct debit cancell	EIh<
direct debit card	2NlK
direct debit customer	V;Z;
direct debit date	dNG<
direct debit does	KIp3
direct debit guarantee	DNaD
direct debit held	?NcA
direct debit instruction	NEg4
direct debit is	?LXN
direct debit of	VJ<[
direct debit payer	TDT+
direct debit please	YGT<
direct debit the	^N>Q
direct debit we	8LL^
direct debit we'll	8Om=
direct debit will	]LQ=
direct debit with	>NWW
direct debit you	?NcH
direct debit your	dOIB
direct lsv	aBT0
direct lsv votre	aN@G
direct postfinance	e?:>
direct to	UOV@
directamente	~8.'
directamente _ la	aF@C
directamente a	l?87
directamente a la	aF@C
directamente al	h@A4
directamente la	bL?D
directamente su	aHDD
directement	~87&
directement _ l'hôpital	QKY=
directement _ votre	hK@=
directement par	gB8A
directement sur	aNK@
directement sur votre	aNK@
directement à	k>>2
directement à l'hôpital	QKY=
direction	HA@a
directiva	;W]3
directiva _ ha	AcB@
directiva le	Cf8B
directiva le ha	Cf8B
directiva no	H3kD
directly	r;<2
directo	l8G.
directo _ la	lK59
directo sepa	]FL?
director	V?@T
direkt	l<H/
direkt _ dem	JC];
direkt _ ihrer	jJ8?
direkt ab	IJ^<
direkt an	g=1F
direkt in	@Io.
direkt mit	ZCQ5
direkt mit dem	JC];
direkt mit ihrer	kK7@
direktverrechnung	S?W:
direktverrechnung _ der	S?W:
direktverrechnung mit	S?W:
direktverrechnung mit der	S?W:
diretta	X8U1
diretta :	dD<@
diretta _ il	Z@=W
diretta salda	aKCB
direttamente	~-7&
direttamente _ lei	OI]?
direttamente al	e?=@
direttamente dalla	dC?<
direttamente la	aGAG
direttivo	=YPF
direttivo _ ha	?e@<
direttivo le	@i4?
direttivo le ha	@i4?
direttivo non	J4kB
diretto	W:UF
diretto _ conto	bLR:
diretto _ non	^GL<
diretto da	dIB8
diretto lsv	VH9W
diretto non	4IUW
diretto non attivo	9IQW
diretto sdd	aLBE
diretto sepa	NG]9
diretto sul	QIa9
diretto sul conto	aLa:
diritti	^4LJ
diritti _ segreteria	bFQ8
diritti d'autore	aC^9
diritti di	[9HO
diritti di segreteria	bFQ8
diritto	;=Ma
diritto allo	FE=e
diritto di	@AbI
disattivazione	EHg=
disc	GCCa
discapacidad	?Xb6
discharg	?ACg
discharg _ #	@EGe
discharge	^F7X
disconnect	9K^O
disconnection	DA>e
discount	"YYP
discount _ #	@<Db
discount of	GFa?
discount of #	GFa?
discount zero	*%|"
disculpe	8aBX
disdetta	7:aU
disdetta _ dovuto	N?_H
disdetta _ mancato	J8hF
disdetta in	A;k=
disdetta per	I8l<
disdetta per mancato	J8hF
disdetta ricevuta	2:Ia
disdetto	6YZ;
disdetto _ ritardo	HEa?
disdetto in	FAe:
disdetto in ritardo	HEa?
disguido	An40
dish	GHDa
dismiss	1pW,
dispatch	LaAD
dispense	?K_F
dispense _ cotisation	EVU;
dispense _ de	E?o/
dispense de	DUX6
dispense de cotisation	EVU;
dispense pas	D;aN
dispense pas de	E?o/
dispiace	GX?T
disponibile	Z?=c
disponibile #	<CHh
disponible	5?@q
disposal	CAFb
disposez	@EWR
disposez _ quatorze	JJa>
disposez de quatorze	JJa>
dispositivo	L<d9
disregard	N_I@
disregard _ bill	7Cc:
disregard the	aGF:
disregard this	5BeF
disregard this bill	7Cc:
distacco	@I@d
distinti	Z==R
distinti saluti	Z==R
distribución	:BEi
district	7;;n
district council	FDEa
dit	YVI>
dit _ #	gIP2
dit _ ;	=J_S
dit _ aan	mD67
dit _ binnen	LO>a
dit _ de	S4aR
dit _ een	>E]L
dit _ gaat	hI9H
dit _ geen	6cL/
dit _ is	XXN3
dit _ niet	4b4N
dit _ ons	IH@_
dit _ op	aEGA
dit _ te	BG:g
dit _ u	fK5D
dit _ uw	ZCO<
dit _ van	bF>E
dit _ voor	2/t<
dit _ vóór	EK>b
dit bedrag	U5Ia
dit bedrag binnen	LO>a
dit bedrag gaat	hI9H
dit bedrag vóór	EM?a
dit binnen	aIR7
dit binnen #	aIR7
dit deel	J<bB
dit deel voor	J<bB
dit gedeelte	G7f@
dit gedeelte voor	G7f@
dit in	k@<6
dit is	,Kf9
dit is een	>E]L
dit is geen	6cL/
dit jaar	b^3A
dit kwartaal	UBZ3
dit kwartaal is	YCS7
dit met de	aFV7
dit met ons	IH@_
dit niet	*6Sa
dit overzicht	AeI0
dit voor	aDM9
ditta	i<=C
ditta di	aGAF
ditta non	cD=C
dividendo	ZKT6
dix	=BK^
dix ans	EE@_
dkv	UA]9
dlamini	B@Dc
dm	<Xb=
do	dD9W
do #	;E@l
do _ #	>DHd
do _ :	;JKf
do _ ;	INaA
do _ collect	aF<P
do _ currently	<FgB
do _ have	FXV;
do _ pay	_a-E
do _ remit	bI82
do _ send	_@5R
do _ thing	bNI?
do a	]LU8
do it	IJDa
do not	iM:C
do not currently	<FgB
do not have	FXV;
do not pay	_a-E
do not remit	bI82
do not send	_@5R
do noth	QKc9
do so	EF?a
dob	>FJf
dob #	>FJf
dob # #	>FJf
dob _ #	>FJf
doble	;A9i
doc	@R<V
doce	K@=c
docket	=EEf
doctor	Ea0a
document	;lA=
document _ conserver	HAaB
document non	KaD:
document à	HAaB
document à conserver	HAaB
documento	Ze?:
documento :	6c<a
documento _ #	F#h]
documento _ cobro	Gl=1
documento _ di	B_T<
documento _ es	]a==
documento _ informativo	eG;9
documento _ no	BcBE
documento _ un	g9<?
documento _ valido	GZN:
documento _ válido	Hg<@
documento de	:b0U
documento de cobro	Gl=1
documento es	j5:<
documento es un	g9<?
documento informativo	;Oa6
documento informativo no	BcBE
documento no	SeB1
documento no es	]a==
documento no válido	Hg<@
documento non	G_J:
documento non valido	GZN:
documento privo	B_T<
documento privo di	B_T<
documento solo	e4G9
documento ¤	CWR7
doe	X@QL
doen	Z;FW
doen het	_EP6
doen we	HC;b
does	.;cP
does _ cover	DJc=
does _ pay	;Gf@
does not	/<gJ
does not cover	DJc=
does not pay	;Gf@
doesn't	1;a[
doesn't _ this	?@aR
doesn't _ to	?Gh7
doesn't put	EAe9
doet	?GSU
doet u	@IWP
dog	?>Eb
dogana	=d=>
doganale	IaB@
doganali	CaAD
doit	<<ZS
doit _ parvenir	GJCa
doit nous	GKCa
doit nous parvenir	GJCa
doit être	A=^I
dolor	EDCa
domain	K=9f
domanda	77Oa
domanda di	E=j3
domestic	?BBa
domestico	;<:k
domicile	=B;e
domicilia _ pago	OOi6
domicilia el pago	OOi6
domiciliación	O9WL
domiciliación :	HMc=
domiciliación _ #	oFS)
domiciliación _ a	@J_H
domiciliación _ adeudo	>LfC
domiciliación _ de	YDQ9
domiciliación _ en	WMT>
domiciliación _ rellenar	EIe:
domiciliación _ y	KM^@
domiciliación bancaria	pB;A
domiciliación de	>LfC
domiciliación de adeudo	>LfC
domiciliación ha	L>gE
domiciliación rellenar	KM^@
domiciliación rellenar y	KM^@
domiciliada	mFD.
domiciliado	i3Z(
domiciliado :	5Bx%
domiciliado : no	JBc4
domiciliado ;	KL3b
domiciliado _ cargo	KKa9
domiciliado _ es	c@FC
domiciliado _ la	gMM6
domiciliado _ no	JBc4
domiciliado _ pago	>MeA
domiciliado _ su	fM7F
domiciliado _ tienen	5MkC
domiciliado a	WN7^
domiciliado cargo	eFA>
domiciliado el	MJb:
domiciliado el pago	>MeA
domiciliado en	zB0/
domiciliado en es	bBGE
domiciliado en su	fM7F
domiciliado no	_FI@
domiciliado no tienen	5MkC
domiciliar	<7x*
domiciliar _ recibo	IId<
domiciliar el	EGl0
domiciliar el recibo	IId<
domiciliata	c0GH
domiciliation	c8S;
domiciliation :	Y@@U
domiciliation : oui	aIDB
domiciliation : votre	aO@M
domiciliation ?	KLa?
domiciliation ? demandez	KLa?
domiciliation _ #	oEW+
domiciliation _ :	UFT3
domiciliation _ active	i@;<
domiciliation _ demandez	KLa?
domiciliation _ le	8?j:
domiciliation _ nous	WJ?Q
domiciliation _ oui	aIDB
domiciliation _ par	4Jw)
domiciliation _ votre	aO@M
domiciliation active	tB3,
domiciliation active :	eK==
domiciliation européenne	fF>=
domiciliation européenne active	bH@@
domiciliation le	jK<;
domiciliation le #	jK<;
domiciliation refusée	6Gp+
domiciliation refusée par	AJn+
domiciliation révoquée	6?l7
domiciliation révoquée le	8?j:
domiciliato	l4<5
domiciliazione	S4h,
domiciliazione _ attiva	aBO(
domiciliazione _ dalla	<Gi@
domiciliazione _ deve	FMaB
domiciliazione _ non	J?VN
domiciliazione _ stata	ACe@
domiciliazione attiva	h?>2
domiciliazione attiva non	UEN?
domiciliazione bancaria	a?HK
domiciliazione bancaria attiva	gK9?
domiciliazione bancaria non	1GSX
domiciliazione e	DHj6
domiciliazione non	4Du(
domiciliazione non attiva	7Fm0
domiciliazione non deve	FMaB
domiciliazione partirà	GKaH
domiciliazione partirà dalla	GKaH
domiciliazione è	Z@R?
domiciliazione è stata	ACe@
domicilie	=Fr1
domicilie _ cuota	BLc>
domicilie _ recibo	FIaD
domicilie su	@If;
domicilie su cuota	BLc>
domicilie sus	FId>
domicilio	17-t
domicilié	V(aF
domiciliée	cHB@
domiciliër	j<V.
domiciliër :	iEC8
domiciliër _ #	t@H*
domiciliër _ de	aLF@
domiciliër _ door	?KbE
domiciliër _ geweigerd	HNh<
domiciliër _ het	QIa;
domiciliër _ niet	bKB@
domiciliër _ op	HA2e
domiciliër gelieve	ZLX>
domiciliër geweigerd	?KbE
domiciliër geweigerd door	?KbE
domiciliër is	YO>]
domiciliër op	nD>7
domiciliër op #	iF@?
domiciliër stopgezet	6=dU
domiciliër uitvoer	gF>;
domiciliër werd	?IVU
domiciliër werd geweigerd	HNh<
domiciliër wordt	hE?A
dominio	BA=d
domizilierung	f7Y3
don	/N1j
don _ nature	CdD:
don _ no	IU>W
don en	CdD:
don en nature	CdD:
don julián	GaV6
don't	UF/h
don't _ a	XH>Z
don't _ by	<GVS
don't _ it	Db<O
don't _ this	EcAB
don't _ to	aAOC
don't pay	4j:Q
don't pay by	<GVS
don't pay it	Dc>C
don't pay this	FcC9
don't send	_JR;
donación	;j5:
donación _ especie	Gc@<
donación en	Gc@<
donación en especie	Gc@<
donat	8q7/
donat _ the	HcG;
donat to	HcG;
donat to the	HcG;
donativo	AcB:
donc	5H]S
donc facturé	G>f<
donc rien	7eBR
donderdag	QD=W
donderdag #	QD=W
done	YS,K
done #	;DFl
done _ #	<EGi
donne _ à	JSW?
donne lieu	JSW?
donne lieu à	JSW?
donné	R78]
donné sont	9J@e
dons	BcB=
dont	f@*a
dont quittance	nL0:
door _ #	0t3A
door _ :	-Ir3
door _ bank	4IiF
door _ de	YV2X
door _ te	N:Ea
door _ verhuurder	ZJR=
door _ verzekeraar	LB<_
door _ we	MF^=
door _ werkgever	bF>A
door _ zorgverzekeraar	BHh4
door _ ¤	WIS;
door de	lK2B
door dus	GaGB
door en	XM]9
door factuur	EjB5
door factuur #	EjB5
door het	UVV.
door maar	NF]:
door nota	HbG?
door nota #	HbG?
door ons	:CO]
door patiënt	d?S"
door patiënt ¤	UIS=
door u te	P<QP
door uw	I@]J
door uw bank	4IgI
door uw verzekeraar	?D>c
door uw zorgverzekeraar	BHh4
door verzekeraar	P>QP
door ¤	@BBe
door ¤ #	@BBe
doorgehaald	3x3)
doorlopend	gA:6
doorlopende	J>a@
doorlopende _ :	UDR?
doorlopende _ sepa	3FjA
doorlopende machtig	G@b8
doorlopende machtig :	UDR?
doorlopende machtig sepa	3FjA
dopo	:Nf=
dopo _ #	A5j9
dopo _ consegna	JMc=
dopo _ del	PJV=
dopo _ pagamento	[=V/
dopo _ suo	LGX?
dopo il	NaS"
dopo il pagamento	[=V/
dopo il suo	LGX?
dopo l'utilizzo	PJV=
dopo l'utilizzo del	PJV=
dopo la	<PYL
dopo la consegna	JMc=
doppelt	;x,)
doppelt _ bitte	Cj87
doppelt ausgestellt	GaC@
doppelt ausgestellt bitte	GaC@
doppelt berechnet	Fb?<
doppelt verschickt	Id>=
doppia	7p36
doppione	6qP(
doreen	=EBf
dort	8GU^
dorthin	?;^L
dos	-ZFa
dos cuota	CDdE
dos mese	AG;f
dos plazo	_Ba1
dos vece	;i5>
dossier	RfM5
dossier #	:8<q
dossier # #	@BEf
dossier :	?=6k
dossier _ #	:=;o
dossier _ au	==d<
dossier _ recouvrement	WBX7
dossier clos	eO;7
dossier de	T<b0
dossier de recouvrement	WBX7
dossier en	_DF?
dossier est	bA<F
dossier gesloten	Dd@;
dossier offert	E?h7
dossier transmi	>>c=
dossiernummer	EA?c
dott	@=>h
dott ssa	B@?f
douane	?i;?
double	6t36
double emploi	=fB:
douze	E<]L
douze mois	Q=MT
dovuta	>N[F
dovuta _ intero	?8jC
dovuta per	?8iJ
dovuta per intero	?8jC
dovute	HAf9
dovuto	KZW6
dovuto : euro	W)]5
dovuto : ¤	/=Ma
dovuto _ #	/#x.
dovuto _ euro	W)]5
dovuto _ zero	Wf+D
dovuto _ ¤	/=Mb
dovuto dal	fEA=
dovuto per	?:]P
dovuto ¤	E[^,
dovuto ¤ #	/#x.
dovuto ¤ zero	Wf+D
down	75ZY
down _ #	@LCd
down _ the	9;i@
down as	INd>
down for	AKCb
doña	B>Jd
doña marta	PLa;
dpa	d=T5
dpto	<:<f
dr	M?1g
dr med	C@Fa
draft	f^X%
draft #	UH]=
draft # #	UH]=
draft _ #	dFc-
draft _ not	f=B<
draft customer	iB<7
draft do	f=B<
draft do not	f=B<
draft not	Bl>1
draft of	FGaD
draft on	iLG7
draft on #	eMH<
dragen	CUZ:
drauf	8j4@
draw	X>JP
drawn	d>8G
drawn _ #	?J[S
drawn _ the	iLC7
drawn _ your	?ONa
drawn from	kE,>
drawn from the	iLC7
drawn from your	?ONa
drawn on	;GaW
drei	7?Kg
drei jahre	JL:f
drei monate	JM>b
drei monaten	EMBa
drei raten	6GdC
drie	N;-n
drie _ ¤	@MGb
drie keer	=LCe
drie keer ¤	@MGb
drie maanden	?E7j
drie termijnen	fE;G
drinkwater	@<ZX
drip	BFEb
dritte	;CZP
drive	ED@e
driver	35hQ
driver :	9@6l
driver _ collect	:Hk6
driver to	27v)
driver to collect	:Hk6
driver's	bG@A
driver's _ has	bGA=
driver's insurer	bGA=
driver's insurer has	bGA=
droit _ à	>Fg8
droit d'auteur	WIZ=
droit d'inscription	dPL-
droit de	>E@c
drop	>8YY
drop _ the	THa?
drop in	FHbC
drop in the	GIc@
dropp	1PV[
dry	A9Bh
dt	@F?h
dt #	AHAg
du	@LO]
du #	KeOA
du # #	4AZ]
du # :	C<QW
du # au	E@^I
du # décembre	CF<j
du # e	Hc>?
du # février	>]>Q
du # janvier	a6[9
du # juin	<Rd5
du # mai	Z[@F
du # mars	S]T8
du # novembre	EY5[
du _ #	1=Wd
du _ :	N.]@
du _ a	8Kj?
du _ ci	TEX=
du _ de	M:PW
du _ die	GNn3
du _ décembre	CF<j
du _ e	Hc=@
du _ février	>]>Q
du _ janvier	a6[9
du _ juin	<Rd5
du _ mai	Z[@F
du _ mars	S]T8
du _ novembre	EY5[
du _ précédent	<LfA
du _ public	aBDN
du _ sera	]?c,
du _ vous	^H<O
du _ à	=<h=
du bureau	?@]K
du chantier	CGGa
du client	0F|,
du compte	]EY7
du compteur	D=aO
du loyer	ND^7
du lundi	GICa
du matin	LCAa
du mois	aAR;
du mois de	XKO=
du mois précédent	<LfA
du paiement	A@_I
du patient	>ABe
du patient :	ALv*
du port	DICa
du présent	JH?a
du rhône	bBJ7
du solde	EHh9
du syndicat	IJ@]
du talon	CHh9
du tier	cL<C
du total	><g@
du trésor	aBDN
du trésor public	aBDN
du val	@A;h
du vieux	DCBa
du véhicule	EDf=
dubbel	2wF&
dubbel _ deze	Fc8G
dubbel gefactureerd	?j@6
dubbel verstuurd	EPV4
dubbele	>VSB
duches	DCBc
duda	A@;e
due # april	BM2s
due # february	8JAk
due # jan	FNBa
due # january	GM@i
due # july	IFe:
due # march	=L?l
due :	T:ZC
due : #	@;e?
due : ¤	-AVU
due _ #	0EYa
due _ :	/ZH]
due _ april	BM2s
due _ as	^LI@
due _ completion	GLa?
due _ credit	W@U;
due _ february	5G@o
due _ jan	DM@c
due _ january	FM@j
due _ july	IFe:
due _ march	=L?l
due _ may	I@aJ
due _ payment	dI4a
due _ week	LOa@
due _ you	]4W=
due _ zero	v8B"
due _ ¤	%8Fh
due after	a?L>
due after credit	W@U;
due amount	FJ;c
due at	AJd@
due at the	CMaC
due by	AHBj
due by #	BHEf
due date	LHDa
due date #	9LHn
due date :	3LFt
due date as	^LI@
due dt	IKBa
due from	Y:]7
due from you	Y:]7
due in	BI@b
due jan	aNBC
due jan #	aNBC
due january	<NGh
due january #	<NGh
due may	GLb?
due may #	GLb?
due on	.JQa
due on #	4F@m
due on completion	GLa?
due on receipt	KFa=
due par	GJc;
due rate	:Ek:
due to	VdE4
due today	6:Da
due volte	9j<E
due within	MK9e
due within #	MK9e
due ¤	U:KT
due ¤ #	">Te
due ¤ zero	v8B"
dues	YA7Z
dunmore	@CBc
duplicaat	+Wl"
duplicaat _ uw	<j4<
duplicaat _ verzoek	J6gF
duplicaat op	B2k=
duplicaat op verzoek	J6gF
duplicaat voor	:o-;
duplicaat voor uw	<j4<
duplicado	4fV0
duplicado :	AaE8
duplicado _ a	G<aA
duplicado _ factura	E:j5
duplicado _ recibo	>Dl4
duplicado a	EHb;
duplicado de	A4_Q
duplicado de factura	E:j5
duplicado de recibo	IEh8
duplicado del	@LaE
duplicado del recibo	@LaE
duplicata	-Ii<
duplicata _ facture	CBh4
duplicata _ impayée	JI_:
duplicata _ non	HBb?
duplicata _ pas	4Ea1
duplicata _ vos	Ak58
duplicata de	CCg6
duplicata de facture	CCg6
duplicata facture	B<n*
duplicata facture impayée	JI_:
duplicata facture non	HBb?
duplicata ne	4Ea1
duplicata ne pas	4Ea1
duplicata pour	=p16
duplicata pour vos	Ak58
duplicate	*ln"
duplicate _ your	?g6>
duplicate bill	:^O:
duplicate for	;i3<
duplicate for your	?g6>
duplicate of	?hN1
duplicate original	D=_P
duplicato	%Xs%
duplicato _ bolletta	C?cA
duplicato _ il	4Eg4
duplicato _ non	D<e<
duplicato _ uso	<l2@
duplicato ad	>f;@
duplicato ad uso	>f;@
duplicato di	ICaE
duplicato l'originale	A>g7
duplicato richiesto	4-q3
duplicidad	4t84
duplikat	7ed+
duplikat für	<j6A
dura	?<:j
durante	:B8l
durante #	CJ>b
durata	;A;i
durata _ contratto	GH@_
durata del	GH@_
durata del contratto	GH@_
durata di	CMCb
durch	pR;4
durch _ #	<q.9
durch _ guthaben	V;PA
durch _ mieter	_EE>
durch _ nr	Ec?>
durch _ rechnung	Eb>I
durch _ versicherung	@CQX
durch _ vom	]f/5
durch den	S+]H
durch den mieter	_EE>
durch die	MQ[?
durch die rechnung	Eb>I
durch ihr	a6J:
durch ihr guthaben	V;PA
durch ihre	YL4a
durch ihre versicherung	@CQX
durch rechnung	>r.5
durch rechnung #	Al2;
durch rechnung nr	Ec?>
durch überweisung	S6e)
durchgeführt	_BJ6
durchschlag	?j;7
durchschlag für	?j;7
during	YJ:a
during the	ZK:[
durée	;=Ta
dus	VVR:
dus _ #	6JPa
dus _ over	aC6W
dus _ u	@Kj9
dus niet	wA.7
dus niet over	eI6G
dus nog	DFb@
dus zelf	:ASX
duty	Y82[
duty _ #	aA=K
duty ¤	aA=K
duty ¤ #	aA=K
dwangbevel	984l
dà	GEc>
dès	K1L]
dès #	GE7f
dès _ de	B:f<
dès _ prochaine	<HaG
dès la	;HXY
dès la prochaine	<HaG
dès réception	A?SW
dès réception de	DCaA
débit	n>V)
débit _ #	bE0F
débit _ :	NBb;
débit _ compte	bJ@B
débit _ dpa	hJ8=
débit _ le	kC::
débit _ votre	aHL?
débit a	PHa@
débit de	aHJA
débit de votre	aHL?
débit direct	c>GA
débit du	bJ@B
débit du compte	bJ@B
débit préautorisé	R<f2
débit préautorisé :	CCc>
débit préautorisé dpa	hJ8=
débit préautorisé le	aL@E
débit prévu	fC><
débiter	9Ej>
débiter _ compte	?I^M
débiter votre	?I^M
débiter votre compte	?I^M
débiteron	aJI?
débiteron _ compte	aJI?
débiteron votre	aJI?
débiteron votre compte	aJI?
débiteur	U;MM
débiteur :	^A:G
débiteur _ #	9Ei=
débiteur de	DCc;
débiteur de #	9Ei=
débito	u)a"
débito _ !	@MaF
débito _ :	W:LO
débito _ dado	C?bJ
débito _ no	h>7B
débito _ por	CGaG
débito _ rechazado	AEaC
débito _ vto	aM8I
débito _ y	>Ie@
débito automático	a1]2
débito automático !	@MaF
débito automático :	W:LO
débito automático dado	C?bJ
débito automático no	h>7B
débito automático vto	aM8I
débito automático y	>Ie@
débito en	dAU6
débito rechazado	CGaG
débito rechazado por	CGaG
débité	~?8"
débité :	o<>1
débité _ #	r:A-
débité _ de	dIAC
débité _ la	fI9E
débité _ votre	bFG?
débité de	oD:;
débité de #	fK=E
débité de la	eI;F
débité de votre	bFG?
débité le	dCN7
débité le #	dCN7
débité sur	bEE@
débitée	{3I"
débitée _ #	^DR3
débitée _ le	lJ98
débitée de	oF2:
débitée de #	mF2=
débitée le	?Ih9
débitée le #	?Ih9
débitée à	bF=D
débutera	FNf=
débutera à	GObB
déc	4BFm
décembre	A@6v
décembre #	:G4t
décembre _ la	GGd=
décembre nous	Hd8B
décennale	CBCa
déchet	AECa
décision	=_a0
décision de	CaA?
décision du	KYY?
déclarez	;J9h
décommandé	=8_O
décompte	;DDi
déduction	/9s7
déduction :	@J_D
déduction : #	@J_D
déduction _ #	@J_D
déduction _ votre	?Md>
déduction de	8@l<
déduction de votre	?Md>
déduire	8Co1
déduire :	:Di5
déduit	])n&
déduit :	:Ll;
déduit : #	:Ll;
déduit _ #	2Kp6
déduit _ dû	JDaI
déduit _ la	7>m5
déduit _ reste	KDg>
déduit _ à	KEa6
déduit de	[4f-
déduit de la	7>m5
déduit il	KDg>
déduit il reste	KDg>
déduit net	DEl5
déduit net à	DEl5
déduit reste	SC]8
déduit reste dû	JDaI
déduit solde	W?W?
déduit solde à	=MaH
déduite	T1[F
déduite _ à	9Ni;
déduite de	h???
déduite reste	9Gm7
déduite reste à	9Ni;
défaut	94Tb
défaut _ paiement	E:t0
défaut de	D:q8
défaut de paiement	E:t0
définitif	8:fB
définitive	IEaC
défunt _ #	7MXZ
dégrèvement	-ll"
dégrèvement _ vous	4jFH
dégrèvement partiel	JKd<
dégrèvement total	0~"&
dégrèvement total vous	4jFH
déjà	F/hD
déjà _ #	@D^H
déjà _ :	.Jq7
déjà _ ?	>@UY
déjà _ cette	Z=QC
déjà _ zero	3FlA
déjà déduite	_<X7
déjà payé	48jO
déjà payé ?	E@Ia
déjà prélevé	QGX@
déjà réglé cette	EEaL
déjà réglé zero	3FlA
déjà versé	@Fi7
déjà versé #	AFh9
délai	6FDh
délai _ paiement	FI<c
délai cotisation	KWP@
délai de	@F:i
délai de paiement	FI<c
démarche _ nécessaire	kH99
démarche n'est	oE43
démarche n'est nécessaire	kH99
démission	DVY:
démission datant	DVY:
dépannage	T@[:
départ	0aLR
départ #	AF>d
département	h?=5
dépen	g-a"
dépen nous	a@T;
déplacement	?e9F
déposer	FK8h
déposer votre	HOBa
dépôt	U7TK
dépôt _ garantie	X:QF
dépôt de	X:NJ
dépôt de garantie	X:QF
désactivé	FLaA
désignation	F<Ba
désormai	7BjA
détacher	HDo.
détruire	Fe>>
día #	gHW(
día # ;	PNW?
día # se	HNd?
día _ #	?KP^
día _ ;	PNW?
día _ la	=MYQ
día _ que	dIC;
día _ sus	ME]2
día de	ACaK
día de la	>N[N
día del	bL8L
día en	LEa7
día en sus	ME]2
días	:<Pa
días _ #	DM<e
días _ de	LN@a
días _ factura	KN8g
días _ para	JEf<
días _ se	KHCa
días _ sin	J<l3
días a	GN>c
días de	AJ5k
días fecha	KN8g
días fecha factura	KN8g
días natural	@DG_
días natural para	JEf<
días natural se	NN9g
días para	JK=b
días se	FHh7
días sin	@Ek4
días y	KIb@
dû	M6TT
dû #	*<s@
dû # ¤	*<s@
dû :	WS]-
dû : #	";r?
dû : chf	FBf5
dû : néant	f]/7
dû : zero	lA6;
dû _ #	"9v=
dû _ chf	FBf5
dû _ le	ABe<
dû _ néant	f]/7
dû _ zero	oA3@
dû _ ¤	e=O6
dû chf	TMa:
dû en	=F_F
dû le	;E;f
dû le #	AH<d
dû par	<Ak5
dû par le	ABe<
dû zero	uF-1
dû zero ¤	uF-1
dürfen	?B7i
e	:CKk
e #	<E:p
e # jan	JO?c
e _ #	C=XQ
e _ :	2Q4n
e _ a	0FeE
e _ da	5Ve8
e _ dalla	FX>X
e _ de	ZH@Q
e _ il	<aKK
e _ jan	JO?c
e _ la	9>pA
e _ le	]TT5
e _ non	F>l2
e _ sanzione	GMc1
e _ scusiamo	DXW?
e _ sur	aC@L
e a	6Bl8
e a #	DCj6
e bank	@H]J
e chieda	JHaA
e ci scusiamo	DXW?
e del	IJAb
e del #	IJAb
e genoeg	bNB@
e geïncasseerd	cL<E
e i	ZI=T
e i #	[J?Q
e il	<@@g
e imposte	?C@e
e la	EU[<
e la sanzione	GMc1
e le	FGFa
e mail	9_DM
e mensualité	YNV@
e onorari	aBV3
e poi	UFa;
e poi la	FHbF
e può	KFc=
e rate	LGf<
e saldo	t9,-
e se	MI=c
e semestre	BIBc
e sostituisce	EI^:
e sostituisce il	EbAF
e sostituisce la	H+s?
e spese	AB@d
e termijn	1LEp
e transfer	@L@c
e v	DCHe
e va	?ETU
e versement	AE<i
e échéance	a@W5
e échéance le	a@W5
each	a?PJ
each _ the	BMGa
each _ to	EI>c
each _ you	_K@Q
each and	?L^J
each month	aIDE
ean	C>=l
earlier	9>l9
early	<:eC
early _ charge	D@l3
early termination	E@f8
early termination charge	E@f8
earning	PK^=
earning order	ULY=
easiest	HNc=
easiest _ to	HNc=
easiest way	HNc=
easiest way to	HNc=
east	FEIa
easy	8?Qa
eau	G;5h
eaux	==Bg
eaux du	BBAb
ebill	d,m"
ebill :	J@f4
ebill : paiement	YLL?
ebill _ aktiv	_H<E
ebill _ freigegeben	VG^8
ebill _ lsv	GOaB
ebill _ paiement	YLL?
ebill _ sie	DLbA
ebill dauerfreigabe	_H<E
ebill dauerfreigabe aktiv	_H<E
ebill oder	GOaB
ebill oder lsv	GOaB
ec	[BT+
ec _ bezahlt	iM7>
ec karte	[DP/
ec karte bezahlt	iM7>
ecco	@E;e
echte	INX6
echte factuur	KI[8
economiche	BBIa
ed	BDAc
edificio	8??l
education	a<N<
een	%ALu
een _ die	MHa@
een _ en	DfD>
een _ factuur	EWP0
een _ is	<CWX
een _ jaar	ZK_;
een _ kunt	LIt(
een _ met	?W9b
een _ nota	IGb9
een _ op	FECa
een _ overboek	@Db@
een _ reken	=_>O
een _ tot	G7h:
een _ van	I>YO
een _ voor	@HPY
een _ wordt	<I^Q
een aanman	KL:e
een achterstand	>JZK
een achterstand van	>JZK
een afbetalingsplan	GF?a
een bedrag	?LcC
een besluit	NIa@
een bezwaarschrift	EEl3
een deel	8GRW
een deel van	=Fj5
een domiciliër	IMc>
een dwangbevel	IGAa
een heel	ZK_;
een heel jaar	ZK_;
een incassobureau	KI=a
een jaar	QI=a
een kopie van	FGk4
een kwitantie	;Di;
een machtig	2Bu6
een nieuwe	:n5B
een nieuwe reken	BeE8
een openstaande	EGe8
een overzicht	ES[7
een overzicht van	ES[7
een periodieke	@Db@
een periodieke overboek	@Db@
een reken	A2k<
een tego	h=:B
een tego van	h=:B
een tweede	M;dF
eenpersoonskamer	65Tb
eens	FA9j
eens met	HDBa
eenvoudig	@Gc>
eenvoudig _ ideal	@Gc>
eenvoudig via	@Gc>
eenvoudig via ideal	@Gc>
eerder	@;ZP
eerst	JAd>
eerst _ #	XN[:
eerst _ de	SJY@
eerst af	IF^?
eerst de	LNd<
eerst zelf	>K]L
eerste	T,9e
eerste _ #	]B1T
eerste _ ontvangen	=Ij2
eerste afschrijv	dLB=
eerste halfjaar	HD<a
eerste herinner	>?<f
eerste op	jJ><
eerste op #	lJ@8
eerste termijn	6GfC
eerste termijn ontvangen	=Ij2
eerstvolgende	hGW/
efectivo	X+ZG
efectivo _ #	eA?5
efectivo _ tarjeta	<M8f
efectivo el	bEAA
efectivo el #	cED;
efectivo o	<HXX
efecto	5|C*
efecto _ #	HEdE
efecto _ liquidación	HbF>
efecto _ sanción	IaAD
efecto la	Eh>8
efecto la liquidación	HbF>
efecto la sanción	IaAD
efecto no	Gd=?
efectuado	gC_0
efectuar	EHj3
effectif	IL>b
effective	@LCd
effectué	BId9
effet	?Xa:
effet _ #	DJc@
effet le	EJc>
effet le #	EJc>
effetto	<iC:
effettuare	Oa=Q
effettuare _ pagamento	<dBM
effettuato	lA89
effettui	XY;F
eft	i57O
ehrenmitgli	>p7.
eigen	6Nk:
eigen _ #	;DZJ
eigen _ door	8IH^
eigen _ wlz	aK>G
eigen administratie	=_N;
eigen bijdrage	O9d9
eigen bijdrage wlz	aK>G
eigen reken	1Bo9
eigen risico	@8eF
eigen risico #	;DZJ
eigen risico door	8IH^
eigenaar	:8^]
eigenanteil	H4VT
eigenanteil #	?@:f
eigenanteil # ¤	?@:f
eigenanteil _ #	<Jj8
eigenanteil _ abzug	CIj7
eigenanteil _ ¤	Z>7]
eigenanteil beträgt	=Kf=
eigenanteil beträgt #	=Kf=
eigenanteil nach	CIj7
eigenanteil nach abzug	CIj7
eigenanteil von	<Di8
eigendom	.F[S
eigene	eE:=
eigentum	>BRS
eight	<;8m
ein	F6YY
ein _ auf	;aJF
ein _ befreit	GEc<
ein _ für	RLf6
ein _ gegen	LHi4
ein _ lastschriftmandat	YI8a
ein _ liegt	9B[K
ein _ mandat	PI^?
ein _ nicht	eJ;O
ein _ von	@ANa
ein bitte	cDS3
ein bitte nicht	fJ<A
ein die	ADh:
ein erlagschein	VG[9
ein guthaben	7aSE
ein mandat	NOe;
ein sepa lastschriftmandat	YI8a
ein sepa mandat	PI^?
ein wird	FE;b
einbehalt	r5C,
einbehalt vom	b?G;
einbehalt über	l;?4
einbehalten	~&0"
einbehalten :	dD>=
einbehalten : #	dD>=
einbehalten _ #	a@I8
eind	d?6N
eind _ de	eHC9
eind van	dHA?
eind van de	eHC9
eindafreken	TCe<
eindafreken _ #	@IaR
einde	BC>e
eindigend	aCL>
eindigend _ #	aCL>
eindigend op	aCL>
eindigend op #	aCL>
eindigt	<I@h
eine	:NTT
eine _ abrechnung	@XRF
eine _ der	=;x)
eine _ des	G?d@
eine _ für	A7eE
eine _ lastschriftmandat	DGa=
eine _ rechnung	W_:D
eine _ von	.=gL
eine eigene	eE:=
eine einzugsermächtigung	BKdA
eine kopie	>0w,
eine kündigung	AA=d
eine monat	HI7j
eine nachzahlung	2CiC
eine nachzahlung von	2CiC
eine neue	Bf<B
eine neue rechnung	Hb>G
eine quittung	ALaE
eine sepa	DGa=
eine sepa lastschriftmandat	DGa=
eine verrechnung	?Gi8
eine verrechnung der	DLa>
eine verrechnung mit	EHa@
eine zahlung	VXS5
eine zahlung ist	]Z:K
einem	??YP
einen _ der	FIaB
einen _ erteilt	cH@<
einen _ von	DBg;
einen einziehungsauftrag	aGF=
einen einziehungsauftrag erteilt	bH@>
einen teil der	FIaB
einer	63Pa
einer summe	CL=d
einfacher	7L^U
eingang	IR0g
eingang _ #	e:O7
eingang von	^;S6
eingang von #	^;S6
eingegangen _ #	LG9Y
eingegangen am	LG9Y
eingegangen am #	LG9Y
eingegangen die	C^]1
eingeht	;:_O
eingelangt	=8Ya
eingeleitet	78_P
eingelöst	V<]7
eingelöst rest	W?X<
eingelöster	TLS=
eingelöster _ :	TLS=
eingelöster gutschein	TLS=
eingelöster gutschein :	TLS=
eingereicht	bB@A
eingestellt	7r44
eingestellt das	BaED
eingezogen	jCF=
einhebung	_Z?8
einheit	<@Ce
einheit #	=BHi
einkauf	EF?a
einkommensteuer	<9;l
einkünfte	;?Ae
einmal	[I,f
einreichung	GGcB
eins	HG@^
einschließlich	bB1X
einschreiben	<<=i
einspruch	.Jg@
einspruch _ abgewiesen	A;d@
einspruch _ die	C@RS
einspruch ist	JG:f
einspruch wird	;^HN
einspruch wurde	A;d@
einspruch wurde abgewiesen	A;d@
einzahlung	F:aE
einzahlungsschein	HK?d
einzahlungsschein _ bei	?FBb
einzahlungsschein liegt	?FBb
einzahlungsschein liegt bei	?FBb
einzel	B@Ee
einziehungsauftrag	t+_"
einziehungsauftrag _ haben	bH@>
einziehungsauftrag _ vor	g=:A
einziehungsauftrag erloschen	1:k8
einziehungsauftrag erteilt	bH@>
einziehungsauftrag erteilt haben	bH@>
einziehungsauftrag liegt	g=:A
einziehungsauftrag liegt vor	g=:A
einziehungsauftrag von	fL:=
einzug	o8E8
einzug _ #	VA7U
einzug am	qG;/
einzug am #	aKHA
einzug per	aJEA
einzug von	ELaA
einzug zum	gFC6
einzug zum #	bHF;
einzugsermächtigung	D9l0
einzugsermächtigung _ nicht	>Jn0
einzugsermächtigung _ vor	cI>=
einzugsermächtigung _ wir	PLW9
einzugsermächtigung liegt vor	cI>=
einzuzahlen	6UPN
einzuziehen	SH_4
ejecutivo	H40s
ejemplar	LeV/
ejemplar _ el	<Jh1
ejemplar _ la	>6UR
ejemplar para	-Xa6
ejemplar para el	?0n5
ejemplar para la	>6UR
ejemplo	9r7(
ejemplo _ recibo	CfA4
ejemplo de	;s.+
ejemplo de recibo	CfA4
ejercicio	>G[U
el #	ZN:U
el # %	19eJ
el # de	dP*S
el _ #	[M:R
el _ %	19eJ
el _ :	0CaK
el _ ;	BFcA
el _ a	k5IA
el _ abona	6Dg?
el _ al	@FAb
el _ ante	<=aO
el _ asume	^;T5
el _ automático	@Dj7
el _ cierra	5CCj
el _ como	b@BJ
el _ completo	_BW7
el _ con	EGgA
el _ corre	:Lh@
el _ cuando	2Dm=
el _ cubrió	a:S4
el _ debe	GLe:
el _ deberá	GMaD
el _ del	aK?M
el _ devuelto	dAF3
el _ domiciliado	0Lq?
el _ durante	HJ9a
el _ día	XFa:
el _ el	jR5>
el _ en	?>[R
el _ es	WA4a
el _ está	=K[M
el _ ha	@e=?
el _ la	EJi5
el _ le	;fM6
el _ lo	NcY+
el _ mayo	5Hj;
el _ me	?CbI
el _ mes	:Fj;
el _ mínimo	EBo,
el _ no	bDGH
el _ nos	?>aN
el _ paga	aBP)
el _ para	:YRM
el _ pero	GCe:
el _ que	L;H]
el _ queda	a:[?
el _ quedará	4HbR
el _ recibo	]RN5
el _ sale	aHG5
el _ se	_?<Y
el _ será	T=TM
el _ sigue	CCg;
el _ su	JGgB
el _ tendrá	OOi6
el _ total	UHc(
el _ una	CAf>
el _ ya	S9WK
el _ íntegro	aD:Y
el abono	W>WA
el abono a	FBaA
el administrador	@A?c
el agua	@=T^
el alquiler	]IQ@
el alumno	eFF8
el ampa	a7a*
el anticipo	e:S0
el anticipo cubrió	a:S4
el archivo	J_@G
el ascensor	=?>f
el asegurado	HCf7
el ayuntamiento	bYE+
el ayuntamiento asume	^;T5
el banco	M@]G
el banco a	aLBB
el banco como	gB=?
el banco el	mHA1
el banco en	[JQ;
el banco me	?Dh<
el banco nos	;>_Q
el bizum	IEaB
el bizum no	KHf7
el bono	<GMX
el cargo	Iaa"
el cargo de	HGd<
el cargo por	Cf>4
el casero	>i@1
el cliente	;W]1
el cliente no	8]O:
el cobro de	G]>R
el comedor	XBX.
el comedor de	]EQ4
el comprobante	.=mF
el concepto	GF;c
el conductor	RDW=
el consumo	aY=?
el contrato se	IH?b
el contribuyente	G>b?
el coste	bC>@
el curso lo	JGa:
el de	0Mr5
el de mayo	5Hj;
el depósito	ZFS>
el depósito que	ELaC
el desatasco	TGZ7
el descuento	T2p(
el descuento por	@9m6
el detalle	CD@b
el deudor	CJd>
el dinero	<GAf
el dispositivo	=<l:
el dividendo	ZKT6
el débito	?Hf9
el débito automático	@Je:
el día	iG>A
el día #	kHA7
el día de	>N[N
el empleado	^DJ;
el equipo	;C>f
el expediente	Q_?I
el expediente queda	aFa<
el huésp	QB[<
el impago	G?cC
el importe	^;c)
el importe completo	ZIV;
el importe de	W>[0
el importe en	@KaH
el importe se	aFN=
el importe total	YRW*
el ingreso	BH=f
el justificante	=JXT
el justificante de	=Mg:
el juzgado	aFK=
el lune	WF@T
el mes	AHcB
el mismo	DEaF
el mismo día	FHb@
el paciente	;;u'
el pago	H@^I
el pago ?	KMa=
el pago con	GI|"
el pago de	L=k2
el pago mínimo	EBo,
el pago no	>LcG
el pago por	b<?L
el pago tendrá	OOi6
el plazo	=CEc
el plazo se	GI;e
el portal	?DAd
el precio de	Da?E
el presente	Dc?B
el presupuesto	:8Za
el principal	FDe:
el procedimiento	>@YM
el procedimiento de	GFb>
el propietario	Qa=;
el próximo	SBb6
el próximo recibo	ZER<
el que	XHO>
el recargo	AIcF
el recargo pero	KEa>
el recibo a	hI6F
el recibo de	Z[9R
el recibo del	TAa<
el recibo devuelto	dAF3
el recibo domiciliado	0Lq?
el recibo lo	gG>9
el recibo por	a?;U
el recibo se	?BaP
el recurso	B>o0
el reembolso	>E[N
el reembolso a	ELaB
el reglamento	DDBa
el repartidor	a=F8
el resto	?BZU
el resto del	TFT:
el resto lo	@NZN
el saldo	TOX.
el saldo de	@XNB
el seguro	L8f;
el seguro de	XE[3
el seguro del	aH;K
el sello	F@c=
el servicio	DE9f
el sábado	=F>f
el sábado #	=F>f
el taller	:^KG
el titular	aCP3
el torneo	ESX<
el torneo se	ESX<
el total de	aOJ@
el trabajo	KaA?
el tránsito	G>o5
el usuario	HId8
el vencimiento	JL?a
el último	bCN:
el último día	aM>M
el último mes	EFb?
electric	;:<n
electricidad	8:5k
electricity	88Ci
electricity bill	=?>d
electronic	BLg:
electrónica	9>7l
electrónica _ #	BL8a
electrónica n	GU;a
electrónica n #	GU;a
elektriciteit	@@=f
elektrizitätsabgabe	@>Be
elektro	@?Bd
elemento	;=Dm
elena	7:;m
elettrica	<A_[
elettrico	<Bp0
elettronica	GDaF
elettronica _ a	LKh6
elettronica _ saldare	MMa@
elettronica da	MMa@
elettronica da saldare	MMa@
elettronico	Z@@S
eliminata	8p23
elk	<FEa
elkaar	:G_O
elke	e:CJ
elke maand	lL=7
ella's	XL[@
ella's _ on	XL[@
ella's swimm	XL[@
ella's swimm on	XL[@
elle	76Pb
elle _ jamai	N?PT
elle _ à	=GZV
elle est à	=GZV
elle sera	BFBa
elle vous	>IfC
ello	aJ=N
elphin	ACDe
els	^GW6
else	7IdJ
else _ pay	BNaA
else _ use	AMc?
else please	ALd?
eltern	P>aI
elternbeitrag	Z8ER
elvira	DDDa
eléctrica	ECGa
eléctrico	=FBa
em	ABBb
email	B?TU
embargo _ su	YIS7
embargo de su	YIS7
embrague	>>Be
emergency	==>k
emessa	1XSN
emessa _ #	>?Fc
emessa _ errore	Bk:=
emessa il	<=Ch
emessa il #	>?Fc
emessa per	Bk:=
emessa per errore	Bk:=
emesso _ #	V??U
emesso il	8BDk
emesso il #	:DHi
emesso in	=?d?
emil	;:=o
emisión	7A@m
emisión :	>MGg
emisión : #	>MGg
emisión _ #	>MGg
emisora	8<Na
emisora #	:=O^
emissione	1aWA
emissione :	EJ@c
emissione : #	EJ@c
emissione _ #	CH?e
emitida	7]4W
emitida _ #	:Y:_
emitida _ error	Ie?9
emitida el	Ba;X
emitida el #	Ba;X
emitida por	Ie?9
emitida por error	Ie?9
emitido _ #	V<HM
emitido por	Ee<?
emitió	Cf?A
emitió _ error	Ce@A
emitió por	Ce@A
emitió por error	Ce@A
empaste	?AEg
empfangsschein	44[T
empfänger	<ULP
emplacement	W@@X
empleado	^DJ;
emploi	=fB:
employer	o;K(
employer _ this	eF=A
employer has	dFE8
employer pays	gH;?
employer pays this	dJ>E
employer settl	aI?I
employer settl this	aI?I
employer's	HLa<
employeur	g>O(
employeur _ la	aJDA
employeur ne	BDbA
employeur vous	<MeI
empresa	j6P.
empresa _ de	9H_R
empresa _ ha	^ID@
empresa _ la	aJN>
empresa _ no	=EfF
empresa le	W>TD
empresa no	6Gl?
empresa paga	[KK@
empresa paga la	AOaJ
empresa ya	ZBN=
empresa ya no	=EfF
emprunté	BGJa
emprunté _ #	BGJa
emprunté le	BGJa
emprunté le #	BGJa
en # #	IG7a
en # el	eM<F
en # rechazada	9Fj:
en _ #	p6#R
en _ :	T:YE
en _ ;	?L]P
en _ a	f1:Q
en _ al	aFE=
en _ alquiler	ZJX7
en _ ante	;MaL
en _ app	BF@b
en _ avant	?Dj:
en _ brief	?bO4
en _ ce	UKY;
en _ compte	Ge:Q
en _ concepto	GF;c
en _ cpas	TFV6
en _ cuota	dEE9
en _ d'année	=;[L
en _ daarna	KNaD
en _ december	@KKc
en _ desde	<2Dh
en _ deze	a[<7
en _ días	CBaE
en _ een	E4aL
en _ el	nA;8
en _ empresa	CGaI
en _ en	RD^@
en _ es	fH>;
en _ esta	HZ=]
en _ este	5Ds6
en _ factura	R8NU
en _ faveur	@8^J
en _ fecha	_M:X
en _ fois	Z?=a
en _ hem	@LcB
en _ j	YKP=
en _ junta	AKBb
en _ juzgado	cK?B
en _ la	S<ZF
en _ le	I>aK
en _ merci	3Gq1
en _ met	V=o4
en _ ne	Haa<
en _ niet	>IaR
en _ no	8[SF
en _ nu	Gb@?
en _ o	:GWS
en _ oficina	4>aO
en _ op	cC>=
en _ ou	@MOW
en _ oxxo	JJ?a
en _ pague	;?h?
en _ par	N<WJ
en _ plan	VIS>
en _ plazo	VDe8
en _ rechazada	9Fj:
en _ recibamo	BHd;
en _ recibo	T_E7
en _ refusée	@IBa
en _ siguiente	<Nl8
en _ sin	=c?A
en _ sur	2l69
en _ tarjeta	T@NL
en _ tienda	CD<c
en _ totalidad	QZO.
en _ u	;[LR
en _ un	HJ?_
en _ uw	<6i:
en _ valeur	?j@4
en _ van	;;9l
en _ vece	@B=f
en _ voluntario	HLe<
en _ voor	4FfM
en _ worden	D<_T
en _ y	CK8h
en _ ¤	B_S;
en _ à	eFQ(
en attente	(Zd)
en attente de	7aR0
en beneficio	aFI<
en betaal	>=o8
en betaal met	F=k8
en caja	d4Z/
en cas	9:ZR
en cas de	=<ZP
en caso de	CGaE
en charge	X:RH
en charge cpas	TFV6
en charge en	cE;G
en charge la	XKQ8
en charge par	G<UR
en charge refusée	@IBa
en charge à	nI;-
en cour	_4MG
en cour d'année	=;[L
en cualquier	?@SW
en cualquier oficina	JNaA
en cualquier oxxo	JJ?a
en cuanto	BHd;
en cuanto recibamo	BHd;
en cuenta	rTH)
en cuenta #	jLD4
en cuenta :	eLA>
en cuenta el	fHQ5
en cuenta es	aIEA
en cuenta esta	HZ=]
en cuenta este	5Ds6
en cuenta la	]DQ>
en dan	CM?d
en de	5T/o
en demeure	9:TQ
en demeure de	FI:f
en deux	HH>c
en deux fois	KM?a
en deze	<Y_5
en deze brief	?bO4
en die	FF<d
en dient	@IcD
en dos	a<IH
en dos plazo	_Ba1
en déduction	:?g?
en efectivo	d3^/
en efectivo el	cED;
en efectivo o	DJj/
en el	>6Gm
en el alquiler	ZJX7
en el banco	2DYT
en el concepto	GF;c
en el juzgado	cK?B
en enero	aD?I
en es	mBB8
en es #	mBB8
en especie	Gc@<
en espèc	f>P<
en espèc j	YKP=
en este	=<k=
en fin	YKU@
en fin de	YKU@
en garantía	ZSN+
en garantía sin	=c?A
en geen	La1W
en het	AE?b
en hoeft	Xa<<
en hoeft deze	Ta=<
en julio	;Mf>
en junta	<aAH
en kunt	HaF=
en la app	BF@b
en la factura	^=W8
en la fecha	_M:X
en la junta	AKBb
en la oficina	:AgD
en la tarjeta	iE<G
en la web	aK@R
en ligne	N=aA
en ligne de	cNA9
en ligne par	FMf9
en los próximo	XK>V
en línea	GDBa
en mano	THX;
en mayo	HH^?
en met	NC>_
en met #	+I7y
en metálico	jC@6
en moet	<;aH
en nature	CdD:
en notre	/8aL
en notre faveur	/8aL
en nuestra	8?^S
en nómina	o:A-
en ordre	aD7F
en otro	?d?;
en pago	iC<5
en papel	@4Bi
en período	HLe<
en período voluntario	HLe<
en prélèvement	J@d3
en quatre	VI>W
en recepción	]>BS
en recouvrement	@c8J
en rede	WDW<
en rede de	WDW<
en règlement	W9Q:
en règlement de	W9Q:
en signant	EKe=
en signant ce	EKe=
en souffrance	9<QZ
en su	UO[/
en su cuenta	^?W/
en su plan	VIS>
en su tarjeta	C@ZU
en su totalidad	QZO.
en sus	KBc-
en sus pago	ME]2
en suspenso	@LYT
en tenir	Ge:Q
en tenir compte	Ge:Q
en tienda	5IHf
en tienda de	;JTY
en totalité	QeK%
en totalité par	gF7B
en tres	SH6f
en troi	KC5k
en troi fois	OE9e
en tu	hK?@
en u	5IhB
en un	=FJ_
en une	bJ<O
en une fois	cK>K
en ventanilla	O9b9
en ventanilla o	ALb@
en vervalt	@a>N
en voor	J=YO
en vraagt	GNf9
en worden	F_J8
en wordt	6IIf
en ¤	8M^U
en ¤ #	8M^U
encaissement	e8Y"
encaissement _ #	_JJ;
encaissement le	_JJ;
encaissement le #	_JJ;
encaisseron	_I@G
encaisseron #	cI@>
encaissé	z%L"
encaissé _ #	b;8E
encaissé dossier	m628
encaissé le	b;8E
encaissé le #	b;8E
encaissée	]&c-
enclos	B9@h
encore	+6a]
encore #	@AaC
encore # ¤	CCk7
encore _ domiciliation	KLa?
encore _ ¤	CCk7
encore de	JKc<
encore de domiciliation	KLa?
encore à	6GaU
encuentra	nF-R
end	G@>h
end _ the	[JW@
end of the	[JW@
endbetrag	3^HH
endbetrag zero	>l4<
ende	Z<HS
ende der	a?CP
ende januar	MM@_
ended	3^k-
ended # april	FHFa
ended _ #	?IcA
ended _ april	FHFa
ended _ month	MGi5
endet	?A:h
endete	22o7
endete _ #	22o7
endete am	22o7
endete am #	22o7
ending # :	AL;f
ending # and	LI^@
ending # declin	ABk*
ending # on	R]:D
ending # was	:IYU
ending _ #	aH]4
ending _ :	AL;f
ending _ and	LI^@
ending _ declin	ABk*
ending _ on	R]:D
ending _ was	:IYU
ending in	aI_/
ending in #	aI_/
ends	2>?r
ends #	@F;h
ends _ #	?IId
ends on	=ECg
ends on #	?IId
endziffern	SGY@
endziffern #	SGY@
ene	K>JV
ene #	RA:S
ene # #	>EHh
ene _ #	>EHh
energia	;:7n
energia _ #	FD?c
energie	<8Gi
energiebelast	77bH
energy	62Jk
energía	;>;i
enero	M=Ea
enero #	7B:o
enero ;	TMZ@
enero _ #	NC8]
enero _ el	RE@V
enero a	ALKb
enero de	OG;]
enero de #	OG;]
enero el	KNe<
enero se	dND>
enero y	KG?a
enfant	>W6[
enfant :	;:Aj
enforcement	?F<i
engineer	Z6:X
engineer ltd	gJ:;
english	=@=h
enkel	JW>[
enough for	8GeD
enpav	FDBa
enpav #	FDBa
enpav # %	FDBa
enpav _ %	FDBa
enregistré	P5a;
enregistré _ ce	RES>
enregistré pour	RES>
enregistré pour ce	RES>
enregistrée	SkF"
enregistrée _ #	Y[<<
enregistrée _ expiré	ANh;
enregistrée a	SL[:
enregistrée a expiré	ANh;
enregistrée dans	]^;C
enregistrée expirée	=@fE
enregistrée le	Y[<<
enregistrée le #	Y[<<
enroll	L7^D
enroll _ autopay	R@b5
enroll in	V9a<
enroll in autopay	R@b5
enroll today	EKd<
enrollment	8HcL
ensuite	F6=h
entbindet	KGg8
ente	A9:j
ente creditore	D?@d
enter	BJFe
entera	aCG>
entfallen	H>]L
entfällt	4la4
enthalten	U/d=
enthalten _ an	WGS?
enthalten rechnung	WGS?
enthalten rechnung an	WGS?
enthaltene	3A4o
entidad	K2UV
entidad _ el	aI?F
entidad atenderá	aI?F
entidad atenderá el	aI?F
entidad colaboradora	;9]M
entire	G]<M
entire balance	H]=L
entitlement _ #	EHHa
entièrement	aD8P
entlassung	O>OX
entlassung #	BHIb
entnommen	q4,3
entonc	?<MZ
entonc no	ABBa
entrada	3>8q
entrada de	BEGa
entrance	EDBa
entrate	9C]V
entraîne	A?Cd
entre	8?_R
entre _ #	8LGj
entre el	8LGj
entre el #	8LGj
entre temp	MBaG
entrega :	8N<j
entrega _ cuenta	VGZ;
entrega a	VGZ;
entrega a cuenta	VGZ;
entrega de	TH[8
entregada _ #	<L^P
entregado	C>gA
entregado #	[C-N
entregado # :	iG2;
entregado :	aL>G
entregado : #	aL>G
entregado _ #	RG8T
entregado _ :	iG2;
entregar en	KM^@
entregue	cHB?
entreprise	PEa=
entreprise _ paie	PEa=
entretien	5>?i
entri	AGId
entrichten	6AcI
entrichtet	i8O9
entro	0=Sg
entro #	?DQY
entro _ #	-CZZ
entro _ scadenza	KHh8
entro il	'B]W
entro il #	'DaT
entro la	?Cn3
entro la scadenza	KHh8
entro venerdì #	IMCa
entry	=O@c
entry fee	Gb3b
entschieden	@AeM
entstehen	UZ.W
entstehen _ kosten	]U8<
entstehen keine	]U8<
entstehen keine kosten	]U8<
entwurf	6y0,
entwurf _ nicht	Ff;9
entwurf noch	Ek57
entwurf noch nicht	Ff;9
envelope	:@6l
enviado	?eP4
enviado por	9n2A
enviamo	:QaN
enviamo la	<=dI
enviaremo	7_O;
environmental	8:>f
envoi	2G9k
envoyer	iCJ2
envoyer _ chèque	cH=E
envoyer de	fF:B
envoyer de chèque	cH=E
envoyez	?Ao1
envoyez la	HGd<
envoyé	=Y8^
envoyée	@Ta.
envoyée _ erreur	AZS6
envoyée _ votre	IBe9
envoyée par	AZS6
envoyée par erreur	AZS6
envoyée à	IBe9
envoyée à votre	IBe9
envíeno	1Ho9
envío	1]SU
envío _ ¤	8?i:
envío zero	8?i:
envío zero ¤	8?i:
equal	PJ5d
equipo	9C:i
equivoqué	EgB5
equivoqué _ cliente	EgB5
equivoqué de	EgB5
equivoqué de cliente	EgB5
er	NO7c
er _ #	HE<f
er _ :	<MDb
er _ de	dL=C
er _ einen	IDb>
er _ geen	aQG.
er _ niet	i_*<
er _ nog	EcKG
er _ ¤	.AnN
er avril	fHD=
er blijft	JEb5
er blijft niet	iG2D
er février #	?KDc
er geen	RIa>
er is	aDP@
er is niet	:WQ?
er janvier	CJEb
er juillet	DKEa
er karte	a>S3
er komt	JaG?
er mai	EL:g
er nog	?K[J
er op	bJ7Q
er op de	eL==
er staan	?KZK
er staat	cL2G
er staat niet	fO45
er trimestre	?LBd
er trimestre #	DMDa
er versement	;LJf
er zijn	<[JV
era	,a7a
era per	=^>K
eredi	W>JU
erelid	Ea>@
erelid _ van	Ea>@
erelid vrijgesteld	Ea>@
erelid vrijgesteld van	Ea>@
erf	CCFd
erf #	CCFd
erfolgt	w/5F
erfolgt _ #	_L@P
erfolgt _ mit	bLAC
erfolgt am	aLEA
erfolgt am #	aLEA
erfolgt automatisch	aL@F
erfolgt direkt	bLAC
erfolgt direkt mit	bLAC
erfolgt erst	CIa@
erfolgt per	_IC?
erforderlich	aRI1
ergibt	U<QM
ergibt _ für	XCT>
ergibt sich	U<QM
ergibt sich für	XCT>
erhalt	FI9f
erhalten	cFK=
erhalten #	VD*V
erhalten :	OA7e
erhalten : #	_@;V
erhalten _ #	o=5G
erhalten _ bitte	CMc?
erhalten _ nach	>Ji8
erhalten _ neue	Lb?E
erhalten am	@Hn'
erhalten eine	Lb?E
erhalten eine neue	Lb?E
erhalten rest	?Jb>
erhalten sie nach	>Ji8
erhoben werden	KKaA
erhält	UEc3
erhöht	7aDK
erhöht beförderungsentgelt	9]PD
erinnerung	=<.q
erlagschein	W>WC
erlagschein _ bei	AGe7
erlagschein liegt	AGe7
erlagschein liegt bei	AGe7
erlassen	*{c"
erlassen die	I6l9
erlauben	PB<a
erlauben uns	VG@S
erledigt	lZ5'
erloschen	*Sq,
erloschen _ überweisen	KLd>
erloschen bitte	KLd>
erloschen bitte überweisen	KLd>
erläuterungen	A<Cd
ermächtige	CKc?
ermächtige die	FKb@
ermächtigung	XGW>
erneuert	=<Cd
erneute	?j5E
erogazione	<j66
erogazione liberale	<j66
errato	FHb:
errato _ non	FHb:
erreichbar	HAAc
erreur	4w5?
erreur _ de	GaDE
erreur de	;b9[
erreur merci	GaDE
erreur merci de	GaDE
erreur à	CS[:
error	-w?6
error _ disregard	HaDA
error _ la	FcB>
error _ lectura	F=g6
error de	F=g6
error de lectura	F=g6
error en	GZO;
error no	Ce?A
error please	Gf?:
error puede	L^F@
error rogamo	K_D@
errore	9lP,
errore _ prega	N]J?
errore si	N]J?
errore si prega	N]J?
ersatz	42k:
ersetzt	*Tt'
ersetzt _ #	B6n3
ersetzt _ bescheid	G:d?
ersetzt _ rechnung	=]a0
ersetzt _ vom	GGa@
ersetzt den	G:d?
ersetzt den bescheid	G:d?
ersetzt die	C4o5
ersetzt die rechnung	F8g>
ersetzt durch	0|"/
ersetzt durch rechnung	@p06
ersetzt rechnung	E9e<
ersetzt rechnung #	E9e<
ersetzt unsere	E<dD
ersetzt unsere rechnung	I>aG
erst	8;t9
erst _ #	D@c@
erst _ der	BGd@
erst _ wenn	CHf;
erst ab	BIk3
erst ab der	EIg5
erstatten	B=PU
erstattet _ die	HHdB
erstattet ihnen	?;m9
erstattet ihnen die	HHdB
erstattet sie	aBD9
erstattung	6DbB
erstattung _ ihre	@CQX
erstattung durch	?BCc
erstattung durch ihre	@CQX
erstbeitrag	EKe6
erste	VG;[
erste _ :	CN<e
erste abbuchung	dI@<
erste miete	CN<e
erste miete :	CN<e
erstellt	6SC]
ersten	AG?f
erstmal	_MI@
ersuchen	BKCa
erteilen	7HgF
erteilen _ uns	<Jh>
erteilen sie	<Jh>
erteilen sie uns	<Jh>
erteilt	]M>P
erteilt _ buchen	QMY:
erteilt haben	]HO:
erteilt haben buchen	?NeA
erteiltem	;JI]
erteilter	NJ[>
erteilung	DGa=
erteilung _ sepa	DGa=
erteilung eine	DGa=
erteilung eine sepa	DGa=
erwarten	@MCc
erzwingungshaft	LK@a
erzwingungshaft _ werden	LK@a
erzwingungshaft angeordnet	LK@a
erzwingungshaft angeordnet werden	LK@a
es	XG=[
es #	d<Q;
es # #	[E3M
es _ #	P>UO
es _ :	>LXU
es _ ab	DIAa
es _ als	I@MY
es _ cobro	=aW4
es _ como	E>QX
es _ de	>f:T
es _ dem	GLc?
es _ der	>0^U
es _ ein	SJY>
es _ factura	:e9R
es _ informativo	Ne8=
es _ justificante	g9<?
es _ keine	jI-@
es _ nicht	yL"5
es _ noch	%<w3
es _ nur	I@_G
es _ para	O:a3
es _ sie	@H?d
es _ ¤	?Cg@
es automático	[;X6
es bestehen	_9S1
es besteht	HJf6
es bitte	G?J[
es bitte als	I@MY
es bleiben	?Md>
es bleiben #	?Md>
es bleibt	f@A?
es bleibt nicht	lA1I
es de	J=Ac
es de #	0FRa
es el	K@YU
es entstehen	9k?8
es fehlen	3;cH
es fehlen #	5?aO
es gilt	8SVH
es gilt der	=0[W
es ihnen	aF>N
es ist	mD<=
es ist keine	]H=D
es ist nicht	nQ.5
es liegt	KI:d
es mit	GLc?
es mit dem	GLc?
es necesario	ab2>
es solo	Zd04
es solo informativo	Ig:@
es suya	AOaJ
es suya :	AOaJ
es un	Y[H:
es un cobro	IbA;
es un justificante	g9<?
es una	F_9N
es una factura	Fm=8
es verbleibt	XGV@
es válida	EZO:
es válido	]?6a
esa	EGAd
esa fecha	EGAd
esame	?Q]7
esaurito	5<k7
esclusa	9Fi7
escluso	8BcS
escolaridad	8?aa
escompte	"&u?
escompte _ accordé	JEe:
escompte n'est	JEe:
escompte n'est accordé	JEe:
escompte zero	%)z(
escrito	JL>c
escritura	<=Bi
escritura de	<=Bi
escrow	Z;PF
escrow account	XFN:
escuela	Z97Y
escuela de	Z@:U
ese	:>6n
ese _ se	ELaJ
esecutivo	A?9l
esecutivo _ #	BGGa
esecuzione	?^:J
eseguita	d@6G
eseguito	5KDl
eseguito _ #	K;2j
eseguito il	Y<5a
eseguito il #	Y<5a
esempio	>g;8
esempio _ bolletta	>g;8
esempio di	>g;8
esempio di bolletta	>g;8
esente	Oik"
esente ticket	m+F4
esente zero	02n8
esenti	BBi7
esenzione	P9]G
esigibile	5%}I
esonero	B[M=
esonero _ :	B[M=
especial	BaN2
especie	Gc@<
espera	<CVW
espèc	i;N;
espèc #	_G=F
espèc _ #	pA85
espèc _ comptoir	RI_3
espèc _ de	CLaA
espèc _ mott	YKP=
espèc au comptoir	RI_3
espèc j	YKP=
espèc j mott	YKP=
essensgeld	Z9FT
essensgeld _ vom	aIB?
essensgeld september	SG]6
essere	28cO
essere _ in	LJe:
essere pagato	HKh8
est _ #	AG9g
est _ au	P;4k
est _ dans	aL<S
est _ de	K7aA
est _ depui	BHBa
est _ directement	hK@=
est _ en	>>O]
est _ et	fF0T
est _ jour	iI89
est _ jusqu'au	bJC@
est _ l'indemnité	CXY;
est _ la	:W_>
est _ le	*2ia
est _ objet	Cf?;
est _ par	UaI#
est _ parvenu	aGI;
est _ payer	]?[)
est _ pour	P4VR
est _ régler	<Ig@
est _ sans	@]U8
est _ sur	fJE7
est _ votre	9CMa
est _ vous	DCd?
est _ à	=SUM
est acceptée	Ec9C
est annulé	AhD2
est annulée	1=aS
est bien parvenu	aGI;
est calculée	FJ?b
est couvert	hC9=
est créditeur	i<9F
est de #	EK@a
est donc	>Jj7
est débiteur	9Ej7
est débiteur de	9Ej7
est débitée	mF>.
est déjà	TG7V
est désormai	8EgF
est expirée	;Fh<
est facturée	G>k3
est le	@@^L
est ouvert	GC;f
est parti	;[@Y
est passé	fI:>
est payé	>a=P
est pour	6Hg>
est pour vous	6Hg>
est prélevée	gI>?
est prélevée en	aLCE
est rejetée	D8g;
est resté	AIc<
est revenu	BJaC
est réglée	fL>C
est résilié	LGaB
est sans	@_GD
est sans objet	Cf?;
est soldé	iA99
est soldée	_?7W
est suspendue	<FUS
est transmise	B?aF
est un	ag-B
est une	G4aP
est versé	CAd?
est à	A:fI
est à jour	iI89
est à la	;LdA
est à payer	8Aq6
est à régler	<Ig@
est à votre	:DO[
esta	Z]E;
esta _ :	]GS1
esta _ a	DFbK
esta _ anula	F@cF
esta _ aún	>=j8
esta _ como	DD=c
esta _ de	XTM4
esta _ directamente	bG?D
esta _ el	<>dL
esta _ en	?G5k
esta _ está	bJ?J
esta _ ha	IbCH
esta _ la	bGH:
esta _ no	8MI]
esta _ para	E7cE
esta _ sustituye	><i>
esta _ ya	d[7:
esta boleta	W<a3
esta boleta ya	cF<D
esta carta	<T@c
esta carta de	AWW8
esta consulta	;aN4
esta cuenta	>fG7
esta deuda	FM[>
esta factura	eGEH
esta factura :	]GS1
esta factura anula	F@cF
esta factura está	bJ?J
esta factura ha	IbCH
esta factura no	:6Nb
esta factura se	fI1P
esta factura sustituye	><i>
esta parte	F7e@
esta parte para	F7e@
esta vez	<QZG
estacionar	BE>g
estacionar en	BE>g
estado	SRa0
estado :	TW]"
estado : anulada	Ae<J
estado : cancelada	^S46
estado _ anulada	Ae<J
estado _ cancelada	^S46
estado _ cuenta	69Bh
estado _ la	a?F:
estado _ recibo	[CM9
estado de	T2@b
estado de cuenta	69Bh
estado de la	a?F:
estado del	TfC2
estado del recibo	[CM9
estancia _ cargo	MK_1
estancia a	MK_1
estancia a cargo	MK_1
estar	;F7h
estar _ el	?G8j
estat	B?De
estate _ no	Ab@?
estate has	aAT;
estate of	EABe
estatu	@VA[
este	U]S1
este _ :	NA7e
este _ ;	kA;2
este _ a	D:VY
este _ ante	KLa?
este _ anula	D@aE
este _ de	_>EL
este _ es	aa/6
este _ fue	Oa<@
este _ la	<HQX
este _ le	ABdA
este _ no	77hN
este _ por	9gH2
este _ se	kN9?
este _ ya	@d8O
este aviso	,Xn1
este comprobante	LaEC
este cupón	DHcA
este documento	n6@B
este documento es	j5:<
este documento no	ZRM5
este extracto	aLO@
este importe	KWV/
este mes no	cHK>
este papel	>k3>
este periodo	DZ:S
este páguelo	;MbL
este recibo	TYQ"
este recibo a	HA]@
este recibo anula	D@aE
este recibo fue	Oa<@
este recibo no	B>aS
este recibo se	dP?C
este trimestre	a>I4
esterilización	O>Dd
estg	HJ>b
estg :	HJ>b
estg : #	HJ>b
estg _ #	HJ>b
estima	HV_4
estimada	7KaH
estimada _ :	HBAg
estimada sra	F?Bb
estimado	7a4c
estimado :	JZT>
estimado _ #	9=a_
estimado _ :	G[;W
estimado cliente	EABa
estimado socio	[AU:
estimado socio :	[AU:
estimat	1=]T
estimat bill	GQd5
estimat tax	G?<h
estimate	5lM8
estimate for	CS;^
estimate of	EOc:
estimate only	DdC<
estimée	<X_5
estingue	5BYV
estinto	N^Q;
estinto addebito	=?e?
esto	[j:0
esto _ es	KcF=
esto es	^a<7
esto no	KcF=
esto no es	KcF=
estrato	>D?h
estrato #	>D?h
estratto	6KAc
estratto conto	:WTS
estudiante	CBIa
estudio	A;<i
está	Y<Z@
está _ corriente	]CP&
está _ el	0A[^
está _ pagado	eO?<
está al	[BU%
está al corriente	]CP&
está cobrada	UBS;
está domiciliada	aKGF
está en	SI7]
está pagada	aIL9
está pagado	bDJ.
están	S0]:
están abonada	RAX9
estándar	BICb
esté	]F?Q
et	H@Pa
et #	ED:i
et _ #	ZE<T
et _ :	5K[W
et _ avenu	EcA;
et _ avenue	Gc@G
et _ bientôt	CI=b
et _ celui	K>aH
et _ de	VV@Q
et _ dossier	aD:L
et _ la	V8cB
et _ le	:FaN
et _ les	CIi7
et _ par	Je;H
et _ pensez	DCk5
et _ reconnaissance	AAj:
et _ renvoyer	FNaD
et _ un	KLi1
et _ une	GZU7
et _ à	1NnI
et charg	bJ=B
et de	:7Am
et gagnez	?JVQ
et gagnez #	?LE_
et joignez	LLg9
et la	[5GP
et le	[T@J
et le dossier	aD:L
et les	TF>[
et ne	HCg=
et non	;qB2
et non avenu	EcA;
et non avenue	Gc@G
et non une	GZU7
et nous	SD8a
et remplace	G3rA
et remplace celui	K>aH
et remplace la	I8lD
et remplacée	LaBH
et remplacée par	LaBH
et sans	A>Ab
et se	=MXW
et signer	BNd?
et votre	@IZR
et vous	Za9D
et à	CEcG
et à bientôt	CI=b
et à renvoyer	FNaD
eu	8f@C
eu lieu	8f@C
euer	FDCa
eur #	9Hu;
eur # by	EMKa
eur :	aJ<M
eur : #	<LEg
eur _ #	c9,J
eur _ am	?L8h
eur _ bei	XJR=
eur _ bis	FM6k
eur _ by	EMKa
eur _ plus	IJi7
eur _ wir	dW<2
eur _ zahlen	FMBa
eur au	IJi7
eur au plus	IJi7
eur fällig	;J5l
eur fällig am	?L8h
eur tag	XJR=
eur tag bei	XJR=
eur zahlbar	IO6j
eur zahlbar bis	JO7i
eur zero	sE,C
eur zu	EMCa
eur zum	lG;5
eure	D@Ad
euren	aF?F
euro	IBFa
euro #	3@;u
euro :	=[AS
euro : #	CJDc
euro _ #	bD5J
euro _ il	@[BR
euro _ paga	@IaA
euro bij	FAc>
euro bitte	FMc?
euro che	LbH8
euro da	@E9g
euro in	XKW>
euro non	@c=F
euro voor	WL]8
européenne	fF>=
européenne active	bH@@
even	=4N_
even _ ?	@J[L
even _ you	NOc=
even if	LIl4
even if the	MIe:
even if you	NOc=
evening	@EDe
event	FLIa
every	@CW[
everyone	4EjF
everyone _ please	ALd?
everyone else	5Im<
everyone else please	ALd?
everyth	GJ:i
evita	L>e@
evita el	L>e@
evite	8BV^
exam	6=Ik
examen	92UT
examination	<??h
example	279r
except	[F@S
exception	LE@a
exces	S:A]
exces _ by	=JXK
exces payable	=JXK
exces payable by	=JXK
excluido	7=n2
excluido de	7=n2
excursión	GV?T
excus	@l71
executor	6hG8
exemplaar	5t5,
exemplaire	Ep.6
exemplaire _ conserver	?d>?
exemplaire pour	YX?@
exemplaire à	:_:K
exemplaire à conserver	?d>?
exemple	?i85
exemple _ facture	?i85
exemple de	?i85
exemple de facture	?i85
exempt	-aX<
exempt _ n	9fA:
exempt clas	9fA:
exempt clas n	9fA:
exempt from	9aa8
exemption	6<Ua
exención	?>h9
exención denegada	C?e<
exento	+sP+
exento _ cuota	EaC@
exento de	:jK4
exento de cuota	EaC@
exercice	==<m
exercice #	EIBe
exhaust	0@r5
exige	;CQV
exige _ la	DBg:
exigibl	FcF=
exigible	8Im9
exigible _ #	a;:K
exigible au	DJCa
exigible le	S1*Z
exigible le #	a=?H
exigirá	H^9T
exime	<9k8
exime del	EAc@
exit	1DU]
exonération	DVa:
exonéré	%uW%
exonéré _ droit	=_L=
exonéré des	=_L=
exonéré des droit	=_L=
expect	@KHa
expediente	Ai3C
expediente #	@<Gh
expediente _ #	C@De
expediente _ cerrado	aFa<
expediente queda	aFa<
expediente queda cerrado	aFa<
expediente sancionador	?f?;
expens	[@NE
expens cover	]FR7
expensa	F@Nd
expir	#9_g
expir #	9FeC
expir # #	;Ff@
expir _ #	2FaU
expir and	GIa@
expir on	>LEc
expir on #	>LEc
expire	?I9f
expiry	CHAa
expiré	AMi9
expirée	(4})
expirée _ #	?Hf>
explain	>[>Y
expte	=DGe
expte #	=DGe
expédition	>L[L
expédition _ réception	DCaA
expédition dès	B:f;
expédition dès réception	DCaA
expédié	:Ig7
extension	=C?d
extinguida	Wa=7
extinguida por	Wa=7
extornado	6r;0
extornado #	7m=3
extornado # #	7m=3
extornado _ #	7m=3
extourne	*~-"
extourné	.x4,
extournée	.~5"
extournée _ #	2p93
extournée le	2p93
extournée le #	2p93
extra	"5i^
extra _ op	HGc<
extra bijdrage	ADCb
extraction	FEJc
extrait	7C8o
extraordinaria	?A?c
exécutoire	<?PZ
exécutoire _ #	CGLa
exécutoire le	@FKd
exécutoire le #	CGLa
f	;OSV
f #	8WYL
f # a	[e;8
f # da	DFj3
f :	a@U;
f _ #	@PK]
f _ a	[e;8
f _ da	>Do0
f cfa	FJEa
fa #	@TIW
fa # #	@TIW
fa _ #	@TIW
fabbri	DADc
fabio	A>Ce
fabrieksgarantie	W@U=
fabrieksgarantie _ gaat	W@U=
fabrieksgarantie reken	W@U=
fabrieksgarantie reken gaat	W@U=
fac	9r:1
fac simile	9r:1
faccia	Z;OE
faccia bonifici	lB5<
faccia il	QGU=
faccia il bonifico	QGU=
faccia un	AJaM
faccia un bonifico	AJaM
facciamo	LMc?
facciamo _ in	LMc?
facciamo addebiti	LMc?
facciamo addebiti in	LMc?
faccio	CeB:
face	@BFa
fachada	@DE^
facsimile	5t8.
factor	98bO
factur	=HbM
factura #	%@Aq
factura # #	5HL_
factura :	fAM+
factura _ #	?V+f
factura _ :	7;^O
factura _ a	GLc4
factura _ abono	8x1%
factura _ cargo	Q8Z3
factura _ con	n;44
factura _ de	N2l1
factura _ del	:[a=
factura _ domiciliada	bL?J
factura _ el	97gA
factura _ en	Ai9<
factura _ está	TF[@
factura _ gracia	]FH>
factura _ ha	eI;H
factura _ la	TBa3
factura _ no	YX9;
factura _ paga	aN?K
factura _ pagó	O=_8
factura _ por	:m=:
factura _ que	>]T<
factura _ r	Ki7H
factura _ sido	IbCH
factura _ sigue	FCc>
factura _ sin	Gc=F
factura _ total	EFh:
factura _ º	Id>=
factura a	DdJ>
factura a #	4d.T
factura a cargo	Q8Z3
factura al	kA5>
factura anterior	'?|3
factura anterior gracia	7IhK
factura anula	F@cF
factura anulada	Uo"6
factura anulada no	^K9C
factura cancelada	k875
factura de	Oe)T
factura de abono	8x1%
factura definitiva	::n2
factura del	A_<M
factura del #	A_<M
factura electrónica	=:9h
factura en	;DPa
factura en el	KI?^
factura es	WCQ=
factura está	eI=G
factura está domiciliada	bL?J
factura ha	IbCH
factura ha sido	IbCH
factura la paga	aN?K
factura le	C^L;
factura n	BW:T
factura n º	Id>=
factura no	9=T]
factura no está	HGaB
factura no se	9HiH
factura pagada	lEC+
factura pagadera	-=s/
factura pagadera el	-=s/
factura pendiente	IDa@
factura por	5@f0
factura proforma	9|"1
factura proforma no	@cAE
factura proforma sin	Jb?I
factura que	>ZKL
factura que sigue	FCc>
factura rectificativa	4a]%
factura rectificativa :	HDe;
factura rectificativa por	:q5<
factura rectificativa r	Ki7H
factura rectificativa total	EFh:
factura saldada	r>-3
factura se ha	eI;H
factura se pagó	O=_8
factura siguiente	C@VQ
factura sin	H^K?
factura sustituye	><i>
factura sustituye a	><i>
facturado	]C.[
facturado a	hE::
facturatie	CZ<R
facturation	7ND]
facture #	)B5r
facture # #	:RDa
facture # du	@>Df
facture :	Q9=b
facture ?	8?YT
facture _ #	=N4k
facture _ acquittée	09o8
facture _ annulée	5m@G
facture _ de	=>hI
facture _ du	@>Cf
facture _ due	BIk7
facture _ en	hI7A
facture _ est	dF<H
facture _ et	EEo3
facture _ forma	>n99
facture _ impayée	>Bk3
facture _ la	;@g;
facture _ le	?bY8
facture _ merci	3Jm@
facture _ ne	Ua>I
facture _ nous	?L^O
facture _ nouveau	K>cI
facture _ objet	IaD=
facture _ par	ad=,
facture _ pas	IMb7
facture _ payer	E9l:
facture _ payée	hB;:
facture _ prélevée	aIF@
facture _ réglée	bLGC
facture _ sans	FcG?
facture _ soldée	T<]M
facture _ votre	aCI:
facture _ vous	HD_@
facture _ à	O8[G
facture _ été	GXT=
facture a	FaR;
facture a été	GXT=
facture acquittée	~;%"
facture adressée	k>63
facture annule	JCaH
facture annule et	JCaH
facture annulée	7t48
facture annulée ne	?fCN
facture ci	=DaQ
facture d'acompte	?B?b
facture d'avoir	:n30
facture d'eau	Ge=>
facture de	96]a
facture de #	RL<a
facture du	.T<e
facture du #	/U7e
facture définitive	IEaC
facture est annulée	5m@G
facture est à	AIaH
facture estimée	<X_5
facture impayée	JI_:
facture merci	a=PB
facture merci de	=>hI
facture n'est	JDe7
facture n'est pas	JDe7
facture non	-5s@
facture non acquittée	09o8
facture payable	TEa7
facture payable par	TEa7
facture payée	^@FF
facture payée par	a@?I
facture pro	>n99
facture pro forma	>n99
facture précédente	%<_a
facture précédente merci	3Jm@
facture précédente nous	?MbH
facture rectificative	=Bo/
facture rectificative à	CIa?
facture restant	LFc>
facture reste	8KNY
facture reste due	BLf>
facture reste à	@MGa
facture restée	KG^@
facture restée impayée	KG^@
facture réglée	qE-6
facture sans	HcB;
facture sans objet	IaD=
facture sera	eHA<
facture sera prélevée	aIF@
facture soldée	;f<E
facture soldée par	;f<E
facture supprimée	9p30
facture à	M3l%
facture à payer	E9l:
facturen	;AGa
facturé #	N@US
facturé _ #	?Ii9
facturé _ ¤	1hBP
facturé à	a:2Y
facturée	U<g)
facturée au	a3Q7
factuur #	*T9d
factuur # #	:R;_
factuur _ #	1L?i
factuur _ al	_@DH
factuur _ betaald	aCEE
factuur _ betalen	JJe;
factuur _ bij	[IK?
factuur _ de	I4iA
factuur _ factuur	E@e;
factuur _ geannuleerd	AcCJ
factuur _ gecrediteerd	=i7A
factuur _ komen	CaEO
factuur _ niet	GLa/
factuur _ nog	97cM
factuur _ op	V<S:
factuur _ te	KHa:
factuur _ u	7=m4
factuur _ vervallen	2m9I
factuur _ ¤	GK=a
factuur al	IHd@
factuur als	BJ<a
factuur de	K7gC
factuur is	ZaD-
factuur is al	_@DH
factuur is bij	[IK?
factuur is geannuleerd	AcCJ
factuur is gecrediteerd	?b@J
factuur is komen	CaEO
factuur is niet	09pA
factuur is nog	98q1
factuur is op	V<S:
factuur is vervallen	2m9I
factuur naar	[9b+
factuur naar de	U?_5
factuur niet	PY@T
factuur rechtstreek	aD@B
factuur staat	a<DR
factuur te	FId<
factuur te betalen	JJe;
factuur van	6PCe
factuur van #	<RPT
factuur vervangt	<,v0
factuur vervangt #	F9j:
factuur vervangt factuur	D?e:
factuur zelf	D>YT
factuurbedrag	a=N6
factuurbedrag is	bL=J
factuurdatum	G@7g
factuurdatum #	<EJf
factuurdatum # #	>FKd
factuurdatum :	@JAd
factuurdatum : #	@JAd
factuurdatum _ #	7C?l
factuurnr	;>;e
factuurnummer	4<4q
factuurnummer vermelden	<G?d
factuurstatu	TRS5
factuurstatu :	TRS5
faellig	@ADb
fahrer	3?dN
fahrprei	Ph>)
fahrprei #	]CM:
fahrprei # ¤	]CM:
fahrprei _ ¤	]CM:
fahrt	A?7i
fahrten	TDZ;
fahrtkosten	YAV=
fail	4DZN
failure	AGAb
failure to	AGAb
faire	P>^F
faire _ autr	AKbC
faire _ le	2DfF
faire les	AKbC
faire les autr	AKbC
faire parvenir	GL@e
faire un	aJU;
fait	?IUX
fait _ de	OU?T
fait _ un	XDW7
fait _ virement	DIaE
fait apparaître	ZDR9
fait apparaître un	ZDR9
fait le	<ADf
fait par	@I?c
fait pas	WG@W
fait pas de	WG@W
fait un	DIaE
fait un virement	DIaE
faite	AZP@
faktor	EADa
faktura	;TCa
faktura #	=?Gi
fakturadatum	@HLd
fakturadatum #	@HLd
fakturadatum # #	@HLd
fakturadatum _ #	@HLd
falegnameria	889m
fall	3EKj
fall _ #	BLLa
fall _ uns	?Nf=
fall _ you	<Ff?
fall away	JaCB
fall due	AE-w
fall sie	6B^O
fall sie uns	?Nf=
fall to	5DgH
fall to you	<Ff?
fallen	a@:N
falscher	@f:;
falta	2*p@
falta _ pago	G<OW
falta _ saldo	8HbK
falta de	39bM
falta de pago	G<OW
falta de saldo	8HbK
falta enero	5@k6
falta la	99p-
falta que	gE;8
faltan	+=^X
faltan #	1GnC
faltan # ¤	1GoB
faltan _ ¤	1GoB
fam	99=l
famiglia	_<U9
famiglia non	d@7R
famili	5>Gd
familia :	e2<U
familia _ #	09Z[
familia _ de	FL[<
familia no	gD;;
familia numerosa	7[GO
familia numerosa de	FL[<
familial	D_P@
familiar	a?L?
familiari	@Lc?
familie	8:6r
familienbeitrag	CCFc
famill	7CjH
famille	J8QV
famille :	_B<H
family	G5T[
far	:=UW
far :	DKc=
far _ #	;@f>
fare	X>LO
fare _ bonifico	^N=Z
fare il	^N=Z
fare il bonifico	^N=Z
fare notice	=VNM
farm	DECa
farmacia	A9Ah
fassung	8Ki1
fassung _ #	EbE<
fassung vom	EbE<
fassung vom #	EbE<
fast	?LBa
father	BEAa
fatto	8aQC
fatto _ il	Ad;H
fattura #	(Q.o
fattura # #	@GDa
fattura # del	9=Bh
fattura _ #	,L7n
fattura _ ancora	=<aR
fattura _ approvare	><g=
fattura _ ci	1a]<
fattura _ da	NM]@
fattura _ del	5:;l
fattura _ già	[EK>
fattura _ il	2o81
fattura _ insoluta	;Ef=
fattura _ la	:;hB
fattura _ non	4fL:
fattura _ pagata	o=:/
fattura _ per	Dc==
fattura _ quietanzata	4eK5
fattura _ risulta	FEg;
fattura _ saldata	<Fg?
fattura _ stata	UMS4
fattura _ è	U<VJ
fattura a	=@aN
fattura al	5:k8
fattura alla	k?04
fattura ancora	MHa>
fattura annullata	?n58
fattura da	=<j9
fattura da approvare	><g=
fattura del	<W8_
fattura del #	<W8_
fattura di	EF>b
fattura e	BIbG
fattura elettronica	GDaF
fattura elettronica da	MMa@
fattura emessa	FCb8
fattura già	Og6.
fattura già pagata	aID;
fattura n	5OJ[
fattura n #	5OJ[
fattura non	/Om/
fattura non ancora	<=h<
fattura precedente	(Dx6
fattura proforma	;t(3
fattura quietanzata	u/2%
fattura risulta	a;L.
fattura risulta già	[EK>
fattura ritirata	0s8.
fattura stornata	?n8?
fattura è	a[@,
fattura è stata	UMS4
fatturato	=H_N
fatture	5@(y
fatura	AIHc
faut	=A@c
fauvignac	PLW?
fauvignac _ somme	PLW?
fauvignac la	PLW?
fauvignac la somme	PLW?
faveur	;6[Q
favor :	5b@a
favor _ #	G:|"
favor _ la	V@5c
favor _ no	<eEF
favor _ pagar	GDc?
favor _ total	TNV8
favor aplicado	<Nj6
favor cubre	dG?B
favor de	B>eG
favor de la	<IJ]
favor de pagar	GDc?
favor no	6EjD
favor quedan	=LdC
favore	/=V[
favore _ #	DFl.
favore chf	DFl.
favore chf #	DFl.
favour	?@e?
fdo	aF=I
fdo :	aF=I
feb	V<CU
feb #	T@KQ
feb # #	P<9X
feb # :	2Fh=
feb _ #	N;6a
feb _ :	2Fh=
febbraio	_B<K
febbraio #	X=1T
febrero	V>>Z
febrero #	ANLa
febrero _ #	aD3P
febrero de	^D3O
febrero de #	^D3O
februar	^9,X
februar #	R<3^
februar von	kH=6
februari	]?2T
februari #	U>1V
februari _ de	YMa<
februari _ door	INaA
februari _ ¤	3NJl
februari en	=LCd
februari is	:Rf8
februari is door	INaA
february	YF5Y
february #	^D8R
february # #	W?<Q
february # :	6LMk
february # and	9IHo
february # to	=MLb
february # you	IP;e
february # ¤	FB<_
february _ #	T?<W
february _ :	6LMk
february _ and	7HHq
february _ for	JE@_
february _ to	=LKc
february _ you	IO;f
february _ ¤	KB;[
february and	4_BN
february fees	AHDb
fecha	P>HZ
fecha :	-Gl<
fecha : #	5KW^
fecha _ cargo	mJA5
fecha _ corte	?LWT
fecha _ emisión	AKIb
fecha _ factura	EJaE
fecha _ vencimiento	LL;e
fecha de	bA8O
fecha de cargo	mJA5
fecha de corte	?LWT
fecha de emisión	AKIb
fecha de factura	EJaE
fecha de vencimiento	LL;e
fecha factura	KN8g
fecha límite	?HL]
federación	WEP>
federal	=ICa
federazione	WFS:
fee #	977o
fee :	6;PY
fee : ¤	6:La
fee _ #	BS9c
fee _ been	_JL:
fee _ due	L]S:
fee _ in	@^BG
fee _ out	aNG@
fee _ taken	cED=
fee _ the	VF^=
fee _ this	WW](
fee _ to	aAY5
fee _ total	Fa@@
fee appli	DEcA
fee appli to	EKf=
fee for	ZXF@
fee for this	YZR+
fee is due	L]S:
fee note	1=n2
fee notice	ED4j
fee on	DDb@
fee on this	DDb@
fee rs	HKBa
fee rs #	HKBa
fee waiv	4ge%
fee ¤	M5LY
fee ¤ #	M5LY
fees	B?T]
fees #	?FFg
fees _ #	>G=h
fees _ be	?Jb@
fees _ still	J;]J
fees _ this	P[S;
fees _ zero	87m3
fees are	9:gD
fees are still	J;]J
fees for this	XMX>
fees ¤	46eL
fees ¤ #	CG=e
fees ¤ zero	87m3
fehlen	./WY
fehlen #	4=TX
fehlen # ¤	5=L_
fehlen _ ¤	5=L_
fehler	FQf/
fehlgeschlagen	';x8
fehlt	'3rJ
fehlt noch	?D5m
fehlt uns	FNa@
fehlte	FAg5
feliz	?IAc
fence	@C@f
fenland	DBCa
fenna	>@?e
fenster	GF?a
fera	jB6F
fera le	gG<8
ferme	?<Ai
fermo	=BXN
fermo _ o	JKb?
fermé	E?Ea
fermée	>GAe
fermée _ #	DLGa
fernhill _ insurance	VMV=
fernhill pet	VMV=
fernhill pet insurance	VMV=
ferrante	688p
ferrari	>@@e
ferretería	I:Fa
ferretería quillamar	ZCU@
ferry	<HEf
fertig	9>Bg
feste	?FF_
festgesetzt	<(Pe
festgesetzt _ #	J5]N
festgesetzt werden	DE6i
festgestellt	<=eJ
festsetzung	?:?g
feststellen	8BZS
feuille	?THZ
fianza	e5Q;
fianza :	[EM=
fianza _ #	WF?X
fianza _ cubre	IMaB
fianza _ depositó	aKBB
fianza _ puede	HId@
fianza no	H?l5
fianza no cubre	IMaB
fianza no puede	HId@
fianza que	aKBB
fianza que depositó	aKBB
fibra	+5@v
fibra _ #	GGDa
fibre	7;Gk
fibre #	AGEb
fibre # #	BKHb
fibre _ #	<IQ]
fiducia	DD0g
fidélité	7;?m
fidélité :	EGEa
fidélité : #	EGEa
fidélité _ #	EGEa
field	CDDa
figli	HEBb
figur	Qa>=
figura	7aGN
figura en	<c:T
figure au	NLa?
figurent	AEf;
figurent _ sur	BFbA
figurent pas	AEf;
figurent pas sur	BFbA
fija	Q9[F
fija :	A?dC
fija _ #	TAa9
fija de	cM?E
fija no	3Gm=
fijo	53,t
fila	E<L]
file	PeN9
file _ not	;aR?
file _ update	HMaA
file charg	pJ1=
file copy	4s65
file copy not	BaBG
file expir	:Eh8
file for	YE^;
file has	VJT8
file please	HMaA
file please update	HMaA
file will	kN7A
filiale	<=Uc
filing	?QJU
filing _ of	HZU8
filing penalty of	HZU8
fill	=FaP
fill _ the	DLj7
fill in	CLl6
fill in the	DLj7
fils	[<6[
fin	/JU^
fin _ la	>G]Q
fin _ mois	QJ]>
fin _ periodo	GNEa
fin de	BCg>
fin de la	>G]Q
fin de mois	TL]:
fin del	EN?e
fin del periodo	GNEa
fin le	DIAa
fin le #	DIAa
final _ before	IG:e
final _ for	?G?i
final _ ¤	TN@Y
final balance	_E5O
final date	CIAe
final de	]H?O
final demand	?<TP
final invoice	F>f:
final no	?g@;
final notice	4:ZJ
final payment	KL:d
finale	P=VK
finance	C0_Z
finance _ ¤	0<q9
finance charge	0<pA
finance charge ¤	0<q9
financial	7VCY
financial assistance	?cHB
finanzamt	<a:W
finanziamento	9=W^
finanziario	?C@b
finca	T4.o
finden	N;LU
finden _ auf	T>SK
finden sie	N;LU
finden sie auf	T>SK
findet	>C<f
fine	=QBa
fine _ #	Z?=a
fine _ ¤	>E:i
fine and	J=Gc
fine if	HN@b
fine is	_L@I
fine of	HLBb
fine office	J=ZO
fini	:UZ=
fini _ bulletin	AKbA
fini _ pagamento	Lh6H
fini del	Lh6H
fini del pagamento	Lh6H
fini doganali	CaAD
fini fiscali	J1lC
fini les	AKbA
fini les bulletin	AKbA
finisce	]M;S
finish	<FN_
fino	@EKb
fino _ #	HM?a
fino a	>QRP
fino a #	FW>[
fino al	G<Ae
fino al #	J>E_
fioul	C>Ab
fire	=A:g
fire _ :	DMBa
fire authority	DMBa
fire authority :	DMBa
firm _ work	TLW?
firm you	TLW?
firm you work	TLW?
firma	55aK
firma y	<Gb?
firmato	XHR>
firme	8Fn3
firmenfitnes	[LM>
first	N;JZ
first _ #	^?7L
first _ :	_M8F
first _ claim	=KaL
first _ due	ENEd
first _ each	@OOa
first _ of	MJ;_
first _ on	XH?O
first _ property	@L]G
first _ ¤	@EUU
first half	;ERV
first instalment	0Io8
first instalment ¤	DLHa
first lesson	>MZN
first month ¤	LHa?
first of	7MGk
first of each	@OOa
first on	iNL6
first on #	iNL6
first payment	BJ5k
first payment :	:OBn
first payment due	HOFa
first payment on	<KBf
first then	<JaG
first then claim	=KZP
first ¤	LM>Z
first ¤ #	LM>Z
first:#	|'"T
first::	:=9j
first:a	A?:o
first:aan	:>8l
first:aangetekend	@=Be
first:aanman	=8^F
first:aanmaningskosten	.SSM
first:aanslag	9[NM
first:aanslagbiljet	-+eA
first:aanslagnummer	?@Ei
first:aantal	<@<g
first:ab	9EWa
first:abandon	3jT4
first:abbonamento	]Z8C
first:abbucher	i7>8
first:abbuchung	X3CK
first:abbuchungsauftrag	L;a0
first:abbuono	6mQ0
first:abgerechnet	cFC?
first:ablageexemplar	7p80
first:ablesung	3=7o
first:abmeldung	F?aD
first:abn	DJKa
first:abo	R_O>
first:abonada	jC;;
first:abonado	W:0Q
first:abonnement	T77a
first:abonné	<AAd
first:abono	'DfL
first:abrechnung	LA;a
first:abschläge	<A:g
first:abtretungserklärung	FH_=
first:abzgl	T;a5
first:abzüglich	H:x%
first:acconti	3>VT
first:acconto	H5]G
first:accord	FG>b
first:account	DJ9c
first:accredito	7s,-
first:acct	4=@p
first:aceptamo	@K?b
first:achteraf	@FJX
first:acompt	2DgK
first:acompte	I6NY
first:acque	DC@b
first:acquittée	J=6^
first:actualización	G=F_
first:addebitato	u>*;
first:addebito	a-?Q
first:adeudo	]a6A
first:adherido	xF"C
first:adherite	?JcA
first:adhiérase	8IiB
first:adhérez	7Bi:
first:adjustment	+8tA
first:admin	==Ge
first:administración	@CDa
first:administration	D@Ca
first:afdel	?;@b
first:affitto	Q>IU
first:afgeboekt	3m<3
first:afgerekend	~-('
first:afgeschreven	eC@;
first:afreken	8CcD
first:afschrijv	[GY4
first:afspraak	GCm4
first:after	I;2l
first:afvalstoffenheff	8=:n
first:agence	E=;d
first:agenzia	E@:c
first:aggiornamento	JG;g
first:agua	>>>h
first:ai	CABb
first:aide	Q6]G
first:al	:NKa
first:algemene	DCEa
first:all	s?/<
first:alla	?;SZ
first:alle	g<0J
first:alleen	+kIU
first:allgemeine	A@=g
first:allotment	HEIa
first:almansa	<AEe
first:alquiler	T?KS
first:als	=9Ua
first:also	@DH^
first:alumno	=CDd
first:am	R9CU
first:amalgamat	FGEb
first:ambulatorio	@>=e
first:amende	5AYO
first:amount	O?2j
first:amtsgericht	DBEa
first:an	K67j
first:anbei	??Ga
first:anche	?<[T
first:and	;CNa
first:ander	;=?h
first:andernfall	FC6j
first:androhung	HCd<
first:anfahrt	@4?j
first:anno	BCBa
first:annual	?@2m
first:annulation	B>d>
first:annule	B_G-
first:annuler	I;fH
first:annuleringskosten	3-lK
first:annulla	M1kB
first:annullata	H~#/
first:annullato	GcA6
first:annulliert	<n9-
first:annulé	Es8'
first:annulée	Fr18
first:anticipo	"6Tc
first:anulación	I8j=
first:anulada	Cj1O
first:anulado	?u//
first:any	:?8j
first:anzahlung	%2Zg
first:aperta	AB;e
first:aplicado	@NcD
first:appartement	CDHd
first:appeal	@0aM
first:appel	15aL
first:appuntamento	FAe:
first:apr	4<Gh
first:april	-55t
first:aprè	;9Bi
first:arbeidsloon	I@@f
first:arbeidsongeval	U?_5
first:arbeitszeit	CT<V
first:arrear	?C;e
first:arretrati	/9r5
first:arrh	=EaU
first:art	9B:n
first:article	A:Ej
first:as	IR,h
first:asilo	V<<R
first:ask	98Kg
first:asociación	@=>d
first:assegno	ACd<
first:assess	[1?V
first:assessment	?E?a
first:assicurazioni	@FFb
first:associazione	>BAe
first:assurance	CB?d
first:assurantiebelast	EDDc
first:asunto	:>4k
first:at	AI?f
first:atelier	CDEa
first:atención	@C:g
first:atentamente	@=Af
first:attach	FFb@
first:attendiamo	7F[]
first:attiva	>DUW
first:attivi	4Ep9
first:au	>?M^
first:auch	;BaO
first:aucun	6&oH
first:auf	1dLG
first:auftrag	;QA_
first:august	;?Ef
first:aunque	A>i:
first:aus	^^J-
first:ausfallhonorar	73l<
first:auslagen	/<Aq
first:auswei	BDIc
first:auszug	ACAc
first:auto	E=^O
first:automatische	f;8I
first:autopay	m(l#
first:autorisation	;EFa
first:autorizzo	CHa@
first:autumn	DCCb
first:avance	WDU=
first:avec	3@mC
first:avez	9=n2
first:avis	C<WQ
first:aviso	bLEJ
first:avoir	/lH6
first:avv	CADb
first:avviso	@gKA
first:ayuntamiento	2;;o
first:az	6?Dk
first:azienda	;N1_
first:aún	JK_=
first:b	BB7o
first:baja	<=RZ
first:bal	Z;QI
first:balanc	>F;g
first:balance	X-?a
first:banco	9<6k
first:bancomat	^BN<
first:bancontact	i8T5
first:band	B@Fd
first:bank	a/;Y
first:bankeinzug	s2J,
first:bankomat	^@=M
first:bankverbindung	???e
first:baobab	DBEa
first:bar	o87<
first:barzahlung	=AaC
first:base	=0/t
first:baz	A@Eb
first:be	AFIc
first:beanstandungen	FAo/
first:beca	Q4h/
first:bedankt	.6p:
first:bedrag	5)"}
first:before	FICb
first:beglichen	w+92
first:begrot	;h;9
first:behandelaar	BCDa
first:behandlung	AC?f
first:bei	B2U[
first:beim	FLbB
first:beitrag	I-Dj
first:beitragsbescheid	74m3
first:beitragsfrei	5k<7
first:beitragsrechnung	2(fE
first:bel	=?Be
first:belastet	j<5>
first:belastung	pB92
first:beleg	=0]Y
first:belegart	6o83
first:bellen	@I9d
first:bequemer	<Ee@
first:bereit	P6g8
first:berth	@CDc
first:bescheid	?-2t
first:beste	B86n
first:bestell	=k7<
first:betaal	(CiL
first:betaald	sCI"
first:betaalde	8EEa
first:betaalmethode	]CP7
first:betaalstatu	QA[4
first:betaalt	@FFb
first:betaaltermijn	BG<c
first:betaalverzoek	F.g0
first:betaalwijze	G>MX
first:betal	];CK
first:betalen	<@:i
first:betalingen	HFc>
first:betalingsfrist	@I@b
first:betalingsregel	:@s-
first:betalingstermijn	GL8d
first:betrag	Q)4c
first:betreff	<D=d
first:betreft	=A:i
first:betreibung	7aZ2
first:bewaar	3CQa
first:bez	gAB8
first:bezahlen	=IaM
first:bezahlt	J;"^
first:bezirksschornsteinfeger	E><d
first:bezwaar	9Nb@
first:beëindig	G=f;
first:biblioteca	AAFa
first:bien	N=E_
first:bij	%'Og
first:bijbetalen	VEP<
first:bijdrage	;=5j
first:bill	WG"g
first:billete	ai53
first:bis	<9O]
first:bise	A>Bc
first:bitte	@R<e
first:bizum	V>g0
first:blad	AEHe
first:bleibt	A;OX
first:blijft	?F9g
first:block	>Id=
first:board	FCFa
first:boete	4[/S
first:boleta	/a4M
first:bolletta	QK<a
first:bollette	8AXQ
first:bollettino	@Ak5
first:bollo	8(gU
first:bon	.7Ta
first:bonificación	-mB@
first:bonificado	;fA7
first:bonifico	0>M^
first:bonjour	K;Ce
first:bonne	AB>d
first:bono	14n>
first:bonu	D:ZN
first:book	3M:f
first:booster	BL>c
first:borough	FCCa
first:borrador	4}(*
first:borrower	AFDd
first:both	BH>g
first:bourse	;EaW
first:bovenstaand	PG[7
first:box	=?Df
first:bozza	4w.+
first:bpay	?EKc
first:bright	BBCa
first:bring	?@?f
first:bris	[KS<
first:brother	A@Ed
first:brouillon	;z-.
first:brutto	C=6h
first:btw	@;?n
first:buchung	,h9=
first:budget	>dH=
first:bulk	n937
first:bulletin	GZ=V
first:buone	?FF_
first:buongiorno	>ACd
first:buono	T;WF
first:busy	CCDa
first:by	U44j
first:c	29Mc
first:c'est	Y@1a
first:cabinet	6:=m
first:cadeaubon	a;R4
first:caisse	;>>f
first:call	8J*m
first:calloway	FGFa
first:camera	A@Dc
first:camp	V<=W
first:can	LKDa
first:cancelada	2x8*
first:cancelado	z+0"
first:cancelar	I?[X
first:cancell	3c)X
first:cancellation	=4Q_
first:canone	Y98a
first:cantine	T5JU
first:caparra	O;a:
first:capital	B;3m
first:capitale	@DBb
first:card	</Ra
first:care	aFZ5
first:cargaremo	lJ7B
first:caro	R@PR
first:carpintería	C@Db
first:carta	Q-e8
first:carte	@WY@
first:cartella	9Wb:
first:casa	@<Bd
first:case	>AEd
first:cash	a4IK
first:cassa	=@Be
first:cat	I;Cb
first:causale	CC@b
first:cb	U3o%
first:centraal	=DaO
first:centre	?C7l
first:centrepay	UD_9
first:cerrado	9BJi
first:certificado	<n8/
first:cet	YU3Q
first:cette	YO?Q
first:cfdi	5rG.
first:ch	CGLb
first:chambre	?9PY
first:change	j8.F
first:charg	](;Y
first:charge	"j8Y
first:chargeback	<Jb@
first:charity	BXX>
first:check	6<Gh
first:cheer	8<@h
first:chequ	35Ei
first:cheque	21aS
first:cher	L:N^
first:chf	:5"~
first:chi	,<Ko
first:chiamate	BDFb
first:chiropody	DE=d
first:chiusa	5O=Z
first:chèque	^5^<
first:ci	4;eI
first:ciao	L:<d
first:cita	JEg9
first:citation	5h69
first:city	[66U
first:clabe	ADIe
first:claim	3;VW
first:clas	?X=T
first:clase	b;Q9
first:classe	<B=l
first:clear	i/0@
first:client	=DNa
first:cliente	a+@b
first:clinique	?<?h
first:clos	1'8{
first:club	A;Ec
first:clínica	==?i
first:coach	BBFa
first:cobertura	a@H5
first:cobrado	q/;2
first:cobro	Xl11
first:code	EA;f
first:codice	Q62g
first:colegio	ABEb
first:coli	Z=;Y
first:collect	d82B
first:collecte	CKFa
first:collection	?EO^
first:come	:>1q
first:comisión	a==M
first:commande	U[8Q
first:comment	:IVW
first:commissione	;Ff@
first:commune	<6<j
first:communication	9A4r
first:como	]A0h
first:company	]GU9
first:compensado	v>0/
first:compensata	fD?;
first:compensato	h:M.
first:compensé	m@?6
first:comprobante	dV(D
first:compte	^*W<
first:comune	39=o
first:comunichi	=F=g
first:comunidad	/:@p
first:con	:3Vb
first:concept	6r6.
first:concepto	<@^V
first:concerne	GI>a
first:condicion	AC7i
first:condition	?F3m
first:condizioni	EE:g
first:condominio	5=Bo
first:condono	/Xo&
first:conductor	AE<d
first:conforme	3:eG
first:conguaglio	I6QN
first:consegna	AD@b
first:conservare	@;1m
first:conservatoire	a>?P
first:conserve	--Yc
first:conservez	9?QY
first:conservi	?Bp2
first:consommation	58?q
first:consorcio	EA;g
first:consorzio	CE=b
first:constat	5]]5
first:consultation	@=Fd
first:consulte	@BAb
first:consumi	A@aA
first:consumo	<96r
first:contactles	h3V"
first:contado	HFe8
first:contant	}@5)
first:contanti	d<NC
first:contestation	BAa?
first:conto	a/OQ
first:contra	[:BZ
first:contract	:@O_
first:contraente	>@Cc
first:contrassegno	[5g,
first:contrat	[Y9F
first:contrato	@>8i
first:contratto	6O5c
first:contre	9b]6
first:contribuente	BBAe
first:contributie	a%YE
first:contribution	N=7b
first:contributo	A8Bg
first:controllo	?EAf
first:convenzione	dE>?
first:cooperativa	CCCa
first:copago	M1w'
first:copay	33q:
first:coperto	E8a;
first:copia	,c^3
first:copie	1de*
first:copy	0QaC
first:cordiali	@DGa
first:correct	?9j3
first:corrispettivo	W:b3
first:corso	:;Fh
first:corte	3AYQ
first:cost	F5'j
first:costo	X;QL
first:cotisation	IK7_
first:could	IH7m
first:council	2?Qa
first:county	@BCc
first:coupon	DI:e
first:cour	WTP=
first:couronne	?CIg
first:course	DD>b
first:court	:;bI
first:courtesy	G[@I
first:cover	y9"=
first:credit	)aDW
first:creditcard	Y)j1
first:crediter	9hh%
first:creditfactuur	,|/%
first:creditnota	.tS+
first:creditnota's	>9l5
first:credito	"fw"
first:crete	?@=g
first:cristalli	]<W3
first:cross	HOAa
first:crown	=?Ak
first:crèche	^?7J
first:créance	:k:6
first:créancier	@ECa
first:crédito	[4CV
first:cubierto	fF5E
first:cuenta	^"-]
first:cuota	R'(s
first:cups	@ECb
first:cupón	W5KZ
first:current	<?;j
first:customer	1@Ki
first:cut	FJEa
first:d	<F?g
first:da	."X[
first:daarna	J??c
first:dag	:D;g
first:dagteken	<EAk
first:dal	<=>f
first:dalla	;HdM
first:dan	K?5i
first:danach	T:B[
first:dank	GF1h
first:danke	?A5g
first:dann	?;<j
first:dans	;CKa
first:das	[X4L
first:dat	C>+p
first:data	O6*a
first:date	K=#n
first:datum	74%|
first:dauerauftrag	:>r-
first:dbc	?DHf
first:dd	X?p-
first:deadline	<JJc
first:dear	>@@w
first:debe	?A6i
first:debit	bD?J
first:debito	;R3e
first:debt	Hb2<
first:dec	9CJq
first:december	;>g;
first:declan	D?Dc
first:dedotto	b8S7
first:deducible	^Ba4
first:deduct	nC3:
first:deel	@9l6
first:default	FE9e
first:defendant	AACc
first:dein	B?:e
first:del	X:6X
first:delinquent	BB=f
first:deliver	@HCa
first:delivery	9E?e
first:demand	1OVI
first:demande	@-hA
first:den	j1I>
first:denuncia	>BBd
first:department	=DEc
first:deposit	"=ak
first:deposito	@Kc=
first:depui	>C_T
first:depósito	8Kj3
first:derdebetaler	m>85
first:derdebetalersregel	_/].
first:derecho	=CV[
first:dernier	39h>
first:derrama	T:7T
first:des	@HH^
first:descontado	i;C:
first:description	A>Ce
first:descrizione	E@@a
first:descuento	f/,_
first:desde	M?<b
first:desistimiento	:lC7
first:desististe	<ZX>
first:desplazamiento	E?Eb
first:destinatario	@?@a
first:detach	==RV
first:detratto	@GaD
first:dettaglio	=>>c
first:deuda	aeD%
first:deutsche	EDGa
first:deux	g=,S
first:deve	7=aD
first:devi	;TGX
first:devuelto	2aTP
first:deze	E^Q@
first:dezember	98,y
first:dic	FI>c
first:diciembre	@E9h
first:die	gJ9J
first:dienst	?;<g
first:diese	MaT.
first:diesen	E?aD
first:dimissioni	H]R6
first:dinner	aFR8
first:dirección	A@=f
first:direct	b59M
first:diritti	^9.S
first:discount	'"rL
first:disdetta	.-[]
first:distinti	(?Ep
first:dit	GXZ4
first:do	J=(q
first:dob	>FJf
first:document	/gK8
first:documento	/^[8
first:doet	IK<a
first:domanda	E=j3
first:domiciliación	a6+T
first:domiciliado	m?@A
first:domiciliation	X8_3
first:domiciliazione	W(a0
first:domicilie	AFo2
first:domiciliër	L=aD
first:domizilierung	f7Y3
first:don	;K<a
first:don't	>U9Z
first:donación	Gc@<
first:done	/8Dn
first:door	4E9m
first:doorlopende	G@b8
first:dopo	S[9U
first:doppelt	Bi:6
first:doppione	7r01
first:dos	+8gW
first:dossier	,+^V
first:double	3r<0
first:dovuto	36/p
first:dpto	@<=d
first:dr	1P>e
first:draft	5r5@
first:driver	F>@c
first:droit	]&FW
first:drop	DEFd
first:du	?GaO
first:dubbel	4{)+
first:due	/3>u
first:duplicaat	+Wl"
first:duplicado	)?nB
first:duplicata	-Ii<
first:duplicate	-fg%
first:duplicato	%Xs%
first:duplikat	7ed+
first:durata	DD?a
first:durch	a8IE
first:durchschlag	?j;7
first:débit	o7V%
first:débiteur	^A:G
first:débito	c0Z4
first:débité	fH:G
first:déduit	i<:;
first:dégrèvement	/hl"
first:déjà	D?j/
first:dépôt	:@UU
first:early	B=[J
first:ebill	e1a&
first:ecco	@E;e
first:een	56@m
first:eerste	?@UT
first:eigen	48~%
first:eigenanteil	N6_G
first:ein	A7ZS
first:einbehalt	p6E.
first:eindafreken	I4dD
first:eine	5+[a
first:einfacher	7L_T
first:eingang	ABCa
first:eingelöster	TLS=
first:einkommensteuer	CC@d
first:einkünfte	@@Ab
first:einschreiben	DBEa
first:einspruch	>:aA
first:einzahlung	;LXP
first:einzahlungsschein	AH6h
first:einziehungsauftrag	T1h4
first:einzug	j<5D
first:einzugsermächtigung	L>h"
first:ejemplar	MeR2
first:ejemplo	;s.+
first:electricity	?@>e
first:elektro	BAEa
first:elle	PE5g
first:elternbeitrag	X=:V
first:emergency	C?@e
first:emessa	<W;U
first:emisora	@CFg
first:emitida	<V=W
first:empaste	@AEf
first:empfangsschein	55aN
first:empfänger	A;Af
first:en	(3Mi
first:ene	=B@h
first:energia	C@@e
first:energía	DAAd
first:enfant	83@p
first:enroll	G>UQ
first:ensuite	S<>a
first:ente	C>;g
first:entrada	CHGb
first:entrega	.FcT
first:entro	?>5m
first:entwurf	6y0,
first:envoyée	@XT6
first:er	^17f
first:erelid	Ea>@
first:erf	DCGc
first:erhöht	;^9H
first:erinnerung	CC:h
first:erläuterungen	A<Cd
first:ersatz	;3k8
first:ersetzt	1kO+
first:erteilen	@KbB
first:erteilung	DGa=
first:es	W'Eb
first:esame	?Q]7
first:escompte	#(rD
first:escritura	=CEe
first:escuela	S<=^
first:esempio	>g;8
first:esente	^p*'
first:esenzione	R@aA
first:espèc	fAa4
first:essensgeld	S@RQ
first:esta	^DY9
first:estado	TUS4
first:estate	FBDc
first:estatu	@VA[
first:este	=aKQ
first:estimada	=W7T
first:estimado	Da3[
first:estimat	<7^L
first:estimate	<Y8W
first:esto	Ih>:
first:estrato	>D?h
first:estratto	BD>d
first:está	wH'7
first:euer	FDCa
first:eur	-*&~
first:euro	5::u
first:even	ADAc
first:exam	=CBf
first:examination	BDBa
first:exces	/<?j
first:exemplaar	5t5,
first:exemplaire	:q37
first:exemple	?i85
first:exempt	>PDZ
first:exención	?>h9
first:exento	.sD3
first:exigible	Y94O
first:exonéré	+t69
first:expediente	=XDW
first:expte	@FIa
first:expédition	E;YS
first:extornado	7m=3
first:extourne	+~0"
first:extourné	0s<.
first:extournée	;fA:
first:extra	9?Pa
first:extrait	EL@b
first:f	F;aK
first:fac	9r:1
first:facsimile	5t8.
first:factura	D@XQ
first:facturado	jA2L
first:facture	O>IZ
first:facturé	a<.Y
first:factuurdatum	6B?e
first:factuurnr	;>;e
first:factuurnummer	@C@c
first:factuurstatu	TRS5
first:fail	?GQW
first:failure	BGAa
first:fait	=DHd
first:faktura	;7?p
first:fakturadatum	@HLd
first:falegnameria	D@Fb
first:fall	1=Em
first:fam	FCGa
first:familia	Aa4L
first:family	A@=c
first:fatura	AIHc
first:feb	V79O
first:februar	'64~
first:february	P2<W
first:fecha	R@,a
first:federal	>ICa
first:fee	96Ta
first:fees	>>.u
first:fenland	DBCa
first:fernhill	6GdH
first:festgesetzt	@<6j
first:fibra	DDFc
first:fibre	AIFe
first:file	5p88
first:fin	5EFj
first:final	C)VT
first:finance	0<q9
first:financial	F=WR
first:finanzamt	9+<t
first:fine	0V.i
first:fino	BLJb
first:fire	BF@c
first:first	?<Bh
first:flat	?@Ef
first:foglio	@DKf
first:fond	D<Ed
first:fondo	3ESY
first:for	;LXQ
first:forderung	/j1A
first:forfait	^7=R
first:form	aA6F
first:forma	O=Ba
first:fr	.?9}
first:fraccionamiento	=9j=
first:fragen	FEEa
first:frai	:(gY
first:franchigia	[>^1
first:franchise	29l;
first:franquicia	99Bc
first:frau	A>Dg
first:free	D6aT
first:freundliche	BACb
first:from	:8Hg
first:front	CDBd
first:fuel	VD=T
first:full	9;S_
first:fully	Y@PC
first:fund	<>Be
first:funeral	aJ=N
first:fällig	G/KY
first:fälligkeit	X8%]
first:für	0:Y]
first:ga	EKaA
first:gaat	ZB6Y
first:gap	U?k.
first:garage	5=>n
first:garantie	=b.^
first:garantieleistung	<h98
first:garantía	AGCa
first:garanzia	7(u-
first:garden	CCFb
first:garderie	ED@_
first:gas	7_9G
first:gaslucht	FJCa
first:gasto	T"WR
first:geachte	A=>h
first:geannuleerd	.|&,
first:geb	FGKa
first:geben	IK?a
first:gebühr	2Q?a
first:gebührenbescheid	8%bL
first:gecorrigeerde	6<q-
first:gecrediteerd	-~=&
first:gedeeltelijk	0>q6
first:gedeeltelijke	?,t.
first:gedomicilieerd	z)8'
first:geef	:DGb
first:geen	4+Rk
first:gefahrene	EHEb
first:gegen	f;3H
first:geheel	Ra7>
first:geht	>_<M
first:geleverd	:;<j
first:gelieve	3Y:m
first:gemeente	.92t
first:gemeinde	6<Ak
first:gemäß	^B=W
first:gentile	C:;i
first:gepind	{/4+
first:gerechtsdeurwaarder	@@Ad
first:gerichtsstand	@B;f
first:gesamt	E3De
first:gesamtbetrag	1;*v
first:geschatte	:7L_
first:geschwisterrabatt	<@g<
first:gesetzliche	AAi:
first:geste	6eV4
first:gestión	;6g?
first:gestorneerd	2+s-
first:gestructureerde	?IDj
first:gezahlt	UAa6
first:geïnd	g;F;
first:gift	lV.%
first:gimnasio	@=9h
first:giraremo	cI@@
first:già	+;ad
first:glasschaden	c?Y3
first:gli	A<YR
first:gläubiger	.@g?
first:gocardles	aMEB
first:good	1JSU
first:gooi	G_D?
first:government	Z?a?
first:goä	FBFa
first:graag	9E4m
first:gracia	%/T_
first:gradska	DBDa
first:grazie	/3Jf
first:green	BBEi
first:groet	B?Cd
first:groetj	9<;j
first:ground	KD;a
first:grundabgabenbescheid	ACEf
first:grundprei	=A=g
first:grundsteuer	>><k
first:grundsteuerbescheid	?3?k
first:gruß	?=Ae
first:gst	==;l
first:guarde	YL@X
first:guthaben	]3AQ
first:gutschein	X;^5
first:gutschrift	0vA#
first:gutschriften	83o=
first:ha	X:,f
first:haben	<5i@
first:half	:E3r
first:hallo	@@Kb
first:handschuhe	CFGa
first:harbour	=@@g
first:hasta	DJMa
first:hat	^I_6
first:hausverwaltung	98;m
first:hb	CDIc
first:he	@IGc
first:he's	CHFa
first:health	?H_K
first:hecho	AF>e
first:hedge	F@Ed
first:heeft	9;aO
first:hello	@:=h
first:hemo	_k*7
first:herinner	>>cB
first:herr	C@Ee
first:herrn	@=@g
first:herroep	4h==
first:het	OJ@Z
first:hey	AA=i
first:hi	<99t
first:hinweise	DB=e
first:hire	:E6q
first:ho	>_;N
first:hochachtungsvoll	@=Af
first:hoekstra	DAEc
first:hoi	K<Bd
first:hoja	BIIc
first:hola	D;Hc
first:hold	CMFa
first:home	AF<c
first:hon	CADb
first:hondenbelast	@DDd
first:honorair	c96H
first:honorar	_57J
first:honorario	M;9d
first:honorarnote	,(s/
first:hoofdsom	BB>c
first:hoogachtend	@=Af
first:hotel	B@De
first:household	VC@R
first:how	D6,p
first:hst	EACd
first:huur	V;EP
first:hygienist	XJT<
first:i	L1De
first:i'd	GI=b
first:i'm	EDCa
first:i've	O?NV
first:iban	";Lw
first:ibi	aC9V
first:ich	??Ta
first:ideal	n:O(
first:idraulica	=<Ag
first:if	:FNe
first:ignore	=B3i
first:ihre	2/ac
first:ihrem	?eA7
first:iii	:A@h
first:im	?>Af
first:imke	A@Dd
first:impayé	@>w&
first:imponibile	EFAb
first:import	CEEb
first:important	A@Fa
first:importi	:]EY
first:importo	>NQY
first:imposta	G4Gf
first:imposte	U6KO
first:impuesto	C<:g
first:imputé	i><:
first:impôt	Ha@O
first:in	N59k
first:incassata	K>3^
first:incassato	~52(
first:incasso	F8RS
first:incassodatum	v@D*
first:incassokosten	63i9
first:incluido	iK98
first:income	MK<e
first:indemnité	EE@d
first:indicare	GG?_
first:indique	GI<a
first:information	D>Bb
first:informationen	GB@c
first:infortunio	i;A2
first:infraction	?KKe
first:infringement	:Y.f
first:ingehouden	S,l'
first:ingeschreven	EDBa
first:ingetrokken	CU6P
first:ingreso	8M;l
first:inhoud	a?P9
first:inicio	FIDa
first:ins	>D=e
first:inscription	8S8d
first:insoluto	7APX
first:instalment	J;%m
first:instruction	ANeG
first:insurance	:?Hb
first:int	CEIa
first:interessi	@?;g
first:interest	""jR
first:internet	AABg
first:intervention	%VcL
first:intervento	>W@]
first:intestatario	67aJ
first:intérêt	?@=i
first:inv	9W;_
first:invita	EcE:
first:invoice	1"4~
first:irrtümlich	<p71
first:is	<=YY
first:issu	2KCf
first:ist	F>Ia
first:istanza	B;g<
first:it	48-}
first:it's	9?9n
first:item	<=>j
first:iv	@BCd
first:iva	-+a[
first:ivtm	aBBF
first:j'ai	:[4[
first:jaarafreken	8*cA
first:jahresabrechnung	?F;g
first:jahresbetrag	AC=f
first:jahresrechnung	:;l5
first:jan	P55Z
first:januar	@53v
first:january	S89V
first:jetzt	9CQW
first:jeugdfond	TDe3
first:job	>9Bh
first:jobticket	aEBB
first:joignez	=DCb
first:juli	AE=e
first:july	DJIa
first:june	@CKd
first:juni	5>=f
first:jusqu'au	;HIf
first:just	CIEa
first:jänner	::7q
first:kamer	P;_C
first:kan	=CM[
first:karim	EDGa
first:karte	98Na
first:kartenzahlung	i:F.
first:kassenzeichen	<:Bi
first:kaution	J7TP
first:keep	)MZY
first:kehrung	>CDc
first:kein	@,o8
first:keine	3Fa3
first:kennzeichen	BABe
first:kind	92Ao
first:kinderopvang	B@Ad
first:kindly	:=Ef
first:kita	=A@e
first:klant	BBEd
first:klanten	@Hc?
first:klantnr	@ABf
first:klantnummer	?ABe
first:klarna	AKo1
first:klein	>>Cf
first:kleine	B@Cc
first:kleingartenverein	B@Cc
first:klinikum	DBCa
first:km	BBFf
first:knock	a@@L
first:konto	;GGb
first:kontoauszug	;=W[
first:kontoführungsentgelt	aLFB
first:kopie	>kL2
first:kopiefactuur	>2x+
first:korrekturrechnung	>+r3
first:korrigierte	:.o5
first:kort	+_f-
first:kosteloo	:n71
first:kosten	SA)b
first:kostenrechnung	?<<d
first:kostenträger	p213
first:kostenvoranschlag	6pN2
first:kostenübernahme	O>^5
first:kredietkaart	a0f2
first:kreditkarte	J<j8
first:krijgt	KNb=
first:ksh	9:@l
first:kulanz	IcA;
first:kunde	?BBf
first:kundenkonto	;D@h
first:kundennummer	@B?h
first:kurtaxe	FGJa
first:kvk	<?Bi
first:kwijtgescholden	5n-6
first:kwijtscheld	&Xa>
first:kündigung	C=p1
first:l'addebito	N@h*
first:l'addizionale	OI]?
first:l'agence	GDaC
first:l'amende	fD@;
first:l'assicurazione	H>e<
first:l'assureur	gC@7
first:l'avoir	a:UD
first:l'avviso	FaD?
first:l'azienda	@[V:
first:l'importo	hAF<
first:l'ufficio	AE@a
first:laatst	?KWR
first:laatste	P&PQ
first:lab	c@;?
first:labour	9V8W
first:landkrei	CBAc
first:large	FB?a
first:larkmobile	A>Be
first:las	i/9U
first:last	-;Nf
first:lastschrift	a+N>
first:lastschriftkunden	;Fl7
first:lastschriftmandat	G@HX
first:lastschriftzahler	b1K&
first:late	'IZW
first:laut	^I>K
first:lavoro	/j9?
first:le	FMDa
first:leaseauto	ZDR5
first:leasingfahrzeug	WGS?
first:leav	@NBb
first:leave	<E@e
first:lectura	6,U[
first:leden	EJk4
first:left	7D5l
first:legal	aF;N
first:lege	M:MU
first:lei	aG:P
first:leistung	DCHa
first:les	GHBa
first:less	W3XG
first:lesson	h><?
first:let	=?ZL
first:letter	HB=b
first:lettura	;T;l
first:letzte	A4QT
first:lever	8<^L
first:levy	>A=i
first:lezione	^8b=
first:lezioni	/a2H
first:library	<a:J
first:licence	@DCa
first:liebe	L:<h
first:lieferung	:@Ja
first:lien	@E>c
first:lift	D>?e
first:liggeld	C@@e
first:limpieza	B?@e
first:lindqvist	B@Db
first:liquidación	4Le6
first:liquidada	w-7+
first:liquidado	t13-
first:little	@>Af
first:llamada	9Aa_
first:lleve	4<Z^
first:lo	P._H
first:loan	7?5o
first:local	C?VT
first:locataire	@JE_
first:location	?EBb
first:lockridge	C@Ba
first:logi	SEZ9
first:los	Q6^F
first:lost	CDEa
first:lot	ABCk
first:loyer	N<._
first:lpt	THa>
first:lsv	m#n%
first:lukt	IH@_
first:lunch	HBDa
first:luz	C@Bc
first:límite	A2:n
first:línea	WG:d
first:m	>C@h
first:maak	8=8n
first:maandag	A=Ig
first:machtig	X-RE
first:machtigingsformulier	35w*
first:madame	;9Fj
first:mag	AY=Q
first:mahngebühr	6FK]
first:mahnkosten	8)Gf
first:mahnspesen	95TW
first:mahnung	5+Ad
first:mai	+3;r
first:mail	>A?h
first:main	HGBc
first:maintenance	?AAc
first:mairie	BCEc
first:make	C?Da
first:malerbetrieb	==Bg
first:malgré	@>8h
first:mancato	KLd8
first:mandat	=@}"
first:mandate	JGa>
first:mandato	O;k%
first:mandatsref	aGG@
first:mano	ER/c
first:manodopera	ECCc
first:mar	AG<j
first:march	*?Dw
first:margaret	?BAb
first:marktgemeinde	BABa
first:material	?14r
first:math	BDFa
first:matricule	<FFf
first:matrícula	a(Fh
first:may	<@=k
first:me	>[4a
first:mededel	EDAa
first:medical	H?Ea
first:medicare	Q=YH
first:meer	:Ag<
first:member	-5Oi
first:membership	<6Qa
first:membre	9[IN
first:meno	WIZ6
first:mensa	S:HW
first:menuiserie	?=8h
first:mercato	DCDa
first:merci	7/Aq
first:met	Q3KU
first:meter	<<Bq
first:meterstand	=N?_
first:meubl	ADDa
first:mevr	C>Cb
first:mevrouw	EBEa
first:mi	ABDa
first:middagtoezicht	DCDa
first:miete	TEa8
first:mieter	<MS]
first:mileage	=BAf
first:millesimi	B<<e
first:min	c?:N
first:minimum	8:?i
first:minuta	]4=N
first:mise	99aC
first:miss	>>>g
first:mit	V0TL
first:mitglieder	FKi5
first:mittagessen	^?8M
first:mme	<;Bj
first:modalité	@?<d
first:mode	D9OZ
first:modelo	IdA<
first:modo	7>6k
first:modulo	9Cn9
first:moin	X>MK
first:monday	CKKa
first:monsieur	>:Ai
first:montant	IZ#c
first:monthly	3E7m
first:mora	7pM1
first:mot	CCAa
first:moved	IG9g
first:mp	iC86
first:mr	><Di
first:mrs	?=@l
first:ms	?=Be
first:muestra	4t8/
first:multa	8e>>
first:municipal	BDGa
first:municipalidad	ECEa
first:musikschule	:7Ta
first:must	FJAa
first:muster	2~2%
first:musterrechnung	6u9+
first:mutuelle	8>;h
first:mwst	@<=k
first:my	B@>f
first:märz	4:6l
first:möchten	KN^@
first:müllabfuhr	DADa
first:müllgebühr	8DT]
first:n	.V-a
first:n'envoyez	bF>E
first:na	0:cO
first:naam	CBaB
first:naar	>AFa
first:nach	/ZNW
first:nachnahme	_EG;
first:nachzahlung	);=r
first:nadie	Ch/Q
first:naheffingsaanslag	;X9O
first:name	DADc
first:named	=E;f
first:namen	B@?d
first:namur	=HMe
first:ne	mC,P
first:nessun	](UC
first:nessuna	<Fk:
first:net	C?:m
first:netto	I7Db
first:neue	@@>d
first:new	/2"~
first:next	N7Ia
first:nhs	c<:G
first:nicht	"^m5
first:nido	SA8[
first:niederschlagswasser	ADEa
first:niet	C"iL
first:nil	'_(T
first:no	=5eY
first:noch	T4MS
first:nog	i"AO
first:noleggio	8C=g
first:nombre	E6Ch
first:non	['UP
first:none	BE?k
first:nonostante	LLAa
first:northern	@>Fa
first:nos	K6J^
first:not	"%rK
first:nota	%NVQ
first:notaría	?AEd
first:note	3N'a
first:noth	W,=U
first:notice	4#Gi
first:notificato	BBEb
first:notre	6[7Z
first:nov	??>i
first:november	>B?d
first:nr	E6Gh
first:nuestra	^>BM
first:nueva	D@aV
first:nulfactuur	7p80
first:nulle	IdD8
first:number	7A<j
first:numero	C>Ac
first:numéro	CDCa
first:nur	-i[6
first:nutzen	CGb=
first:nächste	O@;a
first:número	;E6l
first:obigen	MFZ@
first:objection	FC>f
first:objekt	<CFi
first:objet	:)0|
first:objeto	EDGa
first:ocmw	,/m7
first:offen	.+Dm
first:offence	8B?e
first:offene	R6OP
first:offener	S8a>
first:offert	;s60
first:offerta	?X@W
first:offerte	<Zg)
first:office	<a<J
first:offre	=a3P
first:offset	g:<>
first:oficina	CE>f
first:og	BD?a
first:oggetto	;:4p
first:ohne	:<4m
first:okafor	DADb
first:oktober	@EBb
first:ola	AHFa
first:old	HH?a
first:omaggio	:z4)
first:on	IY1Q
first:once	;9fM
first:onder	[9a/
first:onderwerp	<B8j
first:one	<9Gg
first:oneri	B==h
first:ongeldig	4u4+
first:ons	H5?d
first:onze	9c9M
first:op	I0Fj
first:open	42Na
first:openstaand	g"O>
first:openstaande	V<JN
first:operación	R=a2
first:operazione	>.:u
first:opgezegd	<KNQ
first:opname	<G@j
first:optez	BFn4
first:opvang	JJ@b
first:opzeggen	Q@?^
first:opzegvergoed	E@N^
first:orari	DIFa
first:orden	<Gl;
first:order	3Y<[
first:ordine	Hg3R
first:ordre	a=:Q
first:ore	9a>H
first:other	BA@a
first:otherwise	DFBa
first:oubliez	A<d@
first:our	6.Ds
first:out	<CBc
first:outstand	a:?[
first:over	<AAh
first:overblijven	_8R.
first:overdue	67TQ
first:overschrijvingsopdracht	B@Cb
first:overzicht	<4;h
first:owed	=A>f
first:owing	>>;e
first:owner	@@:j
first:pac	W8a9
first:pacht	SC@W
first:paciente	>;8k
first:pack	?DAe
first:pag	Y==J
first:paga	c;O+
first:pagabile	21gB
first:pagada	JA(^
first:pagado	_A"Q
first:pagamenti	,;dZ
first:pagamento	l64L
first:pagando	8FJc
first:pagante	E<f7
first:pagar	CG7j
first:pagata	J7+]
first:pagato	~65"
first:page	>CFk
first:paghi	9BQ]
first:pagina	AIKd
first:pago	H4YL
first:pagopa	[=GO
first:pague	->Od
first:paid	O9-a
first:paiement	S7_?
first:palestra	??Dd
first:papieren	DHd;
first:par	=D.o
first:para	-5Pg
first:parcel	<AAk
first:parcella	H(k7
first:parent	<HaH
first:parish	DDDb
first:park	??:f
first:parkeren	a?=S
first:part	E1dJ
first:parte	b5_1
first:partial	:DbA
first:participation	YA:a
first:partie	?5l7
first:partita	a@EK
first:parzelle	CCHa
first:pas	=4Z[
first:pasado	D<YQ
first:pass'sport	Y@U@
first:passez	9AeA
first:passi	?FP]
first:passé	G>2n
first:passée	7l76
first:past	"7iF
first:pasti	V;<V
first:pat	YD>[
first:patente	DEGa
first:patient	F/?o
first:patiënt	44/u
first:patiëntenfactuur	D@Eb
first:patron	@BDd
first:pauline	@DG_
first:pay	+C?w
first:payable	'<?s
first:payez	4Gn?
first:payment	)7aa
first:paypal	a5MA
first:payroll	Y88T
first:payé	b5;E
first:pd	q@6/
first:pdr	ADHc
first:pedaggi	gC:E
first:pedido	8N0e
first:penale	?7kH
first:penalización	J=o7
first:penalty	>VKO
first:pendiente	X(<c
first:pensez	9E]U
first:pensioner	EDBb
first:per	]?LH
first:period	@IHc
first:periode	>IGc
first:periodo	5A6s
first:permit	?B?b
first:período	;K:l
first:petit	@I?d
first:piano	W<8W
first:pin	4EaV
first:pinbetal	e1h"
first:plan	6<Mb
first:plate	8?@k
first:plaza	a>8]
first:plazo	=>3u
first:please	<=Hh
first:pls	BHBa
first:po	BEJc
first:poda	DCAb
first:poi	D?8j
first:poli	:cGM
first:police	<]7X
first:policy	>Z>Z
first:polizza	.aSQ
first:ponga	3FbV
first:por	)Ja;
first:porté	dM=G
first:pos	O4[V
first:posizione	eJ5D
first:post	D>VQ
first:potatura	DCGa
first:potencia	D?Cd
first:pour	K#gG
first:poursuite	<aX4
first:prairie	@@Ab
first:pratica	75_Q
first:pre	O;KU
first:preavviso	a?U1
first:precio	<9>g
first:preleveremo	dG<?
first:prelievo	^71W
first:premie	Y6?X
first:premier	NC?a
first:premio	U3,d
first:premium	Q.:g
first:prenotazione	9c=M
first:prepaid	o6O,
first:presente	6>p>
first:prestation	EADb
first:prestazione	W3MU
first:presupuesto	7y55
first:preventivo	6rG,
first:previou	"+g_
first:pric	@??e
first:price	8;6j
first:prima	T9*k
first:prime	k96G
first:primer	[DQ?
first:principal	=83s
first:pris	Y?%Z
first:prix	9=3n
first:pro	2vE0
first:prochain	X@5U
first:prochaine	(><s
first:proforma	)xB-
first:proformarechnung	-s;3
first:property	Q7Aa
first:propriétaire	A<Cg
first:prospetto	GW@U
first:prossima	8G:j
first:prot	?AHe
first:prova	F^U8
first:provision	?B:j
first:provisión	:FZR
first:prueba	@^T5
first:prämie	EGFa
first:prämienverbilligung	ABg:
first:prélevé	gAA:
first:prélèvement	R.;_
first:próxima	C@9c
first:próximo	j?)B
first:pued	AF?b
first:puede	5:VY
first:pulizia	A>>h
first:pupil	@BCc
first:purchas	CDDc
first:può	2CaJ
first:págueno	3Dk8
first:páguese	HGBa
first:pénalité	C?XP
first:póliza	4^PM
first:qr	AD4h
first:qty	CAEa
first:qualora	>>Fa
first:quartal	;F>f
first:quarter	8IFd
first:queda	?_*a
first:questa	b8O?
first:question	JJCa
first:questo	:j@I
first:quietanzata	o:61
first:quietanzato	t25+
first:quittance	jI77
first:quittung	o4U&
first:quota	[)3b
first:quotation	Aj=6
first:quote	9bGM
first:qué	<AWW
first:r	O1IW
first:rabatt	D5m=
first:raccomandata	CBGa
first:radiator	D>[P
first:rais	?]X7
first:rappel	4JXG
first:rata	X71W
first:rate	9T-l
first:rateizzazione	>@dB
first:ratenzahlung	B>UZ
first:rauchfangkehrermeister	D@Ab
first:re	9?9p
first:read	>=>n
first:reason	DC>c
first:recargo	2RQR
first:receipt	]>=S
first:receiv	;>Ek
first:recesso	0IAa
first:rechnung	U"Em
first:rechnungsbetrag	>9Ce
first:rechnungsdatum	M</c
first:rechnungskopie	6:bK
first:rechnungskorrektur	3s>'
first:rechnungsstatu	[F[0
first:rechnungszeitraum	BHAb
first:rechtsanwältin	DBFa
first:rechtsbehelfsbelehrung	B@Cc
first:rechtstreek	aIB=
first:recibida	UGP<
first:recibimo	[GS.
first:recibí	x9?/
first:reclamación	;7_G
first:reclami	DI9g
first:reclamo	?J;i
first:recommandé	@>Be
first:reconexión	@E@c
first:reconnection	CGCb
first:recordatorio	9@f>
first:recouvrement	d<BG
first:recover	dH>=
first:recupero	7a.Z
first:recurr	^GV8
first:redevance	S??[
first:reed	S7a.
first:ref	8;:r
first:reference	EHLa
first:referencia	9D?i
first:refund	,jO*
first:refuse	EAAa
first:reg	?BFh
first:register	ABDb
first:registration	7a4V
first:rego	DGJa
first:regularización	<BeG
first:reissu	J[U?
first:reizen	QKZ@
first:relance	6.k8
first:relevé	75cW
first:remain	"+kZ
first:remgeld	'1t3
first:reminder	?A5k
first:remise	5bW(
first:remplacement	BBFd
first:remplacée	Cj=5
first:rendez	H;q0
first:renewal	Q58Y
first:renonciation	KWP@
first:rent	@BAh
first:renta	>E7i
first:rente	K?B_
first:renunciamo	>k95
first:repa	CBDb
first:reparación	]P@K
first:replac	7Zc-
first:replacement	?A9g
first:report	=>^K
first:requerimiento	9G[I
first:reserver	?@>h
first:residencia	@FdH
first:residuo	[*j/
first:reso	GF>c
first:rest	@<2m
first:resta	:B0q
first:restant	K3[M
first:restbetrag	X(XG
first:reste	^09a
first:restschuld	R^7G
first:resultado	j,9H
first:retainer	,<n;
first:retenido	gC@:
first:retenu	nC2:
first:retenue	a?K5
first:retiramo	8t3'
first:retrait	_9DI
first:retta	N-1q
first:return	J;Da
first:revenu	E>>f
first:revers	:n.5
first:reversal	1u/-
first:revis	71p5
first:revisión	C5@k
first:reçu	La>M
first:rg	B?Df
first:rhône	<@?f
first:ri	7Dn4
first:ricevuta	)]]C
first:ricevuti	aKF:
first:ricevuto	nH44
first:richiesta	C;g9
first:ricorso	<TSG
first:rid	l._%
first:rien	bABC
first:rimborso	@ABa
first:rimessa	fC9?
first:ring	BD6i
first:rinnovo	YDV3
first:rinunciamo	7v/-
first:rioolheff	9=Ai
first:riscaldamento	AFBc
first:ritenute	9;j7
first:ritiro	5JIm
first:ritprij	]@;O
first:rogamo	"a]D
first:roll	@EI^
first:rompa	9l96
first:roof	CBBd
first:room	P>PQ
first:rozeboom	AAEe
first:rs	8:0~
first:ruitschade	c?O:
first:rum	iI@7
first:rut	DEHa
first:ruth	@?De
first:réclamation	>?e?
first:récépissé	?<[N
first:réf	AEDa
first:référence	PC<^
first:régie	@6?i
first:régl	aFK1
first:réglez	@FbG
first:réglé	a>%K
first:régularisation	<E_F
first:réparation	Y1OQ
first:résidence	DEGb
first:résiliation	F@o5
first:rétractation	=iE7
first:rücklastschrift	52g>
first:rücklastschriftgebühr	+)~#
first:rückmeldung	FFDa
first:s	6CAl
first:sa	ALIa
first:sachspende	:h89
first:saldata	nG17
first:saldato	rB4-
first:saldo	V+WH
first:sale	AEFa
first:salida	>CEh
first:salut	EECa
first:same	BFcA
first:samen	B?>g
first:sample	.~'"
first:sans	5a<X
first:sanzione	8a9R
first:satispay	aD<J
first:save	8H^J
first:scad	/>=n
first:scade	5:bD
first:scadenza	M4'c
first:scalato	l=P1
first:scan	<>US
first:scartata	HaBA
first:schade	a?X5
first:scheck	?A_C
first:schildersbedrijf	A@Cd
first:schlussrechnung	2/k9
first:school	a;3R
first:schoolreken	X<>T
first:schoonmaak	CADa
first:schreinerei	<>Bf
first:sconto	.Gi=
first:scontrino	?W>V
first:scuola	A@Be
first:sdd	e4c"
first:season	?a^.
first:second	@C9l
first:seconda	A>VY
first:secretary	B@Cb
first:section	CE?c
first:seen	CHJa
first:segundo	5A6o
first:seguro	682r
first:sehr	BB>g
first:seit	;Gi;
first:seite	BHLa
first:selbstbehalt	:@o1
first:self	FDBb
first:semester	AI@c
first:semesterbeitrag	]B;P
first:send	?F=e
first:sent	&[_A
first:senza	?;_P
first:sepa	t65A
first:september	<D:h
first:service	.:1y
first:servicio	4STX
first:servizi	=>[Q
first:servizio	><7j
first:session	_>3P
first:settl	~7""
first:settle	BFAb
first:settlement	BEDa
first:sewer	@A>g
first:sezione	:=6k
first:señal	4E[S
first:señor	@FCa
first:sgravio	7sP)
first:shipp	19aV
first:shire	B>Df
first:si	"8]l
first:sie	WT9Y
first:sig	>>Ch
first:sign	=Kj@
first:signora	U:OP
first:simple	<p04
first:simplifiez	AFf?
first:simulación	=n33
first:sin	%JdC
first:single	@BLa
first:siniestro	E<b9
first:sink	FDAc
first:sinon	GE9e
first:situazione	<AQU
first:skip	HC<g
first:so	>A8i
first:socio	/i8N
first:sofern	DNaE
first:soggiorno	ZHS=
first:soin	Q@QN
first:soldée	t=3%
first:sollecito	8OIU
first:sollten	?8aK
first:solo	>f><
first:sommatie	63j8
first:sommation	ECCa
first:somme	W,LK
first:son	HC9d
first:sono	L?dC
first:sorry	=ZVF
first:sort	CB>l
first:sostituita	8t?-
first:sostituzione	6_:a
first:soumission	=DaB
first:sous	a>-f
first:sparen	HMa@
first:spazzacamino	?CGa
first:specimen	0{3(
first:spedita	Cf;;
first:spesa	W<C[
first:spese	L*TY
first:spett	C?<d
first:sponsor	a8LK
first:sportello	BG=f
first:sprechzeiten	GJHa
first:spring	FBDe
first:spécimen	4~."
first:sr	EBCb
first:sra	CBDd
first:srd	O5QQ
first:st	<<Ak
first:staat	DAAe
first:stad	CA?c
first:stadt	B=Bd
first:stadtwerke	@<Be
first:staff	bC>H
first:stamp	R@EW
first:stand	M0IW
first:state	=<Ee
first:statement	"R+r
first:statu	=YPH
first:statut	XVY+
first:steueramt	ECGa
first:steuernummer	<?Ff
first:still	+A)z
first:stornata	<mA1
first:storneringskosten	77bU
first:storniert	/u*>
first:storno	5tD"
first:stornogebühr	8)}#
first:stornokosten	43aU
first:stornorechnung	Av40
first:strata	_E;M
first:straßenreinigung	A@Ff
first:strippenkaart	.;u-
first:strom	FCFa
first:stroom	DCEa
first:student	/;Ta
first:studentnummer	A?Cd
first:studio	92=s
first:stuur	=@MX
first:stérilisation	XE@Z
first:su	S6OZ
first:sub	NB@a
first:subject	9<:k
first:subs	Q>LU
first:subscription	*a9N
first:subtotaal	DBDc
first:suite	?<Ff
first:sujeto	BABc
first:sum	=;7i
first:suma	A??c
first:suministro	9D<i
first:summe	9,9s
first:summer	DCDe
first:sunny	B?Bd
first:superficie	EDIa
first:supersed	9]e%
first:supplement	8?^Q
first:supply	C>Bc
first:supplément	>C9h
first:surcharge	FEAa
first:sustituida	@o:0
first:sustituye	C=j4
first:suva	YF]7
first:syndic	AECc
first:számla	BAEe
first:t	F6Dh
first:ta	<=Fc
first:tagliando	[A>S
first:take	EM9j
first:taken	SG?S
first:taller	;4?m
first:talon	CAfA
first:tan	FFFa
first:tantièm	:D@l
first:targa	?BFg
first:tari	B?Bb
first:tarief	8;7p
first:tarif	;40n
first:tarifa	728m
first:tariffa	CE=f
first:tarjeta	:'aQ
first:tasa	F7'w
first:tassa	L;F_
first:tasse	T6[G
first:tatzeit	AEEa
first:taux	DADa
first:tax	>(VX
first:taxe	9B0r
first:taxpayer	7C>k
first:te	>"Kg
first:team	B??a
first:tegengeboekt	8o<2
first:tego	2:i>
first:teil	7J>j
first:teilbetrag	;CS_
first:teilnehmer	?FTX
first:telefoon	Cc>>
first:telepeaje	cM^9
first:tell	AD>e
first:teléfono	;G<h
first:ten	IT-^
first:tenancy	:LDh
first:tender	aFBA
first:tenga	b;5a
first:ter	9WOJ
first:term	R7HX
first:termijn	X<,T
first:termijnen	II];
first:termin	8=N_
first:termine	5A>i
first:test	Gk?2
first:thank	43Eq
first:that	TB8U
first:that's	UE@R
first:then	CI>c
first:there	R2UW
first:they	CC8h
first:they're	CHHa
first:third	R?SJ
first:those	?H=d
first:three	Fa;N
first:ti	6?_S
first:tiene	A<PV
first:tier	WAY4
first:tikkie	jEO0
first:time	>b?A
first:tipo	47ZS
first:title	<I@b
first:titulaire	>D^I
first:titular	<:SY
first:to	"=7~
first:toda	bF<@
first:toeristenbelast	@>Bf
first:toernooi	B_K9
first:toeslag	5>iF
first:toll	a;+b
first:toma	?DAe
first:tomador	;;Ge
first:toneel	>CEf
first:top	AD=f
first:tot	73>l
first:totaal	Z,CP
first:total	E33x
first:totale	;"I|
first:tout	S1QT
first:toute	<;aP
first:tovaglie	CAGd
first:town	DDBd
first:tps	C?Ag
first:trabajo	2h6D
first:trade	GMd@
first:train	4k;7
first:transacción	c?Y/
first:transazione	e.W/
first:transcurrido	A=RV
first:transferencia	9B7k
first:transport	:>Ek
first:trascorsi	>Bi:
first:trasporto	G;Ra
first:tratamiento	.<k9
first:trattenuta	nA=5
first:trattenuto	v71/
first:treasurer	=78p
first:treatment	@_=H
first:treppenhau	FACc
first:tributo	?>9h
first:trip	:>Bh
first:troi	EA>g
first:trop	=>f=
first:trotz	@CFa
first:tu	L@Bc
first:tuesday	EJMa
first:tuition	a52Q
first:tutte	i<;9
first:tv	BCAb
first:tva	:@?m
first:tvq	C?Ad
first:tweede	@E4j
first:twint	x2J#
first:two	A?5o
first:u	]9DZ
first:ufficio	B>;j
first:uit	1ZZD
first:uiterlijk	@HGc
first:uiterste	5A9k
first:ultimo	26[K
first:un	".[a
first:under	HNAa
first:une	-MXW
first:ungültig	3~'"
first:unica	7E>i
first:unidad	FCAc
first:unit	ABDe
first:university	@ECb
first:universität	@AEb
first:unpaid	;<6k
first:unser	HX/U
first:unsere	7.Sb
first:usage	=ADe
first:usaremo	fF:A
first:use	A=N[
first:ust	>BGf
first:usted	G@7e
first:utenza	<ADg
first:utr	@CHd
first:uw	X=MQ
first:v	>=Ah
first:vacuna	DBEa
first:valeur	=O=a
first:valor	E85n
first:valt	P>_4
first:valuation	@DAd
first:value	DaI>
first:valuta	R><Z
first:van	SM%b
first:vanaf	5BY[
first:vastrecht	BC<c
first:vat	U8:[
first:vehicle	@91r
first:vence	<<5j
first:vencimiento	?0^M
first:verbale	=_4N
first:verbeterde	A8i7
first:verbindungen	>HIc
first:verblijfkosten	FGEa
first:verbrauch	BB7l
first:verbruik	;A<i
first:vereinsbeitrag	^=>K
first:vergeet	48[V
first:vergo	I<KZ
first:vermeld	<D;h
first:verminder	::cE
first:verrekend	l>E,
first:versamento	=I]L
first:versandkosten	6<l6
first:versehentlich	FcA<
first:versement	78]Z
first:versicherungsschein	CDGa
first:verstreicht	CFBa
first:versé	Z@BQ
first:vertrag	GfF6
first:vervaldag	_6)W
first:vervaldatum	*6_H
first:vervallen	/~",
first:vervangen	6v=)
first:vervangt	A@g7
first:verwarnung	DFBa
first:verwarnungsgeld	:=.q
first:verwendungszweck	;??i
first:verzendkosten	.0kU
first:verzonden	:1Es
first:via	Z90l
first:viaje	aJ=E
first:vidange	?=>g
first:vielen	"?uJ
first:vigencia	@KLc
first:virement	T7ON
first:visa	F6aF
first:visit	8ERa
first:voce	9@eS
first:void	,~,#
first:vol	?Q>[
first:voldaan	t4"F
first:volgen	@ENX
first:volgende	NF;]
first:volledig	So-/
first:vollständig	;k6<
first:von	j56H
first:voor	9aQI
first:vooraankondig	mC36
first:voorbeeld	4u5+
first:voorbeeldfactuur	5s3-
first:voorbeeldnota	2z1'
first:voorrijkosten	92/x
first:voorschot	7BLi
first:vooruitbetaald	p>-:
first:vorauszahlungen	=;8l
first:vorder	EaB>
first:vorig	9GeL
first:vorige	=>Hc
first:vorschreibung	5T7a
first:vos	Z2VE
first:voucher	*:fN
first:vous	X9KY
first:vraag	<GTX
first:vragen	EE9i
first:vrijgesteld	<k7:
first:vroom	DD;h
first:vóór	9G;l
first:waarborg	A@MY
first:warme	d8-E
first:was	8:R_
first:wasser	CACd
first:wassergebühr	?WBM
first:wastewater	EDCa
first:wat	;EHa
first:water	B;:i
first:waterschap	C??d
first:watersysteemheff	CB>f
first:ways	<BI]
first:we'd	FJBc
first:we'll	c>.N
first:we're	5BCm
first:we've	@U5c
first:wegen	BWV=
first:wenn	?H>g
first:wer	29Q[
first:wert	6c6I
first:what	87S_
first:when	"5hj
first:where	??Sa
first:why	BJbE
first:widerruf	4h9R
first:widerspruch	ID;d
first:wie	20YW
first:will	XE<_
first:window	CDDb
first:winter	CDEb
first:wird	m5<K
first:with	7F6k
first:withdrawn	IaCA
first:without	CE?_
first:woonsticht	@@Ad
first:wordt	oBC5
first:worker	0Ek?
first:woz	=@Af
first:write	C0m:
first:written	5p>2
first:währung	BDCa
first:x	=@9m
first:ya	b3HI
first:yann	A?Ae
first:year	;A8m
first:you	QE'w
first:you're	HA5d
first:you've	5?Wh
first:your	K9Ci
first:zahlart	T@Z+
first:zahlbar	@@@g
first:zahlbetrag	I"f3
first:zahlen	9CF_
first:zahlschein	;BPY
first:zahlstatu	L?Z6
first:zahlteil	>A>c
first:zahlung	n3.F
first:zahlungen	@Ce>
first:zahlungsaufforderung	9'h@
first:zahlungsbedingungen	>?9e
first:zahlungseingang	a;H<
first:zahlungserinnerung	57_H
first:zahlungsstatu	XE_2
first:zahlungsweise	D6Fa
first:zahlungsziel	:A9i
first:zahlweg	UHT@
first:zahlweise	K@JU
first:ze	C?:e
first:zero	&3"~
first:ziff	BHEa
first:zinsen	CFDc
first:zit	aGO=
first:zlg	YG]5
first:zo	;8Bf
first:zonder	79QZ
first:zoomit	=@k4
first:zorg	PF];
first:zu	N(OX
first:zuiveringsheff	@?>i
first:zur	=4gH
first:zurückgezogen	5q6,
first:zuschlag	A?XX
first:zuwendungsbestätigung	9p72
first:zuzahlung	M7_E
first:zwei	5B_I
first:zweite	=GVW
first:zweitschrift	+b]<
first:zwemmen	ECHa
first:zwischensumme	C?>e
first:zähler	DGMa
first:zählerstand	DEEb
first:¤	P9"~
first:à	HL"~
first:änderungen	EB>a
first:è	W=,i
first:échéance	40YV
first:échéancier	W8NS
first:éco	;CCh
first:école	DBEb
first:édité	<@=j
first:électricité	BACc
first:élève	@@Bd
first:émis	AGLa
first:émise	:_@N
first:énergie	@??f
first:état	=e=<
first:étude	AACc
first:évacuation	DEFa
first:último	4/RW
first:übertrag	<>W^
first:überweisen	FL:g
first:überweisung	AF3k
first:částka	>?Be
first:ब	AEEb
fiscal	4f?I
fiscale	7SSR
fiscale _ sensi	HCaA
fiscale ai	HCaA
fiscale ai sensi	HCaA
fiscali	;/nD
fissa	979l
fissa #	FAEb
fisso	EB@e
fit	BBBg
fitt	<[9V
five	35ZS
five days	@?n5
fix	AC@c
fixe	=D@d
fixe de	=D@c
fixed	a<2[
fixed penalty	GBCa
fixing	aIF@
fizetési	EHIa
fizetési határidő	EHIa
flat	=B4r
flat #	H?Cb
flat # #	@BGb
flat _ #	<@Dh
fleet	A8f@
fleet account	E:h3
floor	@IDc
flue	CGKb
flue swept	CIKa
fly	=@Fc
foglio	1eGC
foglio #	>ACh
fognatura	BDCb
fois	>KSX
fois #	[D>V
fois :	:KZO
fois _ #	[H^6
fois _ le	KLDa
fois _ taux	GJCa
fois le #	fJC;
fois le taux	GJCa
fois par	;D^L
fold	CIa=
folgebeitrag	CHFb
folgende	IG=d
folgerechnung	0Kn>
folgt	;_OC
folio	Ub<A
folio #	Y@?W
follow	Dd<L
follow :	IJ?b
follow _ further	DICb
follow once	Kb=?
follow without	DICb
follow without further	DICb
follow your	AZR>
foncière	4VKR
foncière générale	CDFa
fond	;8TU
fond _ #	TD5c
fond travaux	@:2q
fondi	[=UC
fondo	U3ZG
fondo _ #	9H<g
fondo _ reserva	EG9e
fondo de	EF;c
fondo de reserva	EG9e
fondo recibida	:H<g
fondo recibida #	:H<g
fondo sanitario	XER@
fontanería belmarez	YIQ>
fonte	ML[=
food	8=7k
for #	Q;SR
for # days	I?[L
for # has	aJa3
for :	5:9m
for _ #	WJ:X
for _ :	UR2X
for _ ;	;a;P
for _ above	G>VW
for _ account	<<^N
for _ and	Z:LT
for _ assistance	I[@S
for _ bill	CCj2
for _ bin	WL[:
for _ book	21/v
for _ busines	f:<@
for _ by	]G9X
for _ days	G<[N
for _ expir	CNc=
for _ february	>OOc
for _ file	Ca@?
for _ final	[EZ;
for _ guarantee	=<fA
for _ half	cAN4
for _ has	hH[.
for _ house	D@Ca
for _ information	bF9N
for _ invoice	bCK4
for _ is	<HAi
for _ last	4aa=
for _ money	FcV2
for _ new	=XWJ
for _ of	DIBa
for _ on	=5fI
for _ one	eE<C
for _ only	Oh88
for _ payment	c7PH
for _ please	aLW8
for _ policy	@Bf9
for _ purpos	N^U8
for _ record	R[V&
for _ refund	NNc=
for _ remittance	FEa@
for _ return	?L^I
for _ second	ADEa
for _ service	cER;
for _ swimm	XL[@
for _ tax	>eM9
for _ term	aAY7
for _ the	M[6S
for _ this	cE9L
for _ to	I?VT
for _ train	>i;9
for _ two	IMCa
for _ up	JJ?[
for _ visit	Sa;<
for _ when	EJdA
for _ with	CJ=d
for _ your	<KgC
for a refund	NNc=
for any	LLh5
for april	>CeE
for autopay	DLj8
for autopay and	LLg8
for choos	>A<g
for collection	f;6C
for each	:Hi;
for ella's	XL[@
for ella's swimm	XL[@
for february	?LDc
for financial	GX?W
for financial assistance	I[@S
for in	@BRR
for in full	@BRR
for information	abM*
for information only	X_<>
for invoice	Kg7@
for invoice #	Kg7@
for it	Qb?E
for jan	?IJd
for may	bIN;
for mr	HHCa
for non	F7bN
for non payment	F7bN
for nov	bH<A
for nov #	bH<A
for one	GJ@_
for our	@F_J
for paying your	;Lk6
for payment	IYW5
for payment remittance	FEa@
for taking	HKGa
for tax	V^@?
for tax purpos	V_@>
for the bin	WL[:
for the last	6]ZA
for the money	GIh8
for the new	@IZN
for this	qN@7
for this account	<<^N
for this bill	GEd7
for this half	aIS6
for this invoice	gDA?
for this month	XNV?
for this one	fK><
for this order	^LR:
for this rent	WFO?
for this term	aAY7
for this visit	Sa<;
for this year	EZ7Y
for train	CBFb
for warranty	DAaD
for warranty purpos	DAaD
for you	U?RM
for you expir	CNc=
for you please	aLW8
for you to	ZFV?
for your	GcP<
for your book	21/v
for your busines	f:<@
for your file	Ca@?
for your first	YL^<
for your guarantee	=<fA
for your information	eK><
for your payment	hJ=@
for your record	R[V&
for your tax	?fK8
for ¤	IK=e
for ¤ #	IK=e
fordern	Ad>C
fordern sie	IF@a
fordern wir	Ge><
forderung	6v=9
forderung _ an	C=f;
forderung _ weiter	E<g<
forderung _ wir	[KT3
forderung aus	DN@Y
forderung ausgebucht	Af@:
forderung besteht	E<g<
forderung besteht weiter	E<g<
forderung erledigt	9Wa:
forderung ist	aXG2
forderung ist an	DDa=
forderung wird	ZV?H
forderung wurde	AV[<
forderungen	]9V1
forderungsmanagement	>;@g
forfait	J0Ja
forfait _ payé	[GR=
forfait de	:B[N
forfaitaire	JN@a
forfaitaire :	DG@c
forfaitaire : #	DG@c
forfaitaire _ #	ZC:Z
forfaitaire _ frai	GIBa
forfaitaire pour	GIBa
forfaitaire pour frai	GIBa
forge	DDDa
forgiven	<n66
form	L=MU
form #	;JCc
form _ #	?KHb
form below	IKa@
form of	hG:;
form overleaf	EMd<
forma	JaM?
forma #	+/rI
forma _ #	IBcA
forma _ a	^l0G
forma _ dès	DCaA
forma _ is	Ne<N
forma _ pago	a=BR
forma _ we	JDd:
forma _ your	D^@K
forma de	a=BR
forma de pago	a=BR
forma destinée	Ga>G
forma diretta	fG:F
forma expédition	DCaA
forma expédition dès	DCaA
forma for	Da@G
forma for your	D^@K
forma geen	Jg8F
forma invoice	Ae@J
forma invoice not	Ae@J
forma niet	If:F
forma not	Mn2H
forma not a	Mn2H
forma this	Ne<N
forma this is	Ne<N
formafactuur	6oE4
formation	aIDB
formulaire	7DeI
formulaire _ verso	9Kh:
formulaire au	9Kh:
formulaire au verso	9Kh:
formular	9@aG
formular umseitig	>Ed>
fornitura	6<Pi
foro	=AAd
forward	61aQ
forward :	Y@]3
forward : nil	[AP9
forward _ bill	9FOY
forward _ nil	[AP9
forward _ zero	,8w0
forward this	8FTT
forward this bill	9FOY
forward ¤	,8w0
forward ¤ zero	,8w0
fosse	OC?a
foto	>@;g
found	9b:J
four	7@1v
fourniture	CC@c
foutje _ ons	EaB@
foutje van	EaB@
foutje van ons	EaB@
foyer	>>.r
fr	H<Ff
fr #	M<Cb
fr :	>H=j
fr : #	>H=j
fraccionado en	bN>I
fraccionamiento	P8g1
fractionnement	C?o0
fragen	CC>f
fragen zur	FEEa
frai _ #	=E[N
frai _ :	DVW@
frai _ ce	^>U8
frai _ crèche	QA]:
frai _ dossier	7Rf5
frai _ déplacement	Wa>;
frai _ gestion	A@XR
frai _ la	?>?f
frai _ le	h=98
frai _ ne	aN@K
frai _ non	IQX7
frai _ port	7;^P
frai _ rappel	>9Dc
frai _ recouvrement	GIBa
frai _ rejet	8SaI
frai _ retard	<aHG
frai _ séjour	YF;W
frai _ à	FKb?
frai au	B[a6
frai d'annulation	?7t,
frai d'annulation :	HBcC
frai de #	>EaL
frai de ce	^>U8
frai de crèche	QA]:
frai de dossier	7Rf5
frai de déplacement	Wa>;
frai de gestion	A@XR
frai de la	?>?f
frai de non	IQX7
frai de port	7;^P
frai de rappel	>9Dc
frai de recouvrement	GIBa
frai de rejet	8SaI
frai de retard	<aHG
frai de séjour	YF;W
frai du	;K?e
frai pour	_=W(
franchigia	V7g.
franchigia _ #	2Ln5
franchigia _ carico	8Fo.
franchigia a	0CSV
franchigia a carico	8Fo.
franchigia da	=JdA
franchigia di	AMc>
franchise	48fL
franchise _ #	0@Sa
franchise de	3Mu-
franchise de #	3Mu-
franchise à	=Ht*
franquicia	1:Lb
franquicia _ #	8;Bg
franquicia _ cargo	BHl3
franquicia a	BHl3
franquicia a cargo	BHl3
franquicia de	>NdC
franquicia de #	>NdC
frau	487y
fraud	GCAb
free	=CGc
free trial	OKb>
freehold	BIFa
frei	;>Ka
freigabe	KC]?
freigegeben	E@i3
freitag	@DPZ
freitag #	JK=e
freiwilligen	B>[I
fremdgeld	aEO<
fresh _ is	HaD>
fresh one	J_E@
fresh one is	J_E@
freuen	aI@E
freuen _ auf	aI@E
freuen uns	aI@E
freuen uns auf	aI@E
freundliche	BACb
freundliche grüsse	DBDa
freundlichen	@EAa
freundlichen grüßen	@EAa
freya	??>h
fri	AG>k
fri #	AG>k
friday #	BE3u
friday # march	DLJa
friday _ #	CLEd
friday _ march	DLJa
friday _ to	JJ<b
friedhofsverwaltung	C@?e
friend	CA>e
frist	7=Ka
frist _ #	CL?d
fristablauf	IE;f
fristgerecht gezahlt	X<XD
fristgerecht widerrufen	G^D?
fristlo	CC6j
from #	%QXj
from # #	<JDh
from # april	1[TQ
from # january	;J>l
from # july	CLa?
from # october	?IbB
from # to	GMGa
from :	<?@e
from _ #	^E3M
from _ account	KaNC
from _ april	1[TQ
from _ bank	^JV8
from _ benefit	LHe5
from _ check	QLa:
from _ course	C[X<
from _ credit	dB>F
from _ deposit	z:(0
from _ employer	>NbD
from _ escrow	XFN:
from _ estate	BFaC
from _ held	lH:5
from _ insurer	=Aj6
from _ invoice	8GgB
from _ january	;J>l
from _ july	CLa?
from _ last	DIaG
from _ october	?IbB
from _ of	HK;g
from _ on	<GXa
from _ pay	R<VL
from _ pension	fL=?
from _ salary	bIEC
from _ social	eL;B
from account	aGEB
from check	?GGc
from date	NLAa
from date of	NLAa
from escrow	bEF=
from medicare	@IPW
from mr	bI;B
from my	=EWT
from next	6H]R
from pension	V?Z@
from retainer	iK8:
from the estate	BFaC
from this	IXZ@
from us	BLDa
from you	K9YQ
from you :	UKU@
from your	fMQ5
from your account	RbH:
from your bank	dJ[(
from your benefit	LHe5
from your card	@KDb
from your check	VLY?
from your course	KNa?
from your deposit	oF47
from your employer	>NbD
from your escrow	XFN:
from your insurer	=Aj6
from your last	DIaG
from your pay	aNEA
from your pension	fL=?
from your salary	bIEC
from your social	eL;B
front	P81d
front _ ¤	DAAb
front back	BHCb
frühere	?NZ8
frühesten	YG<Y
frühesten _ #	dMDA
frühesten am	dMDA
frühesten am #	dMDA
frühstück	UG@a
ft	9LCh
fue	R[>O
fue _ el	KB7^
fue _ en	eC=A
fue _ por	@^MH
fue cancelada	]HI>
fuel	P9<a
fuera	;.kE
fuera _ garantía	@HaA
fuera _ plazo	G6l6
fuera de	<.mB
fuera de garantía	@HaA
fuera de plazo	G6l6
fuga	;[KN
fuga interior	@^S>
full	adC0
full #	?cAA
full # #	?cAA
full :	AeB:
full : ¤	AdC:
full _ #	=cSH
full _ appli	A:f>
full _ credit	I^@L
full _ enthalten	WGS?
full _ of	YjD,
full _ or	GDBa
full _ thank	bI6F
full _ the	Kk[(
full _ you	hI@9
full _ your	dH;I
full _ ¤	?cH?
full amount	4cGF
full balance	<aa0
full balance of	H_J9
full by	S[;G
full by #	6FCn
full by the	NhU-
full days	BAGe
full on	PX?P
full or	JMb=
full rate	C<e>
full see	ZRV:
full service	WGS?
full service enthalten	WGS?
full settlement	a;N=
full settlement of	b;N;
full thank	aKF@
full thank you	aKF@
full time	9:Ha
full with	bI6F
full with thank	bI6F
full ¤	[F=O
full ¤ #	[F=O
fully	X@OC
fully _ up	aCQ7
fully paid	[CP8
fully paid up	aCQ7
fumaria	BCGa
fund _ with	GGd8
fund _ ¤	Ca=D
fund by	cH<>
fund hour	N<8e
funeral director	X@AQ
fuori	/0iH
fuori _ a	<IdC
fuori garanzia	<IdC
fuori garanzia a	<IdC
fuori termine	HCaA
furniture	@JE_
further	cX6E
further _ pay	fHD9
further _ will	5[TD
further action will	6aV;
further due	c:FD
further fees	=a?H
further notice	aHFF
further to	gFN6
further to pay	fHD9
future	6ClB
future bill	=Jg@
fußzeile	H@?a
fx	BEDa
fällig	L;NV
fällig #	X:@U
fällig # wird	cJ>?
fällig :	?M9h
fällig _ #	=2aG
fällig _ wird	cJ>?
fällig am	=3aL
fällig am #	B2g>
fällig in	ALAc
fälligen _ werden	bK>F
fälligen beträge	RJU>
fälligen beträge werden	bK>F
fälligkeit	_6/W
fälligkeit #	a@4I
fälligkeit _ #	+J=s
fälligkeiten	<B:g
fälligkeiten :	GL@a
fälligkeitstag	q?59
fälligkeitstag _ dem	dHF8
fälligkeitstag von	gHC7
fälligkeitstag von dem	dHF8
fälligkeitstermin	NJZ@
fällt	Wh+K
fällt _ an	eG;>
fällt aus	9i=6
fällt nicht	eG;>
fällt nicht an	eG;>
février	TI3^
février #	8C0y
février _ vous	C^>L
février et	Z^;:
förderverein	hY:/
förderverein _ die	YAV=
förderverein übernimmt	YAV=
förderverein übernimmt die	YAV=
fünf	=D@f
für #	Oa)M
für # bis	IgA9
für _ #	G-h;
für _ :	59iG
für _ ab	ADf9
für _ ablage	Cb@?
für _ am	BBk4
für _ auftrag	EF:d
für _ auftraggeber	ICa=
für _ bis	Gf9=
für _ deckung	[A?O
für _ entstehen	e==F
für _ ist	M:H^
für _ keine	^O:E
für _ krankenkasse	8<3m
für _ ohne	;>cO
für _ pünktliche	DJa>
für _ rechnung	^6OI
für _ restlaufzeit	B?WS
für _ steuer	DYW5
für _ und	@F;f
für _ unterlagen	LcG3
für _ zoll	Eb?@
für ausreichende	UC@T
für ausreichende deckung	UC@T
für das	/AXa
für deckung	cJB>
für den	HcR:
für den auftraggeber	ICa=
für den zoll	Eb?@
für die	AgG>
für die restlaufzeit	B?WS
für diese	U-a9
für diese rechnung	a7R6
für diesen	HdM7
für ihr	[D6U
für ihre	:hJD
für ihre ablage	Cb@?
für ihre steuer	DYW5
für ihre unterlagen	LcG3
für ihren	:E0m
für ihren auftrag	EF:d
für januar	RW?Q
für sie	gL<?
für sie ab	ADf9
für sie entstehen	e==F
für sie ist	ZH9[
für zollzwecke	Bb=A
fürs	>e.S
fürs finanzamt	;h88
g	O76h
g #	=DAf
g _ #	@CDd
g motta	YHR>
ga	ABeC
gaan	5BX[
gaan _ om	@GCb
gaan we	@JCa
gaat	g?;P
gaat _ #	eJ=D
gaat _ de	f9DD
gaat _ door	FdA:
gaat _ het	bC=@
gaat _ naar	YJ@R
gaat _ niet	?FXW
gaat _ op	6=Hg
gaat _ uw	kE7C
gaat _ van	lK7@
gaat _ vanzelf	RCb5
gaat _ verhuizen	GG>a
gaat de	0DY^
gaat in	9GbX
gaat in op	=ES^
gaat naar	f;F<
gaat naar de	U?QL
gaat niet	2aRR
gaat niet door	FdA:
gaat om	?IFa
gaat op	gJ@=
gaat op #	cJF>
gaat u	GF7h
gaat u verhuizen	GG>a
gaat van	iB5<
gaat van de	cF@>
gaat vanzelf	lK7@
gaat vanzelf van	lK7@
gaat via	j><:
gagnez	?JVQ
gagnez #	?LE_
gagnez # ¤	?LE_
gagnez _ ¤	?LE_
gagnon	CDFa
gal	9CGj
ganz	/;_X
ganze	=D6m
gap	Z8e2
gap :	YA^:
gap _ ¤	;Di:
garage	Q3Ef
garage _ #	9EX_
garage directement	RJX?
garage rechtstreek	aI?G
garant	/?u>
garant :	2FoA
garante	?MaT
garanti	M?MX
garantie :	H?VT
garantie : #	aNE=
garantie _ #	aNE=
garantie _ au	a3Q7
garantie _ kosten	Fa@A
garantie _ peut	LK_=
garantie est	LE@a
garantie facturée	a3Q7
garantie facturée au	a3Q7
garantie ne	?Ai9
garantie ne peut	LK_=
garantie non	9]V1
garantiebewij	R<9b
garantiefall	Y?S8
garantiefall _ mit	Y?S8
garantiefall abrechnung	Y?S8
garantiefall abrechnung mit	Y?S8
garantieleistung	<h98
garantía _ cargo	^Y?3
garantía _ se	?<i=
garantía a	b5F9
garantía a cargo	b5F9
garantía no	?<i=
garantía no se	?<i=
garantía sin	=c?A
garantía sin cargo	=c?A
garanzia	6UaF
garanzia _ carico	^;L8
garanzia _ di	KKAa
garanzia a	^;L8
garanzia a carico	^;L8
garde	@CWT
garden	>>Cn
garder	KE1m
garderie	9KMZ
garderie du	GBAd
gardien	B9<g
gare	E@G_
gas	7J2j
gas _ #	:<@k
gas bill	A?Bd
gas naturale	GCGa
gaslucht	FJCa
gaslucht ?	FJCa
gaslucht ? bel	FJCa
gaslucht _ bel	FJCa
gast	[<Z)
gastherme	8?Bh
gasto _ cancelación	;:w"
gasto _ de	7Hi>
gasto _ devolución	/HTT
gasto _ envío	8?i:
gasto _ notaría	bEG:
gasto común	N<TK
gasto de	L7VT
gasto de cancelación	>>t)
gasto de devolución	1JRU
gasto de envío	8?i:
gasto de notaría	bEG:
gasto por	c>Q6
gasto por devolución	E@hE
gate	=<0n
gate code	EEAb
gave _ when	aMC@
gave us	eMB<
gave us when	aMC@
gaz	?=>i
gaz #	FGBa
gb	;@>j
gb _ #	@H@g
geachte	@<>i
geachte mevrouw	FCFa
geannuleerd	%~9"
geannuleerd _ #	5VjA
geannuleerd _ factuur	GmC0
geannuleerd er	:i8C
geannuleerd op	:o0<
geb	7>=s
geb #	9B?p
geben	=>8o
geben _ bei	IK=b
geben _ diese	DDe>
geben sie	BBCd
geben sie bei	IK=b
geben sie diese	DDe>
geben wir	DE<f
geboekt	]j3-
gebruik	;>]P
gebruiken	FCc;
gebucht	aIa2
gebäudeversicherung	aHH>
gebäudeversicherung ab	cIAA
gebühr #	;5dA
gebühr # ¤	B>l4
gebühr _ #	9:7k
gebühr _ erlassen	L6hB
gebühr _ ¤	B>l4
gebühr bleibt	F?b@
gebühr entfällt	>d??
gebühr für	]7a/
gebühr ist	@WMM
gebühr kv	D<Bc
gebühr nach	>>I]
gebühr wird	E@aO
gebühr übernimmt	cD?>
gebühren	M57h
gebührenbescheid	-RaE
gebührenbescheid #	?90m
gebührenbescheid _ #	CM8c
gebührenbescheid _ aufgehoben	DaAA
gebührenbescheid vom	EU;Z
gebührenbescheid vom #	EU;Z
gebührenbescheid wird	Bd=>
gecorrigeerde	6<q-
gecorrigeerde _ te	FIc<
gecorrigeerde factuur	EGe;
gecorrigeerde factuur te	FIc<
gecrediteerd	"~Z"
gecrediteerd _ creditnota	Ga:C
gecrediteerd _ moet	D;fE
gecrediteerd _ ¤	D?k4
gecrediteerd en	<WUC
gecrediteerd met	=gP3
gedeckt	]-Z<
gedeclareerd	]f0/
gedeclareerd _ uw	aIB=
gedeclareerd bij	aIB=
gedeclareerd bij uw	aIB=
gedeelte	C6l4
gedeelte _ uw	G7f@
gedeelte voor	G7f@
gedeelte voor uw	G7f@
gedeeltelijk	/<y)
gedeeltelijk gecrediteerd	?>f;
gedeeltelijke	?,t.
gedeeltelijke kwijtscheld	A/p2
gedekt	>@g8
gedekt door	>@g8
gedomicilieerd	{(8&
gedomicilieerd niet	i;78
gedrag	?DEb
geef	1>Y[
geeft	CCaK
geeft _ uitstel	GDaA
geeft geen	GDaA
geeft geen uitstel	GDaA
geehrte	ECBc
geehrter	DEAc
geehrter herr	DFBb
geel	>JId
geen	Vk3E
geen _ bekend	@Hd?
geen _ de	@;j4
geen _ gelieve	MMb>
geen _ in	7T<]
geen _ incasso	8IRW
geen _ meer	@F^J
geen _ nodig	F^G?
geen _ om	87n3
geen _ ontlenen	Kd@;
geen _ u	8aZC
geen _ van	,7|)
geen achterstand	m4=6
geen automatische	8IRW
geen automatische incasso	8IRW
geen betaalverzoek	Ej2E
geen betal	0kN+
geen betal nodig	F^G?
geen domiciliër	2:y,
geen domiciliër gelieve	MMb>
geen factuur	D~"1
geen geld	ID;c
geen geldig	DM@Y
geen incasso	9MfG
geen kosten	Mq6,
geen les	:<>g
geen machtig	2<XW
geen machtig bekend	@Hd?
geen premie	Dd<E
geen reken	Fx(.
geen reken u	9gJN
geen uitstel	GDaA
geen uitstel van	GDaA
gefactureerd	?j@6
gefahrene	EHEb
gefahrene _ :	EHEb
gefahrene kilometer	EHEb
gefahrene kilometer :	EHEb
gegeben	o=2:
gegen	c,CO
gegen den	B?aM
gegen die	>BSU
gegenstandslo	3|;9
gegenstandslo _ posten	HZM>
gegenstandslo der	HZM>
gegenstandslo der posten	HZM>
gegenstandslo die	FbCE
gegeven	1Wj8
gegrond	:hH5
gegrond de	Be;;
gehaald	c@T4
gehalt	b<U9
gehalt einbehalten	cKDE
gehalt nicht	?FaB
gehalt verrechnet	QEX=
gehaltsabrechnung	cBC>
geheel	dKM%
geheel _ met	kF1E
geheel _ u	g4GK
geheel betaald	tJ.9
geheel kwijtgescholden	g4GK
geheel kwijtgescholden u	g4GK
geheel verrekend	aG=H
geheel verrekend met	aG=H
geheel voldaan	Q8X;
geht	[[6M
geht _ an	VEU=
geht _ den	aBF:
geht _ geld	FD9d
geht _ haus	=kA5
geht _ immer	gKC8
geht an	^@N7
geht an den	aBF:
geht aufs	=kA5
geht aufs haus	=kA5
geht das	@?M[
geht das geld	FD9d
geht der	EG<d
geht direkt	_K@D
geht direkt an	_K@D
geht es mit	GLc?
geht wie	gKC8
geht wie immer	gKC8
geht's	UCa;
geklappt	FKaC
gekozen	?GCa
gekregen	;e8F
gekruist	@DRT
gekündigt	78Ge
geld _ #	2?Y^
geld _ niet	:@gF
geld _ van	aE@A
geld _ wir	k<@2
geld bei	@IZL
geld bitte bis	KNg:
geld gaat	F?b/
geld nicht	BC5h
geld terug	:<p:
geldbuße	IF@a
geldeingang	o3:1
gelden	@E6i
geldig	<Q6_
geldt	U2Aa
geldt _ vanaf	ILa@
geldt _ voor	f4J-
geldt pas	ILa@
geldt pas vanaf	ILa@
gelegenheid	EA?e
geleistete	2?SU
geleisteter	@Cg;
geleisteter abschläge	GFa?
geleverd	8:<l
geleverd _ de	AHCa
geleverd aan	AHCa
geleverd aan de	AHCa
geleverde	6H^L
geleverde _ blijven	6H^L
geliefert	AJKb
geliefert am	AJKb
gelieferte	JK2j
gelieferte _ bleibt	JK2j
gelieferte ware	JK2j
gelieferte ware bleibt	JK2j
gelieve	=SXN
gelieve _ te	HKa@
gelieve bij	GD;e
gelieve dit	?_>S
gelieve niet	bL?I
gelieve te	HH<g
gelieve zelf	KMg;
gelijke	<K=e
gelten	ACBa
geltend	:]FP
gelukt	x33C
gelukt :	jH3F
gelukt _ ¤	qE5,
gelöscht	Dg9J
gemaakt	Fc9E
gemachtigd	RHZ;
gemachtigd _ schrijven	CNaH
gemachtigd dan	>OcJ
gemachtigd dan schrijven	>OcJ
gemakkelijk	=MeA
gemakkelijk _ automatische	@MaF
gemakkelijk via	@MaF
gemakkelijk via automatische	@MaF
gemeente	U.SO
gemeente _ de	fE9C
gemeente _ dit	bBK4
gemeente _ uw	WJb6
gemeente betaalt	iA?6
gemeente betaalt de	fE9C
gemeente betaalt dit	WGT;
gemeentelijke	6NQ[
gemeentelijke _ #	E?Bf
gemeentelijke belastingen	>Y8Y
gemeentelijke belastingen #	GBEb
gemeentelijke heffingen	G?Bc
gemeinde	X8:_
gemeindeabgaben	@AEf
gemeindesteuern	FH@a
gemeindesteuern #	FH@a
gemeld	LH=d
gemiddeld	>H=d
gemiddeld #	>H=d
gemäs	D:h8
gemäß	W=4a
gemäß #	>=;h
gemäß # ustg	C@Aa
gemäß _ ustg	C@Aa
gen	=IBg
gen #	DKFa
genannte _ zu	HJa?
genehmigt	f@:>
genera	KVa6
general	=@7k
general de	DD@a
generali	@@>d
generar	B@TP
genitori	Y1OO
genitori _ il	@IaC
gennaio	Y7-a
gennaio #	ND-_
gennaio _ #	5HGj
gennaio _ la	;HO_
gennaio _ n	fLI9
genoeg	dE8G
genoeg saldo	aE;J
genoegen	C?Ba
gent	=>:i
gentile	A9:j
gentile _ rossi	XLO?
gentile cliente	EE8i
gentile signora rossi	XLO?
genügt	EC;d
geom	;?Bg
gepast	9G^H
gepind	~.B%
gepind _ #	r3;0
gepind _ de	cH=A
gepind aan	cH=A
gepind aan de	cH=A
geplaatst	8FDj
geplatzt	RA]:
geplatzte	XLX?
geplatzte _ reichen	XLX?
geplatzte lastschrift	XLX?
geplatzte lastschrift reichen	XLX?
gerechtsdeurwaarder	?@9i
gerechtskosten	d7i'
gereserveerd	?>[O
gerichtskosten	dF@;
gerichtsstand	@B;f
gerichtsstand ist	@B;f
gern	AZ4T
gern auch	G>@a
geroyeerd	@Z]2
gesamt	?2>n
gesamt #	S>MS
gesamtbetrag	06/w
gesamtbetrag _ #	DAAa
gesamtkosten	688l
geschat	05lB
geschatte	83Qa
geschickt	ZW=J
geschillen	HE>b
geschillencommissie	GE>c
geschlossen	?8O]
geschrapt	3wB"
geschrapt de	@>e<
geschuldet	<V]:
geschwisterrabatt	;?g=
geschäftsbedingungen	A@Bb
geschäftsgebühr	7=Cf
geseponeerd	7v7,
gesetzliche	@Ai;
gesetzliche _ :	DDd>
gesetzliche zuzahlung	@Ai;
gesetzliche zuzahlung :	DDd>
gesetzt	@VCV
geslaagd	uD61
gesloten	/n*E
gesloten _ #	>9Eh
gesloten op	>7Eh
gesloten op #	?9Fg
gesondert	8<Va
geste	6eV4
geste _ :	:h9B
geste commercial	6eV4
geste commercial :	:h9B
gestellt	3bU9
gestion	^8EO
gestion de	BE=b
gestione	>RJ]
gestione pratica	A@f?
gestión	M2NY
gestión de	95j=
gestopt	6[OP
gestorneerd	"({6
gestorneerd _ #	1,u,
gestorneerde	[IR=
gestorneerde _ bieden	[IR=
gestorneerde contributie	[IR=
gestorneerde contributie bieden	[IR=
gestrichen	7ZOI
gestrichen die	C@c@
gestructureerde	=HV[
gestructureerde _ #	GJCe
gestructureerde mededel	=HV[
gestructureerde mededel #	GJCe
gesture	?^R8
gestuurd	dE3>
get	7?9p
getekend	^I9L
getilgt	9A:h
gets	><5l
gets _ on	FK?a
gett	@?I_
geven	=9R^
gevraagd	Ea?C
geweigerd	":~)
geweigerd _ de	9Ll:
geweigerd _ uw	>KdD
geweigerd door	?Kh<
geweigerd door uw	>KdD
gewend	9E^H
gewend bent	9E^H
gewohnt	gHM0
gewohnt _ ihrem	^N@J
gewohnt von	iM?:
gewohnt von ihrem	^N@J
gewone	QC8_
gewoon	a9a:
gewoon _ van	bK?D
gewoon berekend	FEa>
gewoon door	[LU;
gewoon weer	fG9F
gewoon weer van	bK?D
gewünscht	FIh5
gezahlt	X'f5
gezahlt #	gED1
gezahlt # ¤	[KT6
gezahlt _ betrachten	KFg8
gezahlt _ offen	UAa6
gezahlt _ ¤	IAe3
gezahlt haben	F@bD
gezahlt haben betrachten	KFg8
gezahlt ist	<E]L
gezahlt kann	LL<d
gezahlt zero	*>q7
gezahlt zero ¤	5CiD
gezahlte	3;bF
gezahlte _ :	?DOT
gezahlte abschläge	?DOT
gezahlte abschläge :	?DOT
gezahlter	?I^E
gezahlter abschläge	?I^E
gezien	D?Bb
geändert	G2cF
geïncasseerd	{/-;
geïncasseerd _ #	YLV?
geïncasseerd op	_LH@
geïnd	x5//
geïnd _ #	k<=9
geïnd op	k<=9
geïnd op #	k<=9
gg	:EEc
gibt	DD?e
gift	eu""
gift _ ¤	Bo15
gift card	UGS<
gift in	;dE@
gill	AAEb
gilt	0DcK
gilt _ #	?Ua=
gilt _ für	O;b@
gilt _ neue	K@a?
gilt auch für	GCaB
gilt bis	C@d@
gilt bis #	C@d@
gilt der	=0[W
gilt der neue	K@a?
gilt die	Fc4K
gilt erst	BIf8
gilt nur	F<k5
gimnasio	=9Xa
ging	Za=B
ging _ an	Ja?C
ging _ door	Ia>D
ging irrtümlich	Ja?C
ging irrtümlich an	Ja?C
ging niet	Ia>D
ging niet door	Ia>D
giné	_<<D
giornata	F@c?
giorni	=>XX
giorni :	FN?a
giorni _ fattura	EJb@
giorni al	HGb?
giorni dalla	;CRV
giorni data	EJb@
giorni data fattura	EJb@
giorni di	^D5W
giorni prima	KK<d
giorni può	OO?a
giorno #	kHT2
giorno _ #	9GaF
giorno utile	?JAb
giovedì	JH<b
gira	ZJ<T
girado	fF;?
girado _ su	fF;?
girado a	fF;?
girado a su	fF;?
girar	X<[6
girar el	a>M;
giraremo	kI7<
giraremo _ recibo	cI@@
giraremo el	cI@@
giraremo el recibo	cI@@
girará	c[?6
girl	>A9h
giro	L;<e
girocard	~2N"
girokonto	o><7
gita	RP;Z
gita _ ravenna	YS?K
gita a	YS?K
gita a ravenna	YS?K
giudice	?VVF
giudice _ pace	?VVE
giudice di	?VVE
giudice di pace	?VVE
giugno	a^F6
giugno #	]78I
giulia	[5LN
giulia m	dM@<
giusta	;]T=
giustizia	W>R@
giustizia _ carico	X@V5
giustizia a	X@V5
giustizia a carico	X@V5
give	:=XV
given	dH=J
given _ ¤	p<4/
già	^<HG
già _ :	DEaD
già _ al	BEh;
già _ con	fC>:
già _ consideri	<=r1
già _ da	7Jk=
già _ dal	_GJ:
già _ il	n=-P
già _ in	bLL-
già _ nel	>Aj9
già _ nella	bK=E
già _ questa	aEG3
già _ suo	kM58
già _ ¤	1=p=
già detratta	;EgC
già detratto	<GdD
già incassata	bD3N
già pagata	W@;S
già pagate	?FDa
già pagati	>NTX
già pagato	M6DV
già pagato consideri	@@j<
già pagato non	IMaC
già pagato questa	RIU4
già provveduto	T@IU
già provveduto al	BEh;
già scadute	JEbB
già versati	7CSV
già versati :	CHl2
già versato	<7]R
già versato ¤	1=p=
gk	DCDa
glace :	[KS<
glaser	bG@>
glasschaden	b?W6
glasschaden _ #	=Fb@
gleichen	BBaC
gleichen _ ihr	>Cf;
gleichen sie	=BcA
gleichen sie ihr	>Cf;
gli	5LYU
gli _ di	G@ZM
gli _ non	/AiF
gli altri	9HhB
gli interessi	B?XR
gli interessi di	G@ZM
gliene	GaF<
glisser	JK>a
glycin	FEEa
gläubiger	?<aE
gläubiger _ de	A@cA
gmbh	-*Bw
gmbh _ #	@IHc
go	EHBa
go _ #	CKLa
go _ but	I;^H
go _ on	E=@h
go _ the	EI?d
go _ your	@GUV
go ahead	EcM5
go off	5HLl
go on	V@ET
go to	@IWV
gobierno	VD:W
gobierno _ estado	VD:W
gobierno del	VD:W
gobierno del estado	VD:W
gocardles	nK@2
godelieve	<BCe
goed	8:_O
goede	N_:M
goede _ ontvangen	SL@Y
goede orde	SL@Y
goede orde ontvangen	SL@Y
goederen	:>q/
goes	v78@
goes _ on	aIDD
goes _ the	CILb
goes _ your	b:O=
goes off	j:R1
goes off your	^;U4
goes on	SJ>Y
goes out	mH>6
goes to	;H?k
goes to the	BILb
goff	A=Ad
going	BG?c
gold	DBEa
golf	CADc
gomme	9;aZ
good	7QZN
good _ ours	JI@^
good _ the	EJ7g
good remain	??KZ
good remain ours	JI@^
good to	MKaB
goodwill	<r>(
goodwill gesture	BZT;
gooi	@n;/
gooi _ maar	Fg@3
gooi deze	Ff@6
gooi deze maar	HbD;
got	>O1h
gouv	DLa@
gouv fr	DLa@
government	S;SN
government _ ¤	aGU:
goä	FBFa
gr	J==c
gr #	PF@[
graag	I*^X
graag _ #	=H=h
graag _ betalen	h1V0
graag _ vóór	KN?a
graag _ zelf	LOc>
graag gepast	9G_F
graag nog	LOc>
graag nog zelf	LOc>
graag uiterlijk	BMGa
graag zelf	@IdB
grab	@CIf
grace	@@Ja
gracia	_)XA
gracia :	.Ht/
gracia : #	3Jm8
gracia _ #	3Jm8
gracia _ belmarez	YIQ>
gracia _ la	7LbN
gracia _ su	D8]I
gracia a	FG>c
gracia a su	FG>c
gracia fontanería	YIQ>
gracia fontanería belmarez	YIQ>
gracia por	84VX
gracia por su	F:^G
gracia y	NNaA
graciela	B<Bb
gracieuse	AZ[-
gracieuse accordée	Ed=?
gracieuse totale	L_>C
grade	;C?j
grade #	=D@h
grado	6=Rc
gradska	DBDa
gradska plinara	DBDa
grand	CG@a
grant	,cIK
grant :	>j>7
grappa	BFGb
grati	8l<;
grati _ de	M@;f
gratuit	A<Ic
gratuita	:ab,
gratuite	@b;C
gratuitement	E>aG
gratuito	HE>a
grave	CF=c
gravel	?FD_
graz	::?l
grazie	W7LM
grazie !	]D+O
grazie :	4Il7
grazie : #	4Il7
grazie _ #	4Il7
grazie _ averci	@G=c
grazie _ il	ZJQ?
grazie _ la	;:k:
grazie di	aJ9T
grazie e	=G3j
grazie per	<7h@
grazie per averci	@G=c
grazie per il	ZJQ?
grazie per la	;:k:
great	=??g
green	J?<g
green _ garden	GFIa
green thumb	GFIa
green thumb garden	GFIa
green waste	BGGa
greift	=BaH
greta	9=@f
griffierecht	X>a8
groene	=GAa
groep	=DBe
groep #	AHGb
groet	86?k
groetj	T9KX
groetj els	^GW6
groot	?;<i
gros	@F=e
grote	@CDa
ground	J@Ab
ground _ for	WLW8
ground rent for	WLW8
group	@:?g
groupe	CEDb
grund	88hD
grund :	:@T]
grundabgabenbescheid	>BDh
grundabgabenbescheid #	>BDh
grundbuchkosten	^@Z6
grundprei	/4fE
grundprei _ #	98i;
grundsteuer	F5_O
grundsteuer b	AB@h
grundsteuerbescheid	;Z:N
grupo	CAEb
gruß	:<<i
grâce	EKb7
grâce à	FLb5
grün	CADb
grüsse	DBDa
grüße	?<Bg
grüßen	>D@c
grüßt	>@Bd
gs	FeH7
gs #	FeH7
gsm	AIGc
gsm #	BIKa
gsm # #	BJLa
gsm _ #	BJLa
gst	D72s
gst #	CHFd
gst _ #	GIIa
guadual	@EA_
guarante	B@=g
guarante for	CFCc
guarantee	:V^;
guard	B=>h
guardada	U7Z,
guarde	RIa<
guarde el	FJd<
guardería	U?Z5
guardería abonada	g@;?
guasti	FKBa
guasto	;8[]
guest	]4X7
guest _ settle	0GgB
guest to	0GgB
guest to settle	0GgB
guichet	;DaI
guild	DEDa
gunsten	6fJF
gunsten :	@k(W
gunsten _ #	=jO"
gunsten chf	C@n.
gunsten chf #	C@n.
gut	>?7m
gute	E@Aa
gutgeschrieben	%vZ%
gutgeschrieben :	6aN3
gutgeschrieben : #	6aN3
gutgeschrieben _ #	6aN3
guthaben	a-HP
guthaben _ #	A:Pa
guthaben _ dem	?LcF
guthaben _ der	f?B8
guthaben _ es	H^>J
guthaben _ nicht	GIe=
guthaben _ verrechnet	AIcA
guthaben _ wir	@Gh:
guthaben aus	]4/a
guthaben aus dem	?LcF
guthaben aus der	eF;F
guthaben in	]CM:
guthaben in der	]CM:
guthaben ist	=DE^
guthaben nicht	3;s/
guthaben reicht	QDY?
guthaben verrechnet	]@OF
guthaben von	N>]2
guthaben von #	N>]2
guthaben wurde	AIcA
guthaben wurde verrechnet	AIcA
gutschein	]:^/
gutschein :	TLS=
gutschein : #	TLS=
gutschein _ #	XD[6
gutschein _ rest	W?X<
gutschein _ verrechnet	aJJ>
gutschein eingelöst	W?X<
gutschein eingelöst rest	W?X<
gutschein nr	XE[=
gutschein nr #	XE[=
gutschrift	6oK"
gutschrift #	IJaB
gutschrift # ¤	IJaB
gutschrift _ #	BWU2
gutschrift _ den	>bDD
gutschrift _ rechnung	He;?
gutschrift _ ¤	IJaB
gutschrift gs	M?bG
gutschrift gs #	M?bG
gutschrift neukundenbonu	H6m@
gutschrift zur	Gd;?
gutschrift zur rechnung	JaB@
gutschrift über	<i<8
gutschrift über #	Ic?;
gutschrift über den	>bDD
gutschriften	03w3
gutschriften _ ¤	?5hG
gutschriften zero	?5hG
gutschriften zero ¤	?5hG
gutter	?=?e
guy	CFCb
gwen	C@Db
gym	@B>i
gänze	Z^5@
général	R91[
générale	=::m
gültig	<bEF
gültige	?>d6
gültiger	HaF@
h	H>Dj
h #	6FQl
h # au	AOc;
h _ #	BD7n
h _ au	AOc;
h avant	I<p/
ha	BFeI
ha #	<?<k
ha _ #	5<o3
ha _ al	FHaI
ha _ anulada	GaCG
ha _ che	JKc?
ha _ con	fI>:
ha _ de	Q>=^
ha _ domiciliazione	?Lf=
ha _ el	9_f5
ha _ en	aL@V
ha _ esta	eG<;
ha _ il	ECaH
ha _ in	DNeC
ha _ indietro	ELc?
ha _ la	@V]?
ha _ lo	>>N]
ha _ nada	7Hf6
ha _ pagato	G<]I
ha _ rechazada	EEa=
ha _ su	[AU:
ha _ todo	XIO@
ha abonado	^CH@
ha attivato	1IoA
ha attivato l'addebito	<KcH
ha attivato la	9LjD
ha caducado	HLbB
ha caducado y	JMaC
ha cobrado	aNFC
ha condonado	7jA5
ha condonado el	<i8;
ha condonado la	AWR>
ha cubierto	XIO@
ha cubierto todo	XIO@
ha dado	BFn1
ha dado de	IIaC
ha dato	?F[K
ha devuelto	/?ZX
ha devuelto el	3CgG
ha già	T:LM
ha già pagato	G<]I
ha l'addebito	@Mf7
ha l'addebito in	DNf@
ha la	?Lf=
ha la domiciliazione	?Lf=
ha pagado	T=YE
ha pagado la	cI@>
ha pagato	VIW8
ha potuto	A=g=
ha respinto l'addebito	]H7a
ha rimandato	ELc?
ha rimandato indietro	ELc?
ha rimborsato	XEV;
ha scelto	6HaU
ha sido	5aIZ
ha sido anulada	GaCG
ha sido rechazada	EEa=
ha un	?IaE
ha valore	=EaJ
haag	A>Bf
haar	UK3a
hab	5_7T
hab mich	DfA5
habe	@BAa
haben _ #	8FAd
haben _ am	8D9i
haben _ ausgebucht	?cB<
haben _ bei	^C7P
haben _ dankend	=Me<
haben _ die	JKh9
haben _ dies	DFe:
haben _ erhalten	CGl0
haben _ ihnen	@aJ8
haben _ ihrer	aDAC
haben _ kein	WA<Z
haben _ mit	dA<@
haben _ nicht	aH<[
haben _ rechnung	k<6>
haben _ schon	C=cB
haben _ sie	T7Ha
haben _ verbrauch	TBS<
haben _ von	W>U;
haben _ wir	KH_8
haben betrachten	B6Na
haben betrachten sie	B6Na
haben buchen	?NeA
haben buchen wir	?NeA
haben danken	@JbA
haben danken wir	@JbA
haben das	H]Q<
haben den	RYK7
haben den verbrauch	TBS<
haben die	]OU1
haben die rechnung	f=<C
haben im	hIB6
haben ist	BDr+
haben ist dies	DFe:
haben sie	P/YL
haben sie #	=HH^
haben sie bei	^C7P
haben sie nicht	eJ:T
haben sie schon	C=cB
haben uns	YJ@U
haben wir	OaP=
haben wir ausgebucht	?cB<
haben wir dankend	=Me<
haben wir erhalten	CGl0
haben wir ihnen	@aJ8
haben wir ihrer	aDAC
haben wir mit	cA=A
haben wir von	W>U;
haben zu	AHAb
haber	UF8W
habitación	<A:g
habitation	BDBa
habitual	cDK8
hace	o<>6
hace _ de	IC]?
hace _ del	fK;>
hace _ que	gE;8
hace cargo	]AN3
hace cargo de	IC]?
hace cargo del	fK;>
hace el	fH=>
hace falta	gE;8
hace falta que	gE;8
hacer	Q;UN
hacer _ :	aIE>
hacer _ ;	?McE
hacer el	BFd8
hacer nada	U=OP
hacer nada :	aIE>
hacer nada ;	?McE
hacerlo	DG7j
had	@P7j
had _ #	CICa
had u	IaBJ
hafen	C=Cc
haftpflicht	[D:T
haftpflicht _ unfallgegner	bI??
haftpflicht des	bI??
haftpflicht des unfallgegner	bI??
haftpflichtversicherung	XB<]
haga	[]I7
haga _ omiso	@_EI
haga _ transferencia	TCZ?
haga caso	?bCH
haga caso omiso	@_EI
haga transferencia	h?E2
haga una	IDbA
haga una transferencia	IDbA
hai	D@XQ
haie	BD?d
hairdresser	=B@d
halbjahr	U;GZ
halbprivat	=?cH
halen	wE22
halen _ ¤	gM=;
halen het	aLD=
halen we	kJ?6
half	J>Ja
half _ has	aIS6
half _ is	DKd<
half _ ¤	CK@d
half year has	WLW8
half yearly	>F=f
halfjaar	HD<a
hall	<R6c
hallo	@@Kb
halloran	BC@d
halten	<HZR
halv	LG?^
hamburg	>ADb
hammer	??=j
han	eB7V
hand	+A=u
handen	B=g8
handl	>?9h
handset	>a<K
handteken	7;g@
handwerkskammer	BB>b
hann	=?Dg
hanno	SDZ9
happy	Y>CT
harbour	:<;k
hard	T?<[
hardship	:d6C
harmonie	eC<G
hartelijk _ !	:KBd
hartelijk dank !	:KBd
hará	UIX<
has _ accept	Ca?L
has _ added	]GK;
has _ and	M<VN
has _ approv	;?Ah
has _ be	7EQa
has _ been	;3aT
has _ cancell	8lL9
has _ charg	hM8@
has _ credit	<a^9
has _ deduct	MI]>
has _ invoic	aHB>
has _ its	3I[O
has _ out	CKe;
has _ paid	Y7MH
has _ receiv	P<TR
has _ releas	DKc>
has _ replac	DU]=
has _ set	aFBL
has _ settl	jB<:
has _ supersed	CaAE
has _ taken	MQa/
has _ the	NBh1
has _ this	qB;3
has _ to	F>ZU
has _ up	eG=<
has _ withdrawn	Cf>B
has _ your	;a>O
has agre	dK;D
has agre to	dK;D
has already	m<;@
has already been	Z?QD
has already paid	dL7I
has been	XY?L
has been accept	Ca?L
has been added	]GK;
has been approv	;?Ah
has been cancell	8lL9
has been charg	hM8@
has been credit	<]Z=
has been deduct	MI]>
has been invoic	aHB>
has been paid	S7TJ
has been receiv	P<TR
has been replac	DU]=
has been set	aFBL
has been settl	cCAD
has been supersed	CaAE
has been taken	MQa/
has been withdrawn	Cf>B
has clear	kE:5
has ended	CLj7
has expir	>Il6
has expir and	GIa@
has finish	@JUT
has not	&4mN
has not been	)5cU
has paid its	5JVS
has paid the	fM<A
has paid this	gH:I
has run	DJd>
has run out	CKe;
has settl	THZ@
has settl its	DLb@
has to	7ELa
has to be	7EQa
has waiv	3m;5
has waiv your	?d?<
hasn't	3@Me
hasn't _ up	HG@a
hast	aET9
hasta	5==w
hasta #	@GYP
hasta _ #	?E?n
hasta el	4A6y
hasta el #	9DCp
hat _ aufschiebende	==YP
hat _ den	aa=/
hat _ die	?IP[
hat _ geklappt	FKaC
hat _ ihre	IJi7
hat _ lastschrift	GMl1
hat den	^HL>
hat die	ZA[8
hat die lastschrift	GMl1
hat ihnen	?ZBQ
hat ihre	aDR1
hat keine	==YP
hat keine aufschiebende	==YP
hat nicht geklappt	FKaC
hat sich	6]QO
hat sich ihre	KJh8
hat uns	aD=L
hat unsere	]@U6
hatch	=FBe
hatchback	CFDb
hatten	F[@S
határidő	EHIa
hauptforderung	<-nA
haus	Fa8G
haus !	CcE>
hausgeld	CG?a
haushalt	<;Ak
hausratversicherung	@=8i
hausverwaltung	N1US
hausverwaltung sie	dG?>
haut	<;>j
have _ #	1@Uf
have _ account	LMd9
have _ been	NaAC
have _ bill	9OfK
have _ by	EIBf
have _ card	aJ7R
have _ debit	]JR;
have _ direct	3FYV
have _ file	aHT;
have _ money	JLBa
have _ not	CaO=
have _ off	Xd=1
have _ pay	AcKA
have _ payment	FG=c
have _ the	IaM<
have _ their	3MaU
have _ this	^Z<?
have _ to	ZL8X
have _ waiv	PU>P
have _ your	_SM?
have a	9DZT
have a direct	:LaM
have already	<FUQ
have already paid	>H]I
have another	GIb>
have been	^[;:
have been waiv	Q[D8
have bill	aEAC
have bill your	aEAC
have cancell	<]KM
have come	aGEC
have credit	CaBE
have credit this	CaBE
have decid	DT[=
have decid not	IUT@
have had	XHX:
have had your	YIS?
have it	HKCf
have it by	KLFa
have left	AJg9
have left the	HKc;
have no	JC8d
have not been	NaAC
have noth	_P=E
have noth to	aP>A
have on	aHT;
have on file	aHT;
have paid	Q1MZ
have paid their	3MaU
have paid this	Y6O?
have refund	cDAF
have refund this	cDAF
have settl	=GaX
have the	>AIb
have this	G@?d
have to	HZ;a
have to pay	AcKA
have waiv	?dC<
have waiv this	Da=C
have written	Ac?C
have written off	Be@;
have your account	LMd9
have your card	bK>H
have ¤	<DXX
have ¤ #	<DXX
haven	>??g
haven't	;DCf
haven't _ up	>G@c
having	6EVc
hay	;PBb
hay _ pagarla	GI^>
hay _ que	RaB@
hay que	;FRW
hay que pagarla	GI^>
haya	.Cc[
hb	ABGd
hb #	BCHd
hc	BEGb
he	:C<l
he's	BGEa
head	<?;i
health	c2=Q
health _ member	XLU9
health club	XLU9
health club member	XLU9
health fund	?FYN
hear	?C?i
hear from	DNHa
heat	>6<j
heathrow	?KGa
heb	99=l
heb ik	A?Bd
hebben _ betal	_BS%
hebben _ geschrapt	=]V2
hebben _ ontvangen	=KfE
hebben de	4[L[
hebben je betal	^EM7
hebben uw	XGV+
hebben uw betal	XGV+
hebben we	57WY
hebben we geschrapt	@>e<
hebben wij	@ZEX
heben	Tc9B
heben wir	Tc9B
hebt	5@dP
hebt _ de	Sa>L
hebt _ geen	@EQX
hebt _ pflicht	JJc7
hebt betaald	5Cs-
hebt die pflicht	JJc7
hebt ons	LH?a
hecho	.3Ue
hecho :	BKFb
hecho despué	HNe:
hecho en	<Fk=
heden	?=aL
hedge	E?Af
hedge _ and	FAFb
hedge cut	FAEb
hedge cut and	FAFb
heeft _ al	l><2
heeft _ automatische	9MJ]
heeft _ boete	Ja9W
heeft _ de	@5aF
heeft _ deel	:LgC
heeft _ een	JICa
heeft _ incasso	=HVW
heeft _ ons	;L_W
heeft _ openstaande	X8].
heeft _ reken	jK5G
heeft _ tego	h=:B
heeft de	X]Q6
heeft de boete	Ja9W
heeft de incasso	=HVW
heeft deze	eF@@
heeft dit	aN=H
heeft een	^=Y2
heeft een deel	@MdF
heeft een tego	h=:B
heeft geen	f=1V
heeft het	bI<H
heeft ons	_?8Y
heeft onze	J>a4
heeft op	A9[L
heeft u	O<^D
heeft u al	b@J9
heeft u ons	>OcJ
heeft uw	<OE_
heeft zijn	:;n5
heel jaar	ZK_;
heer	9<9p
heffingen	G?Bc
heimkosten	Y>h,
heizkosten	;=;i
heizöl	<@Cg
helaa	I@[L
held	I.mB
held _ #	AKAa
held _ admission	]JS:
held _ and	BHb>
held _ zero	7?j8
held for	;@[T
held in	kH?6
held on	_L>I
held once	GHaF
held since admission	]JS:
held ¤	7?j8
held ¤ zero	7?j8
hele	bEBI
hele _ is	4:jC
hele bedrag	cO;E
hele bedrag is	BDb?
helemaal	^=S1
helemaal bij	a=S5
helft	'2eR
helft tussen	DIaA
hello	@:=i
help	8B=l
hem	4^WL
hem zelf	ALd@
hemo	Zp/;
hemo _ #	sI0>
hemo _ cargar	DJaI
hemo _ esta	9g?<
hemo _ la	Yc89
hemo _ su	S?EV
hemo cargado	eIF9
hemo cobrado	qG.G
hemo condonado	Cc?>
hemo enviado	ZF;a
hemo podido	<Dq2
hemo podido cargar	DJaI
hemo recibido	V<ET
hemo recibido su	S?EV
hemo retirado	;dC?
hemo retirado esta	;dC?
hen	=;VQ
henk	MH4c
her	BW=a
her _ for	:bCC
her _ on	?ILd
here	)CSd
here's	R=NX
here's the	J@UT
herencia	aM=S
herencia _ el	aM=S
herinner	0.P]
herinner _ #	AI5m
herinner _ niet	LDbI
herinner als	LDbI
herinner als niet	LDbI
herr	9<9t
herr j	AJJa
herrn	=6=m
herroep	4h==
herroep verwerkt	4h==
hersteller	hC3I
het _ #	9BAg
het _ ?	AKn2
het _ af	aJDA
het _ altijd	aGE=
het _ betaald	PJV5
het _ betaalt	aAV,
het _ bij	REa<
het _ blijft	:?aQ
het _ dan	DI:e
het _ dat	aBR<
het _ de	?HVW
het _ eerst	ALe9
het _ heeft	>aG@
het _ het	>KaJ
het _ kan	6>m9
het _ komt	DIaA
het _ krijgt	V:]E
het _ mijn	HLb=
het _ naar	AJ<f
het _ niet	@,^V
het _ om	:GU^
het _ ons	]N@U
het _ op	X>>Z
het _ over	<F_Q
het _ papier	?b=G
het _ rechtstreek	cIA?
het _ risico	@Mh:
het _ rond	=NcI
het _ scheldt	Ce;:
het _ seizoen	@GSU
het _ uw	@=ZT
het _ van	XW5U
het _ veel	CHe:
het _ via	cG@@
het _ voor	A<U[
het _ wordt	aJ?M
het _ zit	bK@C
het abonnement	>I_Q
het bedrag blijft	FKb>
het bedrag gaat	TE5^
het bedrag in	_M>O
het bedrag rond	=NcI
het bedrag van	@GRW
het beroep	E@[L
het bestuur	7N]I
het bestuur scheldt	Ce;:
het betaalbewij	?Le>
het betalingskenmerk	>DIa
het boeken	[CM6
het briefje	M^>N
het cak	>aZ9
het cjib	E<k4
het collegegeld	RFa3
het collegegeld wordt	aM?I
het dak	CJaB
het eerst	gG?8
het eigen	@Mh:
het eigen risico	@Mh:
het factuurbedrag	ZAP<
het factuurbedrag is	bL=J
het factuurnummer	9B:i
het gaat	UC>Y
het gaat om	?IFa
het geld	?=k5
het geld gaat	F?b/
het hele	XM@R
het hele bedrag	aQ>J
het huis	3q;.
het in	=ISV
het in mijn	HLb=
het kantoor	?EN]
het leerlingenvervoer	TM[<
het lesgeld	]@W/
het lidmaatschap	AGcA
het loon	b<J;
het niet	>@XS
het nieuwe	d=FG
het nieuwe bedrag	cHF;
het nieuwe seizoen	@GSU
het ocmw	p4H/
het ocmw komt	DIaA
het ophalen	QFZ7
het ophalen van	aIN9
het oud	?b=G
het oud papier	?b=G
het oude	7I]M
het reisbureau	eC@8
het restant	>KiA
het restbedrag	;cS5
het saldo	:@V^
het saldo van	@CM^
het te	A=o0
het te veel	CHe:
het tego	i@;6
het verbruik	e@B4
het verbruik niet	LC[8
het verschil	BKaG
het volgende	CGCa
het werk	F=j4
het zelf	<KaI
het zelf over	BMbA
het ziekenfond betaalt	eK:D
het ziekenhui	J@_=
het ziekenhui betaald	;Ng<
het zoal	aGE=
het zoal altijd	aGE=
hetzelfde	C=i5
heuer	:^9W
heur	5]GI
heur _ l'avance	JFa>
heur de	@f@:
heur à	JFa>
heur à l'avance	JFa>
heute	D@OW
hey	AA=i
hi	B93s
hi all	BFKa
hi sue	ZLV;
hi tom	TNZ@
hi tom your	TN[<
hicap	YA^:
hier	A5ZZ
hier _ mehr	FJ^;
hier nicht	FJ^;
hier nicht mehr	FJ^;
hieraan	Kd@;
hieraan _ u	Kd@;
hieraan kunt	Kd@;
hieraan kunt u	Kd@;
hierbij	?CPa
hiermit	8^X=
hiermit _ und	B7k@
hiermit zurück	Eb>B
hieronder	CH=d
hierop	2Va4
hierover	CHFa
high	;@N_
hij	DV<Z
hilfe	b;;F
hilft	@<Ac
hill	=>?h
him	;@:l
hin	EC>a
hinfällig	0{42
hinfällig bitte	<k7<
hinterlegt	MBq(
hinterlegten	g?@;
hinterlegten _ verrechnet	cH<?
hinweise	B?<h
hire	G@5o
hire _ #	DGFa
hire _ ¤	;G8m
hire charge	;G7n
hire charge ¤	;G8m
his	58Gf
historia	CC<g
hiver	=BEa
hizo	Ia>K
hkm	AHKa
hm	BB?f
hm revenue	EEAb
hnos	@@Bc
ho	?b)a
ho _ le	Dg@5
ho sbagliato	GaF<
hoa	BCCa
hochachtungsvoll	@=Af
hoeft	f];1
hoeft _ aanslag	@f:K
hoeft _ meer	Ra>;
hoeft _ niet	_P;H
hoeft _ over	hC@?
hoeft _ te	eQ67
hoeft deze	[a1:
hoeft deze aanslag	@f:K
hoeft dus	W@XA
hoeft niet	kX31
hoeft niet meer	Ra>;
hoeft niet over	hC@?
hoeft niet te	dQ67
hoeft u	TQT@
hoeft u niet	]UJ0
hoekstra	=;?l
hoeven niet	DMaB
hoeven niet te	DMaB
hof	?<>e
hogar	O=OW
hogar #	AFAc
hoi	K<Bd
hoja	@@Bl
hoja #	CKKa
hoja # de	CKKa
hoja _ de	CKKa
hola	D;Hc
hola _ !	FKHa
hola carmen	YMR>
hola carmen :	YMR>
hold	E1_R
hold _ back	]L=X
hold _ card	LAo/
hold _ us	ZFS9
hold a card	OIe=
hold for	ZMV>
hold no	7:[S
hold with	ZFS9
hold with us	ZFS9
hold your	DKGa
holder	9:;k
holen	jI:G
holen _ uns	eKC;
holen wir	mJB1
holen wir uns	eKC;
holiday	;?Fd
holli	Z>=P
hollinshaw	CCDa
hollow	CBBf
home	I2>m
home #	9EBj
home insurance	BG=e
home on	@KLa
homeowner	:>@j
hon	?;?i
hond	=?Bj
hondenbelast	<:Za
hondenbelast #	FKCa
honor	C]@G
honorair	cA0P
honorar	aU8?
honorar #	iD;7
honorario	K;8e
honorario de	BEEa
honorarium	X>KP
honorarnote	-Lo+
honoré	IDb=
hoofdsom	=9^R
hoofdsom _ staan	GCb;
hoofdsom blijft	GCb;
hoofdsom blijft staan	GCb;
hoogachtend	@=Af
hoor	ZD?V
hora	A6]T
hora :	?IdC
hora : #	?IdC
hora _ #	:EUV
hora _ el	HNa?
hora a	MK>b
hora a #	MK>b
hors	"1wE
hors _ :	@HZK
hors _ automatique	4Lq2
hors délai	J<f=
hors forfait	=FEc
hors prélèvement	2Ht,
hors prélèvement automatique	4Lq2
horst	?>@e
hospice	BEIa
hospital	SO3a
hospitalisation	>H^J
host	@@?g
hostel	DBFc
hot	GDIa
hotel	;:>m
houd	=?j4
houden	f@Y1
houden _ de	EIb?
houden _ in	gCB9
hour	9VHZ
hour : ¤	OHb?
hour _ are	EMb@
hour _ charg	IIaA
hour notice charg	IIaA
hous	P>=a
house	.^'W
household	S?:a
how _ pay	B6SV
how _ read	Bd?<
how to	0YQO
how to pay	46WY
how to read	Bd?<
how your	C]?V
hr	>@R]
hrb	BBCc
hrb #	BBCc
hrs	H5YV
hst	<<De
hst #	FEFd
ht	>3Bi
hu	:HDe
hu _ #	<JEc
huber	N;?b
hubiera	D_M?
hugo	X<8a
huis	+j+I
huisdierplan	]GP;
huissier	B=aI
huitaine	:Ff@
hun	@AZN
hund	R9<a
hundesteuer	E6Nb
hut	;HAi
huur :	XI?O
huur _ #	RFZ<
huur _ ontvangen	aGM9
huur _ op	GK=]
huur april	8Ei9
huur mei	fDF4
huur van	]F8S
huurder	>F_I
huurdersnummer	ANAb
huurverhog	AK=a
huésp	DAe9
hw	G@Ac
hw #	G@Ac
hydro	?<<h
hygienist	WJS>
hygienist _ #	XJT<
hygienist visit	WJS>
hygienist visit #	XJT<
hypothécaire	aHM0
hälfte	5Gi@
hälfte der	=Je?
hè	iA;=
höchsten	?I?e
höhe	[UJ=
höhe gutgeschrieben	;dBC
i # euro	KaEK
i # ¤	RE]=
i _ #	@LJa
i _ :	VGU@
i _ con	6KkB
i _ delle	ILk2
i _ di	8Ft/
i _ euro	KaEK
i _ non	Ya?>
i _ pagamenti	[FQ5
i _ the	8YOU
i _ this	?FUW
i _ vanno	BL@c
i _ verranno	VJ>Y
i _ you	_B@F
i _ ¤	RE]=
i consumi	VFU>
i conti	DZ;P
i d	g@V3
i diritti	YG]:
i e	HL:c
i e #	GM9j
i got	CX@T
i know	IGCa
i nostri	EGaF
i pagamenti delle	JMb;
i pedaggi	ZJP=
i suoi	Z?MH
i suoi pagamenti	[FQ5
i termini	><ZQ
i'd _ the	GUZ>
i'd put	GUZ>
i'd put the	GUZ>
i'm	:<9m
i've	TS?S
i've _ you	H[V5
i've put	gFD7
iban	S5q5
iban :	<Fv*
iban _ #	VD5T
iban de	BMLa
iban de #	BMLa
iban errato	FHb:
iban es	6KJk
iban es #	6KJk
iban it	_F7F
iban it #	_F7F
ibarlucea	<>5n
ibarlucea otal	DFDa
ibi se	eK>=
ich	=]2a
ich _ mich	DfA5
ich ermächtige	FKb@
ich ermächtige die	FKb@
ich hab	>a<I
ich hab mich	DfA5
ich mir	bFG>
ich nicht	Ha@L
id	h+"M
id #	=LOd
id # #	=LOd
id _ #	TF'a
ideal	n>X"
ideal :	ILd:
ideal : scan	ILd:
ideal _ #	lLC5
ideal _ afgebroken	4Cj>
ideal _ betalen	JK;c
ideal _ scan	ILd:
ideal betaald	hM8=
ideal betal	a<R,
ideal betal afgebroken	4Cj>
ideal te	JK;c
ideal te betalen	JK;c
idraulica	P<I_
idrico	?FK_
ie	eH;A
ie #	eH;@
ie # zzz	^K>F
ie _ zzz	^K>F
ieder	@@_H
iets	S5UP
if	9FSd
if _ #	KN?b
if _ already	=Ll8
if _ by	BKDd
if _ had	LNaA
if _ is	DGCd
if _ isn't	FLEa
if _ paid	FK4l
if _ pay	.J_P
if _ rather	ILb?
if it	?IGd
if not	LM@a
if paid	@HNY
if this	:DRa
if this is	JHDa
if you	<D^Q
if you already	>MeG
if you had	LNaA
if you pay	.J_P
if you'd	EIaC
if you'd rather	ILb?
if you've already	KMb;
if your	7GgG
ignore	9aPF
ignore _ bill	?l81
ignore _ invoice	Ib:E
ignore _ one	IbC>
ignore if	CL9g
ignore the	QFa4
ignore this	7cKE
ignore this bill	?l81
ignore this invoice	Ib:E
ignore this one	IbC>
igual	a0a;
ihn	Q>CY
ihnen	2gMK
ihnen _ #	;7S[
ihnen _ betrag	EDeF
ihnen _ die	I7aU
ihnen _ gebühr	B]O6
ihnen _ uns	9@k:
ihnen alle	JIi7
ihnen am	@;WU
ihnen am #	@;WU
ihnen den	<WWJ
ihnen die	@Z^+
ihnen die gebühr	B]O6
ihnen erlassen	?dC6
ihnen in	Q^=>
ihnen irrtümlich	Ia=G
ihnen liegt	<IXX
ihnen nach	HCi6
ihnen nicht	F@VW
ihnen zu	aHS9
ihr	_<HQ
ihr _ :	2CaM
ihr _ auf	LHc<
ihr _ aus	VBX@
ihr _ de	aMR?
ihr _ deckt	a9M3
ihr _ im	VE8U
ihr _ ist	WYP;
ihr _ läuft	FGe9
ihr _ nicht	L=IY
ihr _ reicht	QDY?
ihr _ von	V@HR
ihr _ weist	8aVH
ihr _ wird	a=a3
ihr _ wurde	8/Hf
ihr _ zahlt	gJN<
ihr _ zum	gB<9
ihr abo	>GAc
ihr abschlag	aNH?
ihr anteil	I>G_
ihr anteil :	?GKY
ihr antrag	LHc<
ihr antrag auf	LHc<
ihr arbeitgeber	n>D,
ihr austritt	=_Y3
ihr beitrag	[A@Z
ihr bisherig	7?j<
ihr dauerauftrag	a=U0
ihr dauerauftrag deckt	b@G:
ihr dauerauftrag läuft	FGe9
ihr eigenanteil	4AP_
ihr eigenanteil beträgt	>Kg8
ihr einspruch	BBk4
ihr guthaben	b2R'
ihr guthaben reicht	QDY?
ihr guthaben von	ZHN8
ihr guthaben wurde	AIcA
ihr kartenkonto	:aR<
ihr konto	a5R@
ihr konto de	aMR?
ihr konto ist	U9SI
ihr konto wird	dMF:
ihr kundenkonto	aAY:
ihr kundenkonto ist	^A[5
ihr lastschriftmandat	JHa<
ihr neuer	@L<e
ihr rückstand	FL@_
ihr rückstand beträgt	FL@_
ihr verbrauch	8D<g
ihr widerruf	GaP:
ihre _ #	:AT[
ihre _ :	R;DX
ihre _ am	ZG9V
ihre _ aufbewahren	E?aD
ihre _ bereit	aDR1
ihre _ bezahlt	aEBI
ihre _ bis	ANBe
ihre _ bitte	;e@F
ihre _ die	]J9Z
ihre _ erstattet	EFg>
ihre _ haben	F8j7
ihre _ keine	Ap,E
ihre _ nicht	3Bj?
ihre _ rechnung	*HaZ
ihre _ sie	kE6;
ihre _ vom	[5a5
ihre _ von	97[Q
ihre _ zahlt	]MO6
ihre _ zahlung	>DWP
ihre _ zu	cL=F
ihre _ zur	=LeA
ihre _ übernimmt	bDN0
ihre ablage	Cb@?
ihre abschläge	b;AH
ihre abschläge haben	TBS<
ihre anschluss	D<ZL
ihre anzahlung	<Aq/
ihre anzahlung haben	?Bd?
ihre freigabe	<Cc@
ihre haftpflichtversicherung	aJCA
ihre hausverwaltung	dG?>
ihre hausverwaltung sie	dG?>
ihre konto	iF=8
ihre konto am	bMBA
ihre kosten	EC?d
ihre krankenkasse	Y8VB
ihre krankenkasse bezahlt	aEBI
ihre krankenkasse erstattet	GFdA
ihre krankenkasse zahlt	_ML7
ihre kreditkarte	_CW2
ihre kündigung	=^OI
ihre lastschrift wurde	@GKZ
ihre letzte	7CK]
ihre letzte rechnung	<IL[
ihre miete	dL?>
ihre neue	@AWN
ihre steuer	DYW5
ihre unterlagen	LcG3
ihre unterlagen aufbewahren	E?aD
ihre unterlagen bitte	<cBG
ihre unterlagen keine	Ea>K
ihre versicherung	V5JU
ihre versicherung hat	YCT7
ihre versicherung übernimmt	cEG6
ihre vorauszahlungen	=EZQ
ihre zahlung	P7NU
ihre zahlung vom	];R9
ihre zahlung zu	cL=F
ihre zahlung zur	=LeA
ihrem _ abbuchen	:IiQ
ihrem _ abgebucht	iG@9
ihrem _ at	iKI7
ihrem _ bank	FMaD
ihrem _ bei	hND=
ihrem _ belastet	aGE@
ihrem _ de	eKM2
ihrem _ eingezogen	WH>[
ihrem _ nicht	><j4
ihrem _ per	aJGD
ihrem _ verrechnet	V@QC
ihrem ausscheiden	=Ef@
ihrem e	FMaD
ihrem e bank	FMaD
ihrem gehalt	HC^=
ihrem girokonto	hI@<
ihrem guthaben	fA@B
ihrem guthaben verrechnet	aEBM
ihrem gutschein	aJJ>
ihrem konto abbuchen	:IiQ
ihrem konto abgebucht	bGI:
ihrem konto at	iKI7
ihrem konto bei	hND=
ihrem konto de	bLN4
ihrem postkonto	aJDF
ihren _ !	FI<a
ihren _ :	=kC,
ihren _ an	?C_D
ihren _ die	UJ^:
ihren auftrag	EF:d
ihren dauerauftrag	a>MA
ihren lasten	;7ZR
ihren lasten :	FHa@
ihren vertrag	ONc>
ihren wunsch	FEa?
ihrer	]KQ9
ihrer _ ab	kFI-
ihrer _ abgerechnet	VBX?
ihrer _ abgezogen	dH;E
ihrer _ ist	FaR9
ihrer _ nicht	=?i;
ihrer _ verrechnet	THS@
ihrer _ vom	]>P7
ihrer _ von	Yc6E
ihrer _ wird	;BeD
ihrer _ zurückgewiesen	:MgH
ihrer bank nicht	>Fe>
ihrer bank zurückgewiesen	:MgH
ihrer beitragsrückerstattung	THS@
ihrer beitragsrückerstattung verrechnet	THS@
ihrer gebäudeversicherung	cIAA
ihrer gebäudeversicherung ab	cIAA
ihrer information	Tc;=
ihrer karte	7El1
ihrer kasse	fA><
ihrer kaution	m@2:
ihrer kaution abgezogen	dJ<F
ihrer krankenkasse	N@ZG
ihrer krankenkasse abgerechnet	QCa?
ihrer krankenkasse ein	HKf8
ihrer kreditkarte	a?L:
ihrer kreditkarte ist	PES=
ihrer versicherung	BJg6
ihrer zahlung	Z;P1
ii	Q8?W
iii	S9:W
ik	/dBZ
ik _ het	XZ:K
ik had	HbD;
ik heb	?EEc
ik niet	Df;;
ik nog	B9c?
il #	WP>S
il # %	7CSZ
il # agosto	_GK;
il # con	aMFH
il # del	_IT7
il # dicembre	@SD]
il # febbraio	a?-a
il # gennaio	J@;g
il # giugno	hCE;
il # luglio	=JaR
il # maggio	f1FD
il # marzo	k<C:
il # novembre	U?MO
il # ottobre	@E^K
il # settembre	FH?c
il :	,8eA
il : #	,8f@
il _ %	7CSZ
il _ :	e@-O
il _ a	?eGC
il _ addebito	YHW;
il _ agosto	_GK;
il _ al	@>aI
il _ appartient	KIc>
il _ archivio	AaO@
il _ assegno	WET=
il _ cauzionale	BEeC
il _ cliente	GG?_
il _ con	@Dm3
il _ conto	W@QE
il _ copre	AKc<
il _ credito	b8O6
il _ dal	dGBA
il _ debito	>G@d
il _ del	O4fE
il _ della	R.QV
il _ di	a?RA
il _ dicembre	@SD]
il _ documento	aH<B
il _ e	BD=e
il _ entro	LM4l
il _ era	HAa?
il _ febbraio	a?-a
il _ gennaio	J@;g
il _ giugno	hCE;
il _ gli	@JaA
il _ il	aJ9S
il _ in	L:XM
il _ la	;DdJ
il _ le	>k2<
il _ lo	W?PE
il _ luglio	=JaR
il _ maggio	f1FD
il _ manque	AD9e
il _ marzo	k<C:
il _ nella	B?@b
il _ novembre	U?MO
il _ ordine	GY=Z
il _ ottobre	@E^K
il _ paga	7HJ_
il _ per	;XBa
il _ premio	LKb@
il _ regalo	^AK9
il _ resta	O9F]
il _ reste	TDb4
il _ rinuncia	<i;7
il _ sarà	8;k6
il _ settembre	FH?c
il _ si	4;Kf
il _ sollecito	D=f?
il _ sul	RK^;
il _ tv	XHT5
il _ va	.6[Z
il _ viene	LEc3
il _ ¤	cL<R
il bollettino	_<BW
il bollettino allegato	aCBP
il bollettino non	aFN9
il bonifico entro	NO?a
il buono	[AQ8
il buono regalo	^AK9
il canone	^:Z*
il canone di	MJ]?
il canone tv	XHT5
il capitale	K;^R
il cliente	J9bJ
il codice	8C^L
il comune	M8LY
il comune copre	AKc<
il condominio	]Ca2
il condominio non	>Fl8
il conguaglio	Z=U<
il consumatore	HJaD
il conto	Fh;;
il contributo	7Dq;
il corriere	E>i2
il corso	[cE3
il corso di	[cE3
il credito	e2:[
il credito di	U:T<
il creditore	>G^O
il danno	d?A=
il datore	aAO;
il datore di	aAO;
il debito	NZ>V
il deposito	EAi:
il deposito cauzionale	BEeC
il dipendente	fC<<
il direttivo	=YPF
il direttivo le	@i4?
il direttivo non	J4kB
il diritto	EH?a
il disguido	Hb>@
il giorno	nDY.
il giorno #	nIV-
il mancato	CDBa
il mandato	BIf6
il manque	2=XX
il manque #	>Jd@
il martedì	BH=d
il modulo	8IhD
il modulo allegato	ILe:
il ne	PA7a
il nido	MCb=
il noleggio	_G>K
il nostro	T@9Z
il nous	7>Qa
il numero	=@L_
il numero cliente	GG?_
il pagamento con	?Ig<
il pagamento della	7Gm6
il pagamento di	f=R,
il pagamento in	E@[M
il pagamento non	F[@Z
il pagamento va	GHaA
il pagamento è	7KMf
il paziente	a>R>
il posto	>D>e
il precedente	A^J<
il prelievo	CLg4
il premio	^;UB
il premio viene	TMa=
il presente documento	aH<B
il presente sollecito	E=g<
il preventivo	JEc?
il proprietario	N]F8
il proprio	E>aB
il proprio archivio	E>aB
il prossimo	UH7^
il pullman	<BZT
il reclamo	IHi4
il reclamo non	IHi4
il reste	=@Ka
il reste #	?BGc
il resto	3<hK
il resto è	@CeB
il ricorso	;aQ.
il ricorso al	H@[J
il rid	DLd:
il rimborso	:=z+
il rimborso al	CLaB
il rimborso del	GAcC
il saldo	E3ZW
il saldo della	P8a@
il servizio	>FWT
il suo archivio	Ge:F
il suo assegno	WET=
il suo bonifico	XBX8
il suo conto	W@RA
il suo credito	b8O6
il suo debito	>G@d
il suo ordine	GY=Z
il suo pagamento	XGV.
il suo versamento	LGX?
il tecnico	dDG:
il termine	<A<h
il termine di	DIBa
il ticket	;]OQ
il totale	p(a"
il veicolo	DBd=
il verbale	@bP;
il verbale è	Bd>D
il versamento	4VAa
il vous	EOh6
il vous appartient	KIc>
il vous reste	FLf<
illustration	9kB5
illustration only	9kB5
ils	?=p2
im	H?SW
im _ #	>EBe
im _ :	WF6]
im _ des	HG>d
im _ mit	BKk4
im _ nicht	@Eg2
im _ service	WGS?
im _ sind	EDAa
im _ von	Td6;
im _ zu	3>Q^
im auftrag	HKc<
im betrag	CB9g
im betrag sind	EDAa
im foyer	FK4k
im full	WGS?
im full service	WGS?
im rückstand	0DaJ
im vereinsheim	CJ?c
im vorau	]?QC
im vorau zu	6AVU
imke	A@Dd
immer	YA;Z
immeuble	aI;Z
immobilière	CC>b
immondic	EEGc
immédiate	WDU=
immédiate _ par	DFa@
immédiate refusée	DFa@
immédiate refusée par	DFa@
immédiatement	E>f<
impaga	8:Gc
impagada	&;hQ
impagado	,ALa
impago	:0p?
impago de	FGbF
impayé	*3hI
impayé _ #	>I^N
impayé _ de	EK@a
impayé est	EK@a
impayé est de	EK@a
impayée	5;cS
impfung	;CGf
impianti	_<5[
implante	QF@a
imponibile	;;U_
imponible	D@Fb
import	@CU^
import vat	CEEb
important	814q
important information	A<@d
importe	OOY@
importe #	3HJb
importe # ¤	@OLW
importe :	40-x
importe : #	731r
importe _ #	*,'~
importe _ :	1Ap:
importe _ a	6am(
importe _ abonar	M>b<
importe _ cargará	bOFC
importe _ de	U8E^
importe _ en	m;,B
importe _ la	T>]3
importe _ pagar	e(W2
importe _ zero	g>;B
importe _ ¤	=MG]
importe a	Y"e+
importe a abonar	SMV?
importe a pagar	e(W2
importe completo	ZIV;
importe completo de	ZIV;
importe de	W8PL
importe de #	@OCc
importe de la	W>Z1
importe declaración	F0Gf
importe declaración de	F0Gf
importe en	@KaH
importe pendiente	EUh(
importe pendiente :	4Bv+
importe pendiente zero	g>;B
importe que	dT?5
importe se	^FL<
importe se cargará	bOFC
importe sin	B>cH
importe sin abonar	B>cH
importe total	YRW*
importe total de	^U;K
importe ya	Y[@L
importi _ sospeso	Y>W4
importi in	X<V7
importi in sospeso	Y>W4
importo	NcN;
importo #	a"'P
importo :	Z85b
importo _ #	.QSQ
importo _ a	<[;Z
importo _ al	WK@Z
importo _ nuovo	<=gB
importo _ pagare	=>j9
importo _ più	Ca@A
importo _ sospeso	a6]6
importo _ versare	d?D>
importo _ zero	Em+5
importo _ ¤	+YYN
importo chf	<e4?
importo da	]6X2
importo da pagare	=>j9
importo da versare	d?D>
importo di	<=gB
importo di nuovo	<=gB
importo dovuto	2ac*
importo dovuto ¤	/]d.
importo in	^6[6
importo in sospeso	a6]6
importo intero	CJ?b
importo non	Ca@A
importo non più	Ca@A
importo residuo	b*].
importo residuo #	88n2
importo residuo zero	m44?
importo ¤	*^Bd
importo ¤ #	>*P^
impos	JMCa
impossible	-9v-
imposta	F4Fg
imposta _ bollo	=?L^
imposta _ debito	Z?R<
imposta _ fonte	ML[=
imposta a	Z?R<
imposta a debito	Z?R<
imposta alla	ML[=
imposta alla fonte	ML[=
imposta di	:=Gf
imposta di bollo	=?L^
imposte	I0Ca
imposte :	<CAd
imposte _ onorari	aBV3
imposte e	a?U7
imposte e onorari	aBV3
impresa	=:;h
imprescindible	8?n0
impresión	AZS;
impresión mecánica	HH]?
impreso	:DIa
impuesto	=:6m
impuesto de	AFEe
impuesto predial	GHJa
impuesto sobre	BDAc
imputation	aDS1
imputé	q8:9
imputé _ la	hD>9
imputé _ votre	i?<:
imputé sur	o<96
imputé sur votre	i?<:
impôt	Lb2N
impôt #	Q@IW
in # giorni	@IYO
in # termijnen	YM?S
in # was	>I]K
in # will	aODH
in _ ;	AEl4
in _ a	h62P
in _ al	aBPB
in _ all'isee	?e8=
in _ alle	NN>a
in _ amount	aAEF
in _ and	>MJa
in _ app	V?Y@
in _ automatico	EJBa
in _ bestuurder	ZDR5
in _ bite	@KFa
in _ but	DGg6
in _ c	WAW(
in _ canoni	LKa@
in _ card	]OV?
in _ con	O<d7
in _ dal	1AnB
in _ dalla	eJ@:
in _ del	>FH^
in _ della	>Gb@
in _ di	29eM
in _ diretta	hG8C
in _ e	BDHa
in _ en	KNd;
in _ entro	Y?^=
in _ er	>b<Q
in _ erhalten	aHG;
in _ favour	BCh9
in _ fino	EEAa
in _ for	aCI8
in _ form	EMd<
in _ from	aK=M
in _ g	YHR>
in _ gebracht	VSL0
in _ geheel	XDN@
in _ giorni	@IYO
in _ grazie	^L?H
in _ hall	?HJd
in _ huisdierplan	]GP;
in _ höhe	aW<B
in _ il	]LR@
in _ incasso	iF8;
in _ insufficiente	AJe;
in _ j	JE^:
in _ jahr	TJc9
in _ keer	[D7Y
in _ la	98lJ
in _ le	>aO4
in _ nebenkosten	UE[8
in _ nessun	Da@?
in _ no	_;:U
in _ non	-DnX
in _ nächsten	dT=<
in _ o	EH3k
in _ of	6SUS
in _ on	FUa?
in _ or	JMb>
in _ orde	SL@Y
in _ overzicht	I?b@
in _ paga	]AM:
in _ part	OM@[
in _ pay	>GaD
in _ payment	=LaT
in _ plaat	DBa?
in _ please	AdI9
in _ praxi	FHi7
in _ rate	RD]>
in _ risparmia	CJi5
in _ see	ZRV:
in _ settlement	b;N;
in _ si	d@DH
in _ so	T<[8
in _ summe	CL=d
in _ termijnen	kBK+
in _ thank	aKF@
in _ to	DICa
in _ uw	SFY;
in _ virtuale	@FZM
in _ voordeel	7@UU
in _ was	>I]K
in _ wird	aO=P
in _ with	GGc1
in _ within	IFc@
in _ your	SE=^
in _ ¤	W9d3
in a	>B:k
in acconto	/Jn@
in addebito	e<2G
in addebito automatico	EJBa
in advance	9HHb
in agenzia	bJ8Y
in and	aH<Q
in anticipo	aAL9
in any	JKBa
in arrear	DG8g
in assemblea	D[=Y
in assenza	IKaA
in assenza di	IKaA
in attesa	3>r/
in attesa di	@Hg8
in automatico	eFG@
in automatico dalla	eJ@:
in autopay	R@b5
in autopay and	;HSU
in autotutela	EfM6
in banca il	cIG;
in bar	TDY7
in bar erhalten	aHG;
in base	>dE=
in base all'isee	?e8=
in bij	9Hr6
in bij de	ILb@
in bij uw	8Hk=
in bolletta	CFg5
in busta	^@BN
in busta paga	_AN3
in by	?GEe
in c	VDV+
in c c	VDV+
in cash	G=J^
in cash j	XJN@
in caso	G=VR
in caso di	==ZR
in contanti	_Aa+
in contanti con	BMaC
in contanti g	YHR>
in contanti grazie	cMA<
in conto	P9RO
in conto :	N<Da
in conto canoni	LKa@
in conto il	XFY7
in conto non	1Jt5
in conto risparmia	CJi5
in contract	ZDR7
in contract bestuurder	ZDR5
in corso	dKE?
in court	eH?<
in credit	gK9C
in credit by	QW<T
in credit so	b=BJ
in data	]UJ?
in data #	_UK:
in de	aO>M
in de app	9DaI
in de incasso	iF8;
in de plaat	DBa?
in debit	.HnF
in december	@?Fc
in den	SG6c
in den nebenkosten	UE[8
in den nächsten	dT=<
in der	G1Ma
in der app	]CM:
in der praxi	FHi7
in dieci	B>aL
in diesem jahr	TJc9
in difetto	AG?a
in dit	E;LX
in dit overzicht	I?b@
in drei	SG?]
in drie	_G8L
in drie keer	BMDa
in ebill	T:a<
in einer	CK;f
in einer summe	CL=d
in ending	VLU?
in ending #	VLU?
in error	?s=1
in error please	Gf?:
in forma diretta	fG:F
in full	of="
in full #	?cAA
in full :	AeB:
in full by	S[;G
in full on	PX?P
in full or	JMb=
in full see	ZRV:
in full settlement	b;N;
in full thank	aKF@
in full with	bI6F
in full ¤	aH>L
in garanzia	Cn,3
in giornata	F@c?
in goede	SL@Y
in goede orde	SL@Y
in het	W5KQ
in höhe	D>aB
in ihrem	>DaR
in ihrem e	FMaD
in ihrer	[D:X
in its	bI>A
in january	:GBj
in mancanza	F>Dc
in march	<ULa
in march please	BNaG
in meno	WI<]
in misura	>>m1
in misura insufficiente	AJe;
in modo	@FZM
in modo virtuale	@FZM
in mora	HCCa
in natura	4l<4
in november	FD@a
in october	?C?e
in omaggio	<]^;
in one	GKCa
in ons	;9cC
in ons voordeel	@EYL
in op	]>AM
in op #	=ES^
in op uw	dK;D
in our	I<aH
in our favour	BCh9
in part	7:q0
in parte	-=rB
in più	];]<
in place	Q:d1
in place for	WFO?
in place of	BAd<
in question	HGaA
in questo	MNZ>
in rechnung	>@o/
in regola	W,d.
in reken	TRT/
in reken gebracht	^Y<2
in ritardo	A=^K
in rosso	.:cG
in sachen	>=<d
in sede	=M^T
in segreteria	8BQ[
in sospeso	a0^)
in studio	^IV4
in tabaccheria	[H2b
in termijnen	?HYY
in the account	cI>B
in the app	HNAa
in the form	EMd<
in the hall	?HJd
in the post	HaN<
in the ¤	LLd;
in three	?I8l
in tien	aBEF
in tien keer	SK>X
in tien termijnen	aDN7
in tre	6EVT
in tre rate	8H^I
in tutto	;GBh
in twee	QH5a
in two	MJ=^
in undici	aICA
in undici rate	aICA
in unica	ZGV?
in unica soluzione	ZGV?
in unserem	DK=c
in uw	A8m.
in uw huisdierplan	]GP;
in via	@.gS
in vier	]G=T
in voller	aX?>
in voller höhe	aX?>
in with	TE@X
in writ	@@M]
in your	S8NQ
in your account	SF;X
in your app	TN[<
in your card	]OV?
in zijn	XDN@
in zijn geheel	XDN@
in zwei	aN?G
in zwei raten	aNCD
in ¤	B7]N
in ¤ #	B7]N
inactivo	+8v6
inail	aC@B
inbegrepen	FEBa
inc	;:=l
incassa	^EI?
incassant	cMM=
incassant id	cMM=
incassare	GDe5
incassare _ #	;Gd>
incassare _ consegna	GI]@
incassare alla	GI]@
incassare alla consegna	GI]@
incassare ¤	;Gd>
incassare ¤ #	;Gd>
incassata	r'08
incassata il	jIA6
incassata tramite	cK@A
incassato	{/I"
incassato con	i>:7
incasseren	r2N/
incasseren _ #	hD:;
incasseren _ op	dHF9
incasseren _ weer	9E^H
incasseren deze	<Ee?
incasseren het	bDC@
incasseren wij	^Aa1
incasseren ¤	hD:;
incasseren ¤ #	hD:;
incassi	f>9B
incassi del	gE>8
incasso	P5k<
incasso #	g>@<
incasso # #	UF^5
incasso :	ECp+
incasso : ja	hL9B
incasso : nee	3Hm;
incasso : ¤	<Ie>
incasso ?	BObE
incasso ? dan	BOaK
incasso _ #	a:N>
incasso _ :	9Dm3
incasso _ dan	BOaK
incasso _ de	=Km6
incasso _ gelukt	^J9Z
incasso _ in	DNbB
incasso _ ja	hL9B
incasso _ nee	3Hm;
incasso _ niet	/Kq?
incasso _ u	=Hp2
incasso _ vóór	ZKa4
incasso _ zero	-EsC
incasso _ ¤	<Ie>
incasso deze	;IPa
incasso en	ML_;
incasso gaat	DNcA
incasso gaat in	DNbB
incasso gestorneerd	ALc=
incasso is	SHU6
incasso krijgt	CKd>
incasso krijgt u	CKd>
incasso mislukt	6>k?
incasso niet	S>LS
incasso op	oJ@3
incasso op #	oJ@3
incasso stopgezet	;Nn0
incasso teruggeboekt	=HVW
incasso van	P=EV
incasso van #	1CMc
incasso vanaf	@Jc<
incasso ¤	U<Y0
incasso ¤ #	hB>2
incasso ¤ zero	-EsC
incassobureau	48[Q
incassodatum	z>8(
incassodatum #	w>:+
incassodatum # #	n@:6
incassodatum _ #	r@81
incassokosten	/1f?
incl	8@<n
inclu	ELAa
includ	J5WS
includ #	CN@d
includ # #	FOEa
includ _ #	FOEa
includ _ your	YI[2
includ in	_E]0
includ in your	YI[2
incluida	q653
incluida en	q653
incluido	U9a9
incluido _ el	TGa.
incluido _ la	RIa2
incluido _ su	VIS>
incluido en	[>Z:
incluido en el	ZJX7
incluido en la	RIa2
incluido en su	VIS>
inclusief	4:TX
incluye	?>RW
incombe	?>]L
income	=8:k
income tax	GK:h
indemnité	>@De
indemnité _ pour	GIBa
indemnité forfaitaire	AD@e
indemnité forfaitaire pour	GIBa
indennizzo	8CcD
indennizzo automatico	8CdC
index	BBBc
indicada	XAY8
indicada _ mota	VBU?
indicada j	VBU?
indicada j mota	VBU?
indicando	8J<i
indicare	GG>a
indicata	9BbL
indicati	G9n7
indicato	V^6K
indien	HA8h
indienen	<BDd
indietro	ELc?
indietro l'addebito	ELc?
indique	GI<a
indique _ número	IK>a
indirizzo	CBCa
ineen	7@dD
ines	DCBc
infantil	O:8d
inferior	E[S9
inferiore	@Z]7
inferiore a	@Z]7
info	Oa2@
infolge	Fh89
información	BA6h
informamo	<LBi
informatie	FaS@
informatie _ betalen	BU^<
informatie over	<<l2
information	Uc?A
information :	>X]3
information ;	Pa:C
information _ no	DcDH
information _ this	GY?R
information au	dB;A
information only	]]9:
information only no	DcDH
informationen	B>=d
informativa	^[1H
informativo	Wo7#
informativo no	?i;@
informazione	Oa@>
informazioni	68Na
informe	<A]U
infortunio	i;A2
infracción	DMDb
infraction	:@@i
infraction :	BKMa
infringement	9UOS
infringement notice	?]PG
inférieur	IdB:
inférieur _ #	IdB:
inférieur à	IdB:
inférieur à #	IdB:
ingebrekestell	??Ia
ingediend	aL?O
ingehouden	b.h"
ingehouden _ de	gB6;
ingehouden _ pensioen	_>Q:
ingehouden _ salari	dE7?
ingehouden _ uw	tE;2
ingehouden op	~<00
ingehouden op pensioen	_>Q:
ingehouden op salari	dE7?
ingehouden op uw	tE;2
ingeleverd	=cBC
ingeschreven	;?X[
ingeschreven _ de	EDBa
ingeschreven bij	EDBa
ingeschreven bij de	EDBa
ingetrokken	"~W"
ingetrokken _ #	@Z^>
ingetrokken _ deze	CHbF
ingetrokken betaal	CHbF
ingetrokken betaal deze	CHbF
ingevolge	eB;G
ingevolge de	fA<A
ingezetenen	@>Af
ingiuntivo	A>WP
ingreep	FS>]
ingresa	]GH?
ingresada	JLh7
ingresado	AIi8
ingresar #	99]N
ingresar # ¤	99]N
ingresar : #	1F]N
ingresar _ #	1F]N
ingresar _ ¤	99]N
ingresarla	7G]M
ingresarla en	@ISS
ingrese	;9lA
ingrese _ importe	>;m9
ingrese el	>;m9
ingrese el importe	>;m9
ingreso	<8Qd
ingreso _ cuenta	;Jg7
ingreso _ la	0KNl
ingreso de	XHO>
ingreso de #	XHO>
ingreso en	/KIq
ingreso en la	0KNl
inh	<<=g
inhoud	Z>V5
inhoud _ salari	]>N9
inhoud op	a?P9
inhoud op salari	]>N9
inhouden	JLm0
inicia	>IaP
inicio	BFIc
inkasso	3;g<
inkl	3;8s
inkomen	<3<l
inkomstenbelast	LB8d
inkomstenbelast #	>C?e
inleveren	51Q^
inmuebl	=EAd
innen	h8O,
innen _ aflever	X@T:
innen _ via	c?S6
innen bij	X@T:
innen bij aflever	X@T:
innerhalb	<?M^
innerhalb _ monat	KK@a
innerhalb eine	KK@a
innerhalb eine monat	KK@a
innert	=>Fa
innert #	?BLY
innert # tagen	?BLY
innert _ tagen	>AKZ
inning	^@S>
inoltre	DF>c
inps	I>YU
inquilino	R>MY
ins	7;Kh
inschrijfgeld	;Rb-
inschrijfgeld vervalt	?ZW/
inscripción	ERX?
inscription	4P8i
inscripto	DGIa
inscrit	C?]O
inside	CbE:
insieme	^6LO
insieme all'affitto	jD7:
insoluta	/9v.
insolute	?FNZ
insoluto	"My=
insoluto #	:Fe>
insoluto : #	EGa@
insoluto _ #	,<w/
insoluto _ ¤	:?XN
insoluto sdd	5?k7
inspection	<EXV
installment	E@4q
installment due	.MhD
installment due #	.MhD
installment paid	]NU8
installment paid #	]NU8
instalment	DL@d
instalment #	JC.g
instalment # :	@MJa
instalment # of	dF<A
instalment :	8NDl
instalment : #	7NEk
instalment _ #	2K:u
instalment _ :	=JAf
instalment _ of	dF<A
instalment _ out	gKB:
instalment _ ¤	LI8e
instalment is	HNBa
instalment of	HG;g
instalment of ¤	QI>^
instalment on	aNY@
instalment receiv	ZIY5
instalment ¤	AKCf
instalment ¤ #	AKCf
instead	DaFD
institution	@?UX
instruct	<EDg
instruction	P<d@
instruction _ been	GJdD
instruction _ your	ANeG
instruction _ ¤	ZMZ:
instruction for	VMa5
instruction for ¤	ZMZ:
instruction has	GJdD
instruction has been	GJdD
instruction held	TGW>
instruction to	ANeG
instruction to your	ANeG
insufficiente	14y,
insufficiente _ ¤	@?f<
insuffisant	1Au.
insuffisante	0Bo<
insuficiente	55j>
insur	?BAd
insurance	68[_
insurance #	;KaI
insurance :	M@f1
insurance : ¤	XMa0
insurance _ #	:L=k
insurance _ directly	aEAC
insurance _ finish	@JUT
insurance _ ¤	VK[:
insurance company	dBI7
insurance company directly	aEAC
insurance has	:FRX
insurance has finish	@JUT
insurance on	BFcG
insurance paid	3JTX
insurance paid #	?N?d
insurance payment	9J9l
insurance premium	aD?M
insurance to	dL9R
insurer _ agre	dK;D
insurer _ settl	aIP8
insurer _ us	PI?W
insurer has	T=TH
insurer has agre	dK;D
insurer pays	KH5b
insurer pays us	PI?W
int	R8:j
int #	6BDn
intanto	AEe=
integralmente	Lh<G
interamente	x;.0
interamente _ carico	eG:?
interamente _ suo	eE8F
interamente a	eG:?
interamente a carico	eG:?
interamente dal	eE8F
interamente dal suo	eE8F
interes	16Ie
interes _ demora	CG;e
interes de	CG;e
interes de demora	CG;e
interesado	G@aB
interessi	52Sa
interessi _ #	@MFd
interessi _ mora	D>QX
interessi di	B<Oa
interessi di mora	D>QX
interest	"&c]
interest #	KK@_
interest # %	KK@_
interest :	IJ=e
interest _ %	KK@_
interest _ on	EL=c
interest free	KK7h
interest from	GM@_
interest of	aL>K
interest of #	LN@c
interest rate	>J7l
interest rate on	EL>c
interest runs	HK?a
interest zero	"'~"
interior	@^S>
interne	.eBU
internet	.3Rg
internet en	JM>b
internetbankieren	GKaC
interno	<;[]
intero	acH&
intero _ da	??aI
intero dal	YA:Y
interruption	@D^K
intervention	5Qa@
intervention _ #	84aX
intervention _ votre	aIR2
intervention de votre	aIR2
intervention du	03o5
intervento	;T?d
interé	HH9g
intestatario	)5fO
intestatario :	BC9g
intestatario : eredi	DE>c
intestatario _ eredi	DE>c
intestato	>G=e
intrekken	:Ej8
intrekken van	:Ej8
intussen	EC>e
intégral	qDD:
intégral :	aN>M
intégralement	Er=,
intérêt	7;/s
intérêt _ #	@D8i
intérêt de	BG>f
inutile	mG49
inv	#bGU
inv #	&UO[
inv # please	O=bH
inv _ please	O=bH
invece	<JR^
inviarci	6EaG
inviata	=VTP
inviato al	V?Y>
invita	CeI7
invita _ casa	Ce@6
invita la	Ce@6
invita la casa	Ce@6
invitiamo	DFAb
invitiamo a	DEDa
invoic	Y8b4
invoic _ this	VB_3
invoic _ your	aHB>
invoic for	gE;:
invoic to	MJ_<
invoice #	=QRP
invoice # #	/9bP
invoice # :	ZIW9
invoice # in	Fb;C
invoice # which	G:eA
invoice :	_F=Z
invoice : ¤	eNC:
invoice _ #	2HR]
invoice _ a	AW8a
invoice _ been	Th>6
invoice _ do	AdCI
invoice _ for	aCHO
invoice _ full	bX3@
invoice _ in	:eD?
invoice _ inv	E?a@
invoice _ invoice	B?f8
invoice _ issu	LV[@
invoice _ not	J9j4
invoice _ the	[YK9
invoice _ void	=k<=
invoice _ warranty	DAaD
invoice _ which	G:eA
invoice _ you	_HK=
invoice _ your	Q:XN
invoice _ ¤	d[;M
invoice as	JGc=
invoice date	8IJi
invoice date :	6KJq
invoice follow	G^Z5
invoice for	HaAF
invoice for :	=CCb
invoice for warranty	DAaD
invoice for your	Q:XN
invoice for ¤	L^;X
invoice has	UUO5
invoice has been	Vd@7
invoice has not	A:hC
invoice in	cT5A
invoice in full	cT5A
invoice inv	KbG;
invoice inv #	KbG;
invoice is for	c<GM
invoice is not	PC[8
invoice is void	<l0C
invoice no	>>Gg
invoice no #	>>Gg
invoice not	Ca@D
invoice of	<NXL
invoice of #	>P[F
invoice on	VcA4
invoice on #	RdA7
invoice payable	D;f@
invoice payment	FJbB
invoice replac	C>h5
invoice sent	DAe>
invoice sent to	FEb@
invoice so	AJaB
invoice stand	MAg8
invoice statu	^YK)
invoice statu :	^YK)
invoice supersed	B:f=
invoice thank	YIS>
invoice thank you	YIS>
invoice total	=[<P
invoice was	CJf<
invorder	a<[F
invullen	:<q2
invullen _ en	DHaA
invullen en	CFd;
invullen in	B>_C
invullen ondertekenen	DHaA
invullen ondertekenen en	DHaA
inès	:9Ak
io	6BGg
iron	ABDb
irpf	WR7Y
irpf #	?:8m
irrtümlich	7{+*
irrtümlich _ bitte	Bj8:
irrtümlich _ sie	Ja?C
irrtümlich an	Ja?C
irrtümlich an sie	Ja?C
irrtümlich erstellt	Fc@>
is #	N94a
is # #	=KHa
is _ #	9@Ej
is _ ;	;aa:
is _ afgeschreven	:WQ?
is _ amount	FJBa
is _ an	Gl4:
is _ as	DLHa
is _ be	?MGc
is _ before	DF>c
is _ betaal	@Fj:
is _ betaald	qC-J
is _ bij	p=29
is _ bill	,;z%
is _ but	OOc=
is _ by	G;k;
is _ credit	aW>6
is _ de	JRZ?
is _ debit	@Ih0
is _ demand	C>e:
is _ deze	7Ad@
is _ die	/ah,
is _ due	;=RV
is _ duplicate	FEb@
is _ easiest	HNc=
is _ eigen	4Em8
is _ er	aR<8
is _ estimate	Jc>>
is _ factuur	Gi7A
is _ final	MKd@
is _ for	j85O
is _ from	aH5U
is _ gecrediteerd	:[QE
is _ gelukt	(CeQ
is _ helemaal	:Bg>
is _ het	XYE@
is _ in	I:I^
is _ its	NdD7
is _ kwijtgescholden	UYI9
is _ laat	JEaC
is _ maak	AHl3
is _ meer	G^P?
is _ mogelijk	<?l7
is _ niet	Q6PU
is _ no	89bU
is _ of	@GaC
is _ once	ALg8
is _ ongeluk	=]JL
is _ op	]:-Y
is _ opeisbaar	>@YR
is _ or	CK@a
is _ our	aL@R
is _ outstand	d>7I
is _ paid	bB<T
is _ pay	ALh9
is _ payment	GMk5
is _ receipt	b:S2
is _ reken	0mL0
is _ responsibility	@FJ[
is _ separately	?GaJ
is _ te	>_O@
is _ to	LSa?
is _ u	"sKI
is _ until	>H?d
is _ up	^CU7
is _ uw	O[Q=
is _ verrekend	AJcI
is _ voldaan	a?BM
is _ voor	MAa3
is _ waarvoor	RG?X
is _ we	]?@O
is _ wij	DEcC
is _ your	f4EM
is _ ¤	U?OP
is a	I3ZY
is a bill	1@p7
is a credit	E[]:
is a demand	C>e:
is a duplicate	FEb@
is actief	eK<=
is added	CH?g
is afgewezen	I<bB
is al	V>NL
is al verrekend	7NgK
is an estimate	Jc>>
is at	=D5m
is being	bHD=
is belast	^I=J
is bereikbaar	LLCa
is bereikbaar op	LLCa
is betaald	H8dC
is bij	]=HH
is bij het	]HH?
is bij ons	[IK?
is bill	R;VD
is bill for	h==8
is bill to	@Kc<
is binnen	c4R?
is book	BFGc
is cancell	FR>Z
is clear	iF5=
is clos	Za0K
is dan	IN@a
is dat	DG>b
is de	F6fQ
is done	@^HE
is door	7DaU
is door uw	9Hl:
is due	*hLI
is due #	EL?h
is due at	KNe<
is due by	?GZM
is due on	6V<g
is due within	MK9e
is een	;BaQ
is enclos	KB?]
is fine	AG<d
is for	l/W4
is for you	CNe=
is for your	o6:A
is geannuleerd	7cCH
is gecrediteerd	>aDG
is geen factuur	Gj5A
is geen reken	1y*:
is gegrond	Be;;
is gegrond de	Be;;
is geheel	kH3D
is geheel kwijtgescholden	g4GK
is gelukt	lD5@
is gestopt	;EYT
is gestorneerd	DHh5
is geweigerd	-Dp<
is held	?He?
is helemaal	gD:<
is helemaal bij	gD:<
is het	=7RZ
is in	SD;e
is in credit	cT1B
is in debit	2Lo5
is ingehouden	aIB@
is ingehouden op	aIB@
is ingetrokken	7gF>
is ingetrokken betaal	CHbF
is just	gF:;
is komen	>_O@
is komen te	>_O@
is mislukt	RGb1
is mrs	FF@a
is need	UUN@
is niet	"?yA
is niet afgeschreven	:WQ?
is niet gelukt	(CeQ
is niet helemaal	:Bg>
is niet meer	G^P?
is niet mogelijk	M@c=
is no	DR7^
is nog	96Nb
is nog niet	96Pa
is not	@LZK
is not an	Gl4:
is not paid	IDHb
is noth	]]+6
is noth to	Oc3<
is now	a7[>
is now a	?EVV
is now due	@@ZM
is now your	@KaE
is nu	;>aM
is nu opeisbaar	BDb?
is off	+9_O
is off for	5CJb
is on	fS*D
is on #	KC?_
is on its	NdD7
is on the	BDJa
is ongegrond	G@c>
is op	<-XW
is op #	C7]H
is open	:FaJ
is owing	?b?A
is paid	]=SA
is paid by	SL@a
is paid up	jK96
is payable	4EbL
is payable by	HKf<
is paying	dMB;
is per	7g=I
is per ongeluk	=]JL
is ready	@EUV
is receiv	GIBa
is reduc	JJh9
is reduc by	JJh8
is remov	Ke9>
is requir	h9:W
is schedul for	YM?J
is settl	:;eI
is shown	4KgF
is still	8Cm?
is still due	GMa@
is taken	g@I8
is te laat	JEaC
is the	D?_I
is the easiest	HNc=
is to	>K>i
is to be	?MGc
is u	Be:;
is unpaid	HLAa
is up	eF2F
is up to	fK4?
is uw	>aZ8
is van	R^,S
is van #	>^CH
is vereffend	Y>X/
is verlopen	+:y0
is verlopen en	;IfB
is verrekend	^ES:
is verrekend met	eF;I
is vervallen	%Xg%
is vervallen u	:aQA
is verwerkt	I@h8
is void	4fPB
is voldaan	aEEA
is volledig	Ra6D
is volledig kwijtgescholden	=aAI
is voor	'OfF
is voor eigen	5Fi?
is voor u	AFi8
is voor uw	@ZZ5
is what	:EaN
is withdrawn	@g4B
is wrong	ML<c
is your	55nC
is your final	MKd@
is your responsibility	@FJ[
is your to	BJj6
is ¤	N1Bb
is ¤ #	N1Bb
isapre	a67X
iscritto	;@7l
isee	-PVW
isee sotto	:a>Q
isee valido	<;XV
isn't	/:<p
issu	<],_
issu #	7AKp
issu # #	CGLb
issu _ #	N=Da
issu _ error	HeD8
issu against	ZUE@
issu for	Ia>J
issu in	HdD8
issu in error	HeD8
issue	>G?l
issue a	IKDa
issuer	DNc<
ist	@SQS
ist _ abgeschlossen	c<=D
ist _ abgezogen	:EG^
ist _ am	=F7j
ist _ ausgeglichen	(?w(
ist _ beglichen	n?4:
ist _ bezahlt	OAZ.
ist _ bitte	:Np0
ist _ das	Ae;E
ist _ dem	bG<M
ist _ den	XE;]
ist _ der	.7aS
ist _ eingegangen	O]8X
ist _ einspruch	@=XS
ist _ erste	8GcK
ist _ es	:Vb6
ist _ für	dH;:
ist _ ihr	V;PA
ist _ ihre	bX8@
ist _ lastschrift	HNb?
ist _ mahnung	HIi2
ist _ mehr	_<AX
ist _ mit	JK@_
ist _ nicht	.Ql5
ist _ offen	]7PG
ist _ rechnung	Sk-C
ist _ schreiben	CDaD
ist _ uns	VEY@
ist _ verfahren	5Bm5
ist _ weil	^HT=
ist _ wenn	:JRY
ist _ wir	WFT;
ist _ zahlung	]H=D
ist _ zu	QaCE
ist _ zum	LL?_
ist abgelaufen	FJe<
ist alle	lE17
ist am	J;9e
ist am #	V><[
ist an	/@aH
ist an die	DDa=
ist auf	bF:V
ist aufgehoben	Ak75
ist ausgeglichen	v?%3
ist beglichen	AFcC
ist bei	>6o?
ist bei uns	VEY@
ist bereit	F;UX
ist bereit beglichen	aF@I
ist bereit bezahlt	CBa:
ist bezahlt wir	aI@E
ist binnen	IM@a
ist bis	?>Ag
ist bis zum	LL?_
ist damit	_Y3B
ist damit abgeschlossen	c<=D
ist das	4?gE
ist das verfahren	5Bm5
ist der	28Hj
ist die	&OPc
ist die rechnung	7dAT
ist dies schreiben	CDaD
ist diese	fCAE
ist diese rechnung	hE7I
ist durch	WJR9
ist durch ihr	V;PA
ist durch ihre	bX8>
ist eingegangen	=FWU
ist eingestellt	?aF@
ist einzuzahlen	E<d>
ist erloschen	FHg;
ist erloschen bitte	KLd>
ist es	>A9i
ist fehlgeschlagen	4FnA
ist fällig	=H;f
ist fällig am	=H;f
ist für	RF?[
ist gegenstandslo	7|&,
ist gegenstandslo die	FbCE
ist hinfällig	:h:@
ist in	iC88
ist keine	WZ67
ist keine rechnung	Df==
ist keine zahlung	]H=D
ist mit	8BgD
ist nicht	[U<Q
ist nicht ausgeglichen	(?w(
ist nicht mehr	a?HB
ist nicht möglich	FKaB
ist nicht zu	Xg6:
ist noch	03lB
ist noch nicht	8;n=
ist noch zu	D@i7
ist nur für	dH;:
ist schon	]FL4
ist storniert	GOZ@
ist trotz	E@[O
ist ungültig	B?d>
ist vollständig	hL99
ist von	;JcA
ist weiterhin	D;g=
ist weiterhin offen	D;g=
ist zum	;aK@
ist über	FCBa
istanza	A:k9
istanza _ autotutela	GDa?
istanza di	B;g<
istanza di autotutela	GDa?
istat	B87q
istituto	DCEa
it	IM>e
it #	jE6?
it _ #	QE?Y
it _ :	aMEE
it _ a	FI>e
it _ been	BDBa
it _ by	DIAf
it _ clear	aN>K
it _ declin	=DaC
it _ from	>Lg=
it _ not	^I<W
it _ on	dKA@
it _ paid	BNHa
it _ sent	Kc:A
it _ so	XNa@
it _ the	M@MZ
it _ us	=IXU
it _ ¤	CC6j
it again	dTM<
it again on	eMI<
it and	LI<]
it at	;LaV
it at the	<McL
it back	;CfF
it back from	>Lg=
it by	?FWX
it cost	aJJD
it goes	DLGa
it in	MEBa
it is	a?=T
it is clear	aN>K
it is not	^I=V
it now	@Gf?
it off	ALGb
it on #	>LHe
it out	>DN]
it over	bMAC
it so	@F>e
it this	F@^F
it up	;YFa
it was declin	=DaC
it was sent	Kc:A
it with	9ZQN
it with your	CaU>
it within	NG6j
it within #	NG6j
it won't	AHBa
it'll	dJ?@
it's	I59m
it's _ #	BIDb
it's ¤	BJDa
it's ¤ #	BJDa
item	A:[W
item :	=H>k
its _ ;	CMj1
its _ of	8Mk:
its _ the	FKe7
its part	@Kh8
its part ;	FO_@
its share	/J^M
its share the	KNe:
its way	NdD8
itself	K<aM
itself remain	BCfB
iuv	;d9N
iv	;<?i
iva #	:A6{
iva # %	@D=r
iva _ #	SA=d
iva _ %	@D=r
iva _ zero	02n8
iva art	GGGc
iva art #	GGGc
iva compresa	1CEp
iva esente	02n8
iva esente zero	02n8
ivtm	X^N;
j	a-NH
j mot	PG[7
j mota	VBU?
j mott	XBW2
j pruett	gN=:
j'ai	7Z2_
ja	l7+O
jaar	>EGb
jaar _ de	Y<WG
jaar aan	fD@;
jaar in	DHd;
jaar na	HI9g
jaarafreken	7Xd6
jaarnota	[C:W
jahr	L6WP
jahr #	;BaI
jahr :	8DPY
jahr : #	8DPY
jahr _ #	6CL_
jahr _ nicht	JCaA
jahre	9/Na
jahre aufbewahren	KH6h
jahren	IJ7e
jahresabrechnung	X=EV
jahresabrechnung _ sich	XCT>
jahresabrechnung ergibt	XCT>
jahresabrechnung ergibt sich	XCT>
jahresbeitrag	Q:PO
jahresbeitrag #	CH>d
jahresbeitrag _ #	PF9]
jahresbetrag	>A;j
jahreshauptversammlung	AH>c
jahresrechnung	9:k6
jamai	:ZNN
jan	O:D]
jan #	W<UK
jan # #	S=*a
jan # :	6N;n
jan # and	GM@d
jan # to	BOMa
jan :	6A7o
jan _ #	O<&c
jan _ :	2L6r
jan _ and	GM@d
jan _ to	BOMa
jan _ ¤	GN@a
jan mar	:GHe
jan to	AMJb
januar	<K,s
januar #	N;8h
januar _ #	@ECa
januar an	HMa@
januari	OB?]
januari #	SA:Y
januari # :	cK=A
januari _ #	KH?]
januari _ :	aK<C
januari _ dan	IN@_
januari _ dank	8OgF
januari _ de	@M=e
januari _ niet	D@e<
januari _ op	BKAa
januari _ ¤	aH=G
januari de	<MIb
januari nog	F@f:
januari nog niet	F@f:
januari van	eJ@>
january	OG;c
january #	WF<_
january # #	XA<Q
january # :	=NHf
january # and	bJH@
january # balance	FOGb
january # march	4OOl
january # please	INFa
january # so	JHFa
january # we	HLAb
january # ¤	9JGm
january _ #	V@9T
january _ :	<LFh
january _ and	bJH@
january _ balance	FOGb
january _ is	CLJa
january _ march	3NNn
january _ no	^F@J
january _ please	GNEb
january _ so	JHFa
january _ the	ALIe
january _ this	FWX>
january _ we	HLAc
january _ ¤	9JFn
january please	@GXQ
january so this	FWX>
janv	^H<G
janvier	X;:[
janvier #	RC/a
janvier # #	>NNc
janvier _ #	8KFl
janvier _ :	@NBd
janvier _ le	a>Y8
janvier et	dH<C
janvier la	<Ei7
janvier pour	R?[>
janvier pour le	S@^7
japan	BDEa
jardin	@@Bd
jaren	8A9l
je	T;5h
je #	WI>V
je # ¤	XJ>T
je _ !	]K8O
je _ #	8GN_
je _ afschrijven	9NJe
je _ bent	@J;d
je _ betaalt	_EI:
je _ contributie	EWW8
je _ door	XLW;
je _ gaat	DJbB
je _ in	DE@b
je _ is	d>J4
je _ le	FE@a
je _ niet	GEf@
je _ voor	X=OE
je _ vous	>dDB
je _ worden	<@l1
je _ zelf	;HRU
je _ ¤	XJ>T
je abonnement	LF]>
je baas	ZFL<
je baas betaalt	ZFL<
je betaalt	@Lj8
je betal	aBW-
je betal voor	^EM7
je creditcard	KEb:
je dat	>HbC
je de	EWW8
je de contributie	EWW8
je deze	<9Kc
je gewoon door	XLW;
je hebt	;Yc<
je kunt	EX?W
je licentie	QI[?
je machtig	bID9
je n'ai	?JaE
je ne	;V8^
je ne vous	@eE9
je rechnung	HKb=
je reken	[=RC
je reken afschrijven	9NJe
je vous	V?GT
je wel	XN:Q
je werkgever	RJ]8
jean	4=2r
jede	aC3R
jede jahr	cI<C
jeden	EC>d
jeder	==:j
jederzeit	XCs(
jederzeit im	[JY9
jene	AaK=
jene _ #	AaK=
jene vom	AaK=
jene vom #	AaK=
jens	899m
jersey	9FBk
jeter	Cl2;
jetez	=l08
jetzt	>8Ha
jeudi	DDGa
jeugdfond	r8E&
jeugdfond betaalt	XIW:
jeugdfond sport	q<11
jeweil	aD2M
jeweil #	XH@N
jeweil zum	BM@b
job	9S=a
jobcenter	e5j%
jobcenter _ die	PJ=X
jobcenter zahlt	UKX8
jobcenter überweist	aLO9
jobticket	_DL@
jobticket :	aEBB
joe	X@XH
joignez	:=aP
joignez un	GBc>
join	TC@[
joindre	&:aY
joindre un	1=oA
joinery	YF@Q
joint	G<PZ
jointe	BGAa
jona	97aZ
joost	DDAb
jori	]==I
josiane	EBHb
josé	BC@c
jour	TC@_
jour #	aHD@
jour # ¤	bHD>
jour :	V@^1
jour : #	hE5;
jour _ #	dC4D
jour _ de	?JYM
jour _ vos	aIF<
jour _ vous	JJaA
jour _ ¤	M@:^
jour _ à	aC5d
jour aprè	FK@a
jour de	RZ;Q
jour de vos	aIF<
jour le	HIb@
jour même	JDd=
jour ouvré	aH;P
jour pour vous	KJd;
journal	DD>e
judgment	@EHb
judicial	[G;U
judo	N;XN
juev	BGBb
jugendamt	Z;OJ
jugendamt übernimmt	VIX@
juillet #	ALAe
juin	aHIC
juin #	MD9a
juin _ par	GW]2
juiste	;d@?
jul	2?Sd
jul #	<HCg
jul sep	?BCb
juli	T+aD
juli #	5G?q
juli :	<H8i
juli _ #	DJ?a
julio	S@NP
julio _ #	SE<X
julio de	TF=V
julio de #	TF=V
july #	;G8y
july # #	@IHf
july # and	aGDC
july # ¤	KOAb
july _ #	AIHf
july _ and	aGDC
july _ ¤	KOAb
jun	g<7B
june #	IL-o
june # #	<ADk
june # :	<NDd
june : ¤	KN:e
june _ #	;BAk
june _ :	<NDd
june _ you	CLa@
june _ ¤	NM;b
june and	SKa;
juni #	N43c
juni # :	FJ@a
juni :	C3aK
juni _ #	F;aJ
juni _ :	FJ@a
juni _ die	7Fl9
juni _ is	>Ef<
juni _ op	J^N;
juni tot	HFa@
junio _ #	XA=U
junio de	=DEe
junio de #	=DEe
junio y	_XO0
junior	P=?[
junta	EJAd
junta #	AIDb
junta _ #	<IEc
junta _ le	Cf8B
junta _ no	H2jH
junta de	<DFf
junta directiva	;W]3
junta directiva le	Cf8B
junta directiva no	H3kD
junto	aJ=Q
junto con	aJ=Q
juridictionnelle	]9b3
juridictionnelle _ :	a@J?
juridictionnelle partielle	AHe<
juridictionnelle totale	b@<C
juridictionnelle totale :	b@<C
jurídica	IAe9
jurídica gratuita	EDb>
jusqu'au	K=D^
jusqu'au #	N><b
jusqu'au # #	IC:d
jusqu'au # janvier	KG8c
jusqu'au _ #	IC:d
jusqu'au _ janvier	KG8c
jusqu'au paiement	@F]E
jusqu'à	<Bk:
just	j?=I
just _ you	bIA?
just a	cK>C
just so	bIA?
just so you	bIA?
justice	BA>g
justificante	E/iE
justificante _ el	F@c=
justificante _ pago	_:T3
justificante de	_:T3
justificante de pago	_:T3
justificante sin	F>e<
justificatif	YFf.
justificatif _ paiement	[HW5
justificatif de	[HW5
justificatif de paiement	[HW5
justitie	EZR<
justitie _ de	K^@F
justitie heeft de	K^@F
juzgado de	@J>f
jährlich	J77i
jänner	883v
jänner #	>?>j
k	2V5[
k #	E7?f
k _ #	7gD<
k:after	C=ZZ
k:after _ before	7H_M
k:after _ bill	;XXD
k:after _ can	IHAa
k:after _ cancel	K?]M
k:after _ contract	JIc=
k:after _ dated	BL>h
k:after _ deliver	IMb?
k:after _ goeson	eFR8
k:after _ if	<LbD
k:after _ money	Y;QH
k:after _ not	U?8c
k:after _ owed	@H;i
k:after _ paid	JO@_
k:after _ pay	X5Y:
k:after _ refund	FJl6
k:after _ send	@@o5
k:after _ starts	>IaJ
k:after _ subscri	PAa?
k:after _ tell	?_;K
k:after _ we	B:La
k:after _ year	@HRS
k:after amount	:5dK
k:after by	NOAa
k:after cancel	B:XU
k:after dated	PE2i
k:after day	@;Gb
k:after debit	7?lC
k:after ends	C=:j
k:after instalment	9DDc
k:after insurance	<Nf=
k:after lateby	9GEc
k:after money	*=fJ
k:after month	4HeJ
k:after month pay	7Lj6
k:after not	>9YW
k:after owed	49ZY
k:after owed dated	CMGc
k:after pay	]6a1
k:after pay money	oK1H
k:after pay you	ELaA
k:after premium	B2hC
k:after premium pay	I:e=
k:after price	=Es.
k:after price money	AJk6
k:after received	+WHa
k:after received you	4aMP
k:after refund	OX_2
k:after send	AAl=
k:after visit	g@I5
k:after we	G-gA
k:after we if	<Ld@
k:after we you	?Ge:
k:after year	T;GY
k:after you	NRY:
k:after you before	8Nf?
k:after you bill	J]?S
k:after you debit	XNO?
k:after you deliver	JMc=
k:after you insurance	AHk6
k:after you pay	c9M/
k:after you refund	HKd?
k:already _ already	:HbH
k:already _ amount	%9iM
k:already _ bill	a9@R
k:already _ by	CJGb
k:already _ cancel	;CgB
k:already _ day	IJ8h
k:already _ debit	dHI@
k:already _ deliver	_F8T
k:already _ from	ZM?R
k:already _ instalment	ZKf(
k:already _ insurance	dAC=
k:already _ money	+[l<
k:already _ must	CKd<
k:already _ not	]5GT
k:already _ paid	S@X=
k:already _ pay	GMi2
k:already _ please	_<HN
k:already _ tell	:BRZ
k:already _ valid	Ja@E
k:already _ we	;:R]
k:already amount	0VcA
k:already amount pay	88l>
k:already apply	2=m;
k:already before	WDS@
k:already bill	l97O
k:already by	HF<e
k:already cancel	T;ZB
k:already contract	^K@I
k:already debit	Z?p"
k:already debit you	eI=C
k:already discount	ZA^4
k:already dunning	@X[8
k:already ends	fBD>
k:already if	X>VG
k:already insurance	Fc;=
k:already itself	^?O8
k:already itself not	E?h>
k:already lateby	;EcC
k:already money	&bh0
k:already money amount	@OLW
k:already month	UCW@
k:already month debit	TJ^0
k:already must	4GYT
k:already new	_GZ2
k:already not	.r>N
k:already not if	.Q[R
k:already not money	J_I9
k:already not owed	^S<=
k:already not pay	DaLD
k:already not you	0cZ8
k:already owed	2FnA
k:already paid	d9;U
k:already paid bill	_<O0
k:already paid can	EDfB
k:already paid money	5B[^
k:already paid not	a;LI
k:already paid please	cBCL
k:already paid tell	;ElH
k:already paid you	eCAI
k:already pay	g-c"
k:already pay already	?Id;
k:already pay by	=McK
k:already pay money	E<hC
k:already pay not	6KUW
k:already pay you	W?[0
k:already premium	6Ak;
k:already send	1=aZ
k:already we pay	SM7_
k:already year	@IXS
k:already you	s+C?
k:already you bill	=IL_
k:already you insurance	dAC=
k:already you money	4Dr2
k:already you not	l?76
k:already you pay	X@T6
k:already you we	R>aC
k:amount _ after	[AY(
k:amount _ already	qA,D
k:amount _ apply	>c9X
k:amount _ bill	ChV.
k:amount _ by	@BKa
k:amount _ can	9HeK
k:amount _ contract	FNc?
k:amount _ dated	bHR;
k:amount _ debit	aCZ<
k:amount _ deliver	<JbI
k:amount _ from	mBJ3
k:amount _ guarantee	@=e7
k:amount _ if	E>ZX
k:amount _ instalment	^FZ1
k:amount _ lateby	<LRY
k:amount _ month	:9kM
k:amount _ must	:H^S
k:amount _ not	YUR1
k:amount _ owed	iCT1
k:amount _ paid	cDN7
k:amount _ pay	QE]>
k:amount _ period	gG;<
k:amount _ permit	PG[7
k:amount _ received	Y7Y*
k:amount _ refund	ah8*
k:amount _ rent	MF_8
k:amount _ tell	g;>G
k:amount _ we	O1aD
k:amount _ week	IM?a
k:amount _ within	CH7j
k:amount _ year	<MNa
k:amount _ you	oED8
k:amount after	RI_2
k:amount after money	5GZO
k:amount after you	a=P-
k:amount already	gIO0
k:amount apply	?BT[
k:amount apply you	@KZT
k:amount before	.:Wh
k:amount before money	7Dk;
k:amount before you	;=[V
k:amount bill	aY+Q
k:amount bill if	aKBM
k:amount bill money	C<Ac
k:amount bill not	;[aC
k:amount by	6UPS
k:amount cancel	<i9C
k:amount cancel bill	=cAJ
k:amount closed	8BaF
k:amount dated	GKaC
k:amount day	bF;N
k:amount day you	fI@7
k:amount debit	z7?7
k:amount debit money	XE?Q
k:amount debit not	i0?K
k:amount deliver	9=t0
k:amount ends	b@IB
k:amount ends you	hKD:
k:amount form	ZJU8
k:amount goeson	^9Q3
k:amount goeson owed	>?f?
k:amount guarantee	bJA@
k:amount if	XCT@
k:amount if already	hH4J
k:amount if debit	cOFC
k:amount if pay	5Dl<
k:amount itself	[JS;
k:amount itself you	bMCE
k:amount lateby	8AQ]
k:amount leave	_LH?
k:amount leave you	_LH?
k:amount money	>YH[
k:amount money amount	:JfA
k:amount money debit	sI<5
k:amount money if	AN:h
k:amount money month	5FkB
k:amount money must	?KXU
k:amount money not	<Qd:
k:amount money paid	eCJ7
k:amount money received	Y;]"
k:amount money rent	PLW?
k:amount money we	<FXU
k:amount money you	PQV:
k:amount month	=F=g
k:amount must	5EdL
k:amount must paid	9KcB
k:amount must pay	LKa@
k:amount new	=6RY
k:amount not	-^aQ
k:amount not apply	?c@D
k:amount not can	<Kh;
k:amount not debit	5Ap9
k:amount not itself	9DT]
k:amount not owed	YUF;
k:amount not we	BI>e
k:amount not you	@>La
k:amount owed	^1f5
k:amount owed after	bAN/
k:amount owed by	IM5j
k:amount owed dated	aI[:
k:amount owed not	]E?S
k:amount owed pay	aJV9
k:amount owed you	jL:;
k:amount paid	n3L7
k:amount paid money	57ZW
k:amount paid you	s=/5
k:amount pay	W-QU
k:amount pay money	T=KU
k:amount pay not	hV9/
k:amount pay we	?MOX
k:amount pay you	3Ir7
k:amount period	@D<f
k:amount permit	lJ;5
k:amount please	H:aG
k:amount please amount	[LN9
k:amount please money	GIc;
k:amount please not	J>aA
k:amount please pay	7Lo8
k:amount please you	OB;d
k:amount premium	@FaK
k:amount received	n6;>
k:amount refund	Mt0%
k:amount refund money	<p1.
k:amount refund you	[]8;
k:amount rent	mH1D
k:amount send	N=SS
k:amount tell	VQ8R
k:amount thanks	r<33
k:amount we money	?<l9
k:amount we not	ACc@
k:amount we please	8BXP
k:amount within	BJAb
k:amount within week	IM?a
k:amount year	aE4W
k:amount year we	gK:?
k:amount you	cT@A
k:amount you already	eE;@
k:amount you before	PN]>
k:amount you bill	DgQ.
k:amount you contract	FNd=
k:amount you dated	fL<J
k:amount you debit	R@PN
k:amount you deliver	=Lh;
k:amount you ends	aJ@K
k:amount you from	dLBB
k:amount you guarantee	@=e7
k:amount you if	ZFU9
k:amount you instalment	[GR9
k:amount you lateby	FNaA
k:amount you money	<aB_
k:amount you month	>@Ya
k:amount you must	DKg:
k:amount you not	Da6W
k:amount you owed	K:ZM
k:amount you pay	T9RI
k:amount you please	V]:9
k:amount you refund	ab=+
k:amount you rent	NG^9
k:amount you tell	b=IC
k:amount you we	cJ7R
k:apply	?FbJ
k:apply _ amount	SL_=
k:apply _ bill	a>?U
k:apply _ debit	HLh7
k:apply _ if	HAg?
k:apply _ instalment	IG>b
k:apply _ month	FL:g
k:apply _ not	B_?Q
k:apply _ owed	B9l8
k:apply _ pay	]=X8
k:apply _ tell	E<_Q
k:apply after	@FIc
k:apply amount	VST6
k:apply amount money	IaH7
k:apply amount owed	FCaA
k:apply by	:ORQ
k:apply by dated	KZ>T
k:apply cancel	Gf@1
k:apply debit	?Dt-
k:apply ends	BDb>
k:apply from	e<ED
k:apply if	8_T>
k:apply if you	AIcC
k:apply money	H2_O
k:apply money amount	GNd8
k:apply month	FBc>
k:apply not	E2l?
k:apply notice	G?d=
k:apply pay	MWS3
k:apply premium	:R[B
k:apply premium money	<AaK
k:apply refund	>?aL
k:apply refund you	DLaG
k:apply tell	Ma>T
k:apply you	B7ZV
k:before _ before	4FWY
k:before _ bill	8Jl7
k:before _ contract	MJ@a
k:before _ dated	6Im;
k:before _ debit	[ON?
k:before _ ends	PZY=
k:before _ from	HIj:
k:before _ insurance	gG5?
k:before _ money	P.Cb
k:before _ month	cKM;
k:before _ not	Ia3Z
k:before _ owed	8eG=
k:before _ pay	IaW9
k:before _ premium	DiO8
k:before _ received	kF/I
k:before _ refund	BGh8
k:before _ tell	];9[
k:before _ we	N[W<
k:before _ within	5GVW
k:before already	Q;c0
k:before amount	ha=-
k:before bill	VSM@
k:before bill we	[IK?
k:before cancel	HE<c
k:before closed	<Ld?
k:before cut	JI@b
k:before dated	;>p8
k:before debit	Q<l2
k:before ends	=QJY
k:before goeson	aH8P
k:before guarantee	B?Ba
k:before if	M@@b
k:before if you	]L9X
k:before instalment	B>SX
k:before instalment if	@LYO
k:before instalment money	HGbC
k:before insurance	^G<M
k:before itself	>LPY
k:before itself debit	>LPY
k:before lateby	>^GD
k:before money	=4gK
k:before money owed	@L_D
k:before money pay	LNa>
k:before month	9Fj?
k:before new	]=7a
k:before not	Me=F
k:before not cancel	HEc<
k:before not pay	T_7D
k:before not within	8G^O
k:before not you	Ca7_
k:before owed	3:i@
k:before owed dated	@KUP
k:before paid	H8]G
k:before pay	WBk%
k:before pay money	AFl4
k:before pay not	aDBC
k:before pay you	@KfB
k:before period	a@T:
k:before received	X</d
k:before renew	JOc=
k:before rent	6@l9
k:before tell	S;SO
k:before thanks	6Lj<
k:before visit	9EaJ
k:before want you	IMaB
k:before we	M_8S
k:before we from	[MU>
k:before we money	@GIa
k:before we not	GS5a
k:before we you	aC=J
k:before within	Y?S>
k:before you contract	MJ@a
k:before you dated	>Nm7
k:before you debit	aCF>
k:before you insurance	fH9?
k:before you money	Z=P?
k:before you not	Ji1J
k:before you pay	IWY8
k:before you refund	FGa?
k:before you we	JNc?
k:bill _ after	BZW?
k:bill _ amount	NNa=
k:bill _ before	7bIK
k:bill _ bill	:_V;
k:bill _ by	YY[/
k:bill _ can	VaJ3
k:bill _ cancel	9Bm0
k:bill _ closed	a9LK
k:bill _ day	HGi7
k:bill _ debit	U6h4
k:bill _ form	a@a3
k:bill _ guarantee	9Va;
k:bill _ if	Q>p(
k:bill _ itself	9:hV
k:bill _ month	DDaM
k:bill _ new	NfE1
k:bill _ not	lX92
k:bill _ owed	Q+hC
k:bill _ paid	Z3e8
k:bill _ pay	NEl2
k:bill _ permit	>I^L
k:bill _ please	cECJ
k:bill _ received	^RO)
k:bill _ rent	cL7G
k:bill _ send	:cg%
k:bill _ tell	aDP9
k:bill _ thanks	VFP:
k:bill _ valid	Df5P
k:bill _ within	O?TO
k:bill _ year	=>Af
k:bill _ you	QaW.
k:bill after	2:s9
k:bill after pay	DJb>
k:bill after you	BJb@
k:bill already	]JO:
k:bill already amount	HGc@
k:bill already not	Va6>
k:bill already paid	m:9G
k:bill already received	;Eh<
k:bill already you	e:I8
k:bill amount	Z]F(
k:bill amount already	ZL<]
k:bill amount owed	38s3
k:bill amount pay	9<r:
k:bill amount you	_Y9<
k:bill apply	C8p<
k:bill apply refund	DLcG
k:bill before amount	g?9C
k:bill before money	CLn1
k:bill before paid	3Hl?
k:bill born	@VY;
k:bill can	0jV%
k:bill can paid	AJb@
k:bill can you	=XW9
k:bill cancel	O~3"
k:bill cancel already	D@aE
k:bill cancel bill	Hi=A
k:bill cancel not	hO'8
k:bill cancel please	=]L<
k:bill cancel premium	JCa?
k:bill cancel you	;bT4
k:bill closed	>K^D
k:bill closed pay	LJa@
k:bill contract	BKdC
k:bill dated	5OFi
k:bill day	L5ZQ
k:bill debit	x8?.
k:bill debit if	OL[>
k:bill debit not	j?@?
k:bill debit we	aL@F
k:bill debit you	SB]"
k:bill deliver	=FO_
k:bill ends not	>dW%
k:bill ends you	8dQ9
k:bill from you	Hc@8
k:bill goeson not	FCc>
k:bill guarantee	.1Od
k:bill if debit	YHT:
k:bill if you	T?Z5
k:bill instalment	;>Ga
k:bill insurance	eC<A
k:bill itself	L<dB
k:bill itself not	FDb@
k:bill lateby	EBe@
k:bill leave	JGb<
k:bill leave money	JGb<
k:bill money	EDAk
k:bill money already	?<eI
k:bill money amount	hI=?
k:bill money can	aH@R
k:bill money day	MMh0
k:bill money debit	bN@K
k:bill money if	iLD9
k:bill money not	GF;f
k:bill money owed	EF@c
k:bill money paid	ZEa4
k:bill money pay	UFa-
k:bill money you	VGZ=
k:bill month	WI-i
k:bill must	;DbG
k:bill must you	GEm4
k:bill new	>Wh*
k:bill new amount	E?m1
k:bill new pay	DAe@
k:bill not apply	bGE4
k:bill not cancel	@:jE
k:bill not debit	F3n:
k:bill not if	6=n>
k:bill not itself	<CdF
k:bill not must	c6@Y
k:bill not owed	d:>Q
k:bill not paid	B5iG
k:bill not pay	VZG>
k:bill not please	FJ^?
k:bill not received	5]UB
k:bill not valid	Df5P
k:bill not we	1j?N
k:bill not you	8_A]
k:bill owed	D"mF
k:bill owed money	CE;f
k:bill paid	{1E&
k:bill paid can	Z@R:
k:bill paid debit	aL?J
k:bill paid from	<Nf>
k:bill paid thanks	[EK:
k:bill paid you	TYG1
k:bill pay	r"b"
k:bill pay amount	[FR?
k:bill pay by	XGl+
k:bill pay day	FMj5
k:bill pay money	8-~/
k:bill pay not	UVN6
k:bill pay owed	FJbB
k:bill pay received	WGP<
k:bill pay we	h<A9
k:bill pay you	[>GR
k:bill period	6<@k
k:bill please	?fN@
k:bill please amount	CCaE
k:bill please not	3jHC
k:bill please pay	EEr2
k:bill please we	Cb@?
k:bill please you	SN?^
k:bill premium	QV9Z
k:bill price	DGe?
k:bill price money	FIi5
k:bill received	bPI4
k:bill received you	@JYP
k:bill refund	'sS"
k:bill refund amount	:bM>
k:bill refund you	DAg9
k:bill rent	F9V[
k:bill send	AdM=
k:bill send we	QE_>
k:bill send you	R<PS
k:bill subscri	[??P
k:bill tell	Ja>M
k:bill tell you	;e@@
k:bill thanks	SIZ;
k:bill thanks you	YIS>
k:bill trial	<k</
k:bill valid	:dG3
k:bill we	P[^+
k:bill we bill	I@aH
k:bill we can	GKaB
k:bill we paid	>LSY
k:bill we received	UXO;
k:bill we send	:cO=
k:bill we you	?[UE
k:bill within	4?aN
k:bill within day	JM@a
k:bill year	_0VD
k:bill year insurance	gH;=
k:bill you	SOg+
k:bill you already	ZZ?@
k:bill you amount	-iBP
k:bill you bill	Ga@V
k:bill you can	FgF6
k:bill you cancel	B6k?
k:bill you day	YLQ:
k:bill you ends	TWR7
k:bill you from	eO;K
k:bill you guarantee	=<fA
k:bill you money	a?JL
k:bill you new	Sh;7
k:bill you not	i4P3
k:bill you owed	CAg?
k:bill you paid	V?R<
k:bill you pay	W6ZG
k:bill you permit	>I^L
k:bill you please	Eb@F
k:bill you we	K7_K
k:born	-?Iu
k:born not	@Cd<
k:by	HILa
k:by _ before	=Je<
k:by _ bill	CVa?
k:by _ by	FK:j
k:by _ can	6YNT
k:by _ cut	INDa
k:by _ dated	7da7
k:by _ day	@FYN
k:by _ debit	aB_4
k:by _ deliver	JL=c
k:by _ dunning	MN?a
k:by _ form	FMaA
k:by _ if	QK>_
k:by _ instalment	WK;b
k:by _ insurance	@I7l
k:by _ itself	KMd<
k:by _ lateby	HKj6
k:by _ not	1oGA
k:by _ paid	7KQ]
k:by _ pay	M@h:
k:by _ permit	]GY3
k:by _ please	<XC^
k:by _ premium	UDi2
k:by _ received	cJ8K
k:by _ thanks	[L4N
k:by _ we	7DTZ
k:by _ within	BLo2
k:by _ year	@Ld>
k:by already	F<?f
k:by already pay	NL>]
k:by amount	=D6k
k:by before	?HYN
k:by bill	9y?0
k:by bill not	Ie==
k:by bill please	Lb<F
k:by cancel	DF:g
k:by closed	II?c
k:by contract	DFaD
k:by dated	;W_B
k:by day	=DZQ
k:by day tell	JH=d
k:by debit	MAdA
k:by debit money	7EY]
k:by debit permit	NMc;
k:by discount	IN/r
k:by dunning	Zc?0
k:by ends	4D]N
k:by ends year	GNl4
k:by form	<IUW
k:by from	LMBa
k:by if	FL>f
k:by instalment	CEGa
k:by insurance money	aLW3
k:by itself pay	GOb=
k:by money	2H[Y
k:by money not	;cFL
k:by money pay	L2k1
k:by month	NC?a
k:by month owed	cNE7
k:by must	BEj8
k:by not	bH%^
k:by notice	JWb9
k:by owed	dGS8
k:by owed debit	aNN?
k:by owed instalment	XN=[
k:by owed money	jN:<
k:by owed please	<J]N
k:by owed we	-L]T
k:by owed you	DKh2
k:by paid	1?XQ
k:by pay money	?N>d
k:by pay within	HMi8
k:by permit	aJV9
k:by please amount	?Oc@
k:by please pay	_JL:
k:by premium	IbN:
k:by price	F8bE
k:by refund	dTD;
k:by refund debit	WL^6
k:by send	FD;e
k:by tell	V9FY
k:by unless	FK:f
k:by we	3NfG
k:by we discount	MM=c
k:by we not	>ac1
k:by we pay	DKc@
k:by we you	>BUW
k:by year	J@8j
k:by you	O?NW
k:by you can	:HaL
k:by you dated	>F_F
k:by you ends	_G_:
k:by you insurance	BL<f
k:by you money	GNe>
k:by you month	XJT<
k:by you not	IX?Y
k:by you owed	8Nf@
k:by you pay	HN@c
k:by you permit	cHB;
k:by you we	GNi9
k:can	5C]c
k:can _ already	FGBb
k:can _ amount	?:r5
k:can _ can	[>OI
k:can _ day	KK.r
k:can _ debit	E>j>
k:can _ dunning	3=q3
k:can _ from	4@]N
k:can _ if	F=aH
k:can _ instalment	>Ji=
k:can _ money	_E<U
k:can _ month	CH8k
k:can _ not	?QBa
k:can _ pay	;EdF
k:can _ premium	A3kB
k:can _ price	HBi7
k:can _ refund	KLg6
k:can _ send	JL_@
k:can _ we	>[KP
k:can _ within	JGc@
k:can _ you	1;bV
k:can apply	B<Dc
k:can bill	=JXO
k:can bill you	C?NZ
k:can by before	LJb>
k:can cancel	95cL
k:can cancel by	MLc>
k:can cancel dunning	5@k:
k:can contract	NJ8g
k:can cut	JK9h
k:can debit	8EdE
k:can from	;ITU
k:can from you	>LOY
k:can goeson	KO=c
k:can instalment	:Ej9
k:can insurance	UE8a
k:can money must	NPa@
k:can money owed	[KW@
k:can month	>GIa
k:can not	/4Il
k:can not owed	BEcE
k:can not pay	IKi3
k:can not please	KNg8
k:can not you	5=ZT
k:can owed	8>n5
k:can paid	=FfD
k:can paid not	HLe<
k:can pay	*@^Y
k:can pay amount	8Jo8
k:can pay by	ILaA
k:can pay debit	7Di=
k:can please	XG^;
k:can premium	@E_E
k:can received	dJ=>
k:can refund	ECs)
k:can refund you	GEk3
k:can send	GFi9
k:can subscri	GLf;
k:can tell	FGDa
k:can visit	]GO>
k:can we	=KQV
k:can we not	G;ZU
k:can we you	F?[L
k:can within day	ML<e
k:can within month	MM@a
k:can within you	GMd:
k:can year	=GaK
k:can you	8MZP
k:can you after	ML=c
k:can you before	IL@b
k:can you cancel	LF?a
k:can you if	G@aE
k:can you instalment	>Lk5
k:can you not	CY?X
k:can you owed	FEh?
k:can you premium	I2m9
k:can you refund	LMc;
k:can you tell	FFbC
k:can you we	Bb3V
k:can you within	LHm5
k:cancel	5aa:
k:cancel _ already	^0YH
k:cancel _ amount	aa=5
k:cancel _ apply	@8bH
k:cancel _ bill	8gP9
k:cancel _ by	Y<_>
k:cancel _ closed	Fc7S
k:cancel _ contract	H=SV
k:cancel _ dated	A=k:
k:cancel _ day	=SUJ
k:cancel _ debit	DXm"
k:cancel _ discount	>9Pa
k:cancel _ if	<Xa<
k:cancel _ insurance	?bHH
k:cancel _ lateby	?NXJ
k:cancel _ money	?<~(
k:cancel _ month	6SXJ
k:cancel _ must	.ao+
k:cancel _ new	@;hF
k:cancel _ not	8h3Z
k:cancel _ notice	8CaL
k:cancel _ owed	>Qa=
k:cancel _ pay	1Oy&
k:cancel _ period	D?i:
k:cancel _ please	MJa?
k:cancel _ premium	@Oh/
k:cancel _ price	LHh7
k:cancel _ send	@WX>
k:cancel _ subscri	@DVR
k:cancel _ tell	<6Q_
k:cancel _ visit	IEbC
k:cancel _ we	T[a+
k:cancel _ within	EIk5
k:cancel _ year	FWW?
k:cancel _ you	BAfH
k:cancel after	<,~%
k:cancel after debit	B@g<
k:cancel after premium	E=bB
k:cancel after you	IBl2
k:cancel already	0v6/
k:cancel amount	"[j"
k:cancel amount bill	Jd?@
k:cancel amount money	MDa@
k:cancel amount owed	EYM<
k:cancel apply	CB?e
k:cancel before	LpM(
k:cancel before bill	FdAI
k:cancel before debit	YId9
k:cancel before money	F;m7
k:cancel before owed	LDk6
k:cancel before you	KV_6
k:cancel bill	@]^%
k:cancel bill money	DIc4
k:cancel bill not	>aGK
k:cancel by	E;s5
k:cancel by day	MKm1
k:cancel by pay	F;l:
k:cancel by we	HBf9
k:cancel by you	A?G^
k:cancel can	V:WI
k:cancel can by	^IZ9
k:cancel closed	>o=,
k:cancel confirm	IEi6
k:cancel contract	D:UU
k:cancel dated	A[?Q
k:cancel day	:4ZS
k:cancel day if	CBf?
k:cancel debit	%Vh2
k:cancel debit contract	KEd=
k:cancel debit notice	=YY>
k:cancel dunning	V=a<
k:cancel ends	9@J^
k:cancel from	4g>G
k:cancel if	>:aK
k:cancel if premium	ONd;
k:cancel if you	C?eA
k:cancel lateby	W4x,
k:cancel lateby premium	K<h=
k:cancel money	@B~"
k:cancel money owed	K:u,
k:cancel money pay	L>g@
k:cancel must	D;aK
k:cancel must pay	L=Ja
k:cancel new	IXT@
k:cancel not	LkA3
k:cancel not already	f6?U
k:cancel not amount	h6B:
k:cancel not bill	D=ZU
k:cancel not cancel	KCh9
k:cancel not debit	Ce><
k:cancel not if	DcF7
k:cancel not owed	Di9E
k:cancel not pay	'Va9
k:cancel not tell	>7^R
k:cancel not you	<XR:
k:cancel notice	G9TR
k:cancel owed	@.|1
k:cancel pay	==hC
k:cancel pay within	FKb=
k:cancel pay you	K8k?
k:cancel please	:^[+
k:cancel please not	@j@?
k:cancel please pay	AU_0
k:cancel premium	BGr-
k:cancel premium money	G>WL
k:cancel premium not	Lc>@
k:cancel premium owed	BDm5
k:cancel premium pay	KCj8
k:cancel received	^E>U
k:cancel received lateby	KJc8
k:cancel send	GaAL
k:cancel starts	MIa<
k:cancel subscri	@E[P
k:cancel tell	W^L;
k:cancel visit	<GaK
k:cancel we	@73r
k:cancel we received	@EWQ
k:cancel within	AaQ.
k:cancel within day	E]S6
k:cancel within lateby	GaK@
k:cancel you	;aa>
k:cancel you amount	Ka@K
k:cancel you bill	HW[0
k:cancel you debit	DGo8
k:cancel you discount	>9Pa
k:cancel you insurance	?cCK
k:cancel you not	?XAU
k:cancel you pay	E3x/
k:cancel you subscri	@EXP
k:cancel you we	FYc3
k:closed	;PAd
k:closed _ already	EI@a
k:closed _ by	HHf;
k:closed _ money	DE7i
k:closed _ not	=Ph6
k:closed _ paid	OOc<
k:closed _ premium	^@W=
k:closed _ we	GG=c
k:closed amount	X=DU
k:closed by	DW>[
k:closed day	<IDe
k:closed from	BE>f
k:closed from already	FJ@a
k:closed money	M>^=
k:closed new	]AV:
k:closed not	g[-9
k:closed pay by	LJa@
k:closed tell	Ea>A
k:closed we	:@Ef
k:closed you	=V7f
k:confirm	EOj3
k:confirm _ money	Sg73
k:confirm money	;6^Q
k:confirm pay	J8l5
k:confirm you	.eEN
k:confirm you money	:j95
k:contract	:KKe
k:contract _ bill	?ETV
k:contract _ by	GBbF
k:contract _ day	GK<e
k:contract _ ends	U=/Y
k:contract _ money	5=[Q
k:contract _ month	HJdA
k:contract _ not	_?AT
k:contract _ owed	MEb?
k:contract _ pay	GJi8
k:contract _ please	NHe=
k:contract _ premium	D_Z2
k:contract _ send	MMb?
k:contract cancel not	LHaC
k:contract cancel owed	MEb?
k:contract cancel please	NHe=
k:contract cancel premium	IW^1
k:contract closed	KIe:
k:contract ends	<TA^
k:contract goeson	FMBa
k:contract if you	MLa?
k:contract instalment	f?A;
k:contract itself	@II^
k:contract lateby	ONa?
k:contract money	A;]N
k:contract month	DK<f
k:contract not	>VaE
k:contract not bill	FM=_
k:contract owed	aJI>
k:contract pay	U>UE
k:contract premium	Hg:8
k:contract price	GH:f
k:contract renew	DE?c
k:contract tell	JHc=
k:contract we	AKFa
k:contract year	FH=e
k:contract you	@XQP
k:contract you bill	NKaB
k:cut	3EHn
k:cut _ amount	?GbD
k:cut _ cancel	D@VP
k:cut _ day	MN<d
k:cut _ ends	CJk8
k:cut _ if	Aa:X
k:cut _ money	FBe=
k:cut _ not	Ff5M
k:cut _ owed	@FTT
k:cut _ pay	D@fA
k:cut _ you	BCaH
k:cut after	FC>c
k:cut bill pay	MMa<
k:cut by	BIAa
k:cut day	MNaB
k:cut from	>C:j
k:cut if you	NLa?
k:cut not	=QD_
k:cut not if	I_I>
k:cut not pay	F@PX
k:cut owed	;;K_
k:cut pay	5@q:
k:cut received	BBf8
k:cut we	B=Ha
k:cut we pay	JHl2
k:cut you	?_XB
k:cut you amount	?G]K
k:cut you money	MDb?
k:cut you not	Ka8T
k:cut you owed	KK@_
k:cut you pay	JGf5
k:dated _ after	ONb?
k:dated _ amount	aN@C
k:dated _ bill	2C]S
k:dated _ debit	YLb=
k:dated _ money	^K0N
k:dated _ month	CK+q
k:dated _ not	FW<_
k:dated _ pay	6NaT
k:dated _ we	IL@a
k:dated _ you	X;Ba
k:dated amount	BL<i
k:dated bill	2?Q[
k:dated by	5C]S
k:dated can	=YAT
k:dated cut	=IQ[
k:dated debit	~G6'
k:dated form	=Dh9
k:dated lateby	:HId
k:dated lateby pay	CLEa
k:dated leave	ELa?
k:dated money	8EaL
k:dated not	7NOX
k:dated notice	IM@e
k:dated owed	X4b=
k:dated pay	5CS]
k:dated please pay	MHd?
k:dated thanks	?O_D
k:dated we	9GXY
k:dated you	a=8W
k:day	L@Ke
k:day _ already	aM8_
k:day _ amount	f?I>
k:day _ bill	fCHI
k:day _ contract	JGf=
k:day _ debit	5K]N
k:day _ deliver	HH:g
k:day _ discount	L>_D
k:day _ form	BMbA
k:day _ from	VM9b
k:day _ guarantee	DIk3
k:day _ insurance	fH;C
k:day _ premium	_XA?
k:day _ starts	JJd;
k:day _ tell	=FOX
k:day _ visit	aLb6
k:day _ you	7V[K
k:day after	aD3^
k:day after bill	gI8E
k:day after received	LK?a
k:day after you	YO<X
k:day already	9>I_
k:day amount money	<L_F
k:day bill	=dDB
k:day by	GJ6m
k:day cancel	J>l8
k:day cancel contract	LLd9
k:day contract	IKn2
k:day dated	@GQS
k:day dated bill	@GQR
k:day debit	bELE
k:day deliver	IK?a
k:day from	EECc
k:day if	7?bI
k:day if you	BGe?
k:day lateby	HM5l
k:day money	O=<a
k:day month	PG^?
k:day must	GHl4
k:day must you	GHl4
k:day not	A6jA
k:day not pay	iD4T
k:day notice	IK<e
k:day paid	gKT3
k:day pay	1F?r
k:day pay you	<LbL
k:day period	U^C?
k:day please	]KN:
k:day send	X@PI
k:day we	ECg@
k:day you	]@FQ
k:day you debit	<NL[
k:day you form	BMbA
k:day you from	NO?a
k:day you money	cN;V
k:day you not	FGaC
k:day you pay	TBV?
k:debit	bCVA
k:debit _ after	dG[(
k:debit _ already	NJ[?
k:debit _ amount	8EaR
k:debit _ apply	-;r@
k:debit _ before	PEb9
k:debit _ bill	QCc2
k:debit _ can	VHp,
k:debit _ contract	bH<Q
k:debit _ discount	@K[J
k:debit _ ends	PaI>
k:debit _ form	6IgH
k:debit _ from	?Ck<
k:debit _ guarantee	aAJA
k:debit _ instalment	eH@B
k:debit _ insurance	cDEE
k:debit _ itself	?KdA
k:debit _ money	SH]9
k:debit _ month	fGM7
k:debit _ must	?GiC
k:debit _ not	NYS@
k:debit _ owed	PPd(
k:debit _ paid	J@_G
k:debit _ pay	aAY0
k:debit _ period	ELc=
k:debit _ permit	_JU4
k:debit _ please	IFo3
k:debit _ rent	PF[:
k:debit _ send	8Ip<
k:debit _ starts	FMbD
k:debit _ subscri	YK]:
k:debit _ tell	a<W'
k:debit _ valid	R:VI
k:debit _ within	EIr.
k:debit _ year	hEN4
k:debit _ you	WGj)
k:debit after	OZK7
k:debit after you	;[P4
k:debit already	_>:X
k:debit already bill	kC7:
k:debit already send	:Lh@
k:debit amount	DFr,
k:debit amount ends	@Ma@
k:debit amount money	XJY7
k:debit amount owed	3Za>
k:debit amount pay	QHh+
k:debit amount you	bJAD
k:debit apply	>RVM
k:debit before	g:R8
k:debit before please	MNa?
k:debit bill paid	?MbG
k:debit bill pay	bKF9
k:debit bill you	WKT7
k:debit by	NaU9
k:debit by you	YWI?
k:debit can	>WUL
k:debit can we	FNc<
k:debit cancel please	JIf@
k:debit cancel you	D=KZ
k:debit closed	Jb:C
k:debit contract	cCa3
k:debit cut	?JTT
k:debit dated	bC;E
k:debit day	hHM+
k:debit day after	iJB2
k:debit day pay	;Mi5
k:debit day you	]PP?
k:debit deliver	<LPY
k:debit discount	CGk2
k:debit discount you	=Ij7
k:debit ends	YOh"
k:debit ends money	6KiO
k:debit ends not	AAe=
k:debit ends please	GLb?
k:debit ends we	CHj4
k:debit ends you	<LhQ
k:debit form	FJd>
k:debit from	==o@
k:debit from you	_9W1
k:debit goeson	SHa7
k:debit goeson not	INi:
k:debit goeson please	]KO=
k:debit goeson you	?I_J
k:debit guarantee	9dN0
k:debit guarantee not	;3o5
k:debit if pay	9Lk6
k:debit if you	BLk;
k:debit instalment you	bMAK
k:debit insurance	E@]L
k:debit insurance money	9Ll:
k:debit insurance you	VO[@
k:debit itself	Y?T>
k:debit itself money	+LV]
k:debit itself not	::]V
k:debit lateby	fAY3
k:debit lateby day	aL=N
k:debit money	q9F=
k:debit money amount	:LT[
k:debit money apply	@IfA
k:debit money month	]MY7
k:debit money not	6@UX
k:debit money please	?L_M
k:debit money you	YIX0
k:debit month	mA<E
k:debit month not	WHW1
k:debit month you	aLEB
k:debit must	@Hk8
k:debit new	aDb/
k:debit new bill	7GnC
k:debit not	D3kJ
k:debit not apply	3>lE
k:debit not before	8G_H
k:debit not cancel	LDg9
k:debit not must	9Ip=
k:debit not pay	w;0I
k:debit not please	EGk:
k:debit not tell	DLaB
k:debit not we	MIm*
k:debit not you	Y@OI
k:debit notice cancel	Ka@D
k:debit notice paid	W@V:
k:debit owed	3>bW
k:debit owed money	?Ke;
k:debit owed you	AMbC
k:debit paid	vB52
k:debit pay	F:k=
k:debit pay before	EKaD
k:debit pay by	@IaE
k:debit pay can	5KaH
k:debit pay discount	OOi6
k:debit pay itself	<LdF
k:debit pay money	gI8O
k:debit pay not	LEl9
k:debit pay owed	Z?R<
k:debit pay you	?GQW
k:debit permit	S=KO
k:debit permit debit	FFg3
k:debit permit ends	PF]/
k:debit please	CCy'
k:debit please pay	;Gj?
k:debit please you	RIn+
k:debit premium	1ClL
k:debit received	<Jp/
k:debit refund	3Tq3
k:debit renew	jED4
k:debit rent	WEa#
k:debit send form	>Ii=
k:debit send not	dI?>
k:debit send we	S@>b
k:debit starts	ILi7
k:debit subscri	N=i;
k:debit tell	k5GB
k:debit tell you	AKbG
k:debit thanks	hK==
k:debit thanks you	hK==
k:debit unless	MK[>
k:debit unless you	MK[>
k:debit we month	>KK[
k:debit we pay	[N=Y
k:debit we please	UI]4
k:debit within	QKf.
k:debit within day	CNc>
k:debit year	YTa1
k:debit you	cCZ4
k:debit you already	RLS>
k:debit you bill	OCd-
k:debit you day	RN8X
k:debit you from	_M?U
k:debit you insurance	dD=G
k:debit you money	;?mE
k:debit you month	oI;/
k:debit you must	KHe:
k:debit you not	aHFG
k:debit you owed	SMY8
k:debit you pay	/HhI
k:debit you permit	]KP9
k:debit you please	ZMR9
k:debit you rent	PF[:
k:debit you send	=JgA
k:debit you tell	c9M+
k:debit you valid	<@bN
k:deliver	=7Oi
k:deliver _ by	CNAa
k:deliver _ money	6Ce?
k:deliver _ pay	5Ap5
k:deliver _ we	=_AO
k:deliver _ you	RKa9
k:deliver after	;@j@
k:deliver after pay	;Cp0
k:deliver bill	?B9g
k:deliver day	9KSW
k:deliver money	"9mL
k:deliver not	XB<^
k:deliver paid	TG2a
k:deliver pay	+>nB
k:deliver received	3AgG
k:deliver we	HG7d
k:deliver you pay	JF_?
k:discount	7LZT
k:discount _ amount	?[OC
k:discount _ apply	IEc<
k:discount _ bill	=MdC
k:discount _ if	BKaI
k:discount _ money	?TTF
k:discount _ month	;@x.
k:discount _ not	D<eH
k:discount _ owed	<c<R
k:discount _ pay	BKFa
k:discount _ within	MOc<
k:discount _ year	2Fy(
k:discount _ you	99p4
k:discount already	6@aN
k:discount amount	6jB8
k:discount amount money	CWR7
k:discount apply	8kK.
k:discount bill	??j3
k:discount by	QF9b
k:discount cancel	J8g@
k:discount debit	EBAa
k:discount free	FFf;
k:discount if	HIaB
k:discount money	F.fD
k:discount money bill	?Jk7
k:discount money month	AKbF
k:discount money year	BLj5
k:discount not	E;_J
k:discount pay	%/iP
k:discount pay within	MOc<
k:discount pay year	;Gj5
k:discount you	RRY8
k:discount you amount	@aBD
k:dunning	H@Hb
k:dunning _ amount	O>TP
k:dunning _ can	IK>d
k:dunning _ not	FCAb
k:dunning _ pay	:<cE
k:dunning _ send	dM>>
k:dunning _ we	eD4K
k:dunning _ year	?KaG
k:dunning _ you	SSV;
k:dunning amount	[XI7
k:dunning by	CMIa
k:dunning can	5CaI
k:dunning dated	fH6=
k:dunning dated send	dM>>
k:dunning free	EDb>
k:dunning insurance you	]FR7
k:dunning money	AG:j
k:dunning not	T2NZ
k:dunning premium	bFB>
k:dunning price	DNCb
k:dunning send	>cK8
k:dunning we	WG5_
k:dunning we you	_L9S
k:dunning you	QD2c
k:dunning you amount	TE=W
k:ends _ amount	Z[P3
k:ends _ before	[L^:
k:ends _ contract	KM?b
k:ends _ debit	hBT+
k:ends _ ends	:ZaA
k:ends _ from	YHX9
k:ends _ insurance	R^<E
k:ends _ itself	nI9<
k:ends _ money	BEbB
k:ends _ must	LLi8
k:ends _ owed	=JCc
k:ends _ paid	9CTZ
k:ends _ pay	HAg=
k:ends _ please	SZ>P
k:ends _ received	dPH;
k:ends _ rent	aNZ<
k:ends _ subscri	?Fg<
k:ends _ we	PAd:
k:ends _ you	F8h@
k:ends amount	OI]>
k:ends bill	=-pH
k:ends by	CW>^
k:ends can	LI<b
k:ends can you	MJ?a
k:ends cancel	B4gK
k:ends cancel not	B9i<
k:ends contract	EH:e
k:ends dated	CH>e
k:ends day	?HAg
k:ends debit	gQ=B
k:ends debit itself	pK>.
k:ends debit not	<GM[
k:ends from	FI?d
k:ends if	LH0f
k:ends insurance	IF>^
k:ends money	E;aL
k:ends money debit	dMD=
k:ends money not	;Ec?
k:ends month	H>[N
k:ends new	eH;>
k:ends not	8DlA
k:ends not debit	BCa@
k:ends owed	?EVN
k:ends paid	:Lf>
k:ends pay	VAi-
k:ends pay money	JMa?
k:ends pay we	IMf:
k:ends period	@EWT
k:ends please	a3U?
k:ends please not	m43E
k:ends please pay	;Kk>
k:ends premium	?aBM
k:ends premium not	La>U
k:ends renew	4HfC
k:ends rent	cND?
k:ends send	WG;W
k:ends subscri	Hf:=
k:ends subscri not	Hf:=
k:ends we not	AFl5
k:ends year	FHcB
k:ends you amount	LFd;
k:ends you from	PJa<
k:ends you insurance	R^<E
k:ends you new	GX^8
k:ends you not	C^<_
k:ends you paid	@Dc@
k:ends you subscri	?Fg<
k:ends you we	aBR>
k:first:after	4P<m
k:first:already	J6Ic
k:first:amount	EK4n
k:first:apply	9+a]
k:first:before	FT<a
k:first:bill	BEKd
k:first:born	0=8z
k:first:by	DR+l
k:first:can	'=Gs
k:first:cancel	6^LE
k:first:closed	8H3p
k:first:confirm	+]^>
k:first:contract	4LBh
k:first:cut	&OKf
k:first:dated	=C-v
k:first:day	D7;q
k:first:debit	D?Kg
k:first:deliver	=/At
k:first:discount	4RQS
k:first:dunning	G94t
k:first:ends	'=Sk
k:first:form	?>@k
k:first:free	2RHZ
k:first:from	=I3t
k:first:guarantee	3_PP
k:first:if	=@Km
k:first:instalment	I9Ah
k:first:insurance	<D?p
k:first:itself	Y7@Y
k:first:lateby	7KAh
k:first:leave	A@TZ
k:first:money	?I<s
k:first:month	37<y
k:first:must	"6Ko
k:first:new	E="}
k:first:not	1VIf
k:first:offer	(Y6[
k:first:owed	;8Ct
k:first:paid	^6._
k:first:pay	K3Eo
k:first:period	@>5u
k:first:permit	*LGn
k:first:please	9G=s
k:first:premium	I>=l
k:first:received	[7;a
k:first:refund	"aRT
k:first:renew	AM<e
k:first:rent	I:*~
k:first:send	?ECh
k:first:starts	'K?q
k:first:subscri	LC3k
k:first:tell	4P@m
k:first:thanks	F7Jc
k:first:trial	/aJF
k:first:undefined	<G7w
k:first:unless	L8/l
k:first:visit	0KCm
k:first:want	3ANg
k:first:we	FF8r
k:first:week	D;(r
k:first:within	CR<e
k:first:year	(6Oj
k:first:you	EGAp
k:form	A9Xa
k:form _ bill	DLdA
k:form _ debit	BFg9
k:form _ form	FJbA
k:form _ from	8J]U
k:form _ month	KMa<
k:form _ not	FCeC
k:form _ tell	^CZ3
k:form _ year	YE[8
k:form _ you	YHW?
k:form apply	<HZV
k:form bill	_=DO
k:form by	CJ9j
k:form dated	:Il3
k:form debit	>Gt+
k:form deliver	JNa@
k:form owed	NK?a
k:form pay	cBZ5
k:form send	DHq4
k:form send we	KNa@
k:form send you	BKn4
k:form valid	H@OX
k:form we	>Hp2
k:form we not	OLh6
k:form within	MK@a
k:form you	G?eA
k:form you tell	_CT8
k:free	,VNX
k:free _ bill	NaD>
k:free _ day	LJ;e
k:free _ money	EBp/
k:free _ owed	Dab0
k:free _ year	MKa?
k:free by day	LJ<d
k:free money	Fb=B
k:free not	HdW.
k:free not bill	NaD>
k:free trial	OKb>
k:from _ already	BK4l
k:from _ amount	[IR<
k:from _ bill	0BfP
k:from _ can	WK8c
k:from _ contract	XH?R
k:from _ day	bFDI
k:from _ debit	8EBl
k:from _ ends	DLcI
k:from _ from	aKF@
k:from _ insurance	8<gJ
k:from _ itself	GHa=
k:from _ lateby	?GRW
k:from _ money	m3W+
k:from _ new	5Er:
k:from _ notice	eLE<
k:from _ pay	TH]:
k:from _ period	/GkJ
k:from _ please	VDY?
k:from _ premium	6Sj>
k:from _ refund	fC@=
k:from _ send	bI=K
k:from _ tell	UH;b
k:from _ we	[GY8
k:from _ year	2Bj?
k:from _ you	S>e<
k:from after	RM?a
k:from already	:GKe
k:from amount	1IhU
k:from bill	U1NT
k:from bill year	9Eg;
k:from bill you	CHaC
k:from by	L;h9
k:from by we	FLa@
k:from by you	aLAB
k:from dated bill	NLAa
k:from deliver	KM@_
k:from dunning	dI?@
k:from instalment	WKc8
k:from insurance	_DP:
k:from lateby	8CWX
k:from lateby bill	IKa@
k:from money	[A1_
k:from money amount	TLZ;
k:from money pay	YKd9
k:from month	LA4f
k:from new	1Cv=
k:from new bill	8Gj@
k:from new ends	8MhA
k:from new period	1Ko9
k:from not	P^<O
k:from not notice	eLH:
k:from not pay	8X^@
k:from owed	HK:d
k:from pay	8Qh=
k:from pay you	:Ck:
k:from period	<Eh>
k:from please	IIi0
k:from premium	Q=a@
k:from received not	LKi7
k:from refund	aDO:
k:from refund you	eH8C
k:from rent	f>Z3
k:from send	aE@B
k:from tell	FE;h
k:from we	F=TW
k:from we please	JMaD
k:from we premium	7Gj<
k:from year new	HKe:
k:from you after	bNS:
k:from you before	^I<M
k:from you bill	<DVX
k:from you can	ZL@Z
k:from you contract	XH?R
k:from you debit	=J@h
k:from you from	gK<<
k:from you insurance	:<iC
k:from you itself	JI]:
k:from you lateby	?GRV
k:from you money	l>A8
k:from you new	0GnA
k:from you not	[Q?Q
k:from you paid	TIY<
k:from you please	NDb8
k:from you refund	fC@=
k:from you send	bI=K
k:from you tell	aJ@Y
k:from you we	aIT/
k:goeson _ already	dL;I
k:goeson _ bill	CJAc
k:goeson _ can	L^@R
k:goeson _ goeson	@DKZ
k:goeson _ if	MKa@
k:goeson _ insurance	?D>c
k:goeson _ itself	:MhA
k:goeson _ money	ZXM=
k:goeson _ not	EY=]
k:goeson _ owed	[^7F
k:goeson _ paid	[IO=
k:goeson _ pay	J7RV
k:goeson _ please	FHf9
k:goeson _ premium	8IU[
k:goeson _ renew	aED@
k:goeson _ we	ZD@W
k:goeson _ year	BFbF
k:goeson bill	>gI9
k:goeson by	ME=a
k:goeson debit	dABC
k:goeson from	8I=i
k:goeson insurance	T<OL
k:goeson itself	VK8Z
k:goeson lateby	aL8L
k:goeson money	[ZP2
k:goeson money owed	Ja=F
k:goeson month	bI;J
k:goeson new	aUJ@
k:goeson not	O*jG
k:goeson not pay	@?fG
k:goeson owed	29[T
k:goeson pay	FAcA
k:goeson pay you	CLd@
k:goeson please	VJU>
k:goeson received	=GcJ
k:goeson we	G;QX
k:goeson we money	ECg6
k:goeson year	;G=f
k:goeson you	W<ON
k:goeson you insurance	?D>c
k:goeson you money	D^Q6
k:goeson you not	=FM^
k:goeson you paid	VIS@
k:goeson you pay	N:Ea
k:goeson you we	_IL<
k:guarantee _ bill	DUU;
k:guarantee _ can	LK_=
k:guarantee _ contract	CId;
k:guarantee _ day	POa@
k:guarantee _ debit	QQP;
k:guarantee _ from	DGEa
k:guarantee _ if	J5]L
k:guarantee _ lateby	GEaE
k:guarantee _ money	<gM.
k:guarantee _ pay	W=W+
k:guarantee _ price	?g7=
k:guarantee _ year	8HbQ
k:guarantee _ you	_3VN
k:guarantee amount	P?SP
k:guarantee bill	KYU0
k:guarantee cut day	POa@
k:guarantee debit	>h>9
k:guarantee discount	Ba=J
k:guarantee free	@h:6
k:guarantee if	JGaC
k:guarantee insurance	?J[W
k:guarantee money	_MQ2
k:guarantee month	>=<j
k:guarantee not	N[X"
k:guarantee not bill	2WY=
k:guarantee not can	LK_=
k:guarantee not debit	QQP;
k:guarantee not if	?;dE
k:guarantee not lateby	GEaE
k:guarantee not price	Ea?E
k:guarantee not you	f6U<
k:guarantee period	Y?S8
k:guarantee year	88.t
k:guarantee you	_QE@
k:guarantee you pay	a>P,
k:if _ after	DFcA
k:if _ already	,Or?
k:if _ apply	0Jk?
k:if _ before	=WOR
k:if _ bill	<E^O
k:if _ can	KJ8f
k:if _ dated	@K:i
k:if _ day	gAKD
k:if _ debit	?Cy*
k:if _ deliver	6LcQ
k:if _ dunning	QJ=^
k:if _ ends	YD_6
k:if _ goeson	N<eC
k:if _ guarantee	aG@M
k:if _ instalment	3CkD
k:if _ lateby	BGdB
k:if _ leave	ZM;T
k:if _ month	TE2h
k:if _ must	>KSV
k:if _ new	WFe/
k:if _ not	CO-t
k:if _ owed	I@Dc
k:if _ paid	">a^
k:if _ pay	*?aV
k:if _ period	JM@a
k:if _ premium	I@YL
k:if _ received	Xa>M
k:if _ refund	IAn(
k:if _ subscri	>IaO
k:if _ tell	C>?g
k:if _ we	PBaD
k:if _ within	LM?a
k:if _ you	a@PD
k:if already day	pI,L
k:if already debit	=MdF
k:if already not	I^8Z
k:if already paid	"?jP
k:if already pay	?Jg@
k:if amount	J:Na
k:if amount you	V?WE
k:if apply	@EWO
k:if before	@=aO
k:if bill	'<~5
k:if bill already	/Bu5
k:if bill debit	:MeH
k:if by	8D;m
k:if by day	NO>b
k:if by ends	JOa?
k:if can	?@O]
k:if cancel	6>dI
k:if cancel after	MKc=
k:if closed	IA9g
k:if confirm	B:cD
k:if confirm you	B:d@
k:if cut	C_Q;
k:if cut you	ESX<
k:if debit	c?KC
k:if debit bill	:HWW
k:if debit day	9NgG
k:if debit money	gN=?
k:if debit not	?M_N
k:if debit pay	OOi6
k:if debit we	[N?R
k:if debit you	aEGD
k:if discount	_=W/
k:if discount you	_@Q7
k:if dunning	aJ=J
k:if goeson	CLBa
k:if instalment	DH;c
k:if lateby	hFE;
k:if lateby day	^MS9
k:if money already	WJd7
k:if month	jA)S
k:if must we	MOc<
k:if not	;U+v
k:if not by	FJGa
k:if not paid	GJ5j
k:if not pay	34Dg
k:if not received	Da9U
k:if not we	FF>c
k:if owed you	dK@<
k:if paid	:FFd
k:if paid before	LKAa
k:if paid by	GMBa
k:if pay	"HnQ
k:if pay already	8CiA
k:if pay not	GE:g
k:if pay we	GMj2
k:if pay you	71gG
k:if premium	=COY
k:if premium paid	FLd<
k:if received	8==l
k:if refund	7:UY
k:if renew	S@9a
k:if renew if	cMEA
k:if renew you	FKa?
k:if send	>?{&
k:if send pay	I@n3
k:if tell	A<Be
k:if unless	VMa:
k:if we	7CCn
k:if within	IGaA
k:if within day	MMaA
k:if year	R=LS
k:if you already	+;^U
k:if you apply	>McB
k:if you by	MN>d
k:if you can	LM=d
k:if you day	_KT=
k:if you debit	LDb:
k:if you ends	?KaG
k:if you instalment	BDcD
k:if you insurance	EIaD
k:if you lateby	KN>b
k:if you new	_LM@
k:if you owed	L@WN
k:if you paid	=?TV
k:if you pay	,LbL
k:if you please	LK=a
k:if you received	aHHD
k:if you refund	IAn(
k:if you renew	]OT?
k:if you subscri	?MXQ
k:instalment	G>WX
k:instalment _ after	oF79
k:instalment _ amount	e>O2
k:instalment _ before	IKaB
k:instalment _ by	QaFC
k:instalment _ can	XLb5
k:instalment _ debit	kJA2
k:instalment _ from	GJh5
k:instalment _ if	UBb8
k:instalment _ instalment	PE_<
k:instalment _ itself	gL?=
k:instalment _ money	5IU[
k:instalment _ new	fK=<
k:instalment _ not	SG;b
k:instalment _ paid	3_SK
k:instalment _ pay	N@q%
k:instalment _ premium	<K^J
k:instalment _ year	?ITW
k:instalment _ you	VD_:
k:instalment already	,BfJ
k:instalment already ends	JEbB
k:instalment amount	c4V"
k:instalment apply	B<ZN
k:instalment bill	W>9[
k:instalment by	cJ]7
k:instalment can	:HHg
k:instalment cancel	5Yp'
k:instalment cancel amount	I<i<
k:instalment contract	BJDa
k:instalment day	cH6G
k:instalment debit	lHQ+
k:instalment debit itself	aNEA
k:instalment debit month	bMF;
k:instalment debit you	fM:E
k:instalment ends	f<Z1
k:instalment from	hJL4
k:instalment from you	aKV3
k:instalment goeson	AEcF
k:instalment if	>GYR
k:instalment if pay	@Lj6
k:instalment itself	cMAA
k:instalment leave	VO]=
k:instalment leave you	WOY@
k:instalment money	1@Ri
k:instalment money amount	gLE9
k:instalment money by	GO>e
k:instalment money month	BNEa
k:instalment money owed	SM=a
k:instalment month	OL9a
k:instalment new	@OdH
k:instalment not from	@Kd=
k:instalment not paid	Ja:U
k:instalment not you	2DjK
k:instalment notice	>a6I
k:instalment owed	1AX[
k:instalment paid	UDb2
k:instalment paid instalment	SLc3
k:instalment paid money	GNc;
k:instalment paid you	KJ]9
k:instalment pay	->kI
k:instalment pay you	KNa@
k:instalment please pay	DGf=
k:instalment premium	FF?_
k:instalment received	.BbN
k:instalment received money	<LSS
k:instalment received pay	QId.
k:instalment we	eH6N
k:instalment year	BFg=
k:instalment you	X>X@
k:instalment you can	[NP>
k:instalment you new	fK=<
k:instalment you paid	8JfE
k:instalment you pay	YI<V
k:instalment you we	cL^/
k:insurance	MBGa
k:insurance _ already	UGX7
k:insurance _ amount	YBa)
k:insurance _ by	5Ks2
k:insurance _ contract	@I]N
k:insurance _ debit	eFU%
k:insurance _ ends	>LDe
k:insurance _ from	Kb>@
k:insurance _ if	CEaH
k:insurance _ insurance	aFR<
k:insurance _ money	6FfH
k:insurance _ must	N^;Z
k:insurance _ not	d-PE
k:insurance _ owed	SCd4
k:insurance _ pay	VVN=
k:insurance _ please	JOp1
k:insurance _ premium	Fk?;
k:insurance _ refund	?Dl?
k:insurance _ renew	<L7l
k:insurance _ tell	=FcH
k:insurance _ we	d@3O
k:insurance _ you	]AW;
k:insurance already	PG4a
k:insurance already we	SK8X
k:insurance apply	F^@L
k:insurance apply premium	Ma?C
k:insurance before	B8aO
k:insurance bill	pLK"
k:insurance bill paid	dM9I
k:insurance bill you	:AfH
k:insurance by	m<G:
k:insurance by not	dHD8
k:insurance by pay	aKO<
k:insurance by you	^@U5
k:insurance cancel	Aaa1
k:insurance cancel from	Lb>?
k:insurance cancel if	NMd<
k:insurance cancel pay	KGo*
k:insurance cancel premium	HbG;
k:insurance dated	A][9
k:insurance dunning	>JZN
k:insurance ends	=GL_
k:insurance from	;aHQ
k:insurance if renew	>L7j
k:insurance itself	9GIe
k:insurance leave	QK;Z
k:insurance money	9@{/
k:insurance money debit	aJO9
k:insurance money pay	BFf>
k:insurance money please	JOp1
k:insurance money you	ZJU3
k:insurance not	?LZQ
k:insurance not owed	@Dg:
k:insurance owed money	KOe;
k:insurance paid amount	_KO-
k:insurance paid bill	eI=J
k:insurance paid by	<NcA
k:insurance paid debit	SMY8
k:insurance paid money	5LaF
k:insurance paid you	DMm*
k:insurance pay	[=a:
k:insurance pay bill	PHY4
k:insurance pay we	_D:K
k:insurance pay you	NH_5
k:insurance please	FLb>
k:insurance please pay	FLb>
k:insurance premium	Ka/K
k:insurance premium pay	Pe92
k:insurance price	ZA;R
k:insurance refund	C=H_
k:insurance refund you	VEW:
k:insurance renew	9D5m
k:insurance tell	JN@a
k:insurance we not	<Md?
k:insurance we paid	AOd=
k:insurance we pay	dIAB
k:insurance year	S@FX
k:insurance you	L>SW
k:insurance you debit	LKa:
k:insurance you insurance	aI=G
k:insurance you not	l=?D
k:insurance you refund	+GmG
k:itself	a?MN
k:itself _ amount	FLk4
k:itself _ before	GI>a
k:itself _ bill	YGP@
k:itself _ by	;MYT
k:itself _ debit	gK;A
k:itself _ ends	XO@Y
k:itself _ from	WNP?
k:itself _ money	AIl=
k:itself _ paid	DLd5
k:itself _ permit	eM9C
k:itself _ send	aJV3
k:itself _ tell	cM?F
k:itself _ we	;CK]
k:itself _ year	HLaG
k:itself bill	?IaJ
k:itself can	FNaC
k:itself debit amount	9Mn5
k:itself debit money	9Kp4
k:itself debit not	VIP5
k:itself debit we	=CF_
k:itself ends	cD9D
k:itself insurance	HM>b
k:itself must	GLc7
k:itself not	70kM
k:itself not pay	eC<?
k:itself not you	>HIa
k:itself owed	bMQ:
k:itself paid	dK=A
k:itself pay	RAm"
k:itself pay bill	=JfA
k:itself pay permit	eM9C
k:itself please	^FP9
k:itself renew	aE7L
k:itself tell	iK7D
k:itself you debit	aM@J
k:last:after	DL.q
k:last:already	=A=t
k:last:amount	4T:o
k:last:before	9<?z
k:last:bill	1OCm
k:last:born	48=w
k:last:by	>FAo
k:last:can	5SBf
k:last:cancel	7X.k
k:last:closed	1JBk
k:last:confirm	_?LL
k:last:contract	C6Di
k:last:cut	G5-|
k:last:dated	;IHh
k:last:day	D<Cn
k:last:debit	ZD4c
k:last:deliver	N9Ae
k:last:discount	D1?n
k:last:dunning	12Ql
k:last:ends	9MFc
k:last:form	?;Ck
k:last:free	*Q;e
k:last:from	K@4n
k:last:goeson	LJ>a
k:last:guarantee	B?Kc
k:last:if	7J=r
k:last:instalment	7>Eo
k:last:insurance	G<*w
k:last:itself	Y9;c
k:last:lateby	R7(p
k:last:leave	92At
k:last:money	:J[[
k:last:month	JD<j
k:last:must	RB>b
k:last:new	/R7s
k:last:not	5I@v
k:last:notice	;9Qa
k:last:offer	EU'Z
k:last:owed	7@X^
k:last:paid	U5;d
k:last:pay	GDGe
k:last:period	K96q
k:last:permit	L:=d
k:last:please	@T<e
k:last:premium	"IMn
k:last:price	1WNV
k:last:received	G11z
k:last:refund	GA1r
k:last:renew	GG5g
k:last:rent	<6Ho
k:last:send	@S9e
k:last:starts	.K3w
k:last:subscri	975z
k:last:tell	AC:r
k:last:thanks	U5LQ
k:last:trial	)j"Q
k:last:undefined	<G7w
k:last:unless	<BRZ
k:last:visit	;:8w
k:last:want	12Jh
k:last:we	@O8l
k:last:week	%8>w
k:last:within	//Qk
k:last:year	=5As
k:last:you	IE<q
k:lateby	;BRd
k:lateby _ already	HHBa
k:lateby _ amount	YD]=
k:lateby _ before	D?Fa
k:lateby _ bill	a@T;
k:lateby _ can	LMAa
k:lateby _ closed	CJn2
k:lateby _ cut	KL=d
k:lateby _ day	GHd=
k:lateby _ ends	>J?g
k:lateby _ from	Z?AW
k:lateby _ instalment	GLf:
k:lateby _ money	5Cs;
k:lateby _ paid	'DjI
k:lateby _ pay	?CDg
k:lateby _ price	HJ=b
k:lateby _ received	0IaJ
k:lateby _ rent	KHl1
k:lateby _ tell	IG<e
k:lateby _ thanks	8Es0
k:lateby _ we	Oj>:
k:lateby _ you	aS%c
k:lateby amount	B<_K
k:lateby apply	NN@a
k:lateby bill	75iM
k:lateby bill if	GFh9
k:lateby bill money	@Ej=
k:lateby bill paid	)BdP
k:lateby bill thanks	9Ki>
k:lateby by	CL=i
k:lateby dated	@G;j
k:lateby dated pay	JLAb
k:lateby day before	MOb>
k:lateby day pay	@H8k
k:lateby day you	_IZ6
k:lateby ends	;EcJ
k:lateby money	?dGE
k:lateby money you	?aGK
k:lateby month	GEgB
k:lateby month cancel	OMb>
k:lateby month rent	KHg5
k:lateby not we	=aCI
k:lateby owed before	IC5k
k:lateby owed send	OOg9
k:lateby paid	+E_M
k:lateby pay	%<Mj
k:lateby pay closed	DLk6
k:lateby pay money	(Hu6
k:lateby pay received	7JcE
k:lateby pay we	^L?K
k:lateby period	GEi7
k:lateby period pay	IEm2
k:lateby please	D?p3
k:lateby premium	TRU@
k:lateby premium pay	LGaC
k:lateby received pay	BOf9
k:lateby rent	:Am:
k:lateby tell	91aH
k:lateby thanks	LN:f
k:lateby visit	Bf:?
k:lateby we	VZ5R
k:lateby within	HIb>
k:lateby year	>CL_
k:lateby you	Y:AV
k:lateby you bill	a@X5
k:leave	Q>PT
k:leave _ bill	^HP>
k:leave _ by	cD]3
k:leave _ day	FLb>
k:leave _ form	6GiC
k:leave _ not	:==i
k:leave _ pay	6Dw0
k:leave _ we	JK?a
k:leave _ you	LAaB
k:leave amount	BNc>
k:leave can	]M;K
k:leave ends	@GDb
k:leave form	fFA>
k:leave from	cFV3
k:leave money	1BbQ
k:leave money pay	DGi8
k:leave money you	9J[Q
k:leave not	%AlL
k:leave not form	6GiC
k:leave owed	g>=C
k:leave pay	=j2S
k:leave premium	>Ai8
k:leave we	9:j?
k:leave you by	]HQ3
k:money _ after	=JaM
k:money _ already	YG8P
k:money _ amount	j5Y0
k:money _ apply	YL_>
k:money _ before	@HEe
k:money _ bill	a=[,
k:money _ by	PJ=d
k:money _ closed	eL;B
k:money _ debit	^KT<
k:money _ deliver	9MYN
k:money _ discount	MJ_@
k:money _ dunning	_c86
k:money _ ends	aR-M
k:money _ from	cCW5
k:money _ goeson	;JTX
k:money _ insurance	@@Af
k:money _ itself	^M?K
k:money _ leave	UL;Z
k:money _ money	FDfC
k:money _ month	jCC=
k:money _ must	=Jj=
k:money _ new	fCb%
k:money _ not	MX>[
k:money _ owed	[XN@
k:money _ paid	US3e
k:money _ period	Q4aA
k:money _ permit	_I=I
k:money _ please	Q?aH
k:money _ received	'A,~
k:money _ refund	VKT<
k:money _ renew	aNL@
k:money _ send	CQeC
k:money _ tell	nC0?
k:money _ we	bCAM
k:money already	]:h&
k:money already amount	88l>
k:money already bill	=KaH
k:money already month	UJ_1
k:money already pay	5HlC
k:money already you	eMJ9
k:money amount	J@K_
k:money amount after	<Mc@
k:money amount not	C@QV
k:money amount owed	aX8P
k:money amount pay	/G^Y
k:money amount we	BJ:f
k:money amount you	?Ne@
k:money apply	6>jD
k:money apply amount	JIb?
k:money before	P>RR
k:money bill money	.aT6
k:money bill not	ZF?X
k:money bill owed	HNaG
k:money by owed	bMDA
k:money by pay	HNBa
k:money by we	ELb@
k:money cancel	Q9WR
k:money cancel bill	XHO>
k:money closed	@A_K
k:money closed money	IHf.
k:money debit	aL0O
k:money debit ends	kIA3
k:money debit money	:HY]
k:money debit not	ZI;L
k:money debit refund	KV[>
k:money deliver	.CV[
k:money deliver money	GN?a
k:money discount	?ITU
k:money dunning	ELEa
k:money ends	[E2W
k:money ends you	kJ@8
k:money from	bDO@
k:money from we	cI>?
k:money from you	ZG@Q
k:money goeson	BJ<e
k:money if	hH-U
k:money if not	LG?c
k:money if pay	AL6m
k:money if you	hJ8E
k:money instalment money	7M^U
k:money insurance	FB<h
k:money itself	<IEf
k:money lateby	?J?k
k:money lateby money	HJCa
k:money leave	hFU4
k:money leave money	@Fg=
k:money leave you	jJ?<
k:money month	hPO3
k:money month lateby	ENFa
k:money month not	Ra3B
k:money month pay	5LjA
k:money month you	TMa8
k:money must	5HaP
k:money must pay	>KM]
k:money new	R2WN
k:money new amount	<Hi=
k:money new debit	bNE@
k:money new money	<KXQ
k:money not	8qBI
k:money not amount	^?<R
k:money not debit	:S[M
k:money not dunning	JeB8
k:money not from	>Id>
k:money not if	LaAE
k:money not owed	F]<R
k:money not paid	?[8_
k:money not pay	GXV=
k:money not received	JI@a
k:money not we	KL@b
k:money not you	@Zb.
k:money notice	FMAc
k:money owed	?JUV
k:money owed amount	?K8k
k:money owed by	EL3p
k:money owed debit	X^=B
k:money owed insurance	EMaB
k:money owed money	aGP>
k:money paid amount	eHN5
k:money paid money	NEa?
k:money paid pay	aNH=
k:money paid thanks	AODa
k:money pay amount	aJZ8
k:money pay by	<HZO
k:money pay day	JOAa
k:money pay debit	QL<Y
k:money pay lateby	JNAb
k:money pay not	TbAC
k:money pay period	S3^8
k:money pay received	<L>i
k:money pay within	MNa?
k:money period	?KIa
k:money permit	YH;Q
k:money permit you	aMAA
k:money please	4YWL
k:money please by	IL=d
k:money please pay	=FTV
k:money please send	HGi6
k:money please you	;]SD
k:money premium	;:iE
k:money premium money	=>v+
k:money price	RJ:^
k:money price money	IJ?b
k:money received	O;ZG
k:money received money	W;^%
k:money received thanks	6OfL
k:money received you	<JaP
k:money refund	b5BK
k:money refund you	?KZS
k:money rent	:Ak=
k:money rent money	0Bn:
k:money send after	FNf;
k:money send owed	6J^I
k:money send we	cJ<A
k:money starts	8NHj
k:money subscri	<H@g
k:money tell	aM6N
k:money thanks	VGX?
k:money thanks you	<L=g
k:money visit	=A?g
k:money we	Qc@G
k:money we by	HLCc
k:money we from	eF>@
k:money we lateby	JO?c
k:money we not	<H^O
k:money we pay	aI8Y
k:money we send	>XOS
k:money we you	eG@G
k:money week	^HX:
k:money week by	eL<=
k:money year	eEP;
k:money year debit	iI>;
k:money year you	_NT6
k:money you	bAR@
k:money you amount	mD?0
k:money you bill	JJb;
k:money you debit	VAa?
k:money you from	nM=3
k:money you if	^F?K
k:money you insurance	?M<f
k:money you lateby	?Od?
k:money you money	"DXi
k:money you month	aLBB
k:money you must	@Lg=
k:money you new	MGn/
k:money you not	<K[X
k:money you paid	tG1;
k:money you permit	gJD=
k:money you please	E?f?
k:money you refund	W>S5
k:money you tell	gC7E
k:month	R@Bd
k:month _ amount	^FN=
k:month _ before	eA:B
k:month _ by	[M;U
k:month _ can	IJ;f
k:month _ cancel	LM;d
k:month _ contract	MO?a
k:month _ day	SM?]
k:month _ form	aLDD
k:month _ from	VJe5
k:month _ money	V;PM
k:month _ owed	@Ei=
k:month _ paid	AJ>a
k:month _ pay	^?Z;
k:month after	GF@e
k:month already	aF:V
k:month before	JE>d
k:month bill	6CO]
k:month by	?KLd
k:month by owed	FNaA
k:month closed	D6Ma
k:month debit	UEY@
k:month ends	ID/m
k:month free	FJe=
k:month goeson	NH;[
k:month if not	OM>b
k:month instalment	YJ=Y
k:month itself	dL[(
k:month lateby	bC7H
k:month money	?9_O
k:month money pay	WJb9
k:month money we	RNa:
k:month new	eJ=D
k:month not	UK?Z
k:month not debit	=GRW
k:month not pay	iGCA
k:month not you	<aTA
k:month notice	=GOZ
k:month owed	ZB@U
k:month paid	VKT:
k:month pay	*CkP
k:month pay debit	ULW3
k:month pay money	>IEb
k:month please pay	CMaG
k:month premium	X?SE
k:month premium money	W@CU
k:month price	CDAb
k:month rent	PHd8
k:month send	];8T
k:month subscri	9KaT
k:month tell	SJ?[
k:month we	]T<E
k:month we before	dC?=
k:month within	HGa>
k:month you amount	PM[9
k:month you bill	ZIU@
k:month you form	aMK?
k:must _ before	BHm6
k:must _ bill	5WYO
k:must _ by	=ILd
k:must _ debit	cK;Q
k:must _ ends	LPf9
k:must _ instalment	JLg9
k:must _ money	=AbI
k:must _ month	@Kf;
k:must _ not	]<BY
k:must _ paid	?LRY
k:must _ please	?Kc@
k:must _ premium	B@aF
k:must _ week	JMf9
k:must _ within	GH9f
k:must _ year	6A]N
k:must _ you	<IVX
k:must amount	>L]Q
k:must amount pay	BNc@
k:must before not	aCZ7
k:must by	?G2s
k:must cancel	:FQa
k:must money	?:PY
k:must month	;b@V
k:must not	lR/6
k:must not by	FMaB
k:must not pay	fK@8
k:must paid	3@mD
k:must paid before	HNa?
k:must paid by	?J)x
k:must pay	GAm:
k:must pay bill	:Gk6
k:must pay by	CIe=
k:must pay money	>@x*
k:must pay not	h?9M
k:must pay owed	YM?Z
k:must pay we	JOCa
k:must pay you	9SRT
k:must price	BFf;
k:must refund	C@RU
k:must tell we	^M[9
k:must tell within	NL?_
k:must unless	?Kc@
k:must unless please	?Kc?
k:must we	5DEi
k:must week	IM^@
k:must within week	LMh6
k:must you	6=YZ
k:must you not	@GUQ
k:new _ already	dE:J
k:new _ amount	TYM>
k:new _ before	]G@N
k:new _ can	BQCa
k:new _ debit	lBU*
k:new _ ends	gH:A
k:new _ goeson	>KZS
k:new _ if	NCg9
k:new _ instalment	TL>Y
k:new _ leave	fMJ9
k:new _ money	a8ZC
k:new _ month	9F_I
k:new _ must	@IUX
k:new _ not	5i>K
k:new _ owed	[5a?
k:new _ paid	=KN[
k:new _ pay	KTY=
k:new _ please	<aLO
k:new _ starts	eKH=
k:new _ tell	?BQY
k:new _ year	MHf:
k:new amount	C.u>
k:new amount money	;6p;
k:new amount owed	DNn0
k:new amount pay	B=j6
k:new bill	AeZ/
k:new bill money	UNa;
k:new bill not	Ff=:
k:new bill paid	>KNZ
k:new bill we	ELaH
k:new bill you	1TWX
k:new dated	5<bF
k:new day	aQ;L
k:new debit	~?%%
k:new debit money	mMD2
k:new ends	R@QI
k:new from	HFb@
k:new goeson	DCFa
k:new if	SE9Z
k:new instalment	I?aL
k:new instalment money	WK8W
k:new instalment not	DKb@
k:new instalment pay	@IcC
k:new lateby	=M@g
k:new money	g1QA
k:new money leave	_ML@
k:new month	/BVa
k:new not pay	7aa;
k:new owed	SBe5
k:new owed starts	^LK?
k:new pay	04Mg
k:new pay money	>@R^
k:new pay owed	AHBa
k:new period	.FiO
k:new permit	8G?i
k:new premium	XCY?
k:new premium debit	RJW@
k:new price	c@3G
k:new price from	?F@d
k:new refund	eD=B
k:new renew	cM=@
k:new tell	IDaA
k:new visit	5V7a
k:new visit you	>DBd
k:new we	?YJT
k:new we you	DMaC
k:new year	@JBe
k:new year money	OL?a
k:new year not	IV@T
k:new you	aL<U
k:new you pay	CM?c
k:new you tell	@ETU
k:not	=VYQ
k:not _ already	;IgC
k:not _ amount	mJC8
k:not _ before	G3eJ
k:not _ bill	?O]H
k:not _ by	#>gW
k:not _ can	C=hC
k:not _ cancel	B:eM
k:not _ closed	DG@b
k:not _ contract	IL=b
k:not _ cut	BG6i
k:not _ dated	:@eB
k:not _ day	>@]O
k:not _ debit	I/jD
k:not _ discount	6=p;
k:not _ dunning	>FSV
k:not _ form	I@NX
k:not _ from	6>lK
k:not _ goeson	PI]>
k:not _ guarantee	3jG:
k:not _ if	G:QZ
k:not _ instalment	TU^0
k:not _ insurance	V8i(
k:not _ itself	a9KM
k:not _ lateby	;<eF
k:not _ leave	>KXW
k:not _ money	CGfA
k:not _ month	C:l;
k:not _ must	cT<6
k:not _ new	2eEQ
k:not _ not	TM<W
k:not _ notice	Rb>E
k:not _ owed	dV6B
k:not _ paid	%-pR
k:not _ pay	M[U7
k:not _ period	CQ_=
k:not _ permit	2AdW
k:not _ please	/I~.
k:not _ premium	)/~<
k:not _ price	>Za0
k:not _ received	=?Sa
k:not _ refund	a6=b
k:not _ renew	DBCa
k:not _ rent	-<s<
k:not _ starts	MIa=
k:not _ subscri	F;gC
k:not _ tell	GV>^
k:not _ valid	?2bT
k:not _ visit	G]Q>
k:not _ within	9@l?
k:not _ year	;WaB
k:not _ you	7MjH
k:not already	W6LX
k:not already not	?WHU
k:not already pay	K4gL
k:not amount	UVQ=
k:not amount debit	hI9D
k:not amount owed	gP5(
k:not amount pay	YWJ@
k:not amount you	2?dO
k:not apply	Tc2K
k:not apply money	W=e5
k:not apply pay	^m"8
k:not before	=IUV
k:not before paid	8FdL
k:not before we	ECaE
k:not before you	LWa,
k:not bill	:tL*
k:not bill already	5:kB
k:not bill not	KG;]
k:not bill pay	7Dj9
k:not bill we	GFb<
k:not bill year	3En5
k:not bill you	VZO(
k:not by	1@X^
k:not by day	KLc<
k:not by paid	=JBb
k:not by pay	H]Q=
k:not by we	EG>c
k:not by you	HDj:
k:not can	&3cX
k:not can cancel	I8n6
k:not can debit	@JXQ
k:not can you	8E[O
k:not cancel	>"sV
k:not cancel money	NIb?
k:not cancel owed	HFd@
k:not cancel premium	NIg8
k:not closed	kW(5
k:not confirm	=@gG
k:not contract	8jN?
k:not contract cancel	LbBK
k:not contract not	MZ>[
k:not cut	U7RR
k:not cut pay	DAeD
k:not cut you	JFaD
k:not dated	0QWQ
k:not day	:>^R
k:not debit	"V}@
k:not debit amount	CIbC
k:not debit bill	<AS[
k:not debit can	KKh5
k:not debit guarantee	Il43
k:not debit itself	U>KU
k:not debit money	>?WZ
k:not debit must	GLa@
k:not debit pay	86Na
k:not debit please	HGaF
k:not debit send	CEf;
k:not debit tell	:>iI
k:not debit we	@JYO
k:not deliver	l[.2
k:not discount	1:aO
k:not dunning	EY7Q
k:not ends	7?@k
k:not form	89S^
k:not form bill	AEcF
k:not form valid	H@OX
k:not form we	NJd:
k:not free	MJ>[
k:not from	:9gI
k:not from new	AIf9
k:not from pay	;@[Q
k:not from please	DKr1
k:not from you	7>[S
k:not goeson bill	JLY@
k:not goeson debit	aM>O
k:not goeson money	Fd==
k:not goeson pay	?DPX
k:not goeson you	:VRO
k:not guarantee	,@eQ
k:not guarantee you	CJd;
k:not if	"aYM
k:not if already	D^R9
k:not if bill	MAaB
k:not if can	LAm3
k:not if cancel	I9r)
k:not if debit	"3uS
k:not if discount	6=p;
k:not if must	IZV:
k:not if not	=YX3
k:not if pay	@_NC
k:not if refund	K=Ab
k:not if you	9i7P
k:not instalment	30t8
k:not instalment pay	8>t1
k:not insurance	"KiL
k:not insurance amount	HMf8
k:not insurance by	,EkA
k:not insurance pay	FIe8
k:not itself	"4ec
k:not itself debit	'GmN
k:not itself you	5<[]
k:not lateby	=N_G
k:not lateby bill	LBd9
k:not lateby rent	B@f>
k:not leave	5CKb
k:not leave you	=LbG
k:not money	,Xm4
k:not money from	:MYZ
k:not money owed	=FaF
k:not money pay	B;XO
k:not money you	X@c2
k:not month	;@VZ
k:not must	mO69
k:not must not	UUH>
k:not must pay	jU7>
k:not must send	aKEE
k:not must tell	fMA9
k:not new	<:He
k:not notice	a7Dc
k:not owed	np'/
k:not owed bill	>DaP
k:not owed dated	BJm3
k:not owed from	XD:^
k:not owed please	FMb?
k:not owed you	SH;a
k:not paid	";~E
k:not paid cut	LL>a
k:not paid day	?GZL
k:not paid money	b?:X
k:not paid not	;AWU
k:not paid you	BC@h
k:not pay	gn4-
k:not pay amount	iN?A
k:not pay before	=>bI
k:not pay bill	bCKJ
k:not pay by	19lG
k:not pay day	GIaC
k:not pay debit	}4.*
k:not pay from	2Ep@
k:not pay if	N<3d
k:not pay instalment	@DRU
k:not pay itself	cI@B
k:not pay lateby	ACg:
k:not pay money	;>Q]
k:not pay month	O=a<
k:not pay must	aW,K
k:not pay new	Hj98
k:not pay not	M>*l
k:not pay owed	Ki5H
k:not pay please	=GeD
k:not pay premium	FHb>
k:not pay received	.<n7
k:not pay rent	:JcD
k:not pay tell	Ma>H
k:not pay we	gF<M
k:not pay within	DFg<
k:not pay you	M=^H
k:not please	5N_G
k:not please pay	6@~#
k:not please send	LMc:
k:not please you	DeAG
k:not premium	1t1D
k:not premium owed	Do:+
k:not premium you	<FdE
k:not price	KmI1
k:not price before	Y?a7
k:not received	"IeT
k:not received money	9Di;
k:not received month	JLf7
k:not received new	JaA@
k:not received not	HaG>
k:not received you	4AaK
k:not refund	>)a]
k:not refund cancel	F>k*
k:not refund you	IBf;
k:not renew by	<IUU
k:not renew you	?Lf?
k:not rent	7;p:
k:not send	R0XO
k:not send not	?<m/
k:not send owed	CJe<
k:not send pay	iH0V
k:not send we	ZKQ7
k:not send you	_<d+
k:not subscri	A<^T
k:not subscri you	JBbC
k:not tell	?%gV
k:not tell if	?9XV
k:not tell you	JIg8
k:not thanks	hI;9
k:not valid bill	Hg9A
k:not valid not	D]M<
k:not valid pay	^b=(
k:not valid you	C^<S
k:not visit money	IEe:
k:not want you	KMc>
k:not we amount	oB-<
k:not we bill	4XTN
k:not we debit	AEe8
k:not we money	)Eu;
k:not we must	dN?'
k:not we not	7aHN
k:not we pay	.:mE
k:not we tell	L]?L
k:not we you	E9[Q
k:not within	6=Ib
k:not year	Oa<V
k:not year bill	@j@8
k:not year we	:Hk6
k:not you amount	L=c@
k:not you before	?<aM
k:not you bill	B>W[
k:not you cancel	ME@a
k:not you cut	EJ?b
k:not you day	FIg9
k:not you ends	Dc=L
k:not you instalment	R>e3
k:not you insurance	e7M=
k:not you must	AAj@
k:not you new	>BR[
k:not you owed	:7YX
k:not you pay	M]N<
k:not you permit	;G_S
k:not you please	9@n9
k:not you premium	/8|2
k:not you tell	<[RP
k:not you visit	@^EJ
k:not you we	PZX,
k:not you within	?Ig6
k:not you year	I_9Q
k:notice	=HIa
k:notice _ bill	?FXT
k:notice _ insurance	IGBa
k:notice _ money	eE9?
k:notice _ not	HX6_
k:notice _ pay	=a>K
k:notice _ year	JMc@
k:notice by	@da7
k:notice can	IGAa
k:notice cancel not	MT@[
k:notice cancel you	N^F@
k:notice cut	GG?a
k:notice debit	b=N1
k:notice month	CF8i
k:notice not	@]/Z
k:notice owed	:M]H
k:notice paid	W@V:
k:notice tell	IK?e
k:notice year	Aa<L
k:notice you	@XGX
k:notice you insurance	IGBa
k:notice you pay	=aBG
k:offer	5]GR
k:offer _ not	@f=B
k:offer not	GaB;
k:offer pay	9Dm4
k:offer price	@d<M
k:offer you	C]<M
k:owed	K?[S
k:owed _ amount	H:RZ
k:owed _ bill	G0dL
k:owed _ by	6IaN
k:owed _ can	HR7e
k:owed _ cancel	H>R[
k:owed _ cut	8@k8
k:owed _ dated	^FY<
k:owed _ dunning	OI:a
k:owed _ form	3Jo9
k:owed _ from	aJ<L
k:owed _ if	T^J;
k:owed _ instalment	;MXV
k:owed _ insurance	B=k7
k:owed _ lateby	=L]I
k:owed _ money	W:UK
k:owed _ not	K>M^
k:owed _ pay	dL._
k:owed _ received	7e5S
k:owed _ refund	[;X0
k:owed _ send	f[1B
k:owed _ tell	>KgA
k:owed _ thanks	>KHa
k:owed _ unless	?K^G
k:owed _ year	W=ZD
k:owed after	a@KH
k:owed after refund	W@U;
k:owed amount	K6^D
k:owed amount money	h/L;
k:owed amount pay	ZH9^
k:owed before	2RQV
k:owed bill money	?G[R
k:owed bill not	a?N0
k:owed by	.E[a
k:owed by day	HLa@
k:owed by money	8L[]
k:owed by pay	@HOU
k:owed can	P7[I
k:owed can you	@EH]
k:owed cancel	4CcJ
k:owed cancel owed	LIk1
k:owed cancel please	GEdD
k:owed cancel you	CN]7
k:owed closed	Ha?B
k:owed dated money	FMaA
k:owed dated not	=J_G
k:owed day	EH5j
k:owed debit	WJa"
k:owed debit you	VMR?
k:owed discount	;Jq2
k:owed discount money	>Kj9
k:owed discount you	ELe<
k:owed dunning	II=b
k:owed ends	Z8IM
k:owed form	DMm8
k:owed free	GF8f
k:owed from	X9AU
k:owed from you	[;QH
k:owed goeson	R5f7
k:owed guarantee	DNaD
k:owed if	K4aF
k:owed instalment	;>o8
k:owed instalment you	GJi1
k:owed insurance	cJW5
k:owed insurance money	FMr-
k:owed itself	oI:9
k:owed lateby	W=h6
k:owed money	P9RT
k:owed money must	?Kk6
k:owed money owed	9J<k
k:owed money pay	XK5b
k:owed money send	cM6E
k:owed month	YJ=Z
k:owed must	@K^F
k:owed not	pO-I
k:owed not cancel	J@h.
k:owed not must	NaB@
k:owed not pay	dV?6
k:owed not received	HI=c
k:owed not send	bGBO
k:owed not year	ILd:
k:owed not you	aGM0
k:owed notice	HF3i
k:owed paid	JDc=
k:owed pay	T4f:
k:owed pay by	BNb?
k:owed pay money	gJ5a
k:owed pay we	?OdA
k:owed period	EZ@R
k:owed please	VOY;
k:owed please form	GMaA
k:owed please not	kG6=
k:owed please you	BYV:
k:owed premium	I=XN
k:owed premium money	3EYP
k:owed price	@DbC
k:owed received	?NEa
k:owed refund	FIe<
k:owed refund debit	INbA
k:owed rent	?HZM
k:owed send owed	EKm:
k:owed starts bill	aKK@
k:owed tell	:KaL
k:owed tell we	GKaA
k:owed thanks	<Hk4
k:owed unless	>MaE
k:owed visit	KC^<
k:owed we amount	5Nk@
k:owed we bill	C;_Q
k:owed we money	8G5p
k:owed we not	:<]S
k:owed we pay	8OgH
k:owed we please	RJ7b
k:owed week	JMe:
k:owed week before	LOa@
k:owed within	KJ4j
k:owed within bill	ONAa
k:owed year	C>8l
k:owed you	Tb8F
k:owed you amount	c=6Z
k:owed you debit	@aT6
k:owed you from	aIEG
k:owed you insurance	==fF
k:owed you money	6HTa
k:owed you not	=GR[
k:owed you send	QJ?X
k:owed you tell	@MdE
k:owed you we	aR<?
k:owed you year	X=WA
k:paid	f8TE
k:paid _ already	kG>.
k:paid _ bill	4DjI
k:paid _ can	TIf6
k:paid _ closed	=Hq+
k:paid _ day	;cS8
k:paid _ deliver	hH:9
k:paid _ dunning	;KYV
k:paid _ instalment	>KT[
k:paid _ must	XG^:
k:paid _ new	Z>Q7
k:paid _ not	t:/D
k:paid _ owed	ECt'
k:paid _ paid	aK@H
k:paid _ pay	WA]3
k:paid _ permit	aMF@
k:paid _ please	a-Q<
k:paid _ premium	EEd:
k:paid _ refund	dKL>
k:paid _ subscri	YLU>
k:paid _ tell	(;W^
k:paid _ visit	6Bn;
k:paid _ we	5EiA
k:paid _ year	ZC>[
k:paid _ you	eAa+
k:paid after	>EcD
k:paid already	Y>?T
k:paid amount	aGV0
k:paid amount money	[L2Z
k:paid amount you	IMb7
k:paid bill	[.]0
k:paid bill please	S/Y=
k:paid bill you	FMaA
k:paid by	eB9P
k:paid by day	LJc>
k:paid by money	EOFa
k:paid by owed	aKP@
k:paid by permit	aMF@
k:paid can	T;a6
k:paid can you	FAiB
k:paid closed	U?[1
k:paid cut	XBW=
k:paid day	7CiH
k:paid debit	oF.F
k:paid debit already	dN>H
k:paid debit please	eI:F
k:paid debit you	SL]0
k:paid deliver	gL9B
k:paid dunning	8IgD
k:paid ends	6JdH
k:paid form	nM?-
k:paid from	g>R&
k:paid from you	:Mm1
k:paid goeson	cHA>
k:paid if	[KQ:
k:paid if you	bM=D
k:paid instalment	FHn5
k:paid instalment owed	&Mr6
k:paid insurance	W@4P
k:paid itself	VK]6
k:paid lateby please	NMc>
k:paid money	:?jI
k:paid money closed	ELb5
k:paid money not	bJ:H
k:paid money paid	>OEb
k:paid money pay	NHc-
k:paid money you	RM^;
k:paid month	2IgE
k:paid new	1Er2
k:paid not	d6JI
k:paid not deliver	hH:9
k:paid not must	dJ>C
k:paid not owed	OC[;
k:paid not pay	fI=?
k:paid not tell	>IST
k:paid not you	V?UB
k:paid owed	PJe*
k:paid pay	mCa"
k:paid please	v>?2
k:paid please not	aJ@M
k:paid please owed	FKd>
k:paid please pay	dF?>
k:paid premium	8L[]
k:paid price	FL?a
k:paid subscri	ZAR<
k:paid tell	i:B@
k:paid thanks	jD8E
k:paid thanks you	aI4T
k:paid unless	gE@7
k:paid unless you	gE@7
k:paid visit	_DY7
k:paid we	O?a@
k:paid we by	IO?a
k:paid we you	Y=c/
k:paid within	F@f@
k:paid year	SG_<
k:paid you amount	YRB@
k:paid you bill	5DaQ
k:paid you insurance	SC4a
k:paid you money	[HR?
k:paid you must	BKd@
k:paid you not	fG<>
k:paid you owed	VKZ/
k:paid you subscri	YLU>
k:paid you tell	C<PX
k:pay _ after	YCT?
k:pay _ already	U?WE
k:pay _ amount	bFO;
k:pay _ apply	]^;B
k:pay _ before	<:aW
k:pay _ bill	N>g;
k:pay _ by	:GS_
k:pay _ can	"Dw@
k:pay _ cancel	B5[M
k:pay _ closed	Y@MM
k:pay _ contract	VHc7
k:pay _ cut	HL:f
k:pay _ dated	JHaF
k:pay _ day	AHdG
k:pay _ debit	EBh@
k:pay _ discount	6INY
k:pay _ dunning	7f;R
k:pay _ ends	;:r4
k:pay _ form	JHl5
k:pay _ from	FJf=
k:pay _ if	OFaB
k:pay _ instalment	9@cL
k:pay _ insurance	a?ND
k:pay _ itself	dGFE
k:pay _ lateby	<GO^
k:pay _ leave	VJ:a
k:pay _ money	G?^O
k:pay _ month	RV[;
k:pay _ new	:Yj5
k:pay _ offer	EGl1
k:pay _ pay	AAbM
k:pay _ period	aEIA
k:pay _ permit	TE]4
k:pay _ please	AFeF
k:pay _ premium	E>aK
k:pay _ received	[?_4
k:pay _ refund	'>mH
k:pay _ rent	W@]:
k:pay _ send	AMf=
k:pay _ subscri	:CKb
k:pay _ tell	b.PK
k:pay _ thanks	YAk"
k:pay _ valid	BXY;
k:pay _ visit	=BVV
k:pay _ we	>TaI
k:pay _ week	:JYM
k:pay _ you	_:[;
k:pay after	GBd@
k:pay after not	AGd?
k:pay after you	4Ki?
k:pay already	TaT,
k:pay already money	HKe;
k:pay already not	?h;:
k:pay already paid	DLe=
k:pay already pay	<8o2
k:pay amount	_7VF
k:pay amount already	dC;K
k:pay amount before	=GVY
k:pay amount bill	gK=C
k:pay amount by	CG0q
k:pay amount debit	P@XI
k:pay amount itself	aL?L
k:pay amount not	@GVT
k:pay amount we	>]FW
k:pay amount year	aM?K
k:pay amount you	SC];
k:pay apply	VIr"
k:pay before	>@YY
k:pay before money	GN(v
k:pay before not	3DhD
k:pay before we	KJ>b
k:pay before you	M>[H
k:pay bill	h5MA
k:pay bill before	8Fm7
k:pay bill debit	aLAH
k:pay bill if	SI>[
k:pay bill not	K9o"
k:pay bill pay	IKaB
k:pay bill we	bNM2
k:pay bill you	e7BJ
k:pay by after	;I^K
k:pay by already	>M;i
k:pay by can	CKf=
k:pay by day	DIaC
k:pay by debit	;ETU
k:pay by discount	IN/q
k:pay by money	@LYK
k:pay by month	cNE8
k:pay by pay	DLBc
k:pay by please	aJO<
k:pay by refund	GLc=
k:pay by tell	@K[J
k:pay can by	KO:e
k:pay can from	JM@a
k:pay can you	CEh<
k:pay cancel	9I^L
k:pay closed	?EYK
k:pay contract	W9a?
k:pay dated	^DP?
k:pay dated by	;Kf=
k:pay day	)G_V
k:pay day if	HNd?
k:pay day you	>MST
k:pay debit	u>G4
k:pay debit can	5E[R
k:pay debit cancel	?Gc?
k:pay debit from	;NbG
k:pay debit itself	iK9A
k:pay debit money	n.G&
k:pay debit not	4=gQ
k:pay debit pay	@Jj9
k:pay debit please	EGc6
k:pay debit send	mC3N
k:pay debit we	8FlB
k:pay deliver	'Ex3
k:pay dunning	?H<f
k:pay ends	_"PI
k:pay form	NE>a
k:pay from	0@nL
k:pay from you	M@_?
k:pay goeson	[<OE
k:pay goeson money	UIS=
k:pay goeson you	5KMa
k:pay guarantee	eC;@
k:pay if	N4]J
k:pay if cancel	>?ZQ
k:pay if debit	jK6I
k:pay if refund	<Dj3
k:pay if we	NP=c
k:pay instalment	1>bV
k:pay instalment money	3IVT
k:pay instalment you	?DN[
k:pay insurance	k@C;
k:pay insurance you	aK>Q
k:pay itself	pGM"
k:pay itself debit	iJE2
k:pay itself pay	cN4W
k:pay lateby	2FUa
k:pay lateby bill	8Hm8
k:pay lateby month	CFg9
k:pay leave	[=Q=
k:pay money	Y>]>
k:pay money after	PJV=
k:pay money already	KM_:
k:pay money bill	dL8U
k:pay money cancel	XHO>
k:pay money closed	aJW8
k:pay money debit	PIU@
k:pay money leave	dOJ7
k:pay money month	5LUa
k:pay money new	IOf:
k:pay money not	9F?i
k:pay money owed	^J2b
k:pay money paid	jM8=
k:pay money pay	bKHE
k:pay money received	3LVa
k:pay money thanks	3Mq0
k:pay money you	eGM9
k:pay month	S>_<
k:pay month money	7OeO
k:pay month owed	aOBB
k:pay month you	OLZ?
k:pay must	WV9R
k:pay must we	GLBb
k:pay new	W]V/
k:pay new instalment	SOa:
k:pay not	V>g4
k:pay not apply	AaBC
k:pay not before	P;LT
k:pay not bill	<FaP
k:pay not by	FJ7k
k:pay not can	0F[R
k:pay not debit	)C~+
k:pay not from	cK;M
k:pay not itself	3Ml=
k:pay not money	2DcD
k:pay not must	bF@L
k:pay not owed	;bJ:
k:pay not received	;Hr/
k:pay not tell	D6k@
k:pay not valid	BXY;
k:pay not we	0a_<
k:pay not you	b[9B
k:pay notice	@_@X
k:pay owed	QQY?
k:pay owed by	>Gi9
k:pay owed dated	BJ<f
k:pay owed debit	:Ni@
k:pay owed instalment	;Dk3
k:pay owed money	:L5u
k:pay owed month	^N>I
k:pay owed not	VI[;
k:pay owed premium	ECk8
k:pay owed thanks	<Hk4
k:pay owed within	MK9e
k:pay paid	qFH"
k:pay period	]-h-
k:pay permit	kD@5
k:pay please	F9bI
k:pay please before	JN?c
k:pay please by	?JMZ
k:pay please not	a?BT
k:pay premium money	@FaF
k:pay premium pay	T@GY
k:pay premium you	@DFa
k:pay price	5>j;
k:pay received	B:lC
k:pay received amount	rD36
k:pay received bill	NBc*
k:pay received from	=Li8
k:pay received money	9E]S
k:pay received please	;J]N
k:pay received you	QFZ=
k:pay refund	:CTU
k:pay refund from	IKa@
k:pay refund money	?EK]
k:pay rent	5DkC
k:pay rent year	SLT=
k:pay send	:RgB
k:pay send we	EDaC
k:pay subscri	=;o9
k:pay tell	K3_I
k:pay tell you	Y4YH
k:pay unless	@MaF
k:pay unless you	@Ob@
k:pay valid	a==R
k:pay visit	::k:
k:pay we	_@UD
k:pay we amount	^GP<
k:pay we bill	]KM>
k:pay we by	<K6n
k:pay we from	HIh;
k:pay we money	?GZL
k:pay we new	>VI[
k:pay we not	cBK>
k:pay we please	XEb0
k:pay we received	4Ju,
k:pay we send	FFc>
k:pay we within	BOaG
k:pay we you	c@K?
k:pay week	@ITP
k:pay within	HEk=
k:pay within apply	bL:H
k:pay within day	BHcE
k:pay within week	IL>_
k:pay year	e;X1
k:pay year debit	>IaL
k:pay year we	eKA;
k:pay year you	6?l8
k:pay you	R?[O
k:pay you already	OEZ9
k:pay you before	<Dr.
k:pay you bill	H?f?
k:pay you cancel	E>WN
k:pay you dated	[IY6
k:pay you debit	<<^Q
k:pay you deliver	^MK7
k:pay you ends	dL<L
k:pay you from	BIbC
k:pay you if	UL]<
k:pay you insurance	e?FH
k:pay you money	%HdU
k:pay you month	5JeG
k:pay you new	L[Y6
k:pay you not	rS"^
k:pay you pay	6@bP
k:pay you period	bEL2
k:pay you permit	SEW:
k:pay you please	=H^N
k:pay you received	e=K7
k:pay you refund	5APa
k:pay you send	<>r6
k:pay you tell	b;BN
k:pay you we	@UNV
k:pay you within	aFY4
k:period	E<Ii
k:period _ already	=DFh
k:period _ amount	WH_>
k:period _ debit	_JX2
k:period _ if	aV6Q
k:period _ insurance	9NhD
k:period _ money	@FAf
k:period _ not	IKa@
k:period _ owed	A<ST
k:period _ pay	EFj6
k:period _ received	3FaQ
k:period _ year	HJAa
k:period amount	E@PZ
k:period bill	;C=j
k:period by	DJBg
k:period from	_E>G
k:period insurance	WJ?T
k:period money	WC.c
k:period not	/FqA
k:period not if	aV6P
k:period not received	5FcL
k:period pay	6GiC
k:period please	8Ki?
k:period we	Ca=O
k:period you	P;[H
k:period you insurance	9NhD
k:period you pay	PIc=
k:permit	Q><c
k:permit _ by	aJAB
k:permit _ money	:DaG
k:permit _ not	=Uf3
k:permit _ owed	DIa@
k:permit _ premium	AE?d
k:permit _ you	IGf9
k:permit debit	TFb0
k:permit debit not	FFg3
k:permit ends	=@cI
k:permit ends money	=Ge;
k:permit from	8EfH
k:permit from you	=Gh<
k:permit money	la)5
k:permit not	<AVW
k:permit owed	HHAa
k:permit premium	>DWV
k:permit you	R>ZE
k:please	>KaR
k:please _ amount	/=dQ
k:please _ before	VE3_
k:please _ bill	KOb0
k:please _ by	CI:s
k:please _ can	]MM=
k:please _ dated	DLc=
k:please _ day	8GbG
k:please _ ends	EJg<
k:please _ form	_JF=
k:please _ from	@CeB
k:please _ guarantee	DAaD
k:please _ lateby	?HHa
k:please _ money	[<X@
k:please _ month	VIV>
k:please _ new	KYW;
k:please _ not	^Y9J
k:please _ owed	ZTR:
k:please _ pay	aHCK
k:please _ permit	GJf5
k:please _ premium	:JeD
k:please _ refund	=?SS
k:please _ send	aRJ8
k:please _ thanks	3Bt1
k:please _ we	;e_1
k:please _ within	?C2r
k:please _ you	>PTU
k:please amount	I5f?
k:please amount by	JJ=e
k:please amount pay	OB^4
k:please amount we	HEb<
k:please before	?BM^
k:please bill	Yc4N
k:please bill guarantee	DAaD
k:please bill not	g=9B
k:please bill you	[E8a
k:please by	;EVY
k:please by pay	<HVP
k:please cancel	ICk2
k:please form	CJcE
k:please form send	HKe=
k:please goeson	KIe;
k:please itself	:KTW
k:please itself pay	BJf>
k:please lateby	>JDd
k:please leave	AIHd
k:please money	G;~"
k:please money by	LMBb
k:please money pay	9Lj=
k:please new	4Qn/
k:please not	lR5@
k:please not amount	<FXX
k:please not bill	5J]7
k:please not owed	GIaJ
k:please not pay	pO7(
k:please not send	iC6F
k:please not we	Ge8E
k:please not you	W^G3
k:please notice	KDaG
k:please pay	8AlO
k:please pay amount	=DHd
k:please pay before	BK<g
k:please pay bill	HDdB
k:please pay by	EIEf
k:please pay form	aJB?
k:please pay lateby	IMBd
k:please pay money	ZEW=
k:please pay new	MDaE
k:please pay not	@^I:
k:please pay thanks	7Ho3
k:please pay we	9GcG
k:please pay within	IG/p
k:please pay you	@OL[
k:please permit	5HeG
k:please refund	FHf6
k:please send	1:t;
k:please send you	6CfE
k:please unless	GFa@
k:please visit	EHcA
k:please we	<]XF
k:please we amount	@KWT
k:please we bill	I^P=
k:please we you	?FaJ
k:please within	GH2m
k:please year we	JMa@
k:please you	=Q]J
k:please you amount	DIh9
k:please you before	aGCB
k:please you bill	JTX>
k:please you by	JL?c
k:please you can	aM@B
k:please you day	;Kd@
k:please you pay	KADa
k:please you refund	A?LX
k:please you send	F^@I
k:please you we	JdU(
k:premium _ after	GI;g
k:premium _ already	SWY.
k:premium _ apply	aD>H
k:premium _ bill	I8]K
k:premium _ can	=E9k
k:premium _ cancel	?_CS
k:premium _ contract	]^2C
k:premium _ day	ZMT>
k:premium _ debit	gDP8
k:premium _ discount	aLAH
k:premium _ ends	DJ@b
k:premium _ from	L9]E
k:premium _ if	LX_4
k:premium _ instalment	QK8d
k:premium _ insurance	^A<M
k:premium _ money	MXW>
k:premium _ month	eFX,
k:premium _ new	8a]9
k:premium _ not	?@aU
k:premium _ owed	LgAD
k:premium _ pay	@9~%
k:premium _ please	MZW,
k:premium _ premium	:LaO
k:premium _ received	4C^[
k:premium _ refund	=Hf<
k:premium _ send	E^:S
k:premium _ tell	bR1L
k:premium _ we	d@W5
k:premium _ year	aBT>
k:premium _ you	i?P7
k:premium after	=:L^
k:premium already	P?[D
k:premium already money	:JaO
k:premium amount	5o>D
k:premium amount money	Ca[-
k:premium before	N;XJ
k:premium before period	YCS8
k:premium bill	_4k-
k:premium bill tell	^]>=
k:premium by owed	JKb9
k:premium can	GBf@
k:premium cancel	Gm?2
k:premium day	dDA<
k:premium debit	lAO+
k:premium debit month	aMCF
k:premium ends	]Y8C
k:premium ends you	X^<>
k:premium from	g<^"
k:premium from you	bES-
k:premium if	WCa=
k:premium if discount	aLAH
k:premium if pay	CJbA
k:premium if you	dN=P
k:premium instalment	=LBd
k:premium insurance	B>P[
k:premium itself	@Gf:
k:premium lateby	CICd
k:premium money	;REc
k:premium money by	BKaB
k:premium money debit	lK?4
k:premium money ends	8L6o
k:premium money month	gN=?
k:premium money not	<:Ma
k:premium money owed	A?He
k:premium money paid	bNA@
k:premium money pay	aJ_,
k:premium money you	bNDD
k:premium month	T@TJ
k:premium new	]A9a
k:premium not	%aYI
k:premium not bill	K@e:
k:premium not debit	AEe<
k:premium not from	<BdE
k:premium not if	Ja>O
k:premium not money	7Bn5
k:premium not owed	Vq*4
k:premium not paid	<CDe
k:premium not pay	>6aX
k:premium not received	?Fg;
k:premium not we	MLi9
k:premium not you	,9aW
k:premium notice	<JI_
k:premium paid	e7Z%
k:premium pay already	Ya:=
k:premium pay by	HM<d
k:premium pay money	D;MY
k:premium pay we	_LP=
k:premium period	O7RS
k:premium period not	%>v8
k:premium please	DMj8
k:premium price	;ARY
k:premium received	Q@OT
k:premium refund	[=JN
k:premium rent	@Ci7
k:premium send	@aW7
k:premium subscri	bc33
k:premium tell	Pa@;
k:premium tell from	aJB>
k:premium we	^J>K
k:premium we debit	@LI_
k:premium year	Lg;E
k:premium year money	T6LT
k:premium year please	?cE=
k:premium you	z<L"
k:premium you from	ECa>
k:premium you money	a<LE
k:premium you month	aLAC
k:premium you not	hE=3
k:premium you pay	@E]M
k:premium you we	jN6G
k:price _ apply	LKa?
k:price _ bill	Qm>3
k:price _ by	VH;Z
k:price _ can	FGg9
k:price _ dunning	e>D;
k:price _ ends	I_>K
k:price _ from	fKE:
k:price _ insurance	aI?I
k:price _ money	(9Oc
k:price _ month	aL=P
k:price _ not	;Hk=
k:price _ pay	b_?6
k:price _ subscri	EI>b
k:price _ tell	7_Y;
k:price _ within	?E[N
k:price _ you	F;aK
k:price after	HLa@
k:price amount	-6Fl
k:price amount money	@F9h
k:price before	h/O8
k:price before you	;B^L
k:price bill	8[RN
k:price by	f8V9
k:price debit	^G]6
k:price debit money	AJa@
k:price discount	HJ<a
k:price from	=EMa
k:price from you	=FN_
k:price if	4GaP
k:price if you	6Kl?
k:price money	J,=i
k:price money month	^M>M
k:price money you	XK^=
k:price month	FFa@
k:price not	0Wc3
k:price not bill	Aq,>
k:price not pay	=l3:
k:price owed	1?Ai
k:price paid	BFm3
k:price pay	r7>4
k:price rent	L?a;
k:price year	TE^@
k:price you money	ADCa
k:price you not	3JlD
k:price you pay	V;WC
k:price you subscri	EI>b
k:price you tell	9bU7
k:received	W>NP
k:received _ after	;Gk6
k:received _ already	<GMa
k:received _ amount	g?a"
k:received _ apply	a<@V
k:received _ before	CId?
k:received _ bill	iU6@
k:received _ by	WH9[
k:received _ can	7Dt-
k:received _ cancel	>DWS
k:received _ closed	TDV@
k:received _ dated	9Fp1
k:received _ day	?Y?]
k:received _ ends	ALc?
k:received _ insurance	7EFi
k:received _ lateby	:IhC
k:received _ money	q?1J
k:received _ month	7Dp3
k:received _ new	6McE
k:received _ owed	_AW-
k:received _ paid	UFW-
k:received _ pay	E>bG
k:received _ please	/At1
k:received _ premium	?aOG
k:received _ price	UGP<
k:received _ send	.o;>
k:received _ thanks	YHW9
k:received _ you	@F^O
k:received after	A9TY
k:received amount	t0R"
k:received amount money	aKR8
k:received amount owed	>Ld>
k:received bill money	gLC5
k:received by pay	7N9i
k:received by premium	JbS2
k:received can	[LX=
k:received closed	_=U6
k:received dated	;Je@
k:received day	P>WI
k:received day money	NB;]
k:received debit	@MaC
k:received form	;Ii7
k:received from	A@[S
k:received from pay	MGa<
k:received instalment	6JbU
k:received lateby	:FhC
k:received money	VJS>
k:received money amount	fKW#
k:received money bill	^;S6
k:received money new	8Lj=
k:received money thanks	hI2J
k:received new	9r59
k:received new bill	Cl5B
k:received not owed	iE4<
k:received owed	M:PR
k:received pay	R7_>
k:received pay bill	oE0D
k:received pay money	@Nf=
k:received pay you	BBcG
k:received please	*;Z[
k:received refund	K^O;
k:received rent	=Gd?
k:received tell	]9<Q
k:received thanks amount	TEW:
k:received thanks money	RL>S
k:received thanks you	-KaT
k:received within	GK>a
k:received you	]A[7
k:received you after	>Ji8
k:received you amount	fAA5
k:received you bill	J=WT
k:received you money	oA6>
k:received you new	GKd;
k:received you not	USU=
k:received you owed	FHbA
k:received you paid	UFW-
k:received you pay	X?a7
k:received you please	3Ap1
k:received you price	UGP<
k:received you send	6d<a
k:refund	8aa>
k:refund _ after	?Fg=
k:refund _ already	5<fQ
k:refund _ amount	]X>=
k:refund _ apply	I=k:
k:refund _ bill	NP^4
k:refund _ by	B>i=
k:refund _ can	=bL@
k:refund _ cancel	Zb:F
k:refund _ from	>=n3
k:refund _ insurance	5?iG
k:refund _ lateby	IKa@
k:refund _ leave	JGb<
k:refund _ money	;ed"
k:refund _ new	AEf>
k:refund _ not	TGb/
k:refund _ owed	;=gD
k:refund _ paid	DKj9
k:refund _ pay	QVU<
k:refund _ permit	L]S:
k:refund _ please	BU^=
k:refund _ premium	BEn2
k:refund _ refund	=EcG
k:refund _ subscri	]Ja5
k:refund _ we	V0XF
k:refund _ you	9Hn>
k:refund after	E?l6
k:refund after you	JFc;
k:refund already	?Gn3
k:refund amount	Vi<;
k:refund amount bill	?dE>
k:refund amount money	@^HG
k:refund amount you	XYF=
k:refund apply	K=c<
k:refund bill	Rs='
k:refund bill amount	HcC@
k:refund bill apply	K@_H
k:refund bill leave	JGb<
k:refund bill money	6]^0
k:refund bill pay	?3nF
k:refund by	HQe;
k:refund by money	VY@=
k:refund cancel	CAj(
k:refund cancel you	Id<G
k:refund contract	CIc>
k:refund day	LJa=
k:refund debit	2k:R
k:refund from	TG[<
k:refund from lateby	IKa@
k:refund leave	;Ji8
k:refund money	+Vx(
k:refund money already	8Ki=
k:refund money apply	LGf<
k:refund money from	BCg=
k:refund money owed	JLg;
k:refund money pay	SBa-
k:refund money we	L4e3
k:refund money week	^L=K
k:refund money you	B<n3
k:refund new	<0r7
k:refund new money	H6m@
k:refund not	6aXA
k:refund not money	<<o3
k:refund not pay	Ll?)
k:refund not you	H@8g
k:refund owed	FeC4
k:refund owed money	Ie@5
k:refund paid	7EfF
k:refund paid you	AGaF
k:refund pay	S2g4
k:refund pay money	JBcA
k:refund pay you	4Bs5
k:refund please	H@k3
k:refund please pay	JFd:
k:refund received	<Fl4
k:refund received you	@Kf;
k:refund send	GZW/
k:refund tell	F>LW
k:refund visit	?YS?
k:refund we	?=p7
k:refund we you	M?c=
k:refund within	LIa?
k:refund you	QIq"
k:refund you after	?Fg=
k:refund you bill	>Va<
k:refund you by	H>l4
k:refund you insurance	4?gI
k:refund you not	T6a5
k:refund you permit	L]S:
k:refund you premium	FIbA
k:refund you we	_BK6
k:renew	a>:Y
k:renew _ by	>?bB
k:renew _ cancel	UD=a
k:renew _ debit	UHW>
k:renew _ money	lF6>
k:renew _ not	NBf?
k:renew _ pay	aAX+
k:renew _ permit	@Lh;
k:renew _ subscri	VG]=
k:renew _ year	YM>V
k:renew _ you	o@=<
k:renew bill	=><g
k:renew if	bL@K
k:renew itself	cFO>
k:renew itself money	cMC?
k:renew itself not	9HfA
k:renew money	l;+Q
k:renew money pay	hF<8
k:renew money you	aNI?
k:renew not	L@MV
k:renew not paid	?IG]
k:renew not pay	LFd2
k:renew notice	>^<K
k:renew premium	MA@]
k:renew premium money	BHEa
k:renew we	aGEE
k:renew we money	aMC?
k:renew year	[E9V
k:renew you	@>s7
k:renew you debit	EIc6
k:renew you permit	@Lh;
k:renew you subscri	VG]=
k:rent	M;UY
k:rent _ already	_a7;
k:rent _ amount	@I^E
k:rent _ before	<IeB
k:rent _ contract	8F^P
k:rent _ goeson	RLa=
k:rent _ lateby	GLa@
k:rent _ money	hAH?
k:rent _ not	V@W>
k:rent _ owed	T>QE
k:rent _ paid	fL9A
k:rent _ pay	cG6Q
k:rent _ period	FMEa
k:rent _ received	dJ;@
k:rent _ rent	5GhA
k:rent _ year	jI.E
k:rent _ you	>Fo1
k:rent already	WHQ>
k:rent amount	cA:H
k:rent amount money	_M?G
k:rent apply	DD?c
k:rent before	BHcB
k:rent bill	_3ON
k:rent bill you	AKaA
k:rent by	BKFd
k:rent can	bIN;
k:rent can received	dJ>=
k:rent contract	bI:H
k:rent debit	DKe6
k:rent form	<M[S
k:rent from	[IV6
k:rent money	=ARZ
k:rent money owed	BM8i
k:rent money you	9LfE
k:rent month	YY9H
k:rent new	9IYX
k:rent not	1<iM
k:rent not lateby	GLa@
k:rent owed	S>SK
k:rent owed money	DOGc
k:rent paid	<bQ=
k:rent pay	WG[:
k:rent please	QHa?
k:rent received	]5^2
k:rent received money	eB[(
k:rent received not	aBL4
k:rent received owed	W>[/
k:rent received rent	=Ge=
k:rent visit	f?@;
k:rent we	6Fm3
k:rent year we	VKS<
k:rent you	>?Ic
k:send _ amount	W7YC
k:send _ before	:ZEU
k:send _ by	?EVW
k:send _ can	fBN0
k:send _ dated	cBO5
k:send _ day	=CXO
k:send _ debit	aCDK
k:send _ form	PKZ?
k:send _ from	YA>U
k:send _ if	GJaC
k:send _ lateby	>Ii8
k:send _ money	*a_-
k:send _ month	UE]?
k:send _ new	:dK>
k:send _ not	R=OS
k:send _ owed	I4Fe
k:send _ paid	?Ld<
k:send _ pay	HBi<
k:send _ please	URX7
k:send _ premium	?Ko1
k:send _ received	5=fJ
k:send _ send	;;m?
k:send _ tell	:[GO
k:send _ we	O=NT
k:send _ within	aENC
k:send after	>9aL
k:send already	Ce@D
k:send amount	C>_N
k:send apply	e?D>
k:send bill you	/aQR
k:send by	;?Bf
k:send cancel	:9_K
k:send cancel by	JGa>
k:send dated	dEQ9
k:send debit	hIM,
k:send dunning	]2]3
k:send ends	@dW-
k:send form	@@eG
k:send goeson	F=aC
k:send if	=?u0
k:send if you	IGb>
k:send instalment	:eE9
k:send lateby	JOa@
k:send money	aVB;
k:send month	:EJ_
k:send new	@h:B
k:send not before	@HZK
k:send not pay	_W@=
k:send not you	VSN>
k:send owed	KP]?
k:send owed can	_EL5
k:send owed pay	INd=
k:send pay	I6XP
k:send pay premium	DMk3
k:send pay received	CDb?
k:send permit	JL_@
k:send please	7To+
k:send please bill	?Ei7
k:send please pay	HHi6
k:send received	6CEd
k:send refund	E=o0
k:send we	PADa
k:send we amount	QJY6
k:send we by	JL?a
k:send we from	>MD_
k:send we pay	TIX?
k:send we within	cJJ:
k:send we you	C;ZS
k:send within	D@H^
k:send year	9[e6
k:send you	DKg@
k:send you bill	Q>F[
k:send you can	aJ@F
k:send you debit	aLC@
k:send you money	4@r5
k:send you new	;aM@
k:send you not	Q@j6
k:send you owed	G6dJ
k:send you paid	?Ld<
k:send you pay	L:aK
k:send you permit	DHaI
k:send you please	GVX;
k:send you tell	=a;Q
k:starts	.BNp
k:starts _ bill	?Ip6
k:starts _ instalment	AMf?
k:starts _ new	LIj7
k:starts _ pay	<JeC
k:starts _ please	CNcB
k:starts bill	aKK@
k:starts instalment	AMf<
k:starts new	RF]?
k:starts new instalment	ELaD
k:starts owed	IJb;
k:starts you	2CiI
k:starts you bill	BMl7
k:starts you new	CIl9
k:starts you premium	@NaG
k:subscri _ amount	;Am8
k:subscri _ bill	5VPP
k:subscri _ by	aFT@
k:subscri _ cancel	TC]?
k:subscri _ ends	ABcE
k:subscri _ goeson	Ja>D
k:subscri _ if	cKS;
k:subscri _ lateby	@Gp1
k:subscri _ money	q@a'
k:subscri _ must	?Kc?
k:subscri _ not	VO^*
k:subscri _ paid	HIaB
k:subscri _ pay	W6VJ
k:subscri _ premium	RWK;
k:subscri _ renew	ZCa:
k:subscri _ tell	WDa7
k:subscri _ we	aWO1
k:subscri _ you	cHP3
k:subscri amount	DJHa
k:subscri bill	q->>
k:subscri by	OIc?
k:subscri can	.DcP
k:subscri cancel	8Cn>
k:subscri cancel amount	KCb?
k:subscri debit	I=]L
k:subscri debit you	_EK:
k:subscri ends	4JcF
k:subscri goeson	ICaF
k:subscri goeson we	MG]?
k:subscri if	c=Q:
k:subscri instalment	CIcA
k:subscri money	aA<U
k:subscri money amount	CNaB
k:subscri month	8IUa
k:subscri not bill	E]5U
k:subscri not debit	YHU8
k:subscri not pay	_7PA
k:subscri not you	AIg9
k:subscri owed	;>eB
k:subscri pay	W4XD
k:subscri pay by	HMc?
k:subscri pay if	[N]8
k:subscri pay you	aHCE
k:subscri premium	Kp:0
k:subscri premium not	IZN?
k:subscri renew	V>IN
k:subscri renew money	pG=0
k:subscri renew we	^KN<
k:subscri renew you	AIf7
k:subscri send	=h=7
k:subscri we	N<PT
k:subscri you bill	>Ed?
k:subscri you cancel	TC]?
k:subscri you month	[M9V
k:subscri you premium	RWK9
k:tell	CKGb
k:tell _ after	BFKa
k:tell _ already	D^4a
k:tell _ amount	[:FP
k:tell _ apply	=a@N
k:tell _ before	C9WW
k:tell _ bill	?Cg;
k:tell _ by	aAS=
k:tell _ day	DGCb
k:tell _ debit	?[ZC
k:tell _ deliver	ML=a
k:tell _ ends	Z@8_
k:tell _ form	GC3k
k:tell _ from	]P;K
k:tell _ instalment	bB=H
k:tell _ itself	<AhF
k:tell _ month	Jb5F
k:tell _ new	9EeC
k:tell _ not	Nc:P
k:tell _ owed	3Uc<
k:tell _ paid	bSD1
k:tell _ pay	AiJF
k:tell _ please	?FTS
k:tell _ premium	DaU=
k:tell _ received	@aBG
k:tell _ refund	IaR@
k:tell _ renew	DGk6
k:tell _ send	6=ZV
k:tell _ subscri	HK@b
k:tell _ tell	:=R[
k:tell _ valid	XLY=
k:tell _ visit	B;f;
k:tell _ we	6CKc
k:tell _ within	KI9g
k:tell after	IE=d
k:tell already	m:7?
k:tell amount not	Ja<G
k:tell amount pay	[C@Y
k:tell before	;9YT
k:tell before pay	KKk5
k:tell before you	JIBa
k:tell bill	.>c_
k:tell by	<YYA
k:tell can	4@^V
k:tell cancel	LU8a
k:tell cancel before	K<cF
k:tell cancel not	MbAI
k:tell cut	FI?a
k:tell debit	aU=B
k:tell ends	ILaE
k:tell ends debit	ARd9
k:tell if	@6Df
k:tell money	_XR5
k:tell month before	FHBa
k:tell new	S<a7
k:tell not	/fEL
k:tell not form	KE:b
k:tell not owed	Cj9B
k:tell not pay	1t@4
k:tell not valid	>L[C
k:tell owed	r(9>
k:tell paid	S?IU
k:tell pay	OEa;
k:tell pay amount	aB4P
k:tell pay not	@^Y1
k:tell pay you	DFc=
k:tell price	SD]?
k:tell price you	JLa@
k:tell received	;]IX
k:tell received you	J^O9
k:tell renew	8Fj9
k:tell rent	eG?>
k:tell send	5hO:
k:tell thanks	?MZQ
k:tell valid	HCa?
k:tell we pay	^N?N
k:tell we within	KI:e
k:tell we you	:EZN
k:tell within	?>3p
k:tell within day	LM=c
k:tell year	=TNR
k:tell you	+E[_
k:tell you after	BOJa
k:tell you bill	@9j:
k:tell you from	Da?T
k:tell you instalment	^N@Q
k:tell you lateby	HKa<
k:tell you month	Je>7
k:tell you new	EJ;f
k:tell you not	-fOU
k:tell you owed	?AZJ
k:tell you pay	MFi6
k:tell you please	?HYL
k:tell you send	6?dI
k:tell you we	@JJ]
k:thanks	V9OS
k:thanks _ amount	AHaD
k:thanks _ bill	QCY/
k:thanks _ debit	jJ9:
k:thanks _ money	DiJ;
k:thanks _ owed	oK60
k:thanks _ pay	a7j"
k:thanks _ we	?I?f
k:thanks _ you	A9TX
k:thanks amount	SEW=
k:thanks amount money	TEW:
k:thanks before	?6P]
k:thanks before pay	9Fe?
k:thanks before you	J:E_
k:thanks pay	J?]D
k:thanks received	hK<:
k:thanks we	3>s:
k:thanks we you	<Hm2
k:thanks you amount	AHaD
k:thanks you bill	RCW1
k:thanks you debit	jJ9:
k:thanks you money	/kGA
k:thanks you pay	Z7k"
k:thanks you we	?I?f
k:trial	'gFJ
k:trial _ cancel	L;j3
k:trial _ month	IDm2
k:trial _ paid	BaL9
k:trial _ pay	?:n0
k:trial _ subscri	Hf:=
k:trial _ you	R?VP
k:trial ends	HcU0
k:trial ends subscri	Hf:=
k:trial not	9G^I
k:trial not cancel	L;j3
k:trial not you	A@WT
k:trial pay	I@c>
k:unless	I7Hf
k:unless _ bill	WE[>
k:unless _ money	]LZ:
k:unless _ not	LMBa
k:unless _ you	JI@_
k:unless cancel	PC?^
k:unless pay	<KaK
k:unless please	:IfA
k:unless we	LADa
k:unless we you	CJ>e
k:unless you	R>XI
k:unless you money	@Ob@
k:valid	;]FR
k:valid _ already	DLHa
k:valid _ amount	R7a9
k:valid _ pay	Kj5G
k:valid _ you	7Z^=
k:valid bill	Hg9A
k:valid by	I:3g
k:valid by already	EMHa
k:valid debit	G<_F
k:valid leave pay	Lh6H
k:valid not	?aLI
k:valid not you	Ja<J
k:valid pay	Xa?<
k:valid within	@Fe<
k:visit	5TQX
k:visit _ amount	<KNY
k:visit _ before	IGc?
k:visit _ bill	DVV?
k:visit _ by	^I@O
k:visit _ cancel	I8aI
k:visit _ day	EAk4
k:visit _ debit	a=;Y
k:visit _ if	H]P9
k:visit _ money	@ASU
k:visit _ not	URV8
k:visit _ owed	Ba<U
k:visit amount	@9YW
k:visit bill	al+0
k:visit by	JG?c
k:visit cancel	C:|%
k:visit cancel day	EAn2
k:visit cancel money	JId?
k:visit cancel not	KDc<
k:visit day	FEj9
k:visit if	FBDc
k:visit insurance	dI;>
k:visit money	C;^J
k:visit money not	LN_@
k:visit not	8gS:
k:visit not cancel	I;]J
k:visit pay you	MOb>
k:visit price	A;aA
k:visit refund	FXU?
k:visit we	?_U>
k:visit you not	I?^J
k:visit you tell	IFb@
k:want	4;Pj
k:want _ must	HKc@
k:want _ you	L;f?
k:want debit	?IXM
k:want debit pay	KM^?
k:want if	G=YQ
k:want if you	H>aK
k:want must	KG_@
k:want not	SG9_
k:want pay	?JK^
k:want send	KMd;
k:want send you	KMd;
k:want tell	LMAa
k:want we	;ZSL
k:want we not	G]<U
k:want we you	@IcB
k:want you	@?XW
k:want you if	HCaD
k:we _ after	6A^V
k:we _ already	>C_N
k:we _ apply	W>ON
k:we _ before	<OOZ
k:we _ bill	,MkF
k:we _ by	B?bL
k:we _ can	C9Ra
k:we _ cancel	=6Ff
k:we _ contract	@A.q
k:we _ dated	?JMa
k:we _ day	aD=V
k:we _ debit	9L]S
k:we _ discount	Ua9Q
k:we _ dunning	IJAa
k:we _ ends	V:QM
k:we _ free	IMBa
k:we _ goeson	GG?b
k:we _ if	Z?FT
k:we _ insurance	i;AD
k:we _ itself	CBcJ
k:we _ month	_@CK
k:we _ not	M@[P
k:we _ owed	NS8_
k:we _ paid	=@XO
k:we _ pay	B:}-
k:we _ period	6JgG
k:we _ permit	_L@H
k:we _ premium	RZV=
k:we _ price	?STC
k:we _ received	P9QU
k:we _ refund	X9VF
k:we _ rent	[G:S
k:we _ send	CFaI
k:we _ subscri	[G5Z
k:we _ visit	QG;c
k:we _ want	?E?d
k:we _ year	Za4G
k:we after	?=VT
k:we already	KW2^
k:we already you	QC>Y
k:we amount	WHW?
k:we amount by	QN=_
k:we amount from	aHM7
k:we amount money	Ka:F
k:we amount owed	FG=b
k:we amount pay	EOaC
k:we amount send	FEcF
k:we amount you	bC;M
k:we before	K]-[
k:we before you	bBM>
k:we bill	Maa'
k:we bill money	>>UW
k:we bill not	2Qj;
k:we bill owed	a?V;
k:we bill pay	UCa:
k:we by	@ESZ
k:we by day	FM8i
k:we by money	NO=b
k:we by paid	>Cg;
k:we by pay	AIb?
k:we by we	GLBc
k:we by you	@HRX
k:we can	<AJe
k:we can amount	GIi8
k:we can cancel	MK<b
k:we can you	<OZK
k:we closed	D:Ah
k:we contract	<@^L
k:we cut	<IBf
k:we day	aCGL
k:we day from	LNb>
k:we debit	a8X:
k:we debit money	eOD?
k:we debit send	P<]:
k:we debit we	hJE9
k:we debit you	_@a"
k:we dunning	5RaG
k:we dunning amount	G_>E
k:we ends	QQ=U
k:we ends debit	=XAZ
k:we ends you	UI>W
k:we form	N>JX
k:we form you	>MaM
k:we from	aAT?
k:we from already	@I^I
k:we from pay	:Kl7
k:we goeson	iEAA
k:we goeson you	gL6E
k:we if	b@N@
k:we if debit	dGG9
k:we if from	VJV9
k:we if year	eK?:
k:we insurance you	@Nc<
k:we itself you	MNe;
k:we lateby	Z5ON
k:we lateby pay	D8e=
k:we leave	>I=h
k:we money bill	]L=U
k:we money by	M>UR
k:we money debit	>F]W
k:we money from	eI4H
k:we money month	aLAB
k:we money not	BBn3
k:we money pay	?MRT
k:we money permit	aMAA
k:we money you	aD5T
k:we month	i:BD
k:we must	TH:^
k:we must by	EMGa
k:we must money	?H[R
k:we must not	gN/-
k:we must we	=KaF
k:we must you	AL@e
k:we not	6IT_
k:we not amount	6Li<
k:we not before	2ZUO
k:we not bill	2?s0
k:we not can	J@aL
k:we not cancel	I@SV
k:we not debit	5EYU
k:we not from	3DZS
k:we not goeson	UI@Y
k:we not lateby	LaC@
k:we not money	4:Oa
k:we not owed	[T1S
k:we not pay	PEg5
k:we not please	:VJS
k:we not received	7BaP
k:we not send	9AUS
k:we not tell	E?ZO
k:we not we	=QMU
k:we not year	aE7W
k:we not you	%YYQ
k:we owed	Z=c:
k:we owed money	gGE:
k:we owed not	?@aL
k:we owed you	a8KL
k:we paid	N=a?
k:we paid money	@NVR
k:we pay	R>WM
k:we pay amount	aL8[
k:we pay bill	5E]R
k:we pay debit	CJi9
k:we pay from	aNAI
k:we pay month	?NXW
k:we pay not	:JeG
k:we pay subscri	cK:G
k:we pay within	LO9g
k:we pay you	NSU=
k:we period	g>6?
k:we permit	;G7h
k:we please money	8Ev-
k:we please not	dF8M
k:we please pay	8J[S
k:we please we	GIaB
k:we please you	cE6U
k:we premium	I[a2
k:we premium refund	bB=N
k:we premium you	TIR?
k:we price	e:<K
k:we received by	EIl3
k:we received money	3HaZ
k:we received pay	NG^0
k:we received you	T<GZ
k:we refund	JGk1
k:we refund amount	aEJ?
k:we refund you	KGf;
k:we rent	QQa<
k:we send	Al>K
k:we send amount	@LYU
k:we send money	Pg:3
k:we send within	GEk5
k:we subscri	@D7l
k:we tell	.eQK
k:we tell before	KLd=
k:we tell within	PLaA
k:we tell you	17iJ
k:we thanks you	GJ<b
k:we visit	@==h
k:we want	>;;i
k:we want you	E>Aa
k:we week	EH=d
k:we within	ZB5a
k:we year	):cQ
k:we year you	:GbG
k:we you after	?MbK
k:we you amount	FSDa
k:we you before	?GLZ
k:we you by	DF@c
k:we you day	CLCc
k:we you discount	WaF?
k:we you ends	:LbE
k:we you insurance	j>@@
k:we you lateby	ID?d
k:we you money	U4DV
k:we you owed	BcEQ
k:we you please	_JT5
k:we you premium	:aCO
k:we you price	ESV<
k:we you refund	<Bl<
k:we you send	XQ@U
k:we you subscri	DLBa
k:we you want	@FAb
k:we you we	P8VR
k:we you year	<=aS
k:week	>>Ap
k:week _ debit	HMb?
k:week _ not	^K=Y
k:week _ owed	BKe>
k:week before	9CaO
k:week by	bJ5J
k:week from	OH:[
k:week month	YOa<
k:week owed	RH@Z
k:week pay	@NPT
k:week rent	INc?
k:week you	VG=]
k:within _ after	CHGa
k:within _ before	_GM?
k:within _ bill	Va27
k:within _ can	NFf:
k:within _ debit	KMd<
k:within _ from	FJ3k
k:within _ instalment	aNM8
k:within _ month	LM@^
k:within _ must	GHl4
k:within _ pay	@I?e
k:within _ tell	IG=d
k:within _ we	=__>
k:within _ you	:K[N
k:within after	OMAa
k:within amount	C<YS
k:within apply	aC6P
k:within cancel	Aa=S
k:within dated	NN9g
k:within day	>HYR
k:within day from	JL>b
k:within day must	GHl4
k:within day pay	LN9e
k:within day we	IKh8
k:within day you	GI<f
k:within debit	LL_>
k:within guarantee	aa'+
k:within guarantee bill	W]3:
k:within guarantee not	eI8<
k:within lateby month	LM@^
k:within month	=B@j
k:within month after	KL9f
k:within month not	DMd<
k:within month you	IGd@
k:within not	8Ug5
k:within owed	Ca>D
k:within received	JIc;
k:within received you	JJd9
k:within tell	NH<d
k:within we	W;k-
k:within week	?BHb
k:within week by	KN@_
k:within week from	JM?a
k:within year	FJ;e
k:within you	H:[O
k:within you instalment	aNM8
k:year	FAJc
k:year _ amount	SJ]=
k:year _ apply	Ic<C
k:year _ by	_D_7
k:year _ cancel	LMBa
k:year _ debit	kHK3
k:year _ from	dLD:
k:year _ instalment	HIk3
k:year _ itself	@KAd
k:year _ lateby	HJ;f
k:year _ must	JOd<
k:year _ new	SAa=
k:year _ not	Q^7Y
k:year _ pay	:<bO
k:year _ please	<RQQ
k:year _ renew	=HP_
k:year _ send	E1R[
k:year _ we	N?>a
k:year _ you	>URS
k:year after	AF.r
k:year already	5FbK
k:year amount	S2KW
k:year amount money	:EV]
k:year before	0?WS
k:year bill	AlJ<
k:year by	>Aj;
k:year debit	T@b<
k:year debit money	=L@f
k:year dunning	8Ak6
k:year ends	6b.R
k:year from	I?YQ
k:year from you	5=eM
k:year guarantee	@<2n
k:year insurance	bD=O
k:year itself	:@WW
k:year money	aC5a
k:year money owed	^NL=
k:year month	:GNa
k:year not	-Vi9
k:year not apply	Jc>>
k:year paid	mD1@
k:year pay	E=K^
k:year please	>]N>
k:year premium	X:RL
k:year premium money	HL@a
k:year price	Z?7S
k:year rent	ZI,]
k:year unless	JM@a
k:year we by	JLc=
k:year we paid	aLW5
k:year you money	@F[P
k:year you not	W^D=
k:year you owed	FKb@
k:year you please	?SNR
k:year you send	TAb8
k:you _ after	G6j@
k:you _ bill	UNZ8
k:you _ can	L@ST
k:you _ cancel	?LbH
k:you _ confirm	KGa@
k:you _ cut	=@]T
k:you _ dated	<Ub@
k:you _ dunning	09s<
k:you _ free	=NaD
k:you _ from	@GfG
k:you _ goeson	Q6J[
k:you _ instalment	B>eK
k:you _ insurance	a<BU
k:you _ itself	TE[=
k:you _ lateby	B@VV
k:you _ must	DbIQ
k:you _ new	5ZaG
k:you _ notice	F[7b
k:you _ paid	[IS<
k:you _ pay	GIbF
k:you _ permit	dC@I
k:you _ please	LSa8
k:you _ premium	R6d@
k:you _ refund	R>bA
k:you _ rent	ZC[9
k:you _ send	PGa@
k:you _ starts	CFfI
k:you _ subscri	Z?b9
k:you _ tell	aRO?
k:you _ thanks	5D1p
k:you _ unless	1C]X
k:you _ visit	[N:Q
k:you _ we	aTP=
k:you _ week	PHh:
k:you after	LAi=
k:you after pay	^FX(
k:you after send	HCi6
k:you after you	>GKa
k:you already	V8QS
k:you already debit	?Ne=
k:you already ends	eO<G
k:you already month	^N8V
k:you already not	)ObP
k:you already owed	3HkC
k:you already paid	p:I:
k:you already pay	VHS<
k:you already we	bN<O
k:you already you	<5u/
k:you amount	bJT5
k:you amount already	aQL1
k:you amount bill	dG3R
k:you amount itself	PJa=
k:you amount lateby	?BfA
k:you amount money	d;EF
k:you amount paid	cOA?
k:you amount pay	>MO]
k:you amount please	eB?O
k:you amount we	:Hr1
k:you amount within	KM?a
k:you amount you	<aNS
k:you apply amount	GaG9
k:you apply not	B9cC
k:you apply pay	EV:a
k:you apply premium	NKd<
k:you apply you	@G[N
k:you before bill	]A?S
k:you before ends	NOa@
k:you before if	]L=Y
k:you before insurance	dI@;
k:you before money	dGI8
k:you before pay	T<RF
k:you before we	^]+J
k:you before year	VCf0
k:you before you	R6D_
k:you bill after	?JaH
k:you bill apply	DLcG
k:you bill before	4IgL
k:you bill by	DLbB
k:you bill cancel	CfN&
k:you bill day	C>_K
k:you bill ends	[VJ<
k:you bill from	S>GY
k:you bill goeson	FDd<
k:you bill if	^E:[
k:you bill lateby	KGf<
k:you bill money	W?1k
k:you bill owed	)=s>
k:you bill paid	G8g6
k:you bill pay	S7_B
k:you bill refund	EGi7
k:you bill subscri	aFC?
k:you bill tell	U@SJ
k:you bill we	6_VD
k:you bill year	=AUR
k:you bill you	QAk4
k:you by	:QWR
k:you by amount	EJ>c
k:you by ends	DM<g
k:you by itself	[HN>
k:you by pay	DH6k
k:you by we	EbU<
k:you by you	KKAa
k:you can	?N^L
k:you can not	D=Ea
k:you can pay	3=gH
k:you can premium	@E_E
k:you can send	IJl1
k:you can subscri	GLf;
k:you can visit	]GO>
k:you can we	DdG=
k:you can you	7PPT
k:you cancel	6Y]C
k:you cancel after	D6m7
k:you cancel before	Ub=>
k:you cancel by	EDj5
k:you cancel not	>[QF
k:you cancel you	@W]@
k:you closed	.VXP
k:you closed you	BE;e
k:you contract	-OV_
k:you contract cancel	D?gB
k:you contract ends	HZ?T
k:you contract not	OKa?
k:you contract you	B_S8
k:you cut	J3US
k:you cut you	Q=PO
k:you dated cut	HOaC
k:you dated ends	bNG9
k:you dated you	:EAh
k:you day	aO?N
k:you day cancel	KKg7
k:you day we	?Gg<
k:you debit	PBbC
k:you debit already	[DM3
k:you debit amount	MIa7
k:you debit bill	6JfK
k:you debit can	FHk4
k:you debit day	gL;@
k:you debit ends	EDeD
k:you debit form	[NN7
k:you debit from	7IdS
k:you debit itself	EDi"
k:you debit money	]Ca0
k:you debit new	EIcA
k:you debit not	O>_D
k:you debit notice	LaBD
k:you debit permit	cJ8G
k:you debit please	GKa?
k:you debit starts	EMaD
k:you debit tell	_9CL
k:you debit we	[>II
k:you deliver	aCT8
k:you deliver pay	IMc=
k:you deliver you	_IL6
k:you dunning	e5CL
k:you dunning free	EDb>
k:you ends pay	EMaD
k:you ends please	>Ki=
k:you ends you	9HZS
k:you form money	=Nf>
k:you form you	BKi9
k:you free trial	OKb>
k:you from day	^I>X
k:you from you	eCHE
k:you goeson	86Pd
k:you goeson not	HIa@
k:you goeson owed	>GG_
k:you goeson we	CF@a
k:you goeson you	@Jf?
k:you guarantee	W8RK
k:you guarantee money	aNK9
k:you guarantee not	Y;OD
k:you guarantee you	fF;<
k:you if already	;F_K
k:you if bill	@Fg;
k:you if debit	cJP7
k:you if money	EM>a
k:you if not	<ULV
k:you if pay	:DFa
k:you if send	HBg;
k:you if you	]<OH
k:you instalment	d?_0
k:you instalment amount	DGb=
k:you instalment debit	^LK>
k:you instalment from	UJX<
k:you instalment itself	cMAA
k:you instalment money	EBaC
k:you instalment not	Z?T<
k:you instalment you	bG9T
k:you insurance already	SG5a
k:you insurance amount	^E>U
k:you insurance bill	a6S+
k:you insurance cancel	?KcF
k:you insurance dunning	?JaK
k:you insurance from	Kb;A
k:you insurance if	8IKc
k:you insurance instalment	aMH?
k:you insurance leave	RK<X
k:you insurance money	/CRa
k:you insurance not	@Ei3
k:you insurance pay	a=W9
k:you insurance renew	AJ?e
k:you insurance tell	JN@a
k:you insurance we	]ER5
k:you insurance you	N@XM
k:you itself	W?KQ
k:you itself bill	?Ic@
k:you itself debit	BLk1
k:you itself money	eN;A
k:you itself pay	NM]=
k:you lateby	)Baa
k:you lateby bill	"AuF
k:you lateby by	GO@a
k:you lateby if	NNe;
k:you leave from	@KaD
k:you money	>aWF
k:you money already	LNa@
k:you money before	EHCa
k:you money bill	O:a;
k:you money by	GM;h
k:you money debit	aK>K
k:you money ends	DLDa
k:you money from	CEi6
k:you money month	R^R:
k:you money not	bXAA
k:you money owed	4EZR
k:you money paid	>L[S
k:you money pay	KXa(
k:you money please	E[a3
k:you money price	IK?b
k:you money refund	a;U2
k:you money send	aIL?
k:you money we	P>d8
k:you money week	]O@H
k:you money year	[K9R
k:you money you	NAk:
k:you month	WN3[
k:you month after	EJaA
k:you month itself	]Ma,
k:you month not	QD4_
k:you month paid	XKO<
k:you month we	G[>P
k:you must	G:WV
k:you must amount	BNc@
k:you must money	:BdD
k:you must not	hK8>
k:you must pay	8;aS
k:you must refund	D@ST
k:you must tell	GLc?
k:you must we	@G?e
k:you must you	CBaF
k:you new amount	5IaN
k:you new bill	-SeH
k:you new day	aGFG
k:you new debit	lEB.
k:you new ends	NKZ>
k:you new from	NGc7
k:you new month	7IKc
k:you new not	a@>U
k:you new owed	aDT>
k:you new pay	=EO[
k:you new premium	WF>a
k:you new refund	fD>=
k:you new visit	=CCd
k:you new we	AJ?b
k:you new year	RB9a
k:you new you	aAQA
k:you not apply	[S@C
k:you not before	TS:Z
k:you not bill	1]X?
k:you not cancel	O?i<
k:you not closed	aS:8
k:you not cut	F@w%
k:you not dated	8He?
k:you not debit	-4mH
k:you not from	AJaG
k:you not goeson	JE>b
k:you not if	5WaA
k:you not instalment	II_@
k:you not insurance	>>L_
k:you not itself	;C?c
k:you not must	NiG@
k:you not owed	bV<D
k:you not paid	5QRY
k:you not pay	1aVJ
k:you not permit	ILf:
k:you not please	AEg@
k:you not premium	;>hB
k:you not price	XWI?
k:you not refund	B;l.
k:you not renew	?Q]F
k:you not send	@DbF
k:you not subscri	ONa@
k:you not tell	@CWS
k:you not visit	W^C@
k:you not we	N<aN
k:you not year	HFa?
k:you offer	X9QK
k:you owed	=S[L
k:you owed bill	:aEK
k:you owed by	5LdN
k:you owed cancel	D;aP
k:you owed dated	aLCB
k:you owed if	[G=Y
k:you owed money	G@N[
k:you owed not	.t7K
k:you owed pay	_L9a
k:you owed please	[GW5
k:you owed refund	INg<
k:you owed starts	CJj<
k:you owed we	a5QF
k:you owed you	F;cC
k:you paid	_;S>
k:you paid already	PJT>
k:you paid bill	K6c2
k:you paid by	cJ@E
k:you paid not	<DdB
k:you paid subscri	[JR?
k:you paid we	EIc;
k:you pay already	dH;J
k:you pay amount	E?aN
k:you pay before	J@b@
k:you pay bill	r><=
k:you pay by	dH?O
k:you pay can	aL@D
k:you pay dated	;Kf=
k:you pay debit	Q=RK
k:you pay ends	dCBA
k:you pay form	BLf=
k:you pay from	[L7Z
k:you pay goeson	Y=OE
k:you pay instalment	3HaU
k:you pay itself	iM9B
k:you pay lateby	4HFd
k:you pay month	WLZ;
k:you pay not	gAAE
k:you pay permit	bKC<
k:you pay please	:>VV
k:you pay received	mAJ+
k:you pay send	:^W<
k:you pay subscri	?LYN
k:you pay tell	S3UL
k:you pay we	f>P?
k:you pay within	GIcB
k:you pay you	X>a8
k:you period	G>=l
k:you period money	DLDa
k:you period not	bFC8
k:you permit	gB?G
k:you permit ends	@NU[
k:you permit from	;GcI
k:you permit not	@J^I
k:you please amount	G=aO
k:you please before	HEi8
k:you please bill	fM9B
k:you please money	ELd?
k:you please not	Dn/M
k:you please pay	5AXZ
k:you please send	F>WT
k:you please year	EKh;
k:you please you	JXa*
k:you premium	]SQ6
k:you premium already	YAS9
k:you premium bill	gD<:
k:you premium day	eDC6
k:you premium debit	YCW2
k:you premium money	G=Hb
k:you premium owed	CA:h
k:you premium pay	UH_:
k:you premium period	a7PB
k:you premium year	TgC1
k:you premium you	_<KF
k:you price	7YTK
k:you price money	GL?a
k:you price not	B'y0
k:you price year	EIh7
k:you received	UeD>
k:you received before	FMaD
k:you received bill	a88^
k:you received new	<j8B
k:you received not	>aCL
k:you received pay	>Dm2
k:you received refund	K^O;
k:you received tell	jB6=
k:you received we	[g41
k:you received you	K;aD
k:you refund	PGc3
k:you refund amount	aBP?
k:you refund bill	L<VR
k:you refund by	OUV?
k:you refund debit	^JL9
k:you refund money	UbF7
k:you refund not	=Qi4
k:you refund pay	_:S,
k:you refund received	@Gd>
k:you refund you	@=kA
k:you renew	e=6N
k:you rent before	KNa>
k:you rent bill	@I_H
k:you rent from	SMR@
k:you rent money	RK>^
k:you rent owed	CKcA
k:you send bill	IaJ2
k:you send debit	aLM?
k:you send money	=@]K
k:you send not	aE];
k:you send owed	>CH^
k:you send pay	@@p/
k:you send please	@Y_0
k:you send you	U9OR
k:you subscri cancel	FI<a
k:you subscri debit	<LaL
k:you subscri ends	DNCb
k:you subscri not	WA<^
k:you subscri pay	MFa8
k:you subscri renew	Q@TK
k:you subscri year	=]TB
k:you subscri you	PAb1
k:you tell already	XIU<
k:you tell before	AFc?
k:you tell debit	>aY?
k:you tell money	9<j>
k:you tell new	AIb?
k:you tell not	;8hJ
k:you tell please	IWV7
k:you tell premium	XGV@
k:you tell price	GEc>
k:you tell year	GF?b
k:you tell you	T6<i
k:you thanks	;=S]
k:you trial	@=XU
k:you valid	J1YW
k:you want	6?Fe
k:you want we	BMd?
k:you we	aHKF
k:you we amount	[@GR
k:you we before	?d<?
k:you we bill	>bOE
k:you we by	FJ=d
k:you we closed	TI=]
k:you we debit	D?TX
k:you we dunning	E>l1
k:you we ends	_KU;
k:you we form	:KaN
k:you we money	Q=WL
k:you we month	aNIA
k:you we must	9BRa
k:you we new	7XZN
k:you we not	j::K
k:you we owed	:Kp.
k:you we paid	cK@D
k:you we pay	hC>A
k:you we please	<GQW
k:you we tell	2eX8
k:you we year	;DPW
k:you week	JC8f
k:you within day	?Td=
k:you within we	]@OD
k:you year	NL<a
k:you year amount	b@GB
k:you year new	KKc;
k:you year not	7V_<
k:you year owed	[MX;
k:you year premium	^DP;
k:you year subscri	aKCD
k:you year you	6AaO
kaart	1j;S
kachel	G]@I
kaltmiete	9A?g
kam	87hC
kam nach	HHe8
kamer	J8[P
kamp	;5_P
kampgeld	?4cJ
kan	1:Mh
kan _ aan	@KCa
kan _ de	B@cD
kan _ mijn	?DYJ
kan aan	GMaA
kan aan de	GMaA
kan binnen	MM=c
kan in	4G^U
kan je	I?l1
kan niet	;BVT
kan ook	:G>e
kan tot	ZGZ?
kan tot en	WN?N
kan u	LI@a
kan via	:BTP
kan via mijn	?DYJ
kann	7BRa
kann _ angeordnet	LK@a
kann auch	=Hp.
kann die	DMb@
kann erzwingungshaft	LK@a
kann erzwingungshaft angeordnet	LK@a
kann nur	NOe;
kanton	ABg;
kantoor	A;Le
kantoor is	ACBd
kapper	=>Af
karim	@@Bf
karte _ #	ag1)
karte bezahlt	iM7>
karte die	_L?Q
kartenkonto	:aR<
kartenzahlung	i:F.
kas	b:JD
kas #	^BY1
kassa	X8^8
kassa #	K@b7
kasse	Sc]"
kasse #	Vs/&
kasse nicht	>@g4
kassel	=>?k
kassenwart	8<Y_
kassenzeichen	4O=k
kassenzeichen #	;>Bh
kassier	Z>HO
kassierer	@HAa
kassiert	y7./
kater	798n
kaufbetrag	FAAa
kaufbetrag #	FAAa
kaufbetrag # ¤	FAAa
kaufbetrag _ ¤	FAAa
kaufprei	C>@d
kaufprei #	FAAa
kaufprei # ¤	FAAa
kaufprei _ ¤	FAAa
kaufvertrag	@D]K
kaution	a,a-
kaution :	;HVN
kaution : #	;HVN
kaution _ #	3FPX
kaution abgezogen	dJ<F
kaution einbehalten	aG@D
kaution verrechnet	r9F+
kaution wird	:BbJ
kaution wurde	GC_9
kd	=:Aj
keep	@MJa
keep _ #	^L@G
keep _ invoice	T;YA
keep _ part	D:f@
keep _ portion	B7l>
keep _ us	[KN@
keep _ you	YKR?
keep _ your	EUa3
keep for you	YKR?
keep for your	EUa3
keep it	SXQ:
keep this	4QYR
keep this invoice	T;YA
keep this part	D:f@
keep this portion	B7l>
keep with	[KN@
keep with us	[KN@
keep your	@JEa
keep ¤	^L@G
keep ¤ #	^L@G
keer	X7UI
keer _ te	_>?U
keer af	aG=I
keer niet	]>O>
kehrung	:=Ag
kein _ fällig	cZ2.
kein _ lastschriftmandat	LMj4
kein _ mandat	/>SZ
kein bankeinzug	4Ij9
kein einziehungsauftrag	>Bo*
kein gültiger	HaF@
kein lastschriftmandat	??9h
kein sepa	0?XV
kein sepa lastschriftmandat	LMj4
kein sepa mandat	/>SZ
keine	YaR"
keine _ erforderlich	Ci9E
keine _ mehr	XOQ;
keine _ nötig	YR=H
keine _ rechnung	Jf6D
keine _ wirkung	==YP
keine abbuchung	HGg>
keine aufschiebende	==YP
keine aufschiebende wirkung	==YP
keine einzahlung	b>@G
keine erneute	?j5E
keine forderung	KhH4
keine gültige	?>d6
keine kosten	Ya76
keine lastschrift	DLbC
keine nachzahlung	w=*/
keine rechnung	:~"6
keine zahlung	CMg"
keine zahlung erforderlich	1m;G
keine zahlungsaufforderung	<|"?
keinen	+5mH
keinen _ mehr	<HaM
keinen termin	FLc=
keinen termin mehr	FLc=
keinen zahlungseingang	C<^I
keiner	n=14
keller	;?Bh
kenmerk	Z<5Q
kenmerk :	9BBf
kenmerk _ #	aC;E
kenntni	i>:>
kennzeichen	79Kk
kenteken	3<cO
kenteken _ #	>H>d
kept	gB6F
kept _ from	eI><
kept back	eI><
kept back from	eI><
kerb	AFEa
kerbrat	8>=n
kettle	FEHa
keuken	D;Fg
kevin	@>Cf
key	=B:h
key deposit	AHBa
kfz	@?7j
kg	2:9q
ki	AHJa
kilometer	EHEb
kilometer :	EHEb
kilometer : #	EHEb
kilometer _ #	EHEb
kilométrage	AC?c
kind	Nl%9
kind :	=;Cg
kinderopvang	B@Ad
kindly _ by	8CcC
kindly _ the	^F;Q
kindly _ to	K^I@
kindly disregard	aZ><
kindly do	]H?T
kindly pay	KMBa
kindly settle	8BaL
kindly settle by	:D^H
kirchensteuer	bBI5
kit	]84T
kita	V7OR
kita gebühr	TB[9
kitchen	<>?i
kittiwake	>JKf
kl	:DBm
klaar	B3aP
klaar _ de	CC?b
klaar op	BICa
klacht	@ENX
klant	'M]Z
klant #	CBAe
klanten	:EcI
klanten met	?HaO
klantnr	?@Ag
klantnr #	AEDc
klantnummer	7?Cg
klarna	<>w'
klasse	>=Aj
klavier	@BGc
klein	<;?j
kleine	B@Cc
kleingartenverein	B@Cc
kliko	WL]8
klinikum	B?Bb
klm	<JBb
klm #	<JBb
klopt	I@OW
klus	>s2:
km	;A<q
km #	GGGa
km _ #	CCEf
km h	FHDc
knippen	Z?AR
knock	X>>V
know	M<3i
koffie	>C>g
komen	8]4c
komen _ vervallen	>eG9
komen te	>eG9
komen te vervallen	>eG9
kommt	JP7a
komt	%V_L
komt _ #	;=;i
komt _ de	=<dF
komt _ vervallen	HbC=
komt in	A?e=
komt in de	DBa?
komt nog	D^^1
komt te	HbC=
komt te vervallen	HbC=
komt voor	:JeA
kon	2<gL
kon _ #	;EW]
kon niet	=Ae=
konden	5FcN
konden _ bedrag	AHd@
konden dit	DLaH
konden dit bedrag	DLaH
konijn	>;@h
konnte	7;aL
konnte _ #	CFe9
konnte _ belastet	CJa?
konnte am	CFe9
konnte am #	CFe9
konnte nicht	;=TV
konnte nicht belastet	CJa?
konnten	5;q<
konnten _ keinen	8>l6
konnten wir	A@dF
kontant	^BY1
konten	bHC:
konto	h;JC
konto #	e?B>
konto _ #	K?8a
konto _ an	=K:f
konto _ bitte	aFEE
konto _ der	gLDN
konto _ eltern	aIB?
konto _ gedeckt	<LcF
konto _ nicht	&>aT
konto _ sie	RMW@
konto _ werden	AKGa
konto ab	XDU=
konto abbuchen	4Ha]
konto abgebucht	gGE7
konto am	CK8a
konto am #	CK8a
konto at	kIE3
konto at #	kIE3
konto aus	=A^P
konto bei	bEHB
konto bei der	gLDN
konto de	iIK2
konto de #	iIK2
konto der	TH^8
konto eingezogen	UG@Z
konto erloschen	;Ch5
konto ist	T9OO
konto ist ausgeglichen	jF59
konto ist nicht	&>aT
konto nicht	/CX_
konto nicht ausgeglichen	2GSa
konto wird	dMF:
konto zahlbar	=K:f
konto zahlbar an	=K:f
kontoauszug	6<Rb
kontoführungsentgelt	aLFB
kontoführungsentgelt #	aLFB
kontoinhaber	GIl3
kontostand	;ACd
kontostand #	;ACd
koos	<Ck8
kopie	DdY0
kopie _ betalen	9k:;
kopie _ de	>3q5
kopie _ deze	GIc=
kopie _ een	HDf5
kopie _ eigen	Jc=C
kopie _ ihre	7WVK
kopie _ noch	EBe;
kopie _ uw	6mL3
kopie der	C<j<
kopie für	3OLa
kopie für ihre	7WVK
kopie niet	9k:;
kopie niet betalen	9k:;
kopie van	4#|D
kopie van de	>3s.
kopie van deze	GIc=
kopie van een	HDf5
kopie voor	7t/?
kopie voor eigen	Jc=C
kopie voor uw	7o5C
kopiefactuur	>2x+
kopiefactuur nog	CFk5
kopiefactuur origineel	II_?
kopiergeld	?CDf
korrekturrechnung	>+r3
korrigierte	8Hk1
korrigierte fassung	9Nd4
korrigierte rechnung	FBaE
kort	"Wj:
kort #	@jD0
kort # %	@jD0
kort _ %	@jD0
kort _ zero	1&s;
kort ¤	1&s;
kort ¤ zero	1&s;
kost	56ZR
kosteloo	2qI*
kosteloo annuleren	LCf:
kosteloo geannuleerd	Ic:D
kosten #	:C^I
kosten # ¤	HLBa
kosten _ de	a;Q5
kosten _ die	^=7W
kosten _ het	:;Ga
kosten _ ihre	]AP/
kosten _ incasso	AJa@
kosten _ reken	]V;?
kosten _ verfahren	Y?T5
kosten _ von	WJT>
kosten _ voor	7=l5
kosten _ ¤	@@9i
kosten daarvan	?<6h
kosten des	^?Q3
kosten des verfahren	Y?T5
kosten mislukte	AJa@
kosten mislukte incasso	AJa@
kosten te	KJ?a
kosten trägt	P?b2
kosten trägt ihre	TIT:
kosten van	84VY
kosten van het	:;Ga
kosten voor	j9D1
kosten voor de	Y?W9
kosten werden	AAg2
kosten werden von	WJT>
kosten zijn	H[T?
kosten zijn voor	<Ee>
kosten übernimmt	d<H7
kosten übernimmt ihre	aCN9
kostenberechnung	;c5G
kostenlo	>_N>
kostennote	Y8ES
kostenrechnung	:54k
kostenstelle	411q
kostenträger	p213
kostenträger :	p213
kostenvoranschlag	4kZ+
kostenvoranschlag _ rechnung	Ic=G
kostenvoranschlag keine	Ic=G
kostenvoranschlag keine rechnung	Ic=G
kostenübernahme	K<c3
kostenübernahme durch	5CgB
kostet	?@7k
kowalchuk	B<Bc
kr	J=7c
kr #	VC9S
kr # #	=FGb
kr _ #	9EGf
kr by	BMOa
kr by #	BMOa
kraamzorg	G@G_
kraftfahrzeugsteuer	P>WS
krankenhau	@FWQ
krankenkasse	K*UW
krankenkasse _ den	YNS=
krankenkasse _ für	d?>H
krankenkasse _ übernommen	5Dp-
krankenkasse abgerechnet	QCa?
krankenkasse bezahlt	aEBI
krankenkasse ein	@FZO
krankenkasse erstattet	GFdA
krankenkasse nicht	;AKa
krankenkasse nicht übernommen	BGi2
krankenkasse zahlt	_ML7
krankenversicherung	A=QW
kratten	ELJa
kredietkaart	c-c6
kredietkaart #	D4g=
kredit	GDfD
kreditinstitut	0Am2
kreditkarte	d6_/
kreditkarte #	g?V2
kreditkarte # abgelehnt	>H_E
kreditkarte # wurde	UFX@
kreditkarte _ #	_FL@
kreditkarte _ abgelehnt	>H_E
kreditkarte _ am	RDZ>
kreditkarte _ paypal	>Ke9
kreditkarte _ wurde	UFX@
kreditkarte _ xxxx	UBS?
kreditkarte abgelehnt	7FbE
kreditkarte belastet	gG7G
kreditkarte ist	PDV:
kreditkarte mit	WGT@
kreditkarte oder	>Ke9
kreditkarte oder paypal	>Ke9
kreditkarte visa	UBS?
kreditkarte visa xxxx	UBS?
kregen	:CaM
krijgt	bIS;
krijgt _ #	^DR=
krijgt _ een	MO?a
krijgt _ geen	^?V5
krijgt _ kwijtscheld	B^I>
krijgt _ nieuwe	A_?N
krijgt _ ons	>MFa
krijgt _ terug	>B^L
krijgt _ zelf	>McE
krijgt deze	d>@D
krijgt dit	c9EE
krijgt een	?YPP
krijgt een nieuwe	A_?N
krijgt geen	A@ZQ
krijgt u	E>l8
krijgt u een	MO?a
krijgt u geld	MOb?
krijgt u terug	>B^L
krijgt u zelf	>McE
krijgt van	>MFa
krijgt van ons	>MFa
krijgt ¤	bID=
krijgt ¤ #	bID=
kroon	P=?Y
ksh	/71|
ksh #	9C6v
ksh # :	>OOb
ksh _ :	>OOb
kulanz	*pP%
kulanz _ berechnung	IcA;
kulanz erlassen	Id<D
kulanz ohne	IcA;
kulanz ohne berechnung	IcA;
kunde	<;X]
kunde #	?BAh
kunden	);nJ
kunden _ bankeinzug	?Fe:
kundenkonto	Z;QH
kundenkonto _ #	>FCe
kundenkonto ist	^A[5
kundennr	>@Fb
kundennr #	>@Fb
kundennummer	9<Ia
kundennummer #	;HHh
kundennummer bei	HJAa
kundenportal	9Mi7
kunnen	6;SZ
kunt	:YXF
kunt _ betalen	NNb?
kunt _ binnen	OMaA
kunt _ de	@Af>
kunt _ deze	GBk>
kunt _ geen	Kd@;
kunt _ weggooien	EeJ1
kunt deze	CaR8
kunt ook	@Dd<
kunt u binnen	OMaA
kunt u deze	GBk>
kunt u geen	Kd@;
kunt u weggooien	HWV8
kurs	P6UN
kurs _ bezahlt	PJ[:
kurs _ dein	VHQ;
kurs ist	PJ[:
kurs ist bezahlt	PJ[:
kurs zahlt	VHQ;
kurs zahlt dein	VHQ;
kursbeginn	F@YR
kursgebühr	TIe3
kurtaxe	FGJa
kv	=8<j
kv _ #	E>Bf
kva	E>Ec
kvg	B@8h
kvk	9;<o
kvk #	>FEe
kw	?C?j
kw #	EGGa
kwam _ laat	DHb@
kwam te	DHb@
kwam te laat	DHb@
kwartaal	K>^F
kwartaal is	YCS7
kwh	:B;v
kwh :	HJDa
kwh : #	HJDa
kwh _ #	HJDa
kwh teruggeleverd	FJbA
kwh used	LI9d
kwijt	/jF3
kwijtgescholden	:~T"
kwijtgescholden _ hoeft	[BR?
kwijtgescholden u	[BR?
kwijtgescholden u hoeft	[BR?
kwijtscheld	"cm'
kwijtscheld _ afgewezen	I<bB
kwijtscheld _ de	CaN=
kwijtscheld _ het	F1m:
kwijtscheld _ u	IV@a
kwijtscheld _ voor	6m53
kwijtscheld afgewezen	A.m5
kwijtscheld is	FP^9
kwijtscheld is afgewezen	I<bB
kwijtscheld u	@Wc9
kwijtscheld van	CaN=
kwijtscheld van de	CaN=
kwijtscheld verleend	*z>3
kwitantie	M?a@
kx	EFIa
kx #	EFIa
käufer	VEU=
können _ der	IHa>
können _ leider	O=h5
können _ steuerlich	F>QU
können sie	Sa6N
können sie steuerlich	F>QU
können wir	D1dK
können wir leider	O=h5
küche	>AEe
kümmern	XIS=
kündigen	;6Dg
kündigen _ den	GD@b
kündigen wir	A@:h
kündigung	J4@i
kündigung _ unbezahlter	KAaB
kündigung _ wir	@EPV
kündigung _ zahlungsrückstand	HCd<
kündigung wegen	F<h9
kündigung wegen unbezahlter	KAaB
kündigung wegen zahlungsrückstand	HCd<
künftig	9E]S
künftig bequem	>Hh2
künftig den	GKaA
künftige	PMX=
kč	9EJk
l	8W6a
l #	4dDI
l # #	8_3G
l _ #	5]4K
l'abbonamento	X=QJ
l'abbonamento _ è	?GTT
l'abbonamento si è	?GTT
l'abonnement	V;a?
l'acconto	/9eE
l'acconto _ #	6Gi9
l'acompte	;HdA
l'acompte versé	@Id>
l'action	@Dn4
l'addebito	G@q-
l'addebito _ #	DOm5
l'addebito _ conto	ACaI
l'addebito _ insoluto	aGL=
l'addebito _ non	>NdA
l'addebito _ sul	6JiD
l'addebito _ suo	9Jk@
l'addebito _ ¤	WGX9
l'addebito automatico	7Ll<
l'addebito del	DLg7
l'addebito del #	HOh8
l'addebito della	<JYS
l'addebito di ¤	WGX9
l'addebito diretto	.Ex2
l'addebito diretto sul	:KfE
l'addebito non	cLA;
l'addebito sul	8Hl;
l'addebito sul suo	7KoA
l'addebito tornato	aGL=
l'addebito tornato insoluto	aGL=
l'addizionale	OI]?
l'administration	HaZ;
l'agence	VBY@
l'agrafer	ILAc
l'aide	L<]H
l'aide _ logement	<FZR
l'aide au	<FZR
l'aide au logement	<FZR
l'altra	1@q0
l'altra metà	:Ej4
l'amende minorée	EHn2
l'amministratore	[;8W
l'an	Z?9Y
l'anno	aJT=
l'app	9EVV
l'app io	>M_I
l'apparecchio	WEV8
l'apparecchio _ giulia	WEV8
l'apparecchio di	WEV8
l'apparecchio di giulia	WEV8
l'arrivée	QHW>
l'artisan	^>c2
l'assemblée	ECCa
l'assicurazione	P:]D
l'assicurazione _ rimborsa	8FV]
l'assicurazione _ rimborsato	XEV;
l'assicurazione ha	VEX:
l'assicurazione ha rimborsato	XEV;
l'association	G_@D
l'assurance	G;WS
l'assurance maladie	HFaE
l'assureur	Q?FR
l'assuré	6Do8
l'atelier	FG@a
l'attendon	BMa@
l'attestation	<EdH
l'auto	eL>=
l'autorizzazione	YKL?
l'avance :	LKi7
l'avance _ facturée	JFa>
l'avance est facturée	JFa>
l'avis	<TDY
l'avis :	CKBc
l'avis : #	CKBc
l'avis _ #	CKBc
l'avoir	PaM9
l'avoir _ #	9dR:
l'avviso	>YPK
l'azienda	dWD/
l'eau	3a<^
l'employeur	o4<1
l'enfant	DL@b
l'entrée	[G>T
l'envoi	=IDe
l'esecuzione	@ESV
l'esenzione	@iG0
l'esenzione _ ticket	G[Q9
l'expert	XCa;
l'expédition	aE<B
l'hiver	>J?a
l'hébergement	VHU@
l'hébergement _ mme	VHU@
l'hébergement de	VHU@
l'hébergement de mme	VHU@
l'hôpital	eFF?
l'ignorer	CQa7
l'importo	TLa*
l'importo _ addebitato	aKCG
l'importo _ cui	YHR>
l'importo _ da	>NdD
l'importo _ già	OFW@
l'importo _ il	KK9h
l'importo _ stato	hC6I
l'importo _ ¤	aM@J
l'importo della	X>Z?
l'importo di	bFJ<
l'importo di cui	YHR>
l'importo di ¤	aM@J
l'importo entro	KK:f
l'importo non	5Cn:
l'importo è	]@L=
l'importo è già	OFW@
l'importo è stato	hC6I
l'imposta	S@b6
l'imposta è	?Bf8
l'impôt	OFa4
l'impôt _ à	OFa4
l'impôt restant	OFa4
l'impôt restant à	OFa4
l'incasso	7?Na
l'indemnité	CWY<
l'indemnité forfaitaire	CWY<
l'infraction	:<I]
l'inps	_C?N
l'intera	[?=W
l'interno	CaD@
l'intero	_AP9
l'intero _ è	EE_=
l'intero debito	BEa=
l'intero debito è	BEa=
l'intero importo	dH@F
l'intégralité	cC7M
l'intégralité _ cette	eE><
l'intégralité de	eE><
l'intégralité de cette	eE><
l'obbligo	LK^?
l'obbligo di	LK^?
l'obligation	JFc<
l'obligation de	JFc<
l'ordre	L:RQ
l'ordre _ la	EN:f
l'ordre _ trésor	3DNY
l'ordre de	4BXN
l'ordre de la	EN:f
l'ordre du	2DKa
l'ordre du trésor	3DNY
l'original	7a[3
l'original _ resté	B@c@
l'original est	:dDB
l'original étant	BAc?
l'original étant resté	BAc?
l'originale	<Rg-
l'originale _ stato	>:k5
l'originale è	>:k5
l'originale è stato	>:k5
l'ufficio	;<YR
l'ultima	cY6@
l'université	[CR9
l'urssaf	WDU=
l'utilizzo	PJV=
l'utilizzo _ buono	PJV=
l'utilizzo del	PJV=
l'utilizzo del buono	PJV=
l'échéance	nI/G
l'échéance :	GI?c
l'échéance _ somme	ZKV>
l'échéance la	ZKV>
l'échéance la somme	ZKV>
l'électricité	:<?i
l'élève	Y9MS
l'énergie	EFBa
l'établissement	=>k4
l'état	_>>N
l'étude	S=C^
la #	6Df:
la # #	:4k;
la _ #	,ga8
la _ ;	U0k*
la _ ?	4BQ]
la _ a	0ZP[
la _ abona	^;Y.
la _ adverse	[=OH
la _ al	X;PL
la _ alla	]HJ7
la _ annuelle	ZDR9
la _ ante	CH8j
la _ anterior	,9x>
la _ antigua	:NgD
la _ arrive	?g>8
la _ assicurazione	a@7W
la _ así	DCfB
la _ au	=TWH
la _ banca	jD;G
la _ bancaria	;D[O
la _ carta	=DMa
la _ casa	aLH@
la _ che	aEI=
la _ ci	D;?h
la _ come	[G;Q
la _ completa	[JQ<
la _ con	X[=L
la _ condominiale	aN>J
la _ cubre	5CcP
la _ da	E8YX
la _ dalla	]BU;
la _ dell'idraulico	=Ci6
la _ della	B=Ja
la _ delle	==aK
la _ des	KT<b
la _ devient	@:R[
la _ directamente	fI<A
la _ directiva	;W]3
la _ domiciliada	GKbA
la _ e	3@kE
la _ el	lET1
la _ electrónica	><Cd
la _ emisora	EE<d
la _ en	AQd<
la _ energia	GE?_
la _ es	J@]N
la _ este	aRF6
la _ et	VY>J
la _ f	FaD@
la _ factura	9LhH
la _ fattura	:_R@
la _ fija	VKV@
la _ foncière	CKaE
la _ fue	]]@9
la _ grati	IFj7
la _ guardada	a@K9
la _ haga	=XUF
la _ il	a:CK
la _ in	RFZ5
la _ judicial	[G;U
la _ junta	?HDc
la _ jurídica	EDb>
la _ la	Z3XG
la _ le	F@f?
la _ lettera	=ZKN
la _ lo	fE2O
la _ límite	LNc<
la _ malati	ZI>Z
la _ merci	P<a/
la _ mitad	BIa?
la _ n	<dS7
la _ n'a	JJb=
la _ n'est	9U_E
la _ ne	D;[S
la _ no	9Qu"
la _ o	DK9e
la _ paga	i<C*
la _ pagada	4HkB
la _ para	;;V[
la _ parte	?IVT
la _ partirà	GKaH
la _ pas	@I<a
la _ pendiente	8a_3
la _ per	I_(^
la _ periódica	8@l<
la _ posizione	W:]>
la _ pour	:U;d
la _ precedente	5JhH
la _ prend	fD;E
la _ précédente	,<z8
la _ présentée	cK>>
la _ pure	FaC?
la _ può	FId>
la _ pública	Z^<:
la _ qr	9BUU
la _ que	^;=W
la _ quedará	@KbI
la _ qui	M@KX
la _ quietanzata	<IdC
la _ r	<cGL
la _ rata	Q@ZE
la _ regalo	RA_*
la _ registrata	G=fA
la _ resta	02hJ
la _ restant	LFc>
la _ reste	3@aJ
la _ richiesta	6aEK
la _ risulta	i=@2
la _ règle	bKB?
la _ sans	l;3E
la _ santé	HGa@
la _ scuola	YKU7
la _ se	a<FP
la _ será	BEc?
la _ si	FI?b
la _ sigue	;?o8
la _ siguiente	??UT
la _ sin	C?o2
la _ sociale	XAV>
la _ solde	_B?M
la _ structurée	EKf:
la _ su	]A8Y
la _ suivante	C?aQ
la _ sulla	@EVT
la _ sur	H?f?
la _ usted	8KbI
la _ va	P4VS
la _ verrà	^;LD
la _ versée	UG^;
la _ via	AW>X
la _ viene	mD0C
la _ votre	NIj,
la _ vous	DNaD
la _ y	SV=Y
la _ ya	P<QQ
la _ º	ANaC
la _ è	caA0
la _ íntegra	fH;;
la administración	aD<N
la anterior	C9o3
la anulación	GGfC
la anulación de	GGfC
la app	@E=e
la art	YCZ2
la aseguradora	Y>>S
la aseguradora del	SFX8
la aseguradora el	hHE9
la asistencia	:Ya7
la asistencia jurídica	EDb>
la avería	EKb<
la ayuda	:AZQ
la baja	H=WR
la banca	W?g"
la banca a	BId;
la banca ha	XFV=
la banda	Y<W6
la banque	GF9f
la bici	>C9j
la boleta	=cO5
la boleta del	=cO5
la bolletta	YNV4
la bolletta :	bL>N
la bolletta di	PIa;
la bolletta non	FEe:
la bolletta resta	GJaD
la bolletta è	aS<?
la bonne	:a[,
la bonne arrive	?g>8
la butti	6aV9
la caf	L@f4
la caisse	eCF9
la cantidad	Q>NS
la cantidad arriba	VBU?
la cantine est	dF>G
la caparra	S>f5
la carrozzeria	[DQ9
la carrozzeria la	UIW<
la carta	O5aH
la carta di	=JaG
la carta registrata	G=fA
la carte	V;MO
la carte #	VKT?
la carte présentée	cK>>
la carte que	P>YA
la cartella	Gf?3
la casa	2o47
la cassa	]B8[
la cassa malati	ZI>Z
la caution	9Gj=
la cauzione	DBj6
la cauzione non	HEc=
la charge	NC]<
la charge de	CId:
la clinica	aFAF
la clínica	aJB@
la cnesst	f:R,
la cobertura	5?Ih
la cobro	H[?S
la colegiatura	^G7R
la comisión	BaP>
la commission	Ca@@
la commissione	C^N7
la commune	XbR)
la communication	DKcA
la communication structurée	EKf:
la compagnia	i9<;
la compagnia di	WEU;
la compagnie	ER?Z
la compañía	gCE<
la complémentaire	HGa@
la complémentaire santé	HGa@
la compra	LIa?
la comunidad de	gE?6
la comunidad ya	cHD<
la condonación	D<d=
la condonación de	D<d=
la consegna	JMc=
la consejería	a:O7
la consejería abona	ZGQ<
la consignation	bBJ7
la consommation	e9N5
la consulta	aBGB
la contestation	CAk6
la copia	REZ<
la copia della	EHc>
la cotisation n'est	>[X?
la couleur	aCR9
la coupe	aCR9
la créance	>ZHM
la créance est	@_IF
la cuenta	Y3CX
la cuenta :	2Gj?
la cuenta del	<ICd
la cuenta es	GM@]
la cuenta que	aK=K
la cuota	[<^6
la cuota #	@IcE
la cuota domiciliada	GKbA
la cuota fija	VKV@
la cuota por	>LcF
la cuota se	bL?C
la date	FGaH
la de	=KZV
la declaración	J^Q+
la delega	<NIa
la demande	?=VP
la dependencia	>HSW
la derrama	_;T<
la derrama de	R?RK
la derrama del	XHa>
la detrazione	99SV
la deuda	8r7G
la devolución	Z=CV
la devolución de	XHS<
la dichiarazione	<M]N
la differenza	<Lj4
la différence	:@l7
la ditta	j@:1
la domiciliación	/@~/
la domiciliation	8FiK
la domiciliazione	J?h1
la domiciliazione bancaria	=GUS
la domiciliazione e	DHj6
la domiciliazione non	FMaB
la domiciliazione partirà	GKaH
la domiciliazione è	Z@R?
la douane	HaA@
la décision	BCi9
la empresa	Z4X9
la empresa paga	AOaJ
la entidad	71eJ
la entrega	TH[8
la entrega de	TH[8
la escuela	]H?H
la espera	ALe:
la factura #	=a^&
la factura :	a?F:
la factura a	=s:(
la factura anterior	2BpD
la factura de	aA8O
la factura en	ELk8
la factura n	Id>=
la factura que	FCc>
la factura siguiente	C@VQ
la facture	GQc7
la facture :	Q9=b
la facture est	X@OH
la facture n	<cP4
la facture précédente	,<z8
la facture restant	LFc>
la facture reste	BLf>
la falta	HIaD
la falta de	HIaD
la famiglia	]C<U
la famiglia non	]C<U
la familia	SOT5
la famille	.GkH
la fattura	IYR@
la fattura e	BIbG
la fattura n	FLa?
la fattura precedente	5JhH
la fattura quietanzata	<IdC
la fattura risulta	c=G4
la fecha límite	LNc<
la federación	WEP>
la federazione	WFS:
la fianza	g:U0
la fianza :	[EM=
la fianza no	H?l5
la fianza que	aKBB
la fiducia	DD0g
la finca	a=4^
la fornitura	BHAc
la franchigia	0Jr4
la franchigia di	AMc>
la franchise	2HQ^
la franchise de	9Np.
la franquicia	>NdC
la franquicia de	>NdC
la garantie est	LE@a
la gita	UU<Q
la gita a	aY@7
la inscripción	ESX<
la invitiamo	DFAb
la invitiamo a	DECa
la junta directiva	;W]3
la ley	FC<e
la licence de	aLCD
la licencia	WEP?
la licenza	[KU6
la liquidación	1ZcA
la livraison	@LbD
la llave	@ABa
la luz	7EWY
la línea	Z?RG
la línea de	>Ed@
la mairie	bAQ8
la maison	?]?R
la majoration	?aH8
la mano	=CaI
la materia	GE?_
la materia energia	GE?_
la matrícula	a>U=
la matrícula en	GOh6
la mañana	HC?a
la mensa	Y@Y-
la mensa di	YAR6
la mensilità	aH@F
la mensualidad	bFF8
la mensualisation	7Ik6
la mercancía	Q9H[
la minuta	LI]@
la mitad	==t0
la mitad del	6An6
la moitié	,9s:
la moitié de	>IcC
la mora	;7o>
la multa	K_N<
la multa resta	@=i6
la multa è	YY?C
la mutua	i<S)
la mutua no	@Fb?
la mutuelle	S>ET
la n	CFr1
la n #	GDo3
la n º	ANaC
la nonna	WEV8
la nostra	:cCI
la nostra fattura	D]=R
la nostra lettera	?aQ<
la note	L^@S
la notification	I@ZL
la nueva	>Hi7
la nómina	aEP9
la obra	OG]8
la oferta	LJa?
la oficina	8AaQ
la orden	EFk5
la ortodoncia	SGX@
la otra	EGaE
la otra mitad	BIa?
la paga	gC>F
la paga la	bM?B
la paga su	cL>C
la paghi	:IfB
la paghiamo	UIW<
la paghiamo noi	UIW<
la pague	Cf;G
la paie	fE?=
la part	MMe<
la parte	?Dp5
la participación	aFI<
la participación en	aFI<
la partie	[=OH
la partie adverse	[=OH
la pensión	nB>0
la permanencia	DEDe
la polizza di	jF=2
la polizza qr	9BUU
la polizza è	F^>U
la porti	=Df:
la poste	@L8i
la potenza	LNAa
la pratica	:d=M
la precedente	;/s5
la preghiamo	?SZE
la preghiamo di	?SZE
la première	PC7d
la prenotazione	E>_I
la presentación de	HHaA
la presente	/_AX
la presente fattura	>Xa5
la prestación	DFb<
la prima	aLP<
la prima anual	ZG]7
la prima en	GLi8
la prime	2>YS
la primera	QB=a
la prise	;Jg>
la prise en	;Jg>
la prochaine	JG_@
la prochaine facture	=HdD
la proforma	8<n6
la prossima	[B3_
la provision versée	UG^;
la prueba	IFj7
la prueba grati	IFj7
la précédente	>8o4
la présente	QO<a
la présente facture	^Z6T
la próxima factura	CMaL
la próxima junta	?HDc
la période	@FM]
la póliza	0^TL
la que	fK<>
la quota	XJa"
la quota a	9JeO
la quota di	TTR0
la quota viene	aEAF
la rata condominiale	aN>J
la rata di	JK<_
la rata non	?LVQ
la reclamación	;aM7
la reclamación no	DEa@
la rectificativa	<cGL
la rectificativa r	<cGL
la regularización	]GL<
la regularización es	XIO@
la remise	>P^A
la renta	6a<[
la renta #	F0Gf
la renta de	Fa@I
la rentrée	>FbF
la reserva	C>aX
la retta	S4e0
la revoca	>Ge;
la revoca del	>Ge;
la ricevuta	L7XN
la ricevuta del	>Ff;
la richiesta	IY8^
la réception	b?;L
la régularisation	_[E0
la régularisation annuelle	ZDR9
la régularisation de	aEE>
la réservation	P=a:
la saisie	aGQ8
la sanción	GeU#
la sanción se	bL=J
la scadenza	H@h=
la scaliamo	aJE?
la scaliamo dalla	aJE?
la seconda	K>RS
la sera	ACCb
la señal	]9Y,
la señal que	aDN;
la siguiente	HMbD
la société	YGO4
la sola	BaT=
la somma	dL=F
la somme	F;VS
la somme de	PKX=
la somme reste	@Ff>
la sortie	H[U8
la sospensione	@Af>
la sospensione delle	ABl4
la source	FGa@
la spesa	N@]8
la stessa	8Lg@
la struttura e	=JbI
la sua	P4G[
la sua assicurazione	a@7W
la sua banca	iF:I
la sua carta	>EQW
la sua posizione	W:]>
la sua richiesta	D:Ja
la succession	KD]7
la suite	WCV;
la suite de	_L@G
la suma	HJ?a
la suspension	GK;d
la tari	X5a;
la tarjeta	q==>
la tarjeta guardada	a@K9
la tarjeta que	eHAC
la tarjeta regalo	ZEQ6
la tasa	]XT%
la tasa de	VAa.
la tasa se	6Fj;
la taxe	=Bm7
la taxe foncière	ELa@
la terza	@E@e
la tienda	B>aS
la titulaire	dHA:
la totalidad	ac4E
la totalité	lL:<
la totalité de	VW;M
la totalité des	iH<<
la totalité du	b<N1
la transferencia	><]Q
la trattenuta	=Ki<
la trésorerie	KL?a
la tua	S<Ba
la tua scuola	YKU7
la tva	E>cE
la veille	@;h7
la vie	AFf?
la visita	8dU=
la vivienda	YL@W
la vía	WC;X
la web	aK@R
laag	<MPa
laat	(Qn:
laat _ deze	BFe=
laat _ krijgt	MO?a
laat _ ¤	I>d>
laat afgezegd	@;g<
laat dan	JN=b
laat dan krijgt	MO?a
laat geannuleerd	D6k8
laat voor	DHb@
laat voor deze	DHb@
laatst	6IWY
laatst _ betal	BOf9
laatst ontvangen	8JWX
laatst ontvangen betal	BOf9
laatste #	DKIa
laatste _ #	0f1F
laatste _ :	SKi3
laatste aanman	6.YK
laatste maand	HHb?
laatste op	=D=g
laatste op #	>D=g
laatste termijn	aE?C
lab	f?3?
label	?FBa
labor	<=Pb
laboral	]KL>
laboral _ la	]KL>
laboratorio	<;Bi
laboratory	=6<k
labour #	A;>i
lacombe	B@Aa
lacroix	O?OW
lacroix est	VHU@
lads	?@Db
lage	A>@f
lager	C8:g
lago	CCEa
lake	M@E_
lakshmi	=9?e
lamal	<A@d
lambert	ECAc
lamp	>FLb
land	:=8p
landesjustizkasse	@=>h
landkrei	A>?f
landlord	W7a:
landlord _ the	CId?
landlord _ this	fEH6
landlord pays	KI[9
landlord pays this	iJ6C
landlord settl	aG@B
lane	48Z[
lang	=>Na
langer	1ao+
langer _ u	<hH0
laps	:G<n
larch	O>Da
large	A<:h
large print	B>:g
larkmobile	A>Be
las	=NUX
las # :	EN?b
las _ cuota	M?a<
las _ de	6GJa
las _ del	C_M=
las _ en	9Ek:
las _ fija	XIO@
las _ las	Z<a8
las _ no	gB>8
las _ que	ED;f
las _ se	UI7_
las _ semana	IMaA
las _ y	JYb9
las cita	KKaD
las clas	8:dG
las contribucion	ZKT6
las costa	fGU&
las cuota	G=TV
las cuota de	EK:e
las cuota fija	XIO@
las familia	V8^3
las familia no	gD;;
las molestia	>[9Z
las obra	1T;]
las ocho	GLaF
las ocho semana	IMaA
las tres	P@UA
las tres cuota	P@UA
las última	JMb>
lascia	:fL3
lasciato	U<e5
last # days	NM<d
last _ #	=V_C
last _ :	9K^H
last _ debit	bKZ3
last _ for	FKBe
last _ month	IOb?
last _ receiv	8Ln8
last _ rent	=Nf?
last _ so	a_J7
last _ was	5GaL
last _ zero	IKa@
last _ ¤	:Fk>
last bill	/?bO
last bill zero	IKa@
last bill ¤	CIf<
last date	AH?j
last date #	CKLc
last day for	GLFa
last direct	aMW9
last direct debit	aMW9
last invoice	;Kg<
last month's	HLg9
last month's rent	=Nf?
last one	<@RY
last paid	-FdF
last payment receiv	CMq0
last statement	=GMa
last time	_B:M
last year	?F=j
last:!	B1Hn
last:%	II?^
last::	");~
last:;	R<%j
last:?	95'~
last:a	9P1g
last:aan	JDAb
last:aandeel	B=Da
last:aangetekend	CAEa
last:aanman	2+aE
last:aanslag	7VXS
last:aanslagbiljet	55m4
last:aanvraag	CLDa
last:ab	_<IJ
last:abandonnée	8u8+
last:abbuchen	4?Qd
last:abbucher	n?:-
last:abbuchungsauftrag	pH09
last:abgebucht	p4M%
last:abgelehnt	"-~'
last:abgerechnet	UM>Z
last:abgesagt	FEc>
last:abgeschlossen	o8E4
last:abgesetzt	6pO0
last:abgezogen	o-B;
last:ablageexemplar	7p80
last:abona	k@88
last:abonada	R<[8
last:abonar	<?_R
last:abonnement	5@Qb
last:abono	MX)T
last:abrechnung	<UE]
last:abschläge	:B7k
last:abwasser	ADGb
last:acceptgiro	.<s.
last:accolta	E=TS
last:acconto	??Ba
last:accordée	Hg9<
last:account	EH@f
last:aceptada	mD2=
last:acompte	cH=F
last:acquittée	b,KF
last:actief	3KnD
last:action	=TDZ
last:activo	gJ6J
last:activé	Ac8Y
last:actual	9:6l
last:addebitata	d=X(
last:addebitati	JIm1
last:addebitato	ADbE
last:addebito	9cN4
last:added	2C^[
last:adempiere	GBDa
last:adeudo	Y1S@
last:adicional	??Oa
last:adjunta	GNcB
last:adjustment	7T*_
last:administrador	@??c
last:administratie	:HQU
last:administratiekosten	EIcC
last:advice	=B<d
last:advocaat	T?C[
last:af	i?=E
last:afgeboekt	Se57
last:afgebroken	6Eg@
last:afgegeven	XDS=
last:afgerekend	^@Y.
last:afgesproken	dD?=
last:afgewezen	A*q3
last:aflever	Z?U6
last:afschrijven	A?cN
last:after	C?8f
last:afvalstoffenheff	<@ZT
last:ag	>?>h
last:again	7JH^
last:agency	^;:Z
last:agent	CCBa
last:agenzia	dL;P
last:agosto	R>VJ
last:agreement	VD?X
last:agua	=B/m
last:aktiv	h9B6
last:alcantarillado	DFGa
last:alguna	a^9I
last:all	@EDe
last:alle	jE58
last:allegata	7<Aj
last:allegati	TH@X
last:allegato	%@Ne
last:allotment	FDGa
last:alquiler	;CSY
last:alta	A?^I
last:altro	Q^E?
last:alumno	DF9f
last:alway	[E@K
last:am	(7%~
last:amount	5*@v
last:amt	_@?F
last:an	A9Eg
last:angeben	>6S[
last:angelastet	XI@X
last:angenommen	DCa?
last:angerechnet	=@g8
last:annahmestelle	B?Ea
last:anneli	AIHa
last:anni	88XS
last:anno	EI<c
last:annuleringskosten	@8[X
last:annullamento	G=dB
last:annullata	"tD3
last:annullato	@l8E
last:annulliert	El9>
last:annulé	1Z"Y
last:annulée	2oK"
last:année	BFAb
last:ans	05Na
last:ante	A=aN
last:anterior	4*Er
last:anticipé	E@aF
last:antérieur	=70n
last:anual	=FK_
last:anula	JCa?
last:anulada	1v?'
last:anulado	Au0<
last:anyth	tA;.
last:anzahlung	<D3j
last:aow	bL?J
last:août	SAi5
last:aparte	TZW;
last:app	L@OV
last:appeal	Da9N
last:appli	Gf=H
last:approv	dJE4
last:apremio	B@ZM
last:april	WN=N
last:aprile	_NV;
last:arbeit	=@Ad
last:arbeitgeber	n@44
last:archiv	@g:;
last:archiviato	CgB9
last:archivio	BaR9
last:archivo	?n<:
last:arrear	:?3m
last:arriv	C>[S
last:arrive	?g>8
last:art	fG8N
last:ascensor	>?=f
last:asegurado	B@aA
last:aseguradora	H;9b
last:assessment	=;_D
last:association	?<;j
last:assuranc	DIAb
last:assurance	C98e
last:assuré	D?Ba
last:atentamente	?<Ag
last:attach	?G;c
last:attendu	CdC;
last:attente	2Cm:
last:attiva	g<L9
last:attivo	^9EI
last:auf	?U[A
last:aufbewahren	?4dI
last:aufgehoben	.|5-
last:aufgerechnet	o793
last:auftrag	E<<h
last:auftraggeber	:G[S
last:august	_P:F
last:aus	E/dL
last:ausgebucht	;h=<
last:ausgeführt	WQ@S
last:ausgeglichen	r+K"
last:ausgeschlossen	?JTR
last:auslagen	2>Di
last:auszugleichen	3=fU
last:authority	M94^
last:auto	B=4j
last:automatica	;BWW
last:automatically	0>]a
last:automatico	J;[E
last:automatique	gB)Q
last:automatisch	V@UA
last:automático	]>S0
last:autopay	]G[#
last:autorizzata	_:L;
last:autorizzato	7Al4
last:autotutela	DX=T
last:autumn	A@@e
last:av	>;Ah
last:available	>M]Q
last:avancer	aHCF
last:avant	CE>d
last:avenu	EcA;
last:avenue	Gc@G
last:avis	<=0n
last:aviso	*Or1
last:avoir	Jm9"
last:avril	VC?R
last:avv	A@Cc
last:avvenuto	/DnB
last:avviso	/<aa
last:away	9V@Z
last:año	DN=d
last:años	BC3i
last:b	:P9g
last:baan	D]?Q
last:back	8<Ff
last:badge	aI@X
last:baja	@HRX
last:bakker	C?H_
last:balance	C>"|
last:balie	AIDa
last:banca	J9YL
last:bancaire	aK@K
last:bancaria	j@N,
last:bancario	c4Q>
last:banco	V"TM
last:bancontact	eB@;
last:bank	G;RZ
last:bankeinzug	u3A,
last:bankgebühr	H@QW
last:bankverbindung	C@?f
last:banque	8EaR
last:bar	WR6H
last:barn	CBDa
last:barra	FJ;e
last:base	CBJa
last:basisverzeker	@A@a
last:beachten	D[8Q
last:bedankt	n?/6
last:bedrag	C0YW
last:before	@@<j
last:begleichen	=@UU
last:beglichen	n1F-
last:beheer	aA9O
last:bei	@3XS
last:beitrag	S:1f
last:beitragsrechnung	=8m3
last:beiträge	D<RW
last:bekend	@Hd@
last:bekommen	a9>E
last:belast	o>35
last:belasten	jI97
last:belastet	z8<,
last:beleg	DB<e
last:bell	CDAb
last:belmarez	YIQ>
last:below	C7aQ
last:benefit	E?SZ
last:bent	M=aD
last:berechnen	II@b
last:berechnet	,,kJ
last:berechnung	IcA;
last:berekend	=a^)
last:berücksichtigt	8;h:
last:bescheid	8GaF
last:beschouwen	CfB7
last:bestaan	F;]H
last:bestehen	?7l4
last:bestemd	G]M=
last:bestimmt	XX;@
last:betaalbewij	?Le>
last:betaald	d7@M
last:betaaldatum	?AH]
last:betaalt	m963
last:betaalverzoek	0Ya-
last:betaalwijze	T<8W
last:betalingsachterstand	=;L]
last:betrachten	H[>V
last:betrag	23Wb
last:bezahlen	>ZYF
last:bezahlt	X55V
last:bezwaar	Eh>5
last:beëindigd	H@9e
last:bien	CHBa
last:bientôt	CI=b
last:bij	J9NY
last:bill	L8?j
last:bimestre	8DXd
last:bins	CBFe
last:bis	W@"[
last:bitte	7Gq4
last:bitten	8I^I
last:block	EIDa
last:boek	aE;G
last:boekhoud	?c?>
last:bolletta	<c[-
last:bollettini	EId9
last:bollettino	?.u.
last:bollo	75Jd
last:bonificación	C:I^
last:bonifici	kC7<
last:bonifico	.9Wa
last:book	W)9X
last:borg	eE7@
last:borrador	;m?3
last:bozen	CBEa
last:bozza	8p;0
last:branch	HDCa
last:brandt	DDDb
last:brief	<?@e
last:brutto	4<[P
last:brömmelkamp	WC@U
last:btw	=4An
last:buchhaltung	4k16
last:bureau	D5_Q
last:busines	g;<A
last:bv	@>Bd
last:by	D*"~
last:bénéficiaire	]D>a
last:c	N4,r
last:cabinet	PE[<
last:caisse	:[c-
last:caissier	g@-@
last:caja	N2bF
last:cajero	>FVR
last:cake	CCFa
last:camp	BDEa
last:cancelada	"a=]
last:cancelado	i9,U
last:cancell	0X9W
last:cancellata	@i::
last:cancellation	D@N[
last:canoni	LKa@
last:cantidad	FV@W
last:card	0."~
last:care	374p
last:cargo	+ZFe
last:carico	1<S^
last:carta	WB2b
last:carte	=@SV
last:casa	2r05
last:cash	U7/X
last:cassa	.HSa
last:cat	BDEa
last:cauzionale	Y?U>
last:centre	;CDf
last:cero	Uo"9
last:cerrado	aFa<
last:certificate	YD>O
last:chang	?H^K
last:change	8;^K
last:charg	'7Wm
last:charge	/-=x
last:check	N=IZ
last:checkout	lMA4
last:cheque	0<mH
last:chf	/25u
last:chiamata	CB:d
last:child	AEGa
last:chiusa	^T4L
last:chiuso	?Y<Y
last:chose	@KaU
last:chèque	Q<FZ
last:ci	6rD)
last:circulación	HIDa
last:circular	C?<c
last:claim	3:VW
last:clas	G<Fc
last:classe	FFBa
last:clear	I5QY
last:client	86hJ
last:cliente	:%uF
last:clinic	[95R
last:clos	a]4?
last:close	Y>7a
last:clínica	aH9P
last:clôturé	I?SP
last:co	@=Cd
last:cobertura	?@aA
last:cobra	]a2D
last:cobrada	Q@a0
last:cobrado	m0%<
last:cobranza	P@OT
last:cobrar	;;g6
last:cobro	/^VA
last:coche	PIV6
last:code	<DfC
last:col	A?Cf
last:colaboradora	><aG
last:colle	@B?c
last:collect	V9:]
last:collection	W:-a
last:collector	FDFa
last:college	EAAa
last:come	?C^K
last:commande	XA<a
last:commission	Ca?C
last:committee	?PMU
last:commune	Df<=
last:communication	DFJa
last:compagnia	dI:G
last:company	6S?[
last:compensation	f;:=
last:complaint	;NUS
last:completion	7IfA
last:completo	;>Ya
last:comprador	:CK]
last:compresa	V<5Z
last:compreso	G@^J
last:comprobante	5@cH
last:comptabilité	<j?6
last:comptable	JaAD
last:comptant	J<aJ
last:compteur	H]8K
last:comptoir	@<eB
last:comunidad	:BV]
last:concept	6r6.
last:concepto	GB=c
last:condominiali	=D@d
last:condominio	WB9Y
last:condonada	3m63
last:condonado	1s-1
last:conductor	PBg6
last:confiance	Q>LS
last:confianza	BE4d
last:conforme	XG=W
last:conguaglio	:JWU
last:conoscenza	m?2<
last:consegna	aAT0
last:consejería	g?4D
last:consulta	SZP/
last:consumido	MIh7
last:consumo	=<8l
last:contabilidad	Bl27
last:contant	n224
last:contanti	f=M6
last:contatore	GHBc
last:conto	a_E9
last:contrat	CIc>
last:contrato	=?=f
last:contratto	=8h<
last:contravention	A9>h
last:contributie	"Hd=
last:contribution	>BTW
last:contribuyente	C;[N
last:controparte	gB=:
last:copia	C:8i
last:copy	Ns/.
last:corona	:A?h
last:correo	JCj2
last:corriente	aD;O
last:corriere	a8]2
last:corso	[>EK
last:corte	BD>d
last:cost	.8/u
last:coste	MaT;
last:così	W^@7
last:council	552x
last:counter	HJb>
last:county	CDEb
last:coupon	<F;g
last:cour	a87]
last:courant	5;Ng
last:courrier	;T[G
last:court	aA9O
last:cover	2=7r
last:cr	:CgC
last:credit	=/7o
last:creditcard	MF^=
last:creditfactuur	=i>7
last:crediti	@?aK
last:creditnota	;u".
last:credito	8nOB
last:creditore	@VVK
last:crou	E:f=
last:crèche	a<=M
last:crédit	:cWI
last:crédito	Gr+9
last:ct	?IHa
last:cta	;?Ad
last:cuota	C<WX
last:cupón	?HcH
last:current	DDFa
last:custom	;34o
last:customer	a*CQ
last:cvf	DBIa
last:d	079u
last:d'annulation	=;h<
last:d'avoir	:n30
last:d'essai	Aj=2
last:d'habitude	ZI?R
last:d'honorair	W>?^
last:d'imposition	74l6
last:d'imposta	P<g2
last:d'octobre	@EYQ
last:d'échantillon	3>8k
last:d'échéance	/.U]
last:da	C>8i
last:daarna	@E@d
last:dag	?K]K
last:dagen	0DLd
last:dagteken	D@Af
last:dal	<@Bd
last:dank	Y6Y0
last:data	;?Oa
last:date	L6Bh
last:datum	;7X]
last:day	0F@q
last:days	7SIV
last:dd	cBT7
last:de	K=?b
last:debit	p8"[
last:debito	aC9W
last:debt	>;>h
last:dec	1E>u
last:december	U0-]
last:deckung	W@PI
last:declin	%5kE
last:deduction	5D=i
last:deel	:<M^
last:del	941s
last:delivery	ND:b
last:dell'assicurato	7C[Q
last:dell'assistito	:IcE
last:dell'inquilino	7Ef<
last:dell'ospite	3Dk9
last:dell'ufficio	>aT;
last:deltour	cCAG
last:delà	HHDa
last:demand	)CYQ
last:demande	>CJ^
last:demandé	Ve;6
last:demeure	8:d>
last:demora	EH=c
last:denegada	.6u/
last:denuncia	FF=b
last:deposit	Y9+c
last:dept	C?Ea
last:description	A>Bf
last:descuento	;KWM
last:desk	&=^S
last:dessou	C5_K
last:dessu	@F?c
last:destinatario	J8a=
last:destroy	DeB8
last:detail	?A?f
last:dette	<^EM
last:deuda	-Ta>
last:devolución	F6)u
last:devuelto	3%[U
last:deze	GAc?
last:dgn	cKI;
last:dh	;C>h
last:dic	AHCc
last:dicembre	88<n
last:diciembre	:@Gd
last:difference	<@YX
last:diffida	DDAa
last:différence	B>O^
last:digital	JLd<
last:direct	b?J@
last:directement	jG<>
last:directly	r@05
last:direkt	eM7I
last:diretto	X49P
last:discapacidad	E[S>
last:disguido	Hb>@
last:disponible	IL5c
last:disposal	CAFb
last:disregard	Ai1R
last:dm	A[X?
last:do	C?=g
last:document	9hQ0
last:documento	K5WW
last:doganale	IaB@
last:domiciliación	=.7o
last:domiciliada	gKA5
last:domiciliado	|)?"
last:domiciliar	C:j:
last:domiciliata	l2O&
last:domiciliation	W=>Z
last:domicilié	F6cL
last:domiciliër	r?3<
last:don't	bI;U
last:done	d?7D
last:donné	8G=g
last:door	EFBa
last:doorgehaald	3x3)
last:dorthin	@AXO
last:dossier	9PA_
last:douane	Ad?B
last:dovuta	2]GQ
last:dovute	JCb?
last:dr	)28}
last:drinkwater	@<ZX
last:droit	GDr-
last:dropp	EV?R
last:du	2J]X
last:due	"SSV
last:dues	_F?K
last:duplicidad	Ic@B
last:durchgeführt	_BJ6
last:durée	=?]S
last:débité	>a];
last:débitée	@8i7
last:déc	ACMd
last:décembre	T;6e
last:déduit	I=US
last:département	aF?D
last:déplacement	S:D[
last:détruire	Fe>>
last:día	8YCV
last:días	BDaH
last:dû	"*@v
last:e	C6Nc
last:each	.9ZO
last:efectivo	T1[B
last:efecto	=n>:
last:effectuer	eG,M
last:effetto	@h<8
last:eigenaar	V<;a
last:ein	U2HX
last:einbehalten	k@98
last:eindafreken	.2w*
last:eingegangen	O4VP
last:eingeht	;:_O
last:eingelangt	=8Za
last:eingezogen	iDJ,
last:einkommensteuer	D@Dc
last:einschreiben	?>Ae
last:einzahlungsschein	GZ;b
last:einziehungsauftrag	mE5/
last:einzuzahlen	9YSD
last:einzuziehen	UHX9
last:el	??;e
last:electricity	@@Df
last:electrónica	A=<e
last:elektriciteit	@@>e
last:elektrizitätsabgabe	@>Be
last:elettronico	[A=T
last:eliminata	:k87
last:els	^GW6
last:eltern	@CCb
last:email	DCCb
last:emessa	FT@S
last:emil	A>Ff
last:emisión	AACc
last:emitida	@;Fe
last:employeur	TER?
last:empresa	o:&J
last:encaissement	5@n:
last:encaissé	T<e-
last:encaissée	['_5
last:enclos	I?;b
last:endbetrag	:0cR
last:ene	;IJf
last:energie	A>T^
last:energiebelast	@="x
last:energy	><>i
last:enfant	Ga<D
last:enregistré	9=aF
last:enregistrée	iG7E
last:enroll	5ANY
last:ensuite	BKaK
last:entfällt	Hp8*
last:enthalten	Q3WQ
last:entidad	UC>]
last:entnommen	q4,3
last:entrate	:HcL
last:entregada	cD9J
last:entrichten	9EdE
last:entrichtet	e>7J
last:entro	L8#{
last:envelope	@B?c
last:er	:JNh
last:erfolgt	oI1<
last:erforderlich	aRI1
last:erhalten	a7BI
last:erhoben	Ka.Y
last:erlassen	1~0%
last:erledigt	[i/1
last:erloschen	.6o6
last:erreur	Kb?B
last:error	6d-N
last:errore	?Hc5
last:ersetzt	4BbT
last:erstattet	;;^K
last:escrow	YC=Z
last:esigibile	=%~+
last:especial	FL[<
last:esta	>dH7
last:estado	N;5b
last:estimada	F@6l
last:estinto	=aCA
last:eur	6NZR
last:euro	+(][
last:even	DD=e
last:examen	?7aF
last:example	89:m
last:excus	Bh96
last:executor	A?aE
last:exemption	D@@d
last:exigible	"Qw"
last:expediente	LI=c
last:expir	6@R^
last:expirée	7<m5
last:extra	ED9h
last:extraction	JEJa
last:f	78+x
last:facsimile	7r6.
last:factura	M;]J
last:facturado	;CEa
last:facturatie	H^?H
last:facturé	5YZE
last:facturée	2Jj%
last:factuur	=DaF
last:factuurdatum	TC<Z
last:fahrt	EF<c
last:fam	99=l
last:famiglia	<DcF
last:familia	*Yg2
last:family	;CWY
last:fattura	C,Ra
last:faveur	@8^J
last:favor	g8"l
last:feb	U=6W
last:febbraio	aF@C
last:februar	^I?G
last:februari	h4S8
last:february	T39Y
last:fecha	?BEa
last:fee	G->o
last:fees	,L0l
last:fehlgeschlagen	';x8
last:fehlt	0:q5
last:festgesetzt	D9]T
last:festsetzung	A=Dd
last:feststellen	8BaP
last:fianza	^<6P
last:fidélité	>?De
last:fijo	=7>f
last:file	?MQU
last:fils	9BAg
last:final	4G_X
last:finance	?A=f
last:finanziario	?C@b
last:fine	86Y_
last:firma	;Ad@
last:firme	=Ge<
last:first	8DKa
last:fiscale	H>_L
last:fiscali	;/q<
last:fissa	@A?c
last:fitt	@a:R
last:flat	D@Ha
last:fois	.BXc
last:folgt	FcD8
last:follow	Ab:K
last:foncière	;ZAN
last:fond	@9e<
last:fondi	A?h7
last:fondo	A;p/
last:for	=CWU
last:forderung	@eM5
last:forderungen	_9S1
last:forderungsmanagement	A?Bd
last:forfait	;@8l
last:forfaitaire	AC=f
last:forgiven	Ag<?
last:form	@HLY
last:forma	DaP7
last:fornitura	F@Ae
last:forward	<A1m
last:frai	9NDa
last:franchise	U?,i
last:frau	FDHb
last:free	F=8g
last:freigabe	<Cc@
last:friday	ACl:
last:frist	DHAd
last:from	R>DR
last:full	fLI<
last:fund	8:7r
last:future	EI_?
last:fußzeile	H@?a
last:fälligkeit	(?<j
last:fälligkeiten	?CAa
last:fälligkeitstag	fB=;
last:février	h84A
last:g	CADa
last:gaan	CKb:
last:gal	FEHa
last:garage	Z<:X
last:garantie	FI0g
last:garantiebewij	R<9b
last:garantía	0[E[
last:garanzia	E's&
last:garden	GEHb
last:gardien	B9<g
last:gas	?0An
last:gast	.Dq9
last:gasto	.aSF
last:gate	JH>a
last:gb	AC@d
last:geannuleerd	5v-/
last:geboekt	bJG>
last:gebracht	-Zd-
last:gebühr	8T1b
last:gebühren	?@OY
last:gebührenbescheid	?2eA
last:gecrediteerd	8jJ3
last:gedeckt	>3bK
last:geen	o3.?
last:gegenstandslo	5tA>
last:gehaald	a@W4
last:geld	BBb?
last:geltend	>a7W
last:gelukt	U<DW
last:gelöscht	Eg7J
last:gemeente	NI>]
last:genehmigt	f@:>
last:genitori	Z8PH
last:gennaio	c2@L
last:genoegen	D@C_
last:geom	;?Bg
last:gepind	a>P7
last:gern	GdB=
last:gesamt	85<l
last:geschlossen	?8O]
last:geschrapt	<t*-
last:geschuldet	=V^9
last:geschäftsbedingungen	A@Bb
last:geseponeerd	<r;-
last:gesetzt	@VCV
last:gesloten	5q.:
last:gestellt	KXR9
last:gestopt	:]8Z
last:gestorneerd	;KW^
last:gestrichen	>d2G
last:getilgt	<B;f
last:geweigerd	">{7
last:gezahlt	[?PA
last:geïncasseerd	s./E
last:geïnd	l?5:
last:giné	_<<D
last:giorni	@BDe
last:girocard	HGe3
last:giugno	X_V1
last:gmbh	B@;i
last:go	BIAb
last:goff	C?Da
last:gracia	k<4?
last:grant	CFb?
last:grati	Dp15
last:gratuita	@k84
last:gratuito	I@C_
last:groet	;AAf
last:grundsteuer	EGaB
last:grundsteuerbescheid	?a>G
last:grüsse	DBDa
last:grüßen	>D@c
last:gst	CBEb
last:guarantee	=WY;
last:guard	FEFa
last:guardada	a@K9
last:guichet	@Eg<
last:gutgeschrieben	2k7<
last:gutschrift	Ge;8
last:général	]?9I
last:générale	@BDb
last:gültig	@d:I
last:h	DBJa
last:haben	D9dD
last:habitual	aDL;
last:halfjaar	OE@Z
last:hall	7;?l
last:hand	;WVJ
last:hasta	>C8j
last:hat	N9]H
last:hauptforderung	@<Fd
last:haus	:a@N
last:heat	BADa
last:hebben	BMFa
last:heeft	;ASY
last:held	0AhF
last:here	CM:a
last:herinner	77]K
last:heur	=5Ag
last:hinfällig	;_T<
last:hinterlegt	DHg8
last:hire	@DGb
last:hnos	@@Bc
last:hoa	BCCa
last:hochachtungsvoll	A?Cd
last:hoekstra	C?Dd
last:hogar	>BaK
last:home	U77a
last:hon	?;?i
last:honorair	*7?p
last:hoofdsom	B?<d
last:hoogachtend	@=Af
last:hora	M>TR
last:hospital	S7=a
last:hour	H57k
last:house	7b2H
last:hr	?@@e
last:hrs	5FDi
last:ht	==Pa
last:huis	.m0?
last:huissier	F?f8
last:huitaine	;Fg:
last:huur	9A_U
last:höhe	h84F
last:i	@=Ab
last:iban	T?l3
last:id	Q9AU
last:igual	A2l;
last:ihnen	<@M^
last:ii	7?Cj
last:il	62&{
last:impagada	2Bk=
last:impagado	,AQZ
last:impago	E<]R
last:impayé	25jA
last:impayée	9=aQ
last:imponibile	=;[Z
last:imponible	D@Fb
last:importe	**C~
last:importo	O"1w
last:impossible	4:o2
last:imposte	7AQ^
last:in	.NFh
last:inbegrepen	FEBa
last:inc	>@?g
last:incassata	k,5A
last:incasso	R13d
last:incassobureau	A=b?
last:incassokosten	/1k8
last:incl	:A>j
last:includ	;DO_
last:incluido	FJAa
last:incombe	?>j7
last:indicada	RK[=
last:indicata	9Fi=
last:indicato	cJ?C
last:info	Vb5:
last:informatie	d<7X
last:information	SM5]
last:informativo	aa04
last:informazione	V^??
last:ingebrekestell	D@Bc
last:ingehouden	SL>W
last:ingetrokken	+v90
last:ingezetenen	@>Af
last:ingiuntivo	B>XO
last:ingreso	d5;[
last:inh	A?Bb
last:inkl	B>:j
last:inmuebl	?FCa
last:inscripto	DGIa
last:insoluta	4:o4
last:insoluto	.<dP
last:installment	5H=m
last:instalment	-8]X
last:instead	7aGF
last:insuffisante	0Bo<
last:insuficiente	>B]H
last:insur	@BDa
last:insurance	1?Ih
last:insurer	IO_@
last:interes	>?>h
last:interesado	G@aB
last:interessi	@B:g
last:interest	BB3k
last:internet	@B;i
last:intero	KcS)
last:intervention	:=bS
last:intégral	iDT6
last:intérêt	A?>f
last:invoice	7>aU
last:invorder	9W;_
last:inès	C?Ha
last:io	LJ@a
last:irpf	UXD@
last:is	H1_I
last:ist	06Va
last:it	0hMM
last:itself	V>JS
last:iva	2Z.Z
last:j	-<:t
last:ja	g@1Q
last:jaar	<<@h
last:jaarafreken	9Y_8
last:jahr	?HOX
last:jahresbeitrag	@G:h
last:jahresbetrag	DF?d
last:jan	@@2m
last:januar	?FJd
last:januari	P53_
last:january	>YIW
last:janvier	aA2T
last:jeter	Ef8?
last:jobcenter	n724
last:joint	G5VS
last:jour	M=VQ
last:juillet	WJU>
last:juin	hC@A
last:juli	XC<S
last:july	a>])
last:jun	b=8J
last:june	N=WQ
last:juni	[YJ:
last:junio	SO@T
last:junior	;CFc
last:juzgado	bFK=
last:k	:8Am
last:kaart	J8:]
last:kapper	=>Af
last:karte	LDa:
last:kas	XDU>
last:kassa	VB_8
last:kasse	[8HM
last:kassel	EDEa
last:kassenwart	;?]X
last:kassenzeichen	B<Bg
last:kassiert	o@40
last:kaution	OE8]
last:kd	BFCa
last:keine	j:2I
last:keiner	n=14
last:kenntni	j>5@
last:kg	>@Ei
last:kl	BGHe
last:klant	,X_?
last:klantnummer	?CFa
last:km	BGHa
last:know	E@@b
last:konto	g=1J
last:kort	<Bj8
last:kosten	/N"p
last:kowalchuk	B=Cb
last:kr	:AEg
last:krankenkasse	]B6[
last:kunden	/@gQ
last:kundennummer	F@<d
last:kva	E>Ec
last:kw	CFCc
last:kwh	>E:r
last:kwijt	2lB1
last:kwijtgescholden	+},(
last:kümmern	VIU>
last:kündigen	C>Bc
last:kč	;FJi
last:l	P02j
last:l'amministratore	I@:b
last:l'année	@GBe
last:l'arrivée	QHW>
last:l'assicurazione	eJ><
last:l'assureur	?DN^
last:l'assuré	;EfB
last:l'ignorer	CQa7
last:l'importo	=dR2
last:l'incasso	>AF_
last:l'inscription	_EV6
last:l'échéance	t;2;
last:l'état	b@<C
last:la	Db:M
last:labor	@ECc
last:labour	>:Ci
last:lambert	ECAc
last:landlord	T@NO
last:lane	CFDc
last:larkmobile	A>Be
last:last	dA7H
last:lastschrift	l7?"
last:lastschrifteinzug	S4e.
last:lastschriftmandat	:?Qa
last:late	BG@a
last:latest	FKEa
last:lavoro	mA1E
last:le	"#Mw
last:left	U<ON
last:legale	HF<b
last:legali	LK>a
last:lei	,Pu'
last:leihinstrument	???f
last:les	_P6>
last:lesson	;=aW
last:letten	H_@C
last:letter	B;M_
last:lettera	>[MK
last:letting	C@Eb
last:lever	^C=K
last:levy	9CHf
last:library	?,>q
last:licence	G?G_
last:lift	C>Ad
last:ligne	>DJa
last:like	Ba<J
last:limit	G@Ca
last:linde	CCFa
last:lindenhof	ECHa
last:lindqvist	B=Ba
last:line	>B?e
last:link	6@bZ
last:liquidación	;.r/
last:liquidada	k<98
last:list	FF9g
last:litr	CGBe
last:liva	JHJa
last:livreur	^BS6
last:llav	4Mn;
last:llc	CDFa
last:llp	@?Cd
last:loan	@B@e
last:locale	CF=a
last:locataire	T@[:
last:lohn	3?YV
last:loon	NHa6
last:lost	GBEa
last:loyer	T>U@
last:ls	v7)1
last:lsv	aFCJ
last:ltd	N64j
last:luc	ECGa
last:luce	aD:Q
last:lugano	DCFa
last:luglio	?Ff?
last:lunch	C=Ff
last:luz	FB<d
last:légal	GJCa
last:línea	_?:M
last:m	8>6y
last:maand	BCAf
last:maanden	CG8i
last:maart	X]8D
last:machtig	i<6I
last:madame	CCDb
last:madre	e;9P
last:mag	B6<k
last:maggio	CeE@
last:mahngebühr	880q
last:mahnkosten	;C4k
last:mahnspesen	?C6h
last:mahnung	+&eB
last:mai	eN;:
last:mail	9<Ma
last:maintenance	BABa
last:maintenu	>(n:
last:maintenue	A:d>
last:mairie	L@KU
last:maison	E_E=
last:maken	U=IW
last:maladie	C@Ac
last:management	CCBa
last:manager	:M<_
last:mancante	<@i5
last:mandat	/?Na
last:mandate	gE<;
last:mano	;IVV
last:mar	GEBe
last:march	B8Mc
last:marchetti	ECFa
last:marisol	DBDa
last:marito	TD>U
last:mars	T]:K
last:martedì	GJ@_
last:marzo	S?ZH
last:material	@>:k
last:matin	a<8X
last:matter	?FCa
last:may	[cC5
last:mañana	FA=c
last:mc	BB?b
last:me	FBCc
last:medicare	6>Gc
last:medio	@C]Q
last:mee	/AnC
last:meer	>Y;a
last:meerpersoon	CDEa
last:mehr	Pl1M
last:mei	aO.E
last:melden	EGBa
last:member	Oa.L
last:membership	eV:5
last:memo	Gf@1
last:mensa	=B;f
last:mensualidad	3aT8
last:merce	C?Ce
last:merci	h,>I
last:mes	R<TL
last:mesi	;>1q
last:message	?=7i
last:meter	F?;e
last:method	c?1J
last:mevr	>:?h
last:middagtoezicht	DCEa
last:midi	HI>c
last:mieter	MA^7
last:min	2FEp
last:minorée	EB8f
last:mislukt	%:uH
last:mit	<>@g
last:mobile	O4=i
last:mois	R@OS
last:molestia	AcFO
last:monatlich	]HQ=
last:monsieur	C@Ce
last:montant	'"Tw
last:month	MN>a
last:mora	@79l
last:more	@KUT
last:morosità	DCa@
last:mota	VBU?
last:motor	<>Bf
last:motorrijtuigenbelast	;97i
last:mott	XBW2
last:motta	YHR>
last:ms	@CDc
last:much	VF<X
last:muestra	7t6+
last:mulhearne	DAEa
last:municipal	?LBb
last:muster	9q:/
last:musterrechnung	6q6/
last:mutua	a>LD
last:mutual	9EGh
last:mutuelle	G=<b
last:mw	J<=b
last:mwst	@>Bk
last:märz	>CaN
last:même	9Ak;
last:mínimo	AG<c
last:móvil	^??N
last:möglich	*4iM
last:n	%2ci
last:nachgesehen	?h>6
last:nachzahlung	]2/]
last:nada	qR40
last:name	B?@e
last:namur	a89M
last:nee	-@oH
last:need	o1-G
last:nein	+;s;
last:nessuno	dX>C
last:net	BG;f
last:netto	,1]M
last:neu	=@7g
last:niedergeschlagen	?l;3
last:niederschlagswasser	@DHa
last:niente	Ue:7
last:niet	lBH=
last:nietig	4q10
last:night	/8RZ
last:nihil	cv""
last:nil	kAM.
last:ninguno	_Y'(
last:no	"%[t
last:noch	@FDd
last:noche	GCd:
last:nodig	UO;V
last:nog	>Sj'
last:noi	d>5W
last:noleggio	]FK?
last:nom	CHk6
last:nome	;AeL
last:non	/=~"
last:none	e;H.
last:nord	G@F]
last:nota	T%l?
last:notanummer	DE@a
last:note	.CXR
last:noth	|5%2
last:notice	?"UZ
last:notifica	CE7h
last:notte	B?7h
last:nov	I??e
last:november	L@8a
last:noviembre	F<H_
last:now	6=De
last:nr	98:l
last:nsf	ECg5
last:nueva	?S7a
last:nuevo	4:iC
last:nuit	CE@c
last:nul	v;,+
last:nula	5t5+
last:nulfactuur	7p80
last:nulla	{3%;
last:nullo	7r50
last:number	:9T]
last:nummer	>7WX
last:nuovo	Jd;D
last:néant	]FP5
last:nécessaire	kE8;
last:nómina	j2P#
last:nötig	VO?T
last:o	DB@a
last:obermoser	]@BG
last:objet	<n:5
last:obra	8C[[
last:ocmw	lB:1
last:october	OA9a
last:octubre	gI@:
last:of	9C:k
last:off	"Z^I
last:offen	8;Rb
last:offence	BB<c
last:offert	;f<;
last:offerte	=o*5
last:office	-@>x
last:oficina	6=eK
last:oficio	HdAG
last:oktober	b@FH
last:omaggio	8l76
last:ombudsman	MN@a
last:on	k?"V
last:onbetaald	74k=
last:once	IGAb
last:one	8_QF
last:ongeldig	6s7-
last:online	F?Ha
last:only	Wf"D
last:onorario	a<>S
last:ons	hJ=B
last:ontlenen	Kd@;
last:ontoereikend	;:l:
last:ontvangen	_8>P
last:oosterwaard	aH<F
last:op	1):s
last:opdracht	bCAD
last:opeisbaar	>@YR
last:open	C,_Q
last:openstaand	65PZ
last:opgehaald	D>Fb
last:oplever	?KaB
last:opnieuw	9EaR
last:option	?CCd
last:opzeggen	F?LZ
last:opzegtermijn	aA<L
last:order	[55R
last:ordinaria	>@?h
last:ordre	aD7F
last:ore	FDIb
last:original	=S2h
last:ort	L=7e
last:orthodontic	8>Ah
last:other	>CBf
last:otra	Dc<H
last:ottobre	YBX?
last:oui	jH;<
last:out	432v
last:outstand	#4[V
last:ouvert	IEAa
last:over	U9^B
last:overboek	=Io0
last:overdue	,,hC
last:overgemaakt	l@@*
last:overleaf	:;aJ
last:overschrijv	3?NZ
last:overschrijven	a:O-
last:overschrijvingsopdracht	B@Cb
last:overzicht	]@LF
last:owe	,74s
last:owed	=@;f
last:owing	5R<f
last:p	<ABe
last:pac	gD=8
last:pace	GZX7
last:paciente	"NS_
last:paga	TW"^
last:pagada	V4a?
last:pagado	]2T=
last:pagamento	2M^H
last:pagar	BW9g
last:pagare	:bTI
last:pagarla	?i9=
last:pagarlo	/Zh/
last:pagata	^Q>J
last:pagato	YCX8
last:page	CABb
last:pagopa	7GgH
last:paid	H1B_
last:paiement	8OEa
last:papier	<9-n
last:parcella	0.n7
last:parcialmente	KHa?
last:parent	D7R^
last:pari	gC?9
last:park	;BEi
last:parkeerbelast	:"?|
last:part	S65g
last:parte	K:_B
last:pas	>GA_
last:patiënt	2XJW
last:pauline	jC85
last:pauschal	CEJa
last:payable	*IWY
last:payer	"NFo
last:payeur	[]D<
last:paying	?IdF
last:payment	>DKa
last:paypal	zC3&
last:payroll	TF>U
last:payé	]:0I
last:payée	dA:N
last:paziente	Z2CX
last:penalty	<?Eh
last:pendient	d*M=
last:pendiente	"5[a
last:penney	JKKa
last:penningmeester	6=T]
last:pension	^@HF
last:pensione	fA9?
last:pensión	^=8R
last:period	<@Af
last:periode	BABd
last:periodo	)H^K
last:permanente	g60G
last:perrin	CEDa
last:person	EGAa
last:persona	EK=d
last:pervenuto	T;a6
last:phone	CB5k
last:physiotherapy	A?Cd
last:piano	7=VY
last:pianol	,?Eq
last:pin	VAU=
last:pintura	F?;d
last:plan	?6aI
last:planilla	g>9;
last:plaza	?=YV
last:plazo	8<Na
last:please	9::o
last:plinara	DBDa
last:plus	H?<b
last:pm	BGHd
last:point	<FDd
last:poli	D@K[
last:policy	B<ZQ
last:polizza	W=WD
last:port	=B@d
last:porta	19XV
last:portal	3BaO
last:portion	B@8h
last:porto	>AEf
last:pos	[@7N
last:posizione	5<bK
last:post	GF>c
last:posta	@E[O
last:postale	AJn,
last:poste	@Dj2
last:posten	0;_I
last:postma	CAEb
last:power	A<Bf
last:pratica	BU?W
last:praxi	<Hi8
last:precedente	E.G_
last:precetto	EG?d
last:precio	?=<g
last:prelevato	IH]>
last:premie	79@g
last:premio	JEg6
last:premium	96;k
last:prenotazione	a@P:
last:prepagato	aH@G
last:prescripción	1^@T
last:presente	<9=l
last:prestazione	5<^S
last:previo	=@e>
last:price	7;7l
last:prima	Ac1V
last:principal	<?@e
last:priv	@>Ca
last:process	AX?Z
last:proforma	1qJ&
last:program	BbP8
last:property	?@@f
last:propietario	DaX8
last:proprietario	J<_:
last:propriétaire	<]@V
last:prova	Gj@0
last:provider	fF;<
last:provision	9>V_
last:pruett	dD>D
last:précédent	@88i
last:précédente	9BRZ
last:prélevée	bM>B
last:prélèvement	M6>a
last:présente	>FaJ
last:public	eE(U
last:pueda	KFb8
last:purchas	:>?k
last:pure	FaDA
last:purpos	D?^N
last:période	=NF]
last:périscolaire	:l35
last:póliza	W:ML
last:público	F@>c
last:qty	@?Be
last:quartal	<F@f
last:quarter	R2PX
last:questa	A8u%
last:quietanza	N4g0
last:quietanzata	y:0)
last:quietanzato	p46/
last:quillamar	ZCU@
last:quitt	eBC9
last:quittance	h3QZ
last:quitte	[W:;
last:quittung	CDh:
last:quota	1TK[
last:québec	=AEe
last:r	*7>t
last:rag	;;?k
last:rappel	5-aF
last:rata	B5Ca
last:rate	81Lh
last:rawcliffe	DD?c
last:ray	BCFb
last:rd	4DFn
last:read	>=Hg
last:real	DQ:b
last:rebate	A?;e
last:recargo	<TKQ
last:receipt	X8^D
last:receiv	D>3i
last:recepción	^?LD
last:reception	<?WV
last:rechazada	7=r"
last:rechnung	<LXK
last:rechnungen	;?l5
last:rechnungsbetrag	Z51f
last:rechnungsdatum	SA<Y
last:rechnungsstorno	7r3,
last:rechtsbehelfsbelehrung	B@Cb
last:rechtstreek	eA=@
last:reclamación	[X>?
last:record	HRY?
last:recouvrement	(TZJ
last:recoveri	B?Da
last:ref	4>=j
last:refund	@@Ga
last:refus	8GR]
last:refuse	<@Af
last:refusée	"4y<
last:regalo	@fI4
last:regard	C;I^
last:register	GF?_
last:registrada	fL;E
last:registrata	_F>G
last:regola	m<>.
last:regolari	FJ?b
last:rehm	h=6A
last:rejeté	2AS]
last:rejetée	H?d;
last:rekeningen	X8].
last:relance	5,k9
last:remain	a&RE
last:remboursera	6Lk@
last:remboursé	H<o0
last:remi	AdS2
last:reminder	08VO
last:remit	aIQ,
last:remittance	ZCZ7
last:remov	FW8[
last:render	Ba=P
last:renewal	6>Ef
last:rent	U@JS
last:renta	<?aP
last:rental	9HU[
last:rente	CH9j
last:repartidor	j;>0
last:replac	@A>e
last:request	2>m<
last:requir	]^8F
last:reserva	@6eO
last:reservar	VER;
last:reservefond	B<Bg
last:residuo	9;/l
last:respinta	B:g=
last:responsibility	3>Ck
last:rest	7>He
last:resta	>8K^
last:restbetrag	2S(i
last:reste	4DYZ
last:resto	?EaP
last:restzahlung	:@?h
last:retainer	YA2]
last:retard	GC>c
last:retirada	GeB;
last:retirado	7a5I
last:retro	;DP^
last:retta	<8aP
last:return	=P2h
last:revers	=h0:
last:reverse	7FaQ
last:revient	@MbE
last:revisión	0a<O
last:revocato	09j;
last:ricevuta	O<;c
last:ricevuto	):gV
last:richiamo	;AX[
last:richiesta	:IST
last:richiesto	Wb?"
last:ricordo	=fB6
last:ricorso	>a6J
last:rid	Y=Z0
last:rien	uA,9
last:rifiutata	08l8
last:rifiutato	%@z@
last:rimborsa	?KXS
last:rioolheff	=ADd
last:riscaldamento	@C<e
last:riscossione	HCBa
last:riscosso	aS-U
last:rise	BGIa
last:risico	S8MR
last:ritirata	<l83
last:riuscito	^AK3
last:road	DCCb
last:roof	DAEb
last:room	CEEa
last:rosario	>@Ae
last:rs	EDHc
last:rubinetto	8BFg
last:run	XH?S
last:règlement	]/e8
last:réception	F<^K
last:réclamé	2a;K
last:réclamée	Fd9?
last:régler	@XBW
last:réglé	FA"g
last:réglée	N>:W
last:réparation	[@4S
last:réservation	ZHM>
last:résiduell	?EGa
last:rückseite	S=DU
last:rückstand	GCaC
last:s	5BCl
last:sa	@BBb
last:salaire	T>JQ
last:salari	aA@P
last:saldada	o?/5
last:saldare	1;fA
last:saldata	d7N4
last:saldato	cAR2
last:saldo	"%A|
last:saluti	R99^
last:samen	>@Fe
last:sample	?hB7
last:sanción	;aS2
last:sarl	GH0o
last:scadenza	Z61h
last:scaduta	25r0
last:scadute	JEbB
last:scannen	6CXQ
last:schedul	3Ko:
last:scheme	9a?O
last:schlussrechnung	98f;
last:school	4:8q
last:schors	HMc<
last:schreiben	=Q<^
last:schrijven	T?]8
last:schuldig	c67N
last:scolaire	BDBc
last:scolastica	>A@d
last:scolastico	@DXT
last:scout	>EGc
last:sdd	y:@*
last:season	ABBe
last:secretary	B?Cc
last:secretaría	;@dK
last:secrétariat	FDCa
last:section	>>Cb
last:sede	>IdK
last:segreteria	5<Ka
last:segundo	3Fm@
last:seguro	N]1P
last:sein	6>Mg
last:sekretariat	@?^P
last:selbst	GKbC
last:selbstbeteiligung	^>.Z
last:selbstzahler	-/~%
last:semestre	cE=A
last:sempre	W?;T
last:sepa	l?A<
last:separately	66R]
last:september	a]L7
last:septembre	9>hC
last:septiembre	dN;H
last:servic	B<Ac
last:service	+5Mi
last:servicekosten	7U8a
last:servicio	D9WU
last:settl	G>YV
last:settle	HEa>
last:sewer	ECDa
last:sewerage	A@<f
last:share	0ACl
last:short	?IZP
last:show	H9[T
last:shown	ACl8
last:sie	W>b)
last:siempre	g@?J
last:sig	<9@h
last:sign	MK>a
last:signature	1=9l
last:signer	ALc?
last:signora	?CC_
last:sigue	CC?a
last:siguiente	DBd>
last:simile	>n>3
last:sincerely	AABc
last:sind	9<eG
last:siniestro	>KR[
last:sister	EHEa
last:site	;AbO
last:skonto	>E^F
last:slip	:II^
last:smc	DGJa
last:smt	CABa
last:so	HGCa
last:social	dA3W
last:sociale	_:=S
last:società	cJ?@
last:sofort	HBa;
last:soin	A?TX
last:soir	ADGd
last:solde	*"2|
last:soldé	e7Q8
last:solicitor	<AJ]
last:solicitud	V<a2
last:solidaritätszuschlag	B@Dc
last:solito	bHB>
last:sollecito	-2YP
last:solo	a95[
last:sommatie	11g<
last:somme	1L]Q
last:son	=BAe
last:sons	DAEa
last:sospesa	<GK]
last:sospeso	_0a/
last:souffrance	BFaG
last:sparen	@GQR
last:specimen	;p:0
last:spese	N5Ga
last:spesen	BC;f
last:sportello	a?V8
last:spring	=;?j
last:spätesten	?E:g
last:spécimen	6x4)
last:square	_@@G
last:sr	>;>i
last:sra	;8;n
last:srl	Y?8W
last:ssn	aD6K
last:st	Q<4g
last:staan	44[Q
last:staat	bB5I
last:staff	?CDa
last:stamp	@E_N
last:stampa	I_D=
last:stand	16mE
last:statement	G4Ha
last:statt	>C<f
last:statu	8.-u
last:stay	VB@U
last:std	CBIb
last:steueramt	?>Ag
last:stimata	BGKb
last:stipendio	m</6
last:stornata	<q73
last:storniert	2}(H
last:storno	Gm2A
last:stornorechnung	Ig@@
last:storten	97n4
last:strada	G>>a
last:straight	^H@I
last:stralciato	Ae3>
last:strom	:E=h
last:stroom	?CEa
last:student	@DWT
last:studio	[c,>
last:stück	EHIa
last:sua	QCW>
last:subito	==cI
last:sue	I^F@
last:suite	Fe5E
last:sum	<<YX
last:summe	74Al
last:summer	D@Be
last:supplément	;BWa
last:supprimée	9p30
last:sur	8:@j
last:surcharge	>>8h
last:surtaxé	KB>_
last:séjour	9=aV
last:sì	aC3U
last:t	>:>g
last:ta	?BCa
last:tag	6F:j
last:tage	YD,Z
last:tagen	YDq(
last:taken	6aV;
last:taller	aF7Y
last:tanguy	TG@X
last:tard	FJ>g
last:tardar	;LEe
last:tarde	@FDc
last:tarifa	Aa<E
last:tariff	ICBd
last:tarjeta	L7c%
last:tassa	H[J>
last:tax	-I*q
last:taxe	C>;h
last:team	C?Ca
last:tegen	?H>d
last:tego	[@0]
last:teil	S:LP
last:telepas	m@5>
last:temp	J:aI
last:tenant	BIBb
last:tercero	B>SY
last:term	>>.q
last:termijn	57Xg
last:termijnen	0?Nd
last:termin	9:aQ
last:terpstra	D@F_
last:terug	?9bH
last:teruggeboekt	1>oA
last:terugsturen	EEb>
last:tesoriere	6aZ>
last:th	iA3A
last:than	=E>j
last:thank	C>aO
last:that	LE<d
last:them	CD<c
last:themselv	:A^K
last:then	9FJb
last:this	Z=[;
last:ti	WFP?
last:ticket	d#4V
last:tienda	9<@h
last:tier	<H?e
last:tijd	@LKX
last:tilleul	CH>d
last:time	'-Yb
last:tip	CJd>
last:titular	89Kg
last:tjeerd	JE^=
last:tl	@ILc
last:today	<>iD
last:together	<BDe
last:tom	YB@P
last:totaal	%02~
last:total	1@Bt
last:totale	+W)b
last:totalidad	g,PD
last:totalité	JfK+
last:tour	CACb
last:tout	f=;@
last:tps	@AEd
last:trabajo	Z4TI
last:tracciabile	@DJZ
last:tragen	2>bI
last:train	?a8D
last:traitement	Z=<O
last:transferencia	7:Lc
last:trasporto	BCBa
last:travaux	>T<Z
last:treasurer	:,Wb
last:treatment	>9>i
last:treviso	@>Be
last:tributi	@CaW
last:trimestre	IA=c
last:trip	@;Dg
last:trotzdem	FIAa
last:trust	N?TS
last:tráfico	@9XX
last:trésorier	3bR?
last:ttc	38@m
last:tuition	1>6s
last:tun	qC50
last:tvq	?@Cd
last:twice	RU?U
last:ueberweisen	_=a6
last:uhr	MC8^
last:uit	a==[
last:uiterlijk	Q?9W
last:uitgevoerd	:a6M
last:uitker	dE^/
last:umseitig	>Ed>
last:unbezahlt	40w)
last:ungültig	7fZ0
last:uniquement	GdH;
last:unit	FEEb
last:unpaid	0.pA
last:uns	V;KP
last:unten	:<cN
last:unterlagen	7i:=
last:unterschrift	]E2[
last:up	R[-Y
last:us	J>=e
last:use	QC>]
last:used	<:.s
last:ust	ABAf
last:usted	F7_L
last:usual	aG=K
last:usuario	>@aG
last:uur	50>w
last:v	V'.i
last:valable	=Ra?
last:valeur	KaE?
last:valida	AW^1
last:valido	?cAS
last:validé	II?[
last:valle	FEDb
last:valor	9Z?R
last:value	;[<M
last:valve	>DHd
last:van	5;8k
last:vat	6?@{
last:vecino	K5Ba
last:vehicle	>BaM
last:vence	C>8e
last:vencido	21^Q
last:vencimiento	Q6"z
last:venerdì	GIj6
last:ventanilla	Z7LH
last:veranlassen	gF:?
last:verbrauch	;B@h
last:verbruik	;BAe
last:verde	>AaI
last:vereffend	p731
last:vereffenen	=;k4
last:vereist	BDgE
last:vergo	h@7>
last:vergoedt	?@Ga
last:verlangen	C9i;
last:verleend	B^Q8
last:verlopen	6<i@
last:verlängert	:A>h
last:vermelden	GD;e
last:vernichten	=aL6
last:vernietigd	Dj76
last:verrechnet	a5JG
last:verrekend	>@bK
last:versamento	]=KJ
last:versandt	@aY5
last:versare	RS1^
last:versate	a]=6
last:versati	h>(Q
last:versato	O<GY
last:verschil	CKbA
last:verschuldigd	4aa2
last:versement	F<Ma
last:verser	OXZ"
last:versicherer	fF@9
last:versichert	DF@b
last:versicherung	E@<c
last:verso	3@Z]
last:verstrekt	?_L<
last:verstuurd	:I_B
last:vervaldag	88>k
last:vervaldatum	>9.p
last:vervallen	9~>"
last:vervalt	:n#L
last:verven	[C^7
last:verwacht	?a=J
last:verwarnungsgeld	BCAa
last:verwenden	]N?;
last:verwerkt	HFc>
last:verzekeraar	&]^N
last:verzendkosten	EB4h
last:verzichtet	Al35
last:verzonden	Dc7G
last:vets	@>?f
last:via	CY@T
last:vic	ABGc
last:vidange	<FJe
last:virtuale	JH"{
last:visa	aC7M
last:visit	]H(Z
last:visita	15^Z
last:void	4u"2
last:voldaan	n8L"
last:voldoen	9;Me
last:volgt	:hC6
last:vollständig	j;99
last:volte	@O<b
last:voor	@F9h
last:voorbeeld	4u5+
last:voorbeeldfactuur	9m;3
last:voorbeeldnota	7r9.
last:voorrijkosten	B>Hd
last:voorschot	8@6k
last:vor	]5GQ
last:vorauszahlung	@?=f
last:vorauszahlungen	9<4m
last:vorhanden	>FQU
last:vorlegen	EDi5
last:vorliegt	FJi3
last:voucher	;A5i
last:vous	K0UW
last:vrijdag	CGAa
last:vroom	CBFa
last:vvg	DGAa
last:vóór	F@;h
last:w	<?Ff
last:waarborgsom	X9R8
last:waarde	=jB5
last:wage	U8PP
last:waiv	6d@I
last:war	A<;h
last:warn	==8g
last:warrant	HF@^
last:warranty	<p:/
last:waste	FCBb
last:wastewater	ABEb
last:water	5;<v
last:way	8WOQ
last:web	WGa<
last:website	@DWS
last:wechseln	??]J
last:week	9EXQ
last:weg	Ap4;
last:weggooien	DfJ/
last:wegwerfen	Ah?8
last:weiter	<7[V
last:wel	<CQa
last:well	4@Ak
last:werden	+:jM
last:werkdagen	AD>d
last:werkgever	o?-9
last:wert	Ih?5
last:wessl	WHU?
last:weten	GE>a
last:when	DA<e
last:whitlock	ECCa
last:will	@KRa
last:winterthur	BCEc
last:wir	=hU-
last:wit	TA@X
last:withdrawn	2qH.
last:wohnfläche	@@Bc
last:work	C;Ag
last:wurde	?Di<
last:x	CDCb
last:xxx	AEIb
last:y	nB)M
last:year	@6Bn
last:yes	eJ4W
last:yet	6TNW
last:you	U.F_
last:your	9BZX
last:yourself	>EH^
last:zahlbetrag	#Tk<
last:zahlen	7IBf
last:zahlschein	(;ZW
last:zahlscheingebühr	CId;
last:zahlteil	?A;e
last:zahlung	+KVY
last:zahlungsaufforderung	0hc'
last:zahlungseingang	6=PZ
last:zahlungserinnerung	87bB
last:zahlungsfrist	=BAb
last:zahlungspflicht	:n8?
last:zahlungsrückstand	HCd<
last:zahlungsweise	L>4[
last:zahlungsziel	:C:h
last:zeitraum	>FE_
last:zelf	%?dS
last:zero	sRL"
last:ziekenfond	,9Tj
last:zien	[8_3
last:zijn	:BU^
last:zn	?<Af
last:zoll	Eb?@
last:zollzwecke	Ca>A
last:zone	CFCa
last:zorgkosten	ES[7
last:zorgverzekeraar	K<RS
last:zu	O9MZ
last:zugestellt	TAZ=
last:zulässig	?;_U
last:zurück	3]MJ
last:zurückgegeben	5@U[
last:zurückgenommen	Ae=9
last:zurückgezogen	9m:-
last:zusammen	6AHe
last:zwolle	CAFc
last:º	W@CN
last:échéance	O5"y
last:énergie	:>>h
last:íntegra	J@@]
last:ögk	Y9S9
last:übernommen	a4Z@
last:überweisung	%:Na
laste	R.DY
laste _ de	a>U8
laste _ het	aB=C
laste _ uw	bJG>
laste van	a3HM
laste van de	a>U8
laste van het	aB=C
laste van uw	bJG>
lasten	I5_H
lasten :	FHa@
lasten : chf	FHa@
lasten _ chf	FHa@
lastschrift	a2a.
lastschrift :	ZCV-
lastschrift _ #	T7LL
lastschrift _ ihrem	bO@L
lastschrift _ von	:GYW
lastschrift _ wir	NJf2
lastschrift _ zum	jK=6
lastschrift ein	SI=Z
lastschrift eingezogen	bGEH
lastschrift mandat	eI?;
lastschrift reichen	XLX?
lastschrift reichen wir	XLX?
lastschrift vom	0ES]
lastschrift vom #	3FN^
lastschrift von	bO@L
lastschrift von ihrem	bO@L
lastschrift wurde	:DVV
lastschrift wurde von	@Hf;
lastschrifteinzug	o2P'
lastschriftkunden	;Fl7
lastschriftmandat	+8Xa
lastschriftmandat :	=CWQ
lastschriftmandat : liegt	TJi+
lastschriftmandat _ bitte	LIi8
lastschriftmandat _ haben	aM?P
lastschriftmandat _ liegt	TJi+
lastschriftmandat _ sie	6Gm5
lastschriftmandat erteilt	ZI<X
lastschriftmandat erteilt haben	aM?P
lastschriftmandat liegt	BKDa
lastschriftmandat vor bitte	MNa?
lastschriftverfahren	M?g.
lastschriftverfahren !	DGa?
lastschriftverfahren _ der	GF_>
lastschriftverfahren teil	^@Q2
lastschriftzahler	b1K&
lastschriftzahler :	FA_7
late	.FPe
late _ #	8=aJ
late _ attract	KL=d
late _ brengen	FL3j
late _ charge	@.kF
late _ fee	H?[J
late _ is	KJ:e
late _ of	Fa.P
late _ pre	[JR?
late _ rekenen	FKh9
late _ waiv	F-q3
late _ warn	OO>b
late _ ¤	87k8
late betal brengen	FL3j
late betal is	KJ:e
late betal rekenen	FKh9
late cancellation	F8h=
late cancellation fee	J?UQ
late charg	2H+v
late charge	D>8f
late collection	BL9h
late fee	<YXE
late fee of	Gb5G
late fee waiv	F-q3
late fees	77gB
late fees ¤	87m3
late mother's	VXP=
late mother's pre	[JR?
late payment	<-Kg
late payment attract	NN>b
late payment charge	@.kF
late payment warn	OO>b
laten	DBdD
later	MD5i
later _ #	LI>a
later _ the	HIi5
later than	SF9]
later than #	LI>a
latest	CI?k
laufzeitende	H>e=
laut	N3WV
laut _ :	>BMa
laut agb	CBb4
lavori	4TWP
lavoro	Uh2A
lavoro eseguito	79Jm
lavoro non	Jg@3
law	=C>i
layout	@bA@
lcr	GEk5
ld	DEHa
le # #	R^N@
le # août	UA_4
le # autr	DNb?
le # avril	g>6@
le # comme	cH>C
le # de	NLa=
le # du	[HR5
le # décembre	CJ@i
le # février	^;<R
le # janvier	NC:e
le # juin	m@<=
le # mai	RSV7
le # novembre	5][B
le :	ZM6N
le : #	ZM9L
le _ !	<EeE
le _ :	07Mf
le _ addebitato	ZZ>H
le _ al	gH=;
le _ août	UA_4
le _ automatique	>FaI
le _ autr	DNb?
le _ avec	JHaA
le _ avis	V:f0
le _ avril	g>6@
le _ c'est	8gDD
le _ cada	aLC@
le _ cadeau	aCR9
le _ ci	TC?a
le _ comme	cH>C
le _ condominiali	W@T:
le _ condonado	9iB6
le _ de	^0UG
le _ devient	JCa@
le _ di	VaA=
le _ directement	RJX?
le _ doit	BIaC
le _ du	I6YP
le _ décembre	CJ@i
le _ définitif	8:g@
le _ el	GNd7
le _ en	F@XP
le _ est	:6aV
le _ este	Z]>6
le _ et	BCFb
le _ famille	XL<[
le _ fr	hL>7
le _ février	^;<R
le _ il	<AOa
le _ janvier	NC:e
le _ joint	@FSW
le _ juin	m@<=
le _ la	Cb7Y
le _ las	KLq.
le _ mai	RSV7
le _ montant	HGaB
le _ même	JDd=
le _ n	HHd>
le _ n'a	6a_7
le _ n'est	ACi6
le _ n'intervient	AAd<
le _ nada	>e@?
le _ ne	CFe7
le _ non	IDg8
le _ novembre	5][B
le _ on	aHD>
le _ otra	Eh<3
le _ paie	WBV2
le _ par	<@Ia
le _ part	HG?b
le _ per	:@g<
le _ perçu	cB>>
le _ peut	KH;e
le _ por	aC4Z
le _ pour	:Cg;
le _ prend	fF>:
le _ prévoyance	SGX?
le _ public	BFEa
le _ que	>_4^
le _ qui	[D=S
le _ rejeté	cM?A
le _ renonce	?g<:
le _ restano	RC_@
le _ reste	Q:u%
le _ rien	SL@[
le _ risultano	i<;9
le _ règle	i<<8
le _ se	TL@X
le _ sepa	<DLZ
le _ si	NN;e
le _ su	Ca=R
le _ total	S@^7
le _ un	BE8k
le _ una	GaO8
le _ universitarie	RFa?
le _ veuillez	F@d:
le _ votre	=Og>
le _ vous	3fLE
le _ à	N<LW
le abbiamo	7fCF
le addebiteremo	ZKa:
le altre	?HaH
le bailleur	:j:8
le bailleur renonce	?g<:
le bollette	9>WW
le bon	]?T9
le bon cadeau	aCR9
le bonificamo	KNi5
le bonificamo el	KNi5
le bulletin	K:ZL
le bulletin de	F=YO
le cahier	>HPY
le cahier de	>HQW
le caissier	g@-@
le cargaremo	eN;F
le cargaremo #	eN;F
le cargará	CNaC
le carrossier	_FG>
le chantier	AdA9
le chiediamo	FE@d
le chèque	1EdI
le cliché	LI@a
le cliché peut	LI@a
le client	L@^F
le club	_@AJ
le cobrará	]ZD?
le code	<Ie<
le complément	THa<
le compte	M@HZ
le compte de	:E<f
le compte fr	hL>7
le condonamo	?TX?
le contrat	J=QW
le contrat prévoyance	SGX?
le coupon	>LUV
le cpas	g7I5
le cpas n'intervient	AAd<
le cpas prend	fF>:
le crédit	B@h9
le cse	[GQ=
le damo	NNaB
le dernier	[Ab4
le descontará	gJE;
le descontará de	gJE;
le descuenta	aCBB
le dossier	N9Ja
le dossier de	WBX7
le débit	6Dj@
le dépôt	h>O,
le dépôt de	lE>3
le enviaremo	7_O;
le exime	A=g;
le fatture	>J>h
le forfait	8Gj:
le forfait de	AHc=
le garage	fGM-
le garage directement	RJX?
le goff	A=Ad
le ha	5fCD
le ha condonado	=cJ8
le hemo	Pg.G
le hemo condonado	EaAB
le jour	PBaC
le jour de	@LUU
le jour du	]KW9
le jour même	JDd=
le lezioni	L&O]
le locataire	GKd>
le locataire :	GKd>
le loyer	S?_5
le loyer est	=Gk2
le lundi	BGBd
le mandamo	AbF;
le mandat	38^S
le mandiamo	L_=U
le mercredi	;CBf
le mois	BCm4
le montant	N4d7
le montant de	_I>Q
le montant total	S@^7
le nouveau montant	HGaB
le numéro	CF9f
le paga	g@=:
le paiement	<Xd=
le papa	eL?:
le papa de	eL?:
le pasaremo	m>=8
le pasaremo el	eD@@
le pasaremo la	dCG@
le patient	=Ah;
le pedimo	=d?<
le perdonamo	8gL9
le perdonamo la	9i@<
le portail	UK>Y
le portail famille	ZM@V
le premier	X?UE
le principal	=Tb/
le principal reste	K?cA
le prix	]?[8
le propriétaire	Ka:6
le prélèvement	E>cG
le prélèvement automatique	>FaI
le prélèvement rejeté	cM?A
le prélèvement à	]IK<
le présent	OHd/
le présent avis	V:f0
le queda	DKDa
le rate	dY:D
le recouvrement	GHd<
le remboursement	;FTU
le reste	>Hi=
le restituiamo	CMaK
le restituiamo il	CMaK
le rogamo	K3TZ
le rogamo que	EBJa
le règlement	JB;e
le samedi	C?>i
le saranno	[J^;
le sarà	J;h0
le service	?<Ce
le solde	[:QL
le solde de	kL5?
le solde devient	JCa@
le solde est	]HH@
le somme	EHc;
le spese	J]Y5
le spese condominiali	W@T:
le spese di	KdR2
le spese restano	EDaD
le syndic	Z>QI
le système	^M?S
le talon	@E6j
le talon ci	IN=c
le tasse	P?c8
le tasse universitarie	RFa?
le taux	GJCa
le tip	@Kc>
le toca	?Jf;
le toca a	EKa?
le trop	cB>>
le trop perçu	cB>>
le va	@UW9
le va a	@UW9
le verrà	Qe<@
le è	Ai:6
lea	@Ce=
lead	DCFc
leak	=Q>e
learn	=ACf
lease	DIBb
leaseauto	ZDR5
leasingfahrzeug	WGS?
leasingfahrzeug :	WGS?
least _ busines	IMc>
least three	IMc>
least three busines	IMc>
leav	TF9a
leav _ #	-@fR
leav _ account	YJ<O
leav _ bank	=J@f
leav noth	k@58
leav your	JH6_
leav your account	YJ<O
leav your bank	=J@f
leav ¤	3AgJ
leav ¤ #	3AgJ
leave	W=NM
leave _ account	XHZ9
leave _ bank	aNG@
leave it	UC8^
leave your	aIS7
leave your account	XHZ9
leave your bank	aNG@
leclerc	;<?j
lectura	,6aS
lectura _ :	=Ae@
lectura actual	ED1k
lectura anterior	II1o
lectura estimada	@2bD
lectura real	>>f?
leden	WGa0
leden zonder	HIi4
ledenvergader	9=Bh
ledenvergader is	BFCa
ledger	^b86
leed	BCFb
leeg	2Jn5
leergut	=:Na
leerlingenvervoer	aKL8
lees	97?h
leest	Qb>9
leest u	Qb>9
left	D9WZ
left #	<KBh
left _ #	;MGf
left _ pay	W?Z;
left _ you	?I?d
left for	?I?d
left for you	?I?d
left the	DJbB
left to	X?Y:
left to pay	W?Z;
left with	HDBa
legal	a>;X
legal _ cover	]FR7
legal expens	]FR7
legal expens cover	]FR7
legale	M9Cb
lege	L8MW
lege _ de	YGX0
lege aan	YGX0
lege aan de	YGX0
legen	HEf:
legen sie	HEf:
legge	Qb3S
lehnt	9Eg;
lehnt ab	9Eg;
lehrbetrieb	VHQ;
lei	a9ET
lei _ deve	aI@C
lei _ il	7DO[
lei _ in	QJ:W
lei non	b=HG
lei non deve	aI@C
lei paga	_JJ8
lei è	mC1I
leider	#9b]
leider _ erlassen	J?e:
leider _ möglich	HKa>
leider nicht	+&qL
leider nicht erlassen	J?e:
leider nicht möglich	HKa>
leihfrist	=;9j
leihinstrument	???f
leistung	6>9q
leistungen	97aW
leistungsdatum	<D>g
leistungsdatum #	?IBe
lekker	aIEA
lenen	D?aG
lening	K?E]
lent	?CAc
leo	EHGb
les	A9^X
les #	IZ?X
les # jour	DT1e
les _ #	/7j<
les _ :	aDG:
les _ du	9G9j
les _ el	@d7U
les _ en	CLl4
les _ jour	DR2h
les _ pour	GFCa
les _ restent	?Fg:
les _ seront	L<^E
les _ sont	=:e@
les autr	ZEQ>
les bulletin	@I^J
les chèqu	6AYO
les chèqu sont	;Gb?
les droit	@<^K
les famill	=JaQ
les frai de	[YS4
les frai du	?NAa
les parent	N?WK
les petit	>GD]
les règlement	?Em3
les tilleul	]B7R
les vacanc	AD?b
lesen	D_B@
lesen _ ihre	D_B@
lesen sie	D_B@
lesen sie ihre	D_B@
lesgeld	]>e&
lesgeld _ in	XDN@
less	R3WL
less _ #	DHbD
less _ credit	T@T8
less _ note	J?h:
less _ paid	aNJ6
less _ receiv	GLn%
less _ ¤	OHl+
less credit	7<Q[
less credit note	J?h:
less deposit	0En<
less deposit ¤	:Lk6
less payment	hAU"
less payment receiv	JMj)
less payment ¤	YKO=
less than	EHi;
less than #	GHcA
less your	QAX2
less your credit	T@T8
lessen	.f9G
lesson	Q4[S
lesson #	>JCg
lesson _ #	5E>o
lesson _ with	FFaD
lesson _ ¤	DH@a
lesson cancell	FFaD
lesson cancell with	FFaD
let	6<VZ
let op	;?YN
let's	BLJc
letten	H_@C
letter	6BJd
letter _ #	DIEa
letter _ claim	KY8Y
letter of	L]@L
lettera	9UFZ
letting	@@Ae
lettre	@<@f
lettura	:SG^
lettura _ #	AFJd
lettura _ :	H_@O
lettura _ contatore	HFGa
lettura del	GFGa
lettura del contatore	HFGa
lettura rilevata	EIJa
letzte	I)TR
letzte _ ist	FLe=
letzte _ wurde	=Jk2
letzte frist	?I<g
letzte mahnung	;5RR
letzte rate	YJd6
letzte rechnung	<IL[
letzte rechnung wurde	=Jk2
letzte zahlung	;GaI
letzten	4AO^
letzten _ verrechnet	HNaA
letzten _ zero	GHaD
letzten rechnung	?Fj:
letzten rechnung zero	GHaD
letzter	]E=H
level	CAEc
lever _ #	=N5k
leverancier	9H:g
leverancier _ de	:I9g
levi	CIBd
levy	P:.m
levy _ #	<FDd
levy notice	EF<h
levy ¤	?FDb
levy ¤ #	?FDb
ley	EC<e
lezione	X8h8
lezioni	;TBU
lezioni di	J^4D
lg	S>JX
li	9bAQ
liability	N9OY
liable	9=[T
liable _ the	FHa>
liable for	<Df>
liable for the	FHa>
liberado	;LdO
liberale	<j66
libero	CBCa
librari	DCCb
library	2]6V
library fine	FcD>
libérée	:LfD
licence	CDAe
licence #	AFCb
licence de	aLCE
licens	>BK]
license	<G:i
licentie	TG^7
lid	793n
liebe	K9:k
liebe _ brandt	WO[>
liebe eltern	?E?c
liebe frau brandt	WO[>
liebe sangesfreunde	^DL?
lieber	FH:e
lief	iC<=
lieferung	VE?T
lieferung _ #	CL@b
lieferung am	DL@b
lieferung am #	DL@b
lieferung nach	DFaF
liegen	BJ;f
liegenschaft	48:o
liegt	hBJB
liegt _ kein	MNe:
liegt _ nicht	;CRT
liegt _ vor	.[OR
liegt _ zahlschein	d>>D
liegt bei	03hJ
liegt nicht	0<TX
liegt nicht vor	0<TX
liegt uns	.a[B
liegt uns kein	MNe:
liegt uns nicht	;CRT
liegt vor	~5"%
liegt vor zahlschein	d>>D
lien	<B6l
lieu _ #	_Z:@
lieu _ la	EFc;
lieu de	D5bQ
lieu le	[@@K
lieu le #	aA@I
lieu à	<Jg0
life	4b9K
lift	0U-b
liggeld	C@@e
light	GBAa
ligne	B:U[
ligne #	:GJe
ligne # #	:HLh
ligne _ #	aH@S
ligne _ le	9KRa
ligne _ transaction	YFY4
ligne de	cNA9
ligne de #	cNA9
ligne par	FMf9
ligne sera	BJDa
ligplaat	AB@b
like	IO<_
limit	=96o
limit _ #	C9=e
limitation	HAaB
limitation _ durée	HAaB
limitation de	HAaB
limitation de durée	HAaB
limite	9HLc
limite _ #	HOb@
limpieza	><Eg
limpieza de	DBBb
linde	:5;n
lindenhof	:8?l
lindenhof #	@>Ed
lindenweg	DFHb
lindenweg #	DFHb
lindqvist	;7:j
line	D<9l
line _ #	:KHi
line rental	CMIa
linea	3-Ti
linea #	@IDd
linea # #	BJEb
linea _ #	>+lQ
linge	8:;k
link	A;Ke
liquida	n6O2
liquida el	AEi:
liquidación	(Mm3
liquidación _ de	Fc?C
liquidación _ expensa	JGBa
liquidación anulada	Ci;D
liquidación anulada de	Fe@F
liquidación de	794t
liquidación de expensa	JGBa
liquidada	z,/+
liquidado	{./(
liquidar	4.z&
liquidato	k>5<
list	=6-v
list _ #	=EMd
list on	BFMa
lista	@DBb
liste	EE?a
lite	_8Y<
liter	@CCg
litige	EF>c
litigio	ECDb
litoral	?>=c
litr	=F>l
litre	BB<f
little	9<;n
liva	JHJa
live	EG@d
livraison	3IMb
livraison _ #	9K;j
livreur	^BS6
livré	:EAc
livré _ #	>GBd
livré le	>HCc
livré le #	>HCc
liège	47Ci
llamada	7=Ig
llamada a	@FCf
llame	?=@f
llame al	?CL^
llav	2AVY
llave	<:5n
llc	ACCc
llegado	NKa@
lleve	4<Z^
lleve este	5<_[
llp	;9:k
lo _ a	S<YC
lo _ al	2CeM
lo _ ante	KD8g
lo _ de	fF6G
lo _ della	?;_V
lo _ directamente	aHDD
lo _ en	jNJ8
lo _ entro	JN>b
lo _ il	dH>>
lo _ la	d=8V
lo _ nullo	HU@W
lo _ pagado	]H9[
lo _ por	X<4Z
lo _ su	a@L3
lo abona	aEL@
lo cargamo	dMB>
lo cargaremo	eND<
lo cargaremo en	eND<
lo consideri	HU@W
lo consideri nullo	HU@W
lo contrario	BCDa
lo de	2Di:
lo del	@FYP
lo faccia	<F_R
lo ha pagado	_K@Q
lo paga	o<J"
lo paga la	iK8<
lo pagó	kE?.
lo paso	QKa>
lo paso por	QKa>
lo puede	NKa?
lo que	M<MY
lo que la	AMaJ
lo riceve	:MaU
lo sconto	F;Na
lo spurgo	QJ[1
lo stesso	?DcA
lo studente	KMg8
lo studio	H@>a
lo volveremo	a?IF
lo volveremo a	a?IF
loan	C7Hc
loan _ #	=HAe
loan company	_IL:
local	Y8FP
locale	@?;d
locataire	>[PN
locataire :	=GXW
locataire : #	GKd>
locataire : m	?JEa
locataire _ #	>IRW
locataire _ m	?JEa
location	GB5i
location de	@F?c
locative	@FCa
locative cadastrale	@FCa
locatore	U]A<
locazione	@H]N
lock	FA@a
locker	OE?a
lockout	DCBa
lockridge	=?Bd
loft	CBDc
logement	J<MZ
logi	SEZ9
logiciel	Ca>Q
logs	AA=g
lohn	a4HM
lohnabzug	p-C1
lohnanteil	C=VQ
loket	?C8j
long	OH/h
longer	"ha@
longer _ a	OIe=
longer accept	F?OU
longer be	DFj5
longer hold	H=RR
longer hold a	OIe=
longer pays	?Cf?
longer stand	Ig::
look	3MSZ
look again	MGa@
look like	JaBA
loon	a8JK
loon _ uitker	@LPV
loon of	=KJ[
loon of uitker	@LPV
loopt	a=6X
loopt _ de	eHB7
loopt _ en	YK>L
loopt het	YLa5
loopt nog	[NZ<
loopt via	cB5M
loopt via de	eHB7
lopende	_G@J
loredana	B@Cd
loro	BKl4
lors	aACI
lors _ la	aDM8
lors de	aACI
lors de la	aDM8
los	BHaH
los #	TcC?
los # días	<GNX
los # mese	aLa8
los # ¤	MfC5
los _ #	80aQ
los _ ;	BDg8
los _ con	0ImL
los _ de	^f+E
los _ del	H_?Z
los _ domiciliado	;MO]
los _ en	1FhI
los _ hecho	GMj5
los _ le	WM@Z
los _ no	a:KB
los _ por	WD^:
los _ que	=E>d
los _ recibo	:MOa
los _ seis	KO@_
los _ ¤	MfB8
los daño	?Lh:
los demá	:NfG
los gasto	YXU2
los gasto de	aZL3
los inquilino	BKFa
los material	=Ck4
los mese	dL@A
los otro	>DaJ
los pago	DNg9
los pago hecho	HNe:
los peaj	fL<@
los primero	FKh8
los que	?KaF
los recargo	JLaA
los recibo	+;8u
los recibo domiciliado	;MO]
los servicio	XBS;
los socio	GMaC
los vecino	e=<E
los vehículo	D=c@
los último	KHg;
loss	BCDc
lost	;;8m
lot	<B=p
lot #	>BBn
lote	=F@e
lote y	AG@c
lots	@FH^
lotte	C@Ff
love	=B@e
lovely	GFBa
low	<AeH
lower	>ECh
loyer _ #	MK@^
loyer _ mai	ZJN<
loyer de	<XG[
loyer de mai	OKY>
loyer est	=Gk2
lpt	THa>
lpt :	THa=
ls	f2P4
lsv	~"b"
lsv :	XHU7
lsv ?	HIm2
lsv _ #	tC/2
lsv _ ebill	DLbA
lsv _ les	AKbA
lsv _ nicht	cA?J
lsv _ pas	cD<@
lsv _ per	bG7B
lsv _ prossima	?JdG
lsv _ usare	[HU9
lsv am	aHAE
lsv belastung	XAh6
lsv belastung per	bG7B
lsv bitte	cA?J
lsv bitte nicht	cA?J
lsv dalla	?JdG
lsv dalla prossima	?JdG
lsv fini	AKbA
lsv fini les	AKbA
lsv ne	cD<@
lsv ne pas	cD<@
lsv non	oI1@
lsv oder	AKd?
lsv oder ebill	DLbA
lsv votre	eM=F
ltd	K51i
luc	==>h
luce	T92i
luego	0AjE
lugano	DBFa
lugar	5?Ka
lugar _ la	KGb<
lugar a	KGb<
lugar a la	KGb<
lugar de	9KMa
lui	0DbU
lui _ ce	EMd>
luis	99?i
luka	>l81
lukt	IH@_
lukt _ niet	IH@_
lun	BEDd
luna	BA@e
lunch	:a2W
lundi	I8TV
lundi #	@FAe
lune	LB8d
lune a	GLDc
lunedì	<?P^
luogo	D>_K
lupe	?EEb
luz	18Mi
luz del	DG>d
là	>>?d
längsten	@F=d
lässt	>C[N
läuft	[8CR
läuft noch	FGe9
läuft über	dB?:
légal	GJAa
légale	PI?Z
léo	aFGB
lì	>CCh
lì #	>DJf
lì _ #	BJKb
límite	;5Bk
límite _ pago	ELBa
límite de	@69o
límite de pago	ELBa
línea	T4Da
línea _ #	<JKf
línea _ :	B@cD
línea de	6EbG
m	W==a
m # #	YK5S
m :	0CXP
m : #	CM7k
m : ¤	;Hb@
m _ #	OC(g
m _ :	>M=h
m _ ¤	8D]H
ma	(6Pl
ma _ tua	EJaB
ma facture	@[a-
ma il	LK>a
ma la	<7YZ
maak	=?iF
maak _ bedrag	<IiE
maak _ binnen	ENaB
maak dit	DNaB
maak het	0@cS
maak het bedrag	<HiD
maak je	HJp-
maakt	U>NM
maakt _ nog	DOb?
maakt _ u	LK^<
maakt _ zelf	;E[R
maakt de	]C>P
maakt dit	ZH<T
maakt moet	LK^<
maakt moet u	LK^<
maakt u	4HlA
maakt u nog	DOb?
maakt u zelf	@Ie<
maaltijden	a4BD
maaltijdkaart	k>N+
maand :	HFa?
maand : ¤	HFa?
maand _ de	;KaG
maand _ ¤	FFg9
maand niet	8c<S
maand zelf	[KO@
maandag	M56c
maandag gesloten	D7Bd
maandbedrag	XaJ3
maandelijk	gC;;
maandelijkse	BDaK
maanden	7>4u
maanden ;	BMb?
maanden _ het	CLe;
maar	-]SJ
maar _ de	H^P9
maar de	F:aT
maar weg	Bi?6
maart #	R<DV
maart # :	^L8E
maart # en	=NIc
maart _ #	aG=F
maart _ :	aK;C
maart _ en	=NIc
maart _ nog	<Lf=
maart is	_7T<
maart schrijven	IFa>
machine	pIB5
macht	7@<j
macht #	=GDc
machtig	[)q(
machtig #	aJ@C
machtig :	_BP:
machtig : ja	gE<>
machtig _ #	m1L+
machtig _ afgegeven	;Fg@
machtig _ dan	@KVS
machtig _ de	AIk3
machtig _ ingetrokken	CHbF
machtig _ ja	gE<>
machtig _ niet	AFbE
machtig _ pas	IJaA
machtig _ u	UFb1
machtig af	>JTU
machtig bekend	@Hd?
machtig die	ZI:W
machtig gaat	IKb?
machtig gegeven	LI>^
machtig geldt	_DF<
machtig ingetrokken	04q6
machtig is	c;M.
machtig is ingetrokken	CHbF
machtig sepa	3FjA
machtig voor	AMf?
machtigingsformulier	35y(
machtigingsformulier _ invullen	CIc=
machtigingsformulier bijgevoegd	=>g9
machtigingsformulier invullen	A@g9
machtigingskenmerk	dEC?
machtigingskenmerk _ #	cFD?
madame	?5>s
madame perrin	[KX;
made : ¤	HKe;
made _ #	5C_X
made _ the	HJf;
made _ ¤	HKe;
made after	>HbE
made after #	@IdA
made in the	KOf;
madre	[:SA
maes	<>>j
maestro	j93;
mag	+OUT
mag u	FDa?
mag weg	CDc?
maggio	aZB;
maggio #	b:3I
maggio _ di	;>hB
magistrat	=>?i
magistrat court	?EBc
mahngebühr	-KWT
mahngebühr _ #	>A.q
mahngebühr _ hauptforderung	C4v#
mahngebühr _ wir	BMa4
mahngebühr ausgebucht	I]S<
mahngebühr erlassen	B9l0
mahngebühr haben	ASW;
mahngebühr haben wir	ASW;
mahngebühr nicht	J4kD
mahngebühr storniert	E@i1
mahnkosten	0'?p
mahnspesen	44O^
mahnung	"QVO
mahnung _ #	9Z1d
mahnung _ androhung	IH;e
mahnung _ gegenstandslo	Eh;8
mahnung _ wir	IJ;d
mahnung berechnen	IJ;d
mahnung berechnen wir	IJ;d
mahnung ist	=]MF
mahnung ist gegenstandslo	Hb@;
mahnung und	LJ?a
mahnung und androhung	MJAa
mahnung vom	=]8Y
mahnung vom #	=]9X
mahnungen	=^2_
mai	eQR/
mai #	a06Q
mai # :	ZLP=
mai # erhalten	eI;=
mai # ¤	]BJ=
mai _ #	@?XQ
mai _ :	ZLP=
mai _ d'approvisionner	aK>J
mai _ erhalten	eI;=
mai _ sie	=:^Y
mai _ ¤	]BJ=
mai attivato	Ea@B
mai bezahlt	[FN=
mai merci	aK>J
mai merci d'approvisionner	aK>J
mai solde	S6ZB
mail	=H<j
mail _ #	9c9H
mail _ check	^BT5
mail _ your	HK?a
mail a	^BT5
mail a check	^BT4
mail it	JJ:f
mail to	FGBb
main	884u
main d'œuvre	FB?e
maintain	AEAa
maintenance	8:3p
maintenu	>(n:
maintenue	>4j=
mairie	I=Cb
mairie de	?D?g
mais	:1hT
maison	8X<]
majoration	;]BS
majorée	DC=e
make	=G^Q
make _ #	FFAa
make _ payable	FJbC
make _ there	bLG?
make _ we	DMc=
make check	FJ=a
make check payable	GK>a
make sure there	bLG?
make sure we	DMc=
make up	>GaL
make your	?F>f
maken	[8VH
maken _ binnen	cJ>?
maken _ geen	GDaA
maken _ niet	A>WQ
maken betekent	A>WQ
maken betekent niet	A>WQ
maken geeft	GDaA
maken geeft geen	GDaA
making	D<4j
makkelijk	VH]7
mal zum	@NcS
maladie	M?RQ
malati	KB@e
malattia	gF;9
malerbetrieb	R=<a
malgré	><4m
malgré nos	ED?a
malgré notre	DC<c
mama	DEGa
man	>?7n
management	<<<j
manager	8L9b
manca	5?^Q
manca il	6Em/
mancano	41dI
mancano #	68]O
mancano _ #	G>aB
mancano ¤	G?aA
mancano ¤ #	G?aA
mancante	;>i;
mancanza	:LRX
mancanza _ fondi	C@eB
mancanza di	B[X6
mancanza di fondi	C@eB
mancata	B9ZS
mancato	7NXN
mancato arrivo	EfD.
mancato pagamento	A5aU
mancato versamento	@DM[
mandaat	h?A6
mandaat _ #	h?A6
mandamo	=a:Z
mandantin	><9h
mandat	W=OL
mandat #	bHD=
mandat :	WI:[
mandat _ #	uP3)
mandat _ am	;=XP
mandat _ enregistré	dDE1
mandat _ erloschen	HJaA
mandat _ haben	?Nh:
mandat _ wir	ML8_
mandat bitte	CDi6
mandat erteilt haben	?Nh:
mandat hinterlegt	AFq.
mandat ist	HJaA
mandat ist erloschen	HJaA
mandat rum	@Cc?
mandat sepa	;DOX
mandat vorhanden	>FQU
mandat widerrufen	;;ZP
mandat widerrufen am	;=XP
mandate	e6p"
mandate #	cAC>
mandate _ #	qC16
mandate held	%@x.
mandato	n3_"
mandato #	x;-0
mandato _ #	}="3
mandato _ cnd	MI]@
mandato n	h:?6
mandato n cnd	MI]@
mandato revocato	AGk0
mandato sdd	8Dr0
mandato sepa	[Db3
mandatsref	eBC=
mandatsref _ #	eBC=
mandatsreferenz	dJC>
mandatsreferenz _ #	dJC>
mandiamo	Ha<Y
mandir	?;@c
mando	8U?]
mangel	9;o5
mangel _ zurückgegeben	IMa@
mangel deckung	9;o5
mangel deckung zurückgegeben	IMa@
mann	aMG<
mano	>JSX
mano _ obra	9NNX
mano de	9NNX
mano de obra	9NNX
manodopera	DBAe
manodopera #	GFCa
manodopera # ore	GGDa
manodopera _ ore	GGDa
manquant	?CaQ
manque	09Hh
manque #	>Jd@
manque # ¤	>Jd@
manque _ #	FJa?
manque _ ¤	>Jd@
mantenere	]L;Y
mantenimiento	a=6V
mantiene	E9eA
mantiene _ sanción	G<aD
mantiene la	F<bB
mantiene la sanción	G<aD
manufacture	DG@b
many	O@3a
many thank	RB6X
maple	B?Ca
mar	K:B_
mar #	P<HW
mar # #	?G<l
mar _ #	3E:q
marca	=A>h
march	W@HR
march # #	LB@[
march # ¤	0LGr
march :	SM4a
march : ¤	CO<d
march _ #	LB<^
march _ and	JJ?^
march _ pay	BLbD
march _ your	XNS?
march _ ¤	/L7v
march please	BLbD
march please pay	BLbD
marchandis	=>_J
marchandise	9=WX
marchetti	B@Cc
marco	8<e@
marcu	?>=i
mardi	ACDd
margaret	<@@e
marie	B?Eb
marina	B@Cd
marisol	A??d
marito	W@RG
marito _ sportello	WIZ:
marito allo	WIZ:
marito allo sportello	WIZ:
mark	?E[M
market	8>Aj
marktgemeinde	BABa
mars #	J</i
mars :	ZGV3
mars : #	WLV>
mars _ le	?AbJ
mars _ à	6KdO
marsh	BCCa
mart	DBFe
mart #	EBGc
marta	a8DT
marta la	dEG1
martedì	;C;j
martedì e	EI?b
martina	>@Be
marzo #	Y?3P
marzo :	NBa>
marzo : #	WBZ?
marzo _ #	a;NJ
marzo _ las	<HbI
marzo _ retta	7e[1
marzo cargaremo	BHa?
marzo de	]B9K
marzo de #	]B9K
marzo la	W>ZH
marzo no	1Bp1
marzo y	aE<F
marzo è	fD>?
mas	CCb>
maschinell	G?PY
maschinell erstellt	G?PY
mascota	?DZW
massima	I?f;
massimo	8<Va
master	Q7NU
master account	XHV<
mastercard	p7O3
mastercard #	sFI,
mastercard _ #	f>Q7
mastercard ending	_EU;
mastercard ending #	_EU;
match	CKBb
mateo	=>>e
materia	FB?b
materia energia	GE?_
materiaal	B?Cd
material	,U[H
material _ #	>d:?
material und	FCCa
math	ACEb
matin	[73^
matièr	=CDc
matièr résiduell	=CDc
matricola	;=Ag
matricule	;FEh
matricule :	BMIb
matricule : #	BMIb
matricule _ #	<JGh
matron	<GGf
matrícula	^I:a
matrícula #	9B@g
matrícula :	?JDe
matrícula : #	?JDe
matrícula _ #	=HCg
matrícula _ el	?NaG
matrícula a	bK@G
matrícula en	GOh6
matrícula gratuita	CW^-
matter	;C<f
maturity	DKDc
maureen	;EBh
mav	>Ei6
may #	V>9^
may # #	LA6e
may # :	9NFh
may # ¤	_I9R
may _ #	S9JX
may _ :	9NFh
may _ added	LN>c
may _ be	OJg9
may _ the	3HaR
may _ this	<>eJ
may _ to	HI?c
may _ ¤	^I9S
may apply	LK<a
may be	B@UX
may be added	LN>c
may follow	=:Ma
may have to	OO?_
may make	>Fh9
may not be	PLaA
may pay	MO@a
may please	_MO7
may then	ONa@
may ¤	[KW@
may ¤ #	[KW@
mayo	ZPP<
mayo ;	aHL8
mayo _ #	V:6T
mayo _ se	CEf:
mayo de	V:7S
mayo de #	V:7S
mayo y	CEf:
mayo y se	CEf:
mayor	<B?e
mazda	@EIa
mazda #	@EIa
maître	@<Ah
mañana	FA=c
mc	M;9b
mdm	ECGa
me	3[>i
me _ #	EH?f
me _ a	>?>e
me _ de	EgB5
me _ el	8AVT
me _ nada	aaB2
me _ porti	=De;
me by	HKDc
me debe	F[<W
me equivoqué	EgB5
me equivoqué de	EgB5
me faire	NNa@
me ha	KHf7
me la	8:_S
me la porti	=Df:
meal	>AbE
mean :	XMO@
mean : #	XMO@
mean _ #	XMO@
mecánica	A>TW
mecánica _ la	ECb;
mecánica de	ECb;
mecánica de la	ECb;
med	C@Fa
mede	>J?d
mededel	7BOi
mededel #	BI@k
mededel # #	BI@k
mededel :	EJCa
mededel _ #	?I>o
medewerker	c:E:
media	:>Bh
mediante	NcI=
mediante la	8Yi4
medical	95>q
medical _ pays	TLT9
medical aid	BB>b
medical center	BBAc
medical scheme pays	TLT9
medicare	^4X;
medicare _ your	fA;K
medicare and	hA>9
medicare and your	hA>9
medicare no	dFA5
medicare rebate	AIj5
medico	BA@c
medidor	=B1q
medien	;C;h
medio	56Ji
mee	54eP
mee _ de	aE>J
mee als	A@]L
mee in	aHBD
mee in de	bHB?
meer	?UXJ
meer _ betalen	;eAI
meer _ het	HEf;
meer _ op	;EeC
meer _ over	CEj1
meer _ te	SAa:
meer _ uw	<De>
meer en	>E^I
meer ingehouden	;EeC
meer ingehouden op	;EeC
meer open	dJ6:
meer te	JaDI
meer te betalen	;eAI
meer verschuldigd	b[28
meer via	<De>
meer via uw	<De>
meer zelf	;Gl1
meerpersoon	CDEa
meet #	AMLa
meet _ #	<FVZ
meet _ whole	aL>D
meet on	=GIf
meet on #	DHJa
meet the	^K<M
meet the whole	aL>D
mehr _ bitte	;Co6
mehr als	<9[M
mehr bezahlen	aQA?
mehr einbehalten	?EaQ
mehr möglich	>;l5
mehr offen	^Z75
mehrwertsteuer	FBAf
mei	aJI>
mei #	H=;i
mei _ door	?KdF
mei _ niet	8Ei9
mei _ van	=HdJ
mei betaald	V<S:
mei is	?KdF
mei is door	?KdF
mei niet	8FdH
mei nog	@Ee7
mei nog niet	8Ei9
mei van	aMCJ
meine	?ISX
meinem konto	CKc?
melden	7AHc
melden _ sich	>LaF
melden sie	>LaF
melden sie sich	>LaF
member	<OFa
member #	=@=f
member _ pay	FLf;
member on	?Kc?
member who	FLe=
member who pay	FMg;
membership #	MD=Z
membership _ #	CAQa
membership cancell	HAf<
membre	.fEF
membre d'honneur	;m73
membresía	^C@M
memo	/t.E
memo _ non	Ad;K
men	BFBd
mend	EGKa
menge	?@Ad
meno	G:dG
meno _ #	J>o(
meno _ scorso	WJ>Z
meno de	CEd>
meno de #	CEd>
meno la	=M_X
mensa	V-a@
mensa #	@J@g
mensa _ marzo	dEA?
mensa _ ottobre	WIW2
mensa _ scalata	aIA>
mensa di	a<Y*
mensa di marzo	dEA?
mensa di ottobre	WIW2
mensile	T@SG
mensili	aKBC
mensual	pH0:
mensualisation	D@t#
mensualisé	o?T'
mensualisé :	YJb2
mensualité	fBO;
mensualité # sur	=IFd
mensualité :	dI;?
mensualité : #	dI;?
mensualité _ #	gG4?
mensualité _ sur	=IFd
mensualité de	ZN?P
mensuel	L=aF
mention	B>XV
menu	DJFa
menuiserie	8:m:
meramente	Ld8=
meramente informativo	Ld8=
mercado	]C>S
mercancía	h7I<
mercato	CBCa
mercato libero	CBCa
merce _ a	<9Cf
merce _ pagata	bL>B
merce già	bL>B
merce già pagata	bL>B
merce spedita	B4i=
merci	_9WB
merci !	x;">
merci :	;Ks*
merci : #	;Ks*
merci _ #	;Ks*
merci _ faire	@Ih9
merci _ la	?W]@
merci _ le	DF=c
merci _ nous	>FaP
merci _ régler	9Ii@
merci _ verser	DHaC
merci _ votre	aKW4
merci d'approvisionner	hD:=
merci d'approvisionner votre	hD:=
merci de	5KbS
merci de faire	@Ih9
merci de la	?W]@
merci de nous	>FaP
merci de régler	9Ii@
merci de verser	DHaC
merci de votre	P>IW
merci pour	5Tg-
merci pour votre	5Tg-
mercredi	9C:k
mes _ garantía	^CV9
mes _ paga	gL5I
mes _ se	EGf;
mes cuota	_@O8
mes de	T>KS
mes de garantía	^CV9
mes no	aDOA
mes no paga	gL5I
mes no se	EGf;
mese	I;P[
mese _ addebito	YMP=
mese _ el	GLDa
mese _ la	^H?I
mese di	<BWY
mese la	;If@
mese sin	[E?N
mese va	@JaC
mesi	99;p
mesi _ #	FDc=
mesi dalla	SJ@W
mess	@IE]
messa	?DAd
message	><<g
met	g?M@
met #	IE>h
met # #	?M?i
met _ #	a;PH
met _ :	@Ht+
met _ aanslag	LI?b
met _ af	dGDA
met _ borg	aH?I
met _ c	Aj48
met _ factuur	BGEa
met _ gegeven	@GCb
met _ incasso	@Me=
met _ jaar	AJ=b
met _ laatste	GNf;
met _ nota	?@dH
met _ op	YI?W
met _ te	JK;c
met _ teruggaaf	a@Y8
met _ van	=<>f
met _ waarborgsom	iF7E
met automatische	@Me=
met automatische incasso	@Me=
met betalen	Y1Z:
met by	gE>9
met creditcard	WGc1
met dank	qJ30
met de laatste	GNf;
met de waarborgsom	eG<F
met deze	99fL
met domiciliër	;H_R
met een	;ASX
met ideal	XGX@
met ideal te	JK;c
met incasso	=Gj4
met je	^?4M
met ons	XD9W
met ons af	dGDA
met uw	r9H/
met uw teruggaaf	a@Y8
met vriendelijke	:B@e
meter	1M:o
meter #	DDGe
meter _ #	FFHb
meter _ read	IBCa
meter read	?KK^
meter was	IBCa
meter was read	IBCa
meterstand	0JaS
meterstand #	?ILe
meterstand # #	?ILe
meterstand _ #	=EJh
meterstand _ door	<:;g
method	h?M<
method :	]Ca.
method : cash	;Nj:
method : dd	aCK=
method : direct	dKAA
method : none	(Gs8
method : visa	dO:D
method _ cash	;Nj:
method _ dd	aCK=
method _ direct	dKAA
method _ none	(Gs8
method _ payment	?IMZ
method _ visa	dO:D
metodo	8;Pa
metodo _ pagamento	:?Ha
metodo di	:?Ha
metodo di pagamento	:?Ha
mettez	VG[<
mettez vos	VGa;
mettre	7Ij;
metà	9Al9
metálico	jC@6
meubl	ADDa
mevr	=7<k
mevrouw	66Fi
mevrouw de	KKaB
mg	@CAg
mg l	DHBb
mi	BC0p
mi dispiace	GX?T
mi fa	LGaA
mia	=C;i
mich	Jb4M
middagtoezicht	BCCb
midi	DH>e
midnight	?LHf
midnight _ #	?LKd
midnight on	?LHf
midnight on #	?LKd
mientra	GGd>
mientra _ resuelve	DIb?
mientra se	DIb?
mientra se resuelve	DIb?
miete	f?X/
miete :	CN<e
miete : #	CN<e
miete _ #	eCQ8
miete _ an	SLT=
miete _ die	UGV:
miete april	6Jg=
miete april #	6Jg=
miete direkt	SLT=
miete direkt an	SLT=
miete mai	_HM;
miete mai #	eI;=
miete von	aM@U
mieter	P;VH
mietzin _ #	6HaJ
miglia	_?U:
mijn	2:VX
mijn reken	@KXV
mijnheer	><@h
mil	CFAb
mile	a:W;
mileage	9@Bh
mileage _ #	>ECd
mileage in	@GCa
mileage in #	@GCa
mileage out	@GCa
mileage out #	@GCa
milk	>?Fb
mill	;@Ci
mille	DBEa
millesimi	A;9g
min	^;8Y
min _ ¤	QH[8
mind	=S;X
minder	:9f;
mindestbetrag	AFbJ
mindesten	HGaH
minibar	,=nI
minimum	9;6p
minimum _ due	EB<d
minimum amount	EJAa
minimum amount due	EJAa
minimum payment	@B8h
ministerio	lI4D
minoré	GAEa
minorée	>?cD
minsten	@KaB
minuta	W^B9
mir	T>8e
mis	5Za@
mis _ recouvrement	JeB8
mis en	=e8L
mis en recouvrement	JeB8
mise	@6UP
mise _ demeure	::VN
mise _ recouvrement	BF>d
mise _ service	ZOZ?
mise en	A8VO
mise en demeure	::VN
mise en recouvrement	BF>d
mise en service	ZOZ?
mislukt	"6~;
mislukt :	7Gg>
mislukt _ #	aI6]
mislukt maak	IMf5
mislukt zelf	6I[W
mislukte	AJh7
mislukte _ :	AJa@
mislukte incasso	AJa@
mislukte incasso :	AJa@
mismo	65X[
miss	,7Cp
miss _ due	AKn2
miss _ payment	BHk-
miss a	;CVS
miss a due	AKn2
miss a payment	BHk-
miss appointment	KJc>
mistake	4lQ7
mistake please	DaDB
misura	93^W
misura insufficiente	AJe;
mit	d7VA
mit # ¤	E?PV
mit _ #	K@XJ
mit _ :	=DaI
mit _ anzahlung	nE06
mit _ bank	DH8f
mit _ beitragsrückerstattung	THS@
mit _ des	<HSW
mit _ gebäudeversicherung	cIAA
mit _ grüßen	>D@c
mit _ guthaben	fA@B
mit _ gutschein	aJJ>
mit _ hinterlegten	cH<?
mit _ karte	WGR4
mit _ kasse	fE9<
mit _ kaution	_HI@
mit _ krankenkasse	aCX9
mit _ lastschrift	?MEb
mit _ miete	RJU@
mit _ nächsten	d=N7
mit _ oder	;Il4
mit _ qr	:IaD
mit _ rechnung	CCf6
mit _ sepa	=JRY
mit _ sparen	@Gf<
mit _ versicherung	GK_;
mit _ vom	CaA@
mit _ wirkung	IIa@
mit _ zahlung	G:g'
mit _ ¤	E?PV
mit _ ögk	S?W:
mit bankeinzug	CHd@
mit befreiender	IIa@
mit befreiender wirkung	IIa@
mit beiliegendem	:>:k
mit dem	dIN4
mit dem nächsten	aCH=
mit der	m1A?
mit der hinterlegten	cH<?
mit der nächsten	LB_=
mit der ögk	S?W:
mit ebill	BOc@
mit ec	WGR4
mit ec karte	WGR4
mit einzugsermächtigung	:NgC
mit freundlichen	@EAa
mit freundlichen grüßen	@EAa
mit girocard	HGe3
mit ihrem	]>Q?
mit ihrem gehalt	EE_@
mit ihrem guthaben	fA@B
mit ihrem gutschein	aJJ>
mit ihrer	Y7W?
mit ihrer beitragsrückerstattung	THS@
mit ihrer gebäudeversicherung	cIAA
mit ihrer krankenkasse	aCX9
mit ihrer versicherung	GK_;
mit ihrer zahlung	G;b1
mit kreditkarte	QJa;
mit kreditkarte #	OMX?
mit lastschrift	.Hs0
mit lsv oder	AKd?
mit twint	KGf3
mit uns	i?G7
mit verwarnungsgeld	ACAa
mitad	==t0
mitad del	6An6
mitbringen	<>aR
mitgli	>?Cf
mitglieder	<DbP
mitgliedsbeitrag _ #	OH^?
mitgliedsbeitrag von	OH^?
mitgliedsbeitrag von #	OH^?
mitgliedsbeitrag wird	FaA:
mithin	<CAe
mithin _ zu	BECa
mithin sind	BECa
mithin sind zu	BECa
mitigeur	GEDa
mittagessen	U8aC
mittagessen märz	_Bb,
mitte	]<=N
mittel _ von	fL:=
mittel einziehungsauftrag	lF66
mittel einziehungsauftrag von	fL:=
mittel lastschrift	BJaG
miércol	@EDa
ml	>CHd
mm	=>Dg
mm _ #	CEIa
mme	I>-p
mme _ est	fDI4
mme _ la	PLW?
mme fauvignac	PLW?
mme fauvignac la	PLW?
mme lacroix	VHU@
mme lacroix est	VHU@
mo	@GDb
mobil	;B=i
mobile	WI)h
mobilfunkrechnung	kDA2
modalità _ :	OLX@
modalità _ mp	BLAa
modalità pagamento :	OLX@
modalità pagamento mp	BLAa
modalité	@?<d
mode	aSH@
mode :	FD5i
mode _ paiement	Z?>Q
mode _ règlement	MJd7
mode de paiement	Z?>Q
mode de règlement	MJd7
modello	N@RR
modello _ #	N@RR
modello f	N@SQ
modello f #	N@SQ
modelo	;a9]
modelo #	BGFc
modelo de	IdA<
modem	:@RY
modem _ #	?GcJ
modem rata	@MH_
modem rata #	@MH_
modifier	=JaN
modo	U:IP
modo virtuale	@FZM
modulo	1Du9
modulo _ adesione	GJaC
modulo allegato	ILe:
modulo di	9Dm;
modulo di adesione	GJaC
modulo sdd	@MbC
modérateur	9@TW
modérateur _ régler	KMa;
modérateur à	DLd8
modérateur à régler	KMa;
moet	,4Tc
moet _ aanslag	KFaB
moet _ bedrag	BNc@
moet _ bijbetalen	MOb?
moet _ het	JMaF
moet de	H8dK
moet de aanslag	KFaB
moet u bijbetalen	MOb?
moet u de	KJb7
moet u nog	IKc=
moet u wel	KGa?
moeten	K[9Z
mogelijk	>9n?
mogen	DB4g
moi	=@Ec
moin	M5RT
moin _ #	V:aB
moin de	@;YO
moin de #	@;]K
mois _ :	JLb=
mois _ le	aDJC
mois _ mars	TEW7
mois _ à	<G]L
mois ci	:^a=
mois de	S@NP
mois de mars	TEW7
mois gratuit	IKe:
mois précédent	<LfA
mois précédent :	<LfA
mois sans	MG_>
mois suivant	IGc@
mois sur	ALHa
mois à	HL9g
moitié	)3]^
moitié de	>GaJ
mokoena	@@>f
molenstraat	@HHc
molenstraat #	@HHc
molestia	>[8[
momento della	XFW9
mon	5=9o
mon #	?IHa
monat	MC7i
monat der	>JYS
monat nach	JM=d
monate	SB2d
monaten	BF:i
monatlich	g>T2
monatlicher	>JVT
monatsbeitrag _ #	RNa:
monatsbeitrag von	RNa:
monatsbeitrag von #	RNa:
monatsende	[M?R
monatsersten	oIA/
monatsersten _ ihrem	aLGB
monatsersten von	aLGB
monatsersten von ihrem	aLGB
monday	>DKc
monday #	EHAe
monday # january	IJFa
monday _ #	BLGb
monday _ january	IJFa
money _ #	@EJb
money _ hold	ZFS9
money _ not	:FfB
money _ up	ZM@S
money _ your	UF9V
money _ ¤	=CRV
money by	<FJ_
money is	M[W<
money leav	MK?[
money leav your	MK?[
money on	[C@M
money on the	aHH>
money order	8>Ea
money to	?I^J
money we	EIaF
money you	ZFS9
money you hold	ZFS9
moni	lEC3
monitor	@ADa
monnaie	O?QS
monnaie famille	WLV>
monsieur	97:q
montag	A<Bg
montage	:EGd
montant	J[?R
montant :	Y03X
montant : #	Y03X
montant _ #	[,,a
montant _ :	N?a7
montant _ carte	?GSZ
montant _ de	a@T5
montant _ l'impôt	OFa4
montant _ le	dF=J
montant _ payer	7:M]
montant _ sera	a<M7
montant _ votre	LI>^
montant _ à	KdN*
montant de	R@LS
montant de l'impôt	OFa4
montant débité	eJ9F
montant débité de	gK:G
montant dû	=2Sa
montant dû :	O?a7
montant est	9BcQ
montant est à	?Fh<
montant intégralement	Ll>0
montant minoré	GAEa
montant par	?GSZ
montant par carte	?GSZ
montant prélevé	r;:3
montant prélevé le	gIG;
montant sera	UHV>
montant total	J7WT
montant total de	S@^7
montant ttc	Z>AQ
montant à	;f=T
montant à payer	7:M]
monte	??Dg
monte grappa	CFJa
monterrey	SE@a
monteur	<A^M
month :	FO@a
month _ #	5GWV
month _ on	aN];
month _ you	FNb?
month after	DMHa
month end	BFAa
month is	XM=U
month left	CEaA
month to	EH@e
month until	IOBa
month when	EMc?
month when you	FNc>
month ¤	9F]M
month ¤ #	9F]M
month's	;;j?
month's charg	:;n+
month's rent	=Nf?
monthly	]>=S
monthly _ :	BM9f
monthly _ debit	bJCE
monthly _ from	9Mg=
monthly _ of	RM@S
monthly bill	<I]O
monthly direct	bJCE
monthly direct debit	bJCE
monthly payment	FF9g
monthly payment :	BM9f
monthly premium	<O]U
monto	M6H^
moor	6A?l
moos	T_A=
mora	(jK=
mora :	GKBc
mora : #	GKBc
mora _ #	A=8k
mora _ al	F]@H
mora stornata	BGd=
moran	6a=D
more	RB<a
more than	DF=g
more to	WMX>
morn	@FAg
moroso	:@3n
mortgage	[>:T
most	EF@a
mot	I?TV
mot _ #	EIEa
mota	VBU?
mother's _ paid	[JR?
mother's pre	[JR?
mother's pre paid	[JR?
motivo	67Pa
motivo :	77Q_
moto	;<>g
motor	L89c
motorrijtuigenbelast	C4Q^
mott	XBW2
motta	YHR>
moulin	>?>g
move	@FPZ
moved	67WR
moved to	=>aC
moyen	:<Kc
moyen _ paiement	?@H^
moyen de	?@H^
moyen de paiement	?@H^
mozzarella	EBHa
mp	dA>D
mp #	dA>D
mp # bonifico	;IU[
mp _ bonifico	;IU[
mq	>CCi
mq #	>CCi
mr	9:/}
mrs	:7:x
mrs hallam	WL[:
ms	D6-r
ms #	WE5a
much	Q@=_
mucha gracia	PJ[7
muebl	9<9l
muestra	0t50
muestra _ valor	IcE;
muestra sin	IcE;
muestra sin valor	IcE;
mulhearne	6=:n
multa	9sB3
multa _ #	FC<g
multa _ los	?@p3
multa _ stata	YY?C
multa non	IaG7
multa resta	@=i6
multa è	YY?C
multa è stata	YY?C
mum	a=FH
mum has	hH>6
mumbai	ECAb
municipal	R<4k
municipal de	ABCb
municipale	@A<f
municipale de	EEBa
municipalidad	ECEa
municipality	;68p
museo	>FTU
music	a@SA
music service	_DU7
musikschule	96Q^
muss	;?Ce
muss _ #	HH9e
muss am	HI9e
muss am #	HI9e
must	7HbT
must _ ask	KKaB
must _ made	LN>c
must _ paid	7IfD
must _ the	>Ie;
must be	8HT^
must be made	LN>c
must be paid	7IfD
must have	INDa
must now	IIe<
must now ask	KKaB
must pay	;MfB
muster	2~2%
muster _ gültiger	HaF@
muster kein	HaF@
muster kein gültiger	HaF@
muster keine	Ab@C
musterrechnung	6u9+
mutter	]KL9
mutua	Z8NO
mutua no	@Fb?
mutual	7><l
mutualiteit	eGK8
mutualiteit betaalt	aLS<
mutualité	PF^;
mutuelle	M:NW
mutuelle #	fDK/
mutuelle # ¤	=Lj8
mutuelle :	bEV1
mutuelle : #	fFY&
mutuelle _ #	WEX@
mutuelle _ pris	aNK?
mutuelle _ remboursera	DMd@
mutuelle _ ¤	0Ct1
mutuelle a	SMV:
mutuelle a pris	aNK?
mutuelle déduite	<CMZ
mutuelle vous	?IST
mutuelle vous remboursera	DMd@
mutuelle zero	5Ck=
mutuelle zero ¤	5Ck=
mutuo	gGC;
muy	9?=h
muy tarde	?GCc
mw	E::h
mwst	::6x
mwst #	BCAg
mwst # %	DEEe
mwst _ %	DEEe
mxn	hH:<
my	.PRa
my _ bill	=M_G
málaga	;L@h
más	U:=a
más _ #	;M6j
más _ el	2H?r
más de	JL<e
más en	LNd=
más tardar	XF;Q
más tardar el	2H?q
máximo	>J;i
märz	I1P^
märz #	=BCb
märz :	gC7<
märz im	DHAa
mètasalute	[Af*
médiateur	FE:f
médiateur _ la	GI?a
médiateur de	GI?a
médiateur de la	GI?a
médiation	EI:g
ménage	?A<h
ménage de	DG@d
même	7B[V
mínimo	9<:l
móvil	P<SR
möbelhau	@>@g
möchte	H_@J
möchten _ künftig	KN^@
möchten sie	KN^@
möchten sie künftig	KN^@
möglich	(3mJ
müll	?EAa
müllabfuhr	DADa
müllgebühr _ #	9GbL
müssen _ mehr	aOB?
müssen nicht	iK>4
müssen nicht mehr	aOB?
müssen sie	;=OX
müssen uns	;I^N
müssen wir	DF<e
müsst	bGB>
müssten	9ARY
müssten sie	;J^K
n # #	@O<d
n # :	WGP<
n # a	a[4=
n # del	]bH3
n # du	@YDV
n # revenu	@Ja?
n :	:?aH
n _ #	JX/_
n _ a	cZ4:
n _ de	CAGb
n _ del	]bH3
n _ du	@YDV
n _ revenu	@Ja?
n a	Qc=G
n a #	Ke@@
n all	9fA:
n av	Ef<>
n av #	Ef<>
n c	:d:?
n cnd	MI]@
n cnd #	MI]@
n de	>:=m
n v	>?Ff
n º	?MHa
n º de	DAGa
n'a	.Mq=
n'a _ pu	;Bn;
n'a _ que	:Gi9
n'a couvert	:Gi9
n'a couvert que	:Gi9
n'a pas	,RkB
n'a pas pu	;Bn;
n'acquitte	:JeF
n'acquitte plus	:JeF
n'ai	?JaE
n'avez	aU9O
n'avez _ rien	CaDE
n'avez _ à	eX77
n'avez aucune	QC@U
n'avez pas	8]>Z
n'avez pas à	Ch76
n'avez plus	CaDE
n'avez plus rien	CaDE
n'avez rien	eAI6
n'avez rien à	iB?@
n'avon	1@_Q
n'avon _ pu	CEl2
n'avon pas pu	IHe9
n'ayant	BR_=
n'ayant pas	BR_=
n'en	JIb?
n'envoyez	mC4;
n'envoyez _ de	mC4;
n'envoyez pas	mC4;
n'envoyez pas de	mC4;
n'est	2dSD
n'est _ effectuer	hT5:
n'est _ encore	JIe5
n'est _ passée	KJd=
n'est _ précomptée	;DdH
n'est _ réclamée	Fd9?
n'est _ soldé	9A[X
n'est _ sur	>FYT
n'est _ une	CaBE
n'est _ valable	=@aM
n'est _ à	@YW<
n'est accordé	JEe:
n'est attendu	<eBC
n'est demandé	AaAB
n'est jamai	H?f>
n'est nécessaire	kH99
n'est pas	,SL[
n'est pas encore	JIe5
n'est pas passée	KJd=
n'est pas soldé	9A[X
n'est pas une	CaBE
n'est pas à	BFb?
n'est plus	,Zm1
n'est plus précomptée	;DdH
n'est plus réclamée	Fd9?
n'est plus valable	=@aM
n'est à	hT5:
n'est à effectuer	hT5:
n'intervient	AAd<
n'ont	1JiB
n'ont _ à	AJcB
n'ont _ été	6EaI
n'ont pas	5LaG
n'ont pas été	6EaI
n'ont rien	@KcC
n'ont rien à	@KcC
n'y	2bf5
n'étant	FGbA
n'êtes	?Jl0
n'êtes _ mensualisé	II_@
n'êtes pas	?Ao0
n'êtes pas mensualisé	II_@
na #	<1kC
na _ :	a;R1
na _ betal	RDT6
na _ en	B<aB
na _ van	69w4
na aanbetal	[@S=
na aanbetal :	[@S=
na aftrek	>Ck9
na aftrek van	?Hf?
na betal	6CRX
na bezwaar	Eh>5
na de	?EYR
na deze	;JaG
na een	KL?a
na het	FE>b
na ontvangst	?9dC
na ontvangst van	GDc<
na uw betal	RDT6
na verreken	YBZ2
na verreken :	]EP8
na verzend	GK=b
naam	+5bP
naam van	@F8i
naar	f*IJ
naar _ verzekeraar	]KI@
naar _ zorgverzekeraar	UIa:
naar de	H2Ra
naar het	bB8F
naar uw	WHY4
naar uw zorgverzekeraar	UIa:
nabestaanden	?IWR
nach	<:aT
nach #	:RHY
nach # a	JK?a
nach # sgb	A];N
nach # tagen	HHc;
nach _ #	DEdA
nach _ :	B@bD
nach _ a	JK?a
nach _ der	A>TT
nach _ eur	ZAT9
nach _ ihrer	IbOA
nach _ ohne	LN=b
nach _ sgb	A];N
nach _ tagen	HHc;
nach _ zahlung	kD:9
nach ablauf	HF>d
nach abzug	PDd2
nach anmeldung	HB=c
nach anzahlung	ZAT9
nach anzahlung eur	ZAT9
nach dem	7>cK
nach dem #	HIa>
nach der	5BfH
nach der zahlung	BMbF
nach dieser	Y=<V
nach eingang	3d7c
nach einreichung	GGcB
nach erhalt	GJ;d
nach rechnungsdatum	bLBA
nach verrechnung	IId=
nach zahlung	EJf7
nach zahlungseingang	=?s-
nachforderung	3aVG
nachgesehen	?h>6
nachnahme	j8K&
nachnahme _ beim	V?a0
nacht	><cE
nachzahlung	gA@H
nachzahlung _ #	@=o6
nachzahlung von	B@h>
nachzahlung von #	B@h>
nachzahlungen	=Hi9
nada	~N*+
nada :	cID:
nada ;	?L^N
nada _ pagar	t862
nada _ pasaremo	aHHB
nada más	aHEC
nada por	aC?H
nada por pagar	aC?H
nada que	s<8/
nada que pagar	o><4
nadat	8EW[
nadat u	:E_Q
nadie	Ah-T
nagekomen	D?WR
nagekomen _ ¤	JG_@
nagekomen afspraak	JG_@
nagekomen afspraak ¤	JG_@
naheff	8aLF
naheffingsaanslag	9W9P
naheffingsaanslag parkeerbelast	<Z:L
naidoo	C@Eb
nail	CEFa
nairobi	C>Eb
name	/L6o
named	8CO]
named _ :	=G<e
namen	:>9k
namur	a68T
namur _ #	;GIh
namur le	=HMe
namur le #	=HMe
napoli	@BFa
national	B=>h
natura	4l<4
natural	;ABf
natural _ a	FMc>
natural para	JEf<
natural se	NN9g
natural siguient a	FMc>
naturale	CCGd
nature	?]BH
nazionale	bH?D
nc	;TNU
nc #	;XFU
nd _ #	9KHh
nd _ on	;MIe
nd installment	YLT?
nd part	=NNe
nd payment on	;MIe
ne _ #	66_X
ne _ compte	>gD8
ne _ devez	Ra8-
ne _ dispense	JEi8
ne _ en	EcCN
ne _ envoyer	hC:A
ne _ est	TF[9
ne _ occupez	aECD
ne _ pas	.MbL
ne _ payer	aTE)
ne _ plus	?=dO
ne _ qu'à	Bi@6
ne _ que	<=VZ
ne _ rien	]P;J
ne _ régler	Bj:?
ne _ tenir	;aTA
ne _ utiliser	^^63
ne _ verser	_U86
ne _ être	;B[N
ne couvre	<Fe>
ne dispense	D>TT
ne dispense pas	D>TT
ne fait	WG@W
ne fait pas	WG@W
ne figurent	BFbA
ne figurent pas	BFbA
ne la	@I<a
ne nous	XIS;
ne nous devez	^O;=
ne nous est	;>dG
ne paie	4?k=
ne pas	jU3?
ne pas en	Ge:Q
ne pas envoyer	fF:B
ne pas payer	aTE)
ne pas régler	Bj:?
ne pas tenir	;aTA
ne pas utiliser	^^63
ne payez	@WKQ
ne payez pas	D]=V
ne peut	8Gr-
ne peut être	=Hi4
ne pouvon	J@^J
ne reste	dD<C
ne riceverà	JaA@
ne rien	^Q5I
ne rien verser	_U86
ne règle	SEX>
ne sera	/X:b
ne sera pas	<aO5
ne sont pas	HEaE
ne tenez	CeG;
ne tenez pas	CdH:
ne vaut	?YGO
ne vaut pas	@YEQ
ne vous	V]@?
ne vous compte	>gD8
ne vous dispense	JEi8
ne vous est	[KA<
ne vous occupez	aECD
nebenkosten	L;PT
nebenkosten enthalten	UE[8
nebenkostenabrechnung	@Y@T
nebst	DC>c
necesario	ab2>
necesidad	GFf;
necesidad de	GFf;
necesita	OA5g
nee	,8a_
need _ noth	QKc9
need _ pay	;QXN
need _ ring	^M]7
need _ send	aKEE
need a	FG;e
need do	QKc9
need do noth	QKc9
need the	DK@c
need this	;bGL
need to pay	;QXN
need to ring	^M]7
need to send	aKEE
need your	DMBa
neemt	e:0R
negata	%6s=
negativo	=F_P
negozio	?JWP
nehmen	LdU)
nehmen _ am	=Fg<
nehmen _ lastschriftverfahren	fG:A
nehmen _ nicht	EIa<
nehmen _ zurück	Fb@?
nehmen am	fG:A
nehmen am lastschriftverfahren	fG:A
nehmen wir	2kQ/
nehmen wir zurück	Fb@?
nei	>O@c
neighbour	@9Df
nein	+:r?
neither	<F<g
nel	^3RE
nel _ d'affitto	WHQ<
nel _ fattura	Z>W8
nel canone	WHQ<
nel canone d'affitto	WHQ<
nel noleggio	Z>W8
nel noleggio fattura	Z>W8
nel prossimo	WF[=
nell'addebito	AEf@
nell'addebito automatico	AEf@
nella	K.YT
nella _ del	aC;U
nella _ della	cH;G
nella bolletta	aHK8
nella bolletta della	cI;C
nemen	eF?>
nemen _ mee	bHB?
nemen we	bHB?
nemen we mee	bHB?
neo	B?Dh
nessun	Lw5,
nessun _ da	Ta34
nessun _ dovuto	Yq(9
nessun _ per	aS<<
nessun _ richiesto	a[&5
nessun _ sdd	2Hn<
nessun _ è	C[>Y
nessun addebito	5gH4
nessun costo	aS<<
nessun costo per	aS<<
nessun importo	ka"?
nessun importo da	d>>H
nessun importo dovuto	Ck4K
nessun mandato	2Hn<
nessun mandato sdd	2Hn<
nessun pagamento	LE_,
nessun pagamento richiesto	fF.B
nessun premio	;k95
nessun versamento	aU8E
nessuna	Lp="
nessuna _ da	8q0+
nessuno	dX>C
net	J@;m
net #	<DDk
netball	:IEf
netbeheerder	A<@b
netto	3,[V
netto #	@D=e
netto :	@HAa
netto _ #	GN7i
netto _ imposte	@HUT
netto _ pagare	L;OR
netto a	K;LV
netto a pagare	L;OR
netto bis	JL@_
nettoyage	<CHg
netz	@GFd
neu	/*Z]
neu #	9BaJ
neue	=h?J
neue _ #	;b>F
neue _ ab	]J6Y
neue _ bitte	K]?T
neue _ folgt	FcD8
neue betrag	K@a?
neue miete	aLM;
neue rechnung	Df9B
neuen	VXS>
neuer	96L_
neuer _ #	A?k7
neuer _ :	BFbF
neuer betrag	@Cj9
neuer betrag :	BFbF
neuer zahlbetrag	DAe@
neuer zahlbetrag #	DAe@
neuf	>ACc
neukundenbonu	H6m@
never	4^RL
never _ a	:BVT
never _ for	HAAa
never ask	HAAa
never ask for	HAAa
never miss	:BZP
never miss a	;CVS
new	F[7[
new _ are	@IaH
new _ debit	^LK?
new _ in	M[?Q
new _ is	bFa9
new _ on	GM>b
new _ ¤	5DMa
new balance	3;Nb
new charg	+B_U
new charg are	HMi7
new charg ¤	5JWU
new direct	^LK?
new direct debit	^LK?
new one	@b:R
new price	iLF8
new purchas	HI>c
new rent	@J[M
new total	NBaK
new year	:FBh
news	C@Ea
next	aEGH
next _ #	gC6B
next _ :	aJ7F
next _ day	?MTV
next _ debit	5Kk;
next _ due	<F>f
next _ is	:HAd
next _ not	GaD<
next _ payment	aI;H
next _ please	GJaD
next _ read	;IGa
next bill	;ZHS
next bill not	GaD<
next busines	@MYQ
next busines day	@MYQ
next charge	nGB3
next charge #	aGCA
next debit	gL<:
next direct	5Kk;
next direct debit	5Kk;
next instalment	aJQ@
next invoice	XBd:
next one	aJ>C
next payment	8G;l
next payment due	AHBa
next read	:GDf
next statement	ZGg6
next year	FMh9
ng	AGJc
nhs	c<8J
ni	/-cV
ni _ pago	<Ce8
nicho	GJHa
nicho #	GJHa
nicht	;JjE
nicht #	J@TS
nicht _ !	_:a1
nicht _ #	<BP[
nicht _ ab	9LUZ
nicht _ abgebucht	AEe<
nicht _ auf	J:^R
nicht _ bezahlen	[T??
nicht _ bitte	?E|*
nicht _ den	@TFU
nicht _ der	G7TV
nicht _ die	D0^Y
nicht _ ein	=@Ga
nicht _ einbehalten	?EaQ
nicht _ es	5@[R
nicht _ gedeckt	,?r?
nicht _ geltend	Bc@<
nicht _ ihrem	7C_S
nicht _ ihrer	@X;^
nicht _ ist	H?VU
nicht _ konto	4Jk>
nicht _ kümmern	XIS=
nicht _ lastschriftverfahren	<D]M
nicht _ möglich	>;l5
nicht _ nur	J5g>
nicht _ offen	^Z75
nicht _ sperren	JL?a
nicht _ tun	_FL?
nicht _ und	<:k8
nicht _ uns	@HI[
nicht _ veranlassen	aEJ:
nicht _ werden	<;iC
nicht _ wir	ZC=V
nicht _ wird	DHAa
nicht _ wurde	CGe;
nicht _ zahlen	@Y[)
nicht _ zahlung	Rb.;
nicht _ überweisen	_ON,
nicht ab	:CXM
nicht ab !	@IYJ
nicht ab bitte	GKo2
nicht aber	K<dF
nicht aber auf	K<eA
nicht abgebucht	:1bR
nicht abgesagter	I@c=
nicht am	<DaP
nicht am lastschriftverfahren	<D]M
nicht an	Y7BV
nicht auf	?4oB
nicht aufgehoben	B-aQ
nicht aus	6FiD
nicht ausgeführt	EaM8
nicht ausgeglichen	":nQ
nicht beglichen	#7cU
nicht belastet	5Cm6
nicht belastet werden	CJa?
nicht berechnet	A]0b
nicht bezahlen	Mn'<
nicht bezahlt	:8t0
nicht bis	HG;d
nicht bis #	IH?a
nicht bitte	>Iu2
nicht bitte überweisen	FJr2
nicht der	KId:
nicht ein	28h?
nicht eingegangen	89_N
nicht eingezogen	DGg2
nicht einzahlen	bN8G
nicht enthalten	;Cl+
nicht entschieden	KGp-
nicht erhoben	?h=6
nicht erlassen	G'v0
nicht erstattet	@BG_
nicht ganz	4@o9
nicht gedeckt	:=aM
nicht geklappt	FKaC
nicht mehr	NdD>
nicht mehr bezahlen	aQA?
nicht mehr einbehalten	?EaQ
nicht mehr möglich	>;l5
nicht mehr offen	^Z75
nicht mit	5AhL
nicht mit der	<LaS
nicht möglich	;Cr-
nicht nochmal	TIa?
nicht offen	lB58
nicht rechtzeitig	?:]N
nicht statt	?^>W
nicht storniert	E;hD
nicht verrechnet	8Eh;
nicht verrechnet werden	IK]?
nicht verwenden	aI@E
nicht von	03Nh
nicht von der	EAn.
nicht von ihrem	;HWU
nicht vor	P8MV
nicht weiter	aW:E
nicht zahlen	f:3W
nicht zu	ma*<
nicht zu tun	aGP@
nicht zu veranlassen	_EL9
nicht zu zahlen	e[0?
nicht zur	Qb.@
nicht zur zahlung	Rb.;
nicht übernommen	7@q,
nicht überweisen	{>-:
nicht überweisen !	pB7;
nicht überweisen wir	bFAB
nichtzahlung	>D:f
nido	H2Oc
niedergeschlagen	;r50
niederschlagswasser	;@@g
niemand	DG;d
niente	eV#W
niente _ pagare	n;76
niente _ versare	WZ@B
niente da	pC22
niente da pagare	n;76
niente da versare	WZ@B
niet	FQ^=
niet _ #	DG?d
niet _ :	B1gF
niet _ ;	F_@L
niet _ ?	_H?N
niet _ afgeschreven	DKa@
niet _ afspraak	JG_@
niet _ als	BAh6
niet _ automatische	4Np;
niet _ beschouwen	IaI=
niet _ betaald	?Lf:
niet _ betal	91:l
niet _ betalen	mX&*
niet _ bij	:@bM
niet _ dan	BC9l
niet _ de	79y)
niet _ deze	=FQY
niet _ die	9Fh;
niet _ doen	YGW>
niet _ domiciliër	f?<D
niet _ door	3:u&
niet _ dus	GaGB
niet _ een	=@i:
niet _ en	@[<a
niet _ in	I?LZ
niet _ ingehouden	9CM_
niet _ je	3?m;
niet _ letten	H_@C
niet _ loopt	LJaA
niet _ met	#L[X
niet _ ons	7DhH
niet _ ontvangen	]GJ=
niet _ op	9Tc:
niet _ open	dJ6:
niet _ over	X=8a
niet _ overmaken	jJ:4
niet _ reken	,q7L
niet _ saldo	8GTV
niet _ te	p^-7
niet _ u	PMY>
niet _ uw	%9tK
niet _ van	6eb*
niet _ verschuldigd	b[28
niet _ via	<De>
niet _ voldaan	,:s=
niet _ voor	3YON
niet _ wordt	YH<[
niet aan	1AmC
niet aan de	@Kh8
niet aan ons	7En0
niet afgeschreven	5S[<
niet alle	KJ=b
niet automatisch	9Ak<
niet automatisch afgeschreven	DKa@
niet betaald	'LOa
niet betal	F:^R
niet betalen	bq"2
niet betalen domiciliër	f?<D
niet bij	E6f-
niet binnen	7EVV
niet dan	;<@h
niet dan loopt	LJaA
niet dat	A>WQ
niet dat u	A>WQ
niet door	:d;S
niet door dus	GaGB
niet eens met	HDBa
niet gecrediteerd	B6j;
niet gedekt	>@g8
niet gedekt door	>@g8
niet gelukt	%?Sa
niet geïncasseerd	CIaG
niet helemaal	9Ak7
niet helemaal bij	:Bg>
niet het	3XQR
niet in	+KHe
niet in reken	Cc>C
niet in uw	@Fe<
niet langer	4cR>
niet mee	8<UX
niet meer ingehouden	;EeC
niet meer open	dJ6:
niet meer te	JaDI
niet meer verschuldigd	b[28
niet meer via	<De>
niet met	<?eG
niet mogelijk	7;r2
niet na	hH6F
niet nagekomen	JG_@
niet nagekomen afspraak	JG_@
niet of	JJ@b
niet onder	2CXY
niet ontvangen	%BmO
niet op	"bRQ
niet op de	@?k3
niet op letten	H_@C
niet over	|A';
niet over te	nD:>
niet overmaken	mG5>
niet overschrijven	fA6<
niet te	oS&;
niet te betalen	fZ*,
niet te doen	YGW>
niet van	F3^O
niet van je	4>m6
niet van u	i>4K
niet van uw	/Fs9
niet vereffend	B@aF
niet vergo	;Am.
niet vergo door	;Am.
niet verrekenen	FCd=
niet verrekenen met	FCd=
niet verschuldigd	)|*/
niet verwerkt	F=f<
niet verzekerd	C=e=
niet verzonden	Bu4#
niet verzonden beschouwen	IaI=
niet via	/Dx/
niet via automatische	4Np;
niet voldaan	"'|R
niet voor	H7g?
niet voor te	dD=@
niet voor u	4Kp6
niet zelf	s:(P
niet zelf betalen	d?=?
niet zelf overmaken	jJ:4
nietig	/x1+
nieuw _ ¤	TCg4
nieuwe	Pg,P
nieuwe adre	@AEa
nieuwe bedrag	cHF;
nieuwe factuur	Bg?;
nieuwe reken	BeE8
nieuwe seizoen	@GSU
nieuwe termijnbedrag	AJ@b
nieuwe volgt	:hC6
night	Q6GW
night _ #	8I@m
nihil	bx""
nil	lk<"
nil _ pay	[b86
nil to	[b86
nil to pay	[b86
nine	@C9g
ninguna	l5+R
ninguno	_Y'(
ningún	jY)J
ningún ingreso	e@<N
ningún trámite	aGCF
nix	aJBD
nl	a;<L
nl #	]@>N
nl _ #	YA>N
no	:TMa
no #	U63k
no # #	Z5-X
no # which	I@aB
no :	9=Ia
no _ !	;B<d
no _ #	T7SP
no _ :	c;<V
no _ a	%Jab
no _ abonar	aa;E
no _ accept	F?OU
no _ admiten	K?F^
no _ al	Z2XK
no _ anula	JCa?
no _ appli	fW?5
no _ be	DFj5
no _ by	FGBa
no _ cobra	9s3,
no _ cobrará	If=:
no _ cobro	Al:1
no _ como	=Ua;
no _ con	CFk1
no _ cuota	Id;I
no _ debe	ZX>0
no _ debit	.BT^
no _ derecho	:KTU
no _ descuenta	7@k@
no _ diferencia	9KgA
no _ done	FT;U
no _ due	;|*"
no _ el	.9jO
no _ esta	>^QB
no _ este	T:[B
no _ exime	A=g;
no _ factura	DO]3
no _ falta	gE;8
no _ fee	Gc5L
no _ from	BEc@
no _ goes	0=dS
no _ ha	43jK
no _ hace	5BeV
no _ hacer	PEZ:
no _ has	4Jh:
no _ hizo	KaA?
no _ hold	H=RR
no _ importe	?g:?
no _ is	a]B;
no _ la	":Nk
no _ las	=8x"
no _ le	EfA6
no _ nada	v5"O
no _ necesario	ab2>
no _ need	cDD=
no _ ningún	ac/C
no _ no	<85l
no _ on	9Sd9
no _ order	3IgR
no _ paga	4=Y[
no _ pagada	@DcB
no _ pagado	;Dd?
no _ pago	4p<:
no _ pague	Di=2
no _ para	OXK@
no _ pays	?Cf?
no _ podido	<Dq2
no _ por	;8jJ
no _ pudo	:Dm8
no _ recibido	7]PL
no _ recibo	m47)
no _ requir	[e82
no _ se	K>OW
no _ sin	GH;b
no _ stand	Ig::
no _ su	9Za>
no _ tenga	GaA?
no _ than	VF:X
no _ this	OcI4
no _ to	wF*3
no _ transferencia	oA55
no _ un	E]9M
no _ una	F_9N
no _ volveremo	5G]T
no _ válida	EZO:
no _ válido	[=@a
no _ was	E?J[
no _ which	I@aB
no abona	m<87
no abona la	<HcI
no abona nada	iE4A
no abonar	jY0@
no abonar en	iM6M
no action	a;a,
no adherido	"Ah[
no alcanza	-:t2
no alcanzó	7Jj@
no balance	Zb98
no cancela	HHg:
no card	8;k<
no cash	@?8h
no change	GCa?
no charge	Uy">
no charge to	kL19
no check	aC:K
no check need	aG?=
no claim	@IQW
no completado	CAd;
no consta	9Ch=
no constituye	Fk86
no corresponde	?aAN
no cubierta	;@e=
no cubierta por	;@e=
no cubre	,7u?
no cubre este	:Ci9
no de	@C8g
no debe	aP5/
no debe abonar	aa;E
no debe nada	cBD2
no devuelta	BD9e
no direct	.BT^
no direct debit	.BT^
no domiciliado	+4u;
no es	:hIH
no es necesario	ab2>
no es un	E]9M
no es una	F_9N
no es válida	EZO:
no es válido	]?6a
no está	"?~6
no está al	"E~4
no exception	LE@a
no fee	JS;X
no fee is	K]@M
no further	O^F>
no gap	aCBB
no ha	)8{)
no ha pagado	;Dg8
no hace	gE7E
no hace falta	gE;8
no hacerlo	FG>c
no haga	tK/2
no haga transferencia	oA55
no hay	EZ;T
no hemo	1=kK
no hemo podido	<Dq2
no hemo recibido	9@VV
no incluido	*9x7
no incluido en	3?iF
no incluye	?>RW
no la	<dI3
no la pague	Fg=4
no later	VF;X
no later than	VF;X
no le	0ZX2
no le exime	A=g;
no lo	4ZKX
no lo volveremo	5G]T
no longer	"h[?
no longer accept	F?OU
no longer be	DFj5
no longer hold	H=RR
no longer pays	?Cf?
no longer stand	Ig::
no mandate	>Aj1
no me ha	KHf7
no money	E^<K
no money is	I_H@
no need	jJ?4
no need to	jJ?4
no nos debe	aM>9
no paga	^9X9
no paga la	;Ap2
no paga nada	iG4F
no pagado	/8XO
no pagar	tf"(
no pagar en	dI:G
no pague	da(P
no pague esta	Ff:C
no pague este	bE;H
no paso	<Di>
no pasó	?Lf<
no payment	RqA#
no payment due	<u2%
no payment is	bV64
no payment requir	BaED
no podrá	65cT
no proceda	fC8D
no procede	>eH2
no procede su	Ab=C
no pudimo	.>u0
no queda	a[6A
no queda nada	aC?H
no refund	E@J[
no regularizar	JJe9
no regularizar su	JJe9
no requiere	Md7=
no requiere pago	9jBC
no se	"bZM
no se admiten	K?F^
no se anula	JDa@
no se cobra	Dk<3
no se cobrará	If=:
no se descuenta	7@k@
no se ha	5AYU
no se hace	5ClA
no se hizo	KaA?
no se la	GbF8
no se le	EfA6
no se pudo	:Dm8
no show	>Kt"
no show #	H@e:
no sirve	CaN=
no stand	3IgR
no stand order	3IgR
no suspende	B?NX
no suspende la	LHa@
no te	hT2E
no tendrán	@LHa
no tenemo	C@]G
no tenemo su	FAj3
no tenga	<XVJ
no tenga en	<XVJ
no tien	aE9S
no tien que	fF9;
no tiene	rL"C
no tiene que	U]:G
no tienen	4In?
no tienen que	4In?
no una	_^:9
no use	]I?R
no volveremo	;@J^
no volveremo a	;@J^
no válida	Kc>J
no válido	Vg2*
no válido para	]Q9?
nobody	DDAd
noch	.C_Z
noch #	@CTT
noch :	IK>d
noch _ beglichen	<AeC
noch _ bezahlt	EDj3
noch _ bitte	]MM=
noch _ entrichten	B=QW
noch _ zahlung	7>o/
noch _ zahlungseingang	IEe9
noch einmal	ZQ4Y
noch immer	FG?b
noch keine	;]W8
noch keinen	IEe9
noch keinen zahlungseingang	IEe9
noch nicht	)WXN
noch nicht beglichen	<AeC
noch nicht bezahlt	EDj3
noch offen	<@PY
noch selbst	GOdA
noch zu	R4OR
noch zu entrichten	B=QW
noch zu zahlen	V:EV
noche	DBd=
nochmal _ bitte	XLX?
nochmal ein	XLX?
nochmal ein bitte	XLX?
nocturna	=8<f
nodig	TN7Y
nog	9AhM
nog #	c=9K
nog _ #	8CSY
nog _ :	m3J,
nog _ betaald	=3[R
nog _ betalen	Q,UL
nog _ binnen	8G^O
nog _ dagen	EL:f
nog _ domiciliër	HIb<
nog _ ontvangen	2Ir:
nog _ open	@Kc;
nog _ over	a@O8
nog _ overmaken	JNc<
nog _ verwerkt	I?b@
nog _ via	KOb>
nog _ voldaan	05fP
nog _ ¤	B<J^
nog een	Ac>Z
nog even	[N[;
nog geen	F>VU
nog geen domiciliër	HIb<
nog iets	6=fA
nog niet	"RjK
nog niet betaald	=3[R
nog niet binnen	8G^O
nog niet ontvangen	2Ir:
nog niet verwerkt	I?b@
nog niet voldaan	05fP
nog open	S7OQ
nog open :	cBV/
nog te	Z-WC
nog te betalen	Q*UL
nog twee	8DbG
nog zelf	=L[O
nog zelf over	DNb@
nog zelf overmaken	JNc<
nog ¤	9AWR
nog ¤ #	9AWR
nog één	JH@a
noleggio	R6H[
noleggio fattura	Z>W8
nom	8>^P
nom de	AJ<d
nombre	7QJ]
nombre _ propietario	B[9W
nombre de	>:XV
nombre del	<X;a
nombre del propietario	B[9W
nome	79Rf
non	,VcN
non _ #	F8gI
non _ :	)H_O
non _ a	F8d@
non _ accettano	L;j9
non _ addebitato	>Df<
non _ alcun	aL:@
non _ allegato	aFK>
non _ allo	lH5C
non _ ancora	:FO[
non _ andato	)E^X
non _ bonifici	lB5<
non _ chiedo	AfB9
non _ come	A^U:
non _ compreso	>>YR
non _ conto	5XSN
non _ da	>;_P
non _ dalla	6=i<
non _ deve	aP<5
non _ domiciliata	FEe:
non _ dovuta	Cn3:
non _ dovuto	[a<C
non _ en	,aYF
non _ esenzione	G@QT
non _ essere	AHiC
non _ fare	_=?M
non _ fattura	Lf<E
non _ gli	IJh4
non _ ha	C8k=
non _ il	^:5f
non _ in	Y7Y:
non _ l'obbligo	LK^?
non _ la	cJAM
non _ le	?aQ@
non _ nel	-@q8
non _ nell'addebito	AEf@
non _ niente	f<@I
non _ nulla	t117
non _ paga	CcD0
non _ pagare	Rc9B
non _ pagata	Wc-Y
non _ pagato	7Sg/
non _ par	:Ao4
non _ passata	IDe:
non _ per	4jBE
non _ più	*TVT
non _ potuto	A<h=
non _ questa	B]T6
non _ richiesta	Je<F
non _ richiesto	8k9>
non _ rinunciare	K<f?
non _ ripresentato	IMa?
non _ risulta	2=gH
non _ saldata	HAf?
non _ saranno	G=n.
non _ stata	,5Y_
non _ stato	@GdH
non _ sul	<HaL
non _ ticket	<EiB
non _ una	Kk8=
non _ valido	La?B
non _ verrà	:eAD
non _ versare	aFBH
non _ à	CEh6
non _ è	Jd;K
non abbiamo	=DWS
non acquittée	"/~"
non acquittée à	IJ^@
non ancora	:8p0
non ancora saldata	LFcE
non andato	XHO7
non andato a	XHO7
non attiva	">[Y
non attiva :	=N>d
non attivo	"@Pa
non autorizzato	?EbA
non avenu	EcA;
non avenue	Gc@G
non basta	7<m9
non c'è	a5<Z
non cambia	E?gA
non chiediamo	gAA3
non ci	iDA?
non ci deve	aP<5
non ci risulta	2=gH
non compreso	0Dr4
non coperta	?De;
non copre	BAd:
non copre questa	CAc:
non costituisce	Io3A
non costituisce fattura	Lg:E
non costituisce richiesta	Je<F
non deve	dF9H
non deve fare	Y>DO
non deve versare	aFBH
non disdetta	K>g<
non domiciliata	;Bg?
non dovuto	>eB5
non débitée	@8i7
non décommandé	F>VT
non effettuare	<dBM
non effettui	XY;F
non emessa	HaBA
non eseguito	Hd>?
non esente	63q/
non faccia	qA/<
non faccia bonifici	lB5<
non facciamo	LMc?
non facciamo addebiti	LMc?
non ha	3:nC
non ha potuto	A=g=
non hanno	-Es=
non il	a>L1
non la	B;cH
non le	5aP;
non le verrà	:eAD
non mis	>Z<W
non mis en	>Z<W
non occorre	d]9=
non oltre	HJ=d
non oltre il	HK>e
non paga	a1CP
non paga il	3NkN
non paga più	6>n8
non pagare	ct")
non pagare allo	nH0K
non pagata	.-gF
non pagato	25oA
non paghi	FdB:
non paghi questa	Jf:C
non paiement	LF>c
non payment	A5]U
non più	-kH7
non più valido	La?B
non possiamo	K<f?
non possiamo rinunciare	K<f?
non pris	8@m;
non pris en	8@m;
non prise	@FPT
non prise en	@FPT
non présentation	IQX7
non présentée	EFb=
non può	>BK]
non può essere	CIi7
non remboursé	IAd>
non richiede	aN9>
non riconosciuto	8<m3
non riscosso	05X]
non risulta	+?R]
non risulta pagato	9Fl4
non riuscito	*<z4
non riuscito :	=IcD
non saldata	?=g=
non sarà	=GaS
non sarà ripresentato	IMa?
non serve	dM>A
non si	@XPJ
non si accettano	L;j9
non si è	Jd;K
non soldé	=An5
non sono	KI]=
non sono in	3JiA
non sospende il	GDg:
non sospende l'obbligo	LK^?
non souscrit	@CE_
non surtaxé	KB>_
non tenerne	L_H>
non tenerne conto	L_H>
non tenga	6MaO
non tenga conto	6MaO
non trattenuto	9Eg?
non une	GZU7
non usi	fJ<;
non utilizzare	id)4
non utilizzare il	jE6@
non utilizzare la	cK<G
non utilizzare per	:h<;
non utilizzi	ZIQ>
non va	kj%)
non va pagata	]h03
non vale	A^U:
non vale come	A^U:
non valido	E_K7
non valido per	Gf<A
non validé	II?[
non vanno	=k85
non versare	_F>W
non viene	/=nE
non è	*^TO
non è allegato	aFK>
non è andato	)E^X
non è compreso	>>YR
non è domiciliata	FEe:
non è dovuta	Ce<;
non è passata	IDe:
non è più	>WX:
non è richiesto	9h<@
non è stata	,5Y_
non è stato	@GdH
non è una	Kk8=
none	K9Gh
none #	,=+~
none _ #	>KGe
none on	7JdE
nonna	WEV8
nonostante	HF<e
nonpayment	HH@^
nooit	=XJS
nooit meer	GFd;
noon	EJCc
noor	;<>k
noord	<>8i
nord	@=Cc
noreen	DCCa
norma	<C3n
normal	a?=K
norte	DBFc
northbound	9DFg
northern	:;Cf
northfield	n>66
northfield _ trust	o@62
northfield school	SFV;
northfield school trust	SFV;
nos	QC<c
nos _ devuelto	7>WW
nos _ directamente	bE=@
nos _ el	6EOc
nos _ nada	^J<J
nos _ paga	dL<D
nos _ que	EJd<
nos abona	_JK<
nos consta	<Fj8
nos debe	ZL;L
nos debe nada	aM>9
nos ha	V>JU
nos ha devuelto	7>WW
nos lo	aH1R
nos lo paga	dL<D
nos soin	]E7W
nosotro	GE2i
nostra	:bBM
nostra fattura	C[<U
nostra lettera	?aQ<
nostri	A@E^
nostro	@7VW
nostro _ :	?CVO
nostro _ chf	DFl.
nostro credito	BW5b
nostro favore	<>_I
nostro favore chf	DFl.
not	2M]X
not _ a	lE0@
not _ ahead	JYT>
not _ as	MAaF
not _ be	@EUT
not _ bill	R}1#
not _ by	&AjN
not _ cancell	N@aD
not _ cash	5CV_
not _ charg	9^d(
not _ deduct	MLd>
not _ demand	In1>
not _ direct	];LJ
not _ from	aX:E
not _ in	,6ba
not _ invoice	Fh@6
not _ it	?RTR
not _ on	FZa>
not _ paid	2:Ma
not _ pay	NE[?
not _ payment	[e0I
not _ place	D]O?
not _ real	M_@D
not _ receiv	>Ei;
not _ request	fS.<
not _ settl	6;i;
not _ tax	CBd3
not _ than	GJ@d
not _ the	(EeP
not _ this	5>x0
not _ to	2OTX
not _ up	:B>h
not _ vat	@=g7
not _ with	KH?a
not _ yet	:W_.
not _ you	kK4:
not _ your	CAgB
not _ ¤	:_Ca
not a	Te@8
not a bill	V~")
not a demand	In1>
not a real	M_@D
not a request	fS.<
not a tax	CBd3
not a vat	@=g7
not an	Gl4;
not an invoice	Gl4:
not answer	MKb?
not be	9CaN
not be deduct	MLd>
not been	(A[Y
not been cancell	N@aD
not been charg	9_a(
not been paid	9EGa
not been receiv	?G]K
not bulk	AEe<
not bulk bill	AEe<
not charge	HLaB
not charge it	HLaB
not clear	=>g6
not collect	XIM?
not cover	"A~4
not cover by	+Fm>
not cover the	ILa>
not cover this	DKe:
not currently	<FgB
not currently pay	<FgB
not enroll	/?QW
not enroll in	>G^F
not for	Tg1I
not for payment	=j;5
not go ahead	JYT>
not have	FXV;
not have to	FYW8
not in	E@9h
not includ	9GZU
not issu	Cn:/
not later	GJ@c
not later than	GJ@c
not leave	<K^Q
not paid	??u2
not paid on	MMa>
not pay by	<Fr1
not pay this	D_Z6
not receiv	BGbC
not receive	JLa@
not receive your	JLa@
not remit	bI82
not renew	EYa7
not return	H=8h
not send	]@;P
not send a	jI6:
not send cash	5DX^
not send payment	eI>9
not send us	RMY;
not settl	D=g9
not take	8a_B
not the	;=UV
not to be	@EUS
not valid	FbA>
not valid for	EaBB
not write	J?bA
not yet	1LSU
not yet paid	>>YM
not yet receiv	MLk4
nota #	6?4j
nota _ #	4QCW
nota _ aan	VMT@
nota _ afreken	^BL?
nota _ betaald	aM?M
nota _ credito	>bQ.
nota _ crédito	9sI"
nota _ de	Q9bG
nota _ in	=EZP
nota _ niet	Gd@E
nota _ ons	BLcA
nota _ u	6dZ6
nota _ uw	<=K]
nota _ wij	=aH?
nota _ zelf	EIa@
nota _ zero	?HbC
nota betaalt	AMcE
nota betaalt u	AMcE
nota de	2nM1
nota de crédito	9sI"
nota di	<hP)
nota di credito	>bQ.
nota is	aZ=B
nota maar	FEb4
nota niet	6CgG
nota op	6?eI
nota spese	]@@O
nota van	V2WO
nota van #	D6YU
nota van afreken	^BL?
nota vergo	bB>B
nota volledig	aHAF
nota voor	RF?Z
nota zelf	9ASU
nota ¤	?HcA
nota ¤ zero	?HbC
nota's	:9Ic
notadatum	9CFj
notaio	[=U8
notanummer	DE@a
notarial	C<Ff
notariskosten	^BL?
notarkosten	VEU=
notaría	^<CL
note	3dDG
note #	<82k
note :	Ca:H
note _ #	7IbM
note _ crédit	<sC+
note _ invoice	@m64
note cn	>Wa8
note cn #	>Wa8
note d'honorair	LP-b
note de	<sC+
note de crédit	<sC+
note du	DF^<
note du #	DF^<
note for	EU9U
note that	d>:G
noth	~f""
noth _ due	]a;6
noth _ is	Yb@8
noth _ pay	ga(,
noth _ to	qE41
noth _ you	bJBE
noth for	]j=/
noth for you	dKD@
noth further	lU2:
noth further due	c:FD
noth further to	gHC8
noth is	Nk47
noth is due	Cg>:
noth left	fJ7A
noth left to	fJ7A
noth outstand	[8]4
noth to	j_&1
noth to pay	ga(,
notic	CA@e
notice	3QJ^
notice #	ACAi
notice # #	CCBg
notice :	A;N^
notice : #	HLDb
notice _ :	EMFa
notice _ assessment	A;aC
notice _ been	Kd>>
notice _ cancellation	KC7g
notice _ fine	LJ?b
notice _ on	?bA?
notice _ termination	LJa?
notice charg	IIaA
notice date	FKEb
notice fee	LH@^
notice for	FHDc
notice has	Kd>>
notice has been	Kd>>
notice hw	G@Ac
notice hw #	G@Ac
notice in	NN@a
notice is	Ja6V
notice no	HI<a
notice of	<5QX
notice of assessment	A;aC
notice of cancellation	LE9e
notice of fine	LJ?b
notice of termination	LJa?
notice quash	;q*2
notice stand	G3j7
notice to	BDGb
notice tw	W@V:
notice tw #	W@V:
notice will	D>ZP
notice wk	@aZ;
notice wk #	@aZ;
notifica	>=QX
notificada	I^S?
notification	X>TH
notificato	??9l
notificato _ #	AAFd
notificato il	AAFd
notificato il #	AAFd
notre	-SaI
notre _ :	<@Eh
notre _ d'honorair	^I?R
notre _ de	IY>N
notre _ du	;FS[
notre _ est	Bd;>
notre compte	@HQ[
notre facture du	FS;Y
notre faveur	/8aL
notre huissier	F?f8
notre note	W=ZH
notre note d'honorair	^I?R
notre passage	aGC@
notre relance	De;<
notre site	9EgB
notte	C?Ac
nous _ #	[?7Y
nous _ annulé	]>X9
nous _ au	=h7<
nous _ aux	IaK;
nous _ directement	iH<?
nous _ donc	6aZC
nous _ la	b>GK
nous _ parvenir	HL@d
nous _ plus	UV?I
nous _ pouvon	J@^J
nous _ prion	?IQZ
nous _ que	>BcA
nous _ rembourseron	BFf;
nous _ revenu	BJaC
nous _ rien	a9^:
nous _ à	4m7@
nous avon	S9?_
nous avon annulé	]>X9
nous débiteron	aJI?
nous débiteron votre	aJI?
nous en	=YSI
nous encaisseron	_I@G
nous encaisseron #	cI@>
nous est	O8a@
nous est bien	aGI;
nous est revenu	BJaC
nous faire	HL?a
nous faire parvenir	HL@d
nous l'attendon	BMa@
nous n'avon	1@_Q
nous ne	>,jN
nous ne pouvon	J@^J
nous parvenir	GJCa
nous renonçon	/z5*
nous renonçon au	?i98
nous renonçon aux	IaK;
nous renonçon à	4m8<
nous retiron	=u,.
nous retourner	EDk8
nous règle	lH9;
nous règle directement	aLBF
nous régler	BG8g
nous réglon	RJX?
nous réglon le	RJX?
nous un	@Df;
nous verse	cE@F
nous verser	BHf8
nous versera	eK>?
nous vous prion	?IQZ
nous vous rembourseron	BFf;
nouveau	I5iC
nouveau _ est	HGbA
nouveau montant	TBh/
nouveau montant est	HGbA
nouvel	=XMQ
nouvel avis	Ka=O
nouvelle	Bc=F
nov	;INa
nov # #	@FBe
nov # :	BO<f
nov # ¤	^Aa6
nov _ #	;F@j
nov _ :	BO<f
nov _ ¤	a>X@
november	)=;|
november #	CF8m
november :	JHAa
november _ #	=F8o
november _ december	@Ef=
november _ wir	@GaI
november _ ¤	II>c
november bill	>Mh8
november ¤	@M>g
november ¤ #	@M>g
novembre	;N*y
novembre #	<;3t
novembre _ #	KF:e
novembre _ :	HM:f
novembre e	IF@c
noviembre	A::l
noviembre y	HL?b
now	0LXZ
now _ #	BI:h
now _ by	<Dk9
now _ to	2BiC
now _ you	IKf=
now _ ¤	A=RW
now a	?EVV
now ask	KKaB
now due	97S]
now fall	>GcA
now fall to	>Gd@
now nil	=l24
now owing	7AWQ
now payable	79p4
now payable by	<Ki9
now your	@KaE
noé	DCAb
nr	?V;a
nr #	B[@S
nr # #	/ZHP
nr # bitte	CAdC
nr # h	J@Ha
nr _ #	.YDT
nr _ bitte	CAdC
nr _ h	J@Ha
ns	aa==
nsf	=Ap.
nsw	CBDa
nu	.OBf
nu niet	HX9S
nu opeisbaar	BDb?
nuestra _ del	Fd>A
nuestra _ le	^>BM
nuestra empresa	^>BM
nuestra empresa le	^>BM
nuestra factura	Ge><
nuestra factura del	Ge><
nuestro	0&bZ
nuestro abogado	B/eP
nuestro favor	8BXP
nuevamente	0:hN
nuevo	01eK
nuevo _ #	@EaH
nuit	6=[c
nul	ie#0
nul _ non	EcA;
nul et	EcA;
nul et non	EcA;
nula	5t5+
nulfactuur	7p80
nulla	~K"'
nulla :	aJDG
nulla _ dovuto	Gg<A
nulla _ nostra	?aQ<
nulla _ pagare	gg%<
nulla _ versare	f?>0
nulla a	dA;=
nulla da	sO"*
nulla da pagare	gg%<
nulla da versare	f?>0
nulla la	?aQ<
nulla la nostra	?aQ<
nulla è	Tc9<
nulla è dovuto	Gg<A
nulle	Fb:R
nulle _ non	Gc@G
nulle et	Gc@G
nulle et non	Gc@G
nullo	4pP+
nullo _ presente	FIh8
nullo il	FIh8
nullo il presente	FIh8
number	)E;u
number #	=L<b
number :	FGEc
number _ #	>V>Z
number _ payment	=M>f
number _ you	JIAa
number and	HKf9
number of	<L=g
number of payment	=M>f
number with	GJ>a
numero	28Dn
numero _ #	DJHa
numero cliente	GG?_
numerosa	7[GO
numerosa _ categoría	FL[<
numerosa de	FL[<
numerosa de categoría	FL[<
nummer	3BMb
nummer #	?RUJ
nummerplaat	<CDf
nummerplaat #	=EDe
numéro	<9)w
numéro de	=B:i
numéro fiscal	DCCa
nun	D=_H
nuora	c;T/
nuoto	aa8;
nuova	Ag?F
nuova _ non	La@I
nuova fattura	Ka?F
nuovo	2Rj:
nuovo _ ¤	G?c=
nuovo importo	;7r.
nuovo importo ¤	G?c=
nur	4am4
nur _ alte	;MeC
nur _ die	FAaF
nur _ diese	LCg5
nur _ ihre	X]4:
nur _ ihrer	Tc;=
nur _ information	Lk28
nur _ kenntni	i>:>
nur _ teil	8Gl7
nur _ wenn	EEaB
nur _ zollzwecke	Bb=A
nur an	IIa@
nur die	1Y]N
nur die alte	;MeC
nur diese	K0oF
nur dorthin	C<e<
nur einen	EJa@
nur einen teil	EJa@
nur für	Pf69
nur für ihre	X]4:
nur für zollzwecke	Bb=A
nur mit	@>;g
nur nach	A?PV
nur noch	H@bF
nur teilweise	1An>
nur zu	Tc;=
nur zu ihrer	Tc;=
nur zum	:HVZ
nur zur	al/2
nur zur information	Mg5;
nur zur kenntni	eA>?
nuria	>=@d
nurs	Y4:V
nurs home	^?@I
nursery	A?Af
nutzen	ABf8
nutzen _ das	DGa?
nutzen sie	CGb=
nutzen sie das	DGa?
nv	S;<Z
nº	^9=I
nº #	^;=H
nächste	^:5T
nächste _ #	hG8C
nächste _ :	ZF=M
nächste abbuchung	hI@8
nächste abbuchung #	dJA<
nächste hu	;JFc
nächste rate	>JVV
nächsten	aAb-
nächsten _ eine	;XTH
nächsten _ von	bK?D
nächsten rechnung	DCh<
nächsten tagen	dT=<
né _ #	CGIa
né le	CGIa
né le #	CGIa
néant	]FP5
nécessaire	q@0=
née	:@^a
née _ #	@JHb
née le	?IFc
née le #	@JHb
nómina	r0R"
nómina :	bCD5
nómina _ #	cIB<
nómina _ en	;Ih=
nötig	VO?T
número	8<R_
número _ cliente	JGBa
número _ cuenta	ACj3
número _ factura	KI?^
número de	4=V]
número de cliente	JGBa
número de cuenta	ACj3
número de factura	KI?^
o	"6Qv
o _ cualquier	MNd:
o _ dall'area	@Hd?
o _ en	>M?c
o _ in	?MZT
o _ l'app	MM;e
o _ la	BKAe
o _ mecánica	EBc;
o _ poste	BNf9
o _ transferencia	@K<f
o _ tre	;Hh9
o a	HIf8
o alle	BNf9
o alle poste	BNf9
o bonifico	>I_C
o cajero	BLh4
o con	8HQa
o con l'app	MM;e
o d	CIb?
o e	GE>b
o en	=CJ_
o en cualquier	MNd:
o en la	DMDb
o in	;FcC
o in tre	;Hh9
o parcialmente	KHa?
o por	>G=f
o por transferencia	@K<f
o tarjeta	>M7g
obbligato	?=Af
oben	=F<d
ober	A>;f
oberaabach	=CIc
obermoser	V::Q
obigen	MFZ@
obigen betrag	MFZ@
objection	EB<h
objekt	:@Ck
objekt :	>DDf
objet	4s%N
objet :	;T/d
objeto	EDGa
oblig	KNCa
obligación _ pago	F]N>
obligación de pago	F]N>
obligatoire	BCAb
obra #	DE@f
obra # hora	KEBc
obra _ #	;JXU
obra _ el	e>7A
obra _ hora	KEBc
obra social	]=K<
obsèqu	YE=W
occorre	b[K4
occulta	?YR<
occupanti	DIEc
occupez	aECD
occupez _ rien	aECD
occupez de	aECD
occupez de rien	aECD
occupier	>eB=
ocho	GLg=
ocho semana	IMaA
ochoa	BBCc
ocmw	e%j*
ocmw _ de	^<R4
ocmw komt	A@j4
oct	YE9X
oct #	ZE<S
oct # #	>JLc
oct _ #	>JLc
october	<=Bp
october #	6E?q
october you	aOHA
octobre	O<NU
octobre #	SC4Y
octobre # :	?M<f
octobre :	RAV;
octobre : prélèvement	GF_4
octobre _ #	^J?I
octobre _ :	;LSV
octobre _ prélèvement	GF_4
octubre : #	+HaZ
octubre _ #	+HaZ
od	EE?a
oder	+1Y^
oder _ ?	FJ_@
oder _ karte	DM=b
oder _ können	_E^5
oder _ überweisung	DLb@
oder ebill	DLbA
oder lsv	GOaB
oder mit	DM=b
oder mit karte	DM=b
oder paypal	>Ke9
oder per	DLb@
oder per überweisung	DLb@
odile	DDEa
oelze	@LHc
of	FJJa
of # #	a:NE
of # :	;NCd
of # april	XB^<
of # february	a^><
of # january	aCGG
of # may	e8Q7
of _ :	T=:Y
of _ april	_B]9
of _ balance	GGa@
of _ bank	LL@[
of _ bij	;KV_
of _ bill	@f]+
of _ by	eMM;
of _ charge	:Th2
of _ cheque	CGi8
of _ cost	AKb>
of _ de	WF[=
of _ donat	>i?6
of _ february	a^><
of _ for	@D8h
of _ from	?@cF
of _ het	DK?c
of _ invoice	aJ?Q
of _ is	G[Z>
of _ january	aCGG
of _ late	IHDa
of _ may	e8Q7
of _ next	FaJ7
of _ no	>OcG
of _ notice	FK=g
of _ order	N:d5
of _ original	MJ6j
of _ pay	aIW=
of _ payment	P<e9
of _ placement	VKW>
of _ rent	kJH.
of _ so	DI?f
of _ student	_?;G
of _ to	cK8K
of a	?aQF
of a bill	BZY<
of account	67hJ
of assessment	?=]F
of assessment #	HKBd
of bill	;EJa
of book	c<d/
of cancellation	LE9e
of cancellation for	LI<a
of claim	HY8[
of completion	LK>a
of december	@LHc
of earning	PL_;
of earning order	ULY=
of een	:Ei=
of fine	LJ?b
of grace	GJ?d
of hour	?d@;
of in	7JeI
of invoice	Fd].
of invoice #	KfM3
of issue	DMGb
of it	BJCd
of january	AJHf
of january #	CMMa
of met	>If=
of met de	>If=
of other	KKaA
of our	GEaB
of overmaken	>F[Q
of payment	aAAD
of payment :	eF5?
of rs	VH;T
of rs #	VH;T
of service	<Ci=
of service #	FNGa
of service :	FOGa
of ten	[AY7
of termination	LJa?
of termination :	LJa?
of the	V:MV
of the deposit	aLFA
of the late	IHDa
of this bill	IIa?
of this invoice	gS2O
of this notice	GL>g
of this placement	VKW>
of this rent	cJI8
of uitker	@LPV
of up	MN?b
of up to	MN?b
of us	FKEa
of via	>K=e
of which	EN=c
of you	DG?b
of your	^KV:
of your #	YKN@
of your account	[D=P
of your bank	aNJ?
of your cheque	CHd=
of your pay	aIW=
off	:Yj4
off #	/_2S
off _ #	Yaa1
off _ card	fEK:
off _ late	KEa@
off _ so	EYY:
off _ the	;c7R
off _ this	-:Me
off _ wage	V;U>
off _ ¤	6T_B
off agreement	YLT?
off by	Ab@A
off enroll	AKg8
off for	5CJc
off for this	5CJb
off leav	EGaD
off leav ¤	EGaD
off on	_B9I
off on #	bF>C
off or	KKa@
off pay	1Kt-
off period	FYV=
off period so	GZQ@
off so	?^6X
off the late	KEa@
off this	B]P@
off to	EIFb
off what	aAX4
off your	n=E8
off your card	fJ=?
off your wage	V;U>
offen	6>^U
offen #	(Dk@
offen # ¤	4Ll7
offen :	0@VP
offen : #	2Ad@
offen _ #	/8aK
offen _ ¤	p>@(
offen ist	?iA3
offen sind	EFBa
offen zero	|;#.
offen zero ¤	w?)2
offence	5?:j
offence :	BMDb
offence _ #	?DLd
offene	O2]A
offene posten	T7VE
offenen	d:C3
offener	P8YC
offener _ :	ODc8
offener _ zero	rA04
offener betrag	H9a@
offener betrag :	.Hk;
offener betrag zero	rA04
offer	=48o
offer to	C@Bc
offert	CxC*
offert _ #	Ea3T
offert _ la	E_E=
offert par	E_E=
offert par la	E_E=
offerta	:U3Y
offerte	-zi"
offerte _ factuur	Ld=G
offerte geen	Ld=G
offerte geen factuur	Ld=G
offerto	;j<4
office	3WB^
office _ #	@CGf
office _ at	HNf9
office _ phone	NMa?
office _ the	FBCa
office _ to	MOa@
office before the	ONb>
office by phone	NMa?
office clos	GBMc
office copy	:o<1
office monday	OOd<
office monday to	OOd<
office or	WJa>
office or at	HNf9
office visit	ED@d
officier	EZR<
officier _ justitie	EZR<
officier van	EZR<
officier van justitie	EZR<
officina	>>8i
offre	2ZaA
offre _ casa	HaG;
offre la	HaG;
offre la casa	HaG;
offset	g:<>
offset against	g:<>
oficial	A?@d
oficial de	B@Dc
oficina	/<X^
oficio	_^9=
oficio con	cB@?
og	@?<e
oggetto	9Q2k
oggetto :	;94q
oggi	EBaF
ogni	N:H[
ogni mese	eIK/
ohne	(OFa
ohne _ gültig	H@OX
ohne bankeinzug	<Dl1
ohne berechnung	IcA;
ohne unterschrift	H@OX
ohne unterschrift gültig	H@OX
ohne weitere	CD9f
ohne wert	Ih?5
ok	a9'O
okafor	??9i
oktober	><Lc
oktober #	=DDd
oktober :	RHX5
ola	AHFa
olave's	EIFa
olbia	9FGh
old	;2Le
olivier	>AHf
ollerenshaw	gGBE
olmedo	<=Bg
olmo	<;Ak
olmo #	BBHc
oltmann	AC<g
oltre	A@O_
oltre _ #	GH>c
oltre _ termini	HBf9
oltre i	GBe=
oltre i termini	HBf9
oltre il	HK>e
olvídese	GKaC
olvídese de	GKaC
om	D7Oa
om #	BE>g
om # uur	FJDa
om _ betalen	R?;a
om _ ideal	JK;c
om _ u	=@d@
om _ uur	EJDa
om de	ELAa
om deze	hC;7
om dit	aH:R
om dit bedrag	aK=K
om het	=K[X
om kwijtscheld	EP^?
om met	>E7j
om met ideal	JK;c
om te	J<8e
om te betalen	R?;a
om uw	JI9e
oma	mD<2
omaggio	3~C"
ombudsman	GJ<h
omdat	9:=h
omgev	EE9f
omiso	@_EI
omiso de	A]P9
omschrijv	?:>f
omschrijv _ prij	DCAa
omstreek	sC81
omstreek #	eED<
omstreek # maart	aKH?
omstreek _ #	eL==
omstreek _ maart	aKH?
on #	ZO>P
on # #	EDFb
on # august	aH^2
on # december	KN2a
on # feb	RC=V
on # february	S]6L
on # jan	LC=a
on # january	TB5X
on # july	bF>G
on # mar	>LGe
on # may	iVL"
on # nov	AIFd
on # november	SF@X
on # october	YH@N
on # september	Uc?>
on :	HI?a
on _ #	aC<X
on _ :	JA7f
on _ ;	9JcG
on _ after	eKF=
on _ already	HKe;
on _ and	aLDF
on _ august	aH^2
on _ back	?EUR
on _ before	AJCk
on _ bill	O7SX
on _ card	aD4M
on _ charg	pJ1=
on _ check	XJ=S
on _ date	fJI9
on _ day	<CIb
on _ debit	QF]9
on _ december	IM2b
on _ document	Bb@@
on _ due	jK9=
on _ ending	bHJ7
on _ expir	:Eh8
on _ feb	RC=V
on _ february	Ra6M
on _ first	BJEa
on _ has	VJT8
on _ house	<iC8
on _ jan	LC=]
on _ january	UB5W
on _ july	bF>G
on _ last	]K;Q
on _ late	AS?[
on _ mar	>LGe
on _ may	iVL"
on _ next	=I?g
on _ nov	AIFd
on _ november	SF@X
on _ october	YH@N
on _ of	T6f;
on _ own	^BT9
on _ payment	@KJ]
on _ phone	>F[T
on _ please	HMaA
on _ property	ZJP=
on _ september	Uc?>
on _ shelf	HgF8
on _ so	>J]M
on _ statement	PHb<
on _ tariff	BJaB
on _ this	a@[=
on _ to	A;k5
on _ usual	fFF9
on _ visa	tG1.
on _ way	KbB@
on _ with	6C@i
on account	.<Pp
on account already	HKe;
on account for	?LCe
on and	YJ]@
on anyth	CJ>c
on card ending	aHJ9
on collection	@I^G
on completion	7Jp0
on delivery	RIa<
on direct	QF]9
on direct debit	QF]9
on est	^D<P
on february	a@?D
on february #	a@?D
on file	Y3g,
on file charg	pJ1=
on file expir	:Eh8
on file for	YE^:
on file has	VJT8
on file please	HMaA
on for	eJ>?
on hold	9<ZZ
on it	4eV?
on its	NdD7
on its way	NdD7
on jan	AM@a
on jan #	AM@a
on january	TA=R
on january #	TA=R
on june	aLAC
on june #	aLAC
on march	bII?
on march #	bII?
on monday	PG?Y
on no	ZF=S
on or	dJCH
on or after	fLG<
on or before	AJCk
on oublie	@dAA
on our	9dQ?
on passe	cGB>
on payment of	aKH@
on purchas	KL<e
on receipt	76fG
on receipt of	99aN
on request	6>UU
on sunday	>EHc
on the	YN6V
on the #	cGS;
on the back	?EUR
on the card	VL;V
on the day	>C>h
on the due	jK9=
on the first	BJEa
on the house	<iC8
on the phone	@I_L
on the visa	aMAA
on their	_E=M
on this	TQ]5
on this account	]UE?
on this bill	Y7a?
on this document	Bb@@
on this property	ZJP<
on this tariff	BJaB
on thursday	CHBc
on time	+Bo=
on top	YL@N
on vous	_K=O
on we	aOL@
on your account	L:I]
on your card	_F>G
on your statement	PIc:
onbetaald	40p5
once	%DiQ
once _ charge	@J_G
once _ has	>DdD
once _ have	9EgG
once the	0Pk<
once you	;JcH
once you have	;KdE
onder	JfJB
onder _ #	Kk6;
onder _ eigen	9?YQ
onder _ reken	W@U=
onder _ van	AJBd
onder fabrieksgarantie	W@U=
onder fabrieksgarantie reken	W@U=
onder garantie	Fa@A
onder rembour	[9a/
onder uw	9?YQ
onder uw eigen	9?YQ
onder vermeld	AJBd
onder vermeld van	AJBd
onderhoud	a92Z
ondertekenen	DHaA
ondertekenen en	DHaA
onderwerp	;A7k
onderwerp :	;A7k
one	=PI^
one ?	JCaC
one _ and	FFCb
one _ on	]TD?
one _ the	Xe@4
one _ ¤	>FDi
one and	IDaH
one at	aLEB
one at the	aLEB
one instead	H8PY
one is	FaS?
one of	EKEa
one off	@Jn,
one time	H?N]
one to	=IK]
one up	@]V:
one yourself	KId?
oneri	>;7n
oneri di	A@=g
ongedaan	KeO2
ongegrond	B0r1
ongegrond _ boete	H?d?
ongegrond de	FBc=
ongegrond verklaard	I8f?
ongeldig	4u4+
ongeluk	<cCG
ongeluk _ u	=]JL
ongeluk verstuurd	=]JL
ongeluk verstuurd u	=]JL
oninbaar	+n@5
online	8?_T
online _ or	DNd;
online _ phone	KO:f
online _ the	FL?a
online at	_MU<
online betaald	qN.A
online by phone	KO:f
only	Js9:
only ;	^A@V
only _ a	Lk3A
only _ for	?N>]
only _ is	Ja@G
only _ payment	AcCE
only _ the	dAGC
only no	<c@I
only no payment	AcCE
only not	Ep09
only not a	Lk3A
only the	@;r2
only this	Ja@G
only this is	Ja@G
onmiddellijk	H?aJ
onorari	[?T8
onorario	Qa=C
onrechte	:m<7
onrechte _ u	>dAG
onrechte verstuurd	CeB;
onroerende	VIa5
onroerende voorheff	VIa5
onroerendezaakbelast	8=Sa
ons :	<aZ;
ons _ #	3>a]
ons _ :	+cLP
ons _ ;	VLT>
ons _ dan	>OcJ
ons _ het	>I]U
ons _ is	]>5V
ons _ meer	k4@?
ons _ verschuldigd	-n:=
ons _ zijn	KPa@
ons _ ¤	>JTU
ons af	[DT=
ons binnen zijn	KPa@
ons dan	GJ=b
ons en	8Gl;
ons gemachtigd	RHZ;
ons gemachtigd dan	>OcJ
ons honorarium	_IL?
ons kantoor	L?N]
ons kenmerk	<CDd
ons niet	eQ,A
ons niet meer	k4@?
ons niet verschuldigd	-n:=
ons nog	5;aK
ons op	c>7F
ons over	eH9D
ons voordeel	@EYL
ons voordeel :	@EYL
ons ¤	;?T]
ons ¤ #	;?T]
ont	]ZC;
ont changé	ECd<
ont été	cg'1
ontario	FECa
ontlenen	Kd@;
ontoereikend	15|'
ontoereikend _ te	@Fh:
ontoereikend bij	@Fh:
ontoereikend bij te	@Fh:
ontvangen	c6S:
ontvangen #	CC*e
ontvangen # #	3J:o
ontvangen :	cH@=
ontvangen : ¤	cH@=
ontvangen _ #	Q>LT
ontvangen _ :	BOf9
ontvangen _ mei	VHZ;
ontvangen _ staat	TDV@
ontvangen _ u	3Mo:
ontvangen _ ¤	cH@=
ontvangen betal	BOf9
ontvangen betal :	BOf9
ontvangen dank	3Mq4
ontvangen dank u	3Mq4
ontvangen er	XDX:
ontvangen hartelijk	TMQ<
ontvangen hartelijk dank	TMQ<
ontvangen op	AGaJ
ontvangen op #	BHaD
ontvangen ¤	a@Q+
ontvangen ¤ #	a@Q+
ontvanger	=B?c
ontvangst	;9_L
ontvangst _ uw	GDc<
ontvangst van uw	GDc<
ontvangt	5ZaB
ontvangt _ nota	N;;a
ontvangt deze	N;;a
ontvangt deze nota	N;;a
ontvangt een	=aPL
ontvangt u	4<w<
onze	1^4i
onze _ is	AD<g
onze _ van	7ba;
onze factuur	J^K=
onze factuur van	J^G@
onze reken	A[9W
onze reken van	Ka>C
ook	6.:w
ook _ aan	=BXO
ook _ u	IEk.
ook als	IEk.
ook als u	IEk.
ook voor	a;<[
oostende	<CHf
oosterwaard	aH<F
op	RRY@
op #	]UM<
op # #	QcM?
op # april	;A^^
op # augustu	SI8Z
op # december	U5,Z
op # februari	^6&S
op # geweigerd	:IaG
op # is	:KgB
op # januari	Y6HM
op # juli	>AdC
op # juni	cFI>
op # maart	P<6]
op # november	AC=f
op # wordt	aM@H
op :	Z?2W
op : #	aL=D
op _ #	Dp?B
op _ :	MC2f
op _ aow	aJCF
op _ april	;A^^
op _ augustu	SI8Z
op _ betalen	Be<Q
op _ borg	kH5?
op _ december	U5,Z
op _ eerste	cIF;
op _ en	A@>f
op _ februari	^6&S
op _ geld	CBb=
op _ geweigerd	:IaG
op _ is	9IcL
op _ januari	Y6HM
op _ juli	>AdC
op _ juni	dEE@
op _ kaart	2Ar(
op _ lening	BIaG
op _ loon	PFa?
op _ maart	U;4Y
op _ niet	,>n8
op _ nota	aAL>
op _ november	AC=f
op _ reken	B9Ne
op _ uitker	kD>8
op _ van	ZIZ2
op _ verkoopopbrengst	_IL?
op _ vervaldag	]BW=
op _ verzoek	CBe>
op _ wordt	aM@H
op aanvraag	=B^H
op afbetal	?H@b
op de	[2TI
op de #	XBa(
op de eerste	cIF:
op de nota	aAL>
op de verkoopopbrengst	_IL?
op de vervaldag	aIGF
op heden	C@cA
op het	3NYX
op letten	H_@C
op maandag	AACa
op naam	3?aZ
op of	eJ;?
op onze	:<Em
op onze reken	B@Bh
op pensioen	_>Q:
op reken	W3];
op reken van	h8I,
op salari	k<A4
op salari niet	=GdC
op te	@h6E
op tijd	:AQV
op uw	_;b*
op uw aow	aJCF
op uw borg	kH5?
op uw lening	BIaG
op uw loon	PFa?
op uw reken	SFX<
op uw uitker	aJ@G
op uw verzoek	CBe>
op vrijdag	B@Bd
op vrijdag #	C@Db
op woensdag	A@=f
op woensdag #	CGEa
opdracht	R8HW
opdrachtgever	<6ZX
opdrachtgever :	B@@c
opeisbaar	>@YR
open	H,^Q
open #	>GDh
open :	cAM;
open : ¤	)Hi?
open _ #	"?kQ
open _ the	MOa?
open _ to	JI>c
open _ zero	xJ&9
open _ ¤	(E^M
open again	;Kd@
open balance	CB@b
open monday	KJ>a
open monday to	KJ>a
open on	DNFa
open van	BBk4
open ¤	YCT:
open ¤ #	#FpB
open ¤ zero	xJ&9
openstaand	WDa7
openstaand :	_>W8
openstaand : ¤	)GbG
openstaand _ #	@6h;
openstaand _ :	L@n%
openstaand _ vorige	?HbC
openstaand _ zero	bZ0<
openstaand _ ¤	d5P:
openstaand bedrag	PWa#
openstaand saldo	N6IZ
openstaand saldo :	RAa.
openstaand saldo ¤	a;V0
openstaand van	?HbC
openstaand van vorige	?HbC
openstaand ¤	aTF4
openstaand ¤ #	@6h;
openstaand ¤ zero	bZ0<
openstaande	S,f3
openstaande _ :	X>Y1
openstaande factuur	AAd8
openstaande nota	=Ed=
openstaande rekeningen	X8].
openstaande schuld	X>Y1
openstaande schuld :	X>Y1
openstaat	G@G_
operación	V6_(
operación _ visa	R>a1
operación aceptada	mD2=
operador	i=4G
operazione	>.:u
opgehaald	2;:s
opgeheven	49t'
opgemaakt	29Ar
opgenomen	<:;g
opgezegd	6E^L
opgezegd _ #	?d^'
opgezegd per	><RZ
opgezegd per #	AGj5
ophalen	NCb7
ophalen _ de	aIN9
ophalen van	aIN9
ophalen van de	aIN9
oplever	?KaB
opname	>BaL
opname :	6JgA
opname : #	6JgA
opname _ #	3DfJ
opnieuw	N@ZH
opnieuw _ maak	[IR=
opnieuw aan	[IR=
opnieuw aan maak	[IR=
oportuno	?F<d
oppure	9DJf
oppure _ il	@OaK
oppure con	@O_J
optez	CEn4
optez _ le	CEm3
optez pour	CEn4
optez pour le	CEm3
option	=C=i
opvang	=8]X
opvang _ #	CI@f
opzegg	62Fi
opzeggen	c6<U
opzegtermijn	W:5Y
opzegvergoed	@>Fb
opérateur	l:80
or	;CMl
or #	=MeB
or # th	=Nf@
or _ #	dI<G
or _ a	XJ6_
or _ account	>KRZ
or _ by	[M:[
or _ card	GNh;
or _ may	HKb>
or _ of	KOa?
or _ office	MM9g
or _ on	<O[S
or _ order	:?NY
or _ payment	IOa@
or _ phone	MNAa
or _ reception	EJd<
or _ society	BNeG
or _ th	=Nf@
or _ the	@J-s
or _ us	BMd@
or a	IIBa
or after	fLG<
or after #	fLG<
or at	=FTT
or at reception	EJd<
or at the	HK6k
or before	AJCk
or before #	AJFh
or build	BNeG
or build society	BNeG
or by	HN8i
or by phone	MNAa
or call	AJf@
or card	DK>a
or cash	AHCb
or cheque	>KWQ
or credit	INbA
or credit card	INbA
or go	JNa?
or money	>AYR
or money order	>AYR
or online	@KRV
or pay	YJ9Z
or post	ZH4a
or post office	MM9g
or transfer	8GQY
or your	>K@e
ora	6=[Z
ora esigibile	BEa=
ora è	@HXR
orari	DIFa
orchard	AEFc
orde	RK>]
orde ontvangen	SL@Y
orden	G5aD
orden _ domiciliación	0GbQ
orden de	/F_T
orden de domiciliación	0GbQ
orden permanente	c8G1
order	aENC
order #	F?>a
order _ #	i<7A
order _ by	8@eH
order _ cancell	Le>=
order _ disregard	aIO9
order _ place	WFO?
order _ set	DNe<
order _ still	EMc=
order _ that	?LaE
order _ to	N:_>
order _ ¤	F?XQ
order cancell	E]V7
order for	<IaQ
order in	WGN@
order in place	WFO?
order is	PGd0
order is still	EMc=
order number	BG=c
order on #	aKCC
order or	DL?a
order receiv	dFO3
order receiv #	jI86
order so	?LaE
order so that	?LaE
order total	IB>b
order total ¤	IB>b
order was	CdI;
order was cancell	Le>=
order without	NLaA
ordinaria	9A:p
ordinarie	:;UZ
ordine	BeBP
ordine _ #	IK[@
ordine annullato	9cAE
ordine disdetto	=bBD
ordine permanente	ZCa0
ordine ¤	IK[@
ordine ¤ #	IK[@
ordre	X5QF
ordre _ couvre	gJ7?
ordre _ domiciliation	^IK:
ordre _ enregistré	RES>
ordre _ ne	AHaC
ordre de	JF@Y
ordre de domiciliation	^IK:
ordre permanent	S<[5
ordre permanent couvre	gJ7?
ordre permanent enregistré	RES>
ordre permanent ne	AHaC
ordur	>FFc
ore	-O?m
ore #	9@6s
ore _ #	EECa
ore di	3aW5
oreste	=ABe
original	18u?
original _ #	:^4T
original _ of	G3j?
original _ offen	KEc;
original noch	H@d;
original noch offen	KEc;
original wurde	?8k5
origineel	:9n6
origineel _ nog	IKc;
origineel staat	IKc;
origineel staat nog	IKc;
ornella	A>Bf
ort	I;aE
orthodontic	Z55Z
ortodoncia	da?5
ortodoncia _ #	f>7B
ortodoncia cuota	f>7B
ortodoncia cuota #	f>7B
os	Lh=1
ostheim	?>Bd
otal	DFDa
other	C;U]
other _ #	9Ka_
other _ insurer	bGA=
other driver's	bGA=
other driver's insurer	bGA=
other side	ZMP?
other ¤	9La_
other ¤ #	9La_
otherwise	MC3d
otherwise we'll	XH@P
otra	?QKT
otra factura	DaAC
otra mitad	BIa?
otra vez	YIY;
otro	>m<M
otro #	>E]Q
otro conductor	WCT:
ottobre	B4Qa
ottobre #	;<9k
ottobre :	WIW2
ou	&9Mn
ou _ chèque	@LPU
ou _ espèc	CK:d
ou _ prélèvement	CNg7
ou _ sepa	?JPW
ou chèque	5JZV
ou de	GLd>
ou en	@H<e
ou en espèc	CK:d
ou espèc	JM9e
ou par	7IL_
ou par chèque	@LPU
ou par prélèvement	GN_?
ou tip	;H[O
ou tip sepa	?JPW
ou virement	=KHa
oublie	@dAA
oubliez	;:dE
oud	?a=H
oud papier	?b=G
oude	&-eT
ouder	H=_L
ouderbijdrage	_BM:
ouderbijdrage voor	aFK6
oui	h@9F
our	,Y^Q
our _ :	@C@f
our _ account	TK@T
our _ debit	=JVU
our _ detail	IGBa
our _ for	9ZUH
our _ forma	NEaA
our _ in	aF:T
our _ is	CBg=
our _ line	FKaL
our _ of	LUh.
our _ show	?BQY
our account	>RBa
our automat line	MNe;
our bank	CJBb
our bill	ZaR-
our client	O@2g
our cost	UI@V
our direct	=JVU
our direct debit	=JVU
our estimate	E;h<
our estimate of	E;h<
our favour	BCh9
our letter	Ja?O
our letter of	M]@H
our office	IE@a
our previou	L@aC
our pro	NEaA
our pro forma	NEaA
our record	>BO[
our ref	BGDa
our ref :	BGDa
our request	<G]H
our request for	<G]H
our solicitor	JLd;
our website	CFaE
ours	CF<c
ours until	JI@^
out	]O1U
out #	X=8N
out _ #	I<?^
out _ the	^?4Q
out _ your	q@C2
out charge	D[X9
out for	=ILa
out of	t:69
out of the	dE<D
out of your	xEE%
out on	3a<X
out on #	5HIl
out on the	@KL]
out the	A@^I
out to	>A?f
outside	BIAe
outstand	a'QF
outstand :	[BZ8
outstand : ¤	"Dn=
outstand _ #	8N?i
outstand _ this	[8]4
outstand _ ¤	"Dn=
outstand nil	h>5=
outstand on	d>8G
outstand ¤	d@9O
ouvert	><2r
ouvré	aH;P
ove	DD@a
over #	;^9[
over _ factuur	==YV
over _ het	DKb>
over _ jaar	Ea8S
over _ maken	X?GV
over _ month	CH<e
over _ year	@LXR
over de	DJ;e
over deze	><aP
over deze factuur	>=aL
over het	N=VR
over te maken	X?GV
over to	RK=Y
overblijven	U7^5
overblijven _ :	RHX5
overblijven oktober	RHX5
overblijven oktober :	RHX5
overboek	P8o"
overboek _ machtig	CKbF
overboek bij	@Lf:
overboek geen	@JeC
overboek geen machtig	CKbF
overboek in	@Db@
overdue	&EWU
overdue :	@F9g
overdue account	JI?]
overgemaakt	]5XB
overige	=Aj7
overleaf	:;^N
overmaken :	]M=Y
overmaken ?	?HaH
overmaken _ de	DL?c
overmaken _ machtig	CLcB
overmaken geen	ALa?
overmaken geen machtig	CLcB
overpayment	F>G^
overschrijv	(7eK
overschrijven	a9O*
overschrijvingsformulier	ZCR3
overschrijvingsopdracht	B@Cb
overzicht _ uw	@ISY
overzicht van	@ISY
overzicht van uw	@ISY
owe #	7JaL
owe # #	AK>g
owe :	2Nq1
owe : ¤	2Nq1
owe _ #	@BNc
owe _ for	a?S9
owe _ noth	hZ@/
owe _ zero	pM09
owe _ ¤	'IfN
owe noth	eI:E
owe us	aY:@
owe us noth	hZ@/
owe us ¤	9KCf
owe you	aAX4
owe you for	aAX4
owe ¤ zero	pM09
owed	DT'o
owed :	BJAb
owed _ #	bM=H
owen	FB>c
owes	c[35
owing	IH8i
owing :	N:RQ
owing : nil	S<a0
owing _ nil	S<a0
owing _ zero	kB;3
owing ¤	jA:9
owing ¤ zero	kB;3
own	S=YG
own card	aIBA
owner	A9V[
owner :	@DbG
owner _ pay	VMU=
owner to pay	VMV=
oxxo	gI4O
oyelaran	CCHb
ozb	??VV
où	>>YV
p	G9Bh
p a	=?RY
pac	n2Z"
pac _ el	KJaE
pac _ por	;:eB
pac _ se	bF?>
pac activo	bC@?
pac no	aBT:
pac rechazado	;:eB
pac rechazado por	;:eB
pacchetto	[?S?
pacchetto _ #	aCT<
pacchetto da	aCT<
pacchetto da #	aCT<
pace	9VVI
pacht	W=CV
paciente	1BaU
paciente :	;:4n
pack	2:8q
pack #	=BEa
package	V=k*
padr	XK=U
padre	U;^@
pads	A?Af
pag	d72A
pag #	Y==J
pag # #	Y==J
pag :	aA9B
pag _ #	Y==J
paga	u5E2
paga :	kH<9
paga _ #	VFa7
paga _ a	fI9M
paga _ deposito	3NkN
paga _ empresa	mF2<
paga _ il	5@X_
paga _ l'assicurazione	bMB?
paga _ la	l/O(
paga _ le	@CaP
paga _ licencia	WFP?
paga _ luz	;Nj3
paga _ mano	?JcB
paga _ mese	6Jk=
paga _ mitad	ANaI
paga _ mutua	dN?@
paga _ su	hJ=6
paga _ transferencia	aL>T
paga a	J:D^
paga alla	@@f;
paga comunque	;In4
paga con	9AeK
paga direttamente	aNDE
paga el	C@aP
paga en	-EoA
paga en mano	?JcB
paga entro	@Ge?
paga entro il	AL1p
paga esta	bJ@B
paga este	q=4.
paga il	[FT4
paga il deposito	3NkN
paga in	d=F+
paga la	k9M*
paga la luz	;Nj3
paga la mitad	ANaI
paga la mutua	dN?@
paga nada	iG4F
paga non	8JP[
paga ogni	7Ij8
paga più	6>n8
paga por	gJ8J
paga por transferencia	aL>T
paga solo	<MdC
paga su	iK9<
paga tu	dDC:
paga tu licencia	WFP?
paga tutto	hH=7
paga ¤	eN6M
paga ¤ #	eN6M
pagabile	,Xk5
pagabile _ al	@E=f
pagabile entro	?7_G
pagabile fino	@E=f
pagabile fino al	@E=f
pagada	X6Z?
pagada #	3HbY
pagada # de	>JaR
pagada # ¤	BLb?
pagada _ #	NG9V
pagada _ de	>JaR
pagada _ su	aID?
pagada _ ¤	BLb?
pagada el	_G:F
pagada el #	_G:F
pagadera	-=s/
pagadera _ #	-=s/
pagadera el	-=s/
pagadera el #	-=s/
pagado	g5JB
pagado #	>J[Z
pagado # ¤	OLa2
pagado :	eG>4
pagado _ #	4KJj
pagado _ bizum	gLC:
pagado _ de	+Fu1
pagado _ efectivo	fN@=
pagado _ este	PEd*
pagado _ la	ZA4V
pagado _ tarjeta	gL<B
pagado _ ¤	fEG)
pagado con	kL;<
pagado con tarjeta	gL<B
pagado el	0E[a
pagado el #	=M;g
pagado en	lJ66
pagado en efectivo	fN@=
pagado la	cI<K
pagado no	fJ;I
pagado por	tA1+
pagado por bizum	bLC>
pagado por la	eD>B
pagamenti	;8aM
pagamenti _ bollette	JMb;
pagamenti _ in	eG@9
pagamenti _ sono	3IaT
pagamenti _ zero	,<t:
pagamenti delle	JMb;
pagamenti delle bollette	JMb;
pagamenti non	3JiA
pagamenti non sono	3JiA
pagamenti precedenti	@GSP
pagamenti sono	eG@9
pagamenti sono in	eG@9
pagamenti ¤	,<t:
pagamenti ¤ zero	,<t:
pagamento	_<S@
pagamento : #	RO;a
pagamento : addebito	pM5<
pagamento : bollettino	.G^O
pagamento : bonifico	#EaV
pagamento : domiciliazione	cN;G
pagamento : mp	TLT>
pagamento : rid	qK/:
pagamento : sdd	_EG3
pagamento _ #	<P;l
pagamento _ :	fD@F
pagamento _ addebito	qM4<
pagamento _ bollettino	.G^O
pagamento _ bonifico	#EaV
pagamento _ carta	WDR4
pagamento _ con	aM@B
pagamento _ domiciliazione	cN;G
pagamento _ eseguito	GHaA
pagamento _ il	;MdA
pagamento _ in	aJ@A
pagamento _ la	_N<V
pagamento _ mp	TLT>
pagamento _ polizza	G@m0
pagamento _ questa	c?I0
pagamento _ ricevuto	pE23
pagamento _ rid	sI.7
pagamento _ riuscito	AJaD
pagamento _ sdd	_EG3
pagamento _ è	EV@Z
pagamento a	X@=a
pagamento a #	<K0r
pagamento avvenuto	/DnB
pagamento con	WDT1
pagamento con carta	WDR4
pagamento del	6Wi2
pagamento del #	8Yc7
pagamento della	7Gm6
pagamento di	d<U+
pagamento di questa	c?I0
pagamento entro	:K=h
pagamento già	mE90
pagamento in	D@dA
pagamento la	?<aI
pagamento la polizza	G@m0
pagamento mp	BLAa
pagamento mp #	BLAa
pagamento n	BE;e
pagamento n #	BE;e
pagamento non	6PcD
pagamento non riuscito	AJaD
pagamento paypal	Z>U;
pagamento registrato	EKg8
pagamento registrato :	EKg8
pagamento ricevuto	;<o"
pagamento richiesto	fF.B
pagamento tracciabile	@DJZ
pagamento va	GHaA
pagamento va eseguito	GHaA
pagamento ¤	fJ7L
pagamento è	4VId
pagan	M8^J
pagando	/AV]
pagando entro	NI.q
pagano	;HSV
pagante	a9]*
pagante :	L;c5
pagante : il	E<f7
pagante _ il	E<f7
pagar #	67dM
pagar # ¤	67dL
pagar :	J_5N
pagar : #	8=Ja
pagar : ninguno	Gf4/
pagar _ #	(6bT
pagar _ bizum	AF*q
pagar _ caja	FHb8
pagar _ cualquier	MM=b
pagar _ del	;@I^
pagar _ factura	@AdA
pagar _ mes	QKW<
pagar _ ninguno	Gf4/
pagar _ tarjeta	;DZK
pagar _ ventanilla	gB;C
pagar _ zero	pE25
pagar _ ¤	a4Z?
pagar _ último	EFb?
pagar ante	:BOY
pagar ante del	<DVR
pagar con	;DVQ
pagar con tarjeta	;DZK
pagar el	EFb?
pagar el último	EFb?
pagar en caja	FHb8
pagar en cualquier	MM=b
pagar en ventanilla	gB;C
pagar este	NCa6
pagar este mes	QKW<
pagar hasta	GNCb
pagar la	8Mn4
pagar por bizum	AF*q
pagar por el	]FJ7
pagar zero	rC8'
pagar zero ¤	rC8'
pagar ¤	_9P<
pagar ¤ #	0>kC
pagar ¤ zero	pE25
pagare #	8BRX
pagare # ¤	8CTU
pagare :	-@u5
pagare : #	8Iq2
pagare : ¤	:Dy"
pagare _ #	"?z?
pagare _ banca	NN>a
pagare _ bonifico	CIaB
pagare _ contanti	?Kn1
pagare _ euro	^M>V
pagare _ il	?GXQ
pagare _ la	GLf;
pagare _ posta	LM=c
pagare _ zero	~D"7
pagare _ ¤	a;X8
pagare al	<IaO
pagare alla	?MaC
pagare con	/Do@
pagare con bonifico	CIaB
pagare con il	AKn0
pagare entro	DF=i
pagare in	1AYX
pagare in banca	NN>a
pagare in contanti	?Kn1
pagare le	CKe=
pagare zero	y@+(
pagare zero ¤	mE61
pagare ¤	e@>N
pagare ¤ #	"AiU
pagare ¤ zero	~D"7
pagarla	2Rl&
pagarla usted	IKa=
pagarlo	.WcG
pagarse	ABr.
pagará	bC@?
pagaré	0Bs.
pagaré _ #	9Lh:
pagata #	:FOe
pagata :	j>0[
pagata _ #	<?Qc
pagata _ comune	I?_E
pagata _ di	.Eq2
pagata _ il	_>HC
pagata _ non	UK;[
pagata con	^HO7
pagata con il	RIW:
pagata entro	@JWR
pagata entro il	@JWR
pagata il	B?R]
pagata il #	<?W_
pagate #	OJX:
pagate # su	OJX:
pagate _ su	OJX:
pagati	1KUZ
pagato	i4Q2
pagato #	AKaC
pagato # :	CLa=
pagato _ :	VJ]0
pagato _ carta	mC-H
pagato _ cassa	VK]6
pagato _ contanti	OLU?
pagato _ fattura	RIU4
pagato _ parte	@MTW
pagato _ sportello	bFG3
pagato _ tenga	IMaC
pagato a	>LRZ
pagato alla	dIK4
pagato alla cassa	VK]6
pagato allo	bFG3
pagato allo sportello	bFG3
pagato con	pD.B
pagato con carta	mC-H
pagato consideri	@@j<
pagato dal	eK?<
pagato in	dDA;
pagato in contanti	OLU?
pagato la	<IVW
pagato non	IMaC
pagato non tenga	IMaC
pagato questa	RIU4
pagato questa fattura	RIU4
page	8<;r
page #	<BCo
page # #	FHLa
page # of	DHGb
page _ #	FHLa
page _ of	DHGb
paghi	'IgM
paghi _ bolletta	A]L;
paghi _ carta	@Hd?
paghi _ con	@LHa
paghi _ il	@AOW
paghi _ questa	HEaB
paghi con	:FRZ
paghi con carta	@Hd?
paghi entro	B?e=
paghi questa	>[U/
paghi questa bolletta	A]L;
paghi solo	HEaB
paghi solo questa	HEaB
paghiamo noi	UIW<
pagina	<GCg
pagina #	AIKd
pagina # di	AIKd
pagina _ di	AIKd
pago	M>VR
pago !	bNG8
pago #	RG5f
pago :	ZCY?
pago : adeudo	hN7E
pago : del	ENCa
pago : domiciliación	jM5A
pago : giro	fN;@
pago : recibo	nM38
pago : tarjeta	cO:Q
pago : transferencia	"AfS
pago : ventanilla	<Jh8
pago ?	KMa=
pago _ #	TG6c
pago _ :	/GcN
pago _ adeudo	hN7E
pago _ con	gL6J
pago _ contado	RKb5
pago _ cuenta	DLe=
pago _ de	~1">
pago _ del	;CSY
pago _ domiciliación	jM5A
pago _ domiciliado	NA]?
pago _ débito	n<3A
pago _ efectivo	=LUX
pago _ el	bDAL
pago _ esta	aBJ4
pago _ giro	fN;@
pago _ le	:dP3
pago _ los	NFi4
pago _ recibo	jED3
pago _ su	4Mr1
pago _ tarjeta	YJ7Z
pago _ tiene	CJaA
pago _ transferencia	"@hT
pago _ un	OOi6
pago _ ventanilla	1Ip3
pago _ ya	?Ih5
pago _ zero	8Hk<
pago _ ¤	hH.Z
pago a cuenta	DLe=
pago anterior	?M:g
pago automático	]6T"
pago automático con	iM7B
pago con tarjeta	TI<Z
pago de	J8VT
pago de #	aO:Z
pago de esta	aBJ4
pago de los	NF^>
pago de su	5Mq3
pago de ¤	8MCf
pago del	.CcZ
pago del #	2JYa
pago del recibo	DEa@
pago domiciliado	eF;C
pago domiciliado en	_O>I
pago en	M@WH
pago en el	@HG^
pago fraccionado	8KaQ
pago gracia	SGY9
pago gracia :	7Il4
pago hecho	9Gp5
pago hecho despué	HNe:
pago mínimo	>>@f
pago no	Q;QP
pago no tiene	CJaA
pago oportuno	?F<d
pago por	[:PR
pago por transferencia	>KaK
pago que	=J_M
pago recibido	/It9
pago recibido :	?Nf<
pago recibido zero	8Hk<
pago se	_K;Y
pago sin	D_>T
pago tardío	:FSa
pago tendrá	OOi6
pago tendrá un	OOi6
pago total	aAS8
pago total de	fF>=
pago y	H^a1
pago zero	rJ/:
pago zero ¤	rJ/:
pagopa	Q1NW
pagopa #	DGIa
pagopa # #	DGIa
pagopa :	]AR-
pagopa : zahlung	_BJ6
pagopa _ #	DGIa
pagopa _ zahlung	_BJ6
pagopa allegato	?CaO
pague	6R]M
pague _ cualquier	GK@a
pague _ el	8Jm7
pague _ este	?:iE
pague _ factura	@]P;
pague _ presente	=Gk:
pague _ tarjeta	:IbG
pague _ tienda	<K^O
pague ante	A>^K
pague con	2@bP
pague con tarjeta	:IbG
pague en cualquier	GK@a
pague en el	9Jo4
pague en tienda	<K^O
pague esta	7^W6
pague esta factura	?]O;
pague este	bE;H
pague la	?JeD
pague la presente	?JdE
pague usted	G?j@
pagá	8Ai<
pagó	g1H@
pagó _ #	O=_8
pagó el	O=_8
pagó el #	O=_8
paid	>=]^
paid #	<@aT
paid # #	@EaM
paid # %	UJY1
paid # :	1LgB
paid # december	AOJa
paid # nd	]NU8
paid :	@L7f
paid _ #	S?JT
paid _ %	UJY1
paid _ :	)Ja]
paid _ a	INg8
paid _ bill	Z6U1
paid _ by	VJ?Y
paid _ card	FF5a
paid _ credit	fL<;
paid _ december	AOJa
paid _ direct	aM;V
paid _ escrow	YMV<
paid _ far	=HaH
paid _ for	FMaF
paid _ full	n:J=
paid _ ignore	DIp0
paid _ in	@BRR
paid _ later	LMFa
paid _ member	aCQ7
paid _ nd	]NU8
paid _ or	FMl3
paid _ part	FN_?
paid _ share	(IYY
paid _ stand	fK=;
paid _ thank	aJ0F
paid _ to	COc@
paid _ whole	WM>V
paid _ you	aHFJ
paid _ zero	#8oM
paid _ ¤	>LUT
paid and	bC=E
paid and the	bC=E
paid at	GC1h
paid balance	?NYO
paid by	hB6L
paid by #	:ELb
paid by :	AOCc
paid by direct	^N@L
paid by stand	fK=;
paid by your	WE1W
paid cheque	kIY"
paid chq	iJ:6
paid chq #	iJ:6
paid first	KNa>
paid for	K@G]
paid for in	@BRR
paid from	XJU8
paid from your	<NeD
paid in	P<EZ
paid in full	n:J=
paid its	5JVS
paid its part	FN_?
paid its share	7KOY
paid on	<<Mc
paid on #	Z=CT
paid online	WM<Z
paid please	IEaB
paid please ignore	DIp0
paid september	?NGb
paid september #	?NGb
paid since	JOcC
paid so	=HaH
paid so far	=HaH
paid straight	KNa<
paid thank	RM?[
paid thank you	RM?[
paid the whole	WM>V
paid their	3MaU
paid this	Y.a(
paid this account	cDY)
paid this bill	[5Q8
paid through	=NXa
paid to	)Bv7
paid to your	?L[R
paid up	s;?*
paid up member	aCQ7
paid us	<Ln2
paid when	aJW;
paid when you	aJY9
paid with	yJG%
paid with thank	zJ1)
paid within	IJf<
paid within #	IJc?
paid yet	CDf=
paid you	AJ<e
paid ¤	';Wb
paid ¤ zero	#8oM
paie	u7F"
paie _ carrossier	_FG>
paie _ mars	fH><
paie _ taxe	EMd>
paie ce	VBV=
paie cette	fK;=
paie de	fG>:
paie de mars	fH><
paie directement	gH9?
paie le	_FG>
paie le carrossier	_FG>
paie vos	EMd>
paie vos taxe	EMd>
paiement :	eD/X
paiement : #	DL=c
paiement : chèque	>JaJ
paiement : néant	iF2C
paiement : prélèvement	qM33
paiement _ #	9VRR
paiement _ :	PBBc
paiement _ aprè	EIa=
paiement _ avant	=N^J
paiement _ carte	Q@NP
paiement _ cette	aIE@
paiement _ chèque	>JaJ
paiement _ dans	cM8E
paiement _ de	bA/a
paiement _ demandé	AaAB
paiement _ la	>?g=
paiement _ le	7FKe
paiement _ ligne	_EM=
paiement _ néant	iF2C
paiement _ proximité	@Jh8
paiement _ prélèvement	cLJ1
paiement _ votre	3Lp2
paiement _ zero	7Ek>
paiement _ à	O=a7
paiement accepté	yG"4
paiement anticipé	>?H_
paiement attendu	gF8C
paiement de	:9kA
paiement de #	EN<d
paiement de la	??j3
paiement de proximité	@Jh8
paiement de votre	3Lp2
paiement en	Z?]5
paiement en #	PCa9
paiement en ligne	aFN9
paiement et	a5U9
paiement n'est	Va7>
paiement n'est demandé	AaAB
paiement ne	GJd<
paiement par	Q?GU
paiement par carte	Q@NP
paiement paypal	YG_5
paiement préautorisé	RDZ:
paiement reçu	7?Y^
paiement reçu :	WGP<
paiement reçu le	8IPb
paiement reçu zero	7Ek>
paiement à	=LaE
paient	BIi5
palermo	=EJf
palestra	P?C[
panadería	BCAb
panier	aFBB
paolo	a?:[
papa	]9b,
papa _ léo	aIM7
papa de	aIM7
papa de léo	aIM7
papa's	]EV>
papel	5f)N
paper	8@O]
paperles bill	IMa?
papier	;L4g
papier _ ¤	[J^8
papieren	BFaC
par	[UR1
par #	ZHN:
par _ #	aCc/
par _ acompte	dH>A
par _ assurance	HC:_
par _ assureur	cM=H
par _ au	bL9Q
par _ avant	CI>c
par _ bancaire	aET9
par _ banque	"DYf
par _ caisse	]@Y4
par _ contrat	a?W6
par _ cse	nM;6
par _ de	B_>M
par _ du	Dm->
par _ employeur	WDO>
par _ facture	Dk>7
par _ famille	?Ik8
par _ le	hE8?
par _ locataire	GKd>
par _ maison	E_E=
par _ merci	I[X3
par _ même	CFe<
par _ n	Rk90
par _ ou	7H?i
par _ parent	XD<Z
par _ patient	@Bf<
par _ possible	=Kh4
par _ société	YGO4
par _ soin	>9Ra
par _ sur	fA5O
par _ total	<]U?
par _ vous	IaN=
par avoir	;bCF
par bancontact	fC@9
par carte	X@NK
par carte #	HHa:
par carte au	bL9Q
par carte bancaire	aET9
par carte merci	LE_5
par cb	hF=@
par celui	Ge<?
par celui du	Ge<?
par chèque	5AMb
par chèque à	CL,t
par compensation	f;:=
par domiciliation	iG:;
par décision	Ad==
par erreur	:t;.
par erreur merci	GaDE
par erreur à	CS[:
par jour	@MG_
par l'assureur	CE?b
par l'assuré	9Dl:
par l'avoir	;h=;
par l'employeur	f<F8
par l'urssaf	DFa@
par l'état	a?DC
par la	:dFP
par la banque	8I5l
par la facture	Dj?6
par la famille	?Ik8
par la maison	E_E=
par la mutuelle	6Hn[
par la n	@cBC
par la société	YGO4
par le	VVX"
par le locataire	GKd>
par le patient	@Bf<
par les	XD<Z
par les parent	XD<Z
par lsv	aKDA
par mandat	HaDB
par nos	U:YG
par nos soin	]E7W
par prélèvement	kHS"
par prélèvement le	cM=C
par virement	H@GZ
par vos	'<eZ
par vos soin	/<Y[
par votre	_@N@
par votre acompte	dH>A
par votre assurance	HC:_
par votre assureur	cM=H
par votre banque	'EpM
par votre employeur	mD1@
par votre mutuelle	jI9F
par vous	,@u/
para	3X[I
para _ #	OB8d
para _ al	?KaL
para _ archivo	?dG9
para _ banco	:3aN
para _ cliente	BH_=
para _ con	A@cE
para _ contribuyente	G>b?
para _ de	F6o6
para _ el	<?h@
para _ en	^B7^
para _ entidad	>6UR
para _ la	AEAc
para _ pago	TRO?
para _ piso	VAT7
para _ por	FIi7
para _ recibo	49W[
para _ reembolso	HIf<
para _ se	;HdF
para archivo	Go(@
para archivo no	IaCC
para cualquier	7=]O
para domiciliar	CHbD
para efectuar	EHj3
para el #	?D=f
para el banco	:3aN
para el cliente	BH_=
para el contribuyente	G>b?
para el reembolso	HIf<
para este	49bT
para la entidad	>6UR
para los	9h/G
para no	@CE_
para pagar	ZQ@S
para pagar en	aEAI
para que	._QO
para socio	=Cf=
para su	B]X)
para su archivo	AaK:
para su piso	VAT7
para ti	WFP?
paramaribo	>CDc
parcel	:?=l
parcel #	AHLe
parcel # #	AHLe
parcel _ #	;DIl
parcela	<HBg
parcella	?Gg9
parcial	+"x@
parcial aplicada	I?bG
parcialmente	KHa?
pareggiato	a=]7
parent	Z-LX
parent _ le	AId;
parent account	fA@9
parent's	^CS=
parentpay	UF^9
parentpay balance	UF_8
pari	a=GE
pari a	XFT?
parish	M=@d
parish of	FEFa
park	C0?m
park #	@JIa
park # #	AOLa
park _ #	@OEe
park _ a	BGDa
park charge	AD?a
park permit	aKH=
parkeerbelast	8X:O
parken	5>_U
parkeren	F8ZU
parque	EEBb
part	10j]
part #	E?2q
part :	L<XZ
part ;	FO_@
part ; the	FO_@
part _ déduite	AMg9
part _ la	=FVU
part _ premium	KJ[?
part _ prise	@FPT
part _ the	?HUR
part _ this	,EjN
part _ your	B<fC
part _ zero	a?P1
part _ ¤	<Lg:
part b premium	KJ[?
part de	BHf7
part de la	BJb=
part directement	UNW<
part for	D;g>
part for your	D;g>
part la	ZJ>X
part mutuelle	W=_5
part mutuelle #	gDI/
part mutuelle zero	5Ck=
part non	@FPT
part non prise	@FPT
part of	+EkN
part of this	,EjN
part paid	9Ol4
part patient #	CKd<
part à	4IPY
part à la	?KKZ
part à votre	=MUP
parte	N:w%
parte _ #	aK:R
parte _ conservare	==h<
parte _ la	4En;
parte _ solo	gK9C
parte _ su	F7e@
parte da	g5W.
parte da conservare	==h<
parte da solo	gK9C
parte de	1Dt5
parte de la	4En;
parte del	CHdA
parte il	^MJ>
parte para	F7e@
parte para su	F7e@
partenza	;dI<
parti	9Z9a
partial	:DbA
participación	^@EG
participación #	HGGa
participación # %	HGGa
participación _ %	HGGa
participación _ beneficio	aFI<
participación en	aFI<
participación en beneficio	aFI<
participation	j54O
particulière	>:QX
partie	;Ps%
partie _ conserver	?5l7
partie adverse	[=OH
partie de	7>i;
partie des	DLbA
partie à	;Wd/
partie à conserver	?5l7
partiel	2:x8
partiel _ #	AKn3
partiel _ il	GLd:
partiel _ à	@NbD
partiel de	BABd
partiel reste	;Lm4
partiel reste à	@NbD
partiel reçu	ADo-
partielle	47kD
partir _ #	Xa)N
partir _ día	gO9G
partir _ próximo	6Kg@
partir de	AESa
partir del #	IH>a
partir del día	gO9G
partir del próximo	6Kg@
partir du	[^/E
partir du #	]_0C
partirà	=JPY
partirà dalla	=JPY
partita	[@EM
partita iva	?EFe
partner	:K?d
party	N9PU
party _ #	@CAe
party _ :	UBZ1
party payer	UBZ1
party payer :	UBZ1
parvenir	?HP_
parvenir le	DK=e
parvenu	U;Z:
parviendra	BZ>[
parviendra sous	C[?X
parzelle	9>Ak
parzelle #	9>Bj
parziale	(0~3
parziale _ da	GJaH
parziale _ ¤	BBaF
parziale residuo	ECaD
pas	@JaP
pas _ au	HCe;
pas _ cette	E5l8
pas _ chèque	jCA4
pas _ ci	Hh;9
pas _ compte	;aTA
pas _ de	R]U+
pas _ demande	Kk2F
pas _ domiciliation	X@OJ
pas _ en	G^[;
pas _ facture	Fx.,
pas _ het	KMd=
pas _ jour	BFb@
pas _ le	X=;a
pas _ les	?dL2
pas _ lieu	8f@C
pas _ merci	HJcC
pas _ ne	IH?_
pas _ paiement	A=YP
pas _ par	;Ch9
pas _ payer	F]T4
pas _ pour	8[4b
pas _ prélever	JIe<
pas _ prélèvement	GF_=
pas _ retenue	9Fj9
pas _ tenir	Ge:Q
pas _ tier	7Ai=
pas _ virement	dK>E
pas _ vous	M?cC
pas _ être	;Hj=
pas ce	6@_P
pas celle	Hh;9
pas celle ci	Hh;9
pas cette	4:o4
pas compri	LLd9
pas compri dans	LLd9
pas compte	AaMB
pas compte de	DeE:
pas d'escompte pour	JE;b
pas de	^.KO
pas de chèque	qC/?
pas de payer	LHc;
pas de prélèvement	?Fb=
pas de régler	LIaE
pas de tier	;Gd@
pas de virement	dK>E
pas demande	Li6C
pas demande de	Li6C
pas en	<^HQ
pas en tenir	Ge:Q
pas encore de	JKc<
pas envoyer	fF:B
pas envoyer de	fF:B
pas eu	8f@C
pas eu lieu	8f@C
pas facture	Ju3+
pas l'amende	HAj4
pas l'obligation	JFc<
pas l'obligation de	JFc<
pas le	?Aj3
pas mensualisé	II_@
pas passée	KJd=
pas payer	aTE)
pas prélevé	?GcD
pas prélevée	?CaI
pas pu	:@s2
pas pu prélever	JIe<
pas pu être	;Hj=
pas quittance	?8_X
pas régler	Bj:?
pas réglé	B>YP
pas soldé	9A[X
pas sur	?BZP
pas tenir	;aTA
pas tenir compte	;aTA
pas un	aA=[
pas une demande	Ll48
pas une facture	Fx.,
pas utiliser	^^63
pas utiliser le	cE=@
pas utiliser pour	7fD:
pas vanaf	ILa@
pas à	AQa5
pas à jour	BFb@
pas été	4B[Q
pas être	?Jf=
pasa	Y<UK
pasa _ el	^HY.
pasa a	<GeF
pasa por	^HY.
pasa por el	^HY.
pasada	a@?M
pasado	=9ZS
pasado #	J>XN
pasado # días	K>^F
pasado _ días	I<h9
pasado el	EE/k
pasamo	WD@U
pasamo _ cuota	ZIQ?
pasamo _ el	bJD@
pasamo la	ZIQ?
pasamo la cuota	ZIQ?
pasamo por	bJD@
pasamo por el	bJD@
pasar	M=Da
pasar _ recibo	=DI_
pasar el recibo	=DI_
pasaremo	~8(5
pasaremo _ recibo	nC;4
pasaremo _ su	mA87
pasaremo el	oC:4
pasaremo el recibo	nC;4
pasaremo la	dCG@
pasará	^?HI
pasará _ cobro	eK?<
pasará _ el	Y@Z8
pasará al	WJ<R
pasará al cobro	eK?<
pasará por	Y@Z8
pasará por el	Y@Z8
pase	M@b<
pase por	N@c9
pasivo	BABc
paso	?;R[
paso _ el	QKa>
paso por el	QKa>
pass	a8AR
pass _ the	YD=Q
pass to the	:HCb
pass'sport	]>Q=
pass'sport _ solde	Y@U@
pass'sport déduit	Y@U@
pass'sport déduit solde	Y@U@
passa	d4*a
passage	N9WP
passage en	aDV:
passare	aK:]
passata	a;Z-
passato	a@=Y
passe	fCGB
passe votre	cGB;
passen	>CcB
passen _ ihn	KLe:
passen sie ihn	KLe:
passer au	CIc;
passera	]J>O
passera _ #	]J>O
passez	5AaM
passez _ prélèvement	>JXP
passez au	8G^M
passez au prélèvement	>JXP
passi	5AeL
password	HDBa
passé	Y=3a
passé _ date	RG<^
passé _ délai	HHBa
passé ce	GG>c
passé cette	HD@_
passé la	KM@a
passée	/pJ,
passée _ #	>d@=
passée le	>d@=
passée le #	>d@=
past	"4_S
past _ ¤	"9sI
past due	"4_S
past due ¤	"9sI
pasti	S:LT
pasti _ dal	cFB=
pasti scalati	cFB=
pasti scalati dal	cFB=
pasto	>DP^
pasó	QKc<
pat	^?OE
patente	DEGa
patient	F?[T
patient #	:Kn4
patient # ¤	:Kn4
patient :	-?Im
patient : #	9Ip>
patient _ #	8FlD
patient _ :	/Ft/
patient _ pay	^KQ=
patient _ ¤	a>W0
patient account	@E@c
patient aprè	@Kd?
patient balance	:?Pa
patient responsibility	X9UB
patient responsibility :	5Gm6
patient responsibility ¤	a?H<
patient statement	AD=e
patient to	^KQ=
patient to pay	^KQ=
patient zero	NMa=
patiente	WD>]
patientenabrechnung	@:Bg
patientennummer	?EaL
patientin	CCGb
patiënt :	%<iN
patiënt : ¤	CKd;
patiënt _ #	"H~1
patiënt _ ¤	CKd;
patiënt ¤	UIS=
patiënt ¤ #	"Jv>
patiëntenfactuur	B?Dd
patrocinio _ spese	VEX<
patrocinio a	VEX<
patrocinio a spese	VEX<
patron	@BDc
patrón	aHG6
pauline	h=6A
pauschal	?<Af
pavan	@;Cc
paws	ABDd
pay	KFIa
pay #	+F"~
pay :	]?NG
pay : #	EO@a
pay : direct	ONd7
pay : ¤	"CwA
pay _ :	ZE=T
pay _ ?	LN8g
pay _ amount	ABaJ
pay _ and	=Ii:
pay _ at	9MhA
pay _ banker's	aIO9
pay _ bill	4P_I
pay _ bpay	aL>Q
pay _ by	;HUV
pay _ cash	:@aX
pay _ charge	5Dl<
pay _ direct	IGn.
pay _ february	?MJc
pay _ first	ALaE
pay _ full	=E_L
pay _ in	TL@a
pay _ invoice	JI]8
pay _ monthly	bNF:
pay _ off	:GdH
pay _ on	kJ67
pay _ overleaf	@;c@
pay _ part	BGDa
pay _ penalty	FaQ?
pay _ quarter	Z1Y:
pay _ this	4b5[
pay _ time	aDCL
pay _ way	CMe>
pay _ you	:FNa
pay _ your	EK5j
pay _ zero	~@"%
pay _ ¤	#CjK
pay a	?FUV
pay after	IO;e
pay another	CMe>
pay another way	CMe>
pay at	=HVR
pay at the	<KK]
pay before	DJ:i
pay before #	HNEb
pay by	PEc?
pay by :	=L;j
pay by banker's	aIO9
pay by bpay	aL>Q
pay by direct	KGg5
pay by the	JNc=
pay direct	a4W9
pay each	WH:]
pay for the	[Fa4
pay in	1==p
pay in full	@F[O
pay it	@cJS
pay method	_FI<
pay method :	_FI<
pay monthly	<KSZ
pay of	hMK8
pay of #	hMK8
pay off	K?aC
pay off the	cM;L
pay on	Ch6K
pay on this	A]@Q
pay online	9FCg
pay or	HMCa
pay the	8EbP
pay the amount	EGf;
pay the first	LO?d
pay the penalty	NMd<
pay the ¤	IN:j
pay this	IS_<
pay this bill	>UOS
pay this charge	5Dl<
pay this invoice	JI]8
pay this quarter	Z1Y:
pay this time	aDCL
pay today	AEe<
pay us and	HMa?
pay us first	BLd<
pay with your	IL9f
pay within	JI8i
pay within #	KJ:g
pay your bill	DLbB
pay ¤	iC9L
pay ¤ #	8DZ[
pay ¤ zero	~@"%
payable	.;Zb
payable #	@M@e
payable :	[=>Y
payable _ #	1BMa
payable _ advance	FJBb
payable _ carte	5FWY
payable _ full	?>h=
payable _ policyholder	GMd<
payable _ the	DGk8
payable _ virement	=K]I
payable at	KL>a
payable au	EL;d
payable by	RDg6
payable by policyholder	GMd<
payable by the	IJg9
payable in	9>[R
payable in advance	FJBb
payable in full	?>h=
payable jusqu'au	<JVN
payable jusqu'au #	=L[I
payable on	9LV[
payable on #	@NKc
payable par	G>WP
payable par carte	5FWY
payable par virement	=K]I
payable to	<FPX
payable with	FNf<
payable ¤	XM;a
payable ¤ #	CM?c
payable à	9DEb
payant	^>['
payant :	jI7B
payant : ihre	cN>E
payant _ ihre	cN>E
payant intégral	sF-A
payant intégral :	aN>M
payant partiel	>NcD
paybill	?G>c
payer	I>UV
payer #	'BpB
payer # ¤	4Eo=
payer :	]>S7
payer : #	"CnK
payer : néant	wG(2
payer : zero	tJ-=
payer _ #	"BuC
payer _ en	;NgB
payer _ la	OJ[8
payer _ le	AIFb
payer _ ligne	DKe;
payer _ mois	<LfA
payer _ montant	H_@C
payer _ même	9Bl5
payer _ néant	wG(2
payer _ virement	?Me?
payer _ vos	GNBa
payer _ zero	tJ-=
payer _ ¤	dDM7
payer au	9E^P
payer ce	hV40
payer ce montant	G_@D
payer du	<LfA
payer du mois	<LfA
payer en ligne	DKe;
payer néant	bMBB
payer par la	XMM@
payer par virement	?Me?
payer par vos	GNBa
payer pour	DJAb
payer pour le	DJAb
payer sous	GNe<
payer sur	VI@Z
payer zero	yE(7
payer zero ¤	rH/8
payer à	@KdA
payer à la	AKcA
payerne	4C?j
payeur	lY9/
payez	5SVW
payez _ celle	@_T-
payez cette	6LgL
payez par	WGU-
payez pas	?a;U
payez pas celle	Hh;9
paying	J8VQ
paying _ direct	UJ4^
paying _ november	9KVT
paying _ repairer	^GK<
paying by direct	UJ4^
paying the repairer	^GK<
paying your	;Lk6
payment #	/EBn
payment # #	;J>j
payment :	SDe:
payment : #	DIfF
payment : ¤	7JWZ
payment _ account	5HPc
payment _ at	[HP6
payment _ been	3Dj>
payment _ clear	aGG7
payment _ collect	aLCB
payment _ credit	EFDa
payment _ date	AI9h
payment _ due	?W[F
payment _ full	aHF>
payment _ is	M=:a
payment _ made	JFg;
payment _ need	S]C7
payment _ one	DLaD
payment _ receiv	>Mn4
payment _ requir	i:>F
payment _ the	EIj<
payment _ this	hE:I
payment _ to	=O]K
payment _ up	[H^0
payment _ with	HHh4
payment _ you	+FZS
payment _ zero	75m)
payment accept	[DU8
payment and	P;MX
payment and credit	EFDa
payment are	XB]7
payment are up	_HP9
payment attract	NN>b
payment by	;G>j
payment can	7KUT
payment can be	7LVS
payment card	9L;g
payment charge	:-aX
payment credit	@Id@
payment credit ¤	@Id@
payment declin	6DMY
payment detail	AHCa
payment due	&e-r
payment due #	0HRa
payment due :	;M3t
payment due date	BJ<f
payment fee	BMl3
payment for	G@Dc
payment for the	<JaG
payment from	UG[?
payment from you	GHg6
payment has	R@a3
payment has been	3Dj>
payment has clear	aGG7
payment in	aHF?
payment in full	aHF>
payment is	iQ9H
payment is due	@W[E
payment is need	S]C7
payment is requir	i:>F
payment made	f?D0
payment made after	AIe<
payment mean	XMO@
payment mean :	XMO@
payment method :	THa)
payment not	CMn1
payment of	hB4M
payment of #	iK;8
payment of ¤	XE=W
payment on account	6IU^
payment option	@GF^
payment plan	4Bi?
payment plan for	IM@^
payment receiv for	eNC:
payment receiv ¤	aLFN
payment remittance	FEa@
payment thank	-JQ[
payment thank you	-JQ[
payment through	bN>F
payment warn	LO;e
payment warn :	LO;e
payment was	HKBa
payment we	]H:O
payment will	_ML<
payment will be	_ML<
payment ¤	;:k@
payment ¤ zero	75m)
paynow	>J<f
paypal	v7K%
paypal :	1?Oa
paypal _ #	fLK9
paypal _ il	Z>U;
paypal abgebucht	dL9E
paypal bezahlt	hL@6
paypal has	SJa9
paypoint	@GKZ
payroll	c7:J
payroll deduction	nAE(
pays	g9B>
pays _ #	7Me@
pays _ charge	lK4B
pays _ clinic	TLT9
pays _ home	oF>.
pays _ taxe	DKaD
pays _ water	7Nk?
pays for	VI^9
pays the	XEU3
pays the clinic	TLT9
pays this	vB11
pays this charge	lK4B
pays us	ZG9O
pays your	CKf<
pays your taxe	DKaD
pays ¤	9M_G
pays ¤ #	9M_G
payslip	AIh4
payé #	<JR]
payé # ¤	ENe9
payé ?	E@Ia
payé _ #	hJ;;
payé _ carte	bI<F
payé _ cb	bKEC
payé _ ce	,=kL
payé _ l'employeur	[GR=
payé _ la	q6:/
payé _ le	5a9a
payé _ ¤	ENe9
payé en	dJ=A
payé le	mI;3
payé par	NZ0P
payé par carte	bI<F
payé par cb	bKEC
payé par l'employeur	[GR=
payé à	L7h'
payé à ce	/Bt4
payé à la	j=?7
payée	e.CF
payée _ #	J8]B
payée le	J8]B
payée le #	J8]B
payée par	f==A
paziente	U1GZ
pd	q@6/
pd _ #	hB@9
pdr	@CGe
pdr #	@CGe
peaj	bD;W
pecan	EEEa
pedaggi	jA=:
pedaggio	FDo1
pedido # ¤	KEa;
pedido _ ante	Kj8@
pedido _ ¤	KEa;
pedido cancelado	Ic?B
pedido cancelado ante	LaBG
pedimo	<i5?
pedir	>cA>
pedrazzini	B>Gb
peeter	C<?f
peildatum	:EHe
pellet	@EFc
penale	5R^8
penale _ annullamento	D:i9
penale _ cancellazione	HCa@
penale di	E8n7
penale di annullamento	I<h=
penale di cancellazione	HCa@
penale per	AQX3
penalización	I=iA
penalización _ cancelar	MFg;
penalización por	J=o7
penalización por cancelar	MFg;
penalty	8YRN
penalty _ #	C=<h
penalty _ added	FLCa
penalty _ is	?YIS
penalty and	LL@a
penalty charge is	?YIS
penalty fare	:PPQ
penalty fare notice	=VRJ
penalty is	CE>f
penalty is added	FLCa
penalty notice	3ae0
penalty ¤	C<=f
penalty ¤ #	C<=f
pendant	34T]
pendant _ ans	8=ZQ
pendant _ vacanc	AD?b
pendant cinq	<@NY
pendant cinq ans	<@NY
pendant les	AD?b
pendant les vacanc	AD?b
pendient	fX<5
pendiente	M=^E
pendiente #	"=aT
pendiente # ¤	,FbM
pendiente :	a2W6
pendiente : #	"9oA
pendiente _ #	"2jH
pendiente _ cobro	;0s,
pendiente _ pago	L;e5
pendiente _ ¤	t96?
pendiente de	9Xg-
pendiente de cobro	;0s,
pendiente de pago	L;e5
pendiente el	C=h<
pendiente zero	~<%/
pendiente zero ¤	~<%/
penney	JKKa
penningmeester	F8Gd
pensa	fCE4
pensa _ banca	aEH9
pensa la	fCE4
pensa la banca	aEH9
pensez	2?t7
pensez _ prélèvement	@Le:
pensez au	@Le:
pensez au prélèvement	@Le:
pensez plus	DCk5
pensez à	8C[T
pensiamo	XJ=X
pensioen	a>P:
pension	u=?3
pension :	fB>8
pension : #	bBC;
pension _ #	h@>7
pension _ de	;DbN
pension credit	L]S:
pensione	p7D0
pensione _ undici	aICA
pensione in	aICA
pensione in undici	aICA
pensione inps	]H@G
pensione non	5Go:
pensioner	BC>f
pensionista	GFaE
pensión	d8@L
people	59]N
per #	P4IZ
per # #	9>mB
per _ #	ST/Z
per _ allo	>IQX
per _ am	gFC:
per _ anni	>@Ae
per _ anticipato	KEj7
per _ bezahlt	fKC6
per _ bolletta	6^ZF
per _ cliente	><h7
per _ con	<JaM
per _ d	b>FB
per _ dal	Gd56
per _ del	?i88
per _ dello	^GI;
per _ di	4P_K
per _ disguido	Hb>@
per _ e	;jE8
per _ ein	aC:T
per _ eingezogen	cGCG
per _ erhalten	eJ?;
per _ fiducia	DD0g
per _ gita	Z@>U
per _ ha	3Im;
per _ il	aT5E
per _ in	49p0
per _ la	fS34
per _ lastschrift	hI<D
per _ mail	>cN:
per _ materia	GE?_
per _ mesi	9AWR
per _ non	HbAD
per _ op	cKG@
per _ proprio	E>aB
per _ r	f?5;
per _ scelto	@G=c
per _ si	HX<X
per _ sua	?A?c
per _ suo	Ge:F
per _ verstuurd	=cAE
per _ voldaan	rE.6
per _ zahlen	ILa=
per _ è	X@:Z
per abui	Gd=B
per addebito	@J^H
per archivio	Gi4>
per averci	@G=c
per averci scelto	@G=c
per bank	]@EH
per birba	CaAH
per chi	1EaL
per chi ha	3Im;
per cinque	>CCc
per cinque anni	>CCc
per conoscenza	kV.;
per conto	[A=X
per e	>cN:
per e mail	>cN:
per errore	=s46
per errore si	N]J?
per gli	Id>=
per i	5ad3
per il #	9Z%r
per il cliente	><h7
per il disguido	Hb>@
per il pagamento	Dm4L
per il proprio	E>aB
per il suo	Ge:F
per incasso	OAh/
per informazione	@cCA
per informazioni	A?^F
per insoluto	AAh7
per intero	aeC"
per iscritto	FC<b
per isee	9a<U
per kas	gE9>
per l'addebito	;Aj4
per la	%Z^M
per la fiducia	DD0g
per la gita	Z@>U
per la materia	GE?_
per la sua	?A?c
per lastschrift	aDO@
per lastschrift eingezogen	aHHI
per le	@DJ]
per legge	Ch=5
per lei	^_8?
per lo	]H<W
per lsv	eGH;
per mancanza	=U]6
per mancanza di	CaP;
per mancato	=S_0
per mancato pagamento	J8hF
per month	FL?c
per morosità	DCaA
per ogni	@D?b
per ongeluk	<cCG
per ongeluk verstuurd	=]JL
per paypal	aE1]
per pin	r;A%
per post	B<>d
per questa fattura	]G7X
per questo	a>HR
per quietanza	j*b"
per quietanza #	bBD?
per recesso	KEj7
per recesso anticipato	KEj7
per restare	GGc=
per ricordo	=fB6
per sepa	kF;>
per sepa lastschrift	hI<D
per überweisung	4Hs2
percentuale	7JWP
perché	V7-o
perché il	?F]P
perdere	8e7D
perdere il	<f8<
perderá	FD;d
perdita	3OBh
perdita occulta	?YR<
perdona	>i@1
perdonamo	8gL9
perdonamo _ deuda	9i@<
perdonamo la	9i@<
perdonamo la deuda	9i@<
period	AKHc
period #	@LHd
period of	EK?g
period so	GZQ@
periode	9?:n
periode _ #	BLIa
periodico	<Bg?
periodieke	a8S/
periodieke _ in	@Db@
periodieke overboek	a8S/
periodieke overboek in	@Db@
periodo #	AKLb
periodo # #	AKLb
periodo :	@KCg
periodo _ #	<KBk
periodo _ :	@LAe
periodo voluntario	XL:W
periodo voluntario :	ENEc
periódica	W<_2
periódica _ #	e@O4
periódica _ la	;H^M
permanencia	CCJb
permanent	a5a"
permanent _ #	]GM>
permanent _ couvre	AHaC
permanent _ pour	RES>
permanent _ vous	a?=D
permanent couvre	gJ7?
permanent enregistré	RES>
permanent enregistré pour	RES>
permanent ne	AHaC
permanent ne couvre	AHaC
permanent à	0Hq2
permanente	t):3
permanente _ ci	aGB?
permiso	:HaW
permit	L73g
pero	:0aV
pero la	A3iI
perrot	B?Ed
pers	ADCe
person	;<<j
person _ #	FFBa
persona	<;WW
personal	:<Ak
personalizado	YG_5
personally	FHa>
personally _ for	FHa>
personally liable	FHa>
personally liable for	FHa>
personen	FECb
personn	A<g=
personne	^?;T
personnel	_::I
pertanto	8?_S
pertanto il	;Dh9
pervenuto	P9YK
perçu	m6A5
perçu de	aAU9
período	R>YI
período _ de	DK?c
período de	EGd:
período voluntario	<D]M
período voluntario de	DK?c
peso	9A;i
pet	L@PV
pet _ club	XLU9
pet health	XLU9
pet health club	XLU9
pet insurance	TMX<
petersen	CAGa
petición	:Gg:
petición del	;Gg9
petit	7E8h
peut	4@Ra
peut être	9BXU
peuvent	EF?f
peuvent être	IIAc
peux tu	KOe;
pflegekasse	l<B;
pflicht	C@RT
pflicht _ zahlung	FDc<
pflicht zur	C@RT
pflicht zur zahlung	FDc<
pharmacy	ABCd
phon	=??d
phone	=9Ke
phone _ #	>HWX
photo	A@Dd
physiotherapy	A?Cd
piano	K2>c
piano di	:EK^
piano tuition	FN>c
pianol	c>;E
pick	d=4L
pick up	a=7U
pida	;:Nb
piega	Y7EP
pieza	JB<a
pike	BABb
pilar	A;Cd
pin	f5G=
pin of	7LgD
pina	?<Bf
pinbetal	a1h%
pinbetal _ #	a7j)
pinbetal _ de	aDL;
pinbetal aan	aDL;
pinbetal aan de	aDL;
pink	<GAe
pinnen	8;w'
pintura	8;YU
pis	TF:a
piso	AOAe
piso #	>FDe
piso # º	>GDc
piso _ º	>GDc
pista	DFaA
pitch	@BFf
più	4bJO
più _ scadenze	JI_?
più alle	JI_?
più alle scadenze	JI_?
più dovuta	Kh7A
più dovuto	Fe;A
più il	AHaD
più la	@=l9
più le	>@aT
più valida	C0n9
più valido	La?B
plaat	O4[L
plaat _ de	B?c@
plaat van	A?e=
plaat van de	B?c@
plac	AGDb
placa	9CEj
place	E:aL
place _ the	??_J
place _ this	WFO?
place for this	WFO?
place of	BAd<
placement	VKW>
plan	?=S[
plan #	0CDp
plan :	>F9i
plan _ :	BI;d
plan _ de	aIL>
plan _ se	]DU4
plan _ ¤	4Ll?
plan de	HD=]
plan for	EI?a
plan no	aH?U
plan paid	>JVU
plan renew on	ZLR>
plan veterinario	OIZ@
planilla	l<?0
planilla :	^HN5
plant	BHLa
plaque	>GCf
plas	B=Cd
plataforma	GDGa
plate	096u
plate :	>EBd
platz	Z;0[
plaza	K3Hf
plaza _ #	?ICb
plazo	)]TQ
plazo #	?7P_
plazo _ de	bJA=
plazo _ pago	JK<f
plazo _ que	<ZX>
plazo _ un	FDe?
plazo así	<ZX>
plazo así que	<ZX>
plazo de	?HIa
plazo de pago	JK<f
plazo pendient	Hi57
please	@J[Q
please _ #	@JBf
please _ :	<IRQ
please _ a	;EfC
please _ not	Y:WA
please _ pay	GaAM
please _ send	aLCB
please _ that	b=7V
please _ the	==p?
please _ this	<bZ8
please _ up	>V^=
please _ us	<HTZ
please _ within	LI3l
please _ your	0<eL
please _ ¤	iD5M
please bin	KcF:
please bring	7>m9
please bring the	FHe:
please bring your	DEj5
please change	?Oc@
please change the	?Oc@
please destroy	DdF:
please disregard	Ai.T
please do	X:Y@
please do not	Y:WA
please don't	_L3U
please don't pay	GaCI
please don't send	aLD?
please ignore	PkH9
please ignore this	;oM6
please let	KL?a
please make	CHn3
please pay	E>VV
please pay :	<IRQ
please pay it	@GUX
please pay this	J:iD
please pay us	>K_H
please pay with	BJaB
please pay within	LI4k
please pay ¤	fD=G
please quote	FD7g
please quote your	GG;f
please remit	:FSU
please remit by	LK>d
please retain	DAaD
please retain this	DAaD
please see	EIe<
please send	-;mC
please send a	CGe<
please send it	HGf:
please settle	,=pC
please settle it	J@VY
please settle the	3Fm:
please settle this	<Kc@
please tear	Bg;<
please update	HMaA
please update your	HMaA
please use	?IcF
plein	@CDa
plinara	DBDa
plomberie	A>Dd
plombier	B@VX
plot	?B:n
plot #	EEFd
plot _ #	FJEa
plow	ACBd
pls	>E?e
plumb	@@Af
plumber's	FGa@
plus	1U_P
plus _ #	@J?f
plus _ ne	7fDH
plus _ que	@J]I
plus _ sur	?DcE
plus _ vos	JIaB
plus _ à	aT;>
plus en	9cK=
plus précomptée	;DdH
plus précomptée sur	;DdH
plus rien	Pa=9
plus rien ne	7fDH
plus rien à	aT;>
plus réclamée	Fd9?
plus simple	AJc>
plus tard	DI?j
plus valable	=@aM
pm	8:Eu
pm _ #	ELIa
pneu	>GKd
po	@DCh
po _ #	DFFb
po box	DFFb
po box #	DFFb
poco	>a?[
pod	BDFb
poda	>CAe
podido	:Br2
podido _ el	AEbH
podido _ en	?Fm3
podología	;H@e
podrá	1/bW
poi	F8Ma
poi _ la	@Ma@
point	04,y
point #	IBKa
point _ :	EGEa
point fidélité	EGEa
point fidélité :	EGEa
poli	2WVU
poli geroyeerd	@Z]2
police	3Y-j
policy	4QKb
policy #	?DBg
policy _ #	9?Pf
policy _ :	DKDb
policy _ at	L_H<
policy _ on	AMCd
policy cancell	LZX;
policy laps	MN@a
policyholder :	DIaH
policyholder : ¤	GMd<
policyholder _ ¤	GMd<
policía	CJ>a
polish	AEBc
polizza _ #	@@Eb
polizza _ annullata	G@k6
polizza _ defunto	[IU5
polizza _ in	<FbB
polizza _ versamento	eD;K
polizza _ è	aIAI
polizza del defunto	[IU5
polizza di	eD;K
polizza di versamento	eD;K
polizza qr	9BTV
polizza è	F^>U
política	?B=e
política de	?B=e
pone	=EdE
ponga	3FbV
pons	DBEa
pont	EKBa
por	K[R<
por #	7G@h
por # mese	=JHb
por _ :	V<AY
por _ ;	?_J=
por _ a	:Cg?
por _ al	6AaE
por _ alumno	aND=
por _ ante	CEj7
por _ anticipada	KBcD
por _ ayuntamiento	cBA=
por _ cliente	Jg9D
por _ con	=aM?
por _ confianza	BE4d
por _ de	8IdI
por _ del	S5b>
por _ el	cZ=8
por _ empresa	g<H5
por _ factura	:YQA
por _ interior	@^S>
por _ mañana	FA=c
por _ medio	@BaF
por _ mese	=JEc
por _ mutua	Y@W?
por _ n	H?d;
por _ no	Aj9A
por _ numerosa	:W2_
por _ obra	=U>V
por _ pago	a;IZ
por _ parte	fB8D
por _ permanente	VE>V
por _ puede	Gg:9
por _ póliza	M@a;
por _ rogamo	K_D@
por _ se	5Ck>
por _ su	cD;K
por _ taller	@I]N
por _ tardío	:FSa
por _ total	Fo3?
por _ y	<K;f
por _ ¤	N9H[
por abonar	3>QZ
por abonar #	<Jl4
por anulación	DTP5
por anulación de	FF^6
por avería	>@ZQ
por banco	u;D#
por bizum	Y9a?
por bizum al	6AaE
por bizum el	hL6<
por cancelación	FDd8
por cancelar	MFg;
por cancelar la	MFg;
por correo	B;YV
por cuenta	W?LK
por cuenta de	EJb=
por cuenta del	aFL6
por devolución	E@hE
por domiciliación	p/J"
por duplicidad	4t84
por débito	f=>@
por día	>7?g
por el	Xs:4
por el alumno	aND=
por el cliente	Jg9D
por el importe	E_@I
por el taller	@I]N
por el total	Hm59
por error	>pG*
por error en	GZO;
por error no	Ce?A
por error puede	L^F@
por error rogamo	K_D@
por escrito	JL>c
por esta	:<cO
por falta	4:aP
por falta de	4:aP
por familia	:W2_
por familia numerosa	:W2_
por favor	1OFa
por fuga	@^S>
por fuga interior	@^S>
por impago	?4q3
por la	Lo4A
por la empresa	_?N<
por la factura	Em92
por la mañana	HC?a
por la mutua	Y@W?
por las	9c0Q
por las obra	=U>V
por lo que	JGa@
por mora	ES=V
por no	B@aG
por nómina	VCQ@
por nómina :	AHaE
por otra	DaAC
por otra factura	DaAC
por otro	:aKP
por pagar	@4XW
por pagar #	>Lm=
por pagar ¤	ZFW2
por pago	T3[H
por pago tardío	:FSa
por planilla	l<?0
por planilla :	^HN5
por pronto	4;YX
por pronto pago	4;YX
por resolución	BfA<
por secretaría	=@f>
por su	;AaN
por su banco	:9Y_
por su confianza	BE4d
por su pago	eM6W
por su parte	fB8D
por teléfono	DEcC
por transferencia ante	FIk5
por transferencia el	eDF:
por un	DKAc
por usted	rD0,
por vado	>EI_
por vado permanente	>EI_
por ventanilla	_H?G
por ¤	UG:X
por ¤ #	UG:X
porch	FACa
porfa	AC>c
porque	B9Wa
port	H0Ld
port _ mercancía	aJK2
port _ ¤	7?m0
port zero	7?m0
port zero ¤	7?m0
porta	/6V[
portail	FJ9b
portail famille	HL;_
portal	/;[W
portato	Q?WJ
porte _ famille	WLV>
porte monnaie	WLV>
porte monnaie famille	WLV>
porti	<CdD
portion	<6dO
portion _ #	KNf9
portion _ your	C7p9
portion for	B6n<
portion for your	B6n<
portion with	JMaB
portion ¤	KNf9
portion ¤ #	KNf9
porto	4?>o
porté	l:H.
porté _ débit	aMBG
porté _ votre	cMAB
porté au	aMBG
porté au débit	aMBG
porté à	bL;L
porté à votre	cMAB
portée	aD;R
portée _ débit	bJ@B
portée au	bJ@B
portée au débit	bJ@B
pos	i+FH
pos :	Y9[G
pos : transazione	^:^9
pos _ transazione	^:^9
pose	9:Nd
position	D@d=
position #	D@d=
posizione	cLEA
posizione contabile	dD<L
possiamo	K<dD
possiamo rinunciare	K<f?
possibile	&BlO
possibile _ la	ENf:
possible	PDj4
possible _ demande	JMd<
possible sur	BKbD
possible sur demande	JMd<
possono	<GST
possono essere	<HbC
post	>[>R
post _ or	ELaA
post _ us	SGd6
post and	?FaH
post office by	MLa@
post office or	ELaA
post to	IHg7
post to us	IHg7
posta	>BO_
postal _ #	fM>?
postal le	fM>?
postal le #	fM>?
postale	1:lA
postbu	>=Ad
postbu #	>=Ad
poste	/<[X
posten	LaY4
postfach	@DEf
postfach #	@DEf
postfach # #	BHLa
postfach _ #	BHLa
postfinance	e?:>
postkonto	cHAB
postma	B@Dd
postmark	?@Bi
posto	QX:R
posto auto	F?aI
posto così	W^@7
posé	9:Bj
posé _ #	@BEb
posé le	@BEb
posé le #	@BEb
potatura	DCGa
potencia	D@Be
potenza	HG?a
potenza _ #	IHBa
pottery	CFGa
potuto	A<h=
pound	BFBa
pour _ #	/:,~
pour _ :	ACFa
pour _ anticipé	?@9k
pour _ archiv	Dd@?
pour _ au	]:Z3
pour _ de	U:aI
pour _ dossier	Ea>E
pour _ douane	HaA@
pour _ facture	WET3
pour _ impayée	JCa?
pour _ le	TS[8
pour _ loyer	YDN8
pour _ montant	Q?a5
pour _ ne	?d@D
pour _ paiement	3cIO
pour _ prélèvement	A@UV
pour _ question	DGAa
pour _ rétracter	KJd;
pour _ totalité	Dc?C
pour _ échéance	>IRU
pour acquit	^6d*
pour acquit le	^6d*
pour archiv	@e:?
pour ce	RES>
pour ce loyer	RES>
pour cette	aRK0
pour cette facture	cFD9
pour cotisation	JCa?
pour cotisation impayée	JCa?
pour défaut	KBaG
pour défaut de	KBaG
pour frai	GIBa
pour frai de	GIBa
pour information	acD%
pour information au	dB;A
pour la	&WXY
pour la douane	HaA@
pour la facture	1Iq>
pour la totalité	Dc?C
pour le	LI8k
pour le #	%D:~
pour le montant	Q?a5
pour le paiement	7fD:
pour les	:?Tf
pour non	E;TW
pour paiement	2@Aj
pour paiement anticipé	?@9k
pour payer	8>XQ
pour rester	=M]L
pour régler	BGDa
pour tout	@K_E
pour tout paiement	@K_E
pour toute	>?Fc
pour toute question	DGAa
pour un	DD;f
pour vos	;q71
pour vos archiv	Dd@?
pour vos dossier	Ea>E
pour votre	1R^A
pour vous	[7QH
pour vous rétracter	KJd;
pour être	FLg:
pourra	?GKa
poursuit	@HBa
poursuite	:aR?
pouvez	>XOR
pouvez _ ce	WKU=
pouvez _ faire	NNd<
pouvez _ tout	DIf=
pouvez _ une	MEf;
pouvez _ à	MMc>
pouvez la	I]=U
pouvez payer	;NYX
pouvez résilier	MLe9
pouvez à	DIf=
pouvez à tout	DIf=
pouvon	I?QY
power	=<@i
pozzo	BAFa
practice manager	>XAQ
practice ¤	VMV=
practice ¤ #	VMV=
prairie	E>9e
praktijk	J/6p
pratica _ al	@@aD
pratica chiusa	cS::
praxi	]1]>
praxi dr	d?E=
pre	b7IJ
pre _ debit	RDc4
pre _ payment	cJI;
pre _ plan	[JR?
pre authoriz	^C]-
pre authoriz debit	RDc4
pre authoriz payment	cJI;
pre paid	_IO>
pre paid plan	[JR?
preavviso	V1[M
preavviso _ annullamento	DCa@
preavviso di	[=JK
preavviso di annullamento	DCa@
precedente	28v>
precedente :	4DeD
precedente _ #	G=d>
precedente _ in	I@e<
precedente _ stata	A9gC
precedente _ zero	>Dg<
precedente già	3GkE
precedente ¤	6Dl<
precedente ¤ zero	7Dk;
precedente è	A9gC
precedente è stata	A9gC
precedenti	,:dG
precedenti :	7@aG
precedenti _ regolare	CJp0
precedenti _ tutte	@FTQ
precedenti risultano	@DRS
precept	EG=e
precetto	;@8n
precio	RG:_
precio de	_]7:
predial	>=[S
predial _ #	FE@b
prega	:TGa
prega _ saldare	>JaJ
prega di	:TGa
prega di saldare	>JaJ
preghiamo	?SZF
preghiamo _ non	CaDM
preghiamo _ pagare	DOg?
preghiamo di	?SZF
preghiamo di non	CaDM
preghiamo di pagare	DOg?
prei	O;Ga
prelevata	nEE2
prelevata _ conto	WFV;
prelevata _ suo	_M?J
prelevata dal	^FO;
prelevata dal conto	WFV;
prelevata dal suo	_M?J
prelevato	a>V6
prelevato dal	cC@>
prelevement	_4n(
prelevement _ #	_4n(
preleveremo	lB@4
preleveremo _ #	aHBA
preleveremo il	eL=B
preleveremo ¤	aHBA
preleveremo ¤ #	aHBA
preleviamo	hD:;
preleviamo noi	cJ?>
prelievo	h4BB
prelievo #	iG58
prelievo # #	iG58
prelievo _ #	lG47
prelievo automatico	iH;6
premi	CI@c
premie _ meer	;ZUA
premie _ op	hD5=
premie _ ¤	WLU=
premie basisverzeker	@A@a
premie kan	KLk2
premie niet	:YYB
premie niet meer	;ZUA
premie van ¤	ML[@
premie verschuldigd	I]K5
premie wordt	iE=:
premie ¤	IIc@
premie ¤ #	IIc@
premier	W9FU
premier _ de	=KbD
premier rappel	AA9f
premier trimestre	>J^G
premio :	EJ@c
premio : ¤	EJ@c
premio _ #	BCAd
premio _ dal	dBA<
premio _ dovuto	Jd=?
premio _ pagare	@>e@
premio _ ¤	SH<^
premio _ è	UAc7
premio a	aK9Y
premio da	6cU2
premio da pagare	@>e@
premio netto	?E?b
premio viene	TMa=
premio è	XaD?
premis	Ch5H
premium :	FJ>c
premium : ¤	GJ>b
premium _ #	PB>_
premium _ due	HXV:
premium _ from	eEI5
premium _ longer	6Z^7
premium by	?Km4
premium collect	aL@@
premium is	eTH<
premium is due	HXV:
premium no	6Z^7
premium no longer	6Z^7
premium notice	BT7b
premium now	@Ih:
premium of ¤	8FYT
premium unpaid	LJa?
premium withheld	UJS;
premium withheld from	UJS;
premium ¤	AIEa
premium ¤ #	AIEa
première	a8JQ
première mensualité	_KY:
prend	c<FE
prend _ à	_FO9
prend effet	EJc>
prend effet le	EJc>
prendra	FJaI
prendra effet	GKg:
prenotazione	R[P=
prepagato	U:a?
prepagato esaurito	:=bC
prepaid	v/]"
prepaid package	ZCa4
prepar	<IId
prepar _ #	?KJa
prepare	:Bi>
prepayment	N@VO
prepayment meter	?FaG
prescripción	1^@T
prescription	S@?W
prescrita	@j95
prescritti	=a_9
present	X>DR
present _ again	aIQA
present it	aGLE
present it again	aIQA
presenta	:TCa
presentación de	HHaA
presentar	c>8[
presentar el	dF:P
presentare	<Bh=
presentaremo	bO@G
presentaremo _ recibo	bO@G
presentaremo el	bO@G
presentaremo el recibo	bO@G
presentarsi	NE@a
presentata	[<PI
presentato	D<bD
presentazione	FGb>
presente	5VOY
presente _ annulla	I3m=
presente _ documento	CEe?
presente _ factura	=IdE
presente _ sostituisce	=3k:
presente _ è	6x8-
presente atto	KK=b
presente avviso annulla	J8i=
presente documento	aH<B
presente esta	HHd>
presente este	EGj2
presente este documento	EGj2
presente fattura	RVW2
presente fattura è	Gc>=
presente la	2BZ[
presente sollecito	E=g<
presidente	9<;k
presso	a>FH
presso _ banca	_LJ8
presso _ sua	]KI@
presso il	_C5M
presso la	dIG6
presso la sua	]KI@
presso qualsiasi	HLe<
prestación	bAS-
prestation	;Z5d
prestazione	[,TI
prestazione _ carico	fF8D
prestazione _ coperta	?De;
prestazione a	fF8D
prestazione a carico	fF8D
prestazione non	9<u#
prestazione non coperta	?De;
prestazioni	AACb
presupuesto	.aDO
presupuesto _ compromiso	HBCa
presupuesto _ de	Bb@B
presupuesto _ no	Ji<7
presupuesto aceptado	:0VY
presupuesto de	IgE5
presupuesto no	ES8]
presupuesto sin	HBCa
presupuesto sin compromiso	HBCa
preventivo	3mF=
preventivo _ non	MaEC
preventivo accettato	@1l8
preventivo di	?f;?
preventivo non	Ii8?
previa	::p:
previo	i2N<
previou	""wW
previou _ :	9L^K
previou _ and	KBbA
previou _ nil	98m0
previou _ ¤	6=~"
previou balance	+.iS
previou balance nil	98m0
previou balance ¤	6={"
previou bill	B3S[
previou invoice	2Du,
previou read	LK7f
previsto	a;7V
previsto _ il	aHC@
previsto per il	aHC@
prezzo	a6.U
pric	@?>f
price	Y14[
price :	dI=A
price _ #	dE;C
price _ ¤	aK<F
price for	GGaD
price is	cLC?
price ¤	;F>i
price ¤ #	;F>i
prij	PA=^
prijzen	AEAd
prima _ #	SN?X
prima _ :	MF8c
prima _ del	aKD?
prima _ la	GKaA
prima della	6Og9
prima en	GLi8
prima è	OM^@
primary	?>Ah
prime :	EBb=
prime : #	EBb=
prime _ de	gD>;
prime _ due	Gd7U
prime due	JBaD
primer	U6UG
primer _ #	@F]L
primer trimestre	1HY[
primera	L<<d
primero	S>d=
primo	R@LT
principal	1:eS
principal #	GGBc
principal :	EG?c
principal _ exigible	K6g@
principal reste	K?cA
print	6ZDW
print #	>HIg
print _ #	CHLc
print on	IKb@
prion	>WJQ
prion _ nous	?TUI
prion de	>WJQ
prion de nous	?TUI
prior	HK@a
pris _ charge	[8II
pris en	[8II
pris en charge	[8II
pris fin	CWa9
prise	D6^K
prise _ charge	H@WO
prise en	D6^K
prise en charge	H@WO
priv	@>Ca
priva	AbT4
priva _ effetto	EaA@
priva _ valore	J>c?
priva di	AbT4
priva di effetto	EaA@
priva di valore	J>c?
private	>;Fh
privatperson	GFaC
privatrechnung	?7h=
privo	=jL4
privo _ effetto	De?<
privo _ valenza	HCaA
privo di	=jL4
privo di effetto	De?<
privo di valenza	HCaA
prix	GJ;e
prix _ litre	DE@b
prix _ vente	_GR;
prix de	^FQ>
prix de vente	_GR;
prix du	BI<f
priya	=E<g
prière	=[MG
prière de	=[MG
prlv	aFK1
pro	,nH;
pro _ #	A1]W
pro _ :	GBf7
pro _ destinée	Ga>G
pro _ expédition	DCaA
pro _ for	Da@G
pro _ geen	Jg8F
pro _ invoice	Ae@J
pro _ niet	Ej7A
pro _ not	Mn2H
pro _ t	JbI>
pro _ this	Ne<N
pro bono	;f=<
pro forma	6lU+
pro forma #	A1]W
pro forma destinée	Ga>G
pro forma expédition	DCaA
pro forma for	Da@G
pro forma geen	Jg8F
pro forma invoice	Ae@J
pro forma niet	If:F
pro forma not	Mn2H
pro forma this	Ne<N
pro formafactuur	6oE4
probate	;9YT
probeer	?IaI
probeer _ opnieuw	?JaD
probeer het	?IaI
probeer het opnieuw	?JaD
proberen het	@EPW
proceda	fC8D
procede	<dEC
procede _ cobro	@g9=
procede su	Ab=C
procedere	AGl7
procedere _ fermo	JKc=
procedere _ tale	BJb>
procedere a	FJi:
procederá	DK@a
procedimento	=_>L
procedimiento	:8YO
procedimiento _ apremio	GFb>
procedimiento de	GFb>
procedimiento de apremio	GFb>
proces	@IJa
process	IQ?]
prochain	d:IE
prochain _ :	iL<8
prochain _ le	bMO>
prochain contrôle	7DEg
prochain factur	@JaK
prochain prélèvement	iL?8
prochain prélèvement :	cMA=
prochaine	0;]f
prochaine _ :	3LAk
prochaine _ vers	4AGi
prochaine facture	5BfR
prochaine relève	:HIc
procédure	@DAb
producto	BA?c
professional	FCBb
professionnelle	:;=i
profilo	]E;T
profit	E^>J
proforma	"~P"
proforma #	55iT
proforma :	CGaC
proforma _ #	F=n1
proforma _ für	Ie5F
proforma _ la	<f>=
proforma _ non	Jc<I
proforma _ pagar	@cAE
proforma _ válida	Kc>J
proforma aceptada	@6i9
proforma documento	Ma?L
proforma documento non	N_@M
proforma no	Bi3D
proforma no pagar	@cAE
proforma no válida	Kc>J
proforma non	Gg9J
proforma per	=f;=
proforma per la	=f;=
proforma rechnung	6Qc4
proforma sin	Ie<F
proformarechnung	+pP,
program	BbP8
programado	]I:G
programado _ #	]I:G
promedio	G==e
promedio #	I<Ca
promemoria	<B=i
prompt	39k9
pronto	97Hh
pronto pago	39Nc
proof	89bU
propane	DCHa
properti	>>e=
property	CEJa
property :	CIBe
property : #	CICd
property _ :	NG_?
property tax	P9TP
property tax :	NG_?
propietario	Ha:]
propietario _ a	A]=Z
proposta	LI@_
proprietario	SYN.
proprio	B;QX
proprio archivio	E>aB
propriétaire	?V=c
propriétaire :	BCEb
propriété	>CWM
prospetto	CP8^
prossima	A9V]
prossima _ :	6I;l
prossima _ ci	;LNY
prossima _ questa	ALdF
prossima bolletta	9GTW
prossima bolletta questa	ALdF
prossima fattura	;HgD
prossima rata	,JnE
prossima revisione	AGFa
prossima volta	;LNY
prossima volta ci	;LNY
prossimo	[9OF
prossimo _ #	YF>O
prossimo _ :	cLI>
prossimo _ in	ZM>X
prossimo addebito	gKB<
prossimo addebito :	cLI>
prossimo prelievo	gE9<
prossimo trimestre	8JaW
prot	;@Gi
protect	GAEb
protection	EG?b
prova	4ZUF
prova _ pagamento	I@c>
prova _ stampa	I_D=
prova _ va	Aa>K
prova dell'avvenuto	I@c>
prova dell'avvenuto pagamento	I@c>
prova di stampa	I_D=
provid	Z:B]
providencia	FF@a
providencia _ apremio	FF@a
providencia de	FF@a
providencia de apremio	FF@a
provider	dF;A
provinciale	??6m
provincie	?<Bh
provinciebelast	?a?P
provision	12dZ
provision _ #	;F^G
provision _ charg	BD>e
provision insuffisante	0Bo<
provision sur	BG@b
provision versé	PG^=
provision versée	UG^;
provveda	7Gn=
provvede	kF<.
provvedere	4>bK
provvedere entro	MM=c
provvederà	cM>@
provvedimento	1cP=
provvedimento del	;d=?
provveduto	T@IU
provveduto _ pagamento	CEf=
provveduto al	BEh;
provveduto al pagamento	CEf=
proximité	@Jh8
prozesskostenhilfe	LDe;
prueba	=eM9
prueba grati	IFj7
prueba no	A@WT
pruett	aA.[
prämie	c]::
prämie _ #	@FBf
prämie wird	T]?C
prämienverbilligung	ABg:
préautorisé	d5f"
préautorisé :	RCa3
préautorisé : #	hM::
préautorisé _ #	uB21
préautorisé _ votre	dJD?
préautorisé dpa	hJ8=
préautorisé le	iC;9
préautorisé le #	iC;9
précédent	)/gQ
précédent :	-:q5
précédent : zero	<LfA
précédent _ zero	<LfA
précédente	"1sQ
précédente :	JFdC
précédente : #	JFdC
précédente _ #	JFdC
précédente _ de	M?aK
précédente _ est	?MbH
précédente merci	3ImA
précédente nous	?MbH
précédente nous est	?MbH
prélever	jEB&
prélever votre	JIe<
prélevé	r@a"
prélevé :	=Nf<
prélevé _ #	tC;0
prélevé _ le	QM^<
prélevé d'office	aMD>
prélevé en	gLC;
prélevé le	tC;0
prélevé le #	tC;0
prélevé sur	KI^>
prélevée	pCL,
prélevée _ #	_JT6
prélevée en	eH@>
prélevée le	_JT6
prélevée le #	_JT6
prélevée par	hI;B
prélève	iG<6
prélèvement	V=aA
prélèvement #	THa<
prélèvement : non	AGm.
prélèvement _ !	@Le:
prélèvement _ :	dAU5
prélèvement _ c'est	GIb:
prélèvement _ en	EMp0
prélèvement _ et	<FaL
prélèvement _ l'échéance	_A<O
prélèvement _ la	?Mf?
prélèvement _ le	S=n"
prélèvement _ montant	YJj*
prélèvement _ ne	cFD=
prélèvement _ non	6E_N
prélèvement _ novembre	jM:<
prélèvement _ rum	gN;A
prélèvement _ sera	^F8X
prélèvement _ somme	=Me>
prélèvement _ votre	8OjH
prélèvement _ vous	G?f5
prélèvement _ à	?IVU
prélèvement _ été	DKaF
prélèvement a	DKaF
prélèvement a été	DKaF
prélèvement automatique !	@Le:
prélèvement automatique c'est	GIb:
prélèvement automatique et	@HUR
prélèvement automatique ne	eF=B
prélèvement d'échantillon	3>8k
prélèvement de	HK7a
prélèvement de #	<NEe
prélèvement de novembre	jM:<
prélèvement du	3DQa
prélèvement du #	3DQa
prélèvement impossible	6>l2
prélèvement la	=Me>
prélèvement la somme	=Me>
prélèvement le	nA0F
prélèvement le #	~A."
prélèvement mensuel	L=aF
prélèvement rejeté	4:jC
prélèvement rejeté le	6Ap,
prélèvement sepa	{E9"
prélèvement sepa rum	fN=B
prélèvement sur	[EX6
prélèvement suspendu	GMl)
prélèvement à l'échéance	_A<O
présenc	LCBa
présent avis	V:e2
présentation	8KbE
présentation _ cette	@GPX
présentation _ la	DAe@
présentation de	9?^P
présentation de cette	@GPX
présentation de la	DAe@
présente	ML8h
présente _ reste	>MKY
présente facture	^Z6T
présente facture reste	@MGa
présentée _ comptoir	cK>>
présentée au	cK>>
présentée au comptoir	cK>>
prévoyance	J@N[
prévoyance _ défunt	SGX?
prévoyance du	SGX?
prévoyance du défunt	SGX?
prévu	^>4J
prévu _ #	Z?<J
prévu le	T@@P
prévu le #	T@@P
prêt	N=Ea
prórroga	=JFa
próxima	N;aI
próxima _ #	VFd3
próxima _ :	MD;[
próxima _ ;	@MbJ
próxima _ de	;EBf
próxima cuota	2Gi@
próxima cuota #	>Me;
próxima factura	@JS[
próxima junta	6DBk
próximo	a9Y6
próximo _ #	hDB7
próximo _ :	jE+>
próximo _ automático	cK>@
próximo _ se	ODa9
próximo cobro	iB<9
próximo recibo	a@a)
ps	JB9g
pse	b>X3
pu	.:nL
pu _ prélevée	<Kh9
pu _ votre	B@MY
pu prélever	JIe<
pu prélever votre	JIe<
pu être	4Gp:
pu être prélevée	<Kh9
public	S5:e
public library	GDJa
public ou	JN?_
publicado	G=F_
publicité	H;fC
pudimo	.>u0
pudo	9;s5
pudo _ en	>HeD
pudo cargar	@LaL
pudo cargar en	@LaL
pued	@FG]
pueda	KFb8
puede	4NUU
puede _ con	;EUQ
puede _ el	D;WQ
puede _ en	6>dD
puede _ por	GJDa
puede consultar	YG@V
puede pagar	;CKa
puede pagar con	;DZK
puede pagar en	ML9e
puerta	:;>m
puerto	==Ah
pugh	ECFa
puis	4=aO
puis _ la	HGd<
puis envoyez	HGd<
puis envoyez la	HGd<
puissance	E>Ec
pulizia	6;Ao
pullman	5?Gc
pump	<:Ak
pune	@BCd
punti	6<:k
punto	>3Jd
pupil	?BBd
purchas	7>8s
purchase	[@:U
purchase _ #	CGIa
purchase of	BFCd
purchase of #	CGIa
pure	+u59
pure questo	>k?4
purpos	N]S;
purpos only	Sc@;
put	aFFK
put _ bill	EAe9
put _ one	aWD;
put _ wrong	GUZ>
put it	CHCb
put the	[SV8
put the wrong	GUZ>
put this	ZIV9
put this one	aWD;
può	/@ZY
può _ a	MM_>
può _ il	@DWP
può _ l'addebito	CKg6
può _ la	@HSQ
può _ pagato	HKh8
può chiedere la	AJaD
può essere	?F]J
può essere pagato	HKh8
pv	ADAc
pyjama	:KAf
pym	DCCc
páguela	=Go1
páguelo	2Fn?
páguelo en	=IcG
págueno	3Dk8
páguese	CF?e
páguese ante	IJ@c
pénalité	A7cL
pénalité _ retard	C:aM
pénalité de	C9aR
pénalité de retard	C:aM
période _ #	>K@j
période du	JM@c
période du #	JM@c
périscolaire	9k26
póliza :	=F@j
póliza _ #	>@?g
póliza _ de	B_=U
póliza _ el	9^]:
póliza anulada	J[P8
pública	Va:F
público	;ZIN
pünktlich	=GV]
pünktliche	DJa>
pünktliche zahlung	DJa>
q	?DDa
qm	<>Bg
qr	"6Qk
qr _ im	EH6g
qr code	?F3p
qr einzahlungsschein	>FPX
qr rechnung	4@aL
qty	??Ae
qu'une	5?n1
qu'à	@gH6
quadrimestre	KF?c
quale	=<WR
qualora	>>Fa
qualora _ già	?AJ]
qualora avesse	?AH^
qualora avesse già	?AH^
quand	=?N_
quand même	>E^K
quando	5<Ta
quanto	_3]8
quanto dovuto	Z5a5
quartal	K5YM
quartal #	?I>d
quarter	E9<p
quarter #	>MGc
quarter _ #	@LI^
quarterly	@GEa
quash	;q*2
quatorze _ pour	IHe9
quatorze jour	IHe9
quatorze jour pour	IHe9
quatre	E:6h
quay	CEGa
quayside	DAFa
que	SH8e
que _ #	CG9h
que _ a	c?<K
que _ al	b@J=
que _ avez	WaT4
que _ cancelada	XHO>
que _ de	?LaW
que _ el	W=8b
que _ este	^L<[
que _ la	A:YS
que _ ningún	g?B?
que _ no	Da7X
que _ nos	;a=O
que _ pagar	>Hj7
que _ por	eD@B
que _ registrada	fL;E
que _ se	TE<a
que _ sin	D@La
que _ tú	>?aH
que _ usted	?GPZ
que _ vous	_?]7
que abonar	VA>_
que abone	JL:f
que cargaremo	bNEF
que cargaremo en	bNEF
que corre	;JbS
que debe	:F_K
que debe pagar	>Hj7
que deberá	@Eq2
que dejó	cBH6
que depositó	aKBB
que el	0GXh
que ha	CGi7
que hacer	R=RP
que hacer nada	R=RP
que ingresar	ZQ:S
que ingresarla	9IZP
que je	aFAD
que je vous	aGDA
que la	H:UX
que le	]@QB
que lo	A_4Z
que me	DX@Y
que no	,N5k
que no nos	;a>N
que nous	aG8S
que pagar	nE7=
que pagarla	4Ta1
que pagarlo	Ea<P
que pasaremo	mA87
que queda	eM8S
que realizar ningún	aGCF
que sigue	>AQa
que sigue sin	FCc>
que tenía	RIS?
que tiene	hL:D
que vous	KWZ?
que vous avez	WaT4
que ya	Ia=K
que ya no	Ma@@
queda _ abonar	@C>d
queda _ cargo	GZ@X
queda _ efecto	CdO-
queda _ el	C<e>
queda _ por	W<_7
queda anulada	FSY7
queda cerrado	aFa<
queda nada	aC?H
queda nada por	aC?H
queda pendiente	C=h<
queda pendiente el	C<e>
queda por	:<@f
queda por abonar	@C>d
queda sin	BeJ4
queda sin efecto	CdO-
quedamo	@LaB
quedan	I@e@
quedan #	Q@c7
quedan # ¤	4Cm>
quedan _ pagar	>OcM
quedan _ ¤	2BgJ
quedan por	>OcM
quedan por pagar	>OcM
quedará	)9iZ
quedará anulada	JDq-
quede	;Lm2
quedó _ al	OHV:
quel	FLaB
quel giorno	GLb?
quella	(TkM
quella di	9Gg<
quella giusta	;]T=
quello	%RU[
quello di	5E_P
querflöte	?BAe
queri	?FDe
quest'anno	8aMP
quest'anno la	?AaS
questa	_MT/
questa _ :	PD[@
questa _ annulla	CBaK
questa _ ci	aGEA
questa _ la	<@dI
questa _ non	KXT1
questa _ pagata	9IRY
questa _ risulta	MIZ?
questa _ va	;[VD
questa _ è	uI(7
questa bolletta	_RL/
questa bolletta :	PD[@
questa bolletta annulla	CBaK
questa bolletta va	>KaH
questa bolletta è	iG7D
questa fattura	mQ3@
questa fattura non	5]a<
questa fattura risulta	MIZ?
questa fattura è	hP3B
questa rata	VFW1
questa somma	C^J<
questa va	9ISX
questa va pagata	9IRY
questa volta	?J>e
questa è	:=fJ
question	;<@m
question sur	DF>b
questo	NdG>
questo _ :	Q:a8
questo _ non	GYY3
questo _ risultano	W@T:
questo avviso risultano	W@T:
questo bimestre	P@XA
questo bollettino	Sa?>
questo documento	Gk6L
questo foglio	;dM:
questo mese	1CqA
questo sollecito	EId:
questo trimestre	X>T7
qui	^24_
qui _ ce	aH@D
qui _ à	8LGa
qui paie	gF=9
qui reste	8LGa
qui reste à	8LGa
qui sera	i=?5
qui sotto	DLdA
qui vous	a@GD
quien	R<3j
quien no	DC>d
quietanza	f'g"
quietanza #	bBD?
quietanza # giugno	bBD?
quietanza _ giugno	bBD?
quietanzata	~9:"
quietanzato	t25+
quietanze	CCg9
quillamar	ZCU@
quincenal	fG;:
quindi la	CGaI
quindici	CKb<
quindici giorni	CKb<
quintanilla	@@Ee
quiroga	<>Fe
quispe	<:=i
quitt	c=;L
quittance	p/TI
quittance _ loyer	iDJ1
quittance de	]FS:
quittance de loyer	]FS:
quitte	[W:;
quittung	h2Z+
quittung _ #	gG;7
quittung über	b=A;
quoi	DBFa
quot	=I^G
quot _ #	>Kb@
quota #	8W]9
quota # da	?9l5
quota _ #	V=UG
quota _ carico	6JhE
quota _ da	79q1
quota _ di	XL@W
quota _ questo	X>T7
quota _ trattenuta	cI<F
quota a	6IhI
quota a carico	6JhE
quota di	STN@
quota di questo	X>T7
quota fissa	;=<g
quota non	@_J?
quota sindacale	aDN8
quota viene	aEAF
quota è	e>;@
quotation	@j=6
quote _ #	B7[L
quote only	Jn0?
quote part	==[Q
quotient	HaDB
quotient familial	HaDB
qué	8=Oa
qué _ un	>Bh9
qué es	>Bh9
qué es un	>Bh9
québec	=ADf
r	[H.W
r #	=Z/g
r # #	FR:]
r # a	EALd
r :	>MKc
r : #	>MKc
r _ #	AP;c
r _ a	EALd
r _ d	g@V3
r i	g@V3
r i d	g@V3
r ¤	CIJa
r ¤ #	CIJa
ra	NL4^
rabatt	?V_4
rabatt _ ¤	25p=
rabatt zero	25p=
rabatt zero ¤	25p=
raccomandata	CB?f
raccomandata _ r	DEIa
raccomandata a	DEIa
raccomandata a r	DEIa
raccordement	Mc?I
radiator	D>[P
radiologist	EA?d
rag	;;?k
rahmen	TC<Y
rais	;^KH
rais _ error	CeA<
rais a	B@[V
rais in	CeA<
rais in error	CeA<
ramené	6l?3
ramené à	6l?3
ramonage	=;@h
ran	[LU<
randonneur	UFX5
randonneur _ trésorier	UFX5
randonneur le	UFX5
randonneur le trésorier	UFX5
rappel	"FP]
rappel _ #	DE5k
rappel _ le	B;t&
rappel _ vous	;f?;
rappel de	@C8h
rappel est	?>TY
rappeler	@C7h
rappeler votre	BE9d
rapport	0?Wb
rapporto	=<aQ
rata	O<JZ
rata #	H?G^
rata # #	ZGa6
rata # di	aJ<I
rata : #	RL2S
rata _ #	f<S7
rata _ :	;N=g
rata _ da	>Li<
rata _ di	aJ<J
rata _ il	aF0b
rata _ prelevata	aOCE
rata _ viene	?LVQ
rata di	@HTS
rata entro	AMJd
rata entro il	AMJd
rata in	9MfC
rata n	k@=7
rata n #	k@=7
rata non	>KYP
rata non viene	?LVQ
rata scaduta	>LaD
rata unica	@IOX
rate	?RE^
rate #	KB:e
rate :	;CL_
rate : #	@J;f
rate _ #	??Ma
rate _ :	8KcA
rate _ this	ZJP<
rate _ ¤	EJ8i
rate da	EN=c
rate for	AL>g
rate già	JEbB
rate già scadute	JEbB
rate ist	@Ho.
rate notice	<b4G
rate on this	ZJP<
rate pagate	OJX:
rate pagate #	OJX:
rate residue	;fF7
rateale	>G>b
rateizzazione	==dD
raten	X=@V
raten _ gezahlt	aDU/
raten sind	_@P:
raten sind gezahlt	aDU/
raten zu	HL<c
ratenplan	G@I^
ratenzahlung	88[X
rather	8FRW
rather we	JMd<
rauchfangkehrermeister	D@Ab
ravalement	8==o
ravenna	XS?M
rawcliffe	@?8l
ray	6<?o
raymond	A<@b
rd	K@Ba
rd #	?MIc
rd _ #	>KJd
rd part	;NNf
re	9LAh
re :	9@8o
re _ #	;[AR
read	(OQa
read #	CCCb
read :	9>g>
read _ #	4FAo
read _ our	JCCa
read by	GA@e
read by our	JCCa
read date	FJFb
read you	KFaD
read your	Bd?<
ready	.5Fk
ready and	JIf9
real	7ROS
real _ tax	@B@c
real invoice	M_@D
realizado	l^;0
realizado _ #	oC55
realizado el	mCD4
realizado el #	oC55
realizar	aFBC
realizar _ trámite	aGCF
realizar ningún	aGCF
realizar ningún trámite	aGCF
realizó	ECd@
realizó _ pago	ECd@
reason	;:La
rebate	/;nC
rec'd	e?2F
recall	=c?F
recargo	-K[T
recargo _ #	D<Ca
recargo _ apremio	KIAa
recargo _ la	E5p/
recargo _ mora	GT@S
recargo _ principal	J5q5
recargo anulado	M7k:
recargo condonado	Dce/
recargo de	D:8l
recargo de apremio	KIAa
recargo pero	KEa>
recargo pero la	KFa?
recargo por	6YIN
recargo por mora	GT@S
recaudación	??Cf
recd	]?b6
receipt	OG_@
receipt _ be	AKb>
receipt _ bill	<FK^
receipt and	a=X;
receipt of	42S]
receipt of bill	<FK^
receipt will	AKb>
receipt will be	AKb>
receiv	D>Ta
receiv # #	DHFa
receiv # april	aLa5
receiv # dec	?L^H
receiv # may	[LX=
receiv :	:LZQ
receiv : ¤	@Mh8
receiv _ #	EF;l
receiv _ :	BJaI
receiv _ april	aLa5
receiv _ cheque	aGS:
receiv _ dec	?L^H
receiv _ fee	AGBb
receiv _ full	fDV0
receiv _ january	fM>:
receiv _ left	[IZ3
receiv _ may	[LX=
receiv _ payment	4FaH
receiv _ this	aEGB
receiv _ to	?MaD
receiv _ zero	3?q-
receiv _ ¤	:Il5
receiv after	IM<d
receiv by	/EOf
receiv for	[DQ6
receiv for this	aEGB
receiv in	MCk%
receiv in full	fDV0
receiv on	7L^Z
receiv the	eK1Q
receiv this	JLf8
receiv up	?MaD
receiv up to	?MaD
receiv your	E>US
receiv your payment	4FaH
receiv ¤	F>YN
receiv ¤ zero	3?q-
receive	CUd:
receive _ good	HLe:
receive _ payment	JMb?
receive your	DJm5
receive your good	HLe:
receive your payment	JMb?
recepción	[=9^
receptie	aM^8
reception	5:]U
recesso	1EL[
recesso _ ¤	JDaB
recesso anticipato	H@aD
recesso anticipato ¤	JDaB
recett	Eb;F
recett _ par	FaAB
recett annulé	Fd=B
recett annulé par	FaAB
recette	8Hb4
recette _ annulé	Id?J
recette annulé	Ir+E
recette est	Id?J
recette est annulé	Id?J
rechazada	"2|?
rechazada _ #	-CjJ
rechazado	"X}#
rechazado _ el	7aO?
rechazado _ su	7IhE
rechazado el	=Gg7
rechazado en	:JfI
rechazado en su	:JfI
rechazado por	6^Y9
rechazado por el	7aO?
rechazó	9EaL
rechnen _ mit	aLFC
rechnen direkt	eK:B
rechnen direkt mit	dM?E
rechnen wir	EDe2
rechnet	jD=7
rechnung #	"O_L
rechnung # #	%ZWJ
rechnung # vom	DN<a
rechnung :	aC6O
rechnung ?	FEAc
rechnung _ #	6OEc
rechnung _ am	WCY2
rechnung _ an	d2T/
rechnung _ beglichen	2Cr;
rechnung _ bei	aCJ=
rechnung _ bereit	r;-C
rechnung _ bezahlt	aIG=
rechnung _ bitte	CaD>
rechnung _ die	CK^:
rechnung _ direkt	dC;C
rechnung _ durch	/Ji>
rechnung _ es	gG8L
rechnung _ frühere	E:eA
rechnung _ gegenstandslo	;l:@
rechnung _ hinfällig	<c>D
rechnung _ ihrer	HDbD
rechnung _ irrtümlich	Fc@@
rechnung _ jahre	HE>a
rechnung _ nicht	a=RA
rechnung _ noch	FCbF
rechnung _ nur	[CT;
rechnung _ sie	:da"
rechnung _ storniert	0eDH
rechnung _ unsere	E>cE
rechnung _ vom	DN<a
rechnung _ wir	8gP3
rechnung _ zahlen	JCaL
rechnung _ zahlung	:2mH
rechnung _ ¤	IGaD
rechnung an	QD^:
rechnung bereit	]DL>
rechnung bereit beglichen	OD_?
rechnung bitte	>[CZ
rechnung bitte zahlen	JCaL
rechnung des	BGc8
rechnung die	C5k>
rechnung die frühere	E:eA
rechnung erledigt	UJQ<
rechnung ersetzt	@-t6
rechnung ersetzt die	E5j>
rechnung ersetzt unsere	E>cE
rechnung für	=c2_
rechnung geht	b=M2
rechnung geht an	^@N7
rechnung geht direkt	_K@D
rechnung ging	bU><
rechnung hinfällig	Ck64
rechnung in	DDe>
rechnung ist	WYN/
rechnung ist bei	[JO=
rechnung ist bereit	n>1D
rechnung ist gegenstandslo	:k:B
rechnung ist hinfällig	<c>D
rechnung ist noch	FCbG
rechnung können	=aP0
rechnung können sie	=aP0
rechnung nicht	0DmB
rechnung nur	1^aC
rechnung schon	JIa:
rechnung schon bezahlt	PJW?
rechnung selbst	FDb@
rechnung vollständig	Kb=F
rechnung vom	9@?j
rechnung vom #	;BBf
rechnung wartet	<Cc@
rechnung weg	Fc>@
rechnung wurde	[^J+
rechnung wurde am	WCY2
rechnung wurde durch	Dd=G
rechnung wurde storniert	2bFI
rechnung zero	GHaD
rechnung zero ¤	GHaD
rechnung zwei	HE>a
rechnung zwei jahre	HE>a
rechnungen	8;aX
rechnungen _ wir	WGY9
rechnungen sind	=K=i
rechnungsbetrag	c67Z
rechnungsbetrag #	G?Ea
rechnungsbetrag # ¤	K@NW
rechnungsbetrag :	7F8j
rechnungsbetrag : #	7F8j
rechnungsbetrag _ bereit	dJ;D
rechnungsbetrag _ ¤	K@NW
rechnungsbetrag chf	aFa<
rechnungsbetrag chf #	fIg%
rechnungsbetrag wird	aHCG
rechnungsbetrag wurde	SVM7
rechnungsdatum	S9)d
rechnungsdatum #	WB8T
rechnungsdatum :	;D?d
rechnungsdatum : #	;D?d
rechnungsdatum _ #	;D?d
rechnungskopie	6:bK
rechnungskopie _ noch	FHo*
rechnungskopie betrag	EJa=
rechnungskopie original	LLh7
rechnungskorrektur	3s>'
rechnungskorrektur :	=YX<
rechnungsnummer	8<8o
rechnungsstatu	[F[0
rechnungsstatu :	[F[0
rechnungsstorno	7r3,
rechnungszeitraum	?G=e
rechnungszeitraum :	?G=e
rechnungszeitraum : #	?G=e
rechnungszeitraum _ #	?G=e
recht	4*Sg
rechter	B@UU
rechtsanwältin	DBFa
rechtsbehelf	@?ZO
rechtsbehelfsbelehrung	B@Cc
rechtskräftig	CEi8
rechtsschutzversicherung	f@I3
rechtsschutzversicherung _ unsere	aBN7
rechtstreek	~6-'
rechtstreek _ bij	aIB=
rechtstreek _ de	jH7=
rechtstreek _ het	UDV>
rechtstreek _ ons	pA1:
rechtstreek _ uw	j><;
rechtstreek aan	fEF6
rechtstreek aan de	jH7=
rechtstreek aan ons	iG6@
rechtstreek bij	cB?C
rechtstreek bij uw	cB?C
rechtstreek gedeclareerd	aIB=
rechtstreek gedeclareerd bij	aIB=
rechtstreek met	cDA?
rechtstreek u	aK=K
rechtstreek van	d??B
recibamo	BHd;
recibe	LC:f
recibida	BX<g
recibida #	:H<g
recibida _ señal	UGP<
recibida la señal	UGP<
recibida no	@aDG
recibido	Z1TF
recibido #	_H2]
recibido :	?Nf<
recibido : #	?Nf<
recibido _ #	]=MD
recibido _ pago	V<WC
recibido _ ¤	4E]W
recibido el	M<WM
recibido el #	SH7U
recibido el pago	P@RM
recibido su	S?EV
recibido su pago	W@Z<
recibido zero	8Hk<
recibido zero ¤	8Hk<
recibido íntegramente	VET;
recibimo _ pago	iM7H
recibimo su pago	iM7H
recibir	:@Bg
recibirá	6Yg-
recibo #	E5Cc
recibo :	[3NI
recibo : #	b@R8
recibo _ #	[4RG
recibo _ a	X?IW
recibo _ al	5Mm=
recibo _ alquiler	GF@]
recibo _ cargará	eK=M
recibo _ de	Kb9Y
recibo _ domiciliado	7BdK
recibo _ el	X9RL
recibo _ en	hN8K
recibo _ favor	DaE=
recibo _ la	BCgC
recibo _ no	VDa,
recibo _ pasará	RJ=W
recibo _ por	2eLK
recibo _ se	>Pb@
recibo _ su	d>EH
recibo _ y	D@aE
recibo _ ¤	4<t1
recibo a	]AK>
recibo a su	]AL>
recibo anterior	>MWX
recibo anula	D@aE
recibo anula y	D@aE
recibo anulado	Ic=K
recibo anulado por	Ic=K
recibo bancario	[JW-
recibo dado	Gm87
recibo dado de	Gm87
recibo de	?P%p
recibo de su	WJ;[
recibo del	Q?[F
recibo devuelto	="w8
recibo devuelto #	FAi5
recibo devuelto el	aHJ>
recibo devuelto por	@@_K
recibo domiciliado	Z@Y0
recibo domiciliado :	DHb9
recibo domiciliado en	aNAK
recibo emitido	Fd<?
recibo emitido por	Fd<?
recibo en	TGX5
recibo fue	Oa<@
recibo girado	fK;A
recibo girado a	fK;A
recibo impagado	EG:e
recibo lo	gG>9
recibo no	43aa
recibo no domiciliado	7BdK
recibo no se	FBaE
recibo pendient	j3I&
recibo pendiente	?;TU
recibo pendiente de	A@NZ
recibo por	XU=Q
recibo por el	S<JX
recibo por favor	DaE=
recibo por su	aLDA
recibo que	XV8[
recibo rellene	CHbD
recibo se cargará	eK=M
recibo se pasará	RJ=W
recibo sin	CaO?
recibo y	CFv&
recibí	x9?/
recibí _ efectivo	eI?;
recibí conforme	gB2B
recibí en	lD:2
recibí en efectivo	eI?;
reckon	EEDa
reclaim	=Lf=
reclama	?WXG
reclamación _ deuda	=5]J
reclamación de	5XSI
reclamación de deuda	=5]J
reclamación no	ABf:
reclamado	CD=e
reclamar	8QZB
reclamar _ importe	@UW9
reclamar este	@UW9
reclamar este importe	@UW9
reclame	9He?
reclami	DI6j
reclami :	HM?a
reclamo	84Ub
reclamo _ #	<:aU
reclamo _ sospende	IHi4
reclamo non	IHi4
reclamo non sospende	IHi4
recoger	DDf8
recoger el	HD_;
recogida	;6Jd
recommandé	BA@a
reconduction	eBB?
reconduit	MF:^
reconexión	>E;h
reconexión :	@E>d
reconexión : ¤	DF?b
reconexión _ ¤	CF;f
reconnaissance	><L[
reconnection	CGCb
reconocida	ZER@
record	DcKB
record _ #	?b<M
record _ stub	G@k3
record for	IBDa
record only	Xa9?
record return	G@k3
record return stub	G@k3
recordamo	OJ?Z
recordatorio	8>^G
recordatorio de	9@f>
recour	FFDa
recouvrement :	GIBa
recouvrement : #	GIBa
recouvrement _ #	FIBa
recouvrement _ cette	FZT=
recouvrement _ clôturé	WBX7
recouvrement _ lsv	_BT2
recouvrement de	FZT=
recouvrement de cette	FZT=
recouvrement direct	_BT2
recouvrement direct lsv	_BT2
recouvrement est	bE=B
recover	o7S&
recover _ payroll	lG=0
recover _ pension	V?Z@
recover _ your	eH@=
recover from	a=S8
recover from pension	V?Z@
recover from your	eH@=
recover this	CFb?
recover via	hH@6
recover via payroll	hH@6
recoveri	B?Da
recovery	@BAd
rectificativa	.h[%
rectificativa :	HDe;
rectificativa _ #	;m5G
rectificativa _ a	EFj:
rectificativa _ anulación	Li7J
rectificativa _ la	9O];
rectificativa por	:q5<
rectificativa por anulación	Li7J
rectificativa r	;m5G
rectificativa r #	;m5G
rectificativa total	EFh:
rectificativa total a	EFh:
rectificative	=Bo/
rectificative _ à	FLl4
rectificative à	CIa?
recuerde _ la	CEaF
recupero	1_CR
recupero crediti	<6SZ
recupero ticket	<a;I
recurr	^GV8
recurr _ payment	LN_=
recurr card	LN_=
recurr card payment	LN_=
recurrente	d5N&
recurrente _ :	D:c5
recurrente _ su	kH4G
recurrente a	|A"=
recurrente a su	kH4G
recurrente activo	cI<@
recurso	7XWF
recurso :	A_L9
recurso : se	A_L9
recurso _ la	E<f=
recurso _ se	?aP5
recurso _ suspende	KHaA
recurso desestimado	KAe8
recurso no	KHaA
recurso no suspende	KHaA
red	GH=e
reddito	LLe;
reden	66aM
redenen	HFe?
redevance	V<>^
reduc	EHj:
reduc _ of	KNDa
reduc by	JJh9
reducción	49Id
reducción _ #	8>Cd
reed	a4W,
reed _ voorschotten	+Gn7
reed _ ¤	ABh4
reed betaald	F;f%
reed betaald ¤	ABh4
reed betaalde	3Li?
reed betaalde voorschotten	3Li?
reed voldaan	mC1C
reembolsará	<Ln3
reembolso	J8bA
reembolso :	4JiB
reembolso _ #	-@t7
reembolso _ su	CKd@
reembolso a	ELaB
reembolso a su	ELaB
reembolso de	CHe7
reemplaza	<8Fa
reemplaza la	<8Fa
reemplazado	7NZ5
reemplazado por	7NZ5
ref	m29E
ref #	a;IE
ref # #	%BB|
ref :	9FAi
ref : #	@MHb
ref _ #	[97V
ref mandato	kD=5
refaite	Aa?U
refer	6Eh@
refer _ payer	9HcE
refer to	7Ej<
refer to payer	9HcE
reference	7?9p
reference _ #	;FDf
referencia	H:Ge
referencia #	GMAb
referencia # #	GMAb
referencia _ #	CJAg
referencia de	aCJ?
referr	eB9<
referto	;BaQ
refund	C]Y:
refund _ amount	aEJ?
refund _ full	?dA>
refund _ your	c?@I
refund _ zero	;#wI
refund in	?dA>
refund in full	?dA>
refund this	cDAF
refund this amount	cDAF
refund to	Xa1:
refund to your	e=>H
refund you	>Eq0
refund ¤	;#wI
refund ¤ zero	;#wI
refundable	BE=g
refus	"&~6
refus _ #	=EaJ
refus _ direct	@LOX
refus _ pay	6Kl7
refus _ the	<1o?
refus _ your	AOe<
refus and	J2j@
refus and the	J2j@
refus by	AOe<
refus by your	AOe<
refus our	DIi9
refuse	7<Tg
refusé	%%x>
refusé _ la	;E[S
refusé _ prise	AKaD
refusé la	7KeP
refusé la prise	AKaD
refusée	"#~>
refusée _ #	.6gD
refusée _ l'urssaf	DFa@
refusée _ la	=?j3
refusée _ votre	6FTa
refusée le	.6gD
refusée le #	.6gD
refusée par	,.fP
refusée par l'urssaf	DFa@
refusée par votre	6FTa
reg	=AEj
regalo	cQO,
regant	GADa
regard	:9Ag
regatta	JYT>
regatta _ not	JYT>
regatta did	JYT>
regatta did not	JYT>
regel	9GGc
regel het	HLb=
regel het in	HLb=
regelen	bK=F
regelt	h>6E
regelt dit	bHB=
region	@E@b
regional	?A<f
regionale _ la	[KY:
regione	[>:a
register	2<6t
registra	CD;d
registrada	gL:C
registrata	d3V4
registrata _ scaduta	<IbE
registrata è	<IbE
registrata è scaduta	<IbE
registrati	HFb?
registratie	?d6S
registration	PS1W
registration _ #	?<Ef
registration _ on	<DJg
registration fee	d^:1
registration renewal	C>E_
registrato	BkE3
registrato :	EKg8
registrazione	Je?A
reglamento	;@?h
regler	^4m)
regler _ le	k827
rego	?@@h
rego #	EGJa
regola	V-b3
regolamento	GH>b
regolare	e3e.
regularización	G:]K
regularización _ de	XIO@
regularización es	XIO@
regularización es de	XIO@
regularizar	JJe9
regularizar su	JJe9
rehearsal	=GHd
rehm	h=6A
reichen	<FdD
reichen sie	7GbI
reichen wir	XLX?
reicht	J=WQ
reicht nicht	;Dh<
rein	;9d?
rein netto	;9d?
reisbureau	eC@8
reisebüro	dHI7
reisebüro hat	dHI7
reissu	?a_4
reizen	P[M>
reizen _ reken	QKZ@
reizen op	QKZ@
reizen op reken	QKZ@
reject	37m=
rejet	;Q^E
rejet _ prélèvement	@Bh3
rejet de	9Cn1
rejet de prélèvement	:Bl2
rejeté	"<qL
rejeté _ #	1Al@
rejeté _ votre	9Hr+
rejeté le	1Al@
rejeté le #	1Al@
rejeté par	6FbQ
rejeté par votre	9Hr+
rejetée	<1q2
reken	eKT/
reken :	LJ]?
reken : ¤	LJ]?
reken _ #	EW.a
reken _ :	>AUW
reken _ betaald	]LM:
reken _ bij	gJ28
reken _ de	[5GK
reken _ helemaal	gD:<
reken _ hoeft	5gGG
reken _ je	[DV-
reken _ naar	Z@R<
reken _ niet	5]Y8
reken _ op	DHaB
reken _ per	=^JK
reken _ te	5Bp3
reken _ van	i@?6
reken _ vereffend	cC=@
reken _ ¤	LJ]?
reken af te	;Jg?
reken afgeschreven	iM=B
reken afschrijven	-Ii]
reken al	iK>8
reken al betaald	_LJ;
reken bij	[L>Z
reken deze	=[SD
reken en	=3aW
reken gaat	a@Q:
reken gaat naar	Z@R<
reken geboekt	bJG>
reken gebracht	^Y<2
reken gehaald	gJA;
reken ik	Df;;
reken ik niet	Df;;
reken is	_L:O
reken is helemaal	gD:<
reken is niet	:Bg>
reken is per	=^JK
reken is vereffend	cC=@
reken maar	Ff5B
reken niet	&4y"
reken staat	^L?M
reken te	BGi5
reken u	9gJN
reken u hoeft	9gJN
reken van #	A_=M
reken van de	W5IM
reken van je	hF=5
reken werkgever	Y=S<
reken worden	D;e:
reken zelf	GFaC
rekenen	W;DZ
rekenen _ de	MO@_
rekenen vanaf	MO@_
rekenen vanaf de	MO@_
rekeningen	X8a1
rekeninghouder	66o7
rekeningnummer	?EUU
rekent	Bk<-
relance	-Ng:
relance :	F]9V
relance _ #	DA?d
releas	9:dK
releas on	D<f8
release	<FZK
release the	@Ic<
relevé	8OLa
relevé _ #	CKIb
relevé _ carte	C?7f
relevé _ compteur	BA9i
relevé _ votre	9=n;
relevé de	4QSa
relevé de carte	C?7f
relevé de votre	9=n;
relevé du	=C?j
relevé du #	CKIb
relevé du compteur	DEAb
relevé réel	@B@d
rellenar	DGg6
rellenar _ el	GG_@
rellenar _ entregar	ILc;
rellenar por	GG_@
rellenar por el	GG_@
rellenar y	HLd;
rellenar y entregar	ILc;
rellene	AHh<
rellene _ impreso	CHbD
relève	7DBh
remain	8Fr<
remain _ #	J@?d
remain _ is	IMb7
remain _ property	@AMW
remain _ to	GMi8
remain _ until	JI@^
remain _ your	DIaG
remain _ ¤	>1n%
remain balance	:2l<
remain balance is	IMb7
remain balance ¤	>0m'
remain from	DIaG
remain from your	DIaG
remain on	:Je@
remain ours	JI@^
remain ours until	JI@^
remain outstand	=Ef9
remain payable	?=s0
remain responsible	INb?
remain ¤	L@Aa
remain ¤ #	L@Aa
remainder	74lD
remainder _ #	FLf:
remainder ¤	FLf:
remainder ¤ #	FLf:
remblokken	?BCa
remblokken voor	?BCa
rembour	G7p*
rembourse	:EVV
remboursement	L9UP
remboursement de	=MM[
rembourser	/jG)
remboursera	-Jz5
remboursera _ partie	FLaF
remboursera ensuite	HNd:
remboursera sur	=LdJ
remboursera une	FLaF
remboursera une partie	FLaF
rembourseron	BFf;
rembourson	KJc<
remboursé	6Wu%
remboursé par	DBe<
remboursée	>Dh?
remboursée par	>Dh?
reme	aGW7
remedio	7A6m
remedio :	BH@a
remettre	W@FS
remettre _ livreur	^BS6
remettre au livreur	^BS6
remgeld	&1t4
remgeld _ laste	CKd;
remgeld ten	CKd;
remgeld ten laste	CKd;
remi	Hc7P
remi en	<_;S
remi à	]AO;
remind	HJCa
reminder	(3Hd
reminder _ #	D@<e
reminder notice	LI=a
remise	*eOG
remise #	AaK5
remise # %	AaK5
remise _ %	AaK5
remise _ accordée	7q17
remise _ de	FaA?
remise _ sur	H:i9
remise _ totale	L_>C
remise gracieuse	AZ[-
remise gracieuse accordée	Ed=?
remise gracieuse totale	L_>C
remise totale	9m57
remise totale accordée	:h8?
remise totale de	I_D?
remit _ #	>GJa
remit by	@GUR
remitt	/mF.
remittance	S:@Y
remov	,wI5
remov from	=f6J
removal	B=Ad
remplace	@.{6
remplace _ du	M?aF
remplace _ facture	H8lC
remplace _ précédente	A;j7
remplace celui	K>aH
remplace la	A2w7
remplace la facture	H8lC
remplace la précédente	A;j7
remplacement	:<Ak
remplacé	6dY8
remplacé _ celui	Ge<?
remplacé par	8]a4
remplacé par celui	Ge<?
remplacée	<s74
remplacée _ la	>r84
remplacée par	<s74
remplacée par la	>r84
remplissez	MJc=
remplissez _ formulaire	MJc=
remplissez le	MJc=
remplissez le formulaire	MJc=
rend	=F^N
render	Aa=Q
rendez	Q:VS
rendez _ annulé	LBe?
rendez _ non	I@j5
rendez vous	Q:VS
rendez vous annulé	LBe?
rendez vous non	I@j5
rendre	?<=h
rendu	bM2F
rendu #	eGA<
rendu _ le	;BIi
rendu exécutoire	?CIf
rendu exécutoire le	@FKd
renew	gG?B
renew _ #	cIN<
renew _ and	bOJ@
renew on	fKO9
renew on #	^KP@
renewal _ void	@?d=
renewal is	@?d=
renewal is void	@?d=
renewal notice	>^<K
renonce	?f;>
renoncer	KBb>
renoncer au	KBb>
renonciation	KWP@
renonçon	.nP%
renonçon _ cette	Cd;?
renonçon _ frai	J^M<
renonçon _ recouvrement	G_>E
renonçon au	?i98
renonçon au recouvrement	G_>E
renonçon aux	IaK;
renonçon aux frai	J^M<
renonçon à	4m8<
renonçon à cette	Cd;?
renouvellement	eNC<
renovación	eEa.
renovación _ #	jIC6
renovado	JK=_
rent	G9Pa
rent #	ALBa
rent _ #	:K:m
rent _ :	6M8o
rent _ april	8Lj7
rent _ be	>OaM
rent _ may	bIN;
rent _ the	>JZO
rent _ this	[LR:
rent _ ¤	HL=b
rent account	AKBa
rent charg	;N<i
rent demand	EF@a
rent due	@L>i
rent for	[FX<
rent for april	8Lj7
rent for may	bIN;
rent for the	DMDa
rent for this	[LR:
rent is	RK5f
rent ¤	BL?f
rent ¤ #	BL?f
renta	,XAb
renta #	F0Gf
renta de	Fa@I
renta del	>KEd
rental	Z?BP
rental #	:MAh
rental _ :	=M<g
rental _ be	bNCB
rental will	bNCB
rental will be	bNCB
rente	]8,a
rente einbehalten	dDA<
rentrée	:AZT
renueva	gKA@
renuncia	?a>X
renuncia a	?a>X
renunciamo	>k95
renunciamo a	Ef=9
renvoyer	GIaB
renvoyez	>BaS
renvoyez _ mandat	BIe9
renvoyez le mandat	BIe9
reopen	DMd;
rep	;ECg
repa	<<<n
repa _ #	DE=i
repa annulé	GDk4
repair	[7FT
repairer	^GK<
repairer direct	^GK<
reparación	aDJC
reparación _ de	7=[Z
reparación _ garantía	^QL/
reparación en	^QL/
reparación en garantía	^QL/
reparación fuera	@HaA
reparación fuera de	@HaA
reparatie	VNS?
reparatur	[O@W
repartidor	j;>0
repayment	EE?e
replac	0Qq2
replac _ #	>8hC
replac _ earlier	ICaD
replac _ invoice	@Kd.
replac _ one	J@aF
replac by	:t>0
replac by invoice	Hm.:
replac invoice	?4o3
replac invoice #	G:dB
replac our	E@e<
replac the	I=dB
replac the one	J@aF
replace	??<h
replace _ ¤	EF<d
replacement	8Y/h
replacement :	DC9g
replacement : ¤	FC:g
replacement _ ¤	AA6k
replacement cost	CHAb
reply	AB;h
report	5;Ie
report _ #	HLAb
report _ solde	FHd=
report and	GH<d
report du	FHd=
report du solde	FHd=
reporté	a9:Z
reporté sur	gC?9
reposición	=S:e
reposición _ el	JL>b
reposición en	FY?V
representación	@>=c
representation	CLa>
reprint	;<l6
reprise	:A;f
reprise des	BLMa
représenté	aE7V
représenté _ #	gK9C
représenté le	gK9C
représenté le #	gK9C
requerimiento	+NLZ
requerimiento _ pago	8QYH
requerimiento de	8QYH
requerimiento de pago	8QYH
request	C?l>
request _ a	JFc;
request _ payment	WJU0
request for	RC_>
request for payment	WJU0
request premium	L_H<
requiere	Ld2T
requiere pago	9jBC
requir	_P/a
requir to	BOJa
reserva	3IVY
reservar	R<^2
reserve	FGBa
reservefond	B<Bg
reserver	1TaU
reserviert	ACaM
resi	?:aa
residencia	U@LN
residencial	DEGa
resident	/TXL
residente	8<T_
residente :	<IaL
residentie	>BFe
residue	;fF7
residuo	a"l-
residuo #	"0}'
residuo # ¤	77p1
residuo :	_5a/
residuo _ #	">~2
residuo _ versare	aJC@
residuo _ zero	~C"A
residuo _ ¤	a(g&
residuo da	aJC@
residuo da versare	aJC@
residuo zero	w0(:
residuo zero ¤	p2/@
residuo ¤	b>T0
residuo ¤ #	"A~4
residuo ¤ zero	~C"A
resign	>VSQ
resign _ #	FWX>
reso	BE=f
resolución	:_2b
resolución _ #	BfA<
respect	97Ya
respinta	<2r3
respinto	"-~H
respinto _ banca	1EQf
respinto _ sua	AKaE
respinto dalla	"Cka
respinto dalla banca	1EQf
respinto dalla sua	AKaE
respinto il	;Hr.
respinto l'addebito	]H7a
respinto la	F?aC
responsabile	??>e
responsabile del	CECa
responsable	O>5e
responsibility	N7VN
responsibility :	5Gm6
responsibility : ¤	5Gm6
responsibility _ zero	kB2B
responsibility _ ¤	5Gm6
responsibility ¤	a?H<
responsibility ¤ zero	kB2B
responsible	@?]R
responsible _ the	B@i7
responsible for	@?eC
responsible for the	B@i7
rest	;2t=
rest #	%Br9
rest # ¤	7Li<
rest :	9MVX
rest : #	9MWU
rest _ #	%BeT
rest _ oplever	?KaB
rest _ sie	?Ng<
rest _ voor	=IdC
rest _ ¤	7Li<
rest bij	?KaB
rest bij oplever	?KaB
rest is	DJbA
rest ist	;KPW
rest komt	<Ak7
rest on	PM^0
rest zahlbar	@Jn2
rest zero	nE,H
rest ¤	a?P>
rest ¤ #	-@nB
resta	I"bL
resta #	"C~'
resta :	4HQ]
resta : #	8Km8
resta _ #	%Dz1
resta _ a	@Jg8
resta _ pagar	:DUT
resta _ pagare	?/aP
resta _ saldare	GJ@b
resta _ suo	<Jj:
resta a	6GGa
resta a suo	<Jj:
resta da	<.N^
resta da pagare	?/aP
resta da saldare	GJ@b
resta dovuto	E:gA
resta la	4Mk<
resta por	3BbH
resta por pagar	:DUT
resta sospesa	<HNX
resta zero	~I":
resta zero ¤	aL<K
resta ¤	XGa/
resta ¤ #	0Gs1
restado	?Di6
restamo	bAN:
restamo _ la	bAN:
restamo de	bAN:
restamo de la	bAN:
restano	(.~6
restano #	0Eq7
restano # euro	BJb>
restano # ¤	@NaG
restano _ #	<4v2
restano _ a	AJaG
restano _ euro	BJb>
restano _ pagare	BIbD
restano _ ¤	@NaG
restano da	=FWU
restano da pagare	BIbD
restano dovute	JCb?
restano ¤	=5s4
restano ¤ #	=5s4
restant _ #	*5v6
restant _ :	T8a-
restant _ aanbetal	[@S=
restant _ payer	JDAa
restant _ u	?NdG
restant _ zero	~/%-
restant due	H>l7
restant dû	V=FX
restant dû :	V@Z0
restant na	[@S=
restant na aanbetal	[@S=
restant van	=Ej5
restant ¤	K3e5
restant ¤ #	*5v6
restant ¤ zero	pG.E
restant à	JDAa
restant à payer	JDAa
restante	5:aF
restante _ #	69YL
restare	GGc=
restauration	AAEb
restauration scolaire	ECGa
restbedrag	AYa>
restbetrag	aGX6
restbetrag #	(;t<
restbetrag # ¤	*Fp@
restbetrag :	a7X,
restbetrag : #	08o5
restbetrag : keiner	g>89
restbetrag _ #	+Xj3
restbetrag _ anzahlung	ZAT9
restbetrag _ keiner	g>89
restbetrag _ ¤	[AO<
restbetrag bis	IFd<
restbetrag nach	Z>V5
restbetrag nach anzahlung	ZAT9
restbetrag von	?]LD
restbetrag von #	?]LD
restbetrag zero	uD(?
restbetrag zero ¤	pE+F
reste	M4YP
reste #	(Bs?
reste # ¤	,CmD
reste _ #	,<iK
reste _ :	XZN>
reste _ charge	@EYS
reste _ par	;H^J
reste _ régler	3CNZ
reste _ verser	BLa@
reste _ votre	YE>W
reste _ zero	pE29
reste _ ¤	YBW?
reste due	3*oB
reste dû #	.>lF
reste dû :	XZN>
reste dû par	DLe=
reste dû zero	pE29
reste exigible	J>e>
reste zero	qI/5
reste zero ¤	qI/5
reste à charge	@EYS
reste à régler	3CNZ
reste à verser	BLa@
reste à votre	YE>W
resteert	G;XQ
resteert _ #	*@x9
resteert ¤	S>X8
resteert ¤ #	*@x9
restent	'7t@
restent _ votre	<Oj7
restent dus	@:bJ
restent à	<Jm4
restent à votre	<Oj7
restentgelt	A>]I
restentgelt bis	A>]I
rester	<IXS
rester à	=J]L
restera	=N_Q
resterende	4]VB
resterende schuld	C^T:
resterende termijnen	B]Q:
restforderung	;<o-
restituiamo	CMaK
restituiamo _ deposito	CMaK
restituiamo il	CMaK
restituiamo il deposito	CMaK
restituire firmato	AIcC
restituito	:gB9
restitutie	CJh6
restituzione	BIk6
restituzione del	BIk6
restituée	:h;0
restlaufzeit	B?WS
restlichen #	GMl3
restlichen # ¤	GMl3
restlichen _ ¤	GMl3
restmüll	GFMa
restmüll #	GFMa
restmüll # l	GFMa
restmüll _ l	GFMa
resto	I3m<
resto #	a>UB
resto # ¤	4@cN
resto _ #	^D9M
resto _ a	@MbB
resto _ precio	UGP<
resto _ ¤	M@XJ
resto a	,@mD
resto al	;HRX
resto de	6EcN
resto del	TFT:
resto del precio	UGP<
resto lo	@NZN
resto zero	qA-8
resto è	@CeB
resto è a	ANbC
restock	GAe;
restock charge	GAe;
restschuld	Ra6I
restschuld _ dieser	Y=<V
restschuld nach	Y=<V
restschuld nach dieser	Y=<V
restzahlung	C>U[
resté	::l;
resté impayé	HCc<
restée	GDe9
restée impayée	KG^@
resuelve	DIb?
result	@B>e
resultado	g-=D
resultado _ ingresar	3Ks/
resultado a	h-C"
resultado a ingresar	3Ks/
resultante	R?]3
resultante _ la	R?]3
resultante de	R?]3
resultante de la	R?]3
resumen	FA8a
retain	?:j<
retain _ invoice	DAaD
retain this	@<g>
retain this invoice	DAaD
retainer	P8d<
retainer _ #	[E@R
retainer exhaust	3Jv+
retard	1NLa
retard :	GK0n
retard : #	GL1m
retard _ #	@GBd
retard de #	DJaD
retenido	l@:7
retenido _ la	cED>
retenido _ su	cF??
retenido de	gC@:
retenido de la	cED>
retenu	u<A(
retenu _ la	aH@D
retenu _ le	eG;>
retenu _ sur	_LJ?
retenu _ votre	_BU3
retenu sur	n>G/
retenu sur le	eG;>
retenu sur votre	_BU3
retenue	n:K/
retenue _ la	aJQ=
retenue _ salaire	WEY5
retenue _ votre	YIS;
retenue sur	r9F(
retenue sur salaire	WEY5
retenue sur votre	YIS;
retiene	g>F:
retiene _ su	a@O6
retiene de	h>H2
retiene de su	a@O6
retira	Cc9G
retirada	@b<G
retirada de	EB@b
retirado	6p+8
retirado esta	;dC?
retiramo	8t3'
retiramo _ factura	DgA7
retiramo esta	DgA7
retiramo esta factura	DgA7
retiro	GDGa
retiron	<u,1
retiré	6o*?
retirée	Kj/8
retour	>6hH
retour # #	?CCb
retour _ #	:C;i
retoure	:bDa
retourner	EEk8
retourniert	9>Fc
retourné	8<r+
retourné _ provision	A?i7
retourné sans	BAe:
retourné sans provision	BAe:
retrait	k4K9
retrait _ #	kE>7
retrait _ le	eC?<
retrait de	oH:0
retrait de #	oH:0
retrait préautorisé	m;R)
retrait préautorisé le	eC?<
retributie	ABCf
retro	;DP^
retta	IdX2
retta _ #	AEHa
retta _ nido	PCV@
retta del	PCV@
retta del nido	PCV@
retta gennaio	2AHo
retta massima	H?f;
rettifica	=Eh:
rettificata	/kH1
return	)9Rf
return _ #	5ER^
return _ fee	AMj7
return _ to	@KcC
return _ with	B?]I
return _ you	KKb=
return _ your	@F;g
return _ ¤	@GQT
return and	G@YO
return it with	HKi4
return nsf	@Gm0
return payment	<J^I
return payment fee	BMl3
return stub	E?RT
return stub with	E?RT
return this	EGaD
return to you	KKb=
return unpaid	/Gt5
return unpaid #	@Lc?
return with	HJ7h
return with your	JL8g
reus	AJMb
reus #	AJMb
reus # #	AJMb
reus _ #	AJMb
rev	CDFb
revenu	6:iD
revenu impayé	;Ek6
revenue	253r
revers	"zf"
revers #	9u1,
revers # #	?k=5
revers _ #	?k=5
revers _ full	8i6?
revers in	8i6?
revers in full	8i6?
revers see	Ih<;
reversal	1u/-
reverse	5@a[
revient	4Ck:
review	:_HP
revis	3Tc8
revis bill	5/iG
revisione	AGFa
revisión	+b4X
revoca	8Dl6
revoca _ mandato	>Ge;
revoca del	>Ge;
revoca del mandato	>Ge;
revoca della	BJc@
revocare	?Ji9
revocata	#mu"
revocato	"]o9
revocato _ #	:GV^
revocato il	:GV^
revocato il #	:GV^
reward	1:7r
rezeption	hKA6
reçu :	]=NA
reçu : #	[@MF
reçu _ #	N9?a
reçu _ :	:aa3
reçu _ jour	gHB7
reçu _ la	<HYO
reçu _ le	?GaH
reçu _ mme	PLW?
reçu _ paiement	MGb7
reçu _ règlement	hEE&
reçu _ sera	@COU
reçu _ somme	]JG>
reçu _ titre	BcB=
reçu _ ¤	6Fp4
reçu aprè	<Ej6
reçu aprè le	@GcA
reçu au	BcB=
reçu au titre	BcB=
reçu ce	gHB7
reçu ce jour	gHB7
reçu de	?JU_
reçu de mme	PLW?
reçu en	rA39
reçu la	];P/
reçu la somme	]JG>
reçu le	L>:d
reçu le #	E?7g
reçu le paiement	[IL;
reçu merci	3=VY
reçu votre règlement	YJW&
reçu vous	WD[<
reçu zero	7Ek>
reçu zero ¤	7Ek>
reçu à	2BAg
reçue	R@WG
reçue dans	>BaF
rg	9WTO
rg #	9WTO
rhône	Z;AN
rhône énergie	<@?f
ri	Q=c1
ri _ insoluta	?Ie;
ri ba	R=c-
ri ba insoluta	?Ie;
rib	6;p8
ribera	S?=a
ricalcolo	:?k7
riceve	6CdS
riceve un	IEaB
riceverà	Ff:F
riceverà _ nuova	Gf;A
riceverà una	Fd:L
riceverà una nuova	Gf;A
ricevimento	9CdH
ricevimento _ presente	LN;b
ricevimento del	;Eh<
ricevimento della	IL7f
ricevimento della presente	LN;b
ricevuta	F@f@
ricevuta _ #	2;]O
ricevuta _ erogazione	@g99
ricevuta _ il	>Hc<
ricevuta _ versamento	>?i8
ricevuta bancaria	KJi4
ricevuta del	>Ff;
ricevuta di	,]j"
ricevuta di erogazione	@g99
ricevuta di versamento	D?c>
ricevuta saldo	6Eo;
ricevute	E]N?
ricevute _ il	E]N?
ricevuti	k<>6
ricevuto	a6KC
ricevuto #	@MPW
ricevuto _ #	>H^R
ricevuto _ di	SGX=
ricevuto _ suo	jH;;
ricevuto grazie	{K+,
ricevuto il #	@HZU
ricevuto il suo	jH;;
ricezione	9Mf=
richiamo	8<Fg
richiede	aN9>
richiedere	@If?
richiedere l'addebito	DLaB
richiesta	'_VF
richiesta _ pagamento	?YV,
richiesta di	<U].
richiesta di pagamento	?YV,
richiesta è	7h7K
richiesto	LaM.
richiesto alcun	AaDG
riconosciuta	@WVD
riconosciuto	7;gB
riconsegna	=J_M
ricordi	FIbE
ricordiamo	?DHa
ricordiamo _ il	GMa@
ricordiamo che il	GMa@
ricordo	=fB6
ricorrente	cDH4
ricorso	5aR<
ricorso _ dal	CTa<
ricorso _ la	I^H;
ricorso _ prefetto	G:NY
ricorso _ sospende	JFaC
ricorso accolto	Fn/?
ricorso al	H@[J
ricorso al prefetto	H@[J
ricorso non	JFaC
ricorso non sospende	JFaC
ricorso respinto	G:j4
ricovero	=IaJ
rid	r*k"
rid _ attivo	;Kj5
rid _ valuta	aF@A
rid attivo	jD67
rid autorizzato	aHBA
rid bancario	hD,?
rid non	;Kj5
rid non attivo	;Kj5
ridge	??Be
ridotta	C2Qa
ridotta _ #	H>LX
riduzione	;9dJ
riduzione del	=@l5
rien	~X"-
rien _ cette	;i@B
rien _ la	eI;G
rien _ le	<aDR
rien _ payer	iJ48
rien _ régler	sF->
rien _ verser	a_-3
rien _ vous	YS>:
rien ne	YP0Z
rien ne vous	YS>:
rien pour	8m>8
rien pour cette	;i@B
rien pour le	DaG=
rien verser	_U86
rien à	~J"1
rien à la	eI;G
rien à payer	iJ48
rien à régler	sF->
rien à verser	a_-3
rientra	BcC:
riepilogo	aL@N
riesgo	9=RZ
rifiutata	(7r6
rifiutato	"?}=
rifiuti	V?LN
rifiuti #	aFS=
rifiuti # :	]HT9
rifiuti _ :	]HT9
right	P3]K
right one	H:e>
right to	=AN[
rijden	??=e
rilasciata	VFU7
rilevata	<GJg
rilevato	H9:g
rimandato	ELc?
rimandato _ l'addebito	ELc?
rimandato indietro	ELc?
rimandato indietro l'addebito	ELc?
rimangono	==Z[
rimborsa	'5qN
rimborsa solo	>GF_
rimborsabile	@?]M
rimborsare	EJf9
rimborsato	G^K>
rimborseremo	<Cn,
rimborso	Z8W:
rimborso _ fondo	CLaB
rimborso _ sua	AJcA
rimborso al	CLaB
rimborso al fondo	CLaB
rimborso alla	AJcA
rimborso alla sua	AJcA
rimborso del	i=C0
rimessa	A>f<
rimessa diretta	A>f<
ring	E>M]
ring _ on	AFGa
ring _ or	^M]7
ring _ with	JLj5
ring us or	^M]7
rinnova	cIEB
rinnovo	W>b,
rinnovo _ :	eM<?
rinnovo _ automatico	bN?F
rinnovo _ suo	7Dm3
rinnovo automatico	YGY6
rinnovo automatico :	eM<?
rinnovo non	@JbF
rinuncia	8j:;
rinuncia _ studi	HFcD
rinuncia agli	HFcD
rinuncia agli studi	HFcD
rinuncia al	:l6;
rinunciamo	7v/-
rinunciamo _ di	Ac>@
rinunciamo al	?d=C
rinunciamo all'incasso	Ac>@
rinunciamo all'incasso di	Ac>@
rinunciare	J;WT
rioolheff	K::h
ripam	[CP>
riparazione _ garanzia	ZVD8
riparazione fuori	<IdC
riparazione fuori garanzia	<IdC
riparazione in	_W7<
riparazione in garanzia	_W7<
riparto	0?Am
ripresentato	ZGO=
riscaldamento	6=7o
riscatto	a@;H
rischio	<;7k
riscontro _ #	JLe;
riscossi	d@7E
riscossione	<SRO
riscossione _ tassa	H[J>
riscossione della	H[J>
riscossione della tassa	H[J>
riscosso	n2Z)
rise	?FFd
riservata	;DZS
riservato	8L_[
risico	@8eF
risico #	;DZJ
risico _ ¤	KHj0
risico door	8IH^
risk	EJCa
risolto	IJ;d
risparmia	3EZW
risparmia #	=NWT
risparmia # ¤	=NWT
risparmia _ ¤	=NWT
ristorante	BCGc
risulta	@-Pc
risulta _ alla	<IK[
risulta _ pagamento	GBa=
risulta _ pagata	@>j8
risulta _ saldata	_I<[
risulta _ suo	:CIa
risulta ancora	?@XU
risulta già pagata	MIZ?
risulta il	DKe<
risulta non	9@k;
risulta pagata	_D8[
risulta pagato	8Fi<
risultano	a/ES
risultano _ pagate	dB)h
risultano pagate	?;z"
risultava	<HaL
ritardo	=9Ma
ritardo _ #	F>c?
ritardo _ applicati	LK@^
ritardo saranno	LK@^
ritardo saranno applicati	LK@^
ritenuta	8G_M
ritenute	9;j7
ritirata	%~B"
ritirato	Xn@'
ritirato _ #	EAdD
ritiriamo	Hb>A
ritprij	T@VI
ritprij _ #	YHY4
ritprij ¤	YHY4
ritprij ¤ #	YHY4
riuscito	i:E&
riuscito :	gE@1
riuscito : ¤	hG<2
riuscito _ ¤	lE:1
river	@>=h
rivolga	=?>e
rivolga alla	@JOY
road	88Kh
road _ #	EJEa
rocío	DCFa
rodrigo	<?@g
rogamo	+aXL
rogamo _ abone	HK;g
rogamo _ la	1Pl3
rogamo _ tenga	H]M?
rogamo haga	F_<T
rogamo no	GaG=
rogamo no tenga	H]M?
rogamo que	EBJa
rohrreinigung	aHM?
roll	NC?[
roll #	7FJi
roll # #	8FJi
roll _ #	6CHe
roma	=CGe
roma #	@JLa
rompa	9l96
rompa _ factura	>eA>
ronan	ALAc
rond	iD@?
rond #	cB=E
rond # februari	eKK<
rond _ #	eJO4
rond _ februari	eKK<
rond de	cKO6
rond de #	cJP6
roof	<:=m
room	F:Ff
room _ rout	XHV<
room tax	XHV<
room tax rout	XHV<
rosa	O79a
rosario	>??f
rose	GHHf
rose penney	JKKa
rossi	XLO?
rosso	.7aJ
rosso _ #	6<k8
round	?JDd
rout	XHV<
rout _ master	XHV<
rout to	XHV<
rout to master	XHV<
row	@CAe
roy	DBCc
royal	C@Db
royalti	YAT?
rozeboom	;9?i
rp	CGEe
rs	99Qa
rs #	9:Q_
rs # bal	1Ei9
rs # for	8MFi
rs _ bal	1Ei9
rs _ for	8MFi
rsa	aEL:
rt	8@@k
rt #	7ACl
rubinetto	8BFg
rubén	<ACd
rue	:;<p
rue des	DABc
rue du	CGEa
ruega	@J^K
ruitenwisser	>BDd
ruitschade	c?O:
ruitschade :	c?O:
ruiz	EHEa
rule	94Ua
rule #	G9_I
rum	qDL,
rum #	hKD8
rum _ #	jCQ1
rum cop	FC_>
rum cop #	FC_>
run	E=Be
run _ on	bKBA
run out	<GdH
rundfunkbeitrag	VNa8
rundfunkbeitrag _ #	a=?K
runn	@ZFS
runs	ZD2U
runs _ #	ALJb
runs _ the	cM9J
runs on	gN;>
ruolo	BI<e
rural	>FAc
russo	?DCb
russo vincenzo	BFAa
rut	=A@f
ruth	=<Ah
règle	{;=&
règle cette	h?9>
règle directement	lF:7
règle par	<Kg;
règlement #	ZI<T
règlement : #	)HfS
règlement : chèque	:KaH
règlement : prélèvement	jM=B
règlement : virement	>KdC
règlement _ #	(A[h
règlement _ chèque	5C[T
règlement _ croisé	H=QU
règlement _ effectuer	]>P5
règlement _ la	R:OS
règlement _ le	;E?h
règlement _ par	aM=N
règlement _ prélèvement	nL6?
règlement _ virement	>KdC
règlement attendu	;^BO
règlement au	?J=e
règlement de	Q9YA
règlement de la	U9T9
règlement du	;MK^
règlement du #	;MK^
règlement le	<NcM
règlement par chèque	?BOX
règlement par prélèvement	bL<E
règlement à	^<ID
règlement à effectuer	]>P5
réception	C3gG
réception _ de	:HcC
réception de	>BT[
réception du	@Eg6
réclamation	98^P
réclamation _ la	LJf9
réclamation ne	G?aG
réclamation ne vous	LHc;
réclamé	2b:J
réclamée	Fd9?
récépissé	?<[N
réel	?A>f
réell	7A]N
réf	8C<h
référence	?=Ei
référence client	>L_N
régie	<5Ak
régimen	B>3k
régl	aFK1
régl :	aFK1
régler	7GaR
régler # ¤	FMc8
régler :	fDC6
régler _ cabinet	JOa>
régler _ ci	M?aK
régler _ l'arrivée	QHW>
régler _ le	TH?_
régler _ somme	6JV[
régler _ vos	IMf5
régler _ ¤	FMc8
régler au cabinet	JOa>
régler celle	M?aK
régler celle ci	M?aK
régler cette	9BbI
régler cette somme	HK;f
régler en	8EdE
régler la	8G_Q
régler la somme	9Nf@
régler par la	HJd=
régler par le	aJBD
régler par vos	IMf5
régler pour	HL;e
régler à	KFa<
régler à l'arrivée	QHW>
réglez	/EfJ
réglez _ la	<MeB
réglez avant	=NXP
réglez la	?JaM
réglez nous	?Gi:
réglon	RJX?
réglon _ garage	RJX?
réglon le	RJX?
réglon le garage	RJX?
réglé	Z7KJ
réglé #	QI_.
réglé # ¤	TIZ1
réglé :	<Ih;
réglé : #	<Ih;
réglé _ #	7Im7
réglé _ carte	eM<F
réglé _ cb	aJBF
réglé _ espèc	fL8>
réglé _ facture	@Ah;
réglé _ ¤	BCj-
réglé cette	EEaL
réglé cette facture	EEaL
réglé directement	hK7D
réglé en	fL8>
réglé en espèc	fL8>
réglé par	wE04
réglé par carte	eM<F
réglé par cb	aJBF
réglé zero	3FlA
réglé zero ¤	3FlA
réglé à	eLN4
réglée	P6ZD
réglée #	:JaP
réglée # e	:JaP
réglée _ #	LC_4
réglée _ e	:JaP
réglée le	D@h.
réglée le #	LC_4
réglée par	oC6;
régularisation _ charg	V^R9
régularisation _ fait	ZDR9
régularisation annuelle fait	ZDR9
régularisation de	aEE>
régularisation des	9_X;
régularisation des charg	9_X;
réjean	EDFa
réparation	Y-WJ
réparation _ garantie	a3Q7
réponse	=F?f
réseau	9=Ch
réservation	N:_C
réserve	AEl5
réservé	;CaS
résidence	B?@d
résidence les	DFFb
résiduell	=CDc
résiliation	J4WU
résiliation _ cotisation	JCa?
résiliation _ défaut	KBaG
résiliation anticipée	JHn3
résiliation pour	H=h=
résiliation pour cotisation	JCa?
résiliation pour défaut	KBaG
résilier votre	LKg9
résilié	?[VD
résilié le	E>XU
résilié le #	E>XU
rétractation	/rC3
rétractation enregistrée	?j6=
rétracter	JJaA
révisé	DD=e
révoquée	6?l7
révoquée _ #	8?j:
révoquée le	8?j:
révoquée le #	8?j:
rééditée	>8j@
rôle	9@:r
rôle _ #	@J>h
rôle _ exécutoire	DGJa
rôle rendu	DGJa
rôle rendu exécutoire	DGJa
rückforderungsbeleg	?aYC
rückfragen	GA6j
rückgabe	8<h?
rückgeld	q>8/
rücklastschrift	-*p7
rücklastschrift #	C>k5
rücklastschrift _ #	:4u+
rücklastschrift _ deckung	EGa?
rücklastschrift mangel	EGa?
rücklastschrift mangel deckung	EGa?
rücklastschrift vom	A>l3
rücklastschrift vom #	A>l3
rücklastschriftgebühr	+;~"
rücklastschriftgebühr _ #	?Wd5
rückmeldefrist	aF:H
rückmeldung	<>]Q
rückseite	I5PX
rückstand	:8Ja
rückstand _ #	@>YN
rückstand beträgt	FL@_
rückstand beträgt #	FL@_
rückstand von	D?c?
rückstand von #	D?c?
rückzahlung	8Fh7
s	M89p
s #	M3Ga
s _ #	:^7d
s _ a	>?[L
s _ c	CADa
s _ p	ZF@T
s a	37Tj
s l	Z80]
s n	CADa
s n c	CADa
s p	>?[M
s p a	>?[L
s ¤	=F;m
s ¤ #	=F=k
s'en	aF;Y
s'il	9CDf
s'occupe	d>>?
s'occupe _ tout	d>>?
s'occupe de	d>>?
s'occupe de tout	d>>?
s'élève	DHCa
s'élève _ #	DHCa
s'élève à	DHCa
s'élève à #	DHCa
sa	N1La
sa charge	lAA/
sabato	@D;g
sabato #	CGAc
sacco	AEFa
sache	BB@a
sachen	>=<d
sachspende	.v1-
sagl	B@Bb
said	5;An
saint	97:n
sainte	=>?h
saisie	VU=X
saisie administrative	dK>@
saisir	HG=c
saison	:79o
saison #	CEEe
sala	;76o
salaire	^<S@
salaire de	cJ@=
salari	o:B8
salari _ #	iB89
salari _ mogelijk	=GdC
salari niet	=GdC
salari niet mogelijk	=GdC
salari van	fI=?
salario	d<<C
salarié	a@M<
salda	s?9.
salda _ cuenta	cGE,
salda la	lC@#
salda la cuenta	cGE,
saldada	~;*)
saldare	*;iG
saldare _ #	GMDb
saldare entro	KK<e
saldata	l4M-
saldata grazie	THU4
saldata non	cG>L
saldate	kG5M
saldato	p=?8
saldiert	uD4.
saldo	a9VF
saldo :	]4]:
saldo : #	1Ee>
saldo : ¤	+JZW
saldo _ #	",{8
saldo _ :	T5n"
saldo _ consegna	8Mk;
saldo _ de	J]X)
saldo _ el	hG9>
saldo _ favor	Q<ZB
saldo _ il	a=BJ
saldo _ la	^F;U
saldo _ nostro	=:M[
saldo _ nuestro	8BXP
saldo _ ons	@EYL
saldo _ presente	YCZ3
saldo _ su	V]:9
saldo _ unseren	:3XP
saldo _ uw	R>MR
saldo _ versare	4EXU
saldo _ voldoen	SIU7
saldo _ zero	VdC%
saldo _ ¤	Z5OH
saldo a favor	R>a2
saldo a nostro	=:M[
saldo a nuestro	8BXP
saldo a su	V]:9
saldo actual ¤	aKM4
saldo alla	8Mk;
saldo alla consegna	8Mk;
saldo anterior	&2e[
saldo anterior zero	+1y(
saldo ausgeglichen	s7*0
saldo chf	b?@D
saldo chf zero	b?@D
saldo con	jK<D
saldo da	1EOa
saldo da versare	4EXU
saldo de	;XIU
saldo della	Z4a/
saldo della presente	YCZ3
saldo despué	PA[-
saldo despué de	RCX2
saldo deudor	_4W1
saldo di	ML=a
saldo dopo	aEH?
saldo dopo il	aEH?
saldo dovuto	W7a.
saldo dovuto :	LCd+
saldo dovuto ¤	]<LD
saldo en	_EN3
saldo finale	XCX5
saldo in	5@ZS
saldo in ons	@EYL
saldo insuficiente	55j>
saldo na	RDT6
saldo na uw	RDT6
saldo nihil	VVE=
saldo ontoereikend	;:l:
saldo op	D@UX
saldo pendiente	SD]3
saldo pendiente :	-Lt4
saldo pendiente zero	hH7G
saldo precedente	7Dk;
saldo precedente ¤	7Dk;
saldo residuo	WBS<
saldo te	B@Df
saldo te voldoen	SIU7
saldo van	@CM^
saldo zero	k=<<
saldo zu	:3XP
saldo zu unseren	:3XP
saldo ¤ #	%6iF
saldo ¤ zero	hQ8:
sale	W93j
sale _ #	>FCf
salida	7b2a
salida _ #	AEFf
salió	;JaZ
salle	B=Bc
saludo	D>?c
salut	EECa
salutation	?>Bd
saluti	L74f
salvatore	<=@h
salvo	KAi8
salvo _ fine	GKd8
salvo buon	GKd8
salvo buon fine	GKd8
salón	C?Ce
same _ charg	DF@b
same day	=F]I
same day charg	DF@b
samedi	@;7m
samedi #	FB?g
samen	>;-v
samen _ #	DI>d
samira	B>>e
sample	.~'"
sample bill	;p9,
samstag	DEDa
samt	HF:d
san	61:r
sancion	@BaJ
sancionador	?f?;
sanción	CaO=
sanción de	AK>d
sanción se	bL=J
sandra	789l
saneamiento	BBCa
sangesfreunde	^DL?
sangre	B?Bd
sanita	aB[/
sanitaria	<;?g
sanitario	QZP7
sanitario nazionale	bH?D
sankt	AB=c
sans	Bj<K
sans _ :	Da=J
sans _ ;	MK@b
sans _ avis	EC9f
sans _ comptable	JaB?
sans _ de	N:aF
sans _ ni	?E]J
sans autre avis	FD<c
sans effet	F_U6
sans frai	eF4Q
sans intervention	gK<>
sans intervention de	gK<>
sans limitation	HAaB
sans limitation de	HAaB
sans objet	=~1"
sans provision	?@h8
sans règlement	8;aX
sans suite	>mF/
sans ticket	=BPZ
sans valeur	Dk>3
sans valeur comptable	JaB?
santa	898m
santi	EBCa
santé	:=Q_
santé solidaire	HGa@
sanzione	1aMH
sanzione confermata	E7f=
sara	G>hA
saranno	Q6l8
saranno applicati	LK@^
sarl	=?+s
sarr	CCGb
sarà	J5fA
sarà _ a	@KZQ
sarà _ al	@He<
sarà _ dalla	UHS@
sarà _ dopo	<GdA
sarà _ il	ZG=[
sarà _ in	_>Z0
sarà addebitata	aNDE
sarà ripresentato	ZGO=
sarà scalato	TKX<
sarà scalato dal	TKX<
sarà trattenuta	YB[4
sat	8W7a
sat #	:>:l
satisfecho	bCH9
satisfi	gJA>
saturday	GD?e
sauer	AAEb
sauf _ franchise	@Ob@
sauf la	@Ob@
sauf la franchise	@Ob@
save	2C[R
save #	>GOV
save _ #	:JdE
save ¤	:JdE
save ¤ #	:JdE
saved	JDl-
saved _ your	TN[<
saved card	eMD>
saved in	_LX7
saved in your	TN[<
saving account	WLY>
say	YE=R
says	8CIb
sbagliato	6jA;
scad	U<4Z
scad #	V>5V
scad # #	ZD9M
scad _ #	ZD9M
scade	+6[Q
scade _ #	8?8o
scade _ :	9Bw(
scade il	.:j>
scade il #	8?8o
scade il :	9Bw(
scadenza	a:3a
scadenza #	T9?T
scadenza # #	_?KE
scadenza :	KD3[
scadenza : #	KD3[
scadenza _ #	]>JH
scadenza _ :	VM<M
scadenza rata	aA9I
scadenza rata :	VM<M
scadenze !	KLb@
scaduta	"/lK
scaduta _ #	1EDi
scaduta _ non	DFaE
scaduta il	0@>m
scaduta il #	1EDi
scaduto	%:ga
scaduto il	BGBb
scala	ABCa
scalata	s1<1
scalata dal	o:06
scalati	gE?9
scalati dal	cFB=
scalato	m6W*
scalato _ credito	gC9=
scalato dal	f=J4
scalato dal credito	gC9=
scalato dal suo	dK:I
scale	@>9i
scaliamo	cJD<
scaliamo _ carta	aJE?
scaliamo dalla	aJE?
scaliamo dalla carta	aJE?
scan	7M_I
scan de	@CVT
scan the	ADaC
scan the qr	KN=a
scannen	5@ZP
scarico	HMh?
scartata	EYS=
scartata _ sdi	EYS=
sceglie	FJj2
scelto _ in	aGK:
scelto l'addebito	aGK:
scelto l'addebito in	aGK:
schade aan	XI:^
schadenersatz	>:Ga
schadevergoed	<48j
scheck	=>g:
scheck _ nur	DCa?
scheck werden	DCa?
scheck werden nur	DCa?
schedul	c=]3
schedul #	gF3<
schedul # #	aH5C
schedul # february	aLJA
schedul _ #	i@N5
schedul _ date	=LCf
schedul _ february	aLJA
schedul for	gF4>
schedul for #	^K<E
schedul withdrawal	ZCY:
schedul withdrawal #	ZCY:
schedule	7>Ce
schelden	5cR.
schelden _ de	AaP6
schelden u	ESW:
schelden u de	ESW:
schelden we	9gF6
scheldt	Ce;:
scheldt _ de	Ce;:
scheme	Q^B<
scheme _ the	TLT9
scheme pays	TLT9
scheme pays the	TLT9
schijf	CBBa
schildersbedrijf	A@Cd
schilderwerk	DA>d
schlichtungsstelle	H>?c
schlussrechnung	0+u0
schlüsselübergabe	EJk5
schon	h+<R
schon _ :	_L;Q
schon _ betrachten	F=YQ
schon _ haben	=Ck6
schon bezahlt	dEBI
schon bezahlt :	_L;Q
schon bezahlt haben	?If;
schon gezahlt	C9h:
school	N2Ia
school bus	aJA@
school fees	U=;Y
school meal	JHh8
school trust	SFV;
schoolreken	V;>Y
schoonmaak	A<<e
schort	=<VS
schort _ betal	?>L[
schort _ betalingsverplicht	IIf:
schort de	=<TT
schort de betal	?>L[
schreiben	JP?]
schreiben _ als	JBk6
schreiben _ maschinell	KE:b
schreiben als	@PSN
schreiben als gegenstandslo	C=RU
schreiben bitte	IWV7
schreiben bitte als	JBk6
schreiben gegenstandslo	CDaD
schreiben ist	d<@A
schreiben wurde	KD7e
schreiben wurde maschinell	KE:b
schreinerei	<>Bf
schriftelijk	7BJc
schriftelijk of	>K_G
schriftelijk te	NH<d
schriftlich	EC8e
schrijf	MJa@
schrijven	t@W"
schrijven _ #	eGD<
schrijven _ af	bEV7
schrijven _ bedrag	NG8[
schrijven _ de	AHk9
schrijven _ elke	bNJ?
schrijven _ gewoon	bIBA
schrijven _ het	RK_=
schrijven _ rond	dN?J
schrijven _ vanaf	SMV:
schrijven de	hH?9
schrijven dit	PD8Y
schrijven dit bedrag	IH=]
schrijven het	eG=C
schrijven het bedrag	aLBJ
schrijven we	uCK&
schrijven we elke	bNJ?
schrijven we vanaf	BMaA
schrijven wij	JEf.
schrijven wij af	GLa>
schrijven wij het	?McE
schuld :	X>Y1
schuld is	C]9O
schuldeiser	@<:g
schuldeiser :	AA?e
schulden	]79a
schuldig	a66Q
schule	MB?a
schulgeld	<7>j
schuljahr	EC?c
schäden	CF;d
schäden die	FI?a
schön	?A>d
schüler	BA6i
schülerin	>A@e
schülerin :	>A@e
science	D<Ec
scolair	aKL:
scolaire	9<4q
scolarité	=DGb
scolastica	K;Ia
sconto	,AaQ
sconto _ ¤	65m<
sconto zero	65m<
sconto zero ¤	65m<
scoperta	B=M_
scoperto	aGDR
scorso	aI<K
scout	7?Bk
scratch	@HBc
screen	:DEg
scritto	?:Dc
scuola	C8Cj
scusiamo	@dH7
scusiamo _ il	BaN:
scusiamo per	BaN:
scusiamo per il	BaN:
sdd	s2k"
sdd _ #	[>c/
sdd _ attivo	_JK<
sdd a	hM9<
sdd attivo	UKR=
sdd da	FIa@
sdd del	JI^=
sdd del #	JI^=
sdd il	^H@E
sdd il #	^H@E
sdd in	ANbA
sdd insoluto	*=y,
sdd mandato	e9G/
sdd mandato #	gI:;
sdd non	<Jk2
sdd non attivo	?Kd<
sdd respinto	7Daa
sdi	4XRP
sdi _ considerarsi	HaBA
sdi da	HaBA
sdi da considerarsi	HaBA
se _ #	5JdF
se _ al	_<M?
se _ aparte	<IcB
se _ attivato	1KlH
se _ automáticamente	lL4?
se _ cada	VN:a
se _ cargamo	dMB>
se _ cargar	@LaL
se _ cargaremo	TLU=
se _ cargará	@MR[
se _ cargo	_AL2
se _ chequ	KAr%
se _ cobrado	aNFC
se _ cobrará	]ZD?
se _ con	YF0f
se _ de	tE0?
se _ descontará	gJE;
se _ descuenta	aCBB
se _ devolucion	K>E_
se _ el	YGW@
se _ en	E?eI
se _ entro	NNd=
se _ fattura	8IbP
se _ già	)>sB
se _ igual	FAe:
se _ l'addebito	?NI[
se _ la	A[a4
se _ nada	Cj=5
se _ non	DD:f
se _ paso	QKa>
se _ por	;ROV
se _ reembolsará	?Ml4
se _ si	=IRV
se _ sin	Fb?G
se _ sola	YF@K
se _ solo	jZ35
se _ un	?GFb
se _ una	AAdD
se _ y	Ca9V
se _ ¤	hM<>
se _ è	F=_L
se abona	6Hk;
se abona en	;Kf>
se abonará	0Fn:
se adeudará	dK@<
se adeudará en	dK@<
se admiten	K?F^
se anula	I@d<
se aplicará un	MK<b
se archiva	DcA>
se archiva el	DcA>
se carga	lE88
se cargan	PJ^9
se cargará	[E@O
se cobra	R][3
se cobra el	IEj6
se cobra igual	FAe:
se cobra nada	HdE<
se cobrará	UaK-
se cobrará en	P@Z5
se compensa	fI;A
se confirma	B:d@
se confirma la	B:d@
se debita	a>9Q
se debita de	R><Y
se debitará	jK@;
se debitará de	bNBE
se deja	FdB;
se deja sin	FdB;
se descontará	aI;N
se descontará de	cJ?B
se descuenta	]@T6
se descuenta de	aDK:
se desestima	HCaD
se desestima su	HCaD
se devolverá	IKc<
se emitió	Cf?A
se emitió por	Ce@A
se encuentra	nL0>
se estima	IY]5
se exige	=Q^8
se exigirá	JJ?a
se factura	J@f;
se fait	9@aK
se girará	_aB9
se ha	A9kD
se ha attivato	1KlH
se ha cobrado	aNFC
se ha già	)>sB
se hace	f>G5
se hace cargo	]AN3
se han	gF>>
se hará	UIX<
se hizo	Ia>K
se il	39aU
se la	DZ2d
se le	mU::
se le cargará	CNaC
se le cobrará	]ZD?
se le descontará	gJE;
se le descuenta	aCBB
se les	_G6X
se lo	aEQ?
se lo cargamo	dMB>
se lo cargaremo	eND<
se lo paso	QKa>
se mantiene	E9eA
se mantiene la	F<bB
se non	:7Pc
se paga	(@sE
se paga al	=JaO
se paga en	3Io;
se paga entro	NNd=
se pagan	9MW_
se pagó	^:S2
se pagó el	O=_8
se pasa	aDM?
se pasa por	^HY.
se pasará al	WJ<R
se pasará por	@BfA
se procederá	DK@a
se pudo	:Dm8
se pudo cargar	@LaL
se renueva	cMBD
se resuelve	DIb?
se retiene	f>J2
se retiene de	f>J2
se retira	Cc9G
se ruega	@J^K
se règle	;Kf<
se règle par	<Kg;
se suspendió	EaM4
se sustituye	K^>H
se sustituye por	K^>H
se terminant	XGP8
se terminant par	XGP8
season	/]PI
season ticket	?a^-
seat	MA>e
sech	-AX_
sech monate	CKCa
sech teilbeträge	BMh7
sech wochen	GG<a
second	4@7|
second _ on	BLCc
second half	DHBe
second payment	BLCa
seconda	48W_
seconda _ scaduta	?LaB
seconda rata	1@S[
seconda rata scaduta	?LaB
secondary	7@aI
seconde	Bl2C
seconde fois	Bl2C
secondo	ZC8b
secretary	>>Af
secretaría	5=aX
secrétariat	CCAd
section	13Bo
secure	I?a@
security	Q?[G
security benefit	eL;B
security deposit	WJa:
sede	9?X_
see	RrI-
see #	;jA5
see _ #	1s,3
see _ invoice	Gn04
see _ on	Q=[G
see cn	?e;?
see cn #	?e;?
see credit	FXU?
see overleaf	B;f:
see you	a=5Q
see you on	a@6J
seen	6C?m
sega	AE<f
segreteria	L5IY
segue	6<k5
seguir	>DRY
seguirà	J=[Y
seguito di	OE]8
segunda	=CBi
segundo	:7Em
segundo _ #	?J<f
segundo pago	;N<j
segundo trimestre	bH:O
segundo vencimiento	?J<f
segundo vencimiento #	?J<f
seguridad	BDCa
seguro #	GG<e
seguro _ cubre	??e;
seguro _ deceso	^JN@
seguro _ el	ZDR@
seguro _ ha	@MSX
seguro _ la	SG^0
seguro a	aM?U
seguro colectivo	]JO:
seguro cubre	LBf/
seguro de deceso	^JN@
seguro de hogar	WN;[
seguro del	kAD1
seguro del hogar	SGa6
seguro no	78YZ
seguro no cubre	??e;
seguro paga	YKM>
según	.EXZ
según el	E;?d
sehr	AA=i
sehr _ herr	DFBb
sehr geehrte	ECBc
sehr geehrter	DEAc
sehr geehrter herr	DFBb
sei	@F7j
sei mesi	AG9g
sein	0<<t
seis	:E_J
seis _ :	HJb@
seit	07Mk
seit #	=>3o
seite	>;Bm
seite #	>;Cl
seite # von	BHLa
seite _ von	BHLa
seizoen	6S@a
sekretariat	;=S[
selber	@>bF
selbst wir	KM?b
selbst zahlen	BJf>
selbstbehalt	H<p*
selbstbehalt _ ihren	FHa@
selbstbehalt zu	FHa@
selbstbehalt zu ihren	FHa@
selbstbeteiligung	_6PC
selbstbeteiligung _ #	5GaG
selbstbeteiligung von	5GaG
selbstbeteiligung von #	5GaG
selbstzahler	,/~#
select	<HaA
self	A>?d
self _ statement	GEEa
self assessment	EBAd
self assessment statement	GEEa
sello	S4NV
sello del	D>SX
sello o	DAe7
selon	aJDM
selon le	_N>U
sem	X]G8
semain	DFFa
semana	@EP]
semester	<CEa
semesterbeitrag	Y=Z@
semestre #	>I@g
semi	BJJa
sempre	U6SK
send	P?NW
send _ #	JLa@
send _ anyth	cLA<
send _ cheque	Z>KL
send _ money	XL<a
send _ other	HJg6
send _ the	K@MX
send _ your	HNb@
send a	fRE4
send a cheque	hFB3
send cash	4C_Y
send in	JNe:
send it by	INaA
send no	aH@C
send payment	bFBF
send the	>=ZQ
send the other	HJg6
send us anyth	cLA<
send you	UC?X
send ¤	JLa?
send ¤ #	JLa?
senden	99bJ
senden _ ihnen	F;ZR
senden wir	A:I^
senden wir ihnen	F;ZR
senior	@=?d
sent	?QSP
sent #	:@Gd
sent _ #	9?Ic
sent _ payment	FLh5
sent _ the	;;YX
sent _ you	GfB@
sent _ your	W6^@
sent at	IDb@
sent this	[I=W
sent to	VVa'
sent to the	BAaC
sent to you	GfB@
sent to your	^8Y8
senza	;UXJ
senza _ di	]B:]
senza commissioni	HLe<
senza pagamento	CKa?
sep	_=:G
sepa	a?Y:
sepa :	aHP7
sepa _ #	WC.V
sepa _ :	9JO^
sepa _ bitte	CDi8
sepa _ dater	BJc>
sepa _ debit	cM=A
sepa _ del	IOe=
sepa _ en	eEL/
sepa _ hinterlegt	AFq.
sepa _ mandat	gE>9
sepa _ mandate	aLAG
sepa _ mandato	aGDD
sepa _ von	bO@L
sepa _ vorhanden	>FQU
sepa basislastschrift	kA<7
sepa basislastschrift mandat	aFF?
sepa dd	bK<E
sepa dd mandate	aLAG
sepa direct	cM=A
sepa direct debit	cM=A
sepa incasso	gJ=6
sepa invullen	CJa>
sepa lastschrift mandat	aLA@
sepa lastschrift von	bO@L
sepa lastschriftmandat	=CiB
sepa lastschriftmandat vor	YLa2
sepa mandat	B6Fc
sepa mandat bitte	CDi6
sepa mandat hinterlegt	AFq.
sepa mandat vorhanden	>FQU
sepa mandato	aBAC
sepa ref	aGDD
sepa ref mandato	aGDD
sepa rum	fN=B
sepa à	CJd@
sepa à dater	BJc>
separately	24[Y
sept	Sd;:
september #	C9+n
september # #	8GAl
september :	1JhH
september _ #	8F@m
september _ december	AHJa
september _ we	eKD?
septembre	9NcE
septiembre	EGaJ
ser	T@a7
sera	a@HK
sera _ aprè	,=y*
sera _ au	_H8X
sera _ automatiquement	aM<T
sera _ de	mH?G
sera _ en	kE@3
sera _ et	FI@a
sera _ le	mEC3
sera _ sous	HGh6
sera _ une	:GWQ
sera _ à	_>ES
sera adressé	:INW
sera adressée	7V^E
sera débité	jAG3
sera débité de	kI9?
sera débitée	dEH3
sera débitée de	cMDC
sera facturé	IXW@
sera pas	<aO5
sera portée	bJ@B
sera portée au	bJ@B
sera prélevé	ZJR:
sera prélevée	pH@8
sera prélevée le	cKE>
sera prélevée sur	aN@Q
sera remise	D@UR
sera représenté	bE5W
sera représenté le	gK9C
sera retenue	MH?Y
sera retenue sur	MH?Y
sera résilié	B@RX
serait	EF@b
serena	D<Fb
serez	Sa;T
seront	DBBc
seront _ au	OJ@a
seront _ à	]C?N
seront débité	NJa;
seront pas	K[>W
serv	9@Bf
serve	aI9W
servi	dB=A
servi _ solder	dB=A
servi à	dB=A
servi à solder	dB=A
servic	2>Hl
service	G3Gh
service # #	CMGd
service :	LJ>]
service _ :	WI=Q
service _ la	?ADd
service _ rechnung	WGS?
service _ ¤	BMGb
service charg	4IEm
service charge	;K5l
service de	@BBf
service de la	ACGa
service du	GDaE
service enthalten	WGS?
service enthalten rechnung	WGS?
service on	BMMa
service recouvrement	FF?_
servicekosten :	9DaI
servicio _ #	?FEa
servicio de	@?N^
servicio no	CCf9
servicio social	cCN+
servir	QM^>
servizi	M1[P
servizi di	;@k7
servizi sociali	aAN9
servizio	F6Hd
servizio _ nazionale	bH?D
servizio di	G@=b
servizio sanitario	PEU@
servizio sanitario nazionale	bH?D
será	X7_>
será _ como	HH]?
será _ de	aB7V
será _ el	:?p7
será debitada	eN@=
será válido	:Di9
será válido como	HH]?
serán	@I@b
sesión	a8c0
session	Q7NQ
session #	7CAl
session _ #	BHAe
set	J1XU
set _ #	GAAa
set _ up	FLf9
set _ your	fE>;
set against	f=R.
set against your	fE>;
set off	E@^K
set one	FLf9
set one up	FLf9
set up	1@ZU
sett	@E?b
settembre	O8]L
settembre :	4GdK
settembre _ #	aK?N
settembre _ pagato	9Jh>
settembre va	9Jh>
settembre va pagato	9Jh>
settimane	@GJ]
settl	~2M&
settl #	;_<I
settl ;	X@VH
settl _ #	7JHn
settl _ account	bJ>D
settl _ bank	mGQ+
settl _ full	X7^5
settl _ further	T3b8
settl _ part	DLb@
settl _ your	aGC@
settl by	r>F-
settl by #	?LKd
settl by bank	mGQ+
settl from	aGC@
settl from your	aGC@
settl in	X7^5
settl in full	X7^5
settl its	DLb@
settl its part	DLb@
settl no	W5]:
settl no further	W5]:
settl this	kC?8
settl this account	bJ>D
settle	F1p@
settle _ #	EG8i
settle _ bank	@Ki6
settle _ by	EJBa
settle at	DIg7
settle by	7BbF
settle by #	HH<d
settle by bank	@Ki6
settle it	I@Ua
settle the	3Ek?
settle this	DFf>
settle up	AIBa
settle with	?EbE
settlement	[7?[
settlement _ invoice	U>Y?
settlement of	b;N;
settlement of invoice	U>Y?
settore	DDCb
setzen	@??f
seul	ID6h
seule	<5oC
seule la	F8o.
seven	CE>e
sevilla	W?>Y
sewer	>>N^
sewerage	4?ea
sezione	8=4m
señal	L7]J
señal _ #	9H]V
señal _ dejó	aDN;
señal _ el	[G<X
señal entregada	4GO]
señal pagada	BLb?
señal pagada #	BLb?
señal que	aDN;
señal que dejó	aDN;
señor	@DAb
señora	AE>b
sf	>A=g
sf #	>A=g
sgb	>ZPG
sgb v	>ZPG
sgravata	3n37
sgravio	6oa#
sgravio _ della	@e?>
sgravio parziale	C?f>
sgravio totale	9u4,
sgravio totale della	@e?>
shall	Y;2a
shall _ the	CGBa
shall _ to	]L?K
shall not	<GBc
shan't	D_@H
shanti	CBFa
shar	@H?f
share	1@Pf
share _ #	EKBb
share _ remain	KNe:
share _ the	PKd?
share of	;KVV
share of the	<LYR
share the remain	KNe:
she	=>@g
she's	<@<g
shed	BCGa
sheet	J@Bc
sheila	N?C^
shelf	HgF8
shipp	09aX
shipp _ zero	6;q,
shipp ¤	6;q,
shipp ¤ zero	6;q,
shire	A>9m
shire of	B?Ag
shop	5>Ci
shopp	=G8h
short	8D_N
shortly	aLAO
should	7SYN
should be	:YSH
should have	@HEd
show	7RbD
show #	F?b@
show # nacht	H@e:
show _ #	?9dA
show _ nacht	H@e:
show _ the	SaQ=
show no	@DXQ
show on	WH@W
show you	@^BJ
shown	VJ_9
shown _ this	BIb@
shown _ your	ZU?M
shown below	6GfF
shown for	cP><
shown for your	[UE@
shown on this	BIb@
shri	?=Ae
shut	EJJa
si	%<be
si _ a	@G_G
si _ alla	9?aO
si _ allo	9G^L
si _ assegni	KFd8
si _ avez	.9y>
si _ con	6KdK
si _ desea	BLaA
si _ di	:QKZ
si _ el	9DgD
si _ gli	JK>a
si _ ha	@EWQ
si _ hubiera	H_P9
si _ le	HGaA
si _ lo	HIAa
si _ no	LMf:
si _ paga	ACeC
si _ pagare	OMa?
si _ pagó	CA;f
si _ per	GBCb
si _ realizó	ECd@
si _ rinnovato	?GTT
si _ règlement	H=QU
si _ te	GG>c
si _ êtes	5HmE
si accettano	K9m5
si accettano assegni	KFd8
si aggiungono	IGa@
si applicano	ML@^
si el	8F]K
si ha	LNn2
si le	J=SS
si liquida	IFj5
si liquida el	IFj5
si lo	AKc>
si no	7U;f
si no paga	ACeC
si paga	-WST
si paga alla	@@f;
si paga in	>Kh7
si paga la	MO8h
si pagano	;HSV
si prega	<THY
si prega di	<THY
si può pagare	OMa?
si ricordi	HJf7
si rinnova	cIEB
si rivolga	=?>e
si rivolga alla	@JOY
si se	FFDb
si tiene	9Kj@
si tiene el	:MeH
si usted	=Ko5
si votre	35XV
si votre règlement	H=QU
si vous	%<~?
si vous avez	.9y>
si vous êtes	5HmE
si ya	27S^
si ya pagó	CA;f
si ya realizó	ECd@
si è	8a:a
si è rinnovato	?GTT
siamo _ posto	J_C=
siamo a	I_<J
siamo a posto	J_C=
sibl	=R8d
sibl discount	Ea<Y
sich	E?Ma
sich _ #	^KQ<
sich _ den	@DK]
sich _ sie	XCT>
sich der	F=c?
sich für	S>UK
sich für sie	XCT>
sich künftig	GKaA
sich künftig den	GKaA
sich nach	BC>b
sich um	^HQ=
sicherheitsleistung	S>^B
sichtbar	;55k
side	JAEa
sido	4[Bb
sido _ y	HU?Z
sido anulada	GaCG
sido rechazada	EEa=
sie	EIGb
sie #	=CEd
sie # ¤	>FTV
sie _ #	:=Pa
sie _ als	LY@Z
sie _ am	cE6S
sie _ an	?<dF
sie _ auch	HLBa
sie _ auf	JF=d
sie _ bequeme	DGa?
sie _ betrag	?SVM
sie _ bitte	;<M^
sie _ das	DHdA
sie _ dauerauftrag	?AYL
sie _ deckung	cJB>
sie _ den	98gF
sie _ der	V;_=
sie _ die	GDFa
sie _ diese	]6_K
sie _ ein	@RYN
sie _ eine	Ca@T
sie _ einen	aGF=
sie _ einer	HE?d
sie _ es	DKAa
sie _ für	]UJ<
sie _ gezahlt	B7o2
sie _ ihre	DA>d
sie _ im	nC7<
sie _ keine	_=MB
sie _ konto	=BcA
sie _ kopie	EHbD
sie _ mahnung	CZa2
sie _ mit	=IaV
sie _ nachzahlung	XCT>
sie _ nicht	xJ'E
sie _ per	;HCa
sie _ rechnung	8aPH
sie _ schreiben	>aQA
sie _ sich	PA9a
sie _ termin	IIf7
sie _ tragen	7CXT
sie _ uns	Y<@Z
sie _ vernichten	@N]@
sie _ vertrag	LFe<
sie _ von	TaK@
sie _ weiter	FX]8
sie _ zahlen	F>_F
sie _ zahlung	HMAa
sie _ zu	^C7Z
sie _ zum	IK4l
sie _ ¤	>FTV
sie ab	>Cj6
sie als	CRf0
sie am #	ED9c
sie auf	Q;KS
sie bei	P=KV
sie bei der	Y?NE
sie bequem	7DMd
sie bezahlen	96Cd
sie bis	IIEa
sie bis zum	NN>b
sie bitte an	HNf:
sie bitte noch	JOaC
sie bitte vernichten	@N]@
sie brauchen	k?3K
sie brauchen nicht	mC5>
sie das bequeme	DGa?
sie den	7=ZV
sie den betrag	@AaN
sie die	6>Na
sie die rechnung	FEj9
sie dies	@YIO
sie dies schreiben	@ZOF
sie diese	-VRX
sie diese mahnung	KIc@
sie diese rechnung	8ZJU
sie direkt	UAa2
sie ein	IMp/
sie eine	3Cl=
sie eine kopie	EHbD
sie einen	:DaL
sie entstehen	e==F
sie entstehen keine	e==F
sie erhalten	Lf:D
sie erhalten eine	Lb?E
sie es	E?Ea
sie es bitte	G?J[
sie für deckung	cJB>
sie haben	VK5^
sie haben im	hIB6
sie haben uns	YJ@U
sie haben zu	AHAb
sie ihn bitte	ILaC
sie ihr	:Cl5
sie ihr konto	>Cf;
sie ihre	B^S8
sie in	RH5e
sie ist	^Q,[
sie keine	_CV5
sie kostenlo	?_S9
sie können	GAg>
sie mir	MO=d
sie mit	?IIa
sie müssen	fK<>
sie müssen nicht	hK93
sie nach	;CRW
sie nach der	BMaG
sie nehmen	aAQ6
sie nehmen am	fG:A
sie nicht	d^7J
sie nicht von	L?J[
sie nicht zu	gG=:
sie nur	W1aB
sie schon	>9m4
sie schon gezahlt	C9h:
sie schulden	a>>P
sie selbst	:EK]
sie sich das	GMa?
sie sind	Gj=9
sie steuerlich	F>QU
sie uns den	DDe?
sie uns ein	DIaI
sie uns einen	bH@>
sie unser	GV]7
sie unsere	AfL9
sie unsere mahnung	EaZ6
sie unsere rechnung	Lc<A
sie zahlen	eJ9D
sie zahlen nicht	eJ9D
sie zahlungen	;Mh9
sie zu	7BUX
sie zu tragen	7CXT
sie zum	=C?e
sie über	?@=e
siehe	%b]=
siehe _ vom	Ba;H
siehe fußzeile	H@?a
siehe neue	IdB:
siempre	T98a
siepe	FECa
siete	]CU?
sig	C3;k
sig ra	O;?]
sign	Z@FN
sign _ for	;JbI
sign up	GJbC
sign up for	;JbI
signant	EKe=
signant _ formulaire	KMb?
signant ce	EKe=
signant ce formulaire	KMb?
signature	N=C]
signer	CId?
signor	<A=e
signora	?T6d
signora rossi	XLO?
signé _ #	AFCc
signé le	?CCc
signé le #	AFCc
signée	H@=d
sigu	Z>a>
sigue	*6nK
sigue _ pagar	C@l3
sigue pendiente	8EaO
sigue sin	A?fB
sigue sin pagar	C@l3
siguient	;BCb
siguient _ la	DLc@
siguient a	BIcA
siguient a la	DLc@
siguiente	V;WH
siguiente :	aH<T
siguiente _ #	gL=9
siguiente _ de	AFe?
silke	@>Cc
silla	DFFa
sim	VE=X
similar	LK<e
simile	9r:1
simple	1aNI
simple !	EHa?
simple information	GMa>
simplifiez	AFf?
simplifiez _ la	AFf?
simplifiez vous	AFf?
simplifiez vous la	AFf?
simulación	=n33
simulación _ factura	Bf9;
simulación de	=n33
simulación de factura	Bf9;
sin	BdJD
sin _ #	?@;g
sin _ de	3e[2
sin _ despué	F=TT
sin _ en	7?l=
sin _ la	Dh:F
sin _ no	GQ<V
sin _ por	_c9.
sin _ se	D?aM
sin _ sello	E>QX
sin _ y	LWU@
sin abonar	B>cH
sin adeudo	k27H
sin aviso	?<TW
sin cargo	+o,T
sin compromiso	ER@U
sin coste	MaT;
sin descuento	8HRX
sin deuda	Z6l&
sin domiciliar	B9k:
sin efecto	:z<,
sin efecto la	Eh>8
sin el	G>_N
sin interes	>G^N
sin la	G<>f
sin necesidad	GFf;
sin necesidad de	GFf;
sin obligación	Gc>I
sin obligación de	Gc>I
sin pagar	/'hT
sin validez	CaV0
sin valor	Eo:/
sin valor de	Lc=D
since	>@Ra
since #	7H9p
since _ bill	IKa@
since _ ¤	]HR<
since admission	]JS:
since admission ¤	]JS:
since last	?GeA
since last bill	IKa@
since the	?MZL
since you	;ER^
sincerely	@>Cb
sind	=MQZ
sind #	O?B[
sind # ¤	HJ?a
sind _ #	FA7k
sind _ im	KLf:
sind _ von	FE8g
sind _ zum	BDc@
sind _ ¤	HJ?a
sind bezahlt	MK7Y
sind bis zum	CDe>
sind gezahlt	aDU/
sind im	2Ap.
sind nicht	IWR?
sind noch	JJ>a
sind wir	@;Ha
sind wir nicht	KE?a
sind zu	6D<k
sindacale	aDN8
single	@AFa
singola	BAEb
siniestro	?;aT
sinistre	;M>d
sinistro	W/JN
sinistro #	d0/P
sink	==>m
sink fund	CC?g
sinon	NB@a
sint	:;<j
siphon	:AFe
sir	EBEd
sirve	CaN=
sistema	;=Hf
sister	CEAe
sit	gJ>=
sit back	kK>3
site	;>XZ
sito	<CXV
sitt	>JBe
situation	79dM
situazione	:@Ja
situazione pagamenti	>ENW
sitz	FGAa
six	9;Fg
ski	bC;H
skifreizeit	<LB]
skip	;8If
skonto	=DYM
slecht	9Il1
sleutel	7AY^
slip	CBCd
slip below	ZI;Z
slot	ADCf
sluiten	<A:i
sluiten wij	>C>e
small	68Hh
smaltimento	DAEb
smarrito	?Ch7
smc	CGIb
smile	C@Ec
sms	C?La
smt	CABa
sn	>CEg
sn #	CDFc
snow	:@?g
so #	CD>e
so _ #	DHGe
so _ :	DKc=
so _ bill	AJc>
so _ can	dF:D
so _ could	HMaC
so _ don't	]Y>D
so _ full	HAbC
so _ have	MGa?
so _ ignore	_a8<
so _ it	>HCc
so _ money	?MaE
so _ need	EKaD
so _ one	KaT@
so _ one's	]B=S
so _ pay	>[MQ
so _ payment	HaC@
so _ sie	9Ya9
so _ subscription	J]M>
so _ the	[F>O
so _ us	LOb>
so _ wir	M@g8
so _ year's	FWX>
so _ you	>Kj;
so _ your	aMAA
so _ ¤	6aMR
so call	FOaD
so could	DJm5
so could you	DKh:
so don't	;a9b
so far	:=UW
so far :	DKc=
so i	GHBb
so lesen	D_B@
so lesen sie	D_B@
so no	Me<F
so no payment	HaC@
so please do	XNV;
so please don't	Y[@D
so please ignore	_a8<
so please pay	@IUT
so that	QFa=
so the	5Ym-
so the full	HAbC
so there	YER?
so there is	YER@
so there's	YTR>
so this	FaGH
so this is	^JM6
so this one	KaT@
so this year's	FWX>
so verhindern	>AaC
so verhindern sie	>AaC
so we	=CWU
so we could	HMaC
so we'll	_B7R
so we're	bD@@
so you	fBR0
so you can	eE;A
so you have	MG]<
so your	B[W@
so ¤	EIIa
so ¤ #	EIIa
sobald	6=p/
sobre	<?[P
soccorso	DD?a
soccorso stradale	EEFa
social	V,GW
social :	8?aL
social _ #	8BgC
social _ benefit	eL;B
social el	gA7:
social paga	MJ^4
social security	PIY:
social security benefit	eL;B
sociale	U.XI
sociale #	P@HT
sociale # incassata	bJ]3
sociale _ :	.@mA
sociale _ incassata	bJ]3
sociale applicato	]MK9
sociale il	?If9
sociali	^<LG
sociaux	>b8G
society	8OIa
society _ pay	CObH
society to	CObH
society to pay	CObH
società	a@4P
socio	=]KP
socio #	96=n
socio :	F8O^
socio : el	[AU:
socio _ de	B[Z<
socio _ el	[AU:
socio _ honor	EaC@
socio _ quota	ZY@A
socio con	BEaH
socio de	EaC@
socio de honor	EaC@
socio onorario	@h:5
socio sin	F9g?
sociétaire	D?Ff
société	Q?J[
sofa	?GIb
sofern	BIg=
sofern der	HHc>
sofern sie	DNaE
sofort	3.u5
sofort fällig	>5cG
soggiorno _ carico	ZHS=
soggiorno a	ZHS=
soggiorno a carico	ZHS=
soglia	@c:Q
sohn	@@Be
soin	?0Na
soir	>BDe
soit	=M9k
soit #	AQ;e
soit # ¤	FR>_
soit _ #	ALGa
soit _ ¤	FR>_
sola	^R;D
solange	DDAc
sold	9]NM
sold _ #	=bBC
solde	TRT>
solde #	*E[]
solde # #	;ICg
solde # ¤	3JdK
solde _ :	E"s*
solde _ dû	N>OT
solde _ immédiatement	H>d>
solde _ la	:Fk6
solde _ le	K<6e
solde _ notre	B:PU
solde _ paiement	[HO>
solde _ payer	U8[?
solde _ règlement	Y@Q2
solde _ régler	IMb:
solde _ verser	7KfB
solde _ votre	S:_'
solde _ à	3LEe
solde antérieur	**aY
solde antérieur :	/2t7
solde aprè	f:K(
solde aprè paiement	[HO>
solde aprè règlement	Y@Q2
solde de	OaW6
solde de #	0aTC
solde de votre	PHZ1
solde devient	JCa@
solde dû	UA4b
solde en	@7VQ
solde en notre	B:PU
solde exigible	9.fK
solde nul	mA16
solde précédent	20aQ
solde reporté	F?Aa
solde restant	a*4c
solde restant dû	N>OT
solde zero	hD7E
solde zero ¤	hD7E
solde à	D4r,
solde à la	:Fk6
solde à payer	U8[?
solde à régler	IMb:
solde à verser	7KfB
solde à votre	4?o9
solder	H?h.
solder cette	dB=A
soldé	~-5"
soldé _ #	bA=A
soldé par	e<9<
soldée	sD6)
soldée par	eY:,
soldée vous	a>[G
soler	CCGb
solfège	?J_G
soli	CaAD
soli _ doganali	CaAD
soli fini	CaAD
soli fini doganali	CaAD
solicitada	9;YQ
solicitor	:@Eb
solicitud	MCc:
solicitud de	=Nb@
solidaire	HGa@
solidaritätszuschlag	B>Dd
solito	aF>K
sollecito	"FPa
sollecito _ #	A>9h
sollecito _ il	A:_Q
sollecito _ pagamento	>A_D
sollecito del	IHBa
sollecito del #	IHBa
sollecito di	>A_D
sollecito di pagamento	>A_D
sollten	?8aK
sollten _ bereit	KCn.
sollten _ den	ICh<
sollten sie	@8k@
sollten sie bereit	KCn.
sollten sie den	ICh<
solo	AbW7
solo #	6C]^
solo _ efecto	AeD:
solo _ il	=;i7
solo _ informazione	Oa@>
solo _ la	L;fE
solo _ parte	+Et<
solo _ prima	A^H@
solo _ socio	=Cf=
solo _ su	N_?B
solo a	?bK=
solo a efecto	AeD:
solo come	ZBY6
solo con	<9SY
solo il	aL?J
solo informativo	^W56
solo para	9q@7
solo para socio	=Cf=
solo per	[d/C
solo per informazione	@cCA
solo questa	HEaB
solo se	8?eJ
solo una	AJcA
solo una parte	AJcA
soluzione	S?FY
soluzione _ #	[G>L
soluzione _ il	FM?a
soluzione entro	FM?a
soluzione entro il	FM?a
some	5=o4
someth	8MeG
somm	5_DW
somm _ payer	>ASQ
somm à	>ASQ
somm à payer	>ASQ
somma	OY2X
somma da	<]9W
sommatie	11g<
sommation	CBAb
somme	Q8SP
somme _ avec	cDA?
somme _ débitée	ALaC
somme _ exigible	9=N]
somme _ intervention	aKAB
somme _ le	AC9i
somme _ payer	>KQV
somme _ sur	cJA:
somme _ à	?OTZ
somme _ été	bDEC
somme a	bDEC
somme a été	bDEC
somme compensée	cDA?
somme compensée avec	cDA?
somme de	QKW=
somme de #	PKX=
somme due	)5[K
somme est	R@;b
somme reste	@Ff>
somme sans	aKAB
somme sans intervention	aKAB
somme sera débitée	ALaC
somme sous	LM=c
somme à payer	>KQV
sommersemester	A>Ef
sommersemester #	CDFc
son	I1N]
son #	:E:j
sondern	/4bT
sonderumlage	?A@e
sono #	/7jE
sono # ¤	QHc>
sono _ dal	?H^G
sono _ in	i?.Q
sono _ regola	[FQ5
sono _ ¤	QHc>
sono allegati	TH@X
sono in	[FQ5
sono in regola	[FQ5
sono state	Vi70
sons	79=m
sonst	T>/e
sonst _ wir	FJBa
sont _ compri	LLd9
sont _ en	P_:C
sont _ sous	H?d=
sont _ à	]Fa6
sont de	?EN[
sont exonéré	E6p0
sont pas	HEaE
sont pas compri	LLd9
sont prélevé	KJa8
sont réglé	mL;2
sont à	b@:O
soon	5@YZ
soon _ your	DEe8
soon as	:B]P
soon as your	DEe8
sooner	FJ@b
sopra	N>UO
sopra _ #	?BVV
sopra _ contanti	YHR>
sopra i	?BVV
sopra i #	?BVV
sopra in	YHR>
sopra in contanti	YHR>
sorgen	c@9H
sorgen _ am	fGA9
sorgen sie	c@9H
sorgen sie am	fGA9
sorry	6ZFS
sorry _ bill	F^G@
sorry _ your	GGcD
sorry we	BZ?T
sorry we bill	F^G@
sort	L>H_
sort code	?BR[
sort it	FIFa
sortie	=UL[
sortie au	I_>K
sospende _ di	LK^?
sospende _ pagamento	GDg:
sospende il	GDg:
sospende il pagamento	GDg:
sospende l'obbligo	LK^?
sospende l'obbligo di	LK^?
sospensione	?@UT
sospensione delle	ABl4
sospesa	1AW]
sospeso	_/[2
sostituisce	9@o.
sostituisce _ fattura	K/o<
sostituisce _ n	<2n@
sostituisce _ precedente	9ZR7
sostituisce il	A^J<
sostituisce il precedente	A^J<
sostituisce la	<%~6
sostituisce la fattura	K/o<
sostituisce la n	<2n@
sostituisce la precedente	?CcC
sostituita	5x;*
sostituita _ bolletta	>eE:
sostituita _ fattura	@m@2
sostituita _ n	@bG@
sostituita dalla	5x;*
sostituita dalla bolletta	>eE:
sostituita dalla fattura	@m@2
sostituita dalla n	@bG@
sostitutiva	GLa;
sostituzione	4_5h
sotto	.c3a
sotto la	@b;N
sottoscritto	<FaS
souffrance	9<QZ
soumission	=DaB
source	[=d*
source by	aH?A
sous #	<:_K
sous # heur	C<;f
sous # jour	@EaF
sous _ heur	C<;f
sous _ jour	>AaI
sous garantie	aa'+
sous huitaine	:Ff@
sous réserve	CFm1
sous total	C<Cb
souscrite	CFGa
soy	?>@c
sozialamt	gJ<<
spa	?::h
sparen	5BcF
sparen _ #	FLaC
sparen _ sich	?Hh9
sparen sie	;Fo4
sparen sie #	FLaC
sparen sie sich	?Hh9
spart	FKb=
spazzacamino	7=Bi
special	8>Rh
special assessment	;CWc
specimen	0{3(
specimen bill	=eB8
specimen not	KaBB
spedita	=_R4
spedito	:7YV
spedito _ #	<9aM
spedito il	;9ZT
spedito il #	<9aM
speed	CGIa
spend	B;=f
sperre	@AXS
sperren	FI;b
sperren wir	FI=a
sperrmüll	EB<e
spesa	M<XO
spesa _ dalla	RJS=
spesa _ è	6UcB
spesa coperta	RJS=
spesa coperta dalla	RJS=
spesa non	5Tf=
spesa non è	6UcB
spesa per	9@Ta
spesa per la	GE?_
spese _ #	K>j/
spese _ :	>MRW
spese _ a	O<f/
spese _ di	W@T:
spese _ e	>HQZ
spese _ gestione	=JVY
spese _ giustizia	X@V5
spese _ incasso	=Ki<
spese _ insoluto	:_W1
spese _ lite	_8Y<
spese _ notifica	DCDa
spese _ saldate	kG75
spese _ stato	VEX<
spese _ ¤	-ApY
spese a	_D>H
spese condominiali	]:KF
spese condominiali #	ZKU;
spese condominiali di	W@T:
spese del	>G?e
spese dello	VEX<
spese dello stato	VEX<
spese di	QZ;V
spese di gestione	=JVY
spese di giustizia	X@V5
spese di lite	_8Y<
spese di notifica	DCDa
spese incasso	-EsC
spese incasso ¤	-EsC
spese per	7Ao3
spese per insoluto	FDc;
spese restano	EDaD
spese straordinarie	Z?M:
spesen	>3dJ
spett	B?<e
spett le	B?<e
spetta	;EH]
spital	W@?]
splatnosti	GFEa
split	CG>e
sponsor	p0G2
sponsor's	DZZ>
sport	d2X8
sport _ ¤	>LaD
sportello	Z<X;
sportello :	dF<J
spot	>IBc
spread	;IGa
sprechzeiten	GJHa
spring	3::v
spring term	BHDe
spurgo	PH[7
spät	65eG
spät storniert	>=Fa
spätesten	6@Jb
spätesten #	GM9g
spätesten _ #	>F7l
spätesten am	?H:j
spätesten am #	@H<g
spécimen	2~D"
spécimen _ chèque	DBc@
spécimen de	DBc@
spécimen de chèque	DBc@
squad	a@@M
square	^@@H
sr	;8:n
sra	E7Kk
srd	DbFN
srd #	P&YL
srd # kontant	^BY1
srd _ kontant	^BY1
srl	X=7Y
ssa	B@?f
st	C?Gk
st #	=Nf@
st # th	=Nf@
st _ #	ANJb
st _ paid	]NU8
st _ th	=Nf@
st february	@NNb
st half	;LLh
st installment paid	]NU8
st olave's	EIFa
st payment	>MFb
staan _ nog	@M]E
staan quitte	cW:-
staat	S<OS
staat _ #	7a=S
staat _ de	XD9V
staat _ gemeindesteuern	FH@a
staat _ meer	dJ6:
staat _ op	GEe9
staat _ open	N8aB
staat _ ¤	JL9g
staat dan	bNB@
staat het	DJ9g
staat niet	mD/3
staat niet meer	dJ6:
staat nog	(?^W
staat nog open	/?cK
staat nog ¤	JL9g
staat op	SDX9
staat und	FH@a
staat und gemeindesteuern	FH@a
staat ¤	9c@I
staat ¤ #	9c@I
stad	?AVY
stadlbauer	=>?f
stadt	594q
stadtwerke	<;?i
staff	^64S
staff park	bKH<
stage	1XOY
stall	FCBc
stamp	J7@b
stampa	9c>G
stand	PE_=
stand #	/<6t
stand _ #	aH>Q
stand _ in	WFO?
stand _ is	?Mh8
stand _ receiv	dFO3
stand _ ¤	/@SZ
stand at ¤	4IaJ
stand charge	::8i
stand order	g>l"
stand order in	WFO?
stand order is	?Mh8
stand order receiv	dFO3
start #	@KGd
start _ the	<Ip6
start _ your	CIi:
start with	LFn.
start with the	<Ip6
start with your	CIi:
startgeld	PaU0
startgeld wird	VHa:
stata _ il	JBa?
stata _ per	D]N;
stata addebitata	^;O<
stata annullata	@a=W
stata incassata	X>T7
stata pagata	Q3SN
stata revocata	ACe@
stata rifiutata	5Dl=
state	K^1M
statement _ #	WX0I
statement _ :	@JEe
statement _ account	D:>h
statement _ ¤	HCk5
statement balance	UI@[
statement clos	GGHa
statement date	9A<t
statement date #	CKNa
statement date :	BMHf
statement for	7^AH
statement is	V<PK
statement no	Ac=?
statement no #	Ac=?
statement of	aW3G
statement of #	d<A=
statement of account	D:>h
station	BBGa
stationnement	=B<g
stato	OR^7
stato :	VZ["
stato : annullata	Gd6H
stato : eliminata	:g6=
stato _ annullata	Gd6H
stato _ dal	WY=H
stato _ dalla	YBW8
stato _ eliminata	:g6=
stato _ il	@<cA
stato _ non	;RVO
stato archiviato	Bd>D
stato inviato	DTX@
stato prelevato	aH?K
stato respinto	=Ek:
stato respinto dalla	=Ek:
statt	LW4a
statu	CZT<
statu :	Jqa"
statu : annulliert	Ia@J
statu : geannuleerd	F^>E
statu : ingetrokken	G^9F
statu : paid	n819
statu : revers	<f5?
statu : storniert	Ee=@
statu : void	=j5:
statu _ annulliert	Ia@J
statu _ geannuleerd	F^>E
statu _ ingetrokken	G^9F
statu _ paid	n819
statu _ revers	<f5?
statu _ storniert	Ee=@
statu _ void	=j5:
statut	XVY+
statut :	VXX-
statut : annulé	?g;C
statut : annulée	Dg:J
statut _ annulé	?g;C
statut _ annulée	Dg:J
statut _ la	]EJ9
statut de	]EJ9
statut de la	]EJ9
stavolta	<IbI
stay _ us	BIFa
stay with	BIFa
stay with us	BIFa
std	<R=[
std _ #	EU>S
std à	CU>T
std à #	EU>S
steht	*9_Z
steht aus	=BcD
steht unten	:CaT
stel	@Db@
stel _ periodieke	@Db@
stel een	@Db@
stel een periodieke	@Db@
stellen	;9Oa
stellen wir	?@]R
stellplatz	=D=g
stellplatz #	BJGa
stempel	aG@J
step	=G>i
sterbegeldversicherung	[IN=
sterilizzazione	X<RH
stern	B>De
stessa	8Lg@
stesso	K>^C
stet angeben	IE>b
steuer	2UVO
steuerabzug	:B^M
steuerabzug _ lohn	:B^M
steuerabzug vom	:B^M
steuerabzug vom lohn	:B^M
steueramt	::>k
steuerlich	E>PW
steuernummer	<?Fg
steuernummer #	=FKd
steuernummer # #	=FKd
steuernummer _ #	=FKd
sticker	M?A_
still	;2kM
still _ come	?EMa
still _ on	BLAd
still _ pay	X@U@
still _ to	HIl1
still due	E5o5
still has	ILk3
still has to	ILk3
still open	?KXR
still owe	AKBb
still owing	DK<c
still stand	B7m6
still to	U=UC
still to come	?DP[
still to pay	X@U@
still unpaid	CAbJ
stimata	=VKW
stimati	<9h:
stipendio	n4L-
stipendio _ versare	5Al=
stitch	:FIg
stock	A<Cf
stone	@CEc
stop at	CODa
stopgezet	+<_]
stopgezet _ zelf	>Lf9
stopgezet gelieve	ILd?
stopp	T?SH
stopp _ your	SFa2
stopp from	mI64
stopp from your	eLA;
stopp the	@LJY
stopt	>HdB
stor	<@i=
storage	;;:k
store	T7@T
stornata	2uA0
stornata _ #	>g?8
stornata _ con	Kc;L
stornata il	>g?8
stornata il #	>g?8
stornata in	>NjB
stornata integralmente	Lh<G
stornato	0Z]-
stornato _ #	6fJ3
stornato il	6fJ3
stornato il #	6fJ3
stornato la	@7j@
storneringskosten	0?_R
storneringskosten _ #	51y#
storneringskosten ¤	C=g;
storneringskosten ¤ #	C=g;
storniert	Ha]3
storniert #	>gI,
storniert # ¤	M>dD
storniert _ #	-UON
storniert _ entstehen	LaDC
storniert _ ¤	M>dD
storniert am	/Y-U
storniert am #	/Y-U
storniert der	F@k4
storniert es	JTY:
storniert es entstehen	LaDC
stornierte	F=dG
stornierte rechnung	F=dG
stornierung	K@cB
storno	:oQ"
storno _ #	EFf5
storno _ fattura	Kb@@
storno _ rechnung	Me:D
storno della	GFa8
storno totale	Le?A
storno totale fattura	L]G@
storno zu	Me:D
storno zu rechnung	Me:D
stornogebühr	8)}#
stornogebühr #	D8l1
stornogebühr _ #	H;g@
stornokosten	43aU
stornorechnung	Av40
stornorechnung _ #	HaE@
stornorechnung _ re	IaF@
stornorechnung _ rechnung	IbCA
stornorechnung zu	Bp:2
stornorechnung zu #	HaE@
stornorechnung zu re	IaF@
stornorechnung zu rechnung	IbCA
stort	_8IL
stort het	a;Z?
storten	.5r;
storten _ #	FI7i
storten tegen #	JL@a
storten voor	IL>c
storten voor #	IL>c
storten wij	KLh6
str	ACFd
str #	ACFd
strada	G>>a
stradale	EEFa
strafe	DV>_
straight	dCEB
straight _ us	eKJ6
straight to	eKJ6
straight to us	eKJ6
stralciato	0s-1
straordinarie	Z?M:
strata	_D;N
strata _ #	AGFa
strata levy	gI=>
strata plan	AGFa
strata plan #	AGFa
straßenreinigung	79?l
street	;==m
stretch	KLg8
stretch to	KLg8
strictly	?@_G
strictly #	BCaA
strictly # days	BCaA
strictly _ days	BCaA
string	BCEa
strippenkaart	V2r(
strom	-7>w
stroom	4?7l
struck	9a;Q
struck off	C?Db
struck out	>d@;
structurée	>GaU
structurée :	FMGa
structurée : #	FMGa
structurée _ #	CJFe
struttura	S@c.
struttura e	=JbI
stub	><XO
stub _ payment	E?RT
stub with	?=^I
stub with payment	E?RT
student	T?OQ
student #	>F?f
student :	>K=h
student _ #	AIDd
student _ company	_IL:
student copy	^68W
student finance	PF@Z
student loan	_IL:
student loan company	_IL:
student whose	HOb=
studente	aIP2
studenti	<?]M
studentnummer	A?Cd
studi	O<J[
studi non	HFcD
studierendensekretariat	A@Ec
studierendenwerk	C@Ec
studio	KY3W
studio con	aI@V
studio legale	DDJa
stufe	=AAi
stufe #	?FCe
stunde	19l9
stunden	4aND
stunden _ abgesagt	IEd:
stunden vorher	IEd:
stunden vorher abgesagt	IEd:
stundung	;=i=
stuur	;@WQ
stuur _ kopie	GIc=
stuur een	GIc=
stuur een kopie	GIc=
stuur het	FJr,
stuur je	KNa?
stuurt	@DaI
style	EB;d
stérilisation	XE@Z
stück	C@Gb
su # :	OJX:
su _ #	.i_<
su _ ;	G]O;
su _ a	iE@C
su _ abone	@@l<
su _ al	<Je?
su _ anterior	1IIe
su _ atenderá	hG6C
su _ bancaria	^I9[
su _ con	D?ZM
su _ corriente	aOCI
su _ de	[8KQ
su _ del	?CgC
su _ di	uI%Q
su _ el	HDFa
su _ en	W@OG
su _ es	OF8a
su _ este	cDBC
su _ está	aU?E
su _ factura	3EdN
su _ fija	TAa9
su _ fue	?JTZ
su _ gracia	SGY9
su _ ha	CHaH
su _ habitual	eIB9
su _ junto	^M@R
su _ la	^LW5
su _ le	?MaI
su _ no	<Wd2
su _ nos	;GL[
su _ para	5?n6
su _ periódica	aGF6
su _ permanente	c8G1
su _ por	Eg;<
su _ quedan	aH@?
su _ quedará	GDcJ
su _ quedó	:KaT
su _ se	YF=a
su _ sin	j2@0
su _ tiene	ML[<
su _ veterinario	OIZ@
su _ y	OOa6
su _ ya	a?CU
su archivo	AaK:
su archivo no	L_@J
su aseguradora	R9MQ
su banco	P5RV
su banco ;	BNaH
su banco atenderá	aK>H
su banco el	4BZb
su banco ha	9HZS
su banco no	Y;^2
su banco nos	;GL[
su bono	iE3>
su caja	VKV=
su caja de	RKX?
su cargo	.5Ne
su carta	S[R(
su carta #	=^a*
su carta di	yI%J
su compañía	ZDW1
su compañía de	^GL9
su comunidad	aKAG
su confianza	BE4d
su consumo :	NAb3
su conto	UDO>
su contrato	EGAc
su cuenta	a?_#
su cuenta :	aN@K
su cuenta a	aO?J
su cuenta bancaria	aN?E
su cuenta corriente	aOCI
su cuenta de	nM<2
su cuenta el	iBB?
su cuenta es	gLA?
su cuenta habitual	cIB=
su cuenta terminada	mO4K
su cuenta tiene	ML[<
su cuota	YAa0
su cuota de	ZAT=
su cuota en	BNbA
su declaración	QN;a
su deuda	>DRY
su domiciliación	FHo4
su empresa	^=W-
su empresa le	@Nd>
su empresa no	6Gl?
su entidad	aE<U
su entidad atenderá	aI?F
su factura	H6bM
su factura anterior	<NhC
su favor	V]:9
su fianza	cGA?
su iban	YF^7
su línea	B@[N
su mandato	<M]W
su nómina	C;e0
su orden	Y7AZ
su orden permanente	c8G1
su padre	gC=;
su pago !	bNG8
su pago :	HDa4
su pago de	YM:[
su pago del	2JYa
su pago en	WH?S
su pago gracia	SGY9
su parte	a@/a
su patrón	aHG6
su pedido	]WE=
su pensión	aDO:
su permiso	=I_M
su piso	S?Y8
su plan veterinario	OIZ@
su próxima	ZI<T
su póliza	N:_B
su questa	_7F9
su recibo	@GSY
su recibo anterior	>MWX
su recurso	E_J>
su saldo a	ZDS:
su seguro	U=a@
su seguro de	;LS^
su seguro del	SGa6
su seguro no	??e;
su suscripción	VM>[
su suscripción se	VN@X
su tarjeta #	=g78
su tarjeta :	]NQ9
su tarjeta el	KG;[
su tarjeta ha	CEd=
su totalidad	QZO.
su transferencia	U?SB
su transferencia periódica	aGF6
su vencimiento	hHB3
su vencimiento la	aL^5
su visa	mI@-
su última	5C]S
su último	>NZN
su último pago	>NZN
sua	Z.SJ
sua _ a	wE(3
sua _ contabile	dFAC
sua _ di	S>PT
sua _ e	=Kl5
sua _ fattura	8EbQ
sua _ ha	X<PI
sua _ è	8?Oa
sua assicurazione	b>?N
sua banca	gD<N
sua banca e	=Kl5
sua banca ha	>O@c
sua nuora	c;T/
sua pensione	aJAE
sua posizione	U8YE
sua posizione contabile	dFAC
sua richiesta	D:Ja
sua ultima	8Il2
sub	J@?_
subito	<:Ma
subject	79Jd
subject :	=@=f
subject _ a	GFf;
subject to	?@YS
subject to a	GFf;
submitt	d5=C
submitt #	;GHd
submitt to	k8A2
subs	M9OX
subs are	GL@a
subs for	ZGY?
subs for #	aJ[:
subscription	XXN;
subscription _ this	EaR=
subscription _ year	?S]=
subscription for	>aEP
subscription renew	lLA4
subscription this	?S]=
subscription this year	?S]=
subtotaal	:@Dh
subvención	>EVY
succession	F?WV
successivo	^I7L
sueldo	H?9b
sueldo y	<@>e
suelta	48r0
suit	;DRa
suite	8]RJ
suite _ la	aL9U
suite _ votre	;8m;
suite au	IE=^
suite de	YAT@
suite de la	_L@G
suite à	8Q^J
suite à votre	@=g?
suivant	X>LJ
suivant seront	8IUY
suivante	Y?aD
suivra	Dc<I
sujeto	BABc
sujeto pasivo	BABc
sul	i3@K
sul _ #	:@;i
sul _ :	VOV@
sul _ del	aC=F
sul _ iban	AHb@
sul _ il	cJ@>
sul _ it	eMI;
sul cedolino	[CV@
sul conto	P?RN
sul conto iban	AHb@
sul conto il	cJ@>
sul conto it	eMI;
sul retro	;DP^
sul sito	<EYU
sul suo	bFEH
sul suo conto	bGI@
sulla	s:B2
sulla _ carta	bK:H
sulla _ inps	]H@G
sulla _ lasciata	cB>I
sulla _ non	9Fl7
sulla carta	e?O1
sulla carta lasciata	cB>I
sulla pensione	hAL4
sulla pensione inps	]H@G
sulla pensione non	;Ij:
sulla sua	_M;M
sulla sua carta	_M;M
sullo	fA;:
sullo stipendio	fA;:
sum	G7Ta
sum _ be	@MaM
sum _ ¤	I?>h
sum in	XJN@
sum in cash	XJN@
sum is	?JaF
sum will	cN=E
suma	1<Hf
suma a	9Kg@
suministro	Z6KQ
summary	7eEL
summe	HS*c
summe #	8f;@
summe _ #	?ICc
summe eur	>8Ci
summer	8;<o
summer term	HLEa
summon	EMEb
sunday	>?<k
sunday _ #	AIMb
sunny	B?Bd
sunny tour	EBFa
suo _ :	6^]I
suo _ a	dN<L
suo _ allo	WIZ:
suo _ corrente	_IH@
suo _ il	[J=S
suo _ non	GTS:
suo _ residuo	eL7I
suo _ restano	AKbC
suo _ ricorrente	ZMU6
suo _ ¤	BDf;
suo archivio	Ge:F
suo assegno	WET=
suo bonifico	XBX8
suo bonifico a	dN<L
suo bonifico ricorrente	ZMU6
suo carico	B:UT
suo carico :	>L_H
suo carico ¤	BDf;
suo conto	hDH<
suo conto corrente	_IH@
suo conto è	R@W@
suo credito	V3Y4
suo credito copre	cK>L
suo credito residuo	eL7I
suo credito restano	AKbC
suo debito	VF5^
suo debito è	?GCa
suo marito	W@RG
suo marito allo	WIZ:
suo ordine	GY=Z
suo pagamento	XGV.
suo versamento	LGX?
suoi	a=GE
suoi _ non	1B_T
suoi _ sono	eG@9
suoi pagamenti	[FQ5
suoi pagamenti non	3JiA
suoi pagamenti sono	eG@9
supera	aG7b
superficie	CBCe
superior	>=aG
supersed	2Vp"
supersed _ #	4&w-
supersed _ invoice	E]W;
supersed by	>v+1
supersed by invoice	Gd=@
supplement	a2FU
supply	39:s
supplément	7:p;
supprimé	/s10
supprimé par	9g7>
supprimée	9p30
sur	fL=G
sur _ #	Gg6G
sur _ avoir	bC@B
sur _ carte	WEX5
sur _ compte	XA=Z
sur _ de	Q>XK
sur _ dépôt	uF-1
sur _ gouv	DLa@
sur _ mois	9?Ya
sur _ n	Bf@<
sur _ pension	a=S3
sur _ portail	UK>Y
sur _ reçu	U=[1
sur _ salaire	^CT?
sur _ site	:EfD
sur carte	Bc8<
sur cette	L8eB
sur cette facture	L8eB
sur deux	U=[1
sur deux reçu	U=[1
sur facture	cQ=)
sur facture #	JbI=
sur facture n	Bf@<
sur la	^L8Q
sur la facture	[Z?7
sur le	a@@N
sur le dépôt	lF57
sur le portail	UK>Y
sur les	;7Wc
sur notre	5CgI
sur notre site	9EgB
sur présentation	9?aM
sur présentation de	9?aM
sur salaire	_@U7
sur simple	I7;g
sur ta	cIC>
sur ta carte	cIC>
sur vos	QA8]
sur votre	m>@@
sur votre avoir	bC@B
sur votre carte	@Ke<
sur votre compte	^C;S
sur votre dépôt	hK9>
sur votre pension	a=V6
sur votre prochain	VIZ:
sur votre salaire	^CT?
surcharge	+:Xb
surcharge _ #	DE?f
surcharge ¤	EE@d
surcharge ¤ #	EE@d
sure _ is	bLG?
sure there	bLG?
sure there is	bLG?
sure we	DMc=
surgeon	?DBd
surrender	Dl54
surtaxé	KB>_
sus _ de	b=T8
sus _ recibo	ELaF
sus _ se	C^@H
sus _ y	GJb@
sus alegacion	B_X7
sus dato	CC=e
sus derecho	aAAB
sus pago	ME]2
sus próximo	ELaF
sus próximo recibo	ELaF
suscripción regalo	UEZ/
suscripción se	VN@X
suscrito	YAY7
suscrito _ pac	aBT:
suscrito a	aBT:
suscrito a pac	aBT:
suspend	A=ZO
suspend _ l'obligation	JFc<
suspend pas l'obligation	JFc<
suspende	B?MZ
suspende _ obligación	LHa@
suspende la	LHa@
suspende la obligación	LHa@
suspendió	EaM4
suspendu	>FUU
suspendue	:@[N
suspendue le	@GXO
suspension	<BIb
suspension de	@HaD
suspensión	;?Hc
suspenso	@LYT
sustitución	OBb:
sustituida	<t37
sustituida _ la	Bp8/
sustituida _ otra	DaAC
sustituida por	?t4-
sustituida por la	Bp8/
sustituida por otra	DaAC
sustituye	<@x,
sustituye _ la	?@r1
sustituye a	?5u1
sustituye a la	?5u1
sustituye al	@:k;
sustituye por	K^>H
suva	f;Q,
suya :	AOaJ
suya : #	AOaJ
suya _ #	AOaJ
sw	dKB;
sw #	dKB;
sweep	BACb
swept	?EGf
swimm _ the	XL[@
swimm on	XL[@
swimm on the	XL[@
switch	0?Ta
switch _ direct	9IYN
switch off	?A>d
switch to	9IZM
switch to direct	9IYN
symptombezogene	AIKc
symptombezogene untersuchung	AIKc
syndic	K9Gc
syndic _ paie	T@[:
syndic de	OG=]
syndicat	GI>a
syndicat des	JL@a
syndicu	cC>O
system	??:h
système	^M?S
szf	aAN5
számla	BAEe
sábado	;E>h
sábado #	;E>h
säumniszuschlag	>F8h
séanc	<A9l
séanc _ #	FF>c
séance	87bK
sécurité	9>Ua
sécurité sociale	=AW[
séjour	Y:KS
séjour _ #	>G?g
séjour _ en	YGO4
séjour du	EL?g
séjour du #	EL?g
séjour pris	YGO4
séjour pris en	YGO4
sì	a=/_
sólo	:Dk;
söhne	cF:J
süd	>B?d
t	3L<l
t #	E>=h
t _ #	N@[H
t _ v	:d?H
t b	JbI>
t b v	JbI>
t m	N>RQ
t n	?AGd
t n v	?AGd
t w	EdD:
t w v	EdD:
ta	Q7/k
ta _ enregistrée	WJ];
ta carte	cGQ<
ta carte enregistrée	WJ];
tab	@HTZ
tabaccheria	[H2b
table	:C@j
taeg	C;<m
tag	O:SR
tag _ entlassung	XJR=
tag balance	UJ^>
tag bei	XJR=
tag bei entlassung	XJR=
tage	R?6e
tage _ #	@I=h
tage nach	aGBD
tage netto	4IL_
tage x	FMDa
tage x #	FMDa
tage à	DJCb
tage à #	DJCb
tagen #	MNe:
tagen # %	MNe:
tagen _ %	MNe:
tagen _ abzug	KL-m
tagen _ rechnungsdatum	KOBa
tagen ab	TK?a
tagen nach	IK>d
tagen nach rechnungsdatum	KOBa
tagen netto	MNi8
tagen ohne	KH9h
tagen ohne abzug	KL-m
tagliando	ZA=T
taglio	2;Va
taille	;C?h
taille _ haie	BD?d
take _ #	aHS?
take _ by	INa@
take _ money	gFF6
take _ of	aL<P
take _ to	?DVR
take care	aL<P
take care of	aL<P
take it	@EK^
take no	=CcL
take place	=[DY
take the	aFCC
take the money	gFF6
take this	YKX<
take this by	INa@
take your	HJ;h
take ¤	aHa6
take ¤ #	aHa6
taken	}FG%
taken #	~9-#
taken _ #	dB8C
taken _ leav	EGaD
taken _ of	aB;H
taken _ the	U:NN
taken _ your	qB87
taken at	k?C-
taken at the	k?C-
taken automatically	U=XB
taken from	SB?X
taken from the	?GAe
taken from your	dECC
taken off	PLX@
taken off leav	EGaD
taken off the	5H[Q
taken off your	jE97
taken on	hEM9
taken on #	fE8?
taken out	fFA:
taken out of	fFA:
tale	@FQa
tale addebito	BJb>
talk	HL>e
talk to	HL?c
taller	JM:e
taller de	G]?L
talon	.;VU
talon #	2B<s
talon _ dessou	IN=c
talon ci	IN=c
talon ci dessou	IN=c
talón	5?XW
tamarack	=CIb
también	9>+o
tan	;=;l
tandart	<9;f
tandartspraktijk	B>>e
tandartspraktijk de	CA@b
tanguy	RE?a
tanjong	GGEa
tank	?C?h
tanneur	GKIa
tantièm	:D@l
tantièm _ #	;GAk
tap	AB@d
tard	@IFg
tardar	XF;Q
tardar _ #	4K?p
tardar el	2H?r
tardar el #	8L@m
tarde	;A=h
tardi	;DRa
tardío	:FSa
targa	<@Cl
targa _ #	@CEh
tari	LU;X
tari #	Z>3a
tarief	A75q
tarief _ #	AF?h
tarief per	;=?i
tarif	4_DL
tarifa	3S0a
tarifa #	GDIa
tariff	;9Am
tariffa	<9_G
tariffa agevolata	IGAc
tarihi	EIFa
tarihi :	EIFa
tarihi : #	EIFa
tarihi _ #	EIFa
tarjeta	E@^J
tarjeta #	SaM-
tarjeta # denegada	ACb;
tarjeta # operación	W?O:
tarjeta :	QD[1
tarjeta : activo	gJ6J
tarjeta _ #	a3;R
tarjeta _ :	jG5@
tarjeta _ activo	gJ6J
tarjeta _ caja	^MT*
tarjeta _ del	?Gm1
tarjeta _ denegada	>Ce:
tarjeta _ el	@g/a
tarjeta _ en	T=Y=
tarjeta _ la	ZM8]
tarjeta _ operación	U=U0
tarjeta _ pasó	?Lf<
tarjeta _ sido	EEa=
tarjeta _ teléfono	EMe;
tarjeta _ terminación	E?Ha
tarjeta _ tiene	^L<S
tarjeta _ ¤	bM@@
tarjeta al	KM>a
tarjeta ante	?Gm1
tarjeta ante del	?Gm1
tarjeta con	aFH9
tarjeta de	;KaN
tarjeta el	TF9R
tarjeta el #	QG:U
tarjeta en	FBCc
tarjeta en caja	^MT*
tarjeta guardada	U7Z,
tarjeta ha	CEd=
tarjeta ha sido	EEa=
tarjeta no	<HDc
tarjeta no pasó	?Lf<
tarjeta o	CLi?
tarjeta por	EMe;
tarjeta por teléfono	EMe;
tarjeta que	eHAC
tarjeta rechazada	;>VU
tarjeta regalo	ZEQ6
tarjeta terminación	N7Z5
tarjeta terminación #	N7Z5
tarjeta terminada	WFQ?
tarjeta terminada en	WFQ?
tarjeta visa	aGE:
tarjeta visa #	hK8<
tasa :	?DMX
tasa : #	?DMX
tasa _ #	9BK]
tasa _ basura	P?ZI
tasa _ en	iB?9
tasa _ vado	>EI_
tasa de	K<aP
tasa de basura	P?ZI
tasa por	9Z2^
tasa por vado	>EI_
tasa se	6Fj;
tasker	CBAh
tassa	?NI_
tassa automobilistica	@<Be
tassa rifiuti	V?LN
tassa rifiuti #	aFS=
tassazione	<e8?
tasse	e/Z6
tasse universitarie	j;D6
tasso	FE=b
tatzeit	AEEa
taux	AA=f
tavole	EDIa
tax	=DPa
tax #	V=LQ
tax # #	ED@a
tax # :	]NU8
tax _ #	BJ.o
tax _ for	D[<Q
tax _ inv	K^J<
tax _ notice	JG-p
tax _ only	V_@>
tax _ pay	]O@N
tax _ so	VL^;
tax _ to	]A_+
tax bill	A?aF
tax code	]KZ8
tax code so	VL^;
tax demand	GB,q
tax invoice	,>dH
tax invoice #	>T7a
tax invoice inv	K^J<
tax payable	FJ<c
tax purpos	V_@>
tax purpos only	V_@>
tax return	Aa?T
tax rout	XHV<
tax rout to	XHV<
tax still	[F]2
tax still to	[F]2
tax year	FJBa
tax ¤	EF=f
tax ¤ #	EF=f
taxe	G@Gc
taxe #	5@Fm
taxe _ this	LOb=
taxe d'habitation	EFBb
taxe fait	CV_@
taxe foncière	5XMN
taxe forward	LOb=
taxe forward this	LOb=
taxe reste	HJg8
taxe scolair	aKL:
taxpayer	3B<o
taxpayer :	GFCb
tb	B>>g
tb #	DCBc
td	>W2]
td #	>W2]
te	@GXV
te _ #	_M7T
te _ aan	+Bs3
te _ afgezegd	@;g<
te _ betaalt	JNa<
te _ bij	Q;RM
te _ dan	VM<[
te _ door	a=JH
te _ el	UI@V
te _ geannuleerd	D6k8
te _ het	aGAB
te _ la	F^@H
te _ met	@GKa
te _ na	]EP8
te _ naar	HMd?
te _ op	J8>_
te _ pasamo	bJD@
te _ per	6Fh=
te _ tegen	>EFb
te _ ten	@I=e
te _ uiterlijk	AKBa
te _ uw	aDFJ
te _ vanaf	MO@_
te _ voor	<C]L
te _ vóór	CBFa
te _ wij	[DS@
te _ zero	^^1:
te _ ¤	ZZI;
te betalen :	,C[N
te betalen door	a=JH
te betalen na	]EP8
te betalen vóór	GJ6m
te betalen zero	^^1:
te betalen ¤	V]J9
te doen	bAN?
te doen het	aGAB
te gaan	CKb:
te innen	X@T:
te innen bij	X@T:
te la	bD<K
te laag	<MPa
te laat	6+n?
te laat afgezegd	@;g<
te laat dan	JN=b
te laat geannuleerd	D6k8
te laat voor	DHb@
te lo	7bMH
te maken	X?GV
te passen	CKe>
te rekenen	>EP[
te rekenen vanaf	MO@_
te storten	45fE
te storten voor	IL>c
te veel	CEm/
te vereffenen	58m;
te vermelden	FC:g
te vervallen	<k@8
te voldoen	J=VO
te voldoen :	aHJ&
te voldoen binnen	LNj6
te voldoen per	6Gj7
te voldoen vóór	GCb?
tea	AD:j
teacher	FFIa
team	101u
tear	?k<9
tear _ up	BdC9
tear this	Ef?7
techniek	[><L
tecnico	]7CI
tegemoet	@FN^
tegemoetkom	<[Y7
tegen	K(]V
tegen #	6D/s
tegen # #	?H7j
tegen _ #	5GLf
tegen de	:Ax&
tegen het	j1C:
tegen uiterlijk	MNa@
tegen uiterlijk #	MNa@
tegengeboekt	+y3*
tegengeboekt #	:k@6
tegengeboekt # #	:k@6
tegengeboekt _ #	1s80
tegengeboekt op	9f@<
tegengeboekt op #	9f@<
tegenpartij	cH??
tegenpartij betaalt	aMBG
tego	W4d6
tego _ betalen	aKBO
tego _ uw	i@;6
tego _ verrekend	ILa<
tego _ ¤	Z>R>
tego is	DLc;
tego is verrekend	ILa<
tego te	aKBO
tego te betalen	aKBO
tego van	i:G3
tego van ¤	a=O@
tego verrekend	EKaA
tego vorige	@HI]
teil	74hI
teil der	>Fh8
teil des	GFf7
teilbetrag	=@Jh
teilbetrag #	7KY]
teilbetrag # :	:MIh
teilbetrag :	BIAe
teilbetrag : #	BIAe
teilbetrag _ #	BIAe
teilbetrag _ :	:MIh
teilbeträge	=CPY
teilen _ uns	JHa@
teilen sie uns	JHa@
teilgutschrift	FNh8
teilgutschrift _ #	FNh8
teilhabe	dFB;
teilkasko	a<7P
teilnahme	:CeL
teilnahme _ lastschriftverfahren	ALd8
teilnahme am	:Jk4
teilnahme am lastschriftverfahren	ALd8
teilnehmer	=A^R
teilnehmer _ lastschriftverfahren	AFe<
teilnehmer am	AFe<
teilnehmer am lastschriftverfahren	AFe<
teilweise	"8yJ
teilzahlung	89i9
tejado	6A<j
tekort	AAj5
tel	CIKb
tel #	CIKb
tel # #	CIKb
tel _ #	CIKb
telecom	B@Dc
telefon	75If
telefonisch	CD=h
telefoon	@a9N
telepas	o>2;
telepeaje	MJg5
television	CC>a
television licence	DG@a
telken	SL@T
tell	a?OF
tell _ in	NLaB
tell _ the	INa@
tell us	V@SI
tell us the	INa@
telt	2XWK
telt niet	8eG:
teléfono	9B^R
temp	G8aR
tempo	ACBc
tempo fino	EKCa
ten	K^2V
ten #	bH>?
ten _ #	DKHa
ten _ of	AGLa
ten _ op	=D=g
ten _ van	WT@H
ten _ verstuurd	CeB;
ten days	AD8j
ten instalment	<E?e
ten laatste	5=7s
ten laatste #	DKIa
ten laatste op	=D=g
ten laste	Y/FR
ten laste van	a3HM
ten onrechte	:m<7
ten onrechte verstuurd	CeB;
tenancy	d>I?
tenancy deposit	f>T6
tenant	<GNa
tender	u<T'
tender _ #	s@@,
tender ¤	s@@,
tender ¤ #	s@@,
tendrá	ACAd
tendrán	@JG^
tenemo	B@aI
tenemo su	FAj3
tenerne	L_H>
tenerne conto	L_H>
tenez	5oI'
tenez _ compte	BdO1
tenez pas	BbP1
tenez pas compte	BbP1
tenga	FdP<
tenga _ cuenta	=aNF
tenga _ della	LEaD
tenga _ solo	Ff=7
tenga conto	3eL?
tenga conto della	LEaD
tenga conto solo	Ff=7
tenga en	=aNF
tenga en cuenta	=aNF
tenga la	aKJ3
tenga saldo	bC5Z
tengo	=JAd
tenir	<fEJ
tenir _ de	;aTA
tenir compte	<fEJ
tenir compte de	;aTA
tenni	CDEa
tenni club	EEEa
tenth	GKCa
tenuta	h@=Y
tenuto	:B[R
tenuto a	ALc;
tenzij	8IX^
tenzij u	9JaV
tenía	JG]=
ter _ :	?e>;
ter _ van	=8k5
ter info	_c92
ter informatie	La/G
ter vervang	?;l0
ter vervang van	?;l0
tercero	G<XU
teresa	B?Ed
term	O<Bc
term #	3A?o
term :	]@TC
term : #	:FPX
term : dd	nJ04
term : net	BLHa
term : strictly	BEc>
term _ #	9EMa
term _ been	hF6:
term _ dd	nJ04
term _ net	BLHa
term _ strictly	BEb?
term are	JKEa
term has	b@T/
term iii	BKJa
term's	gIB6
terme	BGCd
termijn	T,[O
termijn #	X:UF
termijn # #	NEd>
termijn # van	aC:E
termijn :	:J:n
termijn _ er	XDX:
termijn _ mei	<KKa
termijn _ uiterlijk	=LEe
termijn _ van	aC:E
termijn ontvangen	PBe/
termijn ontvangen er	XDX:
termijn van	dK=J
termijnbedrag	VC?X
termijnbedrag _ ¤	AL=e
termijnbedrag op	QLd8
termijnbedrag van	XH>W
termijnbedragen	a<>W
termijnbedragen :	=KSP
termijnbedragen : ¤	=KSP
termijnbedragen _ het	oG/;
termijnbedragen _ ¤	=KSP
termijnen :	@HZO
termijnen : geef	AMaA
termijnen _ #	D/eG
termijnen _ :	hI=@
termijnen _ geef	AMaA
termijnen _ ¤	aG;L
termijnen betaald	II];
termijnen betaald #	II];
termijnen van	eF7H
termijnen van ¤	aG;L
termin	,1jJ
termin _ spät	LId:
termin am	DCd:
termin mehr	FLc=
termin zu	BFi8
termin zu spät	LId:
termina	QA@a
termina con #	^IN=
terminación	BaXC
terminación #	DbUC
terminada	ZET7
terminada _ #	ZET7
terminada en	ZET7
terminada en #	ZET7
terminado	J4aC
terminado _ #	VB7^
terminado en	eG8H
terminado en #	eG8H
terminant	ZGN9
terminant _ #	ZGN9
terminant par	ZGN9
terminant par #	ZGN9
termination	@:SR
termination :	LJa?
termination : premium	LJa?
termination _ premium	LJa?
termination charge	E@f8
termine	H68l
termine :	<ENd
termine : #	<LDh
termine _ #	PK?[
termine _ pagamento	EI<c
termine di	>E6k
termine di pagamento	EI<c
termine ultimo	ALAb
termini	9GUT
terminé	:Cj6
terminó	9=aQ
terminó _ #	9AaT
terminó el	9AaT
terminó el #	9AaT
termo	CHAc
termo _ #	CHAc
terpstra	B=Eb
terra	C@C_
terug	IMe=
terug :	Xe85
terug ?	OOa?
terug _ #	U>9X
terug _ de	79jA
terug _ het	?Dg8
terug op	<AQZ
terug van	@Di9
terug voor	HIj6
terug zodra	=@e@
terugbetal	:=OY
terugbetalen	EC=b
terugboeken	IM_@
teruggaaf	a@Y8
teruggeboekt	,if3
teruggebracht	>C=e
teruggebracht :	>C=e
teruggedraaid	)ob&
teruggestort	2pD"
terugvragen	IMc<
terza	>D>f
terzo	hFA5
terzo pagante	jF;6
tesoriere	6aZ>
tessera	R=CT
test	7G)l
test #	F>Dd
test print	Gk?2
text	P?:c
textform	BA?b
th #	=Nf@
th # th	=Nf@
th _ #	*GZi
th _ it	GNaC
th _ th	=Nf@
th _ usual	aNL@
th and	MOb>
th as	aNL@
th as usual	aNL@
th february #	?IJc
th instalment	BMJa
th january	?HFi
th january #	DLHd
th of	aHIA
th or	=Nf@
th or #	=Nf@
than	HDAc
than # #	CKDh
than # days	LI?c
than # hour	HHf;
than # january	JMGa
than _ days	LI?c
than _ hour	HHf;
than _ january	JMGa
than your	HL@^
thank #	RI>Q
thank # #	9OJf
thank _ !	YI:X
thank _ #	WJ6S
thank _ :	7Ki9
thank _ sum	TEW:
thank _ your	8Ji<
thank _ ¤	FOa?
thank and	ONa=
thank cash	mK<0
thank for	>V1c
thank the	TEW:
thank the sum	TEW:
thank you !	>MDe
thank you :	7Ki9
thank ¤	_L@C
thank ¤ #	_L@C
that	L:4q
that _ #	DG@c
that _ can	KMc<
that _ have	IU?a
that _ is	c>M;
that _ remain	MLa@
that _ ¤	@G9j
that date	?G_H
that is	HKAb
that money	@MaC
that the	ZE;S
that this	b9L:
that we can	KMd;
that's	U@5a
that's #	ANLa
that's _ #	?D?g
that's _ right	aLK=
that's all	aLK=
that's all right	aLK=
that's ¤	BECd
that's ¤ #	BECd
the # day	GZQ@
the _ !	a@JL
the _ #	La>R
the _ account	O<TP
the _ amount	;?gD
the _ and	N:_I
the _ are	WE8Y
the _ at	6@@n
the _ automatically	0OpE
the _ balance	UUZ6
the _ below	BAj<
the _ bill	]9OH
the _ busines	@MYQ
the _ by	UD8c
the _ cancel	YM^<
the _ change	DHe:
the _ clean	_KW5
the _ clear	=C?f
the _ code	@Cc@
the _ come	L>PX
the _ cost	X8HW
the _ council	dIR7
the _ days	=b@G
the _ debit	<GVS
the _ did	CaP;
the _ direct	jF?1
the _ does	6HiB
the _ door	=FGa
the _ driver's	bGA=
the _ due	]@LK
the _ ending	QB?S
the _ fee	N4n3
the _ fees	DaS=
the _ filing	HZU8
the _ for	O1Pa
the _ fund	FbC>
the _ go	CIKa
the _ has	aEFG
the _ hire	cKG:
the _ hour	F[X?
the _ if	IMAa
the _ in	O=e=
the _ instalment	8J_L
the _ insurance	aLDA
the _ invoice	>aS?
the _ isn't	DL<f
the _ itself	M?d=
the _ just	bNE>
the _ leav	PG<Z
the _ line	FJ>a
the _ list	TC4e
the _ man	BHBd
the _ may	>HVS
the _ money	ELDa
the _ month's	?ObG
the _ music	aFW4
the _ must	IM>d
the _ named	FLa?
the _ not	HB9g
the _ notice	KBa@
the _ number	>E3j
the _ once	BBaD
the _ one	I0[T
the _ online	INe:
the _ only	=?V[
the _ pass	aJHA
the _ payment	aD1X
the _ pays	bLLB
the _ plan	[LY<
the _ portal	;Gh:
the _ premium	ZIa<
the _ price	aMJ@
the _ rate	bJ;I
the _ remain	GIq.
the _ saved	TN[<
the _ sent	=<cF
the _ shall	8G:g
the _ shown	aAX=
the _ side	ZMP?
the _ slip	[F>T
the _ so	]?b/
the _ stand	O2r%
the _ the	ELEa
the _ this	Ya?>
the _ to	7BZU
the _ under	cFC@
the _ until	<JI^
the _ up	aL=W
the _ value	K^>W
the _ visit	KaC@
the _ was	TbS3
the _ way	DMbB
the _ we	aBX@
the _ year	[A7Y
the _ you	g>FE
the _ ¤	W[0X
the above	cBP:
the above sum	ZGU:
the account is	R8[C
the account stand	XGT9
the amount	a?_6
the amount due	]N:R
the amount has	W>UC
the amount is	NMd=
the amount leav	^LI@
the amount to	?MOU
the amount you	_M7X
the annual	DMBd
the arrear	HNc>
the association	JH=a
the attach	Ia9Y
the back	;<N^
the balance	:O^J
the balance is	<HaT
the balance of	>SIa
the bank	SI7[
the bar	8V;^
the bill	6:dM
the bin clean	WL[:
the board	<F@j
the book	1D;p
the brace	C];M
the camp	GMBa
the camp cost	FMCa
the car	VaK3
the card	aB^9
the card ending	bLF?
the card on	HEi4
the card saved	TN[<
the card we	dGP4
the card you	bFY.
the caretaker	DG>b
the case	_RO6
the case is	iU2>
the case will	>Gf=
the charg	Y1_;
the charge	Q<]C
the charge for	_G@J
the check off	YLT?
the cheque	MMa?
the claim	XHY?
the claimant	ALCa
the clean	HLc>
the club	?c?C
the club's	UAX9
the club's account	WAY2
the committee	:[Z:
the company	>N_F
the content	@JK^
the cost	8HWR
the cost of	AId=
the council	bCW3
the council meet	VKW>
the council pays	cMO<
the counter	YFQ;
the county	eAN:
the county music	aFW4
the course	?Y?a
the court	KaNA
the court may	=LYP
the court on	7fL@
the credit	_;KJ
the credit on	Z>S7
the customer	4EhJ
the cut	bFV8
the damage	DRc:
the date shown	QJg4
the day before	aNW@
the debt	FEAa
the deposit	Z=OI
the deposit of	LOa@
the desk	K=YJ
the desk by	aBFE
the difference	XI^?
the direct debit	<GVS
the draft	?>dC
the draw	AJLa
the due	]IZ7
the due date	]IZ7
the easiest	HNc=
the easiest way	HNc=
the estate	TaT:
the estate has	aAT;
the exces	aIAH
the executor	7hI1
the family	@Jd>
the fee	X:DY
the fee for	Z@SA
the fee of	JD>c
the final	iJQ2
the final balance	eL>=
the financial	FCDa
the fine	aH]6
the fine is	_L@I
the firm you	TLW?
the first instalment	?Le=
the first of	9MGi
the first ¤	LM>Z
the form	CJf<
the form overleaf	EMd<
the front	^K@H
the full	7OXO
the full amount	A9Pa
the full balance	DY^1
the funeral	>[TC
the gate	FI<d
the green	^E@H
the half	]D@L
the hall	MaBB
the handset	DaD?
the holiday	ELBa
the hospital	_DP@
the house	4g1E
the invoice	9;W[
the invoice date	NM5k
the job	FcC7
the last	HX]@
the last day	MO_@
the last month's	?ObG
the last one	E@VP
the late	;QYM
the late fee	C:k9
the late filing	HZU8
the law	CLFa
the mandate	VLZ@
the matter	@G@b
the moment	BMcC
the money	X=c9
the money leav	MK?[
the money you	ZFS9
the new	fKJ=
the next	cAIC
the next busines	@MYQ
the night	BHAb
the november	CM@a
the original	>^^3
the other driver's	bGA=
the other side	ZMP?
the other ¤	9La_
the overdue	Ab<H
the park	J<bJ
the payment	OJs*
the payment of	_NI=
the payslip	BIi1
the penalty	@Qf7
the phone	>HZS
the place	F@^F
the plumber's	FGa@
the policy	IW9a
the post	=aa6
the premium	T@n/
the premium of	=Gf<
the price	[J_;
the property	FJ7g
the qr	IM=b
the rate	ZJO?
the rate on	ZJP<
the receipt	EGi5
the regatta	JYT>
the regatta did	JYT>
the remain balance	GMa>
the rent	S<aI
the rental	UN]>
the repairer	^GK<
the repairer direct	^GK<
the rest	=FK_
the right	99fB
the right one	H:e>
the right to	>HG_
the same	KR;_
the second	?E>i
the shop	BIHa
the slip	>K^J
the society	B]@O
the student	FIh6
the subscription	CKc>
the sum	AAbD
the sum is	BKc=
the surcharge	5Ji9
the tax	GL9g
the tea	HIAa
the tenant	CLa?
the third	GKCa
the time	@M^H
the tin	HMBa
the toll	LBf<
the total shown	cG=D
the treasurer	@F_I
the trial	Z]C@
the tuition	BEaD
the tuition fee	FHa>
the university	_IK:
the usual	aEEB
the vehicle	ONa@
the visa	aKS:
the visa you	VLU?
the water	?BbP
the whole	aLAJ
the whole bill	gH;8
the whole of	WSQ?
the work	=iR2
the wrong	C^U8
the year #	aGGD
the year :	4Ki;
the year ¤	[Z8C
the yearly	XK=P
the zoo	EcE>
the ¤	MaBJ
the ¤ #	MaBJ
their	D9Fd
their share	4MkB
them	L=>d
them _ once	LOb=
them at	LOb=
them at once	LOb=
themselv	S@]A
then	<;Kh
then #	BKFe
then # of	DLHa
then _ it	ALb@
then _ of	BKDd
then _ on	FLBa
then claim	:FfA
then claim it	BLb>
there _ no	=@Q[
there _ noth	VWL:
there is	TS@P
there is noth	]]+6
there was	6>dH
there was noth	6>dH
there's _ #	@GdB
there's a	DDBe
there's no	FZ>Z
there's noth	dGCA
there's ¤	@GdB
there's ¤ #	@GdB
thereafter	J;8e
therefore	0?Mc
these	U;1i
they	I>3g
they're	?ECd
thibodeau	?CGb
thing	^@<Q
third	N8H]
third _ payer	UBZ1
third instalment	KE>]
third party	UBZ1
third party payer	UBZ1
this	YTY2
this _ :	eA%k
this _ ?	DDbD
this _ an	9fCN
this _ and	KeV)
this _ are	jI7:
this _ at	aL?J
this _ be	AEAa
this _ been	aJAD
this _ charg	:;n+
this _ charge	X]L7
this _ direct	UM^?
this _ directly	fI;B
this _ fall	DaCE
this _ for	L7o/
this _ from	cAJL
this _ has	b^@2
this _ have	dM><
this _ in	g]65
this _ instead	H8PY
this _ invoice	aG?E
this _ is	[XF@
this _ it	jJ89
this _ my	Fc>@
this _ need	JIbE
this _ no	@cK<
this _ notice	Df>9
this _ now	?EVV
this _ off	cVJ+
this _ on	TW[5
this _ open	9EdA
this _ payable	AFeA
this _ please	V7[.
this _ replac	C8n2
this _ subscription	FWX>
this _ supersed	B:g<
this _ thank	_L8[
this _ the	L5YR
this _ through	gF?9
this _ to	R=RM
this _ was	jQ<3
this _ what	9CcN
this _ will	hEK<
this _ with	XVW8
this _ within	AKaC
this _ year	SHa8
this _ you	JEaI
this _ your	g8_4
this _ ¤	PJ?_
this account	cEO;
this account in	VW@D
this account with	[IR<
this amount to	cDAF
this amount was	e=>H
this assessment	iM6G
this bill	SS_.
this bill by	TGZ@
this bill has	Bg9E
this bill in	dF=E
this bill is	N[N;
this bill please	X6Q@
this bill replac	K?cC
this bill to	9FOY
this by	9@Oe
this by #	@F6s
this by direct	UM^?
this charge	G[Z.
this charge has	>bCE
this copy	X?UB
this correct	LEb?
this date	JEa?
this debt	DaS4
this debt off	F[X5
this document	<g?<
this doesn't	@HbA
this fee	8Rg,
this half	YEZ4
this half year	SH]6
this invoice	iKN1
this invoice for	Y6Z<
this invoice has	aU>@
this invoice in	cT5A
this invoice is	OaJ8
this invoice on	VcA4
this invoice replac	C>h5
this invoice supersed	B:f=
this invoice was	BNa@
this is	=HXT
this is a	I6eJ
this is not	RXN:
this is now	?EVV
this is your	;<_M
this letter	A@QY
this money	Kd:C
this month	?[KV
this month's	;9bG
this month's charg	:;n+
this no	0>iC
this notice	>PC]
this notice is	UF>^
this one	BiT9
this one instead	H8PY
this one yourself	KId?
this one's	=DTT
this order	]HR8
this part	D:f@
this part for	D:f@
this penalty	[^O0
this penalty charge	^K[4
this placement	VKW>
this policy	>?i;
this portion	B7]P
this portion for	B7l>
this premium	[]?@
this property	ZJP<
this quarter	Z1Y:
this renewal	;_]4
this rent	aDJ9
this slip	BIcA
this statement	b;a/
this statement is	^=T8
this sum will	aN>F
this tariff	BJaB
this term	[AX:
this term has	^BW0
this term's	aLH@
this through	gE;;
this through your	gE;;
this time	P]Q=
this visit	Oa9E
this year's subscription	FWX>
thoma	>=Ai
those	04]T
those who	FG<f
three	LN2b
three _ of	FK@b
three busines	IMc>
three busines days	IMc>
three days	cEL;
three month	CJ@c
through	n:H:
through #	BHAb
through # #	BHAb
through :	PL<[
through _ #	MF9X
through _ bank	bD;J
through _ tax	]KZ8
through _ the	bNAB
through on	gE;?
through on the	bNAB
through payroll	WG]7
through your	a?MH
through your tax	]KZ8
thru	<DEc
thumb	GFIa
thumb garden	GFIa
thur	<JCf
thur _ #	CKFa
thursday	:D:o
thursday #	CHHc
thwaite	FDHa
ti	Z2FW
tick	IFBa
ticket	W>JP
ticket #	E?=j
ticket _ #	.m0<
ticket _ carico	0Ei?
ticket _ per	KEd<
ticket _ à	DLd8
ticket a	0Ei?
ticket a carico	0Ei?
ticket da	ILb=
ticket dovuto	G[M8
ticket modérateur	9@TW
ticket modérateur à	DLd8
tidwell	@;?c
tiempo	FFAa
tien	]5DX
tien _ :	AMaA
tien _ hacer	fF9;
tien _ van	dG>?
tien keer	SK>X
tien que	];U:
tien que hacer	fF9;
tien termijnen	_DT1
tien termijnen :	AMaA
tien termijnen van	dG>?
tienda	.:Im
tienda _ conveniencia	;JSZ
tienda de	9FPa
tienda de conveniencia	;JSZ
tiene	]C9Z
tiene #	/AeD
tiene _ hacer	L>PW
tiene _ pagarla	?dB=
tiene _ pagarlo	Ga<O
tiene _ recibo	,DhH
tiene _ saldo	YJS;
tiene domiciliado	<L_N
tiene domiciliado el	<Li:
tiene el	9MeN
tiene el recibo	:MeH
tiene que	OZ7X
tiene que hacer	L>PW
tiene que pagarla	?dB=
tiene que pagarlo	Ga<O
tiene un saldo	YJS;
tienen	3EeS
tienen _ hacer	?McE
tienen que	4In?
tienen que hacer	?McE
tienrittenkaart	_=Z2
tier	N<aE
tier _ :	VFU>
tier _ intégral	sF-A
tier _ partiel	>NcD
tier garant	0Er?
tier garant :	2FoA
tier payant	^>Y*
tier payant :	jI7B
tier payant intégral	sF-A
tier payant partiel	>NcD
tijd	8ATT
tijdig	>A]U
tijdvak	FNCb
tijdvak _ #	FNCb
tikkie	q:N*
tikkie is	a>V>
till	7?3u
till the	AHGa
tilleul	[?6W
timbro	>:YV
time _ may	JLe9
time and	IKa?
time of	dAX4
time so	aOBE
time ¤ #	ZJZ>
tin	DI?e
tip	-@jK
tip _ à	BJc>
tip sepa	4GeK
tip sepa à	BJc>
tipo	26YU
tipo de	;8d>
tischlerei	f93G
title	RD=Y
title _ the	SF>V
titolare	e5G7
titolare del	@GUW
titolo	;F5e
titre _ #	@]=X
titre _ dons	BcB=
titre _ nous	8k9D
titre _ recett	Fd=B
titre _ recette	8Hb4
titre de	4R]6
titre de recett	Fd=B
titre de recette	8Hb4
titre des	BcB=
titre des dons	BcB=
titre n	B]>V
titre n #	B]>V
titulaire	a@SD
titulaire _ compte	AGd<
titulaire du	AGd<
titulaire du compte	AGd<
titular	Q.I[
titular :	6<4p
titular _ la	UE]=
titular de	UE]=
titular de la	UE]=
titular del	YE=Y
tjeerd	JE^=
tl	@ILc
to #	4IEv
to # jan	BNIc
to # january	CNNa
to # jun	<KGg
to # march	5LaJ
to # september	?KGf
to :	EF?j
to : rose	JKKa
to _ !	dH3M
to _ #	7CW]
to _ :	6AaU
to _ about	HGBb
to _ account	m4K5
to _ and	X>4_
to _ are	FLAa
to _ bank	?M]R
to _ banker	]JS?
to _ bill	CLd@
to _ card	xCB(
to _ club	HcG;
to _ club's	WAY2
to _ collect	iME<
to _ date	LIf;
to _ draft	fMA:
to _ ending	O^4H
to _ for	lO>4
to _ from	:J<j
to _ future	=NdG
to _ good	TF>U
to _ if	EDj6
to _ in	AZ=[
to _ includ	CN@d
to _ invoice	[:[:
to _ it	BOEa
to _ jan	BNIc
to _ january	CNNa
to _ jun	<KGg
to _ lane	KJh9
to _ march	5LaJ
to _ my	>NaF
to _ next	@IZN
to _ no	_IF@
to _ not	4Ci<
to _ off	bM;M
to _ office	IG@a
to _ one	FLaD
to _ or	GNDa
to _ paid	)FgN
to _ payment	DJbC
to _ please	MNaB
to _ rent	FLa@
to _ rose	JKKa
to _ september	?KGf
to _ settl	<J_G
to _ so	FH@_
to _ taken	[M7_
to _ tenant	BJaA
to _ the	6@W[
to _ to	RM@Z
to _ until	:KdB
to _ up	VHi7
to _ used	FEa@
to _ who	JLaC
to _ with	3HSa
to _ you	:WEW
to _ your	/Rr9
to _ ¤	I[@X
to a	@EVU
to agree	LOAa
to an	FNCb
to and	CN@d
to and includ	CN@d
to avoid	QE7_
to be	Z?PM
to be collect	iME<
to be debit	cM@@
to be draft	fMA:
to be in	CLIa
to be paid	)FgN
to be settl	<JaG
to be taken	[M7_
to be used	FEa@
to cancel	_=c:
to cancel your	LKaB
to card	Ka:G
to card ending	Ea;M
to change	:MaJ
to charge	BMc=
to clear	EGl4
to collect	>?k;
to collect your	=LeB
to collect ¤	6BaF
to collection	4?j8
to come	;DZQ
to customer	=g6E
to date	J:j4
to date :	)@jT
to do	b<LC
to do a	aLF>
to enroll	IJb>
to follow	<b7D
to get	@J>e
to go	XE<S
to hand	ANc?
to have	/HcZ
to have your	?Mf=
to hold	ELCe
to hold the	HNFa
to it	9A^V
to keep	AI@f
to late	IK=d
to make	@LXR
to master	XHV<
to master account	XHV<
to mastercard	aKE?
to medicare	aG@C
to our	?@O[
to our solicitor	JLd;
to parent	[>W>
to patient	X7e3
to pay a	@HYQ
to pay by	TGa5
to pay off	bM;M
to pay on	>d=Q
to pay your	TJ]?
to pay ¤	Z=;a
to payer	9HcE
to read	Bd?<
to read your	Bd?<
to renew	;HAf
to ring	^M[:
to ring us	^M]7
to schedule	LNa?
to secure	I?a@
to see	CDBd
to send	aFPG
to set	@Hk5
to set up	HLf7
to settle	]9W:
to settle this	RK^<
to show	@_:Q
to start	KJ=d
to stay	;IaF
to stay on	?IXN
to switch	BMcC
to take	=MFd
to that	LId=
to that date	LIf;
to the card	rG8/
to the club	HcG;
to the club's	WAY2
to them at	LOb=
to this	X7TN
to this invoice	[:a9
to us and	_LF@
to us by	BKAh
to us for	INaA
to visa	aMCC
to waive	E:g;
to you	QQY9
to you for	aX4?
to you in	@_>O
to you on	YB[@
to your	p5V,
to your account	U;d/
to your bank	?M]R
to your banker	]JS?
to your card	eEO:
to ¤	BGGa
to ¤ #	BGGa
toca	5FNa
toca _ usted	EKa?
toca a	EKa?
toca a usted	EKa?
toch	D@^E
toda	a;BR
toda _ cuota	fCD1
toda la	U>MR
toda la cuota	[HP5
today	/2U]
today _ #	CHAc
today _ claim	BCi5
today and	<Fj6
todo	X;@[
todo _ consumo	bGE:
todo _ mese	dL@A
todo _ recibo	>HWW
todo el	VI8]
todo los mese	dL@A
todo los recibo	>HWW
todo pagado	gN<9
todo su	XIO@
todo su consumo	XIO@
toegekend	3jM,
toegepast	_/].
toegezonden	CRi1
toeristenbelast	?>Bh
toernooi	B_K9
toernooi afgelast	B_K9
toeslag	;=hF
toestemm	EKi7
together	a=:L
together with	gMG:
told	9H=j
told us	=J?d
toll	K5N^
toll _ #	?GAb
toll _ ¤	bDT>
toll notice	FI>d
toll of	fG^.
toll of ¤	fG^.
tom the	IYZ9
tom your	TN[<
tom's	ZKa3
toma	7@:l
toma de	;F?f
tomador	DU:_
tombe	?d>?
ton	>E:i
toneel	:CEi
toneel #	;GGg
tonelli	a:3J
tonte	^BL<
too	F:aN
too late	aMN=
too low	=Hm4
took	bD5J
took _ #	UL;]
took _ of	aE<G
took care	aE<G
took care of	aE<G
top	V8CU
top #	6@0u
top up	5FaN
topp	aGT:
topp _ automatically	aGT:
topp up	aGT:
topp up automatically	aGT:
tornato	C;n/
tornato insoluto	F@h4
torneo	@RSO
torneo _ suspendió	ESX<
torneo se	ESX<
torneo se suspendió	ESX<
torre	EEJb
tort	@c:I
tot	.HiH
tot #	7>>r
tot # #	AH;j
tot # januari	CI?g
tot _ #	=C5q
tot _ heden	C@cA
tot _ januari	CI?g
tot de	78r0
tot nihil	<d=?
tot op heden	C@cA
totaal	S,BY
totaal #	nD82
totaal _ :	mCP0
total	EX5b
total #	C'fL
total # #	2=>p
total # :	I;k)
total # votre	QEY;
total # ¤	R2MY
total :	V0FU
total : #	Z4LG
total : ¤	>C:j
total _ #	aKF@
total _ :	@pU-
total _ by	MN5l
total _ chf	TMa:
total _ due	;D5p
total _ esta	aH?G
total _ facture	EbFA
total _ la	Xf?5
total _ n'avez	4jFH
total _ on	aG=F
total _ pagar	K3M]
total _ parcialmente	KHa?
total _ pay	U@@W
total _ payer	AJEb
total _ verser	D>^P
total _ votre	M@SQ
total _ ¤	NP9f
total _ à	:^=N
total a pagar	K3M]
total amount	:J3q
total amount due	DK>f
total appelé	DCGb
total charge	;HCe
total charge :	;HCe
total chf	C<aD
total chf #	JCc;
total de	Xg4B
total de esta	aH?G
total de la	^bD*
total del	aL7>
total due	h<=@
total due by	MN5l
total due ¤	=J8n
total dû chf	TMa:
total en	@E[O
total for	BGKd
total ht	@;Cc
total now	FB;h
total now due	HE=d
total o	KHa?
total o parcialmente	KHa?
total of	bG?E
total payable	AJ;f
total payable :	DM<d
total pedido	KEa;
total pedido #	KEa;
total pendiente	>C5k
total rs	BEKf
total shown	cG=D
total sur	<gC>
total sur facture	EbFA
total sur la	@^HH
total to	U@@X
total to pay	V@AW
total ttc	5<Aq
total ttc #	ADGd
total ttc :	AGEb
total vous	4jFH
total vous n'avez	4jFH
total ¤	V-CY
total ¤ #	X2GS
total à	_3BL
total à payer	AJEb
total à verser	D>^P
totale #	;6Xb
totale # :	CLa=
totale # ¤	E@<f
totale :	V>MQ
totale _ #	CdV:
totale _ :	CLa=
totale _ cartella	EaE@
totale _ da	CZ>a
totale _ n	L]G@
totale _ pagare	T9FR
totale _ ¤	;QL]
totale accordée	:j7=
totale bolletta	D@Ca
totale chf	]>a<
totale chf #	]>a<
totale da	R8DV
totale da pagare	T9FR
totale de	I_D?
totale della	Bk<=
totale della cartella	EaE@
totale documento	9SNU
totale documento ¤	CWR7
totale euro	AFDb
totale fattura	>PAZ
totale fattura n	L]G@
totale iva	BDFc
totale ordine	IK[@
totale ordine ¤	IK[@
totale ¤	?f@E
totale ¤ #	?f@E
totalidad	Xc=,
totalidad _ la	Bk9;
totalité	ha<%
totalité _ frai	eK>?
totalité _ le	cE;G
totalité _ loyer	RGW>
totalité de	VW;M
totalité des	iH<<
totalité des frai	eK>?
totalité du	b<N1
totalité du loyer	RGW>
totalité par	gF7B
totalité par le	cE;G
totalmente	n;7:
toujour	*9jM
tour	3>;q
tous	?=;h
tout _ de	<<m2
tout _ entraîne	FD>c
tout les	BJj7
tout paiement	<Fh<
tout retard	@>[T
tout seul	KG?_
toute	a4JS
toute _ consommation	lB65
toute _ de	?Bh4
toute demande	KFe6
toute question	DGAa
toute réclamation	CI6i
tovaglie	CAGd
town	:=?m
town council	FDEa
tps	;<=m
tps #	DDAf
tps # %	IIGa
tps _ %	IIGa
tra	>a<V
trabajo	Pd7G
tracciabile	@DJZ
trade	?GXW
traer	?@?c
tragen	0>eF
train	*p-9
train #	9EKj
train _ #	BHLa
traitement	]=;L
tramitada	@<YW
tramitada _ cuota	LGaC
tramitada última	LGaC
tramitada última cuota	LGaC
tramite	sB54
tramite _ il	cDD?
tramite addebito	aL@H
tran	ECCa
tranch	?@Ac
tranche	>CEe
tranche _ #	BIKa
tranne	7Jj:
tranne _ franchigia	7Jj:
tranne la	7Jj:
tranne la franchigia	7Jj:
tranquila	jD92
tranquillo	gG>8
transacción	c?Y/
transaction	a5KB
transaction #	pI+8
transaktion	CEg5
transazione	n-]#
transazione negata	%6s=
transcurrido	A=M[
transcurrido _ plazo	JJ@_
transcurrido el plazo	JJ@_
transfer	=CKd
transfer #	PI/[
transfer :	?OAa
transfer _ direct	NK[?
transfer _ one	JIi4
transfer _ ref	SKd6
transfer by	BN:j
transfer quot	>Lc>
transfer this one	JIi4
transfer to	@MAe
transfer within	HMi8
transfer within #	HMi8
transferencia	79Tb
transferencia ?	ELh4
transferencia _ del	aAc/
transferencia _ el	EM<e
transferencia _ la	bJ2^
transferencia a	2J5s
transferencia ante	4Eq2
transferencia ante del	4Eq2
transferencia domiciliación	=Hh7
transferencia el	WB<S
transferencia no	?KdB
transferencia o	GN7f
transferencia periódica	ZBU,
transferencia recibo	=Mj5
transferencia sin	CKaA
transferr	7KZS
transfiera	ME>^
transmettez	EBc>
transmi	]7V>
transmi _ votre	aK?M
transmi au	V9a8
transmi à	[J<R
transmi à votre	aK?M
transmise	>>]L
transport	JG:b
transport _ #	:IKh
transporte	S=Ba
tranter	ABHc
tras	7Hm4
trascorsi	>AcA
trascorsi #	FDf;
trascorsi # giorni	FDf;
trascorsi _ giorni	?Bm4
traslado	De?8
trasloco	BBaJ
trasporto	B:Kc
trasporto e	CA>f
tratamiento	(7j@
tratamiento de	7E6l
trattenuta	m5V"
trattenuta _ busta	UAV6
trattenuta _ pensione	e=O0
trattenuta _ stipendio	bA@?
trattenuta _ sua	aJAE
trattenuta dalla	cBE8
trattenuta dalla pensione	]CM;
trattenuta dalla sua	aJAE
trattenuta in	QAa1
trattenuta in busta	UAV6
trattenuta sulla	bAP8
trattenuta sulla pensione	bAP8
trattenuti	iC99
trattenuto	z2=(
trattenuto _ busta	gH:?
trattenuto _ caparra	b?CD
trattenuto _ cedolino	[CV@
trattenuto _ deposito	aI<D
trattenuto _ pensione	fE?:
trattenuto _ stipendio	Z>WB
trattenuto dal	aI<D
trattenuto dal deposito	aI<D
trattenuto dalla	k8=;
trattenuto dalla caparra	b?CD
trattenuto dallo	Z>WB
trattenuto dallo stipendio	Z>WB
trattenuto in	eI;@
trattenuto in busta	eI;@
trattenuto sul	[CV@
trattenuto sul cedolino	[CV@
trattenuto sulla	aJE>
trattenuto sulla pensione	aJE>
travail	O>=a
travaux	1OS_
travaux _ #	:Ag:
travel	W<ON
travel account	[KN<
tre	O9MV
treasurer	2XFS
treat	>]:T
treatment	YW-M
treatment _ #	d=<?
treatment estimate	Ie?<
tree	?@Ac
trekken	:j<5
trekken _ in	>f?8
trekken wij	>f?8
trekken wij in	>f?8
tremblay	B>Fa
trenta	OO=c
trenta giorni	OO=c
treppenhau	?=Ah
treppenhau _ #	EDDa
tres	H9>l
tres _ están	RAX9
tres cuota	O@SK
tres cuota están	RAX9
tres mese	<B6j
treviso	==>j
trial ended	HdP3
tribunal	38Q_
tributaria	CB@c
tributario	DHGb
tributi	;?aW
tributo	?6Wa
tributo _ dovuto	H@j9
tributo provinciale	AC>d
tried	/<aW
tried _ charge	BMc=
tried to	4FaS
tried to charge	BMc=
trier	DC:d
trier vos	FD:c
trim	:<;m
trimestre	N3QZ
trimestre #	:K9n
trimestre :	<MEb
trimestre _ #	6H=h
trimestre _ a	bH8U
trimestre _ la	CFb<
trimestre _ pas	5EaI
trimestre de	5EWW
trinkwasser	>HEb
trip	CL9g
trip _ #	<KKg
trip to	XD@S
tritt	@;V[
troi	E74t
troi _ :	FHAb
troi ans	AFbC
troi fois	PB6g
troisième	T@:a
troisième chèque	YJU@
trombone	>BMa
trop	UR[2
trop _ de	aAU9
trop perçu	_9T:
trop perçu de	aAU9
trotz	78Bj
trotz mahnung	<CFa
trotzdem	>?MY
trouverez	@EDa
trova	;C7k
trova in	;E9i
truck	C@@b
trust	a5/[
try	E?8f
try _ card	?OKa
try again	UB=Z
try your	>KGb
tráfico	@9XX
trámite	M@NU
tránsito	9<u3
trägt	W2a@
trägt _ arbeitgeber	dF>@
trägt _ hausverwaltung	LAa8
trägt _ krankenkasse	TIT:
trägt _ pflegekasse	;BSU
trägt der	SHV?
trägt die	M7LY
trägt die pflegekasse	;BSU
trägt ihr	dF>@
trägt ihr arbeitgeber	dF>@
trägt ihre	aFP4
trägt ihre krankenkasse	TIT:
trésor	X??X
trésor _ ou	JN?_
trésor public	X??X
trésor public ou	JN?_
trésorerie	KL?a
trésorière	@<Ad
tsa	CDFa
ttc	L13l
ttc #	^D?J
ttc :	<CAe
ttc : #	<CAe
ttc _ #	XB<V
tu	l4-V
tu _ de	:AHe
tu _ el	gMG9
tu banco el	aOJB
tu empresa	dDC:
tu licencia	WFP?
tu peux	JM;d
tu tarjeta	iDZ#
tu visa	^MU?
tua	X9JS
tua _ non	<Ik3
tua carta	aHS8
tua scuola	YKU7
tuesday	=EAl
tuesday # january	EJMa
tuesday _ #	ALFc
tuesday _ january	EJMa
tuin	KC<^
tuin #	BGIa
tuition	a:6X
tuition :	f?3A
tuition _ #	9U@c
tuition _ ¤	WH9Y
tuition fee	ZDZ7
tuition invoice	@QCZ
tuition is	AHCa
tun	mC=8
tunde	FCDb
tuned	:CAi
tuner	CBDb
tuning	8=<j
turismo	CBFb
turn	F7_K
turn _ and	F@[M
turn down	6:fA
tus	;=pC
tussen	4<eL
tussenkomst	.9p1
tutela legale	WEU;
tutta	_N@P
tutte	h7>H
tutte _ rate	hH5?
tutte le	m:=4
tutte le rate	hH5?
tutte pagate	;DG^
tutto	m*;G
tutto _ a	f2IO
tutto il	>FBa
tuttora	C@VX
tv	B8Kf
tv _ già	ML]:
tv non	HDb?
tv è	VIU9
tv è già	ML]:
tva	H2Hk
tva #	CFAl
tva # %	CFAl
tva _ #	@?Gj
tva _ %	CFAl
tvac	>DKe
tvq	<<<k
tvq #	GEBd
tvq # %	IIGa
tvq _ %	IIGa
tw	W@V:
tw #	W@V:
tw # has	W@V:
tw _ has	W@V:
twee	:7Ke
twee jaar	BB>b
twee keer	aLE@
tweede	8)Ur
tweede _ #	OG9Y
tweede termijn	=:cV
tweepersoonskamer	?<Dk
twice	Dj3D
twice _ mistake	FbD=
twice by	FbD=
twice by mistake	FbD=
twint	m/Y+
twint #	h829
twint _ #	AD?d
twint _ :	i@P.
two	05Fr
two _ to	:Lf<
two halv	NI@[
type	fU</
type :	iZ6,
typklasse	FI@a
técnico	=@Q]
técnico :	=C>e
télé	=ECd
téléphone	K?KZ
télépéage	XEi1
término	?CJc
título	5[>T
tú	3>n=
u	>QPa
u #	;CPa
u _ #	1=dL
u _ :	>I?c
u _ aan	<AhB
u _ alleen	W:Z<
u _ automatische	BOaK
u _ betaald	9;u.
u _ betaalt	INf7
u _ betalen	O<p-
u _ bij	g0@D
u _ dan	D=6k
u _ de	=@eH
u _ deze	YU@I
u _ dit	RW9X
u _ dus	^@PA
u _ een	OYa.
u _ eerst	EMh5
u _ en	=bF>
u _ geen	c8BJ
u _ gemachtigd	=KgA
u _ het	2=rB
u _ in	AC9f
u _ kosten	ESW:
u _ kwijtscheld	7i;6
u _ laat	JN=b
u _ maakt	LK^<
u _ machtig	J?SR
u _ nog	<@ZM
u _ ons	^E?P
u _ ook	<AaK
u _ op	;A[Y
u _ over	>_Q;
u _ per	bM<Q
u _ premie	ILd9
u _ reken	1Uk5
u _ restant	LMf;
u _ te	1Pu)
u _ u	aP=S
u _ uw	7<K_
u _ van	/bIJ
u _ via	eM?A
u _ voor	Q=HY
u _ vóór	LN=d
u _ ¤	MZa9
u aan	RC?a
u al	d@=K
u al betaald	IFaG
u alle	?GaI
u apart	DAi8
u bent	]QN0
u bent ons	]IP>
u betaalde	:HYS
u betaalt	9CPa
u betaalt de	9EhE
u betaalt deze	6MiJ
u betaalt eerst	EMh5
u betaalt niet	]KH9
u betaalt via	gM;C
u betaalt zelf	<JTW
u betaalt ¤	CKf<
u bezwaar maakt	LK^<
u bij	F>aE
u bij het	/Gp:
u bijbetalen	MOb?
u binnen	NLaB
u dat	EG@c
u dat niet	IK<a
u de	EPc6
u de kosten	ESW:
u de premie	ILd9
u de reken	8Bj8
u deze	DBiC
u deze herinner	KDbI
u deze reken	ENaE
u dient	>GaU
u dient deze	?NeD
u dit	FI9h
u een	<IUY
u een aanman	MO?a
u een machtig	@MaF
u geen	8]CP
u geld	MOb?
u geld terug	MOb?
u hebt	J9WN
u hebt ons	LH?a
u heeft de	83YT
u heeft een	d<R3
u heeft geen	f=1V
u heeft ons	eK;C
u heeft uw	?MK[
u het	9DhE
u het restant	LMf;
u hoeft	dV4G
u hoeft deze	[[7H
u hoeft dus	W@XA
u hoeft niet	iQ7<
u hoeft zelf	aNEG
u in	<W@a
u krijgt	a[1L
u krijgt deze	d>@D
u krijgt een	@_IK
u krijgt geen	FDh6
u krijgt van	>MFa
u krijgt ¤	bID=
u kunt	5^d4
u kunt deze	GYT8
u kunt ook	@Dd<
u maakt	JA:c
u met	XGW>
u moet	;6Ka
u moet de	I8j>
u niet	KI;e
u niet dan	ED>b
u niet te	<Y[>
u niet voor	_G@J
u nog	@KaK
u nog zelf	CNe>
u nu	NNaB
u ons	E7p*
u ons gemachtigd	=KgA
u ontvangen	U:PQ
u ontvangt	Id7O
u ontvangt deze	N;;a
u ontvangt een	=]U;
u op	V?PN
u staat	QYQ@
u te	J8Ca
u te betalen	W=^<
u te laat	JN=b
u terug	=AWS
u uw	@ac0
u verhuizen	GG>a
u verhuizen ?	GG>a
u voor	KCaC
u voor de	BLm0
u voortaan	?Ke=
u weer	5GYP
u weggooien	HWV8
u wel betalen	KGa?
u wordt	7:m6
u zelf	1BdK
u zelf aan	KJe;
u zelf over	@Ie<
u ¤	X<DY
u ¤ #	9DM^
ueberweisen	_=a6
uf	RA@W
uf #	8AHk
ufficio	870v
ufficio crediti	IH?b
uhr _ #	?KIa
uhr im	CIDc
ui	M@E^
ui #	M@E^
uit	FcI?
uit _ de	JF_;
uit coulance	:n27
uit dan	ENBa
uit de	a97T
uit dienst	<De>
uit handen	B=g8
uiterlijk	BD-p
uiterlijk #	9J8r
uiterlijk # #	EL:e
uiterlijk # februari	<KBg
uiterlijk # januari	DM;j
uiterlijk _ #	FH1m
uiterlijk _ februari	<KBg
uiterlijk _ januari	DM;j
uiterlijk betalen	CMDc
uiterlijk op	7FNd
uiterlijk op #	:IAk
uiterste	2ADf
uiterste _ :	;NCh
uiterste betaaldatum	6CHb
uiterste betaaldatum :	DNGa
uitgevoerd	>[LD
uitker	fCBF
uitsluitend	DbC>
uitsluitend _ de	DbC>
uitsluitend voor	DbC>
uitsluitend voor de	DbC>
uitstel	A@_I
uitvaart	[I=R
uitvoer	fB=A
uitvoer _ #	gF>;
ultima	6Am=
ultimo	M3XI
ultimo _ registrato	EKg8
ultimo _ utile	?JAb
ultimo giorno	6G7m
ultimo giorno utile	?JAb
ultimo pagamento	EKg8
ultimo pagamento registrato	EKg8
ultimo sollecito	F=^C
um	A?:o
um #	IF>a
um # uhr	CJJa
um _ bis	IK>a
um _ uhr	AFFd
um überweisung	IM@_
umsatzsteuer	=>?d
umseitig	>Ed>
umsätze	<<aO
umzug	FLj7
un	'?]g
un #	<DWR
un # %	<DWR
un _ !	JEi6
un _ %	<DWR
un _ :	^KJ<
un _ ?	D?h<
un _ a	LW8b
un _ di	1BaO
un _ en	1;^_
un _ est	@GEa
un _ et	Ji4G
un _ gratuit	KLd9
un _ in	0Ag=
un _ interac	FMh7
un _ ne	LNaA
un _ no	Ib>J
un _ per	JEg9
un _ y	LGBa
un abono	GDk4
un adeudo	>If;
un altro	SaU5
un an	FE;i
un anno	EJ>b
un autre	CLbC
un año	HI;b
un bizum de	IHd;
un bonifico	8BfA
un buraliste	BKAa
un chèque	F6n4
un cobro	IbA;
un délai	KM?a
un ingreso	-Fq=
un justificante	g9<?
un justificante de	g9<?
un justificatif	[HW5
un justificatif de	[HW5
un mes	?DCd
un mois	CD?g
un paiement	EJe<
un saludo	LH@a
un sms	?Ig:
un solde	L;Fa
un solde de	:HXP
un spécimen	DBc@
un spécimen de	DBc@
un versement	1BeG
un virement interac	FMh7
un'altra	IT^9
una	)WT[
una _ de	9OSZ
una _ fattura	Ka?F
una _ in	[Ma8
una _ llame	LB?a
una _ recibido	DIc<
una _ si	G?Ha
una factura	Cv2:
una fattura	Lg==
una nuova	Dh6J
una nuova fattura	Ka?F
una parte	8?hE
una parte de	<FgA
una penale	EJb@
una reclamación	aCL?
una richiesta	La?E
una richiesta di	La?E
una spesa	GLd:
una vez	2:q>
una vez recibido	DIc<
una volta	?Dh?
unabhängig	=AGa
unabhängig davon	EF?a
unable	;;m:
unable _ collect	>Me?
unable to	;;m:
unable to collect	>Me?
unbedingt	IK?_
unbezahlt	40w)
unbezahlter	KAaB
unbezahlter beiträge	KAaB
und	G5Gk
und # ¤	9L]L
und _ #	UB2^
und _ :	_A<K
und _ auf	[_7C
und _ binnen	GHaA
und _ den	:Hg=
und _ gegenstandslo	HaCK
und _ hier	G<d>
und _ ihre	=Ie=
und _ keine	EY>V
und _ mit	DOGa
und _ ohne	G?QX
und _ sind	fL9I
und _ zahlen	<H]L
und _ zu	?C^H
und _ ¤	9L]L
und aufbewahren	JD_@
und die	X6SO
und gemeindesteuern	FH@a
und gemeindesteuern #	FH@a
und ist	:KZO
und ist gegenstandslo	HaCK
und machen	Bc@>
und teilhabe	dFB;
und wird	aP<?
und zwar	LI=c
under	ajC%
under #	W*h4
under # hrs	C;i9
under _ #	_SN:
under _ hrs	C;i9
under mandate	d?>?
under our	Bb;A
under rule	K;aE
under rule #	K;aE
under the	a>7X
under your	iG=:
undici	aICA
undici rate	aICA
une	3UJa
une _ de	6NaO
une _ des	DLbA
une _ fois	<c4Y
une _ gracieuse	JUX@
une _ la	@Mi8
une _ par	<DZO
une _ sur	@D8g
une _ votre	=J^L
une _ à	K;f@
une année	bHDC
une copie	=>bH
une copie de	=>bH
une demande	F]Q5
une demande de	F]Q5
une facture	4^IM
une fois	;?aL
une fois par	<DZO
une majoration	IC:g
une majoration de	KK?b
une nouvelle	Ad>C
une partie	?Lm2
une partie des	DLbA
une question	DE9e
une question sur	DF>b
une remise	JUX@
une remise gracieuse	JUX@
une réclamation	H@RT
une seconde	Bl2C
une seconde fois	Bl2C
unfallgegner	^FN8
unfallgegner zahlt	LJ]?
ungültig	1{J"
ungültig _ neue	HaE<
ungültig falscher	@f:;
unica	F<I^
unidad	B@?g
union	b88[
union subscription	YLT?
uniquement	8Si2
uniquement le	?6l3
unit	8=9u
unit #	=CCp
unit _ #	DGCd
universal	WF?X
universitarie	j;D6
universiteit	NMa;
university	M7H^
university of	<B>g
universität	X@?W
unles	?=Xa
unles _ by	>?d?
unles _ is	<KIe
unles _ pay	;LXV
unles the	>JCf
unles you pay	;LXV
unmittelbar	w=(,
unmittelbar _ uns	hI<9
unmittelbar an	fI:;
unmittelbar an uns	eL>>
unmittelbar mit	eGC9
unpaid	/5Y^
unpaid #	@KaD
unpaid # #	?KbC
unpaid _ #	<JWU
unpaid _ are	=?>f
unpaid _ to	DNaL
unpaid after	HM?c
unpaid after #	INAa
uns	W?PP
uns _ an	:HdA
uns _ betrag	bCHJ
uns _ die	>d9O
uns _ einziehungsauftrag	^ES3
uns _ einzugsermächtigung	ZLL=
uns _ kein	KNp0
uns _ lastschriftmandat	@IWR
uns _ sie	RHW;
uns _ vor	3AWU
uns auf	aI@E
uns auf sie	aI@E
uns bekannten	@LI_
uns bekannten konto	@LI_
uns den	k?Z/
uns den betrag	bCHJ
uns die	=FOa
uns die #	FMc?
uns dies	?EVT
uns ein lastschriftmandat	DMc=
uns eine	@VSP
uns einen	cG?F
uns einen einziehungsauftrag	bH@>
uns ihre	ENd<
uns ist	VBa5
uns kein	@FMY
uns keine	[@a*
uns liegt	KNp0
uns liegt kein	KNp0
uns nicht	Y;LP
uns nicht vor	;CRT
unser	AX@Z
unser _ :	C=Bb
unser honorar	aEO<
unsere	P:_G
unsere _ als	Jb=E
unsere forderung	KM_>
unsere kostennote	aBN7
unsere mahnung	@VY@
unsere praxi	QG]:
unserem	;A7l
unserem konto	GGBa
unseren	32UX
unseren _ chf	C@n.
unseren gunsten	:3XP
unseren gunsten chf	C@n.
unserer	<:^P
unserer rechnung	MH_@
unten	48eN
unten _ konto	OM@_
unter	@@Fb
unter _ der	HI9g
unter _ mandatsreferenz	aKFA
unter angabe	GI:h
unter angabe der	HI9g
unter der mandatsreferenz	aKFA
unterbrechung	<<WW
unterlagen	KbN2
unterlagen _ nicht	<cBG
unterlagen aufbewahren	E?aD
unterlagen bitte	<cBG
unterlagen bitte nicht	<cBG
unterlagen keine	Ea>K
unterricht	CT>a
unterschrift	V:d=
unterschrift gültig	H@OX
untersuchung	7L@k
untersuchung :	>NMc
untersuchung : #	>NMc
untersuchung _ #	=IKg
until	2<Pe
until #	6G6{
until # march	GNDa
until _ #	SL6a
until _ for	?@NW
until _ have	FIbC
until _ is	UH:Y
until _ march	GNDa
until it is	ZN=N
until paid	?@NW
until paid for	?@NW
until the	:FTY
until this	5F_N
until we have	FIbC
unverbindlich	:s.-
up #	=BBh
up :	OJd8
up _ #	H@E_
up _ and	@IaI
up _ autopay	DLj8
up _ date	jAQ/
up _ her	aJD>
up _ please	EHf7
up _ stand	WJa<
up _ the	>FXW
up _ you	@KPX
up _ your	@KTS
up _ ¤	=MR^
up a direct	SKc4
up automatically	aGT:
up by	=IR[
up for	9IaL
up for autopay	DLj8
up front	DGAb
up member	aCQ7
up on	TE;Z
up on #	CNJa
up online	ILc=
up the	=AQ]
up this	_CY0
up to	_AS?
up to #	<FRY
up to and	CN@d
up to date	jAQ/
update	<GM^
update _ payment	ELaF
update your	<GM^
update your payment	ELaF
upheld	<@l0
upheld and	GaP;
upi	QFg5
upi mandate	aOFC
upload	FJaB
upon	<B7h
upon receipt	>E:f
upper	@=R^
upper left	HHBa
ur	@<Bh
uren	?Z=O
urgence _ #	ELGa
urgencia	AD:i
us ;	_H<S
us _ #	>I8t
us _ claim	HMa?
us _ days	MMe;
us _ jan	FL>a
us _ no	gJB:
us _ not	8GeC
us _ pay	[L:V
us _ receipt	FGc=
us _ the	W<XB
us _ then	?Fl0
us _ we	KN?a
us _ you	_GY:
us and claim	HMa?
us anyth	cLA<
us at check	VLU?
us direct	lGH)
us directly	dI>A
us first	@HaG
us first then	BLb>
us for	YJc9
us if	LIa@
us is	6F_U
us noth	hZ@/
us on	JI9d
us or	WKa;
us or go	JNa?
us the	>DUU
us to	9HHb
us when	bMC?
us with	ILj8
us with your	LOa@
us within	NL<e
us within #	NM=d
us you	DOaA
us ¤	6H>k
us ¤ #	6H>k
usage	G><h
usage #	EHKa
usare _ polizza	LGa6
usare la	LGa6
usare la polizza	LGa6
usaremo	fF:A
usaremo _ tarjeta	fF:A
usaremo la	fF:A
usaremo la tarjeta	fF:A
usato	Q:d2
usato differenza	U=^9
uscita	CBEd
usd	PF;^
usd #	PF;^
use	C=ZU
use the	?GVU
use your	HF@b
used	47kJ
used _ payment	FEa@
used for	EEf:
used for payment	FEa@
used up	*Eq6
used ¤	ZLO7
used ¤ #	ZLO7
user	;Y:O
usi	U2g3
usi _ pagopa	AHf8
usi _ polizza	XGQ<
usi il	THZ8
usi la	XGQ<
usi la polizza	XGQ<
using the	NM=b
uso	1a=T
uso doganale	IaB@
ust	8>>o
usted	>0Tb
usted _ en	?JQ[
usted _ la	DFf:
usted _ recibo	B<TV
usted _ transferencia	=El:
usted en	[ER;
usted la	<Di<
usted mismo	@Ak6
usted no	bGMJ
usted nos	7Ia]
usted puede	ML@a
usted tiene	]K<N
ustg	@:?g
usual	mA8=
usuario	58aT
usuario #	@FcG
utenza	R?@a
utenza #	?GHc
utenza _ #	BHLa
utile	<IJa
utilice	G^I@
utiliser	MXZ)
utiliser _ bulletin	ZAR:
utiliser _ le	7fD:
utiliser le	SC[:
utiliser le bulletin	UDX:
utiliser pour	7fD:
utiliser pour le	7fD:
utilisez	;;m0
utilizzare	_c>'
utilizzare _ bollettino	_DD>
utilizzare _ il	:h<;
utilizzare _ polizza	cK<G
utilizzare il	^CG2
utilizzare il bollettino	_DD>
utilizzare la	cK<G
utilizzare la polizza	cK<G
utilizzare per	:h<;
utilizzare per il	:h<;
utr	@CHd
utr #	@CHd
uur	0SgB
uur _ tevoren	HDaA
uur _ ¤	S>k5
uur van	HDaA
uur van tevoren	HDaA
uur à	KH>b
uur à ¤	KH>b
uw _ !	<G6h
uw _ :	8hIN
uw _ administratie	>UW?
uw _ afgeboekt	n446
uw _ afgeschreven	fM;J
uw _ afschrijven	RDc1
uw _ altijd	GG<c
uw _ betaald	VIS@
uw _ betaalt	b>P4
uw _ betal	4Cr-
uw _ bij	C<_C
uw _ de	?FbL
uw _ dekten	YCN7
uw _ door	TMW?
uw _ dus	[J@P
uw _ eindigend	THU@
uw _ en	?7aN
uw _ factuur	1GkM
uw _ gaat	GHd<
uw _ geboekt	bJG>
uw _ geen	eJ:>
uw _ gegrond	C[X9
uw _ geldt	_DF<
uw _ gestorneerd	@KeB
uw _ graag	>H[S
uw _ heeft	O>b*
uw _ het	>KVS
uw _ houdt	XK?V
uw _ in	VJ9W
uw _ ingehouden	FIaF
uw _ is	OTW:
uw _ kaart	QA?Y
uw _ niet	6MjA
uw _ nog	?KPV
uw _ of	7GaI
uw _ om	=UQU
uw _ ontvangen	oL0@
uw _ op	LGIa
uw _ overboek	e<F0
uw _ regelt	cGA<
uw _ risico	C>[K
uw _ staat	aLQ;
uw _ te	H=Fa
uw _ termijnbedrag	BJAa
uw _ teruggeboekt	?LgA
uw _ u	]F;Q
uw _ van	U:RK
uw _ vergoedt	0<iH
uw _ voert	eE?9
uw _ voor	Z@U9
uw _ werd	?IVU
uw _ worden	K@QX
uw _ wordt	oE2E
uw aandeel	8C>g
uw aanslag	LTW@
uw aanslag is	LTW@
uw abonnement	QH>_
uw account	^3]+
uw administratie	6aj'
uw aov	[HP;
uw aow	aJCF
uw bank	RC_?
uw bank gestorneerd	@KeB
uw bank heeft	4?q*
uw bank om	@LL^
uw bank regelt	aJD>
uw bank teruggeboekt	?LgA
uw bank voert	eE?9
uw belastingaangifte	<f:@
uw beroep	BaQ8
uw beroep is	C[P;
uw bestell	UW2a
uw bestell is	]Z9D
uw betal	Z;IP
uw betal :	8Fk7
uw betal nog	@MaH
uw betal ontvangen	oL0@
uw betal van	aCQ,
uw betal voor	[IK?
uw bewindvoerder	l=;.
uw bezwaar	>ZV2
uw bezwaar is	E]I=
uw borg	lF2G
uw creditcard	_CR4
uw creditcard eindigend	THV@
uw creditcard is	SBY8
uw deel	7HP[
uw domiciliër is	YO>]
uw domiciliër werd	?IVU
uw domiciliër wordt	hE?A
uw eigen	8UVH
uw eigen administratie	>UW?
uw eigen risico	C>[K
uw gegeven	:9]O
uw geld	;8jA
uw hospitalisatieverzeker	PHa6
uw huisdierplan	]GP;
uw kaart	H3c-
uw klacht	@EQU
uw loon of	=KJ[
uw maandbedrag	;cW7
uw machtig	a>IC
uw machtig geldt	_DF<
uw machtig is	Z?Q7
uw meterstand	DE?a
uw nieuwe	5?Ld
uw nieuwe termijnbedrag	BJAa
uw periodieke	e<F0
uw periodieke overboek	e<F0
uw poli	R8NT
uw reken	Y;a>
uw reken afgeschreven	eM=J
uw reken afschrijven	7Jl;
uw reken bij	[L>Z
uw reken geboekt	bJG>
uw reken is	d;J2
uw reken staat	aM@D
uw reken van	9DaP
uw salari	ZBU6
uw salari van	bJ>E
uw saldo	[>]0
uw tego	NEa9
uw tego is	DLc;
uw tego te	aKBO
uw termijnbedrag	QL?Z
uw termijnbedragen	hE;7
uw teruggaaf	a@Y8
uw uitker	fI9E
uw vaste opdracht	SHa@
uw verbruik	AI=c
uw verhuurder	XHV<
uw verzeker	Y[9I
uw verzeker is	C_<M
uw verzekeraar heeft	HH^@
uw verzekeraar vergoedt	>As(
uw verzoek	@Qc9
uw voorschotten	VEP<
uw voorschotten dekten	VEP<
uw vorige factuur	7KcR
uw waarborgsom	[8L0
uw werkgever	mAH(
uw werkgever betaalt	aJI?
uw werkgever houdt	aN>J
uw woning	=A[T
uw ziekenfond	=LdD
uw zoon	a?R0
uw zorgkosten	ES[7
uw zorgverzekeraar	W6MO
uw zorgverzekeraar heeft	aHK@
uw zorgverzekeraar u	[DW?
uw zorgverzekeraar vergoedt	=EL]
uwe	P><]
v	IR5a
v #	<;Al
v _ #	@^BG
v ¤	EdD:
v ¤ #	EdD:
va _ :	f@;F
va _ a	:HBe
va _ al	CD@_
va _ con	1Ct<
va _ el	gC9?
va _ entro	0AYR
va _ in	4JfT
va _ pagata	:NfF
va _ per	?7dP
va _ reclamar	@UW9
va a	;_M;
va a reclamar	@UW9
va al	F]>N
va comunque	;La_
va eseguito	GHaA
va fatto	<?[K
va in	^K?N
va pagata con	7KkB
va pagata entro	@KZN
va pagato	*Rn?
va pagato a	>LRZ
va pagato entro	FJe=
va pagato in	<L_P
va presentata	BHaF
va versata	7Hn9
va versato	GHd;
vacacion _ #	@EGd
vacanc	Y;:[
vacant	Gi5B
vaccin	AIGa
vaccino	AKCa
vacuna	>AAf
vado	5@Fg
vado permanente	7DHd
vakbondscontributie	^HL<
val	^9,_
vale #	BEa@
vale _ come	SBa9
vale _ fattura	?k29
vale come	^KN5
vale la	?_N:
vale solo	SBa9
vale solo come	SBa9
valenza	HCaA
valenza _ ai	HCaA
valenza fiscale	HCaA
valenza fiscale ai	HCaA
valeur	6t5=
valeur _ cadastrale	@FCa
valeur comptable	JaB?
valeur locative	@FCa
valeur locative cadastrale	@FCa
valid	7g.E
valid _ #	AGFc
valid _ payment	EaBB
valid for	DaBD
valid for payment	EaBB
valida	DJt#
valida solo	=4l6
validation	ga-/
valider	@Fd<
valider dans	@Fe<
validez	=_NF
valido	6aPH
valido _ il	Gf<A
valido per	Ge:L
valido per il	Gf<A
validé	II?[
valle	A<Bd
valley	9=?g
valoir	HEc9
valoir _ le	SHU<
valoir sur	HEc9
valoir sur le	SHU<
valor	Ok"I
valor #	7b@C
valor # ¤	>d@>
valor _ a	jA>8
valor _ cobro	Kg;A
valor _ ¤	>d@?
valor catastral	@@Bd
valor de	Jg:D
valor de cobro	Kg;A
valor total	F:aP
valore	A~?"
valore _ #	7o53
valore di	bB=D
valore fiscale	J>c?
valore ¤	7o53
valore ¤ #	7o53
valt	:WWM
valt _ de	=?n)
valt _ uw	9?YQ
valt buiten	6>hN
valt buiten de	=?n)
valt niet	.dV.
valt onder	^=KL
valt onder uw	9?YQ
valuation	9ADg
value	7l.G
value _ #	<a>O
value _ for	AbD:
value of	Ga@E
value ¤	;_?G
value ¤ #	;_?G
valuta	f.&K
valuta #	a>4I
valuta # #	bE>@
valuta _ #	i@?8
valuta _ addebito	aME>
valuta di	aME>
valuta di addebito	aME>
valve	6>@n
van #	>TPT
van # #	+4_]
van # :	II];
van # april	JMl4
van # december	=9P_
van # euro	LA9b
van # februari	<UWG
van # januari	La2O
van # juli	eB6O
van # maart	5]c1
van # mei	WV@K
van # oktober	DF@a
van :	A;>e
van _ :	DUe(
van _ aanslag	>9m5
van _ af	L9i2
van _ april	JMl4
van _ bedrag	@Gf7
van _ beheer	bB;F
van _ belastingdienst	CKcE
van _ betaalbewij	?Le>
van _ betal	@9iD
van _ borg	fB6=
van _ buren	?QBZ
van _ creditcard	hAC9
van _ de	?9W[
van _ december	=9P_
van _ en	=<Fa
van _ euro	LA9b
van _ factuur	V*bA
van _ februari	<UWG
van _ gaat	_E<F
van _ gemeentelijke	=[Z7
van _ huis	=hB7
van _ huur	<aT>
van _ is	6BiN
van _ jaar	@<aF
van _ januari	La2O
van _ juli	eB6O
van _ kaart	e=:Q
van _ loon	^<@M
van _ maand	kC6L
van _ maart	5]c1
van _ machtig	:Ej8
van _ mei	WV@K
van _ nl	bEDA
van _ nota	:<hH
van _ ocmw	hD@5
van _ oktober	DF@a
van _ ontvangen	U:PQ
van _ oude	<Dl1
van _ ouder	aHM:
van _ patiënt	7E[S
van _ poli	eA@K
van _ premie	;Ig<
van _ reken	e@M=
van _ saldo	aHN8
van _ schrijven	S?a<
van _ staat	^C7K
van _ terug	=g:@
van _ verenig	c=D.
van _ verzekeraar	<cS-
van _ vindt	Q>c9
van _ voor	Z[F9
van _ vorder	BV@Y
van _ vorige	QIa9
van _ waarborgsom	<<f9
van _ werkgever	gE7>
van _ ziekenfond	<CcX
van _ zijn	B>XV
van _ zorgkosten	ES[7
van _ ¤	9E9l
van afreken	^BL?
van betal	:<Jc
van btw	G7Ee
van contributie	Ea>@
van creditcard	aH@C
van dalen	cA?@
van de	]CT?
van de auto	aIN9
van de belastingdienst	CKcE
van de borg	fB6=
van de buren	?QBZ
van de creditcard	cG=G
van de factuur	F;k7
van de gemeentelijke	=[Z7
van de huur	B]J@
van de maand	hG=@
van de ouder	[JP@
van de patiënt	7E[S
van de premie	;Ig<
van de reken	eEA8
van de staat	_C;G
van de verenig	c=D.
van de vorige	7NiH
van de werkgever	bF>?
van december	FK:f
van der	:7?g
van deze factuur	Z2OP
van dit	=X[=
van drinkwater	FBaD
van een	<<aO
van factuur	=c6J
van factuur #	=c6J
van februari	_I?Y
van het	VS_9
van het bedrag	@Gf7
van het betaalbewij	?Le>
van het huis	=hB7
van het loon	b<J;
van het ocmw	hD@5
van het ziekenfond	<CcX
van januari	dI:B
van je	b:R<
van je creditcard	MF^=
van je reken	[=SB
van justitie	EZR<
van nl	iFA>
van nl #	cHCD
van november	9G8k
van ons	?j5K
van reken	bEDA
van reken nl	bEDA
van sem	]EV>
van u	ZZ-U
van u ontvangen	U:PQ
van uw betal	GDc<
van uw creditcard	hI:G
van uw verzekeraar	>cN0
van uw vorige	aIF;
van uw waarborgsom	<<f9
van uw zorgkosten	ES[7
van vorig	C=d@
van vorig jaar	C=d@
van vorige	=FaN
van vorige nota	?HbC
vanaf	:@aQ
vanaf #	R=KP
vanaf # februari	]I:N
vanaf _ #	@J<i
vanaf _ februari	]I:N
vanaf _ schrijven	9IhA
vanaf _ volgende	HLa?
vanaf de	?JXR
vanaf het	CMf9
vanaf ¤	JM>b
vanaf ¤ #	JM>b
vandamme	CAFb
vanno	7h>H
vanzelf	d@EC
vanzelf _ uw	O<OQ
vanzelf van	R>MP
vanzelf van uw	O<OQ
variable _ debit	ZLW:
variable direct	ZLW:
variable direct debit	ZLW:
vasseur	>>=k
vast	BBDe
vaste opdracht	^FN:
vastgesteld	Fa@@
vastrecht	BC<c
vat	N4Kc
vat #	?CCo
vat # %	DFDi
vat _ #	cA<C
vat _ %	DFDi
vat at	?DCl
vat at #	DGDh
vat invoice	W<c5
vat ¤	BHAe
vat ¤ #	BHAe
vaut	8VDX
vaut _ demande	Li6C
vaut _ facture	Ju3+
vaut _ quittance	?8_X
vaut pas	@YEQ
vaut pas demande	Li6C
vaut pas facture	Ju3+
vaut pas quittance	?8_X
vd	DH9j
ve	BeCA
vecchia	=FcK
vecchio	=>K_
vece	8i3C
vecino	TU=X
vecino :	;DdK
veel	;=_Q
vega	;??f
vehicle	9:cQ
vehicle :	CGAc
vehicle _ #	EGGd
vehicle _ :	OLf;
vehículo	Y5OM
vehículo _ rent	RDW=
vehículo de rent	RDW=
veicolo	9<n5
veille	><h9
veit	<=Ad
vence	<7@k
vence #	YJ;V
vence # #	aK>P
vence _ #	D=P^
vence el	0?Se
vence el #	0?Sd
vencida	:?3l
vencida el	BE;b
vencido	+-Ra
vencido _ #	<A0n
vencido el	HM?a
vencimiento	W5LR
vencimiento #	]=(O
vencimiento # #	[@.N
vencimiento :	G?l:
vencimiento : #	?>k=
vencimiento _ #	K;e?
vencimiento la	[L]8
venció	:DbN
vendeur	JI8e
vendita	D@XW
vendredi	PDAa
vendredi #	BDAe
venerdì	R@XJ
venerdì #	WA4Y
venerdì # gennaio	UI>S
venerdì _ #	FJ;c
venerdì _ gennaio	UI>S
vengono	S=WF
venta	CBBa
ventanilla	P:[E
ventanilla _ de	[KT7
vente	P::b
veranlassen	[DV5
veranlassen _ übrigen	DJc>
veranlassen alle	=Jg>
veranlassen alle übrigen	DJc>
verbale	6kF@
verbale _ #	E7_R
verbale _ stato	Bd>D
verbale archiviato	BhA8
verbale di	G@B_
verbale è	Bd>D
verbale è stato	Bd>D
verbeterde	A8i7
verbindungen	:FFg
verbleibende	<@p@
verbleibende _ #	ADm5
verbleibende nachzahlung	@Fi9
verbleibt	XGV@
verblijfkosten	FGEa
verblijfskosten	c9;I
verbrauch	@2bR
verbrauch im	;H=g
verbrauchsstelle	>;>h
verbruik	V3UG
verbruik :	MAk1
verbruik _ #	EL=b
verbruik niet	LC[8
verbucht	^<O4
verbucht konto	JJa>
verde	:>U[
verder	kC7D
vereffend	s.J)
vereffend _ dank	kF4@
vereffend waarvoor	kF4@
vereffend waarvoor dank	kF4@
vereffenen	58m;
verein	L7QY
verein _ diesen	W<T;
verein übernimmt	W<T;
verein übernimmt diesen	W<T;
vereinbaren	FJaD
vereinbart	eBJ;
vereinsbeitrag	[8EL
vereist	BDgE
verenig	^4@V
verfahren	RSV:
verfahren _ abgeschlossen	<De=
verfahren _ damit	c<=D
verfahren _ eingestellt	:h@?
verfahren damit	<De=
verfahren damit abgeschlossen	<De=
verfahren ist	[S7F
verfahren ist damit	c<=D
verfahren ist eingestellt	?aF@
verfügung	>Q=X
vergader	DC@c
vergeet	56aS
vergeet niet	CKe>
vergiss	Eh<6
vergleich	T?;a
vergo _ de	bFB?
vergo _ uw	<AP]
vergo _ verzekeraar	P>QP
vergo door	G6VS
vergo door uw	<AP]
vergo door verzekeraar	P>QP
vergoed	4?aW
vergoedt	.1mL
vergoedt _ #	EGh7
vergoedt _ behandel	CGb=
vergoedt _ niet	>@PX
vergoedt deze	;Cj6
vergoedt deze behandel	CGb=
vergoedt dit	>@PX
vergoedt dit niet	>@PX
vergoedt ¤	EGh7
vergoedt ¤ #	EGh7
vergütung	XZC@
verhindern	>AaC
verhindern sie	>AaC
verhoogde	<[Y7
verhoogde tegemoetkom	<[Y7
verhuisd	;>>f
verhuiz	=A]N
verhuurder	TWU+
verhuurder _ deze	e=<H
verhuurder betaald	ZJR=
verhuurder betaalt	a;K<
verhuurder betaalt deze	e=<H
verkeerde	Bj85
verkeersboete	A<bO
verklaard	HPa=
verkoopopbrengst	_IL?
verlangen	C8eC
verleend	)qM0
verlengd	VB6Y
verlopen	*:w3
verlopen en	;IfB
verlängert	W?7Y
vermeld	4?:o
vermeld _ uw	;HBc
vermeld bij	<E<g
vermeld van	=D<i
vermelden	8@7m
verminder	48hA
verminder energiebelast	9:bE
verminderd	6]f-
verminderd _ nihil	<d=?
verminderd tot	<d=?
verminderd tot nihil	<d=?
vernichten	;iE0
vernichten sie	Ib??
vernietigd	#~/,
verona	AJKb
verpflichtet	FB;e
verplicht	<EI]
verranno _ in	<I_M
verrechnen	D<UV
verrechnen _ mit	VHU>
verrechnen wir	G=VV
verrechnen wir mit	VHU>
verrechnet	e:Y+
verrechnet _ #	(9t1
verrechnet _ bleiben	>Df=
verrechnet _ bleibt	bBCA
verrechnet _ ist	a?CK
verrechnet _ verbleibt	XGV@
verrechnet _ zero	bK=J
verrechnet es	c8M4
verrechnet es bleibt	bBCA
verrechnet es ist	a?CK
verrechnet es verbleibt	XGV@
verrechnet restbetrag	bK=J
verrechnet restbetrag zero	bK=J
verrechnet und	A_O;
verrechnet werden	EIg5
verrechnung	>Dp2
verrechnung der	DLa>
verrechnung mit	EHa@
verreken	V9g'
verreken :	]EP8
verreken _ uw	FJa@
verrekend	a7n"
verrekend :	:Am3
verrekend _ de	i<D9
verrekend _ uw	fBE>
verrekend _ ¤	9Bl6
verrekend met	y<>%
verrekend met de	r>)=
verrekend met uw	fBE>
verrekend resteert	>EcB
verrekend resteert ¤	>EcB
verrekend u	EMc<
verrekenen	K<j7
verrekenen met	FCd=
verrà	dTE:
verrà _ il	iK<=
verrà addebitata	fJ>>
verrà addebitato	XJS:
verrà prelevata	aJ>D
vers	K:8c
vers _ #	P97_
vers le	R;7]
vers le #	R;7]
versa	^?EN
versa il	QJY:
versamento :	8GgL
versamento _ conservare	D?c>
versamento _ una	B@QU
versamento con	>NUX
versamento da	a<R:
versamento da conservare	D?c>
versamento di	B@QU
versamento di una	B@QU
versamento in	=MbC
versamento non	Lg67
versand _ zahlungseingang	AHaE
versand nach	AHaE
versand nach zahlungseingang	AHaE
versandkosten	6<l6
versandkosten _ ¤	6<l6
versandkosten zero	6<l6
versandkosten zero ¤	6<l6
versandt	;[TC
versare	>GYV
versare :	:Mh=
versare : ¤	:Mh=
versare _ #	&>~+
versare _ il	@8WR
versare _ parte	<GdE
versare _ zero	kL6H
versare _ ¤	9Gp2
versare a	1@o=
versare a parte	<GdE
versare al	/>x,
versare con	AEBb
versare entro	?8WS
versare entro il	@8WR
versare in	>G]I
versare l'intero	>JYM
versare ¤	O=b0
versare ¤ #	%=~1
versare ¤ zero	kL6H
versata	_4KE
versate	jPB2
versate _ intero	]=S>
versate per	]=S>
versate per intero	]=S>
versati	a3T:
versati #	6?f=
versati :	CHl2
versati : ¤	CHl2
versati _ ¤	CHl2
versato	P1aG
versato _ #	UG6g
versato _ zero	1=p=
versato entro	IL8g
versato il	0I4r
versato il #	0I6q
versato in	^EV=
versato ¤	U=W5
versato ¤ #	hKA;
versato ¤ zero	1=p=
verschickt	Al84
verschickt bitte	Cg::
verschil	BKaG
verschuldigd	K[W8
verse	aEJB
versehentlich	Dg=8
versehentlich doppelt	HcB<
versement #	5?=m
versement _ #	ANJa
versement _ :	CGf:
versement _ deux	U=[1
versement _ la	;EZY
versement _ le	@DYV
versement _ votre	lC3;
versement de	aH7L
versement de votre	fK9@
versement reçu	@MXW
versement sur	U=[1
versement sur deux	U=[1
verser	?Lh<
verser _ la	=Jk8
verser _ le	@G?h
verser _ somme	=DeF
verser au	_F@L
verser la	@Gh4
verser la somme	@Gh4
verser à	4HaS
verser à la	?Me=
versera	hK=>
versera _ somme	aKAB
versez	AFf@
versi	.7o=
versicherer	sD.7
versichert	DF@b
versicherten	=>e>
versicherten zu	@Cf:
versicherung	E5VY
versicherung _ #	@Me9
versicherung _ die	^J9Z
versicherung _ sie	[H?X
versicherung hat	WC^,
versicherung übernimmt	cEG6
versicherungsschein	@?Ad
versicherungsschein nr	EBGa
versicherungsschutz	EI;e
versicherungssteuer	AE:e
versicherungsteuer	WC<U
versino	ALaE
version	EV=Z
verso	+6Nk
verso _ la	;>;e
verspäteter	DF<c
verstraete	BDEb
verstreicht	CFBa
verstrekt	?_L<
verstuurd	3a[4
verstuurd _ kunt	HaAB
verstuurd _ op	H_@C
verstuurd niet	H_@C
verstuurd niet op	H_@C
verstuurd u	>cCF
versuchen	WE@W
versäumen	DKc@
versäumen sie	DKc@
versé	W/b@
versé # #	<Gd>
versé :	>@n.
versé : #	WNP@
versé : zero	->v1
versé _ #	G?TU
versé _ la	9I^R
versé _ zero	->v1
versé par	:IXW
versé par la	>LSX
versé à	L=g3
versée	c=R4
vertrag	9ULT
vertrag _ #	GI>d
vertrag _ einer	ONa?
vertrag aufgehoben	@cU3
vertrag mit	ONa?
vertrag mit einer	ONa?
vertragskonto	7AcH
vertrek	ABb?
vervaldag	c4?R
vervaldag # #	:BYO
vervaldag _ #	1BXV
vervaldatum	<4ZJ
vervaldatum :	*<p3
vervaldatum : #	*<p3
vervaldatum _ #	*<p3
vervallen	ArW"
vervallen _ #	=9=k
vervallen _ hoeft	6aJO
vervallen de	=Bl5
vervallen hoofdsom	II^@
vervallen op	>:?j
vervallen op #	>:?j
vervallen u	6cPA
vervallen u hoeft	6aJO
vervalt	%YPS
vervang	?;l0
vervang van	?;l0
vervangen	1j:E
vervangen _ factuur	EjB5
vervangen _ nota	HbG?
vervangen door	6w=)
vervangen door factuur	EjB5
vervangen door nota	HbG?
vervangt	4%~%
vervangt #	F9j:
vervangt # #	JK^>
vervangt # die	I:eE
vervangt _ #	95t*
vervangt _ die	I:eE
vervangt de	B4h<
vervangt factuur	=8p/
vervangt factuur #	=8p/
verven	[C^7
vervuilingseenheden	EEHa
verwacht	<_8[
verwachten	8KJe
verwachten wij	:LKc
verwaltung	IIFa
verwarnung	?BUW
verwarnung _ verwarnungsgeld	ACAa
verwarnung mit	ACAa
verwarnung mit verwarnungsgeld	ACAa
verwarnungsgeld _ #	<O5i
verwarnungsgeld ist	LR[:
verwenden sie	@BLZ
verwendungszweck	:;<k
verwendungszweck :	>EAe
verwerkt	.Rt&
verwerkt in	G:i8
very	Q>5c
verzeker	>UUR
verzeker _ de	:Ih;
verzeker is	C_<M
verzekeraar	YNM@
verzekeraar _ de	^>Q4
verzekeraar _ een	IMaB
verzekeraar heeft	U@X8
verzekeraar heeft de	PA[8
verzekeraar heeft deze	bK>K
verzekeraar van	fH:@
verzekeraar vergoedt	>As(
verzekerd	_8X=
verzekerde	5e:@
verzekeringen	??Bb
verzend	FZ<[
verzendkosten	,0iX
verzendkosten _ zero	/3r1
verzendkosten ¤	/3r1
verzendkosten ¤ zero	/3r1
verzicht	>k<5
verzicht auf	>k<5
verzichten	8kJ)
verzichten auf	@fE3
verzichten wir	<hC9
verzichtet	Al35
verzilverd	XCQ=
verzilverd _ te	XCQ=
verzilverd nog	XCQ=
verzilverd nog te	XCQ=
verzoek	8Se4
verzoek _ betal	FZT6
verzoek _ kwijtscheld	EP^?
verzoek om	EP^?
verzoek om kwijtscheld	EP^?
verzoek tot	FZT6
verzoek tot betal	FZT6
verzoeken	@D[O
verzoeken u	@D[O
verzonden	5q1C
verzonden #	CFMa
verzonden _ #	=<Jh
verzonden beschouwen	IaI=
verzonnen	>h;7
verzug	AE:h
verzugszin	B;?c
verzugszinsen	??.p
vessel	CBEb
veterinario	K?SW
veterinary	:<@i
vets	@>?f
veuillez	7RMY
vez	5GkA
vez _ el	DIc<
vez el	P?a9
vez recibido	DIc<
vez recibido el	DIc<
vhi	_DZ8
vi	aM3K
vi #	h>@9
via	f=AN
via _ #	.A>s
via _ :	[/W;
via _ ?	GOb?
via _ deze	;IPa
via _ en	GKa>
via _ link	@LTW
via _ op	fGE=
via _ reken	dDB<
via _ salari	UB[8
via bancontact	lM6;
via besso	>IIc
via de	d??J
via de bank	aKCC
via de link	@LTW
via dei	5V?]
via domiciliër	rH85
via domiciliër op	fGE=
via een	;@dA
via incasso deze	;IPa
via internetbankieren	GKaC
via mijn	<CVN
via payroll	hH@6
via uw	d;U1
via uw salari	UB[8
viaggio	CCFa
viaje	Z1X@
viaje _ #	V9a2
viaje de	U9a4
viaje de #	V9a2
vic	@BGd
vicenza	I@TW
victim	CDAb
vidange	>;>k
vie	>CWU
viel	A@dC
vielen	Q;]:
vielen _ !	GH;b
vielen _ für	>DM_
vielen dank	Q;]:
vielen dank !	GH;b
vielen dank für	>DM_
viene	a6W6
viene _ dal	^IK=
viene _ dalla	fF;A
viene addebitato	PHa=
viene pagata	UM@[
viene prelevata	aJN=
viene prelevata dal	[KR>
viene trattenuta	aI@G
vient	9A^[
vier	;4US
vier weken	;I:h
vierde	9eB<
viern	CF@g
viern #	KJ@_
viern # de	<KBi
viern _ de	<KBi
vierzehn	HEg9
vierzehn tagen	HEg9
vieux	:==k
view	FDCa
vigencia	>JId
vigente	a85d
vijf	O=PQ
vijf dagen	YJZ7
vijf jaar	ED=e
villa	ACCa
village	C?@e
villarreal	BABe
ville	E?9e
vincenzo	BFAa
vindt	W7b;
vindt _ op	]E[8
vindt plaat	]=a4
violation	DG=g
violazione	D:aN
violin	DHGa
violon	EI<e
violín	^?AS
virement	K9Ma
virement :	>M_X
virement _ #	dBO8
virement _ est	^IO6
virement _ le	eF4R
virement _ nous	;?dI
virement du	nD53
virement du #	nD53
virement interac	EMbB
virement permanent	aFc1
virement reçu	rF42
virement reçu le	rF42
virement à	+BkD
virtuale	@FZM
visa	g5O=
visa #	q6Z"
visa # on	SIa?
visa :	>JXT
visa _ #	n=S#
visa _ en	LGa=
visa _ in	QJa=
visa _ left	VLU?
visa _ on	SIa?
visa ending	[G^2
visa ending #	]HW9
visa ending in	QJa=
visa mastercard	:CTY
visa terminada	LGa=
visa terminada en	LGa=
visa xxxx	R>W;
visa xxxx #	R>W;
visa you	VLU?
visa you left	VLU?
visit	LI2f
visit #	O>LZ
visit _ ¤	GJ8h
visit at	JKAa
visit at ¤	JKAa
visit of	BJIb
visita	4UMV
visita _ disdetta	M>bD
visita a	FI?_
visita cardiologica	>A9f
visita non	IWZ9
visita non disdetta	M>bD
visite	6Q>c
vista	0>Wa
vitale	EGb>
vitale _ présentée	EFb=
vitale non	EFb=
vitale non présentée	EFb=
vitesse	BIHa
vivienda	SG<_
vme	;A?g
vocal	?DaN
voce	6<dZ
voert	eE?9
voert _ betal	eE?9
voert de	cFA:
voert de betal	cFA:
voertuig	1=]W
vogel	DB>c
voici	5:bO
voici la	;;l2
void	"~a"
void #	1t3.
void # #	7l75
void _ #	5Wi0
void _ paid	@<n1
void _ to	C^W<
void by	=k@5
void check	FFb@
voir	<g;D
vol	IFg?
voldaan	x,V"
voldaan _ #	T@a3
voldaan _ de	iD89
voldaan _ pin	hC<:
voldaan _ u	iG6<
voldaan december	;JeA
voldaan januari	<IhM
voldaan op	T@a3
voldaan op #	T@a3
voldaan per	n=73
voldaan per pin	hC<:
voldaan uit	fE<;
voldaan uit de	fE<;
voldoen	F;YP
voldoen :	aHJ&
voldoen : ¤	'Kz-
voldoen _ #	1?s7
voldoen _ pin	6Gj7
voldoen _ zero	qJ0;
voldoen _ ¤	'Kz-
voldoen binnen	DKl5
voldoen binnen #	DKl4
voldoen per	6Gj7
voldoen per pin	6Gj7
voldoen vóór	GCaB
voldoen vóór #	GCb?
voldoen ¤ #	4DaP
voldoen ¤ zero	qJ0;
volgen	I<La
volgende	;>_X
volgende _ #	:HcK
volgende _ :	LG;_
volgende termijn	<HcH
volgt	DjJ9
volgt _ de	GKa=
volgt _ een	Lh5F
volgt een	GD9h
voll	a;a*
voll berechnet	??g9
volle	;WVI
volle _ von	B^?O
volledig	JnI,
volledig _ op	X]<<
volledig betaald	iL8B
volledig gecrediteerd	5o3:
volledig kwijtgescholden	=aAI
volledig vergo	bFA@
volledige	Yg76
volledige _ van	@gB9
volledige kwijtscheld	Ae8?
vollen	S^D@
voller	[[;>
voller _ gutgeschrieben	;dBC
voller höhe	aX?>
voller höhe gutgeschrieben	;dBC
vollkasko	2AFe
vollständig	wb'"
vollständig _ sie	V_<9
vollständig bezahlt	lD69
vollständig gedeckt	[>P>
vollständig gutgeschrieben	2p27
volta	.>Pa
volta ci	:KQV
volte	8a<S
volume	Da?H
voluntario :	ENEc
voluntario : #	ENDc
voluntario _ #	CNEd
voluntario _ pago	CL?d
voluntario de	AK<h
voluntario de pago	CL?d
volveremo	Z7GU
volveremo _ girar	XDQ?
volveremo _ pasar	SC:_
volveremo a	Z7GU
volveremo a girar	XDQ?
volveremo a pasar	SC:_
vom #	(VRZ
vom # aufgehoben	CaA@
vom # bis	@5TX
vom # haben	:BT[
vom # ist	Kh>S
vom # januar	HbF;
vom # juni	NeC4
vom # mai	>T^8
vom # restbetrag	E>cB
vom # wird	ATW=
vom _ #	I@2l
vom _ ab	QFa7
vom _ abgezogen	i?/:
vom _ aufgehoben	CaA@
vom _ bis	@5TX
vom _ haben	:BT[
vom _ ist	AeOL
vom _ januar	HbF;
vom _ juni	NeC4
vom _ mai	aQK3
vom _ nicht	>Fb>
vom _ restbetrag	E>cB
vom _ wird	ATW=
vom _ zu	?Bd?
vom gehalt	c>O:
vom konto	pD8/
vom lohn	a4HM
vom none	@C8j
vom none #	@C8j
vom rundfunkbeitrag	J[R@
vom versicherten	@Cf:
vom versicherten zu	@Cf:
von # bis	IFFa
von # eur	VZ9I
von # euro	T@3_
von # ¤	EaX>
von _ #	naA-
von _ bank	??fL
von _ bis	IFFb
von _ eur	VZ9I
von _ euro	T@3_
von _ fristgerechten	IHaC
von _ karte	JM^;
von _ kaution	gD7A
von _ krankenkasse	5=Bf
von _ kreditkarte	PES=
von _ liegt	<IXX
von _ monaten	EI@b
von _ pension	VD_@
von _ raten	-Cp4
von _ rente	gB?:
von _ versicherung	ALb@
von _ zahlung	HDi3
von _ zuzahlung	A^P<
von _ ¤	EaX>
von chf	bEE>
von chf #	bEE>
von den	<?SX
von der	ZUR;
von der bank	?DQX
von der fristgerechten	IHaC
von der kaution	aG@D
von der krankenkasse	;AKa
von der pension	VD_@
von der rente	bFC=
von der zahlung	HDi3
von der zuzahlung	A^P<
von drei	5Gg>
von eur	=dM<
von eur #	=dM<
von ihnen	R9HW
von ihnen liegt	<IXX
von ihnen zu	aHS9
von ihrer	Y:V?
von ihrer bank	IBj3
von ihrer kaution	dJ<F
von ihrer kreditkarte	PES=
von meinem	CKc?
von meinem konto	CKc?
von uns	@UD]
von zwei	LL=c
voor #	659x
voor # #	?KDa
voor # februari	UK=a
voor # januari	DKCa
voor _ #	h;-G
voor _ :	18r.
voor _ administratie	;iJ3
voor _ belastingaangifte	<f:@
voor _ bestell	U>=]
voor _ betal	hB:H
voor _ betalen	4@k;
voor _ buren	D^>N
voor _ douane	DbC>
voor _ eerst	gG?8
voor _ eigen	>]P<
voor _ factuur	f@=6
voor _ februari	UK=a
voor _ hele	=_M:
voor _ helft	9Di=
voor _ incasso	;Gk;
voor _ januari	DKCa
voor _ kwartaal	YCS7
voor _ laatste	D_H>
voor _ machtig	XM<Y
voor _ met	>IaS
voor _ nieuwe	a><R
voor _ reken	L.i<
voor _ staat	;JMZ
voor _ van	T=[5
voor _ volledige	EaAB
voor _ werkgever	Y=S<
voor _ ¤	c?>E
voor automatische	ANcF
voor automatische incasso	ANcF
voor betalen	>CZL
voor de betal	aCAJ
voor de buren	D^>N
voor de douane	DbC>
voor de helft	9Di=
voor deze	nT7"
voor deze factuur	f@=6
voor dit	QiE&
voor dit kwartaal	YCS7
voor een	VE=W
voor eigen	1^_7
voor eigen administratie	Jc=C
voor eigen reken	2Dm;
voor het	HkE<
voor het eerst	gG?8
voor het hele	=_M:
voor het volledige	EaAB
voor je	=K>e
voor maart	aFK6
voor reken	Y4[.
voor reken van	T=[5
voor reken werkgever	Y=S<
voor te	cCN2
voor u	U4[C
voor uw	7jGD
voor uw administratie	;bQ5
voor uw belastingaangifte	<f:@
voor uw eigen	>]P<
voor uw machtig	XM<Y
voor uw reken	08jN
voor voldaan	U0h+
voor ¤	cJ=A
voor ¤ #	cJ=A
vooraankondig	mC36
vooraf	^DM9
vooraf betaald	bFG2
voorbeeld	4u5+
voorbeeldfactuur	5s3-
voorbeeldnota	2z1'
voordeel	7@UU
voordeel :	@EYL
voorgelegd	IG=a
voorheff	VIa5
voorlopige	9@cO
voorlopige aanslag	9@cO
voorrijkosten	,]+e
voorschot	+1iV
voorschotten	J:SR
voorschotten :	KEc5
voorschotten : ¤	OIX<
voorschotten _ #	:Hj7
voorschotten _ het	VEP<
voorschotten _ ¤	OIX<
voorschotten dekten	VEP<
voorschotten dekten het	VEP<
voortaan	6CjI
voortaan _ via	@MaF
voortaan gemakkelijk	@MaF
voortaan gemakkelijk via	@MaF
voortaan zelf	>Ne>
voortijdig	H;q1
vooruitbetaald	n9>2
voorwaarden	C>Bb
vor _ einzahlung	L@h2
vor _ wird	UEc3
vor _ überweisen	MNa?
vor ablauf	IKaD
vor bitte	MNa?
vor bitte überweisen	MNa?
vor gast	bDJ9
vor ort	L=7e
vor zahlschein	d>>D
vorau	]?QC
vorau zu	6AVU
vorauszahlung	;=O]
vorauszahlungen	92dM
vorauszahlungen #	EJAa
vorauszahlungen # ¤	HLBa
vorauszahlungen :	PD[>
vorauszahlungen _ ¤	HLBa
vorder	HbQ9
vorder _ komen	EZ<X
vorder ingetrokken	@g9:
vorder is	dQA8
vorgang	<a7X
vorgelegt	?7i:
vorher	=@Gc
vorig	.9_P
vorig jaar	9;YQ
vorige	"*wa
vorige _ is	4Ho9
vorige _ ontvangen	8NWa
vorige _ u	F3m4
vorige _ ¤	?HcA
vorige factuur	(GqT
vorige factuur is	4Ho9
vorige nota	;Hg@
vorige nota ¤	?HcA
vorjahr	L1g?
vorkasse	~;9"
vorlage	?cB<
vorlegen	EDi5
vorlesungsbeginn	>D^J
vorliegende	L^G?
vormonat	)5mE
vorschreibung	DZ6S
vorschus	=:VV
vorstand	:S>]
vorstand hat	CbA=
vos _ !	HH?a
vos _ couvrent	jB=3
vos _ de	bEE?
vos _ factur	@JaK
vos _ ne	6YY8
vos _ seront	FH@b
vos _ sont	a@FI
vos _ à	=CdA
vos acompt	Y3VE
vos archiv	Dd@?
vos coordonné	BFf<
vos cotisation	fB8B
vos document	E=aF
vos donné	7B;j
vos dossier	Ea>E
vos droit	aEM>
vos frai	ZB]8
vos frai de	aDCC
vos mensualité	TL[>
vos paiement	aIF<
vos papier	JB4g
vos prochain factur	@JaK
vos soin	/<Y[
vos taxe	=Kh<
vos trajet	OI_3
votre	^>UG
votre _ #	C@aM
votre _ :	L;LY
votre _ ;	?MF^
votre _ annuelle	7HaQ
votre _ au	5aa1
votre _ avant	aHN=
votre _ bancaire	^HO:
votre _ chèque	jHL0
votre _ datant	DVY:
votre _ directement	aNAH
votre _ du	W@]=
votre _ enregistrée	fH>A
votre _ est	gK8H
votre _ facture	5EjH
votre _ fibre	LNbA
votre _ hypothécaire	aHM0
votre _ maladie	aHAK
votre _ merci	cJ@<
votre _ n'est	9?n5
votre _ ne	<;x(
votre _ nous	jKB8
votre _ par	WK@S
votre _ permanent	_@P;
votre _ prend	4Gl@
votre _ préautorisé	EHaA
votre _ précédente	:KUZ
votre _ qui	cKD=
votre _ règle	dN>D
votre _ sans	aIZ2
votre _ sera	U>YB
votre _ sur	?^6a
votre _ votre	GLe>
votre _ vous	=;Kd
votre _ zero	wF+1
votre _ à	IFi3
votre _ étant	WX8=
votre abonnement	<AaR
votre aide	CdG7
votre amende	ZK]7
votre apl	RHZ=
votre apl est	RHZ=
votre assurance	>A[X
votre assurance nous	RKY?
votre assureur	iEI)
votre avoir	g8H5
votre avoir #	QEY;
votre banque	J@f?
votre banque a	KM;^
votre banque le	;HDc
votre banque nous	b=N1
votre bien	>FTY
votre bon	[=a9
votre caisse maladie	aHAK
votre carte	T8[=
votre carte bancaire	XHS9
votre carte de	9?jA
votre carte enregistrée	fH>A
votre carte n'est	LMaC
votre charge	D?aP
votre charge #	3No7
votre charge :	VH]5
votre charge zero	nK62
votre chèque	R?XD
votre chèque de	VHZ8
votre coli	7>o@
votre commande	?bX6
votre compte	j?P0
votre compte :	eH4U
votre compte bancaire	aLDI
votre compte est	d7O,
votre compte le	jK:C
votre compte n'est	<@i6
votre compte à	MH]<
votre compte étant	WX8=
votre compteur	?BQZ
votre confiance	N=GZ
votre conseiller	CG9e
votre consommation	:f;V
votre contestation	>Z]5
votre contestation est	BYX;
votre contrat	.JSd
votre contrat de	9JTb
votre cotisation	8BbR
votre créancier hypothécaire	aHM0
votre crédit	c@N6
votre crédit de	dC>=
votre demande	17cP
votre demande de	;?aQ
votre dernière	7GfO
votre dernière facture	7GfO
votre dette	U[I>
votre dette est	iC7:
votre domiciliation	cI[%
votre dossier	V8YE
votre démission	DVY:
votre démission datant	DVY:
votre dépôt	U@X9
votre dépôt de	U@X9
votre employeur	v=<,
votre employeur ne	BDbA
votre employeur vous	<MeI
votre entreprise	PEa=
votre facture	H0=e
votre facture de	CM=d
votre facture précédente	:KUZ
votre fils	dF<C
votre impayé	EK@a
votre impayé est	EK@a
votre ligne	=I>e
votre mandat	fDA2
votre mensualisation	BNr+
votre mutualité	@Lg7
votre mutuelle a	SMV:
votre mutuelle vous	@IRU
votre numéro	=A;g
votre numéro de	EE?a
votre paiement	Y98a
votre paiement en	cNA9
votre paiement préautorisé	EHaA
votre part	Z9=X
votre part votre	GLe>
votre pension	d=P.
votre prochain	XIZ:
votre prélèvement	]HR2
votre relevé	A?6g
votre relevé de	C?7f
votre règlement	;:gM
votre règlement de	IM]>
votre règlement du	;MK^
votre réclamation	IGi2
votre référence	=LZU
votre régularisation	XH8X
votre résiliation	FLc?
votre troisième	YJU@
votre troisième chèque	YJU@
votre versement	VD^5
votre virement	cCL1
votre virement permanent	_GO:
voucher	^2VE
voucher #	7B5q
voucher _ #	dES7
voucher _ the	YG]9
voucher sport	PBe2
vous _ annulé	NMa<
vous _ au	EMaH
vous _ aucune	QC@U
vous _ compté	g5BN
vous _ d'un	=[EY
vous _ du	@BGb
vous _ décommandé	I@f9
vous _ déjà	S<TM
vous _ désormai	@GcB
vous _ en	JIIe
vous _ enregistrée	P>YA
vous _ et	GAd?
vous _ jusqu'au	AI@e
vous _ la	=RNR
vous _ le	?:L_
vous _ les	B@i<
vous _ me	8gX8
vous _ mensualisé	jE=>
vous _ nous	^O6H
vous _ par	a@L7
vous _ pas	5WTP
vous _ payer	;MaM
vous _ payé	A;SU
vous _ plus	AdF>
vous _ pour	dHF:
vous _ prélevé	cL=L
vous _ remboursé	JFa@
vous _ remi	=aHJ
vous _ remise	=SSO
vous _ rien	aQG0
vous _ réclamé	8fBO
vous _ résilier	MLe9
vous _ sous	C[?X
vous _ sur	;I^U
vous _ un	9D6l
vous _ une	X?LQ
vous _ vie	AFf?
vous _ votre	RfR6
vous _ à	V?RJ
vous _ été	=m;3
vous annulé	LBe?
vous appartient	KIc>
vous appartient de	KIc>
vous autorisez	EKe=
vous avez déjà	Z=QC
vous avez enregistrée	P>YA
vous avez une	_FM;
vous bénéficiez	=X]>
vous compte	>gD8
vous compte rien	>gD8
vous devez	9=aK
vous devez payer	KNb=
vous dispense	FaK8
vous dispense pas	JEi8
vous disposez	@EWR
vous est	]NC<
vous et	9>f@
vous gardez	aMf5
vous incombe	?>j7
vous la	@DdF
vous la vie	AFf?
vous même	7CiB
vous n'avez	aU9O
vous n'avez aucune	QC@U
vous n'avez pas	8]>Z
vous n'avez plus	CaDE
vous n'avez rien	eAI6
vous n'êtes	?Jl0
vous n'êtes pas	?Ao0
vous ne	Sa(O
vous ne nous	^O;=
vous non	I@j5
vous non décommandé	I@f9
vous nous	?EbL
vous occupez	aECD
vous occupez de	aECD
vous ont	Be>9
vous ont été	Be>9
vous parviendra	BZ>[
vous parviendra sous	C[?X
vous payez par	fG@5
vous pouvez	>YQO
vous pouvez la	I]=U
vous pouvez payer	;NYX
vous pouvez résilier	MLe9
vous pouvez à	DIf=
vous prion	>WJQ
vous prion de	>WJQ
vous rembourse	?HNY
vous remboursera	-Jz5
vous remboursera ensuite	HNd:
vous remboursera sur	=LdJ
vous remboursera une	FLaF
vous rembourseron	BFf;
vous reste	FLf<
vous reste #	ILc>
vous revient	@MbE
vous réglez	?IYP
vous réglez la	@KZO
vous rétracter	KJd;
vous sera	'KaQ
vous sera adressé	:INW
vous sera adressée	7V^E
vous sera facturé	IXW@
vous sera remise	D@UR
vous sont	8dGB
vous trouverez	@EDa
vous êtes	jAT"
vous êtes mensualisé	jE=>
vous êtes prélevé	cL=L
vraag	8DhB
vraag _ aan	EJh6
vraag de	AIl2
vraagt	7AXW
vragen	7[3]
vragen _ de	JLAa
vragen _ ¤	@JHa
vragen over	FH=d
vriendelijke	9A?f
vrijdag	P;4b
vrijdag #	@@?g
vrije	DCDa
vrijgesteld	2kI;
vrijgesteld _ btw	G7Ee
vrijgesteld _ contributie	Ea>@
vrijgesteld van	3lJ7
vrijgesteld van btw	G7Ee
vrijgesteld van contributie	Ea>@
vrijstell	>Ag=
vroom	>>7n
vs	Lh86
vto	D6_G
vto #	L6a?
vto # #	Q9c:
vto _ #	Q9c:
vu	9[9c
vuelve	]8a7
vuelve a	[9b8
vul	CIaC
vul de	GN_@
vuoi	TE?^
vve	<MSY
vve #	Q6f:
vve # a	Q6f:
vve _ a	Q6f:
vve de	E^?K
vvg	CF>b
vystavení	EFDa
válida	CbG8
válido	Tb<B
válido _ el	]Q9?
válido para	eO4;
válido para el	]Q9?
véhicule	;?^R
vía	h?2K
vía nómina	hD<5
vóór	3RMa
vóór #	2VOZ
vóór # #	?F8l
vóór # januari	9@Dd
vóór # juni	@DM[
vóór # maart	2B]K
vóór # oktober	LLf:
vóór _ #	NE9c
vóór _ datum	BHaB
vóór _ januari	9@Dd
vóór _ juni	@DM[
vóór _ maart	2B]K
vóór _ oktober	LLf:
vóór die	AHaF
vóór die datum	BHaB
w	MP+Z
w #	A?Eb
w _ ¤	;dD?
w v	EdD:
w v ¤	EdD:
waarborg	J:>a
waarborg _ u	aI<P
waarborgsom	a2R(
waarborgsom _ u	7Gl>
waarde	?n/;
waarde op	ACGa
waardepeildatum	?C@c
wacht	0:aO
wage	Y7RJ
wagen	=EAf
wait	=@:i
waiv	(~C"
waiv _ a	CUX>
waiv _ fee	6gN8
waiv _ late	HRa@
waiv _ subscription	?d?<
waiv _ the	HaN>
waiv _ you	_9SH
waiv as	CUX>
waiv as a	CUX>
waiv the	DXY>
waiv the late	HRa@
waiv this	Da=C
waiv this fee	Da=C
waiv your	?d?<
waiv your subscription	?d?<
waive	<1r-
waive _ subscription	E:g;
waiver	@?_I
waiver _ #	CE?c
walk	DBFa
wall	CFDa
want	:E9q
war	0XC_
war _ möglich	GH_@
war _ nicht	HKa>
war leider	HKa>
war leider nicht	HKa>
war nicht	GHd9
war nicht möglich	GH_@
ware	F>NX
ware _ bis	@CRS
ware bleibt	@CRS
ware bleibt bis	@CRS
waren	>?XO
warm	DE@d
warme	^6I@
warme maaltijden	b8K9
warn	;</l
warn :	GE7i
warrant	CB4l
warranty	PgH1
warranty purpos	DAaD
wartet	<Cc@
wartung	S>1a
was	8P]R
was #	FI?b
was _ and	EhC.
was _ at	U=^7
was _ back	[JN@
was _ before	Eg?9
was _ by	U?SL
was _ de	Fb@>
was _ done	BdF=
was _ down	F=WM
was _ for	8Jj<
was _ in	C_:T
was _ nsf	GIj2
was _ on	L9RT
was _ when	aLJ<
was _ ¤	aMAD
was a	C<Ba
was approv	HaAB
was declin	/Br6
was declin for	BLd>
was declin so	HNd:
was due	CI;l
was due #	FK>g
was ist	DLh7
was never	@i>>
was not	<8n9
was noth	6>dH
was paid	^2@R
was paid on	b;L<
was read	IBCa
was read by	JCCa
was refund	e=>H
was refund to	e=>H
was refus	,AoL
was return	?Ih=
was return nsf	GIj2
was sent	Je8A
was too	CFi8
was turn	F=WM
was turn down	F=WM
was voor	Fb@>
was voor de	Fb@>
was wrong	M?_L
wash	?DGc
wasn't	EBEa
wasser	6;Rb
wasser _ #	EHIa
wassergebühr	?WBM
wassergeld	<=Ch
wasserhahn	FI@a
waste	6:;q
wastewater	?BAe
wat	7CIc
water	84Kp
water #	AKGd
water _ #	FJDa
water _ is	7MfP
water bill	>FM[
water sewerage	7MhF
waterschap	=<:j
waterschapsbelast	A6Jf
watersysteem	>>Bh
watersysteemheff	BB>g
watersysteemheff ingezetenen	EDGa
wattle	@DBc
way _ pay	DMf<
way to	DLe=
way to pay	DMf<
ways	:AFa
ways _ pay	<BI]
ways to	<BI]
ways to pay	<BI]
wc	XHQ@
wc #	XHQ@
wc # #	XHQ@
wc _ #	XHQ@
we _ #	W?JO
we _ accept	>aGJ
we _ af	SE[<
we _ ask	GD?e
we _ be	>gH5
we _ bill	ZAc/
we _ cancel	GJ<c
we _ cancell	>^Z9
we _ charg	]L@M
we _ credit	CaBE
we _ de	UAf,
we _ debit	aML@
we _ decid	DT[=
we _ dit	RA?S
we _ have	DF9h
we _ het	V<QK
we _ hold	]L]<
we _ in	W;X@
we _ it	?GPa
we _ januari	ZIN:
we _ je	Z@IJ
we _ longer	C[c.
we _ look	LGa@
we _ maand	aL?K
we _ no	7QZE
we _ not	18gQ
we _ noth	AaCI
we _ op	bD2Q
we _ opnieuw	ZHU:
we _ pass	KLe9
we _ paying	^GK<
we _ present	eMI<
we _ quitte	cW:-
we _ refund	aDM>
we _ send	<Z=T
we _ the	II.f
we _ this	Q_3M
we _ to	<AW[
we _ unable	>Me?
we _ waiv	?dC<
we _ you	>aJN
we _ your	:OZP
we _ ¤	lE;=
we accept	9H9h
we agre	:IHh
we are	JD5j
we are paying	^GK<
we ask	@G:h
we ask for	FJDa
we bill	McL3
we bill you	Bf=<
we bill your	?Ce@
we can't	?CKa
we cannot	76k6
we charg	XMb6
we charge	DKIa
we collect	uH8/
we collect ¤	cN?B
we could	6ImA
we could not	6In?
we couldn't	9CRZ
we couldn't charge	>IRT
we de	D[a:
we did	YF?V
we do not	FHaB
we don't	=?RZ
we eerst	>H^G
we elke	bNJ?
we elke maand	bNJ?
we geschrapt	@>e<
we geschrapt de	@>e<
we give	C?aI
we had	CH?a
we have	]aA=
we have bill	aEAC
we have cancell	>^Z9
we have credit	CaBE
we have decid	DT[=
we have had	YIS>
we have on	aHT;
we have refund	cDAF
we have to	FFDe
we have waiv	?dC<
we have your	aT;B
we het	cE9P
we hold	QBi0
we hold for	ZMV>
we houden	fEE9
we keep for	YKR?
we may	JJ=b
we mee	bHB?
we mee in	bHB?
we need	:H=i
we niet	:>@d
we no	C[c.
we no longer	C[c.
we ontvangen	COd?
we op	eEE>
we op #	lG95
we paid	>J>e
we proberen	@EPW
we proberen het	@EPW
we ran	[LU<
we receiv	,F9s
we receiv your	4K?j
we schrijven	a?4I
we schrijven de	fGA;
we schrijven het	cG>D
we send	ZL<[
we shall	hE;@
we staan	cW:-
we staan quitte	cW:-
we still	HH@a
we took	aO9Q
we tried	0DbL
we tried to	4FaS
we tried your	DIc=
we u	<c<H
we used	ZLO7
we used ¤	ZLO7
we vanaf	BMaA
we were	>LeA
we were unable	>Me?
we will accept	EL?h
we will collect	UL]6
we will not	A;XU
we will send	@]BL
we will take	gOF:
we withdrew	6^[:
we'd	CH@h
we'll	t74E
we'll _ the	a<BO
we'll _ this	gL;B
we'll _ to	DJCb
we'll _ you	BGf@
we'll _ your	XK7S
we'll _ ¤	xK<+
we'll ask	aMAA
we'll charge	sI4/
we'll charge the	aL9H
we'll collect	aMT;
we'll collect the	ROdA
we'll debit	mK72
we'll give you	FMb>
we'll have	ALFd
we'll have to	DMFa
we'll take	pC<7
we'll take the	aKM;
we'll take this	dN=K
we'll take ¤	oLA3
we're	G95j
we're _ for	CHIa
we've	CR7d
we've _ your	?D?d
we've written	Ei99
we've written off	JaH>
wear	EA?f
weather	<BDi
website	7>R]
webspace	AA>e
wechsel	@Ih6
wechseln	??]J
wed	AA>h
wed #	FK@b
wedd	9;>k
wederpartij	OEY;
week _ #	RH@V
week _ it	aL@J
week ¤	?MKc
week ¤ #	?MKc
weekend	HLDa
weer	O+h<
weer _ bent	7Hh9
weer _ je	TK9Y
weer _ uw	cI?A
weer automatisch	;LaI
weer open	>4j;
weer van	hH:?
weer van uw	cI?A
weer zoal	9E^H
weg	<qB9
weg _ bank	GKaA
weg en	E<_D
weg zur	GKaA
weg zur bank	GKaA
wegen	%gQ<
wegen _ beiträge	KAaB
wegen _ betal	I;fH
wegen betalingsachterstand	G=f;
wegen dubbele	Fm60
wegen niet	I;fH
wegen niet betal	I;fH
wegen unbezahlter	KAaB
wegen unbezahlter beiträge	KAaB
wegen voortijdig	H;q1
wegen widerspruch	E=e=
wegen zahlungsrückstand	HCd<
wegen zahlungsverzug	D@>b
wegenbelast	AfN7
weggooien	DfJ/
wegwerfen	AjB1
weil	T?@b
weist	8aVH
weiter	a?LG
weiter zu	YIZ8
weitere	6:Bj
weitere aufforderung	DD>c
weiterhin	70j>
weiterhin offen	=:gB
weiß	<BBd
weken	DC>f
weken na	LK@a
wel	F0ZT
wel !	lM47
welcome	7=:i
welfare	j9B<
welfare aziendale	ZCa1
well	e04B
well done	j8?6
wenig	?FDa
weniger	2Br0
weniger _ #	IEa?
weniger als	IEa?
weniger als #	IEa?
wenn	+;aU
wenn das	@JSU
wenn der	>DTS
wenn die	=Gp5
wenn sie	==Gb
went _ so	bZ=6
went out	<XA[
went through	lI:7
went through on	aMCB
went up	BNa@
wer	28O]
wer den	<Hm3
werd	5DMe
werd _ door	INg<
werd _ gelieve	JNaA
werd geweigerd	HNh<
werd geweigerd door	INg<
werden	D1eK
werden _ #	eK7F
werden _ gewohnt	aOAJ
werden _ ihrem	fM:F
werden bitte	JBh6
werden die	>KP]
werden nach	FDaA
werden nicht	>LPa
werden von	eHF9
werden von ihrem	fM:F
werden wie	aOAJ
werden wie gewohnt	aOAJ
werden wir	^I@Q
were	A=Y[
were _ on	=KIg
were _ to	=KdF
were unable	>Me?
were unable to	>Me?
werfen	Ee<<
werfen _ diese	Fc>@
werfen sie	Ee<<
werfen sie diese	Fc>@
werk	=HZR
werkbon	B@]Q
werkdag	aF:W
werkdagen	>>O^
werkgever	~*K"
werkgever _ de	TKS>
werkgever _ deze	dJ<G
werkgever _ dit	dI=E
werkgever betaalt	_9N+
werkgever betaalt de	SMS@
werkgever betaalt deze	cJ=G
werkgever houdt	aN>J
werkgever is	9Hh;
werkgever vergoedt	<JdA
werkstatt	B?O[
wert	+s91
wert der	4jD,
wessl	WHU?
west	B@Db
western	ACBb
wet	6@=l
weten	DDEa
wettelijk	>==e
wettelijke	?A+v
wettelijke _ verschuldigd	KJ:e
wettelijke rente	BF6k
wexcombe	@DAd
wh	A=@e
what _ do	@D_D
what _ have	GHaG
what _ owe	aBCM
what is	@GaF
what to	@D_D
what to do	@D_D
what you	DBBd
what you have	GHaG
what's	CH>a
whatever	DE?a
whatsapp	;@:f
when _ book	aJY9
when _ collect	[L]8
when the	TW9Q
when you	S;SM
when you book	aJY9
when your	AJbD
where	5:Pb
where _ appli	IIaB
where a	IIa?
whether	HL@b
which	M2[T
which _ ¤	9K^M
which leav	8KZQ
which leav ¤	:L_J
which pays	fH<B
which we	?AXR
which you	AEbE
whitcomb	EDCa
whitcombe	DCFa
whitlock	DCBa
who	B@O^
who _ by	HMc?
who _ paid	IIBa
who _ pay	UM?Z
who pay	FMg;
who pay by	HMc?
who will	TM]:
whole	aLAK
whole _ this	aVE>
whole bill	gH;8
whole of	WSQ?
whole of this	aVE>
wholesale	CAFc
whose	8GWV
whose fees	IOc=
why	BJbE
why _ pay	BJbE
why not	BJbE
why not pay	BJbE
widerruf	3qE,
widerruf _ nach	KDg6
widerruf ist	I^K6
widerrufen	:IaD
widerrufen _ #	::YO
widerrufen _ überweisen	MGf@
widerrufen am	::YO
widerrufen am #	::YO
widerrufen bitte	GBc@
widerrufen bitte überweisen	MGf@
widersprochen	<Ij8
widerspruch	58^S
widerspruch _ die	B=j4
widerspruch _ nicht	B9OX
widerspruch gegen	GBq(
wie	l09R
wie _ ab	NJY?
wie _ heeft	>9bE
wie _ jahr	cI<C
wie _ per	dGG8
wie _ von	kM=8
wie besprochen	fC8E
wie gewohnt	gHM0
wie gewohnt von	iM?:
wie immer	jF7C
wie jede	cI<C
wie jede jahr	cI<C
wieder	?0aU
wieder _ gewohnt	<Ld@
wieder offen	BAg@
wieder wie	<Ld@
wieder wie gewohnt	<Ld@
wien	9@Eg
wien _ #	BKLa
wiesner	A>Ef
wij _ af	Se24
wij _ bedrag	>LXU
wij _ de	a8Q?
wij _ deze	DW[8
wij _ dit	]Y3G
wij _ het	a@EH
wij _ rente	FK:d
wij _ tien	eH<B
wij _ u	8LUV
wij _ uw	c?J8
wij _ van	V<=^
wij _ zelf	g=A8
wij _ ¤	aHI;
wij af	GLa>
wij de	8?YY
wij declareren	e@E5
wij declareren deze	[JP?
wij een	G@XP
wij gaan	=HAd
wij hebben de	;HP]
wij hebben uw	YGP6
wij het	?B[R
wij het bedrag	?LYT
wij in	aa;0
wij in tien	eH<B
wij incasseren	f=O1
wij incasseren deze	<Ee?
wij incasseren het	bDC@
wij innen	l=96
wij konden	<Hh>
wij konden dit	DLaH
wij kunnen	?B[Q
wij ontvangen	;IQb
wij op	DFaQ
wij op de	VHd0
wij regelen	cL>@
wij schelden	ESW:
wij schelden u	ESW:
wij schrijven	oF;4
wij schrijven dit	tH;5
wij u	;CM[
wij verzoeken	@D[O
wij verzoeken u	@D[O
wij vragen	@h8@
wij wettelijke	FK:d
wij wettelijke rente	FK:d
wij zien	2__2
wij zien af	;g=:
wij zijn	<?>f
wijzigen	EE9d
wil	DL@b
will	aDCQ
will _ at	CNFc
will _ be	=DO[
will _ charg	xKG+
will _ clos	>Gf>
will _ collect	_JZ0
will _ credit	@Lc>
will _ debit	tI:3
will _ deduct	kM1B
will _ draft	gHD;
will _ in	?P<^
will _ it	jE7C
will _ off	4KBo
will _ out	aLFA
will _ sent	6<Kd
will _ this	kI>>
will _ us	eK=?
will _ waiv	DDb@
will _ with	FMbA
will _ withdrawn	eK><
will _ you	8A]U
will _ your	aHW;
will _ ¤	rJ56
will accept	EL?h
will be charg	xKG+
will be clos	>Gf>
will be collect	_JZ0
will be credit	@Lc>
will be debit	tI:3
will be deduct	kM1B
will be draft	gHD;
will be sent	6<Kd
will be waiv	DDb@
will be withdrawn	eK><
will begin	GMaA
will charge	bNC?
will charge ¤	bNC?
will collect	WK[5
will collect on	?O_O
will collect ¤	lM?8
will deduct	aOBA
will follow	Db5Q
will get	IKaC
will have	@HIa
will leave	iJ@:
will leave your	iJ@:
will not	3:]Z
will pay	oI)T
will pay this	gK4T
will pay us	bMA@
will refund	?Il7
will refund you	?Jg<
will send	Na>K
will take ¤	gOF:
wind	GFDc
window	G=0m
windscreen	bHBB
winkel	a1WE
winkel is	A?Ac
winter	448t
winterthur	:==l
wir #	66S^
wir # ¤	;<ZV
wir _ #	U8GT
wir _ ;	bIT1
wir _ alle	JIi7
wir _ am	t?3/
wir _ auf	:QDX
wir _ betrag	NI^6
wir _ dann	CE@a
wir _ dem	aZD1
wir _ den	eN@F
wir _ die	RRa2
wir _ direkt	RIX:
wir _ eine	bI;J
wir _ erhalten	=Me<
wir _ erlassen	B[M<
wir _ es	V<;a
wir _ für	?@aN
wir _ geld	FMBa
wir _ ihn	[F=H
wir _ ihnen	<XMP
wir _ ihrer	iE6<
wir _ leider	G@]H
wir _ mit	fF8N
wir _ nicht	//dJ
wir _ nächsten	OJ]?
wir _ rechnung	YGW>
wir _ sie	BC9i
wir _ taken	dFC<
wir _ um	EK<c
wir _ und	DX?X
wir _ uns	W@QI
wir _ verpflichtet	GC=b
wir _ wie	HK_>
wir _ zurück	Eb>B
wir _ ¤	V<QL
wir ab ;	MPc=
wir auf	;P[G
wir ausgebucht	?cB<
wir bekommen	e<@<
wir belasten	fFB:
wir belasten ihre	aJF@
wir bereit	9@_R
wir bis	IL@a
wir bitten	9HM[
wir bitten um	HL?a
wir buchen	eBQ<
wir buchen den	jIB:
wir buchen nicht	=EVN
wir danken	>?VU
wir danken für	?@aN
wir dankend	=Me<
wir dankend erhalten	=Me<
wir das	]D?R
wir das geld	FMBa
wir den beitrag	TF^<
wir den betrag	NI^6
wir die nächsten	OJ]?
wir dir	F?XP
wir direkt	eH;?
wir erhalten	CGl0
wir erlauben	VG@S
wir erlauben uns	VG@S
wir ersuchen	BKCa
wir fordern	IF@a
wir fordern sie	IF@a
wir freuen	aI@E
wir freuen uns	aI@E
wir haben	WS@T
wir haben die	aR=?
wir hiermit	Eb>B
wir hiermit zurück	Eb>B
wir ihnen	BaU:
wir ihnen alle	JIi7
wir ihnen erlassen	B[M<
wir ihrem	i;A5
wir ihrer	aDAC
wir in	VIa=
wir konnten	9Cm1
wir können	H6[W
wir leider	N<]L
wir mit	gY=.
wir mit dem	aZD0
wir nicht	3^MQ
wir nur	BDf;
wir rechnen	gJ>?
wir rechnen direkt	eK:B
wir setzen	AACd
wir sind	WB@Y
wir uns	^D9S
wir uns am	aNG?
wir verzichten	AaN4
wir verzichten auf	AaN4
wir von	U:SK
wir von der	@BaO
wir wie	hK;:
wir wieder	<Ld@
wir wieder wie	<Ld@
wir ziehen	X9h/
wir ziehen den	^FN?
wir ziehen die	ZHU>
wir zum	aLHA
wir zur	cA=C
wir zurück	:k5;
wird	aLGD
wird _ #	jA<F
wird _ abgebucht	@4g1
wird _ am	fJ@=
wird _ betrag	BKe>
wird _ dem	dD4I
wird _ den	[G=P
wird _ der	O=MP
wird _ die	Kb<P
wird _ eine	Ha>H
wird _ einziehungsauftrag	aHE@
wird _ erhoben	:a5Z
wird _ forderung	<?cI
wird _ fälligkeitstag	aMFD
wird _ gewohnt	bKC@
wird _ ihrem	rA3<
wird _ ihrer	iC:A
wird _ konto	]H@L
wird _ mehr	CRe:
wird _ mit	AAf<
wird _ nicht	F5j;
wird _ rechnung	VX7[
wird _ sobald	?>k1
wird _ und	K;aJ
wird _ vertrag	B=aC
wird _ von	_=5W
wird abgebucht	z=2,
wird am	nE@6
wird am #	lDB7
wird auf	>a9^
wird aufgehoben	;mJ%
wird aufgehoben eine	Ha>H
wird automatisch	bJ?@
wird das	;DR[
wird der	9:eN
wird der betrag	BKe>
wird der vertrag	B=aC
wird die	11Ne
wird die forderung	<?cI
wird diese	bM?K
wird diese rechnung	bM?K
wird eingezogen	aK;H
wird erst	E>m/
wird hiermit	CN^<
wird ihnen	<eE=
wird ihrer	aGCH
wird in	Z]H3
wird mit	n>>;
wird mit dem	lF67
wird mit ihrem	iG9B
wird mit ihrer	aG?I
wird mittel	aHC@
wird mittel einziehungsauftrag	aHE@
wird nicht	)[bL
wird nicht erhoben	?h=6
wird nicht mehr	CRe:
wird nicht mit	=@g=
wird verzichtet	Be<;
wird vom	dF?;
wird von	f=2T
wird von der	ZB8X
wird von ihrem	hC<A
wird wie	eJA?
wird wie gewohnt	bKC@
wird zum	hI??
wirksam	<^MH
wirkung	;<^M
with	O?La
with _ :	?K[L
with _ and	=FdG
with _ bank	CNf;
with _ by	UI>Y
with _ card	<IOZ
with _ cash	mK<0
with _ cheque	WK[=
with _ direct	bK@N
with _ interest	LKd<
with _ is	6EaX
with _ may	KNf<
with _ next	:AbH
with _ on	4EV_
with _ pay	gMJ9
with _ rest	?Ml0
with _ thank	F]?Q
with _ the	SEW<
with _ ¤	aL?C
with a	XG8X
with it	DKAb
with no interest	LKd<
with our	F]?Q
with our thank	F]?Q
with payment	C@NX
with thank	a<_0
with thank #	_J@D
with thank cash	mK<0
with thank the	TEW:
with thank ¤	_L@C
with us	_>LI
with us direct	eLA;
with us is	7E_S
with your bank	CNf;
with your check	FGaB
with your next	<C_I
with ¤	?NHd
with ¤ #	?NHd
withdraw	:LVX
withdraw from	KNa?
withdraw from your	KNa?
withdrawal	XRO?
withdrawal #	ZCY:
withdrawal # #	ZCY:
withdrawal _ #	ZCY:
withdrawn	?~3"
withdrawn _ #	]K>L
withdrawn _ your	K_B?
withdrawn and	Eg9@
withdrew	6^[:
withheld	T8DS
withheld from	^=NB
within # days	@O[K
within _ days	@MbD
within _ week	JK@^
within five	IGi5
without	J7/r
without _ :	LDb>
without _ notice	aHEF
without a	CE;d
without further	]E?N
without further notice	aHFF
wk #	@aZ;
wlz	aK>G
wochen	8>Gd
wochen _ und	GNbB
wochen ab	JM@_
wochen vor	FIb?
woensdag	W@:[
wohnfläche	=?@g
wohnung	:Q5k
wohnung #	AAAg
wohnung _ #	A>@d
wollen	GE=c
won't	6a;a
won't _ charg	KcA<
won't _ you	LW^;
won't be	?a7V
won't be charg	KcA<
woning	76Gi
woningcorporatie	aLQ:
woningcorporatie betaalt	aLQ:
wood	@9Bi
woonsticht	@@Ad
worden	4DfH
worden _ aan	HG?a
worden gemeld	LH=d
worden ingehouden	<FRV
worden ingehouden op	<FQW
worden niet	GRV;
worden u	FAg:
worden verrekend	FKd;
worden voldaan	3BkB
worden voorgelegd	IG=a
wordt	g3a1
wordt _ #	NJ;a
wordt _ automatisch	=Hf=
wordt _ bedrag	AMf;
wordt _ berekend	FEa>
wordt _ bij	=H^I
wordt _ de	hL8B
wordt _ door	aL@C
wordt _ in	aF6V
wordt _ jaar	eC=D
wordt _ met	T>Z@
wordt _ op	gDG9
wordt _ uw	hJ7B
wordt _ van	T;a<
wordt _ vijf	aM?I
wordt afgeschreven	oB76
wordt automatisch	hK:G
wordt automatisch afgeschreven	bL>L
wordt belast	cF=?
wordt de	QK@a
wordt dit	O;OW
wordt door	aK@A
wordt gewoon	FEa>
wordt gewoon berekend	FEa>
wordt geïncasseerd	kI;?
wordt geïnd	dG<>
wordt het	8KW[
wordt het bedrag	AMf;
wordt in	gK7H
wordt in vijf	aM?I
wordt ingehouden	bJ8M
wordt ingehouden op	fK=A
wordt maandelijk	gC;;
wordt niet	(<};
wordt niet automatisch	=Hf=
wordt niet geïncasseerd	CIaG
wordt op	RL=Y
wordt op de	cN@C
wordt rond	aLB@
wordt uw	BDm/
wordt van	aN>L
wordt van uw	aN>L
wordt verrekend	EDa>
work	4R8l
work _ #	?FJd
work _ before	NPa@
work days before	NPa@
work out	CB7j
worker	V?V>
worker _ carrier	NEX@
worker comp	NEX@
worker comp carrier	NEX@
worker compensation	XHQ@
worth	?_?H
would	8BAn
woz	889o
woz _ op	ACGa
woz waarde	;:=k
woz waarde op	ACGa
wrist	ABCd
writ	??De
write	=*mB
write _ account	EKaB
write the	GN:e
write to	FE=f
write your account	LLk4
written	<~"%
written _ #	:iD8
written _ by	CcC?
written _ the	DeD;
written _ this	GaB?
written off	?~%%
written off by	CcC?
written off the	DeD;
written off this	GaB?
wrong	=YMN
wrong _ on	GUZ>
wrong and	KVW=
wrong vat	ODc?
wt	DM^@
wt #	DM^@
wunsch	5@x#
wurde	I_R>
wurde _ #	?/[Q
wurde _ am	@;WU
wurde _ beglichen	gC;F
wurde _ der	YQZ.
wurde _ die	<dO9
wurde _ es	6fS8
wurde _ ihrer	CCf<
wurde _ rechnung	@U^C
wurde _ und	Ca>[
wurde abgelehnt	@Ee;
wurde abgewiesen	A;d@
wurde am	<2_N
wurde am #	<2_N
wurde bei	jB8C
wurde bei der	jB8C
wurde belastet	bB:B
wurde bereit	hE8G
wurde die	?KOY
wurde durch	Dd=G
wurde durch die	Eb>I
wurde eingestellt	=m59
wurde ihnen	1_PH
wurde ihnen am	@;WU
wurde ihrer	c@>E
wurde irrtümlich	CdC:
wurde mit	lZ,8
wurde mit der	aB@I
wurde nicht	E8gF
wurde storniert	3dEG
wurde verrechnet	AIcA
wurde vollständig	d>AI
wurde von	:@lA
wurde von der	=Jj9
wurde von ihrer	CCf<
wurden	[?a6
wurden aus	Y-d6
während	>FH_
währung	@B?d
wären	3IhD
x	:?<v
x #	BDFh
x _ #	LF7f
x _ à	GGAe
x ¤	PF8a
x ¤ #	PF8a
xcg	9G?f
xcg #	9G?f
ximena	>?Bg
xx	X@=Q
xx xxx	AKJa
xxx	4=>p
xxx xx	AJIa
xxxx	TZF>
xxxx #	T[G<
xxxx _ #	ADEa
y	FCBl
y #	[C8T
y # de	aJ@C
y _ #	=?T[
y _ :	GC_@
y _ a	C=WR
y _ al	<;ZU
y _ cargará	bNE@
y _ de	L;K^
y _ del	2>cE
y _ despué	BIc=
y _ deuda	aM=P
y _ el	Q>aB
y _ en	?Jo6
y _ esta	IEb@
y _ expediente	aFa<
y _ la	I>cE
y _ lo	8D]V
y _ no	M[>W
y _ paga	XLR=
y _ por	Fd<?
y _ que	HKAa
y _ requiere	_=CK
y _ resto	bH<H
y _ se	Rk65
y _ su	KM]@
y _ un	FCq-
y _ ¤	???f
y a	MC?c
y ahorre	CFe>
y ahorre un	IHa=
y el	]?AR
y el expediente	aFa<
y el resto	bH<H
y entregar	ILc;
y entregar en	KM^@
y evite	;FcQ
y fecha	6Df=
y firme	=Ge<
y hasta	JCd?
y la deuda	aM=P
y le	?o-B
y lo	a@:V
y no se	Ck:3
y olvídese	GKaC
y olvídese de	GKaC
y pague	GHg9
y retirada	D=Af
y se cargará	bNE@
y sigue	CC@a
y sustituye	E<iA
y sustituye a	KCaF
y sustituye al	D>cD
y transferencia	AKAa
y ya	S[<T
ya _ :	4Gn4
ya _ el	?JF_
ya _ ha	dBBE
ya _ lo	eFK0
ya _ paga	4@o8
ya _ pagada	eI@:
ya _ por	WC=Z
ya _ se	.S^K
ya abonado	DLe=
ya abonado :	DLe=
ya descontada	>HOY
ya está	W?1[
ya está pagada	gKB9
ya fue	eF9D
ya lo	cB6L
ya lo ha	_K@Q
ya no	"c^E
ya no paga	4@o8
ya no se	.S^K
ya nos	tI.6
ya nos ha	jL5D
ya pagó	CA;f
ya realizó	ECd@
ya restado	DGb@
ya se ha	<LdK
yann	@?@g
yannick	C?Cb
yape	c<;G
yard	@G?k
yd	?BFd
year	DF?j
year #	OC9a
year :	.H]O
year : ¤	.H^O
year ;	IMbB
year _ #	PD;]
year _ assessment	GK@_
year _ been	aKK<
year _ the	GIAc
year _ you	WIb<
year _ your	XO_=
year _ zero	a[9=
year _ ¤	)AU[
year and	BJ<j
year ended	EGEa
year ended #	EGEa
year has	TI]5
year has been	aKK<
year is	RF>]
year of	>KVV
year of assessment	GK@_
year ¤	[Z8G
year ¤ zero	a[9=
year's subscription	>VWE
yearly	Q@AY
yes	YE-c
yet	%OYR
yet _ in	8;j7
yet paid	>>YM
yet receiv	MLk4
yildiz	A@Db
yo	5A:j
you	LFHa
you !	9GAk
you #	DM9i
you :	FIi6
you : #	8Nj7
you : ¤	5K]L
you _ #	%?iM
you _ :	MFa8
you _ a	5D]Q
you _ after	;9m8
you _ already	<FUQ
you _ be	FV?a
you _ before	Uc:=
you _ by	iHD6
you _ charg	BKi5
you _ cover	aK=I
you _ do	dLBB
you _ down	HNf<
you _ enroll	gI9<
you _ error	Ia@C
you _ for	VU<V
you _ had	ZLU@
you _ has	:CbQ
you _ in	P>RR
you _ information	Y[9D
you _ it	@S:d
you _ left	AJg9
you _ longer	Gc<B
you _ make	KHb>
you _ me	EHEa
you _ need	_G?H
you _ new	=h@8
you _ not	1ZVR
you _ noth	oO27
you _ notice	KMaC
you _ on	:IYW
you _ our	HF@c
you _ paid	M7La
you _ pay	3F^S
you _ pension	L]S:
you _ requir	BOJa
you _ responsible	DGf:
you _ see	aG@B
you _ the	^@HN
you _ this	5aXG
you _ to	)>a[
you _ up	:KYT
you _ us	d:EH
you _ with	f@J;
you _ within	H^;T
you _ you	:F]K
you _ your	HaX;
you a new	HaE;
you about	IIBa
you already	7ZPV
you already pay	>MeG
you and	GE=e
you are	L>d@
you are enroll	gI9<
you are not	7D]N
you are requir	BOJa
you book	aJY9
you by	DV@Z
you can see	aG@B
you cancell	AYY;
you cancell your	FJdA
you chang	Aa>F
you chose	<ITa
you do not	:Ug7
you don't	a@:V
you don't need	_G?H
you don't pay	:GO[
you drop	>EgB
you drop in	KLc=
you expir	CNc=
you expir #	CNc=
you for	QaL?
you for information	Y[9D
you for the	cMD<
you gave us	eMB<
you have	;AV[
you have a	>K_K
you have already	<FUQ
you have left	AJg9
you have no	MG>^
you have not	H]5a
you have noth	aP>A
you have paid	P6PU
you have ¤	<FaS
you haven't	?G?c
you hold with	ZFS9
you in	=^<T
you in error	Ia@C
you keep with	[KN@
you like	CL>d
you may	<BXS
you must	=LWT
you must pay	?MbE
you new	LNc=
you new charg	LNc=
you no	Ec<D
you no longer	Gc<B
you off	MEaA
you on	^5MJ
you on #	>B^N
you on the	d?6G
you only	aKK?
you order	fA7=
you owe	P6Ha
you owe #	7JaL
you owe :	2Nq1
you owe noth	eI:E
you owe us	e5?B
you owed	WF:Z
you paid	9JO^
you pay	dFEG
you pay :	YLQ6
you pay by	kHF.
you pay this	;Hk8
you receive	JaW;
you resign	FWX>
you said	?IDc
you should	ED@a
you still	GK@a
you take	FJcA
you the	LX5Z
you this	iE=6
you to do	aNJA
you twice	F_E@
you were	E@9j
you when	MKaA
you will	=HCe
you will get	IKaC
you work	SKW@
you work for	SKW@
you would	@GVX
you your	8Jh>
you ¤	:BJb
you ¤ #	:BJb
you'd	8GYS
you'd _ we	JMd<
you'd rather	;J[M
you'd rather we	JMd<
you'll	7EKa
you're	S:'h
you're _ for	aOKB
you're _ up	eM4H
you're all	jL5<
you're not	=D9g
you're on	<II^
you've	7>a]
you've _ paid	HMaB
you've _ your	9BeR
you've already	KMb;
you've already paid	KMb;
you've been	?I=f
you've had	CGBa
you've made	BObF
you've paid	=KGa
your # refund	ZLO7
your _ !	6>5o
your _ #	V7FT
your _ :	7ANh
your _ ;	?U]M
your _ account	kDM5
your _ after	BNg:
your _ again	XI:T
your _ at	UJ=X
your _ away	aNCA
your _ back	HFe;
your _ balance	a<WA
your _ before	UK[@
your _ bounc	FLcG
your _ came	<GaQ
your _ certificate	SE=X
your _ check	>>WV
your _ claim	@IQW
your _ code	ZG^<
your _ company	]>IG
your _ credit	_L<J
your _ debit	LBi=
your _ deposit	cHV/
your _ did	BNd>
your _ direct	Y@AS
your _ does	?Gj8
your _ dropp	=JeM
your _ each	eJ?@
your _ fee	d[A?
your _ fund	TL=W
your _ have	O@]:
your _ instalment	hIY5
your _ insurer	iIA3
your _ invoice	7Jl5
your _ is	^>DS
your _ isn't	>EPZ
your _ licence	MMb>
your _ mandate	hD;9
your _ monthly	aIO7
your _ mother's	VXP=
your _ no	R=Z=
your _ number	?AaL
your _ of	ZaB@
your _ on	O@MW
your _ once	>Me=
your _ only	Z_78
your _ or	<KSa
your _ order	aCV;
your _ paid	dL,R
your _ pay	IHo6
your _ payment	R;QO
your _ plan	bFV3
your _ premium	8HaJ
your _ read	@Mp-
your _ record	<aR=
your _ refund	ZLO7
your _ refus	;LUV
your _ renew	bJJ@
your _ return	:TQS
your _ scheme	;KZa
your _ security	eL;B
your _ settl	hD8?
your _ so	6AfP
your _ statement	6FYQ
your _ tell	?IcC
your _ the	LDeB
your _ this	SWT9
your _ to	+@q@
your _ trial	OKb>
your _ turn	VHe3
your _ under	dK@=
your _ until	CLaE
your _ up	<IXM
your _ was	>]RM
your _ we	P?XO
your _ will	]@NH
your _ within	EaR<
your _ you	EaT6
your _ ¤	n1?=
your account	[M_2
your account as	GNc=
your account by	ZHR5
your account ending	gJE<
your account for	@FaD
your account from	LEa?
your account has	DOb@
your account is	iBN5
your account number	EFt.
your account on	aDR<
your account to	?EYP
your account up	=IYL
your account will	gE;D
your agent	LK?a
your annual debit	ZMZ:
your appeal	;jL'
your appeal has	HZU8
your appeal was	GWX:
your application	9MSS
your application for	9MOW
your autopay	dJQ6
your autopay payment	dLN8
your balance	k5=F
your balance ¤	z=2"
your bank	LGbE
your bank #	VI8Q
your bank account	aLX3
your bank again	^K;M
your bank has	BLAc
your bank or	BNeG
your bank refus	;LUV
your bank tell	FIdE
your bank to	@NcE
your bank turn	VHe3
your bank will	OI=^
your banker	]JS?
your banker for	]JS?
your benefit	OHk,
your bill	+>oK
your bill until	DLbB
your book	22/w
your busines	f:<@
your car	AE>f
your card ending	MJ;[
your card has	;Kj=
your card so	:Gj2
your card to	@MRT
your card was	ZLa5
your check	RHh4
your check account	aLM=
your cheque	L6o3
your cheque for	T>XB
your cheque has	XGT9
your cheque to	=Hl0
your child's	9_@T
your claim	RW?U
your complaint	7Ua,
your cost	HMa@
your course after	KNa?
your credit	W7KQ
your credit card	YKS<
your credit of	HKaD
your credit ¤	T@T8
your current account	bJE=
your deductible	=IO^
your denplan	XJT<
your denplan monthly	XJT<
your deposit	a9W9
your deposit of	E?WR
your direct	>BhE
your direct debit	>BhE
your employer	l:N(
your employer has	dFE8
your employer pays	gH;?
your employer settl	aI?I
your employer's	HLa<
your enrolment	aKC>
your escrow	XFN:
your escrow account	XFN:
your family	eF<@
your fees	?Jc>
your file	Ca@@
your final bill	[HT;
your first	M=B^
your free	QKb>
your free trial	OKb>
your fund	DJe<
your gas	BE@c
your gift	P[O=
your good	HLe:
your ground	WLW8
your ground rent	WLW8
your guarantee	=<fA
your half	CHAa
your health plan	ZIP8
your hospital	D_>G
your information	eK><
your insurance	J<OX
your insurance company	dBI7
your insurance has	:FNa
your insurer has	QBa@
your insurer pays	;N<h
your invoice	c;=D
your landlord	W>a"
your landlord pays	KI[9
your landlord settl	aG@B
your last	RDb;
your last bill	2Gw,
your last direct	aMW9
your last payment	^LT7
your late mother's	VXP=
your lender	KG_1
your lender will	QGT<
your licence	?WCa
your loan	@Of>
your membership	dDGH
your meter was	JCCa
your mind	AW=P
your minimum	ON?[
your minimum payment	ON@[
your monthly	?FJ_
your name	<D@h
your new balance	:K[Q
your new direct	^LK?
your next bill	?]FR
your next statement	<Hg>
your no	@IQW
your no claim	@IQW
your november	<I^L
your old	?8gL
your order was	Le>=
your own	B>cD
your part	9KeE
your pay	oGM/
your payment	N8ZJ
your payment detail	HMaA
your payment for	YIS>
your payment has	aHF:
your pension	lG4=
your phone	BK;d
your plan	<HNa
your policy	<EQ^
your receipt	DAh=
your record	M[P:
your record only	Xa9?
your record return	G@k3
your registration	@KDa
your rent is	YM;X
your request	C<m7
your responsibility	:CM]
your right	@BSY
your salary	bIEC
your saved	eMD>
your saved card	eMD>
your security	ZLZ<
your security deposit	ZLZ<
your share	PD?[
your social	eL;B
your social security	eL;B
your sponsor's	DZZ>
your stand	cDW*
your stand order	bDX*
your statement	HYa>
your stay	YH>Q
your subscription	ZZO8
your subscription renew	lLA4
your subscription this	?S]=
your supplement	hA>9
your supply	FJEa
your tariff	FFBc
your tax	NbK=
your tax code	]KZ8
your tax return	C]?O
your taxe	OFa9
your to	<Hs1
your to pay	=Ht,
your total	bH@C
your tv	TO^=
your tv licence	TO^=
your union	YLT?
your union subscription	YLT?
your universal	aLD@
your universal credit	aLD@
your visa	XF^9
your wage	[8SG
your yearly	XIc?
your ¤	<HS]
your ¤ #	<HS]
yourself	;BO[
z	=?aF
za	:>>m
zaak	3OZZ
zaal	@@@e
zahlart	j>V'
zahlart :	T@Z+
zahlart : ls	NFX<
zahlart : sepa	_K@H
zahlart : überweisung	<Hh8
zahlart _ ls	NFX<
zahlart _ sepa	_K@H
zahlart _ überweisung	<Hh8
zahlbar	4;cO
zahlbar _ #	R<b<
zahlbar _ :	BK;d
zahlbar _ abzug	MNBa
zahlbar an	=K:f
zahlbar auch	7GbE
zahlbar bis	U@IQ
zahlbar bis #	[@UB
zahlbar durch	4?6n
zahlbar in	BL8h
zahlbar mit	=Ke;
zahlbar ohne	MNBa
zahlbar ohne abzug	MNBa
zahlbar sofort	9>u-
zahlbetrag	FO]7
zahlbetrag #	:Ak>
zahlbetrag # ¤	:Ak>
zahlbetrag _ ¤	m586
zahlbetrag zero	q=/>
zahlbetrag zero ¤	q=/>
zahlen	H?VR
zahlen #	.8_M
zahlen # ¤	.9bJ
zahlen :	a9]#
zahlen : #	"Hu:
zahlen : nicht	}>"1
zahlen _ #	"DqD
zahlen _ :	9J_J
zahlen _ nicht	|d"/
zahlen _ nur	I4o>
zahlen _ ¤	d:IF
zahlen bis	>HK_
zahlen haben	bLAC
zahlen haben sie	bLAC
zahlen nicht	eJ9D
zahlen sie	+OYU
zahlen sie bis	OM@a
zahlen sie nicht	Bj7B
zahlen sie nur	I4o>
zahlen zero	z@)0
zahlen zero ¤	uJ+:
zahlender	TF<^
zahler	lA;7
zahlschein	=-UZ
zahlscheingebühr	,Cu2
zahlst	4MiE
zahlst du	4MiE
zahlstatu	L?Z6
zahlstatu :	L?Z6
zahlt	x8D'
zahlt #	4HWR
zahlt # ¤	<INX
zahlt _ an	_L?D
zahlt _ die	>Mf=
zahlt _ lehrbetrieb	VHQ;
zahlt _ ¤	<INX
zahlt das	<Ml8
zahlt dein	VHQ;
zahlt dein lehrbetrieb	VHQ;
zahlt der	TFZ9
zahlt die	iI4?
zahlt direkt	_L?D
zahlt direkt an	_L?D
zahlt nicht	^GI9
zahlt nur	<Cm3
zahlteil	<?7h
zahlung	a?W?
zahlung #	XKQ=
zahlung # ¤	XKQ=
zahlung :	jEQ-
zahlung _ #	G6R[
zahlung _ am	cL8O
zahlung _ auf	GHn,
zahlung _ aufgehoben	A;PX
zahlung _ aus	@Db>
zahlung _ automatisch	aO@K
zahlung _ die	7@WZ
zahlung _ dieser	aLBB
zahlung _ ebill	YKO>
zahlung _ lastschrift	SM^7
zahlung _ letzten	CLd?
zahlung _ nicht	GUZ:
zahlung _ paypal	dJ?9
zahlung _ ¤	hI@=
zahlung bestimmt	7gAE
zahlung bis	@M;i
zahlung bis #	MN<d
zahlung bitte	HJ<b
zahlung der	GKb;
zahlung des	=JbD
zahlung eingegangen	S@^3
zahlung erfolgt	q636
zahlung erforderlich	1m;G
zahlung frei	DDe>
zahlung ist	YQN@
zahlung ist nicht	]Z:K
zahlung mit	;E^L
zahlung nicht	>:]M
zahlung nicht auf	GHn,
zahlung nicht aufgehoben	A;PX
zahlung noch	6Dj;
zahlung noch nicht	6Dj;
zahlung per	oB<'
zahlung per paypal	dJ?9
zahlung steht	@Db>
zahlung steht aus	@Db>
zahlung verwenden	ZT3;
zahlung vom	^6Q4
zahlung vom #	^6Q4
zahlung von	=FWQ
zahlung von #	?G_F
zahlung wird	@Cd7
zahlung zu	cL=F
zahlung zu dieser	cL=F
zahlung zur	=LeA
zahlung über	TI;Z
zahlungen	18q@
zahlungen _ meinem	CKc?
zahlungen von	CKc?
zahlungen von meinem	CKc?
zahlungsart	f@I@
zahlungsart : paypal	HC^1
zahlungsart : sepa	cL<D
zahlungsart : vorkasse	^LO;
zahlungsart : überweisung	1BXT
zahlungsart _ paypal	HC^1
zahlungsart _ sepa	cL<D
zahlungsart _ vorkasse	^LO;
zahlungsart _ überweisung	1BXT
zahlungsaufforderung	-f^2
zahlungsbedingungen	>?9e
zahlungsbefehl	:;;g
zahlungsbefehl _ #	;>>f
zahlungseingang	P0aK
zahlungseingang :	JJa>
zahlungseingang _ nicht	2Im:
zahlungseingang _ verbucht	n>17
zahlungserinnerung	36]K
zahlungsfrist	6>De
zahlungspflicht	7m6K
zahlungsrückstand	HCd<
zahlungsstatu	XE_2
zahlungsstatu :	XE_2
zahlungsverzug	;<:k
zahlungsverzug berechnen	EK@_
zahlungsverzug berechnen wir	EK@_
zahlungsweise	P5LO
zahlungsweise :	V>HO
zahlungsweise : bankeinzug	gI:9
zahlungsweise : rechnung	5AFc
zahlungsweise : selbstzahler	?Id9
zahlungsweise _ bankeinzug	gI:9
zahlungsweise _ rechnung	5AFc
zahlungsweise _ selbstzahler	?Id9
zahlungsziel	0>2t
zahlungsziel :	>K@d
zahlungsziel : #	>K@d
zahlungsziel _ #	>K@d
zahlweg	UHT@
zahlweg :	UHT@
zahlweise	a?JD
zahlweise :	XGS:
zahn	7D=n
zahn #	7D>m
zahnreinigung	AFGd
zahnspange	]KL9
zal	^F:a
zanchetta	=CAe
zaragoza	@BCc
zat	?a=L
zaterdag	8<@k
zaterdag #	>FDc
ze	N;@a
zeggen	CH?d
zehn	AAaF
zehn jahre	ECaF
zeit	::7n
zeitraum	:EAd
zeitraum _ #	EKEa
zelf	97kO
zelf _ ?	MNc9
zelf _ betalen	FKa<
zelf _ bij	9Cp2
zelf _ geen	ALa?
zelf _ over	aLX6
zelf _ reken	aCN:
zelf _ te	7CRa
zelf aan	HIj6
zelf af	ZJ?R
zelf betaalt	INa<
zelf betalen	Z=U4
zelf de	>JPW
zelf geen	gB=<
zelf in	5HLa
zelf in bij	<JgA
zelf indienen	<CLa
zelf niet	V;_7
zelf over	.CaS
zelf over te	?D_K
zelf overmaken ?	MNc9
zelf overmaken geen	ALa?
zelf overschrijven	M;_,
zelf te	8Em4
zelf te betalen	FKa<
zelf via	e?C:
zelle	@DEc
zero	~S8%
zero #	'?<y
zero # #	4BAk
zero %	7B4p
zero :	a>W;
zero : #	6M6o
zero _ #	;:[W
zero _ :	aAI>
zero _ by	fM:>
zero _ on	LL@Z
zero balance	W5?S
zero eur	l^&7
zero ¤	~M7"
zero ¤ :	aAI>
zerreißen	8r1+
zes _ na	MK@a
zettel	=]IH
zetten	E@;f
zeven	EGd;
zeven jaar	EGd;
zgraggen	@4An
zich	:8XW
zie	@p68
ziehen	jMX(
ziehen _ #	aK>N
ziehen _ am	dEA>
ziehen _ betrag	ZGS@
ziehen _ ein	5?q1
ziehen _ pacht	ZHU>
ziehen den	^FN?
ziehen den betrag	ZGS@
ziehen die	ZHU>
ziehen die pacht	ZHU>
ziehen sie	DHaB
ziehen wir	nX*<
ziehen wir am	dEA>
ziehen wir zum	aLHA
zieht	;CRW
zieht _ betrag	ELg7
zieht den	ELg7
zieht den betrag	ELg7
ziekenfond	M6N]
ziekenfond betaalt	aJDA
ziekenhui	I<]Q
ziekenhui betaald	;Ng<
zien	>aY<
zien _ van	;g=:
zien af	;g=:
zien af van	;g=:
zien geen	<6eC
ziet	Ga>A
ziff	BHDb
ziff #	BHDb
ziffer	>?UZ
ziffer #	=@XT
zijn _ #	=@@h
zijn _ de	aJD<
zijn _ niet	IaI8
zijn _ zijn	HAaA
zijn geheel	XDN@
zijn nog	IaI8
zijn nog niet	IaI8
zijn op	=FAe
zijn voor	;B^L
zijn voor u	;B^L
zimmer	AEIa
zinsen	7:TY
zinsen _ #	<IDg
zit	[6:]
zit _ in	@Fe<
zit _ uw	kL87
zit bij	NC<a
zit in	nE73
zit niet	@Fe<
zit niet in	@Fe<
zitten	5f<B
zlg	YG]5
zlg _ :	YG]5
zlg bed	YG]5
zlg bed :	YG]5
zn	?<Af
zo	<c6Q
zo _ u	Eb@E
zoal	e;K=
zoal _ gewend	9E^H
zoal _ in	aHBB
zoal altijd	kC<5
zoal u	QEa6
zodat	]D=W
zodra	22s4
zolang	D?OX
zoll	7a3T
zollzwecke	Bb=A
zon	D@?d
zondag	@H=e
zonder	-?hN
zonder _ kosten	JH@a
zonder _ worden	@:aS
zonder betal	:<VU
zonder kosten	I^W<
zonder machtig	GJa>
zone	3@<r
zoo	Bi<;
zoomit	6;s-
zoomit :	=@k4
zoon	]<MG
zorg	QEa7
zorg _ er	eL==
zorg _ het	CMDa
zorg dan	UJU@
zorg dat	PFa=
zorg dat er	eL==
zorg dat het	CMDa
zorgproduct	?DHf
zorgt	a?7O
zorgt voor	dB8H
zorgtoeslag	@AEd
zorgverzeker	>?QY
zorgverzekeraar	T3KU
zorgverzekeraar _ deze	TDX9
zorgverzekeraar _ ons	bCAD
zorgverzekeraar betaalt ons	bCAD
zorgverzekeraar heeft	aHK@
zorgverzekeraar u	[DW?
zorgverzekeraar vergoedt	=EL]
zorgverzekeraar vergoedt deze	@If=
zou	FH:f
zu #	KU=[
zu _ #	-lW4
zu _ :	a8W3
zu _ alle	9Ji@
zu _ beitrag	EF;f
zu _ bis	?I6l
zu _ entrichtet	<CBc
zu _ gunsten	6fJF
zu _ haben	bLAC
zu _ information	Tc;=
zu _ ist	JFBa
zu _ lasten	;7ZR
zu _ nr	Fa>L
zu _ rechnung	cL=F
zu _ storniert	>=Fa
zu _ zero	z@)0
zu begleichen	AEDa
zu bezahlen	%=r>
zu den	YG>Z
zu dieser	cL=F
zu dieser rechnung	cL=F
zu entrichten	6BYU
zu ihren	6fDB
zu ihren lasten	;7ZR
zu ihrer	Of9@
zu ihrer information	Tc;=
zu je	HLBa
zu je #	HLBa
zu re	IaF@
zu re #	IaF@
zu rechnung	>mS+
zu rechnung #	>eV.
zu rechnung nr	If@>
zu spät	65eG
zu spät storniert	>=Fa
zu tragen	2>cH
zu tun	cGF?
zu unseren	:3XP
zu unseren gunsten	:3XP
zu veranlassen	_EL9
zu veranlassen alle	?KcB
zu verlangen	E=^F
zu viel	CAe?
zu zahlen	W?DT
zu zahlen #	.9bJ
zu zahlen :	a9]#
zu zahlen bis	ELBa
zu zahlen haben	bLAC
zu zahlen zero	z@)0
zu zahlender	TF<^
zu überweisen	=GLa
zugang _ rechnung	UN@a
zugestellt	PR]2
zuiver	>:@h
zuiveringsheff	?>=k
zulässig	89iK
zum	c7=X
zum #	cINB
zum # auf	IK=d
zum # von	>NIc
zum # wirksam	=_Y3
zum _ #	2E1v
zum _ :	dK=>
zum _ auf	IK=d
zum _ der	aAHL
zum _ wirksam	=_Y3
zum ende der	aAHL
zum fälligkeitstag	dBB:
zum fälligkeitstag von	bMEB
zum monatsersten	fJC9
zum pay	FM:f
zum pay #	FM:f
zunächst	GEdE
zur	Lz:.
zur _ #	,74n
zur _ :	<PaH
zur _ ?	FEEc
zur _ bestimmt	7gAE
zur _ der	Fa>R
zur _ nicht	A<k4
zur _ rechnung	=LeA
zur _ verwenden	ZT3;
zur _ vom	HWX;
zur bank	GKaA
zur gänze	Z^5@
zur information	F^W-
zur information :	?Rb2
zur kenntni	eA>?
zur last	dC9A
zur post	@HO]
zur rechnung	Da?R
zur zahlung	JUW9
zur zahlung bestimmt	7gAE
zur zahlung frei	DDe>
zur zahlung nicht	B=i7
zur zahlung verwenden	ZT3;
zurück	1XWO
zurück an	?Hf;
zurückgegeben	1;Dj
zurückgegeben _ überweisen	KNj7
zurückgegeben bitte	KNj7
zurückgegeben bitte überweisen	KNj7
zurückgenommen	;i;4
zurückgewiesen	2:jI
zurückgezogen	'~6"
zusammen	V<2g
zusammen #	HHAa
zusammen mit	aJAC
zusatzbeitrag	78_G
zuschlag	:>S]
zuschlag _ #	NM?b
zusteller	b;Q.
zustellung	JK@a
zuster	@>>d
zusätzlich	aH@N
zuwendungsbestätigung	9p72
zuwendungsbestätigung über	Bd??
zuzahlung	HId:
zuzahlung # eur	XJR=
zuzahlung :	BCbB
zuzahlung : #	BCbB
zuzahlung _ #	85jA
zuzahlung _ eur	XJR=
zuzahlung _ ihre	S@a0
zuzahlung nach	F<VR
zuzahlung nach #	F<VR
zwar	LI=c
zwei	:7Kd
zwei _ #	FEAa
zwei _ aufbewahren	KH6h
zwei _ lang	DEd>
zwei _ nach	IM=c
zwei jahre	B<Ad
zwei jahre aufbewahren	KH6h
zwei raten	aNBI
zweibettzimmer	WC:[
zweite	E?F_
zweitschrift	)ae6
zweitschrift _ das	DDb9
zweitschrift _ die	DdC;
zweitschrift _ ihre	Db>@
zweitschrift _ ihren	HDaB
zweitschrift _ rechnung	G<ZO
zweitschrift auf	HDaB
zweitschrift auf ihren	HDaB
zweitschrift da	B5k8
zweitschrift der	H?VQ
zweitschrift der rechnung	H?VQ
zweitschrift für	?o05
zweitschrift für ihre	Db>@
zweitschrift zahlung	FCa@
zwemmen	;CHg
zwischen	KCj8
zwischensumme	C?>e
zwischensumme netto	EA?c
zwischenzeitlich	KEbE
zwischenzeitlich _ haben	KEbE
zwolle	;:7p
zzgl	EAcA
zzgl # %	HH@c
zzgl # ¤	IH_@
zzgl _ %	HH@c
zzgl _ ¤	IH_@
zzz	P?a>
zzz #	P?a>
zähler	4Z?b
zähler #	<FLh
zähler abgelesen	@XEU
zählerstand	:9Ka
zéro	U_4J
zł	8FKh
¤ # #	b6%J
¤ # :	ULa:
¤ # ;	COaH
¤ # aanmaningskosten	IJ?a
¤ # administratiekosten	>E[N
¤ # af	nC75
¤ # after	>HbA
¤ # alla	>Ib@
¤ # amount	SJ<b
¤ # and	OT=W
¤ # appli	;?ZT
¤ # balance	^EW9
¤ # bij	0C]N
¤ # blijft	B7i>
¤ # cash	aJY3
¤ # charg	eME;
¤ # charge	?bRB
¤ # check	eK7@
¤ # come	bJA@
¤ # copay	VLU?
¤ # could	>Ic@
¤ # current	6KaK
¤ # da	G@n2
¤ # de	CFm1
¤ # debit	gE?:
¤ # del	?FSV
¤ # deposit	DIBc
¤ # e	@MJd
¤ # each	??[N
¤ # eigen	@M]J
¤ # en	Z<QH
¤ # entro	JL;e
¤ # er	?JcI
¤ # exces	>JZP
¤ # fee	PIf7
¤ # gaat	aOCB
¤ # già	YER5
¤ # goes	dL=C
¤ # has	8MWT
¤ # have	gH@9
¤ # hebben	Ac=I
¤ # hoeft	DdD9
¤ # i	EIEa
¤ # importo	;a@E
¤ # incasseren	hE=<
¤ # iva	eH9D
¤ # konden	>KOY
¤ # kort	;Fj;
¤ # less	N?L_
¤ # may	9IbB
¤ # minimum	IM?b
¤ # mxn	hH:<
¤ # new	8CaN
¤ # niet	:[MR
¤ # no	^a<:
¤ # nog	:?Hc
¤ # noth	aa>5
¤ # on	cQH>
¤ # op	U6YG
¤ # outstand	>BUQ
¤ # over	2EkJ
¤ # owner	VMV=
¤ # paga	^H^9
¤ # pago	GL<e
¤ # paid	:MMa
¤ # past	EIc>
¤ # pay	EMAc
¤ # payable	9F_H
¤ # payment	BK=j
¤ # penalty	EH>c
¤ # per	<9O]
¤ # plus	MG<a
¤ # receiv	AOBf
¤ # remain	P0QS
¤ # remainder	ELj5
¤ # rent	GOCb
¤ # residuo	YJS;
¤ # restant	X?MM
¤ # resteert	2JcV
¤ # return	2IcD
¤ # schuldig	<D<h
¤ # short	:Jg:
¤ # stand	D3aT
¤ # still	6HaS
¤ # te	>?j<
¤ # ter	7f==
¤ # that	@MEd
¤ # through	JMa?
¤ # to	R?TO
¤ # unpaid	F^L>
¤ # uw	^CH?
¤ # van	fA%T
¤ # vat	GIGc
¤ # was	WE=a
¤ # went	aHBD
¤ # will	lH:=
¤ # with	aJ?C
¤ # y	cMC>
¤ # zelf	@J_H
¤ # ¤	TE5W
¤ : #	"E"~
¤ : bezahlt	*O=v
¤ : gezahlt	[KT6
¤ : noch	SLa2
¤ : offen	HI=j
¤ : pagado	VLY4
¤ : pendiente	RLa4
¤ : resta	KEa;
¤ : reste	^JU1
¤ : reçu	aBU,
¤ : réglé	TIZ1
¤ : zahlung	SLa2
¤ ;	T>f4
¤ ; vous	]>X9
¤ _ #	c3KE
¤ _ a	@B[T
¤ _ aanmaningskosten	IJ?a
¤ _ abgezogen	IFaD
¤ _ abonar	IKd<
¤ _ administratiekosten	>E[N
¤ _ af	nC75
¤ _ after	>HbA
¤ _ al	>I_K
¤ _ alla	>Ib@
¤ _ am	TB3]
¤ _ amount	SJ<b
¤ _ and	OT=W
¤ _ appli	;?ZT
¤ _ au	XJ?V
¤ _ balance	S>VE
¤ _ bezahlt	(N=x
¤ _ bij	/C[Q
¤ _ bis	GJ5j
¤ _ bitte	=J[Q
¤ _ blijft	B7i>
¤ _ carta	dMC;
¤ _ cash	aJY3
¤ _ charg	dLA@
¤ _ charge	?bRB
¤ _ check	eK7@
¤ _ come	bJA@
¤ _ con	?FP]
¤ _ copay	VLU?
¤ _ could	>Ic@
¤ _ current	6KaK
¤ _ d'achat	UMS9
¤ _ da	@7XV
¤ _ de	H>Ga
¤ _ debe	?LRW
¤ _ debit	gE?:
¤ _ del	:AIa
¤ _ deposit	>HAg
¤ _ diese	^;S6
¤ _ dopo	PJV=
¤ _ du	GE<b
¤ _ día	ANj7
¤ _ e	<JFh
¤ _ each	??[N
¤ _ eigen	@M]J
¤ _ el	a;d4
¤ _ en	W;EV
¤ _ entro	HL:f
¤ _ er	?JcI
¤ _ exces	>JZP
¤ _ frai	?PRS
¤ _ fällig	CEm4
¤ _ gaat	aOCB
¤ _ gasto	FDf9
¤ _ gezahlt	[KT6
¤ _ già	bEI3
¤ _ goes	dL=C
¤ _ has	8MWT
¤ _ have	gH@9
¤ _ hebben	Ac=I
¤ _ hoeft	DdD9
¤ _ hors	BJf:
¤ _ i	EIEa
¤ _ il	K[9S
¤ _ impayée	BM<e
¤ _ importo	;a@E
¤ _ incasseren	hE=<
¤ _ ingresar	?D^I
¤ _ iva	gH9A
¤ _ konden	>KOY
¤ _ kort	;Fj;
¤ _ kosten	II;e
¤ _ le	f@-J
¤ _ les	@LEa
¤ _ less	N?L_
¤ _ lieferung	DL@b
¤ _ lo	eM:I
¤ _ may	9IbB
¤ _ mes	NKa9
¤ _ minimum	IM?b
¤ _ mit	JG:a
¤ _ mois	aHCK
¤ _ mxn	hH:<
¤ _ más	aL?M
¤ _ new	0?ZV
¤ _ nicht	I^=V
¤ _ niet	:[MR
¤ _ no	][:?
¤ _ nog	:?Hc
¤ _ non	FDAb
¤ _ noth	aa>5
¤ _ notre	3Hn9
¤ _ nous	H?VU
¤ _ offen	F=_F
¤ _ on	cQH>
¤ _ op	U6YG
¤ _ outstand	>BUQ
¤ _ over	2EkJ
¤ _ owner	VMV=
¤ _ paga	[Ga;
¤ _ pagar	H8c=
¤ _ pago	GL;e
¤ _ part	>NT]
¤ _ past	EIc>
¤ _ patient	>F]I
¤ _ pay	EL@d
¤ _ payable	9F_H
¤ _ payer	@HFb
¤ _ payment	BK=j
¤ _ penalty	EH>c
¤ _ pendiente	NJZ>
¤ _ per	O8NU
¤ _ plus	LH=a
¤ _ por	:AQa
¤ _ prélevé	aNKA
¤ _ prélevée	bNGA
¤ _ que	WGZ:
¤ _ receiv	AOBf
¤ _ rechnung	HKb=
¤ _ remain	P0QS
¤ _ remainder	ELj5
¤ _ rent	?OBh
¤ _ residuo	YIR>
¤ _ resta	[?TA
¤ _ restado	DGb@
¤ _ restant	X?MM
¤ _ reste	ZIZ/
¤ _ resteert	2JcV
¤ _ return	2IcD
¤ _ reçu	U@QC
¤ _ règlement	P_5L
¤ _ régler	:EUX
¤ _ réglé	TIZ1
¤ _ schon	7MiD
¤ _ schuldig	<D<h
¤ _ se	X]:I
¤ _ sepa	aKBE
¤ _ short	:Jg:
¤ _ sie	;DUT
¤ _ sin	]=O=
¤ _ sind	BJ<d
¤ _ solde	PEh2
¤ _ staat	<IXQ
¤ _ stand	D3aT
¤ _ still	6HaS
¤ _ su	F>ZQ
¤ _ sur	bKC>
¤ _ taken	dKF;
¤ _ te	>?j<
¤ _ ter	7f==
¤ _ that	@MEd
¤ _ the	FJAb
¤ _ through	JMa?
¤ _ to	R?TO
¤ _ um	9Ke?
¤ _ unpaid	F^L>
¤ _ uw	^CH?
¤ _ vale	KCb7
¤ _ valoir	0MoE
¤ _ van	[??R
¤ _ vat	GIGc
¤ _ verser	>Hl9
¤ _ versé	TH=d
¤ _ votre	QK]?
¤ _ was	WE=a
¤ _ went	aHBD
¤ _ will	lH:=
¤ _ wir	a^@7
¤ _ with	aJ?C
¤ _ x	BKEd
¤ _ y	cLBA
¤ _ zahlen	?E_M
¤ _ zahlung	SLZ7
¤ _ zelf	@J_H
¤ _ zero	o@(O
¤ _ zum	XE6V
¤ _ ¤	TD3Y
¤ _ à	4FRa
¤ _ è	N@UO
¤ _ été	;IbM
¤ _ überweisen	_K8X
¤ a	[=AX
¤ a ingresar	?D^I
¤ a saldo	>OUQ
¤ a été	;IbM
¤ ab	KH<Z
¤ acompte	?MEb
¤ al	FFl/
¤ al mes	NKa9
¤ am	3DRc
¤ am #	"FVe
¤ an	HNi6
¤ aucun	EaGA
¤ aucun règlement	FaG>
¤ auf	CCh9
¤ bankgebühr	IJb>
¤ bei	7EcD
¤ bei lieferung	DL@b
¤ bis	EL9j
¤ bis #	NN@a
¤ bis zum	ENBa
¤ bitte überweisen	MO>c
¤ bon	UMS9
¤ bon d'achat	UMS9
¤ brutto	BJb@
¤ buchen	rM@5
¤ buchen wir	rM@5
¤ con el	XHO>
¤ consommation	@GCd
¤ cotisation	>DeA
¤ de frai	?PRS
¤ de gasto	FDf9
¤ de la	MD[?
¤ die	FHaC
¤ débité	eM<?
¤ en	R>d6
¤ en el	MMd:
¤ en notre	3Hq1
¤ en su	OEY3
¤ erhalten	hDI5
¤ est	VJ9[
¤ frai	=C>h
¤ frai de	GG@a
¤ fällig	3G)y
¤ fällig am	:K-s
¤ für diese	^;S6
¤ gasto	@GAb
¤ ils	EBg9
¤ im	IDm.
¤ in	T;EY
¤ ist	3APa
¤ ist schon	8Mj<
¤ iva	]E<P
¤ je rechnung	HKb=
¤ la	MLk6
¤ mahnkosten	DJ@a
¤ montant	>D=g
¤ nachzahlung	8GGd
¤ ne	<S_7
¤ nicht	=FaD
¤ no	I]P@
¤ no se	LaAE
¤ non	?SaB
¤ paiement	ZH:Z
¤ par	]?<T
¤ par mois	aHCK
¤ pendient	@IJ]
¤ per	C@QZ
¤ por	Z@TC
¤ por pagar	@Gg>
¤ pour	XB;[
¤ pour la	8N[W
¤ pour le	SJ6c
¤ provision	CLEa
¤ prélevé	fLB;
¤ prélevé le	dMD=
¤ que debe	?LRW
¤ qui	PM[?
¤ restano	FNh6
¤ restbetrag	YFO?
¤ reste #	=Lq.
¤ reste dû	=JaM
¤ reste à	,IMa
¤ restent à	EJb?
¤ resto	>Kj7
¤ resto #	BLb?
¤ sarà	cMDA
¤ se	aJ8T
¤ sera	oL?3
¤ sera prélevée	bNGA
¤ seront	bNDA
¤ si	ZM6T
¤ si vous	LN>b
¤ sin	<Yb3
¤ solde à	:MdE
¤ su	YL<V
¤ sulla	aKAA
¤ summe	EJLa
¤ sur	aE?G
¤ total	;@Eg
¤ total à	DLAa
¤ totale	<<Af
¤ tps	@GEb
¤ ttc	RE>[
¤ tva	CJGa
¤ tvq	BHFb
¤ wir	eF=G
¤ wird	a[;>
¤ ya	TDa9
¤ ya restado	DGb@
¤ zahlbar binnen	MNc=
¤ zahlbar bis	JM:f
¤ zero	vL@-
¤ zero :	ZCa*
¤ zu	=ESZ
¤ zu zahlen	>G_M
¤ à	/AjQ
¤ à nous	H@XS
¤ à payer	@HFb
¤ à régler	:EUX
¤ à valoir	0MoE
¤ à verser	>Hl9
¤ à votre	;MdE
¤ échéance	0K<q
¤ échéance :	4M=n
¤ überweisen	bICH
ª	6CDn
ª _ entro	AMJd
ª rata	?LFa
ª rata entro	AMJd
º	HF@a
º # #	BdM7
º _ #	>bLB
º b	DIIc
à #	KO@Y
à # %	kF6@
à # :	bM<@
à # h	AICf
à # jour	:FWS
à # ¤	6UJU
à _ #	"Aab
à _ %	kF6@
à _ :	b<P;
à _ aprè	<Kk4
à _ au	E4bM
à _ avant	.CdK
à _ avec	=]O?
à _ badge	aJU=
à _ caisse	=aRG
à _ carte	kJ98
à _ ce	TXL9
à _ cette	Y?_/
à _ charge	O?_C
à _ commande	P=LU
à _ créancier	]E;V
à _ dans	>E[L
à _ demande	76^M
à _ domiciliation	EKd5
à _ en	1Ap:
à _ et	=FjB
à _ frai	BLh;
à _ h	AICg
à _ huissier	E?c>
à _ jour	">qP
à _ la	aGBH
à _ le	AGIa
à _ les	@KdA
à _ livraison	@Le<
à _ ne	?f;E
à _ nom	AFf>
à _ néant	bMBB
à _ on	aIAC
à _ paiement	AT7b
à _ par	?NaA
à _ pas	:CaN
à _ payer	FaB=
à _ pour	>C4p
à _ prélèvement	aJR1
à _ que	CLaA
à _ retourner	GGh<
à _ réception	e@@<
à _ régler	BH<d
à _ réservation	ZEQ7
à _ sans	C@e@
à _ somme	BJb6
à _ sortie	JG];
à _ source	FGa@
à _ sous	9Gr3
à _ sur	]=R;
à _ trésorerie	KL?a
à _ virement	ALaC
à _ vos	HF9e
à _ votre	QC]>
à _ vous	;GfB
à _ zero	zF'7
à _ ¤	/_ET
à _ à	8BbK
à acquitter	DEk4
à avancer	aHCF
à bientôt	@G<d
à ce	"R_Y
à ce jour	"=sN
à cette	@Q_5
à cette somme	BJb6
à charge	P<JS
à charge de	fF:B
à charge du	4DaS
à compléter	EKaD
à compléter et	EKaC
à compter	@EGf
à compter de	9IT^
à compter du	OH:a
à conserver	RZZ.
à conserver avec	E=aF
à conserver ne	?f;E
à conserver par	E?]H
à conserver sans	HAaB
à domicile	=B;e
à débiter	>Ek5
à débiter votre	DId:
à déduire	8Co1
à déduire :	:Di5
à défaut	;9Fh
à défaut de	J@cB
à détacher	HDo.
à effectuer	aDO@
à envoyer	YJ^7
à faire	O@_;
à faire les	AKbC
à jour	o9R"
à jour de	aIF<
à l'arrivée	QHW>
à l'atelier	FG@a
à l'avance :	LKi7
à l'eau	@d;E
à l'hôpital	fGM*
à l'inscription	aEN9
à l'ordre	,AUT
à l'ordre de	6CZK
à l'ordre du	2DKa
à l'université	_LH>
à l'échéance	n;8>
à l'échéance :	GI?c
à l'échéance la	ZKV>
à l'étude	N@SR
à la	Y>MQ
à la charge	NC]<
à la commande	P=LU
à la demande	B@MW
à la livraison	@Le<
à la réception	e@@<
à la réservation	ZEQ7
à la sortie	JG];
à la source	FGa@
à la trésorerie	KL?a
à les	Hc=@
à notre	?<ZP
à notre huissier	F?f8
à nous	D;dG
à nous retourner	GGh<
à nous régler	CH?b
à part	7@TW
à partir	Z^0F
à partir du	[_0C
à payer	F;SZ
à payer #	&CmE
à payer :	bAHB
à payer au	8DaS
à payer ce	XY=9
à payer du	<LfA
à payer néant	bMBB
à payer pour	DJBa
à payer sur	VI@Z
à payer zero	yE(7
à payer à	ALaE
à rendre	E<Dc
à renvoyer	FNaD
à réception	/Ar5
à régler	==dN
à régler :	fDC6
à régler avant	FL<f
à régler en	8EdE
à régler pour	HL;e
à régler à	KFa8
à sa	jB?3
à sa charge	lAA/
à solder	I?h-
à solder cette	dB=A
à son	EIk3
à titre	Km0;
à tort	Cc>C
à un	HIbD
à valider	@Fe<
à valider dans	@Fe<
à valoir	HEc9
à valoir sur	HEc9
à verser	9Ok9
à verser à	5IdL
à vos	?FaM
à vos frai	BLh;
à votre	D8aP
à votre banque	OHa8
à votre caisse	>aTD
à votre carte	cMAB
à votre charge	D?aP
à votre créancier	]E;V
à votre demande	;<eF
à votre prélèvement	bLG<
à votre virement	ALaC
à vous	2h/X
à zero	9a=R
à zero ¤	9a=Q
à zéro	U_4J
à ¤	=C/r
à ¤ #	=C/r
à échéance	nE0>
änderungen	EB>a
ça	J82j
è _ #	CFAa
è _ :	=J^M
è _ a	W<LO
è _ addebitata	^;O<
è _ al	a@X,
è _ alcun	W_;F
è _ alla	3CjG
è _ annullata	@a=W
è _ archiviato	Bd>D
è _ bolletta	LJa@
è _ carico	A@g9
è _ con	Vd??
è _ credito	f7@G
è _ dal	i=B9
è _ dalla	fI:>
è _ detratto	=KaH
è _ di	G_<U
è _ dovuta	=Wa2
è _ dovuto	7]X=
è _ e	GCdC
è _ esigibile	BEa=
è _ fattura	Lg==
è _ fino	@IaE
è _ il	8A8n
è _ in	LR4d
è _ incassata	X>T7
è _ insoluto	>FdB
è _ inviato	DTX@
è _ la	@UPO
è _ nella	_HQ4
è _ pagare	>Nj9
è _ pagata	N6VN
è _ pagato	TFY6
è _ possibile	EId<
è _ quindi	@EXU
è _ regola	e=-P
è _ respinto	=Ek:
è _ revocata	ACe@
è _ richiesta	La?E
è _ rifiutata	5Dl=
è _ stata	7CaZ
è _ suo	:IH_
è _ versato	aAT9
è _ ¤	?GFa
è a	H3WS
è a carico	A@g9
è a credito	f7@G
è a suo	:LFa
è addebitato	_J@E
è allegato	aFK>
è ammesso	:CP^
è ancora	4Cl@
è annullato	HTW?
è arrivata	Aa:[
è automatico	OHU?
è compresa	aLFB
è compreso	>>YR
è da	>Lk9
è da pagare	>Nj9
è di	@C8h
è di ¤	?GCa
è domiciliata	Y@Y7
è dovuta	>aCH
è dovuta per	G>]P
è dovuto	dc72
è già	P?YC
è già detratto	=KaH
è già stato	OFW@
è il	MF@^
è in	m4"Z
è in regola	g=.M
è interamente	fD<?
è la	;:RY
è la bolletta	LJa@
è liquidato	gD7B
è ora	?AZS
è ora esigibile	BEa=
è pagata	fA=I
è passata	IDe:
è pervenuto	VBT;
è più	>WX:
è priva	HaC>
è priva di	HaC>
è richiesto	Pd8;
è richiesto alcun	AaDG
è rinnovato	=ERW
è scaduta	;FaM
è sempre	<?d@
è stata	GaQ>
è stata addebitata	^;O<
è stata annullata	@a=W
è stata incassata	X>T7
è stata pagata	R6XC
è stata revocata	ACe@
è stata rifiutata	5Dl=
è stato	K[W8
è stato archiviato	Bd>D
è stato inviato	DTX@
è stato respinto	=Ek:
è tornato	>FdB
è tornato insoluto	>FdB
è una	Ji7G
è una fattura	Lg==
è una richiesta	La?E
è valida	E@]N
è versata	hF:8
échec	5AeI
échue	;?@i
échue _ #	=CCe
échue le	=CCe
échue le #	=CCe
échéanc	5e:L
échéance	g,LF
échéance #	];"W
échéance # #	aF0L
échéance :	*?q8
échéance : #	*?q8
échéance _ #	X6j3
échéance du	bA-B
échéance du #	bA-B
échéance le	^?LE
échéance le #	^?LE
échéance à	RFZ?
échéancier	Q6F^
éco	;CCh
école	@>@e
édité	7;[Z
édité _ #	;=_R
édité le	7;[Z
édité le #	;=_R
égaux	BEi5
électricité	?@Bf
élève	??Ae
élève :	ABCb
émis	NL;Y
émis _ #	R9@X
émis le	6<Ao
émis le #	7=Cn
émise	5d<P
émise _ #	:9Gj
émise _ erreur	@h?=
émise le	:9Gj
émise le #	:9Gj
émise par	@h?=
émise par erreur	@h?=
énergie	H5Tc
énergie déduit	dA??
érabl	EGFa
établie	EM<[
était	CZ@X
étant	NRS@
étant débité	f?;B
étant resté	BAc?
état	:e:A
éteinte	S_88
étienne	BDIa
étude	@@=g
étude de	EE@c
étudiante	BC?d
été _ de	kD8C
été _ en	@KZK
été _ il	LNaA
été _ la	?LZZ
été _ le	;6cX
été _ merci	@NPa
été _ sur	l?:7
été _ vous	Te79
été _ à	c>8T
été annulée	BcAE
été débité	cJBB
été débitée	dJ>F
été débitée de	dJ>F
été déduit	BHe=
été encaissé	^>U8
été facturé	Ia=A
été imputé	aFG?
été imputé sur	bFBA
été payée	G7XW
été payée le	J8]B
été refusé	;NFa
été refusée	5DYW
été rejeté	AIg:
été rejeté par	AIg:
été réglée	XK=a
été versée	dJ>C
évacuation	?B=i
évacuation des	DEFa
één	8@@h
één jaar	BJCa
één maand	DGAb
êtes	jAT"
êtes _ automatiquement	cL=L
êtes _ aux	14n3
êtes mensualisé	jE=>
êtes prélevé	cL=L
êtes prélevé automatiquement	cL=L
être	(<hV
être _ le	FKj6
être _ sur	/CaU
être prélevée	<Kh9
être prélevée le	JMa<
être remboursé	JBf9
être retenu	;If<
être retenu sur	;If<
índice	G=F_
índice publicado	G=F_
íntegra	Z>7W
íntegramente	Ns/%
íntegramente por	Ec81
íntegro	^b)J
íntegro de	a_97
ögk	X7X3
última	@=cJ
última _ por	LGaC
última cuota	JFaC
última cuota por	LGaC
última factura	FCe6
último	F.ZP
último _ :	=N[O
último _ de	@NBc
último _ del	ZL7a
último _ recibido	?Nf<
último aviso	?:c>
último día	XH3Z
último día del	aM>M
último mes	EFb?
último pago	-FCk
último pago :	=O^K
último pago recibido	?Nf<
über	lS0E
über #	:a=R
über # dm	:^]=
über # eur	P@OT
über # ¤	@Z2d
über _ #	c<CA
über _ abgebucht	dL9E
über _ dauerauftrag	cB@<
über _ dm	:^]=
über _ eur	P@OT
über _ vollen	AaDE
über _ ¤	4d0_
über den vollen	AaDE
über die	F@aU
über ihr	hG>=
über ihre	7<aG
über ihren	cB@<
über ihren dauerauftrag	cB@<
über paypal	kI4=
über paypal abgebucht	dL9E
übergabe	5>j:
übergabe an	7?k6
überholt	>Wa4
übernahme	BDa>
übernahme _ kita	BDa>
übernimmt	m)S,
übernimmt #	ANb>
übernimmt # %	ANb>
übernimmt _ %	ANb>
übernimmt _ arbeitgeber	aF=H
übernimmt _ betrag	W<T;
übernimmt _ hälfte	8Hi=
übernimmt _ jugendamt	_D:R
übernimmt _ krankenkasse	QIU=
übernimmt _ versicherung	DCb6
übernimmt das	_D:P
übernimmt das jugendamt	_D:R
übernimmt den	bAB?
übernimmt die	W@_4
übernimmt die hälfte	8Hi=
übernimmt diesen	W<T;
übernimmt diesen betrag	W<T;
übernimmt ihr	aF=H
übernimmt ihr arbeitgeber	aF=H
übernimmt ihre	L@a/
übernimmt ihre krankenkasse	QIU=
übernimmt ihre versicherung	DCb6
übernommen	a4Z@
überschussguthaben	f:V1
übersehen	GAg;
übertrag	<>W^
übertrag _ der	GHaD
übertrag aus	GHaD
übertrag aus der	GHaD
überweisen	O>US
überweisen !	E1j(
überweisen _ bis	@IdA
überweisen _ bitte	?HWR
überweisen _ ihnen	lI5?
überweisen _ selbst	?MG_
überweisen _ ziehen	QD]?
überweisen bitte	<LhA
überweisen bitte bis	BLdA
überweisen der	XFV>
überweisen sie	DIFc
überweisen sie bitte	?HWR
überweisen sie selbst	FNBa
überweisen wir	f@L3
überweisen wir ziehen	QD]?
überweist	bIQ?
überweist du	GNn3
überweisung	'3eU
überweisung _ #	bC2S
überweisung bis	CL6j
überweisung bis #	AM>g
überweisung bitte	JM:d
überweisung kein	DKc;
überwiesen	b>?X
überwiesen _ betrachten	KFf=
überwiesen haben	KFf=
überwiesen haben betrachten	KFf=
übrigen	/9u0
übrigen zahlen	DJc>
částka	>?Be
द	3KBo
ब	AEEb
ब ल	AEEb
ल	AEEb`,
};
