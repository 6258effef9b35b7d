export { PortfolioAnalysis } from './analysis/PortfolioAnalysis';
export { Order } from './orders/Order';
export { CryptoReports, ProfitStatement, Reports, TaxCertificate } from './statements/pages';
export { UsStockReport } from './statements/UsStockReport';
export { NewPortfolio } from './tab/NewPortfolio';
